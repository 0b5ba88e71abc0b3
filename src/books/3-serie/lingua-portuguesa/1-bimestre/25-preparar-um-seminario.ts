/*
 * Builds the lesson on preparing a seminar and passes it to topic() as the default export. The
 * whole structure is put together when the module loads: prose, a figure and a timed list in the
 * reading, then a picker whose five items come from the local step helper, then two open
 * questions. The reading follows one speaker from a subject far too wide to a talk of ten minutes.
 * The picker covers the same ground with another subject, salt, so that the reader borrows the
 * method and not the content.
 */
import { figure, heading, list, picker, topic } from '#book/write.ts';

/**
 * Turns one step into a picker item. The tip is used twice, bare in preview and behind a bold
 * label in text, so one edit to the argument changes both places, and the tip has to make sense
 * without its label. The first call gives the preview 'Troque o assunto por uma pergunta…' and a
 * text that opens with '**Dica central:** Troque o assunto…'. The parentheses around the braces
 * make the arrow return an object instead of opening a function body. The const has to stand above
 * the export, which calls it while the module loads.
 */
const step = (title: string, tip: string, example: string) => ({
  title,
  preview: tip,
  text: [`**Dica central:** ${tip}`, `**Exemplo prático:** ${example}`],
});

/**
 * Several numbers here lean on each other. The script list has entries at minutes 0, 2, 4, 5, 7
 * and 8, which leaves the last two of the ten minutes to the class, and the example in step 2
 * fills the same time: 3 + 3 + 2 + 2 = 10. The cloth comes off at minute 4 both in the list and in
 * the figure caption, and the '+ 74 kg' of the alt text is the gain told in that list entry. The
 * id 'c25' goes to topic and to picker, so renumbering touches both.
 */
export default topic({
  id: 'c25',
  title: 'Preparar um seminário',
  skills: ['EM13LP25'],

  reading: [
    'Candinha tinha dez minutos e levou a fotossíntese. Toda. Falou de folhas, de algas, da Amazônia, do preço da alface. Aos quarenta e um minutos de ensaio, o irmão levantou a mão: “Posso ir fazer a minha lá fora?”',
    'Fotossíntese é um **assunto**. Não começa nem acaba, e nenhum cronômetro dá conta dele. Candinha podia falar mais depressa, ou jogar fora a metade. Qual metade? Foi então que encostou na mangueira do quintal e teve uma dúvida de verdade: de onde saiu o peso disto aqui?',
    'Esse foi o **recorte**. Uma boa pergunta corta sozinha: o que não ajuda a respondê-la fica em casa. As algas ficaram. A alface também.',
    figure('25-vaso.svg', {
      alt: 'Dois vasos iguais, cada um com 90 quilos de terra. No primeiro, marcado “início”, há uma muda fina. No segundo, marcado “5 anos”, há uma árvore de copa larga, com o letreiro “+ 74 kg” e um ponto de interrogação no tronco.',
      caption:
        'O único cartaz de Candinha. O lado direito ficou coberto por um pano até o quarto minuto.',
    }),

    heading('Dez minutos por dentro'),
    list(
      '**Minuto 0.** Faz a pergunta e anota os palpites no quadro. Ganha “da terra”. *“Pois um homem resolveu pesar a terra.”*',
      '**Minuto 2.** Conta a experiência de Van Helmont, publicada em 1648: um salgueiro, um vaso, cinco anos de rega. *“Quanta terra a árvore comeu?”*',
      '**Minuto 4.** Tira o pano. A árvore ganhou 74 quilos, e a terra perdeu menos de 100 gramas. *“Se não foi a terra, foi o quê?”*',
      '**Minuto 5.** Van Helmont apostou na água. Era só uma parte. Com a luz, a folha junta água e gás carbônico, e disso a planta faz açúcar e madeira. *“Alguém me segura este cabo de vassoura?”*',
      '**Minuto 7.** “Você está segurando ar, com um pouco de água.” *“Quem ainda vota na terra?”*',
      '**Minuto 8.** A turma pergunta.',
    ),
    'Isto é um **roteiro oral**. Procure nele a fala de Candinha: quase não há. Ela sabe o que acontece em cada parte e conta com as palavras que vierem. De cor, só as frases inclinadas.',
    'Elas são as **transições**. “Agora eu vou falar de…” também leva de uma parte à outra, como um corredor sem janela. A transição boa deixa a turma querendo a parte seguinte.',

    heading('E o que ficou em casa?'),
    'No fim, alguém perguntou: “E no escuro, a planta faz o quê?” Candinha sorriu. Aquilo estava no minuto trinta e três do primeiro ensaio. O que se corta da fala vira resposta.',
  ],

  activities: [
    picker('c25', {
      title: 'Cinco passos, com o sal de exemplo',
      instruction: 'Aqui o assunto é outro. Leia um passo e faça-o logo com o seu.',
      firstOpen: false,
      items: [
        step(
          '1. Recorte do tema',
          'Troque o assunto por uma pergunta que alguém faria sem ser obrigado.',
          '“O sal” vira “Por que o mar é salgado, se os rios que chegam a ele não são?”',
        ),
        step(
          '2. Divisão de falas',
          'Em grupo, cada pessoa cuida de um pedaço da resposta, do começo ao fim. Quem fala só divide os minutos.',
          'Três para o caminho do sal até o mar, três para o que acontece lá, dois para um copo com água salgada, dois para a turma.',
        ),
        step(
          '3. Apoio visual',
          'Leve uma coisa só, que peça explicação.',
          'Um pires onde a água do copo secou na véspera. O que ficou nele?',
        ),
        step(
          '4. Ensaio e transição',
          'Ensaie as emendas mais vezes do que as partes. É nelas que a voz some.',
          '“A água vai embora pelo céu. E o sal, tem asa?”',
        ),
        step(
          '5. Perguntas finais',
          'Prepare três respostas com aquilo que você cortou. Para a quarta, há “não sei, vou procurar”.',
          '“Então por que a chuva não é salgada?” O pires já respondeu.',
        ),
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escolha um assunto enorme e ache nele três perguntas que caibam em dez minutos. Qual delas você gostaria de ouvir de outra pessoa?',
      hint: 'Encoste em alguma coisa, como Candinha. De “eletricidade” pode sair “Por que o passarinho não leva choque no fio?”. Se a sua pergunta começa por “O que é…”, ela ainda é do tamanho do assunto. Experimente “por que”, “de onde”, “e se”.',
    },
    {
      ask: 'Escreva as transições de uma receita, como se cada passo fosse uma parte do seminário.',
      hint: 'Do ovo para a frigideira, alguém disse: “Ele está inteiro. Aproveitem para olhar, porque não vai durar”. Diga em voz alta o fim de um passo e pare. O que o outro quer saber agora? Ponha isso na frase, e deixe a resposta para depois.',
    },
  ],
});
