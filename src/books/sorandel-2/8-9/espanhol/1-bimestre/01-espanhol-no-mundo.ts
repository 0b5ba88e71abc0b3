/*
 * Builds a full Spanish topic as one literal: reading, a separate part on the countries,
 * activities, open questions and a quiz. The helpers run while the module loads and turn short
 * arguments into blocks, which are then placed among plain paragraphs in reading order. General
 * blocks come from the kit, while the word pairs, sentences and true-or-false items come from the
 * course's own helpers, and chipLab gathers the sentences into one activity. The parts are tied by
 * their facts, since the activities and the quiz ask about figures, places and words that the
 * reading gives.
 */
import { callout, cards, heading, match, picker, source, table, topic } from '#book/write.ts';
import { pairs, sentence, statements } from '../course.ts';
import { chipLab } from './labs.ts';

/**
 * Shortens the picker entries to four positional strings, and the third, the population, ends up
 * in the field called preview. All four are strings, so the compiler cannot notice two that were
 * swapped. The first is a two-letter country code, not an emoji. The population is display text
 * with a Portuguese decimal comma, as in '3,5 milhões', so it cannot be used for sorting or sums;
 * entries stand in the order written. There are 21 calls, and that number is repeated in the
 * picker title, the reading, a card and a practice sentence, which must change with the list.
 */
const country = (flag: string, title: string, millions: string, text: string) => ({
  flag,
  title,
  preview: millions,
  text,
});

/**
 * Several figures must agree across this literal. The table rows add up to the total in the text,
 * 496 + 75 + 24 = 595, and the cards and first quiz question reuse them. The pairs message
 * promises 10 pairs, matching the ten words listed. The quiz has ten questions and a ten-letter
 * key, each with one right and four wrong answers, so adding or removing a question touches the
 * key too. Wrong answers borrow true facts from the reading, such as Mexico's 132 million, and
 * their reasons say where each belongs. In [[noche|Noite.]] the bar separates Spanish from its
 * Portuguese note.
 */
export default topic({
  id: 't1',
  title: 'A Língua Espanhola no Mundo',
  skills: ['c1', 'c6'],
  reading: [
    'Quem sai de Brasiléia e entra em Cobija ouve, poucos minutos depois, uma vendedora dizer: [[¡Hola! ¿Qué va a llevar?|Olá! O que vai levar?]] O rio é o mesmo, o calor também. A língua mudou, e com ela dá para conversar daqui até o México.',
    callout(
      'Toque e ouça',
      'Toda palavra com pontinhos embaixo fala e mostra o que quer dizer. Experimente: [[bienvenidos|Bem-vindos. O v espanhol soa como b.]]',
    ),
    heading('Quanta gente fala?'),
    'O espanhol é **língua oficial**, a das leis e da escola, em 21 países, contando Porto Rico, que é território dos Estados Unidos. Quem o fala é [[hispanohablante|Falante de espanhol. O h não tem som.]]. Em 2022, o Instituto Cervantes somou cerca de 595 milhões de pessoas, em três grupos:',
    table(
      ['Grupo', 'Quem é', 'Milhões'],
      ['Nativos', 'Aprenderam em casa: é sua **língua materna**', '496'],
      ['Domínio limitado', 'Usam como **segunda língua**, sem dominar tudo', '75'],
      ['Estudantes', 'Aprendem em aula, como **língua estrangeira**', '24'],
    ),
    'Naquele ano, era a segunda língua em falantes nativos, atrás do mandarim; a quarta no total de falantes; a terceira na internet. O país com mais falantes é o México. Nos Estados Unidos são dezenas de milhões, por várias razões: no Texas e na Califórnia, terras que já foram mexicanas, a língua estava lá antes da fronteira; a Miami chegaram exilados cubanos; a Nova York, migrantes de Porto Rico.',
    heading('Uma família, muitos sotaques'),
    'O latim dos romanos é a **língua-mãe** do espanhol, do português, do francês e do italiano, as **línguas românicas**. Por isso elas são irmãs: de *nocte* saíram [[noche|Noite. O ch soa como em tchau.]] e *noite*. Já o inglês e o guarani pertencem a outras famílias.',
    'Dos dez vizinhos do Brasil, sete falam espanhol. Na Guiana a língua oficial é o inglês; no Suriname, o neerlandês; na Guiana Francesa, o francês. O Paraguai tem duas: espanhol e guarani.',
    'Cada região fala a sua **variedade**, e nenhuma é mais certa que a outra:',
    picker('variedades', {
      title: 'Cinco jeitos de falar',
      instruction: 'Escolha uma região, e depois toque no espanhol para ouvi-lo.',
      items: [
        {
          emoji: '🧉',
          title: 'Argentina',
          label: '*Vos* no lugar de *tú*',
          text: '[[vos tenés|Você tem. Em outros lugares: tú tienes.]] O verbo muda junto com o pronome.',
        },
        {
          emoji: '🏰',
          title: 'Espanha',
          label: '*Vosotros* para um grupo de amigos',
          text: '[[vosotros tenéis|Vocês têm. Na América: ustedes tienen.]] Com gente desconhecida, também lá se diz *ustedes*.',
        },
        {
          emoji: '🏔️',
          title: 'Andes',
          label: 'Muitos diminutivos',
          text: '[[ahorita|Agorinha.]] Quem pede um [[cafecito|Cafezinho.]] não quer uma xícara menor: quer ser gentil.',
        },
        {
          emoji: '🏝️',
          title: 'Caribe',
          label: 'O *s* final vira um sopro',
          text: '[[los amigos|Os amigos. No Caribe soa quase como loh amigoh.]] Na escrita, o *s* continua lá.',
        },
        {
          emoji: '🌽',
          title: 'México',
          label: 'Palavras indígenas',
          text: '[[elote|Espiga de milho verde. Vem do náuatle.]] Em outros países, a mesma espiga é [[choclo|Espiga de milho verde. Vem do quéchua.]].',
        },
      ],
    }),
    'Agora ligue o rádio. Leia uma vez sem tocar em nada, e veja quanto já entende. Qual dos três ouvintes é argentino?',
    callout(
      'Radio de la mañana',
      '¡Buenos días a todos los que nos [[escuchan|Escutam.]]! Nos escribe Wara, de Bolivia: «Hace frío y [[todavía|Ainda.]] es de noche». Desde Malabo, en África, Crispín pide una canción para su abuela. Y Lautaro pregunta: «¿Vos sabés qué hora es en México?».',
      'Tres oyentes, tres acentos y una [[sola|Só, única.]] lengua. ¡Seguimos!',
    ),
    source('Programa de rádio escrito para este livro.'),
    'As línguas indígenas deram palavras a todas as variedades. Do náuatle, dos astecas, veio [[chocolate|Chocolate.]]; do quéchua, dos Andes, [[papa|Batata.]]; do taíno, do Caribe, [[hamaca|Rede de dormir.]]; do tupi-guarani, [[jaguar|Onça-pintada. O j soa como o rr de carro.]].',
    heading('No fone, na estante e na tela'),
    'O reggae nasceu na Jamaica e ganhou letras em espanhol no Panamá. Nos anos 1990, jovens de Porto Rico o misturaram ao hip-hop dos Estados Unidos: era o **reggaeton**, que depois fez de Medellín, na Colômbia, uma segunda casa.',
    'O colombiano Gabriel García Márquez, Nobel de 1982, ficou famoso pelo **realismo mágico**: o impossível acontece e ninguém se espanta. No cinema, os mexicanos Alfonso Cuarón (*Roma*, sobre uma empregada doméstica), Guillermo del Toro (*O labirinto do fauno*, com monstros e fadas) e Alejandro Iñárritu (*Amores brutos*, três histórias ligadas por um acidente) ganharam o Oscar de direção ao longo da carreira. O espanhol Pedro Almodóvar (*Tudo sobre minha mãe*) e o argentino Juan José Campanella (*O segredo dos seus olhos*, sobre um crime antigo) também tiveram filmes premiados.',
  ],
  parts: [
    {
      title: '🌍 Países',
      reading: [
        picker('paises', {
          title: 'Os 21 países',
          instruction: 'O número é o de habitantes, arredondado. Toque em um país para conhecê-lo.',
          items: [
            country(
              'mx',
              'México',
              '132 milhões',
              'É o maior país de língua espanhola. Tem dezenas de línguas indígenas vivas, como o náuatle, que nos deu [[tomate|Tomate.]].',
            ),
            country(
              'co',
              'Colômbia',
              '52 milhões',
              'Terra da cantora Shakira e do escritor García Márquez. Lá, um cafezinho preto é um [[tinto|Na Colômbia, café preto. Na Espanha, vinho tinto.]].',
            ),
            country(
              'es',
              'Espanha',
              '48 milhões',
              'A língua nasceu em Castela, e por isso também se chama [[castellano|Castelhano.]]. Foi na Espanha que Cervantes escreveu *Dom Quixote*.',
            ),
            country(
              'ar',
              'Argentina',
              '47 milhões',
              'País do tango. Os imigrantes italianos deixaram sua melodia no sotaque de Buenos Aires, apelidada de Rainha do Prata.',
            ),
            country(
              'pe',
              'Peru',
              '34 milhões',
              'Vizinho do Acre, guarda a cidade inca de Machu Picchu. Milhões de peruanos falam quéchua.',
            ),
            country(
              've',
              'Venezuela',
              '28 milhões',
              'Tem dezenas de línguas indígenas e as maiores reservas conhecidas de petróleo. Seu pão de milho é a [[arepa|Pão redondo de farinha de milho.]].',
            ),
            country(
              'cl',
              'Chile',
              '20 milhões',
              'Uma faixa comprida entre os Andes e o Pacífico. Dois poetas seus ganharam o Nobel: Gabriela Mistral e Pablo Neruda.',
            ),
            country(
              'ec',
              'Equador',
              '17 milhões',
              'Leva o nome da linha que o atravessa. Reúne os Andes, a Amazônia e as ilhas Galápagos.',
            ),
            country(
              'gt',
              'Guatemala',
              '17 milhões',
              'Tem a maior população indígena da América Central. As ruínas maias de Tikal são patrimônio mundial.',
            ),
            country(
              'cu',
              'Cuba',
              '11 milhões',
              'Berço do *son*, o ritmo que deu origem à salsa. Nas ruas antigas de Havana se ouve um espanhol rápido e cantado.',
            ),
            country(
              'bo',
              'Bolívia',
              '12 milhões',
              'Vizinha do Acre. A capital é Sucre, mas o governo fica em La Paz, perto do lago Titicaca.',
            ),
            country(
              'py',
              'Paraguai',
              '7 milhões',
              'Espanhol e guarani convivem na rua e na escola. Muita gente troca de língua no meio da frase.',
            ),
            country(
              'uy',
              'Uruguai',
              '3,5 milhões',
              'Pequeno e muito escolarizado, fala como os argentinos do outro lado do rio da Prata. Sediou a primeira Copa do Mundo, em 1930.',
            ),
            country(
              'do',
              'R. Dominicana',
              '11 milhões',
              'Terra do merengue e da bachata, divide uma ilha com o Haiti. Santo Domingo é a mais antiga cidade de fundação europeia ainda habitada na América.',
            ),
            country(
              'hn',
              'Honduras',
              '10 milhões',
              'Em Copán, patrimônio mundial, os maias cobriram uma escadaria inteira com sua escrita.',
            ),
            country(
              'sv',
              'El Salvador',
              '6 milhões',
              'O menor país da América Central continental. Uma grande comunidade salvadorenha vive nos Estados Unidos.',
            ),
            country(
              'ni',
              'Nicarágua',
              '6,5 milhões',
              'Tem o maior lago da América Central. Até tubarões já chegaram a ele, subindo o rio desde o Caribe.',
            ),
            country(
              'cr',
              'Costa Rica',
              '5 milhões',
              'Aboliu o exército em 1948 e vive muito do turismo ecológico. O cumprimento de lá é [[¡Pura vida!|Tudo ótimo!]]',
            ),
            country(
              'pa',
              'Panamá',
              '4,5 milhões',
              'Seu canal, aberto em 1914, deixa os navios passarem do Atlântico ao Pacífico.',
            ),
            country(
              'pr',
              'Porto Rico',
              '3 milhões',
              'A ilha do reggaeton e de Bad Bunny é território dos Estados Unidos. Espanhol e inglês são oficiais.',
            ),
            country(
              'gq',
              'G. Equatorial',
              '1,5 milhão',
              'Antiga colônia da Espanha na África. Além do espanhol, o francês e o português são oficiais.',
            ),
          ],
        }),
        heading('O espanhol em números (2022)'),
        cards(
          { icon: '🗣️', title: '595 milhões', text: 'falam ou estudam a língua' },
          { icon: '🏠', title: '496 milhões', text: 'a aprenderam em casa' },
          { icon: '🌎', title: '21 países', text: 'a têm como oficial, com Porto Rico' },
          { icon: '🥈', title: '2º lugar', text: 'em falantes nativos' },
          { icon: '💻', title: '3º lugar', text: 'entre as línguas da internet' },
          { icon: '🤝', title: '7 vizinhos', text: 'do Brasil falam espanhol' },
        ),
      ],
    },
  ],
  activities: [
    chipLab(
      't1',
      sentence(
        'El español es la segunda lengua materna más hablada.',
        'O espanhol é a segunda língua materna mais falada.',
        'está, mas, falado, segundo',
        [
          'Verbo SER',
          '“Es” é “é”',
          'O verbo ser diz o que algo é. Com um ordinal e “más”, indica o lugar numa classificação.',
          'Es el primer día. (É o primeiro dia.)',
          'Es la calle más larga. (É a rua mais comprida.)',
        ],
      ),
      sentence(
        'Hay veintiún países con el español como lengua oficial.',
        'Há vinte e um países com o espanhol como língua oficial.',
        'é, dois, aí, sem',
        [
          'HAY',
          '“Hay” é “há”',
          'Serve para dizer que algo existe, e não muda no plural.',
          'Hay una plaza. (Há uma praça.)',
          'Hay dos plazas. (Há duas praças.)',
        ],
      ),
      sentence(
        'Bolivia y Perú son los vecinos de nuestro estado.',
        'Bolívia e Peru são os vizinhos do nosso estado.',
        'som, é, vacinas, seu',
        [
          'SER no plural',
          '“Son” é “são”',
          'No presente: soy, eres, es, somos, sois, son.',
          'Ellos son peruanos. (Eles são peruanos.)',
          'Somos amigos. (Somos amigos.)',
        ],
      ),
      sentence(
        'El reguetón es muy popular entre los jóvenes.',
        'O reggaeton é muito popular entre os jovens.',
        'muitos, pouco, jovem, são',
        [
          'MUY',
          '“Muy” ou “mucho”?',
          '“Muy” vem antes de adjetivo ou advérbio. “Mucho” acompanha substantivo ou verbo.',
          'Es muy alto. (É muito alto.)',
          'Llueve mucho. (Chove muito.)',
        ],
      ),
      sentence(
        'García Márquez ganó el Premio Nobel de Literatura.',
        'García Márquez ganhou o Prêmio Nobel de Literatura.',
        'ganho, ganha, ele, perdeu',
        [
          'Passado',
          '“Ganó” é “ganhou”',
          'O acento muda a pessoa e o tempo: “gano” é eu ganho; “ganó” é ele ganhou.',
          'Ella ganó ayer. (Ela ganhou ontem.)',
          'Yo siempre gano. (Eu sempre ganho.)',
        ],
      ),
      sentence(
        'El español es la tercera lengua de internet.',
        'O espanhol é a terceira língua da internet.',
        'terceiro, treze, terça, está',
        [
          'Ordinais',
          '“Tercera” é “terceira”',
          'O ordinal concorda com o substantivo: primero e primera, segundo e segunda, tercero e tercera.',
          'Es la primera clase. (É a primeira aula.)',
          'Vivo en el segundo piso. (Moro no segundo andar.)',
        ],
      ),
    ),
    pairs(
      't1',
      {
        symbol: '🌎',
        won: {
          dialog:
            'Você encontrou todos os 10 pares! ¡Muy bien! Isso mostra que você já conhece vocabulário básico em espanhol.',
        },
      },
      {
        hola: 'olá',
        gracias: 'obrigado',
        lengua: 'língua',
        ciudad: 'cidade',
        noche: 'noite',
        calle: 'rua',
        escuela: 'escola',
        hablar: 'falar',
        puente: 'ponte',
        niño: 'menino',
      },
    ),
    statements(
      't1',
      [
        'O país com mais falantes de espanhol é a Espanha.',
        false,
        'É o México, que tem mais que o dobro da população espanhola.',
      ],
      ['Um país da África tem o espanhol como língua oficial.', true, 'É a Guiné Equatorial.'],
      [
        'Nove dos dez vizinhos do Brasil falam espanhol.',
        false,
        'São sete. Ficam de fora Guiana, Suriname e Guiana Francesa.',
      ],
      [
        'O francês e o espanhol nasceram da mesma língua.',
        true,
        'Os dois vêm do latim, como o português.',
      ],
      [
        'Na Argentina se diz *vos* onde outros dizem *tú*.',
        true,
        'E o verbo muda junto: *vos tenés*.',
      ],
      [
        'O reggaeton surgiu na Colômbia, por volta de 1970.',
        false,
        'Ele tomou forma em Porto Rico, nos anos 1990.',
      ],
    ),
    match('t1', {
      title: '🔗 Ligue cada país',
      instruction: 'Toque em um país e depois na descrição dele.',
      won: { dialog: 'Você conectou todos os pares corretamente! ¡Muy bien!' },
      pairs: [
        ['México 🇲🇽', 'Tem o maior número de falantes'],
        ['Paraguai 🇵🇾', 'Também fala guarani'],
        ['Panamá 🇵🇦', 'Liga dois oceanos por um canal'],
        ['Peru 🇵🇪', 'Guarda Machu Picchu'],
        ['Costa Rica 🇨🇷', 'Aboliu o exército'],
      ],
    }),
  ],
  reminder:
    'Esta orientação é para te ajudar a pensar, não para substituir sua resposta. Use suas próprias palavras!',
  questions: [
    {
      ask: 'Como uma língua nascida num canto da Espanha chegou a tantos lugares?',
      hint: 'Separe três momentos: a colonização da América, as migrações e a época da música e do cinema. Em qual deles houve força, e em qual houve escolha?',
    },
    {
      ask: 'Por que um argentino e um mexicano falam de jeitos tão diferentes?',
      hint: 'Compare a fala acreana com a gaúcha. Depois pense em quem já vivia em cada país e em quem chegou: indígenas, africanos, italianos.',
    },
    {
      ask: 'Que artistas ou ritmos em espanhol você conhece? Como eles influenciam os jovens?',
      hint: 'Lembre o que toca no rádio e nas festas. Alguma palavra, roupa ou passo de dança veio junto?',
    },
    {
      ask: 'García Márquez ganhou o Nobel em 1982. Por que um brasileiro deveria conhecer escritores de língua espanhola?',
      hint: 'Imagine o que um estrangeiro descobriria sobre o Acre lendo uma história de seringal. Agora inverta os papéis.',
    },
    {
      ask: 'O espanhol é uma das línguas mais usadas na internet. Que portas isso abre para um jovem do Acre?',
      hint: 'Escolha uma profissão e descreva um dia de trabalho com um cliente de Cobija ou de Lima. Pense também em cursos.',
    },
    {
      ask: 'A semelhança entre português e espanhol é uma vantagem e uma armadilha. Explique.',
      hint: 'Anote três palavras que você entendeu de primeira. Compare com “tinto”, que na Colômbia é café.',
    },
    {
      ask: 'Por que se fala espanhol na Guiné Equatorial?',
      hint: 'Pergunte-se por que Angola e Moçambique falam português. A explicação é parecida.',
    },
  ],
  curiosities: [
    'O espanhol avisa que vem pergunta: ela começa com um ponto de interrogação de cabeça para baixo.',
    'O til do ñ nasceu de um n pequeno que os copistas escreviam sobre o outro, para poupar espaço.',
  ],
  quiz: {
    id: 'quizT1',
    key: 'BADDACBECE',
    questions: [
      {
        q: 'Yara mora em Xapuri e só tem contato com o espanhol nas aulas. No relatório de 2022 do Instituto Cervantes, qual é o tamanho do grupo formado apenas por gente como ela?',
        right: ['Cerca de 24 milhões', 'São os que estudam o espanhol como língua estrangeira.'],
        wrong: [
          ['Cerca de 595 milhões', 'Essa é a soma dos três grupos.'],
          ['Cerca de 496 milhões', 'Esses aprenderam em casa, desde pequenos.'],
          ['Cerca de 132 milhões', 'O número é o da população do México.'],
          ['Cerca de 75 milhões', 'Esses usam o espanhol como segunda língua, fora da aula.'],
        ],
      },
      {
        q: 'Os romanos diziam “lacte”. Com os séculos, a palavra virou “leche” em Castela. Que relação há entre as duas línguas desse exemplo?',
        right: ['Uma nasceu da outra', 'O latim é a língua-mãe do espanhol.'],
        wrong: [
          ['As duas são irmãs', 'Irmãs são o espanhol e o português, filhos do latim.'],
          ['São de famílias diferentes', 'É o caso do espanhol e do guarani.'],
          ['São variedades regionais', 'Variedades são a fala de Lima e a de Madri, por exemplo.'],
          [
            'Uma só cedeu palavras à outra',
            'Foi o que fez o náuatle; o latim deu a língua inteira.',
          ],
        ],
      },
      {
        q: 'Sete vizinhos do Brasil falam espanhol. Um viajante sai de Roraima e entra num dos outros três, a Guiana. Em que língua estão escritas as leis de lá?',
        right: ['Inglês', 'A Guiana é o único dos nossos vizinhos que o tem como língua oficial.'],
        wrong: [
          ['Espanhol', 'De Roraima também se chega à Venezuela, e é lá que ele é oficial.'],
          ['Francês', 'Ele é da Guiana Francesa, ao lado do Amapá.'],
          ['Neerlandês', 'Essa é a língua oficial do Suriname.'],
          ['Guarani', 'Divide o posto com o espanhol no Paraguai.'],
        ],
      },
      {
        q: 'Um documentário sobre o reggaeton quer filmar onde o reggae ganhou letras em espanhol, antes da mistura com o hip-hop. Para onde a equipe deve ir?',
        right: ['Panamá', 'O reggae em espanhol feito ali preparou o caminho do reggaeton.'],
        wrong: [
          ['Porto Rico', 'Lá aconteceu o passo seguinte, a mistura dos anos 1990.'],
          ['Jamaica', 'É a terra do reggae original, que não era cantado em espanhol.'],
          ['Colômbia', 'Medellín adotou o ritmo quando ele já existia.'],
          ['Estados Unidos', 'De lá veio o hip-hop.'],
        ],
      },
      {
        text: [
          'En septiembre las sillas de la cocina empezaron a echar hojas.',
          '—Este año las naranjas vienen temprano —dijo mi madre, y colgó un cartel en la puerta: «Dos pesos la docena».',
          'A mí me tocaba regar las patas. Mi hermano jugaba a perderse entre las ramas. La vecina pidió una flor para su sala, y mi padre le dijo el precio. Desde el lunes comíamos de pie.',
          '—El próximo año compramos seis sillas más —dijo él, y siguió contando monedas.',
          source('Conto escrito para este livro.'),
        ],
        q: 'No realismo mágico, o impossível acontece e ninguém se espanta. Nesse conto, os pais tratam as cadeiras que brotam como',
        right: [
          'uma chance de ganhar dinheiro',
          'A mãe anuncia as laranjas, e o pai cobra até uma flor e quer mais cadeiras. Ninguém pergunta como aquilo é possível.',
        ],
        wrong: [
          ['um presente para a vizinha', 'Ela pede uma flor, e o pai lhe diz quanto custa.'],
          [
            'um incômodo de todo ano',
            'Come-se de pé, é verdade, mas o pai quer comprar mais seis cadeiras.',
          ],
          [
            'uma tarefa para os filhos',
            'Quem narra rega os pés das cadeiras; os pais pensam é na venda.',
          ],
          ['uma brincadeira de criança', 'Brincar entre os galhos é coisa do irmão.'],
        ],
      },
      {
        text: [
          '¡Hola, Mireya! ¡Qué alegría!',
          'El sábado cumplo catorce años y hay fiesta en casa, a las seis.',
          'Si venís en colectivo, tenés que bajar en la plaza: nuestra calle está cerrada.',
          'Un favor: necesito tu guitarra esa noche.',
          'Un abrazo grande, y hasta el sábado.',
          source('Mensagem escrita para este livro.'),
        ],
        q: 'Na Argentina se usa “vos” no lugar de “tú”, e o verbo muda junto. Em que parte da mensagem esse traço aparece?',
        right: [
          'No aviso sobre o caminho',
          '“Tenés que bajar” é a forma de “vos”. Com “tú”, seria “tienes que bajar”.',
        ],
        wrong: [
          ['Na saudação do começo', '“Hola” e “qué alegría” se dizem em todos os países.'],
          ['No convite para a festa', '“Cumplo” é a forma de “yo”, igual em toda parte.'],
          [
            'No pedido de um favor',
            '“Tu guitarra” engana: quem diz “vos” também diz “tu” para o que é do outro.',
          ],
          ['Na despedida do final', 'Ali não há nenhum verbo que possa mudar.'],
        ],
      },
      {
        text: [
          'Vivo en Chicago. El panadero de mi calle es mexicano, y su abuelo recogía tomates en California. La familia de mi profesora ya estaba en Texas cuando Texas era México. Mi mamá llegó de Quito a los diecinueve años, con una maleta y una carta de la universidad: no tenía que pagar nada. Aquí conoció a mi papá, que es de Ohio y solo habla inglés.',
          source('Depoimento escrito para este livro.'),
        ],
        q: 'O espanhol chegou aos Estados Unidos por vários caminhos. Qual deles explica por que se fala espanhol na casa de quem escreve?',
        right: [
          'Uma bolsa de estudos',
          'A carta da universidade, sem nada a pagar, levou a mãe de Quito para lá.',
        ],
        wrong: [
          ['Uma mudança de fronteira', 'É a história da professora: o Texas já foi México.'],
          ['Um trabalho na colheita', 'Quem colhia tomates era o avô do padeiro.'],
          ['Um casamento no exterior', 'Ele veio depois, e com um homem que só fala inglês.'],
          [
            'Uma fuga por causa da política',
            'Foi o caso de muitos cubanos de Miami, que o texto não cita.',
          ],
        ],
      },
      {
        q: 'Na receita há “chocolate”, palavra dos astecas, e na varanda há uma “hamaca”, palavra do Caribe. De que língua vem o nome do que está na varanda?',
        right: ['Taíno', 'Era a língua das ilhas onde os espanhóis chegaram primeiro.'],
        wrong: [
          ['Náuatle', 'Dele veio o nome do que está na receita.'],
          ['Quéchua', 'É dos Andes, e deu “papa”.'],
          ['Guarani', 'Da família tupi-guarani veio “jaguar”.'],
          ['Latim', 'Os romanos não conheceram a rede de dormir americana.'],
        ],
      },
      {
        q: 'O cineclube quer um diretor premiado de língua espanhola, mas que não seja mexicano nem europeu. Quem serve?',
        right: ['Campanella', 'O diretor de O segredo dos seus olhos é argentino.'],
        wrong: [
          ['Cuarón', 'Quem dirigiu Roma nasceu no México.'],
          ['Del Toro', 'O criador do fauno é mexicano.'],
          ['Almodóvar', 'Ele é espanhol, portanto europeu.'],
          ['Iñárritu', 'É o terceiro do trio mexicano.'],
        ],
      },
      {
        text: [
          'Vivo en Epitaciolândia. Con el español entiendo las canciones de la radio. En la tienda de mi tío atiendo a los clientes de Cobija, y uno de ellos es hoy mi mejor amigo. Todo eso llegó sin buscarlo. Yo repetía los verbos delante de la pared de mi cuarto: allí está el mapa de Cusco, con un círculo rojo en la escuela de música. Las clases empiezan en marzo.',
          source('Relato de Benicio, escrito para este livro.'),
        ],
        q: 'Para quem mora perto da fronteira, o espanhol abre várias portas. Com que objetivo Benicio se esforçou para aprendê-lo?',
        right: [
          'Estudar em outro país',
          'O mapa na parede marca a escola de Cusco, no Peru, onde ele vai ter aulas.',
        ],
        wrong: [
          ['Conseguir um emprego', 'Ele atende na loja do tio, mas isso “llegó sin buscarlo”.'],
          ['Fazer novas amizades', 'O amigo apareceu no balcão, sem que ele o procurasse.'],
          [
            'Entender as canções',
            'Ele as entende hoje; não era para elas que olhava ao repetir os verbos.',
          ],
          [
            'Ajudar os viajantes',
            'Os clientes de Cobija são fregueses da loja, e não gente perdida.',
          ],
        ],
      },
    ],
  },
});
