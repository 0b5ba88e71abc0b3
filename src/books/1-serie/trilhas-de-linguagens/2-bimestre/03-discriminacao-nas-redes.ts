import { callout, heading, list, table, topic } from '#book/write.ts';
import { cases } from './practice.ts';

export default topic({
  id: 't03',
  title: 'Preconceito e discriminação nas redes',
  skills: ['LGGOA3C2', 'LGGOA3C4'],

  reading: [
    'Uma aluna publica a foto da sua apresentação de dança. Em uma hora, há trinta comentários sobre o corpo dela e nenhum sobre a dança. Na segunda-feira, ela falta. O caso é inventado, mas você talvez conheça um parecido.',
    '**Preconceito** é julgar alguém de antemão pelo grupo a que pertence. **Discriminação** é agir: excluir, tratar pior. **Discurso de ódio** é a fala que ataca a dignidade de um grupo ou incita a violência contra ele.',
    table(
      ['Nome', 'A quem atinge'],
      ['**Racismo**', 'Pessoas negras, indígenas e outras, pela cor ou etnia.'],
      ['**LGBTfobia**', 'Pessoas, pela orientação sexual ou identidade de gênero.'],
      ['**Gordofobia**', 'Pessoas gordas, muitas vezes sob o pretexto da saúde.'],
      ['**Capacitismo**', 'Pessoas com deficiência, tratadas como incapazes.'],
      ['**Xenofobia**', 'Quem vem de outro país ou região.'],
    ),
    heading('Os modos de ferir'),
    'O ataque nem sempre xinga. Pode vir como **piada**, como **falso elogio** (“nem parece que é de lá”), como **falsa preocupação** (“falo para o seu bem”), como **generalização** (“são todos assim”) ou como **negação** (“isso nem existe mais”).',
    'Algumas práticas ganharam nome em inglês. **Outing** é revelar a orientação sexual ou a identidade de gênero de alguém sem permissão. **Deadnaming** é chamar uma pessoa trans pelo nome que ela deixou. **Doxing** é espalhar endereço e documentos. **Stalking** é perseguir e vigiar sem parar. **Deepfake** é a imagem ou a voz falsificada por computador.',
    heading('Quando ninguém aperta o botão'),
    'A discriminação **individual** parte de uma pessoa. A **institucional** está nas regras de uma escola ou empresa. A **estrutural** atravessa a sociedade inteira e se repete por gerações, no trabalho, na moradia, na renda. A **recreativa** se apresenta como humor. E a **algorítmica** sai das decisões automáticas de um programa.',
    'Em 2018, Joy Buolamwini e Timnit Gebru mostraram que programas de análise de rostos erravam muito mais com mulheres de pele escura do que com homens de pele clara. Um programa aprende com exemplos; se faltam rostos negros entre eles, aprende mal. É o **racismo algorítmico**, que também aparece na ordem em que buscas e redes mostram as pessoas.',
    'Há remédios para cada hora. Antes de adotar um programa, é preciso testá-lo com todos os grupos. Durante o uso, publicar as taxas de erro e deixar que uma pessoa reveja cada decisão. Se ele discrimina, suspendê-lo e treiná-lo de novo, com fotos variadas.',
    'Também em 2018, um estudo com milhares de relatos repassados numa rede social concluiu que os falsos corriam mais depressa que os verdadeiros. Os robôs espalhavam uns e outros por igual. A diferença vinha de usuários comuns, provavelmente atraídos pela novidade.',
    heading('O que fazer'),
    list(
      '**Acolher** quem foi atacado.',
      '**Registrar** a prova, com data e perfil, antes que seja apagada.',
      '**Denunciar** à plataforma, à escola ou ao Disque 100, o telefone gratuito dos direitos humanos.',
      '**Contestar** a fala em público, sem devolver a ofensa.',
      '**Conter** a circulação: não repassar, nem para criticar.',
    ),
    callout(
      'É lei',
      'Racismo é crime pela Lei 7.716, de 1989, também na internet. Desde 2019, por decisão do Supremo Tribunal Federal, ela vale para a homofobia e a transfobia. Se o alvo for você, a culpa não é sua: procure um adulto de confiança.',
    ),
  ],

  activities: [
    cases('casos-t03', {
      title: 'Dê nome ao caso',
      label: 'Caso {n}:',
      miss: 'Não é a classificação mais precisa.',
      items: [
        {
          text: 'Um perfil escreve que um goleiro negro “tinha de falhar, com essa cor”.',
          options: ['Racismo algorítmico', 'Racismo explícito', 'Xenofobia', 'Capacitismo'],
          answer: 1,
          why: 'É racismo explícito: uma pessoa ataca outra, abertamente, pela cor.',
        },
        {
          text: 'Colegas insistem em marcar uma aluna trans com o nome que ela não usa mais.',
          options: ['LGBTfobia por outing', 'Doxing', 'Deepfake', 'LGBTfobia por deadnaming'],
          answer: 3,
          why: 'O deadnaming nega à pessoa o direito de ser quem é.',
        },
        {
          text: 'Sob a foto de um rapaz gordo, um estranho comenta: “Só me preocupo com o seu coração”.',
          options: [
            'Gordofobia disfarçada',
            'Gordofobia explícita',
            'Capacitismo disfarçado',
            'Orientação de saúde',
          ],
          answer: 0,
          why: 'É gordofobia vestida de cuidado: o estranho nada sabe da saúde dele.',
        },
        {
          text: 'Um filtro automático “de beleza” clareia a pele de todo mundo.',
          options: ['Racismo explícito', 'Racismo recreativo', 'Racismo algorítmico', 'Xenofobia'],
          answer: 2,
          why: 'No racismo algorítmico, o programa repete o padrão com que foi feito.',
        },
      ],
    }),
  ],

  questions: [
    {
      title: 'Duas mensagens',
      ask: 'Escreva duas mensagens para o caso da dançarina: uma para ela e outra para quem comentou.',
      hint: 'Na primeira, ofereça companhia. Na segunda, diga o que há de errado no comentário, sem rotular o autor.',
    },
  ],

  curiosities: [
    'Levantamentos de organizações de pessoas trans põem o Brasil, há anos, entre os países onde elas mais são assassinadas. Respeitar um nome é o mínimo.',
    'Em 2021, uma grande rede social admitiu que seu recorte automático de fotos favorecia rostos brancos. Quem percebeu primeiro foram os usuários.',
    'Desde 2023, a injúria racial, que ofende uma pessoa determinada, está na mesma lei que pune o racismo e a LGBTfobia.',
    'Ninguém faz exame de sangue olhando uma foto. Palpite sobre o peso alheio não é consulta.',
  ],

  quiz: {
    id: 'qt03',
    label: 'Tema 03',
    key: 'ABCDEEDCBA',
    questions: [
      {
        q: 'Depois que Ivo aparece numa foto com o namorado, passa a ser expulso de todas as partidas de um jogo on-line. Que nome tem essa discriminação?',
        right: ['LGBTfobia', 'O motivo da exclusão é a orientação sexual de Ivo.'],
        wrong: [
          ['Racismo', 'O caso não envolve cor nem etnia.'],
          ['Gordofobia', 'O corpo dele não foi o pretexto.'],
          ['Capacitismo', 'Esse termo trata de pessoas com deficiência.'],
          ['Xenofobia', 'Ninguém mencionou de onde ele vem.'],
        ],
      },
      {
        q: 'Um colega descobre, numa conversa particular, que Mel é bissexual e conta no grupo da turma. Como se chama o que ele fez?',
        right: ['Outing', 'Ele tirou de Mel a escolha de contar, quando e a quem quisesse.'],
        wrong: [
          ['Deadnaming', 'Seria usar o nome antigo de uma pessoa trans.'],
          ['Doxing', 'O doxing espalha dados como endereço e documentos.'],
          ['Stalking', 'Não houve vigilância nem perseguição contínua.'],
          ['Deepfake', 'Nenhuma imagem ou voz foi fabricada.'],
        ],
      },
      {
        q: '“Você é tão inteligente que a gente até esquece a cadeira de rodas”, comenta alguém. De que modo o capacitismo aparece aí?',
        right: ['Falso elogio', 'O agrado supõe que deficiência e inteligência não combinam.'],
        wrong: [
          ['Piada', 'A pessoa não tenta fazer rir.'],
          ['Falsa preocupação', 'Ela não finge temer pela saúde de ninguém.'],
          ['Ofensa aberta', 'A frase não xinga: o preconceito vem embrulhado.'],
          ['Negação', 'Negar seria dizer que o preconceito não existe.'],
        ],
      },
      {
        q: 'Um vídeo imita, entre gargalhadas, o modo de falar de um povo indígena. Criticados, os autores respondem que “era só para descontrair”. Que nome recebe a discriminação que usa essa desculpa?',
        right: ['Recreativa', 'O humor serve de disfarce, e a ofensa continua inteira.'],
        wrong: [
          ['Institucional', 'Essa fica escrita nas regras de uma escola ou empresa.'],
          [
            'Estrutural',
            'O termo nomeia a desigualdade que atravessa gerações, e não a desculpa do riso.',
          ],
          ['Algorítmica', 'Nenhum programa decidiu o que o vídeo diria.'],
          ['Religiosa', 'A zombaria mira a fala, sem tratar de crença.'],
        ],
      },
      {
        q: 'Uma montagem racista com um colega chega ao celular de Ana. Ela pensa em mandá-la às amigas para mostrar o absurdo, mas desiste. Que atitude tomou?',
        right: ['Conter', 'Cada repasse, mesmo indignado, aumenta o público da ofensa.'],
        wrong: [
          ['Acolher', 'Para acolher, ela procuraria o colega.'],
          ['Registrar', 'Ana não guardou prova.'],
          ['Denunciar', 'Nenhum responsável foi avisado.'],
          ['Contestar', 'Contestar exigiria responder ao autor.'],
        ],
      },
      {
        q: 'Um colega gordo falta ao treino, e alguém escreve, a sério: “Gente desse tamanho nunca tem disciplina”. De que modo a gordofobia aparece aí?',
        right: ['Generalização', 'Uma falta de uma pessoa virou defeito de um grupo inteiro.'],
        wrong: [
          ['Negação', 'Negar seria dizer que esse preconceito não existe.'],
          ['Piada', 'A frase não tenta fazer rir.'],
          ['Falso elogio', 'Não há agrado encobrindo a ofensa.'],
          ['Falsa preocupação', 'O autor nem finge se importar com o colega.'],
        ],
      },
      {
        q: 'Um aplicativo de chamada reconhece pior os rostos negros e deu falta a Luís, que estava na aula. Enquanto o programa não é refeito, que medida permite corrigir essa falta hoje?',
        right: ['Rever a decisão à mão', 'Uma pessoa confere o caso e desfaz o erro da máquina.'],
        wrong: [
          ['Variar as fotos de treino', 'Isso ataca a causa, mas só vale para a próxima versão.'],
          [
            'Publicar as taxas de erro',
            'Os números revelam o problema, sem mudar a chamada de Luís.',
          ],
          ['Testar antes de adotar', 'O teste previne, e o aplicativo já está em uso.'],
          ['Suspender o programa', 'Evitaria novas faltas injustas, mas a de hoje ficaria.'],
        ],
      },
      {
        q: 'A desigualdade de renda entre brancos e negros atravessa gerações. Já a ofensa que um torcedor, por conta própria e a sério, manda a um jogador negro é, antes de tudo, discriminação:',
        right: ['Individual', 'O ato tem um autor, ainda que se alimente do racismo estrutural.'],
        wrong: [
          ['Estrutural', 'Esse nome cabe ao primeiro caso, o da renda.'],
          ['Institucional', 'O torcedor não cumpre regra de nenhuma organização.'],
          ['Algorítmica', 'A mensagem não foi decidida por um programa.'],
          ['Recreativa', 'Ele não apresenta a ofensa como humor.'],
        ],
      },
      {
        q: 'Uma mentira contra imigrantes toma a cidade em uma tarde. Pelo estudo de 2018, quem mais contribui para o falso correr mais que o verdadeiro?',
        right: ['Usuários comuns', 'São pessoas que repassam aquilo que as surpreende.'],
        wrong: [
          ['Robôs', 'No estudo, eles espalhavam o falso e o verdadeiro por igual.'],
          ['Perfis famosos', 'O falso corria mais mesmo saindo de perfis pequenos.'],
          ['Anunciantes', 'A pesquisa acompanhou repasses feitos de graça.'],
          ['Grupos organizados', 'Eles existem, mas não foram a explicação dos autores.'],
        ],
      },
      {
        q: 'Sob um comentário racista, Pedro escreve para todos lerem: “Isso é racismo, e a nossa turma não pensa assim”. Qual é a atitude dele?',
        right: ['Contestar', 'Ele discorda em público, sem ofender de volta.'],
        wrong: [
          ['Denunciar', 'A denúncia vai à plataforma, à escola ou ao Disque 100.'],
          ['Registrar', 'Registrar é guardar a prova com data e perfil.'],
          ['Acolher', 'A mensagem responde ao autor, em vez de amparar a vítima.'],
          ['Conter', 'Conter é deixar de passar adiante.'],
        ],
      },
    ],
  },
});
