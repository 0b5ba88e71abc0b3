/*
 * Builds and default-exports a lesson on writing a short story from something one knows closely. A
 * student receives a sound from her locksmith uncle, and the callout gives the complete story that
 * grew from it. The sections afterwards take that story apart in turn: concrete detail, central
 * conflict, outer and inner turning points, first-person against omniscient narration, and the
 * open ending. They quote its phrases and rely on its facts, so the story has to be read first.
 * The activity trains the choice of a telling detail, and the questions ask for an opening
 * sentence and for a change of mind shown through gestures.
 */
import { callout, choice, heading, source, topic } from '#book/write.ts';

/**
 * The story's count must hold: five pins, three counted aloud, the fourth clicks, one is missing,
 * so "Soltei os quatro" releases what was already set. The analysis quotes that phrase as three
 * words and repeats the thirty-one years and the grain of rice, so an edit to the story has to
 * reach those passages. Option texts in choice finish the sentence begun in text, hence the
 * trailing comma there and the lower-case start here. Positions count from zero: for the baker, 1
 * picks the bread without salt. Curly apostrophes, as in d’água, keep the single-quoted strings
 * from ending early.
 */
export default topic({
  id: 'c24',
  title: 'Escrever com o que se sabe',
  skills: ['EM13LP08'],

  reading: [
    'Estela precisava de um assunto para um conto e foi pedi-lo ao tio Nicolau, que é chaveiro.',
    '— Assunto eu não tenho — disse ele. — Tenho um barulho.',
    'Ela anotou o barulho. O resto foi nascendo em volta.',
    callout(
      'Fechadura difícil',
      'Fechadura se abre com os dedos; os olhos só atrapalham. São cinco pinos, e cada um, ao chegar ao lugar, dá um estalo do tamanho de um grão de arroz. A daquela porta era de feira. Dois minutos, contando o de abrir a maleta.',
      '— Seis meses sem pagar — disse o dono da casa, atrás de mim. — Devem ter fugido.',
      'Um pino. Dois. Três. Com a orelha na madeira, ouvi outra coisa. Lá dentro arrastavam um móvel, bem devagar, como quem lhe pede segredo.',
      'O quarto estalou. Faltava um.',
      'Olhei para a minha mão. Em trinta e um anos, nunca tinha errado de propósito.',
      'Soltei os quatro.',
      '— E então? — disse o homem.',
      '— É das antigas.',
      'Deixei cair a ferramenta. Procurei-a. Limpei-a na manga. Pedi um copo d’água, que ele teve de buscar na esquina. Quando a porta se abriu, a janela dos fundos também estava aberta. No assoalho ficara um chocalho.',
      'Em casa, minha mulher quis saber por que eu tinha demorado.',
      '— Fechadura difícil — respondi.',
    ),
    source('Conto escrito para este livro.'),

    heading('O que só o ofício sabe'),
    '“Ele abriu uma porta simples.” Disso ninguém duvida, e amanhã ninguém se lembra. Já o estalo do tamanho de um grão de arroz, você ouviu. É um **detalhe concreto**: uma coisa que se vê, se escuta ou se pega. Estela não o inventou. Perguntou a quem tem os dedos.',

    heading('Visto da calçada'),
    'O dono da casa contaria que um mau chaveiro lhe gastou a tarde. O **conflito central** ele nem notou: de um lado, trinta e um anos de orgulho; do outro, um móvel arrastado em segredo.',
    'A porta se abre, e a casa está vazia. Essa é a **virada exterior**, que qualquer um vê. A **virada interior** veio antes e coube em três palavras: “Soltei os quatro”. Depois delas, o homem ajoelhado já é outro.',

    heading('Quem conta, e quanto sabe'),
    'O chaveiro fala em **primeira pessoa** e só conhece o que os dedos e o ouvido alcançam. Um **narrador onisciente** entraria em todas as cabeças: “Nicolau soltou os pinos. Atrás dele, o dono pensava no almoço. Lá dentro, Raquel nunca soube por que a porta esperou”. Ganhamos Raquel. Perdemos o susto de só ter um barulho.',
    callout(
      'A frase que falta',
      'Quem eram eles? Para onde foram? O **final aberto** não diz, e a resposta à mulher cala o principal. Escreva a lápis o que o chaveiro calou. Agora apague. Em qual das duas versões ele fala mais alto?',
    ),
  ],

  activities: [
    choice('c24', {
      title: 'O detalhe que trabalha',
      instruction:
        'São começos de conto. Escolha o detalhe que mostra o sentimento sem dizer o nome dele.',
      items: [
        {
          text: 'Uma padeira está de luto. Naquela manhã,',
          options: ['o forno já estava quente.', 'o pão saiu sem sal.', 'a farinha era nova.'],
          answer: 1,
          why: 'Ela nunca erra o sal. A mão foi trabalhar sozinha.',
        },
        {
          text: 'Um motorista tem saudade da filha, que foi estudar longe. No ponto da escola,',
          options: [
            'freou, e não havia ninguém para subir.',
            'leu o cartaz da festa junina.',
            'marcou a hora na planilha.',
          ],
          answer: 0,
          why: 'O pé se lembrou dela antes da cabeça.',
        },
        {
          text: 'Uma costureira tem ciúme da noiva. No vestido,',
          options: ['pregou doze botões.', 'usou linha dupla.', 'esqueceu um alfinete.'],
          answer: 2,
          why: 'Esqueceu? O leitor é que decide.',
        },
        {
          text: 'Um professor vai se aposentar e não queria. No último dia,',
          options: [
            'assinou o livro de ponto.',
            'apagou o quadro, menos uma palavra.',
            'devolveu as chaves na secretaria.',
          ],
          answer: 1,
          why: 'Que palavra ficou? Aí começa o seu conto.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Que trabalho, jogo ou mania você conhece por dentro? Escreva a primeira frase de um conto que só alguém assim poderia começar.',
      hint: 'Uma moça que lavava copos num bar começou deste modo: “Pelo batom se sabe quem foi embora brigado”. Pense no que as suas mãos fazem sem que você mande. Que barulho ou que cheiro avisa que alguma coisa deu errado? Ponha-o na frase. O enredo vem atrás dele.',
    },
    {
      ask: 'Conte o minuto em que alguém muda de ideia. Estão proibidos os verbos “pensar”, “sentir” e “decidir”.',
      hint: 'Um rapaz ia devolver o anel à namorada. Tirou-o do bolso, soprou um fiapo que tinha grudado e o guardou de novo, agora no bolso de dentro. Dê à sua personagem um objeto e dois modos de segurá-lo, um antes e outro depois. O leitor faz o resto.',
    },
  ],
});
