/*
 * Closes with a practical project: the topic on an anti-racist school leads from definitions to a
 * mission that students plan in a worksheet. The reading names three levels of racism, questions
 * what is taught and then gives five steps, and the sheet turns most of these steps into fields to
 * fill in. The steps and the sheet therefore describe one plan and need to change together. The
 * helpers are called while the object literal is being built, sheet with both its fields and its
 * sentence templates, and topic() takes the complete object and returns the value exported as
 * default.
 */
import { callout, heading, sheet, steps, table, topic } from '#book/write.ts';
import { opinion } from './missions.ts';

/**
 * The names in braces in the sheet's text are the keys of fields: problem, heard, action and sign.
 * A key renamed on one side alone would leave a placeholder with no field. Examples are in lower
 * case with no full stop because the templates supply what surrounds them; with the first one put
 * in, the sentence reads "Nosso ponto de partida: só há dois autores indígenas na estante." The
 * fields match the steps of observing, listening, acting and evaluating, while negotiating has
 * none. Two fields set lines to 2 and the others omit it. The words announcing three levels need
 * the table of three rows right after them.
 */
export default topic({
  id: 'c10',
  title: 'Uma escola antirracista',
  skills: ['CHSOA2C3', 'CHSOA3C4'],
  reading: [
    'Joana folheia um livro velho de História procurando alguém parecido com ela. Acha na página da escravidão, e depois nunca mais. Não há ali nenhum xingamento. Mesmo assim, o livro ensinou alguma coisa sobre quem pensa, inventa e governa.',
    'A Biologia não divide a humanidade em raças. **Raça** é uma classificação social, inventada para justificar a dominação, e seus efeitos são reais. **Racismo** é o sistema de ideias e práticas que põe pessoas em desvantagem por sua cor ou origem étnica. Ele age em três níveis:',
    table(
      ['Racismo', 'Como aparece'],
      ['**Individual**', 'Na ofensa, na “piada” sobre o cabelo.'],
      ['**Institucional**', 'Na loja que orienta o vigia a seguir certos clientes.'],
      ['**Estrutural**', 'Na renda, na moradia e nos cargos, geração após geração.'],
    ),
    'Por muito tempo se repetiu que, por ser misturado, o Brasil não teria racismo. Pesquisadores como Florestan Fernandes e militantes como Abdias Nascimento mostraram que essa **democracia racial** era um mito. O racismo é crime inafiançável desde a Constituição de 1988, e em 2023 a injúria racial passou a ser tratada por lei como racismo.',
    heading('Mudar o que se ensina'),
    '**Antirracismo** é agir contra essa desvantagem, além de não ofender ninguém. Na escola, ele anda com a **educação decolonial**, que pergunta quem ficou fora do currículo. Joana poderia ter encontrado o engenheiro André Rebouças, o advogado Luiz Gama, a escritora Carolina Maria de Jesus e o pensador yanomami Davi Kopenawa.',
    'Valorizar a diversidade cultural exige vigiar o **etnocentrismo**, o hábito de medir todos os povos pelos costumes do nosso. Pintar o rosto das crianças uma vez por ano ensina pouco. Convidar um professor indígena para contar como seu povo vive hoje ensina muito mais.',
    callout(
      'Se acontecer na sua frente',
      'Não ria. Fique ao lado de quem foi atingido, diga que aquilo é racismo e anote o que houve. Avise a direção: a escola tem o dever de agir.',
    ),
    heading('Missão final'),
    'Em grupo, use as ferramentas do bimestre para mudar uma coisa concreta na escola.',
    steps(
      'Observe os murais, a estante e o recreio, e conte o que vir.',
      'Escute quem é afetado, sem expor ninguém.',
      'Negocie com quem pode decidir, procurando interesses comuns.',
      'Aja com o que há à mão: papel, voz e gente.',
      'Avalie o que mudou, e para quem.',
    ),
  ],
  activities: [
    sheet('c10', {
      title: 'Plano da missão',
      instruction: 'Preencha aqui ou no caderno e leve o plano para o grupo.',
      fields: {
        problem: {
          label: 'O que vocês observaram?',
          example: 'só há dois autores indígenas na estante',
          lines: 2,
        },
        heard: { label: 'Quem será ouvido?', example: 'os colegas indígenas' },
        action: { label: 'O que vão fazer?', example: 'uma roda de histórias por mês', lines: 2 },
        sign: {
          label: 'Como saberão se deu certo?',
          example: 'contando quem volta',
        },
      },
      text: [
        'Nosso ponto de partida: {problem}.',
        'Antes de agir, vamos ouvir {heard}.',
        'Nossa proposta: {action}.',
        'Como vamos avaliar: {sign}.',
      ],
    }),
    opinion(
      'c10',
      'Qual mudança faria mais diferença na sua escola?',
      'Mais autores negros e indígenas nas aulas',
      'Um canal seguro de denúncia',
      'Mestres da comunidade como convidados',
      'Rodas de conversa entre as turmas',
    ),
  ],
  questions: [
    {
      ask: 'Examine vinte imagens de pessoas num livro didático. Quem aparece, e fazendo o quê?',
      hint: 'Monte uma tabela com quem manda, quem ensina, quem serve e quem sofre.',
    },
  ],
  curiosities: [
    'Luiz Gama contava ter sido vendido como escravo pelo pai. Estudou Direito por conta própria e libertou centenas de pessoas.',
    'Carolina Maria de Jesus escrevia em cadernos achados no lixo. Seu diário, de 1960, saiu em mais de dez línguas.',
    'O 20 de novembro lembra a morte de Zumbi dos Palmares, em 1695. Foi feriado nacional pela primeira vez em 2024.',
  ],
});
