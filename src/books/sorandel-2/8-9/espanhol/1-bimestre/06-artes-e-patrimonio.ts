import { callout, glossary, heading, picker, table, topic } from '#book/write.ts';
import { lab, pairs, sentence, statements } from '../course.ts';
import { guessing, panel } from './panels.ts';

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
        panel('cancoes', 'Canções que rodaram o mundo', [
          [
            '🎸 La Bamba',
            'Ritchie Valens · Folk mexicano',
            '1958. Um rapaz de 17 anos transformou em rock uma cantiga de Veracruz e abriu as rádios americanas ao espanhol.',
          ],
          [
            '💃 Macarena',
            'Los del Río · Pop español',
            '1993. A coreografia ficou tão famosa quanto a música. Pergunte a um adulto: ele sabe.',
          ],
          [
            '🎤 Despacito',
            'Luis Fonsi e Daddy Yankee · Reggaetón',
            '2017. Foi por anos o vídeo mais visto da internet. O título quer dizer “devagarinho”.',
          ],
          [
            '🎵 Bailando',
            'Enrique Iglesias, Descemer Bueno e Gente de Zona · Pop latino',
            '2014. A parceria de um espanhol com cubanos liderou por 41 semanas a parada latina dos Estados Unidos.',
          ],
          [
            '🎹 El cóndor pasa',
            'Daniel Alomía Robles · Música andina',
            '1913. Composta para uma peça de teatro peruana, correu o mundo em 1970 com a dupla Simon e Garfunkel.',
          ],
          [
            '🎻 Bésame mucho',
            'Consuelo Velázquez · Bolero mexicano',
            'Por volta de 1940. Escrita por uma jovem pianista, é uma das canções em espanhol mais regravadas.',
          ],
        ]),
        panel('dancas', 'Danças', [
          [
            '💃 Flamenco',
            '🇪🇸 Espanha (Andaluzia)',
            'Os pés viram percussão, e os braços desenham no ar.',
            '💡 **Curiosidade:** a cantora Rosalía estudou flamenco antes de misturá-lo ao pop.',
          ],
          [
            '🕺 Tango',
            '🇦🇷🇺🇾 Argentina/Uruguai',
            'O par caminha abraçado e improvisa cada passo.',
            '💡 **Curiosidade:** no baile, convida-se para dançar só com o olhar e um aceno de cabeça.',
          ],
          [
            '💃 Cumbia',
            '🇨🇴 Colômbia',
            'Ela roda a saia larga; ele a corteja com o chapéu.',
            '💡 **Curiosidade:** na forma tradicional, a dançarina leva velas acesas.',
          ],
          [
            '🎭 Marinera',
            '🇵🇪 Peru',
            'Um galanteio elegante, de lenço na mão.',
            '💡 **Curiosidade:** seu concurso mais famoso nasceu em Trujillo, no norte do país.',
          ],
          [
            '🥁 Salsa',
            '🇨🇺🇵🇷 Cuba/Porto Rico',
            'Giros rápidos, ao som de metais e tambores.',
            '💡 **Curiosidade:** em Cali há escolas de salsa para crianças pequenas.',
          ],
          [
            '🎵 Zapateado Mexicano',
            '🇲🇽 México',
            'O salto bate no tablado, de um jeito em cada região.',
            '💡 **Curiosidade:** no *jarabe tapatío*, símbolo nacional, dança-se em volta de um chapéu.',
          ],
        ]),
      ],
    },
    {
      title: '🎨 Telas',
      reading: [
        panel('diretores', 'Quem faz cinema', [
          [
            '🎬 Alfonso Cuarón',
            '🇲🇽 México',
            '🏆 *Gravidade* (2013), *Roma* (2018)',
            'Tem dois Oscars de direção. *Roma*, em preto e branco, é falado em espanhol e em mixteco, uma língua indígena.',
          ],
          [
            '🎬 Guillermo del Toro',
            '🇲🇽 México',
            '🏆 *O labirinto do fauno* (2006), *A forma da água* (2017)',
            'Seus monstros costumam ser mais bondosos que os homens. O segundo filme levou quatro Oscars.',
          ],
          [
            '🎬 Alejandro G. Iñárritu',
            '🇲🇽 México',
            '🏆 *Birdman* (2014), *O regresso* (2015)',
            'Venceu como diretor dois anos seguidos. Com os dois de cima, forma “os três amigos”.',
          ],
          [
            '🎬 Pedro Almodóvar',
            '🇪🇸 Espanha',
            '🏆 *Tudo sobre minha mãe* (1999), *Volver* (2006)',
            'Cores fortes e grandes personagens femininas. O primeiro ganhou o Oscar de filme estrangeiro.',
          ],
          [
            '🎬 Lucrecia Martel',
            '🇦🇷 Argentina',
            '🏆 *O pântano* (2001), *Zama* (2017)',
            'Mostra, muitas vezes pelo som, as tensões entre ricos e pobres, homens e mulheres.',
          ],
          [
            '🎬 Luis Buñuel',
            '🇪🇸 Espanha / 🇲🇽 México',
            '🏆 *Um cão andaluz* (1929), *Os esquecidos* (1950)',
            'Levou o surrealismo ao cinema e fez boa parte da obra no México.',
          ],
        ]),
        panel(
          'series',
          'Séries que exportaram sotaques',
          [
            [
              '💰 La casa de papel',
              '🇪🇸 Espanha',
              'Um assalto à Casa da Moeda. Feita para a TV espanhola, virou sucesso mundial pela internet.',
            ],
            [
              '🦅 Narcos',
              '🇨🇴🇺🇸 Colômbia/EUA',
              'Produção americana sobre a violência do tráfico, falada em inglês e em espanhol.',
            ],
            [
              '👩 Club de Cuervos',
              '🇲🇽 México',
              'Comédia em que dois irmãos disputam o comando de um time de futebol.',
            ],
            ['🔪 El marginal', '🇦🇷 Argentina', 'Drama de prisão, cheio de gírias de Buenos Aires.'],
            ['🧟 30 monedas', '🇪🇸 Espanha', 'Terror numa aldeia, do diretor Álex de la Iglesia.'],
            [
              '🎭 Luis Miguel',
              '🇲🇽 México',
              'Lançada em 2018, conta a vida de um ídolo da música mexicana.',
            ],
          ],
          'Estas seis são para maiores de 16 ou 18 anos, e estão aqui só como informação. Para treinar, procure desenhos e séries indicados para a sua idade. 💡 Dica: assista com áudio em espanhol e legendas em espanhol para aprender o idioma enquanto se entretém!',
        ),
        panel('pintores', 'Quem pinta', [
          [
            '🎨 Pablo Picasso',
            '🇪🇸 Espanha · Cubismo',
            'Criou o cubismo com o francês Braque. *Guernica*, em preto, branco e cinza, tem quase oito metros de largura.',
          ],
          [
            '🌸 Frida Kahlo',
            '🇲🇽 México · Autorretrato e arte política',
            'Começou a pintar na cama, com um espelho. Chamavam-na de surrealista, mas ela dizia pintar a própria realidade.',
          ],
          [
            '🏛️ Diego Rivera',
            '🇲🇽 México · Muralismo mexicano',
            'Cobriu a escadaria do Palácio Nacional com séculos de história. Foi casado com Frida.',
          ],
          [
            '🌙 Salvador Dalí',
            '🇪🇸 Espanha (Catalunha) · Surrealismo',
            'Em *A persistência da memória*, de 1931, relógios derretem como queijo.',
          ],
          [
            '⭐ Joan Miró',
            '🇪🇸 Espanha (Catalunha) · Surrealismo / Arte abstrata',
            'Estrelas, linhas e manchas de cores vivas, que inspiraram cartazes e logotipos.',
          ],
          [
            '🖼️ Fernando Botero',
            '🇨🇴 Colômbia · Boterismo',
            'Dava volume a tudo, de generais a laranjas, com humor e crítica. Morreu em 2023.',
          ],
        ]),
        panel(
          'patrimonio',
          'Patrimônios da humanidade',
          [
            [
              '💃 Flamenco',
              'Patrimônio Imaterial · UNESCO 2010',
              'Andaluzia, Espanha. Passa de pais para filhos.',
            ],
            [
              '🕺 Tango',
              'Patrimônio Imaterial · UNESCO 2009',
              'Argentina e Uruguai pediram o título juntos.',
            ],
            [
              '🎭 Carnaval de Oruro',
              'Patrimônio Imaterial · UNESCO 2001',
              'Bolívia. Dança e fé no altiplano.',
            ],
            [
              '🍽️ Gastronomia mexicana',
              'Patrimônio Imaterial · UNESCO 2010',
              'México. O exemplo foi a cozinha das comunidades de Michoacán.',
            ],
            [
              '🏛️ Machu Picchu',
              'Patrimônio Material · UNESCO 1983',
              'Peru. Pedras encaixadas sem cimento.',
            ],
            [
              '🌆 Centro histórico de Cartagena',
              'Patrimônio Material · UNESCO 1984',
              'Colômbia. Um porto colonial cercado de muralhas.',
            ],
            [
              '🌉 Cidade de Toledo',
              'Patrimônio Material · UNESCO 1986',
              'Espanha. Guarda igrejas e antigas mesquitas e sinagogas.',
            ],
            [
              '🎶 Mariachi',
              'Patrimônio Imaterial · UNESCO 2011',
              'México. Violinos, trompetes e canto, típicos de Jalisco.',
            ],
          ],
          'A UNESCO reconhece esses bens como parte do patrimônio de toda a humanidade — não apenas do país que os originou.',
        ),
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
        q: 'Depois de estudar três pintores espanhóis, Léo fez um quadro só com linhas, pontos e manchas de cor, sem figura nenhuma. De que movimento ele se aproximou?',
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
        q: 'Num autorretrato de 1949, Frida Kahlo chora e traz, pintado na testa, o rosto do muralista com quem se casou. Que tema domina esse quadro?',
        right: [
          'O amor difícil',
          'O rosto é o de Rivera, e as lágrimas falam da relação dos dois.',
        ],
        wrong: [
          ['A dor física', 'Ela aparece nos quadros do corpo ferido pelo acidente.'],
          ['A luta política', 'Não há bandeira nem causa na cena descrita.'],
          ['As raízes do país', 'Elas surgem nos trajes indígenas.'],
          ['A história do povo', 'Esse era o grande assunto dos murais do marido.'],
        ],
      },
      {
        q: 'Uma turma cobre o muro inteiro do mercado com flores coloridas, só para enfeitar. Que marca do muralismo mexicano ficou faltando?',
        right: ['O tema histórico', 'Os murais contavam ao povo o seu passado e as suas lutas.'],
        wrong: [
          ['O lugar público', 'No mercado passa a cidade toda.'],
          ['O grande tamanho', 'A pintura tomou o muro inteiro.'],
          ['O acesso gratuito', 'Ninguém paga para olhar um muro.'],
          ['A parede como tela', 'Foi justamente nela que a turma pintou.'],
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
        q: 'Uma verba é só para patrimônio material e só pode ser gasta na América. Qual destes bens pode recebê-la?',
        right: ['Cartagena', 'O porto murado é construção, e fica na Colômbia.'],
        wrong: [
          ['Toledo', 'É material, mas fica na Espanha.'],
          ['Mariachi', 'É americano, porém imaterial: um saber musical.'],
          ['Flamenco', 'Nem é construção, nem é da América.'],
          ['Tango', 'Dança e música são patrimônio imaterial.'],
        ],
      },
      {
        q: 'Quase todo ritmo hispânico nasceu de uma mistura. Um cartaz anuncia: “Raiz cubana, tempero de Nova York e capital em Cali”. De que ritmo é o baile?',
        right: ['Salsa', 'Os latinos de Nova York a criaram a partir de ritmos de Cuba.'],
        wrong: [
          ['Son', 'É a raiz cubana, bem anterior à passagem por Nova York.'],
          ['Cúmbia', 'É colombiana como Cali, mas nasceu no litoral do país.'],
          ['Reggaeton', 'Saiu de Porto Rico, e sua casa colombiana é Medellín.'],
          ['Tango', 'Formou-se nos bairros pobres do rio da Prata.'],
        ],
      },
      {
        q: 'Uma banda acreana pega uma cantiga antiga da sua região e a transforma em rock. Que canção ficou famosa por esse mesmo caminho?',
        right: ['La Bamba', 'Era uma cantiga de Veracruz, que Ritchie Valens gravou como rock.'],
        wrong: [
          ['Macarena', 'Esse pop espanhol rodou o mundo com uma coreografia.'],
          ['Despacito', 'Já nasceu como sucesso de pop e reggaeton, em 2017.'],
          ['El cóndor pasa', 'Foi composta para o teatro, no Peru.'],
          ['Bésame mucho', 'É um bolero, escrito por uma pianista mexicana.'],
        ],
      },
      {
        q: 'Vendo uma série com áudio e legenda em espanhol, Bia ouve “ola” e descobre que a palavra tem um h no começo. O que lhe ensinou isso?',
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
