/*
 * Builds the lesson on social comparison, fear of missing out and cyberbullying, and exports it as
 * one topic value. The reading defines the terms, the imported exposure activity and a
 * true-or-myth game let pupils try them out, and the quiz applies them to invented scenes. Here
 * each quiz answer travels with its own reason, so feedback can address the exact option a pupil
 * picked. The open questions return to the school festival that opens the reading, which ties the
 * topic to a project the class could stage.
 */
import { callout, choice, heading, source, table, topic, verse } from '#book/write.ts';
import { exposure } from './calculators.ts';

/**
 * In the choice game, answer is an index into options: 0 is Verdade, 1 is Mito. Reordering options
 * would invert all seven items, and each why opens with the same verdict, so both must agree. Five
 * of seven right is about 71%, enough for the band at 70; four is about 57% and falls to 0. In the
 * quiz, right is one flat pair of answer and reason, while wrong is a list of such pairs, four per
 * question. In the sleep table, Tuesday has the shortest use, 40 minutes, yet bad sleep, so the
 * hour matters, not the duration.
 */
export default topic({
  id: 't1',
  title: 'Redes e Saúde Mental',
  skills: ['LGGOA3C2', 'LGGOA4C2'],

  reading: [
    'A escola de Capixaba vai fazer um festival, e a primeira reunião termina em fotografia. Vinte pessoas se apertam, alguém conta até três. Gerusa olha o resultado e pede: “Apaga, saí horrível.” Ninguém mais tinha reparado nela. Cada um procurava a si mesmo.',
    'É assim que se costuma ver uma foto: primeiro eu, depois o resto. Nas redes, isso acontece cem vezes por dia, com fotos escolhidas entre trinta, de pessoas que não lembramos de ver com sono.',
    heading('Comparar-se com a vitrine'),
    'A psicologia chama de **comparação social** o hábito de nos medirmos pelos outros. Ele é antigo e pode até animar. O que a rede muda é a medida: você compara o seu dia inteiro com os melhores segundos de muita gente. O **filtro** estreita rostos e alisa peles até que a vizinha verdadeira pareça um erro.',
    'Há também o medo de ficar de fora, conhecido pela sigla inglesa **FOMO**. Ele cresce quando se vê, em tempo real, a festa a que não se foi. E há o contrário, menos famoso: o alívio de perder alguma coisa e descobrir que se estava bem.',
    table(
      ['O que pesa', 'O que alivia'],
      ['Ver passivamente, por muito tempo', 'Conversar com quem se conhece'],
      ['Trocar o sono pela tela', 'Ter hora em que ninguém responde'],
      ['Medir-se por imagens editadas', 'Seguir quem ensina, cria ou faz rir'],
    ),
    'Nada disso é igual para todos. Para um jovem que se sente sozinho em sua cidade, um grupo distante pode ser a primeira companhia. Por isso os estudos encontram, em média, ligações pequenas entre horas de rede e tristeza, e discutem quem vem antes.',
    heading('Quando alguém ataca'),
    '**Cyberbullying** é a humilhação repetida pela internet. Ela entra em casa, não tem recreio e pode ter muita plateia. No Brasil, a intimidação sistemática virou crime em 2024, com pena maior quando acontece na rede.',
    callout(
      'Se for com você, ou com alguém perto',
      'Guarde as provas, bloqueie e conte a um adulto de confiança. O CVV conversa de graça, a qualquer hora, pelo 188, e o Disque 100 recebe denúncias. Pedir ajuda é cuidar-se.',
    ),
  ],

  activities: [
    exposure,
    choice('t1', {
      title: 'Verdade ou mito?',
      form: 'steps',
      shuffle: 'items',
      showRight: false,
      options: ['✅ Verdade', '❌ Mito'],
      items: [
        {
          text: 'As redes são desenhadas com ajuda do que se sabe sobre o cérebro e os hábitos.',
          answer: 0,
          why: 'Verdade! Notificações, curtidas e vídeos em sequência são testados para ver o que faz as pessoas voltarem.',
        },
        {
          text: 'Em um estudo de 2018, universitários que reduziram as redes a 30 minutos por dia relataram menos solidão e menos sinais de depressão três semanas depois.',
          answer: 0,
          why: 'Verdade! Foi, porém, um estudo só, com pouco mais de cem pessoas. Ele sugere, e não fecha a questão.',
        },
        {
          text: 'O programa da rede mostra a todos um conjunto variado e equilibrado de assuntos.',
          answer: 1,
          why: 'Mito! Ele mostra o que espera que prenda cada um. Variedade pode acontecer, mas não é a meta.',
        },
        {
          text: 'Há profissionais da tecnologia que limitam as redes dos próprios filhos.',
          answer: 0,
          why: 'Verdade! Vários contaram isso em entrevistas. Não quer dizer que todos façam o mesmo.',
        },
        {
          text: 'A humilhação pela internet é menos grave, pois não machuca o corpo.',
          answer: 1,
          why: 'Mito! Ela atinge o sono, o apetite e a vontade de ir à escola. E pode durar o dia inteiro.',
        },
        {
          text: 'Quanto mais horas nas redes, mais profundas ficam as amizades.',
          answer: 1,
          why: 'Mito! O que aproxima é a conversa, e não a soma das horas.',
        },
        {
          text: 'Comparar-se com fotos retocadas de influenciadores pode baixar a autoestima.',
          answer: 0,
          why: 'Verdade! É um dos efeitos mais estudados, e saber que a foto é retocada nem sempre o evita.',
        },
      ],
      bands: [
        [70, '🏆', 'Você acertou {correct} de {total} afirmações.'],
        [0, '📚', 'Você acertou {correct} de {total} afirmações.'],
      ],
      words: {
        right: '✅ {why}',
        wrong: '❌ {why}',
        score: 'Pontuação: {correct}/{answered}',
        end: 'Fim do jogo!',
      },
    }),
  ],

  questions: [
    {
      ask: 'Explique a comparação social com uma cena da sua escola, inventada e sem nomes.',
      hint: 'Defina em uma frase e logo mostre. Em uma corrida, quem chega em segundo pode sair triste, e quem chega em décimo, feliz: depende de para quem olhou. Termine dizendo o que a rede acrescentaria à sua cena.',
    },
    {
      ask: 'Quando ficar de fora de uma conversa foi um alívio? Escreva sobre isso ou sobre uma personagem.',
      hint: 'Comece pelo que a personagem imaginava perder e só depois mostre o que ganhou: um banho demorado, o fim de um livro. O contraste faz o trabalho, sem moral da história.',
    },
    {
      ask: 'Compare a plateia de uma humilhação no pátio com a de uma humilhação na rede. Em que o silêncio de quem assiste pesa diferente?',
      hint: 'Faça duas listas curtas: quantos veem, por quanto tempo, quem pode apagar. Em um teatro, quem não ri também diz algo ao ator. Na rede, como se vê quem não riu?',
    },
    {
      ask: 'Proponha uma regra para as fotos do festival que proteja quem não gosta de aparecer.',
      hint: 'Uma regra boa cabe em um cartaz e diz o que fazer. Numa festa de bairro, uma fita no braço avisava “sem foto”. Pense no sinal, em quem o vê e no que acontece se alguém esquecer.',
    },
    {
      ask: 'Por que “é só desligar” não resolve para todo mundo? Dê o ponto de vista de alguém que depende da rede.',
      hint: 'Escolha uma pessoa com trabalho, estudo ou afeto do outro lado da tela. Uma costureira que recebe pedidos por mensagem desliga quando? Mostre o que ela perderia e o que, mesmo assim, poderia mudar.',
    },
    {
      ask: 'Reescreva a legenda de uma foto “perfeita” contando o que aconteceu um minuto antes.',
      hint: 'Procure o detalhe que a moldura cortou: a chuva, o ônibus perdido, a camisa emprestada. “Eu e o pôr do sol. Um minuto antes, eu e quarenta mosquitos.” A graça está em não estragar a foto, só completá-la.',
    },
    {
      ask: 'Que cena de dois minutos sobre este tema o seu grupo levaria ao festival? Descreva o começo e a última imagem.',
      hint: 'Teatro mostra em vez de explicar. Para falar de espera, bastam uma cadeira e alguém que olha a porta. Escolha um objeto, decida quem o segura no começo e nas mãos de quem ele termina.',
    },
  ],

  curiosities: [
    '🪞 Retoque é mais velho que o computador: no século XIX, fotógrafos já afinavam cinturas com lápis e raspador sobre o vidro do negativo.',
    '📊 Quando um estudo diz “associado a”, ele conta que duas coisas andam juntas. Quem empurra quem é outra pesquisa.',
    '💬 Conversar com um amigo por mensagem e rolar a tela sozinho aparecem iguais no relógio do aparelho. Para você, não são.',
  ],

  quiz: {
    id: 'qz_b1t1',
    label: 'Redes e Saúde Mental',
    questions: [
      {
        text: [
          'Comecei a seguir uma padeira de Niterói que se levanta às quatro e agradece ao forno. Na terça, levantei-me às quatro. Não tenho forno. Agradeci ao fogão, que é da minha tia, e voltei para a cama. Na quarta, comprei um avental igual ao dela. Minha irmã perguntou se eu ia ao menos fritar um ovo. Respondi que primeiro precisava da tábua redonda.',
          source('Relato inventado.'),
        ],
        q: 'Nesse relato, a comparação social leva a narradora a',
        right: [
          'imitar os hábitos de outra pessoa.',
          'A hora, o agradecimento, o avental: ela copia a cena toda, menos o pão.',
        ],
        wrong: [
          [
            'aprender um novo ofício.',
            'A padeira poderia inspirá-la a isso, mas nada chega a ser assado nem frito.',
          ],
          ['esconder os bens da família.', 'O fogão emprestado é confessado com bom humor.'],
          [
            'desprezar o trabalho da irmã.',
            'A irmã faz uma pergunta justa e recebe uma resposta séria.',
          ],
          ['afastar-se de quem a critica.', 'As duas continuam conversando na mesma cozinha.'],
        ],
      },
      {
        text: [
          'Semana de Hilário. Foi sem vontade ao aniversário da tia-avó, porque prometera levá-la para casa. No cinema, olhou o celular quatro vezes: a irmã estava na maternidade. Perguntou quem iria ao passeio de barco, pois enjoa quando precisa conversar, e disse que já tinha planos. Os planos eram dormir. Na sexta, ofereceram-lhe um ingresso barato para o circo, que ele adora. Guardou o dinheiro. E se no mesmo dia aparecesse coisa melhor?',
          source('Texto escrito para este livro.'),
        ],
        q: 'O medo de ficar de fora, conhecido pela sigla FOMO, explica por que Hilário',
        right: [
          'guardou o dinheiro do circo.',
          'Ele perde uma diversão certa com medo de perder outra, que nem existe.',
        ],
        wrong: [
          [
            'olhou o celular no cinema.',
            'É um gesto típico de quem teme perder algo. Naquela noite, porém, ele esperava um sobrinho.',
          ],
          [
            'foi ao aniversário da tia-avó.',
            'Foi por causa de uma promessa, e sem vontade nenhuma.',
          ],
          [
            'mentiu sobre os seus planos.',
            'A mentira o livrou do passeio. Quem teme ficar de fora teria ido.',
          ],
          [
            'perguntou quem iria ao barco.',
            'Queria saber com quem teria de conversar, e não o que perderia.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Noite', 'O que Ademar fez', 'Como dormiu'],
            ['Segunda', '2 h de conversa com o primo, até 21h', 'bem'],
            ['Terça', '40 min de vídeos, sozinho, até 1h da manhã', 'mal'],
            ['Quarta', '2 h de jogo com amigos, até 20h', 'bem'],
            ['Quinta', '1 h de vídeos, sozinho, até 20h', 'bem'],
          ),
          source('Anotações inventadas.'),
        ],
        q: 'Nas noites de Ademar, o sono acompanhou sobretudo',
        right: [
          'o horário do uso.',
          'Na terça ele usou menos tempo que nas outras noites, e dormiu mal: foi até a madrugada.',
        ],
        wrong: [
          ['a duração do uso.', 'A noite de menor duração foi a pior.'],
          ['a companhia no uso.', 'Na quinta ele também estava só, e dormiu bem.'],
          ['o conteúdo do uso.', 'Na terça e na quinta ele viu vídeos, e só na terça dormiu mal.'],
          ['o aparelho do uso.', 'A tabela não fala de aparelhos.'],
        ],
      },
      {
        text: [
          '**Estudo:** Noventa moradoras de uma casa de estudantes foram sorteadas em dois grupos. O que usou menos as redes relatou menos solidão. Como houve sorteio, a diferença pode ser atribuída à mudança.',
          '**Vídeo:** Está provado: usar menos as redes diminui a solidão dos brasileiros!',
          source('Estudo e vídeo inventados.'),
        ],
        q: 'Ao resumir o estudo, o vídeo comete o erro de transformar',
        right: [
          'um grupo em todos.',
          'Noventa estudantes da mesma casa viraram “os brasileiros”. Com aposentados ou pescadores, o resultado poderia ser outro.',
        ],
        wrong: [
          [
            'uma associação em causa.',
            'É o erro mais comum nesse assunto. Aqui o sorteio permite falar em causa, e o próprio estudo o diz.',
          ],
          ['uma opinião em dado.', 'O estudo comparou dois grupos. Havia um dado.'],
          ['uma previsão em fato.', 'Ninguém previu nada: a mudança já tinha acontecido.'],
          [
            'uma melhora em cura.',
            'O vídeo também fala em diminuir a solidão, e não em acabar com ela.',
          ],
        ],
      },
      {
        text: [
          verse(
            'Na foto, a mesa é comprida,',
            'cabe o Natal do quarteirão.',
            'Fora dela, recolhida,',
            'Neusa segura o botão.',
            '',
            'Quarenta e sete curtidas,',
            'trinta e um corações.',
            'Ninguém perguntou, na vida,',
            'quem guarda as recordações.',
          ),
          source('Quadras escritas para este livro.'),
        ],
        q: 'O poema chama a atenção para',
        right: [
          'quem fotografa.',
          'Neusa segura o botão e fica fora da foto. As curtidas não a alcançam.',
        ],
        wrong: [
          ['quem cozinha.', 'A mesa é comprida, e ninguém diz quem a preparou.'],
          ['quem festeja.', 'Esses estão na foto, com todos os corações.'],
          ['quem curte.', 'As curtidas são contadas, e a pergunta final é sobre outra pessoa.'],
          ['quem partiu.', 'A palavra “recordações” lembra ausência, mas quem as guarda está ali.'],
        ],
      },
      {
        text: [
          'Professora, a montagem ficou no ar onze minutos. Quem a fez já veio falar comigo, chorou mais do que eu, e está tudo certo entre nós. Dizem que trezentas pessoas viram. Não conheço quase nenhuma, e amanhã elas terão outra coisa para ver. Só queria mudar de lugar na sala. Na hora, estavam lá os vinte e seis, cada um com o seu celular. Fiquei olhando a tela até a bateria acabar, caso alguém escrevesse.',
          source('Mensagem inventada.'),
        ],
        q: 'Nessa mensagem sobre cyberbullying, o que mais pesa para quem escreve é',
        right: [
          'o silêncio dos colegas de sala.',
          'Ela esperou, diante da tela, uma palavra dos vinte e seis. É deles que quer se afastar.',
        ],
        wrong: [
          [
            'o número de desconhecidos que viram.',
            'Trezentas pessoas assustam. Ela mesma, porém, diz que amanhã terão outra coisa para ver.',
          ],
          ['a traição de quem fez a montagem.', 'As duas conversaram, e “está tudo certo”.'],
          [
            'o tempo em que a montagem ficou no ar.',
            'Na rede, onze minutos podem ser muito, mas ela só os menciona de passagem.',
          ],
          ['a demora da escola em agir.', 'A mensagem é o primeiro aviso que a escola recebe.'],
        ],
      },
      {
        text: [
          '**Lúcio:** Todo mundo riu do vídeo. Eu não.',
          '**Iracilda:** E escreveu isso?',
          '**Lúcio:** Não. Só não curti.',
          '**Iracilda:** Então, para ele, você riu também.',
          source('Conversa inventada.'),
        ],
        q: 'Iracilda alerta que, para a vítima, o silêncio de quem assiste pode parecer',
        right: [
          'concordância.',
          'Na rede, o apoio que não se escreve não aparece. Duas palavras em particular já mudariam isso.',
        ],
        wrong: [
          [
            'covardia.',
            'É um julgamento possível. Mas, na conta da vítima, quem se cala não fugiu: “riu também”.',
          ],
          ['distração.', 'Um distraído não ri, e é entre os que riram que a vítima o põe.'],
          ['respeito.', 'Lúcio talvez quisesse isso. Não foi o que chegou.'],
          ['constrangimento.', 'Talvez fosse o que Lúcio sentia. De longe, ninguém vê.'],
        ],
      },
      {
        q: 'Uma estudante muda para uma cidade onde não conhece ninguém e passa as noites tocando, pela rede, com quem gosta da mesma música. Para ela, a rede funciona como',
        right: [
          'companhia.',
          'A tela trouxe a conversa que faltava na cidade nova. O efeito muda com a pessoa e com o uso.',
        ],
        wrong: [
          ['vitrine.', 'Seria, se ela passasse as noites olhando a vida dos outros.'],
          ['medida.', 'Ela não se compara: toca junto.'],
          ['fuga.', 'Ela não evita ninguém na cidade; ainda não conhece ninguém.'],
          ['rotina.', 'Toda noite ela faz o mesmo, mas o que procura ali é gente com quem tocar.'],
        ],
      },
      {
        text: [
          '**Primeira versão:** DESLIGUE O CELULAR E VIVA!',
          '**Segunda versão, depois da reunião:** Traga o celular e traga também quem costuma segurá-lo. Aqui, quem tira uma foto aparece na próxima.',
          source('Cartazes inventados.'),
        ],
        q: 'Na segunda versão do cartaz, a ordem de desligar o aparelho é trocada por',
        right: [
          'uma regra para as fotos.',
          'A rede separa quem aparece de quem olha. A regra faz os dois trocarem de lugar.',
        ],
        wrong: [
          [
            'um elogio aos fotógrafos.',
            'Eles são lembrados, e não elogiados: ganham uma vez na foto.',
          ],
          [
            'um prêmio aos convidados.',
            'Aparecer na próxima foto é o combinado de todos, e não uma recompensa.',
          ],
          ['uma crítica às redes.', 'Era o que a primeira versão fazia, aos gritos.'],
          ['um limite de tempo.', 'Nenhuma das duas fala em horas.'],
        ],
      },
      {
        q: 'Diante da vitrine das redes, uma pessoa costuma comparar os melhores momentos dos outros com',
        right: [
          'o seu dia inteiro.',
          'Do outro lado estão segundos escolhidos. A conta já começa errada.',
        ],
        wrong: [
          ['o seu melhor momento.', 'Esse é o que ela publica. O que compara é o resto.'],
          ['o seu futuro sonhado.', 'O sonho pode nascer da comparação, e não é a medida dela.'],
          [
            'o seu grupo de amigos.',
            'Os amigos também estão na vitrine. O que se mede por ela é a própria vida.',
          ],
          ['o seu tempo de uso.', 'Quase ninguém o conhece.'],
        ],
      },
    ],
  },
});
