/*
 * Builds a lesson that sets recalling against rereading, and makes the student try recall before
 * naming it. The first paragraph asks about two banknotes and the second answers, so the two can't
 * be merged or swapped without spoiling the small test. A study's figures then give the reason,
 * three techniques turn it into practice, and a sorting exercise checks whether the distinction
 * was understood. The exercise is made by choice() and handed over in activities, apart from the
 * reading array, while topic() receives both with the questions and its result is the default
 * export.
 */
import { choice, heading, list, source, table, topic } from '#book/write.ts';

/**
 * In the exercise, answer is a zero-based index into options: 0 means “Puxou da memória” and 1
 * means “Só viu de novo”. Swapping the two options without changing the answers would turn every
 * item round. The answers run 0, 1, 1, 0, 0, and the instruction says five people, so adding an
 * item means changing that sentence. Each why serves its own item and explains the right choice.
 * In the table, rereading leads by 6 points after five minutes (81 against 75) and trails by 14 in
 * both later rows (54 against 68, 42 against 56); the paragraph after it rests on that turn.
 */
export default topic({
  id: 't26',
  title: 'Estudar é lembrar',
  skills: ['EM13LP11'],

  reading: [
    'Que bicho está na nota de vinte reais? E na de cinquenta? Não vale olhar.',
    'Você já viu essas notas muitas vezes. Na de vinte mora um mico-leão-dourado, e na de cinquenta, uma onça-pintada. Se hesitou, está em boa companhia. Ver de novo não é o mesmo que guardar.',

    heading('Duas leituras ou uma?'),
    'Em 2006, os psicólogos Henry Roediger e Jeffrey Karpicke publicaram um experimento com universitários dos Estados Unidos. Cada estudante recebeu dois textos. Leu um deles duas vezes. Leu o outro uma vez só, virou a folha e escreveu tudo o que lembrava. Mais tarde, teve de contar de novo o que guardara dos dois.',
    table(
      ['A prova foi', 'Leu e releu', 'Leu e lembrou'],
      ['cinco minutos depois', '81%', '75%'],
      ['dois dias depois', '54%', '68%'],
      ['uma semana depois', '42%', '56%'],
    ),
    source('Parte do texto que se lembrou. Roediger e Karpicke, 2006.'),
    'Na mesma tarde, reler ganha. É por isso que engana tão bem. O texto vai ficando conhecido, os olhos deslizam, e nasce a **ilusão de saber**. Que a memória vaza depressa, Ebbinghaus já media em 1885. Aqui se viu outra coisa: puxar uma lembrança ajuda a segurá-la.',

    heading('Três jeitos de puxar'),
    list(
      '**Prática de recuperação.** Feche o livro e escreva, desenhe ou conte. Só depois abra e corrija.',
      '**Intercalação.** Misture os assuntos: uma crase, um gráfico, um poema. Quem faz vinte exercícios de crase já sabe que o próximo é de crase. A prova não dá essa dica.',
      '**Autoexplicação.** Diga por que cada passo é assim. Onde a voz engasga está o que falta estudar.',
    ),
    'Os três são mais cansativos do que o marca-texto. Isolda experimentou por uma semana e se queixou: “Parece que sei menos do que antes”. Sabia o mesmo. Agora ela via o buraco, e o buraco tinha forma: duas datas e um nome. Na semana seguinte, já eram só as datas.',
  ],

  activities: [
    choice('t26', {
      title: 'Puxou da memória?',
      instruction: 'Cinco pessoas estudaram ontem. O que cada uma fez?',
      options: ['Puxou da memória', 'Só viu de novo'],
      items: [
        {
          text: 'Fechou o livro e desenhou a linha do tempo do capítulo.',
          answer: 0,
          why: 'Com o livro fechado, cada data teve de vir de dentro. As que não vieram já têm endereço.',
        },
        {
          text: 'Passou o resumo a limpo, com uma cor para cada ideia.',
          answer: 1,
          why: 'Ficou lindo, e deu trabalho. Mas a mão copiou o que os olhos tinham na frente.',
        },
        {
          text: 'Leu o capítulo em voz alta, andando pela casa.',
          answer: 1,
          why: 'A voz e as pernas ajudam a não dormir. As palavras continuavam todas no papel.',
        },
        {
          text: 'Deixou o caderno na outra sala e explicou a matéria ao avô, que perguntou muito.',
          answer: 0,
          why: 'O caderno longe e um avô curioso: é difícil achar prova melhor.',
        },
        {
          text: 'No caminho da escola, tentou contar a si mesma a aula da véspera.',
          answer: 0,
          why: 'Não precisou de papel nem de silêncio. Precisou lembrar.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Feche este tópico e escreva o que ficou de um outro, que você leu há alguns dias. Depois confira. O que faltou, e o que apareceu errado?',
      hint: 'Não espere a frase exata. Quem tentou lembrar a casa da infância começou pela porta e foi andando. Que porta tem o seu tópico: uma cena, um nome, um desenho? Entre por ela.',
    },
    {
      ask: 'Reler dá uma sensação boa e deixa pouco. Onde mais uma sensação boa engana quem está aprendendo?',
      hint: 'Um rapaz se achava ótimo violonista, porque tocava sempre por cima do disco. Um dia faltou luz. Que apoio costuma estar por perto quando tudo lhe parece fácil?',
    },
  ],
});
