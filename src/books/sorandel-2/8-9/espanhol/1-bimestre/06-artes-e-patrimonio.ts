/*
 * Builds the content of one lesson topic, 't6', on Hispanic art, music and heritage, written in
 * Portuguese for learners of Spanish, and exports it as the module's default. There is no control
 * flow: the nested helper calls run once, when the module loads, and their results become the
 * argument of `topic`. Two small local builders give the song and dance entries a uniform shape
 * before they go into their pickers. The exercises and the quiz draw on facts stated in the
 * readings and cards, so a corrected date, name or definition usually has to be changed in several
 * places. Inside strings, `[[palabra|Glosa.]]` ties a Spanish word to its Portuguese gloss.
 */
import {
  callout,
  cards,
  figure,
  glossary,
  heading,
  list,
  picker,
  source,
  table,
  topic,
} from '#book/write.ts';
import { pairs, sentence, statements } from '../course.ts';
import { lab } from './labs.ts';
import { guessing } from './panels.ts';

/**
 * Artist and genre are used twice: joined by a middle dot in `preview`, then as labelled lines in
 * the list that opens `text`, with the story after it. For 'La Bamba' the preview becomes "Ritchie
 * Valens · Folk mexicano". All five parameters are plain strings, so swapping two of them still
 * compiles and just puts the artist under "Gênero"; keep the order emoji, title, artist, genre,
 * story. The object has no field for the year, which is why each story passed in below opens with
 * its date, as in "1958." or "Por volta de 1940.".
 */
const song = (emoji: string, title: string, artist: string, genre: string, story: string) => ({
  emoji,
  title,
  preview: `${artist} · ${genre}`,
  text: [list(`**Artista:** ${artist}`, `**Gênero:** ${genre}`), story],
});
/**
 * Produces the same four fields as `song`, so both kinds of entry fit a picker, but `text` is
 * three paragraphs: origin, movement, curiosity. `country` is printed as given in both `preview`
 * and the first paragraph, so the caller puts the flag in the string, as in '🇵🇪 Peru'. `oddity`
 * lands right after "Curiosidade:" and therefore starts in lower case, while `how` stands alone as
 * a full sentence with a capital. As all five arguments are strings, a wrong order is not caught
 * by the type checker.
 */
const dance = (emoji: string, title: string, country: string, how: string, oddity: string) => ({
  emoji,
  title,
  preview: country,
  text: [`**País de origem:** ${country}`, how, `💡 **Curiosidade:** ${oddity}`],
});

/**
 * The id 't6' is repeated by hand in `lab`, `pairs`, `statements` and `guessing`, and in 'quizT6',
 * so change them together. In `guessing`, `answer` is a zero-based index into `options`: 3 picks
 * 'Cuarón 🇲🇽' for *Roma*, and reordering options means updating it. Each quiz question keeps
 * `right` apart from four `wrong` entries, every one paired with its explanation, giving five
 * choices. `key` holds ten letters from A to E, each used twice, for ten questions, so adding or
 * removing a question changes its length too. In `sentence`, the third string lists decoy words
 * absent from the translation above it.
 */
export default topic({
  id: 't6',
  title: 'Manifestações Artístico-Culturais',
  skills: ['c7', 'c1'],
  reading: [
    'Num pátio do sul da Espanha, alguém bate [[palmas|Palmas. Marcam o ritmo.]]. Entra o som do violão, o [[toque|No flamenco, a parte do violão.]]; depois a voz, o [[cante|No flamenco, o canto.]]; por fim o corpo, o [[baile|Dança.]]. Quem assiste grita “¡olé!”, e esse incentivo é o [[jaleo|Os gritos que animam os artistas.]]. Por juntar tudo isso, o **flamenco** é chamado de arte total.',
    'Como ele, quase toda música hispânica nasceu de misturas, e entre gente pobre: o tango nos cortiços do rio da Prata, a cúmbia no litoral da Colômbia, o *son* em Cuba. Nos anos 1990, velhos músicos cubanos, quase esquecidos, ficaram famosos com o disco *Buena Vista Social Club*. O talento já existia; o que faltava era um **mediador**, e foi um produtor americano que os levou ao mercado mundial.',
    heading('Jeitos de pintar'),
    table(
      ['Movimento', 'Como reconhecer', 'Quem'],
      ['**Cubismo**', 'Vários ângulos ao mesmo tempo', 'Picasso'],
      ['**Surrealismo**', 'Cenas de sonho', 'Dalí'],
      ['**Arte abstrata**', 'Sinais e cores, sem copiar as coisas', 'Miró, vindo do surrealismo'],
      ['**Muralismo**', 'História em paredes públicas', 'Rivera'],
      ['**Boterismo**', 'Figuras de grande volume', 'Botero'],
    ),
    figure('06-seis-bules.svg', {
      alt: 'Um bule em seis quadros. Como se vê: de lado, sobre a mesa. Cubismo: em pedaços, com a boca vista de cima e o bico visto de frente. Surrealismo: com pernas e uma porta, andando no deserto, entre peixes que voam. Arte abstrata: só linhas, manchas e cores. Muralismo: pintado num muro de tijolos, acima de uma fila de gente. Boterismo: redondo e enorme, com bico e tampa minúsculos.',
      caption: 'O mesmo bule, de seis jeitos. Cubra os nomes e tente reconhecer cada um.',
    }),
    callout(
      'Delante de un cuadro',
      '—¿Qué ven? —pregunta la guía del museo.',
      '—Una [[cafetera|Bule de café.]] [[rota|Quebrada.]] —dice un niño.',
      '—Yo veo tres —responde su hermana—: una de frente, una [[de lado|De lado.]] y una [[desde arriba|De cima.]].',
      '—Los dos miran bien. El pintor [[caminó|Andou.]] alrededor de la mesa y después lo pintó todo [[a la vez|Ao mesmo tempo.]].',
    ),
    source('Diálogo escrito para este livro.'),
    'De que movimento é o quadro? Aponte no diálogo as palavras que provam a sua resposta. Depois escolha outro bule do desenho e imagine, em espanhol, o que o menino diria dele.',
    'A arte também toma partido. Em *Guernica*, de 1937, Picasso **denunciou** o bombardeio de uma cidade. No México, Diego Rivera pintou nos prédios públicos para **ensinar** a história do país a quem não sabia ler nem entrava em museu.',
    'Frida Kahlo pintou a si mesma dezenas de vezes. Falou da dor física, depois de um acidente de ônibus; do amor difícil por Rivera; de política; do lugar da mulher; e do orgulho das raízes mexicanas, que vestia em trajes indígenas. Essa mistura de heranças indígenas, espanholas e africanas alimenta a arte do país até o cinema de hoje: Cuarón, Iñárritu e Del Toro ganharam, somados, cinco Oscars de direção entre 2014 e 2019.',
    heading('O que se guarda para todos'),
    'A UNESCO, órgão das Nações Unidas, faz listas de **patrimônio** da humanidade. O **material** é o que foi construído: uma cidade, uma muralha. O **imaterial** é o que as pessoas sabem fazer: uma dança, uma receita. Ele só dura se alguém o aprender.',
    heading('Aprender de ouvido'),
    'Numa série de Madri, o *z* de [[zapato|Sapato.]] e o *c* de [[cielo|Céu.]] (antes de *e* ou *i*) soam com a língua entre os dentes. Numa canção de Porto Rico, como em quase toda a América, soam como *s*.',
    'Assistir com áudio e legenda em espanhol ensina por três caminhos: o **som** dá a pronúncia, a **legenda** mostra a escrita e a **cena** sugere o sentido. **Repetir** o trecho fixa a frase, e **imitar** o ator treina a boca.',
    callout(
      'A mais ouvida',
      '[[Es la canción más escuchada del año|É a canção mais ouvida do ano.]]. Artigo, *más* e adjetivo destacam um dentro do grupo: é o **superlativo relativo**. O artigo concorda com o substantivo: *el, la, los, las*.',
    ),
  ],
  parts: [
    {
      title: '🎵 Música e dança',
      reading: [
        picker('generos', {
          title: 'Seis ritmos',
          items: [
            {
              emoji: '🎸',
              title: 'Flamenco',
              label: '📍 Espanha · Séc. XVIII',
              text: [
                'Formou-se na Andaluzia, com forte presença do povo cigano e ecos da música árabe. Canta a dor e a festa com a mesma força.',
                '🎤 Paco de Lucía · Camarón de la Isla · Carmen Amaya',
              ],
            },
            {
              emoji: '💃',
              title: 'Tango',
              label: '📍 Argentina/Uruguai · Séc. XIX',
              text: [
                'Imigrantes europeus e descendentes de africanos o criaram nos bairros pobres de Buenos Aires e Montevidéu. Sua voz clássica é a de Gardel.',
                '🎤 Carlos Gardel · Astor Piazzolla · Tita Merello',
              ],
            },
            {
              emoji: '🥁',
              title: 'Cumbia',
              label: '📍 Colômbia · Época colonial',
              text: [
                'Reúne tambores africanos, flautas indígenas e versos em espanhol. Cada país fez a sua, inclusive a Amazônia peruana.',
                '🎤 Totó la Momposina · Los Mirlos · Los Ángeles Azules',
              ],
            },
            {
              emoji: '🎵',
              title: 'Salsa',
              label: '📍 Cuba/EUA · Séc. XX',
              text: [
                'Latinos de Nova York a temperaram nos anos 1960 e 1970, a partir do *son* e do mambo. Cali, na Colômbia, se diz sua capital.',
                '🎤 Celia Cruz · Héctor Lavoe · Rubén Blades',
              ],
            },
            {
              emoji: '🎤',
              title: 'Reggaetón',
              label: '📍 Porto Rico · Anos 1990',
              text: [
                'Saiu das ruas de San Juan e conquistou Medellín. Bad Bunny foi o artista mais ouvido do Spotify em 2020, 2021 e 2022.',
                '🎤 Daddy Yankee · Bad Bunny · Karol G · J Balvin',
              ],
            },
            {
              emoji: '🎻',
              title: 'Son Cubano',
              label: '📍 Cuba · Séc. XIX',
              text: [
                'Casou a percussão africana com as cordas espanholas. É o avô da salsa.',
                '🎤 Compay Segundo · Ibrahim Ferrer · Omara Portuondo',
              ],
            },
          ],
        }),
        picker('cancoes', {
          title: 'Canções que rodaram o mundo',
          items: [
            song(
              '🎸',
              'La Bamba',
              'Ritchie Valens',
              'Folk mexicano',
              '1958. Um rapaz de 17 anos transformou em rock uma cantiga de Veracruz e abriu as rádios americanas ao espanhol.',
            ),
            song(
              '💃',
              'Macarena',
              'Los del Río',
              'Pop español',
              '1993. A coreografia ficou tão famosa quanto a música. Pergunte a um adulto: ele sabe.',
            ),
            song(
              '🎤',
              'Despacito',
              'Luis Fonsi e Daddy Yankee',
              'Reggaetón',
              '2017. Foi por anos o vídeo mais visto da internet. O título quer dizer “devagarinho”.',
            ),
            song(
              '🎵',
              'Bailando',
              'Enrique Iglesias, Descemer Bueno e Gente de Zona',
              'Pop latino',
              '2014. A parceria de um espanhol com cubanos liderou por 41 semanas a parada latina dos Estados Unidos.',
            ),
            song(
              '🎹',
              'El cóndor pasa',
              'Daniel Alomía Robles',
              'Música andina',
              '1913. Composta para uma peça de teatro peruana, correu o mundo em 1970 com a dupla Simon e Garfunkel.',
            ),
            song(
              '🎻',
              'Bésame mucho',
              'Consuelo Velázquez',
              'Bolero mexicano',
              'Por volta de 1940. Escrita por uma jovem pianista, é uma das canções em espanhol mais regravadas.',
            ),
          ],
        }),
        picker('dancas', {
          title: 'Danças',
          items: [
            dance(
              '💃',
              'Flamenco',
              '🇪🇸 Espanha (Andaluzia)',
              'Os pés viram percussão, e os braços desenham no ar.',
              'a cantora Rosalía estudou flamenco antes de misturá-lo ao pop.',
            ),
            dance(
              '🕺',
              'Tango',
              '🇦🇷🇺🇾 Argentina/Uruguai',
              'O par caminha abraçado e improvisa cada passo.',
              'no baile, convida-se para dançar só com o olhar e um aceno de cabeça.',
            ),
            dance(
              '💃',
              'Cumbia',
              '🇨🇴 Colômbia',
              'Ela roda a saia larga; ele a corteja com o chapéu.',
              'na forma tradicional, a dançarina leva velas acesas.',
            ),
            dance(
              '🎭',
              'Marinera',
              '🇵🇪 Peru',
              'Um galanteio elegante, de lenço na mão.',
              'seu concurso mais famoso nasceu em Trujillo, no norte do país.',
            ),
            dance(
              '🥁',
              'Salsa',
              '🇨🇺🇵🇷 Cuba/Porto Rico',
              'Giros rápidos, ao som de metais e tambores.',
              'em Cali há escolas de salsa para crianças pequenas.',
            ),
            dance(
              '🎵',
              'Zapateado Mexicano',
              '🇲🇽 México',
              'O salto bate no tablado, de um jeito em cada região.',
              'no *jarabe tapatío*, símbolo nacional, dança-se em volta de um chapéu.',
            ),
          ],
        }),
      ],
    },
    {
      title: '🎨 Telas',
      reading: [
        heading('Quem faz cinema'),
        cards(
          {
            icon: '🎬',
            title: 'Alfonso Cuarón',
            label: '🇲🇽 México · 🏆 *Gravidade* (2013), *Roma* (2018)',
            text: 'Tem dois Oscars de direção. *Roma*, em preto e branco, é falado em espanhol e em mixteco, uma língua indígena.',
          },
          {
            icon: '🎬',
            title: 'Guillermo del Toro',
            label: '🇲🇽 México · 🏆 *O labirinto do fauno* (2006), *A forma da água* (2017)',
            text: 'Seus monstros costumam ser mais bondosos que os homens. O segundo filme levou quatro Oscars.',
          },
          {
            icon: '🎬',
            title: 'Alejandro G. Iñárritu',
            label: '🇲🇽 México · 🏆 *Birdman* (2014), *O regresso* (2015)',
            text: 'Venceu como diretor dois anos seguidos. Com os dois de cima, forma “os três amigos”.',
          },
          {
            icon: '🎬',
            title: 'Pedro Almodóvar',
            label: '🇪🇸 Espanha · 🏆 *Tudo sobre minha mãe* (1999), *Volver* (2006)',
            text: 'Cores fortes e grandes personagens femininas. O primeiro ganhou o Oscar de filme estrangeiro.',
          },
          {
            icon: '🎬',
            title: 'Lucrecia Martel',
            label: '🇦🇷 Argentina · 🏆 *O pântano* (2001), *Zama* (2017)',
            text: 'Mostra, muitas vezes pelo som, as tensões entre ricos e pobres, homens e mulheres.',
          },
          {
            icon: '🎬',
            title: 'Luis Buñuel',
            label: '🇪🇸 Espanha / 🇲🇽 México · 🏆 *Um cão andaluz* (1929), *Os esquecidos* (1950)',
            text: 'Levou o surrealismo ao cinema e fez boa parte da obra no México.',
          },
        ),
        heading('Séries que exportaram sotaques'),
        'Estas seis são para maiores de 16 ou 18 anos, e estão aqui só como informação. Para treinar, procure desenhos e séries indicados para a sua idade.',
        '💡 Dica: assista com áudio em espanhol e legendas em espanhol para aprender o idioma enquanto se entretém!',
        cards(
          {
            icon: '💰',
            title: 'La casa de papel',
            label: '🇪🇸 Espanha',
            text: 'Um assalto à Casa da Moeda. Feita para a TV espanhola, virou sucesso mundial pela internet.',
          },
          {
            icon: '🦅',
            title: 'Narcos',
            label: '🇨🇴🇺🇸 Colômbia/EUA',
            text: 'Produção americana sobre a violência do tráfico, falada em inglês e em espanhol.',
          },
          {
            icon: '👩',
            title: 'Club de Cuervos',
            label: '🇲🇽 México',
            text: 'Comédia em que dois irmãos disputam o comando de um time de futebol.',
          },
          {
            icon: '🔪',
            title: 'El marginal',
            label: '🇦🇷 Argentina',
            text: 'Drama de prisão, cheio de gírias de Buenos Aires.',
          },
          {
            icon: '🧟',
            title: '30 monedas',
            label: '🇪🇸 Espanha',
            text: 'Terror numa aldeia, do diretor Álex de la Iglesia.',
          },
          {
            icon: '🎭',
            title: 'Luis Miguel',
            label: '🇲🇽 México',
            text: 'Lançada em 2018, conta a vida de um ídolo da música mexicana.',
          },
        ),
        heading('Quem pinta'),
        cards(
          {
            icon: '🎨',
            title: 'Pablo Picasso',
            label: '🇪🇸 Espanha · Cubismo',
            text: 'Criou o cubismo com o francês Braque. *Guernica*, em preto, branco e cinza, tem quase oito metros de largura.',
          },
          {
            icon: '🌸',
            title: 'Frida Kahlo',
            label: '🇲🇽 México · Autorretrato e arte política',
            text: 'Começou a pintar na cama, com um espelho. Chamavam-na de surrealista, mas ela dizia pintar a própria realidade.',
          },
          {
            icon: '🏛️',
            title: 'Diego Rivera',
            label: '🇲🇽 México · Muralismo mexicano',
            text: 'Cobriu a escadaria do Palácio Nacional com séculos de história. Foi casado com Frida.',
          },
          {
            icon: '🌙',
            title: 'Salvador Dalí',
            label: '🇪🇸 Espanha (Catalunha) · Surrealismo',
            text: 'Em *A persistência da memória*, de 1931, relógios derretem como queijo.',
          },
          {
            icon: '⭐',
            title: 'Joan Miró',
            label: '🇪🇸 Espanha (Catalunha) · Surrealismo / Arte abstrata',
            text: 'Estrelas, linhas e manchas de cores vivas, que inspiraram cartazes e logotipos.',
          },
          {
            icon: '🖼️',
            title: 'Fernando Botero',
            label: '🇨🇴 Colômbia · Boterismo',
            text: 'Dava volume a tudo, de generais a laranjas, com humor e crítica. Morreu em 2023.',
          },
        ),
        heading('Patrimônios da humanidade'),
        cards(
          {
            icon: '💃',
            title: 'Flamenco',
            label: 'Patrimônio Imaterial · UNESCO 2010',
            text: 'Andaluzia, Espanha. Passa de pais para filhos.',
          },
          {
            icon: '🕺',
            title: 'Tango',
            label: 'Patrimônio Imaterial · UNESCO 2009',
            text: 'Argentina e Uruguai pediram o título juntos.',
          },
          {
            icon: '🎭',
            title: 'Carnaval de Oruro',
            label: 'Patrimônio Imaterial · UNESCO 2001',
            text: 'Bolívia. Dança e fé no altiplano.',
          },
          {
            icon: '🍽️',
            title: 'Gastronomia mexicana',
            label: 'Patrimônio Imaterial · UNESCO 2010',
            text: 'México. O exemplo foi a cozinha das comunidades de Michoacán.',
          },
          {
            icon: '🏛️',
            title: 'Machu Picchu',
            label: 'Patrimônio Material · UNESCO 1983',
            text: 'Peru. Pedras encaixadas sem cimento.',
          },
          {
            icon: '🌆',
            title: 'Centro histórico de Cartagena',
            label: 'Patrimônio Material · UNESCO 1984',
            text: 'Colômbia. Um porto colonial cercado de muralhas.',
          },
          {
            icon: '🌉',
            title: 'Cidade de Toledo',
            label: 'Patrimônio Material · UNESCO 1986',
            text: 'Espanha. Guarda igrejas e antigas mesquitas e sinagogas.',
          },
          {
            icon: '🎶',
            title: 'Mariachi',
            label: 'Patrimônio Imaterial · UNESCO 2011',
            text: 'México. Violinos, trompetes e canto, típicos de Jalisco.',
          },
        ),
        'A UNESCO reconhece esses bens como parte do patrimônio de toda a humanidade — não apenas do país que os originou.',
        heading('Glossário'),
        glossary({
          'patrimonio cultural': 'Patrimônio cultural. O que um povo herda e quer passar adiante.',
          'arte callejero': 'Arte de rua. Vem de *calle*, rua.',
          cubismo: 'Cubismo. Desmonta a figura em formas geométricas.',
          muralismo: 'Muralismo. Floresceu depois da Revolução Mexicana.',
          flamenco: 'Flamenco. A mesma palavra dá nome ao flamingo.',
          reggaetón: 'Reggaeton. Também se escreve *reguetón*.',
          surrealismo: 'Surrealismo. Busca imagens nos sonhos.',
          milonga: 'Baile de tango. É também um ritmo, mais ligeiro.',
        }),
      ],
    },
  ],
  activities: [
    lab(
      't6',
      sentence(
        'El flamenco combina la guitarra con el baile.',
        'O flamenco combina o violão com a dança.',
        'combinam, violino, sem, ele',
        [
          'Verbos em -AR',
          '“Combina”, no presente',
          'Combino, combinas, combina, combinamos, combináis, combinan. Atenção: “guitarra” é o violão.',
          'Ella baila bien. (Ela dança bem.)',
          'Tocamos la guitarra. (Tocamos violão.)',
        ],
      ),
      sentence(
        'Frida Kahlo pintó muchos autorretratos llenos de color.',
        'Frida Kahlo pintou muitos autorretratos cheios de cor.',
        'pinto, calor, lenços, muito',
        [
          'Passado',
          '“Pintó” é “pintou”',
          'Sem o acento, “pinto” quer dizer eu pinto.',
          'Rivera pintó murales. (Rivera pintou murais.)',
          'Yo pinto flores. (Eu pinto flores.)',
        ],
      ),
      sentence(
        'El tango nació en los barrios pobres de Buenos Aires.',
        'O tango nasceu nos bairros pobres de Buenos Aires.',
        'nação, barros, nasce, ricos',
        [
          'Passado em -IÓ',
          '“Nació” é “nasceu”',
          'Os verbos regulares em -er e -ir fazem esse passado em -ió.',
          'Nació en Lima. (Nasceu em Lima.)',
          'Comió temprano. (Comeu cedo.)',
        ],
      ),
      sentence(
        'La música latina es la más escuchada de mi barrio.',
        'A música latina é a mais ouvida do meu bairro.',
        'mas, ouvido, menos, minha',
        [
          'Superlativo relativo',
          '“La más” é “a mais”',
          'O grupo da comparação vem depois de “de”.',
          'Es el más alto de la clase. (É o mais alto da turma.)',
          'Son las más nuevas. (São as mais novas.)',
        ],
      ),
      sentence(
        'Alfonso Cuarón ganó el premio al mejor director.',
        'Alfonso Cuarón ganhou o prêmio de melhor diretor.',
        'ganha, maior, mulher, direito',
        [
          'GANAR',
          'O passado inteiro',
          'Gané, ganaste, ganó, ganamos, ganasteis, ganaron.',
          'Ganamos el partido. (Ganhamos a partida.)',
          'Ganaron un viaje. (Ganharam uma viagem.)',
        ],
      ),
      sentence(
        'El patrimonio hispánico es reconocido por muchos países.',
        'O patrimônio hispânico é reconhecido por muitos países.',
        'reconhecida, são, muito, pais',
        [
          'Voz passiva',
          'Tudo concorda',
          'Se o sujeito vai para o plural, “ser” e o particípio vão junto.',
          'La obra es admirada. (A obra é admirada.)',
          'Las obras son admiradas. (As obras são admiradas.)',
        ],
      ),
    ),
    pairs(
      't6',
      { symbol: '🎨', won: { dialog: 'Você encontrou todos os pares artísticos! ¡Muy bien!' } },
      {
        guitarra: 'violão',
        baile: 'dança',
        canción: 'canção',
        película: 'filme',
        cuadro: 'quadro',
        pared: 'parede',
        sueño: 'sonho',
        escenario: 'palco',
      },
    ),
    statements(
      't6',
      [
        'Picasso foi o argentino que fundou o surrealismo.',
        false,
        'Era espanhol, e foi um dos criadores do cubismo.',
      ],
      [
        'O tango é patrimônio de dois países ao mesmo tempo.',
        true,
        'Argentina e Uruguai dividem o título desde 2009.',
      ],
      [
        'Um cantor de Porto Rico foi o mais ouvido do Spotify três anos seguidos.',
        true,
        'Bad Bunny liderou de 2020 a 2022.',
      ],
      [
        'Frida Kahlo, pintora espanhola, evitava temas políticos.',
        false,
        'Era mexicana, e sua obra mistura vida pessoal e política.',
      ],
      [
        'Três diretores mexicanos já ganharam o Oscar de direção.',
        true,
        'São Cuarón, Iñárritu e Del Toro.',
      ],
      [
        '*La casa de papel* é uma série americana dublada em espanhol.',
        false,
        'Foi produzida na Espanha e só depois distribuída pelo mundo.',
      ],
    ),
    guessing('t6', 'Você conhece os grandes artistas hispânicos! ¡Muy bien!', {
      title: '🖌️ Quem criou?',
      words: { label: 'Obra {n}:' },
      items: [
        {
          text: '*Guernica* (1937), o horror de um bombardeio.',
          options: ['Picasso 🇪🇸', 'Dalí 🇪🇸', 'Miró 🇪🇸', 'Rivera 🇲🇽'],
          answer: 0,
        },
        {
          text: '*A persistência da memória* (1931), com relógios moles.',
          options: ['Miró 🇪🇸', 'Dalí 🇪🇸', 'Botero 🇨🇴', 'Picasso 🇪🇸'],
          answer: 1,
        },
        {
          text: 'Dezenas de autorretratos sobre dor e identidade.',
          options: ['Rivera 🇲🇽', 'Kahlo 🇲🇽', 'Martel 🇦🇷', 'Miró 🇪🇸'],
          answer: 1,
        },
        {
          text: 'Os murais da escadaria do Palácio Nacional.',
          options: ['Rivera 🇲🇽', 'Botero 🇨🇴', 'Kahlo 🇲🇽', 'Cuarón 🇲🇽'],
          answer: 0,
        },
        {
          text: 'Pessoas, bichos e frutas de enorme volume.',
          options: ['Dalí 🇪🇸', 'Picasso 🇪🇸', 'Botero 🇨🇴', 'Kahlo 🇲🇽'],
          answer: 2,
        },
        {
          text: '*Roma* (2018), um filme em preto e branco.',
          options: ['Del Toro 🇲🇽', 'Almodóvar 🇪🇸', 'Iñárritu 🇲🇽', 'Cuarón 🇲🇽'],
          answer: 3,
        },
      ],
    }),
  ],
  questions: [
    {
      ask: 'Por que a música em espanhol é tão ouvida no mundo?',
      hint: 'Dê uma razão ligada ao número de falantes, outra à mistura de ritmos e outra à tecnologia.',
    },
    {
      ask: 'Como Frida Kahlo foi parar em camisetas do mundo inteiro?',
      hint: 'Pense nos temas dela, na história de vida e no visual inconfundível. Quem usa a camiseta conhece os quadros?',
    },
    {
      ask: 'O tango saiu dos cortiços e virou patrimônio. Como algo desprezado se torna símbolo de um país?',
      hint: 'O samba e a capoeira fizeram o mesmo caminho. Quem os rejeitava, e o que mudou?',
    },
    {
      ask: 'O que os prêmios dos três diretores mexicanos dizem sobre o cinema de hoje?',
      hint: 'Vários desses filmes foram feitos em inglês, fora do México. Isso é abertura, dependência ou as duas coisas?',
    },
    {
      ask: 'Por que uma dança ou uma receita merece ser patrimônio, tanto quanto um monumento?',
      hint: 'Escolha algo que só os mais velhos da sua comunidade sabem fazer. O que acontece se ninguém aprender?',
    },
    {
      ask: 'Como as canções ensinam espanhol? Que palavras você já aprendeu assim?',
      hint: 'Repare em quantas vezes um refrão se repete. Se não lembrar nenhuma palavra, comece pelos títulos deste tópico.',
    },
    {
      ask: 'Que diferenças há entre o espanhol da Espanha e o da América?',
      hint: 'Separe sons, pronomes e palavras. As tabelas dos tópicos 1 e 4 ajudam.',
    },
  ],
  curiosities: [
    'O bandoneón, a sanfona do tango, foi inventado na Alemanha e chegou ao rio da Prata com os imigrantes.',
  ],
  quiz: {
    id: 'quizT6',
    key: 'CBDECABEDA',
    questions: [
      {
        q: 'O flamenco é uma arte total, de várias partes. Num ensaio há voz, dança, mãos batendo e gritos de “¡olé!”, mas o violonista faltou. O que ficou de fora?',
        right: ['Toque', 'Assim se chama a parte do violão.'],
        wrong: [
          ['Cante', 'A voz estava lá.'],
          ['Baile', 'Havia quem dançasse.'],
          ['Palmas', 'As mãos marcavam o ritmo.'],
          ['Jaleo', 'São os gritos de incentivo, que não faltaram.'],
        ],
      },
      {
        q: 'Depois de estudar três pintores espanhóis, um aluno fez um quadro só com linhas, pontos e manchas de cor, sem figura nenhuma. De que movimento ele se aproximou?',
        right: ['Arte abstrata', 'Ela não copia as coisas, como em muitas telas de Miró.'],
        wrong: [
          ['Cubismo', 'Picasso desmonta a figura, mas ela continua lá.'],
          ['Surrealismo de Dalí', 'Dalí pinta objetos reconhecíveis em cenas de sonho.'],
          ['Muralismo', 'Os murais contam histórias, cheias de gente.'],
          ['Boterismo', 'Botero precisa de figuras para lhes dar volume.'],
        ],
      },
      {
        q: 'Uma atriz de Madri, de La casa de papel, e um cantor de Porto Rico leem a mesma lista. Em qual palavra só ela põe a língua entre os dentes?',
        right: ['cena', 'Antes de e ou i, o c tem esse som em Madri.'],
        wrong: [
          ['casa', 'Antes de a, o c soa como k para os dois.'],
          ['sopa', 'O s não se faz entre os dentes.'],
          ['queso', 'O qu tem som de k em toda parte.'],
          ['chico', 'O ch soa como em tchau, e o co, como ko.'],
        ],
      },
      {
        text: [
          '*Autorretrato con lluvia.* Lápiz sobre papel. Hilda, 15 años. La autora lleva el vestido bordado de su abuela y tiene en la mano una carta rota. Detrás hay una calle con banderas. Pero miren la espalda: la dibujó como un árbol partido y atado con cuerdas. “Así me levanto cada mañana”, explica ella.',
          source('Ficha de exposição escrita para este livro.'),
        ],
        q: 'Frida Kahlo segue atual pelos temas que pôs em seus autorretratos. Qual deles domina o desenho desta estudante?',
        right: [
          'A dor que o corpo carrega',
          'As costas são um tronco partido e amarrado, e é assim que ela se levanta todo dia.',
        ],
        wrong: [
          [
            'O amor que também machuca',
            'A carta rasgada sugere isso, mas a ficha manda olhar para outro ponto.',
          ],
          ['A luta por uma causa política', 'As bandeiras ficam ao fundo, na rua.'],
          [
            'O orgulho das raízes do povo',
            'O vestido bordado da avó lembra os trajes de Frida. Aqui, ele é a roupa, e não o centro.',
          ],
          [
            'O lugar reservado às mulheres',
            'Frida também tratou disso; o desenho fala do peso de levantar-se.',
          ],
        ],
      },
      {
        text: [
          'El mural está en la pared del mercado y se ve desde el autobús. A la izquierda, las vendedoras de 1950 llegan en canoa. En el centro, sus nietas esperan, con baldes vacíos, delante de un grifo seco. A la derecha no hay figuras: solo la fecha de hoy y una pregunta en letras rojas: “¿Hasta cuándo?”.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'Os muralistas mexicanos levaram a história e a política para as paredes da rua, onde todos passam. O que os autores deste mural quiseram, sobretudo?',
        right: [
          'Denunciar um problema do bairro',
          'Baldes vazios, torneira seca e “até quando?”: o mural cobra a água que falta.',
        ],
        wrong: [
          [
            'Ensinar um fato da história local',
            'As canoas de 1950 contam o começo, e o mural segue até a data de hoje.',
          ],
          [
            'Homenagear trabalhadoras esquecidas',
            'As vendedoras estão lá, mas a pergunta em vermelho não é um elogio.',
          ],
          ['Defender uma tradição ameaçada', 'O que falta às netas é água, e não um costume.'],
          [
            'Convidar os vizinhos para uma festa',
            'Há data e letras grandes, como num cartaz, sem convite nenhum.',
          ],
        ],
      },
      {
        q: '“La música en español es la más escuchada de mi casa.” Troque o começo, sem mudar o resto da ideia: “Los boleros son ___ de mi casa”.',
        right: [
          'los más escuchados',
          'Artigo e particípio concordam com “boleros”, masculino plural.',
        ],
        wrong: [
          ['la más escuchada', 'Servia para “la música”.'],
          ['las más escuchadas', 'Combinaria com “las canciones”.'],
          ['el más escuchado', 'Valeria para um bolero só.'],
          ['las menos escuchadas', 'Além de estar no feminino, diz o contrário.'],
        ],
      },
      {
        text: [
          'En el pueblo, cuarenta niños ensayan la cumbia cada tarde. Don Basilio enseña a sus nietas a hacer tambores, y las vendedoras de dulces cantan más fuerte que nunca. La fiesta parece segura. Pero las faldas que giran en la plaza tienen treinta años. Las hizo doña Celestina, que ya no ve bien la aguja, y en su taller no entra nadie.',
          source('Reportagem escrita para este livro.'),
        ],
        q: 'Uma muralha é patrimônio material. Um saber é patrimônio imaterial, e só dura se alguém o aprende. Qual deles corre perigo neste povoado?',
        right: [
          'A costura das saias',
          'Dona Celestina já não enxerga a agulha, e ninguém aprende com ela.',
        ],
        wrong: [
          [
            'A dança da cúmbia',
            'Quarenta crianças a ensaiam. O que envelhece é a roupa com que dançam.',
          ],
          ['A feitura dos tambores', 'As netas de don Basilio estão aprendendo.'],
          ['O canto das vendedoras', 'Ele se ouve “más fuerte que nunca”.'],
          [
            'A receita dos doces',
            'As vendedoras continuam a vendê-los, e o texto não diz que falte quem os faça.',
          ],
        ],
      },
      {
        text: [
          'Este tambor suena como los que hicieron en Veracruz los africanos y sus hijos. El aro es de hierro, y el azul es el de los azulejos de Puebla: las dos cosas llegaron con los españoles. Sale a la calle el día de San Juan. Y quien lo toca pone las manos sobre un jaguar, el mismo que los mayas tallaban en la piedra.',
          source('Ficha de museu escrita para este livro.'),
        ],
        q: 'A arte do México funde heranças indígenas, espanholas e africanas. O que há de indígena neste tambor?',
        right: ['O animal que o enfeita', 'A onça-pintada já era esculpida pelos maias.'],
        wrong: [
          [
            'O som que ele produz',
            'Vem dos tambores de Veracruz, feitos por africanos e seus filhos.',
          ],
          ['O metal do seu aro', 'O ferro chegou com os espanhóis.'],
          ['A cor que o cobre', 'É o azul dos azulejos, uma arte trazida da Espanha.'],
          ['A festa em que sai', 'São João é um santo católico, herança da colonização.'],
        ],
      },
      {
        text: [
          'Desde hace treinta años, los cuatro músicos tocan los viernes en el café de Zenón. Sus nietos subieron un video, y lo vieron los primos. La radio del pueblo puso una canción a medianoche. Entonces una profesora francesa los grabó en la cocina y llamó a un festival de París. Hoy tienen disco, viajes y entrevistas. Tocan lo mismo que antes.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'Nos anos 1990, velhos músicos cubanos só ganharam o mundo com a ajuda de um mediador. Nesta notícia, quem faz esse papel?',
        right: [
          'A professora que os gravou',
          'Foi ela que os ligou ao festival. A música já era a mesma; faltava quem abrisse a porta.',
        ],
        wrong: [
          ['Os netos que fizeram o vídeo', 'Eles tentaram, mas o vídeo não saiu da família.'],
          [
            'O radialista que os tocou',
            'A canção foi ao ar à meia-noite, na rádio do próprio povoado.',
          ],
          [
            'O dono do café onde tocam',
            'Zenón lhes deu um palco por trinta anos, sempre para os vizinhos.',
          ],
          [
            'O jornalista que os entrevistou',
            'As entrevistas vieram quando eles já eram conhecidos.',
          ],
        ],
      },
      {
        q: 'Vendo uma série com áudio e legenda em espanhol, uma aluna ouve “ola” e descobre que a palavra tem um h no começo. O que lhe ensinou isso?',
        right: ['A legenda', 'Só a escrita mostra uma letra muda.'],
        wrong: [
          ['O áudio', 'O h não tem som.'],
          ['A cena', 'Ela sugere o sentido, sem soletrar.'],
          ['A repetição', 'Ouvir de novo não faria o h aparecer.'],
          ['A imitação', 'Imitar o ator treina a pronúncia.'],
        ],
      },
    ],
  },
});
