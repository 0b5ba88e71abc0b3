/*
 * Builds one Portuguese lesson on checking a claim before repeating it, as a single value handed
 * to topic. The reading opens with a story in which eleven voices trace back to one barber, draws
 * three questions from it and then moves on to lateral reading. Plain strings and helper results
 * share the reading array, and the prose leans on that order, since later passages refer back to
 * the barber and the blue tower. The true-or-false activity and the open questions then apply the
 * reading's terms to new cases, so a change to a definition in the reading has to be carried into
 * their explanations and hints.
 */
import { callout, figure, heading, steps, topic } from '#book/write.ts';
import { statements } from './pieces.ts';

/**
 * A row given to statements holds a claim, its verdict and an explanation that argues for that
 * verdict, so flipping a boolean means rewriting the text after it. The first row is false because
 * twenty people repeating something may be twenty echoes of one source, just as the story's eleven
 * people lead to one barber. The figure's alt text names the barber, so placing it before his line
 * would give the ending away. The hint about the well works through an old tree instead, with
 * three separate routes to an answer, and leaves the reader to find three for the well.
 */
export default topic({
  id: 't13',
  title: 'Conferir antes de dizer',
  skills: ['EF89LP12'],

  reading: [
    'Onze pessoas garantiram a Irani que a torre da igreja seria pintada de azul. Ela anotou o número, sublinhou e foi correndo ao ônibus do jornal. Seria a estrela do debate sobre as cores do bairro.',
    '— Onze! — disse Açucena. — E quem contou às onze?',
    'Irani voltou à rua. A costureira soube pelo carteiro. O carteiro, pelo açougueiro. O açougueiro, pela própria costureira, que tinha esquecido. Cada fio levava a outro, e todos acabavam numa cadeira que gira.',
    '— Eu disse que azul *ficaria engraçado* — explicou o barbeiro.',
    figure('13-onze-fios.svg', {
      alt: 'À esquerda, onze pessoas falam ao mesmo tempo. De cada uma sai um fio, e os onze chegam ao mesmo balão, com uma torre de igreja azul. Quem diz aquilo é um barbeiro com a tesoura na mão.',
      caption: 'Onze vozes. Quantas fontes?',
    }),

    heading('Três perguntas'),
    steps(
      '**Quem diz?** É a **autoria**: um nome, uma função, uma data. “Dizem” não tem endereço.',
      '**Como sabe?** Viu, mediu, estava lá? Ou ouviu de alguém?',
      '**Quem mais diz?** Procure uma **fonte independente**, que chegou à informação por um caminho próprio. Duas pessoas que ouviram o barbeiro continuam sendo um barbeiro.',
    ),

    heading('Saia da página'),
    'Quando uma informação parece estranha, a gente a relê. Ela fica igualzinha. Quem confere faz outra coisa: sai dali e pergunta por fora o que se sabe de quem a escreveu. Isso se chama **leitura lateral**.',
    'Com internet, abrem-se outras páginas. Sem internet, procura-se um segundo livro, uma segunda pessoa ou, melhor ainda, quem estava presente. Irani falou com o padre, que tinha escolhido a tinta. Depois falou com o pintor, que já tinha aberto a lata. Os dois nem se conheciam bem, e disseram a mesma coisa: branco.',
    callout(
      'E se não der tempo?',
      'No debate, diga o que sabe e até onde sabe: “Ouvi isto e ainda não conferi.” Ninguém perde um debate por causa dessa frase. Pela outra, a da torre azul, já se perdeu.',
    ),
  ],

  activities: [
    statements(
      't13-vf',
      [
        'Uma informação que vinte pessoas repetem tem vinte fontes.',
        false,
        'Pode ter uma só, com vinte ecos. Conte os caminhos, e não as bocas.',
      ],
      [
        'Quem estava presente pode ser uma boa fonte, mesmo sem ser especialista.',
        true,
        'Para saber se o barco balançou, pergunte a quem estava nele. Para saber por quê, chame quem constrói barcos.',
      ],
      [
        'Ler o mesmo cartaz três vezes é fazer leitura lateral.',
        false,
        'O cartaz não vai se entregar sozinho. É preciso sair dele e perguntar em outro lugar.',
      ],
      [
        'Dois livros podem não ser fontes independentes um do outro.',
        true,
        'Acontece quando o segundo copiou do primeiro. Às vezes ele até conta isso, no fim, em letra pequena.',
      ],
      [
        'Sem internet também se confere uma informação.',
        true,
        'Foi assim durante muito tempo: com perna, pergunta e paciência.',
      ],
      [
        'Uma informação sem nome de autor pode ser verdadeira.',
        true,
        'Pode. O que falta é um modo de saber, e por isso ela ainda não serve para convencer ninguém.',
      ],
    ),
  ],

  questions: [
    {
      ask: 'Siga o caminho de uma notícia do seu bairro até a primeira pessoa que a contou.',
      hint: 'Escolha algo leve: um bicho que fugiu, uma loja que vai abrir, um jogo que mudou de dia. Pergunte a quem lhe contou: “E você, soube por quem?” Vá anotando os nomes como contas de um colar. Onde o fio parou? A primeira pessoa viu, ou também ouviu?',
    },
    {
      ask: 'Como você conferiria, sem internet, se um poço do bairro já secou alguma vez?',
      hint: 'Separe quem pode ter visto de quem pode ter ouvido contar. Se a dúvida fosse sobre uma árvore centenária, serviriam uma fotografia antiga, a pessoa mais velha da rua e um livro da prefeitura. Os três chegaram à resposta por caminhos diferentes. Procure três caminhos para o poço.',
    },
  ],
});
