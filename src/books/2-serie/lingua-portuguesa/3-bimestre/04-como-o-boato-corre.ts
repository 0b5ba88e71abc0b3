/*
 * Builds one Portuguese-language textbook topic on how rumours spread and hands it to topic() as
 * the default export. It is pure data: importing the module runs the helper calls inside the
 * object literal first, and their results sit in the arrays beside plain strings. The reading sets
 * up the gas-cylinder story and the terms that the activities, open questions and quiz then draw
 * on, so a change to the story or a definition carries through to the later sections. In the quiz,
 * each option is paired with a remark on why it fits or fails, usually pointing back to a detail
 * in the passage.
 */
import { callout, heading, source, table, topic } from '#book/write.ts';
import { complete, pairs, reread, statements } from './pieces.ts';

/**
 * The id 't4' is repeated in the activity calls, and reread quotes the heading 'Quem carrega' word
 * for word, so rename them together. Quiz answers depend on exact figures. In the cascade table,
 * stopping Isaura spares Mércia plus the choir, 1 + 9 = 10, against 9 for Mércia, 5 for Domício, 4
 * for Lauro and 3 for Uriel. In the correction table the share decides, not the count: Tuesday's
 * 45 of 50 is 90%, ahead of Wednesday's 75%, Friday's 67%, Thursday's 50% and Monday's 40%. In the
 * group of forty, eighteen remain, so Lauro hears seventeen replies and twenty-two have left.
 */
export default topic({
  id: 't4',
  title: 'O boato calça as botas',
  skills: ['EM13LP40'],

  reading: [
    'Na quarta-feira, correu a notícia de que o gás de cozinha ia acabar. Era invenção. Benedita tinha oitenta botijões no depósito. Na quinta, às dez da manhã, não tinha nenhum: a cidade inteira fora comprar antes que acabasse.',
    'O boato mentiu na quarta e acertou na quinta.',

    heading('Quem carrega'),
    'Em 2018, a revista *Science* publicou um estudo sobre o que circulara numa rede social, o Twitter, de 2006 a 2017. Os pesquisadores pegaram histórias já checadas e desenharam a **cascata** de cada uma: a árvore de quem repassou a quem. As falsas tinham maior **alcance**. As verdadeiras levavam cerca de seis vezes mais tempo para chegar a 1.500 pessoas.',
    'Culpa dos robôs? Eles espalhavam umas e outras quase por igual. A diferença estava em nós.',
    'O estudo vale para aquela rede e aquela época. Ainda assim, dá para entender a vantagem. A notícia precisa caber no que aconteceu. O boato, não: pode ser tão novo, tão nojento ou tão bonito quanto quiser. É o **apelo emocional** que lhe dá as botas.',

    heading('Quando o fato perde'),
    'Mostraram a Lauro o depósito cheio outra vez. “Pode até ser”, disse ele, sem sair da fila. “Mas eu *sinto* que vai faltar.” Quando a emoção e a crença pesam mais do que o fato verificado, fala-se em **pós-verdade**, em inglês *post-truth*, a palavra do ano de 2016 para os dicionários Oxford. Ela engorda bem numa **câmara de eco**, o grupo em que só volta a própria opinião.',

    heading('Voltar pelo mesmo caminho'),
    callout(
      'Uma hora depois, no mesmo grupo',
      '“Gente, eu disse que o gás ia acabar, e errei. Chegaram oitenta botijões hoje: a Benedita me mostrou o depósito. Se você passou adiante o que eu mandei, passe isto também. Isaura.”',
    ),
    'Três frases e um nome, e está tudo aí: o que foi dito, que era um erro, qual é a verdade, como ela soube e o pedido para que a correção ande pela mesma árvore.',
  ],

  activities: [
    reread('t4', ['t4', 'Quem carrega'], ['t3', 'O caminho de volta']),
    statements(
      't4',
      [
        'Uma notícia falsa pode fazer acontecer aquilo que anunciava.',
        true,
        'Havia oitenta botijões. Faltaram porque todos acreditaram que iam faltar.',
      ],
      [
        'Quem repassa um boato de boa-fé fica fora da cascata.',
        false,
        'A árvore só registra quem passou a quem. Boa-fé não quebra galho.',
      ],
      [
        'O estudo de 2018 provou que a mentira corre mais do que a verdade em qualquer meio.',
        false,
        'Ele observou uma rede, em certos anos. Para o rádio ou a fila do gás, seria preciso outro estudo.',
      ],
      [
        'Uma história inventada leva vantagem sobre a notícia, porque não precisa combinar com o que houve.',
        true,
        'Ela escolhe o próprio tamanho, a própria cor e o próprio final.',
      ],
      [
        'Publicada a informação certa, quem acreditou no boato muda de ideia.',
        false,
        'Lauro viu o depósito cheio e guardou o lugar na fila.',
      ],
    ),
    pairs(
      't4',
      ['Cascata', 'A árvore de quem repassou'],
      ['Alcance', 'Quanta gente recebeu'],
      ['Pós-verdade', 'A crença pesa mais que o fato'],
      ['Câmara de eco', 'Todos repetem a mesma opinião'],
    ),
    complete(
      't4',
      [
        'Quando a crença pesa mais do que o fato verificado, fala-se em ___.',
        'pós-verdade',
        'pós verdade',
      ],
      ['A árvore de pessoas que repassaram uma mensagem chama-se ___.', 'cascata'],
    ),
  ],

  questions: [
    {
      ask: 'Reescreva o boato do gás como notícia, em três linhas. O que ele perdeu pelo caminho?',
      hint: '“O circo fugiu sem pagar ninguém!” virou “O circo antecipou a viagem por causa da estrada, segundo o dono”. Ficou mais certo e mais morno. Faça a sua versão e sublinhe as palavras que esfriaram. Era ali que estava o motor.',
    },
    {
      ask: 'Isaura não lembra a quem mais contou. Como ela pode fazer a correção chegar longe?',
      hint: 'Uriel perdeu uma carta do baralho e não revirou a casa: voltou às mesas em que tinha jogado. Desenhe Isaura no meio da folha e, em volta, os lugares por onde ela passou. Qual galho é o mais grosso? Quem, nesse galho, conversa com todo mundo?',
    },
  ],

  quiz: {
    id: 'qzT4',
    label: 'Como o boato se espalha',
    questions: [
      {
        text: [
          '“Confirmadíssimo: a fábrica de chocolate vem para cá em janeiro e contrata quem chegar primeiro, sem prova e sem diploma! Chega de ver filho nosso ir embora. Já imaginou a rua cheirando a chocolate? Mande para quem está precisando!”',
          source('Mensagem inventada.'),
        ],
        q: 'O que faz essa mensagem correr é, sobretudo,',
        right: [
          'a esperança',
          'Emprego, filho por perto e cheiro de chocolate. Dá vontade de que seja verdade, e de dar o presente a alguém.',
        ],
        wrong: [
          ['a raiva', 'O “chega” tem um grão dela. No resto da mensagem, a rua é doce.'],
          ['a vaidade', 'Seria o gosto de saber um segredo. Aqui se quer espalhar a sorte.'],
          ['o medo', 'Nada de ruim se anuncia, a não ser chegar em segundo lugar.'],
          ['o nojo', 'Ele também faz boatos voarem. Mas não com esse cheiro.'],
        ],
      },
      {
        q: 'No estudo de 2018 sobre uma rede social, o que explicava a vantagem das notícias falsas?',
        right: [
          'O repasse feito por pessoas',
          'Tirados os robôs da conta, a mentira continuava na frente.',
        ],
        wrong: [
          [
            'A ação de contas automáticas',
            'Era a suspeita de muita gente. Os robôs, porém, ajudavam a verdade quase na mesma medida.',
          ],
          [
            'A fama de quem publicava',
            'Quem espalhava as falsas tinha, em geral, menos seguidores.',
          ],
          ['A compra de anúncios', 'O estudo seguiu repasses, e não propaganda.'],
          ['A demora das agências', 'Elas entraram na pesquisa para dizer o que era falso.'],
        ],
      },
      {
        text: [
          '“Pessoal, ontem contei aqui que a Soraia ia vender o cavalo. Que vergonha: não vai. O Trovão fica e passa bem. Se souberam por mim, avisem a quem souber por vocês.”',
          source('Mensagem inventada.'),
        ],
        q: 'O que falta a essa correção?',
        right: [
          'Dizer como se soube',
          'Quem garante? A própria Soraia? Sem isso, são duas histórias da mesma pessoa.',
        ],
        wrong: [
          ['Lembrar o que foi dito', 'A venda do cavalo está na primeira frase.'],
          ['Reconhecer o erro', '“Que vergonha” reconhece, e com sentimento.'],
          ['Dar a informação certa', 'Trovão fica.'],
          ['Pedir que ela circule', 'É o que faz a última frase.'],
        ],
      },
      {
        text: [
          '— O banco mostrou, com papel e tudo. O dinheiro está lá.',
          '— Eu li. A gerente foi minha aluna, moça séria.',
          '— Então o que você está fazendo nesta fila?',
          '— Se os outros tirarem e eu não, o que sobra para mim?',
          '— Mas é boato!',
          '— É. Guarda o meu lugar?',
          source('Diálogo escrito para este livro.'),
        ],
        q: 'Para quem está na fila, pesa mais do que o fato',
        right: [
          'o medo de sair perdendo',
          'A pessoa sabe que é falso e age como se não fosse, por causa dos outros.',
        ],
        wrong: [
          ['a confiança em quem lhe contou', 'A confiança está na gerente, que diz o contrário.'],
          ['a lembrança de outro caso', 'Ninguém fala de uma vez em que o banco quebrou.'],
          ['o desejo de que seja verdade', 'Seria estranho torcer contra o próprio dinheiro.'],
          ['o orgulho de não voltar atrás', 'Ela concorda na hora: “É”. Orgulho não diz isso.'],
        ],
      },
      {
        text: [
          table(
            ['Quem mandou', 'Para quem'],
            ['Um desconhecido', 'Domício, Isaura, Lauro e Uriel'],
            ['Domício', '5 colegas'],
            ['Isaura', 'Mércia'],
            ['Lauro', '4 primos'],
            ['Mércia', 'o coro, com 9 pessoas'],
            ['Uriel', '3 vizinhos'],
          ),
          source('Cascata inventada.'),
        ],
        q: 'Se uma só dessas pessoas tivesse parado a mensagem, quem teria poupado mais gente?',
        right: ['Isaura', 'Sem ela, Mércia não recebe, e o coro canta em paz: dez pessoas.'],
        wrong: [
          ['Mércia', 'Ela mandou a mais gente: nove. Mas, antes dela, havia um galho.'],
          ['Domício', 'Cinco colegas, e para aí.'],
          ['Lauro', 'Quatro primos.'],
          ['Uriel', 'Três vizinhos. Ele deu o menor dos empurrões.'],
        ],
      },
      {
        text: [
          '“Vai faltar gasolina no Juruá! O rio está baixando, todo mundo viu. E vocês lembram daquele verão: o barco encalhou, meu pai empurrou a moto por um mês, e a cidade aprendeu a andar. Pois está igualzinho. Só digo isso.”',
          source('Mensagem inventada.'),
        ],
        q: 'Para convencer, quem escreveu se apoia principalmente em',
        right: [
          'um caso antigo',
          'Todos viram aquela moto. O passado é verdadeiro, e empresta a verdade ao futuro.',
        ],
        wrong: [
          ['uma autoridade', 'O pai aparece empurrando, e não garantindo.'],
          ['um dado técnico', 'O rio baixa, mas ninguém diz quantos metros nem quantos faltam.'],
          ['um prazo curto', 'Não há data. Falta gasolina, e falta o dia.'],
          ['um segredo', '“Todo mundo viu” é o contrário de um segredo.'],
        ],
      },
      {
        text: [
          'No grupo da família, o avô mandou: “Dormir com uma meia molhada espanta o ronco”. Vieram doze polegares para cima. Isaura escreveu um parágrafo, apagou, escreveu outro e mandou um polegar. No almoço de domingo, descobriu que nove dos doze tinham feito a mesma coisa.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'O que manteve a história de pé no grupo?',
        right: [
          'O receio de contrariar',
          'Nove parágrafos foram apagados. A concordância era feita de polegares e silêncio.',
        ],
        wrong: [
          ['A falta de quem discordasse', 'Havia nove. Um não sabia do outro.'],
          ['A confiança no remédio', 'Talvez três acreditassem. O ronco não foi consultado.'],
          ['A repetição da mensagem', 'O avô mandou uma vez só.'],
          ['A saída dos descontentes', 'Ninguém saiu. Estavam todos no almoço.'],
        ],
      },
      {
        text: [
          'Durante um mês, seguimos cem boatos, de futebol a alma penada, mandados por gente de doze a noventa anos. Os que tinham foto andaram mais. Abigail pede que se acrescente: os cem passaram pelo mesmo aplicativo, e nele a foto abre sozinha. No radinho de dona Ercília, nenhum boato tem foto, e eles chegam todos.',
          source('Pesquisa inventada da Peneira.'),
        ],
        q: 'O acréscimo de Abigail aponta um limite da pesquisa quanto',
        right: [
          'ao meio observado',
          'Talvez não seja a foto, e sim o aplicativo. Em outro meio, a conclusão pode cair.',
        ],
        wrong: [
          ['à idade das pessoas', 'De doze a noventa anos: aí a pesquisa é generosa.'],
          ['ao assunto dos boatos', 'Cabem nela o futebol e a alma penada.'],
          ['ao número de casos', 'Cem podem ser poucos, mas disso ela não reclama.'],
          ['ao tempo de observação', 'Um mês também é pouco. O que a incomoda é outra coisa.'],
        ],
      },
      {
        text: [
          'No grupo “Vai faltar gás”, eram quarenta. Quem mostrava o depósito cheio levava uma resposta atravessada e saía. Ficaram dezoito. Agora, quando Lauro pergunta se vai faltar mesmo, recebe dezessete vezes sim.',
          source('Caso inventado.'),
        ],
        q: 'Esse grupo se tornou um exemplo de',
        right: [
          'câmara de eco',
          'Os que discordavam saíram. Lauro pergunta e ouve a si mesmo, com dezessete vozes.',
        ],
        wrong: [
          ['cascata', 'Ela precisa que a mensagem desça de uns para outros. Aqui, ela gira.'],
          ['busca reversa', 'É um modo de achar a origem de uma imagem.'],
          [
            'fonte independente',
            'São dezessete respostas e nenhum caminho próprio até o depósito.',
          ],
          ['pluralidade', 'Foi-se embora com os vinte e dois.'],
        ],
      },
      {
        text: [
          table(
            ['Dia', 'Receberam o boato', 'Receberam também a correção'],
            ['Segunda', '200', '80'],
            ['Terça', '50', '45'],
            ['Quarta', '120', '90'],
            ['Quinta', '300', '150'],
            ['Sexta', '90', '60'],
          ),
          source('Números inventados.'),
        ],
        q: 'Em que dia a correção alcançou a maior parte de quem tinha recebido o boato?',
        right: ['Terça', 'Foram 45 em 50: quase todos. Uma árvore pequena se percorre inteira.'],
        wrong: [
          ['Segunda', 'Foram 80 em 200, menos da metade.'],
          ['Quarta', 'Foram 90 em 120: três em cada quatro. É o segundo melhor dia.'],
          ['Quinta', 'É o maior número de correções, e só a metade do caminho.'],
          ['Sexta', 'Foram 60 em 90: dois em cada três.'],
        ],
      },
    ],
  },
});
