/*
 * Builds one Portuguese lesson on screens, health and rules as a single object handed to `topic`,
 * which is the default export. Reading comes first, mixing plain strings with blocks made by the
 * imported helpers, and the later sections lean on it: the activities test its claims, the open
 * questions send the student back to its table and its paragraph on the two laws, and the quiz
 * applies its ideas to invented scenes. The reading also quotes the poll's closing explanation
 * before the student votes, so those two texts have to change together. All helper calls run when
 * the module loads.
 */
import { callout, cards, heading, poll, source, table, topic } from '#book/write.ts';
import { statements } from './pieces.ts';

/**
 * The id 'c03' is typed again in `poll` and `statements`, so a rename takes three edits; the quiz
 * has its own 'q03'. Each `statements` entry is sentence, truth value, explanation. In the quiz,
 * `right` pairs an answer with its reason, while `wrong` holds four one-item arrays, and every
 * answer must finish the sentence in `q`. Keep the figures in step with the reasons: three weeks
 * is 21 days, so stopping on day 19 leaves the two days the reason mentions. Classes A and B share
 * 3 h of screen and 8 h of sleep, so only lunches, 5 against 1, can explain 82 % against 55 %.
 */
export default topic({
  id: 'c03',
  title: 'Corpo, mente e regras',
  skills: ['EM13LGG303', 'EM13LGG304', 'EM13LGG704'],

  reading: [
    'O programa de hoje tem uma cadeira vazia. A pauta pergunta: “O celular está adoecendo os jovens?”. Túlio já escreveu “sim” no roteiro. Noemi riscou e pôs: “Como saberíamos?”. A cadeira é para quem souber responder à segunda pergunta.',

    heading('O que o corpo conta'),
    'Comece pelo que se percebe em um dia comum.',
    cards(
      {
        icon: '👁️',
        title: 'Olhos',
        text: 'Diante da tela piscamos menos, e o olho seca. Olhar para longe de vez em quando descansa. Passar tempo ao ar livre ajuda a proteger a visão de quem ainda está crescendo.',
      },
      {
        icon: '🪑',
        title: 'Pescoço e mãos',
        text: 'Incomoda ficar muito tempo do mesmo jeito, mais do que uma posição “errada”. Mudar de posição já alivia.',
      },
      {
        icon: '🌙',
        title: 'Sono',
        text: 'A luz da tela atrasa o sono em minutos. O que rouba horas é o que está nela: a conversa que não acaba, o vídeo seguinte.',
      },
    ),

    heading('Andar juntos não é empurrar'),
    'Com a saúde mental, a pergunta fica difícil. Várias pesquisas notaram que adolescentes com muitas horas de rede relatam, em média, um pouco mais de tristeza. Isso é uma **correlação**: duas coisas que variam juntas. Dela não se conclui que uma causa a outra. Há pelo menos três histórias possíveis.',
    table(
      ['História', 'Exemplo'],
      ['A rede entristece.', 'Ela se compara com fotos escolhidas a dedo e se sente pior.'],
      ['A tristeza leva à rede.', 'Ele já não dormia bem, e a madrugada é longa.'],
      [
        'Algo empurra as duas.',
        'A família mudou de cidade: menos amigos por perto, mais tela, mais saudade.',
      ],
    ),
    'As três podem ser verdadeiras, cada uma para alguém. Por isso especialistas discordam do tamanho do efeito, e concordam em outro ponto: importa muito **o que** se faz na tela e **o que ela tira do lugar**, como sono, movimento e companhia. “Viciado em celular” é um modo de falar, e não um diagnóstico que se faça a um colega.',
    callout(
      'Quando pedir ajuda',
      'Se alguém não dorme, se isola ou perdeu o gosto pelas coisas por semanas, procure com ele um adulto de confiança ou o posto de saúde. O CVV conversa de graça, a qualquer hora, pelo 188.',
    ),

    heading('Quem põe a regra?'),
    'Em 2025, o Brasil escolheu dois caminhos. A **Lei 15.100** restringiu o uso de celulares durante as aulas e os intervalos da educação básica, com exceções como estudo orientado, acessibilidade e saúde. A **Lei 15.211** mirou as **plataformas**: produtos usados por crianças e adolescentes devem protegê-los desde o projeto, conferir a idade e oferecer supervisão às famílias. Ela não expulsa os menores das redes; cobra de quem as constrói.',
    'Qual caminho protege melhor? As duas leis são novas, e ainda se mede o que elas mudam. Na enquete você vai ler que “a ciência diz” que convém juntar vários. É o que muitos especialistas recomendam, e não uma conta encerrada. Faça a ela a pergunta da Noemi.',
  ],

  activities: [
    poll('c03', {
      title: 'Se a decisão fosse sua',
      question: 'Por onde a proteção dos mais novos deveria começar?',
      options: [
        '🚫 Proibir redes sociais para menores',
        '📚 Educação midiática crítica nas escolas',
        '⚖️ Regulamentar as plataformas',
        '🏠 Deixar para as famílias decidirem',
      ],
      why: 'A ciência diz: a abordagem multifatorial (educar + regular + apoio familiar) tem mais evidências de eficácia do que qualquer ação isolada.',
    }),
    statements(
      'c03',
      [
        'Se tristeza e horas de rede crescem juntas, está provado que a rede causa a tristeza.',
        false,
        'Só está provado que crescem juntas. A ordem pode ser a contrária, ou outra coisa pode empurrar as duas.',
      ],
      [
        'A lei de 2025 sobre as plataformas proibiu que menores de dezoito anos usem redes sociais.',
        false,
        'Ela cria deveres para as empresas, como proteger desde o projeto e conferir a idade.',
      ],
      [
        'Trocar de posição com frequência costuma aliviar o incômodo no pescoço.',
        true,
        'O corpo reclama da imobilidade. Levantar-se um pouco vale mais do que procurar a postura perfeita.',
      ],
      [
        'O que a tela tira do lugar, como o sono, importa para avaliar o seu efeito.',
        true,
        'A mesma hora pesa diferente às cinco da tarde e à uma da manhã.',
      ],
    ),
  ],

  questions: [
    {
      ask: 'Uma manchete diz: “Estudo prova que celular causa depressão”. Reescreva-a de modo que diga só o que uma correlação permite.',
      title: 'Escolher o verbo que a prova permite',
      hint: 'O verbo carrega a prova. “Sorvete causa afogamento” é absurdo, embora os dois cresçam no verão; “consumo de sorvete e afogamentos crescem nos mesmos meses” é verdade. Troque o verbo da manchete e veja se ainda cabe a palavra “prova”. Faça três versões: (1) uma exata e comprida, como a diria quem fez a pesquisa; (2) uma curta, para caber na capa; (3) uma em forma de pergunta. Veja qual delas um leitor apressado entenderia sem levar para casa uma causa que ninguém mostrou.',
    },
    {
      ask: 'Conte as três histórias da tabela com uma mesma personagem inventada. O que muda de uma para outra?',
      title: 'Um só enredo para três causas',
      hint: 'Dê à personagem um nome, uma hora do dia e um objeto que apareça nas três versões, como uma janela. Em cada uma, mude só o que veio primeiro. Se a ordem dos fatos muda e o final é igual, você entendeu por que o número sozinho não decide. Para não se perder, (1) faça uma linha do tempo com três pontos para cada versão; (2) pinte da mesma cor o acontecimento que se repete; (3) escreva cada história em quatro linhas. A comparação sai das cores: elas trocam de lugar.',
    },
    {
      ask: 'Seu voto na enquete mereceria um argumento contrário de quem?',
      title: 'Procurar o melhor adversário',
      hint: 'Pense em alguém afetado de outro modo pela mesma medida: a mãe que trabalha à noite, o jovem que vende doces pela rede, a professora, a empresa. Escreva a objeção em duas frases, com a voz dessa pessoa, e só depois responda. Organize assim: (1) o seu voto e o motivo, em uma linha; (2) a objeção, sem caricatura; (3) a resposta, que pode ser “nisso você tem razão”. Mudar de voto no caminho não é perder. Nesse caso, conte que frase fez você mudar.',
    },
    {
      ask: 'Leia de novo o parágrafo sobre as duas leis. Para cada uma, diga quem tem de mudar de comportamento.',
      title: 'Achar quem a lei manda mudar',
      hint: 'Procure o verbo de obrigação e pergunte “quem?”. Em “o bar não pode vender bebida a menores”, quem muda é o bar. Faça o mesmo com “restringiu o uso” e com “devem protegê-los”. Faça uma tabela de três colunas: (1) o número da lei; (2) quem precisa agir de outro modo; (3) o que essa pessoa ou empresa passa a fazer. Confira se você não escreveu “o celular” na segunda coluna: objeto não obedece a lei nenhuma. Por fim, diga em que momento do seu dia cada uma aparece.',
    },
    {
      ask: 'Proponha três mudanças pequenas na sua noite que devolveriam meia hora ao sono, sem proibir nada.',
      title: 'Mudar de lugar as coisas da noite',
      hint: 'Hábitos moram em lugares. Quem quer comer fruta deixa a fruta na mesa. Pense onde dormem o carregador, a lâmpada e o livro. Se você não tem celular, aplique a ideia à televisão ou ao barulho da casa. Para cada mudança, escreva (1) o objeto e o lugar novo; (2) a hora em que isso acontece; (3) o que pode atrapalhar. “Dormir mais cedo” é um desejo; “apagar a luz do corredor às dez” é uma mudança. Experimente uma só por semana e anote se deu certo.',
    },
    {
      ask: 'Escreva a fala de um minuto que um médico do posto faria no rádio sobre telas, sem assustar e sem prometer.',
      title: 'Falar com medida e sem assustar',
      hint: 'Três palavras ajudam a ser exato: “costuma”, “em parte” e “ainda não sabemos”. Uma fala sobre café, por exemplo, diria “costuma atrapalhar o sono de quem toma à noite”. Termine com algo que o ouvinte possa fazer hoje. Um minuto são umas cento e vinte palavras. Reparta-as: (1) uma cena que o ouvinte reconheça; (2) o que se sabe e o que não se sabe; (3) o conselho, com hora e lugar. Leia com um relógio ao lado. Se faltar ar, há vírgulas demais.',
    },
    {
      ask: 'Por que chamar um colega de “viciado” atrapalha quem quer ajudá-lo?',
      title: 'Trocar um rótulo por um fato',
      hint: 'Compare duas frases: “você é bagunceiro” e “a mochila ficou no corredor”. Uma descreve a pessoa inteira, a outra descreve um fato que se resolve. Reescreva “viciado” como um fato e veja que conversa se torna possível. Na resposta, inclua (1) o que o colega ouviria na palavra; (2) o que os outros deixam de perguntar depois dela; (3) a frase que você diria no lugar. Teste-a nas duas direções: você aceitaria ouvi-la de um amigo, em voz baixa, no fim da aula?',
    },
  ],

  curiosities: [
    '📖 No século XVIII, médicos e padres temiam uma epidemia: a dos romances. Diziam que ler deitado, à noite, enfraquecia os nervos dos jovens. Cada época tem a sua tela.',
    '🧒 Em 1954, o Senado dos Estados Unidos investigou se as revistas em quadrinhos formavam delinquentes. As editoras criaram um selo de censura que durou décadas.',
    '🍦 Sorvete e afogamento são o exemplo preferido dos professores de estatística: crescem juntos todo verão, e ninguém se afoga por causa do picolé. O calor empurra os dois.',
    '🦉 Na adolescência, o relógio do corpo atrasa: o sono chega mais tarde e custa a ir embora de manhã. Isso já acontecia antes de existir qualquer tela.',
  ],

  quiz: {
    id: 'q03',
    questions: [
      {
        text: [
          'Seu Odilon leu que um sabor novo leva três semanas para pegar. Fez vinte litros de sorvete de tapioca, contou os potes todo dia, anotou em caderno e consultou a prima, que é do ramo. No décimo nono dia, deu o resto às galinhas e pintou a placa de volta. No vigésimo segundo, havia fila. As galinhas estão ótimas.',
          source('História escrita para este livro.'),
        ],
        q: 'O engano de Seu Odilon foi',
        right: [
          'desistir antes de conhecer o resultado.',
          'Ele tinha o prazo, os números e o conselho. Faltaram dois dias.',
        ],
        wrong: [
          ['tomar por causa o que só acompanhava.'],
          ['confiar em quem não entendia do assunto.'],
          ['desprezar os números que já possuía.'],
          ['confundir a própria opinião com um fato.'],
        ],
      },
      {
        q: 'Uma pesquisa observa que estudantes com mais horas de rede social relatam, em média, mais tristeza. Com esse dado, é correto afirmar que as duas coisas',
        right: [
          'variam juntas, sem revelar a causa.',
          'Isso é uma correlação. Para falar em causa, seria preciso outro tipo de estudo.',
        ],
        wrong: [
          ['têm uma terceira causa em comum.'],
          ['se reforçam, como em um círculo.'],
          ['começam na mesma fase da vida.'],
          ['dependem do conteúdo que se vê.'],
        ],
      },
      {
        text: [
          '**Pai:** Tirei o telefone dele às nove.',
          '**Enfermeira:** E ele dorme a que horas?',
          '**Pai:** À uma. Fica olhando para o teto.',
          '**Enfermeira:** Desde quando?',
          '**Pai:** Desde que a avó foi internada. O telefone ele ganhou depois.',
          source('Conversa inventada em um posto de saúde.'),
        ],
        q: 'A última resposta do pai sugere que o uso noturno do telefone era',
        right: [
          'um efeito da insônia.',
          'A insônia começou com a doença da avó, antes do aparelho. A tela ocupava uma madrugada que já existia.',
        ],
        wrong: [
          ['a causa da insônia.'],
          ['um sinal de dependência.'],
          ['uma forma de rebeldia.'],
          ['um pedido de atenção.'],
        ],
      },
      {
        q: 'A Lei 15.211, de 2025, protege crianças e adolescentes na internet principalmente ao',
        right: [
          'criar deveres para as plataformas.',
          'O sujeito da obrigação é quem projeta o produto: proteger desde o início, conferir a idade, dar meios às famílias.',
        ],
        wrong: [
          ['exigir aulas de educação midiática.'],
          ['limitar as horas diárias de uso.'],
          ['afastar das redes os menores.'],
          ['tirar os celulares das salas.'],
        ],
      },
      {
        text: [
          'Cada turma anotou as horas diárias de tela e de sono, os almoços com amigos na semana e quantos disseram “estou bem”.',
          table(
            ['Turma', 'Hábitos', '“Estou bem”'],
            ['A', 'Tela 3 h, sono 8 h, almoços 5', '82 %'],
            ['B', 'Tela 3 h, sono 8 h, almoços 1', '55 %'],
            ['C', 'Tela 5 h, sono 7 h, almoços 5', '80 %'],
          ),
          source('Dados inventados, de três turmas inventadas.'),
        ],
        q: 'Nessas turmas, o bem-estar acompanha mais de perto',
        right: [
          'a companhia dos amigos.',
          'A e B têm a mesma tela e o mesmo sono. C dorme menos e usa mais a tela, e quase empata com A: as duas almoçam juntas.',
        ],
        wrong: [
          ['o sono e o movimento.'],
          ['o tempo de tela.'],
          ['o apoio da família.'],
          ['o conteúdo assistido.'],
        ],
      },
      {
        text: [
          'Senhoras, não temo o romance, temo a vela. Às dez, minha filha promete um capítulo. Às onze, jura que é o último. À uma, morre o conde, e quem não descansa é ela. De manhã, responde-me como respondem as viúvas. Que se venda o livro, se quiserem, mas com a vela bem curta!',
          source('Discurso inventado, à maneira do século XVIII.'),
        ],
        q: 'Comparado às discussões de hoje sobre celulares, o discurso ajuda a perceber que',
        right: [
          'um bom livro também adia o sono.',
          'O capítulo que jura ser o último é parente do próximo vídeo. O que segura a leitora é a história, e não a luz da vela.',
        ],
        wrong: [
          ['um romance ensina maus costumes.'],
          ['a proibição aumenta a curiosidade.'],
          ['o preço decide quem tem acesso.'],
          ['a família perdeu a autoridade.'],
        ],
      },
      {
        q: 'Heloá tem boa cadeira e tela na altura certa, mas passa três horas imóvel e sente o pescoço duro. O que falta a ela é',
        right: [
          'mudar de posição.',
          'O incômodo vem principalmente de ficar parada. Nenhuma cadeira substitui o movimento.',
        ],
        wrong: [
          ['corrigir a postura.'],
          ['olhar para longe.'],
          ['dormir mais cedo.'],
          ['fortalecer os braços.'],
        ],
      },
      {
        text: [
          'Reunião de pais, ata. O regulamento de 1998 proíbe pager, toca-fitas e disquete. O senhor Amaury pediu que se mantenha tal como está. A senhora Ivone perguntou o que é um pager. A professora Ester propôs escrever “aparelhos que tocam, chamam ou gravam”, para não voltarem ao assunto todo ano. Aprovado, com um disquete de voto contrário.',
          source('Ata inventada.'),
        ],
        q: 'A proposta da professora Ester mostra que uma boa regra',
        right: [
          'acompanha a tecnologia.',
          'Dizendo o que o aparelho faz, e não o seu nome, a regra continua a valer para os que ainda serão inventados.',
        ],
        wrong: [
          ['prevê exceções.'],
          ['evita castigos.'],
          ['educa pelo exemplo.'],
          ['respeita os mais velhos.'],
        ],
      },
      {
        q: 'Em uma roda de conversa, alguém diz de um colega: “Ele é viciado em celular.” A frase é inadequada porque',
        right: [
          'transforma um fato em rótulo.',
          'Diagnóstico é trabalho de profissionais. O rótulo fecha a conversa; um fato, como “ele não dorme há dias”, permite ajudar.',
        ],
        wrong: [
          ['revela um segredo do colega.'],
          ['julga um gosto da juventude.'],
          ['compara pessoas diferentes.'],
          ['repete um boato da turma.'],
        ],
      },
      {
        text: [
          'Reclamei da tela, e minha filha me mostrou: curso de enfermagem, dez aulas. Reclamei do barulho, e ela baixou o som. Reclamei que aquilo não era escola. Ela perguntou qual tinha sido a minha. Olhei para a mangueira, plantada no ano em que larguei a quarta série para cuidar dos meus irmãos. Está enorme.',
          source('Depoimento escrito para este livro.'),
        ],
        q: 'Ao final, quem fala percebe que a sua queixa verdadeira era',
        right: [
          'a mágoa de não ter estudado.',
          'Cada queixa era resolvida, e vinha outra. A pergunta da filha chegou à que não tinha sido dita.',
        ],
        wrong: [
          ['a falta de um bom lugar de estudo.'],
          ['o medo de que a filha fosse embora.'],
          ['a saudade da filha pequena.'],
          ['o preço de um curso particular.'],
        ],
      },
    ],
  },
});
