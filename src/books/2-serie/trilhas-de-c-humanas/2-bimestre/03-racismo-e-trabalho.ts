/*
 * Assembles the topic on structural racism at work into one default-exported value, evaluated once
 * on import. The reading sets out terms, three job adverts and an income chart, and the later
 * parts lean on them: the choice activity mentions the 1905 sign, a guided question asks for a
 * fourth advert in the series, and another computes with the chart's numbers. Text, helper results
 * and answers travel together in nested literals, so each explanation sits next to the answer it
 * justifies. Nothing here changes after construction, and the links between sections exist only in
 * the wording, so no type check will catch a mismatch.
 */
import {
  barChart,
  callout,
  cards,
  choice,
  heading,
  list,
  markedText,
  source,
  table,
  topic,
} from '#book/write.ts';
import { guided } from './pieces.ts';

/**
 * In markedText, the part after the bar in [[a nossa energia|energia]] matches a key in notes,
 * accents included; rename both together. Each choice answer is a zero-based index into options,
 * so 0 is Direta and 2 is Não é discriminação, and reordering options changes every verdict. The
 * months question uses the chart: 12 × 3,099 ÷ 1,764 is about 21.08, which is where the hint's
 * 0,08 comes from. In the hotel table the kitchen wins by share, 30 ÷ 40 = 75%, though cleaning
 * has more people, 36 ÷ 60 = 60%. The key's ten letters match ten questions.
 */
export default topic({
  id: 't3',
  title: 'Racismo estrutural no trabalho',
  skills: ['CHSOA3C1', 'CHSOA3C4'],

  reading: [
    'Três anúncios de emprego, separados por mais de cem anos. Leia depressa e diga o que mudou.',
    cards(
      {
        icon: '📜',
        title: '1905',
        text: 'Precisa-se de uma copeira. Prefere-se branca, ou estrangeira.',
      },
      {
        icon: '📰',
        title: '1962',
        text: 'Admite-se moça de boa aparência para balcão de perfumaria.',
      },
      { icon: '💻', title: '2024', text: 'Buscamos talentos com a nossa cara. Indique um amigo!' },
    ),
    source('Anúncios inventados, no estilo de cada época.'),
    'O primeiro diz a cor. O segundo a esconde em duas palavras que todo mundo entendia. O terceiro nem precisa dela: se a empresa inteira é branca, e os amigos também, “a nossa cara” já está decidida. O texto ficou mais gentil a cada década. A fila de quem entra quase não saiu do lugar.',

    heading('Quem foi buscar quem'),
    'Depois da abolição, havia no Brasil centenas de milhares de trabalhadores experientes, recém-libertos. O governo preferiu pagar a passagem de europeus. Em 1890, um decreto abriu os portos a quem viesse trabalhar, menos a quem viesse da África ou da Ásia, que dependeria de licença especial. Muitos políticos diziam com todas as letras que queriam um país mais branco. Essa política se chamou **branqueamento**. Para os libertos sobraram os serviços que ninguém disputava, e eles os deixaram de herança.',

    heading('As peneiras'),
    'Na 1ª série você viu que o racismo estrutural se repete sem que ninguém precise xingar. No trabalho, dá para ver as peças funcionando:',
    list(
      'A **discriminação direta** barra a pessoa pela cor. É crime, e por isso quase sempre vem com outra desculpa.',
      'A **discriminação indireta** usa uma regra igual para todos, com efeito desigual. “Só por indicação” é uma delas.',
      'O **viés inconsciente** age em segundos: o mesmo currículo parece melhor com outra foto. Quem escolhe jura que foi justo, e acredita.',
      'A **segregação ocupacional** é o resultado: o mesmo grupo aparece sempre nas mesmas funções, em qualquer empresa.',
    ),
    barChart('t3', {
      title: 'Quanto se ganhava por mês, em média',
      unit: 'reais',
      bars: [
        {
          label: 'Pessoas brancas',
          value: 3099,
          text: '📊 **R$ 3.099.** Entre quem terminou a faculdade, a distância continuava: por hora, brancos ganhavam cerca de 50% mais que pretos.',
        },
        {
          label: 'Pessoas pardas',
          value: 1814,
          text: '📊 **R$ 1.814.** No Acre, cerca de dois em cada três moradores se declaram pardos. Na maioria das pesquisas, pretos e pardos formam juntos a população negra.',
        },
        {
          label: 'Pessoas pretas',
          value: 1764,
          text: '📊 **R$ 1.764.** De cada cem cargos de gerência, pretos e pardos somados ocupavam uns trinta, sendo mais da metade dos brasileiros.',
        },
      ],
      source: 'IBGE, Desigualdades sociais por cor ou raça no Brasil, dados de 2021.',
    }),

    heading('Uma bailarina e duas leis'),
    'Em 1950, um hotel de luxo de São Paulo recusou a hóspede Katherine Dunham, bailarina norte-americana famosa e negra. O escândalo foi grande, e no ano seguinte saiu a Lei Afonso Arinos, a primeira do país contra a discriminação racial. Ela previa castigos leves e quase não condenou ninguém. Desde 1989, com a Lei Caó, negar emprego por causa da cor é crime com pena de prisão.',
    callout(
      'E então?',
      'Proibir a placa foi necessário, e não bastou. As medidas que tentam mexer na fila, como as cotas, estão no tema 7. Quem sofre racismo no trabalho pode procurar o Ministério Público do Trabalho, o sindicato, a Defensoria Pública ou o **Disque 100**.',
    ),
  ],

  activities: [
    markedText('t3', {
      title: 'Um anúncio sob a lupa',
      instruction:
        'A vaga é inventada: auxiliar de estoque. Toque nos trechos e veja o que cada um peneira.',
      text: [
        'Empresa jovem procura alguém com [[a nossa energia|energia]]. Aceitamos [[indicações da equipe|indicação]].',
        'Desejável [[inglês avançado|inglês]] e [[foto no currículo|foto]]. É preciso [[levantar caixas de 15 quilos|caixas]].',
        'Preferência a quem more [[nos bairros vizinhos|bairro]].',
      ],
      notes: {
        energia:
          'O que é “a nossa energia”? Sem medida, cada um lê do seu jeito, e quem escolhe costuma achar graça em gente parecida consigo.',
        indicação:
          'Funcionário bom indica gente boa. Indica também gente do seu círculo. Se a equipe é toda igual, a próxima também será.',
        inglês:
          'O estoque é em português. Uma exigência que o serviço não usa deixa de fora quem não pôde pagar o curso.',
        foto: 'Caixa não pede retrato. A foto só informa aquilo que não deveria contar.',
        caixas:
          'Esta tem a ver com o serviço. Mesmo assim, vale perguntar se um carrinho resolve e abre a vaga a mais gente.',
        bairro:
          'Poupa condução e atrasos. Mas endereço e cor andam juntos em muitas cidades, e a regra pode virar uma peneira sem querer.',
      },
    }),
    choice('t3', {
      title: 'Direta, indireta ou nenhuma das duas?',
      options: ['Direta', 'Indireta', 'Não é discriminação'],
      items: [
        {
          text: 'O salão pede que cabeleireiras “de cabelo difícil” trabalhem nos fundos.',
          answer: 0,
          why: 'Chamar o cabelo de difícil é falar da cor com outra palavra. A ordem atinge as pessoas pelo que são.',
        },
        {
          text: 'O coral exige voz grave para a vaga de baixo.',
          answer: 2,
          why: 'Sem voz grave não há baixo. A exigência é do próprio serviço.',
        },
        {
          text: 'A rede de lojas só promove quem já morou fora do país.',
          answer: 1,
          why: 'A regra vale para todos. Pouca gente pôde pagar a viagem, e não é difícil adivinhar quem.',
        },
        {
          text: 'O gerente diz ao candidato negro que a vaga acabou, e contrata outro à tarde.',
          answer: 0,
          why: 'A desculpa é educada, e o ato é o mesmo da placa de 1905.',
        },
        {
          text: 'O concurso marca a prova em uma única cidade, a dois dias de barco das aldeias.',
          answer: 1,
          why: 'Ninguém foi proibido de ir. Foi só posto muito longe.',
        },
      ],
    }),
  ],

  questions: [
    guided(
      'Lembre-se de uma vaga anunciada na sua cidade, num mural ou no rádio. Que exigência não tinha a ver com o serviço? Quem ela deixava de fora?',
      {
        title: 'Como examinar um anúncio de emprego?',
        hint: 'Separe o anúncio em pedaços e pergunte, em cada um: daria para fazer o serviço sem isto? Se daria, a exigência está ali por outro motivo. Pode ser costume, comodidade ou peneira. Se você não se lembra de nenhum anúncio, escreva um de cabeça, imitando os que já viu.',
        example: [
          'Motorista de caminhão de lixo',
          '“Carteira D”: sem ela não se dirige. Fica.',
          '“Boa letra”: para quê? Talvez para anotar o horário. Um X resolveria.',
          '“Até 35 anos”: o caminhão não sabe a idade de ninguém. Fica de fora quem tem vinte anos de volante.',
        ],
        closing:
          'Três exigências, três destinos. Ao terminar a sua, reescreva o anúncio inteiro só com o que o serviço pede de verdade. Ele costuma ficar mais curto e chamar mais gente.',
      },
    ),
    guided(
      'Pense em três lugares que você frequenta: quem atende, quem limpa e quem manda em cada um? Olhe os três juntos. O que se repete?',
      {
        title: 'Como observar sem apontar ninguém?',
        hint: 'O que interessa é o desenho, e não as pessoas. Não escreva nomes nem pergunte a cor de quem quer que seja. Use a memória e três colunas. Num lugar só, qualquer coisa pode ser acaso. Quando o mesmo desenho aparece em três lugares que não se conhecem, há algo para explicar.',
        example: [
          'Homens e mulheres, em três lugares',
          'Cartório: no balcão, mulheres; na sala do fundo, um homem.',
          'Feira: nas bancas, os dois; nos caminhões, homens.',
          'Coral da igreja: nas vozes, os dois; na regência, uma mulher.',
        ],
        closing:
          'O terceiro lugar quebrou o desenho, e ele é precioso: o que há ali que não há nos outros? Faça a mesma pergunta ao lugar mais diferente da sua tabela.',
      },
    ),
    guided(
      '“Aqui contratamos o melhor, sem olhar a cor.” Que três perguntas você faria a esse dono de empresa antes de concordar com ele?',
      {
        title: 'Que perguntas testam uma boa intenção?',
        hint: 'Ele provavelmente está sendo sincero, e por isso a pergunta “o senhor é racista?” não leva a lugar nenhum. Pergunte sobre o caminho: onde a vaga é anunciada, quem lê os currículos, como se decide entre dois candidatos bons. Boas perguntas têm resposta que se pode conferir.',
        example: [
          'Para o técnico que diz: “No meu time joga quem treina”',
          'A que horas é o treino? (Às três da tarde, quando metade trabalha.)',
          'Quem avisa que há vaga? (O filho dele, na escola particular.)',
          'Quantos reservas já viraram titulares? (Silêncio, e um gole de água.)',
        ],
        closing:
          'Nenhuma dessas perguntas acusa o técnico, e todas juntas mostram a peneira. Deixe a sua mais forte para o fim.',
      },
    ),
    guided(
      'Escreva o quarto anúncio da série, publicado em 2045. Ele pode ser melhor ou pior que os outros. Depois explique a sua aposta.',
      {
        title: 'Como inventar o futuro a partir de uma série?',
        hint: 'Antes de inventar, diga em uma frase o que mudou de um anúncio para o outro. Essa é a direção. Você pode segui-la até o fim, fazê-la dar meia-volta ou mostrar que ela mudou de assunto. O anúncio precisa soar como anúncio: curto, simpático e um pouco apressado.',
        example: [
          'Uma série de placas de barbearia',
          '1930: “Cabelo e barba.” 1980: “Corte unissex.” 2020: “Experiência masculina premium.”',
          'Direção: vende-se cada vez menos o corte e cada vez mais a importância do cliente.',
          '2045: “Sente-se. Nós o ouvimos. (Corte opcional.)”',
        ],
        closing:
          'A aposta só vale se vier com um motivo. Diga o que teria de acontecer no país, entre hoje e 2045, para que alguém publicasse o seu anúncio sem corar.',
      },
    ),
    guided(
      'Com os números do gráfico, descubra: quantos meses uma pessoa preta precisaria trabalhar para ganhar o que uma branca ganhava em doze?',
      {
        title: 'Como transformar dinheiro em tempo?',
        hint: 'Diferença de salário parece um assunto de carteira. Em meses, ela vira um assunto de vida. Calcule primeiro o ano inteiro de quem ganha mais. Depois veja quantos salários menores cabem nesse total. Arredonde: ninguém trabalha 0,08 de um mês, embora às vezes pareça.',
        example: [
          'Dois guardas de museu, R$ 2.000 e R$ 1.600',
          'Em doze meses, o primeiro recebe 12 × 2.000 = R$ 24.000.',
          '24.000 ÷ 1.600 = 15.',
          'Quando o primeiro festeja o Ano-Novo, o segundo ainda tem três meses pela frente para alcançá-lo.',
        ],
        closing:
          'Escreva o seu resultado como a última linha do exemplo: com uma data, uma festa, uma coisa que se possa ver. Lembre-se de que são médias, e não o salário de cada um.',
      },
    ),
    guided(
      'Wanderleia, engenheira e negra, chega para o primeiro dia na obra. O porteiro lhe entrega uma vassoura. O que cada pessoa que viu a cena poderia fazer?',
      {
        title: 'O que fazer diante de um engano que ofende?',
        hint: 'Escolha três testemunhas com poderes diferentes e dê uma ação a cada uma. Há o que se faz na hora, o que se faz depois, em particular, e o que se muda para não acontecer de novo. Pense também no que Wanderleia gostaria, e no que ela já deve estar cansada de explicar.',
        example: [
          'Na escola, confundem o pai de um aluno com o entregador de água',
          'Um colega, na hora: “Este é o pai do Gildásio. A reunião é por aqui.”',
          'A secretária, depois: procura o pai e pede desculpas, sem plateia.',
          'A direção: passa a receber todas as famílias na porta, com a mesma frase.',
        ],
        closing:
          'Repare que ninguém fez discurso. Na obra, uma das suas testemunhas pode ser o próprio porteiro, cinco minutos depois.',
      },
    ),
    guided(
      'Desenhe o caminho de uma vaga, do anúncio até a promoção. Onde ficam as peneiras? Escolha uma e proponha um conserto barato.',
      {
        title: 'Como achar as peneiras de um caminho?',
        hint: 'Desenhe uma linha com quatro ou cinco paradas. Em cada parada, escreva quem decide e o que essa pessoa consegue ver do candidato. Quanto menos regra e mais “gostei dele”, mais fina costuma ser a peneira. O conserto não precisa ser grande: às vezes é um papel, um horário, uma pergunta a mais.',
        example: [
          'O caminho para o papel principal de uma peça da escola',
          'Aviso no mural → leitura em voz alta → escolha da professora → ensaios à noite.',
          'Peneira: os ensaios. Quem mora no ramal perde a condução.',
          'Conserto: dois ensaios passam para o recreio. A peça ganhou três atores e um cachorro.',
        ],
        closing:
          'O conserto não baixou a exigência: a professora continuou escolhendo quem lia melhor. Confira se o seu também deixa a exigência no lugar.',
      },
    ),
  ],

  curiosities: [
    'Enedina Alves Marques, a primeira engenheira negra do Brasil, formou-se em 1945, no Paraná. Ia às obras de macacão e subia onde fosse preciso medir. 👷🏾‍♀️',
    'Em 1944, o Teatro Experimental do Negro, no Rio, dava aulas de leitura antes dos ensaios. No elenco havia empregadas domésticas e operários.',
    'A Frente Negra Brasileira, fundada em São Paulo em 1931, tinha escola, dentista e time de futebol. Em 1937, o Estado Novo fechou todos os partidos, e ela caiu junto.',
    'Katherine Dunham, a bailarina recusada no hotel, também era antropóloga. Estudou as danças do Haiti dançando-as. 💃🏾',
    'Carlos Alberto Caó, que deu nome à lei de 1989, era jornalista. Na época, “racismo” já estava na Constituição havia poucos meses.',
  ],

  quiz: {
    id: 'qt3',
    key: 'CAEBDCAEBD',
    questions: [
      {
        text: [
          'Temos orgulho da nossa história. Em 1978, o fundador contratou quarenta bons rapazes do bairro. Quando um se aposenta, a vaga vai para um filho ou sobrinho: é gente que já conhece a casa, e nunca tivemos uma briga. No corredor há duas fotos da equipe, uma de 1978 e uma de 2023. As visitas perguntam qual é a mais nova. A gente aponta a que tem mais óculos.',
          source('Trecho do site de uma empresa inventada. Nas duas fotos, todos são brancos.'),
        ],
        q: 'O modo de contratar dessa empresa é um exemplo de',
        right: [
          'discriminação indireta',
          'A regra não fala em cor. Como só a família entra, a foto de 1978 se repete para sempre.',
        ],
        wrong: [
          [
            'discriminação direta',
            'Não se conta que alguém tenha sido mandado embora da porta. A porta é que nunca se abriu para fora.',
          ],
          [
            'viés inconsciente',
            'Aqui ninguém compara dois currículos e se engana. Há um currículo só, e ele tem o sobrenome certo.',
          ],
          [
            'segregação ocupacional',
            'Seria o caso se pessoas negras trabalhassem ali, sempre na mesma função. Elas não estão em nenhuma.',
          ],
          [
            'política de branqueamento',
            'O resultado é branco, e a palavra tenta. Ela dá nome a um projeto de governo para a população do país.',
          ],
        ],
      },
      {
        text: [
          '“É inteiramente livre a entrada, nos portos da República, dos indivíduos válidos e aptos para o trabalho […], excetuados os indígenas da Ásia ou da África, que somente mediante autorização do Congresso Nacional poderão ser admitidos.”',
          source(
            'Decreto 528, de 1890, com a grafia atualizada. “Indígenas” quer dizer ali “nascidos em”.',
          ),
        ],
        q: 'O trecho revela que o governo usava a imigração também para',
        right: [
          'embranquecer a população',
          'Se só faltassem braços, qualquer pessoa apta serviria. A exceção conta o que mais se procurava.',
        ],
        wrong: [
          [
            'baratear a mão de obra',
            'Atrair muitos trabalhadores pode baixar salários. Mas isso não explica por que dois continentes ficam de fora.',
          ],
          [
            'povoar regiões de fronteira',
            'O decreto fala dos portos, por onde se entra. Para onde se vai depois, o trecho não diz.',
          ],
          [
            'aumentar as exportações',
            'Nos portos entram pessoas, neste artigo. O café saía por outra porta do mesmo cais.',
          ],
          [
            'formar um exército maior',
            '“Válidos e aptos” lembra um quartel. O texto completa: para o trabalho.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Setor do Hotel Bom Pouso', 'Funcionários', 'Negros'],
            ['Limpeza', '60', '36'],
            ['Cozinha', '40', '30'],
            ['Recepção', '20', '4'],
            ['Escritório', '20', '5'],
            ['Direção', '5', '0'],
          ),
          source('Hotel inventado para este livro.'),
        ],
        q: 'A proporção de funcionários negros é maior',
        right: [
          'na cozinha',
          'São 30 em 40, três de cada quatro. Na limpeza há mais pessoas negras, mas também há muito mais gente.',
        ],
        wrong: [
          ['na limpeza', 'É onde o número é maior: 36. Em proporção, são seis em cada dez.'],
          [
            'na recepção',
            'Quatro em vinte. É o setor que o hóspede vê primeiro, e isso merece uma pergunta.',
          ],
          ['no escritório', 'Cinco em vinte, um quarto. Fica à frente da recepção, e só.'],
          ['na direção', 'Zero em cinco. Aqui nem é preciso dividir.'],
        ],
      },
      {
        q: 'Mulheres negras são maioria nas cozinhas de hospitais, escolas e restaurantes que nunca se falaram. A esse padrão se dá o nome de',
        right: [
          'segregação ocupacional',
          'O mesmo grupo na mesma função, em empresas que não combinaram nada. É o desenho que as peneiras deixam.',
        ],
        wrong: [
          [
            'discriminação direta',
            'Ela pode estar na origem de alguns casos. O nome pedido é o do padrão inteiro.',
          ],
          [
            'discriminação indireta',
            'É uma das peneiras: a regra igual com efeito desigual. O padrão é o que passa por ela.',
          ],
          [
            'viés inconsciente',
            'Acontece na cabeça de quem escolhe, em segundos. A pergunta descreve o resultado, em muitos lugares.',
          ],
          [
            'racismo individual',
            'Seria o ato de uma pessoa. Nenhuma, sozinha, enche tantas cozinhas.',
          ],
        ],
      },
      {
        text: [
          'Mandei o currículo numa quinta e me ligaram em duas horas, com voz de festa. Na sexta, às nove, o segurança me indicou a entrada de serviço; depois pediu desculpas, era novo. A moça quis saber em que bairro eu morava e se o ônibus era bom. Às nove e vinte, que pena, a vaga acabava de ser preenchida. Na segunda, o jornal trouxe o anúncio, com o mesmo telefone. Pedi à minha prima que ligasse. Atendeu a voz de festa.',
          source('Relato escrito para este livro. Quem fala é um homem negro.'),
        ],
        q: 'O fato que mais reforça a suspeita de discriminação é',
        right: [
          'o anúncio publicado outra vez',
          'A vaga “preenchida” estava aberta na segunda. Os outros fatos podem ter explicação; esse desmente o que lhe disseram.',
        ],
        wrong: [
          [
            'o engano cometido na portaria',
            'Dói, e combina com a história. Mas o segurança se desculpou, e não é ele quem contrata.',
          ],
          [
            'a pergunta feita sobre o bairro',
            'Pode ser peneira, e pode ser preocupação com atrasos. Sozinha, prova pouco.',
          ],
          [
            'a pressa da primeira ligação',
            'Mostra que o currículo agradou. Ela só ganha sentido por causa do que veio depois.',
          ],
          ['a duração da entrevista', 'Vinte minutos é pouco, e muita entrevista justa dura isso.'],
        ],
      },
      {
        text: [
          '**Repórter:** De noventa gerentes, dois são negros.',
          '**Diretor:** Um número que me entristece.',
          '**Repórter:** Poucos se candidatam?',
          '**Diretor:** Muitos! Gente ótima. Veja, fui criado por dona Palmira, que era negra, e a quem chamo de mãe até hoje. No refeitório temos o cartaz da lei. Meu coração não tem cor.',
          '**Repórter:** E quem escolhe os gerentes?',
          '**Diretor:** (*com a mão no peito*) Ele.',
          source('Entrevista inventada para este livro.'),
        ],
        q: 'Diante da crítica, o diretor',
        right: [
          'alega os seus bons sentimentos',
          'Tristeza, dona Palmira, o coração: ele responde com o que sente. Perguntaram como se escolhe.',
        ],
        wrong: [
          ['põe em dúvida os números', 'Ele os aceita, e até se entristece com eles.'],
          [
            'culpa os próprios candidatos',
            'O repórter lhe oferece essa saída, e ele a recusa: são muitos, e ótimos.',
          ],
          [
            'recorre ao que a lei permite',
            'O cartaz da lei está no refeitório. É mais um enfeite da resposta que um argumento.',
          ],
          [
            'promete mudar a seleção',
            'Seria uma boa notícia. No fim da conversa, quem escolhe ainda é o coração.',
          ],
        ],
      },
      {
        text: [
          '**Genivaldo:** Isso se resolve sozinho. Espera essa turma nova se formar 🎓',
          '**Otacília:** Entre quem já se formou, os brancos ganham por hora uns 50% a mais que os pretos. IBGE, 2021.',
          '**Genivaldo:** 50???',
          '**Otacília:** Com o mesmo canudo na parede.',
          '**Genivaldo:** o meu nem moldura tem 😶',
          source('Conversa inventada. O dado é real.'),
        ],
        q: 'O dado trazido por Otacília enfraquece a ideia de que',
        right: [
          'o diploma basta para igualar os salários',
          'Genivaldo apostava na formatura. O dado compara justamente quem já passou por ela.',
        ],
        wrong: [
          [
            'a faculdade melhora o salário de quem estuda',
            'Ela costuma melhorar, para todos os grupos. O dado mostra que a distância vai junto.',
          ],
          [
            'os jovens negros chegam hoje à universidade',
            'Chegam, e em número muito maior que antes. Por isso mesmo há uma “turma nova” a esperar.',
          ],
          [
            'as empresas preferem quem tem mais estudo',
            'Pode ser verdade. A comparação é entre pessoas com o mesmo estudo.',
          ],
          [
            'as pesquisas medem bem o racismo no país',
            'Otacília confia na pesquisa, e Genivaldo também: o que ele perde é a calma.',
          ],
        ],
      },
      {
        text: [
          'A banda municipal mudou o concurso. Cada candidato recebe um número na porta, e a lista dos inscritos fica trancada até o resultado. O maestro continua vendo todo mundo: os moços e os grisalhos, o sapato emprestado, a farda do quartel. Pergunta onde estudaram e de que rua vieram. Antes, quando anunciavam um Albuquerque, ele ajeitava a cadeira. Agora entra o 14, e a cadeira fica como está.',
          source('Notícia inventada para este livro.'),
        ],
        q: 'A mudança impede que a escolha dependa',
        right: [
          'do sobrenome do músico',
          'O número tomou o lugar do nome. Um Albuquerque pode até ganhar, mas vai ter de tocar.',
        ],
        wrong: [
          ['do bairro do músico', 'O maestro ainda pergunta a rua. Essa peneira continua na sala.'],
          [
            'da aparência do músico',
            'Seria preciso uma cortina. Ele vê o sapato, a farda e o resto.',
          ],
          ['da escola do músico', 'Onde estudaram, eles mesmos contam.'],
          ['da idade do músico', 'Moços e grisalhos entram à vista de todos.'],
        ],
      },
      {
        text: [
          'Defendi onze casos com a lei de 1951. A multa era pequena, cabia na gorjeta. Mas nem chegávamos à multa. O hotel estava lotado naquela noite. O barbeiro já ia fechando. O colégio tinha perdido a ficha, e a diretora chorou ao telefone. Cada réu trazia um motivo no bolso, limpinho, passado a ferro. Um juiz, que até me dava razão, me perguntou como se abre a cabeça de um barbeiro. Eu não sabia. Perdi os onze.',
          source('Memórias de um advogado inventado.'),
        ],
        q: 'Para o advogado, a lei de 1951 fracassou sobretudo por causa',
        right: [
          'da dificuldade de provar o motivo',
          'Sempre havia uma desculpa pronta, e a lei exigia enxergar a intenção. Ninguém abre a cabeça de um barbeiro.',
        ],
        wrong: [
          [
            'do valor baixo previsto para a multa',
            'Ele reclama da multa e, na frase seguinte, a põe de lado: os casos nem chegavam a ela.',
          ],
          [
            'da má vontade de quem julgava',
            'O juiz da história lhe dava razão. Faltava-lhe a prova.',
          ],
          [
            'do medo que as vítimas sentiam',
            'Muitas devem ter tido medo. Essas onze, porém, foram ao tribunal.',
          ],
          [
            'do pequeno número de denúncias',
            'Onze é pouco para um país. O que ele explica é por que esses onze se perderam.',
          ],
        ],
      },
      {
        text: [
          'Saiu o folheto da empresa, com o título “Somos diversos!”. Estou na capa, de capacete. Estou na página três, de jaleco, olhando um tubo. Estou na página sete, de óculos que não são meus, rindo de uma planilha. As fotos ficaram lindas, e mandei à minha mãe. Ela telefonou encantada: não sabia que éramos tantas. Fui contar. Somos eu.',
          source('Crônica escrita para este livro. Quem fala é uma mulher negra.'),
        ],
        q: 'O que incomoda a narradora é',
        right: [
          'o retrato falso da equipe',
          'Três páginas, três roupas, uma pessoa. O folheto mostra colegas que não existem.',
        ],
        wrong: [
          ['o uso do rosto sem licença', 'Ela posou, gostou do resultado e mandou à mãe.'],
          [
            'o trabalho além do contrato',
            'Posar três vezes cansa, e disso ela não diz uma palavra.',
          ],
          [
            'o elogio exagerado da mãe',
            'A mãe se encanta de boa-fé. Sem querer, foi ela quem fez a conta.',
          ],
          ['o descuido com as fotografias', 'Ficaram lindas. O problema é o que elas contam.'],
        ],
      },
    ],
  },
});
