import { callout, figure, heading, list, pictures, reveal, table, topic } from '#book/write.ts';

export default topic({
  id: 't09',
  title: 'A Carta de Caminha',
  skills: ['EM13LP48', 'EM13LP03'],

  reading: [
    'Imagine descrever um lugar para alguém que nunca o viu, sem foto, sabendo que esse alguém é o seu rei. Foi a tarefa de Pero Vaz de Caminha, que viajava na frota de Pedro Álvares Cabral. Em 22 de abril de 1500, os navios avistaram um monte no sul da atual Bahia. Em 1º de maio, Caminha assinou sua carta a dom Manuel.',
    figure('09-rota.svg', {
      alt: 'Mapa simples do Atlântico. Uma linha sai de Lisboa, desce pela costa da África e chega à Bahia. Outra, tracejada, volta a Lisboa com a carta.',
      caption: 'A frota seguiu para a Índia. Um navio voltou com a notícia.',
    }),
    heading('O que a carta conta'),
    'Caminha narra os dias em ordem, como num diário. Descreve os habitantes, seus corpos pintados, seus arcos e enfeites de penas. Conta que dois deles subiram a bordo, estranharam a comida e quase se assustaram com uma galinha. Elogia as águas, diz que ainda não pôde saber se há ouro e aconselha o rei a converter aquela gente.',
    'Quatro interesses atravessam o texto: o **econômico**, atrás de metais e terra fértil; o **religioso**, de espalhar a fé católica; o **náutico**, de ter uma parada no caminho da Índia; e o **pessoal**, pois o autor termina pedindo um favor para o genro.',
    heading('Ver e querer ver'),
    'Numa cena famosa, um indígena aponta para o colar de ouro do capitão e depois para a terra. Ninguém ali falava a língua do outro.',
    table(
      ['O que Caminha viu', 'O que concluiu'],
      ['um gesto para o colar e para a terra', 'deve haver ouro ali'],
      ['nenhum templo como os seus', 'eles não têm crença'],
      ['pessoas imitando os gestos da missa', 'será fácil convertê-las'],
    ),
    'Julgar outro povo pela medida da própria cultura é **etnocentrismo**. Ao ler um relato de viagem, separe o que o viajante faz em cada frase:',
    list(
      '**Descreve** o que está diante dos olhos.',
      '**Compara** o novo com o que seu leitor conhece.',
      '**Supõe** o que não pode verificar.',
      '**Aconselha** o que fazer.',
    ),
    heading('Um começo, entre outros'),
    'Os escritos do século XVI sobre o Brasil formam o **Quinhentismo**. Ele reúne a **literatura de informação**, dos viajantes, e a **literatura de catequese**, dos jesuítas, como os poemas e as peças com que José de Anchieta ensinava a religião.',
    'A carta não foi escrita como arte e só foi impressa em 1817. Mas sua imagem de paraíso voltou muitas vezes: os românticos a **idealizaram** ainda mais, e o modernista Oswald de Andrade **recortou** frases dela para fazer poemas bem-humorados. Por isso ela abre a história da nossa literatura escrita.',
    callout(
      'Certidão de nascimento?',
      'O apelido da carta esconde uma coisa: aqui já viviam muitos povos, com suas línguas, cantos e narrativas. Do encontro de 1500, só ficou por escrito a versão de um lado.',
    ),
    pictures('Veja a letra de Caminha', 'carta de Pero Vaz de Caminha manuscrito'),
  ],

  activities: [
    reveal('viagem', {
      title: 'O mapa da viagem',
      instruction: 'Siga a frota de 1500, parada por parada.',
      form: 'timeline',
      single: true,
      items: [
        {
          label: '9 de março',
          title: '⛵ A partida',
          text: 'Treze embarcações deixam Lisboa. O destino é a Índia, com suas especiarias.',
        },
        {
          label: '21 de abril',
          title: '🌿 Sinais de terra',
          text: 'Plantas boiam no mar. Na manhã seguinte, aparecem aves.',
        },
        {
          label: '22 de abril',
          title: '⛰️ Um monte',
          text: 'Como era tempo de Páscoa, o capitão o chama de Pascoal. Dar nome já era um modo de tomar posse.',
        },
        {
          label: '24 de abril',
          title: '🦜 Visita a bordo',
          text: 'Dois jovens são levados ao navio. Reconhecem um papagaio e recusam quase tudo o que provam.',
        },
        {
          label: '26 de abril',
          title: '✝️ A primeira missa',
          text: 'É rezada num ilhéu. Da praia, os habitantes observam.',
        },
        {
          label: '1º de maio',
          title: '📜 A assinatura',
          text: 'Caminha fecha a carta, que seguirá para o rei no navio dos mantimentos.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Conte a visita ao navio na voz de um dos dois jovens indígenas, ao voltar para a aldeia.',
      hint: 'Ele não conhece as palavras “galinha”, “vinho” nem “capitão”. Com o que compararia cada coisa? Pense também no que ele concluiria, com ou sem razão, sobre homens tão vestidos naquele calor.',
    },
  ],

  curiosities: [
    'Caminha nunca voltou para casa. Seguiu com a frota e morreu na Índia, em Calecute, ainda no ano de 1500.',
    'A frase “em se plantando, tudo dá” não está na carta com essas palavras. É uma paráfrase que ficou mais famosa que a fonte.',
    'A palavra “Brasil” não aparece na carta. Caminha assina da Ilha da Vera Cruz. Ilha! Errou por um continente.',
  ],

  quiz: {
    id: 'quiz09',
    key: 'ACBDB',
    questions: [
      {
        q: 'Imitando Caminha, uma aluna escreveu: “Ainda que nada mais houvesse, Senhor, este porto já valeria como pouso para as naus que vão ao Oriente”. Que interesse a frase destaca?',
        right: ['O náutico', 'A terra é vista como parada numa rota de navegação.'],
        wrong: [
          ['O agrícola', 'Nada se diz sobre o solo ou sobre plantar.'],
          ['O religioso', 'A conversão dos habitantes não entra nesse trecho.'],
          ['O pessoal', 'Quem escreve não pede nada para si nem para a família.'],
        ],
      },
      {
        q: 'Num relato de viagem inventado, lê-se: “Trazem o cabelo cortado acima das orelhas e, no braço, duas listras pretas”. O que o viajante faz nessa frase?',
        right: ['Descreve', 'Ele registra o que qualquer um ali poderia ver.'],
        wrong: [
          ['Compara', 'Não há nada de sua terra servindo de medida.'],
          ['Supõe', 'Suposição seria adivinhar o significado das listras.'],
          ['Aconselha', 'Nenhuma ação é recomendada ao leitor.'],
        ],
      },
      {
        q: 'Numa peça encenada em tupi, no século XVI, um anjo vence três diabos e convida a aldeia ao batismo. Em que conjunto esse texto se encaixa?',
        right: ['Literatura de catequese', 'Os jesuítas usavam o teatro para ensinar a religião.'],
        wrong: [
          ['Literatura de informação', 'Essa descrevia a terra para leitores da Europa.'],
          ['Literatura de cordel', 'O cordel circula em folhetos e se firmou aqui séculos depois.'],
          [
            'Literatura indígena',
            'A língua é indígena, mas a mensagem e a autoria são dos missionários.',
          ],
        ],
      },
      {
        q: 'Um viajante anota: “Não usam garfo nem mesa; logo, não sabem comer como gente”. Que nome tem essa atitude?',
        right: ['Etnocentrismo', 'Ele toma o costume de sua terra como o único correto.'],
        wrong: [
          ['Idealização', 'Idealizar é pintar o outro como perfeito.'],
          ['Catequese', 'Catequese é o ensino de uma religião.'],
          ['Assimilação', 'Ele não absorve nada do costume que encontrou.'],
        ],
      },
      {
        q: 'Sem entender a língua dos habitantes, Caminha garante ao rei que será fácil torná-los cristãos. Em que observação ele se apoia?',
        right: [
          'Na repetição dos gestos',
          'Ele tomou a imitação dos movimentos da missa por sinal de fé.',
        ],
        wrong: [
          [
            'Na pintura dos corpos',
            'A pintura é descrita com curiosidade, mas não mostra interesse pela missa.',
          ],
          [
            'No interesse pelo colar',
            'Desse gesto ele tirou outra conclusão: a de que havia ouro.',
          ],
          ['Na recusa da comida', 'A cena mostra apenas o estranhamento dos visitantes.'],
        ],
      },
    ],
  },
});
