import { heading, table, topic } from '#book/write.ts';

export default topic({
  id: 't09',
  title: 'Quem aparece na mídia',
  skills: ['EM13LGG102', 'EM13LGG601'],

  reading: [
    'Aos sete anos, Maiara desenhou a si mesma como médica. Pintou o cabelo de amarelo. A professora perguntou por quê, se o dela era preto, e ouviu: “Porque é uma médica, ué”.',
    'Novelas, anúncios e jogos ensinam, sem avisar, quem pode ser o quê. O modo como mostram um grupo é a sua **representação**. Há **representatividade** quando as pessoas desse grupo se reconhecem ali, com voz e variedade. Contar cabeças é só o começo:',
    table(
      ['Critério', 'A pergunta'],
      ['**Presença**', 'Quantos aparecem?'],
      ['**Protagonismo**', 'Quem conduz a história?'],
      ['**Variedade**', 'Ocupam papéis diferentes?'],
      ['**Profundidade**', 'Têm desejos, dúvidas, passado?'],
      ['**Autoria**', 'Quem escreve e dirige?'],
    ),
    'No Censo de 2022, mais da metade dos brasileiros se declarou parda ou preta. Durante décadas, porém, as novelas reservaram a atores negros sobretudo papéis de empregados e escravizados, como mostrou Joel Zito Araújo no documentário *A Negação do Brasil* (2000).',
    heading('Cinco maneiras de mostrar mal'),
    'O **estereótipo** reduz um grupo a um traço repetido, ainda que pareça elogio. O **apagamento** o tira de cena. A **inclusão de fachada** põe uma pessoa só, sem importância, para evitar críticas. A **exotização** transforma a vida dos outros em espetáculo estranho. E o **embranquecimento** clareia alguém que não era branco, como aconteceu com retratos de Machado de Assis.',
    'A escritora nigeriana Chimamanda Ngozi Adichie chamou de **história única** o resultado de ouvir sempre a mesma versão sobre um povo. Quem é daqui conhece bem: já nos perguntaram se o Acre existe, e tivemos de existir para responder.',
    'A falta de boas imagens machuca de vários jeitos. Atinge a **autoestima**, quando a pessoa rejeita o próprio corpo; as **expectativas**, quando descarta um futuro; o **pertencimento**, quando se sente de fora; a **memória**, quando não conhece os feitos dos seus; e o **tratamento** que recebe dos outros. A **visibilidade** faz o caminho inverso: ver alguém parecido ajuda a construir a identidade.',
    heading('Com a câmera na mão'),
    'Contar a própria história é **autorrepresentação**. Desde 1986, o projeto Vídeo nas Aldeias trabalha com povos indígenas, e formou cineastas como o acreano Zezinho Yube, do povo Huni Kuin. Hoje, as redes deixam criadores indígenas, negros, periféricos e com deficiência publicar sem esperar o convite de uma emissora.',
    'Restam obstáculos: a **conexão** que não chega, o **equipamento** caro, o **algoritmo** que decide a quem mostrar, os **ataques** nos comentários e a **remuneração** desigual.',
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
    'Num país de maioria negra, os protagonistas das novelas foram, por décadas, quase todos brancos. Conte os da novela de hoje.',
    'Em 2009, Taís Araújo foi a primeira protagonista negra da principal novela da noite. Ruth de Souza já abria caminho nos anos 1960.',
    'Comunicadores indígenas filmam, editam e publicam das próprias aldeias. Alguns chamam isso de demarcar as telas.',
  ],

  quiz: {
    id: 'q09',
    label: 'Tópico 09',
    key: 'ABCDECAEBB',
    questions: [
      {
        q: 'Uma série escrita por autoras negras tem muitas personagens negras, de várias profissões, e uma delas conduz a trama. De nenhuma, porém, se sabe o que deseja, o que teme ou de onde veio. Que critério fica a dever?',
        right: [
          'Profundidade',
          'Sem desejos, dúvidas e passado, a personagem ocupa a tela e não vira gente.',
        ],
        wrong: [
          ['Presença', 'Ela conta quantas aparecem, e são muitas.'],
          ['Protagonismo', 'Pergunta quem conduz a história, e é uma delas.'],
          ['Variedade', 'Mede se os papéis são diferentes, e as profissões são várias.'],
          ['Autoria', 'Olha para trás das câmeras, onde estão as autoras negras.'],
        ],
      },
      {
        q: 'Um menino ribeirinho gosta de si e da sua comunidade, mas nunca viu um cientista parecido com ele. Conclui: “Isso não é profissão para mim”. O que a falta de imagens atingiu?',
        right: [
          'Sua ideia de futuro',
          'Sem exemplos, uma possibilidade é descartada antes de ser tentada.',
        ],
        wrong: [
          ['Sua relação com o corpo', 'Ele não rejeita a própria aparência.'],
          ['Seu vínculo com o lugar', 'Ele continua gostando da comunidade.'],
          ['Sua memória de família', 'O caso não trata dos antepassados.'],
          ['Seu convívio com os colegas', 'Ninguém o tratou mal na cena.'],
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
        q: 'Uma criadora quilombola publica vídeos bem filmados toda semana e só recebe elogios. De repente, a rede para de mostrá-los até a seus seguidores. Que obstáculo ela enfrenta?',
        right: ['O algoritmo', 'Publicar é livre, mas um programa decide a distribuição.'],
        wrong: [
          ['A conexão', 'Os vídeos continuam sendo enviados.'],
          ['O equipamento', 'A qualidade da filmagem não caiu.'],
          ['A hostilidade', 'Os comentários são favoráveis.'],
          ['A remuneração', 'O caso fala de alcance, sem mencionar pagamento.'],
        ],
      },
      {
        q: 'Em cinco comédias seguidas, o nordestino tem muitas falas e é sempre o sujeito ingênuo e engraçado. Como se chama essa redução?',
        right: ['Estereótipo', 'Um traço repetido passa a valer pelo grupo inteiro.'],
        wrong: [
          ['Apagamento', 'Ele aparece, e bastante.'],
          ['Embranquecimento', 'A cor do personagem não foi alterada.'],
          ['Inclusão de fachada', 'Na fachada, a pessoa mal abre a boca.'],
          ['Autorrepresentação', 'Nada indica que ele conte a própria história.'],
        ],
      },
      {
        q: 'Uma novela tem vinte personagens indígenas, com profissões diversas e dramas próprios, escritos por uma autora indígena. A trama principal, porém, é sempre movida por um casal de fora. O que falta a eles?',
        right: ['Protagonismo', 'Estar em cena é diferente de conduzir a história.'],
        wrong: [
          ['Presença', 'Vinte personagens são um bom número.'],
          ['Variedade', 'Cada um tem sua profissão.'],
          ['Profundidade', 'Eles vivem dramas próprios.'],
          ['Participação na autoria', 'O texto é de uma escritora indígena.'],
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
        q: 'Jovens de uma periferia criam um canal e estrelam as próprias histórias. Um ano depois, notam que todos os personagens, embora complexos, são cantores. Em que critério a autorrepresentação ainda pode crescer?',
        right: ['Na variedade', 'Um único papel, mesmo bom, não mostra o bairro inteiro.'],
        wrong: [
          ['Na presença', 'Eles aparecem em todos os vídeos.'],
          ['No protagonismo', 'As histórias são conduzidas por eles.'],
          ['Na profundidade', 'Os personagens já são complexos.'],
          ['Na autoria', 'O canal foi criado por eles mesmos.'],
        ],
      },
    ],
  },
});
