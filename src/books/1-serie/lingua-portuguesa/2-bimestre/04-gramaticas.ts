import { callout, heading, list, sortZones, table, topic } from '#book/write.ts';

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
        q: 'No recreio, Téo diz “me empresta aí”. Minutos depois, na sala da diretora, diz “a senhora poderia me emprestar?”. O que a diferença entre as duas frases mostra?',
        right: [
          'Um ajuste à situação',
          'Ele troca de registro conforme o lugar e o ouvinte: é a adequação.',
        ],
        wrong: [
          [
            'Uma regra deduzida na infância',
            'Toda fala tem regras assim, mas o que mudou de uma frase à outra foi a ocasião.',
          ],
          ['Uma mudança histórica da língua', 'Essa leva gerações, e aqui se passaram minutos.'],
          ['Um preconceito contra a fala', 'Ninguém foi julgado pelo modo de falar.'],
          ['Uma marca da região', 'O falante é o mesmo, e as duas formas se ouvem no país todo.'],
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
        q: 'A chefe devolve o relatório de Jonas: “O conteúdo está ótimo. Só troque ‘os produto chegou’ por ‘os produtos chegaram’, pois o documento vai para o banco.” O que ela fez?',
        right: [
          'Cobrou a norma-padrão',
          'Pediu a forma que o documento exige, sem julgar quem o escreveu.',
        ],
        wrong: [
          [
            'Mostrou preconceito linguístico',
            'Haveria preconceito se ela concluísse que Jonas é incapaz.',
          ],
          ['Descreveu um uso popular', 'Quem descreve registra a forma sem mandar trocá-la.'],
          ['Apontou uma mudança da língua', 'Ela não compara épocas.'],
          ['Adotou o registro informal', 'O pedido vai na direção contrária, a da formalidade.'],
        ],
      },
      {
        q: 'Um revisor não grava ninguém: abre o manual e segue um modelo ideal, inspirado em escritores do passado, que ainda hoje se cobra. Em que ele se apoia?',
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
        q: 'Numa aula sobre variação, a turma grava uma hora de conversa no pátio e conta: “a gente” aparece quarenta vezes, e “nós”, nove. A que pergunta a turma respondeu?',
        right: [
          'Qual delas se ouve mais?',
          'Contar ocorrências mede a frequência, trabalho da gramática descritiva.',
        ],
        wrong: [
          [
            'Quando usar cada uma?',
            'Para falar de adequação, seria preciso comparar ocasiões diferentes.',
          ],
          ['Qual delas surgiu primeiro?', 'Essa é uma pergunta da gramática histórica.'],
          ['Que regra cada uma segue?', 'A concordância dos verbos não foi analisada.'],
          ['Quem costuma dizer cada uma?', 'A contagem não separa grupos de falantes.'],
        ],
      },
      {
        q: 'Cinco mensagens avisam de uma ausência. Qual delas fica no registro informal do começo ao fim, mas sem recorrer a gíria?',
        right: [
          'Amanhã não vai dar, viu?',
          '“Não vai dar” e “viu?” têm tom de conversa e são de uso geral.',
        ],
        wrong: [
          [
            'Prezada diretora, amanhã eu furo.',
            'Abre como ofício e escorrega para a gíria “furo”.',
          ],
          [
            'Foi mal, galera, tô fora amanhã.',
            'É toda informal, mas “foi mal” e “galera” são gírias.',
          ],
          ['Mana, comunico minha ausência.', 'Abre íntima e termina solene.'],
          ['Informo que não comparecerei amanhã.', 'É formal da primeira à última palavra.'],
        ],
      },
    ],
  },
});
