/*
 * Builds a textbook unit on Portuguese connectives and exports it as one topic value. The helper
 * calls inside the arrays run when the module loads, and their results reach topic within a single
 * object literal. Plain strings and helper results share the reading array, so moving an entry
 * changes the order of the lesson. The reading sets out five relations between two ideas, and the
 * gap exercise then practises four of the connectives it introduced: mas, porque, embora and
 * portanto. The module keeps no state and has no logic beyond these calls.
 */
import { callout, figure, heading, list, table, topic } from '#book/write.ts';
import { cloze } from './pieces.ts';

/**
 * The hidden word is never named, so the clues must keep agreeing: two chairs match the "e"
 * sentence, Elis bringing the guitar herself rules out "porque", and the single letter under the
 * coffee fits only "e" among the five. In cloze, ___ marks a gap. One gap takes a string, two take
 * an array in gap order: Poliana "correu porque queria", then "mas o gato". The wrong words never
 * repeat an answer of their item, and all options are capitalised where the gap opens the
 * sentence. Verb mood matters too: "tenha" accepts Embora but not Porque.
 */
export default topic({
  id: 't27',
  title: 'Palavras que ligam',
  skills: ['EF69LP18'],

  reading: [
    'Um pingo de café caiu no bilhete preso ao volante: **Elis vem ☕ Guto vem.**',
    'Que os dois vinham, lia-se bem. O pingo tinha coberto uma palavrinha, e com ela foi embora a história inteira.',
    list(
      'Elis vem **e** Guto vem. *Duas cadeiras.*',
      'Elis vem, **mas** Guto vem. *Escondam o dominó.*',
      'Elis vem **porque** Guto vem. *É ele que traz o violão.*',
      'Elis vem, **portanto** Guto vem. *A carona é dela.*',
      'Elis vem, **embora** Guto venha. *Da última vez, ele cantou.*',
    ),

    heading('Pequenas e mandonas'),
    'Essas palavras são **conectivos**. Ligam duas ideias e dizem que relação há entre elas.',
    table(
      ['Relação', 'Outras que fazem o mesmo'],
      ['**Somar:** mais uma ideia', 'também, além disso'],
      ['**Opor:** o contrário do esperado', 'porém, no entanto'],
      ['**Explicar:** o motivo', 'pois, já que'],
      ['**Concluir:** o que se tira disso', 'por isso, logo, então'],
      ['**Conceder:** um obstáculo que não impediu', 'apesar de, mesmo que'],
    ),
    figure('27-trilhos.svg', {
      alt: 'Um trenzinho chamado “Choveu” chega a uma bifurcação. Um trilho leva a “mas saímos”. O outro leva a “por isso ficamos”. Uma alavanca muda o caminho.',
      caption: 'A chuva é a mesma. O conectivo é a alavanca.',
    }),
    'Conceder parece difícil, e você faz isso toda noite: “Embora esteja com sono, vou ler mais uma página.” O sono existe, você admite, e ele perde.',

    heading('E qual era a palavra?'),
    'Arrumaram duas cadeiras, esconderam o dominó e esperaram. Elis chegou com o violão. Guto veio atrás, cantando. Seu Dilermando leu o bilhete contra a luz e achou, embaixo do café, uma letra só.',
    callout(
      'Troque a alavanca',
      'Escreva “Acordei cedo” e “perdi o ônibus”. Ligue as duas com “mas”, depois com “porque” e com “e”. Em qual delas alguém vai lhe pedir uma explicação?',
    ),
  ],

  activities: [
    cloze(
      't27-lacunas',
      '🔀 Mude o trilho',
      {
        text: 'A goleira estava gripada, ___ defendeu tudo.',
        answer: 'mas',
        wrong: ['porque', 'portanto'],
      },
      {
        text: 'O padeiro fechou mais cedo ___ o forno quebrou.',
        answer: 'porque',
        wrong: ['portanto', 'embora'],
      },
      {
        text: '___ tenha medo de altura, Zélio pinta torres.',
        answer: 'Embora',
        wrong: ['Porque', 'Portanto'],
      },
      {
        text: 'Só existe uma chave, ___ alguém vai esperar do lado de fora.',
        answer: 'portanto',
        wrong: ['embora', 'porque'],
      },
      {
        text: 'Poliana correu ___ queria a primeira fila, ___ o gato já estava sentado nela.',
        answer: ['porque', 'mas'],
        wrong: ['portanto', 'embora'],
      },
    ),
  ],

  questions: [
    {
      ask: 'Ligue as mesmas duas frases de três modos e conte a história que nasce de cada um.',
      hint: 'Com “A avó riu” e “o bolo caiu”, o “porque” faz uma avó travessa, e o “mas”, talvez, uma avó que riu cedo demais. Escolha duas frases curtas suas, sem ligação à vista. Troque o conectivo e escreva, ao lado de cada versão, o que aconteceu antes.',
    },
    {
      ask: 'Que conectivo aparece mais nas suas conversas, e que trabalho ele faz?',
      hint: 'Escute-se por uma tarde. Muita gente emenda tudo com “aí”: “Aí eu fui, aí choveu, aí voltei”. Esse “aí” ora soma, ora conclui. Anote três frases que você disse de verdade. Depois escreva cada uma com um conectivo mais preciso. O que se ganhou, e o que se perdeu?',
    },
  ],
});
