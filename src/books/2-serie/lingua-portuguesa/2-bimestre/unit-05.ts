/*
 * Gathers a unit on voice, gesture and spoken poetry into one default-exported object, evaluated
 * once at import and holding data only. Two imported topics carry the lessons, and the activities
 * and quiz test the same distinctions from different sides: what belongs to the voice, what
 * belongs to the body, and what the words themselves do. Helper calls shape the true-or-false
 * items, the gap sentences, the verse and the source notes, while options and feedback stay as
 * plain pairs. Nearly every question leans on a short scene whose details rule out the wrong
 * options, so trimming a scene can leave two answers defensible.
 */
import { source, verse, type Section } from '#book/write.ts';
import corpo from './05-corpo-e-voz.ts';
import slam from './06-slam.ts';
import { complete, statements } from './pieces.ts';

/**
 * Unlike a bare title, `about` and the feedback lean on details told elsewhere in the unit, so
 * names and props should stay consistent. In `statements` the boolean judges the sentence before
 * it, and the third string explains the verdict: the claim about “recursos paralinguísticos” is
 * `false` because gaze and posture are “cinésicos”, the same word the first gap expects. The
 * second gap lists two answers, “refrão” and “estribilho”. Scene details are evidence: Abel's hand
 * stays in his pocket and his eyes on the ceiling, leaving rhythm as the change; “há pouco” rules
 * out “abertura”; and the firm voice and straight back in May leave only the gaze for June.
 */
export default {
  id: 't05',
  title: 'O corpo e o verso falado',
  about: 'Um galo no juizado, um sino e duas agulhas de tricô',
  group: 'Com a voz',
  topics: [corpo, slam],

  curiosities: [
    'Conta-se que o grego Demóstenes treinava discursos com pedrinhas na boca, diante do mar. Eu tentei com pipoca. Não imite. 🌊',
    'Em muitos slams do Brasil, quando a nota sai baixa, a plateia grita “credo!”. O jurado também aprende a ouvir. 😱',
    'Quem nasceu cego também gesticula ao falar, até diante de outra pessoa cega. As mãos ajudam a pensar. 🤲',
    'Vai falar em público? Plante os dois pés no chão, solte o ar devagar e ache um rosto simpático. Comece por ele. 🙂',
  ],

  activities: [
    statements(
      't05',
      [
        'Baixar a voz no momento mais importante faz o público perder justamente a parte que interessa.',
        false,
        'Pode acontecer o contrário. A turma de Jucélia se inclinava para ouvir, e o juiz de Nádia também.',
      ],
      [
        'Olhar, postura e gesto são recursos paralinguísticos, porque acompanham as palavras.',
        false,
        'Eles acompanham, sim, mas com o corpo: são cinésicos. Os paralinguísticos estão na própria voz.',
      ],
      [
        'Um poema pode repetir o mesmo verso várias vezes e continuar avançando.',
        true,
        'Em cada volta de “Longe de quê?”, a pergunta já sabe mais do que sabia.',
      ],
      [
        'Quando a boca diz uma coisa e o corpo diz outra, o público costuma ficar com a palavra, que é mais clara.',
        false,
        'Um “fique à vontade” com a mão na porta esvazia a sala.',
      ],
      [
        'Dario diz “nós mora” porque aquela é a única forma do verbo que ele conhece.',
        false,
        'Ele diz “moramos”, agradece a correção e volta à outra. É uma escolha, e faz parte do poema.',
      ],
    ),
    complete(
      't05',
      [
        'Volume, ritmo e pausa são recursos paralinguísticos. Gesto, olhar e postura são recursos ___.',
        'cinésicos',
      ],
      ['O verso que volta de tempos em tempos num poema é o ___.', 'refrão', 'estribilho'],
    ),
  ],

  quiz: {
    id: 'qt05',
    label: 'Voz, gesto e slam',
    questions: [
      {
        text: [
          'Otaviano fez a pergunta e foi abrir a janela. A sala olhava para ele. Igor já estava de braço erguido, como sempre. O professor sorriu, pediu com a palma da mão que ele o baixasse e ficou vendo a rua. Passou uma carroça inteira. Quando ele se virou, havia quatro braços no ar, e um deles era o de quem nunca levantava nem a cabeça. “Agora, sim. Igor, continua achando aquilo?” “Não”, disse Igor.',
          source('Cena escrita para este livro.'),
        ],
        q: 'A pausa do professor serviu para',
        right: [
          'dar tempo de pensar',
          'Três pessoas acharam o que dizer, e Igor achou outra coisa.',
        ],
        wrong: [
          ['recuperar a atenção', 'A sala já olhava para ele. Ninguém precisava ser chamado.'],
          [
            'repreender um aluno',
            'Ele pede a Igor que baixe o braço, mas sorri, e depois lhe devolve a palavra.',
          ],
          [
            'encerrar o assunto',
            'Ir até a janela parece um ponto final. Era uma vírgula, do tamanho de uma carroça.',
          ],
          [
            'mostrar cansaço',
            'Professor olhando a rua lembra isso. O “agora, sim” mostra que ele estava à espera.',
          ],
        ],
      },
      {
        text: [
          'Abel oferecia o porco com a mão no bolso, os olhos no teto e a voz de quem lê uma bula. Nenhum lance. Então foi emendando: “Cento e trinta quem dá mais quem dá mais é porco bom quem dá mais já vai já vai já foi…”. Dois primos, com medo de ficar para trás, gritaram duzentos ao mesmo tempo. O porco bocejou.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'O que Abel mudou no seu modo de falar para conseguir o lance?',
        right: ['O ritmo', 'As palavras passaram a correr, e os primos correram atrás delas.'],
        wrong: [
          ['O volume', 'Quem gritou foram os primos.'],
          ['O olhar', 'Estava no teto. Dali não se diz que tenha descido.'],
          ['O gesto', 'A mão ficou no bolso, guardando o martelo.'],
          ['O vocabulário', 'É o de qualquer leilão. A novidade foi a pressa com que ele saiu.'],
        ],
      },
      {
        text: [
          'Podem deixar as mochilas na sombra, que a fazenda é grande. Quem aqui já usou coroa? O abacaxi também usa, e a dele tem pés. São fininhos, parecem barba de avô, e bebem água de canudinho. Se a gente puxar para ver se cresceu, ele leva um susto. Então cada um planta a sua, põe um palito com o nome e vai brincar. Ela dá fruta daqui a dois aniversários.',
          source('Fala escrita para este livro.'),
        ],
        q: 'Pelo modo como explica, essa fala foi preparada para',
        right: [
          'crianças pequenas',
          'Raiz vira pé, dois anos viram dois aniversários, e a espera vira brincadeira.',
        ],
        wrong: [
          [
            'turistas estrangeiros',
            'Há mochilas e uma fazenda a visitar. Mas “barba de avô” e “vai brincar” têm outro endereço.',
          ],
          [
            'agricultores experientes',
            'O assunto é deles. Eles saberiam o nome das raízes e perguntariam pelo adubo.',
          ],
          [
            'avós dos estudantes',
            'Um avô aparece na comparação. Quem a entende é quem já puxou aquela barba.',
          ],
          [
            'candidatos a um emprego',
            'Cada um planta a sua, como num treinamento. Só que ninguém contrata quem puxa a muda para ver.',
          ],
        ],
      },
      {
        text: [
          verse(
            'Perdi um botão. Pensei:',
            'amanhã eu acho.',
            '',
            'Perdi a camisa, e logo o armário.',
            'Estava escuro. Amanhã eu acho.',
            '',
            'Perdi a casa, com a rua na frente.',
            'Hoje acordei no meio do mato.',
            'Amanhã eu acho a cidade.',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'A progressão temática do poema se faz pelo aumento',
        right: [
          'do tamanho das perdas',
          'Botão, camisa, armário, casa, rua. O refrão continua igual, e cada vez é mais difícil acreditar nele.',
        ],
        wrong: [
          ['da pressa de procurar', 'A procura fica sempre para amanhã. Pressa é o que falta.'],
          [
            'da escuridão da noite',
            'Estava escuro na segunda estrofe. Na terceira, já é de manhã.',
          ],
          [
            'da distância percorrida',
            'Ele acordou no mato sem ter dado um passo. Foi a cidade que se perdeu.',
          ],
          [
            'da tristeza de quem fala',
            'Quem lê se aflige cada vez mais. A voz do poema continua tranquila, e aí está a graça.',
          ],
        ],
      },
      {
        text: [
          'Romilda, você perguntou pelo “tá” do primeiro verso. Ensaiei batendo o pé. “Está tudo no lugar” chegava atrasado na segunda batida. “Tá tudo no lugar” chegou junto. Na minha rua se diz “tá”, na da juíza também, e aposto que na sua. Um senhor de gravata fez careta, e confesso que gostei. Mas quem escolheu foi o pé. *Tadeu*',
          source('Carta escrita para este livro.'),
        ],
        q: 'Ao escolher “tá”, Tadeu quis, antes de tudo,',
        right: [
          'acertar o ritmo do verso',
          'Uma sílaba a menos, e a palavra chega na hora da batida.',
        ],
        wrong: [
          [
            'mostrar de onde vem',
            'Em outros poemas seria isso. Aqui ele nota que todo mundo diz “tá”.',
          ],
          [
            'provocar um jurado',
            'A careta foi um presente. Veio depois, quando a palavra já estava escolhida.',
          ],
          [
            'imitar uma personagem',
            'A juíza aparece como quem também fala assim. Ninguém a imita.',
          ],
          [
            'evitar uma correção',
            'A correção veio, e de gravata. Romilda, que corrige por ofício, só perguntou.',
          ],
        ],
      },
      {
        text: [
          '— Boa tarde! Queria confirmar meu quarto para o congresso, e ver se arranja um canto pra caminhonete.',
          '— Pois não. A senhora vem com a equipe da cozinha?',
          '— Venho falar de coração.',
          '— Ah, a palestra para casais!',
          '— Cirurgia — disse Tomázia.',
          'Do outro lado, ouviu-se uma caneta cair.',
          source('Diálogo escrito para este livro.'),
        ],
        q: 'Pelo modo de falar de Tomázia, o atendente fez uma suposição errada sobre',
        right: [
          'a profissão dela',
          'Ele a pôs na cozinha e depois no palco dos casais. O centro cirúrgico não lhe ocorreu.',
        ],
        wrong: [
          ['a idade dela', 'Ele diz “senhora”, como diria a qualquer hóspede.'],
          [
            'a cidade dela',
            'Talvez a fala tenha soado de longe. Ele não supôs, porém, lugar nenhum.',
          ],
          ['o estado civil dela', 'Os casais são a plateia da palestra que ele imaginou.'],
          ['o motivo da ligação', 'Isso ela disse logo: confirmar o quarto.'],
        ],
      },
      {
        text: [
          '(…) É o que chamei, há pouco, de vender sem correr atrás. Dona Nilza tem setenta anos e uma banca de beiju. Quando passa um apressado, ela avisa: “Hoje não, meu filho, que o senhor está com pressa”. O apressado para e leva dois. Agora a pergunta é se isso funciona com um poema.',
          source('Trecho de um seminário, escrito para este livro.'),
        ],
        q: 'Na montagem do seminário, o caso de dona Nilza cumpre o papel de',
        right: [
          'exemplo',
          'A ideia já tinha sido apresentada. A banca de beiju mostra como ela funciona.',
        ],
        wrong: [
          ['abertura', 'Começaria bem uma fala. Mas o “há pouco” avisa que ela já vai pelo meio.'],
          ['roteiro', 'O roteiro anuncia as partes que virão. Aqui se conta um caso.'],
          [
            'síntese',
            'A primeira frase retoma uma ideia, como numa síntese. O caso lhe dá carne, em vez de encurtá-la.',
          ],
          ['conclusão', 'Vem outra pergunta logo depois. A fala ainda tem caminho.'],
        ],
      },
      {
        q: 'Na margem do poema, Samira anotou: “levar ‘minha rua’ para o começo da frase”. Essa anotação mexe com',
        right: ['a sintaxe', 'É uma troca de cadeiras: muda a ordem, e as palavras ficam.'],
        wrong: [
          [
            'a entonação',
            'Ela talvez mude também, quando Samira ler em voz alta. Não é o que a nota pede.',
          ],
          ['o vocabulário', 'Nenhuma palavra entra ou sai.'],
          ['a postura', 'Seria uma nota sobre o corpo: ficar reta, dar um passo.'],
          ['o tema', 'A rua já estava no poema. Só ganhou lugar melhor.'],
        ],
      },
      {
        text: [
          '**Maio.** Voz firme, costas retas, bom poema. Parecia recitá-lo para os próprios sapatos, que adoraram.',
          '**Junho.** O mesmo poema. No segundo verso, o homem da última fileira ajeitou o cabelo. No quarto, eu ajeitei o meu.',
          source('Caderno de uma jurada, escrito para este livro.'),
        ],
        q: 'O que o poeta mudou de uma apresentação para a outra?',
        right: [
          'O olhar',
          'Saiu dos sapatos e foi até a última fileira. Quem se sente visto ajeita o cabelo.',
        ],
        wrong: [
          ['O volume', 'A voz já era firme em maio. A última fileira ouvia, mas não era vista.'],
          ['A postura', 'As costas estavam retas desde a primeira vez.'],
          ['O ritmo', 'A jurada conta versos, e não diz que tenham corrido mais ou menos.'],
          ['O figurino', 'Os sapatos só aparecem em maio, como plateia. E slam nem usa figurino.'],
        ],
      },
      {
        text: [
          'No papel, o verso é quase um recibo: “Minha mãe lavava a roupa do prefeito”. No palco, Caetana disse “Minha mãe” e esperou. Endireitou as costas. Levantou as duas mãos abertas e as virou devagar, para que a sala visse os dois lados. Só então veio o resto, e “prefeito” saiu pequenininho.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'A performance de Caetana deu ao verso um tom de',
        right: [
          'orgulho',
          'A mãe cresceu com a pausa e as costas retas. O prefeito ficou do tamanho da voz que sobrou.',
        ],
        wrong: [
          [
            'saudade',
            'A pausa depois de “minha mãe” poderia trazê-la. As costas retas levam para outro lado.',
          ],
          ['dúvida', 'Ela espera, mas não hesita. A sala é que fica suspensa.'],
          ['medo', 'Mãos levantadas lembram quem se rende. As dela se viram, para serem vistas.'],
          [
            'inveja',
            'O prefeito tem roupa lavada por outros. No verso de Caetana, isso não o deixa maior.',
          ],
        ],
      },
    ],
  },
} satisfies Section;
