import { heading, list, table, topic, trueFalse } from '#book/write.ts';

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
        q: 'Dois colegas nasceram no mesmo bairro e têm a mesma idade. Um zomba do outro: “Fala que nem quem não tem onde cair morto.” O que o deboche atinge?',
        right: ['A classe de renda', 'A fala é pretexto para rebaixar quem é pobre.'],
        wrong: [
          ['A origem rural', 'Os dois são do mesmo bairro, e o insulto não menciona o campo.'],
          ['A faixa etária', 'Os dois têm a mesma idade.'],
          ['A cor da pele', 'O preconceito pode mirá-la, mas essa expressão fala de posses.'],
          ['A região natal', 'Eles nasceram no mesmo lugar.'],
        ],
      },
      {
        q: 'Num país imaginário, a capital muda do litoral para a serra. Cem anos depois, o sotaque do litoral, antes admirado e ainda igualzinho, passa a ser malvisto. O que ele ganhou?',
        right: [
          'Estigma',
          'Os sons são os mesmos: o poder subiu a serra, e a admiração foi atrás.',
        ],
        wrong: [
          ['Prestígio', 'Isso ele tinha antes, quando era a fala da capital.'],
          ['Hipercorreção', 'Ninguém passou a exagerar uma regra por medo de errar.'],
          ['Resistência', 'O caso não conta que alguém o use de propósito, com orgulho.'],
          ['Padronização', 'Virar modelo seria o contrário de ser malvisto.'],
        ],
      },
      {
        q: 'Uma rapper com diploma de Letras escreve artigos na norma-padrão, mas canta “nós é da baixada” e explica: “É a voz da minha rua, e ela vai ao palco.” Como se chama essa atitude?',
        right: [
          'Resistência',
          'Usar de propósito a fala estigmatizada afirma o valor de quem a fala.',
        ],
        wrong: [
          ['Hipercorreção', 'Ela não exagera regra nenhuma por medo de errar.'],
          ['Estereótipo', 'Ela fala do próprio lugar, sem reduzir o grupo a uma caricatura.'],
          ['Silenciamento', 'Acontece o contrário: a voz da rua ganha palco.'],
          ['Insegurança', 'A artista conhece as duas formas e escolhe com firmeza.'],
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
        q: 'Um aluno diz: “A gente fomos no açude, e a água baixou.” A professora responde na hora: “Boa observação! Por que será que baixou?” Que estratégia ela usou?',
        right: [
          'Responder ao conteúdo',
          'Ela se interessou primeiro pelo que o menino tinha a dizer.',
        ],
        wrong: [
          [
            'Reformular na resposta',
            'Para isso, ela retomaria a frase na forma padrão: “Vocês foram ao açude?”',
          ],
          ['Comparar as variedades', 'Comparar exigiria pôr as duas formas em discussão.'],
          ['Conversar em particular', 'A resposta foi dada ali mesmo, no diálogo.'],
          ['Pedir uma reescrita', 'Não há texto escrito nem pedido de refazer.'],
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
        q: 'Beto é advogado e escreve petições na norma-padrão. No almoço de domingo, à vontade com os irmãos, diz “cadê os prato?”. O que explica essa forma?',
        right: ['Adequação à ocasião', 'Ele domina dois registros e usa em casa o mais informal.'],
        wrong: [
          [
            'Excesso de zelo com a regra',
            'A hipercorreção põe plural onde não cabe, como em “houveram problemas”.',
          ],
          ['Insegurança com a própria fala', 'Ele está à vontade, sem medo de ser julgado.'],
          ['Desconhecimento do padrão', 'As petições mostram que ele o conhece.'],
          ['Imitação de um estereótipo', 'Beto não está fazendo caricatura de ninguém.'],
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
