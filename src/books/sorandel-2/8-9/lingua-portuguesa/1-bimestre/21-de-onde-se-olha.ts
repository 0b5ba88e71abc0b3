/*
 * Builds a Portuguese lesson on framing: how two true accounts of one street can differ. It is
 * pure data, assembled when the module loads. Helper calls produce entries that sit beside plain
 * strings in ordered arrays, and one object carrying them goes to topic, whose result is the
 * default export. The text moves from two headlines to four named choices, then to an activity
 * that applies those choices to a barber shop, and last to open questions with hints. Array order
 * is the teaching order, since later entries rely on terms and people introduced earlier.
 */
import { callout, figure, heading, list, picker, source, topic } from '#book/write.ts';

/**
 * The four picker items repeat the names and order of the bold terms in the list (Recorte, Ângulo,
 * Perspectiva, Abrangência), so renaming or reordering one means changing the other. Each item
 * changes one choice and holds the subject steady: under Ângulo the children's chair stays, while
 * the question shifts from why children fear the clipper to how to calm someone in two minutes.
 * The reading's last scene pays off its opening, because the downhill cart returns uphill carrying
 * two bags, so both details must survive an edit. The first hint models its answer on rain,
 * leaving the pupil's own street open.
 */
export default topic({
  id: 't21',
  title: 'De onde se olha',
  skills: ['EF69LP03'],

  reading: [
    '**LADEIRA DO VENTO FORMA CAMPEÕES**',
    '**LADEIRA DO VENTO CANSA MORADORES**',
    source('Manchetes da mesma sexta-feira, escritas para este livro.'),
    'A rua é uma só. O dia também. Qual das duas está mentindo?',
    figure('21-duas-molduras.svg', {
      alt: 'Uma rua inclinada, com cinco casas. Duas molduras estão sobre ela. Na primeira, uma senhora sobe com duas sacolas pesadas. Na segunda, um menino desce em um carrinho de rolimã, de braços para o alto.',
      caption: 'Uma ladeira, duas molduras. O que ficou fora das duas?',
    }),
    'Nenhuma. Rudá passou a manhã com Cauã, que desce a ladeira de rolimã e já ganhou três medalhas de papelão. Hadassa subiu com Silvana, que mora lá no alto e faz quatro paradas no caminho.',

    heading('Quatro escolhas'),
    'Uma rua não cabe numa página. Quem escreve escolhe:',
    list(
      '**Recorte:** o pedaço do assunto que entra. Para Rudá, as corridas. Para Hadassa, as compras.',
      '**Ângulo:** a pergunta que se faz a esse pedaço. “O que se aprende descendo?” “Quanto custa morar no alto?”',
      '**Perspectiva:** os olhos pelos quais se vê. Os de quem desce, os de quem sobe.',
      '**Abrangência:** até onde o assunto vai. Uma ladeira ou todas as da cidade. Um sábado ou trinta anos.',
    ),
    'A fotografia faz as mesmas escolhas, com a moldura. Dois passos para a esquerda, e some o menino.',

    heading('A pergunta do bom leitor'),
    'Escolher não é enganar. Engana quem mostra um pedaço e jura que é o todo. Por isso, ao terminar uma reportagem, pergunte: *quem ficou fora da moldura?*',
    'Açucena publicou as duas, lado a lado. No sábado seguinte, o carrinho de rolimã subiu a ladeira devagar, empurrado. Levava duas sacolas.',
    callout(
      'Experimente',
      'Descreva a sua sala em três linhas, como a veria quem se senta na frente. Agora, como a veria quem a varre às seis da tarde.',
    ),
  ],

  activities: [
    picker('t21-lentes', {
      title: '🔭 Mude uma escolha, mude a reportagem',
      instruction:
        'O assunto é a barbearia da esquina. Toque em uma escolha e veja o que acontece com ela.',
      firstOpen: false,
      items: [
        {
          emoji: '✂️',
          title: 'Recorte',
          text: 'Em vez da barbearia inteira, só a cadeira das crianças. Entram na página o banquinho, o pirulito e os berros. Saem as conversas sobre futebol. Que outro pedaço daria uma página?',
        },
        {
          emoji: '📐',
          title: 'Ângulo',
          text: 'A cadeira é a mesma, e a pergunta muda: “por que tanta criança tem medo da máquina?” vira “como se acalma alguém em dois minutos?”. A segunda talvez interesse até a um dentista.',
        },
        {
          emoji: '👀',
          title: 'Perspectiva',
          text: 'Conte do alto do banquinho. O barbeiro é uma barriga com uma tesoura. O espelho mostra a porta, tão longe. Agora conte como a mãe que espera. O tempo passa na mesma velocidade?',
        },
        {
          emoji: '🗺️',
          title: 'Abrangência',
          text: 'Uma barbearia vira as vinte do bairro, ou uma tarde vira quarenta anos. Quanto mais longe se vai, mais gente é preciso ouvir, e menos se fica sabendo de cada uma.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escreva duas manchetes verdadeiras e bem diferentes sobre a sua rua.',
      hint: 'Sobre uma mesma chuva caberiam “Chuva enche as caixas-d’água” e “Chuva esvazia a feira”. Pense em duas pessoas que usam a rua em horas diferentes e no que cada uma contaria ao chegar em casa. As duas precisam poder apontar para alguma coisa que aconteceu mesmo.',
    },
    {
      ask: 'Quem costuma ficar fora da moldura quando se conta uma festa?',
      hint: 'Passe a festa como um filme, desde a véspera. Alguém enche os balões, alguém vigia a panela, alguém tenta dormir na casa ao lado. Escolha uma dessas pessoas e escreva três frases do lugar dela. O que ela vê que os convidados não veem?',
    },
  ],
});
