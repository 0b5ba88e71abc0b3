/*
 * Assembles the lesson on ready-mades, from an opening story through the reading and two
 * activities to open questions and a ten-item quiz, and hands it all to topic as one object.
 * Everything is evaluated once on import, with inner helper calls finishing before the call that
 * contains them, and the default export is whatever topic returns. The sections are tied together
 * by content rather than by code: the four gestures listed in steps match the four frames
 * described for the figure, and a question hint sends the reader back to “quatro gestos”. Adding
 * or dropping a gesture means changing those places together.
 */
import {
  accordion,
  callout,
  figure,
  heading,
  list,
  pictures,
  sheet,
  source,
  steps,
  topic,
} from '#book/write.ts';
import { showcase } from './activities/showcase/record.ts';
import { oneOf, threePairs } from './pieces.ts';

/**
 * Names in braces are ordinary text in these strings, since JavaScript does not fill them in, and
 * must match keys in the data beside them. In the plaque sheet, {objeto} and {titulo} match field
 * keys, while {sinal} matches a property carried by every object option, so a new option needs its
 * own sinal. With the skate and the example title, the lines would read 🛹, “Segunda-feira, 6h” and
 * “um skate, sem nenhum conserto”. The quiz item on “O Porco” has no text and relies on the
 * reading; its “cinquenta anos antes” is 1967 minus 1917. Options start with a capital only where
 * q is a full question.
 */
export default topic({
  id: 'b1t3',
  title: 'Ready-made',
  skills: ['EM13LGG202', 'EM13LGG604'],

  reading: [
    'Na prateleira de Zuila há três baldes iguais, e cada um tem a sua etiqueta. *Balde do rei. Balde do naufrágio. Balde (é só um balde).*',
    'Numa noite úmida, as etiquetas caíram. Zuila sentou-se diante dos três e não soube dizer qual deles já tinha sido coroa. O zinco era o mesmo, e os amassados também. O que os separava nunca estivera nos baldes.',
    'Um francês tinha feito essa descoberta muito antes dela, e de propósito.',

    heading('Uma louça, um nome, um problema'),
    'Em 1913, Marcel Duchamp prendeu uma roda de bicicleta num banquinho de cozinha. Gostava de vê-la girar. Anos depois, deu nome a esse tipo de obra: **ready-made**, em inglês “já feito”, como roupa comprada pronta.',
    'Em 1917, em Nova York, uma associação de artistas prometeu expor tudo o que lhe mandassem. Bastava pagar a inscrição. Chegou então um mictório de louça, virado de costas, com a assinatura de um tal R. Mutt e um título: *Fonte*. Houve reunião, houve gritos. A obra ficou de fora. Quase ninguém na sala sabia que R. Mutt era Duchamp, e que ele fazia parte da diretoria.',
    figure('03-gestos.svg', {
      alt: 'Quatro quadros com um balde. Uma mão o tira de uma prateleira de baldes iguais. Ele é virado de boca para baixo. Recebe uma etiqueta. Por fim está sobre um pedestal, na luz, e duas pessoas o olham com a cabeça inclinada.',
      caption: 'Em nenhum dos quatro quadros alguém fabrica alguma coisa.',
    }),
    steps(
      '**Escolher.** Entre mil objetos iguais, o artista aponta um.',
      '**Tirar a função.** De costas ou pendurado, ele já não serve para o que servia.',
      '**Dar um título.** O nome empurra o pensamento para outro lado.',
      '**Expor.** Num museu, as pessoas olham de outro jeito até para o extintor.',
    ),
    'O trabalho da mão quase sumiu. Ficaram as decisões. Esse **deslocamento**, do lugar de uso para o lugar de olhar, é a ferramenta inteira.',
    showcase('vitrine', {
      title: 'A sua vitrine',
      instruction: 'Troque o objeto, gire-o com o dedo e assine quando tiver certeza.',
      things: [
        { icon: '🚽', name: 'Vaso sanitário' },
        { icon: '🚲', name: 'Bicicleta' },
        { icon: '🪣', name: 'Balde' },
        { icon: '🍾', name: 'Garrafa' },
        { icon: '🪑', name: 'Cadeira' },
        { icon: '🛹', name: 'Skate' },
        { icon: '☂️', name: 'Guarda-chuva' },
        { icon: '👟', name: 'Tênis' },
      ],
      plate: '{name}, objeto escolhido por quem assina',
    }),

    heading('Quem respondeu a Duchamp'),
    'Em 1936, Meret Oppenheim forrou de pele de gazela uma xícara, um pires e uma colher. Continua sendo louça comprada em loja. Agora, porém, a boca de quem olha faz uma careta sozinha. Quando o artista mexe no que escolheu, fala-se em ready-made **assistido**.',
    pictures('Veja a xícara de pele', 'Meret Oppenheim Objeto xícara pele 1936'),
    'Em 1967, o paulistano Nelson Leirner mandou a um salão de Brasília um porco empalhado, dentro de um engradado de madeira. O júri aceitou. Leirner foi ao jornal e perguntou: por quê? Os jurados tiveram de explicar em público o que os fazia chamar aquilo de arte, e não se entenderam. *Fonte* perguntou por que não. *O Porco* perguntou por que sim.',
    callout(
      'Quem decide?',
      'O artista, quando escolhe. O júri, quando aceita. O crítico, quando escreve. O público, quando para e olha, ou quando segue. Nenhum deles decide sozinho, e **a conversa entre eles faz parte da obra**.',
    ),
    accordion({
      'Saiba mais: a obra que sumiu e está em vários museus': [
        'A *Fonte* de 1917 foi fotografada e desapareceu. As que se veem hoje são cópias autorizadas por Duchamp, décadas depois.',
        'Há pesquisadores que atribuem a ideia a uma amiga dele, a artista Elsa von Freytag-Loringhoven. A maioria dos especialistas continua a atribuí-la a Duchamp. Até para saber quem escolheu um objeto é preciso pesquisa.',
      ],
    }),
  ],

  activities: [
    sheet('placa', {
      title: 'Faça a plaquinha',
      instruction: 'Escolha um objeto comum e dê-lhe um título que não seja o nome dele.',
      look: 'plaque',
      fields: {
        objeto: oneOf(
          'O objeto',
          { text: 'um skate', sinal: '🛹' },
          { text: 'uma chave', sinal: '🔑' },
          { text: 'uma vassoura', sinal: '🧹' },
          { text: 'um despertador', sinal: '⏰' },
          { text: 'uma colher', sinal: '🥄' },
          { text: 'uma lâmpada', sinal: '💡' },
        ),
        titulo: { label: 'O título', example: 'Segunda-feira, 6h', empty: 'Sem título' },
      },
      text: ['{sinal}', '“{titulo}”', '{objeto}, sem nenhum conserto'],
      words: { make: '🏷️ Fazer a plaquinha' },
    }),
    threePairs('b1t3', {
      title: 'Obras e descrições',
      pairs: [
        ['*Roda de bicicleta*, Duchamp', 'Um banco de cozinha vira pedestal'],
        ['*Objeto*, Meret Oppenheim', 'Uma louça que ninguém leva à boca'],
        ['*O Porco*, Nelson Leirner', 'Um engradado que interroga o júri'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escolha um objeto de casa e dê-lhe três títulos. Qual deles muda mais o que se vê?',
      hint: 'Um título pode dizer a hora, o dono ou aquilo que falta. Para um ralo de pia, “O que ficou de ontem” já é um conto. Escreva os três em papéis separados e troque-os diante de alguém que não sabe da brincadeira. Em qual deles a pessoa se aproximou do objeto?',
    },
    {
      ask: '“Se eu puser meu chinelo no museu, vira arte?” Responda com dois argumentos, um a favor e um contra.',
      hint: 'Não responda depressa demais. Uma palavra escrita no muro é a mesma do dicionário, e no muro ela briga com o prédio. O que o chinelo faria ali que não faz em casa? E quem teria de concordar? Use os quatro gestos do texto para ver qual deles está faltando.',
    },
    {
      ask: 'Em 1917, os organizadores disseram não; em 1967, o júri disse sim. Qual das duas respostas deu mais trabalho aos artistas?',
      hint: 'Ponha-se no lugar de quem envia. Um pedido negado tem um adversário claro; um pedido aceito pode deixar a pessoa sem saber o que fez. Procure em cada caso o que o público ficou discutindo no dia seguinte. A sua resposta pode tomar partido, desde que diga o que se ganhou com a discussão.',
    },
    {
      ask: 'Que objeto da escola, posto de cabeça para baixo na entrada, faria as pessoas pensarem em quê?',
      hint: 'Escolha algo que ninguém precise usar naquele dia e que não seja de segurança. Depois pense no gesto: virar, amarrar, empilhar. Uma pilha de cadernos usados pode falar de peso ou de tempo, e a altura decide qual. Diga também o que você não quer que pensem, e como evitaria isso.',
    },
    {
      ask: 'O ready-made dispensa a habilidade da mão. Ele exige alguma outra? Qual?',
      hint: 'Lembre alguém que escolhe bem: quem monta a lista de músicas de uma festa não toca nenhuma delas, e a festa pode afundar assim mesmo. Descreva o que essa pessoa sabe fazer. Depois procure a mesma capacidade em Duchamp ou em Oppenheim, com um exemplo do texto.',
    },
    {
      ask: 'Escreva a conversa entre um objeto recém-chegado ao museu e outro, igual a ele, que ficou na loja.',
      hint: 'Dê a cada um uma queixa e uma vantagem. Entre dois cabides, um pode sentir falta do peso dos casacos, e o outro, do silêncio. Oito falas bastam. Em alguma delas, um deve perguntar ao outro: “E agora, para que você serve?”. A resposta é o coração da cena.',
    },
  ],

  quiz: {
    label: 'Ready-made',
    questions: [
      {
        text: [
          'Senhores do júri, agradeço o prêmio e a carta, de que não entendi metade. Domingo levei minha mãe para ver a minha cadeira. Na sala três achamos um extintor, um vaso com samambaia e um aviso de piso molhado. Mamãe ficou encantada com o extintor e quis saber o preço. Eu não soube o que lhe dizer. Fico à espera de uma palavra dos senhores. *Valdomiro*',
          source('Carta escrita para este livro.'),
        ],
        q: 'Valdomiro escreve ao júri porque quer saber',
        right: ['onde a obra foi parar', 'Na sala três havia de tudo, menos a cadeira dele.'],
        wrong: [
          ['por que a obra ganhou', 'A explicação veio na carta, e ele se conforma com a metade.'],
          ['quanto a obra vale', 'Quem pergunta o preço é a mãe, e o do extintor.'],
          ['quando a obra será devolvida', 'Ele não a quer em casa. Queria vê-la na sala.'],
          ['como a obra deve ser limpa', 'O piso estava molhado, mas a cadeira nem estava lá.'],
        ],
      },
      {
        text: [
          'A obra era um guarda-chuva aberto, de cabo para cima, com título, ano e o nome de Evanilde numa etiqueta grande. Puseram-no ao lado da porta do museu. Até as dez, todos o admiraram. Às dez e cinco começou a chover. Às onze havia nove guarda-chuvas em volta dele, e um senhor muito educado levou o primeiro para casa.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'Para que o engano não se repita e o ready-made continue o mesmo, convém trocar',
        right: ['o lugar', 'Perto da porta, em dia de chuva, ele voltou a ser o que era na loja.'],
        wrong: [
          ['o título', 'Havia título, e ninguém o leu com o sapato molhado.'],
          ['a etiqueta', 'Já era grande. O senhor olhava para a rua.'],
          ['a posição', 'O cabo para cima não impediu os outros nove de chegar.'],
          ['o horário', 'Pode chover a qualquer hora.'],
        ],
      },
      {
        text: [
          list(
            '**Inscrição:** pagou, entrou.',
            '**Tamanho:** até um metro.',
            '**Prazo:** sexta-feira, ao meio-dia.',
            '**Título:** o que o autor quiser.',
            '**Catálogo:** a ordem sai por sorteio.',
          ),
          'Na quinta-feira, Hermes pagou e entregou um ferro de passar, frio, com uma folha seca embaixo: *Outono*. Teve sorte e saiu na página um. No sábado, os visitantes procuravam a página um por todas as salas. Ela estava no armário do diretor, com o recibo amarrado ao cabo. “Ainda não sei se é arte”, disse ele.',
          source('Cartaz e notícia escritos para este livro.'),
        ],
        q: 'Em 1917, quem recusou “Fonte” quebrou uma promessa feita aos artistas. Que regra do cartaz foi quebrada agora?',
        right: [
          'A da inscrição',
          'Hermes pagou, e a obra não entrou na sala. Com “Fonte” foi assim.',
        ],
        wrong: [
          ['A do tamanho', 'Um ferro de passar não chega a um metro, mesmo com folha.'],
          ['A do prazo', 'Ele veio na quinta, um dia antes.'],
          ['A do título', '“Outono” foi o que ele quis.'],
          ['A do catálogo', 'O sorteio lhe deu a página um, e lá ele ficou.'],
        ],
      },
      {
        text: [
          'Dorival comprou a pá, assinou o cabo, deu-lhe o nome de *Segunda-feira* e pendurou-a na sala. No domingo, o cunhado a tirou do prego e plantou uma mangueira. Na outra semana, foi um pé de limão. Todos elogiavam as árvores. Então Dorival cortou a lâmina ao meio. Desde esse dia, quem entra na sala para diante do prego e pergunta.',
          source('Conto escrito para este livro.'),
        ],
        q: 'A pá de Dorival só passou a ser olhada como obra depois que',
        right: ['perdeu a função', 'Com meia lâmina, o cunhado foi plantar com outra.'],
        wrong: [
          ['ganhou um título', '“Segunda-feira” não a livrou do domingo.'],
          ['recebeu uma assinatura', 'O cabo estava assinado quando abriu a primeira cova.'],
          ['foi posta na parede', 'Foi da parede que o cunhado a tirou, duas vezes.'],
          ['foi escolhida pelo artista', 'Sem a escolha não haveria história. Mas ela não bastou.'],
        ],
      },
      {
        text: [
          'É um apito preto, de plástico, numa almofada de veludo. Está sozinho numa parede de seis metros. Os visitantes olham, acham bonito o veludo e seguem. Alguns voltam dois passos, curvam-se para a etiqueta e riem por dentro, como quem reconhece um parente. *Minha avó falando baixo*, está escrito. O guarda diz que é assim o dia todo.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'O que faz esse ready-made funcionar é',
        right: [
          'o título',
          'O riso só vem depois da etiqueta, com uma avó inteira dentro do apito.',
        ],
        wrong: [
          ['o material', 'O plástico é o de todos os apitos.'],
          ['o espaço', 'Os seis metros chamam o olhar, e o visitante segue mesmo assim.'],
          ['o pedestal', 'O veludo ganha um elogio, e ninguém ri dele.'],
          ['o guarda', 'Ele assiste. Quem chega primeiro já tinha rido sem ele.'],
        ],
      },
      {
        text: [
          'São doze chaves velhas numa tábua com ganchos. Embaixo da tábua ainda se lê o nome de Neuma, a zeladora. O artista pensou em *Escola da ladeira*, e pensou em *1971 a 2009*. Preferiu *Nenhuma abriu a biblioteca*. Na inauguração, três homens de cabelo branco contaram as chaves, contaram outra vez e se lembraram, os três, de uma porta verde.',
          source('Texto de catálogo escrito para este livro.'),
        ],
        q: 'Com o título que escolheu, o artista deu aos objetos',
        right: ['uma culpa', 'Eram doze chaves. Agora são as que deixaram uma porta fechada.'],
        wrong: [
          ['uma dona', 'Neuma está na tábua, e não no título.'],
          ['um endereço', 'A ladeira ficou num título que ele não usou.'],
          ['uma data', 'Os anos também ficaram de fora.'],
          ['uma fala', 'Quem fala é o título. As chaves, coitadas, escutam.'],
        ],
      },
      {
        q: 'Quando o júri de Brasília aceitou “O Porco”, em 1967, Nelson Leirner',
        right: ['pediu que explicassem o motivo', 'E pediu no jornal, para que todos ouvissem.'],
        wrong: [
          ['retirou a obra do salão', 'Ele queria a discussão, e a obra era o assunto dela.'],
          ['mandou mais uma obra igual', 'Um porco já deu trabalho suficiente.'],
          ['revelou que usava outro nome', 'Isso foi com R. Mutt, cinquenta anos antes.'],
          ['dividiu o prêmio com os jurados', 'Dividiu com eles um problema.'],
        ],
      },
      {
        text: [
          'Em exame, a catraca de ônibus enviada por Marluce. Hermes leu a carta: ela a achou num ferro-velho, e era da linha em que a mãe trabalhou. “Comovente”, disse Nivalda, “mas é uma catraca.” Três votos a três. Tarcísio propôs pô-la na porta. Três a três. O rapaz do café girou-a sem querer e lhe pediu desculpas. Três a três. Foi então que alguém desvirou a etiqueta: *Só eu não passo*. Seis a zero.',
          source('Ata escrita para este livro.'),
        ],
        q: 'O que convenceu quem era contra foi',
        right: [
          'o título da obra',
          'Com a etiqueta desvirada, a catraca ganhou uma queixa, e eles, um motivo.',
        ],
        wrong: [
          ['o lugar da obra', 'A porta foi proposta, e o empate continuou.'],
          ['a carta da autora', 'Foi lida no começo, e não bastou.'],
          ['a reação de uma pessoa', 'O rapaz pediu desculpas à catraca, e ninguém mudou de lado.'],
          ['a história do objeto', 'A linha da mãe comoveu. Nivalda continuou a ver uma catraca.'],
        ],
      },
      {
        text: [
          'A vassoura está de cabeça para baixo e parece uma árvore no inverno. Gostei. O vidro em volta é um pouco demais. Em cinco minutos ouvi duas piadas e um suspiro, o que não é pouco para uma vassoura. Depois li as três páginas coladas à parede, e elas juram que a obra fala do mar. Voltei a olhar, com a maior boa vontade. Inverno.',
          source('Crítica escrita para este livro.'),
        ],
        q: 'O defeito que a crítica aponta nessa obra é',
        right: [
          'precisar de uma explicação',
          'O mar está nas três páginas. Na vassoura, ela não o encontrou.',
        ],
        wrong: [
          ['imitar a natureza', 'A árvore no inverno é o que ela elogia.'],
          ['exagerar na proteção', 'O vidro é “um pouco demais”, e o texto passa adiante.'],
          ['provocar piadas', 'Duas piadas e um suspiro contam a favor.'],
          ['continuar parecendo útil', 'De cabeça para baixo, ninguém pensou em varrer.'],
        ],
      },
      {
        text: [
          '— Isto é arte ou é balde? — perguntou o inspetor.',
          'Zuila não levantou a cabeça.',
          '— De manhã eu lavo o palco com ele. À noite, ele fica ali mesmo, com a luz do Gervásio em cima. Ontem uma menina da segunda fila se debruçou para ver se tinha fundo. O pai dela bocejava.',
          '— Então?',
          '— Então o senhor pergunte aos dois.',
          source('Cena escrita para este livro.'),
        ],
        q: 'Pela resposta de Zuila, um objeto comum vira arte conforme',
        right: ['quem olha para ele', 'O balde e a luz eram os mesmos para a menina e para o pai.'],
        wrong: [
          ['quem o escolheu', 'Zuila o pôs lá, e não é a si mesma que ela manda perguntar.'],
          ['o lugar em que está', 'Ele “fica ali mesmo”, de manhã e à noite.'],
          ['a luz que recebe', 'A luz ajuda. Com ela acesa, o pai bocejava.'],
          ['o nome que lhe dão', 'Nesta cena, ninguém lhe deu um título.'],
        ],
      },
    ],
  },
});
