/*
 * Builds one Portuguese-language lesson on globalisation and world trade as a single nested object
 * and exports what `topic` returns for it. The helper calls sit inside that object, so they run
 * when the module loads, and their results are already in place when `topic` receives it. The
 * reading introduces the terms and figures that the activities, open questions and quiz then
 * reuse, so a change to a term or price there has to be followed through the later sections. Prose
 * strings and helper results share the same arrays, where position sets the order of the content.
 */
import { barChart, callout, heading, match, source, table, topic } from '#book/write.ts';
import { guided, vote } from './pieces.ts';

/**
 * Several figures depend on each other. The mango shares add up to the R$ 10 in the table header;
 * doubling the R$ 0,50 share gives R$ 10,50, a 5% rise, which a guided question asks for. In the
 * cocoa quiz, tractor price divided by tonne price gives 19, 25, 20, 16 and 15, so year 5 is right
 * and the explanations quote those results. Each bar's `value` is repeated in its `text` and stays
 * below `full`. The quiz `key` has ten letters for ten questions, each with one right and four
 * wrong options, so adding or removing a question changes both.
 */
export default topic({
  id: 't10',
  title: 'Globalização e comércio mundial',
  skills: ['CHSOA2C1', 'CHSOA2C4'],

  reading: [
    '*Produce of Brazil.* Dulcineia não fala inglês, e calcula que já colou essa frase em dois milhões de mangas. Ela trabalha num galpão de Petrolina, em Pernambuco, diante de uma esteira que não espera: uma fruta, um selinho. Em outubro, um menino de Roterdã, na Holanda, tirou um deles da casca e grudou na testa do irmão.',
    'Entre o dedo de Dulcineia e aquela testa há um caminhão gelado, um porto, duas semanas de navio, uma alfândega e um supermercado. Cada um faz uma parte do serviço e fica com uma parte do preço. Essa corrente é a **cadeia de valor**.',
    table(
      ['De uma manga de R$ 10', 'Fica com'],
      ['Quem colheu, lavou e pôs o selinho', 'R$ 0,50'],
      ['Fazenda', 'R$ 1,50'],
      ['Caminhão, navio e seguro', 'R$ 2,50'],
      ['Importador', 'R$ 2,00'],
      ['Supermercado', 'R$ 3,50'],
    ),
    source('Valores inventados para este livro.'),
    'O supermercado dirá que também paga aluguel, empregados e as mangas que apodrecem. É verdade. Dulcineia dirá que, sem ela, a fruta chega sem nome. Também é.',

    heading('Soja é soja'),
    'Ligar lugares distantes por mercadorias, dinheiro, pessoas e notícias, a ponto de a chuva de um mexer no bolso do outro, é a **globalização**. O Brasil entra nela sobretudo com produtos iguais em toda parte. Quem compra um navio de soja não pergunta o nome da fazenda, e o preço é decidido em bolsas como a de Chicago. Um produto assim se chama **commodity**.',
    barChart('t10', {
      title: 'O que o Brasil mais vendeu ao mundo em 2023',
      unit: '%',
      full: 20,
      bars: [
        {
          label: 'Soja em grão',
          value: 16,
          text: '📊 **16% das exportações.** A maior parte foi para a China, onde vira óleo e ração. Atrás do grão há muita pesquisa brasileira: a planta vinha de clima mais frio e foi adaptada ao Cerrado.',
        },
        {
          label: 'Petróleo bruto',
          value: 13,
          text: '📊 **13%.** Sai cru e, em parte, volta como diesel, porque as refinarias do país não dão conta de tudo. Tirá-lo do fundo do mar, porém, exige uma técnica que poucos dominam.',
        },
        {
          label: 'Minério de ferro',
          value: 9,
          text: '📊 **9%.** São centenas de milhões de toneladas por ano. Uma tonelada costuma valer menos do que um pneu novo de caminhão, que também tem aço por dentro.',
        },
        {
          label: 'Açúcar',
          value: 5,
          text: '📊 **5%.** É o veterano da lista: já saía daqui em caixas de madeira no século XVI, feito por pessoas escravizadas. O comprador mudou muitas vezes de bandeira.',
        },
      ],
      source:
        'Governo federal, Comex Stat, 2023. Parte do valor total exportado, em números redondos.',
    }),
    'Cacau torrado vale mais que cacau. Bombom vale mais que cacau torrado, e numa caixa com fita vale o dobro. O que cada etapa acrescenta ao preço é o **valor agregado**. Costuma ficar com ele quem tem as máquinas, a marca e a receita.',

    heading('Quantas mangas custa um celular?'),
    'Um país vende para poder comprar. Se a manga baixa e o celular sobe, é preciso colher mais para levar o mesmo aparelho: pioraram os **termos de troca**, a relação entre o preço do que se exporta e o do que se importa. Em 1949, o economista argentino Raúl Prebisch avisou que isso tende a acontecer com quem vive de matéria-prima. Há épocas em que ocorre o contrário. No começo deste século, a China comprou tanto que a soja e o minério dispararam.',

    heading('Quem apita o jogo?'),
    'Desde 1995, a **Organização Mundial do Comércio (OMC)** combina regras e julga queixas. Em 2002, o Brasil reclamou ali do **subsídio** que os Estados Unidos pagavam aos seus plantadores de algodão: com ajuda do governo, eles podiam vender barato demais. O Brasil ganhou. Hoje seria mais difícil. No fim de 2025, fazia seis anos que a OMC não tinha juízes suficientes para decidir os recursos, porque os países não chegavam a um acordo sobre os nomes.',
    'Outra saída é não jogar sozinho. O **BRICS** nasceu com Brasil, Rússia, Índia e China, que fizeram a primeira reunião de cúpula em 2009. A África do Sul deu o S, e desde 2024 entraram outros, como Egito, Etiópia e Indonésia. Querem pesar mais nas decisões do mundo. Sobre o resto, discutem bastante.',
    callout(
      'Leia o selinho',
      'Vire o chinelo, o estojo ou a tampa da panela e procure onde foi feito. Se encontrar duas coisas vizinhas que vieram de continentes diferentes, apresente uma à outra.',
    ),
  ],

  activities: [
    match('t10', {
      title: 'O que vai e o que volta',
      instruction: 'Junte a matéria-prima ao produto que pode voltar dela, com preço de visita.',
      pairs: [
        ['Minério de ferro', 'Trilho de trem'],
        ['Petróleo bruto', 'Diesel'],
        ['Grão de café', 'Cápsula para máquina de escritório'],
        ['Couro salgado', 'Bolsa de vitrine'],
        ['Areia de quartzo', 'Painel solar'],
        ['Amêndoa de cacau', 'Bombom em caixa com fita'],
      ],
    }),
    vote('t10v', 'Somando tudo, o que a globalização fez com o trabalho?', [
      [
        'Ajudou: abriu mercados e baixou preços.',
        '🌍 **Saldo positivo.** Sem compradores distantes, Petrolina colheria bem menos fruta, e muita gente não teria celular. Fica a pergunta sobre quem perdeu o emprego quando o produto de fora chegou mais barato.',
      ],
      [
        'Atrapalhou: pôs os pobres do mundo para competir.',
        '📉 **Saldo negativo.** Uma fábrica pode ameaçar mudar de país, e quem trabalha nela não pode. Fica a pergunta sobre as centenas de milhões de asiáticos que saíram da miséria nesse mesmo período.',
      ],
      [
        'As duas coisas, conforme o lugar e o ofício.',
        '🎭 **Saldo contraditório.** O mesmo navio que leva manga traz sapato, e Petrolina e Franca o olham de modos diferentes. Fica a pergunta sobre quem deveria compensar quem ficou do lado ruim.',
      ],
      [
        'É cedo: a história ainda está no meio.',
        '🧭 **Conta em aberto.** As regras mudam, fábricas voltam para casa, guerras fecham rotas. Julgar agora seria apressado. Fica a pergunta sobre quem não pode esperar, porque o aluguel vence no dia 5.',
      ],
    ]),
  ],

  questions: [
    guided(
      'Escolha três objetos da sala e descubra onde cada um foi feito. Desenhe um mapa simples com as três viagens. O que elas têm em comum?',
      {
        title: 'Como reconstruir a viagem de um objeto?',
        hint: 'Etiqueta, fundo e embalagem são os lugares em que as coisas confessam. “Fabricado”, “embalado” e “importado por” não querem dizer o mesmo: um produto pode ser feito num país e embalado em outro. Se não achar nada, anote “sem passaporte” e diga o que imagina, e por quê.',
        example: [
          'Três coisas numa cozinha de Bujari',
          'Garrafa térmica: feita na China, importada por uma firma de Santa Catarina.',
          'Arroz: colhido no Rio Grande do Sul, embalado em Rondônia.',
          'Colher de pau: sem passaporte. O tio diz que foi ele.',
        ],
        closing:
          'As duas primeiras viajaram mais do que a dona da cozinha. No seu mapa, procure um lugar por onde tudo passa, mesmo sem parar: às vezes é um porto, às vezes é uma única estrada.',
      },
    ),
    guided(
      'Dulcineia e os colegas passam a receber o dobro por manga, e ninguém mais abre mão da sua parte. Quanto a fruta custará em Roterdã? De quantos por cento é o aumento?',
      {
        title: 'Quanto pesa o salário no preço final?',
        hint: 'Volte à tabela do texto e mude uma linha só. Some tudo de novo. Depois compare o que aumentou com o preço antigo: divida um pelo outro e multiplique por cem. Antes de calcular, escreva um palpite. Quase todos erram esse palpite, e para o mesmo lado.',
        example: [
          'Uma camiseta de R$ 60',
          'A costureira recebe R$ 1,50 por peça. Se receber o dobro, a camiseta vai a R$ 61,50.',
          'Aumento: 1,50 ÷ 60 × 100 = 2,5%.',
          'Palpite de quem fez a conta: “Uns trinta por cento?” Ficou vermelho, e refez tudo.',
        ],
        closing:
          'O resultado levanta outra questão, que não se resolve com calculadora. Se o aumento é tão pequeno, o que impede que ele aconteça? Dê duas razões, uma de quem compra e uma de quem vende.',
      },
    ),
    guided(
      'Monte uma tabela com um produto do seu município em três versões: como sai da terra, transformado e com marca. O que se acrescentou em cada passo, e quem saberia fazer isso aí?',
      {
        title: 'Como seguir um produto que vai ficando caro?',
        hint: 'Três linhas para as versões e três colunas: preço aproximado, o que foi acrescentado, quem sabe fazer. Os preços podem ser de memória. Cuidado com a última linha, porque marca não é só um nome bonito: é a confiança de que o próximo pacote será igual a este.',
        example: [
          'Leite',
          'No balde: R$ 3 o litro. Acrescentou-se madrugada.',
          'Em queijo: R$ 40 o quilo, que leva dez litros. Acrescentaram-se sal, prensa e oito dias de paciência.',
          'Com rótulo e registro: R$ 70. Acrescentou-se alguém que responde por ele.',
        ],
        closing:
          'Na coluna “quem sabe fazer”, talvez apareça uma pessoa que você conhece, e talvez um buraco. O buraco também é resultado: diga que curso, máquina ou estrada o taparia.',
      },
    ),
    guided(
      'Dulcineia esconde um bilhete entre as mangas. Escreva-o para quem vai abrir o caixote em Roterdã. Vocês não têm língua em comum, mas têm o mesmo tipo de serviço.',
      {
        title: 'Como escrever para um colega desconhecido?',
        hint: 'Comece por uma coisa que os dois veem todos os dias: a caixa, a hora, a luz do galpão. Detalhe miúdo viaja melhor que frase grandiosa. Faça uma pergunta de verdade, dessas que dão vontade de responder. E pense em como o bilhete vai ser lido: cabe um desenho?',
        example: [
          'Bilhete dentro de uma rede, de uma tecelã de São Bento',
          '“Apertei mais o punho da esquerda, porque quase todo mundo se vira para esse lado. Aqui são seis da tarde, e o galo do vizinho acha que não.',
          'Na sua casa tem gancho, ou você vai ter de furar a parede? (Desenho de um galo.)”',
        ],
        closing:
          'O bilhete não fala de globalização e está cheio dela. Depois de terminar o seu, escreva a resposta que chegaria três semanas mais tarde.',
      },
    ),
    guided(
      'Pergunte a alguém com mais de cinquenta anos que produto “de fora” mudou a vida da casa ou do serviço. O que ele trouxe, e o que tirou do lugar?',
      {
        title: 'Como fazer um objeto contar uma época?',
        hint: 'Peça a chegada do objeto, e não a opinião sobre ele: quem trouxe, onde ficou, quem teve medo de ligar. Diga que é um trabalho da escola e não anote o nome da pessoa. A segunda parte da pergunta rende mais. Quase tudo o que chega empurra alguma coisa para o canto.',
        example: [
          'O ventilador, num ramal, em 1994',
          'Trouxe: sono em outubro, e visitas que antes não vinham.',
          'Tirou do lugar: a cadeira na calçada. “A gente passou a dormir melhor e a saber menos dos outros.”',
          'Origem: estava escrito Taiwan. Acharam que era o nome do ventilador.',
        ],
        closing:
          'Na sua conversa, sublinhe a frase que nenhum livro de História traria. Ela pode abrir o seu texto, com as aspas e sem explicação nenhuma.',
      },
    ),
    guided(
      'Um país quer criar a sua primeira fábrica de bicicletas, e as importadas custam metade. Ele deve cobrar um imposto alto sobre elas? Tome partido, e dê à sua regra uma data para acabar.',
      {
        title: 'Como defender uma medida que tem custo?',
        hint: 'Toda proteção tem quem a pague. Descubra quem é antes de escrever, e fale com essa pessoa no seu texto. Se for contra a medida, faça o mesmo com quem ficaria sem o emprego. A data é a parte difícil: o que precisa ter acontecido até lá para o imposto poder cair?',
        example: [
          'Outro caso: proibir que se exporte castanha com casca',
          'A favor: o serviço de quebrar ficaria aqui, com salário.',
          'Quem paga: o coletor, se só sobrar um comprador.',
          'Data: três anos. Se até lá não houver duas usinas, a proibição acaba.',
        ],
        closing:
          'A condição das duas usinas responde ao coletor sem abandonar a ideia. Procure uma condição assim para a fábrica de bicicletas, ou então para os ciclistas da capital.',
      },
    ),
    guided(
      'Duas cidades inventadas ganham o mesmo por ano. Uma vende só soja; a outra vende dez coisas diferentes. O preço da soja cai pela metade. Compare o mês seguinte nas duas.',
      {
        title: 'Como comparar duas cidades na mesma crise?',
        hint: 'Não compare tudo: escolha três portas e vá às duas cidades bater nelas. Pode ser a da escola, a do mecânico e a da loja de vestidos. Quem fala primeiro da soja? Quem nem ouviu dizer? Não trate mal a cidade de um produto só, que também teve os seus anos bons, e muito bons.',
        example: [
          'Duas vilas quando o peixe some por um mês',
          'Vila que só pesca: o dono do bar compra gelo por hábito e fica olhando.',
          'Vila que pesca, planta e faz farinha: come-se mais beiju. Uma prima aproveita para pintar o barco.',
          'Ano bom: a primeira tinha três motos por casa.',
        ],
        closing:
          'Termine com um conselho para a cidade da soja. Ele tem de caber no orçamento de quem acabou de perder metade da renda.',
      },
    ),
  ],

  curiosities: [
    'Em 1667, a Holanda abriu mão de Manhattan e ficou com uma ilhota cheia de noz-moscada. Na época, muita gente achou que ela tinha feito o melhor negócio. 🌰',
    'A Tommy Atkins, uma das mangas mais exportadas do mundo, foi recusada várias vezes num concurso da Flórida. O gosto não convencia; a casca aguentava viagem. 🥭',
    'Em março de 2021, um navio de quatrocentos metros entalou no canal de Suez por seis dias. Centenas de outros ficaram atrás, sem acostamento. 🚢',
    'O contêiner se espalhou a partir de 1956. A ideia foi de um dono de caminhões, que se cansou de ver a carga ser tirada saco por saco no cais.',
    'Desde 1986, uma revista inglesa compara as moedas do mundo pelo preço de um mesmo sanduíche. É a única tabela de economia que me abre o apetite. 🍔',
  ],

  quiz: {
    id: 'qt10',
    key: 'EBCADCEDAB',
    questions: [
      {
        text: [
          'Em fevereiro há castanha em todo barranco, e a lata vale R$ 30. Nesse mês, Salvina recebe o motorista com café, bombons de castanha e muita conversa sobre um comprador boliviano. Ele come cinco bombons e vai embora com o caminhão vazio. Ela volta ao galpão, que mandou fazer alto, de tábua, com frestas para o vento, e vira as castanhas com uma pá. Em agosto, a estrada está seca, e os outros barrancos, limpos. O mesmo motorista buzina três vezes. A lata sai por 55.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'Para receber mais por lata de castanha, Salvina passou a',
        right: [
          'guardar a safra até o preço subir',
          'Em fevereiro todos vendem ao mesmo tempo, e o preço cai. Em agosto, só havia castanha no galpão dela: a pá e as frestas compraram seis meses de espera.',
        ],
        wrong: [
          [
            'negociar junto com os vizinhos',
            'Quem vende unido costuma conseguir preço melhor, e seria uma boa ideia. Nesta história, porém, ela ouve a buzina sozinha.',
          ],
          [
            'transformar a castanha antes da venda',
            'Os bombons têm valor agregado, e cinco foram provados. O que o motorista pagou em agosto foi a lata.',
          ],
          [
            'vender sem passar por atravessadores',
            'O boliviano apareceu na conversa, e só nela. Quem levou as latas foi o motorista de sempre.',
          ],
          [
            'levar a carga em veículo próprio',
            'A estrada secou e facilitou a viagem. A carga, no entanto, continuou andando nas rodas dele.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Ano', 'Tonelada de cacau', 'Trator'],
            ['1', 'US$ 2.000', 'US$ 38.000'],
            ['2', 'US$ 2.400', 'US$ 60.000'],
            ['3', 'US$ 3.600', 'US$ 72.000'],
            ['4', 'US$ 2.500', 'US$ 40.000'],
            ['5', 'US$ 3.000', 'US$ 45.000'],
          ),
          source('Preços inventados para este livro.'),
        ],
        q: 'Um país vende cacau e compra tratores. Em que ano os termos de troca foram melhores para ele?',
        right: [
          'No ano 5',
          'Bastavam 15 toneladas para um trator. Nem o cacau mais caro nem o trator mais barato são desse ano: conta a relação entre os dois.',
        ],
        wrong: [
          [
            'No ano 1',
            'Foi o ano do trator mais barato, e o cacau também valia pouco. Eram precisas 19 toneladas.',
          ],
          [
            'No ano 2',
            'Foi o pior de todos: 25 toneladas por um trator. O cacau subiu, e o trator subiu muito mais.',
          ],
          [
            'No ano 3',
            'O cacau bateu recorde, e isso engana. O trator subiu junto, e a troca ficou em 20 toneladas.',
          ],
          [
            'No ano 4',
            'Chegou perto: 16 toneladas por um trator. No ano seguinte, bastou uma a menos.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Produto', 'O que diz o contrato'],
            [
              'Soja',
              'Grãos do sítio Boa Hora, para o tofu de uma única loja. Preço combinado num jantar.',
            ],
            ['Algodão', 'Fio tingido de azul, na cor exata da amostra.'],
            [
              'Café',
              'Cem sacas do tipo 6, de qualquer fazenda. Preço da bolsa no dia do embarque.',
            ],
            ['Cacau', 'Amêndoas de três árvores antigas. O nome da família vai no chocolate.'],
            ['Madeira', 'Tábuas para violinos, escolhidas uma a uma, pelo som.'],
          ),
          source('Contratos inventados para este livro.'),
        ],
        q: 'Qual desses produtos foi vendido como commodity?',
        right: [
          'O café',
          'Serve a saca de qualquer fazenda, desde que seja do tipo combinado, e o preço vem da bolsa. Ninguém precisa saber quem plantou.',
        ],
        wrong: [
          [
            'A soja',
            'Ela costuma ser commodity, e por isso engana. Esta tem sítio, freguês e jantar: não pode ser trocada por outra.',
          ],
          [
            'O algodão',
            'Em pluma, teria preço mundial. Aqui já virou fio azul e depende de uma amostra.',
          ],
          [
            'O cacau',
            'É matéria-prima, como tantas commodities. Mas o comprador paga justamente por aquelas três árvores.',
          ],
          [
            'A madeira',
            'Escolhe-se pelo ouvido, tábua por tábua. Não há bolsa que dê preço a um som.',
          ],
        ],
      },
      {
        text: [
          'Senhor ministro, já tivemos a nossa briga por causa do carimbo sanitário, e os senhores devolveram os barcos com um pedido de desculpas e um queijo. Agora é o algodão. Plantar um fardo custa 6 moedas no seu país e 4 no nosso. Mesmo assim, os seus fazendeiros o vendem a 3, e no domingo passeiam de caminhonete nova. Meu adido passou o inverno tentando entender. Achou a resposta na página 212 do orçamento que o senhor assinou.',
          source('Carta de um embaixador inventado, escrita para este livro.'),
        ],
        q: 'Se levar essa queixa à OMC, o embaixador deverá reclamar de',
        right: [
          'um subsídio pago aos produtores',
          'Quem gasta 6, vende a 3 e troca de carro recebe de outro lado. A página 212 mostra de onde: do governo.',
        ],
        wrong: [
          [
            'uma tarifa cobrada na fronteira',
            'Tarifa encarece o que entra. Aqui o algodão do outro país é que sai barato demais.',
          ],
          [
            'uma exigência sanitária exagerada',
            'O carimbo deu briga, e ela terminou em queijo. O algodão é outro assunto.',
          ],
          [
            'um limite à quantidade importada',
            'Os barcos devolvidos podem lembrar uma cota. A carta compara preços e custos, e não quantidades.',
          ],
          [
            'uma cópia de produto registrado',
            'Algodão é algodão dos dois lados. Ninguém está acusado de imitar o fardo alheio.',
          ],
        ],
      },
      {
        text: [
          'A rua do comércio de Serra do Melão conserva as placas. Na Selaria Firmino vendem-se capas de celular. O Latoeiro é uma lanchonete, com salsicha e chucrute, receita de um comprador de Hamburgo que perdeu o voo. Na porta da Rendeira, um rapaz entrega caixas que chegam da Ásia e custam pouco. Ele aprendeu renda com a avó e faz uma por ano, no aniversário dela. Outro dia, um turista quis um balde de lata, como o da placa. Mandaram que fotografasse a placa.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'O efeito da globalização que organiza essa crônica é',
        right: [
          'a perda de ofícios que eram do lugar',
          'Sela, balde e renda viraram placa. De porta em porta, a crônica procura quem sabia fazer aquilo, e chega tarde, como o turista.',
        ],
        wrong: [
          [
            'a chegada de produtos mais baratos',
            'As caixas custam pouco e ajudam a explicar a mudança. Mas aparecem numa porta só; nas três, falta alguém.',
          ],
          [
            'a mistura de costumes de povos diferentes',
            'A salsicha com chucrute é isso mesmo, e dura uma frase. O resto da rua gira em torno de outra coisa.',
          ],
          [
            'a dependência de um mercado distante',
            'O comprador de Hamburgo lembra que a cidade vende para longe. Se ele sumisse, as placas continuariam sem dono.',
          ],
          [
            'a rapidez com que as notícias circulam',
            'As capas de celular fazem pensar nelas. Nessa rua, porém, quem circula é o turista, atrás de um balde.',
          ],
        ],
      },
      {
        q: 'O que levou Brasil, Rússia, Índia e China a se reunirem no grupo que virou o BRICS?',
        right: [
          'Aumentar o seu peso nas decisões internacionais',
          'São economias grandes que se achavam pouco ouvidas. Sozinhas, falavam; em grupo, são anotadas.',
        ],
        wrong: [
          [
            'Eliminar as tarifas entre países vizinhos',
            'É um objetivo do Mercosul. No BRICS, o vizinho pode estar do outro lado do planeta.',
          ],
          [
            'Julgar as queixas sobre regras de comércio',
            'Esse serviço é da OMC, a que os países do BRICS também pertencem.',
          ],
          [
            'Combinar a quantidade de petróleo produzida',
            'Quem faz isso é a Opep. Há produtores de petróleo no BRICS, mas o grupo não nasceu para essa tarefa.',
          ],
          [
            'Defender com tropas o membro que for atacado',
            'Uma aliança militar assim é a Otan. O BRICS faz reuniões e empréstimos, e não tem exército.',
          ],
        ],
      },
      {
        text: [
          'Pneu velho sempre deu dinheiro a Plínio: tapete a R$ 15, chinelo a R$ 20. Em maio, ele recortou na sola, em relevo, a pata de uma onça. Quem anda na areia deixa rastro de bicho. Os turistas perguntam se é pneu mesmo, cheiram, gostam de saber que foi feito em Bujari e levam a caixa, que é de bombom, reaproveitada. São doze pares por semana. Custam R$ 90, e ontem um senhor de gravata atravessou a rodoviária de costas, para ver o que tinha deixado.',
          source('Relato escrito para este livro.'),
        ],
        q: 'O que mais agregou valor ao chinelo foi',
        right: [
          'o desenho',
          'Com a mesma borracha, o preço pulou de 20 para 90 quando a sola ganhou uma pata. O senhor de gravata explica o resto.',
        ],
        wrong: [
          [
            'o material',
            'O pneu desperta curiosidade, e já estava no chinelo de R$ 20. Sozinho, não fazia ninguém andar de costas.',
          ],
          [
            'a embalagem',
            'A caixa de bombom é simpática e vai junto. Ninguém atravessou a rodoviária por ela.',
          ],
          [
            'a procedência',
            'Saber que é de Bujari agrada ao turista. Os tapetes também são de lá e continuam a R$ 15.',
          ],
          [
            'a raridade',
            'Doze pares por semana são poucos, e isso segura o preço. Mas há fila porque todos querem o rastro.',
          ],
        ],
      },
      {
        text: [
          'Senhora ministra, o sapato de fora chega a Franca por menos do que pago pelo couro. Meus colegas pedem um muro na alfândega, e eu almoço com eles. Mas venha ver a minha faca de corte. É de 1988. Enquanto a amolo, o concorrente recorta trinta pares com um jato d’água. Essa máquina ninguém faz no Brasil. Custa 300 mil ao sair da fábrica, lá longe, e 520 mil quando acaba de passar pelos seus funcionários. Do sapato deles eu não tenho medo. Tenho medo é da faca.',
          source('Carta de um fabricante, escrita para este livro.'),
        ],
        q: 'O fabricante espera que o governo',
        right: [
          'reduza o imposto sobre a máquina importada',
          'Entre 300 e 520 mil há uma alfândega. Sem essa diferença, ele aposentaria a faca e brigaria sozinho.',
        ],
        wrong: [
          [
            'aumente o imposto sobre o sapato importado',
            'É o muro que os colegas pedem. Ele almoça com eles, e pede outra coisa.',
          ],
          [
            'financie a criação de uma máquina nacional',
            'Ninguém a fabrica aqui, e seria um bom pedido. O dele é mais rápido: tem a ver com o preço da que já existe.',
          ],
          [
            'controle o preço do couro no mercado interno',
            'O couro caro abre a carta e mostra o aperto. A partir da faca, não se fala mais nele.',
          ],
          [
            'fiscalize a qualidade do sapato estrangeiro',
            'Ele não diz que o sapato é ruim. O que impressiona na carta é a velocidade de quem o faz.',
          ],
        ],
      },
      {
        text: [
          '— Heraldo, a sua manga está linda. Duas caixas amassadas, coisa pouca.',
          '— Então por que metade do preço? Foi o navio?',
          '— Um dia de atraso, quem repara?',
          '— A safra do Peru, então. Ouvi dizer que vinha enorme.',
          '— Veio a de sempre. Está aqui ao lado da sua, e as duas me olham.',
          '— Andaram falando mal da manga?',
          '— Ninguém fala da manga, Heraldo. No domingo, uma moça abriu uma pitaia na televisão. É cor-de-rosa por dentro.',
          source('Conversa por telefone, escrita para este livro.'),
        ],
        q: 'A manga de Heraldo perdeu valor em Roterdã por causa',
        right: [
          'da preferência por outra fruta',
          'A moça da televisão mudou o desejo dos fregueses. A manga continuou boa e ficou fora de moda.',
        ],
        wrong: [
          [
            'de uma safra maior em outro país',
            'Isso derrubaria o preço, e Heraldo desconfia do Peru. A manga de lá, porém, está tão encalhada quanto a dele.',
          ],
          [
            'do estado em que a fruta chegou',
            'Duas caixas amassadas não derrubam o preço da carga toda. O comprador até elogia a fruta.',
          ],
          [
            'do atraso de um navio',
            'Fruta e atraso não combinam. Este foi de um dia, e na prateleira não se notou.',
          ],
          [
            'de um boato sobre a fruta',
            'Um boato assusta os fregueses. O comprador até gostaria de um: seria sinal de que alguém ainda pensa em manga.',
          ],
        ],
      },
      {
        text: [
          'Por vinte anos consertei rádio com pedaço de rádio morto. Os fregueses achavam bonito e me chamavam de doutor. Quando abriu a loja de importados, bem em frente, vieram me dar os pêsames, e uma vizinha trouxe bolo. No sábado atravessei a rua. Uma caixinha com cem peças, novas, brilhando, custava menos que o bolo. Levei duas. Na segunda, às cinco da tarde, não havia mais nenhum rádio mudo na bancada. Abri a porta dos fundos. Tinha esquecido que ali batia sol.',
          source('Depoimento inventado para este livro.'),
        ],
        q: 'Para quem conserta rádios, a loja de importados acabou sendo',
        right: [
          'um alívio',
          'Com peças novas e baratas, o serviço de dias passou a caber numa tarde. O sol dos fundos é o tempo que voltou.',
        ],
        wrong: [
          [
            'uma ameaça',
            'Foi o que a vizinhança pensou, com bolo e pêsames. Ele atravessou a rua e achou outra coisa.',
          ],
          [
            'uma humilhação',
            'Perder o título de doutor poderia doer. No depoimento, ninguém o tira dele.',
          ],
          [
            'uma distração',
            'As peças brilham, e ele se encanta por um momento. Depois volta com duas caixas e trabalha.',
          ],
          [
            'uma decepção',
            'Para se decepcionar, ele precisaria ter esperado algo bom da loja. Esperava o pior, como os outros.',
          ],
        ],
      },
    ],
  },
});
