/*
 * Teaches English adjectives through a lost bag: a conversation at a station counter narrows sixty
 * bags to one, and the rules are then read off its lines. The reading moves from use to form:
 * adjective after the verb to be, adjective before the noun, no plural, then the usual order of
 * several adjectives. Everything is literal data passed to `topic`, with the helper calls
 * evaluated in place beforehand, so their position in the arrays sets where each piece stands. The
 * game, questions and quiz test those same rules, some through deliberate mistakes in English that
 * spelling correction must spare.
 */
import { callout, figure, heading, source, table, topic } from '#book/write.ts';
import { build, flash, words } from './pieces.ts';

/**
 * Two quiz passages are wrong on purpose. `a red small bag` is the one item with colour before
 * size, which makes the bag the answer; the other four keep the order opinion, size, age, colour,
 * origin, material. In the tourist's note the stray plurals are yellows, olds and sweets, giving
 * the answer three, while heavy and colorful are already right and dress ends in s by itself. The
 * figure's `alt` spells out the same six places, so image, alt text and quiz have to agree. The 7
 * in both ids, `words`, `flash` and `build` is repeated by hand.
 */
export default topic({
  id: 't7',
  title: 'Adjetivos',
  skills: ['EF08LI15'],
  reading: [
    callout(
      'LOST AND FOUND',
      '**What is it?** A bag.',
      '**Describe it, please.** It is a bag.',
      '**Describe it better, please.** It is my bag.',
    ),
    'A ficha estava dobrada no bolso de uma camisa azul, que tem *ASK ME* escrito nas costas: pergunte a mim. Quem a usava era Farah, do balcão de achados e perdidos de uma estação de trem em Singapura. No verso da ficha, ela anotou o resto da conversa.',

    heading('Sessenta bolsas'),
    callout(
      'Farah and Siti',
      '**Farah:** I have sixty bags here. Is it big?',
      '**Siti:** It is small. And it is old. And it is red.',
      '**Farah:** A small old red bag. I have four.',
      '**Siti:** It is [[wet|molhada]].',
      '**Farah:** It is raining. Everything is wet.',
      '**Siti:** It is [[heavy|pesada]]. My grandmother’s [[iron|ferro de passar]] is in it.',
      '**Farah:** Ah! The heavy bag! It is on my foot.',
    ),
    source('Ficha e conversa escritas para este livro.'),
    'Uma bolsa qualquer virou aquela bolsa. As palavras que fizeram o serviço, *small, old, red, wet, heavy*, são **adjetivos**: dizem como é uma coisa, uma pessoa, um dia.',

    heading('Dois lugares'),
    'Siti põe o adjetivo depois do **verbo to be**, como fazemos em português. *The bag is heavy*: a bolsa é pesada.',
    'Farah o põe **antes do substantivo**, e aí as duas línguas se separam. *The heavy bag*: a bolsa pesada. Quem lê em inglês espera até o fim para saber do que se trata. Até um substantivo pode ir para a frente e descrever o seguinte: *a cake box* é uma caixa, *a box cake*, um bolo de caixinha.',

    heading('Ele não tem plural'),
    'Em português e em espanhol, o adjetivo imita o substantivo em tudo. Em inglês ele não imita ninguém:',
    table(
      ['Português', 'Inglês'],
      ['um chapéu vermelho', '*a red hat*'],
      ['dois chapéus vermelhos', '*two red hats*'],
      ['duas bolsas vermelhas', '*two red bags*'],
    ),
    'O *-s* é do substantivo. *Red* continua *red*.',

    heading('A fila'),
    'Quando são vários, os adjetivos fazem fila. A mais comum é esta:',
    figure('07-fila.svg', {
      alt: 'Seis cartões numerados, presos em dois varais. 1, opinião: beautiful. 2, tamanho: small. 3, idade: old. 4, cor: red. 5, origem: Chinese. 6, material: leather. Embaixo deles, uma bolsa vermelha com a palavra bag.',
      caption: 'Da opinião até o material. A bolsa vem no fim.',
    }),
    'É um hábito, e não uma lei. Quem disser *a leather old bag* terá a bolsa de volta, e Farah vai apenas erguer uma sobrancelha. Ninguém usa os seis de uma vez: dois ou três já acham quase tudo.',

    heading('Duas descrições da mesma noite'),
    'Singapura tem quatro línguas oficiais (malaio, mandarim, tâmil e inglês) e festas de muitos povos. Siti estava voltando do *Deepavali*, a festa hindu das luzes.',
    callout(
      'A poster and a message',
      '**The poster:** Come to Deepavali! Colorful streets! Sweet food! Friendly people!',
      '**Siti:** The street is colorful, yes. It is [[crowded|lotada]] and loud, too. The food is cheap, and my hands are sweet. I am tired and very happy. Where is my bag?',
    ),
    source('Cartaz e mensagem escritos para este livro.'),
    'O cartaz não mente. Ele quer gente na rua, e escolhe os adjetivos que a levam até lá. Siti, com os pés doendo, escolhe outros. Toda descrição tem dono. Quando ler uma, procure também os adjetivos que ficaram em casa.',
    words(7),
  ],

  parts: [
    {
      title: '🎮 Jogos',
      reading: [
        flash(7),
        build(
          7,
          ['uma bolsa pesada', 'a heavy bag'],
          ['um guarda-chuva velho', 'an old umbrella'],
          ['a rua lotada', 'the crowded street'],
          ['os tambores barulhentos', 'the loud drums'],
        ),
      ],
    },
  ],

  questions: [
    {
      ask: 'Escolha um objeto que você esteja vendo. Descreva-o em inglês para Farah, que tem sessenta parecidos. Use quatro adjetivos.',
      hint: 'Comece pelo que ele tem de diferente, e não pelo que todos têm. Entre sessenta guarda-chuvas pretos, “black” não ajuda ninguém. “It is old, and it is only wet on the inside” já faz alguém se levantar.',
    },
    {
      ask: '“It is my bag.” A resposta é verdadeira e não serve para nada. Por quê?',
      hint: 'Alguém lhe pede o caminho para a sua casa, e você diz: “É o caminho que eu faço todo dia.” Nada disso é mentira. O que falta a quem escuta? Pense em quem já sabe e em quem precisa saber.',
    },
    {
      ask: 'Junte duas palavras inglesas, uma descrevendo a outra, e depois troque a ordem. O que cada par quer dizer? Faça isso com três pares.',
      hint: 'A última palavra diz o que a coisa é. Por isso “horse race” é uma corrida, e “race horse” é um cavalo. Tente com comidas, móveis e bichos. Se o par trocado não existir no mundo, melhor ainda: desenhe-o.',
    },
    {
      ask: 'Uma cadeira velha está à venda. Escreva dois anúncios em inglês: o de quem quer vendê-la e o de quem quer ficar com ela.',
      hint: 'Nenhum dos dois precisa mentir. Um violão pode ser “old, loud and beautiful” para o dono, e “old, loud and heavy” para quem divide o quarto com ele. Mude um adjetivo por vez e veja quando o comprador desiste.',
    },
    {
      ask: 'Das doze palavras deste tópico, quais um cartaz de festa jamais usaria? Dê o motivo de duas.',
      hint: 'Pense em quem paga o cartaz e no que ele espera de você. Um hotel à beira da estrada escreve “perto de tudo” e deixa de lado “barulhento”, embora as duas coisas venham da mesma janela.',
    },
    {
      ask: 'Seu vizinho escreveu “two reds hats”. Explique o que sobra ali sem usar a palavra “adjetivo”.',
      hint: 'Procure um caso do português em que só uma parte muda. Dizemos “guarda-chuvas”: o “guarda” fica quieto, e ninguém estranha. Uma boa explicação parte do que a pessoa já faz certo sem perceber.',
    },
    {
      ask: 'Por que será que, na fila, a opinião vem na frente e o material fica encostado no substantivo? Defenda uma ideia sua.',
      hint: 'Não há resposta oficial. Separe o que depende de quem olha do que ninguém discute: um chá é bom para uns, mas é de hortelã para todos. Depois veja que lado da fila fica mais perto da coisa.',
    },
    {
      ask: 'Siti abre a bolsa e encontra um peixe. Aquela não é a dela. Continue a conversa com quatro falas em inglês.',
      hint: 'Deixe os adjetivos trabalharem. Se alguém recebesse o bolo errado, seria assim: “This cake is green.” “Is your cake green?” “My cake is a small white cake.” “Then who has it?” Fala curta tem mais graça.',
    },
  ],

  quiz: {
    id: 't7-quiz-wrap',
    questions: [
      {
        text: [
          '**Farah:** Your bag is here. Is everything in it?',
          '**Siti:** My keys, yes. My lunch box, yes. But where is my other boat shoe?',
          '**Farah:** Your boat?',
          '**Siti:** It is brown and old, and it has a small gold key on it.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'Em inglês, quem descreve vai na frente. O que Siti ainda está procurando?',
        right: [
          'Um sapato',
          'Em “boat shoe”, a última palavra diz o que a coisa é. “Boat” só conta de que tipo.',
        ],
        wrong: [
          ['Um barco', 'Farah também parou na primeira palavra. Faltou ler a segunda.'],
          ['Uma chave', 'As chaves estão na bolsa. A dourada é só um enfeite.'],
          ['Uma caixa', 'A “lunch box”, a marmita, já apareceu.'],
          ['Uma bolsa', 'Essa Farah acabou de devolver.'],
        ],
      },
      {
        text: [
          '**Sign:** This is a quiet room.',
          '**Label:** Heavy box! Two people, please.',
          '**Poster:** One loud, colorful night.',
          '**Message:** I am at the old gate.',
          '**Ticket:** Seat 14. The floor is wet.',
          source('Textos de uma estação inventada para este livro.'),
        ],
        q: 'Em qual desses textos o adjetivo vem depois do verbo “to be”, sem substantivo atrás dele?',
        right: ['No bilhete do trem', '“The floor is wet”: o adjetivo fecha a frase.'],
        wrong: [
          ['Na placa da sala', 'Há um “is”, mas “quiet” está na frente de “room”.'],
          ['Na etiqueta da caixa', '“Heavy” vem antes de “box”, e nem há verbo.'],
          ['No cartaz da festa', 'Os dois adjetivos descrevem “night”, que vem logo depois.'],
          ['Na mensagem do celular', 'Depois de “am” vem um lugar. “Old” pertence a “gate”.'],
        ],
      },
      {
        text: [
          'I am at Deepavali with my brother. There are a thousand lights, and my eyes are tired. I can’t hear my own [[voice|voz]]. My brother is somewhere behind three hundred people. But look at my table: two plates of rice, a cake and a candle. And I still have money for the bus! I want to come back tomorrow.',
          source('Mensagem escrita para este livro.'),
        ],
        q: 'Que adjetivo resume o que faz Siti querer voltar à festa?',
        right: [
          'cheap',
          'Barata: a mesa está cheia, e ainda sobrou para o ônibus. É depois disso que ela fala em voltar.',
        ],
        wrong: [
          ['colorful', 'As mil luzes estão lá, e os olhos dela já se cansaram.'],
          ['crowded', 'Trezentas pessoas entre ela e o irmão não são um convite.'],
          ['loud', 'Ela não ouve a própria voz, e não diz que gosta disso.'],
          ['friendly', 'Há muita gente na rua, mas ninguém conversa com ela.'],
        ],
      },
      {
        text: [
          'Today we have five things on the table: a beautiful old drum, a big yellow umbrella, a small wooden box, a red small bag and an old Chinese [[fan|leque]]. Are they yours?',
          source('Aviso escrito para este livro.'),
        ],
        q: 'Uma das descrições foge à ordem mais comum dos adjetivos. De que objeto ela fala?',
        right: ['Da bolsa', 'O tamanho costuma vir antes da cor: “a small red bag”.'],
        wrong: [
          ['Do tambor', 'Opinião e depois idade: é a fila de sempre.'],
          ['Do guarda-chuva', 'Primeiro o tamanho, depois a cor.'],
          ['Da caixa', 'Tamanho na frente, material junto do substantivo.'],
          ['Do leque', 'A idade vem antes da origem.'],
        ],
      },
      {
        text: [
          'Hello! I can’t find my things: two yellows umbrellas, three heavy bags, my olds shoes, a colorful dress and four sweets cakes. The cakes are for my boss. Please help!',
          source('Bilhete de um turista, escrito para este livro.'),
        ],
        q: 'Farah quer corrigir o bilhete. Quantas letras “s” ela precisa apagar?',
        right: ['Três', 'As de “yellows”, “olds” e “sweets”: adjetivo não tem plural.'],
        wrong: [
          ['Nenhuma', 'Os substantivos estão certos. Alguns adjetivos é que os imitaram.'],
          ['Uma', 'Há mais de um adjetivo com um “s” emprestado.'],
          ['Duas', 'Falta uma. Olhe de novo antes de “umbrellas”, “shoes” e “cakes”.'],
          ['Quatro', 'O “s” de “dress” parece sobrar, mas faz parte da palavra.'],
        ],
      },
    ],
  },
});
