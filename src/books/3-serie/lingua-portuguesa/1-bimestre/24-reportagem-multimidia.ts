/*
 * Presents one market story through text, sound, video and a chart to show that each medium should
 * add what the others cannot. The story pieces sit side by side in the reading array and share
 * facts, so the chart and the audio script have to tell the same morning. A small local function
 * gives the picker's advice a uniform three-part shape; the rest is literal data and helper calls.
 * All of it is evaluated once at load and passed to topic, and the quiz then asks which medium
 * suits a story or which piece merely repeats another.
 */
import { barChart, heading, picker, quiz, source, table, topic } from '#book/write.ts';

/**
 * Returns a new array of three strings in fixed order: best use, technical care, common mistake.
 * It adds just the bold label, a colon and a space, so callers pass fragments that start in lower
 * case and carry their own full stop; 'descrever a foto que está logo acima.' becomes '**Erro
 * recorrente:** descrever a foto que está logo acima.'. All three parameters are strings, so the
 * type checker will not notice swapped arguments. It has to stay above the default export, because
 * that expression calls it during module load and a const cannot be read before its declaration
 * has run.
 */
const medium = (best: string, care: string, error: string) => [
  `**Quando rende mais:** ${best}`,
  `**Cuidado técnico:** ${care}`,
  `**Erro recorrente:** ${error}`,
];

/**
 * The chart must match the audio script: the seller's calls of thirty, twenty-two and fifteen are
 * the 7h, 11h and 12h bars, while 28 at 9h has no call. The 11h note sends the reader back to the
 * second call, and the 12h note says half the morning price, since 30 / 2 = 15. Change a price in
 * both places. In the last quiz question, the video row deliberately repeats three facts from the
 * text row: the father, the fee per string and the narrow stairs. Retirement appears in the text
 * row alone, which is why the video is the redundant piece.
 */
export default topic({
  id: 'c24',
  title: 'Reportagem multimídia',
  skills: ['EM13LP45'],

  reading: [
    'Quatro colegas de São Luís foram à feira do sábado. Serafim levou um caderno; Plácida, um gravador; Olinto, uma câmera; e Gláucia, papel quadriculado. Voltaram com a mesma notícia quatro vezes.',
    '“O camarão está fresco”, dizia o texto. “Está fresquíssimo”, dizia o áudio. No vídeo, Olinto apontava para o camarão. O gráfico de Gláucia tinha uma barra só, pintada de rosa.',
    'Repetir sem acrescentar é **redundância**. Uma pitada faz bem: um nome difícil, ouvido e lido, fica na memória. Na quarta vez, o público já está almoçando.',
    'No outro sábado, eles levaram uma pergunta. Por que, perto do meio-dia, tudo fica barato? E combinaram que cada um só traria o que os outros três não conseguissem trazer. Isso é **complementaridade**. Saiu assim:',

    heading('Enquanto há gelo'),
    '📰 Dona Nilva compra o camarão às três da madrugada e, com ele, quarenta quilos de gelo. Os dois chegam juntos à banca, mas só um está com pressa de ir embora. Sem gelo, o camarão não volta para casa. “Vender barato dói no bolso”, diz ela. “Levar de volta dói no nariz.”',
    '🎙️ (*Uma pá entra no gelo.*) — Camarão, freguesa! Trinta! (*A pá raspa o fundo. Pinga água.*) — Vinte e dois, e está lindo! (*Só pinga.*) — Quinze! Quinze, e eu ensino a receita!',
    '🎥 **Plano geral:** a feira cheia, vista da escadaria. **Plano médio:** dona Nilva, da cintura para cima, olha para baixo e para de sorrir. **Plano detalhe:** na beira da banca, a última pedra de gelo.',
    barChart('c24', {
      title: '📊 O quilo do camarão, hora a hora',
      unit: 'reais',
      bars: [
        { label: '7h', value: 30, text: 'Banca cheia de gelo. Ninguém discute o preço.' },
        { label: '9h', value: 28, text: 'O primeiro desconto foi para uma comadre.' },
        {
          label: '11h',
          value: 22,
          text: 'A pá já encosta no fundo. Ouça de novo a segunda frase.',
        },
        { label: '12h', value: 15, text: 'Metade do preço da manhã. O gelo virou poça.' },
      ],
      source: 'Preços inventados, como toda a reportagem.',
    }),

    heading('O que só ele sabe fazer'),
    'O texto explicou o motivo. O **infográfico** mostrou o tamanho da queda. O vídeo achou um sorriso que se desfaz. E o áudio contou a manhã inteira com uma pá: barulhos, pausas e tons de voz formam a **linguagem sonora**, que conta sem explicar.',
    'Agora embaralhe. Peça ao gráfico o sorriso, e ao vídeo, os quatro preços. Cada um até tenta. Uma boa **reportagem multimídia** começa antes da gravação, quando alguém pergunta a cada informação: onde você ficaria melhor?',
  ],

  activities: [
    picker('c24', {
      title: 'Qual meio conta melhor?',
      instruction: 'Pense numa história da sua rua e passe por todos antes de escolher.',
      firstOpen: false,
      items: [
        {
          emoji: '📰',
          title: 'Texto escrito',
          text: medium(
            'quando há um porquê, uma conta ou duas versões. O leitor pode parar e voltar.',
            'faça parágrafos curtos. Na tela do celular, oito linhas já são um muro.',
            'descrever a foto que está logo acima.',
          ),
        },
        {
          emoji: '🎙️',
          title: 'Podcast',
          text: medium(
            'quando a informação mora numa voz, numa hesitação, num lugar que se reconhece de olhos fechados.',
            'grave também um minuto do lugar, sem ninguém falar. Esse quase silêncio cola os cortes.',
            'ler ao microfone um texto que foi escrito para os olhos.',
          ),
        },
        {
          emoji: '🎥',
          title: 'Vídeo',
          text: medium(
            'quando é preciso ver acontecer: um gesto, um susto, um antes que vira depois.',
            'segure cada plano por cinco segundos, sem passear com a câmera. Na montagem, você agradece.',
            'filmar alguém que conta o que podia estar mostrando.',
          ),
        },
        {
          emoji: '📊',
          title: 'Infográfico',
          text: medium(
            'quando há quantidades, etapas ou lugares para comparar num relance.',
            'comece as barras do zero e diga de onde vieram os números.',
            'enfeitar tanto que o leitor decora o enfeite.',
          ),
        },
      ],
    }),
    quiz('quizeditor24', {
      title: 'Na cadeira do editor: escolher o meio',
      inSteps: true,
      questions: [
        {
          text: [
            'Toda noite falta luz no prédio de Eleutério. Ele é cego e virou porteiro por aclamação. Quando alguém sobe a escada, anuncia: “Terceiro andar, sandália nova. Quinto, com melancia”. Nunca erra. O repórter quer que o público faça como os vizinhos e tente adivinhar antes dele.',
            source('Pauta inventada para este livro.'),
          ],
          q: 'Essa parte da reportagem deve sair',
          right: [
            'no podcast',
            'Para adivinhar, o público precisa dos passos e de mais nada. A câmera entregaria a melancia. O prédio daria um belo desenho, mas com os moradores já no lugar.',
          ],
          wrong: [['no texto escrito'], ['no vídeo'], ['no infográfico']],
        },
        {
          text: [
            'Cesária vendeu o sítio a Brandino com uma condição: ele “zelaria pelo limoeiro”. Em agosto, Brandino cortou quase todos os galhos, por causa de uma praga. Ela chorou no portão. Em dezembro, a árvore deu o dobro de limões. Zelou ou não zelou? Cada advogado trouxe o seu dicionário.',
            source('Pauta inventada para este livro.'),
          ],
          q: 'Para explicar o que está em disputa, o editor deve escolher',
          right: [
            'o texto escrito',
            'A disputa é pelo sentido de um verbo: convém ter a frase do contrato diante dos olhos e voltar a ela a cada versão. O choro e a conta dos limões rendem boas peças, mas nenhuma das duas diz o que é zelar.',
          ],
          wrong: [['o podcast'], ['o vídeo'], ['o infográfico']],
        },
        {
          text: [
            table(
              ['Peça', 'O que traz'],
              [
                'Texto',
                'Clemente afina pianos. Aprendeu com o pai, cobra por corda e não tem piano em casa: a escada é estreita. Em dezembro, vai se aposentar.',
              ],
              ['Podcast', 'A mesma nota duas vezes, antes e depois da chave dele.'],
              [
                'Vídeo',
                'No sofá, Clemente conta que aprendeu com o pai, que cobra por corda e que a escada deixou a sala sem piano.',
              ],
              ['Infográfico', 'Um piano aberto e a ordem em que ele afina as cordas.'],
            ),
            source('Plano de uma reportagem inventada para este livro.'),
          ],
          q: 'Uma das peças só repete o que outra já contou. Qual?',
          right: [
            'o vídeo',
            'O que Clemente conta no sofá já está no texto, que ainda traz a aposentadoria: é redundância. No podcast, a nota se repete para que se ouça a diferença.',
          ],
          wrong: [['o texto'], ['o podcast'], ['o infográfico']],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Conte uma manhã da sua casa só com sons. Escreva cinco, na ordem, e leia a lista a alguém.',
      hint: 'Numa oficina de bicicletas, foram estes: cadeado, vassoura, assobio, uma corrente que gira, silêncio. O silêncio era o café. Escolha sons que mudem quando a manhã muda. Se a pessoa adivinhar a hora de cada um, a sua linguagem sonora funcionou.',
    },
    {
      ask: 'Um jogo acabou 5 a 4. Escreva o que o texto, o áudio, o vídeo e o gráfico contariam, sem que nenhum repita o placar.',
      hint: 'Comece pelo que sobra quando se tira o resultado. Depois de uma gincana, o áudio ficou com a torcida que trocou de grito na metade. O gráfico mostrou quem esteve na frente em cada prova. Dê a cada meio uma pergunta diferente: por quê, como soou, que cara fizeram, quando virou?',
    },
  ],
});
