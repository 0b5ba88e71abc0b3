/*
 * Builds the lesson on how tone gets lost in written messages and exports it as the module's
 * default value. The block helpers run first, because their results are arguments: headings, a
 * table and a callout join plain strings in the reading array. Both activity calls receive the
 * chapter id again, and nothing here ties those copies to the id field, so a rename has to touch
 * all three. The reading feeds the quiz: its table of questions to ask before sending supplies
 * three of the four options in the last question, and its idea of register answers the second.
 */
import { callout, checklist, heading, markedText, source, table, topic } from '#book/write.ts';

/**
 * In the marked chat, the words between double square brackets serve as keys of notes, so each key
 * must repeat its span exactly, down to the curly quotes and final full stop: five spans, five
 * notes. Ícaro's first ok is marked, while Rute's echo of it stays plain. A quiz option is a pair
 * of answer and explanation, one pair in right and three in wrong. The misspelled “sabádo” in the
 * first quiz text must stay, since the answer rests on the anonymous profile getting the accent
 * wrong. Two ticks out of six read as 2 de 6 práticas ativas.
 */
export default topic({
  id: 'c07',
  title: 'Uso Responsável da Linguagem Digital',
  skills: ['EM13LP05', 'EM13LP45'],

  reading: [
    'Osmar escreveu no grupo: “ok.” Com ponto final. Em três minutos, a irmã perguntou se ele estava bravo, a mãe perguntou se ele tinha almoçado e um primo saiu do grupo. Osmar só tinha concordado.',
    'Falando, temos rosto, mãos e pausa. Escrevendo depressa, tudo isso falta, e cada grupo inventa substitutos: alongar vogais, repetir pontos, mandar figurinha. Para os mais velhos, o ponto encerra a frase. Para muitos jovens, encerra a amizade.',
    heading('Um teclado, muitas vozes'),
    'Escrever “vc” não é escrever errado. É outro **registro**, o jeito de usar a língua que combina com a situação. O problema aparece quando os registros se trocam: “Prezada mãe, solicito feijão” soa tão estranho quanto “oi prefeito blz” em um ofício. O modo como você escreve na rede também conta quem você é, de onde vem e com quem anda. É parte da sua **identidade**.',
    'Por isso, zombar da escrita de alguém para vencer uma discussão é um golpe baixo duplo: foge do argumento e atinge a pessoa. Quem não teve escola perto de casa já ouviu esse riso muitas vezes.',
    heading('Antes de enviar'),
    table(
      ['Pergunta', 'O motivo'],
      ['Eu diria isso na frente da pessoa?', 'A tela esconde o rosto, e não a dor.'],
      ['Dá para entender sem a minha cara?', 'A ironia perde o tom no caminho.'],
      ['Quem mais pode ler?', 'Uma captura de tela não pede licença.'],
    ),
    callout(
      'Consertar também é escrever',
      '“Reli o que mandei e ficou grosseiro. O que eu queria dizer era isto.” Duas frases, e o grupo respira.',
    ),
  ],

  activities: [
    markedText('c07', {
      title: 'Uma briga que começou em “ok”',
      text: [
        '**Rute:** A apresentação é amanhã, né? [[Alguém]] fez a parte 3?',
        '**Ícaro:** [[ok]]',
        '**Rute:** ok o quê?? [[Você SEMPRE faz isso]]',
        '**Lauro:** [[kkkkkk]]',
        '**Ícaro:** [[Fiz. Está na pasta desde sábado. Achei que “ok” bastava, desculpa.]]',
      ],
      notes: {
        Alguém: 'Sem nome, a pergunta não chega a ninguém, ou chega como acusação a todos.',
        ok: 'Concorda com a data? Fez a parte? Uma sílaba respondeu a duas perguntas.',
        'Você SEMPRE faz isso':
          'Maiúsculas soam como grito, e “sempre” troca um fato por um julgamento da pessoa.',
        kkkkkk: 'De quem ele ri? Na dúvida, quem está nervoso entende que é dele.',
        'Fiz. Está na pasta desde sábado. Achei que “ok” bastava, desculpa.':
          'Fato, lugar, causa do mal-entendido e um cuidado. Acabou a briga.',
      },
    }),
    checklist('c07', {
      title: 'Minhas práticas',
      instruction: 'Marque o que você já faz. Ninguém vê a lista.',
      items: [
        'Releio antes de enviar quando estou com raiva.',
        'Pergunto antes de publicar a foto de alguém.',
        'Discuto a ideia sem corrigir a escrita da pessoa.',
        'Digo de onde tirei uma informação.',
        'Aviso em particular quando algo me magoa.',
        'Apago e peço desculpa quando erro.',
      ],
      words: { count: '{ticked} de {total} práticas ativas' },
    }),
  ],

  questions: [
    {
      ask: 'Escreva o mesmo pedido, “preciso de mais dois dias”, para três leitores: um amigo, a professora e a diretora da secretaria.',
      hint: 'Observe o que muda além das palavras: o cumprimento, a explicação, a despedida. Para pedir um martelo, ao irmão basta “martelo?”; ao vizinho novo, é preciso começar pelo nome. Em qual das versões você precisou dizer o motivo?',
    },
    {
      ask: 'Faça um pequeno dicionário do seu grupo: três palavras, sinais ou figurinhas, com o sentido que só vocês entendem.',
      hint: 'Um verbete tem palavra, explicação e exemplo. “Berinjela: aula que muda de sala sem aviso. ‘Hoje teve berinjela.’” Escolha casos que não zombem de ninguém e imagine o que um historiador pensaria deles.',
    },
  ],

  quiz: {
    questions: [
      {
        text: [
          '**Ezequiel:** O ônibus da linha 2 não passa mais no sábado, e a gente fica sem ir ao hospital.',
          '**Perfil anônimo:** “Sábado” com acento no primeiro A? Volta pra escola. Se escreve “sabádo”.',
          '**Deusdete:** O senhor tomou o ônibus errado.',
          source('Comentários inventados em uma página da prefeitura.'),
        ],
        q: 'A resposta de Deusdete brinca com o fato de que o perfil anônimo',
        right: [
          'desconhecia as regras que cobrou.',
          'Quis corrigir, e errou. Além do mais, o assunto era o hospital.',
        ],
        wrong: [
          ['morava longe da linha 2.', 'Não sabemos onde ele mora.'],
          [
            'escondia o seu verdadeiro nome.',
            'A brincadeira é com o acento, e não com o anonimato.',
          ],
          ['exagerava a gravidade do caso.', 'Ele nem chegou a tratar do caso.'],
        ],
      },
      {
        q: '“Prezado irmão, venho por meio desta solicitar a sobremesa.” A frase é engraçada porque nela há um desajuste entre',
        right: [
          'o registro e a situação.',
          'As palavras são de ofício, e o caso é de cozinha. Nenhuma delas está errada.',
        ],
        wrong: [
          ['a gramática e o sentido.', 'A frase é correta e se entende bem.'],
          [
            'o pedido e o motivo.',
            'Sobremesa não exige grande motivo. O estranho é o modo de pedir.',
          ],
          [
            'o autor e o suporte.',
            'Não sabemos onde foi escrita, e o efeito seria igual em um bilhete ou em voz alta.',
          ],
        ],
      },
      {
        text: [
          'Escrevi: “Vendo… casa… urgente… doente…” A vizinha correu com um caldo. Doente estava a casa, coitada, com uma goteira no quarto. Fui ao caderno da escola. Lá estava: os três pontos suspendem a frase. Os meus tinham suspendido o verbo, o sujeito e o telhado.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'O mal-entendido aconteceu porque',
        right: [
          'as reticências foram mal empregadas.',
          'Elas ocuparam o lugar das palavras que diriam quem estava doente.',
        ],
        wrong: [
          [
            'cada grupo dá um valor aos sinais.',
            'O valor dos sinais era o mesmo para as duas. Qualquer leitor ficaria sem saber quem estava doente.',
          ],
          ['a vizinha leu a mensagem depressa.', 'Ela podia ler devagar: a frase não dizia.'],
          ['o anúncio era pouco sincero.', 'Era sincero até na goteira.'],
        ],
      },
      {
        q: 'Rebeca enviou uma ironia à turma, e metade levou a sério. Feita antes do envio, a pergunta que teria evitado a confusão é',
        right: [
          '“Dá para entender sem a minha cara?”.',
          'A ironia dela morava na voz e na sobrancelha. Nenhuma das duas foi enviada.',
        ],
        wrong: [
          ['“Eu diria isso na frente da pessoa?”.', 'Diria, e ao vivo todos teriam rido.'],
          ['“Quem mais pode ler?”.', 'Ela sabia quem leria: a turma. Faltou pensar no como.'],
          [
            '“Quem produziu este texto?”.',
            'É pergunta para textos dos outros, e não para os seus.',
          ],
        ],
      },
    ],
  },
});
