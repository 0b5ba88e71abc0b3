/*
 * Builds one topic as a single nested value and hands it to topic, so there is no logic here
 * beyond the helper calls that wrap headings, lists, tables and quizzes. The reading comes first,
 * and the later parts lean on it: the one-question mini quiz, two open tasks with hints, then a
 * ten-question quiz. Several quiz items reuse the reading's own wording, so a change to a saying,
 * a pocket question or the closing letter has to be carried down to them. The default export is
 * what the book's index places in its last section.
 */
import { callout, figure, heading, list, quiz, quote, source, table, topic } from '#book/write.ts';

/**
 * The quiz key 'DADEBECBCA' has one letter per question, in order, and uses each of A to E twice.
 * Every question there has one right pair and four wrong pairs, five choices in all, and right
 * stands apart from wrong, so the array order gives no position. Adding, removing or moving a
 * question means changing the key too: the third letter, D, goes with the third question, the
 * teacher's note. The callout promises four techniques and five questions, matching the table's
 * four rows and the list's five items. The mini quiz's wrong choices carry no reason, since the
 * right one's text also answers for them.
 */
export default topic({
  id: 's15',
  title: 'O portfólio e a carta',
  skills: ['EM13LP15'],

  reading: [
    'No alto do armário, dona Eugênia guarda o primeiro paletó que fez. Uma das mangas passa quatro dedos da outra. “É para os dias em que acho que não aprendi nada”, ela explica.',

    heading('Uma pasta que mostra o caminho'),
    'Sem saber o nome, ela tem um **portfólio**. Não é a pasta dos melhores trabalhos, e muito menos a de todos. É uma escolha, feita para que se veja a distância entre um ponto e outro. Veja uma página de Alaíde, que aos 61 anos fará o Enem pela primeira vez:',
    figure('15-pagina.svg', {
      alt: 'Uma pasta aberta. À esquerda, uma folha de março, cheia de linhas e de alfinetes. À direita, uma folha de junho, mais curta e com um alfinete só. Embaixo, um bilhete: “Agora: exemplos”.',
      caption: 'Duas versões, duas datas e um recado para a próxima.',
    }),
    quote(
      'Em março, gastei onze linhas para avisar que ia começar. Em junho, comecei. Ainda dou opinião sem exemplo. É o que vem agora.',
      'comentário de Alaíde, inventado para este livro',
    ),
    'O comentário vale mais que as folhas. Nele, Alaíde observa o próprio jeito de aprender, e isso se chama **metacognição**. Quando alguém lê a página e ajuda no passo seguinte, a avaliação é **formativa**. A que fecha a conta, com nota, é a **somativa**. As duas servem. Só a primeira chega a tempo.',

    heading('Quatro jeitos de não esquecer'),
    'As pesquisas sobre memória trazem uma notícia antipática: o estudo que parece mais duro costuma durar mais. Reler é gostoso, e por isso engana.',
    table(
      ['Técnica', 'Como se faz'],
      ['**Recuperação**', 'Feche o livro e escreva o que lembrar. Só depois confira.'],
      ['**Espaçamento**', 'Troque uma hora seguida por vinte minutos em três dias.'],
      ['**Intercalação**', 'Misture os assuntos: crase, gráfico, poema, crase.'],
      ['**Ensinar alguém**', 'Explique em voz alta. Um manequim serve.'],
    ),
    '“Vou estudar mais” é um compromisso que ninguém consegue conferir. “Terças, às seis, na mesa da cozinha, dez questões” é outra coisa: daqui a seis meses, você poderá olhar nos olhos de quem o assinou.',

    heading('Cinco perguntas de bolso'),
    'Ler o texto e também o que está em volta dele chama-se **letramento crítico**. Cabe em cinco perguntas:',
    list(
      'Quem fala?',
      'De quando é?',
      'Como ele sabe?',
      'Quem ganha com isso?',
      'Quem ficou de fora?',
    ),
    callout(
      'Sem olhar para cima',
      'Quais eram as quatro técnicas? E as cinco perguntas? O que não veio é o que você deve visitar amanhã.',
    ),

    heading('Ditados do Prof. Velmo'),
    list(
      'Rascunho não passa vergonha: ainda não saiu de casa.',
      'Quem concorda depressa ainda não leu.',
      '“Foi decidido” sempre tem endereço.',
      'Dúvida anotada vira pergunta. Dúvida engolida vira susto.',
      'Texto comprido é roupa que ninguém provou.',
    ),

    heading('A carta'),
    'Turma,',
    'o paletó ficou pronto. Dona Eugênia cerziu a queimadura com três azuis, e eu, que sei onde ela é, demoro a achar.',
    'Enfiei a mão por dentro e dei com um bolso que não encomendei. Perguntei por ele. “Foi saindo, enquanto eu fazia o resto”, ela disse.',
    'Deve ser assim com vocês. Vieram pela redação e pela crase. Qualquer dia, no meio de uma conversa, alguém dirá que “foi decidido”, e vocês perguntarão “por quem?”, sem lembrar onde aprenderam.',
    'Confiram os bolsos.',
    'Do seu professor, agora com duas mangas,',
    '*Velmo*',
  ],

  activities: [
    quiz('mini-s15', {
      title: 'Mini quiz: um comentário que ajuda',
      questions: [
        {
          q: 'Numa página de portfólio, qual destes comentários mais ajuda no próximo texto?',
          right: [
            'Cortei o começo, e o texto andou.',
            'Diz o que foi feito e no que deu. Dá para repetir a façanha. Os outros contam como foi, o que também é bom de lembrar.',
          ],
          wrong: [
            ['Ficou melhor do que eu esperava.'],
            ['Foi o que mais me deu trabalho.'],
            ['Todos gostaram muito do final.'],
          ],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Monte uma página de portfólio com dois textos seus, um antigo e um novo. Que comentário você escreveria embaixo?',
      hint: 'Ponha as datas antes de tudo. Depois, procure uma diferença que se possa apontar com o dedo. Um rapaz que desenhava cavalos escreveu: “Em maio, eles tinham cinco pernas. Agora correm.” Termine com o que você quer tentar na próxima vez.',
    },
    {
      ask: 'Escreva um compromisso com quem você será daqui a seis meses. Essa pessoa vai conseguir conferi-lo?',
      hint: '“Vou tocar melhor” não se confere. “Toco uma música inteira, sem parar, para a minha avó, no último domingo do semestre” se confere até pelo rosto da avó. Diga o quê, quando, onde e quanto. Dobre a folha, escreva a data por fora e guarde-a num livro que você não vá perder.',
    },
  ],

  quiz: {
    id: 'quiz-s15',
    key: 'DADEBECBCA',
    questions: [
      {
        text: [
          '**Carta à diretora, primeira e terceira versão.** Na primeira, peço desculpas quatro vezes antes de pedir o ventilador. Na terceira, peço o ventilador. Guardei as duas para me lembrar de que educação não é rodeio. Na próxima carta, quero dizer também quanto custa. *Rúbia*',
          source('Página de portfólio escrita para este livro.'),
        ],
        q: 'Daqui a alguns anos, essa página não dirá a Rúbia',
        right: [
          'quando ela escreveu a carta',
          'Falta a data, e sem ela não se mede o caminho entre este texto e o seguinte.',
        ],
        wrong: [
          ['para quem era a carta', 'Para a diretora: está no título.'],
          ['o que mudou entre as versões', 'Saíram quatro desculpas, e ficou o ventilador.'],
          ['por que guardou a carta', 'Para se lembrar de que “educação não é rodeio”.'],
          ['o que pretendia melhorar', 'Queria dizer também o preço.'],
        ],
      },
      {
        text: [
          'Li o capítulo uma vez, fechei o livro e tentei escrever o que sabia num papel de embrulho. Saíram seis linhas, duas delas sobre a capa. Minha irmã perguntou o que eu estava fazendo. “Brigando”, respondi. Só então abri o livro de novo, para ver o que tinha ficado lá dentro.',
          source('Relato escrito para este livro.'),
        ],
        q: 'A técnica de estudo usada nesse relato é',
        right: [
          'a recuperação',
          'Ele busca na memória antes de conferir. A briga é essa, e é ela que fixa.',
        ],
        wrong: [
          ['a releitura', 'Ele volta ao livro, mas só para conferir a folha.'],
          ['a intercalação', 'Há um assunto só: aquele capítulo.'],
          ['o espaçamento', 'Tudo se passa na mesma tarde.'],
          ['o ensino a alguém', 'A irmã ganhou uma palavra, e não uma aula.'],
        ],
      },
      {
        text: [
          'Floriano, o seu terceiro parágrafo promete dois motivos e entrega um. O outro está na primeira versão, linha nove, debaixo de uma mancha de café. Traga-o de volta antes de quinta. E não me pergunte a nota. Ainda não chegamos a essa estação.',
          source('Bilhete de um professor, escrito para este livro.'),
        ],
        q: 'Esse bilhete foi escrito para',
        right: [
          'orientar a versão seguinte',
          'Diz o que falta, onde está e até quando. É avaliação formativa: chega antes do fim.',
        ],
        wrong: [
          ['reconhecer um progresso', 'A versão antiga é que tinha uma vantagem: a linha nove.'],
          ['justificar a nota do texto', 'A nota é citada para ser adiada.'],
          ['cobrar um texto atrasado', 'Quinta é o prazo da mudança. Atraso não há.'],
          ['pedir que explique uma ideia', 'O professor entendeu tudo, até a mancha de café.'],
        ],
      },
      {
        text: [
          'Em abril, Graziela não entendeu o que era “ressalva”. O professor perguntou se estava claro, e ela fez que sim com a cabeça. Em maio, fez que sim de novo. Em junho, virou a folha da prova, leu “Identifique a ressalva” e sentiu o chão ir embora.',
          source('Caso inventado para este livro.'),
        ],
        q: 'Que ditado do Prof. Velmo serve para a história de Graziela?',
        right: [
          'Dúvida engolida vira susto.',
          'Ela engoliu a pergunta em abril, e a pergunta voltou em junho, valendo ponto.',
        ],
        wrong: [
          [
            'Quem concorda depressa ainda não leu.',
            'Ela concordou depressa, é verdade. Mas tinha lido, e sabia que não entendera.',
          ],
          [
            'Rascunho não passa vergonha.',
            'Serviria se ela tivesse medo de escrever a primeira versão.',
          ],
          ['“Foi decidido” sempre tem endereço.', 'Ninguém ali escondeu quem fez o quê.'],
          ['Texto comprido é roupa que ninguém provou.', 'O problema cabia numa palavra só.'],
        ],
      },
      {
        text: [
          'Enfiei a mão por dentro e dei com um bolso que não encomendei. “Foi saindo, enquanto eu fazia o resto”, disse dona Eugênia. Deve ser assim com vocês. Vieram pela redação e pela crase, e qualquer dia, no meio de uma conversa, farão a pergunta certa sem lembrar de onde ela veio.',
          source('Trecho adaptado da carta do Prof. Velmo, escrita para este livro.'),
        ],
        q: 'Na carta, o bolso do paletó representa',
        right: [
          'o que se aprende sem procurar',
          'Ele nasceu do resto do trabalho, como a pergunta que aparece sozinha numa conversa.',
        ],
        wrong: [
          [
            'o que se guarda sem usar',
            'Um bolso guarda coisas. Este vai ser usado, e numa conversa qualquer.',
          ],
          ['o que se perde sem notar', 'Perde-se a lembrança da aula. A pergunta fica.'],
          [
            'o que se ganha sem merecer',
            'Ninguém o encomendou, mas ele saiu de um trabalho feito.',
          ],
          [
            'o que se dá sem cobrar',
            'Dona Eugênia foi generosa. A carta, porém, fala do que os alunos levam.',
          ],
        ],
      },
      {
        text: [
          '**Desenho para quem passou dos sessenta!** De graça, na associação. A papelaria da esquina, que vende os lápis, paga o professor. Temos onze inscritos e cabem vinte: contei as cadeiras. Quem é mais novo espera a próxima turma. Só até sexta! *Wilma, secretária*',
          source('Cartaz achado num poste, escrito para este livro.'),
        ],
        q: 'Qual destas perguntas o cartaz deixa sem resposta?',
        right: [
          'De quando é?',
          '“Só até sexta” serve para todas as sextas do mundo. O poste não diz qual.',
        ],
        wrong: [
          ['Quem fala?', 'Wilma assina, com o cargo.'],
          ['Como ela sabe?', 'Sabe quantos cabem porque contou as cadeiras.'],
          ['Quem ganha com isso?', 'Os alunos ganham, e a papelaria também. O cartaz não esconde.'],
          ['Quem ficou de fora?', 'Os mais novos, que esperam a próxima turma.'],
        ],
      },
      {
        text: [
          '“Vou ler vinte páginas por vez, na rede da varanda, com a minha prima, para saber como o romance acaba.” Três semanas depois, a rede estava uma beleza, e a prima mandava lembranças. O marcador continuava na página um.',
          source('Caso inventado para este livro.'),
        ],
        q: 'O compromisso falhou porque não dizia',
        right: [
          'quando',
          'Há lugar, quantidade, companhia e motivo. Faltou o dia em que se começa.',
        ],
        wrong: [
          ['onde', 'Na rede da varanda, que ficou famosa.'],
          ['quanto', 'Vinte páginas por vez.'],
          ['com quem', 'Com a prima, que até mandou lembranças.'],
          ['para quê', 'Para saber o fim do romance.'],
        ],
      },
      {
        text: [
          table(
            ['Questão', 'Respondi', 'Ela queria'],
            ['12', 'a causa', 'a consequência'],
            ['20', 'o que o autor pensa', 'o que a personagem pensa'],
            ['31', 'o que está escrito', 'o que se pode concluir'],
          ),
          'Fiz tudo com calma, descansado, e não mudei nenhuma resposta.',
          source('Caderno de erros inventado para este livro.'),
        ],
        q: 'O que esse aluno descobriu sobre os próprios erros?',
        right: [
          'que responde a outra pergunta',
          'As três respostas cabiam no texto. Não cabiam no comando.',
        ],
        wrong: [
          ['que lê depressa demais', 'Ele conta que fez tudo com calma.'],
          ['que se cansa antes do fim', 'Estava descansado, e errou também no começo.'],
          ['que desiste da resposta certa', 'Ele não trocou nenhuma.'],
          [
            'que desconhece muitas palavras',
            'Ele entende “causa” e “consequência”. Troca uma pela outra.',
          ],
        ],
      },
      {
        q: 'Estudar crase hoje, na quinta e daqui a dez dias, um pouco de cada vez, é um exemplo de',
        right: ['espaçamento', 'O tempo entre uma vez e outra trabalha a favor da memória.'],
        wrong: [
          ['intercalação', 'Seria misturar a crase com outros assuntos no mesmo dia.'],
          ['recuperação', 'Seria fechar o livro e buscar a regra na cabeça.'],
          ['metacognição', 'Seria observar como você aprende, e não o quê.'],
          ['avaliação formativa', 'Seria receber um comentário a tempo de melhorar.'],
        ],
      },
      {
        text: [
          '**Março:** A música alta do vizinho faz mal a todo mundo.',
          '**Junho:** A música alta do vizinho pode fazer mal a muita gente.',
          source('Frases de um portfólio inventado para este livro.'),
        ],
        q: 'De março a junho, o que esse aluno aprendeu a ajustar?',
        right: [
          'o grau de certeza',
          '“Pode” e “muita gente” prometem só o que ele conseguiria provar.',
        ],
        wrong: [
          ['a ordem das ideias', 'Música, vizinho, mal, gente: ninguém trocou de lugar.'],
          ['o nível de linguagem', '“Muita gente” é tão simples quanto “todo mundo”.'],
          ['o recorte do tema', 'É a mesma música, do mesmo vizinho.'],
          ['o leitor previsto', 'Qualquer pessoa poderia ler as duas. Até o vizinho.'],
        ],
      },
    ],
  },
});
