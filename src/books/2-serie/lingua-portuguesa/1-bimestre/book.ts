/*
 * Builds the default export for a thirty-topic Portuguese volume by passing one large object to
 * book. Each topic module is imported under a name whose number matches its file prefix, then
 * wrapped by chapter inside sections, where the array and not the import list fixes the sequence.
 * Quiz, mascot and theme settings come ready-made from options, the curriculum entries from skills
 * and the mascot's lines from phrases, so this module holds just the title page, the introduction,
 * the chapter lines and the symbols. Adding a topic therefore takes two edits, an import and a
 * chapter entry, since an import alone puts nothing in the book.
 */
import { book, chapter, lookOf } from '#book/write.ts';
import t01 from './01-contexto-de-producao.ts';
import t02 from './02-debate-e-artigo.ts';
import t03 from './03-movimentos-argumentativos.ts';
import t04 from './04-falacias.ts';
import t05 from './05-papeis-no-debate.ts';
import t06 from './06-modalizacao.ts';
import t07 from './07-verbos-modais.ts';
import t08 from './08-ordem-dos-argumentos.ts';
import t09 from './09-variacao-e-preconceito.ts';
import t10 from './10-origem-das-palavras.ts';
import t11 from './11-registros-e-adequacao.ts';
import t12 from './12-fontes-e-leitura.ts';
import t13 from './13-resumo-sintese-parafrase.ts';
import t14 from './14-textos-normativos.ts';
import t15 from './15-leis.ts';
import t16 from './16-requerimentos.ts';
import t17 from './17-editais-contratos-atas.ts';
import t18 from './18-dissertacao.ts';
import t19 from './19-habilidades-de-leitura.ts';
import t20 from './20-generos-dissertativos.ts';
import t21 from './21-romantismo.ts';
import t22 from './22-realismo.ts';
import t23 from './23-naturalismo.ts';
import t24 from './24-parnasianismo-e-simbolismo.ts';
import t25 from './25-intertextualidade-e-parodia.ts';
import t26 from './26-conto.ts';
import t27 from './27-escrita-comparativa.ts';
import t28 from './28-folhetim-e-cronica.ts';
import t29 from './29-revisao.ts';
import t30 from './30-preparacao.ts';
import { phrases } from './mascot.ts';
import { options } from './options.ts';
import { skills } from './skills.ts';

/**
 * The introduction states facts that sections must keep true: it promises thirty topics that start
 * with debate, move through rules and laws and end in the nineteenth century, so adding, dropping
 * or reordering chapters means rereading that prose. A third argument to chapter appears on seven
 * entries, each where the subject turns. For example, t14 carries 'Textos que obrigam', while t15,
 * t16 and t17, on laws, requests and contracts, leave it out and follow in the same vein. If the
 * first chapter of such a run is moved or removed, hand its label to the chapter that now leads
 * the run.
 */
export default book({
  finished: true,
  options,
  look: lookOf('portuguese', 'meander'),
  title: 'Língua Portuguesa',
  subtitle: 'Convencer, obrigar, encantar: o que as palavras fazem com a gente',
  grade: '2ª série',
  bimester: '1º bimestre',
  presentation: [
    'Toda quinta-feira, o refeitório de uma escola de Sena Madureira vira plenário. É a reunião do **Por Outro Lado**, um clube de debate que inventamos para este livro. Querubina dá a palavra. Iuri a tira, com um timer em forma de galinha. Gaspar discorda.',
    'São trinta tópicos curtos. Eles começam no debate, passam pelas regras e pelas leis e terminam no século XIX, entre poetas, defuntos e folhetins. Em cada um há um texto, uma atividade, duas perguntas para o caderno e um **quiz** de cinco questões, que se respondem uma vez só. Leia o texto da questão antes das opções: é ele que decide.',
  ],
  sections: [
    chapter(t01, 'Uma galinha some, e quatro pessoas escrevem', 'Argumentar'),
    chapter(t02, 'O que a voz faz, e o papel tem de fazer sozinho'),
    chapter(t03, 'Três jeitos de responder sem sair do lugar'),
    chapter(t04, 'Seis razões na esteira: quais passam?'),
    chapter(t05, 'O que acontece quando cada um larga o seu posto'),
    chapter(
      t06,
      'Certeza, dever e gosto, escondidos em palavras pequenas',
      'As palavras por dentro',
    ),
    chapter(t07, 'Quem é que deve lavar a louça?'),
    chapter(t08, 'As mesmas razões, em outra fila'),
    chapter(t09, 'Toda fala tem gramática, e nem toda orelha sabe disso'),
    chapter(t10, 'Uma lista de compras que levou séculos'),
    chapter(t11, 'A roupa das palavras, do banho ao tribunal'),
    chapter(t12, 'Oito livros, uma tarde e uma pergunta', 'Ler para escrever'),
    chapter(t13, 'Quatro jeitos de levar uma página no bolso'),
    chapter(t14, 'Uma regra nasce de manhã e já tem furo à noite', 'Textos que obrigam'),
    chapter(t15, 'Onde a lei diz o que você procura'),
    chapter(t16, 'Um pedido que voltou três vezes'),
    chapter(t17, 'As letras miúdas, em voz alta'),
    chapter(t18, 'Do tema enorme à frase que se pode defender', 'Dissertar e revisar'),
    chapter(t19, 'Cinco perguntas para o mesmo texto'),
    chapter(t20, 'O mesmo assunto muda de casa'),
    chapter(t21, 'Saudade, liberdade e palmeiras', 'O século XIX conta o Brasil'),
    chapter(t22, 'Um morto escreve e não se envergonha de nada'),
    chapter(t23, 'Uma casa que respira, come e adoece'),
    chapter(t24, 'O mesmo vaso, com régua e no escuro'),
    chapter(t25, 'O que fizeram com as palmeiras de Gonçalves Dias'),
    chapter(t26, 'Poucas páginas e nenhuma sobra'),
    chapter(t27, 'Duas ruas que são a mesma'),
    chapter(t28, 'O romance que morava no pé do jornal'),
    chapter(t29, 'O bimestre inteiro numa noite', 'Última reunião'),
    chapter(t30, 'A semana, a véspera e a folha em branco'),
  ],
  skills,
  phrases,
  symbols: [
    '🖋️',
    '📜',
    '⚖️',
    '📰',
    '📚',
    '💬',
    '🗣️',
    '✍️',
    '🏛️',
    '🗞️',
    '"',
    '"',
    '§',
    '…',
    '✦',
    '🔍',
    '📖',
    '⚜️',
    '🗒️',
    '🖊️',
  ],
  explanations: { right: '', wrong: '' },
});
