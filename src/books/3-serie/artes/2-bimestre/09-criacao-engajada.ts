/*
 * Builds one Portuguese textbook topic on planning and revising socially engaged art, and hands it
 * over as the single default export. Everything is data passed through the imported helper
 * functions, with no logic or state of its own. The reading sets out a working sequence from cause
 * to final cut; the project sheet, the checklist and the open questions then have the student
 * apply it. The quiz returns to the same ideas, mostly through short invented passages. Wording is
 * shared across these parts, so a change to the reading can leave a later answer or hint without
 * its basis.
 */
import {
  accordion,
  callout,
  checklist,
  figure,
  heading,
  pictures,
  sheet,
  source,
  steps,
  topic,
} from '#book/write.ts';
import { oneOf, threePairs } from './pieces.ts';

/**
 * The sheet's field keys must match the braces in its text: causa, lingua, titulo and mensagem
 * each appear there once, so a rename has to touch both places. Each quiz entry holds one right
 * pair and four wrong ones, written as answer first, reason second; text is left out where the
 * reading is enough, as in the Jardim Miriam question. Reasons quote facts from their passage, so
 * edit them together. For example, five in the morning to ten at night gives the seventeen hours
 * in the performance answer, and forty beans minus thirty-eight at the door leaves the two behind
 * the piano.
 */
export default topic({
  id: 'b5t1',
  title: 'Criação Engajada',
  skills: ['EM13LGG202', 'EM13LGG604'],

  reading: [
    'A primeira página do caderno da diretora está riscada de ponta a ponta. Dá para ler por baixo: “Peça sobre a falta de água na escola do ramal, o fim das florestas, a ganância e a bondade”. Na margem: *São quatro peças.*',
    'A segunda página também está riscada. “Uma criança com sede chora. Outra criança chora. Violino.” Na margem: *Chantagem.*',
    'Na terceira há uma mancha de café e, dentro dela, duas palavras. “Uma torneira.” Na margem: *Talvez.*',
    figure('09-torneira.svg', {
      alt: 'Três cartazes. O primeiro está cheio: sol, árvore cortada, coração, planeta, punho, torneira e linhas de texto, tudo riscado com um X. No segundo, uma criança chora com um copo debaixo da torneira, e há outro X. No terceiro há só uma torneira grande, com uma teia no canto e uma aranha pendurada no bico.',
      caption: 'Em qual dos três a água falta há mais tempo? Como você sabe?',
    }),
    'Este é o lugar do livro em que a obra é sua. Uma **arte engajada** toma partido, como você viu no bloco II. Agora vamos olhar para o que ninguém aplaude: o **processo**, com tudo o que se tentou e se jogou fora.',

    heading('O punho que sumiu'),
    'Em maio de 1937, Pablo Picasso começou *Guernica*, uma tela de quase oito metros contra o bombardeio de uma cidade. Você talvez conheça o quadro. Pouca gente conhece os que existiram embaixo dele. A fotógrafa Dora Maar registrou as etapas, e por isso se sabe que, no começo, um punho fechado se erguia no alto, como nos cartazes políticos da época. Depois o punho segurou um ramo, diante de um sol. Depois saiu. Quem ocupa aquele espaço é a cabeça de um cavalo, que grita.',
    'O punho dizia o que pensar. O cavalo, não, e ninguém consegue passar por ele assobiando.',
    pictures('Veja as etapas do quadro', 'Dora Maar fotografias etapas Guernica 1937'),

    heading('Fazer com, e não só para'),
    'Na zona sul de São Paulo fica o Jardim Miriam Arte Clube, fundado em 2004 pela pintora Mônica Nador com artistas e moradores do bairro. Ali, quem mora desenha: uma folha do quintal, uma renda, um brinquedo. O desenho vira um molde recortado, o **estêncil**, e o molde vira parede, pano, fachada. De quem é a obra? De todos os que puseram a mão. Isso se chama **coautoria**.',
    'A diretora levou a sua torneira à escola do ramal. Uma aluna do sexto ano olhou o desenho com pena. “Falta a aranha”, disse. “Tem uma morando lá dentro.”',

    heading('Do rabisco à obra'),
    steps(
      '**Causa.** Uma só, e tão perto que tenha endereço. “A natureza” não mora em lugar nenhum.',
      '**Mensagem central.** Uma frase que não vai aparecer na obra. Ela serve para você saber o que cortar.',
      '**Linguagem.** Pergunte à causa. Quem passa correndo lê um cartaz. Quem espera na fila pode ver uma cena.',
      '**Esboço.** Três, depressa e feios. Se houver espaço e gente, monte uma **maquete** numa caixa de sapatos.',
      '**Teste.** Mostre a alguém e fique calado. O que a pessoa viu é o que está lá.',
      '**Corte.** Tire uma coisa de que você gosta. Se a obra não sentir falta, ela não era da obra.',
    ),
    callout(
      'Antes de mostrar',
      'Quem viveu a história foi ouvido e disse sim? Ninguém pode ser reconhecido sem querer? A sua obra pode doer, mas a dor não deve cair sobre quem já a carregou.',
    ),
    accordion({
      'Saiba mais: o que fazer com as páginas riscadas': [
        'Guarde-as. Ponha a data e siga em frente. Museus expõem rascunhos, e não é por economia: neles se vê alguém pensando.',
        'E há ideias que só chegaram cedo demais. A criança com o copo, por exemplo, voltou dois anos depois, noutra peça do Depósito. Era uma comédia.',
      ],
    }),
  ],

  activities: [
    sheet('projeto', {
      title: 'Ficha do projeto',
      instruction:
        'Preencha o que já souber. O resto pode esperar, e a ficha se refaz quantas vezes você quiser.',
      fields: {
        causa: oneOf(
          'A causa',
          'Igualdade racial',
          'Direitos das mulheres',
          'Água e floresta',
          'Acessibilidade',
          'Respeito aos mais velhos',
          'Memória do meu bairro',
        ),
        lingua: oneOf(
          'A linguagem',
          'Colagem ou ready-made',
          'Cartaz ou estêncil',
          'Cena ou teatro-fórum',
          'Performance',
          'Dança ou toque',
          'Poema ou canção',
        ),
        titulo: {
          label: 'Título provisório',
          example: 'Horário de visita',
          empty: 'Sem título ainda',
        },
        mensagem: {
          label: 'Mensagem central',
          lines: 2,
          example: 'Há uma porta, e ela abre para o lado errado.',
          empty: 'Ainda não definida — volte e escreva sua mensagem central.',
        },
      },
      text: [
        'Causa: **{causa}**',
        'Linguagem: **{lingua}**',
        'Título provisório: **{titulo}**',
        'Mensagem central: **{mensagem}**',
      ],
      words: { make: '📋 Montar a ficha' },
    }),
    checklist('criterios', {
      title: 'Olhe de novo para a sua obra',
      instruction: 'Marque só o que você conseguiria mostrar a alguém.',
      items: [
        'A causa cabe numa frase e tem endereço.',
        'Sei para quem fiz a obra e por onde essa pessoa passa.',
        'A linguagem combina com a causa.',
        'Fiz mais de um esboço.',
        'Alguém viu antes de eu terminar, e eu fiquei calado.',
        'Cortei uma coisa de que eu gostava.',
        'Quem viveu a história foi ouvido.',
        'Ninguém fica exposto nem corre perigo.',
      ],
      words: { count: '{ticked} de {total} critérios atendidos' },
    }),
    threePairs('b5t1', {
      title: 'Linguagens, artistas e tradições',
      pairs: [
        ['Estêncil', 'Mônica Nador e os vizinhos'],
        ['Teatro-fórum', 'Augusto Boal'],
        ['Dança com enredo', 'A marujada do Juruá'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escolha uma causa grande e vá chegando mais perto, em cinco passos, até ela ter endereço.',
      hint: 'Use uma lupa imaginária. “Fome” vira “merenda”, que vira “a merenda de sexta”, que vira “a panela que não chega à última turma”. Em algum passo aparece uma pessoa, e é aí que a obra costuma começar. Se você parar numa palavra que termina em “-ção”, dê mais um passo.',
    },
    {
      ask: 'Faça três esboços de um minuto para a mesma causa. Qual deles alguém entende sem explicação?',
      hint: 'O primeiro esboço é o que todo mundo faria, e serve para sair do caminho. Num cartaz sobre barulho, por exemplo, o primeiro é um ouvido tapado, e o terceiro já pode ser um gato debaixo da cama. Mostre os três a uma pessoa e anote as palavras dela, e não as suas.',
    },
    {
      ask: 'Picasso tirou o punho fechado do quadro. O que você tiraria de uma obra, um clipe ou uma propaganda que conhece?',
      hint: 'Procure o pedaço que explica o que já se via. Num filme, quando alguém chora na chuva e diz “estou triste”, uma das duas coisas pode sair. Cubra a imagem com a mão ou tire o som por uns segundos. Depois diga o que a obra ganhou com o corte, e o que perdeu.',
    },
    {
      ask: 'Qual é a melhor linguagem para a sua causa: parede, palco, corpo ou som? Defenda a escolha contra uma das outras.',
      hint: 'Compare pelo que cada uma faz com o tempo de quem vê. Um aviso de enxame de abelhas não pode ser um poema de doze estrofes, e uma despedida talvez possa. Escreva onde o seu público está, quantos segundos ele tem e o que leva nas mãos. A linguagem sai quase sozinha dessa lista.',
    },
    {
      ask: 'Alguém que viveu a história pede que você mude a obra. Até onde você muda?',
      hint: 'Separe os pedidos em duas pilhas. Quando uma parteira diz que o lençol do cenário está dobrado errado, ela corrige um fato. Quando prefere outro final, conta o que deseja. Pense no que fazer com cada pilha, e também no que a pessoa arrisca se a obra sair do jeito que está.',
    },
    {
      ask: 'Monte uma maquete com o que houver na mochila. O que ela mostrou que o desenho escondia?',
      hint: 'Escolha uma escala antes de começar. Se uma borracha é uma pessoa, um caderno em pé já é um muro bem alto. Ponha o olho rente à mesa e veja a obra como a borracha a veria. Por onde ela entra? O que fica atrás dela? Mude uma única peça e olhe outra vez.',
    },
  ],

  quiz: {
    label: 'Criação Engajada',
    questions: [
      {
        text: [
          '**Versão 1:** Motorista, dona Deolinda tem 81 anos e atravessa aqui às sete. Já dançou quadrilha com o seu avô. Leva quarenta segundos, mais do que o sinal e menos do que um refrão.',
          '**Versão 2:** Motorista, dona Deolinda tem 81 anos e atravessa aqui às sete. Já dançou quadrilha com o seu avô. Leva quarenta segundos. Cante um refrão antes de arrancar.',
          source('Esboços de um cartaz, escritos para este livro.'),
        ],
        q: 'Da primeira para a segunda versão, o cartaz ganhou',
        right: ['um pedido', 'Antes o refrão servia de medida. Agora há uma coisa a fazer.'],
        wrong: [
          ['um exemplo', 'Dona Deolinda já atravessava na primeira.'],
          ['um destinatário', 'As duas começam por “Motorista”.'],
          ['um argumento', 'Os quarenta segundos estavam lá.'],
          ['uma brincadeira', 'O avô dançarino vem desde o começo.'],
        ],
      },
      {
        text: [
          'Pregamos o mapa dos buracos na oficina do Eudes, aonde a rua inteira vai comprar pneu. Cada buraco era um círculo de papel espelhado, grande como um prato. Dez pessoas pararam e riram do título. Depois ajeitaram o cabelo, uma por uma, e foram embora. Na quarta-feira, alguém esqueceu um jornal por cima do buraco da esquina. Juntou gente, e até o Eudes quis assinar a reclamação.',
          source('Diário de projeto escrito para este livro.'),
        ],
        q: 'O teste mostrou que o grupo precisa rever, na obra,',
        right: [
          'o material',
          'No papel espelhado, cada um via a própria franja. Com o jornal, viram o buraco.',
        ],
        wrong: [
          ['o lugar', 'Na oficina está justamente quem cai nos buracos.'],
          ['o título', 'Ele fez rir as dez pessoas.'],
          ['o tamanho', 'Um prato se vê de longe, e com o jornal foi o bastante.'],
          ['a mensagem', 'Coberto o espelho, ela funcionou sem mudar uma palavra.'],
        ],
      },
      {
        text: [
          '**Segunda-feira.** A nossa rua vista da janela, com sol, sete casas e a frase “Queremos postes” em vermelho.',
          '**Terça.** A mesma rua, ao entardecer. O vermelho virou vinho. Entrou um gato.',
          '**Quarta.** As casas são manchas. Entrou uma senhora, que procura a porta com as mãos.',
          '**Quinta.** Dois olhos de gato. O resto está lá, mas é preciso saber.',
          source('Etapas de um cartaz, escritas para este livro.'),
        ],
        q: 'Graças às fotos de Dora Maar, vemos como “Guernica” mudou. Pelas anotações, esse cartaz foi ficando',
        right: ['mais escuro', 'Do sol aos olhos do gato, a noite tomou conta do papel.'],
        wrong: [
          ['mais vazio', 'Entraram um gato e uma senhora, e ninguém saiu. Só não se veem.'],
          ['mais colorido', 'O vermelho virou vinho e depois sumiu.'],
          ['mais alegre', 'O gato tem graça. A senhora, que não acha a porta, não tem nenhuma.'],
          ['mais próximo', 'A rua é vista sempre da mesma janela.'],
        ],
      },
      {
        q: 'No Jardim Miriam Arte Clube, Mônica Nador e os moradores pintam paredes com',
        right: [
          'moldes recortados',
          'São os estênceis, feitos a partir dos desenhos de quem mora ali.',
        ],
        wrong: [
          ['fotos projetadas', 'Também ajudariam a copiar uma forma. Lá, ela é recortada.'],
          ['retalhos colados', 'Retalhos há na cortina de Dalvina.'],
          ['palavras sorteadas', 'Quem sorteava palavras eram os dadaístas.'],
          ['azulejos quebrados', 'Isso é mosaico, e não leva pincel.'],
        ],
      },
      {
        text: [
          'Somos quatro. Rubenita está com a perna engessada, Ubiratan trabalha o dia todo, e Florêncio só fala com quem conhece. O posto de saúde mudou de rua, e muita gente continua indo ao endereço antigo, das cinco da manhã às dez da noite, com pressa e com criança no colo. Temos duas tábuas, uma lata de tinta vermelha e o sábado.',
          source('Anotação de um grupo, escrita para este livro.'),
        ],
        q: 'Para essa causa e com esses recursos, a melhor linguagem é',
        right: ['um cartaz', 'Ele trabalha das cinco às dez, sem perna, sem voz e sem folga.'],
        wrong: [
          ['uma cena', 'Alguém teria de falar, e justamente Florêncio está livre.'],
          ['uma dança', 'Quem tem pressa não para, e Rubenita está de gesso.'],
          ['uma canção', 'Ela informaria quem passasse na hora certa, e só.'],
          [
            'uma performance',
            'Seriam dezessete horas por dia, com uma criança no colo por plateia.',
          ],
        ],
      },
      {
        text: [
          'Adeus, carteiro. Você tinha a melhor piada da peça, a única farda passada e um ator que chega na hora. Falava da estrada fechada, que é o nosso assunto, e de um jeito que era só seu. Mas a filha está com a mão na porta desde a página doze. O público quer que ela abra. Eu também quero. E você ali na varanda, procurando os óculos.',
          source('Caderno de uma diretora, escrito para este livro.'),
        ],
        q: 'A diretora cortou o carteiro porque ele',
        right: ['atrasava a cena', 'Há uma porta por abrir, e ele procura os óculos.'],
        wrong: [
          ['fugia do tema', 'Ele falava da estrada fechada, que é o tema.'],
          ['repetia outra figura', 'O jeito de falar “era só seu”.'],
          ['explicava a mensagem', 'Contava piadas, o que é bem diferente.'],
          ['dava trabalho ao elenco', 'O ator chega na hora, e a farda vem passada.'],
        ],
      },
      {
        text: [
          'Na peça, uma repórter chegava ao lixão, espantava-se, anotava tudo e ia embora chorando. Mostramos a cena a Waldete, que foi catadora por vinte anos. Ela elogiou o cenário e o choro. “E conheci muito bem a moça”, disse. “Sei até o nome do cachorro dela.” Ficamos calados. Agora a cena começa com a catadora, que escolhe a melhor luva. A repórter continua a chegar. Quem a vê chegar somos nós.',
          source('Relato de um grupo, escrito para este livro.'),
        ],
        q: 'Depois da visita de Waldete, o grupo mudou, na peça,',
        right: ['o ponto de vista', 'Antes se olhava para a catadora. Agora se olha com ela.'],
        wrong: [
          ['o lugar da ação', 'Continua a ser o lixão, e o cenário até foi elogiado.'],
          ['a ordem das cenas', 'É uma cena só, que começa um pouco antes.'],
          ['o fim da história', 'De como a repórter vai embora agora, ninguém nos diz.'],
          ['o tom da conversa', 'Se ficou mais triste ou mais alegre, também não.'],
        ],
      },
      {
        text: [
          '**Banco da conversa**',
          'Na sexta-feira, no recreio, vamos inaugurar um banco de seis lugares diante da cantina. É para os alunos que chegaram este ano e para quem quiser conhecê-los. Em março, contamos nove pessoas almoçando sozinhas, e ninguém fez por mal. Sandoval, Odila e mais quatro montam tudo em duas horas, com a maior alegria.',
          source('Ficha de projeto escrita para este livro.'),
        ],
        q: 'Que pergunta essa ficha ainda não responde?',
        right: ['Com que material?', 'Um banco de seis lugares não se faz só de alegria.'],
        wrong: [
          ['Por que motivo?', 'Nove pessoas almoçavam sozinhas.'],
          ['Para que público?', 'Para os novos e para os curiosos.'],
          ['Em que lugar?', 'Diante da cantina.'],
          ['Em que momento?', 'Na sexta-feira, no recreio.'],
        ],
      },
      {
        text: [
          'Montamos a cena numa caixa de sapatos, com palitos por atores e um botão por lua. Sandoval acendeu a lanterna, e a sombra do botão cobriu o palito principal. Ficou ótimo, e vamos manter. Depois pus quarenta grãos de feijão na plateia e pedi que saíssem depressa, como se faltasse luz. Chegaram trinta e oito à porta. Os outros dois estavam atrás do piano. O piano agora fica em casa.',
          source('Diário de ensaio escrito para este livro.'),
        ],
        q: 'A maquete fez o grupo mudar de plano, porque revelou',
        right: ['um perigo', 'Dois feijões presos atrás de um piano são duas pessoas.'],
        wrong: [
          ['uma sombra', 'Apareceu uma, e gostaram tanto que ela fica.'],
          ['um gasto', 'O piano já era deles. Ninguém faz contas.'],
          ['um exagero', 'Quarenta pessoas cabiam. Duas não saíam.'],
          ['um atraso', 'A pressa era um teste, e a peça não tem nada com isso.'],
        ],
      },
      {
        text: [
          'Dona Eponina, que lavou roupa naquela margem quarenta anos, chorou diante do mural já em março, e eu continuei. Os jornais discutiram, a prefeitura prometeu limpar o rio, passou a data da inauguração, e eu com o pincel na mão. Havia no canto uma garça de que todos gostavam, e eu mais do que todos. Numa terça-feira, pintei água em cima dela. Olhei. Fui lavar os pincéis.',
          source('Entrevista com uma artista, escrita para este livro.'),
        ],
        q: 'Para essa artista, a obra ficou pronta quando',
        right: ['perdeu o que sobrava', 'A garça era linda, e o rio não sentiu falta dela.'],
        wrong: [
          ['alcançou quem viveu a história', 'Dona Eponina chorou em março, e o trabalho seguiu.'],
          ['provocou uma discussão', 'Os jornais discutiam, e ela continuava a pintar.'],
          ['mudou uma decisão', 'Veio uma promessa sobre o rio, e o pincel não parou.'],
          ['cumpriu o prazo combinado', 'A data passou, e ela nem levantou a cabeça.'],
        ],
      },
    ],
  },
});
