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
        q: 'Qual destes trechos avança com tema constante, trazendo uma novidade a cada frase?',
        right: [
          'O boto sobe. O boto respira. O boto mergulha.',
          'O ponto de partida é sempre o boto, e cada verbo conta algo novo.',
        ],
        wrong: [
          [
            'Vi uma praça. Nela há um poço. Ele está seco.',
            'A novidade de cada frase abre a próxima: é progressão linear.',
          ],
          [
            'A casa é velha. A casa é antiga. Tem muitos anos.',
            'O tema fica, mas a mesma informação volta três vezes.',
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
        q: '“Ler faz bem, pois amplia o vocabulário. O pneu da moto furou ontem. Marte tem duas luas.” O que falta a esse parágrafo?',
        right: ['Continuidade', 'Leitura, pneu e planeta: nenhum assunto dura mais de uma frase.'],
        wrong: [
          [
            'Progressão',
            'Informação nova não falta; o problema é que uma nada tem a ver com a outra.',
          ],
          ['Concordância', 'Os verbos combinam com os seus sujeitos.'],
          ['Pontuação', 'Os pontos e a vírgula estão onde deveriam estar.'],
          ['Conectivo', 'Já existe um “pois”, e nenhum outro daria sentido ao conjunto.'],
        ],
      },
      {
        q: 'Um técnico escreve a um agricultor: “Não regue a horta hoje, porque choveu. Regue a horta hoje.” Em que condição da coerência o recado falhou?',
        right: [
          'Na não contradição',
          'A segunda ordem desfaz a primeira, e o leitor não sabe qual cumprir.',
        ],
        wrong: [
          ['No saber compartilhado', 'Regar e chover são coisas que os dois conhecem bem.'],
          ['Na continuidade', 'O recado trata de uma coisa só, a rega da horta.'],
          ['Na progressão', 'A segunda frase não repete a ideia da primeira: diz o oposto.'],
          ['No paralelismo', 'As duas ordens têm a mesma forma, com o verbo “regue”.'],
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
        q: 'Davi escreveu a uma amiga de Portugal: “Ontem deu friagem. Por isso, não fui à aula.” Ela não entendeu por que ele faltou. O que atrapalhou a leitura?',
        right: [
          'Um termo fica sem explicação',
          '“Friagem” é palavra corrente no Acre, mas não faz parte do que a leitora conhece.',
        ],
        wrong: [
          ['Uma frase exclui a outra', 'O frio e a falta à aula combinam, sem contradição.'],
          ['Um sujeito some sem pista', 'A forma “fui” mostra que o sujeito é “eu”.'],
          ['A ideia volta sem novidade', 'A segunda frase traz uma informação nova, a falta.'],
          ['O tema muda sem aviso', 'O “por isso” prende a segunda frase ao assunto da primeira.'],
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
