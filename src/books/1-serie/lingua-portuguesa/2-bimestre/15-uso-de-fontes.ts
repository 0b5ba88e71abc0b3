/*
 * Builds one lesson on quoting, paraphrasing and plagiarism and exports the value that topic
 * returns for it. The reading comes first and sets the vocabulary: what each kind of citation must
 * carry, the types of plagiarism, the verbs of saying and the present, cite, comment pattern. The
 * gap activity, the open questions and the quiz then draw on those definitions, so a change to a
 * definition in the reading has to be carried through to the answers and explanations below it.
 * Content is plain strings with asterisk emphasis, mixed with the results of helpers such as
 * table, list and figure.
 */
import { callout, figure, gaps, heading, list, source, table, topic } from '#book/write.ts';

/**
 * The quiz key has nine letters for nine questions, and each question has one right and four wrong
 * options, which fits the range A to E; adding or removing a question means changing the key too.
 * Each option pairs its text with an explanation tied to the passage's exact wording. In the
 * paraphrase question, “alguns” must survive as “certos”, so “os colonos em geral” is wrong, and
 * dropping either half of the exchange is wrong too. Each gap item holds a single blank, one
 * answer and two wrong verbs; “admite” fits the first because the reading defines it as conceding
 * reluctantly.
 */
export default topic({
  id: 'c15',
  title: 'Citação, paráfrase e plágio',
  skills: ['EM13LP12'],

  reading: [
    '“Todo mundo sabe que jovem não lê.” Todo mundo quem? Uma frase assim é **senso comum**: circula sem que ninguém a tenha conferido. Para ir além dela, você traz ao texto dados e ideias de fontes confiáveis e diz de onde vieram. É o que pede a habilidade EM13LP12.',
    'Vamos treinar com uma autora e um livro inventados, como são também os estudiosos citados nos exercícios. Na página 42 de uma obra de 2021, Marta Lima teria escrito: “Vieira fazia do púlpito um tribunal.”',
    table(
      ['Uso', 'Como fica'],
      ['**Citação direta**', 'Para Lima (2021, p. 42), “Vieira fazia do púlpito um tribunal”.'],
      [
        '**Paráfrase**',
        'Segundo Lima (2021), o pregador usava os sermões para julgar a sociedade.',
      ],
      ['**Plágio**', 'Na minha opinião, Vieira fazia do púlpito um tribunal.'],
    ),
    'A citação direta leva **aspas, autor, ano e página**. Guarde-a para quando as palavras exatas importam: uma definição, uma lei, um verso. A paráfrase, ou citação indireta, dispensa as aspas, mas não o autor e o ano. Costuma ser preferida porque mostra que você entendeu, mantém a sua voz e permite encurtar ou simplificar. No fim do trabalho, a **referência** completa dá também o título e a editora.',

    heading('As caras do plágio'),
    list(
      '**Integral**: copiar um texto inteiro.',
      '**Parcial**: copiar um trecho, sem aspas nem fonte.',
      '**Em mosaico**: colar pedaços de várias fontes.',
      '**Conceitual**: tomar a ideia de alguém, com outras palavras, sem dar crédito.',
      '**Autoplágio**: entregar como novo um trabalho seu já apresentado.',
    ),
    'Há ainda a paráfrase infiel. Se a autora disse *alguns* e você escreve *todos*, ou se ela disse *talvez* e você escreve *com certeza*, o nome dela está assinando o que ela nunca disse.',

    heading('O verbo também fala'),
    'Os **verbos de dizer** contam o que a fonte faz. *Afirma* é neutro. *Defende* mostra uma posição sustentada com razões. *Contesta* indica discordância. *Admite* é reconhecer a contragosto. *Supõe* marca uma hipótese. *Alega* avisa que você desconfia.',

    heading('O sanduíche'),
    'Não abandone a citação no meio do parágrafo. Primeiro **apresente** a fonte, depois **cite**, por fim **comente**, ligando-a à sua tese. O recheio é dos outros; o pão é seu.',
    figure('15-sanduiche.svg', {
      alt: 'Um sanduíche. No pão de cima, “Apresente quem fala”; no recheio, “Cite”, com autor, ano e página; no pão de baixo, “Comente com a sua voz”.',
      caption: 'Sem o pão, a citação cai no colo do leitor.',
    }),
    callout(
      'Um parágrafo montado',
      'Marta Lima, que estudou os sermões da colônia, tem uma boa imagem: o púlpito era “um tribunal” (2021, p. 42). Ali, diante de todos, o poderoso ouvia a sentença que nenhum juiz da terra lhe daria.',
    ),
    'Cada apoio serve a um fim. O **dado numérico** mostra o tamanho de um problema; a **voz do especialista** explica; a **lei** mostra um direito; o **depoimento** dá um rosto; o **fato histórico** revela a origem. Quanto mais uma afirmação surpreende, acusa ou mede, mais ela precisa de fonte.',
  ],

  activities: [
    gaps('c15', {
      title: 'Escolha o verbo de dizer',
      crown: false,
      items: [
        {
          text: 'Depois de muito negar, o diretor ___ que errou a conta.',
          answer: 'admite',
          wrong: ['contesta', 'supõe'],
          why: 'Ele reconhece a contragosto.',
        },
        {
          text: 'A historiadora ___ essa data: para ela, a vila é mais antiga.',
          answer: 'contesta',
          wrong: ['defende', 'admite'],
          why: 'Ela discorda.',
        },
        {
          text: 'Ainda sem provas, o biólogo ___ que a espécie seja nova.',
          answer: 'supõe',
          wrong: ['demonstra', 'comprova'],
          why: 'Por ora é uma hipótese.',
        },
        {
          text: 'A empresa ___ que não sabia de nada, mas assinou o aviso.',
          answer: 'alega',
          wrong: ['prova', 'ensina'],
          why: 'O verbo mostra a desconfiança de quem escreve.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escolha uma frase de outro livro da escola. Escreva-a como citação direta e como paráfrase, com as indicações necessárias.',
      hint: 'Autor e ano ficam nas primeiras páginas do livro. Para parafrasear, leia, feche o volume e conte a ideia em voz alta; só então escreva. Abra de novo e confira se você não aumentou nada.',
    },
    {
      ask: 'Entreviste alguém da escola sobre a merenda e escreva um parágrafo em sanduíche com uma frase dessa pessoa.',
      hint: 'Antes da frase, diga quem é a pessoa e por que vale ouvi-la. Escolha o verbo de dizer pelo jeito como ela falou. Depois das aspas, escreva o que aquilo prova para a sua opinião.',
    },
  ],

  quiz: {
    id: 'q15',
    key: 'CEADBEACD',
    questions: [
      {
        text: [
          'No Areal, o caminhão-pipa passa três vezes por semana, e dona Celeste já conhece o barulho do motor. Não é azar do bairro. Segundo Castro (2018), a rede de água da cidade foi desenhada em 1962 para terminar na rua do quartel, e tudo o que nasceu depois ficou do lado de fora. Água não é favor. Um desenho antigo se corrige com um desenho novo, e é isso que se espera da prefeitura.',
          source('Parágrafo escrito para este livro. O bairro e a fonte são inventados.'),
        ],
        q: 'Quem argumenta se apoia em fontes e diz quais são. Nesse parágrafo, a fonte citada serve para',
        right: [
          'revelar a origem do problema',
          'O fato histórico tira a culpa do azar e a põe num projeto de 1962. Sem Castro, seria um palpite.',
        ],
        wrong: [
          [
            'medir o tamanho do problema',
            'Há números, mas são datas e dias; nenhum diz quantas casas ficam sem água.',
          ],
          [
            'dar um rosto a quem sofre com ele',
            'Quem faz isso é dona Celeste, e não a fonte citada.',
          ],
          [
            'mostrar que há um direito em jogo',
            '“Água não é favor” vai por aí, só que é a voz do autor, sem lei que a apoie.',
          ],
          [
            'indicar uma saída para o problema',
            'A saída aparece no fim, e é proposta de quem escreve.',
          ],
        ],
      },
      {
        q: 'Tiago lê a teoria original de uma socióloga, explica-a com palavras inteiramente suas e a apresenta como descoberta dele. Que tipo de plágio cometeu?',
        right: ['Conceitual', 'As frases são dele, mas a ideia tem dona e ficou sem crédito.'],
        wrong: [
          ['Parcial', 'Nenhum trecho foi transcrito.'],
          ['Em mosaico', 'Há uma fonte só, e nada foi colado.'],
          ['Autoplágio', 'O trabalho reaproveitado não era dele.'],
          ['Integral', 'Ele não copiou o texto inteiro.'],
        ],
      },
      {
        q: 'Uma autora inventada, Reis, escreveu em 2019: “Vieira criticou alguns colonos e ouviu deles a mesma dureza.” Qual versão é uma paráfrase fiel da frase inteira?',
        right: [
          'O padre e certos colonos trocaram censuras (Reis, 2019).',
          'As palavras mudam, a crítica continua indo e voltando, e a fonte aparece.',
        ],
        wrong: [
          [
            'O padre e os colonos em geral trocaram censuras (Reis, 2019).',
            'A troca está lá, mas “alguns” virou quase todos.',
          ],
          [
            'O padre censurou certos colonos (Reis, 2019).',
            'É a primeira metade da frase. A resposta dos colonos se perdeu.',
          ],
          [
            'Certos colonos censuraram o padre (Reis, 2019).',
            'Ficou a resposta, e sumiu a crítica que veio antes dela.',
          ],
          [
            'O padre censurou os colonos em geral (Reis, 2019).',
            'O alvo cresceu, e ninguém mais responde a Vieira.',
          ],
        ],
      },
      {
        q: 'Complete mostrando que a pesquisadora sustenta a ideia com convicção e com razões: “Apoiada em dez anos de dados, Souza _____ que a merenda melhora o aprendizado.”',
        right: ['defende', 'Indica uma posição assumida e argumentada.'],
        wrong: [
          ['supõe', 'Reduziria a conclusão a uma hipótese.'],
          ['admite', 'Sugere que ela reconhece o fato a contragosto.'],
          ['alega', 'Passaria ao leitor a sua desconfiança.'],
          ['contesta', 'Diria que ela discorda da ideia.'],
        ],
      },
      {
        q: 'Num trabalho, lê-se: Segundo Prado (2019), “o rio é a rua do ribeirinho”. O que falta junto dessa citação direta?',
        right: ['A página', 'Quem copia as palavras exatas diz onde elas estão no livro.'],
        wrong: [
          ['O ano', 'Ele está entre parênteses.'],
          ['O autor', 'O sobrenome Prado o identifica.'],
          ['O título', 'O título fica na referência, no fim do trabalho.'],
          ['A editora', 'Ela só aparece na lista final de referências.'],
        ],
      },
      {
        text: [
          '**Rascunho**',
          'Para Duarte (2020, p. 7), “os peixes sobem o rio na cheia, mudam de cor e voltam magros”.',
          '**Versão final**',
          'Os mais velhos do Lago Novo avisam: peixe de abril é muita espinha e pouca carne. Duarte (2020) confirma: nessa época, os peixes chegam de viagem com bem menos peso do que tinham ao partir. Por isso, quem vende por quilo prefere esperar até junho.',
          source('Textos escritos para este livro. O autor citado é inventado.'),
        ],
        q: 'Na versão final, a troca da citação direta pela paráfrase permitiu',
        right: [
          'isolar o ponto que interessava',
          'A cheia e a cor ficaram de fora: para falar da venda, bastava o peso. A paráfrase deixa escolher.',
        ],
        wrong: [
          [
            'encurtar uma passagem extensa',
            'Duas informações saíram, mas a frase de Duarte já era curta, e a paráfrase ficou maior.',
          ],
          [
            'simplificar uma linguagem difícil',
            'É um uso comum da paráfrase. Aqui, porém, a citação já falava com palavras de todo dia.',
          ],
          [
            'reunir as ideias de dois estudiosos',
            'Os mais velhos e Duarte concordam, mas a paráfrase é de uma fonte só.',
          ],
          [
            'atualizar uma informação antiga',
            'Os meses são um acréscimo de quem escreve. O dado continua o de 2020.',
          ],
        ],
      },
      {
        text: [
          '**Primeira versão**',
          'Todo mundo sabe que o pessoal da noite não usa a biblioteca. Um absurdo! Abram depois das seis.',
          '**Segunda versão**',
          'De cada dez alunos da noite, sete nunca entraram na biblioteca (Grêmio, 2023, p. 4). Ademir, do 2º ano, sai do trabalho às seis e encontra a porta trancada. Se ela abrisse até as oito, ele teria onde estudar antes da aula.',
          source('Textos escritos para este livro. Os dados são inventados.'),
        ],
        q: 'O que a indicação entre parênteses acrescenta à segunda versão é a possibilidade de',
        right: [
          'ir verificar o que foi afirmado',
          'Com autor, ano e página, o “todo mundo sabe” deu lugar a um dado que se pode conferir.',
        ],
        wrong: [
          ['imaginar a rotina de um aluno', 'Quem permite isso é a história de Ademir.'],
          [
            'avaliar uma proposta de horário',
            'A proposta está na última frase e não depende dos parênteses.',
          ],
          [
            'discutir o assunto com calma',
            'O tom melhorou porque a exclamação saiu, e não porque entrou uma fonte.',
          ],
          [
            'distinguir a opinião do grêmio',
            'O grêmio entra como quem contou os alunos, e não como quem opina.',
          ],
        ],
      },
      {
        text: [
          '**O que o linguista escreveu**',
          '“Algumas gírias talvez entrem no dicionário. A maioria envelhece com a turma que a inventou.” (Paz, 2020, p. 31)',
          '**O que ficou no trabalho de um aluno**',
          'Um linguista já provou que as gírias de hoje vão todas para o dicionário. Por isso, a escola deveria aceitá-las na redação.',
          source('Textos escritos para este livro. O linguista é inventado.'),
        ],
        q: 'As duas falhas dessa paráfrase são',
        right: [
          'exagerar a ideia e omitir a referência',
          '“Algumas” e “talvez” viraram “todas” e “provou”, e “um linguista” não leva o leitor a Paz.',
        ],
        wrong: [
          [
            'copiar as palavras e esquecer as aspas',
            'O aluno redisse a seu modo, e a paráfrase dispensa as aspas.',
          ],
          [
            'trocar o assunto e inventar um autor',
            'O assunto continua o mesmo, e o linguista existe na fonte, embora sem nome no trabalho.',
          ],
          [
            'dar uma opinião e propor uma mudança',
            'A última frase faz as duas coisas, e um texto argumentativo pode fazê-las.',
          ],
          [
            'alongar o trecho e complicar a frase',
            'A versão do aluno é tão curta e simples quanto a original.',
          ],
        ],
      },
      {
        text: [
          'Estudo de manhã e, à tarde, peso tomate na feira com meu padrinho. O ano tem quatro bimestres, e no fim de cada um a semana de provas cai justo nos dias de mais freguês. Escola boa é a que espera por quem chega correndo. Quem trabalha tira notas mais baixas do que os colegas. O primeiro sinal deveria tocar às sete e meia, e não às sete.',
          source('Redação escrita para este livro.'),
        ],
        q: 'Nessa redação, a passagem que mais precisa do apoio de uma fonte é aquela em que o autor',
        right: [
          'compara as notas de dois grupos',
          'A frase mede e generaliza. O leitor vai perguntar quem contou, onde e quando.',
        ],
        wrong: [
          ['descreve o seu dia de trabalho', 'Da própria rotina, a testemunha é ele.'],
          [
            'lembra como se divide o ano letivo',
            'Há um número, mas qualquer leitor da escola o conhece.',
          ],
          ['diz o que é uma escola boa', 'É um juízo de valor, que se defende com razões.'],
          [
            'propõe outro horário de entrada',
            'Uma proposta pede argumentos; a hora exata é escolha dele, e não dado.',
          ],
        ],
      },
    ],
  },
});
