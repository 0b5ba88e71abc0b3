/*
 * Builds the closing revision lesson of the term around one invented speech and a set of questions
 * to put to any text. The speech is marked up excerpt by excerpt, each mark leading to a note that
 * asks and answers one question; the table that follows generalises those questions into tools and
 * ties them to topics. The mini quiz and the final quiz then ask for the tools on fresh passages
 * without naming them. Nested helper calls are evaluated first, and topic receives their results
 * together with the plain data, its return value being the default export.
 */
import { callout, heading, markedText, quiz, source, table, topic, verse } from '#book/write.ts';

/**
 * A mark such as [[foi fechada|passiva]] puts the visible words before the bar and a note key
 * after it, so renaming a key, accents included, means editing both places. Thirteen marks,
 * thirteen notes and thirteen table rows match the number in the title. Note keys are not tool
 * names: promessa holds the question about the lost thread, while vaga matches the Promessa row.
 * The last row repeats the title of topic s13. Some oddities are the point of their questions: the
 * broken word and five dots in the poem, and one house drawn for 4 against eight for 5.
 */
export default topic({
  id: 's14',
  title: 'Uma peça, treze costuras',
  skills: ['EM13LP07', 'EM13LP15', 'EM13LP16', 'EM13LP23', 'EM13LP35', 'EM13LP48', 'EM13LP50'],

  reading: [
    'Na última aula antes do exame, ninguém pôde se sentar. Havia alfinetes em todas as cadeiras.',
    'Treze deles eram para uso. Conrado Lins, candidato em Vila Novena, tinha mandado apertar um colete e esquecido um discurso no bolso. Romualdo prendeu a folha na Banca, entregou um alfinete a cada aluno e disse: “Um furo, uma pergunta.”',

    heading('O discurso do colete'),
    markedText('s14-discurso', {
      title: 'Treze alfinetes',
      instruction: 'Antes de tocar num trecho, diga em voz baixa o que você perguntaria a ele.',
      text: [
        '“Boa noite! Vim falar [[da feira e do coreto|promessa]]. A feira, infelizmente, [[foi fechada|passiva]].',
        '[[Minha avó, coitada,|vítima]] vendia tapioca ali, e [[chorava quando chovia|caderno]]. Escutem bem: [[chorava, minha gente, chorava!|eco]] Quem é contra a reforma [[é contra a minha avó|espantalho]].',
        '[[Olhem este gráfico.|gráfico]] Pois é. [[Dizem que a Malvina quer vender a praça.|boato]] Eu não digo nada.',
        'A nova feira terá [[mais conforto e mais respeito|vaga]]. Fica pronta em [[xis meses|rascunho]]. [[O dinheiro aparece!|dinheiro]] E, na inauguração, hei de dizer: [[vim, vi e cobri!|César]] Todos comigo: [[Feira! Fei! Fé!|sílaba]]”',
      ],
      notes: {
        promessa:
          '**O fio.** Eram dois assuntos. Procure o coreto no resto do discurso. Boa sorte.',
        passiva:
          '**Por quem?** O “infelizmente” lamenta, e a voz passiva esconde quem trancou o portão.',
        vítima:
          '**O que se faz com ela?** “Coitada” põe a avó no lugar de vítima, e ela não abre mais a boca.',
        caderno:
          '**Quem viveu contaria assim?** No caderno da avó se lê: “Choveu. Vendi o dobro, porque ninguém podia ir embora.”',
        eco: '**É para o ouvido?** É. No papel, a repetição sobra. Na praça, ela espera os distraídos.',
        espantalho: '**Fica em pé?** Não. Ninguém falou mal da avó. Foi um espantalho de avental.',
        gráfico:
          '**E daí?** Faltou dizer o que é, como se lê e onde olhar. “Pois é” não explica barra nenhuma.',
        boato:
          '**Quem ganha, e por qual truque?** Ganha ele. A testemunha é um sujeito indeterminado: “dizem”.',
        vaga: '**Dá para conferir depois?** Mais do que quanto? Não há régua para isso.',
        rascunho:
          '**Já passou pela revisão?** O X marcava um número que faltava. Foi do rascunho direto para o colete.',
        dinheiro:
          '**Com que dinheiro?** Dinheiro de prefeitura não aparece. Está no orçamento, ou não está.',
        César:
          '**Que texto vem atrás?** “Vim, vi, venci”, frase atribuída a Júlio César. Sem ela, sobra um homem em cima de um telhado.',
        sílaba:
          '**O que se quebra, e o que fica?** Quebra-se a palavra, como num poema concreto. Fica o ritmo, e dentro da feira aparece a fé.',
      },
    }),
    source('Discurso inventado para este livro.'),

    heading('A caixa de costura'),
    table(
      ['Ferramenta', 'O que ela pergunta', 'Tópico'],
      ['Voz do verbo', 'Por quem?', 'Modalização'],
      ['Revisão', 'Isto ainda é rascunho?', 'Processo de escrita'],
      ['Repetição', 'É para o olho ou para o ouvido?', 'Do papel para a voz'],
      ['Apoio visual', 'O que é, como se lê, e daí?', 'Mostrar enquanto se fala'],
      ['Promessa', 'O que se poderá conferir?', 'Campanha'],
      ['Competência', 'O cargo pode? Com que verba?', 'Debate e plano'],
      ['Modo de contar', 'O que se faz com a personagem?', 'Romantismo a Naturalismo'],
      ['Ruptura', 'O que se quebra, e o que fica?', 'Modernismo em diante'],
      ['Autoria', 'Quem viveu, e quem contou?', 'Escrever a própria vida'],
      ['Argumento', 'Por onde convence? Fica em pé?', 'Argumentar'],
      ['Fio', 'Onde se paga o prometido?', 'O fio da redação'],
      ['Texto de trás', 'O que é preciso conhecer?', 'Textos da rede'],
      ['Assinatura', 'Quem ganha, e por qual truque?', 'Propaganda sem assinatura'],
    ),
    'Na prova, ninguém escreve ao lado do texto o nome da ferramenta. E uma só raramente basta. Na frase da avó, foi preciso medir a emoção e, ao mesmo tempo, perguntar quem a contava.',
    'O colete voltou para Vila Novena com o discurso no bolso. Os alfinetes, por descuido, foram junto. Dizem que Conrado nunca falou tão de pé.',
    callout(
      'Dois alfinetes',
      'Pegue o aviso, o bilhete ou o rótulo mais próximo. Escolha na tabela duas perguntas de blocos diferentes e faça as duas à mesma frase. Qual delas a frase não esperava?',
    ),
  ],

  activities: [
    quiz('mini-s14', {
      title: 'Mini quiz: que pergunta ainda falta?',
      questions: [
        {
          text: [
            '“Eu, Iracy Bastos, abrirei na praça, no dia 3 de maio, uma feira melhor.”',
            source('Promessa inventada para este livro.'),
          ],
          q: 'Que pergunta essa promessa ainda não respondeu?',
          right: [
            'Melhor em quê?',
            'Ela diz quem, onde e quando, o que já é raro. Mas “melhor” não se mede no dia 4.',
          ],
          wrong: [['Por quem será aberta?'], ['Em que lugar?'], ['A partir de quando?']],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Reescreva o discurso do colete para que sobrem no máximo três alfinetes. Quais você deixaria, e por quê?',
      hint: 'Num convite de aniversário com cinco problemas, alguém consertou a data e o endereço e deixou de propósito a piada que só os primos entendem. Comece pelo que impediria o ouvinte de cobrar depois. Um alfinete pode ficar, se você souber dizer para que ele serve.',
    },
    {
      ask: 'Invente uma questão de prova sobre um texto de quatro linhas. Ela precisa de duas ferramentas da tabela e não pode dizer o nome de nenhuma.',
      hint: 'Sobre a placa “Foi proibida a pesca, para o bem dos peixes”, alguém perguntou: “A quem a placa protege, e quem decidiu?” Escreva a pergunta, depois cinco respostas que um colega atento poderia defender. Sorteie a certa e só então ajuste as quatro linhas.',
    },
  ],

  quiz: {
    id: 'quiz-s14',
    label: 'Revisão do bimestre',
    key: 'BADBAECDEC',
    questions: [
      {
        text: [
          '**Aviso de terça-feira:** Foi decidido que as barracas de comida sairão do largo. A fumaça teria incomodado os moradores. *Associação do Largo*',
          '**Anúncio de sábado:** Irineu, presidente da Associação, convida para a inauguração da sua pastelaria, a única do largo! Desconto para moradores.',
          source('Textos inventados para este livro.'),
        ],
        q: 'Lidos em conjunto, os dois textos mostram que a saída das barracas favoreceu sobretudo',
        right: [
          'quem assinou o aviso',
          'O “foi decidido” de terça ganhou rosto no sábado: o do dono da única pastelaria.',
        ],
        wrong: [
          [
            'quem mora no largo',
            'Há um desconto para eles. Da fumaça, o aviso só diz que “teria” incomodado.',
          ],
          ['quem vendia nas barracas', 'Esses perderam o lugar.'],
          [
            'quem cuida da limpeza',
            'Menos barracas, menos sujeira, talvez. Nenhum dos textos fala disso.',
          ],
          ['quem passa pelo largo', 'Para o freguês, sobrou um só lugar onde comer.'],
        ],
      },
      {
        text: [
          'O cartaz da Fernanda dava gosto: letras de um palmo, quatro barras, cada uma com o seu nome. A voz também era boa, e no fim ela repetiu o principal. Só que, enquanto eu lia a primeira barra, ela já explicava a segunda. Li a segunda, e ela estava na quarta. Saí de lá com metade de cada coisa.',
          source('Relato escrito para este livro.'),
        ],
        q: 'O que Fernanda deveria mudar na próxima apresentação?',
        right: [
          'dar uma pausa depois de mostrar',
          'Quase ninguém lê e escuta ao mesmo tempo. Três segundos de silêncio salvariam as quatro barras.',
        ],
        wrong: [
          ['aumentar as letras do cartaz', 'Um palmo já se lê da última fila.'],
          ['retomar a ideia principal', 'Ela fez isso no fim.'],
          [
            'trocar as barras por uma tabela',
            'As barras estavam claras. O relógio delas é que corria.',
          ],
          ['pôr um nome em cada coluna', 'Cada barra tinha o seu.'],
        ],
      },
      {
        text: [
          'Meu primeiro ato como prefeita será criar um novo crime: quem soltar rojão perto de hospital pegará dois anos de cadeia. A regra valerá a partir de 1º de fevereiro, num raio de trezentos metros. Não custará nada, porque a guarda já faz a ronda. Três médicos e mil moradores assinam comigo.',
          source('Trecho de campanha inventado para este livro.'),
        ],
        q: 'O que impede essa promessa de ser cumprida?',
        right: [
          'o limite do cargo',
          'Crime e pena são assunto de lei federal. A prefeita promete com a caneta de Brasília.',
        ],
        wrong: [
          ['a falta de prazo', 'É 1º de fevereiro.'],
          ['a falta de apoio', 'Mil moradores e três médicos já assinaram.'],
          ['o custo da medida', 'Pode até haver algum, mas não é ele que barra a ideia.'],
          ['o texto impreciso', 'Trezentos metros e dois anos são medidas bem exatas.'],
        ],
      },
      {
        text: [
          '**Na gravação:** “Casei três vezes. A primeira, por amor. A segunda, por pressa. A terceira, porque ele sabia consertar fogão.”',
          '**No livro:** “Libânia casou-se por três vezes, a última delas por necessidade, e venceu cada provação com a coragem das mulheres simples.”',
          source('Trechos inventados para este livro.'),
        ],
        q: 'Na passagem da gravação para o livro, perdeu-se principalmente',
        right: [
          'o humor de quem viveu',
          'A heroína do livro enfrenta provações. A mulher da gravação escolhia, e ria das escolhas.',
        ],
        wrong: [
          ['a ordem dos acontecimentos', 'São três casamentos em fila, nas duas versões.'],
          ['o respeito pela personagem', 'O livro a respeita tanto que a transforma em estátua.'],
          ['a época dos casamentos', 'A gravação também não dizia nenhuma data.'],
          ['o número de maridos', 'Continuam três.'],
        ],
      },
      {
        text: [
          verse(
            'água mole água mole',
            'pedra pedra pedra',
            'água mole água mole',
            'pedra p dra pedra',
            'água mole água mole',
            'pedra · · · · · pedra',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'Um provérbio diz que a pedra acaba furada. O poema faz o leitor perceber isso por meio',
        right: [
          'do espaço aberto na linha',
          'O furo não é contado: ele aparece no meio das pedras, primeiro com uma letra a menos.',
        ],
        wrong: [
          ['da rima entre os versos', 'As linhas repetem palavras inteiras, sem procurar rima.'],
          [
            'do verbo no fim da frase',
            'O poema não tem verbo nem frase. O “fura” ficou no provérbio.',
          ],
          ['da conversa entre dois seres', 'Água e pedra se revezam, mas nenhuma responde.'],
          [
            'do conselho dado ao leitor',
            'A paciência é a lição do provérbio. Aqui, ninguém a recomenda.',
          ],
        ],
      },
      {
        text: [
          'Os clubes deveriam abrir as piscinas nas férias, porque nadar salva vidas. Em janeiro, Altamiro tirou do rio dois primos que não sabiam boiar. É verdade que o cloro custa caro. Um mês dele, porém, sai mais barato que um resgate. Os sócios, que só pensam em se bronzear, deviam ter vergonha. Quem sabe nadar volta para casa.',
          source('Parágrafo escrito para este livro.'),
        ],
        q: 'Em que momento o parágrafo deixa de sustentar a ideia que anunciou?',
        right: [
          'quando julga os sócios',
          'O bronzeado alheio não prova que nadar salva vidas. E perde quem talvez abrisse o portão.',
        ],
        wrong: [
          [
            'quando conta um caso',
            'Os primos que não boiavam são o exemplo de que a ideia precisava.',
          ],
          ['quando admite um gasto', 'É uma concessão, que logo recebe resposta.'],
          [
            'quando compara dois preços',
            'A comparação responde ao cloro e devolve o leitor à tese.',
          ],
          ['quando chega à última frase', 'Ela retoma a abertura com outras palavras.'],
        ],
      },
      {
        text: [
          '**De manhã:** Concluída a vistoria, constatou-se que o telhado, cuja madeira, de 1940, jamais fora substituída, ameaça ceder.',
          '**À tarde:** O telhado pode cair. Por quê? A madeira é de 1940. Nunca foi trocada. Nunca.',
          source('Versões de um texto escrito para este livro.'),
        ],
        q: 'As mudanças feitas à tarde indicam que o texto agora vai ser',
        right: [
          'falado numa reunião',
          'Frases curtas, uma pergunta e um eco: é o que precisa quem só vai ouvir uma vez.',
        ],
        wrong: [
          ['arquivado na prefeitura', 'Para o arquivo, a versão da manhã servia melhor.'],
          ['publicado numa lei', 'Lei não pergunta “por quê?” a si mesma.'],
          ['impresso num contrato', 'Ninguém assume ali nenhum compromisso.'],
          [
            'resumido numa legenda',
            'A tarde repetiu o “nunca”, e legenda não tem espaço para isso.',
          ],
        ],
      },
      {
        text: [
          '**Pedido de Evaldo, no mural:** Por favor, não encostem bicicletas na rampa do posto. Minha mãe usa cadeira de rodas.',
          '**No grupo do bairro, uma hora depois:** Querem PROIBIR as bicicletas na cidade! Leiam o mural antes que arranquem!',
          source('Textos inventados para este livro.'),
        ],
        q: 'A mensagem do grupo engana o leitor ao',
        right: [
          'aumentar o que foi pedido',
          'Uma rampa virou a cidade inteira. Contra esse pedido gigante, é fácil ficar indignado.',
        ],
        wrong: [
          ['inventar uma testemunha', 'Ela manda ler o mural, onde o pedido está mesmo.'],
          ['mudar a data do recado', 'Passou-se uma hora, e ninguém mexeu no calendário.'],
          [
            'fingir que é de Evaldo',
            'A mensagem ataca o pedido. Em nenhum momento fala em nome dele.',
          ],
          ['prometer uma recompensa', 'Há pressa, com o “antes que arranquem”. Prêmio, não.'],
        ],
      },
      {
        text: [
          table(
            ['Candidato', 'Creches no plano'],
            ['Malvina Prates', '🏠 4'],
            ['Conrado Lins', '🏠🏠🏠🏠🏠🏠🏠🏠 5'],
          ),
          source('Folheto da campanha de Conrado Lins, inventado para este livro.'),
        ],
        q: 'Como o folheto tenta ganhar o eleitor?',
        right: [
          'Exagera uma diferença.',
          'Os números dizem quatro e cinco. As casinhas dizem uma e oito, e o olho chega antes.',
        ],
        wrong: [
          [
            'Esconde uma proposta.',
            'As quatro creches de Malvina estão ali, atrás de uma casinha só.',
          ],
          [
            'Troca um número por outro.',
            'Nada indica que os números sejam falsos. O exagero é das figuras.',
          ],
          ['Mistura duas épocas.', 'São dois planos para o mesmo mandato.'],
          [
            'Ataca a vida da adversária.',
            'Malvina sai encolhida no desenho, mas da vida dela não se fala.',
          ],
        ],
      },
      {
        text: [
          '**Capa:** *Não nasceu ninguém hoje*. Diário de Rebeca Couto, parteira em Teresina, 1961 a 1964.',
          '**Página 5:** O caderno, dedicado às netas, foi achado por uma delas atrás de um rádio. Trechos repetidos foram retirados, e a linguagem foi suavizada.',
          source('Livro inventado para este livro.'),
        ],
        q: 'Que informação faz falta a quem quiser confiar nas palavras desse diário?',
        right: [
          'quem mexeu no texto',
          'Os trechos “foram retirados” e a linguagem “foi suavizada”. Por quem, e com que direito?',
        ],
        wrong: [
          ['quem viveu os fatos', 'Rebeca Couto, com nome e profissão na capa.'],
          ['quem encontrou o caderno', 'Uma das netas. Qual delas não muda uma vírgula do texto.'],
          ['para quem ele foi escrito', 'Para as netas, diz a dedicatória.'],
          ['em que anos foi escrito', 'De 1961 a 1964.'],
        ],
      },
    ],
  },
});
