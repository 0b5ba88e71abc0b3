/*
 * Builds one chapter on linguistic prejudice as a single literal handed to topic and exported as
 * the module's default. Data runs from the reading, through a true-or-false activity and two open
 * questions, to a nine-question quiz, and the later parts lean on terms the reading sets up. The
 * helpers heading, table, list, verse, source and trueFalse produce the structured pieces, while
 * ordinary paragraphs stay plain strings with asterisk emphasis inside them. Nothing here keeps
 * state or runs later: the nested helper calls are evaluated first, then topic receives the
 * finished object when the module loads.
 */
import { heading, list, source, table, topic, trueFalse, verse } from '#book/write.ts';

/**
 * The quiz key holds nine letters for nine questions, so adding, removing or moving a question
 * means changing the key with it. Each question has one right pair and four wrong pairs, five
 * options in all, which fits letters A to E; the first letter, C, goes with the fisherman
 * question. Every pair is option first, explanation second. Explanations quote their passage, so
 * edit both together: the listener's letter counts fourteen faults against eight, and the option
 * about the capital is refuted because that announcer has faults too. They never cite an option by
 * letter, so placement can change without rewriting them.
 */
export default topic({
  id: 'c06',
  title: 'Preconceito linguístico',
  skills: ['EM13LP09'],

  reading: [
    'No primeiro dia na escola da cidade, Raimundo levanta a mão: “Nós mora lá no ramal.” A sala ri. Ele sabia a resposta da pergunta seguinte, e da outra, mas passou o resto do mês calado.',
    'Todos entenderam a frase. O riso não era sobre o verbo: era sobre ser do ramal. Julgar a inteligência ou o valor de alguém pelo modo de falar é **preconceito linguístico**, um julgamento social vestido de correção gramatical. O linguista Marcos Bagno tornou o tema conhecido com o livro *Preconceito linguístico*, de 1999.',

    heading('Quem decide o que é bonito?'),
    'Algumas formas têm **prestígio**: são admiradas. Outras carregam **estigma**: são malvistas. A diferença não está nos sons. A troca de *l* por *r*, ridicularizada em *pranta*, é a mesma que ajudou a formar *praça*, vinda do latim *platea*. O prestígio acompanha os grupos que têm poder, e muda quando o poder muda de mãos.',
    table(
      ['Instituição', 'Como sustenta o padrão'],
      ['Escola', 'Ensina e dá nota'],
      ['Estado', 'Redige leis e faz concursos'],
      ['Imprensa', 'Escolhe as vozes que vão ao ar'],
      ['Editoras', 'Revisam livros e publicam dicionários'],
      ['Empresas', 'Selecionam quem é contratado'],
    ),
    'O preconceito mira a região, a pobreza, a vida no campo, a idade, a cor da pele. Muitas vezes usa um **estereótipo**, imagem pronta de um grupo inteiro, como o personagem de novela que tem sotaque só para ser o bobo.',

    heading('O que ele faz com as pessoas'),
    list(
      '**Insegurança linguística**: a pessoa passa a achar que “não sabe português”, a língua que fala desde o berço.',
      '**Silenciamento**: deixa de perguntar, opinar e reclamar.',
      '**Hipercorreção**: de tanto medo de errar, aplica uma regra onde ela não cabe, como em “houveram problemas”.',
      '**Exclusão**: perde vaga, atendimento ou direito.',
    ),

    heading('Respostas'),
    'Uma resposta é a **resistência cultural**: usar com orgulho, e de propósito, a fala desprezada. O cearense Patativa do Assaré fez poesia com a fala do sertão. Os Racionais MC’s levaram a da periferia de São Paulo ao país inteiro.',
    'Outra está na sala de aula. Negar a norma-padrão a Raimundo seria fechar-lhe portas; humilhá-lo também. O professor pode **responder ao conteúdo** primeiro, **reformular** a frase com naturalidade na própria resposta, **conversar em particular**, **comparar as variedades** com a turma toda e **propor a reescrita** quando o texto pede formalidade. Assim o aluno ganha uma segunda roupa sem que lhe rasguem a primeira.',
  ],

  activities: [
    trueFalse('c06', {
      title: 'Mito ou fato?',
      true: [
        [
          'Todo mundo fala com algum sotaque.',
          'A gente só não ouve o próprio, porque se acostumou com ele.',
        ],
        [
          'Falas populares seguem regras.',
          'São regras diferentes das do manual, e os falantes as cumprem com regularidade.',
        ],
        [
          'Uma forma malvista pode ganhar prestígio.',
          'Basta que passe a ser usada por grupos admirados.',
        ],
      ],
      false: [
        [
          'Há um estado onde se fala o português mais correto.',
          'Cada região tem suas formas, e nenhuma coincide por inteiro com o padrão.',
        ],
        [
          'Respeitar a variação dispensa o ensino do padrão.',
          'Aprender a norma-padrão é um direito, e ela se soma à fala de casa.',
        ],
        [
          'A fala é uma cópia imperfeita da escrita.',
          'A fala veio antes, na história da humanidade e na de cada pessoa.',
        ],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Reescreva a cena de Raimundo a partir do riso da sala. O que um colega e o professor poderiam dizer?',
      hint: 'Pense no que Raimundo queria comunicar e faça alguém se interessar por isso. Depois decida em que momento a forma “nós moramos” entraria na história, e diante de quem. Escreva em forma de diálogo.',
    },
    {
      ask: 'Lembre um personagem de novela, piada ou propaganda que tenha sotaque marcado. Que papel ele costuma receber?',
      hint: 'Liste três características dele além da fala: profissão, esperteza, dinheiro. Imagine o mesmo sotaque na boca da médica ou do juiz da história. Se a troca parece estranha, pergunte de onde vem a estranheza.',
    },
  ],

  quiz: {
    id: 'q06',
    key: 'CEADBEACD',
    questions: [
      {
        q: 'Cinco pessoas reagem à frase “Os peixe sumiu”, dita por um pescador. Qual delas revela insegurança linguística, um efeito do preconceito sobre quem o sofre?',
        right: [
          '“Falo igual, e tenho vergonha.”',
          'A pessoa passou a ver a própria fala com os olhos de quem a despreza.',
        ],
        wrong: [
          ['“Num ofício, eu mudaria isso.”', 'O comentário trata de adequação ao gênero.'],
          ['“O plural ficou só no artigo.”', 'É uma descrição da regra usada.'],
          [
            '“É a nossa voz, e vai virar verso.”',
            'O orgulho pela variedade é resistência cultural.',
          ],
          [
            '“Isso é de quem não se esforça.”',
            'Aqui fala quem pratica o preconceito, e não quem o sofre.',
          ],
        ],
      },
      {
        text: [
          'Ouço o noticiário das sete há vinte anos. O novo locutor veio do Cariri. Ontem ele anunciou a morte de um juiz, e meu neto riu do sotaque. Fui buscar o jornal e acompanhei a notícia seguinte com o lápis na mão. Estava lá “menino”, e ele disse “minino”; estava “peixe”, e ele disse “pexe”. Em dez linhas, marquei catorze faltas. O locutor antigo, que é da capital, cometia umas oito. Peço que a rádio dê ao rapaz um jornal e um lápis.',
          source('Carta de ouvinte escrita para este livro.'),
        ],
        q: 'O pedido do ouvinte se apoia no preconceito de que',
        right: [
          'uma boa pronúncia segue de perto a escrita',
          'Ele conta como falta cada som que não bate com a letra do jornal. Ninguém fala assim, nem o locutor antigo.',
        ],
        wrong: [
          [
            'certos sotaques tiram a seriedade de uma notícia',
            'É o que o riso do neto sugere. O avô, porém, foi medir outra coisa com o lápis.',
          ],
          [
            'a fala da capital é a mais correta do estado',
            'O locutor da capital sai melhor na conta, mas também tem faltas: a medida é o jornal.',
          ],
          [
            'um sotaque de fora dificulta entender a notícia',
            'O ouvinte acompanhou palavra por palavra, e não se queixa de ter perdido alguma.',
          ],
          [
            'quem tem sotaque marcado estudou menos',
            'O jornal e o lápis lembram a escola, mas a carta não trata do estudo do locutor.',
          ],
        ],
      },
      {
        text: [
          'Quando eu era moça, quem dizia “visse?” no fim da frase era o povo da beira, e o professor riscava aquilo nos cadernos. Um dia, o trio Flor da Beira foi tocar nas festas do centro, com “visse?” em todo refrão. Em dois anos, as filhas dos comerciantes fechavam assim as conversas. Depois a palavra foi parar num dicionário regional e na propaganda do banco. Meu neto acha que ela nasceu na praça.',
          source('Depoimento escrito para este livro.'),
        ],
        q: 'O prestígio de uma forma de falar é uma construção social. No depoimento, “visse?” começou a ganhar prestígio quando passou a ser',
        right: [
          'ouvida na voz de músicos queridos',
          'A palavra continuou igual; mudou quem a dizia, e diante de quem.',
        ],
        wrong: [
          [
            'usada pelas famílias do comércio',
            'Elas espalharam a moda, mas já estavam imitando o refrão.',
          ],
          [
            'registrada por estudiosos da região',
            'O dicionário chegou depois e anotou um uso que já era bem-visto.',
          ],
          [
            'aceita pelos professores da escola',
            'O professor aparece riscando a palavra, na época em que ela era malvista.',
          ],
          [
            'escrita nos anúncios de uma empresa',
            'O banco aproveitou o prestígio que a palavra já tinha.',
          ],
        ],
      },
      {
        text: [
          verse(
            'Nós é da baixada, e a baixada tem som.',
            'O doutor deu risada; eu segui no meu tom.',
            'No balcão me disseram: “Fale direitinho.”',
            'Peguei minha senha, esperei no cantinho.',
            'Mas de noite, na rede, eu conto ao menino',
            '“adonde”, “despois”, cada som pequenino:',
            'foi vó que me deu, e ele há de levar,',
            'que palavra plantada ninguém vai calar.',
          ),
          source('Letra de rap escrita para este livro.'),
        ],
        q: 'Manter viva uma fala desprezada é um ato de resistência cultural. Na letra, quem canta resiste principalmente ao',
        right: [
          'transmitir essa fala a quem vem depois',
          'O “mas” muda o rumo da letra: a resposta ao riso e ao balcão é dada em casa, da avó para o menino.',
        ],
        wrong: [
          [
            'responder com deboche a quem ri dela',
            'O doutor ri, e quem canta segue no seu tom, sem zombar de volta.',
          ],
          [
            'exigir respeito num local de atendimento',
            'O balcão é onde a humilhação acontece; ali a pessoa pega a senha e espera.',
          ],
          [
            'levar essa fala aos palcos da cidade',
            'É o que muitos rappers fazem, mas a cena desta letra é a rede, à noite.',
          ],
          [
            'explicar as regras que essa fala segue',
            'A letra cita palavras da baixada, sem descrever como elas se formam.',
          ],
        ],
      },
      {
        q: 'Dona Zefa opinava em todas as reuniões. Desde que riram do seu sotaque, continua achando que fala bem, mas assiste a tudo de boca fechada. Que efeito do preconceito aparece aí?',
        right: ['Silenciamento', 'Ela deixou de opinar para não se expor de novo.'],
        wrong: [
          ['Insegurança', 'Nesse caso, ela passaria a achar que não sabe português.'],
          ['Hipercorreção', 'Ela não aplica regra nenhuma fora de lugar.'],
          ['Estereótipo', 'É a imagem pronta de um grupo, e não a reação de quem sofre o riso.'],
          ['Resistência', 'Resistir seria usar o sotaque com orgulho, de propósito.'],
        ],
      },
      {
        text: [
          '— Professora, os menino pegou três traíra ontem.',
          '— Os meninos pegaram três traíras? Em que lugar?',
          '— No poço do seu Ciro. E ainda tem a história do jacaré.',
          '— Essa eu quero ouvir com calma, depois da aula. Turma, quem conhecer outro bicho do poço escreva o nome no caderno: vamos fazer um mural.',
          source('Diálogo escrito para este livro.'),
        ],
        q: 'Corrigir um aluno diante da turma pode calá-lo. Para apresentar a forma padrão sem fazer isso, a professora',
        right: [
          'reformula a frase dele na própria resposta',
          'Ela pergunta “os meninos pegaram três traíras?”, e a conversa segue sem que ninguém seja apontado.',
        ],
        wrong: [
          [
            'demonstra interesse pelo que ele contou',
            'Ela demonstra, e isso o anima a falar; mas o interesse, sozinho, não mostra a outra forma.',
          ],
          [
            'combina com ele uma conversa em particular',
            'O encontro depois da aula é para ouvir a história do jacaré.',
          ],
          [
            'compara com a turma dois modos de dizer',
            'As duas formas aparecem no diálogo, mas ninguém para a fim de compará-las.',
          ],
          [
            'pede a ele que reescreva o que falou',
            'O que vai para o caderno são nomes de bichos, para o mural.',
          ],
        ],
      },
      {
        q: 'Antes de publicar as memórias de um seringueiro, uma empresa troca, página por página, cada “nós ia” por “nós íamos”. Por qual caminho o padrão está sendo sustentado?',
        right: ['Pela revisão de livros', 'As editoras decidem que formas chegam ao papel.'],
        wrong: [
          ['Pelo acesso ao emprego', 'Ninguém está disputando uma vaga.'],
          ['Pela voz do noticiário', 'Esse é o caminho da imprensa, que escolhe quem vai ao ar.'],
          ['Pela avaliação escolar', 'Não há prova nem nota no episódio.'],
          ['Pela redação das leis', 'Leis são obra do Estado, e aqui se trata de memórias.'],
        ],
      },
      {
        text: [
          'O sr. Otávio votou contra a entrada do sr. Nivaldo, pedreiro, que disse “nós vinha” na entrevista: “É questão de gramática.” A secretária lembrou que o sr. Peixoto, tesoureiro, diz “nós vai” em toda reunião. O sr. Otávio respondeu que era diferente: o Peixoto saiu da roça, largou a escola cedo, também assentou tijolo, e hoje tem três lojas. Perguntou, por fim, se o candidato conseguiria pagar a mensalidade. A votação foi adiada.',
          source('Ata de um clube escrita para este livro.'),
        ],
        q: 'O preconceito linguístico é um julgamento social apresentado como correção gramatical. O que o sr. Otávio julga, de fato, no candidato é',
        right: [
          'a situação financeira',
          'A mesma concordância é perdoada em quem tem três lojas. A pergunta final entrega o motivo.',
        ],
        wrong: [
          [
            'o domínio da gramática',
            'É o motivo declarado, mas o tesoureiro fala do mesmo jeito e é aceito.',
          ],
          ['a origem rural', 'A roça é citada na história de Peixoto, a quem ela não prejudicou.'],
          [
            'o tempo de escola',
            'Quem largou a escola cedo foi o tesoureiro, e o clube não se importa.',
          ],
          [
            'a profissão de pedreiro',
            'Peixoto também assentou tijolo. O que os separa hoje é outra coisa.',
          ],
        ],
      },
      {
        q: 'A turma já gravou falas do bairro e já pôs cada uma ao lado da forma padrão. Agora o professor quer que os alunos usem o padrão numa situação real. Que tarefa cumpre essa etapa?',
        right: [
          'Redigir um pedido à prefeitura',
          'O gênero exige a norma-padrão e tem um leitor de verdade.',
        ],
        wrong: [
          ['Montar um quadro de diferenças', 'Essa comparação já foi feita.'],
          ['Entrevistar os moradores antigos', 'Seria voltar à coleta de falas.'],
          [
            'Encenar um causo da comunidade',
            'O causo valoriza a variedade local, e não treina o padrão.',
          ],
          [
            'Debater o sotaque nas novelas',
            'O debate reflete sobre o preconceito, sem exigir a escrita formal.',
          ],
        ],
      },
    ],
  },
});
