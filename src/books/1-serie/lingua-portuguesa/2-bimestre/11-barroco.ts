/*
 * Supplies the chapter on the Baroque in Brazil as a single object passed to topic(), mixing prose
 * strings with verse, table and match blocks. The reading sets up the history, four figures of
 * speech, the cultismo and conceptismo pair, and then the two authors. The activity drills the
 * figures, the open questions ask students to write with them, and the quiz applies the same ideas
 * to new passages. Those passages carry a source() line saying they were written for this book,
 * which keeps imitations from being taken for authentic period texts.
 */
import { heading, match, source, table, topic, verse } from '#book/write.ts';

/**
 * The figures table quotes the sample quatrain above it: dia e noite, gelo que queima, mil mares
 * and da vida a guerra all come from those four lines, so editing the verse means editing the
 * table. The match pairs reuse the same four labels, one sentence per figure, which leaves a
 * single partner for each. The question on the governor's poem offers exactly the five strands of
 * Gregório's poetry named in the reading. Wrong options are often true of the passage yet
 * secondary, as with the blue paint from Lisbon, and their explanations depend on those details
 * surviving any rewording.
 */
export default topic({
  id: 'c11',
  title: 'O Barroco no Brasil',
  skills: ['EM13LP50'],

  reading: [
    'Salvador, fim do século XVII. De manhã, o senhor de engenho chora seus pecados numa igreja enfeitada de ouro. À tarde, compra gente no porto. A arte desse mundo dividido entre o céu e o lucro é o **Barroco**.',
    'Na Europa, a Igreja Católica reagia aos protestantes com a **Contrarreforma**, usando a arte para comover e a **Inquisição** para vigiar. No Brasil, a riqueza vinha do **açúcar** e do trabalho de africanos escravizados. Portugal não permitia tipografias na colônia: poemas circulavam de boca em boca e em cópias à mão.',

    heading('Uma arte de contrários'),
    'Corpo e alma, pecado e perdão, luz e sombra, o instante e a eternidade: o Barroco vive de pares em luta. Veja estes versos, que escrevemos à maneira da época:',
    verse(
      'De dia peço o céu, de noite a terra;',
      'é gelo que me queima esta paixão.',
      'Mil mares já chorei. Da vida a guerra',
      'só finda quando finda o coração.',
    ),
    table(
      ['Figura', 'O que é'],
      ['**Antítese**', 'Opostos lado a lado: *dia e noite*.'],
      ['**Paradoxo**', 'Opostos fundidos, contra a lógica: *gelo que queima*.'],
      ['**Hipérbole**', 'Exagero: *mil mares*.'],
      ['**Hipérbato**', 'Ordem invertida: *da vida a guerra*.'],
    ),
    'O gosto pelo jogo de palavras, sons e imagens se chama **cultismo**. O gosto pelo jogo de ideias, pelo raciocínio que encurrala o ouvinte, é o **conceptismo**.',

    heading('Gregório de Matos'),
    'O baiano Gregório de Matos (1636–1696) zombou de governadores, padres e comerciantes, e ficou conhecido como **Boca do Inferno**. Acabou degredado para Angola; pôde voltar ao Brasil, mas não à Bahia, e morreu no Recife. Sua poesia **satírica** ataca a sociedade, e também carrega o racismo do seu tempo. A **religiosa** pede perdão a Deus; a **amorosa** hesita entre adorar e desejar; a **filosófica** lamenta que tudo passe; a **encomiástica** elogia poderosos. Ele não publicou livro em vida, e até hoje se discute quais poemas são mesmo seus.',

    heading('Padre Antônio Vieira'),
    'O jesuíta Antônio Vieira (1608–1697) foi o mestre do **sermão** conceptista. Em 1654, em São Luís, brigado com os colonos que escravizavam indígenas, anunciou que pregaria aos peixes: é o *Sermão de Santo Antônio aos Peixes*. Repreendeu-os porque os grandes comem os pequenos, e todos entenderam: falava dos poderosos, que viviam à custa dos pobres e dos cativos. Uma história inteira que representa outra coisa é uma **alegoria**. Se encontrar o sermão, repare que os peixes são primeiro elogiados, e só depois repreendidos. Que gente caberia em cada peixe?',
    'Vieira não combateu do mesmo modo a escravidão dos africanos. Defendeu os cristãos-novos, judeus convertidos e seus descendentes, e ganhou inimigos. A Inquisição o processou e prendeu, tendo como acusação formal seus escritos proféticos, que anunciavam a ressurreição de um rei e um Quinto Império português.',
  ],

  activities: [
    match('c11', {
      title: 'Oficina barroca',
      pairs: [
        ['Tu ris, eu choro.', 'Antítese'],
        ['Vivo morto de tão vivo.', 'Paradoxo'],
        ['Esperei-te por dez mil anos.', 'Hipérbole'],
        ['Do rio as águas contemplo.', 'Hipérbato'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escreva quatro versos sobre uma vontade dividida que você conhece bem. Use uma antítese e uma hipérbole.',
      hint: 'Comece pelos dois lados da briga: dormir e estudar, ficar e partir. Ache uma imagem concreta para cada um e ponha as duas no mesmo verso. Rimar é opcional; exagerar, obrigatório.',
    },
    {
      ask: 'Faça como Vieira: critique um mau costume da sua cidade falando apenas de bichos.',
      hint: 'Escolha primeiro o costume e só depois o animal que se comporta de modo parecido. Dirija-se a ele como num sermão, com perguntas. Se um colega adivinhar o alvo sem que você diga, a alegoria funcionou.',
    },
  ],

  quiz: {
    id: 'q11',
    key: 'CEADBEACD',
    questions: [
      {
        text: [
          'Mestre Bernardo, a capela pede um painel do Calvário, e o senhor do engenho o pagará com a safra deste ano. Não poupeis vermelho nas chagas nem lágrimas no rosto da Mãe. Em terras do norte, os hereges arrancam as imagens das paredes; aqui, quem entrar de coração seco há de sair de joelhos. O comissário do Santo Ofício chega em março e quererá ver a obra. Se vos faltar o azul, mandai dizer, que o navio de Lisboa o traz.',
          source('Carta de um padre de 1680, escrita para este livro.'),
        ],
        q: 'As recomendações feitas ao pintor revelam, no Barroco,',
        right: [
          'o empenho da Igreja em conquistar pela emoção',
          'Sangue, lágrimas e joelhos no chão: a Contrarreforma respondia aos protestantes com uma arte que comove.',
        ],
        wrong: [
          [
            'o gosto dos senhores em exibir a sua riqueza',
            'O senhor de engenho paga a conta, mas não é ele quem diz como pintar.',
          ],
          [
            'o cuidado dos artistas em escapar da Inquisição',
            'O comissário virá ver o painel, e o padre conta com isso sem medo.',
          ],
          [
            'a dependência da colônia em relação a Portugal',
            'A tinta azul vem de Lisboa; é um detalhe prático, no fim da carta.',
          ],
          [
            'a disputa dos padres com os colonos da região',
            'Essa briga existiu, e Vieira a viveu. Aqui, padre e senhor estão de acordo.',
          ],
        ],
      },
      {
        text: [
          verse(
            'Mal abre no quintal a flor de cera,',
            'já lhe desbota o vento a cor primeira;',
            'e o riso que em teu rosto reverbera',
            'há de ser, como a flor, também poeira.',
            '',
            'Se tudo o que me encanta já me foge,',
            'e o céu, que não se acaba, está distante,',
            'perdoa-me, Senhor, querer só hoje',
            'prender no peito a luz de um breve instante.',
          ),
          source('Versos à maneira barroca, escritos para este livro.'),
        ],
        q: 'O Barroco vive de pares em luta. O conflito central desses versos se dá entre',
        right: [
          'o encanto da beleza e a sua brevidade',
          'A flor e o riso atraem quem fala, e os dois já estão indo embora.',
        ],
        wrong: [
          [
            'o peso do pecado e a esperança do perdão',
            'O pedido de perdão aparece no fim, por causa do apego ao que passa.',
          ],
          [
            'a riqueza da terra e a promessa do céu',
            'O céu é lembrado como o que não acaba, mas não se fala em riqueza.',
          ],
          [
            'a alegria do encontro e a dor da ausência',
            'O rosto amado está presente; o que dói é saber que ele vai mudar.',
          ],
          ['a coragem do amante e o desprezo da amada', 'Ela sorri, e nada indica que o recuse.'],
        ],
      },
      {
        text: [
          verse(
            'Na balança o taverneiro',
            'põe o dedo e ganha um grão;',
            'prega o padre a temperança',
            'e não passa sem capão.',
            'Mas são santos, são meninos,',
            'perto de um doutor que eu sei:',
            'quem tem boi ganha a demanda;',
            'quem não tem, perdeu a lei.',
          ),
          source('Versos escritos para este livro. Capão é um frango gordo; demanda, um processo.'),
        ],
        q: 'À maneira de Gregório de Matos, o Boca do Inferno, esses versos têm como alvo principal',
        right: [
          'a justiça que favorece quem paga',
          'Os outros viram “santos” perto do doutor, que decide o processo por um boi.',
        ],
        wrong: [
          [
            'o comércio que engana na medida',
            'O dedo na balança abre a lista, como falta pequena.',
          ],
          [
            'o clero que não segue o que prega',
            'O padre guloso é zombado de passagem, antes do “mas”.',
          ],
          [
            'a nobreza que inventa antepassados',
            'Seria um bom alvo para o poeta, mas ninguém aqui se gaba da família.',
          ],
          [
            'o governo que aumenta os impostos',
            'O boi não é imposto: vai para o bolso de quem julga.',
          ],
        ],
      },
      {
        text: [
          'Falo convosco, garças, já que os homens dormem. Sois alvas, andais juntas, e ninguém vos viu roubar um ninho. Quando o gavião desce sobre o filhote da marreca, levantais todas a cabeça; depois, tornais ao peixe. Bem sei o que direis: o filhote não era vosso, e o gavião é grande. Ele, ao menos, tem fome. E vós, que tendes? Amanhã cairá sobre outro ninho, e estareis outra vez muito limpas, a olhar a água.',
          source('Sermão escrito para este livro.'),
        ],
        q: 'Como no Sermão de Santo Antônio aos Peixes, de Vieira, os bichos formam uma alegoria. As garças representam as pessoas que',
        right: [
          'assistem à injustiça sem reagir',
          'Elas veem o ataque, acham desculpas e voltam a comer. É a essa indiferença que o pregador se dirige.',
        ],
        wrong: [
          [
            'tomam à força o que é dos fracos',
            'Esse é o papel do gavião, e o sermão não é para ele.',
          ],
          [
            'se orgulham da própria aparência',
            'A brancura das garças é lembrada com ironia: limpas por fora, elas deixaram acontecer.',
          ],
          [
            'guardam mais do que podem usar',
            'As garças pescam para comer, e ninguém as acusa de acumular.',
          ],
          [
            'imitam o que veem os outros fazer',
            'Elas andam juntas, mas o pregador não as censura por isso.',
          ],
        ],
      },
      {
        q: 'Um pesquisador quer ler as sátiras de Gregório de Matos na forma em que circulavam em Salvador, em 1690. O que ele deve procurar?',
        right: [
          'Manuscritos de admiradores',
          'Sem tipografia na colônia, os poemas corriam em cópias à mão.',
        ],
        wrong: [
          [
            'Originais assinados pelo poeta',
            'O que circulava eram cópias, e por isso até a autoria se discute.',
          ],
          [
            'Folhetos vendidos nas feiras',
            'Folheto pede tipografia, e Portugal não a permitia aqui.',
          ],
          ['Livros trazidos de Lisboa', 'Gregório não publicou livro em vida.'],
          [
            'Sermões dos padres jesuítas',
            'O sermão é o gênero de Vieira, e não trazia esses poemas.',
          ],
        ],
      },
      {
        q: 'Um poema de Gregório saúda a chegada de um novo governador e enumera, a sério, as virtudes dele. A que vertente pertence?',
        right: ['Encomiástica', 'É a poesia de homenagem a pessoas importantes.'],
        wrong: [
          ['Amorosa', 'Essa canta a mulher amada.'],
          ['Filosófica', 'Seu assunto é a instabilidade das coisas.'],
          ['Satírica', 'A sátira enumeraria os defeitos, ou elogiaria de mentira.'],
          ['Religiosa', 'Nela o poeta se dirige a Deus.'],
        ],
      },
      {
        text: [
          'Dizeis que dareis esmola quando fordes ricos. Ora, ou sereis ricos, ou não. Se não fordes, nunca a dareis. Se fordes, tereis mais que perder, e quem hoje não larga um vintém não largará cem. Logo, ou dais agora, que tendes pouco, ou já respondestes que não. Abri, pois, a mão, antes que o ouro a feche.',
          source('Trecho de sermão, escrito para este livro.'),
        ],
        q: 'Para convencer os ouvintes, o pregador recorre principalmente',
        right: [
          'ao encadeamento de raciocínios',
          'Ele fecha as saídas uma a uma, até sobrar a conclusão. É o conceptismo, estilo de Vieira.',
        ],
        wrong: [
          [
            'ao brilho das cores e dos sons',
            'Esse luxo é do cultismo. Aqui há uma só imagem, a do ouro que fecha a mão.',
          ],
          [
            'à ameaça dos castigos eternos',
            'Um sermão poderia falar do inferno, mas este discute só a esmola.',
          ],
          ['ao exemplo da vida dos santos', 'Nenhum santo é citado como modelo.'],
          [
            'à comparação com os animais',
            'É o recurso da alegoria dos peixes, ausente deste trecho.',
          ],
        ],
      },
      {
        q: 'Vieira colecionou inimigos por muitos motivos. Qual foi a acusação formal no processo que a Inquisição moveu contra ele?',
        right: [
          'Os escritos proféticos',
          'Eles anunciavam a ressurreição de um rei e um Quinto Império português.',
        ],
        wrong: [
          [
            'O apoio aos cristãos-novos',
            'Isso lhe rendeu inimigos na Inquisição, mas não foi a acusação formal.',
          ],
          ['A defesa dos indígenas', 'Quem o atacava por ela eram os colonos.'],
          [
            'O sermão pregado aos peixes',
            'Ofendeu os poderosos de São Luís, em 1654, sem virar processo.',
          ],
          [
            'As sátiras ao governador',
            'Quem zombava de governadores em verso era Gregório de Matos.',
          ],
        ],
      },
      {
        text: [
          verse(
            'Na mesa do senhor, sobra a fartura;',
            'na esteira do cativo, falta o pão.',
            'Quem planta a cana dorme em terra dura;',
            'quem prova o mel nem sequer suja a mão.',
            'E os dois, à missa, pedem salvação:',
            'um teme a morte, e o outro, a servidão.',
          ),
          source('Versos escritos para este livro.'),
        ],
        q: 'As antíteses desses versos têm como efeito',
        right: [
          'expor a injustiça em que a riqueza se apoia',
          'Sobra e falta, quem planta e quem prova: os opostos mostram que um vive do trabalho do outro.',
        ],
        wrong: [
          [
            'consolar os pobres com a promessa do céu',
            'Os dois pedem salvação, mas nada garante que ela console o cativo.',
          ],
          [
            'lembrar que a morte iguala todos os homens',
            'A morte só preocupa o senhor; até nos medos os dois são desiguais.',
          ],
          [
            'lamentar que os bens da terra não durem',
            'É um tema barroco, mas a fartura do senhor não acaba aqui.',
          ],
          [
            'celebrar a abundância trazida pelo açúcar',
            'A fartura e o mel aparecem para contrastar com o que falta ao cativo.',
          ],
        ],
      },
    ],
  },
});
