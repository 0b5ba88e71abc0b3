/*
 * Builds a short lesson on judging a text by chosen criteria, and exports it as the module's
 * default value. The reading compares two adverts for one lost parrot in a table, then moves from
 * measuring the work of others to measuring one's own. The sheet activity lets students fill in a
 * measure of their own on the same three-step scale, and evaluate adds a checklist under the
 * topic's own id. Two open questions close it, with no quiz. The helper calls are arguments, so
 * they run before topic does.
 */
import { figure, heading, list, sheet, source, table, topic } from '#book/write.ts';
import { evaluate } from './pieces.ts';

/**
 * In the sheet, each name in braces inside text matches a key of fields, so renaming a key means
 * renaming its placeholder too. With the sample values, "Texto: {texto}. Serve para: {fim}." would
 * read "Texto: um convite para o meu aniversário. Serve para: a pessoa vir, e no dia certo." The
 * levels "ainda não", "quase" and "já" are repeated by hand in the table, the figure's alt text
 * and the sheet's last three lines, so a change of wording has to reach them all, and the drawing
 * as well. The list keeps Ágata before Denílson, as do the table columns.
 */
export default topic({
  id: 't38',
  title: 'Uma régua para o texto',
  skills: ['EF69LP06'],

  reading: [
    'Seu Dilermando estendeu a fita métrica sobre a folha. Dezenove centímetros.',
    '— Está bom? — perguntou Rudá.',
    '— Está comprido.',
    'Naquela semana, dois irmãos procuravam o mesmo papagaio, e no jornal só cabia um anúncio:',
    list(
      '**Ágata:** “Perdi meu papagaio, a alegria da minha vida. Ele é verde, lindo e especial. Quem o achar é um anjo.”',
      '**Denílson:** “Sumiu o Doutor, papagaio verde de anilha azul. Quando abrem uma porta, ele diz: Próximo! Quem o vir avise na farmácia do Bosque.”',
    ),
    source('Anúncios escritos para este livro.'),

    heading('O que você quer medir?'),
    'Um **critério** é uma qualidade que se procura. Vários critérios, com seus níveis, formam uma **rubrica**, que é a régua dos textos. A redação fez esta:',
    table(
      ['Critério', 'Ágata', 'Denílson'],
      ['Dá para reconhecer o bicho?', 'ainda não', 'já'],
      ['Diz onde avisar?', 'ainda não', 'já'],
      ['O leitor se importa?', 'já', 'quase'],
    ),
    figure('38-regua.svg', {
      alt: 'O cartaz de um papagaio, acima de uma régua. No lugar dos números, ela traz três marcas: ainda não, quase, já.',
      caption: 'Uma régua sem centímetros. O que ela mede, quem decide é você.',
    }),
    'O anúncio de Ágata é o mais triste. Só que essa régua não mede tristeza: mede a chance de o papagaio voltar. Para um diário se faria outra, e talvez Ágata ganhasse.',

    heading('Medir os outros, medir-se'),
    'Quem lê o texto de um colega e conta o que funcionou, com um próximo passo, dá uma **devolutiva**. “Está fraco” não leva ninguém a lugar nenhum. “Conte uma coisa que só ele faz” leva à gaiola.',
    'Quem mede o próprio texto faz uma **autoavaliação**. Espere até amanhã: hoje você ainda sabe de cor o que quis dizer.',
    'Os irmãos juntaram os dois anúncios em um. Na quinta-feira, alguém abriu a porta da farmácia.',
    '— Próximo!',
  ],

  activities: [
    sheet('t38-regua', {
      title: '📏 Faça a sua régua',
      instruction: 'Escolha um texto que você vai escrever ou já escreveu. O que ele precisa ter?',
      fields: {
        texto: { label: 'O texto', example: 'um convite para o meu aniversário' },
        fim: { label: 'Ele serve para…', example: 'a pessoa vir, e no dia certo' },
        um: { label: 'Primeira pergunta', example: 'Diz o dia e a hora?' },
        dois: { label: 'Segunda pergunta', example: 'Explica como chegar?' },
        tres: { label: 'Terceira pergunta', example: 'Dá vontade de ir?' },
      },
      text: [
        'Minha régua',
        'Texto: {texto}. Serve para: {fim}.',
        '1. {um} Ainda não · quase · já',
        '2. {dois} Ainda não · quase · já',
        '3. {tres} Ainda não · quase · já',
      ],
      words: { make: 'Montar a régua' },
    }),
    evaluate(
      't38',
      'Sei dizer para que serve o texto que escrevo.',
      'Escolho o que vou medir antes de medir.',
      'Aponto o que funcionou no texto de um colega.',
      'Dou um próximo passo, em vez de uma sentença.',
      'Releio o que escrevi no dia seguinte.',
    ),
  ],

  questions: [
    {
      ask: 'Que três critérios você poria na régua de um bom pedido de desculpas?',
      hint: 'Comece pelo fim: o que deve acontecer com quem recebe? Para uma receita, a resposta é “a pessoa consegue fazer o bolo”, e daí nascem critérios como medidas, ordem e tempo de forno. Escreva os seus em forma de pergunta. Depois teste a régua com um pedido de desculpas bem ruim, inventado por você.',
    },
    {
      ask: 'Escreva uma devolutiva de duas frases para um texto, um desenho ou uma comida de alguém.',
      hint: 'Na primeira frase, diga o que funcionou, e em que lugar: “gostei” é pouco, “ri quando o pato parou” já ajuda. Na segunda, proponha um passo que a pessoa possa dar hoje. Leia as duas como se fossem para você. Dá vontade de voltar ao trabalho ou de se esconder?',
    },
  ],
});
