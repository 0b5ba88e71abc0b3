/*
 * Builds a Portuguese lesson on summarising someone else's words without changing who said what,
 * and exports it as the module's default value. One short invented statement comes first, then a
 * faulty summary and a careful one, and the prose after them works only as commentary on those
 * three texts. From there the lesson moves to reporting verbs, showing in a table how the verb
 * alone alters what is attributed to the speaker. The closing questions send the reader back to
 * the faulty summary and to the verbs, so they depend on the reading above them.
 */
import { callout, heading, list, source, table, topic } from '#book/write.ts';

/**
 * The entries of reading form one argument, so their order matters. The sentence announcing four
 * things precedes a list of exactly four, and "A última" in the next paragraph points at the
 * fourth item, the unsigned opinion; adding or reordering items means editing both sentences. Each
 * item matches wording in Danilo's callout: "Pode ser" in the original becomes "prova", and the
 * seamstress's remark is credited with "diz ela". Correcting that callout would remove the
 * material of the first question. The single source line comes after all three callouts and speaks
 * of texts in the plural.
 */
export default topic({
  id: 't10',
  title: 'Resumir sem roubar a voz',
  skills: ['EM13LP29'],

  reading: [
    '“Elementar, meu caro Watson.” Todo mundo conhece a frase de Sherlock Holmes. Procure-a nos sessenta casos que Arthur Conan Doyle escreveu: não está em nenhum. Há “elementar” aqui e ali, e “meu caro Watson” a toda hora. Alguém juntou os pedaços ao contar a história, e o detetive ficou famoso por uma coisa que não disse.',
    'Quem resume faz isso sem querer, todos os dias.',

    heading('Uma página, dois leitores'),
    callout(
      'Noeli Prado, pesquisadora de apelidos',
      'Entrevistei trinta pessoas que têm apelido. Uma costureira me disse: “Meu nome é para banco e hospital”. Pode ser que o apelido sirva de casa, onde só entra quem foi convidado. Reconheço que ouvi apenas gente que gosta do seu.',
    ),
    callout(
      'Danilo resumiu',
      'Noeli prova que o apelido é uma casa. O nome, diz ela, é para banco e hospital. É uma pesquisa linda, e nela se vê que as pessoas gostam dos seus apelidos.',
    ),
    callout(
      'Katiane resumiu',
      'Noeli sugere que o apelido funciona como uma casa reservada aos íntimos. Cita uma costureira, que guarda o nome “para banco e hospital”. E admite um limite: só entrevistou quem gosta de ser chamado assim.',
    ),
    source('Textos escritos para este livro.'),
    'Danilo foi rápido e levou quatro coisas que não eram dele:',
    list(
      'um “pode ser”, que virou prova;',
      'a frase da costureira, que foi parar na boca da pesquisadora;',
      'o limite da pesquisa, que se transformou em resultado;',
      'o lugar de Noeli, ao achar “linda” uma pesquisa sem avisar que a opinião era só dele.',
    ),
    'A última seria bem-vinda numa **resenha**, que também julga, desde que assinada: “a meu ver”, “para mim”. No **resumo**, quem resume fica quieto.',

    heading('O verbo também fala'),
    'Contar o que o outro disse é fazer **discurso reportado**. Pode ser com as palavras dele, entre aspas, numa **citação**, ou com as suas, numa **paráfrase**. Nos dois casos há um **verbo de dizer**, e ele nunca é neutro como parece.',
    table(
      ['Noeli…', 'O que você conta sobre ela'],
      ['**afirma** que ouviu trinta pessoas.', 'Disse com todas as letras.'],
      ['**admite** que ouviu pouca gente.', 'Disse contra si mesma.'],
      [
        '**insinua** que nome é coisa de banco.',
        'Não disse: deu a entender. E quem entendeu foi você.',
      ],
    ),
    'Por isso o teste de Katiane é uma pergunta só. Ela põe o dedo em cada frase do resumo e quer saber: se alguém reclamar disto, quem responde?',
  ],

  questions: [
    {
      ask: 'Corrija o resumo de Danilo mudando o menor número de palavras que puder. Quantas foram?',
      hint: 'Em “o médico garante que a dor é do colchão”, bastou trocar “garante” por “desconfia”. Comece pelos verbos. Depois veja que frase precisa de um dono.',
    },
    {
      ask: 'Escreva a mesma notícia com três verbos: o diretor “informou”, “confessou” e “prometeu” que haverá aula no sábado. O que muda no diretor?',
      hint: 'Experimente com uma cozinheira que “contou”, “jurou” e “deixou escapar” que não havia pimenta no molho. Em qual das três você provaria? Diga o que cada verbo faz supor que aconteceu antes.',
    },
    {
      ask: 'Se uma frase inventada resume bem o que alguém pensava, faz mal pô-la entre aspas?',
      hint: 'Imagine que um amigo, para defender você, repita uma frase ótima que você não disse. E se amanhã lhe pedirem que a explique? Compare com o que ele poderia fazer sem as aspas.',
    },
  ],
});
