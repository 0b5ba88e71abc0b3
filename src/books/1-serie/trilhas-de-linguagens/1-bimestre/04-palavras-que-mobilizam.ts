import { callout, heading, list, table, topic } from '#book/write.ts';

export default topic({
  id: 't04',
  title: 'Linguagem e movimentos sociais',
  skills: ['EM13LGG102', 'EM13LGG702'],

  reading: [
    'Nos anos 1970 e 1980, famílias de seringueiros do Acre se punham diante das motosserras para impedir a derrubada. Chamaram aquilo de **empate**. Com um nome, o gesto pôde ser ensinado, noticiado e repetido. Chico Mendes, de Xapuri, levou essa luta ao mundo.',
    'Um **movimento social** é gente organizada para mudar alguma coisa, e boa parte do seu trabalho se faz com palavras. Ele precisa **nomear** o problema, **denunciar** um caso, **convocar** as pessoas, **reivindicar** uma medida e **lembrar** quem veio antes. Às vezes também **ressignifica**: toma um insulto e o transforma em orgulho.',
    'Dar nome muda o que se enxerga. O assassinato de uma mulher por ser mulher já foi noticiado como “crime passional”, expressão que quase desculpa o assassino. Os movimentos insistiram em **feminicídio**. A palavra ajudou a reconhecer o padrão, contar os casos e cobrar proteção. Em 2015 entrou no Código Penal: definir um crime em lei é **tipificá-lo**.',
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
        q: 'Moradores de oito municípios publicam fotos de pontes quebradas, cada um no seu perfil. Querem que um toque mostre todas juntas. De que precisam?',
        right: ['De uma hashtag', 'A etiqueta comum reúne o que estava espalhado.'],
        wrong: [
          ['De um manifesto', 'Ele exporia as ideias do grupo, sem ligar as fotos.'],
          ['De um depoimento', 'Seria mais um relato solto entre os outros.'],
          ['De um abaixo-assinado', 'Esse junta assinaturas, e não publicações.'],
          ['De um comício', 'O comício reúne pessoas numa praça.'],
        ],
      },
      {
        q: 'Léo troca a foto do perfil em apoio ao mutirão da sua rua. No dia, lembra-se dele, mas fica em casa: “Já fiz minha parte”. Que risco do ativismo em rede o caso ilustra?',
        right: ['O ativismo de sofá', 'O gesto fácil tomou o lugar da ação.'],
        wrong: [
          ['A desinformação', 'Léo não espalhou nada de falso.'],
          ['A vigilância digital', 'Ele não faltou por medo de ser identificado.'],
          ['A exclusão digital', 'Conexão ele tinha, tanto que trocou a foto.'],
          ['A dispersão do público', 'O assunto não foi esquecido: ele lembrou e não foi.'],
        ],
      },
      {
        q: 'Um coletivo quer que seu protesto fique à vista de quem passa pelo terminal, dia e noite, por meses, sem ninguém presente. Que arte serve melhor?',
        right: ['O grafite', 'A pintura continua falando depois que o artista vai embora.'],
        wrong: [
          ['O rap', 'A música precisa de alguém cantando ou de um aparelho tocando.'],
          ['O slam', 'A disputa de poemas acontece ao vivo.'],
          ['O breaking', 'A dança termina quando o corpo para.'],
          ['O cordel', 'O folheto circula de mão em mão e precisa ser aberto.'],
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
        q: 'Chamados de “beiradeiros” com desprezo, jovens ribeirinhos estampam na camiseta: “Beiradeiro, sim, com muita honra”. O que fazem com a linguagem?',
        right: ['Ressignificam um termo', 'O insulto passa a ser motivo de orgulho.'],
        wrong: [
          ['Denunciam um caso', 'A frase não relata quem ofendeu nem quando.'],
          ['Convocam um ato', 'Faltam hora, lugar e convite.'],
          ['Reivindicam uma medida', 'Nada é pedido a uma autoridade.'],
          ['Homenageiam um líder', 'Eles falam de si, sem lembrar uma pessoa em especial.'],
        ],
      },
      {
        q: '“Nós, juventudes da floresta, declaramos a todo o país: acreditamos na terra partilhada e na escola perto de casa.” Seguem-se duas páginas de princípios. Que texto é esse?',
        right: ['Manifesto', 'Um grupo apresenta suas ideias à sociedade.'],
        wrong: [
          ['Palavra de ordem', 'Duas páginas não cabem num grito.'],
          ['Abaixo-assinado', 'Ele levaria um pedido determinado a uma autoridade.'],
          ['Depoimento', 'Depor é contar uma experiência vivida.'],
          ['Projeto de lei', 'Um projeto traz artigos para serem votados.'],
        ],
      },
      {
        q: 'Uma associação decide tudo por enquete na internet. As famílias do alto rio, as mais atingidas pelo problema, nunca votam, pois lá não há sinal. Qual é o risco em jogo?',
        right: ['Exclusão digital', 'O meio escolhido deixa de fora quem mais precisava falar.'],
        wrong: [
          ['Ativismo de sofá', 'Não é por comodidade que elas deixam de participar.'],
          ['Desinformação', 'Nenhum dado falso circulou.'],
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
        q: 'Numa praça, Iara diz um poema contra o racismo, sem música nem papel à venda, e disputa a final com outros dois poetas. Que arte de resistência ela pratica?',
        right: ['Slam', 'É a competição de poesia feita com voz e corpo.'],
        wrong: [
          ['Grafite', 'O grafite fala por tinta, no muro.'],
          ['Rap', 'Faltou a batida que acompanha a rima.'],
          ['Breaking', 'Nele, a disputa é entre dançarinos.'],
          ['Cordel', 'O cordel circula em folhetos impressos.'],
        ],
      },
    ],
  },
});
