/*
 * Builds the lesson on convincing versus persuading and exports it as one object passed through
 * topic. The reading is an ordered array that mixes plain paragraphs with the results of helper
 * calls, so its order is the order of the argument: three notes first, then the names for their
 * three appeals, then the scene that separates agreeing from acting. The matching activity and the
 * two open questions reuse those terms and depend on the reading having defined them. Everything
 * is literal data evaluated once when the module loads, with no state and no branching.
 */
import { callout, figure, heading, list, match, source, topic } from '#book/write.ts';

/**
 * Order carries meaning here. The paragraph after the first heading speaks of the first, second
 * and third note, so the list must stay as reason, emotion, trust; the cartoon's panels follow the
 * same sequence. Swapping two notes would leave the definitions pointing at the wrong examples. In
 * the match pairs the left item is the sentence and the right item its purpose. The first three
 * pairs cover the three appeals, the fourth is persuading and the fifth is having been convinced.
 * Each right side must fit just one sentence, or a pupil could make a defensible match that
 * differs from the listed pair.
 */
export default topic({
  id: 't15',
  title: 'Convencer e persuadir',
  skills: ['EF89LP06'],

  reading: [
    'Betina queria uma coisa simples: que, na sexta, às nove da noite, a rua inteira apagasse as luzes por dez minutos. Era para ver estrelas. Como não sabia que bilhete funcionaria, pôs três debaixo de cada porta:',
    list(
      '“São dez minutos. Quanto menos luz na rua, mais estrelas se veem. E não custa nada.”',
      '“Dona Aracy faz oitenta anos na sexta. Ela diz que, quando era menina, o céu descia até o quintal.”',
      '“Quem pede é a turma que varreu a rua depois da festa, até a última tampinha.”',
    ),
    source('Bilhetes escritos para este livro.'),

    heading('Três portas para o mesmo pedido'),
    'Cada bilhete faz um **apelo**, que é um jeito de alcançar quem ouve. O primeiro fala à **razão**, com contas e motivos. O segundo fala à **emoção**. O terceiro pede **confiança** em quem fala.',
    figure('15-tres-pedidos.svg', {
      alt: 'Tirinha de três quadros. O caracol Vagaroso fala com um pé de alface. Primeiro: “Dez folhas. Peço uma.” Depois: “Vim de longe. E choveu.” Por fim: “Sempre fechei o portão.” No último quadro, falta uma folha à alface.',
      caption: 'Vagaroso, o caracol de Tiê, tenta as três portas. Qual delas abriu?',
    }),
    'Nenhuma delas é trapaça. A emoção engana quando a avó é inventada. A razão também engana, se a conta estiver errada. E há gente de muita confiança que está enganada.',

    heading('A luz da casa 14'),
    'Às nove, a rua ficou escura, menos a casa 14. Seu Duílio tinha lido os três bilhetes e concordado com tudo. Estava lendo de novo, com a luz acesa.',
    'Ele estava convencido. **Convencer** é fazer alguém concordar. **Persuadir** é ir além: fazer alguém querer agir.',
    'Athos bateu à porta com uma cadeira de praia embaixo do braço.',
    '— O senhor vem ver com a gente?',
    'Apagou.',
    callout(
      'Quando for com você',
      'Alguém tocou o seu coração e já pede uma resposta? Sinta à vontade. Depois pergunte o que sobra do pedido sem a história. Se sobrar uma boa razão, as duas vieram juntas.',
    ),
  ],

  activities: [
    match('t15-apelos', {
      title: '🚪 O que esta frase quer de você?',
      instruction: 'Toque em uma frase e depois no que ela procura.',
      pairs: [
        ['“O poço mais perto fica a dois quilômetros.”', 'Dar à razão uma medida'],
        ['“Imagine a sua avó nessa ladeira, com o balde.”', 'Pôr a emoção dentro da cena'],
        ['“Conserto bombas de poço há quarenta anos.”', 'Ganhar a confiança de quem ouve'],
        ['“Já estou com a pá. Vamos?”', 'Levar alguém a agir'],
        ['“Agora entendi por que vocês reclamam.”', 'Dizer que foi convencido'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Peça a mesma coisa de três modos: à razão, à emoção e à confiança.',
      hint: 'Para ficar com um gatinho, alguém poderia falar dos ratos do quintal, do miado na chuva ou do aquário que cuida há dois anos sem faltar um dia. Escolha um pedido seu, pequeno e verdadeiro. Escreva uma frase para cada modo e pense em quem vai ouvi-las. Qual você diria primeiro?',
    },
    {
      ask: 'De que você já está convencido e, mesmo assim, ainda não faz?',
      hint: 'Muita gente concorda que a gaveta precisa de arrumação e passa por ela todos os dias. Escolha algo leve. Depois procure o empurrão que falta: uma companhia, uma hora marcada, um começo bem pequeno? Escreva um bilhete que persuada você mesmo, em duas frases.',
    },
  ],
});
