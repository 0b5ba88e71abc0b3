import { callout, figure, heading, sortZones, table, topic } from '#book/write.ts';

export default topic({
  id: 'b2t2',
  title: 'Dança Clássica e Moderna',

  reading: [
    'Tire o tênis. Junte os calcanhares e abra as pontas dos pés para os lados, até onde der sem dor. Agora cresça, como se um fio puxasse o alto da sua cabeça para o teto. Você está na primeira posição do balé, que tem mais de trezentos anos.',
    'As posições são cinco, e quase todo passo de balé começa e termina em uma delas.',
    figure('02-cinco-posicoes.svg', {
      alt: 'Cinco pares de sapatilhas vistos de cima, com as pontas viradas para fora. Na primeira posição os calcanhares se tocam; na segunda, ficam afastados; na terceira, um pé cobre metade do outro; na quarta, um está à frente do outro, com um espaço no meio; na quinta, os dois se encostam por inteiro.',
      caption: 'Os pés vistos de cima. Experimente uma por uma, apoiando a mão na parede.',
    }),

    heading('Um rei em cena'),
    'Você se lembra de Catarina de Médici, que levou a moda das danças para a França? Mais de cem anos depois, a moda continuava. Em um espetáculo de 1653, quem apareceu vestido de Sol foi o próprio rei, Luís XIV, de catorze anos.',
    'Ele gostava tanto de dançar que fundou uma academia para fixar os passos e ensiná-los sempre do mesmo jeito. Por isso a **dança clássica** fala francês até hoje: *plié* é dobrado, *jeté* é lançado. Uma bailarina de Cruzeiro do Sul e outra de Moscou se entendem sem tradutor.',
    'No século XIX, as histórias do balé se encheram de fadas e fantasmas, gente que não pesa nada. As bailarinas subiram na ponta dos pés, vestiram saias leves e aprenderam a cair de um salto sem fazer barulho. O esforço é enorme, e ninguém pode notar.',

    heading('De volta ao chão'),
    'Por volta de 1900, a americana Isadora Duncan apareceu no palco descalça, de túnica solta, e não usou os passos da academia. Dizia que tinha aprendido a dançar com as ondas do mar.',
    'Outra americana, Martha Graham, partiu da respiração. O tronco se fecha, como quando você leva um susto, e depois se solta. Ela chamou os dois movimentos de **contração** e **relaxamento**. Quem dançava com ela caía, rolava, sentava no chão. Na **dança moderna**, o peso do corpo, que o balé escondia, virou assunto.',
    figure('02-leve-e-pesado.svg', {
      alt: 'À esquerda, uma bailarina na ponta de um pé, com a outra perna estendida para trás e um fio que parece puxá-la para o teto. À direita, um dançarino descalço, sentado no chão, com as costas curvadas.',
      caption: 'Para onde cada corpo parece querer ir?',
    }),
    table(
      ['Dança clássica', 'Dança moderna'],
      ['sapatilha, muitas vezes de ponta', 'pés descalços'],
      ['tronco reto, corpo que parece leve', 'tronco que dobra, peso que aparece'],
      ['passos com nome, iguais em toda parte', 'movimentos que cada artista inventa'],
    ),

    heading('Mercedes'),
    'Em 1948, Mercedes Baptista entrou para o corpo de baile do Theatro Municipal do Rio de Janeiro. Era a primeira bailarina negra de lá, e quase não a punham em cena. Ela não ficou esperando. Formou seu próprio grupo, juntou a técnica do balé às danças dos terreiros de candomblé e levou para o palco uma **dança afro-brasileira**.',
    callout(
      'No arraial',
      'Na próxima quadrilha, preste atenção em quem marca os passos. “Anavantu!” vem de *en avant, tous*: todos para a frente. “Anarriê!” é *en arrière*: para trás. A quadrilha saiu dos salões de Paris e, do lado de cá do mar, ganhou sanfona, chita e chapéu de palha. Em Rio Branco, todo mês de junho, muita gente grita em francês sem saber.',
    ),
  ],

  activities: [
    sortZones('B2', {
      title: 'Clássica ou moderna?',
      says: { right: 'é característica da {zone}', wrong: 'pertence à {zone}' },
      zones: [
        {
          key: 'classica',
          emoji: '🩰',
          label: 'Dança Clássica',
          items: ['Sapatilha de ponta', 'Cinco posições dos pés', 'Passos com nome em francês'],
        },
        {
          key: 'moderna',
          emoji: '🔥',
          label: 'Dança Moderna',
          items: ['Pés descalços', 'Contração e relaxamento'],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Fique um minuto na primeira posição do balé. Depois, um minuto no chão, com as costas curvadas. O que mudou em você de um minuto para o outro?',
      hint: 'Pense primeiro no corpo: a respiração, os ombros, para onde os olhos vão. Depois no humor, que costuma ir atrás do corpo sem a gente perceber. Se preferir, observe outra pessoa nas duas posições. Que personagem apareceu em cada uma?',
    },
    {
      ask: 'No balé do século XIX, um fantasma não podia pesar. Invente uma personagem que só funcione na dança moderna. Como ela se move?',
      hint: 'Comece por um peso que se sente no corpo: uma notícia ruim, uma mochila cheia, o calor do meio-dia, a lama depois da chuva. Quem carrega isso? Em que parte do corpo o peso fica: nas costas, nos joelhos, na nuca? Descreva três movimentos, um por frase, sem dizer o nome do sentimento.',
    },
    {
      ask: 'Mercedes Baptista passou na seleção do Theatro Municipal, e mesmo assim quase não a punham em cena. O que isso diz sobre a diferença entre entrar em um lugar e ser aceito nele?',
      hint: 'Pense em alguém que acaba de chegar a um time, a uma turma ou a um emprego. O nome já está na lista, mas a bola não vem, ninguém chama, a tarefa boa fica com os outros. Quem decide essas coisas pequenas? E por que, no caso de Mercedes, a cor da pele pesava na decisão?',
    },
    {
      ask: 'A quadrilha veio dos salões franceses. O que nela continua francês, e o que é invenção nossa?',
      hint: 'Monte duas colunas e passe a quadrilha inteira na cabeça, como um vídeo: a entrada, os pares, os gritos, a roupa, a sanfona, o casamento, a ponte que quebrou. Para cada item, pergunte se um nobre de Paris o reconheceria. Sobrou dúvida? Coloque no meio das colunas e explique por quê.',
    },
    {
      ask: 'Escolha uma dança que você vê ou dança hoje: piseiro, passinho, forró, K-pop. Ela está mais perto da clássica ou da moderna?',
      hint: 'Em vez de procurar um sim ou um não, use as linhas da tabela do texto como perguntas. O que se calça? O tronco fica reto ou dobra? Os passos têm nome e são iguais para todo mundo, ou cada um inventa? Uma mesma dança pode responder “clássica” em uma linha e “moderna” na outra.',
    },
  ],

  curiosities: [
    'Sapatilha cor-de-rosa foi pensada para sumir na pele branca. Por isso a bailarina carioca Ingrid Silva passou anos pintando as suas com base de maquiagem, até ficarem da cor da pele dela.',
  ],

  quiz: {
    key: 'BECAD',
    questions: [
      {
        q: 'Uma bailarina de Cruzeiro do Sul e outra de Moscou usam as mesmas palavras francesas para os passos: plié, jeté. Segundo o texto, de onde vem esse vocabulário comum?',
        right: [
          'Da academia de dança criada por Luís XIV.',
          'A academia fixou os passos e passou a ensiná-los sempre do mesmo jeito, na língua do rei. Os nomes viajaram com eles.',
        ],
        wrong: [
          [
            'Dos bailes dos palácios da Itália.',
            'A moda das danças nasceu na Itália, mas lá se falava italiano. Os nomes vieram depois que ela mudou de país.',
          ],
          [
            'Das apresentações de Isadora Duncan em Paris.',
            'Isadora fez o contrário: deixou de lado os passos que tinham nome.',
          ],
          [
            'Das quadrilhas das festas de junho.',
            'A quadrilha também veio da França e também guarda palavras francesas. Só que ela veio dos bailes, e o balé passou pela academia.',
          ],
          [
            'Das histórias de fadas contadas no século XIX.',
            'As fadas trouxeram a sapatilha de ponta e as saias leves. Os nomes dos passos já existiam havia mais de cem anos.',
          ],
        ],
      },
      {
        q: 'No século XIX, as bailarinas subiram na ponta dos pés, vestiram saias leves e aprenderam a cair de um salto sem fazer barulho. O que esse conjunto procurava mostrar ao público?',
        right: [
          'Um corpo que parecia não ter peso.',
          'As histórias eram de fadas e fantasmas, e fantasma não faz barulho quando pisa.',
        ],
        wrong: [
          [
            'Um corpo cansado que não desiste.',
            'O cansaço existia, e muito. O trabalho da bailarina era escondê-lo.',
          ],
          [
            'Um corpo que ignora as regras.',
            'Era preciso dominar as regras para parecer tão leve. Quem as deixou de lado foi Isadora Duncan.',
          ],
          [
            'Um corpo que respira, se fecha e se solta.',
            'Essa é a dança de Martha Graham, que veio no século seguinte.',
          ],
          [
            'Um corpo tão elegante quanto o de um rei.',
            'Luís XIV dançou dois séculos antes. No século XIX, as personagens da moda eram fadas e fantasmas.',
          ],
        ],
      },
      {
        q: 'Martha Graham partiu da respiração: o tronco se fecha, como em um susto, e depois se solta. Quem dançava com ela caía, rolava e sentava no chão. O que muda em relação ao balé?',
        right: [
          'O peso do corpo deixa de ser escondido.',
          'O balé disfarça o peso. Graham faz dele o assunto da dança.',
        ],
        wrong: [
          [
            'Os bailarinos já não precisam treinar.',
            'Cair sem se machucar e controlar cada respiração pede muito treino. O esforço continua; agora ele se vê.',
          ],
          [
            'Os passos ganham nomes em inglês.',
            'Contração e relaxamento são maneiras de mover o tronco. O que muda é o que o corpo mostra, seja qual for a língua.',
          ],
          [
            'A dança para de contar histórias.',
            'O texto não diz isso. Um tronco que se fecha de susto já conta alguma coisa.',
          ],
          [
            'Os braços ficam colados ao corpo.',
            'O corpo inteiro entra na dança: braços, costas, joelhos. E o chão junto.',
          ],
        ],
      },
      {
        q: 'Mercedes Baptista foi a primeira bailarina negra do corpo de baile do Theatro Municipal do Rio de Janeiro, mas quase não a punham em cena. O que ela fez diante disso?',
        right: [
          'Formou um grupo e criou uma dança própria.',
          'Ela uniu o que sabia do balé às danças dos terreiros e levou a dança afro-brasileira para o palco.',
        ],
        wrong: [
          [
            'Viajou para a França e estudou na academia.',
            'A academia é do tempo de Luís XIV. Mercedes encontrou o que procurava aqui, nos terreiros de candomblé.',
          ],
          [
            'Trocou a dança de palco pelas quadrilhas.',
            'A quadrilha aparece no texto por outro motivo. Mercedes continuou no palco, com um grupo dela.',
          ],
          [
            'Esperou os papéis que o teatro lhe devia.',
            'O texto diz que ela não ficou esperando. Quando a porta não abriu, construiu outra.',
          ],
          [
            'Abandonou tudo o que aprendeu com o balé.',
            'Ela aproveitou a técnica do balé e a juntou às danças dos terreiros. Nada foi jogado fora.',
          ],
        ],
      },
      {
        q: 'Você perde o começo de um espetáculo e não sabe o nome dele. No palco, uma pessoa descalça cai, rola e se senta com as costas curvadas. Pelas pistas do texto, o que você está vendo?',
        right: [
          'Dança moderna, porque o corpo usa o chão e o peso.',
          'Pés descalços, queda e tronco curvado: três pistas da mesma coluna da tabela.',
        ],
        wrong: [
          [
            'Dança clássica, porque conta uma história.',
            'As duas danças podem contar histórias. Olhe para os pés e para as costas, que dizem mais.',
          ],
          [
            'Dança clássica, porque cair bem exige muita técnica.',
            'As duas exigem técnica. No balé, porém, ela serve para parecer leve, e essa pessoa está rolando no chão.',
          ],
          [
            'Dança moderna, porque a pessoa improvisa sem ensaio.',
            'O nome está certo, o motivo não. Inventar movimentos não é o mesmo que subir ao palco sem ensaiar.',
          ],
          [
            'Um ensaio de balé, antes das sapatilhas.',
            'Mesmo descalça, uma bailarina clássica ensaiaria de tronco reto. As costas curvadas contam outra coisa.',
          ],
        ],
      },
    ],
  },
});
