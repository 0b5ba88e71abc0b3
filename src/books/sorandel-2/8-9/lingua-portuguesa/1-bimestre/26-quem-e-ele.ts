import { callout, heading, list, markedText, source, topic } from '#book/write.ts';
import { classify, reflect } from './pieces.ts';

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
    questions: [
      {
        text: [
          'A gata passou a noite no telhado, agarrada a uma telha solta. A vizinha nos emprestou a escada. Quando subi, a gata desceu sozinha, pelo outro lado. Foi dormir. Agora ela está no meio da varanda, ocupando a passagem, com os degraus cheios de pelo.',
          source('Mensagem escrita para este livro.'),
        ],
        q: 'Em “Agora ela está no meio da varanda”, a palavra “ela” retoma',
        right: [
          'a escada que veio da casa vizinha',
          'Os degraus decidem. Antes deles, até parecia que era a gata.',
        ],
        wrong: [
          [
            'a gata que desceu pelo outro lado',
            'Foi a última a aparecer, e por isso tenta. Mas gata não tem degraus.',
          ],
          [
            'a vizinha que ajudou no resgate',
            'Ela emprestou a escada, e o texto não diz que tenha ficado.',
          ],
          [
            'a telha que estava solta no alto',
            'A telha continua lá em cima. O que atrapalha a passagem tem degraus.',
          ],
          [
            'a noite que a gata passou no telhado',
            'A noite acabou antes do resgate, e não ocupa varanda nenhuma.',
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
          'Keila toca no banco da praça. O violão já foi de um seresteiro, falta-lhe uma corda, e há um remendo em forma de peixe na madeira. Quando a chuva chegou, ela abraçou os seus oito meses de mesada e correu para a porta da padaria.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'Ao retomar o violão, a expressão “os seus oito meses de mesada” acrescenta',
        right: [
          'quanto dinheiro ele custou a Keila',
          'Oito meses guardando dinheiro: a troca de nome conta o preço.',
        ],
        wrong: [
          [
            'quem tocava nele antes de Keila',
            'O seresteiro já tinha aparecido, e não foi ele quem recebeu a mesada.',
          ],
          [
            'em que estado ele chegou a Keila',
            'A corda que falta e o remendo dizem isso, na frase anterior.',
          ],
          [
            'há quanto tempo Keila toca nele',
            'São meses de economia, antes do violão. De aulas, nada se sabe.',
          ],
          ['para que Keila o leva à praça', 'Ela toca no banco: isso se lê logo no começo.'],
        ],
      },
      {
        text: [
          'Ensaiei o discurso no banho, no ônibus e na fila do pão. Até o padeiro já sabia as vírgulas. Ontem, no palco, abri a boca, e saiu um soluço. Três semanas de ensaio e eu não disse uma frase! O padeiro, na primeira fila, levantou-se e terminou por mim.',
          source('Diário escrito para este livro.'),
        ],
        q: 'Em “Três semanas de ensaio e eu não disse uma frase”, o “e” apresenta',
        right: [
          'o contrário do que se esperava antes',
          'Depois de tanto ensaio, espera-se um discurso. Esse “e” vale por um “mas”.',
        ],
        wrong: [
          [
            'mais um item para a lista de antes',
            'É o trabalho mais comum do “e”, como em “no ônibus e na fila do pão”.',
          ],
          ['a razão do que se contou antes', 'O silêncio não explica o ensaio. Ele o contraria.'],
          ['a conclusão do que se disse antes', 'Quem ensaia muito não fica mudo por causa disso.'],
          [
            'uma condição para o que veio antes',
            'O ensaio já tinha acontecido e não dependia de mais nada.',
          ],
        ],
      },
      {
        q: 'Qual continuação combina com o “embora”? “Embora fosse dia de friagem, …”',
        right: [
          'Poliana foi jogar de camiseta e sem meias',
          'O frio pedia casaco. O “embora” anuncia um fato que ele não impediu.',
        ],
        wrong: [
          [
            'Akin só tirou o casaco depois do intervalo',
            'É o que o frio faria qualquer um fazer. Caberia um “como”: “Como era dia de friagem”.',
          ],
          [
            'o vendedor de caldo voltou de panela vazia',
            'Frio e caldo combinam. O “embora” pede uma coisa que o frio não explique.',
          ],
          [
            'as mãos da goleira demoraram a esquentar',
            'É efeito do frio, e não algo que aconteceu apesar dele.',
          ],
          [
            'ninguém quis se sentar no cimento da quadra',
            'Cimento gelado espanta qualquer um. Faltou a surpresa.',
          ],
        ],
      },
      {
        text: [
          'O de Elis tem três andares, mas um é de papelão. O de Poliana cheira a cupuaçu, mas só cheira. O de Jeremias está torto e perdeu um pedaço no ônibus, mas eu repeti. O de Maurício brilha, mas são as velas. O de Akin chegou quentinho, mas cru.',
          source('Anotações da juíza de um concurso de bolos, escritas para este livro.'),
        ],
        q: 'Pelo que vem depois de cada “mas”, que bolo a juíza deve premiar?',
        right: [
          'o que Jeremias trouxe no ônibus',
          'O “mas” dá mais peso ao que vem depois, e só ali veio um elogio.',
        ],
        wrong: [
          [
            'o que Elis montou em três andares',
            'O elogio vem primeiro, e o papelão fica com a última palavra.',
          ],
          [
            'o que Poliana fez com cupuaçu',
            'O cheiro promete. Depois do “mas”, descobre-se que não há mais nada.',
          ],
          ['o que Maurício encheu de velas', 'O brilho era das velas, e o “mas” as apaga.'],
          ['o que Akin tirou do forno na hora', 'Quentinho é bom. Cru, que vem depois, pesa mais.'],
        ],
      },
      {
        q: 'Em qual destas frases há um obstáculo que não impediu o fato?',
        right: [
          'O ônibus buzinou, embora não tivesse bateria',
          'Sem bateria, não deveria buzinar, e buzinou. O “embora” faz uma concessão.',
        ],
        wrong: [
          [
            'O ônibus buzinou, portanto era hora de descer',
            'O “portanto” tira uma conclusão: buzina, logo descida.',
          ],
          [
            'O ônibus buzinou porque a edição estava pronta',
            'O “porque” dá o motivo da buzina: edição pronta.',
          ],
          [
            'O ônibus buzinou e acordou o gato do mercado',
            'O “e” soma um segundo fato ao primeiro.',
          ],
          [
            'O ônibus buzinou, mas ninguém quis ir embora',
            'O “mas” opõe a buzina à vontade de ficar. Nada atrapalhou a buzina.',
          ],
        ],
      },
      {
        text: [
          'Maurício emprestou a bicicleta a Zélio. Ela estava sem freio, e os dois sabiam. Zélio desceu a ladeira assim mesmo. Na curva, ele caiu no canteiro da praça. Lá, as margaridas crescem de um lado, e as violetas, do outro. O pneu deixou um risco nelas.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'Para o leitor saber tudo o que houve, é preciso trocar',
        right: [
          '“nelas” pelo nome das flores riscadas',
          'Margaridas, violetas ou todas? “Nelas” serve para os três casos.',
        ],
        wrong: [
          [
            '“ele” pelo nome de um dos rapazes',
            'Só Zélio descia a ladeira. O “ele” da curva está claro.',
          ],
          [
            '“ela” pelo nome do que se emprestou',
            'Só a bicicleta podia estar sem freio. O “ela” está claro.',
          ],
          [
            '“os dois” pelos nomes dos rapazes',
            'Até ali só há dois rapazes na história: Maurício e Zélio.',
          ],
          [
            '“lá” pelo nome do lugar do tombo',
            'O canteiro acabou de ser citado, e é dele que se fala.',
          ],
        ],
      },
      {
        text: [
          'No casamento de domingo, a banda chegou cedo, e a noiva, de barco. O padre esqueceu os óculos e casou o padrinho com a madrinha. O bolo passou duas horas ao sol. Por isso, cada convidado recebeu uma colher, e ninguém pediu faca.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'Em “Por isso, cada convidado recebeu uma colher”, o “isso” retoma o fato de',
        right: [
          'o bolo ter ficado muito tempo no calor',
          '“Por isso” anuncia uma consequência: bolo derretido se come de colher.',
        ],
        wrong: [
          [
            'a banda ter chegado antes dos outros',
            'Chegar cedo dá fome, mas não explica a falta das facas.',
          ],
          [
            'a noiva ter vindo para a festa de barco',
            'É o detalhe mais bonito da notícia, e não muda os talheres.',
          ],
          [
            'o padre ter lido a página sem os óculos',
            'Isso casou duas pessoas por engano. A colher tem outra causa.',
          ],
          [
            'o padrinho ter se casado com a madrinha',
            'É consequência dos óculos esquecidos, e nela ninguém precisa de colher.',
          ],
        ],
      },
    ],
  },
});
