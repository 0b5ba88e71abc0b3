/*
 * Builds and default-exports a lesson on how Brazil gave itself a founding past after
 * independence, with Alencar's Iracema as its main case. The reading array is the path a student
 * follows: an anecdote about a bought portrait, a figure of dated frames, then headed sections
 * that keep returning to that portrait. Bare strings carry the paragraphs, and helper calls supply
 * the figure, the headings and the closing callout. The matching activity and the open questions
 * come after the plot summary in the reading and lean on it, since they name its characters and
 * scenes without retelling the story.
 */
import { callout, figure, heading, match, topic } from '#book/write.ts';

/**
 * Several sentences do arithmetic on years, so a changed date has to be followed through. The
 * caption's 322 years is 1822 minus 1500, the first two frames, and the fourteen years count from
 * 1822 to the book of 1836. The caption also hands the frames for 1881, 1902 and 1922 to the next
 * lesson, where the list in c20 takes them up, so the two must stay adjacent. In pairs, the left
 * cell is a scene and the right cell what it founds, matching the instruction's order. A right
 * cell should fit just one scene, or the match becomes arguable.
 */
export default topic({
  id: 'c19',
  title: 'Do Brasil colônia ao Brasil que se inventa',

  reading: [
    'Regina se mudou para uma casa de paredes vazias. Na feira, comprou por dez reais o retrato de um senhor de bigode e o pendurou na sala. “Meu bisavô”, dizia às visitas. Em um mês o bisavô tinha nome, coragem e uma história com um cavalo.',
    'Em 1822, o Brasil também estava de casa nova.',
    figure('19-parede.svg', {
      alt: 'Sete quadros numa parede, cada um com um ano. 1500: uma caravela. 1822: uma coroa. 1836: um livro aberto. 1865: um arco e uma flecha. 1881: um túmulo com uma pena de escrever. 1902: um cacto sob o sol. 1922: uma máscara de dois rostos.',
      caption:
        'Do primeiro quadro ao segundo passaram 322 anos, e a parede não mostra o vazio. Os três de baixo são assunto da próxima lição.',
    }),

    heading('Duas eras'),
    'Chama-se **era colonial** o tempo em que se escrevia aqui com os olhos em Portugal: a carta de Caminha, os sermões, os pastores do Arcadismo, que você já visitou. A **era nacional** costuma começar em 1836, com *Suspiros poéticos e saudades*, de Gonçalves de Magalhães. O livro do novo país saiu em Paris.',
    'Da Independência até ele, foram catorze anos. Um país se declara em um dia. Para que as pessoas se sintam dele, é preciso contar histórias.',

    heading('Um casal na praia'),
    '*Iracema*, de José de Alencar, é de 1865. No Ceará de dois séculos e meio antes, a filha do pajé dos tabajaras dá com um estranho na mata e o fere com uma flecha. Ele não se defende. Arrependida, ela quebra a flecha e o leva para casa.',
    'Martim é português, e amigo dos inimigos do povo dela. Por ele, Iracema deixa o pai, os irmãos e o segredo que devia guardar. Vão viver junto do mar. Ele parte para a guerra, e ela tem o filho sozinha. Chama-o Moacir, “filho da dor”. Quando Martim volta, entrega-lhe o menino e morre. Pai e filho vão embora num barco.',
    'Uma história que explica de onde nasceu um povo é um **mito de fundação**. Repare em quem parte e em quem fica enterrada.',
    'Até o nome foi escolhido para a parede. Alencar o explicou em nota: “lábios de mel”. Mais tarde, leitores notaram que as letras de *Iracema* também formam *América*. O achado é bonito, e é deles.',

    heading('Por que esse bisavô?'),
    'O **indianismo** e a sua **idealização** você conhece. Falta perguntar por que o herói não foi um africano escravizado.',
    'O guerreiro do romance vivia num passado distante e não pedia nada ao leitor. O homem escravizado servia-lhe o café. Fazer dele um herói era ter de explicar por que estava preso. Em 1872, um censo contou um milhão e meio de pessoas nessa condição. O próprio Alencar publicou, dois anos depois de *Iracema*, cartas em defesa da escravidão.',
    'Quanto aos indígenas vivos, continuavam a perder terras enquanto a capital suspirava por Iracema.',
    callout(
      'Diante de qualquer retrato de família',
      'Pergunte quem o encomendou. Depois, quem estava em casa nesse dia e não foi chamado para a foto.',
    ),
  ],

  activities: [
    match('c19', {
      title: 'O que cada cena funda',
      instruction: 'Toque numa cena de *Iracema*. Depois, no que ela conta sobre o país.',
      pairs: [
        ['Iracema quebra a flecha', 'A chegada do europeu vira um encontro de paz'],
        ['Ela deixa a sua gente por Martim', 'A terra parece ter escolhido quem a tomou'],
        ['Nasce Moacir', 'Dos dois povos surge um terceiro'],
        ['O menino parte com o pai', 'O futuro fica nas mãos do português'],
        ['Ela é enterrada ao pé de um coqueiro', 'O mundo indígena vira saudade'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Todo time, bairro ou escola tem uma história de como começou. Conte uma em cinco linhas e diga quem ficou fora dela.',
      hint: 'Um clube de futebol jurava ter nascido de “onze amigos e uma bola”. Uma lavadeira lembrou que a bola era dela, e as camisas também. Procure na sua história o que apareceu pronto: a comida, o terreno, o uniforme. Quem o pôs ali?',
    },
    {
      ask: 'Moacir cresceu e volta à praia. Escreva as três perguntas que ele faria ao pai.',
      hint: 'A filha de um faroleiro, já velha, não perguntou “por que fomos embora?”. Perguntou “quem apagou a luz?”. Uma pergunta pequena abre mais do que uma grande. Comece por um objeto que tenha ficado na praia. A terceira pode ser a que Martim não quer ouvir.',
    },
  ],
});
