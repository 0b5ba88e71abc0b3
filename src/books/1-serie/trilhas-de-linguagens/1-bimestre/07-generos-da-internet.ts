/*
 * Builds one lesson on internet text genres as a single literal passed to topic, whose result is
 * the default export. The reading comes first and defines the vocabulary, such as finalidade,
 * suporte, gancho and alusão, that the quiz then tests, so renaming or dropping a term there
 * leaves answers below without their ground. Helper calls for tables, headings and callouts sit
 * among plain strings in the reading array, and their position is the order of the argument. Open
 * questions with hints and short curiosities stand between the reading and the quiz. The code
 * keeps no state and has no branches: it is content evaluated once, on import.
 */
import { callout, heading, source, table, topic } from '#book/write.ts';

/**
 * The quiz key has ten letters for ten questions, so letter and question pair by position: the
 * third letter, C, belongs to the question about Rita's recordings, whose right entry is Podcast.
 * Options carry no letters, since right is one pair of answer and explanation and wrong holds four
 * more, which together fill A to E. Adding, removing or moving a question therefore means editing
 * key at the same index. Each letter occurs twice, a balance that a careless edit loses.
 * Explanations cite details of their passage, such as parts 2 and 3 of the planting thread, so
 * change both together.
 */
export default topic({
  id: 't07',
  title: 'Gêneros da internet',
  skills: ['EM13LGG702', 'EM13LGG301'],

  reading: [
    'Antes do café, Luan já leu um meme, pulou um anúncio, ouviu um áudio da tia e respondeu “blz”. Se alguém perguntar, ele dirá que hoje ainda não leu nada.',
    'Cada um desses textos segue um modelo que reconhecemos de longe. São **gêneros textuais**: formas relativamente estáveis, criadas pelo uso. Para identificar um, observe a **finalidade** (para que serve), o público, a estrutura (suas partes), o estilo (o jeito da linguagem) e o **suporte** (onde aparece). O celular é suporte: nele cabem dezenas de gêneros.',
    table(
      ['Gênero', 'Como reconhecer'],
      ['Meme', 'Um molde conhecido, que cada pessoa refaz com nova graça.'],
      ['Fio (*thread*)', 'Publicações curtas do mesmo autor, encadeadas.'],
      ['Podcast', 'Programa de áudio em episódios, com pauta, para quem quiser ouvir.'],
      ['Mensagem de voz', 'Recado espontâneo para alguém conhecido.'],
      ['Tutorial', 'Ensina a fazer, passo a passo.'],
      ['Comentário', 'Reage à publicação de outra pessoa.'],
    ),
    'Quase todos têm avós. O e-mail vem da carta; o blog pessoal, do diário; o podcast, do programa de rádio; o tutorial, do manual; e o meme lembra a charge. No interior do Acre, as mensagens lidas no rádio já levavam recados aos seringais muito antes do primeiro áudio.',
    heading('Um texto dentro do outro'),
    'O meme vive de **intertextualidade**: retoma algo que o leitor já conhece. Pode fazer **citação** (repete as palavras), **paráfrase** (diz o mesmo de outro jeito), **paródia** (altera para fazer rir ou criticar), **alusão** (dá só uma pista) ou montagem (cola pedaços de várias obras).',
    callout(
      'Um fio, inventado por nós',
      '**1/4** Por que faz frio no Acre em pleno junho? Vem comigo.',
      '**2/4** Uma massa de ar polar sobe pelo meio do continente.',
      '**3/4** Sem montanha alta no caminho, chega até aqui: é a friagem.',
      '**4/4** Resumindo: seu casaco deve a vida ao Polo Sul. Repasse a quem tem frio!',
    ),
    'Repare nas peças. O **gancho** desperta a curiosidade, a numeração dá a ordem, o desenvolvimento explica, a síntese resume e a chamada pede uma ação. Um bom fio ainda indica a fonte, que o nosso ficou devendo.',
    heading('Escrever como quem fala'),
    'Nos aplicativos de conversa, a escrita é **híbrida**: feita de letras, mas com a pressa e o calor da fala. O alongamento estica a voz (“oiii”), as maiúsculas gritam, a abreviação poupa tempo (“vc”), a onomatopeia imita sons (“kkkk”) e o emoji faz as vezes do rosto. Esse internetês funciona muito bem entre amigos. Num pedido de estágio, o gênero é outro, e o estilo muda com ele.',
  ],

  questions: [
    {
      ask: 'Desenhe no caderno um meme sobre a vida escolar a partir de um ditado. O que o leitor precisa saber para rir?',
      hint: 'Conserve o começo do ditado e surpreenda no final. Teste com um colega, sem explicar nada.',
    },
    {
      ask: 'Explique algo que você sabe fazer em um fio de cinco partes, cada uma numa tira de papel.',
      hint: 'Escreva o gancho por último. Embaralhe as tiras e veja se alguém consegue ordená-las sem os números.',
    },
    {
      ask: 'Transforme “prof n vou hj, rio encheu mtooo” em um e-mail à coordenação. Liste as mudanças.',
      hint: 'Quem vai ler talvez não saiba quem você é, nem de que dia se trata. Pense também em como abrir e fechar.',
    },
  ],

  curiosities: [
    'Um bebê dançarino de 1996, feito em computador, foi um dos primeiros memes da internet.',
    'Em 2014, o podcast Serial bateu recordes contando um só caso real, capítulo por capítulo.',
    'Um vídeo de quinze segundos, feito no quintal, pode alcançar mais gente do que mora no Acre.',
  ],

  quiz: {
    id: 'q07',
    label: 'Tópico 07',
    key: 'ABCDEADBEC',
    questions: [
      {
        text: [
          '**Na foto:** um jabuti de mochila, parado na porta da sala.',
          '**Em cima:** DEVAGAR SE VAI AO LONGE',
          '**Embaixo:** eu, que moro em frente à escola, chegando na terceira aula',
          source('Meme escrito para este livro.'),
        ],
        q: 'Um meme vive de retomar o que o leitor já conhece. Esse retoma um ditado para:',
        right: [
          'fazer graça com a própria preguiça',
          'O ditado elogia o passo lento. Na boca de quem mora em frente e chega tarde, vira desculpa.',
        ],
        wrong: [
          [
            'pedir paciência a quem está esperando',
            'O ditado costuma servir para isso, mas o meme não fala com quem espera.',
          ],
          [
            'criticar a demora de um serviço público',
            'A escola está aberta e no horário; quem se atrasa é o autor.',
          ],
          [
            'elogiar quem insiste até conseguir',
            'É o sentido do ditado sozinho. A frase de baixo o vira do avesso.',
          ],
          ['zombar de quem vive com pressa', 'O riso recai sobre o lento, que é quem assina.'],
        ],
      },
      {
        q: 'Ao fim de um fio sobre vacinas, lê-se: “8/8 Dados do boletim da Secretaria de Saúde, página 3”. O que essa parte oferece?',
        right: ['Uma fonte', 'Com ela, o leitor pode conferir o que leu.'],
        wrong: [
          ['Um gancho', 'O gancho fica no começo e desperta a curiosidade.'],
          ['Uma síntese', 'As ideias do fio não são resumidas.'],
          ['Uma chamada', 'O autor não pede ação nenhuma.'],
          ['Um exemplo', 'Nenhum caso é contado para ilustrar.'],
        ],
      },
      {
        q: 'Toda sexta, Rita grava no celular vinte minutos de conversa sobre um assunto escolhido antes. Numera as gravações e as deixa na rede, para qualquer um ouvir quando quiser. Que gênero ela produz?',
        right: ['Podcast', 'Há pauta, episódios e público aberto, mesmo sem estúdio.'],
        wrong: [
          [
            'Mensagem de voz',
            'O aparelho é o mesmo, mas a mensagem é um recado espontâneo a um conhecido.',
          ],
          ['Tutorial', 'Ensinaria a fazer algo, passo a passo.'],
          ['Comentário', 'Existe como reação à publicação de outra pessoa.'],
          ['Fio', 'Também vem numerado, mas é feito de publicações curtas, encadeadas.'],
        ],
      },
      {
        text: [
          '**Ivanildo:** OLHA O BANHO DE HOJEEE kkkkk foi todo mundo',
          '**Edilza:** que legal…',
          '**Ivanildo:** ué, vc n viu a msg de ontem??',
          '**Edilza:** vi não. aqui em casa o sinal não pega',
          '**Ivanildo:** aaah. domingo a gente repete',
          '**Edilza:** tá',
          '**Edilza:** 🙂',
          source('Conversa escrita para este livro.'),
        ],
        q: 'Na escrita híbrida, pontos, letras e emojis fazem as vezes da voz. As respostas de Edilza sugerem que ela está:',
        right: [
          'triste por ter ficado de fora',
          'As reticências, o “tá” seco e o sorriso pequeno, diante de tanta festa, dizem o que ela não escreve.',
        ],
        wrong: [
          [
            'envergonhada de pedir outro convite',
            'Ela não chega a pedir nada: o convite para domingo parte de Ivanildo.',
          ],
          [
            'ansiosa para contar uma boa notícia',
            'Quem chega animado, com maiúsculas e letras esticadas, é ele.',
          ],
          [
            'desconfiada do que o amigo lhe disse',
            'Ela não põe em dúvida a mensagem de ontem; explica por que não a viu.',
          ],
          [
            'impaciente com a demora da resposta',
            'Respostas curtas podem ser pressa, mas ninguém ali demora a responder.',
          ],
        ],
      },
      {
        text: [
          '**Caldeirada de primos**',
          'Rende vinte pessoas, se vierem as vinte.',
          'Pegue os primos que não se falam desde o Natal e misture com os que respondem por figurinha. Junte a cadeira da vó Zulmira, que continua na varanda. Deixe apurar no quintal da tia Lenir, sábado, do meio-dia até o sono. Faltando um, o caldo perde o gosto. Cada qual traz o seu prato.',
          source('Mensagem escrita para este livro.'),
        ],
        q: 'Para reconhecer um gênero, observe primeiro a finalidade. Apesar da forma de receita, a mensagem é:',
        right: [
          'um convite para um encontro',
          'Há lugar, dia, hora e o que levar. A receita é a roupa que o convite vestiu.',
        ],
        wrong: [
          [
            'uma homenagem a uma pessoa querida',
            'A cadeira da avó comove, mas é um ingrediente entre outros.',
          ],
          [
            'uma reclamação contra quem se afastou',
            'Os primos que não se falam levam um puxão de orelha, e logo são chamados.',
          ],
          [
            'um pedido de desculpas à família',
            'Fala-se de briga, sem que ninguém assuma a culpa dela.',
          ],
          [
            'um conselho para quem cozinha',
            'Os verbos mandam pegar, misturar e deixar apurar. O que se mistura, porém, é gente.',
          ],
        ],
      },
      {
        q: 'Sem legenda nem frase alguma, um meme mostra um sapatinho de cristal esquecido na escada da escola. Como ele retoma o conto de fadas?',
        right: ['Por alusão', 'Uma única pista basta para quem conhece a Cinderela.'],
        wrong: [
          ['Por citação', 'Nenhuma palavra do conto é repetida.'],
          ['Por paráfrase', 'Parafrasear seria recontar a história com outras palavras.'],
          ['Por tradução', 'Não há texto passado a outro idioma.'],
          ['Por montagem', 'Seria preciso juntar pedaços de obras diferentes.'],
        ],
      },
      {
        text: [
          '**1/4** Seu bisavô não tinha calendário e acertava o dia de plantar. Como?',
          '**2/4** Ele olhava o rio. Quando a água baixa, aparece a praia, com terra nova e boa.',
          '**3/4** Feijão e melancia crescem depressa: saem dali antes que a água volte.',
          '**4/4** Plantar na descida, colher antes da subida: o calendário dele passava em frente de casa.',
          source('Fio escrito para este livro.'),
        ],
        q: 'Nesse fio, a última publicação serve para:',
        right: [
          'resumir o que foi explicado',
          'É a síntese: numa frase, a descida e a subida do rio, que as partes 2 e 3 explicaram.',
        ],
        wrong: [
          [
            'corrigir um erro da abertura',
            'O fio começa negando o calendário e termina dando-lhe um. É um jogo de palavras, e não uma correção.',
          ],
          ['indicar de onde vêm os dados', 'Uma fonte faria falta aqui: o fio não traz nenhuma.'],
          [
            'chamar o leitor a fazer algo',
            'Plantar e colher estão no infinitivo e falam do bisavô. Ninguém pede que o leitor plante.',
          ],
          [
            'despertar a curiosidade de quem lê',
            'Esse é o gancho, a pergunta da primeira publicação.',
          ],
        ],
      },
      {
        q: 'No grupo da turma, Jandira convida para a festa: “bora, galera, vai ser massa”. Depois apaga e manda no mesmo grupo: “Prezados colegas, sua presença muito nos honrará”. Que elemento do gênero ela alterou?',
        right: ['O estilo', 'O convite é o mesmo, mas a linguagem passou de informal a solene.'],
        wrong: [
          ['O público', 'Público é quem lê, e continua sendo a turma.'],
          ['O suporte', 'É o lugar onde o texto aparece, e ela não saiu do aplicativo.'],
          [
            'A estrutura',
            'São as partes do texto: nas duas versões, um chamamento e uma frase de incentivo.',
          ],
          ['A finalidade', 'As duas mensagens servem para convidar.'],
        ],
      },
      {
        q: 'Um vídeo ensina a remendar uma tarrafa: mostra o material e depois as etapas, numeradas. De que gênero antigo ele descende?',
        right: ['Do manual', 'O tutorial também instrui passo a passo.'],
        wrong: [
          ['Da carta', 'A herança da carta está no e-mail.'],
          ['Do diário', 'O diário deu origem ao blog pessoal.'],
          ['Da charge', 'Quem se parece com ela é o meme.'],
          ['Do noticiário', 'O vídeo não informa um acontecimento.'],
        ],
      },
      {
        text: [
          'Ouvi o episódio inteiro lavando louça. Obrigado por falarem de quem mora longe. Agora, a convidada dizer que mensagem de voz é preguiça de escrever não me desce. Minha mãe lê devagar e resolve a vida por áudio: compra, vende, briga, abençoa. Preguiça seria não responder. Chamem alguém como ela um dia desses.',
          source('Comentário escrito para este livro.'),
        ],
        q: 'O ouvinte de um podcast deixou esse comentário principalmente para:',
        right: [
          'discordar de uma opinião da convidada',
          'A frase sobre a preguiça é citada e rebatida; o resto do comentário apoia a resposta.',
        ],
        wrong: [
          [
            'completar o episódio com um caso de família',
            'O caso da mãe está ali como prova, a serviço da discordância.',
          ],
          [
            'sugerir um assunto para outro programa',
            'A sugestão vem no fim, depois que ele já disse o que o incomodou.',
          ],
          [
            'agradecer por se ver representado',
            'O agradecimento abre o comentário com gentileza e dura uma frase.',
          ],
          [
            'corrigir um dado que foi apresentado',
            'O que ele contesta é um julgamento, e não um número ou uma data.',
          ],
        ],
      },
    ],
  },
});
