/*
 * Builds one Portuguese-language lesson on Spanish hay, estar and ser and exports it as the value
 * returned by topic. The nested helper calls run first, when the module loads, so topic receives
 * their finished results inside one object literal. The reading sets out the rules through a map
 * and a note, the parts drill the same contrasts, and the open questions and quiz apply them to
 * new scenes. Strings tie these sections together: heading ids reappear as see targets, and the
 * 03-mapa.svg figure serves both the reading and the last quiz question, so an edit in one place
 * can invalidate another.
 */
import { callout, figure, glossary, heading, list, source, table, topic } from '#book/write.ts';
import { build, builder, card, fill, interactive, listening, reflection } from './pieces.ts';

/**
 * Order carries meaning here. In each listening and fill entry the first option is the correct
 * one: “El pozo ___ seco” lists está before hay and es. Each build takes the Portuguese sentence,
 * the Spanish answer, then extra words absent from that answer. The see values t3-festa,
 * t3-sentido, t3-genero and t3-palavras repeat heading ids, so rename both together. The quiz key
 * holds ten letters from A to E for ten questions, each with one right and four wrong answers;
 * adding or removing a question means changing the key's length too. Card results are interpolated
 * into template strings, so they must convert to usable text.
 */
export default topic({
  id: 't3',
  title: 'O que há, onde está, como é',
  skills: ['EF08LI01'],
  reading: [
    'A encomenda de Yamile foi parar no galinheiro. A culpa foi do mapa: Duván tinha desenhado a casa antes da ponte, e ela fica depois. O erro custou onze ovos e rendeu um mapa novo, com um bilhete. Estamos no Quindío, terra de café, na Colômbia.',
    figure('03-mapa.svg', {
      alt: 'Mapa de um caminho. À esquerda, a escola azul e o galinheiro. No meio, um rio com uma ponte. À direita, o cafezal e, depois dele, a casa amarela.',
      caption: 'O mapa novo. Quem chega vem da esquerda.',
    }),
    callout(
      'Para el mensajero',
      card(
        'Hay una casa amarilla después del puente.',
        'Há uma casa amarela depois da ponte.',
        'Hay apresenta o que o leitor ainda não conhece.',
      ),
      card(
        'La casa está detrás del cafetal.',
        'A casa está atrás do cafezal.',
        'Agora ela já é conhecida: la casa está.',
      ),
      `No corra. ${card('Los perros son mansos, pero hoy están bravos.', 'Os cachorros são mansos, mas hoje estão zangados.', 'Ser é o jeito deles; estar, o dia de hoje.')}`,
      card(
        'No hay timbre, pero hay una campana.',
        'Não há campainha, mas há um sino.',
        'Campana é sino; a campainha é timbre.',
      ),
      `¿Llega por la tarde? ${card('El café está listo a las tres.', 'O café fica pronto às três.', 'Estar listo é estar pronto.')}`,
      `Si no abre nadie, busque en la escuela: ${card('hoy la reunión es allí.', 'hoje a reunião é lá.', 'Reunião acontece, e por isso vai com ser.')}`,
    ),
    source('Bilhete escrito para este livro.'),
    'Três verbos fizeram o trabalho. **Hay** põe a coisa no mapa. **Está** diz onde ela fica. **Es** conta como ela é. Até aqui, você já sabia. Agora, três curvas do caminho.',
    heading('Primeira curva: a festa não “está”', 't3-festa'),
    'Casas, pessoas e sapatos *están* em algum lugar. O que **acontece** num lugar pede *ser*: [[La fiesta es en la plaza.|A festa é na praça.]] Pergunte *¿Dónde está la escuela?* e mandam você ao prédio. Pergunte *¿Dónde es la reunión?* e mandam você à reunião.',
    heading('Segunda curva: troque o verbo, troque o sentido', 't3-sentido'),
    table(
      ['Com ser', 'Com estar'],
      ['[[es verde]]: tem essa cor', '[[está verde]]: não amadureceu'],
      ['[[es listo]]: é esperto', '[[está listo]]: está pronto'],
      ['[[es aburrido]]: é chato', '[[está aburrido]]: está entediado'],
      ['[[es rico]]: tem dinheiro', '[[está rico]]: está gostoso'],
    ),
    'À esquerda, uma característica. À direita, um estado: como a coisa anda agora. Um tomate pode *ser verde* sem *estar verde*: há tomates que amadurecem dessa cor.',
    heading('Terceira curva: ela, a leite', 't3-genero'),
    'O adjetivo concorda com o nome, mesmo de longe: *Las fincas del otro lado del río son pequeñas*. O problema é que alguns nomes trocam de gênero na fronteira.',
    list(
      'Viram femininos: [[la leche|o leite]], [[la sal|o sal]], [[la miel|o mel]], [[la señal|o sinal]], [[la nariz|o nariz]].',
      'Viram masculinos: [[el árbol|a árvore]], [[el color|a cor]], [[el paisaje|a paisagem]], [[el viaje|a viagem]], [[el dolor|a dor]].',
    ),
    'Por isso, *la leche está **fría*** e *el árbol está **seco***.',
    heading('Palavras de botas e de sapatos', 't3-palavras'),
    glossary({
      finca: 'Sítio ou fazenda, na Colômbia.',
      vereda: 'Na Colômbia, comunidade rural. Na Argentina e no Peru, calçada.',
      potrero: 'Pasto cercado.',
      cosecha: 'Colheita.',
      barro: 'Lama.',
      cuadra: 'Quarteirão, na maior parte da América.',
      paradero: 'Ponto de ônibus, na Colômbia e no Peru.',
      alquiler: 'Aluguel.',
    }),
  ],
  parts: [
    interactive(
      't3',
      builder(
        't3',
        build('Há dois cavalos no pasto.', 'Hay dos caballos en el potrero.', 'Están, son, la', [
          'Existência',
          'hay',
          'Apresenta algo novo e fica igual no singular e no plural.',
          'Hay un caballo.',
          'Hay muchos caballos.',
        ]),
        build('A festa é na casa de Olga.', 'La fiesta es en casa de Olga.', 'está, hay, son', [
          'Acontecimento',
          'ser + lugar',
          'O que acontece vai com ser. A casa, que não sai do lugar, vai com estar.',
          'El partido es en Armenia.',
          'La casa está en Armenia.',
        ]),
        build('O leite não está muito frio.', 'La leche no está muy fría.', 'El, es, frío', [
          'Gênero',
          'la leche',
          'O nome é feminino em espanhol e leva o adjetivo com ele.',
          'La miel está cara.',
          'La sal está húmeda.',
        ]),
        build(
          'Os caminhos que vão ao rio estão enlameados.',
          'Los caminos que van al río están embarrados.',
          'son, va, embarrado',
          [
            'Estado',
            'están + adjetivo',
            'A lama seca: é um estado. O adjetivo concorda com “los caminos”, lá no começo.',
            'Las botas están limpias.',
            'El camino está cerrado.',
          ],
        ),
      ),
      listening(
        't3',
        [
          'Leidy responde a quem procura o chefe.',
          [
            'El jefe está en la bodega.',
            'El jefe estaba en la bodega.',
            'El jefe entra en la bodega.',
          ],
          'O chefe se encontra agora no depósito.',
          '*Está* é agora; *estaba*, antes.',
        ],
        [
          'Arley abre uma goiaba.',
          [
            'La guayaba está verde por dentro.',
            'La guayaba es verde por fuera.',
            'La guayaba está roja por dentro.',
          ],
          'Por dentro, a fruta ainda não amadureceu.',
          '*Por dentro* e *por fuera* são os dois lados da casca.',
        ],
        [
          'Alguém telefona para a rodoviária.',
          [
            '¿Hay un autobús a las nueve?',
            '¿Es este el autobús de las nueve?',
            '¿Hay un autobús a las doce?',
          ],
          'A pessoa quer saber se existe ônibus às nove.',
          '*Hay* pergunta se existe; *es este* já apontaria para um ônibus.',
        ],
      ),
      fill(
        't3',
        [
          'Detrás del potrero ___ un pozo.',
          ['hay', 'está', 'es'],
          'O poço aparece pela primeira vez, e com “un”.',
        ],
        [
          'El pozo ___ seco desde marzo.',
          ['está', 'hay', 'es'],
          'Seco é um estado, e pode mudar com a chuva.',
        ],
        [
          'La feria del café ___ en la plaza.',
          ['es', 'está', 'hay'],
          'Uma feira acontece: vai com *ser*.',
        ],
        [
          'El mango ___ verde: espera una semana.',
          ['está', 'es', 'hay'],
          'Em uma semana ele amadurece. É um estado.',
        ],
        [
          'En el paradero ya no ___ sillas libres.',
          ['hay', 'está', 'es'],
          'Fala do que existe. *Hay* não muda no plural.',
        ],
      ),
      reflection(
        't3',
        'Feche os olhos e entre num lugar de que você gosta. O que há ali? Como está hoje?',
        'Há uma janela que só abre pela metade, e hoje ela está…',
      ),
    ),
  ],
  questions: [
    {
      ask: 'Desenhe o mapa de um lugar inventado, com cinco coisas. Descreva-o em seis frases de espanhol: duas com “hay”, duas com “está” e duas com “es”.',
      hint: 'Num navio, ficaria assim: “Hay una cocina. La cocina está debajo de la cubierta. Es estrecha y caliente.” Cada coisa pode ganhar as três frases, nessa ordem.',
      see: 't3-text',
    },
    {
      ask: 'Um visitante perguntou “¿Dónde está la iglesia?” e perdeu o casamento. Explique o que ele deveria ter perguntado, e por quê.',
      hint: 'Com um jogo aconteceria o mesmo: o estádio está num lugar, e a partida pode ser em outro. O que não sai do chão? O que tem hora para começar?',
      see: 't3-festa',
    },
    {
      ask: 'Escreva em espanhol, em cinco linhas, um anúncio para alugar uma casa impossível: um farol, um balão, a barriga de uma baleia.',
      hint: 'Para uma casa na árvore: “Es pequeña y está a seis metros del suelo. No hay ascensor.” Os defeitos também entram, de preferência como se fossem vantagens.',
      see: 't3-text',
    },
    {
      ask: 'O guia perguntou se podiam sair, e o turista respondeu “¡Soy listo!”. O que ele quis dizer, e o que o guia ouviu? Escreva o resto da conversa.',
      hint: 'Se ele dissesse “soy aburrido” numa festa, alguém correria para consolá-lo. Comece pela cara do guia. As falas podem misturar as duas línguas.',
      see: 't3-sentido',
    },
    {
      ask: 'Uma colombiana marca um encontro na “vereda”, e um argentino vai. Onde cada um espera? Conte o desencontro.',
      hint: 'Um brasileiro que marca “no ponto” também pode confundir um estrangeiro. Descreva os dois lugares com uma frase de “hay” em cada um, e deixe o telefone sem bateria.',
      see: 't3-palavras',
    },
    {
      ask: 'Escolha quatro nomes que trocam de gênero entre as duas línguas. Escreva com cada um uma frase em espanhol que tenha um adjetivo.',
      hint: 'Com “a ponte” daria “El puente es estrecho”. Evite adjetivos como “grande” e “verde”, que não mostram se você acertou.',
      see: 't3-genero',
    },
    {
      ask: 'Uma comunidade rural vai ganhar uma coisa só: uma ponte, um posto de saúde ou uma torre de telefone. O que você perguntaria aos moradores antes de escolher?',
      hint: 'Se a escolha fosse entre um barco e um professor, a primeira pergunta seria “O que já há aqui?”. Depois vêm “Onde está?” e “Como está?”. Faça uma de cada tipo.',
    },
  ],
  quiz: {
    id: 'quiz-t3',
    label: 'Ser, estar e hay',
    key: 'ECADBDEABC',
    questions: [
      {
        text: [
          'Mamá: las botas de Hernán no están en el portón, donde las deja siempre. En la cocina solo hay barro. Las huellas pasan por el gallinero, donde las gallinas están muy nerviosas, y bajan al río. Allí, a la sombra del puente, hay un hombre dormido. Tiene los pies bien calientes.',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'Onde estão as botas?',
        right: ['embaixo da ponte', 'Nos pés quentes de quem dorme à sombra dela.'],
        wrong: [
          ['no portão', 'É o lugar de sempre. Hoje, não.'],
          ['na cozinha', 'Ali elas passaram e deixaram lama.'],
          ['no galinheiro', 'As galinhas ainda estão nervosas com a passagem delas.'],
          ['na água do rio', 'As pegadas descem até o rio, e param na sombra.'],
        ],
      },
      {
        q: 'Complete: “En mi cuadra ___ dos paraderos, y ninguno tiene techo”.',
        right: ['hay', 'Diz o que existe, e não muda no plural.'],
        wrong: [
          ['es', 'Contaria como algo é: “es una cuadra larga”.'],
          ['está', 'Diria onde fica algo já conhecido, e no singular.'],
          ['son', 'O plural tenta, mas aqui nada é descrito.'],
          ['están', 'Serviria para “los paraderos”, com artigo.'],
        ],
      },
      {
        text: [
          '—Clemencia, ¿dónde está la escuela?',
          '—Está después del puente. Es azul.',
          '(*Una hora más tarde.*)',
          '—Estoy aquí. Es azul, son las cuatro y no hay nadie. ¿La fiesta de la escuela no es hoy?',
          '—Sí, a las cuatro. Es en la plaza.',
          source('Mensagens escritas para este livro.'),
        ],
        q: 'Quem pergunta perdeu a festa porque',
        right: ['perguntou por outra coisa', 'Quis saber do prédio. A festa era em outro lugar.'],
        wrong: [
          ['chegou depois da hora', 'São quatro horas, e a festa é às quatro.'],
          ['errou o dia marcado', 'É hoje mesmo.'],
          [
            'recebeu direções falsas',
            'A escola é azul e fica depois da ponte, como Clemencia disse.',
          ],
          ['confundiu dois prédios', 'Ele está diante da escola certa, e sozinho.'],
        ],
      },
      {
        text: [
          '**SE ALQUILA CASA DE FINCA**',
          'Es amarilla y está amueblada. El agua baja de la montaña; la luz llegó en 1998. Los vecinos están a cinco minutos y son muy conversadores. Ideal para quien está cansado de que lo llamen: aquí, el teléfono es un pisapapeles.',
          source('Anúncio escrito para este livro.'),
        ],
        q: 'O que não há nessa casa?',
        right: [
          'sinal de celular',
          'Um telefone que só serve de peso de papel não recebe chamadas.',
        ],
        wrong: [
          ['água', 'Ela desce da montanha.'],
          ['energia elétrica', 'Chegou em 1998, e não se diz que foi embora.'],
          ['móveis', '“Amueblada” quer dizer mobiliada.'],
          ['gente por perto', 'Os vizinhos moram a cinco minutos, e conversam muito.'],
        ],
      },
      {
        q: 'Leidy grita da cozinha: “¡El arroz está listo!”. Como está o arroz?',
        right: ['pronto', '“Estar listo” é estar pronto.'],
        wrong: [
          ['cru', 'Então ela gritaria que falta um pouco.'],
          ['queimado', 'Seria “quemado”, e o grito, outro.'],
          ['gostoso', 'Seria “está rico”. Ninguém provou ainda.'],
          ['esperto', 'Isso é “ser listo”, e arroz não costuma ser.'],
        ],
      },
      {
        text: [
          'Arley es callado y un poco perezoso. Los lunes llega tarde, silbando. Hoy llegó antes que el sol. Habló sin parar, barrió dos veces la misma bodega y preguntó tres veces la hora. A las nueve viene el comprador de café.',
          source('Retrato escrito para este livro.'),
        ],
        q: 'Como Arley está hoje?',
        right: ['nervoso', 'Ele espera o comprador, e não consegue ficar parado.'],
        wrong: [
          ['calado', 'Ele é assim. Hoje falou sem parar.'],
          ['preguiçoso', 'É o costume dele, e não o dia: varreu duas vezes.'],
          ['alegre', 'O assobio é das outras segundas-feiras.'],
          ['cansado', 'Fez muita coisa, mas ainda nem chegou a hora que importa.'],
        ],
      },
      {
        text: [
          '—¿Y el profesor nuevo, Nidia?',
          '—Es aburrido.',
          '—¡Pobre! Que venga el domingo a jugar al dominó. O préstale un libro.',
          '—No, Clemencia. Los que estamos aburridos somos nosotros.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'No começo, Clemencia entendeu que o professor',
        right: ['não tinha o que fazer', 'Ela ouviu “está aburrido” e ofereceu distração.'],
        wrong: [
          ['dava aulas chatas', 'É o que Nidia disse. Clemencia só entende no fim.'],
          ['não gostava de ler', 'O livro é um remédio, e não uma queixa.'],
          ['tinha ficado doente', '“¡Pobre!” é pena, mas dominó não cura febre.'],
          ['queria ir embora', 'Ninguém fala em partida.'],
        ],
      },
      {
        text: [
          '¡No la tomes! Está abierta desde el lunes y huele mal. Los de abajo están buenos, pero son de Hernán. El otro, el de la puerta, es nuevo: ábrelo, si quieres.',
          source('Bilhete de geladeira escrito para este livro.'),
        ],
        q: 'Do que o bilhete avisa que não se deve tomar?',
        right: ['leche', '“La” e “abierta” pedem um feminino, e leite é feminino em espanhol.'],
        wrong: [
          ['jugo', 'É masculino: “no lo tomes, está abierto”.'],
          ['yogur', 'Também é masculino, como “el otro”.'],
          ['caldo', 'Seria “abierto”, com “o”.'],
          ['refrescos', 'O plural combina com “los de abajo”.'],
        ],
      },
      {
        text: [
          'Aquí hay sombra, pero no hay paredes. Somos doce y nadie se ve: solo se oyen los sombreros contra las hojas. Cada uno lleva una canasta en la cintura. Los rojos caen dentro. Los verdes se quedan donde están, hasta la próxima semana.',
          source('Texto escrito para este livro.'),
        ],
        q: 'Onde está quem escreve?',
        right: ['no cafezal', 'Colhem-se os grãos vermelhos; os verdes ainda não estão maduros.'],
        wrong: [
          ['no pasto', 'Pasto tem capim baixo. Ali as folhas escondem doze pessoas.'],
          ['na feira', 'Há cestas, mas ninguém compra nem vende.'],
          ['na calçada', 'Chapéus e sombra, talvez. Grãos que esperam uma semana, não.'],
          ['no ponto de ônibus', 'Doze pessoas esperariam juntas, à vista umas das outras.'],
        ],
      },
      {
        text: [
          figure('03-mapa.svg', {
            alt: 'Mapa de um caminho. À esquerda, a escola azul e o galinheiro. No meio, um rio com uma ponte. À direita, o cafezal e, depois dele, a casa amarela.',
          }),
        ],
        q: 'Qual frase está de acordo com o mapa?',
        right: [
          'El cafetal está entre el río y la casa.',
          'Da ponte até a casa amarela, passa-se por ele.',
        ],
        wrong: [
          ['La escuela está al lado del cafetal.', 'Há um rio entre os dois.'],
          ['Hay dos puentes en el camino de la casa.', 'Há um só.'],
          [
            'El gallinero está detrás de la casa.',
            'Ele fica do outro lado do rio, perto da escola.',
          ],
          ['No hay árboles ni plantas en el mapa.', 'Os pés de café contam.'],
        ],
      },
    ],
  },
});
