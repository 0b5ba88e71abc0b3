import { callout, figure, heading, list, source, topic } from '#book/write.ts';
import { cloze, reflect } from './pieces.ts';

export default topic({
  id: 't6',
  title: 'A notícia que se ouve',
  skills: ['EF69LP06'],

  reading: [
    'O Ouriço tem cem folhas, e o bairro tem muito mais gente que isso. Por essa razão Açucena pediu emprestado o alto-falante do mercado. Rudá subiu no banquinho e leu a notícia como estava impressa:',
    '“O mercado, frequentado por moradores de vários bairros, que ali compram de tudo, terá amanhã, segundo informou a administração, que não explicou o motivo, fechada a porta do lado do rio.”',
    'Na fila do peixe, uma senhora se virou para a outra:',
    '— Quem fechou o rio?',

    heading('O ouvido não volta a página'),
    'Quem lê pode voltar uma linha. Quem ouve tem uma chance. Rudá desceu, riscou, subiu de novo:',
    '“Atenção, Quinze! O mercado fecha uma porta. É a porta do lado do rio. Fecha amanhã, às seis. Por quê? Ainda não sabemos. Entre pela rua da frente. Repito: amanhã, pela rua da frente!”',
    figure('06-alto-falante.svg', {
      alt: 'Um alto-falante num poste. Dele saem blocos curtos, em fila, que entram em uma orelha. Embaixo, uma fita comprida e embolada passa longe da outra orelha.',
      caption: 'Em cima, frases curtas. Embaixo, a mesma notícia em uma frase só.',
    }),

    heading('O que mudou'),
    list(
      '**Frases curtas**, na ordem direta: primeiro quem, depois o que faz.',
      '**Verbo no presente.** “Fecha” põe o ouvinte diante da porta.',
      'Logo de saída, as respostas do **lide**, o começo da notícia: o quê, quem, quando, onde, como e por quê. Se falta uma, diz-se que falta.',
      '**Repetição.** No papel, repetir cansa. No ar, quem chegou atrasado agradece. Termine com o que a pessoa precisa guardar.',
    ),
    callout(
      'Para o ouvido, arredonde',
      '“Quase mil” entra mais fácil que “novecentas e oitenta e sete”. No jornal impresso, ponha o número inteiro: ali há tempo para ele.',
    ),
  ],

  activities: [
    cloze(
      't6-ar',
      'Do papel para o ar',
      {
        text: 'Atenção, Bosque! A feira ___ de rua neste domingo.',
        answer: 'muda',
        wrong: ['teria mudado', 'será objeto de mudança'],
      },
      {
        text: 'São ___ barracas.',
        answer: 'quase cem',
        wrong: ['noventa e sete vírgula cinco', 'um número expressivo de'],
      },
      {
        text: '___ Ainda não sabemos. Vamos perguntar hoje à tarde.',
        answer: 'Por quê?',
        wrong: ['Quando?', 'Onde?'],
      },
      {
        text: 'A entrada fica ao lado da farmácia. Repito: ___!',
        answer: 'ao lado da farmácia',
        wrong: ['no local já mencionado', 'ali mesmo'],
      },
    ),
    reflect(
      't6',
      'Que notícia você ouviu antes de ler?',
      'Alguém contou na cozinha, no barco, no portão. Provavelmente a pessoa começou pelo mais importante, sem ter estudado o lide. O que ela deixou para o fim? E o que você teve de perguntar?',
    ),
  ],

  questions: [
    {
      ask: 'Transforme uma notícia impressa em quatro frases para serem ouvidas.',
      hint: 'Serve um cartaz, um bilhete da escola ou uma notícia deste livro. Leia uma vez, vire a folha e conte em voz alta: a boca já corta quase tudo. Escreva o que você disse. Depois confira se alguém entenderia quem fez o quê sem ouvir a segunda frase.',
    },
    {
      ask: 'Que pergunta do lide faz mais falta quando alguém conta um caso pela metade?',
      hint: 'Experimente com uma frase pequena: “Caíram!” Pergunte quem, o quê, onde, quando, como e por quê, uma de cada vez. Em qual delas a sua curiosidade ficou mais impaciente? Mude o caso para “Caíram do céu!” e veja se a resposta continua a mesma.',
    },
    {
      ask: 'Escreva um aviso de alto-falante para algo que se perdeu no seu bairro.',
      hint: 'Comece chamando quem deve ouvir. Diga o que se perdeu e um traço que só aquilo tem: uma sombrinha com cabo de pato, por exemplo. Termine pelo que a pessoa precisa guardar, que é aonde levar o achado. ⚠️ Invente o objeto e o dono, sem usar nome nem telefone de ninguém.',
    },
    {
      ask: 'Por que a mesma palavra repetida cansa no papel e ajuda no rádio?',
      hint: 'Pense no que fazem os olhos quando alguém se distrai lendo. E os ouvidos, o que podem fazer? Procure um lugar em que você ouve avisos, como uma feira ou um campeonato, e lembre as palavras que o locutor diz três vezes. Quem teria perdido o aviso se ele as dissesse uma vez só?',
    },
    {
      ask: 'Como dar pelo alto-falante uma notícia da qual ainda não se sabe o motivo?',
      hint: 'Há três tentações: inventar um motivo, calar a notícia ou encher o tempo com palpites. Imagine que o sino da igreja amanheceu pintado de azul. O que se sabe com certeza? O que se pode prometer para depois? Escreva três frases em que nada precise ser desmentido amanhã.',
    },
    {
      ask: 'Reconte, como se fosse para o rádio, uma notícia que chegou a você pela voz de alguém.',
      hint: 'Volte à caixa de reflexão deste tema e à notícia de que você se lembrou. Anote as perguntas que precisou fazer a quem contou. As respostas delas devem entrar logo no começo da sua versão. Leia em voz alta e marque o lugar em que o fôlego acaba: ali falta um ponto.',
    },
  ],

  quiz: {
    id: 't6quiz',
    label: 'Notícia para o ouvido',
    questions: [
      {
        text: [
          '“Atenção, Calafate! Gilson emprestou a escada a Noel no sábado. Ontem ele subiu no telhado da creche para buscar uma pipa, e ele ficou embaixo, segurando. Ele espirrou, ele soltou a escada, e ele desceu pelo abacateiro. Passa bem.”',
          source('Notícia falada, escrita para este livro.'),
        ],
        q: 'Quem ouviu essa notícia no alto-falante ficou sem entender',
        right: [
          'qual dos dois homens fez cada coisa',
          'Cada “ele” pode ser Gilson ou Noel. No ar, é melhor repetir o nome.',
        ],
        wrong: [
          [
            'em que lugar do bairro tudo se passou',
            'Foi na creche do Calafate, e isso se ouve bem.',
          ],
          ['por que alguém subiu no telhado', 'Havia uma pipa lá em cima. O motivo está claro.'],
          ['de que modo o homem desceu de lá', 'Pelo abacateiro, que é difícil de esquecer.'],
          ['em que dia aconteceu a confusão', '“Ontem” responde. O sábado é o dia do empréstimo.'],
        ],
      },
      {
        text: [
          '“Parou o jogo! Um tatu atravessou o campo do Tucumã e cavou um buraco bem na marca do pênalti. Os dois times e a juíza Ilda sentaram em volta e esperaram. O tatu não saiu. O pênalti foi cobrado três passos para o lado, para não incomodar.”',
          source('Notícia falada, escrita para este livro.'),
        ],
        q: 'Que pergunta do lide essa notícia deixou sem resposta?',
        right: [
          'quando a partida foi interrompida',
          'Pode ter sido hoje ou no mês passado. O ouvinte não tem como saber.',
        ],
        wrong: [
          [
            'quem estava presente na partida',
            'Dois times, uma juíza e um tatu: o elenco está completo.',
          ],
          ['onde fica o campo da partida', 'No Tucumã, logo na segunda frase da notícia.'],
          ['por que a partida foi interrompida', 'Havia um buraco na marca do pênalti, com dono.'],
          ['como a partida pôde continuar', 'Cobraram o pênalti três passos para o lado.'],
        ],
      },
      {
        text: [
          '**No papel:** Em 1987, dona Luzinete comprou um sino. Ele chamou fregueses, acordou vizinhos e espantou dois ladrões. Ontem, no Bosque, o sino caiu.',
          '**No ar:** Caiu o sino de dona Luzinete! Foi ontem, no Bosque. Ele estava lá desde 1987. Chamou fregueses, acordou vizinhos e espantou dois ladrões.',
          source('Notícias escritas para este livro.'),
        ],
        q: 'Para levar o texto ao microfone, quem o reescreveu',
        right: [
          'levou o fato mais novo para a primeira frase',
          'A queda era a última frase e virou a primeira. A história do sino pode esperar.',
        ],
        wrong: [
          [
            'trocou palavras raras por palavras comuns',
            'As palavras são quase as mesmas, e nenhuma era rara.',
          ],
          [
            'retirou os detalhes da história do sino',
            'Fregueses, vizinhos e ladrões continuam lá, no fim.',
          ],
          [
            'acrescentou uma opinião sobre a queda',
            'O ponto de exclamação dá vida à voz. Ninguém julga a queda.',
          ],
          [
            'arredondou a data para ajudar o ouvinte',
            'O ano de 1987 passou inteiro de uma versão à outra.',
          ],
        ],
      },
      {
        q: 'Hadassa leu as cinco frases em voz alta. Em qual delas nenhuma palavra inesperada se forma?',
        right: [
          'Cada resposta certa vale um doce',
          'As palavras se encostam sem formar outra. Pode ir para o ar.',
        ],
        wrong: [
          [
            'Se ela tinha a resposta, ganhou um doce',
            'Entre “ela” e “tinha”, o ouvido encontra uma latinha.',
          ],
          [
            'Ofereço um doce por cada resposta certa',
            '“Por cada” soa como uma porcada, um bando de porcos.',
          ],
          [
            'O doce foi direto para a boca dela',
            'O fim de “boca” se junta a “dela”, e late uma cadela.',
          ],
          [
            'Dei o doce assim que vi ela responder',
            '“Vi ela” vira uma viela, e ninguém falava de ruas.',
          ],
        ],
      },
      {
        text: [
          '“Ontem à noite, na Estação Experimental. O portão está aberto. A banda entra. O maestro levanta o braço, e a luz acaba. Silêncio. Alguém acende uma lanterna. Outro acende uma vela. A banda toca assim mesmo, e ninguém erra.”',
          source('Notícia falada, escrita para este livro.'),
        ],
        q: 'O locutor conta o que houve ontem com verbos no presente para',
        right: [
          'levar o ouvinte para dentro da cena',
          'A banda “entra” outra vez, agora na cabeça de quem escuta.',
        ],
        wrong: [
          [
            'dizer que a cena se repete sempre',
            'O presente também serve para hábitos. Aqui, “ontem à noite” fala de uma vez só.',
          ],
          [
            'avisar que a cena ainda vai ocorrer',
            'A apresentação já passou, e o locutor o diz na primeira frase.',
          ],
          [
            'mostrar que não acredita na cena',
            'Ele narra com segurança até o fim: “ninguém erra”.',
          ],
          [
            'deixar a cena mais curta do que foi',
            'O que encurta são as frases. O tempo do verbo não tira nada da história.',
          ],
        ],
      },
      {
        text: [
          '“Curso de pipa! É de graça. Começa amanhã, às nove. Fica no salão da capela do Sobral. Leve tesoura. Leve linha. Papel tem. Vareta tem. Vento, se Deus quiser, também tem. Até lá!”',
          source('Aviso de alto-falante, escrito para este livro.'),
        ],
        q: 'Quem só prestou atenção a partir de “Leve tesoura” seria ajudado por',
        right: [
          'um final que repetisse a hora e o lugar',
          'Essa pessoa sabe o que levar, e não sabe para onde. No ar, repete-se o que se deve guardar.',
        ],
        wrong: [
          [
            'um começo que chamasse os moradores',
            'Ele prenderia mais gente. Para quem já perdeu o começo, não resolve.',
          ],
          [
            'frases menores, fáceis de acompanhar',
            'Elas já são curtíssimas. Algumas têm duas palavras.',
          ],
          [
            'palavras mais simples para os materiais',
            'Tesoura, linha, papel e vareta não confundem ninguém.',
          ],
          ['números arredondados para o ouvido', 'Há um número só, “nove”, e ele já é redondo.'],
        ],
      },
      {
        text: [
          '“Boa noite! Está no ar o concurso de mágica. Peço silêncio. Peço também que ninguém pisque. O mágico mostra o chapéu vazio. Agora ele vai tirar dali, diante de todos, uma mão… de tinta azul, para pintar o coelho!”',
          source('Fala de locutor, escrita para este livro.'),
        ],
        q: 'Antes da pausa, os ouvintes riram: duas palavras juntas deram a impressão de que sairia do chapéu',
        right: [
          'uma fruta que nasce no quintal',
          '“Uma mão” soa como “um mamão”. É uma cacofonia, e a pausa piorou tudo.',
        ],
        wrong: [
          [
            'um animal que mora no galinheiro',
            'O coelho é o único bicho da cena, e ninguém o confundiu.',
          ],
          [
            'um pedaço do corpo do ajudante',
            'É o que as palavras dizem ao pé da letra. O riso veio do que elas soam.',
          ],
          [
            'uma embalagem vazia de alumínio',
            'A latinha nasce de “ela tinha”, que não aparece aqui.',
          ],
          ['uma rua estreita e sem saída', 'A viela nasce de “vi ela”, que não aparece aqui.'],
        ],
      },
      {
        text: [
          '“Atenção! A direção da associação pede colaboração na arrumação do galpão. É hoje, às sete, no Belo Jardim. Traga uma vassoura. Se tiver duas, traga também um vizinho. Haverá café e bolo.”',
          source('Aviso escrito para este livro.'),
        ],
        q: 'Que tropeço Vicentina precisa consertar nesse aviso antes de ir ao microfone?',
        right: [
          'o eco de palavras com o mesmo final',
          'Direção, associação, colaboração, arrumação: o ouvido fica com o sino e perde o aviso.',
        ],
        wrong: [
          ['a falta da hora em que tudo começa', 'É às sete. A hora está lá, em uma frase curta.'],
          [
            'a palavra que nasce entre duas outras',
            'Lido devagar, nenhum encontro forma outra palavra. O problema está nos finais.',
          ],
          ['o verbo que está no tempo errado', '“Pede” está no presente, como convém ao rádio.'],
          [
            'a piada que confunde quem escuta',
            'A vassoura a mais é engraçada e clara: venha com um vizinho.',
          ],
        ],
      },
      {
        text: [
          '“Duas mil laranjas amanheceram no calçadão da Gameleira. De onde vieram? Um senhor jura que choveu laranja. Uma menina acha que são do circo. Nem a feira nem a guarda souberam explicar, e este programa também não sabe. Quem souber, conte. Suco, já temos.”',
          source('Notícia falada, escrita para este livro.'),
        ],
        q: 'Diante da pergunta “De onde vieram?”, o programa resolveu',
        right: [
          'avisar que a resposta ainda não existe',
          'Ele diz com todas as letras que não sabe. Os palpites vêm com o nome de palpite.',
        ],
        wrong: [
          [
            'aceitar a versão de uma testemunha',
            'Há duas versões, “jura” e “acha”, e o programa não fica com nenhuma.',
          ],
          [
            'inventar uma explicação engraçada',
            'A chuva de laranjas é engraçada, e foi um senhor quem a contou.',
          ],
          [
            'deixar a resposta para o dia seguinte',
            'Nada é prometido para amanhã. Pede-se ajuda a quem ouve.',
          ],
          [
            'trocar a pergunta por outra mais fácil',
            'A pergunta continua em pé até o fim. O suco é só a despedida.',
          ],
        ],
      },
      {
        q: 'Cinco pessoas escreveram a mesma notícia para o alto-falante. Qual versão está pronta?',
        right: [
          'Caiu a placa da rua Seis. Foi hoje, às duas',
          'Frases curtas, o fato primeiro, nenhum tropeço ao ler em voz alta.',
        ],
        wrong: [
          [
            'Vi ela cair: a placa da rua Seis, hoje, às duas',
            'O fato chega logo, e junto com uma viela: “vi ela”.',
          ],
          [
            'A sinalização da região sofreu destruição às duas',
            'Três finais iguais fazem eco, e ninguém descobre qual foi a rua.',
          ],
          [
            'Hoje, às duas, na rua Seis, a do mercado, caiu',
            'O ouvinte espera a frase inteira e fica sem saber o que caiu.',
          ],
          [
            'A placa, que ficava na rua Seis, que é a do mercado, caiu',
            'O fato se esconde atrás de dois desvios. No papel passa; no ar se perde.',
          ],
        ],
      },
    ],
  },
});
