import { callout, heading, table, topic } from '#book/write.ts';

export default topic({
  id: 't07',
  title: 'Gêneros da internet',
  skills: ['EM13LGG702', 'EM13LGG301'],

  reading: [
    'Antes do café, Luan já leu um meme, pulou um anúncio, ouviu um áudio da tia e respondeu “blz”. Se alguém perguntar, ele dirá que hoje ainda não leu nada.',
    'Cada um desses textos segue um modelo que reconhecemos de longe. São **gêneros textuais**: formas relativamente estáveis, criadas pelo uso. Para identificar um, observe a **finalidade** (para que serve), o **público**, a **estrutura** (suas partes), o **estilo** (o jeito da linguagem) e o **suporte** (onde aparece). O celular é suporte: nele cabem dezenas de gêneros.',
    table(
      ['Gênero', 'Como reconhecer'],
      ['**Meme**', 'Um molde conhecido, que cada pessoa refaz com nova graça.'],
      ['**Fio** (*thread*)', 'Publicações curtas do mesmo autor, encadeadas.'],
      ['**Podcast**', 'Programa de áudio em episódios, com pauta, para quem quiser ouvir.'],
      ['**Mensagem de voz**', 'Recado espontâneo para alguém conhecido.'],
      ['**Tutorial**', 'Ensina a fazer, passo a passo.'],
      ['**Comentário**', 'Reage à publicação de outra pessoa.'],
    ),
    'Quase todos têm avós. O e-mail vem da **carta**; o blog pessoal, do **diário**; o podcast, do **programa de rádio**; o tutorial, do **manual**; e o meme lembra a **charge**. No interior do Acre, as mensagens lidas no rádio já levavam recados aos seringais muito antes do primeiro áudio.',
    heading('Um texto dentro do outro'),
    'O meme vive de **intertextualidade**: retoma algo que o leitor já conhece. Pode fazer **citação** (repete as palavras), **paráfrase** (diz o mesmo de outro jeito), **paródia** (altera para fazer rir ou criticar), **alusão** (dá só uma pista) ou **montagem** (cola pedaços de várias obras).',
    callout(
      'Um fio, inventado por nós',
      '**1/4** Por que faz frio no Acre em pleno junho? Vem comigo.',
      '**2/4** Uma massa de ar polar sobe pelo meio do continente.',
      '**3/4** Sem montanha alta no caminho, chega até aqui: é a friagem.',
      '**4/4** Resumindo: seu casaco deve a vida ao Polo Sul. Repasse a quem tem frio!',
    ),
    'Repare nas peças. O **gancho** desperta a curiosidade, a **numeração** dá a ordem, o **desenvolvimento** explica, a **síntese** resume e a **chamada** pede uma ação. Um bom fio ainda indica a **fonte**, que o nosso ficou devendo.',
    heading('Escrever como quem fala'),
    'Nos aplicativos de conversa, a escrita é **híbrida**: feita de letras, mas com a pressa e o calor da fala. O **alongamento** estica a voz (“oiii”), as **maiúsculas** gritam, a **abreviação** poupa tempo (“vc”), a **onomatopeia** imita sons (“kkkk”) e o **emoji** faz as vezes do rosto. Esse **internetês** funciona muito bem entre amigos. Num pedido de estágio, o gênero é outro, e o estilo muda com ele.',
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
    'Um bebê dançarino, animado em computador em 1996, costuma ser lembrado como um dos primeiros memes da internet.',
    'Em 2014, o podcast americano Serial bateu recordes de audiência contando um único caso real, capítulo por capítulo.',
    'Um vídeo de quinze segundos pode alcançar mais gente do que a população do Acre. E o autor talvez tenha gravado no quintal.',
  ],

  quiz: {
    id: 'q07',
    label: 'Tópico 07',
    key: 'ABCDEADBEC',
    questions: [
      {
        q: 'Um meme traz a foto de um jabuti e, entre aspas, o ditado “Devagar se vai ao longe”, sem mudar uma letra. Como ele retoma o ditado?',
        right: ['Citação', 'As palavras alheias são repetidas tal como são.'],
        wrong: [
          ['Paráfrase', 'Diria o mesmo de outro jeito: “sem pressa também se chega”.'],
          ['Alusão', 'Daria só uma pista, e o ditado está ali inteiro.'],
          ['Montagem', 'Cola pedaços de várias obras, e aqui só um texto é retomado.'],
          ['Paródia', 'Alteraria a frase para fazer rir: “devagar se perde o ônibus”.'],
        ],
      },
      {
        q: 'Depois de seis publicações sobre as cheias, um fio termina assim: “Muita chuva na cabeceira, pouca mata na margem: eis a alagação”. Que peça é essa?',
        right: ['A síntese', 'Em uma frase, ela recolhe o que o fio explicou.'],
        wrong: [
          ['A fonte', 'A fonte diria de onde vêm os dados.'],
          ['O desenvolvimento', 'É a explicação por partes, feita nas publicações anteriores.'],
          ['O gancho', 'Fica na abertura e promete algo, para o leitor seguir adiante.'],
          ['A chamada', 'Pediria uma ação, como comentar ou repassar.'],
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
        q: 'Num aplicativo de conversa, Luan escreve: “bati na sua porta, toc toc, e ninguém veio”. Que recurso da escrita híbrida ele usa?',
        right: ['A onomatopeia', '“Toc toc” imita com letras o som da batida.'],
        wrong: [
          ['A abreviação', 'Ela corta letras para poupar tempo, como em “vc”.'],
          ['O alongamento', 'Estica uma letra como se estica a voz: “ninguééém”.'],
          ['As maiúsculas', 'Dariam a impressão de grito, e ele escreveu tudo em minúsculas.'],
          ['O emoji', 'É o desenho que faz as vezes do rosto, e a mensagem só tem letras.'],
        ],
      },
      {
        q: 'Uma receita de tacacá é copiada do caderno para um site, palavra por palavra, e continua sendo lida só pela família. O que mudou no texto?',
        right: ['O suporte', 'Trocou-se o lugar onde o texto aparece, e o gênero ficou igual.'],
        wrong: [
          ['A finalidade', 'Ele ainda ensina a cozinhar.'],
          ['O público', 'Os leitores são os mesmos parentes.'],
          ['A estrutura', 'Ingredientes e modo de fazer seguem na ordem.'],
          ['O estilo', 'Nenhuma palavra foi alterada.'],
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
        q: 'No grupo da turma, Bia convida para a festa: “bora, galera, vai ser massa”. Depois apaga e manda no mesmo grupo: “Prezados colegas, sua presença muito nos honrará”. Que elemento do gênero ela alterou?',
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
        q: 'Embaixo do episódio de um podcast, um ouvinte escreve duas linhas: “Discordo da convidada. No meu ramal é bem diferente”. Que gênero ele produziu?',
        right: ['Comentário', 'O texto existe como reação ao que outra pessoa publicou.'],
        wrong: [
          ['Fio', 'Um fio teria várias publicações encadeadas.'],
          ['Meme', 'Ele não refaz um molde conhecido.'],
          ['Tutorial', 'As duas linhas não ensinam a fazer nada.'],
          ['Mensagem de voz', 'Ele escreveu, e para qualquer um ler.'],
        ],
      },
    ],
  },
});
