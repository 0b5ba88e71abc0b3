/*
 * Assembles a lesson on how literature relates to other arts, passing reading, activity, open
 * questions and quiz to topic() in a single literal and exporting the result. Plain strings and
 * the results of heading, table, match and source sit side by side, and array order sets the
 * sequence of the content. The reading introduces the vocabulary first: kinds of translation, film
 * resources, écfrase and criteria for comparing works. The activity and quiz depend on it, so a
 * change to a definition has to be checked against the explanations further down.
 */
import { heading, match, source, table, topic } from '#book/write.ts';

/**
 * The match pairs are written already solved, sentence first and resource second: “Dez anos antes,
 * naquele porto…” goes with Flashback. Their five second halves repeat the first column of the
 * film table, so a term renamed in one place must be renamed in the other. Quiz questions carry
 * `text` only when there is a passage to read, and those passages end with a source() line. Wrong
 * options come with their own reasons, often tied to a detail of the passage: swapping the dry
 * bread or the empty chair in the fifth question would break the explanations that cite them.
 */
export default topic({
  id: 'c14',
  title: 'Literatura e outras artes',
  skills: ['EM13LP50'],

  reading: [
    '“O livro é melhor”, diz sua colega na saída do filme. Melhor em quê? O livro não tem trilha sonora, e o filme não tem trezentas páginas. Cada arte conta com as ferramentas que possui.',
    'Passar uma obra de uma linguagem para outra, do romance para o cinema, do poema para a dança, é fazer uma **tradução intersemiótica**. Ela se distingue da tradução **interlingual**, de um idioma para outro, e da **intralingual**, que reescreve dentro do mesmo idioma. Toda adaptação é uma leitura: corta, acrescenta e interpreta. Por isso, a **fidelidade** ao enredo não basta para julgá-la. Vale perguntar se ela usa bem os próprios recursos.',

    heading('Como se filma um pensamento?'),
    'O romance escreve “ela sentiu medo”. O cinema precisa de outros meios:',
    table(
      ['Recurso', 'O que é'],
      ['**Close**', 'O rosto visto bem de perto'],
      ['**Voz em off**', 'Uma fala ouvida sem que a boca se mexa'],
      ['**Flashback**', 'Um salto para o passado'],
      ['**Câmera subjetiva**', 'Vemos pelos olhos da personagem'],
      ['**Trilha sonora**', 'A música que dá o clima'],
    ),

    heading('Obras que mudam de casa'),
    'O *Auto da Compadecida*, de Ariano Suassuna, é texto de 1955, foi montado em muitos palcos, virou minissérie e, em 2000, filme. O texto guarda as palavras; o palco traz o ator presente, diferente a cada noite; a tela oferece o enquadramento e a montagem.',
    '*Morte e vida severina*, poema de João Cabral de Melo Neto, foi encenado em 1965 com música de Chico Buarque. Melodia, voz e corpo somam uma camada de sentido: podem reforçar o verso, ou até contrariá-lo. Procure no livro o enterro do lavrador, uma das cenas que viraram canção. Leia em silêncio, depois em voz alta com mais alguém, e note o que a voz acrescenta.',
    'O caminho inverso também existe. Quando a palavra descreve uma obra de arte visual e nos faz vê-la, temos uma **écfrase**. Homero fez isso com o escudo de Aquiles, na *Ilíada*. Eis uma nossa: “No quadro, o menino de barro segura o remo como quem segura o mundo, e o rio amarelo escorre para fora da moldura.”',

    heading('Artes da mesma época'),
    'Em Congonhas, Minas Gerais, estão os doze profetas de pedra-sabão que **Aleijadinho** e sua oficina esculpiram entre 1800 e 1805. Os corpos se torcem, os braços apontam, os mantos se dobram. É a **dramaticidade** barroca, a mesma de um sermão de Vieira, embora a poesia já fosse árcade: as artes não mudam todas no mesmo dia.',
    'Às vezes, porém, elas combinam de mudar juntas. Na **Semana de Arte Moderna**, em fevereiro de 1922, o Teatro Municipal de São Paulo reuniu a literatura de Mário e Oswald de Andrade, a pintura de Anita Malfatti, a escultura de Victor Brecheret e a música de Villa-Lobos, num projeto comum de romper com a arte acadêmica.',
    'Para comparar obras, observe o **tema**, os **recursos**, o **contexto** em que nasceram, o **público** a que se dirigem e o **efeito** que produzem.',
  ],

  activities: [
    match('c14', {
      title: 'Você dirige o filme',
      instruction: 'Ligue cada frase do romance ao recurso que melhor a filma.',
      pairs: [
        ['Seu lábio tremia de leve.', 'Close'],
        ['Pensou, sem dizer: “Mentira.”', 'Voz em off'],
        ['Dez anos antes, naquele porto…', 'Flashback'],
        ['Pela fresta, ela via só as botas.', 'Câmera subjetiva'],
        ['Havia no ar uma tristeza de valsa.', 'Trilha sonora'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escreva uma écfrase de uma imagem que você vê todo dia: um mural, uma foto de família, a pintura de um barco.',
      hint: 'Conduza o olho do leitor por um caminho: do centro para as bordas, ou de baixo para cima. Dê cores e gestos antes de dar opiniões. Um colega deve conseguir rascunhar a imagem só de ouvir.',
    },
    {
      ask: 'Desenhe três quadros para filmar a frase: “Ele esperou a tarde inteira, e ela não veio.”',
      hint: 'A câmera não filma “a tarde inteira” nem “não veio”. Procure objetos que mudam com as horas, como uma sombra ou um picolé. Embaixo de cada quadro, anote o som que se ouve.',
    },
  ],

  quiz: {
    id: 'q14',
    key: 'CEADBEACD',
    questions: [
      {
        q: 'Qual destes trabalhos é uma tradução intersemiótica?',
        right: [
          'Pintar a cena final de um conto',
          'A história troca de linguagem: da palavra para a imagem.',
        ],
        wrong: [
          [
            'Recontar um sermão em fala de hoje',
            'O texto é reescrito na mesma língua: é intralingual.',
          ],
          ['Descrever por escrito a própria rua', 'Não há obra de partida para traduzir.'],
          ['Legendar um filme peruano', 'A fala passa de um idioma para outro: é interlingual.'],
          ['Copiar a lápis um desenho antigo', 'A obra continua na mesma linguagem, a visual.'],
        ],
      },
      {
        text: [
          'Subi a escadaria devagar. De longe, o profeta parecia conversar com os outros onze. De perto, vi o braço erguido, a testa franzida, o corpo virado para um lado e a cabeça para o outro. O guia explicava que a pedra-sabão é macia de cortar. Eu segurei o chapéu. Não corria uma brisa, e aquele pano de pedra se enrolava como se um temporal viesse subindo o morro. Fiquei ali parado, à espera do trovão.',
          source('Diário de viagem escrito para este livro, sobre os profetas de Aleijadinho.'),
        ],
        q: 'Como um sermão barroco, a estátua procura abalar quem a vê. O que mais abalou o autor do diário foi',
        right: [
          'o movimento do manto',
          'É o pano que o faz segurar o chapéu num dia sem vento. Dar movimento à pedra é próprio da dramaticidade barroca.',
        ],
        wrong: [
          [
            'a torção do corpo',
            'Também é um traço barroco, e ele a nota. O susto, porém, vem do vento que parece soprar.',
          ],
          [
            'o gesto do braço',
            'Lembra o de um pregador, mas entra na lista do que ele viu antes de se assustar.',
          ],
          [
            'a expressão do rosto',
            'A testa franzida aparece de passagem, e o diário não volta a ela.',
          ],
          [
            'a posição no conjunto',
            'De longe, os doze pareciam conversar; de perto, ele só olha para um.',
          ],
        ],
      },
      {
        q: 'Você viu o Auto da Compadecida no teatro e leu o texto. Agora vai assistir ao filme. O que só essa terceira forma oferece?',
        right: ['O corte de um plano a outro', 'A montagem de planos é recurso da tela.'],
        wrong: [
          ['A reação do ator à plateia', 'Isso só acontece ao vivo, no palco.'],
          ['O ritmo escolhido pelo leitor', 'Parar e voltar a página é coisa do livro.'],
          ['O som da voz das personagens', 'No teatro você já ouviu as vozes.'],
          ['A visão das roupas e dos lugares', 'Figurino e cenário já estavam no palco.'],
        ],
      },
      {
        q: 'Qual destas frases, escritas para este exercício, é uma écfrase?',
        right: ['“Na aquarela, a moça espera à janela.”', 'As palavras nos fazem ver uma pintura.'],
        wrong: [
          [
            '“Na igreja, o anjo do sonho abre asas rubras.”',
            'A imagem é viva, mas vem de um sonho, e não de uma obra de arte.',
          ],
          ['“No rio, a lua é um prato de louça pintada.”', 'É uma metáfora para algo da natureza.'],
          [
            '“No baile, a sanfona chora e ri a noite toda.”',
            'Evoca um som, e a écfrase trata de obra que se vê.',
          ],
          [
            '“No ateliê, o escultor lava as mãos de barro.”',
            'Fala do artista, mas de nenhuma obra dele.',
          ],
        ],
      },
      {
        text: [
          'No papel, o poema tem uma linha: “Cheguei, mãe, e trouxe o pão.” Na montagem da escola, o ator canta isso baixinho, em melodia de ninar, diante de uma cadeira vazia. A mesa está enfeitada como para um aniversário. Ele põe no prato dela o pão, já duro, tira o chapéu e se ajoelha. Canta a linha de novo, e a última nota não sai.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Com a música e a cena, o verso ganhou um sentido que não tinha no papel. Ele passou a',
        right: [
          'pedir perdão por uma demora',
          'O pão endureceu, a cadeira está vazia, e o filho se ajoelha. Corpo e melodia somaram essa camada às mesmas palavras.',
        ],
        wrong: [
          [
            'convidar a família para a festa',
            'Os enfeites estão lá, e fazem doer mais a cadeira vazia.',
          ],
          [
            'consolar uma criança com sono',
            'A melodia é de ninar, mas não há criança em cena: há um filho que chegou.',
          ],
          [
            'acusar quem não cumpriu a palavra',
            'Alguém falhou, e é ele mesmo. Por isso se ajoelha em vez de apontar.',
          ],
          [
            'lembrar o preço da comida',
            'O pão pesa na cena por ter chegado tarde, e não pelo que custou.',
          ],
        ],
      },
      {
        text: [
          '**Cena 12. Cozinha, noite.** Rute lê a carta. O rádio toca baixo. Ela dobra o papel em quatro.',
          '**Cena 13. Porto, dia.** Uma menina de sete anos, com a mesma pinta no queixo, acena para um barco até ele sumir. O rádio continua tocando.',
          '**Cena 14. Cozinha, noite.** Rute acende o fogo e queima a carta.',
          source('Roteiro escrito para este livro.'),
        ],
        q: 'O romance diria: “Rute sentiu-se abandonada outra vez.” Para mostrar esse “outra vez”, o filme recorre a',
        right: [
          'um salto ao passado da personagem',
          'A menina com a pinta é Rute. O flashback põe lado a lado o abandono antigo e o novo.',
        ],
        wrong: [
          [
            'uma música que dá o clima da cena',
            'O rádio costura as três cenas, mas sozinho não diria que já houve um abandono.',
          ],
          [
            'um rosto filmado bem de perto',
            'A pinta no queixo pede um close, que só ajuda a reconhecer a menina.',
          ],
          [
            'uma voz que lê o seu pensamento',
            'A voz em off contaria isso com palavras, e ninguém fala no roteiro.',
          ],
          [
            'uma câmera no lugar dos seus olhos',
            'Nós vemos a menina acenar; não vemos o barco pelos olhos dela.',
          ],
        ],
      },
      {
        text: [
          'Prima, voltei do Teatro Municipal sem saber o que pensar. No saguão, os quadros de Anita Malfatti fizeram meu tio cobrir os olhos. No palco, um poeta lia debaixo de vaias. Na última noite, Villa-Lobos entrou de chinelo num pé: disseram que era moda nova, mas era machucado. O tio jura que no ano que vem a pintura volta ao normal e que a música não tem conserto. Eu acho que o susto foi combinado.',
          source('Carta imaginada para este livro, sobre a Semana de Arte Moderna, de 1922.'),
        ],
        q: 'A semana de que fala a carta mostra que as artes podem',
        right: [
          'unir-se em torno de um projeto',
          'Pintura, poesia e música romperam juntas com a arte acadêmica: o “susto combinado” de que a moça desconfia.',
        ],
        wrong: [
          [
            'mudar cada uma no seu tempo',
            'É a aposta do tio. Aconteceu entre Aleijadinho e os árcades, mas não em 1922.',
          ],
          [
            'descrever umas às outras',
            'Isso é a écfrase. O poeta da carta lê perto dos quadros, e não sobre eles.',
          ],
          [
            'passar de uma linguagem a outra',
            'Seria uma tradução intersemiótica, como um romance que vira filme.',
          ],
          [
            'nascer de um simples acidente',
            'O chinelo foi por acaso, e o público é que o tomou por arte.',
          ],
        ],
      },
      {
        q: 'Ao comparar um poema e um grafite, Lia escreve: “O primeiro nasceu sob a censura de uma ditadura; o segundo, em plena democracia.” Que aspecto ela analisa?',
        right: ['O contexto', 'A frase trata do momento histórico em que cada uma surgiu.'],
        wrong: [
          ['O material', 'Tinta e palavra não são mencionadas.'],
          ['O público', 'Não ficamos sabendo a quem se dirigem.'],
          ['O tema', 'Ela não diz de que as obras falam.'],
          ['O efeito', 'A reação de quem lê ou vê ficou de fora.'],
        ],
      },
      {
        text: [
          'Uma estrela. Li o romance duas vezes e fui ao cinema com ele no colo. Contei: faltam dois tios, um cachorro e o capítulo da feira. No livro chove no enterro; no filme faz sol, e o menino ri sozinho lá no fundo. O final é outro, e já aviso que ele não vai embora. Minha irmã, que não leu nada, saiu chorando, mas ela chora até com propaganda. Adaptação é sempre pior.',
          source('Resenha escrita para este livro.'),
        ],
        q: 'Essa avaliação do filme não se sustenta porque quem escreve',
        right: [
          'procura na tela uma cópia do livro',
          'A fidelidade foi a única medida. O sol no enterro e o riso do menino são escolhas do filme, e ninguém perguntou se funcionam.',
        ],
        wrong: [
          [
            'conta o final a quem não assistiu',
            'É uma falta de cortesia com o leitor, que não torna o julgamento certo nem errado.',
          ],
          [
            'desconhece a história que foi adaptada',
            'Quem não leu foi a irmã; a resenha vem de quem leu duas vezes.',
          ],
          [
            'se deixa levar pela emoção do enterro',
            'A emoção é da irmã. A resenha passa a sessão contando diferenças.',
          ],
          [
            'repete a opinião de outra pessoa',
            'A única opinião alheia, a da irmã, é descartada com uma piada.',
          ],
        ],
      },
    ],
  },
});
