/*
 * Assembles a history lesson on rural oligarchies, vote control and two dictatorships, and exports
 * it as the module's default value. Nested helper calls are evaluated first, and their results
 * become entries in the arrays and fields of the object handed to the outer call. Nothing is
 * computed from other fields and no state is shared, so agreement between sections is kept by
 * hand. An invented town and its characters link the opening scene, the first activity and several
 * quiz items, so a renamed character or a changed date has to be carried through all of them.
 */
import {
  callout,
  choice,
  figure,
  heading,
  sortZones,
  source,
  table,
  topic,
  verse,
} from '#book/write.ts';

/**
 * In the choice activity, answer is a zero-based index into options: the dead grandfather on the
 * voter list has answer 1, 'Eleitor inventado', and the thirty farmhands have answer 0, 'Voto de
 * cabresto'. Reordering options without renumbering would pair each why with the wrong trick.
 * Sorting items carry no index, since their place inside a zone marks where they belong. The id
 * 'c07' recurs in both activity calls. A quiz question may omit text, as the fourth does, but each
 * has one right pair and four wrong pairs, and key has five letters for the five questions.
 */
export default topic({
  id: 'c07',
  title: 'Oligarquias rurais e autoritarismo',
  skills: ['EM13CHS602'],

  reading: [
    'Dia de eleição em Serra do Umbu, sertão, 1910. Zeferino ganha carona no carro de boi do coronel Salustiano, um prato de carneiro e o pé direito de uma botina. O esquerdo virá depois da urna. A cédula já está preenchida no bolso dele, e o capataz fica ao lado até ela ser entregue. Liduína, a mulher de Zeferino, cozinha para os eleitores. Votar, ela não pode.',

    heading('Uma escada de favores'),
    'Salustiano nunca foi militar. O título vinha da Guarda Nacional, e os fazendeiros o compravam. Na **Primeira República** (1889–1930), gente como ele formava uma **oligarquia**: um grupo pequeno, de famílias ricas, que passa o poder de mão em mão.',
    'O **coronelismo** era uma troca. O chefe local entregava votos ao governador e recebia dele os cargos da cidade: delegado, professora, cobrador de impostos. Com os cargos, fazia favores; com os favores, prendia o eleitor. É o **voto de cabresto**, nome da corda que conduz o cavalo.',
    figure('07-escada.svg', {
      alt: 'Quatro homens numa escada, do degrau mais baixo ao mais alto: eleitor, coronel, governador e presidente. Uma seta sobe com a palavra “votos”, e outra desce com a palavra “favores”.',
      caption: 'Se um degrau falhasse, a escada inteira balançava.',
    }),
    'No alto, a troca se repetia. O governador elegia deputados obedientes ao presidente da República, que em troca não se metia no estado: era a **política dos governadores**. E se a oposição ganhasse? Havia dois remédios. O **bico de pena** era a ata escrita com o resultado que se queria. A **degola** era a recusa do Congresso em dar posse ao eleito.',

    heading('Duas ditaduras'),
    'Em 1930, um movimento armado levou **Getúlio Vargas** ao poder. O Código Eleitoral de 1932 trouxe o voto secreto, o voto feminino e a Justiça Eleitoral. O coronel perdeu parte da força. Só que, em 1937, o próprio Vargas cancelou a eleição e criou o **Estado Novo**. Em 1964, depois de dezoito anos de governos eleitos, um golpe abriu outra ditadura.',
    table(
      ['Regime', 'Estado Novo (1937–1945)', 'Ditadura militar (1964–1985)'],
      ['**Presidente**', 'Vargas, sem eleição', 'Cinco generais, sem voto popular'],
      ['**Congresso**', 'Fechado', 'Quase sempre aberto, mas vigiado e com deputados cassados'],
      ['**Partidos**', 'Nenhum', 'Só dois, entre 1965 e 1979'],
      [
        '**Sociedade**',
        'Censura e sindicatos sob controle do governo',
        'Censura e perseguição, mais duras depois do **AI-5**, de 1968',
      ],
    ),

    heading('A terra quase não mudou de mãos'),
    'Os regimes passaram, e as grandes propriedades ficaram. A CLT, de 1943, reuniu os direitos do trabalhador da cidade e deixou de fora a maior parte do campo. Nos anos 1950, as **Ligas Camponesas** começaram a exigir terra em Pernambuco. Muitos fazendeiros apoiaram o golpe de 1964 com medo da reforma agrária. No mesmo ano, o governo militar aprovou uma lei, o Estatuto da Terra, que permitia fazê-la. Quase nada saiu do papel.',
    callout(
      'No Acre',
      'O dono do seringal era chamado de coronel de barranco. Nem ele, porém, elegia governador: de 1904 a 1962, o Acre foi território federal, e quem mandava aqui era nomeado na capital do país.',
    ),
  ],

  activities: [
    choice('c07', {
      title: 'O fiscal chegou a Serra do Umbu',
      instruction: 'Leia as anotações dele e diga que truque cada uma registra.',
      options: ['Voto de cabresto', 'Eleitor inventado', 'Bico de pena', 'Degola'],
      items: [
        {
          text: 'Na lista de quem votou hoje está o avô de Liduína, enterrado em 1903.',
          answer: 1,
          why: 'Mortos e ausentes engordavam a votação.',
        },
        {
          text: 'São nove da manhã, nenhum eleitor chegou, e o escrivão já assinou o resultado.',
          answer: 2,
          why: 'A ata saiu da pena dele, e não da urna.',
        },
        {
          text: 'O candidato da oposição venceu, viajou ao Rio de Janeiro e foi informado de que seu diploma não valia.',
          answer: 3,
          why: 'Quem cortava o eleito era a comissão do Congresso.',
        },
        {
          text: 'Trinta peões votaram em fila, cada um com o papel que o capataz lhe deu.',
          answer: 0,
          why: 'O voto à vista de todos permitia premiar e castigar.',
        },
      ],
    }),
    sortZones('c07', {
      title: 'De que época é a notícia?',
      zones: [
        {
          key: 'republica',
          emoji: '🐎',
          label: 'Primeira República',
          items: [
            'Fazendeiro nomeia o delegado e a professora',
            'Congresso recusa posse a deputado que venceu',
          ],
        },
        {
          key: 'novo',
          emoji: '📻',
          label: 'Estado Novo',
          items: [
            'Todos os partidos do país são extintos',
            'Presidente civil fecha a Câmara e o Senado',
          ],
        },
        {
          key: 'militar',
          emoji: '🪖',
          label: 'Ditadura militar',
          items: [
            'Um general passa a Presidência a outro general',
            'Eleitor só pode escolher entre dois partidos',
          ],
        },
      ],
      says: { right: 'é da época: {zone}', wrong: 'é da época: {zone}' },
    }),
  ],

  questions: [
    {
      ask: 'Por que, para o coronel, um par de botinas valia mais a pena do que uma escola?',
      hint: 'Pense em outro par: um balde de água e um poço. O que acontece na semana seguinte com quem ganhou o balde? E com quem ganhou o poço? Agora pergunte a quem cada um deles continua a dever alguma coisa.',
    },
    {
      ask: 'Transforme um favor em direito: escolha algo que ainda se consegue “com um conhecido” e escreva a regra que o tornaria igual para todos.',
      hint: 'Um exemplo com vaga em curso gratuito. Favor: “fala com meu primo, que ele te encaixa”. Regra: inscrição aberta por dez dias, sorteio na praça, lista na porta. Repare que a regra diz quem, quando e como se confere.',
    },
    {
      ask: 'O Estatuto da Terra era uma lei, e mudou pouco a vida no campo. De que mais uma lei precisa para acontecer?',
      hint: 'Imagine uma lei que obrigue toda escola a ter biblioteca. Quem compra os livros? Quem vai conferir? O que ocorre se o prazo vencer? E quem ganha se tudo continuar como está?',
    },
  ],

  curiosities: [
    'Curral eleitoral já foi um lugar de verdade: o galpão onde os eleitores passavam a véspera, com comida e sanfona, e de onde só saíam para votar.',
    'Até os anos 1920, menos de quatro em cada cem habitantes do Brasil votavam para presidente. Ficavam de fora as mulheres, os analfabetos e os menores de 21 anos.',
  ],

  quiz: {
    key: 'BBBBC',
    questions: [
      {
        text: [
          'Rio de Janeiro, 3 de março de 1901.',
          'Senhor governador,',
          'O presidente agradece. Os dez homens que o seu estado nos mandou aprovaram o empréstimo sem abrir a boca. Quanto ao moço da oposição, a comissão não lhe reconheceu o diploma, como o senhor pediu. Soube que deu a coletoria ao sobrinho do coronel Salustiano: fez bem, Serra do Umbu é fiel. Em maio votaremos o orçamento. Continue a nos enviar gente assim, e aqui ninguém perguntará como vão as coisas por aí.',
          source('Carta escrita para este livro.'),
        ],
        q: 'Pela carta, o governo federal deixa o governador agir à vontade no estado porque',
        right: [
          'precisa dos votos que ele controla no Congresso.',
          'Os dez homens aprovaram o empréstimo e aprovarão o orçamento. Na política dos governadores, o presidente trocava apoio no Congresso por liberdade para os chefes do estado.',
        ],
        wrong: [
          [
            'deve a ele os votos que elegeram o presidente.',
            'Os governadores também elegiam presidentes. Mas a carta fala do empréstimo e do orçamento, que se votam no Congresso.',
          ],
          [
            'teme os coronéis que ele poderia levar à revolta.',
            'O remetente fala de Salustiano com simpatia: Serra do Umbu é “fiel”, e não uma ameaça.',
          ],
          [
            'respeita a autonomia que a lei dá aos estados.',
            'A autonomia existia no papel. A carta mostra que ela tinha preço.',
          ],
          [
            'recebe dele uma parte dos impostos do estado.',
            'A coletoria, que cobra impostos, aparece como prêmio a um parente do coronel. O que se espera do governador são votos em maio.',
          ],
        ],
      },
      {
        text: [
          'Zeferino sabe ler, vota na oposição, e seu voto é contado direito. Na manhã seguinte, o coronel Salustiano, que viu a cédula, o manda embora da fazenda.',
        ],
        q: 'Que mudança atacaria diretamente esse problema?',
        right: [
          'O voto secreto',
          'Sem saber em quem o eleitor votou, o coronel não teria como premiar nem castigar. O voto de cabresto dependia de uma cédula entregue à vista de todos.',
        ],
        wrong: [
          [
            'O voto feminino',
            'Também veio em 1932, e daria voz a Liduína. O marido continuaria vigiado.',
          ],
          [
            'A Justiça Eleitoral',
            'Ela combate a ata falsa e a contagem desonesta, e o voto dele foi contado direito.',
          ],
          [
            'O fim da degola',
            'A degola atingia o candidato vencedor, já no Congresso, e não o eleitor.',
          ],
          [
            'O fim da Guarda Nacional',
            'O título de coronel sairia de uso, mas a terra e o emprego continuariam nas mãos de Salustiano.',
          ],
        ],
      },
      {
        text: [
          'São Paulo, agosto de 1941.',
          'Mana, temos sede nova, com dentista às terças e o retrato do presidente na parede. A chapa que venceu foi a que o Ministério do Trabalho aprovou. Quando Aurino propôs parar os teares, mandaram que se sentasse: greve é proibida, e reclamação agora segue por ofício. O jornal não deu uma linha. As férias eu ganhei, e gostei. O que sinto falta é de alguém perguntar o que a gente quer.',
          source('Carta escrita para este livro.'),
        ],
        q: 'A tecelã descreve uma assembleia durante o Estado Novo. O centro do seu relato é',
        right: [
          'a tutela do governo sobre os sindicatos.',
          'O ministério aprova a chapa, a greve é proibida e o pedido vira ofício. O Estado Novo deu direitos aos trabalhadores da cidade e, ao mesmo tempo, controlou suas organizações.',
        ],
        wrong: [
          [
            'a censura do governo sobre os jornais.',
            'O silêncio do jornal aparece numa linha só, como consequência de um controle maior.',
          ],
          [
            'o culto à imagem do chefe do governo.',
            'O retrato na parede é parte do cenário. O que a incomoda é não ser ouvida.',
          ],
          [
            'a gratidão dos operários ao governo.',
            'Ela gostou das férias, e logo em seguida conta o que perdeu.',
          ],
          [
            'a proibição de partidos pelo governo.',
            'Os partidos estavam mesmo extintos em 1941, mas a carta trata da vida na fábrica.',
          ],
        ],
      },
      {
        q: 'Num debate, alguém afirma que a ditadura militar apenas repetiu o Estado Novo. Que elemento, presente só na ditadura de 1964 a 1985, serve para responder?',
        right: [
          'Eleições para deputado',
          'Entre 1964 e 1985 o eleitor ainda escolhia deputados, embora sob vigilância e com poucos partidos. No Estado Novo, o Congresso ficou fechado e não houve eleição nenhuma.',
        ],
        wrong: [
          [
            'Censura à imprensa',
            'Ela existiu nos dois regimes. Em 1939, Vargas criou até um departamento para isso.',
          ],
          [
            'Constituição própria',
            'O Estado Novo teve a de 1937, e a ditadura militar, a de 1967.',
          ],
          [
            'Empresas do governo',
            'Vargas fundou uma grande siderúrgica, e os generais também criaram muitas estatais.',
          ],
          [
            'Presidente sem voto popular',
            'Nenhum dos dois regimes deixou o povo escolher o presidente.',
          ],
        ],
      },
      {
        text: [
          verse(
            'Plantei milho em terra alheia,',
            'o juiz mora distante;',
            'comprei na venda a semente,',
            'que é do mesmo mandante.',
            'Colhi tudo, e no caderno',
            'a conta seguiu adiante.',
            '',
            'O filho do meu patrão',
            'foi a deputado um dia;',
            'eu quis votar no contrário,',
            'mas lembrei do que devia:',
            'quem tem nome no caderno',
            'não muda de freguesia.',
          ),
          source('Versos escritos para este livro, à maneira do cordel.'),
        ],
        q: 'Para o lavrador que fala nos versos, o que mais o mantém preso à vontade do patrão é',
        right: [
          'a dívida, que se renova a cada colheita.',
          'O caderno fecha as duas estrofes: ele decide quanto sobra da safra e até em quem se vota. Uma conta que nunca acaba prende mais que uma corda.',
        ],
        wrong: [
          [
            'a terra, que pertence a outra pessoa.',
            'Plantar em terra alheia abre a história. Mas quem o faz desistir do voto é o caderno.',
          ],
          [
            'a Justiça, que fica longe do roçado.',
            'O juiz longe piora tudo, e aparece num verso apenas.',
          ],
          [
            'o governo, que é da mesma família.',
            'O filho deputado mostra aonde chega o poder da família, sem explicar por que o lavrador obedece.',
          ],
          [
            'a gratidão, que vem do tempo do pai.',
            'Ele queria votar no adversário. Obedece por outro motivo.',
          ],
        ],
      },
    ],
  },
});
