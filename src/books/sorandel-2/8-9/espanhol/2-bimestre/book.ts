/*
 * Assembles the whole Spanish book for one two-month term: it imports the ten topics, each a
 * default export, wraps them in chapters and passes them to `book` with the look, the
 * introduction, the skills, the options and the phrases. The order of `sections`, not that of the
 * imports, is what sets the sequence given to `book`. That sequence must agree with text written
 * by hand elsewhere, since the review topic numbers its summaries 1 to 9 and the introduction
 * describes a first half about reading and a second about daily use.
 */
import { book, callout, chapter, list, lookOf } from '#book/write.ts';
import literatura from './01-literatura.ts';
import lendas from './02-lendas.ts';
import estrategias from './03-estrategias.ts';
import conectores from './04-conectores.ts';
import inferencia from './05-inferencia.ts';
import casaECidade from './06-casa-e-cidade.ts';
import contaveis from './07-contaveis.ts';
import perguntas from './08-perguntas.ts';
import campoECidade from './09-campo-e-cidade.ts';
import revisao from './10-revisao.ts';
import { options } from './options.ts';
import { skills } from './skills.ts';

/**
 * A third argument to `chapter` appears just where the theme turns: at the first chapter for
 * reading, the sixth for daily life and the tenth for the review. Moving a chapter across those
 * points means moving that label as well. `newContent` and `gossip` are parallel lists of six,
 * paired by position, so a curiosity is added, removed or moved in both at once. Each subject
 * carries its own article because `map` drops it straight into the sentence: 'a paella' becomes
 * “Quer saber uma curiosidade sobre a paella?”, and its answer is the fourth `gossip` entry, about
 * the pan.
 */
export default book({
  finished: true,
  options,
  look: lookOf('spanish', 'meander'),
  title: 'Espanhol',
  subtitle: '¡Ruruvi Ridu! Histórias, mercados e entrelinhas',
  grade: '8º e 9º anos',
  bimester: '2º bimestre',
  presentation: [
    '[[¡Hola otra vez!|Olá de novo!]] Neste bimestre, você vai de um pátio de Sevilha a um mercado do Peru. Na primeira metade, aprende a ler em espanhol. Na segunda, usa a língua para morar, comprar, perguntar e comparar.',
    list(
      '**Leia** o texto de cada tópico. As palavras marcadas falam e mostram a tradução quando você toca nelas.',
      '**Pratique** no laboratório de frases e nos jogos, quantas vezes quiser.',
      '**Escreva** as questões no caderno. Se travar, toque em “Explique melhor”.',
      '**Responda** ao quiz e salve o resultado.',
    ),
    callout(
      'Sem som?',
      'Tudo o que o livro fala também aparece escrito. Leia em voz alta você mesmo.',
    ),
  ],
  sections: [
    chapter(literatura, 'Um conto de flamenco, seis escritores e dois passados', 'Ler em espanhol'),
    chapter(lendas, 'O que se conta à noite, e as condições com “si”'),
    chapter(estrategias, 'Cognatos, falsos amigos, prefixos e sufixos'),
    chapter(conectores, 'Conectores, coesão e coerência'),
    chapter(inferencia, 'Pistas, pressupostos e subentendidos'),
    chapter(casaECidade, 'Como se mora e se come na Espanha', 'Viver em espanhol'),
    chapter(contaveis, 'Contáveis, incontáveis e quantidades'),
    chapter(perguntas, 'Interrogativos e artigos indefinidos'),
    chapter(campoECidade, 'Os comparativos e a Espanha esvaziada'),
    chapter(revisao, 'Tudo de novo, em 20 questões', 'Para fechar'),
  ],
  skills,
  phrases: {
    welcome: [
      '¡Hola! Entre, que hoje tem história de assombração.',
      '¡Bienvenidos! Separei lendas, receitas e algumas armadilhas.',
      '¡Qué alegría! Você voltou para o segundo bimestre.',
      '¿Qué tal? Escolha um tópico, que eu vou junto.',
    ],
    click: [
      '¡Ay! Cuidado com o chapéu.',
      'Toque nas palavras marcadas: elas falam.',
      'Meu feitiço favorito é “por favor”. Funciona nas duas línguas.',
      'Errou no laboratório? Abra a explicação da frase.',
      'Espere “un rato”. Calma, não tem bicho nenhum.',
      'Repita as frases em voz alta. Eu finjo que não ouço.',
      'Se disserem que sua comida é “exquisita”, agradeça.',
      'Poco a poco se va lejos: devagar se vai longe.',
    ],
    remark: [
      '¡Vamos! Mais uma página, mais uma palavra nova.',
      'Leia uma vez sem parar. Na segunda, toque nas palavras.',
      'Não entendeu tudo? Ninguém entende, na primeira leitura.',
      'Caderno à mão? Vem coisa boa para anotar.',
      'Daqui a pouco você pechincha em Cobija.',
      'Olho vivo: há falsos amigos soltos por aí.',
      '¡Ánimo! Estou logo aqui no canto.',
    ],
    // In the order of the curiosities.
    newContent: [
      'o Dia do Livro',
      'a virada do ano',
      'o chocolate',
      'a paella',
      'o flamenco',
      'a letra ñ',
    ].map((subject) => `Quer saber uma curiosidade sobre ${subject}?`),
    gossip: [
      '💡 📖 O Dia Mundial do Livro é 23 de abril, data ligada à morte de Cervantes, em 1616.',
      '💡 🍇 Na virada do ano, os espanhóis comem doze uvas, uma a cada badalada do relógio.',
      '💡 🍅 Tomate e chocolate são palavras que o espanhol recebeu do México indígena.',
      '💡 🥘 “Paella” era o nome da panela, em valenciano. O prato ficou com ele.',
      '💡 🥁 O cajón, caixa de madeira tocada no flamenco, nasceu no Peru, entre os afro-peruanos.',
      '💡 ✍️ O til do ñ começou como abreviatura: os copistas o usavam para não escrever dois enes.',
    ],
    noGossip: ['😏 Tudo bem. Eu guardo o segredo. E olha que era dos bons! 🤐'],
  },
  symbols: [
    '🇪🇸',
    '💃',
    '🎸',
    '🦅',
    '🏰',
    '⚽',
    '🍷',
    '🎺',
    '🌹',
    '🏺',
    '🎭',
    '📖',
    '🌊',
    '🦜',
    '🏯',
  ],
  explanations: { right: 'Correto!', wrong: 'Não.' },
});
