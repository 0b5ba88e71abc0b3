import { heading, match, table, topic } from '#book/write.ts';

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
    '*Morte e vida severina*, poema de João Cabral de Melo Neto, foi encenado em 1965 com música de Chico Buarque. Melodia, voz e corpo somam uma camada de sentido: podem reforçar o verso, ou até contrariá-lo.',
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
        q: 'Os profetas de Aleijadinho têm a dramaticidade barroca. Na mesma Minas, pouco antes, um poeta cantava um pastor deitado à sombra, sem pressa nem aflição. Que traço do poema o afasta das estátuas?',
        right: ['A serenidade', 'A calma é ideal árcade: a poesia mudou antes da escultura.'],
        wrong: [
          ['A religiosidade', 'A fé está nos profetas, e o pastor não reza.'],
          ['A irreverência', 'Rir da tradição é atitude dos modernistas.'],
          ['A grandiosidade', 'A cena do pastor é simples e pequena.'],
          ['A melancolia', 'Ele descansa sem tristeza.'],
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
        q: 'Um poema diz apenas “estou muito feliz”. Na montagem, a atriz canta essas mesmas palavras rindo e dançando, em melodia de festa. O que a música e a cena fizeram com o verso?',
        right: ['Reforçaram o sentido', 'Melodia e corpo vão na mesma direção da letra.'],
        wrong: [
          ['Inverteram o sentido', 'Isso ocorreria com choro e melodia de enterro.'],
          ['Atenuaram a emoção', 'A alegria ficou maior, e não mais discreta.'],
          ['Revelaram um subtexto', 'Nada havia escondido: ela mostra o que diz.'],
          ['Atualizaram a linguagem', 'As palavras foram todas mantidas.'],
        ],
      },
      {
        q: 'No filme, sem música nem fala, a imagem balança como os passos do rapaz, e vemos as mãos dele abrindo o portão como se fossem as nossas. Que recurso é esse?',
        right: ['Câmera subjetiva', 'O espectador enxerga pelos olhos da personagem.'],
        wrong: [
          ['Voz em off', 'Não se ouve fala nenhuma.'],
          ['Flashback', 'A história não saltou para o passado.'],
          ['Trilha musical', 'A cena corre sem música.'],
          ['Close', 'O rosto dele nem aparece.'],
        ],
      },
      {
        q: 'Homero gasta muitos versos com as figuras gravadas no escudo de Aquiles, e o leitor quase as enxerga. O que esse caso mostra sobre as artes?',
        right: [
          'Que uma pode descrever a outra',
          'É a écfrase: a palavra nos faz ver uma obra visual.',
        ],
        wrong: [
          ['Que várias abraçam a mesma causa', 'Isso se viu na Semana de Arte Moderna, em 1922.'],
          [
            'Que uma obra ganha novas versões',
            'É o caso do Auto da Compadecida, levado ao palco e à tela.',
          ],
          [
            'Que cada uma muda no seu tempo',
            'Esse descompasso se vê entre Aleijadinho e os árcades.',
          ],
          [
            'Que uma pode contrariar a outra',
            'Seria o caso de uma melodia triste sobre um verso alegre.',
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
        q: '“O filme é pior, porque mudou o final e tirou dois personagens. Adaptação é sempre pior.” Qual é o único critério usado por quem fala assim?',
        right: [
          'A fidelidade ao livro',
          'Só se mediu a semelhança, sem olhar o que o filme faz com seus próprios meios.',
        ],
        wrong: [
          ['A atuação do elenco', 'Os atores nem são comentados.'],
          ['A emoção do público', 'A fala não menciona o que se sente ao assistir.'],
          ['A coerência da história', 'Ele não diz que o novo final ficou sem sentido.'],
          ['A beleza das imagens', 'A fotografia do filme não entrou na conta.'],
        ],
      },
    ],
  },
});
