/*
 * Builds the topic `c02` as one nested value and exports it as the default. The reading first
 * contrasts two kinds of dictatorship in a table, then names the tools of the total one, and ends
 * with the steps by which it came to power. The sorting activity turns the table's contrast into
 * scenes, while the quiz takes up the tools and the steps: its last question retells the German
 * sequence of 1933 with an invented country. Because of this, the terms set in bold in the reading
 * need to stay the same words that the quiz options and explanations use.
 */
import { callout, figure, heading, list, sortZones, source, table, topic } from '#book/write.ts';

/**
 * In `sortZones` each scene sits inside the zone it belongs to, so moving a scene to the other
 * `items` list changes its correct answer. The `label` of a zone fills `{zone}` in `says`:
 * 'combina com a {zone}' becomes 'combina com a ditadura autoritária', so a new label must be a
 * feminine singular noun phrase to fit the article. The quiz `key` needs as many letters as there
 * are questions, five here. Explanations name options by content, not by letter, so they still
 * read correctly in any option order, but some count details: 'uma das seis ordens' relies on the
 * radio text keeping six orders.
 */
export default topic({
  id: 'c02',
  title: 'Totalitarismo',
  skills: ['EM13CHS501', 'EM13CHS602'],

  reading: [
    'No fim de uma reunião, alguém propõe uma salva de palmas a Stalin, que governa a União Soviética e nem está na sala. Todos se levantam. Passam três minutos, cinco, oito. As mãos doem, e ninguém tem coragem de ser o primeiro a parar. Aos onze minutos, o diretor de uma fábrica de papel se senta. Na mesma noite, é preso.',
    'Quem conta é o escritor russo Aleksandr Soljenítsin, em *Arquipélago Gulag* (1973). Ele também foi preso, por causa de umas cartas.',

    heading('Obedecer não basta'),
    'Ditaduras há muitas, e quase todas querem silêncio. No século XX apareceu um tipo que queria mais: mandar no trabalho, na escola, na amizade, no que se pensa antes de dormir. É o **totalitarismo**. Os exemplos mais estudados são a Alemanha nazista, de Adolf Hitler, e a União Soviética no tempo de Josef Stalin. A Itália fascista, onde a palavra virou elogio ao Estado, quis chegar lá.',
    table(
      ['Ditadura autoritária', 'Ditadura totalitária'],
      ['Proíbe a oposição.', 'Exige adesão: um **partido único** em toda parte.'],
      ['Censura o que a incomoda.', 'Produz a verdade do dia, pela **propaganda**.'],
      ['Prende adversários.', 'Também prende quem não fez nada, para que todos temam.'],
      ['Deixa em paz quem fica quieto.', 'Estranha quem fica quieto.'],
    ),
    'Três peças fazem a máquina andar. O **culto à personalidade** transforma o chefe em pai, gênio e salvador. O **bode expiatório** é o grupo que leva a culpa de tudo; na Alemanha, foram sobretudo os judeus. E a **polícia política** vigia com a ajuda da **delação**: o vizinho denuncia o vizinho.',

    heading('Sozinho no meio da multidão'),
    'A filósofa **Hannah Arendt**, judia alemã que fugiu do nazismo, procurou entender por que tanta gente aderiu. Uma de suas respostas está no livro *Origens do Totalitarismo* (1951): o regime corta os laços entre as pessoas. Sindicato, clube e grupo de jovens fecham ou viram seções do partido. Isolado, cada um se agarra ao laço que sobrou.',
    figure('02-lacos.svg', {
      alt: 'À esquerda, seis pessoas ligadas umas às outras por muitas linhas. À direita, as mesmas seis pessoas, sem cor, ligadas apenas a um prédio do governo que está no centro.',
      caption: 'Qual dos dois grupos resiste melhor se uma linha for cortada?',
    }),
    'Veja como isso chega a uma criança. As perguntas são da caderneta escolar de uma República da Aurora que inventamos:',
    list(
      'Quantas estrofes do Hino ao Guia o aluno canta de cor?',
      'O aluno tem amigos fora da Juventude da Aurora? Quais?',
      'Sobre o que a família conversa no jantar?',
    ),
    'A primeira pergunta mede o culto. A segunda conta os laços que faltam cortar. A terceira faz do filho uma testemunha contra os pais.',

    heading('Como se chega lá'),
    'Não foi de um dia para o outro. A Alemanha tinha perdido a Primeira Guerra e, depois de 1929, milhões estavam sem emprego. Em janeiro de 1933, Hitler foi nomeado chefe do governo segundo as regras. Em fevereiro, um incêndio no parlamento serviu de motivo para suspender liberdades. Em março, uma lei permitiu que ele legislasse sozinho. Em julho, só o seu partido era permitido.',
    'O fim é conhecido. No **Holocausto**, o regime nazista assassinou seis milhões de judeus, além de ciganos, pessoas com deficiência e outros perseguidos. Na União Soviética, milhões morreram de fome provocada, em campos de trabalho e em execuções.',
    callout(
      'O homem da mesa ao lado',
      'Em 1961, Arendt assistiu ao julgamento de Adolf Eichmann, que havia organizado o transporte de judeus para os campos de extermínio. Esperava um monstro e ouviu um funcionário que repetia frases feitas e dizia ter cumprido ordens. Chamou isso de **banalidade do mal**: um crime enorme feito por quem deixou de pensar no que fazia. Há historiadores que discordam dela e veem em Eichmann um fanático convicto.',
    ),
  ],

  activities: [
    sortZones('regimes', {
      title: 'Silêncio ou aplauso?',
      instruction: 'As cenas são inventadas. Que tipo de ditadura aparece em cada uma?',
      says: { right: 'combina com a {zone}', wrong: 'é sinal de {zone}' },
      zones: [
        {
          key: 'autoritaria',
          emoji: '🤐',
          label: 'ditadura autoritária',
          items: [
            'O clube de xadrez continua aberto, desde que ninguém fale do governo',
            'O jornal sai com notícias cortadas e com o romance de sempre',
            'Quem se cala e trabalha raramente é incomodado',
          ],
        },
        {
          key: 'totalitaria',
          emoji: '👏',
          label: 'ditadura totalitária',
          items: [
            'O clube de xadrez agora se chama Xadrez do Partido',
            'O romance de amor é recolhido: os noivos não citam o Guia',
            'O operário calado é chamado para explicar a falta de entusiasmo',
          ],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Um governo já tem a polícia e o exército. Por que ele ainda faz questão de que as pessoas aplaudam?',
      hint: 'Imagine uma mesa em que todos elogiam uma comida ruim. O que sente quem não gostou? E o que muda na mesa quando uma pessoa diz a verdade?',
    },
    {
      ask: 'Escolha uma regra da sua escola. O que a faz diferente de uma regra totalitária?',
      hint: 'Teste antes com uma regra de trânsito: quem a discutiu, quem pode reclamar dela, até que parte da vida ela alcança. Depois aplique as três perguntas à sua.',
    },
    {
      ask: 'Na reunião das palmas, o que poderiam ter feito as pessoas que também queriam parar?',
      hint: 'Lembre que ninguém sabia o que o outro pensava. Volte ao desenho dos laços antes de responder, e não se esqueça do perigo que cada um corria.',
    },
  ],

  curiosities: [
    'Em Munique, em plena guerra, estudantes espalharam panfletos contra Hitler. O grupo se chamava Rosa Branca, e os irmãos Hans e Sophie Scholl foram executados em 1943.',
    'No romance Fahrenheit 451, de Ray Bradbury, os bombeiros queimam livros. Quem resiste decora um livro inteiro e passa a ser ele.',
  ],

  quiz: {
    key: 'BBBBB',
    questions: [
      {
        q: 'O que distingue o totalitarismo das outras ditaduras?',
        right: [
          'A pretensão de dirigir a vida inteira das pessoas',
          'Além do poder político, o regime quer o trabalho, a escola, a família e o pensamento, e por isso exige adesão, e não apenas silêncio.',
        ],
        wrong: [
          [
            'A perseguição de quem faz oposição',
            'Prender adversários é comum a todas as ditaduras.',
          ],
          [
            'A concentração do poder num só chefe',
            'Quase toda ditadura tem alguém que manda sozinho e, mesmo assim, deixa em paz quem fica quieto.',
          ],
          [
            'A chegada ao poder sem o voto popular',
            'Muitas ditaduras comuns nascem assim, e Hitler foi nomeado segundo as regras.',
          ],
          [
            'A censura dos jornais, do rádio e da arte',
            'Regimes autoritários também cortam notícias; o totalitário ainda fabrica as suas.',
          ],
        ],
      },
      {
        text: [
          '*14 de maio.* Com a fila do pão a gente se acostuma: levo o tricô. Em casa já falamos baixo, e o gato deve achar que é educação. Trocaram de novo o livro de Geografia, que ficou com um país a menos. De tudo isso eu ainda consigo rir. Mas hoje fiz uma conta. No primeiro ano, o aniversário dele nos tomou uma tarde; no terceiro, uma semana. Agora ensaiamos desde março, e as crianças da primeira fila choram na hora certa sem que ninguém mande. Apaguei a luz e não dormi.',
          source('Diário de uma professora, escrito para este livro.'),
        ],
        q: 'O que mais perturba a autora do diário?',
        right: [
          'O crescimento das homenagens ao governante',
          'Ela perde o sono com o aniversário “dele”, cada ano maior, e com crianças que já sentem o que o culto à personalidade quer que sintam.',
        ],
        wrong: [
          [
            'A desconfiança que entrou na própria casa',
            'Falar baixo é grave, e ela ainda encontra graça para contar isso.',
          ],
          [
            'A falta de alimentos nas lojas da cidade',
            'A fila virou rotina: ela até leva o tricô.',
          ],
          [
            'A mudança no conteúdo dos livros escolares',
            'O país que sumiu do mapa entra na lista das coisas de que ela consegue rir.',
          ],
          [
            'O cansaço dos alunos com tantos ensaios',
            'Ela repara no choro das crianças; cansaço seria um problema bem menor.',
          ],
        ],
      },
      {
        text: [
          '**1.** A usina foi erguida “pelo povo”. Não se citam nomes.',
          '**2.** A fotografia da inauguração será a nova, com quatro pessoas no palanque. Devolva a que tem cinco.',
          '**3.** O Guia abre e fecha o programa, como sempre.',
          '**4.** Em vez de “racionamento”, diga “esforço”.',
          '**5.** As palmas gravadas estão na fita B.',
          '**6.** Se um ouvinte perguntar pelo engenheiro, agradeça e anote o endereço.',
          source('Ordens do dia a um locutor de rádio, inventadas para este livro.'),
        ],
        q: 'Lidas em conjunto, as ordens novas desse dia servem principalmente para',
        right: [
          'fazer sumir da história o nome de uma pessoa.',
          'A usina sem nomes, a foto com uma pessoa a menos e a pergunta vigiada têm o mesmo alvo: o engenheiro. Na União Soviética de Stalin, fotos foram retocadas assim.',
        ],
        wrong: [
          [
            'fazer crer que a plateia inteira apoia o regime.',
            'As palmas gravadas fazem isso, mas são só um recurso do programa.',
          ],
          [
            'preparar os ouvintes para uma época de falta.',
            'Essa é a função da palavra “esforço”, que ocupa uma das seis ordens.',
          ],
          [
            'dar ao governante todo o mérito pela obra.',
            'A usina é atribuída ao povo, e o Guia aparece “como sempre”. O culto continua, sem ser a novidade do dia.',
          ],
          [
            'achar um culpado para os atrasos da usina.',
            'Um bode expiatório teria de ser acusado em voz alta, e aqui tudo é silêncio.',
          ],
        ],
      },
      {
        text: [
          'Iolanda entra na cabine e fecha a cortina. Na cédula há um ferroviário, uma médica e um poeta, e ela pode riscar quem quiser. Os três foram indicados na mesma reunião, pela única organização com registro.',
        ],
        q: 'Que traço do regime esvazia a escolha de Iolanda?',
        right: [
          'O partido único',
          'Mudam as profissões, mas os três candidatos vêm do mesmo lugar. Sem outra organização na disputa, votar não decide quem governa.',
        ],
        wrong: [
          [
            'A polícia política',
            'Ela tornaria o voto perigoso; aqui a cortina fecha, e ainda assim não há o que decidir.',
          ],
          [
            'O bode expiatório',
            'Seria um grupo culpado por todos os males, e a cédula não acusa ninguém.',
          ],
          [
            'O culto à personalidade',
            'Esse traço pediria um chefe venerado, e os candidatos são pessoas comuns.',
          ],
          [
            'A banalidade do mal',
            'A expressão de Arendt trata de quem comete crimes sem pensar no que faz.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Mês', 'O que houve'],
            ['Março', 'Sem maioria, o presidente chama o líder do Partido da Ordem para governar.'],
            ['Abril', 'Após um incêndio no porto, um decreto suspende reuniões e jornais.'],
            ['Junho', 'Com deputados presos, o parlamento aprova que o governo faça leis sozinho.'],
            ['Julho', 'Uma lei fecha os outros partidos.'],
            ['Agosto', 'Morre o presidente. Um decreto une os dois cargos.'],
          ),
          source('Cronologia de um país inventado.'),
        ],
        q: 'De que modo o Partido da Ordem obteve o controle total do Estado?',
        right: [
          'Por etapas, com uma lei depois da outra',
          'Cada passo veio com decreto ou lei, e cada um tirou força de quem poderia impedir o seguinte. Na Alemanha de 1933 foi parecido.',
        ],
        wrong: [
          ['Por golpe, com a tomada do palácio', 'Ninguém invadiu nada: o líder entrou a convite.'],
          [
            'Por eleição, com promessas em plena crise',
            'O líder foi chamado em março justamente porque nenhum partido tinha a maioria.',
          ],
          [
            'Por sucessão, com a morte do presidente',
            'Em agosto, o partido já governava sozinho; a morte só completou o quadro.',
          ],
          [
            'Por acordo, com a divisão dos ministérios',
            'O convite de março parece um acordo, mas nada foi repartido: em julho, os outros partidos já não existiam.',
          ],
        ],
      },
    ],
  },
});
