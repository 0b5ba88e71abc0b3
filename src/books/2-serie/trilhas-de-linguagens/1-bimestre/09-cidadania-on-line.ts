/*
 * Builds the lesson on turning an online complaint into a request that a public body has to
 * answer, and exports it as one topic value for the book to place in a chapter. The module holds
 * content alone: the helpers from write.ts wrap tables, callouts, activities and sources, and
 * plain strings serve as paragraphs. The reading supplies the facts, the two activities rehearse
 * them, and the quiz tests them on new invented cases. A figure or term changed in the reading
 * therefore has to be changed in the activities and answers that lean on it.
 */
import { callout, heading, match, order, source, table, topic } from '#book/write.ts';

/**
 * Keep quiz and reading in step. The reading grants 20 days plus 10 with a justification, so the
 * 30 days in the creche letter are allowed, as are the name and protocol, leaving the motive as
 * the right answer. The ferry table runs from Friday 17h to Saturday 9h, 16 hours, which is why
 * time to respond is in doubt; the later change to seven rules out the option about influence. The
 * 20 mil apoios in the table identify the school-boat page as a law proposal. The order activity
 * lists its steps in the correct sequence, so the array itself is the answer key.
 */
export default topic({
  id: 'c09',
  title: 'Cidadania on-line',
  skills: ['EM13LP43'],

  reading: [
    'Duzentas e catorze mensagens. Foi o que o poste apagado da rua de Ivanilde rendeu no grupo do bairro, com fotos, figurinhas e um áudio de quatro minutos. Passou um mês, e a rua continuou no escuro. Quem troca a lâmpada não estava no grupo.',
    'Ser **cidadão** é tomar parte nas decisões que mexem com a vida de todos. A internet deu voz a muita gente, e falar é um bom começo. A queixa vira participação quando chega a quem pode resolver, num gênero que essa pessoa tem o dever de responder.',
    table(
      ['O que você quer', 'O gênero'],
      ['Saber algo que o governo sabe', '**Pedido de informação** ao órgão que guarda o dado'],
      [
        'Cobrar um serviço que falhou',
        '**Manifestação à ouvidoria**, o setor que escuta o público',
      ],
      [
        'Opinar antes que a regra exista',
        '**Consulta pública**, aberta por um tempo, com a proposta à vista',
      ],
      [
        'Sugerir uma lei',
        '**Ideia legislativa**, no site do Senado: com 20 mil apoios em quatro meses, ela é debatida',
      ],
    ),
    'Some a essa lista o abaixo-assinado e a audiência pública, que você conhece da 1ª série. Quase tudo isso também se faz no balcão, por carta ou por telefone.',
    heading('Um pedido difícil de enrolar'),
    'Pela **Lei de Acesso à Informação**, qualquer pessoa pode perguntar a um órgão público o que ele sabe. Basta dizer quem é. Perguntar não custa nada, e ninguém precisa explicar o motivo. O órgão tem 20 dias para responder e, se justificar, mais 10.',
    callout(
      'Um pedido, inventado por nós',
      'À Secretaria de Obras. Solicito a lista das lâmpadas trocadas na Rua das Castanheiras entre janeiro e junho deste ano, com a data de cada troca. Prefiro receber a resposta por escrito. Ivanilde Rocha.',
    ),
    'Releia como quem procura uma desculpa para não responder. Não há por onde fugir: o texto diz o quê, onde e de quando a quando, sem nenhum adjetivo. “Estamos trabalhando” não serve de resposta.',
    'Ivanilde anotou o **protocolo**, o número que prova a entrega. Em dezesseis dias soube que, naquela rua, a prefeitura não tinha trocado lâmpada nenhuma. Com o papel na mão, os vizinhos foram à ouvidoria e à rádio. Acompanhar assim o que o governo faz com o que é de todos se chama **controle social**.',
    heading('Quem ficou do lado de fora?'),
    'Uma escada barra quem usa cadeira de rodas. Publicações também têm escadas: o vídeo sem legenda, a imagem sem descrição. O **texto alternativo** conta a imagem a quem não a enxerga, lido em voz alta por um programa. Ele não descreve tudo, e sim o que faz a imagem estar ali. Num aviso de vacinação, “cartaz colorido” não leva ninguém ao posto; “vacina contra a gripe, sábado, das 8h às 17h” leva.',
    'E há quem não tenha sinal, aparelho ou leitura. Para essas pessoas, o serviço que só existe na tela deixou de existir. Defender o balcão, o cartaz e o aviso no rádio também é cidadania on-line.',
    callout(
      'As regras da rede',
      'O **Marco Civil da Internet**, de 2014, proíbe a operadora de acelerar um site e emperrar outro conforme o que lhe convém: é a **neutralidade da rede**. Em 2025, o Brasil aprovou o ECA Digital, que cobra das empresas, e não só das famílias, a proteção de crianças e adolescentes.',
    ),
  ],

  activities: [
    match('portas', {
      title: 'Em que porta bater?',
      instruction: 'Ligue cada fala ao gênero que lhe serve.',
      pairs: [
        ['“Quantos livros a escola recebeu neste ano?”', 'Pedido de informação'],
        ['“O posto fecha uma hora antes do que está na placa.”', 'Manifestação à ouvidoria'],
        ['“Já que perguntaram: na praça nova, faltam bancos na sombra.”', 'Consulta pública'],
        ['“Toda escola do país deveria ter uma horta.”', 'Ideia legislativa'],
        ['“Somos 300 moradores e pedimos, juntos, um semáforo.”', 'Abaixo-assinado'],
      ],
    }),
    order('pedido', {
      title: 'O caminho de um pedido',
      instruction: 'Ponha os passos na ordem, do começo ao fim.',
      items: [
        'Decidir o que se quer saber',
        'Descobrir que órgão guarda esse dado',
        'Entregar o pedido e anotar o protocolo',
        'Comparar a resposta com a pergunta',
        'Recorrer, se a resposta fugiu do assunto',
      ],
    }),
  ],

  questions: [
    {
      ask: 'Pegue uma reclamação que todo mundo repete onde você mora e transforme-a num pedido de informação de três linhas.',
      hint: '“Essa merenda é uma vergonha” não tem resposta. “Quantos quilos de fruta a escola recebeu em agosto?” tem. Procure na queixa alguma coisa que se possa contar, medir ou datar.',
    },
    {
      ask: 'Um serviço que a sua família usa passou a existir só pela internet. Quem ficou de fora? Escreva à ouvidoria, em cinco linhas, e proponha um segundo caminho.',
      hint: 'Se o horário do ônibus saísse só num aplicativo, seu Lorival, que não tem celular, perderia a consulta. Bastaria uma folha no ponto. Comece assim, por uma pessoa inventada e por aquilo que ela deixa de conseguir.',
    },
  ],

  curiosities: [
    '👑 A Suécia tem uma lei de acesso a documentos públicos desde 1766. Nem lâmpada havia.',
    '✍️ A Lei da Ficha Limpa, de 2010, começou com mais de um milhão de assinaturas de eleitores.',
    '🔊 Um leitor de tela fala o que está escrito. Diante de uma foto sem descrição, ele se cala.',
    '🙋 “Alguém devia fazer alguma coisa”: começo de muita conversa e de nenhum pedido.',
    '🧾 O protocolo é o número mais chato do papel. Guarde: sem ele, ninguém lembra de você.',
  ],

  quiz: {
    questions: [
      {
        text: [
          'Em agosto, o nosso barco escolar ficou onze dias parado. A prefeitura já respondeu por quê: o piloto adoeceu, e não havia outro. Em março, demos opinião sobre as novas rotas, e ela foi ouvida. Acontece que os nossos primos, em três outros estados, perdem aula pelo mesmo motivo. Daí esta página: que todo barco escolar do país tenha um segundo piloto. Se vinte mil pessoas apoiarem, o assunto vai a debate. Turma 201, Oriximiná.',
          source('Página da internet, escrita para este livro.'),
        ],
        q: 'Esse texto foi escrito para',
        right: ['sugerir uma lei.'],
        wrong: [['obter uma informação.'], ['cobrar um serviço.'], ['opinar sobre uma proposta.']],
      },
      {
        text: [
          '**Railson:** Gente, o bueiro da escadaria continua aberto. Só hoje foram três tombos. Tenho as fotos.',
          '**Celina:** Pois é! E olha que em março a rua inteira assinou aquele pedido. Eu mesma protocolei na prefeitura.',
          '**Evandro:** Em abril não mandaram um e-mail com um prazo?',
          '**Railson:** Mandaram? Para quem?',
          '**Celina:** Para a minha conta velha. Nunca mais abri…',
          '**Evandro:** Então o jeito é reclamar aqui mesmo!!!',
          source('Conversa escrita para este livro.'),
        ],
        q: 'O próximo passo para que o problema ande é',
        right: ['conferir a resposta que o órgão já enviou.'],
        wrong: [
          ['levar o caso a quem pode resolvê-lo.'],
          ['reunir provas de que o perigo existe.'],
          ['juntar os vizinhos num mesmo pedido.'],
        ],
      },
      {
        text: [
          table(
            ['Quando', 'O novo horário da balsa'],
            ['Sexta, 17h', 'A proposta sai no site, na rádio e no mural do porto.'],
            [
              'Sábado, 9h',
              'Fecha a consulta pública: 41 respostas, quase todas contra a saída das cinco.',
            ],
            ['Quarta', 'A prefeitura passa a saída para as sete.'],
            ['Quinta', 'A rádio lê o horário novo de hora em hora.'],
          ),
          source('Cronologia fictícia.'),
        ],
        q: 'O que essa cronologia põe em dúvida?',
        right: ['Se o público teve tempo de responder.'],
        wrong: [
          ['Se o público influiu na decisão.'],
          ['Se o público pôde conhecer a proposta.'],
          ['Se o público foi avisado do resultado.'],
        ],
      },
      {
        text: [
          'Prezada senhora Graciema, recebemos em 2 de maio o seu pedido sobre as vagas na creche. Nosso arquivo está de mudança, dentro de caixas, e por isso a resposta sairá em 30 dias, e não em 20. Até lá, envie-nos três coisas: o seu nome completo, o número do protocolo e duas linhas sobre o que pretende fazer com esses dados. Atenciosamente, Secretaria de Educação.',
          source('Resposta inventada para este livro.'),
        ],
        q: 'Pela Lei de Acesso à Informação, o que a secretaria não podia pedir?',
        right: ['O motivo da pergunta'],
        wrong: [['O nome de quem pergunta'], ['O número do protocolo'], ['O prazo de 30 dias']],
      },
      {
        q: 'Um abrigo publica a foto de um cão num pedido de doação de telhas. Que texto alternativo leva o motivo da foto a quem não a enxerga?',
        right: ['Cão encolhido debaixo de uma lona rasgada.'],
        wrong: [
          ['Cão preto com uma das patas enfaixada.'],
          ['Cão idoso deitado ao lado de um pote vazio.'],
          ['Cão magro no portão, à espera de um dono.'],
        ],
      },
    ],
  },
});
