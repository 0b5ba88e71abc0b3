/*
 * Defines one lesson on three Brazilian writers, exported as a single topic for a unit to pick up.
 * The reading is an ordered list of strings and blocks: a party scene opens it, three headings
 * give a portrait each, and a callout returns to the closed window. Strings carry their own inline
 * marks, double asterisks for key terms and single ones for book titles. The matching activity
 * then tests the portraits with invented sentences, and the two open questions ask pupils to
 * write, each with a hint that tells a small model story rather than an answer.
 */
import { callout, heading, match, topic } from '#book/write.ts';

/**
 * The pairs lean on exact points of the reading, so edit both together. “Primeiro, a pedra;
 * depois, quem a pisa; por fim, o tiro” follows the order given for *Os sertões*: land, people,
 * fighting. “Um gigante doente” joins strength and weakness as “Hércules-Quasímodo” does, and “Vim
 * contar uma vitória” echoes Euclides arriving with the army's opinion. Keep the right-hand labels
 * distinct, or one sentence would have two fitting partners. The paragraph on racial theories must
 * stay too: lesson c29 asks what the book denounces and which error it carries. The activity
 * repeats the topic's id, c26.
 */
export default topic({
  id: 'c26',
  title: 'Três vizinhos incômodos',

  reading: [
    'Começo do século XX. No sobrado há uma festa. Os versos parnasianos brilham como talheres, e a janela está fechada por causa do cheiro da rua.',
    'Alguém bate. Depois, outro. Depois, mais um. Três vizinhos vieram reclamar do silêncio.',
    'Você já sabe que o **Pré-Modernismo** é uma passagem, e não uma escola. Estes três mal se pareciam. Tinham em comum o lado da porta em que estavam.',

    heading('O do fim da linha do trem'),
    '**Lima Barreto** morava no subúrbio do Rio de Janeiro e escreveu sobre ele. Em *Clara dos Anjos*, Cassi, um rapaz branco de violão, seduz Clara, moça negra, filha de um carteiro. Ela engravida, e ele some. Clara vai procurar a família dele, e a mãe do rapaz se ofende só de imaginar o casamento. De volta a casa, a moça conclui que ela e a mãe não valem nada neste mundo. O autor trabalhou no romance até morrer, em 1922. Em livro, ele só saiu em 1948.',
    'Lima Barreto quis entrar na Academia Brasileira de Letras, mais de uma vez, e nunca o deixaram. Era negro e pobre, bebia, e escrevia em **linguagem coloquial**, a de quem conversa. Chamavam aquilo de desleixo. Era escolha: ele queria ser entendido por muita gente.',

    heading('O que veio ver uma vitória'),
    'Em 1897, **Euclides da Cunha** foi à Bahia como repórter. O exército atacava Canudos, um povoado de sertanejos pobres reunidos em torno de um pregador, Antônio Conselheiro. Euclides chegou com a opinião do exército. Voltou com outra palavra: crime.',
    '*Os sertões* (1902) começa pelo chão, em *A terra*. Passa a quem vive nele, em *O homem*. Só então chega aos tiros, em *A luta*. O sertanejo é ali um “Hércules-Quasímodo”: o herói dos músculos e o corcunda de um romance francês, num corpo só. Juntar palavras que se negam é fazer um **oxímoro**.',
    'O livro traz também as teorias raciais do seu tempo, que punham os povos numa escada. Estavam erradas e serviram para maltratar muita gente. Lê-se *Os sertões* pela **denúncia**, sem fechar os olhos para esse erro.',

    heading('O que estudou os vermes'),
    '**Augusto dos Anjos** levou para o soneto o que se aprendia no laboratório: carbono, amoníaco, micróbios. No livro *Eu*, de 1912, a morte não tem véu nem lírios; tem química.',
    'Em “Versos íntimos”, ele conversa com um *tu* que acaba de enterrar um sonho, sem ninguém no enterro. O conselho é duro: desconfie de quem hoje lhe faz carinho. Você pode discordar. Mas note que já está respondendo, e que ele o chamou de *tu*.',
    callout(
      'Na próxima festa bonita',
      'Repare na janela. Quem está do lado de fora, e o que diria se alguém a abrisse?',
    ),
  ],

  activities: [
    match('c26', {
      title: 'Quem bateu à porta?',
      instruction:
        'As frases foram escritas para este livro, à maneira dos três. Toque numa e, depois, no que há nela.',
      pairs: [
        ['“Era um gigante doente, uma fortaleza que mancava.”', 'Um oxímoro'],
        ['“Meu amor por ti tem fósforo, cálcio e prazo.”', 'A ciência dentro do verso'],
        ['“Me dá um lugar aí, que eu também paguei o trem.”', 'A fala de todo dia'],
        ['“Primeiro, a pedra; depois, quem a pisa; por fim, o tiro.”', 'O plano de *Os sertões*'],
        ['“Vim contar uma vitória. Só contei mortos.”', 'Um repórter que muda de ideia'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Que assunto estragaria uma festa de hoje? Escreva a primeira frase do vizinho que vem falar dele.',
      hint: 'Num casamento de seiscentos convidados, alguém bateu para perguntar a que horas passava o último ônibus das cozinheiras. Não gritou nem acusou. Mesmo assim, a orquestra errou a nota. Procure uma pergunta pequena, de quem mora perto. Que objeto da festa ela muda?',
    },
    {
      ask: 'Descreva alguém que você admira com um oxímoro. Depois prove cada metade com um fato.',
      hint: 'De uma parteira diziam que era “uma pressa calma”. Pressa, porque atravessava a cidade com um chinelo de cada cor. Calma, porque chegava e pedia café. Comece por uma qualidade da pessoa e procure o contrário dela morando na mesma casa.',
    },
  ],
});
