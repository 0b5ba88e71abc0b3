/*
 * Shows how to turn a wish into a formal request that an authority can decide on, by answering
 * four questions: who asks, whom, what and why. The reading lets three notes fail before a
 * complete request succeeds, the worksheet then has the reader fill in those same four answers,
 * and the quiz offers requests where one answer is absent, misdirected or easily mistaken for
 * another. Everything sits in one object given to topic(), whose result is the default export. The
 * four questions are the thread, so adding or renaming one touches the reading, the form, the
 * hints and the quiz.
 */
import { callout, heading, list, sheet, source, table, topic } from '#book/write.ts';

/**
 * The rows of the first table form a chain: each pencilled question is answered by the note in the
 * next row, which then fails on something else. “Quem é você?” brings the name, “Em que dia?”
 * brings 12 October, and “Por que você?” is left for the callout, where the reason is that the
 * rules reserve the date for local groups and no other has signed up. The rows therefore cannot be
 * sorted or trimmed freely, and the date has to stay the same in the third note and in the final
 * request.
 */
export default topic({
  id: 'c16',
  title: 'Pedir por escrito',
  skills: ['EM13LP27'],

  reading: [
    'Otto pôs o primeiro pedido debaixo da porta do teatro de Penedo. O papel voltou na mesma tarde, com uma pergunta a lápis. O segundo e o terceiro também.',
    table(
      ['O que Otto escreveu', 'O que voltou a lápis'],
      ['“Quero o palco! Obrigado.”', '“Quem é você?”'],
      ['“Sou o Otto. Quero o palco para os meus bonecos.”', '“Em que dia?”'],
      [
        '“Otto Sales. Quero o palco no dia 12 de outubro. Vai ser lindo.”',
        '“Todos dizem isso. Por que você?”',
      ],
    ),
    'A diretora não estava sendo má. Havia uma porta, uma agenda e nove pessoas certas de que ia ser lindo. Na quarta vez, Otto escreveu um **requerimento**.',
    callout(
      'Senhora diretora do teatro,',
      'Otto Sales, estudante, morador da Rua do Cais, requer o uso do palco no dia 12 de outubro, das 14 às 16 horas, para uma apresentação gratuita de bonecos.',
      'O regulamento reserva essa data a grupos da cidade, e nenhum outro se inscreveu.',
      'Nestes termos, pede deferimento.',
      'Penedo, 2 de setembro. *Otto Sales*',
    ),
    source('Requerimento escrito para este livro.'),
    'Voltou com uma palavra só: “Deferido”. **Deferir** um pedido é atendê-lo. **Indeferir** é negá-lo, e então vale a pena ler o motivo: às vezes falta só um papel.',

    heading('A razão que se pode conferir'),
    'Quem pede, a quem, o quê, por quê: as três primeiras respostas cabem numa linha. A quarta é a **fundamentação**. “Vai ser lindo” é uma esperança. O regulamento e a lista vazia a diretora pode abrir e ver.',

    heading('Qual papel para qual pedido?'),
    list(
      '**Requerimento**: uma pessoa ou um grupo pede a uma autoridade algo que depende dela.',
      '**Ofício**: uma instituição escreve a outra. É assim que o teatro pede aos bombeiros uma vistoria.',
      '**Abaixo-assinado**: muita gente assina embaixo do mesmo pedido. Cada nome pesa um pouco.',
      '**Protocolo**: o registro de que o papel foi entregue, com número e data. Sem ele, um pedido perdido nunca existiu.',
    ),
    callout(
      'Está na lei maior',
      'Abra a Constituição no artigo 5º, inciso XXXIV. Ali se garante a todos o direito de pedir por escrito aos poderes públicos, em defesa de um direito, sem pagar taxa. É o **direito de petição**.',
    ),
  ],

  activities: [
    sheet('c16', {
      title: 'Um requerimento seu',
      instruction:
        'Peça uma coisa de verdade ou inventada. O nome também pode ser inventado. Se um campo custar a sair, é por ele que o papel voltaria.',
      fields: {
        autoridade: { label: 'A quem se pede?', example: 'Senhor diretor da biblioteca' },
        nome: { label: 'Quem pede?', example: 'Militão Reis, leitor da casa' },
        pedido: {
          label: 'O quê, onde e quando?',
          example: 'uma luminária na mesa do fundo, a partir de maio',
          lines: 2,
        },
        razao: {
          label: 'Que razão se pode conferir?',
          example: 'A lâmpada do teto fica a quatro metros dessa mesa.',
          lines: 3,
        },
      },
      text: [
        '{autoridade},',
        '{nome} requer {pedido}.',
        '{razao}',
        'Nestes termos, pede deferimento.',
        '{date}',
      ],
      words: { make: 'Montar o requerimento' },
    }),
  ],

  questions: [
    {
      ask: 'Pegue um pedido que se costuma gritar de um cômodo a outro e escreva-o como requerimento.',
      hint: '“Alguém apague essa luz!” talvez comece por “Senhores ocupantes do corredor”. Diga qual luz, desde que horas e o que ela impede. A graça vem da seriedade, e por isso não falte nenhuma das quatro respostas. Quem vai escrever “deferido”?',
    },
    {
      ask: 'Para um mesmo pedido, ache três razões: uma regra, um número e uma necessidade. Com qual você começaria?',
      hint: 'Para um bebedouro perto da quadra, o número pode ser a distância em passos até o outro. Uma regra é mais difícil: onde você a procuraria? Depois, ponha-se na cadeira de quem decide. Qual das três se confere dali, sem levantar?',
    },
  ],

  quiz: {
    id: 'quiz-c16-1',
    questions: [
      {
        text: [
          'Senhor diretor do arquivo, Pietra Lopes, estudante, requer a consulta às fotografias da caixa 19, na terça-feira, das nove às onze. Levará luvas e lápis, como manda o regulamento, e um casaco, porque lhe disseram que a sala é fria. A caixa 18 pode ficar na estante: essa ela já sabe de cor. Nestes termos, pede deferimento.',
          source('Requerimento escrito para este livro.'),
        ],
        q: 'Para que o diretor decida, o que ainda falta nesse pedido?',
        right: [
          'Por que se pede',
          'O “porque” do texto explica o casaco. Para que ela quer as fotografias, não se sabe.',
        ],
        wrong: [
          ['Quem pede', 'O nome e a ocupação abrem o pedido.'],
          ['A quem se pede', 'Ao diretor do arquivo. O cargo basta, mesmo sem o nome.'],
          ['O que se pede', 'A caixa, o dia e a hora estão lá. Até a caixa recusada está.'],
        ],
      },
      {
        text: [
          'Há dez anos Natércia canta no coral da prefeitura. A regente escreve todo mês à secretaria, em nome do grupo, e tem uma gaveta só de números e datas de entrega. Os quarenta colegas já assinaram juntos por um ventilador, e conseguiram. Agora Natércia vai morar em outra cidade. O coral de lá quer uma declaração de quanto tempo ela cantou, e só a secretaria pode dá-la.',
          source('Caso escrito para este livro.'),
        ],
        q: 'Que texto Natércia deve escrever?',
        right: [
          'Um requerimento',
          'Uma pessoa pede, para si, um documento que depende de uma autoridade.',
        ],
        wrong: [
          ['Um ofício', 'É o que a regente manda todo mês, em nome do grupo.'],
          ['Um abaixo-assinado', 'Serviu para o ventilador, que era de todos. O tempo é só dela.'],
          [
            'Um protocolo',
            'É o comprovante que ela vai receber na entrega. Sozinho, não pede nada.',
          ],
        ],
      },
      {
        text: [
          'Senhora secretária, na inauguração da sala de dança a senhora apontou para a parede do fundo e disse: “Aqui teremos um espelho”. Temos a gravação e os aplausos. Cumprimos o regulamento, que pede sapatilha. Há meses ensaiamos diante da janela da vizinha, e ela já faz a coreografia melhor do que nós. A estreia é em dezembro. Requeremos o espelho.',
          source('Requerimento escrito para este livro.'),
        ],
        q: 'A fundamentação desse pedido é, antes de tudo,',
        right: [
          'uma promessa',
          'A secretária falou em público, e há gravação. É a razão que ela mesma pode conferir.',
        ],
        wrong: [
          ['uma regra', 'O regulamento fala de sapatilhas. De espelhos, não.'],
          [
            'um costume',
            'Ensaiar diante da janela virou hábito. Serve para mostrar a falta que o espelho faz.',
          ],
          ['um prazo', 'Dezembro aperta o pedido, sem lhe dar a razão.'],
        ],
      },
      {
        text: [
          'Prezado Izidoro, li o seu requerimento duas vezes, a segunda para os colegas. O motivo é justo: o relógio da torre atrasa quatro minutos, e também perdi um barco por causa dele. O papel chegou na sexta, às cinco para as cinco, e o senhor explica até de que lado fica o parafuso. Tenho boa vontade e três chaves: a da biblioteca, a do armário e a da minha bicicleta. Indeferido, com um abraço. *A bibliotecária*',
          source('Resposta escrita para este livro.'),
        ],
        q: 'O pedido foi indeferido porque',
        right: [
          'foi dirigido à pessoa errada',
          'Nenhuma das três chaves abre a torre. Quem cuida dela é outra pessoa.',
        ],
        wrong: [
          [
            'foi entregue fora do prazo',
            'Faltavam cinco minutos para as cinco. Foi por pouco, e ela não reclama.',
          ],
          ['trazia um motivo fraco', 'A bibliotecária o acha justo. Perdeu até um barco.'],
          [
            'deixava dúvida sobre o conserto',
            'Com o lado do parafuso e tudo, seria difícil ser mais claro.',
          ],
        ],
      },
      {
        q: 'Um mês depois de entregar um pedido, você ouve no balcão que ele nunca chegou. Que registro resolve a discussão?',
        right: ['O protocolo', 'O número e a data provam a entrega.'],
        wrong: [
          ['O ofício', 'É uma carta entre instituições. Também ele precisaria de uma prova.'],
          ['O deferimento', 'Esse viria com a resposta, e ninguém respondeu.'],
          ['O abaixo-assinado', 'Mostra quantos pediram, e não que o papel chegou.'],
        ],
      },
    ],
  },

  curiosities: [
    '“Deferir” é atender. “Diferir” é ser diferente ou adiar. Por causa de uma letra, o seu pedido pode ficar para outro dia. ✉️',
    'No Egito governado por Roma, gente que não sabia ler pagava a quem escrevesse o seu pedido. Muitos desses papiros chegaram até nós. 🏺',
    'Leia o seu pedido a alguém e pare antes da razão. A pergunta que a pessoa fizer é a frase que deve vir em seguida. 👂',
  ],
});
