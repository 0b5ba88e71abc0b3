/*
 * Assembles a topic on how readers complete what a text leaves open, and exports it ready-made by
 * default. A short invented page is read aloud by the characters, and their rival guesses become
 * the example behind the theory, the true-or-false claims, the matching pairs and the open
 * questions. The quiz then applies the same test to new miniature stories: an interpretation may
 * fill a gap but may not contradict a line. Wording therefore carries the logic here, since an
 * edit to a story can make a wrong option defensible or remove the evidence for the right one.
 */
import { figure, heading, source, table, topic } from '#book/write.ts';
import { complete, pairs, reread, statements } from './pieces.ts';

/**
 * The figure's alt text and caption repeat the reading: closed gate, house and chapel match the
 * three guesses about the walkers, so picture, alt text and story must change together. Under
 * right goes the option to choose, which need not be a true reading. In the question on the gilded
 * plate it is the one the story refutes, because she unplugs the doorbell, while the four under
 * wrong all fit the story. In the café table two readers reach "É ruim" with evidence from the
 * page or from the author's life, and only the full cup counts as support.
 */
export default topic({
  id: 't11',
  title: 'Cada um leu um livro',
  skills: ['EM13LP46'],

  reading: [
    'Às quatro da tarde, o céu desabou sobre Cruzeiro do Sul. Às quatro e dez, a copiadora suspirou e se apagou, com meio jornal na barriga. Sair, ninguém podia. Elói se abaixou e puxou o livro sem capa que calçava a mesa. Narciso segurou a mesa com o joelho, e assim ficou por duas horas.',
    'Elói abriu em qualquer lugar e leu:',
    '“Andavam desde cedo. O cachorro ia na frente e parava para esperar. Na curva, a mulher olhou para trás. O homem, não. O menino perguntou se faltava muito. O cachorro se sentou.”',
    source('Escrito para este livro, no lugar da página que Elói leu. Aquela existe, e é melhor.'),
    '“Mandaram essa gente embora”, disse Hortência. Para Abigail, iam visitar alguém. Para Narciso, a um enterro. Dona Ercília pensava no cachorro: “Esse aí já sabe que é longe”.',
    figure('11-caminho.svg', {
      alt: 'Embaixo, uma mulher, um homem e um menino andam por um caminho, com um cachorro à frente. Em cima, três balões de pensamento: o de Hortência tem uma porteira fechada; o de Abigail, uma casa com fumaça na chaminé; o de Narciso, uma capela.',
      caption: 'O que está no caminho veio da página. O que está nos balões, de quem ouviu.',
    }),

    heading('Os vazios do texto'),
    'A mulher olhou para trás. O que viu, a página não diz. O alemão Wolfgang Iser chamou esses silêncios de **vazios**, e é neles que o leitor trabalha. A notícia do Tema 05 corria a tapá-los: quem, onde, por quê. A literatura deixa alguns abertos e puxa uma cadeira.',
    'Ninguém se senta de mãos vazias. Cada um traz o que já leu, o que viveu e o que espera de um livro. Hans Robert Jauss, colega de Iser na Universidade de Constança, deu a isso o nome de **horizonte de expectativa**. Entre os anos 1960 e 1970, os dois mudaram a pergunta. Em vez de “o que o autor quis dizer?”, “o que acontece quando alguém lê?”. É a **estética da recepção**.',

    heading('Vale tudo?'),
    'Elói, que tinha lido em voz alta, jurou que o menino ia a cavalo. “Quem te contou?”, perguntou Hortência. Voltaram à página. Não havia cavalo.',
    'Uma **interpretação** completa o que o texto cala e respeita o que ele diz. Na redação, a fonte é quem viu. Aqui, a fonte é a linha.',
    'Às seis, a chuva parou. Ninguém se levantou: faltava saber se o cachorro chegava. Foi a primeira reunião do clube Perna da Mesa.',
  ],

  activities: [
    reread('t11', ['t11', 'Os vazios do texto'], ['t11', 'Vale tudo?'], ['t5', 'O lide']),
    statements(
      't11',
      [
        'Duas pessoas podem discordar sobre um conto e ter, as duas, apoio no texto.',
        true,
        'Porteira e capela cabem na mesma curva. A página só diz que a mulher olhou para trás.',
      ],
      [
        'Quem começa um livro sem esperar nada dele faz uma leitura mais justa.',
        false,
        'Esse leitor ainda não nasceu. Até “nunca ouvi falar” já é uma expectativa, e das desconfiadas.',
      ],
      [
        'Para preencher um vazio do texto, o caminho mais seguro é perguntar ao autor.',
        false,
        'Ele pode contar o que quis fazer. O que a página permite, é ela que responde.',
      ],
      [
        'O horizonte de expectativa de uma pessoa se forma na infância e a acompanha pela vida.',
        false,
        'Ele anda com ela. Cada livro, cada viagem e cada susto o empurram um pouco.',
      ],
      [
        'Numa roda de leitura, a interpretação com mais votos é a mais bem apoiada.',
        false,
        'Dez pessoas podem gostar muito de um cavalo que não está na página.',
      ],
    ),
    pairs(
      't11',
      ['Vazio', 'O que a página cala'],
      ['Horizonte de expectativa', 'O que se traz de casa'],
      ['Interpretação', 'Completa sem desmentir'],
      ['Estética da recepção', 'Estuda o encontro com quem lê'],
    ),
    complete(
      't11',
      ['Aquilo que o texto cala e o leitor completa é, para Iser, um ___.', 'vazio'],
      [
        'O que alguém espera de um livro antes de abri-lo forma o seu ___ de expectativa.',
        'horizonte',
      ],
    ),
  ],

  questions: [
    {
      ask: 'O que a mulher viu ao olhar para trás? Escreva duas respostas que a página aceite e uma que ela recuse.',
      hint: 'Com a frase “Ele guardou o bolo e apagou uma das velas”, Cândida aceitou “Alguém não veio à festa” e “Ele queria guardar um pedaço de luz”. Recusou “Comeram o bolo todo”. Para achar a recusada, ponha o dedo numa palavra da página e escreva o contrário dela.',
    },
    {
      ask: 'Diga a duas pessoas o título de um livro que não existe: “A última balsa”. Que história cada uma espera? De onde veio a diferença?',
      hint: 'Com “O vizinho de cima”, Moacyr esperou um crime, e a avó dele, um santo. Ele via filmes de suspense; ela rezava. Anote primeiro as palavras exatas de cada pessoa. Depois pergunte: “O que fez você pensar nisso?”. O horizonte costuma aparecer na segunda resposta.',
    },
  ],

  quiz: {
    id: 'qzT11',
    label: 'O papel do leitor',
    questions: [
      {
        text: [
          'Germano deixou um bilhete na mesa: “Belém. Volto no dia 9”. Levou a mala do irmão, duas camisas e o único espelho da casa.',
          '**Ilza:** O espelho! Vai se casar, e o irmão nem sabe que emprestou a mala.',
          '**Máximo:** Casar com duas camisas? Vai vender o espelho. Bilhete curto é de quem está devendo.',
          source('Conto e comentários escritos para este livro.'),
        ],
        q: 'Os dois leitores completaram de modos diferentes',
        right: [
          'o motivo da viagem',
          'Casamento ou dívida: o conto mostra o espelho e não diz para quê.',
        ],
        wrong: [
          ['o destino da viagem', 'Belém está no bilhete, e nenhum dos dois discute com ele.'],
          ['o dono da mala', 'É do irmão. Ilza só acrescenta que ele não foi avisado.'],
          ['o dia da volta', 'Dia 9, por escrito. Se ele cumpre, é outra história.'],
          ['o autor do bilhete', 'Máximo repara no tamanho do bilhete. Quem escreveu foi Germano.'],
        ],
      },
      {
        text: [
          'Cândida tirou do armário o prato de borda dourada, o último de doze. Alisou o vestido preto, sentou-se devagar e serviu-se de feijão. Depois se levantou, deu duas voltas na chave e tirou a campainha da tomada. O feijão estava ótimo.',
          source('Conto escrito para este livro.'),
        ],
        q: 'Quatro destas leituras cabem no conto. Qual delas ele desmente?',
        right: [
          'Cândida espera alguém',
          'Quem espera visita não desliga a campainha. Esse vazio, o texto fechou à chave.',
        ],
        wrong: [
          ['Cândida já foi rica', 'Um dia houve doze pratos dourados. Não é prova, mas combina.'],
          [
            'Cândida está de luto',
            'O vestido preto permite. Também permite que ela goste de preto.',
          ],
          ['Cândida é idosa', 'Ela se senta devagar. Pode ser a idade, ou o vestido.'],
          [
            'Cândida mora sozinha',
            'Há um prato só na mesa. O conto não garante, e também não nega.',
          ],
        ],
      },
      {
        text: [
          'Devolvo o romance. O noivo foge na página 10, há um tiro na 40 e, da 60 em diante, dormi de luz acesa, não nego. Muito bem escrito. Mas fechei o livro igualzinho a como o abri: preguiçoso, brigado com meu cunhado e sem saber se é a mim que cabe pedir desculpas. Para que serve, então, um romance?',
          source('Bilhete deixado numa biblioteca, escrito para este livro.'),
        ],
        q: 'Esse leitor abriu o romance à espera de',
        right: [
          'uma lição de vida',
          'O que lhe faltou foi sair do livro melhor do que entrou, e de bem com o cunhado.',
        ],
        wrong: [
          ['um crime a resolver', 'O tiro veio na página 40. Ele registra e segue adiante.'],
          [
            'uma história de amor',
            'Um noivo fugiu logo no começo, e não é disso que ele se queixa.',
          ],
          ['uma noite de susto', 'Essa ele teve, de luz acesa. E devolveu o livro assim mesmo.'],
          ['um retrato da época', 'Nada no bilhete fala do tempo em que a história se passa.'],
        ],
      },
      {
        text: [
          '**3 de maio.** Aos quinze anos, li este livro torcendo pelo menino que foge com o circo. Ontem, em Recife, ainda de crachá, peguei o mesmo exemplar, que minha avó me deixou. O menino continua corajoso. Só que na página 30 há uma mulher no cais, chamando por ele. São duas linhas, e nem nome ela tem. Como foi que não a ouvi? Fui até o quarto ao lado e ajeitei um cobertor que estava no lugar.',
          source('Diário escrito para este livro.'),
        ],
        q: 'Entre a primeira leitura e a segunda, o que mais mudou essa leitora foi',
        right: [
          'um filho',
          'Agora ela lê do cais. O cobertor no quarto ao lado explica por que a mulher ganhou voz.',
        ],
        wrong: [
          ['uma perda', 'A avó lhe deixou o livro. Mas quem ela passou a ouvir foi uma mãe.'],
          ['uma viagem', 'Recife é onde ela está, e não o que a fez parar na página 30.'],
          ['um emprego', 'O crachá conta que ela trabalha. O cobertor conta o resto.'],
          ['uma briga', 'O menino foge de casa, e ela continua a gostar dele.'],
        ],
      },
      {
        text: [
          '*Noites de Veneza* tem um punhal na capa e mora na estante das viagens. O autor só escreveu dramas. Máximo, do dominó, leu-o no ônibus e perdeu três vezes o ponto, de tanto rir. Durval pediu o livro emprestado e começou na mesma noite. O primeiro capítulo é um enterro. Durval já sorria, preparando-se.',
          source('Caso e livro inventados.'),
        ],
        q: 'A expectativa com que Durval lê esse enterro foi formada',
        right: [
          'pelo amigo',
          'Ele espera pela piada por causa das gargalhadas de Máximo. Um enterro não costuma prometer nenhuma.',
        ],
        wrong: [
          ['pela capa', 'Com um punhal na cabeça, ele procuraria um assassino entre os parentes.'],
          ['pelo título', 'Veneza à noite faria esperar gôndolas, e talvez um beijo.'],
          ['pelo autor', 'A fama dele prepararia um lenço.'],
          ['pela estante', 'Ali ele esperaria mapas e hotéis.'],
        ],
      },
      {
        text: [
          'No primeiro dia de inverno, ele amarrou o barco, atravessou a praia, armou a rede entre duas árvores e comeu um punhado de farinha.',
          '— Nessa rede, coitado, ele amanhece ensopado — disse Flora, de Cruzeiro do Sul.',
          '— Nessa rede ele amanhece gelado — disse a prima, de Porto Alegre.',
          source('Conto e conversa escritos para este livro.'),
        ],
        q: 'Que palavra do conto cada leitora preencheu com a sua terra?',
        right: [
          'Inverno',
          'Para Flora, são os meses de chuva. Para a prima, os de frio. O conto não escolheu.',
        ],
        wrong: [
          ['Praia', 'Uma pode ter visto rio, e a outra, mar. Mas nenhuma das falas trata disso.'],
          ['Rede', 'As duas viram a mesma, de dormir, e tiveram pena de quem estava nela.'],
          ['Farinha', 'Talvez não seja a mesma nos dois lugares. Ninguém falou do jantar.'],
          ['Barco', 'Ficou amarrado, e fora da conversa.'],
        ],
      },
      {
        text: [
          '“O carteiro entregou a carta e esperou. Ela leu de pé, dobrou o papel em quatro e serviu café para os dois. A xícara dela continuou cheia.”',
          table(
            ['No clube', 'O que disse'],
            ['Cândida', 'Carta é sempre notícia ruim. Lá em casa foi.'],
            ['Dorinha', 'Tomara que seja boa. Gostei dela.'],
            ['Germano', 'É ruim. Ela não conseguiu beber.'],
            ['Moacyr', 'O autor era um homem triste. É ruim.'],
            ['Verônica', 'É de amor. Vi um filme com carteiro, e era.'],
          ),
          source('Conto e falas inventados.'),
        ],
        q: 'Quem apoiou a sua leitura numa passagem do conto?',
        right: [
          'Germano',
          'Ele apontou a xícara cheia. Pode-se discordar dele, e também será com a xícara.',
        ],
        wrong: [
          ['Cândida', 'A prova dela está em casa, e não na página.'],
          ['Dorinha', 'É um desejo, e dos bons. Nenhuma linha o sustenta ainda.'],
          ['Moacyr', 'Chegou à mesma conclusão de Germano pela vida do autor.'],
          ['Verônica', 'O carteiro é do conto. O amor veio do filme.'],
        ],
      },
      {
        text: [
          '**Na notícia:** A maestrina Dorinha Sá reencontrou ontem, no aeroporto, o irmão Moacyr, de 63 anos, que veio para a estreia dela.',
          '**No conto:** No aeroporto, a maestrina procurava um menino. Um senhor de sessenta e três anos fez para ela a careta que a mãe proibia à mesa. “Não perco a sua estreia”, disse ele.',
          source('Textos inventados.'),
        ],
        q: 'Que informação da notícia o conto deixa para o leitor descobrir?',
        right: [
          'O parentesco dos dois',
          'Uma careta, uma mesa e uma mãe. “Irmão” é a palavra que falta, e que você pôs ali.',
        ],
        wrong: [
          ['A profissão dela', '“Maestrina” está nos dois textos.'],
          ['A idade dele', 'Na notícia é um número. No conto, vem por extenso.'],
          ['O motivo da vinda', 'Ele mesmo diz: não perderia a estreia.'],
          ['O lugar do encontro', 'É a primeira coisa que o conto informa.'],
        ],
      },
      {
        text: [
          'Prima, no conto o marido diz à visita: “Demore o quanto quiser”. Achei-o um doce. Ilza contou que o autor nunca se casou; anotei. Votamos: seis a um, e o um era eu, com muito gosto. Aí Vando, que estava rouco, leu de novo a frase, quase sem mexer a boca. Senti frio na nuca. Aquele homem não estava convidando ninguém. Da sua Romana.',
          source('Carta escrita para este livro.'),
        ],
        q: 'O que fez Romana mudar de leitura?',
        right: [
          'O tom de uma voz',
          'As palavras eram as mesmas. Dita assim, a gentileza virou ameaça.',
        ],
        wrong: [
          ['O voto da maioria', 'Seis a um, e ela continuou contente do lado do um.'],
          ['Um dado sobre o autor', 'Ela anotou, e o marido continuou um doce.'],
          ['Uma palavra que não tinha visto', 'Ela já conhecia a frase inteira, de cor.'],
          ['Uma lembrança de família', 'A prima recebe a carta, e não entra na história.'],
        ],
      },
      {
        text: [
          '“Gente, é a Flora. No fim do capítulo três, ele compra duas passagens. No começo do quatro, já está no barco, sozinho, e come os dois sanduíches. Entre uma página e outra, alguém não veio! Passei o dia arrumando gente para aquele banco. Já sentei ali a noiva, o sócio e um cachorro.”',
          source('Mensagem de voz inventada.'),
        ],
        q: 'Na mensagem, Flora descreve o seu encontro com',
        right: [
          'um vazio do texto',
          'Alguém não embarcou, e o livro não diz quem. O banco é do leitor.',
        ],
        wrong: [
          [
            'um horizonte de expectativa',
            'É o que ela trazia antes de abrir o livro. O banco ela achou lá dentro.',
          ],
          ['um boato', 'Ela inventa passageiros, mas avisa que foi ela quem os sentou.'],
          ['uma paráfrase', 'Seria recontar o capítulo com outras palavras.'],
          [
            'um viés de confirmação',
            'Ela não defende uma ideia só. Já está no terceiro passageiro.',
          ],
        ],
      },
    ],
  },
});
