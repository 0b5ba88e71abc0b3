/*
 * Defines one topic as a single value: a reading, then activities, open questions and a quiz that
 * all draw on it. The facts sit in the reading and return later, so they must change together: the
 * whistle that sounds far when El Silbón is near is on his card and again in the first quiz
 * question. The rule of *si* with the present runs the same way through the reading, the sentence
 * lab, an essay and three quiz questions. In `[[a|b]]` the Spanish comes first and the Portuguese
 * second.
 */
import { callout, cards, heading, list, source, table, topic } from '#book/write.ts';
import { lab, sentence, trueOrFalse } from '../course.ts';
import { board, essay, game, mustHave } from './tasks.ts';

/**
 * Answers are marked in several ways. In `game`, `answer` counts from zero: 1 in the second item
 * is El Chullachaqui, so reordering `options` means changing the number. In `trueOrFalse` the
 * boolean says whether the statement is true, and the text after it explains why. In the quiz,
 * `right` and `wrong` are kept apart, each option with its own comment, and `key` has ten letters
 * from A to E for ten questions of five options; a question added or removed needs its letter too.
 * The third text of each `sentence` lists words that its translation does not contain.
 */
export default topic({
  id: 't2',
  title: 'Lendas e mitos',
  skills: ['cultura', 'leitura', 'gramatica'],
  reading: [
    'A luz acabou, e alguém começa: “Dizem que, lá na curva do rio…”. Do outro lado da fronteira, a mesma conversa abre com [[dicen que|dizem que]] ou [[cuentan que|contam que]]. Esta versão é nossa:',
    callout(
      'El guardián del monte',
      'Cuentan que en la selva peruana vive el Chullachaqui. Tiene un [[pie|pé]] humano y otro de [[venado|veado]]. Si un [[cazador|caçador]] mata más de lo que necesita, él aparece con la cara de un amigo y lo [[lleva|leva]] muy [[lejos|longe]]. Por eso los abuelos avisan: «Si ves [[huellas|pegadas]] desiguales, [[vuelve|volte]] a casa».',
    ),
    'Lembrou do Curupira? Povos da mesma floresta contam histórias parecidas. Elas passam de boca em boca, e isso se chama **tradição oral**. Como cada um conta do seu jeito, nascem muitas **versões**. Quase sempre há um **ensinamento**: aqui, não caçar além da conta.',
    heading('Conto, lenda ou mito?'),
    table(
      ['Gênero', 'Como reconhecer'],
      [
        '[[el cuento|o conto]]',
        'Todos sabem que é invenção. Pode abrir com [[había una vez|era uma vez]].',
      ],
      [
        '[[la leyenda|a lenda]]',
        'Liga o fantástico a um lugar conhecido. É contada como se tivesse acontecido.',
      ],
      [
        '[[el mito|o mito]]',
        'Narra, com deuses, a origem do mundo, da gente ou de um povo. É sagrado para quem o guarda.',
      ],
    ),
    heading('Sete figuras da América'),
    cards(
      {
        icon: '😭',
        title: 'La Llorona',
        label: 'México',
        text: 'Diz a lenda que vaga à noite perto da água, chorando pelos filhos. É contada desde os tempos coloniais, em muitos países.',
      },
      {
        icon: '👣',
        title: 'El Chullachaqui',
        label: 'Amazônia peruana',
        text: 'Guardião da mata, de pés desiguais. Toma a forma de gente conhecida.',
      },
      {
        icon: '✨',
        title: 'El Dorado',
        label: 'Colômbia',
        text: 'Um chefe muísca, coberto de pó de ouro, faria oferendas na lagoa de Guatavita. Os espanhóis imaginaram uma cidade de ouro e nunca a acharam.',
      },
      {
        icon: '🎵',
        title: 'El Silbón',
        label: 'Venezuela',
        text: 'Anda pelas planícies assobiando. Se o som parece longe, ele está perto.',
      },
      {
        icon: '⛵',
        title: 'El Caleuche',
        label: 'Chile',
        text: 'Navio fantasma das ilhas de Chiloé. Surge na névoa, com luzes e música.',
      },
      {
        icon: '🐍',
        title: 'Quetzalcóatl',
        label: 'México',
        text: 'A serpente emplumada. Num mito asteca, esse deus vira formiga para buscar o milho e dá-lo à humanidade.',
      },
      {
        icon: '☀️',
        title: 'Manco Cápac',
        label: 'Peru',
        text: 'No mito inca, o filho do Sol sai do lago Titicaca com Mama Ocllo e funda Cusco onde seu bastão de ouro afunda.',
      },
    ),
    heading('Se você entrar na mata…'),
    'Lendas adoram avisos. Para falar do que pode mesmo acontecer, o espanhol usa a **condição real**: *si* + verbo no **presente**. A consequência vem de três jeitos:',
    list(
      'No presente, como regra: [[Si llueve, el río sube.|Se chove, o rio sobe.]]',
      'No futuro, como **previsão**: [[Si entras, te perderás.|Se você entrar, vai se perder.]]',
      'No imperativo, como conselho: [[Si lo oyes, corre.|Se você o ouvir, corra.]]',
    ),
    'Onde nós dizemos “se você entrar”, eles dizem *si entras*: nada de futuro logo depois desse *si*. O futuro regular é o infinitivo com uma terminação: [[entraré|entrarei]], [[entrarás|você entrará]], [[entrará|ele entrará]], [[entrarán|entrarão]].',
    callout(
      'Não confunda',
      '[[si|se]] abre uma condição. [[sí|sim]], com acento, é sim. *Se* é pronome: *se perdió*, perdeu-se. E [[sé|eu sei]] vem do verbo *saber*.',
    ),
  ],
  activities: [
    lab(
      't2',
      sentence(
        'Cuentan que una mujer llora junto al río.',
        'Contam que uma mulher chora junto ao rio.',
        'cantam, ri, longe do',
        [
          'Tradição oral',
          'cuentan que = contam que',
          'O verbo no plural, sem sujeito, passa adiante uma história sem dono.',
          'Dicen que es verdad.',
          'Se cuenta que volvió.',
        ],
      ),
      sentence(
        'Si entras en el bosque, el duende aparecerá.',
        'Se você entrar no bosque, o duende aparecerá.',
        'Sim, apareceu, sair',
        [
          'Condição real',
          'si entras = se você entrar',
          'Depois de si vem o presente, mesmo quando se fala do futuro.',
          'Si vienes, verás.',
          'Si llueve, no saldré.',
        ],
      ),
      sentence(
        'El mito explica el origen del mundo.',
        'O mito explica a origem do mundo.',
        'fim, lenda, esconde',
        [
          'Gênero das palavras',
          'el origen = a origem',
          'A palavra é masculina em espanhol.',
          'el viaje = a viagem',
          'el paisaje = a paisagem',
        ],
      ),
      sentence(
        'El cazador vio unas huellas extrañas.',
        'O caçador viu umas pegadas estranhas.',
        'veio, folhas, pescador',
        [
          'Vocabulário',
          'huellas = pegadas',
          'O h não tem som. E vio é do verbo ver; veio se diz vino.',
          'hoja = folha',
          'hueso = osso',
        ],
      ),
      sentence(
        'Los españoles buscaban una ciudad de oro.',
        'Os espanhóis procuravam uma cidade de ouro.',
        'acharam, prata, aldeia',
        [
          'Imperfeito',
          'buscaban = procuravam',
          'A procura durou muito tempo, e a frase não mostra seu fim.',
          'oro = ouro',
          'plata = prata',
        ],
      ),
      sentence(
        'Si oyes un silbido, vuelve a casa.',
        'Se ouvir um assobio, volte para casa.',
        'olhar, grito, fique em',
        [
          'Conselho',
          'vuelve = volte',
          'A consequência de uma condição pode ser uma ordem ou um conselho.',
          'Si tienes miedo, llama.',
          'Si llueve, espera.',
        ],
      ),
      sentence(
        'El barco fantasma aparece entre la niebla.',
        'O navio fantasma aparece entre a névoa.',
        'neve, some, ilha',
        [
          'Vocabulário',
          'niebla = névoa',
          'Não confunda com nieve, a neve.',
          'la isla = a ilha',
          'la ola = a onda',
        ],
      ),
      sentence(
        'Cada pueblo cuenta la leyenda a su manera.',
        'Cada povo conta a lenda à sua maneira.',
        'legenda, canta, nossa',
        [
          'Vocabulário',
          'leyenda = lenda',
          'Pueblo pode ser o povo ou o povoado: o contexto decide.',
          'una leyenda antigua',
          'el pueblo inca',
        ],
      ),
    ),
    board(2, '🦅', {
      'la leyenda': 'a lenda',
      'la huella': 'a pegada',
      'el miedo': 'o medo',
      'el dios': 'o deus',
      'la niebla': 'a névoa',
      'el silbido': 'o assobio',
      'el oro': 'o ouro',
      'la serpiente': 'a serpente',
    }),
    trueOrFalse('t2', 'Não.', [
      [
        'A história de La Llorona é conhecida em um único país.',
        false,
        'Além do México, muitos países da América têm a sua versão.',
      ],
      [
        'A lenda de El Dorado está ligada a uma lagoa da Colômbia.',
        true,
        'É a de Guatavita, em terras do povo muísca.',
      ],
      [
        'Uma mesma lenda pode ter finais diferentes.',
        true,
        'Na tradição oral, cada contador muda um pouco a história.',
      ],
      [
        'Quetzalcóatl pertence aos mitos do povo inca.',
        false,
        'A serpente emplumada vem do México antigo.',
      ],
      [
        'No mito, os fundadores de Cusco saem de um lago.',
        true,
        'Manco Cápac e Mama Ocllo partem do Titicaca.',
      ],
      [
        'O Caleuche é uma lenda nascida nos rios da Amazônia.',
        false,
        'O navio fantasma navega no mar de Chiloé, no sul do Chile.',
      ],
    ]),
    game('qual-lenda', '💭 Pista', {
      title: '🦅 Qual é a lenda?',
      instruction: 'A figura se apresenta. Descubra quem fala.',
      pause: 2200,
      items: [
        {
          text: '“Passo a noite na beira da água, chamando quem perdi.”',
          options: ['La Llorona', 'El Silbón', 'El Caleuche', 'El Dorado'],
          answer: 0,
          why: 'É a mãe que chora pelos filhos.',
        },
        {
          text: '“Posso ter o rosto do seu primo. Só não olhe para o chão.”',
          options: ['El Silbón', 'El Chullachaqui', 'Manco Cápac', 'La Llorona'],
          answer: 1,
          why: 'Os pés desiguais entregam o guardião da mata.',
        },
        {
          text: '“Dou festa no meio da névoa, e ninguém me alcança a remo.”',
          options: ['El Dorado', 'Quetzalcóatl', 'El Caleuche', 'El Chullachaqui'],
          answer: 2,
          why: 'É o navio fantasma de Chiloé.',
        },
        {
          text: '“Fiquei do tamanho de um inseto para você ter o que comer.”',
          options: ['Quetzalcóatl', 'Manco Cápac', 'El Chullachaqui', 'El Silbón'],
          answer: 0,
          why: 'No mito, o deus vira formiga e traz o milho.',
        },
        {
          text: '“Eu era um homem. A cobiça dos outros fez de mim uma cidade.”',
          options: ['Manco Cápac', 'El Dorado', 'El Caleuche', 'Quetzalcóatl'],
          answer: 1,
          why: 'O chefe coberto de ouro virou, na imaginação dos espanhóis, um reino inteiro.',
        },
      ],
    }),
  ],
  questions: [
    essay(
      'Três gêneros, três exemplos',
      'Explique a um aluno mais novo a diferença entre “cuento”, “leyenda” e “mito”, com um exemplo de cada.',
      'Mínimo 6 linhas',
      'Pergunte de cada história: quem conta acredita nela?',
      [
        mustHave,
        'O que marca o **conto**.',
        'O que marca a **lenda**.',
        'O que marca o **mito**.',
        'Exemplos que você conheça.',
      ],
    ),
    essay(
      'Dois guardiões da floresta',
      'Compare o Chullachaqui com o Curupira, a Caipora ou outro protetor da mata de que você já ouviu falar.',
      'Mínimo 6 linhas',
      'Comece pelos pés.',
      [
        'O que comparar:',
        'A aparência.',
        'Quem eles castigam.',
        'Os truques que usam.',
        'O que ensinam.',
      ],
    ),
    essay(
      'Uma história da minha família',
      'Peça a uma pessoa mais velha que conte uma lenda. Registre-a e dê a ela um título em espanhol.',
      'Mínimo 8 linhas',
      'Ouça até o fim e só depois anote.',
      [
        mustHave,
        'Quem contou e com quem aprendeu.',
        'O lugar da história.',
        'O acontecimento fantástico.',
        'O título, como *La leyenda del…*',
      ],
    ),
    essay(
      'Avisos com “si”',
      'Escreva em espanhol cinco avisos para quem vai entrar na mata ou no rio. Todos devem trazer uma condição.',
      'Mínimo 5 linhas',
      'Pense primeiro no perigo, depois no que fazer.',
      [
        'Siga o padrão:',
        'Abra com *si*, sem acento.',
        'Use o presente: *ves, oyes, entras*.',
        'Ponha a vírgula.',
        'Feche com um conselho ou uma previsão.',
      ],
    ),
    essay(
      'A febre de El Dorado',
      'Para os muíscas, o ouro era oferenda. Para os espanhóis, riqueza. Como essa diferença transformou a história?',
      'Mínimo 5 linhas',
      'Imagine a mesma cena na lagoa vista por dois pares de olhos.',
      [
        mustHave,
        'O que se contava do chefe.',
        'O que os espanhóis passaram a procurar.',
        'Sua opinião sobre essa busca.',
      ],
    ),
    essay(
      'Uma lenda inventada por mim',
      'Invente uma lenda curta, em espanhol, sobre um lugar da sua comunidade: um igarapé, uma pedra, uma árvore.',
      'Mínimo 6 linhas',
      'Escolha um lugar que todos evitam à noite.',
      [
        'Estrutura sugerida:',
        'Abertura com *cuentan que*.',
        'Quem aparece ali e o que faz.',
        'Um aviso final com *si*.',
      ],
    ),
  ],
  quiz: {
    id: 'quizT2',
    key: 'DACBEADBCE',
    questions: [
      {
        q: 'Um vaqueiro ouve um som fino, bem distante, e por isso mesmo sai correndo. De quem ele tem medo?',
        right: ['El Silbón', 'Na lenda, assobio distante quer dizer que ele está perto.'],
        wrong: [
          ['La Llorona', 'Dela se ouve o choro, junto da água.'],
          ['El Caleuche', 'O navio traz música de festa e aparece no mar.'],
          ['El Chullachaqui', 'Ele engana pela aparência, e não pelo som.'],
          ['El Dorado', 'Essa história atraía gente, em vez de espantar.'],
        ],
      },
      {
        q: 'Complete o aviso do barqueiro, que fala de amanhã: “Si tú ___ en ese lago, verás a la serpiente”.',
        right: ['entras', 'A condição real leva o presente depois de “si”.'],
        wrong: [
          ['entrarás', 'O futuro fica na consequência, como “verás”.'],
          ['entrar', 'O português diz “se entrar”; o espanhol, não.'],
          ['entraste', 'É passado, e o aviso vale para amanhã.'],
          ['entrabas', 'O imperfeito fala de um costume antigo.'],
        ],
      },
      {
        text: [
          'Antes no había gente ni días. La diosa del río juntó arena y [[hojas|folhas]], sopló, y la primera mujer abrió los ojos. De ella venimos todos. Por eso, antes de pescar, cantamos el nombre de la diosa, y nadie habla hasta que termina el canto.',
          source('Texto de um povo imaginário, escrito para este livro.'),
        ],
        q: 'Para o povo que a conta, que gênero de narrativa é essa?',
        right: ['Mito', 'Uma deusa, a origem da gente e um canto sagrado.'],
        wrong: [
          ['Leyenda', 'Há um rio e algo fantástico, mas a lenda se passa com o mundo já pronto.'],
          ['Cuento', 'É curta como um conto, só que ninguém ali a recebe como invenção.'],
          ['Noticia', 'Ela informaria um fato recente, com data e lugar.'],
          ['Novela', 'O romance é longo e cruza várias tramas.'],
        ],
      },
      {
        q: 'Numa vila, a mulher da lenda veste branco; na vila vizinha, veste preto. Que traço das lendas esse caso mostra?',
        right: ['A variedade de versões', 'Cada comunidade reconta a história a seu modo.'],
        wrong: [
          ['O ensinamento final', 'A cor da roupa não dá conselho algum.'],
          ['A presença do fantástico', 'Vestir branco ou preto nada tem de sobrenatural.'],
          ['A explicação de uma origem', 'O caso não diz como algo surgiu.'],
          ['A mistura com fatos históricos', 'Nenhum acontecimento real foi citado.'],
        ],
      },
      {
        text: [
          'Si llega el frío, los peces bajan al fondo: pasa todos los años. Y mañana hará frío, mira ese cielo. Si sales a pescar, lleva una [[manta|cobertor]] y vuelve temprano. Mi hermano nunca la llevaba, y volvía azul.',
          source('Fala de um barqueiro, escrita para este livro.'),
        ],
        q: 'O que a parte “lleva una manta y vuelve temprano” expressa?',
        right: ['Um conselho', '“Lleva” e “vuelve” estão no imperativo: leve, volte.'],
        wrong: [
          ['Uma regra', 'O que se repete todo ano é a descida dos peixes.'],
          ['Uma previsão', 'Ele prevê o tempo, com o futuro “hará”.'],
          ['Uma condição', 'Ela vem logo antes, depois de “si”: “si sales a pescar”.'],
          ['Uma lembrança', 'A lembrança é a do irmão, com “llevaba” e “volvía”.'],
        ],
      },
      {
        text: [
          'Los dioses buscaban comida para la gente. Quetzalcóatl vio una [[hormiga|formiga]] roja con un grano de maíz. «¿De dónde lo traes?», le preguntó muchas veces, y ella no quería decirlo. Al final señaló una montaña que no tenía puerta para los dioses. Él se convirtió en hormiga negra y la siguió.',
          source('Mito asteca, do México, recontado para este livro.'),
        ],
        q: 'Nesse mito, por que o deus se transforma?',
        right: [
          'Para entrar onde não cabia',
          'A montanha do milho não tinha porta para um deus. Para uma formiga, sim.',
        ],
        wrong: [
          [
            'Para enganar quem o guiava',
            'A formiga resistiu, mas já tinha mostrado o caminho quando ele mudou.',
          ],
          ['Para fugir de outros deuses', 'Os outros deuses procuravam comida, como ele.'],
          [
            'Para carregar o que achou',
            'Quem levava um grão era a formiga vermelha. Ele ainda não tinha milho.',
          ],
          ['Para agradecer uma ajuda', 'Ele recebeu ajuda, e o texto não fala de agradecimento.'],
        ],
      },
      {
        q: 'Complete o conselho: “Habla con mi abuela ___ quieres conocer el final de la leyenda”.',
        right: ['si', 'Sem acento, abre a condição: se você quiser.'],
        wrong: [
          ['sé', 'É do verbo “saber”: eu sei.'],
          ['sí', 'Com acento, quer dizer sim.'],
          ['se', 'Parece o nosso “se”, mas é o pronome de “se perdió”.'],
          ['su', 'Significa seu ou sua e pede um substantivo.'],
        ],
      },
      {
        q: 'Um mural mostra um casal que sai de um lago, e o homem finca no chão um bastão de ouro. O que esse mito explica?',
        right: ['A fundação de uma cidade', 'Cusco nasce onde o bastão de Manco Cápac afunda.'],
        wrong: [
          ['A chegada de um alimento', 'O milho aparece no mito de Quetzalcóatl.'],
          ['O tesouro de uma lagoa', 'As oferendas na água são de El Dorado.'],
          ['O sumiço dos caçadores', 'Disso se acusa o Chullachaqui.'],
          ['O lamento ouvido num rio', 'O lamento é de La Llorona.'],
        ],
      },
      {
        text: [
          'Mi abuela contaba la leyenda de la Llorona cuando el río venía lleno. «Llora junto al agua y se lleva a los niños», decía, y nosotros dormíamos con la cabeza bajo la manta. En los meses secos le pedíamos otra vez la historia. «¿Qué Llorona?», contestaba. «Vayan a nadar.»',
          source('Lembrança escrita para este livro.'),
        ],
        q: 'Para que a avó conta essa lenda?',
        right: [
          'Para afastar os netos do rio',
          'Com a água baixa, o perigo passa, e a Llorona some da conversa.',
        ],
        wrong: [
          [
            'Para fazer os netos dormirem',
            'Eles dormiam de medo. Se fosse pelo sono, ela contaria o ano todo.',
          ],
          ['Para explicar um som da noite', 'O choro é da personagem: ninguém na casa ouviu nada.'],
          [
            'Para lembrar uma antiga vizinha',
            'A Llorona é da lenda, e a avó até finge que não a conhece.',
          ],
          [
            'Para divertir os netos nas férias',
            'Quando eles pedem a história por gosto, ela não conta.',
          ],
        ],
      },
      {
        q: 'O avô faz uma previsão à neta: “Si mañana duermes junto al río, tú también ___ a la Llorona”. Que forma cabe?',
        right: ['escucharás', 'Com “tú”, o futuro termina em -ás.'],
        wrong: [
          ['escucharé', 'Assim o avô falaria de si: escutarei.'],
          ['escuchará', 'Serve para “él” ou “ella”.'],
          ['escuché', 'Quer dizer escutei, e a previsão é para amanhã.'],
          ['escuchaba', 'O imperfeito fala de um costume antigo.'],
        ],
      },
    ],
  },
});
