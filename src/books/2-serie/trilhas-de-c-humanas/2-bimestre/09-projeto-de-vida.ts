/*
 * Assembles one chapter of a Portuguese-language schoolbook, on planning a life, as a single value
 * exported by default. The helpers run while the module loads: their results sit inside the arrays
 * of one object literal, in the order the chapter lists them, and that object goes to `topic`.
 * Nothing is computed or kept here afterwards, so changing the chapter means changing its
 * literals. The parts lean on one another through their content: activities, questions and quiz
 * reuse the people, terms and definitions set up in the reading, so a fact altered there has to be
 * followed through the later sections.
 */
import { callout, heading, order, sheet, source, table, topic, verse } from '#book/write.ts';
import { guided, vote } from './pieces.ts';

/**
 * The id `t9` recurs in `order` and `sheet`, and inside `t9v` and `qt9`, so renaming it touches
 * all five places. `items` stands in true chronological order, the reverse of the reading. Each
 * `{name}` in the sheet's `text` must match a key of `fields`, as `{rumo}` does. The quiz `key`
 * has ten letters for ten questions, each with one right and four wrong answers, hence A to E;
 * adding a question needs another letter. Explanations quote their passages, so edit both
 * together: R$ 90 minus 80 gives the ten reais left. The night course works out at 1200 / (3 × 5)
 * = 80 weeks, or 100 with four nights.
 */
export default topic({
  id: 't9',
  title: 'Projeto de vida',
  skills: ['CHSOA2C2'],

  reading: [
    'Comece pelo fim. Aos 58 anos, Teobaldo é técnico de enfermagem no turno da noite, em Plácido de Castro. Acerta a veia de primeira e canta baixinho enquanto a procura.',
    'Antes disso, consertava rádios. Tinha mão leve para fio fino. Parou no ano em que ficou mais barato comprar um rádio novo.',
    'Antes dos rádios, foi padeiro. Acostumou-se a estar acordado às três da manhã. Um dia o dono vendeu o ponto.',
    'Antes do pão, aos quinze anos, descarregava barcos no rio Abunã e queria ser cantor.',
    'Lida assim, a vida dele parece um plano perfeito: a mão veio dos rádios, a noite veio do pão. Teobaldo acha graça. “Plano nenhum. Eu ia para onde dava.” De trás para a frente, tudo se encaixa. Na direção em que se vive, havia nevoeiro. Um **projeto de vida** serve para andar nele.',

    heading('Nove fomes'),
    'O economista chileno Manfred Max-Neef (1932–2019) dizia que as **necessidades** humanas são poucas e iguais em toda parte. Contou nove: subsistência, proteção, afeto, entendimento, participação, ócio, criação, identidade e liberdade. O que muda é o modo de atendê-las, que ele chamou de **satisfator**.',
    'Um palco atenderia à criação. Cantar para quem tem medo de agulha também atende. A diferença importa no dia em que uma porta se fecha: perdeu-se um satisfator, e a necessidade continua livre para procurar outro.',

    heading('Quatro peças'),
    table(
      ['Peça', 'Pergunta', 'Teobaldo, aos 44 anos'],
      ['**Propósito**', 'Para que faço isto?', 'Ser útil na hora em que todos dormem'],
      ['**Meta**', 'O que faço, e até quando?', 'Entregar os papéis da matrícula até sexta'],
      ['**Condição**', 'De que mais isso depende?', 'Haver um curso à noite'],
      ['**Rede de apoio**', 'Quem anda comigo?', 'A prima, que ficou com a oficina'],
    ),
    'Uma boa meta é pequena, tem data e cabe na mão de quem a escreve. “Ser enfermeiro” é um rumo. “Entregar os papéis até sexta” é uma meta.',
    'Agora olhe para a terceira linha. Nela moram o dinheiro, a saúde, a estrada, a sorte. Há quem se esforce tanto quanto Teobaldo e não encontre curso nenhum. Quando um plano falha, pode ter faltado uma condição, e não coragem. Algumas condições se conquistam em grupo: o curso noturno desta história começou com um abaixo-assinado.',

    heading('Lápis, e não caneta'),
    'Projeto se apaga e se refaz. Você muda, os ofícios também mudam, e gostar de outra coisa não é trair ninguém. Se “o que você vai ser?” for uma pergunta grande demais, troque-a: o que quer experimentar até o fim do semestre?',
    callout(
      'Quando o futuro pesa',
      'Às vezes o peito aperta, o sono some, e nada tem graça. Isso não é preguiça, nem falta de planejamento. Procure um adulto em quem você confia ou o posto de saúde. O **CVV**, no número **188**, atende de graça, dia e noite, e você não precisa dizer quem é.',
    ),
    'Na semana passada, às três da manhã, uma paciente pediu a Teobaldo que cantasse mais alto. A enfermaria inteira estava ouvindo, disse ela, e ninguém queria perder o refrão.',
    'Ele mudou de ofício três vezes e sempre achou onde pôr os pés. Quantos brasileiros podem fazer o mesmo sem passar fome entre um trabalho e outro?',
  ],

  activities: [
    order('t9', {
      title: 'Ponha a vida para andar',
      instruction:
        'A história de Teobaldo foi contada ao contrário. Deixe os fatos na ordem em que aconteceram.',
      items: [
        'Descarrega barcos e sonha com um palco',
        'Passa as madrugadas diante de um forno',
        'Conserta rádios até que ninguém mais os conserta',
        'Junta uma turma e assina um pedido de curso',
        'Entrega os papéis da matrícula numa sexta-feira',
        'Canta para uma enfermaria acordada',
      ],
    }),
    sheet('t9', {
      title: 'Um passo a lápis',
      instruction:
        'Escolha uma coisa leve, que você possa mostrar a qualquer pessoa. O resto fica para o seu caderno.',
      fields: {
        rumo: { label: 'Quero experimentar', example: 'tocar um instrumento' },
        passo: { label: 'O primeiro passo é', example: 'tirar três notas da flauta do meu tio' },
        data: { label: 'Até', example: 'domingo que vem' },
        apoio: {
          label: 'Posso contar com',
          options: [
            'alguém que já faz isso',
            'um colega curioso',
            'um livro da biblioteca',
            'um adulto da escola',
          ],
        },
        desvio: {
          label: 'Se não der certo',
          options: [
            'tento um passo menor',
            'mudo a data',
            'procuro outro caminho',
            'descubro que condição faltou',
          ],
        },
      },
      text: [
        '✏️ **Quero experimentar** {rumo}.',
        '**Primeiro passo:** {passo}. **Até** {data}.',
        'Conto com {apoio}. Se não der certo, {desvio}.',
      ],
      words: { make: 'Escrever o passo' },
    }),
    vote(
      't9v',
      'Em que ponto do caminho você está hoje?',
      [
        [
          'Juntando o que preciso para começar.',
          '🧱 **Você está nas fundações.** Aprende-se muito nesse trecho, e quase nada aparece por cima da terra. Se a preparação não acabar nunca, experimente um pedacinho da obra antes de ter todos os tijolos.',
        ],
        [
          'Escolhendo o que vou fazer primeiro.',
          '🎯 **Você está nas escolhas.** Dar nome e data a uma vontade já muda o modo de olhar para a semana. Se houver metas demais na lista, deixe duas para o mês que vem. Elas esperam sem se ofender.',
        ],
        [
          'Fazendo o que planejei.',
          '🚶 **Você está na estrada.** O plano encontrou o mundo, e agora se descobre o que ele esqueceu de prever. Se o caminho perder o sentido, dá para parar e perguntar outra vez para que ele servia.',
        ],
        [
          'Um pouco perdido.',
          '🧭 **Você está procurando.** Quem percebe que o mapa não combina com o chão presta atenção no chão, e costuma ver coisas novas. Se a procura ficar pesada, chame alguém para andar junto.',
        ],
      ],
      { quiet: true },
    ),
  ],

  questions: [
    guided(
      'Escolha alguém que você admira, da vida ou de um livro, e conte a história dessa pessoa de trás para a frente, em quatro passos. O que só se enxerga assim?',
      {
        title: 'Como contar uma vida de trás para a frente?',
        hint: 'Comece por uma cena de hoje, pequena e exata. Depois escreva “antes disso” e dê um salto. Em cada parada, deixe um objeto, um gesto ou uma mania que a parada seguinte ajude a explicar. No fim, desconfie um pouco da sua história: o que ela deixou de fora para ficar tão arrumada?',
        example: [
          'A regente do coral',
          'Hoje ela levanta um dedo, e quarenta pessoas respiram.',
          'Antes disso, guiou o trânsito na porta de uma escola.',
          'Antes disso, foi a sexta de sete irmãos, e ninguém a ouvia à mesa.',
          'Ficou de fora: os nove anos em que vendeu seguros.',
        ],
        closing:
          'Os seguros não combinavam com nada, e mesmo assim pagaram as aulas de música. Qual é a parte da sua história que não combina?',
      },
    ),
    guided(
      'Escreva uma carta para você mesmo, para ser aberta no último dia de aula. Ela não precisa dar conselhos. Guarde-a onde só você mexe.',
      {
        title: 'O que dizer a alguém que ainda não existe?',
        hint: 'Quem vai abrir a carta sabe mais do que você sobre o que aconteceu, e já terá esquecido como é estar aqui. Mande-lhe isso: o barulho da sala, a piada da semana, uma dúvida, o preço do lanche. Perguntas funcionam melhor que promessas. E você não deve mostrar a carta a ninguém, nem ao professor.',
        example: [
          'Da cozinheira de um barco para ela mesma, na volta',
          '“São seis da manhã, e o feijão ainda não sabe que vai viajar.',
          'O comandante jura que chegamos na quinta. Chegamos?',
          'Estou com a blusa verde. Se ela sobreviveu, vista-a para ler isto.”',
        ],
        closing:
          'Três frases, e já dá vontade de saber da blusa. Termine a sua com uma pergunta que só o tempo possa responder, dobre o papel e escreva a data do lado de fora.',
      },
    ),
    guided(
      'Com um colega ao lado, entreviste um adulto conhecido que já trocou de trabalho. O que ele levou de um ofício para o outro?',
      {
        title: 'Como entrevistar quem mudou de ofício?',
        hint: 'Combinem antes o lugar, o horário e quem pergunta o quê, e avisem em casa. Expliquem para que é e peçam licença para anotar. Na folha entra só o ofício, nunca o nome. Perguntem pelo que as mãos aprenderam. Se a mudança tiver sido triste, e a pessoa preferir outro assunto, sigam com ela.',
        example: [
          'De caminhoneiro a professor de inglês',
          '“O que o senhor trouxe do caminhão?” — “Paciência com subida.”',
          '“E o que ficou na estrada?” — “O sotaque. Mentira, veio junto.”',
          '“Quem ajudou?” — “Um rádio. E a minha sogra, que ninguém ponha isso no papel.”',
        ],
        closing:
          'A sogra ficou fora da folha, como ele pediu. Antes de ir embora, leiam em voz alta o que escreveram e perguntem se está certo. Que frase da conversa vocês não esperavam?',
      },
    ),
    guided(
      '“Quero ir melhor na escola.” Transforme essa frase em três metas pequenas, com data, que dependam só de quem as escreveu.',
      {
        title: 'Como cortar um desejo em pedaços?',
        hint: 'Pergunte ao desejo o que você veria se ele já estivesse acontecendo. A resposta traz um verbo que dá para fazer numa tarde. Ponha uma data perto. Depois passe cada meta por uma peneira: se outra pessoa precisa mudar de ideia para que ela dê certo, ainda não é sua.',
        example: [
          '“Quero ser um vizinho melhor”',
          '“Fazer a dona do 12 gostar de mim”: depende dela, que não gosta de ninguém.',
          '“Ser mais gentil”: a partir de quando, e com quem?',
          '“Devolver a escada dela até sábado, limpa”: pronto.',
        ],
        closing:
          'A escada está lá desde agosto, e por isso o sábado já parecia ousado. Escreva, ao lado das suas três metas, a condição que cada uma esconde: tempo, luz, silêncio, transporte. Quem poderia ajudar com ela?',
      },
    ),
    guided(
      'Escolha três das nove necessidades de Max-Neef. Para cada uma, ache um satisfator que não custe nada e outro que só finja atendê-la.',
      {
        title: 'Como reconhecer um satisfator que finge?',
        hint: 'Alguns satisfatores prometem mais do que entregam. Para descobri-los, espere um pouco: uma hora depois, a necessidade sossegou ou voltou com mais fome? Use coisas e costumes que todo mundo conhece, e não a vida de alguém da sala. Uma tabela de três colunas resolve.',
        example: [
          'Duas necessidades que ficaram de fora da sua lista',
          'Descansar os olhos: olhar longe, pela janela. Finge: trocar uma tela por outra menor.',
          'Sentir-se em casa: saber onde ficam as colheres. Finge: uma placa de “Lar, doce lar” numa parede de hotel.',
        ],
        closing:
          'A placa não faz mal a ninguém, e pode até ser bonita. O problema é esperar dela o que só as colheres dão. Na sua tabela, há alguma coisa que funciona para uns e finge para outros? Explique o motivo.',
      },
    ),
    guided(
      'Na rodoviária há um cartaz: “Seu futuro só depende de você!” Reescreva-o de modo que fique verdadeiro e ainda dê vontade de viajar.',
      {
        title: 'Como corrigir um cartaz sem apagar a luz?',
        hint: 'Ache primeiro a parte verdadeira, porque ela existe, e alguém pode estar precisando dela hoje. Depois descubra quem lê aquilo e se sente acusado. O cartaz novo deve servir às duas pessoas. Pense no que depende de quem lê, no que depende de outros, e em como dizer as duas coisas em poucas palavras.',
        example: [
          '“Sorria, e a vida sorrirá para você!”',
          'Verdade: um bom-dia costuma voltar.',
          'Quem se sente acusado: o homem que veio arrancar um dente.',
          'Versão nova: “Sorria, se puder. Se não puder, nós seguramos a porta.”',
        ],
        closing:
          'O cartaz ficou menos brilhante e mais útil, pois agora promete uma coisa que alguém pode cumprir. O que a sua rodoviária poderia prometer, e quem cumpriria?',
      },
    ),
    guided(
      'Um curso técnico noturno tem 1.200 horas: três por noite, cinco noites por semana. Quantas semanas dura? O que a cidade precisa ter para que alguém que trabalha chegue ao fim?',
      {
        title: 'Como medir o caminho até um diploma?',
        hint: 'A primeira parte é uma divisão: quantas horas cabem numa semana, e quantas semanas cabem no curso? A segunda começa quando a conta termina. Siga uma pessoa das cinco da tarde às onze da noite e anote tudo de que ela precisa e que não está na mochila.',
        example: [
          'Carteira de motorista, com 20 aulas de uma hora',
          'Duas aulas por semana: dez semanas.',
          'Fora da mochila: um instrutor na cidade, uma rua sem buracos, um patrão que aceite a terça-feira.',
          'O patrão não aceitou. Com uma aula por semana, são vinte.',
        ],
        closing:
          'Uma única condição dobrou o tempo, sem que a pessoa tivesse ficado mais preguiçosa. Refaça a sua conta para alguém que perde uma noite por semana e veja quanto o diploma se afasta.',
      },
    ),
  ],

  curiosities: [
    'Abraham Maslow ficou famoso por uma pirâmide de necessidades que nunca desenhou. Outros a fizeram depois, para dar aula a gerentes. 🔺',
    'Cora Coralina tinha 75 anos quando saiu o seu primeiro livro. Até então, era conhecida em Goiás pelos doces. Imagine a fila dos autógrafos. 🍬',
    'Adoniran Barbosa entregou marmitas, teceu panos, pintou paredes e consertou canos antes de o samba lhe abrir a porta. O trem das onze ainda nem existia. 🚂',
    '“Projeto” vem de um verbo latino que quer dizer lançar para a frente. Sobre cair no lugar certo, o latim não se compromete.',
    'Em 1964, uma TV inglesa filmou um menino de sete anos que queria ser jóquei. Voltou a cada sete anos. Ele correu três vezes, e depois foi taxista. 🏇',
  ],

  quiz: {
    id: 'qt9',
    key: 'DBEACDBEAC',
    questions: [
      {
        text: [
          '**Hoje:** atende o telefone da ambulância. “Respire, senhor, e me diga a rua.”',
          '**Antes:** fazia bolos de casamento. As noivas ligavam de madrugada, contando as horas, às vezes só para chorar.',
          '**Antes:** vendia passagens na rodoviária, no guichê que fecha às dez para as seis.',
          '**Antes:** levava recados do único telefone da vila. A pessoa do outro lado ficava esperando na linha, pagando por minuto.',
          source('A vida de Oscarina, inventada para este livro e contada ao contrário.'),
        ],
        q: 'O que se repete nos quatro ofícios de Oscarina é',
        right: [
          'lidar com a pressa dos outros',
          'Ambulância, noiva, ônibus, ligação cara: do lado de lá há sempre alguém olhando para o relógio.',
        ],
        wrong: [
          [
            'passar as noites em claro',
            'As noivas ligavam de madrugada, e emergência não tem hora. O guichê, porém, fechava às dez para as seis.',
          ],
          [
            'consolar quem está sofrendo',
            'Na ambulância e nos bolos, sem dúvida. Quem compra passagem pode estar muito feliz.',
          ],
          [
            'trabalhar por conta própria',
            'Só os bolos eram negócio dela, até onde se sabe. Rodoviária e ambulância têm chefe.',
          ],
          [
            'guardar os segredos alheios',
            'Pelos ouvidos dela passou muita coisa. Se guardou, não temos como saber, e isso é bom sinal.',
          ],
        ],
      },
      {
        text: [
          'Às quintas, quatro aposentados jogam dominó na calçada. Ninguém marca os pontos desde 2016. Discutem o preço do cimento, e cada um ensina aos outros o que não sabe. Uma vez inventaram uma regra nova, de que já se esqueceram. Quando Melquíades operou a vista, levaram a mesa para o quarto dele e lhe diziam baixinho as pedras. Ele perdeu todas. Na quinta seguinte, pediu que viessem mais cedo.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'Das necessidades de Max-Neef, o dominó de quinta-feira atende sobretudo à de',
        right: [
          'afeto',
          'Sem placar e com a mesa dentro do quarto, o jogo virou pretexto. Eles vão por causa uns dos outros.',
        ],
        wrong: [
          [
            'criação',
            'Houve uma regra inventada, e ela durou menos que o café. Não é por ela que se carrega uma mesa.',
          ],
          [
            'proteção',
            'Cuidaram do amigo operado, e isso também protege. A quinta-feira já existia antes da operação.',
          ],
          [
            'participação',
            'Participar é tomar parte nas decisões de um grupo. O preço do cimento continuou igual.',
          ],
          [
            'entendimento',
            'Cada um ensina aos outros o que não sabe, e disso se aprende pouco. Ri-se bastante.',
          ],
        ],
      },
      {
        text: [
          'Menina de doze anos, sou eu, com quarenta e um. Cuidado com o degrau da igreja em 2009. Você prometeu que aos trinta estaria na Lua, e estou atrasada. Escrevo por outro motivo. Naquelas férias de chuva, sem ninguém mandar, você aprendeu a escrever à máquina com os dez dedos, na Olivetti do padre, a que não tinha a letra R. Hoje passo o dia digitando os exames do hospital e volto para casa às cinco. Os dedos são os seus.',
          source('Carta escrita para este livro.'),
        ],
        q: 'A autora escreve à menina que foi com a finalidade de',
        right: [
          'agradecer um esforço',
          'O “outro motivo” são as férias de chuva. As cinco da tarde de hoje foram pagas lá atrás, sem a letra R.',
        ],
        wrong: [
          [
            'evitar um acidente',
            'O degrau de 2009 vem primeiro, por delicadeza. Pelo tom, o joelho já sarou.',
          ],
          [
            'cobrar uma promessa',
            'Se alguém está em falta com a Lua, é a mulher de quarenta e um. Ela mesma admite.',
          ],
          [
            'confessar uma tristeza',
            'Há um pouco de saudade no ar. Quem volta para casa às cinco não parece estar se queixando.',
          ],
          [
            'recomendar uma profissão',
            'Quando a carta chega à profissão, a menina já fez a parte dela. Não há o que escolher.',
          ],
        ],
      },
      {
        q: 'Uma boa meta é pequena, tem data e depende de quem a escreveu. Qual destas cumpre as três exigências?',
        right: [
          'Desenhar minha mão de três jeitos até o dia 20.',
          'Bastam um lápis, a mão que está livre e um calendário. Se o desenho sair feio, a meta foi cumprida do mesmo jeito.',
        ],
        wrong: [
          [
            'Ganhar a bolsa do concurso de desenho até junho.',
            'Tem data, e dá para torcer. Mas quem entrega a bolsa é o júri, e ele não foi consultado.',
          ],
          [
            'Convencer minha tia a posar para mim até sexta.',
            'É pequena e tem data. Só que a última palavra é da tia, que talvez esteja com o cabelo molhado.',
          ],
          [
            'Fazer um retrato do meu avô quando sobrar tempo.',
            'Pequena, possível, carinhosa. “Quando sobrar tempo” é uma data que não existe em calendário nenhum.',
          ],
          [
            'Aprender a desenhar qualquer coisa até dezembro.',
            'A data está aí, e depende de quem desenha. De pequena não tem nada: nela cabem os cavalos.',
          ],
        ],
      },
      {
        text: [
          '**Março:** decidi vender picolé na festa de junho. Tenho R$ 90, e preciso de 80.',
          '**Abril:** Josenildo saiu da sociedade para namorar. Entrou a irmã dele, que sabe fazer conta.',
          '**Maio:** duzentos picolés de cupuaçu no congelador da escola, três dias antes do prazo.',
          '**Junho:** entrou a friagem. Treze graus na praça. Vendemos quatro, todos para o mesmo homem. A barraca do caldo tinha fila até a igreja.',
          source('Caderno de planos, inventado para este livro.'),
        ],
        q: 'A condição que faltou ao plano foi',
        right: [
          'o clima',
          'Tudo o que dependia dela estava pronto, e com folga. Treze graus não dependiam de ninguém.',
        ],
        wrong: [
          ['o dinheiro', 'Sobraram dez reais já em março. Foi a parte mais tranquila do plano.'],
          [
            'o prazo',
            'Os picolés ficaram prontos três dias antes. Chegaram cedo a uma noite errada.',
          ],
          [
            'a parceria',
            'A saída de Josenildo podia ter derrubado tudo. A irmã dele foi uma bela troca.',
          ],
          [
            'a clientela',
            'A praça estava cheia, e com fila. Os mesmos clientes, com vinte graus a mais, teriam pedido dois.',
          ],
        ],
      },
      {
        text: [
          'Expliquei que era para a escola e perguntei se podia anotar. Ela deixou, desde que a chamássemos de Dona Chave. Contou dos três empregos. Quando perguntei do irmão, disse “disso, não”, e passei à pergunta seguinte. No fim, li tudo em voz alta, e ela corrigiu uma data. Era a última casa do ramal. Na volta já estava escuro, a corrente da bicicleta caiu duas vezes, e fui assobiando até a estrada, para ouvir alguém.',
          source('Diário de um estudante, inventado para este livro.'),
        ],
        q: 'Que cuidado faltou a essa entrevista?',
        right: [
          'Levar companhia',
          'Ele assobia “para ouvir alguém”. Com um colega, haveria conversa, e outra pessoa para segurar a corrente.',
        ],
        wrong: [
          ['Pedir licença', 'Foi a primeira coisa que ele fez, antes até de abrir o caderno.'],
          [
            'Proteger o nome',
            'Dona Chave escolheu o próprio apelido. Pelo jeito, gostou da ideia.',
          ],
          [
            'Aceitar uma recusa',
            'Diante do “disso, não”, ele mudou de pergunta sem fazer cara feia.',
          ],
          [
            'Conferir as respostas',
            'Ele leu tudo em voz alta, e havia mesmo uma data para corrigir.',
          ],
        ],
      },
      {
        text: [
          'Meu pai queria um filho padre, e isso passou quando me ouviu no trombone. Toquei onze anos numa banda de baile. Se dependesse de mim, estaria lá até hoje, soprando. Em 1994 nasceu a minha filha. A banda pagava em cerveja e aplauso, e a menina não aceitava nenhum dos dois. Um amigo do clarinete já tinha me falado do moinho. Na segunda-feira pus o trombone em cima do guarda-roupa e fui carregar farinha.',
          source('Depoimento inventado para este livro.'),
        ],
        q: 'O trombonista trocou de ofício por causa de',
        right: [
          'uma necessidade',
          'Subsistência, na lista de Max-Neef: a menina precisava comer. O trombone ficou no guarda-roupa, e não no lixo.',
        ],
        wrong: [
          [
            'um desejo antigo',
            'O desejo dele estava na banda, e de lá não saiu. Por vontade própria, estaria soprando até hoje.',
          ],
          [
            'uma cobrança do pai',
            'O pai tinha planos, e desistiu deles no primeiro solo de trombone.',
          ],
          [
            'um convite do amigo',
            'O clarinetista mostrou onde ficava o moinho. Fazia tempo que tinha falado dele, e o trombone continuava tocando.',
          ],
          [
            'um cansaço da música',
            'Onze anos cansariam muita gente. Ele ainda fala do instrumento como quem fala de um parente.',
          ],
        ],
      },
      {
        text: [
          verse(
            'Chegou de barco, numa caixa fechada,',
            'com o nome do meu primo riscado em cima.',
            'Minha mãe deu um passo atrás, calada:',
            'sobra no braço; o resto, se imagina.',
            '',
            'Toda a família achou que era a minha cara.',
            'Eu, de braços abertos, cheio de alfinete,',
            'pedi para andar com ele até a esquina.',
            'Voltei com a barra feita a canivete.',
          ),
          source('“O futuro”, poema escrito para este livro.'),
        ],
        q: 'O poema compara o futuro a',
        right: [
          'uma roupa herdada',
          'Braço, alfinete, barra: o que serviu no primo precisa de ajuste. E quem corta, no fim, é quem vai vestir.',
        ],
        wrong: [
          [
            'uma carta aberta',
            'Veio numa caixa, com nome de destinatário. Mas carta não aperta em lugar nenhum.',
          ],
          [
            'uma viagem longa',
            'O barco só faz a entrega. A única viagem do menino vai até a esquina.',
          ],
          [
            'uma visita ilustre',
            'A família inteira se reúne em volta, como para receber alguém. Visita não se espeta com alfinete.',
          ],
          [
            'uma foto de família',
            '“Era a minha cara” engana. No poema, é o que se diz de uma coisa que caiu bem.',
          ],
        ],
      },
      {
        text: [
          '**QUERER É PODER! EU SOU A PROVA!**',
          'Em 2019 eu tinha quarenta reais, uma colher e uma gripe. Ajuda, nenhuma: minha irmã dormia até as nove. Bolo no pote já estava até fora de moda. Eu descia três degraus, abria a mesinha e, às sete, a estação despejava vinte mil pessoas na minha calçada. Hoje são três lojas! Se eu consegui, você também consegue, aí no seu ramal. Curso completo em doze vezes.',
          source('Anúncio inventado para este livro.'),
        ],
        q: 'A autora do anúncio não percebe que o seu sucesso dependeu também',
        right: [
          'do endereço onde morava',
          'Vinte mil pessoas na porta são uma condição e tanto. No ramal, às sete, talvez passe um boi.',
        ],
        wrong: [
          [
            'do dinheiro que já tinha',
            'Quarenta reais e uma colher: disso ela sabe, e se orgulha. Muita gente começa com menos, e muita com mais.',
          ],
          [
            'da ajuda que recebeu em casa',
            'É o que falta em muitos anúncios desse tipo. A irmã, aqui, dormia de verdade.',
          ],
          [
            'da saúde que a sustentou',
            'Trabalhar gripada supõe alguma saúde, é certo. O texto aponta com mais força para a calçada.',
          ],
          [
            'da moda daquele momento',
            'O bolo no pote já estava saindo de moda, e vendeu assim mesmo. Havia quem passasse.',
          ],
        ],
      },
      {
        text: [
          'Minha neta, recebi a sua carta de seis páginas. Então a Enfermagem, que você anunciou aos doze anos em cima de uma cadeira, anda perdendo para os mapas. Eu jurei ao padre que seria freira. Ele batizou os meus cinco filhos e nunca tocou no assunto. Juramento dessa idade é dente de leite: guarda-se numa caixinha, e ninguém tenta mastigar com ele. Visite o hospital outra vez, se quiser. Só não me escreva mais a palavra “traição”.',
          source('Carta escrita para este livro.'),
        ],
        q: 'Com essa carta, a avó quer que a neta',
        right: [
          'mude de ideia sem se sentir culpada',
          'Freira, padre e dente de leite servem para tirar o peso de uma palavra, a última da carta.',
        ],
        wrong: [
          [
            'conheça melhor a profissão escolhida',
            'Pode visitar o hospital, “se quiser”. É uma licença, dada de passagem.',
          ],
          [
            'siga a vocação que descobriu menina',
            'O anúncio em cima da cadeira foi lindo. Foi parar na caixinha, com os dentes.',
          ],
          [
            'pense mais antes de fazer promessas',
            'A avó também prometeu cedo demais, e não parece arrependida. Até ri.',
          ],
          [
            'escolha um trabalho perto da família',
            'Os cinco filhos estão na carta por causa do padre. Sobre distância, nada.',
          ],
        ],
      },
    ],
  },
});
