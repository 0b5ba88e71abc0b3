/*
 * Assembles a study unit on visual humour as one constant object, default-exported and fixed once
 * the module has loaded. The imported topic is passed along by reference, two helper calls produce
 * the activities, and the quiz nests its questions directly in the literal. Questions draw on
 * different material: three rest on a figure alone, others on paragraphs or a list closed by
 * source, and the last has no text because its q already describes the scene. Code that reads
 * these questions therefore has to accept an absent text. Array order is the authored order of
 * paragraphs, questions and options.
 */
import { figure, list, source, type Section } from '#book/write.ts';
import charge from './17-charge-e-meme.ts';
import { complete, statements } from './pieces.ts';

/**
 * The id t17 is repeated as the first argument of statements and complete, and the quiz uses qt17,
 * so renaming the unit means changing them together. A statements row is sentence, truth value,
 * explanation; the first and last rows are false, and their explanations correct the claim. A
 * complete row pairs a sentence holding ___ with the word that fills it, so the article before the
 * blank must agree: “o ___” takes “cartum”. Figure alt text carries the clues the answers cite,
 * such as the empty buckets or the “Grátis” label, so it must change with the drawing.
 */
export default {
  id: 't17',
  title: 'Rir de quem?',
  about: 'Guarda-chuvas na sala e dois envelopes trocados',
  topics: [charge],

  curiosities: [
    'Em 1831, um desenhista francês mostrou, em quatro passos, o rei virando uma pera. Foi condenado. Paris se encheu de peras. 🍐',
    'Em 1887, Angelo Agostini desenhou Dom Pedro II adormecido diante dos jornais. Dizia que, nele, notícia dava sono. 😴',
    '“Charge” vem do francês, e “caricatura”, do italiano. As duas palavras querem dizer carregar: no traço, claro. ✏️',
    'O formato GIF é de 1987. Seu criador dizia “jif”, quase ninguém obedece, e a briga já dura mais que muito casamento. 🔁',
  ],

  activities: [
    statements(
      't17',
      [
        'Uma charge bem desenhada se entende sem que o leitor saiba o que aconteceu.',
        false,
        'Quem se vira sem notícia é o cartum. A charge precisa dela, como as crianças de guarda-chuva.',
      ],
      [
        'O alvo de uma charge pode ser alguém que não aparece nela.',
        true,
        'Na sala que pinga, só se veem crianças. Quem deu o telhado por pronto ficou fora do quadro.',
      ],
      [
        'Uma charge pode perder a graça sem que ninguém lhe mude um traço.',
        true,
        'Basta que o leitor já não conheça o fato. O papel fica, e o contexto vai embora.',
      ],
      [
        'Uma pessoa inteligente e bem informada também tem viés de confirmação.',
        true,
        'Tem, e ainda acha ótimas razões para ele. Por isso a troca de envelopes é para todos.',
      ],
      [
        'A caricatura dá a uma pessoa defeitos que ela não tem.',
        false,
        'Ela aumenta um traço que já existia. Sem ele, ninguém reconheceria o dono.',
      ],
    ),
    complete(
      't17',
      ['O desenho de humor que se entende em qualquer época, sem a notícia, é o ___.', 'cartum'],
      ['Aceitar depressa o que combina com o que já pensamos é o ___ de confirmação.', 'viés'],
    ),
  ],

  quiz: {
    id: 'qt17',
    label: 'Charge, cartum e meme',
    questions: [
      {
        text: [
          figure('17-quiz-poco.svg', {
            alt: 'Um homem de terno e faixa no peito sorri e corta uma fita com uma tesoura enorme. Atrás da fita há uma placa, “Poço novo”, fincada na terra lisa, sem poço nenhum. Do outro lado, uma mulher e um menino esperam com baldes vazios.',
            caption: 'Charge desenhada para este livro.',
          }),
        ],
        q: 'O riso dessa charge atinge quem',
        right: ['inaugura a obra', 'Há fita, faixa e tesoura. Do poço, só a placa.'],
        wrong: [
          ['espera pela obra', 'Os baldes estão vazios, e isso não é defeito de quem os segura.'],
          ['constrói a obra', 'Ninguém construiu nada. Não há nem buraco de que se rir.'],
          ['paga a obra', 'São talvez os mesmos dos baldes. Já pagaram a tesoura.'],
          ['fiscaliza a obra', 'Faz falta, e não está no desenho. O sorriso está.'],
        ],
      },
      {
        text: [
          figure('17-quiz-cavalo.svg', {
            alt: 'Um grande cavalo de madeira, sobre rodas, está parado diante da porta de uma casa. No pescoço traz uma etiqueta: “Grátis”. Na barriga há uma janelinha, e dela espiam quatro olhos. À porta, uma pessoa abre os braços, feliz.',
            caption: 'Charge desenhada para este livro, sobre um aplicativo que não custa nada.',
          }),
        ],
        q: 'Para entender o perigo que a charge aponta, o leitor precisa se lembrar de',
        right: [
          'uma lenda antiga',
          'É o cavalo de Troia: o presente entrou na cidade com os soldados dentro.',
        ],
        wrong: [
          [
            'um ditado popular',
            '“A cavalo dado não se olham os dentes” combina com a etiqueta. Mas o perigo está na barriga.',
          ],
          [
            'uma brincadeira infantil',
            'As rodas lembram um brinquedo, e é por isso que a pessoa abre a porta.',
          ],
          [
            'um conto de fadas',
            'Neles também há presentes com veneno dentro. Este veio de uma guerra.',
          ],
          [
            'uma festa tradicional',
            'Muitas festas têm cavalo de madeira e gente dentro. Nenhuma cobra os seus dados.',
          ],
        ],
      },
      {
        text: [
          figure('17-quiz-pintor.svg', {
            alt: 'Um pintor de boina e bigode está diante de uma paisagem com montanhas, rio e um sol enorme. Na tela à sua frente, porém, ele pintou o próprio rosto, de boina e bigode.',
            caption: 'Cartum desenhado para este livro.',
          }),
        ],
        q: 'O cartum ri de quem se deixa levar pela',
        right: ['vaidade', 'Com um sol daquele tamanho pela frente, ele achou um assunto melhor.'],
        wrong: [
          ['solidão', 'Ele está sozinho, é verdade. Pela tela, não sente falta de ninguém.'],
          ['preguiça', 'O retrato tem até o bigode. Deu trabalho.'],
          ['pressa', 'Nada corre no desenho, nem o rio. Ele teve tempo de caprichar.'],
          ['distração', 'Um distraído erraria a montanha. Este não errou um fio do bigode.'],
        ],
      },
      {
        text: [
          'Editor, segue o rei, em três versões. Na primeira, costurei os bolsos dele, e ninguém riu: todo rei guarda dinheiro. Na segunda, havia um espelho em cada parede. Mando publicar a terceira. A boca ocupa metade do rosto, os dentes da coroa são de garfo, e ele assina uma lei em que a palavra “povo” já está mordida.',
          source('Bilhete de um caricaturista, escrito para este livro. O rei também é invenção.'),
        ],
        q: 'A caricatura que será publicada exagera, para criticar,',
        right: ['a gula do rei', 'Boca, garfo e mordida. Ele governa como quem se serve.'],
        wrong: [
          ['a avareza do rei', 'Era a dos bolsos costurados. Foi para a gaveta.'],
          ['a vaidade do rei', 'Os espelhos ficaram na segunda versão.'],
          [
            'a ignorância do rei',
            'Falta um pedaço de “povo”, mas não por erro de ortografia: há marca de dente.',
          ],
          ['a preguiça do rei', 'Ele até trabalha, com a caneta numa das mãos.'],
        ],
      },
      {
        text: [
          'Achei no baú uma charge de 1967. Um ministro mostra a um pescador o preço do peixe. O pescador responde: “É uma brasa, mora?”. O ministro eu reconheci pelo nariz. A notícia estava no verso do recorte, com o preço e tudo. Minha avó riu até pedir água. Eu fiquei procurando o fogão.',
          source('Relato escrito para este livro.'),
        ],
        q: 'O neto não achou graça porque lhe faltava conhecer',
        right: [
          'uma gíria da época',
          '“É uma brasa, mora?” queria dizer “é ótimo, entendeu?”. Ele foi atrás do fogo.',
        ],
        wrong: [
          [
            'uma notícia da época',
            'Costuma ser isso. Dessa vez, ela veio colada nas costas da charge.',
          ],
          ['um político da época', 'O nariz do ministro atravessou as décadas.'],
          ['um preço da época', 'Estava na notícia. Pela resposta do pescador, era salgado.'],
          [
            'um costume da época',
            'Pescar e reclamar do preço ainda se usam. O fogão foi engano dele.',
          ],
        ],
      },
      {
        text: [
          'A companhia de água cortou o fornecimento por dois dias, sem avisar. Chegaram ao jornal cinco charges:',
          list(
            'uma senhora lava o cabelo com refrigerante;',
            'um homem de crachá rega o jardim da companhia;',
            'um vendedor de galões dorme abraçado ao cofre;',
            'um turista pergunta se “seca” é prato típico;',
            'um encanador grita “alô?” dentro de um cano.',
          ),
          source('Caso inventado para este livro.'),
        ],
        q: 'O editor quer a charge que ri de quem tomou a decisão. Ele deve publicar a',
        right: ['do jardim', 'O crachá é da companhia. Para as flores dela, não faltou água.'],
        wrong: [
          ['do refrigerante', 'Ri de quem se virou como pôde, com o cabelo grudando.'],
          [
            'do cofre',
            'O vendedor lucrou, e a charge o belisca. Mas quem fechou a torneira foi outro.',
          ],
          ['do turista', 'Ri de quem chegou ontem e não tem culpa de nada.'],
          ['do cano', 'O encanador procura a água, como todo mundo.'],
        ],
      },
      {
        text: [
          'Na véspera da eleição da associação de moradores, Olímpio pôs no grupo um galo de óculos: “Eu, com UM xis no papel”. Embaixo, o mesmo galo, depenado: “Eu, com dois”. Alguém riu dos óculos, iguais aos de um candidato. No ano anterior, quarenta votos tinham sido anulados. Neste, três.',
          source('Caso inventado para este livro.'),
        ],
        q: 'Nesse grupo, o meme de Olímpio serviu para',
        right: [
          'ensinar uma regra',
          'Um xis vale, dois anulam. O galo explicou melhor do que o regulamento.',
        ],
        wrong: [
          [
            'convocar os eleitores',
            'Era véspera, e todo meme lembra a data. A diferença apareceu nos votos anulados.',
          ],
          [
            'ridicularizar um candidato',
            'Foi a leitura de quem viu os óculos. O galo estava falando do papel.',
          ],
          [
            'cobrar uma providência',
            'Os quarenta votos perdidos dariam uma boa cobrança. Ele não pede nada à associação.',
          ],
          ['festejar um resultado', 'O resultado ainda não existia. O galo é da véspera.'],
        ],
      },
      {
        text: [
          '**Hugo:** A prefeitura quer pintar as pedras do rio de azul, para a festa. Que acham?',
          '**Xênia:** Um horror. Edmundo, não foi o seu pai que teve a ideia?',
          '**Edmundo:** (*GIF: um gato olha pela janela, e a legenda diz “que lua!”*)',
          source('Conversa inventada para este livro.'),
        ],
        q: 'O GIF de Edmundo é um modo de',
        right: [
          'fugir do assunto',
          'Entre o pai e os amigos, ele escolheu a lua. Também é uma resposta.',
        ],
        wrong: [
          ['apoiar a ideia', 'O pai gostaria. O gato, porém, olha para outro lado.'],
          ['criticar a ideia', 'Talvez ele pense como Xênia. Não é o que a lua diz.'],
          ['festejar a data', 'A lua combina com a festa. Só que a pergunta era sobre as pedras.'],
          ['pedir mais detalhes', 'Quem quer detalhes pergunta. O gato está de costas.'],
        ],
      },
      {
        text: [
          list(
            '**Segunda:** Charge contra o nosso bloco. Fui ver a notícia: verdadeira. Doeu.',
            '**Terça:** Charge contra o bloco rival. Não achei a notícia e não mandei.',
            '**Quarta:** Charge contra os dois. Eu estava lá e vi. Mandei.',
            '**Quinta:** Charge a nosso favor, do meu primo. A data estava errada. Avisei.',
            '**Sexta:** Charge contra o rival. A notícia eu procuro amanhã. Mandei a nove grupos.',
          ),
          source('Diário de um folião, escrito para este livro.'),
        ],
        q: 'Em que dia o autor do diário cedeu ao viés de confirmação?',
        right: [
          'Na sexta',
          'A piada combinava com o que ele queria, e a conferência ficou para depois.',
        ],
        wrong: [
          ['Na segunda', 'Ele conferiu a que o feria e aceitou que era verdade.'],
          ['Na terça', 'Teria sido fácil mandar. Sem notícia, ele guardou.'],
          ['Na quarta', 'Mandou depressa, mas tinha visto o fato.'],
          ['Na quinta', 'Era do primo e a favor dele. Mesmo assim, achou o erro.'],
        ],
      },
      {
        q: 'Uma galinha atravessa a rua, chega e, no mesmo instante, está de novo do lado de cá. Isso se repete enquanto houver quem olhe. Trata-se de',
        right: ['um GIF', 'São poucos segundos que recomeçam sozinhos. A galinha não se cansa.'],
        wrong: [
          [
            'um cartum',
            'Também dispensaria notícia. Mas, no papel, a galinha atravessa uma vez só.',
          ],
          ['uma charge', 'Seria preciso um fato recente, como uma lei contra galinhas.'],
          [
            'uma caricatura',
            'Exageraria um traço de alguém conhecido. Desta galinha, ninguém sabe o nome.',
          ],
          [
            'uma sátira',
            'Ela miraria em quem tem poder. A galinha não manda nem na própria volta.',
          ],
        ],
      },
    ],
  },
} satisfies Section;
