/*
 * Assembles the whole book: it imports the nineteen topics and the book-wide pieces (options,
 * presentation, skills, mascot phrases, symbols) and hands them to `book`. Each topic passes
 * through `section`, which lets `chapter` build the entry from the topic, a one-line description
 * and an optional group, then puts the book's own id on the result. The id comes after the spread,
 * so it wins over any id `chapter` returns: the topic `t18` enters the book as `c18`.
 */
import { book, chapter, lookOf, type Topic } from '#book/write.ts';
import texto from './01-texto-e-discurso.ts';
import intertextualidade from './02-intertextualidade.ts';
import parodia from './03-parodia-parafrase-bricolagem.ts';
import discurso from './04-discurso-e-poder.ts';
import ironia from './05-ironia-e-polissemia.ts';
import conotacao from './06-denotacao-e-conotacao.ts';
import palavras from './07-escolha-das-palavras.ts';
import literatura from './08-o-que-e-literatura.ts';
import caminha from './09-carta-de-caminha.ts';
import trovadores from './10-trovadorismo.ts';
import indigenas from './11-literaturas-indigenas.ts';
import debate from './12-debate-e-participacao.ts';
import escuta from './13-escuta-ativa.ts';
import polemicas from './14-questoes-polemicas.ts';
import leitura from './15-estrategias-de-leitura.ts';
import fontes from './16-fontes-e-vies.ts';
import adaptacoes from './17-literatura-e-adaptacoes.ts';
import oficina from './18-analise-dialogica.ts';
import revisao from './19-revisao-do-texto.ts';
import { phrases } from './mascot.ts';
import { options } from './options.ts';
import { presentation } from './presentation.ts';
import { skills } from './skills.ts';
import { sectionSymbols, symbols } from './symbols.ts';

/** Each section of this book is one topic, and goes by its title. */
const section = (id: string, topic: Topic, about: string, group?: string) => ({
  ...chapter(topic, about, group),
  id,
});

/**
 * The order of `sections` matters to the text itself: `c19` revises the analysis written in `c18`,
 * so the workshop has to come first. A group name is given only where a new stretch begins, at
 * `c01`, `c08`, `c12` and `c17`, which are the four stretches the presentation announces; moving
 * one of these sections carries the heading with it. A new topic needs both an import and a line
 * here. `guestIn` refers to a section by the id given here, not by the topic's, so renaming `c19`
 * means changing it too.
 */
export default book({
  finished: true,
  options,
  look: lookOf('portuguese', 'waves'),
  title: 'Língua Portuguesa',
  subtitle: 'Textos que conversam: das cantigas dos trovadores ao meme de hoje',
  grade: '1ª série',
  bimester: '1º bimestre',
  presentation,
  sections: [
    section('c01', texto, 'O que faz um texto, quem fala nele e de que lugar', 'Textos e sentidos'),
    section('c02', intertextualidade, 'Citação, alusão e meme: um texto dentro do outro'),
    section('c03', parodia, 'Dizer o mesmo, dizer o avesso, colar e imitar'),
    section('c04', discurso, 'Como as palavras decidem o que parece normal'),
    section('c05', ironia, 'Quando a frase diz uma coisa e quer dizer duas'),
    section('c06', conotacao, 'O sentido figurado na cultura, no poema e na canção'),
    section('c07', palavras, 'A opinião escondida em manchetes e anúncios'),
    section(
      'c08',
      literatura,
      'A arte da palavra, seus gêneros e seus clássicos',
      'As origens da nossa literatura',
    ),
    section('c09', caminha, 'O Brasil de 1500, visto do navio'),
    section('c10', trovadores, 'Amor e zombaria nos primeiros versos da língua'),
    section('c11', indigenas, 'Da voz dos antigos aos livros de hoje'),
    section('c12', debate, 'Grêmio, assembleia e a vez de falar', 'Falar, ouvir e estudar'),
    section('c13', escuta, 'O trabalho de entender antes de responder'),
    section('c14', polemicas, 'Tese, prova e os argumentos que enganam'),
    section('c15', leitura, 'Ler com objetivo e lembrar depois'),
    section('c16', fontes, 'Como saber se dá para confiar'),
    section('c17', adaptacoes, 'A literatura entre culturas, palcos e telas', 'Recriar e escrever'),
    section('c18', oficina, 'Escreva a sua análise, passo a passo'),
    section('c19', revisao, 'Das ideias às vírgulas: a segunda versão'),
  ],
  skills,
  phrases,
  symbols,
  sectionSymbols,
  explanations: { right: '', wrong: '' },
  guestIn: 'c19',
});
