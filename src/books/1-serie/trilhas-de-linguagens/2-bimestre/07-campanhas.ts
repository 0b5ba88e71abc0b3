/*
 * Builds one textbook unit on community campaigns as a single nested object and exports what topic
 * returns for it. Loading the module evaluates the inner helper calls first, so topic receives
 * their results in place, with plain strings and helper results mixed in one reading array whose
 * order is the order of the lesson. The reading supplies the vocabulary that the later parts test:
 * the campaign types return as the options of the sorting activity, and the language functions,
 * the media and the slogan devices return as quiz alternatives. Renaming a term in the reading
 * therefore means following it through the activity and the quiz.
 */
import { callout, figure, heading, source, steps, table, topic } from '#book/write.ts';
import { cases } from './practice.ts';

/**
 * In the activity, answer is a zero-based index into options: the igarapé banner has 2, which is
 * 'Ambiental e comunitária', and the malaria notice has 0, 'Saúde pública'. Reordering options
 * without renumbering the items would pair them with the wrong class. The quiz key holds ten
 * letters for ten questions, so its length has to change with the list. Each question keeps one
 * right pair apart from four wrong pairs, each pair being the alternative followed by its
 * explanation. Explanations quote their passage, such as the 31 cases or the 412 pupils, so an
 * edit to a passage must reach them too.
 */
export default topic({
  id: 't07',
  title: 'Campanhas comunitárias',
  skills: ['LGGOA3C1', 'LGGOA3C2'],

  reading: [
    'Todo mundo no bairro sabe que água parada cria mosquito. Mesmo assim, o pneu continua no quintal. Entre saber e fazer há um buraco, e a **campanha comunitária** é o gênero que tenta atravessá-lo. Às vezes falta informação; às vezes, vontade; e muitas vezes falta só que alguém passe para buscar o pneu.',
    figure('07-cartaz.svg', {
      alt: 'Cartaz com um balde virado e as frases: Vire o balde, vire o jogo. O mosquito nasce na água parada. Mutirão: sábado, 8h, na praça. Grêmio da escola.',
      caption: 'Um cartaz que inventamos para desmontar.',
    }),
    'Uma campanha tem três pilares: a instrução ensina, a persuasão convence e a ação põe as pessoas em movimento. No cartaz, eles se espalham pelo **slogan** (a frase curta que gruda), pela imagem, pelo texto informativo, pela **chamada** (o que fazer, quando e onde) e pela assinatura de quem promove. Somar palavra, desenho, cor e som num só sentido é a **multimodalidade**.',
    'Um slogan pode se apoiar na rima, na repetição de uma palavra, no duplo sentido, na oposição de ideias ou numa pergunta.',
    heading('A linguagem que cutuca'),
    'Quando o texto quer mover o leitor, com “você” e verbos no imperativo, predomina a **função conativa**, ou apelativa. Ela tem vizinhas: a **referencial** informa; a **emotiva** mostra o que sente quem fala; a **fática** testa o contato (“alô?”); a **metalinguística** explica as próprias palavras.',
    table(
      ['Peça', 'Onde ganha'],
      ['Cartaz', 'É lido em segundos por quem passa.'],
      ['Cartilha', 'Explica em várias páginas e fica para consulta.'],
      ['Aviso de rádio', 'Chega longe, até a quem não lê.'],
      ['Vídeo curto', 'Mostra o movimento, para quem tem internet.'],
      ['Esquete', 'É uma cena ao vivo, que abre conversa.'],
    ),
    heading('Do problema à rua'),
    steps(
      'Diagnóstico: ouvir a comunidade e entender o problema.',
      'Objetivo: definir o que deve mudar, e em quem.',
      'Criação das peças.',
      'Divulgação onde o público está.',
      'Avaliação: conferir se algo mudou.',
    ),
    'Há campanhas de saúde pública, ambientais, de direitos e cidadania e **socioeducativas**, que cuidam da convivência na escola. Todas pedem cuidado. O dado vem de fonte confiável e diz mesmo o que o cartaz afirma. Quem sofreu não é exposto nem culpado, e o texto indica onde há ajuda. E a peça precisa alcançar também quem não vê, não ouve ou não lê, como no Tema 05.',
    callout(
      'No Acre',
      'Por décadas, recados lidos no rádio ligaram a cidade aos seringais. Onde a internet falha, ele ainda pode ser a melhor peça da sua campanha.',
    ),
  ],

  activities: [
    cases('campanha-t07', {
      title: 'Que campanha é esta?',
      label: 'Material {n}:',
      miss: 'Não é a classificação mais adequada.',
      options: [
        'Saúde pública',
        'Socioeducativa escolar',
        'Ambiental e comunitária',
        'Direitos e cidadania',
      ],
      items: [
        {
          text: 'Faixa na feira: “Igarapé não é lixeira. Domingo tem mutirão”.',
          answer: 2,
          why: 'A campanha ambiental junta os vizinhos para cuidar de um lugar comum.',
        },
        {
          text: 'Aviso de rádio: “Febre com calafrio? Faça o exame de malária”.',
          answer: 0,
          why: 'Prevenir e tratar doenças é assunto de saúde pública.',
        },
        {
          text: 'Folheto: “Fez 16 anos? Tire o título e escolha também”.',
          answer: 3,
          why: 'O folheto convida a exercer um direito de cidadania.',
        },
        {
          text: 'Mural do pátio: “Apelido só vale se o dono rir junto”.',
          answer: 1,
          why: 'A peça socioeducativa trata da convivência entre alunos.',
        },
      ],
    }),
  ],

  questions: [
    {
      title: 'O seu cartaz',
      ask: 'Rascunhe um cartaz para um problema da sua rua ou do seu ramal, com as cinco partes.',
      hint: 'Escreva primeiro a chamada. Depois tente três slogans e fique com o que um colega ainda lembrar no fim da aula.',
    },
    {
      title: 'Três colunas',
      ask: 'Escolha um cartaz ou aviso que você vê no caminho. Separe o que nele ensina, o que convence e o que chama à ação.',
      hint: 'Copie as frases em três colunas. Se uma ficar vazia, escreva o que poria nela.',
    },
  ],

  curiosities: [
    '“Se beber, não dirija” tem quatro palavras, uma condição e uma ordem. Tente dizer o mesmo com menos.',
    'Instrução, persuasão e ação formam um banco de três pernas. Tire uma, e a campanha senta no chão.',
    'Teste do cartaz: dá para ler andando? Se for preciso parar e pôr os óculos, você fez uma cartilha de parede.',
    'O Zé Gotinha nasceu em 1986, para a vacinação contra a pólio. Desenho, música e palavra juntos: multimodalidade de gota.',
  ],

  quiz: {
    id: 'qt07',
    label: 'Tema 07',
    key: 'EDCBAEDCBA',
    questions: [
      {
        text: [
          '**Você já sabe que pneu com água cria mosquito. Então não vamos repetir.**',
          'Sábado, às 8h, a carroça do seu Expedito passa na sua porta. Deixe o pneu na calçada. É só isso: a gente carrega, a gente leva, e ele vira canteiro na creche.',
          'Neste mês, 31 vizinhos tiveram dengue.',
          'Associação da Rua do Porto',
          source('Cartaz escrito para este livro.'),
        ],
        q: 'Uma campanha tenta levar as pessoas do saber ao fazer. Para isso, esse cartaz aposta principalmente em',
        right: [
          'diminuir o trabalho de quem vai ajudar',
          'Do quintal à calçada: é tudo o que se pede. Campanha que facilita o primeiro passo costuma ver o segundo.',
        ],
        wrong: [
          [
            'explicar a causa do problema',
            'O cartaz dá a explicação por sabida logo na primeira linha.',
          ],
          [
            'despertar o medo da doença',
            'Os 31 casos assustam um pouco, numa linha só, depois do convite.',
          ],
          [
            'oferecer um prêmio a quem colaborar',
            'O canteiro é da creche. Quem entrega o pneu não ganha nada.',
          ],
          ['mostrar um vizinho como exemplo', 'Seu Expedito aparece porque tem a carroça.'],
        ],
      },
      {
        q: 'No meio do aviso de rádio, ouve-se: “O município registrou quarenta casos de dengue em janeiro”. Que função da linguagem predomina nessa frase?',
        right: ['Referencial', 'Ela informa um fato, e é o lado de instrução da campanha.'],
        wrong: [
          ['Fática', 'Seria o “alô, estão me ouvindo?” do começo.'],
          ['Conativa', 'Ela virá quando o locutor pedir uma atitude aos ouvintes.'],
          ['Emotiva', 'Ele não conta o que sente.'],
          ['Metalinguística', 'Nenhuma palavra é explicada.'],
        ],
      },
      {
        q: 'Agentes de saúde querem deixar em cada casa os oito passos para tratar a água, com desenhos, para a família rever quando precisar. Que peça escolher?',
        right: ['Cartilha', 'Ela comporta detalhes e fica guardada.'],
        wrong: [
          ['Cartaz', 'Oito passos não se leem de passagem.'],
          ['Aviso de rádio', 'O áudio passa e não mostra desenhos.'],
          ['Vídeo curto', 'Depende de aparelho e de internet para ser revisto.'],
          ['Esquete', 'A cena termina e não fica na casa.'],
        ],
      },
      {
        q: 'Em “Fogo no roçado, pulmão sufocado”, que recurso ajuda o slogan a ficar na memória?',
        right: ['Rima', 'As duas metades terminam com o mesmo som.'],
        wrong: [
          ['Repetição', 'Nenhuma palavra aparece duas vezes.'],
          ['Duplo sentido', 'Cada termo tem ali um significado só.'],
          ['Oposição', 'As ideias são causa e consequência, não contrárias.'],
          ['Pergunta', 'O slogan afirma.'],
        ],
      },
      {
        text: [
          'Colamos o cartaz no fim do refeitório, em cima da lixeira das sobras. Ficou lindo: o prato que a Altina desenhou, letras de um palmo, “Pegue só o que vai comer”. Todos leram. Teve até quem lesse em voz alta, raspando o prato. Pesamos o balde: nove quilos na segunda-feira, nove na sexta.',
          source('Relatório escrito para este livro.'),
        ],
        q: 'O que a turma deve mudar primeiro para que o cartaz faça efeito?',
        right: [
          'O lugar do cartaz',
          'Ele fala de se servir a quem já comeu. No começo da fila, a mesma frase chegaria a tempo.',
        ],
        wrong: [
          ['O tamanho das letras', 'Elas têm um palmo, e todos leram.'],
          [
            'O desenho do prato',
            'Ninguém reclamou dele, e trocá-lo não mudaria a hora da leitura.',
          ],
          ['A frase principal', 'Ela diz o que fazer, e com clareza. Só chega tarde.'],
          ['O dia da pesagem', 'A balança mostrou a falha. Não foi ela que a causou.'],
        ],
      },
      {
        text: [
          '**Namoro sem medo**',
          'Ciúme não é prova de amor. Quem exige a senha do seu celular já está controlando você. Perceba a tempo com quem se envolve. Não responda às ameaças: guarde as mensagens. E procure um adulto de confiança ou ligue para o 180, de graça, a qualquer hora.',
          source('Folheto escrito para este livro.'),
        ],
        q: 'Uma campanha sobre violência não pode culpar quem a sofre. Que frase do folheto precisa ser refeita por isso?',
        right: [
          '“Perceba a tempo com quem se envolve.”',
          'Ela sugere que a vítima escolheu mal. Quem responde pela agressão é quem agride.',
        ],
        wrong: [
          ['“Ciúme não é prova de amor.”', 'A frase desfaz uma desculpa comum de quem controla.'],
          [
            '“Quem exige a senha do seu celular já está controlando você.”',
            'Aqui a responsabilidade fica com quem exige.',
          ],
          [
            '“Não responda às ameaças: guarde as mensagens.”',
            'Também é uma ordem para a vítima, mas serve para protegê-la.',
          ],
          [
            '“Procure um adulto de confiança ou ligue para o 180.”',
            'Indicar onde há ajuda é um dos cuidados da campanha.',
          ],
        ],
      },
      {
        text: [
          '— Horário eu sei de cor: terça e sexta, às seis. Levo o saco até a esquina.',
          '— Até a esquina são quatrocentos metros de lama, e minha mãe tem oitenta anos.',
          '— Cachorro rasga, sim. Rasga porque o saco dorme lá.',
          '— Vocês vão fazer um cartaz de “Não jogue lixo no igarapé”? Façam. E colem na porta do caminhão, que nunca entrou aqui.',
          source('Entrevistas escritas para este livro.'),
        ],
        q: 'O primeiro passo de uma campanha é ouvir a comunidade. O que o grêmio descobriu como principal causa do lixo no igarapé?',
        right: [
          'A coleta que para longe das casas',
          'A lama, o saco que dorme na esquina e o caminhão apontam para ela. Talvez a campanha deva falar com a prefeitura.',
        ],
        wrong: [
          ['O desconhecimento dos horários', 'O primeiro morador os sabe de cor.'],
          [
            'Os cachorros soltos pela rua',
            'Eles espalham o lixo, mas só porque o saco passa a noite lá.',
          ],
          ['A falta de cartazes de aviso', 'O cartaz era a ideia do grêmio antes de ouvir.'],
          ['O descuido de quem mora perto', 'Há quem ande quatrocentos metros com o saco na mão.'],
        ],
      },
      {
        text: [
          '**Vídeo para a sala de espera do posto**',
          '**Voz e legenda:** Domingo tem vacina para cães e gatos!',
          '**Voz e legenda:** Traga o bicho na coleira ou na caixa.',
          '**Voz e legenda:** E guarde bem o lugar e a hora.',
          '(*Na tela, sem texto: a praça do mercado, que todos conhecem, e um relógio marcando oito horas. Música.*)',
          source('Roteiro escrito para este livro.'),
        ],
        q: 'Como no Tema 05, é preciso pensar em quem fica de fora. Quem sai dessa sala sem saber onde levar o bicho?',
        right: [
          'Quem não enxerga',
          'O lugar e a hora estão só na imagem. Bastava a voz dizer “na praça do mercado, às oito”.',
        ],
        wrong: [
          ['Quem não ouve', 'Tudo o que a voz diz está na legenda, e a praça aparece na tela.'],
          ['Quem não lê', 'A voz dá os recados, e a imagem mostra a praça.'],
          ['Quem não tem internet', 'O vídeo passa na televisão do posto.'],
          [
            'Quem usa cadeira de rodas',
            'Chegar à praça pode ser difícil, mas o endereço foi mostrado.',
          ],
        ],
      },
      {
        text: [
          '— Achei o número do cartaz: “Oito em cada dez alunos bebem pouca água”.',
          '— De onde saiu?',
          '— Da pesquisa do grêmio. Foram 412 alunos, a escola quase toda.',
          '— Isso não foi em agosto?',
          '— Foi, faz dois meses. A pergunta era: “Você traz garrafa de casa?”. Oito em cada dez marcaram “não”.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'Por que esse dado não sustenta a frase do cartaz?',
        right: [
          'Ele responde a outra pergunta',
          'Quem não traz garrafa pode beber no bebedouro. O número é verdadeiro, e a frase não sai dele.',
        ],
        wrong: [
          ['Ele ficou velho demais', 'Dois meses mudam pouco um hábito desses.'],
          ['Ele vem de poucas pessoas', 'Foi ouvida quase a escola inteira.'],
          ['Ele não tem fonte conhecida', 'A fonte é o grêmio, e dá para conferir com ele.'],
          ['Ele exagera a quantidade', 'Oito em cada dez marcaram mesmo “não”.'],
        ],
      },
      {
        q: 'Num vídeo, a tela fica vermelha, toca uma sirene e surge a frase “Apague a fogueira antes de sair”. Nessa peça multimodal, que função predomina na parte escrita?',
        right: ['Conativa', 'O imperativo busca uma atitude de quem assiste.'],
        wrong: [
          ['Emotiva', 'A cor e o som assustam, mas a frase não expõe sentimentos do autor.'],
          ['Referencial', 'Seria o caso de “Houve dez incêndios em agosto”.'],
          ['Fática', 'A frase não testa se alguém está ouvindo.'],
          ['Metalinguística', 'Ela não define o que é fogueira.'],
        ],
      },
    ],
  },
});
