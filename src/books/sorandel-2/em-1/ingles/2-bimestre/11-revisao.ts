/*
 * Builds the closing topic, which adds no new word to the wall but gathers the ten topics before
 * it. It does so twice, first through a poster whose marked passages each call up one topic, then
 * through a table that sets the words of the wall against questions to put to an advertisement. A
 * panel of saved results follows, and the scene at the bench ends the story begun in the
 * presentation. The topic has no activities list, so only the questions come after the reading.
 * The table keeps the order of the topics, so moving a topic means moving its question.
 */
import { figure, heading, markedText, savedResults, source, table, topic } from '#book/write.ts';

/**
 * In markedText the part after the bar is a key into notes, not a translation as in topics 8 to
 * 10. Ten marks and ten notes pair up from t1 to t10, and count states the 10 by hand, so a new
 * passage changes all three. The mark t7 comes last because it is the footnote that the dagger
 * after OFF leads to. It limits the discount to the second hammock: five hammocks sold to five
 * customers is one each, so nobody gets it. The five symbols given to savedResults equal the
 * number of quizzes in book.ts.
 */
export default topic({
  id: 'revisao-geral',
  title: 'Revisão geral',
  skills: ['EF09LI11'],
  reading: [
    'Na segunda-feira não havia palavra nova. Havia um banco.',
    'Estava diante do muro, virado para o rio, e ninguém se sentou. Dez semanas de anúncios ensinam a desconfiar. Procuraram o preço embaixo, a marca atrás e as letras miúdas entre as tábuas. Às nove, quarenta pessoas continuavam de pé em volta de um banco vazio.',
    'Da porta da loja, Ketlen viu oitenta pés cansados. Ela vende ventiladores, e vende redes também. Às nove e meia havia um cartaz na vitrine, em inglês, para não ficar atrás do muro.',

    heading('Um anúncio, dez tópicos'),
    markedText('revisao-cartaz', {
      title: '🔍 Desmonte o cartaz',
      instruction:
        'Cada trecho marcado pede um tópico deste livro. Tente dizer qual antes de tocar.',
      text: [
        '**[[ARE YOUR FEET TIRED?|t1]]**',
        '[[(The picture: two boots asleep in a hammock.)|t2]]',
        '[[Swing. Snore. Smile.|t3]]',
        'You know your feet. Now [[put yourself in their shoes|t4]]. Our hammocks [[are loving|t5]] you already!',
        '[[Standing|t6]] is free, [[but|t8]] lying down is better.',
        '**30% [[OFF|t9]]†**. Come in, and make one [[yours|t10]].',
        '[[† On your second hammock.|t7]]',
      ],
      notes: {
        t1: '**1. Persuasão.** Só se vira quem está com os pés doendo. A pergunta chama a atenção e escolhe o público-alvo.',
        t2: '**2. Imagem e palavra.** Botas vazias podiam vender botas. As palavras em volta ancoram a imagem na rede.',
        t3: '**3. Campanhas.** Três verbos curtos, com o mesmo som no começo: aliteração. Balance, ronque, sorria.',
        t4: '**4. Empatia.** *In their shoes* é no lugar deles. Como “eles” são os pés, desta vez o sapato é sapato mesmo.',
        t5: '**5. Present Continuous.** *Love* é verbo de estado. Pela regra seria *our hammocks love you*. Ketlen entortou.',
        t6: '**6. Gerúndio.** Uma ação no lugar do sujeito: ficar de pé é grátis.',
        t7: '**7. Letras miúdas.** O desconto é só na segunda rede. Quem compra uma paga inteiro.',
        t8: '**8. Conectivos.** O que vem depois do *but* pesa mais, e é isso que ela vende.',
        t9: '**9. Empréstimos.** Numa vitrine brasileira, esta palavra é um estrangeirismo. Botão ela não tem.',
        t10: '**10. Posse.** *Yours* já vale por “a sua rede”, e você ainda nem entrou na loja.',
      },
      count: 'Trechos abertos: {opened} de 10',
    }),
    source('Cartaz inventado para este livro.'),
    'Até o meio-dia, Ketlen vendeu cinco redes a cinco fregueses. Ninguém levou o desconto, e ninguém pôde dizer que foi enganado: estava escrito, e dava para ler.',

    heading('Dez palavras, dez perguntas'),
    'O muro não vende nada, mas serve de régua. Para cada palavra dele há uma pergunta que você já sabe fazer a um anúncio:',
    table(
      ['No muro', 'No anúncio'],
      ['**THE**', 'Como ele me fez parar? Com quem está falando?'],
      ['**RIVER**', 'O que a imagem diria sem as palavras?'],
      ['**IS**', 'Ele quer vender ou quer que eu cuide de alguma coisa?'],
      ['**SELLING**', 'Quem fala? E quem só aparece na foto?'],
      ['**NOTHING**', 'Isso está acontecendo agora ou é sempre assim?'],
      ['**TODAY.**', 'Este *-ing* tem um *to be* antes dele?'],
      ['**COME**', 'O que dizem as letras pequenas?'],
      ['**AND**', 'O que veio antes do *but*, e por que ficou antes?'],
      ['**SIT**', 'Que palavra veio de longe? Todo mundo a entende?'],
      ['**DOWN.**', 'Esse *our* me inclui?'],
    ),

    heading('O que você já salvou'),
    savedResults('panel', ['🥥', '👟', '🎺', '🐧', '🍦']),

    heading('De tarde'),
    figure('11-banco.svg', {
      alt: 'Um banco de madeira visto de trás, diante de um muro branco e baixo. No muro, em vermelho: The river is selling nothing today. Come and sit down. Acima dele se vê o rio. No encosto do banco, feito de tábuas pintadas, lê-se: SAL, OFF, NEW. Numa ponta está sentado um homem de chapéu. O resto do banco está livre.',
      caption: 'Segunda-feira, cinco horas.',
    }),
    'Às cinco a balsa parou, e as pessoas foram para casa. Raylane ficou. O encosto do banco era feito de placas velhas, serradas. Numa tábua ainda se lia *SAL*, noutra *OFF*, noutra *NEW*. Aquele S ela conhecia.',
    'Numa ponta estava sentado seu Abdoral. Sobrava lugar.',
    'Os dois olharam o rio por um tempo.',
    '— Por que em inglês? — perguntou Raylane.',
    '— Em português vocês passavam direto.',
    'Uma canoa cruzou de uma margem à outra, sem pressa.',
    '— Cinquenta anos mandando o povo comprar — disse ele. — Fiquei devendo um lugar para sentar.',
  ],

  questions: [
    {
      ask: 'Escreva em inglês um anúncio de até quinze palavras para uma coisa que não se vende: uma sombra, um silêncio, um cheiro.',
      hint: 'Para o nascer do sol: “Opening tomorrow at six. Every seat is in the front row. Bring coffee.” Ele usa um -ing, uma promessa e um convite, e não mente. Comece pelo que a pessoa vai sentir quando chegar.',
    },
    {
      ask: 'Planeje outro muro: uma frase em inglês de seis palavras, uma por semana. Em que semana a cidade vai entender tudo errado, e por quê?',
      hint: 'Com “Free kittens never pay any rent”, a primeira semana promete uma coisa de graça, e a segunda enche a rua de crianças. Na terceira, começam as perguntas. Escreva a frase inteira e vá cobrindo o fim com a mão.',
    },
    {
      ask: 'O muro e o cartaz de Ketlen usam os mesmos recursos. O que um quer de quem passa, e o que o outro quer? Isso muda o jeito de ler?',
      hint: 'Compare o sino que chama para o recreio com a buzina do vendedor de picolé. Os dois fazem barulho para você ir a algum lugar. Pergunte, em cada caso, quem ganha o quê quando você chega.',
    },
  ],
});
