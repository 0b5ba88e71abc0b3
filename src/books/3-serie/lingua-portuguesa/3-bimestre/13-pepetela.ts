/*
 * Produces a lesson on shifting narrators and polyphony, built around Pepetela's *Mayombe*. War
 * names come first because the novel's characters are known by them, and the picture of one
 * commander imagined in three ways prepares the idea before the terms foco narrativo and polifonia
 * are introduced. An invented episode on a staircase then lets the reader feel the effect
 * directly, with three testimonies about the same stop. Two other books close the reading by
 * contrasting a single outside narrator with a child who tells the story himself.
 */
import { callout, figure, heading, source, topic } from '#book/write.ts';

/**
 * The three testimonies must keep their order, since each one overturns the one before. Kiala says
 * his legs gave out and nobody helped; Nzinga says she did come down and found him laughing over
 * peanuts; the neighbour reveals that he has been stopping there on Fridays since a death in May.
 * The paragraph after them traces that same path, from tired to lazy to something else. The
 * seventh floor ties the pieces together: it is in the heading, in the introduction, in Kiala's
 * words and in the neighbour's flat, 7B. The first question reuses the pattern, with the late
 * arrival holding the most important piece.
 */
export default topic({
  id: 't13',
  title: 'A guerra tem muitos narradores',
  skills: ['EM13LP52'],

  reading: [
    'Na guerrilha, convinha ter um nome que o inimigo não conhecesse. O angolano Artur Pestana traduziu o sobrenome para o umbundo, e ficou Pepetela, que quer dizer pestana. Com esse nome combateu o exército português. Com ele assina os seus livros.',
    'Em *Mayombe*, escrito no meio da guerra, em 1970 e 1971, e publicado em 1980, quase todos se chamam assim. Sem Medo comanda. Mundo Novo tem certezas. Teoria é professor. Estão na floresta que dá título ao romance, e cada um trouxe a sua guerra.',
    figure('13-comandante.svg', {
      alt: 'Três pessoas, cada uma com um balão de pensamento. Nos três balões está o mesmo homem de boina, entre árvores. No primeiro ele é mais alto do que a floresta. No segundo é minúsculo. No terceiro está de costas.',
      caption: 'Um comandante, três guerrilheiros. Com qual dos retratos você ficaria?',
    }),

    heading('Eu, o narrador'),
    'Um narrador de fora conduz a história. De vez em quando, um guerrilheiro lhe toma a palavra, diz quem é e conta. O **foco narrativo**, que é o ponto de onde se vê e se fala, mudou de dono. Teoria, filho de português e de africana, confessa o que esconde dos companheiros: num mundo de sim ou não, ele se sente um talvez.',
    'Há quem julgue o companheiro pelo povo em que ele nasceu, e o livro chama isso de **tribalismo**. Lutam juntos por uma **nação** que ainda não existe, e já discordam dela. Quando vozes assim dividem um livro, e nenhuma fica com toda a razão, há **polifonia**.',

    heading('O sétimo andar'),
    'O cineclube de Weza, em Luanda, fica no terraço de um prédio de doze andares sem elevador. Numa sexta, o projetor parou no sétimo.',
    callout(
      'Kiala',
      'Subi com aquilo nas costas. No sétimo, as pernas acabaram. Ninguém desceu para me ajudar.',
    ),
    callout('Nzinga', 'Desci, sim. Ele estava sentado numa sala alheia, a comer amendoim e a rir.'),
    callout(
      'Kota Mbala, do 7B',
      'Minha mulher morreu em maio. Desde então o rapaz para aqui às sextas. Diz que é por causa das pernas.',
    ),
    source('Depoimentos escritos para este livro.'),
    'O rapaz cansado virou preguiçoso, e o preguiçoso virou outra coisa. Um novo narrador não acrescenta apenas um pedaço à verdade. Ele mexe nos pedaços que já tínhamos.',

    heading('A mesma guerra, para outro leitor'),
    'Em *As aventuras de Ngunga* (1973), Pepetela escolheu um narrador só, frases curtas e um menino órfão que anda pela guerra à procura de um lugar. O livro ajudava a ensinar a ler. Já em *Bom dia, camaradas* (2001), de Ondjaki, é o menino quem conta, e a Luanda dos anos 1980 cabe numa sala de aula.',
  ],

  questions: [
    {
      ask: 'Conte uma pequena briga em três vozes: quem a começou, quem a viu e quem chegou tarde.',
      hint: 'Numa partida de dominó, uma dupla culpou a mesa, a outra culpou a sorte, e o dono do bar ouviu as pedras caírem. Dê a cada voz uma informação que falta às demais. A de quem chegou tarde pode ser a mais importante.',
    },
    {
      ask: 'Sem Medo, Mundo Novo, Teoria: o que um nome de guerra diz de quem o escolheu, ou de quem o deu?',
      hint: 'Um time de várzea chamava o goleiro de Muralha. Antes ou depois do primeiro frango? Veja se o nome conta o que a pessoa é, o que ela queria ser ou o que os outros esperam dela.',
    },
    {
      ask: 'Se nenhum narrador tem toda a razão, o leitor fica sem verdade nenhuma?',
      hint: 'Três pessoas descrevem um morro, cada uma do seu lado, e discordam sobre a sombra. Existe algo em que as três concordam? Comece separando o que ninguém discute, e veja o tamanho do que sobrou.',
    },
  ],
});
