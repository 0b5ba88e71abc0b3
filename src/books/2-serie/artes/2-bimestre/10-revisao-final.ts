/*
 * Assembles the closing review lesson of the same two-month unit and exports it as the result of a
 * single topic call. A picture of nine objects drives the reading: the learner guesses which
 * earlier topic each came from, then opens the accordion to check. A second passage tells one
 * event through choir, dance, mime and exhibition, and the last quiz question returns to that idea
 * with a family's move. Because activities, hints and explanations refer back to material from the
 * earlier topics, their wording has to stay in step with those lessons as well as with this one.
 */
import {
  accordion,
  callout,
  figure,
  heading,
  list,
  memory,
  source,
  table,
  topic,
} from '#book/write.ts';
import { reflection, statements } from './pieces.ts';

/**
 * The accordion titles follow the order of the objects in the picture's alt text, and the caption
 * says nine, so a tenth object touches all three. JavaScript keeps text keys in written order but
 * moves whole-number keys to the front, and a repeated title would replace the earlier entry. The
 * poster's alt text must stay without a starting hour, since its caption asks readers to notice
 * that gap. Quiz distractors are tied to figures in their passage: plaster in 1962 plus
 * twenty-five years gives 1987, while 1889, 1935, 1962 and 2011 each date something else, so
 * changing a date means redoing the options.
 */
export default topic({
  id: 'c10',
  title: 'Revisão Final',
  skills: ['EM13LGG501', 'EM13LGG202'],

  reading: [
    'Última noite do bimestre. Faltam vinte minutos, a plateia já tosse, e Rosalva põe uma lista na sua mão. Você é o **contrarregra**: a pessoa que cuida dos objetos e os entrega na hora certa. Ninguém aplaude o contrarregra. Sem ele, o rei entra com a vassoura e varre com a espada.',
    'Os objetos estão na mesa. O problema é que a lista molhou.',
    figure('10-mesa.svg', {
      alt: 'Nove objetos sobre uma toalha xadrez: uma moldura dourada com uma mula; uma televisão com um rosto em quadradinhos; um peixe enrolado num cobertor; um prédio de quatro andares coloridos; um pé de tênis sobre um papelão; um chapéu amassado com uma flor; um rádio; uma cadeirinha com uma etiqueta; uma escada de sete degraus.',
      caption: 'Nove objetos, nove tópicos. De onde saiu cada um?',
    }),
    'Tente sozinho. Depois abra a lista de reserva.',
    accordion({
      'A mula na moldura': [
        '**Arte e sociedade.** Pedro Américo pintou um cavalo, porque a mula não ficava bem num palácio. A obra documenta o ano em que foi feita, e quem pagou por ela.',
      ],
      'O rosto em quadradinhos': [
        '**Direitos da criança.** Borrar não basta quando a camisa, a rua e a avó continuam na tela. O ECA protege a identidade inteira.',
      ],
      'O peixe de cobertor': [
        '**Jogos teatrais.** Veio de uma consulta que deu certo: a doutora disse sim ao peixe e pôs o cobertor por cima.',
      ],
      'O prédio de quatro andares': [
        '**Canto coral.** Sopranos no alto, baixos no térreo. Cada um canta onde a voz não precisa se esticar.',
      ],
      'O tênis no papelão': [
        '**Gêneros de dança.** O papelão é do breaking. Técnica, contexto e função social dizem de que dança se trata, mesmo com a cortina emperrada.',
      ],
      'O chapéu com flor': [
        '**Mímica.** É de Bip, o de Marcel Marceau. Debaixo dele se carregam malas que não existem, com dor nas costas de verdade.',
      ],
      'O rádio': [
        '**Danças hispânicas e latinas.** Ele levou o merengue a Belém e o tango a Bagé, sem gastar sapato.',
      ],
      'A cadeirinha com etiqueta': [
        '**Curadoria.** Sozinha, é mobília. Ao lado de um trono, começa a reclamar.',
      ],
      'Os sete degraus': [
        '**Arte e direitos humanos.** Para o artigo 27, quem ficou na calçada também faz parte da cultura.',
      ],
    }),

    heading('Um assunto, quatro portas'),
    'O barco não veio. Quatro pessoas do grupo contam a mesma noite:',
    table(
      ['Quem conta', 'O que se vê ou se ouve'],
      ['**Edileuza**, com o coro', 'os baixos imitam um motor ao longe, que nunca chega perto'],
      ['**Ludmila**, com a dança', 'um par estende os braços, e o abraço para a um palmo'],
      ['**Adamor**, com a mímica', 'alguém segura duas malas e não as põe no chão'],
      ['**Rosalva**, com uma exposição', 'um banco comprido e dezenove passagens de papel'],
    ),
    'O assunto é um só. Mas o coro conta a distância, a dança conta a falta, a mímica conta o cansaço, e as passagens contam quantos eram. Escolher a **linguagem artística** já é escolher o que dizer. Se você guardar uma única frase deste bimestre, que seja essa.',

    heading('Quatro perguntas para qualquer obra'),
    list(
      '**De quando é**, e quem a quis assim?',
      '**O que o corpo faz**: o do artista e o seu?',
      '**Ao lado de que** ela está?',
      '**Quem ficou do lado de fora?**',
    ),
    figure('10-cartaz.svg', {
      alt: 'Cartaz com uma cadeira entre cortinas. Está escrito: Toalha de Mesa apresenta A Lua mandou carta; sábado, 12 de julho; no porto de Feijó; entrada grátis.',
      caption:
        'Faça as quatro perguntas a este cartaz. E procure o que o grupo se esqueceu de escrever: a plateia chegou às três da tarde.',
    }),
    callout(
      'Cinco minutos antes da prova',
      'De pé ou sentado, sozinho ou em dupla: escolha um objeto da mesa e conte o tópico dele sem palavras. Se alguém adivinhar, você sabe a matéria. Se ninguém adivinhar, você sabe o que reler.',
    ),
  ],

  activities: [
    memory('c10', {
      title: 'A mesa do contrarregra',
      symbol: '🎓',
      pairs: [
        ['Documento histórico', 'Fala do ano em que foi feito'],
        ['Identificação indireta', 'A camisa entrega o menino'],
        ['“Sim, e…”', 'Aceita e põe mais uma coisa'],
        ['Naipe', 'Um andar do coro'],
        ['Função social', 'O motivo de haver dança ali'],
        ['Mímico', 'Encosta na parede que inventou'],
        ['Tango', 'Um abraço entre dois países'],
        ['Curadora', 'Faz as obras conversarem'],
      ],
      words: { done: '🎓 {total} pares. A mesa está em ordem, e o espetáculo pode começar!' },
    }),
    statements(
      'c10',
      [
        'Para cantar em uníssono, um coro precisa de quatro naipes.',
        false,
        'Falso. No uníssono há uma só melodia. Dois vizinhos no portão já conseguem.',
      ],
      [
        'Um passo de tango e uma cena de teatro podem nascer na hora.',
        true,
        'Verdadeiro. Nos dois, um propõe, o outro responde, e ninguém ensaiou a resposta.',
      ],
      [
        'Uma mesma fotografia pode servir de documento e de denúncia.',
        true,
        'Verdadeiro. As de Lewis Hine ajudaram a mudar leis e ainda hoje informam historiadores.',
      ],
      [
        'Quem dança sentado faz uma versão menor da dança dos outros.',
        false,
        'Falso. Faz a sua, com técnica, contexto e função. O tamanho do palco não muda isso.',
      ],
      [
        'No teatro-fórum e no artigo 27, o público pode sair da cadeira.',
        true,
        'Verdadeiro. Num ele sobe ao palco. No outro, tem o direito de participar, e não só de olhar.',
      ],
    ),
    reflection(
      'c10',
      'Que assunto deste bimestre apareceu na sua vida fora da escola, sem ser chamado? Conte a cena.',
      'Eu estava na fila do mercado quando o homem da frente começou a…',
    ),
  ],

  questions: [
    {
      ask: 'Escolha um acontecimento do seu bairro e conte-o em duas linguagens deste bimestre. O que só coube em uma?',
      hint: 'Quanto mais miúdo o acontecimento, melhor: o dia em que a caixa de som caiu do caminhão já rende. Escreva três linhas para cada linguagem, como quem dá instruções ao elenco. Depois risque o que as duas têm igual. O que sobrar é a resposta.',
    },
    {
      ask: 'Que décimo objeto você poria na mesa do contrarregra? Justifique em três frases.',
      hint: 'Ele precisa puxar a memória de quem leu o livro e intrigar quem não leu. Uma placa com o número 27, por exemplo, lembraria duas coisas diferentes, e isso atrapalha. Folheie um tópico que ficou meio apagado para você. O objeto mais estranho da página costuma ser o melhor.',
    },
    {
      ask: 'Você tem quarenta minutos e três números para apresentar. Quais são, e por que nessa ordem?',
      hint: 'Pense na plateia minuto a minuto: quando ela ainda procura lugar, quando se mexe na cadeira, quando já pensa no ônibus. Uma curadora faria essa conta com paredes. Se o número mais forte vier primeiro, o que segura o segundo? Escreva o programa e, embaixo, uma linha de motivo para cada passagem.',
    },
    {
      ask: 'Jackie Coogan e Deburau se encontram num camarim. Sobre o que conversam?',
      hint: 'Um trabalhou em filmes mudos e perdeu o dinheiro. O outro encheu um teatro em que não se podia falar. O que cada um invejaria no outro? Deixe que comecem por uma coisa boba, como a maquiagem que não sai. E decida se Deburau, agora que pode, vai querer falar.',
    },
    {
      ask: 'Escreva uma pergunta de prova que não se responda de cor. Depois responda a ela.',
      hint: '“Quem foi Viola Spolin?” se decora. “O que ela diria a um ator que explica a piada?” já obriga a pensar. Use alguém ou alguma coisa do bimestre numa situação em que nunca esteve. Se a sua própria resposta tiver uma linha só, a pergunta ainda está fácil.',
    },
    {
      ask: 'Procure no caderno uma resposta do começo do bimestre. O que você mudaria nela hoje?',
      hint: 'Leia em voz alta, como se fosse de outra pessoa, e sublinhe a frase de que ainda gosta. Mudar pode ser trocar um exemplo, voltar atrás ou ter mais certeza. Um ator diria a mesma fala de outro jeito no último dia. Escreva a versão nova embaixo da antiga, sem apagar nada.',
    },
    {
      ask: 'O Toalha de Mesa pode ir à sua escola por um dia. O que você pediria a ele? Escreva o convite.',
      hint: 'Um convite bom diz por que aqui e por que agora. Conte ao grupo uma coisa que só existe na sua escola, como o sino rachado ou o palco que alaga. Peça algo que eles não sejam obrigados a saber fazer. E não se esqueça do lanche: Norberto sempre pergunta.',
    },
  ],

  quiz: {
    id: 'quiz-c10',
    key: 'BCBBDBBABC',
    questions: [
      {
        text: [
          'No muro do mercado, um capitão desembarca em 1889. O mercado é de 1935, e o muro só ganhou reboco em 1962. Vinte e cinco anos depois, uma professora o pintou com os alunos, que emprestaram as caras. Por isso o capitão tem o penteado de um cantor da rádio daquele ano. Em 2011, retocaram o azul do rio.',
          source('Folheto turístico escrito para este livro.'),
        ],
        q: 'Como documento histórico, a pintura informa principalmente sobre o ano de',
        right: ['1987', '1962 mais 25. Ela guarda as caras e os cabelos de quem a pintou.'],
        wrong: [
          ['1889', 'É o ano da cena. Os pintores só puderam imaginá-lo.'],
          ['1935', 'Nesse ano se construiu o mercado, ainda sem pintura.'],
          ['1962', 'Foi a vez do reboco.'],
          ['2011', 'Só o azul do rio é dessa data.'],
        ],
      },
      {
        text: [
          'A reportagem mudou a voz da menina e filmou apenas as mãos, sem uniforme à vista. O apelido foi cortado, e o gato saiu da sala a tempo. Durante três minutos, por trás das mãos, viam-se a caixa-d’água cor-de-rosa do bairro e metade da igreja.',
          source('Relato escrito para este livro.'),
        ],
        q: 'O que ainda pode revelar quem é a menina?',
        right: [
          'A paisagem',
          'Com a caixa-d’água e a igreja, um vizinho acha a casa. É identificação indireta.',
        ],
        wrong: [
          ['A voz', 'Foi modificada.'],
          ['O apelido', 'Foi cortado da gravação.'],
          ['O uniforme', 'Ficou fora do quadro.'],
          ['O gato', 'Poderia entregá-la, mas escapou da câmera.'],
        ],
      },
      {
        text: [
          '**Rosalva:** Chegou carta da Lua.',
          '**Norberto:** Outra? Da última vez cobraram aluguel.',
          '**Ludmila:** Isso aí é a conta de luz.',
          '**Fausto:** Claro! É a Lua cobrando a luz dela!',
          '**Edileuza:** Com juros de eclipse.',
          source('Improvisação escrita para este livro.'),
        ],
        q: 'Nessa cena improvisada, quem bloqueou a proposta?',
        right: [
          'Ludmila',
          'Ela apagou a carta da Lua. Fausto salvou a cena, dizendo sim até ao bloqueio.',
        ],
        wrong: [
          ['Rosalva', 'Foi ela quem fez a proposta.'],
          ['Norberto', 'Ele aceitou a carta e lhe deu um passado.'],
          ['Fausto', 'Ele reclama do preço, e acredita na Lua.'],
          ['Edileuza', 'Os juros são o “e” depois do sim.'],
        ],
      },
      {
        text: [
          'Meus queridos, no térreo os baixos seguraram tudo. No último andar, as sopranos cantaram até para o vizinho. As contraltos vieram debaixo de chuva, e os tenores também. Só entre os tenores e os baixos ficou um degrau vazio, e a música tropeçou nele a noite inteira.',
          source('Mensagem de Edileuza, escrita para este livro.'),
        ],
        q: 'Quem faltou ao ensaio do coro?',
        right: ['Os barítonos', 'A voz deles mora na escada, entre o tenor e o baixo.'],
        wrong: [
          ['As sopranos', 'O vizinho as ouviu muito bem.'],
          ['As contraltos', 'A chuva não as segurou em casa.'],
          ['Os tenores', 'Estavam lá, de um dos lados do degrau.'],
          ['Os baixos', 'Foram elogiados na primeira frase.'],
        ],
      },
      {
        text: [
          'Não há par, nem santo, nem sapato de salto. Quando a canção vira só bateria, um deles entra, diz o que tem a dizer com as costas no chão e sai. O outro responde. No fim, um jurado anota “vocabulário” ao lado de alguém que não abriu a boca.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'A crônica descreve um desafio de',
        right: ['breaking', 'Chão, bateria e vocabulário de movimentos: é a dança do Bronx.'],
        wrong: [
          ['chula', 'Também é um desafio, com uma lança no chão, e não as costas.'],
          ['vogue', 'Também tem jurados. Lá se desfila e se posa.'],
          ['flamenco', 'Seria pelo salto do sapato que ele falaria.'],
          ['merengue', 'O merengue pede um par e nenhum jurado.'],
        ],
      },
      {
        text: [
          'Adamor empurra a porta com as costas. Os antebraços estão esticados, retos como uma bandeja. Sopra uma mosca sem parar de andar. Na mesa, abaixa-se até ficar com o olho na altura do que traz, gira aquilo meia volta, lambe o polegar e acende dezessete coisas pequenas, uma por uma.',
        ],
        q: 'O que Adamor está carregando nessa mímica?',
        right: ['Um bolo', 'Dezessete velas, e o polegar que provou a cobertura.'],
        wrong: [
          ['Um bebê', 'O cuidado é parecido. Ninguém acende um bebê.'],
          ['Um espelho', 'Ele olha bem de perto, mas para ver se está reto.'],
          ['Um peixe', 'Caberia na bandeja, e atrairia a mosca. Faltaria motivo para as velas.'],
          ['Um rádio', 'Um rádio se liga, e com um botão só.'],
        ],
      },
      {
        text: [
          'Entrei achando que era por tamanho: um dedal, uma panela, um remo. Aí veio outro dedal. Pensei em cor, e havia de todas. Pensei em época, e o chinelo novo estava ao lado do ferro a brasa. Na terceira mesa entendi. Cada uma tinha o cheiro de uma casa.',
          source('Relato de um visitante, escrito para este livro.'),
        ],
        q: 'A curadora agrupou as peças por',
        right: ['dono', 'Cada mesa reúne as coisas de uma família.'],
        wrong: [
          ['tamanho', 'O segundo dedal desfez essa ideia.'],
          ['cor', 'Havia todas as cores em cada mesa.'],
          ['época', 'O chinelo novo fazia companhia ao ferro antigo.'],
          ['material', 'Panela, remo e chinelo não são feitos da mesma coisa.'],
        ],
      },
      {
        text: [
          table(
            ['Primeiro plano', 'Segundo plano'],
            ['o direito de parar para descansar', 'o direito ao descanso'],
            ['uma história sem falas', 'uma pantomima'],
            ['os degraus da matriz', 'a escadaria da igreja'],
            ['para os donos das lojas', 'para os balconistas'],
            ['um quarto de hora', 'quinze minutos'],
          ),
          source('Planos escritos para este livro.'),
        ],
        q: 'De um plano para o outro, o grupo mudou',
        right: ['o público', 'Trocou quem manda por quem atende. O resto só mudou de palavras.'],
        wrong: [
          ['o tema', 'Nos dois, é o descanso.'],
          ['a linguagem', 'História sem falas e pantomima são a mesma coisa.'],
          ['o lugar', 'A matriz é a igreja, com os mesmos degraus.'],
          ['a duração', 'Um quarto de hora tem quinze minutos.'],
        ],
      },
      {
        text: [
          list(
            '**Coro:** “Só mais cinco minutos”, em cânone. Cada naipe acorda depois do outro.',
            '**Dança:** tango para dois casais deitados.',
            '**Mímica:** um homem com sede, e o copo a um palmo da mão.',
            '**Exposição, no saguão:** doze redes, nenhuma dobrada.',
          ),
          source('Programa escrito para este livro.'),
        ],
        q: 'As quatro linguagens dessa noite tratam do mesmo assunto:',
        right: ['a preguiça', 'Ninguém se levanta: nem o coro, nem os casais, nem a mão.'],
        wrong: [
          ['a saudade', 'Um tango e redes vazias poderiam contá-la. Os cinco minutos não.'],
          ['a pobreza', 'O homem tem sede, mas o copo está ali.'],
          ['a doença', 'Há gente deitada por toda parte, e ninguém se queixa.'],
          ['a solidão', 'O homem está só. Os casais e o coro, não.'],
        ],
      },
      {
        text: [
          'Para contar a mudança da família Arruda, Rosalva pôs doze caixas numa sala. “Parece loja”, disse Norberto. Edileuza quis as mesmas caixas em música. O coro começa cheio. A cada caixa, sem mudar de andamento, toma ar mais cedo, até partir as palavras ao meio. A última nota desce, desce e se senta. De onde saíram e para onde vão, ninguém canta.',
          source('Caderno de ensaio escrito para este livro.'),
        ],
        q: 'Ao passar da exposição para o coro, a história da mudança começou a falar sobretudo',
        right: [
          'do cansaço',
          'O fôlego encurta a cada caixa. A sala mostrava quantas eram, e o coro mostra quanto pesam: outra linguagem, outra coisa dita.',
        ],
        wrong: [
          ['da distância', 'Mudança faz pensar em estrada. Essa parte ninguém canta.'],
          ['da quantidade', 'Doze caixas à vista já diziam isso, na sala de Rosalva.'],
          ['da pressa', 'O ar acaba cedo, mas a música não corre: o andamento é o mesmo.'],
          [
            'da saudade',
            'Uma nota que desce pode ser triste. Esta se senta, como quem carregou peso.',
          ],
        ],
      },
    ],
  },
});
