/*
 * Builds a lesson on life writing as one literal handed to `topic` and exported as the default.
 * The reading comes first and introduces the terms diário, autoria, escrevivência, relação
 * intertextual and autoficção, which the later quizzes lean on. A one-question mini quiz then
 * applies its closing test of who lived, who tells and who altered the text, two open questions
 * ask for writing, and a ten-question quiz ends the lesson. Nothing here computes or keeps state,
 * so what has to stay consistent is the text itself: passages, answers and explanations quote one
 * another.
 */
import { callout, heading, quiz, source, table, topic } from '#book/write.ts';

/**
 * The final quiz's `key` holds ten letters from A to E, one per question, with each letter used
 * twice; adding or dropping a question means changing the key too. Each of those questions has one
 * `right` pair, answer then explanation, and four `wrong` pairs, while the mini quiz has three
 * bare wrong answers. Explanations quote their passage word for word, so edit both together. In
 * the first question the book version loses the smile on credit but keeps “raiva desta escada”,
 * “saudade do meu quintal” and “exige simpatia”; restoring the smile would leave “o humor” no
 * longer lost.
 */
export default topic({
  id: 's11',
  title: 'Escrever a própria vida',
  skills: ['EM13LP50'],

  reading: [
    'Uma mulher escreveu no caderno: “Hoje amanheceu chovendo fome.” O caderno passou por três revisores.',
    table(
      ['Quem mexeu', 'Como ficou'],
      ['O primeiro', '“Hoje amanheceu chovendo.”'],
      ['O segundo', '“Num dia chuvoso, a autora não se alimentou.”'],
      ['O terceiro', '“Hoje amanheceu chovendo fome (*sic*).”'],
    ),
    source('Frase e revisores inventados para este livro.'),
    '*Sic* quer dizer “estava assim mesmo”. O terceiro não tirou uma letra. Só pôs a frase atrás de um vidro.',

    heading('Os cadernos de Carolina'),
    'Carolina Maria de Jesus catava papel na favela do Canindé, em São Paulo. Quando achava um caderno com folhas limpas, guardava. Neles escreveu o **diário** que saiu em 1960 com o nome de *Quarto de despejo*. Para ela, a cidade era a sala de visitas, e a favela, o quarto em que se joga o que não serve. Num dia de fome, Carolina vê amarelos o céu e as árvores. Come, e as cores voltam ao lugar.',
    'O livro chegou às livrarias com a ajuda do jornalista Audálio Dantas, que cortou trechos e manteve a ortografia da autora. Foi respeito ou vitrine? Ainda se discute. Houve também quem duvidasse da **autoria**: uma catadora não escreveria assim. Ninguém pede esse recibo a um barão.',

    heading('Uma leitora em Belo Horizonte'),
    'Uma lavadeira mineira leu *Quarto de despejo*, viu-se ali e começou o próprio diário. Quem conta isso é a filha dela, Conceição Evaristo.',
    'Evaristo estreou em 1990 nos *Cadernos Negros*. Autores negros publicam essa série desde 1978, e no começo a pagavam do próprio bolso, porque o **mercado editorial** quase não batia à porta deles. Depois vieram o romance *Ponciá Vicêncio* (2003) e os contos de *Olhos d’água* (2014). No que dá nome ao livro, uma mulher percebe que esqueceu a cor dos olhos da mãe, e viaja só para olhar de novo.',
    'Escrever assim, com a vida de muita gente dentro de uma voz, ganhou dela um nome: **escrevivência**.',
    'Quando um texto responde a outro, há entre eles uma **relação intertextual**. Foi o caso dos dois trens, o de Manuel Bandeira e o de Solano Trindade. Aqui, a conversa deu a volta inteira: em 2021, outro diário de Carolina saiu sem os cortes antigos, e Conceição Evaristo estava entre as pessoas que cuidaram da edição.',

    heading('Emprestar a língua'),
    'Nem toda vida contada é a de quem escreve. Em *Torto arado* (2019), do baiano Itamar Vieira Junior, duas irmãs mexem na faca da avó, e uma delas perde a língua. A outra passa a falar pelas duas. A família planta e colhe numa fazenda sem ser dona de um palmo dela.',
    'Há ainda a **autoficção**. Nela, o autor põe a própria vida num romance, mistura o que inventou e não avisa onde.',
    'Diante de qualquer um desses livros, pergunte: **quem viveu, quem conta e quem mexeu depois?**',
    callout(
      'O revisor é você',
      'Chegou à sua mesa este trecho inventado: “Nós era cinco, e a rede era uma. A gente revezava o sono.” O que você corrige, o que deixa, e o que pergunta ao autor antes de pegar o lápis?',
    ),
  ],

  activities: [
    quiz('mini-s11', {
      title: 'Mini quiz: de quem é este “eu”?',
      questions: [
        {
          text: [
            'Olívia colheu café por trinta anos e nunca escreveu uma carta. Vanderlei passou um mês na casa dela e publicou um livro, que começa assim: “Eu, Olívia, nasci cansada.”',
            source('Caso inventado para este livro.'),
          ],
          q: 'Quem escolheu as palavras desse “eu”?',
          right: [
            'Vanderlei',
            'A vida é de Olívia, e a frase é dele. Talvez ela nunca tenha dito que nasceu cansada. Valeria a pena perguntar-lhe.',
          ],
          wrong: [['Olívia'], ['A editora'], ['O leitor']],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Invente uma personagem e escreva cinco linhas do diário dela, num dia comum. Qual das frases nenhum revisor poderia tocar?',
      hint: 'O vigia noturno de um museu talvez anotasse: “Hoje a estátua ganhou. Pisquei primeiro.” Se alguém trocar por “A noite foi tranquila”, a informação fica e o vigia some. Dê à sua personagem um trabalho, uma hora e uma mania. Depois, tente piorar cada frase. A que mais resistir é a resposta.',
    },
    {
      ask: 'Um jornalista quer contar a vida de uma moradora antiga do seu bairro. Que três perguntas ela deveria fazer antes de aceitar?',
      hint: 'Antes de emprestar uma escada, a gente quer saber para quê, até quando, e quem conserta se quebrar. Com uma história, dá para perguntar coisas parecidas. Pense no que poderia sair torto: o título, a foto, uma frase cortada ao meio. Qual das três ela não pode esquecer?',
    },
  ],

  quiz: {
    id: 'quiz-s11',
    label: 'Diário, escrevivência e autoficção',
    key: 'DEDABCECAB',
    questions: [
      {
        text: [
          '**No caderno:** “O dono do quarto cobra o aluguel no dia 1º. No dia 2, cobra que eu sorria. O aluguel eu pago, o sorriso fica fiado. Tenho saudade do meu quintal e raiva desta escada.”',
          '**No livro:** “O dono do quarto cobra o aluguel no dia 1º e exige simpatia. O aluguel eu pago. Tenho saudade do meu quintal e raiva desta escada.”',
          source('Trechos inventados para este livro.'),
        ],
        q: 'O que a autora perdeu quando mexeram no seu texto?',
        right: [
          'o humor',
          'O sorriso vendido fiado era dela. Sobrou a informação, sem a pessoa que ria.',
        ],
        wrong: [
          ['a raiva', 'A escada continua apanhando, palavra por palavra.'],
          ['a saudade', 'O quintal passou inteiro para o livro.'],
          ['a queixa', 'O dono do quarto ainda “exige simpatia”. Só que agora em tom de ofício.'],
          ['a franqueza', 'Ela continua dizendo tudo. A diferença está em como diz.'],
        ],
      },
      {
        text: [
          'Saiu no jornal que estudei à luz do poste e que isso serve de lição aos preguiçosos. O poste existe, sim. Mas eu lia gibi. Repeti de ano, durmo na aula de Química, e na prova caiu o que eu sabia. Por favor, não pendurem o meu retrato na escola. Eu ia ter de passar por ele todo dia, atrasada. *Iracy*',
          source('Carta inventada para este livro.'),
        ],
        q: 'Ao contar a própria história, Iracy recusa o papel de',
        right: [
          'modelo de esforço',
          'A “lição aos preguiçosos” e o retrato na parede faziam dela um exemplo. Ela prefere o gibi.',
        ],
        wrong: [
          ['vítima da pobreza', 'O poste sugere isso, mas a notícia queria admiração, e não pena.'],
          ['caso de sorte', 'É ela mesma que fala da sorte, para desmanchar o elogio.'],
          ['dado de pesquisa', 'O jornal contou uma pessoa só, e até demais.'],
          ['porta-voz da turma', 'Ninguém lhe pediu que falasse pelos colegas.'],
        ],
      },
      {
        text: [
          'Querida Malvina, li o seu livro numa noite. As palavras da sua terra ficam, e o leitor que vá atrás delas. Mudei três vírgulas, com a sua licença. O capítulo da febre é duro, e não peço que o amacie. Agora, a última página: a senhora vende a casa e sai rindo. Ninguém ri nessa hora! Não poderia ser outra coisa?',
          source('Carta de uma editora, inventada para este livro.'),
        ],
        q: 'Para publicar a vida de Malvina, a editora pede que ela',
        right: [
          'mude o final',
          'Malvina riu, e a editora acha que não devia. É a vida dela que está sendo corrigida.',
        ],
        wrong: [
          ['troque as palavras', 'As da terra dela “ficam”, e quem se mexe é o leitor.'],
          ['refaça a pontuação', 'Foram três vírgulas, e a editora já cuidou delas.'],
          ['suavize a doença', 'Ela diz que o capítulo é duro e o deixa como está.'],
          ['corte um capítulo', 'Nenhum capítulo sai. A última página é que incomoda.'],
        ],
      },
      {
        text: [
          '**Dia 9.** Escrevo porque o feijão demora. Pouco feijão custa mais a ferver, e o caderno distrai a barriga. Já descrevi a vizinha, a lata e o céu. Se ele não amolecer, descrevo o prefeito. Amanhã vejo se o saco baixou de preço.',
          '**Dia 10.** Reli. O céu ficou bom.',
          source('Diário inventado para este livro.'),
        ],
        q: 'No dia 9, escrever serve à autora sobretudo para',
        right: [
          'enganar a fome',
          'O caderno “distrai a barriga” enquanto a panela não resolve. O céu bonito veio de brinde.',
        ],
        wrong: [
          ['treinar o estilo', 'Ela gosta do que fez, mas só descobre isso no dia seguinte.'],
          ['atacar o prefeito', 'Ele é a ameaça final, caso o feijão continue duro.'],
          ['organizar as compras', 'O preço do saco ocupa uma frase, a última.'],
          [
            'guardar uma lembrança',
            'Todo diário acaba guardando. O motivo daquela hora era outro.',
          ],
        ],
      },
      {
        q: 'Quem escreve nesse gênero conta a própria vida sem saber o que lhe acontecerá amanhã. Trata-se',
        right: [
          'do diário',
          'Cada página tem a data e a ignorância do seu dia. Carolina escrevia sem saber que haveria um livro.',
        ],
        wrong: [
          ['da biografia', 'Ela é escrita por outra pessoa, que em geral já conhece o fim.'],
          [
            'da autobiografia',
            'É contada de longe, por quem olha para trás e pode arrumar o caminho.',
          ],
          ['da autoficção', 'Também parte da vida do autor, mas ele decide o que acontece amanhã.'],
          [
            'do romance',
            'O romancista pode até se perder. Quem vive a história, porém, é a personagem.',
          ],
        ],
      },
      {
        text: [
          'Carolina Maria de Jesus dizia que a cidade tem uma sala de visitas e um quarto de despejo. Eu faço faxina na sala de visitas. Ali o sofá usa capa, o relógio parou, e ninguém se senta. Aos domingos, no meu morro, somos trinta em volta de uma panela. Então me digam: em qual dos dois lugares se guarda o que ninguém usa?',
          source('Crônica inventada para este livro.'),
        ],
        q: 'Nessa relação intertextual, a cronista retoma a imagem de Carolina para',
        right: [
          'inverter os cômodos',
          'A sala coberta de panos virou o depósito, e o morro é que recebe visitas.',
        ],
        wrong: [
          ['acrescentar um cômodo', 'São os mesmos dois. A panela não ganhou cozinha na imagem.'],
          [
            'explicar sua origem',
            'Ela resume a imagem em uma linha e logo faz outra coisa com ela.',
          ],
          ['negar a diferença', 'A diferença é enorme. Mudou o lado em que está a vida.'],
          [
            'homenagear a autora',
            'Citar já é uma homenagem. O texto, porém, vai discutir com ela.',
          ],
        ],
      },
      {
        text: [
          'Os cadernos são da dona Doralice, vá lá. A fome, também. Vi a fila na livraria, e até sabão dá fila. O que não entendo é por que puseram o livro na estante dos poetas. Ali se ferve osso e se conta o troco! Um escritor, meus senhores, emprega o verbo “fulgir”.',
          source('Crítica de jornal inventada para este livro.'),
        ],
        q: 'O que o crítico não aceita no livro de Doralice?',
        right: [
          'o valor literário',
          'A estante é o que o ofende. Para ele, osso e troco não são assunto de escritor.',
        ],
        wrong: [
          ['a autoria', '“Vá lá” é má vontade, mas concede: os cadernos são dela.'],
          ['a verdade dos fatos', 'Ele admite a fome logo na segunda frase.'],
          ['o sucesso de vendas', 'Ele despreza a fila, e não nega que ela exista.'],
          ['o trabalho do editor', 'Do editor ele nem fala. A reclamação é com a livraria.'],
        ],
      },
      {
        text: [
          'O menino do livro se chama Ubaldo, como eu, mora na minha rua e perde o mesmo cachorro, no mesmo agosto. Escrevi tudo com “eu”, e não andava. Um dia, pus “ele”. Aí pude rir do menino, dar-lhe uma bronca, deixá-lo chorar sem me molhar. Perguntam se é tudo verdade. Respondo que ele é quem sabe.',
          source('Entrevista inventada para este livro.'),
        ],
        q: 'Para fazer da sua vida uma autoficção, o autor mudou',
        right: [
          'a pessoa que fala',
          'Do “eu” para o “ele” abriu-se uma distância, e nela coube o romance.',
        ],
        wrong: [
          ['o nome da personagem', 'É Ubaldo, como o autor.'],
          ['o lugar da história', 'Continua a rua em que ele mora.'],
          ['a ordem dos fatos', 'Só se sabe que o cachorro some em agosto, como na vida.'],
          ['o final do caso', 'O cachorro se perde nos dois. O resto, “ele é quem sabe”.'],
        ],
      },
      {
        q: 'A mãe de Conceição Evaristo respondeu a um livro com um diário. Quem respondeu ao trem de um poema com outro trem?',
        right: [
          'Solano Trindade',
          'O trem de Manuel Bandeira falava em café com pão. No dele, há gente com fome.',
        ],
        wrong: [
          [
            'Carolina Maria de Jesus',
            'Foi ela que recebeu a resposta: o diário nasceu do seu livro.',
          ],
          ['Itamar Vieira Junior', 'Em “Torto arado” há uma faca e duas irmãs.'],
          [
            'Maria Firmina dos Reis',
            'Ela contou um navio, e mais de oitenta anos antes desse trem.',
          ],
          ['João Cabral de Melo Neto', 'O retirante dele vai a pé, e responde aos autos de Natal.'],
        ],
      },
      {
        text: [
          'Dona Magnólia contou, e Pérsio gravou e escreveu. A ordem dos casos foi ideia da editora, que batizou o livro e tirou o capítulo do padre. Faltava a capa. Mandaram três, com mulheres tristes na janela. Dona Magnólia devolveu todas e pôs no envelope um retrato seu, de chapéu novo, mordendo uma melancia. O livro está na quarta edição.',
          source('Notícia inventada para este livro.'),
        ],
        q: 'Ao que tudo indica, quem viveu a história pôde decidir',
        right: [
          'a capa',
          'As mulheres da janela voltaram pelo correio. Quem recebe o leitor é a melancia.',
        ],
        wrong: [
          ['o título', 'Foi a editora que “batizou o livro”.'],
          ['o corte', 'O capítulo do padre saiu por decisão da editora.'],
          ['a ordem', 'Os casos são dela. A fila em que entraram, não.'],
          ['a escrita', 'Ela contou em voz alta. As palavras no papel são de Pérsio.'],
        ],
      },
    ],
  },
});
