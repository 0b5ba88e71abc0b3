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
        q: 'Qual destes trabalhos é uma tradução intralingual, e não intersemiótica nem interlingual?',
        right: [
          'Recontar um sermão em fala de hoje',
          'O texto é reescrito dentro da mesma língua.',
        ],
        wrong: [
          ['Pintar a cena final de um conto', 'A história troca de linguagem e vira imagem.'],
          [
            'Coreografar uma lenda do rio',
            'Das palavras ao movimento do corpo, a tradução é intersemiótica.',
          ],
          ['Legendar um filme peruano', 'A fala passa de um idioma para outro.'],
          ['Verter um cordel para o espanhol', 'Muda o idioma: é interlingual.'],
        ],
      },
      {
        q: 'Um profeta de Aleijadinho torce o corpo e ergue o braço para o céu. Um sermão de Vieira dispara perguntas e exclamações sobre os fiéis. Que traço aproxima as duas obras?',
        right: [
          'A dramaticidade',
          'Pedra e palavra fazem gestos largos para comover, à maneira barroca.',
        ],
        wrong: [
          ['A irreverência', 'Rir da tradição é atitude dos modernistas.'],
          ['A objetividade', 'Nenhuma das duas quer apenas informar.'],
          ['A intimidade', 'Ambas se dirigem a multidões, e não a um confidente.'],
          ['A serenidade', 'Calma e equilíbrio são ideais árcades.'],
        ],
      },
      {
        q: 'Você leu o Auto da Compadecida e viu o filme. Agora vai assistir a uma montagem no teatro. O que só essa terceira forma oferece?',
        right: [
          'A reação do ator à plateia',
          'No palco, a obra acontece ao vivo e muda a cada noite.',
        ],
        wrong: [
          ['O ritmo escolhido pelo leitor', 'Parar e voltar a página é privilégio do livro.'],
          ['O corte de um plano a outro', 'A montagem de planos pertence ao cinema.'],
          ['O som da voz das personagens', 'O filme também tem vozes.'],
          ['A visão das roupas e dos lugares', 'Figurino e cenário já apareciam na tela.'],
        ],
      },
      {
        q: 'Qual destas frases, escritas para este exercício, é uma écfrase?',
        right: [
          '“O anjo do vitral abre asas rubras.”',
          'As palavras nos fazem ver uma obra visual.',
        ],
        wrong: [
          ['“A lua é um prato de louça sobre o rio.”', 'É uma metáfora para algo da natureza.'],
          [
            '“A sanfona chora e ri a noite toda.”',
            'Evoca um som, e a écfrase trata de obra que se vê.',
          ],
          [
            '“O pintor, pálido, lava os seus pincéis.”',
            'Fala do artista, mas de nenhuma obra dele.',
          ],
          [
            '“A moça de azul espera à janela.”',
            'Descreve uma cena da vida, sem quadro nem escultura.',
          ],
        ],
      },
      {
        q: 'Um poema diz apenas “estou muito feliz”, sem sombra de tristeza. Na montagem, a atriz canta essas mesmas palavras devagar, chorando, em melodia de enterro. O que a música e a cena fizeram com o verso?',
        right: [
          'Puseram em dúvida o que ele diz',
          'A nova camada contraria a letra e cria uma ironia.',
        ],
        wrong: [
          ['Reforçaram o que ele dizia', 'Para reforçar, a melodia seria alegre.'],
          ['Encurtaram o texto que ele tinha', 'As palavras foram todas mantidas.'],
          ['Explicaram uma palavra rara', 'Não há termo difícil no verso.'],
          ['Situaram a época em que se passa', 'Nada na interpretação indica data.'],
        ],
      },
      {
        q: 'No filme, o rapaz está de costas, ao longe, sem dizer nada a ninguém, e mesmo assim ouvimos: “Eu não devia ter vindo.” Que recurso mostra o seu pensamento?',
        right: ['Voz em off', 'A fala chega ao público sem ser pronunciada em cena.'],
        wrong: [
          ['Flashback', 'A história não saltou para o passado.'],
          ['Trilha musical', 'O que se ouve é uma frase, sem música.'],
          ['Câmera subjetiva', 'Nós o vemos de fora, e não pelos olhos dele.'],
          ['Close', 'O rosto nem aparece.'],
        ],
      },
      {
        q: 'Mário de Andrade, Anita Malfatti e Villa-Lobos estiveram no mesmo evento, em 1922. O que esse encontro mostra sobre as artes?',
        right: [
          'Que várias podem abraçar uma só causa',
          'Literatura, pintura e música se uniram contra o academicismo.',
        ],
        wrong: [
          [
            'Que o mesmo autor domina muitos ofícios',
            'Eram artistas diferentes, cada qual na sua área.',
          ],
          [
            'Que uma obra ganha versões sucessivas',
            'É o caso do Auto da Compadecida; na Semana, cada um levou obras próprias.',
          ],
          ['Que a palavra consegue pintar quadros', 'Isso define a écfrase.'],
          [
            'Que uma pode ficar para trás da outra',
            'Esse descompasso se vê entre Aleijadinho e os árcades.',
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
