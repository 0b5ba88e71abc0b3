/*
 * Builds the first English topic, on English as a shared language, and exports it as the result of
 * one `topic(...)` call. The argument is plain data: prose strings sit in the same array as the
 * blocks returned by `callout`, `source`, `figure`, `table` and the helpers from `pieces.ts`, so
 * array order is the order of the lesson. Control runs once, when the module loads, and no state
 * is kept here. The reading comes first because the games, open questions and quiz lean on its
 * dialogue, vocabulary and ranking table. Passing 1 to `words`, `flash` and `build` matches the
 * `t1` id.
 */
import { callout, figure, heading, source, table, topic } from '#book/write.ts';
import { build, flash, words } from './pieces.ts';

/**
 * Each quiz item keeps one `right` pair and four `wrong` pairs, all as [answer, explanation], so
 * the correct choice is marked by its field and not by position. Explanations rely on facts
 * elsewhere: the second item repeats the table, where native speakers give mandarim, espanhol,
 * inglês and all speakers give inglês, mandarim, híndi. Reordering a row would therefore falsify
 * the answer “Mandarim” and the notes on Espanhol and Híndi. In `build`, each pair puts the
 * Portuguese sentence before the English one. The open question about covering words needs the
 * `[[word|gloss]]` marks to stay in the kitchen dialogue.
 */
export default topic({
  id: 't1',
  title: 'O inglês no mundo',
  skills: ['EF09LI19'],
  reading: [
    'A camiseta de seu Lucivaldo atravessa o rio Acre trinta vezes por dia, com ele dentro. Há onze anos ela diz *THE BEST GRANDMA IN THE WORLD*, em letras que já foram cor-de-rosa. Quem sabe ler aquilo olha para a água. Ninguém tem coragem de contar ao barqueiro.',
    'No varal do bazar a história se repete. Ravena e Maiquel começaram por um boné de cozinheiro: quatro colheres na frente e, atrás, *FOUR COOKS, ONE SOUP*. Dentro da aba, dobrado em oito, havia um papel.',

    heading('Quatro cozinheiros, uma sopa'),
    callout(
      'Kitchen, 6 p.m.',
      '**Mustafa:** The soup is ready. Who has the [[salt|sal]]?',
      '**Linh:** Me. But I have a question. Is this salt, or is this [[sugar|açúcar]]?',
      '**Amadou:** In my country, we ask the [[tongue|língua, a da boca]].',
      '**Mustafa:** Good idea. Mmm… Sugar.',
      '**Yusuf:** No problem! Now it is a [[dessert|sobremesa]].',
    ),
    source('Diálogo escrito para este livro.'),
    'O navio passava perto de Durban, na África do Sul. Mustafa é turco, Linh é vietnamita, Amadou vem do Senegal, e Yusuf, do Egito. Na casa de nenhum deles se fala inglês. Ele é a ponte: cada um anda só até o meio. Uma língua que une quem tem línguas diferentes se chama **língua franca** (*lingua franca*).',
    figure('01-sopa.svg', {
      alt: 'Uma panela com a palavra soup. Em volta dela, quatro balões de fala: çorba, em turco; canh, em vietnamita; soupe, em francês; shorba, em árabe.',
      caption: 'Quatro nomes em volta, um no meio da mesa.',
    }),
    'O inglês não foi a primeira. O latim fez esse serviço na Europa, e o suaíli ainda o faz no leste da África. Nos rios da Amazônia, por muito tempo, quem vinha de povos diferentes se entendia em língua geral, de origem tupi. Dela vem o nheengatu, vivo até hoje no alto rio Negro.',

    heading('Quanta gente fala?'),
    'Depende de quem entra na conta. **Falante nativo** é quem aprendeu a língua em casa, desde bebê.',
    table(
      ['Lugar', 'Só os nativos', 'Todos'],
      ['1º', 'mandarim', '**inglês**'],
      ['2º', 'espanhol', 'mandarim'],
      ['3º', '**inglês**', 'híndi'],
    ),
    source('Ordem conforme as estimativas do catálogo Ethnologue, 2024.'),
    'O inglês sobe porque muita gente o aprendeu depois, como Linh e Mustafa: são cerca de três em cada quatro falantes. Entre eles, ter **sotaque** (*accent*) é o normal. O que atrapalha é não se fazer entender, e contra isso a cozinha tinha regras:',
    callout(
      'Kitchen rules',
      '1. Speak [[slowly|devagar]].',
      '2. Ask again. And again.',
      '3. [[Point|Aponte]], [[draw|desenhe]], [[laugh|ria]].',
      '4. A mistake is not a problem. Sugar in the soup is a problem.',
    ),

    heading('O inglês que já mora aqui'),
    'Maiquel jurou que não sabia uma palavra. Ravena apontou para a roupa dele: *short*. Para o fone: *playlist*. São **empréstimos**, palavras que uma língua toma de outra e nem sempre devolve iguais. Nosso *outdoor* é um cartaz enorme; em inglês, quer dizer ao ar livre. Nosso *shopping* é um prédio; o deles é o ato de fazer compras.',
    'E o inglês não encontrou a casa vazia. No Acre se fala português, e também hãtxa kuĩ, ashaninka, manchineri e outras línguas mais antigas do que a cidade. No Brasil, as indígenas passam de duzentas. Uma língua nova entra sem que outra precise sair. Quando uma sai, é porque alguém parou de lhe dar lugar: na escola, no posto, no trabalho.',
    words(1),
  ],

  parts: [
    {
      title: '🎮 Jogos',
      reading: [
        flash(1),
        build(
          1,
          [
            'Eu aprendo uma nova palavra inglesa todo dia.',
            'I learn one new English word every day.',
          ],
          [
            'Eu entendo espanhol e também falo um pouco de inglês.',
            'I understand Spanish, and I speak a little English, too.',
          ],
          ['O mundo tem muitos sotaques.', 'The world has many accents.'],
          [
            'Ela entende a pergunta, mas não sabe a palavra certa.',
            'She understands the question, but she doesn’t know the right word.',
          ],
        ),
      ],
    },
  ],

  questions: [
    {
      ask: 'Quatro pessoas, quatro línguas em casa, uma cozinha. Por que nenhuma delas precisou aprender a língua das outras três?',
      hint: 'Imagine uma feira em que cada banca só aceita a sua própria moeda. Quantas moedas você teria de levar no bolso? E se todas as bancas aceitassem mais uma, a mesma para todas? Faça as contas da feira e depois as do navio.',
    },
    {
      ask: '“O inglês é a língua mais falada do mundo.” Escreva quando essa frase está certa e quando está errada.',
      hint: 'Treine com outra frase: “Este é o time com mais torcedores.” Vale quem vai a todo jogo ou também quem só pergunta o resultado? Diga primeiro quem entra na conta. A resposta muda junto.',
    },
    {
      ask: 'Ache dez palavras inglesas numa cozinha, numa loja ou num campo de futebol. Marque as que ganharam outro sentido no Brasil.',
      hint: 'Comece pelas paredes e pelas embalagens. Num salão de beleza, por exemplo, há spray e shampoo. Para saber se uma palavra mudou, pergunte o que ela nomeava lá e o que nomeia aqui. Se não souber, ponha um ponto de interrogação.',
    },
    {
      ask: 'Dois desconhecidos dividem um barco. Escreva em inglês quatro falas curtas entre eles, com ao menos três palavras deste tópico.',
      hint: 'Fala curta é curta mesmo. Numa padaria bastaria: “Hello! Bread, please.” “One or two?” “Two. Thank you!” Escolha primeiro o que cada um quer do outro. Depois procure as palavras, e não o contrário.',
    },
    {
      ask: 'O capitão corrige o sotaque de Amadou em toda refeição, embora entenda tudo. Escreva a resposta educada que Amadou poderia dar.',
      hint: 'Pense num violeiro que segura a viola do lado contrário e toca bem. O que ele diria a quem só olha para as mãos? Separe o que impede a música do que é apenas o jeito de quem toca, e ponha isso na boca de Amadou.',
    },
    {
      ask: 'Uma escola de aldeia tem uma aula livre na semana. O avô quer a língua do povo; a neta quer inglês. Escreva a conversa dos dois e uma saída.',
      hint: 'Dê a cada um o melhor motivo, e não o mais fácil de derrubar. Se a briga fosse entre horta e futebol, um falaria da comida do ano todo, e o outro, dos amigos que só aparecem quando há jogo. As boas saídas nascem do motivo, não do horário.',
    },
    {
      ask: 'Releia o diálogo da cozinha tapando as palavras pontilhadas. O que ainda se entende? Diga o que ajudou você.',
      hint: 'Faça o teste com uma frase menor: “The baby drinks ___ and sleeps.” A palavra sumiu, e ainda assim poucas coisas cabem ali. O resto da frase, a situação e o que você sabe do mundo trabalham juntos. Procure esses três ajudantes no diálogo.',
    },
    {
      ask: 'Invente uma regra a mais para a cozinha do navio. Escreva-a em inglês, com três a seis palavras, e explique-a em português.',
      hint: 'As regras do papel começam pela ação: speak, ask, point. Para uma biblioteca, poderia ser “Whisper, please” e a explicação de que alguém dorme entre as estantes. Pense num engano que aconteceria entre os quatro, e só então na regra.',
    },
  ],

  quiz: {
    id: 't1-quiz-wrap',
    questions: [
      {
        text: [
          'Six people sit at one table. Grace and Paul are from London, and they talk about the rain. Linh and her brother laugh at a [[joke|piada]] in Vietnamese. Mustafa, from Turkey, [[needs|precisa de]] the salt. “[[Here you are|Aqui está]],” says Linh. Amadou writes to his mother in French. He smiles at Grace, but they don’t talk.',
          source('Cena escrita para este livro.'),
        ],
        q: 'Entre quais pessoas dessa mesa o inglês serve de língua franca?',
        right: [
          'Mustafa e Linh',
          'Ele fala turco em casa, e ela, vietnamita. O sal passou de um ao outro em inglês.',
        ],
        wrong: [
          [
            'Grace e Paul',
            'Eles falam inglês, mas é a língua de casa dos dois. Não precisam de ponte.',
          ],
          ['Linh e o irmão', 'A piada é em vietnamita, que os dois aprenderam no berço.'],
          ['Amadou e a mãe', 'A carta é em francês, uma língua que os dois já têm em comum.'],
          ['Amadou e Grace', 'Seria um bom par, mas eles só trocam um sorriso.'],
        ],
      },
      {
        text: [
          '**Declan:** English is number one in the world!',
          '**Orla:** Number one in what? In my class, everybody learned it at school.',
          '**Declan:** So?',
          '**Orla:** So [[count|conte]] only the people who speak it with their [[mothers|mães]]. Now English is number three.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'Na conta que Orla propõe, qual língua fica em primeiro lugar?',
        right: ['Mandarim', 'Contando só os falantes nativos, ele vem antes de todas as outras.'],
        wrong: [
          ['Inglês', 'É o primeiro na conta de Declan, que soma quem o aprendeu na escola.'],
          ['Espanhol', 'Passa à frente do inglês entre os nativos, mas fica em segundo.'],
          ['Híndi', 'Aparece em terceiro na outra lista, a de todos os falantes.'],
          ['Francês', 'É falado em vários continentes, e não chega a nenhum dos dois pódios.'],
        ],
      },
      {
        text: [
          'Dear Declan, I am in Brazil, and people here speak English without me! Today Maiquel says: “My notebook is on the chair. Can you [[bring|trazer]] it?” I look on the chair, under the chair and behind it. I want something with paper and a [[pencil|lápis]]. I find only a computer.',
          source('Carta de uma irlandesa, escrita para este livro.'),
        ],
        q: 'A palavra “notebook” mudou de sentido ao chegar ao Brasil. O que Orla foi procurar?',
        right: ['Um caderno', 'É o que a palavra quer dizer em inglês: um livro para notas.'],
        wrong: [
          ['Um computador', 'Era isso que Maiquel queria, e ela o viu sem saber que tinha achado.'],
          ['Um estojo', 'O lápis aparece na carta, mas viria junto com o papel.'],
          ['Um jornal', 'Também é de papel, só que ninguém escreve nele com lápis.'],
          ['Uma almofada', 'A cadeira é o lugar da busca, e não a pista do que se busca.'],
        ],
      },
      {
        text: [
          'Our house has three languages. Grandfather sings in Hãtxa Kuĩ, and his songs are older than the town. My mother [[sells|vende]] fish in Portuguese, because her [[customers|fregueses]] come from the city. And English? My brothers and I stand on the big tree over the river. One, two, three, go! Splash.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Para que serve o inglês nessa casa de três línguas?',
        right: [
          'Para brincar',
          'É nele que os irmãos contam antes do pulo. As outras línguas têm outros serviços.',
        ],
        wrong: [
          ['Para cantar', 'As canções do avô são em hãtxa kuĩ.'],
          ['Para vender', 'A mãe vende em português, que é a língua dos fregueses.'],
          ['Para estudar', 'Contar até três parece lição, mas termina dentro do rio.'],
          ['Para viajar', 'Da árvore até a água é toda a viagem que se conta aqui.'],
        ],
      },
      {
        text: [
          '**Linh:** The boat goes at thirty.',
          '**Amadou:** Thirty? The clock has no thirty!',
          'Linh points to the river. She [[draws|desenha]] a small boat on her hand.',
          '**Amadou:** Yes, yes, a boat. But thirty… or thirteen? One, three?',
          '**Linh:** One, three! Yes!',
          '**Amadou:** Ah. We have five minutes. Run!',
          source('Diálogo escrito para este livro.'),
        ],
        q: 'Nem Linh nem Amadou são falantes nativos. O que desfez a confusão entre eles?',
        right: [
          'Separar o número',
          '“Thirty” e “thirteen” soam quase iguais. “One, three” não deixa dúvida: treze.',
        ],
        wrong: [
          ['Apontar o lugar', 'Ela aponta o rio, mas ele já sabia onde. Faltava saber quando.'],
          ['Desenhar o barco', 'O desenho diz do que se fala. A hora continuava errada.'],
          ['Olhar o relógio', 'O relógio mostrou que havia um engano, e não qual era.'],
          ['Falar mais alto', 'Ninguém levanta a voz. Só o “run!” pede pressa, no fim.'],
        ],
      },
    ],
  },
});
