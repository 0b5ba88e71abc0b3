/*
 * Builds the topic on writing as a process of planning, drafting, revising, rewriting and editing,
 * told through sewing. One object goes to topic: the reading sets out the five stages and then
 * shows them at work on a pupil's draft, with tappable marks that explain each decision and a
 * quote that gives the finished version. The mini quiz, the open questions and the closing quiz
 * then ask the reader to recognise a stage or a kind of problem in new texts. The vocabulary of
 * the reading is what the answers and explanations rely on.
 */
import { callout, heading, markedText, quiz, quote, source, table, topic } from '#book/write.ts';

/**
 * In the marked draft, each [[phrase|name]] points to the entry of that name in notes. The five
 * names must match exactly, accent included, as in número. The quote after it shows the outcome of
 * those notes: the sentence marked parado is gone, the eleven minutes became “poucas vezes por
 * ano” and “Portanto” became “Além disso”, so the draft, notes and quote change together. The quiz
 * key has one letter for each of the ten questions, in order. The options of the first question
 * are the five stages of the table, so renaming a stage affects both.
 */
export default topic({
  id: 's02',
  title: 'O processo de escrita',
  skills: ['EM13LP15'],

  reading: [
    'Stela levou quarenta minutos na primeira frase. Escreveu, apagou, trocou “importante” por “fundamental”, voltou a “importante”. O papel furou.',
    '— Minha filha — disse dona Eugênia, da tábua de passar —, você está engomando uma roupa que ainda não cortou.',

    heading('Cada coisa na sua hora'),
    'Escrever é um **processo**, feito de tarefas que pedem cabeças diferentes. Na oficina, elas têm nome de costura:',
    table(
      ['No pano', 'No papel', 'A pergunta da hora'],
      ['Riscar', '**Planejar**', 'Para quem, para quê, em que gênero?'],
      ['Alinhavar', '**Rascunhar**', 'O que eu quero dizer?'],
      ['Provar', '**Revisar**', 'Onde aperta? Onde sobra?'],
      ['Desmanchar', '**Reescrever**', 'De que outro jeito isto ficaria?'],
      ['Arrematar', '**Editar**', 'Falta vírgula, acento, título?'],
    ),
    'Alinhavo é aquele ponto comprido e frouxo, que já nasce para ser arrancado. O rascunho também. Por isso ele não aceita juiz: no lugar da palavra que não vem, ponha um X e siga. A Stela que escreve e a Stela que corrige são ótimas pessoas, mas não cabem na mesma cadeira.',
    'E a fila anda para trás. Quem prova a manga às vezes descobre que errou o corte. Chamamos **recursivo** um processo assim, em que da revisão se volta ao plano quantas vezes o texto pedir.',

    heading('Uma prova com alfinetes'),
    'Stela rascunhou um pedido à biblioteca do bairro, deixou a folha dormir e, no dia seguinte, leu tudo em voz alta. Onde tropeçou, espetou um alfinete.',
    markedText('s02-alfinetes', {
      title: 'O rascunho de Stela',
      instruction: 'Toque em cada trecho espetado e veja o que ela decidiu.',
      text: [
        '“A biblioteca podia emprestar ferramentas. [[Ferramenta é uma coisa muito útil e importante.|parado]] Quem compra uma furadeira usa [[onze minutos por ano|número]]. [[Portanto|ponte]], ela custa caro. [[Minha tia tem uma roxa.|fuga]] [[Empresta aí, vai!|tom]]”',
      ],
      notes: {
        parado:
          '**Não sai do lugar.** A frase repete que ferramenta serve. Na **progressão temática**, cada frase pega algo da anterior e traz algo novo. Stela cortou.',
        número:
          '**De onde saiu?** Do alinhavo, e só dele. Sem fonte, virou “poucas vezes por ano”.',
        ponte:
          '**Ponte errada.** “Portanto” tira uma conclusão, e ela queria somar um motivo. Entrou “além disso”. É um acerto de **coesão**.',
        fuga: '**O assunto fugiu.** A cor da furadeira não ajuda o pedido. É um problema de **coerência**, e a tia não levou a mal.',
        tom: '**Serve para a prima.** Num pedido por escrito à diretora, não. Faltava **adequação ao gênero**.',
      },
    }),
    'Ela começou pelos alfinetes das ideias. Os das vírgulas ficaram para o fim, porque vírgula bem posta em frase que vai ser cortada é bainha em pano de chão. Saiu isto:',
    quote(
      'Senhora diretora, peço que a biblioteca empreste também ferramentas. Quem compra uma furadeira usa-a poucas vezes por ano. No resto do tempo, ela ocupa uma gaveta. Além disso, custa caro. No balcão, ao lado dos livros, uma só penduraria as prateleiras do bairro inteiro.',
      'pedido escrito para este livro',
    ),

    heading('E a máquina que escreve?'),
    'Um programa de inteligência artificial entrega seis páginas em seis segundos. Ele pode ajudar: peça que faça perguntas sobre o seu plano, ou que aponte a frase confusa. Depois confira tudo, porque inventa fatos com a mesma calma com que os acerta. Diga que usou. E não assine o que não escreveu. Quem compra a roupa pronta sai vestido, mas não aprende a costurar.',
    callout(
      'Cinco minutos sem juiz',
      'Que objeto seu serviria ao bairro inteiro? Escreva sobre ele durante cinco minutos, sem apagar nada. Se travar, escreva “travei” até destravar.',
    ),
  ],

  activities: [
    quiz('mini-s02', {
      title: 'Mini quiz: em que ponto está este texto?',
      questions: [
        {
          text: [
            'Fui até o fim sem olhar para trás. Tem um “sei lá” no meio, duas frases que dizem o mesmo e, no lugar do nome da rua, um X. Agora vou jantar.',
            source('Anotação escrita para este livro.'),
          ],
          q: 'O texto de que essa pessoa fala acabou de passar',
          right: [
            'pelo rascunho',
            'O X e o “sei lá” mostram que ela escreveu sem parar para julgar. A revisão vem depois do jantar, ou depois do sono.',
          ],
          wrong: [['pelo planejamento'], ['pela revisão'], ['pela edição']],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Pegue um texto seu de um mês atrás e espete nele três alfinetes. Qual você tiraria primeiro?',
      hint: 'Leia em voz alta e pare onde a língua ou a cabeça tropeçar. Numa receita de bolo, seriam alfinetes: “misture tudo” (tudo o quê?), “asse até ficar bom” e um acento que falta. Desses três, só um estraga o bolo. E entre os seus?',
    },
    {
      ask: 'Planeje o mesmo aviso para dois lugares: a porta da geladeira e o mural da escola. O que muda antes da primeira palavra?',
      hint: 'Responda às perguntas do risco: quem vai ler, o que essa pessoa já sabe, quanto tempo ela tem? “Acabou o gás” basta na cozinha. No mural de um prédio, faltariam o andar, o dia e a quem avisar. Faça duas listas e só então escreva.',
    },
  ],

  quiz: {
    id: 'quiz-s02',
    key: 'DBEDBCAEAC',
    questions: [
      {
        text: [
          'Terça-feira. Li o conto em voz alta para o gato, que saiu na segunda página. Tropecei quatro vezes, e em cada tropeço fiz um risquinho na margem. Na cena do casamento há gente demais, e o noivo some. Não mexi em nada. Amanhã vejo o que fazer com o noivo.',
          source('Diário de escrita inventado para este livro.'),
        ],
        q: 'Na terça-feira, quem escreve estava',
        right: [
          'revisando',
          'Leu para descobrir onde o texto aperta, marcou e parou aí. Mudar fica para amanhã.',
        ],
        wrong: [
          ['planejando', 'O conto já existe, com casamento e tudo.'],
          ['rascunhando', 'Nenhuma frase nova foi escrita. Houve só riscos na margem.'],
          ['reescrevendo', 'É o que o noivo espera para quarta-feira: “não mexi em nada”.'],
          ['editando', 'Vírgulas e acentos vêm no fim. Aqui ainda some gente da história.'],
        ],
      },
      {
        text: [
          'Reli a carta nove vezes hoje. Da quinta em diante, já não lia: recitava. Tentei em voz alta e dá no mesmo, a boca vai sozinha. Sei que há alguma coisa errada no segundo parágrafo, porque ontem eu sabia qual era. A entrega é na sexta, e ainda é segunda.',
          source('Mensagem escrita para este livro.'),
        ],
        q: 'O melhor conselho para essa pessoa, agora, é',
        right: [
          'guardar a carta até amanhã',
          'Ela decorou o texto e não o enxerga mais. Prazo há, e a distância devolve o olhar de leitora.',
        ],
        wrong: [
          [
            'ler a carta em voz alta',
            'Costuma funcionar, mas ela já tentou, e a boca foi sozinha.',
          ],
          [
            'trocar a ordem dos parágrafos',
            'O defeito está dentro do segundo, e ela nem o encontrou.',
          ],
          [
            'escrever outra carta sem parar',
            'Isso serve a quem não consegue começar. Ela já tem uma carta.',
          ],
          ['conferir acentos e vírgulas', 'De cor, ela passaria por cima deles também.'],
        ],
      },
      {
        text: [
          '**Antes:** Macário estudou o mapa e se perdeu.',
          '**Depois:** Macário estudou o mapa, por isso se perdeu.',
          source('Frases escritas para este livro.'),
        ],
        q: 'Com a troca de conectivo, a autora mudou',
        right: [
          'a relação entre os fatos',
          'Antes, uma coisa vinha depois da outra. Agora a culpa é do mapa.',
        ],
        wrong: [
          ['a ordem dos fatos', 'Primeiro o mapa, depois a perdição. Continua assim.'],
          ['o grau de certeza', 'Macário se perde com a mesma segurança nas duas.'],
          ['o leitor a quem se dirige', 'Nenhuma das frases escolhe um leitor.'],
          ['o assunto principal', 'Seguimos com Macário e seu senso de direção.'],
        ],
      },
      {
        text: [
          'Deixo o arroz pronto, o portão sem tranca e o telefone da vizinha na geladeira, ______ você chegue antes de mim.',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'O conectivo que completa o bilhete é',
        right: [
          'caso',
          'Quem escreve não sabe quem chegará primeiro, e se preparou para essa possibilidade.',
        ],
        wrong: [
          ['embora', 'Indicaria que a chegada atrapalha os preparativos. Ela é o motivo deles.'],
          ['para que', 'O arroz espera a visita, mas não serve para apressá-la.'],
          ['sem que', 'Negaria a chegada, e aí o telefone da vizinha não teria uso.'],
          ['até que', 'Daria um fim à ação, como se o arroz parasse de estar pronto.'],
        ],
      },
      {
        text: [
          'O ponto de ônibus da ladeira precisa de um banco. Quem espera ali sobe antes oitenta degraus, e chega sem pernas. Pernas, aliás, eram o forte do meu tio Nélio. Ele ganhou três corridas de saco. O saco era de café, e o café, de Minas.',
          source('Redação inventada para este livro.'),
        ],
        q: 'Cada frase se liga à anterior, e mesmo assim o texto não funciona, porque',
        right: [
          'abandona o assunto',
          'Uma palavra puxa a outra até o café. O banco ficou lá em cima, na ladeira: há coesão, e falta coerência.',
        ],
        wrong: [
          [
            'repete a mesma ideia',
            'Repetem-se palavras. As ideias, pelo contrário, são novas demais.',
          ],
          ['contradiz o que afirmou', 'Nada ali nega o pedido do começo. Ele só foi esquecido.'],
          ['tira uma conclusão apressada', 'O texto nem chega a concluir.'],
          ['escolhe um tom solene', 'Corrida de saco é tudo, menos solene.'],
        ],
      },
      {
        text: [
          'Famílias do bairro, no sábado, das 8 às 10, haverá no pátio triagem de acuidade visual para detecção de ametropias em escolares. É de graça e rapidinho! Tragam a criança e, se quiserem, uma fruta para o lanche coletivo.',
          source('Cartaz escrito para este livro.'),
        ],
        q: 'Para cumprir sua finalidade, esse cartaz precisa mudar principalmente',
        right: [
          'o vocabulário',
          'É um exame de vista. Quem não souber disso fica em casa com a fruta.',
        ],
        wrong: [
          ['o tom', '“Rapidinho” combina com um convite aos vizinhos.'],
          ['o tamanho', 'Três frases cabem bem num cartaz.'],
          ['a ordem das informações', 'Quem, quando e onde vêm logo no início.'],
          ['o público', 'As famílias são mesmo quem deve ir. Falta que elas entendam.'],
        ],
      },
      {
        text: [
          'Pedi à inteligência artificial sinônimos, títulos e perguntas, e usei quase nada. Depois, só para comparar, pedi o segundo parágrafo inteiro. Veio lisinho, citando uma lei que não existe. Passei a tarde descobrindo por que o meu, todo torto, convencia mais. Entreguei o torto, com uma nota no fim contando tudo isto. *Robson*',
          source('Nota de um aluno inventado, escrita para este livro.'),
        ],
        q: 'Para a escrita de Robson, o pedido mais proveitoso foi o de',
        right: [
          'um parágrafo pronto',
          'Ele não o entregou: desmontou-o, achou a lei falsa e entendeu a força do próprio texto.',
        ],
        wrong: [
          ['uma lista de sinônimos', 'É uma ajuda comum, e dela ele usou “quase nada”.'],
          ['sugestões de título', 'Também ficaram quase todos de fora.'],
          ['perguntas sobre o tema', 'Poderiam ter ajudado no plano. Neste caso, ele mal as usou.'],
          ['uma lei para citar', 'Ele não pediu lei nenhuma. Ela veio de brinde, e era falsa.'],
        ],
      },
      {
        text: [
          'Seu Bertoldo, li sem tropeçar. Uma frase puxa a outra, o assunto é um só, e da parte da cabra eu ri alto. Mas isto vai para a Secretaria de Obras, com número de protocolo. O senhor conta o buraco como quem conta na calçada, e o pedido só aparece na página dois, atrás da cabra. A secretária não vai chegar até lá.',
          source('Comentário de uma leitora, escrito para este livro.'),
        ],
        q: 'O problema que a leitora aponta é de',
        right: [
          'adequação ao gênero',
          'O causo está ótimo como causo. A secretaria espera um requerimento, com pedido à vista.',
        ],
        wrong: [
          ['coesão entre as frases', 'Ela elogia: “uma frase puxa a outra”.'],
          [
            'coerência do assunto',
            '“O assunto é um só”, escreve ela. A cabra, pelo jeito, caiu no buraco.',
          ],
          ['ortografia e acentuação', 'Ela leu “sem tropeçar” e não corrige palavra nenhuma.'],
          ['falta de informação', 'Está tudo ali, até o pedido. Difícil é alcançá-lo.'],
        ],
      },
      {
        text: [
          'O texto para a parede do museu estava pronto: duas páginas, notas de rodapé, tudo conferido. Eu procurava a última vírgula quando Cibele passou e disse que a sala é a das turmas de seis anos. Guardei as duas páginas. Peguei uma folha em branco e escrevi no alto: “Você já viu um dente deste tamanho?”',
          source('Relato escrito para este livro.'),
        ],
        q: 'O autor voltou ao começo do processo porque',
        right: [
          'descobriu quem seria o leitor',
          'Aos seis anos, ninguém lê nota de rodapé. Mudou o “para quem”, e com ele o plano.',
        ],
        wrong: [
          [
            'encontrou um dado novo sobre o tema',
            'O dente é o mesmo. Nova é a altura de quem olha.',
          ],
          ['mudou de opinião sobre o assunto', 'Ele não discorda de nada que escreveu.'],
          ['percebeu um erro na última página', 'Estava “tudo conferido”. Faltava uma vírgula.'],
          ['recebeu um espaço menor na parede', 'O texto encolheu, mas não por causa da parede.'],
        ],
      },
      {
        text: [
          'Meu avô fazia pipas. As pipas subiam presas a uma linha encerada. A cera da linha vinha das velas da igreja.',
          source('Início de uma crônica, escrito para este livro.'),
        ],
        q: 'Que frase continua o texto do mesmo modo como ele vem avançando?',
        right: [
          'A igreja só abria aos domingos.',
          'Cada frase começa pelo que a anterior trouxe de novo no fim: pipas, linha, igreja.',
        ],
        wrong: [
          [
            'Meu avô acordava muito cedo.',
            'Também seria uma boa frase, mas volta ao ponto de partida.',
          ],
          ['As pipas eram quase todas azuis.', 'Retoma a primeira frase e deixa a cera para trás.'],
          [
            'A linha cortava o dedo dos apressados.',
            'A linha já tinha sido retomada, na terceira frase.',
          ],
          [
            'O vento de agosto fazia o resto.',
            'O vento chega de repente, sem que ninguém o chamasse.',
          ],
        ],
      },
    ],
  },
});
