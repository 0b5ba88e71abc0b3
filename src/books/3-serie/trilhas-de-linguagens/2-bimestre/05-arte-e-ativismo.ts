/*
 * Builds one textbook lesson as a single nested value, which becomes the module's default export
 * and which the book module places as its fifth chapter. The helpers run while the module loads,
 * so the reading, the activities and the quiz are already assembled when the book imports them.
 * The text is interdependent: the reading introduces the terms and examples, and the activities,
 * notebook questions and several quiz items then refer back to them. Other quiz items bring their
 * own short source text and can be solved from that alone. Rewording the reading can therefore
 * leave a later question without its basis.
 */
import {
  callout,
  cards,
  figure,
  heading,
  match,
  source,
  steps,
  table,
  topic,
  verse,
} from '#book/write.ts';
import { statements } from './pieces.ts';

/**
 * The id c05 is repeated in both activity calls and as a key of sectionSymbols in the book module,
 * so change them together. Position carries meaning: a statement is sentence, truth value,
 * explanation, while right holds the answer and then its explanation. Each quiz item has one right
 * and four wrong options. Some answers rest on exact data: both campaigns show the same request to
 * 600 people, yet collect 2 and 214 books, so only the audience explains the gap. In the letter,
 * 30 families times 9 floods times 11 years gives 2970 lost half days. The first notebook question
 * counts on steps having four entries.
 */
export default topic({
  id: 'c05',
  title: 'Arte e ativismo nas redes',
  skills: ['EM13LGG301', 'EM13LGG305'],

  reading: [
    'Março de 2020. As ruas estavam vazias, e ninguém podia se reunir. Em várias cidades do Brasil, gente que trabalhava com projetores apontou a máquina para a parede do prédio em frente. Apareceram versos, agradecimentos a enfermeiras, pedidos de comida para quem tinha perdido a renda. O grupo que se formou chamou-se **Projetemos**. As janelas viraram plateia, e as fotos das paredes correram o país.',
    'Havia uma mensagem, um lugar escolhido e um modo de fazer o mundo ver. Quando a arte se junta a uma causa para mudar alguma coisa, há quem a chame de **artivismo**.',

    heading('Três perguntas antes da tinta'),
    figure('05-parede.svg', {
      alt: 'Uma rua à noite. Da janela de uma casa sai um facho de luz que projeta, na parede cega do prédio em frente, a silhueta de uma mão aberta. Nas outras janelas, pessoas olham; uma delas ergue um celular.',
      caption: 'Uma parede, três públicos: quem mora, quem passa e quem verá a foto amanhã.',
    }),
    table(
      ['Pergunta', 'Na parede de 2020'],
      ['**Por que aqui?**', 'Todos estavam em casa. A parede era o que todos viam.'],
      ['**Para quem?**', 'Vizinhos, no começo. Depois, a internet.'],
      ['**O que muda?**', 'Alguém se sente menos só; alguém doa uma cesta.'],
    ),
    'Uma **intervenção** mexe em um lugar já existente e faz reparar nele. Se a obra pudesse estar em qualquer parte, talvez ainda não seja uma intervenção.',

    heading('Quem já fez'),
    cards(
      {
        icon: '🐍',
        title: 'Jaider Esbell',
        label: 'artista Macuxi, de Roraima',
        text: 'Em 2020, duas serpentes infláveis, chamadas *Entidades*, ocuparam os arcos de um viaduto no centro de Belo Horizonte. Quem passava de ônibus tinha de perguntar de quem era aquela cidade.',
      },
      {
        icon: '🖍️',
        title: 'Keith Haring',
        label: 'Nova York, anos 1980',
        text: 'Desenhava a giz nos painéis vazios do metrô. Mais tarde, pôs as mesmas figuras em cartazes sobre a aids, quando quase ninguém queria falar dela.',
      },
      {
        icon: '🧵',
        title: 'As arpilleristas',
        label: 'Chile, a partir de 1973',
        text: 'Mães e viúvas de desaparecidos contavam em retalhos costurados o que os jornais não podiam publicar.',
      },
    ),

    heading('Curtir não é o fim'),
    'Na rede, uma causa pode dar a volta ao mundo em um dia e sumir no outro. Chama-se **ativismo de sofá** ao gesto que custa um toque e se esgota nele. A crítica é justa em parte: muita coisa grande começou com um toque, que trouxe a assinatura, a reunião, a carta. Vale perguntar o que vem depois.',
    steps(
      'Diga **o problema** em uma frase que o seu avô entenderia.',
      'Escolha **o lugar** onde ele aparece, e peça licença a quem cuida dele.',
      'Crie **a imagem** que não precisa de legenda.',
      'Aponte **o próximo passo**: assinar, levar, ligar, comparecer.',
    ),
    callout(
      'Causa não é palanque',
      'Defender um rio, uma biblioteca ou um direito é participar da vida pública. Ninguém precisa expor o rosto, o nome ou a própria dor para isso, e ninguém deve expor os dos outros.',
    ),
  ],

  activities: [
    match('c05', {
      title: 'O lugar certo',
      instruction: 'Cada ideia ganha força em um lugar. Qual?',
      mascot: { wrong: 'Aí a ideia perde o sinal. Procure outro lugar. 📡' },
      pairs: [
        ['Pegadas de tinta lavável que param de repente', 'A beira de um igarapé aterrado'],
        ['Cem cadeirinhas de papel, todas vazias', 'O pátio de uma creche que não abriu'],
        ['Um relógio de sol com a frase “estamos atrasados”', 'A parada onde o ônibus não vem'],
        ['Livros pendurados em um varal, com pregador', 'A porta da biblioteca fechada'],
      ],
    }),
    statements(
      'c05',
      [
        'Uma intervenção depende do lugar em que é feita para significar o que significa.',
        true,
        'As serpentes de Esbell em um depósito seriam outra obra. No viaduto, disputavam a cidade.',
      ],
      [
        'O apoio dado com um toque nunca produz resultado fora da rede.',
        false,
        'Às vezes ele é o primeiro passo de muitos. O problema é quando é também o último.',
      ],
      [
        'A arte engajada abandona a preocupação com a forma.',
        false,
        'A forma é o que faz a mensagem ser vista. Um cartaz mal composto não convence nem do que é verdade.',
      ],
      [
        'Os bordados das chilenas circularam quando outros meios estavam censurados.',
        true,
        'Pareciam trabalho de agulha, e por isso passavam. Contavam o que não se podia imprimir.',
      ],
    ),
  ],

  questions: [
    {
      ask: 'Escolha um problema pequeno e verdadeiro da sua rua ou comunidade e desenhe uma intervenção para ele, com os quatro passos da lição.',
      title: 'Do problema pequeno ao desenho',
      hint: 'Fique com algo que se possa apontar com o dedo. Para uma torneira que pinga na praça, alguém poria embaixo dela uma fila de copos numerados, um por dia. A ideia já traz o lugar, a imagem e a conta. Não é preciso executar: um bom croqui basta. No croqui, escreva à margem (1) de onde as pessoas vão olhar; (2) quanto tempo a obra fica e quem a retira; (3) a quem se pede licença. Prefira materiais que já existam na escola ou em casa e que a chuva não leve para o rio.',
    },
    {
      ask: 'Compare as serpentes de Jaider Esbell com uma estátua de praça que você conheça. O que cada uma pede de quem passa?',
      title: 'Comparar duas presenças na cidade',
      hint: 'Use as mesmas perguntas para as duas: de que material é, quanto tempo fica, quem a pôs ali, o que acontece se alguém a toca? Um banco de jardim pede descanso. Diga, em um verbo, o que pede cada obra. Compare ponto por ponto, e não uma obra inteira depois da outra: (1) material e tamanho; (2) tempo e lugar; (3) o que se sente ao passar. Termine com uma frase que ponha os dois verbos lado a lado. Sem estátua por perto, serve um monumento visto em livro.',
    },
    {
      ask: 'Defenda ou critique: “Compartilhar uma campanha já é participar.”',
      title: 'Discutir a palavra pequena da frase',
      hint: 'A palavra pequena carrega a discussão. “Comprar o caderno já é estudar”: quase todos discordam, e no entanto ninguém estuda sem caderno. Decida o que falta depois do toque e veja se ele continua valendo alguma coisa. Sua resposta pode ter três passos: (1) diga em que campanha você pensa, real ou inventada; (2) conte o que o compartilhamento conseguiu; (3) conte o que só outra ação conseguiria. Defender e criticar ao mesmo tempo é permitido, desde que se veja a fronteira.',
    },
    {
      ask: 'As arpilleristas usaram retalhos porque o jornal estava censurado. Que meio você usaria para contar um fato que ninguém quer ouvir, e por quê?',
      title: 'Escolher o meio que ninguém barra',
      hint: 'Pense no que circula sem chamar atenção: uma receita, uma cantiga, a embalagem do pão. O melhor meio combina com o assunto. Um segredo sobre água suja, por exemplo, poderia viajar no rótulo de uma garrafa. Explique a escolha em três linhas: (1) por onde esse objeto costuma andar; (2) por que ninguém desconfiaria dele; (3) como o leitor certo perceberia o recado. Use um fato que não exponha ninguém: pode vir de um romance ou de um país inventado.',
    },
    {
      ask: 'Quando uma obra de protesto atrapalha a vida das pessoas, ela perde a razão? Escreva a resposta de quem fez e a de quem se atrasou.',
      title: 'Ouvir duas testemunhas do protesto',
      hint: 'Dê a cada voz um motivo que você respeite. Quem se atrasou pode ter perdido uma consulta; quem fez pode ter pedido reunião três vezes. Deixe que uma responda ao melhor argumento da outra, e não ao pior. Escreva como um depoimento de cada uma: (1) onde estava e a que horas; (2) o que perdeu ou o que tentava ganhar; (3) o que reconhece na outra. Oito linhas bastam. Se no fim você souber a quem dar razão, diga; se não souber, diga o que ainda perguntaria.',
    },
  ],

  curiosities: [
    '🧵 As arpilleras chilenas saíam do país escondidas em malas e eram vendidas fora. O dinheiro sustentava as famílias, e os retalhos contavam a história.',
    '🚇 Keith Haring desenhava depressa porque podia ser preso: riscar os painéis do metrô era proibido. A linha única, sem retoque, virou o seu estilo.',
    '🌉 As serpentes de Jaider Esbell tinham luz por dentro. De dia espantavam pelo tamanho; de noite, pareciam acordadas.',
    '🎈 Em 2018, um quadro de Banksy começou a se picotar sozinho logo depois de vendido em leilão. Ficou cortado até a metade e passou a valer mais. O protesto contra o mercado foi comprado pelo mercado.',
  ],

  quiz: {
    id: 'q05',
    questions: [
      {
        text: [
          'Na madrugada, alguém raspou a parede do mercado com uma espátula: um degrau amarelo, um verde, um azul, até o tijolo. Ao lado de cada cor, um ano: 1994, 1978, 1961. O prefeito mandou pintar por cima. Os feirantes pediram que esperasse. Naquela semana, discutia-se entre os peixes quem tinha nascido no amarelo.',
          source('História escrita para este livro.'),
        ],
        q: 'Uma intervenção faz reparar em um lugar conhecido. A da parede dá a ver',
        right: [
          'a idade do mercado.',
          'Cada camada de tinta é uma época. A parede estava ali, e ninguém a lia.',
        ],
        wrong: [
          ['a altura da última cheia.'],
          ['o descuido do prefeito.'],
          ['o trabalho dos feirantes.'],
          ['a pobreza do bairro.'],
        ],
      },
      {
        q: 'O termo “artivismo” nomeia produções que',
        right: [
          'juntam criação e causa.',
          'As duas metades contam: sem forma, fica só o aviso; sem causa, fica só a obra.',
        ],
        wrong: [
          ['mexem em um lugar existente.'],
          ['se esgotam em um toque.'],
          ['contam histórias em retalhos.'],
          ['ridicularizam os poderosos.'],
        ],
      },
      {
        text: [
          verse(
            'Costurei meu filho em brim',
            'para ter o que fazer.',
            'Fiz a porta, fiz o banco,',
            'fiz a tarde escurecer.',
            '',
            'Todo dia falta um ponto.',
            'Deixo faltar. Amanhã',
            'eu me sento aqui e conto',
            'as novidades à lã.',
          ),
          source('Versos escritos para este livro.'),
        ],
        q: 'No poema, o bordado permite que',
        right: [
          'a saudade se torne suportável.',
          'O ponto que falta é o motivo para voltar amanhã e continuar a conversa com o filho ausente.',
        ],
        wrong: [
          ['a denúncia passe por artesanato.'],
          ['a mãe proteja o nome do filho.'],
          ['o bordado ganhe valor de arte.'],
          ['a vizinhança conheça o caso.'],
        ],
      },
      {
        q: 'Em 2020, Jaider Esbell instalou duas serpentes infláveis em um viaduto de Belo Horizonte. A escolha do lugar contribui para o sentido da obra por',
        right: [
          'pôr uma presença indígena na cidade.',
          'No viaduto, entre ônibus e pedestres, as serpentes perguntavam a quem pertence aquele chão. Em um museu, a pergunta seria outra.',
        ],
        wrong: [
          ['criticar a poluição dos rios urbanos.'],
          ['recuperar uma antiga lenda mineira.'],
          ['dar abrigo a quem vive na rua.'],
          ['reclamar do preço das passagens.'],
        ],
      },
      {
        text: [
          table(
            ['Dado', 'Campanha 1', 'Campanha 2'],
            ['Pedido feito', '“Leve um livro no sábado”', '“Leve um livro no sábado”'],
            ['Quem viu', '600 turistas de passagem', '600 moradores do bairro'],
            ['Livros na estante', '2', '214'],
          ),
          source('Dados inventados de duas campanhas por uma biblioteca.'),
        ],
        q: 'A diferença entre os resultados das campanhas se explica',
        right: [
          'pelo público que cada uma reuniu.',
          'O pedido, a causa e o número de pessoas são os mesmos. No sábado, os turistas já tinham ido embora.',
        ],
        wrong: [
          ['pelo pedido que cada uma fez.'],
          ['pela causa que cada uma defendeu.'],
          ['pela imagem que cada uma escolheu.'],
          ['pela rede em que cada uma circulou.'],
        ],
      },
      {
        q: 'Chama-se “ativismo de sofá” o apoio que',
        right: ['se esgota em um toque.', 'A crítica não é ao toque na tela, e sim a parar nele.'],
        wrong: [
          ['se organiza em segredo.'],
          ['se apoia em doações.'],
          ['se limita ao bairro.'],
          ['se repete todo ano.'],
        ],
      },
      {
        text: [
          '**Proposta A:** um mural de azulejos com o nome de cada estudante, na semana em que a escola faz trinta anos.',
          '**Proposta B:** o contorno em giz de todos, de mãos dadas, no mesmo muro.',
          '**Comissão:** A primeira nos fez chorar. Depois abrimos a caixinha da festa: R$ 14,50. Giz, temos.',
          source('Ata inventada de um concurso escolar.'),
        ],
        q: 'A comissão escolheu a proposta B por considerar',
        right: [
          'o baixo custo do material.',
          'A proposta A emocionou e combinava com a data. Quem decidiu foi a caixinha.',
        ],
        wrong: [
          ['a ligação com aquele lugar.'],
          ['a defesa da convivência.'],
          ['a beleza do traço a giz.'],
          ['o respeito às tradições.'],
        ],
      },
      {
        q: 'Um grupo quer projetar frases na parede de um hospital, à noite, para agradecer a quem trabalha ali. Antes de ligar o projetor, o cuidado mais importante é',
        right: [
          'pedir licença ao hospital.',
          'A luz que agradece a uns pode acordar outros. Licença e escuta fazem parte da obra.',
        ],
        wrong: [
          ['escolher palavras que comovam.'],
          ['avisar a imprensa da cidade.'],
          ['medir a força do projetor.'],
          ['citar os autores das frases.'],
        ],
      },
      {
        text: [
          'Caro senhor do carro prata,',
          'No sábado, nossa procissão de guarda-chuvas o fez esperar onze minutos. O senhor gritou que tempo é dinheiro. Concordamos. Cada vez que a rua alaga, trinta famílias perdem meio dia de trabalho. São nove vezes por ano, há onze anos. No verso desta folha vai a soma, com os colchões à parte.',
          'Os vizinhos da baixada',
          source('Carta escrita para este livro.'),
        ],
        q: 'Os números reunidos na carta servem para',
        right: [
          'medir o que os vizinhos perderam.',
          '“Tempo é dinheiro”, disse ele. Os vizinhos fazem a conta com o tempo deles.',
        ],
        wrong: [
          ['elogiar a paciência do motorista.'],
          ['provar que a prefeitura foi avisada.'],
          ['pedir desculpas com humor.'],
          ['convidar o motorista a mudar de rota.'],
        ],
      },
      {
        text: [
          'O vídeo da dançarina no lixão teve milhões de visitas. Vieram o tênis com o nome do passo, a propaganda de sabão, a academia com a música. O lixão foi limpo, e ainda se dança no lugar. Perguntaram à autora se estava feliz. “O passo chegou a todo canto”, ela disse. “Só o meu aluguel é que não ficou sabendo.”',
          source('Notícia inventada.'),
        ],
        q: 'A resposta da dançarina lamenta que, ao se espalhar, a obra',
        right: [
          'tenha enriquecido outras pessoas.',
          'A causa foi atendida, e a dança continua bonita. Quem lucrou com ela foram os outros.',
        ],
        wrong: [
          ['tenha se separado da causa.'],
          ['tenha perdido a beleza inicial.'],
          ['tenha exposto os moradores.'],
          ['tenha cansado o público.'],
        ],
      },
    ],
  },
});
