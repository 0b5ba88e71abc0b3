/*
 * Composes a topic that leads from a scene with no dance steps to the question of what counts as
 * dance. The piece is described first and named afterwards, and the history that follows explains
 * how questions to the cast came to replace fixed steps. The reveal call then plays one situation,
 * someone waiting for a boat, in four styles, so the reader compares the styles and not the
 * stories. It comes after the sections on dance theatre and contemporary dance because its cards
 * use what those explain. The matching activity and the questions go back over the same people and
 * pieces.
 */
import { callout, figure, heading, match, reveal, topic } from '#book/write.ts';

/**
 * In words.right, '{total}' sits in an ordinary quoted string, so JavaScript does not fill it in;
 * it reaches match as literal text and must keep its braces and spelling. Turning it into a
 * template literal with a dollar sign would look for a variable named total here, and there is
 * none. The six pairs are each backed by a sentence in the reading, so removing a person there
 * means removing the pair too. Kuarup is named but deliberately left unexplained: the text
 * promises it for the next block, and topic b4t1 explains it in its fifth card. The boat also
 * links the figure to the cards.
 */
export default topic({
  id: 'b3t3',
  title: 'Dança-Teatro e Dança Contemporânea',
  skills: ['EM13LGG601', 'EM13LGG602'],

  reading: [
    'Uma mulher atravessa o palco de olhos fechados. O lugar está cheio de cadeiras. Um homem corre na frente dela e vai tirando, uma a uma, as que ela derrubaria. Às vezes chega por um triz. Isso dura muito tempo, e ninguém na plateia respira direito.',
    'A peça é *Café Müller*, de 1978. Cadê os passos?',

    heading('O que veio antes'),
    'Da dança moderna você já conhece Isadora Duncan, que tirou a sapatilha, e Martha Graham, que pôs o peso no chão. Na Alemanha, na mesma época, Rudolf Laban olhava para todo mundo: bailarinos, crianças, operários carregando caixas. Queria saber de que é feito um movimento, qualquer um. Inventou até uma escrita para anotá-lo, como a partitura anota a música.',
    'Um aluno dele, Kurt Jooss, levou isso para histórias de gente comum. Em *A mesa verde*, de 1932, senhores de máscara discutem em volta de uma mesa, com gestos muito educados, até que sacam os revólveres. Depois deles, dança a Morte.',

    heading('A pergunta em vez do passo'),
    'Jooss foi professor de Pina Bausch. A partir de 1973, na cidade de Wuppertal, ela deu forma ao que hoje chamamos **dança-teatro**. O ensaio começava com perguntas ao elenco. Como você pede colo? O que fazia na sua casa quando chegava visita? Cada um respondia com um gesto, uma frase, uma cena. Ela escolhia, repetia, emendava.',
    'Por isso há tanta coisa de todo dia nas peças dela: salto alto, xícara, abraço que não dá certo. Os bailarinos falam, riem, comem maçã. O **cenário** também trabalha. Em *Cravos*, de 1982, o palco é um campo de flores, e a gente sofre a cada pé que se aproxima.',
    figure('09-espera.svg', {
      alt: 'Num palco, três pessoas esperam. Uma senhora de vestido comprido está sentada numa mala. Um rapaz se inclina tanto para ver ao longe que quase cai. Uma moça gira a cadeira de rodas, com uma echarpe no ar.',
      caption: 'Três modos de esperar o mesmo barco.',
    }),

    heading('Qualquer corpo'),
    'A **dança contemporânea** não é um estilo com passos próprios. É mais uma atitude: cada peça pergunta de que movimento precisa e vai buscá-lo no balé, na capoeira, na rua, no silêncio. Não há uma técnica única, nem um corpo certo.',
    'Em Natal, no Rio Grande do Norte, a Roda Viva Cia. de Dança juntou, a partir de 1995, bailarinos com e sem deficiência. A cadeira de rodas gira, freia, inclina. Pernas não fazem isso. Quem ia ao teatro com pena saía com inveja.',
    'Em 1977, o Ballet Stagium, de São Paulo, levou ao palco uma coreografia chamada *Kuarup*. Guarde esse nome: ele volta no próximo bloco, e quem vai explicá-lo são os donos.',

    reveal('dancas', {
      title: 'Quatro danças esperam o barco',
      instruction:
        'A situação é uma só: alguém espera no porto, e o barco não vem. Abra cada carta e veja como a cena mudaria.',
      single: true,
      items: [
        {
          label: '🩰',
          title: 'Balé clássico',
          text: 'Ela espera na ponta dos pés. Cada olhar para o rio é uma pose, com nome e lugar certo para o braço. A saudade é enorme e não pesa nada.',
        },
        {
          label: '🔥',
          title: 'Dança moderna',
          text: 'Descalça, ela se encolhe ao soltar o ar. A espera está na barriga e puxa o corpo para o chão. Quando ela cai, a gente ouve.',
        },
        {
          label: '🪑',
          title: 'Dança-teatro',
          text: 'Ela chega de vestido de festa, com uma cadeira. Senta, levanta, ajeita o cabelo, pergunta as horas a alguém da plateia. Faz tudo de novo, mais depressa. Na décima vez, ninguém ri.',
        },
        {
          label: '🌀',
          title: 'Dança contemporânea',
          text: 'São oito pessoas, e nenhuma faz o papel dela. Uma traz um passo de quadrilha, outra rola no chão, outra só respira no microfone. Qual delas está esperando? Você decide, e talvez seja o barco.',
        },
      ],
    }),
    callout(
      'De pé ou sentado',
      'Escolha três gestos que você fez hoje sem pensar: coçar a orelha, procurar a chave, dar tchau. Faça os três em sequência, sempre iguais, cinco vezes. Depois faça bem devagar. Depois, como se fosse a última vez. Pronto: você ensaiou uma pergunta de dança-teatro.',
    ),
  ],

  activities: [
    match('b3', {
      title: 'Quem fez o quê',
      pairs: [
        ['Isadora Duncan', 'Dançou descalça, longe da academia'],
        ['Rudolf Laban', 'Criou uma escrita para o movimento'],
        ['Kurt Jooss', 'Pôs a guerra em volta de uma mesa'],
        ['Pina Bausch', 'Ensaiava fazendo perguntas'],
        ['Ballet Stagium', 'Levou o nome Kuarup ao palco'],
        ['Roda Viva', 'Juntou corpos com e sem deficiência'],
      ],
      words: { right: '🏆 Todos os {total} pares conectados!' },
      mascot: { done: 'Parabéns! Conectou todos os pares! 🎯🏆' },
    }),
  ],

  questions: [
    {
      ask: 'Pina Bausch perguntava e o elenco respondia com o corpo. Escreva três perguntas que você faria à sua turma.',
      hint: 'As boas perguntas são pequenas e têm muitas respostas. “O que é o amor?” deixa todo mundo parado. “Como você entra em casa quando está atrasado?” já faz alguém andar na ponta dos pés. Deixe de fora o que poderia machucar quem responde, e teste cada pergunta em você.',
    },
    {
      ask: 'Um espectador sai de Café Müller dizendo: “Isso não é dança.” O que ele esperava ver? O que você mostraria a ele?',
      hint: 'Faça a lista do que quase todo mundo espera de um espetáculo de dança: música, passos, gente sincronizada. Risque o que faltou. Agora faça a lista do que havia: ritmo, repetição, risco, corpos que se evitam. Qual das duas listas você levaria para a conversa?',
    },
    {
      ask: 'A cadeira de rodas faz movimentos que as pernas não fazem. Que objeto de todo dia daria a você um movimento novo?',
      hint: 'Olhe para as coisas que prolongam o corpo: um cabo de vassoura, uma rede, um guarda-chuva, uma muleta. Segure uma delas, de pé ou sentado, e descubra três coisas que ela deixa fazer e três que ela impede. As que ela impede costumam render a melhor cena.',
    },
  ],
});
