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
    'No mesmo ano, um estudo com milhares de boatos numa rede social concluiu que os falsos corriam mais depressa que os verdadeiros. O motor não eram os robôs: eram pessoas, atraídas pela novidade.',
    heading('O que fazer'),
    list(
      '**Acolher** quem foi atacado.',
      '**Registrar** a prova, com data e perfil, antes que seja apagada.',
      '**Denunciar** à plataforma, à escola ou ao Disque 100, que é gratuito.',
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
          ['Ameaça', 'Não se anuncia nenhum mal.'],
          ['Negação', 'Negar seria dizer que o preconceito não existe.'],
        ],
      },
      {
        q: 'O regulamento de uma loja proíbe tranças e cabelo crespo solto nos vídeos dos funcionários. Troca-se o gerente, e a regra fica. Essa discriminação é:',
        right: ['Institucional', 'Ela mora na norma de uma organização.'],
        wrong: [
          ['Individual', 'Se fosse de uma pessoa, sairia com o gerente.'],
          ['Algorítmica', 'Nenhum programa tomou a decisão.'],
          ['Recreativa', 'O regulamento não se apresenta como humor.'],
          ['Religiosa', 'A regra mira traços negros, sem tratar de crença.'],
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
        q: 'Uma aluna relata as ofensas gordofóbicas que recebe. Alguém responde: “Hoje em dia ninguém mais sofre por causa de peso”. Essa resposta fere por meio de:',
        right: ['Negação', 'Ela apaga o problema que acabou de ser contado.'],
        wrong: [
          ['Piada', 'A frase é dita a sério.'],
          ['Falso elogio', 'Não há agrado na resposta.'],
          ['Falsa preocupação', 'O autor nem finge se importar com ela.'],
          ['Ameaça', 'Ele desacredita a colega, sem prometer um dano.'],
        ],
      },
      {
        q: 'Um aplicativo de chamada falha mais com alunos negros. A equipe descobre que quase todas as fotos usadas para ensiná-lo eram de pessoas brancas. Que medida ataca a causa?',
        right: ['Variar os exemplos', 'O programa aprende mal os rostos que viu pouco.'],
        wrong: [
          ['Publicar as taxas de erro', 'Isso revela o problema, mas o programa continua igual.'],
          ['Permitir revisão humana', 'A revisão corrige cada falha depois que ela ocorre.'],
          ['Ouvir os alunos atingidos', 'A escuta mostra o dano; a causa já foi encontrada.'],
          ['Abrir um canal de denúncia', 'O canal recebe queixas, sem ensinar nada ao programa.'],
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
        q: 'Um boato contra imigrantes toma a cidade em uma tarde. Pelo estudo de 2018, quem mais contribui para o falso correr mais que o verdadeiro?',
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
