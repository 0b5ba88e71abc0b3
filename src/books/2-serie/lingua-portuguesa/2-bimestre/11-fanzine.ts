/*
 * Creates a lesson on making a small magazine from one sheet of paper, following three
 * contributors from the first fold to a shared voice. The reading alternates the physical object
 * with editorial decisions: layout, appearance, manifesto, and finally tone. The ordering activity
 * returns to the folding so that the reader can produce the booklet, and the questions then ask
 * for content to fill it. The folding steps, the figure's description and the question about
 * facing pages all describe the same layout, so they have to change together. The finished object
 * goes through topic and out as the default export.
 */
import { callout, figure, heading, list, order, source, topic } from '#book/write.ts';

/**
 * Three halvings give 2 × 2 × 2 = 8 panels. With 8, 1, 2, 3 below and 7, 6, 5, 4 above, the
 * neighbours 2–3, 4–5 and 6–7 become facing pages, which is why the first question can treat 4 and
 * 5 as one window. The items of order are written in the correct sequence and no separate key is
 * given, so moving a step changes the solution. Step three depends on step two: cutting one
 * panel's length from the folded edge opens two panels once unfolded, matching the red cut across
 * the two middle columns. The frying pan that wins is Noé's opening.
 */
export default topic({
  id: 'c11',
  title: 'Uma folha, oito páginas',
  skills: ['EM13LP21'],

  reading: [
    'A copiadora da papelaria de Vilma piscou: “papel: 1”. Na fila havia três pessoas, cada uma com um texto na mão, e a loja fechava às seis.',
    'Vilma pegou a folha, dobrou, dobrou de novo, abriu, deu um corte no meio. Na mão dela estava um livrinho. “Oito páginas”, disse. “Agora vocês se entendam.”',
    figure('11-dobra.svg', {
      alt: 'Uma folha deitada, dividida em oito retângulos. Na fila de baixo, da esquerda para a direita, as páginas 8, 1, 2 e 3. Na de cima, de cabeça para baixo, as páginas 7, 6, 5 e 4. Um corte vermelho separa as duas filas nas duas colunas do meio.',
      caption:
        'Dobra-se no tracejado e corta-se no vermelho. A fila de cima se endireita sozinha. Por quê?',
    }),
    'Um **fanzine** é uma revista feita por quem gosta de um assunto, sem esperar que uma editora goste também. Sai em poucas cópias, e esse número é a **tiragem**. Na internet ele vira **e-zine**: perde a dobra, ganha som, *links* e leitores em outras cidades.',

    heading('A cara já fala'),
    'Antes da primeira frase, o leitor olha. Letra à mão, colagem torta e grampo dizem: “alguém como você fez isto”. Margens iguais e índice dizem: “aqui se confere tudo”. Nenhum dos dois jeitos é melhor. O erro é um fanzine de segredos com cara de boletim do banco.',

    heading('O que entra, o que fica na porta'),
    'Os três decidiram que a revista se chamaria *Sobra*. Depois escreveram por quê:',
    callout(
      'Sobra',
      'Nascemos da última folha de uma copiadora. Publicamos o que não coube em outro lugar: o segundo colocado, o verso cortado, o bolo que solou e ficou bom. Não damos notícia urgente. Quando você nos encontrar num banco de ônibus, ela já terá esfriado. Aqui ninguém é gênio, e todo mundo assina. Texto maior do que uma mão aberta volta para o dono encolher. Erro de distração se corrige; erro de propósito tem cadeira reservada. Leu? Dobre de novo e esqueça em outro lugar.',
    ),
    source('Manifesto escrito para este livro.'),
    'O que uma revista publica e o que recusa é a sua **linha editorial**. O texto que a anuncia em voz alta é o **manifesto editorial**. Já o **expediente** é um quadro pequeno, e diz quem fez cada coisa.',

    heading('Três mãos, um tom'),
    'Chegou a hora da **edição colaborativa**, e a *Sobra* quase acabou na página 2. Três começos, lado a lado:',
    list(
      'Tobias: “Cumpre salientar, preliminarmente, a relevância do pão amanhecido”.',
      'Damiana: “gente do céu, o PÃO”.',
      'Noé: “Sobrou pão. Vamos ao que interessa: a frigideira”.',
    ),
    'O **tom** é o modo como um texto trata o assunto e quem lê. Três tons numa folha só parecem três visitas que chegaram à festa errada. Eles leram tudo em voz alta, escolheram a frase que gostariam de ouvir no ônibus e afinaram as outras por ela. Regra da mesa: cada um pode cortar uma palavra do vizinho, e ninguém acrescenta.',
    'Ganhou a frigideira. A receita de Damiana continuou teimosa, a de Tobias continuou exata. Mas as duas passaram a falar com a mesma pessoa.',
  ],

  activities: [
    order('c11', {
      title: 'Dobre, corte, empurre',
      instruction:
        'Ponha os passos na ordem. Melhor ainda: faça junto, com uma folha já usada de um lado.',
      items: [
        'Dobre a folha três vezes ao meio, para marcar oito retângulos, e abra.',
        'Dobre de novo ao meio, juntando os dois lados curtos.',
        'Corte a partir dessa dobra, pela linha central, até o próximo vinco.',
        'Abra a folha e junte agora os dois lados compridos.',
        'Empurre as pontas uma contra a outra, até o corte se abrir em losango e fechar em cruz.',
        'Deite as páginas para o mesmo lado, com a capa por cima.',
      ],
      won: { dialog: 'Oito páginas! Agora só falta a parte fácil: escrever.' },
    }),
  ],

  questions: [
    {
      ask: 'Dobre uma folha usada e planeje um fanzine sobre um assunto que nenhuma banca venderia. O que vai nas páginas 4 e 5?',
      hint: 'As páginas 4 e 5 se abrem juntas, como uma janela. Num fanzine sobre barulhos de portão, ali caberia um portão inteiro, com a dobra no lugar da fresta. Desenhe antes as oito páginas em miniatura. Qual delas o leitor vê por último?',
    },
    {
      ask: 'Escreva, em cinco frases, o manifesto de uma revista que só publica uma espécie de texto.',
      hint: 'Uma revista de pedidos de desculpas avisaria: “Aceitamos atrasos, desde que sejam sinceros”. Diga o que entra, o que não entra e o que o leitor deve fazer quando terminar. Depois dê o manifesto a alguém e pergunte que texto essa pessoa mandaria.',
    },
  ],
});
