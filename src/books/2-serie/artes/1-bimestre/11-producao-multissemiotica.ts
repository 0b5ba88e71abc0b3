/*
 * Sets out one lesson of the book as plain data: how a work can weave several languages together.
 * The reading goes from sung chants that became drawings, through layers that repeat, complete or
 * contradict each other, to captions and audio description for those who can't hear or see. The
 * activity then hands the reader such layers to switch on and off, and the questions ask her to
 * plan, draw and describe on her own, each with a hint. `topic` takes the whole object, the
 * helpers from `write.ts` shape the parts of the reading, and `layers` builds the activity's
 * record.
 */
import { callout, figure, heading, table, topic } from '#book/write.ts';
import { layers } from './activities/layers/record.ts';

/**
 * The id `b4t2` stands here twice, for the topic and for its activity. The six layers need
 * different names, since the record's check looks for doubled ones. A `name` is what the switch
 * shows, while its `label` appears in the preview once the layer is on, so both must make sense
 * alone. `play.ts` has five ratings for these six layers: one layer on gives the first, three give
 * the third, and five or six both give the last. In the table, the first array holds the headings,
 * and each row below has two cells to match them. Double asterisks in the reading come in pairs
 * around a stressed term.
 */
export default topic({
  id: 'b4t2',
  title: 'Produção Multissemiótica',
  skills: ['EM13LGG603', 'EM13LGG604'],

  reading: [
    'Ibã Huni Kuin, professor no Jordão, passou anos anotando os cantos do pai. Escrevia a letra e traduzia. Alguma coisa ficava para trás: num canto há cores, bichos que viram outros bichos, um caminho que se faz cantando. Então ele e os alunos começaram a **desenhar** o que cantavam. Não era ilustração. Era o mesmo canto, por outro caminho.',
    'Desses desenhos nasceu o MAHKU, o grupo de pintores que você viu na fachada de Veneza.',

    heading('Sentido em camadas'),
    'Palavra, imagem, som, gesto, cor: tudo o que usamos para produzir sentido é uma **linguagem**, ou **semiose**. Uma produção que trança várias delas é **multissemiótica**. A festa da aldeia já era assim. A missa, o circo e o desfile de Sete de Setembro também.',
    'O vídeo curto das redes sociais é um primo novo dessa família. Em quinze segundos cabem dança, música, legenda, recorte, efeito. Por passar depressa, parece uma coisa só. Vamos abri-lo.',
    figure('11-camadas.svg', {
      alt: 'Um celular de pé e, saindo dele como folhas de um baralho, quatro telas transparentes: uma com uma pessoa dançando, outra com ondas de som, outra com uma faixa de legenda, outra com estrelas de efeito.',
      caption: 'O vídeo inteiro, e o vídeo desmontado.',
    }),

    heading('Quem faz o quê'),
    'Imagine um vídeo em que Jacira, artesã, mostra como veda uma canoa. Se a legenda diz “agora eu passo o breu” enquanto a imagem mostra exatamente isso, uma das duas está sobrando. Se a legenda diz “aprendi vendo o barco do meu irmão afundar”, a cena muda. As duas camadas se **complementam**.',
    table(
      ['Quando as camadas…', 'Acontece isto'],
      ['repetem', 'a mensagem fica clara e, às vezes, chata'],
      ['se complementam', 'cada uma traz o que falta à outra'],
      ['se contradizem', 'nasce o humor, a ironia ou o susto'],
    ),
    'Há também uma razão de respeito. Muita gente assiste sem som, no ônibus ou porque é surda. Muita gente ouve sem ver. A **legenda** e a **audiodescrição**, a voz que conta o que aparece na tela, abrem a porta para elas. Quem planeja as camadas desde o começo faz isso sem remendo.',
    callout(
      'Sem celular',
      'Monte a mesma produção ao vivo. Uma pessoa dança, outra faz o som com a boca e com as mãos, outra levanta cartazes com a legenda, outra descreve a cena para quem fechou os olhos. Tire uma camada de cada vez e veja o que desaba.',
    ),
  ],

  activities: [
    layers('b4t2', {
      title: 'Monte a sua produção',
      instruction:
        'Toque nas camadas para ligar e desligar. Quais são mesmo necessárias para a sua ideia?',
      layers: [
        { icon: '💃', name: 'Dança', label: 'Dança: o corpo conta sem palavras' },
        { icon: '🎵', name: 'Música', label: 'Música: o ritmo e o clima' },
        { icon: '💬', name: 'Legenda', label: 'Legenda: o que se lê, com ou sem som' },
        { icon: '🖼️', name: 'Imagem', label: 'Imagem: o lugar, a luz, o enquadramento' },
        { icon: '🎙️', name: 'Narração', label: 'Narração: uma voz que guia ou descreve' },
        { icon: '✨', name: 'Efeito', label: 'Efeito: cortes, cores e letras que se movem' },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escreva o roteiro de um vídeo de quinze segundos, em três colunas: o que se vê, o que se ouve, o que se lê.',
      hint: 'Escolha um assunto do tamanho de um bolso: como se descasca uma manga, como a sua avó chama as galinhas. Preencha primeiro a coluna que você acha mais fraca. Se alguma linha disser o mesmo nas três colunas, apague duas e use o espaço para uma coisa que ainda falta.',
    },
    {
      ask: 'Ibã diz um canto com tinta. Escolha uma canção de que você gosta e desenhe-a sem copiar nenhuma palavra da letra.',
      hint: 'Cante baixinho com o lápis na mão e repare no que a mão quer fazer. O refrão volta: o que volta no desenho? Há uma parte que aperta e outra que solta? Comece por uma cor ou por uma linha. Se aparecer um coração, veja se ele não veio só por hábito.',
    },
    {
      ask: 'Descreva uma imagem deste livro para alguém que não pode vê-la, em duas frases.',
      hint: 'Pense no que a pessoa precisaria saber para entrar na conversa sobre a imagem. Numa foto de formatura, “muita gente de roupa azul” ajuda pouco; “todos olham para a câmera, menos um, que olha para a moça ao lado” já conta uma história. Leia para um colega de olhos fechados e pergunte o que ele viu.',
    },
  ],
});
