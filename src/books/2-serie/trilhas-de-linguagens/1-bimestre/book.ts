/*
 * Assembles the ten topics of the first-term book, with its skills, mascot phrases and options,
 * into one book value. Each topic module exports its content by default, and this module decides
 * the reading order and gives every topic a chapter line. The topics name their skills by code,
 * and the skills table passed along here holds the descriptions under those same codes.
 */
import { book, chapter, lookOf } from '#book/write.ts';
import amazonia from './01-amazonia-povos-e-midias.ts';
import influenciadores from './02-influenciadores.ts';
import boatos from './03-noticias-falsas.ts';
import memes from './04-memes.ts';
import historias from './05-fios-stories-e-lives.ts';
import literatura from './06-literatura-amazonica.ts';
import privacidade from './07-privacidade.ts';
import filtros from './08-filtros-e-avatares.ts';
import cidadania from './09-cidadania-on-line.ts';
import projeto from './10-projeto-final.ts';
import { phrases } from './mascot.ts';
import { options } from './options.ts';
import { skills } from './skills.ts';

/**
 * The order of sections sets the chapter order, whatever the topic ids say, so c09 stays ninth
 * because of its place in this array. Chapters 1, 4, 7 and 10 carry a third argument that labels
 * the group starting there; moving one of them moves its label too. For example, Inventar e narrar
 * sits on memes and is followed by historias and literatura before the next label. The
 * presentation promises ten topics with five quiz questions each, so adding or removing a topic or
 * question means editing that sentence. The symbols are split on single spaces: a doubled space
 * would add an empty entry.
 */
export default book({
  finished: true,
  options,
  look: lookOf('languages', 'waves'),
  title: 'Trilhas de Linguagens',
  subtitle: 'A rede vista do rio: quem conta, quem vende, quem inventa e quem responde',
  grade: '2ª série',
  bimester: '1º bimestre',
  presentation: [
    'Duas redes balançam neste livro: a de dormir e a que liga os celulares. Vamos olhar a segunda sentados na primeira. São dez tópicos, e em cada um há textos para **desmontar**, alguma coisa para **fazer** e cinco perguntas para **conferir**. Nada aqui pede internet, e ninguém precisa de conta em rede nenhuma.',
  ],
  sections: [
    chapter(amazonia, 'O recado de rádio, a moldura e quem a segura', 'Quem conta'),
    chapter(influenciadores, 'O conselho de amiga que veio com nota fiscal'),
    chapter(boatos, 'Um bicho que se reconhece pelo canto'),
    chapter(memes, 'A graça, o alvo e o estado que não existia', 'Inventar e narrar'),
    chapter(historias, 'De Sherazade ao motor que morreu no rio'),
    chapter(literatura, 'Do convés do navio à janela de casa'),
    chapter(privacidade, 'O que uma ficha pergunta e o que ela precisa saber', 'Estar na rede'),
    chapter(filtros, 'Retratos de terno azul e nomes inventados'),
    chapter(cidadania, 'Do grupo do bairro a quem troca a lâmpada'),
    chapter(projeto, 'Uma edição inteira, da pauta à errata', 'A sua vez'),
  ],
  skills,
  phrases,
  symbols: '📱 🌿 🐍 🦜 📡 💬 🌊 🌳 🎙 📸 🔍 🐟 🦋 📲 🌺 🌎 💚 🦅 🍃 🌴'.split(' '),
  explanations: { right: '', wrong: '' },
});
