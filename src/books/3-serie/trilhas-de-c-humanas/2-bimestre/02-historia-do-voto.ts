/*
 * Builds one lesson on who could vote in Brazil, as a single nested value handed to topic() and
 * exported as the default. The imported helpers wrap the parts that are more than plain text, so
 * their calls run first, in the order written, and topic() receives their results. The facts flow
 * downwards: the reading states dates and rules, the two activities drill them, and the quiz asks
 * for them again inside invented texts. A change to a date in the reading therefore has to be
 * followed through the activities, the quiz and their explanations. No function is declared here
 * and no state is kept; the work happens once, when the module loads.
 */
import { callout, choice, figure, heading, reveal, source, table, topic } from '#book/write.ts';

/**
 * The reading is a flat list, read from top to bottom. A heading() call is one more element and
 * does not contain the paragraphs after it, so moving a paragraph past a heading moves it into
 * another section. The same holds for source(), which follows the passage it credits. Strings are
 * single-quoted and speech inside them uses curly quotes or dashes, so nothing needs escaping; a
 * straight apostrophe in new text would end the string unless escaped. Double asterisks mark terms
 * within a string and must stay in pairs.
 */
export default topic({
  id: 't2',
  title: 'História do Voto no Brasil',
  skills: ['CHSOA2C1'],

  reading: [
    'Em 1990, uma professora de Senador Guiomard gravou quatro mulheres da mesma família. Três delas ainda chamavam a cidade de Quinari. A pergunta era se podiam votar quando eram moças.',
    '— Em 1930, no Ceará? Mulher? — riu Zenóbia.',
    '— Em 1950, eu podia, se soubesse assinar. Não sabia — disse Palmira.',
    '— Em 1974 votei para deputado e senador. Governador e presidente, ninguém votava — disse Marivalda.',
    '— Eu sou moça agora, e tirei o título aos dezesseis — disse Valdelice. — Ninguém me obrigou.',
    source('Conversa escrita para este livro.'),
    figure('02-portas.svg', {
      alt: 'Quatro portas. A de 1930 está trancada com uma barra. A de 1950 tem um cadeado com a letra A. A de 1974 está meio aberta. A de 1990 está aberta, e a luz sai por ela.',
      caption: 'Zenóbia, Palmira, Marivalda e Valdelice diante da mesma porta.',
    }),

    heading('As perguntas do porteiro'),
    'Toda lei eleitoral responde a uma pergunta que parece simples: quem é o povo? Na Constituição de 1824, era quem tivesse certa renda. Esse é o **voto censitário**. Escravizados nem chegavam à porta. Depois, a pergunta foi mudando:',
    table(
      ['O que se exigia', 'Quem ficava de fora', 'Até quando'],
      ['Ter renda', 'Os mais pobres', '1889'],
      ['Ser homem', 'As mulheres', '1932'],
      ['Saber ler', 'Os **analfabetos**, de 1881 em diante', '1985'],
      ['Ter 18 anos', 'Os jovens de 16 e 17', '1988'],
    ),
    'A primeira Constituição da República, em 1891, barrou também mendigos, frades e soldados rasos. Só em 1988 se chegou perto do **sufrágio universal**: o voto de todos, com poucas exceções. Para quem tem 16 ou 17 anos, mais de 70 ou não sabe ler, ele é **facultativo**.',

    heading('A porta também anda para trás'),
    'Parece uma subida sem tropeço. Não foi. No Império, um lavrador que não lia podia votar, se tivesse a renda. Em 1881, a **Lei Saraiva** trouxe o voto direto para deputado, o que era um avanço, e passou a exigir leitura de quem se alistava. Num país quase sem escolas, isso esvaziou a fila. Havia mais de um milhão de votantes. Sobraram cerca de 150 mil eleitores.',
    'O direito perdido levou 104 anos para voltar. Palmira votou pela primeira vez em 1986. Tinha 54 anos e foi de batom.',

    heading('Quem empurrou'),
    'Nenhuma dessas portas se abriu sozinha. No Rio Grande do Norte, uma lei estadual deixou as mulheres votarem já em 1927. No ano seguinte, Alzira Soriano foi eleita prefeita de Lajes. Já os votos que as mulheres tinham dado para senador foram anulados pelo próprio Senado. As **sufragistas** insistiram: escreviam a jornais, jogavam panfletos de avião, batiam em gabinetes.',
    'O Código Eleitoral de 1932 reconheceu o voto feminino no país inteiro, e em 1933 ele foi usado pela primeira vez numa eleição nacional. Naquele ano, Almerinda Farias Gama, datilógrafa, negra e delegada do seu sindicato, foi fotografada pondo o seu voto na urna. A foto é fácil de achar. Repare em quem mais aparece nela.',
    callout(
      'No Acre',
      'Senador Guiomard tem nome de gente, e esse nome tem a ver com voto. José Guiomard dos Santos apresentou o projeto que fez do território um estado. A lei saiu em junho de 1962. Em outubro, os acreanos escolheram um governador pela primeira vez.',
    ),
  ],

  activities: [
    reveal('t2', {
      title: 'De que o voto era feito',
      instruction: 'Abra cada data. Repare em quem podia espiar.',
      form: 'timeline',
      items: [
        {
          label: 'Colônia',
          title: 'Cera',
          text: 'Nas câmaras das vilas, decidiam os **homens bons**: donos de terra, de família respeitada. As listas dos escolhidos iam dentro de bolas de cera. No dia marcado, um menino de até sete anos punha a mão no saco e tirava uma.',
        },
        {
          label: '1824',
          title: 'Degraus',
          text: 'O cidadão com renda votava em eleitores mais ricos do que ele, e estes votavam nos deputados. Era uma **eleição indireta**.',
        },
        {
          label: 'Até 1955',
          title: 'Papel do partido',
          text: 'Cada partido imprimia as próprias cédulas e as entregava ao eleitor. Quem lhe dava o papel sabia em quem ele ia votar.',
        },
        {
          label: '1955',
          title: 'Papel da Justiça',
          text: 'A cédula única, com o nome de todos, estreou na eleição para presidente. Bastava um X, e ninguém o via.',
        },
        {
          label: '1996',
          title: 'Botões',
          text: 'A urna eletrônica começou em 57 cidades. Em 2000, chegou ao país inteiro. As teclas têm braile.',
        },
      ],
    }),
    choice('t2', {
      title: 'Você é o porteiro',
      instruction: 'A pessoa chega no ano indicado e quer votar. A lei da época deixa?',
      options: ['Deixa', 'Não deixa'],
      items: [
        {
          text: '1860. Um lavrador que não sabe ler, com a renda exigida.',
          answer: 0,
          why: 'No Império, antes de 1881, a leitura não era pedida.',
        },
        {
          text: '1900. Um soldado raso que lê muito bem.',
          answer: 1,
          why: 'A Constituição de 1891 deixou os soldados rasos de fora.',
        },
        {
          text: '1925. Uma professora de Belo Horizonte, com trinta anos.',
          answer: 1,
          why: 'Ela ensinava os meninos que votariam antes dela.',
        },
        {
          text: '1933. Uma datilógrafa do Rio de Janeiro, com título na bolsa.',
          answer: 0,
          why: 'Foi a primeira eleição nacional com mulheres.',
        },
        {
          text: '1960. Um pescador que assina com o polegar.',
          answer: 1,
          why: 'Ele teria de esperar mais 25 anos.',
        },
        {
          text: '1989. Uma estudante de dezesseis anos.',
          answer: 0,
          why: 'A Constituição tinha um ano, e a eleição era para presidente.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Entreviste alguém com mais de sessenta anos sobre a primeira vez que votou. Que pergunta renderia mais do que “em quem?”',
      hint: 'O voto é secreto, e a boa pergunta respeita isso. Para falar de um primeiro emprego, “que sapato você usou?” abre mais a memória do que “quanto ganhava?”. Pense em objetos, cheiros, companhia, medo. Anote as palavras da pessoa, e não o seu resumo.',
    },
    {
      ask: 'Se o voto fosse facultativo para todos, quem você acha que deixaria de ir? Isso mudaria o que os candidatos prometem?',
      hint: 'Imagine uma reunião da associação de moradores sem lista de presença. Quem some primeiro: quem está contente, quem trabalha à noite, quem mora longe? E de que assunto ninguém mais fala? Defenda uma posição e, depois, escreva a melhor frase de quem discorda.',
    },
    {
      ask: 'Que pergunta o porteiro de hoje ainda faz? Escolha alguém que não vota e decida se a razão é boa.',
      hint: 'Comece por um caso fora da política. O clube de natação exige saber nadar? Parece bom, até você lembrar que é lá que se aprende. Agora pense em quem tem 15 anos, ou em quem mora aqui e nasceu em outro país. A exigência protege a eleição ou só mantém um costume?',
    },
  ],

  curiosities: [
    'Num cantão da Suíça, as mulheres só votaram nos assuntos locais em 1991, e porque um tribunal mandou. Lá se votava na praça, de mão levantada.',
    'Em 1933, a médica Carlota Pereira de Queirós foi a única mulher entre 254 constituintes. Quando ela pedia a palavra, ninguém perguntava de quem era a voz. 🗳️',
  ],

  quiz: {
    id: 'qz_b1t2',
    questions: [
      {
        text: [
          'Saí às quatro da manhã, de sapato na mão. Cheguei antes do juiz. Como eu lia a Bíblia para o ramal inteiro, pediram que lesse em voz alta o cartaz da parede, e li. O escrivão estendeu a mão e ficou esperando. Na bolsa havia um pente e o dinheiro do peixe. O que ele queria tinha virado barquinho, na véspera, nas mãos do meu sobrinho.',
          source('Lembrança de 1950, escrita para este livro.'),
        ],
        q: 'A peixeira voltou para casa sem votar por falta de',
        right: ['documento', 'O título de eleitor navegou antes dela.'],
        wrong: [
          ['transporte', 'O caminho era longo, e ela o venceu a pé.'],
          ['instrução', 'Em 1950 era preciso ler, e ela leu para todos ouvirem.'],
          ['dinheiro', 'O do peixe estava na bolsa. Votar não custava nada.'],
          ['idade', 'Ninguém lhe perguntou quantos anos tinha.'],
        ],
      },
      {
        text: [
          '**Levo a urna no lombo da mula e durmo com ela ao alcance do braço.**',
          'Aprendi a ler aos vinte anos. O que ganho vai para minha mãe, que já vota. O juiz vota. O padeiro vota. No domingo, abro a porta para todos eles, fico de pé até as cinco e devolvo a caixa cheia.',
          '**Falta o meu.**',
          source('Cartaz inventado para este livro.'),
        ],
        q: 'O cartaz defende o direito de voto',
        right: ['dos soldados', 'Quem escolta a urna e guarda a porta é quem não pode usá-la.'],
        wrong: [
          ['dos analfabetos', 'Ele aprendeu tarde, mas aprendeu. A barreira é outra.'],
          ['das mulheres', 'A mãe dele já vota.'],
          ['dos jovens', 'Ele já passou dos vinte anos. A idade conta a história da leitura.'],
          ['dos pobres', 'O dinheiro é curto, e não é por isso que ele fica na porta.'],
        ],
      },
      {
        q: 'Com a Lei Saraiva, de 1881, o número de pessoas que votavam no Brasil',
        right: ['caiu para menos de um quinto', 'De mais de um milhão para cerca de 150 mil.'],
        wrong: [
          [
            'dobrou em poucos anos',
            'O voto ficou direto, mas a exigência de leitura esvaziou a fila.',
          ],
          ['permaneceu quase o mesmo', 'Foi uma das maiores mudanças da nossa história eleitoral.'],
          [
            'cresceu nas cidades e caiu no campo',
            'Nas cidades também havia muita gente que não lia.',
          ],
          ['cresceu no campo e caiu nas cidades', 'No campo havia ainda menos escolas.'],
        ],
      },
      {
        text: [
          'Senhores senadores, recebi a notícia de que o meu voto foi retirado da conta, e agradeço o cuidado. Votar cansa: são três linhas e um envelope. Volto descansada à direção da escola, aos impostos da loja e aos seus futuros colegas, a quem ensino a escrever o próprio nome.',
          source('Carta de uma professora de 1928, inventada para este livro.'),
        ],
        q: 'Diante da decisão do Senado, a professora',
        right: [
          'zomba do motivo dos senadores',
          'Quem dirige, paga e ensina não se cansaria com três linhas. O elogio é ironia.',
        ],
        wrong: [
          [
            'aceita a prudência dos senadores',
            'Ela agradece, e o resto da carta desmente o agradecimento.',
          ],
          ['pede um favor aos senadores', 'Não há pedido nenhum na carta.'],
          ['explica a lei aos senadores', 'Ela fala da sua rotina, e não da lei.'],
          ['lamenta a sorte dos senadores', 'Os futuros colegas deles é que estão na sala dela.'],
        ],
      },
      {
        text: [
          table(
            ['Morador', 'Antes', 'Depois'],
            ['Mestre-escola, que aluga um quarto', 'vota', 'não vota'],
            ['Criador de bois, que assina com uma cruz', 'vota', 'vota'],
            ['Vigário, que mora na casa da igreja', 'vota', 'não vota'],
            ['Herdeiro de um sítio, 21 anos', 'vota', 'vota'],
            ['Tropeiro, que vive na estrada', 'vota', 'não vota'],
          ),
          source('Lista de uma vila inventada, antes e depois de uma reforma.'),
        ],
        q: 'A reforma tirou o voto de quem não tinha',
        right: ['propriedade', 'O criador e o herdeiro têm terras. Os outros três, não.'],
        wrong: [
          ['instrução', 'O mestre-escola saiu, e quem assina com uma cruz ficou.'],
          ['endereço', 'O tropeiro sugere isso, mas o vigário tem casa onde morar.'],
          ['idade', 'O mais novo da lista continua a votar.'],
          ['família', 'A tabela não diz quem era casado.'],
        ],
      },
      {
        text: [
          'Aos setenta anos, Deocleciano e o compadre Quirino souberam que já não eram obrigados a votar. Apertaram as mãos: o primeiro a ficar em casa pagaria uma leitoa. Isso foi há dezesseis anos. Hoje, Deocleciano vestiu a camisa que a finada mulher passava, levou dois netos pela mão e cumprimentou meia cidade. Na saída, procurou um rosto na fila. Achou. “Ainda de pé, é?”, disse, e voltou contrariado.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'O que tira Deocleciano de casa em dia de eleição é',
        right: ['uma aposta', 'Ele só fica contrariado porque Quirino também apareceu.'],
        wrong: [
          ['uma saudade', 'A camisa lembra a mulher. O que ele procura na fila é outra pessoa.'],
          ['uma obrigação', 'Depois dos setenta, o voto é facultativo.'],
          ['uma lição aos netos', 'Eles vão junto, e nada lhes é explicado.'],
          ['uma visita aos amigos', 'Meia cidade ganhou um aceno, de passagem.'],
        ],
      },
      {
        q: 'Nas câmaras das vilas coloniais, eram chamados de “homens bons” os que tinham',
        right: ['terras e família respeitada', 'Bondade não era exigida.'],
        wrong: [
          ['estudo numa universidade', 'Poucos tinham, e não era isso que abria a câmara.'],
          [
            'serviço prestado na guerra',
            'Podia ajudar no prestígio. O nome vinha da posição social.',
          ],
          ['cargo na administração da Igreja', 'A câmara era dos proprietários da vila.'],
          [
            'fama de justos entre os pobres',
            'É o que a expressão sugere hoje. Na época, falava de posses.',
          ],
        ],
      },
      {
        q: 'Qual destas pessoas só passou a poder votar com a Constituição de 1988?',
        right: ['Uma balconista de dezesseis anos', 'Foi ela que baixou a idade de 18 para 16.'],
        wrong: [
          ['Uma professora de trinta anos', 'As mulheres votam desde o Código de 1932.'],
          ['Um pescador que não sabe ler', 'Foi por pouco: a mudança é de 1985.'],
          ['Um ferreiro sem renda fixa', 'A exigência de renda caiu em 1889.'],
          [
            'Uma viúva de setenta e cinco anos',
            'Ela já podia. Depois dos 70, o voto é facultativo.',
          ],
        ],
      },
      {
        text: [
          '— Três horas de fila, Eronildes! Metade está aqui por medo da multa.',
          '— Medo de três reais? O que eles têm é vergonha do vizinho.',
          '— Pois por mim vinha quem quisesse.',
          '— Por mim também. Aí eu ia saber com quantos vizinhos posso contar.',
          '— E eu ia almoçar.',
          source('Conversa de fila, escrita para este livro.'),
        ],
        q: 'Os dois eleitores concordam em que',
        right: [
          'o voto deveria ser facultativo',
          'Cada um tem a sua razão, e uma delas é o almoço.',
        ],
        wrong: [
          ['a multa deveria ser mais alta', 'Um acha que ela assusta. O outro faz pouco dela.'],
          ['a fila deveria andar mais depressa', 'Só o primeiro reclama da demora.'],
          [
            'os vizinhos deveriam se conhecer melhor',
            'Isso interessa a Eronildes. O outro pensa na comida.',
          ],
          [
            'os faltosos deveriam se envergonhar',
            'A vergonha explica por que eles vieram. Ninguém a receita.',
          ],
        ],
      },
      {
        text: [
          'Colegas, o voto brasileiro é um rio que desce a serra. Nasceu fino, entre uns poucos senhores. Recebeu os pobres numa curva, as mulheres em outra, depois quem não lia, depois nós, os mais novos. Cada afluente o engrossou, e nunca uma gota tornou a subir. Que alegria ser a água que chega por último!',
          source('Discurso de formatura, escrito para este livro.'),
        ],
        q: 'A imagem do rio, no discurso, apresenta a história do voto como',
        right: [
          'um avanço contínuo e sem recuos',
          'É o que a imagem diz, e a Lei Saraiva a desmente: em 1881, muita água tornou a subir.',
        ],
        wrong: [
          [
            'um avanço com recuos',
            'O discurso nega qualquer recuo. Na história houve um, em 1881.',
          ],
          [
            'um avanço dos últimos anos',
            'Os mais novos chegam por último a um rio que já era grande.',
          ],
          ['um avanço que veio de fora', 'Os afluentes são gente daqui mesmo.'],
          ['um avanço que se desfaz', 'O rio engrossa até o fim.'],
        ],
      },
    ],
  },
});
