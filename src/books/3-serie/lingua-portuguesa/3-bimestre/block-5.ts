/*
 * Builds a comparative-literature section from three imported topics, nine curiosities, a matching
 * activity and a quiz. The activity links authors to ways of narrating, and the quiz carries that
 * idea further, moving from invented passages with conflicting voices to questions about genre and
 * about real books. As the helper call and the literal are evaluated at load time, the finished
 * section is simply exported for others to read. The facts about real works recur in the activity
 * and the quiz, so a correction in one place may be needed in the other.
 */
import { source, type Section } from '#book/write.ts';
import t13 from './13-pepetela.ts';
import t14 from './14-adichie.ts';
import t15 from './15-potiguara-e-goncalves.ts';
import { board } from './pieces.ts';

/**
 * After the id and a heading, board() takes pairs with an author on the left and a way of
 * narrating on the right, already correctly matched. The pairing is the answer, so changing one
 * side alone creates a wrong match that the compiler accepts, both sides being strings. Every
 * description must fit just one of the five authors: the rotating guerrillas point to Pepetela,
 * the blogger to Adichie. A sixth pair that also featured a child narrator, for example, would
 * compete with the Ondjaki entry and make the match ambiguous.
 */
export default {
  id: 'b5',
  title: 'Literatura Comparada: Vozes do Mundo',
  about: 'De Luanda a Lagos, com volta pelo Brasil',
  topics: [t13, t14, t15],

  curiosities: [
    'Em 2024, a Portela levou “Um defeito de cor” para a avenida. Mais de novecentas páginas couberam em pouco mais de uma hora de samba. 🥁',
    'Em 1965, “Luuanda”, do angolano Luandino Vieira, ganhou um prêmio em Lisboa. O autor estava preso, e o governo fechou a associação que o premiou. 🔒',
    'O queniano Ngũgĩ wa Thiong’o escreveu um romance na cadeia, em papel higiênico. Escolheu a língua da mãe, o quicuio, em vez do inglês. 🧻',
    'Chinua Achebe mandou a Londres o único manuscrito de “O mundo se despedaça”, para ser datilografado. Ele ficou meses esquecido num canto. Hoje é lido no mundo inteiro. 📦',
    'A senegalesa Mariama Bâ escreveu um romance que é uma carta só, de uma viúva para a melhor amiga. O título avisa: “Uma carta tão longa”. 💌',
    'Conceição Evaristo conta que a mãe, lavadeira, riscava um sol no chão com um graveto, para chamar o do céu. Ela vê ali a sua primeira lição de escrita. ☀️',
    'Para o yanomami Davi Kopenawa, os livros dos brancos são “peles de imagens”. As palavras do seu povo, diz ele, não precisam de papel para durar. 🌳',
    'Domingos Caldas Barbosa, filho de uma angolana, cantou modinhas brasileiras nos salões de Lisboa, no século XVIII. O livro dele tem nome de instrumento: “Viola de Lereno”. 🎻',
    'Na zona sul de São Paulo, o sarau da Cooperifa já soltou poemas amarrados em balões. Ninguém sabe quantos leitores havia no caminho. 🎈',
  ],

  activities: [
    board(
      'b5',
      'Cada autor com o seu modo de contar',
      ['Pepetela', 'Guerrilheiros se revezam na narração'],
      ['Chimamanda Ngozi Adichie', 'Uma blogueira observa o país dos outros'],
      ['Eliane Potiguara', 'Verso, ensaio e testemunho dividem o livro'],
      ['Ana Maria Gonçalves', 'Já velha, uma mulher fala ao filho perdido'],
      ['Ondjaki', 'Um menino conta a Luanda dos anos 1980'],
    ),
  ],

  quiz: {
    id: 'qzB5',
    label: 'Bloco V - Literatura Comparada: Vozes do Mundo',
    key: 'ABECD',
    questions: [
      {
        text: [
          '**Manelito.** Em 1990, vendi meu acordeão para pagar o curso da minha irmã. Doeu, mas não contei a ninguém. Há coisas que um homem faz calado.',
          '**Adozinda.** Meu irmão apareceu com o dinheiro do curso contado e recontado. Não disse uma palavra. Achei tão bonito que chorei, e choro até hoje quando tiro o pó do acordeão, atrás da minha porta. Ganhei dele nas cartas, em 1988. Nunca mais jogamos.',
          source('Trechos de romance escritos para este livro.'),
        ],
        q: 'Sobre a venda do acordeão, a segunda voz',
        right: [
          'desmente o que a primeira contou',
          'Quem perdeu o acordeão em 1988 não podia vendê-lo em 1990. A irmã derruba a história sem nem saber que ela existe.',
        ],
        wrong: [
          [
            'confirma o que a primeira contou',
            'O dinheiro e o silêncio aparecem nas duas vozes. A venda, que é o que se pergunta, fica sem acordeão.',
          ],
          [
            'justifica o que a primeira contou',
            'Ele pode ter inventado a venda por vergonha do jogo. Adozinda, que não a conhece, não tem o que justificar.',
          ],
          [
            'suaviza o que a primeira contou',
            'O tom dela é terno, e o gesto continua bonito. Só que a venda não ficou menor: ficou impossível.',
          ],
          [
            'completa o que a primeira contou',
            'A data e a porta parecem detalhes que faltavam. Encaixados, eles não deixam a história dele de pé.',
          ],
        ],
      },
      {
        text: [
          'Mãe, chamei os vizinhos para um café, “de noitinha”. Quiseram saber o que era isso. Depois da janta e antes de ficar tarde, expliquei. Anotaram: 20h40. Na véspera eu tinha pedido a escada deles “rapidinho”, e me deram doze minutos. Hoje foi a vez de eu ir lá. Falei “já vou” e continuei sentada, claro. Eles se levantaram e trouxeram meu casaco. Mãe, “daqui a pouco” é quanto?',
          source('Carta escrita para este livro.'),
        ],
        q: 'Morando na Suíça, Lídia passou a enxergar o jeito brasileiro de',
        right: [
          'medir o tempo',
          '“Noitinha”, “rapidinho”, “já vou”: em casa ninguém precisava de relógio para entender. De longe, ela mesma já pergunta quanto é.',
        ],
        wrong: [
          [
            'receber visitas',
            'Há um café e um casaco trazido cedo demais. Nos dois casos, porém, o desencontro foi de relógio.',
          ],
          [
            'pedir favores',
            'A escada foi emprestada sem problema. O que virou número foi o “rapidinho”.',
          ],
          [
            'fazer convites',
            'Os vizinhos aceitaram o convite. Faltou-lhes saber a que horas ele começava.',
          ],
          [
            'despedir-se',
            'O “já vou” de quem fica é uma bela despedida nossa. Na carta, é um dos exemplos, ao lado de outros que não se despedem.',
          ],
        ],
      },
      {
        text: [
          '**Fábrica de velas, livro de empregadas, 1911.** Nº 212. Adozinda. Vinte anos. Enrola pavios. Sozinha no mundo. Diz não ter medo de fogo.',
          '**Romance da bisneta.** Adozinda enrolava pavio como quem trança cabelo. Tinha aprendido assim, em sete cabeças, da que já namorava à que ainda mamava. “Medo de fogo, não”, disse ao homem do livro. “E tem alguém por você?” Ela pensou no trem, nas sete tranças ficando pequenas, e não soube se aquilo ainda era ter.',
          source('Documento e trecho escritos para este livro.'),
        ],
        q: 'Ao recontar o documento, a bisneta devolve a Adozinda sobretudo',
        right: [
          'a família',
          'O livro da fábrica a fez “sozinha no mundo”. No romance há sete irmãs, uma plataforma e uma pergunta sem resposta.',
        ],
        wrong: [
          ['o nome', 'Muitos papéis antigos trocaram nomes por números. Este guardou os dois.'],
          [
            'a fala',
            'No romance, a frase ganhou aspas e ficou mais viva. Mas a fábrica já a tinha anotado.',
          ],
          [
            'o ofício',
            'A comparação com as tranças o embeleza. Enrolar pavios, porém, está nos dois textos.',
          ],
          [
            'a coragem',
            'Ela responde sem tremer, e o documento também registra que não temia o fogo.',
          ],
        ],
      },
      {
        q: 'Totonho leu os jornais de 1904 e ouviu a neta de um vacinador. Depois contou a Revolta da Vacina pela voz de uma lavadeira que ele inventou. O que escreveu é',
        right: [
          'um romance histórico',
          'O acontecimento e a época foram pesquisados. Quem os vive nunca existiu, e é por ela que entramos na história.',
        ],
        wrong: [
          [
            'um livro de testemunho',
            'A lavadeira diz “eu” como quem testemunha. Para sê-lo, porém, alguém precisaria ter vivido aquilo de verdade.',
          ],
          [
            'uma biografia literária',
            'Ela também se apoia em jornais e entrevistas, mas para contar a vida de uma pessoa real.',
          ],
          [
            'um ensaio histórico',
            'Nele o autor pensa e argumenta em seu próprio nome. Totonho pôs outra pessoa para contar.',
          ],
          [
            'uma reportagem de época',
            'Ler arquivos e ouvir gente é trabalho de repórter. Inventar a personagem principal seria motivo de demissão.',
          ],
        ],
      },
      {
        q: 'Makiesse procura um livro em que a autora conte o que a própria família viveu, pare para argumentar e, de repente, passe ao verso. O que lhe convém é',
        right: [
          'Metade cara, metade máscara',
          'Eliane Potiguara junta testemunho, ensaio e poema. É um livro de gênero híbrido.',
        ],
        wrong: [
          [
            'Um defeito de cor',
            'Também é uma história de família arrancada. Mas Kehinde é personagem, e o livro é romance do começo ao fim.',
          ],
          [
            'As aventuras de Ngunga',
            'O menino não tem família, e o narrador segue em frases curtas, sem parar para argumentar.',
          ],
          [
            'Mayombe',
            'Ali mudam as vozes, de guerrilheiro em guerrilheiro. A forma continua a de um romance.',
          ],
          [
            'Americanah',
            'As postagens do blog argumentam bastante. Quem as assina é Ifemelu, que a autora inventou.',
          ],
        ],
      },
    ],
  },
} satisfies Section;
