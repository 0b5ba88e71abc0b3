/*
 * Shows how a vague appeal becomes a concrete proposal, using a complete opinion article
 * interrupted by questions. The reading array interleaves article paragraphs with accordions, so
 * its order is both the article's order and the position of each question. After the article, a
 * table tests proposals by asking who would act on Monday, and the sheet lets the student draft
 * the same progression from title to proposal. The module only builds this value once at load and
 * exports what topic returns; it keeps no state.
 */
import { accordion, figure, heading, sheet, source, table, topic } from '#book/write.ts';

/**
 * The accordion answers point by position: the thesis is said to be in the last sentence, meaning
 * that of the paragraph directly above, and the first answer counts three opening sentences.
 * Splitting or merging article paragraphs breaks them. The hours must agree too: stalls go up at
 * four and the toilet opens at eight, a four-hour gap, which is exactly what the proposed
 * volunteers cover. The text after the table discusses its third row, so the key proposal has to
 * remain last. In the sheet, {titulo}, {tese}, {argumento} and {proposta} repeat the field keys
 * letter for letter.
 */
export default topic({
  id: 'c23',
  title: 'Do argumento à proposta',
  skills: ['EM13LP45'],

  reading: [
    '“Cabe a todos nós refletir sobre a dignidade humana.” Assim terminava o primeiro rascunho de Quintino sobre a feira. Quem leu concordou, dobrou o papel e foi embora. Como discordar? E como obedecer?',
    'Quintino recomeçou. “Dignidade” era grande demais, e “banheiros públicos” também. Ele foi apertando o assunto até sobrar uma porta. Isso é a **delimitação**.',
    figure('23-chave.svg', {
      alt: 'Três quadros, um mais perto que o outro. No primeiro, “a cidade”, muitas casas vistas de longe. No segundo, “a feira”, três barracas. No terceiro, “a chave”, uma porta com um cadeado e, diante dela, uma chave.',
      caption: 'Quanto mais perto, mais fácil de abrir.',
    }),

    'Este é o artigo que saiu no jornal, inteiro. As perguntas no meio do caminho são nossas: responda antes de abrir.',

    heading('A chave do sábado'),
    'Às quatro da manhã, Ezilda arma a barraca de farinha. Às cinco, já tem freguês. Às seis, precisa ir ao banheiro, e ele só abre às oito. Perguntei como ela faz. “Não bebo água”, respondeu.',
    accordion({
      'Por que começar por uma barraca?': [
        'Porque o leitor já esteve diante de uma. Em três frases ele tem uma pessoa, um horário e um problema, e ninguém precisou falar em dignidade.',
      ],
    }),
    'A nossa feira tem banheiro. Tem azulejo, pia e torneira que não pinga. Falta quem abra a porta. Banheiro de feira deve funcionar no horário da feira.',
    accordion({
      'Onde está a tese?': [
        'Na última frase. As anteriores afastam um engano: o leitor ia pedir uma obra, e a obra está pronta.',
      ],
    }),
    'No último sábado, contei 46 barracas montadas antes das sete. O bar da esquina empresta o banheiro a quem consome, e o café custa três reais. Quem trabalha em dupla se reveza. Quem vende sozinho não sai. A porta trancada cobra uma taxa, e cobra mais de quem tem menos gente para ajudar.',
    accordion({
      'O que este parágrafo prova?': [
        'Que a porta fechada pesa, e sobre quem. Esse é o **núcleo argumentativo**: a razão que, se cair, leva o artigo junto. Repare que ele já prepara a proposta, porque mostra que o problema é de horário.',
      ],
    }),
    'A administração do mercado teme estragos quando não há funcionário. É justo: em janeiro levaram o espelho. Só que foi numa terça-feira, às dez, com funcionário e tudo.',
    'Não é preciso verba. Na segunda-feira, a administração pode fazer uma cópia da chave e entregá-la, por escrito, à associação dos feirantes. Duas pessoas por sábado abrem às quatro e conferem tudo às oito. Depois de um mês, os dois lados veem o que quebrou. Se tiver sido só o costume, ficamos com o novo.',
    '*Quintino Sales, freguês de farinha*',
    source('Artigo escrito para este livro.'),

    heading('A prova da segunda-feira'),
    'Uma **proposta exequível** é a que alguém consegue cumprir. Para testá-la, imagine que o leitor se convenceu no domingo à noite. Quem acorda no dia seguinte com uma tarefa? Essa pessoa é o **responsável**.',
    table(
      ['A proposta', 'Quem faz o quê na segunda?'],
      ['“É preciso conscientizar a população.”', 'Ninguém sabe. A população também não.'],
      ['“Que se construam dez banheiros.”', 'Talvez alguém peça um orçamento.'],
      ['“Que se faça uma cópia da chave.”', 'A administração vai ao chaveiro.'],
    ),
    'A terceira linha parece pequena. Mas veja de onde ela saiu: do horário, da contagem, do espelho. Quando o argumento é preciso, a proposta já vem quase escrita.',
  ],

  activities: [
    sheet('c23', {
      title: 'Monte o seu artigo',
      instruction:
        'Quatro campos, e a estrutura aparece embaixo. No último, escreva algo que alguém possa começar na segunda-feira.',
      live: true,
      fields: {
        titulo: { label: '📰 Título', example: 'Ex.: Depressa demais para ser lido', lines: 2 },
        tese: {
          label: '🎯 Tese',
          example: 'Ex.: a escola deve ensinar a ler notícias rápidas devagar',
          lines: 2,
        },
        argumento: {
          label: '🧱 Argumento central',
          example: 'Ex.: quem só lê o título passa adiante o que o texto desmente',
          lines: 2,
        },
        proposta: {
          label: '🏛️ Proposta real',
          example: 'Ex.: dez minutos por semana, cada turma lê uma notícia até o fim',
          lines: 2,
        },
      },
      text: [
        '**{titulo}**',
        '**Tese:** {tese}',
        '**Núcleo argumentativo:** {argumento}',
        '**Encaminhamento final:** {proposta}',
        'Um bom artigo não fecha com moralismo abstrato: ele deriva, do que analisou, uma proposta pública plausível.',
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escolha um problema que você vê da janela, do ônibus ou do portão. Aperte o assunto três vezes, até caber numa porta, numa placa ou numa chave.',
      hint: 'Escreva uma linha para cada aperto, como quem se aproxima com uma câmera. De “o trânsito” pode-se ir a “a rua da escola”, depois a “a esquina, ao meio-dia”, depois a “a árvore que tapa a placa”. Pare quando conseguir apontar com o dedo. Quem cuida dessa coisa?',
    },
    {
      ask: 'Responda a Quintino como administrador do mercado, em até dez linhas. Aceite uma parte da proposta e mude outra.',
      hint: 'Antes de escrever, liste o que preocupa quem cuida do prédio: papel, limpeza, sumiço da chave. Escolha uma preocupação só. Um administrador de biblioteca, em caso parecido, poderia aceitar o horário e pedir um caderno de entrada. A sua mudança também precisa passar pela prova da segunda-feira.',
    },
  ],
});
