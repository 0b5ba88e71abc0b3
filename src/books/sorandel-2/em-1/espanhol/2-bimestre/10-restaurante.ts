/*
 * Exports the restaurant lesson, which closes the story of the table and teaches how requests
 * change with tone and can hide inside ordinary remarks. A thirteenth guest returns the fork
 * missing from the kitchen lesson and admits taking it, so this text gives away the answer to that
 * lesson's last writing task and belongs after it. The reading sets what guests said beside what
 * they wanted, then shows one request for water in three degrees of formality. The activities and
 * quiz ask the reader to build such requests and to infer unspoken ones.
 */
import { callout, heading, source, table, topic } from '#book/write.ts';
import { c10 } from './lessons.ts';
import { freeSentence, games } from './pieces.ts';

/**
 * The head count is a chain: twelve places are set, the visitor makes thirteen, and Keliane's note
 * offers the fourteenth to the reader, so the numbers must move together. The free-sentence words
 * include two openers with "¿" and three endings with "?", and "para mi tía" comes with both a
 * full stop and a question mark, so statements and questions can each be closed properly; no
 * answer key is passed, matching the instruction that nobody corrects. In the quiz, "Disculpen,
 * señores" calls for plural "Pueden", whereas "Puede" would address one man. Maruja gives
 * Thursday, nine people and a window, which adds up to a booking.
 */
export default topic({
  id: 'c10',
  title: 'No Restaurante',
  skills: ['ESP8'],
  reading: [
    'Doze pratos, doze cadeiras, doze nomes na lista de Yadira. A tia veio de Puerto Maldonado e ganhou a cabeceira. Às oito e dez bateram à porta.',
    callout(
      'La noche de la apertura',
      '—Buenas noches. No [[reservé|reservei]] —dijo un hombre joven—. Puedo comer de pie.',
      '—En esta casa nadie come de pie —contestó la tía Hermelinda.',
      'Wilmer trajo una silla. Keliane levantó el [[mantel|toalha de mesa]] para hacerle lugar **cerca de** la ventana. Yadira escribió «13» y lo subrayó.',
      '—El tenedor lo traje yo —dijo el hombre.',
      'Lo sacó del bolsillo, envuelto en una servilleta. La tía lo miró de un lado y del otro.',
      '—Tú eres el hijo de Hilario. El que comió debajo de la mesa.',
      '—Sí, señora. Tenía seis años. —Se puso rojo—. Fui yo.',
    ),
    source('Cena escrita para este livro.'),
    'O garfo voltou para a sua sombra na parede. Por uma hora. Depois ele precisou comer.',
    heading('O que pediram, e o que queriam'),
    'Keliane serviu a mesa e anotou em duas colunas:',
    table(
      ['Disseram', 'Queriam'],
      [
        '[[Hace frío cerca de la ventana.|Faz frio perto da janela.]]',
        'que outra pessoa a fechasse',
      ],
      ['[[Mi vaso está muy solo.|Meu copo está muito sozinho.]]', 'mais suco'],
      [
        '[[Para mí, lo mismo que a ella.|Para mim, o mesmo que para ela.]]',
        'não contar que tinham esquecido os óculos',
      ],
      ['[[¿Ese helado es de verdad?|Esse sorvete é de verdade?]]', 'a sobremesa, antes da sopa'],
    ),
    'É o **pedido indireto**: a frase informa ou pergunta, e o pedido viaja escondido nela. Para achá-lo, pergunte o que a pessoa espera que **você** faça.',
    heading('Um copo d’água, três tons'),
    table(
      ['Tom', 'Pedido'],
      ['de casa', '[[¿Me pasas el agua?|Você me passa a água?]]'],
      [
        'educado',
        '[[¿Puede traer un vaso de agua, por favor?|Pode trazer um copo d’água, por favor?]]',
      ],
      [
        'cerimonioso',
        '[[Disculpe la molestia. Quisiera un vaso de agua, cuando usted pueda.|Desculpe o incômodo. Gostaria de um copo d’água, quando o senhor puder.]]',
      ],
    ),
    'A água é a mesma. Muda o **registro**, o grau de formalidade, que depende de quem ouve. Com o [[mesero|Garçom. No Peru se diz também mozo, e na Espanha, camarero.]] que você não conhece, use *usted*: **puede**, e não *puedes*. Ao primo que pede o sal com *Disculpe la molestia*, desconfie: ou é brincadeira, ou é briga.',
    heading('Para pedir sem tropeço'),
    'Olhe a [[carta|cardápio]] e escolha. **Para mí**, com acento, é para mim; *mi plato*, sem acento, é meu. Se gostar, deixe a comida mandar no verbo: *me gusta el helado, me gustan las papas*. O [[postre|sobremesa]] vem no fim. A [[propina|gorjeta]] também, num pote que Keliane quase escondeu. A propina do português, a do crime, em espanhol é *soborno*.',
    heading('Antes de apagar a luz'),
    'Na véspera, ao pôr a mesa de pé, Wilmer tinha achado uma última frase, pequena, num canto. A letra era a da tia:',
    callout(
      'Debajo de la mesa',
      '[[«Si leen esto, ya movieron la mesa. Ahora pónganle platos.»|Se estão lendo isto, já moveram a mesa. Agora ponham pratos nela.]]',
    ),
    'Puseram. À meia-noite, treze pratos estavam vazios, e ninguém se levantava. Keliane pegou um lápis, deitou-se no chão e escreveu ao lado:',
    callout(
      'Debajo de la mesa',
      '[[«Pusimos trece. El catorce es tuyo.»|Pusemos treze. O catorze é seu.]]',
      '—Keliane, Assis Brasil',
    ),
  ],
  activities: [
    ...games(c10),
    freeSentence('c10', {
      title: '🍽️ Peça o que quiser',
      instruction:
        'Monte um pedido, e depois o mesmo pedido em outro tom. Ninguém corrige: leia alto e imagine a cara do garçom. Se abrir com “¿”, termine com “?”.',
      words: [
        'Buenas noches,',
        'Disculpe,',
        'Por favor,',
        'quisiera',
        '¿puede traer',
        '¿me pasas',
        'la carta',
        'una sopa',
        'un helado',
        'otro plato',
        'un vaso de agua',
        'y',
        'con queso',
        'sin hielo',
        'para mí.',
        'para mi tía.',
        'para mi tía?',
        'ahora?',
        'cuando pueda?',
      ],
    }),
  ],
  questions: [
    {
      ask: 'Escreva em espanhol um diálogo de oito falas: uma cliente quer uma coisa e não a diz; o garçom só adivinha na terceira tentativa.',
      hint: 'Para pedir sal, ela poderia dizer “Esta sopa es muy tranquila”. O garçom traria música. Cada engano dele precisa fazer sentido para a frase que ouviu.',
    },
    {
      ask: 'Hoje ninguém espera a canoa. O que faria alguém parar em Las Tres Orillas, se a estrada continua? Dê uma ideia a cada um dos três primos e escolha uma.',
      hint: 'Uma barbearia à beira da estrada poderia ganhar fregueses com uma boa história por corte. Pense no que a pressa não oferece, e no que cada primo sabe fazer.',
    },
    {
      ask: 'O lápis de Keliane ficou debaixo da mesa. Deixe ali a sua frase, em espanhol, com no máximo doze palavras, para quem só vai ler daqui a vinte anos.',
      hint: 'Numa parede de estação caberia “Bajé en el pueblo equivocado. Me casé aquí”. Conte dois fatos e guarde o que houve entre eles.',
    },
  ],
  quiz: {
    questions: [
      {
        text: [
          '—¿Todo bien, señora?',
          '—Muy bien. ¿Quién hizo la sopa?',
          '—Mi primo.',
          '—Dígale que el plato es precioso. Ahora se ve el dibujo del fondo: un barquito.',
          '—¿Le traigo la cuenta?',
          '—No hay prisa. Qué lindo barquito. Aunque con agua alrededor navegaba mejor.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'A senhora faz um pedido indireto. O que ela quer?',
        right: ['repetir a sopa', 'O barquinho só volta a navegar com o prato cheio.'],
        wrong: [
          ['pagar a conta', 'Foi o garçom que falou nela.'],
          ['conhecer o cozinheiro', 'Ela pergunta por ele e se contenta com um recado.'],
          ['comprar o prato', 'O elogio ao desenho é o disfarce do pedido.'],
          ['trocar de mesa', 'Ela não tem pressa nenhuma de sair dali.'],
        ],
      },
      {
        q: 'Complete o pedido, no tom que se usa com desconhecidos: “Disculpen, señores. ¿___ cantar más bajito? Mi hija por fin se durmió”.',
        right: ['Pueden', 'São vários senhores, e “ustedes” pede essa forma.'],
        wrong: [
          ['Puede', 'É educado, mas só calaria um deles.'],
          ['Puedes', 'Assim se fala com um amigo.'],
          ['Puedo', 'Ela pediria licença para cantar também.'],
          ['Podemos', 'Nesse caso, a mãe estaria no coro.'],
        ],
      },
      {
        text: [
          'Estimada señora madre:',
          'Por la presente solicito un segundo helado. Adjunto mi plato de verduras, vacío (el perro es testigo). Quedo a la espera de su respuesta, debajo de la mesa.',
          'Atentamente,',
          'Catalino, su hijo, seis años',
          source('Carta escrita para este livro.'),
        ],
        q: 'O mesmo pedido caberia em duas palavras. Que tom Catalino escolheu?',
        right: ['formal', '“Por la presente solicito” é frase de ofício, e não de filho.'],
        wrong: [
          ['carinhoso', 'É um filho que escreve, mas sem um beijo sequer.'],
          ['impaciente', 'Ele espera, e até diz onde.'],
          ['tímido', 'Debaixo da mesa se escondem os tímidos, e também os estrategistas.'],
          ['irritado', 'Ele comeu as verduras, ou alguém comeu, e não se queixa.'],
        ],
      },
      {
        text: [
          'Mis suegros pidieron de todo. Yo, lo más barato de la carta: sopa de verduras. «No tengo hambre», dije. El mesero miró mis zapatos. Mi sopa llegó con medio pollo adentro, y él ya estaba en otra mesa. Volví con mi primer sueldo. La sopa tardó una hora y vino fría. Dejé la propina más grande de mi vida.',
          source('Relato escrito para este livro.'),
        ],
        q: 'O que se dá e o que se quer dizer nem sempre coincidem. A gorjeta agradecia',
        right: ['um favor antigo', 'O garçom entendeu a fome e pôs o frango sem contar a ninguém.'],
        wrong: [
          ['um serviço rápido', 'Na segunda visita, ele esperou uma hora.'],
          ['um prato saboroso', 'A última sopa chegou fria.'],
          ['um preço baixo', 'O preço o ajudou na primeira vez, e não explica tanta generosidade.'],
          ['um bom conselho', 'O garçom não lhe disse uma palavra.'],
        ],
      },
      {
        text: [
          'Señores: el viernes la sopa tardó una hora, el mesero me contó su divorcio y perdí un guante. No importa: era feo. El jueves mi hermana cumple noventa años. Somos nueve, nos gustan las ventanas, y ella también quiere saber cómo terminó lo del divorcio.',
          'Maruja',
          source('Mensagem escrita para este livro.'),
        ],
        q: 'O pedido não está escrito com todas as letras. Maruja escreve ao restaurante para',
        right: ['reservar uma mesa', 'Dia, número de pessoas e lugar: só falta a hora.'],
        wrong: [
          ['reclamar da demora', 'Ela a menciona e logo a perdoa.'],
          ['recuperar uma luva', 'Era feia, e já não faz falta.'],
          ['elogiar o garçom', 'A história dele interessa, mas vem de brinde.'],
          ['contar uma novidade', 'Os noventa anos são o motivo, e não o assunto.'],
        ],
      },
    ],
  },
});
