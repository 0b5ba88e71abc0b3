/*
 * Practises reading an advertisement closely, in five questions that each rest on a short text. In
 * most of them the wrong options are not random: they point at something the text does say, but in
 * the wrong place or for another purpose. That is why the position of a sentence often decides the
 * answer, before or after a connective, in the title or in the last line. Reordering a text can
 * thus make a wrong option right without touching the options. The two questions on single words
 * offer English words as options and explain them in Portuguese.
 */
import { source, type Quiz } from '#book/write.ts';

/**
 * The title sells a boat, but 40 × 30 cm, glass and a hook leave a picture. In the shopping list
 * the translation must keep “chapéu esquisito”, since that mistake is the answer, while “grande”,
 * “gola”, “práticos” and “pote” must stay correct. The soap slogan has to remain the last line of
 * the advertisement: the chemist, the singer, the three months and the Friday above it each feed
 * one wrong option. In the oven notice every option occurs once as a connective, and only “so”
 * brings in the result, the cakes on the third floor.
 */
export const quiz: Quiz = {
  id: 'qz_b4',
  label: 'Anúncios e conectivos',
  questions: [
    {
      text: [
        '**OWN A BOAT FOR 60 RAND!**',
        'Blue [[sails|velas]], a red flag and three happy sailors. It never needs paint, and it will never [[sink|afundar]]. Your grandfather will tell you stories about it. 40 × 30 cm. Glass included, [[hook|gancho]] not included. Looks best above a sofa.',
        source('Anúncio inventado para este livro.'),
      ],
      q: 'O skimming do título deixou Sipho feliz. Depois ele fez um scanning das medidas e do que vem incluído. O que está à venda?',
      right: [
        'Um quadro',
        'Mede 40 por 30, tem vidro, pede um gancho e mora em cima do sofá. O barco está pintado.',
      ],
      wrong: [
        ['Um barco', 'É o que grita o título. Por sessenta rands e quarenta centímetros?'],
        ['Um passeio', 'Há marinheiros contentes, e nenhum deles leva você a bordo.'],
        [
          'Um brinquedo',
          'O tamanho serviria. Só que brinquedo não se pendura com vidro na frente.',
        ],
        ['Um livro', 'As histórias ficam por conta do avô.'],
      ],
    },
    {
      text: [
        '**For Saturday’s party:** one large green shirt with a white collar, one exquisite hat, sensible shoes for dancing, and a jar of honey for the neighbors.',
        '**Tradução:** Para a festa de sábado: uma camisa verde grande, de gola branca, um chapéu esquisito, sapatos práticos para dançar e um pote de mel para os vizinhos.',
        source('Lista de compras inventada para este livro.'),
      ],
      q: 'Há cinco falsos cognatos na lista, e a tradução caiu em um. Qual?',
      right: ['exquisite', 'O chapéu é belíssimo. Esquisito seria “strange”, e a dona não merece.'],
      wrong: [
        ['large', 'Parece largo, e a tradução acertou: é grande.'],
        ['collar', 'Parece colar. Aqui virou gola, como deve.'],
        ['sensible', 'Parece sensível. “Práticos” serve bem para sapatos sensatos.'],
        ['jar', 'Parece jarra, e o mel foi mesmo para um pote.'],
      ],
    },
    {
      text: [
        '**HARROW’S HAND [[SOAP|sabonete]], 1912**',
        'Made by a chemist with two medals. One bar lasts three months. Miss Dora Vane, the famous singer, never travels without it. This price ends on Friday.',
        '**MADAM, THE WHOLE STREET IS LOOKING AT YOUR HANDS.**',
        source('Anúncio inventado para este livro, à moda da época.'),
      ],
      q: 'O slogan, na última linha, tenta convencer pelo apelo',
      right: [
        'ao olhar dos outros',
        'A rua inteira olha para as suas mãos, diz ele. O sabonete vende alívio para um medo que acabou de criar.',
      ],
      wrong: [
        ['à palavra da ciência', 'O químico e as medalhas estão no texto, antes do slogan.'],
        ['ao exemplo de uma artista', 'Dora Vane empresta a fama, mas antes da última linha.'],
        [
          'à vantagem de economizar',
          'Três meses com uma barra é bom negócio. O slogan não fala disso.',
        ],
        [
          'à pressa de aproveitar',
          'O preço acaba na sexta. A última linha assusta de outro jeito.',
        ],
      ],
    },
    {
      text: [
        'Our hotel is older than the road. The rooms are small, and breakfast takes an hour. We cost as much as the big hotel next door. However, at night the only thing you will hear is the moon.',
        source('Anúncio inventado para este livro.'),
      ],
      q: 'O “however” separa o que o hotel admite do que ele quer vender. O que ele quer vender?',
      right: [
        'O silêncio',
        'A lua não faz barulho. É o que vem depois do conectivo, e é o que fica na cabeça.',
      ],
      wrong: [
        ['A tradição', 'Um prédio antigo pode ter charme. Aqui a idade abre a lista dos defeitos.'],
        ['O café da manhã', 'Leva uma hora, e isso está antes da virada.'],
        ['O preço', 'É igual ao do vizinho maior. O anúncio confessa, e não se gaba.'],
        ['O aconchego', 'Quarto pequeno pode ser aconchegante. O texto não faz esse esforço.'],
      ],
    },
    {
      text: [
        'The oven broke because Gethin opened it every five minutes. Also, the cat took the butter. But Dilys’s sister has an oven, and she lives [[upstairs|no andar de cima]]. Although she is asleep, we have her key. So today’s cakes are on the third floor.',
        source('Aviso inventado para este livro.'),
      ],
      q: 'Bronwen passa os olhos pelo aviso e só quer saber em que deu a história. Que conectivo a leva direto até lá?',
      right: ['so', 'Ele anuncia o resultado: os bolos estão no terceiro andar.'],
      wrong: [
        ['because', 'Leva à causa: o forno aberto a toda hora. Isso foi o começo.'],
        ['also', 'Soma um azar ao outro, o da manteiga.'],
        ['but', 'Vira a história para o lado bom. Há outro forno, e ainda não há bolo.'],
        ['although', 'Traz um obstáculo menor: a irmã dorme, e existe uma chave.'],
      ],
    },
  ],
};
