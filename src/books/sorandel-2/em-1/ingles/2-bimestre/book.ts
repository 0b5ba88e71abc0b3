/*
 * Assembles the whole book from its topics, quizzes, skills, options and mascot lines, and exports
 * the result. Imported modules run first, so the topics are already built when book is called. The
 * numbered topics go two by two into sections b1 to b5, where each pair is followed by its quiz,
 * and the review stands alone at the end. That order carries meaning, because the sentence on the
 * wall is finished only at the tenth topic and the review looks back on all ten. The quiz modules
 * share the export name quiz, which is why the imports rename them.
 */
import { book, callout, lookOf, steps } from '#book/write.ts';
import persuasao from './01-persuasao.ts';
import imagemEPalavra from './02-imagem-e-palavra.ts';
import campanhas from './03-campanhas.ts';
import empatia from './04-empatia.ts';
import presentContinuous from './05-present-continuous.ts';
import gerundio from './06-gerundio.ts';
import lerAnuncios from './07-ler-anuncios.ts';
import conectivos from './08-conectivos.ts';
import emprestimos from './09-emprestimos.ts';
import posse from './10-posse.ts';
import revisao from './11-revisao.ts';
import { phrases } from './mascot.ts';
import { options } from './options.ts';
import { quiz as quiz1 } from './quiz-b1.ts';
import { quiz as quiz2 } from './quiz-b2.ts';
import { quiz as quiz3 } from './quiz-b3.ts';
import { quiz as quiz4 } from './quiz-b4.ts';
import { quiz as quiz5 } from './quiz-b5.ts';
import { skills } from './skills.ts';

/**
 * A new topic needs both an import and a place in a topics array, since the import alone does not
 * put it in a section. The review section has no quiz, so code that walks the sections must allow
 * for a missing one. The about lines borrow details from the topics, such as the cashew and the
 * cart in b5, and go stale if those stories change. Splitting symbols on a space gives twenty
 * entries and keeps a sign made of several code points, such as 🛍️, in one piece. A doubled space
 * would add an empty entry.
 */
export default book({
  finished: true,
  options,
  look: lookOf('english', 'meander'),
  title: 'Inglês',
  subtitle: 'Um muro, dez palavras',
  grade: '1ª série',
  bimester: '2º bimestre',
  presentation: [
    'Na descida da balsa de Porto Acre há um muro branco. Numa segunda-feira apareceu nele uma palavra vermelha, em inglês, de letra tão bem pintada que ninguém teve coragem de reclamar. Na outra segunda, mais uma. Quem pinta, ninguém viu. O que o muro vai vender, todo mundo sabe, e cada um sabe outra coisa.',
    'Raylane e Weslen anotam as apostas. Você pode fazer a sua. Enquanto o muro não termina a frase, este livro visita anúncios de outros lugares do mundo, para descobrir como eles fazem a gente parar, querer e ir.',
    steps(
      '**Leia** o tópico. Toque nas palavras pontilhadas: elas falam inglês e dizem o que significam.',
      '**Jogue** quantas vezes quiser. Errar ali não custa nada.',
      '**Escreva** no caderno. A dica mostra um jeito de começar.',
      '**Responda** ao quiz no fim de cada bloco e salve o resultado.',
    ),
    callout(
      'Nada aqui está à venda',
      'As marcas, os produtos e os slogans deste livro foram inventados. As campanhas públicas que levam nome e ano existiram.',
    ),
  ],
  sections: [
    {
      id: 'b1',
      title: 'Como um anúncio convence',
      about: 'Dois quadros-negros, um pintor e nenhuma palavra à toa',
      topics: [persuasao, imagemEPalavra],
      quiz: quiz1,
    },
    {
      id: 'b2',
      title: 'Campanhas e empatia',
      about: 'Cartazes que pedem cuidado, e sapatos que não são seus',
      topics: [campanhas, empatia],
      quiz: quiz2,
    },
    {
      id: 'b3',
      title: 'O que termina em -ing',
      about: 'Um pão que está dormindo e uma tuba que não se alimenta',
      topics: [presentContinuous, gerundio],
      quiz: quiz3,
    },
    {
      id: 'b4',
      title: 'Ler o que querem vender',
      about: 'As letras miúdas, e o que vem depois de um but',
      topics: [lerAnuncios, conectivos],
      quiz: quiz4,
    },
    {
      id: 'b5',
      title: 'De quem são as palavras',
      about: 'Um caju que viajou, e um carrinho com três donos',
      topics: [emprestimos, posse],
      quiz: quiz5,
    },
    {
      id: 'revisao-geral',
      title: 'Revisão geral',
      about: 'A segunda-feira sem palavra nova',
      topics: [revisao],
    },
  ],
  skills,
  phrases,
  symbols: '📢 🎯 💡 📸 🛍️ 💬 📈 🏷️ ✨ 🖊️ 🎬 📺 🖼️ 💵 👀 🔔 📣 🎨 🌟 🖱️'.split(' '),
  explanations: { right: 'Correto!', wrong: 'Errado.' },
});
