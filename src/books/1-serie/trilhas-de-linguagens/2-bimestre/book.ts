/*
 * Assembles the whole bimester into one book value that is built when the module loads. The
 * imported topics pass through `section`, which pairs each with a fixed id and a short line about
 * it, and the resulting array sets their order. Options, skills, phrases and symbols come ready
 * from sibling modules, and the section ids are what ties some of them to the topics.
 */
import { book, chapter, lookOf, type Topic } from '#book/write.ts';
import orais from './01-generos-orais.ts';
import escritos from './02-generos-escritos.ts';
import redes from './03-discriminacao-nas-redes.ts';
import cnv from './04-comunicacao-nao-violenta.ts';
import corpo from './05-corpo-teatro-e-danca.ts';
import atencao from './06-atencao-plena.ts';
import campanhas from './07-campanhas.ts';
import cidadania from './08-cidadania-digital.ts';
import fotografia from './09-fotografia.ts';
import preparo from './10-projeto-final.ts';
import bloco1 from './block-1.ts';
import bloco2 from './block-2.ts';
import { click, phrases } from './mascot.ts';
import { options } from './options.ts';
import { presentation } from './presentation.ts';
import mostra from './project.ts';
import { skills } from './skills.ts';
import { sectionSymbols, symbols } from './symbols.ts';

/**
 * `id` stands after the spread, so it wins over any id that `chapter` returns. That lets a topic
 * keep its own name: the one from project.ts calls itself `mostra` but is filed here as `projeto`.
 * Omitting `group` passes undefined on to `chapter`.
 */
const section = (id: string, topic: Topic, about: string, group?: string) => ({
  ...chapter(topic, about, group),
  id,
});

/**
 * The ids t01 to t10 are also keys of `sectionSymbols` and entries in the mascot's offer list in
 * options.ts, so rename them in all three places. `click` follows the spread of `phrases` and
 * replaces a key of that name there.
 */
export default book({
  finished: true,
  options,
  look: lookOf('languages', 'stars'),
  title: 'Trilhas de Linguagens',
  subtitle: 'Vozes que transformam: debate, quadrinhos, corpo e mediação',
  grade: '1ª série',
  bimester: '2º bimestre',
  presentation,
  sections: [
    section('t01', orais, 'Jeitos combinados de falar e de discordar', 'Tomar a palavra'),
    section('t02', escritos, 'Textos que pedem, convocam, mostram e narram'),
    section('t03', redes, 'Reconhecer o ataque e saber o que fazer', 'Conviver'),
    section('t04', cnv, 'Dizer o que dói sem ferir de volta'),
    section('t05', corpo, 'Gesto, palco e danças em que cabe todo mundo'),
    section('t06', atencao, 'Um intervalo entre sentir e reagir'),
    section('t07', campanhas, 'Ensinar, convencer e pôr gente em movimento', 'Agir na comunidade'),
    section('t08', cidadania, 'Direitos, rastros e boatos na internet'),
    section('t09', fotografia, 'Ensaio, reportagem e documentário'),
    section('t10', preparo, 'Uma mensagem, um público, dez minutos', 'Projeto final'),
    section('projeto', mostra, 'A turma apresenta, a escola escuta'),
    section('bloco1', bloco1, 'Para discutir depois dos temas 1 e 2', 'Blocos de discussão'),
    section('bloco2', bloco2, 'Para discutir depois dos temas 3 e 4'),
  ],
  skills,
  phrases: { ...phrases, click },
  symbols,
  sectionSymbols,
  explanations: { right: 'Correto!', wrong: 'Incorreto.' },
});
