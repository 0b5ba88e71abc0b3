/*
 * Puts the book together from its forty topics. Each topic goes through `page`, which turns it
 * into a section with a badge and gives its questions a title, and the whole list then goes
 * through `inPairs`, which adds a pointer to a section whose quiz also covers its neighbour. The
 * result is handed to `book` with the options, skills and mascot phrases from the neighbouring
 * modules. In `page` the title stands before the spread of the question, so a question that brings
 * its own title keeps it.
 */
import { book, chapter, lookOf, type Section, type Topic } from '#book/write.ts';
import t1 from './01-antes-da-primeira-edicao.ts';
import t2 from './02-uma-fala-para-cada-situacao.ts';
import t3 from './03-fala-planejada-e-espontanea.ts';
import t4 from './04-planejar-uma-apresentacao.ts';
import t5 from './05-abrir-ligar-e-fechar.ts';
import t6 from './06-a-noticia-que-se-ouve.ts';
import t7 from './07-palavras-que-tropecam.ts';
import t8 from './08-a-voz-que-le.ts';
import t9 from './09-o-corpo-tambem-le.ts';
import t10 from './10-combinar-um-debate.ts';
import t11 from './11-preparar-os-dois-lados.ts';
import t12 from './12-a-vez-de-cada-um.ts';
import t13 from './13-conferir-antes-de-dizer.ts';
import t14 from './14-que-argumento-e-esse.ts';
import t15 from './15-convencer-e-persuadir.ts';
import t16 from './16-quando-o-argumento-escorrega.ts';
import t17 from './17-ouvir-quem-discorda.ts';
import t18 from './18-noticia-e-reportagem.ts';
import t19 from './19-fotorreportagem-e-entrevista.ts';
import t20 from './20-em-volta-do-fato.ts';
import t21 from './21-de-onde-se-olha.ts';
import t22 from './22-a-entrevista-publicada.ts';
import t23 from './23-tirinha-charge-meme-e-gif.ts';
import t24 from './24-o-artigo-de-opiniao.ts';
import t25 from './25-o-editorial.ts';
import t26 from './26-quem-e-ele.ts';
import t27 from './27-palavras-que-ligam.ts';
import t28 from './28-fazer-uma-noticia.ts';
import t29 from './29-escrever-uma-opiniao.ts';
import t30 from './30-o-assunto-anda.ts';
import t31 from './31-a-lingua-de-cada-ocasiao.ts';
import t32 from './32-ler-noticia-com-perguntas.ts';
import t33 from './33-a-noticia-na-tela.ts';
import t34 from './34-antes-de-passar-adiante.ts';
import t35 from './35-revisao-midia-e-debate.ts';
import t36 from './36-revisao-lingua-e-escrita.ts';
import t37 from './37-escrever-em-tres-viagens.ts';
import t38 from './38-uma-regua-para-o-texto.ts';
import t39 from './39-a-semana-em-que-tudo-aconteceu.ts';
import t40 from './40-a-ultima-edicao.ts';
import { also } from './activities/also/record.ts';
import { phrases } from './mascot.ts';
import { options } from './options.ts';
import { skills } from './skills.ts';

/** The window of a hint repeats its question. */
const page = (topic: Topic, badge: string, about: string, group?: string): Section => ({
  ...chapter(
    {
      ...topic,
      questions: topic.questions.map((question) => ({ title: question.ask, ...question })),
    },
    about,
    group,
  ),
  badge,
});

/** A quiz asks about its own topic and about the next one, when that has none. */
const inPairs = (sections: readonly Section[]): Section[] =>
  sections.map((section, at) => {
    // Undefined for the last section, which is why `next` is tested below before its topics are
    // read.
    const next = sections[at + 1];
    // Only the first topic of each section counts; `page` makes a section from a single topic, so
    // that is the whole of it. If topic 1 has a quiz and topic 2 has none, section 1 gets the
    // pointer. If both have one, section 1 gets none, as topic 2 is asked about in its own quiz.
    // After two topics in a row without a quiz, nothing points to the second, because only direct
    // neighbours are compared.
    const isPair = section.topics[0]!.quiz && next && !next.topics[0]!.quiz;
    if (!isPair) return section;
    const title = 'O quiz deste tema pergunta também sobre';
    // The section is copied, not changed, and its topics stay as they were. The pointer becomes
    // the whole `reading` of the section, so a reading set there earlier would be replaced. The
    // activity takes the id of this section, while `to` carries the id of the next one, where its
    // button leads.
    return { ...section, reading: [also(section.id, { title, to: next.id })] };
  });

/**
 * The order of `sections` is more than the order of reading: moving a topic, or giving it a quiz,
 * changes which sections get a pointer. The fourth argument of `page` is given only where a new
 * notebook begins, at topics 1, 10, 18, 24, 32 and 35. The presentation tells the reader of forty
 * topics, six notebooks and quizzes in half the topics, and `options.ts` passes 40 to `numbered`,
 * so these have to follow when topics are added or removed. `symbols` is split at single spaces; a
 * double space would add an empty symbol.
 */
export default book({
  finished: true,
  options,
  look: lookOf('portuguese', 'meander'),
  title: 'Língua Portuguesa',
  subtitle: 'O jornal que mora num ônibus sem rodas',
  grade: '8º e 9º anos',
  bimester: '1º bimestre',
  presentation: [
    'Atrás do mercado do Bairro Quinze, em Rio Branco, há um ônibus que não vai a lugar nenhum. Faltam-lhe as seis rodas. Dentro dele, toda sexta-feira, uma turma de treze e catorze anos faz um jornal de uma folha só: **O Ouriço**. Jornal, turma e ônibus foram inventados para este livro. O que eles aprendem é de verdade.',
    'São quarenta temas curtos, em seis cadernos, como num jornal. Você vai falar, debater, noticiar, opinar e desconfiar. Metade dos temas tem um **quiz**, que pergunta também sobre o tema seguinte. Cada questão se responde uma vez só, e quase sempre a resposta está no texto.',
    'Ah, as rodas. Dizem que elas nunca saíram do bairro. Fique de olho nos desenhos.',
  ],
  sections: inPairs([
    page(t1, 'Diagnóstico', 'O que você já sabe, e o que vem por aí', 'Caderno 1 · Falar'),
    page(t2, 'Oralidade', 'A mesma novidade contada a quatro pessoas'),
    page(t3, 'Oralidade', 'O que se prepara e o que sai na hora'),
    page(t4, 'Oralidade', 'Para quê, para quem e em quantos minutos'),
    page(t5, 'Oralidade', 'A primeira frase, as pontes e a última'),
    page(t6, 'Mídia', 'Uma chance só: quem ouve não volta a página'),
    page(t7, 'Mídia', 'Leia em voz alta antes que outro leia'),
    page(t8, 'Oralidade', 'Tom, pausa e ritmo numa história em voz alta'),
    page(t9, 'Oralidade', 'Olhar, gesto e postura diante de quem ouve'),
    page(t10, 'Debate', 'Tema, regras e papéis antes da primeira fala', 'Caderno 2 · Debater'),
    page(t11, 'Debate', 'Quem conhece a outra ideia responde melhor'),
    page(t12, 'Debate', 'Regras que cabem numa caixa de fósforos'),
    page(t13, 'Debate', 'Duas fontes que não copiaram uma da outra'),
    page(t14, 'Debate', 'Exemplo, dado, autoridade, causa e comparação'),
    page(t15, 'Debate', 'Falar à razão, ao coração ou à confiança'),
    page(t16, 'Debate', 'Três escorregões, um gato e um espelho'),
    page(t17, 'Debate', 'Repetir a ideia do outro até ele dizer: é isso'),
    page(t18, 'Mídia', 'O que houve, e tudo o que havia em volta', 'Caderno 3 · Noticiar'),
    page(t19, 'Mídia', 'Uma história em quatro fotos e três perguntas'),
    page(t20, 'Mídia', 'Onde, quando, por quê, e o que veio depois'),
    page(t21, 'Mídia', 'A mesma rua em duas reportagens'),
    page(t22, 'Mídia', 'Da conversa gravada à página impressa'),
    page(t23, 'Mídia', 'Por que a gente ri, e de que está rindo'),
    page(
      t24,
      'Opinião',
      'Uma ideia, alguém que assina e boas razões',
      'Caderno 4 · Opinar e ligar ideias',
    ),
    page(t25, 'Opinião', 'Quando quem fala é o jornal inteiro'),
    page(t26, 'Língua', 'Retomar sem repetir, e sem perder ninguém'),
    page(t27, 'Língua', 'Mas, porque, portanto, embora: cada uma vira a frase'),
    page(t28, 'Escrita', 'Da pauta ao lide, com os pés na rua'),
    page(t29, 'Escrita', 'Plano, rascunho e a coragem de cortar'),
    page(t30, 'Língua', 'O que já se sabe leva ao que é novo'),
    page(t31, 'Língua', 'O registro muda, o sotaque fica'),
    page(t32, 'Mídia', 'A manchete promete; o texto cumpre?', 'Caderno 5 · Ler de olho aberto'),
    page(t33, 'Mídia', 'Atualizada às 14h10: o que mudou?'),
    page(t34, 'Mídia', 'Boato, foto fora de lugar e a tia do grupo'),
    page(t35, 'Revisão', 'Uma sexta-feira inteira dentro do ônibus', 'Caderno 6 · Fechar a edição'),
    page(t36, 'Revisão', 'Um texto torto, consertado a oito mãos'),
    page(t37, 'Escrita', 'Planejar, rascunhar e voltar ao texto'),
    page(t38, 'Escrita', 'Como se mede o que não tem centímetros'),
    page(t39, 'Revisão', 'Sete dias, sete apertos, tudo o que você sabe'),
    page(t40, 'Avaliação', 'Para a prova, e para saber das seis rodas'),
  ]),
  skills,
  phrases,
  symbols: '🎙️ 📰 🗣️ 💬 📢 ✍️ 📝 🔎 📡 🎤 ⚖️ 📻 🤝 📋 ⭐ 💡'.split(' '),
  explanations: { right: 'Correto!', wrong: 'Errado.' },
});
