/*
 * Builds one lesson on classical and modern dance as a single nested object and hands it to
 * `topic`, whose result is the default export. The helper calls sit inside that object as
 * arguments, so they run in written order, before `topic` itself, when the module is first
 * imported. The parts lean on one another through the prose: the reading introduces terms and
 * people, and the sorting game, the open questions and the quiz then use them without explaining
 * them again. A change to a fact in the reading therefore has to be carried down into those later
 * parts.
 */
import {
  callout,
  figure,
  heading,
  sortZones,
  source,
  table,
  topic,
  vocabulary,
} from '#book/write.ts';

/**
 * The order of the reading carries meaning. The pupil is told to stand in first position before
 * the figure shows the five positions, and the two-column table comes after both styles have been
 * described, so it sums up and introduces nothing. Its first row holds the column titles, and each
 * later row keeps classical on the left and modern on the right; swapping the cells of one row
 * would reverse its claim. The hint of the last open question tells pupils to turn the rows of
 * this table into questions, so removing the table would leave that hint pointing at nothing.
 */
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
    'Você se lembra de Catarina de Médici, que levou a moda das danças para a França? Mais de cem anos depois, o **balé de corte** continuava a ocupar os nobres. Em um espetáculo de 1653, quem apareceu vestido de Sol foi o próprio rei, Luís XIV, de catorze anos.',
    'Ele gostava tanto de dançar que fundou uma academia para fixar os passos e ensiná-los sempre do mesmo jeito. Por isso a **dança clássica** fala francês até hoje: *plié* é dobrado, como os joelhos; *jeté* é lançado, como a perna num salto. Uma bailarina de Cruzeiro do Sul e outra de Moscou se entendem sem tradutor.',
    'No século XIX, as histórias do balé se encheram de fadas e fantasmas, gente que não pesa nada. As bailarinas subiram na ponta dos pés, vestiram saias leves e aprenderam a cair de um salto sem fazer barulho. O esforço é enorme, e ninguém pode notar. É o **balé romântico**.',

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
    'Em 1948, Mercedes Baptista entrou para o corpo de baile do Theatro Municipal do Rio de Janeiro. Era a primeira bailarina negra de lá, e quase não a punham em cena. Ser deixada de lado pela cor da pele tem nome: **racismo**.',
    'Ela não ficou esperando. Foi a Nova York estudar com Katherine Dunham, coreógrafa negra que unia a dança moderna às danças de origem africana do Caribe. Na volta, formou seu próprio grupo, juntou o que sabia aos gestos e aos tambores dos terreiros de candomblé e levou para o palco uma **dança afro-brasileira**.',
    vocabulary({
      Coreografia: 'a sequência de movimentos de uma dança, criada para ser repetida.',
      Improvisação: 'o movimento inventado na hora.',
      Técnica: 'o modo treinado de fazer cada movimento.',
      Figurino: 'a roupa com que se entra em cena.',
      'Corpo de baile': 'o conjunto dos bailarinos de um teatro.',
    }),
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
        text: [
          'Aula no chão, hoje. Solta o ar e fecha as costas; puxa o ar e abre. Eu estava ótima, tinha até achado dinheiro no bolso. Na décima vez, toda curvada, me deu uma tristeza que não era minha. A professora viu e não perguntou de quem era. “É a contração. Agora abra.” Abri. O assoalho era frio, minha barriga doía de tanto trabalhar, e a tristeza foi embora como veio.',
          source('Caderno de uma aluna de dança moderna, escrito para este livro.'),
        ],
        q: 'Martha Graham criou uma dança a partir da respiração. O que a aluna descobriu ao praticá-la?',
        right: [
          'Um gesto pode trazer um sentimento.',
          'Ela não se curvou porque estava triste: ficou triste porque se curvou. Graham fez dança com isso.',
        ],
        wrong: [
          [
            'Cada emoção mora numa parte do corpo.',
            'É tentador procurar a tristeza nas costas. Mas ela veio com o movimento e foi embora com ele.',
          ],
          [
            'O esforço vale mais do que o talento.',
            'A barriga trabalhou até doer. Sobre talento, o caderno não diz nada.',
          ],
          [
            'O corpo guarda lembranças antigas.',
            'Ela avisa que a tristeza não era dela: não havia o que lembrar.',
          ],
          [
            'Dançar faz esquecer os problemas.',
            'Ela chegou sem nenhum, e até com dinheiro no bolso.',
          ],
        ],
      },
      {
        text: [
          'Cheguei a Varsóvia sem uma palavra de polonês. Na sala havia quarenta alunas e um professor de voz mansa. Ele disse uma frase comprida, e no meio dela ouvi *plié*. Dobrei os joelhos; oitenta joelhos dobraram comigo. Disse *jeté*, e atravessamos a sala pelo ar. No fim da aula, uma colega quis conversar. Passamos dez minutos apontando para a chuva.',
          source('Carta de uma bailarina, escrita para este livro.'),
        ],
        q: 'Que papel os nomes franceses dos passos têm nessa história?',
        right: [
          'Servem de língua comum.',
          'No balé, quarenta estranhas se entendem. Sem ele, sobra apontar para a chuva.',
        ],
        wrong: [
          [
            'Tornam a aula mais solene.',
            'O francês pode soar assim. Aqui ele resolve um problema bem mais prático.',
          ],
          [
            'Mantêm viva a história.',
            'Ninguém ali pensou na academia de Luís XIV, de onde eles vêm.',
          ],
          [
            'Ajudam a decorar a sequência.',
            'Não havia sequência a decorar: cada passo era pedido na hora.',
          ],
          [
            'Separam mestres de alunos.',
            'O professor disse o nome, e todas o entenderam. Ninguém ficou de fora.',
          ],
        ],
      },
      {
        q: 'Um crítico anota: “Nada de passos de academia nem de tambores. A moça solta o ar, dobra o tronco e desaba, e a gente ouve o corpo bater no tablado.” A que ele assistiu?',
        right: [
          'Dança moderna',
          'Respiração, tronco dobrado e queda: o peso do corpo virou assunto.',
        ],
        wrong: [
          ['Balé de corte', 'Nos palácios, os nobres dançavam eretos, com passos combinados.'],
          ['Balé romântico', 'As fadas do século XIX pousavam sem fazer barulho.'],
          [
            'Dança afro-brasileira',
            'Ela traz os ritmos e os gestos dos terreiros, e o crítico avisa que não havia tambores.',
          ],
          ['Quadrilha junina', 'Quadrilha se dança aos pares, seguindo os gritos de quem marca.'],
        ],
      },
      {
        q: 'Uma professora de Sena Madureira prepara uma aula à maneira de Isadora Duncan. Qual destes exercícios ela escolhe?',
        right: [
          'Seguir o balanço do rio',
          'Isadora buscava o movimento na natureza e dizia ter aprendido com as ondas.',
        ],
        wrong: [
          [
            'Repetir as posições dos pés',
            'As cinco posições vêm da academia, que Isadora deixou de lado.',
          ],
          ['Saltar sem fazer barulho', 'Esconder o peso é o treino do balé romântico.'],
          ['Fechar o tronco ao expirar', 'A contração é a marca de Martha Graham.'],
          [
            'Responder ao toque do tambor',
            'Esse caminho é o de Mercedes Baptista, que pesquisou os terreiros.',
          ],
        ],
      },
      {
        text: [
          'Mana, passei na seleção com a segunda melhor nota. Ensaio como as outras e recebo como as outras. Na estreia, faltou uma saia do meu tamanho. No espetáculo seguinte, a luz não me favorecia. Ontem o diretor me chamou de joia da casa e prometeu que a minha hora vai chegar. Anotei tudo: onze espetáculos, onze razões, todas ditas com muita educação, e cada uma diferente da outra. Somadas, elas têm cor.',
          source('Carta de uma bailarina negra, escrita para este livro, como se fosse de 1950.'),
        ],
        q: 'Mercedes Baptista viveu algo parecido no Theatro Municipal. Como age o racismo contado nessa carta?',
        right: [
          'Esconde-se atrás de pretextos.',
          'Saia, luz, hora certa: cada razão parece inocente. Só a soma mostra que a razão era outra.',
        ],
        wrong: [
          [
            'Faz a pessoa duvidar de si.',
            'O racismo pode levar a isso, mas ela anota tudo e tira a sua conclusão.',
          ],
          ['Paga menos pelo trabalho.', 'Isso acontece muito, mas ela recebe como as colegas.'],
          [
            'Cobra da pessoa o dobro do esforço.',
            'Isso é comum, mas ela ensaia tanto quanto as outras.',
          ],
          [
            'Trata a pessoa como um enfeite.',
            '“Joia da casa” chega perto disso. Só que uma joia se mostra, e a ela não deixavam aparecer.',
          ],
        ],
      },
    ],
  },
});
