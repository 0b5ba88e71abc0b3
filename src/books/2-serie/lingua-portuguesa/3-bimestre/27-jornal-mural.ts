/*
 * Assembles the topic on wall newspapers as a single nested literal and exports the result of
 * topic() as default. Block helpers shape the passages, callouts, figures and verse, while the
 * builders from pieces.ts turn tuples into activities; these inner calls finish before topic()
 * runs, all at module load. The reading introduces the section labels, the closing hour and the
 * habit of correcting in the open, and the activities and quiz then test those same ideas. Facts
 * are therefore repeated across strings that no code links, and a change to the reading has to be
 * carried by hand into the later parts.
 */
import { callout, figure, heading, source, steps, topic, verse } from '#book/write.ts';
import { complete, pairs, reread, statements } from './pieces.ts';

/**
 * Some strings here depend on others. The callout's 9 who stop minus 2 who read leaves 7 tying
 * shoes, the same seven in the last reading paragraph, so the numbers move together. In the
 * steps() question the answers are ordinals such as 'A segunda', so reordering the sentences makes
 * the key wrong. The cat figure's alt text carries the five sheet titles that the answers quote,
 * and must match both the image and those answers. The domino correction omits the real starting
 * time because that gap is the right answer; filling it in would leave the question without one.
 */
export default topic({
  id: 't27',
  title: 'A parede lê você',
  skills: ['EM13LP38'],

  reading: [
    callout(
      'Abigail mediu o corredor',
      'Parede: 4 metros por 1 e meio.',
      'Passam por dia: 212 pessoas e uma galinha.',
      'Param: 9.',
      'Param para ler: 2. As outras amarram o sapato.',
    ),
    'Na terça, a copiadora tinha sido vendida para pagar o papel. Ficou o papel. Dona Ercília, que varre aquele corredor há vinte anos, olhou para a parede: “Essa aí não faz nada o dia inteiro”.',

    heading('Cada coisa no seu lugar'),
    'Um **jornal mural** se lê em pé, com pressa e, às vezes, com um pão na mão. A hierarquia visual do Tema 09 aqui decide tudo. Do outro lado do corredor, só se lê o título maior. A um passo, lê-se o resto.',
    figure('27-mural.svg', {
      alt: 'Quatro folhas numa parede. A maior, com o selo Notícia, diz em letras enormes: Coral canta no escuro. Ao lado, com o selo Opinião, Luz, não!, assinado por Balbina. Embaixo, um poema com o selo Literatura e uma folha amarela com o selo Correção: 40 vozes, riscado, 14 e a data, 9/6.',
      caption: 'Quantas pessoas cantaram no escuro?',
    }),
    'As folhas se juntam em **seções**: notícia, serviço (horários e avisos), opinião, literatura, correção. Cada uma leva um selo, e foi um susto que ensinou isso. Na primeira semana, a crônica de Viriato sobre um diretor que virava peixe saiu sem selo, ao lado da notícia do coral. Duas mães telefonaram. Já o **selo de opinião** avisa que ali alguém julga, e embaixo se vê quem.',
    'E a altura? Belinha, que usa cadeira de rodas, mandou todos se sentarem para ler. O texto comprido desceu meio metro.',

    heading('A hora de fechar'),
    'O **fechamento** é o momento em que nenhuma matéria nova entra. Até ali, tudo passa pela checagem do Tema 08 e pela voz de dona Ercília, que agora lê a três metros de distância. Depois, só se mexe para corrigir.',
    'Papel na parede traz uma tentação: trocar a folha errada de madrugada, em silêncio. A *Peneira* risca o erro, escreve o certo ao lado, põe a data e deixa tudo à vista.',
    'Na segunda semana, Abigail contou de novo. Pararam 61. Sete amarravam o sapato, e um deles não tinha cadarço.',
  ],

  activities: [
    reread(
      't27',
      ['t27', 'Cada coisa no seu lugar'],
      ['t9', 'Quatro formas'],
      ['t8', 'Da pauta à página'],
    ),
    statements(
      't27',
      [
        'Num jornal mural, uma folha com erro pode continuar na parede depois de corrigida.',
        true,
        'Riscada e com data. Quem leu o erro na segunda precisa encontrá-lo na terça.',
      ],
      [
        'Um texto de opinião que passou pela checagem já pode ficar sem selo.',
        false,
        'A checagem cuida dos fatos. O selo avisa que alguém está julgando.',
      ],
      [
        'Como é lido em pé, o jornal mural deve deixar os textos compridos para outro lugar.',
        false,
        'Há quem pare. Ponha o texto à altura dos olhos e longe da porta.',
      ],
      [
        'A melhor notícia da semana pode passar em branco por causa de uma porta.',
        true,
        'Porta aberta, notícia coberta. Escolher o lugar também é editar.',
      ],
      [
        'Duas folhas do mesmo tamanho têm o mesmo peso para quem passa.',
        false,
        'Altura, cor e vizinhança também contam. Pouca gente começa pelo rodapé.',
      ],
    ),
    pairs(
      't27',
      ['Jornal mural', 'Lê-se em pé'],
      ['Selo de opinião', 'Avisa que alguém julga'],
      ['Seção', 'Junta folhas parecidas'],
      ['Fechamento', 'Depois dele, só correções'],
    ),
    complete(
      't27',
      ['O jornal que se prega na parede é um jornal ___.', 'mural'],
      ['A hora em que nenhuma matéria nova entra no jornal é o ___.', 'fechamento'],
    ),
  ],

  questions: [
    {
      ask: 'Desenhe de memória uma parede que você vê todos os dias, com tudo o que está pregado nela. Depois vá conferir. O que você nunca tinha lido?',
      hint: 'Na sala do dentista, Rosângela se lembrou de três cartazes. Havia sete, e o maior desejava um feliz 2019. Comece pelo mais antigo: por que ninguém o tira dali? Veja também a que altura está o que você esqueceu.',
    },
    {
      ask: 'Há um único lugar bom na parede e três folhas: um poema premiado, a correção de um erro grave e o horário novo das provas. Qual delas fica com ele, e o que você faz com as outras duas?',
      hint: 'Na geladeira de Juraci, só um ímã segurava de verdade. Disputavam-no a conta de luz, um desenho da sobrinha e a receita do pudim. Ele perguntou o que aconteceria se cada papel caísse atrás do fogão. Faça a mesma pergunta às suas três folhas.',
    },
  ],

  quiz: {
    id: 'qzT27',
    label: 'Jornal mural',
    questions: [
      {
        text: [
          'A tuba da escola voltou ontem do conserto, e com ela veio um ninho. “Foi a melhor música que já saiu dali”, disse Diógenes, o maestro. São três ovos. O ensaio fica para quando nascerem, e quem puder emprestar uma tuba até lá será recebido com bolo. Os pais rondam a janela, de bico aberto.',
          source('Folha inventada, ainda sem selo.'),
        ],
        q: 'Que selo essa folha deve levar no mural?',
        right: [
          'Notícia',
          'Conta um fato de ontem e diz quem, o quê e onde. O ninho é estranho, e existe.',
        ],
        wrong: [
          ['Opinião', 'A frase sobre a melhor música é um juízo, e está na boca do maestro.'],
          ['Literatura', 'Parece começo de conto. Mas há uma tuba de verdade sem poder tocar.'],
          ['Serviço', 'O pedido de empréstimo ajudaria. Ele ocupa metade de uma frase.'],
          ['Correção', 'O que se consertou foi a tuba.'],
        ],
      },
      {
        text: [
          figure('27-quiz-gata.svg', {
            alt: 'Cinco folhas com selos. Notícia: Gato mora no ginásio. Opinião: Deixem o gato em paz. Literatura: Sumiu gata. Avise a sala 5. Serviço: Doe ração na sala 2. Correção: O gato do ginásio é gata.',
          }),
          source('Mural inventado.'),
        ],
        q: 'Uma das folhas recebeu o selo errado. Qual?',
        right: [
          '“Sumiu gata”',
          'Há uma gata de verdade e uma sala que espera notícias dela. É serviço, e talvez já esteja resolvido no ginásio.',
        ],
        wrong: [
          [
            '“Gato mora no ginásio”',
            'É um fato que se pode ir ver. O erro no sexo já foi corrigido.',
          ],
          ['“Deixem o gato em paz”', 'Alguém pede e julga: é opinião.'],
          ['“Doe ração”', 'Diz o que fazer e onde. O selo está certo.'],
          ['“O gato do ginásio é gata”', 'Conserta a notícia ao lado, e faz muito bem.'],
        ],
      },
      {
        text: [
          '— Coral, sexta, às sete. — Quem te contou? — A regente.',
          '— Cachorro dorme na secretaria. — Quem te contou? — Ele. Estou com o pelo na calça.',
          '— Infográfico da horta: quarenta alfaces. — Quem te contou? — Contei eu. Depois contou Tereza.',
          '— Troféu sai da vitrine para limpeza. — Quem te contou? — O diretor, com o pano na mão.',
          '— Goteira estraga sessenta livros. — Quem te contou? — Vi a poça pela janela. A biblioteca é grande.',
          source('Conversa no fechamento, escrita para este livro.'),
        ],
        q: 'Notícia e infográfico passam pela mesma checagem dos Temas 08 e 09. O que ainda não pode ir para a parede?',
        right: [
          'A goteira',
          'Poça ele viu. Os sessenta livros nasceram do lado de fora da janela.',
        ],
        wrong: [
          ['O coral', 'Hora de ensaio, quem sabe é a regente.'],
          ['O cachorro', 'A fonte não fala e deixou provas.'],
          ['A horta', 'Duas pessoas contaram, uma depois da outra.'],
          ['O troféu', 'Parecia furto. O diretor e o pano explicam tudo.'],
        ],
      },
      {
        text: [
          'A quem escreveu sobre o sinal do recreio: sua folha chegou às 17h58, e fechamos às 18h. É comprida. Abigail emendou o papel. Os 47 segundos de barulho, cronometramos: são 47. Rosângela disse quase o mesmo em março, e concordar não é pecado. Gostamos tanto que fomos dar parabéns em nove salas, e ninguém se levantou. A folha está na gaveta. Venha buscar a caneta.',
          source('Recado no mural, escrito para este livro.'),
        ],
        q: 'Esse artigo ficou fora do mural porque',
        right: [
          'veio sem assinatura',
          'Opinião precisa de alguém do outro lado. A caneta é para isso.',
        ],
        wrong: [
          ['chegou depois da hora', 'Faltavam dois minutos. Deu tempo até de suar.'],
          ['ocupava espaço demais', 'A folha cresceu para recebê-lo.'],
          ['trazia um dado errado', 'A redação cronometrou, e bateu.'],
          ['repetia outro artigo', 'Repetia um pouco, e ninguém se importou.'],
        ],
      },
      {
        text: [
          'A foto era de ontem e ocupava o centro do mural, grande, em cores: um homem de uniforme dormia de boca aberta, ao lado do portão. Embaixo, em letra miúda: “Vigia da escola em horário de trabalho”. Às dez, havia três reclamações na secretaria. Às onze, o homem apareceu para a segunda sessão da peça, já com o bigode na mão.',
          source('Relato inventado.'),
        ],
        q: 'O que enganou quem leu esse mural?',
        right: [
          'A legenda',
          'Era um ator no papel de vigia. A foto mostrava um sono, e a frase embaixo lhe deu um emprego.',
        ],
        wrong: [
          ['A posição', 'O centro chamou gente. Enganá-la foi outra coisa.'],
          ['O tamanho', 'Com uma foto pequena, o erro seria o mesmo, com menos testemunhas.'],
          ['A cor', 'O uniforme tinha as cores que tem.'],
          ['A data', 'Era de ontem, e a peça também.'],
        ],
      },
      {
        text: [
          'Meninos, ficou bonito o mural aqui no porto. De longe se lê, da rede se lê, e a chuva de lado não o derreteu. Começa pela notícia, como o povo gosta. Vocês o trocam na sexta, ao meio-dia. O barco das comunidades chega na quinta, dorme e sobe o Juruá na sexta, com o sol. Dona Anselma já leu quatro convites para a festa de ontem.',
          source('Carta escrita para este livro.'),
        ],
        q: 'Para servir a quem desce o rio, o que esse mural precisa mudar?',
        right: [
          'O dia da troca',
          'Quem chega na quinta encontra a semana velha e vai embora horas antes da nova.',
        ],
        wrong: [
          ['O tamanho das letras', 'Lê-se de longe.'],
          ['A altura das folhas', 'Até da rede dá para ler, que é onde se espera.'],
          ['A ordem das seções', 'A notícia abre, e o porto aprova.'],
          ['O tipo de papel', 'Passou pela prova da chuva.'],
        ],
      },
      {
        text: [
          verse(
            'Meu gato escolheu a cadeira.',
            'Chamo, e ele fecha os olhos.',
            'Empurro, e ele pesa mais.',
          ),
          source('Poema de Cassiano, escrito em março para este livro.'),
          '**A partir de segunda, serão recolhidas as cadeiras das calçadas**',
          source('Título de uma notícia inventada de agosto.'),
        ],
        q: 'O poema saiu da oficina do Tema 19. Pregado ao lado da notícia, ele vira',
        right: [
          'um protesto',
          'De repente, ele fala por todos os que não querem se levantar. O gato não sabe de nada.',
        ],
        wrong: [
          ['uma homenagem', 'Era isso em março, quando só havia um gato e uma cadeira.'],
          ['uma piada', 'Sozinho, já fazia rir. A vizinhança lhe deu um assunto.'],
          ['um convite', 'Quem está sentado não chama ninguém. Fecha os olhos.'],
          ['uma despedida', 'A notícia anuncia um fim. O gato pesa mais para que ele não venha.'],
        ],
      },
      {
        text: [
          callout(
            'Correção',
            'Na segunda-feira, este mural informou que o torneio de dominó começa às sete. Não começa. O erro foi de Elói, que anotou no escuro. Corrigido na terça, às oito, com vergonha e fita adesiva.',
          ),
          source('Folha inventada.'),
        ],
        q: 'Quem lê essa correção continua sem saber',
        right: ['qual é a versão certa', 'Às sete, não é. Para jogar, porém, convém ter uma hora.'],
        wrong: [
          ['qual era o erro', 'O mural tinha dito sete horas.'],
          ['quem errou', 'Elói, e ele já se explicou.'],
          ['quando saiu o erro', 'Na segunda-feira.'],
          ['quando veio o conserto', 'Na terça, às oito. É a única hora certa da folha.'],
        ],
      },
      {
        text: [
          '**NÃO HAVERÁ**',
          'aumento no ingresso, troca de data nem fila no portão dos fundos para o',
          '**BAILE**',
          'da praça, que continua de graça para quem levar a própria cadeira.',
          source('Cartaz inventado. O que está em negrito foi escrito em letras enormes.'),
        ],
        q: 'Quem passa longe lê apenas as letras enormes. Para essa pessoa, o baile',
        right: [
          'foi cancelado',
          '“Não haverá baile”: a hierarquia visual montou uma frase que ninguém escreveu. A revisão do Tema 21, aqui, se faz de longe.',
        ],
        wrong: [
          ['ficou mais caro', 'O aumento está nas letras pequenas, e elas o negam.'],
          ['mudou de dia', 'A data é a mesma. E, de longe, nem se lê.'],
          ['mudou de portão', 'Os fundos aparecem só para quem chega perto.'],
          ['é de graça', 'É, para quem leva cadeira e óculos.'],
        ],
      },
      {
        text: [
          steps(
            'A quadra ganhou ontem uma tabela de basquete.',
            'É pouco para uma escola com oitocentos alunos.',
            '“Esperei três anos por esse aro”, disse Sérgio, do time.',
            'Ele errou os onze primeiros arremessos.',
            'A tabela velha virou banco no pátio.',
          ),
          source('Notícia inventada.'),
        ],
        q: 'Que frase deveria sair daí e ir para a seção de opinião?',
        right: [
          'A segunda',
          'O número veste a frase de notícia. “É pouco” continua sendo um juízo, e de quem?',
        ],
        wrong: [
          ['A primeira', 'Ontem, na quadra, uma tabela: é o fato.'],
          ['A terceira', 'Há paixão nela, entre aspas e com dono.'],
          ['A quarta', 'É cruel e é verdade. Alguém contou os arremessos.'],
          ['A quinta', 'Pode-se sentar em cima da prova.'],
        ],
      },
    ],
  },
});
