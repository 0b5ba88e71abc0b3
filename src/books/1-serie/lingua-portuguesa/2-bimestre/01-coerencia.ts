/*
 * Builds one chapter on textual coherence as a single data object and exports what `topic` returns
 * for it. Helpers from the book's writing module wrap headings, tables, figures and activities,
 * while plain strings stand between them as paragraphs, so array order is reading order. The
 * content depends on itself in that order: the reading names the four conditions, the three kinds
 * of progression, ellipsis and parallelism, and the activities, open questions and quiz then use
 * those terms without defining them again. Everything is evaluated once, when the module is
 * loaded, and the arguments are built before `topic` runs.
 */
import { callout, figure, heading, list, sortZones, source, table, topic } from '#book/write.ts';
import { connectives } from './connectives.ts';

/**
 * The id `c01` is repeated in both activity calls, so change all three together. The sorting game
 * covers three of the four conditions, and each item must break just one: “Está calor. O dia está
 * quente.” keeps its subject and contradicts nothing, but adds no news. The quiz key has ten
 * letters from A to E for ten questions of five options, so adding a question means extending the
 * key. Explanations quote their passages: in the library notice, 15 days plus 15 renewed gives the
 * “trinta dias” of one explanation, and closing at 17h against serving until 19h is the
 * contradiction, so edit them together.
 */
export default topic({
  id: 'c01',
  title: 'Coerência: o texto faz sentido?',
  skills: ['EM13LP02'],

  reading: [
    'Um bilhete na porta da oficina avisa: “Fechamos para o almoço, pois o tambaqui é um peixe. Portanto, minha tia viajou.” As palavras estão bem escritas, há *pois* e *portanto*, e mesmo assim ninguém entende nada.',
    'Agora leia este outro: “Chuva. Ramal. Lama. Ônibus parado. Aula perdida.” Não há uma só palavra de ligação, e você viu o filme inteiro.',
    'O primeiro bilhete tem marcas de **coesão**, a costura visível entre as frases. O segundo tem **coerência**, o sentido que o leitor consegue montar com o conjunto. Uma costuma ajudar a outra, mas são coisas diferentes.',

    heading('Quatro condições para fazer sentido'),
    table(
      ['Condição', 'O que pede'],
      ['**Continuidade**', 'Manter o assunto. Sem isso, o texto pula para outro tema.'],
      ['**Progressão**', 'Trazer informação nova. Sem isso, o texto repete a mesma ideia.'],
      ['**Não contradição**', 'Respeitar o que já foi dito. Sem isso, uma frase desmente a outra.'],
      [
        '**Conhecimento compartilhado**',
        'Contar com o que o leitor sabe. Sem isso, só o autor entende.',
      ],
    ),
    'A última condição mostra que a coerência não mora só no papel. “Deu friagem, pega o casaco” é claríssimo em Rio Branco. Um leitor de Lisboa talvez precise saber que friagem é a queda brusca de temperatura trazida pelo ar frio do sul.',

    heading('Como o texto anda'),
    'Cada frase parte de algo conhecido, o **tema**, e acrescenta uma novidade. Na **progressão linear**, a novidade de uma frase vira o tema da seguinte, como os elos de uma corrente.',
    figure('01-corrente.svg', {
      alt: 'Três frases, uma embaixo da outra: a cutia enterra a semente; a semente vira árvore; a árvore dá ouriços. Setas levam o fim de cada frase ao começo da seguinte.',
      caption: 'Na progressão linear, o ponto de chegada vira ponto de partida.',
    }),
    'Há outros modos de andar. Com **tema constante**, todas as frases partem do mesmo ponto: “A cutia rói. A cutia corre. A cutia esquece.” Com **tema subdividido**, um todo é repartido: “O ano tem duas estações. Uma traz lama; a outra, poeira.”',

    heading('Três ajudas ao leitor'),
    list(
      '**Conectivo** é a palavra que mostra a relação entre ideias: *mas* opõe, *porque* explica, *portanto* conclui, *se* põe condição, *quando* marca o tempo.',
      '**Elipse** é deixar de fora o que o leitor recupera sozinho. Em “Rita chegou e abriu a janela”, some o sujeito de *abriu*. Em “Eu levo a rede; você, o mosquiteiro”, some o verbo.',
      '**Paralelismo** é dar a mesma forma a ideias que têm a mesma função: “gosto de nadar e de pescar”, em vez de “gosto de nadar e da pescaria”.',
    ),
    callout(
      'Cuidado',
      'Nem toda contradição aparente é defeito. Quando alguém diz “estou morto de cansado”, você não chama a funerária. Antes de acusar um texto de incoerente, pergunte quem fala, com quem e para quê.',
    ),
  ],

  activities: [
    sortZones('c01', {
      title: 'O que falta a cada texto?',
      zones: [
        {
          emoji: '🧵',
          label: 'Continuidade',
          items: ['Adoro tacacá. O pneu furou.', 'O jogo empatou. Marte é frio.'],
        },
        {
          emoji: '👣',
          label: 'Progressão',
          items: ['Está calor. O dia está quente.', 'Ele é alto. Tem grande altura.'],
        },
        {
          emoji: '⚖️',
          label: 'Não contradição',
          items: ['Não como peixe. Almocei pacu.', 'A sala vazia estava lotada.'],
        },
      ],
    }),
    connectives('c01', 'Uma palavra muda tudo', [
      {
        text: 'Procurei a chave pela casa toda, ___ não a encontrei.',
        answer: 'mas',
        wrong: ['porque', 'portanto'],
      },
      {
        text: 'A rua está molhada; ___, deve ter chovido.',
        answer: 'portanto',
        wrong: ['mas', 'porque'],
      },
      { text: 'Só vou à festa ___ você for comigo.', answer: 'se', wrong: ['mas', 'portanto'] },
    ]),
  ],

  questions: [
    {
      ask: 'Conte uma manhã sua em seis palavras ou expressões soltas, sem conectivos. Um colega consegue reconstruir a história?',
      hint: 'Escolha um acontecimento só e ponha as palavras na ordem em que as coisas se deram. Depois veja onde o colega tropeçou: ali faltou algum conhecimento que era apenas seu.',
    },
    {
      ask: 'Escreva quatro frases em progressão linear, começando por “O rio passa pela cidade”.',
      hint: 'Sublinhe a última informação da primeira frase e comece a segunda por ela. Repita o movimento até o fim e confira se, mesmo andando, o parágrafo continua tratando de um assunto reconhecível.',
    },
  ],

  quiz: {
    id: 'q01',
    key: 'CADBEACEBD',
    questions: [
      {
        text: [
          'Barranco. Mala na mão. Cachorro velho, cheirando a barra da calça. A rede no gancho de antes. Na porta, um risco a lápis: a altura do menino, hoje abaixo do ombro. A mãe, dois pratos, três pratos. Café. Ninguém com sono.',
          source('Texto escrito para este livro.'),
        ],
        q: 'Quase não há coesão entre essas frases, e mesmo assim o texto é coerente. O conjunto leva o leitor a reconhecer',
        right: [
          'a volta de quem esteve muito tempo fora',
          'O gancho de antes e o risco que ficou baixo mostram que ele é da casa e cresceu longe dela. Ninguém disse isso: foi o leitor que montou.',
        ],
        wrong: [
          [
            'a despedida de quem vai morar longe',
            'A mala combina com uma partida, mas aqui o prato a mais vai para a mesa.',
          ],
          [
            'a espera por alguém que não apareceu',
            'A mãe põe pratos como quem espera; o terceiro, porém, já tem dono.',
          ],
          [
            'a chegada de um hóspede desconhecido',
            'Há mesmo uma chegada, só que o risco na porta é de quem chegou.',
          ],
          [
            'a mudança da família para outra casa',
            'Mala e rede lembram mudança, mas a rede está no lugar de antes.',
          ],
        ],
      },
      {
        q: '“A horta da escola deu muita couve. A colheita de couve foi grande. Couve foi o que não faltou.” Qual é a falha do trecho?',
        right: [
          'Repete a mesma ideia',
          'São três frases para uma só informação: falta progressão.',
        ],
        wrong: [
          [
            'Abandona o assunto',
            'A couve da horta está nas três frases, e a continuidade se mantém.',
          ],
          [
            'Troca um conectivo',
            'As frases estão lado a lado, sem conectivo que pudesse estar errado.',
          ],
          ['Desmente o que disse', 'Uma frase confirma a outra, por isso não há contradição.'],
          [
            'Usa termos obscuros',
            'Horta, couve e colheita são palavras que qualquer leitor conhece.',
          ],
        ],
      },
      {
        q: 'Qual destes trechos avança em progressão linear?',
        right: [
          'Vi uma praça. Nela há um poço. Ele está seco.',
          'A novidade de cada frase, a praça e depois o poço, abre a frase seguinte.',
        ],
        wrong: [
          [
            'O boto sobe. O boto respira. O boto mergulha.',
            'Há novidade em cada verbo, mas o ponto de partida é sempre o boto: é tema constante.',
          ],
          [
            'A casa é velha. A casa é antiga. Tem muitos anos.',
            'A mesma informação volta três vezes, e o texto não sai do lugar.',
          ],
          [
            'Há dois barcos. Um leva gente. O outro leva carga.',
            'Um todo foi repartido em dois: é tema subdividido.',
          ],
          [
            'A feira abre cedo. Meu gato sumiu. Hoje é terça.',
            'Cada frase muda de assunto, sem elo com a anterior.',
          ],
        ],
      },
      {
        text: [
          'Em 1988, o rádio anunciou na cozinha de dona Zulmira o nascimento de uma neta. Dez anos depois, tocava forró numa oficina de Sena Madureira. Um professor o levou para o seringal, onde ele dava a previsão do tempo e os recados de quem viajava. Hoje, mudo, escora a porta de uma escola para o vento não bater.',
          source('História escrita para este livro.'),
        ],
        q: 'O texto passa por cenas bem diferentes. O que garante a continuidade entre elas é',
        right: [
          'o objeto que muda de dono',
          'Cozinha, oficina, seringal e escola se ligam porque o rádio passou por todos.',
        ],
        wrong: [
          [
            'o lugar onde tudo se passa',
            'Os lugares são muitos, e é essa variedade que pede um fio comum.',
          ],
          ['a pessoa que conta a vida', 'Dona Zulmira abre a história, mas fica na primeira cena.'],
          [
            'a época em que tudo ocorre',
            'As datas põem as cenas em ordem; entre a primeira e a última, passam-se décadas.',
          ],
          [
            'o problema que se resolve',
            'A porta que bate é um problema, mas pertence à cena final.',
          ],
        ],
      },
      {
        text: [
          'A biblioteca comunitária agora abre de segunda a sexta, das 8h às 17h. Crianças levam dois livros; adultos, três. O prazo é de quinze dias e pode ser renovado por mais quinze. Devolva no balcão ou, aos sábados, na padaria ao lado. Você sai tarde do trabalho? A bibliotecária recebe os leitores até as 19h, em qualquer dia útil.',
          source('Aviso escrito para este livro.'),
        ],
        q: 'O aviso fere a condição da não contradição ao informar',
        right: [
          'a hora em que se encerra o atendimento',
          'De segunda a sexta, a biblioteca fecha às 17h e atende até as 19h: as duas coisas não cabem no mesmo dia.',
        ],
        wrong: [
          [
            'a quantidade de livros que se pode levar',
            'São dois números, mas cada um vale para um público.',
          ],
          [
            'o prazo que se tem para ler cada livro',
            'Os trinta dias são para quem renova; os quinze, para os outros.',
          ],
          [
            'o lugar em que se devolvem os livros',
            'Há dois lugares, e o aviso separa os dias de cada um.',
          ],
          [
            'o público que pode pegar livros ali',
            'Crianças e adultos aparecem juntos, sem que um exclua o outro.',
          ],
        ],
      },
      {
        q: '“Na roça, as tarefas são três: plantar, capinar e a colheita.” Trocar “a colheita” por “colher” melhora o trecho em quê?',
        right: ['No paralelismo', 'Os três itens da lista passam a ser verbos no infinitivo.'],
        wrong: [
          ['Na continuidade', 'O assunto já era um só antes da troca.'],
          ['Na não contradição', 'Não havia ideias em choque para corrigir.'],
          ['Na elipse', 'A troca não omite nenhum termo.'],
          ['Na progressão', 'A informação continua a mesma, só muda de forma.'],
        ],
      },
      {
        text: [
          '— Ontem deu friagem, e a Neide, minha vizinha, não abriu a banca no mercado. Fiquei sem café!',
          '— Coitada da Neide! Já está melhor? Aqui em Lisboa também anda muita gente doente. Isso pega?',
          source('Mensagens escritas para este livro.'),
        ],
        q: 'A coerência depende também do que o leitor sabe. Pela resposta, a amiga de Lisboa não sabia',
        right: [
          'o que uma das palavras quer dizer',
          'Ela tomou “friagem” por uma doença. No Acre, é a queda de temperatura trazida pelo ar frio do sul.',
        ],
        wrong: [
          [
            'quem é a pessoa de quem se fala',
            'Neide foi apresentada como vizinha, e a amiga até se preocupa com ela.',
          ],
          [
            'onde fica o mercado mencionado',
            'Pode ser que não saiba, mas o engano da resposta não vem daí.',
          ],
          [
            'quando aconteceu o que se conta',
            'O “ontem” abre a mensagem, e a resposta combina com ele.',
          ],
          [
            'por que a outra ficou sem café',
            'A banca fechada explica isso; o que ela não entendeu foi por que a banca fechou.',
          ],
        ],
      },
      {
        q: 'Complete de modo que a segunda parte contrarie o que a primeira fazia esperar: “O motor da balsa quebrou, _____ a travessia não atrasou.”',
        right: ['mas', 'Motor quebrado faz esperar atraso, e o conectivo avisa que veio o oposto.'],
        wrong: [
          ['porque', 'Faria da pontualidade a causa do defeito.'],
          ['portanto', 'Apresentaria a pontualidade como conclusão natural da quebra.'],
          ['quando', 'Situaria os fatos no tempo, sem opor um ao outro.'],
          ['se', 'Abriria uma condição, e o trecho relata fatos.'],
        ],
      },
      {
        q: '“Dona Nair gosta de café; o marido, de chá; a neta, de suco.” O que a elipse deixou de fora depois de “marido” e de “neta”?',
        right: ['O verbo', 'O leitor recupera “gosta”, e a vírgula marca o lugar dele.'],
        wrong: [
          ['O sujeito', 'Marido e neta são os sujeitos, e estão escritos.'],
          ['A preposição', 'O “de” aparece nas três partes.'],
          ['O artigo', '“O” e “a” continuam antes dos nomes.'],
          ['O objeto', 'Aquilo de que cada um gosta está dito: chá e suco.'],
        ],
      },
      {
        text: [
          'O ipê da praça é mais velho do que a igreja. Já serviu de ponto de encontro, de poleiro e de trave. Perdeu dois galhos no temporal de 2009. Todo mês de agosto, fica sem folhas e coberto de flores. Na semana passada, ganhou uma placa com o nome de quem o plantou.',
          source('Texto escrito para este livro.'),
        ],
        q: 'Esse texto progride porque cada frase',
        right: [
          'volta ao mesmo ponto e acrescenta algo',
          'Todas partem do ipê, mesmo quando ele fica subentendido, e contam uma novidade: é o tema constante.',
        ],
        wrong: [
          [
            'retoma a novidade trazida pela anterior',
            'Seria a progressão linear: a segunda frase falaria da igreja.',
          ],
          [
            'trata de uma parte do todo anunciado',
            'Galhos, folhas e flores são partes, mas nenhuma delas ganha uma frase sua.',
          ],
          [
            'conta o que ocorreu depois da anterior',
            'Há datas, mas o que se repete todo mês de agosto não cabe numa sequência.',
          ],
          [
            'explica a causa do que foi dito antes',
            'O temporal explica os galhos perdidos, dentro da mesma frase; as outras não dão motivos.',
          ],
        ],
      },
    ],
  },
});
