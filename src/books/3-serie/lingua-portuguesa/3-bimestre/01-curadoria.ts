/*
 * Builds a lesson on curating: picking a few things out of many, for someone, and putting a name
 * to the choice. The helper calls inside the object run first, as arguments, so topic receives a
 * reading array that mixes plain strings with the values heading, figure, steps and callout
 * returned. That array is read as one argument, from a box of films, to the rule behind a choice,
 * to the same habit applied to research, to lists nobody signed. The questions then send the
 * reader back to those ideas with examples of their own. Nothing is read from outside, so the
 * content is settled when the module loads.
 */
import { callout, figure, heading, steps, topic } from '#book/write.ts';

/**
 * Several strings depend on each other. Thirty-one films with twenty-six left over means the three
 * requests rule out five, so changing one number changes the sum. The figure must stay between its
 * heading and the paragraph defining the criterion, because that paragraph explains the same
 * running boy under two titles: in the rain poster he goes home, in the escape one he does not
 * return. Inside steps the order is the method itself: purpose, scope, search, cut, comment, with
 * twenty texts reduced to four. The closing anecdote about the signature needs the club already
 * introduced by the opening scene.
 */
export default topic({
  id: 't1',
  title: 'Curadoria: escolher e assinar',
  skills: ['EM13LP11'],

  reading: [
    'A caixa tem trinta e um filmes. Veio de uma locadora que fechou, e as capas ainda trazem o preço do aluguel. A sexta-feira livre do mês é uma só.',
    'Tancredo quer o mais novo. Nilo quer qualquer um que acabe em cento e cinquenta minutos, porque às dez o lençol vai embora. Dona Porfíria aceita tudo, desde que o cachorro não morra. São três pedidos justos, e com eles ainda sobram vinte e seis filmes.',
    'Aldenira espalhou as capas no chão e perguntou outra coisa: para quem é essa noite, e o que a gente quer que aconteça nela?',

    heading('O menino que corre'),
    figure('01-cartazes.svg', {
      alt: 'Dois cartazes pregados numa porta. O primeiro tem o título CHUVA e três quadros: um guarda-chuva, um menino correndo e uma nuvem. O segundo tem o título FUGA e três quadros: uma gaiola aberta, o mesmo menino correndo e uma mala.',
      caption: 'O menino é o mesmo. Para onde ele corre em cada cartaz?',
    }),
    'O **critério** é a régua da escolha. Numa noite de filmes de chuva, o menino volta para casa. Numa noite de filmes de fuga, ele não volta mais. Ninguém mexeu no filme dele.',
    'Escolher entre muita coisa, para alguém e com um fim, é fazer **curadoria**. Quando o que se escolhe são textos, dados e vídeos, ela se chama **curadoria de informação**.',

    heading('Da caixa para a pesquisa'),
    'Graça, em Goiânia, precisava contar à turma por que os cinemas de rua fecharam.',
    steps(
      '**Fim.** Uma conversa de dez minutos com quem nunca viu um cinema de rua.',
      '**Recorte.** “Cinema” não cabe em dez minutos. “Os cinemas do centro, de 1980 a 2000” cabe.',
      '**Busca.** Ela juntou vinte textos e conferiu quem os escreveu, quando e com que fontes.',
      '**Corte.** Ficaram quatro. Cada um dizia algo que os outros não sabiam.',
      '**Comentário.** Sob cada texto, uma linha: “está aqui por causa disto”.',
    ),

    heading('Quem escolheu isto para você?'),
    'A mesma palavra, escrita no mesmo buscador por duas pessoas, pode trazer listas diferentes. A **busca personalizada** leva em conta o lugar, a língua e aquilo que cada uma costuma abrir. Já o **agregador** recolhe manchetes de muitos endereços e as empilha numa página. São ajudas enormes. Mas a quem se pergunta por que tal texto ficou de fora?',
    'O cineclube acabou escolhendo quatro filmes em que alguém espera uma carta. A ficha na porta dizia o motivo e trazia o nome de Aldenira. Seu Bonifácio leu tudo e quis saber onde se reclamava. Ela apontou para a assinatura.',
    callout(
      'Experimente',
      'Pegue cinco objetos da sua mochila e deixe só três. Diga qual foi a regra. Troque a regra: quais voltam?',
    ),
  ],

  questions: [
    {
      ask: 'Escolha quatro músicas, filmes ou livros para uma pessoa que você conhece bem. Que critério os une, e o que ele deixou de fora?',
      hint: 'Comece pela pessoa, e não pela lista. Para um tio pescador, alguém poderia juntar “histórias em que quase ninguém fala”. O que a sua pessoa faz quando está contente? Procure a palavra que serve aos quatro.',
    },
    {
      ask: 'Uma lista automática e uma lista feita por alguém podem ter exatamente os mesmos itens. O que ainda as diferencia?',
      hint: 'Imagine duas caixas de ferramentas iguais: uma veio da loja, a outra foi arrumada pela sua avó. A qual delas você poderia perguntar por que o martelo está ali?',
    },
    {
      ask: 'Procure uma escolha que ninguém assinou: um mural, uma vitrine, uma parede de fotografias. Que critério parece haver por trás dela?',
      hint: 'Numa estante, veja o que está na altura dos olhos e o que foi parar no alto. Depois pergunte o que poderia estar ali e não está. A falta costuma falar mais do que a sobra.',
    },
  ],
});
