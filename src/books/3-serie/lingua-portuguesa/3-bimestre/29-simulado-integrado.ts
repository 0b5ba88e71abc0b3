/*
 * Builds the closing lesson of this run: a model research report on one student's mistakes, then a
 * ten-question practice test on which the reader can repeat the method. In the reading array,
 * callouts carry the aim, hypothesis, method and conclusion, and the figure's caption supplies the
 * result between the last two. A list then explains why each part earns trust, and the steps tell
 * the reader how to log mistakes before and during the test. The test itself travels in the
 * separate quiz field, so topic() receives the lesson and the test in one object.
 */
import { callout, figure, heading, list, source, steps, topic } from '#book/write.ts';

/**
 * The key pairs with the questions by position: ten letters for ten questions, each of A to E used
 * twice. A question has one right and four wrong alternatives, none lettered, so moving a question
 * means moving its letter; the eighth, on the poster, goes with E. Each alternative is a pair,
 * wording then explanation, and must complete the stem when that breaks off. A source() line
 * inside text stays right after what it credits, even midway. The chart must total 24 both ways,
 * 5+6+7+6 and 3+4+4+13, and the conclusion needs 13 to exceed 3+4+4 = 11.
 */
export default topic({
  id: 't29',
  title: 'Simulado integrado',

  reading: [
    'Walkíria, de Goiânia, tinha uma certeza antiga: era ruim de poema. Errava um, suspirava e estudava mais poema. Depois de um simulado com vinte e quatro erros, resolveu investigar a principal suspeita, que era ela mesma.',

    heading('Relatório de uma candidata'),
    callout('Objetivo', 'Descobrir onde os meus erros se juntam.'),
    callout('Hipótese', 'Eles se juntam nos poemas.'),
    callout(
      'Método',
      'Separei os vinte e quatro por tipo de texto. Depois embaralhei tudo e separei de novo, pela hora da prova em que errei.',
    ),
    figure('29-erros.svg', {
      alt: 'Dois gráficos de barras com os mesmos vinte e quatro erros. Por texto: poema 5, notícia 6, charge 7, conto 6. Por hora de prova: primeira 3, segunda 4, terceira 4, quarta 13.',
      caption: 'Resultado. São os mesmos erros, em duas arrumações.',
    }),
    callout(
      'Conclusão',
      'A hipótese caiu. Em poema eu erro tanto quanto no resto, e na quarta hora erro mais do que nas outras três juntas. Pode ser fome, pressa ou sono: isto aqui não diz qual. E foi uma prova só.',
    ),
    source('Relatório escrito para este livro.'),

    heading('Por que dá para confiar nela'),
    list(
      'O **objetivo** é uma pergunta que se pode responder. “Melhorar na vida” não é.',
      'A **hipótese** é uma resposta provisória, escrita antes da conta. Por isso pôde perder.',
      'O **método** está tão claro que você faria igual.',
      'O **resultado** mostra o que se contou: treze erros na quarta hora. A **conclusão** diz o que isso permite pensar, e para antes de adivinhar.',
    ),
    'Quem escreve um **relatório** deixa a porta aberta para que outro o confira. No simulado seguinte, Walkíria comeu uma banana ao fim da terceira hora. Os erros da quarta hora foram nove. Ela anotou a banana e também que, daquela vez, tinha dormido melhor.',

    heading('A sua pesquisa'),
    'As dez questões daqui passam pelos tópicos 9 a 27.',
    steps(
      'Antes de começar, escreva a sua hipótese: em que tipo de texto você vai tropeçar?',
      'Anote a hora ao lado da quinta questão e da última.',
      'Para cada erro, copie a alternativa que atraiu você e uma palavra sobre o motivo.',
      'Arrume os erros de dois jeitos. Escolha a barra mais alta, e uma coisa só para mudar.',
    ),
  ],

  questions: [
    {
      ask: 'Junte os seus erros dos dois simulados deste livro e separe-os de duas maneiras. Que barra cresceu?',
      hint: 'Um goleiro separou os gols que levou pelo lado do campo, e deu empate. Separou pelo pé de quem chutava, e os canhotos ganharam longe. Pense em divisões que ninguém sugeriu: o tamanho do texto, a certeza que você tinha.',
    },
    {
      ask: 'Escreva a hipótese e o método de uma pesquisa sobre um hábito seu de estudo. Que resultado faria você mudar de ideia?',
      hint: 'Uma costureira achava que trabalhava melhor com o rádio ligado. Durante uma semana, contou os pontos desfeitos com rádio e sem rádio. Decida antes qual número derrubaria a sua frase.',
    },
  ],

  quiz: {
    id: 'qzT29',
    label: 'Simulado Integrado de Preparação',
    key: 'ADCECDBEAB',
    questions: [
      {
        text: [
          '**Começo.** Eládio herda um hotel fechado desde 1974. Na recepção há um papagaio, que repete a última frase que ouviu, uma conta por pagar, um livro de hóspedes a que falta uma folha e uma chave sem número. O quarto 9 está trancado por dentro.',
          '**Fim.** Uma senhora tira da bolsa a folha do livro. Assinou-a em 1974, na noite em que fugiu pela janela do 9. Veio acertar o que deve. Eládio lhe entrega a chave, que gira. Na mesa do quarto, dois cafés secos. “Ele não veio”, diz ela, e se senta para esperar.',
          source('História inventada para este livro.'),
        ],
        q: 'O fim deixou sem uso uma pista do começo. Qual?',
        right: [
          'O papagaio',
          'Quem repete a última frase que ouviu sabe algo sobre aquela noite. A história acabou sem que ninguém lhe perguntasse.',
        ],
        wrong: [
          ['A conta', 'Ela volta com outras palavras: a senhora veio acertar o que deve.'],
          ['A folha', 'Estava na bolsa, e é ela que diz quem dormiu ali.'],
          ['A chave', 'Não tinha número porque faltava saber a porta. No fim, gira.'],
          [
            'O quarto',
            'A fuga pela janela explica a tranca por dentro, e os dois cafés explicam a fuga. Ou quase.',
          ],
        ],
      },
      {
        text: [
          '**Jornal do centro.** Sem carteiro, moradores da Vila do Alto buscam a correspondência na agência. Faltam placas nas ruas, diz a prefeitura, que promete instalá-las. Cada viagem sai por nove reais. Vânia, de 66 anos, lamenta.',
          '**Fanzine da Vila.** Carteiro não sobe aqui, porque rua sem placa não existe. Existe a passagem: nove reais. Enquanto a prefeitura não vinha, pintei eu os nomes das ruas numa tábua. Foi nela que meu neto aprendeu a ler. Ontem desci para buscar uma carta dele. Passou para engenharia.',
          source('Textos escritos para este livro.'),
        ],
        q: 'Quando Vânia deixa de ser assunto e escreve, o leitor fica conhecendo',
        right: [
          'a duração do problema',
          'Entre aprender a ler numa tábua e passar para engenharia vão uns doze anos. No jornal, a falta de placas parecia de ontem.',
        ],
        wrong: [
          ['a causa do problema', 'As placas que faltam estão nos dois textos.'],
          [
            'o custo do problema',
            'Os nove reais doem mais na voz dela, mas o jornal já os tinha contado.',
          ],
          [
            'o responsável pelo problema',
            'A prefeitura aparece nos dois, prometendo num e demorando no outro.',
          ],
          [
            'a extensão do problema',
            'O jornal fala dos moradores em geral. Ela conta o seu caso, sem dizer quantos são.',
          ],
        ],
      },
      {
        text: [
          'Em Porto Walter eu era o neto da Adozinda. Em Goiânia, “o lá de cima”. Em Lisboa, pediam que eu sambasse. Em Berlim, o porteiro me juntava a uma peruana e a um boliviano: “vocês três”. Eu protestava. A nossa língua era outra, a música era outra, até o feijão. Voltei em julho. No porto, um turista quis saber de onde era a moça de Lima que vendia chapéus. “É das nossas”, respondi, e só então me ouvi.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'De volta a casa, o cronista assume uma identidade que antes recusava, a de',
        right: [
          'latino',
          'Em Berlim, ele não queria ser posto ao lado da peruana. No porto, é ele quem a chama de “nossa”.',
        ],
        wrong: [
          [
            'acriano',
            'Ele volta ao Acre e fala como quem é dali. Essa identidade, porém, nunca tinha recusado.',
          ],
          ['nortista', 'É o que “o lá de cima” queria dizer em Goiânia. Ele anota e segue viagem.'],
          [
            'brasileiro',
            'Em Lisboa lhe pediam samba, o que cansa qualquer um. Mas, em Berlim, era como brasileiro que ele protestava.',
          ],
          [
            'estrangeiro',
            'Ele o foi em duas cidades. No porto, o estrangeiro é o turista que pergunta.',
          ],
        ],
      },
      {
        text: [
          '**Do romance.** O *Boa Hora* chegou numa terça, sem luz nenhuma. Vinha buscar lucro no café, e trazia gente no porão. Nzinga tinha onze anos. “Não me olhem assim”, disse na praia, na língua dela.',
          '**Nota da autora.** Encontrei a menina num processo de 1851. O desembarque já era crime, e alguém tinha raspado a proa do barco. As testemunhas concordam quanto ao dia e aos cafezais. O intérprete do tribunal escreveu como ela se chamava e a única coisa que quis declarar.',
          source('Trecho e nota escritos para este livro, com o processo.'),
        ],
        q: 'Comparando o romance com a nota, conclui-se que a autora inventou',
        right: [
          'o nome do barco',
          'Proa raspada é nome apagado. Onde o documento foi destruído de propósito, o romance histórico escreveu por cima.',
        ],
        wrong: [
          ['o nome da menina', 'Ele parece escolha de romancista. Veio do caderno do intérprete.'],
          ['o dia da chegada', 'As testemunhas concordavam quanto a ele.'],
          [
            'o destino dos cativos',
            'Os cafezais estão no processo. O romance apenas os apresenta como lucro.',
          ],
          [
            'a frase dita na praia',
            'É tão boa que parece inventada. Foi a única coisa que a menina quis declarar.',
          ],
        ],
      },
      {
        text: [
          'Era uma visita de dez minutos. Lídia, que tinha subido nove andares, abriu a sacola e tirou um pão, e uma broa, e um queijo enrolado em três panos, e seis ovos, cada um na sua meia de lã, e goiabada, e licor, e o cálice do licor, e, quando acabou a mesa, um melão.',
          source('Trecho escrito para este livro.'),
        ],
        q: 'Nessa enumeração, a repetição do “e” dá a impressão de',
        right: [
          'fartura',
          'Cada “e” anuncia que ainda há mais. Quando a mesa acaba, a sacola continua.',
        ],
        wrong: [
          [
            'pressa',
            'A visita seria curta. A frase, no entanto, não tem nenhuma vontade de chegar ao fim.',
          ],
          [
            'cansaço',
            'Nove andares cansam, e o leitor espera que Lídia se sente. Ela tira um melão.',
          ],
          [
            'cuidado',
            'As meias e os panos mostram cuidado, e muito. Quem o faz são eles, e não o “e”.',
          ],
          [
            'desordem',
            'Ovos em meias parecem bagunça. Mas as coisas saem uma a uma, e cada qual acha o seu lugar.',
          ],
        ],
      },
      {
        text: [
          'Ao leitor que, no exemplar da biblioteca, riscou a minha página 40 e escreveu na margem “já entendi”: fiquei uma semana sem dormir direito. Depois li a página em voz alta e bocejei antes do ponto. Ela não está nesta segunda edição. Saíram também a 41 e um tio inteiro. O livro emagreceu e anda melhor. Há um exemplar separado para o senhor no balcão. Traga o lápis.',
          source('Prefácio escrito para este livro.'),
        ],
        q: 'O prefácio responde ao leitor com',
        right: [
          'gratidão',
          'O autor seguiu o conselho, gostou do resultado e guardou um presente. Até o lápis é bem-vindo.',
        ],
        wrong: [
          [
            'ironia',
            '“Traga o lápis” soa como alfinetada. Só que os cortes foram feitos, e o livro melhorou mesmo.',
          ],
          [
            'ressentimento',
            'Houve uma semana ruim. O prefácio a conta no passado, antes do bocejo.',
          ],
          [
            'impaciência',
            'Impaciente estava o leitor da página 40. O autor acabou lhe dando razão.',
          ],
          ['desconfiança', 'Ele até conferiu a crítica, lendo em voz alta. Conferiu e concordou.'],
        ],
      },
      {
        text: [
          '**No diário.** Página 60. O faroleiro fala para dentro. Foi nesta varanda que o tio Manelito me contou que tinha vendido a casa. Tempestade comprida demais. Para que ele guarda tanto sal? O farol é primo daquele de *Mar parado*. Aposto que a carta é falsa.',
          '**No blog.** Este faroleiro fala para dentro, e a gente se inclina para ouvir. A tempestade podia ter a metade. Quem leu *Mar parado* vai reconhecer o farol. Ainda não sei o que fazer com o sal. Quanto à carta, eu não poria a mão no fogo.',
          source('Textos escritos para este livro, que também inventou os romances.'),
        ],
        q: 'Na passagem do diário para o blog, ficou de fora',
        right: [
          'uma lembrança',
          'A tarde do tio na varanda veio à cabeça dela por causa do faroleiro. Aos outros leitores, ela ofereceu um gesto: inclinar-se para ouvir.',
        ],
        wrong: [
          ['uma crítica', 'A tempestade continua comprida. Mudou o modo de dizê-lo.'],
          ['uma comparação', 'O farol do outro romance foi junto, agora como aceno a quem o leu.'],
          ['uma dúvida', 'O sal segue sem explicação nas duas páginas.'],
          [
            'uma suspeita',
            'Não pôr a mão no fogo pela carta é um jeito mais discreto de achá-la falsa.',
          ],
        ],
      },
      {
        text: [
          '**AMANHÃ, assim que o sol se puser, cinema no campo atrás da igreja.** Entra quem trouxer um banquinho. Menores de dez anos, com um adulto acordado.',
          source('Cartaz escrito para este livro.'),
          'O cartaz foi colado numa sexta-feira. A rádio do bairro gostou tanto que o gravou, palavra por palavra, e o tocou durante toda a semana seguinte.',
        ],
        q: 'Sem adaptação ao novo suporte, o aviso deixou o ouvinte sem saber',
        right: [
          'em que dia é a sessão',
          'Na porta, e na sexta, “amanhã” era sábado. Numa gravação repetida, amanhã é sempre o dia seguinte.',
        ],
        wrong: [
          [
            'a que horas é a sessão',
            'O pôr do sol não tem ponteiros, mas quem mora ali sabe quando é. E ele vale em qualquer suporte.',
          ],
          [
            'em que lugar é a sessão',
            'O campo fica atrás da igreja, para quem lê e para quem escuta.',
          ],
          [
            'quanto se paga pela sessão',
            'A entrada é um banquinho. Estranho, mas foi dito com todas as letras.',
          ],
          [
            'quem pode entrar na sessão',
            'Todos, e os pequenos com um adulto. A condição de ele estar acordado também foi ao ar.',
          ],
        ],
      },
      {
        text: [
          'A página que dedicamos no domingo a dona Adozinda, 93 anos, comoveu a cidade. Chegaram flores de quatro bairros, e somos gratos por todas. A missa esteve cheia. Ontem, dona Adozinda veio a este jornal, a pé, leu a página até o fim, pediu um café e gostou muito do segundo parágrafo. Aos leitores que ainda pensam em mandar flores, sugerimos margaridas. São as preferidas dela, e ela mesma as receberá no portão.',
          source('Nota de um jornal inventado para este livro.'),
        ],
        q: 'Essa nota foi publicada principalmente para',
        right: [
          'corrigir uma notícia',
          'Flores, missa, uma página inteira: o jornal tinha dado dona Adozinda por morta. Ela foi lá, a pé, e pediu café.',
        ],
        wrong: [
          [
            'agradecer aos leitores',
            'A gratidão pelas flores ocupa uma linha. O resto explica, com muito jeito, que elas chegaram cedo.',
          ],
          [
            'homenagear uma moradora',
            'A homenagem foi a de domingo. O problema é que ela era de despedida.',
          ],
          [
            'divulgar uma campanha',
            'A sugestão das margaridas parece campanha. É um modo gentil de dizer quem as receberá.',
          ],
          ['relatar uma cerimônia', 'Da missa se diz que esteve cheia, e mais nada.'],
        ],
      },
      {
        text: [
          'Quem mora perto de uma serraria dorme mal. Na minha rua, nove dos doze vizinhos se queixam do barulho. A serra faz no quarteirão o que o mosquito faz no quarto. Há quem se acostume, como meu avô, que sente falta dela aos domingos. Por isso a prefeitura deveria ouvir a rua antes de renovar a licença.',
          source('Parágrafo de redação escrito para este livro.'),
          '**Competência 3: 120 pontos.** Uma das suas afirmações alcança mais gente do que as provas.',
        ],
        q: 'O trecho que justifica o comentário de quem corrigiu é',
        right: [
          '“Quem mora perto de uma serraria dorme mal”',
          'A frase vale para qualquer serraria do mundo. As provas vêm de doze vizinhos de uma rua, e um avô já discorda.',
        ],
        wrong: [
          [
            '“nove dos doze vizinhos se queixam do barulho”',
            'Doze é pouca gente, mas a frase não finge que são mais. Ela conta exatamente quem ouviu.',
          ],
          [
            '“A serra faz no quarteirão o que o mosquito faz no quarto”',
            'É uma comparação, e até boa. Fala de uma serra e de um quarteirão.',
          ],
          [
            '“Há quem se acostume, como meu avô”',
            'Basta um avô para provar que há quem se acostume.',
          ],
          [
            '“a prefeitura deveria ouvir a rua antes de renovar a licença”',
            'A proposta se limita à rua e à licença de que o texto tratou.',
          ],
        ],
      },
    ],
  },
});
