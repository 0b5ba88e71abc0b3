/*
 * Creates a topic that replaces the single label "arte indígena" with six named peoples and one
 * practice of each. The reading first shows a ritual from the inside, then argues that the
 * question to ask is which people, and only then gives the map and the cards that answer it. The
 * map supplies the place, the cards supply the story, and the memory game asks for both names
 * again. A section on what is shown and what is kept follows the cards, and the first question
 * builds on it. All content is fixed data, evaluated once when the module loads.
 */
import { callout, figure, heading, memory, reveal, topic } from '#book/write.ts';

/**
 * The numbers 1 to 6 tie together the SVG map, its alt text and the start of each card label, so
 * reordering or adding a card means changing all of them. Card 3, for instance, is the Içana
 * river, and the alt text puts 3 in the northwest of Amazonas. The memory pairs repeat the card
 * titles exactly but in another order, with clues drawn from the card texts. The Huni Kuin clue
 * mentions the jiboia because that card says the Yawanawá have kenê as well, so the word alone
 * would fit two peoples. The last question needs card 5, where mourning and wrestling share one
 * festival.
 */
export default topic({
  id: 'b4t1',
  title: 'Povos e Festas da Floresta',
  skills: ['EM13LGG601', 'EM13LGG604'],

  reading: [
    'Faltam dois dias para a festa, e a aldeia inteira trabalha. Um rapaz raspa jenipapo para a tinta. Duas primas discutem quem errou a última volta da pulseira. Um velho ensina um canto a três crianças, e a menor só quer saber se vai ter banho de rio. Vai.',
    'Quem chega de fora talvez veja um espetáculo. Quem é de dentro está fazendo muitas coisas de uma vez: recebendo parentes, lembrando os mortos, ensinando os pequenos, agradecendo, namorando. Num **ritual**, a arte não vem depois do que importa. Ela é o modo de fazer o que importa.',

    heading('Um nome para cada um'),
    'São centenas de **povos** indígenas no Brasil, com mais de uma centena e meia de línguas. “Arte indígena”, no singular, diz tão pouco quanto “comida estrangeira”. Por isso a primeira pergunta diante de uma cesta, de um canto ou de um desenho é sempre: de que povo?',
    figure('10-mapa.svg', {
      alt: 'Mapa do Brasil com seis números. O 1 e o 2 ficam no Acre, no extremo oeste. O 3 fica no noroeste do Amazonas. O 4, no leste do Amazonas. O 5, no norte de Mato Grosso. O 6, no litoral do Sul e do Sudeste.',
      caption:
        'Os números são os das cartas. Cada povo vive em mais lugares do que cabe num ponto.',
    }),
    reveal('povos', {
      title: 'Seis cartas, seis artes',
      instruction: 'Abra as cartas uma a uma. O jogo da memória, logo depois, vai cobrar.',
      single: true,
      items: [
        {
          label: '1 · rio Gregório, Acre',
          title: 'Yawanawá',
          text: 'Nos dias do Festival Mariri, aldeias e convidados se reúnem para cantos, danças de mãos dadas, pinturas no corpo e brincadeiras que ocupam o terreiro até tarde. *Mariri* é palavra de mais de um povo da região, e cada um tem o seu.',
        },
        {
          label: '2 · Jordão e outros rios, Acre',
          title: 'Huni Kuin',
          text: 'As mulheres tecem no algodão os *kenê*, padrões geométricos que têm nome e história: conta-se que foi a jiboia quem os ensinou. Outros povos da mesma família de línguas, a Pano, também têm os seus, e entre eles estão os Yawanawá.',
        },
        {
          label: '3 · rio Içana, Amazonas',
          title: 'Baniwa',
          text: 'Os homens trançam cestos de **arumã**, uma planta de talo comprido e liso. Parte dos talos é tingida, e o desenho nasce do cruzamento do claro com o escuro. Errou um talo, a figura entorta na volta seguinte.',
        },
        {
          label: '4 · rio Andirá, Amazonas',
          title: 'Sateré-Mawé',
          text: 'No ritual da Tocandira, rapazes calçam luvas de palha trançada onde estão presas formigas de ferroada muito forte, e dançam com os parentes em volta. É a passagem para a vida adulta, cuidada por quem a conhece há gerações. Fora de lá, seria só um perigo.',
        },
        {
          label: '5 · Alto Xingu, Mato Grosso',
          title: 'Povos do Alto Xingu',
          text: 'Kuikuro, Kamayurá, Yawalapiti e outros se encontram no **Kuarup**, a despedida de quem morreu. No centro da aldeia ficam troncos pintados e enfeitados, um para cada morto que se homenageia. Chora-se a noite toda. De manhã há luta, e a tristeza ganha licença para ir embora.',
        },
        {
          label: '6 · Sul e Sudeste, e também países vizinhos',
          title: 'Guarani',
          text: 'No Nhemongaraí, a comunidade se reúne na casa de reza, com cantos e maracás, e quem conduz a cerimônia revela o nome de cada criança. O nome não é escolhido: ele é escutado.',
        },
      ],
    }),

    heading('O que se mostra e o que se guarda'),
    'Algumas festas recebem visitantes; outras, não. Há cantos que se podem gravar e cantos que só existem na noite certa. Quem decide é o povo. Uma foto sem licença pode levar embora uma coisa que ninguém quis dar, mesmo que a pessoa de câmera na mão esteja encantada.',
    callout(
      'Saiu na fachada',
      'Em 2024, quem chegava à Bienal de Veneza, na Itália, uma das maiores exposições de arte do mundo, dava de cara com um prédio coberto de jacarés, cobras e gente de todas as cores. Era uma pintura do MAHKU, o Movimento dos Artistas Huni Kuin. Ele nasceu no Jordão.',
    ),
  ],

  activities: [
    memory('b4', {
      title: 'Memória da floresta',
      symbol: '🌿',
      turnBack: 900,
      pairs: [
        ['Yawanawá', 'Festival Mariri'],
        ['Povos do Alto Xingu', 'Ritual do Kuarup'],
        ['Huni Kuin', 'Kenê ensinado pela jiboia'],
        ['Baniwa', 'Cestaria de arumã'],
        ['Sateré-Mawé', 'Ritual da Tocandira'],
        ['Guarani', 'Nhemongaraí'],
      ],
      mascot: { done: 'PERFEITO! Todos os pares! Você conhece os povos da floresta! 🌿🏆' },
    }),
  ],

  questions: [
    {
      ask: 'Pense em uma festa da sua família ou da sua comunidade. O que nela é para todos verem, e o que é só de quem é de casa?',
      hint: 'Percorra a festa do começo ao fim, como uma visita curiosa. Em que momento alguém fecharia a porta, com toda a educação? Pode ser uma oração, uma receita, uma piada antiga. Não é preciso contar o que acontece ali dentro. Conte apenas como se sabe que aquilo é de dentro.',
    },
    {
      ask: 'Um cartaz anuncia: “Exposição de arte indígena”. Reescreva-o para que diga mais.',
      hint: 'Faça ao cartaz as perguntas que você faria a qualquer exposição: quem fez, onde, quando, por quê? Compare “música brasileira” com “as sanfonas de um forró de Caruaru nos anos 1950”. Se faltar alguma informação, invente-a e ponha uma estrela, para lembrar que seria preciso perguntar.',
    },
    {
      ask: 'No Kuarup, quem chora e quem luta estão na mesma festa. Que outras despedidas juntam tristeza e alegria? Por quê?',
      hint: 'Há muitas que não têm a ver com morte: o último dia de aula, a mudança de um vizinho, a aposentadoria de uma merendeira. Escolha uma e separe o que se faz com o corpo: comer, cantar, abraçar, ficar em silêncio. Qual dessas coisas ajudaria uma pessoa que não consegue dizer nada?',
    },
  ],
});
