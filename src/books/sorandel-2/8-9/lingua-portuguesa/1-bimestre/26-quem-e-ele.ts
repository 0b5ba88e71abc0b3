/*
 * Builds the lesson on cohesion, how a text refers back to something already named, and exports it
 * as the result of one topic call. The reading opens with an ambiguous “ele”, presents pronoun,
 * substitution and elision, lets the reader tap marked words in a short news item, and returns to
 * the opening sentence to repair it. The sorting activity uses the same three categories, with two
 * sentences in each. Six open questions and a ten-question quiz follow, and the quiz goes beyond
 * the reading: its fifth to eighth questions are about connectives such as “embora”, “mas” and
 * “portanto”.
 */
import { callout, heading, list, markedText, source, topic } from '#book/write.ts';
import { classify, reflect } from './pieces.ts';

/**
 * In the marked text, the part after the bar in a [[wording|key]] marker names an entry in notes:
 * “O elegante paciente” leads to paciente. The four keys must match on both sides, so rename them
 * together. The quiz key has ten letters for ten questions of five options, and must change when
 * questions are added or reordered. Several quiz texts are ambiguous on purpose: “nesse dia” fits
 * both Saturday and Thursday, and “ele” fits both men on the bicycle, so tidying the wording would
 * remove the right answer. The last open question points back to the reflect box, which must stay.
 */
export default topic({
  id: 't26',
  title: 'Afinal, quem é “ele”?',
  skills: ['EF69LP18'],

  reading: [
    '“O dono levou o cachorro ao veterinário porque ele estava com pulgas.”',
    'Hadassa leu a frase e começou a se coçar.',
    '— Quem estava com pulgas?',
    '— O cachorro, claro — disse Rudá.',
    '— Claro para você, que viu os dois.',

    heading('Um fio entre as frases'),
    'Num texto, cada frase se lembra da anterior. Esse laço é a **coesão**. Sem ele, só repetindo: *O cachorro entrou. O cachorro espirrou. O cachorro saiu.* Há três jeitos de retomar uma coisa sem repeti-la:',
    list(
      '**Pronome:** uma palavra curta aponta para trás. *O cachorro entrou. **Ele** espirrou.*',
      '**Substituição:** a coisa ganha outro nome. *O cachorro entrou. **O paciente** espirrou.*',
      '**Elipse:** a palavra some, e ninguém sente falta. *O cachorro entrou e espirrou.*',
    ),
    markedText('t26-fios', {
      title: '🧵 Puxe o fio',
      instruction: 'Toque em uma palavra marcada e veja o que ela retoma.',
      text: [
        'Bolota, o cachorro de seu Maurício, foi ao veterinário na terça-feira. [[Chegou|chegou]] de gravata. [[O elegante paciente|paciente]] cumprimentou a balança e lambeu a médica. [[Ela|ela]] contou três pulgas. [[Isso|isso]] explicou a coceira, mas não a gravata.',
      ],
      notes: {
        chegou:
          '**Quem chegou?** Bolota. O nome sumiu, e a frase anterior ainda o segura: é uma elipse.',
        paciente:
          '**Bolota outra vez.** A substituição evita a repetição e ainda conta duas coisas: ele veio se tratar, e veio bonito.',
        ela: '**A médica.** “Balança” também é feminina. Só que balança não conta pulgas.',
        isso: '**Haver três pulgas.** “Isso” pode retomar um fato inteiro, e não uma palavra só.',
      },
    }),
    source('Notícia escrita para este livro.'),

    heading('Quando o fio se embaraça'),
    'Em “porque ele estava com pulgas”, o “ele” puxa dois fios: o dono e o cachorro. O leitor escolhe, e pode escolher mal. Rudá refez a frase: *O cachorro estava com pulgas, e o dono o levou ao veterinário.* Seu Maurício, que não tinha nenhuma, agradeceu.',
    callout(
      'O teste do dedo',
      'Releia o seu texto e pare em cada “ele”, “ela” e “isso”. Pergunte: quem? O quê? Se duas respostas levantarem a mão, escreva o nome.',
    ),
  ],

  activities: [
    classify('t26-tres', {
      title: '🔗 Como a frase retoma?',
      instruction:
        'Em cada frase, a segunda parte fala de uma coisa que já apareceu. De que jeito? No fim, verifique.',
      zones: [
        {
          emoji: '👉',
          label: 'Pronome',
          items: ['Guto fez um bolo, e nós o comemos.', 'A lua nasceu tarde, e ninguém a viu.'],
        },
        {
          emoji: '🎭',
          label: 'Substituição',
          items: [
            'O bolo caiu. A obra-prima de Guto não resistiu.',
            'A lua nasceu tarde. A lanterna do céu estava fraca.',
          ],
        },
        {
          emoji: '💨',
          label: 'Elipse',
          items: ['Guto abriu o forno e chorou.', 'A lua olhou a feira e foi embora.'],
        },
      ],
    }),
    reflect(
      't26',
      'Por que quem escreve quase nunca percebe que o “ele” ficou confuso?',
      'Quem escreve tem o filme inteiro na cabeça: viu o dono, o cachorro e quem se coçava. O leitor tem a página, e mais nada. Por isso vale deixar o texto dormir uma noite. De manhã, a gente já esqueceu um pouco o filme.',
    ),
  ],

  questions: [
    {
      ask: 'Escreva uma frase com um “ela” que possa ser duas coisas. Depois, conserte-a.',
      hint: 'Ponha na mesma frase duas palavras femininas, como a panela e a tampa, e faça alguma coisa acontecer com “ela”. “A panela bateu na tampa, e ela rachou” já confunde quem vai comprar outra. Para consertar, repita o nome, troque a ordem ou corte a frase em duas.',
    },
    {
      ask: 'Conte o seu caminho até a escola sem escrever “eu” nenhuma vez.',
      hint: 'O verbo ajuda: em “saí cedo”, já se sabe quem saiu. É uma elipse, e o português gosta muito dela. Escreva cinco frases e leia em voz alta. Se em algum ponto aparecer outra pessoa, como a vizinha que varre a calçada, veja se ainda fica claro quem faz o quê.',
    },
    {
      ask: 'Que nomes diferentes você daria ao mesmo objeto, conforme o que quer dizer dele?',
      hint: 'Uma bicicleta pode voltar na frase seguinte como “a companheira”, “a lata-velha” ou “o presente da tia”. É sempre ela, e cada nome conta um segredo. ⚠️ Escolha um objeto seu, que não seja bicho nem comida. Dê três nomes a ele e diga o que cada um acrescenta.',
    },
    {
      ask: 'Quando repetir a mesma palavra é melhor do que trocá-la por outra?',
      hint: 'Pense numa receita em que “o creme” vira “a mistura”, depois “a massa” e por fim “o preparado”. Quantas tigelas estão na mesa? Pense também num poema ou num grito de torcida, que repetem de propósito. O que cada leitor precisa: de certeza ou de música?',
    },
    {
      ask: 'Explique a uma criança de sete anos o que “isso” pode querer dizer.',
      hint: 'Comece apontando para alguma coisa com o dedo: “Me dá isso”. Depois tire o dedo e use uma história: “O gato dormiu no bolo. Isso deixou a vovó brava”. O que deixou a avó brava, o gato, o bolo ou tudo junto? Invente um exemplo e faça a criança adivinhar.',
    },
    {
      ask: 'O que ajuda você a ler o próprio texto com os olhos de outra pessoa?',
      hint: 'Volte à caixa de reflexão deste tema. Há quem leia em voz alta, quem comece pela última frase e quem entregue a folha a um irmão e fique olhando para a cara dele. Escolha um texto curto seu, experimente dois desses jeitos e conte que confusão apareceu.',
    },
  ],

  quiz: {
    id: 't26quiz',
    label: 'Coesão e conectivos',
    key: 'BDCBAEAECD',
    questions: [
      {
        text: [
          'A gata passou a noite no telhado, agarrada a uma telha solta. A vizinha nos emprestou a escada, e estendi uma toalha no chão, para o caso de um tombo. Quando subi, a gata desceu sozinha, pelo outro lado, e dormiu na toalha até o almoço. Agora ela está no varal, ainda pingando, e só perdeu os pelos na segunda lavada.',
          source('Mensagem escrita para este livro.'),
        ],
        q: 'Na última frase, a palavra “ela” retoma',
        right: [
          'a toalha que se estendeu no chão',
          'O varal decide. Antes dele, até parecia que era a gata.',
        ],
        wrong: [
          [
            'a gata que desceu pelo outro lado',
            'Era dela que se falava, e por isso tenta. Mas ninguém pendura uma gata no varal.',
          ],
          [
            'a escada que veio da casa vizinha',
            'Ela também ajudou no resgate, e não precisou de duas lavadas.',
          ],
          [
            'a vizinha que ajudou no resgate',
            'Ela emprestou a escada, e o texto não diz que tenha ficado.',
          ],
          [
            'a telha que estava solta no alto',
            'A telha continua lá em cima, sem nada que a segure.',
          ],
        ],
      },
      {
        text: [
          'Elis e Guto, a festa é no sábado, e o ensaio, na quinta. Levem ao salão, nesse dia, as doze cadeiras da minha tia. Encostem todas na parede do fundo. O portão vai estar aberto desde cedo.',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'Que dúvida esse bilhete deixa para Elis e Guto?',
        right: [
          'em que dia as cadeiras devem chegar',
          '“Nesse dia” pode ser o sábado da festa ou a quinta do ensaio.',
        ],
        wrong: [
          [
            'em que lugar as cadeiras devem ficar',
            'No salão, encostadas na parede do fundo. O lugar está claro.',
          ],
          [
            'de quem são as cadeiras emprestadas',
            'São da tia de quem escreve, e só há uma tia no bilhete.',
          ],
          [
            'quem vai carregar as cadeiras até lá',
            '“Levem” se dirige aos dois, chamados logo no começo.',
          ],
          [
            'quantas cadeiras é preciso carregar',
            'São doze, e “todas” confirma que nenhuma fica em casa.',
          ],
        ],
      },
      {
        text: [
          'A moça da bilheteria viu o menino tropeçar na rampa, com uma mala maior do que ele. Acordou o barqueiro. Pediu à senhora da frente que segurasse a fila. Depois trancou o caixa, desceu correndo e levou a mala até o barco. O menino levou o chapéu dela.',
          source('Cena no porto de Santos, escrita para este livro.'),
        ],
        q: 'Quem levou a mala do menino até o barco?',
        right: [
          'a moça que vende os bilhetes',
          'Viu, acordou, pediu, trancou, desceu, levou: é sempre ela, por elipse.',
        ],
        wrong: [
          [
            'o homem que conduzia o barco',
            'Ele foi acordado, e a frase seguinte já volta a quem o acordou.',
          ],
          ['a senhora que esperava na fila', 'O pedido para ela foi outro: segurar a fila.'],
          [
            'o próprio menino que tropeçou',
            'O menino levou o chapéu. A mala era grande demais para ele.',
          ],
          ['o barqueiro e a senhora, juntos', '“Desceu” e “levou” falam de uma pessoa só.'],
        ],
      },
      {
        text: [
          'Keila toca no banco da praça. O violão já foi de um seresteiro, custou oito meses de economia, e há um remendo em forma de peixe na madeira. Quando a chuva chegou, ela abraçou o ganha-pão da casa e correu para a porta da padaria.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'Na última frase, a expressão que retoma o violão acrescenta',
        right: [
          'para que ele serve a Keila',
          '“Ganha-pão”: é com a música que entra dinheiro em casa. Até ali, parecia passatempo.',
        ],
        wrong: [
          ['quanto ele custou a Keila', 'Foram oito meses de economia, ditos na frase anterior.'],
          [
            'quem o tocava antes de Keila',
            'O seresteiro já tinha aparecido, no começo da história do violão.',
          ],
          [
            'em que estado ele está com Keila',
            'O remendo em forma de peixe conta isso, antes da chuva.',
          ],
          [
            'há quanto tempo ele está com Keila',
            'Em oito meses ela juntou o dinheiro. De quando o comprou, nada se sabe.',
          ],
        ],
      },
      {
        text: [
          'Ensaiei o discurso no banho, no ônibus e na fila do pão. Até o padeiro já sabia as vírgulas. Ontem, no palco, abri a boca, e saiu um soluço. O padeiro se levantou, terminou a frase por mim, agradeceu as palmas e anunciou a fornada das cinco.',
          source('Diário escrito para este livro.'),
        ],
        q: 'Em relação ao que vem antes, a última oração desse trecho apresenta',
        right: [
          'mais um fato',
          'Levantou-se, terminou, agradeceu e anunciou: o “e” soma a quarta ação do padeiro.',
        ],
        wrong: [
          [
            'um contraste',
            'É o que faz o “e” do soluço: ensaio de um lado, silêncio do outro. O último só soma.',
          ],
          ['uma explicação', 'As palmas não aconteceram por causa da fornada.'],
          [
            'uma conclusão',
            'Ela fecha o texto, mas não se tira das outras. É só o que ele fez por último.',
          ],
          ['uma condição', 'O padeiro já tinha sido aplaudido e não dependia do pão para isso.'],
        ],
      },
      {
        text: [
          'Lavaram a quadra de manhã, e à tarde fazia trinta e seis graus. Na arquibancada não cabia mais um chapéu. Gente em pé, gente na escada, gente no muro. Embora o chão estivesse limpo, vazio e fresquinho, …',
          source('Começo de uma crônica, escrito para este livro.'),
        ],
        q: 'Que continuação combina com o “embora” desse trecho?',
        right: [
          'ninguém se sentou no cimento',
          'Com um chão desses, era de esperar que se sentassem. O “embora” anuncia a surpresa.',
        ],
        wrong: [
          [
            'ninguém sentiu falta do banco',
            'Num chão tão bom, o banco não faz falta mesmo. Caberia um “como”: “Como o chão estava limpo”.',
          ],
          ['Akin se deitou perto da trave', 'É o que o chão convidava a fazer. Faltou a surpresa.'],
          [
            'Poliana foi jogar sem as meias',
            'Chão limpo e fresco combina com pé descalço. O “embora” pede o contrário.',
          ],
          [
            'o cachorro dormiu no meio da quadra',
            'Pelo, calor e cimento frio: nada mais esperado.',
          ],
        ],
      },
      {
        text: [
          'O de Elis tem três andares, mas um é de papelão. O de Poliana cheira a cupuaçu, mas só cheira. O de Jeremias chegou inteiro, mas com gosto de ônibus. O de Maurício brilha, mas são as velas. O de Akin saiu do forno torto e queimou a minha língua, mas eu repeti.',
          source('Anotações da juíza de um concurso de bolos, escritas para este livro.'),
        ],
        q: 'Pelo que vem depois de cada “mas”, que bolo a juíza deve premiar?',
        right: [
          'o que Akin tirou do forno na hora',
          'O “mas” dá mais peso ao que vem depois, e só ali veio um elogio.',
        ],
        wrong: [
          [
            'o que Elis montou em três andares',
            'O elogio vem primeiro, e o papelão fica com a última palavra.',
          ],
          [
            'o que Poliana perfumou com cupuaçu',
            'O cheiro promete. Depois do “mas”, descobre-se que não há mais nada.',
          ],
          [
            'o que Jeremias trouxe no ônibus',
            'Chegar inteiro é bom. O gosto, que vem depois, pesa mais.',
          ],
          ['o que Maurício enfeitou com velas', 'O brilho era das velas, e o “mas” as apaga.'],
        ],
      },
      {
        text: [
          'Liana, a buzina do nosso ônibus não é enfeite. Quem a ouve faz a conta sozinho e já sabe o que vem depois. Escreva uma frase assim: do primeiro fato, o leitor tira o segundo. Açucena',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'Que frase de Liana atende a esse bilhete?',
        right: [
          'O ônibus buzinou, portanto era hora de descer',
          'O “portanto” tira uma conclusão: buzina, logo descida.',
        ],
        wrong: [
          [
            'O ônibus buzinou, embora não tivesse bateria',
            'O “embora” traz um obstáculo que não impediu a buzina. Ninguém faria essa conta.',
          ],
          [
            'O ônibus buzinou, porque a edição estava pronta',
            'O “porque” olha para trás: explica a buzina, e não o que vem depois dela.',
          ],
          [
            'O ônibus buzinou, e o gato do mercado acordou',
            'O gato veio depois, mas o “e” só soma um fato ao outro.',
          ],
          [
            'O ônibus buzinou, mas ninguém quis ir embora',
            'O “mas” contraria a conta: depois da buzina, esperava-se outra coisa.',
          ],
        ],
      },
      {
        text: [
          'Maurício emprestou a bicicleta a Zélio e foi na garupa. Ela estava sem freio, e os dois sabiam. Na curva da praça, ele caiu no canteiro das margaridas. Lá a terra é fofa, e o pneu deixou um risco nelas. O outro só parou na padaria.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'Para o leitor saber tudo o que houve, é preciso trocar',
        right: [
          '“ele” pelo nome da pessoa',
          'Quem caiu, Maurício ou Zélio? “Ele” serve para os dois, e “o outro” não ajuda.',
        ],
        wrong: [
          [
            '“nelas” pelo nome das flores',
            'No canteiro só há margaridas, e elas acabaram de ser citadas.',
          ],
          [
            '“ela” pelo nome do veículo',
            'Só a bicicleta podia estar sem freio. O “ela” está claro.',
          ],
          [
            '“os dois” pelos nomes deles',
            'Até ali só há duas pessoas na história: Maurício e Zélio.',
          ],
          ['“lá” pelo nome do lugar', 'É o canteiro, da frase anterior, e a terra fofa confirma.'],
        ],
      },
      {
        text: [
          'No casamento de domingo, o bolo passou duas horas ao sol, a banda chegou cedo, e a noiva, de barco. O padre procurou os óculos, não os achou e casou o padrinho com a madrinha. Por isso, os dois voltaram à capela na segunda-feira, de mãos dadas, para perguntar se valia.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'Na última frase, a palavra “isso” retoma o fato de',
        right: [
          'o padrinho ter se casado com a madrinha',
          'É o que os dois querem saber se valeu. As mãos dadas já dão um palpite.',
        ],
        wrong: [
          [
            'o padre ter ficado sem os óculos dele',
            'Os óculos explicam o engano. O que levou os dois de volta foi o casamento.',
          ],
          [
            'o bolo ter ficado duas horas no calor',
            'Bolo derretido não leva ninguém à capela na segunda-feira.',
          ],
          [
            'a banda ter chegado antes dos noivos',
            'Ela tocou mais tempo, e não deixou nenhuma dúvida.',
          ],
          [
            'a noiva ter vindo de barco para a festa',
            'É o detalhe mais bonito da notícia, e fica no domingo.',
          ],
        ],
      },
    ],
  },
});
