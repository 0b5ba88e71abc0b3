/*
 * Builds one lesson of a Portuguese-language school art book, on art and human rights, and exports
 * it as data rather than drawing anything itself. Reading, activities, open questions and quiz go
 * as one object to topic. The nested calls such as heading, sheet and statements are arguments, so
 * they run first, when the module is loaded, and their results are already in place when topic
 * gets them. The parts lean on each other: activities and quiz ask about people and scenes told in
 * the reading, so a fact changed there has to be followed through the hints, pairs and
 * explanations below it.
 */
import {
  callout,
  figure,
  heading,
  memory,
  sheet,
  source,
  table,
  topic,
  verse,
} from '#book/write.ts';
import { pictures, reflection, statements } from './pieces.ts';

/**
 * The quiz key holds one letter per question in order, ten for ten, so adding, removing or moving
 * a question means editing both. Right and wrong options are stored apart with no position; with
 * one right and four wrong, letters run from A to E. In statements, each triple is claim, truth
 * value, explanation, and the explanation opens with Falso or Verdadeiro to agree with the
 * boolean. The {total} in the memory message sits in an ordinary quoted string, so JavaScript
 * leaves it as text. Quiz passages withhold their answer on purpose: a theme row in the group's
 * plan table would give away "O tema".
 */
export default topic({
  id: 'c09',
  title: 'Arte e Direitos Humanos',
  skills: ['EM13LGG202'],

  reading: [
    'O teatro tinha sete degraus, e dona Quirina tinha um ingresso.',
    'Ela chegou de cadeira de rodas, em Belém, para ver o Toalha de Mesa. O porteiro se ofereceu para carregá-la. Dona Quirina agradeceu: não tinha vindo como bagagem. Rosalva ouviu, chamou o elenco, e a peça aconteceu na escada, uma cena por degrau, com a plateia inteira na calçada.',
    'A rampa demorou dois anos. Puseram-na nos fundos, ao lado do lixo. O grupo voltou.',

    heading('O ingresso estava no artigo 27'),
    '**Direitos humanos** são os que uma pessoa tem por ser pessoa. Não dependem de documento, de bom comportamento nem de sorte. Em 1948, três anos depois do fim da guerra, as Nações Unidas escreveram trinta artigos sobre eles, na **Declaração Universal dos Direitos Humanos**.',
    'O artigo 27 diz que toda pessoa tem o direito de participar da vida cultural, e não apenas de assistir a ela. Diz também que quem cria merece ter a sua obra protegida. Está na mesma folha que a proibição da tortura.',

    heading('Dar um rosto'),
    figure('09-trinta.svg', {
      alt: 'Três quadros. No primeiro, o número 30. No segundo, trinta mochilas iguais, em fileiras. No terceiro, uma mochila só, aberta: dentro há um caderno, uma banana e um carrinho.',
      caption:
        'Trinta alunos ficaram sem barco para a escola. De qual quadro você se lembrará amanhã?',
    }),
    'Em 1814, o espanhol Francisco de Goya pintou um fuzilamento em Madri. Os soldados estão de costas, todos iguais. O homem que vai morrer veste branco, abre os braços e tem cara. Depois disso fica difícil dizer “os mortos”, como quem diz “os degraus”.',
    'No começo dos anos 1980, a fotógrafa Claudia Andujar acompanhou médicos que vacinavam os Yanomami. Como eles não dizem o nome a qualquer um, cada pessoa usou um número ao pescoço, para a ficha de saúde, e foi fotografada assim. Claudia era menina quando os nazistas mataram o seu pai. Sabia para que outros tinham numerado gente. Mais tarde, expôs os retratos com o nome de *Marcados*. Aqueles, ela diz, foram marcados para viver.',
    pictures('Veja retratos da série Marcados', 'Claudia Andujar Marcados Yanomami'),

    heading('Mostrar o que calaram'),
    'Em 1997, a paulistana Rosana Paulino imprimiu em pano retratos de mulheres negras da sua família e os prendeu em bastidores de bordar. Depois costurou por cima, com linha preta e pontos grossos: a boca de uma, os olhos de outra, a garganta de outra. A série se chama *Bastidores*. Bordado costuma ser coisa delicada. Por isso dói.',

    heading('Abrir a porta'),
    'Nos palcos brasileiros dos anos 1940, um papel negro importante costumava ir para um ator branco com o rosto pintado. Em 1944, no Rio de Janeiro, Abdias do Nascimento fundou o **Teatro Experimental do Negro**. O elenco tinha operários e empregadas domésticas, e entre um ensaio e outro havia aulas para quem não sabia ler.',
    callout(
      'Antes de defender alguém',
      'Pergunte a essa pessoa. **Consentimento** é um sim que ela pode dar, pensar melhor e retirar. E mostre mais do que a dor: quem está na fila do posto também joga dominó e ganha.',
    ),

    heading('O seu plano'),
    'Uma obra assim começa com três decisões. De que direito ela fala? Em que **linguagem artística**: cena, dança, canto, desenho, bordado? E de que modo chega às pessoas? Comece pequeno: um lugar, e alguém que vai passar por ele.',
  ],

  activities: [
    sheet('c09', {
      title: 'Planeje a sua obra',
      instruction: 'Três linhas bastam. O plano fica guardado neste aparelho.',
      fields: {
        tema: { label: 'Tema', example: 'o direito ao descanso de quem vende na praia' },
        linguagem: { label: 'Linguagem artística', example: 'um coro de quatro vozes' },
        apresentacao: {
          label: 'Forma de apresentação',
          example: 'no calçadão, às três da tarde, com cadeiras para os vendedores',
          lines: 2,
        },
      },
      words: {
        make: 'Salvar planejamento',
        open: 'Preencha todos os campos antes de salvar o planejamento.',
        saved: '✅ Planejamento salvo com sucesso no seu navegador.',
      },
      keep: { entry: 'plano-c09' },
    }),
    memory('c09', {
      title: 'Quem abriu qual porta',
      symbol: '✊',
      pairs: [
        ['Artigo 27', 'Participar da vida cultural'],
        ['Francisco de Goya', 'O homem de branco tem rosto'],
        ['Claudia Andujar', 'Números que eram de vacina'],
        ['Rosana Paulino', 'Linha preta sobre o retrato'],
        ['Abdias do Nascimento', 'Teatro com aulas de leitura'],
        ['Consentimento', 'Um sim que se pode retirar'],
      ],
      words: { done: '✊ {total} pares, de mãos dadas e porta aberta!' },
    }),
    statements(
      'c09',
      [
        'Quem comete um crime perde os direitos humanos.',
        false,
        'Falso. Pode perder a liberdade, nos limites da lei. Continua pessoa, e o resto vem daí.',
      ],
      [
        'A Declaração Universal trata de arte.',
        true,
        'Verdadeiro. No artigo 27, com o direito de criar e o de participar.',
      ],
      [
        'Nos retratos de Marcados, o número ajudava a cuidar da pessoa.',
        true,
        'Verdadeiro. Ele ligava o rosto à ficha de vacinação.',
      ],
      [
        'Se a causa é justa, não é preciso pedir licença a quem aparece na obra.',
        false,
        'Falso. Sem o sim da pessoa, a obra tira dela mais uma escolha.',
      ],
      [
        'O Teatro Experimental do Negro mudava também a vida fora do palco.',
        true,
        'Verdadeiro. Havia quem chegasse para atuar e saísse lendo.',
      ],
    ),
    reflection(
      'c09',
      'Que personagem de filme, livro ou canção fez você se importar com alguém que nunca viu?',
      'O velho que todo dia punha dois pratos na mesa…',
    ),
  ],

  questions: [
    {
      ask: 'Que lugar do seu município tem “sete degraus”, isto é, deixa alguém do lado de fora? Como você mostraria isso sem discurso?',
      hint: 'Nem todo degrau é de cimento. Um horário, um preço, uma placa em letras miúdas também servem. Fique cinco minutos perto do lugar e observe quem desiste no meio do caminho. Em Belém, a peça não falou de rampa nenhuma: só foi para onde dona Quirina estava.',
    },
    {
      ask: 'Falta água numa escola inventada. Conte isso de três modos: com um número, com uma multidão e com uma pessoa.',
      hint: 'Volte às mochilas do desenho. O número precisa caber numa linha. A multidão precisa de alguma coisa que se repita. Na pessoa, um detalhe inútil vale ouro: o carrinho na mochila não tem nada a ver com o barco, e é dele que a gente se lembra. Qual dos três você mandaria ao prefeito?',
    },
    {
      ask: 'Desenhe um direito humano sem usar pomba, mãos dadas, balança nem corrente quebrada.',
      hint: 'Esses quatro já trabalharam demais. Parta de uma cena em que o direito está tão garantido que ninguém repara. Para o de ir e vir, alguém desenhou um portão com teias de aranha na tranca. Faça primeiro dez rabiscos ruins, bem pequenos. O bom costuma ser o sétimo.',
    },
    {
      ask: 'Sua avó tem uma história que daria uma peça. O que ela precisa saber antes de dizer sim?',
      hint: 'Ponha-se na cadeira dela. Quem vai assistir? Os vizinhos estarão lá? E se, no dia da estreia, ela se arrepender de uma cena? Escreva as suas promessas em frases curtas, que ela possa ler sem óculos. Deixe um espaço para as exigências dela.',
    },
    {
      ask: 'Seu tio diz: “Música não conserta telhado.” O que você responde?',
      hint: 'Ele tem razão, e você pode começar por aí. Depois pergunte como se junta gente para consertar um. Procure neste bimestre uma obra que tenha mudado alguma coisa de verdade, ainda que devagar e pelos fundos. E tenha à mão um exemplo em que a arte não mudou nada, porque o tio vai ter.',
    },
    {
      ask: 'Os soldados de Goya não têm rosto. Se tivessem, o quadro seria mais justo?',
      hint: 'Imagine um deles, o terceiro da fila. Pode ter dezenove anos e frio nos pés. O que você ganharia sabendo disso? O que o homem de branco perderia? Não há resposta no fim do livro. Escolha um lado e, antes de terminar, escreva a melhor frase que o outro lado teria.',
    },
    {
      ask: 'A rampa ficou ao lado do lixo, e o grupo voltou. Que peça fizeram dessa vez?',
      hint: 'Na primeira noite, o palco foi o próprio problema. Siga a regra. O que há naquele pátio dos fundos: tonéis, gatos, a saída da cozinha? Onde fica a plateia e por onde dona Quirina entra? Conte só a primeira cena e a última. No meio, chove.',
    },
  ],

  quiz: {
    id: 'quiz-c09',
    key: 'BBABCBBBCB',
    questions: [
      {
        text: [
          '(*Uma mulher põe a mesa: dois pratos, um copo com uma flor. Um homem de prancheta conta passos em volta dela.*)',
          '— A senhora está em cima da avenida.',
          '— Que avenida?',
          '— A do ano que vem.',
          '(*Ela o convida a sentar. Ele quer encostar o guarda-chuva na parede. O guarda-chuva cai.*)',
          source('Cena escrita para este livro.'),
        ],
        q: 'A cena chama a atenção para o direito',
        right: ['à moradia', 'A avenida passará por dentro da casa. A parede já não segura nada.'],
        wrong: [
          ['à alimentação', 'A mesa está posta. É o chão que vão tirar.'],
          ['ao trabalho', 'O homem trabalha, e é o trabalho dele que a expulsa.'],
          ['ao transporte', 'A avenida serve a ele. Quem paga por ela é a dona da casa.'],
          ['ao descanso', 'Ela o convida a sentar, e ele nem percebe o que mediu.'],
        ],
      },
      {
        text: [
          'Pintei no muro do porto doze pessoas, cada uma diante da porta em que foi pedir ajuda: o posto de saúde, o fórum, o Conselho Tutelar. Uma delas chora, é verdade, e outra tem a cara da minha mãe. Ontem vi um menino de caderno na mão, copiando os endereços. Fui para casa assobiando.',
          source('Depoimento de uma muralista, escrito para este livro.'),
        ],
        q: 'O que a artista mais queria com o mural era',
        right: ['ensinar', 'Ela fica feliz quando alguém aprende aonde ir.'],
        wrong: [
          ['denunciar', 'Quem pede ajuda tem um problema. O muro, porém, mostra as portas.'],
          ['consolar', 'Há uma figura que chora, e não é dela que a pintora se alegra.'],
          ['homenagear', 'A mãe está no muro, como uma entre doze.'],
          ['alegrar', 'O muro deve ter ficado bonito. Ela assobiou por causa do caderno.'],
        ],
      },
      {
        text: [
          'Vi o meu retrato na exposição. O tamanho é bom, até o meu dente ficou bonito. A frase de baixo fui eu que disse, e o título é a pura verdade. Só lhes peço uma coisa. Esperei quatro horas em pé, naquele corredor. Na parede não quero ficar entre o banheiro e o bebedouro.',
          source('Bilhete de dona Lindaura, escrito para este livro.'),
        ],
        q: 'O que Lindaura quer que mude no seu retrato?',
        right: ['O lugar', 'O corredor da exposição repetia o da fila. Ela pede respeito.'],
        wrong: [
          ['O título', 'Para ela, é a pura verdade.'],
          ['A legenda', 'A frase foi dita por ela.'],
          ['O tamanho', 'É bom, e favorece até o dente.'],
          ['O enquadramento', 'Do modo como foi fotografada ela não reclama.'],
        ],
      },
      {
        q: 'Num quadro de 1814, os soldados não têm rosto, e o homem que vai morrer tem. Quem o pintou?',
        right: ['Francisco de Goya', 'O quadro lembra um fuzilamento em Madri, em maio de 1808.'],
        wrong: [
          [
            'Pablo Picasso',
            'Também pintou a guerra na Espanha, em “Guernica”, mais de cem anos depois.',
          ],
          ['Pedro Américo', 'O quadro dele que você viu é o do Ipiranga, de 1888.'],
          ['Rosana Paulino', 'Ela costura sobre retratos impressos em pano.'],
          ['Claudia Andujar', 'É fotógrafa, e os seus retratados têm rosto e número.'],
        ],
      },
      {
        text: [
          table(
            ['Pergunta', 'Resposta do grupo'],
            ['Com que arte?', 'coro, com as meninas do sexto ano'],
            ['Onde?', 'no porto, junto da escada'],
            ['Para quem?', 'quem volta da cidade com sacolas'],
            ['Por quanto tempo?', 'até o último passageiro subir'],
          ),
          source('Plano escrito para este livro.'),
        ],
        q: 'O que esse grupo ainda precisa decidir?',
        right: ['O tema', 'Sabe-se quem canta, onde e para quem. Falta saber sobre o quê.'],
        wrong: [
          ['A linguagem', 'Um coro é canto.'],
          ['O público', 'São os passageiros, de sacola na mão.'],
          ['O lugar', 'Junto da escada do porto.'],
          ['A duração', 'Ela é medida em passageiros, e está decidida.'],
        ],
      },
      {
        text: [
          'Ata da reunião de quinta. Zenilda propôs ler na praça os trinta artigos, com as notas de rodapé. Não custaria nada, ninguém ficaria exposto e, se chovesse, havia a marquise. Fausto leu quatro, para experimentar. No terceiro, o cachorro mudou de lugar. Decidiu-se por um artigo só, cantado.',
          source('Ata escrita para este livro.'),
        ],
        q: 'O grupo desistiu da leitura completa porque ela',
        right: [
          'cansava o público',
          'O cachorro foi o primeiro crítico. Um artigo cantado chega mais longe.',
        ],
        wrong: [
          ['custava caro', 'A ata diz que não custaria nada.'],
          ['dependia do tempo', 'Para a chuva havia a marquise.'],
          ['expunha um vizinho', 'Os artigos não falam de ninguém da cidade.'],
          ['repetia outra obra', 'Ninguém tinha feito aquilo antes. O cachorro entendeu por quê.'],
        ],
      },
      {
        text: [
          'Achamos na beira do rio trinta e dois sapatos sem par. Norberto furou, Zenilda amarrou, e na quarta tentativa o bicho parou em pé. Dá para andar em volta dele e procurar o próprio chinelo. As crianças já lhe fizeram uma música, e um senhor veio de longe para fotografar.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Para falar do direito de ir e vir, o grupo fez',
        right: ['uma escultura', 'Tem volume, fica em pé, e se anda em volta dela.'],
        wrong: [
          ['uma canção', 'A música é das crianças, e veio depois.'],
          ['uma fotografia', 'Quem fotografa é o visitante.'],
          ['uma coreografia', 'Quem anda em volta é o público. O bicho fica parado.'],
          ['uma colagem', 'Também junta coisas achadas, mas sobre uma superfície.'],
        ],
      },
      {
        text: [
          verse(
            'Tenho quatro pés e não ando.',
            'De dia me ocupam a sacola,',
            'o jornal, o namoro, a conversa.',
            'De noite um homem me chama de cama.',
            '',
            'Ontem me puseram um ferro no meio,',
            'para que ninguém se deite.',
            'Continuo aberto ao público',
            'que tem para onde ir.',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'Quem fala nesse poema é',
        right: ['um banco de praça', 'Serve a todos de dia. O ferro expulsa quem não tem casa.'],
        wrong: [
          ['uma mesa de bar', 'Ela também tem quatro pés e muita conversa. Nela ninguém se deita.'],
          ['uma cama de hotel', 'O homem a chama de cama porque não tem uma.'],
          ['um portão de museu', 'O “aberto ao público” é ironia de quem mora ao ar livre.'],
          [
            'um cavalo de parque',
            'Quatro pés, e parado. Mas jornal e namoro pedem um assento comprido.',
          ],
        ],
      },
      {
        text: [
          '— Ela ganha a causa, e o coro canta.',
          '— E na vida, ganhou?',
          '— Ainda não.',
          '— Então quem sair daqui vai dormir tranquilo. Feche a cortina com o juiz de caneta no ar.',
          '— Aí ninguém dorme.',
          '— Pois é.',
          '— Eu queria que dormissem. Só hoje.',
          source('Conversa de dois autores, escrita para este livro.'),
        ],
        q: 'Os dois autores discordam quanto',
        right: [
          'ao desfecho da peça',
          'Um quer a vitória cantada. O outro, uma caneta que não assina.',
        ],
        wrong: [
          ['ao tema da peça', 'Os dois querem contar a mesma causa.'],
          ['ao elenco da peça', 'O juiz e a mulher ficam, com qualquer dos dois.'],
          ['à música da peça', 'O coro canta só se ela ganhar: a briga é por essa vitória.'],
          ['à duração da peça', 'A cortina desce na mesma hora. Muda o que ela esconde.'],
        ],
      },
      {
        text: [
          'Na vila, os concertos são de graça, e há lugar para todos. Quem não gosta do repertório pode reclamar, e há quem reclame muito bem. Na terça, dia em que o salão fica vazio, o coro da associação pediu para ensaiar lá. Responderam que o salão é para artistas.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'À luz do artigo 27, o que se nega aos moradores é o direito de',
        right: ['fazer arte', 'Participar da vida cultural é mais do que ocupar uma cadeira.'],
        wrong: [
          ['ver arte', 'Os concertos são de graça, com lugar para todos.'],
          ['criticar arte', 'Reclamar eles podem, e reclamam bem.'],
          ['vender arte', 'O coro não queria cobrar nada. Queria ensaiar.'],
          ['assinar arte', 'A autoria seria protegida pelo mesmo artigo. Aqui não houve obra.'],
        ],
      },
    ],
  },
});
