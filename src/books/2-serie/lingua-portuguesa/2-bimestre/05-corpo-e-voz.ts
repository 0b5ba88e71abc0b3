/*
 * Separates what the voice does from what the body does, then joins both under the idea of fitting
 * them to an audience. A courtroom scene supplies the evidence: its stage directions carry the
 * nine-second silence and the lowered voice that the following paragraphs discuss, so they matter
 * as much as the spoken lines. The figure holds one sentence still while three postures change its
 * meaning, and the portrait of a teacher shows one river taught in two ways. The exercise returns
 * to the split between voice and body, and the questions ask pupils to try both on real listeners.
 */
import { callout, figure, heading, sortZones, source, topic } from '#book/write.ts';

/**
 * Both sortZones groups hold three stage notes, and the zone containing a note is its answer. The
 * less obvious case is 'Calar um segundo antes do nome.': no sound is made, yet it belongs with
 * the voice because the reading counts pause among the paralinguistic resources. Eyes, hands and a
 * step forward go to the body for the matching reason. In the defence, parentheses with asterisks
 * set directions apart from speech, and losing them would make a direction read as something said
 * aloud. The teacher's portrait uses 'com a gente', so its narrator has to remain a pupil, as the
 * source line beneath it says.
 */
export default topic({
  id: 'c05',
  title: 'O corpo chega antes',
  skills: ['EM13LP16'],

  reading: [
    'Nádia foi ao juizado defender um galo.',
    callout(
      'A defesa',
      '— Excelência, o meu cliente é acusado de cantar. (*Pausa. Ninguém ri.*) A vizinha diz que ele começa às três da manhã e não acaba nunca. Peço licença para mostrar quanto dura esse nunca.',
      '(*Ela põe o relógio sobre a mesa, cruza as mãos e se cala. O ventilador range. Alguém tosse. O juiz olha para o relógio, para ela, outra vez para o relógio.*)',
      '— Nove segundos. (*Baixinho.*) É um galo, Excelência. Nós medimos.',
    ),
    source('Cena escrita para este livro.'),
    'Quem lê só as falas perde a melhor prova, que foi o silêncio. Escritos, nove segundos não pesam nada. Calados, dentro de uma sala, pesam um bocado.',

    heading('A voz, fora as palavras'),
    'Volume, ritmo, entonação e pausa são **recursos paralinguísticos**. Andam junto com a palavra e não são ela. Repare no fim da defesa: todos esperavam que Nádia levantasse a voz, e ela a baixou. Foi preciso chegar mais perto para ouvir, e quem chega mais perto já está um pouco do seu lado.',

    heading('O corpo, fora a voz'),
    'Postura, gesto, olhar e expressão do rosto são **recursos cinésicos**. Eles falam antes, durante e depois. Quando discordam da boca, o público costuma acreditar neles.',
    figure('05-a-vontade.svg', {
      alt: 'Três pessoas dizem a mesma frase: Pode ficar à vontade! A primeira sorri de braços abertos. A segunda cruza os braços e olha para o lado. A terceira consulta o relógio, com a mão na porta.',
      caption: 'Em qual das três casas você aceitaria um café?',
    }),

    heading('Uma aula, duas plateias'),
    callout(
      'A professora Jucélia',
      'Ela ensinava Geografia a quarenta adolescentes e falava baixo. Quando o barulho crescia, baixava mais. Na terceira semana, a turma inteira se inclinava para a frente, como planta na janela. Nunca apontou o dedo para ninguém: abria a mão e esperava. De manhã, com os pequenos, o mesmo rio tinha trovão, pulo e bicho que escapava do mapa. Em vinte anos de escola, gritou uma vez só, e foi com a gente. Saímos correndo, e fizemos bem. Era a cortina, pegando fogo.',
    ),
    source('Lembrança de um aluno, escrita para este livro.'),
    'O rio era o mesmo, e as plateias, duas. Acertar voz, gesto e vocabulário com quem escuta é **adequação**. O grito da cortina também foi adequado. Funcionou porque ela não o tinha gastado.',
  ],

  activities: [
    sortZones('c05', {
      title: 'Na voz ou no corpo?',
      instruction: 'São anotações à margem de um discurso. Toque numa e, depois, no seu grupo.',
      zones: [
        {
          emoji: '🔊',
          label: 'Paralinguístico',
          items: [
            'Calar um segundo antes do nome.',
            'Terminar a pergunta num sussurro.',
            'Dizer “ninguém” bem devagar.',
          ],
        },
        {
          emoji: '🧍',
          label: 'Cinésico',
          items: [
            'Procurar a última fileira com os olhos.',
            'Mostrar as mãos vazias.',
            'Dar um passo na direção do público.',
          ],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Diga “Eu também estava lá” como quem consola, como quem acusa e como quem se gaba. O que mudou em você, além da voz?',
      hint: 'Com “Que bonito!”, por exemplo, o elogio se demora na primeira sílaba boa, e a bronca cai com força na última. Peça a alguém que adivinhe a intenção de olhos fechados e, depois, com os ouvidos tapados. Anote em que caso essa pessoa acertou mais.',
    },
    {
      ask: 'Prepare a mesma explicação para crianças de cinco anos e para uma senhora que faz aquilo há sessenta. O que cada plateia lhe pede?',
      hint: 'Para ensinar um nó às crianças, alguém inventou uma cobra que entra na toca e sai. Diante de uma velha pescadora, levou a corda e uma pergunta. Escolha algo que você saiba fazer. Depois resolva, para cada plateia, onde você fica, o que mostra primeiro e quem fala mais.',
    },
  ],
});
