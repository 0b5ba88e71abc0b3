/*
 * Explains phrases as boxes, each ruled by one word, and lets the pupil sort examples by the kind
 * of word in charge. Three moving labels open the reading because they share nearly all their
 * words yet name a pan, a lid and a handle, which shows what a nucleus decides before the term
 * appears. The same house move then supplies the sentences for nesting, agreement, ambiguity,
 * predicatives and the passive. The passive section and the last hint also speak of the first
 * chair, an image set up in topic c01, so these passages lean on that topic being read earlier.
 */
import { callout, heading, sortZones, source, table, topic } from '#book/write.ts';

/**
 * In sortZones an item's correct group is simply the zone whose items array holds it, so moving a
 * string moves the answer. Several items hide another kind of phrase inside: 'o medo de escada'
 * contains a preposition but is ruled by the noun 'medo', and 'dormiu no caminhão' ends in a
 * prepositional phrase but is ruled by its verb. They test the nesting taught above, where 'da
 * avó' sits in 'os copos da avó', which sits in 'embrulhou os copos da avó'. The lone 'assobiava'
 * shows that one word can fill a box. Zone labels repeat the table's three names and should change
 * with them.
 */
export default topic({
  id: 'c02',
  title: 'Palavras que andam juntas',
  skills: ['EM13LP08'],

  reading: [
    callout(
      'Etiquetas da mudança de Caetana',
      '**Caixa 1:** panela de pressão sem tampa',
      '**Caixa 2:** tampa da panela de pressão',
      '**Caixa 3:** cabo da tampa da panela de pressão',
    ),
    source('Etiquetas escritas para este livro.'),
    'As palavras quase não mudam, e mesmo assim numa caixa vai uma panela, na outra uma tampa, na terceira um cabo. Em cada etiqueta, uma palavra manda, e as demais só lhe fazem companhia. A que manda é o **núcleo**. O grupo inteiro é um **sintagma**.',

    heading('Onde termina a caixa?'),
    'Para descobrir, empurre. “Caetana embrulhou os copos da avó em jornal velho.” *Em jornal velho* muda de lugar sem se desmanchar: “Em jornal velho, Caetana embrulhou os copos da avó”. Já *copos da* não vai sozinho a lugar nenhum.',
    table(
      ['Sintagma', 'Como se reconhece', 'Exemplo'],
      ['**Nominal**', 'manda um nome', '*os copos da avó*'],
      ['**Verbal**', 'manda um verbo', '*embrulhou os copos da avó*'],
      ['**Preposicional**', 'abre com uma preposição', '*em jornal velho*'],
    ),
    'Há caixa dentro de caixa. *Da avó* viaja dentro de *os copos da avó*, que viaja dentro de *embrulhou os copos da avó*. É por isso que uma frase comprida não se perde no caminho.',
    'E é ao núcleo que o verbo obedece. “A pilha de pratos caiu”, no singular, porque caiu uma pilha. Quem escreve “caíram” ainda está ouvindo o barulho.',
    'Às vezes não se sabe em que caixa um grupo viaja. “Caetana viu o vizinho com o binóculo.” Quem segurava o binóculo? Se era ela, deixe-o mais perto: “Com o binóculo, Caetana viu o vizinho”. Se era ele, talvez seja hora de fechar a cortina.',

    heading('Cansados ou tarde?'),
    '“Os carregadores chegaram cansados.” “Os carregadores chegaram tarde.” A última palavra ocupa o mesmo lugar e faz outro serviço. Troque os carregadores por duas carregadoras. *Cansados* vira *cansadas*. *Tarde* continua *tarde*. A palavra que combina com quem chegou é **predicativo**. A que só fala da chegada é **adjunto adverbial**.',

    heading('E o espelho?'),
    '“O carregador quebrou o espelho.” Existe um jeito de tirar esse homem da frente da fila: “O espelho foi quebrado pelo carregador”. É a **voz passiva**. O espelho sobe para a primeira cadeira, e quem o quebrou vira um sintagma preposicional, lá no fim. Dali para a rua é um passo: “O espelho foi quebrado”. Pronto. Não foi ninguém.',
    callout(
      'Duas desculpas',
      'Peça perdão por um copo, primeiro na voz ativa, depois na passiva. Qual das duas você aceitaria, se o copo fosse seu?',
    ),
  ],

  activities: [
    sortZones('c02', {
      title: 'Carregue o caminhão',
      instruction: 'Toque num grupo de palavras. Depois, na caixa dele.',
      zones: [
        {
          emoji: '📦',
          label: 'Sintagma nominal',
          items: ['três lençóis azuis', 'a vizinha do terceiro andar', 'o medo de escada'],
        },
        {
          emoji: '🏃',
          label: 'Sintagma verbal',
          items: ['perdeu a chave da casa nova', 'dormiu no caminhão', 'assobiava'],
        },
        {
          emoji: '🔗',
          label: 'Sintagma preposicional',
          items: ['com muito cuidado', 'para a casa nova', 'sem o gato'],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: '“Irmão de dono de cachorro é mordido.” Com as mesmas palavras, faça duas outras manchetes. Quem foi mordido em cada uma?',
      hint: 'Com “dono de loja de sapatos” já se consegue “loja de dono de sapatos” e até “sapatos de dono de loja”. Em cada troca, outra palavra passa a mandar. Escreva “irmão”, “dono” e “cachorro” em três papéis e mude a fila. Qual das manchetes venderia mais jornal?',
    },
    {
      ask: 'Conte um pequeno desastre três vezes, em uma frase: na voz de quem o causou, na de quem viu e na da coisa que se quebrou.',
      hint: 'Um sorvete no chão diria: “Fui largado por uma mão que acenava para outra pessoa”. Quem o largou talvez preferisse “O sorvete caiu”. Antes de escrever, decida quem cada narrador quer pôr na primeira cadeira, e quem ele gostaria de deixar na rua.',
    },
  ],
});
