/*
 * Creates the topic on traditional knowledge and exports the value returned by topic(). The
 * reading starts from cassava, presents four kinds of community as cards, explains the reason
 * behind several practices and goes on to territory and consent. The matching activity then turns
 * those explanations into pairs, so its answers can be found in the paragraphs and cards above it.
 * The consent theme returns in the question, whose hint tells the student to ask before showing
 * what was learned. The calls share no variables; they are linked by the repeated id and by what
 * the texts say to each other.
 */
import { callout, cards, figure, heading, match, topic } from '#book/write.ts';
import { opinion } from './missions.ts';

/**
 * Each inner array in pairs holds a practice and then its result, so position is the answer key
 * and no separate one is given. For example, letting the capoeira grow goes with recovering the
 * soil, from the sentence about land resting after a few harvests. The rubber tree pair rests on
 * the extractivist card and the other four on the paragraph about reasons. Both sides are free of
 * repeated text, and a new pair should keep that, or two links would look equally right. The cards
 * are separate object arguments, not one array, each with icon, title and text. The id 'c08'
 * appears three times.
 */
export default topic({
  id: 'c08',
  title: 'Saberes tradicionais',
  skills: ['CHSOA3C2'],
  reading: [
    'A mandioca-brava, crua, pode matar. Alguém descobriu que, ralada, espremida e torrada, ela vira farinha e dura meses. Essa tecnologia foi criada por povos indígenas, muito antes de existir laboratório, e está no seu prato.',
    '**Saberes tradicionais** são conhecimentos que uma comunidade constrói observando, testando e corrigindo, e que passa adiante pela fala e pela prática. Tradicional não quer dizer parado: cada geração acrescenta algo, e hoje há agentes indígenas que vigiam o território com imagens de satélite.',
    cards(
      {
        icon: '🏹',
        title: 'Povos indígenas',
        text: 'No Acre vivem, entre outros, Huni Kuin, Ashaninka, Yawanawá e Manchineri, cada povo com sua língua, seus roçados e sua medicina.',
      },
      {
        icon: '🥁',
        title: 'Quilombolas',
        text: 'Comunidades negras formadas na resistência à escravidão. Guardam sementes, festas e o uso comum da terra.',
      },
      {
        icon: '🌳',
        title: 'Extrativistas',
        text: 'Seringueiros e castanheiros sabem colher por décadas sem matar a árvore.',
      },
      {
        icon: '🛶',
        title: 'Ribeirinhos',
        text: 'Leem o rio, conhecem a época de cada peixe e plantam na praia que a vazante descobre.',
      },
    ),
    'Cada costume tem a sua razão. O **tipiti**, um espremedor de palha trançada, tira da massa o caldo venenoso. O roçado reúne muitas variedades, porque a praga que mata uma poupa outra. Depois de algumas colheitas, a terra descansa debaixo da **capoeira**, a mata que rebrota. E há comunidades que fecham um lago à pesca até o pirarucu voltar a ser farto.',
    figure('08-tipiti.svg', {
      alt: 'Dois tipitis pendurados numa viga. O primeiro, cheio de massa, é curto e gordo. O segundo, puxado para baixo por uma vara, ficou comprido e fino, e o caldo pinga numa bacia.',
      caption: 'A palha trançada estica, o tubo afina, e o caldo venenoso sai da massa.',
    }),
    heading('Uma floresta cultivada'),
    'A Amazônia não era um vazio. Arqueólogos encontram nela a **terra preta**, solo fértil formado por antigas aldeias com carvão e restos de comida. No leste do Acre há centenas de **geoglifos**, grandes valas em forma de círculo e de quadrado, muitas com cerca de dois mil anos. Parte dos castanhais também parece ser herança de quem manejou a mata.',
    'Esses saberes dependem do território: sem a planta, perde-se o remédio e até a palavra. A Constituição de 1988 reconhece o direito dos indígenas às terras que tradicionalmente ocupam, e o dos quilombolas à propriedade das suas. Imagens de satélite mostram que as terras indígenas estão entre as áreas menos desmatadas do país.',
    heading('De quem é a descoberta?'),
    'Quando uma empresa se apropria de uma espécie ou de um conhecimento sem autorização, fala-se em **biopirataria**. Desde 2015, a lei brasileira da biodiversidade exige o consentimento prévio da comunidade dona do saber e a repartição de benefícios. Já festas, ofícios e modos de fazer podem ser reconhecidos como **patrimônio imaterial**, como o ofício das baianas de acarajé.',
    callout(
      'Um saber não dispensa o outro',
      'Planta também tem dose e risco, e chá não substitui vacina nem soro contra picada de cobra. Quando a parteira e a enfermeira trabalham juntas, quem ganha é a gestante.',
    ),
  ],
  activities: [
    match('c08', {
      title: 'Cada saber resolve um problema',
      instruction: 'Ligue a prática ao que ela consegue.',
      pairs: [
        ['Espremer a massa no tipiti', 'Tirar o caldo venenoso'],
        ['Deixar a capoeira crescer', 'Recuperar o solo do roçado'],
        ['Cortar a seringueira só na casca', 'Ter látex por muitos anos'],
        ['Plantar muitas variedades', 'Não perder tudo numa praga'],
        ['Fechar um lago à pesca', 'Deixar o pirarucu se reproduzir'],
      ],
    }),
    opinion(
      'c08',
      'Qual é o melhor jeito de manter vivo um saber da sua comunidade?',
      'Trazer os mais velhos à escola',
      'Registrar em livro ou gravação',
      'Fazer dele uma fonte de renda',
      'Aprender em casa, fazendo',
    ),
  ],
  questions: [
    {
      ask: 'Peça a alguém que lhe ensine um modo de fazer e registre os passos, com o nome de quem ensinou.',
      hint: 'Pergunte antes se pode mostrar à turma: há conhecimentos que não são para divulgar.',
    },
  ],
  curiosities: [
    'Uma empresa japonesa registrou “cupuaçu” como marca. Após uma campanha nascida no Acre, o registro caiu em 2004.',
    'A quina, casca usada nos Andes, deu origem ao quinino, por muito tempo o principal remédio contra a malária.',
    'O Censo de 2022 foi o primeiro a contar os quilombolas do Brasil: encontrou mais de 1,3 milhão de pessoas.',
  ],
});
