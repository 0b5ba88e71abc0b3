/*
 * Holds the texts that describe the skills worked on in this book, as plain data under short keys.
 * Each entry has a label and a description, and takes one of two shapes: a tag with a description
 * that stands alone, or a description that runs on into a list of objectives. Nothing is computed
 * here, so a change of wording touches only this record, while a change of key also touches
 * whatever looks the skill up by it.
 */
import type { Skill } from '#book/book.ts';

/**
 * The annotation widens the keys to `string`, so the compiler will not report a misspelt one as
 * unknown. `leitura` and `cultura` are the entries with a `tag` and no `objectives`; the other
 * five do the reverse, and their `desc` ends in a colon. There the description and the list form
 * one sentence: “você aprende a:” needs infinitives after it, and “Você observa isso em:” needs
 * nouns. Rewriting one side means rereading the other, and an entry that loses its objectives must
 * lose the colon too.
 */
export const skills: Record<string, Skill> = {
  leitura: {
    label: '📖 Leitura de Textos Artístico-Literários',
    tag: 'BNCC · Ensino Fundamental · 8º e 9º anos',
    desc: 'Compreender textos de vários gêneros, no papel e na tela. Ao ler contos, poemas e romances em espanhol, você conhece o patrimônio cultural dos povos que os criaram: o que eles lembram, temem e festejam.',
  },
  estrategias: {
    label: '🔍 Estratégias de Leitura',
    desc: 'Entender um texto sem conhecer todas as palavras, e perceber também o que ele deixa sem dizer. Para isso, você aprende a:',
    objectives: [
      'Achar as palavras-chave.',
      'Usar os cognatos e desconfiar dos falsos amigos.',
      'Reconhecer prefixos e sufixos.',
      'Saltar pelo texto em busca de um dado.',
    ],
  },
  lexico: {
    label: '🗣️ Léxico e Vocabulário',
    desc: 'Perguntar e dizer se uma coisa existe, e quanto há dela, com as palavras do dia a dia:',
    objectives: [
      'Alimentos e refeições.',
      'Partes da casa.',
      'Lugares públicos e privados da cidade.',
      'Substantivos contáveis e incontáveis.',
    ],
  },
  gramatica: {
    label: '📐 Gramática em Contexto',
    desc: 'Usar a gramática para fazer coisas com a língua:',
    objectives: [
      'Perguntar no presente, com interrogativos, artigos indefinidos e quantificadores.',
      'Fazer previsões com o presente e o futuro.',
      'Comparar, com comparativos e superlativos.',
      'Juntar frases com pronomes relativos.',
      'Falar do que se conta e do que se mede.',
    ],
  },
  cultura: {
    label: '🌍 Diversidade Cultural — TCT',
    tag: 'Tema Contemporâneo Transversal · Multiculturalismo · Diversidade Cultural',
    desc: 'Conhecer e respeitar os contos, as lendas e os mitos da América hispânica. Ver o campo e a cidade como espaços que dependem um do outro, e valorizar o trabalho de que a sociedade precisa em ambos.',
  },
  inferencia: {
    label: '💡 Inferência Textual',
    desc: 'Ler o sentido que fica nas entrelinhas. Isso inclui:',
    objectives: [
      'Notar quando um texto quer convencer.',
      'Acompanhar uma argumentação.',
      'Separar fato de opinião na imprensa.',
      'Identificar os argumentos principais e as provas que os sustentam.',
    ],
  },
  persuasao: {
    label: '📣 Recursos de Persuasão e Argumentação',
    desc: 'Perceber como a escolha das palavras, as comparações e os conectores levam o leitor a concordar. Você observa isso em:',
    objectives: [
      'Anúncios publicitários.',
      'Textos de opinião da imprensa.',
      'Mensagens que juntam palavra e imagem.',
    ],
  },
};
