/*
 * Defines a topic on comparatives and superlatives and passes it to `topic` as a single object.
 * The reading sets up the idea that the chosen criterion decides the winner, the exercises drill
 * the forms, and the open questions and quiz return to both. Helper calls are evaluated from the
 * inside out: `build` feeds `builder`, and the finished exercises go to `interactive` in the order
 * in which they are written. The id `t2` is repeated in these calls, in the heading ids and in the
 * `see` values, so all of them have to change together.
 */
import { callout, heading, list, source, table, topic } from '#book/write.ts';
import { build, builder, card, interactive, listening, reflection, statements } from './pieces.ts';

/**
 * Each `statements` entry is a sentence, its truth value and the reason, so negating a sentence
 * also means flipping the boolean. `see` must match a heading id, here `t2-balanca` or
 * `t2-superlativo`; `t2-text` belongs to no heading. In the table question a single cell affects
 * several options: Robledo and Peñas tie at 4 schools, which makes the right answer; Lagunas has
 * 3, whose double would be 6; and 20, 35 and 50 minutes put Lagunas second. `key` needs one letter
 * per question, and each of A to E occurs twice in its ten.
 */
export default topic({
  id: 't2',
  title: 'Mais que, tanto quanto',
  skills: ['EF08LI15'],
  reading: [
    'Entre La Paz e El Alto, na Bolívia, sobe um teleférico. Em cada cabine cabem dez pessoas e uma discussão. A de hoje começou com uma revista aberta: *Los mejores lugares para vivir*. Milagros mora em La Paz; o primo Isidoro, num povoado do altiplano; Sabino, em El Alto.',
    callout(
      'Dentro de la cabina',
      `—${card('El Alto tiene más de ochocientos mil habitantes.', 'El Alto tem mais de oitocentos mil habitantes.')} ¡Ganamos! —dice Sabino.`,
      `—¿Ganan en qué? ${card('La Paz es mucho más antigua.', 'La Paz é muito mais antiga.')}`,
      `—${card('Mi pueblo es el menos ruidoso de los tres', 'Meu povoado é o menos barulhento dos três.')} —dice Isidoro—. ${card('Y el aire es purísimo.', 'E o ar é puríssimo.')}`,
      `—Sí, y el médico va una vez al mes. ${card('Cada vez se van más jóvenes.', 'Cada vez mais jovens vão embora.')}`,
      `—${card('Lo mejor es mirar desde aquí.', 'O melhor é olhar daqui.')} Desde aquí, todos los techos son iguales.`,
    ),
    source('Diálogo escrito para este livro.'),
    'Cada um ganhou uma vez. Sabino contou moradores, Milagros contou anos, Isidoro escutou o silêncio. A medida que se escolhe para comparar é o **critério**. Quem o escolhe já escolheu meio vencedor.',
    heading('Ajustes finos na balança', 't2-balanca'),
    'Com *más… que*, *menos… que* e *tan… como* você já pesa as coisas. Agora, os pesos pequenos.',
    table(
      ['Para dizer…', 'Diga'],
      ['mais que um número', 'más **de** cien casas'],
      ['uma diferença grande', '**mucho** más lejos, **mucho** mejor'],
      ['uma diferença pequena', '**un poco** más barato'],
      ['algo que não para de mudar', '**cada vez** más lleno'],
      ['duas vezes a quantidade', '**el doble de** gente'],
      ['ações iguais', 'Trabaja **tanto como** su jefa.'],
    ),
    'Veja o segundo peso: em português se diz “muito melhor”, e a mão vai sozinha escrever *muy mejor*. Antes de um comparativo, use **mucho**.',
    heading('O mais… de onde?', 't2-superlativo'),
    'O **superlativo relativo** põe alguém em primeiro lugar dentro de um grupo: [[la calle más empinada del barrio|a rua mais íngreme do bairro]]. O **superlativo absoluto** não precisa de grupo: [[empinadísima|muitíssimo íngreme]]. E *lo* com um adjetivo aponta para uma situação, sem nome nenhum: [[lo peor|o pior]], [[lo más difícil|o mais difícil]].',
    'Os anúncios gostam do relativo e escondem o grupo. Desmonte este:',
    callout(
      'Torres del Valle',
      'El barrio más moderno de la avenida. El mejor parque. ¡Y más cerca que nunca!',
    ),
    callout(
      'Carta de una vecina',
      'Vivo en Torres del Valle y todo es verdad. En la avenida hay dos barrios, y el otro es de 1950. El parque es el mejor porque es el único. Y estamos más cerca que nunca: antes no había [[camino|estrada, caminho]].',
    ),
    source('Anúncio e carta escritos para este livro.'),
    'Nenhuma mentira, e nenhuma informação. A vizinha só fez a pergunta que falta a todo superlativo: comparado com quem? Faça-a também ao campo e à cidade. O lugar que perde em cinemas pode ganhar em rio limpo, e quem mora nele talvez nunca tenha pedido um cinema.',
    list(
      '**Quem mediu?** Uma revista que vende anúncios mede com carinho.',
      '**O que mediu?** Preço, silêncio e distância dão três campeões.',
      '**Contra quem?** O maior de dois é só o outro do menor.',
    ),
  ],
  parts: [
    interactive(
      't2',
      builder(
        't2',
        build(
          'O povoado é menos barulhento que a cidade.',
          'El pueblo es menos ruidoso que la ciudad.',
          'tan, como, ruidosa',
          [
            'Inferioridade',
            'menos… que',
            'O adjetivo concorda com o primeiro termo, “el pueblo”.',
            'La aldea es menos ruidosa.',
            'Los trenes son menos caros que los aviones.',
          ],
        ),
        build(
          'É o caminho mais comprido de todos.',
          'Es el camino más largo de todos.',
          'que, muy, ancho',
          [
            'Superlativo relativo',
            'el más… de',
            'O grupo vem depois de “de”. E “largo” é comprido.',
            'Es la más alta de la clase.',
            'Son los más lentos del mercado.',
          ],
        ),
        build(
          'Cada vez há menos crianças na escola rural.',
          'Cada vez hay menos niños en la escuela rural.',
          'son, tan, pocos',
          [
            'Mudança',
            'cada vez menos',
            'Mostra algo que diminui aos poucos. “Hay” não muda no plural.',
            'Cada vez llueve más.',
            'Cada vez hay menos peces.',
          ],
        ),
        build(
          'A cidade tem mais de mil ruas.',
          'La ciudad tiene más de mil calles.',
          'que, mucho, como',
          [
            'Números',
            'más de',
            'Antes de um número, “más” pede “de”.',
            'Esperé más de una hora.',
            'Vinieron menos de diez personas.',
          ],
        ),
      ),
      listening(
        't2',
        [
          'Milagros volta da padaria.',
          [
            'El pan cuesta el doble que ayer.',
            'El pan cuesta la mitad que ayer.',
            'El pan cuesta lo mismo que ayer.',
          ],
          'O pão está duas vezes mais caro que ontem.',
          '*El doble* é duas vezes; *la mitad*, a metade.',
        ],
        [
          'Isidoro espera na beira da estrada.',
          [
            'Cada vez pasan menos autobuses.',
            'Cada vez pasan más autobuses.',
            'A veces pasan más autobuses.',
          ],
          'Os ônibus vão rareando.',
          '*Cada vez* fala de uma mudança; *a veces*, de algo que só acontece às vezes.',
        ],
        [
          'Sabino conta como foi a feira.',
          [
            'Lo mejor fue la música del final.',
            'Lo peor fue la música del final.',
            'La mejor fue la música del final.',
          ],
          'Do que mais gostou foi a música que fechou a feira.',
          '*Lo mejor* é o melhor de tudo; *la mejor* escolheria uma música entre várias.',
        ],
      ),
      statements(
        't2',
        [
          'Antes de un número se dice “más de”.',
          true,
          'Más de cien, más de mil. O “que” fica para comparar duas coisas.',
        ],
        [
          '“Muy mejor” y “mucho mejor” son correctos.',
          false,
          'Só “mucho mejor”. “Muy” não se junta a comparativos.',
        ],
        [
          '“Purísimo” no necesita compararse con nada.',
          true,
          'É o superlativo absoluto: aumenta a qualidade sozinho.',
        ],
        [
          'En “el más alto del equipo”, “del equipo” se puede quitar y nada cambia.',
          false,
          'Sem o grupo, não se sabe de quem ele ganhou.',
        ],
        [
          '“Lo peor” puede hablar de una situación.',
          true,
          '“Lo peor” é o pior de tudo, sem um substantivo por perto.',
        ],
      ),
      reflection(
        't2',
        'Qual é o melhor lugar para ler? Diga também o critério que você usou.',
        'O banco do pátio, porque ali o vento vira a página por mim…',
      ),
    ),
  ],
  questions: [
    {
      ask: 'Na cabine, cada um ganhou com um critério. Invente um quarto critério, que mude o vencedor outra vez, e defenda-o em três frases de espanhol.',
      hint: 'Entre três sapatos, o mais bonito, o mais barato e o que dura mais podem ser três sapatos. Pense em algo que ninguém da cabine mediu: as estrelas, as escadas, a fila do pão.',
      see: 't2-text',
    },
    {
      ask: 'Escreva em espanhol o anúncio de um hotel inventado, com três superlativos verdadeiros. Depois, a resposta de um hóspede que entrega o truque.',
      hint: 'Com uma cafeteria daria assim: “El café más caliente de la calle”. E o freguês: “Es el único café de la calle”. Primeiro invente o truque; só depois o elogio.',
      see: 't2-superlativo',
    },
    {
      ask: 'Ache um “o mais” ou “o melhor” escrito numa embalagem, num muro ou num ônibus. Contra quem se comparou? Escreva a pergunta que você faria a quem o escreveu.',
      hint: 'Num sabonete “o mais suave”, falta saber: suave para que pele, ao lado de quais sabonetes, na opinião de quem? Basta uma pergunta, desde que seja difícil.',
      see: 't2-superlativo',
    },
    {
      ask: 'Invente dois povoados e dê a cada um três números. Escreva duas manchetes em espanhol que usem esses mesmos números e elogiem lugares diferentes.',
      hint: 'Se fossem duas bibliotecas, uma teria mais livros e a outra, mais leitores. As duas ganhariam uma manchete feliz. Escolha números que não concordem entre si.',
      see: 't2-text',
    },
    {
      ask: 'Um colega escreveu “más mejor” e outro, “muy mejor”. Explique a cada um o que sobra e o que se põe no lugar.',
      hint: 'Comece por “pior”: em português, ninguém diz “mais pior” na prova. O que já mora dentro dessa palavra? Depois mostre como aumentá-la sem repetir.',
      see: 't2-balanca',
    },
    {
      ask: 'Um ranking premia as cidades que têm mais cinemas e mais prédios altos. Ele ajuda um agricultor a escolher onde morar? Que ranking você faria para ele?',
      hint: 'Para uma pescadora, talvez contassem o gelo, o preço do combustível e a distância do mercado. Escolha três medidas e diga qual pesa mais.',
      see: 't2-superlativo',
    },
    {
      ask: 'Compare um trabalho do campo e um da cidade sem dizer qual vale mais. O que cada um exige de quem o faz?',
      hint: 'O padeiro e o motorista acordam cedo, mas só um deles precisa ficar sentado. Compare horas, força, risco e paciência. Se escapar um “melhor”, pergunte: em quê?',
      see: 't2-text',
    },
  ],
  quiz: {
    id: 'quiz-t2',
    label: 'Comparativos e superlativos',
    key: 'DBEACBDAEC',
    questions: [
      {
        text: [
          'La revista puso a San Rufo en el primer lugar. Vivo aquí y me alegré, claro, sobre todo por el silencio. Luego leí la letra pequeña. Del hospital, que queda a dos horas, ni una palabra. Sumaron el alquiler, la luz y la comida, y premiaron la cuenta más baja.',
          source('Carta escrita para este livro.'),
        ],
        q: 'Com que critério a revista escolheu San Rufo?',
        right: ['o custo de vida', 'Aluguel, luz e comida: ganhou a soma menor.'],
        wrong: [
          ['o silêncio', 'É o que agrada ao morador. A revista não o mediu.'],
          ['a saúde', 'O hospital fica longe, e dele nem se falou.'],
          ['o transporte', 'As duas horas de viagem são do morador, e não da conta.'],
          ['a segurança', 'Um lugar calmo pode parecer seguro, mas ninguém contou isso.'],
        ],
      },
      {
        q: 'Complete: “En el pueblo viven ___ tres mil personas; casi cuatro mil”.',
        right: ['más de', 'Antes de um número, “más” pede “de”.'],
        wrong: [
          ['más que', 'Compara duas coisas: “más que en la ciudad”.'],
          ['tan', 'Vem antes de adjetivos ou advérbios.'],
          ['tanto como', 'Iguala duas ações: “duerme tanto como yo”.'],
          ['mucho más', 'De três mil a quase quatro mil já há diferença, mas faltaria o “de”.'],
        ],
      },
      {
        text: [
          '**TORRE ILLIMANI**',
          'El edificio más alto del barrio Sur. Lo midió en marzo el Colegio de Arquitectos: cuatro metros más que la Torre Sol, la segunda. Desde la terraza se ve la nieve. Si lo primero que usted pregunta es el precio, todavía no ha subido.',
          source('Anúncio escrito para este livro.'),
        ],
        q: 'Que informação esse anúncio não dá?',
        right: ['quanto se paga para morar', 'O preço é citado, e logo trocado pela vista.'],
        wrong: [
          ['com que prédio se comparou', 'Com a Torre Sol, a segunda mais alta.'],
          ['quem fez a medição', 'Foi o Colegio de Arquitectos.'],
          ['quando ela foi feita', 'Em março.'],
          ['em que lugar ele é o maior', 'No bairro Sur, e só nele.'],
        ],
      },
      {
        text: [
          'A las siete, el taxi es tan lento como el autobús. El teleférico los adelanta a los dos sin esfuerzo. El tren corre más, pero sale a las ocho. Subí, pues, al teleférico, y llegué el primero a la oficina. Eso creía. Macario estaba ya en su mesa, con el casco al lado y una pierna del pantalón todavía doblada.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Naquela manhã, o que chegou antes dos outros?',
        right: ['a bicicleta', 'O capacete e a calça dobrada contam como Macario veio.'],
        wrong: [
          ['o ônibus', 'Foi tão lento quanto o táxi.'],
          ['o teleférico', 'O narrador pensou que sim, até ver a mesa ao lado.'],
          ['o táxi', 'Às sete, ele anda no passo do ônibus.'],
          ['o trem', 'É veloz, mas às oito a corrida já tinha acabado.'],
        ],
      },
      {
        text: [
          'Querida Fidelia: la ciudad no es como la contaban. Lo más caro es el tomate. Lo más raro, que nadie salude en el ascensor. Lo mejor, el agua caliente. Y lo peor llega a las once, cuando apago la luz y la avenida no se apaga. Un abrazo de Vicenta.',
          source('Carta escrita para este livro.'),
        ],
        q: 'O que mais incomoda Vicenta na cidade?',
        right: ['o barulho', 'Ela vai dormir, e a avenida continua acordada.'],
        wrong: [
          ['o preço', 'O tomate é “lo más caro”, e não “lo peor”.'],
          ['o frio', 'Água quente é um alívio, mas de frio ela não se queixa.'],
          ['a pressa', 'Quem não cumprimenta talvez tenha pressa. Ela acha só estranho.'],
          ['a solidão', 'O silêncio no elevador é “lo más raro”. O pior vem à noite.'],
        ],
      },
      {
        q: 'Complete: “Ayer no podía caminar. Hoy estoy ___ mejor: ya corro”.',
        right: ['mucho', 'Aumenta um comparativo: muito melhor.'],
        wrong: [
          ['más', '“Mejor” já traz o “más” dentro de si.'],
          ['muy', 'É o que o nosso “muito” sugere, mas não vai com comparativos.'],
          ['tan', 'Iguala adjetivos: “tan fuerte como antes”.'],
          ['tanto', 'Compara quantidades ou ações, e pediria “como”.'],
        ],
      },
      {
        text: [
          'Felicitaciones al hotel Altura, elegido el más moderno de la plaza. Es también el más antiguo, el más caro y el más barato de la plaza. Los turistas bajan del autobús, miran a un lado, miran al otro y entran. La llama de la puerta es muy amable.',
          source('Nota de jornal escrita para este livro.'),
        ],
        q: 'O que se entende sobre o hotel Altura?',
        right: [
          'não tem concorrentes',
          'Quem é o mais caro e o mais barato da praça está sozinho nela.',
        ],
        wrong: [
          ['foi reformado há pouco', 'Ser “o mais moderno” não exige tinta nova, se não há outro.'],
          ['cobra preços altos', 'Ele também é o mais barato.'],
          ['recebe poucos hóspedes', 'Os turistas descem do ônibus e entram.'],
          ['mente nos anúncios', 'Cada elogio é verdadeiro. O grupo é que é pequeno.'],
        ],
      },
      {
        q: 'Complete: “Nadie sabe en qué siglo hicieron este puente. Es ___”.',
        right: ['antiquísimo', 'É o superlativo de “antiguo”, e a frase fala de séculos.'],
        wrong: [
          ['fortísimo', 'Pode até ser forte, mas a pista é a idade.'],
          ['amabilísimo', 'Diz-se de quem é muito gentil.'],
          ['riquísimo', 'Serve para uma comida ou para um milionário.'],
          ['felicísimo', 'Pontes não costumam ficar felizes.'],
        ],
      },
      {
        text: [
          table(
            ['Pueblo', 'Escuelas', 'Minutos al hospital'],
            ['Peñas', '4', '50'],
            ['Robledo', '4', '20'],
            ['Lagunas', '3', '35'],
          ),
          source('Povoados e números inventados para este livro.'),
        ],
        q: 'Qual frase está de acordo com a tabela?',
        right: ['Robledo tiene tantas escuelas como Peñas.', 'Quatro de um lado, quatro do outro.'],
        wrong: [
          [
            'Peñas está más cerca del hospital que Robledo.',
            'São 50 minutos contra 20: é o mais distante.',
          ],
          ['Robledo tiene menos escuelas que Lagunas.', 'Tem uma a mais.'],
          ['Lagunas es el pueblo más cercano al hospital.', 'Com 35 minutos, fica em segundo.'],
          ['Peñas tiene el doble de escuelas que Lagunas.', 'O dobro de três seriam seis.'],
        ],
      },
      {
        text: [
          'A la entrada de Peñas hay dos carteles. El de madera, medio borrado, dice: «Aquí vive la gente más joven del valle». El de metal, con la pintura fresca, dice: «Aquí vive la gente más vieja del valle». Mi tío Amadeo los pintó los dos, y jura que nunca mintió.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Os dois cartazes podem ser verdadeiros porque',
        right: [
          'falam de épocas diferentes',
          'A madeira apagada é antiga. Os jovens de então são os avós de agora.',
        ],
        wrong: [
          ['falam de lugares diferentes', 'Os dois estão na entrada de Peñas.'],
          ['medem coisas diferentes', 'Os dois falam da idade dos moradores.'],
          [
            'ouviram pessoas diferentes',
            'O tio pintou ambos, e não se conta que tenha perguntado a ninguém.',
          ],
          ['se comparam a grupos diferentes', 'O grupo é sempre o vale.'],
        ],
      },
    ],
  },
});
