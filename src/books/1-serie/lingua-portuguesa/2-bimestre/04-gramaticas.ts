/*
 * Builds one Portuguese lesson on prescriptive and descriptive grammar as plain data and exports
 * what topic returns. The nested calls to table, list, heading, callout, sortZones and source run
 * first, when the module loads, and their results sit beside bare strings in the arrays passed to
 * topic. The reading array is ordered prose, so moving an entry changes what later paragraphs
 * refer to. The sorting activity, open questions and quiz then draw on terms the reading
 * introduces, such as the map image, the norma-padrão and norma culta contrast, and adequação, so
 * rewording a definition there can unsettle answers further down.
 */
import { callout, heading, list, sortZones, source, table, topic } from '#book/write.ts';

/**
 * The quiz key holds one letter per question, eight for eight, all within A to E because each
 * question has one right and four wrong options. Adding, dropping or moving a question means
 * editing the key too: lined up in order, its third letter, D, belongs to the seu Osvaldo letter.
 * Each option pairs its text with an explanation that never cites a letter, so it reads correctly
 * in any position. In the table, the recommended form must come first, as in "Há peixe" before
 * "Tem peixe", because the next paragraph relies on that order. The id c04 is repeated in
 * sortZones.
 */
export default topic({
  id: 'c04',
  title: 'Gramática normativa e gramática de usos',
  skills: ['EM13LP09'],

  reading: [
    '“Me passa a farinha?” Dois estudiosos ouvem a frase no almoço. O primeiro anota: “Não se deve começar frase com pronome átono, como *me* ou *te*; o recomendado é *passa-me*.” O segundo anota: “No Brasil, gente de toda escolaridade começa frases com *me*.”',
    'O primeiro faz **gramática normativa**, ou **prescritiva**: diz como se deve falar e escrever em situações formais. O segundo faz **gramática descritiva**, ou **de usos**: observa como as pessoas de fato falam e procura as regras que elas seguem. Um dá conselhos; o outro tira retratos. A farinha chega do mesmo jeito.',
    table(
      ['O que varia', 'Tradição e uso'],
      ['**Lugar do pronome**', '*Empreste-me o lápis* e *Me empresta o lápis*'],
      ['**Verbo de existência**', '*Há peixe no açude* e *Tem peixe no açude*'],
      ['**Regência** (a preposição)', '*Assisti ao jogo* e *Assisti o jogo*'],
      ['**Forma do objeto**', '*Eu a vi ontem* e *Eu vi ela ontem*'],
      ['**Concordância**', '*Os meninos saíram* e *Os menino saiu*'],
    ),
    'Em cada par, a primeira forma é a que a tradição recomenda; a segunda, uma que se ouve no Brasil.',
    'Toda fala tem regra. Há quem diga “os menino”, marcando o plural só na primeira palavra, mas ninguém diz “menino os”. Esse saber que cada falante adquire na infância, sem aula, é a **gramática internalizada**.',

    heading('Um mapa não é o território'),
    'A gramática normativa é como um mapa que só mostra as estradas principais: é útil, mas deixa de fora ramais e varadouros por onde muita gente passa. E mapas envelhecem. *Vossa mercê* virou *você*, e o próprio português nasceu do latim falado. A **mudança linguística** não é decadência: acontece em todas as línguas vivas, e quem a estuda ao longo dos séculos faz **gramática histórica**. Já a **gramática comparada** põe línguas diferentes lado a lado.',

    heading('Padrão, culta, popular'),
    list(
      '**Norma-padrão**: o modelo ideal, fixado nos manuais e inspirado em escritores do passado.',
      '**Norma culta**: o uso real das pessoas muito escolarizadas em situações formais. Nem sempre coincide com o modelo.',
      '**Normas populares**: os usos de quem teve menos acesso à escola, com regras próprias.',
    ),
    'A escola ensina a norma-padrão porque leis, concursos e documentos a exigem, e dominá-la abre portas. O **ensino baseado na variação** faz isso comparando os usos e perguntando qual convém a cada situação: é a ideia de **adequação**. Um requerimento pede **registro formal**; um recado ao primo, **registro informal**. Comparar gramáticas desse modo é o que propõe a habilidade EM13LP09.',
    callout(
      'Não confunda',
      'Pedir um relatório na norma-padrão é cobrar adequação. Concluir que um candidato é incapaz por causa do sotaque é **preconceito linguístico**, assunto do tópico 6.',
    ),
  ],

  activities: [
    sortZones('c04', {
      title: 'Conselho ou retrato?',
      zones: [
        {
          emoji: '📏',
          label: 'Gramática normativa',
          items: [
            'Não se diz “para mim fazer”.',
            'Prefira “haver” a “ter”.',
            'O verbo deve ir para o plural.',
          ],
        },
        {
          emoji: '📷',
          label: 'Gramática descritiva',
          items: [
            '“Vós” quase sumiu da fala.',
            '“Tu” e “você” convivem no país.',
            'Na conversa, “está” vira “tá”.',
          ],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Anote três frases ouvidas hoje que um manual corrigiria. Descreva a regra que o falante seguiu, sem usar a palavra “erro”.',
      hint: 'Trabalhe como quem tira um retrato. Onde ficou o pronome? Em que palavra apareceu o plural? Invente outra frase do mesmo tipo e veja se a pessoa a diria: se sim, você achou uma regra.',
    },
    {
      ask: 'Peça a mesma coisa, a troca de uma lâmpada, a um amigo e à direção da escola. O que mudou de um texto para o outro?',
      hint: 'Escreva primeiro o pedido que sai mais fácil. Ao passar para o outro, repare na saudação, no tratamento, no verbo do pedido e na despedida. Faça uma lista das trocas em duas colunas.',
    },
  ],

  quiz: {
    id: 'q04',
    key: 'CADBECAD',
    questions: [
      {
        text: [
          'Passei a manhã na fila do banco com um caderninho. Minha avó diria “havia muita gente”; o manual que levo na bolsa, também. Anotei “tinha” trinta e uma vezes: de estudantes, de um juiz aposentado, da moça do caixa. “Havia” apareceu duas, no microfone do gerente. Um menino de quatro anos disse “tinha gente demais”, e ninguém o ensinou. Em outubro, repito a conta na porta do fórum.',
          source('Diário de pesquisa escrito para este livro.'),
        ],
        q: 'Cada tipo de gramática faz à língua uma pergunta. Com essa pesquisa, a autora quer saber',
        right: [
          'quem usa cada forma, e em que situação',
          'Ela ouve, conta e anota quem falou e onde: é gramática descritiva, ou de usos.',
        ],
        wrong: [
          [
            'qual das formas se recomenda escrever',
            'É a pergunta da gramática normativa. O manual está na bolsa, e ali ficou.',
          ],
          [
            'qual das formas é a mais antiga da língua',
            'A avó lembra outra geração, mas a gramática histórica percorreria séculos.',
          ],
          [
            'como uma criança aprende regras sem aula',
            'O menino mostra a gramática internalizada; ele é um entre os muitos ouvidos.',
          ],
          [
            'como outras línguas dizem a mesma coisa',
            'Na gramática comparada, haveria outra língua ao lado do português.',
          ],
        ],
      },
      {
        q: 'Há quem compare a gramática normativa a um mapa que só mostra as estradas principais. Com essa imagem, quer-se dizer que ela',
        right: [
          'deixa de lado formas que muita gente usa',
          'Ramais e varadouros existem, mesmo fora do mapa. Assim também “tem peixe” e “vi ela”.',
        ],
        wrong: [
          [
            'perde a validade à medida que a língua muda',
            'Mapas envelhecem, de fato, mas a imagem fala do que eles não mostram.',
          ],
          [
            'orienta quem chega a uma situação nova',
            'É uma utilidade do mapa; o “só” da comparação aponta para o limite dele.',
          ],
          [
            'resulta do trabalho de quem estuda a língua',
            'Vale para qualquer gramática, inclusive a de usos.',
          ],
          [
            'muda conforme a região em que se fala',
            'A norma-padrão é um modelo único; o que varia com a região é o uso.',
          ],
        ],
      },
      {
        text: [
          'Seu Osvaldo, o senhor ensina espanhol há trinta anos e sabe o que é cuidar de uma língua. Entendo a sua tristeza quando um universitário escreve “cê”. Não sei se o “cê” vai durar, e eu mesma não o poria num ofício. Mas esse “você” que o senhor quer salvar foi, um dia, “vossa mercê” dito às pressas. Imagine a carta que os avós daquele tempo mandariam ao jornal.',
          source('Carta escrita para este livro.'),
        ],
        q: 'A carta responde a quem vê decadência na mudança da língua. Seu argumento é que',
        right: [
          'a forma antiga também já foi novidade',
          '“Você” nasceu do mesmo modo que “cê”, e a língua seguiu viva.',
        ],
        wrong: [
          [
            'a forma nova também segue regras',
            'Seria um bom argumento, e verdadeiro, mas a carta não descreve regra alguma.',
          ],
          [
            'a forma nova já é de gente estudada',
            'O universitário aparece como motivo da tristeza de seu Osvaldo.',
          ],
          [
            'a forma nova pode sumir em pouco tempo',
            'A autora admite que não sabe, e não se apoia nisso.',
          ],
          [
            'outras línguas mudam do mesmo modo',
            'O espanhol entra na carta como profissão do leitor, sem exemplo de mudança.',
          ],
        ],
      },
      {
        q: 'Para comparar gramáticas, a turma já ouviu como as pessoas usam “ter” e “haver” hoje. Que material mostra o outro lado, o da forma que se cobra atualmente como correta?',
        right: ['Um gabarito de concurso', 'Ele aplica a prescrição da gramática normativa.'],
        wrong: [
          [
            'Um programa de auditório',
            'A fala espontânea é matéria da gramática descritiva, e a turma já a ouviu.',
          ],
          ['Uma carta do século XIX', 'Mostra um uso real, de outra época, sem ditar regra.'],
          ['Uma gramática do espanhol', 'Serviria para comparar duas línguas.'],
          ['Um dicionário de etimologia', 'Ele conta a origem das palavras.'],
        ],
      },
      {
        text: [
          '**Vaga:** auxiliar de cozinha. **Candidata:** Jandira, nove anos de experiência.',
          'Fez o prato do teste em vinte minutos, bem temperado. Contou que no outro restaurante “nós fazia de tudo”. Não corrigi; falei de modo simples, para deixá-la à vontade. **Parecer:** pouca cabeça para o serviço. Chamar o segundo colocado.',
          source('Ficha de entrevista escrita para este livro.'),
        ],
        q: 'No parecer, quem entrevistou Jandira',
        right: [
          'tomou o modo de falar por incapacidade',
          'O teste foi bom; o que pesou foi a concordância. É preconceito linguístico.',
        ],
        wrong: [
          [
            'cobrou a norma que o cargo exigia',
            'Cobrar adequação seria pedir outra forma num texto formal, e a vaga era na cozinha.',
          ],
          [
            'descreveu um uso sem lhe dar valor',
            'A frase foi anotada como num retrato, mas o parecer a transformou em defeito.',
          ],
          [
            'ajustou a própria fala à situação',
            'Isso aconteceu durante a conversa; o parecer é outra coisa.',
          ],
          [
            'apontou uma mudança em curso na língua',
            'A ficha não compara épocas: julga uma pessoa.',
          ],
        ],
      },
      {
        q: 'Um revisor abre o manual e segue o modelo ideal de língua que está ali, inspirado em escritores do passado. Em que ele se apoia?',
        right: [
          'Na norma-padrão',
          'É o modelo fixado nos manuais, que nem sempre coincide com o uso.',
        ],
        wrong: [
          [
            'Na norma culta',
            'Essa é o uso real de pessoas muito escolarizadas, e teria de ser observada.',
          ],
          ['Na norma popular', 'É a dos falantes com menos acesso à escola, com regras próprias.'],
          ['Na gramática internalizada', 'Esse saber vem da infância e dispensa manual.'],
          ['Na gramática de usos', 'Ela retrata como se fala de fato, sem propor um ideal.'],
        ],
      },
      {
        text: [
          list(
            'Cada dupla traz um pedido de desculpas que ouviu e conta quem falou.',
            'No quadro, marcamos quantas trouxeram “perdão”, “desculpa” e “foi mal”.',
            'A dupla fica com um deles e desenha sua árvore de família: de que palavra é filho, o que já quis dizer, por onde passou.',
            'Cartas antigas, o manual e o dicionário ficam abertos na mesa.',
          ),
          source('Plano de aula escrito para este livro.'),
        ],
        q: 'Nesse ensino baseado na variação, a turma exercita sobretudo',
        right: [
          'a busca da origem de cada expressão',
          'A árvore de família é o trabalho maior, e ela mostra a língua mudando no tempo.',
        ],
        wrong: [
          [
            'a escolha da forma conforme a ocasião',
            'Pedir desculpas daria uma boa aula de adequação, mas ninguém refaz o pedido para outro ouvinte.',
          ],
          [
            'a consulta às regras da norma-padrão',
            'O manual está à mão para as dúvidas, e o desenho pede outra coisa.',
          ],
          [
            'a contagem das formas mais ouvidas',
            'Ela é feita no quadro, como preparo para a tarefa das duplas.',
          ],
          [
            'a comparação entre grupos de falantes',
            'Diz-se quem falou, no começo, e a aula logo passa à história das palavras.',
          ],
        ],
      },
      {
        text: [
          'Prezada diretora Alzira: solicito à senhora a liberação da quadra no próximo sábado, das 8h às 11h, para o ensaio da festa junina. O zelador aceitou abrir o portão, e nós varreremos tudo antes de sair. Valeu, tamo junto! Tadeu, 1º ano B.',
          source('Pedido escrito para este livro.'),
        ],
        q: 'Um pedido à direção da escola costuma exigir o registro formal. Nesse, o que destoa é',
        right: [
          'a despedida que fecha o texto',
          '“Valeu, tamo junto!” cairia bem entre amigos. Ali, “Agradeço a atenção” manteria o tom.',
        ],
        wrong: [
          ['a saudação que abre o texto', '“Prezada diretora” é uma abertura formal.'],
          ['o verbo que apresenta o pedido', '“Solicito” é mais formal até do que “peço”.'],
          ['o tratamento dado à leitora', '“A senhora” convém a quem dirige a escola.'],
          [
            'a promessa que se faz em troca',
            'Varrer é serviço simples, mas a forma “varreremos” é bem formal.',
          ],
        ],
      },
    ],
  },
});
