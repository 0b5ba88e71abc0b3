/*
 * Builds the revision topic, c19, as a single object handed to `topic` and exported for book.ts,
 * which wraps it in `lesson` and places it nineteenth. The reading goes from three questions to a
 * table, then to a row of quiz numbers, then to questions that open on their answers. Two
 * activities follow, both created under the id c19, and then open questions and curiosities.
 * Nearly everything here points back to topics 1 to 18 by number, so the text depends on the order
 * that book.ts gives them. The object passed in has no quiz of its own.
 */
import {
  accordion,
  heading,
  markedText,
  savedResults,
  table,
  topic,
  trueFalse,
} from '#book/write.ts';

/**
 * The quiz labels come from `at + 1`: index 0 gives '1' and index 17 gives '18', the same numbers
 * `lesson` puts in the ids mc1 to mc18, so a change in the count of quizzes must reach `length`.
 * In the speech, each `[[words|key]]` needs a note under exactly the same key, accents included:
 * `céu` has one, `media` and `secretario` do not. There are eleven marks and eleven notes. The
 * true and false lists hold five each because the instruction promises ten statements, half of
 * them true. Likewise, the heading promises eight conversations and the accordion has eight
 * entries.
 */
export default topic({
  id: 'c19',
  title: 'Revisão: três perguntas para levar no bolso',
  skills: ['EM13CHS101', 'EM13CHS602'],

  reading: [
    'Dobre este livro ao meio. Dobre de novo, e mais uma vez, até ele caber no bolso da camisa. O que ainda se lê? Três perguntas: **Quem decide? Quem confere? Quem fica de fora?**',
    'Elas abriram impérios, jornais, urnas e panelas. Servem também para coisas que o livro nem citou.',
    table(
      ['Onde', 'Quem decidiu?', 'Quem ficou de fora?'],
      ['O aterro de Warren', 'O governo do estado', 'Quem ia morar ao lado dele'],
      ['A eleição de 1985', 'O Colégio Eleitoral', 'O povo que encheu as praças'],
      ['A pesquisa de 1936', 'Uma revista', 'Quem não tinha telefone nem carro'],
      ['As leis do trabalho de 1943', 'O governo de Getúlio Vargas', 'As trabalhadoras domésticas'],
    ),
    'Copie a tabela no caderno e acrescente duas linhas: uma tirada de outro tópico e uma da sua semana.',

    heading('Por onde você já passou'),
    'Cada número é um quiz. Ele acende quando você salva o resultado, e um toque leva você até lá.',
    savedResults(
      'dots',
      Array.from({ length: 18 }, (_, at) => `${at + 1}`),
    ),

    heading('Oito conversas'),
    'Os títulos perguntam. Responda em voz alta, do seu jeito, e só depois abra para comparar.',
    accordion({
      '👑 Dá para mandar num país sem trocar a bandeira?': [
        'Dá. O **imperialismo** usou colônias, protetorados e áreas de influência. O **neocolonialismo** usa a dívida e o preço.',
        'Há quem queira mandar até no pensamento: é o **totalitarismo**, que não se contenta com o silêncio. (Tópicos 1 e 2)',
      ],
      '🕯️ O que o governo faz com a fé? E o extremista, com a raiva?': [
        'O **Estado laico** não escolhe, não sustenta nem atrapalha nenhuma religião.',
        'O **extremismo** dá à raiva um inimigo único e um prazo curto, para que ninguém pense. (Tópicos 3 e 4)',
      ],
      '📣 Quem pode falar, e quem escolhe o assunto?': [
        'Todos podem, e cada um responde depois pelo dano que causar. Calar antes é **censura prévia**.',
        'A mídia **agenda**, **enquadra** e **fiscaliza**. Vale olhar sempre para fora da moldura. (Tópicos 5 e 6)',
      ],
      '🗳️ Como se perde o voto, e como se busca de volta?': [
        'Perde-se no **cabresto**, um a um, ou num golpe com **pretexto**, todos de uma vez.',
        'A volta foi lenta: anistia em 1979, Diretas derrotadas em 1984, Constituição em 1988, urna em 1989. (Tópicos 7 a 9)',
      ],
      '⚖️ O que protege você entre uma eleição e outra?': [
        'Uma lei que vale também para quem manda, e juízes que não devem o cargo ao réu. Quando isso cede aos poucos, é **erosão**.',
        'A **igualdade formal** olha para a regra; a **material**, para o resultado. A **mediana** mostra o que a média esconde. (Tópicos 10 e 11)',
      ],
      '✊ Quem some da conta?': [
        'A **interseccionalidade** cruza as listas e encontra quem não aparecia em nenhuma.',
        'O **racismo ambiental** aparece quando o estrago cai sempre no mesmo quintal. E a **fome** costuma ser falta de acesso à comida que existe. (Tópicos 12 a 14)',
      ],
      '🌳 De quem é a floresta, e até quando?': [
        '**Demarcar** põe no papel um direito mais antigo que o papel.',
        '**Sustentável** é o que deixa a vez para os próximos. Confira o rótulo, siga o **crédito de carbono** e prefira consertar a reciclar. (Tópicos 15 a 17)',
      ],
      '📊 O número está certo. Posso confiar no gráfico?': [
        'Ainda não. Veja como foi tirada a **amostra**, onde começa o **eixo** e o que significa a palavra que está sendo contada. (Tópico 18)',
      ],
    }),
  ],

  activities: [
    markedText('c19', {
      title: 'O discurso mais sincero do mundo',
      instruction:
        'Policarpo, governante inventado, tomou posse hoje. Leia tudo sem tocar em nada e conte as armadilhas. Depois toque nas marcas e veja de que tópico cada uma saiu.',
      text: [
        '“Meu povo! [[Fui escolhido pelo céu|céu]], e a minha igreja ganhará um telhado novo com os impostos de todos. [[Já sei de quem é a culpa|culpa]] por tudo o que nos falta: de quem usa chapéu.',
        'Os jornais são livres para imprimir [[o que meu secretário aprovar|secretario]]. A eleição fica adiada [[só até a poeira baixar|poeira]]. O juiz que me multou vai descansar, e [[meu compadre assume a cadeira|compadre]].',
        'A [[renda média dobrou|media]]: eu que o diga! Fome não existe, pois [[o depósito do porto está cheio|porto]]. O lixão irá para [[o bairro que nunca reclama|bairro]]. Aquela mata [[em que não mora ninguém|mata]] será repartida entre amigos, de um modo [[totalmente verde|verde]].',
        'E não sou eu quem diz que vai dar certo: [[97% dos presentes|presentes]] aplaudiram!”',
      ],
      notes: {
        céu: '**Tópico 3.** Um Estado laico não sustenta igreja, nem a do governante.',
        culpa:
          '**Tópicos 2 e 4.** Bode expiatório, ou inimigo único. Hoje o chapéu, amanhã o boné.',
        secretario: '**Tópico 5.** Se alguém aprova antes, é censura prévia.',
        poeira: '**Tópico 8.** Todo pretexto promete ser rápido. O de 1964 durou 21 anos.',
        compadre: '**Tópico 10.** Trocar os árbitros é um dos sinais da erosão. Ele nem disfarçou.',
        media: '**Tópico 11.** Basta um ficar muito rico para a média subir. Peça a mediana.',
        porto: '**Tópico 14.** Em Bengala também havia arroz. Quem consegue chegar a ele?',
        bairro:
          '**Tópico 13.** O silêncio de um bairro costuma ser falta de quem o escute. Assim nasce uma zona de sacrifício.',
        mata: '**Tópico 15.** Quem disse que não mora ninguém? Procure as trilhas e as bananeiras.',
        verde: '**Tópico 16.** Vagueza. Pergunte quanto, onde e quem mediu.',
        presentes:
          '**Tópico 18.** Quem foi à festa da posse já gostava dele. A colher não foi mexida.',
      },
    }),
    trueFalse('c19', {
      title: 'Os enganos de sempre',
      instruction: 'São dez confusões famosas. Metade delas já foi desfeita.',
      true: [
        [
          'A emenda das Diretas foi derrotada em 1984.',
          'Faltaram 22 votos. A campanha, essa ninguém derrotou.',
        ],
        [
          'Um país independente pode sofrer neocolonialismo.',
          'Hino e bandeira não pagam a dívida.',
        ],
        [
          'A terra indígena demarcada pertence à União.',
          'O povo que vive nela tem a posse permanente e o uso exclusivo.',
        ],
        [
          'O racismo ambiental dispensa a intenção de discriminar.',
          'O que conta é onde o dano vai parar, ano após ano.',
        ],
        [
          'A média pode subir enquanto a mediana fica parada.',
          'É o que acontece quando o aumento vai para o topo da fila.',
        ],
      ],
      false: [
        [
          'O Estado laico combate as religiões.',
          'Quem faz isso é o Estado ateu. O laico protege todas, e também quem não tem nenhuma.',
        ],
        [
          'A Lei da Anistia deixou de fora os agentes da ditadura.',
          'Os “crimes conexos” os incluíram. Fora ficaram condenados por ações armadas.',
        ],
        [
          'Responder a um processo por calúnia é sofrer censura.',
          'A pessoa falou, e foi ouvida. A cobrança veio depois, com direito a defesa.',
        ],
        [
          'Compensar a fumaça é o mesmo que diminuí-la.',
          'Quem compensa continua queimando e paga para outro evitar.',
        ],
        [
          'Uma colheita maior acaba com a fome.',
          'Ajuda, se houver estrada, salário e preço que levem a comida até o prato.',
        ],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Sorteie dois números de 1 a 18. Escreva cinco linhas que liguem um tópico ao outro.',
      hint: 'Se saíssem o 3 e o 18, a ponte poderia ser o Censo: ele pergunta a religião das pessoas, e um Estado laico precisa fazer isso sem preferir nenhuma resposta. Procure um lugar, um papel ou uma pessoa que caiba nos dois.',
    },
    {
      ask: 'Que ideia deste livro você aceitou com dificuldade, ou ainda não aceita? Escreva a melhor razão de quem pensa o contrário de você.',
      hint: 'O teste é honesto quando a outra pessoa, lendo, diria: “É isso mesmo que eu penso.” Quem acha chato o futebol, por exemplo, teria de explicar por que um estádio inteiro chora.',
    },
    {
      ask: 'Escreva a questão de prova que você não gostaria de receber. Troque com um colega e respondam.',
      hint: 'Comece por dois nomes que você confunde. Com “mar” e “oceano”, bastaria uma cena em que só um deles coubesse. Depois invente respostas erradas que façam alguém hesitar, sem piadas no meio.',
    },
  ],

  curiosities: [
    'Lembrar cansa mais do que reler, e por isso ensina mais. Pesquisadores chamam o truque de prática de recuperação.',
    'Explicar a matéria em voz alta para uma parede também funciona. Ela só não avisa quando você se enrola.',
  ],
});
