/*
 * Assembles the lesson on checking information as one literal evaluated at module load, with the
 * value returned by `topic` as the default export. A running story about a fish photo carries the
 * reading from tracing a rumour back, through reverse image search and metadata, to independent
 * sources and corrections. The activities reuse those terms and the story's outcome, and the quiz
 * moves them to fresh invented cases, each meant to be settled from the text or table printed with
 * it. One rereading prompt reaches back into the framing lesson, so the two topics share heading
 * text as well as ideas.
 */
import { figure, heading, source, table, topic } from '#book/write.ts';
import { complete, pairs, reread, statements } from './pieces.ts';

/**
 * The second `reread` pair uses topic 't2', not 't3', so its heading text must stay equal to the
 * one in the framing lesson. Several numbers must move together: the figure's 1,60, 2, 3 and 4
 * metres match Fidélis's measured fish and the message's “Quatro metros”; 7h12 to 7h29 gives the
 * seventeen minutes that make the rooster claim true. In the fire table, five rows minus two that
 * relied on other outlets leave three independent sources, so adding or rewording a row can change
 * the right answer. In `complete`, strings after the gap sentence are alternative words that fit
 * it, such as 'reversa' and 'inversa'.
 */
export default topic({
  id: 't3',
  title: 'Quem te contou?',
  skills: ['EM13LP39'],

  reading: [
    'A foto chegou às seis da manhã: um peixe do tamanho de uma canoa e, embaixo, “Pescado ontem no Juruá! Quatro metros! Engoliu um remo!”. Narciso já via a capa. Hortência fez a pergunta que faz até para quem lhe diz bom-dia: “Quem te contou?”.',
    'Tinha sido o cunhado. Ao cunhado, o barbeiro. Ao barbeiro, uma prima.',
    figure('03-peixe.svg', {
      alt: 'Quatro peixes em fila, cada um maior do que o anterior. Com Fidélis, 1,60 metro. Com a prima, 2 metros. Com o barbeiro, 3 metros. Com o cunhado, 4 metros.',
      caption: 'O peixe cresceu fora d’água.',
    }),

    heading('O caminho de volta'),
    '**Checar** é andar para trás. Quem repassa deixa um **rastro**, e na outra ponta há alguém que viu, mediu ou inventou.',
    'Enquanto Elói ia de casa em casa, Abigail fez uma **busca reversa**. A mesma imagem tinha saído oito anos antes, numa feira de pesca de outro continente. Às vezes, o próprio arquivo confessa: os **metadados**, quando ninguém os apagou, guardam dia, hora e aparelho.',
    'Então era mentira? Calma. Estava provado que a *foto* era velha. Sobre o *peixe*, nada. À tarde, Elói chegou ao fim do rastro e encontrou Fidélis, que pescara uma piraíba de um metro e sessenta. Abigail mediu. O remo estava encostado na parede, inteiro.',
    'Título da *Peneira*: “Peixe existe; o da foto é outro”.',

    heading('Uma prova, uma resposta'),
    'Cada prova responde a uma pergunta só. E dez portais que copiaram a mesma nota valem por um. A **fonte independente** é a que chegou ao fato por outro caminho.',

    heading('Quem checa os checadores'),
    'No Brasil, a Lupa e a Aos Fatos nasceram em 2015. O Projeto Comprova reúne repórteres de vários veículos desde 2018. Uma rede internacional, a IFCN, examina as agências que querem o seu selo: elas precisam medir todos os lados com a mesma régua, mostrar fontes, dinheiro e método e, quando tropeçam, publicar a **errata** à vista de todos.',
  ],

  activities: [
    reread('t3', ['t3', 'O caminho de volta'], ['t2', 'O que ficou de fora']),
    statements(
      't3',
      [
        'Uma foto falsa pode acompanhar uma história verdadeira.',
        true,
        'Foi o caso da piraíba. O peixe existia e não tinha posado para aquela foto.',
      ],
      [
        'Dez portais que copiaram a mesma nota contam como uma fonte.',
        true,
        'Se a nota errou, os dez erraram juntos, e com a mesma vírgula.',
      ],
      [
        'Quando a busca reversa não encontra a imagem, fica provado que ela é recente.',
        false,
        'Fica provado que o buscador não a encontrou. Fotos de álbum de família também são antigas e não estão lá.',
      ],
      [
        'Entre duas agências de checagem, merece mais confiança a que não publica erratas.',
        false,
        'Todo mundo erra. A diferença é que uma delas conta.',
      ],
      [
        'Um pescador pode dizer a verdade sobre o peixe e se enganar sobre o dia.',
        true,
        'Por isso se checa parte por parte: quem, onde, quando, quanto.',
      ],
    ),
    pairs(
      't3',
      ['Rastro', 'Quem passou a quem'],
      ['Metadados', 'Dia, hora e aparelho'],
      ['Errata', 'O tropeço contado ao leitor'],
      ['Fonte independente', 'Soube por outro caminho'],
    ),
    complete(
      't3',
      ['Para saber onde uma imagem já apareceu, faz-se uma busca ___.', 'reversa', 'inversa'],
      [
        'A agência trocou um nome e avisou os leitores, no dia seguinte, numa ___.',
        'errata',
        'correção',
        'retificação',
      ],
    ),
  ],

  questions: [
    {
      ask: 'Invente uma frase com um número, um nome e um lugar. Faça-a passar por quatro pessoas, ao pé do ouvido. Onde ela mudou?',
      hint: 'Uma turma começou com “O gato de dona Isaura dormiu duas horas na janela” e terminou com dois gatos que caíram. Peça que cada um anote o que ouviu antes de passar adiante e leia os papéis do último para o primeiro. Não procure um culpado. Procure a palavra que escorregou.',
    },
    {
      ask: 'Chega à redação um áudio: “Vi uma luz parada em cima do rio”. Faça o plano da checagem: três perguntas, e a quem cada uma vai.',
      hint: 'Para um estrondo de madrugada, Soraia perguntou a hora a quem tinha acordado, a direção a quem morava nas duas pontas da rua e a causa ao dono da pedreira. Comece pelo que se pode medir. “O que era?” é a pergunta mais gostosa, e fica por último.',
    },
  ],

  quiz: {
    id: 'qzT3',
    label: 'Checagem de informações',
    questions: [
      {
        text: [
          '**Na mensagem:** um cachorro sozinho numa canoa. “Abandonado ontem, no rio Moa! Foto: Mércia.”',
          '**Na busca:** Jornal do Porto, ontem. “Seu Lauro passeia com o cachorro no rio Moa. Foto: Mércia.” A mesma canoa, o mesmo cachorro e, na outra ponta, seu Lauro.',
          source('Mensagem e jornal inventados.'),
        ],
        q: 'A busca mostra que a foto da mensagem',
        right: ['foi cortada', 'Havia um dono na outra ponta da canoa. O corte o jogou na água.'],
        wrong: [
          ['é antiga', 'As duas são de ontem.'],
          ['é de outro lugar', 'O rio é o mesmo.'],
          ['foi feita por outra pessoa', 'Mércia assina as duas. E deve estar furiosa.'],
          ['mostra outro animal', 'O cachorro é esse. A história dele é que mudou.'],
        ],
      },
      {
        text: [
          '“Barco vira no porto!” Conferido: domingo, às nove, segundo o rádio dos bombeiros. Foi no porto de baixo. A culpa, dizem três testemunhas, é da onda de um barco maior. O dono, Gonçalo, está bem e pede que lhe devolvam o chapéu. Os passageiros saíram andando, e um deles, reclamando.',
          source('Caderno de Elói, escrito para este livro.'),
        ],
        q: 'Antes de publicar, Elói ainda precisa perguntar',
        right: [
          'quantos estavam no barco',
          '“Os passageiros” podem ser dois ou quarenta. A notícia muda de tamanho com eles.',
        ],
        wrong: [
          ['de quem era o barco', 'É de Gonçalo, o do chapéu.'],
          ['onde aconteceu', 'No porto de baixo. Ele teve o cuidado de dizer qual.'],
          ['quando aconteceu', 'Domingo, às nove.'],
          ['por que o barco virou', 'Foi a onda de um barco maior, e três testemunhas a viram.'],
        ],
      },
      {
        text: [
          'A Pente-Fino põe na página os documentos que usou e explica como chegou à conclusão. Os doadores estão lá, por ordem de valor. Na segunda, ela checou os dois candidatos a síndico. Na terça, disse que o muro do prédio tinha quarenta metros. Tinha quatrocentos. Na quarta, o número do texto era outro, e só o pedreiro reparou.',
          source('Agência inventada.'),
        ],
        q: 'Que compromisso a agência Pente-Fino descumpriu?',
        right: [
          'Corrigir-se às claras',
          'Ela consertou o muro de madrugada. Quem leu na terça continua achando que são quarenta.',
        ],
        wrong: [
          ['Mostrar as fontes', 'Os documentos estão na página.'],
          ['Mostrar quem a financia', 'Há até a ordem de valor.'],
          ['Explicar o método', 'Ela conta como chegou à conclusão, inclusive à errada.'],
          ['Tratar os lados igualmente', 'Os dois candidatos foram checados no mesmo dia.'],
        ],
      },
      {
        text: [
          '“Gente, amanhã não tem aula em Cruzeiro do Sul!! Vem aí o temporal do ano, o avião nem vai descer, o mercado fecha ao meio-dia e o hospital já chamou reforço. Aqui em casa a menina está comemorando.”',
          source('Mensagem inventada.'),
        ],
        q: 'A mãe quer saber apenas se acorda a menina às seis. Quem pode responder em primeira mão?',
        right: [
          'A escola',
          'O resto pode ser verdade, e a aula também. Só a escola sabe se abre o portão.',
        ],
        wrong: [
          [
            'A Defesa Civil',
            'Ela fala do temporal. Chover muito e não ter aula são duas notícias.',
          ],
          ['O aeroporto', 'Sabe do avião, que não leva ninguém à aula.'],
          ['O hospital', 'Sabe do reforço dele.'],
          ['O mercado', 'Sabe a que horas baixa a porta.'],
        ],
      },
      {
        text: [
          '**Afirmação:** “Um galo parou o trânsito de Cruzeiro do Sul por dezessete minutos.”',
          '**Apuração:** O guarda Domício registrou o caso das 7h12 às 7h29. Três motoristas confirmam. O vídeo é daquela manhã e daquela rua. O galo não quis falar.',
          source('Checagem escrita para este livro.'),
        ],
        q: 'Com que selo essa checagem deve sair?',
        right: [
          'Verdadeiro',
          'Das 7h12 às 7h29 são dezessete minutos. Ser engraçado não torna falso.',
        ],
        wrong: [
          ['Falso', 'Parece invenção. É justamente por isso que se apura antes de rir.'],
          ['Exagerado', 'A conta fecha no minuto.'],
          ['Fora de contexto', 'O vídeo é daquele dia e daquele lugar.'],
          ['Ainda sem prova', 'Há um registro, três testemunhas e um vídeo.'],
        ],
      },
      {
        text: [
          '**Mércia:** A diretora disse que, se chover, a festa pode mudar de dia.',
          '**Soraia:** Mércia avisou: com chuva, talvez a festa mude de dia.',
          '**Lauro:** A Soraia falou que a festa vai mudar de dia, por causa da chuva.',
          '**Cleusa:** O Lauro contou que, com essa chuva, a festa vai mudar.',
          '**Uriel:** Pela Cleusa, soube que a festa vai ser em outro dia.',
          source('Mensagens inventadas.'),
        ],
        q: 'Quem transformou uma possibilidade em certeza?',
        right: ['Lauro', 'O “talvez” de Soraia virou “vai”. Dali em diante, ninguém mais duvidou.'],
        wrong: [
          ['Mércia', 'Ela guardou o “se” e o “pode” da diretora.'],
          ['Soraia', 'Encurtou a frase e conservou o “talvez”.'],
          ['Cleusa', 'Repetiu a certeza que recebeu.'],
          ['Uriel', 'É o mais seguro de todos, e o último a saber.'],
        ],
      },
      {
        text: [
          'Na página 3, dissemos que a maestrina Isaura, de 52 anos, vai reger no domingo, às 19 horas, um coro de trinta vozes na igreja. Ela tem mesmo 52 anos, e agradeceu por lembrarmos. As trinta vozes, porém, vão esperá-la no clube.',
          source('Nota inventada.'),
        ],
        q: 'Essa nota corrige',
        right: [
          'um lugar',
          'Era no clube. Sem a nota, a igreja teria uma maestrina e nenhum coro.',
        ],
        wrong: [
          ['uma idade', 'Os 52 anos foram confirmados, com certa frieza.'],
          ['um horário', 'Continua sendo às 19 horas.'],
          ['um número', 'As vozes são trinta, antes e depois.'],
          ['uma profissão', 'Isaura é maestrina nas duas versões.'],
        ],
      },
      {
        text: [
          table(
            ['Quem publicou o incêndio', 'Como soube'],
            ['Rádio do Porto', 'ouviu um bombeiro'],
            ['Portal Barranco', 'ouviu a Rádio do Porto'],
            ['Jornal da Praça', 'viu o fogo da janela'],
            ['Blog da Cleusa', 'leu o portal e o jornal'],
            ['A Peneira', 'ligou para a companhia de luz'],
          ),
          source('Veículos inventados.'),
        ],
        q: 'Quantas fontes independentes confirmam o incêndio?',
        right: [
          'Três',
          'O bombeiro, a janela e a companhia de luz. Os outros dois leram os vizinhos.',
        ],
        wrong: [
          ['Uma', 'Seria assim se todos tivessem ouvido o mesmo bombeiro.'],
          ['Duas', 'Talvez você tenha contado só quem esteve perto do fogo.'],
          ['Quatro', 'Um dos que copiaram entrou na conta.'],
          ['Cinco', 'São cinco publicações. Duas delas não têm caminho próprio até o fato.'],
        ],
      },
      {
        text: [
          'Onde se lê “Cleusa vende chá”, leia-se “Cleusa vende chão”. A loja é de pisos. Pedimos desculpas às senhoras que levaram a xícara.',
          source('Texto inventado.'),
        ],
        q: 'Na redação, um texto como esse recebe o nome de',
        right: [
          'errata',
          'Diz o que saiu, o que devia ter saído e, se possível, consola as xícaras.',
        ],
        wrong: [
          ['legenda', 'Explica uma imagem. O chá de Cleusa nunca teve foto.'],
          ['metadado', 'É a informação escondida num arquivo. Esta se publica.'],
          ['pauta', 'Vem antes da notícia, e este veio depois do estrago.'],
          ['rastro', 'É o caminho de quem contou a quem.'],
        ],
      },
      {
        text: [
          'Companheiros do Clube de Pesca! Em 2019, fizemos o trapiche mais bonito do rio. Quem nunca escorregou nele? O próximo ano vai ser de muito peixe. E, se eu ganhar, até março ponho corrimão dos dois lados.',
          source('Discurso de um candidato a presidente do clube, inventado.'),
        ],
        q: 'O corrimão não pode sair com o selo “verdadeiro” nem com o “falso”, porque é',
        right: [
          'uma promessa',
          'Depende do que ele fizer se ganhar. Em março, sim, dá para checar.',
        ],
        wrong: [
          ['uma opinião', 'Opinião é “o mais bonito do rio”.'],
          ['uma pergunta', 'Essa é a do escorregão, e todos sabem a resposta.'],
          ['uma previsão', 'Previsão é o “muito peixe”, que não depende dele.'],
          ['um exagero', 'Dois lados é exatamente quantos um trapiche tem.'],
        ],
      },
    ],
  },
});
