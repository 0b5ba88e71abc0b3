/*
 * Builds one school lesson in Portuguese on taxes, inequality and the state, and exports the
 * result of a single topic() call as the module default. The content is literal data: there is no
 * branching and no state kept here. When the module loads, the nested helper calls for figures,
 * headings, tables, gap exercises, votes and guided questions run first, in written order, and
 * their results become part of the object that topic() receives. The reading introduces the terms
 * and the recurring cashier, and the activities, open questions and quiz then reuse them, so a
 * changed definition or amount in one section can contradict another.
 */
import { callout, figure, gaps, heading, source, table, topic, verse } from '#book/write.ts';
import { guided, vote } from './pieces.ts';

/**
 * The answers are worked out by hand, so amounts, answers and explanations must change together.
 * In the gaps, R$ 6.000 gives 10% of 2.000 plus 20% of 1.000, or 400. In the quiz, tax rises from
 * 200 to 400 when pay goes from 4.000 to 5.000, leaving 800 of the raise; the wrong options 200,
 * 400 and 600 come from the same sums. Hortelã must stay the one city whose rate falls with
 * income, 10% to 5%. The quiz key holds ten letters for ten questions, each with one right and
 * four wrong options, so adding or removing a question affects its length.
 */
export default topic({
  id: 't15',
  title: 'Estado e desigualdade',
  skills: ['CHSOA2C4', 'CHSOA3C1'],

  reading: [
    'Edvânia é caixa de um mercadinho em Plácido de Castro e entrega uns trezentos cupons por dia. Só leu um até o fim na tarde em que faltou luz. A última linha, em letra de formiga, dizia: “Valor aproximado dos tributos: R$ 20,00”. Era a compra dela, com arroz, óleo, sabão e fralda.',
    'No cesto de lixo, achou o cupom do freguês anterior, dono de uma fazenda. Arroz, óleo, sabão, fralda. R$ 20,00. “Tudo igual, está vendo?”, disse a gerente. Edvânia virou o papel e fez uma conta nas costas dele.',
    figure('15-paes.svg', {
      alt: 'Dois pães, um pequeno e um muito comprido. Da ponta de cada um foi cortada uma fatia vermelha, e as duas fatias têm o mesmo tamanho. Sob o pão pequeno está escrito “Edvânia”; sob o comprido, “o fazendeiro”.',
      caption: 'A fatia é a mesma. A fome que ela deixa, não.',
    }),
    'Vinte reais são 1% do que Edvânia ganha. Para o fazendeiro, nem isso. Um imposto assim, que leva uma parte maior de quem tem menos, é **regressivo**. O **progressivo** faz o contrário: quem ganha mais entrega uma parte maior, como no imposto de renda.',

    heading('O imposto que não se vê'),
    'O imposto de renda é **direto**: sabe o seu nome. O do sabão é **indireto**. Vem dentro do preço, e quase ninguém percebe que paga. Em 2022, cerca de 40% do que o Brasil arrecadou veio do consumo; na média dos países ricos, por volta de 30%.',
    'Em dezembro de 2023, uma emenda à Constituição mandou trocar esses impostos, aos poucos, entre 2026 e 2033. Ela prevê **isenção**, ou seja, imposto nenhum, para uma cesta básica nacional, e devolve às famílias mais pobres uma parte do que pagaram. Se isso vai pesar como se espera, a sua geração é que vai medir.',

    heading('Por que ela paga?'),
    'Não há um soldado ao lado do caixa. Na 1ª série você viu que o poder é aceito por **tradição**, por **carisma** ou pela **lei**, e que a isso se chama **legitimidade**. Ela muda de forma, e também se gasta. Quem acha que paga pelos outros começa a procurar um jeito de não pagar. Esconder das contas o que se deve é **sonegação**, e é crime.',

    heading('O que volta para a sacola?'),
    'Com o imposto se fazem escola, vacina, estrada, aposentadoria. Quando proteger a população vira obrigação do governo, fala-se em **Estado de bem-estar social**. O dinamarquês Gøsta Esping-Andersen, em 1990, separou três modelos pela porta de entrada:',
    table(
      ['Modelo', 'Quem recebe?', 'Peça parecida no Brasil'],
      ['**Liberal**', 'Quem prova que precisa', 'Bolsa Família'],
      ['**Conservador**', 'Quem trabalhou e contribuiu', 'INSS'],
      ['**Social-democrata**', 'Quem mora ali', 'SUS'],
    ),

    heading('E quando o dinheiro não dá?'),
    '**Austeridade** é gastar menos, ou cobrar mais, para que o governo deixe de se endividar. Quem a defende lembra que dívida paga juros, e que os juros chegam antes da merenda. Quem a critica lembra que cada corte tira um freguês do mercadinho, e com ele o imposto que viria. A briga costuma ser sobre a dose, a hora e o bolso.',

    heading('Uma lei sob medida'),
    'Na cidade de Prumo, que não existe, toda balança passou a ter de ser azul. Só uma fábrica fazia balanças azuis. O dono dela tinha ajudado a escrever a lei, “por entender do assunto”. Defender um interesse é direito de sindicatos, empresas e igrejas. Se um único lado entra na sala e a regra sai do tamanho dele, há **captura do Estado**.',
    callout(
      'Três perguntas atrás do cupom',
      'Edvânia pregou o dela acima do caixa e escreveu embaixo: **Quem paga? Quem recebe? Quem escreveu a regra?** A fila ficou mais lenta. Faça as três perguntas ao último serviço público que você usou.',
    ),
  ],

  activities: [
    gaps('t15', {
      title: 'O imposto sobe por degraus',
      instruction:
        'Num país inventado, não se paga nada pelos primeiros R$ 3.000 do salário. Do que passa de R$ 3.000 até R$ 5.000, pagam-se 10%. Do que passa de R$ 5.000, 20%. Escreva os números que faltam.',
      form: 'typed',
      items: [
        {
          text: 'Quem ganha R$ 2.900 paga R$ ___ de imposto.',
          answer: '0',
          also: ['zero', 'nada', '0,00'],
          why: 'O salário inteiro cabe no primeiro degrau.',
        },
        {
          text: 'Quem ganha R$ 4.000 paga R$ ___.',
          answer: '100',
          also: ['cem', '100,00'],
          why: 'Só os R$ 1.000 que passaram do primeiro degrau pagam 10%.',
        },
        {
          text: 'Quem ganha R$ 6.000 paga R$ ___.',
          answer: '400',
          also: ['quatrocentos', '400,00'],
          why: 'São R$ 200 do segundo degrau, que está cheio, e R$ 200 do terceiro.',
        },
        {
          text: 'Se o salário sobe de R$ 5.000 para R$ 5.100, o imposto aumenta R$ ___.',
          answer: '20',
          also: ['vinte', '20,00'],
          why: 'Os 20% só caem sobre os R$ 100 novos. Ninguém fica mais pobre por subir um degrau.',
        },
      ],
    }),
    vote('t15v', 'Que Estado o Brasil deveria construir nos próximos anos?', [
      [
        'Um Estado de bem-estar forte, com serviços para todos.',
        '🔴 **Proteção para todos.** Quando o rico e o pobre usam o mesmo hospital, os dois brigam por ele. Isso custa caro, e países que escolheram esse caminho cobram impostos altos também da classe média.',
      ],
      [
        'Um Estado pequeno e eficiente, com poucos impostos.',
        '🔵 **Leve e eficiente.** Sobra mais dinheiro com quem trabalha e abre negócios, e fica mais fácil vigiar o que se gasta. Resta saber quem atende a pessoa que nenhum negócio tem interesse em atender.',
      ],
      [
        'O Estado que já temos, com reformas no que não funciona.',
        '🟡 **Consertar o que existe.** Aproveita o que levou décadas para ficar de pé e evita saltos no escuro. Por outro lado, quem ganha com o defeito costuma sentar à mesa em que se discute o conserto.',
      ],
      [
        'Um Estado que decide mais perto, nos municípios.',
        '🟢 **Perto da porta.** A prefeita conhece o buraco da rua e encontra o eleitor na padaria. Acontece que há cidades ricas e cidades pobres, e cada uma só consegue repartir o que tem.',
      ],
    ]),
  ],

  questions: [
    guided(
      'Um botijão de gás traz R$ 15 de imposto no preço. Compram-no três pessoas, que ganham R$ 1.500, R$ 3.000 e R$ 15.000. Que parte da renda cada uma entregou?',
      {
        title: 'Como medir o peso de um imposto?',
        hint: 'Divida o imposto pela renda de cada pessoa e multiplique por cem. Arrume os resultados numa tabela, do bolso menor para o maior. Se a porcentagem desce enquanto a renda sobe, você já sabe que nome dar a esse imposto. Escreva depois uma frase para alguém que não gosta de contas.',
        example: [
          'Uma taxa de R$ 6 para atravessar a ponte',
          'Quem ganha R$ 1.200 entrega 0,5%.',
          'Quem ganha R$ 6.000 entrega 0,1%.',
          'Em palavras: a ponte cobra do primeiro mais de uma hora de trabalho, e do outro, uns treze minutos.',
        ],
        closing:
          'Trocar reais por tempo ajudou a enxergar a diferença. Tente o mesmo com o botijão. Só então responda: o que seria, para você, cobrar “igual de todos”?',
      },
    ),
    guided(
      'Três pessoas na fila explicam por que pagam imposto: uma por tradição, outra por carisma, a terceira por respeito à lei. Escreva a conversa, sem usar nenhuma dessas palavras.',
      {
        title: 'Como mostrar uma ideia sem dizer o nome dela?',
        hint: 'Dê a cada pessoa uma razão que só ela daria. Uma fala do passado, outra fala de alguém que admira, a última fala de regra e de papel. Elas não precisam concordar, e a fila precisa andar: o caixa pode interromper. Quem ler deve adivinhar qual é qual, sem ajuda sua.',
        example: [
          'Por que a turma obedece ao apito do recreio?',
          '— No tempo da minha irmã já era assim.',
          '— É a dona Fátima que apita. Por ela eu entrava até no domingo.',
          '— Está no regulamento, página quatro. Eu li enquanto vocês corriam.',
        ],
        closing:
          'Cada fala tem a sua fraqueza. A segunda, por exemplo, vai embora com a dona Fátima. Termine a sua cena fazendo aparecer, sem explicar, a fraqueza de uma das três razões.',
      },
    ),
    guided(
      'Sua cidade tem dinheiro para um lanche da tarde. Ele deve ir para todos os alunos ou só para quem comprovar que precisa? Decida e defenda.',
      {
        title: 'Para todos ou para quem precisa?',
        hint: 'Os dois caminhos têm um custo que não aparece na lista de compras. Dar a todos gasta mais pão. Escolher gasta papel, funcionário e às vezes vergonha, porque alguém terá de mostrar que é pobre. Calcule também os erros: quem receberia sem precisar, e quem precisaria e ficaria de fora?',
        example: [
          'Óculos de graça numa escola',
          'Para todos: sobram armações, e ninguém é apontado.',
          'Para quem prova: o dinheiro rende mais, mas dois alunos preferiram continuar apertando os olhos.',
          'Decisão: exame para a turma inteira, óculos para quem o exame indicar.',
        ],
        closing:
          'A saída trocou a pergunta “quem é pobre?” por “quem enxerga mal?”. Procure no caso do lanche se existe uma pergunta melhor do que a que foi feita.',
      },
    ),
    guided(
      'A partir de agosto, diz uma regra inventada, a escola só aceita cadernos de capa dura e 220 folhas. Investigue: quem ganha com isso? Escreva cinco perguntas que você faria.',
      {
        title: 'Como desconfiar de uma regra sem acusar ninguém?',
        hint: 'Uma regra estranha pode ter um bom motivo, um motivo antigo ou um dono. Pergunte primeiro para que ela serve e quem participou da decisão. Depois siga o dinheiro: quem vende o que passou a ser obrigatório? Por último, veja se havia um jeito mais simples de chegar ao mesmo resultado.',
        example: [
          '“Todo barco deve ter duas buzinas”',
          'Para que serve a segunda? Alguém se machucou por falta dela?',
          'Quantas lojas vendem buzinas? De quem são?',
          'Os barqueiros foram ouvidos? Um sino resolveria?',
        ],
        closing:
          'Descobriu-se que a segunda buzina era para os dias de neblina, e que a ideia tinha sido de uma barqueira. Deixe aberta a possibilidade de a resposta ser boa. Pergunta que já traz a sentença não descobre nada.',
      },
    ),
    guided(
      'Pergunte a uma pessoa adulta que serviços públicos ela usou desde que acordou. Anote a primeira lista. Depois ajude-a a lembrar do que faltou.',
      {
        title: 'Por que a primeira lista sai tão curta?',
        hint: 'O que funciona fica invisível. Explique que é para a escola e deixe o nome da pessoa de fora. Se ela disser “nenhum”, refaça com ela o caminho da manhã: a água, a rua, o remédio conferido antes de ir para a farmácia, o documento no bolso, a hora certa no rádio.',
        example: [
          'Um pescador, às sete da manhã',
          'Primeira lista: “Nenhum. Eu acordo antes do governo.”',
          'Segunda lista: a vacina do cachorro, o farol, a previsão do tempo, a época em que não se pesca para o peixe crescer.',
        ],
        closing:
          'O pescador ficou surpreso com o peixe. Marque na sua segunda lista o serviço que mais surpreendeu a pessoa e aquele de que ela mais reclama. Pode ser o mesmo, e isso também é um achado.',
      },
    ),
    guided(
      'De cada R$ 100, uma prefeitura gasta 40 com escola, 30 com saúde, 15 com ruas, 10 com dívida e 5 com cultura. É preciso cortar R$ 8. Refaça as contas e escreva a quem vai perder.',
      {
        title: 'Como cortar e olhar nos olhos de quem perde?',
        hint: 'A dívida não espera, então mexa nas outras linhas. Um corte pequeno em tudo parece justo, mas pode ser enorme para quem já tinha pouco. Faça duas versões e compare. A carta deve dizer o que acaba, por quanto tempo e por que se escolheu isso, sem esconder o verbo.',
        example: [
          'Uma associação que precisa economizar R$ 30',
          'Versão 1: R$ 10 a menos na horta, na banda e na biblioteca. A banda acaba.',
          'Versão 2: R$ 30 a menos na festa, que será sem bolo.',
          '“Amigos, este ano cortamos o bolo. A vela, não.”',
        ],
        closing:
          'Uma frase honesta e curta doeu menos do que um parágrafo cheio de “readequações”. Leia a sua carta em voz alta, imaginando na primeira fila a pessoa que perdeu.',
      },
    ),
    guided(
      'Siga uma moeda. Desenhe o caminho de R$ 1 de imposto, do sabão que alguém comprou até uma lâmpada acesa na rua. Por quantas mãos ele passa?',
      {
        title: 'Como desenhar o caminho do dinheiro público?',
        hint: 'Comece pelas duas pontas, que você conhece, e preencha o meio. Quem recolhe? Quem guarda? Quem decide o gasto? Quem compra a lâmpada, e quem a troca? Desenhe uma porta para cada mão. Onde você não souber o que acontece, deixe a porta fechada e escreva uma pergunta nela.',
        example: [
          'O caminho de um selo até a carta do farol',
          'Menina → balcão do correio → saco → barco → faroleiro.',
          'Porta fechada: quem decide em que dia o barco sai?',
          'Perigo do caminho: o saco molha. Quem confere?',
        ],
        closing:
          'O melhor do desenho foi a porta fechada, porque mostrou onde perguntar. Marque no seu caminho o lugar em que a moeda correria mais risco de sumir e quem poderia vigiar ali.',
      },
    ),
  ],

  curiosities: [
    'A Inglaterra cobrou imposto sobre janelas de 1696 a 1851. Muita gente mandou tapar as suas com tijolos, e algumas continuam tapadas até hoje. 🪟',
    'Pedro, o Grande, da Rússia, taxou as barbas. Quem pagava recebia uma ficha de metal e devia andar com ela. Eu usaria a minha no chaveiro. 🧔',
    'Na Noruega, qualquer pessoa pode consultar a renda que o vizinho declarou. Desde 2014, o vizinho fica sabendo quem olhou.',
    'O seguro de saúde obrigatório para operários nasceu na Alemanha, em 1883. Quem o criou foi um governo conservador, de olho no crescimento dos socialistas.',
    'A linha dos tributos no cupom é lei desde 2012 e nasceu de um abaixo-assinado com mais de um milhão de nomes. Letra miúda, fila comprida. 🧾',
  ],

  quiz: {
    id: 'qt15',
    key: 'CEADBCEADB',
    questions: [
      {
        text: [
          'Em Porto Quieto, a taxa do cais é do tempo dos bisavós. A lei que a criou fica numa moldura, e o fiscal Amarildo, que a cobra cantando, já foi padrinho de onze crianças. Em janeiro, um temporal levou a moldura, e Amarildo se aposentou. Em fevereiro, a fila para pagar estava do mesmo tamanho. Perguntei o motivo à primeira barqueira. Ela apontou com o queixo a lâmpada da ponta do cais: “O senhor já atracou no escuro?”',
          source('Crônica escrita para este livro.'),
        ],
        q: 'O que leva a barqueira a pagar é',
        right: [
          'o interesse no serviço',
          'A lâmpada lhe serve todas as noites. Weber lembrava que também se obedece por vantagem, e que isso ainda não é legitimidade.',
        ],
        wrong: [
          [
            'o costume dos antigos',
            'A taxa vem dos bisavós, e seria uma boa resposta. A barqueira, porém, não apontou para trás.',
          ],
          [
            'o carisma do cobrador',
            'Amarildo canta e é querido. Foi embora em janeiro, e a fila continuou.',
          ],
          ['o respeito à lei', 'A moldura voou, e ninguém deu por falta dela na hora de pagar.'],
          [
            'o medo de um castigo',
            'O escuro dá medo. Mas quem o afasta é justamente o dinheiro da taxa.',
          ],
        ],
      },
      {
        text: [
          'Dorotea chegou à vila numa tarde de briga pela água, subiu num barril e falou dez minutos. Ninguém se lembra do que disse, só de que a briga acabou. Daí em diante, era ela quem marcava a vez de cada horta. Quando morreu, puseram a filha no barril, embora fosse tímida. Hoje sobe a neta, às sextas, e há um caderno em que se anota tudo. “E se outra pessoa quisesse subir?”, perguntei. O velho me olhou com pena. “Mas o barril é delas.”',
          source('Relato inventado para este livro.'),
        ],
        q: 'Ao longo dessa história, o fundamento do poder passou',
        right: [
          'do carisma para a tradição',
          'Dorotea convenceu pela presença. A filha e a neta mandam porque sempre foi alguém da família.',
        ],
        wrong: [
          [
            'do carisma para a lei',
            'O caderno engana: nele se anota a vez da água. Sobre quem sobe no barril, não há regra escrita.',
          ],
          [
            'da tradição para a lei',
            'No começo não havia costume nenhum, só briga. E o caderno não manda em ninguém.',
          ],
          [
            'da tradição para o carisma',
            'É o caminho inverso. O encanto veio primeiro, com os dez minutos da avó.',
          ],
          [
            'da lei para o carisma',
            'Dorotea não tinha cargo quando subiu, e a neta não precisa encantar para continuar lá.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Cidade', 'Quem ganha R$ 1.000 paga', 'Quem ganha R$ 10.000 paga'],
            ['Alecrim', 'R$ 50', 'R$ 500'],
            ['Hortelã', 'R$ 100', 'R$ 500'],
            ['Boldo', 'R$ 20', 'R$ 400'],
            ['Cidreira', 'R$ 100', 'R$ 1.000'],
            ['Funcho', 'R$ 80', 'R$ 900'],
          ),
          source('Cidades inventadas para este livro.'),
        ],
        q: 'Em qual dessas cidades o imposto é regressivo?',
        right: [
          'Hortelã',
          'O primeiro entrega 10% do que ganha; o segundo, 5%. Em reais o rico paga mais, e mesmo assim lhe dói menos.',
        ],
        wrong: [
          [
            'Alecrim',
            'São 5% para os dois. Um imposto que leva a mesma parte de todos é proporcional.',
          ],
          ['Boldo', 'Sobe de 2% para 4%. É o caso mais claro de imposto progressivo.'],
          [
            'Cidreira',
            'É a cidade mais cara para ambos. Mesmo assim, a parte que se entrega é igual: 10%.',
          ],
          [
            'Funcho',
            'De 8% passa a 9%. Sobe pouco, mas sobe com a renda, e isso o faz progressivo.',
          ],
        ],
      },
      {
        text: [
          '— Documento e crachá.',
          '— O documento está aqui. Trinta e um anos de contribuição, moça, e nunca atrasei.',
          '— E o crachá?',
          '— Venceu na sexta. A fábrica de gelo fechou.',
          '— Então o senhor volta quando tiver outro.',
          '— E a tosse?',
          '— Meu marido passou por isso. Arranjou três dias de vigia e tratou até os dentes dos meninos.',
          source('Cena num país inventado.'),
        ],
        q: 'Nesse país, o direito de ir ao médico pertence a quem',
        right: [
          'está empregado',
          'Três dias de vigia abriram a porta que trinta e um anos de contribuição não abriram.',
        ],
        wrong: [
          [
            'contribuiu por anos',
            'É o que ele imaginava, e o que diria o modelo conservador. A moça nem olhou a conta.',
          ],
          [
            'prova que é pobre',
            'Sem emprego e com tosse, ele provaria. Ninguém lhe pediu essa prova.',
          ],
          [
            'mora no país',
            'O documento mostra que mora. Num modelo como o do SUS, a conversa terminaria aí.',
          ],
          [
            'tem filhos pequenos',
            'Os dentes dos meninos foram tratados, mas de carona no crachá do pai.',
          ],
        ],
      },
      {
        text: [
          'Em março, Onofre abriu uma padaria no bairro novo. Em abril, foi pagar o imposto da prefeitura, com o dinheiro contado num envelope. A moça do guichê empurrou o envelope de volta. “Padaria, farmácia e chaveiro, lá, só daqui a cinco anos.” Ele insistiu. Ela mostrou a página da lei. Onofre voltou a pé, com o dinheiro no bolso e cara de quem tinha roubado alguém. A cidade anda apertada: já desligaram o chafariz.',
          source('Caso inventado para este livro.'),
        ],
        q: 'O que aconteceu com Onofre foi',
        right: [
          'uma isenção',
          'Uma regra pública dispensou do imposto quem abrisse certos negócios naquele bairro. A culpa é por conta dele.',
        ],
        wrong: [
          [
            'uma sonegação',
            'Ele se sente assim. Para sonegar, teria de dever e esconder. Onofre tentou pagar duas vezes.',
          ],
          [
            'uma medida de austeridade',
            'O chafariz desligado é economia da prefeitura. Deixar de cobrar do padeiro vai na direção oposta.',
          ],
          [
            'uma captura do Estado',
            'Seria preciso que ele, ou alguém por ele, tivesse feito a regra sob medida. Nem sabia que ela existia.',
          ],
          [
            'uma cobrança regressiva',
            'Não houve cobrança. Para comparar o peso em cada bolso, alguém teria de pagar.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Parte do salário', 'Imposto sobre essa parte'],
            ['Até R$ 2.000', 'nada'],
            ['De R$ 2.000 a R$ 4.000', '10%'],
            ['Acima de R$ 4.000', '20%'],
          ),
          '— Ofereceram passar meu salário de R$ 4.000 para R$ 5.000. Recusei.',
          '— Você está com febre?',
          '— Eu subia de faixa. O imposto ia comer o aumento.',
          source('País e conversa inventados.'),
        ],
        q: 'Depois do imposto, quanto a mais chegaria à casa dela por mês?',
        right: [
          'R$ 800',
          'Os 20% só alcançam os R$ 1.000 novos. Ela acaba de recusar oitocentos reais por causa de uma lenda.',
        ],
        wrong: [
          [
            'R$ 0',
            'É o medo dela, e de muita gente. A faixa de cima não mexe no que está nas de baixo.',
          ],
          [
            'R$ 200',
            'Aplicaram-se os 20% ao salário inteiro. Esse também é o valor do imposto que aumenta.',
          ],
          [
            'R$ 400',
            'Isso é todo o imposto que ela pagaria ganhando R$ 5.000. A pergunta é sobre o que sobra.',
          ],
          ['R$ 600', 'Descontou-se do aumento o imposto todo, e metade dele já era paga antes.'],
        ],
      },
      {
        text: [
          '**FREGUÊS, NÃO AMASSE AINDA**',
          'Desça o dedo pelo papel. Passou do troco? Continue. Parou na formiguinha? É aí. Essa quantia já estava no preço e não fica na loja. Divida pelo total e saberá de que tamanho é.',
          'O menino do 12 fez a conta com um sabonete e anda dizendo que é dono de um pedaço do poste. O poste está apagado desde maio. O café subiu, e não fui eu.',
          '*Edvânia, caixa 3*',
          source('Cartaz escrito para este livro.'),
        ],
        q: 'O cartaz foi feito para',
        right: [
          'ensinar a ler uma informação',
          'Ele conduz o dedo, a conta e a conclusão. O menino do 12 é o aluno que aprendeu.',
        ],
        wrong: [
          [
            'reclamar do preço de um produto',
            'O café subiu, e ela se defende antes que perguntem. É a última linha, e não o assunto.',
          ],
          [
            'pedir o conserto de um poste',
            'O poste apagado dá razão ao menino. Se fosse um pedido, estaria na prefeitura, e não no caixa.',
          ],
          [
            'evitar que se jogue papel no chão',
            'O título parece isso. O papel é poupado por um minuto, até que se leia o fim.',
          ],
          [
            'divulgar os preços de uma loja',
            'Há sabonete e café na história. Quem procurar o preço deles sai sem saber.',
          ],
        ],
      },
      {
        text: [
          'Eu gosto da banda, senhores. Em abril ela tocou para onze pessoas, e aplaudi por três. Compraram uma tuba que ninguém sabe soprar; arranja-se um professor. Mas há quatro anos este município pediu emprestado, e desde então quem nos emprestou vem olhar a banda, a tuba e a nossa cara. A cada visita, acha que vai demorar mais a receber, e aumenta o preço da espera. No ano passado, só para esperar, pagamos duas bandas.',
          source('Discurso escrito para este livro.'),
        ],
        q: 'Para justificar o corte de gastos, o secretário argumenta que',
        right: [
          'a dívida está ficando mais cara',
          'O “preço da espera” são os juros. Com eles já se teriam mantido duas bandas.',
        ],
        wrong: [
          [
            'o público não aproveita o serviço',
            'Onze pessoas são poucas. Ele conta isso com carinho, e até aplaudiu.',
          ],
          [
            'o dinheiro vem sendo mal aplicado',
            'A tuba muda é um desperdício, com solução fácil: um professor.',
          ],
          [
            'a arrecadação vai cair neste ano',
            'Poderia estar acontecendo. No discurso, o que cresce é o que se paga.',
          ],
          [
            'a população pode pagar a banda',
            'É um argumento comum em cortes. Aqui, ninguém propõe cobrar entrada das onze pessoas.',
          ],
        ],
      },
      {
        text: [
          verse(
            'Não mando carta, não tenho carnê.',
            'Viajo de caminhão, durmo na prateleira',
            'e entro em casa no colo de quem não me vê,',
            'junto com o sabão, toda segunda-feira.',
            '',
            'O bebê me paga, e não tem salário.',
            'O avô me paga, e deu tudo aos netos.',
            'O dono do prédio e o dono do armário',
            'me pagam o mesmo, em centavos completos.',
          ),
          source('Adivinha escrita para este livro.'),
        ],
        q: 'A resposta da adivinha é o imposto sobre',
        right: [
          'as mercadorias',
          'É indireto: vai escondido na sacola, e até o bebê o paga, na fralda.',
        ],
        wrong: [
          [
            'a renda',
            'O salário aparece para dizer que ele dispensa um. O bebê não declara renda.',
          ],
          ['os veículos', 'O caminhão só dá carona. E esse imposto manda, sim, um carnê.'],
          [
            'as heranças',
            'O avô já deixou tudo aos netos e continua pagando, porque continua lavando as mãos.',
          ],
          [
            'os imóveis urbanos',
            'Há casa e prédio nos versos. Ele entra neles, mas não é por eles que se cobra.',
          ],
        ],
      },
      {
        text: [
          'O Estado esteve no meu parto, de touca, e anotou o meu peso. Na escola, somou as minhas faltas; no posto, os meus dentes. Emprestou-me um livro e lembrou a data da devolução. Sabe a minha altura e o desenho do meu polegar. Aos cinquenta anos, mudei-me para o fim de um ramal sem placa, para ver se me esquecia. Na terceira semana, um rapaz de colete bateu palmas e perguntou quantos banheiros havia. Convidei-o a entrar. Ele anotou isso também.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'Para quem escreve a crônica, o Estado é sobretudo alguém que',
        right: [
          'observa',
          'Do peso ao polegar, tudo foi anotado. Nem o fim do ramal ficou fora da prancheta.',
        ],
        wrong: [
          ['cobra', 'Só a devolução de um livro. Imposto e multa não entram na conversa.'],
          [
            'socorre',
            'Há um parto e um posto de saúde. O que ficou na memória, porém, foi a caneta.',
          ],
          [
            'ensina',
            'A escola e o livro aparecem. Da escola, porém, ficaram as faltas, e do livro, a data.',
          ],
          ['falta', 'Era o que ele procurava no fim do ramal. Durou três semanas.'],
        ],
      },
    ],
  },
});
