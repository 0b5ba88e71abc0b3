/*
 * Builds one Spanish lesson for Portuguese-speaking students, about reading old artworks as
 * historical evidence, and exports what topic returns. Being one nested expression, it runs its
 * helper calls (figure, callout, source, heading, table, games, sortZones) when the module loads,
 * before topic receives the finished object. Content flows from reading to activities, open
 * questions and quiz, and the later parts lean on the first: the sorting game reuses the jar label
 * from the reading, and the verb question reuses its -ava/-aba spelling table. Shared input is
 * limited to the imported c05, which goes to games, whose result is spread in ahead of the sorting
 * game.
 */
import { callout, figure, heading, sortZones, source, table, topic } from '#book/write.ts';
import { c05 } from './lessons.ts';
import { games } from './pieces.ts';

/**
 * Array order is reading order, so each source credit must stay right after the callout it
 * credits. In [[nadaba|nadava]] the Spanish comes before the bar and the Portuguese help after it.
 * The sorting game depends on the label of piece 14: maize, a silver lid and a small fingerprint
 * are stated there, so they count as visible, while "a child helped" is only inferred from the
 * print and belongs with the hypotheses. Changing the label means rechecking both zones. In the
 * quiz, right is a single pair of answer and explanation, and wrong is a list of such pairs; text
 * is left out where the question carries its own sentence.
 */
export default topic({
  id: 'c05',
  title: 'Aspectos Históricos na Arte Latina',
  skills: ['ESP9'],
  reading: [
    'A parede do restaurante tinha uma bolha. Wilmer enfiou a unha, e caiu um pedaço de tinta branca. Embaixo havia azul. No azul, um olho.',
    figure('05-pared.svg', {
      alt: 'Uma parede descascada em três camadas. A de cima, branca, diz hoy. A do meio, azul, com um peixe, diz ayer. A mais funda, de tijolos, diz antes.',
      caption: 'Cada camada cobriu a anterior, e nenhuma a apagou.',
    }),
    callout(
      'Cuaderno de Keliane',
      'En la pared azul [[nadaba|nadava]] un pez con cara de persona. Llamamos a la tía. «Ese lo hizo un muchacho que no podía pagar el almuerzo», contó. «[[Pintaba uno, comía uno.|Pintava um, comia um.]]» Seguimos raspando. Al final de la tarde teníamos tres uñas rotas y treinta y un peces. El último lleva [[delantal|avental]] y parece muy enojado. La tía dice que no sabe quién es.',
    ),
    source('Anotação escrita para este livro.'),
    heading('Três pessoas numa parede'),
    'Uma obra antiga guarda pelo menos três: quem a **encomendou**, quem a **fez** e quem a **olha** hoje. A tia queria uma parede alegre. O rapaz queria almoçar, e aproveitou para fazer o retrato da cozinheira. Os primos veem a juventude de alguém que só conheceram de cabelo branco. Perguntar quem eram essas pessoas, e o que cada uma podia decidir, é buscar o **contexto histórico**.',
    heading('Um cuy na Última Ceia'),
    'Na catedral de Cusco, no Peru, há uma *Última Cena* pintada por Marcos Zapata por volta de 1750. A Igreja encomendava cenas da Bíblia, em geral copiadas de gravuras europeias. Estão lá Jesus, os apóstolos e a toalha. No prato do meio, de patas para cima, está um [[cuy|Porquinho-da-índia. Nos Andes é comida de festa, há milhares de anos.]].',
    'Zapata é um nome da **Escola de Cusco**: pintores, muitos deles indígenas e mestiços, que cumpriam o pedido e deixavam os Andes entrar pela cozinha. A mistura de tradições religiosas numa mesma obra se chama **sincretismo**.',
    'Não foi uma conversa entre iguais. Boa parte da [[plata|prata]] dos altares saiu de minas como a de Potosí, na atual Bolívia, onde milhares de indígenas trabalhavam à força. O brilho também é um documento.',
    heading('Leia a peça antes da etiqueta'),
    callout(
      'Sala 3, pieza 14',
      '[[Jarra|jarra]] de barro con tapa de plata, [[asa|alça]] de [[madera|madeira]] y pie de [[hierro|ferro]]. [[Siglo|século]] XVIII. Una [[reina|rainha]] la pidió por carta: quería las flores de su jardín. El [[alfarero|oleiro]] nunca vio ese jardín. Puso maíz. Adentro, en el barro, quedó la [[huella|marca, pegada]] de un dedo muy pequeño.',
    ),
    source('Peça e etiqueta inventadas para este livro.'),
    'O milho está ali: é um **indício**. “Uma criança ajudou” é uma **hipótese**. Boa, mas nossa.',
    heading('As palavras também têm camadas'),
    'Raspe a palavra espanhola, e aparece a portuguesa:',
    table(
      ['Nós', 'Eles', 'Exemplos'],
      ['-ava', '-aba', '[[pintaba|pintava]], [[guardaba|guardava]]'],
      ['ou', 'o', '[[oro|ouro]], [[poco|pouco]]'],
      ['ç', 'z', '[[pieza|peça]], [[cabeza|cabeça]]'],
      ['e forte', 'ie', '[[piedra|pedra]], [[fiesta|festa]]'],
    ),
    'E uma surpresa: diz-se *el arte moderno*, no masculino, mas *las artes plásticas*.',
    'Quantos anos tinha a mesa? Ninguém soube dizer. Alguém já tinha feito a mesma pergunta:',
    callout(
      'Debajo de la mesa',
      '[[«1971. Esta madera ya era vieja cuando llegué.»|1971. Esta madeira já era velha quando cheguei.]]',
    ),
  ],
  activities: [
    ...games(c05),
    sortZones('c05', {
      title: '🔎 A jarra diz, ou nós dizemos?',
      instruction:
        'Volte à peça 14. Toque em uma frase e depois no grupo dela: o que se pode ver na jarra, ou o que alguém imaginou?',
      zones: [
        {
          emoji: '🏺',
          label: 'Está na peça',
          items: [
            'Há milho desenhado no barro.',
            'A tampa é de outro material.',
            'Um dedo pequeno tocou o barro mole.',
          ],
        },
        {
          emoji: '💭',
          label: 'É uma hipótese',
          items: [
            'O oleiro quis zombar da rainha.',
            'Uma criança ajudou no trabalho.',
            'A rainha devolveu a jarra.',
            'O milho era o almoço do dia.',
          ],
        },
      ],
    }),
  ],
  questions: [
    {
      ask: 'Um objeto comum da sua sala de aula foi parar num museu, daqui a trezentos anos. Escreva em espanhol a etiqueta: o que é, de que é feito, que marca ficou nele.',
      hint: 'De um chinelo se diria “Zapato de goma, siglo XXI. Tiene la huella de un clavo”. Separe o que se vê do que o museu supõe, e deixe o museu errar uma vez.',
    },
    {
      ask: 'Um prefeito inventado encomenda um mural “sem problemas”. A pintora precisa do dinheiro e quer lembrar uma coisa que a cidade esqueceu. Descreva o mural que deixa os dois satisfeitos.',
      hint: 'Numa escola que já foi hospital, os pássaros do mural poderiam voar em fila, com os números dos antigos quartos. Pense em algo que todos vejam e só alguns leiam.',
    },
    {
      ask: 'Os primos vão reabrir a casa. Devem pintar a parede de branco, deixar os peixes ou mostrar as três camadas? Escreva o que cada um dos três defenderia e decida.',
      hint: 'Sobre a porta velha, alguém diria “ela range”, e outro, “ela avisa quando chega gente”. Dê a cada primo um motivo que combine com o jeito dele.',
    },
  ],
  quiz: {
    questions: [
      {
        text: [
          'El padre pidió un San Pedro [[calvo|careca]], con llaves y barba blanca. El [[tallador|entalhador]] entregó un San Pedro calvo, con llaves, barba blanca y la oreja izquierda rota. Las mujeres entraban, miraban y salían con la risa escondida. Solo el padre, que era nuevo en el pueblo, todavía no compraba pan en la esquina.',
          source('Conto escrito para este livro.'),
        ],
        q: 'O que o entalhador pôs na imagem sem que o padre pedisse?',
        right: [
          'o rosto de um vizinho',
          'As mulheres reconheceram o padeiro da esquina; o padre ainda não o tinha visto.',
        ],
        wrong: [
          ['o seu próprio rosto', 'O riso leva à padaria, e não à oficina dele.'],
          ['a data da entrega', 'Nenhum número aparece na imagem.'],
          ['uma queixa do povo', 'As mulheres escondem uma risada, e não uma reclamação.'],
          ['um defeito da madeira', 'A orelha quebrada parece isso, mas é um retrato fiel.'],
        ],
      },
      {
        text: [
          'Esta cuchara de madera salió del río en 1998. La guía dice que era de una reina. Un turista pregunta si la hizo una mujer. Un profesor jura que vino de muy lejos, en barco. Yo miro el borde izquierdo: está [[gastado|gasto]], como el de la cuchara con que mi abuela raspa la olla.',
          'Ariosto',
          source('Relato escrito para este livro.'),
        ],
        q: 'Qual destas hipóteses a própria colher confirma?',
        right: ['Ela foi muito usada.', 'A borda gasta é uma marca que qualquer um pode ver.'],
        wrong: [
          ['Ela foi de uma rainha.', 'A guia afirma, e a madeira não diz nada disso.'],
          ['Ela foi feita por uma mulher.', 'É uma pergunta do turista, e fica sem resposta.'],
          ['Ela veio de muito longe.', 'O professor jura, mas não mostra em que se baseia.'],
          ['Ela foi jogada no rio.', 'Saiu de lá; como entrou, ninguém sabe.'],
        ],
      },
      {
        text: [
          'El alcalde pidió «algo alegre, con flores» para la pared de la [[represa|barragem]]. El pintor cobró poco y puso flores: rojas, azules, muchísimas. Los niños las cuentan mientras esperan el bus. Los viejos no las cuentan: las leen. Cada flor está donde había una casa, y la más alta, donde sonaba la campana.',
          source('Reportagem escrita para este livro.'),
        ],
        q: 'Com as flores, o pintor quis sobretudo',
        right: [
          'desenhar um povoado',
          'A parede é o mapa das casas que a barragem cobriu de água.',
        ],
        wrong: [
          ['agradar ao prefeito', 'O prefeito ficou com as flores que pediu, sem saber lê-las.'],
          [
            'distrair as crianças',
            'Elas contam flores à espera do ônibus: é um efeito, e não o plano.',
          ],
          ['ganhar um bom dinheiro', 'Ele cobrou pouco.'],
          ['esconder uma parede', 'Cobrir o muro era o pedido que recebeu.'],
        ],
      },
      {
        q: 'Complete a lembrança: “Mi bisabuela ___ platos los lunes. El martes ya no quedaba ninguno: todo el pueblo quería comer en ellos”.',
        right: ['pintaba', 'Um costume do passado, e com “b”: o nosso “-ava” é “-aba”.'],
        wrong: [
          ['pintava', 'O sentido serve; a letra é portuguesa.'],
          ['pinta', 'Assim ela continuaria pintando, e a lembrança é antiga.'],
          ['pintaban', 'A bisavó trabalhava sozinha.'],
          ['pintará', 'Ainda não aconteceu, e os pratos já acabaram.'],
        ],
      },
      {
        text: [
          'El [[grabado|gravura]] llegó de Sevilla: una cena de reyes, con columnas, seda y una ventana al mar. El pintor, en Quito, tenía que copiarlo. Nunca había visto el mar; copió las olas una por una. Copió la seda, las columnas, hasta el perro. A las ocho de la noche, con hambre, solo le faltaban los platos.',
          source('Conto escrito para este livro.'),
        ],
        q: 'Se algo da terra do pintor entrou no quadro, foi provavelmente',
        right: ['a comida', 'Faltavam os pratos, e quem os pintou estava com fome, em Quito.'],
        wrong: [
          ['o mar', 'Ele nunca o tinha visto: copiou onda por onda.'],
          ['a roupa', 'A seda veio pronta da gravura.'],
          ['o animal', 'O cachorro também foi copiado.'],
          ['a casa', 'As colunas são as de Sevilha.'],
        ],
      },
    ],
  },
});
