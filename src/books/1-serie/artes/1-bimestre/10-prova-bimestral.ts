import { accordion, heading, list, topic } from '#book/write.ts';

export default topic({
  id: 'b5t10',
  title: 'Prova Bimestral',

  reading: [
    'Feche os olhos e diga em voz alta os nove assuntos deste livro. Quantos vieram?',
    'Procurar na memória cansa mais do que reler. E é por isso que funciona: o que você encontra sozinho fica guardado por mais tempo. Então use esta revisão ao contrário. Leia a pergunta, responda em voz alta e só depois toque para conferir.',

    accordion({
      '1 · Raízes da Arte: o que veio antes, a flauta, o ator ou o balé?': [
        'A flauta de osso, com seus 40 mil anos. Ela e as mãos sopradas na pedra são da **Pré-história**. O ator nasceu na **Antiguidade**, quando Téspis saiu do coro. O balé começou nos palácios do **Renascimento**.',
        'Os geoglifos do Acre têm cerca de dois mil anos. Como quase não há restos de casas dentro deles, os arqueólogos pensam em reuniões e cerimônias.',
      ],
      '2 · Dança: para onde vai o peso do corpo?': [
        'Na **dança clássica** ele parece sumir: ponta dos pés, tronco reto, salto sem barulho. Na **dança moderna** ele vira assunto: pés descalços, quedas, **contração** e **relaxamento**.',
        'Mercedes Baptista juntou o balé às danças dos terreiros e levou a dança afro-brasileira para o palco.',
      ],
      '3 · Circulação: erudita e popular são notas ou caminhos?': [
        'Caminhos. A arte **erudita** costuma andar por escolas, teatros e partituras. A **popular**, de pessoa para pessoa, na festa e na rua. Nenhuma das duas palavras diz quanto uma obra vale.',
        'E os caminhos se cruzam: Villa-Lobos levou o choro para a orquestra, e os quadros do seringueiro Hélio Melo chegaram a grandes exposições.',
      ],
      '4 · Arte e sociedade: quais são as três perguntas?': [
        '**Estética**: o que eu sinto? **Ética**: é justo? **Política**: quem decide?',
        'As respostas podem brigar entre si. A camiseta com o kenê copiado ficou linda e injusta. E, quando alguém com poder decide o que você pode ver, ler e ouvir, o nome é **censura**.',
      ],
      '5 · Produção: quais são as cinco curvas do rio?': [
        'Criação, produção, divulgação, apresentação e memória. Quando uma falha, a obra encalha.',
        'O dinheiro sempre pede algo em troca. O patrocínio quer a marca no cartaz; o **edital**, um projeto e a prestação de contas.',
      ],
      '6 · Profissões: quem trabalha no escuro?': [
        'A **produtora cultural** cuida do orçamento e do cronograma. O **designer gráfico** faz o cartaz ser lido em três segundos e cria a **identidade visual**. Há ainda quem cuide da luz, do som, da roupa, do cenário e das falas.',
        'O **cachê** paga a hora que se vê e as muitas que ninguém vê.',
      ],
      '7 · Stop motion: o que faz a bola correr?': [
        'A distância entre uma posição e a próxima. Perto, devagar. Longe, depressa.',
        'Com doze **quadros** por segundo, o cérebro já completa o caminho. O resto é celular preso, luz parada e paciência.',
      ],
      '8 · Direitos autorais: o que faltava na caneca da onça?': [
        'O seu nome, que é **direito moral** e não se vende. E o seu sim, que é **direito patrimonial**.',
        'O segundo dura setenta anos, contados a partir de 1º de janeiro do ano seguinte à morte do autor. Treine com Villa-Lobos, que morreu em 1959: a música dele entra em **domínio público** em 1º de janeiro de 2030.',
      ],
      '9 · Teatro híbrido: como se faz o teste da tomada?': [
        'Tire um ingrediente, como o vídeo ou a música. Se a peça continua igual, era enfeite. Se a história desmonta, a mistura era de verdade.',
        'E continua a ser teatro enquanto houver **presença**: quem faz e quem assiste juntos no mesmo momento.',
      ],
    }),

    heading('Na hora da prova'),
    list(
      'São dez perguntas. As nove primeiras seguem a ordem dos tópicos, e a última olha para o bimestre inteiro.',
      'Leia as cinco opções antes de tocar. Cada pergunta aceita uma resposta só.',
      'Errou? A explicação aparece na hora. Leia, respire e siga: a próxima pergunta não sabe de nada.',
    ),

    heading('E depois dela'),
    'Este livro começou com a mão de alguém que não deixou o nome. Você pode deixar. Faça alguma coisa com o que aprendeu, e assine.',
  ],

  activities: [],

  questions: [
    {
      ask: 'Escolha dois tópicos que parecem não ter nada em comum e invente uma obra que precise dos dois.',
      hint: 'Escreva os nove títulos em papeizinhos, dobre e sorteie dois. Quanto mais esquisito o par, melhor. Se saírem os geoglifos e o stop motion, por exemplo, o que se mexeria dentro da vala? Não aceite a primeira ideia: anote três, durma e escolha de manhã. Depois diga quem você chamaria para ajudar.',
    },
    {
      ask: 'Que história deste livro você contaria hoje, no jantar, a alguém da sua casa?',
      hint: 'Pense em quem vai estar à mesa e no que faz essa pessoa levantar os olhos do prato: um rei, uma injustiça, um bicho, uma conta? Feche o livro e ensaie em voz baixa. Se você precisar abri-lo para lembrar o final, já sabe o que revisar antes da prova. Se a pessoa fizer uma pergunta, melhor ainda.',
    },
    {
      ask: 'Se o livro tivesse mais um tópico, escrito por você, qual seria o assunto? E a primeira frase?',
      hint: 'Procure uma arte que existe perto de você e não apareceu aqui: ela pode estar em um muro, em uma cozinha, em um jogo, em um ônibus. Agora releia a primeira frase de três tópicos e repare em como elas começam, porque nenhuma começa explicando. Que cena faria um colega continuar a ler o seu?',
    },
  ],

  // One question on each of the topics 1 to 9, in their order, and one on the whole bimester.
  quiz: {
    key: 'CEADBBDAEC',
    questions: [
      {
        q: 'Uma escola fez cópias de uma máscara de teatro grego, de uma sapatilha de balé e de uma flauta de osso de abutre. Na vitrine, vai arrumá-las pela idade dos originais, do mais antigo ao mais novo. Qual é a ordem?',
        right: [
          'A flauta, a máscara e a sapatilha.',
          'Pré-história, Antiguidade e, bem mais perto de nós, o balé que nasceu no Renascimento.',
        ],
        wrong: [
          [
            'A máscara, a flauta e a sapatilha.',
            'A máscara parece velhíssima, mas a flauta já tinha mais de 37 mil anos quando o teatro grego nasceu.',
          ],
          [
            'A flauta, a sapatilha e a máscara.',
            'O balé vem dos palácios do Renascimento, uns dois mil anos depois das máscaras de Atenas.',
          ],
          [
            'A sapatilha, a máscara e a flauta.',
            'Essa é a ordem certa de trás para a frente. A vitrine começa pelo original mais antigo.',
          ],
          [
            'A máscara, a sapatilha e a flauta.',
            'A flauta ficou por último, e é ela que está na entrada do corredor de 40 metros.',
          ],
        ],
      },
      {
        q: 'Duas companhias dançam a mesma história: uma mulher recebe uma carta triste. Na primeira, ela gira na ponta do pé e pousa sem ruído. Na segunda, descalça, ela cai no chão e fecha o tronco. Onde está a dança moderna?',
        right: [
          'Na segunda, porque o peso do corpo aparece.',
          'Pés descalços, queda e contração. A tristeza pesa, e a dança moderna deixa pesar.',
        ],
        wrong: [
          [
            'Na primeira, porque girar assim é mais difícil.',
            'É difícil mesmo, e o balé faz questão de que pareça fácil. Difícil não quer dizer moderno.',
          ],
          [
            'Na segunda, porque a dançarina improvisou a queda.',
            'O lugar está certo. Mas cair sem se machucar se ensaia, e muito.',
          ],
          [
            'Nas duas, porque elas contam uma história triste.',
            'As duas danças podem contar a mesma história. O que muda é o que fazem com o corpo.',
          ],
          [
            'Em nenhuma, porque dança moderna não tem enredo.',
            'Ela pode ter enredo, sim. Procure a resposta nos pés e nas costas.',
          ],
        ],
      },
      {
        q: 'Dona Raimunda aprendeu ladainhas com a mãe e as ensina aos netos na cozinha. Nunca houve partitura nem palco. Um visitante diz que essa arte não circula. O que você responde a ele?',
        right: [
          'Ela circula de pessoa para pessoa, dentro de casa.',
          'Da mãe para a filha, da avó para os netos. É um dos caminhos mais antigos que existem, e dona Raimunda é mestra nele.',
        ],
        wrong: [
          [
            'Ela só vai circular quando alguém gravar um disco.',
            'O disco seria mais um caminho. A ladainha já andou três gerações sem ele.',
          ],
          [
            'Ela só vai circular quando alguém escrever a música.',
            'A partitura ajuda a música a viajar longe. Na cozinha, quem leva a música é a voz.',
          ],
          [
            'Ela circula, mas vale menos do que a arte do teatro.',
            'A primeira metade está certa. A segunda confunde o caminho com o valor.',
          ],
          [
            'Ela não circula, porque três netos não são um público.',
            'Não há número mínimo. Uma canção passada a uma pessoa só já se moveu.',
          ],
        ],
      },
      {
        q: 'Um mural mostra pescadores diante de um rio cheio de lixo. A prefeitura manda cobri-lo de branco. No bairro, um grupo pergunta: “Quem resolveu que nós não podemos ver isso?” Que tipo de pergunta é essa?',
        right: [
          'Política, porque trata de quem decide.',
          'A política pergunta quem decide a vida em comum. E, quando alguém com poder esconde uma imagem, a palavra censura anda por perto.',
        ],
        wrong: [
          [
            'Estética, porque trata do que se sente ao olhar.',
            'O mural pode ter causado tristeza ou raiva. O grupo, porém, quer saber de quem foi a decisão.',
          ],
          [
            'Ética, porque trata da honestidade do pintor.',
            'Ninguém acusou o pintor de nada. A pergunta é dirigida a quem mandou apagar.',
          ],
          [
            'Técnica, porque trata da tinta que cobriu o muro.',
            'Branca ou azul, a tinta esconderia a cena do mesmo jeito.',
          ],
          [
            'Pessoal, porque cada um pensa o que quer de um mural.',
            'O gosto é de cada um. O muro é de todos, e por isso a decisão interessa ao bairro.',
          ],
        ],
      },
      {
        q: 'Um coral ensaiou quatro meses, arrumou o palco, acendeu as luzes e cantou muito bem para doze pessoas. No dia seguinte, alguém acha todos os cartazes dentro de uma caixa fechada. Em que etapa a canoa encalhou?',
        right: [
          'Na divulgação, porque a cidade não soube do concerto.',
          'Cartaz na caixa não avisa ninguém. As outras etapas fizeram a sua parte.',
        ],
        wrong: [
          [
            'Na criação, porque as canções não eram conhecidas.',
            'A pergunta não diz se eram. E, para não gostar das canções, seria preciso ter ido.',
          ],
          [
            'Na produção, porque quatro meses de ensaio foram pouco.',
            'O coral cantou muito bem. O ensaio deu conta do recado.',
          ],
          [
            'Na apresentação, porque o palco ficou mal arrumado.',
            'Palco e luzes estavam prontos. Faltava gente para ver.',
          ],
          [
            'Na memória, porque ninguém guardou uma fotografia.',
            'A memória vem depois da apresentação. Quando ela chega, a plateia já está vazia ou cheia.',
          ],
        ],
      },
      {
        q: 'Uma banda de Tarauacá tem dez músicas ensaiadas e nenhum show marcado. Falta quem some os gastos, escreva o projeto para o edital e reserve um lugar para tocar. De quem é esse trabalho?',
        right: [
          'Do produtor cultural, com suas listas.',
          'Orçamento, projeto e reserva são tarefas dele. Ou dela, como a mulher da prancheta.',
        ],
        wrong: [
          [
            'Do designer gráfico, com suas letras.',
            'Ele entra logo depois, para que o show seja reconhecido. Antes do cartaz é preciso haver um dia e um lugar.',
          ],
          [
            'Do iluminador, com seus refletores.',
            'Ele decide o que se vê e o que fica no escuro. Por enquanto não há nem palco para iluminar.',
          ],
          [
            'Do roteirista, com suas personagens.',
            'O roteirista escreve o que acontece e o que se diz em cena. O projeto do edital é outro tipo de texto.',
          ],
          [
            'Do figurinista, com suas roupas de cena.',
            'As roupas podem contar muito sobre a banda. Mas não reservam teatro.',
          ],
        ],
      },
      {
        q: 'No filme de uma turma, uma canoa de papel sai devagar do barranco e vai ganhando velocidade. São doze quadros por segundo, do começo ao fim. Como devem ficar as posições da canoa, de uma foto para a outra?',
        right: [
          'Juntas no começo e cada vez mais separadas.',
          'Perto, devagar. Longe, depressa. Os espaços crescem, e a canoa dispara.',
        ],
        wrong: [
          [
            'Separadas no começo e cada vez mais juntas.',
            'Assim a canoa sairia voando e chegaria quase parada. Serve para atracar.',
          ],
          [
            'Sempre à mesma distância, do começo ao fim.',
            'Com espaços iguais, a velocidade fica igual. A canoa andaria como se tivesse motor regulado.',
          ],
          [
            'Sempre no mesmo lugar, com o rio mais claro.',
            'Sem mudar de lugar, a canoa não anda. E luz que muda faz o filme piscar.',
          ],
          [
            'Em qualquer lugar, com fotos bem mais rápidas.',
            'A pressa de quem fotografa não aparece no filme. Só aparecem as posições.',
          ],
        ],
      },
      {
        q: 'Uma turma adapta um livro de Monteiro Lobato para o teatro, vende ingressos e tira o nome dele do cartaz, “porque já está em domínio público”. O que a turma fez de errado?',
        right: [
          'Tirou o nome do autor do cartaz.',
          'O prazo acabou para a autorização e o pagamento. O nome continua com a obra.',
        ],
        wrong: [
          [
            'Cobrou ingresso de quem foi ver.',
            'Em domínio público, a obra também pode ser usada para ganhar dinheiro.',
          ],
          [
            'Adaptou o livro sem pedir licença.',
            'Até 2018 seria preciso pedir. Desde 2019 a adaptação é livre.',
          ],
          [
            'Usou uma obra que não está registrada.',
            'Registro nunca foi obrigatório, e aqui nem faria diferença: o livro já está em domínio público.',
          ],
          [
            'Nada, porque o prazo já terminou.',
            'O prazo vale para o direito patrimonial. O direito moral cuida de outra coisa, e ela sumiu do cartaz.',
          ],
        ],
      },
      {
        q: 'Um bailarino dança com a própria imagem, filmada na hora e projetada com alguns segundos de atraso: ele foge, e ela o persegue. Se o projetor apaga, ele foge de ninguém. O que o teste da tomada mostra?',
        right: [
          'Que o vídeo conta a história junto com a dança.',
          'Sem ele a perseguição desmonta. O vídeo é parte do corpo da peça.',
        ],
        wrong: [
          [
            'Que o vídeo é um enfeite bonito da peça.',
            'Um enfeite pode sair sem que a história mude. Aqui ela perde metade das personagens.',
          ],
          [
            'Que a peça virou cinema ao usar uma câmera.',
            'O bailarino e o público continuam juntos no mesmo momento. A câmera trabalha para a cena.',
          ],
          [
            'Que a peça tem um defeito, porque depende de luz.',
            'Depender de um ingrediente não é defeito. É o que faz dela uma mistura.',
          ],
          [
            'Que a dança deveria ficar sozinha no palco.',
            'O teste não manda tirar nada para sempre. Ele ajuda a ver para que serve cada coisa.',
          ],
        ],
      },
      {
        q: 'Um colega faltou ao bimestre inteiro e pede: “Resuma o livro de Artes em uma frase.” Cinco pessoas respondem ao mesmo tempo. Qual das frases combina com o que você leu?',
        right: [
          'Uma obra passa por muitas mãos antes de chegar a você.',
          'A mão na pedra, a mestra, a costureira, a produtora, quem empurra o boneco. O livro inteiro é feito delas.',
        ],
        wrong: [
          [
            'A arte foi ficando cada vez melhor, da caverna ao celular.',
            'Ela foi mudando. A flauta de 40 mil anos não era um rascunho do seu fone de ouvido.',
          ],
          [
            'Arte de verdade é aquela que acaba dentro de um museu.',
            'Assim ficariam de fora a quadrilha, a Marujada, a canção e quase todo o livro.',
          ],
          [
            'O artista faz tudo sozinho, e a fama cuida do resto.',
            'Nina que o diga. Havia uma equipe inteira no escuro, e a fama não carregou nenhuma caixa de som.',
          ],
          [
            'Depois que cai na internet, uma obra é de todo mundo.',
            'A onça da caneca discorda. Na internet ou na gaveta, a obra tem autor.',
          ],
        ],
      },
    ],
  },
});
