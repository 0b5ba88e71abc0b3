/*
 * Assembles the lesson on popular science writing, again as one declarative object handed to
 * `topic` and exported as the default. The reading moves from two versions of the same finding to
 * the writer's tools, then to the ways headlines overstate results, and closes with questions to
 * put to any study. Those three blocks feed the rest: the matching activity reuses the tool names
 * from the table, while the quiz asks readers to detect a missing element, an overstatement or a
 * changed condition in short invented texts. Wording in the reading and in the exercises has to
 * stay in step.
 */
import { callout, figure, heading, list, match, source, table, topic } from '#book/write.ts';

/**
 * Many answers here depend on exact figures. In the lettuce question, thirty against twenty-eight
 * farms and two months against nine weeks are close enough to rule out sample and duration, and
 * the screen and the uncovered neighbours are the same, leaving place as the difference. In the
 * açaí question, five hundred rats and a control group exclude the small-sample and correlation
 * options. The oil headlines cross two conditions, certainty and species: "pode" with "idosos" is
 * right on the first and wrong on the second, as asked. Keep nine key letters for nine questions,
 * and `c09` identical in `match`.
 */
export default topic({
  id: 'c09',
  title: 'Divulgação científica',
  skills: ['EM13LP32'],

  reading: [
    'Imagine a mesma descoberta contada de dois modos. Os textos são nossos:',
    callout(
      'Para cientistas',
      '“A evapotranspiração da cobertura florestal contribui para o transporte atmosférico de umidade em direção ao Centro-Sul.”',
    ),
    callout(
      'Para todo mundo',
      '“A floresta transpira. Cada árvore funciona como uma bomba que puxa água do chão e a solta no ar. O vento leva esse vapor para longe, e parte da chuva que cai em São Paulo pode ter passado por uma samaúma.”',
    ),
    'O primeiro tem o jeito do **artigo científico**, escrito para especialistas, com método detalhado e avaliado por outros pesquisadores na **revisão por pares**. O segundo é **divulgação científica**: explica ao público leigo o que a ciência descobriu e como. Com ela, as pessoas cuidam da saúde, participam de decisões públicas, reconhecem boatos, ficam sabendo onde foi parar o dinheiro da pesquisa e, às vezes, escolhem uma profissão.',

    heading('As ferramentas do divulgador'),
    table(
      ['Recurso', 'O que faz'],
      ['**Analogia**', 'Compara com o conhecido: *como uma bomba*.'],
      ['**Definição**', 'Explica um termo: *vapor é água em forma de gás*.'],
      ['**Exemplo**', 'Mostra um caso: *a samaúma, entre outras*.'],
      ['**Voz do especialista**', 'Cita quem pesquisou: *segundo a bióloga*.'],
      ['**Modalizador**', 'Dosa a certeza: *pode, sugere, talvez*.'],
    ),
    'O modalizador não é covardia. A ciência trabalha com graus de certeza, e apagar um *pode* muda a notícia. O bom texto dá também o **contexto**, o que já se sabia antes; o **método**, como se estudou; o **resultado**; os **limites**; e a **implicação prática**, o que muda na vida das pessoas.',

    heading('Quando a manchete exagera'),
    'O **sensacionalismo** tem truques conhecidos: passa para gente o que foi visto em ratos, transforma possibilidade em certeza, estende a todos o que se viu em poucos, anuncia como pronto o que está em teste e confunde **correlação** com causa. Correlação é andar junto. A venda de picolé e os banhos de igarapé aumentam nos mesmos dias, mas quem manda nos dois é o calor.',
    figure('09-calor.svg', {
      alt: 'Do sol, onde se lê calor, saem duas setas: uma para mais picolés, outra para mais banhos. A linha que ligaria os picolés aos banhos está riscada.',
      caption: 'Picolé não dá vontade de nadar. Os dois aumentam pela mesma causa.',
    }),
    'Diante de “um estudo prova”, pergunte:',
    list(
      'Em quem foi feito, e com quantos?',
      'Havia um **grupo de controle**, que não recebeu o tratamento, para comparar?',
      'Quem pagou?',
      'Outros especialistas revisaram?',
      'Outra equipe repetiu e achou o mesmo?',
    ),
    'Se dois textos se contradizem, compare os estudos antes de escolher o mais simpático. Eles podem ter olhado públicos, doses, prazos ou lugares diferentes. Um estudo sozinho é um tijolo; o conhecimento é a parede.',
  ],

  activities: [
    match('c09', {
      title: 'A caixa de ferramentas',
      pairs: [
        ['A raiz é o canudo da planta.', 'Analogia'],
        ['Pólen é o pó que fecunda a flor.', 'Definição'],
        ['É o caso da abelha jataí.', 'Exemplo'],
        ['“Elas dançam”, conta a bióloga.', 'Voz do especialista'],
        ['É provável que o calor influa.', 'Modalizador'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Explique a uma criança de oito anos por que a roupa seca no varal. Use uma analogia e uma definição.',
      hint: 'Descubra primeiro qual é a palavra difícil da explicação. Depois procure, na cozinha de casa, uma cena em que a mesma coisa acontece bem à vista. Leia para alguém e veja se a pessoa consegue repetir.',
    },
    {
      ask: 'Um estudo inventado observou que 15 alunos que tomam café da manhã têm notas um pouco melhores. Escreva uma manchete exagerada e uma honesta.',
      hint: 'Na primeira, abuse dos truques que o tópico mostrou. Na segunda, confira palavra por palavra: o verbo promete causa? O leitor fica sabendo que eram poucos? Tente mantê-la interessante mesmo assim.',
    },
  ],

  quiz: {
    id: 'q09',
    key: 'CEADBEACD',
    questions: [
      {
        text: [
          '**Revista de cientistas.** Instalaram-se 24 armadilhas luminosas a 1,5 m do solo, das 18 h às 6 h, por 30 noites. Coletaram-se 1.212 lepidópteros, com maior abundância na lua nova, o que sugere menor atração pela luz artificial em noites claras.',
          '**Revista para todos.** Durante um mês, lâmpadas acesas na mata atraíram mais de mil lepidópteros. Vieram mais na lua nova, o que sugere que, em noite clara, a lâmpada perde a graça.',
          source('Textos e pesquisa inventados para este livro.'),
        ],
        q: 'A divulgação científica leva ao público leigo o que os especialistas descobriram. Para isso, o segundo texto',
        right: [
          'resume o modo como o estudo foi feito',
          'Altura, horário e número de armadilhas importam a quem vai repetir a pesquisa; ao leigo basta “lâmpadas acesas na mata”.',
        ],
        wrong: [
          [
            'explica as palavras próprias da área',
            'Deveria: “lepidópteros”, o grupo das borboletas e mariposas, ficou sem explicação.',
          ],
          [
            'aumenta a certeza sobre o resultado',
            'O “sugere” foi mantido, com a mesma prudência do artigo.',
          ],
          [
            'mostra a utilidade prática da descoberta',
            'A lâmpada faz pensar na luz de casa, mas o texto não tira daí nenhum conselho.',
          ],
          [
            'dá a palavra a quem realizou a pesquisa',
            'O tom é de conversa, mas nenhum pesquisador é citado.',
          ],
        ],
      },
      {
        text: [
          'Para se alimentar, a árvore precisa deixar o ar entrar nas folhas, e por ali perde água. Quem cuida disso são os estômatos, aberturas que só o microscópio mostra. Pense nas janelas de casa numa tarde de poeira: a família abre, fecha, espia, abre de novo. “Cada folha tem milhares deles”, lembra a botânica Nair Couto. Se a seca aperta, a planta pode até desistir das folhas. É o que faz o ipê.',
          source('Texto de divulgação escrito para este livro; a botânica é inventada.'),
        ],
        q: 'O recurso que ajuda o leigo a imaginar por que os estômatos abrem e fecham é',
        right: [
          'a analogia',
          'As janelas e a poeira são coisas de casa: por elas se entende um vaivém que ninguém vê a olho nu.',
        ],
        wrong: [
          ['a definição', '“Aberturas que só o microscópio mostra” diz o que eles são.'],
          ['o exemplo', 'O ipê é um caso de planta que perde as folhas, e não de estômato.'],
          ['a voz da especialista', 'A botânica informa quantos eles são.'],
          ['o modalizador', '“Pode” dosa a certeza sobre a queda das folhas.'],
        ],
      },
      {
        q: 'O estudo, com grupo de controle, diz: “O extrato de açaí melhorou a memória de quinhentos ratos.” A manchete diz: “Açaí melhora a memória dos estudantes.” Qual foi o truque?',
        right: [
          'Passar de animais para humanos',
          'O que se viu em ratos foi anunciado como se valesse para gente.',
        ],
        wrong: [
          [
            'Ler associação como causa',
            'O experimento comparou grupos e podia falar de causa, nos ratos.',
          ],
          [
            'Estender a todos um grupo pequeno',
            'Eram quinhentos; o problema está na espécie, e não na quantidade.',
          ],
          ['Dar por pronto um produto em teste', 'A manchete não anuncia remédio nem lançamento.'],
          ['Esconder quem pagou a pesquisa', 'O caso nada informa sobre financiamento.'],
        ],
      },
      {
        text: [
          'Faz tempo que os criadores desconfiavam: abelha jataí não gosta de vento. Uma pesquisa da escola agrícola Vale Alto mostra que as colmeias protegidas por cerca viva renderam um terço a mais de mel. O dado vale para uma safra, e um ano mais chuvoso pode trazer surpresa. Para quem cria abelhas no quintal, fica a dica: antes de comprar caixa nova, plante um arbusto.',
          source('Nota e pesquisa inventadas para este livro.'),
        ],
        q: 'Um bom texto de divulgação dá o contexto, o método, o resultado, os limites e a implicação prática. Nessa nota, o leitor fica sem saber',
        right: [
          'de que modo a pesquisa foi feita',
          'Falta o método: quantas colmeias foram comparadas, e como se mediu o mel?',
        ],
        wrong: [
          [
            'o que já se pensava sobre o assunto',
            'A desconfiança dos criadores é o contexto, e abre a nota.',
          ],
          ['o que a pesquisa encontrou de novo', 'O resultado é o aumento de um terço no mel.'],
          [
            'até que ponto o resultado é seguro',
            'A nota avisa que foi uma safra só: esse é o limite.',
          ],
          ['o que a descoberta muda na prática', 'Plantar um arbusto é a implicação, dada no fim.'],
        ],
      },
      {
        q: '“O chá funciona”, diz a nota, “segundo ensaio com grupo de controle, revisado por pares, pago por uma universidade e confirmado por outra equipe.” Que pergunta ainda ficou sem resposta?',
        right: ['Quantos participaram?', 'A nota não diz se foram dez pessoas ou dez mil.'],
        wrong: [
          ['Houve comparação?', 'Houve, com o grupo de controle.'],
          ['Especialistas avaliaram?', 'A nota informa que houve revisão por pares.'],
          ['Quem financiou?', 'O dinheiro veio de uma universidade.'],
          ['Alguém repetiu?', 'Outra equipe confirmou o achado.'],
        ],
      },
      {
        text: [
          'Ontem o programa recebeu a bióloga Lia Sampaio, que estuda os peixes do lago. Seu Adauto ligou: quanto custaram aquelas boias amarelas, e quem pagou? Ela abriu a planilha, disse que foram noventa mil reais do estado e contou o que se aprendeu com eles. Uma menina quis saber se bióloga precisa nadar. Outro ouvinte tinha escutado que boia espanta peixe. Não deu tempo: a conversa sobre a planilha foi até o fim do programa.',
          source('Notícia de rádio inventada para este livro.'),
        ],
        q: 'A divulgação científica cumpre vários papéis na sociedade. Nesse programa, ela serviu, sobretudo, para',
        right: [
          'prestar contas do dinheiro da pesquisa',
          'Quem paga impostos soube quanto foi gasto e o que se descobriu com isso.',
        ],
        wrong: [
          [
            'despertar o interesse por uma profissão',
            'A pergunta da menina ia por aí, mas ficou sem resposta.',
          ],
          [
            'desfazer um boato sobre os peixes',
            'O ouvinte trouxe o boato, e o programa acabou antes da explicação.',
          ],
          [
            'preparar os ouvintes para uma votação',
            'O gasto é público, mas não havia decisão a tomar.',
          ],
          [
            'orientar as famílias sobre a alimentação',
            'Fala-se de peixes como objeto de estudo, e não como comida.',
          ],
        ],
      },
      {
        q: 'Um estudo sugere que um óleo reduz a inflamação em camundongos. Qual manchete respeita o grau de certeza, mas erra quanto a quem foi estudado?',
        right: [
          'Óleo pode aliviar inflamação em idosos',
          'O “pode” é prudente, mas o teste não foi feito em gente.',
        ],
        wrong: [
          [
            'Óleo pode aliviar inflamação em roedores',
            'A pergunta pede um acerto e um erro, e essa manchete não erra em nada.',
          ],
          [
            'Óleo acaba com inflamação em roedores',
            'Acerta os animais e transforma a possibilidade em certeza.',
          ],
          [
            'Óleo acaba com inflamação em idosos',
            'Erra duas vezes: na certeza e em quem foi estudado.',
          ],
          [
            'Óleo contra inflamação chega às farmácias',
            'O truque aqui é dar por pronto o que está em teste.',
          ],
        ],
      },
      {
        q: 'O artigo dizia: “Em trinta pacientes, o composto talvez retarde a doença.” O site publicou: “O composto talvez retarde a doença.” O que se perdeu no caminho?',
        right: [
          'O tamanho da amostra',
          'Sem os trinta, o leitor não percebe que o estudo foi pequeno.',
        ],
        wrong: [
          ['O grau de certeza', 'O modalizador “talvez” foi mantido.'],
          ['O nome do pesquisador', 'Ele não aparecia em nenhuma das frases.'],
          ['A definição do termo', 'Nenhuma das versões explica o que é o composto.'],
          ['A ordem dos fatos', 'Não há sequência de acontecimentos.'],
        ],
      },
      {
        text: [
          '**Tela de sombra prejudica a alface.** Trinta hortas da serra gaúcha cobriram os canteiros durante dois meses. Colheram menos do que as vizinhas, que ficaram ao sol.',
          '**Tela de sombra salva a alface.** No sertão do Piauí, vinte e oito hortas usaram a mesma tela por nove semanas. Colheram mais do que as vizinhas descobertas.',
          source('Notas e pesquisas inventadas para este livro.'),
        ],
        q: 'Dois estudos podem se contradizer sem que nenhum esteja errado. A explicação mais provável para a diferença entre esses dois está',
        right: [
          'no lugar em que se plantou',
          'Na serra fria, a alface precisa de sol; no calor do sertão, a sombra a protege. As duas notas podem estar certas.',
        ],
        wrong: [
          ['no número de hortas estudadas', 'Trinta e vinte e oito são quase a mesma quantidade.'],
          [
            'no tempo que a pesquisa durou',
            'Dois meses e nove semanas são prazos praticamente iguais.',
          ],
          [
            'no material que cobria os canteiros',
            'A tela é a mesma, embora os títulos digam coisas opostas sobre ela.',
          ],
          [
            'no grupo usado para comparação',
            'Nos dois casos, comparou-se com hortas vizinhas sem tela.',
          ],
        ],
      },
    ],
  },
});
