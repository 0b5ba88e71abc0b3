/*
 * Puts together a chapter on authorship, consent and responsibility in art made with generative
 * programs, and exports what `topic` returns. One invented case, a poster made in eleven seconds
 * in someone else's style, runs through it: the opening letter sets it up, and the figure, the
 * vote, the writing prompts and a curiosity come back to it, so its details must stay the same
 * throughout. The three question headings separate credit for work, consent for a face and
 * responsibility for approval, and the quiz depends on keeping those ideas distinct. `vote` comes
 * from the neighbouring `pieces.ts`, the other helpers from the shared writing module.
 */
import { callout, choice, figure, heading, source, table, topic } from '#book/write.ts';
import { vote } from './pieces.ts';

/**
 * In `choice`, `options` and `why` are parallel arrays matched by position: the third option about
 * the singer's voice, asking the colleague, goes with the third outcome, where she goes off key.
 * Reordering one list alone would attach consequences to the wrong decision. `vote` avoids this by
 * keeping each option and its outcome in one pair. Table rows follow the header's three columns,
 * and explanations rely on the cells: 8h01 to 8h05 is the “quatro minutos” quoted later. In the
 * contest table, exactly one poster may satisfy the rules: Três canoas declares its technique and
 * brings the grandfather's permission, while each other row lacks something required.
 */
export default topic({
  id: 'c09',
  title: 'Arte, IA e Ética',
  skills: ['EM13LGG701'],

  reading: [
    '“Senhores jurados, vi na parede o cartaz que ganhou o concurso. A mulher com o peixe é linda, e eu a conheço. Há vinte anos desenho polegares compridos demais, porque o meu é assim. Ela tem os dois. Procurei o vencedor. Ele me contou, sem maldade nenhuma, que pediu a um programa uma mulher com peixe ‘no estilo de Carmélia’ e esperou onze segundos. Não quero o prêmio. Quero saber quando foi que me convidaram.”',
    source('Carta escrita para este livro.'),
    'Onze segundos parecem pouco trabalho. Depende de quem entra na conta.',
    figure('09-premio.svg', {
      alt: 'À esquerda, doze desenhos pequenos e diferentes, cada um com uma assinatura vermelha. Fios azuis saem deles e entram numa máquina. Da máquina sai um cartaz sem assinatura: uma mulher ergue um peixe. Ao lado do cartaz, uma pessoa sorri e levanta uma taça.',
      caption: 'Quantas pessoas trabalharam neste cartaz? Quantas estão segurando a taça?',
    }),
    'Um programa de **inteligência artificial generativa** examina milhões de imagens com as suas descrições e ajusta números, até conseguir produzir outras parecidas. Aquelas imagens são os **dados de treinamento**. Alguém as pintou, fotografou, assinou. O pedido que se escreve no fim, o *prompt*, é o último da fila.',
    'O tópico de Novas Mídias mostrou o que as máquinas fazem. Agora a pergunta é outra: quem deve o quê a quem?',

    heading('De quem é o trabalho?'),
    'No começo dos anos 1970, o pintor inglês Harold Cohen escreveu um programa que desenhava e o chamou de AARON. Passou mais de quarenta anos ensinando-o: como um galho se divide, onde fica um cotovelo. Se alguém perguntasse com quem a máquina tinha aprendido, bastava apontar para Cohen.',
    'Em 2018, a casa de leilões Christie’s vendeu por 432.500 dólares o retrato borrado de um homem que nunca existiu, *Edmond de Belamy*. O grupo francês Obvious treinara um programa com uns quinze mil retratos antigos. Parte do código vinha de um rapaz de dezenove anos, Robbie Barrat, que o tinha deixado aberto na internet. No lugar da assinatura havia uma fórmula. Que nomes você poria ali?',
    'No Brasil, a Lei 9.610, de 1998, resolve um pedaço: autor é a pessoa que cria, e programa não é pessoa. Estilo também não tem dono, e ainda bem, senão ninguém aprenderia com ninguém. Carmélia sabe disso. O que lhe dói é ter virado matéria-prima sem aviso. Um projeto de lei que prevê pagamento a autores pelo treinamento foi aprovado no Senado em dezembro de 2024; veja em que pé está. O **crédito**, enquanto isso, não custa nada: é dizer o que se usou e de quem se aprendeu.',

    heading('De quem é o rosto?'),
    'Um jeito de desenhar pode ser de muitos. Um rosto ou uma voz são de uma pessoa, e usá-los pede **consentimento**, um sim dado antes, por quem sabe para quê. O sim para a foto da turma não vale para o anúncio da farmácia.',
    'Criar uma imagem falsa para humilhar alguém é violência. Se acontecer com você ou com um colega, não repasse, e conte a um adulto de confiança. O Disque 100 atende a qualquer hora.',

    heading('Quem responde por isso?'),
    'O programa entrega a mão com seis dedos e passa ao próximo freguês. Alguém olha para ela e diz: “Pode imprimir.” Essa pessoa assumiu a **responsabilidade**. Não adianta dividi-la com a máquina, que não tem vergonha nem CPF.',
    callout(
      'A ficha honesta',
      'Pegue o último trabalho que você fez, de qualquer matéria. Escreva atrás dele quatro linhas: com quem aprendi, o que usei dos outros, que ferramenta me ajudou, o que é só meu. A quarta linha costuma sair curta. Não a aumente: ela vale mais assim.',
    ),
  ],

  activities: [
    vote('poll09', 'O cartaz de onze segundos deve ficar com o prêmio?', [
      [
        'Deve. O regulamento não proibia',
        'O vencedor recebe a taça. No ano que vem chegam quatrocentos cartazes, todos feitos na véspera, e o júri pede férias.',
      ],
      [
        'Deve, com o nome de Carmélia embaixo',
        'Ela lê a etiqueta e pergunta quem são os outros milhões. A etiqueta não tem tanto papel.',
      ],
      [
        'Não deve. Que desenhe de novo',
        'Ele desenha. O peixe sai torto, e o polegar, curto: é o dele. Carmélia pede para ver de perto.',
      ],
    ]),
    choice('casos', {
      title: 'O que acontece depois?',
      instruction: 'Nenhuma escolha está errada. Cada uma traz a sua consequência. Leia todas.',
      words: { score: '' },
      items: [
        {
          text: 'Você quer pôr música no teatro da escola. Um programa imita a voz de um cantor que já morreu. O que você faz?',
          options: [
            'Uso e conto à plateia',
            'Procuro a família dele',
            'Chamo a colega que canta no banho',
          ],
          why: [
            'Metade da plateia se emociona, e a outra metade passa a peça discutindo. Ninguém ouviu o segundo ato.',
            'A filha responde depois da estreia. Diz não, conta por quê e manda uma fita com a voz verdadeira.',
            'Ela desafina no refrão. Dez anos mais tarde, é do refrão que todos se lembram.',
          ],
        },
        {
          text: 'Um colega entrega uma pintura feita por um programa e diz que é dele. Só você sabe. O que você faz?',
          options: ['Falo com ele antes', 'Conto à professora', 'Não conto a ninguém'],
          why: [
            'Ele jura que levou horas escolhendo. Pode ser verdade. Vocês tentam escrever isso na etiqueta e gastam outra hora.',
            'Ela muda a pergunta para a turma toda: em vez de “quem fez?”, “como foi feito?”. O colega olha para você o resto do dia.',
            'O trabalho ganha elogio. Pedem que ele pinte o muro da escola, ao vivo, na sexta-feira.',
          ],
        },
        {
          text: 'O jornal da escola precisa de uma imagem da primeira bicicleta da cidade, de 1950, e não existe foto. O que você faz?',
          options: [
            'Gero uma bem realista',
            'Peço um desenho a quem estava lá',
            'Deixo o espaço vazio',
          ],
          why: [
            'Fica impressionante. Um ano depois, ela aparece num livro de história, com data e tudo, e sem a palavra “inventada”.',
            'O bisavô de alguém desenha duas rodas e quarenta crianças atrás. Explica durante uma hora. Você publica a hora.',
            'Os leitores perguntam o que faltou. Duas famílias vão abrir os baús.',
          ],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escreva a resposta dos jurados a Carmélia, em cinco linhas.',
      hint: 'Decida antes o que eles podem de fato oferecer. Numa troca de malas no aeroporto, a companhia não devolve a viagem, mas pode pedir desculpas, buscar a mala e mudar a etiqueta do próximo voo. O que seria, no concurso, a nova etiqueta? Evite a frase “lamentamos qualquer inconveniente”: Carmélia já leu essa.',
    },
    {
      ask: 'Um aprendiz copia o mestre durante anos, e ninguém reclama. Um programa faz isso em segundos. O que muda?',
      hint: 'Faça uma tabela com o aprendiz de um lado e o programa do outro. Compare o tempo, a quantidade, quem ganha dinheiro e quem varre o ateliê. Um filho de padeiro aprende a receita, e um dia cuida do pai. Em que linha da tabela está a diferença que mais pesa para você?',
    },
    {
      ask: 'Faça o regulamento de um concurso de cartazes em que caibam o lápis e o programa. Três regras bastam.',
      hint: 'Regra boa se confere. “Seja original” não se confere. Numa corrida de sacos, escreve-se “os dois pés dentro”, e qualquer um vê. Pense no que o participante poderia mostrar junto com o cartaz: um rascunho, uma lista, uma carta. Teste as suas regras com o cartaz do peixe. Ele entra?',
    },
  ],

  curiosities: [
    'Na Inglaterra, em 1843, Ada Lovelace já imaginava que uma máquina de calcular poderia compor música. A máquina nunca ficou pronta. A ideia, sim. 🎼',
    'Muitos programas sofriam para desenhar mãos: nas fotos, elas vivem meio escondidas. Eu também sofro, e sem essa desculpa. 🖐️',
    'No século XVIII, um boneco de relojoeiro escrevia com pena e tinta. Está num museu da Suíça, e a letra dele continua melhor do que a minha. ✒️',
    'Rembrandt tinha tantos alunos pintando como ele que até hoje especialistas discutem quem fez o quê. Demoravam mais de onze segundos. 🖼️',
  ],

  quiz: {
    id: 'q09',
    questions: [
      {
        text: [
          'Prezada farmácia, o meu rosto está na parede dos senhores desde sábado, com um sabonete que nunca usei. Ficou bonito. Embaixo se lê, em letra grande: “Imagem criada por computador a partir de um retrato de Ozana”. O cheque chegou no mesmo dia, e o valor é justo. O que eu gostaria de entender é por que a minha vizinha viu tudo isso antes de mim.',
          source('Carta escrita para este livro.'),
        ],
        q: 'O que faltou à farmácia, no caso de Ozana, foi',
        right: [
          'o consentimento',
          'Nome, aviso e cheque vieram depois. Antes do cartaz, ninguém lhe perguntou nada.',
        ],
        wrong: [
          ['o crédito', 'O nome dela está lá, em letra grande.'],
          ['o pagamento', 'O cheque chegou, e ela o acha justo. Não era um pedido.'],
          ['a transparência', 'O cartaz conta que a imagem foi criada, e a partir de quê.'],
          ['a qualidade', 'Ela mesma gostou do resultado.'],
        ],
      },
      {
        text: [
          table(
            ['Hora', 'Quem', 'O que disse'],
            ['8h00', 'Ubirajara', '“Gere um menino de colete salva-vidas.”'],
            ['8h01', 'Programa', '“Pronto! Confira antes de usar.”'],
            ['8h05', 'Ubirajara', '“O colete está do avesso. À tarde eu refaço.”'],
            ['8h06', 'Eneida', '“Mas que menino simpático! Pode imprimir.”'],
            ['9h30', 'Gráfica', '“Trezentas cópias, como pediram.”'],
          ),
          source('Mensagens inventadas para este livro.'),
        ],
        q: 'O cartaz ensina a vestir o colete do avesso. Por isso responde, antes de todos, quem',
        right: [
          'aprovou a imagem',
          'Eneida tinha o aviso na tela e disse “pode”. A simpatia do menino não boia.',
        ],
        wrong: [
          ['criou o programa', 'O programa errou, como erra, e até pediu que conferissem.'],
          ['escreveu o pedido', 'Ubirajara viu o defeito em quatro minutos e ia refazer.'],
          ['imprimiu as cópias', 'A gráfica recebeu uma ordem e a cumpriu.'],
          [
            'forneceu os retratos',
            'Sem dados de treinamento não haveria menino. O colete, porém, alguém podia ter conferido.',
          ],
        ],
      },
      {
        q: 'Um pintor passou décadas ensinando um programa a desenhar, regra por regra. Ele se chamava',
        right: ['Harold Cohen', 'O aprendiz era AARON, que ele começou a escrever nos anos 1970.'],
        wrong: [
          ['Robbie Barrat', 'Ele deixou um código aberto, e outros o usaram no retrato leiloado.'],
          ['Rafael Lozano-Hemmer', 'Nas salas dele, são as lâmpadas que aprendem um coração.'],
          ['Jeffrey Shaw', 'Ele construiu uma cidade de letras para ser lida de bicicleta.'],
          ['Alexandre Wollner', 'Desenhava marcas, com régua e compasso.'],
        ],
      },
      {
        text: [
          'Meu cunhado pinta santos há trinta anos e perdeu a encomenda da capela para um programa. Sinto por ele. Copiaram o jeito dele, é certo, como ele copiou o do padrinho. O são Pedro saiu com seis dedos: abençoa mais. O que me fez largar a vela e escrever a este jornal foi a plaquinha de bronze ao lado da porta. “Pintado à mão.” À mão de quem?',
          source('Carta a um jornal, escrita para este livro.'),
        ],
        q: 'O autor da carta só não aceita',
        right: [
          'a informação sobre a técnica',
          'O resto ele lamenta ou perdoa. A plaquinha engana quem entra, e isso o fez escrever.',
        ],
        wrong: [
          ['a perda de uma encomenda', 'Sente pelo cunhado, em três palavras, e segue adiante.'],
          ['a imitação de um estilo', 'Ele lembra que o cunhado também imitou alguém.'],
          ['o defeito de um desenho', 'Dos seis dedos ele faz graça.'],
          [
            'o uso de máquinas na igreja',
            'Se a placa dissesse a verdade, ele teria ficado com a vela.',
          ],
        ],
      },
      {
        text: [
          '**Regulamento.** Vale qualquer técnica, desde que declarada. Rosto de pessoa real, com licença dela. Obra de outro artista, com o nome dele.',
          table(
            ['Cartaz', 'Como foi feito', 'O que veio junto'],
            ['*Rede cheia*', 'programa, a partir da gravura de uma colega', 'nome do programa'],
            ['*Noite de boi*', 'foto de um vizinho que dança', 'nome do fotógrafo'],
            [
              '*Três canoas*',
              'programa, com o rosto do avô',
              'bilhete do avô: “Pode. Saí bonito.”',
            ],
            ['*O vendedor*', 'colagem de fotos de revista', 'a tesoura'],
            ['*Chuva das duas*', '“com amor”', 'três elogios'],
          ),
          source('Concurso inventado para este livro.'),
        ],
        q: 'Qual dos cartazes cumpre o regulamento?',
        right: [
          'Três canoas',
          'A técnica está declarada, e o dono do rosto deu licença, com certa vaidade.',
        ],
        wrong: [
          ['Rede cheia', 'A técnica foi declarada. Falta o nome da colega que fez a gravura.'],
          ['Noite de boi', 'Sabe-se quem fotografou. Do vizinho não veio licença nenhuma.'],
          ['O vendedor', 'A tesoura é bem-vinda. Os fotógrafos das revistas ficaram sem nome.'],
          ['Chuva das duas', '“Com amor” é um belo motivo, e não uma técnica.'],
        ],
      },
    ],
  },
});
