/*
 * Defines the closing project, in which groups prepare and present a show to a younger class. The
 * reading leads through four meetings and a table of criteria, the sheet collects the group's
 * decisions, and one open question looks back afterwards. The parts lean on each other: the second
 * meeting tells pupils to fill in the sheet, and the opening paragraph asks them to reserve as
 * many meetings as the timeline has items.
 */
import { heading, reveal, sheet, table, topic } from '#book/write.ts';

/**
 * The keys under `fields` are the names used in braces in the sheet's `text`, so renaming one
 * means changing both. Options and examples are worded to fit inside those sentences: `uma dança`
 * with `a turma do 4º ano` reads “Vamos apresentar uma dança para a turma do 4º ano.” A new option
 * therefore needs its article and a small initial. In the table, the first array holds the column
 * titles, and each later row needs the same two cells. Both skill codes are keys in skills.ts.
 */
export default topic({
  id: 'mostra',
  title: 'Mostra Vozes da Escola',
  skills: ['LGGOA3C1', 'LGGOA3C3'],

  reading: [
    'Chegou o dia de juntar os grupos. A mostra pode ocupar uma sala, o pátio ou a sombra de uma mangueira. Combinem com o professor a data e a turma convidada, e reservem quatro encontros.',
    reveal('encontros', {
      title: 'O caminho até a mostra',
      form: 'timeline',
      items: [
        {
          label: '1º encontro',
          title: 'Ouvir',
          text: 'Conversem com a turma convidada. O que causa briga no recreio? O que ela vê no celular? Escolham o tema a partir das respostas.',
        },
        {
          label: '2º encontro',
          title: 'Criar',
          text: 'Preencham a ficha do grupo, escrevam o roteiro e separem o material. Deem preferência ao que a escola já tem.',
        },
        {
          label: '3º encontro',
          title: 'Ensaiar',
          text: 'Cada grupo assiste a outro e devolve um elogio preciso e uma sugestão. Verifiquem se todos os convidados poderão ver, ouvir e chegar ao lugar.',
        },
        {
          label: '4º encontro',
          title: 'Apresentar e avaliar',
          text: 'Recebam o público na porta. No fim, guardem vinte minutos para a roda de avaliação.',
        },
      ],
    }),
    heading('Como saber se deu certo'),
    table(
      ['Critério', 'Pergunta'],
      ['Clareza', 'O público consegue repetir a mensagem?'],
      ['Conteúdo', 'As informações foram conferidas?'],
      ['Linguagens', 'Palavra, imagem e corpo se ajudam?'],
      ['Respeito', 'Todos puderam participar, sem ninguém exposto?'],
      ['Cooperação', 'Cada integrante deixou a sua marca?'],
    ),
    'Na **roda de avaliação**, cada pessoa completa três frases: “Que bom que…”, “Que pena que…” e “Que tal se…”. Falem do que aconteceu, como na CNV. “O cartaz não se lia do fundo” ajuda o próximo trabalho; “ficou ruim” só estraga a merenda.',
  ],

  activities: [
    sheet('ficha-do-projeto', {
      title: 'A ficha do grupo',
      instruction: 'Preencha e copie no caderno, para mostrar ao professor.',
      fields: {
        publico: { label: 'Para quem vamos apresentar', example: 'a turma do 4º ano' },
        formato: {
          label: 'Formato',
          options: [
            'uma cena de teatro',
            'uma HQ gigante',
            'uma campanha',
            'um ensaio de imagens',
            'uma dança',
          ],
        },
        mensagem: {
          label: 'Mensagem central',
          example: 'Antes de repassar, pergunte quem disse',
          lines: 2,
        },
        papeis: { label: 'Quem faz o quê', example: 'Ilca narra, Caio desenha', lines: 2 },
      },
      text: [
        'Vamos apresentar {formato} para {publico}.',
        'Nossa mensagem: {mensagem}',
        'Papéis: {papeis}',
      ],
    }),
  ],

  questions: [
    {
      title: 'Depois da mostra',
      ask: 'Depois da mostra: o que o público entendeu de um jeito que vocês não esperavam?',
      hint: 'Recupere uma pergunta ou uma risada das crianças e procure, no roteiro, o trecho que a provocou.',
    },
  ],
});
