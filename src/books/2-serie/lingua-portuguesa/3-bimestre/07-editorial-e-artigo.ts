/*
 * Defines the topic `t7`, which contrasts the unsigned editorial with the signed opinion article
 * and then teaches the five-part intervention proposal of the Enem essay. Two short opposing texts
 * in the reading supply the example, and the exercises, open questions and quiz apply its
 * vocabulary to fresh invented cases. The whole lesson is literal data handed to `topic` when the
 * module loads, with layout helpers used in the prose and exercise helpers in `activities`. Later
 * sections assume the terms defined in the reading, so a definition changed there has to be
 * followed through the answers and their explanations.
 */
import { callout, figure, heading, list, source, topic } from '#book/write.ts';
import { complete, pairs, reread, statements } from './pieces.ts';

/**
 * The five elements listed in the reading are the answer key for several items. A proposal with
 * agent and action only lacks three, 5 - 2, which is why that statement is false and its
 * explanation names means, purpose and detail. The ambulance item supplies action, means, purpose
 * and detail, leaving the agent as the single gap; adding a subject to its text would break the
 * answer. The figure's `alt` repeats both callout titles and Roque's signature, so they change
 * together. Wording such as "a última frase" or "a segunda frase, em itálico" ties questions to
 * sentence order and to the asterisks.
 */
export default topic({
  id: 't7',
  title: 'Com e sem assinatura',
  skills: ['EM13LP37'],

  reading: [
    'O remédio de Genoveva saiu da farmácia às nove, deu três voltas pelo bairro e voltou para a prateleira. O entregador procurava a casa 40. Havia duas. A dela era a terceira, atrás da mangueira.',
    'Na sexta, dois textos da *Peneira* brigavam por causa disso, um ao lado do outro:',
    figure('07-paginas.svg', {
      alt: 'Duas páginas de jornal. À esquerda, “Editorial: Placa já”, e no lugar da assinatura um quadro tracejado que diz “sem nome”. À direita, “Artigo: Que nome?”, assinado por Roque, carteiro.',
      caption: 'Procure embaixo antes de ler em cima.',
    }),
    callout(
      'Placa já',
      'Este jornal pede placas e números em todas as ruas. Casa que ninguém encontra fica longe da encomenda, do remédio e da ambulância. Um bom carteiro resolve, até se aposentar.',
    ),
    callout(
      'Que nome?',
      'Há trinta anos entrego cartas sem placa e sem erro. Conheço a rua do Jambo e o beco da Moça que Canta. Na prefeitura, são Projetada 3 e Projetada 4. Antes de pregar a placa, perguntem a quem mora. *Roque, carteiro*',
    ),

    heading('Quem responde pelo texto'),
    'O **editorial** fala pela casa inteira. Elói, por exemplo, torcia por Roque. Não adiantou: ali ele também é “este jornal”. Para discordar, teria de escrever um **artigo de opinião** e pôr o nome embaixo. A *Peneira* publicaria, como publicou o do carteiro.',
    'Nos dois há uma **tese**, a ideia defendida, e **argumentos**, as razões que a seguram.',

    heading('Alguém devia fazer alguma coisa'),
    'Foi o que disse a fila da farmácia. Na redação do Enem, essa frase vale pouco. A **proposta de intervenção** precisa de cinco elementos:',
    list(
      '**Agente**, quem age: a associação de moradores',
      '**Ação**, o que faz: vai pintar as placas',
      '**Meio**, como faz: com sobras da marcenaria',
      '**Finalidade**, para quê: para que nenhum remédio volte',
      '**Detalhamento**, algo mais sobre um dos outros: a associação se reúne às terças',
    ),
    'O remédio de Genoveva chegou no sábado. Quem o levou foi Roque, e cada lado achou que isso lhe dava razão.',
  ],

  activities: [
    reread(
      't7',
      ['t7', 'Quem responde pelo texto'],
      ['t7', 'Alguém devia fazer alguma coisa'],
      ['t5', 'O lide'],
    ),
    statements(
      't7',
      [
        'O editorial sai sem assinatura porque ninguém quer se responsabilizar por ele.',
        false,
        'Responde o jornal inteiro. É mais gente, e não menos.',
      ],
      [
        'Um jornal que publica um artigo contrário ao seu editorial entra em contradição.',
        false,
        'São duas vozes, e cada uma tem dono. Contradição seria pedir a placa na linha 2 e recusá-la na 5.',
      ],
      [
        'Quem trabalha no jornal pode discordar do editorial nas páginas do próprio jornal.',
        true,
        'Num artigo, com o nome embaixo e a coragem em cima.',
      ],
      [
        'Na redação do Enem, dizer quem deve agir e o que deve fazer já completa a proposta.',
        false,
        'Faltam o meio, a finalidade e um detalhe. “A prefeitura deve pôr placas” ainda é um pedido.',
      ],
      [
        'Um texto pode juntar argumentos verdadeiros e defender uma tese errada.',
        true,
        'Roque nunca perdeu uma carta. Disso não se segue que o próximo carteiro vá achar o beco.',
      ],
    ),
    pairs(
      't7',
      ['Editorial', 'A casa inteira responde'],
      ['Artigo de opinião', 'Responde quem assinou'],
      ['Agente', 'Quem põe a mão na massa'],
      ['Finalidade', 'Aonde se quer chegar'],
    ),
    complete(
      't7',
      ['A ideia que um texto de opinião defende é a sua ___.', 'tese'],
      ['O texto que dá a opinião do jornal, sem assinatura, chama-se ___.', 'editorial'],
    ),
  ],

  questions: [
    {
      ask: 'Você trabalha num jornal que publicou um editorial contra o recreio comprido. Você é a favor. Escreva as duas primeiras frases do seu artigo.',
      hint: 'Quando o jornal de Débora pediu silêncio na sorveteria, ela começou assim: “Ontem este jornal quis silêncio. Eu tinha acabado de rir ali, de boca cheia”. Quem discorda da própria casa precisa mostrar que leu o que ela disse. O que, no editorial do recreio, merecia um “é verdade”?',
    },
    {
      ask: 'Ouça um “alguém devia…” na sua casa ou na fila do mercado. Complete-o com os cinco elementos.',
      hint: '“Alguém devia consertar esse portão” ganhou um agente (o time de vôlei), um meio (a solda do tio de um deles) e uma finalidade (a bola parar de fugir). Sobrou o detalhe: em que dia, de que cor, com que dinheiro? Comece pelo agente. É dele que a frase foge.',
    },
  ],

  quiz: {
    id: 'qzT7',
    label: 'Editorial e artigo de opinião',
    questions: [
      {
        text: [
          'Esta cidade merece placas bonitas. Este jornal já as pediu duas vezes, e com razão. “Sem placa, eu me perco na minha própria rua”, conta Edna, leitora da *Peneira*. Nós acreditamos que cada família deve dar o primeiro passo. O nosso é de alumínio, não enferruja e vem com os parafusos. Fale com Penha, na rua do Porto.',
          source('Texto inventado, tirado da página 3.'),
        ],
        q: 'Quem responde pela opinião desse texto?',
        right: [
          'Um anunciante',
          '“Nós acreditamos” parece editorial até chegarem os parafusos. Faltou a palavra “anúncio”.',
        ],
        wrong: [
          ['O jornal', 'Ele é citado com muito carinho, por quem precisa dele.'],
          ['Uma leitora', 'Edna responde pela frase dela, que está entre aspas.'],
          ['Um repórter', 'Há uma entrevistada, e para aí a semelhança com uma notícia.'],
          ['A prefeitura', 'Seria dela a obrigação das placas. O texto já as entrega em casa.'],
        ],
      },
      {
        text: [
          'Para que a ambulância não se perca à noite, é preciso pintar os números das casas com a tinta fluorescente que sobrou da quadra e que está no depósito desde agosto.',
          source('Proposta escrita para este livro.'),
        ],
        q: 'Que elemento falta a essa proposta de intervenção?',
        right: [
          'O agente',
          '“É preciso” não segura um pincel. Quem vai pintar: a escola, a associação, a prefeitura?',
        ],
        wrong: [
          ['A ação', 'Pintar os números das casas.'],
          ['O meio', 'É a tinta que sobrou da quadra.'],
          ['A finalidade', 'Está logo na abertura: que a ambulância encontre a casa.'],
          ['O detalhamento', 'Sabe-se até desde quando a tinta espera.'],
        ],
      },
      {
        text: [
          'Cabe à associação de moradores, a única que tem a chave do salão. Bastam uma caixa de lápis e a assembleia de março, a que todos vêm por causa do bolo. Com isso, nenhuma visita desistirá na esquina. Ah, faltava o principal: desenhar um mapa do bairro.',
          source('Proposta escrita para este livro.'),
        ],
        q: 'A última frase dá a essa proposta',
        right: [
          'a ação',
          'Havia quem, como e para quê. Só no fim se descobre o que vai ser feito.',
        ],
        wrong: [
          ['o agente', 'É a associação, desde a primeira linha. Só ela tem a chave.'],
          ['o meio', 'A assembleia, o bolo e os lápis já cuidavam disso.'],
          ['a finalidade', 'Veio na frase anterior: que as visitas cheguem.'],
          ['o detalhamento', 'A chave do salão já era um detalhe sobre o agente.'],
        ],
      },
      {
        text: [
          'Uma placa com o nome do homem? Ninguém sabe o nome. A estátua do porto veio por engano, de uma encomenda de outra cidade, com espada e cara de quem perdeu o barco. Há quem a queira na praça, longe do vento. Minha neta lhe dá bom-dia. Mas eu vi quem levantou este porto: mulheres com uma lata d’água em cada mão. O pedestal é largo, e ainda há quem se lembre dos rostos. *Genoveva Prado*',
          source('Artigo inventado, sobre um porto de Cruzeiro do Sul.'),
        ],
        q: 'Genoveva defende que a estátua',
        right: [
          'dê lugar a outra',
          'O pedestal fica, e sobem nele as mulheres das latas. Ela não precisou dizer “tirem o homem”.',
        ],
        wrong: [
          ['ganhe uma placa', 'É a ideia que ela derruba na primeira linha.'],
          ['vá para a praça', '“Há quem queira”: são outros, e por causa do vento.'],
          ['fique onde está', 'A neta votaria nisso. Depois dela vem um “mas”.'],
          ['volte à sua cidade', 'O engano explica a espada. Devolver a encomenda ninguém propõe.'],
        ],
      },
      {
        text: [
          'Pedalo há quarenta anos, e o meu cotovelo conhece cada buraco do parque. O médico, homem sério, recomendou uma rede. Em Recife, dizem, a ciclovia é um tapete. Nada disso obriga ninguém. Abram então o regulamento, artigo 9: “Os caminhos *serão* mantidos em bom estado”. Não está escrito “seriam, se desse”. *Rosalvo Nunes*',
          source('Artigo inventado.'),
        ],
        q: 'Para cobrar o conserto, Rosalvo se apoia principalmente em',
        right: [
          'uma norma escrita',
          'O cotovelo comove. O artigo 9 obriga, e é ele que vem depois do “então”.',
        ],
        wrong: [
          ['um caso vivido', 'É a queda que abre o texto. Ele mesmo admite que ela não basta.'],
          ['uma opinião médica', 'O doutor falou do cotovelo, e não do caminho.'],
          ['uma comparação', 'O tapete de Recife só serve para dar inveja.'],
          ['um dado numérico', 'Quarenta anos são de pedal. Os buracos, ele não contou.'],
        ],
      },
      {
        text: [
          'A panela caiu, e ninguém na cozinha olhou para o chão. Olharam para Kátia. “Fui eu?”, perguntou ela, da porta. Confesso que ri. Minha irmã é a melhor ajudante do clube e vai chegar a chefe. Mas uma cozinha em que a mais nova responde por todas as panelas precisa de uma escala na parede. *Nivaldo Brito*',
          source('Artigo inventado.'),
        ],
        q: 'No Tema 05, a notícia entregava o fato no lide. Esse artigo de opinião começa com',
        right: [
          'uma cena',
          'Uma panela, um silêncio, todos os olhos numa pessoa. A tese chega no fim, quando já concordamos.',
        ],
        wrong: [
          ['uma pergunta', 'A de Kátia vem depois do tombo, e já faz parte dele.'],
          ['uma confissão', 'Nivaldo confessa que riu, quando a panela já está no chão.'],
          ['um elogio', 'O da irmã amacia o leitor para o “mas”.'],
          ['uma previsão', 'Que ela será chefe, ele aposta lá pelo meio.'],
        ],
      },
      {
        text: [
          '“Rua sem nome é rua sem dono.” Nivaldo pintou isso no muro da marcenaria, com letra bonita. Um editorial citou o muro e discordou dele. Débora, num artigo, concordou com o muro. Foi Elói quem achou a gravação: no rádio, em 2011, uma ouvinte chamada Edna ligou para reclamar do gás e se despediu assim. Ela nem se lembrava.',
          source('Caso inventado.'),
        ],
        q: 'Se a Peneira publicar a frase entre aspas, de quem deve ser o nome que vem depois?',
        right: [
          'De Edna',
          'A frase saiu da boca dela, entre o gás e o até logo. Os outros a carregaram.',
        ],
        wrong: [
          ['De Nivaldo', 'A letra é dele, e merece elogio. As palavras já tinham dona.'],
          ['De Débora', 'Ela responde por concordar, o que também se assina.'],
          ['De Elói', 'Quem acha a fonte não vira a fonte.'],
          ['Do jornal', 'Ele responde pelo editorial, que dizia o contrário.'],
        ],
      },
      {
        text: [
          'Na semana passada, defendemos o baile no ginásio. Chegaram trinta cartas contra, e uma delas tem mapa. Medimos o ginásio outra vez: cabem os mesmos duzentos. Lemos tudo em voz alta, e dois de nós já não se falam no café. Quem espera daqui um sim ou um não vai esperar até o dia 20. Enquanto isso, este espaço fica aberto a mais cartas.',
          source('Editorial inventado.'),
        ],
        q: 'Diante da opinião contrária, o editorial',
        right: [
          'adia a sua decisão',
          'Nem sim nem não, até o dia 20. Um jornal também pode ficar em dúvida, desde que avise.',
        ],
        wrong: [
          ['reconhece o seu erro', 'Ele volta a medir e a ler, e não diz que estava errado.'],
          [
            'reforça a sua tese',
            'Os duzentos lugares continuam lá. O ginásio, porém, ficou em suspenso.',
          ],
          ['propõe um meio-termo', 'Meio baile em cada lugar resolveria o café. Ninguém o sugere.'],
          ['critica os leitores', 'As cartas foram lidas em voz alta, e ele pede mais.'],
        ],
      },
      {
        text: [
          'Rua de domingo é para criança. Por isso, a prefeitura deve fechar a rua do mercado, das oito ao meio-dia, com os cavaletes que emprestou ao circo e que voltam na sexta, para que as famílias possam lavar o carro com sossego.',
          source('Tese e proposta escritas para este livro.'),
        ],
        q: 'O que precisa mudar para a proposta servir à tese?',
        right: [
          'A finalidade',
          'A rua era para criança e terminou cheia de carros com espuma. Vale trocar o “para que”.',
        ],
        wrong: [
          ['O agente', 'Fechar uma rua é com a prefeitura mesmo.'],
          ['A ação', 'Com a rua fechada, dá para brincar.'],
          ['O meio', 'Os cavaletes estão no circo, mas chegam antes do domingo.'],
          ['O detalhamento', 'Das oito ao meio-dia: é claro e cabe na manhã.'],
        ],
      },
      {
        text: [
          'A biblioteca deve ficar com o gato. *Onde ele dorme, os ratos não roem.* Em março, só perderam a capa os livros da entrada, que ele não frequenta. Dirão que gato solta pelo. Solta, e pelo se varre. Que a diretoria lhe dê um crachá. *Eustáquio Melo*',
          source('Artigo inventado.'),
        ],
        q: 'Nesse artigo, a segunda frase, em itálico, é',
        right: [
          'um argumento',
          'Ela diz por que o gato deve ficar. Sem ela, Eustáquio só estaria pedindo.',
        ],
        wrong: [
          ['a tese', 'É a frase anterior: a biblioteca deve ficar com ele.'],
          ['um exemplo', 'Os livros de março são o exemplo, e provam essa frase.'],
          ['uma objeção', 'Essa vem com o “dirão” e é varrida logo depois.'],
          ['uma proposta', 'É o crachá, no fim.'],
        ],
      },
    ],
  },
});
