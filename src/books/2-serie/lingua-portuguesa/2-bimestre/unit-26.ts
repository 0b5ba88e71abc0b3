/*
 * Assembles a closing section of a textbook unit on Pre-Modernist literature, as pure data with no
 * logic of its own. Two imported topics carry the lessons, and the object adds trivia,
 * true-or-false statements, fill-in sentences and a ten-question quiz around them. The activity
 * builders come from the shared pieces module, while `source` and `verse` wrap the credits and
 * poems inside quiz texts. Everything is evaluated once, when the module loads, and leaves through
 * the default export. The quiz explanations lean on details of their own passages, so a passage
 * and its answers have to be edited together.
 */
import { source, verse, type Section } from '#book/write.ts';
import preModernismo from './26-pre-modernismo.ts';
import roteiro from './27-roteiro-de-analise.ts';
import { complete, statements } from './pieces.ts';

/**
 * `satisfies Section` checks the shape at compile time without widening the object's inferred
 * type. The id 't26' is passed again to both activity builders, and the quiz has its own id,
 * 'qt26', so a rename touches all of them. Statements are text, truth value, explanation. In
 * `complete`, the words after a sentence belong to its ___ blank: 'oxímoro' comes first, with
 * 'paradoxo' as an alternative. In the quiz, `right` is one pair of answer and explanation, and
 * `wrong` holds four such pairs, each explaining why that choice fails. `text` is optional: the
 * question on the plan of “Os sertões” has none, since its options are the opening sentences
 * themselves.
 */
export default {
  id: 't26',
  title: 'Antes de 1922',
  about: 'Três autores que o salão não quis ouvir',
  topics: [preModernismo, roteiro],

  curiosities: [
    'Conta-se que Euclides corrigiu a canivete e tinta, exemplar por exemplar, erros da primeira edição de “Os sertões”. 🖋️',
    'Para falar mal do Brasil à vontade, Lima Barreto inventou outro país, a Bruzundanga. Os leitores acharam o clima parecido. 🗺️',
    'Num romance de Lima Barreto, Policarpo Quaresma pede ao Congresso que o tupi vire a língua oficial. Riem dele nos jornais e na repartição. 🦜',
    '“Favela” era uma planta do sertão e o nome de um morro de Canudos. Soldados que voltaram da guerra levaram a palavra para o Rio. 🌵',
  ],

  activities: [
    statements(
      't26',
      [
        'Lima Barreto usava a linguagem coloquial porque não dominava a outra.',
        false,
        'Dominava as duas e escolheu a de quem conversa. Chamaram a escolha de desleixo.',
      ],
      [
        'Euclides da Cunha foi a Canudos com uma opinião e publicou um livro que a contraria.',
        true,
        'Chegou com a do exército. Em “Os sertões”, a palavra para aquela campanha é “crime”.',
      ],
      [
        'Um livro pode denunciar uma injustiça e repetir outra nas mesmas páginas.',
        true,
        '“Os sertões” acusa um massacre e traz as teorias raciais da época, que estavam erradas.',
      ],
      [
        'A palavra “amoníaco” cabe num soneto.',
        true,
        'Augusto dos Anjos a pôs em um. O soneto aguentou.',
      ],
      [
        'Uma análise está pronta quando se acham os recursos do texto e se dá a cada um o seu nome.',
        false,
        'Essa é a terceira parada de cinco. Falta dizer para que eles servem, e o que isso tem a ver com hoje.',
      ],
    ),
    complete(
      't26',
      [
        '“Hércules-Quasímodo” junta num só nome duas ideias que se negam. É um ___.',
        'oxímoro',
        'paradoxo',
      ],
      ['As três partes de “Os sertões” são “A terra”, “O homem” e “A ___”.', 'luta'],
    ),
  ],

  quiz: {
    id: 'qt26',
    label: 'Pré-Modernismo',
    questions: [
      {
        text: [
          'O bonde do subúrbio quebrou na subida, como às segundas, quartas e sextas. Desceram todos para empurrar, debaixo de chuva. O cobrador, que era um touro, ficou segurando o sino. “Eu já paguei, seu moço”, disse Inácia, “e ainda tenho de levar o bonde?” Só Sabrina não empurrava. Atravessou a lama sem sujar a barra do vestido, que talvez nem tocasse o chão, e os homens se calaram, como na igreja.',
          source('Trecho escrito para este livro, como se fosse de 1911.'),
        ],
        q: 'Esse trecho tem um pé em cada época. O que nele ainda vem dos livros do século XIX?',
        right: [
          'A mulher idealizada',
          'Todos têm lama até o joelho, e ela mal pisa no chão. É uma moça de romance romântico que errou de bonde.',
        ],
        wrong: [
          ['O herói sem defeitos', 'O cobrador é forte e podia ter sido um. Segurou o sino.'],
          ['A natureza que sofre junto', 'Uma chuva romântica choraria com alguém. Esta só molha.'],
          [
            'O vocabulário raro',
            'Um parnasiano acharia para a lama um nome de três sílabas e brilho. Aqui, lama é lama.',
          ],
          ['A volta aos deuses gregos', 'Ninguém desceu do Olimpo para empurrar.'],
        ],
      },
      {
        text: [
          'Prezado senhor Jacó, lemos o seu romance em voz alta, na sala dos retratos. O endereço do autor fica longe, mas o bonde é de todos. Quanto ao copo, aqui ninguém atira a primeira pedra. A história do morro nos fez chorar. Na página 12, porém, uma senhora diz: “Me dá um café”. Assim, com o pronome na frente. Foi preciso abrir as janelas. Devolvemos o volume e a candidatura.',
          source('Carta de uma academia inventada, escrita para este livro como se fosse de 1915.'),
        ],
        q: 'O motivo que essa academia apresenta para recusar o autor é',
        right: [
          'a linguagem do livro',
          'Um pronome abriu as janelas e fechou a porta. Com Lima Barreto, a língua foi um dos motivos; os outros, ninguém punha em carta.',
        ],
        wrong: [
          [
            'a pobreza do autor',
            'O endereço distante é uma pista dela. A carta o menciona e toma o bonde.',
          ],
          ['a bebida', 'Pesou contra Lima Barreto. Nesta casa, pelo jeito, todos têm copo.'],
          ['o assunto do livro', 'O morro os fez chorar. Choraram, e continuaram sentados.'],
          [
            'a falta de padrinhos',
            'Abriria muitas portas naquele tempo. De padrinhos, a carta não fala.',
          ],
        ],
      },
      {
        text: [
          'Gérson não aguenta um saco de farinha. Para na subida, senta-se, some dentro do chapéu. O médico lhe deu dois anos de vida em 1889. De lá para cá, Gérson enterrou o médico, três burros e uma ponte de ferro. Quando lhe perguntam o segredo, não responde: ainda está recuperando o fôlego.',
          source('Retrato escrito para este livro, como se fosse de 1910.'),
        ],
        q: 'O oxímoro que resume esse retrato é',
        right: [
          'fraqueza invencível',
          'Ele não pode com a farinha, e nada pôde com ele. O sertanejo de Euclides também junta os dois lados.',
        ],
        wrong: [
          ['silêncio eloquente', 'Ele se cala, é verdade. O que lhe falta é ar.'],
          ['pressa vagarosa', 'Vagaroso ele é. A pressa era do médico.'],
          ['pobreza luxuosa', 'Há farinha e burros. Luxo, só o de continuar vivo.'],
          [
            'alegria triste',
            'Quatro enterros fazem pensar em tristeza. Do humor dele nada se diz.',
          ],
        ],
      },
      {
        text: [
          verse(
            'Sou cálcio, sódio, ferro, água e carbono,',
            'Futuro pasto de um verme educado.',
            'Há fósforo também, que, no abandono',
            'Dos ossos, nunca tinha se mostrado.',
            '',
            'Hoje o teu bonde vem dobrando a esquina:',
            'Riscou-se ele sozinho, e me ilumina.',
          ),
          source('Poema escrito para este livro, à maneira de 1912.'),
        ],
        q: 'As palavras da ciência servem, nesses versos, para',
        right: [
          'declarar um amor',
          'O fósforo era só um elemento da lista. Quando o bonde dela aparece, pega fogo.',
        ],
        wrong: [
          [
            'lamentar a morte',
            'O verme está lá, muito bem-educado. O poema passa por ele e vai até a esquina.',
          ],
          ['ensinar química', 'A lista até ensina. Falta explicar por que o bonde acende um osso.'],
          [
            'criticar os médicos',
            'Eles diriam mais ou menos o mesmo da primeira estrofe. Ninguém os contesta.',
          ],
          [
            'elogiar o progresso',
            'O bonde era novidade naquele tempo. Aqui interessa quem vem dentro dele.',
          ],
        ],
      },
      {
        q: 'Alguém quer contar a guerra entre duas bandas de música pelo plano de “Os sertões”. Com que frase deve começar?',
        right: [
          '“O vale é estreito, e todo som volta.”',
          'Primeiro a terra. Só de olhar para ela já se entende por que ninguém dormia.',
        ],
        wrong: [
          [
            '“O bumbo furado foi a primeira baixa.”',
            'É a luta, que Euclides deixa para a terceira parte.',
          ],
          [
            '“Gente daqui sopra antes de falar.”',
            'É o homem, que vem em segundo lugar, já com os pés em algum chão.',
          ],
          [
            '“Na quinta, os trombones cercaram o coreto.”',
            'Muitos livros de guerra começariam pelo cerco. Este chega a ele bem mais tarde.',
          ],
          [
            '“O maestro descendia de três teimosos.”',
            'Antepassados e temperamento são assunto da segunda parte.',
          ],
        ],
      },
      {
        text: [
          'Puxe o banco. A orquestra eram dois, e um tinha brigado com a flauta. O doutor Décio discursou em português de lei, e eu aplaudi de coração. Dona Inácia disse “me dá licença”, passou entre os casais e levou o último pastel. Não ria, não, que você também estava de olho nele.',
          source('Trecho escrito para este livro, como se fosse de 1914.'),
        ],
        q: 'A linguagem coloquial é uma escolha do narrador. Com ela, ele consegue',
        right: [
          'ficar íntimo do leitor',
          'Oferece um banco, ralha com ele e até sabe do pastel. Já são velhos conhecidos.',
        ],
        wrong: [
          [
            'imitar a fala dos pobres',
            'Lima Barreto deu lugar a ela. Aqui há só uma fala citada, e é de uma dona com fome.',
          ],
          [
            'zombar de quem fala difícil',
            'O doutor oferecia a ocasião. O narrador aplaudiu de coração.',
          ],
          [
            'denunciar uma injustiça',
            'A única vítima é quem ficou sem pastel. Ninguém vai à polícia por isso.',
          ],
          ['apressar a história', 'Ele manda puxar o banco, que é o contrário de ter pressa.'],
        ],
      },
      {
        text: [
          verse(
            'Não me olhes assim. Também tenho sono.',
            'Abotoaste errado, e eu não disse nada.',
            'Juraste parar em janeiro,',
            'e janeiro passou por nós dois.',
            '',
            'Vais mentir de novo? Mexe a boca,',
            'que eu acompanho.',
            'E limpa este vapor, que mal me vês.',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'Como “Versos íntimos”, o poema se dirige a um “tu”. Quem é ele?',
        right: [
          'O próprio poeta',
          'Fala-se com um espelho de banheiro. Ele abotoa errado junto, mexe a boca junto e embaça.',
        ],
        wrong: [
          [
            'Um velho amigo',
            'Há intimidade e há bronca, como entre amigos. Amigo, porém, não embaça.',
          ],
          [
            'Um inimigo',
            'As acusações são duras. Só que os dois têm o mesmo sono e o mesmo janeiro.',
          ],
          [
            'A mulher amada',
            'O sono, os botões e a promessa lembram uma briga de casal. Falta alguém do lado de lá.',
          ],
          [
            'O leitor',
            'É o que muita gente sente em “Versos íntimos”. Aqui o vapor mostra quem está diante de quem.',
          ],
        ],
      },
      {
        text: [
          '**Dia 3.** Isto é espinho, pó e mais espinho. O general ronca em dó maior. Até domingo teremos varrido os bárbaros. Escrevo de pé, com orgulho.',
          '**Dia 40.** Espinho no café. O general, ainda em dó. Até domingo acaba, dizem. Ontem, do outro lado, uma mulher chamou o filho para jantar. Ele tem o meu nome. Escrevo de pé, porque não consigo me sentar.',
          source('Cartas de um repórter de guerra, escritas para este livro.'),
        ],
        q: 'Entre uma carta e a outra, mudou a ideia que o repórter fazia',
        right: [
          'do inimigo',
          'Os bárbaros viraram uma mãe, um jantar e um menino. Em Canudos, Euclides fez um caminho parecido.',
        ],
        wrong: [
          ['do lugar', 'Continua sendo espinho. Agora, também no café.'],
          ['do general', 'Continua em dó maior.'],
          [
            'da própria profissão',
            'Ele escreve de pé nos dois dias. O orgulho foi embora, e quem o levou estava do outro lado.',
          ],
          [
            'da duração da guerra',
            'Anuncia-se sempre o fim para domingo. Ele talvez já duvide, mas não é o que lhe tira o sossego.',
          ],
        ],
      },
      {
        text: [
          'Inaugurou-se a linha nova, com fita, banda e bonde amarelo. Teresinha, que tinha assinado o pedido, vestiu a blusa boa e foi esperá-lo na porta de casa. Ele parou direitinho. O condutor tirou o boné e disse o preço. Ela contou nos dedos: ida, volta, seis dias. Numa das mãos ficou o bonde; na outra, o almoço. “Bonito ele é”, disse Teresinha, e foi a pé para a fábrica.',
          source('Trecho escrito para este livro, como se fosse de 1910.'),
        ],
        q: 'O último passo de uma análise leva aos dias de hoje o problema central do texto. Que anotação faz isso com esse trecho?',
        right: [
          'Ainda hoje a passagem pesa no bolso de quem trabalha.',
          'O bonde chegou à porta, e o preço não deixou Teresinha subir. Trocando o bonde pelo ônibus, o caso é de agora.',
        ],
        wrong: [
          [
            'Ainda hoje há obra que passa longe de quem a pediu.',
            'É a queixa mais comum, e de outro texto. Este bonde parou no lugar certo.',
          ],
          [
            'Ainda hoje há condutor que trata mal quem embarca.',
            'Ele foi gentil. O preço é que saiu da mesma boca.',
          ],
          [
            'Ainda hoje se gasta demais em festa de inauguração.',
            'Houve fita e banda, e o trecho sorri delas. O que deixa Teresinha a pé é outra conta.',
          ],
          [
            'Ainda hoje muita gente espera que outros reclamem.',
            'Ela não esperou: assinou o pedido. O trecho conta o que aconteceu depois.',
          ],
        ],
      },
      {
        text: [
          'Precisa-se de um menino de nove anos, de dedos finos, que alcancem o fundo da máquina. Os dedos devem ser dele e continuar com ele até o fim do mês. Horário: do escuro ao escuro. Dá-se preferência a quem ainda não saiba contar as horas. Sopa às quintas.',
          source('Texto escrito para este livro, como se fosse de 1911.'),
        ],
        q: 'A forma é um meio. Nesse texto, a forma de anúncio serve para',
        right: [
          'acusar um patrão',
          'Quem quisesse preencher a vaga não falaria dos dedos que se perdem. O anúncio confessa o que a fábrica esconderia.',
        ],
        wrong: [
          ['condenar uma máquina', 'É ela que come os dedos. Quem quis os de um menino foi outro.'],
          [
            'criticar uma escola',
            'O menino não sabe ver as horas, e a escola lhe faria falta. O anúncio conta com isso.',
          ],
          [
            'culpar uma família',
            'Alguém o deixará ir, talvez por causa da sopa. Desse alguém o texto não fala.',
          ],
          [
            'zombar de um jornal',
            'Os jornais publicavam coisas parecidas. O texto veste a roupa deles para atingir quem paga o anúncio.',
          ],
        ],
      },
    ],
  },
} satisfies Section;
