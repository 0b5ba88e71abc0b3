/*
 * Assembles a lesson on interviewing and podcast writing, where one invented interview feeds
 * everything that follows. The reading moves from closed and open questions to follow-up
 * questions, then reuses the same interview as material for a podcast script. The choice activity
 * turns to new invented speakers and asks the reader to pick the next question, with a reply
 * written for each option. The final questions have the reader try both skills at home. Everything
 * is passed to topic in one object literal, and its result is the default export.
 */
import { callout, choice, figure, heading, source, topic } from '#book/write.ts';

/**
 * Counts in the prose must match the dialogue: it has six questions, five grow from the previous
 * answer, and three of those are closed (“Já houve quem não quisesse?”, “E a Marilene soube?”,
 * “Qual?”), since a name also counts as closed. In choice, answer is a zero-based index into
 * options as written, and why runs parallel to options. For the goalkeeper, answer 1 is “O que diz
 * o cartão?” and why[1] is its reply. Reordering options means reordering why and updating answer.
 * The third item rewards a closed question on purpose, because a date is needed: the daughter's
 * age leads to it.
 */
export default topic({
  id: 'c07',
  title: 'Perguntar, ouvir, gravar',
  skills: ['EM13LP16'],

  reading: [
    'Seu Zaqueu pinta o nome dos barcos no porto de Tarauacá há quarenta anos. Greta foi entrevistá-lo com dez perguntas no caderno.',
    '“O senhor gosta do que faz?” “Sim.” “É difícil?” “Sim.” “Aprendeu sozinho?” “Sim.” Na nona, ela já escrevia a resposta antes de ouvir. Então largou o caderno e apontou para um casco onde só havia um *M*: “E o resto?”',
    'Seu Zaqueu pousou o pincel e falou durante quarenta minutos.',
    'As nove primeiras eram **perguntas fechadas**: nelas cabe um sim, um nome, um número. A décima era uma **pergunta aberta**. Ninguém sabia o tamanho da resposta, nem ele.',

    heading('A pergunta que não estava no papel'),
    callout(
      'O nome e o barco',
      '— O nome vem antes do barco?',
      '— Quase nunca. O dono chega com o casco pronto, olha para a água e fica vermelho.',
      '— Vermelho por quê?',
      '— Quer pôr o nome de uma pessoa, e não combinou com ela.',
      '— E o que o senhor faz?',
      '— Pinto a primeira letra e vou almoçar. Se na volta ele ainda quiser, pinto o resto.',
      '— Já houve quem não quisesse?',
      '— Aquele ali. Ia se chamar *Marilene*. Ficou *Maré Mansa*.',
      '— E a Marilene soube?',
      '— Soube. Mandou fazer um barco para ela e veio escolher o nome.',
      '— Qual?',
      '— *Maré Brava*.',
    ),
    source('Entrevista escrita para este livro.'),
    'Conte: das seis perguntas, cinco saíram da resposta anterior. São **perguntas de acompanhamento**. Greta pega uma palavra, “vermelho”, e puxa. Três delas são fechadas e rendem assim mesmo, porque chegam na hora.',
    'O caderno não foi inútil. Ali estava a **pauta**, a lista do que ela queria saber. Com ela se abre a conversa, e ninguém volta para casa sem a data e o sobrenome.',

    heading('Falar com uma pessoa só'),
    figure('07-dois-ouvintes.svg', {
      alt: 'À esquerda, uma sala de aula vista de trás. No quadro está escrito “Turma,”, e do lado de fora da janela uma moça de fones espia. À direita, a mesma moça lava um prato na cozinha, e a voz dos fones diz “Você,”.',
      caption: 'A moça ouve duas gravações. Em qual delas alguém a esperava?',
    }),
    'Com a entrevista, Greta fez um podcast. O **roteiro** diz o que se vai falar e o que se vai ouvir:',
    callout(
      'A letra e a água, episódio 1',
      '(*Vinheta: um assobio e dois remos.*)',
      'Está com as mãos ocupadas? Ótimo. Pense num nome que você gosta de dizer em voz alta. Não conte a ninguém.',
      '(*Três batidas numa lata.*)',
      'É o pincel de seu Zaqueu. Ele bate sempre três vezes, para a tinta não pingar. Daqui a pouco vai sair para almoçar, e você vai entender por que demora.',
      '(*Trecho da entrevista.*)',
      'E o seu nome, o que ficou guardado? Ponha-o num barco. Agora veja o barco ir embora. Ainda quer que seja esse?',
      '(*Três batidas.*)',
      'Eu sou Greta. Na terça eu volto, com um homem que conserta guarda-chuvas. Pode fechar a torneira.',
    ),
    source('Roteiro escrito para este livro.'),
    'A **vinheta** é o som curto que abre todos os episódios. O resto é **interlocução**: quem ouve recebe uma tarefa, espera por ela e é procurado de novo no fim. Já uma aula gravada fala com a sala: “como perguntou a colega”, “vejam aqui no quadro”. Quem a ouve depois fica do lado de fora, com o nariz no vidro.',
  ],

  activities: [
    choice('c07', {
      title: 'E agora, o que você pergunta?',
      instruction:
        'Os entrevistados são inventados. Leia o que cada um acabou de dizer e escolha a próxima pergunta.',
      shuffle: 'options',
      items: [
        {
          text: 'Valdir, porteiro de cinema: “Trabalho aqui há trinta anos e nunca vi o fim de um filme.”',
          options: [
            'O que acontece antes do fim?',
            'Qual é o seu filme preferido?',
            'São trinta anos mesmo?',
          ],
          answer: 0,
          why: [
            'Ele deixou uma porta encostada, e você entrou por ela.',
            'É uma pergunta de pauta. Serviria a qualquer porteiro, e a frase dele era só dele.',
            'Ele dirá que são, e vocês voltarão ao começo.',
          ],
        },
        {
          text: 'Salete, goleira: “Em 2011, levei um gol do meio do campo. A moça que chutou me manda um cartão todo Natal.”',
          options: ['É difícil ser goleira?', 'O que diz o cartão?', 'Levou outros gols assim?'],
          answer: 1,
          why: [
            'Depois desse cartão, a conversa merecia mais do que um “às vezes”.',
            'Um cartão por ano, e você quer ler pelo menos um. O ouvinte também quer.',
            'Parece acompanhamento, mas vira interrogatório. O que há de raro na resposta é a amizade.',
          ],
        },
        {
          text: 'Um maquinista aposentado: “O trem parou de passar em oitenta e poucos. Ou foi depois?” Falta a data, para a legenda da foto.',
          options: [
            'O que o senhor sentiu naquele dia?',
            'Como era a estação?',
            'Que idade tinha a sua filha?',
          ],
          answer: 2,
          why: [
            'A resposta pode ser linda, e a foto continuará sem data.',
            'Boa pergunta aberta, para daqui a pouco. Agora falta um número.',
            'É fechada, e resolve: “ia fazer três anos”, diz ele, e a conta chega à data.',
          ],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Pergunte a alguém de casa uma coisa que você já sabe. Depois, pergunte pela primeira coisa que não sabia.',
      hint: 'Você sabe que seu tio chegou à cidade de caminhão. Mas de quem era o caminhão? E o que vinha na carroceria? Anote a palavra em que você parou de saber. A entrevista começa nela.',
    },
    {
      ask: 'Escreva os trinta primeiros segundos de um podcast para uma pessoa que está fazendo uma única coisa. O quê?',
      hint: 'A quem descasca laranja, dá para pedir que a casca saia inteira até o fim da história. O que fazem as mãos do seu ouvinte? Que som há perto dele? Leia em voz alta para alguém que esteja de costas. A pessoa se virou?',
    },
  ],
});
