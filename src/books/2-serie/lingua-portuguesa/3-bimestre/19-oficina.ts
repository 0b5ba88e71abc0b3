/*
 * Builds one lesson of a Portuguese textbook and exports it as a single value. The reading follows
 * a boy who cuts a stock moonlit poem down to the detail that is his own, then sets free verse
 * beside the crônica. The helper calls run while the module loads, and their results are nested in
 * the object handed to topic(). The activities and the ten-question quiz lean on the reading: they
 * reuse its terms (dicção, corte, quebra, crônica) and its characters, so a change to the story or
 * a definition has to be carried through to the later sections.
 */
import { callout, figure, heading, list, source, table, topic, verse } from '#book/write.ts';
import { complete, pairs, reread, statements } from './pieces.ts';

/**
 * The id t19 is repeated in the four activity calls and, as qzT19, in the quiz, so renumbering
 * means changing them together. The first two reread pairs copy the heading() texts word for word.
 * Each statement holds a sentence, its truth value and the reason; quiz answers pair a choice with
 * its explanation. Several answers depend on the exact layout of their text: “O quinto” is right
 * only while the line about nobody riding the bicycle stays fifth. Breaking after “você” works
 * because the first line then reads “Ninguém nesta rua gosta de você”, which “como eu” reverses.
 */
export default topic({
  id: 't19',
  title: 'Agora, o seu',
  skills: ['EM13LP50'],

  reading: [
    verse(
      'Ó lua de prata, ó noite de cetim,',
      'tua luz derrama sonhos sobre mim.',
      'O vento sussurra, a estrela cintila,',
      'e a janta do meu tio esfria na mochila.',
    ),
    source('Poema de Elói, escrito para este livro. Ele pede desculpas.'),
    'Dona Ercília leu três versos sem parar de varrer. No quarto, a vassoura ficou no ar.',
    '— Esse tio existe?',
    '— Trabalha de noite na olaria. Eu levo a comida, e o ônibus atrasa.',
    '— Então para que tanta lua, meu filho?',

    heading('Livre não é de qualquer jeito'),
    'A lua de prata qualquer um assina. A mochila, só Elói. Ele cortou três quartos do poema e recomeçou:',
    verse(
      'HORÁRIO',
      '',
      'O ônibus das seis',
      'vem às sete.',
      'No meu colo,',
      'a janta do meu tio',
      'esfria.',
    ),
    'Não há rima nem medida. É o verso livre do Tema 13, e cada escolha trabalha:',
    list(
      'O **corte** tirou o que era bonito e não era dele.',
      'A **dicção**, o jeito de falar do poema, é a da cozinha: *janta*, e não *refeição*.',
      'A **quebra** deixou *esfria* sozinho, no fim, sem ninguém por perto.',
    ),
    'Isso é **liberdade formal**: ninguém manda no seu verso, e por isso quem responde por ele é você.',
    figure('19-quebra.svg', {
      alt: 'À esquerda, em dois versos: Não quero, mais café. Embaixo, uma xícara emborcada no pires. À direita, em três versos: Não, quero, mais café. Embaixo, uma xícara cheia e fumegante.',
      caption: 'São as mesmas quatro palavras, na mesma ordem.',
    }),

    heading('Ou uma crônica'),
    'A mesma janta caberia em prosa. A **crônica** tira assunto do **cotidiano** e tem tempo de olhar para os lados: “Às seis e vinte, o ônibus inteiro já sabia o que meu tio ia comer. Uma senhora perguntou se era com coentro.”',
    'Quer o instante? Faça o poema. Quer também a senhora? Faça a crônica.',
    callout(
      'Sem lua',
      'Anote uma coisa pequena que atrasou, caiu ou sobrou hoje. Escreva-a em cinco versos. Depois tire o mais bonito e veja se alguém dá pela falta.',
    ),
  ],

  activities: [
    reread(
      't19',
      ['t19', 'Livre não é de qualquer jeito'],
      ['t19', 'Ou uma crônica'],
      ['t13', 'Verso livre'],
    ),
    statements(
      't19',
      [
        'Como o verso é livre, toda escolha do poeta já nasce justificada.',
        false,
        'Ela pode ser qualquer uma, mas precisa fazer alguma coisa no poema. A lua de Elói só brilhava.',
      ],
      [
        'O verso mais bonito pode ser o primeiro que se deve cortar.',
        true,
        'Às vezes ele está ali para ser admirado, e o poema fica esperando na porta.',
      ],
      [
        'Duas pessoas podem usar as mesmas palavras, na mesma ordem, e escrever poemas diferentes.',
        true,
        'Uma pede mais café, a outra emborca a xícara. Basta mudar a quebra.',
      ],
      [
        'Uma janta que esfria serve de assunto tão bem quanto a lua.',
        true,
        'Os modernistas abriram essa porta, e a comida entrou primeiro.',
      ],
      [
        'Escrever sem rima e sem medida pode dar mais trabalho do que seguir um modelo.',
        true,
        'O modelo avisa onde a linha acaba. Sem ele, é preciso decidir a cada verso.',
      ],
    ),
    pairs(
      't19',
      ['Dicção', 'O jeito de falar do poema'],
      ['Corte', 'Tirar até o que brilha'],
      ['Quebra', 'Onde a linha acaba'],
      ['Crônica', 'Prosa que repara no dia a dia'],
    ),
    complete(
      't19',
      ['O texto em prosa que tira assunto do cotidiano é a ___.', 'crônica'],
      [
        'No locutor, é o modo de pronunciar. No poema, é o jeito de falar. Nos dois, chama-se ___.',
        'dicção',
      ],
    ),
  ],

  questions: [
    {
      ask: 'Escreva um poema de cinco a oito versos sobre um objeto que você usou hoje. Depois explique uma das quebras a alguém.',
      hint: 'Glória escolheu o chinelo. Escreveu primeiro em prosa: “Meu chinelo esquerdo chega sempre antes do direito”. Depois leu em voz alta e marcou onde queria que o outro esperasse. Quebrou em “chega sempre”. Faça assim com a sua frase. A boa quebra é a que você sabe defender.',
    },
    {
      ask: 'Uma história sua de ontem daria um poema ou uma crônica? Escreva a primeira linha de cada um e escolha.',
      hint: 'O cadeado de Patrício emperrou de vez. O poema começava: “A chave entra e não conversa”. A crônica: “Meu vizinho tem uma teoria sobre cadeados”. Veja qual das suas duas linhas já pede a segunda. Se nenhuma pedir, talvez a história tenha começado cinco minutos antes.',
    },
  ],

  quiz: {
    id: 'qzT19',
    label: 'Oficina de poema e crônica',
    questions: [
      {
        text: [
          '“Ninguém nesta rua gosta de você como eu, sua teimosa.”',
          source('Frase de um bilhete inventado.'),
        ],
        q: 'Onde quebrar o verso para que essa declaração de amor pareça, por um instante, um insulto?',
        right: [
          'Depois de “você”',
          '“Ninguém nesta rua gosta de você”, diz o primeiro verso. O segundo chega para salvar o namoro.',
        ],
        wrong: [
          ['Depois de “rua”', 'Fica só um suspense: ninguém o quê?'],
          ['Depois de “gosta”', 'A rua parece triste, mas a moça ainda não foi atingida.'],
          ['Depois de “como”', 'A comparação já começou, e o susto passou.'],
          ['Depois de “eu”', 'A declaração está completa. Sobra a teimosa, que é carinho.'],
        ],
      },
      {
        text: [
          '**Antes:** Às seis da manhã, dentro do correio, dona Carmela abriu a sombrinha. “Eu conheço esse teto”, explicou. O teto pingou, e a fila inteira se encostou nela.',
          '**Depois:** Dentro do correio, dona Carmela abriu a sombrinha. “Eu conheço esse teto.” Pingou. A fila inteira se encostou nela.',
          source('Duas versões de uma crônica inventada.'),
        ],
        q: 'O corte apressou a graça e levou junto uma informação. Qual?',
        right: [
          'A hora',
          'Às seis da manhã, com uma fila daquelas, o correio ganharia outra crônica.',
        ],
        wrong: [
          ['O lugar', 'O correio continua lá, com goteira e tudo.'],
          ['O nome dela', 'Dona Carmela não perdeu nem o “dona”.'],
          ['O motivo da sombrinha', 'O verbo “explicou” saiu. A explicação ficou.'],
          ['A reação das pessoas', 'A fila se encosta nela nas duas versões.'],
        ],
      },
      {
        text: [
          table(
            ['Rascunho', 'Versão final'],
            ['Acabou a luz.', 'Extinguiu-se a luz.'],
            ['Meu pai achou a vela,', 'Meu pai encontrou a vela,'],
            ['e a gente se olhou.', 'e nós nos contemplamos.'],
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'Com a troca de palavras, a dicção do poema ficou mais',
        right: ['solene', 'A família é a mesma, mas agora parece posar para uma estátua.'],
        wrong: [
          ['íntima', 'Íntimo era “a gente se olhou”. Contemplar pede distância.'],
          ['infantil', 'Poucas crianças dizem “extinguiu-se”.'],
          ['irônica', 'Dá vontade de rir, mas o poema não pisca para ninguém.'],
          ['técnica', 'Um eletricista falaria em queda de energia.'],
        ],
      },
      {
        text: [
          verse(
            'a bicicleta do meu irmão',
            'encostada no muro',
            'os dois pneus no chão',
            'uma aranha entre os raios',
            'faz tempo que ninguém anda nela',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'Um dos versos explica o que os outros já mostram. Qual deles pode sair?',
        right: ['O quinto', 'A aranha já tinha contado isso, e sem levantar a voz.'],
        wrong: [
          ['O primeiro', 'Sem ele, os pneus não seriam de ninguém.'],
          ['O segundo', 'É o que deixa a bicicleta à espera de alguém.'],
          ['O terceiro', 'Mostra o abandono, sem dizer a palavra.'],
          ['O quarto', 'Uma teia leva tempo. É o melhor relógio do poema.'],
        ],
      },
      {
        text: [
          'O filho de Serafina mora em Joinville e telefona aos domingos. Em Cruzeiro do Sul, ela põe o aparelho na janela e pede que ele não desligue. Passa a catraia. O cachorro do vizinho late para a catraia. O sino da igreja se atrasa.',
          '— Pronto, meu filho?',
          '— Só mais um pouquinho, mãe.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'O assunto dessa crônica é',
        right: ['a saudade', 'Ele não telefona para falar. Telefona para ouvir a rua.'],
        wrong: [
          [
            'a espera',
            'Espera-se o sino, que está atrasado. Ele já faz parte do que o filho quer ouvir.',
          ],
          ['a gratidão', 'Ninguém agradece. E ninguém desliga.'],
          ['a vergonha', 'O filho pede mais um pouco sem se envergonhar.'],
          ['a teimosia', 'Ele insiste, é verdade. Falta perguntar por quê.'],
        ],
      },
      {
        text: [
          verse(
            'MINUTO',
            '',
            'O juiz apitou.',
            'Todos tiraram o boné.',
            '',
            'Todos puseram o boné.',
            'O juiz apitou.',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'No meio do poema, a linha em branco faz o papel de',
        right: [
          'um silêncio',
          'É o minuto que se guarda por alguém, antes do jogo. O poema também o guardou.',
        ],
        wrong: [
          ['um susto', 'Quem se assusta não tira o boné com calma.'],
          ['uma queda', 'Ninguém caiu. O jogo nem começou.'],
          ['uma distância', 'Todos estão juntos, e fazem o mesmo gesto.'],
          ['uma dúvida', 'Os gestos são seguros, na ida e na volta.'],
        ],
      },
      {
        text: [
          '**DECRETO**',
          'Fica proibido chover no recreio. Quem chover vai ter que enxugar. Vale para o céu todo, até para aquele pedaço atrás da caixa-d’água. Trovão pode, se avisar antes. Assinado: eu.',
          source('Poema em prosa escrito para este livro.'),
        ],
        q: 'Pela dicção, quem fala nesse poema é',
        right: [
          'uma criança',
          'Ela pegou a roupa do decreto emprestada. “Vai ter que enxugar” não cabe no terno.',
        ],
        wrong: [
          ['um juiz', 'O “fica proibido” é dele. O “eu” da assinatura, não.'],
          ['um locutor', 'Ele diria se vai chover. Aqui se manda.'],
          ['uma faxineira', 'Enxugar é assunto dela, e o recreio também. O trovão com aviso, não.'],
          ['um poeta romântico', 'O céu lhe serviria para suspirar, e não para dar ordens.'],
        ],
      },
      {
        text: [
          'Minha cara Abigail, ri alto, e olhe que estava numa fila. O gato é ótimo, o caixão é ótimo, e a última frase devia ser emoldurada. Mas, quando o gato pulou, eu ainda não sabia que havia um caixão. Deixe-me entrar na sala antes dele. Do seu Venâncio.',
          source('Carta escrita para este livro.'),
        ],
        q: 'Com esse conselho, Venâncio pede que Abigail mude',
        right: [
          'a ordem dos fatos',
          'Primeiro o caixão, depois o pulo. Com trinta e um anos de obituários, ele sabe.',
        ],
        wrong: [
          ['o final da crônica', 'Esse ele quer pendurar na parede.'],
          ['o tom da crônica', 'Ele riu alto, e na fila. O tom está aprovado.'],
          ['a personagem principal', 'O gato é ótimo. Só chegou cedo.'],
          ['o lugar da cena', 'A sala serve. Ele apenas quer entrar nela.'],
        ],
      },
      {
        text: [
          '“Tirei os pontos porque o rio não para. Repeti ‘desce’ em cada curva. O verso comprido é a reta depois do porto. No meio, ‘ele’ vira ‘eu’: é quando a canoa vira. As minúsculas vieram com o telefone, e fui deixando.”',
          source('Fala de um poeta inventado, numa oficina.'),
        ],
        q: 'Qual dessas escolhas ainda não faz nada pelo poema?',
        right: [
          'As letras minúsculas',
          'Podem até ficar. Mas foi o telefone que decidiu, e não o poeta.',
        ],
        wrong: [
          ['A falta de pontos', 'Sem eles, a leitura corre com a água.'],
          ['A palavra repetida', 'A cada curva, o leitor desce de novo.'],
          ['O verso comprido', 'O olho atravessa a página como a canoa atravessa a reta.'],
          ['A troca de pessoa', 'Parece distração, e é o naufrágio.'],
        ],
      },
      {
        text: [
          verse(
            'Meia, bota, porta, rua,',
            'sino, ponte, padaria,',
            '“bom dia!”, grade, escada, sala.',
            'A professora apaga',
            'o meu nome do quadro.',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'O ritmo dos três primeiros versos imita',
        right: [
          'uma corrida',
          'As palavras passam sem verbo, porque não há tempo. Até o bom-dia foi de passagem.',
        ],
        wrong: [
          ['uma reza', 'A lista lembra uma ladainha. Só que ninguém reza para a padaria.'],
          ['uma briga', 'O ritmo é nervoso, e o “bom dia” é gentil.'],
          ['uma canção de ninar', 'Ela voltaria sempre ao mesmo ponto. Esta não volta.'],
          ['uma conversa', 'Só um fala, e não espera a resposta.'],
        ],
      },
    ],
  },
});
