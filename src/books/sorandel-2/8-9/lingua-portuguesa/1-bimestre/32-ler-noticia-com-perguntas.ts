/*
 * Creates a lesson on questioning a news story: what the headline promised, which verb introduces
 * a quote, and who was left unheard. An annotated clipping supplies the case, the reading takes it
 * apart and shows the rewritten story, and the cloze and self-assessment turn the same questions
 * into practice. The quiz then extends them to online pages, with links, comments and updates.
 * Later parts refer back to earlier ones by content, so the clipping's details work as shared
 * facts for the reading. Everything is literal data passed to builders and exported as a single
 * topic.
 */
import { callout, heading, source, table, topic } from '#book/write.ts';
import { clipping, cloze, evaluate, photo } from './pieces.ts';

/**
 * The clipping's `notes` are the four pencilled questions the reading announces, so their number
 * and that sentence must agree. In `cloze`, `answer` is a string for one `___` and an array for
 * several, in gap order: "perguntou" fills the first and "respondeu" the second. Wrong verbs must
 * stay loaded ones, since the task is to find the neutral verb. The quiz `key` has ten letters, A
 * to E, for ten questions with one right and four wrong options, so reordering questions means
 * reordering letters. Quiz explanations cite exact details, such as 52 heads or 15h, and go stale
 * if the passage changes.
 */
export default topic({
  id: 't32',
  title: 'Ler notícia com perguntas',
  skills: ['EF69LP03'],

  reading: [
    'A página estava pronta. Hadassa a devolveu com quatro perguntas a lápis. Toque nelas:',
    clipping('t32-poco', {
      title: 'A página que voltou',
      paper: 'O Ouriço',
      kicker: 'Belo Jardim',
      headline: 'Poço responde a perguntas',
      deck: 'Moradores fazem fila para ouvir o fundo',
      byline: 'Por Rudá',
      pictures: [
        photo('32-poco.svg', {
          alt: 'Um poço largo, de tijolos, com a beira alta. Do outro lado, uma menina grita para dentro dele, com as mãos em volta da boca. À direita, um homem espera a vez com uma xícara na mão.',
          caption: 'Filó, 12 anos, consulta o poço no sábado.',
          credit: 'Foto: Zeca',
        }),
      ],
      text: [
        'Um poço do Belo Jardim está respondendo a quem grita lá dentro. “Ele nunca errou”, revelou Marcelo, o dono, que vende café para a fila.',
        'Isaque perguntou se ia chover. O poço disse: “…ver!” Filó quis saber se existia vida na lua e ouviu: “…ua!” Os dois saíram satisfeitos e com café.',
      ],
      notes: {
        headline:
          'A **manchete** fez uma promessa: o poço responde. Guarde-a e vá cobrar no fim do texto.',
        deck: 'A **linha fina** completa a manchete. “Moradores” são quantos? Dois ou duzentos?',
        lead: '“Revelou”? Esse verbo faz a frase parecer um segredo verdadeiro. E quem fala ganha o quê com a fila?',
        text: 'Leia as respostas em voz alta, com as perguntas. O texto cumpre a promessa?',
      },
    }),
    source('Notícia escrita para este livro.'),
    'Nada ali é mentira. Houve fila, grito e “…ver!”. Mas o texto entrega um eco, e a manchete vendia um adivinho.',

    heading('O verbo que dá um empurrão'),
    'O verbo que apresenta a fala de alguém é um **verbo de elocução**. Alguns só contam. Outros empurram o leitor:',
    table(
      ['“Ele nunca errou”,…', 'O leitor pensa'],
      ['disse o dono', 'é o que ele diz'],
      ['revelou o dono', 'então é verdade'],
      ['admitiu o dono', 'ele escondia isso'],
      ['alegou o dono', 'será mesmo?'],
    ),

    heading('Quem não foi ouvido?'),
    'Rudá tinha três **fontes ouvidas**, todas contentes. Faltava ao menos uma **fonte não ouvida**: alguém que pensasse outra coisa ou entendesse de som. Ele voltou. Norberta, a vizinha, não dorme desde que a fila começou. Raoni, professor de Ciências, gritou “batata” e explicou: a voz bate no fundo e volta.',
    'Na sexta-feira, a manchete dizia: “Eco de poço faz fila e tira o sono”. O eco e a insônia abriam o texto, e o preço do café o fechava. Era a **pirâmide invertida**, que você já conhece: o principal em cima, o dispensável na ponta. Marcelo vendeu café do mesmo jeito.',
    callout(
      'Três perguntas de bolso',
      'O que a manchete prometeu? Quem falou? Quem ficou calado? Faça-as à próxima notícia que ouvir no rádio ou encontrar embrulhando um peixe.',
    ),
  ],

  activities: [
    cloze(
      't32-verbos',
      '🗯️ O verbo que não empurra',
      {
        text: '“Cheguei às sete”, ___ o porteiro.',
        answer: 'disse',
        wrong: ['admitiu', 'revelou'],
      },
      {
        text: '“O bolo é de milho”, ___ a cozinheira.',
        answer: 'informou',
        wrong: ['confessou', 'alegou'],
      },
      {
        text: '“Somos onze no time”, ___ a capitã.',
        answer: 'contou',
        wrong: ['garantiu', 'admitiu'],
      },
      {
        text: '“Quem vem amanhã?”, ___ o maestro. “Eu”, ___ a flautista.',
        answer: ['perguntou', 'respondeu'],
        wrong: ['exigiu', 'confessou'],
      },
    ),
    evaluate(
      't32',
      'Digo o que a manchete prometeu antes de ler o texto.',
      'Comparo a promessa com o que a notícia conta.',
      'Reparo no verbo que apresenta cada fala.',
      'Faço a lista de quem foi ouvido.',
      'Penso em alguém que deveria ter falado e não falou.',
    ),
  ],

  questions: [
    {
      ask: 'Escreva duas manchetes para um fato da sua escola: uma que promete demais e uma que cumpre.',
      hint: 'Uma torneira pingou durante a noite. “Enchente invade corredor” promete demais. “Torneira aberta molha o corredor” entrega o que diz. Parta de um fato pequeno e aumente uma palavra só. Depois desfaça o aumento e veja se a manchete continua dando vontade de ler.',
    },
    {
      ask: 'Troque o verbo de uma fala três vezes e diga o que o leitor imagina em cada uma.',
      hint: 'Com “Gosto de chuva”, o leitor de “disse a avó” vê uma avó. O de “confessou a avó” imagina que alguém proibiu. O de “insistiu a avó” já ouve uma discussão. Escolha uma fala curta e sem mistério. Quanto mais simples ela for, mais se nota o trabalho do verbo.',
    },
    {
      ask: 'Por que uma notícia pode enganar o leitor sem trazer nenhuma informação falsa?',
      hint: 'Alguém conta que o seu time fez três gols. É verdade. Só não disse que levou cinco. Pense no que a escolha do título, do verbo e das pessoas ouvidas pode fazer com fatos certos. ⚠️ Use um exemplo seu, sem poço nem futebol, e mostre o pedaço que ficou de fora.',
    },
    {
      ask: 'A praça vai ganhar uma fonte luminosa. Que cinco pessoas você ouviria sobre isso?',
      hint: 'Quem só ouve quem inaugura escreve um convite. Para um cinema novo, daria para procurar o porteiro, a vizinha de parede, o dono do cinema antigo e alguém que use cadeira de rodas. Imagine a praça às seis da manhã, ao meio-dia e à meia-noite. Quem está lá em cada hora?',
    },
    {
      ask: 'O que você responderia a quem diz que manchete exagerada não faz mal a ninguém?',
      hint: 'Muita gente lê o título, vira a página e leva o título para o almoço. Imagine uma manchete exagerada sobre a padaria de alguém. Quem lê só o título muda o quê no dia seguinte? Comece a resposta por um ponto em que a pessoa tem razão, e siga a partir daí.',
    },
    {
      ask: 'Que pergunta você costuma esquecer de fazer a uma notícia, e como se lembraria dela?',
      hint: 'Volte à caixa de autoavaliação deste tema e procure a linha que ficou sem marca. Transforme-a em uma pergunta de até cinco palavras, dessas que cabem na capa do caderno. Depois experimente: conte a alguém uma novidade de hoje e faça a si mesmo essa pergunta.',
    },
  ],

  quiz: {
    id: 't32quiz',
    label: 'Notícia lida com perguntas, no papel e na tela',
    key: 'BDCBEACEDA',
    questions: [
      {
        text: [
          'O carteiro emprestou a corneta, que ele toca de madrugada. A costureira cantou na janela, e o time da rua largou a bola para ouvir. Os livros eram da biblioteca do Bosque, que fechou mais cedo para participar. Ontem, um sorveteiro pôs trezentas pessoas para ler em voz alta, todas juntas, no meio do asfalto. O sorvete derreteu.',
          source('Notícia fora de ordem, escrita para este livro.'),
        ],
        q: 'Na ordem da pirâmide invertida, essa notícia começaria contando que',
        right: [
          'o sorveteiro reuniu os leitores na rua',
          'Corneta, canto e livros existem por causa dessa leitura. É o fato central, e o lide o entrega primeiro.',
        ],
        wrong: [
          [
            'a biblioteca encerrou o dia mais cedo',
            'Ela fechou para participar. Participar de quê? Isso vem antes.',
          ],
          [
            'o time da rua treinou sem nenhuma bola',
            'O time largou a bola para ouvir o canto. É um detalhe do que acontecia na rua.',
          ],
          [
            'a costureira cantou na janela de casa',
            'Daria uma bela última frase, dessas que se cortam quando falta espaço.',
          ],
          [
            'o carteiro tocou corneta de madrugada',
            'É um costume dele, e explica de onde veio a corneta.',
          ],
        ],
      },
      {
        text: [
          'O coreto novo do Embaré estreou no sábado. “O som chega à rua toda”, disse Raoni, que toca trompete. A arquiteta explicou que o telhado espalha a música. “Moro em frente e já durmo com valsa”, contou Norberta, que dançou de chinelo. Para abrir espaço ao baile, as barracas de pastel foram para trás do muro, onde não há luz.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'Para saber de um possível incômodo, que fonte o repórter ainda deveria procurar?',
        right: [
          'alguém que venda comida na praça',
          'Atrás do muro e sem luz, quem acha o pastel? As barracas têm o que dizer, e não foram ouvidas.',
        ],
        wrong: [
          [
            'alguém que more em frente à praça',
            'Seria uma boa ideia, e já foi feita: Norberta mora ali e dorme com valsa.',
          ],
          [
            'alguém que toque música na praça',
            'Raoni já falou, e está contente com o alcance do trompete.',
          ],
          [
            'alguém que tenha planejado a obra',
            'A arquiteta foi ouvida, e está orgulhosa do telhado.',
          ],
          [
            'alguém que tenha dançado na estreia',
            'Norberta dançou e contou. De chinelo, não se queixou de nada.',
          ],
        ],
      },
      {
        text: [
          '**Terça:** “Só andei pelo museu”, disse Cauê, 12 anos, ao sair. A visita durou três horas, e a cama do rei é do século XIX.',
          '**Quarta:** “Só andei pelo museu”, desconversou Cauê, 12 anos, ao sair. A visita durou três horas, e a cama do rei é do século XIX.',
          source('Duas versões de uma notícia, escritas para este livro.'),
        ],
        q: 'Na versão de quarta-feira, o leitor passa a imaginar que Cauê',
        right: [
          'sabia mais do que contou ao jornal',
          'Desconversar é fugir do assunto. Com um verbo, o passeio ganhou um segredo, e a cama também.',
        ],
        wrong: [
          [
            'reconheceu uma falta que cometeu',
            'Para isso serviria “admitiu”. Quem desconversa não reconhece nada.',
          ],
          [
            'tinha orgulho do que fez no museu',
            'Seria o caso de “gabou-se”. O verbo de quarta-feira vai para o outro lado.',
          ],
          [
            'duvidava do que tinha acontecido',
            'Quem duvida é o leitor. Cauê parece saber muito bem onde andou.',
          ],
          [
            'repetia uma frase que ouviu de outro',
            'As aspas são as mesmas nos dois dias, e a frase é dele.',
          ],
        ],
      },
      {
        text: [
          '*Atualizada às 16h.* Helga venceu o concurso de assobio com uma valsa. Diogo ficou em segundo, com um samba. Desde as três, a redação discute se foi justo e não se entende. Por isso há, a partir de agora, um espaço embaixo desta notícia. Diga o que achou, com educação e, se possível, sem assobiar. O regulamento continua no link de sempre.',
          source('Nota no fim de uma notícia on-line, escrita para este livro.'),
        ],
        q: 'Com essa nota, o jornal avisa principalmente que',
        right: [
          'passou a receber a opinião dos leitores',
          'O espaço novo é o dos comentários. Ali, quem fala é o leitor.',
        ],
        wrong: [
          [
            'consertou um erro que tinha publicado',
            'Discute-se se o resultado foi justo. Ninguém diz que ele saiu errado.',
          ],
          [
            'incluiu um fato que aconteceu depois',
            'A palavra “atualizada” faz pensar nisso. Mas o concurso já tinha acabado.',
          ],
          [
            'indicou outra página sobre o concurso',
            'O link do regulamento é “o de sempre”. Não é ele a novidade.',
          ],
          [
            'retirou um trecho que tinha publicado',
            'A nota abre um espaço na página e não tira nada dela.',
          ],
        ],
      },
      {
        text: [
          'Viviane, cabeleireira há quarenta anos, pôs a cadeira na calçada do Macuco. Das oito às seis, passaram por ali 52 cabeças, entre elas a do seu primeiro freguês, hoje careca. Quem não tinha o que aparar ganhou um café. À noite, ela deu a tesoura à sobrinha, vendeu a cadeira e comprou um chapéu de praia.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'Que manchete promete exatamente o que essa notícia cumpre?',
        right: [
          'Cabeleireira se despede após quarenta anos',
          'Sem tesoura, sem cadeira e de chapéu novo: o texto não usa a palavra, mas conta um adeus.',
        ],
        wrong: [
          [
            'Cabeleireira passa o dia cortando franjas',
            'Ela cortou o dia inteiro. Que eram franjas, o texto não diz.',
          ],
          [
            'Cabeleireira corta de graça na calçada',
            'De graça foi o café. Do preço do corte ninguém fala.',
          ],
          [
            'Cabeleireira perde fregueses em um dia',
            'Vieram 52. O careca perdeu cabelo, e ela não perdeu o freguês.',
          ],
          [
            'Cabeleireira abre um café na calçada',
            'O café era um agrado a quem não tinha o que aparar.',
          ],
        ],
      },
      {
        text: [
          'O [escorregador mais alto] do parque engole chinelos. O vigia os guarda em um tambor e mostra [os achados do mês passado]. Viviane, que perdeu os seus, fundou o [clube dos pés descalços]. A direção promete [uma rede nova até julho]. No domingo, 212 pessoas disputaram [uma corrida de meias].',
          source('Notícia on-line escrita para este livro. Os colchetes mostram os links.'),
        ],
        q: 'Um leitor duvida do número publicado. Qual link ele deve abrir primeiro?',
        right: [
          'o link “uma corrida de meias”',
          'O número é o de pessoas que correram. Se há uma lista delas, é ali que deve estar.',
        ],
        wrong: [
          [
            'o link “escorregador mais alto”',
            'Ali talvez haja a altura em metros. O número de que se duvida é outro.',
          ],
          [
            'o link “os achados do mês passado”',
            'Ali se contariam chinelos, e a notícia não diz quantos são.',
          ],
          [
            'o link “clube dos pés descalços”',
            'As sócias podem ter corrido. A conta de todos não é delas.',
          ],
          ['o link “uma rede nova até julho”', 'É a promessa da direção, e fala do futuro.'],
        ],
      },
      {
        text: [
          '**Manchete:** Norberta tira o carro e ensina a sambar',
          '**Linha fina:** Aula na garagem começou com onze alunos, cresceu e foi parar na praça',
          '**Texto:** No sábado, Norberta, 68 anos, riscou os passos no chão com giz. Na segunda, os onze trouxeram os primos. Na terça, ninguém mais cabia, e a turma se mudou para baixo das árvores.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'Para quem leu a manchete, a linha fina serve de',
        right: [
          'resumo, porque conta a história até o fim',
          'Da garagem à praça, está tudo ali. O texto acrescenta o giz, os primos e os dias.',
        ],
        wrong: [
          [
            'freio, porque diminui o que se prometeu',
            'A manchete prometeu uma aula em casa, e a linha fina a fez crescer.',
          ],
          [
            'eco, porque repete o que já se sabia',
            'Nem os onze alunos nem a praça estavam na manchete.',
          ],
          [
            'prova, porque mostra quem confirmou o fato',
            'Nenhuma fonte fala na linha fina. Ela conta, e não comprova.',
          ],
          [
            'convite, porque chama o leitor para a aula',
            'Dá vontade de ir, mas faltam o dia, a hora e o endereço.',
          ],
        ],
      },
      {
        text: [
          '**Notícia:** O trenzinho da orla parou ontem por dez minutos. Segundo o maquinista, um galho caiu nos trilhos.',
          '**Comentário de Aruna:** Adorei a notícia! Eu vinha no último vagão, com um bolo no colo. Foi mesmo um galho, e foram mesmo dez minutos. O bolo parou um pouco depois de nós, no chapéu do maquinista.',
          source('Página on-line escrita para este livro.'),
        ],
        q: 'Além do elogio, o comentário oferece ao jornal',
        right: [
          'uma testemunha que ele não tinha ouvido',
          'Aruna estava no trenzinho. O jornal só tinha a palavra do maquinista.',
        ],
        wrong: [
          [
            'uma dúvida que ele ainda deve investigar',
            'Ela não pergunta nada. Até o destino do bolo está explicado.',
          ],
          [
            'uma correção do que ele tinha publicado',
            'Ela confirma o galho e os dez minutos, com dois “mesmo”.',
          ],
          [
            'uma crítica ao modo como ele contou o fato',
            'O bolo ficou fora da notícia, mas ela adorou o texto assim.',
          ],
          [
            'uma opinião sobre quem causou o problema',
            'Aruna não põe a culpa em ninguém, nem no galho.',
          ],
        ],
      },
      {
        text: [
          '**9h:** Os sessenta patos de madeira de uma loja do Embaré amanheceram de costas para a rua. Caminhões fazem a prateleira tremer, e cada pato gira um pouco por noite. Helga, a dona, chegou às oito.',
          '**12h:** Os sessenta patos de madeira de uma loja do Embaré amanheceram de costas para a rua. Caminhões fazem a prateleira tremer, e cada pato gira um pouco por noite. Helga, a dona, chegou às oito e pediu desculpas a todos.',
          source('Duas versões de uma notícia on-line, escritas para este livro.'),
        ],
        q: 'O que a atualização do meio-dia acrescentou?',
        right: [
          'a reação de quem encontrou a cena',
          'Às nove, Helga só tinha chegado. Ao meio-dia, sabe-se o que ela fez diante dos patos.',
        ],
        wrong: [
          ['a localização da loja em que tudo se deu', 'O Embaré já estava na versão das nove.'],
          [
            'a explicação do que se tinha visto',
            'Os caminhões e a prateleira que treme aparecem nas duas versões.',
          ],
          [
            'a quantidade de peças que se moveram',
            'Os patos são sessenta às nove e continuam sessenta ao meio-dia.',
          ],
          [
            'a hora em que a dona descobriu tudo',
            'Helga chegou às oito nas duas versões da notícia.',
          ],
        ],
      },
      {
        text: [
          '**Manchete:** Achado o dono da mala que toca valsa',
          '**Linha fina:** Rodoviária procura quem a esqueceu',
          '**Legenda da foto:** Raoni, maestro aposentado, abraça a mala',
          '**Texto:** Raoni apareceu às 15h, ouviu três notas e chorou. Dentro havia uma caixinha de música, presa pela corda.',
          '**Link:** Ouça a valsa de que a rodoviária já tem saudade',
          source('Página atualizada às 15h40, escrita para este livro.'),
        ],
        q: 'Ao atualizar a página, o jornal se esqueceu de mudar',
        right: [
          'a linha fina, que vem sob a manchete',
          'O dono já abraçou a mala, e ali ainda o procuram. Ficou na versão antiga.',
        ],
        wrong: [
          [
            'a manchete, que vem no alto da página',
            'Ela promete um dono, e o texto o entrega, com lágrimas.',
          ],
          [
            'a legenda, que vem embaixo da foto',
            'Raoni está com a mala, como o texto conta. A legenda é nova.',
          ],
          [
            'o texto, que vem no meio da página',
            'Ele diz quem veio, a que horas e o que havia na mala.',
          ],
          [
            'o link, que vem no fim da página',
            'A saudade mostra que a mala já foi embora. Ele está em dia.',
          ],
        ],
      },
    ],
  },
});
