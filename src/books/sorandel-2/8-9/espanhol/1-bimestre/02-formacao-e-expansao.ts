/*
 * Builds one Portuguese-language lesson on how Spanish formed and spread, and exports it as the
 * value returned by topic. The content is literal data passed through imported builders, whose
 * results are nested in a single object: reading first, then a part with an era picker and cards,
 * then activities, open questions and a quiz. Argument expressions run innermost first when the
 * module loads, so the cards and exercises already exist when topic is called. The only local
 * logic is a small card factory and three shared origin labels, both needed before that call.
 * Facts recur across reading, exercises and quiz feedback, so a correction in one place usually
 * has to be carried to the others.
 */
import { callout, cards, figure, heading, order, picker, source, topic } from '#book/write.ts';
import { pairs, sentence, statements } from '../course.ts';
import { chipLab } from './labs.ts';

/**
 * All three arguments are plain strings, so the compiler cannot catch a swapped meaning and
 * origin. The origin is used twice: alone as the card text, and inside the spoken sentence after
 * "de origem", so it must read well there, parentheses included, and agree with a feminine noun.
 * For borrowed('papa', 'batata', quechua) the title is papa, the label is batata, the text is
 * "quéchua (Peru/Bolívia)", and spoken starts with "batata" in quotes, then "em português. Palavra
 * de origem quéchua (Peru/Bolívia)". The Spanish word itself reaches only title, so spoken stays
 * wholly Portuguese when the meaning is.
 */
const borrowed = (title: string, meaning: string, origin: string) => ({
  title,
  label: meaning,
  text: origin,
  spoken: `"${meaning}" em português. Palavra de origem ${origin} incorporada ao espanhol durante a colonização das Américas.`,
});
/**
 * Names and labels are matched purely by position, so reordering one side alone would silently
 * give cards the wrong origin. "taína" is feminine because borrowed places it after "de origem";
 * the other two labels have the same form in both genders. Sharing the strings keeps the wording
 * identical across cards: five use nahuatl, four quechua and two taino, while jaguar passes its
 * guarani label inline, which adds up to the twelve promised by the heading above them. These
 * constants must be initialised before the topic call, since its arguments read them at once.
 */
const [nahuatl, quechua, taino] = ['náuatle (México)', 'quéchua (Peru/Bolívia)', 'taína (Caribe)'];

/**
 * Several totals are written as prose and do not follow the data: six picker eras, twelve borrowed
 * words, eight pairs in the winning dialog, and the Sunday text's three Arabic words (aceite,
 * ajedrez, ojalá). Change text and entries together. The order items are listed oldest first,
 * matching the instruction; {correct} and {total} sit in an ordinary string, so nothing here fills
 * them. Each sentence's third argument is one comma-separated string of near misses absent from
 * its translation, such as "vêm" against "vem". The quiz key has ten letters for ten questions,
 * each with one right and four wrong options, so keep those counts aligned.
 */
export default topic({
  id: 't2',
  title: 'Formação e Expansão do Espanhol',
  skills: ['c6', 'c3'],
  reading: [
    'Um barranco de rio mostra, em camadas, a terra de muitos anos. Uma língua também. Na frase [[Ojalá haya agua y chocolate|Tomara que haja água e chocolate.]] há uma palavra dos árabes, uma dos astecas e outras dos romanos.',
    figure('02-camadas.svg', {
      alt: 'Um barranco com cinco camadas, de baixo para cima: latim, com agua; germânico, com guerra; árabe, com azúcar; línguas indígenas, com papa; inglês, com fútbol.',
      caption: 'Quanto mais funda a camada, mais antiga a palavra.',
    }),
    heading('Na Península Ibérica'),
    'Os romanos chegaram em 218 a.C. Seus soldados e comerciantes falavam o **latim vulgar**, o do povo, diferente do **latim clássico** dos livros. As línguas que havia ali sumiram, menos o **basco**, vivo até hoje. No século V vieram os visigodos, de fala **germânica**.',
    'Em 711 chegaram exércitos muçulmanos, e por quase oito séculos o **árabe** foi falado na península. Ficaram milhares de **empréstimos**, palavras que uma língua toma de outra. Na lavoura, [[acequia|Canal de irrigação.]]; na cozinha, [[aceite|Azeite, óleo.]]; na casa, [[almohada|Travesseiro.]]; na ciência, [[álgebra|Álgebra.]]; no governo, [[alcalde|Prefeito.]]. Até [[ojalá|Tomara. Em português também existe oxalá.]], que hoje só exprime um desejo, era uma expressão religiosa: “se Deus quiser”.',
    heading('O ano de 1492'),
    'Em janeiro, os reinos cristãos tomaram Granada e encerraram a **Reconquista**. Em março, os reis mandaram expulsar os judeus, que levaram o idioma para outras terras. Em agosto, Antonio de Nebrija publicou a primeira **gramática** do castelhano: queria fixar suas regras, facilitar o estudo do latim e ensiná-lo aos povos que a rainha viesse a dominar. Em outubro, Colombo chegou à América. Bem depois, em 1713, surgiria a Real Academia Espanhola, com a tarefa de fazer um dicionário.',
    heading('Do outro lado do mar'),
    'Na América, o espanhol foi **imposto** pela conquista. Guerras e doenças mataram milhões de indígenas, e muitas línguas se **extinguiram**. Outras **resistiram** e até mudaram a fala dos conquistadores: o quéchua e o aimará marcam o espanhol dos Andes, onde um bebê é uma [[wawa|Bebê, criança pequena. Vem do quéchua e do aimará.]].',
    'No século XIX vieram as independências. Quem as liderou foram os [[criollos|Descendentes de espanhóis nascidos na América.]], filhos da América que falavam espanhol em casa. Eles tiraram do poder os **peninsulares**, nascidos na Espanha, mas mantiveram a língua deles nas leis e nas escolas, embora indígenas, africanos escravizados e mestiços fossem a maioria. Na África, a Guiné Equatorial foi colônia até 1968 e conservou o espanhol como língua comum entre seus povos. Nas Filipinas, ele perdeu espaço para o inglês.',
    'Todas essas camadas cabem num domingo. Procure no texto três palavras do árabe, uma do quéchua, uma do taíno e uma do inglês. As outras vêm do latim. Para conferir, toque.',
    callout(
      'Domingo en casa',
      'Mi abuela pone [[aceite|Óleo, azeite. Veio do árabe.]] en la [[sartén|Frigideira. Veio do latim.]] y fríe [[papas|Batatas. Veio do quéchua.]]. Mi padre y el [[vecino|Vizinho. Veio do latim.]] juegan al [[ajedrez|Xadrez. Veio do árabe.]]. Mi hermano duerme en la [[hamaca|Rede. Veio do taíno.]]. En la radio hablan de [[fútbol|Futebol. Veio do inglês.]]. ¡[[Ojalá|Tomara. Veio do árabe.]] la comida llegue pronto!',
    ),
    source('Texto escrito para este livro.'),
    callout(
      'Para pensar',
      'Com o tempo, os americanos se **apropriaram** da língua imposta: fizeram com ela seus poemas, suas canções e seus protestos. Dá para gostar do espanhol sem esquecer como ele chegou.',
    ),
  ],
  parts: [
    {
      title: '📜 Linha do tempo',
      reading: [
        picker('eras', {
          title: 'Seis épocas de uma língua',
          instruction: 'Cada uma deixou palavras. Clique para ver a tradução e ouvir a pronúncia.',
          items: [
            {
              emoji: '🏛️',
              title: 'Roma',
              preview: 'Séc. III a.C.',
              heading: '🏛️ Roma traz o latim',
              text: [
                'O latim chega com as legiões e toma o lugar das línguas locais. Dele vêm as palavras mais usadas até hoje.',
                '[[agua|Água. Do latim aqua.]] · [[madre|Mãe. Do latim mater.]] · [[tierra|Terra.]] · [[fuego|Fogo. Do latim focus.]]',
              ],
            },
            {
              emoji: '⚔️',
              title: 'Visigodos',
              preview: 'Séc. V',
              heading: '⚔️ Os visigodos aprendem latim',
              text: [
                'Governam por quase três séculos, mas adotam o latim. Deles e de outros povos germânicos ficam algumas palavras.',
                '[[guerra|Guerra.]] · [[ropa|Roupa.]] · [[ganso|Ganso.]] · [[espía|Espião.]]',
              ],
            },
            {
              emoji: '🕌',
              title: 'Árabes',
              preview: '711-1492',
              heading: '🕌 Oito séculos de árabe',
              text: [
                'Córdoba vira um grande centro de estudos. Muitas palavras entram com o artigo árabe *al* grudado nelas.',
                '[[algodón|Algodão.]] · [[azúcar|Açúcar.]] · [[arroz|Arroz.]] · [[alfombra|Tapete.]] · [[naranja|Laranja.]] · [[ajedrez|Xadrez.]]',
              ],
            },
            {
              emoji: '⛵',
              title: 'O grande ano',
              preview: '1492',
              heading: '⛵ Três fatos num ano só',
              text: [
                'Termina a Reconquista, sai a primeira gramática e três navios cruzam o Atlântico.',
                '[[Cristóbal Colón|Cristóvão Colombo.]] · [[Nebrija|O autor da primeira gramática.]] · [[carabela|Caravela.]] · [[reina|Rainha.]]',
              ],
            },
            {
              emoji: '🌎',
              title: 'Américas',
              preview: 'Séc. XVI a XIX',
              heading: '🌎 A língua atravessa o mar',
              text: [
                'Os colonizadores não têm nome para o que veem e aprendem com os indígenas. As colônias viram países, e a língua fica.',
                '[[huracán|Furacão.]] · [[hamaca|Rede de dormir.]] · [[maní|Amendoim.]] · [[cancha|Quadra, campo de jogo.]] · [[caucho|Borracha.]] · [[libertad|Liberdade.]]',
              ],
            },
            {
              emoji: '📱',
              title: 'Era digital',
              preview: 'Séc. XX e XXI',
              heading: '📱 O espanhol entra na rede',
              text: [
                'Canções, séries e a internet levam o espanhol a toda parte, e o inglês lhe empresta palavras. O número de falantes deve crescer até meados deste século.',
                '[[red|Rede.]] · [[chatear|Conversar por mensagens.]] · [[pantalla|Tela.]] · [[contraseña|Senha.]]',
              ],
            },
          ],
        }),
        heading('Doze palavras indígenas'),
        cards(
          borrowed('chocolate', 'chocolate', nahuatl),
          borrowed('tomate', 'tomate', nahuatl),
          borrowed('papa', 'batata', quechua),
          borrowed('cóndor', 'condor', quechua),
          borrowed('maíz', 'milho', taino),
          borrowed('canoa', 'canoa', taino),
          borrowed('jaguar', 'onça-pintada', 'guarani (Paraguai/Brasil)'),
          borrowed('aguacate', 'abacate', nahuatl),
          borrowed('cacao', 'cacau', nahuatl),
          borrowed('puma', 'puma/suçuarana', quechua),
          borrowed('llama', 'lhama', quechua),
          borrowed('chile', 'pimenta', nahuatl),
        ),
        heading('Em quatro continentes'),
        cards(
          {
            icon: '🌎',
            title: 'América Latina (América)',
            text: 'Aqui vive a grande maioria dos falantes. A língua é oficial em 19 países, contando Porto Rico.',
          },
          {
            icon: '🇪🇸',
            title: 'Espanha (Europa)',
            text: 'Tem cerca de um décimo dos falantes nativos. Lá também se falam catalão, galego e basco.',
          },
          {
            icon: '🌍',
            title: 'Guiné Equatorial (África)',
            text: 'O espanhol é a língua da escola e do governo. Em casa, muitos falam fang ou bubi.',
          },
          {
            icon: '🌏',
            title: 'Filipinas (Ásia)',
            text: 'Foram colônia espanhola até 1898. Poucos falam a língua hoje, mas o tagalo guardou milhares de palavras dela.',
          },
        ),
      ],
    },
  ],
  activities: [
    chipLab(
      't2',
      sentence(
        'El español viene del latín de los antiguos romanos.',
        'O espanhol vem do latim dos antigos romanos.',
        'vêm, vai, latino, aos',
        [
          'VENIR DE',
          '“Viene del” é “vem do”',
          'Indica a origem. “De” com “el” vira “del”, mas “de los” fica separado.',
          'Vengo del mercado. (Venho do mercado.)',
          'Viene de la escuela. (Vem da escola.)',
        ],
      ),
      sentence(
        'Colón llegó a América con tres barcos pequeños.',
        'Colombo chegou à América com três barcos pequenos.',
        'chego, levou, treze, sem',
        [
          'Passado',
          '“Llegó” é “chegou”',
          'É o passado de llegar. Não confunda com llevar, que é levar.',
          'El tren llegó tarde. (O trem chegou tarde.)',
          'Llegué ayer. (Cheguei ontem.)',
        ],
      ),
      sentence(
        'Muchas palabras del español vienen de lenguas indígenas.',
        'Muitas palavras do espanhol vêm de línguas indígenas.',
        'muitos, vem, veem, poucas',
        [
          'MUCHO',
          '“Muchas” é “muitas”',
          'Antes de substantivo, concorda com ele: mucho, mucha, muchos, muchas.',
          'Hay mucha gente. (Há muita gente.)',
          'Tengo muchos primos. (Tenho muitos primos.)',
        ],
      ),
      sentence(
        'El árabe dejó miles de palabras en nuestra lengua.',
        'O árabe deixou milhares de palavras na nossa língua.',
        'deixo, milhas, milhões, sua',
        [
          'Passado',
          '“Dejó” é “deixou”',
          'Vem de dejar. O j soa como o nosso rr.',
          'Dejó la puerta abierta. (Deixou a porta aberta.)',
          'Dejé el libro aquí. (Deixei o livro aqui.)',
        ],
      ),
      sentence(
        'Tenemos dos países vecinos que hablan la misma lengua.',
        'Temos dois países vizinhos que falam a mesma língua.',
        'dos, quem, fala, tememos',
        [
          'QUE',
          'O “que” que liga',
          'Retoma a palavra anterior, como em português. Não leva acento e não muda no plural.',
          'Es el río que cruzamos. (É o rio que cruzamos.)',
          'La niña que canta es Eva. (A menina que canta é Eva.)',
        ],
      ),
      sentence(
        'La colonización española cambió la historia del continente.',
        'A colonização espanhola mudou a história do continente.',
        'muda, câmbio, caminhou, espanhol',
        [
          'Passado regular',
          '“Cambió” é “mudou”',
          'Os verbos regulares em -ar fazem o passado de él e ella em -ó, sempre com acento.',
          'El tiempo cambió. (O tempo mudou.)',
          'Ella habló poco. (Ela falou pouco.)',
        ],
      ),
    ),
    pairs(
      't2',
      { symbol: '🗺️', won: { dialog: 'Você encontrou todos os 8 pares históricos! ¡Muy bien!' } },
      {
        latín: 'fala de Roma',
        ojalá: 'tomara',
        almohada: 'travesseiro',
        alcalde: 'prefeito',
        Nebrija: 'gramática',
        maíz: 'milho',
        siglo: 'século',
        reina: 'rainha',
      },
    ),
    statements(
      't2',
      [
        'O espanhol descende diretamente do árabe.',
        false,
        'Descende do latim vulgar. O árabe emprestou milhares de palavras.',
      ],
      [
        'A primeira gramática do espanhol saiu em 1492.',
        true,
        'Foi a primeira gramática impressa de uma língua românica.',
      ],
      [
        '*Tomate*, *cacao* e *aguacate* são palavras árabes.',
        false,
        'As três vêm do náuatle, a língua dos astecas.',
      ],
      [
        'O quéchua e o aimará marcam o espanhol dos vizinhos do Acre.',
        true,
        '*Wawa* e *cancha* são exemplos.',
      ],
      [
        'As Filipinas ficaram fora do império espanhol.',
        false,
        'Foram colônia por mais de três séculos.',
      ],
      [
        'A Reconquista terminou com a tomada de Granada.',
        true,
        'Isso aconteceu em janeiro de 1492.',
      ],
    ),
    order('t2', {
      title: '⏳ Ponha a história em ordem',
      instruction: 'O fato mais antigo fica no alto.',
      words: {
        right: '🏆 Perfeito! Você conhece a história do espanhol!',
        wrong:
          'Você acertou {correct} de {total} eventos. As posições em vermelho precisam ser ajustadas.',
      },
      items: [
        'Os romanos levam o latim à península.',
        'Os visigodos formam um reino.',
        'Exércitos muçulmanos chegam à península.',
        'Nebrija publica sua gramática.',
        'Nasce a Real Academia Espanhola.',
        'As colônias americanas viram países.',
      ],
    }),
  ],
  reminder: 'Use suas próprias palavras na resposta!',
  questions: [
    {
      ask: 'Como uma língua muda com o tempo? Use a história do espanhol.',
      hint: 'Volte ao desenho do barranco. Para cada camada, diga quem chegou e o que deixou.',
    },
    {
      ask: 'A gramática de Nebrija e a viagem de Colombo são do mesmo ano. Para que uma gramática serve a quem quer espalhar uma língua?',
      hint: 'Tente ensinar um jogo sem ter as regras escritas. E se os jogadores estiverem do outro lado do oceano?',
    },
    {
      ask: 'Uma língua pode influenciar outra sem tomar o lugar dela? Dê exemplos.',
      hint: 'Procure palavras inglesas e indígenas na sua própria fala. Compare com o que o árabe fez no espanhol.',
    },
    {
      ask: 'O que um jovem do Acre pode ganhar por viver perto da Bolívia e do Peru?',
      hint: 'Organize em três parágrafos curtos: comércio, estudo e viagens.',
    },
    {
      ask: 'Muitas línguas indígenas sumiram, mas algumas palavras delas vivem no espanhol. Dá para valorizar o idioma e reconhecer o mal da colonização?',
      hint: 'Escreva primeiro o que se perdeu, depois o que resistiu. Só então dê a sua opinião.',
    },
    {
      ask: 'Como a música, os jogos e os vídeos espalham o espanhol hoje?',
      hint: 'Conte um caso seu ou de um colega. O que há de diferente entre esse caminho e o das caravelas?',
    },
    {
      ask: 'Qual é a diferença entre uma língua imposta e uma língua adotada ao longo de gerações?',
      hint: 'Imagine uma avó obrigada a falar espanhol e a bisneta que compõe canções nele. O que cada uma sente?',
    },
  ],
  curiosities: [
    'Canoa foi uma das primeiras palavras americanas a entrar no espanhol: já aparece no diário de Colombo.',
  ],
  quiz: {
    id: 'quizT2',
    key: 'CEADBBCADE',
    questions: [
      {
        q: 'O espanhol nasceu da língua trazida pelos romanos. Mas uma avó do norte da Espanha ainda fala outra, que já estava ali antes deles. Qual?',
        right: ['Basco', 'Foi a única língua da península que sobreviveu à chegada de Roma.'],
        wrong: [
          ['Latim vulgar', 'Essa é a dos soldados romanos, mãe do espanhol.'],
          ['Latim clássico', 'Era a língua dos livros de Roma.'],
          ['Árabe', 'Chegou em 711, bem depois.'],
          ['Germânico', 'Veio com os visigodos, no século V.'],
        ],
      },
      {
        q: 'Uma notícia diz: “El alcalde visitó la escuela”. A herança árabe dessa frase pertence a que área da vida?',
        right: ['Governo', '“Alcalde” é o prefeito.'],
        wrong: [
          ['Lavoura', 'Dessa área é “acequia”, o canal de irrigação.'],
          ['Ciência', 'Um exemplo seria “álgebra”; “escuela” vem do latim.'],
          ['Cozinha', 'Nela os árabes deixaram “aceite” e “azúcar”.'],
          ['Moradia', 'Da casa são “almohada” e “alfombra”.'],
        ],
      },
      {
        q: 'Num texto espanhol de 1450 não aparece a palavra “huracán”; cem anos depois, ela já está nos livros. Que fato abriu caminho para essa novidade?',
        right: [
          'A viagem de Colombo',
          'Depois dela, os espanhóis aprenderam palavras com os povos da América.',
        ],
        wrong: [
          ['A expulsão dos judeus', 'Ela levou o idioma para fora, sem trazer essa palavra.'],
          ['A gramática de Nebrija', 'O livro fixou as regras da língua que já se falava.'],
          ['A tomada de Granada', 'Encerrou a Reconquista, e “huracán” não é palavra árabe.'],
          ['A criação da Academia', 'Aconteceu só em 1713, tarde demais para o caso.'],
        ],
      },
      {
        text: [
          'Hoy comí una fruta que no existe en Castilla. Por fuera es dura y tiene escamas; por dentro es dulce y amarilla. La mujer que la vendía me dijo su nombre dos veces, y dos veces lo olvidé. El capitán quiere llamarla «Isabela», como nuestra reina. Yo miré las escamas, pensé en los pinos de mi tierra y escribí: «piña».',
          source('Diário de um marinheiro do século XVI, inventado para este livro.'),
        ],
        q: 'Na América, os espanhóis viram frutas e bichos que não tinham nome em sua língua. Como esse marinheiro dá nome à fruta?',
        right: [
          'Aproveita o nome de algo parecido',
          '“Piña” já era a pinha, o fruto duro do pinheiro. O abacaxi ficou com o nome dela.',
        ],
        wrong: [
          [
            'Adota a palavra do povo dali',
            'Foi assim com “tomate”, “papa” e “canoa”. Ele, porém, esqueceu o que a mulher lhe disse.',
          ],
          [
            'Homenageia uma pessoa famosa',
            'Essa era a ideia do capitão, e não foi a que ele escreveu.',
          ],
          ['Imita um som que ouviu', 'Ele ouviu o nome duas vezes, mas não guardou nenhum som.'],
          ['Junta duas palavras espanholas', 'O nome tem uma palavra só, e ela já existia.'],
        ],
      },
      {
        q: 'Em La Paz, uma mãe diz em espanhol: “La wawa está durmiendo”. De onde veio o nome que ela dá ao bebê?',
        right: ['Dos povos dos Andes', '“Wawa” existe em quéchua e em aimará.'],
        wrong: [
          ['Dos povos do Caribe', 'Os taínos deram “canoa” e “hamaca”.'],
          ['Dos povos do México', 'Do náuatle vêm “chile” e “aguacate”.'],
          ['Dos povos da África', 'Eles marcaram a América, mas não com essa palavra.'],
          ['Dos povos do Paraguai', 'Ali a língua indígena é o guarani.'],
        ],
      },
      {
        text: [
          'Mañana es la fiesta del barrio. Mi hermana llega en el autobús de las nueve, y el pan ya está en el horno. Sigue lloviendo, pero la plaza tiene techo. Puse la silla de mi abuela cerca de los músicos. Ella tose desde el lunes y no sale de la cama. ¡Ojalá pueda bailar con nosotros!',
          source('Mensagem escrita para este livro.'),
        ],
        q: '“Ojalá” veio do árabe e hoje anuncia um desejo. O que deseja quem escreve a mensagem?',
        right: [
          'Que a avó fique boa',
          'Ela tosse e está de cama; para dançar amanhã, precisa melhorar.',
        ],
        wrong: [
          ['Que a chuva pare', 'Continua chovendo, mas a praça é coberta.'],
          ['Que a irmã chegue', 'O ônibus dela tem hora certa, e ninguém parece preocupado.'],
          ['Que o pão não falte', 'Ele já está no forno.'],
          ['Que a música seja boa', 'Os músicos só dizem onde ficou a cadeira.'],
        ],
      },
      {
        q: 'Um aluno de 1500 estuda as regras do castelhano para depois entender melhor os livros dos romanos. Que objetivo de Nebrija ele realiza?',
        right: [
          'Preparar para outro idioma',
          'Nebrija achava que a gramática da língua materna facilitava o latim.',
        ],
        wrong: [
          [
            'Ensinar povos conquistados',
            'Era um objetivo, mas pensado para quem não falava castelhano.',
          ],
          [
            'Proteger a língua das mudanças',
            'Fixar as regras importava ao autor; o aluno quer outra coisa.',
          ],
          ['Reunir o vocabulário do reino', 'Isso é trabalho de dicionário.'],
          ['Dar prestígio à fala da corte', 'O caso trata de estudo, e não de fama.'],
        ],
      },
      {
        text: [
          'Señores: ya no tenemos rey español. ¿Por qué guardar su lengua? Unos dicen que ayuda a vender, y es verdad. Otros, que las leyes ya están escritas. Yo no pienso en barcos ni en papeles. En español me cantaba mi madre. En español están las cartas de mi abuelo y los nombres de nuestros muertos. Eso no lo devuelvo a Madrid.',
          source('Discurso de um deputado criollo de 1825, inventado para este livro.'),
        ],
        q: 'Depois das independências, os criollos mantiveram o espanhol como língua do país. Para esse deputado, ele deve ficar porque',
        right: [
          'guarda a memória das famílias',
          'Canções, cartas, nomes: são as lembranças da família dele. Nas casas indígenas, a maioria, a memória falava outras línguas.',
        ],
        wrong: [
          [
            'facilita a venda dos produtos',
            'Ele concorda com isso, mas avisa que não pensa em barcos.',
          ],
          ['já está nas leis do país', 'É o argumento de outros, e ele o deixa de lado.'],
          ['une povos de línguas diferentes', 'O discurso nem lembra que havia outras línguas.'],
          [
            'mantém a amizade com a Espanha',
            'Ele não quer devolver nada a Madri, nem pede sua amizade.',
          ],
        ],
      },
      {
        q: 'Uma menina conta: “No meu país quase todos sabem espanhol, mas minha mãe cresceu falando galego, e meu pai, catalão”. De onde ela é?',
        right: ['Da Espanha', 'O castelhano convive ali com outras línguas da península.'],
        wrong: [
          ['Das Filipinas', 'Lá se fala tagalo, e pouca gente sabe espanhol.'],
          ['Da Guiné Equatorial', 'As línguas de casa seriam o fang ou o bubi.'],
          ['Do Paraguai', 'O companheiro do espanhol ali é o guarani.'],
          ['Da Bolívia', 'Ela citaria o quéchua ou o aimará.'],
        ],
      },
      {
        text: [
          'En la escuela de mi abuelo castigaban a quien hablaba quechua. Yo lo hablo con mis hijos, y con el mundo hablo español. En español leí mi primer libro, aprendí a curar y conocí a mi mejor amiga, que es de Honduras. Una lengua puede entrar en casa por la fuerza y, cien años después, ser una visita querida. A esta le sirvo el café en la taza más bonita.',
          source('Depoimento de uma médica peruana, inventado para este livro.'),
        ],
        q: 'O espanhol foi imposto ao povo da autora. O que ela mostra sentir hoje por essa língua?',
        right: [
          'Gratidão pelo que lhe trouxe',
          'Livro, profissão e amiga vieram com o espanhol, e ela o recebe com a melhor xícara. O castigo do avô não foi esquecido: abre o texto.',
        ],
        wrong: [
          ['Tristeza pelo que apagou', 'O quéchua foi castigado, mas em sua casa não se apagou.'],
          [
            'Orgulho de tê-la mudado',
            'Muitos povos mudaram o espanhol. Ela conta o que recebeu dele.',
          ],
          ['Vontade de abandoná-la', 'Ela fala espanhol “con el mundo” e não pensa em parar.'],
          [
            'Indiferença de quem só a usa',
            'Ninguém serve café na xícara mais bonita a quem não importa.',
          ],
        ],
      },
    ],
  },
});
