/*
 * Builds a shorter lesson on opening a talk, linking its points, using a poster and closing it,
 * and exports the result of a single topic() call. One scene runs through the reading: the slammed
 * door that opens the talk returns in the section on the last sentence, so those two passages have
 * to change together. A myth-or-fact activity then deals with worries about speaking, and two open
 * questions ask for openings and a closing line. There is no quiz here, so the object ends with
 * the questions.
 */
import { callout, heading, topic } from '#book/write.ts';
import { myths } from './pieces.ts';

/**
 * In myths(), the entries after the id and title are pairs of claim and answer, and the verdict is
 * simply the first word of the answer, "Mito" or "Fato"; no separate flag is passed, so rewording
 * an answer must keep that word true to the claim. The numbers in the reading are meant to hold:
 * five minutes are 5 × 60 = 300 seconds, and counting three seconds between flash and bang gives
 * roughly one kilometre, since sound covers about 340 metres per second. Changing the count to six
 * would require two kilometres in the line that follows.
 */
export default topic({
  id: 't5',
  title: 'Abrir, ligar e fechar',
  skills: ['EF69LP06'],

  reading: [
    '“Bom, é… o meu tema é o raio, porque foi o que sobrou.”',
    'Kaique ensaiava diante do espelho, e o espelho já estava com sono. Clarissa, que segurava o relógio, mandou apagar a luz.',
    '— Agora conte até três e bata a porta.',
    'BAM! O gato foi morar em cima do armário.',
    '— Pronto. Comece daí.',

    heading('A primeira frase'),
    'Uma **abertura** pode ser uma pergunta, uma cena, um objeto ou um barulho. Ela tem um dever: levar ao assunto. A porta serve, porque numa tempestade é assim: primeiro a luz, depois o estrondo.',

    heading('As pontes'),
    'Quem lê vê onde um parágrafo acaba. Quem ouve, não. Por isso, entre um ponto e outro, ponha uma **transição**: “Já sabemos de onde vem o raio. Falta saber onde ele gosta de cair.” É uma placa para quem vinha distraído.',

    heading('O cartaz fala pouco'),
    'Cartaz ou **slide** mostra o que a voz não consegue mostrar: um desenho, um mapa, uma palavra nova. Se tudo o que você vai dizer já está escrito ali, um dos dois está sobrando. E olhe para as pessoas. O cartaz já conhece a apresentação.',

    heading('A última frase'),
    'Kaique terminava com “é isso”. Na versão nova, ele apaga a luz outra vez e conta baixinho: um, dois, três. BAM! Acende a luz.',
    '— Um quilômetro. Esse caiu perto.',
    'Isso é uma **conclusão**. Ela volta ao começo, e todos sabem que podem bater palmas.',
    callout(
      'Cinco minutos têm trezentos segundos',
      'Ensaie em voz alta, com relógio, pelo menos uma vez para alguém. Pode ser para o gato, se ele descer.',
    ),
  ],

  activities: [
    myths(
      't5-mitos',
      '🦄 Mito ou fato?',
      [
        'Quem é tímido não consegue fazer uma boa apresentação.',
        'Mito. Timidez não impede ninguém de preparar uma primeira frase e de olhar para um ponto no fundo da sala. Muita gente tímida ensaia mais, e isso aparece.',
      ],
      [
        'Dois segundos de silêncio chamam a atenção.',
        'Fato. Para quem fala, parecem uma eternidade. Para quem ouve, são um convite a levantar a cabeça.',
      ],
      [
        'É preciso decorar o texto inteiro.',
        'Mito. Quem decora tudo fica sem saída quando uma palavra foge. Quem conhece o caminho chega por outra rua. A primeira e a última frase, essas vale a pena saber de cor.',
      ],
      [
        'Quando você tropeça numa palavra, o público logo esquece.',
        'Fato. As pessoas lembram a história e o jeito de contá-la. Conserte e siga. O tropeço só cresce quando a gente pede desculpas três vezes.',
      ],
    ),
  ],

  questions: [
    {
      ask: 'Crie duas aberturas para uma fala sobre chuva: uma com objeto e outra com cena.',
      hint: 'Se o assunto fosse sono, o objeto poderia ser um travesseiro furado, e a cena, alguém que dorme em pé no barco. Confira se cada abertura leva mesmo ao assunto. A que precisa de explicação comprida ainda não é a boa.',
    },
    {
      ask: 'Escreva a última frase de uma apresentação que começou com um ovo na mão.',
      hint: 'Uma boa conclusão costuma olhar para trás. O que pode ter acontecido com o ovo durante a fala? Ele continuou inteiro, rachou, virou omelete, mudou de mão? Decida primeiro qual era o assunto e depois deixe o ovo dizer a última palavra.',
    },
  ],
});
