import { callout, heading, list, table, topic } from '#book/write.ts';

export default topic({
  id: 't04',
  title: 'Linguagem e movimentos sociais',
  skills: ['EM13LGG102', 'EM13LGG702'],

  reading: [
    'Nos anos 1970 e 1980, famílias de seringueiros do Acre se punham diante das motosserras para impedir a derrubada. Chamaram aquilo de **empate**. Com um nome, o gesto pôde ser ensinado, noticiado e repetido. Chico Mendes, de Xapuri, levou essa luta ao mundo.',
    'Um **movimento social** é gente organizada para mudar alguma coisa, e boa parte do seu trabalho se faz com palavras. Ele precisa **nomear** o problema, **denunciar** um caso, **convocar** as pessoas, **reivindicar** uma medida e **lembrar** quem veio antes. Às vezes também **ressignifica**: toma um insulto e o transforma em orgulho.',
    'Dar nome muda o que se enxerga. O assassinato de uma mulher por ser mulher já foi noticiado como “crime passional”, expressão que quase desculpa o assassino. Os movimentos insistiram em **feminicídio**. A palavra ajudou a reconhecer o padrão, contar os casos e cobrar proteção. Em 2015, entrou no Código Penal como forma mais grave de homicídio e, em 2024, virou crime à parte. Definir um crime em lei é a **tipificação**.',
    heading('Do muro à tela'),
    table(
      ['Forma', 'O que faz'],
      ['**Palavra de ordem**', 'Frase curta, para gritar junto: *Diretas Já!*'],
      ['**Manifesto**', 'Expõe as ideias de um grupo a toda a sociedade.'],
      ['**Abaixo-assinado**', 'Leva um pedido a uma autoridade, com os nomes de quem apoia.'],
      ['**Depoimento**', 'Conta em primeira pessoa o que se viveu.'],
      ['**Hashtag**', 'Etiqueta que reúne publicações espalhadas.'],
    ),
    'A arte também resiste. O **grafite** ocupa o muro, o **rap** rima sobre a batida, o **slam** põe poetas em disputa só com voz e corpo, o **breaking** dança na praça e o **cordel** leva a crítica em folhetos. Quem não tinha espaço no jornal fabrica o seu.',
    heading('Curtir basta?'),
    'A internet barateou a convocação e aproximou quem mora longe. Trouxe também cinco riscos:',
    list(
      '**Ativismo de sofá** (em inglês, *slacktivism*): a pessoa curte, sente o dever cumprido e para por aí.',
      '**Desinformação**: um dado falso entra na campanha e desacredita até o que era verdade.',
      '**Vigilância**: as publicações mostram aos adversários quem participa e onde está.',
      '**Exclusão digital**: quem não tem sinal fica fora da conversa.',
      '**Dispersão**: na semana seguinte, a atenção já foi para outro assunto.',
    ),
    'Divulgar ajuda, desde que seja um degrau. Uma campanha costuma **ouvir** os atingidos, **apurar** os fatos, **divulgar** a causa, **negociar** com quem decide e, por fim, **fiscalizar** o que foi prometido. Ponte nenhuma foi consertada só com coraçõezinhos.',
    callout(
      'Um modelo, inventado por nós',
      '**Sem ponte, sem aula!** Somos 40 estudantes do Ramal do Açaí. Desde março, atravessamos o igarapé a pé. Pedimos o conserto antes das chuvas. Venha à reunião de sábado, às 9h, na escola.',
    ),
  ],

  questions: [
    {
      ask: 'No modelo do Ramal do Açaí, encontre a palavra de ordem, a denúncia, a reivindicação e a convocação. Depois escreva um texto assim para uma causa sua.',
      hint: 'Pergunte a cada frase se ela conta, pede ou chama. No seu texto, use apenas fatos que você possa provar.',
    },
    {
      ask: 'Pense num problema do seu dia a dia que ainda não tem nome. Invente um e explique o que ele faz enxergar.',
      hint: 'Procure algo que acontece com muita gente e que cada um pensa ser azar seu.',
    },
    {
      ask: 'Compartilhar uma campanha já é participar dela? Defenda sua posição em um parágrafo.',
      hint: 'Imagine uma pessoa que só pode ajudar assim e outra que poderia fazer mais. Sua resposta vale para as duas?',
    },
  ],

  curiosities: [
    'Em 1984, os comícios das Diretas Já lotaram praças. A emenda não passou, e o voto direto para presidente só voltou em 1989.',
    'A hashtag foi sugestão de um usuário de rede social, em 2007. Antes disso, o sinal vivia sossegado no teclado do telefone.',
    'O hip hop tem música, poesia, dança e pintura. É uma cultura inteira, e cabe numa quadra de escola.',
  ],

  quiz: {
    id: 'q04',
    label: 'Tópico 04',
    key: 'ABCDEEBDAC',
    questions: [
      {
        q: 'Uma conduta já tinha nome, já saía nos jornais e já era contada em pesquisas. Agora o Congresso a descreve no Código Penal e fixa uma pena. Que passo foi dado?',
        right: [
          'A tipificação',
          'A conduta virou crime definido em lei, como ocorreu com o feminicídio.',
        ],
        wrong: [
          ['A nomeação', 'O nome existia antes da votação.'],
          ['A denúncia', 'Os jornais já tornavam os casos públicos.'],
          ['A ressignificação', 'Nenhum insulto foi convertido em orgulho.'],
          ['A fiscalização', 'Acompanhar se a lei é cumprida vem depois.'],
        ],
      },
      {
        q: 'A hashtag de uma campanha já reuniu centenas de fotos de pontes quebradas. Agora os moradores querem entregar ao prefeito um pedido de conserto que prove quantas pessoas o apoiam. De que precisam?',
        right: [
          'De um abaixo-assinado',
          'Ele leva o pedido a quem decide, com o nome de cada apoiador.',
        ],
        wrong: [
          [
            'De um manifesto',
            'O manifesto expõe ideias à sociedade inteira, em vez de pedir algo a uma autoridade.',
          ],
          ['De um depoimento', 'Um relato comove, mas mostra a experiência de uma pessoa só.'],
          ['De uma nova hashtag', 'A etiqueta junta publicações, e esse serviço já foi feito.'],
          ['De uma palavra de ordem', 'Ela anima o ato, sem deixar registro de quem apoia.'],
        ],
      },
      {
        q: 'Os apoiadores de uma campanha não ficaram nas curtidas: foram ao mutirão e saíram dizendo que faltava muito. Dez dias depois, todos só falam do campeonato, e a causa sumiu das telas. Que risco se confirmou?',
        right: ['A dispersão', 'Na rede, um assunto novo logo empurra o anterior para fora.'],
        wrong: [
          [
            'A desinformação',
            'Ela ocorre quando um dado falso entra na campanha, e nenhum entrou.',
          ],
          [
            'A vigilância',
            'É a exposição dos participantes aos adversários; ninguém se calou por medo.',
          ],
          ['A exclusão digital', 'Atinge quem não tem sinal, e o grupo segue conectado.'],
          ['O ativismo de sofá', 'É curtir e dar o dever por cumprido; eles foram trabalhar.'],
        ],
      },
      {
        q: 'Contra o fechamento de uma quadra, um coletivo ocupa a praça. Sem dizer nem escrever uma palavra, os jovens se revezam na roda, em giros e paradas sobre um papelão. Que arte faz o protesto?',
        right: ['O breaking', 'A dança toma o espaço público e fala pelo corpo.'],
        wrong: [
          ['O rap', 'O rap protesta com a rima sobre a batida, e ali ninguém canta.'],
          ['O slam', 'Também usa o corpo, mas a serviço de um poema dito em voz alta.'],
          ['O grafite', 'Deixaria uma pintura no muro depois que todos saíssem.'],
          ['O cordel', 'Leva a crítica em versos, impressos em folhetos.'],
        ],
      },
      {
        q: 'Uma campanha contra queimadas usa a foto de um incêndio de outro país como se fosse daqui. Descoberta a troca, até seus dados corretos viram piada. O que a derrubou?',
        right: ['A desinformação', 'Uma peça falsa contamina a confiança na causa inteira.'],
        wrong: [
          ['O ativismo de sofá', 'O problema não foi a falta de ação dos apoiadores.'],
          ['A vigilância', 'Ninguém foi perseguido por participar.'],
          ['A exclusão digital', 'A mensagem chegou ao público; o defeito estava nela.'],
          ['A dispersão da atenção', 'O público prestou tanta atenção que notou a troca.'],
        ],
      },
      {
        q: 'Um cartaz de jovens ribeirinhos diz apenas: “Beiradeiros, todos ao porto! Domingo, às oito”. Qual é a tarefa principal desse texto?',
        right: [
          'Convocar as pessoas',
          'Com lugar e hora, o cartaz transforma leitores em participantes.',
        ],
        wrong: [
          ['Denunciar um caso', 'Uma denúncia contaria o que aconteceu e quem foi atingido.'],
          [
            'Nomear um problema',
            'É o que fez a palavra “feminicídio”; o cartaz nem diz qual é a queixa.',
          ],
          [
            'Reivindicar uma medida',
            'Reivindicar é cobrar algo de quem decide, e o cartaz fala aos companheiros.',
          ],
          ['Lembrar quem veio antes', 'Seria o caso de uma homenagem a Chico Mendes, por exemplo.'],
        ],
      },
      {
        q: 'Numa audiência, uma agricultora toma o microfone: “Eu tinha doze anos quando a fumaça fechou a minha escola. Passei a noite abanando meu irmão”. Que forma de mobilização ela usa?',
        right: ['Depoimento', 'O vivido, em primeira pessoa, dá rosto ao problema.'],
        wrong: [
          ['Palavra de ordem', 'É uma frase curta, feita para a multidão repetir.'],
          ['Abaixo-assinado', 'Ele traria um pedido por escrito e os nomes de quem o apoia.'],
          ['Manifesto', 'Fala por um grupo e declara princípios; ela conta uma lembrança sua.'],
          ['Hashtag', 'A etiqueta reúne publicações na rede, e a fala foi ao vivo.'],
        ],
      },
      {
        q: 'Uma associação decide tudo por enquete na internet. As famílias do alto rio, as mais atingidas pelo problema, nunca votam, pois lá não há sinal. Qual é o risco em jogo?',
        right: ['Exclusão digital', 'O meio escolhido deixa de fora quem mais precisava falar.'],
        wrong: [
          ['Ativismo de sofá', 'Não é por comodidade que elas deixam de participar.'],
          ['Desinformação', 'Desinformação envolve dado falso, e a enquete só está incompleta.'],
          ['Vigilância', 'O caso não fala de gente sendo espionada.'],
          ['Dispersão da atenção', 'Elas nem chegaram a receber o assunto para poder esquecê-lo.'],
        ],
      },
      {
        q: 'O grêmio já escutou os alunos e contou os ventiladores quebrados. Hoje senta com a secretaria, que oferece trocar metade agora e metade em agosto. Em que etapa está a campanha?',
        right: ['Negociar', 'Há uma proposta na mesa de quem decide.'],
        wrong: [
          ['Ouvir', 'A escuta dos atingidos já terminou.'],
          ['Apurar', 'Os fatos foram levantados na contagem.'],
          ['Divulgar', 'A reunião não é para espalhar a causa.'],
          ['Fiscalizar', 'Isso ficará para agosto, depois de fechado o acordo.'],
        ],
      },
      {
        q: 'Iara escreve trinta estrofes rimadas contra o racismo, grampeia as folhas com uma gravura na capa e as vende na feira. Que arte de resistência ela pratica?',
        right: ['Cordel', 'O folheto barato leva a crítica de mão em mão.'],
        wrong: [
          ['Grafite', 'O grafite tem imagem, mas mora no muro.'],
          ['Rap', 'Também rima, só que na voz e sobre uma batida.'],
          ['Breaking', 'É a dança do hip hop, e dispensa o papel.'],
          ['Slam', 'Nele, o poema é dito diante de jurados, em disputa.'],
        ],
      },
    ],
  },
});
