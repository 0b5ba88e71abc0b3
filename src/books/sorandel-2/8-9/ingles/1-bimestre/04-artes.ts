/*
 * Builds one lesson about arts tied to English, written in Portuguese with short English passages,
 * as a single object literal handed to topic(), whose result is the default export. There is no
 * logic beyond that call: the helpers run while the literal is evaluated, in the order they are
 * written. An invented diary of four rainy-to-sunny days opens the reading, and each later heading
 * explains the day of the same date. The board, the open questions and the quiz then lean on facts
 * given in that reading, so a changed name, date or claim there has to be followed through the
 * rest of the object.
 */
import { callout, heading, source, topic } from '#book/write.ts';
import { board, flash, words } from './pieces.ts';

/**
 * The 4 given to words, flash and board matches the 4 in both ids, so a copied or renumbered topic
 * needs all of them changed together. In [[broken|quebrado]] the English word precedes the bar and
 * the Portuguese gloss follows. Each quiz answer is a pair, answer then explanation, with one
 * right pair and four wrong ones. One q is an unfinished sentence, so its answers start in
 * lowercase to complete it. The Hamlet item rests on the seventy-year rule: 1616 plus 70 gives
 * 1686, so the play is free, while the 2015 translation has a living translator and still needs
 * permission.
 */
export default topic({
  id: 't4',
  title: 'Artes em inglês',
  skills: ['EF08LI18'],
  reading: [
    callout(
      'THE WET SOCKS · WORLD TOUR',
      'March 2: Bridgetown',
      'March 3: Bridgetown',
      'March 4: Bridgetown',
      'March 5: Bridgetown. Sorry.',
    ),
    'Assim são as costas da camiseta preta. Bridgetown é a capital de Barbados, uma ilha do Caribe, e a volta ao mundo das Meias Molhadas não passou dela. Kwabena, que toca o tambor, fez um diário.',
    callout(
      'Kwabena’s diary',
      '**March 2.** Rain. The boat is [[broken|quebrado]]. We play in a school. A boy from New York dances on his head. The [[floor|chão]] is clean now.',
      '**March 3.** Rain. A man from Jamaica asks for my [[drum|tambor]]. He waits, waits, and [[hits|bate]] it [[late|atrasado]]. Everybody moves.',
      '**March 4.** Rain, and no lights. A teacher reads us a play. Everybody [[dies|morre]]. We want more.',
      '**March 5.** Sun! On the wall there is a big golden [[cloth|pano]]. I touch it. It is not cloth.',
    ),
    source('Turnê e diário inventados para este livro.'),
    'Sem sair do lugar, a banda deu uma volta pelas artes que usam o inglês. Nenhuma das quatro noites teve só um dono.',

    heading('2 de março: de cabeça para baixo'),
    'O menino dança *breaking*. Ele faz parte do **hip-hop**, que reúne quem toca os discos (DJ), quem rima (MC), quem dança e quem pinta muros. O hip-hop nasceu no Bronx, em Nova York, entre jovens negros, porto-riquenhos e caribenhos. Seu aniversário é uma data combinada: 11 de agosto de 1973, dia da festa em que o DJ Kool Herc animou os vizinhos. Ele tinha vindo da Jamaica.',
    'Não era a primeira mistura daquelas calçadas. O *tap*, o nosso sapateado, já juntava passos africanos e irlandeses.',

    heading('3 de março: a batida que espera'),
    'A música do homem da Jamaica é o **reggae**, dos anos 1960. O acento cai onde outros ritmos descansam. Com Bob Marley ele deu a volta ao mundo, falando de injustiça sem perder o balanço. Em 2018, a Unesco o pôs na lista do **patrimônio cultural imaterial**. Imaterial é o que não cabe numa vitrine: um saber que só existe enquanto alguém o pratica e o ensina.',

    heading('4 de março: o príncipe no escuro'),
    'A peça era *Hamlet*, que William Shakespeare escreveu por volta de 1600 para o **Globe**, um teatro de Londres em que boa parte da plateia ficava de pé. Ele morreu em 1616, e sua obra está em **domínio público**: qualquer pessoa pode encenar, traduzir ou mudar o fim, sem pedir nem pagar. No Brasil, isso acontece setenta anos depois da morte do autor. Uma tradução recente é outra obra, e seu tradutor também é autor.',

    heading('5 de março: o pano que não é pano'),
    'Quem fez o painel da escola conhecia **El Anatsui**, de Gana. Ele prende com arame milhares de tampas e lacres de garrafa, até que o metal caia em dobras, feito um manto. De longe, ouro. De perto, lixo. De mais perto ainda, a história das bebidas que os europeus trocavam por gente.',
    '**Yinka Shonibare**, artista britânico de família nigeriana, faz a pergunta com tecido de verdade. Veste bonecos sem cabeça como nobres de outro século, mas com estampas que todos chamam de africanas. Esses panos foram criados por holandeses, que imitavam os da Indonésia, e só depois a África os tornou seus. De quem é uma estampa?',
    'Maiquel perguntou o mesmo da camiseta preta. Dona Marinete respondeu o preço.',
    words(4),
  ],

  parts: [
    {
      title: '🎮 Jogos',
      reading: [
        flash(4),
        board(
          4,
          { title: '🎭 Cada nome na sua arte', of: 'nomes', what: 'as áreas' },
          {
            Música: ['Bob Marley', 'DJ Kool Herc'],
            Dança: ['breaking', 'tap'],
            Teatro: ['Hamlet', 'Globe'],
            'Artes visuais': ['El Anatsui', 'Yinka Shonibare'],
            Cinema: ['Hollywood', 'Oscar'],
          },
        ),
      ],
    },
  ],

  questions: [
    {
      ask: 'Qual das quatro noites você gostaria de ter visto? Conte-a em três frases, como se tivesse estado lá. Uma delas em inglês.',
      hint: 'O diário usa frases minúsculas no presente: “Rain. The boat is broken.” Se fosse uma noite de circo, daria: “The lion is tired. We dance for him.” Escolha um detalhe que só quem esteve lá notaria e escreva-o primeiro.',
    },
    {
      ask: 'Kool Herc vinha da Jamaica, e o sapateado junta a Irlanda e a África. Que mistura há num ritmo que se dança no Acre?',
      hint: 'Escolha um ritmo e faça três perguntas: de onde vêm os instrumentos, de onde vem o passo, em que língua se canta? No carimbó, por exemplo, o tambor e o chocalho contam histórias diferentes. Onde não souber, escreva a quem perguntaria.',
    },
    {
      ask: 'Um saber imaterial some quando ninguém o pratica. Escolha um que exista perto de você e planeje a primeira aula.',
      hint: 'Vale um jeito de remar, de trançar, de contar história. Quem fosse ensinar a assobiar não começaria pela teoria: molharia os lábios. Qual é o primeiro gesto do seu saber? O que o aluno faria errado, e como você o ajudaria?',
    },
    {
      ask: 'Hamlet está em domínio público, e você pode mudar o fim. No original, quase todos morrem. Escreva o seu final em cinco linhas.',
      hint: 'Mudar o fim pede uma causa nova antes dele. Em Romeu e Julieta, bastaria uma carta chegar na hora. Pense numa pessoa que poderia entrar pela porta do castelo, ou numa frase que alguém poderia ter dito mais cedo.',
    },
    {
      ask: 'Desenhe ou descreva uma obra que pareça uma coisa de longe e outra de perto, feita só do que iria para o lixo.',
      hint: 'Comece pelo fim: o que se vê da porta? Depois, o que se vê a um palmo? Um jardim de longe pode ser, de perto, um mar de embalagens de sementes. A obra fica mais forte quando as duas respostas têm algo a dizer uma à outra.',
    },
    {
      ask: 'As estampas de Shonibare passaram pela Indonésia, pela Holanda e pela África. De quem elas são? Defenda uma resposta.',
      hint: 'Teste o seu argumento com outra viagem: o café nasceu na África, e muita gente o chama de brasileiro. Ser de alguém é ter inventado, ter vendido ou ter usado por gerações? Escolha um critério e veja se ele funciona nos dois casos.',
    },
    {
      ask: 'Crie o nome de uma banda em inglês com um adjetivo e um objeto, e as datas de uma turnê que deu errado.',
      hint: 'Meias Molhadas é Wet Socks: em inglês, a qualidade vem antes. Poderia ser Tired Chairs ou Sweet Hammers. Nas datas, uma palavra já conta a desgraça: “June 3: Manaus. Wrong Manaus.” Três linhas bastam.',
    },
    {
      ask: 'O DJ toca discos que outros gravaram. Ele é um criador? Responda com um exemplo que não seja de música.',
      hint: 'Quem costura uma colcha de retalhos não teceu nenhum dos panos. Quem monta uma antologia não escreveu os poemas. O que cada um acrescentou? Se você consegue dizer o que sumiria sem essa pessoa, já tem meio argumento.',
    },
  ],

  quiz: {
    id: 't4-quiz-wrap',
    questions: [
      {
        text: [
          'New York, August 1973. Cindy needs money for school [[clothes|roupas]], so she gives a party. Her brother plays the [[records|discos]]. People sit and wait for one short part: no voice, only [[drums|tambores]]. Then they jump! But it is over in ten seconds. So he plays it on one record, then on a second copy, then on the first again. Now it is three minutes long.',
          source('Cena escrita para este livro, a partir do que se conta da festa.'),
        ],
        q: 'Com esse truque começou o hip-hop. Para que o irmão de Cindy usa dois discos iguais?',
        right: [
          'Para esticar a parte que se dança',
          'Dez segundos de tambor viram três minutos, e ninguém mais precisa esperar.',
        ],
        wrong: [
          ['Para a música soar mais alta', 'Os discos tocam um de cada vez. O volume não muda.'],
          ['Para juntar mais dinheiro', 'É o motivo da festa, e não o dos dois discos.'],
          ['Para esconder a falta de cantor', 'O pedaço sem voz é justamente o preferido.'],
          ['Para poder trocar de ritmo', 'Ele faz o contrário: volta sempre ao mesmo trecho.'],
        ],
      },
      {
        text: [
          'Welcome to our small reggae museum! In Room 1 you can see my grandfather’s guitar. His first record is in Room 2, next to his red hat. Room 3 is his old [[studio|estúdio]]. Please don’t touch. Room 4 is [[noisy|barulhenta]]. My mother sits there on Fridays, and the children from our street learn to wait for the [[beat|batida]].',
          source('Folheto de um museu inventado para este livro.'),
        ],
        q: 'O reggae é patrimônio imaterial. O que, nesse museu, é patrimônio desse tipo?',
        right: [
          'A aula de sexta-feira',
          'É um saber passado de uma pessoa a outra. Sem a aula, a sala 4 fica vazia.',
        ],
        wrong: [
          ['A guitarra do avô', 'É um objeto querido, e pode ser guardado numa vitrine.'],
          [
            'O primeiro disco',
            'A música gravada está nele, mas disco é coisa que se toca com a mão.',
          ],
          ['O chapéu vermelho', 'Lembra quem o usou. Continua sendo um objeto.'],
          ['O estúdio antigo', 'Lugares e prédios formam o patrimônio material.'],
        ],
      },
      {
        text: [
          'Our street has a new sound. Mrs. Lopez’s radio is broken, so her son brings the drums from Puerto Rico. My father has forty [[records|discos]] from Jamaica. Two sisters write [[rhymes|rimas]] in English about the bus. The music teacher lives at number 9, and she [[closes|fecha]] her window. “Who made this song?” asks a man with a camera. We all look at each other.',
          source('Relato inventado para este livro.'),
        ],
        q: 'Como o hip-hop e o reggae, a música dessa rua nasceu',
        right: [
          'de heranças que se juntaram',
          'Porto Rico, Jamaica e as rimas em inglês moram na mesma calçada. Por isso ninguém sabe responder ao homem.',
        ],
        wrong: [
          [
            'de um aparelho que quebrou',
            'O rádio mudo abriu espaço. O que o encheu veio das pessoas.',
          ],
          ['de uma aula que deu certo', 'A professora fecha a janela.'],
          [
            'de uma briga entre vizinhos',
            'Há uma vizinha incomodada, mas a música já estava tocando.',
          ],
          ['de um pedido da imprensa', 'O homem da câmera chega quando tudo já existe.'],
        ],
      },
      {
        text: [
          'Our group [[performs|apresenta]] *Hamlet* in the square on Sunday. Orla has the old English [[lines|falas]] in a book from 1890. They are too difficult, so we speak Portuguese: the translation is from 2015, and the translator lives in Recife. Declan is our [[painter|pintor]]. His [[castle|castelo]] is beautiful, but it has no door.',
          source('Texto escrito para este livro.'),
        ],
        q: 'Shakespeare está em domínio público. Para usar o quê o grupo ainda precisa de autorização?',
        right: [
          'O texto em português',
          'A tradução é recente, e quem a fez também é autor. Basta escrever a Recife.',
        ],
        wrong: [
          ['A história do príncipe', 'É de Shakespeare, morto há mais de quatro séculos.'],
          ['O título da peça', 'Vai junto com a peça, que é de todos.'],
          ['As falas em inglês', 'São difíceis, e livres.'],
          ['O castelo pintado', 'Quem o pintou foi Declan, que é do grupo.'],
        ],
      },
      {
        text: [
          'Our class has a new [[curtain|cortina]] for the stage. From the last [[row|fileira]], it is red and silver, and it looks very [[expensive|cara]]. From the first row, you can read it: COFFEE, COFFEE, MILK, COFFEE. We washed two thousand [[packets|pacotes]]. The school play is about a queen, and she loves it.',
          source('Texto escrito para este livro.'),
        ],
        q: 'O que aproxima essa cortina das obras de El Anatsui, e não das de Yinka Shonibare?',
        right: [
          'O material jogado fora',
          'Pacotes vazios fazem aqui o serviço das tampas de garrafa.',
        ],
        wrong: [
          ['A estampa de outro país', 'Essa é a pergunta de Shonibare, e ele a faz com tecido.'],
          ['A figura da nobreza', 'A rainha é da peça. Quem veste nobres é Shonibare.'],
          [
            'As palavras à vista',
            'Dá para ler os pacotes, mas não é por frases que Anatsui é conhecido.',
          ],
          ['O uso no teatro', 'A cortina vai para o palco. As obras dele vão para a parede.'],
        ],
      },
    ],
  },
});
