/*
 * Closes the bimester with a review that links topics to each other instead of summarising them.
 * Five phone calls sit in an accordion, each answered with the number of the topic that solves it;
 * a figure and a table then show topics as numbers joined by cords, and a short passage describes
 * a self-test with the book closed. The panel in activities comes from revisionPanel, which is
 * imported by a path relative to this folder, unlike the writing helpers behind '#book', so moving
 * the module breaks that import until the path is updated. The questions ask for a new cord and a
 * new call.
 */
import { accordion, figure, heading, table, topic } from '#book/write.ts';
import { revisionPanel } from './activities/revision-panel/record.ts';

/**
 * Topic numbers are typed by hand, so renumbering a topic means editing the accordion answers, the
 * alt text, the cord table and the first hint. The table rows repeat the three cords of the alt
 * text: 2 to 18, 10 to 23 and 14 to 27. In the accordion each key is a call and its value the
 * paragraphs of the answer; string keys like these keep the order in which they are written, and
 * two identical calls could not both survive. The museum call uses the smallest base: one plus a
 * hundred per cent makes two, hence 'o outro'.
 */
export default topic({
  id: 'c29',
  title: 'Revisão do bimestre',
  skills: ['EM13LP01', 'EM13LP02', 'EM13LP08', 'EM13LP25', 'EM13LP31', 'EM13LP34', 'EM13LP45'],

  reading: [
    'No último sábado do bimestre, o *Por Que Cargas d’Água?* não tinha convidado. Tinha telefone. “Hoje quem pergunta é você”, anunciou Jussara. “E quem responde também”, acrescentou Ofélia, que não dormira bem. O forno apitou. Xisto abriu a primeira linha.',
    'Cinco ouvintes ligaram. Antes de tocar, diga que tópico deste livro devia atender.',
    accordion({
      '“Elogiei o bolo da vizinha: até eu comi. Ela não me cumprimenta mais.”': [
        '**Tópico 2.** A voz era de dona Zaíra, e o *até* a põe no fim de uma fila: a última pessoa que comeria aquilo. O elogio tropeçou no operador argumentativo. Sem ele, ainda haveria bolo aos domingos.',
      ],
      '“Meu marido diz que tomate é fruta. Eu digo que é salada. São nove anos.”': [
        '**Tópico 6.** O casal de Pelotas concorda sobre o tomate e discorda da palavra *fruta*, que tem um sentido na botânica e outro na cozinha. Podem fazer as pazes no almoço.',
      ],
      '“Citei Aristóteles na redação, e a nota não subiu. E olhe que ele já me serviu em sete temas!”':
        [
          '**Tópico 17.** Foi por isso. Uma referência que cabe em sete temas não trabalhou em nenhum. É repertório de bolso.',
        ],
      '“Li que o número de museus da minha cidade cresceu cem por cento. Onde fica o outro?”': [
        '**Tópico 8.** A ouvinte de São Luís fez a pergunta certa. Cem por cento de um é um. A porcentagem sozinha não diz o tamanho de nada.',
      ],
      '“Meu avô conta a vida dele desde quinta. Já enterrou um homem que ainda não nasceu.”': [
        '**Tópico 16.** É narração não linear, e o avô vai bem. Deixe-o falar, anote os nomes e espere pelo rio.',
      ],
    }),

    heading('A mesa de ligações'),
    'Nas centrais antigas, uma telefonista ligava as pessoas com cordões. Este é o bimestre visto da cadeira dela. Cada linha é um eixo, e cada número, um tópico.',
    figure('29-mesa.svg', {
      alt: 'Uma mesa telefônica com cinco fileiras. Língua: tópicos 1 a 5. Argumento: 6, 17, 18, 20 e 23. Redação: 19, 21 e 22. Mídia: 7 a 11 e 24. Literatura: 12 a 16 e 26 a 28. Três cordões ligam o 2 ao 18, o 10 ao 23 e o 14 ao 27.',
      caption: 'Três cordões já estão no lugar. Que outros você ligaria?',
    }),
    table(
      ['Cordão', 'O que passa por ele'],
      ['2 — 18', 'Quem sabe aonde um conectivo leva acha mais depressa o que reescrever.'],
      ['10 — 23', 'O artigo de opinião, visto por quem lê e por quem escreve.'],
      ['14 — 27', 'Paulo Honório, que saiu de um tópico e foi procurar companhia no outro.'],
    ),
    'Um assunto sem nenhum cordão é o primeiro que a memória desliga. Por isso, revisar rende mais quando você liga do que quando você relê.',

    heading('Sem olhar'),
    'Escolha um número da mesa e feche o livro. Escreva três linhas sobre ele. Depois abra e confira com lápis de outra cor. O que apareceu na segunda cor é o que falta estudar. O resto já é seu.',
    'Às oito, Xisto baixou a música. Prof. Velmo prometeu sol, e começou a chover.',
  ],

  activities: [
    revisionPanel('c29', {
      title: 'Painel de revisão',
      instruction:
        'Marque como você está em cada eixo, com franqueza. O painel não dá nota: diz por onde recomeçar.',
    }),
  ],

  questions: [
    {
      ask: 'Ligue dois tópicos que pareçam não ter nada em comum. O que passa pelo cordão?',
      hint: 'Alguém ligou o 5 ao 11 e ficou olhando. Então percebeu: “vendem-se” e “foram jogados” escondem, os dois, quem fez. Tire dois números na sorte. Escreva ao lado de cada um a pergunta que ele faz, e não o assunto. As perguntas se parecem em quê?',
    },
    {
      ask: 'Invente uma ligação para o programa: alguém com um problema que um tópico deste livro resolve. Não diga qual.',
      hint: 'O problema tem de ser da vida, e não da escola. Para a ordem dos termos, poderia ser um bilhete: “Encontrei o cachorro da vizinha chorando”. Quem chorava? Leia a sua ligação a um colega. Se ele der outro número, talvez os dois tenham razão, e aí está mais um cordão.',
    },
  ],
});
