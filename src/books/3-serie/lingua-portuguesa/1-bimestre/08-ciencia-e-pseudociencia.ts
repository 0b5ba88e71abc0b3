/*
 * Builds one chapter of a Portuguese-language textbook, on telling scientific evidence from its
 * imitations, as a single object literal passed to topic. The module has no control flow of its
 * own: the helper calls run while the literal is being built, inner ones first, and their results
 * sit in arrays beside plain strings. The reading introduces the vocabulary (small sample,
 * placebo, anecdotal evidence, relative against absolute risk, refutability), and the activities
 * and closing quiz then put those ideas to work on invented cases. A term or number changed in the
 * reading therefore has to be followed through the later sections.
 */
import { heading, quiz, reveal, source, steps, table, topic } from '#book/write.ts';

/**
 * In quiz entries, right pairs the answer with its explanation, while wrong holds one-element
 * arrays, so the reason stays attached to the correct option. Several explanations rely on exact
 * figures: going from 200 to 250 late arrivals per thousand is 50 more in absolute terms, and 50 /
 * 200 gives the headline's 25%, which is why 25 is a distractor. Likewise, one case becoming four
 * is a 300% rise. The first reveal promises three real and three false headlines, so swapping an
 * item must preserve that split. In the knee table, Tuesday is the sole row with pain and no rain;
 * editing a row can change the answer.
 */
export default topic({
  id: 'c08',
  title: 'Ciência, pseudociência e manchete',
  skills: ['EM13LP31'],

  reading: [
    'Onze pessoas tomaram café. Sete digitaram um pouco mais depressa naquela manhã. Foi só isso que aconteceu. Agora acompanhe a viagem da notícia, inventada por nós:',
    steps(
      '**O estudo:** “Em onze voluntários, observou-se um pequeno ganho de velocidade. São necessários novos testes.”',
      '**O portal:** “Café melhora o trabalho, indica pesquisa.”',
      '**A manchete:** “Ciência confirma: café cura a preguiça.”',
      '**Balduíno, na cozinha:** “Está provado. Passa a garrafa.”',
    ),
    'Em nenhuma parada alguém mentiu muito. Todos arredondaram um pouquinho, e sempre para o mesmo lado.',

    heading('Quatro perguntas para a garrafa'),
    '**Quantos eram?** Jogue uma moeda onze vezes. Se saírem sete caras, você não chama o jornal. Com uma **amostra** tão pequena, o acaso passa por descoberta.',
    '**Foi mesmo o café?** Quem espera melhorar às vezes melhora, ainda que a xícara não tenha cafeína. É o **efeito placebo**. Por isso, um bom teste serve a metade das pessoas uma bebida igualzinha, sem aquilo que se quer testar, e não conta a ninguém qual é a sua.',
    '**Quem viu?** “Comigo funciona”, diz Balduíno. Um caso isolado, contado por quem gostou dele, é **evidência anedótica**. Com ela se começa uma pesquisa.',
    '**Dobrou de quanto para quanto?** Se os erros de digitação passam de um para dois em cada mil toques, o **risco relativo** dobrou. Em termos **absolutos**, é um erro a mais em mil. Adivinhe qual dos dois vira manchete.',

    heading('O que faria você mudar de ideia?'),
    'Essa é a quinta pergunta, e vale pelas outras. A pesquisadora responde: “Se o descafeinado der no mesmo, eu me enganei”. Existe um resultado capaz de derrubar o que ela afirma. O filósofo Karl Popper viu nisso, a **refutabilidade**, uma marca da ciência.',
    'Balduíno tem saída para tudo. Não funcionou? É que a pessoa tomou sem fé. A **pseudociência** é assim: veste jaleco, fala difícil e nunca marca a data da prova.',
    table(
      ['Critério', 'Ciência', 'Falsa ciência'],
      ['**Método**', 'mede, compara e conta como fez', 'junta os casos que deram certo'],
      ['**Refutabilidade**', 'diz o que a derrubaria', 'tem desculpa para tudo'],
      ['**Revisão por pares**', 'outros especialistas caçam erros', 'quem avalia são os fãs'],
      ['**Transparência**', 'mostra os dados', 'guarda um segredo milenar'],
      ['**Evolução**', 'muda quando surgem provas', 'repete o que sempre disse'],
      ['**Conflito de interesses**', 'declara quem pagou', 'vende o que recomenda'],
    ),
  ],

  activities: [
    reveal('c08', {
      title: 'Parece mentira',
      instruction:
        'Três destas manchetes contam fatos. As outras três nós inventamos. Decida antes de tocar.',
      form: 'flip',
      hints: ['👆 Toque para ver a análise'],
      items: [
        {
          title: '“Planta cresce o dobro quando o dono lhe pede desculpas”',
          text: '❌ **FALSA.** Eram dois vasos, e o das desculpas ficava na janela. Sem um grupo para comparar, em igual condição, a luz faz o serviço, e o dono leva a fama.',
        },
        {
          title: '“Poeira do deserto do Saara aduba a Amazônia”',
          text: '✅ **REAL.** O vento carrega o pó por cima do oceano Atlântico. Parte dele cai deste lado, com fósforo, de que as plantas precisam. Dá para acompanhar a viagem por satélite.',
        },
        {
          title: '“Pulseira equilibra a energia de todos os usuários”',
          text: '❌ **FALSA.** Energia, em Física, tem unidade e se mede. Essa aí não tem nenhuma das duas coisas. E, se alguém não sentir diferença, dirão que já estava equilibrado: nada consegue desmentir a pulseira.',
        },
        {
          title: '“Bicho-preguiça nada mais depressa do que anda”',
          text: '✅ **REAL.** Os braços compridos, que no chão só atrapalham, na água viram remos. Preguiças atravessam rios a nado, e quem mora perto de um talvez já tenha visto.',
        },
        {
          title: '“Animal sobrevive do lado de fora de uma nave espacial”',
          text: '✅ **REAL.** É o tardígrado, que em geral não chega a um milímetro. Quando falta água, ele seca, encolhe e espera. Em 2007, alguns viajaram assim no vácuo, e uma parte voltou viva.',
        },
        {
          title: '“Canhotos têm mais imaginação, prova estudo”',
          text: '❌ **FALSA.** Nosso estudo de mentira ouviu doze canhotos, todos numa escola de teatro. Procurou imaginação onde ela já estava, e não perguntou a nenhum destro.',
        },
      ],
    }),
    reveal('c08-sinais', {
      title: 'Seis sinais de alerta',
      instruction:
        'Um sinal sozinho não condena ninguém. Quando três aparecem juntos, vá procurar outra fonte.',
      items: [
        {
          title: '⏰ Pressa',
          text: '“Leia antes que apaguem!” Quem corre não confere. Uma descoberta de verdade ainda estará lá amanhã.',
        },
        {
          title: '👤 Autor nenhum',
          text: '“Pesquisadores afirmam.” Quais? De onde? Sem nome, não há a quem perguntar, nem quem responda pelo erro.',
        },
        {
          title: '🔢 Número solto',
          text: '“Aumentou 300%!” De um caso para quatro também dá isso. Procure o ponto de partida.',
        },
        {
          title: '💯 Certeza total',
          text: '“Funciona com qualquer pessoa.” Quase nada funciona com qualquer pessoa, nem guarda-chuva.',
        },
        {
          title: '💰 Interesse escondido',
          text: 'O texto elogia um produto, e o botão de comprar está logo abaixo. Quem pagou pela pesquisa? Um estudo sério conta.',
        },
        {
          title: '😱 Emoção demais',
          text: 'Medo, raiva, milagre. Quando o coração já decidiu, os dados entram pela porta dos fundos.',
        },
      ],
    }),
    quiz('quizmyth8', {
      title: 'Verdade científica ou mito?',
      inSteps: true,
      questions: [
        {
          q: 'No verão faz mais calor porque a Terra está mais perto do Sol.',
          right: [
            'É mito',
            'Se fosse a distância, seria verão no planeta inteiro. O eixo da Terra é inclinado, e a luz chega mais em pé ora a um hemisfério, ora ao outro.',
          ],
          wrong: [['É fato']],
        },
        {
          q: 'O touro ataca o pano porque ele é vermelho.',
          right: [
            'É mito',
            'Touros mal distinguem o vermelho. O que os provoca é o movimento, e o pano podia ser azul.',
          ],
          wrong: [['É fato']],
        },
        {
          q: 'A corcova do camelo é um reservatório de água.',
          right: [
            'É mito',
            'É de gordura: uma despensa para os dias sem comida. Água, o camelo bebe muita de uma vez e perde pouca.',
          ],
          wrong: [['É fato']],
        },
        {
          q: 'Onde não há ar, um martelo cai mais depressa que uma pena.',
          right: [
            'É mito',
            'Quem segura a pena é o ar. Em 1971, um astronauta soltou os dois na Lua, e eles chegaram juntos ao chão.',
          ],
          wrong: [['É fato']],
        },
        {
          q: 'Toda banana é radioativa.',
          right: [
            'É fato',
            'Ela tem potássio, e uma parte mínima de todo potássio é radioativa. Isso também vale para você, e não faz mal a nenhum dos dois.',
          ],
          wrong: [['É mito']],
        },
        {
          q: 'O sangue é azul dentro das veias e fica vermelho quando toca o ar.',
          right: [
            'É mito',
            'Ele é vermelho o caminho todo, ora mais claro, ora mais escuro. A veia parece azul pelo modo como a pele devolve a luz.',
          ],
          wrong: [['É fato']],
        },
        {
          q: 'Uma nuvem branca de tempo bom pesa centenas de toneladas.',
          right: [
            'É fato',
            'São gotinhas espalhadas por um espaço enorme. Somadas, pesam isso. Separadas, são tão leves que o ar que sobe as segura.',
          ],
          wrong: [['É mito']],
        },
        {
          q: 'Já havia tubarões quando surgiram as primeiras árvores.',
          right: [
            'É fato',
            'Os tubarões mais antigos têm mais de 400 milhões de anos. As árvores apareceram milhões de anos depois.',
          ],
          wrong: [['É mito']],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escreva a manchete mais exagerada que conseguir para uma experiência feita na sua cozinha. Depois, a manchete que um cientista assinaria.',
      hint: 'Faça antes a experiência, mesmo que seja pequena: quantas pessoas preferem o suco no copo azul? Se três de quatro escolheram o azul, a primeira manchete pode falar em “revolução”. Na segunda, ponha o que a primeira escondeu. Quantos eram? Quem escolheu as pessoas?',
    },
    {
      ask: 'Pense numa coisa em que você acredita, séria ou não. Que acontecimento faria você mudar de ideia?',
      hint: 'Comece por uma crença leve, como “meu time só perde quando eu assisto”. O acontecimento tem de ser possível e fácil de reconhecer: uma derrota com você dormindo já serviria. Se nada no mundo a abala, tudo bem, ela pode ser uma fé ou um gosto. Só não é uma hipótese.',
    },
  ],

  quiz: {
    questions: [
      {
        text: [
          'Quintino garante: “Quando o meu joelho dói, chove no mesmo dia”. O neto anotou uma semana inteira.',
          table(
            ['Dia', 'Joelho', 'Céu'],
            ['segunda', 'doeu', 'chuva o dia todo'],
            ['terça', 'doeu', 'sol e vento'],
            ['quarta', 'não doeu', 'chuva forte'],
            ['quinta', 'não doeu', 'sol'],
            ['sexta', 'doeu', 'sol, e chuva às onze da noite'],
          ),
          source('Caso inventado para este livro.'),
        ],
        q: 'Em que dia a afirmação de Quintino foi desmentida?',
        right: [
          'na terça-feira',
          'Dor sem chuva é o que ele disse que não acontece. A quarta engana: choveu sem dor, mas ele nunca afirmou que o joelho avisa de todas as chuvas.',
        ],
        wrong: [['na segunda-feira'], ['na quarta-feira'], ['na quinta-feira'], ['na sexta-feira']],
      },
      {
        text: [
          'Sorteados em dois grupos, trezentos voluntários estudaram uma lista durante dez minutos, metade em silêncio, metade ouvindo uma gravação de chuva. Esperava-se que a chuva desse sono, e o sono foi igual. No dia seguinte, o segundo grupo recordou, em média, três nomes a mais. Depois todos fizeram contas, e nelas não houve diferença.',
          source('Resumo de um estudo inventado para este livro.'),
        ],
        q: 'Uma manchete fiel começaria por “Com som de chuva, voluntários” e terminaria por',
        right: [
          '“decoram melhor”.',
          'A única diferença que apareceu foi na lembrança da lista. O sono era a expectativa dos pesquisadores, e expectativa não é resultado.',
        ],
        wrong: [
          ['“bocejam mais”.'],
          ['“calculam melhor”.'],
          ['“leem mais depressa”.'],
          ['“se distraem menos”.'],
        ],
      },
      {
        text: [
          'Minha avó plantou alho na lua minguante, e a colheita deu a volta na casa. Meu tio plantou na cheia e colheu a metade. Três vizinhos vieram ver, concordaram e pediram muda. Depois disso, não preciso que ninguém de jaleco me explique a lua.',
          source('Carta a um jornal, inventada para este livro.'),
        ],
        q: 'A certeza de quem escreve se apoia em',
        right: [
          'uma evidência anedótica',
          'São dois casos da família, sem nada que separe a lua do solo, da água e da mão de quem plantou. O tio lembra um grupo de controle, mas ninguém controlou coisa alguma.',
        ],
        wrong: [
          ['uma revisão por pares'],
          ['um grupo de controle'],
          ['uma amostra sorteada'],
          ['um efeito placebo'],
        ],
      },
      {
        text: [
          '**Música na portaria aumenta atrasos em 25%**',
          'De cada mil empregados da fábrica, duzentos chegavam depois da hora. Desde que um trio passou a tocar na entrada, são duzentos e cinquenta.',
          source('Notícia inventada para este livro.'),
        ],
        q: 'Em termos absolutos, quantos atrasos a mais há em cada mil empregados?',
        right: [
          '50',
          'De 200 para 250 são 50 a mais. Os 25% da manchete comparam esse aumento com os 200 de antes: é o valor relativo.',
        ],
        wrong: [['25'], ['125'], ['200'], ['250']],
      },
      {
        text: [
          'Em março, a turma da manhã recebeu cadernos amarelos, e a da tarde continuou com os azuis de sempre. Numa semana, os amarelos tinham o dobro de páginas escritas. “A cor dá vontade de estudar!”, anunciou o diretor. Cíntia se lembrou do tênis que comprou em janeiro: correu quatro dias.',
          source('Caso inventado para este livro.'),
        ],
        q: 'A lembrança de Cíntia sugere que, no próximo teste, é preciso',
        right: [
          'esperar mais tempo',
          'O tênis novo animou por quatro dias, e o caderno pode estar na mesma fase. Comparar manhã com tarde também é um problema, mas não é dele que o tênis fala.',
        ],
        wrong: [
          ['sortear os alunos'],
          ['incluir mais turmas'],
          ['esconder o objetivo'],
          ['comparar outras cores'],
        ],
      },
    ],
  },
});
