/*
 * Assembles one lesson on biopiracy and traditional knowledge as plain data and hands it to
 * topic(), whose result is the default export. The helpers are called while the object literal is
 * being built, so markedText, heading, list, pairs, gaps, source and table have returned their
 * pieces before topic() runs. Reading, activities and quiz lean on one another: the five terms
 * typed in the gap exercise are introduced in bold in the reading or its pop-up notes, and the
 * first quiz question draws its options from the rights listed there. Rewording a definition
 * therefore means checking the exercises that depend on it.
 */
import { gaps, heading, list, markedText, source, table, topic } from '#book/write.ts';
import { pairs } from './pieces.ts';

/**
 * The id 'c06' is repeated in markedText, pairs and gaps, so change all four together. Each
 * [[text|key]] mark needs its key in notes: planta, saber, pergunta, nome. Gap hints encode the
 * answer by hand, so a new answer needs a new pattern and letter count: "patente" gives p _ t _ n
 * t _ and 7. Every gap item carries a why because words.right inserts {why}. In quiz entries,
 * right pairs the answer with its explanation, while wrong holds one-element arrays. The murixi
 * question depends on dates: the 1952 song precedes the 1998 request, whereas the 2001 label
 * follows it.
 */
export default topic({
  id: 'c06',
  title: 'Biopirataria e saberes tradicionais',
  skills: ['CHSOA1C3'],

  reading: [
    'Heliana abre malas na alfândega há vinte anos. Nesta havia três camisas, um saco de sementes, folhas prensadas em jornal e um caderno.',
    'As sementes não tinham licença e ficaram retidas. O caderno passou: papel pode viajar. Era a parte cara da bagagem.',
    markedText('c06', {
      title: 'Caderno do passageiro, página 12',
      instruction: 'Toque nos trechos marcados. O caderno e a planta são inventados.',
      text: [
        '“[[Cipó de casca vermelha, folhas em par|planta]]. Colhido no quintal de dona Galdina. [[Ela esfrega a casca na canoa, e o cupim não entra|saber]]. Aprendeu com a avó. [[Não perguntei se podia anotar|pergunta]]. Chegando em casa, [[registrar no meu nome|nome]].”',
      ],
      notes: {
        planta:
          '**Patrimônio genético**: a informação que os seres vivos carregam, da raiz ao veneno. No Brasil, quem quer pesquisá-la ou lucrar com ela precisa seguir a lei.',
        saber:
          '**Conhecimento tradicional associado**: o que um povo ou uma comunidade sabe sobre a planta. Poupa a um laboratório anos de tentativas.',
        pergunta:
          'Faltou o **consentimento prévio**. Prévio quer dizer antes, e não na carta de agradecimento.',
        nome: 'Ele quer uma **patente**: o direito de explorar sozinho uma invenção, em geral por vinte anos. Invenção de quem?',
      },
    }),
    'Procurar na natureza algo que sirva à indústria se chama **bioprospecção**, e dá para fazê-lo às claras. Quando se leva a planta ou o saber sem autorização, e sem dividir o que rendem, o nome é **biopirataria**.',

    heading('Novidade para quem?'),
    'Só se patenteia o que é novo. Em 1986, um americano patenteou nos Estados Unidos uma variedade do cipó da ayahuasca, com que muitos povos da Amazônia preparam uma bebida sagrada. Organizações indígenas contestaram, e em 1999 o registro foi cancelado.',
    'Veja, porém, a prova que convenceu os examinadores. Não foram os séculos de uso. Foram folhas secas do mesmo cipó, guardadas num museu de Chicago, com etiqueta e data. Dois anos depois, o dono recuperou a patente. Em 2003, ela venceu, de velha.',
    'Uma planta não é descoberta no dia em que alguém de fora repara nela. Mas a lei de muitos países foi escrita para quem tem etiqueta, e quase todo saber da floresta mora na voz.',

    heading('Combinar antes'),
    'Em 2010, países reunidos em Nagoia, no Japão, acertaram uma regra: quem usa a natureza de outro pede licença e divide o ganho. No Brasil, a lei 13.123, de 2015, garante a quem guarda o saber, entre outros direitos:',
    list(
      '**Consentimento prévio:** responder sim, não ou ainda não.',
      '**Indicação da origem:** ver o nome do seu povo ou lugar onde o saber aparecer.',
      '**Repartição de benefícios:** receber parte do que o produto rende, em dinheiro ou de outra forma.',
      '**Participação:** ter voz nas decisões que vêm depois do sim.',
      '**Uso livre:** continuar a fazer e a vender o que sempre fez.',
    ),
    'Planta também intoxica, e saber usá-la inclui saber quando não usar. É outro motivo para não arrancar uma frase do caderno e deixar dona Galdina para trás.',
  ],

  activities: [
    pairs(
      'c06',
      'Da mata à prateleira',
      ['Curare', 'Inspirou relaxantes para cirurgias'],
      ['Jaborandi', 'Vira colírio contra o glaucoma'],
      ['Urucum', 'Dá cor ao queijo e ao batom'],
      ['Pau-rosa', 'Perfuma quem pode pagar'],
      ['Látex', 'Pousa com o avião, no pneu'],
    ),
    gaps('c06', {
      title: 'Caça ao termo',
      instruction: 'Leia a pista e digite o termo. Acentos e maiúsculas não contam.',
      form: 'typed',
      accents: false,
      items: [
        {
          text: 'Levar a planta ou o saber de alguém sem licença e sem dividir o ganho: ___',
          hint: 'Dica: b _ o p _ r _ t _ r _ a (12 letras)',
          answer: 'biopirataria',
          why: 'Este pirata dispensa navio. Basta um caderno.',
        },
        {
          text: 'O documento que deixa uma única pessoa ou empresa explorar uma invenção: ___',
          hint: 'Dica: p _ t _ n t _ (7 letras)',
          answer: 'patente',
          why: 'Um dia ela vence, e a invenção passa a ser de todos.',
        },
        {
          text: 'O sim de uma comunidade que sabe para que vão usar o que ela ensina: ___',
          hint: 'Dica: c _ n s _ n t _ m _ n t _ (13 letras)',
          answer: 'consentimento',
          why: 'E ele só vale se o não também era possível.',
        },
        {
          text: 'A divisão do que rendeu um produto nascido de um saber tradicional: ___ de benefícios',
          hint: 'Dica: r _ p _ r t _ ç _ _ (10 letras)',
          answer: 'repartição',
          why: 'Pode ser dinheiro, escola, barco, pesquisa.',
        },
        {
          text: 'A busca, na natureza, de substâncias que sirvam à indústria: ___',
          hint: 'Dica: b _ _ p r _ s p _ c ç _ _ (13 letras)',
          answer: 'bioprospecção',
          why: 'Prospectar é procurar. O que vem depois é que pode ser honesto ou não.',
        },
      ],
      words: {
        right: '✅ Correto! “{answer}” é exatamente isso! {why}',
        wrong: '❌ Ainda não. Olhe a dica e tente de novo.',
        open: 'Digite o termo...',
        allRight: '🏆 Todos os termos encontrados! Você domina o vocabulário!',
      },
    }),
  ],

  questions: [
    {
      ask: 'Em 1876, o inglês Henry Wickham embarcou milhares de sementes de seringueira para Londres. Nenhuma lei da época proibia. Foi roubo?',
      hint: 'Treine com um caso menor. O vizinho prova o bolo da sua mãe, adivinha a receita e abre uma confeitaria. Responda em separado: era permitido? Era justo? Quem perdeu, e quando percebeu? As respostas não precisam concordar.',
    },
    {
      ask: 'Escolha uma coisa que alguém lhe ensinou a fazer com as mãos. Escreva a etiqueta dela: de onde veio, quem pode usar, o que se devolve a quem ensinou.',
      hint: 'Um nó de rede poderia ter esta: “Veio de um tio, que o aprendeu num barco. Use à vontade. Em troca, ensine a mais um.” Se a pessoa puder ler a etiqueta, melhor ainda. Ela mudaria alguma linha?',
    },
    {
      ask: 'Uma folha talvez ajude doentes do mundo inteiro. A comunidade que a conhece respondeu “ainda não”. Que pergunta você faria a cada lado?',
      hint: 'Uma banda não quer ceder a música a uma campanha de vacinação. À banda, eu perguntaria o que deu errado da outra vez. À campanha, quem vai aparecer no cartaz. Procure uma pergunta que o outro lado gostaria de ter feito.',
    },
  ],

  curiosities: [
    '🐍 O captopril, remédio para a pressão, saiu de pesquisas brasileiras com o veneno da jararaca. A patente ficou com uma empresa estrangeira. A jararaca não ficou com nada.',
    '🧀 No rótulo do queijo, o urucum costuma viajar disfarçado. Procure por INS 160b.',
    '🏹 O curare, veneno de flechas, só age quando entra no sangue. Por isso a caça pode ir para a panela.',
    '❄️ Sementes brasileiras de arroz, milho e feijão dormem num cofre gelado em Svalbard, perto do Polo Norte.',
  ],

  quiz: {
    questions: [
      {
        text: [
          'Senhor diretor,',
          'O sabonete ficou bonito. No rótulo se lê “com o saber das mulheres do Lago Comprido”, como assinamos há dois anos, depois de três reuniões e muito café. Na feira, o nosso, de panela, ainda vende mais que o seu. Na terça, chegou de balsa a nossa parte do lucro, até o último centavo: uma estátua de quatro metros, de uma senhora com um sabonete na mão. Ficou parecida. Só não encontramos, em nenhuma ata, quem de nós pediu uma estátua.',
          source('Carta de Maurília, escrita para este livro.'),
        ],
        q: 'Que direito de quem guarda o saber foi desrespeitado?',
        right: [
          'A participação nas decisões',
          'O lucro foi repartido, e por inteiro. Quem escolheu a estátua, porém, foi a empresa sozinha. O sim de dois anos antes não vale por todas as decisões seguintes.',
        ],
        wrong: [
          ['O consentimento prévio'],
          ['A indicação da origem'],
          ['A repartição dos benefícios'],
          ['O uso livre do saber'],
        ],
      },
      {
        text: [
          '**Ata.** A empresa ofereceu 2% das vendas do creme. Neuzimar perguntou quanto se vende, e a oferta voltou para a pasta. Porfírio quer que comprem a nossa andiroba até o fim dos tempos. A mãe dele duvida que o creme dure tanto. Ficou assim: todo ano, em fevereiro, dois dos mais novos embarcam com mala e caderno. Em dezembro, voltam sabendo mexer no microscópio. Da próxima vez, a pesquisa começa aqui.',
          source('Ata escrita para este livro.'),
        ],
        q: 'A repartição de benefícios nem sempre vem em dinheiro. Nesse acordo, a comunidade receberá',
        right: [
          'a formação de jovens',
          'Dez meses fora, caderno e microscópio: eles vão estudar, e o saber de laboratório virá morar ao lado do outro. A parte nas vendas foi oferecida, mas voltou para a pasta.',
        ],
        wrong: [
          ['uma parte das vendas'],
          ['a compra de toda a safra'],
          ['um laboratório novo'],
          ['mudas da planta estudada'],
        ],
      },
      {
        text: [
          'Em 1998, uma fábrica pediu a patente de um novo uso da casca de murixi: colar louça quebrada. Quem contestou o pedido juntou cinco provas.',
          table(
            ['Prova', 'Ano', 'O que traz'],
            ['Planta seca', '1911', 'um galho de murixi, com flor, num museu'],
            [
              'Carta',
              '1934',
              '“A travessa chegou em cacos. Obrigada também pelo murixi, que perfumou a mala.”',
            ],
            ['Canção', '1952', '“Murixi juntou meu pote, meu amor não quis juntar.”'],
            ['Fotografia', '1977', 'uma oleira raspa um murixi; ao lado, três potes inteiros'],
            ['Rótulo', '2001', '“Cola de murixi, a mesma da bisavó”'],
          ),
          source('Planta e documentos inventados para este livro.'),
        ],
        q: 'Não é novo o que alguém já sabia. Que prova mostra que esse uso da casca era conhecido antes do pedido?',
        right: [
          'A canção',
          'Juntar um pote com murixi é o uso que a fábrica diz ter inventado, e já se cantava isso em 1952. A fotografia mostra a casca e potes, mas nenhum quebrado. O rótulo chegou depois do pedido.',
        ],
        wrong: [['A carta'], ['A fotografia'], ['A planta seca'], ['O rótulo']],
      },
      {
        q: 'Com licença do governo e o acordo dos moradores, um laboratório testou trezentas folhas à procura de um corante. Não achou nenhum. Esse trabalho se chama',
        right: [
          'bioprospecção',
          'É a busca, e ela existe mesmo quando volta de mãos vazias. Para ser biopirataria, faltariam a licença e o acordo.',
        ],
        wrong: [['biopirataria'], ['extrativismo'], ['patenteamento'], ['manejo florestal']],
      },
      {
        text: [
          'Dizem que descobri este verniz. Belchior me mostrou a árvore em dez minutos, e eu lhe agradeço diante de todos. Minha assistente derrubou o vidro errado na panela certa. Mas árvores boas e acidentes felizes há às dúzias, e quase todos morrem numa gaveta. O nosso passou onze anos sem dar um centavo. Todo janeiro, dona Estelita, que tem uma padaria e nunca viu um laboratório, mandava um envelope com um bilhete: “E aí?” Este prêmio é a minha resposta.',
          source('Discurso escrito para este livro.'),
        ],
        q: 'Uma descoberta tem muitos donos possíveis. A quem o discurso dá o maior mérito?',
        right: [
          'A quem pagou a pesquisa',
          'O envelope de janeiro sustentou onze anos de trabalho sem retorno. O homem que conhecia a árvore recebe um agradecimento, e o acidente, um sorriso. Você daria o prêmio à mesma pessoa?',
        ],
        wrong: [
          ['A quem ensinou o uso'],
          ['A quem cometeu um erro'],
          ['A quem conservou a mata'],
          ['A quem repetiu os testes'],
        ],
      },
    ],
  },
});
