/*
 * Builds one topic of a Portuguese-language art course, on who gets represented in art and who
 * decides it, and exports whatever topic returns. The argument is literal data, evaluated once
 * when the module loads: the nested helper calls run first, and their results become elements of
 * the arrays passed on, in the order written. The reading comes first because the later parts lean
 * on it: the pairing activity, one open question and two quiz items take up its artists again. A
 * change to a name, figure or story in the reading therefore has to be followed through
 * activities, questions and quiz.
 */
import {
  accordion,
  barChart,
  callout,
  figure,
  heading,
  pictures,
  reveal,
  sheet,
  source,
  table,
  topic,
} from '#book/write.ts';
import { oneOf, threePairs } from './pieces.ts';

/**
 * In the poster, {lema} and {causa} name fields, while {sinal} names a property carried by each
 * causa option, so a new cause needs both text and sinal. PAZ, for instance, supplies the dove and
 * the last line's first word. Each quiz item keeps one right pair apart from four wrong pairs,
 * each pair being the answer and then its explanation. Explanations quote their source: "Quase
 * metade" rests on the 46% row, and that item's answers repeat the table's row labels. The chart's
 * 87 and 13 must total 100, and its bar texts restate them as rough tenths.
 */
export default topic({
  id: 'b2t1',
  title: 'Arte e Direitos',
  skills: ['EM13LGG202', 'EM13LGG604'],

  reading: [
    'Corina contou. Doze retratos no saguão do Depósito. Doze bigodes.',
    'São os fundadores do antigo armazém de castanha. O público passa por eles na entrada, e ninguém repara. Corina repara porque vende os ingressos bem embaixo, e porque a bisavó dela quebrou castanha ali durante vinte e seis anos. Não está na parede. Às vezes vinha tirar o pó das molduras.',
    figure('04-retratos.svg', {
      alt: 'Uma parede com doze retratos de homens de bigode, em duas fileiras de molduras douradas. Embaixo, de costas, uma mulher de lenço na cabeça passa um pano numa das molduras.',
      caption: 'Quantas pessoas estão nesta parede? Conte de novo.',
    }),
    'Quem aparece numa parede parece importante. Quem não aparece parece não ter existido. Por isso se discute tanto a **representatividade**: quem está nos museus, nos palcos, nas telas, e **quem decidiu**.',

    heading('Contar'),
    'Em 2019, pesquisadores dos Estados Unidos examinaram o acervo de 18 grandes museus do país. De cada cem artistas que conseguiram identificar, quantos seriam mulheres? Dê um palpite antes de abrir.',
    reveal('representacao', {
      title: 'Medidor de representação',
      instruction: 'Primeiro o palpite, depois o toque.',
      items: [
        {
          title: 'Revelar os dados',
          text: [
            barChart('acervos', {
              title: 'Artistas em 18 museus',
              unit: '%',
              bars: [
                {
                  label: 'Homens',
                  value: 87,
                  text: 'Quase nove em cada dez. Não é uma medida do talento: é a soma de mais de um século de escolhas.',
                },
                {
                  label: 'Mulheres',
                  value: 13,
                  text: 'Pouco mais de uma em cada dez. Muitas tinham sido proibidas de estudar na academia.',
                },
              ],
              source:
                'Estudo de 2019 sobre 18 grandes museus dos Estados Unidos. Não vale para os do Brasil, que teriam de ser contados.',
            }),
          ],
        },
      ],
    }),
    'Contar também pode ser arte. As **Guerrilla Girls**, de Nova York, colam cartazes com números desde 1985 e usam máscara de gorila. Num deles, de 1988, listam as “vantagens” de ser artista mulher, como a de trabalhar sem a pressão do sucesso. Você ri e, no meio da risada, faz as contas. Isso é **ironia** com endereço certo.',

    heading('Imaginar, comprar, esperar'),
    'Zeferina chefiou uma revolta de escravizados em Salvador, em 1826. Não ficou retrato dela. Em 2018, Dalton Paula a pintou assim mesmo, de frente, com a dignidade que outros pintores reservavam aos barões. O rosto é imaginado. A falta dele é que era verdadeira.',
    pictures('Veja os retratos de Dalton Paula', 'Dalton Paula retrato Zeferina'),
    'Você já viu as pinturas do MAHKU, o coletivo de artistas Huni Kuin que nasceu no Jordão. O lema do grupo cabe num bolso: “vende tela, compra terra”. Com o dinheiro dos quadros, eles compraram um pedaço de floresta. É uma arte que, além de falar da terra, volta com ela para casa.',
    'Em 1914, Peter, filho da alemã Käthe Kollwitz, morreu na guerra aos dezoito anos. Ela passou os dezoito anos seguintes fazendo um monumento para o cemitério. Não há soldado nele, nem bandeira. Há um pai e uma mãe de joelhos.',
    table(
      ['O que fazer', 'Com que ferramenta'],
      ['**Denunciar** o que se esconde', 'Número, ironia, cartaz'],
      ['**Reparar** uma ausência', 'Retrato, nome, etiqueta nova'],
      ['**Transformar** a situação', 'Venda, abaixo-assinado, mutirão'],
      ['**Lembrar** quem se perdeu', 'Silêncio, espera, monumento'],
    ),
    'A arte que toma partido numa causa se chama **arte engajada**. Ter razão não basta para ser boa. O monumento de Kollwitz funciona porque os dois estão de joelhos, e você, de pé.',
    callout(
      'E o saguão?',
      'Corina não tirou ninguém da parede. Pendurou uma décima terceira moldura, vazia, com uma etiqueta: *Quebradeiras de castanha. Procura-se uma fotografia.* Em duas semanas apareceram quatro.',
    ),
    accordion({
      'Saiba mais: por que havia tão poucas pintoras?': [
        'Em 1971, a historiadora Linda Nochlin fez essa pergunta num artigo famoso. Respondeu que não era falta de gênio. Era falta de escola.',
        'Para pintar as grandes cenas históricas, estudava-se o corpo humano com modelos, e essas aulas eram fechadas às mulheres. Quem não podia entrar na sala pintava flores, e depois diziam que elas preferiam flores.',
      ],
    }),
  ],

  activities: [
    sheet('cartaz', {
      title: 'Faça o seu cartaz',
      instruction: 'Uma causa, um lema curto. Leia-o de longe antes de dar por pronto.',
      look: 'poster',
      fields: {
        causa: oneOf(
          'A causa',
          { text: 'IGUALDADE RACIAL', sinal: '✊🏾' },
          { text: 'DIREITOS DAS MULHERES', sinal: '♀️' },
          { text: 'TERRAS INDÍGENAS', sinal: '🏹' },
          { text: 'ACESSIBILIDADE', sinal: '🦽' },
          { text: 'FLORESTA EM PÉ', sinal: '🌳' },
          { text: 'PAZ', sinal: '🕊️' },
        ),
        lema: {
          label: 'O lema',
          example: 'até seis palavras',
          empty: 'Por mais direitos',
        },
      },
      text: ['{sinal}', '{lema}', '{causa} · ARTE ENGAJADA · 2026'],
      words: { make: '📢 Fazer o cartaz' },
    }),
    threePairs('b2t1', {
      title: 'Artistas e lutas',
      pairs: [
        ['Guerrilla Girls', 'O lugar das mulheres nos museus'],
        ['Dalton Paula', 'O rosto de líderes negros apagados'],
        ['MAHKU', 'A terra de um povo indígena'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Conte quem aparece nos quadros, fotos ou estátuas de um lugar que você frequenta. O que a contagem mostra?',
      hint: 'Escolha antes o que vai contar: idade, ofício, gente ou paisagem. Numa padaria, por exemplo, os quadros podem ter nove trigais e nenhum padeiro. Faça uma tabela de duas colunas e só depois escreva a conclusão, numa frase. Se os números surpreenderem, conte outra vez.',
    },
    {
      ask: 'Uma pessoa importante para o seu bairro não tem retrato. Como você a representaria sem mostrar o rosto?',
      hint: 'Uma benzedeira pode caber num galho de arruda sobre uma cadeira gasta. Procure o objeto, o gesto ou o lugar que os vizinhos reconheceriam em dois segundos. Depois decida o tamanho: retrato pequeno pede que se chegue perto. E, se a pessoa for viva, pergunte a ela antes.',
    },
    {
      ask: 'Escreva um cartaz irônico de duas linhas contra uma pequena injustiça. Como evitar que alguém o leia a sério?',
      hint: 'A ironia elogia o que quer derrubar. “Parabéns ao banco da praça, que em dez anos nunca cansou ninguém”: não há banco na praça. Experimente o seu com dois leitores. Se um deles concordar com o elogio, falta uma pista. Acrescente um detalhe exagerado, e não uma explicação.',
    },
    {
      ask: 'Compare um monumento a um herói com o de Käthe Kollwitz. O que cada um pede a quem passa?',
      hint: 'Olhe primeiro para a altura e para os joelhos. Uma estátua a cavalo faz a pessoa levantar a cabeça; um banco com um nome gravado faz a pessoa sentar. Descreva o que o corpo do visitante faz diante de cada obra, e só então diga que ideia de guerra ela defende.',
    },
    {
      ask: 'Um artista de fora quer pintar a luta da sua comunidade. Que três perguntas vocês fariam a ele?',
      hint: 'Pense no que costuma dar errado quando alguém conta a história dos outros. Num filme sobre pescadores, quem escolheu a cena da tempestade? E quem ficou com o dinheiro dos ingressos? Formule cada pergunta de modo que ele não possa responder só com “claro que sim”.',
    },
    {
      ask: '“Arte não muda nada.” Dê um exemplo do texto que desmente a frase e outro que lhe dá um pouco de razão.',
      hint: 'Antes de procurar, defina o que contaria como mudança: uma lei, um dinheiro, uma conversa, uma lembrança. Uma canção não apaga incêndio, mas pode reunir quem carrega os baldes. Use a sua definição nos dois exemplos, para a comparação ser justa.',
    },
  ],

  quiz: {
    label: 'Arte e Direitos',
    questions: [
      {
        text: [
          '**VOCÊ SABE O NOME DE QUANTAS PINTORAS?**',
          'Pode usar os dedos. Vão sobrar.',
          'Elas estão no museu da cidade, na terceira sala, e o museu está de parabéns. Estão na feira de domingo, com preço e telefone. Na prova de sexta-feira cairão, pelo décimo ano, Leonardo, Michelangelo e Rafael.',
          '*Grupo das Vassouras*',
          source('Cartaz escrito para este livro.'),
        ],
        q: 'O cartaz critica',
        right: [
          'quem ensina arte',
          'O museu mostra, a feira vende, e a prova repete os mesmos três.',
        ],
        wrong: [
          [
            'quem expõe arte',
            'Desta vez o museu recebe parabéns, e não é ironia: as obras estão lá.',
          ],
          ['quem vende arte', 'Na feira elas têm preço e telefone.'],
          ['quem compra arte', 'Não se diz se alguém compra ou deixa de comprar.'],
          ['quem faz arte', 'Leonardo não tem culpa de cair na prova.'],
        ],
      },
      {
        text: [
          'Prezado diretor, recebi o convite para novembro, e espero que se lembrem de mim também nos outros onze meses. A sala é linda, e o pagamento está correto. No verso do folheto encontrei, em letra miúda, a firma que paga a festa. Meu avô pintava o rio de onde ela tira areia. Eu pinto o que sobrou. Fico em casa, com os meus quadros. *Gislaine*',
          source('Carta escrita para este livro.'),
        ],
        q: 'Gislaine recusa o convite por causa',
        right: ['do patrocinador', 'A firma da letra miúda é a que tira a areia do rio.'],
        wrong: [
          ['da data', 'Ela alfineta o mês de novembro, e segue conversando.'],
          ['do pagamento', 'Ela diz que está correto, e nem assim aceita.'],
          ['do espaço', 'A sala ganhou um elogio.'],
          ['do tema', 'Ela pinta o rio e continuaria a pintá-lo.'],
        ],
      },
      {
        text: [
          '**Antes:** *Moça com cesto*. Pintor desconhecido, cerca de 1890.',
          '**Agora:** *Moça com cesto*. Pintor desconhecido, cerca de 1890. As avós de uma comunidade do rio Negro olharam o trançado e riram: era o delas. A moça, portanto, é quase da família. O nome ninguém anotou. Se o seu olhar cruzar com o dela, dê bom-dia.',
          source('Etiquetas escritas para este livro.'),
        ],
        q: 'A etiqueta nova devolve à moça do quadro',
        right: ['a sua origem', 'O cesto contou de onde ela era, e as avós souberam ler.'],
        wrong: [
          ['o seu nome', 'Ele continua perdido, e a etiqueta o confessa.'],
          ['a sua idade', 'O ano é o do quadro, e já estava lá.'],
          ['o seu ofício', 'Ela segura um cesto. Se o trançou, não sabemos.'],
          ['a sua voz', 'Quem fala são as avós. A ela só se dá bom-dia.'],
        ],
      },
      {
        text: [
          'Comadre, o retrato da parteira já está no posto. A neta se ofereceu para posar, mas puxou ao avô. O vizinho jurava que os olhos eram verdes, e verdes eram os da irmã. Leopoldo ia inventar tudo quando tirou da parede do clube, para espanar, o time de 1958. Atrás do goleiro havia uma senhora de lenço, furiosa com a bola. Ele pintou a fúria. O lenço a família emprestou.',
          source('Carta escrita para este livro.'),
        ],
        q: 'Sem retrato de Zeferina, Dalton Paula teve de imaginar o rosto dela. Para pintar a parteira, Leopoldo pôde partir de',
        right: ['uma fotografia', 'Em 1958, quem retratou o time apanhou a parteira sem querer.'],
        wrong: [
          ['uma descrição escrita', 'Ninguém tinha posto no papel como ela era.'],
          ['uma parente parecida', 'A neta quis ajudar, mas saiu ao avô.'],
          ['uma peça de roupa', 'O lenço veio depois, e só cobre a cabeça.'],
          ['uma lembrança alheia', 'O vizinho se lembrava muito bem, e dos olhos da irmã.'],
        ],
      },
      {
        text: [
          '**CARTAZES A DEZ REAIS, NA PORTA DA IGREJA**',
          'Cada um traz uma das vinte histórias que dona Orminda conta na varanda, aquela sem telhado. Com vinte vendidos, pagamos o barco até a gráfica. Com duzentos, ela deixa de contar sempre para os mesmos seis. As crianças já escolheram a capa: uma onça debaixo de uma laranjeira.',
          source('Aviso escrito para este livro.'),
        ],
        q: 'O MAHKU vende telas para comprar terra. O grupo desse aviso vende cartazes para',
        right: ['imprimir um livro', 'Vinte histórias, uma gráfica e uma capa: falta pouco.'],
        wrong: [
          ['comprar um barco', 'Do barco eles querem só a viagem.'],
          ['ensinar um ofício', 'Dona Orminda conta histórias. Aprender a contar é outro curso.'],
          ['plantar um pomar', 'A laranjeira é de papel, e tem uma onça embaixo.'],
          ['consertar um telhado', 'Ele faz falta na varanda, mas não entrou na conta.'],
        ],
      },
      {
        text: [
          'A mesa está posta para sete, e em cima dela não há nada. Os sete pratos de sopa estão no chão, embaixo, com sete travesseiros. As cortinas são de cobertor. Às seis da tarde, um funcionário acende uma vela dentro de uma lata e passa a falar baixo. Um visitante quis saber por que a lata. “Para não ser vista do céu”, respondeu a artista. “Minha mãe jantou assim até 1945.”',
          source('Descrição de uma instalação, escrita para este livro.'),
        ],
        q: 'Essa obra fala da guerra por meio',
        right: ['do medo', 'Embaixo da mesa, com a luz escondida, janta quem teme as bombas.'],
        wrong: [
          ['da espera', 'Ninguém falta: são sete pratos e sete travesseiros.'],
          ['da fome', 'Há sopa para todos. O estranho é onde ela foi servida.'],
          ['da culpa', 'Não se acusa quem atira, nem quem se esconde.'],
          ['do barulho', 'O funcionário fala baixo, e nenhuma sirene toca.'],
        ],
      },
      {
        text: [
          table(
            ['Obras e pessoas do museu', 'Mulheres'],
            ['Nas paredes', '9%'],
            ['No depósito', '46%'],
            ['Entre as compras do ano', '12%'],
            ['Na direção', '20%'],
            ['Entre os visitantes', '61%'],
          ),
          source('Museu e números inventados para este livro.'),
        ],
        q: '“Gostaríamos de expor mais artistas mulheres”, diz o diretor, “mas nos faltam obras delas.” Que linha da tabela responde a ele?',
        right: ['No depósito', 'Quase metade do que está guardado é delas. Basta subir a escada.'],
        wrong: [
          ['Nas paredes', 'Os 9% mostram o problema, e o diretor concorda com eles.'],
          [
            'Entre as compras do ano',
            'Explica por que o museu continua igual. A desculpa é outra.',
          ],
          ['Na direção', 'Diz quem decide, e não o que o museu possui.'],
          ['Entre os visitantes', 'Elas vão ao museu. Isso não enche parede.'],
        ],
      },
      {
        text: [
          'Na gráfica, Leopoldo leu a prova do cartaz: “Um intérprete de Libras na praça, já! Pelos surdos do bairro”. Chamou Hermes, que é surdo, e os dois ficaram olhando a folha. Hermes riscou uma palavra e escreveu outra por cima. Saiu assim: “Um intérprete de Libras na praça, já! Nós, surdos do bairro”.',
          source('Conto escrito para este livro.'),
        ],
        q: 'A correção de Hermes mudou',
        right: ['quem pede', 'Antes alguém falava por eles. Agora são eles que assinam.'],
        wrong: [
          ['o que se pede', 'O intérprete está nas duas versões.'],
          ['a quem se pede', 'Nenhuma das duas diz o nome do destinatário.'],
          ['onde se pede', 'A praça continua a mesma.'],
          ['com que pressa se pede', 'O “já!” não saiu do lugar.'],
        ],
      },
      {
        text: [
          'Ninguém quebrou nada, tia. Quebrar dá muito pó. O coronel sai da praça na terça, de caminhão, com o nariz embrulhado em jornal. Vai morar na biblioteca, entre a janela e a estante de história. A placa é a mesma, com todos aqueles elogios. A diferença é que, para chegar até ela, a pessoa agora passa pelos livros que contam o resto.',
          source('Carta escrita para este livro.'),
        ],
        q: 'A cidade respondeu à homenagem por meio de',
        right: [
          'um deslocamento',
          'A estátua e a placa são as mesmas. O lugar é que passou a falar.',
        ],
        wrong: [
          ['uma destruição', 'O nariz viajou até embrulhado.'],
          ['uma correção', 'Os elogios da placa ficaram como estavam.'],
          ['uma nova obra', 'Os livros já existiam na estante.'],
          ['um esquecimento', 'Quem entrar na biblioteca vai dar de cara com ele.'],
        ],
      },
      {
        text: [
          'O cartaz da rampa era feio, e eu disse isso à turma. Também não apressou nada: a obra já estava no orçamento. Em março a rampa ficou pronta. Mandei tirar o cartaz, e não acharam a escada. Faz nove anos. Ontem, uma menina do sexto ano, dessas que sobem a rampa correndo, parou diante dele e me perguntou como é que se entrava na escola antes. Não troco aquele papel por nenhum quadro.',
          source('Relatório de um professor, escrito para este livro.'),
        ],
        q: 'Para o professor, o cartaz valeu por ter',
        right: [
          'durado mais do que a causa',
          'O problema acabou em março. O papel ficou, e nove anos depois alguém perguntou.',
        ],
        wrong: [
          ['mudado a decisão de alguém', 'A rampa viria de qualquer jeito.'],
          ['revelado o talento da turma', 'Feio, diz o próprio professor.'],
          [
            'emocionado quem o encontrou',
            'A menina não se emociona. Fica curiosa, o que é melhor.',
          ],
          ['reunido os colegas', 'A turma ouviu uma crítica, e dela não se fala mais.'],
        ],
      },
    ],
  },
});
