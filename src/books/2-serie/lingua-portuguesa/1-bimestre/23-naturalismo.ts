/*
 * Assembles a lesson on collective characters, sensory description, zoomorphism and determinism,
 * passed to `topic` as one object when the module loads. `reading` opens with a sample passage,
 * explains the devices through *O cortiço*, then argues against the determinist thesis. The
 * `markedText` activity replays that same arc inside a single scene, ending on the detail that
 * contradicts the narrator's law. The quiz then separates the devices from one another, with
 * distractors that are often true details of the passage but not the answer. Editing a definition
 * in `reading` therefore affects the notes and quiz explanations that reuse its terms.
 */
import { callout, figure, heading, list, markedText, source, topic } from '#book/write.ts';

/**
 * Marks in the activity text have the form `[[visible words|key]]`, and the key looks up an entry
 * in `notes`: `[[a oficina suava|corpo]]` leads to the note `corpo`. The six marks and six notes
 * pair one to one, so a key is renamed in both places, accents included: `irmão` and `irmao` are
 * different property names. Paragraph order matters too, because the `irmão` note refers to the
 * law in the “parágrafo anterior”, where the `tese` mark sits. In the figure, `alt` counts six
 * people, five in beige and one in blue, and the caption asks about the blue one, so both must
 * follow the drawing.
 */
export default topic({
  id: 'c23',
  title: 'Naturalismo',

  reading: [
    '“Às quatro e meia, a casa tossiu. Abriu uma janela, depois outra, como quem descola as pálpebras. Dos canos subiu um ronco de barriga vazia. No corredor, quarenta pés procuravam chinelos, e um cheiro de sabão, alho e gente quente empurrou a noite para a rua.”',
    source('Trecho escrito para este livro.'),
    'Quem mora aí? O trecho não diz um nome. Quem acorda é a casa.',
    figure('23-casa-aberta.svg', {
      alt: 'Uma casa cortada ao meio, com cara de sono: duas janelas redondas são os olhos, e a porta, com um tapete vermelho, é a boca. Da panela sobe um cano vermelho, que se divide pelos quartos como uma veia. Nos quartos há seis pessoas, cinco de bege e uma de azul.',
      caption: 'Por onde ela fala? Onde digere? E quem é a pessoa de azul?',
    }),

    heading('O prédio é a personagem'),
    'Aluísio Azevedo fez isso em *O cortiço* (1890). João Romão, dono de uma venda e de uma pedreira no Rio de Janeiro, enche um terreno de casinhas de aluguel. O lugar acorda, come, briga, pega fogo e cresce de novo. Os moradores passam. O cortiço fica.',
    list(
      '**Personagem coletivo**: um grupo que age como um corpo só.',
      '**Descrição sensorial**: cheiro, calor e barulho chegam antes das ideias.',
      '**Zoomorfização**: pessoas descritas como bichos. Não comem, devoram. Não se juntam, fervilham.',
    ),

    heading('A tese, e o furo da tese'),
    'O **Naturalismo**, vizinho do Realismo, queria que o romance fosse um laboratório: põem-se pessoas num lugar e espera-se o resultado. É o **romance de tese**. A tese era o **determinismo**, segundo o qual a raça, o meio e o momento decidem quem cada um é.',
    'Era um erro da época, e fez estragos. O meio pesa, sim: quem divide uma bica com cem vizinhos tem menos saídas. Pesar não é decidir. Já a conversa sobre “raça” era preconceito vestido de ciência. No romance, Rita Baiana, mulher negra, aparece quase como um clima, um calor que amolece o português Jerônimo.',
    'E o próprio livro tem um furo por onde se vê a rua. Bertoleza, escravizada, trabalha anos para João Romão e se julga livre, porque ele lhe deu uma carta de alforria falsa. Não foi o sol que a prendeu. Foi um homem, com uma caneta.',
    callout(
      'Duas colunas',
      'Quando ler uma descrição assim, anote de um lado o que a pessoa faz e, do outro, o que o narrador diz que ela é. Cubra a segunda coluna. A pessoa mudou?',
    ),
  ],

  activities: [
    markedText('c23', {
      title: 'A oficina ao meio-dia',
      instruction:
        'O trecho foi escrito para este livro, à moda naturalista. Toque nas partes marcadas.',
      text: [
        'Ao meio-dia, [[a oficina suava|corpo]]. Saía dela [[um bafo de couro molhado, cola e café requentado|sentidos]].',
        'Os sapateiros, [[de focinho baixo, roíam o pão|bichos]] sem largar a agulha. [[Uma risada nasceu no fundo e correu a fila inteira, como se fosse de uma boca só|fila]].',
        'Marcolino, que entrara ali menino e cantador, já não cantava. [[A oficina o tinha feito mudo, como faz mudo todo aquele que entra|tese]].',
        '[[Na mesma fila, o irmão dele, três bancos adiante, ensaiava para o coro de domingo|irmão]].',
      ],
      notes: {
        corpo: '**O lugar como corpo.** Paredes não suam de cansaço. Estas, sim.',
        sentidos: '**Descrição sensorial.** O leitor entra pelo nariz, e só depois enxerga alguém.',
        bichos:
          '**Zoomorfização.** Experimente trocar: “de cabeça baixa, comiam o pão”. A fome é igual, e os homens voltam.',
        fila: '**Personagem coletivo.** Ninguém riu. Riu a fila.',
        tese: '**Determinismo.** De um homem que se calou, o narrador tira uma lei para todos.',
        irmão:
          '**O furo.** O lugar é o mesmo, a família também, e um deles canta. A lei do parágrafo anterior acaba de perder um botão.',
      },
    }),
  ],

  questions: [
    {
      ask: 'Descreva um lugar cheio como se fosse um corpo só. Depois, devolva o nome a uma pessoa.',
      hint: 'Lugares com ritmo ajudam: um ginásio, uma procissão, o cais na hora da partida. “A rodoviária engoliu o ônibus das seis” já é um corpo com fome. Agora se aproxime: “Entre as malas, Leila contava os degraus em voz baixa”. O que aconteceu com o corpo grande quando ela apareceu?',
    },
    {
      ask: 'O lugar em que alguém cresceu explica o que essa pessoa faz? Até onde?',
      hint: 'Invente duas irmãs da mesma rua e da mesma escola. Uma conserta rádios, e a outra tem medo de tomada. O que a rua deu às duas? O que ela não explica? Escreva uma frase para cada coisa. Desconfie das que começam por “todo mundo de lá”.',
    },
  ],

  quiz: {
    id: 'quiz-c23-1',
    questions: [
      {
        text: [
          'A pensão ficava entre a serraria e um galinheiro. Às cinco, o apito e o galo disputavam os hóspedes. Eles despontavam no corredor, pálidos, e se inclinavam todos para a única janela. Em maio perdiam o viço. A dona os contava à noite, de lápis na mão, e dava água aos mais antigos. Esses já não se mudavam de quarto: arrancados do seu canto, não pegavam em outro.',
          source('Trecho escrito para este livro.'),
        ],
        q: 'A descrição transforma os hóspedes em',
        right: [
          'plantas',
          'Inclinam-se para a luz, perdem o viço e, arrancados, não pegam em outro lugar.',
        ],
        wrong: [
          ['animais', 'O galinheiro está ao lado, e o galo acorda a casa. Ninguém ali cacareja.'],
          [
            'máquinas',
            'O apito da serraria põe todos de pé. O que fazem depois nenhuma máquina faz.',
          ],
          ['mercadorias', 'O lápis da dona faz pensar num estoque. Estoque não se rega.'],
        ],
      },
      {
        text: [
          'Quésia chegou calada. Trazia da serra o xale, da mãe o queixo teimoso e, do ofício de bordadeira, os olhos baixos. Nada disso durou. À esquerda vivia uma trombonista. À direita, três irmãos que discutiam cantando. Em cima, um homem que batia nos canos para pedir silêncio. Em dois meses ela também gritava, e nem o sal pedia sem abrir os braços. Uma parede fina faz o resto.',
          source('Trecho escrito para este livro, à moda naturalista.'),
        ],
        q: 'O narrador atribui a mudança de Quésia',
        right: [
          'à vizinhança',
          'Trombone, cantoria e pancadas nos canos entram pela parede fina e, segundo ele, também nela.',
        ],
        wrong: [
          ['ao clima', 'A serra lhe deu o xale. Do tempo que faz na cidade, nem uma palavra.'],
          [
            'à herança da família',
            'O queixo é da mãe. Se a teimosia mandasse, ela teria continuado calada.',
          ],
          ['ao ofício', 'O bordado explicava os olhos baixos com que ela chegou.'],
        ],
      },
      {
        text: [
          'O sobrado acordava verde de limo e cheirando a peixe frito. Primeiro pigarreava, lá no fundo dos canos. Depois estalava os dedos, tábua por tábua, escada abaixo. Às sete murmurava atrás de cada porta, e às oito já respondia aos gritos à rua. As cortinas iam e vinham. De madrugada ainda resmungava um pouco, até pegar no sono.',
          source('Trecho escrito para este livro.'),
        ],
        q: 'Nessa descrição, o sobrado parece vivo principalmente por causa dos',
        right: ['sons', 'Pigarro, estalos, murmúrio, gritos, resmungos: o dia inteiro se escuta.'],
        wrong: [
          ['cheiros', 'O peixe frito abre o trecho e não volta.'],
          ['movimentos', 'As cortinas se mexem uma vez. O resto, quem acompanha é o ouvido.'],
          ['tons de cor', 'Há um verde, o do limo, e ele não faz nada além de ser verde.'],
        ],
      },
      {
        text: [
          'Senhor autor, no seu romance os homens da rua do Sal não trabalham porque o calor do porto lhes amolece o sangue. Passei lá a infância e vi o que o senhor viu: redes cheias às dez da manhã. Meu pai estava numa delas. O senhor só não viu o portão do estaleiro, fechado naquele ano com um cadeado do tamanho de um pão. Guardo até hoje o martelo dele. *Efigênia*',
          source('Carta escrita para este livro.'),
        ],
        q: 'Contra a tese do romance, a carta apresenta',
        right: [
          'uma outra causa',
          'As redes estavam cheias porque o estaleiro fechou. O calor não tinha a chave do cadeado.',
        ],
        wrong: [
          [
            'um caso contrário',
            'Seria alguém que trabalhasse naquele calor. O pai dela estava na rede, como os outros.',
          ],
          [
            'uma contradição do autor',
            'Para isso, ela teria de pôr uma página do romance contra outra.',
          ],
          [
            'uma correção da cena',
            'A cena ela confirma, com redes e horário. Discorda é do porquê.',
          ],
        ],
      },
      {
        q: 'Num romance, os hóspedes “farejam” o almoço e “rosnam” quando ele se atrasa. Esse recurso se chama',
        right: ['zoomorfização', 'Farejar e rosnar são verbos de bicho, dados a gente.'],
        wrong: [
          [
            'determinismo',
            'Essa é a ideia de que o meio decide quem somos. O recurso pode servir a ela, mas não é ela.',
          ],
          [
            'personagem coletivo',
            'Os hóspedes agem juntos, é verdade. O que os verbos mudam, porém, é a espécie.',
          ],
          [
            'descrição sensorial',
            'Ela nos daria o cheiro do almoço. Aqui se vê como as pessoas o procuram.',
          ],
        ],
      },
    ],
  },

  curiosities: [
    'Para escrever “Germinal”, o francês Émile Zola desceu a uma mina de carvão. O caderno de notas deve ter voltado preto. ⛏️',
    'Aluísio Azevedo largou os romances, virou cônsul e foi parar no Japão. Os vizinhos barulhentos respiraram aliviados. 🗾',
    'Ao descrever um lugar, deixe os olhos para o fim. Comece pelo cheiro, ou pelo chão debaixo do pé. O leitor entra mais depressa. 👃',
  ],
});
