/*
 * Builds and default-exports a lesson on reading with other people. A classroom scene comes first,
 * and the next section explains it, naming the teacher's silence as mediation. Reading circle,
 * book club and readers' community follow, set out in a figure and then defined in the paragraph
 * below it. The closing section shows the same letter twice in effect, before and after the reader
 * learns who wrote it down, which yields the idea of production context. The activity repeats that
 * move in miniature, asking which extra fact would change how a sentence is read, and the
 * questions send the student to try a discussion and a recommendation.
 */
import { callout, choice, figure, heading, source, topic } from '#book/write.ts';

/**
 * The letter works only in its present order: the callout, then the source line, then the
 * paragraph revealing that it was dictated to the man the writer owed money. Moving the reveal
 * earlier would spoil the second reading that the text asks for. In choice, answer is a position
 * in options counted from zero. For the dinner sentence, 1 selects the restaurant owner, which the
 * why text confirms by saying he pays the electricity; for the river sign, 2 selects the dry
 * season. Reordering options therefore means updating answer too. The wrong options stay true but
 * irrelevant details, such as pencil or a blue notebook.
 */
export default topic({
  id: 'c23',
  title: 'Ler em companhia',
  skills: ['EM13LP20', 'EM13LP21'],

  reading: [
    callout(
      'Dois pratos',
      'O conto tinha uma página. Um homem põe dois pratos na mesa, come de um e lava os dois. Fim.',
      '— Ele mora com quem? — perguntou Sílvio.',
      'A professora Lívia olhou para o livro e não disse nada. Ouviu-se o ventilador. Depois, uma cadeira.',
      '— Com ninguém — disse Yara. — O outro prato está limpo.',
      '— Então, por que ele lava? — disse Baltazar.',
      'A essa também ninguém respondeu. Sílvio releu o conto, mexendo os lábios.',
      '— A senhora sabe?',
      '— Até ontem eu sabia — disse ela. — Agora fiquei com a pergunta do Baltazar.',
    ),
    source('História escrita para este livro.'),

    heading('O trabalho de ficar calada'),
    'Lívia tinha uma resposta pronta. Se a desse, a conversa acabava em Sílvio. O silêncio dela empurrou a pergunta para o meio da sala, e a pergunta voltou maior. Ajudar um grupo a ler sem ler por ele é fazer **mediação**. Às vezes isso se faz com outra pergunta, às vezes com o dedo numa linha, às vezes com o ventilador.',

    heading('Três jeitos de não ler sozinho'),
    figure('23-tres-jeitos.svg', {
      alt: 'Roda: seis pessoas em volta de um só livro. Clube: quatro casas, cada uma com o seu livro, e no meio delas uma folha de calendário com um dia marcado. Rede: um livro na tela de um telefone, ligado por linhas a sete pessoas espalhadas.',
      caption: 'Onde está o livro em cada um deles?',
    }),
    'Na **roda de leitura**, o texto se lê ali, junto, em voz alta. No **clube de leitura**, cada um lê no seu canto e no seu passo, e todos se encontram num dia marcado. Quem troca livros e opiniões, mesmo sem se encontrar, forma uma **comunidade de leitores**. Ela cabe numa rede de vídeos curtos e cabe nos bilhetes deixados dentro de um livro da biblioteca.',
    'Nessas redes, um vídeo de vinte segundos já fez esgotar romances que ninguém procurava havia décadas. O que cabe em vinte segundos é um susto, uma lágrima, uma capa. Livros que precisam de mais tempo ficam na prateleira, à espera de outro tipo de **recomendação**: aquela que diz para quem o livro é.',

    heading('Quem estava na sala quando isto foi escrito?'),
    callout(
      'Uma carta do seringal',
      'Mãe, aqui não falta nada. A comida é boa, o patrão é bom, e a dívida é pequena. Não precisa mandar ninguém me buscar.',
    ),
    source('Carta escrita para este livro, como se fosse de 1943.'),
    'Releia, sabendo disto: o rapaz não sabia escrever. Ditou a carta ao gerente do barracão, a quem devia dinheiro.',
    'Nenhuma palavra mudou. Mudou o **contexto de produção**: quem escreve, quando, para quem e diante de quem. Numa roda, sempre há alguém que sabe um pedaço disso. É outro bom motivo para puxar mais uma cadeira.',
  ],

  activities: [
    choice('c23', {
      title: 'Qual informação muda a leitura?',
      instruction: 'Leia a frase e escolha o que faria você voltar a ela com outros olhos.',
      items: [
        {
          text: '“Foi o melhor jantar da minha vida.”',
          options: [
            'O jantar tinha três pratos.',
            'Quem escreveu é dono do restaurante.',
            'A frase está num caderno azul.',
          ],
          answer: 1,
          why: 'Talvez tenha sido mesmo. Ele também é quem paga a luz.',
        },
        {
          text: '“Amanhã eu volto.”',
          options: [
            'O bilhete foi achado trinta anos depois.',
            'O bilhete foi escrito a lápis.',
            'O bilhete estava na cozinha.',
          ],
          answer: 0,
          why: 'O “amanhã” continuou na gaveta, e ninguém voltou.',
        },
        {
          text: '“Este rio não tem perigo nenhum.”',
          options: [
            'A placa é de madeira.',
            'O rio tem mais de um nome.',
            'A placa foi posta na seca.',
          ],
          answer: 2,
          why: 'A frase era verdadeira em agosto. O rio não parou em agosto.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escolha um texto de meia página para uma roda. Que pergunta você faria? E qual deixaria sem resposta?',
      hint: 'Com uma cantiga em que um barco não volta, alguém evitou “qual é a mensagem?” e perguntou: “O que ainda estava na mesa?”. Boa pergunta tem resposta no texto e outra fora dele. Teste a sua com uma pessoa só. Se ela responder depressa demais, procure outra.',
    },
    {
      ask: 'Recomende um livro, uma história ou uma canção em três linhas, para uma única pessoa. Por que ela, e não outra?',
      hint: 'A um tio que detesta romances e conserta rádios, alguém disse: “Este tem um homem que ouve vozes na estática. Pule o casamento”. Pense no que a pessoa faz com as mãos, e não no que ela deveria ler. A terceira linha pode ser um aviso.',
    },
  ],
});
