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
        q: 'Dois colegas moram na mesma cidade, têm a mesma idade e renda parecida. Um zomba do outro, criado num sítio: “Fala que nem quem vive atrás de boi.” O que o deboche atinge?',
        right: ['A origem rural', 'A fala é pretexto para rebaixar quem vem do campo.'],
        wrong: [
          ['A faixa etária', 'Os dois têm a mesma idade.'],
          ['A crença religiosa', 'Nada na zombaria menciona religião.'],
          ['A classe de renda', 'A renda dos dois é parecida, e o insulto fala de boi.'],
          ['A nacionalidade', 'Ninguém é tratado como estrangeiro.'],
        ],
      },
      {
        q: 'Num país imaginário, a capital muda do litoral para a serra. Cem anos depois, o sotaque serrano, antes ridicularizado e ainda igualzinho, é tido como o mais elegante. O que mudou nele?',
        right: ['A fama', 'O prestígio é social: o poder subiu a serra, e a admiração foi atrás.'],
        wrong: [
          ['A pronúncia', 'Os sons são os mesmos de quando eram motivo de riso.'],
          ['A ortografia', 'Sotaque é coisa da fala, e a escrita não entrou no caso.'],
          ['A gramática', 'Nenhuma regra se alterou na história.'],
          ['A clareza', 'Quem o entendia antes entende igualmente agora.'],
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
        q: 'Dona Zefa conta histórias como ninguém e nunca deixa de opinar nas reuniões, mas sempre começa assim: “Desculpem, eu não sei falar português.” Que efeito do preconceito aparece aí?',
        right: [
          'A desconfiança da própria fala',
          'É a insegurança linguística: ela domina a língua e acredita que não.',
        ],
        wrong: [
          ['A perda de uma oportunidade', 'O caso não relata vaga ou direito negado.'],
          ['O exagero na aplicação da regra', 'Sua frase não tem nenhuma hipercorreção.'],
          [
            'O abandono da palavra em público',
            'Ela continua opinando, portanto não foi silenciada.',
          ],
          ['A imitação de outro sotaque', 'Nada indica que ela disfarce a pronúncia.'],
        ],
      },
      {
        q: 'Um aluno diz: “A gente fomos no açude.” A professora responde na hora, sem comentar a frase: “Ah, vocês foram ao açude? Nós fomos também!” Que estratégia ela usou?',
        right: [
          'Reformular na resposta',
          'Ela oferece o modelo dentro da conversa, sem expor o menino.',
        ],
        wrong: [
          ['Comparar as variedades', 'Comparar exigiria pôr as duas formas em discussão.'],
          ['Conversar em particular', 'A resposta foi dada ali mesmo, no diálogo.'],
          ['Explicar a regra', 'Nenhuma regra foi enunciada.'],
          ['Pedir uma reescrita', 'Não há texto escrito nem pedido de refazer.'],
        ],
      },
      {
        q: 'Uma rede de lojas só chama para a vaga de gerente quem “não tem jeito de interior” ao telefone. Por qual caminho o prestígio de uma variedade está sendo imposto?',
        right: [
          'Pelo acesso ao emprego',
          'A empresa transforma o sotaque em filtro de contratação.',
        ],
        wrong: [
          ['Pela voz do noticiário', 'Esse é o caminho da imprensa.'],
          ['Pela revisão de livros', 'Quem atua assim são as editoras.'],
          ['Pela avaliação escolar', 'Não há prova nem nota no episódio.'],
          ['Pela redação das leis', 'O critério é da loja, e não do Estado.'],
        ],
      },
      {
        q: 'Depois de muito ser corrigido por não fazer o plural, Beto passa a dizer “fazem dez anos” e “haviam muitas pessoas”, certo de que agora acertou. O que explica essas formas?',
        right: [
          'Excesso de zelo com a regra',
          'É hipercorreção: o plural foi parar onde o padrão pede singular.',
        ],
        wrong: [
          ['Ajuste a uma conversa íntima', 'Ele busca soar mais formal, e não mais à vontade.'],
          ['Influência de outra língua', 'O caso não envolve idioma estrangeiro.'],
          ['Apego à fala da família', 'Ele está justamente tentando se afastar dela.'],
          ['Vontade de provocar a escola', 'Beto quer acertar, e não desafiar.'],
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
