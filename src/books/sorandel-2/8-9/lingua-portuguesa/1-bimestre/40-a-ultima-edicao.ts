/*
 * Builds the book's fortieth topic, on finding what an exam question asks for, as plain data
 * handed to `topic`. In `reading`, bare strings are paragraphs, and calls such as `heading`,
 * `table` and `steps` put other blocks between them, in the order they are read. The verbs of the
 * table come back as practice: three of them open the notes of the clipping, five of the six are
 * answers in the match, and `justifique` returns in the hint of the first question. The topic
 * gives no quiz, which `inPairs` in `book.ts` looks at when it pairs neighbours.
 */
import { callout, heading, match, source, steps, table, topic } from '#book/write.ts';
import { clipping, evaluate, photo } from './pieces.ts';

/**
 * The id `t40` also begins the ids of the clipping and the match and is passed to `evaluate`, so a
 * new id has to be changed in each place. By the clipping record's rule a note needs its part on
 * the page: `lead` is the first paragraph and `text` the second, so cutting the story to one
 * paragraph would leave the `text` note without a part. The `lead` note names topics 4, 11, 19,
 * 23, 32 and 36, and goes wrong if those are renumbered. The six objects in `alt` follow the order
 * of the six uses in the story, from flower bed to goalpost.
 */
export default topic({
  id: 't40',
  title: 'A última edição do bimestre',
  skills: ['EF69LP06'],

  reading: [
    'No exame de motorista, mandaram: “Estacione e diga o que olhou antes.”',
    'Seu Dilermando estacionou entre dois fuscas, sem acordar nenhum. Depois ficou calado, com as mãos no volante. Reprovado.',
    '— Mas eu fiz tudo certo!',
    '— Fez metade — respondeu o examinador.',

    heading('Quantos pedidos há aí?'),
    'O **comando** é a frase da prova que diz o que fazer. Procure o verbo. Depois conte os pedidos, porque às vezes são dois.',
    table(
      ['O verbo', 'O que você faz'],
      ['identifique', 'acha e diz qual é'],
      ['explique', 'conta como ou por quê'],
      ['justifique', 'dá a razão da sua resposta'],
      ['compare', 'mostra o que é igual e o que muda'],
      ['reescreva', 'muda a frase e guarda o sentido'],
      ['resuma', 'diz o principal em poucas palavras'],
    ),

    heading('Um plano para a manhã'),
    steps(
      'Leia a prova inteira, ainda sem o lápis.',
      'Comece pelo que você sabe.',
      'Travou? Marque a questão e siga. Ela não vai fugir.',
      'Guarde dez minutos para reler. Cada pedido foi atendido?',
    ),
    callout(
      'Se der um branco',
      'Solte os ombros, respire devagar e olhe pela janela. A prova mede uma manhã, e você já teve milhares.',
    ),

    heading('Última hora'),
    'Faltava uma notícia para fechar o bimestre. Quem a trouxe foi quem cobra a passagem. As notas desta página são comandos de prova. Treine com elas:',
    clipping('t40-rodas', {
      title: 'A última página',
      paper: 'O Ouriço',
      edition: 'Rio Branco, sexta-feira · última edição do bimestre',
      headline: 'Achadas as seis rodas do ônibus',
      deck: 'Elas nunca saíram da cidade, e vão ficar onde estão',
      byline: 'Por Rudá',
      pictures: [
        photo('40-onibus.svg', {
          alt: 'O ônibus do jornal, com a turma nas janelas. No lugar das rodas, entre os tijolos, há um vaso de flores, um remo, um balanço de corda, uma pedra de dominó, um balde e uma bola.',
          caption: 'Cada roda que saiu deixou um agradecimento no lugar.',
          credit: 'Foto: Hadassa',
        }),
      ],
      text: [
        'As seis rodas deste ônibus foram achadas ontem. Uma é canteiro na beira do rio, e outra protege um barco. As demais viraram balanço, mesa de dominó, remendo de poço e pé de trave.',
        'Quem contou foi Seu Dilermando. Ele deu cada uma a quem precisava. “Ninguém me perguntou”, disse. Este repórter procurou por dez semanas e tinha esquecido a primeira pergunta.',
        'A redação votou. Por unanimidade, as rodas ficam: um ônibus parado não precisa de nenhuma.',
      ],
      notes: {
        headline: '**Identifique** o fato central e diga-o em uma frase sua.',
        lead: '**Compare** a lista com os desenhos dos temas 4, 11, 19, 23, 32 e 36. Quantas você já tinha visto?',
        text: '**Explique** por que Rudá demorou tanto. Que pergunta era a primeira?',
      },
    }),
    source('Página escrita para este livro.'),
    'Às cinco, a buzina tocou. Seu Dilermando abriu a porta, e todos desceram. A passagem de volta é de graça.',
  ],

  activities: [
    match('t40-comandos', {
      title: '🚏 Que verbo mandou fazer isto?',
      pairs: [
        ['Identifique', '“O narrador é o vizinho.”'],
        ['Explique', '“O barco virou, pois todos foram para o mesmo lado.”'],
        ['Compare', '“Os dois cantam; um deles, no chuveiro.”'],
        ['Reescreva', '“Ninguém dormiu” ficou “Todos passaram a noite acordados”.'],
        ['Resuma', '“Em cem páginas, um homem procura o chapéu que está usando.”'],
      ],
    }),
    evaluate(
      't40',
      'Acho o verbo do comando antes de responder.',
      'Conto quantas coisas a questão pede.',
      'Deixo para depois a questão que me trava.',
      'Volto ao texto para conferir a resposta.',
      'Vi pelo menos uma roda antes de Rudá.',
    ),
  ],

  questions: [
    {
      ask: 'Escreva uma questão de prova com dois pedidos e a resposta que você esperaria.',
      hint: 'Escolha um texto curto, nem que seja um rótulo ou uma placa. Para “Cuidado com o ganso”, a questão poderia ser: “Identifique o perigo e justifique o tamanho da placa.” Depois responda como um bom aluno responderia. Dê a questão a um colega e veja se ele percebeu os dois pedidos.',
    },
    {
      ask: 'Que coisa da sua rua já foi outra antes de ser o que é hoje?',
      hint: 'Procure uma porta que virou mesa, uma lata que virou vaso, um trilho que virou poste. Faça a primeira pergunta a quem mora ali há mais tempo, antes de sair investigando. Conte em três frases o que ela era, como mudou e quem teve a ideia. Pronto: é a sua notícia de última página.',
    },
  ],
});
