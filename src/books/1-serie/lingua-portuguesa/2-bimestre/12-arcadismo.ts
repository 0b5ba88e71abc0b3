/*
 * Defines the chapter on Arcadismo and the Inconfidência Mineira, again as static content given to
 * topic(). It moves from the movement's ideals to its poets and then to the conspiracy several of
 * them joined, and the quiz follows that same span, from style to the fates of the accused. The
 * Latin mottoes introduced in the first table act as shared vocabulary: the activity pairs them
 * with everyday sentences, and quiz explanations call on them by name. Both table and verse appear
 * inside quiz text as well as in the reading, so a question can rest on figures or on stanzas.
 */
import { figure, heading, match, source, table, topic, verse } from '#book/write.ts';

/**
 * The derrama question depends on arithmetic. Its table gives a quota of 100 arrobas and
 * deliveries of 50, 45 and 40, so the shortfalls are 50, 55 and 60, the numbers quoted in the
 * right answer; together they make 165. A wrong option also cites the fall from 50 to 40, so
 * changing a cell means revising both explanations. The letter about the market stall draws its
 * five options from the five mottoes, in plain Portuguese, with aurea mediocritas as the right
 * one. The last question swaps the fates told in the reading: Moçambique for Gonzaga, Angola for
 * Alvarenga Peixoto.
 */
export default topic({
  id: 'c12',
  title: 'Arcadismo e Inconfidência',
  skills: ['EM13LP50'],

  reading: [
    'Um juiz de peruca, cercado de processos em Vila Rica, molha a pena e escreve que é um pastor, deitado à sombra, olhando ovelhas. Ele não tem ovelha nenhuma. Está seguindo a moda do século XVIII: o **Arcadismo**.',
    'O nome vem da Arcádia, região da Grécia que os poetas imaginavam como um paraíso de pastores. Cansados do excesso barroco, os árcades queriam **clareza, simplicidade e equilíbrio**. Imitavam os clássicos, citavam deuses gregos e romanos e confiavam na razão, como ensinava o **Iluminismo**. O elogio da vida no campo é o **bucolismo**; assinar com nome de pastor, um **pseudônimo**, fazia parte do **fingimento poético**.',
    table(
      ['Lema', 'O que quer dizer'],
      ['*Fugere urbem*', '“Fugir da cidade”: deixar a agitação.'],
      ['*Locus amoenus*', '“Lugar ameno”: sombra, brisa e riacho.'],
      ['*Aurea mediocritas*', '“Meio-termo de ouro”: nem luxo nem miséria.'],
      ['*Carpe diem*', '“Colha o dia”: aproveitar o presente.'],
      ['*Inutilia truncat*', '“Corta o inútil”: escrever sem enfeite.'],
    ),

    heading('Pastores entre pedras'),
    '**Cláudio Manuel da Costa**, o Glauceste Satúrnio, publicou suas *Obras* em 1768, marco do Arcadismo no Brasil. Aprendera em Portugal a cantar prados macios, mas via da janela penhascos e rios turvos de mineração. Essa tensão entre o modelo europeu e a paisagem mineira dá força aos seus sonetos.',
    figure('12-papel-e-janela.svg', {
      alt: 'À esquerda, numa folha de papel, um prado com árvore, riacho limpo e ovelhas. À direita, por uma janela, montanhas de pedra, terra revirada, uma picareta e um rio barrento.',
      caption: 'O que Cláudio aprendeu a escrever e o que ele via.',
    }),
    '**Tomás Antônio Gonzaga**, o Dirceu, dedicou à jovem Maria Doroteia as liras de *Marília de Dirceu*. Na primeira parte, o pastor exibe seu rebanho e planeja um casamento sossegado. Na segunda, escrita na prisão, entram a saudade, a injustiça e a cela. Se tiver o livro nas mãos, leia uma lira de cada parte e veja o que sumiu da paisagem. A ele se atribuem também as *Cartas chilenas*, sátira a um governador de Minas. Da mesma época são dois poemas épicos: *O Uraguai* (1769), de **Basílio da Gama**, e *Caramuru* (1781), de **Santa Rita Durão**. No primeiro, procure a morte de Lindoia; no segundo, Moema, que nada atrás de um navio.',

    heading('Da poesia à conspiração'),
    'O ouro diminuía, mas Portugal continuava exigindo o **quinto**, a sua parte do metal, recolhida nas **casas de fundição**. Para completar a cota atrasada, ameaçava com a **derrama**, cobrança forçada sobre a população. Poetas, padres, militares e proprietários endividados, animados pelas ideias iluministas e pela independência dos Estados Unidos, planejaram uma república em Minas. Não chegaram a acordo sobre acabar com a escravidão.',
    'Era a **Inconfidência Mineira**, de 1789. Uma **delação** a desfez antes de começar, e veio a **devassa**, a investigação. Cláudio foi achado morto na prisão, em circunstâncias até hoje discutidas. **Alvarenga Peixoto**, também poeta, foi degredado para Angola; Gonzaga, para Moçambique, onde se casou com outra e morreu. O alferes **Tiradentes** foi o único enforcado, em 1792. Marília ficou no livro.',
  ],

  activities: [
    match('c12', {
      title: 'Latim de todo dia',
      instruction: 'Que lema árcade cada pessoa segue sem saber?',
      pairs: [
        ['“Vou largar a capital.”', 'Fugere urbem'],
        ['“Que sombra boa, a deste igarapé!”', 'Locus amoenus'],
        ['“Tendo o bastante, está bom.”', 'Aurea mediocritas'],
        ['“Dance hoje, que a festa acaba.”', 'Carpe diem'],
        ['“Diga logo, sem floreio.”', 'Inutilia truncat'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Descreva o seu lugar ameno em cinco linhas, com plantas, bichos e águas do Acre. Assine com um pseudônimo.',
      hint: 'Troque cada peça do cenário europeu por uma daqui: o que faz as vezes do carvalho, da ovelha, da fonte? Depois decida se os carapanãs entram. Essa era, no fundo, a dúvida de Cláudio.',
    },
    {
      ask: 'Quem vive do trabalho no campo escreveria sobre ele como os árcades? Explique com um exemplo.',
      hint: 'Faça duas listas: o que o pastor dos poemas faz durante o dia e o que faz um agricultor que você conhece. Repare no que sumiu da primeira e pergunte quem trabalhava enquanto o poeta descansava.',
    },
  ],

  quiz: {
    id: 'q12',
    key: 'CEADBEACD',
    questions: [
      {
        text: [
          '**Primeira versão**',
          verse(
            'Rubi do céu, de Febo ardente tocha,',
            'em mar de ouro desmaia e se despenha;',
            'de púrpura se tinge a fria rocha,',
            'e a neve que balia desce à brenha.',
          ),
          '**Versão final**',
          verse('O sol se pôs. A pedra escureceu,', 'e o rebanho ao curral se recolheu.'),
          source('Versos escritos para este livro. Febo é o deus do sol.'),
        ],
        q: 'Ao reescrever a estrofe à maneira árcade, o poeta procurou',
        right: [
          'dizer com clareza o que vinha enfeitado',
          'A cena é a mesma, e a “neve que balia” virou rebanho. Clareza e simplicidade são a resposta árcade ao excesso barroco.',
        ],
        wrong: [
          [
            'deixar a cidade pelo sossego do campo',
            'O campo já estava na primeira versão, debaixo das joias.',
          ],
          [
            'gozar o instante antes que ele passe',
            'O sol se põe nas duas versões, e ninguém convida a aproveitar a tarde.',
          ],
          [
            'prestar homenagem aos deuses antigos',
            'Os árcades gostavam de citá-los, mas Febo saiu do poema.',
          ],
          [
            'contrariar a razão em favor da fantasia',
            'Foi o contrário: ele cortou a fantasia e deixou o que se vê.',
          ],
        ],
      },
      {
        text: [
          'Prima, recusei a sociedade no mercado novo. Ele vai ter câmara fria, três funcionários e uma dívida de dez anos. Minha banca paga o aluguel, o remédio da mãe e o sorvete de domingo. No tempo em que não pagava, eu também não dormia, e disso não tenho saudade. Daqui vejo o rio, a mangueira faz sombra, e às cinco já estou em casa. Você, que mora na capital, vai dizer que perdi a chance da vida.',
          source('Carta escrita para este livro.'),
        ],
        q: 'A decisão contada na carta atualiza um ideal árcade, o de',
        right: [
          'viver sem sobra nem falta',
          'Nem a dívida do mercado, nem as noites sem dormir: é a aurea mediocritas, o meio-termo de ouro.',
        ],
        wrong: [
          [
            'fugir da agitação da cidade',
            'A capital é onde mora a prima; quem escreve não está de mudança.',
          ],
          [
            'colher a alegria de cada dia',
            'O sorvete é um prazer pequeno, e a escolha pensa nos próximos dez anos.',
          ],
          [
            'descansar numa paisagem amena',
            'O rio e a sombra ajudam, mas o que decide são as contas.',
          ],
          [
            'escrever sem palavras inúteis',
            'A carta é mesmo direta, só que a decisão não é sobre estilo.',
          ],
        ],
      },
      {
        q: 'Entre os presos da Inconfidência Mineira havia poetas. Que traço do Arcadismo ajuda a explicar o envolvimento deles na conspiração?',
        right: [
          'A confiança na razão',
          'Ela vinha do Iluminismo, que também ensinava a discutir o poder dos reis.',
        ],
        wrong: [
          ['O elogio da vida simples', 'O bucolismo sonha com o sossego, e não com um levante.'],
          ['A imitação dos clássicos', 'Ela orientava o modo de escrever poemas.'],
          [
            'O uso de nomes de pastor',
            'Parece código de conspirador, mas era costume literário, conhecido de todos.',
          ],
          ['A recusa do estilo barroco', 'É uma briga de gosto, sem efeito sobre os impostos.'],
        ],
      },
      {
        text: [
          'O doutor Teles tem poucos clientes, muitas goteiras e a tarde livre. Às três, senta-se debaixo da jabuticabeira, risca o próprio nome no alto da folha e escreve “Melindo”. Melindo faz quarenta anos no mesmo dia que ele e gagueja diante das moças, como ele. Tem cem ovelhas, pomar carregado e queijo para a aldeia inteira. O escrivão pede cópia de tudo, e a vila sabe os versos de cor. “Lá eu vivo bem”, diz o poeta, contando as moedas do pão.',
          source('História escrita para este livro.'),
        ],
        q: 'No fingimento poético, o árcade fala como se fosse um pastor. Sob o nome de Melindo, o doutor passa a ter',
        right: [
          'a fortuna que lhe falta',
          'Rebanho, pomar e queijo sobram no papel; fora dele, há goteiras e moedas contadas.',
        ],
        wrong: [
          [
            'o sossego que não encontra',
            'É o que muitos árcades buscavam, mas esse doutor já passa a tarde à sombra.',
          ],
          ['a coragem que não mostra', 'Diante das moças, Melindo gagueja tanto quanto ele.'],
          [
            'a fama que não alcançou',
            'A vila sabe os versos de cor, e o escrivão conhece bem quem os escreve.',
          ],
          [
            'a juventude que já passou',
            'O pastor nasceu no mesmo dia que o poeta e envelhece com ele.',
          ],
        ],
      },
      {
        text: [
          verse(
            'Pedi à musa um prado, a fonte e a brisa,',
            'como em Coimbra os mestres me ensinaram;',
            'mas é de ferro o chão que a bota pisa,',
            'e turvo o rio que as pás reviraram.',
            '',
            'Chamo por Nise à sombra do salgueiro:',
            'não há salgueiro, e Nise não responde.',
            'Só vem do morro o eco do mineiro',
            'que cava o ouro, e o ouro já se esconde.',
          ),
          source('Versos escritos para este livro.'),
        ],
        q: 'Como em sonetos de Cláudio Manuel da Costa, a força desses versos vem da tensão entre',
        right: [
          'o modelo aprendido e a terra que se vê',
          'O prado e o salgueiro vieram dos mestres europeus; da janela, só há ferro, lama e mineração.',
        ],
        wrong: [
          [
            'o amor declarado e a recusa da pastora',
            'Nise não responde porque, como o salgueiro, pertence ao cenário que falta.',
          ],
          [
            'a riqueza do ouro e a pobreza do povo',
            'O ouro está acabando, mas o poema não compara ricos e pobres.',
          ],
          [
            'a calma do campo e os negócios da cidade',
            'Essa é a oposição do fugere urbem. Aqui, o campo é que não tem calma.',
          ],
          [
            'a lembrança da juventude e o medo da morte',
            'Coimbra é lembrada pelos ensinamentos, e a morte não aparece.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Ano', 'Cota exigida', 'Ouro entregue'],
            ['1786', '100 arrobas', '50 arrobas'],
            ['1787', '100 arrobas', '45 arrobas'],
            ['1788', '100 arrobas', '40 arrobas'],
          ),
          source('Quantidades entregues inventadas para este livro.'),
        ],
        q: 'Em 1789, o boato da derrama apavora Vila Rica. Pela tabela, a população seria forçada a entregar',
        right: [
          'o ouro que faltou à cota nos três anos',
          'A derrama cobrava os atrasados de uma vez: 50, 55 e 60 arrobas. Foi esse medo que animou a conspiração.',
        ],
        wrong: [
          [
            'a quinta parte do ouro achado em 1788',
            'Essa parte é o quinto, cobrança de todo dia nas casas de fundição.',
          ],
          [
            'a cota inteira prevista para o ano seguinte',
            'A cota de 1789 seria cobrada à parte; a derrama olha para trás.',
          ],
          [
            'o mesmo tanto de ouro já recolhido até ali',
            'A coluna da direita mostra o que a Coroa já tinha recebido.',
          ],
          [
            'a diferença entre as entregas de 1786 e 1788',
            'A queda de 50 para 40 mostra o ouro diminuindo, e não a dívida.',
          ],
        ],
      },
      {
        text: [
          verse(
            'Tenho casa, tenho gado',
            'e um pomar a florescer;',
            'vem, Marília, que a meu lado',
            'tens a tarde e o que colher.',
            '',
            'Não me dói perder o gado,',
            'nem dormir sobre este chão:',
            'teu retrato, mal riscado,',
            'faço a cal na escuridão.',
          ),
          source('Versos escritos para este livro.'),
        ],
        q: 'As estrofes imitam as duas partes de Marília de Dirceu, antes e depois da prisão de Gonzaga. Da primeira para a segunda, quem fala passa a',
        right: [
          'buscar na memória quem convidava',
          'Marília podia vir; agora, só o desenho na parede a traz para perto.',
        ],
        wrong: [
          ['lamentar a riqueza que exibia', 'O gado volta no poema, mas perdê-lo “não dói”.'],
          [
            'duvidar do amor que declarava',
            'O retrato feito às escuras mostra que o amor continua.',
          ],
          ['desejar a solidão que temia', 'Ele se consola com um rosto: não quer ficar só.'],
          [
            'pedir perdão pelo que prometia',
            'As promessas se perderam, e ele não se culpa por isso.',
          ],
        ],
      },
      {
        text: [
          verse(
            'Contei ontem, Nerina, as minhas crias:',
            'são trinta, e o leite sobra na vasilha.',
            'O trigo dá farinha em poucos dias,',
            'e a lã que eu guardo veste uma família.',
            '',
            'A fonte fica perto da porteira;',
            'tem sombra para dois o meu carvalho.',
            'Se teu pai perguntar, na sexta-feira,',
            'responde que não temo o meu trabalho.',
          ),
          source('Versos escritos para este livro.'),
        ],
        q: 'Como nas primeiras liras de Gonzaga, um pastor enumera o que tem. Nesses versos, as imagens do campo servem para',
        right: [
          'mostrar que ele pode sustentar um lar',
          'Leite, farinha, lã para uma família, e um recado para o pai: é um pedido de casamento.',
        ],
        wrong: [
          [
            'agradecer a generosidade da natureza',
            'Há fartura, mas ela é apresentada a Nerina como obra e posse do pastor.',
          ],
          [
            'retratar o cansaço de quem vive na roça',
            'O trabalho é citado como qualidade. Nos árcades, ele quase não cansa.',
          ],
          [
            'lembrar que a juventude passa depressa',
            'Seria o carpe diem, e aqui os planos são para a vida toda.',
          ],
          [
            'convencer a moça a fugir sem avisar',
            'A sombra é para dois, mas o pai será consultado.',
          ],
        ],
      },
      {
        q: 'A devassa separou Tomás Antônio Gonzaga de sua Marília. Que destino ele teve?',
        right: ['Foi degredado para Moçambique', 'Lá se casou com outra e morreu.'],
        wrong: [
          ['Foi degredado para Angola', 'Para lá foi mandado Alvarenga Peixoto.'],
          ['Foi encontrado morto na prisão', 'Esse foi o fim de Cláudio Manuel da Costa.'],
          ['Foi enforcado em praça pública', 'Tiradentes foi o único executado.'],
          [
            'Foi perdoado e voltou a Portugal',
            'Gonzaga nasceu no Porto, mas a pena o levou para a África.',
          ],
        ],
      },
    ],
  },
});
