/*
 * Assembles a textbook topic on writing as a way of thinking, passing one nested literal to
 * `topic` and exporting the result as the default. Reading blocks are ordered deliberately, since
 * later prose refers back to what stands just above it, and the exercises and quiz draw on the
 * genres, the reflective steps and the AI precautions taught there. Besides tables and headings,
 * this topic uses a figure, given by file name with alternative text and caption, and a boxed
 * sample text. Everything is evaluated once on import, with the helper calls finishing before
 * `topic` runs.
 */
import { callout, figure, heading, source, table, topic } from '#book/write.ts';

/**
 * Several texts here count each other. The callout has exactly five sentences because the
 * paragraph after it names five movements, "um por frase", so splitting a sentence or moving the
 * callout breaks the lesson. The figure's `alt` repeats the drawing's four sentences and says
 * which two are struck out, so it must change with the image. In quiz question 2, four stamps are
 * earned, two buy soap and two the window place, and an explanation counts "Peixe de novo" as
 * three words. The `key` keeps one A to E letter per question, ten in all, for five options each.
 */
export default topic({
  id: 't10',
  title: 'Escrever para pensar',
  skills: ['EM13LGG301', 'EM13LGG702'],

  reading: [
    'Você senta para escrever que odiou mudar de escola. Na quarta linha, descobre que o que odiou foi não ter se despedido. A ideia não estava pronta na cabeça: apareceu porque você escreveu. Isso é a **escrita reflexiva**.',
    figure('10-rascunho.svg', {
      alt: 'Uma folha pautada com quatro frases. “Odiei mudar de escola” e “Odiei a escola nova?” estão riscadas. Seguem “Não. A escola é até boa.” e, marcada como certa, “Odiei sair sem dar tchau.”',
      caption: 'As frases riscadas não foram erro: foram o caminho até a última.',
    }),
    table(
      ['Gênero', 'O que faz'],
      ['Diário', 'Registra os dias, com data, em geral para si.'],
      ['Memórias', 'Reconta a vida muitos anos depois.'],
      ['Relato', 'Conta a outros um episódio, sem discuti-lo.'],
      ['Artigo reflexivo', 'Parte de uma vivência e pensa, com o leitor, uma questão de todos.'],
      ['Ensaio acadêmico', 'Defende uma tese, com conceitos e referências.'],
    ),
    callout(
      'Um artigo reflexivo em miniatura, feito por nós',
      'Ontem minha avó me pediu que lesse a bula do remédio dela. Senti vergonha da minha impaciência. Por que quem sabe tanto precisa pedir licença às letras? Talvez o defeito esteja também na bula, escrita para ninguém. De hoje em diante, leio devagar.',
    ),
    'São cinco movimentos, um por frase: a cena, o sentimento, a pergunta, a interpretação e a decisão.',
    heading('Quando o eu vira documento'),
    'Mahommah Baquaqua, africano escravizado no Brasil, conseguiu fugir e teve sua história publicada em 1854. Luiz Gama, defensor de escravizados, contou numa carta de 1880 que nasceu livre, na Bahia, e foi vendido ainda menino pelo pai. Anne Frank, judia, escreveu um diário escondida dos nazistas. Graciliano Ramos, preso em 1936, narrou a cadeia anos depois, em *Memórias do Cárcere*. Carolina Maria de Jesus anotou a fome na favela, em *Quarto de Despejo* (1960). Se achar esse livro, siga os preços: ela registra quanto custa cada comida e quanto lhe sobra.',
    'Escritos assim são **fontes históricas**: mostram por dentro o que os registros oficiais reduzem a um número. O historiador os lê com cuidado. A memória falha, o ponto de vista é parcial, a censura obriga a calar, o editor corta, e a tradução muda nuances.',
    heading('A sua voz'),
    '**Voz autoral** é o que faz alguém reconhecer um texto seu sem ver a assinatura. Ela está no vocabulário, no ritmo das frases, nas comparações, no humor e na posição que você assume.',
    'E a **inteligência artificial**? Ela produz em segundos um texto correto sobre uma avó que não é a sua. Escrever treina lembrar, selecionar, organizar, argumentar e revisar. Cada etapa entregue à máquina é uma que você deixa de aprender. É como mandar outra pessoa nadar no seu lugar: ela chega à margem, e você continua sem saber nadar.',
    'Dá para usá-la bem, pedindo perguntas ou críticas a um rascunho seu. Cinco cuidados: permissão (siga a regra do professor), transparência (diga como usou), verificação (ela inventa fatos e fontes), privacidade (não entregue dados de ninguém) e autoria (ideias e decisões ficam com você). Um colega atento faz esse papel sem gastar internet.',
  ],

  questions: [
    {
      ask: 'Escreva um artigo reflexivo de quinze linhas sobre algo pequeno que aconteceu nesta semana.',
      hint: 'Escolha um momento que ainda incomoda. Percorra os cinco movimentos e só dê o título no final.',
    },
    {
      ask: 'Mantenha um diário por três dias. O que um historiador aprenderia com ele daqui a cem anos? Você só mostra o que quiser.',
      hint: 'Anote o que parece óbvio: preços, comidas, caminhos. É o que mais depressa desaparece.',
    },
    {
      ask: 'Proponha três regras para o uso de inteligência artificial nos trabalhos da turma e justifique cada uma.',
      hint: 'Para cada uso, pergunte quem fez o esforço de pensar. Lembre-se dos colegas que não têm acesso a ela.',
    },
  ],

  curiosities: [
    'Anne Frank ganhou o diário ao fazer treze anos e chegou a reescrevê-lo, sonhando em publicá-lo.',
    'No século XIX, o diário íntimo virou moda. Minha Vida de Menina nasceu de um, em Diamantina.',
    'Pôr no papel o que se sente ajuda muita gente a arrumar as ideias. E o caderno nunca interrompe.',
  ],

  quiz: {
    id: 'q10',
    label: 'Tópico 10',
    key: 'ABCDEAECBD',
    questions: [
      {
        text: [
          'Seu Orestes tocou o sino da escola durante trinta anos e se aposentou na sexta. Houve bolo, faixa e discurso. A diretora chorou; eu também, um pouco por causa do bolo. Ele ouviu tudo de pé, girando o boné nas mãos. No fim, disse: “Se eu soubesse disso, tinha trabalhado mais contente”. Passei o domingo com essa frase. Na segunda procurei a moça da cozinha, que ainda vai ficar muito tempo conosco, e falei do feijão dela.',
          source('Artigo reflexivo escrito para este livro.'),
        ],
        q: 'O artigo reflexivo parte de uma vivência para pensar uma questão de todos. Nesse, a questão é:',
        right: [
          'por que deixamos o elogio para o fim',
          'A frase de seu Orestes abre a pergunta, e a visita à cozinha é a resposta do autor.',
        ],
        wrong: [
          [
            'por que temos vergonha de chorar em público',
            'O choro da diretora e o do autor dão cor à cena, e ele até brinca com isso.',
          ],
          [
            'por que guardamos o que já não serve',
            'Um sino antigo sugere o tema, mas ninguém discute o que fazer com ele.',
          ],
          [
            'por que sentimos falta de quem parte',
            'A despedida é a cena. O que não sai da cabeça do autor é o que veio tarde.',
          ],
          [
            'por que alguns trabalhos valem menos',
            'Sino e cozinha são trabalhos pouco notados, e o texto passa perto disso sem compará-los a outros.',
          ],
        ],
      },
      {
        text: [
          '**3 de maio.** O sino tocou às cinco. Fiz mais um risco na parede: são quarenta. Peixe de novo. Damião recebeu carta da mulher, e eu li para ele duas vezes; em troca, ganhei quatro selos. Com dois arranjei um sabonete. Os outros dois me deram o lugar perto da janela. O novato ofereceu dinheiro pela minha coberta, e o corredor inteiro riu. De noite, gritos no andar de baixo.',
          source('Diário de um preso, escrito para este livro.'),
        ],
        q: 'Diários de presos são fontes históricas: mostram a cadeia por dentro. Essa página informa, sobretudo, sobre:',
        right: [
          'o modo como os presos negociavam',
          'Leitura, sabonete, janela: tudo tem preço em selos, e o dinheiro do novato não vale nada.',
        ],
        wrong: [
          [
            'a comida que se servia na prisão',
            'O peixe ocupa três palavras. Um historiador da alimentação as anotaria.',
          ],
          [
            'a forma de contar os dias na cela',
            'Os riscos estão lá, numa frase, antes do assunto que toma a página.',
          ],
          [
            'o medo que se sentia durante a noite',
            'Os gritos fecham a página, e o autor não diz o que sentiu.',
          ],
          [
            'a instrução de quem estava preso',
            'Sabemos que Damião não lê. Isso explica de onde vieram os selos.',
          ],
        ],
      },
      {
        text: [
          '**Em março:** Fui a última escolhida para o time, logo depois da bola reserva.',
          '**Em junho:** Meu bolo saiu tão duro que o cachorro o enterrou.',
          '**Em agosto:** Já sei remar em linha reta. Falta a canoa aprender.',
          '**Em outubro:** Minha voz é importante no coral: quando eu paro, os outros afinam.',
          source('Trechos de uma mesma aluna, escritos para este livro.'),
        ],
        q: 'A voz autoral é o que permite reconhecer alguém sem ver a assinatura. A dessa aluna está:',
        right: [
          'no humor com que ela ri de si',
          'Mudam o assunto e o mês, e em todos os trechos a piada é ela.',
        ],
        wrong: [
          [
            'nas palavras próprias da vida no rio',
            'Remar e canoa aparecem em agosto; nos outros trechos, não há rio.',
          ],
          [
            'nas comparações tiradas da cozinha',
            'O bolo é assunto de junho, e não uma imagem que ela repita.',
          ],
          [
            'no ritmo de frases que se interrompem',
            'As frases são curtas, mas vão até o fim, sem cortes nem reticências.',
          ],
          [
            'na opinião que ela defende com firmeza',
            'Ela diz que sua voz é importante, e a própria frase desmente isso.',
          ],
        ],
      },
      {
        text: [
          'Enchi seis folhas sobre o dia em que meu irmão foi para o quartel: a hora do barco, o pão que ele esqueceu na mesa, a camisa emprestada. Pus tudo em fila, li em voz alta, troquei as frases que tropeçavam. O jornal da escola aceitava uma folha. Entreguei as seis à inteligência artificial e fui jogar bola. Voltou uma página limpa, com a hora do barco. O pão ficou pelo caminho, e não sei dizer se fazia falta.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Cada etapa da escrita entregue à máquina é uma que se deixa de aprender. O autor perdeu a chance de aprender a:',
        right: [
          'decidir o que deixar de fora',
          'De seis folhas para uma, alguém teve de escolher. Não foi ele, e por isso ele não sabe o que pensar do pão.',
        ],
        wrong: [
          [
            'recordar os detalhes do que viveu',
            'O barco, o pão e a camisa saíram da memória dele.',
          ],
          ['achar uma ordem para os acontecimentos', 'Foi o que ele fez ao pôr tudo em fila.'],
          [
            'perceber os defeitos da própria frase',
            'Lendo em voz alta, ele ouviu os tropeços e os corrigiu.',
          ],
          [
            'dar razões a quem pensa diferente',
            'É parte de um artigo de opinião, e ele estava contando uma despedida.',
          ],
        ],
      },
      {
        text: [
          '**Aluna:** A professora deixa você perguntar, mas quem escreve sou eu. É sobre a venda da casa do meu avô.',
          '**Ferramenta:** O que aconteceu primeiro: a briga ou a placa de “vende-se”?',
          '**Aluna:** A briga. Não, a placa! A briga foi por causa dela.',
          '**Ferramenta:** E quando o seu avô ficou sabendo?',
          '**Aluna:** Depois de todo mundo. Então começo pela placa, e ele só entra no último parágrafo.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'Com permissão, a inteligência artificial pode perguntar e deixar a autoria com quem escreve. Essa ajudou a aluna a:',
        right: [
          'achar a sequência do que vai contar',
          'As perguntas são sobre o antes e o depois. A decisão de guardar o avô para o fim é dela.',
        ],
        wrong: [
          [
            'descobrir o assunto que estava evitando',
            'O assunto já estava escolhido na primeira fala.',
          ],
          [
            'perceber uma contradição na sua opinião',
            'Ela se corrige sobre a placa, mas o que muda é a lembrança, e não uma opinião.',
          ],
          [
            'imaginar um leitor que discorda dela',
            'Seria um bom pedido para fazer a um leitor crítico. Ninguém ali discorda.',
          ],
          [
            'cortar o que não fazia falta no texto',
            'Nada sai da história: a placa, a briga e o avô continuam nela.',
          ],
        ],
      },
      {
        q: 'Num artigo reflexivo sobre uma briga, lê-se: “Meu irmão largou o prato na mesa e saiu para o terreiro sem olhar para trás”. Que movimento a frase realiza?',
        right: ['Apresenta uma cena', 'Ela mostra o que aconteceu, e a reflexão partirá daí.'],
        wrong: [
          [
            'Arrisca uma interpretação',
            'Interpretar seria buscar o sentido: “talvez ele só quisesse ser ouvido”.',
          ],
          [
            'Confessa um sentimento',
            'O leitor adivinha a raiva do irmão, mas o autor não diz o que sentiu.',
          ],
          ['Levanta uma questão', 'Seria algo como “por que brigamos com quem amamos?”.'],
          [
            'Anuncia uma decisão',
            'A decisão olha para o futuro de quem escreve, e a frase narra o passado.',
          ],
        ],
      },
      {
        text: [
          'Em 1921, Clementina ditou à neta a sua fuga da fazenda, aos dezenove anos. Lembrou o nome do cachorro, o cheiro do barro, a modinha que vinha da casa-grande. A neta copiou tudo e pediu desculpas pelos palavrões. O administrador tinha anotado que a moça “sumiu sem motivo”. Achei a partitura da modinha: foi composta doze anos depois daquela noite. Continuo confiando no cheiro do barro. Só não sei onde pôr a música.',
          source('Anotação de uma historiadora, escrita para este livro.'),
        ],
        q: 'O testemunho de quem foi escravizado é fonte histórica, e pede cuidado na leitura. A dúvida da historiadora vem:',
        right: [
          'da memória, que mistura as épocas',
          'Passadas décadas, uma música de depois foi parar na noite da fuga. O resto não perde o valor por isso.',
        ],
        wrong: [
          [
            'do ponto de vista, que defende um lado',
            'O administrador conta a fuga do seu jeito, mas não é isso que a deixa sem saber.',
          ],
          ['da censura, que obriga o autor a calar', 'Até os palavrões ficaram no caderno.'],
          [
            'do editor, que corta o que lhe desagrada',
            'A neta se desculpou pelo que copiou, sinal de que não cortou.',
          ],
          [
            'da tradução, que troca o sentido das palavras',
            'Clementina ditou e a neta escreveu na mesma língua.',
          ],
        ],
      },
      {
        q: 'Aos setenta anos, uma ex-seringueira escreve sobre a infância, o casamento e a mudança para a cidade. Que gênero ela pratica?',
        right: ['Memórias', 'A vida é recontada à distância de muitos anos.'],
        wrong: [
          ['Diário', 'O diário acompanha os dias enquanto acontecem.'],
          ['Reportagem', 'O repórter apura a história dos outros.'],
          ['Artigo reflexivo', 'Ela narra sua trajetória, sem discutir uma questão geral.'],
          ['Ensaio acadêmico', 'Não há tese nem referências.'],
        ],
      },
      {
        q: 'Autorizada pelo professor, Bel pede críticas ao seu rascunho e declara o uso. Junto, cola na ferramenta o nome e o laudo médico de uma colega. Que cuidado ela esqueceu?',
        right: ['A privacidade dos dados', 'A vida da colega não era dela para entregar.'],
        wrong: [
          ['A permissão do professor', 'A regra da tarefa foi seguida.'],
          ['A transparência do uso', 'Ela contou como usou a ferramenta.'],
          ['A verificação dos fatos', 'O problema está no que entrou, e não no que saiu.'],
          ['A autoria das ideias', 'O rascunho é da própria Bel.'],
        ],
      },
      {
        q: 'Para o jornal da escola, Josué conta como perdeu o barco na semana passada e chegou à prova de carona. O texto acaba quando ele entra na sala, sem comentário nem conclusão. O que ele escreveu?',
        right: ['Um relato', 'Um episódio é contado aos outros, sem ser discutido.'],
        wrong: [
          ['Um diário', 'O diário registra os dias, com data, em geral para quem o escreve.'],
          [
            'Um texto de memórias',
            'Memórias reveem a vida muitos anos depois, e o caso tem uma semana.',
          ],
          [
            'Um artigo reflexivo',
            'Iria além do episódio, para pensar o que significa morar longe.',
          ],
          ['Um ensaio acadêmico', 'Defenderia uma tese, com conceitos e referências.'],
        ],
      },
    ],
  },
});
