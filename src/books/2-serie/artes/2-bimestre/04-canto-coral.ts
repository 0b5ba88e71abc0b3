/*
 * Builds one self-contained lesson on choral singing as a single default-exported value, with no
 * logic of its own beyond calls to the imported builders. The data runs from reading to practice
 * to open questions to a multiple-choice quiz, and the later parts lean on the earlier ones: the
 * quiz expects the terms, the building metaphor and the conducting gestures that the reading
 * introduces. The builder calls run once, when the module is first loaded, and their results are
 * nested straight into the object handed to topic. Wording is therefore coupled across sections,
 * so changing a definition in the reading can leave an answer or explanation without support.
 */
import {
  callout,
  figure,
  heading,
  memory,
  source,
  table,
  topic,
  verse,
  vocabulary,
} from '#book/write.ts';
import { films, reflection, selects, statements } from './pieces.ts';

/**
 * The id 'c04' is repeated in the activity calls and inside 'quiz-c04', so a rename must touch
 * them all. In selects, each item's second value matches one of the choices letter for letter,
 * capital included, and Soprano answers two items, so choices are reusable. {answer} and {total}
 * sit in ordinary quoted strings, so JavaScript leaves them as literal text here. Each quiz
 * question pairs one right answer with four wrong ones, every option carrying its own explanation.
 * The key has ten letters for ten questions; adding or removing a question means changing its
 * length too. Questions that need no passage omit text.
 */
export default topic({
  id: 'c04',
  title: 'Canto Coral',
  skills: ['REFMUS'],

  reading: [
    'Num domingo de setembro de 1988, quase um em cada cinco estonianos estava no mesmo campo. Não havia jogo nem artista famoso. Tinham ido cantar.',
    'A Estônia é um país pequeno, à beira do mar Báltico, e vivia sob domínio soviético desde os anos 1940. Várias daquelas canções não podiam ser cantadas em público. Eram trezentas mil vozes, e ninguém teve onde prender tanta gente. Três anos depois, o país voltou a ser independente. O canto não fez tudo sozinho, mas foi por ele que as pessoas descobriram quantas eram. Hoje se fala em **Revolução Cantada**.',
    films('Ouça a Estônia cantar', 'Laulupidu festival da canção Estônia coro'),

    heading('Quatro andares'),
    'Um **coro** costuma se dividir em **naipes**, como um prédio em que cada voz mora num andar.',
    table(
      ['Naipe', 'Quem costuma cantar', 'Onde mora'],
      ['**soprano**', 'mulheres, meninas e meninos', 'no último andar, o mais agudo'],
      ['**contralto**', 'mulheres', 'no grave das vozes femininas'],
      ['**tenor**', 'homens', 'no agudo das vozes masculinas'],
      ['**baixo**', 'homens', 'no térreo, e segura o prédio'],
    ),
    'Entre um andar e outro há escadas: a mezzo-soprano, o barítono. O que decide é a **tessitura**, a região em que a sua voz fica à vontade. Na adolescência a laringe cresce, e a voz se muda sem avisar: é a **muda vocal**. Nos rapazes ela desce bastante; nas moças, um pouco. Falha, raspa, some e volta. Enquanto isso, cante as notas que saem sem força.',

    heading('O que muitas vozes podem fazer'),
    figure('04-texturas.svg', {
      alt: 'Quatro gráficos, com uma cor para cada naipe. Uníssono: as cores andam juntas, na mesma altura. Cânone: todas sobem a mesma escada, uma depois da outra. Acordes: andam ao mesmo tempo, cada cor na sua altura. Pergunta e resposta: uma cor sozinha, depois todas.',
      caption: 'Cada cor é um naipe. Mais alto no desenho, mais agudo no ouvido.',
    }),
    'Quem segura essa conversa é a **regente**. A mão marca o tempo: batida mais lenta, música mais lenta. Gesto largo pede som forte, gesto miúdo pede som fraco, e o punho que se fecha corta tudo.',
    vocabulary({
      'A cappella': 'só com vozes, sem instrumento nenhum.',
      Falsete: 'voz leve e aguda, acima daquela que a pessoa usa todo dia.',
      Altura: 'o que separa o grave do agudo.',
      Intensidade: 'o que separa o forte do fraco.',
      Timbre: 'a cor do som, pela qual você reconhece alguém ao telefone.',
    }),

    heading('Todos iguais, no estádio'),
    'Nos anos 1930 e 1940, Heitor Villa-Lobos levou às escolas brasileiras o **canto orfeônico**, o canto coral para quem nunca estudou música. Em datas cívicas, dezenas de milhares de alunos cantavam num estádio do Rio de Janeiro. Muita gente aprendeu ali a afinar, a ouvir o vizinho e a gostar de canções do próprio país.',
    'Era também propaganda. Desde 1937 o Brasil vivia uma ditadura, a de Getúlio Vargas, e ela adorava ver uma nação em uníssono. Em Tallinn, capital da Estônia, o povo escolheu o que cantar. No estádio, alguém escolheu por ele. Diante de qualquer coro, pergunte pelo repertório.',
    callout(
      'Aqueça a voz',
      'De pé ou sentado, ombros soltos. Boca fechada, faça “hum” e passeie do grave ao agudo, como um mosquito indeciso. Depois vibre os lábios: “brrr”. Beba água. Nada disso pode doer, e rouquidão que passa de duas semanas é assunto para o posto de saúde.',
    ),
  ],

  activities: [
    selects('c04', {
      title: 'Em que andar mora?',
      instruction: 'Leia a descrição e escolha o naipe.',
      choose: 'selecione o naipe',
      choices: ['Soprano', 'Contralto', 'Tenor', 'Baixo'],
      items: [
        ['Canta a parte mais aguda e quase sempre leva a melodia: ___', 'Soprano'],
        [
          'É a voz feminina grave. Pouca gente sai assobiando a sua parte, e sem ela a música fica oca: ___',
          'Contralto',
        ],
        ['É a voz masculina aguda, vizinha de cima do barítono: ___', 'Tenor'],
        [
          'Canta poucas notas, e as mais graves. Quando para, o coro sente falta do chão: ___',
          'Baixo',
        ],
        ['Num coro só de meninas, fica acima das contraltos: ___', 'Soprano'],
      ],
      right: '✅ Correto! A resposta é {answer}.',
      wrong: '❌ Não corresponde. Releia a descrição da tessitura e da função do naipe.',
    }),
    memory('c04', {
      title: 'Afine os pares',
      symbol: '🎵',
      pairs: [
        ['Uníssono', 'Todos juntos na mesma melodia'],
        ['Cânone', 'Uma voz entra atrás da outra'],
        ['A cappella', 'Só vozes, sem instrumento'],
        ['Tessitura', 'Região em que a voz fica à vontade'],
        ['Muda vocal', 'A laringe cresce, a voz se muda'],
        ['Canto orfeônico', 'Coro nas escolas, com Villa-Lobos'],
      ],
      words: { done: '🎵 {total} pares afinados. Pode agradecer ao público!' },
    }),
    statements(
      'c04',
      [
        'Num cânone, os grupos cantam a mesma melodia.',
        true,
        'Verdadeiro. O que muda é a hora de entrar. A melodia se encontra com ela mesma.',
      ],
      [
        'Na adolescência, a voz das meninas também muda.',
        true,
        'Verdadeiro. A mudança é menor que a dos rapazes, e por isso quase não se comenta.',
      ],
      [
        'Num bom coro, cada cantor se esforça para aparecer mais que o vizinho.',
        false,
        'Falso. Canta-se com o ouvido no outro. Se você só escuta a si mesmo, está forte demais.',
      ],
      [
        'Tenor é o naipe mais grave.',
        false,
        'Falso. O mais grave é o baixo. O tenor canta o agudo das vozes masculinas.',
      ],
      [
        'Um coro de quatro naipes pode cantar a cappella.',
        true,
        'Verdadeiro. A cappella quer dizer sem instrumentos, e não sem companhia.',
      ],
    ),
    reflection(
      'c04',
      'Em que momento você já sentiu que muita gente estava fazendo uma coisa só?',
      'Na arquibancada, quando o bumbo parou e a torcida continuou…',
    ),
  ],

  questions: [
    {
      ask: 'Por que é mais difícil proibir um coro do que um cantor?',
      hint: 'Pense num professor que entra na sala e ouve um assobio. Se for um aluno, ele acha o assobiador em dois minutos. E se forem trinta, de boca fechada, fazendo “hum”? Anote o que muda para quem proíbe e, principalmente, o que muda para quem está no meio do som.',
    },
    {
      ask: 'Que canção quase todo mundo da sua rua sabe de cor? Como ela chegou a tanta gente?',
      hint: 'Não precisa ser bonita: pode ser a do carro do gás. Faça o teste com o começo: cante as primeiras notas perto de três pessoas de idades diferentes e veja quem continua. Depois pergunte onde cada uma aprendeu. As respostas costumam vir de lugares que ninguém chama de aula.',
    },
    {
      ask: 'Invente uma frase curta que funcione em cânone e marque onde entra o segundo grupo.',
      hint: 'Bata palmas devagar, de quatro em quatro. “Pão quentinho já saiu” ocupa quatro palmas. Quando o primeiro grupo chega à quinta, começando outra linha, o segundo entra com o pão. Escreva duas linhas do mesmo tamanho e fale as duas juntas com um colega. Se as palavras brigam, troque uma delas.',
    },
    {
      ask: 'Componha uma música para quatro sons da cozinha, um para cada naipe.',
      hint: 'Separe pelo ouvido, e não pelo tamanho: a panela grande pode soar mais grave que a tampa. Quem será o baixo, que repete e sustenta? Quem tem a melodia? Desenhe no caderno um gráfico como o do texto, com quatro cores e oito tempos. Deixe pelo menos um tempo de silêncio.',
    },
    {
      ask: 'A voz de um colega falhou no ensaio, riram, e ele quer sair do coro. O que você faz antes do próximo ensaio?',
      hint: 'Um discurso sobre a laringe talvez o deixe mais sem graça. Pense num jogador que volta de contusão: o time não finge que nada houve, e também não o põe para bater o pênalti. Há uma conversa para ter com ele e outra para ter com quem riu. Qual vem primeiro?',
    },
    {
      ask: 'Um governo escolhe o que todas as escolas do país vão cantar. O que se ganha e o que se perde?',
      hint: 'Faça duas listas honestas, sem deixar uma delas vazia. Ajuda imaginar duas alunas que se conhecem numa viagem, uma de Bagé e outra de Feijó: que música cantariam juntas? E que música nenhuma das duas teria aprendido? No fim, diga quem você poria na sala em que se escolhe.',
    },
    {
      ask: 'Fale a letra de uma canção como quem lê um bilhete. Depois cante. O que só apareceu no canto?',
      hint: 'Escolha uma que você conheça bem, e leia sem ritmo nenhum. Algumas frases ficam bobas, outras assustam. Ao cantar, repare numa palavra só: a nota sobe, demora, treme? “Adeus” lido leva um segundo. Numa canção de despedida, pode levar uma linha inteira. O que acontece dentro desse tempo?',
    },
  ],

  quiz: {
    id: 'quiz-c04',
    key: 'BBDBACDBBC',
    questions: [
      {
        text: [
          figure('04-quiz-linhas.svg', {
            alt: 'Gráfico com quatro cores. Elas começam e terminam ao mesmo tempo, três vezes, e cada cor fica sempre numa altura diferente das outras.',
            caption: 'Cada cor é um naipe, e a altura mostra se o som é grave ou agudo.',
          }),
        ],
        q: 'De que modo o coro do gráfico está cantando?',
        right: [
          'Em acordes',
          'Os quatro naipes mudam de nota ao mesmo tempo, cada um na sua altura.',
        ],
        wrong: [
          ['Em uníssono', 'No uníssono as cores estariam na mesma altura, uma colada à outra.'],
          ['Em cânone', 'No cânone cada cor entraria depois da anterior, e aqui largam juntas.'],
          ['Em solo', 'Um solo teria uma cor sozinha. Nenhuma delas fica só.'],
          [
            'Em pergunta e resposta',
            'Haveria revezamento: uma parte canta, a outra devolve. Ninguém se reveza no gráfico.',
          ],
        ],
      },
      {
        text: [
          'Queridos cantores, o arranjo novo vira o prédio do avesso. Sopranos, segurem uma nota comprida lá no alto e sejam vento. Contraltos, “tum, tum” até o fim. Baixos, três notas, todas importantes. A história do barqueiro, desta vez, é com os tenores.',
          source('Bilhete de uma regente, escrito para este livro.'),
        ],
        q: 'Nesse arranjo, a melodia principal fica com',
        right: [
          'os tenores',
          'Quem conta a história canta a melodia. Ela mora quase sempre com as sopranos, mas pode se mudar.',
        ],
        wrong: [
          [
            'as sopranos',
            'É o costume, e por isso o bilhete avisa que o prédio virou. Elas fazem o vento.',
          ],
          ['as contraltos', '“Tum, tum” até o fim é ritmo, e não história.'],
          ['os baixos', 'Três notas sustentam muito, mas não dão para contar a vida do barqueiro.'],
          ['todos os naipes', 'Cada naipe recebeu uma tarefa diferente.'],
        ],
      },
      {
        q: 'Sem mudar o tamanho do gesto, Edileuza passa a bater o compasso mais devagar: o que ela pede ao coro?',
        right: ['Que cante com menos pressa', 'A mão marca o tempo, e o coro anda no passo dela.'],
        wrong: [
          [
            'Que cante com mais força',
            'Para isso o gesto cresceria, e ele ficou do mesmo tamanho.',
          ],
          ['Que cante a nota mais grave', 'A altura está na partitura, e a mão cuida do tempo.'],
          ['Que se cale de uma vez', 'O punho que se fecha é que corta o som.'],
          ['Que repita desde o começo', 'Para recomeçar, ela primeiro teria de parar.'],
        ],
      },
      {
        text: [
          '— Professora, minha voz falhou três vezes. Posso só virar as páginas?',
          '— Pode, nas partes altas. Nas outras eu preciso de você. Quando a nota raspar, feche a boca e volte na seguinte. Ninguém vai notar. Daqui a uns meses a sua voz aparece, de casa nova.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'Durante a muda vocal, a regente quer que o rapaz',
        right: [
          'cante apenas uma parte das notas',
          'As que saem sem força. A muda vocal passa, e até lá ele canta na região em que a voz está à vontade.',
        ],
        wrong: [
          [
            'experimente logo o naipe dos baixos',
            'Talvez acabe lá. Ela espera a voz chegar antes de lhe dar um endereço.',
          ],
          ['cante tudo com menos volume', 'Ela fala de notas que raspam, e não de som forte.'],
          [
            'descanse até a mudança passar',
            'A mudança leva meses, e ele não fica calado todo esse tempo.',
          ],
          ['cuide das partituras do coro', 'Essa era a ideia dele. Ela a aceita pela metade.'],
        ],
      },
      {
        text: [
          'No galpão da castanha era proibido conversar. Cantar podia: o patrão achava que rendia. A gente pegava um hino e trocava a letra. Na segunda estrofe já se sabia quem tinha adoecido; na quarta, em que casa era a reunião. Ele marcava o compasso com a bengala.',
          source('Depoimento inventado para este livro.'),
        ],
        q: 'Para essas trabalhadoras, cantar juntas era um modo de',
        right: [
          'driblar a vigilância',
          'As notícias proibidas passavam dentro do canto, debaixo da bengala do patrão.',
        ],
        wrong: [
          ['apressar o serviço', 'Assim pensava o patrão. O depoimento conta o que ele não sabia.'],
          ['manter viva a fé', 'Do hino ficou a melodia. A letra falava de outras coisas.'],
          [
            'zombar do patrão',
            'Ele marcava o compasso dos recados sem saber, e isso tem graça. O canto, porém, servia para informar.',
          ],
          ['cuidar das doentes', 'Saber quem adoeceu era uma das notícias. Outra era a reunião.'],
        ],
      },
      {
        q: 'Norberto, baixo do coro, canta a fala da avó com uma voz leve e fininha: que recurso é esse?',
        right: ['Falsete', 'Voz aguda e leve, acima daquela que ele usa todo dia.'],
        wrong: [
          ['Uníssono', 'Uníssono pede companhia na mesma melodia, e a fala é de um só.'],
          ['Cânone', 'No cânone, outro grupo viria atrás com a mesma frase.'],
          ['Acorde', 'Um acorde tem várias alturas ao mesmo tempo, e ele é um.'],
          ['Tessitura', 'A tessitura dele é grave. Para ser a avó, ele saiu dela.'],
        ],
      },
      {
        text: [
          'Senhor diretor, li sobre os milhares de crianças que cantaram no estádio. Que beleza. Aqui somos trinta e uma, afinadas entre nós e nunca duas vezes no mesmo tom. O hino chegou pelo correio, com todas as notas. O piano que as diria em voz alta continua prometido. Começo a aula pela buzina do barco.',
          source('Carta de uma professora de 1942, imaginada para este livro.'),
        ],
        q: 'Com delicadeza, a professora reclama',
        right: [
          'da falta de um instrumento',
          'Sem piano, é a buzina que dá a nota. O canto orfeônico chegou às escolas antes do material.',
        ],
        wrong: [
          ['das canções escolhidas', 'O hino veio inteiro, e ela não o critica.'],
          ['do tamanho da turma', 'Trinta e uma é pouco perto do estádio, e elas cantam bem.'],
          [
            'do interesse político no canto',
            'Havia razões para essa crítica em 1942. Ela não está nesta carta.',
          ],
          ['da demora do correio', 'O correio trouxe a partitura. Outra coisa é que não veio.'],
        ],
      },
      {
        text: [
          'Gente, que afinação! E a letra, então: entendi até as vírgulas. Mas em “longe, longe, meu amor” o coro inteiro some depois do segundo “longe”, todo mundo junto, e volta de ombro levantado. Combinem com o vizinho: um some agora, o outro daqui a pouco.',
          source('Áudio de uma regente, transcrito para este livro.'),
        ],
        q: 'O que a regente quer corrigir?',
        right: [
          'A respiração',
          'Todos tomam ar no mesmo lugar, e abre-se um buraco. Revezando com o vizinho, a frase não se interrompe.',
        ],
        wrong: [
          ['A afinação', 'Foi o primeiro elogio do áudio.'],
          ['A pronúncia', 'Ela entendeu até as vírgulas.'],
          [
            'A intensidade',
            'O som some, e parece questão de força. Os ombros contam outra história.',
          ],
          ['A entrada', 'Eles começam juntos. O problema é sumirem juntos.'],
        ],
      },
      {
        text: [
          verse(
            'Bate a roupa, lavadeira,',
            'que o sabão já se acabou.',
            'A pedra ficou macia,',
            'minha mão é que secou.',
            '',
            'Ô sol, vai-te embora cedo,',
            'ô noite, vem me ajudar:',
            'quem lava a camisa branca',
            'também quer ir se deitar.',
          ),
          source('Canção escrita para este livro, à maneira dos cantos de trabalho.'),
        ],
        q: 'Na segunda estrofe, o canto de trabalho serve para',
        right: [
          'pedir descanso',
          'Mandar o sol embora é querer o fim do dia. O pedido vai ao céu, já que a patroa não escuta.',
        ],
        wrong: [
          [
            'marcar o ritmo',
            'A primeira linha da canção faz isso. A segunda estrofe já quer parar.',
          ],
          ['contar novidades', 'A novidade do sabão ficou na primeira estrofe.'],
          ['ensinar o ofício', 'Fala-se da camisa branca, e não de como lavá-la.'],
          ['chamar as companheiras', 'Quem é chamada na segunda estrofe é a noite.'],
        ],
      },
      {
        q: 'O coro repete o refrão igual, na mesma velocidade, só que agora quase sussurrando: o que mudou?',
        right: ['A intensidade', 'O som foi do forte ao fraco, e as notas continuaram as mesmas.'],
        wrong: [
          ['A altura', 'As notas não ficaram mais graves nem mais agudas.'],
          ['A duração', 'Cada nota demora o mesmo tanto que antes.'],
          ['O andamento', 'Andamento é a velocidade, e ela não mudou.'],
          ['A tessitura', 'A região da voz é a mesma. Só falta volume.'],
        ],
      },
    ],
  },
});
