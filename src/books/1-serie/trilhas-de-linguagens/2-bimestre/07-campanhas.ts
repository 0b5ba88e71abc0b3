import { callout, figure, heading, steps, table, topic } from '#book/write.ts';
import { cases } from './practice.ts';

export default topic({
  id: 't07',
  title: 'Campanhas comunitárias',
  skills: ['LGGOA3C1', 'LGGOA3C2'],

  reading: [
    'Todo mundo no bairro sabe que água parada cria mosquito. Mesmo assim, o pneu continua no quintal. Entre saber e fazer há um buraco, e a **campanha comunitária** é o gênero que tenta atravessá-lo.',
    figure('07-cartaz.svg', {
      alt: 'Cartaz com um balde virado e as frases: Vire o balde, vire o jogo. O mosquito nasce na água parada. Mutirão: sábado, 8h, na praça. Grêmio da escola.',
      caption: 'Um cartaz que inventamos para desmontar.',
    }),
    'Uma campanha tem três pilares: a **instrução** ensina, a **persuasão** convence e a **ação** põe as pessoas em movimento. No cartaz, eles se espalham pelo **slogan** (a frase curta que gruda), pela **imagem**, pelo **texto informativo**, pela **chamada** (o que fazer, quando e onde) e pela **assinatura** de quem promove. Somar palavra, desenho, cor e som num só sentido é a **multimodalidade**.',
    'Um slogan pode se apoiar na **rima**, na **repetição** de uma palavra, no **duplo sentido**, na **oposição** de ideias ou numa **pergunta**.',
    heading('A linguagem que cutuca'),
    'Quando o texto quer mover o leitor, com “você” e verbos no imperativo, predomina a **função conativa**, ou apelativa. Ela tem vizinhas: a **referencial** informa; a **emotiva** mostra o que sente quem fala; a **fática** testa o contato (“alô?”); a **metalinguística** explica as próprias palavras.',
    table(
      ['Peça', 'Onde ganha'],
      ['**Cartaz**', 'É lido em segundos por quem passa.'],
      ['**Cartilha**', 'Explica em várias páginas e fica para consulta.'],
      ['**Aviso de rádio**', 'Chega longe, até a quem não lê.'],
      ['**Vídeo curto**', 'Mostra o movimento, para quem tem internet.'],
      ['**Esquete**', 'É uma cena ao vivo, que abre conversa.'],
    ),
    heading('Do problema à rua'),
    steps(
      '**Diagnóstico**: ouvir a comunidade e entender o problema.',
      '**Objetivo**: definir o que deve mudar, e em quem.',
      '**Criação** das peças.',
      '**Divulgação** onde o público está.',
      '**Avaliação**: conferir se algo mudou.',
    ),
    'Há campanhas de **saúde pública**, **ambientais**, de **direitos e cidadania** e **socioeducativas**, que cuidam da convivência na escola. Todas pedem cinco cuidados: **conferir os dados** em fonte confiável, **preservar a identidade** de quem sofreu, **não culpar a vítima**, **indicar onde há ajuda** e **garantir o acesso** de quem não vê, não ouve ou não lê, como no Tema 05.',
    callout(
      'No Acre',
      'Por décadas, recados lidos no rádio ligaram a cidade aos seringais. Onde a internet falha, ele ainda pode ser a melhor peça da sua campanha.',
    ),
  ],

  activities: [
    cases('campanha-t07', {
      title: 'Que campanha é esta?',
      label: 'Material {n}:',
      miss: 'Não é a classificação mais adequada.',
      options: [
        'Saúde pública',
        'Socioeducativa escolar',
        'Ambiental e comunitária',
        'Direitos e cidadania',
      ],
      items: [
        {
          text: 'Faixa na ponte: “Igarapé não é lixeira. Domingo tem mutirão”.',
          answer: 2,
          why: 'A campanha ambiental junta os vizinhos para cuidar de um lugar comum.',
        },
        {
          text: 'Aviso de rádio: “Febre com calafrio? Faça o exame de malária”.',
          answer: 0,
          why: 'Prevenir e tratar doenças é assunto de saúde pública.',
        },
        {
          text: 'Folheto: “Fez 16 anos? Tire o título e escolha também”.',
          answer: 3,
          why: 'O folheto convida a exercer um direito de cidadania.',
        },
        {
          text: 'Mural do pátio: “Apelido só vale se o dono rir junto”.',
          answer: 1,
          why: 'A peça socioeducativa trata da convivência entre alunos.',
        },
      ],
    }),
  ],

  questions: [
    {
      title: 'O seu cartaz',
      ask: 'Rascunhe um cartaz para um problema da sua rua ou do seu ramal, com as cinco partes.',
      hint: 'Escreva primeiro a chamada. Depois tente três slogans e fique com o que um colega ainda lembrar no fim da aula.',
    },
  ],

  curiosities: [
    '“Se beber, não dirija” tem quatro palavras, uma condição e uma ordem. Tente dizer o mesmo com menos.',
    'Instrução, persuasão e ação formam um banco de três pernas. Tire uma, e a campanha senta no chão.',
    'Teste do cartaz: dá para ler andando? Se for preciso parar e pôr os óculos, você fez uma cartilha de parede.',
    'O Zé Gotinha nasceu em 1986, para a vacinação contra a pólio. Desenho, música e palavra juntos: multimodalidade de gota.',
  ],

  quiz: {
    id: 'qt07',
    label: 'Tema 07',
    key: 'EDCBAEDCBA',
    questions: [
      {
        q: 'Um cartaz traz a foto de um cão, a frase “Amigo não se abandona”, o aviso “Feira de adoção: domingo, 9h, no mercado” e o nome da associação. Que parte falta?',
        right: [
          'Texto informativo',
          'Nada explica o problema do abandono, e a instrução fica fraca.',
        ],
        wrong: [
          ['Slogan da campanha', 'A frase sobre o amigo cumpre esse papel.'],
          ['Chamada para agir', 'Dia, hora e lugar estão lá.'],
          ['Assinatura', 'A associação se identifica.'],
          ['Imagem', 'Há a foto do cão.'],
        ],
      },
      {
        q: 'No meio do aviso de rádio, ouve-se: “O município registrou quarenta casos de dengue em janeiro”. Que função da linguagem predomina nessa frase?',
        right: ['Referencial', 'Ela informa um fato, e é o lado de instrução da campanha.'],
        wrong: [
          ['Fática', 'Seria o “alô, estão me ouvindo?” do começo.'],
          ['Conativa', 'Ela virá quando o locutor pedir uma atitude aos ouvintes.'],
          ['Emotiva', 'Ele não conta o que sente.'],
          ['Metalinguística', 'Nenhuma palavra é explicada.'],
        ],
      },
      {
        q: 'Agentes de saúde querem deixar em cada casa os oito passos para tratar a água, com desenhos, para a família rever quando precisar. Que peça escolher?',
        right: ['Cartilha', 'Ela comporta detalhes e fica guardada.'],
        wrong: [
          ['Cartaz', 'Oito passos não se leem de passagem.'],
          ['Aviso de rádio', 'O áudio passa e não mostra desenhos.'],
          ['Vídeo curto', 'Depende de aparelho e de internet para ser revisto.'],
          ['Esquete', 'A cena termina e não fica na casa.'],
        ],
      },
      {
        q: 'Em “Fogo no roçado, pulmão sufocado”, que recurso ajuda o slogan a ficar na memória?',
        right: ['Rima', 'As duas metades terminam com o mesmo som.'],
        wrong: [
          ['Repetição', 'Nenhuma palavra aparece duas vezes.'],
          ['Duplo sentido', 'Cada termo tem ali um significado só.'],
          ['Oposição', 'As ideias são causa e consequência, não contrárias.'],
          ['Pergunta', 'O slogan afirma.'],
        ],
      },
      {
        q: 'Com os cartazes contra o desperdício prontos, a turma os cola na fila do refeitório, à altura dos olhos. Em que etapa da campanha está?',
        right: ['Divulgação', 'As peças vão para onde o público passa.'],
        wrong: [
          ['Avaliação', 'Avaliar será pesar as sobras depois, para ver se diminuíram.'],
          ['Diagnóstico', 'Ele veio no começo, para entender por que sobra comida.'],
          ['Objetivo', 'Nessa etapa se decide quanto reduzir.'],
          ['Criação', 'Os cartazes já foram feitos.'],
        ],
      },
      {
        q: 'Uma peça sobre violência no namoro usa dados oficiais, não mostra ninguém e responsabiliza o agressor. Uma leitora se reconhece e pensa: “E agora, eu faço o quê?”. Que cuidado faltou?',
        right: [
          'Indicar onde há ajuda',
          'Assunto delicado pede um telefone ou um lugar a procurar.',
        ],
        wrong: [
          ['Conferir os dados usados', 'Os números vieram de fonte oficial.'],
          ['Preservar a identidade', 'Nenhuma pessoa foi exposta.'],
          ['Não culpar a vítima', 'A responsabilidade ficou com quem agride.'],
          ['Garantir o acesso', 'Ela conseguiu ler e entender a peça.'],
        ],
      },
      {
        q: 'Depois de ouvir os moradores, o grêmio anota: “Queremos que as vinte casas da beira parem de jogar lixo no igarapé”. Que etapa ele cumpre com essa frase?',
        right: ['Objetivo', 'Ficou definido o que deve mudar, e em quem.'],
        wrong: [
          ['Diagnóstico', 'Foi a escuta dos moradores, já concluída.'],
          ['Criação', 'A frase orienta o grupo, mas ainda não é um slogan.'],
          ['Divulgação', 'Nada foi levado ao público.'],
          ['Avaliação', 'Ainda não existe campanha para avaliar.'],
        ],
      },
      {
        q: 'Lembrando o Tema 05, a turma quer que os moradores, muitos dos quais não leem, vejam uma situação de preconceito e respondam na hora aos personagens. Qual peça serve melhor?',
        right: ['Esquete na feira', 'A cena ao vivo abre conversa com quem assiste.'],
        wrong: [
          ['Aviso de rádio', 'Dispensa a leitura, mas não mostra a cena.'],
          ['Cartaz no mercado', 'É visto de passagem, sem diálogo.'],
          ['Cartilha ilustrada', 'Serve para consultar em casa e depende de leitura.'],
          ['Vídeo curto', 'Mostra a situação, mas personagem gravado não escuta o público.'],
        ],
      },
      {
        q: 'O cartaz diz “9 em cada 10 jovens já fumaram”. Perguntado, o autor responde que pôs um número alto para impressionar. Que cuidado ele ignorou?',
        right: ['Conferir os dados', 'Número inventado engana, mesmo por uma boa causa.'],
        wrong: [
          ['Indicar onde há ajuda', 'Um telefone no rodapé não consertaria a frase.'],
          ['Preservar a identidade', 'Nenhum jovem foi identificado.'],
          ['Não culpar a vítima', 'A frase exagera, mas não atribui culpa.'],
          ['Garantir o acesso', 'O defeito não está em quem consegue ler.'],
        ],
      },
      {
        q: 'Num vídeo, a tela fica vermelha, toca uma sirene e surge a frase “Apague a fogueira antes de sair”. Nessa peça multimodal, que função predomina na parte escrita?',
        right: ['Conativa', 'O imperativo busca uma atitude de quem assiste.'],
        wrong: [
          ['Emotiva', 'A cor e o som assustam, mas a frase não expõe sentimentos do autor.'],
          ['Referencial', 'Seria o caso de “Houve dez incêndios em agosto”.'],
          ['Fática', 'A frase não testa se alguém está ouvindo.'],
          ['Metalinguística', 'Ela não define o que é fogueira.'],
        ],
      },
    ],
  },
});
