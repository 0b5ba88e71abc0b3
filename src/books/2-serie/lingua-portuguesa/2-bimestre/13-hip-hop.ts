/*
 * Sets two poems about the same hillside next to each other, one in rap rhythm and one in older
 * diction, then uses the jury's opposite reactions to discuss taste, cultural capital and who gets
 * left off the map. The annotated poem, the plain verse, the figure and the callout are built as
 * the module loads and become entries of one reading array passed to topic. The reveal that Bruna
 * wrote both comes after the second poem and works only while neither is attributed earlier. No
 * activities list is passed here; the annotated poem goes inside the reading and takes the topic
 * id itself.
 */
import { callout, figure, heading, markedText, source, topic, verse } from '#book/write.ts';

/**
 * In markedText, a double-bracketed span ends with a bar and a key, and that key must be spelled,
 * accents included, like an entry in notes. Six spans match six notes: crônica, lista, silêncio,
 * visita, voz, ordem. The text after the bar is a key and not part of the poem. Each array entry
 * is a four-line stanza with newline escapes, and a span may cross a line break, as the first
 * does. The lista span covers exactly the three “tem” its note quotes, leaving “tem nome no muro”
 * outside. Later prose quotes “forno”, “fio emendado”, “Ó” and “inda”, so those words must stay in
 * the poems.
 */
export default topic({
  id: 'c13',
  title: 'Rap também se lê',
  skills: ['EM13LP24'],

  reading: [
    'O concurso de poesia recebia os textos em envelopes sem nome. O júri abriu o primeiro, leu até a metade e escreveu na margem: “Isto é barulho”. Leia você até o fim.',
    markedText('c13', {
      title: 'Primeiro envelope',
      text: [
        '[[O carro do mapa\nfilmou só a avenida.|crônica]]\nNa curva da Dalva\na cidade é comprida:',
        '[[tem forno, tem fila,\ntem fio emendado,|lista]]\ntem nome no muro\n[[de quem foi levado.|silêncio]]',
        'A chuva não pede\nlicença nem chave,\nentra na sala\ne [[pergunta se cabe.|visita]]',
        'Cabe. [[Aqui cabe.|voz]]\nPuxa uma cadeira.\n[[No mapa é que nunca\ncoube a ladeira.|ordem]]',
      ],
      notes: {
        crônica:
          '**Um fato com hora e lugar.** Passou um carro fotografando as ruas e não subiu. Quem rima vira **cronista**: anota o que o jornal não foi ver.',
        lista:
          '**“Tem”, “tem”, “tem”.** A enumeração anda como quem sobe a ladeira, uma porta por vez.',
        silêncio:
          '**Levado por quem?** Pela água, pela polícia, pela doença? O poema se cala. Quem mora ali não precisa que ele conte.',
        visita:
          '**Personificação.** A chuva entra como uma parenta mal-educada. A sala alagada vira cena, com fala e tudo.',
        voz: '**Eu lírico.** É a voz que fala no poema. Quem escreveu mora num terceiro andar, onde a chuva nunca entrou.',
        ordem:
          '**Inversão.** “No mapa” trocou de cadeira e veio para a frente, porque a conversa é com ele.',
      },
    }),
    'No segundo envelope, alguém do júri desenhou uma estrela:',
    verse(
      'Ó ladeira, que os mapas não conhecem,',
      'por onde à noite as águas vêm descendo,',
      'em cada porta as mães inda agradecem',
      'o filho que voltou, mesmo chovendo.',
    ),
    source('Poemas escritos para este livro.'),
    'Abertos os nomes, os dois eram de Bruna, de Salvador. A ladeira era a mesma. O júri pediu um intervalo para o café.',

    heading('Papel não faz barulho'),
    'Repare: não havia som nenhum naquele envelope. O júri leu “forno” e “fio emendado”, imaginou uma pessoa e ouviu barulho.',
    '**Gosto** cada um tem o seu, e ninguém deve palmas a ninguém. Mas “não gosto” fala de mim. “Isso não é música” fala de quem pode entrar na sala.',
    'O sociólogo francês Pierre Bourdieu estudou por que alguns gostos abrem portas. Livros, quadros, modos de falar: o que se aprendeu sobre eles funciona, em certos lugares, como dinheiro. É o **capital cultural**. “Ó” e “inda” são moedas antigas, e o júri reconheceu o metal.',

    heading('O que ficou fora da foto'),
    figure('13-ladeira.svg', {
      alt: 'Dois mapas do mesmo lugar. No primeiro há uma avenida, uma praça com uma árvore e, acima delas, papel em branco. No segundo, o branco é um morro cheio de casas coloridas, com uma escadaria, fios e a fumaça de um forno.',
      caption: 'A avenida é a mesma. Quem segurava o lápis?',
    }),
    'Quem olha do centro chama o morro de **periferia**, o que fica em volta. O rap vira o mapa. Põe a padaria, o atalho e o nome das pessoas, e a avenida é que passa lá longe.',
    'Dos quatro elementos do hip hop, que você já conhece, ficamos hoje com o MC e o papel dele. Falta uma palavra sobre a batida. Bruna a montou com uma fita em que o avô, vendedor de peixe, canta o preço da sardinha. Um ***sample*** é um pedaço de outra gravação. É também **memória**: quem conheceu o velho vira a cabeça, e quem não conheceu fica sabendo que ele existiu.',
    callout(
      'Para ler com os ouvidos',
      'Procure Sabotage, de São Paulo; Dina Di, do grupo Visão de Rua; e os Brô MC’s, de Dourados, que rimam em guarani e português. Na primeira vez, só ouça. Na segunda, anote os lugares.',
    ),
  ],

  questions: [
    {
      ask: 'Escolha um lugar que nenhum mapa mostra e faça o mapa dele em quatro versos.',
      hint: 'Alguém fez o do fundo de um ônibus: a janela que não fecha, o banco de quem dorme, um coração riscado no ferro. Comece por três coisas que só conhece quem passa por ali. A rima pode chegar depois. Se demorar muito, o poema vai sem ela.',
    },
    {
      ask: 'Que música faz alguém dizer “isso não é música”? Troque a frase por outra, que fale só do som.',
      hint: 'Um tio dizia isso da ópera. Apertado, confessou: “Não entendo a letra, e ela grita quando está doente”. Já dava para conversar. Pergunte o que incomoda: o volume, a repetição, a voz? E se a resposta for uma pessoa, e não um som, o que você descobriu?',
    },
  ],
});
