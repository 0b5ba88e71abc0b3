/*
 * Creates a lesson on editing, showing that meaning arises where two shots meet. The reading
 * begins with a film experiment in which one face seems to change beside different images, and the
 * figure lets the reader check it. A list then names ways of joining shots, following a single
 * character on his way to a job interview, and a table reorders three written actions to change
 * who a man seems to be. The first question continues that table, so reading and questions have to
 * be changed together. The later ones carry the idea into news broadcasts and prose.
 */
import { figure, heading, list, source, table, topic } from '#book/write.ts';

/**
 * Three papers can be ordered in 3 × 2 × 1 = 6 ways. The table shows three of them, which leaves
 * the three the text mentions and the first question asks for; a fourth paper gives 4 × 6 = 24.
 * Adding a row to the table would therefore break both the paragraph after it and that question.
 * The missing orders are laugh, shoes, fall; fall, laugh, shoes; and shoes, laugh, fall. The
 * heading also announces five ways of joining, matching the five list entries. In the figure,
 * soup, empty hammock and snake must line up with hunger, longing and fear, which the next
 * paragraph repeats.
 */
export default topic({
  id: 't5',
  title: 'Montagem',
  skills: ['EM13LP14'],

  reading: [
    'Por volta de 1920, em Moscou, um cineasta de vinte e poucos anos resolveu pregar uma peça na plateia. Lev Kuleshov pegou um plano antigo do ator Ivan Mosjukin: um rosto quieto, olhando para alguma coisa. Colou-o a um prato de sopa. Colou-o de novo, agora a um caixão. Conta-se que o público saiu encantado com o ator. Quanta fome! Quanta dor!',
    'Era sempre o mesmo rosto. O filme se perdeu, e cada um que o descreveu lembrava de um jeito. A descoberta ficou, com o nome do autor: **efeito Kuleshov**.',
    figure('05-rosto.svg', {
      alt: 'Três tiras de dois quadros. O primeiro quadro é sempre o mesmo rosto sério. Ao lado dele aparecem um prato de sopa, uma rede vazia e uma cobra. Debaixo das tiras se lê: fome, saudade, medo.',
      caption: 'Compare os três rostos. Pode usar uma régua.',
    }),
    'A fome, a saudade e o medo não estavam num plano nem no outro. Nasceram na emenda. **Montagem** é isso: pôr planos em ordem para que digam, juntos, o que separados não diziam.',

    heading('Cinco modos de emendar'),
    'Ryan tem uma entrevista de emprego às oito.',
    list(
      '**Elipse.** Ele se deita. Corte. Ele corre, de gravata torta. A noite inteira sumiu, e ninguém reclamou.',
      '**Montagem paralela.** Ryan na rua, a gerente diante do relógio. Ryan no ponto, a gerente com a caneta na mão. Dois lugares, a mesma hora.',
      '**Plano e contraplano.** Enfim frente a frente. Vemos a gerente, que olha para ele. Depois Ryan, que olha para ela. A conversa vira um jogo de pingue-pongue.',
      '**Fusão.** O rosto dele se desmancha aos poucos e, por baixo, aparece o do menino que ele foi.',
      '**Plano-sequência.** Na saída, a câmera o acompanha pelo corredor, pela escada, até a calçada, sem um corte sequer. Às vezes a melhor emenda é nenhuma.',
    ),

    heading('Três papéis, três homens'),
    'Escreva em três papéis: *ele ri*, *ela cai na água*, *ele tira os sapatos*. Agora faça o trabalho do montador.',
    table(
      ['Ordem', 'Quem é ele?'],
      ['Ele ri. Ela cai na água. Ele tira os sapatos.', 'Alguém que vai mergulhar para salvá-la.'],
      ['Ele tira os sapatos. Ela cai na água. Ele ri.', 'Um homem que não vale os sapatos.'],
      ['Ela cai na água. Ele tira os sapatos. Ele ri.', 'Um amigo. A água devia estar ótima.'],
    ),
    source('Exercício inventado para este livro.'),
    'Existem outras três ordens. Com um quarto papel, seriam vinte e quatro. Por isso um filme se escreve pelo menos duas vezes: no roteiro e na sala de montagem.',
  ],

  questions: [
    {
      ask: 'Monte as três ordens que faltaram no exercício dos papéis. Que homem aparece em cada uma?',
      hint: 'Leia os papéis em voz alta, com a mesma pausa entre eles. Se nada mudar, pergunte o que ele sabia no momento em que riu. Foi antes ou depois do tombo?',
    },
    {
      ask: 'Um telejornal mostra um deputado falando e, em seguida, uma pessoa que boceja. O que a emenda afirma? Como saber se é justo?',
      hint: 'Pense numa fotografia de festa em que alguém saiu de olhos fechados. Ela prova que a festa estava chata? Que informação, sobre a hora e o lugar, você pediria a quem montou?',
    },
    {
      ask: 'Também há montagem na escrita. Ache, num livro ou numa notícia, duas frases vizinhas que juntas insinuam o que nenhuma diz.',
      hint: '“O prefeito viajou. A verba sumiu.” Nenhuma das duas acusa ninguém, e no entanto… Procure um ponto final que esteja fazendo o trabalho de um “porque”.',
    },
  ],
});
