/*
 * Builds one lesson on Hispanic food, written in Portuguese with Spanish passages, and exports it
 * as a single topic value. The reading moves from a quarrel over who owns a dish to the grammar of
 * recipes, and the activities and quiz then draw on both. The story and the exercises lean on each
 * other: cultural mixing returns in the bread and Oslo questions, and the verb with "se" returns
 * in the beans question and in the first writing task. The closing lines, on the aunt's soup and
 * the note under the table, set up threads that the kitchen and restaurant lessons pick up.
 */
import { callout, heading, source, table, topic } from '#book/write.ts';
import { c08 } from './lessons.ts';
import { dishes, games } from './pieces.ts';

/**
 * Order matters in the reading, since "se pela la papa, se pelan las papas" explains verbs already
 * met in Yadira's recipe. In [[receta|receita]] the Spanish precedes the bar and its gloss
 * follows. The id is repeated by hand in the dishes call, so change both together. Each quiz item
 * pairs one right answer and four wrong ones with a reason. In the beans item all five options are
 * plural, so agreement cannot settle it: only soaking overnight and doubling in size point to "se
 * dejan". In the rice item, 5:40 survives a station closed in 1931, so the clock and the foreign
 * song mean a journey.
 */
export default topic({
  id: 'c08',
  title: 'Gastronomia do Mundo Hispânico',
  skills: ['ESP9'],
  reading: [
    'A causa da briga foi a [[causa|Purê frio de batata, com limão, ají e recheio.]]. Yadira queria o prato na noite da abertura: “É nosso.” Wilmer queria a salteña: “É nossa.” Keliane quis saber: “Nosso de quem?”',
    callout(
      'La pelea',
      '—La salteña es boliviana —dijo Wilmer.',
      '—El nombre viene de Salta —dijo Keliane—, y Salta está en Argentina.',
      '—¡Ajá! —dijo Yadira—. La causa, en cambio, es peruana. La papa nació en los Andes.',
      '—¿Y el limón?',
      '—El limón… vino en barco.',
      '—¿Y el pollo?',
      '—En el mismo barco, creo.',
      '—O sea que la papa invitó a todos —dijo Wilmer—. Me cae bien la papa.',
    ),
    source('Cena escrita para este livro.'),
    heading('Um prato tem memória'),
    'Os três tinham razão, e por isso a briga podia durar anos. Um prato se faz com o que a terra dá, com o que as pessoas trouxeram e, às vezes, com o que faltou. Leia estes da esquerda para a direita:',
    table(
      ['Prato', 'O que já havia', 'O que veio de longe'],
      ['**Ceviche**, Peru', 'peixe e ají', 'limão e cebola, com os espanhóis'],
      ['**Gazpacho**, Andaluzia', 'azeite, alho e calor', 'tomate, da América'],
      ['**Quibe de macaxeira**, Acre', 'macaxeira', 'a receita, com sírios e libaneses'],
    ),
    'Essa mistura, em que cada um muda um pouco para caber na panela, se chama **hibridismo cultural**. Em 2023, a Unesco pôs o ceviche peruano na lista do **patrimônio imaterial**: o que se protege ali não é o peixe, mas o modo de preparar e de reunir gente. O vizinho continua livre para fazer o seu.',
    heading('Quem manda na receita?'),
    callout(
      'La [[receta|receita]] de Yadira',
      'Se cuecen las papas y se pelan todavía calientes. Se aplastan con limón, aceite, sal y ají. Se pone la mitad en una [[fuente|travessa]]. Encima va el pollo con su [[salsa|molho]], y se tapa con el resto. Se deja una hora en un lugar frío. Se sirve **fría**. No se prueba antes.',
      'Nota de Wilmer: la [[probé|provei]]. Está muy rica. Le falta una esquina.',
    ),
    'Ninguém recebeu uma ordem, e o almoço ficou pronto. *Se pone, se deja, se sirve*: a receita esconde quem trabalha e mostra o que se faz. O verbo olha para a comida: **se pela** la papa, **se pelan** las papas. É a **voz passiva** com *se*.',
    'Repare ainda em *fría*. O acento avisa que ali são duas sílabas, frí-a, como em *tía*. E *probar*, com b, é provar.',
    heading('A lista da abertura'),
    callout(
      'En la pizarra',
      'Causa. Salteñas. Yuca frita, que trae Keliane. Arepas: **llevan** [[harina|farinha]] de [[maíz|milho]] y [[queso|queijo]]. [[Frijoles|Feijão]], para quien **quiere** repetir. [[Mariscos|Frutos do mar]], no: el mar está a dos días, y no lo invitamos a tiempo.',
    ),
    'No lugar do nosso f, *harina* tem um h mudo, como *hijo* e *hacer*. *Llevar* conta o que entra no prato. E *querer* engorda na sílaba forte, *quiero, quiere*, mas emagrece em *queremos*.',
    'Faltava a sopa dos quarenta pratos. “A receita? Não tenho”, disse a tia. “Venham aqui e provem.” Alguém já tinha passado por isso:',
    callout(
      'Debajo de la mesa',
      '[[«Pedí la receta. Me dieron una cuchara.»|Pedi a receita. Me deram uma colher.]]',
    ),
  ],
  activities: [
    ...games(c08),
    dishes('c08', [
      ['Ceviche', 'Peixe cru que o limão prepara sem fogo'],
      ['Gazpacho', 'Sopa do sul da Espanha, para dias de muito calor'],
      ['Salteña', 'Massa assada que guarda um caldo'],
      ['Pupusa', 'Disco de milho recheado, de El Salvador'],
    ]),
  ],
  questions: [
    {
      ask: 'Escreva em espanhol a receita de uma coisa que não se come: um domingo, uma amizade, um susto. Use cinco verbos com “se”.',
      hint: 'A de uma sesta começaria assim: “Se cierra la ventana. Se busca un gato tranquilo”. Dê quantidades e tempo de forno, como numa receita séria.',
    },
    {
      ask: 'Escolha um prato que se come na sua cidade. O que nele nasceu perto, o que veio de longe, e que pergunta você faria a quem o prepara há mais tempo?',
      hint: 'Num bolo de castanha, a castanha é da floresta, e o trigo atravessou o mar. A pergunta poderia ser: o que se punha quando não havia trigo?',
    },
    {
      ask: 'Duas cidades inventadas dizem que criaram o mesmo sanduíche. Escreva o argumento de cada uma e a decisão de um juiz que está com fome.',
      hint: 'Se a disputa fosse por uma dança, uma cidade mostraria a foto mais antiga, e a outra, quem ainda dança. Decida o que pesa mais: a data, o nome, o costume ou o gosto.',
    },
  ],
  quiz: {
    questions: [
      {
        text: [
          'Mi pueblo está a ochocientos kilómetros del mar, y los domingos come arroz amarillo con pescado seco. Sobra siempre, y siempre alguien se lleva un plato. Mientras se revuelve la olla se canta una canción. Nadie sabe qué dice: no es español ni quechua. Se sirve a las cinco y cuarenta, aunque la estación cerró en 1931.',
          source('Relato escrito para este livro.'),
        ],
        q: 'O prato de domingo guarda a lembrança de',
        right: ['uma viagem', 'A canção veio de longe com alguém, e o horário é o do trem.'],
        wrong: [
          ['uma pescaria', 'O peixe faz pensar nisso, mas já chega seco, e de muito longe.'],
          ['uma promessa', 'Canta-se todo domingo, e ninguém ali agradece a um santo.'],
          ['uma colheita', 'O arroz está no prato, e não na canção nem no relógio.'],
          [
            'uma fome',
            'Dividir as sobras lembra tempos difíceis, só que sempre houve o que dividir.',
          ],
        ],
      },
      {
        q: 'A receita não diz quem trabalha, mas diz o que se faz. Complete: “Los frijoles ___ en agua toda la noche. Por la mañana parecen el doble”.',
        right: ['se dejan', 'É a parte do descanso: a água trabalha sozinha.'],
        wrong: [
          ['se lavan', 'Combina com água, mas ninguém passa a noite nisso.'],
          ['se sirven', 'De manhã ainda estão crus.'],
          ['se cortan', 'Feijão dobra de tamanho quando fica inteiro.'],
          ['se prueban', 'Seria uma noite longa, e sobraria menos, não o dobro.'],
        ],
      },
      {
        text: [
          'Se toma un hermano (yo). Se le quita la razón, que era poca. Se deja tres días sin hablar, a fuego lento. Se le agrega el queso que faltaba en tu plato, y un poco más. Se pone todo delante de tu puerta, el sábado, con la cara bien roja. Se espera.',
          source('Receita escrita para este livro.'),
        ],
        q: 'Com essa receita, o irmão quer',
        right: ['pedir desculpas', 'Ele perde a razão, devolve o queijo e espera, vermelho.'],
        wrong: [
          ['ensinar um prato', 'Tem a forma de uma receita, e o ingrediente principal é ele.'],
          ['marcar um almoço', 'Há dia e lugar, mas o lugar é o lado de fora da porta.'],
          ['cobrar uma dívida', 'Quem deve o queijo é quem escreve.'],
          ['guardar um segredo', 'O silêncio durou três dias, e acaba aqui.'],
        ],
      },
      {
        text: [
          'Dos pueblos pelean por un pan. En Arriba lo hacen desde 1840, y la receta está en un museo. En Abajo compran la harina en Arriba y copian la forma, y hasta el nombre. «Pero es nuestro», dice Pascual, de Abajo. «Ellos comen cada uno el suyo. Aquí se rompe, y el pedazo grande es del vecino».',
          source('Reportagem escrita para este livro.'),
        ],
        q: 'Um prato pertence a um lugar por muitas razões. A de Pascual é',
        right: ['o costume', 'O pão dele é igual; o que muda é partir e dar o pedaço maior.'],
        wrong: [
          ['a idade', 'Essa razão ajuda Arriba, com o seu museu.'],
          ['o ingrediente', 'A farinha vem do outro povoado.'],
          ['o nome', 'Até isso Abajo copiou.'],
          ['o formato', 'É o mesmo nos dois lugares, e ele não o discute.'],
        ],
      },
      {
        text: [
          'Primer intento de cocinar como mi madre, en Oslo. Arroz hay. Pollo y huevos, también, y la olla me la prestó un vecino. Pero la receta dice «se envuelve y se ata», y aquí, en enero, los árboles están pelados como mi tío. Usé un [[calcetín|meia]] nuevo. Una hora de fuego. La casa olía a domingo y a zapatería.',
          source('Diário escrito para este livro.'),
        ],
        q: 'Todo prato conta com o que há em volta. O que não havia em Oslo?',
        right: ['uma folha', 'Nos galhos nus de janeiro não sobrou nada para embrulhar a comida.'],
        wrong: [
          ['uma panela', 'O vizinho emprestou a dele.'],
          ['um tempero', 'O cheiro estranho vinha da meia.'],
          ['uma receita', 'Ele a tem, e até copia um pedaço.'],
          ['um barbante', 'A receita manda amarrar, mas a queixa dele olha para as árvores.'],
        ],
      },
    ],
  },
});
