/*
 * Assembles a school lesson on the Brazilian novel of the 1930s as one object and hands it to
 * `topic`, whose result is the module's default export. The helper calls nested inside the object
 * run first, when the module is loaded, so `topic` receives their results already in place. The
 * data moves from reading to practice: `reading` introduces the terms, `activities` and
 * `questions` put them to work, and `quiz` tests them on short invented passages. The pieces are
 * tied together by plain strings, namely the id `t15` and heading texts, so a change to one of
 * them has to be carried to its other uses.
 */
import { callout, figure, heading, source, table, topic } from '#book/write.ts';
import { complete, pairs, reread, statements } from './pieces.ts';

/**
 * The heading 'A seca e quem manda nela' is repeated word for word in this topic's `reread` and in
 * that of `t16`, so rename it in all three places. Each quiz option pairs an answer with its
 * explanation, which leans on details of the passage; edit them together. The notebook table must
 * keep its sums: 100 − 35 − 20 − 15 − 50 − 20 = −40. Only an expense above 40 can be the right
 * answer: without the hoe the balance is +10, without flour −5, without medicine or clothes −20,
 * without interest −25. The explanations quote some of these results.
 */
export default topic({
  id: 't15',
  title: 'O nome do livro',
  skills: ['EM13LP48'],

  reading: [
    callout(
      'Recife, numa terça de sol',
      'Hortência, minha filha, você me pergunta que livro é esse em que ninguém nunca viu o mar e a cachorra se chama Baleia. Vocês puseram *Vidas secas* debaixo de uma mesa? Graciliano Ramos, 1938! Tirem-no daí, limpem a poeira e peçam desculpas. Do fim não conto nada. Venâncio.',
    ),
    source('Carta escrita para este livro.'),
    'Foi dona Ercília quem pediu desculpas, em nome de todos e da mesa.',

    heading('A seca e quem manda nela'),
    'Fabiano, sinha Vitória, dois meninos sem nome e Baleia fogem da seca. São **retirantes**. Um dia, chove. E eles continuam pobres, porque a terra é do patrão, o gado é do patrão, e a conta, também. Fabiano desconfia dela. Faltam-lhe palavras para provar.',
    figure('15-cerca.svg', {
      alt: 'Um açude cheio, com uma casa grande ao lado, está rodeado por uma cerca de porteira fechada. Do lado de fora, na terra rachada, um homem, uma mulher, dois meninos e uma cachorra.',
      caption: 'Falta água neste desenho?',
    }),
    'O narrador chega tão perto que as ideias dele e as do personagem se misturam. Veja numa frase nossa: “Durval contou as moedas. Faltava uma. Ou sempre tinha faltado?”. A dúvida é de Durval, e ninguém abriu aspas. É o **discurso indireto livre**.',

    heading('O ano na capa'),
    'Rachel de Queiroz publicou *O Quinze* em 1930, aos dezenove anos. O título é o da seca de 1915. A dona de uma fazenda manda soltar o gado, e o vaqueiro Chico Bento fica sem trabalho. O governo dava passagens, mas elas foram parar em outras mãos. A família vai a pé.',
    'Olhar de perto uma região é **regionalismo**. Perguntar quem lucra com a miséria dela é **denúncia social**. O romance de 30 fez as duas coisas.',
    'Graciliano entendia de contas. Foi prefeito de Palmeira dos Índios, em Alagoas, e escreveu relatórios tão bons que um editor quis saber se ele não tinha um romance na gaveta. Tinha. Em 1936, foi preso, e passou cerca de dez meses na cadeia sem julgamento. Contou-os em *Memórias do cárcere* (1953).',
    'Muitos retirantes vieram para cá. Desde a seca de 1877, subiram os rios até os seringais do Acre. Água não faltava. A conta do patrão já estava à espera.',
    'O livro nunca mais voltou para baixo da mesa. Ela balança, e ninguém reclama.',
  ],

  activities: [
    reread('t15', ['t15', 'A seca e quem manda nela'], ['t11', 'Os vazios do texto']),
    statements(
      't15',
      [
        'Em “Vidas secas”, a chuva resolve o que tinha posto a família de Fabiano na estrada.',
        false,
        'Ela enche o açude e deixa a conta como estava. Terra e gado continuam com o mesmo dono.',
      ],
      [
        'Relatórios de prefeitura abriram a Graciliano Ramos a porta de uma editora.',
        true,
        'Eram claros, secos e engraçados. Um editor leu e desconfiou de que ali havia um romancista.',
      ],
      [
        'No discurso indireto livre, uma pergunta do personagem pode aparecer na voz do narrador.',
        true,
        'Sem aspas, sem travessão e sem “pensou ele”. O leitor é que reconhece de quem é a dúvida.',
      ],
      [
        'Rachel de Queiroz contou em “O Quinze” uma seca que tinha enfrentado já adulta.',
        false,
        'Em 1915, ela tinha quatro anos. Cresceu ouvindo a história, e também se escreve com os ouvidos.',
      ],
      [
        'Por tratar de uma região, o romance regionalista interessa sobretudo a quem vive nela.',
        false,
        'Fabiano foi traduzido para muitas línguas. Conta errada se entende em todas.',
      ],
    ),
    pairs(
      't15',
      ['Retirante', 'Vai embora para não morrer de fome'],
      ['Denúncia social', 'Pergunta quem lucra'],
      ['Discurso indireto livre', 'Pensamento sem aspas'],
      ['O Quinze', 'A seca no título'],
    ),
    complete(
      't15',
      ['De “retirar-se” vem o nome de quem foge da seca: ___.', 'retirante', 'retirantes'],
      [
        'O vaqueiro de “Vidas secas”, a quem faltam palavras diante do patrão, chama-se ___.',
        'Fabiano',
      ],
    ),
  ],

  questions: [
    {
      ask: 'Um vaqueiro sabe que a conta está errada e vai ao patrão amanhã. Escreva três frases para ele levar prontas. Qual deve vir primeiro?',
      hint: 'Cândida levou um relógio ao conserto, e ele voltou mais atrasado. Em vez de “O senhor me enganou”, ela disse: “São três horas. O que o senhor lê aqui?”. Comece por uma coisa que os dois possam ver. A acusação, se for preciso, vai no fim.',
    },
    {
      ask: 'Procure perto de você uma coisa que é de todos e tem chave, cerca ou horário. Quem decide quem usa, e desde quando?',
      hint: 'Na praça de Moacyr havia uma torneira com cadeado. Todos achavam que era da prefeitura. A chave ficava com o dono do bar, que a tinha comprado numa festa, em 1998. Pergunte a três pessoas, de idades diferentes. Compare as respostas antes de escrever a sua.',
    },
  ],

  quiz: {
    id: 'qzT15',
    label: 'O romance de 30',
    questions: [
      {
        text: [
          'O poço ainda dava um balde por dia. O patrão mandara dizer que a dívida podia esperar. De madrugada, a febre do menino baixou. Aniceto foi abrir a porteira, por costume, e ficou segurando o arame. Lá de dentro, não veio ninguém. Fechou-a com cuidado. Em casa, desatou a rede do gancho. “Vaqueiro de quê?”, disse.',
          source('Trecho escrito para este livro.'),
        ],
        q: 'O que põe essa família na estrada é',
        right: [
          'a morte do gado',
          'A porteira se abriu, e nenhum animal saiu. Sem eles, acabou também o nome do ofício.',
        ],
        wrong: [
          ['a falta de água', 'É pouca, e ainda chega. O poço dá um balde por dia.'],
          ['a dívida com o patrão', 'Ela existe e foi adiada. Talvez vá junto, na bagagem.'],
          ['a doença do filho', 'A febre baixou naquela madrugada.'],
          ['a venda da fazenda', 'O patrão continua a mandar recados.'],
        ],
      },
      {
        text: [
          table(
            ['Caderneta do vaqueiro', 'Valor'],
            ['Trabalho do ano', '+ 100'],
            ['Farinha', '− 35'],
            ['Remédios', '− 20'],
            ['Juros', '− 15'],
            ['Uso da enxada do patrão', '− 50'],
            ['Roupas', '− 20'],
            ['**Deve**', '**40**'],
          ),
          source('Conta inventada.'),
        ],
        q: 'Sem qual dessas despesas o vaqueiro ainda teria dinheiro a receber?',
        right: [
          'A enxada',
          'São 50, e ele deve 40. Pagava ao dono da terra para poder trabalhar nela.',
        ],
        wrong: [
          [
            'A farinha',
            'Sem os 35, ele ainda deveria 5. Comeu quase todo o lucro, e o lucro não era dele.',
          ],
          ['Os remédios', 'Faltariam 20 para zerar a conta.'],
          ['Os juros', 'São os que mais irritam e os que menos pesam: 15.'],
          ['As roupas', 'Andaria nu e devendo 20.'],
        ],
      },
      {
        text: [
          'O soldado pediu o nome. Na porta, o patrão olhava o relógio. A mulher olhava o chão. O vaqueiro disse o primeiro nome e procurou o outro. Ficara em casa, num papel, dentro de uma lata. Para que serve um nome que não sai da lata? O menino puxou-lhe a camisa.',
          source('Trecho escrito para este livro.'),
        ],
        q: 'A pergunta sem aspas desse trecho é um pensamento',
        right: [
          'do vaqueiro',
          'É dele o nome que ficou em casa. O narrador empresta a voz à dúvida: é o discurso indireto livre.',
        ],
        wrong: [
          ['do soldado', 'Ele fez a primeira pergunta e quer um nome inteiro. Da lata, não sabe.'],
          ['do patrão', 'O que ele pensa está no relógio.'],
          ['da mulher', 'Ela conhece a lata. Mas o aperto de não ter o que dizer é do marido.'],
          ['do menino', 'Criança pergunta assim. Esta só puxou a camisa, e já depois.'],
        ],
      },
      {
        q: 'Em que livro uma família caminha pelo sertão porque as passagens do governo foram parar em outras mãos?',
        right: [
          'O Quinze',
          'É a família de Chico Bento. A seca começou a viagem, e alguém lhe tirou o trem.',
        ],
        wrong: [
          ['Vidas secas', 'A família de Fabiano também vai a pé. Passagem, ninguém lhe prometeu.'],
          [
            'Memórias do cárcere',
            'Ali se viaja de navio, preso, e a passagem é por conta do governo.',
          ],
          [
            'São Bernardo',
            'Também é de Graciliano, e quem conta é um fazendeiro, que não anda a pé.',
          ],
          [
            'Sagarana',
            'São contos de Guimarães Rosa. Há muita estrada neles, e você a pega no Tema 16.',
          ],
        ],
      },
      {
        text: [
          'Germano sabia onde estava o erro da conta. Ensaiara a frase no caminho, para a mula, e ela saíra boa. O patrão gritava com quem somava, mas grito não arranca pedaço. Germano abriu a boca e viu o menino no degrau, com a primeira bala da vida na bochecha, rindo para os dois. “Está certo”, disse. Voltaria na quinta, sozinho.',
          source('Trecho escrito para este livro.'),
        ],
        q: 'Germano não contesta a conta porque',
        right: [
          'quer poupar o filho',
          'O menino não precisa ouvir aquele grito, ainda mais com a bala na boca. Na quinta, ninguém estará rindo.',
        ],
        wrong: [
          [
            'lhe faltam palavras',
            'É o que acontece com Fabiano. Germano tinha a frase pronta, e a mula gostou.',
          ],
          ['tem medo do patrão', 'Os gritos são de verdade, e ele já tinha decidido aguentá-los.'],
          ['se enganou na soma', 'Ele diz “está certo” e sabe que não está.'],
          ['desistiu de cobrar', 'Marcou outro dia.'],
        ],
      },
      {
        text: [
          'Rio Juruá, abril de 1912. Mana, paguei o barracão. O guarda-livros contou duas vezes, de tão raro. O vapor desce amanhã, com lugar, e vergonha de voltar magro já não tenho. Mas, quando o Vando morreu, escrevi à mãe dele que em novembro acendia uma vela onde o deixamos. Aqui ninguém mais sabe onde é. Guarde o meu prato para o Natal. Máximo.',
          source('Carta de um cearense, escrita para este livro.'),
        ],
        q: 'O que ainda prende Máximo ao seringal do Acre é',
        right: [
          'uma promessa',
          'Ele deve uma vela a uma mãe que está no Ceará. Essa conta, o barracão não fazia.',
        ],
        wrong: [
          ['uma dívida', 'Era o que segurava quase todos. A dele está paga, e conferida.'],
          ['uma doença', 'Alguém morreu, e não se diz de quê. Ele está magro e de pé.'],
          ['uma vergonha', 'Muitos não voltavam por não terem enriquecido. Dessa ele se curou.'],
          ['uma esperança', 'Ele não espera mais nada da borracha. Espera novembro.'],
        ],
      },
      {
        text: [
          'A estrada custou o dobro, e eis os recibos. O coronel prendeu o açude; soltei-o, e perdi um cumprimento. Para a ponte falta dinheiro. Falta também quem acredite em mim, a começar lá em casa. A limpeza do largo não consta das despesas: amanheceu feita. A vassoura que ficou por lá está no meu gabinete, lavada e com um laço.',
          source('Relatório de um prefeito inventado, à moda de 1929.'),
        ],
        q: 'Os relatórios de Graciliano Ramos faziam mais do que somar despesas. Este termina com a intenção de',
        right: [
          'agradecer ao povo',
          'Alguém varreu de graça e não deixou nome. O laço é o obrigado.',
        ],
        wrong: [
          ['justificar um gasto', 'Isso ele faz com a estrada. A limpeza não custou nada.'],
          ['acusar um poderoso', 'O coronel já levou a sua parte, no começo.'],
          ['pedir mais verba', 'A ponte espera por ela. A vassoura, por outra coisa.'],
          ['zombar de si mesmo', 'Ele o faz quando fala de casa. Depois, muda de tom.'],
        ],
      },
      {
        text: [
          figure('15-quiz-acude.svg', {
            alt: 'Um açude visto de cima, rodeado de cerca. Quatro casas ficam perto dele: Flora e Germano à esquerda, Ilza e Romana à direita, todas do lado de fora da cerca. Embaixo, longe, fica a casa de Durval. A cerca do açude tem uma única abertura, que dá para o terreno de baixo.',
            caption: 'O açude visto de cima. A linha com estacas é cerca.',
          }),
        ],
        q: 'Que família chega à água sem atravessar nenhuma cerca?',
        right: [
          'A de Durval',
          'É a que anda mais. Em compensação, a única passagem dá para o terreno dela.',
        ],
        wrong: [
          ['A de Germano', 'Da janela, vê o açude inteiro. A cerca passa entre os dois.'],
          ['A de Romana', 'São vinte passos, e no décimo há arame.'],
          ['A de Flora', 'Mora perto e do lado errado da cerca, como os vizinhos.'],
          ['A de Ilza', 'Pode dar a volta que quiser: a cerca vai até o fim do mapa.'],
        ],
      },
      {
        text: [
          '**1.** A farinha do coronel é alva, fina, famosa até em Recife. No dia da torra, há sanfona, café e um guarda para os gulosos.',
          '**2.** A farinha do coronel é alva, fina, famosa até em Recife. Às duas da manhã, ele bate com a bengala em dezesseis janelas. Às três, volta a dormir.',
          source('Trechos escritos para este livro.'),
        ],
        q: 'O segundo trecho se aproxima da denúncia social porque passa a mostrar',
        right: [
          'quem obedece',
          'Atrás das dezesseis janelas, há gente que se levanta. O lucro do coronel é feito do sono dela.',
        ],
        wrong: [
          ['quem festeja', 'A sanfona é do dia da torra. Às duas da manhã, ninguém dança.'],
          ['quem vigia', 'O guarda é do primeiro trecho, e cuida dos gulosos.'],
          ['quem compra', 'Recife gosta da farinha desde a primeira frase.'],
          ['quem se revolta', 'Ainda ninguém. Mas são dezesseis janelas.'],
        ],
      },
      {
        text: [
          'Encostada à porteira, Ilza alisava o retrato. “Até a chuva”, ele tinha dito. Choveu três vezes. Pelo atalho passavam homens que lhe tiravam o chapéu e não eram ele. Na venda, a dívida já ia no segundo caderno. De tarde, ela fazia café para dois e bebia o dela em pé.',
          source('Trecho escrito para este livro.'),
        ],
        q: 'Que título resume melhor o que o trecho conta?',
        right: [
          'A espera',
          'Porteira, retrato, atalho e café apontam para o mesmo homem, que não vem.',
        ],
        wrong: [
          ['A porteira', 'É onde ela se encosta. O que a leva até lá é outra coisa.'],
          ['A dívida', 'Cresce num caderno, ao fundo, e mede o tempo.'],
          ['O retrato', 'Ele é alisado, e nem se conta o que mostra.'],
          ['O atalho', 'Por ali passam todos, menos um.'],
        ],
      },
    ],
  },
});
