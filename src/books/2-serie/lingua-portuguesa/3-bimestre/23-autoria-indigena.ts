/*
 * Teaches the difference between speaking and being spoken for, through Indigenous authorship and
 * representation, and then moves to magical realism. The whole lesson is one literal handed to
 * topic(), whose result is the default export, so everything is built once, when the module loads.
 * The reading defines the terms, and the activities and quiz lean on them: the quiz mostly applies
 * them to invented passages, so a definition changed in the reading can make an answer further
 * down wrong. Helper calls run first, and their results take their place in the arrays beside
 * plain strings, which makes array order the order of the lesson's content.
 */
import { callout, figure, heading, list, source, steps, topic, verse } from '#book/write.ts';
import { complete, pairs, reread, statements } from './pieces.ts';

/**
 * The id 't23' is typed again in every activity call and within 'qzT23', so change them together.
 * 'Falar e ser falado' in reread repeats a heading letter for letter. A statements row holds
 * claim, verdict, reason; only the Article 232 row is true. Each quiz question has one right pair
 * and four wrong ones, answer before explanation. Some answers are positions: 'Na terceira' holds
 * only while the claim about what Graciela wants stays third in steps(). Prompts may stop
 * mid-sentence, so every option must complete them: 'em sinal de' takes 'luto', 'é quem' takes
 * 'desenhou'.
 */
export default topic({
  id: 't23',
  title: 'Quem fala na tribuna',
  skills: ['EM13LP48'],

  reading: [
    'Um terno branco, um microfone, tinta preta de jenipapo. Em 4 de setembro de 1987, Ailton Krenak não precisou de mais nada na tribuna da Assembleia Constituinte.',
    'Com voz calma, falou dos direitos dos povos indígenas. Enquanto falava, foi cobrindo o rosto de preto, em sinal de luto.',
    'A Constituição de 1988 dedica um capítulo a esses povos. O artigo 231 lhes reconhece as terras, as línguas, as crenças e os modos de se organizar. O 232 diz que podem ir à Justiça em nome próprio. Ou seja: sem que outro fale por eles.',

    heading('Falar e ser falado'),
    figure('23-baloes.svg', {
      alt: 'Dois quadros com as mesmas duas pessoas, um homem de chapéu e uma mulher de tranças. No primeiro, o balão de fala sai da boca dele, e dentro do balão está ela, de boca fechada. No segundo, o balão sai da boca dela, e dentro dele está o homem.',
      caption: 'Nos dois quadros, alguém conta e alguém é contado.',
    }),
    'Em *Iracema*, que você já conhece, uma indígena ama, sofre e morre em frases muito bonitas. Todas são de José de Alencar. É uma **representação**: ela aparece como outro a viu.',
    'Em *Meu vô Apolinário*, Daniel Munduruku conta que, menino, tinha vergonha de ser chamado de índio na escola. O avô o levou ao rio e o mandou escutar. O neto escutou, cresceu e escreveu. É **autoria**: ele responde pelo que conta, com nome na capa.',
    'Krenak também tem o seu nas capas, como em *Ideias para adiar o fim do mundo* (2019). Em outubro de 2023, a Academia Brasileira de Letras o elegeu. Foi o primeiro indígena da casa, que já tinha 126 anos.',
    callout(
      'Conte as bocas',
      '“O povo do bairro é simples e alegre”, diz o guia. Um fotógrafo concorda. Uma turista, também. Quantas pessoas falaram? Quantas moram lá?',
    ),

    heading('A vila que esquecia os nomes'),
    'Para dizer a sua terra, Guimarães Rosa e Mia Couto mexeram nas palavras (Temas 16 e 22). O colombiano Gabriel García Márquez mexeu no espanto. Em *Cem anos de solidão* (1967), os moradores de Macondo perdem a memória e colam em cada coisa o nome dela, e a chuva dura quase cinco anos. Conta-se tudo com a voz de quem dá o preço do café. Já um bloco de gelo os deixa de boca aberta. É o **realismo mágico**. O autor ganhou o Nobel em 1982.',
  ],

  activities: [
    reread(
      't23',
      ['t23', 'Falar e ser falado'],
      ['t16', 'Palavra inventada'],
      ['t22', 'Uma língua que veio de navio'],
    ),
    statements(
      't23',
      [
        'Em “Iracema”, o leitor acompanha a colonização pela voz de uma mulher indígena.',
        false,
        'Ela é a heroína, e quem conta é um narrador de José de Alencar. Fala muito bem, e fala por ela.',
      ],
      [
        'Para pertencer à literatura indígena, um livro precisa tratar da vida na aldeia.',
        false,
        'Pode tratar da cidade, de futebol ou do fim do mundo. O que conta é quem escreve.',
      ],
      [
        'Quem não pertence a um povo faz mal em escrever sobre ele.',
        false,
        'Pode escrever, e bem. O engano é achar que, com isso, o povo já falou.',
      ],
      [
        'Um artigo da Constituição trata de quem fala pelos indígenas na Justiça.',
        true,
        'É o 232. A resposta dele: eles mesmos.',
      ],
      [
        'No realismo mágico, o narrador se assombra com o que conta.',
        false,
        'Ele segue a conversa, como se chovesse quatro anos em qualquer lugar. Quem se assombra é o leitor.',
      ],
    ),
    pairs(
      't23',
      ['Autoria', 'Responde pelo que conta'],
      ['Representação', 'Aparece como outro a viu'],
      ['Realismo mágico', 'Impossível, em tom de todo dia'],
      ['Artigo 232', 'Ir à Justiça em nome próprio'],
    ),
    complete(
      't23',
      ['O primeiro indígena eleito para a Academia Brasileira de Letras foi Ailton ___.', 'Krenak'],
      ['A vila de “Cem anos de solidão” chama-se ___.', 'Macondo'],
    ),
  ],

  questions: [
    {
      ask: 'Escolha uma notícia, uma propaganda ou uma página de livro didático que fale de um grupo de pessoas. Quem do grupo tem a palavra, e para dizer o quê?',
      hint: 'Num cartaz sobre pescadores, Reinaldo contou seis fotografias e nenhuma fala. A única frase entre aspas era do dono da loja de barcos. Faça duas colunas: de quem se fala, quem fala. Se uma delas ficar vazia, escreva a pergunta que faltou fazer.',
    },
    {
      ask: 'Conte um acontecimento impossível no tom de quem dá uma notícia sem importância. Depois conte um fato comum como se fosse um prodígio.',
      hint: 'Lourdes começou assim: “Na terça, minha avó atravessou a parede para não pisar no chão molhado”. O prodígio dela foi um ônibus vazio. Na primeira parte, ponha um detalhe de casa, como o chão molhado. Na segunda, ninguém pode piscar.',
    },
  ],

  quiz: {
    id: 'qzT23',
    label: 'Autoria indígena e realismo mágico',
    questions: [
      {
        text: [
          'A escola mudou o horário do almoço. “Agora a comida sai quente”, comemorou Lourdes, da cozinha. “Pedimos mais dez minutos de bola e levamos cinco”, contou um aluno. Segundo a diretora, os motoristas, que passam a almoçar às quatro, também ficaram satisfeitos. Da janela em frente, um vizinho gritou que preferia o sino antigo.',
          source('Notícia inventada.'),
        ],
        q: 'Quem aparece na notícia sem ter sido ouvido?',
        right: [
          'Os motoristas',
          'Quem garantiu que estavam satisfeitos foi a diretora. Às quatro, ninguém foi perguntar.',
        ],
        wrong: [
          ['As cozinheiras', 'Lourdes fala, e entre aspas.'],
          ['Os alunos', 'Um deles conta até o placar da negociação.'],
          ['A diretora', 'Ela fala até pelos outros.'],
          ['Os vizinhos', 'Um deles se fez ouvir sem microfone.'],
        ],
      },
      {
        q: 'Em 1987, Ailton Krenak falou à Constituinte sobre os direitos indígenas. Enquanto falava, cobriu o rosto de tinta preta, em sinal de',
        right: ['luto', 'A voz continuou calma. O jenipapo disse o que ela não gritou.'],
        wrong: [
          ['alegria', 'Também se pinta o rosto para festas. Ali, nada estava garantido.'],
          ['raiva', 'Motivos não faltavam. A calma da voz contava outra coisa.'],
          [
            'vergonha',
            'Foi o que Daniel Munduruku sentiu na escola, em menino. Krenak subiu à tribuna para ser visto.',
          ],
          ['gratidão', 'O capítulo que se podia agradecer só veio em 1988.'],
        ],
      },
      {
        text: [
          list(
            '**A farinheira:** “A minha é a melhor do Juruá”, ela me garantiu.',
            '**O barqueiro:** Cheguei às cinco, antes da neblina, e ele já estava rindo.',
            '**A costureira:** Pediram que eu sorrisse. Estou com três alfinetes na boca.',
            '**O relojoeiro:** Meu avô, que nunca chega na hora.',
            '**A sorveteira:** Ela é o nosso orgulho! Prove o de cupuaçu.',
          ),
          source('Legendas inventadas.'),
        ],
        q: 'Uma escola de Cruzeiro do Sul expôs cinco retratos do mercado. Qual das legendas foi escrita pela pessoa retratada?',
        right: [
          'A da costureira',
          'Os alfinetes estão na boca de quem diz “eu”. Falar não podia. Escreveu.',
        ],
        wrong: [
          ['A da farinheira', 'A frase é dela. O “ela me garantiu” mostra outra mão na caneta.'],
          ['A do barqueiro', 'Quem chegou às cinco foi o fotógrafo. O barqueiro é “ele”.'],
          ['A do relojoeiro', 'Um neto assina, e já entrega o avô.'],
          ['A da sorveteira', '“Nosso” é de quem se orgulha dela, e talvez tenha banca ao lado.'],
        ],
      },
      {
        q: 'Em que obra o autor conta como aprendeu, em menino, a gostar da própria origem?',
        right: [
          'Meu vô Apolinário',
          'Daniel Munduruku começa pela vergonha que sentia na escola e chega ao rio.',
        ],
        wrong: [
          ['Iracema', 'Alencar conta a origem dos outros, e a inventa em boa parte.'],
          [
            'Ideias para adiar o fim do mundo',
            'Krenak discute como vivemos todos. A infância dele não é o assunto.',
          ],
          ['Cem anos de solidão', 'São sete gerações de uma família inventada.'],
          ['Terra sonâmbula', 'Há um menino que lê em voz alta, e ele não é o autor.'],
        ],
      },
      {
        text: [
          'A associação da aldeia foi ao juiz, em nome próprio, e falou com intérprete. Ninguém discute de quem é a terra. A empresa de turismo só quer atravessar uma curva do rio, em julho, de barco e com banda de música. É o mês em que os mais velhos vão até ali, em silêncio, para estar com os seus mortos.',
          source('Caso inventado.'),
        ],
        q: 'A Constituição reconhece vários direitos aos povos indígenas. Qual deles a banda de música ameaça?',
        right: [
          'O da crença',
          'Em julho, aquela curva é lugar de rito. O que a música atravessa é o silêncio.',
        ],
        wrong: [
          ['O da terra', 'Todos concordam sobre o dono, a empresa também.'],
          ['O da língua', 'O juiz ouviu a associação na língua dela, com intérprete.'],
          ['O da organização', 'Ninguém quer mudar o modo como a aldeia se governa.'],
          ['O da defesa na Justiça', 'É o artigo 232, e está em pleno uso.'],
        ],
      },
      {
        text: [
          'Às segundas, os mortos da vila vinham buscar a correspondência, e o carteiro se queixava da lama no tapete. Numa terça, o trem das dez chegou às dez. Fecharam-se as lojas. Uma senhora se ajoelhou na plataforma. O padre pediu o bilhete de um passageiro e o guardou numa caixa de vidro.',
          source('Trecho de um romance inventado.'),
        ],
        q: 'O realismo mágico muda o espanto de lugar. Nessa vila, o trem foi recebido como',
        right: ['um milagre', 'Mortos, toda semana. Um trem na hora, nunca se tinha visto.'],
        wrong: [
          ['um incômodo', 'Incômodo é a lama no tapete.'],
          ['uma visita', 'Quem faz visita são os mortos, com dia marcado.'],
          ['um negócio', 'As lojas fecharam, e o bilhete não está à venda.'],
          [
            'uma ameaça',
            'Gente assustada também se ajoelha. Mas não guarda o susto numa caixa de vidro.',
          ],
        ],
      },
      {
        text: [
          'Senhor autor do *Guia das ilhas*: li a página 40 na fila do barco. O nosso café é mesmo o melhor do mundo. Quanto à “dança ancestral do balde”, era eu, numa terça-feira, com duas goteiras. Desde então chegam três barcos por semana, para ver. Já ensaiamos às quintas. Mande dizer o que significa, porque perguntam. Zita.',
          source('Carta escrita para este livro.'),
        ],
        q: 'O que o guia fez ao falar dos moradores da ilha?',
        right: [
          'Inventou uma tradição',
          'Viu duas goteiras e escreveu “ancestral”. Quem é falado por outros às vezes acaba dançando.',
        ],
        wrong: [
          ['Exagerou uma qualidade', 'O café é o melhor do mundo, e Zita não admite desconto.'],
          [
            'Esqueceu um trabalho',
            'O trabalho estava lá, de balde na mão. Ele o tomou por outra coisa.',
          ],
          ['Confundiu dois lugares', 'Os barcos chegam à ilha certa.'],
          ['Espalhou um segredo', 'Não havia nenhum. Agora há ensaios.'],
        ],
      },
      {
        text: [
          'Mariamo contou a história de um gato. Faizal a gravou, e a fita se estragou. Amina escreveu o que lembrava: “Era uma vez um gato. Ele foi embora”. Pascoal traduziu as duas frases. Nuno as recebeu e desenhou quarenta páginas sem palavras, com um roubo, uma lua e uma gata. Mariamo comprou o livro: queria saber como acabava.',
          source('Caso inventado.'),
        ],
        q: 'Da história que está no livro, o principal autor é quem',
        right: [
          'desenhou',
          'O roubo, a lua e a gata são de Nuno. Para ter autor, uma história não precisa de letras.',
        ],
        wrong: [
          ['contou', 'O gato é de Mariamo. O que lhe acontece, até ela quis saber.'],
          ['gravou', 'Faizal guardaria a voz dela, se a fita colaborasse.'],
          ['escreveu', 'Duas frases de Amina deram a partida e ficaram para trás.'],
          ['traduziu', 'Pascoal levou as mesmas duas frases para outra língua.'],
        ],
      },
      {
        text: [
          verse(
            'Pedi que não se mexesse.',
            'Três meses, não se mexeu.',
            'Dei-lhe o xale de uma,',
            'o queixo de outra,',
            'os olhos de quem me fazia falta.',
            'No fim, ela se levantou,',
            'olhou bem',
            'e perguntou quem era.',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'De quem é a voz que fala nesse poema?',
        right: [
          'Do pintor',
          'É ele quem distribui xale, queixo e olhos. A modelo tem uma fala só, e é a melhor.',
        ],
        wrong: [
          ['Da modelo', 'Ela é “ela”. Representada durante três meses, nem se reconheceu.'],
          ['Do retrato', 'Ele ficaria na parede, e não mandaria ninguém ficar quieto.'],
          [
            'De uma filha',
            'Os olhos são de alguém que faz falta. Quem os deu à modelo tinha um pincel.',
          ],
          ['De um visitante', 'Ele chegaria depois, com o quadro já seco.'],
        ],
      },
      {
        text: [
          steps(
            'Graciela Prado vende flores e escreve em guardanapos.',
            'Dois capítulos se perderam num jantar.',
            'Com este romance, ela quer ensinar os jovens a dar valor às coisas simples.',
            'Perguntaram-lhe sobre o final, e ela disse: “Leia”.',
            'Para mim, é o livro mais engraçado do ano.',
          ),
          source('Orelha de um livro inventado.'),
        ],
        q: 'Em que frase o apresentador deixa de falar da autora e passa a falar por ela?',
        right: ['Na terceira', 'Quem lhe contou o que ela quer? Graciela só disse “Leia”.'],
        wrong: [
          ['Na primeira', 'São dois fatos sobre ela, e dá para conferi-los na banca.'],
          ['Na segunda', 'Ele conta o que aconteceu aos capítulos. Ao jantar, não sabemos.'],
          ['Na quarta', 'A fala é dela, com aspas e tudo.'],
          ['Na quinta', 'Começa por “para mim”. Ele fala por si, e tem todo o direito.'],
        ],
      },
    ],
  },
});
