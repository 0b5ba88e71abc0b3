/*
 * Assembles a lesson that tells one event twice, as a prose chronicle and as a poem, and then
 * compares what each form keeps. The picture opens the reading with the scene itself, a mirror
 * carried up a street, so that the reader has put it into words before meeting either version. The
 * table and the paragraphs after it quote details from both texts, which ties them closely to the
 * exact wording above. The questions then ask for the same transformation in the reader's own
 * hands.
 */
import { figure, heading, source, table, topic, verse } from '#book/write.ts';

/**
 * The poem never names the mirror, and the table says so; putting the word into a verse would make
 * that row false. What remains is what the glass reflects: a cloud, a wire and half a swallow,
 * matching the cloud, wire and bird in the picture's alt text. The time row likewise lifts
 * "segunda", "ontem" and "dez minutos" from the chronicle. The last verse, where the speaker takes
 * off the hat, is needed by the later paragraph on the eu lírico, which opens by asking who did
 * it. The pharmacy and dona Lurdinha must stay in the chronicle for the second question.
 */
export default topic({
  id: 't11',
  title: 'A mesma tarde, duas vezes',
  skills: ['EM13LP49'],

  reading: [
    figure('11-espelho.svg', {
      alt: 'Uma rua com duas casas. No meio anda um espelho de guarda-roupa, maior do que uma pessoa: dele só se veem as mãos e as pernas de quem o carrega. No espelho há céu, uma nuvem, um fio e um pássaro. Um cachorro o encara.',
      caption: 'Conte em uma frase o que acontece aqui. Quem entrou na sua frase?',
    }),

    heading('Às três da tarde'),
    'Florisvaldo está mudando de casa aos poucos, que é como se muda quem não tem caminhão. Na segunda foi o fogão. Ontem, às três da tarde, ele subiu a rua abraçado ao espelho do guarda-roupa. A manicure aproveitou e conferiu o batom. O guarda municipal viu a própria barriga e a encolheu. Um cachorro latiu para um cachorro igualzinho, que latiu de volta. Na porta da farmácia, dona Lurdinha perguntou quem era aquela senhora tão séria. Em dez minutos o bairro inteiro se olhou. Menos Florisvaldo, que ia atrás e só viu madeira.',
    source('Crônica escrita para este livro.'),

    heading('Mudança'),
    verse(
      'Hoje o céu subiu a rua',
      'com dois pés embaixo.',
      '',
      'Levava uma nuvem,',
      'um fio de luz,',
      'meia andorinha.',
      '',
      'Eu, que só olho o chão,',
      'tirei o chapéu.',
    ),
    source('Poema escrito para este livro.'),

    heading('O que cada um deixou passar'),
    table(
      ['Na crônica', 'No poema'],
      ['Há nomes, hora e farmácia.', 'Há uma rua qualquer, hoje.'],
      ['O espelho mostra pessoas.', 'O espelho nem é citado. Sobrou o que havia nele.'],
      ['Alguém conversa com você e faz graça.', 'Alguém fala, talvez sozinho.'],
      [
        'O tempo passa: segunda, ontem, dez minutos.',
        'O tempo para enquanto o chapéu sai da cabeça.',
      ],
    ),
    'A **crônica** pega um fato miúdo, que não daria notícia, e puxa conversa sobre ele. Os livros chamam isso de **apreensão do cotidiano**. O **poema** pode partir do mesmo fato e largar quase tudo, até ficar com uma **imagem**: um céu que tem pés.',
    'E quem tirou o chapéu? Não foi quem assina. A voz que diz “eu” num poema é o **eu lírico**, inventado junto com os versos. A poeta pode muito bem não usar chapéu.',
    'Procure duas escritas que viram grande coisa em coisa pouca. Em “A borboleta amarela”, Rubem Braga segue uma borboleta pelo centro do Rio. Em “Casamento”, Adélia Prado se levanta no meio da noite para ajudar o marido a limpar peixes. Ou melhor: quem se levanta é o eu lírico.',
  ],

  questions: [
    {
      ask: 'Escolha um fato de ontem que não daria notícia. Escreva três frases de crônica e três versos sobre ele.',
      hint: 'Para uma escada esquecida na calçada, a crônica começou por quem desviou dela, e por quê. O poema ficou só com o último degrau, que não dava em nada. Separe primeiro: quem estava ali? O que se via?',
    },
    {
      ask: 'Ponha a farmácia e dona Lurdinha dentro do poema. O que acontece com ele?',
      hint: 'Faça a prova ao contrário com uma cantiga que você conhece: acrescente a rua, a data e o sobrenome de alguém. Ela ficou mais perto ou mais longe de você? Onde a voz tropeçou?',
    },
  ],
});
