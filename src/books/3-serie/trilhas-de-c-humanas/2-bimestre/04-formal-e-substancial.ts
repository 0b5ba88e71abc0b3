/*
 * Builds one civics lesson as a single data object and exports what topic() returns for it. The
 * object runs from reading to activities, open questions, curiosities and a quiz, and the later
 * sections lean on facts set up in the reading. The imported helpers are called inside the
 * literal, so their results are ready before topic() receives the object, once, when the module
 * loads. Plain strings and helper results share the same arrays, and array order is the order of
 * the lesson. No state is kept here; what needs care is the agreement between texts, keys, indexes
 * and numbers.
 */
import {
  callout,
  choice,
  figure,
  heading,
  markedText,
  sortZones,
  source,
  table,
  topic,
} from '#book/write.ts';

/**
 * The string 't4' is the topic's id and also the first argument of markedText, sortZones and
 * choice. A renumbering has to reach all four places together, or the lesson ends up carrying two
 * different ids. The figure name starts with 04 as well, but it is a separate string and has to
 * match the name of the picture.
 */
export default topic({
  id: 't4',
  title: 'Democracia Formal x Substancial',
  skills: ['CHSOA2C1', 'CHSOA2C4'],

  reading: [
    'Quatro tachinhas seguram um aviso na porta da Câmara de Três Porteiras. Ele convida a cidade inteira. Leia-o duas vezes: a segunda, pensando em quem vai ficar em casa.',
    markedText('t4', {
      title: 'O aviso da porta',
      text: [
        '**AUDIÊNCIA PÚBLICA.** A Câmara convida [[toda a população|população]] a opinar sobre a nova estrada do Ramal do Tucum.',
        '[[Terça-feira, às dez da manhã|terça]], [[neste prédio|prédio]].',
        'O projeto está [[na página da Câmara|página]]. As dúvidas serão [[dirimidas mediante requerimento|dirimidas]].',
      ],
      notes: {
        população: 'É o que a lei manda, e foi cumprido. Ninguém está proibido de entrar.',
        terça: 'Hora de roça, de balcão e de aula. Quem você conhece que estaria livre?',
        prédio:
          'O ramal fica a 31 quilômetros daqui. O caminhão que traz passageiros desce às quintas.',
        página: 'No ramal, o celular pega em cima de um toco. Um toco, e uma pessoa por vez.',
        dirimidas:
          'Quer dizer: para perguntar, escreva um pedido antes. Quem entendeu isso de primeira talvez nem tivesse dúvidas.',
      },
    }),
    'Vieram onze pessoas, e nenhuma mora no ramal. Godofredo, que preside a sessão, ditou para a ata: “A população foi ouvida.” Não foi por mal. Ele tinha conferido a regra, e ela estava inteira.',

    heading('A regra e a vida'),
    '**Democracia formal** é o conjunto das regras: voto, prazos, partidos, direitos escritos, juízes que não obedecem ao governo. **Democracia substancial** é o que se consegue fazer com elas: quem usa o direito, quem pesa na decisão, o que muda depois. Na 2ª série, você viu uma distância parecida entre a igualdade formal e a material. Agora o que se mede é o poder de decidir.',
    'Os estudiosos brigam pelo nome. Para uns, democracia são as regras: o que fazer com elas cada governo propõe, e o eleitor julga. Para outros, regra que poucos alcançam é vitrine. E há o caso inverso: governos que ninguém elegeu também já abriram escolas e hospitais. Só que, no dia em que o hospital fecha, não há eleição em que cobrar.',

    heading('Três gavetas'),
    'Em *Cidadania e classe social* (1950), o sociólogo inglês T. H. Marshall arrumou os direitos em três grupos:',
    table(
      ['Direitos', 'Servem para', 'Por exemplo'],
      ['**Civis**', 'Ser livre', 'Opinar, ir e vir, ter a casa e as cartas respeitadas'],
      ['**Políticos**', 'Decidir com os outros', 'Votar, candidatar-se, fundar um partido'],
      ['**Sociais**', 'Viver com dignidade', 'Escola, saúde, aposentadoria'],
    ),
    'Na Inglaterra, disse ele, as gavetas se encheram nessa ordem, mais ou menos uma por século. O historiador José Murilo de Carvalho, em *Cidadania no Brasil* (2001), viu aqui a pilha virada.',
    figure('04-piramides.svg', {
      alt: 'Duas pirâmides de três andares. A da Inglaterra tem a base larga no chão: civis embaixo, políticos no meio, sociais no alto. A do Brasil está de ponta-cabeça: sociais embaixo, na ponta, políticos no meio e civis no alto.',
      caption: 'Os andares são os mesmos. O que acontece quando venta?',
    }),
    'As leis do trabalho foram reunidas em 1943, com o Congresso fechado. O voto de quase todos veio bem depois. E os direitos civis, como ser tratado do mesmo jeito em qualquer delegacia, ainda falham para muita gente.',

    heading('O outro lado da estrada'),
    'O plano de Brasília, escrito por Lúcio Costa em 1957, previa moradia decente para a população inteira. Quem ergueu a cidade foram os **candangos**, operários vindos de muitos estados. Em 1958, antes de a capital ser inaugurada, famílias que viviam em barracos junto às obras foram levadas para Taguatinga, a uns vinte quilômetros. Casa de um lado, trabalho do outro. Reclamar nas urnas também demorou: o Distrito Federal só elegeu um governador em 1990.',

    heading('Segunda tentativa'),
    'A distância entre a regra e a vida se mede em quilômetros, horas, reais, palavras difíceis e vergonha. Cada medida se encurta de um jeito. Em junho, a Câmara de Três Porteiras foi ao ramal, num sábado, e abriu um mapa no chão da escola. Vieram noventa pessoas, que discordaram de tudo. A estrada ganhou uma curva, e o campo de futebol continua plano.',
    callout(
      'Meça um direito',
      'Escolha um que seja seu: biblioteca, consulta, transporte escolar. Conte o que existe entre ele e você, em passos, minutos e papéis. Compare com a conta de um colega que mora longe.',
    ),
  ],

  activities: [
    sortZones('t4', {
      title: 'Arrume as gavetas',
      zones: [
        {
          emoji: '🕊️',
          label: 'Civis',
          items: [
            'Criticar o governo no jornal',
            'Ter um defensor no tribunal',
            'Mudar de cidade sem pedir licença',
          ],
        },
        {
          emoji: '🗳️',
          label: 'Políticos',
          items: ['Concorrer a vereadora', 'Filiar-se a um partido', 'Votar num referendo'],
        },
        {
          emoji: '🏥',
          label: 'Sociais',
          items: ['Tomar vacina no posto', 'Receber aposentadoria', 'Estudar de graça à noite'],
        },
      ],
    }),
    choice('t4', {
      title: 'O que está faltando?',
      instruction:
        'Em cada lugar inventado, a democracia está pela metade. Falta escrever a regra ou falta fazê-la chegar?',
      options: ['Falta a regra', 'Falta chegar'],
      items: [
        {
          text: 'O barco escolar é garantido por lei. O motor está no conserto desde abril.',
          answer: 1,
          why: 'No papel, o barco navega muito bem.',
        },
        {
          text: 'O general que tomou o poder inaugurou doze hospitais. Eleição, só quando ele quiser.',
          answer: 0,
          why: 'O remédio chega. O direito de trocar de governo nem foi escrito.',
        },
        {
          text: 'Todo réu tem direito a defensor público. Há um para seis municípios.',
          answer: 1,
          why: 'Enquanto ele viaja, o réu espera.',
        },
        {
          text: 'Na cooperativa, todos são bem tratados, e o presidente escolhe quem será o próximo.',
          answer: 0,
          why: 'Bom trato não substitui eleição.',
        },
        {
          text: 'Berenice, que é surda, pode assistir às sessões. Intérprete de Libras, ninguém chamou.',
          answer: 1,
          why: 'Ela entra, senta-se e vê bocas em movimento.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Reescreva o aviso da porta da Câmara para que o Ramal do Tucum compareça. Você pode mudar tudo, menos o assunto.',
      hint: 'Treine com um convite de aniversário que não funcionou: “Sábado, lá em casa.” Que horas? Que casa? Posso levar meu irmão pequeno? Cada pergunta que o convidado faria é uma linha que faltou. Faça a lista das perguntas do ramal antes de escrever.',
    },
    {
      ask: 'É melhor uma cidade com boas regras e poucos serviços, ou com bons serviços e sem eleição? Defenda uma e diga o que ela perde.',
      hint: 'Ponha o tempo na conta. Um time com ótimo técnico, que ninguém pode trocar, joga bem este ano. E quando o técnico cansar? Um time que vota em tudo talvez perca o primeiro campeonato. Imagine a sua cidade daqui a vinte anos, com um governante ruim.',
    },
    {
      ask: 'Pergunte a alguém mais velho que direito ele só descobriu que tinha depois de precisar dele. Quem contou?',
      hint: 'Um pedreiro pode ter sabido do seguro quando já estava de gesso, e por um colega de enfermaria. Repare no caminho da notícia: rádio, igreja, parente, cartaz. Por onde ela poderia ter chegado antes? Anote só o que a pessoa quiser contar.',
    },
  ],

  curiosities: [
    '“Candango” já foi uma palavra de desprezo. Hoje é apelido de quem é de Brasília e nome do troféu do festival de cinema de lá. 🏆',
    'Ceilândia, no Distrito Federal, tem o nome de uma sigla: CEI, Campanha de Erradicação de Invasões. Os moradores ficaram com a sigla e fizeram dela uma cidade enorme.',
    'Lúcio Costa ganhou o concurso de Brasília com poucas folhas e desenhos à mão. O texto começava pedindo desculpas por ser tão curto. ✏️',
  ],

  quiz: {
    id: 'qz_b2t4',
    questions: [
      {
        text: [
          'A escola noturna mandou uma carta de duas folhas, e a neta a leu duas vezes para Marciana: vaga garantida, das sete às dez, caderno incluído. São três quilômetros, que ela conhece no escuro. Comprou um lápis, do caro. Na segunda-feira, espiou pela janela da sala. O professor era o menino a quem ela tinha ensinado a amarrar o sapato. Voltou com o passo de quem esqueceu uma panela no fogo. Na terça, a mesma panela.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'Estudar é um direito de Marciana. O que ainda o mantém no papel é',
        right: [
          'a vergonha',
          'Ela chegou até a janela nas duas noites. Entrar seria virar aluna de quem foi seu menino.',
        ],
        wrong: [
          ['a distância', 'Os três quilômetros ela andou duas vezes, ida e volta.'],
          ['o horário', 'Às sete ela estava lá. A panela é desculpa.'],
          ['o preço', 'O lápis foi caro, e comprado com gosto.'],
          ['a linguagem', 'A carta era comprida. Marciana, porém, soube aonde ir e quando.'],
        ],
      },
      {
        text: [
          'Três vezes vocês votaram em mim, e eu gostei das três. O matadouro novo tem todos os carimbos. Há um posto de saúde em cada bairro. Quem mora atrás do matadouro? Eu não sabia. Fui lá depois da festa, e uma senhora me serviu café de janela fechada, em janeiro. Chamem isso de governo, até de bom governo. Aquela outra palavra, a que dá nome à praça, eu só usaria se tivesse tomado o café antes da obra.',
          source('Discurso de despedida de uma prefeita inventada. A praça é a da Democracia.'),
        ],
        q: 'Para que houvesse ali também democracia substancial, a prefeita acha que deveria ter',
        right: [
          'consultado os vizinhos da obra',
          'O café antes da obra é a conversa que não houve. As regras ela cumpriu todas.',
        ],
        wrong: [
          ['vencido eleições mais disputadas', 'Das três vitórias ela se lembra com prazer.'],
          ['respeitado as leis do município', 'Os carimbos estavam todos lá.'],
          ['espalhado serviços pelos bairros', 'Isso ela fez, e conta entre os acertos.'],
          [
            'cedido o lugar a outro partido',
            'Três mandatos dão o que pensar. O arrependimento dela, porém, é outro.',
          ],
        ],
      },
      {
        text: [
          'Começou na hora, o que já é de espantar. O salão transbordou, e falou todo mundo, até quem só tinha vindo pelo café. Isso eu também já vi em velório. Agora, o Godofredo entrou com o discurso pronto, dobrado no bolso, a favor da margem de cá. Ouviu a parteira. Desdobrou, leu para si mesmo e pediu um lápis. O posto vai para a margem de lá, eu é que vou remar, e contei isso aos netos como quem viu um boto de gravata.',
          source('Carta de Libório, escrita para este livro.'),
        ],
        q: 'Para Libório, o que fez da audiência mais do que uma formalidade foi',
        right: [
          'a mudança de um voto',
          'Depois da parteira, Godofredo refez a lápis o que trazia pronto. A conversa pesou na decisão.',
        ],
        wrong: [
          ['a presença do público', 'Salão cheio ele já viu em velório.'],
          ['a liberdade de falar', 'Falou todo mundo, e isso, sozinho, ainda não o impressionou.'],
          ['a escolha de um lugar próximo', 'O posto ficou longe dele. Quem vai remar é Libório.'],
          ['a pontualidade da sessão', 'Ele se admirou um pouco, na primeira linha.'],
        ],
      },
      {
        text: [
          'Em Barra Morna vota-se a cada quatro anos, atrás de uma cortina de veludo. A oposição é barulhenta e almoça bem. Há dois jornais: um detesta o governador, e o outro detesta o primeiro. Para quem tiver um processo, o tribunal funciona no quintal do palácio, numa casinha simpática, e o jantar é servido lá em cima, para todos. A sentença costuma descer com a sobremesa.',
          source('Guia de viagem de um lugar inventado.'),
        ],
        q: 'Que peça da democracia formal falta em Barra Morna?',
        right: [
          'A independência dos juízes',
          'Eles jantam com o governador, e a sentença vem da mesa dele.',
        ],
        wrong: [
          ['A regularidade das eleições', 'De quatro em quatro anos, há uma.'],
          ['A liberdade da imprensa', 'Um dos jornais detesta o governador e continua aberto.'],
          ['A existência da oposição', 'Ela faz barulho. O almoço farto não a calou.'],
          ['O sigilo do voto', 'O veludo da cortina é luxo, e cortina é o que se pede.'],
        ],
      },
      {
        text: [
          'Mãe, acabou a obra. Assentei mármore que dava para calçar o nosso sertão, e de noite ainda sonho com o seu feijão. Na semana que vem nos levam para longe daqui, de caminhão. Mas deixe eu contar de ontem. Acenderam tudo de uma vez. Eu estava no meio do capim, porque para mim aquilo é capim, eu mesmo cortei, e um carro buzinou para que eu saísse da avenida. Fiquei olhando para os meus pés.',
          source('Carta de um candango, inventada para este livro. Cenário: Brasília, 1960.'),
        ],
        q: 'Ao contar a noite em que a cidade se acendeu, o candango expressa',
        right: ['espanto', 'Onde ele cortava capim passa um carro. Nem os próprios pés acreditam.'],
        wrong: [
          ['orgulho', 'Ele se gaba do mármore, e isso vem antes da noite que quer contar.'],
          ['saudade', 'O feijão da mãe aparece nos sonhos. Na avenida, ele está bem acordado.'],
          ['revolta', 'A mudança forçada daria motivo. Ele só a menciona.'],
          ['alívio', 'A obra acabou, mas não é o descanso que o deixa parado.'],
        ],
      },
      {
        text: [
          'O senhor presidente agradeceu aos quarenta moradores do ramal os valiosos conselhos. O engenheiro mostrou a estrada, cujas estacas brancas já se viam da janela. Distribuíram-se lápis de cor, e cada família pintou a própria casa no mapa. Dona Ondina refez uma soma do folheto e achou dois reais de diferença, o que foi aplaudido. O bolo, trazido pelos moradores, estava ótimo.',
          source('Ata escrita para este livro.'),
        ],
        q: 'Na escolha do traçado da estrada, os moradores do ramal foram',
        right: [
          'ouvintes',
          'As estacas já estavam no chão. O que se mostrou a eles foi uma decisão tomada.',
        ],
        wrong: [
          ['conselheiros', 'A ata agradece conselhos que não tinham mais onde caber.'],
          ['autores', 'Eles pintaram casas no mapa. A estrada já vinha desenhada.'],
          ['fiscais', 'Dona Ondina conferiu uma soma, e não o caminho da estrada.'],
          ['financiadores', 'Do bolso deles saiu o bolo, e não a estrada.'],
        ],
      },
      {
        text: [
          table(
            ['Audiência', 'O que mudou', 'Pessoas'],
            ['Março', 'Nada', '11'],
            ['Abril', 'Passou para a noite', '19'],
            ['Maio', 'Foi para a escola do ramal', '30'],
            ['Junho', 'Ganhou um ônibus de graça', '34'],
            ['Julho', 'O aviso perdeu as palavras difíceis', '61'],
            ['Agosto', 'Alguém cuidou das crianças', '70'],
          ),
          source(
            'Números inventados, de outra cidade. Cada mudança foi mantida nos meses seguintes.',
          ),
        ],
        q: 'A mudança que mais trouxe gente nova à audiência foi a',
        right: ['da linguagem', 'Vinte e sete pessoas a mais, só porque entenderam o convite.'],
        wrong: [
          ['do horário', 'Trouxe oito pessoas.'],
          ['do lugar', 'Trouxe onze, a segunda maior diferença.'],
          ['do transporte', 'Parecia a mais útil, e trouxe quatro.'],
          [
            'do cuidado com as crianças',
            'Agosto teve o maior público, mas com apenas nove pessoas a mais que julho.',
          ],
        ],
      },
      {
        text: [
          'Senhor presidente, li o projeto da estrada num exemplar emprestado, com café na página da ponte. Na última ata saí como “Andorinha”, e já atendo. Escrevo para convidá-lo: na terça, às dez, o ramal inteiro joga a final contra a vila. Vai até quem está de mal. O senhor verá no barranco todas as pessoas que gostaria de ver, nessa mesma hora, no seu salão. Leve um apito e a folhinha do mês.',
          source('Bilhete da professora Ondina, escrito para este livro.'),
        ],
        q: 'Com esse bilhete, a professora espera conseguir',
        right: [
          'uma nova data para a audiência',
          'Jogo e audiência caíram na mesma hora. A folhinha é para escolher outro dia.',
        ],
        wrong: [
          ['uma cópia limpa do projeto', 'O exemplar manchado serviu: ela leu até o fim.'],
          ['uma correção no texto da ata', 'Do nome errado ela já fez graça.'],
          [
            'uma visita do presidente ao ramal',
            'O convite existe, e serve para que ele veja o salão vazio que o espera.',
          ],
          [
            'um juiz para a final do campeonato',
            'O apito é brincadeira. Repare no que vem com ele.',
          ],
        ],
      },
      {
        q: 'Segundo José Murilo de Carvalho, em que ordem os direitos avançaram no Brasil?',
        right: [
          'Sociais, políticos, civis',
          'É a pirâmide de ponta-cabeça: as leis do trabalho vieram antes do voto de quase todos.',
        ],
        wrong: [
          ['Civis, políticos, sociais', 'Essa é a ordem que Marshall viu na Inglaterra.'],
          ['Políticos, civis, sociais', 'Os civis, para ele, são os mais atrasados aqui.'],
          ['Sociais, civis, políticos', 'O começo está certo. Os dois últimos trocaram de lugar.'],
          ['Políticos, sociais, civis', 'O fim está certo. Os dois primeiros trocaram de lugar.'],
        ],
      },
      {
        q: 'Na divisão de Marshall, qual destas queixas trata de um direito civil?',
        right: ['“Abriram as minhas cartas.”', 'A vida privada é parte da liberdade de cada um.'],
        wrong: [
          ['“Cortaram a minha aposentadoria.”', 'A aposentadoria está na gaveta dos sociais.'],
          ['“Recusaram a minha candidatura.”', 'Concorrer a um cargo é direito político.'],
          ['“Negaram a minha matrícula.”', 'A escola é um direito social.'],
          ['“Anularam o meu voto.”', 'O voto é o mais conhecido dos direitos políticos.'],
        ],
      },
    ],
  },
});
