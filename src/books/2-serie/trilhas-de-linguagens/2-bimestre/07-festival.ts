/*
 * Builds one lesson as a single data object and hands it to `topic`: a reading, three activities,
 * open questions, curiosities and a closing quiz. Nothing here draws or reacts. The helpers from
 * `write.ts` and `planner` turn nested parts into entries that sit beside plain strings in the
 * same arrays, so the order of an array is the order of the content. Strings carry light markup
 * such as `**` and `*`, and placeholders such as `{choice}`, `{done}` and `{total}` that are
 * filled in later.
 */
import {
  accordion,
  callout,
  clock,
  heading,
  picker,
  source,
  table,
  topic,
  verse,
} from '#book/write.ts';
import { planner } from './activities/planner/record.ts';

/**
 * Texts here are tied to data. The planner stores options and items by their full wording, so
 * rewording one loses a pupil's saved mark for it. Its `says` rows run from the highest threshold
 * down to 0, since the first one reached wins: 5 of 8 ticks skips 6 and takes the row for 4. Clock
 * times are in seconds, and both marks (30 and 10) lie below the shortest choice, 120. In the quiz
 * each `right` or `wrong` pair is an ending that completes `q`, then its explanation; the
 * explanations quote the passage, such as 17 and 18 of 20 for the stations with music.
 */
export default topic({
  id: 't7',
  title: 'O Festival da Turma',
  skills: ['LGGOA3C3', 'LGGOA3C4', 'LGGOA4C1'],

  reading: [
    'Chegou o dia. Falta um extensor, sobra um chapéu, e a caixa amarela das pilhas virou mesa de som. Gilmar pergunta onde começa a fila. Ninguém tinha pensado em fila. Pensam agora, e ela funciona.',
    'Um festival junta o que o bimestre ensinou em **estações**: lugares por onde os grupos passam, com um tempo para cada um. Quem visita também faz. A sua escola pode montar o dela com mesas, papel e gente. Nada precisa de tomada.',
    heading('Antes de abrir a porta'),
    table(
      ['Pergunta', 'Uma resposta possível'],
      ['Para quem?', 'Duas turmas e as famílias que puderem'],
      ['O que a pessoa leva?', 'Um gesto aprendido, uma ideia, uma pilha a menos'],
      ['Quem fica de fora?', 'Quem não sobe escada: a estação 3 desce'],
    ),
    heading('O júri que ouve'),
    'Na primeira hora, um **júri simulado** discute uma pergunta do bimestre: *As redes devem mostrar avisos em fotos retocadas?* Dois grupos defendem, dois perguntam, e o júri decide por escrito. A nota não é de quem fala mais alto, e sim de quem respondeu ao melhor argumento do outro lado.',
    heading('O bimestre em seis dobras'),
    accordion({
      'Redes e saúde mental': [
        'Comparar-se com a vitrine cansa. O efeito das redes varia com a pessoa, a hora e o uso.',
      ],
      'Sustentabilidade digital': [
        'O maior gasto vem antes de ligar o aparelho. Usar por mais tempo é a melhor economia.',
      ],
      'Patrimônio imaterial': ['Guarda-se fazendo, e ensinando quem fará.'],
      'Corpo conectado': ['O número é uma estimativa. O corpo também fala.'],
      'RPG e saúde digital': ['A melhor posição é a próxima. Dor manda parar.'],
      'Campanha e debate': ['Um problema, um público, um gesto, um dia.'],
    }),
    callout(
      'Quando acabar',
      'Guardem dez minutos para a pergunta mais difícil: o que faríamos diferente? Anotem. A turma do ano que vem vai agradecer sem saber a quem.',
    ),
  ],

  activities: [
    picker('t7-mapa', {
      title: 'Mapa do festival',
      instruction: 'Onde cada tema aparece?',
      items: [
        {
          emoji: '🎭',
          title: 'Cenas curtas',
          label: 'Estação 1',
          text: 'Redes e saúde mental viram teatro: o medo de ficar de fora, a plateia calada, a solidão de quem tem mil contatos.',
        },
        {
          emoji: '♻️',
          title: 'Campanhas verdes',
          label: 'Estação 2',
          text: 'Os cartazes e carrosséis de sustentabilidade, ao lado da caixa de coleta, que é a parte mais importante.',
        },
        {
          emoji: '🤸',
          title: 'Saberes do corpo',
          label: 'Estação 3',
          text: 'Fichas de práticas corporais da Amazônia e, se um mestre aceitar o convite, uma roda.',
        },
        {
          emoji: '🧘',
          title: 'Pausa boa',
          label: 'Estação 4',
          text: 'Três movimentos, de pé ou sentado, e um cartaz que ensina a levar a pausa para casa.',
        },
        {
          emoji: '📣',
          title: 'Antes e durante',
          label: 'Divulgação',
          text: 'As peças da campanha circulam nos dias anteriores, na rede ou no mural, e convidam a escola.',
        },
        {
          emoji: '⚖️',
          title: 'Júri simulado',
          label: 'Primeira hora',
          text: 'O debate abre o festival e reúne os argumentos de todo o bimestre.',
        },
      ],
    }),
    clock('t7-estacao', {
      title: 'Quanto tempo tem o grupo?',
      instruction: 'Escolham o tempo de cada estação e ensaiem para caber nele.',
      choices: [
        { label: '2 minutos', from: 120 },
        { label: '3 minutos', from: 180 },
        { label: '5 minutos', from: 300 },
      ],
      marks: [
        [30, '⚠️ 30 segundos restantes!'],
        [10, '🔴 10 segundos!'],
      ],
      words: { over: '⏰ Tempo esgotado!' },
      mascot: {
        right: '⏰ Tempo acabou! O grupo tem {choice} por estação. Treine para caber!',
      },
    }),
    planner('t7-organizador', {
      title: 'Organizador do grupo',
      instruction: 'Escolha a estação e o papel do seu grupo no júri. Marque o que já está pronto.',
      key: 'org-data',
      choices: {
        estacao: {
          label: 'Estação',
          options: [
            '🎭 Cenas curtas',
            '♻️ Campanhas verdes',
            '🤸 Saberes do corpo',
            '🧘 Pausa boa',
          ],
        },
        juri: { label: 'No júri', options: ['Defende', 'Pergunta', 'Decide', 'Medeia'] },
      },
      ticks: {
        label: 'Já temos',
        items: [
          'Lugar e hora combinados',
          'Material separado',
          'Licença de quem aparece em fotos e cenas',
          'Um jeito de participar sentado',
          'Um jeito de participar sem ver ou sem ouvir',
          'Ensaio com o cronômetro',
          'Convite entregue',
          'Alguém para arrumar depois',
        ],
        says: [
          [6, '🏆 {done}/{total} — Tudo pronto para o festival!'],
          [4, '🎯 {done}/{total} — Quase lá! Finalize o restante.'],
          [2, '📋 {done}/{total} — Bom começo. Continue!'],
          [0, '📌 {done}/{total} itens prontos. Mãos à obra!'],
        ],
      },
      saved: '✅ Progresso salvo!',
    }),
  ],

  questions: [
    {
      ask: 'Qual estação do festival você visitaria primeiro? O que esperaria levar dela?',
      hint: 'Responda como visitante, e não como organizador. De uma barraca de pamonha se leva a pamonha, o cheiro e a receita. Separe o que cabe na mão do que cabe na cabeça.',
    },
    {
      ask: 'Prepare um argumento para cada lado do júri: avisos em fotos retocadas ajudam ou não?',
      hint: 'Um lado pode falar do direito de saber; o outro, de um aviso que ninguém lê. Etiquetas de comida servem de comparação. Dê a cada lado um exemplo, e não só um princípio.',
    },
    {
      ask: 'Planeje a sua estação para uma pessoa cega e para uma criança de cinco anos. O que muda?',
      hint: 'Percorra a estação com as mãos e depois de joelhos. Uma exposição de panelas fica melhor quando se pode bater nelas. Talvez a mudança sirva a todos.',
    },
    {
      ask: 'Escreva o convite do festival para alguém que não gosta de festivais.',
      hint: 'Descubra o que essa pessoa gosta de fazer e ofereça isso. “Tem sombra, cadeira e ninguém vai pedir que você dance.” Diga a verdade: ela vai conferir.',
    },
    {
      ask: 'Que pergunta do júri ficou sem resposta? Proponha como a turma poderia investigá-la.',
      hint: 'Transforme a dúvida em algo que se observe. “Ninguém lê avisos” pode ser testado com um aviso falso na porta. Quantas pessoas, por quanto tempo, quem anota?',
    },
    {
      ask: 'Avalie o trabalho do seu grupo em um parágrafo honesto, que comece pelo que deu certo.',
      hint: 'Use fatos: “montamos em vinte minutos” diz mais do que “fomos ótimos”. Para o que falhou, escreva o que fariam, e não quem errou.',
    },
    {
      ask: 'O que você pensava sobre o próprio corpo e as telas no começo do bimestre, e o que pensa agora? Conte só o que quiser.',
      hint: 'Mudanças pequenas contam melhor. “Agora reparo quando prendo a respiração lendo mensagens.” Se nada mudou, explique o que o convenceria. Não é preciso mostrar a ninguém.',
    },
  ],

  curiosities: [
    '🎪 Em alguns festivais da Grécia antiga, músicos, poetas e atletas disputavam prêmios nos mesmos dias. A plateia levava almofada.',
    '🏞️ O Festival de Parintins acontece desde 1965, no fim de junho, em uma ilha aonde só se chega de barco ou de avião.',
    '⚖️ No júri de verdade, no Brasil, sete pessoas comuns decidem. Não podem conversar entre si sobre o caso.',
  ],

  quiz: {
    id: 'qz_final',
    label: 'Revisão Geral do Bimestre',
    questions: [
      {
        text: [
          'Catorze mesas montadas no pátio, e o céu veio abaixo. Corremos com tudo para a rodoviária, do outro lado da rua, só para salvar os papéis. Umas quarenta pessoas esperavam o ônibus das três, que também se atrasou. Um senhor perguntou para que servia aquele arco. Mostramos. Às cinco, o motorista buzinava, e ninguém queria embarcar.',
          source('Lembrança inventada de um festival.'),
        ],
        q: 'Para quem conta, a chuva deu ao festival',
        right: [
          'um público novo.',
          'Quem esperava o ônibus não tinha sido convidado, e foi quem mais quis ficar.',
        ],
        wrong: [
          [
            'um palco melhor.',
            'A rodoviária serviu para salvar os papéis. Melhor, ninguém diz que fosse.',
          ],
          ['um fim antecipado.', 'Às cinco ainda havia gente que não queria ir embora.'],
          [
            'um tempo de ensaio.',
            'As mesas já estavam prontas, e o senhor viu a apresentação de verdade.',
          ],
          ['um motivo de queixa.', 'Poderia ter dado. O tom é o de quem gostaria de repetir.'],
        ],
      },
      {
        text: [
          'ESTAÇÃO 2: TROQUE DEPOIS! Do seu bolso não vamos falar, que é assunto seu. A montanha de lixo já tem cartaz próprio, ali à esquerda. Venha conhecer Laudelino. Em 1998 eram nove oficinas nesta rua, e ele aprendeu na terceira. Hoje resta a dele, às terças e quintas. Traga a tela trincada, o botão que emperra. Se cada um de nós comprar um aparelho novo, quem ainda vai saber abrir o velho?',
          source('Cartaz inventado.'),
        ],
        q: 'Há muitas razões para adiar a troca de um celular. A que esse cartaz escolhe é',
        right: [
          'a preservação de um ofício.',
          'De nove oficinas sobrou uma. O cartaz defende quem sabe consertar.',
        ],
        wrong: [
          ['a economia da família.', 'O cartaz a menciona para dizer que não vai falar dela.'],
          ['a redução do lixo.', 'Essa ficou para o cartaz da esquerda.'],
          ['a energia da fabricação.', 'É a razão mais forte para o ambiente, e aqui não aparece.'],
          ['o afeto pelos objetos.', 'O afeto do cartaz é por Laudelino, e não pelos aparelhos.'],
        ],
      },
      {
        text: [
          verse(
            'Ensina-me o nó, meu avô.',
            'O nome eu sei, está na rede,',
            'com foto, seta e legenda,',
            'e a história da corda também.',
            '',
            'Não preciso que me elogies',
            'nem que me faças companhia.',
            'Quero saber por que o meu escapa',
            'quando o barco puxa,',
            'e o teu, com a mesma corda, não.',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'Do saber do avô, o neto quer aprender',
        right: [
          'a firmeza do nó.',
          'O nó dos dois é igual na foto. A diferença está na mão, e mão se aprende ao lado de outra.',
        ],
        wrong: [
          ['a utilidade do nó.', 'O barco que puxa mostra que ele já a conhece.'],
          ['a história do nó.', 'A história da corda também está na rede.'],
          [
            'o gosto pelo nó.',
            'Gosto ele já tem, ou não estaria pedindo. Até o elogio ele dispensa.',
          ],
          ['o nome do nó.', 'O nome ele já sabe.'],
        ],
      },
      {
        text: [
          'A professora me contou que os dez mil passos nasceram de uma propaganda. Continuei: propaganda boa também serve. Meu vizinho provou que o relógio conta passos quando mexo o feijão. Descontei o feijão. Na sexta semana, lá pelos sete mil, sentei-me na calçada da padaria com as pernas tremendo. No dia seguinte, também. Perguntei às pernas, e elas votaram. A meta agora é a padaria.',
          source('Diário inventado.'),
        ],
        q: 'Quem escreve o diário abandonou a meta de dez mil passos por causa',
        right: [
          'do próprio cansaço.',
          'As pernas tremeram duas vezes no mesmo ponto. Quem decidiu foi o corpo, e sete mil passos também fazem bem.',
        ],
        wrong: [
          [
            'da origem da meta.',
            'Saber da propaganda poderia ter sido o fim da meta. Veio a graça, e a caminhada continuou.',
          ],
          ['dos erros do relógio.', 'Bastou descontar o feijão.'],
          ['da opinião do vizinho.', 'O vizinho falou do relógio, e não da meta.'],
          ['do conselho da professora.', 'Ela contou uma história e não aconselhou nada.'],
        ],
      },
      {
        text: [
          table(
            ['Estação', 'Como era', 'Lembraram o gesto uma semana depois'],
            ['Pausa em pé', 'em roda, 5 minutos, sem música', '4 de 20'],
            ['Pausa sentada', 'em fila, 5 minutos, com música', '17 de 20'],
            ['Passo do boi', 'em roda, 10 minutos, com música', '18 de 20'],
            ['Nó da rede', 'em fila, 10 minutos, sem música', '5 de 20'],
          ),
          source('Dados inventados de um festival.'),
        ],
        q: 'As duas estações mais lembradas têm em comum',
        right: [
          'a música.',
          'Só elas a tinham. A roda, a fila e a duração aparecem tanto entre as lembradas quanto entre as esquecidas.',
        ],
        wrong: [
          ['a roda.', 'O passo do boi era em roda, mas a pausa sentada, não.'],
          ['a duração.', 'Uma levou cinco minutos, e a outra, dez.'],
          ['a posição.', 'O passo do boi não se dançava sentado.'],
          ['o número de visitantes.', 'Foram vinte em todas as estações.'],
        ],
      },
      {
        text: [
          '**Josafá:** Sou contra o aviso nas fotos retocadas. Ninguém lê o quadragésimo aviso do dia.',
          '**Eleonor:** Espere. Você acha que o aviso mente, ou que diz a verdade e cansa?',
          '**Josafá:** Diz a verdade e cansa.',
          '**Eleonor:** Obrigada. Agora sei do que vou discordar.',
          source('Júri simulado inventado.'),
        ],
        q: 'No júri simulado, a pergunta de Eleonor serve para',
        right: [
          'confirmar o que o colega defende.',
          'Ela quer responder ao argumento dele, e não a outro que tivesse imaginado.',
        ],
        wrong: [
          ['conceder um ponto ao colega.', 'Ela agradece a clareza e anuncia que vai discordar.'],
          [
            'apontar uma contradição do colega.',
            'Entre mentir e cansar há uma escolha. Ele não tinha dito as duas coisas.',
          ],
          [
            'pedir um dado novo ao colega.',
            'O “quadragésimo” bem que merecia uma fonte. Não foi o que ela pediu.',
          ],
          [
            'ganhar tempo contra o colega.',
            'Ela pede que ele espere, e em seguida pergunta algo de que precisa mesmo.',
          ],
        ],
      },
      {
        text: [
          '**Rede:** Você está há 50 minutos aqui. Quer continuar?',
          '**Lúcio:** Sim.',
          '**Rede:** Tem certeza?',
          '**Lúcio:** Agora que você perguntou, não.',
          source('Diálogo inventado.'),
        ],
        q: 'A segunda pergunta da rede devolve a Lúcio',
        right: ['uma decisão.', 'A primeira resposta foi automática. A segunda exigiu pensar.'],
        wrong: [
          ['uma lembrança.', 'Ele não se lembra de nada em especial.'],
          ['uma culpa.', 'O tom é neutro, e ele não se desculpa.'],
          ['uma promessa.', 'Nada é prometido.'],
          ['uma companhia.', 'A pergunta o faz sair.'],
        ],
      },
      {
        text: [
          'Cara turma: o convite nos alegrou. Podem filmar, se nos derem uma cópia. O palco serve, já dançamos em chão pior. Vão nove dos nossos, e quem quiser da escola entra na roda: ensinamos na hora. Só não entendemos o mês. Em maio o roçado ainda está de pé, e esta dança agradece o que já está guardado. Quem agradece antes está pedindo. Não querem fazer a festa em agosto?',
          source('Carta inventada de uma comunidade.'),
        ],
        q: 'Antes de levar ao palco a dança de uma comunidade, pergunta-se a ela. Nessa resposta, a condição é que a dança aconteça',
        right: [
          'em outra época.',
          'Ela agradece a colheita, e em maio não há colheita. O sentido da dança decide a data.',
        ],
        wrong: [
          ['em outro lugar.', 'O palco “serve”. Há danças que não o aceitariam.'],
          ['sem gravação.', 'Podem filmar. Uma cópia é tudo o que pedem.'],
          ['sem a participação da turma.', 'Quem quiser entra na roda.'],
          ['com outro grupo de dançarinos.', 'Os nove já estão escolhidos.'],
        ],
      },
      {
        text: [
          'Última página. Começamos na hora. O som aguentou, os bancos também. Às nove, Malaquias abriu o portão. Às nove e dez, servia a água. Às dez, apresentou a estação 3, pois sabia o texto de cor, e às onze procurava o extensor. Foi muito aplaudido e dormiu no ônibus. Turma do ano que vem: deu tudo certo. Procurem, por favor, mais uns cinco Malaquias.',
          source('Diário de um festival inventado.'),
        ],
        q: 'A avaliação registrada nessa página recomenda à próxima turma',
        right: [
          'dividir melhor as tarefas.',
          'Um só abriu, serviu, apresentou e procurou. “Mais uns cinco” quer dizer: não deixem tudo com um.',
        ],
        wrong: [
          ['começar mais cedo.', 'O festival começou na hora marcada.'],
          ['ensaiar mais os textos.', 'Malaquias sabia o dele de cor.'],
          ['conferir o equipamento.', 'O extensor se perdeu um momento, e o som aguentou.'],
          ['aplaudir quem trabalha.', 'Os aplausos vieram. O que faltou foi companhia.'],
        ],
      },
      {
        text: [
          '**Primeira versão:** Sábado, às 8h, traga o aparelho que dorme na sua gaveta. O cobre dele vira fio outra vez. Turma 201.',
          '**Segunda versão:** Sábado, às 8h, traga o aparelho que dorme na sua gaveta. O cobre dele vira fio outra vez. Passe o portão azul e siga o cheiro de pipoca. Turma 201.',
          source('Convites inventados.'),
        ],
        q: 'Com a mudança, a turma acrescentou ao convite',
        right: [
          'o lugar.',
          'O portão e o cheiro levam até a caixa de coleta. Sem isso, a pessoa sairia de casa sem saber para onde.',
        ],
        wrong: [
          ['o motivo.', 'Estava na primeira versão: o cobre vira fio outra vez.'],
          ['o público.', 'O convite fala com quem tem uma gaveta, antes e depois.'],
          ['o gesto.', '“Traga o aparelho” não mudou.'],
          ['o prêmio.', 'A pipoca dá vontade. Ninguém a prometeu a quem vier.'],
        ],
      },
    ],
  },
});
