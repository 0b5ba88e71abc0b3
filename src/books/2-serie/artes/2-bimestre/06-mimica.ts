/*
 * Assembles a textbook chapter on mime and pantomime into one default-exported value, built once
 * when the module loads. The reading defines five techniques by name, then moves through Paris
 * theatre history to the difference between Libras and mime. Those definitions are the shared
 * vocabulary for what follows: the matching pairs, the true-or-false statements and several quiz
 * answers reuse the same terms and facts. The helpers receive literal text and the chapter id, so
 * consistency between the sections rests on the wording kept here.
 */
import { callout, figure, heading, list, memory, source, topic } from '#book/write.ts';
import { films, reflection, selects, statements } from './pieces.ts';

/**
 * The fifth and sixth quiz questions draw their five options from the technique list in the
 * reading: ponto fixo, isolamento, contrapeso, ampliação and pausa. Renaming one there means
 * renaming it in both questions, and for some terms in the memory pairs and statements as well. In
 * selects, five choices meet five items one to one, so each action is the answer once and its
 * spelling must agree in both places. The key 'BBBAAABBBB' holds ten letters for ten questions.
 * The fourth question's picture has no caption, leaving alt as its only description, and the
 * answer depends on which hand crosses the line.
 */
export default topic({
  id: 'c06',
  title: 'Mímica e Pantomima',
  skills: ['EM13LGG501'],

  reading: [
    'O cenário ficou em Feijó. O grupo Toalha de Mesa só descobriu em Belém, com a plateia já sentada. Na caixa certa havia quarenta metros de mangueira, e a peça precisava de uma porta, uma geladeira e uma escada.',
    'Adamor quase não fala. Foi até o meio do palco, parou diante de nada e girou a maçaneta. A porta emperrou. Ele a empurrou com o ombro, e uma senhora da terceira fila jurou depois que ouviu a madeira ranger.',
    'Isso é **mímica**, a arte de expressar com gestos, sem palavras. Quem a faz é o **mímico**. Quando os gestos contam uma história inteira, ela se chama **pantomima**.',

    heading('Como se levanta uma parede'),
    'Apoie as duas mãos no ar, à sua frente. Agora balance o corpo. As mãos foram junto? Então a parede também foi, e parede não passeia.',
    figure('06-parede.svg', {
      alt: 'Três quadros com a mesma pessoa, de perfil, e uma linha tracejada à frente dela. O corpo se inclina para trás, fica reto e se inclina para a frente. Nos três quadros as mãos tocam o mesmo ponto da linha.',
      caption: 'O corpo vai e volta. As mãos moram na parede.',
    }),
    list(
      '**Ponto fixo** é um lugar do ar de que a mão não sai.',
      '**Isolamento** é mexer uma parte do corpo e deixar as outras quietas.',
      '**Contrapeso** é a resposta do corpo à carga: a mala puxa para um lado, o quadril foge para o outro.',
      '**Ampliação** é o gesto de todo dia, maior e mais limpo, para chegar à última fila.',
      '**Pausa** é o instante parado em que a plateia entende.',
    ),
    'Ninguém vê a mala. O que se vê é o que ela faz com as costas de quem a carrega.',

    heading('Calados por lei'),
    'Em Paris, no começo do século XIX, poucos teatros tinham licença para peças faladas. Aos pequenos sobravam a acrobacia, a música e o gesto. Num deles, o Funambules, Jean-Gaspard Deburau cobriu o rosto de branco e fez de **Pierrot** a personagem mais querida da cidade. A regra protegia os teatros ricos. Acabou enchendo o mais barato.',
    'Um século depois, durante a guerra, o jovem Marcel Marceau ajudou a levar crianças judias da França ocupada até a fronteira com a Suíça. Era preciso passar sem barulho, e contam que ele as distraía com gestos. Mais tarde criou Bip, de chapéu amassado com uma flor no alto, e andou com ele pelos palcos do mundo por mais de cinquenta anos.',
    films('Veja Marceau andar contra o vento', 'Marcel Marceau marche contre le vent mime'),
    'No Brasil, a paranaense Denise Stoklos partiu da mímica para um teatro em que também se fala. Às vezes o corpo desmente o que a boca acabou de dizer.',

    heading('Libras não é mímica'),
    'O mímico inventa um gesto na hora e torce para ser entendido. A **Libras**, a Língua Brasileira de Sinais, tem vocabulário, gramática, gíria e poesia. Quem sinaliza usa o que a comunidade surda combinou e foi passando adiante, como você faz com as palavras. Desde 2002, uma lei a reconhece.',
    'Gestos também viajam mal. Na Bulgária, muita gente balança a cabeça de um lado para o outro para dizer sim. Antes de pedir um café lá, treine.',
    callout(
      'De pé ou sentado',
      'Encha um balão que não existe. A cada sopro ele cresce, e as mãos se afastam. Dê o nó. Passe-o a um colega, que precisa recebê-lo do mesmo tamanho. Quando chegar ao último da turma, alguém estoura. Quem se assustar ganhou.',
    ),
  ],

  activities: [
    selects('c06', {
      title: 'Adivinhe a mímica',
      instruction: 'Leia os gestos e escolha a ação.',
      choose: 'selecione a ação',
      choices: [
        'Puxar uma corda pesada',
        'Tocar uma parede invisível',
        'Comer algo muito azedo',
        'Estar com pressa',
        'Sentir um grande susto',
      ],
      items: [
        [
          'Os punhos se fecham, um na frente do outro. O corpo cai para trás, os calcanhares fincam, e tudo anda um palmo: ___',
          'Puxar uma corda pesada',
        ],
        [
          'As palmas param no ar, uma depois da outra. Procuram para cima, para o lado, e não acham o fim: ___',
          'Tocar uma parede invisível',
        ],
        [
          'Dois dedos levam uma coisa pequena à boca. Um olho se fecha sozinho, e os ombros sobem até as orelhas: ___',
          'Comer algo muito azedo',
        ],
        [
          'Olha o pulso, olha a esquina, olha o pulso. Um pé já foi embora e o outro ainda espera: ___',
          'Estar com pressa',
        ],
        [
          'Vinha assobiando. Trava no meio do passo, e a mão bate no peito antes de a boca se abrir: ___',
          'Sentir um grande susto',
        ],
      ],
      right: '✅ Correto! A mímica representa “{answer}”.',
      wrong: '❌ Ainda não. Observe melhor os gestos descritos e tente visualizar a cena.',
    }),
    memory('c06', {
      title: 'Pares sem palavras',
      symbol: '🤐',
      pairs: [
        ['Ponto fixo', 'A mão fica, o corpo balança'],
        ['Contrapeso', 'A mala puxa, o quadril responde'],
        ['Pantomima', 'Conta uma história sem falas'],
        ['Deburau', 'Vestiu o Pierrot de Paris'],
        ['Marcel Marceau', 'Pôs uma flor no chapéu de Bip'],
        ['Libras', 'Língua com gramática própria'],
      ],
      words: { done: '🤐 {total} pares, e ninguém disse nada. Pode respirar!' },
    }),
    statements(
      'c06',
      [
        'A plateia mede o peso de uma caixa pelo corpo de quem a levanta.',
        true,
        'Verdadeiro. A caixa não está lá. Joelhos, costas e fôlego é que dizem quanto ela pesa.',
      ],
      [
        'Para a parede parecer firme, as mãos acompanham o balanço do corpo.',
        false,
        'Falso. Se acompanham, a parede balança também. Elas ficam presas ao ponto fixo.',
      ],
      [
        'No Funambules, os atores ficavam calados por causa da licença do teatro.',
        true,
        'Verdadeiro. Diálogo era privilégio de poucas casas. O gesto era permitido a todas.',
      ],
      [
        'Uma frase em Libras pode ser gramaticalmente errada.',
        true,
        'Verdadeiro. Ela tem regras, como toda língua, e por isso é possível quebrá-las.',
      ],
      [
        'Um gesto feito com clareza é entendido em qualquer país.',
        false,
        'Falso. O balanço de cabeça dos búlgaros é claríssimo, e o visitante entende o contrário.',
      ],
    ),
    reflection(
      'c06',
      'Que pessoa você reconheceria de longe, só pelo modo como usa um objeto? Descreva as mãos dela.',
      'Antes de servir o café, meu avô bate duas vezes na…',
    ),
  ],

  questions: [
    {
      ask: 'Escreva uma pantomima de seis gestos: alguém encontra um envelope debaixo da porta.',
      hint: 'Decida antes o que há no envelope e não conte a ninguém. Se fosse um telefone tocando de madrugada, por exemplo, a mão que hesita já diria quase tudo. Numere os gestos. O quarto costuma ser uma boa hora para a pausa: é quando a personagem já sabe, e a plateia ainda não.',
    },
    {
      ask: 'Descreva uma pessoa com a mochila vazia e, depois, com a mochila cheia. As palavras “leve” e “pesada” estão proibidas.',
      hint: 'Comece pelos pés e suba. Com um botijão de gás, o que muda primeiro é o tamanho do passo, e depois a vontade de conversar. Cuidado com “ela sofre”, que é outra maneira de dizer “pesada”. Mostre a alça, o ombro, o degrau que ficou mais alto.',
    },
    {
      ask: 'A lei calou os teatros pequenos de Paris, e um deles lotou. Que outra proibição deu o resultado contrário?',
      hint: 'Pense numa casa, numa escola, num país. Um livro que ninguém lia até ser retirado da estante serve. Explique as duas metades: o que se queria impedir e o que as pessoas inventaram no lugar. Nem toda proibição falha, e o seu exemplo fica melhor se você disser por que essa falhou.',
    },
    {
      ask: 'Que gesto da sua família ou do seu município confundiria um visitante? Ensine-o a ele.',
      hint: 'Os nossos próprios gestos são invisíveis para nós. Peça a alguém que indique um caminho, conte um caso de pescador ou chame uma criança do outro lado da rua, e olhe as mãos e o queixo. Depois escreva em duas partes, como um manual: como se faz e quando não se deve fazer.',
    },
    {
      ask: 'Um colega diz: “Libras eu sei. É só fazer mímica.” O que você responde?',
      hint: 'Proponha a ele uma frase difícil: “Se tivesse chovido, eu não teria vindo ontem.” Por onde a mímica começaria? Uma língua resolve isso em segundos. Você também pode perguntar o que ele acharia de um estrangeiro que imitasse o som do português e dissesse que já sabe falar.',
    },
    {
      ask: 'Crie uma cena de um minuto para duas mãos. Elas se conhecem, brigam e fazem as pazes.',
      hint: 'Dê a cada mão um jeito de andar, para que ninguém as confunda. Uma pode ser tímida e ficar na beira da mesa. A briga funciona melhor por uma bobagem, como uma tampa de caneta. Ensaie devagar e escreva a cena de modo que outra pessoa consiga repeti-la.',
    },
    {
      ask: 'Um mímico e um locutor de rádio vão contar o mesmo gol. O que cada um faz melhor?',
      hint: 'Não procure um vencedor. Faça uma lista do que existe num gol: velocidade, nome do jogador, grito, silêncio antes do chute, o goleiro sentado na grama. Entregue cada coisa a um dos dois. Sobrou alguma que nenhum consegue contar? Talvez ela precise de uma terceira arte.',
    },
  ],

  quiz: {
    id: 'quiz-c06',
    key: 'BBBAAABBBB',
    questions: [
      {
        text: [
          'Entra nas pontas dos pés, com os braços em volta de uma coisa do tamanho de uma caixa de sapato. Escuta a porta. Experimenta atrás da cortina: sobra um pedaço. Debaixo da mesa, sobra também. Endireita um laço que entortou. Põe tudo na cadeira, estende o casaco por cima e sorri para quem chega.',
          source('Roteiro de pantomima escrito para este livro.'),
        ],
        q: 'Nessa pantomima, a personagem',
        right: [
          'esconde um presente',
          'O laço diz o que é; a cortina, a mesa e o casaco, para quê.',
        ],
        wrong: [
          ['espera uma visita', 'Alguém chega, e ela até sorri. Antes disso, cuidou só da caixa.'],
          ['procura um anel', 'Ela olha em vários lugares, mas para guardar, e não para achar.'],
          ['aprende um ofício', 'Faz várias tentativas, como um aprendiz. Nenhuma é de trabalho.'],
          ['foge de um bicho', 'Anda sem barulho e escuta a porta. Quem foge não arruma o laço.'],
        ],
      },
      {
        text: [
          '— Eu vi a panela. Era funda, e vinha cheia até a boca.',
          '— Viu que pesava?',
          '— Vi. Você dobrou os joelhos.',
          '— E o que faltou?',
          '— Você tinha acabado de tirá-la do fogo. E abraçou a panela como quem pega um gato.',
          source('Conversa depois do ensaio, escrita para este livro.'),
        ],
        q: 'O que o mímico deixou de mostrar na panela?',
        right: [
          'A temperatura',
          'Panela que sai do fogo não se abraça. O corpo tinha de fugir do calor.',
        ],
        wrong: [
          ['O peso', 'Os joelhos dobrados mostraram isso.'],
          ['O tamanho', 'A colega viu até que ela vinha cheia.'],
          ['A profundidade', 'Ela percebeu que a panela era funda.'],
          ['A textura', 'Lisa ou áspera, ninguém quis saber. A queixa é sobre o fogo.'],
        ],
      },
      {
        text: [
          'Senhor comissário, cumprimos a lei: no meu palco ninguém abre a boca. Sem falas, porém, preciso de mais acrobatas, de mais pó branco e de mais lampiões, para que se veja cada sobrancelha. O público enche a casa e a calçada, até aos domingos, por três moedas. Permita que sejam quatro.',
          source('Carta de um dono de teatro, em Paris, inventada para este livro.'),
        ],
        q: 'O dono do teatro pede licença para',
        right: ['aumentar o ingresso', 'De três moedas para quatro. O silêncio saiu caro.'],
        wrong: [
          [
            'dar falas aos atores',
            'Seria o pedido esperado. Ele aceita a lei e reclama da despesa.',
          ],
          ['abrir aos domingos', 'Aos domingos o teatro já enche.'],
          ['ocupar a calçada', 'O público está lá, como prova do sucesso.'],
          ['acender mais lampiões', 'Os lampiões explicam a conta, e não dependem do comissário.'],
        ],
      },
      {
        text: [
          figure('06-quiz-linha.svg', {
            alt: 'Um mímico, de perfil, diante de uma linha tracejada. Uma das mãos se apoia na linha, e a outra passa para o lado de lá. A cabeça, o joelho e os pés ficam do lado de cá.',
          }),
        ],
        q: 'A linha tracejada marca uma parede invisível. O que o mímico fez atravessá-la?',
        right: ['Uma das mãos', 'A outra ficou no ponto fixo. Esta esqueceu que havia parede.'],
        wrong: [
          ['A cabeça', 'Ela chega perto da linha e para antes.'],
          ['O cotovelo', 'Os dois cotovelos estão do lado do corpo.'],
          ['O joelho', 'O joelho se dobra para a frente, sem passar.'],
          ['Um dos pés', 'Os dois pés pisam do lado de cá.'],
        ],
      },
      {
        text: [
          'Em casa, Norberto procura os óculos com um tapinha no bolso, e ninguém repara. No palco, apalpa a camisa, a calça, o bolso do vizinho de cena. Cada tapa é mais largo que o anterior, e o último chega à fila de trás.',
        ],
        q: 'Para levar ao palco o gesto de casa, Norberto usou',
        right: ['a ampliação', 'É o mesmo tapinha, que cresce até ser visto de longe.'],
        wrong: [
          ['a pausa', 'Ele não para um instante.'],
          ['o isolamento', 'Ninguém ficou quieto, nem o bolso do vizinho.'],
          ['o contrapeso', 'Óculos não pesam a ponto de entortar o corpo.'],
          ['o ponto fixo', 'As mãos viajam de bolso em bolso, sem lugar marcado no ar.'],
        ],
      },
      {
        q: 'Ludmila ergue um balde que não existe, e o tronco se inclina para o outro lado. Que técnica é essa?',
        right: ['Contrapeso', 'O corpo foge da carga para não cair. Assim o balde parece cheio.'],
        wrong: [
          ['Isolamento', 'Seria mexer o braço e deixar o tronco quieto.'],
          ['Ponto fixo', 'Seria deixar a mão parada no ar. O balde está subindo.'],
          ['Ampliação', 'Ela aumentaria o gesto inteiro, sem precisar pender para um lado.'],
          ['Pausa', 'Uma parada ajudaria a plateia a entender. Aqui há movimento.'],
        ],
      },
      {
        text: [
          'Na escola me explicaram as regras da Libras. Em 2002 veio a lei, e fizemos festa. Mas eu já sabia. Na minha casa há quatro surdos, e minha filha, que ouve, pediu leite com as mãos aos onze meses. Ninguém tinha dado aula a ela. Foi no colo, como a minha avó fez comigo.',
          source('Depoimento de Clotilde, escrito para este livro.'),
        ],
        q: 'O que convenceu Clotilde de que a Libras é uma língua, e não mímica?',
        right: [
          'O aprendizado em família',
          'Ela viu a filha aprender no colo, sem aula, como se aprende a falar.',
        ],
        wrong: [
          ['A gramática própria', 'A escola mostrou as regras. Ela já estava convencida.'],
          ['O reconhecimento em lei', 'A lei foi motivo de festa, e não de descoberta.'],
          ['A diferença entre países', 'Clotilde não fala disso, embora cada país tenha a sua.'],
          [
            'A expressão do rosto',
            'O rosto faz parte dos sinais, mas o depoimento trata das mãos e do colo.',
          ],
        ],
      },
      {
        text: [
          'Fausto quer se sentar. A cadeira, que não existe, está baixa. Ele a regula, senta, levanta. Alta. Regula. Baixa. Na quarta vez a plateia já ria antes. Na oitava, com a mesma paciência, ele desrosqueou tudo e recomeçou, e uma senhora pediu socorro.',
          source('Crítica escrita para este livro.'),
        ],
        q: 'Segundo a crítica, a graça da cena está',
        right: ['na insistência', 'Oito vezes a mesma cadeira, sem perder a paciência.'],
        wrong: [
          ['na surpresa', 'A plateia ri antes do gesto: já sabe o que vem.'],
          ['no constrangimento', 'Outro ficaria vermelho. Ele nem percebe que há plateia.'],
          ['na vaidade', 'Ele quer apenas se sentar, e não parecer elegante.'],
          [
            'no exagero',
            'Ele não aumenta o gesto. Na oitava vez, está tão calmo quanto na primeira.',
          ],
        ],
      },
      {
        text: [
          'Lisboa, terça-feira. No balcão, um senhor provou a sopa, apertou a ponta da própria orelha e olhou para a cozinheira. Achei que ele ouvia mal e repeti o meu bom-dia mais alto. Ela ficou vermelha e lhe serviu outra concha, de graça. Preciso aprender a ler orelhas.',
          source('Diário de viagem escrito para este livro.'),
        ],
        q: 'Com o gesto na orelha, o senhor fez',
        right: [
          'um elogio',
          'A cozinheira corou e caprichou. Para os portugueses, o gesto quer dizer “ótimo”.',
        ],
        wrong: [
          ['um pedido', 'Ele ganhou mais sopa, mas como agradecimento.'],
          ['uma queixa', 'De uma queixa não viria outra concha com o rosto corado.'],
          ['um convite', 'Ninguém foi chamado para nada.'],
          ['uma despedida', 'Ele ficou, e com o prato cheio.'],
        ],
      },
      {
        text: [
          'A Rosalva diz que tudo começa nos olhos: olhe para a xícara, e a plateia olha também. Comigo não funciona. Olho e não há nada. Aí deixo um vão entre o polegar e o indicador, da grossura da asa. O vão esquenta. Só então os olhos acreditam, e as costas, que são preguiçosas, vão atrás.',
          source('Caderno de Adamor, escrito para este livro.'),
        ],
        q: 'Para Adamor, o objeto invisível aparece primeiro',
        right: ['nos dedos', 'O vão da asa vem antes. O resto do corpo acredita nele depois.'],
        wrong: [
          ['nos olhos', 'Esse é o caminho de Rosalva, e com ele não funciona.'],
          ['nas costas', 'Elas respondem por último.'],
          ['na respiração', 'Ela também ajuda um mímico, mas o caderno não a menciona.'],
          [
            'na memória',
            'Lembrar-se de uma xícara ajudaria. Ele parte de um espaço entre os dedos.',
          ],
        ],
      },
    ],
  },
});
