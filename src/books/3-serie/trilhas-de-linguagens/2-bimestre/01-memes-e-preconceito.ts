/*
 * Defines the topic on memes, humor and prejudice as one object given to topic(), with the helpers
 * for headings, figures, tables and callouts run while the module loads. The reading comes first
 * and sets the vocabulary: target, presupposition, stereotype, and intention against effect. The
 * true-or-false statements, the open questions and the quiz then lean on those terms and on the
 * three guichê captions, so a change to a definition or an example in the reading has to be
 * carried through the later parts.
 */
import { callout, figure, heading, source, table, topic } from '#book/write.ts';
import { statements } from './pieces.ts';

/**
 * Statements are tuples of sentence, truth value and reason, in that order. In the quiz, right
 * pairs the answer with its explanation, while each wrong option is a one-item list; every
 * question has one right and four wrong. The second open question asks for “a terceira legenda da
 * tabela”, so the seringal caption must stay in the third row, matching the third frame of the
 * figure. The quiz table bears out its answer by its numbers: meme B has the fewest repasses,
 * 3.900, yet 1.750 stereotyped comments, against 25 for C with 4.600. Edited figures must keep
 * that contrast.
 */
export default topic({
  id: 'c01',
  title: 'Memes, humor e preconceito',
  skills: ['EM13LGG302', 'EM13LGG402', 'EM13LGG702'],

  reading: [
    'Faltam três minutos para o programa dos jovens na rádio comunitária. Na tela do Nivaldo há um meme: a foto de uma fila, uma frase em cima, outra embaixo. Metade do estúdio já riu. Marlúcia não. “Ri de quê?”, ela pergunta, e ninguém consegue responder depressa.',
    'A pergunta é boa, porque o riso chega antes da explicação. Quem ri já entendeu alguma coisa que não estava escrita. Abrir uma piada é procurar o que ela deixou por dizer.',

    heading('Três peças que não aparecem'),
    'Toda piada tem um **alvo**: aquilo de que se ri. Tem um **pressuposto**: a ideia que o leitor precisa aceitar, nem que seja por um segundo, para achar graça. E muitas vezes o pressuposto é um **estereótipo**, a imagem pronta que se cola em um grupo inteiro.',
    figure('01-tres-memes.svg', {
      alt: 'Três quadros iguais, com a mesma fila de pessoas diante de um guichê fechado. No primeiro, a seta do riso aponta para o guichê; no segundo, para a própria pessoa que conta a piada, no fim da fila; no terceiro, para uma única pessoa da fila, de chapéu de palha.',
      caption:
        'A mesma fila, três alvos. Só a legenda muda, e com ela o lado para onde o riso vai.',
    }),
    table(
      ['Legenda do meme', 'De quem se ri', 'O que é preciso aceitar'],
      [
        '“Volto já”, disse o guichê em março.',
        'Do atendimento',
        'Que a espera passou do razoável.',
      ],
      ['Eu, achando que cheguei cedo.', 'De quem conta', 'Que qualquer um se engana assim.'],
      [
        'O pessoal do seringal descobrindo a senha.',
        'De quem mora longe',
        'Que gente da floresta não entende uma fila.',
      ],
    ),
    'As duas primeiras fazem rir de uma situação. A terceira faz rir de um grupo por ser quem é, e precisa de uma mentira para funcionar.',

    heading('“Era só brincadeira”'),
    'O jurista Adilson Moreira chamou de **racismo recreativo** o costume de humilhar pessoas negras em forma de piada (*Racismo recreativo*, 2019). A graça serve de escudo: quem ofende diz que não falou sério, e quem reclama passa por mal-humorado. Por isso a análise separa duas coisas. A **intenção** está na cabeça de quem posta, e ninguém a vê. O **efeito** está no mundo: repetida mil vezes, a imagem pronta pesa na hora de escolher um colega de grupo, um inquilino, um funcionário.',
    'Quando a fala nega a dignidade de um grupo ou incentiva a violência contra ele, já não se discute gosto. É **discurso de ódio**, e a piada não muda o seu nome.',
    callout(
      'O que a lei diz',
      'A Lei 7.716, de 1989, pune o racismo. A Lei 14.532, de 2023, passou a tratar como racismo também a injúria racial e manda aumentar a pena quando o crime vem em clima de “descontração, diversão ou recreação”. Repassar também é publicar: quem compartilha pode responder pelo que espalhou.',
    ),
    callout(
      'Se o alvo for você',
      'A culpa não é sua. Guarde a imagem com a data, não responda sozinho e procure um adulto de confiança. O Disque 100 recebe denúncias de graça, a qualquer hora.',
    ),
  ],

  activities: [
    statements(
      'c01',
      [
        'A lei brasileira reduz a pena do racismo quando ele aparece em tom de piada.',
        false,
        'É o contrário: desde 2023, o clima de diversão aumenta a pena.',
      ],
      [
        'Uma piada pode transmitir preconceito sem conter nenhuma palavra ofensiva.',
        true,
        'O preconceito costuma estar no pressuposto, que ninguém escreve e todos precisam aceitar para rir.',
      ],
      [
        'Rir de si mesmo e rir de um grupo são recursos com alvos diferentes.',
        true,
        'No primeiro, quem conta se põe na berlinda. No segundo, põe os outros, que nem foram consultados.',
      ],
      [
        'Quem repassa um meme racista sem ter criado a imagem fica livre de responder por ele.',
        false,
        'Compartilhar também é publicar. A autoria da montagem não apaga a escolha de espalhá-la.',
      ],
    ),
  ],

  questions: [
    {
      ask: 'Escolha um meme que circulou na sua turma e que não humilhe ninguém. Descreva-o em palavras e diga qual é o alvo e qual é o pressuposto.',
      title: 'Como desmontar um meme, peça por peça',
      hint: 'Comece pela imagem, como se a contasse por telefone. Depois complete duas frases. “Ri-se de…” dá o alvo. “Só tem graça para quem acha que…” dá o pressuposto. No meme do guichê, por exemplo, só ri quem já esperou mais do que devia. Monte a resposta em três partes: (1) a descrição, em duas linhas e sem opinião; (2) o alvo, dito com um substantivo; (3) o pressuposto, em uma frase que alguém poderia negar. Se ninguém puder negá-la, ainda é a descrição.',
    },
    {
      ask: 'Reescreva a terceira legenda da tabela de modo que o riso passe do morador para o serviço que o atende mal.',
      title: 'Mudar o alvo sem perder a graça',
      hint: 'Pergunte o que há de absurdo na situação, e não na pessoa. Em um ônibus que nunca passa, o engraçado é o horário pendurado no ponto, com minutos e tudo. Procure esse detalhe no guichê e ponha a legenda ao lado dele. Trabalhe em três tentativas: (1) escreva a legenda comprida, explicando tudo; (2) corte a explicação e deixe só o detalhe; (3) leia para alguém e veja de quem a pessoa riu. Se ainda for do morador, a palavra que o aponta continua lá.',
    },
    {
      ask: 'Um colega diz: “Hoje em dia não se pode mais fazer piada.” Escreva uma resposta que não seja outra piada nem um xingamento.',
      title: 'Responder a uma generalização',
      hint: 'Uma boa resposta concede algo, separa e mostra. Conceda: rir faz falta. Separe: uma coisa é o assunto, outra é o alvo. Mostre: dê um exemplo de humor de que você gosta e explique por que ele não precisa de vítima. Cada parte cabe em uma frase. Cuidado com “sempre” e “nunca”, que generalizam de volta. Para terminar, (1) releia como se fosse o colega; (2) tire o que soar a sermão; (3) deixe uma pergunta no fim, porque quem recebe uma pergunta continua a conversa.',
    },
    {
      ask: 'Intenção e efeito podem andar separados. Conte um caso, inventado ou de livro, em que alguém feriu sem querer e soube consertar.',
      title: 'Contar um erro e o seu conserto',
      hint: 'Três momentos bastam: o que foi dito, como se percebeu o estrago e o que se fez depois. Cuide do terceiro. “Desculpe se você se ofendeu” joga a culpa no outro; “errei quando disse” assume. Veja qual das duas cabe à sua personagem. Para a cena não virar lição de moral, (1) dê à pessoa ferida uma reação que se veja, como largar o garfo; (2) faça passar algum tempo antes da desculpa; (3) mostre o que mudou depois dela, ainda que pouco. Nem todo conserto devolve a amizade inteira.',
    },
    {
      ask: 'Por que a lei de 2023 precisou falar em “descontração, diversão ou recreação”? Que desculpa ela pretendia derrubar?',
      title: 'Ler uma lei como quem ouve uma resposta',
      hint: 'Leis respondem a frases que já se ouviam antes delas. Uma placa de “não pise na grama” conta que alguém pisava. Imagine o que um acusado diria ao juiz antes de 2023 e escreva essa frase entre aspas. A explicação sai dela. Depois, organize: (1) a desculpa que se ouvia; (2) o que a lei diz dela, com as palavras entre aspas; (3) o que muda para quem foi ofendido. Feche dizendo se as três palavras lhe parecem necessárias ou se uma delas bastava.',
    },
    {
      ask: 'Crie três regras para que o grupo da sua turma continue divertido sem virar um lugar de humilhação.',
      title: 'Escrever regras que se cumprem',
      hint: 'Regra boa descreve uma ação que se pode ver. “Respeitar todo mundo” ninguém mede. “Tirar do ar em uma hora a foto de quem pediu” todo mundo mede. Pense também em quem avisa, e como, quando a regra é quebrada. Antes de passar a limpo, teste cada regra: (1) uma pessoa nova no grupo a entenderia? (2) ela vale também para quem a escreveu? (3) o que acontece na segunda vez? “Fale baixo”, na biblioteca, passa no primeiro teste e tropeça no terceiro.',
    },
    {
      ask: 'O humor também enfrenta poderosos e preconceitos. Dê um exemplo de charge, canção, peça ou cordel que faz isso e explique como.',
      title: 'O riso que defende quem tem menos',
      hint: 'Siga a seta do desenho: para quem ela aponta? Em muitos cordéis, o rico avarento perde a aposta para o empregado esperto. Diga no seu exemplo quem tem mais força na vida real e quem sai ridículo na obra. Se forem a mesma pessoa, você achou o mecanismo. Organize a explicação assim: (1) o nome da obra e, se souber, o do autor; (2) a cena em que o riso acontece; (3) o que o público fica sabendo sobre o poderoso. Se não lembrar de nenhuma, invente quatro versos de cordel e analise-os.',
    },
  ],

  curiosities: [
    '😂 A palavra “meme” é de 1976. O biólogo Richard Dawkins a criou para nomear ideias, melodias e modas que passam de cabeça em cabeça, muito antes das figurinhas.',
    '🎭 Nos palcos do século XIX, atores brancos pintavam o rosto para ridicularizar pessoas negras. A prática se chama blackface, e ainda há quem a chame de fantasia.',
    '🧠 Uma piada explicada costuma perder a graça porque o riso nasce da descoberta: é o leitor quem junta as duas metades. Explicar é entregar a descoberta pronta.',
    '📜 Na Idade Média, o bobo da corte podia dizer ao rei verdades que custariam caro a outro. O riso apontava para cima, e o chapéu de guizos era o seu salvo-conduto.',
  ],

  quiz: {
    id: 'q01',
    questions: [
      {
        text: [
          'Na minha rua, o caminhão do lixo passa toda terça, às sete em ponto. Nós é que pomos a sacola às oito. Fizemos reunião, com bolo e vereador, para combinar a hora. Foram onze pessoas e catorze fatias. Na terça, às oito e dez, apareceu na calçada uma sacola com o formato do bolo.',
          source('Postagem escrita para este livro.'),
        ],
        q: 'O humor dessa postagem tem como alvo principal',
        right: [
          'a indiferença dos moradores com o lixo.',
          'O caminhão é pontual, e a reunião saiu. Quem não muda são os moradores, e quem conta se inclui: “nós é que pomos”.',
        ],
        wrong: [
          ['a demora de um serviço da prefeitura.'],
          ['as promessas de um político em campanha.'],
          ['o consumo exagerado das famílias.'],
          ['o gasto do governo com as festas da cidade.'],
        ],
      },
      {
        q: 'Em uma piada, o pressuposto é',
        right: [
          'a ideia que se aceita para achar graça.',
          'Ele não está escrito: o leitor o completa sozinho, e por isso é ali que o preconceito se esconde melhor.',
        ],
        wrong: [
          ['a pessoa ou a situação de que se ri.'],
          ['a imagem pronta que se cola em um grupo.'],
          ['a vontade que levou alguém a contá-la.'],
          ['a marca que ela deixa em quem a ouve.'],
        ],
      },
      {
        text: [
          '**Waldir:** Apaguei a figurinha que mandei ontem.',
          '**Sueli:** Por quê? Era do teu primo, ele mesmo riu.',
          '**Waldir:** Riu no grupo. No caminho me perguntou se eu também acho que ele fala “errado” por ter vindo do Ceará.',
          '**Sueli:** Mas tu não quis dizer isso.',
          '**Waldir:** Eu sei o que eu quis. Ele ficou com o que eu disse.',
          source('Conversa inventada.'),
        ],
        q: 'A última fala de Waldir mostra que ele passou a',
        right: [
          'separar o que pretendia do que causou.',
          '“O que eu quis” é a intenção; “o que eu disse” é o que chegou ao primo. Reconhecer a diferença é o primeiro passo do conserto.',
        ],
        wrong: [
          ['reconhecer a origem de um estereótipo.'],
          ['avaliar quem pode ouvir uma brincadeira.'],
          ['diferenciar a piada de uma ofensa direta.'],
          ['respeitar as regras que o grupo combinou.'],
        ],
      },
      {
        q: 'Um perfil publica, há meses, montagens que ridicularizam pessoas negras e avisa na descrição: “humor, não leve a sério”. O conceito criado por Adilson Moreira para esse uso da piada é o de',
        right: [
          'racismo recreativo.',
          'O aviso faz da graça um escudo: a humilhação continua, e quem reclama é que passa por exagerado.',
        ],
        wrong: [
          ['racismo algorítmico.'],
          ['racismo ambiental.'],
          ['racismo institucional.'],
          ['racismo religioso.'],
        ],
      },
      {
        text: [
          '**Artigo 1º** O grupo existe para rir junto.',
          '**Artigo 2º** Quem aparece na foto manda na foto.',
          '**Artigo 3º** Depois de uma brincadeira, a próxima mensagem é de quem foi alvo dela. Os outros esperam.',
          '**Artigo 4º** Professor não entra, mas a gente escreve como se ele lesse.',
          source('Regras do grupo de uma turma inventada.'),
        ],
        q: 'O artigo 3º protege a pessoa que foi alvo de uma brincadeira porque',
        right: [
          'garante a ela o direito de resposta.',
          'Com a vez garantida, a pessoa fala antes que os comentários decidam por ela o que sentiu.',
        ],
        wrong: [
          ['evita que ela precise se justificar.'],
          ['impede que a foto dela circule.'],
          ['chama um adulto para a conversa.'],
          ['obriga o autor a se desculpar.'],
        ],
      },
      {
        q: 'A fala que nega a dignidade de um grupo de pessoas ou incentiva a violência contra ele é chamada de',
        right: [
          'discurso de ódio.',
          'O critério é o que a fala faz com o grupo, e não o tom: uma piada também pode cumpri-lo.',
        ],
        wrong: [
          ['racismo recreativo.'],
          ['pressuposto.'],
          ['humor autodepreciativo.'],
          ['estereótipo.'],
        ],
      },
      {
        text: [
          'Pedem-me que retire a crônica de domingo. Não a retiro, mas reli. Quis contar que me atrasei para o meu próprio casamento e contei aos berros, com ponto de exclamação até na vírgula. O caso é o mesmo, o atrasado sou eu, e a noiva continua à espera no último parágrafo. Hoje conto baixinho. Ela merece.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'Ao recontar o caso, o cronista corrige',
        right: [
          'o tom da piada.',
          'Alvo, assunto e desfecho continuam onde estavam. Muda a voz: dos berros ao “baixinho”.',
        ],
        wrong: [
          ['o alvo da piada.'],
          ['o assunto da piada.'],
          ['o desfecho da piada.'],
          ['a extensão da piada.'],
        ],
      },
      {
        q: 'Ataíde recebeu de um desconhecido uma montagem racista e a repassou para três grupos, com a legenda “olha isso kkk”. Diante da lei, ele',
        right: [
          'pode responder por ter publicado de novo.',
          'Compartilhar é uma nova publicação. O clima de brincadeira, desde 2023, chega a aumentar a pena.',
        ],
        wrong: [
          ['só responde se a vítima o conhecer.'],
          ['responde no lugar de quem criou a imagem.'],
          ['está livre por não ser o autor da imagem.'],
          ['está livre por não ter escrito um insulto.'],
        ],
      },
      {
        text: [
          'A turma contou quantas vezes cada meme foi repassado e quantos comentários repetiam uma imagem pronta sobre um grupo.',
          table(
            ['Meme', 'Repasses', 'Imagem pronta'],
            ['A: a conta de luz', '4.200', '30'],
            ['B: “gente do interior na cidade”', '3.900', '1.750'],
            ['C: o professor e a cafeteira', '4.600', '25'],
          ),
          source('Levantamento inventado, de uma turma inventada.'),
        ],
        q: 'A comparação entre os três memes permite afirmar que',
        right: [
          'o efeito de um meme não segue o seu alcance.',
          'Os três circularam quase o mesmo. Só o B encheu os comentários de uma imagem pronta sobre um grupo, e esse é o seu efeito.',
        ],
        wrong: [
          ['o alcance de um meme cresce com a polêmica.'],
          ['a repetição enfraquece um estereótipo.'],
          ['a figura do professor desperta respeito.'],
          ['a queixa coletiva aproxima quem comenta.'],
        ],
      },
      {
        text: [
          '— Patrão como o seu não existe. Deu festa, deu camisa, deu até discurso sobre a família!',
          '— Deu, sim.',
          '— E o décimo terceiro?',
          '— Esse ele está esperando a família dar.',
          source('Anedota escrita para este livro.'),
        ],
        q: 'Nessa anedota, o riso funciona como crítica social porque',
        right: [
          'desmente a fama de um bom patrão.',
          'A festa e o discurso faziam a fama. A última resposta mostra o que ficou faltando por trás dela.',
        ],
        wrong: [
          ['inverte a posição de quem manda.'],
          ['denuncia o desperdício em uma festa.'],
          ['ridiculariza o medo dos empregados.'],
          ['expõe a desunião de uma família.'],
        ],
      },
    ],
  },
});
