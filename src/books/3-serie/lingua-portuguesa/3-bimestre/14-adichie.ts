/*
 * Puts together a lesson on identity seen from a distance, starting with Adichie's *Americanah*
 * and ending with an invented move from Goiânia to Porto Walter. The novel supplies the concepts,
 * the stranger's eye, diaspora and return, and the invented texts then test them on a smaller
 * scale. One relocation is told as a private notebook and again as a tale seen from outside, and
 * the table turns the contrast between the two into a point about the narrator. The questions take
 * up noticing what locals no longer see and coming back after years.
 */
import { callout, heading, source, table, topic } from '#book/write.ts';

/**
 * In the table the left column describes the notebook and the right one the tale, so each row
 * holds only if the notebook stays in the first person and the tale reports outward acts alone.
 * Giving the tale a sentence of Vânia's thoughts would contradict "conta o que se vê de fora". The
 * closing paragraph leans on the third-week entry: her mother always shouted over the avenue, and
 * Vânia hears that only once she lives far away. The remark that Adichie warned us "dois anos
 * atrás" assumes a reader who met her two school years earlier, so it ties the text to this grade.
 */
export default topic({
  id: 't14',
  title: 'Longe de casa',
  skills: ['EM13LP52'],

  reading: [
    'Para trançar o cabelo, Ifemelu precisa pegar um trem. Na cidade universitária onde ela mora, nos Estados Unidos, ninguém faz tranças. Assim começa *Americanah* (2013), da nigeriana Chimamanda Ngozi Adichie. Foi ela que nos avisou, dois anos atrás, do perigo de uma história única.',
    'Em Lagos, Ifemelu era teimosa, falante, boa aluna. Negra, não lhe ocorria dizer: quase todo mundo era. No país novo, essa palavra entra nas salas antes dela. A **identidade** não vem pronta na mala. Uma parte é feita pelos olhos de quem recebe.',
    'Ifemelu abre um blog e passa a anotar o que os americanos fazem sem notar. É o privilégio de quem é **estrangeiro**: ver o costume como se fosse notícia.',

    heading('Ir, ficar, voltar'),
    'O namorado dela, Obinze, vai parar em Londres, onde limpa banheiros com o documento de outro homem. Um povo espalhado longe da sua terra, e ainda ligado a ela, forma uma **diáspora**. Às vezes ela volta. *Americanah* é como zombam, na Nigéria, de quem retorna cheio de modos dos Estados Unidos. Ifemelu chega a Lagos e descobre que agora estranha também o que era seu.',

    heading('Vânia no barranco'),
    'Vânia saiu de Goiânia para dar aula em Porto Walter. Dois textos contam a mudança.',
    callout(
      'Do caderno de Vânia',
      'Primeiro dia: perguntei pelo número 40. Quiseram saber de quem. Em Goiânia eu morava num número. Terceira semana: liguei para minha mãe e achei que ela gritava. Ela sempre gritou. Era por causa da avenida, e eu nunca tinha ouvido a avenida.',
    ),
    callout(
      'De um conto',
      'A moça parou no alto do barranco com três malas e um papel. Mostrou o papel a um menino. O menino olhou o papel, olhou as malas e foi buscar o avô. O avô pegou a mala maior e não perguntou nada.',
    ),
    source('Textos escritos para este livro.'),
    table(
      ['No caderno', 'No conto'],
      [
        'Vânia diz “eu” e interpreta o que vive.',
        'Um **narrador-observador** conta o que se vê de fora.',
      ],
      ['Sabemos o que ela pensa.', 'Sabemos o que ela carrega.'],
      ['Fala de Porto Walter e revela Goiânia.', 'Fala de Vânia e revela quem a recebeu.'],
    ),
    'Releia a linha da avenida. Foram precisos mais de dois mil quilômetros para que ela escutasse a própria casa.',
  ],

  questions: [
    {
      ask: 'O que alguém que chegasse hoje à sua cidade acharia estranho, e você já nem vê? Escreva três linhas do caderno dessa pessoa.',
      hint: 'Uma visitante notou que, numa cidade do litoral, os endereços eram dados pelo mar: “de costas para a praia, à direita”. Procure um gesto, uma palavra ou um horário que ninguém lhe explicou, porque todos já sabiam.',
    },
    {
      ask: 'Quem volta depois de muitos anos conhece melhor ou pior o lugar do que quem ficou?',
      hint: 'Dois irmãos falam da casa da mãe. Um mora nela e sabe qual tábua range. O outro a visita em dezembro e percebe que a mesa encolheu. Invente para cada um deles uma pergunta que o outro não saberia responder.',
    },
  ],
});
