/*
 * Assembles the whole volume: it takes the twenty topics, passes each through `lesson` with a
 * one-line description, and gives the resulting chapters to `book` along with the options, skills,
 * mascot phrases and symbols. `lesson` separates the quiz from the rest of the topic and writes
 * the new id after spreading the quiz, so that id wins over one the quiz already had. `Number`
 * drops the leading zero: c07 becomes 7 and then mc7. A topic without a quiz passes through with
 * none. The topic id must therefore be one character followed by digits, or the result would be
 * mcNaN.
 */
import { book, chapter, lookOf, steps, type Topic } from '#book/write.ts';
import imperialismo from './01-imperialismo.ts';
import totalitarismo from './02-totalitarismo.ts';
import laico from './03-estado-laico.ts';
import extremismo from './04-extremismo-e-bolhas.ts';
import expressao from './05-liberdade-de-expressao.ts';
import midia from './06-poder-da-midia.ts';
import oligarquias from './07-oligarquias-e-autoritarismo.ts';
import resistencia from './08-pretextos-resistencia-anistia.ts';
import constituicao from './09-diretas-e-constituicao.ts';
import direito from './10-estado-democratico-de-direito.ts';
import igualdade from './11-igualdade-e-pluralismo.ts';
import movimentos from './12-movimentos-e-interseccionalidade.ts';
import racismo from './13-racismo-ambiental.ts';
import fome from './14-fome-e-direito-a-alimentacao.ts';
import amazonia from './15-amazonia-povos-e-terras.ts';
import sustentavel from './16-desenvolvimento-sustentavel.ts';
import bioeconomia from './17-bioeconomia-e-economia-circular.ts';
import estatisticas from './18-estatisticas.ts';
import revisao from './19-revisao.ts';
import projeto from './20-projeto-final.ts';
import { phrases, phrasesIn } from './mascot.ts';
import { options } from './options.ts';
import { skills } from './skills.ts';
import { symbols } from './symbols.ts';

/** The quizzes are numbered: mc1 belongs to the first topic. A group opens one of eight subjects. */
const lesson = ({ quiz, ...topic }: Topic, about: string, group?: string) =>
  chapter(
    { ...topic, quiz: quiz && { ...quiz, id: `mc${Number(topic.id.slice(1))}` } },
    about,
    group,
  );

/**
 * The order of `sections` is kept by hand and must agree with the topic ids, because quiz ids, the
 * mascot's tips and the “Tópico” references in the revision follow the numbers, not the position
 * in this list. A third argument appears only where a new subject starts, at topics 1, 3, 5, 7,
 * 10, 12, 15 and 18; the lessons after it leave it out. So moving the first lesson of a subject
 * means moving its heading text to whichever lesson now comes first. The presentation states
 * twenty topics in eight subjects, which has to be updated with the list.
 */
export default book({
  finished: true,
  options,
  look: lookOf('humanities', 'stars'),
  title: 'Trilhas de Ciências Humanas',
  subtitle: 'Quem tem a palavra: poder, democracia, mídia e cidadania',
  grade: '2ª série',
  bimester: '1º bimestre',
  presentation: [
    'Quem manda no preço da borracha, na notícia que chega ao seu celular, na terra onde a sua avó mora? E quem pode mandar parar? Este livro trata do poder: como alguns o tomam, como outros o repartem e o que cada um pode fazer com a parte que lhe cabe.',
    'São vinte tópicos em oito temas. A trilha sai dos impérios e das ditaduras, passa pela censura e pela mídia, atravessa a história do voto no Brasil e chega à comida, à floresta e às contas do nosso tempo. No fim, você revê o caminho e monta com a turma um projeto que sai do papel.',
    steps(
      'Leia o **Conteúdo** do tópico, com calma, e repare nas palavras em negrito.',
      'Faça as **Atividades**. As questões abertas vão para o caderno e rendem boa conversa.',
      'Responda ao **Quiz**, uma vez só. Depois de cada resposta vem o porquê.',
    ),
  ],
  sections: [
    lesson(
      imperialismo,
      'Como um país manda em outro, com ou sem bandeira',
      'Impérios e ditaduras',
    ),
    lesson(totalitarismo, 'Quando o governo quer até o que você pensa'),
    lesson(laico, 'O que o governo tem a ver com a fé', 'Crer e discordar'),
    lesson(extremismo, 'A receita do ódio, e cinco perguntas contra ela'),
    lesson(expressao, 'O bolo que apareceu na primeira página do jornal', 'Falar e informar'),
    lesson(midia, 'Quem escolhe o assunto, o ângulo e o silêncio'),
    lesson(oligarquias, 'Do voto de cabresto às duas ditaduras', 'O Brasil perde e retoma o voto'),
    lesson(resistencia, 'Quem resistiu, e o que a lei mandou esquecer'),
    lesson(constituicao, 'Uma derrota por 22 votos e a lei que veio depois'),
    lesson(direito, 'O que segura a casa quando o rio come o barranco', 'Democracia de todo dia'),
    lesson(igualdade, 'Um desfile em que cada um tem a altura da sua renda'),
    lesson(movimentos, 'A conta que um juiz se esqueceu de fazer', 'Quem fica de fora'),
    lesson(racismo, 'Para que lado vão o vento, o rio e o lixo'),
    lesson(fome, 'Por que falta comida onde há comida'),
    lesson(amazonia, 'Seis vizinhos, e seis respostas à mesma pergunta', 'A floresta e o futuro'),
    lesson(sustentavel, 'A toalha do hotel e a floresta vendida por tonelada'),
    lesson(bioeconomia, 'Por que a floresta não tem lixeira'),
    lesson(estatisticas, 'O mesmo número em quatro gráficos', 'Conferir e agir'),
    lesson(revisao, 'O livro inteiro, dobrado até caber no bolso'),
    lesson(projeto, 'Um problema pequeno, um mapa e uma porta'),
  ],
  skills,
  phrases,
  phrasesIn,
  symbols,
  explanations: { right: '', wrong: '' },
});
