/*
 * Turns a school assembly about a stray dog into a lesson on how one speech answers another. The
 * invented transcript comes first, and the sections after it name the moves its speakers made:
 * hasty generalisation, appeal to authority, request for clarification, partial agreement and
 * reformulation. The figure then shows the same debate as three-column notes, and the matching
 * activity asks for similar moves in a new dispute over a party. Blocks are created in source
 * order and handed to topic in one object, so an edit to the transcript has to be followed through
 * the analysis, the figure's alt text and the final proposal.
 */
import { callout, figure, heading, match, source, topic } from '#book/write.ts';

/**
 * The adopted proposal gathers up the objections, so its clauses depend on the lines above: the
 * vaccine answers Solano's bite, being far from the classrooms answers Dalva's sneezing, and seven
 * names for the holidays answer Olímpio's question about January. The vote of forty-one to three
 * is used again in the section on the common good; change both together. The figure's alt text
 * gives three written rows plus a paw print, which the caption counts as the fourth. In match,
 * each pair is the reply followed by its function. The five functions are all different, so a
 * reply has one partner; a repeated label would make the answer ambiguous.
 */
export default topic({
  id: 'c15',
  title: 'Mudar de ideia em público',
  skills: ['EM13LP25'],

  reading: [
    'O assunto da assembleia dormia na porta da biblioteca. Chamava-se Vírgula, porque todo mundo parava um pouco diante dele e depois seguia.',
    callout(
      'Proposta que entrou: “O cachorro Vírgula passa a morar dentro da escola”',
      'SOLANO — Cachorro de rua morde. Um mordeu o meu primo.',
      'XÊNIA — Um mordeu o seu primo. E este, já mordeu alguém?',
      'SOLANO — Este ainda não acordou.',
      'HUGO — Um estudo prova que cachorro na escola acalma a turma!',
      'JADE — Em que condições foi feito esse estudo?',
      'HUGO (*procura no papel*) — Com cães treinados. Uma hora por semana.',
      'DALVA — Hugo, você está dizendo que o Vírgula faz bem à turma, e acho que faz. Só que eu espirro até a noite. E eu também sou da turma.',
      'HUGO — Então tiro “dentro da escola” e ponho “no pátio”.',
      'OLÍMPIO, o vigia — E em janeiro, quem enche a vasilha?',
    ),
    source('Trecho de uma assembleia inventada para este livro.'),
    'Saiu outra: *o Vírgula mora no pátio, longe das salas, com a vacina em dia e sete nomes para as férias*. Passou por quarenta e um votos a três. Solano votou a favor.',

    heading('O que uma fala faz com a outra'),
    'Xênia repetiu as palavras de Solano e lhes acrescentou uma pergunta. Foi o bastante para mostrar a **generalização apressada**: de um cachorro, ele tinha feito todos.',
    'Hugo se apoiou na palavra “estudo”, como quem traz um irmão mais velho. É o **apelo à autoridade**. Jade não chamou o estudo de mentira. Fez um **pedido de esclarecimento**, e a resposta mostrou que ele tratava de outros cães.',
    'Dalva fez o mais difícil, uma **paráfrase com concordância parcial**. Disse com palavras dela o que Hugo queria, aceitou essa parte e só então pôs na mesa o que faltava. Hugo, que se sentiu ouvido, respondeu com uma **reformulação**: mexeu na própria proposta, em vez de defendê-la até o fim do dia.',

    heading('Três colunas no caderno'),
    figure('15-colunas.svg', {
      alt: 'Uma folha de caderno com três colunas: Ouvi, Pergunto e Proponho. Na primeira linha está “morde”, “já mordeu?” e “vacina”. Na segunda, “dá espirro”, “em quem?” e “no pátio”. Na terceira, “férias”, “quem cuida?” e “rodízio”. Uma pata de cachorro carimbou o canto da folha.',
      caption: 'As anotações de Xênia. A quarta linha é do Vírgula.',
    }),
    'Na **anotação em colunas**, o que os outros disseram não se mistura com o que você acha. Quando chega a sua vez, a fala está pronta: basta ler uma linha da esquerda para a direita.',

    heading('A turma inteira'),
    'Quarenta e um votos ganham de um espirro. Mesmo assim, o cachorro ficou do lado de fora. O **bem comum** não é o que a maioria prefere: inclui quem perderia a votação.',
    'Quem convocou a assembleia foi o **grêmio**, que os estudantes podem organizar por direito, pela Lei nº 7.398, de 1985. O estatuto dele é aprovado em assembleia dos próprios estudantes, e a diretoria, escolhida por voto direto e secreto.',
    'Hugo perdeu a frase e ganhou o cachorro.',
  ],

  activities: [
    match('c15', {
      title: 'E a festa, a que horas?',
      instruction:
        'Alguém propôs: “A festa deve ser no sábado à noite”. Toque em cada resposta. Depois, no que ela faz com a proposta.',
      pairs: [
        ['“À noite, sim. E assim vêm também os pais que trabalham.”', 'Apoia e completa'],
        ['“Noite é a partir das seis ou a partir das dez?”', 'Pede esclarecimento'],
        [
          '“Você quer a escola cheia, e eu também. Mas o último barco sai às sete.”',
          'Parafraseia e concorda em parte',
        ],
        ['“No ano passado foi à noite. Vieram onze pessoas e um sapo.”', 'Enfraquece com um fato'],
        ['“Fui eu que propus. Troco ‘à noite’ por ‘às quatro’.”', 'Reformula'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Lembre uma opinião pequena que você já trocou por outra. Que frase abriu a porta?',
      hint: 'Rosendo jurava que quiabo era castigo. Ninguém o convenceu com vitaminas. Um dia a vizinha perguntou: “Você já comeu seco, ou só com baba?”. A frase que muda alguém é muitas vezes uma pergunta. A sua era? Quem a fez parecia querer ganhar?',
    },
    {
      ask: 'Pegue uma proposta de que você discorda e escreva a melhor frase a favor dela. Depois, o seu “mas”.',
      hint: 'Contra a ideia de acabar com o recreio, alguém começou: “Você quer que a gente saia mais cedo, e quem não quer?”. O dono da proposta precisa dizer “é isso mesmo” antes de ouvir o resto. Mostre-lhe a primeira frase. Ele assinaria?',
    },
  ],
});
