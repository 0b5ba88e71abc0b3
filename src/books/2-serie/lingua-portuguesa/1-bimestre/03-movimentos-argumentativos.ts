/*
 * Teaches how to support, refute and negotiate a position through one picture, a hammock: the hook
 * is the premise, the rope the unspoken link, the cloth the conclusion. The object is assembled
 * once at import, with helper results mixed in among plain paragraphs, and handed to topic, whose
 * result is the default export. The picture holds the parts together: the figure's alt text, the
 * three ways to refute, the callout and the first open question's hint reuse the same words, so
 * renaming one part means renaming it in all of these. The sorting activity and the quiz then
 * apply the moves to new cases.
 */
import { callout, figure, heading, list, sortZones, source, topic } from '#book/write.ts';

/**
 * In sortZones, the zone that holds a line is its answer, and the answer is relative to Kauê's
 * yes: reverse his position and the first two zones swap. The lines also reply to each other; the
 * changed door refutes the claim that no book was gnawed since the cat came. The counterexample
 * question crosses two facts. The rule says whoever loses spoke little, so only a loser who spoke
 * much breaks it: Breno. Ondina and Teodora won, which puts them outside the rule, and Silas lost
 * after speaking little, which confirms it. Changing one name's facts can leave two right answers
 * or none.
 */
export default topic({
  id: 'c03',
  title: 'Sustentar, refutar, negociar',
  skills: ['EM13LP05'],

  reading: [
    '“O sino da escola assusta as galinhas da vizinha. Logo, ele deve tocar mais baixo.”',
    'A frase de Milena parecia deitada e tranquila. Uiara, que arma redes desde os seis anos, foi ver em que ela estava pendurada.',
    figure('03-rede.svg', {
      alt: 'Uma galinha dorme numa rede armada. O gancho na parede está marcado como dado. A corda, como ligação. O pano da rede, como conclusão.',
      caption: 'O que acontece com quem está deitado, se a corda arrebenta?',
    }),
    'Todo argumento se arma assim. O gancho da parede, que não é o do artigo, é a **premissa**, o dado de que se parte: as galinhas se assustam. O pano é a **conclusão**: o sino deve baixar. Entre os dois vai uma corda que quase ninguém diz em voz alta: o que assusta os bichos precisa mudar.',

    heading('Refutar: onde puxar?'),
    'Quem responde a um argumento pode mexer em três lugares.',
    list(
      '**No gancho.** “A vizinha não tem galinha. Tem um galo, e surdo.” O dado cai.',
      '**Na corda.** “Elas se assustam também com o milho, e ninguém fala em proibir o milho.” O dado fica, e deixa de levar à conclusão. O caso do milho é um **contraexemplo**: cabe na regra e a desmente.',
      '**No pano.** “Se é por elas, que o sino toque quando estiverem no quintal do fundo.” O mesmo dado, outra saída.',
    ),

    heading('Sustentar: dar outro nó'),
    'Milena não desistiu. Para **sustentar** a sua posição, podia pôr um segundo gancho, com outra razão: “O sino também acorda o bebê da esquina”. Ou podia reforçar a corda: “Galinha assustada para de botar, e a vizinha vive disso”.',

    heading('Negociar: afrouxar sem soltar'),
    'Na segunda rodada, as duas se mexeram. “Aceito o sino baixo antes das oito”, disse Uiara, “desde que o do recreio fique como está.” A primeira metade é uma **concessão**. A segunda é uma **ressalva**, que marca até onde a concessão vai.',
    'Milena trocou “deve tocar mais baixo” por “deve tocar mais baixo de manhã”. A tese encolheu e ficou mais forte. Isso também é negociar.',
    callout(
      'Antes de responder',
      'Repita por dentro: gancho, corda ou pano? Quem puxa os três ao mesmo tempo costuma cair junto.',
    ),
  ],

  activities: [
    sortZones('c03', {
      title: 'O gato pode morar na biblioteca?',
      instruction:
        'Kauê defende que sim. Toque em cada fala e diga o que ela faz com a posição dele.',
      zones: [
        {
          emoji: '🪢',
          label: 'Sustenta',
          items: [
            'Desde que ele chegou, nenhum livro apareceu roído.',
            'Quem vem ver o gato sai com um livro debaixo do braço.',
          ],
        },
        {
          emoji: '✂️',
          label: 'Refuta',
          items: [
            'Os livros roídos acabaram quando trocaram a porta, um mês antes do gato.',
            'Visita ao gato não é leitura: metade devolve o livro fechado.',
          ],
        },
        {
          emoji: '🤝',
          label: 'Negocia',
          items: [
            'Pode morar, contanto que durma fora da seção de mapas.',
            'De dia ele fica. À noite, vai com a bibliotecária.',
          ],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Pegue uma regra da sua casa e descubra a corda: o que é preciso aceitar para que ela faça sentido?',
      hint: 'Comece com “porque”. “Não se canta à mesa, porque a comida esfria.” O gancho é a comida esfriando. E a corda? Talvez “comida quente vale mais do que música”. Quando a frase escondida aparece, a gente descobre se concorda com ela.',
    },
    {
      ask: 'Encolha uma opinião sua até que ela fique difícil de derrubar.',
      hint: 'Opiniões grandes têm muitas portas abertas. “Futebol é chato” cai com um único gol bonito. “Jogo sem gol, no frio, em pé, é chato” resiste mais. Acrescente onde, quando e para quem, e pare antes que sobre uma opinião sem assunto.',
    },
  ],

  quiz: {
    id: 'quiz-c03-1',
    questions: [
      {
        text: [
          '— A loja de discos vendeu o dobro em dezembro. As pessoas estão voltando ao vinil.',
          '— O dobro, confirmo: fui eu que contei no caixa, e havia fila até na porta do chaveiro. A loja do outro lado da rua só vende meia. Também dobrou.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'A resposta atinge o argumento',
        right: [
          'na ligação entre o dado e a conclusão',
          'A venda dobrou, sim. Se até as meias dobraram, o motivo pode ser dezembro, e não o vinil.',
        ],
        wrong: [
          ['no dado de que ele parte', 'O dado é confirmado, e por quem contou.'],
          ['na proposta que ele apresenta', 'Ninguém propõe nada: o primeiro explica uma venda.'],
          [
            'na confiança em quem o apresenta',
            'Quem responde fala da própria contagem, e não põe o colega em dúvida.',
          ],
        ],
      },
      {
        text: [
          '— Gaspar, a igreja quer os nossos bancos para a festa.',
          '— Eles rangem, lá isso é verdade, e ela tem os dela. Empresto? Empresto. O terceiro, porém, só sai daqui se o padre prometer não se sentar nele.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'Na última frase, Gaspar',
        right: [
          'faz uma ressalva',
          'Ele já concordou em emprestar. Agora marca o limite: um banco, uma promessa.',
        ],
        wrong: [
          [
            'faz uma concessão',
            'A concessão veio antes, em “Empresto”. A última frase a restringe.',
          ],
          ['refuta um dado', 'Que os bancos rangem, ele mesmo confirma.'],
          [
            'sustenta a recusa',
            'Não há recusa a sustentar. Os bancos vão à festa, com uma condição.',
          ],
        ],
      },
      {
        text: [
          '— No nosso clube, só perde o debate quem fala pouco.',
          '— Não é bem assim, e eu me lembro de um caso.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'Que caso serve de contraexemplo à primeira fala?',
        right: [
          'Breno falou muito e perdeu',
          'A regra diz que todos os que perdem falaram pouco. Breno perdeu e falou muito.',
        ],
        wrong: [
          [
            'Ondina falou pouco e ganhou',
            'Isso a regra permite: ela trata de quem perde, e Ondina ganhou.',
          ],
          ['Silas falou pouco e perdeu', 'Silas é exatamente o que a regra previa.'],
          ['Teodora falou muito e ganhou', 'Ela não perdeu. A regra nem chega a ela.'],
        ],
      },
      {
        text: [
          'A escadaria da matriz precisa de um corrimão. Há anos a minha tia diz isso, com o joelho na mão. O teatro, com metade dos degraus, tem dois, e um deles é de bronze.',
          source('Carta de um morador de Penedo, escrita para este livro.'),
        ],
        q: 'Na última frase, o pedido é sustentado por',
        right: [
          'uma comparação',
          'O teatro serve de medida: tem menos degraus e mais onde se segurar.',
        ],
        wrong: [
          ['um testemunho', 'O da tia está na frase anterior.'],
          ['uma ressalva', 'Nada ali limita o pedido. O bronze até o aumenta.'],
          [
            'um contraexemplo',
            'O teatro não desmente regra nenhuma. Ele mostra o que falta à matriz.',
          ],
        ],
      },
      {
        text: [
          'Seu Valter, o coral aceita. Das duas às quatro, o senhor pode serrar em paz, e nós jantaremos mais tarde. A sala da frente continua nossa. A porta fica aberta, como sempre, porque soprano sem vento desmaia. Quanto ao samba que o incomodava, soube que ontem o senhor pediu bis. *Ismênia*',
          source('Carta escrita para este livro.'),
        ],
        q: 'Para chegar ao acordo com a marcenaria, o coral cedeu',
        right: [
          'o horário',
          'As tardes ficaram para a serra. Por isso o jantar dos cantores vai atrasar.',
        ],
        wrong: [
          ['a sala', 'Continua sendo a da frente.'],
          ['a porta', 'Fica aberta, com o motivo e tudo.'],
          ['o repertório', 'O samba não saiu do programa, e ganhou um admirador.'],
        ],
      },
    ],
  },

  curiosities: [
    'Advogado do diabo já foi um cargo. Na Igreja Católica, alguém devia procurar objeções contra quem ia ser declarado santo. Que emprego! 😇',
    'Os europeus diziam “todo cisne é branco”. Em 1697, navegadores viram cisnes pretos na Austrália. A frase afundou, e os cisnes nadaram. 🦢',
    'Quando lhe derem razão em parte, agradeça antes de continuar. Concessão do outro é degrau, não é troféu. 🪜',
  ],
});
