/*
 * Teaches how a cartoon depends on context and how readers judge jokes by whose side they hit. The
 * figure opens the reading alone, the invented headline comes two paragraphs later, and the reader
 * is sent back to the unchanged drawing, so that order produces the lesson's first effect. The
 * table then separates related kinds of drawing by what one must know to understand them. A story
 * about two swapped envelopes introduces confirmation bias, and the choice activity turns it into
 * three situations where the reader tests a first reaction. All blocks are evaluated before topic
 * receives them, with the activity and open questions in lists of their own.
 */
import { choice, figure, heading, source, table, topic } from '#book/write.ts';

/**
 * The caption says only that the cartoon was drawn for the book, and the alt text describes
 * umbrellas, rain and the “Escola reformada” banner without explaining the joke; explaining it
 * there would spoil the reveal that follows. In choice, each item keeps options and why in step by
 * index, three of each: in the first, “Acho de mau gosto” is second and so is its reply, “E ontem,
 * estava de bom gosto?”. Adding or moving an option means doing the same in why. No option is
 * marked correct, in line with the instruction, so replies should question the choice and not
 * grade it. “Teste do espelho” relies on the envelope section above.
 */
export default topic({
  id: 'c17',
  title: 'Rir de quem?',
  skills: ['EM13LP24'],

  reading: [
    figure('17-charge.svg', {
      alt: 'Uma sala de aula em que chove. Três alunos estão sentados nas carteiras, cada um debaixo de um guarda-chuva aberto. Na parede, uma faixa diz: “Escola reformada”.',
      caption: 'Charge desenhada para este livro.',
    }),
    'Crianças de guarda-chuva na sala. Tem graça, mas pouca.',
    'Agora a notícia da véspera, também inventada: “Prefeitura entrega telhado novo e faz festa na escola”. Olhe outra vez. Nenhum traço mudou, e o riso mudou de endereço. Saiu das crianças e foi bater na porta de quem deu a obra por pronta. Essa pessoa nem aparece no desenho.',
    'Isso é uma **charge**: uma opinião desenhada sobre um fato recente. O que o leitor precisa saber para entendê-la é o **contexto**. Sem ele, a charge continua bonita e fica muda.',

    heading('Três parentes'),
    table(
      ['O desenho', 'O que é preciso saber'],
      ['**Charge**', 'O que aconteceu naqueles dias.'],
      [
        '**Cartum**',
        'Quase nada. Um náufrago ou uma sala de espera servem em qualquer país e em qualquer ano.',
      ],
      ['**Caricatura**', 'Quem é a pessoa. Um traço que já era dela cresce até virar opinião.'],
    ),
    'Às vezes, o que falta saber é outra imagem. O nariz de um homem que discursa vai crescendo de um quadrinho para o outro, e ninguém precisa escrever “mentira”: Pinóquio já escreveu. É a **intertextualidade visual**.',
    'O **meme** e o **GIF**, aquela imagem que se mexe por uns segundos e recomeça sozinha, também opinam. Como chegam às dúzias, vale perguntar a cada um: o que ele quer de mim? Que eu vote, compre, me assuste, passe adiante sem ler?',

    heading('Os envelopes trocados'),
    'Edmundo desenhava para os jornais de duas cidades vizinhas, que se detestavam com muita dedicação. Toda semana mandava a cada uma, a pedido, uma charge contra a outra. Um dia trocou os envelopes.',
    'As duas charges voltaram com bilhetes parecidos: “Grosseira, exagerada e sem nenhuma prova. Queremos uma como a da semana passada”.',
    'A da semana passada era a mesma. Só o nome da cidade era outro.',
    source('Caso inventado para este livro.'),
    'Aceitar depressa o que combina com o que já pensamos, e exigir prova do resto, chama-se **viés de confirmação**. Todo mundo tem, inclusive quem acabou de pensar num conhecido. Contra ele, troque os envelopes de propósito: se a piada batesse no meu lado, eu riria? E conferiria?',
    'O mesmo espelho ajuda a reconhecer a **sátira**. Ela mira em quem decide, e que pode responder. Quando a pedra cai em quem já estava no chão, o traço pode ser de mestre. A coragem é que era pequena.',
  ],

  activities: [
    choice('c17', {
      title: 'Troque os envelopes',
      instruction: 'Não há resposta certa. Escolha o que você faria e veja aonde isso leva.',
      items: [
        {
          text: 'Uma charge mostra a torcida rival chorando num balde. Você ri. No dia seguinte, sai a mesma, com a camisa do seu time.',
          options: ['Rio também', 'Acho de mau gosto', 'Pergunto quem desenhou'],
          why: [
            'A piada passou no teste do espelho. Ou você chora pouco.',
            'E ontem, estava de bom gosto? Talvez a piada seja ruim nos dois dias.',
            'Saber quem fala ajuda. Mas ontem você não perguntou.',
          ],
        },
        {
          text: 'Um meme diz que a cidade vizinha gastou uma fortuna num chafariz. Combina tanto com ela!',
          options: ['Mando para o grupo', 'Procuro a notícia', 'Rio e guardo para mim'],
          why: [
            '“Combina com ela” é o viés falando com a sua voz. Se for falso, o grupo vai lembrar quem mandou.',
            'Dois minutos de busca. Se houver chafariz, a piada fica ainda melhor.',
            'Ninguém se machuca. Só cuidado: daqui a um mês, você talvez se lembre do chafariz como fato.',
          ],
        },
        {
          text: 'Uma charge mostra doentes dormindo em pé na fila do posto. De quem ela ri?',
          options: ['Dos doentes', 'De quem organiza a fila', 'Preciso ver o resto do desenho'],
          why: [
            'Pode ser, se eles forem feios, bobos e o assunto acabar aí.',
            'Pode ser, se houver na parede um cartaz que prometa “atendimento em cinco minutos”.',
            'Um cartaz, um relógio ou uma porta fechada mudam o alvo. O detalhe do fundo costuma ser a opinião.',
          ],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Invente uma notícia de uma linha e descreva a charge que a comenta, sem palavras dentro do desenho.',
      hint: 'Notícia: “Cidade compra relógio de ouro para a torre”. Charge: a torre, o relógio brilhando, e embaixo uma fila de gente que olha as horas pela sombra de um poste. Mostre a sua primeiro sem a notícia e depois com ela. Em que momento a pessoa riu?',
    },
    {
      ask: 'Ache uma piada que envelheceu. O que o leitor de hoje deixou de saber?',
      hint: 'Um desenho antigo mostra um homem soprando um cartucho de videogame como quem apaga velas. Quem nunca soprou um fica olhando. Peça a alguém mais velho uma piada da época dele e anote tudo o que ele precisou explicar. Essa lista é o contexto.',
    },
  ],
});
