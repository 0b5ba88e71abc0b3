import { callout, heading, memory, table, topic } from '#book/write.ts';

export default topic({
  id: 'c19',
  title: 'Revisão do bimestre',
  skills: ['EM13LP02', 'EM13LP09', 'EM13LP12', 'EM13LP32', 'EM13LP50'],

  reading: [
    'A rádio da escola vai pôr no ar um programa sobre a cheia do rio, e a pauta caiu na sua mão. Você precisa entrevistar uma moradora sem rir do jeito dela, conferir um áudio alarmante, explicar um estudo, escolher um poema para a abertura e fechar com uma proposta. Sem perceber, vai usar o bimestre inteiro.',
    'Antes de ler os quadros, cubra a coluna da direita e tente dizer o que há nela. Puxar da memória ensina mais do que reler.',

    heading('O texto e a língua (tópicos 1 a 7)'),
    table(
      ['Ideia', 'Em uma linha'],
      ['**Coerência**', 'Sentido do conjunto: continuidade, progressão, não contradição'],
      ['**Coesão**', 'Costura visível: retomadas e conectivos'],
      ['**Relações lógicas**', 'Causa, tese, exemplo, comparação, solução'],
      ['**Gramáticas**', 'A normativa recomenda; a descritiva observa'],
      ['**Variação**', 'Muda com lugar, época, grupo e situação'],
      ['**Preconceito linguístico**', 'Julga a pessoa pela fala'],
      ['**Texto dramático**', 'Falas, rubricas e conflito'],
    ),

    heading('A pesquisa (tópicos 8 a 10)'),
    'Pergunte à fonte quem assina, quando, com que provas e com que interesse. Entre duas fontes pode haver **coincidência**, **complementaridade** ou **contradição**. Na divulgação científica, desconfie da manchete que apaga o *talvez*, troca ratos por gente, generaliza ou vê causa onde há só correlação.',

    heading('A literatura (tópicos 11 a 14)'),
    table(
      ['Barroco', 'Arcadismo'],
      ['Século XVII, Bahia', 'Século XVIII, Minas'],
      ['Conflito, fé e culpa', 'Equilíbrio, razão e campo'],
      ['Antíteses, inversões, excesso', 'Clareza e simplicidade'],
      ['Gregório, Vieira', 'Cláudio, Gonzaga'],
    ),
    'Os textos conversam por citação, alusão, paráfrase, paródia e pastiche, ou por partilharem um tema. E mudam de linguagem quando viram filme, canção ou peça.',

    heading('A escrita (tópicos 15 a 18)'),
    'Os quatro tópicos formam uma escada. No 15 você aprendeu a **dar crédito** às fontes. No 16, a **explicar** para quem não sabe. No 17, a **revisar**. No 18, a **defender uma tese** e **propor** uma intervenção, com agente, ação, meio, finalidade e detalhamento. Cada degrau se apoia nos anteriores: a redação usa a fonte como repertório, a explicação como argumento e a revisão como último cuidado.',
    callout(
      'Como estudar para a prova',
      'Volte aos quizzes e leia as explicações das questões que errou. Invente um exemplo seu para cada conceito que confundiu. Depois ensine o assunto a alguém de casa: o ponto em que você gaguejar é o que falta estudar.',
    ),
  ],

  activities: [
    memory('c19', {
      title: 'Memória do bimestre',
      crown: false,
      pairs: [
        ['Anáfora', 'Retoma o que já foi dito'],
        ['Jargão', 'Fala de uma profissão'],
        ['Rubrica', 'Instrução para a cena'],
        ['Cultismo', 'Jogo de palavras barroco'],
        ['Écfrase', 'Descrição de obra visual'],
        ['Tese', 'Opinião a defender'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escreva a abertura do programa de rádio sobre a cheia, em dez linhas, usando três coisas que aprendeu no bimestre.',
      hint: 'Escolha uma de cada bloco, por exemplo uma antítese, uma fonte bem apresentada e um conectivo de concessão. Lembre que o ouvinte não pode reler: diga o texto em voz alta antes de passar a limpo.',
    },
    {
      ask: 'Releia algo que você escreveu no começo do ano. O que faria diferente hoje?',
      hint: 'Olhe primeiro de longe, para a ordem das ideias, e depois de perto, para as frases. Aponte um acerto e dois consertos, chamando cada um pelo nome que aprendeu, e reescreva só o trecho mais fraco.',
    },
  ],

  quiz: {
    id: 'q19',
    key: 'BDACEBDACEB',
    questions: [
      {
        q: '“Meu irmão é filho único. Por isso, ele divide o quarto comigo.” O trecho tem pronome e conectivo. Qual é o seu problema?',
        right: [
          'Falta conciliar os fatos',
          'Quem tem irmão não é filho único: há coesão, mas não coerência.',
        ],
        wrong: [
          ['Falta retomar o sujeito', '“Ele” retoma “meu irmão”.'],
          ['Falta ligar as frases', '“Por isso” faz a ligação, ao menos na forma.'],
          ['Falta informação nova', 'A segunda frase acrescenta o quarto dividido.'],
          ['Falta manter o assunto', 'As duas falam do mesmo rapaz.'],
        ],
      },
      {
        q: '“O açaí ficou mais caro; porém, as vendas caíram.” O autor queria mostrar que o segundo fato resulta do primeiro. Que expressão deve substituir “porém”?',
        right: ['por isso', 'Apresenta a queda das vendas como consequência do preço.'],
        wrong: [
          ['ainda assim', 'Manteria a ideia de surpresa, e a queda era de esperar.'],
          ['ou seja', 'Trataria um fato como tradução do outro.'],
          ['além disso', 'Somaria os fatos, sem dizer que um provoca o outro.'],
          ['afinal', 'Faria das vendas a justificativa do preço.'],
        ],
      },
      {
        q: 'Um poema diz: “Sou anjo e lodo, ardo em gelo, Senhor.” Outro: “À sombra do ingá, tranquilo, toco a flauta.” Que par descreve, nessa ordem, os dois versos que inventamos?',
        right: ['Conflito e sossego', 'A alma dividida é barroca; o descanso no campo é árcade.'],
        wrong: [
          ['Elogio e saudade', 'Não há homenageado nem ausência.'],
          ['Bucolismo e culpa', 'O campo está no segundo, e a culpa, no primeiro.'],
          ['Heroísmo e deboche', 'Nenhum feito é narrado, e ninguém é ridicularizado.'],
          ['Sátira e devoção', 'O primeiro não zomba de ninguém, e o segundo não reza.'],
        ],
      },
      {
        q: 'O estudo conclui: “Em doze atletas adultos, o suco reduziu o cansaço.” A manchete anuncia: “Suco reduz o cansaço de qualquer pessoa.” Que distorção ocorreu?',
        right: ['Ampliou o grupo estudado', 'O que se viu em doze atletas foi estendido a todos.'],
        wrong: [
          ['Inventou um especialista', 'A manchete não cita ninguém.'],
          ['Trocou cobaias por gente', 'Os participantes já eram humanos.'],
          ['Inverteu o resultado', 'Nos dois textos o cansaço diminui.'],
          ['Apagou um modalizador', 'A conclusão não tinha “talvez” nem “pode”.'],
        ],
      },
      {
        q: 'A conclusão de uma redação diz: “Cabe ao Ministério da Saúde, órgão federal, por meio de parcerias com as rádios, a fim de reduzir a dengue.” O que o leitor fica sem saber?',
        right: ['O que se fará', 'Falta o verbo da ação: divulgar, orientar, vacinar?'],
        wrong: [
          ['Como se fará', 'As parcerias com as rádios são o meio.'],
          ['Para que se fará', 'O objetivo é reduzir a dengue.'],
          ['De que esfera é o órgão', 'O detalhamento informa que é federal.'],
          ['Quem fará', 'O Ministério da Saúde é o agente.'],
        ],
      },
      {
        q: 'Uma estudante admira Gregório de Matos e compõe, sem zombar dele nem copiar verso algum, um soneto cheio de antíteses e inversões, que parece de 1690. Que relação seu texto tem com os do poeta?',
        right: ['Pastiche', 'Ela imita um estilo, em homenagem.'],
        wrong: [
          ['Paródia', 'Faltam a zombaria e a torção do sentido.'],
          ['Paráfrase', 'Ela não rediz um poema determinado.'],
          ['Alusão', 'Não é um aceno de passagem: o soneto inteiro segue o modelo.'],
          ['Citação', 'Nenhuma palavra de Gregório foi reproduzida.'],
        ],
      },
      {
        q: 'Um aluno escreve, com palavras suas e sem alterar a ideia: “Segundo Nunes, a friagem afeta a pesca.” O que precisa acrescentar ali para completar a indicação da fonte?',
        right: ['O ano', 'A paráfrase pede autor e data.'],
        wrong: [
          ['A cidade', 'O lugar da publicação não entra no corpo do texto.'],
          ['O sobrenome', 'Nunes já está identificado.'],
          ['A editora', 'Ela vai na referência, no fim do trabalho.'],
          ['As aspas', 'Elas só cercam palavras copiadas.'],
        ],
      },
      {
        q: 'Sobre a mesma festa, no mesmo dia, um jornal diz que a praça ficou lotada do começo ao fim, e outro, que ficou vazia o tempo todo. Como as fontes se relacionam?',
        right: ['Uma exclui a outra', 'É contradição, e cabe investigar quem esteve lá.'],
        wrong: [
          ['Uma confirma a outra', 'Haveria coincidência se dissessem o mesmo.'],
          ['Uma completa a outra', 'Os relatos não podem ser somados.'],
          ['Uma copia a outra', 'Uma cópia repetiria a informação.'],
          ['Uma atualiza a outra', 'As duas cobrem o mesmo período.'],
        ],
      },
      {
        q: 'Diante dos colonos do Maranhão, Vieira repreende os peixes grandes por devorarem os pequenos. Nessa alegoria, quem corresponde aos peixes pequenos?',
        right: [
          'Os pobres e os cativos',
          'Os explorados são devorados pelos poderosos, que ouvem a acusação sem ser nomeados.',
        ],
        wrong: [
          ['Os invasores holandeses', 'Eles são assunto de outro sermão de Vieira.'],
          ['Os senhores e os mercadores', 'Esses são os grandes, que vivem do trabalho alheio.'],
          [
            'Os juízes da Inquisição',
            'O conflito do sermão é com os colonos, e os juízes tinham poder.',
          ],
          ['Os pregadores jesuítas', 'O pregador é quem fala aos peixes.'],
        ],
      },
      {
        q: 'Na redação, Lia percebe que o corretor pode não saber o que é “assoreamento” e compara o rio a uma bacia que se enche de areia. Que aprendizado dos tópicos de escrita ela aproveitou?',
        right: [
          'Explicar para o leigo',
          'A analogia vem do artigo de divulgação e fortalece o argumento.',
        ],
        wrong: [
          ['Dar crédito à fonte', 'Nenhum autor foi citado.'],
          ['Declarar uma tese', 'A comparação esclarece um termo, sem tomar posição.'],
          ['Propor uma intervenção', 'Ainda não se disse o que fazer com o rio.'],
          ['Comentar o texto alheio', 'Ela trabalha no próprio texto.'],
        ],
      },
      {
        q: 'Ao comentar a redação de um colega, Davi começa dizendo que a abertura ficou ótima e só então aponta um parágrafo repetido. Que princípio dos tópicos de escrita ele segue?',
        right: ['O elogio antes da crítica', 'A devolutiva reconhece primeiro o que funcionou.'],
        wrong: [
          [
            'O conjunto antes do detalhe',
            'Isso seria rever a estrutura antes das vírgulas, e ele não fala de vírgulas.',
          ],
          ['A fonte antes da citação', 'Não há fala alheia a apresentar.'],
          [
            'A tese antes dos argumentos',
            'Isso vale para o planejamento, e o texto já está escrito.',
          ],
          ['O roteiro antes do rascunho', 'O rascunho já foi feito.'],
        ],
      },
    ],
  },
});
