/*
 * Builds one Portuguese-language textbook topic on the culture of Bolivia and Peru, with Spanish
 * taught along the way, and exports it as the default value. It is nearly all data: helper calls
 * wrap the headings, cards, sources and exercises, and their results are nested in a single object
 * handed to topic. The main reading comes first and supplies the facts that the cards, activities,
 * open questions and quiz return to, so a changed fact has to be followed through all of them. The
 * module keeps no state of its own, and everything is evaluated once, on import.
 */
import { callout, cards, figure, glossary, heading, source, topic } from '#book/write.ts';
import { pairs, sentence, statements } from '../course.ts';
import { lab } from './labs.ts';
import { guessing } from './panels.ts';

/**
 * The id t5 is repeated in the four activity calls and in quizT5, so renaming it means editing
 * each place. In the guessing items, answer is a zero-based index into options: Ceviche has 1,
 * which picks Peru, and swapping the two options would reverse all eight answers. The quiz key has
 * ten letters, A to E, matching ten questions with one right and four wrong choices each; keep
 * those counts in step. Quiz explanations lean on the reading: the compartimos question quotes its
 * callout sentence, and the tinku and llamerada choices need the dance cards.
 */
export default topic({
  id: 't5',
  title: 'Cultura da Bolívia e do Peru',
  skills: ['c1', 'c7'],
  reading: [
    'Morder uma [[salteña|Saltenha. O ñ soa como o nosso nh.]] sem derramar o caldo é uma arte que todo acreano conhece. Ela veio da Bolívia, que, como o Peru, começa na mesma floresta que nós e sobe até onde falta o ar.',
    figure('05-do-mar-ao-acre.svg', {
      alt: 'Perfil do relevo, do oceano Pacífico ao Acre: a costa baixa, os Andes com o altiplano e o lago Titicaca a 3.800 metros, e a floresta.',
      caption: 'Do Pacífico ao Acre. O Peru tem as três paisagens; a Bolívia não tem a costa.',
    }),
    heading('Bolívia: muitas nações'),
    'Desde a Constituição de 2009, o país se chama **Estado Plurinacional**: reconhece dentro de si 36 povos indígenas, com direito à própria língua, às suas terras, às suas autoridades, à sua justiça e à sua medicina.',
    'Sua festa mais famosa é o **Carnaval de Oruro**. Milhares de pessoas dançam por quilômetros, muitas para pagar promessa à Virgem do Socavón, a protetora dos mineiros. Na mesma festa se honra a [[Pachamama|A Mãe Terra dos povos andinos.]]. Essa união de crenças católicas e andinas chama-se **sincretismo**. A dança principal é a *diablada*, a luta do bem contra o mal.',
    'A Bolívia já teve litoral. Perdeu-o para o Chile na **Guerra do Pacífico** (1879-1884), em que o Peru foi seu aliado. Todo 23 de março, o [[Día del Mar|Dia do Mar.]] lembra a perda e o desejo de voltar à costa. Depois vieram a disputa do Acre, com o Brasil, e a Guerra do Chaco, com o Paraguai.',
    heading('Peru: dos incas à cozinha'),
    'Cusco foi a capital dos incas, que ergueram **Machu Picchu** no século XV. O americano Hiram Bingham a tornou famosa em 1911, guiado por moradores que sempre souberam dela. A língua dos incas, o [[quechua|Quéchua.]], é falada hoje por milhões de pessoas.',
    'Há uns oito mil anos, os povos andinos **domesticaram** a batata: passaram a plantar o que era silvestre. Depois, **selecionando** as melhores para cada altitude, criaram milhares de variedades. Aprenderam ainda a **conservá-la** por anos, seca no gelo e no sol. A cozinha peruana juntou a isso o limão e a cebola dos espanhóis, os espetinhos das cozinheiras africanas, o molho de soja e a frigideira funda dos chineses e o corte do peixe cru dos japoneses.',
    'A dança nacional, a [[marinera|Dança de namoro, com lenços brancos.]], tem raízes indígenas, espanholas e africanas. Como a *diablada*, nasceu de um encontro de povos.',
    heading('O que se divide'),
    'O **Titicaca**, conhecido como o lago navegável mais alto do mundo, pertence aos dois países. É sagrado para quéchuas e aimarás: diz a lenda que dele saíram os fundadores do povo inca. Os uros vivem ali em ilhas flutuantes de junco.',
    callout(
      'Una carta desde Puno',
      'Querida Amparo: [[ayer|Ontem.]] fuimos al lago. Una niña de los uros nos [[mostró|Mostrou.]] su isla. El [[suelo|Chão.]] es de [[totora|O junco do lago.]] y se mueve cuando caminas. Cuando la totora [[se pudre|Apodrece.]], ponen otra [[encima|Por cima.]]. Ella habla aimara en casa, español en la escuela y un poco de portugués con los turistas. “El lago no es nuestro”, me dijo. “Nosotros somos del lago”. Un abrazo, Ramona.',
    ),
    source('Carta escrita para este livro.'),
    'Leia a carta uma vez inteira, sem tocar nas palavras, e diga do que ela fala. Depois procure: que língua a menina usa em cada lugar? E o que muda entre “o lago é nosso” e “somos do lago”?',
    'Cá embaixo, o rio Acre separa Brasiléia de Cobija, capital do departamento de Pando, e Assis Brasil de Iñapari, no Peru. São **cidades gêmeas**: mora-se numa e trabalha-se na outra. Quem cresce assim, com açaí e saltenha, pode ter uma **identidade amazônico-andina**, feita dos dois mundos.',
    callout(
      'Verbos em -ir',
      '[[Bolivianos y peruanos comparten tradiciones|Bolivianos e peruanos compartilham tradições.]]. No presente: *yo comparto, tú compartes, él comparte, nosotros compartimos, vosotros compartís, ellos comparten*.',
    ),
  ],
  parts: [
    {
      title: '🏔️ Danças e sabores',
      reading: [
        heading('Danças da Bolívia'),
        cards(
          {
            icon: '😈',
            title: 'Diablada',
            label: '📍 Carnaval de Oruro',
            text: 'Diabos de máscaras enormes enfrentam o arcanjo Miguel. A dança cresceu entre os mineiros, no tempo da colônia.',
          },
          {
            icon: '💃',
            title: 'Morenada',
            label: '📍 La Paz e Oruro',
            text: 'Os trajes pesam e o passo é lento. Segundo a explicação mais contada, lembra os africanos escravizados nas minas.',
          },
          {
            icon: '👢',
            title: 'Caporales',
            label: '📍 La Paz',
            text: 'Saltos e botas com guizos, ao gosto dos jovens. Inspira-se na figura do capataz e na música afro-boliviana.',
          },
          {
            icon: '⚔️',
            title: 'Tinku',
            label: '📍 Norte de Potosí',
            text: 'O nome quer dizer “encontro”, em quéchua. Imita um combate ritual entre comunidades, ligado à fartura da colheita.',
          },
          {
            icon: '🦙',
            title: 'Llamerada',
            label: '📍 Altiplano',
            text: 'É a dança dos pastores de lhamas. Eles giram a funda como quem conduz o rebanho.',
          },
          {
            icon: '🎭',
            title: 'Tobas',
            label: '📍 Terras baixas',
            text: 'Penas, lanças e grandes pulos. Representa, aos olhos andinos, os guerreiros do Chaco.',
          },
        ),
        heading('Sabores da Bolívia'),
        cards(
          {
            icon: '🥟',
            title: 'Salteña',
            label: 'De manhã',
            text: 'Pastel de forno com carne, batata, ervilha e azeitona, num caldo adocicado.',
          },
          {
            icon: '🍢',
            title: 'Anticucho',
            label: 'À noite, na rua',
            text: 'Espetinho de coração de boi na brasa, com batata e molho de amendoim.',
          },
          {
            icon: '🍲',
            title: 'Pique Macho',
            label: 'Para dividir',
            text: 'Uma travessa de carne, salsicha, batata frita, ovo, tomate e pimenta.',
          },
          {
            icon: '🥘',
            title: 'Sopa de Maní',
            label: 'No almoço',
            text: 'Sopa cremosa de [[maní|Amendoim.]], com carne e legumes.',
          },
          {
            icon: '🌽',
            title: 'Huminta',
            label: 'No lanche',
            text: 'Milho verde com queijo, cozido na palha. É prima da nossa pamonha.',
          },
          {
            icon: '🍺',
            title: 'Chicha',
            label: 'Nas festas, para adultos',
            text: 'Bebida alcoólica de milho fermentado, mais antiga que os incas.',
          },
        ),
        '💡 Conhece alguém de Cobija? Pergunte sobre a comida de lá: o assunto rende!',
        heading('Sabores do Peru'),
        cards(
          {
            icon: '🐟',
            title: 'Ceviche',
            label: 'Patrimônio nacional',
            text: 'Peixe cru no limão, com cebola roxa, coentro e [[ají|Pimenta.]].',
          },
          {
            icon: '🍗',
            title: 'Lomo Saltado',
            label: 'Com toque chinês',
            text: 'Tiras de carne salteadas com tomate, cebola e molho de soja, servidas com batata frita.',
          },
          {
            icon: '🌽',
            title: 'Cau Cau',
            label: 'Comida de casa',
            text: 'Ensopado de bucho com batata, pimenta amarela e hortelã.',
          },
          {
            icon: '🍢',
            title: 'Anticucho',
            label: 'Nas ruas de Lima',
            text: 'O mesmo espetinho de coração, aqui uma herança das cozinheiras afro-peruanas.',
          },
          {
            icon: '🥔',
            title: 'Papa a la Huancaína',
            label: 'De entrada',
            text: 'Batata cozida sob um creme de queijo e pimenta amarela.',
          },
          {
            icon: '🍹',
            title: 'Chicha Morada',
            label: 'Sem álcool',
            text: 'Refresco de milho roxo, abacaxi, canela e cravo. [[Morada|Roxa.]] quer dizer roxa.',
          },
        ),
        heading('Festas andinas'),
        cards(
          {
            icon: '🎭',
            title: 'Carnaval de Oruro',
            label: '🇧🇴 Bolívia',
            text: 'Dezenas de milhares de dançarinos e músicos seguem até um santuário. É patrimônio da humanidade.',
          },
          {
            icon: '🌟',
            title: 'Fiesta de la Candelaria',
            label: '🇵🇪 Peru (Puno)',
            text: 'Em fevereiro, centenas de grupos dançam à beira do Titicaca. Também é patrimônio imaterial.',
          },
          {
            icon: '🏙️',
            title: 'Festival del Gran Poder',
            label: '🇧🇴 Bolívia',
            text: 'Morenada, diablada, caporales e tinku tomam as ladeiras de La Paz.',
          },
          {
            icon: '☀️',
            title: 'Inti Raymi',
            label: '🇵🇪 Peru (Cusco)',
            text: 'A festa inca do Sol é encenada todo 24 de junho.',
          },
          {
            icon: '🪆',
            title: 'Alasitas',
            label: '🇧🇴 Bolívia',
            text: 'Em janeiro, compra-se em miniatura o que se deseja: casa, caminhão, diploma. O Ekeko, deus da fartura, cuida do resto.',
          },
          {
            icon: '🛶',
            title: 'Festas do Titicaca',
            label: '🇧🇴🇵🇪 Bolívia e Peru',
            text: 'Nas duas margens há festejos com barcos de junco, música e oferendas ao lago.',
          },
        ),
        '💡 Pesquise imagens e vídeos dessas festas para se surpreender com a riqueza visual das celebrações andinas!',
      ],
    },
    {
      title: '🔤 Aqui perto',
      reading: [
        heading('O que cruza a fronteira'),
        cards(
          {
            icon: '🍴',
            title: 'Saltenha em Brasiléia',
            text: 'A receita boliviana está nas padarias e nas cantinas do lado de cá.',
          },
          {
            icon: '🛒',
            title: 'Compras em Cobija',
            text: 'Muitas lojas aceitam reais e bolivianos, a moeda do país.',
          },
          {
            icon: '🎓',
            title: 'Estudo no país vizinho',
            text: 'Jovens acreanos cursam faculdades de saúde do outro lado, pelo preço e pela distância.',
          },
          {
            icon: '🏥',
            title: 'Saúde no Alto Acre',
            text: 'Nossos hospitais também recebem bolivianos e peruanos. Quem fala as duas línguas faz diferença.',
          },
          {
            icon: '🎵',
            title: 'Ritmos na fronteira',
            text: 'Huayno, caporales e taquirari animam as festas das comunidades vizinhas.',
          },
          {
            icon: '👪',
            title: 'Famílias de dois países',
            text: 'Sobrenomes como Quispe e Mamani aparecem na chamada ao lado de Silva.',
          },
        ),
        heading('Glossário'),
        glossary({
          Pachamama: 'Mãe Terra. Recebe oferendas em agradecimento pela colheita.',
          altiplano: 'Planalto dos Andes. Fica a quase quatro mil metros de altitude.',
          charango: 'Pequeno instrumento de cordas. Lembra um cavaquinho.',
          quena: 'Flauta andina de um tubo só. É feita de bambu ou de madeira.',
          zampoña: 'Flauta de vários tubos. Cada um dá uma nota.',
          salteña: 'Saltenha. Morde-se pela ponta, para o caldo não cair.',
          ceviche: 'Peixe marinado no limão. Não vai ao fogo.',
          Inti: 'Sol, em quéchua. Era o grande deus dos incas.',
        }),
      ],
    },
  ],
  activities: [
    lab(
      't5',
      sentence(
        'Bolivia es un país con treinta y seis pueblos indígenas.',
        'A Bolívia é um país com trinta e seis povos indígenas.',
        'treze, polvos, sete, sem',
        [
          'Números',
          'Depois do 30, entra o “y”',
          'De 31 em diante, dezena e unidade se escrevem separadas.',
          'Son treinta y dos. (São trinta e dois.)',
          'Tiene cuarenta y cinco años. (Tem quarenta e cinco anos.)',
        ],
      ),
      sentence(
        'El Carnaval de Oruro es patrimonio de la humanidad.',
        'O Carnaval de Oruro é patrimônio da humanidade.',
        'está, ouro, foi, pela',
        [
          'SER e ESTAR',
          'O que é e onde está',
          '“Ser” dá a identidade; “estar”, o lugar ou o estado.',
          'Oruro es una ciudad. (Oruro é uma cidade.)',
          'Oruro está en Bolivia. (Oruro fica na Bolívia.)',
        ],
      ),
      sentence(
        'El quechua es hablado por millones de personas.',
        'O quéchua é falado por milhões de pessoas.',
        'falada, milhares, e, para',
        [
          'Voz passiva',
          '“Hablado” ou “hablada”?',
          'O particípio segue o gênero do sujeito.',
          'El aimara es hablado aquí. (O aimará é falado aqui.)',
          'La lengua es enseñada. (A língua é ensinada.)',
        ],
      ),
      sentence(
        'La ciudad de piedra fue construida por los incas.',
        'A cidade de pedra foi construída pelos incas.',
        'construído, para, pelas, perda',
        [
          'POR',
          'Quem fez a ação',
          'Na passiva, “por” apresenta o autor. “Por los” é o nosso “pelos”.',
          'Fue pintado por mi tía. (Foi pintado por minha tia.)',
          'Fue visto por los niños. (Foi visto pelas crianças.)',
        ],
      ),
      sentence(
        'La frontera boliviana está muy cerca de Brasiléia.',
        'A fronteira boliviana fica muito perto de Brasiléia.',
        'cerca, longe, muita, esta',
        [
          'CERCA DE',
          '“Cerca” é “perto”',
          'O contrário é “lejos de”, longe de.',
          'Vivo cerca del río. (Moro perto do rio.)',
          'Lima está lejos. (Lima fica longe.)',
        ],
      ),
      sentence(
        'Los dos pueblos comparten tradiciones andinas muy antiguas.',
        'Os dois povos compartilham tradições andinas muito antigas.',
        'dos, compram, traduções, muitas',
        [
          'Verbos em -IR',
          '“Comparten” é “compartilham”',
          'Com “ellos”, o presente termina em -en, com n.',
          'Ellos viven aquí. (Eles moram aqui.)',
          'Compartimos el pan. (Dividimos o pão.)',
        ],
      ),
    ),
    pairs(
      't5',
      { symbol: '🏔️', won: { dialog: 'Você encontrou todos os pares andinos! ¡Muy bien!' } },
      {
        Pachamama: 'Mãe Terra',
        Inti: 'Sol',
        papa: 'batata',
        maní: 'amendoim',
        ají: 'pimenta',
        quena: 'flauta',
        cerca: 'perto',
        pueblo: 'povo',
      },
    ),
    statements(
      't5',
      [
        'A Constituição boliviana reconhece dezenas de línguas indígenas.',
        true,
        'São 36, oficiais ao lado do espanhol.',
      ],
      [
        'A Bolívia tem um pequeno trecho de litoral no Pacífico.',
        false,
        'Ela perdeu toda a costa na guerra de 1879 a 1884.',
      ],
      ['O Carnaval de Oruro é patrimônio da humanidade.', true, 'A UNESCO o reconheceu em 2001.'],
      [
        'Machu Picchu foi uma fortaleza espanhola do século XVII.',
        false,
        'Os incas a construíram no século XV, antes de os espanhóis chegarem.',
      ],
      ['Um prato de peixe cru é patrimônio cultural do Peru.', true, 'É o ceviche.'],
      [
        'O quéchua deixou de ser falado no dia a dia.',
        false,
        'Milhões de pessoas o falam em casa, na feira e no rádio.',
      ],
    ),
    guessing(
      't5',
      'Você conhece muito bem Bolívia e Peru — os países vizinhos do Acre! ¡Muy bien!',
      {
        title: '🦙 Bolívia ou Peru?',
        options: ['🇧🇴 Bolívia', '🇵🇪 Peru'],
        shuffle: 'items',
        items: [
          { text: '🎭 Carnaval de Oruro — dança e promessa', answer: 0 },
          { text: '🏛️ Machu Picchu — a cidade de pedra', answer: 1 },
          { text: '🥟 Salteña — o pastel com caldo', answer: 0 },
          { text: '🐟 Ceviche — peixe no limão', answer: 1 },
          { text: '😈 Diablada — a dança dos mineiros de Oruro', answer: 0 },
          { text: '💃 Marinera — namoro com lenços', answer: 1 },
          { text: '🌉 Cobija — diante de Brasiléia', answer: 0 },
          { text: '🛣️ Iñapari — diante de Assis Brasil', answer: 1 },
        ],
      },
    ),
  ],
  questions: [
    {
      ask: 'O que significa a Bolívia se declarar plurinacional? O Brasil poderia fazer o mesmo?',
      hint: 'Explique “pluri” e “nação”. Depois pense nos povos indígenas do Acre, como os Huni Kuin e os Ashaninka.',
    },
    {
      ask: 'Compare o Carnaval de Oruro com um carnaval brasileiro.',
      hint: 'Faça as mesmas perguntas aos dois: por que se dança, com que roupa e onde o desfile termina.',
    },
    {
      ask: 'Diz-se que Bingham “descobriu” Machu Picchu em 1911. O que essa palavra revela sobre quem conta a história?',
      hint: 'Reescreva a notícia do ponto de vista de um morador que mostrou o caminho.',
    },
    {
      ask: 'O que faz uma cozinha ficar famosa no mundo? Use o caso do Peru.',
      hint: 'Considere ingredientes, mistura de povos e divulgação. O que a comida acreana já tem disso?',
    },
    {
      ask: 'Você se reconhece numa identidade amazônico-andina? Por quê?',
      hint: 'Procure sinais em casa e na rua. Se não achar nenhum, essa também é uma resposta: explique-a.',
    },
    {
      ask: 'Para os andinos, o Titicaca é sagrado. Compare essa relação com a que temos com os nossos rios.',
      hint: 'Como se trata um lugar visto como mãe? E um lugar visto só como recurso? Pense no igarapé mais próximo.',
    },
    {
      ask: 'Quais são as dificuldades e as riquezas de viver na fronteira? Onde entra o espanhol?',
      hint: 'Acompanhe alguém que mora de um lado e trabalha do outro, do café da manhã à volta para casa.',
    },
  ],
  curiosities: [
    'Mesmo sem mar, a Bolívia tem Marinha. Ela navega no Titicaca e nos rios da Amazônia.',
  ],
  quiz: {
    id: 'quizT5',
    key: 'ADBECAEDCB',
    questions: [
      {
        q: 'No Estado Plurinacional da Bolívia, uma comunidade aimará exige que a cartilha das crianças não venha escrita só em espanhol. Que direito ela defende?',
        right: ['À própria língua', 'Cada povo pode aprender e ensinar no idioma que fala.'],
        wrong: [
          ['À própria justiça', 'Esse é o de resolver conflitos segundo os costumes do povo.'],
          ['À própria terra', 'Ninguém está disputando território.'],
          ['À própria medicina', 'Ele protege os saberes de cura.'],
          [
            'À própria chefia',
            'Escolher as autoridades é outro direito, e não depende da cartilha.',
          ],
        ],
      },
      {
        text: [
          'Este año bailo otra vez en Oruro, con la máscara de mi abuelo, que ya no está. Mi madre, que estuvo enferma, va a ver el desfile sentada. Pero, delante de la Virgen, voy a decir el nombre de mi hermano. El lunes sube a su camión, rumbo a Chile, y la carretera de la montaña me quita el sueño.',
          source('Carta escrita para este livro.'),
        ],
        q: 'O Carnaval de Oruro é festa e também devoção: muitos dançam por fé. Quem escreve esta carta vai dançar para',
        right: [
          'pedir proteção para quem vai viajar',
          'O irmão vai dirigir pela montanha, e é por ele que se dança diante da Virgem.',
        ],
        wrong: [
          [
            'agradecer a cura de alguém da família',
            'A mãe esteve doente e melhorou, mas o nome dito à Virgem será outro.',
          ],
          [
            'cumprir a promessa feita por um parente',
            'A máscara veio do avô; a carta não fala de promessa dele.',
          ],
          [
            'honrar a memória de quem já morreu',
            'O avô é lembrado na máscara, sem ser o motivo da dança.',
          ],
          [
            'pedir trabalho para alguém de casa',
            'O irmão já tem o seu caminhão. O que tira o sono é a estrada.',
          ],
        ],
      },
      {
        text: [
          '¡Hola, Ofelia! Hoy no llego al ensayo. Cruzo a Brasiléia a las siete, porque mi tío abre temprano y los sábados hay mucha fila en la caja. Ya aprendí a decir “troco” y “sacola”. Si ves a la doctora en la universidad, dile que mi abuela está mejor. Vuelvo de noche, con pan de queso para todos. Damián.',
          source('Mensagem escrita para este livro.'),
        ],
        q: 'Entre Cobija e Brasiléia, muita gente cruza a fronteira todos os dias. Para que Damián a cruza neste sábado?',
        right: [
          'Para trabalhar com um parente',
          'O tio abre cedo, há fila no caixa, e Damián já sabe falar do troco: ele atende numa loja.',
        ],
        wrong: [
          [
            'Para estudar com os colegas',
            'A universidade aparece no recado à doutora, e é Ofelia quem talvez passe por lá.',
          ],
          [
            'Para fazer as compras da casa',
            'O pão de queijo vem na volta. “Caja” e “fila” são o dia dele atrás do balcão.',
          ],
          ['Para levar a avó ao médico', 'Ele só manda dizer à doutora que a avó está melhor.'],
          ['Para ensaiar com um grupo', 'Ao ensaio ele vai faltar: “no llego al ensayo”.'],
        ],
      },
      {
        q: 'A cada safra, uma família andina replanta só as batatas que aguentaram a geada. Repetido por milênios, esse gesto criou variedades novas. Como ele se chama?',
        right: ['Seleção', 'Escolher o que replantar vai mudando a planta.'],
        wrong: [
          ['Domesticação', 'Foi o passo anterior: começar a plantar a batata silvestre.'],
          ['Conservação', 'É secar a batata para que dure.'],
          ['Irrigação', 'Levar água à roça não cria variedades.'],
          ['Importação', 'Nada veio de fora nesse caso.'],
        ],
      },
      {
        q: 'Num palco, figuras de chifres e máscaras enormes avançam, até que um dançarino de asas e espada as faz recuar. O que essa dança representa?',
        right: ['O bem contra o mal', 'É a diablada, em que o arcanjo enfrenta os diabos.'],
        wrong: [
          ['O namoro de um casal', 'Esse é o enredo da marinera, dançada com lenços.'],
          ['A briga entre aldeias', 'O combate ritual das comunidades aparece no tinku.'],
          ['A lida dos pastores', 'Quem imita o pastoreio é a llamerada.'],
          [
            'O peso da escravidão',
            'Costuma-se dizer que a morenada o lembra, com seu passo lento.',
          ],
        ],
      },
      {
        q: 'O texto diz: “Bolivianos y peruanos comparten tradiciones”. Um boliviano quer dizer o mesmo de si e dos peruanos: “Nosotros ___ tradiciones”. Qual é a forma?',
        right: ['compartimos', 'Com “nosotros”, os verbos em -ir terminam em -imos.'],
        wrong: [
          ['comparten', 'Essa é a forma de “ellos”, que deixa de fora quem fala.'],
          ['compartís', 'Acompanha “vosotros”.'],
          ['compartes', 'Usa-se com “tú”.'],
          ['compartieron', 'É passado, e de “ellos”.'],
        ],
      },
      {
        text: [
          'Mi barca es pequeña. Por la mañana llevo turistas y por la tarde pesco: así comen mis hijos. Mi padre contaba que los primeros incas salieron de estas aguas. Yo, antes de subir a la barca, saludo al lago, le pido permiso y le dejo unas flores. Si un día no puedo hacerlo, ese día me quedo en casa.',
          source('Depoimento escrito para este livro.'),
        ],
        q: 'O Titicaca tem muitos valores para quem vive à sua volta. Para esta pescadora, ele é, acima de tudo,',
        right: [
          'um ser sagrado, que se respeita',
          'Sem a saudação e a oferenda, ela nem sai para trabalhar.',
        ],
        wrong: [
          [
            'o lugar de onde veio o seu povo',
            'É a lenda que o pai contava. O que guia o dia dela é outra coisa.',
          ],
          [
            'a fonte do alimento dos filhos',
            'A pesca sustenta a casa, mas ela abre mão desse ganho quando não pode saudar o lago.',
          ],
          [
            'o caminho que une dois países',
            'O lago é mesmo da Bolívia e do Peru, só que ela não fala de ir de um ao outro.',
          ],
          [
            'uma atração para os visitantes',
            'Os turistas são o trabalho da manhã, e não o sentido que ela dá ao lago.',
          ],
        ],
      },
      {
        q: 'Antes de pegar o peixe, uma cozinheira de Lima espreme limões e fatia uma cebola. De que herança da cozinha peruana vêm esses dois ingredientes?',
        right: ['Da espanhola', 'Limão e cebola atravessaram o Atlântico com os colonizadores.'],
        wrong: [
          ['Da japonesa', 'A marca dela vem depois, no corte do peixe cru.'],
          ['Da afro-peruana', 'Ela está nos espetinhos, os anticuchos.'],
          ['Da chinesa', 'Os chineses trouxeram o molho de soja e a frigideira funda.'],
          ['Da andina', 'Dos Andes vem a batata.'],
        ],
      },
      {
        text: [
          'Nací en Xapuri; mi padre, en La Paz. Los tíos vienen con sus flautas, y la abuela me cuenta historias del lago. Todo eso me gusta, como le gusta a una visita. Pero el domingo pelo las papas, preparo el maní y, cuando la olla canta, la montaña cabe en nuestra casa de madera. Ahí ya no soy visita.',
          source('Depoimento escrito para este livro.'),
        ],
        q: 'Uma identidade amazônico-andina junta dois mundos numa pessoa. O que mais liga esta moça ao lado andino da família?',
        right: [
          'A comida que ela prepara',
          'Diante da panela, com batata e amendoim, ela deixa de se sentir visita.',
        ],
        wrong: [
          [
            'A língua que fala com a avó',
            'A avó lhe conta histórias, mas a moça não diz em que língua.',
          ],
          [
            'A música que os tios tocam',
            'Ela gosta das flautas “como uma visita”, ou seja, de fora.',
          ],
          ['A fé que aprendeu com o pai', 'Do pai sabemos só que nasceu em La Paz.'],
          [
            'As histórias que lhe contam',
            'São queridas, e mesmo assim ela as ouve como quem está de passagem.',
          ],
        ],
      },
      {
        text: [
          'Niños y niñas: hoy llevamos flores a los soldados de 1879. Ellos no volvieron, y el mar tampoco. Tenemos un lago y grandes ríos; tenemos también buenos amigos chilenos. Pero nuestra puerta al Pacífico sigue cerrada. Aprendan a pedir que se abra: con cartas, con leyes, con buenos argumentos. Una puerta no se abre a gritos.',
          source('Discurso escrito para este livro.'),
        ],
        q: 'A Bolívia perdeu o litoral na Guerra do Pacífico e o recorda no Día del Mar. Neste discurso, a diretora quer levar os alunos a',
        right: [
          'defender pela palavra a volta ao litoral',
          'A porta é a saída para o mar, e cartas, leis e argumentos são o modo de pedi-la.',
        ],
        wrong: [
          [
            'homenagear os que morreram na guerra',
            'As flores abrem a cerimônia. O pedido aos alunos vem depois do “pero”.',
          ],
          [
            'fazer amizade com os jovens do Chile',
            'A amizade já existe, diz ela; o que falta é o mar.',
          ],
          [
            'cuidar das águas que o país ainda tem',
            'O lago e os rios são lembrados como riqueza, sem pedido de cuidado.',
          ],
          [
            'estudar os documentos daquela época',
            'As cartas e as leis de que ela fala ainda serão escritas.',
          ],
        ],
      },
    ],
  },
});
