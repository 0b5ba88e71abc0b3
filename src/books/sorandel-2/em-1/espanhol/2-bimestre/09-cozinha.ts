/*
 * Exports the lesson on kitchen vocabulary, in which counting objects drives both the plot and the
 * language practice. An inventory finds thirty-nine forks for forty plates, a phone call turns a
 * vague soup into measured ingredients, and a table then sorts those measures by use. Later
 * sections cover describing a thing whose name is forgotten, spelling shifts between the two
 * languages and nouns that change gender. The activities and quiz reuse that material, while the
 * missing fork stays unsolved here because the restaurant lesson reveals who took it.
 */
import { callout, figure, heading, source, table, topic } from '#book/write.ts';
import { c09 } from './lessons.ts';
import { foods, games } from './pieces.ts';

/**
 * Several numbers must agree across the text: forty plates less thirty-nine forks leaves the one
 * bare outline described in the figure's alt text, so a change to the count, the picture or the
 * wall scene affects the others. The food pairs carry the gender lesson: seven of the eight switch
 * article, as in "la leche" and "o leite", and only "el ajo" keeps it. Quiz clues work by
 * elimination. Ludivina's cake needs half a dozen eggs, six, but the hen laid on one day only,
 * while butter, milk and carrots suffice. In the water item "lleno" rules out the feminine
 * options, and meaning rules out "florero" and "plato".
 */
export default topic({
  id: 'c09',
  title: 'Vocabulário de Gastronomia',
  skills: ['ESP8'],
  reading: [
    callout(
      'Inventario de la cocina',
      'Cuarenta platos, de siete familias. Una [[olla|panela]] donde cabe Wilmer (probado). Once [[tazas|xícaras]] con [[asa|alça]] y una sin ella. Nueve [[vasos|copos]] y un [[florero|vaso de flores]]. Un [[cuchillo|faca]] que corta y cuatro que opinan. Treinta y nueve [[tenedores|garfos]].',
    ),
    source('Lista escrita para este livro.'),
    'Keliane contou outra vez. Trinta e nove garfos para quarenta pratos. A parede da cozinha dizia o mesmo: ali a tia pendurava uma peça de cada tipo, sobre a sombra pintada, e uma sombra estava sozinha.',
    figure('09-sombras.svg', {
      alt: 'Uma tábua na parede. Nela estão penduradas uma faca, uma colher, uma xícara e uma panela, com os nomes cuchillo, cuchara, taza e olla. Sobre a palavra tenedor só há o contorno de um garfo.',
      caption: 'O nome ficou no lugar. A coisa, não.',
    }),
    callout('Debajo de la mesa', '[[«Falta un tenedor. No fui yo.»|Falta um garfo. Não fui eu.]]'),
    'A letra é grande e torta. Para escrever ali, um adulto teria de se deitar no chão. O autor, pelo jeito, cabia de pé.',
    heading('Uma sopa sem números'),
    callout(
      'Por teléfono',
      '—Tía, ¿cuánta agua lleva la sopa?',
      '—La que pide la olla.',
      '—¿Y cuánto [[ajo|alho]]?',
      '—El necesario.',
      '—¿Cuántos dientes?',
      '—¿Los míos o los del ajo?',
      '—Tía, **necesito** una lista. Somos doce.',
      '—Entonces escribe. Dos [[pollos|frangos]]. Un kilo de [[zanahorias|cenouras]]. Ocho dientes de ajo. Media docena de [[huevos|ovos]], para el final. Una cucharada de [[mantequilla|manteiga]]. Sal, la que cabe en tres dedos. Tus dedos, no los de Wilmer.',
    ),
    source('Conversa escrita para este livro.'),
    heading('Quanto, em quê, para quê'),
    'A tia sabe a sopa com as mãos. Para que outra pessoa a repita, a palavra tem de achar a coisa certa, na quantidade certa. Quando quem mede é um objeto da casa, a medida se chama **medida caseira**:',
    table(
      ['Medida', 'Em português', 'Serve para'],
      ['una cucharada de', 'uma colherada de', 'sal, mantequilla'],
      ['una taza de', 'uma xícara de', 'arroz, harina'],
      ['un vaso de', 'um copo de', 'agua, leche'],
      ['un diente de', 'um dente de', 'ajo'],
      ['media docena de', 'meia dúzia de', 'huevos'],
    ),
    'Todas levam **de**. *Necesitar* não leva: *necesito una taza **de** arroz*, mas nunca “necesito de”. E se a palavra sumir bem na hora? Diga como é a coisa e para que serve: [[una cosa para cortar|uma coisa para cortar]], [[una olla con agujeros|uma panela com furos]]. Esse desvio se chama **circunlóquio**, e salva jantares.',
    heading('Letras que mudam de roupa'),
    'Muitas vezes o nosso **lh** é **j**: alho, *ajo*; olho, *ojo*. Confira antes de pedir sopa com muito *ojo*. Antes de **ue** no começo da palavra aparece um h que ninguém ouve: *huevo, hueso*. *Vaso* é o copo; flores moram no *florero*. E a *mantequilla* de quase todo lugar atende por *manteca* na Argentina e no Uruguai.',
    'O artigo também apronta. *La leche, la sal* e *la miel* são femininas, e *el plátano* é masculino. A comida não mudou nada.',
  ],
  activities: [
    ...games(c09),
    foods('c09', [
      ['la leche', 'o leite'],
      ['la sal', 'o sal'],
      ['la miel', 'o mel'],
      ['la piña', 'o abacaxi'],
      ['la palta', 'o abacate'],
      ['el plátano', 'a banana'],
      ['el perejil', 'a salsinha'],
      ['el ajo', 'o alho'],
    ]),
  ],
  questions: [
    {
      ask: 'Faça em espanhol o inventário de um lugar inventado: um barco, uma oficina, a mochila de uma detetive. Em seis linhas com quantidades, deixe adivinhar quem é o dono.',
      hint: 'Uma gaveta poderia ter “Doce llaves. Ninguna puerta. Media docena de cartas sin abrir”. Ponha um número que surpreenda e deixe a explicação de fora.',
    },
    {
      ask: '“Até dar o ponto”, “um tiquinho”, “fogo manso”. Escolha um jeito vago de ensinar a cozinhar e explique-o a quem nunca entrou numa cozinha.',
      hint: 'Para “café forte”, daria para falar de colheres, da cor no copo ou da cara de quem prova. Use um número, um objeto e um dos cinco sentidos.',
    },
    {
      ask: 'Quem escreveu “No fui yo”, e onde está o garfo? Monte a sua hipótese com duas pistas do livro. Depois escreva em espanhol a confissão, vinte anos mais tarde.',
      hint: 'Se faltasse uma vela, a confissão poderia abrir com “Señora: su vela iluminó mi primer libro”. Lembre quem comeu no último dia, e onde.',
    },
  ],
  quiz: {
    questions: [
      {
        text: [
          '—Nicolasa, seguí tu receta, y los vecinos ya no me saludan. El ajo, al final, como dijiste. Quince minutos de fuego.',
          '—¿Y cuánto pusiste?',
          '—Lo que dice el papel: «dos de ajo». Compré dos, bien redondos, y los pelé enteros.',
          '—¿Dos [[cabezas|cabeças]]? ¡Dientes, Hilario! ¡Dientes!',
          source('Conversa escrita para este livro.'),
        ],
        q: 'No papel faltava uma palavra. Por isso, Hilario errou',
        right: ['a quantidade', 'Uma cabeça tem muitos dentes, e ele usou duas.'],
        wrong: [
          ['o ingrediente', 'Era alho mesmo, e a vizinhança confirma.'],
          ['o tempo', 'Quinze minutos, e Nicolasa não reclama disso.'],
          ['a ordem', 'O alho entrou no fim, como ela queria.'],
          ['o preparo', 'Ele descascou tudo direitinho, até demais.'],
        ],
      },
      {
        text: [
          'Trabajo con la sopa, pero mi primo, el que corta, dice que no trabajo: paseo. Entro en todas las bocas y nadie me come. Un niño se miró en mí y se vio con los pies arriba. Una señora me llenó de sal, me vació en la olla y escribió «una». Desde entonces también soy un número.',
          source('Adivinhação escrita para este livro.'),
        ],
        q: 'A coisa não diz o seu nome, só para que serve. Quem fala?',
        right: ['la cuchara', 'Leva a sopa à boca, reflete de cabeça para baixo e mede o sal.'],
        wrong: [
          ['el cuchillo', 'É o primo que corta.'],
          ['el tenedor', 'Também entra nas bocas, mas a sopa fugiria dele.'],
          ['la taza', 'Também mede, mas com tanto sal ninguém tomaria a sopa.'],
          ['la olla', 'É onde o sal vai parar.'],
        ],
      },
      {
        text: [
          'Ludivina: la torta es para las cinco. El pollo de ayer no se toca, es del gato. De mantequilla queda un dedo, y la receta pide menos. La botella de leche está llena. Zanahorias hay ocho, muy feas, pero van [[ralladas|raladas]]. La torta lleva media docena, y esta semana la gallina solo trabajó el lunes. Pasa por la tienda, por favor.',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'O bilhete conta o que há e o que se usa. O que Ludivina precisa comprar?',
        right: ['ovos', 'É o que a galinha põe, e num dia só não saiu meia dúzia.'],
        wrong: [
          ['manteiga', 'Sobrou pouca, e a torta pede menos ainda.'],
          ['cenouras', 'São feias, e raladas ninguém vê.'],
          ['leite', 'A garrafa está cheia.'],
          ['frango', 'Há um, com dono, e não entra em torta de cenoura.'],
        ],
      },
      {
        q: 'Complete o pedido de quem chegou correndo: “¿Me das ___ de agua fría, lleno hasta arriba?”',
        right: ['un vaso', 'Serve para beber, e “lleno” pede um masculino.'],
        wrong: [
          ['una taza', 'Daria para beber nela, mas então seria “llena”.'],
          ['una cucharada', 'Depois da corrida, seria uma maldade.'],
          ['un florero', 'Ali mora a água das flores.'],
          ['un plato', 'Concorda com “lleno”, e só agradaria ao gato.'],
        ],
      },
      {
        text: [
          '—Buenas. Busco una olla que no sirva para sopa.',
          '—¿Cómo dice?',
          '—Tiene agujeros por todas partes. Mi abuela guardaba los ajos adentro, y mi hermano la usaba de [[casco|capacete]]. Pero hoy cociné [[fideos|macarrão]] para nueve, y el agua no quiere irse.',
          '—¡Un colador!',
          '—Eso. Dos, si tiene. Mi hermano viene a comer.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'O freguês não sabe o nome, mas sabe o uso. Ele quer o objeto para',
        right: ['escorrer a massa', 'A água sai pelos furos, e o macarrão fica.'],
        wrong: [
          ['guardar os alhos', 'Era a ideia da avó.'],
          ['proteger a cabeça', 'É a do irmão, e por isso ele leva dois.'],
          ['ferver a sopa', 'Com tantos furos, ela chegaria antes ao fogão.'],
          ['servir os convidados', 'São nove à mesa, e para isso há pratos.'],
        ],
      },
    ],
  },
});
