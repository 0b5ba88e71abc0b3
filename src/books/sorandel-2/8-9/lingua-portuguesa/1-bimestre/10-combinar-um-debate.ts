/*
 * Assembles a lesson on agreeing the rules of a debate before anyone speaks, starting from a
 * quarrel over a court shared by ball players and kite flyers. The quarrel feeds the rest: a table
 * pairs five agreements with what goes wrong without them, the quarrel is recast as a question
 * with two sides, and someone neutral is put in the middle. Role cards and a self-assessment then
 * turn the reading into practice, and the last open question sends the pupil back to that
 * self-assessment. A ten-question quiz closes the data, with its answer letters held in one string
 * apart from the questions.
 */
import { callout, heading, source, table, topic } from '#book/write.ts';
import { details, evaluate } from './pieces.ts';

/**
 * The quiz key has ten letters for ten questions, and its range A to E matches one right option
 * plus four wrong ones; insert, drop or move a question and the string must follow. The letters
 * are evenly spread, two of each, with no neighbours alike. Options are pairs of text and
 * explanation, and the explanations argue from details in the passage. In the observer's sheet,
 * for instance, the 22 players and the wind have no stated origin, which makes the missing sources
 * the right answer; naming who counted them would spoil the question. Keep passage, options and
 * explanations in step.
 */
export default topic({
  id: 't10',
  title: 'Combinar um debate',
  skills: ['EF89LP12'],

  reading: [
    'Às cinco da tarde, a quadra da praça tem o melhor vento do bairro. Tem também doze pessoas com uma bola e nove com pipas.',
    'Na terça, discutiram até escurecer. Athos falou sete vezes. Aracy levantou a mão e foi para casa com ela levantada. No fim votaram, ninguém sabe em quê, e os dois lados ganharam.',

    heading('O que faltou?'),
    'Razões havia de sobra. Faltou combinar antes da primeira fala. Um **debate regrado** tem regras que todos conhecem e aceitam. São poucas, e cada uma evita um desastre:',
    table(
      ['O que se combina', 'Sem isso…'],
      ['a pergunta exata', 'cada um discute uma coisa'],
      ['a vez e o tempo de cada fala', 'ganha quem tem mais fôlego'],
      ['de onde vêm as informações', 'surge um “todo mundo sabe”'],
      ['quem cuida das regras', 'elas mudam no meio do jogo'],
      ['como a conversa termina', 'há dois vencedores, ou nenhum'],
    ),
    'Uma **regra combinada** vale também para quem a inventou, e principalmente no dia em que atrapalha.',

    heading('Uma pergunta com dois lados'),
    'O **tema polêmico** é aquele em que gente sensata discorda, com boas razões. “Quem joga melhor?” rende briga. “Quantos metros tem a quadra?” pede uma fita métrica. Na quarta-feira, a praça escreveu a sua:',
    '“Às cinco da tarde, a quadra deve ser da bola ou das pipas?”',
    source('Pergunta escrita para este livro.'),
    'Repare no que ficou de fora: se pipa é melhor que futebol. Isso ninguém resolveria antes do jantar.',

    heading('E alguém no meio'),
    'Fazer a **mediação** é cuidar da conversa sem puxar a corda para nenhum lado. Escolheram a dona da banca de milho. Ela não joga bola, não solta pipa e tem um sino.',
    callout(
      'Para a sua turma',
      'Procurem uma pergunta em que você ainda não sabe de que lado está. Costuma ser das boas.',
    ),
  ],

  activities: [
    details(
      't10-papeis',
      '🎭 Três papéis em um debate',
      [
        '🗣️',
        'Debatedor',
        'Defende uma posição diante de quem pensa diferente.',
        [
          'Prepara razões e sabe de onde elas vieram.',
          'Responde ao que foi dito, e não ao que esperava ouvir.',
          'Pode mudar de ideia sem pedir desculpas.',
        ],
      ],
      [
        '⚖️',
        'Moderador',
        'Cuida da pergunta, da vez e do tempo, sem tomar partido.',
        [
          'Abre, passa a palavra e encerra.',
          'Traz a conversa de volta quando ela foge.',
          'Guarda a própria opinião para outro dia.',
        ],
      ],
      [
        '👀',
        'Observador',
        'Acompanha as ideias e conta depois o que viu.',
        [
          'Anota quem respondeu a quem.',
          'Repara na pergunta que ficou sem resposta.',
          'Fala do debate, e não do cabelo dos debatedores.',
        ],
      ],
    ),
    evaluate(
      't10',
      'Sei transformar uma briga em uma pergunta.',
      'Respeito uma regra que me atrapalha, se eu a aceitei antes.',
      'Consigo dizer uma boa razão do outro lado.',
      'Numa discussão, percebo quem ainda não falou.',
      'Aceito sair de uma conversa sem ter ganhado.',
    ),
  ],

  questions: [
    {
      ask: 'Transforme uma discussão que você já ouviu em uma pergunta de debate.',
      hint: 'Parta da queixa. “Vocês nunca deixam a janela aberta!” pode virar: “À noite, a janela do barco deve ficar aberta ou fechada?” Confira se há uma boa razão para cada lado. Se um deles só tem birra, mude a pergunta até que alguém sensato possa defendê-lo.',
    },
    {
      ask: 'Qual regra você combinaria primeiro, e o que aconteceria sem ela?',
      hint: 'Lembre um jogo que acabou mal porque cada um conhecia uma regra diferente. Depois passe para o debate. Imagine a conversa sem a regra que escolheu, fala por fala, até o momento em que tudo desanda. É esse momento que mostra para que ela serve.',
    },
    {
      ask: 'Dê um exemplo de tema polêmico e outro de pergunta que se resolve sem debate.',
      hint: 'Há perguntas que pedem uma régua, um calendário ou uma visita. Outras continuam abertas depois que todos já sabem os mesmos fatos. Uma festa pode ser no sábado ou no domingo, e os dois dias têm defensores. ⚠️ Encontre exemplos seus, sem quadra, bola nem pipa.',
    },
    {
      ask: 'Por que quem modera não deve dizer de que lado está?',
      hint: 'Pense em um jogo de dominó em que o juiz torce por uma das duplas, mesmo sem roubar. O que os outros vão pensar de cada decisão dele? E se ele acertar todas? Explique o que se perde quando a confiança vai embora e diga o que o moderador pode fazer com a própria opinião.',
    },
    {
      ask: 'Escreva três regras para decidir em casa quem escolhe a música.',
      hint: 'Regra boa cabe em uma linha e diz o que fazer. “Respeitar todo mundo” é bonito e não resolve nada às oito da noite. “Cada um escolhe duas e passa adiante” resolve. Depois de escrever as três, procure um jeito de burlar cada uma. Se achar, conserte-a.',
    },
    {
      ask: 'Qual atitude de debate é a mais difícil para você, e como pode treiná-la?',
      hint: 'Volte à caixa de autoavaliação deste tema e escolha um item que ficou sem marca. Pense em uma conversa comum, na fila ou no almoço, em que dê para treinar só isso durante um minuto. Quem quer ouvir melhor, por exemplo, pode repetir a última ideia do outro antes de responder.',
    },
  ],

  quiz: {
    id: 't10quiz',
    label: 'Combinar e preparar um debate',
    key: 'EDCBABEDCA',
    questions: [
      {
        text: [
          'Ata da reunião sobre o nome do time. Pergunta: Ventania ou Trovoada? Cada fala, um minuto; no fim, voto com a mão erguida. Os dois lados trouxeram a lista dos nomes antigos. Às seis, Janete e Fabrício começaram juntos. “Quem dá a palavra?”, perguntou Deise. Ninguém sabia. Às sete, quatro pessoas ainda falavam ao mesmo tempo, cada uma com o seu relógio.',
          source('Ata escrita para este livro.'),
        ],
        q: 'Antes dessa reunião, o grupo esqueceu de combinar',
        right: [
          'a pessoa que cuidaria da conversa',
          'Havia regras, e ninguém para aplicá-las. Faltou quem fizesse a mediação.',
        ],
        wrong: [
          ['o modo de chegar a uma decisão', 'A ata já previa o voto com a mão erguida.'],
          [
            'a pergunta que todos iriam discutir',
            'Ela abre a ata: Ventania ou Trovoada. Ninguém se perdeu nisso.',
          ],
          [
            'o tempo que cada fala poderia durar',
            'Era um minuto. O que faltou foi alguém que fizesse valer esse prazo.',
          ],
          [
            'a fonte das informações que usariam',
            'Os dois lados levaram a lista dos nomes antigos.',
          ],
        ],
      },
      {
        text: [
          '**Quadro de pedidos da quadra.** Luz à noite: todos pediram, e já foi ligada. Rede nova: chega na sexta. Chão: pintado ontem, cuidado com o pé. Portão: range, e até ele concorda em sair. Domingo: Athos só tem folga nesse dia e quer jogar. Irani mora em frente e, depois de seis noites de plantão, quer dormir.',
          source('Quadro escrito para este livro.'),
        ],
        q: 'Qual destas perguntas daria, nesse bairro, um tema polêmico para o debate?',
        right: [
          'A quadra deve abrir aos domingos?',
          'Athos e Irani têm boas razões, e elas apontam para lados opostos.',
        ],
        wrong: [
          [
            'A quadra deve ter luz à noite?',
            'Em outra rua daria briga. Nesta, todos pediram, e ela já está acesa.',
          ],
          [
            'A quadra deve ganhar uma rede nova?',
            'Ninguém é contra. Falta só esperar a sexta-feira.',
          ],
          ['A quadra deve trocar de portão?', 'Ele range, e nenhum morador quer ficar com ele.'],
          ['A quadra deve ter o chão pintado?', 'A tinta chegou antes da discussão.'],
        ],
      },
      {
        text: [
          '— Obrigada, Fabrício. Dona Aracy já vai falar, e o relógio também. Antes, me ajude com essas duzentas pipas por tarde: foi o senhor que contou, ou elas já chegaram contadas?',
          source('Fala de debate, escrita para este livro.'),
        ],
        q: 'Com essa fala, quem modera o debate está',
        right: [
          'cobrando a origem de uma informação',
          'As duzentas pipas precisam de alguém que as tenha contado.',
        ],
        wrong: [
          [
            'abrindo espaço para quem ficou calado',
            'Dona Aracy é a próxima, mas a pergunta ainda é para Fabrício.',
          ],
          ['resumindo as razões dos dois lados', 'Só um número é lembrado, e de um lado só.'],
          [
            'levando a conversa de volta ao tema',
            'As pipas são o tema. A dúvida é de onde veio a conta.',
          ],
          [
            'encerrando uma fala longa demais',
            'O relógio é citado, e mesmo assim Fabrício ganha mais uma pergunta.',
          ],
        ],
      },
      {
        text: [
          '— Às cinco, não venta na quadra. Foi o pipeiro quem me disse: pipa ali nem sobe.',
          '— Perguntei ao jardineiro, que varre as folhas nessa hora. Ele varre as mesmas folhas três vezes.',
          source('Trecho de debate escrito para este livro.'),
        ],
        q: 'Na réplica, o que a segunda pessoa faz?',
        right: [
          'nega com outra fonte o que foi dito',
          'Se as folhas voltam três vezes, venta. Quem sabe disso é o jardineiro.',
        ],
        wrong: [
          [
            'mostra um efeito da proposta',
            'Folhas espalhadas são efeito do vento. Nenhuma proposta foi feita ainda.',
          ],
          [
            'aceita a proposta e pede um prazo',
            'A hora aparece nas duas falas, e ninguém pede mais tempo.',
          ],
          [
            'devolve a pergunta a quem a fez',
            'Houve uma pergunta, sim, mas feita antes, ao jardineiro.',
          ],
          [
            'muda de assunto para ganhar tempo',
            'A vassoura parece outro assunto. Ela está ali para falar do vento.',
          ],
        ],
      },
      {
        text: [
          'Minha ideia: o barco velho vai para a praça. Razão: está parado há seis anos, e quem me disse foi o dono. Exemplo: a canoa do Calafate virou escorregador. Se perguntarem quem paga a tinta, a loja já deu duas latas. E aí eu digo: “Então… é isso. Acho que acabou. Acabou?”',
          source('Anotações de Malik, escritas para este livro.'),
        ],
        q: 'O que Malik ainda precisa preparar para o debate?',
        right: [
          'uma frase forte para encerrar a fala',
          'Tudo estava firme até o “acabou?”. O final ainda não foi escrito.',
        ],
        wrong: [
          [
            'uma resposta à objeção que já espera',
            'A pergunta da tinta já tem resposta, em duas latas.',
          ],
          [
            'um motivo que sustente a sua ideia',
            'Seis anos parado são um motivo, e ele abre a lista.',
          ],
          ['uma fonte para a informação que traz', 'Foi o dono do barco quem contou.'],
          ['um caso parecido que tenha dado certo', 'A canoa do Calafate faz esse papel.'],
        ],
      },
      {
        text: [
          '**Bola:** às cinco chegam 22 jogadores, e não há outro campo. “E a vidraça?”, perguntaram as pipas. “Jogamos rasteiro.”',
          '**Pipas:** é a hora do melhor vento do bairro. “E os fios?”, perguntou a bola. “Não há nenhum ali.”',
          '**Plateia:** “E se chover?”',
          '**Regras:** Athos passou do minuto duas vezes.',
          source('Ficha de observador, escrita para este livro.'),
        ],
        q: 'O que essa ficha deixa de registrar?',
        right: [
          'as fontes das informações de cada lado',
          'Quem contou os 22 jogadores? Quem mediu o vento? A ficha não diz de onde vieram.',
        ],
        wrong: [
          [
            'as ideias que cada lado defendeu',
            'Falta de campo e melhor vento: cada lado tem a sua.',
          ],
          ['as perguntas que a plateia fez', 'Foi uma só, sobre a chuva, e está anotada.'],
          ['as regras que alguém desrespeitou', 'O minuto de Athos ficou na última linha.'],
          [
            'as respostas que um lado deu ao outro',
            '“Jogamos rasteiro” e “não há nenhum ali” são respostas às objeções.',
          ],
        ],
      },
      {
        text: [
          'O barco velho passou a vida levando gente. Agora, que leve crianças, parado ao lado do coreto. A tinta eu já consegui. Só falta vocês dizerem sim.',
          source('Fala de Malik, escrita para este livro.'),
        ],
        q: 'Que contra-argumento Malik deve esperar?',
        right: [
          'Na praça, sobra brinquedo sem uso',
          'Se já sobram brinquedos ali, para que mais um? É uma razão contra a ideia dele.',
        ],
        wrong: [
          [
            'Na seca, até canoa encalha no rio',
            'É um problema para quem quer o barco navegando. Malik o quer na praça.',
          ],
          [
            'Na água, o casco velho faz furo',
            'Parece uma crítica ao barco, e é mais um motivo para tirá-lo do rio.',
          ],
          [
            'Na vila, falta lugar para brincar',
            'Malik assinaria embaixo: é o que o barco resolveria.',
          ],
          [
            'Na margem, ninguém mais vê o barco',
            'Isso ajuda Malik a levá-lo para onde todos passam.',
          ],
        ],
      },
      {
        text: [
          '“A quadra deve ser da bola ou das pipas? Três minutos para cada lado. (…) Obrigada, bola: três minutos certinhos. Agora, as pipas. (…) Um minuto, e já entendi tudo! Podem sentar. Também já soltei pipa, mas o meu voto fica em casa. Quem da plateia pergunta primeiro?”',
          source('Fala de moderadora, escrita para este livro.'),
        ],
        q: 'O que essa moderadora fez que não cabia ao seu papel?',
        right: [
          'interrompeu uma fala antes do prazo',
          'As pipas tinham três minutos e ficaram com um. A regra valia para os dois lados.',
        ],
        wrong: [
          [
            'defendeu um dos lados do debate',
            'Ela conta que já soltou pipa, e guarda o voto para si.',
          ],
          [
            'trocou a pergunta que foi combinada',
            'Bola ou pipas: a pergunta da abertura não mudou.',
          ],
          ['deixou a plateia fora da conversa', 'No fim, ela chama a plateia para perguntar.'],
          [
            'escondeu o tempo que cada um teria',
            'Os três minutos foram anunciados logo no começo.',
          ],
        ],
      },
      {
        text: [
          '“A banda deve ensaiar na praça?” Malik esperou a vez e provou, com o caderno do pescador, que os peixes sumiram. Aracy agradeceu e mostrou, com a conta do armazém, que o milho subiu. Irani elogiou os dois e, com a receita da tia, ensinou a fazer cola para pipas. Foram três falas de um minuto. A banda ouviu tudo, com o bumbo no colo.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Que regra, combinada antes, teria melhorado esse debate?',
        right: [
          'cada um fica no assunto da pergunta',
          'Peixes, milho e cola: ninguém disse se a banda deve ensaiar ali.',
        ],
        wrong: [
          [
            'cada um fala por três minutos',
            'Um minuto bastou a todos. Com três, haveria mais milho.',
          ],
          [
            'cada um diz de quem ouviu aquilo',
            'Pescador, armazém e tia: cada informação tem dono.',
          ],
          ['cada um espera o outro terminar', 'As falas vieram uma depois da outra, sem atropelo.'],
          [
            'cada um responde sem ofender',
            'Houve agradecimento e elogio. A conversa foi gentil, e foi para longe.',
          ],
        ],
      },
      {
        text: [
          'Amanhã é o debate da horta! A pergunta está no quadro: cerca ou não? Duílio tem sete razões, Irani tem outras sete, e os dois ensaiaram até a réplica. A moderadora já dorme com o relógio. Três pessoas vão observar. “Observar o quê?”, quis saber uma delas. “Tudo!”, dissemos, e fomos lanchar.',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'O que esse grupo precisa fazer antes de amanhã?',
        right: [
          'preparar o trabalho de quem observa',
          'Quem observa “tudo” não sabe o que anotar. Falta uma ficha.',
        ],
        wrong: [
          [
            'escrever uma pergunta para os dois lados',
            'Ela está no quadro, e os dois lados respondem a ela.',
          ],
          ['procurar mais razões para cada lado', 'São quatorze. Dá para um debate inteiro.'],
          ['escolher quem vai cuidar das regras', 'A moderadora existe, e não larga o relógio.'],
          ['ensaiar o que dizer depois do outro', 'A réplica foi ensaiada pelos dois.'],
        ],
      },
    ],
  },
});
