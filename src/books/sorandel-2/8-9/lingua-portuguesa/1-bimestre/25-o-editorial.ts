/*
 * Builds the lesson on the newspaper editorial and exports it as the result of one topic call. A
 * short newsroom quarrel leads to a mock editorial that replies to the article in topic t24, and a
 * two-column table then sets the two kinds of text side by side. True-or-false statements and two
 * open questions follow. There is no quiz entry here; the quiz in t24 has questions on editorials,
 * so a change to how this lesson defines them has to agree with the answers there.
 */
import { callout, heading, source, table, topic } from '#book/write.ts';
import { clipping, statements } from './pieces.ts';

/**
 * The story depends on numbers from t24: twelve benches, half of them to gain a board, gives the
 * headline's six with a back and six without, and the closing comic strip again counts twelve.
 * Change one and the others must follow. The clipping has no byline, since its last note teaches
 * that an editorial carries no signature. The table's first array holds the headings, and the
 * later ones are rows with the article on the left and the editorial on the right; the second row
 * echoes both clippings. Each statement is a sentence, its truth value and the explanation, here
 * three true and two false.
 */
export default topic({
  id: 't25',
  title: 'O editorial: fala o jornal',
  skills: ['EF89LP03'],

  reading: [
    '— Este jornal acha que banco bom é banco com encosto — ditou Açucena.',
    '— Este jornal não acha, não — disse Tiê. — Eu também sou este jornal e gosto de me deitar neles.',
    'A discussão durou até a buzina. Seu Dilermando, que só queria descer, propôs uma saída. Na sexta-feira, ao lado do artigo de Keila, estava isto:',
    clipping('t25-editorial', {
      title: 'A outra metade da página',
      paper: 'O Ouriço',
      kicker: 'Editorial',
      headline: 'Seis com encosto, seis sem',
      text: [
        'Este jornal leu o artigo de Keila e foi se sentar na praça. Ela tem razão: em banco liso, conversa comprida não para em pé.',
        'Mas vimos também um menino que dormia, duas irmãs que jogavam damas e um homem que amarrava o sapato. Nenhum deles sentiu falta do encosto.',
        'Defendemos que metade dos bancos ganhe uma tábua. Uma praça é de quem conversa e de quem se deita.',
      ],
      notes: {
        kicker:
          'O **editorial** é o texto em que o jornal dá a própria opinião. Costuma sair sempre no mesmo lugar.',
        lead: '**“Este jornal”** é a **voz institucional**: não fala Açucena nem Tiê, fala a redação inteira.',
        text: 'Também há tese, argumentos e conclusão. O que não há é assinatura.',
      },
    }),
    source('Editorial escrito para este livro.'),

    heading('Mesma praça, duas vozes'),
    table(
      ['Artigo de opinião', 'Editorial'],
      ['Fala uma pessoa, e ela assina.', 'Fala o jornal, sem assinatura.'],
      ['“Marquei no relógio.”', '“Este jornal foi se sentar.”'],
      ['O jornal pode discordar dele.', 'A redação responde por ele.'],
    ),
    'Por isso o editorial dá mais trabalho do que parece. Quem escreve sozinho só precisa concordar consigo. Já Açucena teve de ouvir a redação toda, até Rudá, que perguntou primeiro se banco tem umbigo.',
    'E se alguém continuar pensando diferente? Escreve um artigo e assina. Tiê fez melhor: na tirinha daquela semana, Vagaroso experimentou os doze bancos. Ainda está no segundo.',
    callout(
      'Fale por muitos',
      'Escreva uma frase que comece com “Esta sala defende…”. Leia-a a cinco colegas. Quantas palavras foi preciso mudar até que os cinco dissessem sim?',
    ),
  ],

  activities: [
    statements(
      't25',
      [
        'O editorial e o artigo de opinião podem defender ideias contrárias na mesma página.',
        true,
        'Cada um tem o seu dono: o artigo é de quem assina, e o editorial, do jornal.',
      ],
      [
        'Um editorial precisa de argumentos, como qualquer texto que defende uma ideia.',
        true,
        'O nome do jornal não basta. O Ouriço contou quem viu sentado e quem viu deitado.',
      ],
      [
        'O editorial vem sem assinatura porque ninguém quer responder por ele.',
        false,
        'É o contrário: o jornal inteiro responde. Quem quiser reclamar já sabe o endereço.',
      ],
      [
        'Um jornal pode mudar de opinião em outro editorial.',
        true,
        'Fatos novos aparecem. O leitor agradece quando o jornal conta por que mudou.',
      ],
      [
        'Se o texto diz “eu acho”, quem fala é a redação.',
        false,
        '“Eu” é uma pessoa, e então se procura a assinatura. A redação diz “este jornal” ou “nós”.',
      ],
    ),
  ],

  questions: [
    {
      ask: 'Escreva em três frases um editorial da sua turma sobre uma coisa pequena da escola.',
      hint: 'Comece por um fato que todos viram, como a porta que range na hora da prova. Depois diga o que “esta turma” defende e dê uma razão. Antes de passar a limpo, leia para alguém que pensa diferente de você. Que palavra essa pessoa trocaria para poder concordar?',
    },
    {
      ask: 'O que você faria se o seu jornal defendesse uma ideia de que você discorda?',
      hint: 'Imagine um time que escolhe a camisa laranja, e você é do verde. Dá para jogar de laranja e continuar gostando do verde? Pense em três caminhos: convencer antes, aceitar, escrever com o próprio nome. Em que tipo de assunto cada um deles lhe parece o melhor?',
    },
  ],
});
