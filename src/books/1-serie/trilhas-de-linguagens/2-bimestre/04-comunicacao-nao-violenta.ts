/*
 * Assembles the lesson on nonviolent communication and peer mediation, again as a single object
 * handed to `topic` at load time. The reading moves from the four components of a message to
 * listening, then to the five mediation stages, which go through `steps` because their sequence
 * matters. The activity asks for the rewrite that has all four components, and the quiz takes up
 * components, listening moves, mediation, limits and restorative justice one situation at a time.
 * Explanations lean on distinctions made in the reading, such as position against need, so those
 * passages and the later items have to stay in agreement.
 */
import { callout, heading, source, steps, table, topic } from '#book/write.ts';
import { cases } from './practice.ts';

/**
 * Option order is fixed by the prose here: each `why` names a letter, so `answer` 1 goes with “A
 * letra B”, 3 with “letra D” and 0 with “A letra A”. Moving an option means updating both the
 * index and that sentence. Every rejected rewrite breaks a rule from the reading or lacks a
 * component; the last one for “Você nunca me deixa falar!” has fact and feeling but ends in a
 * threat. In the quiz, `wrong` explanations cite details of their own `text`, such as the hour
 * each seller already had with the tarpaulin, so editing a story can invalidate several of them.
 */
export default topic({
  id: 't04',
  title: 'Comunicação não violenta e mediação',
  skills: ['LGGOA3C2', 'LGGOA3C4'],

  reading: [
    '“Você é um irresponsável!”, diz Lia. “E você é mandona!”, devolve Raul. O trabalho de Geografia, que era o assunto, continua sem fazer.',
    'O psicólogo norte-americano Marshall Rosenberg estudou conversas assim e propôs a **comunicação não violenta**, a CNV. Ela tem quatro componentes. Veja o que Lia poderia ter dito:',
    table(
      ['Componente', 'Fala de Lia'],
      ['**Observação**: o fato que uma câmera gravaria', '“Sua parte não chegou ontem.”'],
      ['**Sentimento**: a emoção', '“Fiquei aflita,”'],
      ['**Necessidade**: o que importa para mim', '“porque preciso de segurança.”'],
      ['**Pedido**: uma ação concreta', '“Você pode trazê-la amanhã?”'],
    ),
    'O erro mais comum é o **julgamento** disfarçado. “Sinto que você não liga” começa com “sinto”, mas adivinha a intenção do outro e não nomeia emoção nenhuma. Também travam a conversa o rótulo (“você é folgado”), a generalização (“sempre”, “nunca”), a comparação com outra pessoa, a ameaça e a fuga da responsabilidade (“fiz porque mandaram”).',
    'CNV não é ficar bonzinho. Dá para discordar e pôr um **limite**, dizendo o que você não aceita e o que vai fazer para se proteger. E, diante de agressão ou abuso, o caminho é buscar ajuda, sem obrigação de dialogar.',
    heading('A outra metade é ouvir'),
    'Quem escuta pode **parafrasear** (repetir a ideia com outras palavras), perguntar, **validar** (reconhecer a emoção, mesmo sem aprovar o ato), resumir a conversa toda ou silenciar. Numa roda, a pausa de quem procura as palavras ainda pertence a essa pessoa.',
    heading('Quando entra um terceiro'),
    'Na **mediação entre pares**, um estudante preparado ajuda dois colegas a achar a própria saída. Ele não dá sentença. O caminho tem cinco etapas:',
    steps(
      'Combinar as regras: sigilo e uma fala por vez.',
      'Ouvir as versões de cada lado.',
      'Buscar as necessidades por trás das posições.',
      'Levantar saídas, sem julgar nenhuma ainda.',
      'Firmar o acordo: quem faz o quê, e quando.',
    ),
    'A **posição** é o que alguém exige: “A janela fica fechada!”. A necessidade é o motivo: o vento leva as folhas. Se a colega quer abrir porque sente calor, um peso de papel resolve o que nenhum grito resolveria.',
    callout(
      'Punir ou restaurar',
      'A **justiça punitiva** pergunta que regra foi quebrada, quem é o culpado e qual é o castigo. A **justiça restaurativa** pergunta quem foi prejudicado, do que precisa e como reparar o dano. Quem errou continua responsável: tem de ouvir e consertar.',
    ),
  ],

  activities: [
    cases('cnv-t04', {
      title: 'Diga de outro jeito',
      instruction: 'Procure a reescrita que tem os quatro componentes, sem julgamento escondido.',
      label: 'Frase original {n}:',
      miss: 'Essa nao e a melhor reescrita em CNV.',
      letters: true,
      items: [
        {
          text: '“Você nunca me deixa falar!”',
          options: [
            'Sinto que você não me respeita, e eu preciso de respeito. Pode mudar esse seu jeito?',
            'Você falou junto comigo duas vezes. Fiquei frustrada, pois preciso ser ouvida. Pode esperar eu terminar?',
            'Você sempre me corta. Fico triste, pois preciso de espaço. Pode esperar a sua vez, como os outros fazem?',
            'Você falou junto comigo hoje. Fiquei chateada. Se acontecer de novo, saio do grupo.',
          ],
          answer: 1,
          why: 'A letra B conta um fato, sem “sempre” nem ameaça, e pede uma ação clara.',
        },
        {
          text: '“Seu folgado, devolve meu livro!”',
          options: [
            'Meu livro está com você há um mês. Estou irritado com a sua folga e preciso estudar. Traz amanhã?',
            'Fico preocupado, pois preciso estudar. Você poderia ser mais responsável?',
            'A Nelma devolve tudo no prazo. Fico triste, pois preciso confiar. Faz como ela?',
            'Meu livro está com você há um mês. Estou preocupado, pois preciso estudar. Traz amanhã?',
          ],
          answer: 3,
          why: 'Só a letra D passa sem rótulo e sem comparação.',
        },
        {
          text: '“Vocês são uns falsos, me deixaram de fora.”',
          options: [
            'Soube do jogo depois que acabou. Fiquei triste, pois gosto de fazer parte. Podem me avisar do próximo?',
            'Sinto que vocês me excluem de propósito. Preciso de amigos de verdade. Podem me avisar do próximo jogo?',
            'Soube do jogo depois que acabou. Tudo bem, eu nem queria ir mesmo.',
            'Vocês nunca lembram de mim. Fico triste, pois gosto de companhia. Podem melhorar?',
          ],
          answer: 0,
          why: 'A letra A não adivinha a intenção dos outros nem esconde a tristeza.',
        },
      ],
    }),
  ],

  questions: [
    {
      title: 'Por trás da raiva',
      ask: 'Lembre uma frase que você disse com raiva. Qual era a sua posição, e qual era a necessidade?',
      hint: 'Pergunte a si mesmo “para que eu queria isso?” até chegar a algo de que todo mundo precisa, como descanso ou respeito.',
    },
    {
      title: 'A primeira fala',
      ask: 'Dois colegas disputam a carteira perto do ventilador. Escreva a primeira fala de quem vai mediar e uma pergunta para cada um.',
      hint: 'Quem media não procura um culpado. Que pergunta faria cada colega contar para que precisa daquele lugar?',
    },
  ],

  curiosities: [
    'Rosenberg começou a criar a CNV nos anos 1960, trabalhando em escolas dos Estados Unidos que deixavam de separar alunos negros e brancos.',
    'Por que um colega como mediador? Porque há coisas que ninguém conta na sala da direção.',
    '“Entendo a sua raiva” não quer dizer “pode chutar a porta”. Validar o sentimento é uma coisa; aprovar o ato é outra.',
    'A justiça restaurativa aprendeu com povos indígenas, como os maoris da Nova Zelândia, que reúnem as famílias para reparar um dano.',
  ],

  quiz: {
    id: 'qt04',
    label: 'Tema 04',
    key: 'ABCDEABCDE',
    questions: [
      {
        q: 'Joana diz ao irmão: “O som ficou ligado até meia-noite. Fiquei irritada, porque preciso de descanso”. Qual dos quatro componentes da CNV ficou de fora?',
        right: ['Pedido', 'Faltou propor uma ação, como desligar o som às dez.'],
        wrong: [
          ['Necessidade', 'O descanso é o que importa para ela.'],
          ['Observação', 'O som ligado até meia-noite é o fato observado.'],
          ['Sentimento', 'A irritação foi nomeada.'],
          ['Julgamento', 'Ele não é componente da CNV, e sim o que ela evita.'],
        ],
      },
      {
        text: [
          'Para quem dorme neste quarto (somos quatro):',
          'Na segunda, as chuteiras do Otoniel secaram na minha cama. Na terça, a vó guardou ali as compras, porque “a cama da Iracilda é a mais arrumada”, e eu agradeci. Na quarta, cheguei da aula, e vocês três jogavam dominó em cima dela. Ganhei a partida, aliás. Mas fico sufocada. Pensei em pendurar um lençol, do teto até o chão. Posso?',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'Na comunicação não violenta, a necessidade é o que importa para quem fala. Qual está por trás do bilhete?',
        right: [
          'Ter um canto só seu',
          'O lençol do teto ao chão faria uma parede onde não há nenhuma.',
        ],
        wrong: [
          ['Descansar depois da aula', 'Ela chegou, jogou e ganhou. Sono não foi a queixa.'],
          ['Ser elogiada pela arrumação', 'O elogio veio da avó, e não resolveu nada.'],
          ['Participar das brincadeiras', 'Do dominó ela participou.'],
          ['Confiar em quem mora com ela', 'Nada sumiu nem foi mexido às escondidas.'],
        ],
      },
      {
        text: [
          'Evaldo, combinamos às três, na biblioteca, e você chegou às quatro e dez. Na semana passada também esperei. A Nelma ficou comigo até as três e meia e depois teve de ir. Senti que você queria me fazer de bobo na frente dela. Preciso terminar o trabalho até sexta, porque no sábado viajo. Podemos nos encontrar amanhã, às duas?',
          source('Mensagem escrita para este livro.'),
        ],
        q: 'A mensagem tem fato, necessidade e pedido, como propõe a comunicação não violenta. Ela tropeça no sentimento, porque ali o autor',
        right: [
          'adivinha a intenção do colega',
          '“Senti que você queria…” fala da cabeça de Evaldo. “Fiquei sem graça” falaria de quem escreve.',
        ],
        wrong: [
          [
            'faz de um dia ruim uma regra',
            'Ele cita dois atrasos, sem dizer “sempre” nem “nunca”.',
          ],
          [
            'compara o colega com outra pessoa',
            'Nelma aparece porque esperou junto. Ninguém diz “seja como ela”.',
          ],
          ['ameaça o colega com um castigo', 'A viagem de sábado explica a pressa, e não pune.'],
          ['cola no colega um rótulo', '“Bobo”, na frase, é quem escreve.'],
        ],
      },
      {
        q: 'Em vez de dizer “o caderno voltou com duas folhas rasgadas”, Cris diz “você é um desleixado”. O que entrou no lugar do fato?',
        right: ['Um rótulo', 'Um episódio virou a definição da pessoa.'],
        wrong: [
          ['Uma ameaça', 'Cris não diz o que fará contra o colega.'],
          ['Uma comparação', 'Faltaria alguém como “seu irmão é cuidadoso”.'],
          ['Um pedido', 'Nada indica o que ele deve fazer agora.'],
          ['Um limite', 'O limite diria o que Cris deixa de aceitar.'],
        ],
      },
      {
        text: [
          'A Marlúcia se mudou hoje, e eu corri até o porto com a caixa dela, a que eu quebrei. Colei de noite, ficou torta. Treinei a frase os quatro quilômetros, até o “foi sem querer” sair sem gaguejar. Quando cheguei, o barco fazia a curva. Levantei a caixa bem alto. Ela acenou de volta, achando que era tchau.',
          source('Desabafo escrito para este livro.'),
        ],
        q: 'Parafrasear é devolver, com outras palavras, o que o outro quis dizer. Que resposta faz isso com o desabafo?',
        right: [
          '“Você queria ter se desculpado com ela.”',
          'A frase treinada no caminho era um pedido de desculpas, e ficou sem ser dita.',
        ],
        wrong: [
          [
            '“Você queria ter se despedido dela.”',
            'Foi o que Marlúcia entendeu. Quem conta a história lamenta justamente esse engano.',
          ],
          [
            '“Você queria ter consertado melhor a caixa.”',
            'A caixa torta é um detalhe. Ela seria entregue assim mesmo.',
          ],
          ['“Você queria ter viajado com ela.”', 'Quem corre com uma caixa na mão não leva mala.'],
          [
            '“Você queria ter sido avisada da mudança.”',
            'Da mudança ela sabia: passou a noite colando.',
          ],
        ],
      },
      {
        q: 'Na roda, Kauã começa a contar da mudança da família, para no meio da frase e olha o chão, procurando as palavras. O que cabe ao grupo nesse instante?',
        right: ['Silenciar', 'A pausa ainda é parte da vez dele.'],
        wrong: [
          ['Parafrasear', 'A ideia nem terminou para ser repetida.'],
          ['Perguntar', 'Uma pergunta agora desviaria o que ele tenta dizer.'],
          ['Validar', 'É cedo para dar nome a uma emoção que ele não contou.'],
          ['Resumir', 'O resumo encerraria a fala antes da hora.'],
        ],
      },
      {
        q: 'Edu conta que rasgou o cartaz depois de ser cortado da peça. A colega responde: “Dá para entender a sua tristeza”. O que ela fez?',
        right: ['Validou', 'Ela reconheceu a emoção, o que não significa aprovar o ato.'],
        wrong: [
          ['Parafraseou', 'A paráfrase repetiria, com outras palavras, o que aconteceu.'],
          ['Perguntou', 'Ela não pediu informação nova.'],
          ['Resumiu', 'O resumo juntaria os pontos de uma conversa inteira.'],
          ['Silenciou', 'Houve resposta em voz alta.'],
        ],
      },
      {
        text: [
          'Só há uma lona. **Ivanete**, que vende picolé junto ao portão, exige a lona para fazer um toldo: ao meio-dia, o sol já bebeu metade da mercadoria. **Clóvis**, que vende mudas debaixo da mangueira do fundo, exige a lona para pintar um letreiro: o povo para no portão, e ninguém o enxerga. Ontem, a lona ficou uma hora com cada um. Ele vendeu duas mudas; ela, três picolés e uma poça.',
          source('Anotação de uma mediadora da feira da escola, escrita para este livro.'),
        ],
        q: 'Na mediação, procura-se a necessidade por trás do que cada um exige. Que saída atende aos dois?',
        right: [
          'Trocar as barracas de lugar',
          'Ela precisa de sombra, que há no fundo; ele precisa de ser visto, e o portão serve. A lona pode até sobrar.',
        ],
        wrong: [
          [
            'Revezar a lona de hora em hora',
            'Parece justo, mas já foi tentado: meia sombra ainda derrete picolé.',
          ],
          [
            'Juntar as duas barracas no fundo',
            'Resolve o calor de Ivanete, e Clóvis continua escondido.',
          ],
          ['Sortear quem fica com a lona', 'O sorteio escolhe um vencedor. O outro perde o dia.'],
          ['Dar a lona a quem vende menos', 'Olha para o caixa, e não para o que falta a cada um.'],
        ],
      },
      {
        text: [
          'Oi, grupo! Continuo mandando o resumo para quem faltou, e o meu caderno pode ir na mochila de vocês, como sempre. O apelido de “Doutora” eu até já assino. Mas ontem o galo cantou, e eu ainda explicava a questão cinco. Dormi em cima da prova. A partir de hoje, o meu celular passa a noite na cozinha, com o feijão de molho. Pergunta que chegar depois das dez, respondo no café.',
          source('Recado escrito para este livro.'),
        ],
        q: 'Comunicação não violenta não é aceitar tudo: também se põe limite. O que a autora do recado deixa de aceitar?',
        right: [
          'Atender os colegas de madrugada',
          'Ela diz o que fará para se proteger, sem acusar ninguém. Um limite é isso.',
        ],
        wrong: [
          ['Emprestar as suas anotações', 'O caderno continua à disposição.'],
          ['Ser chamada por um apelido', 'Com “Doutora” ela já fez as pazes.'],
          ['Ajudar quem perdeu a aula', 'O resumo segue para quem faltou.'],
          ['Explicar a matéria da prova', 'Ela ainda explica, só que no café da manhã.'],
        ],
      },
      {
        text: [
          'Os meninos já vieram aqui em casa, de cabeça baixa, e a mãe de um deles trouxe bolo. A cerca ficou melhor do que era. Contaram que foi a bola, e eu acredito: já tive quinze anos e péssima pontaria. Só que o campo continua encostado no meu galinheiro, e sábado tem jogo. As galinhas ainda não voltaram a botar. Eu queria dormir na sexta.',
          source('Fala de um vizinho da escola, escrita para este livro.'),
        ],
        q: 'A justiça punitiva pergunta qual é o castigo; a restaurativa, do que precisa quem sofreu o dano. Do que o vizinho ainda precisa?',
        right: [
          'De garantia de que não se repita',
          'Mesmo campo, mesmo galinheiro, outro jogo: é o sábado que lhe tira o sono.',
        ],
        wrong: [
          ['De um pedido de desculpas', 'A cabeça baixa e o bolo já disseram isso.'],
          ['Do conserto do que foi quebrado', 'A cerca nova é melhor que a velha.'],
          ['De uma explicação para o estrago', 'Ele ouviu a da bola e acreditou.'],
          [
            'De uma punição para os meninos',
            'Isso perguntaria a justiça punitiva. Ele se lembra dos seus quinze anos.',
          ],
        ],
      },
    ],
  },
});
