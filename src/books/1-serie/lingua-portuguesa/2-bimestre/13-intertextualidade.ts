/*
 * Builds a Portuguese lesson on intertextuality as one nested literal handed to topic(), whose
 * result is the default export. The helper calls inside the literal run first, while the module
 * loads, so topic() receives their results in place, mixed with plain strings that carry ** and *
 * emphasis marks. The reading defines the modes of borrowing from another text, and the sorting
 * activity, open questions and quiz then use those terms. Wording is therefore shared between
 * sections: renaming a mode such as Paráfrase in the table also affects a zone label, quiz options
 * and the explanations attached to them.
 */
import { figure, heading, sortZones, source, table, topic, verse } from '#book/write.ts';

/**
 * The quiz key has nine letters for nine questions, all within A to E, matching one right and four
 * wrong options per question, so adding or removing a question means changing the key too. Options
 * are pairs of answer and explanation. In the last question, which asks for the INCORRETA
 * statement, `right` holds the false claim “Os dois soam firmes”, because it means the option to
 * pick, not a true sentence. That question also quotes the two stanzas from the reading, so edits
 * there must be mirrored. The code EM13LP50 appears both in `skills` and in the closing prose.
 */
export default topic({
  id: 'c13',
  title: 'Intertextualidade',
  skills: ['EM13LP50'],

  reading: [
    'No muro da escola, alguém escreveu: “Quem com ferro fere não sabe passar roupa.” Você só ri porque ouve, por baixo dessa frase, o velho provérbio. Um texto dentro do outro: isso é **intertextualidade**.',
    figure('13-dois-ferros.svg', {
      alt: 'De “Quem com ferro fere” saem dois finais. O do provérbio, “com ferro será ferido”, tem ao lado uma espada. O do muro, “não sabe passar roupa”, um ferro de passar.',
      caption: 'O começo é o mesmo. O ferro, não.',
    }),
    'Nos anos 1960, a estudiosa Julia Kristeva comparou todo texto a um mosaico de citações. Ninguém escreve do zero. Ser original é arrumar de um jeito novo os cacos recebidos, e o leitor que não conhece o caco perde parte do desenho.',

    heading('Modos de conversar com outro texto'),
    table(
      ['Modo', 'O que faz'],
      ['**Citação**', 'Reproduz as palavras e mostra que são de outro'],
      ['**Alusão**', 'Acena de passagem, sem explicar, e confia no leitor'],
      ['**Paráfrase**', 'Rediz com outras palavras, mantendo o sentido'],
      ['**Paródia**', 'Imita torcendo o sentido, para rir ou criticar'],
      ['**Pastiche**', 'Imita um estilo sem zombar dele, muitas vezes em homenagem'],
    ),
    'Uma citação posta sozinha antes do texto, para dar o tom da leitura, é uma **epígrafe**. Ela não se confunde com a **dedicatória**, que oferece a obra a alguém, nem com o **prefácio**, que a apresenta.',
    'A *Canção do exílio*, de Gonçalves Dias, escrita em 1843, é campeã de retomadas. Há versos dela até no Hino Nacional. Se encontrar o *Canto de regresso à pátria* (1925), de Oswald de Andrade, veja que palavra ele pôs no lugar de “palmeiras” e que história do Brasil entra com ela. Depois procure a *Nova canção do exílio* (1945), de Drummond, e repare em quanto ele cortou.',

    heading('Conversas através dos séculos'),
    'Nem sempre um autor leu o outro. Dois textos podem partilhar o **tema**, a **forma** (como o soneto), uma **personagem**, uma **imagem** ou a **intenção**. O amor que não se alcança está nas cantigas dos trovadores medievais, em sonetos da colônia e em muito rap romântico: é um diálogo **temático**. Gregório de Matos e um meme político têm a mesma intenção, rebaixar o poderoso pelo riso, e ambos correm de mão em mão, muitas vezes sem assinatura. Quando o que se retoma é um modo de pensar, e não um texto, fala-se em **interdiscursividade**.',

    heading('O mesmo recurso, outro efeito'),
    'Compare estas duas estrofes, escritas para este livro:',
    '**À maneira barroca**',
    verse('Passa a flor, passa a festa, passa o dia,', 'passa quem ontem mesmo aqui sorria.'),
    '**À maneira do rap**',
    verse('Eu fico na quebrada, eu fico de pé,', 'eu fico, e ninguém me diz como é que é.'),
    'As duas usam **repetição**. Na primeira, ela soa como um relógio e traz angústia. Na segunda, é um pé batendo no chão: firmeza. Em outros textos, pode embalar, imitar a monotonia ou fazer rir. Comparar obras, como pede a habilidade EM13LP50, é achar o que têm em comum e explicar a diferença pela época e pela intenção de cada uma. Não é dar medalha.',
  ],

  activities: [
    sortZones('c13', {
      title: 'O que fizeram com o ditado?',
      instruction:
        'Os originais são “Quem ri por último ri melhor” e “A pressa é inimiga da perfeição”.',
      zones: [
        {
          emoji: '💬',
          label: 'Citação',
          items: [
            'Vovó diz: “Quem ri por último ri melhor”.',
            'Lê-se: “A pressa é inimiga da perfeição”.',
          ],
        },
        {
          emoji: '🔁',
          label: 'Paráfrase',
          items: ['A vitória que conta é a do final.', 'Trabalho corrido sai malfeito.'],
        },
        {
          emoji: '🙃',
          label: 'Paródia',
          items: ['Quem ri por último não entendeu.', 'A pressa é inimiga da refeição.'],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escolha um provérbio e escreva uma paráfrase e uma paródia dele.',
      hint: 'Na paráfrase, imagine que está explicando o ditado a um estrangeiro. Na paródia, conserve o começo e o ritmo, para que todos o reconheçam, e puxe o tapete só nas últimas palavras.',
    },
    {
      ask: 'Que verso de canção ou frase de família serviria de epígrafe para a história da sua vida? Por quê?',
      hint: 'Procure uma frase curta que você já repetiu em mais de uma ocasião importante. Anote de quem ela é. Depois explique o que o leitor passaria a esperar da sua história ao dar com ela na primeira página.',
    },
  ],

  quiz: {
    id: 'q13',
    key: 'CEADBEACD',
    questions: [
      {
        text: [
          'Filho, quando você chegar, o Trovão não vai estar no terreiro. Ele já andava devagar, você viu, e hoje cedo fechou os olhos perto do fogão. Lembra da moça que furou o dedo na roca e dormiu cem anos, com o castelo todo em volta? Pois pus nele a coberta azul e deixei que as roseiras tomassem conta. Tem peixe na panela. Seu pai chega às seis. Um beijo da mãe.',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'Todo texto se faz também com pedaços de outros. No bilhete, o conto da moça adormecida serve para',
        right: [
          'suavizar uma notícia dolorosa',
          'O cachorro morreu, e a mãe diz isso com a história de um sono. Quem não conhece o conto perde o carinho da frase.',
        ],
        wrong: [
          [
            'recordar uma leitura da infância',
            'O “lembra” vai buscar essa leitura, mas ela é o meio, e não o fim do bilhete.',
          ],
          [
            'prometer a volta de quem partiu',
            'No conto a moça acorda. Aqui a mãe fica no sono e nas roseiras, sem prometer nada.',
          ],
          [
            'dar graça a uma tarefa da casa',
            'O peixe e o fogão aparecem sem nenhum conto de fadas por perto.',
          ],
          [
            'alertar para um perigo doméstico',
            'A roca fere a moça da história; ao cachorro, foi a idade que levou.',
          ],
        ],
      },
      {
        q: 'A turma canta a melodia de uma cantiga de ninar com nova letra: “Dorme, prefeito, que a obra vai parar.” Que relação há com o original?',
        right: ['Paródia', 'O acalanto foi torcido para virar crítica.'],
        wrong: [
          ['Pastiche', 'O pastiche imita sem virar o sentido do avesso.'],
          ['Citação', 'As palavras foram alteradas.'],
          ['Paráfrase', 'O sentido da cantiga não foi mantido.'],
          ['Epígrafe', 'O trecho não está abrindo outro texto.'],
        ],
      },
      {
        text: [
          '**Versos à maneira do século XVII**',
          verse(
            'Mandou calçar a rua o governante,',
            'que o seu cavalo a lama não tolera;',
            'o povo, que tem casco e vai adiante,',
            'que atole na ladeira, que ele espera.',
          ),
          '**Meme de hoje**',
          'Na foto, um vereador corta a fita de um bebedouro seco. Na legenda: “Obra inaugurada! A água foi convidada e mandou um abraço.”',
          source('Textos escritos para este livro.'),
        ],
        q: 'Três séculos separam os dois textos. O que os aproxima é',
        right: [
          'o riso usado contra quem manda',
          'Como na sátira de Gregório de Matos, o poderoso é rebaixado pela graça. A intenção é a mesma; o meio mudou.',
        ],
        wrong: [
          [
            'a forma fixa, com medida e rima',
            'Ela existe nos versos, e a legenda do meme é prosa.',
          ],
          [
            'a figura de um mesmo governante',
            'Os dois mandam, mas um é governante da colônia, e o outro, vereador.',
          ],
          [
            'o conselho dado a quem obedece',
            '“Que atole” parece uma ordem ao povo. É ironia: quem fala está do lado dele.',
          ],
          [
            'a queixa contra a própria sorte',
            'A lama e a sede incomodam, só que a culpa recai sobre alguém, e não sobre o destino.',
          ],
        ],
      },
      {
        text: [
          '**À maneira barroca**',
          verse('Cai a folha, cai a torre, cai o rei,', 'e eu, que hoje aqui canto, cairei.'),
          '**Canção de uma operária**',
          verse(
            'Falta a ponte, falta a praça,',
            'falta a ponte, falta a praça,',
            'o apito chama, a hora passa,',
            'falta a ponte, falta a praça,',
            'e o portão fecha às seis.',
          ),
          source('Versos escritos para este livro.'),
        ],
        q: 'Na primeira estrofe, a repetição traz a angústia da morte. Na segunda, ela',
        right: [
          'aumenta o medo de chegar atrasada',
          'O caminho volta a cada verso, como se não encurtasse, e o portão vai fechar. O recurso é o mesmo; o que se teme é outro.',
        ],
        wrong: [
          [
            'imita a monotonia de um serviço',
            'Versos iguais lembram gestos iguais, mas a operária ainda está na rua.',
          ],
          [
            'embala o descanso de quem canta',
            'O ritmo parece o de um acalanto. A hora que passa, porém, não deixa ninguém sossegar.',
          ],
          [
            'celebra o orgulho do trabalho feito',
            'Muitas canções de operários fazem isso; nesta, o serviço nem começou.',
          ],
          [
            'convida as colegas a uma greve',
            'Quem chama é o apito da fábrica, e chama para entrar.',
          ],
        ],
      },
      {
        text: [
          '“Os dois filhotes tinham medo do vento. Um saltou do ninho enquanto a mãe dormia.”',
          '*(Dito de barqueiros)*',
          '**Capítulo 1**',
          'Já era noite quando Célia amarrou a canoa. Trazia uma mala, duas redes e o papel da terra, escondido na blusa. A luz da cozinha estava acesa. Alguém lá dentro cantava, e ela ficou ouvindo, com um pé no barranco e o outro na água.',
          source('Página de um romance imaginado para este livro. O dito também é inventado.'),
        ],
        q: 'A epígrafe, posta antes do capítulo, prepara o leitor para uma história sobre',
        right: [
          'a coragem de quem foge de casa',
          'O filhote que salta teme o vento como o outro, e vai assim mesmo. Com ele na cabeça, o leitor olha de outro jeito para a mala de Célia.',
        ],
        wrong: [
          [
            'o peso de quem guarda um segredo',
            'O papel na blusa promete um segredo, mas está no capítulo, e não na epígrafe.',
          ],
          [
            'a disputa por um pedaço de terra',
            'O papel pode levar a isso mais adiante. O dito não fala de posse nem de briga.',
          ],
          [
            'o perigo de navegar no escuro',
            'Há noite, canoa e até vento. No dito, porém, o vento é o medo que um dos dois enfrenta.',
          ],
          ['a amizade entre dois barqueiros', 'Eles são os donos do dito, e não o assunto dele.'],
        ],
      },
      {
        text: [
          '**Cantiga, à maneira medieval**',
          verse('Senhora, morro por vos bem querer,', 'e vós nem me quereis olhar nem ver.'),
          '**Soneto, à maneira da colônia**',
          verse(
            'Segui Lucinda, e foi Lucinda vento:',
            'mais perto eu vinha, e mais se me afastava.',
          ),
          '**Rap de hoje**',
          verse('Mandei três áudios, ela ouviu nenhum.', 'No prédio dela eu sou só mais um.'),
          source('Versos escritos para este livro.'),
        ],
        q: 'O que faz os três trechos conversarem através dos séculos é',
        right: [
          'o amor que não é correspondido',
          'A senhora não olha, Lucinda foge, o áudio fica sem resposta. É um diálogo temático.',
        ],
        wrong: [
          [
            'a mulher a quem eles se dirigem',
            'Há uma mulher em cada trecho, e nada indica que seja a mesma personagem.',
          ],
          [
            'o soneto como forma escolhida',
            'Essa é a forma do segundo; os outros são cantiga e rap.',
          ],
          [
            'a citação de um verso mais antigo',
            'A situação se repete, mas nenhum deles reproduz palavras do outro.',
          ],
          [
            'a queixa contra a vida na cidade',
            'O prédio é o cenário do rap, e a queixa é contra o silêncio dela.',
          ],
        ],
      },
      {
        q: 'Qual destas frases faz uma alusão a outra história?',
        right: [
          'Explicou o atraso, e o nariz até cresceu.',
          'Acena para Pinóquio sem dizer o nome dele e confia que o leitor o reconheça.',
        ],
        wrong: [
          [
            'Explicou o atraso com uma mentira cabeluda.',
            '“Cabeluda” é expressão da língua, sem história por trás.',
          ],
          [
            'Quem espera sempre cansa.',
            'O sentido do provérbio foi torcido para fazer rir: paródia.',
          ],
          [
            'Vovó avisa: “Quem espera sempre alcança.”',
            'As palavras são reproduzidas e atribuídas: citação direta.',
          ],
          [
            'Quem tem paciência acaba recompensado.',
            'Diz o mesmo que o provérbio, com outras palavras: paráfrase.',
          ],
        ],
      },
      {
        text: [
          'Na faixa que fecha o disco, a funkeira Jacira do Beco desacelera a batida, chama um cavaquinho e chora uma separação em versos compridos, com “luar” e “desventura”, como se fazia nos sambas dos anos 1950. A letra é toda dela. No show, ela agradece aos discos da avó, que ouviu a gravação na sala, dançou devagar e perguntou quem era aquele cantor do seu tempo.',
          source('Resenha escrita para este livro. A cantora é inventada.'),
        ],
        q: 'A faixa é um pastiche, e não uma paródia, porque a cantora',
        right: [
          'imita um estilo sem caçoar dele',
          'O samba antigo volta no ritmo e no vocabulário, por gosto. Se a “desventura” virasse piada, seria paródia.',
        ],
        wrong: [
          [
            'mistura dois ritmos na mesma canção',
            'A mistura está lá, mas uma paródia também poderia tê-la.',
          ],
          [
            'revela de onde tirou a inspiração',
            'É um gesto bonito, e quem faz paródia pode fazê-lo do mesmo modo.',
          ],
          [
            'conserva a letra de um samba conhecido',
            'Isso seria regravação ou citação, e a letra é nova.',
          ],
          [
            'conta uma história de separação',
            'O assunto não decide: há paródias e pastiches de qualquer tema.',
          ],
        ],
      },
      {
        q: 'Compare “Passa a flor, passa a festa, passa o dia” com “Eu fico na quebrada, eu fico de pé”. Qual afirmação é INCORRETA?',
        right: [
          'Os dois soam firmes',
          'Esta é a falsa: o recurso é o mesmo, mas o primeiro verso transmite angústia.',
        ],
        wrong: [
          ['Os dois repetem um verbo', 'Não é essa a falsa: “passa” volta num, “fico” no outro.'],
          ['Só um fala de perda', 'Só no primeiro as coisas se vão. Procure a afirmação que erra.'],
          ['Os dois usam o presente', 'Não há o que corrigir aqui: os verbos estão nesse tempo.'],
          [
            'Só um diz “eu”',
            'A pergunta quer a falsa, e a primeira pessoa aparece mesmo apenas no segundo.',
          ],
        ],
      },
    ],
  },
});
