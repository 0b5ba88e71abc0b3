/*
 * Assembles a lesson on telling myth, legend and tall tale apart, and default-exports the value
 * that topic returns. The reading defines the three kinds first, then the social use of legends,
 * then how oral stories enter novels and short stories. The activities follow that order of ideas:
 * one has the reader recognise legendary beings by voice, the other sorts short stories into the
 * three kinds. The quiz mostly asks for the purpose or genre of a supplied passage, so a familiar
 * creature in the text is not enough to settle the answer. Its last entry has no passage and
 * depends on what the reading says about the novel.
 */
import { choice, figure, heading, list, sortZones, source, topic, verse } from '#book/write.ts';

/**
 * In the choice activity, answer is a zero-based index into options as written: the first item has
 * answer 1, which is 'Mapinguari', the second entry. Reordering options in the source therefore
 * means updating answer, and why must still name the same being. The sorting zones hold 3 + 3 + 2
 * = 8 stories, and the mascot's done text spells out '8/8', so adding or removing a story makes
 * that message wrong, unlike the bands, which use {correct} and {total}. Bands run from the
 * highest threshold down to 0, leaving no score without a message. The name Yo’i uses a curly
 * apostrophe because a straight one would close the string.
 */
export default topic({
  id: 'c04',
  title: 'Mitos, lendas e literatura',
  skills: ['CHSOA1C3'],

  reading: [
    'O motor tossiu duas vezes e morreu. Eram nove da noite, sem lua, no meio do Purus. Valmira avisou que o conserto ficava para a manhã. Alguém apagou a lanterna, para poupar a pilha, e assim começou a literatura.',
    'Deusimar contou que, para o seu povo, os Huni Kuin, foi a jiboia Yube quem ensinou os *kene*, os desenhos que cobrem tecidos e corpos. Pedrina falou de um moço de chapéu que dançou com todas na festa de São João e, antes do sol, pulou no rio. Idalécio jurou que um compadre errou o tiro, assustou um jacaré, e o bicho cuspiu um relógio. Certinho, ainda por cima.',
    figure('04-tres-historias.svg', {
      alt: 'Noite no rio. Três pessoas sentadas numa lancha, cada uma com um balão de pensamento: numa, uma jiboia com desenhos geométricos; noutra, um boto de chapéu; na terceira, um jacaré de boca aberta e um relógio.',
      caption: 'Três histórias na mesma noite. De qual delas nenhum dos três riu?',
    }),
    list(
      'O **mito** conta como começou o mundo, um povo ou um saber. Quem vive com ele não o chama de invenção: é o seu modo de explicar a origem das coisas e de saber como agir.',
      'A **lenda** acontece num lugar que se pode apontar, com algo sobrenatural no meio. Conta-se como acontecida, e duvidar faz parte da noite.',
      'O **causo** tem dono. É a vida de todo dia esticada até fazer rir, com testemunha que nunca está presente.',
    ),

    heading('Para que serve uma assombração'),
    'Os pés do Curupira apontam para trás e perdem o caçador que mata mais do que come. A Cobra-Grande vira canoas justamente onde o remanso é forte. A Matinta Pereira assobia no telhado até lhe prometerem tabaco, e na manhã seguinte uma vizinha vem buscar. Essas histórias têm uma **função social**. Elas avisam, ensinam, põem limites e unem quem sente o mesmo arrepio.',
    'Também disfarçam. “Foi o boto” já poupou muita família de dizer um nome.',

    heading('Da rede para a página'),
    'No ano passado, você percorreu uma estante de autores amazônicos. Agora repare em como a tradição oral entra nos livros.',
    'Em *Órfãos do Eldorado*, romance de Milton Hatoum publicado em 2008, Arminto herda os barcos do pai, deixa a fortuna afundar e se apaixona por Dinaura, criada no orfanato das freiras. Um dia, ela some. O povo diz que foi morar numa cidade encantada, no fundo do rio. O livro não confirma nem desmente. Enquanto lê, procure quem precisa que isso seja verdade.',
    'Em *Alameda*, contos de Astrid Cabral lançados em 1963, as personagens são plantas. Ninguém espera encontrar na rua uma árvore preocupada. Na página, ela convence, porque segue as regras daquele mundo. Uma história assim é **verossímil**: não aconteceu, e mesmo assim se acredita nela até a última linha.',
  ],

  activities: [
    choice('c04', {
      title: 'Quem sou eu?',
      instruction: 'Cinco vozes no escuro. Reconheça cada uma.',
      form: 'steps',
      pause: false,
      letters: true,
      shuffle: 'options',
      items: [
        {
          text: 'Tenho um olho só, e ninguém repara nele, porque minha boca fica na barriga. Meu cheiro chega antes de mim.',
          options: ['Curupira', 'Mapinguari', 'Matinta Pereira', 'Boto'],
          answer: 1,
          why: 'É o Mapinguari, gigante peludo das histórias de seringueiros e caçadores.',
        },
        {
          text: 'Danço bem e não tiro o chapéu para ninguém. Antes que amanheça, volto para casa, e lá não entra poeira.',
          options: ['Mapinguari', 'Curupira', 'Boto', 'Cobra-Grande'],
          answer: 2,
          why: 'É o Boto. O chapéu esconde o furo por onde ele respira.',
        },
        {
          text: 'Canto em cima da sua telha. Você me promete um presente para eu parar. Amanhã cedo venho cobrar, de xale e bom-dia.',
          options: ['Boto', 'Cobra-Grande', 'Matinta Pereira', 'Curupira'],
          answer: 2,
          why: 'É a Matinta Pereira. O presente costuma ser tabaco, e ela não esquece.',
        },
        {
          text: 'Siga minhas pegadas e você vai se afastar de mim. Se caçou só para a janta, nem precisa correr.',
          options: ['Mapinguari', 'Curupira', 'Boto', 'Matinta Pereira'],
          answer: 1,
          why: 'É o Curupira, que tem os calcanhares para a frente e nenhuma paciência com exageros.',
        },
        {
          text: 'Quando mudo de posição, o barranco cai. Já tomaram meus olhos pelas luzes de um navio.',
          options: ['Matinta Pereira', 'Mapinguari', 'Cobra-Grande', 'Curupira'],
          answer: 2,
          why: 'É a Cobra-Grande, também chamada de Boiúna.',
        },
      ],
      bands: [
        [80, '🏆', 'Excelente!'],
        [0, '📚', 'Revise o conteúdo!'],
      ],
      words: {
        right: '✅ {why}',
        wrong: '❌ {why}',
        score: '{correct}/{answered}',
        end: 'Jogo completo! Você acertou {correct} de {total}.',
      },
    }),
    sortZones('c04', {
      title: 'Mito, lenda ou causo?',
      instruction: 'Toque em uma história e depois no grupo dela. No fim, verifique.',
      check: 'end',
      zones: [
        {
          emoji: '🌅',
          label: 'Mito',
          items: [
            'No começo só havia dia. A noite morava fechada num caroço de tucumã.',
            'O herói Yo’i pescou num igarapé, com vara, o povo Ticuna.',
            'A jiboia ensinou às mulheres os desenhos que elas tecem até hoje.',
          ],
        },
        {
          emoji: '🌙',
          label: 'Lenda',
          items: [
            'Debaixo daquela igreja dorme uma cobra. Se ela acordar, a praça afunda.',
            'Na curva do cemitério, passa um navio aceso que não faz onda.',
            'Em noite de festa, um moço de branco sai do rio e volta antes do sol.',
          ],
        },
        {
          emoji: '😄',
          label: 'Causo',
          items: [
            'Meu compadre pescou um peixe tão grande que só o retrato pesava dois quilos.',
            'O padre ficou rouco, e o papagaio dele terminou a missa. Eu estava lá.',
          ],
        },
      ],
      words: { empty: '⚠️ Coloque os itens nos grupos primeiro!' },
      mascot: { done: '8/8 corretos! Incrível!' },
      bands: [
        [100, '🏆', 'Resultado: {correct}/{total} corretos ({percent}%). Perfeito!'],
        [60, '📚', 'Resultado: {correct}/{total} corretos ({percent}%). Bom! Revise os errados.'],
        [0, '🔄', 'Resultado: {correct}/{total} corretos ({percent}%). Tente novamente!'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Invente uma assombração para um perigo de verdade da sua rua ou do seu rio. Que regra ela ensina sem dar sermão?',
      hint: 'Para um fio caído, alguém criou a Velha do Varal, que só agarra quem passa de chinelo molhado. Comece pelo perigo, ache a hora em que ele é pior e dê a essa hora um barulho.',
    },
    {
      ask: 'Pegue um fato sem graça do seu dia e conte-o duas vezes: como causo e como lenda.',
      hint: 'O ônibus atrasou. No causo, o motorista parou para casar e me chamou de padrinho. Na lenda, há um ponto em que ele passa lotado de gente que ninguém conhece. No primeiro, exagere. Na segunda, aponte o lugar e baixe a voz.',
    },
    {
      ask: 'Procure na biblioteca, ou na lembrança, um livro ou filme que tenha saído de uma história oral. O que ele acrescentou?',
      hint: 'A história de Chapeuzinho cabe em dois minutos de conversa. Quem a filmou precisou decidir a cor da casa, o nome da avó e se o lobo tem motivo. Escolha uma decisão dessas e diga se ela mudou de que lado você fica.',
    },
  ],

  curiosities: [
    '🐬 O boto-vermelho existe. Nasce cinzento e costuma ficar mais rosado com a idade. O chapéu é por conta do povo.',
    '👣 O padre José de Anchieta já falava do Curupira numa carta de 1560. Em matéria de fama, é dos mais antigos do país.',
    '🦥 Há quem veja no Mapinguari a lembrança das preguiças-gigantes, extintas há milhares de anos. Prova, ninguém trouxe.',
    '🎬 Órfãos do Eldorado virou filme em 2015. Leia antes: no livro, o rio é mais fundo.',
  ],

  quiz: {
    questions: [
      {
        text: [
          '**Boto aparece em baile de Boca Funda**',
          'Passava da meia-noite de sábado quando um boto-vermelho de dois metros entrou no salão do Clube Ipê. Segundo a diretora, ele veio pelo portão dos fundos, com a água do temporal, e circulou entre as mesas por vinte minutos. Ninguém se feriu. Às 2h15, os bombeiros o devolveram ao rio. Um chapéu branco foi encontrado na pista. O dono, que toca na banda, já o recuperou.',
          source('Texto escrito para este livro.'),
        ],
        q: 'Pelo modo como trata o assunto, esse texto é',
        right: [
          'uma notícia',
          'Há hora, lugar, testemunha com cargo e uma explicação para cada coisa, até para o chapéu. Boto, baile e meia-noite são da lenda, mas aqui nada de sobrenatural acontece.',
        ],
        wrong: [['um mito'], ['uma lenda'], ['um causo'], ['uma fábula']],
      },
      {
        text: [
          'No Lago do Fundo, ninguém pesca em agosto, porque a Cobra-Grande está trocando de pele. Isso vale para todos. Na nossa casa, ela tem ainda outro emprego. Quando um menino pergunta pelo avô Domício, as tias se olham, fecham a janela e contam como a Cobra o levou numa noite sem vento, com canoa e mala. As visitas se arrepiam. Do outro lado do rio, uma senhora recebe todo mês dinheiro e uma carta, com a letra dele.',
          source('Narrativa escrita para este livro.'),
        ],
        q: 'Na casa de quem narra, a lenda tem a função de',
        right: [
          'explicar um sumiço',
          'O avô foi embora de mala e escreve a outra pessoa. A Cobra responde pela família o que ela não quer dizer. Proteger o peixe é o trabalho da lenda no lago, para todo mundo.',
        ],
        wrong: [
          ['proteger um lago'],
          ['assustar um visitante'],
          ['reunir uma família'],
          ['marcar uma época'],
        ],
      },
      {
        text: [
          'Conto o que vi, delegado. O moço saiu do rio de terno branco, enxuto, e tirou a minha noiva para a valsa. Ela riu três vezes. Que era boto, nem se discute: pisava como quem ganhou os pés na véspera e abria a boca como quem só precisa de ar. O senhor me diz que é o novo professor de matemática. Pois seja. O boto também engana muito bem, até chegar a hora da conta.',
          source('Trecho de conto escrito para este livro.'),
        ],
        q: 'O narrador recorre à lenda para',
        right: [
          'zombar de um rival',
          'Chamar o professor de boto é dizer que ele dança mal e fala pior. O ciúme está na valsa e nas três risadas. Ele gosta da noiva, mas a história não é uma declaração a ela.',
        ],
        wrong: [
          ['confessar um amor'],
          ['esconder uma culpa'],
          ['adiar uma má notícia'],
          ['consolar um amigo'],
        ],
      },
      {
        text: [
          verse(
            'No décimo andar, com ar gelado,',
            'minha tia carimba papéis.',
            'Almoça pizza, desce à garagem,',
            'fala três línguas com o elevador.',
            '',
            'Mas se alguém assobia no corredor,',
            'ela não se vira:',
            'promete tabaco, baixinho,',
            'e no dia seguinte abre a porta',
            'com o maço na mão.',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'O que liga esse poema à tradição amazônica?',
        right: [
          'A crença',
          'O assobio e o tabaco são da Matinta Pereira, que subiu ao décimo andar com a tia. A paisagem, o trabalho e o almoço poderiam ser de qualquer cidade grande.',
        ],
        wrong: [['A paisagem'], ['O vocabulário'], ['O trabalho'], ['A comida']],
      },
      {
        q: 'No romance “Órfãos do Eldorado”, o que o povo diz do desaparecimento de Dinaura?',
        right: [
          'Que foi viver numa cidade debaixo da água',
          'É a lenda da cidade encantada. O romance deixa aberta a pergunta, e Arminto passa a vida dentro dela.',
        ],
        wrong: [
          ['Que embarcou num navio sem tripulação'],
          ['Que se casou com um boto numa noite de festa'],
          ['Que virou planta no jardim do orfanato'],
          ['Que seguiu o assobio de uma velha até a mata'],
        ],
      },
    ],
  },
});
