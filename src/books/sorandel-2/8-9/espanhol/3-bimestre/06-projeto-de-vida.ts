/*
 * Builds one lesson for Portuguese speakers learning Spanish, on stating plans near and far in
 * time, and hands it to topic() as a single default export. The three dated sheets in the reading
 * supply the grammar that everything after them relies on: cuando with the present subjunctive,
 * and antes de, después de and para with the infinitive. The exercises in parts practise those
 * patterns, the open questions point back to sections of the reading, and the quiz applies both
 * the grammar and the idea of a life plan to fresh texts. The order matters for the learner,
 * because later explanations assume the earlier sections have been read.
 */
import { callout, heading, list, source, table, topic } from '#book/write.ts';
import { build, builder, card, interactive, listening, reflection, statements } from './pieces.ts';

/**
 * Inside the callouts, card() takes the Spanish sentence, its Portuguese version and an optional
 * grammar note, and its result is spliced into a template string, so plain and annotated sentences
 * share one paragraph. The notes announce the rules that later sections explain: "termine" on the
 * first sheet returns in the first grammar table, and "tenga" on the third is its second row. The
 * closing line about the broom depends on the second sheet, where sweeping the workshop is the
 * fallback after the school turned Paloma down. Change a sheet and these echoes have to change
 * too.
 */
export default topic({
  id: 't6',
  title: 'Planos para perto e para longe',
  skills: ['EF08LI14', 'EF09LI08'],
  reading: [
    'Na bancada de Paloma há um violão sem cordas, um café frio e três folhas de papel, coladas uma sobre a outra. Ela mora em Paracho, no México, cidade conhecida pelos violões que faz. Em espanhol, violão é *guitarra*. As três folhas são o mesmo plano.',
    callout(
      'Hoja 1 · catorce años',
      `${card('Este mes voy a lijar mi primera guitarra.', 'Este mês vou lixar o meu primeiro violão.')} Ya me prestaron la lija. ${card('Cuando termine la secundaria, entraré en la escuela de guitarreros.', 'Quando eu terminar o 9º ano, vou entrar na escola de quem faz violões.', 'Termine é subjuntivo: isso ainda não aconteceu.')} A los veinte tendré un taller, con mi nombre en la puerta.`,
    ),
    callout(
      'Hoja 2 · dieciséis años',
      `La escuela abrió doce lugares. Yo fui la número trece. ${card('Antes de intentarlo otra vez, trabajaré con don Eliseo.', 'Antes de tentar de novo, vou trabalhar com seu Eliseo.', 'Antes de pede o infinitivo.')} Por la tarde cuido a los gemelos de mi madrina, que me deja dormir en su casa. ${card('Después de barrer el taller, escucho la madera.', 'Depois de varrer a oficina, escuto a madeira.', 'Aqui também vai o infinitivo.')} La buena suena como una campana.`,
    ),
    callout(
      'Hoja 3 · diecinueve años',
      `Este año abrieron treinta lugares, y una [[beca|bolsa de estudos]] paga el viaje. ¡Entré! Ya no quiero un taller grande. ${card('Para vivir de esto, voy a reparar guitarras viejas.', 'Para viver disto, vou consertar violões velhos.', 'Para mostra a finalidade.')} En Paracho hay una en cada casa. ${card('Cuando tenga una puerta, pondré mi nombre.', 'Quando eu tiver uma porta, vou pôr o meu nome.', 'O nosso “tiver”, aqui, é tenga.')}`,
    ),
    source('Plano escrito para este livro.'),
    heading('O que mudou de uma folha para a outra?', 't6-oportunidade'),
    'Entre a segunda e a terceira, Paloma não virou outra pessoa. Lixava com o mesmo cuidado. O que mudou foi a porta: abriram mais vagas, e apareceu uma bolsa. Um **projeto de vida** precisa de esforço e de **oportunidade**. A segunda não depende de uma pessoa só, e por isso se pede, se vota e se cobra.',
    'O plano também mudou de tamanho sem virar fracasso. A oficina encolheu, e o ofício ficou.',
    table(
      ['Prazo', 'Quanto dura', 'Paloma'],
      ['[[a corto plazo|a curto prazo]]', 'dias ou meses', 'lixar um violão'],
      [
        '[[a mediano plazo|a médio prazo; na Espanha, a medio plazo]]',
        'alguns anos',
        'estudar o ofício',
      ],
      ['[[a largo plazo|a longo prazo]]', 'muitos anos', 'ter a própria porta'],
    ),
    heading('A armadilha do “quando”', 't6-quando'),
    'Dizemos “quando eu terminar”, e a mão quer escrever *cuando terminaré*. Não escreva. Em espanhol, depois de **cuando**, o que ainda vai acontecer fica no **presente do subjuntivo**.',
    table(
      ['Em português', 'Em espanhol'],
      ['quando eu **terminar**', 'cuando **termine**'],
      ['quando eu **tiver**', 'cuando **tenga**'],
      ['quando você **puder**', 'cuando **puedas**'],
      ['quando nós **chegarmos**', 'cuando **lleguemos**'],
    ),
    'O futuro mora na outra metade da frase: *Cuando llegue, te **llamaré***. Se é um costume, nada disso vale: *Cuando llego, te llamo*, todos os dias. E numa pergunta, com acento, o futuro volta: *¿Cuándo llegarás?*',
    heading('Um plano que aguenta um susto', 't6-susto'),
    list(
      '**Um passo** que caiba nesta semana.',
      '**Uma data**, nem que seja para mudá-la.',
      '**Um apoio**: uma pessoa, um curso, um serviço público. Se a notícia de uma vaga veio pela internet, confirme no site de quem a oferece ou na escola. Desconfie de quem pede dinheiro para guardar o lugar.',
      '**Outro caminho**, se o primeiro fechar: *Si no entro, voy a…*',
    ),
    'Na primeira folha de Paloma faltava o último item. Na segunda, ele já tinha vassoura.',
  ],
  parts: [
    interactive(
      't6',
      builder(
        't6',
        build(
          'Quando eu voltar à oficina, varrerei as aparas do chão.',
          'Cuando vuelva al taller, barreré las virutas del suelo.',
          'volveré, volver, oficina',
          [
            'Tempo',
            'cuando + subjuntivo',
            'A volta ainda não aconteceu. O futuro só aparece na segunda metade.',
            'Cuando llueva, cerraré la ventana.',
            'Cuando sepas la hora, avísame.',
          ],
        ),
        build(
          'Juntarei dinheiro para comprar um violão usado.',
          'Ahorraré dinero para comprar una guitarra usada.',
          'compre, por, usado',
          [
            'Finalidade',
            'para + infinitivo',
            'Diz com que fim se faz alguma coisa. O violão é feminino e leva o adjetivo com ele.',
            'Madrugo para ver el río.',
            'Estudio para ser enfermero.',
          ],
        ),
        build(
          'Antes de cortar a madeira, meça duas vezes.',
          'Antes de cortar la madera, mide dos veces.',
          'cortas, que, vez',
          [
            'Ordem',
            'antes de + infinitivo',
            'A ação que vem depois de “antes de” é a segunda a acontecer.',
            'Antes de salir, apaga la luz.',
            'Pregunta antes de entrar.',
          ],
        ),
        build(
          'Depois de jantar, vou ligar para a minha madrinha.',
          'Después de cenar, voy a llamar a mi madrina.',
          'para, ceno, el',
          [
            'Ordem',
            'después de + infinitivo',
            'Os dois “a” têm trabalhos diferentes: um liga os verbos, o outro apresenta a pessoa.',
            'Después de comer, vamos a cantar.',
            'Voy a visitar a Ulises.',
          ],
        ),
      ),
      statements(
        't6',
        [
          '“Cuando llego a casa, leo” habla de una costumbre.',
          true,
          'É o que acontece toda vez, e por isso o verbo fica no presente comum.',
        ],
        [
          'En “cuando termine el curso”, el curso ya terminó.',
          false,
          'O subjuntivo avisa que ainda falta. Terminado, seria “cuando terminé”.',
        ],
        [
          'Después de “antes de” puede ir un infinitivo.',
          true,
          'Como em “antes de salir”. Nisso, as duas línguas combinam.',
        ],
        [
          'En la pregunta “¿Cuándo volverás?” hay un error.',
          false,
          'Na pergunta, com acento em “cuándo”, o futuro é o certo.',
        ],
        [
          '“A largo plazo” significa “con mucho espacio”.',
          false,
          '“Largo” é comprido: fala-se de um prazo de muitos anos.',
        ],
      ),
      listening(
        't6',
        [
          'Rocío fala do curso de padaria.',
          [
            'Cuando termine, abriré mi propia tienda.',
            'Cuando terminé, abrí mi propia tienda.',
            'Cuando termine, cerraré mi propia tienda.',
          ],
          'O curso não acabou, e a loja dela ainda vai nascer.',
          'Em *termine* e *terminé*, a força da voz cai em lugares diferentes.',
        ],
        [
          'Don Eliseo ensina uma aprendiz.',
          [
            'Lava el pincel antes de guardarlo.',
            'Lava el pincel después de guardarlo.',
            'Seca el pincel antes de guardarlo.',
          ],
          'Primeiro água no pincel; depois, a gaveta.',
          '*Antes de* e *después de* trocam a ordem das tarefas.',
        ],
        [
          'Ulises conta os meses no calendário.',
          [
            'Me faltan seis meses para terminar.',
            'Me faltan tres meses para terminar.',
            'Me faltan seis meses para empezar.',
          ],
          'Daqui a meio ano ele chega ao fim.',
          '*Terminar* fecha; *empezar* abre. E *seis* não é *tres*.',
        ],
      ),
      reflection(
        't6',
        'O que você gostaria de aprender a fazer com as mãos? Qual seria o primeiro passo?',
        'Assobiar com os dedos. Primeiro, quero ver de perto como faz quem…',
      ),
    ),
  ],
  questions: [
    {
      ask: 'Escreva em espanhol o plano de uma pessoa inventada, com uma frase para cada prazo. Numa delas, use “cuando”.',
      hint: 'Para um gato de rua: “Hoy voy a dormir al sol. Cuando haga frío, buscaré una ventana abierta…”. Decida primeiro a última frase. As outras são o caminho até ela.',
      see: 't6-quando',
    },
    {
      ask: 'Passaram-se dois anos, e alguma coisa não deu certo para essa pessoa. Reescreva o plano em espanhol sem jogar fora o que ela já aprendeu.',
      hint: 'Um padeiro não conseguiu comprar o forno. “Antes de tener un horno, …”: o que ele já sabe fazer sem forno? Guarde uma parte do sonho e troque a estrada.',
      see: 't6-susto',
    },
    {
      ask: 'Conte a história de Paloma de duas maneiras curtas: numa, tudo é esforço; na outra, tudo é sorte. O que cada uma esconde?',
      hint: 'Um time ganhou o campeonato. Ele treinou muito, e a prefeitura acendeu o campo à noite. Risque uma das frases: ainda haveria taça?',
      see: 't6-oportunidade',
    },
    {
      ask: 'Escolha um trabalho de que quase ninguém fala e monte a fila de passos até ele, de trás para a frente.',
      hint: 'Quem afina sinos de igreja ouviu, antes, muitos sinos. E antes disso, onde aprendeu a escutar? Continue recuando até um passo que caiba num sábado.',
      see: 't6-susto',
    },
    {
      ask: 'Um colega escreveu: “Cuando tendré tiempo y cuando tú poder, ensayamos”. Conserte a frase e explique a ele o que aconteceu.',
      hint: 'Se fosse “quando a chuva parar”, ficaria “cuando pare la lluvia”. Procure os dois verbos na tabela. Depois mostre ao colega em que metade o futuro pode ficar.',
      see: 't6-quando',
    },
    {
      ask: 'Escolha um personagem de livro, filme ou lenda que não chegou aonde queria. Que apoio lhe faltou? Mude o final com ele.',
      hint: 'Ícaro tinha asas, um pai inventor e nenhum horário para voar. O apoio pode ser uma pessoa, uma informação ou uma estrada. Talvez o novo final nem seja feliz: basta que seja outro.',
      see: 't6-oportunidade',
    },
    {
      ask: 'Prepare cinco perguntas para alguém que trabalha com as mãos: uma costureira, um mecânico, uma pescadora. Uma delas deve descobrir o que não saiu como o planejado.',
      hint: '“Você gosta do seu trabalho?” acaba num sim. A um relojoeiro eu perguntaria pelo relógio que ele nunca conseguiu consertar. Risque toda pergunta que se responda com uma palavra.',
      see: 't6-text',
    },
  ],
  quiz: {
    id: 'quiz-t6',
    label: 'Projeto de vida',
    key: 'ACEBDCAEBD',
    questions: [
      {
        text: [
          'Quiero pilotar aviones porque los cuento desde niña. Primero iré al médico, para el certificado, y mi tío me llevará en su camioneta. Si no me aceptan en la escuela de vuelo, estudiaré mecánica y los repararé. Empezaré cuando se pueda, y llegaré cuando llegue.',
          source('Plano escrito para este livro.'),
        ],
        q: 'O que falta a esse plano?',
        right: ['uma data', '“Cuando se pueda” não fica em nenhuma página do calendário.'],
        wrong: [
          ['um motivo', 'Ela conta aviões desde criança.'],
          ['um primeiro passo', 'A consulta ao médico já é um começo.'],
          ['um apoio', 'O tio e a caminhonete estão prontos.'],
          ['outro caminho', 'Se a escola disser não, há a mecânica.'],
        ],
      },
      {
        text: [
          'Tres años seguidos estudié de noche, con el mismo libro y la misma lámpara. Tres años saqué un ocho, y tres años mi madrina me esperó con tamales en la puerta. Al tercero, el estado pagó el viaje y las herramientas de veinte alumnos, y por fin pude decir que sí. Mi madrina dice que fueron los tamales.',
          source('Relato escrito para este livro.'),
        ],
        q: 'O que houve de novo no terceiro ano?',
        right: [
          'uma ajuda em dinheiro',
          'O estado pagou viagem e ferramentas. O resto se repetiu.',
        ],
        wrong: [
          ['uma nota mais alta', 'Foi oito nos três anos.'],
          ['um método de estudo', 'O livro e a lâmpada eram os mesmos.'],
          ['o incentivo da família', 'A madrinha esperou na porta todas as vezes.'],
          ['um horário melhor', 'Ela continuou a estudar de noite.'],
        ],
      },
      {
        q: 'Complete: “Cuando ___ cuerdas nuevas, tocaremos para todo el barrio”.',
        right: ['tengamos', 'As cordas ainda não chegaram, e “cuando” pede o subjuntivo.'],
        wrong: [
          ['tendremos', 'O futuro já está na outra metade: “tocaremos”.'],
          ['tener', 'Lembra o nosso “quando terminar”. Em espanhol, não se usa.'],
          ['tuvimos', 'Diria que as cordas chegaram no passado.'],
          ['tenemos', 'Serve para um costume: “cuando tenemos cuerdas, tocamos”.'],
        ],
      },
      {
        text: [
          'A Paracho iré con mi disco en la mano; antes de grabarlo, no. Para grabar me hace falta una guitarra propia. La compraré después de tocar un año en la plaza, con la de mi vecino. Y a leer música empiezo hoy, que es martes.',
          source('Plano escrito para este livro.'),
        ],
        q: 'O que fica para o fim desse plano?',
        right: ['viajar a Paracho', 'É a primeira frase do texto e o último passo da fila.'],
        wrong: [
          ['ler partituras', 'A frase está no fim, mas a aula é hoje.'],
          ['tocar na praça', 'Isso vem antes da compra do violão.'],
          ['comprar um violão', 'Sem ele não há disco.'],
          ['gravar um disco', 'O disco vai na mala: ainda falta a viagem.'],
        ],
      },
      {
        text: [
          'Lo apunté todo: el precio de la harina, quién me lleva la mesa, una silla para cuando me canse. Elegí el sábado porque la otra panadera cierra. A las nueve puse cien panes en la plaza. A las diez, los panes flotaban.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Com o que esse plano não contava?',
        right: ['a chuva', 'Às dez horas, a praça virou lagoa.'],
        wrong: [
          ['o custo', 'O preço da farinha foi anotado.'],
          ['o transporte', 'Alguém já ia levar a mesa.'],
          ['o cansaço', 'Para ele havia uma cadeira.'],
          ['a concorrência', 'O sábado foi escolhido por causa dela.'],
        ],
      },
      {
        text: [
          '**Rocío:** Voy a ser bailarina, y nada más que bailarina.',
          '**Ulises:** El lunes me inscribo, y el martes compro los zapatos.',
          '**Magaly:** Cuando acabe la escuela, ya veré.',
          '**Casilda:** Si no entro en el ballet, coseré los trajes.',
          '**Lisandro:** Seré famoso a los treinta, o a los cuarenta.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'Quem já pensou em outro caminho, caso o primeiro se feche?',
        right: ['Casilda', 'Sem o palco, ela fica no balé pela agulha.'],
        wrong: [
          ['Rocío', 'Ela só admite um caminho.'],
          ['Ulises', 'Tem passos e datas, e conta que tudo dará certo.'],
          ['Magaly', 'Deixou para depois até o primeiro caminho.'],
          ['Lisandro', 'Muda a data. O destino continua um só.'],
        ],
      },
      {
        q: 'Qual destas frases fala de uma vez só, que ainda vai acontecer?',
        right: [
          'Cuando suene la campana, saldré.',
          '“Suene” é subjuntivo: o sino ainda vai tocar, e a saída vem depois.',
        ],
        wrong: [
          ['Cuando suena la campana, salgo.', 'É o costume de quem fala.'],
          ['Cuando sonó la campana, salí.', 'Aconteceu uma vez, e já passou.'],
          ['Cuando sonaba la campana, salía.', 'Era um costume de outros tempos.'],
          ['Siempre que suena la campana, salgo.', 'Toda vez que toca, e não uma vez por vir.'],
        ],
      },
      {
        text: [
          'Este mes voy a arreglar diez sillas. Cuando estén firmes, tocaré en bodas para comprar diez guitarras pequeñas. No son para vender, aunque ya me preguntaron el precio. Tengo setenta años y me sobra paciencia. Dentro de tres, en mi patio habrá once sillas ocupadas, y una será la mía.',
          source('Plano de Eliseo, escrito para este livro.'),
        ],
        q: 'Aonde Eliseo quer chegar com esse plano?',
        right: [
          'dar aulas',
          'Dez violões pequenos, dez cadeiras e, na frente delas, um homem paciente.',
        ],
        wrong: [
          ['abrir uma loja', 'Perguntaram o preço, mas os violões não estão à venda.'],
          ['tocar em festas', 'Os casamentos só pagam os violões.'],
          ['consertar móveis', 'As cadeiras são o passo deste mês.'],
          ['descansar', 'Ele tem setenta anos e um pátio para encher.'],
        ],
      },
      {
        text: [
          '**A los trece.** Cuando cumpla veintidós, seré veterinaria en la capital, con mi amiga Violeta. Allí se gana bien.',
          '**A los diecisiete.** Violeta prefirió el teatro. Cuando cumpla veinticinco, curaré vacas en mi pueblo. Ganaré menos, pero aquí las conozco por su nombre.',
          source('Duas páginas de diário, escritas para este livro.'),
        ],
        q: 'Do primeiro plano para o segundo, o que não mudou?',
        right: ['a profissão', 'Quem cura vacas continua sendo veterinária.'],
        wrong: [
          ['o lugar', 'Era a capital, e agora é o povoado.'],
          ['o prazo', 'Passou dos vinte e dois para os vinte e cinco anos.'],
          ['a companhia', 'A amiga foi para o teatro.'],
          ['o motivo', 'O salário deu lugar às vacas com nome.'],
        ],
      },
      {
        q: 'Complete: “Golpea la madera y escucha ___ pagarla. Cuando ya es tuya, no hay remedio”.',
        right: ['antes de', 'Escutar só ajuda enquanto ainda dá para não comprar.'],
        wrong: [
          ['después de', 'Depois de pagar já não há remédio, diz a frase.'],
          ['para', 'Paga-se com dinheiro. Escutar serve para decidir.'],
          ['cuando', 'Pediria um verbo conjugado: “cuando la pagas”.'],
          ['a pesar de', 'Pagar não é um obstáculo para o ouvido.'],
        ],
      },
    ],
  },
});
