import { callout, figure, heading, list, sortZones, table, topic } from '#book/write.ts';
import { connectives } from './connectives.ts';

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
        q: '“Madrugada. Poronga acesa. Estrada de seringa. Corte. Tigela cheia.” Quem conhece o trabalho do seringueiro entende a sequência. De que o texto abriu mão?',
        right: [
          'Das palavras de ligação',
          'Não há conectivos nem pronomes, e ainda assim o conjunto é coerente.',
        ],
        wrong: [
          [
            'Da continuidade do assunto',
            'Tudo pertence à mesma jornada de trabalho: o assunto se mantém.',
          ],
          ['Da progressão das ideias', 'Cada expressão traz uma etapa nova, da saída à colheita.'],
          ['Da ordem dos acontecimentos', 'As etapas aparecem na sequência em que ocorrem.'],
          [
            'Do saber prévio do leitor',
            'É justamente com esse saber que o texto conta para ser entendido.',
          ],
        ],
      },
      {
        q: '“A horta da escola deu muita couve. Os alunos colheram tudo na sexta. O vôlei de praia é jogado em duplas.” Qual é a falha do trecho?',
        right: [
          'Abandona o assunto',
          'A terceira frase nada tem a ver com a horta: quebrou-se a continuidade.',
        ],
        wrong: [
          [
            'Repete a mesma ideia',
            'Cada frase diz algo diferente; repetição seria falta de progressão.',
          ],
          [
            'Troca um conectivo',
            'As três frases estão lado a lado, sem conectivo que pudesse estar errado.',
          ],
          ['Desmente o que disse', 'Nenhuma das frases nega outra, por isso não há contradição.'],
          ['Usa termos obscuros', 'Couve, horta e vôlei são palavras que qualquer leitor conhece.'],
        ],
      },
      {
        q: 'Qual destes trechos avança por progressão linear, do jeito de uma corrente?',
        right: [
          'Vi uma praça. Nela há um poço. Ele está seco.',
          'A novidade de cada frase, retomada por um pronome, abre a próxima.',
        ],
        wrong: [
          [
            'A casa é velha. A casa é antiga. Tem muitos anos.',
            'A mesma informação volta três vezes, e nada avança.',
          ],
          [
            'Há dois barcos. Um leva gente. O outro leva carga.',
            'Um todo foi repartido em dois: é tema subdividido.',
          ],
          [
            'O boto sobe. O boto respira. O boto mergulha.',
            'Todas as frases partem do boto: é tema constante.',
          ],
          [
            'A feira abre cedo. Meu gato sumiu. Hoje é terça.',
            'Cada frase muda de assunto, sem elo com a anterior.',
          ],
        ],
      },
      {
        q: '“Ler é importante. A leitura tem grande importância. Por isso, importa muito ler.” O que falta a esse parágrafo?',
        right: [
          'Progressão',
          'São três frases para uma única informação: o texto não sai do lugar.',
        ],
        wrong: [
          ['Concordância', 'Verbos e adjetivos combinam com os termos a que se referem.'],
          ['Continuidade', 'O assunto é o mesmo do começo ao fim.'],
          ['Pontuação', 'Os pontos e a vírgula estão onde deveriam estar.'],
          ['Conectivo', 'Há um “por isso” ligando a última frase às outras.'],
        ],
      },
      {
        q: 'Um técnico escreve a um agricultor: “Faça a calagem conforme o V% e o PRNT.” Outro técnico entenderia na hora, mas o agricultor fica perdido. Em que o recado falhou?',
        right: [
          'No conhecimento em comum',
          'As siglas são conhecidas por quem escreve, mas não por quem lê.',
        ],
        wrong: [
          ['Na ausência de contradição', 'Nada no recado desmente outra parte dele.'],
          ['Na permanência do assunto', 'O recado trata de uma coisa só, o preparo do solo.'],
          ['Na ligação entre as partes', '“Conforme” liga bem a ordem ao critério.'],
          ['Na simetria entre os termos', 'As duas siglas vêm com a mesma forma, em paralelo.'],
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
        q: 'Davi escreveu: “Nunca saí de Feijó. Das cidades que visitei, a melhor foi Manaus.” Uma colega diz que o trecho é incoerente. Que razão ela pode dar?',
        right: [
          'Uma frase exclui a outra',
          'Quem nunca saiu de Feijó não pode ter visitado Manaus.',
        ],
        wrong: [
          [
            'Um sujeito some sem pista',
            'As formas “saí” e “visitei” mostram que o sujeito é “eu”.',
          ],
          [
            'A ideia volta sem novidade',
            'A segunda frase traz informação nova, e é ela que cria o problema.',
          ],
          ['Um termo fica sem explicação', 'Os nomes das cidades bastam para o leitor acompanhar.'],
          ['O tema muda sem aviso', 'As duas frases falam de viagens e lugares.'],
        ],
      },
      {
        q: 'Complete de modo que a segunda parte apareça como a explicação da primeira: “A balsa não saiu, _____ o motor tinha quebrado.”',
        right: ['porque', 'Apresenta o motivo de a balsa ter ficado no porto.'],
        wrong: [
          ['portanto', 'Faria da quebra do motor uma conclusão, e não a explicação.'],
          ['quando', 'Situaria no tempo, sem dizer que uma coisa explica a outra.'],
          ['se', 'Abriria uma condição, quando o trecho relata um fato.'],
          ['mas', 'Marcaria oposição, e motor quebrado combina com balsa parada.'],
        ],
      },
      {
        q: '“Dona Nair acordou cedo, acendeu o fogo e coou o café.” O que está omitido antes de “acendeu” e de “coou”, sem prejuízo do sentido?',
        right: ['O sujeito', 'Quem acende e coa é Dona Nair, recuperada por elipse.'],
        wrong: [
          ['A preposição', 'Esses verbos não pedem preposição antes de si.'],
          ['O artigo', 'Artigo acompanha substantivo, e os dois aparecem no lugar certo.'],
          ['O verbo', 'Cada ação tem o seu verbo escrito.'],
          ['O objeto', '“O fogo” e “o café” estão presentes, depois dos verbos.'],
        ],
      },
      {
        q: '“O grêmio tem duas equipes. A de esportes cuida do torneio. A de cultura prepara o sarau.” Como esse texto se organiza?',
        right: [
          'Reparte um todo em pedaços',
          'As duas equipes anunciadas são tratadas uma de cada vez.',
        ],
        wrong: [
          ['Segue a ordem do relógio', 'Não se diz o que acontece antes ou depois.'],
          ['Corrige a afirmação inicial', 'As frases seguintes confirmam que as equipes são duas.'],
          ['Vai de um efeito à sua causa', 'O torneio e o sarau não explicam um ao outro.'],
          [
            'Parte sempre do mesmo tema',
            'No tema constante, o grêmio seria o ponto de partida das três frases.',
          ],
        ],
      },
    ],
  },
});
