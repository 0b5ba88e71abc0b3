/*
 * Builds a lesson on the essay as a form by showing one whole and only then naming its parts. A
 * short opening on Montaigne leads to the definition, the second stretch is an essay in the voice
 * of a ticket seller, and the third returns to that text to point out digression, hesitation and
 * subjectivity. The source() call right after the last line of the essay marks where the borrowed
 * voice stops and the lesson's own voice resumes. A callout turns the idea into a five-minute
 * exercise, and the questions go back to the same essay or ask for a new one.
 */
import { callout, heading, source, topic } from '#book/write.ts';

/**
 * The explanation quotes “Já não sei”, “talvez” and “desconfio” from the essay, and the callout
 * uses the first again, so rewording the essay can leave those quotes without an origin. Its
 * threads need the same care. The girl on the ship appears in the first paragraph, returns as a
 * ship that disturbs sleep, and is asked about at the end. The mother and her tree seem to wander
 * off, but the next paragraph uses them against the narrator's own idea, which is what makes them
 * a digression that comes back. One question compares the first line with the last, so both must
 * stay where they are.
 */
export default topic({
  id: 't28',
  title: 'O ensaio: pensar em voz alta',
  skills: ['EM13LP49'],

  reading: [
    'Montaigne brincava com a sua gata quando lhe ocorreu uma dúvida. E se fosse ela que estivesse passando o tempo com ele?',
    'Outro teria rido e continuado a brincar. Michel de Montaigne, que vivia entre livros numa torre da França, pôs a dúvida no seu livro, os *Ensaios*. Ele o publicou em 1580, avisando que o assunto era ele mesmo, e depois passou anos acrescentando coisas, quase sem apagar as antigas. Às vezes uma linha desmente a vizinha, e as duas ficam.',
    'Um **ensaio** é isto: alguém pega uma pergunta e pensa na nossa frente. O que vem agora chegou ao cineclube pelo correio, no verso de um cartaz.',

    heading('Vendi começos'),
    'Durante trinta anos, vendi começos. Quando o filme chegava ao fim, eu estava na bilheteria, contando o dinheiro. O fim eu via na cara das pessoas. Umas saíam limpando os óculos. Um homem saiu dançando. Nunca soube o que foi feito da moça do navio.',
    'Eu achava que isso era viver pela metade. Já não sei.',
    'Minha mãe lia primeiro a última página, para não se assustar, e depois o livro inteiro, com calma. Aos oitenta anos, plantou uma jabuticabeira. O vizinho avisou que aquilo levaria dez para dar fruta. Ela perguntou se ele queria ajudar a regar.',
    'Talvez o fim não seja a melhor parte, e sim a desculpa para começar. É uma frase bonita, e por isso desconfio dela. Se fosse verdade, eu não acordaria de noite pensando num navio. Minha mãe sabia o fim de todos os livros e não fez questão do fim da árvore. Eu não soube o fim de nada, e queria um só.',
    'Se alguém aí conhecer essa moça, me conte. Mas devagar.',
    source('Ensaio de Marilda, de Goiânia, escrito para este livro.'),

    heading('Por onde ela andou'),
    'A mãe e a jabuticabeira parecem um desvio. São uma **digressão**, um passeio que volta com alguma coisa na mão. “Já não sei”, “talvez” e “desconfio” mostram o **tateio**, o modo de andar no escuro encostando na parede. E tudo vem da **subjetividade** de Marilda: com outra mãe e outro emprego, o ensaio seria outro.',
    'Na redação do Enem, você entra com uma tese e sai com ela, penteada. Ninguém pede que mude de ideia no terceiro parágrafo. No ensaio, mudar de ideia é a aventura. Ele não escreve para vencer o leitor. Escreve para descobrir, com testemunhas.',
    callout(
      'Cinco minutos',
      'Escreva uma certeza sua. Na linha de baixo, comece com “Já não sei”. Continue sem apagar nada.',
    ),
  ],

  questions: [
    {
      ask: 'Comece um ensaio por alguma coisa pequena que você nunca entendeu. Vá até a primeira vez em que discordar de si.',
      hint: 'Um homem quis saber por que guardava meias sem par. Passou pela mãe, pela preguiça e chegou à esperança. Não procure um tema importante. Procure uma gaveta e veja aonde ela vai dar.',
    },
    {
      ask: 'Marilda chega a uma conclusão? Mostre a frase em que você se apoia.',
      hint: 'Quem procura os óculos pela casa pode não os achar e, no caminho, encontrar uma carta. A busca foi perdida? Compare o que ela pensa na primeira linha com o que pensa na última.',
    },
    {
      ask: 'Faça do ensaio de Marilda uma tese de dissertação, em uma frase. O que ela ganhou? Quem desapareceu?',
      hint: 'De um ensaio sobre a rede do avô saiu a tese “O descanso melhora a produtividade”. Ficou fácil de defender, e não havia mais ninguém na rede. Repare no que some quando a frase fica segura.',
    },
  ],
});
