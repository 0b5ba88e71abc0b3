/*
 * Assembles the whole book by gathering the fifteen topics, the mascot's lines, the options and
 * the skills, and passing them to book in one object. Topics are grouped into seven sections by
 * subject, so the numbers in the import names are not the reading order: s07 and s08 come right
 * after s01 and s02. A topic reaches the reader's table of sections through a topics array, so
 * importing it is not enough. The section ids also tie this object to the mascot's per-block
 * gossip, which is keyed by the same strings.
 */
import { book, lookOf } from '#book/write.ts';
import s01 from './01-modalizacao.ts';
import s02 from './02-processo-de-escrita.ts';
import s03 from './03-textos-da-rede.ts';
import s04 from './04-argumentacao.ts';
import s05 from './05-romantismo-e-realismo.ts';
import s06 from './06-modernismo-em-diante.ts';
import s07 from './07-do-papel-para-a-voz.ts';
import s08 from './08-mostrar-enquanto-fala.ts';
import s09 from './09-campanha.ts';
import s10 from './10-debate-e-plano.ts';
import s11 from './11-literatura-contemporanea.ts';
import s12 from './12-o-fio-da-redacao.ts';
import s13 from './13-propaganda-sem-assinatura.ts';
import s14 from './14-revisao.ts';
import s15 from './15-portfolio.ts';
import { phrases, phrasesIn } from './mascot.ts';
import { options } from './options.ts';
import { skills } from './skills.ts';

/**
 * The sections hold 2, 2, 2, 3, 2, 2 and 2 topics, which makes fifteen, with no topic listed
 * twice. That total and the seven blocks are also written out in the presentation and in one of
 * the mascot's welcome lines, and fifteen is passed to numbered in the options, so adding a topic
 * touches all of these. Renaming a section id such as 'bloco4' needs the same change in phrasesIn,
 * or its gossip no longer matches a section. The symbols string is split on single spaces, so a
 * doubled space would add an empty entry to the list.
 */
export default book({
  finished: true,
  options,
  look: lookOf('portuguese', 'diamond'),
  title: 'Língua Portuguesa',
  subtitle: 'Cortar, alinhavar, provar',
  grade: '3ª série',
  bimester: '2º bimestre',
  presentation: [
    'Às seis da tarde, em Rodrigues Alves, dona Eugênia fecha a oficina de costura. Às sete, abre de novo. As máquinas viram carteiras, o manequim vira plateia, e começa a aula do **Cursinho Corte e Prova**, que inventamos para este livro.',
    '*Prova* é o exame, e é também a hora de vestir a roupa ainda alinhavada, cheia de alfinetes, para ver onde aperta. Com um texto se faz o mesmo. Por isso, aqui, ninguém entrega a primeira versão.',
    'São quinze tópicos em sete blocos: da certeza que cabe numa frase à fala em público, da campanha eleitoral aos livros que ficaram fora da foto, da redação ao boato. Cada tópico tem um **mini quiz** e um **quiz** de dez questões. Cada questão se responde uma vez só, e a resposta quase sempre mora no texto que vem com ela.',
  ],
  sections: [
    {
      id: 'bloco1',
      title: 'A medida da frase',
      about: 'Quanta certeza ela promete, e quantas versões ela pede',
      topics: [s01, s02],
    },
    {
      id: 'bloco2',
      title: 'A fala preparada',
      about: 'Onze minutos de pé, diante de um manequim sem cabeça',
      topics: [s07, s08],
    },
    {
      id: 'bloco3',
      title: 'O voto e as palavras',
      about: 'Três candidatos encomendam bandeiras à mesma costureira',
      topics: [s09, s10],
    },
    {
      id: 'bloco4',
      title: 'Quem ficou fora da foto',
      about: 'Do Romantismo aos livros de agora, por outra porta',
      topics: [s05, s06, s11],
    },
    {
      id: 'bloco5',
      title: 'Trinta linhas',
      about: 'Convencer quem discorda e cumprir o que se prometeu',
      topics: [s04, s12],
    },
    {
      id: 'bloco6',
      title: 'A tela e o boato',
      about: 'A piada que viajou sem a explicação e o recado sem dono',
      topics: [s03, s13],
    },
    {
      id: 'bloco7',
      title: 'O arremate',
      about: 'A última prova, uma pasta e uma carta',
      topics: [s14, s15],
    },
  ],
  skills,
  phrases,
  phrasesIn,
  symbols: '✍️ 🏭 📚 📝 📊 🎤 ✍ 📈 💬 📖 🤖 🎯 😈 📆 📄 ⚖️'.split(' '),
  explanations: { right: '', wrong: '' },
});
