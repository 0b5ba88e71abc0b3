/*
 * Defines a topic on likeness and difference, from reading to exercises, open questions and a
 * quiz, and hands it all to `topic` as one object. Results of `card` are set into the reading's
 * template strings or stand as table cells, so a phrase and its translation stay where the phrase
 * is used. The exercise helpers are nested calls that receive the same topic id, and their
 * arguments go by position, so order carries the meaning. Open questions lead back to the reading
 * through `see`, which repeats the heading ids.
 */
import { callout, figure, heading, list, source, table, topic } from '#book/write.ts';
import { build, builder, card, interactive, listening, pairs, reflection } from './pieces.ts';

/**
 * In `listening`, the first of the three sentences is the one that fits the Portuguese meaning, so
 * don't reorder them. In `build`, the third argument lists words absent from the Spanish answer:
 * “la, como” beside “igual que”. `key` has ten letters for ten questions, each of A to E twice;
 * one right and four wrong options make five. Quiz reasons rest on details of their texts: the
 * boat takes 2 hours plus 4 of waiting, 6 against the bus's 5, and two speakers in thirty make
 * “pocos”, since half would be fifteen. Changing a number means rechecking every option.
 */
export default topic({
  id: 't1',
  title: 'Parecidos e diferentes',
  skills: ['EF08LI01', 'EF08LI19'],
  reading: [
    'O caderno chegou de Iñapari com uma mancha roxa na capa. A turma de Assis Brasil cheirou, discutiu e errou: não era açaí. Era *chicha morada*, um refresco peruano de milho roxo. Por baixo da mancha, em letra miúda, começava a conversa.',
    callout(
      'Página 1 · Yuliana, de Iñapari',
      `Hola, vecinos. ${card('Mi casa es de madera, igual que muchas de Assis Brasil.', 'Minha casa é de madeira, como muitas de Assis Brasil.')} Voy a la escuela en mototaxi. ${card('El mototaxi de aquí tiene tres ruedas y techo.', 'O mototáxi daqui tem três rodas e teto.', 'Techo é o teto e também o telhado.')} Cuando llueve, nadie se moja. ¿El de ustedes es así?`,
    ),
    callout(
      'Página 2 · Samir, de Assis Brasil',
      `Hola, Yuliana. ${card('El nuestro se llama igual, pero es muy distinto.', 'O nosso tem o mesmo nome, mas é muito diferente.')} Es una moto con dos ruedas y un casco. Cuando llueve, llego [[mojado|molhado]]. ${card('Tu río y el mío son el mismo.', 'O seu rio e o meu são o mesmo.', 'Em espanhol, o possessivo sozinho leva artigo.')} ¡Y la hora también! ${card('En Bolivia, en cambio, es una hora más tarde.', 'Já na Bolívia é uma hora mais tarde.', 'En cambio avisa que vem o contrário.')}`,
    ),
    source('Páginas escritas para este livro.'),
    'Uma palavra, dois veículos. Comparar é isto: achar o que duas coisas têm em comum, a **semelhança**, e o que as separa, a **diferença**. O espanhol tem peças para cada lado.',
    table(
      ['Para aproximar', 'Para separar'],
      [
        card('igual que', 'Igual a, do mesmo jeito que.', 'Samir canta igual que su padre.'),
        card(
          'a diferencia de',
          'Ao contrário de.',
          'Depois vem quem é diferente: a diferencia de Samir.',
        ),
      ],
      [
        card('tener en común', 'Ter em comum.', 'Tenemos mucho en común.'),
        card('mientras que', 'Enquanto, ao passo que.', 'Ele junta duas frases que se opõem.'),
      ],
      ['[[parecido a|parecido com]]', '[[distinto de|diferente de]]'],
      ['[[los dos, ambos|os dois, ambos]]', '[[ninguno de los dos|nenhum dos dois]]'],
    ),
    'Cuidado com as palavrinhas. *Parecido* e *parecerse* pedem **a**: [[Samir se parece a su abuelo.|Samir se parece com o avô.]] E *mismo* concorda com a coisa: *la misma hora, los mismos días*. A ponte vira masculina: *el mismo puente*. Sem nada ao lado, fica [[lo mismo|a mesma coisa]]: *Yo pienso lo mismo.*',
    heading('Até onde vai a comparação?', 't1-alcance'),
    'Na página 3, alguém escreveu: *En Assis Brasil todos llegan mojados a la escuela.* Wilber riscou *todos*. Ele vai de guarda-chuva. A frase nasceu de um caso, o de Samir, e quis valer para uma cidade. É uma **generalização**. Quando ela gruda num povo e vira rótulo, chama-se **estereótipo**.',
    figure('01-alcance.svg', {
      alt: 'Quatro meias-luas, uma dentro da outra: yo, mi clase, mi ciudad, mi país. Em cada uma há mais pontinhos, que são pessoas.',
      caption: 'Quanto maior a volta, mais gente é preciso ouvir antes.',
    }),
    list(
      '*A mí me gusta*: isso eu sei sozinho.',
      '*En mi clase, [[casi todos|quase todos]]*: dá para contar as mãos levantadas.',
      '*[[Pocos|Poucos]], la mitad, muchos*: alguém tem de ter contado.',
      '*Los peruanos son*: tamanho grande demais para quase toda frase.',
    ),
    heading('Comparar para quê?', 't1-para-que'),
    'Ninguém em Assis Brasil sabia o que era um *juane*. Yuliana poderia dar a receita. Preferiu um atalho: [[Es como la pamonha de ustedes, pero de arroz con pollo.|É como a pamonha de vocês, mas de arroz com frango.]] A comparação serviu para **explicar**. Noutro dia ela serve para **escolher**, **elogiar**, **reclamar** ou dizer a alguém “você é dos meus”.',
    callout(
      'Quatro perguntas a uma comparação',
      'As duas coisas são do mesmo tipo? Quantos casos foram vistos? São da mesma época? Ficou alguma parte de fora? Uma comparação pode usar só números certos e ainda assim enganar.',
    ),
  ],
  parts: [
    interactive(
      't1',
      builder(
        't1',
        build('O pátio é igual ao de Nayra.', 'El patio es igual que el de Nayra.', 'la, como', [
          'Semelhança',
          'igual que',
          'Na comparação, igual faz par com que. O segundo “el” evita repetir “patio”.',
          'Hablas igual que tu tía.',
          'Mi mochila es igual que la tuya.',
        ]),
        build('Samir se parece com o avô.', 'Samir se parece a su abuelo.', 'con, de', [
          'Semelhança',
          'parecerse a',
          'O nosso “com” vira “a”. O verbo muda com a pessoa: me parezco, te pareces, se parece.',
          'Me parezco a mi hermana.',
          '¿A quién te pareces?',
        ]),
        build('Minhas primas têm muito em comum.', 'Mis primas tienen mucho en común.', 'muy', [
          'Semelhança',
          'tener en común',
          'Depois do verbo, “muito” é mucho. Muy só acompanha adjetivo ou advérbio.',
          'No tenemos nada en común.',
          'Son muy parecidas.',
        ]),
        build(
          'Você lê, enquanto eu desenho.',
          'Tú lees, mientras que yo dibujo.',
          'dibujas, cuando',
          [
            'Diferença',
            'mientras que',
            'Põe duas ações frente a frente. O verbo muda porque a pessoa muda.',
            'Él grita, mientras que ella escucha.',
            'Yo sumo, mientras que tú restas.',
          ],
        ),
      ),
      listening(
        't1',
        [
          'Yuliana fala da irmã.',
          [
            'Mi hermana es tan terca como yo.',
            'Mi hermana es más terca que yo.',
            'Mi hermana no es terca como yo.',
          ],
          'As duas irmãs são igualmente teimosas.',
          '*Tan… como* deixa as duas no mesmo nível.',
        ],
        [
          'Samir compara o que vê da janela.',
          [
            'Tu calle se parece mucho a la mía.',
            'Tu clase se parece mucho a la mía.',
            'Tu calle no se parece a la mía.',
          ],
          'A rua de um lembra muito a do outro.',
          '*Calle* é rua; *clase*, a turma.',
        ],
        [
          'Wilber responde a um colega na fila.',
          [
            'A mí tampoco me gusta esperar.',
            'A mí también me gusta esperar.',
            'A mi tía no le gusta esperar.',
          ],
          'Ele também não gosta de esperar.',
          '*Tampoco* acompanha uma frase que nega.',
        ],
      ),
      pairs('t1', {
        terco: 'teimoso',
        callado: 'de poucas palavras',
        travieso: 'arteiro',
        orgulloso: 'orgulhoso',
        amable: 'gentil',
        acogedor: 'aconchegante',
      }),
      reflection(
        't1',
        'Dois lugares por onde você passa sempre: em que um faz lembrar o outro?',
        'A padaria e o posto de saúde têm o mesmo banco verde, e nele as pessoas…',
      ),
    ),
  ],
  questions: [
    {
      ask: 'Escreva quatro frases em espanhol que comparem Iñapari e Assis Brasil, com o que o caderno conta. Use duas expressões que aproximam e duas que separam.',
      hint: 'Com dois instrumentos, ficaria assim: “La guitarra tiene cuerdas, igual que el violín. El violín, en cambio, se toca con arco.” Antes de escrever, faça duas listas: o que é igual e o que não é.',
      see: 't1-text',
    },
    {
      ask: 'Alguém de Madri nunca viu farinha de mandioca. Explique em três linhas de espanhol o que ela é, por comparação.',
      hint: 'Para o açaí, daria para começar com “Es una fruta morada, parecida a la uva, pero…”. Diga a que a coisa se parece e, logo depois, o ponto em que a semelhança acaba.',
      see: 't1-para-que',
    },
    {
      ask: 'Mototáxi é um nome para dois veículos. Ache uma palavra do português que também mude de coisa quando muda de lugar, e conte um mal-entendido que ela poderia causar.',
      hint: 'Com bergamota e mexerica acontece o contrário: dois nomes, uma fruta. Procure entre pães, brincadeiras e roupas. Depois imagine um visitante fazendo um pedido.',
      see: 't1-text',
    },
    {
      ask: 'Um folheto de turismo diz: “Los brasileños son alegres.” Reescreva a frase de duas maneiras, cada vez com um alcance menor. O que se perde e o que se ganha?',
      hint: 'Experimente primeiro com “Los abuelos son pacientes”. Quantos avós o autor conheceu? “El abuelo de Nelma es paciente” já se pode conferir. Entre as duas frases cabem outras.',
      see: 't1-alcance',
    },
    {
      ask: 'Duas escolas inventadas disputam qual é a melhor. Uma tem mais computadores; a outra, mais professores. O que você ainda perguntaria antes de decidir?',
      hint: 'Use as quatro perguntas do conteúdo. Se fossem dois barcos, um mais veloz e outro mais cheio, você perguntaria para onde cada um vai, e com que tempo.',
      see: 't1-para-que',
    },
    {
      ask: 'Crie duas irmãs gêmeas que se parecem por fora e em mais nada. Apresente-as com seis adjetivos em espanhol.',
      hint: 'Dê uma cena a cada adjetivo. Em vez de só dizer que o gato é “travieso”, conte que ele abriu a geladeira. E atenção ao feminino: “terca”, “callada”, mas “amable”.',
      see: 't1-text',
    },
    {
      ask: 'Anote três comparações que ouvir hoje, sem dizer de quem são. O que cada pessoa queria com a sua?',
      hint: '“Esse ônibus parece uma sauna” não fala de banho. Quem disse isso queria reclamar, fazer rir ou avisar? Às vezes são duas coisas juntas.',
      see: 't1-para-que',
    },
  ],
  quiz: {
    id: 'quiz-t1',
    label: 'Semelhanças e diferenças',
    key: 'CADBEACEBD',
    questions: [
      {
        text: [
          'En junio comemos juane. Se parece a la pamonha, pero es de arroz con pollo y va envuelto en una hoja. El de mi abuela es mejor que el de la tienda, y el de la tienda cuesta más. Si un día lo ves en el mercado, busca un paquete verde atado con hilo.',
          source('Página de caderno escrita para este livro.'),
        ],
        q: 'Nessa página, a pamonha entra na comparação para',
        right: [
          'dar ideia de algo desconhecido',
          'O leitor conhece a pamonha, e por ela imagina o juane.',
        ],
        wrong: [
          [
            'escolher entre duas receitas',
            'Quem é medido e escolhido é o juane da avó, contra o da loja.',
          ],
          ['reclamar de um preço alto', 'O preço é do juane da loja. A pamonha não tem preço ali.'],
          ['elogiar quem cozinha bem', 'O elogio à avó vem depois, em outra comparação.'],
          [
            'mostrar um gosto em comum',
            'Ela não diz que gosta de pamonha: diz com que o juane se parece.',
          ],
        ],
      },
      {
        text: [
          'Este mes visité las casas de Iñapari, de la primera a la última, con mi libreta. Llamé, saludé y pregunté qué desayunan. En casi todas me dijeron lo mismo que decimos en la mía: pan con [[palta|abacate]]. Mi profesora, que es de Lima, se sorprendió mucho.',
          source('Relato de Edgar, escrito para este livro.'),
        ],
        q: 'O que Edgar descobriu vale, no máximo, para',
        right: ['a cidade dele', 'Ele foi de casa em casa, e não pulou nenhuma.'],
        wrong: [
          ['ele mesmo', 'Ele contou a própria casa e mais todas as outras.'],
          ['a família dele', 'A família foi só o começo da lista.'],
          ['a escola dele', 'A professora ouviu o resultado. Não foi ali que ele perguntou.'],
          ['o país dele', 'Lima também é Peru, e nela ele não bateu em porta nenhuma.'],
        ],
      },
      {
        text: [
          'Tu escuela tiene trescientos alumnos; la mía, ochenta. Ustedes van de camiseta, mientras que nosotros llevamos camisa blanca. Tú caminas, yo llego en mototaxi. En el recreo jugamos al vóley, y ustedes al fútbol. Pero a las siete de la mañana ambos estamos bostezando en el aula, y a las doce y media corremos a la puerta.',
          source('Página de caderno escrita para este livro.'),
        ],
        q: 'O que é igual nas duas escolas?',
        right: ['o horário', 'Às sete os dois bocejam, e ao meio-dia e meia os dois saem.'],
        wrong: [
          ['o uniforme', '“Mientras que” separa a camiseta da camisa branca.'],
          ['o tamanho', 'Uma tem trezentos alunos; a outra, oitenta.'],
          ['o recreio', 'De um lado se joga vôlei; do outro, futebol.'],
          ['o transporte', 'Um vai a pé, o outro, de mototáxi.'],
        ],
      },
      {
        q: 'Complete: “El perro de Tomasa es muy ___ un zorro. De lejos, todos se confunden”.',
        right: ['parecido a', 'Quem confunde vê semelhança. E “parecido” pede “a”.'],
        wrong: [
          ['mientras que', 'Depois dele viria outra frase, com verbo.'],
          ['igual que', 'Não se junta a “muy”: uma coisa é igual ou não é.'],
          ['a diferencia de', 'Separaria o cão da raposa, e ninguém se confundiria.'],
          ['en común', 'Precisa do verbo “tener”: “tienen mucho en común”.'],
        ],
      },
      {
        text: [
          '—No me gusta madrugar —dice Nayra.',
          '—A mí sí —responde Neida—. Se oyen los gallos.',
          '—A mí también —dice Eulogio.',
          '—Yo me levanto a las cuatro, y tan contento —cuenta Delmiro.',
          '—A mí tampoco —murmura Edgar.',
          '—Pues yo duermo hasta las diez, ¡qué pena! —suspira Tomasa.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'Quem sente o mesmo que Nayra?',
        right: ['Edgar', '“Tampoco” se junta a quem disse não.'],
        wrong: [
          ['Neida', '“A mí sí” responde o contrário do que se ouviu.'],
          ['Delmiro', 'Ele se levanta às quatro, e contente.'],
          ['Tomasa', 'Ela dorme até tarde e acha uma pena: gostaria de madrugar.'],
          ['Eulogio', 'O “también” dele acompanha Neida, que gosta.'],
        ],
      },
      {
        text: [
          'Señor director: el anuncio dice que el barco tarda dos horas y el autobús, cinco. Lo comprobé el lunes, reloj en mano, y es verdad. Lo que nadie anuncia es la espera en el puerto, que fue de cuatro. Mi vecino, que nunca subió a un barco, ya compró su pasaje.',
          source('Carta de leitor escrita para este livro.'),
        ],
        q: 'Segundo a carta, a comparação do anúncio engana porque',
        right: [
          'deixa uma parte de fora',
          'As duas horas são exatas. Faltou somar as quatro de espera.',
        ],
        wrong: [
          ['junta coisas de tipos diferentes', 'Barco e ônibus fazem a mesma viagem.'],
          [
            'se apoia em um caso só',
            'Uma viagem só é a da carta. Não se sabe quantas o anúncio mediu.',
          ],
          ['usa um dado que já mudou', 'Na segunda-feira o tempo de barco ainda era aquele.'],
          [
            'vem de quem não viajou',
            'Quem nunca subiu num barco é o vizinho, e ele não fez o anúncio.',
          ],
        ],
      },
      {
        text: [
          'Mi hermano Delmiro habla poco. Cuando pierde al vóley, dice que el sol le daba en los ojos. Cambia de idea sin problema, siempre que nadie note que se equivocó. Y si le ofreces una mano con tres sacos de arroz, se ríe: «¿Ayuda? ¿Yo?».',
          source('Retrato escrito para este livro.'),
        ],
        q: 'Que adjetivo descreve melhor o irmão?',
        right: ['orgulloso', 'Perder, errar e precisar de ajuda: nada disso ele admite.'],
        wrong: [
          ['terco', 'O teimoso não muda de ideia. Ele muda, escondido.'],
          ['callado', 'Ele fala pouco, mas o retrato gasta três frases com outra coisa.'],
          ['travieso', 'Não há nenhuma arte dele no texto.'],
          ['amable', 'Rir de quem oferece ajuda não é gentileza.'],
        ],
      },
      {
        text: [
          'Mi abuela Rosenda se parece al puente. No es que una a la gente: mis tíos no se hablan hace años. Tampoco es que sepa esperar. Pero por el puente pasa un camión, pasa otro, y él no se queja. Por ella pasaron un incendio, la deuda de la tienda y la enfermedad del abuelo. Todavía canta cuando barre.',
          source('Texto escrito para este livro.'),
        ],
        q: 'O que a avó e a ponte têm em comum?',
        right: ['aguentam peso', 'Caminhões de um lado; do outro, incêndio, dívida e doença.'],
        wrong: [
          ['sabem esperar', 'A avó é impaciente, diz o neto.'],
          ['juntam pessoas', 'A ponte, sim. A avó não conseguiu juntar os filhos.'],
          ['guardam histórias', 'Ele conta o que ela viveu. Da ponte não sai história nenhuma.'],
          ['fazem companhia', 'Ela canta sozinha, e a ponte nem isso.'],
        ],
      },
      {
        q: 'Complete: “Samir y Yuliana nunca se han visto, pero todos los días miran ___ puente”.',
        right: ['el mismo', '“Puente” é masculino.'],
        wrong: [
          ['la misma', 'É o que o português sugere: a mesma ponte.'],
          ['los mismos', 'Os dois são muitos olhos, mas a ponte é uma.'],
          ['las mismas', 'Serviria para “las mismas aguas”.'],
          ['lo mismo', 'Fica sozinho, sem substantivo: “ven lo mismo”.'],
        ],
      },
      {
        text: [
          'En mi clase somos treinta. Pregunté quién habla otra lengua además del español. Eulogio levantó la mano: en su casa conversan en quechua. Neida también: aprendió portugués en la tienda de su madre. Ceferina la levantó para ir al baño. Los demás miraron por la ventana.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Nessa turma, quantos falam outra língua além do espanhol?',
        right: ['pocos', 'São dois em trinta. A terceira mão era por outro motivo.'],
        wrong: [
          ['todos', 'Todos falam espanhol. A pergunta era sobre outra língua.'],
          ['casi todos', 'Quase todos olharam pela janela.'],
          ['la mitad', 'A metade de trinta seriam quinze mãos.'],
          ['ninguno', 'Eulogio fala quéchua, e Neida, português.'],
        ],
      },
    ],
  },
});
