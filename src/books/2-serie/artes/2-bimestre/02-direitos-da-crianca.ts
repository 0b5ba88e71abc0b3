/*
 * Builds one Portuguese-language lesson on children's rights in art and media and exports what
 * `topic` returns for it. The helpers from `write.ts` and `pieces.ts` are called while the
 * argument is being put together, so the whole lesson is built once, when the module is first
 * loaded, and no function of its own is left to call later. Content runs from reading to
 * activities, open questions and a ten-question quiz, and the later sections lean on the reading:
 * definitions, the list in article 4 and the stories of Coogan and Hine come back there as answers
 * or explanations. A fact changed in the reading therefore has to be followed downstream.
 */
import {
  callout,
  figure,
  gaps,
  heading,
  list,
  markedText,
  memory,
  source,
  topic,
  verse,
} from '#book/write.ts';
import { pictures, reflection, statements, told } from './pieces.ts';

/**
 * The id `c02` is typed by hand in each activity call, in `fillblank-c02` and in `quiz-c02`, so
 * renaming means changing them all. In `markedText`, the word after the bar in `[[uma bola|bola]]`
 * must match a key of `notes`, accents included. `{place}` and `{total}` sit in ordinary quotes,
 * so JavaScript leaves them as literal text. Each `statements` explanation opens with Verdadeiro
 * or Falso and must agree with its boolean. The quiz key has ten letters, A to E twice each, for
 * ten questions of one right and four wrong options. The age question follows from “doze anos
 * incompletos”: twelve is already out, so 11 is the highest.
 */
export default topic({
  id: 'c02',
  title: 'Direitos da Criança na Arte e na Mídia',
  skills: ['EM13LGG202'],

  reading: [
    'O menino mais famoso do cinema fez vinte e um anos e foi buscar o seu dinheiro. Não havia quase nada.',
    'Jackie Coogan tinha seis quando o mundo o viu em *O garoto* (1921), de Charles Chaplin. No filme, ele quebra vidraças para que o pai adotivo, vidraceiro, tenha serviço. Na vida, trabalhou em um filme atrás do outro. A mãe e o padrasto gastaram o que ele ganhou, e a lei da Califórnia dizia que o dinheiro era mesmo deles. Jackie foi à Justiça, o país tomou partido, e em 1939 a lei mudou: uma parte do que uma criança artista recebe tem de ser guardada para ela.',
    'A arte e a mídia gostam muito de crianças. Este tópico pergunta o que elas ganham com isso.',

    heading('Cultura na mesma lista que comida'),
    'O **Estatuto da Criança e do Adolescente**, o ECA, é de 1990. Para ele, **criança** é quem tem até doze anos incompletos, e **adolescente**, quem tem de doze a dezoito. Antes, a lei se ocupava do menor que estava “em situação irregular”. O ECA passou a falar de todos, e de todos os direitos ao mesmo tempo: é a **proteção integral**.',
    'O artigo 4º traz a lista: vida, saúde, alimentação, educação, esporte, lazer, profissionalização, cultura, dignidade, respeito, liberdade, convivência familiar e comunitária. Leia de novo e repare na companhia. Brincar e ir ao teatro não são a sobremesa. Quem deve garantir tudo isso? A família, a comunidade, a sociedade em geral e o Poder Público.',

    heading('O rosto borrado'),
    'A reportagem escondeu o rosto do menino. Ficaram a camisa do time, o cachorro, o número da casa e a avó na janela. Antes do intervalo, o bairro inteiro já sabia quem era.',
    figure('02-rosto-borrado.svg', {
      alt: 'Uma tela de televisão mostra um menino com o rosto coberto de quadradinhos. Quatro círculos marcam o que o entrega: a camisa listrada, o cachorro manchado, o número 27 na porta e a avó na janela.',
      caption: 'O que ainda conta quem ele é?',
    }),
    'Isso é **identificação indireta**. O ECA protege a imagem e a identidade de quem tem menos de dezoito anos. Se um adolescente é acusado de um ato infracional, não se publica o rosto, o nome, o apelido, o parentesco, o endereço nem as iniciais.',

    heading('Uma câmera do lado delas'),
    'A partir de 1908, o professor Lewis Hine fotografou crianças que trabalhavam em fábricas, minas e plantações dos Estados Unidos. Para entrar, dizia que vendia Bíblias. Media a altura delas pelos botões do próprio colete e anotava tudo com a mão escondida no bolso. As fotos foram para exposições e revistas, e ajudaram a mudar leis.',
    pictures('Veja as fotografias de Lewis Hine', 'Lewis Hine fotografias trabalho infantil'),

    heading('Quem vê, quem compra, quem trabalha'),
    list(
      '**Classificação indicativa** é a idade recomendada para um filme, um jogo ou um programa. Ela informa a família. O diretor continua livre para filmar.',
      '**Publicidade abusiva** é, entre outras, a que se aproveita da pouca experiência da criança. O Código de Defesa do Consumidor a proíbe.',
      '**Trabalho artístico** de criança, como o de uma novela, depende da família e de uma autorização da Justiça. A peça da escola é outra coisa: é aula.',
    ),
    'Desde 2025 existe também uma lei para as telas, apelidada de ECA Digital.',
    callout(
      'Se você vir',
      'Uma criança humilhada ou maltratada num vídeo? Não repasse, nem para reclamar. Conte a um adulto de confiança, ao Conselho Tutelar ou ao Disque 100.',
    ),
  ],

  activities: [
    gaps('c02', {
      title: 'De quem é o dever?',
      instruction: 'Assim começa o artigo 4º do ECA. Complete com quem ele chama, na ordem da lei.',
      form: 'select',
      check: 'end',
      items: [
        {
          text: 'É dever da ___,',
          answer: 'família',
          wrong: ['escola', 'imprensa', 'polícia'],
        },
        {
          text: 'da ___, da sociedade em geral',
          answer: 'comunidade',
          wrong: ['igreja', 'empresa', 'madrinha'],
        },
        {
          text: 'e do ___ assegurar, com absoluta prioridade, a efetivação dos direitos referentes à vida, à saúde, à alimentação, à educação, ao esporte, ao lazer, à profissionalização, à cultura, à dignidade, ao respeito, à liberdade e à convivência familiar e comunitária.',
          answer: 'Poder Público',
          wrong: ['Conselho Tutelar', 'professor', 'vizinho'],
        },
      ],
      words: {
        told,
        right: 'Correto! Essa é a redação exata do artigo 4º do ECA.',
        wrong: 'Quase lá! Releia o artigo 4º do ECA apresentado no texto.',
        open: 'Selecione uma opção em todas as lacunas antes de verificar.',
      },
      keep: { entry: 'fillblank-c02', item: 'b{place}' },
    }),
    markedText('c02', {
      title: 'A notícia que entrega',
      instruction:
        'O jornal trocou o nome e achou que bastava. Toque no que está marcado: algumas pistas entregam o menino, outras não.',
      text: [
        'J., [[de 13 anos|idade]], achou uma carteira no porto e a devolveu com todo o dinheiro. O menino [[estuda de manhã|escola]] e, à tarde, ajuda a mãe, [[que vende tacacá em frente ao fórum|mãe]]. “Ele é assim desde pequeno”, diz o irmão gêmeo, [[goleiro do Sub-15|irmão]]. O dono da carteira quis dar uma recompensa. J. pediu [[uma bola|bola]].',
      ],
      notes: {
        idade: 'Não entrega. Há muita gente de 13 anos na cidade.',
        escola: 'Não entrega. Metade da cidade estuda de manhã.',
        mãe: 'Entrega. Quantas vendedoras de tacacá cabem em frente ao fórum? Quem a conhece já sabe o nome do filho.',
        irmão:
          'Entrega duas vezes. O irmão tem a mesma cara, e o retrato dele está no pôster do time.',
        bola: 'Não entrega, e é a melhor parte. A notícia é boa, e ainda assim o menino podia preferir o sossego. Alguém perguntou a ele?',
      },
    }),
    memory('c02', {
      title: 'Direitos em pares',
      symbol: '⚖️',
      pairs: [
        ['ECA, artigo 4º', 'Direitos com absoluta prioridade'],
        ['ECA, artigo 17', 'Respeito à imagem e à identidade'],
        ['Criança', 'Até doze anos incompletos'],
        ['Jackie Coogan', 'Ganhou, e gastaram por ele'],
        ['Lewis Hine', 'Fotografou crianças nas fábricas'],
        ['Classificação indicativa', 'Recomenda uma idade para o filme'],
      ],
      words: { done: '⚖️ {total} pares, todos com os direitos em dia!' },
    }),
    statements(
      'c02',
      [
        'No ECA, o lazer está na mesma lista de direitos que a saúde.',
        true,
        'Verdadeiro. O artigo 4º enumera os dois, sem dizer que um vem depois do outro.',
      ],
      [
        'Para o ECA, quem tem treze anos é criança.',
        false,
        'Falso. Aos doze já se é adolescente. Os direitos do artigo 4º valem para os dois.',
      ],
      [
        'A classificação indicativa decide que cenas um diretor pode filmar.',
        false,
        'Falso. Ele filma o que quiser. Ela avisa para que idade o resultado é recomendado.',
      ],
      [
        'Um jornal não pode publicar as iniciais de um adolescente acusado de ato infracional.',
        true,
        'Verdadeiro. Numa cidade pequena, duas letras e um bairro valem por uma fotografia.',
      ],
      [
        'Com a assinatura da mãe, uma menina de oito anos já pode gravar uma novela.',
        false,
        'Falso. É preciso também uma autorização da Justiça, que olha horários, escola e segurança.',
      ],
    ),
    reflection(
      'c02',
      'Em que lugar você se sentia livre para inventar, quando era criança? O que havia lá?',
      'Embaixo da mesa da cozinha, com a toalha até o chão…',
    ),
  ],

  questions: [
    {
      ask: 'Uma menina de dez anos canta em festas e começa a ganhar bem. Escreva três cláusulas para o contrato dela.',
      hint: 'Uma cláusula é uma frase que alguém vai tentar contornar. “A menina descansará” não segura ninguém; “nenhuma apresentação termina depois das nove da noite” segura. Imagine um adulto apressado lendo cada linha à procura de uma brecha. Pense em dinheiro, em tempo e em quem pode dizer “hoje, não”.',
    },
    {
      ask: 'Alguém diz que brincar é perda de tempo. O que você responde, com o artigo 4º na mão?',
      hint: 'Dizer “está na lei” encerra a conversa sem convencer. Conte antes uma cena: dois meninos inventam um jogo com pedras, e um deles rouba. O que eles aprendem nos cinco minutos seguintes? Depois mostre ao lado de que palavras o lazer aparece na lista.',
    },
    {
      ask: 'Conte em quatro linhas uma briga na saída de uma escola inventada, sem que se possa descobrir quem é quem.',
      hint: 'Escreva primeiro com todos os detalhes. Depois leia como se fosse o vizinho mais curioso da rua e risque tudo o que ele usaria: o apelido, a bicicleta amarela, o tio famoso. Se a notícia ficou vazia, era fofoca. Se ainda diz alguma coisa importante, está pronta.',
    },
    {
      ask: 'Lewis Hine entrou escondido nas fábricas. Ele deveria ter pedido licença às crianças?',
      hint: 'Há mais de uma pessoa a quem pedir: a criança, a família, o dono da fábrica. O que cada uma responderia, e por medo de quê? Pense num caso de hoje: alguém filma um salva-vidas dormindo no posto. Pedir licença antes mudaria o vídeo? Veja se a sua regra serve para os dois.',
    },
    {
      ask: 'Escolha um filme, desenho ou jogo que marcou a sua infância. Que idade você recomendaria, e com que aviso?',
      hint: 'Um bom aviso diz o que há, sem contar o fim: “um cachorro se perde”, “há gritos no escuro”. Lembre-se de uma cena que fez você dormir de luz acesa. Ela fez mal, ou deixou uma história para contar? Uma idade só não serve a toda criança. Por isso a recomendação é para a família.',
    },
    {
      ask: 'Um avô carinhoso publica todo dia uma foto do neto de quatro anos. Escreva a ele.',
      hint: 'Ele não fez nada por maldade, e uma bronca o perderia na primeira linha. Comece pelo que há de bom: o orgulho. Depois leve-o a um dia futuro, o neto com quinze anos, na escola, e alguém que achou a foto do penico. Termine com uma proposta que ainda deixe o avô mostrar o neto a quem o ama.',
    },
    {
      ask: 'Invente uma personagem criança que não seja fofinha, nem vítima, nem gênio.',
      hint: 'Esses três tipos aparecem tanto porque poupam trabalho: já vêm com música de fundo. Dê à sua personagem uma opinião teimosa, um defeito que atrapalha e uma coisa que ela sabe fazer mais ou menos. O que ela quer hoje, antes do almoço? Histórias de criança cabem nesse tamanho.',
    },
  ],

  quiz: {
    id: 'quiz-c02',
    key: 'BDAECBCADE',
    questions: [
      {
        text: [
          'Senhora prefeita, o nosso campinho agora guarda os caminhões da prefeitura. A professora ajudou com as vírgulas, mas a ideia foi nossa. Não queremos campeonato nem uniforme. Queremos um lugar para ficar à toa depois da aula, inventar regra, brigar por causa da regra e fazer as pazes antes do jantar.',
          source('Carta escrita para este livro.'),
        ],
        q: 'Entre os direitos do artigo 4º do ECA, a carta reivindica sobretudo o direito',
        right: [
          'ao lazer',
          '“Ficar à toa” e inventar regras é brincar, sem outra finalidade. O artigo 4º põe esse direito ao lado da saúde e da educação.',
        ],
        wrong: [
          [
            'ao esporte',
            'Há um campinho, mas a turma dispensa campeonato e uniforme. O jogo ali é só uma das coisas possíveis.',
          ],
          ['à educação', 'A professora ajudou com as vírgulas. O pedido é para depois da aula.'],
          [
            'à cultura',
            'Inventar brincadeiras também é cultura, e a fronteira é fina. A carta, porém, pede tempo e lugar livres, sem apresentação nem obra.',
          ],
          [
            'à convivência familiar',
            'O jantar em casa aparece como o fim da brincadeira. Ele não está ameaçado.',
          ],
        ],
      },
      {
        text: [
          'Um rapaz de 15 anos, aluno da rede estadual, foi ouvido ontem depois de uma briga na quadra. A mãe, que trabalha no comércio, disse que ele vestia a camisa de um colega. O jornal não mostra o seu rosto. Ele voltou a pé para o único sobrado da rua do porto.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'Que informação da notícia permite descobrir quem é o adolescente?',
        right: [
          'A casa em que mora',
          'Sobrado, na rua do porto, há um. Quem passa por ali já sabe de quem se fala: é identificação indireta.',
        ],
        wrong: [
          [
            'A escola em que estuda',
            '“Aluno da rede estadual” serve para milhares de pessoas. O nome da escola já seria outra história.',
          ],
          [
            'O trabalho da mãe',
            '“No comércio” cabe em qualquer balcão. Se a notícia citasse a loja, aí sim.',
          ],
          [
            'A roupa que vestia',
            'A camisa nem era dele, e não está descrita. Numa foto, poderia entregá-lo.',
          ],
          [
            'A idade que tem',
            'Quinze anos tem uma turma inteira. Sozinha, a idade não aponta para ninguém.',
          ],
        ],
      },
      {
        text: [
          'Cláusula 9. O cachê de Lavínia, de onze anos, será pago em duas partes. A menor cobre o transporte, o lanche e as aulas de reforço nos dias de gravação. A maior ficará numa conta em nome dela, que nenhum adulto movimenta. Aos dezoito anos, ela decide o que fazer.',
          source('Contrato inventado para este livro.'),
        ],
        q: 'Essa cláusula existe, principalmente, para proteger',
        right: [
          'o dinheiro da menina',
          'A parte maior fica guardada até que ela possa decidir. Foi o que faltou a Jackie Coogan.',
        ],
        wrong: [
          [
            'os estudos da menina',
            'O reforço é pago com a parte menor. O centro da cláusula é a conta em que ninguém mexe.',
          ],
          [
            'o descanso da menina',
            'Para isso o contrato fixaria horários e folgas, e aqui não há nenhum.',
          ],
          [
            'a imagem da menina',
            'Uma cláusula sobre imagem diria onde as cenas podem ser usadas. Esta fala de pagamento.',
          ],
          [
            'a saúde da menina',
            'Há um lanche, e é só. Médico, peso do figurino e luz forte ficaram para outra cláusula.',
          ],
        ],
      },
      {
        text: [
          verse(
            'São doze onças no pacote,',
            'uma em cada posição.',
            'Você já tem a que dorme,',
            'a que dança, a do violão…',
            '',
            'A Mimi comeu a dela,',
            'todo amigo já comeu.',
            'Falta a onça de bicicleta:',
            'onde foi que se escondeu?',
          ),
          source('Propaganda de biscoito inventada para este livro.'),
        ],
        q: 'Para vender à criança, essa propaganda se aproveita, sobretudo,',
        right: [
          'da vontade de completar uma coleção',
          'Os versos contam as que ela já tem e terminam na que falta. Só há um jeito de procurar: abrir outro pacote.',
        ],
        wrong: [
          [
            'do carinho por uma personagem',
            'Mimi é citada uma vez, e ninguém fica sabendo quem é. As onças é que ocupam a canção.',
          ],
          [
            'do medo de ficar sem amigos',
            '“Todo amigo já comeu” aperta um pouco, sim. Mas o final, que é o que gruda, fala da peça que falta.',
          ],
          [
            'da confiança em quem ensina',
            'Seria o caso se uma professora recomendasse o biscoito. Aqui ninguém dá lição.',
          ],
          [
            'da pressa de uma promoção',
            'Não há prazo nem “só até domingo”. A onça está escondida, e não indo embora.',
          ],
        ],
      },
      {
        text: [
          'Fábrica de conservas, seis da tarde. A menina batia no quarto botão do meu colete. Descascava camarão tão depressa que a mão sairia borrada. Esperei. Às sete e dez ela encostou a testa na bancada, de olhos abertos, e os dedos continuaram sozinhos. Foi essa que eu fiz.',
          source('Caderno de um fotógrafo imaginado para este livro, à maneira de Lewis Hine.'),
        ],
        q: 'Ao esperar por esse instante, o fotógrafo quis que a imagem mostrasse',
        right: [
          'o cansaço da menina',
          'Ele deixou passar a pressa e apertou o botão quando a testa caiu. Escolher o instante já é dar uma opinião.',
        ],
        wrong: [
          [
            'o tamanho da menina',
            'Ele a mediu pelo colete e anotou. Isso ficou no caderno, e a foto veio depois.',
          ],
          [
            'a rapidez da menina',
            'A mão veloz estava ali às seis. Se fosse o assunto, não era preciso esperar mais de uma hora.',
          ],
          [
            'a solidão da menina',
            'Não se fala de quem estava em volta. Numa fábrica, devia haver muitas como ela.',
          ],
          [
            'a habilidade da menina',
            'Dedos que trabalham sozinhos mostram prática. Com a testa na bancada, mostram o preço dela.',
          ],
        ],
      },
      {
        text: [
          'Meu desenho está no muro do posto. Meu nome está escrito certo, com a minha idade. Fui à inauguração, teve bolo, e me deram uma caixa de lápis das grandes. Todo mundo disse parabéns. Só que aquele eu tinha feito para a minha avó.',
          source('Bilhete de uma menina de nove anos, escrito para este livro.'),
        ],
        q: 'O que esqueceu quem organizou o mural?',
        right: [
          'Consultar a autora',
          'O desenho era um presente e virou parede sem que ninguém perguntasse. Criança também é autora, e tem direito à opinião.',
        ],
        wrong: [
          [
            'Dar crédito à autora',
            'O nome está lá, escrito certo. O crédito não substitui a pergunta.',
          ],
          [
            'Preservar a autora',
            'Nome e idade no muro dariam uma boa discussão. Não é disso que ela se queixa na última frase.',
          ],
          [
            'Convidar a autora',
            'Ela foi à inauguração e comeu bolo. A queixa é de antes da festa.',
          ],
          [
            'Recompensar a autora',
            'A caixa de lápis é uma boa recompensa. Ela paga o desenho, e não a surpresa.',
          ],
        ],
      },
      {
        q: 'Numa oficina só para crianças, no sentido que o ECA dá à palavra, qual é a maior idade aceita?',
        right: [
          '11 anos',
          'O Estatuto fala em doze anos incompletos. No dia do aniversário de doze, já se é adolescente.',
        ],
        wrong: [
          [
            '10 anos',
            'Quem tem dez pode entrar, e ainda não é o limite: falta contar mais um ano.',
          ],
          ['12 anos', 'É o número que se lê na lei, mas acompanhado de “incompletos”.'],
          [
            '13 anos',
            'Muitas redes sociais usam os treze como idade mínima. Para o ECA, a adolescência já começou.',
          ],
          [
            '14 anos',
            'Aos quatorze se pode ser aprendiz. A infância, na lei, ficou para trás faz dois anos.',
          ],
        ],
      },
      {
        text: [
          'Prezada produção, a turma adorou a visita de vocês. As autorizações foram todas assinadas, e ninguém reclamou do corte da entrevista, que era comprida. Escrevo pelo barulho de mola que puseram cada vez que Maiara diz “égua”. Ela viu o programa em casa, com os primos. Hoje não quis ler em voz alta.',
          source('Carta de uma professora de Belém, escrita para este livro.'),
        ],
        q: 'Segundo a carta, o programa faltou ao respeito porque',
        right: [
          'ridicularizou a fala da aluna',
          'A mola ensina o público a rir de uma palavra que, em Belém, é de todo dia. Dignidade e respeito estão no ECA, com ou sem autorização de imagem.',
        ],
        wrong: [
          [
            'dispensou a licença da aluna',
            'As autorizações foram assinadas. Elas permitem filmar, e não debochar.',
          ],
          [
            'cortou a opinião da aluna',
            'Houve corte na entrevista, e a professora diz que ninguém se importou.',
          ],
          [
            'revelou o endereço da aluna',
            'Sabe-se que ela é de Belém e tem primos. Nada disso foi mostrado pelo programa.',
          ],
          [
            'inventou uma fala da aluna',
            'O “égua” é dela mesmo. A produção só acrescentou um barulho, e ele bastou.',
          ],
        ],
      },
      {
        text: [
          verse(
            'Meu irmão fez uma lancha',
            'com a tampa da panela.',
            'Eu fiz o mar. Minha prima',
            'fez a tempestade nela.',
            '',
            'A lancha foi e voltou,',
            'virou chapéu, virou prato,',
            'e a gente, de rabo de olho,',
            'medindo a sombra do mato:',
            '',
            'quando ela chegasse ao poço,',
            'a mãe vinha do roçado.',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'No poema, as brincadeiras preenchem um tempo de',
        right: [
          'espera',
          'A sombra é o relógio das crianças, e a última linha diz o que elas aguardam. Tudo o que inventam cabe nesse intervalo.',
        ],
        wrong: [
          ['castigo', 'Elas não podem apressar a sombra, mas ninguém as prendeu ali.'],
          ['festa', 'Há alegria e barulho de panela. O rabo de olho, porém, está noutro lugar.'],
          ['descanso', 'Quem vem do trabalho é a mãe. As crianças estão bem acordadas.'],
          ['doença', 'Uma criança de cama também inventa mares. Aqui as três correm à vontade.'],
        ],
      },
      {
        text: [
          '— O juiz gostou do horário dos ensaios. Só não assina com a pasta incompleta.',
          '— Mas a escola mandou a declaração, o autor liberou o texto, e a Eulália escreveu de próprio punho que quer muito!',
          '— A Eulália tem nove anos e mora com a avó, em Bagé. Alguém foi a Bagé?',
          source('Conversa de uma produção de teatro, escrita para este livro.'),
        ],
        q: 'Para autorizar a menina a trabalhar na peça, o juiz ainda espera a assinatura',
        right: [
          'da família',
          'Ninguém falou com a avó, que cuida dela. No trabalho artístico de uma criança, família e Justiça precisam concordar.',
        ],
        wrong: [
          ['da escola', 'A declaração já chegou. Ela mostra que os ensaios não tomam as aulas.'],
          [
            'do autor',
            'O texto está liberado. Isso é direito autoral, outro papel da mesma pasta.',
          ],
          [
            'da menina',
            'A vontade dela conta muito e está escrita. Aos nove anos, ainda não basta.',
          ],
          [
            'da produtora',
            'É a produção que está fazendo o pedido. A pergunta da última fala aponta para outro lado.',
          ],
        ],
      },
    ],
  },
});
