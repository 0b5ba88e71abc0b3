/*
 * Builds one lesson, in Portuguese, on the democratic rule of law and how elected leaders can wear
 * it down, and exports it as a single topic value. The nested helper calls run while the object
 * literal is being built, so topic receives their finished results along with plain strings.
 * Control flow is just that one evaluation at import. The content is meant to be read in order:
 * the reading sets the vocabulary, the activities make students apply it to an invented country,
 * and the questions and quiz reuse both. The parts are linked only by their wording, so an edit in
 * one can strand another.
 */
import {
  callout,
  figure,
  gauge,
  heading,
  list,
  poll,
  sortZones,
  source,
  table,
  topic,
} from '#book/write.ts';

/**
 * The id 'c10' is repeated as the first argument of gauge, poll and sortZones, so change all four
 * together. Gauge steps rise from 0 to 90 by 15, each text holding from its own threshold: 50
 * falls in the step that starts at 45. The court grows from nine to fifteen judges, so the later
 * vote of nine to six must add up to fifteen. The poll's four options restate the steps at 15, 30,
 * 60 and 75, and the first open question also relies on that story. Quiz explanations lean on the
 * reading too: 1992 is its 1990 election plus two years.
 */
export default topic({
  id: 'c10',
  title: 'Estado democrático de direito',
  skills: ['EM13CHS501', 'EM13CHS602'],

  reading: [
    'Visto do terreiro, está tudo em ordem: parede pintada, roupa no varal, fumaça no fogão. Quem passa de barco vê outra coisa. O rio comeu o barranco por baixo, e metade da casa já se apoia no ar. Na Amazônia isso se chama terras caídas. Com as democracias acontece algo parecido, e os estudiosos escolheram a mesma imagem: **erosão**.',
    figure('10-barranco.svg', {
      alt: 'Uma casa com a palavra “eleição” na beira de um barranco. As camadas de terra debaixo dela chamam-se imprensa, juízes e oposição, e o rio já levou uma parte de cada uma.',
      caption: 'A eleição continua lá em cima. E o que a sustentava?',
    }),

    heading('Quem manda também obedece'),
    'Toda ditadura tem leis. O que ela não tem é uma lei que valha para o ditador. No **Estado de direito**, quem governa está preso às mesmas regras que os outros. Ele é **democrático** quando essas regras são feitas por gente eleita, podem ser mudadas pelo voto e protegem também quem perdeu.',
    table(
      ['Princípio', 'Na prática'],
      ['**Legalidade**', 'A prefeita só pode fazer o que a lei autoriza.'],
      [
        '**Devido processo legal**',
        'Ninguém é punido sem acusação clara, defesa e juiz imparcial. Até lá, vale a presunção de inocência.',
      ],
      [
        '**Independência dos juízes**',
        'Uma decisão que desagrada ao governo não custa o cargo a quem a tomou.',
      ],
      ['**Alternância no poder**', 'Quem perde entrega a chave e pode tentar de novo.'],
    ),
    'Algumas vigas nem o Congresso inteiro pode retirar. São as **cláusulas pétreas**: o voto direto, secreto, universal e periódico, a federação, a separação dos Poderes e os direitos individuais. Entre estes está o **habeas corpus**, o pedido que livra quem foi preso ilegalmente.',

    heading('Sem tanque na rua'),
    'O golpe tem data. A erosão, não: ela avança por decretos, reformas e nomeações, e cada passo parece pequeno. Em *Como as democracias morrem*, de 2018, os norte-americanos Steven Levitsky e Daniel Ziblatt mostram que governantes eleitos podem fazer esse trabalho por dentro. Desconfie de quem:',
    list(
      'só aceita as regras, ou o resultado, quando ganha;',
      'chama o adversário de inimigo da pátria;',
      'tolera a violência dos seus;',
      'persegue a imprensa e os críticos;',
      'troca por aliados os **árbitros** do jogo: tribunais, fiscais, polícia.',
    ),
    'Aqui ao lado, no Peru, Alberto Fujimori venceu uma eleição limpa em 1990. Dois anos depois, fechou o Congresso com apoio do Exército, e muita gente aplaudiu: foi um **autogolpe**. Vieram uma Constituição nova, três juízes afastados e um terceiro mandato que a regra não permitia. Ele caiu em 2000, quando um vídeo mostrou seu principal assessor comprando um deputado.',
    'No Brasil, houve também um ataque às claras. Em 8 de janeiro de 2023, as sedes dos três Poderes, em Brasília, foram invadidas e depredadas. Desde 2021, tentar abolir o Estado democrático de direito com violência ou grave ameaça é crime previsto no Código Penal.',
    callout(
      'A régua de trocar de lado',
      'Gostou de uma medida do governo? Imagine-a nas mãos de quem você não suporta. Se ela ficou assustadora, o defeito já estava lá.',
    ),
  ],

  activities: [
    gauge('c10', {
      title: 'Dez anos em Marandé',
      instruction:
        'Marandé é um país inventado. Arraste devagar, leia cada etapa e guarde o ano em que você se preocupou.',
      ends: ['Ano 1', 'Ano 10'],
      readings: [
        { from: 0, text: '**Ano 1.** Damásio é eleito presidente numa votação limpa.' },
        {
          from: 15,
          text: '**Ano 2.** Uma lei aumenta o Supremo de nove para quinze juízes. Damásio escolhe os seis novos.',
        },
        {
          from: 30,
          text: '**Ano 4.** Duas rádios que o criticavam perdem a concessão. Motivo oficial: papéis atrasados.',
        },
        {
          from: 45,
          text: '**Ano 5.** Ele é reeleito. A contagem foi honesta. A campanha da oposição quase não foi ouvida.',
        },
        {
          from: 60,
          text: '**Ano 7.** O Congresso aprova mandatos sem limite, e o Supremo concorda: nove a seis.',
        },
        {
          from: 75,
          text: '**Ano 8.** A principal adversária é proibida de concorrer, por “ofensa às instituições”.',
        },
        {
          from: 90,
          text: '**Ano 10.** Há eleição, urna e fila. Todo mundo já sabe quem vai ganhar.',
        },
      ],
    }),
    poll('c10', {
      title: 'Onde você teria dito “basta”?',
      question:
        'Cada passo de Marandé veio com uma explicação. Em qual deles você teria protestado?',
      options: [
        'Na ampliação do Supremo',
        'No fim das duas rádios',
        'Nos mandatos sem limite',
        'Na proibição da adversária',
      ],
      mascot: {
        done: 'Agora pense: quanto mais tarde o protesto, quem ainda sobrou para ouvi-lo?',
      },
    }),
    sortZones('c10', {
      title: 'Barranco firme ou terra caída?',
      zones: [
        {
          key: 'firme',
          emoji: '🌳',
          label: 'Barranco firme',
          items: [
            'Uma prefeita perde na Justiça e cumpre a decisão',
            'Um presidente derrotado entrega o cargo',
            'A oposição protesta, e a rua é reservada para ela',
          ],
        },
        {
          key: 'caindo',
          emoji: '🌊',
          label: 'Terra caindo',
          items: [
            'O governador afasta o juiz que o condenou',
            'Um candidato só reconhece a urna se vencer',
            'A licença de um canal acaba depois de uma denúncia',
          ],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Em que ano Marandé deixou de ser uma democracia? Defenda a sua escolha contra quem escolheu outro.',
      hint: 'Antes de escolher, teste o método numa planta que secou: foi no dia sem água, no dia em que as folhas caíram ou no dia em que ninguém mais podia salvá-la? Cada critério aponta uma data. Diga primeiro qual é o seu.',
    },
    {
      ask: 'Muitos peruanos apoiaram o fechamento do Congresso em 1992. Se a maioria apoia, é democrático?',
      hint: 'Reduza o tamanho do problema. Numa turma de trinta, vinte e oito votam para que os outros dois nunca mais possam votar. A conta está certa. O que há de errado, e que parte do texto dá nome a isso?',
    },
    {
      ask: 'Procure na sua escola uma regra que valha também para quem manda. O que acontece quando essa pessoa a descumpre?',
      hint: 'Exemplo de outro lugar: num posto de saúde, a diretora espera na fila da vacina como todo mundo, e o caderno de chegada fica à vista. A regra está escrita? Quem pode reclamar, e a quem?',
    },
  ],

  curiosities: [
    'Habeas corpus é latim e quer dizer algo como “que tenhas o corpo”: o preso tem de ser apresentado a um juiz. No Brasil, qualquer pessoa pode pedir um, até à mão e sem advogado.',
    'Um moleiro da Prússia teria respondido ao rei, que queria derrubar seu moinho: “Ainda há juízes em Berlim.” A história é quase certamente lenda, e por isso mesmo diz muito sobre o que se esperava dos juízes.',
  ],

  quiz: {
    key: 'BBBBB',
    questions: [
      {
        text: [
          'Leôncio perde a reeleição por 312 votos. Pede recontagem, a Justiça a concede, e o resultado se repete. No dia marcado, ele cumprimenta Zulmira, que não suporta, e deixa a prefeitura.',
        ],
        q: 'Que princípio se realiza no último gesto de Leôncio?',
        right: [
          'A alternância no poder',
          'Sair quando se perde é o que dá sentido ao voto. Leôncio reclamou pelos meios que a lei oferece e, esgotados eles, entregou o cargo à adversária.',
        ],
        wrong: [
          [
            'O devido processo legal',
            'Ele protege quem é acusado de algo, e ninguém ali está sendo julgado.',
          ],
          [
            'A independência dos juízes',
            'A Justiça teve seu papel na recontagem. O último gesto é do prefeito.',
          ],
          [
            'A presunção de inocência',
            'Ela vale para quem responde a uma acusação, antes da sentença.',
          ],
          ['A separação dos Poderes', 'Sai uma pessoa e entra outra, no mesmo Poder, o Executivo.'],
        ],
      },
      {
        text: [
          'Prima,',
          'Você quer saber em que dia tudo acabou, e eu não sei responder. No começo foi só o currículo da minha escola, com uma lei discutida e votada. Depois, o jornal do bairro foi multado por um erro de imposto, que existia mesmo. O presidente tinha sido bem votado, e eu gostava das estradas dele. Quando quis reclamar, o fiscal era sobrinho, o juiz era afilhado, e a multa da vez era minha.',
          'Perpétua',
          source('Carta de um país inventado.'),
        ],
        q: 'O que aconteceu no país de Perpétua pode ser chamado de erosão, e não de golpe, porque a democracia foi desfeita',
        right: [
          'em etapas que pareciam normais.',
          'Lei votada, multa com fundamento, nomeações: cada passo tinha explicação, e por isso ela não acha o dia do fim. Um golpe rompe a regra de uma vez e tem data.',
        ],
        wrong: [
          [
            'por um presidente eleito pelo povo.',
            'Isso também pode ocorrer num golpe. O presidente do Peru era eleito quando fechou o Congresso, em 1992.',
          ],
          [
            'com o apoio de quem gostava das obras.',
            'Perpétua gostava das estradas, mas golpes também já foram recebidos com festa.',
          ],
          [
            'sem que alguém se queixasse.',
            'Ela tentou se queixar. O que lhe faltou foi alguém independente para ouvir.',
          ],
          [
            'em proveito dos parentes do presidente.',
            'O sobrinho e o afilhado mostram quem ocupou os cargos, não o modo como a regra foi mudando.',
          ],
        ],
      },
      {
        text: [
          'O Ferroviário de Vila Jatobá do Sul venceu os dois primeiros campeonatos jogando bola. No terceiro ano, o presidente do clube assumiu a liga. A torcida vaiava os visitantes, como sempre, e o locutor da rádio fazia piada, como sempre. Nova mesmo era a escala da arbitragem: o cunhado no apito, o compadre na bandeira, o contador do clube na súmula. Desde então o time é campeão todo ano. O estádio anda vazio.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'Lida como comparação com a política, a crônica critica o governante que',
        right: [
          'entrega a aliados os órgãos de controle.',
          'Apito, bandeira e súmula são os árbitros do jogo. Na política, correspondem a tribunais e fiscais: se todos devem o cargo ao mesmo lado, a disputa vira encenação.',
        ],
        wrong: [
          [
            'trata os adversários como inimigos.',
            'A vaia aos visitantes existe desde sempre, diz o cronista, e o campeonato funcionava com ela.',
          ],
          [
            'recusa o resultado quando é derrotado.',
            'Esse time não precisa recusar nada: ele já não perde.',
          ],
          [
            'persegue os jornalistas que o criticam.',
            'O locutor continua livre para fazer suas piadas.',
          ],
          [
            'prolonga o próprio mandato sem consulta.',
            'Ser campeão todo ano lembra isso, mas é consequência. A causa está na nova escala.',
          ],
        ],
      },
      {
        q: 'Suponha que todos os deputados e todos os senadores estivessem de acordo. Ainda assim, qual destas propostas não poderia ser aprovada, por ferir uma cláusula pétrea?',
        right: [
          'Acabar com o habeas corpus',
          'Ele faz parte dos direitos individuais, que nenhuma emenda pode abolir. Nem a unanimidade do Congresso basta para retirar essa viga.',
        ],
        wrong: [
          [
            'Acabar com o voto obrigatório',
            'Protegidos estão o voto direto, secreto, universal e periódico. A obrigação de votar pode ser revista.',
          ],
          [
            'Acabar com a reeleição',
            'A reeleição para presidente foi criada por uma emenda, em 1997. Outra emenda pode desfazê-la.',
          ],
          [
            'Acabar com o cargo de vice',
            'O vice ajuda na sucessão, mas um Congresso poderia organizá-la de outro modo.',
          ],
          [
            'Acabar com o horário eleitoral',
            'O tempo dos partidos no rádio e na televisão está na Constituição, fora da lista do que é intocável.',
          ],
        ],
      },
      {
        text: [
          '**Contrato da merenda é suspenso**',
          'Pela quarta vez seguida, a prefeitura de Porto Alvarenga contratou sem concorrência a empresa de um secretário. A denúncia saiu em março, numa reportagem de rádio. Em abril, pais e mães fizeram uma passeata. Em maio, vereadores de partidos rivais assinaram juntos uma nota de repúdio. O dinheiro seguiu saindo toda sexta-feira até ontem, quando o Tribunal de Contas mandou parar. A prefeitura informou que vai cumprir.',
          source('Notícia inventada para este livro.'),
        ],
        q: 'Num Estado democrático de direito, muitos vigiam o poder. No caso noticiado, o que fez cessar o pagamento foi',
        right: [
          'a ordem dada por um órgão de fiscalização.',
          'Reportagem, passeata e nota criaram pressão, mas só o Tribunal de Contas tinha autoridade para mandar parar. A prefeitura obedeceu, como se espera de quem está sob a lei.',
        ],
        wrong: [
          [
            'a investigação feita pela imprensa.',
            'Sem a reportagem talvez ninguém soubesse. O dinheiro, porém, continuou saindo por meses.',
          ],
          [
            'a mobilização das famílias dos alunos.',
            'A passeata foi em abril, e as sextas-feiras de maio tiveram pagamento.',
          ],
          [
            'o acordo entre vereadores adversários.',
            'A nota juntou rivais, o que é raro, mas repúdio não suspende contrato.',
          ],
          [
            'o arrependimento da própria prefeitura.',
            'Ela cumpriu uma decisão. A iniciativa veio de fora.',
          ],
        ],
      },
    ],
  },
});
