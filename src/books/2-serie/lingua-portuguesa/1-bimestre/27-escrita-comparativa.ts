/*
 * Puts together a lesson on comparative writing that moves from two descriptions of one street, to
 * a table, to a finished paragraph. The table's cells are lifted from the two descriptions, and
 * the model paragraph is built from the table's rows, so a change to the woman, the mango tree or
 * the bell has to travel through all three. The fill-in sheet then has the reader repeat that path
 * with a subject of their own: likeness, criterion, one side, the other side, conclusion. The quiz
 * tests the same parts, including a comparison that leaves one side undescribed.
 */
import { callout, figure, heading, list, sheet, source, table, topic } from '#book/write.ts';

/**
 * The sheet's template refers to its fields by key, so renaming `ladoUm` means renaming `{ladoUm}`
 * in `text` as well. With the examples it reads “o café da minha tia e o café da rodoviária
 * acordam qualquer um”: `semelhanca` needs a plural verb, the two sides a singular one, and the
 * full stops belong to the template. In the ferry question, Andorinha costs 30 with luggage free,
 * and Garça 25 plus 20 per extra item. With no bags Garça wins by 5; with one it is 30 against 45.
 * Changing a price can overturn both the answer and the feedback.
 */
export default topic({
  id: 'c27',
  title: 'Escrever comparando',

  reading: [
    'Rua do Cais, seis da tarde. Duas pessoas a descrevem da mesma esquina.',
    callout(
      'Primeira',
      'O sol despede-se da rua com um beijo de ouro. À janela, uma jovem confia à brisa um suspiro, e a velha mangueira, sua amiga, inclina-se para escutá-la. Ao longe, um sino reza pelos que amam.',
    ),
    callout(
      'Segunda',
      'Às seis, a rua sua. As portas soltam um bafo de peixe, sabão e gente. À janela, uma mulher coça os braços e grita um nome. A mangueira apodrece de tanta fruta. Um sino bate, e os cães respondem.',
    ),
    source('Descrições escritas para este livro.'),
    'Você reconhece o jeito romântico e o naturalista. Nazário, que precisava compará-los, escreveu: “A primeira é bonita. Já a segunda fala de peixe”. Releia a frase dele. O que uma coisa tem a ver com a outra?',

    heading('A mesma pergunta aos dois'),
    'Comparar é fazer aos dois lados a mesma pergunta. Ela se chama **critério**.',
    table(
      ['Critério', 'Primeira', 'Segunda'],
      ['A mulher', 'suspira', 'coça os braços'],
      ['A mangueira', 'faz companhia', 'apodrece'],
      ['O sino', 'reza', 'bate'],
    ),
    'As linhas mostram uma **semelhança**: há uma mulher, uma árvore e um sino nas duas. As colunas mostram a **diferença**.',

    heading('Da tabela ao parágrafo'),
    figure('27-tabela.svg', {
      alt: 'À esquerda, uma tabela de três linhas, com uma coluna azul e uma vermelha. Uma seta leva a um parágrafo à direita. Nele, os traços azuis e vermelhos se alternam, e o último traço, sublinhado, é metade de cada cor.',
      caption: 'Para onde foi cada quadradinho? E de onde saiu a última linha?',
    }),
    'Na segunda tentativa, Nazário escreveu assim:',
    callout(
      'O parágrafo',
      'As duas descrições põem na rua uma mulher, uma mangueira e um sino. Na primeira, tudo sente com ela: a árvore escuta, o sino reza. Na segunda, ela é um corpo entre outros, e só os cães respondem. A rua não mudou. Mudou a ideia de gente: para uma, somos alma; para a outra, bicho com calor.',
    ),
    list(
      'Cada lado ganhou uma frase do mesmo tamanho. É a **simetria**, que impede a comparação de mancar.',
      'O fim não repete a tabela. Diz o que a diferença revela. É a **conclusão comparativa**.',
    ),
    callout(
      'Teste do “e daí?”',
      'Compare em voz alta duas cadeiras da sua casa. Quando terminar, alguém pergunta: “E daí?”. A sua resposta é a conclusão.',
    ),
  ],

  activities: [
    sheet('c27', {
      title: 'Um parágrafo que compara',
      instruction:
        'Escolha duas coisas que você conhece bem e preencha os campos. O parágrafo se monta sozinho. A conclusão, não.',
      fields: {
        um: { label: 'A primeira coisa', example: 'o café da minha tia' },
        outro: { label: 'A segunda coisa', example: 'o café da rodoviária' },
        semelhanca: { label: 'O que as duas fazem?', example: 'acordam qualquer um' },
        criterio: { label: 'O critério', example: 'o tempo' },
        ladoUm: {
          label: 'Por esse critério, a primeira…',
          example: 'leva meia hora e vem com notícias da família',
          lines: 2,
        },
        ladoOutro: {
          label: 'Pelo mesmo critério, a segunda…',
          example: 'sai em dois minutos e não pergunta nada',
          lines: 2,
        },
        conclusao: {
          label: 'E daí?',
          example: 'um foi feito para ficar, e o outro, para partir',
          lines: 2,
        },
      },
      text: [
        'Há uma semelhança: {um} e {outro} {semelhanca}. O que muda é {criterio}. De um lado, {um} {ladoUm}. Do outro, {outro} {ladoOutro}. No fundo, {conclusao}.',
      ],
      words: { make: 'Montar o parágrafo' },
    }),
  ],

  questions: [
    {
      ask: 'Descreva um mesmo lugar duas vezes: uma como quem o ama, outra como quem passou ali a pior tarde da vida.',
      hint: 'Ponha nas duas versões três coisas iguais, para que se possam comparar. Num consultório de dentista: a planta, o rádio, a porta. Para a noiva do dentista, o rádio canta. E para quem espera a broca? Depois de escrever, diga que critério separa melhor os seus dois textos.',
    },
    {
      ask: 'Ache uma comparação injusta num anúncio, numa conversa ou num jogo. O que falta a ela?',
      hint: '“O nosso sabão rende mais” já começa torto: mais do que qual? Veja se os dois lados aparecem, se respondem à mesma pergunta e se a conclusão sai do que foi mostrado. Conserte a frase com uma só palavra nova, se conseguir. O produto continua ganhando?',
    },
  ],

  quiz: {
    id: 'quiz-c27-1',
    questions: [
      {
        text: [
          'Morei em duas pensões. Na primeira, o quarto era do tamanho de um guarda-roupa, e a escada rangia. Pelo rangido eu sabia que vinha dona Gilda, perguntar se eu já tinha jantado. Na segunda cabia uma mesa de bilhar ao lado da cama, pelo mesmo preço, num silêncio de museu. A dona me deixou a chave num envelope. Em seis meses, foi com ele que conversei.',
          source('Carta escrita para este livro.'),
        ],
        q: 'O critério que leva a autora da carta à sua conclusão é',
        right: [
          'a companhia da dona',
          'De um lado, alguém pergunta pelo jantar. Do outro, há um envelope. É por aí que ela julga.',
        ],
        wrong: [
          [
            'o tamanho do quarto',
            'Aí a segunda ganha de longe. Ela reconhece isso, e não é o que lhe faz falta.',
          ],
          [
            'o barulho da escada',
            'A escada range e o museu se cala. O rangido, porém, interessa por trazer dona Gilda.',
          ],
          ['o preço do aluguel', 'É o mesmo nas duas. Não serve para separá-las.'],
        ],
      },
      {
        text: [
          'Comparei pelo som os dois violões da loja. Ambos têm seis cordas e madeira clara. O de laço vermelho tem graves de trovão, agudos limpos, e a última nota custa a ir embora. O de laço azul fica ao lado dele na vitrine e já foi de um cantor famoso. Para uma sala grande, leve o primeiro.',
          source('Parecer escrito para este livro.'),
        ],
        q: 'O que falta a essa comparação?',
        right: [
          'Um dos lados',
          'Ouvimos o de laço vermelho. O de laço azul ficou na vitrine, com um cantor e sem uma nota.',
        ],
        wrong: [
          ['O critério', 'Está na primeira frase: o som. O parecer é que se esquece dele no meio.'],
          ['Uma semelhança', 'As seis cordas e a madeira clara são de ambos.'],
          [
            'A conclusão',
            'Ela existe: o primeiro, para uma sala grande. Só não tem em que se apoiar.',
          ],
        ],
      },
      {
        text: [
          '**Primeira:** Nasce o dia no porto, e o rio recita para a lavadeira os versos que a noite lhe ensinou. Ela pousa a trouxa e sonha. Da outra margem, uma flauta lhe responde.',
          '**Segunda:** Meio-dia. O porto ofega, deitado de barriga na lama, e engole homens, sacos e moscas. De repente, o bicho inteiro se levanta: é o apito da serraria.',
          source('Descrições escritas para este livro.'),
        ],
        q: 'Uma é de jeito romântico, e a outra, naturalista. Mesmo assim, as duas',
        right: [
          'terminam com um som',
          'A flauta fecha a primeira, e o apito, a segunda. Um consola, o outro dá ordens.',
        ],
        wrong: [
          ['começam ao amanhecer', 'Só a primeira. Na outra já é meio-dia, e faz calor.'],
          ['comparam o porto a um animal', 'Isso é da segunda, que ofega e engole.'],
          ['põem uma mulher em cena', 'A lavadeira é da primeira. Na segunda há homens, e moscas.'],
        ],
      },
      {
        text: [
          table(
            ['Barca', 'Andorinha', 'Garça'],
            ['Viagem', '3 horas', '2 horas'],
            ['Passagem', '30 reais', '25 reais'],
            ['Balanço', 'forte', 'fraco'],
            ['Cada volume a mais', 'de graça', '20 reais'],
          ),
          source('Tabela de duas barcas inventadas.'),
        ],
        q: 'Comparadas as duas barcas, a Andorinha convém a quem',
        right: [
          'leva muita bagagem',
          'A passagem é mais cara. Com uma mala a mais, a conta já se inverte.',
        ],
        wrong: [
          [
            'viaja com pouco dinheiro',
            'O “de graça” atrai. Sem volumes, porém, a Garça sai por cinco reais a menos.',
          ],
          ['tem hora para chegar', 'A Garça chega uma hora antes.'],
          ['enjoa com facilidade', 'Com balanço forte, durante três horas? Melhor não.'],
        ],
      },
      {
        text: [
          '**Segunda-feira:** Ursulina, minha flor, o seu galo cantou às quatro. Que pulmões! Aqui em casa ninguém perdeu uma nota. Queria gravá-lo para abrir a festa da rádio. Posso passar aí no sábado?',
          '**Quinta-feira:** Ursulina, minha flor, o seu galo cantou às três. Que fôlego! Aqui em casa já sabemos o repertório. Queria vê-lo dormir até as seis. Posso passar aí com uma cortina?',
          source('Bilhetes escritos para este livro.'),
        ],
        q: 'A principal diferença entre os dois bilhetes está',
        right: [
          'na finalidade',
          'Na segunda, pede-se que o galo cante para todos. Na quinta, que se cale um pouco.',
        ],
        wrong: [
          ['no assunto', 'É o galo, em ambos, e a hora dele.'],
          ['no tom', 'O carinho e os elogios se repetem, quase palavra por palavra.'],
          ['na destinatária', 'Ursulina recebeu os dois. O galo não sabe de nada.'],
        ],
      },
    ],
  },

  curiosities: [
    'Em “comparar” mora a palavra “par”. Quem compara põe duas coisas lado a lado, como quem forma duplas para a quadrilha. 💃',
    'Há quase dois mil anos, Plutarco escreveu vidas de homens famosos aos pares: um grego e um romano. Depois, comparava os dois. 🏛️',
    'Ao comparar, escreva cada lado com uma cor. Se a página ficar quase toda de uma só, já se sabe quem ficou sem falar. 🖍️',
  ],
});
