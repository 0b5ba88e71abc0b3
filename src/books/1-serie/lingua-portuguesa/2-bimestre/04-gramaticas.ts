import { callout, heading, list, sortZones, table, topic } from '#book/write.ts';

export default topic({
  id: 'c04',
  title: 'Gramática normativa e gramática de usos',
  skills: ['EM13LP09'],

  reading: [
    '“Me passa a farinha?” Dois estudiosos ouvem a frase no almoço. O primeiro anota: “Não se deve começar frase com pronome átono; o recomendado é *passa-me*.” O segundo anota: “No Brasil, gente de toda escolaridade começa frases com *me*.”',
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
        q: 'Um livro afirma: “Evite a forma ‘fazem dois anos’; o correto é ‘faz dois anos’.” Que tipo de gramática fala assim?',
        right: ['Prescritiva', '“Evite” e “o correto” são palavras de quem recomenda um modelo.'],
        wrong: [
          ['Internalizada', 'Essa fica na cabeça do falante e não dá conselhos por escrito.'],
          ['Histórica', 'O trecho não acompanha a construção através dos séculos.'],
          ['Comparada', 'Não há outra língua posta ao lado do português.'],
          ['Descritiva', 'Ela registraria quem usa cada forma, sem mandar evitar.'],
        ],
      },
      {
        q: 'Aos quatro anos, sem ter ido à escola, Téo diz “eu fazi”, do mesmo jeito que diz “eu comi” e “eu bebi”. O que a fala dele mostra?',
        right: [
          'Uma regra deduzida pelo falante',
          'Téo percebeu um padrão e o aplicou: é a gramática internalizada em ação.',
        ],
        wrong: [
          [
            'Uma escolha ajustada à situação',
            'O menino não está alternando entre formal e informal.',
          ],
          ['Um modelo aprendido nos manuais', 'Os manuais trazem “fiz”, e ele ainda nem lê.'],
          [
            'Uma forma herdada de outro século',
            'Ele não recebeu “fazi” pronto; criou a forma por analogia.',
          ],
          ['Uma marca própria de sua região', 'Crianças do país inteiro fazem o mesmo.'],
        ],
      },
      {
        q: 'Ana diz “Cheguei no porto cedo”, e o manual recomenda “Cheguei ao porto cedo”. Em que ponto o uso e a tradição divergem?',
        right: ['Na regência do verbo', 'Muda a preposição que acompanha “chegar”: “em” ou “a”.'],
        wrong: [
          ['Na colocação do pronome', 'A frase não tem pronome átono para mudar de lugar.'],
          ['Na forma do objeto', 'É o caso de “vi ela” e “eu a vi”, que não ocorre aqui.'],
          ['No verbo de existência', 'Essa seria a troca de “haver” por “ter”.'],
          ['Na marca do plural', 'Tudo está no singular nas duas versões.'],
        ],
      },
      {
        q: 'Para comparar gramáticas, como pede a habilidade EM13LP09, a turma já leu o que o manual recomenda sobre “nós” e “a gente”. Que material mostra o outro lado, o do uso atual?',
        right: [
          'Um programa de auditório',
          'A fala espontânea de hoje é a matéria da gramática descritiva.',
        ],
        wrong: [
          ['Uma carta do século XIX', 'Mostra um uso real, mas de outra época.'],
          ['Um gabarito de concurso', 'O gabarito repete a prescrição do manual.'],
          ['Uma gramática do espanhol', 'Serviria para comparar duas línguas.'],
          ['Um dicionário de etimologia', 'Ele conta a origem das palavras.'],
        ],
      },
      {
        q: 'Numa entrevista para estoquista, Jonas acerta todas as contas, mas é recusado porque “quem fala puxado assim não aprende nada”. Como se chama o que ocorreu?',
        right: [
          'Preconceito linguístico',
          'O sotaque serviu de pretexto para negar uma capacidade que ele demonstrou.',
        ],
        wrong: [
          ['Mudança linguística', 'Nenhuma forma da língua se transformou no episódio.'],
          [
            'Adequação ao contexto',
            'Adequar é ajustar a fala à situação; aqui se julgou a inteligência de alguém.',
          ],
          ['Descrição de um uso', 'Quem descreve registra o sotaque sem dar nota à pessoa.'],
          ['Cobrança da norma-padrão', 'A norma-padrão não determina o sotaque de ninguém.'],
        ],
      },
      {
        q: 'Uma pesquisadora grava juízas e professores universitários em palestras e anota como eles realmente falam. O que ela está documentando?',
        right: ['A norma culta', 'É o uso real de pessoas muito escolarizadas em situação formal.'],
        wrong: [
          [
            'A norma-padrão',
            'O padrão é um modelo ideal, encontrado nos manuais e não em gravações.',
          ],
          ['A língua antiga', 'Os falantes gravados são de hoje.'],
          ['A fala íntima', 'Uma palestra é situação pública e vigiada.'],
          ['A norma popular', 'Essa é a dos falantes com menos acesso à escola.'],
        ],
      },
      {
        q: 'Numa aula baseada na variação, o professor escreve “nós vamos” e “a gente vai” no quadro. A turma conclui que a primeira cabe melhor num ofício, e a segunda, no futebol. A que pergunta a turma respondeu?',
        right: ['Quando usar cada uma?', 'Ligar a forma à ocasião é pensar em adequação.'],
        wrong: [
          ['Qual delas surgiu primeiro?', 'Essa é uma pergunta da gramática histórica.'],
          ['Qual delas se ouve mais?', 'Ninguém contou ocorrências.'],
          ['Que regra cada uma segue?', 'A concordância dos verbos não foi analisada.'],
          ['Quem costuma dizer cada uma?', 'A conclusão não separa grupos de falantes.'],
        ],
      },
      {
        q: 'Cinco mensagens avisam de uma ausência. Qual delas começa no registro formal e escorrega para o informal, de modo que precisa de conserto antes de ir à Secretaria?',
        right: [
          'Prezada diretora, amanhã eu furo.',
          'A saudação é de ofício, mas “furo” pertence à conversa de amigos.',
        ],
        wrong: [
          ['Foi mal, galera, tô fora amanhã.', 'É gíria desde a primeira palavra.'],
          [
            'Mana, comunico minha ausência.',
            'Faz o caminho inverso: abre íntima e termina solene.',
          ],
          [
            'Informo que não comparecerei amanhã.',
            'É formal do começo ao fim e pode seguir como está.',
          ],
          ['Amanhã não vai dar, viu?', 'Toda ela tem o tom de conversa entre conhecidos.'],
        ],
      },
    ],
  },
});
