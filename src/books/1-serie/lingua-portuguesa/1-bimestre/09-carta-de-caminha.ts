/*
 * Builds the lesson on Caminha's letter of 1500 as one object passed to topic and exported as the
 * default. The reading moves from the voyage to the letter's contents, then to the gap between
 * what a traveller saw and what he concluded, and last to the letter's later life in literature.
 * That gap is the thread: a table shows it, a list splits it into four actions, and the quiz asks
 * for it again in invented reports. The timeline activity retells the same voyage by date, so
 * reading and activity share facts that have to agree. The helpers only shape content, and nothing
 * is computed here.
 */
import {
  callout,
  figure,
  heading,
  list,
  pictures,
  reveal,
  source,
  table,
  topic,
} from '#book/write.ts';

/**
 * Dates appear twice: the reading gives 22 April for the mountain and 1 May for the signature, and
 * the timeline repeats both, so change them together. The second question offers the list's four
 * verbs as its options, and renaming one there breaks the link. Key 'ACBDB' has one letter per
 * question, five in all. In the first passage the nephew echoes the son-in-law from the reading,
 * and the explanation relies on that. In the fourth, only the midday rest is measured against the
 * traveller's own bell; the other habits must stay plain description, or a second answer would
 * become right.
 */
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
    'A carta não foi escrita como arte e só foi impressa em 1817. Mas sua imagem de paraíso voltou muitas vezes: os românticos a **idealizaram** ainda mais, e o modernista Oswald de Andrade **recortou** frases dela para fazer poemas bem-humorados, no livro *Pau-Brasil*, de 1925. Por isso a carta abre a história da nossa literatura escrita. Procure nesse livro “Primeiro chá” e veja como um título novo basta para mudar o sentido de uma frase antiga.',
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
        text: [
          'Senhor, a baía é funda e mansa, e nela cabem vinte naus sem que uma roce na outra. Em terra há água doce, lenha à mão e tanto peixe que os homens se esqueceram do biscoito. De ouro, dizem uns que sim e outros que não. A gente é alegre e ajoelhou-se quando nos ajoelhamos. Quem for daqui ao Oriente achará nesta praia o que lhe faltaria no mar. Beija as mãos de Vossa Alteza este que tem um sobrinho sem ofício.',
          source('Carta escrita para este livro, à maneira de Caminha.'),
        ],
        q: 'O principal motivo que essa carta dá ao rei para se interessar pela terra é',
        right: [
          'a possibilidade de abastecer os navios',
          'Porto, água, lenha e peixe servem a quem segue viagem: é o interesse náutico.',
        ],
        wrong: [
          [
            'a esperança de converter os moradores',
            'O gesto de ajoelhar agrada ao cronista, que não tira dele nenhum conselho.',
          ],
          [
            'a promessa de encontrar metais preciosos',
            'O ouro é citado como conversa de bordo, sem certeza.',
          ],
          [
            'a vontade de obter um favor para os seus',
            'O sobrinho aparece na despedida, como o genro de Caminha, e não é razão para o rei querer a terra.',
          ],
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
        text: [
          'Ao amanhecer, uns vão à roça e outros ao rio; ao meio-dia, estão todos na rede. São, portanto, preguiçosos, pois em minha terra o sino só nos dispensa à tardinha. As crianças andam com os mais velhos e aprendem olhando. Para a febre, bebem o cozimento de uma casca amarga, que provei. À noite sentam-se em roda, e ninguém se levanta antes que o último tenha falado, o que levou, ontem, até a lua se pôr.',
          source('Relato de viagem escrito para este livro.'),
        ],
        q: 'O etnocentrismo do viajante se revela no juízo que ele faz sobre a maneira como os moradores',
        right: [
          'repartem o trabalho do dia',
          'Ele toma o sino de sua terra por medida e chama de preguiça o que é outro horário.',
        ],
        wrong: [
          [
            'educam os filhos pequenos',
            'O jeito de aprender é descrito, sem ser comparado com escola nenhuma.',
          ],
          ['tratam os doentes da aldeia', 'Ele registra o remédio e até o experimenta.'],
          [
            'decidem os assuntos de todos',
            'A conversa foi longa, e ele anota a duração sem dizer que estava errada.',
          ],
        ],
      },
      {
        text: [
          'O mais velho deles recebeu a bandeira que o capitão lhe estendia, correu os dedos pelo fio dourado, ergueu o pano contra o sol e o pôs sobre os ombros. Depois apontou para o arco, para o mar e para nós, falando sempre. Nosso padre sorria. Ninguém a bordo sabia aquela língua. Escrevi que, desse dia em diante, Vossa Alteza tinha naquela praia mais um vassalo.',
          source('Relato de viagem escrito para este livro.'),
        ],
        q: 'Como Caminha em 1500, o cronista vê num gesto aquilo que desejava ver. Para ele, o gesto do velho significa',
        right: [
          'a aceitação do poder do rei',
          'Vestir um pano bonito virou jurar obediência. Do que o homem disse, nada ficou escrito.',
        ],
        wrong: [
          [
            'a promessa de riquezas na terra',
            'Os dedos no fio dourado lembram a cena do colar, mas a conclusão anotada é outra.',
          ],
          [
            'a vontade de mudar de religião',
            'O sorriso do padre sugere o que ele esperava; quem escreve tirou outra conclusão.',
          ],
          [
            'o pedido de aliança numa guerra',
            'O arco apontado permitiria essa leitura, que o cronista não fez.',
          ],
        ],
      },
    ],
  },
});
