/*
 * Puts the whole book together from its ten topics, its options, skills, mascot phrases and
 * symbols, and exports the result of one call to book. Each topic is wrapped by landing into a
 * section that borrows the topic's id and title and holds that topic alone. The remaining imports
 * are handed over as they are, so their content is changed in their own modules and only the
 * order, the teasers and the units are decided here.
 */
import { book, lookOf, steps, type Section, type Topic } from '#book/write.ts';
import regiao from './01-regiao.ts';
import limites from './02-limites.ts';
import oralidade from './03-oralidade.ts';
import lendas from './04-lendas.ts';
import internet from './05-internet.ts';
import saberes from './06-saberes.ts';
import manejo from './07-manejo.ts';
import territorio from './08-territorio.ts';
import boatos from './09-boatos.ts';
import sintese from './10-sintese.ts';
import { phrases } from './mascot.ts';
import { options } from './options.ts';
import { skills } from './skills.ts';
import { sectionSymbols, symbols } from './symbols.ts';

/** Every topic is a landing of its own; a group opens each of the five units. */
const landing = (topic: Topic, about: string, group?: string): Section => ({
  id: topic.id,
  title: topic.title,
  about,
  group,
  topics: [topic],
});

/**
 * The order of the landings is the order of the journey. A group is given to the first, third,
 * fifth, seventh and ninth, which makes five units of two topics: limites names no group and so
 * falls under 'Que lugar é este?', opened by regiao. A landing added or moved can therefore end up
 * in another unit. The subtitle and the presentation also say ten questions, ten stops and five
 * units in plain words, and nothing updates them when the list changes.
 */
export default book({
  finished: true,
  options,
  look: lookOf('humanities', 'waves'),
  title: 'Trilhas de Ciências Humanas',
  subtitle: 'Diário de bordo: dez perguntas à Amazônia',
  grade: '3ª série',
  bimester: '1º bimestre',
  presentation: [
    'De onde você vê a Amazônia? Quem mora nela costuma encontrá-la nos livros contada por quem passou depressa. Este livro desce o rio Purus numa lancha, sem pressa e com um diário em cima da mesa, para fazer as perguntas que o cartão-postal não responde.',
    'São dez paradas em cinco unidades. Começamos pelos mapas e por quem os desenha. Depois vêm as histórias que se contam à noite, o sinal de internet que some, os remédios da mata, o peixe que se deixa contar, a floresta vista por um satélite e os boatos que viajam mais rápido do que qualquer barco.',
    steps(
      'Leia o **Conteúdo** e guarde as palavras em negrito: o Enem gosta delas.',
      'Nas **Atividades**, jogue quantas vezes quiser. As questões abertas vão para o caderno, que é o seu diário de bordo.',
      'O **Quiz** se responde uma vez só. Leia o texto antes das alternativas.',
    ),
  ],
  sections: [
    landing(regiao, 'Cinco passageiros, cinco nomes para o mesmo porto', 'Que lugar é este?'),
    landing(limites, 'Uma encomenda que não sabia onde ficava a floresta'),
    landing(
      oralidade,
      'O que a memória guarda, e o que ela troca de lugar',
      'Quem conta a história',
    ),
    landing(lendas, 'O motor parou, a noite é comprida'),
    landing(internet, 'Quem tem sinal, e o que faz com ele', 'Redes e saberes'),
    landing(saberes, 'De quem é uma descoberta que já era conhecida?'),
    landing(manejo, 'Como se conta um peixe que ninguém vê', 'Viver da floresta'),
    landing(territorio, 'A floresta lida quadradinho por quadradinho'),
    landing(boatos, 'O áudio que chegou três vezes, cada vez diferente', 'Conferir e juntar'),
    landing(sintese, 'A última página, e ela é sua'),
  ],
  skills,
  phrases,
  symbols,
  sectionSymbols,
  explanations: { right: '', wrong: '' },
});
