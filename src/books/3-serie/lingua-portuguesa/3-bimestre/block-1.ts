/*
 * Assembles one block of the book as a plain data object: three imported topics, a few
 * curiosities, a true-or-false activity and a five-question quiz. The topics come ready-made from
 * their own modules, and judge() turns the statements into an activity while this module loads, so
 * whoever imports the default export gets finished data. The activity and the quiz draw on what
 * the topics teach, and several explanations mention their characters and scenes, so a change to a
 * topic can leave an explanation here pointing at nothing. The closing satisfies checks the object
 * against Section at compile time while keeping its own inferred type.
 */
import { source, type Section } from '#book/write.ts';
import t1 from './01-curadoria.ts';
import t2 from './02-ouvir-um-filme.ts';
import t3 from './03-ler-um-plano.ts';
import { judge } from './pieces.ts';

/**
 * The block id is passed again to judge(), and the quiz id and label repeat the block's number and
 * title, so rename them together. Statements are triples of sentence, truth value and explanation;
 * there are eight, five true and three false, and the instruction spells out "Oito" by hand, so
 * adding one means editing that text too. In the quiz, the right option stands apart from four
 * wrong ones, each paired with its explanation. That makes five options, matching the letters A to
 * E, and key has five letters for five questions: adding a question means extending key as well.
 * Options start in lowercase when they finish the stem, and with a capital when the stem is a full
 * question.
 */
export default {
  id: 'b1',
  title: 'Curadoria e Leitura de Sons e Imagens',
  about: 'Uma caixa de filmes, um homem de olhos fechados e um pênalti',
  topics: [t1, t2, t3],

  curiosities: [
    'Um dos primeiros guias da internet, em 1994, era uma lista feita à mão por dois estudantes. Eles punham cada página na sua gaveta, como quem guarda meias. 🧦',
    'A palavra “algoritmo” vem do nome de Al-Khwarizmi, um sábio da Pérsia do século IX. Ele nunca recomendou um vídeo a ninguém. 🧮',
    'Em 1923, uma revista americana contratou Nancy Ford para conferir nomes e datas antes da impressão. Checar virou profissão, e ela foi das primeiras. 🔎',
  ],

  activities: [
    judge(
      'b1',
      {
        title: 'Verdadeiro ou falso?',
        instruction: 'Oito afirmações sobre os três tópicos. Cada uma se responde uma vez.',
        buttons: ['Verdadeiro', 'Falso'],
      },
      [
        'Duas pessoas podem fazer a mesma busca, no mesmo dia, e receber listas diferentes.',
        true,
        'A busca personalizada considera o lugar, a língua e o que cada pessoa costuma abrir. A lista já vem com um palpite.',
      ],
      [
        'Uma boa curadoria reúne o maior número possível de textos confiáveis sobre o assunto.',
        false,
        'Reunir é só o começo. Graça tinha vinte textos confiáveis e ficou com quatro, porque cada um precisava acrescentar algo.',
      ],
      [
        'Um filme pode caber em duas seleções diferentes e parecer outro em cada uma.',
        true,
        'Foi o que aconteceu com o menino que corre. Os vizinhos de uma obra dizem ao público em que reparar.',
      ],
      [
        'O silêncio faz parte da trilha sonora de um filme.',
        true,
        'Ele é escolhido, como a música. Na cena da carta, foi a falta de qualquer som que fez o mundo parar.',
      ],
      [
        'Quando a música sai de um rádio ligado na cena, ela é um som não diegético.',
        false,
        'O rádio está no mundo da história, e as personagens o escutam. Por isso o som é diegético, mesmo sendo música.',
      ],
      [
        'Aquilo que ficou fora do quadro pode assustar mais do que aquilo que aparece nele.',
        true,
        'O que está fora de campo continua na história, e é o público que o desenha. A imaginação raramente desenha pequeno.',
      ],
      [
        'Um plano geral pode mostrar que uma personagem se sente só.',
        true,
        'Basta que o lugar seja grande e ela, pequena. Adalberto, no campo vazio, não precisou dizer nada.',
      ],
      [
        'A câmera baixa, apontada para cima, indica que a personagem tem poder na história.',
        false,
        'Ela pode sugerir isso, mas também pode ser a vista de um bebê no tapete. O sentido do ângulo depende da cena.',
      ],
    ),
  ],

  quiz: {
    id: 'qzB1',
    label: 'Bloco I - Curadoria e Leitura de Sons e Imagens',
    key: 'DCABE',
    questions: [
      {
        text: [
          '**Dia 6.** *O quinto.* Um cobrador de impostos esconde na peruca o ouro do rei. Filmado em Goiás.',
          '**Dia 13.** *A modista do vice-rei.* Uma costureira lê os bilhetes que acha nos bolsos dos fregueses. Comédia. Filmado no Rio de Janeiro.',
          '**Dia 20.** *Sinos de Mariana.* Um músico escravizado compõe a missa que outro vai assinar. Leve lenço. Filmado em Goiás.',
          '**Dia 27.** *Dona Maria não dorme.* Em Lisboa, a rainha ouve passos no corredor. Ninguém mais ouve. Filmado em Portugal.',
          source('Programação inventada para este livro, com os filmes.'),
        ],
        q: 'O critério que une os quatro filmes dessa programação é',
        right: [
          'a época em que se passam',
          'O ouro do rei, o vice-rei, a peruca e a rainha levam todos ao mesmo século XVIII.',
        ],
        wrong: [
          [
            'o ofício das personagens',
            'Cobrador, costureira e músico parecem uma série. A rainha insone a interrompe.',
          ],
          [
            'o lugar das filmagens',
            'Goiás aparece duas vezes. Os outros dois filmes vêm de longe.',
          ],
          [
            'o efeito sobre o público',
            'A programação avisa onde se ri e onde se chora. É justamente aí que os filmes diferem.',
          ],
          [
            'a desobediência das personagens',
            'O cobrador engana o rei, e a costureira é curiosa. O músico obedece, e a rainha é quem manda.',
          ],
        ],
      },
      {
        text: [
          '**Recreio: quatro textos escolhidos por Sheila**',
          '1. Uma pesquisa que fiz este ano com a turma: depois de um intervalo de trinta minutos, houve menos gente olhando pela janela.',
          '2. O artigo “Ninguém pensa de bexiga cheia”, do professor Eurípedes.',
          '3. Uma história em quadrinhos em que o sinal toca, e a bola fica parada no ar.',
          '4. Uma carta de 1987, achada no arquivo, com o mesmo pedido que eu faço.',
          'Li também dois textos a favor de um recreio mais curto. São bons, e ficaram na gaveta.',
          source('Lista escrita para este livro.'),
        ],
        q: 'Essa curadoria serve melhor a quem precisa',
        right: [
          'sustentar uma opinião sobre o assunto',
          'Os quatro empurram para o mesmo lado, o do “pedido que eu faço”. O que puxava para o outro ficou na gaveta.',
        ],
        wrong: [
          [
            'comparar opiniões sobre o assunto',
            'Sheila chegou a ler os dois lados. Quem recebe a lista só encontra um.',
          ],
          [
            'conhecer a história do assunto',
            'A carta de 1987 é antiga, mas está ali como reforço do pedido, sozinha no passado.',
          ],
          [
            'explicar o assunto a crianças',
            'Os quadrinhos serviriam. A pesquisa e o artigo falam com gente maior.',
          ],
          [
            'reunir dados sobre o assunto',
            'Há uma pesquisa, feita com uma turma só. Os outros três textos trazem argumento, cena e memória.',
          ],
        ],
      },
      {
        text: [
          'Na imagem, Eurípedes anda pela loja vazia. Fecha as gavetas, uma por uma. Tira da parede o retrato do avô e o embrulha em jornal. Na porta, do lado de fora, alguém cola um papel: VENDE-SE.',
          'Durante toda a cena, ouve-se a voz dele ao telefone:',
          '— Movimento bom, mãe. Hoje quase não sentei. Vieram até os primos do vovô, lembra? Semana que vem a senhora passa aqui e vê.',
          source('Cena escrita para este livro.'),
        ],
        q: 'Nessa cena, a voz ao telefone tem a função de',
        right: [
          'contradizer o que se vê',
          'O ouvido recebe uma loja cheia, e o olho, uma loja que acabou. Dessa distância nasce a pena que sentimos dele.',
        ],
        wrong: [
          [
            'anunciar o que vai acontecer',
            'Ele marca uma visita para a semana que vem. A imagem nos diz que não haverá o que visitar.',
          ],
          [
            'revelar uma lembrança',
            'O avô está no retrato e na conversa. Mas a voz não volta ao passado: mente sobre o presente.',
          ],
          [
            'ligar dois lugares distantes',
            'Todo telefonema faz isso. Aqui, porém, a câmera nunca vai até a mãe.',
          ],
          [
            'explicar o que se vê',
            'Seria assim se ele contasse por que vendeu a loja. Ele conta o oposto.',
          ],
        ],
      },
      {
        text: [
          'Plataforma vazia. Um cego afina o violino. Aurélio se senta ao lado dele, e o violino se cala. Cai uma chuva fina, e os dois recuam para baixo da telha. No guichê fechado, alguém ri. O cego ri também. Longe, um trem apita, e Aurélio se levanta. Um sino começa a bater, cada vez mais depressa. O trem passa sem parar. A chuva acabou, o sino não.',
          '— Que silêncio — diz o cego.',
          source('Cena escrita para este livro.'),
        ],
        q: 'Qual desses sons é não diegético?',
        right: [
          'O sino',
          'Ele bate enquanto o cego, que ouve tudo, elogia o silêncio. Só o público o escuta.',
        ],
        wrong: [
          [
            'O violino',
            'Um violino costuma tocar só para nós. Este está nas mãos de uma personagem.',
          ],
          ['A chuva', 'Os dois se protegem dela. Ela molha a história.'],
          ['O riso', 'Não se vê quem ri, mas o cego ouve e ri junto.'],
          ['O apito', 'Foi ao ouvi-lo que Aurélio se levantou.'],
        ],
      },
      {
        text: [
          'Plano médio. Nicéia está na cozinha escura, diante de um bolo torto com uma vela. Atrás dela, fora de foco, há uma janela.',
          'Ela sopra a vela e corta uma fatia.',
          '— Ninguém lembrou — diz ao gato. — Melhor. Sobra mais.',
          'Na janela, sempre embaçado, passa um balão. Depois outro. Depois onze chapéus de papel, em fila, abaixados. Nicéia lambe a faca.',
          source('Cena escrita para este livro.'),
        ],
        q: 'Do modo como foi enquadrada, a cena leva o público a',
        right: [
          'saber mais do que a personagem',
          'A janela está no quadro e fora da vista dela. Nós já esperamos o grito de “surpresa!”.',
        ],
        wrong: [
          [
            'sentir a solidão da personagem',
            'Isso dura até o primeiro balão. Daí em diante, a pena vira cumplicidade.',
          ],
          [
            'duvidar do que diz a personagem',
            'O “melhor” dela soa falso, é verdade. Só que isso está na fala, e o enquadramento trabalha na janela.',
          ],
          [
            'ver com os olhos da personagem',
            'Para isso a câmera teria de olhar da cadeira dela. Ela está do outro lado da mesa.',
          ],
          [
            'descobrir o passado da personagem',
            'O bolo diz que ela faz anos. De outros aniversários, a cena não mostra nada.',
          ],
        ],
      },
    ],
  },
} satisfies Section;
