/*
 * Builds a review lesson on revising a text, again as a single object handed to topic and exported
 * as the default. The reading shows a flawed draft, repairs it in four passes and prints the
 * result, so draft, steps and final version must agree with one another. The passes go from large
 * to small: order of information, references, connectives, then the reader who was not there, with
 * spelling and commas left for last because a polished sentence may still be cut. The cloze
 * applies the same kinds of repair to a new story, and the open questions turn the method on the
 * student's own writing.
 */
import { callout, figure, heading, source, steps, topic } from '#book/write.ts';
import { cloze } from './pieces.ts';

/**
 * The steps quote the draft, so its faults must survive editing: “Ele bateu o pênalti, e ele
 * defendeu com ele” holds exactly the three “ele” that Hadassa counts, and “por isso” is what Rudá
 * swaps for “mas”. The first open question repeats the passes in the order of the steps. In the
 * cloze, a sentence marks its gap with ___ and has one answer and two wrong choices, which must
 * fit the surrounding words: “Apesar do” carries the article for “atraso” and a capital because it
 * opens the sentence, while “Elas” agrees with “palmas”, feminine plural, which “Ele” and “Isso”
 * do not.
 */
export default topic({
  id: 't36',
  title: 'Revisão: língua e escrita',
  skills: ['EF69LP18'],

  reading: [
    '“Choveu, por isso o jogo continuou. Ele bateu o pênalti, e ele defendeu com ele. Foi irado. Os padeiros ganharam dos barbeiros no domingo, no Belo Jardim.”',
    source('Rascunho escrito para este livro.'),
    'Messias escreveu, releu e achou perfeito. É que ele estava no jogo. No ônibus, quatro pessoas olhavam para o papel como se olha para um nó.',
    '— Cada um dá uma passada — disse Açucena — e conserta **uma** coisa.',

    heading('Oito mãos, quatro passadas'),
    steps(
      '**A ordem.** Açucena perguntou o que o leitor quer saber primeiro. Quem ganhou! Estava no fim e foi para o começo.',
      '**Os fios.** “Ele defendeu com ele.” Hadassa contou três “ele”, e um deles era um tabuleiro de pão. Devolveu o nome a cada um.',
      '**As ligações.** Choveu, *por isso* o jogo continuou? Rudá trocou a palavra que ligava as duas ideias: choveu, *mas* o jogo continuou.',
      '**O leitor.** “Foi irado” conta tudo a quem esteve lá. Para quem não esteve, Tiê pôs no lugar uma cena.',
    ),
    figure('36-penalti.svg', {
      alt: 'Um goleiro de avental e gorro de padeiro salta e defende a bola com um tabuleiro. À direita, de braços abertos, está o barbeiro que chutou.',
      caption: 'Messias estava vendo isto. O leitor do rascunho, não.',
    }),
    'Ficou assim:',
    '“Os padeiros ganharam dos barbeiros por um a zero, no domingo, no Belo Jardim. Choveu, mas o jogo continuou. No último minuto, o barbeiro Asafe bateu um pênalti, e o goleiro Messias o defendeu com um tabuleiro de pão. A torcida pediu bis.”',
    source('Notícia escrita para este livro.'),

    heading('Do grande para o pequeno'),
    'E as letras trocadas, as vírgulas, os acentos? Hadassa cuidou deles por último. Não adianta engraxar um sapato que talvez fique em casa: a frase lustrada na primeira passada pode ser cortada na segunda.',
    callout(
      'Quatro lápis',
      'Releia um texto seu quatro vezes, cada uma atrás de uma coisa só. Se puder, troque de cor. No fim, veja que cor apareceu mais: é por ela que você vai começar na próxima vez.',
    ),
  ],

  activities: [
    cloze(
      't36-tambor',
      '🥁 Agora conserte este',
      {
        text: 'A banda ensaiou a semana toda, ___ no sábado o tambor ficou em casa.',
        answer: 'mas',
        wrong: ['porque', 'portanto'],
      },
      {
        text: 'Tonha foi buscá-lo de bicicleta. Na volta, ___ furou, e ela veio a pé.',
        answer: 'o pneu',
        wrong: ['ele', 'isso'],
      },
      {
        text: '___ atraso, ninguém foi embora.',
        answer: 'Apesar do',
        wrong: ['Por causa do', 'Além do'],
      },
      {
        text: 'Ao microfone, diante de duzentas pessoas, ela disse: “___ pela espera.”',
        answer: 'Peço desculpas',
        wrong: ['Foi mal aí', 'Rogo-lhes o perdão'],
      },
      {
        text: 'O público respondeu com palmas. ___ eram o único tambor da noite até ali.',
        answer: 'Elas',
        wrong: ['Ele', 'Isso'],
      },
    ),
  ],

  questions: [
    {
      ask: 'Dê quatro passadas em um texto antigo seu e conte qual delas mudou mais coisas.',
      hint: 'Serve um bilhete, uma redação ou a explicação de um jogo. Passe primeiro pela ordem, depois pelos “ele” e “isso”, depois pelas palavras que ligam e, no fim, pense em um leitor que não estava lá. Quem arruma uma mala também faz assim: primeiro decide o que vai, e só depois dobra as meias.',
    },
    {
      ask: 'Escreva de propósito três linhas bem tortas e peça a alguém que as conserte.',
      hint: 'Comece por uma história simples, como a de um chapéu que voou até o barco. Agora estrague-a com método: ponha o fim no começo, troque um nome por “ele”, escolha o conectivo errado. Quando receber o conserto, compare-o com a história que você tinha na cabeça. O que a pessoa entendeu de outro jeito?',
    },
  ],
});
