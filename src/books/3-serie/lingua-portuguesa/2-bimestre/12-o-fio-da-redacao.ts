/*
 * Teaches essay planning as threads that are promised in the first paragraph, paid in the middle
 * ones and tied in the last, again as one literal passed to `topic`. A model essay carries the
 * idea: the figure prepares its colours, inline marks in its text lead to notes, and a table then
 * shows the plan behind it. The mini quiz matches one sentence to its promise, the open questions
 * have the reader draft a plan, and the closing quiz tests loose ends, topic sentences, links and
 * proposals on fresh passages.
 */
import { callout, figure, heading, markedText, quiz, source, table, topic } from '#book/write.ts';

/**
 * In `markedText`, the part after the bar in `[[trecho|nome]]` matches a key in `notes`. All nine
 * names pair up, so rename both sides at once, accents included. Red runs through “fio”, “nó” and
 * “laço vermelho”, blue likewise, as in the figure's alt text. The plan table needs its four rows
 * because the next sentence jokes that the five lines were really four. The closing `key` has ten
 * letters for ten questions. In the first, five promises are made and materials, builders, who
 * trips and who pays are answered, leaving “quem as fiscaliza” loose; a sentence about inspectors
 * would spoil it.
 */
export default topic({
  id: 's12',
  title: 'O fio da redação',
  skills: ['EM13LP15'],

  reading: [
    '**PERDEU-SE** o segundo motivo de uma redação. Foi visto pela última vez no fim do primeiro parágrafo, logo depois de “e porque”. Quem o encontrar, favor devolver a Karina, na terceira máquina.',
    'O papel ficou uma semana na porta do cursinho. Ninguém achou nada, porque o motivo nunca tinha saído da cabeça dela.',

    heading('Prometer e pagar'),
    'O primeiro parágrafo é uma **promessa**. Ele escolhe um pedaço do tema, que é o **recorte**, e avisa por onde vai passar. Quem lê guarda o aviso e cobra.',
    figure('12-fio.svg', {
      alt: 'Quatro folhas, uma embaixo da outra. Da primeira, onde se lê “promete”, saem um fio vermelho e um azul. O vermelho dá um nó na segunda folha, “paga”. O azul dá um nó na terceira, “paga”. Os dois chegam juntos à quarta, “amarra”, e terminam num laço.',
      caption: 'Dois motivos, dois fios. No texto de Karina, o azul nem saiu da primeira folha.',
    }),
    'Por isso se faz antes um **projeto de texto**: cinco linhas que dizem o que cada parágrafo entrega. O fio que sai e não chega é uma **ponta solta**. O que chega sem ter saído, também.',

    heading('Uma redação inteira, com as costuras à vista'),
    'Stela escreveu sobre “Caminhos para reduzir o descarte de roupas no Brasil”. Leia uma vez sem tocar em nada. Na segunda, pergunte a cada marca: **o que foi prometido, e onde se paga?**',
    markedText('s12-redacao', {
      title: 'A tia e a sobrinha',
      instruction: 'Toque nos trechos marcados e siga os dois fios.',
      text: [
        'Em *A bolsa amarela*, livro de Lygia Bojunga publicado em 1976, uma tia enjoa depressa do que compra, e as sobras vão para a casa da sobrinha Raquel. Hoje, muita roupa descartada já não encontra sobrinha. Isso acontece [[porque ela é feita para durar pouco|fio vermelho]] e [[porque faltam lugares que a consertem ou recebam|fio azul]].',
        '[[O problema começa na fábrica.|tópico]] A moda rápida troca a vitrine a toda hora e, para vender barato, economiza no pano e na costura. A blusa entorta em poucas lavagens, e o defeito trabalha para a loja, que já tem outra à espera. A tia do livro se cansava da roupa. [[Agora, é a roupa que se cansa da dona.|nó vermelho]]',
        '[[Mesmo a peça que resistiu|retomada]] pode não ter para onde ir. A Política Nacional de Resíduos Sólidos, lei de 2010, põe a reutilização antes da reciclagem e do aterro. Em muitas cidades, porém, há onde deixar a garrafa, e não a camisa. Consertar também ficou difícil, quando uma barra custa quase o preço de uma calça. [[Sem quem receba nem quem remende, o lixo vira o caminho mais curto.|nó azul]]',
        'Portanto, é preciso puxar as duas pontas. O Congresso Nacional deve criar uma lei que obrigue o fabricante a informar, na etiqueta, [[quantas lavagens a peça suporta|laço vermelho]], para que se possa escolher a que dura. Já as prefeituras devem abrir, em escolas e centros comunitários, [[oficinas de conserto e troca|laço azul]], a fim de devolver ao uso o que hoje se joga fora. Assim, [[as sobras de uma tia voltarão a encontrar uma sobrinha|volta]].',
      ],
      notes: {
        'fio vermelho':
          '**Primeira promessa.** O leitor já sabe do que tratará o próximo parágrafo.',
        'fio azul':
          '**Segunda promessa.** Não repete a primeira: uma fala da fábrica, e a outra, da cidade.',
        tópico:
          '**Tópico frasal.** A frase que abre o parágrafo e diz do que ele vai cuidar. Aqui, puxa o fio vermelho.',
        'nó vermelho':
          '**Pago.** O parágrafo explicou por que a roupa dura pouco, e ainda lembrou a tia.',
        retomada:
          '**Retomada.** Meia frase olha para trás (“que resistiu”), e a outra metade anda. O azul entra sem susto.',
        'nó azul': '**Pago.** “Receba” e “remende” respondem à promessa, na ordem trocada.',
        'laço vermelho':
          '**A proposta responde ao primeiro motivo.** Roupa que dura pouco terá de confessar.',
        'laço azul':
          '**E ao segundo.** Se aqui viesse “campanhas de conscientização”, o fio azul ficaria pendurado.',
        volta:
          '**Retomada do começo.** A sobrinha que faltava na abertura aparece no fim, e o texto fecha.',
      },
    }),
    source('Redação escrita para este livro.'),

    heading('Cinco linhas antes das trinta'),
    table(
      ['Parágrafo', 'No projeto de Stela'],
      ['1', 'Tia que enjoa. A roupa dura pouco / não tem aonde ir.'],
      ['2', 'Fábrica.'],
      ['3', 'Cidade.'],
      ['4', 'Etiqueta / oficina. Achar a sobrinha.'],
    ),
    'Foram quatro linhas, na verdade. Stela está aprendendo a escrever menos.',
    callout(
      'Puxe o fio',
      'Pegue uma redação sua. Sublinhe cada promessa do primeiro parágrafo com uma cor e procure a mesma cor nos outros. Sobrou alguma linha sem par?',
    ),
  ],

  activities: [
    quiz('mini-s12', {
      title: 'Mini quiz: que promessa esta frase paga?',
      questions: [
        {
          text: [
            '**Promessa:** “Muita gente nunca foi ao teatro, porque o ingresso é caro e porque a sala fica longe.”',
            '**Mais adiante:** “De onde Jordana mora, são duas horas de estrada e uma ladeira.”',
            source('Frases escritas para este livro.'),
          ],
          q: 'A segunda frase cumpre',
          right: [
            'a promessa sobre a distância',
            'Horas e ladeira medem o caminho. A viagem também custa dinheiro, mas a promessa sobre o preço falava do ingresso.',
          ],
          wrong: [['a promessa sobre o preço'], ['as duas promessas'], ['nenhuma das promessas']],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Faça o projeto de uma redação sobre “O direito ao silêncio” em cinco linhas. Depois, troque a ordem dos dois motivos. O que mais teria de mudar?',
      hint: 'Num projeto sobre o medo de dentista, os motivos poderiam ser a lembrança de infância e o preço. Com o preço na frente, a abertura com a cadeira que range já não serviria. Escreva só palavras soltas, como num bilhete. Se uma linha pedir três frases, talvez sejam dois motivos.',
    },
    {
      ask: 'Escreva a primeira e a última frase de uma redação que ainda não existe. Que coisa aparece nas duas, e o que aconteceu com ela no caminho?',
      hint: 'Um texto sobre vacinas começou com uma cadeira vazia na sala de espera e terminou com a mesma cadeira, ocupada. Escolha um objeto ou uma pessoa, e não uma ideia. Depois, pergunte o que seria preciso contar no meio para que a mudança fosse merecida.',
    },
  ],

  quiz: {
    id: 'quiz-s12',
    label: 'Projeto de texto da redação',
    key: 'DAEBCBDACE',
    questions: [
      {
        text: [
          'Você vai saber de que são feitas as nossas calçadas, quem as constrói, quem as fiscaliza, quem tropeça nelas e quem paga o conserto. Cada morador faz a da sua porta, e por isso a rua muda a cada dez passos: ladrilho, cimento, grama. A lei as quer lisas e largas. Simone, que usa bengala, conhece de cor as três emendas em que ela prende. Quando uma pedra se solta, a conta é do morador, que às vezes planta ali uma roseira.',
          source('Artigo escrito para este livro.'),
        ],
        q: 'Qual das promessas da primeira frase ficou solta?',
        right: [
          'a de dizer quem fiscaliza',
          'O texto conta o que a lei quer, e não quem anda pela rua com uma trena.',
        ],
        wrong: [
          ['a de dizer de que são feitas', 'Ladrilho, cimento e grama, a cada dez passos.'],
          ['a de dizer quem constrói', 'Cada morador faz a da sua porta.'],
          ['a de dizer quem tropeça', 'Simone e a bengala respondem por muita gente.'],
          ['a de dizer quem paga', 'O morador, que ainda disfarça o buraco com uma roseira.'],
        ],
      },
      {
        text: [
          '[…] Às sete em ponto, o professor Valdemar dá bom-dia a trinta olheiras. Metade da turma está de pé desde as cinco, por causa do ônibus. A outra metade veio em corpo, e a cabeça chega lá pelas nove. Numa escola vizinha, a primeira aula passou para as oito e meia. São alunos da mesma idade, com os mesmos ônibus, e ninguém mais dorme em cima do logaritmo.',
          source('Parágrafo escrito para este livro.'),
        ],
        q: 'Que tópico frasal deveria abrir esse parágrafo?',
        right: [
          'O dia escolar começa cedo demais.',
          'Tudo ali leva à hora da primeira aula, até a escola vizinha, onde só ela mudou.',
        ],
        wrong: [
          [
            'O transporte cansa mais que o estudo.',
            'O ônibus explica metade das olheiras. Na escola vizinha, ele é o mesmo.',
          ],
          [
            'A falta de sono prejudica a memória.',
            'Pediria outras provas, sobre lembrar e esquecer.',
          ],
          [
            'O adolescente precisa de mais sono que o adulto.',
            'Seria outro parágrafo, com um adulto para comparar.',
          ],
          [
            'A matemática exige uma atenção especial.',
            'O logaritmo só emprestou a mesa para alguém dormir.',
          ],
        ],
      },
      {
        text: [
          '**Primeiro parágrafo:** “Sangue não se fabrica”, diz o cartaz na porta. Em 14 de julho, onze pessoas doaram sangue na cidade. Evaldo, que serve o lanche depois da picada, levou oitenta biscoitos para casa. O que afasta os outros?',
          '**Último parágrafo:** Com um ônibus de coleta nos bairros e um aviso nas contas de luz, a sala encherá. Evaldo talvez precise de mais biscoitos.',
          source('Trechos de redação escritos para este livro.'),
        ],
        q: 'O fim do texto retoma o começo por meio',
        right: [
          'de uma personagem',
          'Evaldo sai da abertura com biscoitos de sobra e volta no fim com biscoitos de menos.',
        ],
        wrong: [
          ['de uma citação', 'A frase do cartaz ficou na porta.'],
          ['de uma data', 'O 14 de julho não volta, nem como feriado.'],
          ['de um número', '“A sala encherá” lembra os onze doadores, mas não os conta de novo.'],
          ['de uma pergunta', 'Ela foi respondida no meio do texto, que não vemos aqui.'],
        ],
      },
      {
        text: [
          'Nas férias, muitos cães são abandonados porque a família não tem com quem deixá-los. O hotel para animais cobra mais que a pousada dos donos. O ônibus só aceita bicho que caiba numa caixa. Na rua, um cachorro assustado adoece e pode morder. A vizinha que sempre ajudava também viajou. E a avó já está com o papagaio.',
          source('Parágrafo escrito para este livro.'),
        ],
        q: 'Que frase não cumpre o que o tópico frasal prometeu?',
        right: [
          'a da doença e da mordida',
          'Ela conta o que vem depois do abandono. O parágrafo tinha prometido o porquê.',
        ],
        wrong: [
          ['a do preço do hotel', 'É um lugar que não serve: menos um com quem deixar.'],
          ['a da caixa no ônibus', 'Se o cão não viaja, alguém teria de ficar com ele.'],
          ['a da viagem da vizinha', 'Era ela quem quebrava o galho.'],
          ['a do papagaio da avó', 'Parece piada solta, e fecha a última porta.'],
        ],
      },
      {
        text: [
          'A proposta dizia apenas “desperdício”. Marcela encheu uma folha: comida, água, talento, domingos, luz. Olhou a folha por um minuto e riscou tudo, menos a luz que passa a noite acesa em prédio vazio. O que ia dizer sobre ela, e em que ordem, ainda não sabia. Foi beber água e fechou bem a torneira.',
          source('Caso inventado para este livro.'),
        ],
        q: 'Nesse minuto, Marcela definiu',
        right: [
          'o recorte do tema',
          'De um assunto enorme, ficou um pedaço que cabe em trinta linhas.',
        ],
        wrong: [
          ['a tese do texto', 'Falta a opinião: o que dizer sobre a luz, “ainda não sabia”.'],
          ['a ordem dos parágrafos', 'Essa também ficou para depois da água.'],
          [
            'a proposta de solução',
            'A torneira fechada é um bom exemplo, mas só para a cozinha dela.',
          ],
          ['a retomada do começo', 'Ainda não há começo para retomar.'],
        ],
      },
      {
        text: [
          table(
            ['Parágrafo', 'Projeto de texto'],
            ['1', 'Cidade plana, poucas bicicletas. Medo do trânsito / falta onde guardar.'],
            ['2', 'O medo: faixas estreitas, motoristas com pressa.'],
            ['3', 'Onde guardar: bicicletas levadas da porta do trabalho.'],
            ['4', 'O que fazer, quem, como.'],
          ),
          '**Frase solta:** “Um portão e um vigia ao lado de cada terminal, pagos pela empresa de ônibus, dariam à bicicleta um lugar para esperar o dono.”',
          source('Projeto escrito para este livro.'),
        ],
        q: 'Segundo o projeto, a frase solta pertence',
        right: [
          'ao quarto parágrafo',
          'Há quem pague, o quê e para quê: é uma proposta, que responde ao segundo motivo.',
        ],
        wrong: [
          ['ao primeiro parágrafo', 'A abertura anuncia os motivos. Ainda não os resolve.'],
          ['ao segundo parágrafo', 'Ali se fala do medo de pedalar, e não de onde parar.'],
          [
            'ao terceiro parágrafo',
            'O assunto é o dele. Só que ele mostra o problema, e a frase já o conserta.',
          ],
          ['a nenhum dos parágrafos', 'Ela tem lugar marcado: “o que fazer, quem, como”.'],
        ],
      },
      {
        text: [
          '**Parágrafo 1:** Os adultos largam a música porque lhes falta tempo e porque têm tarefas demais.',
          '**Parágrafo 2:** Entre o emprego e a casa, o violão fica atrás da porta.',
          '**Parágrafo 3:** Além disso, com filhos, compras e consertos, não sobra uma hora para tocar.',
          '**Parágrafo 4:** As empresas devem ceder uma hora por semana a quem quiser aprender um instrumento.',
          source('Resumo de redação escrito para este livro.'),
        ],
        q: 'Que defeito esse plano tem?',
        right: [
          'Os dois motivos são um só.',
          'Tarefas demais e tempo de menos são a mesma conta. O terceiro parágrafo repete o segundo.',
        ],
        wrong: [
          [
            'Um motivo prometido não aparece.',
            'Os dois aparecem. É por isso que se nota como são gêmeos.',
          ],
          [
            'Um motivo aparece sem ter sido prometido.',
            'Filhos e compras são exemplos das tarefas já anunciadas.',
          ],
          [
            'Os motivos vêm em ordem trocada.',
            'Trocá-los de lugar não mudaria nada, e esse é um bom sinal de alarme.',
          ],
          [
            'A proposta resolve outro problema.',
            'A hora cedida responde justamente à falta de tempo.',
          ],
        ],
      },
      {
        text: [
          'Na calçada de Irineu, em Niterói, há um guarda-chuva aberto de cabeça para baixo, cheio de outros à espera de conserto. São varetas, molas, um cabo em forma de pato. Ele atende três bairros e cobra bem. Aprendeu com o pai, que aprendeu com um espanhol. Trabalho não falta a ofícios como esse. Falta a segunda cadeira.',
          source('Introdução de redação escrita para este livro.'),
        ],
        q: 'Depois dessa introdução, o leitor espera que o texto explique por que',
        right: [
          'ninguém mais aprende esses ofícios',
          'A segunda cadeira seria a do aprendiz. Do espanhol até Irineu, sempre houve uma.',
        ],
        wrong: [
          [
            'ninguém mais procura esses serviços',
            'Há um guarda-chuva cheio de fregueses na calçada.',
          ],
          ['esses trabalhadores ganham pouco', 'Ele “cobra bem”, e tem três bairros para cobrar.'],
          [
            'esses objetos se quebram depressa',
            'As varetas e as molas mostram o trabalho. Não foram acusadas de nada.',
          ],
          [
            'esses ofícios vieram de outros países',
            'O espanhol está ali para formar uma fila de mestres.',
          ],
        ],
      },
      {
        q: 'Para testar uma redação, Romualdo cobre com a régua quase tudo e lê só a frase que abre cada parágrafo. O que ele está conferindo?',
        right: [
          'os tópicos frasais',
          'Se eles forem bons, o caminho do texto se entende mesmo com o resto escondido.',
        ],
        wrong: [
          [
            'as retomadas',
            'Às vezes, elas moram na mesma frase. Mas olham para trás, e ele quer saber para onde se vai.',
          ],
          ['os recortes', 'O recorte é um para o texto inteiro, e já vem na introdução.'],
          ['as pontas soltas', 'Para achá-las, seria preciso tirar a régua e ler tudo.'],
          ['as propostas', 'Elas ficam no último parágrafo, e quase nunca na primeira frase.'],
        ],
      },
      {
        text: [
          '**Fim do parágrafo 2:** […] e o celular quebrado dorme anos na gaveta, por pena ou por preguiça.',
          '**Parágrafo 3, primeira versão:** Em muitas cidades, não há onde entregar lixo eletrônico.',
          '**Parágrafo 3, segunda versão:** Vencidas a pena e a preguiça, surge outro obstáculo: em muitas cidades, não há onde entregar lixo eletrônico.',
          source('Trechos de redação escritos para este livro.'),
        ],
        q: 'O que o terceiro parágrafo ganhou na segunda versão?',
        right: [
          'uma ligação com o que veio antes',
          'A pena e a preguiça atravessam a linha em branco e trazem o leitor pela mão.',
        ],
        wrong: [
          ['um motivo que ainda não havia', 'A falta de lugar já estava na primeira versão.'],
          ['um exemplo do que se afirma', 'O celular é um exemplo, e ficou no parágrafo de cima.'],
          ['uma ressalva ao que se afirma', '“Em muitas cidades” já evitava o exagero nas duas.'],
          [
            'uma solução para o problema',
            '“Vencidas” soa a vitória. O obstáculo maior continua de pé.',
          ],
        ],
      },
    ],
  },
});
