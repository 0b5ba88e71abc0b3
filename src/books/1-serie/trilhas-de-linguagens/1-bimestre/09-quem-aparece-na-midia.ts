/*
 * Builds one textbook topic on how social groups are portrayed in the media, as a single nested
 * literal handed to `topic`, whose result is the module's default export. The helper calls inside
 * the literal run first, so `topic` receives finished tables, headings and source notes mixed with
 * plain strings, in reading order. The lesson text introduces the vocabulary, and the open
 * questions and the quiz then reuse it, so renaming a concept in the reading means changing it
 * there too. There is no function, state or branch here: importing the module evaluates the
 * literal once.
 */
import { heading, source, table, topic } from '#book/write.ts';

/**
 * The quiz `key` has ten letters for ten questions, so adding or dropping a question changes both.
 * Letters stay within A to E because each question has five options: one `right` and four `wrong`,
 * each a pair of option and explanation. `right` marks the correct option by itself; question 3,
 * for instance, pairs the third letter, C, with "A memória". Explanations lean on exact details of
 * the passage: "Os quatro servem à casa de alguém" holds only while the table has four rows of
 * household jobs. Likewise, the exercise asking for "cinco critérios" counts the rows of the first
 * reading table.
 */
export default topic({
  id: 't09',
  title: 'Quem aparece na mídia',
  skills: ['EM13LGG102', 'EM13LGG601'],

  reading: [
    'Aos sete anos, Maiara desenhou a si mesma como médica. Pintou o cabelo de amarelo. A professora perguntou por quê, se o dela era preto, e ouviu: “Porque é uma médica, ué”.',
    'Novelas, anúncios e jogos ensinam, sem avisar, quem pode ser o quê. O modo como mostram um grupo é a sua **representação**. Há **representatividade** quando as pessoas desse grupo se reconhecem ali, com voz e variedade. Contar cabeças é só o começo:',
    table(
      ['Critério', 'A pergunta'],
      ['Presença', 'Quantos aparecem?'],
      ['Protagonismo', 'Quem conduz a história?'],
      ['Variedade', 'Ocupam papéis diferentes?'],
      ['Profundidade', 'Têm desejos, dúvidas, passado?'],
      ['Autoria', 'Quem escreve e dirige?'],
    ),
    'No Censo de 2022, mais da metade dos brasileiros se declarou parda ou preta. Durante décadas, porém, as novelas reservaram a atores negros sobretudo papéis de empregados e escravizados, como mostrou Joel Zito Araújo no documentário *A Negação do Brasil* (2000). Se puder assistir, repare no que os atores contam sobre os papéis que lhes ofereciam.',
    heading('Maneiras de mostrar mal'),
    'O **estereótipo** reduz um grupo a um traço repetido, ainda que pareça elogio. O **apagamento** o tira de cena. A inclusão de fachada põe uma pessoa só, sem importância, para evitar críticas. A **exotização** transforma a vida dos outros em espetáculo estranho. E o **embranquecimento** clareia alguém que não era branco, como aconteceu com retratos de Machado de Assis.',
    'A escritora nigeriana Chimamanda Ngozi Adichie chamou de **história única** o resultado de ouvir sempre a mesma versão sobre um povo. Quem é daqui conhece bem: já nos perguntaram se o Acre existe, e tivemos de existir para responder.',
    'A falta de boas imagens machuca de vários jeitos. Atinge a autoestima, quando a pessoa rejeita o próprio corpo; as expectativas, quando descarta um futuro; o pertencimento, quando se sente de fora; a memória, quando não conhece os feitos dos seus; e o tratamento que recebe dos outros. A visibilidade faz o caminho inverso: ver alguém parecido ajuda a construir a identidade.',
    heading('Com a câmera na mão'),
    'Contar a própria história é **autorrepresentação**. Desde 1986, o projeto Vídeo nas Aldeias trabalha com povos indígenas, e formou cineastas como o acreano Zezinho Yube, do povo Huni Kuin. Hoje, as redes deixam criadores indígenas, negros, periféricos e com deficiência publicar sem esperar o convite de uma emissora.',
    'Restam obstáculos: a conexão que não chega, o equipamento caro, o algoritmo que decide a quem mostrar, os ataques nos comentários e a remuneração desigual.',
  ],

  questions: [
    {
      ask: 'Escolha uma novela, um livro ou os cartazes de uma rua. Aplique os cinco critérios a um grupo.',
      hint: 'Faça a tabela no caderno e anote um exemplo por linha. Se não souber quem criou a obra, registre isso também.',
    },
    {
      ask: 'Qual é a história única que contam sobre o Acre? Escreva uma cena que a desminta.',
      hint: 'Em vez de dizer “não somos assim”, mostre uma pessoa, num lugar, fazendo algo que o clichê não prevê.',
    },
    {
      ask: 'Crie a personagem que você gostaria de ter visto aos sete anos.',
      hint: 'Dê a ela um desejo, um defeito e um problema que não se resuma a pertencer a um grupo.',
    },
  ],

  curiosities: [
    'Por décadas, quase todos os protagonistas de novela foram brancos. Conte os da novela de hoje.',
    'Em 2009, Taís Araújo foi a primeira protagonista negra da principal novela da noite.',
    'Comunicadores indígenas publicam vídeos das próprias aldeias. Chamam isso de demarcar as telas.',
  ],

  quiz: {
    id: 'q09',
    label: 'Tópico 09',
    key: 'ABCDECAEBB',
    questions: [
      {
        text: [
          'Prezada emissora, minha avó não perde a novela por causa de Iraí, a enfermeira que ri alto e enfrenta o prefeito. A história se passa em São Gabriel da Cachoeira, onde moramos. Ontem, Iraí foi ao banco, à escola e ao porto, e vó ficou olhando os figurantes. “Onde foi parar o povo daqui?”, perguntou. Na nossa fila do banco se ouve tukano, baniwa e nheengatu. Queríamos ver a rua cheia de parentes, nem que fosse só passando.',
          source('Carta escrita para este livro.'),
        ],
        q: 'A representação de um grupo se avalia por vários critérios. A carta pede à emissora que mude:',
        right: [
          'o número de personagens indígenas',
          'É o critério da presença: numa cidade indígena, Iraí anda por ruas onde quase não há indígenas.',
        ],
        wrong: [
          [
            'o papel deles no rumo da história',
            'Iraí enfrenta o prefeito e agrada à avó. Quanto aos outros, bastaria que passassem.',
          ],
          [
            'a variedade das profissões que exercem',
            'Banco, escola e porto são lugares por onde Iraí passa; a carta não pede outros ofícios.',
          ],
          [
            'o passado e os desejos que recebem',
            'Isso é profundidade, e quem só passa na rua não chega a ter passado.',
          ],
          [
            'a equipe que escreve as suas falas',
            'As línguas da cidade são lembradas para mostrar quem vive lá, e não para discutir o texto.',
          ],
        ],
      },
      {
        text: [
          'Na parede da escola havia um cartaz com as moças bonitas do Brasil, recortadas de revistas. Nenhuma se parecia comigo. Em casa, minha mãe me trançava o cabelo aos domingos, e eu gostava. Queria ser aeromoça, e sou, há nove anos. No mês passado a turma se reuniu, e alguém levou o álbum: festa junina, passeio, formatura. “Cadê você?”, perguntavam. Eu não tinha faltado a nada. Estava amarrando o sapato, buscando água, segurando a máquina.',
          source('Depoimento escrito para este livro.'),
        ],
        q: 'A falta de boas imagens de um grupo machuca de vários jeitos. No depoimento, ela levou a menina a:',
        right: [
          'fugir das fotografias da turma',
          'Havia sempre um sapato para amarrar quando a máquina aparecia. Era vergonha de ser vista.',
        ],
        wrong: [
          [
            'desistir cedo de uma profissão',
            'É um dano frequente, mas ela quis ser aeromoça e foi.',
          ],
          [
            'mudar o jeito de usar o cabelo',
            'As tranças são uma lembrança boa, que o cartaz não estragou.',
          ],
          [
            'afastar-se das festas da escola',
            'Ela foi à festa, ao passeio e à formatura. Faltou aparecer.',
          ],
          [
            'inventar outra origem para a família',
            'A mãe entra no relato com carinho, e nada é escondido sobre ela.',
          ],
        ],
      },
      {
        q: 'Ao ver uma série sobre os soldados da borracha, Jonas descobre o que a geração do bisavô enfrentou e passa a contar essa história como sua. O que a visibilidade fortaleceu nele?',
        right: ['A memória', 'Conhecer os feitos dos seus ajuda a construir a identidade.'],
        wrong: [
          [
            'A autoimagem',
            'Ela diz respeito ao corpo e à aparência, e Jonas descobriu um passado.',
          ],
          ['A expectativa', 'Seus planos de futuro não são mencionados.'],
          ['A convivência', 'Não sabemos se os outros passaram a tratá-lo melhor.'],
          ['A criatividade', 'Ele reconta o que aprendeu, sem inventar.'],
        ],
      },
      {
        text: [
          'O primeiro vídeo era para um primo de Manaus: meu avô tapando com breu as frestas da canoa. Nove mil pessoas viram, e uma loja me mandou um boné. Escreveu gente do Marajó que faz igual. Houve quem chamasse aquilo de atraso. Hoje filmo toda semana, mesmo quando quase ninguém assiste. Meu avô tem oitenta e seis anos. Outro dia ele esqueceu o nome da madeira do remo. Abrimos juntos o vídeo doze, e lá estava ele, dizendo.',
          source('Depoimento escrito para este livro.'),
        ],
        q: 'As redes abriram espaço a quem a televisão não convidava. O autor continua a publicar, sobretudo, para:',
        right: [
          'guardar aquilo que os mais velhos sabem',
          'Ele filma mesmo sem público, e o vídeo doze devolve ao avô a palavra perdida.',
        ],
        wrong: [
          [
            'conhecer gente com a mesma história',
            'O contato do Marajó foi um bom presente do primeiro vídeo.',
          ],
          [
            'ganhar algum dinheiro com os vídeos',
            'O que veio foi um boné, e ele continua a filmar até quando quase ninguém vê.',
          ],
          [
            'responder a quem fala mal do lugar',
            'A palavra “atraso” doeu o bastante para ser lembrada, mas ele não volta a ela.',
          ],
          [
            'dar notícias aos parentes de longe',
            'Foi assim que começou, com o primo de Manaus. Hoje o motivo é outro.',
          ],
        ],
      },
      {
        text: [
          '**Cena 4.** A turista torce o pé. Seu Bento, ribeirinho, amassa uma folha, e ela sai andando.',
          '**Cena 9.** O motor do barco para. A filha de seu Bento cheira o vento, colhe um cipó e o conserta.',
          '**Cena 15.** O advogado perdeu um documento. O neto de seu Bento escuta os macacos e aponta a gaveta. Todos riem, deitados na rede.',
          source('Roteiro escrito para este livro.'),
        ],
        q: 'Um estereótipo reduz o grupo a um traço repetido, ainda que pareça elogio. No roteiro, ribeirinhos são gente que:',
        right: [
          'tira da mata a solução para tudo',
          'Folha, cipó, macacos: avô, filha e neto são uma sabedoria só, sem nada mais que os distinga.',
        ],
        wrong: [
          [
            'vive sem relógio e sem pressa',
            'A rede do final lembra esse clichê, que aparece uma vez.',
          ],
          ['se alegra com qualquer coisa', 'Eles riem na última cena, junto com os visitantes.'],
          [
            'espera que alguém venha ajudar',
            'É um estereótipo comum, mas aqui são eles que ajudam.',
          ],
          ['desconfia de quem chega de fora', 'Turista e advogado são socorridos na hora.'],
        ],
      },
      {
        text: [
          table(
            ['Nome', 'Ofício', 'O que faz na trama'],
            ['Lurdes', 'Cozinheira', 'Descobre quem roubou a fazenda'],
            ['Tobias', 'Motorista', 'Salva o patrão de um incêndio'],
            ['Cida', 'Babá', 'Herda uma casa e chama as irmãs'],
            ['Nélio', 'Jardineiro', 'Pede Cida em casamento'],
          ),
          source('Personagens negras de uma novela inventada para este livro.'),
        ],
        q: 'Contar cabeças é só o começo. A tabela permite concluir que as personagens negras dessa novela:',
        right: [
          'ocupam lugares parecidos no trabalho',
          'Os quatro servem à casa de alguém. Falta variedade, embora cada um tenha o que fazer na trama.',
        ],
        wrong: [
          [
            'ficam paradas enquanto os outros agem',
            'A última coluna mostra o contrário: elas descobrem, salvam, herdam, pedem.',
          ],
          [
            'vivem afastadas das próprias famílias',
            'Cida chama as irmãs, e dos outros a tabela não conta.',
          ],
          [
            'falam menos do que as personagens brancas',
            'Pode ser verdade, mas a tabela não mede falas.',
          ],
          [
            'foram criadas por uma equipe sem autores negros',
            'Quem escreve é um bom critério, que exigiria outra tabela.',
          ],
        ],
      },
      {
        q: 'Um filme conta com respeito e detalhes a vida de dois engenheiros negros do século XIX. Para vivê-los, escolhe atores de pele clara e olhos azuis. O que acontece com os dois no filme?',
        right: [
          'São embranquecidos',
          'O público sai pensando que aqueles feitos foram de homens brancos.',
        ],
        wrong: [
          [
            'São estereotipados',
            'O estereótipo reduz a um traço repetido, e o retrato é detalhado.',
          ],
          ['São exotizados', 'A exotização exibe a vida de alguém como espetáculo estranho.'],
          ['São tirados de cena', 'Isso é o apagamento; os dois continuam no centro da história.'],
          [
            'São postos de enfeite',
            'Na inclusão de fachada, a pessoa não tem importância, e eles são o assunto.',
          ],
        ],
      },
      {
        q: 'Cansados de ver sua aldeia filmada por gente de fora, jovens Huni Kuin escrevem, gravam e montam um documentário sobre o próprio time de futebol. Que nome se dá a isso?',
        right: ['Autorrepresentação', 'O grupo decide como a sua história será contada.'],
        wrong: [
          [
            'Exotização',
            'É o olhar que faz do outro uma estranheza, e eles mostram o seu dia a dia.',
          ],
          [
            'Inclusão de fachada',
            'Seria pôr um indígena ao fundo de um filme alheio, para evitar críticas.',
          ],
          ['História única', 'Nasce de ouvir sempre a mesma versão, e o filme acrescenta outra.'],
          ['Apagamento', 'Tira um grupo de cena, e eles acabam de entrar nela.'],
        ],
      },
      {
        q: 'Um programa visita uma aldeia e filma um almoço comum com música de suspense, enquanto o narrador sussurra: “Que costumes misteriosos!”. Qual é o problema?',
        right: ['Exotização', 'O cotidiano do outro é vendido como estranheza.'],
        wrong: [
          ['Apagamento', 'Os moradores estão na tela.'],
          ['Embranquecimento', 'A aparência deles foi mantida.'],
          ['Inclusão de fachada', 'Eles são o assunto, e não um enfeite ao fundo.'],
          ['Falta de visibilidade', 'São vistos; a questão é de que modo.'],
        ],
      },
      {
        text: [
          '— Você é do Acre? É verdade que lá tem dinossauro?',
          '— Tinha dois. O menor comeu o ônibus da escola, e agora a gente vai no maior, que faz menos paradas.',
          '— Sério?',
          '— Minha mãe só reclama do cobrador. É um jacaré, e nunca tem troco.',
          source('Diálogo escrito para este livro.'),
        ],
        q: 'Estereótipos sobre um lugar podem ser respondidos de muitos modos. Nesse diálogo, a resposta:',
        right: [
          'vai aumentando o clichê até ele virar absurdo',
          'Cada fala acrescenta um bicho, e quem perguntou acaba ouvindo o tamanho da própria pergunta.',
        ],
        wrong: [
          [
            'mostra um costume que ninguém esperava',
            'Ir à escola de dinossauro surpreende, mas não é costume de lugar nenhum.',
          ],
          [
            'conta um caso vivido pela própria família',
            'A mãe entra na brincadeira como personagem, ao lado do jacaré.',
          ],
          [
            'corrige um dado sobre a história do lugar',
            'Seria falar dos fósseis, que existem mesmo no Acre. Ela preferiu outro caminho.',
          ],
          [
            'devolve a pergunta a quem a tinha feito',
            'Seria um “e na sua cidade, tem?”. Ela responde, e com detalhes.',
          ],
        ],
      },
    ],
  },
});
