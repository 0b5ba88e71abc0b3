import { callout, heading, source, table, topic } from '#book/write.ts';
import { details, evaluate } from './pieces.ts';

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
        q: 'Qual destas perguntas sobre a quadra é um tema polêmico, com boas razões dos dois lados?',
        right: [
          'A quadra deve ficar acesa a noite toda?',
          'Há quem queira jogar e há quem queira dormir. Medir ou perguntar não encerra a questão.',
        ],
        wrong: [
          [
            'A rede nova deve chegar até sábado?',
            'Esse “deve” é um palpite. Quem encomendou a rede sabe a resposta.',
          ],
          [
            'A quadra deve medir quantos metros?',
            'Com uma fita métrica, a discussão dura dois minutos.',
          ],
          [
            'Depois da chuva, a quadra deve estar seca?',
            'Basta ir lá olhar, de preferência descalço.',
          ],
          [
            'Athos deve gostar mais de qual das pipas?',
            'É um gosto dele. Pergunte a Athos, e está resolvido.',
          ],
        ],
      },
      {
        text: [
          '— Fabrício, a sua ideia já está no quadro, ao lado da resposta da Irani. Guardei o lugar da sua mão levantada. Mas vejo ali atrás duas sobrancelhas que discordam desde as três horas. Dona Aracy, o que elas estão dizendo?',
          source('Fala de debate, escrita para este livro.'),
        ],
        q: 'Com essa fala, quem modera o debate está',
        right: [
          'abrindo espaço para quem ficou calado',
          'Dona Aracy só tinha falado com as sobrancelhas. Agora a palavra é dela.',
        ],
        wrong: [
          [
            'resumindo as razões dos dois lados',
            'As razões estão no quadro. A fala lembra que existem, e não diz quais são.',
          ],
          ['levando a conversa de volta ao tema', 'Ninguém tinha fugido dele. Faltava uma voz.'],
          [
            'encerrando uma fala longa demais',
            'Fabrício não estava falando: esperava com a mão no ar.',
          ],
          [
            'cobrando a origem de uma informação',
            'A pergunta a dona Aracy quer uma opinião, e não uma fonte.',
          ],
        ],
      },
      {
        text: [
          '— Com a quadra cheia de pipas, o futebol passaria para a rua de trás. Ela é larga, plana e não tem buraco.',
          '— É mesmo a melhor rua do bairro. Por isso a ambulância do posto sempre passa por ela.',
          source('Trecho de debate escrito para este livro.'),
        ],
        q: 'Na réplica, o que a segunda pessoa faz?',
        right: [
          'mostra um efeito da proposta',
          'Com jogo na rua, a ambulância ficaria presa. Ela aceita os elogios à rua e vê mais longe.',
        ],
        wrong: [
          ['nega com outra fonte o que foi dito', 'Ela concorda: é a melhor rua do bairro.'],
          ['aceita a proposta e pede um prazo', 'Aceita só o elogio. A proposta fica em apuros.'],
          ['devolve a pergunta a quem a fez', 'Não há pergunta em nenhuma das falas.'],
          [
            'muda de assunto para ganhar tempo',
            'A ambulância parece outro assunto, até a gente imaginar a bola no caminho dela.',
          ],
        ],
      },
      {
        text: [
          'Minha ideia: o barco velho vai para a praça. Razão: está parado há seis anos, e quem me disse foi o dono. Exemplo: a canoa do Calafate virou escorregador, e a fila dá volta. Final: “Barco parado também leva longe.” Eles vão perguntar quem paga a tinta. Ah, vão.',
          source('Anotações de Malik, escritas para este livro.'),
        ],
        q: 'O que Malik ainda precisa preparar para o debate?',
        right: [
          'uma réplica à objeção que já espera',
          'Ele adivinhou a pergunta sobre a tinta e parou ali. Falta o que responder.',
        ],
        wrong: [
          [
            'um motivo que sustente a sua ideia',
            'Seis anos sem navegar são um motivo, e ele abre a lista.',
          ],
          [
            'uma fonte para a informação que traz',
            'Foi o dono do barco quem contou. Fonte melhor é difícil.',
          ],
          [
            'um caso parecido que deu certo',
            'A canoa do Calafate cumpre esse papel, com fila e tudo.',
          ],
          ['uma frase de efeito para encerrar', 'Está pronta, e até rima com a praça.'],
        ],
      },
      {
        text: [
          '**Lado da bola:** Athos fala bonito e estreou um boné. Irani gaguejou.',
          '**Lado das pipas:** Rosilda é simpática até quando discorda. Betina olhou três vezes para o relógio.',
          '**Conclusão:** empate, com pequena vantagem para o boné.',
          source('Ficha de observador, escrita para este livro.'),
        ],
        q: 'O que essa ficha deixa de registrar?',
        right: [
          'as ideias que cada lado apresentou',
          'Sabemos do boné e do relógio. Por que a quadra deveria ser da bola, ninguém descobre.',
        ],
        wrong: [
          ['os nomes de quem tomou a palavra', 'São quatro nomes, cada um no lado que defendeu.'],
          [
            'o jeito de falar dos participantes',
            'A ficha quase só fala disso: bonito, gaguejando, com simpatia.',
          ],
          ['o lado em que cada pessoa estava', 'Bola e pipas abrem as duas primeiras linhas.'],
          [
            'o resultado na opinião de quem viu',
            'Empate. A vantagem do boné não ajuda a entender o motivo.',
          ],
        ],
      },
      {
        q: 'Deise defende que o barco velho volte a navegar, em vez de virar brinquedo na praça. Que contra-argumento ela deve esperar?',
        right: [
          'Na seca, até canoa encalha no rio',
          'É uma razão contra a ideia dela. Melhor ouvi-la em casa do que no dia do debate.',
        ],
        wrong: [
          [
            'Na praça, o sol racha qualquer casco',
            'Isso ajuda Deise: é um motivo para não levar o barco à praça.',
          ],
          [
            'Na praça, há brinquedos que ninguém usa',
            'Se já sobram brinquedos, a ideia do outro lado fica mais fraca.',
          ],
          [
            'Barco parado apodrece por baixo',
            'Parece uma crítica ao barco. É um motivo para pô-lo logo na água.',
          ],
          [
            'Sem barco, a outra margem fica longe',
            'Mostra a falta que o barco faz no rio. Deise assinaria embaixo.',
          ],
        ],
      },
      {
        text: [
          '“Boa tarde! A quadra deve ser da bola ou das pipas? Três minutos para cada lado. (…) Obrigada, bola. Obrigada, pipas. Cortei as duas no meio da frase, e as duas me olharam feio: justiça feita. Antes das perguntas, lembro que em setenta anos nunca vi uma pipa quebrar vidraça. Quem começa?”',
          source('Fala de moderadora, escrita para este livro.'),
        ],
        q: 'O que essa moderadora fez que não cabia ao seu papel?',
        right: [
          'deu um argumento a favor das pipas',
          'A vidraça inteira é uma razão contra a bola. Quem modera guarda a sua para outro dia.',
        ],
        wrong: [
          [
            'interrompeu quem ainda falava',
            'O tempo tinha acabado, para os dois lados. Isso faz parte do papel dela.',
          ],
          [
            'mudou a pergunta durante o debate',
            'A pergunta foi dita na abertura e continuou a mesma.',
          ],
          [
            'deu mais tempo a um dos dois lados',
            'Foram três minutos para cada um, e o corte também foi igual.',
          ],
          [
            'deixou o público fora da conversa',
            'Ela acaba de chamar para as perguntas: “Quem começa?”',
          ],
        ],
      },
      {
        text: [
          '— Em toda cidade grande, a quadra é da bola até as seis.',
          '— Quem disse?',
          '— Todo mundo.',
          '— Pois todo mundo me disse que em Santos ela é das pipas até as sete.',
          '— Todo mundo quem?',
          '— O mesmo que falou com você.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'Que regra, combinada antes, teria melhorado essa conversa?',
        right: [
          'cada um diz de quem ouviu aquilo',
          'Os dois chamaram “todo mundo” como testemunha, e ele não apareceu.',
        ],
        wrong: [
          [
            'cada um espera o outro terminar',
            'Eles falaram um de cada vez. A conversa é educada, e vazia.',
          ],
          ['cada um fala por um minuto, no máximo', 'Nenhuma fala passou de poucos segundos.'],
          [
            'cada um responde sem ofender o outro',
            'Há uma pitada de ironia no fim, e nenhuma ofensa.',
          ],
          [
            'cada um fica no assunto da pergunta',
            'Os dois falam do horário da quadra, do começo ao fim.',
          ],
        ],
      },
      {
        text: [
          'Amanhã é o debate da horta! Duílio trouxe sete razões para pôr uma cerca. Irani trouxe sete razões para plantar mais couve. A moderadora já tem o relógio, e os observadores já têm as fichas. Os dois ensaiaram até a réplica: “Mas isso não tem nada a ver!” E não tem mesmo.',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'O que esse grupo precisa fazer antes de amanhã?',
        right: [
          'escrever uma pergunta que sirva a todos',
          'Um fala de cerca, a outra fala de couve. Sem a mesma pergunta, não há dois lados.',
        ],
        wrong: [
          [
            'procurar mais razões para cada lado',
            'São quatorze. O problema é que respondem a perguntas diferentes.',
          ],
          ['escolher quem vai cuidar das regras', 'A moderadora existe e já está com o relógio.'],
          [
            'preparar o trabalho dos observadores',
            'As fichas estão prontas. Eles terão pouco a anotar.',
          ],
          [
            'ensaiar o que dizer depois do outro',
            'Isso foi feito, e foi no ensaio que o problema apareceu.',
          ],
        ],
      },
    ],
  },
});
