/*
 * Assembles the closing review of the nine earlier topics and hands it to topic as the default
 * export. The reading recaps them through a party where shirts are read aloud, adds a class
 * activity and a panel of saved results, and ends by resolving the boatman's shirt scene that
 * topic nine leaves hanging. Unlike that lesson, the quiz is not written inline: it arrives whole
 * as mockExam, with its own id, and the tab label for quiz is replaced to present it as a mock
 * exam. The games come from the shared pieces helpers, called with this topic's number.
 */
import {
  callout,
  figure,
  heading,
  savedResults,
  source,
  steps,
  table,
  topic,
} from '#book/write.ts';
import { mockExam } from './10-simulado.ts';
import { flash, timeline } from './pieces.ts';

/**
 * Position ties the review together: the nine items in the figure's alt text, the nine numbered
 * table rows and the nine icons given to savedResults follow the same topic order. Item 2 is the
 * duck shirt, row 2 recalls how English spread, and the second icon is a duck, so reordering one
 * list alone would mismatch the others. The imported exam follows that order too, with two
 * questions for each of topics 1 to 7 and three each for 8 and 9, giving 14 + 6 = 20. The prose
 * also says nine, so adding a topic means editing the wording as well.
 */
export default topic({
  id: 't10',
  title: 'Revisão e simulado',
  skills: ['EF09LI17', 'EF09LI18', 'EF09LI19', 'EF08LI15', 'EF08LI18', 'EF08LI19'],
  tabLabels: { quiz: '🏁 Simulado' },
  reading: [
    callout(
      'WE READ YOUR SHIRT',
      'What does your shirt say? You don’t know? We do! Come to our table under the [[mango tree|mangueira]]. It is [[free|grátis]]. If the [[news|notícia]] is bad, the juice is free, too. Ravena and Maiquel',
    ),
    source('Cartaz escrito para este livro.'),
    'A festa de junho começou às quatro. Às quatro e dez já havia fila. Um homem muito sério soube que andava desde o Natal com *KISS ME, I AM A FISH* no peito. Uma senhora descobriu que a dela dizia *THIS IS NOT MY SHIRT*. Era mesmo da irmã.',
    figure('10-varal.svg', {
      alt: 'Três varais com nove peças numeradas: 1, um boné com quatro colheres; 2, uma camiseta com um pato; 3, outra com um sapo de gravata; 4, uma preta com uma lista; 5, um casaco verde; 6, uma fantasia de banana; 7, uma camisa azul com as palavras ask me; 8, uma camiseta com nuvem e chuva; 9, outra com um cachorro deitado.',
      caption: 'Nove peças, nove tópicos. O que cada uma ensinou a você?',
    }),

    heading('Nove camisetas novas'),
    'O varal antigo já estava lido. Para a festa, os dois pintaram mais nove frases, uma para cada tópico. Toque em cada frase para ouvi-la. Depois tape a segunda coluna, diga em voz alta o que a camiseta lembra e confira.',
    table(
      ['A camiseta', 'O que fica'],
      [
        '**1.** [[I have an accent. You do, too.|Eu tenho sotaque, e você também]]',
        'Uma **língua franca** liga quem tem línguas diferentes. O inglês só fica em primeiro quando se conta quem o aprendeu depois.',
      ],
      [
        '**2.** [[This language came by ship|Esta língua veio de navio]]',
        'O inglês veio com o Império Britânico, muitas vezes à força. Depois de 1945, os Estados Unidos lhe deram novo impulso.',
      ],
      [
        '**3.** [[Nice chart! Who made it?|Belo gráfico! Quem o fez?]]',
        'Em inglês se publica, se vende e se negocia. Quem não o traz de casa paga em tempo.',
      ],
      [
        '**4.** [[Nobody owns the beat|Ninguém é dono da batida]]',
        'Hip-hop e reggae nasceram de misturas. **Patrimônio imaterial** vive enquanto alguém o pratica.',
      ],
      [
        '**5.** [[Trick, treat or homework?|Travessura, gostosura ou dever de casa?]]',
        'Toda festa tem uma história, às vezes com uma lenda por cima.',
      ],
      [
        '**6.** [[A custom is not a costume|Um costume não é uma fantasia]]',
        'Para comparar festas, procure o motivo. Para desfazer um **mal-entendido**, ouça os dois lados.',
      ],
      [
        '**7.** [[Nice old green shirt|Uma boa camiseta verde e velha]]',
        'O **adjetivo** vem antes do substantivo, ou depois de *to be*. Plural ele não tem.',
      ],
      [
        '**8.** [[Cleaner than yesterday|Mais limpa do que ontem]]',
        'O **comparativo** usa *-er* ou *more*, e a medida vem depois de *than*.',
      ],
      [
        '**9.** [[The second-best shirt here|A segunda melhor camiseta daqui]]',
        'O **superlativo** destaca um do grupo: *the slowest, the most popular, the best*.',
      ],
    ),
    'A nona vendeu primeiro. O freguês voltou duas vezes para perguntar qual era a melhor.',

    heading('A camiseta da turma'),
    'Falta uma, e ela é de vocês.',
    steps(
      'Combinem o que a turma gostaria de dizer a um desconhecido.',
      'Escrevam isso em inglês, com três a oito palavras.',
      'Mostrem a frase a alguém de outra sala. Se a pessoa entendeu outra coisa, decidam: consertar ou deixar assim?',
      'Desenhem a camiseta numa folha. Um barbante e dois pregadores fazem o varal.',
    ),

    heading('O que você já salvou'),
    savedResults('panel', ['🍲', '🦆', '🐸', '🥁', '🧥', '🍌', '👜', '☔', '🐕']),

    heading('O último da fila'),
    'Quando o sol encostou no rio, sobrava uma camiseta por ler. Ela veio andando, com o barqueiro dentro, e parou diante da mesa.',
    'Ravena olhou para Maiquel. Maiquel olhou para a mangueira. Dona Marinete largou os pregadores.',
    '— Seu Lucivaldo — disse Ravena —, aí está escrito que o senhor é a melhor avó do mundo.',
    'A sanfona, por azar, tinha acabado de parar. A fila inteira ouviu.',
    'Ele passou a mão pelas letras, que já foram cor-de-rosa. Depois respondeu, devagar, em bom inglês:',
    '— I know. It was [[hers|dela]].',
  ],

  parts: [{ title: '🎮 Jogos', reading: [flash(10), timeline(10)] }],

  questions: [
    {
      ask: 'Qual das nove camisetas novas você usaria amanhã? Explique a frase a quem não lê inglês, sem traduzir palavra por palavra.',
      hint: 'Num pano de prato está escrito “Too many cooks”. Traduzido, dá “cozinheiros demais”. Explicado, é o que se diz quando todos mexem na mesma panela. Conte a situação em que alguém falaria a sua frase.',
    },
    {
      ask: 'Uma camiseta anuncia: “THE OLDEST LANGUAGE IN THE WORLD”. Escreva três perguntas para quem a imprimiu.',
      hint: 'Se alguém lhe apresentasse “a ponte mais antiga do país”, você poderia perguntar se ainda sobra alguma pedra da primeira, quem procurou as outras e quem ganha com a fama. As línguas também mudam de pedras.',
    },
    {
      ask: 'Escolha um objeto de festa. Descreva-o em inglês com dois adjetivos e compare-o com outro da mesma festa.',
      hint: 'Uma frase apresenta, a outra compara: “This is a small loud whistle. It is louder than the drum.” Escolha objetos que disputem alguma coisa, como barulho, cor, peso ou preço, e deixe a disputa aparecer.',
    },
    {
      ask: 'Belize, Fiji e Singapura foram colônias britânicas. Que pergunta sobre línguas você faria a um morador de cada lugar?',
      hint: 'A uma angolana, que também herdou uma língua vinda de navio, alguém poderia perguntar em qual delas briga e em qual faz contas. Perguntas pequenas costumam render mais do que “o que você acha da colonização?”.',
    },
    {
      ask: 'Uma loja quer estampar a palavra sagrada de um povo, “porque é bonita”. Escreva a conversa entre o dono e alguém desse povo.',
      hint: 'Imagine que usassem como enfeite de sorveteria o toque de sino que na sua cidade anuncia uma morte. Quem vende talvez nem soubesse. O que ele precisa ouvir? O que poderia oferecer? Deixe que os dois façam perguntas.',
    },
    {
      ask: 'Ensine a uma criança a diferença entre bigger e the biggest com três objetos da cozinha. O que você diria e faria?',
      hint: 'Para faster e the fastest, bastariam três tampinhas descendo uma tábua: primeiro duas, depois todas. Repare em quantas coisas estão na mesa quando cada palavra aparece. Deixe a criança falar a última.',
    },
    {
      ask: 'Procure uma frase em inglês num lugar por onde você passa. Escreva o que entende dela e como adivinharia o resto.',
      hint: 'Numa caixa com o desenho de um guarda-chuva está escrito “Keep dry”. O desenho já diz metade. O lugar, o tamanho das letras e quem deveria obedecer ajudam tanto quanto o dicionário.',
    },
    {
      ask: 'Um amigo abre este livro amanhã e tem medo de inglês. Deixe para ele um bilhete de três frases, em inglês que ele consiga ler.',
      hint: 'Conte com o que ele já tem: nomes, números, palavras parecidas com as nossas. Para alguém com medo de cozinhar, daria: “Hello! Rice, water, salt. No panic.” Frase curta não é frase pobre.',
    },
  ],

  quiz: mockExam,
});
