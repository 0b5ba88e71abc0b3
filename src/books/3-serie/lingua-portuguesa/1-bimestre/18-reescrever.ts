/*
 * Teaches deep revision by setting two drafts of one essay side by side and exporting the result
 * as a topic. The first draft is broken up by a cook's spoken objections, the text then names the
 * weakness behind them, and the second draft answers them with developed ideas. A small local
 * helper gives the items of the revision picker a single shape, so the activity repeats the same
 * weaknesses on unrelated subjects. The scene comes first because the callout, the picker and the
 * closing question all assume the reader has already met the cook and her interruptions.
 */
import { callout, heading, picker, quote, source, topic } from '#book/write.ts';

/**
 * Turns four strings into one picker item. The excerpt is used twice, as the preview and again
 * under the "Trecho-clínico" label, so an edit at the call reaches both places. It goes in
 * untouched, which is why callers supply the quotation marks and the asterisks for italics
 * themselves. Diagnosis and strategy land after a bold label and a colon in the same paragraph, so
 * callers start them in lower case: "serve para a dengue..." becomes "**Diagnóstico:** serve para
 * a dengue...". The text array always holds four paragraphs in the order label, excerpt,
 * diagnosis, strategy, and an empty argument would still leave its label behind.
 */
const fault = (title: string, excerpt: string, diagnosis: string, strategy: string) => ({
  title,
  preview: excerpt,
  text: [
    '**Trecho-clínico:**',
    excerpt,
    `**Diagnóstico:** ${diagnosis}`,
    `**Estratégia de reescrita:** ${strategy}`,
  ],
});

/**
 * Counts in the prose must follow the scene: four quoted passages, each answered by one line of
 * dialogue, match "quatro defeitos", the callout's "quatro vezes" and the picker's "Quatro
 * trechos". Adding or dropping an interruption means changing all of them. The second draft
 * announces two causes, the hour of serving and the way of buying, develops them in that order,
 * and its proposal acts on both through an earlier meal and local contracts. Its opening scene
 * rests on the gap from half past four to ten, five and a half hours without the snack. The last
 * question quotes the closing remark, so keep them aligned.
 */
export default topic({
  id: 'c18',
  title: 'Reescrever a redação',
  skills: ['EM13LP02'],

  reading: [
    'Natália pôs a redação no balcão da cozinha da escola, entre o alho e a balança. O tema era “Desafios da alimentação escolar no Brasil”. Dinorá, que cozinha ali há vinte anos, leu em voz alta e foi parando.',

    heading('A primeira versão'),
    '“A merenda escolar é um assunto muito importante nos dias atuais e merece a atenção de todos.”',
    '— Merece. E o que você acha dela?',
    '“A merenda é fundamental porque os alunos precisam comer. Sem comer, eles ficam sem merenda, o que mostra como ela é fundamental.”',
    '— Dei a volta na panela e cheguei à mesma colher.',
    '“O médico Josué de Castro publicou *Geografia da fome* em 1946. Além disso, muitos alunos não gostam da comida.”',
    '— Ele provou a daqui?',
    '“Portanto, é preciso que haja mais conscientização, para que o país seja melhor.”',
    '— Pode deixar. Amanhã eu conscientizo o arroz.',
    source('Cena inventada para este livro.'),
    'Dinorá nunca corrigiu uma redação. Mesmo assim, achou em dois minutos os quatro defeitos mais comuns: a **tese vaga**, o **argumento circular**, a **referência solta** e a **conclusão genérica**.',
    'Natália pensou em trocar “muito importante” por “primordial”. Não adiantaria. Você já separou a revisão da superfície da revisão profunda, e aqui faltava a segunda: cada interrupção pedia uma ideia que ainda não existia.',

    heading('A segunda versão'),
    'Em muitas escolas do campo, às sete da manhã, metade da turma está acordada desde as quatro e meia. O lanche virá às dez. Até lá, a professora explica frações a quem só pensa no inteiro. No Brasil, a alimentação escolar ainda é vista como um intervalo da aula, quando deveria fazer parte dela. Isso aparece na hora em que é servida e no modo como é comprada.',
    'A hora é uma escolha. Em *Geografia da fome* (1946), o médico Josué de Castro mostrou que a fome brasileira não era obra da natureza, e sim do modo como os homens organizavam a terra e o trabalho. Na escola acontece algo parecido, em ponto pequeno: há comida na despensa e fome na carteira, porque o horário foi pensado para quem mora ao lado. Quem vem de longe espera mais e aprende menos.',
    'A compra também ensina. A Lei nº 11.947, de 2009, manda gastar com a agricultura familiar uma parte do dinheiro federal da merenda. Quando isso se cumpre, a macaxeira vem do sítio de um colega. Quando não, chega de longe um biscoito que ninguém pediu, e o agricultor da estrada perde o freguês mais certo que teria.',
    'Por isso, as secretarias de educação, que definem horários e compras, devem oferecer uma refeição antes da primeira aula, por meio de contratos com produtores do município, acompanhados pelo Conselho de Alimentação Escolar, em que os pais têm assento, a fim de que ninguém estude à espera do recreio. Fração se aprende melhor depois de repartir o pão.',
    source('Redação escrita para este livro.'),
    quote('Agora dá para discordar.', 'Dinorá, devolvendo a folha'),
    callout(
      'Volte ao balcão',
      'Dinorá interrompeu a leitura quatro vezes. Em que frase da segunda versão está a resposta a cada interrupção?',
    ),
  ],

  activities: [
    picker('c18', {
      title: 'Clínica de revisão',
      instruction: 'Quatro trechos entraram na sala de espera. Escolha um e atenda.',
      firstOpen: false,
      items: [
        fault(
          'Tese vaga',
          '*“O esporte é algo essencial, e a sociedade precisa olhar para ele com mais carinho.”*',
          'ninguém responderia “discordo”. Sem esse risco, ainda não há tese.',
          'complete a frase “o problema não é…, é…”. Por exemplo: “O problema não é a falta de atletas, é a quadra trancada no domingo”.',
        ),
        fault(
          'Argumento repetido',
          '*“Os museus devem ser visitados porque a visita aos museus é necessária. Quem não os visita deixa de conhecê-los.”*',
          'o motivo é a própria ideia, de chapéu. O parágrafo andou e não saiu do lugar.',
          'pergunte “e daí?” depois de cada frase, até aparecer alguém que ganhe ou perca alguma coisa.',
        ),
        fault(
          'Referência solta',
          '*“Castro Alves escreveu contra a escravidão. Hoje, o trabalho doméstico precisa ser valorizado.”*',
          'o leitor adivinha a ponte, mas quem devia construí-la era você.',
          'escreva a frase do meio. Por exemplo: “Ele pôs em versos pessoas que os salões fingiam não ver, e muito apartamento ainda tem um quartinho para isso”.',
        ),
        fault(
          'Conclusão genérica',
          '*“Portanto, cada um deve fazer a sua parte, e só assim teremos um mundo melhor.”*',
          'serve para a dengue, para o trânsito e para o cartão de Natal.',
          'volte à causa que você mostrou e pergunte quem manda nela. Se faltava luz na quadra, o seu final já tem um poste, um prazo e uma secretaria.',
        ),
      ],
    }),
  ],

  questions: [
    {
      ask: 'Leia uma redação sua, em voz alta, para quem não entende de redação. Anote as perguntas dessa pessoa e deixe os elogios de lado.',
      hint: 'Peça que ela interrompa quando quiser. Um rapaz leu ao avô um texto sobre energia solar e ouviu: “E de noite?”. Era o parágrafo que faltava. Ao lado de cada pergunta, escreva se ela pede uma palavra, uma prova ou uma ideia nova.',
    },
    {
      ask: 'Dinorá disse que agora dá para discordar. De que ponto da segunda versão uma cozinheira poderia discordar, e o que Natália responderia?',
      hint: 'Imagine a proposta já valendo. Quem precisa chegar mais cedo, e com que transporte? A um texto que pedia museu aberto à noite, o vigia respondeu: “E eu janto quando?”. A boa resposta não apaga a objeção. Ela muda uma linha da proposta.',
    },
  ],
});
