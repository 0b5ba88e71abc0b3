import { callout, heading, source, table, topic, trueFalse, verse } from '#book/write.ts';
import { exposure } from './calculators.ts';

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
    trueFalse('t1', {
      title: 'Verdade ou mito?',
      true: [
        [
          'As redes são desenhadas com ajuda do que se sabe sobre hábito e atenção.',
          'Notificações, curtidas e vídeos em sequência são testados para ver o que faz as pessoas voltarem.',
        ],
        [
          'Em um pequeno estudo de 2018, estudantes que reduziram as redes a meia hora por dia relataram menos solidão depois de três semanas.',
          'Foi um estudo só, com pouco mais de cem universitários. Sugere, e não fecha a questão.',
        ],
        [
          'Há profissionais da tecnologia que limitam as telas dos próprios filhos.',
          'Vários contaram isso em entrevistas. Não quer dizer que todos façam o mesmo.',
        ],
        [
          'Comparar-se com fotos retocadas pode diminuir a satisfação com o próprio corpo.',
          'É um dos efeitos mais estudados, e saber que a foto é retocada nem sempre o evita.',
        ],
      ],
      false: [
        [
          'O programa da rede mostra a todos um conjunto variado e equilibrado de assuntos.',
          'Ele mostra o que espera que prenda cada um. Variedade pode acontecer, mas não é a meta.',
        ],
        [
          'A humilhação pela internet é menos grave, pois não machuca o corpo.',
          'Ela atinge o sono, o apetite e a vontade de ir à escola. E pode durar o dia inteiro.',
        ],
        [
          'Quanto mais horas nas redes, mais profundas ficam as amizades.',
          'O que aproxima é a conversa, e não a soma das horas.',
        ],
      ],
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
          'Passei a tarde lavando a moto do meu irmão para tirar uma foto com ela. Saiu ótima. Minha prima viu e escreveu que queria ter a minha vida. Respondi com um coração. Depois fui jantar ovo, a pé, porque a moto já tinha voltado para o dono. Ela estava jantando o quê? Fiquei querendo ter a vida dela.',
          source('Texto escrito para este livro.'),
        ],
        q: 'O desfecho do texto mostra que a comparação social',
        right: [
          'funciona nos dois sentidos.',
          'Cada uma inveja a vida da outra, e nenhuma das duas vidas é a da foto.',
        ],
        wrong: [
          [
            'se alimenta de objetos caros.',
            'A moto era emprestada, e o desejo do fim é por uma vida, e não por uma coisa.',
          ],
          [
            'cresce com a falta de companhia.',
            'As duas conversam, e nenhuma se queixa de solidão.',
          ],
          [
            'pesa mais para quem publica.',
            'A prima, que só viu a foto, também desejou outra vida.',
          ],
          ['diminui quando há afeto.', 'Há até um coração, e a vontade de trocar continua.'],
        ],
      },
      {
        q: 'A sigla FOMO nomeia o desconforto de quem imagina',
        right: [
          'estar perdendo algo bom.',
          'É o medo de ficar de fora, alimentado por ver ao vivo o que os outros fazem.',
        ],
        wrong: [
          [
            'ser julgado pela aparência.',
            'Esse desconforto existe e se liga aos filtros, e não à sigla.',
          ],
          ['ter os dados expostos.', 'Isso é preocupação com a privacidade.'],
          ['decepcionar os seguidores.', 'É a pressão de quem publica. A sigla fala de quem vê.'],
          ['ficar sem bateria.', 'Acontece, e até tem outro apelido em inglês.'],
        ],
      },
      {
        text: [
          table(
            ['Noite', 'O que Ademar fez', 'Como dormiu'],
            ['Segunda', '2 h de conversa com o primo', 'bem'],
            ['Terça', '40 min vendo vídeos, até 1h da manhã', 'mal'],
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
          ['o conteúdo do uso.', 'Não sabemos nada dos vídeos.'],
          ['o aparelho do uso.', 'A tabela não fala de aparelhos.'],
        ],
      },
      {
        q: 'Um vídeo anuncia: “Estudo prova que redes causam tristeza.” O texto do estudo diz que as duas coisas estão associadas. O vídeo errou ao transformar',
        right: ['uma associação em causa.', 'Andar junto não diz quem empurra quem.'],
        wrong: [
          ['um exemplo em regra.', 'Seria o erro se o estudo contasse um só caso.'],
          ['uma hipótese em dado.', 'A associação foi medida. Foi a conclusão que passou dela.'],
          ['uma opinião em notícia.', 'Havia um estudo, e não uma opinião.'],
          ['uma média em limite.', 'O vídeo não citou número nenhum.'],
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
        q: 'No Brasil, a intimidação sistemática passou a ser crime em 2024. Quando ela ocorre pela internet, a lei prevê',
        right: [
          'uma pena maior.',
          'O alcance e a permanência na rede agravam o dano, e a pena acompanha.',
        ],
        wrong: [
          [
            'uma multa à plataforma.',
            'Outras leis tratam das plataformas. Esta olha para quem humilha.',
          ],
          [
            'a perda do aparelho.',
            'O aparelho pode ser investigado, e a lei não o toma como pena.',
          ],
          ['um pedido de desculpas.', 'Pode ajudar no conserto, e não é o que a lei prevê.'],
          ['um curso obrigatório.', 'Escolas podem oferecê-lo. A lei fala em pena.'],
        ],
      },
      {
        text: [
          '**Lúcio:** Todo mundo riu do vídeo. Eu não.',
          '**Iracilda:** E escreveu isso?',
          '**Lúcio:** Não. Só não curti.',
          '**Iracilda:** Então, para ele, você é um dos que viram.',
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
            'É um julgamento possível, mas ela fala de como a vítima conta as pessoas: “um dos que viram”.',
          ],
          ['distração.', 'Ele viu o vídeo, e a vítima sabe.'],
          ['respeito.', 'Lúcio talvez quisesse isso. Não foi o que chegou.'],
          ['constrangimento.', 'Nada indica que a vítima a atribua a Lúcio.'],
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
          ['rotina.', 'Tornou-se um costume, mas o que o texto mostra é com quem.'],
        ],
      },
      {
        text: [
          'Cartaz do festival, primeira versão: “DESLIGUE O CELULAR E VIVA!” Segunda versão, depois da reunião: “Traga o celular, se quiser. Tem um varal para pendurá-lo na entrada, e gente do lado de dentro.”',
          source('Cartazes inventados.'),
        ],
        q: 'O que a segunda versão do cartaz oferece a quem traz o celular é',
        right: [
          'um lugar para deixá-lo.',
          'O varal na entrada dá destino ao aparelho, e a festa dá o motivo.',
        ],
        wrong: [
          ['um motivo para escondê-lo.', 'O varal fica à vista de todos.'],
          ['um aviso para vigiá-lo.', 'Ninguém promete vigilância.'],
          ['um prêmio por esquecê-lo.', 'Prêmio não há. Há gente do lado de dentro.'],
          ['um modo de aproveitá-lo.', 'Lá dentro, o aproveitado é a companhia.'],
        ],
      },
      {
        q: 'Na vitrine das redes, uma pessoa costuma comparar com os outros',
        right: [
          'o seu dia inteiro.',
          'Do outro lado estão segundos escolhidos. A conta já começa errada.',
        ],
        wrong: [
          ['o seu melhor momento.', 'Esse é o que ela publica. O que compara é o resto.'],
          ['o seu futuro sonhado.', 'O sonho pode nascer da comparação, e não é a medida dela.'],
          ['o seu grupo de amigos.', 'Pode acontecer, mas a lição fala do que cada um mede de si.'],
          ['o seu tempo de uso.', 'Quase ninguém o conhece.'],
        ],
      },
    ],
  },
});
