/*
 * Puts together a lesson that sets Guimarães Rosa beside Clarice Lispector and exports it through
 * `topic`. The reading introduces stream of consciousness, monologue and epiphany; the `picker`
 * then contrasts the two authors one dimension at a time, and `lenses` examines a passage in the
 * manner of each. A small local helper keeps the contrasts uniform by giving them the same
 * two-column table. Rosa comes before Clarice in the tables, the passages and the reading's
 * sections, and that shared order lets a reader carry the comparison from one part to the next.
 */
import { callout, figure, heading, picker, source, table, topic } from '#book/write.ts';
import { lenses } from './pieces.ts';

/**
 * Returns a one-element array rather than the bare table, because its result is used directly as
 * an item's `text`, which is a list of blocks elsewhere in these lessons too. Argument order
 * decides the column: in 'Espaço', 'Campos e veredas de Minas…' goes first and lands under
 * GUIMARÃES ROSA, while 'Um apartamento, um bonde…' lands under CLARICE LISPECTOR. Both parameters
 * are plain strings, so the type checker cannot catch a swapped pair. The constant has to stay
 * above the default export, since the `topic` argument calls it while the module is loading and an
 * uninitialised `const` would throw.
 */
const sideBySide = (rosa: string, clarice: string) => [
  table(['📕 GUIMARÃES ROSA', '📗 CLARICE LISPECTOR'], [rosa, clarice]),
];

/**
 * The reading promises that Rosaura appears "logo abaixo", and the second `lenses` passage keeps
 * that promise, so the activity can't be dropped or renamed without touching the reading and the
 * figure's `alt`. The notes depend on exact wording: one says the narrator uses “pensou” once,
 * which is true of the passage only while the word occurs a single time. The instruction explains
 * […] as a jump, and each passage contains one. Both passages use the same three note keys, emoji
 * included, so change a key in both. The two activities take different ids, 'c15' and 'c15-fluxo'.
 */
export default topic({
  id: 'c15',
  title: 'Rosa e Clarice',
  skills: ['EM13LP01'],

  reading: [
    '“A fila não andou. Meu cadarço. A vó dizia *cardaço* e eu ria, que maldade. Fechei o gás? Aquela moça tem cara de sexta-feira. Andou. Andou nada.”',
    source('Dez segundos na cabeça de Matias, num cartório. Texto escrito para este livro.'),
    'Ninguém pensa em parágrafos. O pensamento pula, volta, tropeça na avó. O texto que acompanha esse vaivém sem arrumá-lo pratica o **fluxo de consciência**. Repare: no cartório, não aconteceu nada. Em Matias, aconteceu bastante.',

    heading('Eles vieram depois'),
    'João Guimarães Rosa e Clarice Lispector aparecem, em muita lista, junto de Graciliano e Rachel. Mas são da **terceira fase**, a **geração de 1945**. Ela, aliás, chegou um pouco adiantada, com *Perto do coração selvagem*, de 1943. Ele estreou em 1946, com *Sagarana*.',
    'O romance de 30 apontava para fora: a seca, o engenho, o cais. A porta para dentro já estava entreaberta. Paulo Honório não escrevia para se entender? Os dois novos entraram por ela e descobriram que, lá dentro, a língua de costume não servia.',
    figure('15-por-dentro.svg', {
      alt: 'Duas cabeças de perfil, frente a frente. Dentro da primeira, com o nome Riobaldo, há um sertão largo, com um cavaleiro e uma estrada. Dentro da segunda, com o nome Rosaura, há uma mesa e uma fatia de pão com um buraco, sob uma lâmpada.',
      caption: 'Onde cabe mais coisa?',
    }),

    heading('Um sertão sem cerca'),
    'Em *Grande sertão: veredas* (1956), de Rosa, o velho Riobaldo conta a vida a um visitante que nunca se ouve. É um **monólogo** com plateia de uma pessoa. Palavras de vaqueiro se misturam a outras, antigas, estrangeiras ou fabricadas na hora. O lugar existe, com rios e serras. Só que ele também é qualquer parte em que alguém precise escolher sem saber de que lado está o bem. Por isso se fala em **sertão-mundo**.',

    heading('Um pão com um buraco'),
    'A Clarice basta uma cozinha. Uma pessoa olha para uma coisa de todo dia, e a vida que parecia arrumada se abre. Esse clarão se chama **epifania**. Não adianta fechar depois: ela já viu. Com Rosaura, que inventamos, foi o pão. Você a encontra logo abaixo.',
    callout(
      'Dez segundos seus',
      'Conte até dez e escreva tudo o que passou pela cabeça, sem arrumar. Depois risque o que é só seu. O que sobrou já dá um começo de conto?',
    ),
  ],

  activities: [
    picker('c15', {
      title: 'Cinco dimensões, dois autores',
      instruction: 'Escolha uma dimensão e leia os dois lados.',
      firstOpen: false,
      items: [
        {
          emoji: '🔤',
          title: 'Linguagem',
          text: sideBySide(
            'Fabrica palavras e torce a frase. Aprende-se a língua do livro lendo o livro.',
            'Usa palavras simples em vizinhanças estranhas. A frase range, e a ideia passa pela fresta.',
          ),
        },
        {
          emoji: '🗺️',
          title: 'Espaço',
          text: sideBySide(
            'Campos e veredas de Minas, da Bahia e de Goiás, a cavalo.',
            'Um apartamento, um bonde, um quarto alugado. Quem viaja é o olhar.',
          ),
        },
        {
          emoji: '🗣️',
          title: 'Quem conta',
          text: sideBySide(
            'Um ex-jagunço, que fala a um doutor e pede a opinião dele.',
            'Em *A hora da estrela*, um escritor inventado, que se mete na história a toda hora.',
          ),
        },
        {
          emoji: '⏳',
          title: 'Tempo',
          text: sideBySide(
            'A memória embaralha os anos. O fim é anunciado cedo, e quase ninguém percebe.',
            'Um instante pode ocupar páginas. Dez anos, uma linha.',
          ),
        },
        {
          emoji: '❓',
          title: 'Pergunta',
          text: sideBySide(
            'O diabo existe? E, se não existe, de quem é a culpa?',
            'Quem sou eu quando ninguém está olhando?',
          ),
        },
      ],
    }),
    lenses('c15-fluxo', {
      title: 'Duas cabeças por dentro',
      instruction:
        'Os trechos são nossos, escritos com os recursos de cada um. O sinal […] marca um salto.',
      texts: [
        {
          title: 'À maneira de Rosa',
          text: [
            '“O senhor me pergunta se tive medo. Medo eu tive foi depois, no seguro, contando. Na hora a gente não tem: a gente é. O cavalo refugou, olhou a noite, e a noite estava sozinhante, comprida de não acabar. […] E eu ria. Ria de quê? Coragem, às vezes, é só não achar a porta. O senhor ri também, que já passou.”',
            source('Monólogo escrito para este livro.'),
          ],
          notes: {
            '🔤 Linguagem':
              '“Sozinhante” não existe, e você entendeu. “Medo eu tive foi depois” põe o medo na frente, como na conversa. A frase manca de propósito, no passo de quem lembra.',
            '🎨 Técnica':
              'O ouvinte não abre a boca. Tudo o que sabemos dele está na fala do outro: perguntou, riu, duvidou. O monólogo finge que é diálogo.',
            '💥 Impacto':
              'Quem conta queria parecer valente e acaba confessando. Você ocupa a cadeira do visitante e não pode interromper.',
          },
        },
        {
          title: 'À maneira de Clarice',
          text: [
            '“Rosaura ia cortar o pão, e a faca parou. No miolo havia um buraco, comum, de ar. Isto também é pão, pensou, e teve de se sentar. Então se comia o que faltava? […] O ônibus passou, e ela não estava nele. Alguém devia estar, no lugar dela, com a sua bolsa. Que horas seriam dentro de uma pessoa? Comeu primeiro o buraco.”',
            source('Cena escrita para este livro.'),
          ],
          notes: {
            '🔤 Linguagem':
              'Nenhuma palavra é difícil. O estranho está no encontro delas: comer “o que faltava”, ver as horas “dentro de uma pessoa”.',
            '🎨 Técnica':
              'O narrador diz “pensou” uma vez e depois larga a mão dela. As perguntas são dele ou de Rosaura? Quando as duas vozes se misturam assim, há **discurso indireto livre**.',
            '💥 Impacto':
              'O abismo tem o tamanho de uma migalha. É a epifania: o café da manhã continua igual, e Rosaura, não.',
          },
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escolha um objeto da sua cozinha e escreva cinco frases em que alguém o vê como se fosse a primeira vez.',
      hint: 'Uma mulher enxugava uma colher e se viu nela de cabeça para baixo. “Então é assim que a sopa me vê”, pensou. Comece com um gesto comum e faça-o parar no meio. Que pergunta aparece? Não a responda.',
    },
    {
      ask: 'Alguém conta a você uma aventura, e você não diz uma palavra. Escreva a fala dele de modo que se perceba a sua reação.',
      hint: 'Um pescador contava: “Não, não era tronco. Pode rir. Quer ver a marca? Então não faça essa cara”. O outro não falou, e sabemos tudo o que ele fez. Liste três reações suas e esconda cada uma numa frase de quem conta.',
    },
  ],
});
