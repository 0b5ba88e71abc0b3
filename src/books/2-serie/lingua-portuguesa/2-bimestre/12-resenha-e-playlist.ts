/*
 * Builds a lesson on saying why one liked something, first with a film review and then with a
 * commented playlist. The helper calls are arguments, so they run in source order while the module
 * loads, and their results sit among plain strings in the reading array before topic receives the
 * whole object. The prose after each block quotes or interprets that block, so array order is part
 * of the content. The sorting activity then practises the distinction the three-row table sets up:
 * describing, judging without a reason, and judging with one. The film, songs and artists are
 * invented, and the source lines say so.
 */
import { callout, heading, sortZones, source, steps, table, topic } from '#book/write.ts';

/**
 * The paragraph after the review quotes “demora”, “insiste” and “cresce” from the callout and says
 * none of them is “bom”, so rewording the review can break the analysis. Its last sentence must go
 * on withholding what is in the cage, because the prose cites it as avoiding a spoiler. Song order
 * matters too: played backwards, the list opens on the lone grain and ends on the slow bass with
 * no hunger yet, which is the sad start and the wait for popcorn described next. In sortZones an
 * item's answer is the zone holding it: “A série decepciona bastante.” judges without a reason, so
 * it sits in the second.
 */
export default topic({
  id: 'c12',
  title: 'Dizer por que gostou',
  skills: ['EM13LP20', 'EM13LP21'],

  reading: [
    '— Seu Vitorino, passam dois filmes no sábado, e só tenho dinheiro para um — disse Elias, sacudindo a panela de pipoca. — Qual?',
    '— O primeiro é 9,9.',
    '— E o segundo?',
    '— 9,9.',
    'Elias ficou com duas notas e nenhuma resposta. Uma nota diz quanto alguém gostou. Para ajudar outra pessoa a escolher, falta dizer de quê.',

    heading('Três degraus'),
    table(
      ['O que se diz', 'O que o outro fica sabendo'],
      ['“É muito bom!”', 'Que você gostou.'],
      ['“É bom porque prende.”', 'O que você procura num filme.'],
      [
        '“Prende: durante uma hora, dois estranhos num elevador escondem a mesma coisa.”',
        'Se ele também vai gostar.',
      ],
    ),
    'O segundo degrau traz um **critério**, a qualidade pela qual se julga. O terceiro traz um fato da obra. Com os dois na mão, o leitor pode até discordar de você e escolher bem.',
    callout(
      'O elevador de Madalena',
      'Madalena desce para comprar pão e fica presa entre o terceiro e o quarto andar, com um desconhecido que segura uma gaiola coberta. O filme dura oitenta minutos e não sai dali. O começo demora, e a música insiste em avisar que há perigo. Quando ela se cala, a história cresce. Os dois mentem tão bem que a gente para de olhar as bocas e passa a vigiar as mãos. Quem gosta de perseguição vai bater o pé no chão. Quem já escutou uma conversa atrás da porta vai prender a respiração. O que há na gaiola, eu não conto.',
    ),
    source('Resenha escrita para este livro. O filme não existe, infelizmente.'),
    'A **resenha** apresenta e avalia, como você viu no bimestre passado. Repare agora na **apreciação**, as palavras que julgam: “demora”, “insiste”, “cresce”. Nenhuma delas é “bom”. A última frase evita o **spoiler**, a surpresa contada antes da hora. E a penúltima faz o que a nota não fez: separa quem deve ir de quem deve ficar em casa.',

    heading('Uma fila que também conta'),
    'Elias resolveu a noite de outro jeito: escolheu músicas para a fila da pipoca. Escolher, ordenar e dizer por quê é fazer **curadoria**, que você conhece das exposições. Com músicas, o resultado é uma **playlist comentada**.',
    steps(
      '*Óleo*, do Trio Maçaneta. Um contrabaixo que anda devagar. Ainda não há fome.',
      '*Quem foi?*, de Nina Barro. Uma palma, silêncio, outra palma. Todo mundo olha para a panela.',
      '*Todos ao mesmo tempo*, da Banda do Quarteirão de Baixo. Não dá para conversar, e ninguém quer.',
      '*O que não estourou*, de Nina Barro. Um piano e um grão sozinho.',
    ),
    source('Músicas e artistas inventados para este livro.'),
    'Toque de trás para a frente. As músicas são as mesmas, e a noite começa triste e acaba à espera da pipoca. A ordem também é um texto.',
    'Adélia ouviu a lista até o fim, com as agulhas paradas. Vitorino deu 9,9.',
  ],

  activities: [
    sortZones('c12', {
      title: 'Gostou, e daí?',
      instruction:
        'As obras são inventadas. Toque em cada frase e, depois, no que ela faz pelo leitor.',
      zones: [
        {
          emoji: '📷',
          label: 'Diz como a obra é',
          items: [
            'O romance se passa em uma noite, dentro de um ônibus parado.',
            'A peça tem duas atrizes e nenhuma fala.',
          ],
        },
        {
          emoji: '🔢',
          label: 'Julga e não explica',
          items: [
            'Um disco maravilhoso, do começo ao fim!',
            'A série decepciona bastante.',
            'Esse jogo é obrigatório.',
          ],
        },
        {
          emoji: '🔍',
          label: 'Julga e dá o motivo',
          items: [
            'O segundo ato cansa, porque repete a briga do primeiro.',
            'A cantora acerta ao guardar o refrão: quando ele chega, a gente já o esperava.',
          ],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Recomende uma coisa de que você não gosta a alguém que vai gostar muito dela.',
      hint: 'Quem detesta jiló pode escrever: “Para quem já cansou de comida que concorda com tudo”. Encontre a qualidade que afasta você e procure a pessoa que a quer. Se a frase saiu irônica, troque o adjetivo por um fato. Ainda parece ironia?',
    },
    {
      ask: 'Anote cinco músicas que sabe de cor e ponha-as em duas ordens. Que história cada ordem conta?',
      hint: 'Experimente antes com sons: galo, chuveiro, portão, silêncio. É uma manhã. Agora ponha o silêncio em primeiro lugar e o galo no fim: alguém passou a noite acordado. Nas suas listas, escreva uma linha para cada música. A mesma linha serve nas duas?',
    },
  ],
});
