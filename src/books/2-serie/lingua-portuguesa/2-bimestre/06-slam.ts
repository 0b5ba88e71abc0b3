/*
 * Builds a lesson on slam poetry around one poem and exports it as a single topic object. Helper
 * calls such as verse, heading and match run while the argument object is being built, so their
 * results are in place before topic receives it, and the module declares no state of its own. The
 * reading order carries the argument: the poem comes first, then its form, then its language, then
 * what performance adds. The activity and the questions afterwards quote or refer back to that
 * poem, so they depend on its exact wording.
 */
import { callout, heading, match, source, topic, verse } from '#book/write.ts';

/**
 * The prose traces longe through five turns (talk, family, bills, map, language), one per stanza
 * in order, so moving a stanza breaks that explanation. The refrain closes the first three stanzas
 * only. Each left side in match quotes a line of the poem, so an edited verse must be edited there
 * too; the atlas line switches its inner quotation marks to single ones because the whole quote
 * already sits in double ones. The form “nós mora” is deliberate: the poem itself answers with
 * “Moramos. Obrigado.” and then returns to it, and the last pair and second question rest on that
 * choice.
 */
export default topic({
  id: 'c06',
  title: 'Três minutos e um sino',
  skills: ['EM13LP16'],

  reading: [
    'Valéria toca o sino da bicicleta, Elias para de vender, e Dario sobe com as mãos vazias.',
    verse(
      'Me perguntaram onde eu moro. Eu disse.',
      'Fizeram cara de atlas: “Ih, é longe”.',
      'Longe de quê?',
      '',
      'Da minha mãe eu moro perto.',
      'Moro perto do rio, do açaí, da escola,',
      'moro a dois gritos do meu avô,',
      'e olhe que ele já não ouve.',
      'Longe de quê?',
      '',
      'O correio acha que nós mora longe.',
      'O doutor acha. O frete acha, e cobra.',
      'Só o imposto nunca se perdeu no caminho.',
      'Longe de quê?',
      '',
      'Na prova tinha um mapa. Procurei a gente.',
      'Puseram a legenda bem em cima da minha casa.',
      'Eu levantei a legenda com a unha.',
      '',
      'E aí você me corrige: “Nós *moramos*”.',
      'Moramos. Obrigado. Agora anota:',
      'nós mora aqui desde antes do lápis.',
      'Quem chegou de longe foi você.',
    ),
    source('Poema escrito para este livro.'),

    heading('O que o sino obriga a fazer'),
    'O slam é um gênero, e cada gênero tem uma **forma composicional**, um jeito de se montar. A deste é feita para quem vai ouvir uma vez só. O poema entra sem cerimônia, repete a pergunta que importa, o **refrão**, e guarda o golpe para o último verso.',
    'Repetir não é ficar parado. A cada volta, *longe* anda um pouco: é conversa, depois família, depois conta a pagar, depois mapa, depois língua. O assunto é um só, e cada estrofe lhe acrescenta alguma coisa. Isso se chama **progressão temática**.',

    heading('“Nós mora”'),
    'Dario conhece as duas formas. Diz *moramos* na frente de todo mundo, agradece e volta para *mora*, de propósito. Num slam, a **variedade linguística** de alguém faz parte do que está sendo dito: é daqui que eu falo. Quem corrige o verbo e não responde à pergunta acaba de entrar no poema como personagem.',

    heading('A metade que não cabe no papel'),
    'Falta aqui a **performance**. No verso da legenda, Dario esticou o braço e ergueu no ar, com a unha, uma coisa que ninguém via. As agulhas de Adélia pararam. Vitorino deu nove vírgula nove. Na página, a unha é uma palavra. Na sala, alguém esticou o pescoço para ver a casa.',
    callout(
      'Com um relógio na mão',
      'Diga o poema em voz alta. Onde você parou sem que o verso mandasse? Talvez ali more uma pausa.',
    ),
  ],

  activities: [
    match('c06', {
      title: 'O trabalho de cada verso',
      instruction: 'Toque num verso do poema de Dario. Depois, no que ele faz pelo conjunto.',
      pairs: [
        ['“Fizeram cara de atlas: ‘Ih, é longe’.”', 'Traz a voz a que o poema responde'],
        ['“Longe de quê?”', 'Volta, e a cada volta pesa mais'],
        ['“Só o imposto nunca se perdeu no caminho.”', 'Faz rir e reclama ao mesmo tempo'],
        ['“Eu levantei a legenda com a unha.”', 'Pede um gesto'],
        ['“Moramos. Obrigado. Agora anota:”', 'Mostra que a outra forma foi escolhida'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Que palavra os outros usam para o lugar onde você mora? Faça com ela uma pergunta curta, que aguente ser repetida.',
      hint: 'Uma moça de Salvador ouvia que morava “lá em cima”. Perguntou: “Em cima de quem?”. A pergunta boa muda de resposta a cada estrofe. Teste a sua com três coisas: uma pessoa, um preço e um documento. Se as três respostas forem iguais, procure outra palavra.',
    },
    {
      ask: 'Um jurado tirou pontos de Dario por causa de “nós mora”. Escreva-lhe um bilhete de três linhas, sem briga.',
      hint: 'Quando um crítico reclamou de um quadro “com a perspectiva errada”, a pintora respondeu perguntando de onde ele estava olhando. Ache no poema a prova de que houve escolha e mostre-a ao jurado. Depois, faça-lhe uma pergunta que ele tenha vontade de responder.',
    },
  ],
});
