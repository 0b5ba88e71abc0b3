/*
 * Builds a lesson on coordinate and subordinate clauses as one object given to `topic` and
 * exported as the default. A shop notice opens the reading and is then turned around, showing that
 * the same facts change weight according to which one sits in the main clause. The `choice`
 * activity has the reader classify highlighted clauses, and the quiz asks what a main clause
 * asserts, what a subordinate one pushes back, or what a bare comma implies. The parts are linked
 * by teaching order and shared vocabulary, not by code, so terms introduced in the reading need to
 * stay the same in the later explanations.
 */
import { callout, choice, heading, source, table, topic } from '#book/write.ts';

/**
 * In `choice`, `answer` is a zero-based index into `options`: 0 is “Coordenada”, 1 is
 * “Subordinada”. “Se o sol baixar” has 1, hence subordinate; swapping the two options without the
 * indexes would invert all eight answers. Both messages in `words` include `{why}`, so an
 * explanation must state the correct class and make sense after a hit or a miss. Asterisks mark
 * the clause being judged, and moving them changes the question. The word “que” appears in
 * highlighted clauses of both classes, so function decides: after “Não chore” it means “pois” and
 * gives 0, after “tão quente” it marks a consequence and gives 1.
 */
export default topic({
  id: 'c04',
  title: 'Coordenação e subordinação',
  skills: ['EM13LP08'],

  reading: [
    'A sorveteria Polo Norte pôs um cartaz na porta:',
    callout(
      'Aos nossos clientes',
      'Embora metade dos sabores tenha derretido no fim de semana, a nossa casquinha está mais crocante do que nunca.',
    ),
    'Nada ali é mentira. Leia outra vez e repare em qual notícia ficou na vitrine e qual foi para os fundos.',
    'O cartaz tem duas **orações**, uma para cada verbo. A segunda vive sozinha: “A nossa casquinha está mais crocante do que nunca”. É a **oração principal**. A primeira, sem a outra, fica com a perna no ar: “Embora metade dos sabores tenha derretido…” E daí? Ela é **subordinada**, e faz o **pano de fundo**.',

    heading('O mesmo sorvete, ao contrário'),
    '“Embora a casquinha esteja mais crocante do que nunca, metade dos sabores derreteu.” Os fatos não mudaram, e a fila foi embora.',
    'O que está na principal é o que se afirma, o que se pode aplaudir ou contestar. O que está na subordinada entra como assunto resolvido. Por isso ela é o esconderijo preferido das más notícias. Também serve às boas, quando alguém não quer agradecer.',

    heading('Lado a lado'),
    'Na **coordenação**, as orações ficam da mesma altura: “O motor parou, os sabores derreteram e a dona sentou na calçada”. São três quadros do mesmo tamanho, e quem imagina a ligação entre eles é o leitor. Quando não há nem conectivo, só vírgula, a oração é **assindética**: “Provei, paguei, comprei outro”. Dá pressa ao texto. Às vezes, dá medo.',
    table(
      ['Você quer…', 'Então use'],
      ['que os fatos tenham o mesmo peso', 'a coordenação'],
      ['que um situe, explique ou meça o outro', 'a subordinação'],
      ['velocidade, lista, susto', 'a coordenação sem conectivo'],
    ),
    'Na redação, quem só coordena parece contar uma viagem: e aí, e aí, e aí. Quem só subordina parece esconder alguma coisa. Um argumento precisa das duas: uma principal que diga o que você defende e uma subordinada que mostre de onde isso vem.',
    callout(
      'Detetive de comunicado',
      'Pegue um aviso que pede desculpas. Sublinhe a oração principal. As desculpas estão nela?',
    ),
  ],

  activities: [
    choice('c04', {
      title: 'De pé sozinha?',
      instruction: 'A oração em destaque é coordenada ou subordinada?',
      form: 'steps',
      pause: false,
      options: ['Coordenada', 'Subordinada'],
      items: [
        {
          text: '“O gelo acabou, *mas a fila continuou*.”',
          answer: 0,
          why: 'É coordenada adversativa, introduzida por “mas”. As duas orações vivem sozinhas.',
        },
        {
          text: '“A dona prometeu *que haveria creme de cupuaçu*.”',
          answer: 1,
          why: 'É subordinada substantiva, introduzida por “que”. Ela diz o que foi prometido, e sem ela a promessa fica vazia.',
        },
        {
          text: '“*Se o sol baixar*, abrimos a varanda.”',
          answer: 1,
          why: 'É subordinada adverbial condicional, introduzida por “se”.',
        },
        {
          text: '“Provei o sabor *que ninguém pedia*.”',
          answer: 1,
          why: 'É subordinada adjetiva, introduzida por “que”. Trabalha como um adjetivo: o sabor impopular.',
        },
        {
          text: '“Escolha depressa, *ou a casquinha escolhe por você*.”',
          answer: 0,
          why: 'É coordenada alternativa, introduzida por “ou”.',
        },
        {
          text: '“Não chore, *que ainda tem de limão*.”',
          answer: 0,
          why: 'É coordenada explicativa. Este “que” vale por “pois”: dá o motivo de um pedido que já estava completo.',
        },
        {
          text: '“A calda estava tão quente *que o copo entortou*.”',
          answer: 1,
          why: 'É subordinada adverbial consecutiva: o “que” responde ao “tão” da principal.',
        },
        {
          text: '“O freezer tossiu, tremeu, *apagou*.”',
          answer: 0,
          why: 'É coordenada assindética: nenhuma palavra a introduz, só a vírgula.',
        },
      ],
      words: { right: '✅ Correto! {why}', wrong: '❌ Incorreto. {why}' },
    }),
  ],

  questions: [
    {
      ask: 'Você quebrou um vaso e arrumou a casa inteira. Escreva a mesma frase de dois jeitos: um para contar a quem é dono do vaso, outro para contar a um amigo.',
      hint: 'Junte os dois fatos com “embora”, “enquanto” ou “depois que”. Com um cachorro que comeu o bolo e fez festa para a visita, sairia: “Enquanto recebia a visita com alegria, ele comeu o bolo”. O que foi para a principal? Troque e ouça a diferença.',
    },
    {
      ask: 'Conte um minuto de jogo só com orações coordenadas, sem nenhum conectivo. Depois reescreva com três subordinadas. Qual das duas versões corre mais?',
      hint: 'Comece por verbos: recebeu, girou, chutou. Na segunda versão, faça perguntas a cada um: recebeu quando? Girou por quê? Chutou para quê? Leia as duas em voz alta e conte quantas vezes precisou respirar.',
    },
  ],

  quiz: {
    questions: [
      {
        text: [
          'O Cine Aurora anuncia com alegria o seu novo diretor. Embora a reforma vá terminar um ano depois do previsto, a sala reabre em maio, com quatro filmes e cadeiras que não mordem. O desconto das terças acabou. As vendas caíram no inverno, e o patrocinador despediu-se com flores.',
          source('Comunicado inventado para este livro.'),
        ],
        q: 'Que notícia o comunicado deixa em segundo plano, numa oração subordinada?',
        right: [
          'o atraso da obra',
          '“Embora” a manda para os fundos, e a reabertura fica na frente. As outras notícias ruins estão em orações que se sustentam sozinhas.',
        ],
        wrong: [
          ['o fim do desconto'],
          ['a queda nas vendas'],
          ['a saída do patrocinador'],
          ['a troca do diretor'],
        ],
      },
      {
        text: [
          'Hortênsia, o forno endoidou. O bolo queimou, ninguém deixou migalha. Guardei-lhe a receita do desastre, está atrás da porta. Vem hoje? *Alvina*',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'Entre “o bolo queimou” e “ninguém deixou migalha”, a vírgula esconde uma relação de',
        right: [
          'oposição',
          'De um bolo queimado se esperam sobras, e não houve nenhuma: caberia um “mas”. Se fosse só soma, o segundo fato não surpreenderia.',
        ],
        wrong: [['conclusão'], ['explicação'], ['escolha'], ['finalidade']],
      },
      {
        text: [
          '**Em março:** Salvo doença, o livro volta até o dia 15, porque há fila, e quem esquece paga um bombom.',
          '**Em abril:** Paga um bombom quem, havendo fila e não havendo doença, fica com o livro depois do dia 15.',
          source('Avisos de uma biblioteca inventada.'),
        ],
        q: 'Que informação ocupa a oração principal do segundo aviso?',
        right: [
          'a punição',
          'Tudo se apoia em “paga um bombom”. O prazo, que em março abria o aviso, em abril é só um detalhe de quem vai pagar.',
        ],
        wrong: [['o prazo'], ['o motivo'], ['a exceção'], ['o empréstimo']],
      },
      {
        text: [
          'A luz caiu. O cachorro calou, a rede parou, o passo lá fora continuou. Contei até três, contei de novo, a maçaneta girou.',
          source('Trecho de conto escrito para este livro.'),
        ],
        q: 'As orações curtas, coordenadas sem conectivo, aumentam no texto a sensação de',
        right: [
          'medo',
          'Cada vírgula é um segundo em que nada se explica. O ritmo é rápido, mas o narrador não tem pressa nenhuma de chegar ao fim da frase.',
        ],
        wrong: [['pressa'], ['rotina'], ['tédio'], ['fartura']],
      },
      {
        text: [
          'Quando o sino tocou, embora fosse tarde e Davina, que tinha a chave, já houvesse fechado a porta, o gato fugiu.',
          source('Frase escrita para este livro.'),
        ],
        q: 'A oração principal dessa frase conta que',
        right: [
          'o gato fugiu',
          'É a única que fica de pé quando se apagam “quando”, “embora” e “que”. Davina faz mais coisas do que o gato, e todas em orações subordinadas.',
        ],
        wrong: [
          ['o sino tocou'],
          ['já era tarde'],
          ['Davina tinha a chave'],
          ['Davina fechou a porta'],
        ],
      },
    ],
  },
});
