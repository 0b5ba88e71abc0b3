/*
 * Teaches how a message changes with the medium that carries it and with the frame chosen for it,
 * taking the Amazon as its case. The reading brings in the terms, from the vocative to digital
 * exclusion, and the other parts put them to work: the sheet has the pupil write a radio message,
 * `choice` asks which frame a headline uses, and the quiz tests both on new texts. All of it is
 * one object passed to `topic`, with helpers building the blocks that are more than a paragraph. A
 * term changed in the reading has to be followed through the activities and the quiz.
 */
import { callout, choice, figure, heading, sheet, source, table, topic } from '#book/write.ts';

/**
 * In `choice`, `answer` counts from zero into `options`: the first headline's 2 means “Depósito de
 * riquezas”, the last one's 1 “Terra vazia”. Reordering the options means renumbering the answers.
 * In `sheet`, a name in braces must be a key of `fields`, as `{quem}` is. The quiz answers hang on
 * details of their texts. For the meeting about the well, two days away, the boat reaches 57
 * families but takes five days and the poster takes three, so both are late; of the two quick
 * means, the school radio's 44 families beat the message group's 29. Change a figure and the right
 * answer may change.
 */
export default topic({
  id: 'c01',
  title: 'A Amazônia, seus povos e suas mídias',
  skills: ['EM13LP10', 'EM13LP43'],

  reading: [
    'Cinco e meia da manhã. O rádio chia no parapeito da cozinha, e o locutor lê mais um recado da pilha:',
    callout(
      'No ar (recado inventado)',
      '“Alô, dona Aldenora, na colocação Boa Hora! Seu filho Ednei manda dizer que passou na prova e chega no barco de quinta. Pode ir engordando a galinha.”',
    ),
    'O rio inteiro ouviu. Dona Aldenora chorou, três vizinhas se convidaram para o almoço, e a galinha, se entendesse português, teria fugido.',
    'Recado de rádio é uma carta lida em voz alta para milhares de pessoas. Por isso abre com um **vocativo**, o chamado a quem deve escutar, e diz logo o lugar, pois há muitas Aldenoras no mundo. Por isso também é discreto: o que a família não quer espalhar vai em meia palavra. Troque o **meio**, o caminho por onde a mensagem viaja, e a mensagem muda junto. Por telefone, Ednei teria contado a nota.',

    heading('A mesma mata, várias molduras'),
    'Na 1ª série, vimos como uma história única encolhe um povo inteiro. Agora vamos à oficina onde ela é fabricada. A ferramenta principal é o **enquadramento**: escolher o que fica no centro e o que fica fora da moldura.',
    figure('01-molduras.svg', {
      alt: 'Uma paisagem de rio e floresta com uma onça à esquerda, árvores no meio e, à direita, uma casa com antena, uma canoa e duas pessoas. Três molduras recortam a cena: uma só com a onça, uma só com as árvores, uma com a casa.',
      caption: 'Três fotos verdadeiras do mesmo lugar. Qual delas iria para a capa?',
    }),
    table(
      ['Já disseram que é…', 'Ficou fora da moldura'],
      ['**“Inferno verde”**: fera, febre, perigo', 'quem sabe viver ali'],
      ['**“Terra sem homens”**: chão à espera de estrada', 'os povos que já moravam nela'],
      ['**“Pulmão do mundo”**: árvore e ar puro', 'as cidades, onde mora a maioria'],
    ),
    'A segunda fórmula ajudou o governo militar a anunciar, em 1970, a rodovia Transamazônica. A terceira parece elogio e nem está certa: a floresta adulta consome quase todo o oxigênio que produz. O favor que ela faz ao planeta é outro, o de guardar carbono e mandar chuva para longe.',

    heading('Notícias de dentro'),
    'Em 1977, jornalistas de Rio Branco criaram o *Varadouro*, que se apresentava como “um jornal das selvas”. Seringueiros, indígenas e posseiros, que em outros jornais mal apareciam, ali davam entrevista. O nome já era um plano: varadouro é o caminho aberto na mata para ligar uma casa a outra.',
    'Quarenta anos depois, no alto Rio Negro, comunicadores de vários povos formaram a Rede Wayuri. Eles gravam boletins em português e em línguas indígenas. Onde a internet não alcança, o arquivo passa de um celular a outro ou embarca num pen drive. *Wayuri*, em nheengatu, é trabalho feito em mutirão.',
    'Isso é **mídia comunitária**: quem vive o assunto faz a notícia, para outros que também o vivem. Ser pequena não a livra de errar, e ela precisa conferir e ouvir os dois lados como qualquer outra. O que muda é a mão que segura a moldura.',
    'Falta nivelar a conversa. Há comunidades com um celular para cinco pessoas, sinal só no alto do barranco e um pacote de dados que acaba no dia dez. É a **exclusão digital**. Quem está fora da rede continua sendo assunto dela, mas na boca dos outros.',
  ],

  activities: [
    sheet('recado', {
      title: 'Seu recado no ar',
      instruction:
        'Escreva para alguém inventado. O rio inteiro vai ouvir, e só essa pessoa deve entender tudo.',
      fields: {
        quem: { label: 'Quem deve escutar?', example: 'seu Valdeci, na colocação Três Bocas' },
        noticia: {
          label: 'Qual é a notícia?',
          example: 'aquele bicho de que falamos já foi vendido',
        },
        pedido: { label: 'O que essa pessoa deve fazer?', example: 'não venha antes da lua nova' },
        assina: { label: 'Quem manda o recado?', example: 'sua comadre da beira do lago' },
      },
      text: ['“Alô, {quem}! Escute bem: {noticia}. E um pedido: {pedido}. Quem avisa é {assina}.”'],
    }),
    choice('molduras', {
      title: 'Que moldura é esta?',
      instruction: 'As manchetes são inventadas. Descubra que Amazônia cada uma põe no centro.',
      options: ['Lugar perigoso', 'Terra vazia', 'Depósito de riquezas', 'Casa de muita gente'],
      items: [
        {
          text: '“Região guarda no subsolo o que a indústria procura”',
          answer: 2,
          why: 'O verbo “guarda” transforma o lugar em cofre. Resta saber quem tem a chave.',
        },
        {
          text: '“Escola ribeirinha muda o horário para acompanhar a vazante”',
          answer: 3,
          why: 'Há alunos, professores e um calendário que conhece o rio.',
        },
        {
          text: '“Equipe sobrevive a duas noites na selva”',
          answer: 0,
          why: '“Sobrevive” supõe um inimigo. Para quem mora perto, foram duas noites.',
        },
        {
          text: '“Novo trecho de estrada leva o progresso aonde não havia nada”',
          answer: 1,
          why: 'O “nada” da manchete costuma ter roça, cemitério e nome de gente.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Apresente o lugar onde você mora em duas frases: uma para um turista, outra para quem vai se mudar para lá. O que entrou numa moldura e saiu da outra?',
      hint: 'Imagine uma feira. Ao turista se mostra a fruta que ele nunca viu; ao novo morador, a banca que vende fiado. Faça uma lista do seu lugar antes de escrever e só depois reparta os itens.',
    },
    {
      ask: 'A internet da cidade caiu por um mês. Desenhe o caminho que um aviso da escola faria até a família que mora mais longe.',
      hint: 'Siga outra coisa que já chega lá sem internet, como o gás, a vacina ou a merenda. Quem a leva, em que dia, e onde para? Anote também o que pode se perder em cada passagem.',
    },
    {
      ask: 'Procure num livro, cartaz ou jornal uma imagem da Amazônia. Quem fala nela, quem só aparece e quem nem aparece?',
      hint: 'Comece pela legenda: as pessoas têm nome ou são “um ribeirinho”, “uma indígena”? Depois cubra a foto com a mão e veja se o texto ainda precisava delas.',
    },
  ],

  curiosities: [
    '📰 Varadouro é caminho aberto na mata. Em 1977, virou nome de jornal em Rio Branco.',
    '🌎 A floresta amazônica ocupa terras de oito países e da Guiana Francesa. Haja fuso horário!',
    '🛶 Notícia também viaja de barco: basta um áudio, um pen drive e um piloto que não se esqueça.',
    '🏙️ A maior parte do povo da Amazônia brasileira mora em cidade, com semáforo e tudo.',
    '📡 Em 2013 nasceu a Rádio Yandê, feita por indígenas para a internet. Procure quando tiver sinal!',
  ],

  quiz: {
    questions: [
      {
        text: [
          'Amigo lavrador, o mapa ainda está em branco, e o lápis é seu. Os engenheiros trabalham com um olho na mira e outro na onça, mas a estrada chega em maio. A terra é preta e funda; na serra, há sinais de minério. Falta o principal: alguém que dê nome ao rio, abra a primeira rua e brigue com o primeiro vizinho. Traga a família. Os lotes são grandes, e o pagamento se faz em dez anos.',
          source('Folheto de 1971, imaginado para este livro.'),
        ],
        q: 'Pelo enquadramento que escolhe, o folheto apresenta a região como um lugar',
        right: ['vazio, que espera por quem chega.'],
        wrong: [
          ['perigoso, que põe à prova quem chega.'],
          ['rico, que recompensa quem chega.'],
          ['habitado, que acolhe quem chega.'],
        ],
      },
      {
        text: [
          'Alô, seu Aurelino, na colocação Samaúma, primeira casa depois da curva! Aqui quem fala é sua sobrinha Gerlane. O motor ficou bom e vai no barco do Tonico, junto com aquilo que o senhor sabe. Espere no porto com o carrinho de mão, que o bicho pesa. Leve também um chapéu, porque o sol não anda para brincadeira. Um abraço em todos, menos no galo.',
          source('Recado inventado para este livro.'),
        ],
        q: 'O que falta nesse recado de rádio para que ele funcione?',
        right: ['O dia da chegada do barco'],
        wrong: [
          ['O nome do remetente'],
          ['O nome do destinatário'],
          ['O endereço do destinatário'],
        ],
      },
      {
        text: [
          'Quatro boletins de áudio falam da pesca no mesmo lago.',
          table(
            ['Boletim', 'Quem faz', 'Quem escuta'],
            ['Vazante', 'repórteres da capital', 'quem pesca no lago'],
            ['Piracema', 'duas pescadoras e um genro', 'quem pesca no lago'],
            ['Repiquete', 'pescadores do lago', 'turistas de outros estados'],
            ['Estirão', 'fiscais do governo', 'pescadores de todo o país'],
          ),
          source('Boletins inventados para este livro.'),
        ],
        q: 'Qual deles é mídia comunitária?',
        right: ['Piracema'],
        wrong: [['Vazante'], ['Repiquete'], ['Estirão']],
      },
      {
        text: [
          'Numa comunidade de 60 famílias, a associação anotou até onde chega cada tipo de aviso.',
          table(
            ['Meio', 'Alcança', 'Demora'],
            ['Rádio da escola', '44 famílias', 'algumas horas'],
            ['Barco da merenda', '57 famílias', 'cinco dias'],
            ['Cartaz no porto', '38 famílias', 'três dias'],
            ['Grupo de mensagens', '29 famílias', 'alguns minutos'],
          ),
          source('Dados inventados para este livro.'),
        ],
        q: 'A reunião sobre o poço será depois de amanhã. Para que o convite chegue a tempo ao maior número de famílias, a associação deve usar',
        right: ['o rádio da escola.'],
        wrong: [['o barco da merenda.'], ['o cartaz no porto.'], ['o grupo de mensagens.']],
      },
      {
        text: [
          '— Vocês gravam em duas línguas. Dá trabalho?',
          '— Para dizer “vacina” na nossa, preciso de uma frase inteira. Já me acostumei.',
          '— E os mais velhos, gostam de dar entrevista?',
          '— Reclamam do microfone. Depois não querem devolver.',
          '— O áudio chega a quem mora longe?',
          '— Vai no bolso do agente de saúde, toda terça-feira.',
          '— Então sobra tempo.',
          '— Sobra? Na semana passada, três pessoas me juraram que a balsa tinha afundado. Gastei dois dias atrás da balsa. Estava na oficina, recém-pintada.',
          source('Entrevista inventada para este livro.'),
        ],
        q: 'Para a comunicadora, o que dá mais trabalho no boletim é',
        right: ['confirmar o que corre de boca em boca.'],
        wrong: [
          ['traduzir palavras que a língua não tem.'],
          ['fazer o áudio chegar a quem não tem sinal.'],
          ['convencer os mais velhos a dar entrevista.'],
        ],
      },
    ],
  },
});
