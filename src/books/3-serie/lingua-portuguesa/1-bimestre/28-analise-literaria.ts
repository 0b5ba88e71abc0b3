/*
 * Leads the reader from a first feeling about a very short story to a written analysis, then
 * offers a form for doing the same with another text. The reading prints the story in a callout
 * and lets a classmate's four questions draw the analysis out piece by piece, after which a list
 * gives each piece its name. The sheet asks for a work, a thesis, a formal focus and a context,
 * and its text arranges those answers into a skeleton through placeholders. The questions then try
 * the method on a song and on the opposite reading of the same story.
 */
import { callout, heading, list, sheet, source, topic } from '#book/write.ts';

/**
 * The keys of fields and the names in braces inside text are two ends of one link: obra, tese,
 * forma and contexto each occur once on both sides, so renaming a key means renaming its
 * placeholder. An answer typed under tese, for example, belongs to the line '**Tese:** {tese}'.
 * Fields may be filled in any order, because the sequence of the skeleton is set by text. In the
 * reading, the analysis quotes the story's own words, such as 'ele gosta', and the last hint
 * depends on 'pelo lado do sol', so rewording the callout affects passages further down.
 */
export default topic({
  id: 'c28',
  title: 'Da impressão à análise',
  skills: ['EM13LP01'],

  reading: [
    '“É triste.” Adelino escreveu isso na margem, fechou o caderno e se deu por satisfeito. O texto era este:',
    callout(
      'O casaco',
      'Todo mês de maio, Marcelina levava à lavanderia o casaco do marido.',
      '— Manchou? — perguntava a moça.',
      '— Não. Mas ele gosta de encontrar limpo.',
      'A moça conferia os bolsos, como manda a casa. Nada, igual ao ano anterior. Na quinta-feira, Marcelina voltava, pagava e ia embora devagar, pelo lado do sol. Fazia frio. Ela levava o casaco no braço.',
    ),
    source('Texto escrito para este livro.'),
    'É triste mesmo. A **impressão** de Adelino estava certa, e nenhuma análise começa sem uma. Só que ela serviria também para um domingo de chuva ou um time rebaixado. Gláucia, da carteira de trás, começou a fazer perguntas. Sem querer, ele escreveu a análise inteira.',

    heading('— Triste por causa de quê?'),
    'A tristeza de “O casaco” não está na morte do marido, que o texto nem menciona. Está num cuidado que continua, pontual, depois de perder o endereço.',

    heading('— Onde está escrito?'),
    'Nos bolsos. Se de um ano para o outro não entrou neles nem um papel de bala, ninguém vestiu o casaco. Quem descobre é a moça, por obrigação do serviço, e o leitor descobre com ela. Marcelina não contou nada a nenhum dos dois.',

    heading('— E por que escrito assim?'),
    'O narrador ajuda a guardar o segredo. “Levava”, “voltava”, “pagava” estão no pretérito imperfeito, o tempo do costume, e costume parece que não acaba. No meio desse passado, ela diz “ele gosta”. O marido mora nesse presente. Na última linha, faz frio, e Marcelina não veste o casaco: anda com ele no braço, como se anda de braço dado.',

    heading('— E fora da folha?'),
    'Houve um tempo em que uma viúva se vestia de preto, às vezes por anos, e a rua inteira sabia. Marcelina não traz sinal nenhum. O luto dela cabe numa ida à lavanderia, e por isso ninguém lhe pergunta como está.',
    source('Análise escrita para este livro.'),

    heading('Apague as perguntas'),
    'O que sobra é um texto pronto, e cada resposta tem um nome:',
    list(
      'a **tese interpretativa** é uma leitura de que alguém pode discordar. De “é triste”, ninguém discorda;',
      'a **evidência** é o ponto da página onde se põe o dedo;',
      'a **forma** é o modo de dizer: um tempo verbal, um corte, um silêncio;',
      'a **contextualização** leva o texto para a rua e volta com alguma coisa.',
    ),
    'Gláucia leu tudo e ainda perguntou: “E por que em maio?” Ele não sabe. Você tem um palpite?',
  ],

  activities: [
    sheet('c28', {
      title: 'Oficina de análise',
      instruction:
        'Escolha um texto que tenha mexido com você. Preencha os campos na ordem que quiser, e o esqueleto se arruma embaixo.',
      live: true,
      fields: {
        obra: {
          label: '📘 Obra/trecho',
          example: 'Ex.: A hora da estrela, as conversas no banco da praça',
          lines: 2,
        },
        tese: {
          label: '🎯 Tese interpretativa',
          example: 'Ex.: Macabéa incomoda porque pergunta o que todos fingem saber',
          lines: 2,
        },
        forma: {
          label: '🔤 Foco formal',
          example: 'Ex.: perguntas curtas dela, respostas ocas de Olímpico',
          lines: 2,
        },
        contexto: {
          label: '🌍 Contextualização',
          example: 'Ex.: no Rio, muita gente vinda do Nordeste ouvia que falava errado',
          lines: 2,
        },
      },
      text: [
        '**Esqueleto de análise**',
        '**Objeto:** {obra}',
        '**Tese:** {tese}',
        '**Como a forma ajuda a provar isso:** {forma}',
        '**Contextualização crítica:** {contexto}',
        'Transforme esse esqueleto em parágrafo analítico: apresente a tese, mostre um elemento formal e explique por que ele sustenta sua leitura.',
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escreva numa palavra o que uma canção faz você sentir. Agora responda a Gláucia: onde, exatamente?',
      hint: 'Numa marchinha, alguém escreveu “saudade” e não a achou na letra, que era alegre. Estava na última nota, mais comprida do que as outras. Cante devagar e pare no ponto em que o sentimento chega. É uma palavra, um silêncio, uma repetição? Conte o que muda se você a tirar dali.',
    },
    {
      ask: 'Defenda outra tese sobre “O casaco”: a de que o texto é, no fundo, alegre. Que evidência você usaria?',
      hint: 'Uma turma leu um conto sobre uma mudança e se dividiu: fuga ou festa? Ganhou quem achou mais coisas na página, e não quem sentiu mais. Releia só os gestos de Marcelina, sem os bolsos. Por que lado ela anda? Depois procure o que atrapalha a sua tese e responda também a isso.',
    },
  ],
});
