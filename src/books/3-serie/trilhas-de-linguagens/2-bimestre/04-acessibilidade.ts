/*
 * Builds a lesson on accessibility and digital exclusion as one object passed to `topic` and
 * exported as the default. The reading sets up three ideas that the rest depends on: a barrier
 * belongs to the place, a page can be tested with four questions, and some people never reach the
 * page. The matching exercise, the true or false statements and the quiz then reuse that
 * vocabulary, so rewording an idea in the reading can leave an answer further down without
 * support. Strings stand for plain paragraphs, and the imported helpers supply the blocks placed
 * between them.
 */
import { accordion, callout, figure, heading, match, source, steps, topic } from '#book/write.ts';
import { statements } from './pieces.ts';

/**
 * The id 'c04' is repeated in `match` and `statements`, so change all three together; the quiz
 * uses 'q04'. Each pair in `match` puts a resource beside the situation it solves, so moving one
 * half alone changes the correct answer. The `accordion` keys are visible questions that the quiz
 * quotes word for word as options, adding a fifth that is not among the principles. Order matters
 * inside `steps` too: the question asks about the second description and its reason criticises the
 * third. `text` is left out where `q` stands alone; where present, it ends with `source`.
 */
export default topic({
  id: 'c04',
  title: 'Acessibilidade e exclusão digital',
  skills: ['EM13LGG305', 'EM13LGG703'],

  reading: [
    'Feche os olhos e peça a alguém que leia a tela do computador para você, de cima para baixo, sem pular nada. “Botão. Botão. Imagem. Imagem um dois três ponto jota pê gê. Clique aqui. Clique aqui.” Em meio minuto você quer desistir. Thales, que é cego e apresenta o quadro de esportes da rádio, ouve páginas assim todos os dias.',
    'A voz vem de um **leitor de telas**, programa que transforma o conteúdo em fala ou em braille. Ele só lê o que alguém escreveu. Se a foto do placar não tem descrição, o placar não existe.',

    heading('A barreira mora na página'),
    'Durante muito tempo se pensou que a deficiência bastava para explicar a exclusão: a pessoa não enxerga, logo não usa. A **Lei Brasileira de Inclusão**, a 13.146, de 2015, olha para o encontro entre a pessoa e o lugar. Uma escada é uma **barreira** para quem usa cadeira de rodas; uma rampa a desfaz, sem mudar ninguém. O artigo 63 leva a ideia à internet: sites de empresas com sede ou representação no país e de órgãos do governo devem ser acessíveis.',
    figure('04-placar.svg', {
      alt: 'A mesma notícia de futebol duas vezes. À esquerda, uma foto de placar e, embaixo, um balão de fala que diz só “imagem”. À direita, a mesma foto, e o balão diz “Xapuri 2, Visitantes 1”.',
      caption: 'O que se vê e o que se ouve. A descrição da imagem muda o balão da direita.',
    }),

    heading('Quatro perguntas a qualquer página'),
    'As diretrizes internacionais de acessibilidade, conhecidas pela sigla em inglês **WCAG**, cabem em quatro princípios.',
    accordion({
      'Dá para perceber?': [
        'A informação chega por mais de um sentido: **texto alternativo** nas imagens, legenda nos vídeos, contraste entre letra e fundo.',
      ],
      'Dá para operar?': [
        'Tudo funciona pelo teclado, os botões são grandes e ninguém é expulso porque demorou a preencher.',
      ],
      'Dá para entender?': [
        'A linguagem é clara, e o erro vem com explicação: “falta o número da casa”, em vez de “dados inválidos”.',
      ],
      'Dá para confiar?': [
        'A página funciona em aparelhos velhos e novos, e com os programas que as pessoas já usam.',
      ],
    }),
    'Quem ganha com isso? A legenda feita para surdos salva quem está no ônibus sem fone. O contraste alto ajuda quem lê ao sol. Quando uma solução pensada para poucos melhora a vida de muitos, ela costuma ser boa para todos.',
    callout(
      'Libras não é legenda',
      'Para muitos surdos, a primeira língua é a Libras, reconhecida por lei em 2002, e o português vem depois. Um vídeo com intérprete e um vídeo com legenda atendem pessoas diferentes.',
    ),

    heading('Antes da página'),
    'Há quem nem chegue a ela. A **exclusão digital** tem degraus: não ter sinal nem aparelho; ter um celular só para a família e um pacote de dados que acaba no dia 10; ter tudo isso e ninguém que ensine a preencher o formulário. Um serviço que passa a existir *apenas* pela internet deixa essas pessoas do lado de fora, mesmo que a página seja perfeita.',
  ],

  activities: [
    match('c04', {
      title: 'Que barreira cada recurso desfaz?',
      instruction: 'Ligue cada recurso à situação que ele resolve melhor.',
      mascot: { wrong: 'Essa barreira pede outro recurso. Tente de novo. 🚪' },
      pairs: [
        ['Texto alternativo', 'O leitor de telas chega a um gráfico.'],
        ['Janela com intérprete', 'Uma surda que se criou em Libras assiste ao aviso.'],
        ['Navegação por teclado', 'Um rapaz com tremor nas mãos não acerta o mouse.'],
        ['Linguagem simples', 'Uma senhora lê o formulário pela primeira vez.'],
        ['Atendimento presencial', 'O sinal não chega à comunidade.'],
      ],
    }),
    statements(
      'c04',
      [
        'A lei de inclusão trata a barreira como parte do ambiente, e não da pessoa.',
        true,
        'Por isso a solução é mudar a escada, a página, o formulário.',
      ],
      [
        'Mesmo uma página acessível deixa de fora quem não tem conexão.',
        true,
        'A acessibilidade abre a página. Para chegar até ela ainda é preciso sinal, aparelho e alguém que ensine.',
      ],
      [
        'Um leitor de telas descreve sozinho, com exatidão, qualquer foto que encontra.',
        false,
        'Ele lê o texto que acompanha a foto. Descrições automáticas existem, e erram justamente no que importa.',
      ],
      [
        'Um vídeo legendado atende do mesmo modo todas as pessoas surdas.',
        false,
        'Quem tem a Libras como primeira língua pode preferir, e entender melhor, um intérprete.',
      ],
    ),
  ],

  questions: [
    {
      ask: 'Escolha um desenho deste livro ou uma fotografia da parede da escola e escreva a sua descrição em até trinta palavras.',
      title: 'Descrever para quem vai só ouvir',
      hint: 'Diga primeiro o que faz a imagem estar ali, e deixe o resto para depois. No retrato de uma campeã, a medalha vem antes da cor da parede. Leia a sua frase a um colega de olhos fechados e pergunte o que ele imaginou. Escreva em ordem: (1) quem ou o quê; (2) o que acontece; (3) onde, se fizer diferença. Depois conte as palavras e corte as que não mudam a cena. “Imagem de” quase sempre pode sair, porque o leitor de telas já avisa que é uma imagem.',
    },
    {
      ask: 'Reescreva esta mensagem de erro para que qualquer pessoa saiba o que fazer: “Falha 403: requisição inválida no campo 7”.',
      title: 'Escrever um erro que ajuda a acertar',
      hint: 'Uma boa mensagem responde a duas perguntas: o que houve e qual é o próximo passo. O motorista que diz “este ônibus não vai ao bairro, pegue o das 8h” já fez as duas coisas. Imagine o que seria o campo 7. Confira a sua mensagem em três pontos: (1) ela diz onde está o problema? (2) mostra um exemplo do jeito certo? (3) evita culpar a pessoa? “Você errou” não passa no terceiro. Peça a alguém que usa pouco o computador que a leia e conte o que faria.',
    },
    {
      ask: 'Que recurso criado para um grupo pequeno você usa sem perceber? Explique como ele chegou até você.',
      title: 'Da exceção ao costume de todos',
      hint: 'Procure nas calçadas, nas portas e nos aparelhos. A rampa da esquina serve à cadeira de rodas, e também ao carrinho de bebê e à bicicleta do entregador. Conte quem precisava, quem aproveitou e o que se perderia sem ela. Conte como uma pequena história: (1) a dificuldade de alguém; (2) a solução que se inventou; (3) o dia em que você a usou sem pensar. Vale o que existe na sua casa ou na rua. Se a resposta couber em uma legenda de foto, acrescente um detalhe do uso.',
    },
    {
      ask: 'A prefeitura de uma cidade inventada vai marcar consultas só por aplicativo. Escreva a carta de um morador que não é contra o aplicativo, mas contra a palavra “só”.',
      title: 'Pedir uma coisa sem recusar a outra',
      hint: 'Reconheça a vantagem antes de apontar a falta: “a fila diminuiu, e isso é bom”. Em seguida, traga uma pessoa, um lugar e um dia concretos. Termine com um pedido que caiba em uma frase e que a prefeitura possa cumprir. Um esqueleto possível: (1) quem escreve e de onde; (2) o que melhorou; (3) o que aconteceu a quem ficou sem sinal; (4) o pedido. Use o tratamento que se dá a uma autoridade, e deixe a palavra “só” para o lugar em que ela mais pesa.',
    },
    {
      ask: 'Visite com os olhos a sua escola: uma barreira, uma solução barata e quem poderia fazê-la.',
      title: 'Um passeio à procura de barreiras',
      hint: 'Faça o caminho do portão à sala pensando em uma pessoa de cada vez: alguém de muletas, alguém que não ouve o sinal, alguém que lê devagar. Para cada parada, pergunte se falta dinheiro ou só atenção. Um aviso em letras grandes custa uma folha. Anote em três linhas: (1) o lugar exato, como “segundo degrau da cantina”; (2) quem para ali, e por quê; (3) o conserto, o custo provável e o cargo de quem decide. Não é preciso fingir uma deficiência: pergunte a quem conhece o caminho.',
    },
  ],

  curiosities: [
    '⌨️ Uma das primeiras máquinas de escrever, por volta de 1808, foi feita pelo italiano Pellegrino Turri para que uma amiga cega pudesse escrever as próprias cartas.',
    '🔊 Muita gente cega ouve o leitor de telas em uma velocidade que, para os outros, parece um zumbido. É treino, como o de quem lê depressa com os olhos.',
    '🖐️ Cada país tem a sua língua de sinais. A Libras nasceu aparentada com a francesa, porque um professor surdo, Ernest Huet, veio da França ensinar no Rio de Janeiro em 1855.',
    '🚪 As portas que abrem sozinhas, hoje em qualquer farmácia, são um alívio para quem usa cadeira de rodas e para quem sai com as duas mãos cheias.',
  ],

  quiz: {
    id: 'q04',
    questions: [
      {
        text: [
          'O engenheiro mostrou a escola nova com orgulho: doze degraus de mármore até a porta. “E eu?”, perguntou a menina da cadeira de rodas. “Para você, teremos dois rapazes fortes.” Ela olhou os degraus, olhou os rapazes, que tinham prova de matemática naquela hora, e perguntou quanto custava o mármore de uma rampa.',
          source('História escrita para este livro.'),
        ],
        q: 'A pergunta final da menina expressa a ideia, presente na lei de 2015, de que a barreira',
        right: [
          'pertence ao ambiente.',
          'Os rapazes resolvem uma subida; a rampa resolve a escada. A lei manda olhar para o lugar, e não para o que “falta” na pessoa.',
        ],
        wrong: [
          ['nasce do preconceito.'],
          ['diminui com a ajuda.'],
          ['depende da idade.'],
          ['varia com a pessoa.'],
        ],
      },
      {
        q: 'Um leitor de telas chega a uma imagem sem texto alternativo e diz apenas “imagem”. Das perguntas que resumem os princípios da acessibilidade, a página falhou em',
        right: [
          '“Dá para perceber?”.',
          'A informação existe só para os olhos. Com uma descrição, ela chegaria também aos ouvidos.',
        ],
        wrong: [
          ['“Dá para operar?”.'],
          ['“Dá para entender?”.'],
          ['“Dá para confiar?”.'],
          ['“Dá para compartilhar?”.'],
        ],
      },
      {
        text: [
          'A foto da notícia mostra Jandira com a taça erguida diante da arquibancada cheia. Três estagiários mandaram descrições:',
          steps(
            'Foto bonita do jogo de ontem.',
            'Jandira, a capitã, ergue a taça diante da arquibancada cheia.',
            'Céu azul, grama verde, camisa listrada, 23 pessoas, uma bandeira.',
          ),
          source('Exercício de uma redação inventada.'),
        ],
        q: 'A segunda descrição é a mais adequada porque',
        right: [
          'seleciona o que importa à notícia.',
          'Descrever não é listar tudo nem elogiar: é dizer o que faz a imagem estar ali. A terceira tem detalhes e esquece a taça.',
        ],
        wrong: [
          ['desperta a emoção de quem ouve.'],
          ['enumera as partes da cena.'],
          ['respeita a ordem do olhar.'],
          ['dispensa a leitura da notícia.'],
        ],
      },
      {
        q: 'Um aviso da defesa civil sai em vídeo com legenda em português. Para uma pessoa surda cuja primeira língua é a Libras, o recurso que falta é',
        right: [
          'a janela com intérprete.',
          'A Libras tem gramática própria. Para quem cresceu nela, a legenda é um texto em segunda língua.',
        ],
        wrong: [
          ['a audiodescrição.'],
          ['o texto alternativo.'],
          ['o contraste alto.'],
          ['a navegação por teclado.'],
        ],
      },
      {
        text: [
          'Agora se digita tudo no computador do posto: nome, endereço, doença. “É mais fácil”, explicou a moça do balcão. Quando chegou ao nome da doença, ela parou, olhou a tela virada para a sala de espera e anotou aquilo em um caderno, que guardou na própria bolsa. “No mês passado, uma ficha destas apareceu no telefone do meu cunhado.”',
          source('Relato escrito para este livro.'),
        ],
        q: 'O caderno escondido revela que a atendente',
        right: [
          'desconfia da segurança dos dados.',
          'O sistema novo deixou vazar uma ficha, e ela protege a próxima com um caderno.',
        ],
        wrong: [
          ['sabe que o serviço exclui pessoas.'],
          ['teme perder o emprego no posto.'],
          ['protege uma antiga conhecida.'],
          ['resiste às mudanças no trabalho.'],
        ],
      },
      {
        q: 'Uma comunidade recebe antena e computadores, mas os equipamentos ficam parados porque ninguém foi preparado para usá-los. A exclusão digital, nesse caso, continua por falta de',
        right: [
          'formação.',
          'O degrau do acesso foi vencido, e restou o seguinte: aprender a fazer algo com ele.',
        ],
        wrong: [['conexão.'], ['aparelhos.'], ['energia.'], ['dinheiro.']],
      },
      {
        text: [
          '**Lisandra:** Pus o piso tátil até a porta da biblioteca. Ficou reto, uma beleza.',
          '**Rubens:** Passei por ele. Dei na coluna.',
          '**Lisandra:** Mas no projeto estava certo!',
          '**Rubens:** A coluna também não leu o projeto. Da próxima vez, me chame antes do cimento.',
          source('Conversa inventada.'),
        ],
        q: 'A última fala de Rubens defende que a acessibilidade',
        right: [
          'exige que se ouçam os usuários.',
          'Rubens usa o piso e teria achado a coluna no primeiro passeio. O projeto foi feito sem ele.',
        ],
        wrong: [
          ['atende a necessidades passageiras.'],
          ['custa menos quando é planejada.'],
          ['muda de um lugar para outro.'],
          ['começa pela escolha das palavras.'],
        ],
      },
      {
        q: 'Um formulário fecha depois de dois minutos e apaga tudo o que foi escrito. Mudar esse limite atende ao princípio de que a página deve ser',
        right: [
          'operada no ritmo de cada um.',
          'Quem digita devagar, por deficiência, idade ou sinal fraco, precisa de tempo para terminar a tarefa.',
        ],
        wrong: [
          ['percebida por vários sentidos.'],
          ['entendida por qualquer leitor.'],
          ['aberta em aparelhos antigos.'],
          ['preenchida por outra pessoa.'],
        ],
      },
      {
        text: [
          'Art. 63. É obrigatória a acessibilidade nos sítios da internet mantidos por empresas com sede ou representação comercial no País ou por órgãos de governo, para uso da pessoa com deficiência […].',
          source('Lei 13.146, de 6 de julho de 2015, trecho.'),
        ],
        q: 'Segundo o trecho, devem tornar os sites acessíveis',
        right: [
          'as empresas e os órgãos públicos.',
          '“Mantidos por” diz de quem é o dever: de quem oferece o site, seja empresa, seja governo.',
        ],
        wrong: [
          ['os fabricantes de aparelhos.'],
          ['os programadores e as escolas.'],
          ['as pessoas com deficiência.'],
          ['as associações de moradores.'],
        ],
      },
      {
        text: [
          'Todo dia 15, os barcos da colheita começam a chegar ao porto. Ele some das tarefas e volta no dia 1º, com as mãos roxas de açaí. As folhas que entrega têm digitais da mesma cor e notas boas. Em casa são três irmãos, um celular e um caderno de contas. No conselho de classe, alguém comentou que ele “desaparece” na segunda metade do mês. “Curioso”, anotaram.',
          source('Caso inventado.'),
        ],
        q: 'O comentário do conselho de classe deixa de considerar que o estudante',
        right: [
          'precisa trabalhar fora de casa.',
          'As mãos roxas e a data contam onde ele estava. Sem esse dado, o trabalho passa por falta de interesse.',
        ],
        wrong: [
          ['perde a conexão no meio do mês.'],
          ['perdeu o interesse pelas aulas.'],
          ['ajuda os irmãos nas tarefas.'],
          ['sente vergonha de perguntar.'],
        ],
      },
    ],
  },
});
