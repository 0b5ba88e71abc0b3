/*
 * Makes a lesson on turning feelings into things a camera or microphone can record. It starts from
 * a sentence that cannot be filmed, shows a page that solves the problem, names the parts of that
 * page, and then drills the conversion in a table of paired sentences. The choice call in
 * activities asks for the same judgement on new sentences, with an explanation attached to each
 * verdict. Reading and activity share one test, whether something can be seen or heard, so a
 * change to that test in the prose has to reach the exercise as well. The questions finally ask
 * the reader to write.
 */
import { callout, choice, heading, source, table, topic } from '#book/write.ts';

/**
 * In the choice items, answer is a zero-based index into options: 0 points at 'Consegue' and 1 at
 * 'Não consegue'. Swapping the two options without swapping the numbers would invert the whole
 * key. The suitcase heard from the next room has answer 0 although nobody sees it, which is why
 * the instruction mentions a microphone; the smell of burnt coffee has answer 1 because neither
 * device records it. The 't4' passed to choice matches the topic id. In the reading, the scene
 * heading, action and dialogue strings must keep their order, since the following paragraph
 * identifies them by position.
 */
export default topic({
  id: 't4',
  title: 'O roteiro',
  skills: ['EM13LP14'],

  reading: [
    '“Dalila está com saudade do irmão.” Era a primeira frase do primeiro filme de Ambrósio, e ele gostava muito dela. Passou o papel a Clóvis, que ia filmar. Clóvis leu, levantou a câmera, olhou em volta e perguntou:',
    '— E eu aponto para onde?',
    'Saudade não reflete luz. Ambrósio voltou para a mesa e, três dias depois, trouxe isto:',

    heading('Uma página para desmontar'),
    '**CENA 3. INTERIOR. COZINHA. NOITE.**',
    'Dalila põe dois pratos na mesa. Olha para o segundo. Guarda-o no armário, devagar, para que não faça barulho. No quarto ao lado, um rádio transmite um jogo. Ninguém comemora o gol.',
    'DALILA (ao gato): — Hoje dá para repetir.',
    source('Trecho de roteiro escrito para este livro.'),
    'A primeira linha é o **cabeçalho de cena**: dentro ou fora, em que lugar, a que horas. A equipe o usa para saber que lâmpadas levar. O parágrafo seguinte é a **rubrica**, escrita no presente. Ela traz o que se vê e o que se ouve, e mais nada. Por fim vem o **diálogo**. Repare que Dalila não diz que tem saudade. Se dissesse, o prato poderia ir embora.',

    heading('Do sentimento à coisa'),
    'Todo roteirista faz a mesma conversão, centenas de vezes: aquilo que só se sabe precisa virar gesto, objeto ou ruído.',
    table(
      ['Não se filma', 'Filma-se'],
      [
        'Walmir é pão-duro.',
        'Walmir apaga a luz do corredor com a visita ainda no meio do caminho.',
      ],
      [
        'As irmãs não se falam há anos.',
        'Elas se cruzam na escada, cada uma estudando o seu lado da parede.',
      ],
      ['Ele desistiu de viajar.', 'Ele põe terra na mala e planta cebolinha.'],
    ),
    'Antes do roteiro costuma haver um **argumento**: a história inteira contada em uma ou duas páginas, sem diálogos, para ver se ela para em pé. Depois dele, muita gente desenha um **storyboard**, quadro a quadro, como uma história em quadrinhos do que será filmado. Papel é barato. Mudar de ideia no dia da filmagem não é.',
    callout(
      'Converta',
      '“A casa ficou triste.” Você tem uma cozinha, uma pessoa e vinte segundos. Escreva a rubrica sem usar nenhuma palavra de sentimento.',
    ),
  ],

  activities: [
    choice('t4', {
      title: 'Isso cabe numa rubrica?',
      instruction: 'Clóvis está com a câmera e o microfone. Ele consegue registrar a frase?',
      options: ['Consegue', 'Não consegue'],
      items: [
        {
          text: 'Do quarto vem o estalo de uma mala que se fecha.',
          answer: 0,
          why: 'Não se vê a mala, mas o microfone a pega. Rubrica também é som.',
        },
        {
          text: 'Há muito tempo ela pensa em ir embora.',
          answer: 1,
          why: 'Pensamento e duração não aparecem. Uma passagem de ônibus já amarelada, dentro do livro de receitas, apareceria.',
        },
        {
          text: 'A sala cheira a café queimado.',
          answer: 1,
          why: 'Cinema não tem nariz. Alguém precisa torcer o dele.',
        },
        {
          text: 'Ninguém se senta na cadeira do avô.',
          answer: 0,
          why: 'Seis pessoas em pé e uma cadeira livre: a imagem conta tudo.',
        },
        {
          text: 'Walmir conta o dinheiro duas vezes e compra um pão só.',
          answer: 0,
          why: 'São duas ações. Do aperto ou da avareza cuida o público.',
        },
        {
          text: 'O silêncio entre os dois tem doze anos.',
          answer: 1,
          why: 'É uma bela frase de romance. A câmera veria duas pessoas caladas desde agora há pouco.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escreva uma cena de cinco linhas em que alguém recebe uma boa notícia e precisa escondê-la.',
      hint: 'Comece por uma mão ocupada. Quem descasca laranja e fica feliz pode errar a casca, cortar depressa demais, comer a semente. Que trabalho a sua personagem está fazendo quando a notícia chega?',
    },
    {
      ask: 'Um romance pode dizer “ela estava com saudade”. Um roteiro, não. Quem perde com isso, o cinema ou o romance?',
      hint: 'Procure algo que um deles faça com facilidade e o outro com esforço. Mostrar uma multidão, por exemplo, ou contar o que alguém pensou durante um único segundo.',
    },
  ],
});
