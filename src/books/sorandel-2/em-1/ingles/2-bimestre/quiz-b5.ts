/*
 * Closes the set with five questions on borrowed words, possessives and pronouns, stored as data
 * in the same shape of text, question and answers with reasons. Here the texts hold back what the
 * reader must find: a word left out, a gap, a thing described but not named. An edit that names it
 * would give the answer away. Several options also describe a person by what that person does
 * instead of repeating the English label, so they depend on the roles in the text. Change a
 * speaker's trade and the matching option and its reason must change too.
 */
import { source, type Quiz } from '#book/write.ts';

/**
 * The five speakers on the 1999 bill match the five options one to one, as “Cook” matches “Quem
 * cozinha”. In the cart text two tests work together. The gap ends the sentence, which rules out
 * “my” and “our”, and the will leaves the cart to three people, which rules out “mine” and “hers”.
 * The brand name is read from its end: bread, of the sister, of the captain, and she is the one
 * with the roses. The last advertisement doesn't use the word “boat”. Wood, paint and ropes lead
 * there, while the dogs are only a comparison.
 */
export const quiz: Quiz = {
  id: 'qz_b5',
  label: 'Empréstimos e possessivos',
  questions: [
    {
      text: [
        'In my town in Brazil, this English word hangs over a long table. Nobody brings you anything. You take a plate, walk along the table and choose: rice, beans, fish, more fish. At the end, they [[weigh|pesam]] your plate. My friends in Toronto say “buffet.” That is French!',
        source('Mensagem de Rildo, inventada para este livro.'),
      ],
      q: 'Que palavra, usada no Brasil sem tradução, está na placa de que Rildo fala?',
      right: ['Self-service', 'Cada um se serve. “Self” é a própria pessoa, de prato na mão.'],
      wrong: [
        ['Delivery', 'É entrega, e na história ninguém leva comida a ninguém.'],
        ['Food truck', 'Também vende comida, mas com rodas, ou com saudade delas.'],
        ['Sale', 'É liquidação. O peixe repetido não é desconto.'],
        ['Off', 'Acompanha um número, para baixar o preço. Aqui o número sai da balança.'],
      ],
    },
    {
      text: [
        '**Captain:** It became law, but nobody reads laws.',
        '**Dentist:** It was a law for one year. Then it died.',
        '**Musician:** It is a law, but only for shop signs.',
        '**Cook:** They talked about it for years, but they never finished it.',
        '**Driver:** It never existed. My cousin invented it.',
        source('Conversa inventada para este livro.'),
      ],
      q: 'Fala-se do projeto de 1999 que queria limitar as palavras estrangeiras no Brasil. Quem está com a razão?',
      right: ['Quem cozinha', 'O projeto existiu e não saiu do papel: nunca virou lei.'],
      wrong: [
        ['Quem pilota o barco', 'Há leis que ninguém lê. Esta não chegou a ser uma.'],
        [
          'Quem trata dos dentes',
          'Para ser cancelada depois de um ano, a lei precisaria ter nascido.',
        ],
        [
          'Quem faz música',
          'A vitrine tem, sim, uma regra: informação clara em português. Ela é de outra lei.',
        ],
        ['Quem dirige', 'O projeto foi mesmo apresentado, em 1999. O primo não tem culpa.'],
      ],
    },
    {
      text: [
        'That little spoon is mine. The loud bell is Lorna’s. And the cart? Grandma painted it, Delroy pulls it, and I sing next to it. People ask me who the boss is. I tell them to read her last [[will|testamento]]: “To the three of you.” So the cart is ______.',
        source('Texto inventado para este livro.'),
      ],
      q: 'Adjetivo possessivo ou pronome possessivo? Que palavra completa o texto?',
      right: [
        'ours',
        'A avó deixou o carrinho aos três. “Ours” vale por “our cart” e anda sozinho.',
      ],
      wrong: [
        ['mine', 'A forma cabe na lacuna. Mas de quem narra, só dele, é a colher.'],
        ['hers', 'A avó pintou o carrinho, mas o testamento dela já o passou adiante.'],
        ['my', 'É um adjetivo possessivo: pediria uma coisa logo depois.'],
        ['our', 'As pessoas são essas. Falta a forma que dispensa a palavra “cart”.'],
      ],
    },
    {
      text: [
        '**THE CAPTAIN’S SISTER’S BREAD**',
        'The best in town! The captain eats it every day. His brother bakes it. His wife, a teacher, painted the sign. His cousin is a dentist, and she says nothing about the sugar. And his sister? She works in the park, with the roses. She only counts the money.',
        source('Anúncio inventado para este livro.'),
      ],
      q: 'Siga os dois ’s do nome da marca. O pão é de quem',
      right: [
        'cuida das flores',
        'Lê-se de trás para a frente: o pão da irmã do capitão. Ela trabalha no parque, com as rosas.',
      ],
      wrong: [
        ['pilota o barco', 'O capitão é o primeiro nome da placa, e só aparece para comer.'],
        ['trabalha no forno', 'O irmão assa o pão, e o nome da marca nem fala dele.'],
        ['dá aula na escola', 'A esposa pintou a placa. Pintar o nome não é ser dona.'],
        ['trata dos dentes', 'A prima fica calada, e talvez ganhe com o açúcar de outro jeito.'],
      ],
    },
    {
      text: [
        'Your neighbors say: sell! Your children say: buy a car! The fish have no opinion. But every night, two old friends made of wood and paint pull at their [[ropes|cordas]] like dogs. They only want one more Sunday.',
        '**TAKE THEM OUT.** Delroy’s Repairs, on the beach.',
        source('Anúncio inventado para este livro.'),
      ],
      q: 'No slogan, a quem se refere o pronome “them”?',
      right: [
        'Aos barcos',
        'São de madeira e tinta, e puxam as cordas querendo sair. Depois do verbo, “they” vira “them”.',
      ],
      wrong: [
        ['Aos vizinhos', 'Eles dão um palpite na primeira linha, e ninguém os convida.'],
        ['Aos filhos', 'Domingo é bom para passear com eles. Mas eles preferem um carro.'],
        ['Aos cães', 'Entram na comparação: os amigos puxam as cordas “like dogs”, como cães.'],
        ['Aos peixes', 'Sem opinião, e provavelmente contentes onde estão.'],
      ],
    },
  ],
};
