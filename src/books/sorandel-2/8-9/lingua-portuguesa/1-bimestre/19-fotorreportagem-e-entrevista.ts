/*
 * Builds one topic of a Portuguese schoolbook, on telling a story through photographs and captions
 * and on interviewing someone with open questions, and exports it as the module's default. It
 * holds data rather than logic: the helper calls nested in the object literal are evaluated first,
 * from the inside out, and their results go to topic() with the plain strings. Array order is
 * reading order, so the prose between blocks leans on what stands just above it. The reading
 * introduces framing, caption, credit and the open question; the matching activity then practises
 * captions, and the two closing questions ask the pupil to draw captioned frames and to interview
 * a neighbour.
 */
import { callout, heading, match, source, topic } from '#book/write.ts';
import { clipping, photo } from './pieces.ts';

/**
 * Several sentences depend on counts and order elsewhere in this object. The camera holds twelve
 * photos: one shows a thumb, leaving eleven, and four are printed, so the later “outras sete” is
 * 11 − 4; adding a picture breaks that sum and the headline's “quatro dias”, which runs from terça
 * to sexta. The clipping's notes on framing and caption describe the first photo, the close-up
 * hand and Gerson's sister, so it must stay first. In the interview, the first two questions must
 * remain closed, since the explanation refers to them by position. Each pair in match() joins a
 * scene to its own caption, which should fit no other scene.
 */
export default topic({
  id: 't19',
  title: 'Fotorreportagem e entrevista',
  skills: ['EF69LP03'],

  reading: [
    'Na câmera emprestada de Zeca cabem doze fotos. A primeira é do dedão dele. Sobraram onze para contar como nasce uma pipa, e o jornal só tinha lugar para quatro.',
    clipping('t19-pipa', {
      title: 'Uma história em quatro fotos',
      kicker: 'Calafate',
      headline: 'Do bambu ao céu, em quatro dias',
      byline: 'Fotos e legendas: Zeca',
      pictures: [
        photo('19-foto-1.svg', {
          alt: 'Bem de perto, uma mão segura duas varetas de bambu, amarradas em cruz com linha vermelha. Ao lado, um carretel.',
          caption:
            'Terça-feira. Gerson, 70 anos, amarra as varetas. Aprendeu com a irmã, que só o deixava olhar.',
          credit: 'Foto: Zeca',
        }),
        photo('19-foto-2.svg', {
          alt: 'Uma menina, atrás de uma mesa, cola papel vermelho na cruz de varetas. Há uma lata com pincel e uma tesoura.',
          caption: 'Quarta-feira. Briana cola o papel. Na lata há farinha cozida com água.',
          credit: 'Foto: Zeca',
        }),
        photo('19-foto-3.svg', {
          alt: 'Uma menina corre com a pipa vermelha na mão. Atrás dela, uma árvore com um balanço.',
          caption: 'Quinta-feira. Inaê tenta pela terceira vez. O vento tinha outro compromisso.',
          credit: 'Foto: Zeca',
        }),
        photo('19-foto-4.svg', {
          alt: 'Cinco pessoas, de costas, olham para cima. A pipa está pequena, no alto, longe dos telhados.',
          caption:
            'Sexta-feira, cinco da tarde. Linha sem cerol, longe dos fios, e a rua inteira junto.',
          credit: 'Foto: Zeca',
        }),
      ],
      notes: {
        headline: 'O título promete um caminho. As fotos têm de andar.',
        picture:
          'Isto é **enquadramento**: o que o fotógrafo pôs dentro da foto e o que deixou de fora. Aqui ele chegou tão perto que só coube a mão.',
        caption:
          'A **legenda** não repete a foto. A irmã de Gerson não aparece, e agora você sabe dela.',
        credit: 'O **crédito** vai em cada foto. Se alguém copiar só uma, o nome vai junto.',
      },
    }),
    source('Fotorreportagem inventada e desenhada para este livro.'),
    'Tape uma das quatro com a mão. A história manca? Então a foto mereceu o lugar. As outras sete também eram bonitas. Três mostravam a mesma lata.',

    heading('O homem das varetas'),
    'Rudá foi conversar com Gerson.',
    '— *O senhor gosta de pipa?*',
    '— Gosto.',
    '— *É difícil fazer?*',
    '— Não.',
    'No caderno havia duas palavras. Rudá respirou e tentou de outro jeito.',
    '— *Que pipa o senhor não esquece?*',
    '— A que foi embora. Eu tinha nove anos, e ela levou a linha toda. No domingo chegou um bilhete do outro lado do rio: “Caiu uma coisa bonita no meu feijão. De quem é?”',
    'As duas primeiras perguntas são fechadas: cabem em um “sim”, em um “não” ou em um número. A terceira é uma **pergunta aberta**. Ela pede uma história, um motivo, um modo de ver.',
    callout(
      'Câmera de papel',
      'Recorte um retângulo no meio de uma folha e olhe a rua por ele. Estique o braço, depois aproxime a folha do rosto. O que entrou? O que saiu? Você acaba de enquadrar.',
    ),
  ],

  activities: [
    match('t19-legendas', {
      title: '📸 Cada foto com a sua legenda',
      instruction: 'Toque em uma foto e depois na legenda que conta o que ela não mostra.',
      pairs: [
        ['Um cachorro sentado na porta da barbearia.', '“O dono ainda é o quarto da fila.”'],
        ['Uns óculos em cima de um bolo.', '“Ele soprou as velas com muita vontade.”'],
        ['Uma janela acesa na rua escura.', '“Às quatro, a massa do pão já cresceu.”'],
        ['Dois meninos molhados, de uniforme.', '“A bola caiu no lago aos dez minutos.”'],
        ['Uma panela enorme e vazia.', '“Durou menos que a fila para a sopa.”'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Desenhe quatro quadros que contem como se faz uma coisa que você sabe fazer.',
      hint: 'Quem remenda uma rede pode mostrar o buraco, a agulha, o nó e o peixe que agora não escapa. Escolha de perto ou de longe para cada quadro, porque o tamanho também conta. Depois escreva quatro legendas com o que o desenho não diz: a hora, o cheiro, quem ensinou.',
    },
    {
      ask: 'Escreva três perguntas abertas para alguém da sua rua e faça a melhor delas.',
      hint: 'Teste cada pergunta antes de sair de casa: se der para responder com uma palavra, vire-a. “A senhora vende muito?” pode virar “qual foi o freguês mais estranho?”. Na conversa, espere um pouco depois da resposta. Muita gente guarda a melhor parte para depois do silêncio.',
    },
  ],
});
