/*
 * Builds one study topic on podcasts and opinion vlogs and hands it over as the module's default
 * export. The helpers turn Portuguese text into reading blocks and exercises, and a single object
 * collects them while the module loads, so the file keeps no state of its own. The reading comes
 * first because what follows leans on it: the activities and quiz explanations reuse its terms,
 * its characters and its headings. Topics are tied together by plain strings, such as the id "t10"
 * and heading titles quoted word for word, so a renamed heading has to be changed wherever it is
 * quoted.
 */
import { callout, heading, list, source, table, topic } from '#book/write.ts';
import { complete, pairs, reread, statements } from './pieces.ts';

/**
 * The id is repeated as the first argument of every activity helper, so changing it means changing
 * each call. Statements hold a claim, its truth value and an explanation, and the explanation must
 * agree with the boolean. Quiz entries pair each option with its own comment, one under right and
 * four under wrong. Several answers rest on exact details in the text: the house question comes at
 * 0:30 and "Nunca mais" at 0:42, which gives the "doze segundos" of the explanation. Likewise "no
 * verão" can be cut only because the source note says summer is the dry season there.
 */
export default topic({
  id: 't10',
  title: 'Notícia no ouvido',
  skills: ['EM13LP40'],

  reading: [
    'A *Peneira* resolveu ter um podcast, e a primeira entrevistada foi a primeira leitora. Dona Ercília falou assim:',
    callout(
      'Gravação inteira',
      '“Eu não leio o jornal de vocês para achar erro. Leio porque gosto. Erro, eu acho sem procurar.”',
    ),
    'Três repórteres cortaram a fala, cada um para o seu lado:',
    list(
      '“Eu não leio o jornal de vocês.”',
      '“Leio porque gosto.”',
      '“Erro, eu acho sem procurar.”',
    ),
    'Uma inimiga, uma fã e uma fiscal. As palavras eram todas dela.',

    heading('O corte também fala'),
    'Quem faz a **edição** escolhe, corta e junta. Pode tirar a tosse, o “é…”, a frase que ela mesma corrigiu. Não pode tirar um “se”, um “quase” ou um riso que mudava tudo. Nem pôr a resposta de uma pergunta embaixo de outra. A prova é simples: ao se ouvir, a pessoa se reconhece?',

    heading('A música tem opinião'),
    'O locutor diz, sempre no mesmo **tom de voz**: “A biblioteca fecha hoje às oito”. Por baixo, entra a **trilha**:',
    table(
      ['Trilha', 'O que se ouve na frase'],
      ['nenhuma', 'um horário'],
      ['violino lento', 'uma despedida'],
      ['tambor grave', 'uma denúncia'],
      ['cavaquinho', 'um convite para depois'],
    ),
    'No Tema 02, o enquadramento estava nas palavras. Aqui, elas nem se mexeram.',

    heading('O rosto na janela'),
    'No **vlog de opinião**, alguém olha para a câmera e diz o que pensa. Antes dele vem a **miniatura**, a imagem parada que pede o clique. Ela é a manchete do vídeo: se promete um grito, tem de haver um grito lá dentro.',
    'O rosto não dispensa a redação. Número precisa de fonte, acusado precisa ser ouvido, foto precisa de data. E quem errou falando se corrige falando, no começo do episódio seguinte, enquanto todos ainda escutam.',
    'O podcast saiu com a fala completa. Na gravação, de vez em quando, ouve-se a mesa balançar. Dona Ercília aprovou, com uma queixa: “Cortaram a minha tosse. Era a melhor parte”.',
  ],

  activities: [
    reread(
      't10',
      ['t10', 'O corte também fala'],
      ['t10', 'A música tem opinião'],
      ['t2', 'O que ficou de fora'],
    ),
    statements(
      't10',
      [
        'Um corte pode mentir usando apenas palavras que a pessoa disse.',
        true,
        '“Eu não leio o jornal de vocês.” As palavras são de dona Ercília. A frase, não.',
      ],
      [
        'Tirar a tosse e as repetições de uma entrevista já é falsear a fala.',
        false,
        'A ideia fica inteira, e quem falou se reconhece. Dona Ercília só lamentou a tosse por vaidade.',
      ],
      [
        'A trilha fica fora da notícia: serve para descansar o ouvido.',
        false,
        'Com um violino, o horário da biblioteca vira despedida. Descanso, só se for o eterno.',
      ],
      [
        'Quem dá opinião num vlog precisa conferir os números que cita.',
        true,
        'A opinião é livre. O número está certo ou errado, com qualquer rosto ao lado.',
      ],
      [
        'O silêncio depois de uma pergunta pode ter sido posto ali por quem editou.',
        true,
        'Três segundos a mais, e parece que o entrevistado hesitou. Talvez ele tenha respondido na hora.',
      ],
    ),
    pairs(
      't10',
      ['Edição', 'Escolher, cortar e juntar'],
      ['Trilha', 'A música por baixo da fala'],
      ['Miniatura', 'A imagem que pede o clique'],
      ['Vlog de opinião', 'Um rosto diz o que pensa'],
    ),
    complete(
      't10',
      [
        'A imagem parada que convida a abrir um vídeo é a ___.',
        'miniatura',
        'thumbnail',
        'thumb',
        'capa',
      ],
      ['Escolher, cortar e juntar o que foi gravado é fazer a ___.', 'edição', 'montagem'],
    ),
  ],

  questions: [
    {
      ask: 'Escreva uma fala de três frases. Corte-a de dois modos, sem trocar nenhuma palavra: num, a pessoa parece brava; no outro, contente.',
      hint: '“Não quero festa. Quero bolo. Festa dá trabalho” pode virar “Não quero festa. Festa dá trabalho” ou apenas “Quero bolo”. Uma frase que começa com “não” ajuda muito. Ao terminar, leia os dois cortes e pergunte-se qual deles a pessoa assinaria.',
    },
    {
      ask: 'Leia “O ônibus das seis não vem mais” em três tons: de quem avisa, de quem comemora, de quem acusa. O que a sua voz fez de diferente?',
      hint: 'Com “Chegou o circo”, Rosalvo esticou o “chegou” e pareceu feliz. Depois baixou a voz no “circo” e pareceu ter medo de palhaço. Peça a alguém de olhos fechados que adivinhe o tom. Se a pessoa errar, veja qual palavra você esqueceu de empurrar.',
    },
  ],

  quiz: {
    id: 'qzT10',
    label: 'Podcast e vlog de opinião',
    questions: [
      {
        text: [
          '**Gravação:** “Minha neta brinca de me entrevistar. ‘E se a senhora fosse prefeita, vó?’ Eu ponho um banco em cada ponto de ônibus, digo a ela. Um banco e uma sombra. No dia seguinte, renuncio e volto para o meu bolo.”',
          '**No ar:** “Eu ponho um banco em cada ponto de ônibus.” *Penha Lobo, doceira*',
          source('Entrevista e podcast inventados.'),
        ],
        q: 'Depois do corte, a brincadeira de Penha soa como',
        right: [
          'uma promessa',
          'Sem a neta e sem a renúncia, ela parece em campanha. Amanhã lhe cobram o banco.',
        ],
        wrong: [
          [
            'uma queixa',
            'A falta de bancos está por trás da fala. No ar, porém, ela resolve tudo.',
          ],
          ['uma confissão', 'Penha não revela nada de si. Nem a receita.'],
          ['um elogio', 'O banco ainda não existe para ser elogiado.'],
          ['um convite', 'Ela oferece um assento, e não chama ninguém a fazer nada.'],
        ],
      },
      {
        text: [
          '**Gravação:** “Dizem que o barco é rapidíssimo. Talvez seja. No domingo, não, que ele descansa. Nos outros dias, embarquei solteiro e desci avô.”',
          '**No ar:** “Dizem que o barco é rapidíssimo. Talvez seja. No domingo, não, que ele descansa.” *Hamilton, passageiro*',
          source('Entrevista e podcast inventados.'),
        ],
        q: 'O que a edição tirou da fala de Hamilton?',
        right: [
          'A ironia',
          'Era ela que punha o “rapidíssimo” de cabeça para baixo. Sem o avô, o barco quase corre.',
        ],
        wrong: [
          ['A dúvida', 'O “talvez” foi ao ar.'],
          ['A exceção', 'O domingo também.'],
          ['A origem', '“Dizem” avisa que o elogio veio de outros, e continua lá.'],
          ['A causa', 'Por que não no domingo? Porque ele descansa. Está no corte.'],
        ],
      },
      {
        text: [
          '(*Passos lentos num corredor. Uma porta range.*)',
          'LOCUTORA: O presidente do clube foi chamado a explicar o sumiço da taça.',
          '(*Uma tuba toca uma nota a cada passo dele. Ele para. A tuba para. Ele recomeça. A tuba tropeça.*)',
          'PRESIDENTE: Não sei de nada.',
          '(*Campainha de bicicleta.*)',
          source('Roteiro de podcast, inventado.'),
        ],
        q: 'Com esses sons, a explicação do presidente parece',
        right: [
          'cômica',
          'Ninguém se defende bem com uma tuba nos calcanhares. E ele talvez diga a verdade.',
        ],
        wrong: [
          ['ameaçadora', 'A porta até prometia. A tuba desfez a promessa no segundo passo.'],
          ['triste', 'O clube perdeu a taça, e nenhum som chora por ela.'],
          ['solene', 'Passos lentos num corredor pedem respeito. A campainha o devolve.'],
          ['urgente', 'Todos andam devagar, inclusive o instrumento.'],
        ],
      },
      {
        text: [
          '**Na miniatura:** Ivone de mãos na cabeça, uma bicicleta de rodas para o ar e as palavras “Depois disso, nunca mais nos falamos”.',
          '**No vídeo:** Ivone vira a bicicleta para trocar a corrente. Enquanto trabalha, conta por que não fala com a irmã, mostra a chave inglesa que ganhou num concurso, revela onde a escondia e avisa que este é o último episódio.',
          source('Vlog inventado.'),
        ],
        q: 'A miniatura leva a esperar uma coisa que o vídeo não traz. Qual?',
        right: [
          'Um acidente',
          'As rodas para o ar e as mãos na cabeça contam um tombo. Era só manutenção.',
        ],
        wrong: [
          ['Uma briga', 'Ela existe, e é com a irmã.'],
          ['Um segredo', 'O esconderijo da chave é revelado.'],
          ['Uma despedida', '“Nunca mais” combina com o último episódio, que é este.'],
          ['Um prêmio', 'A chave inglesa veio de um concurso, e a miniatura nem se gabava disso.'],
        ],
      },
      {
        text: [
          '“Gente, a praça nova ficou uma tristeza. O banco parece de dentista. A fonte merecia um pedido de desculpas. Pagar o que pagaram por aquilo é um absurdo. Ao meio-dia, não há um palmo de sombra para um cachorro. E esse nome, Praça do Futuro, daqui a um ano ninguém mais usa.”',
          source('Vlog de opinião inventado.'),
        ],
        q: 'Que trecho do vlog afirma algo que já se pode checar?',
        right: ['O da sombra', 'Basta ir lá ao meio-dia com uma trena. Ou com o cachorro.'],
        wrong: [
          ['O do banco', 'Cada um tem o dentista que tem.'],
          ['O da fonte', 'Não se mede o que uma fonte merece ouvir.'],
          ['O do preço', 'Ele diz que é um absurdo, e não diz quanto foi. Falta o número.'],
          ['O do nome', 'É uma previsão. Volte daqui a um ano.'],
        ],
      },
      {
        text: [
          list(
            '**0:10** — O senhor voltaria a viajar naquele barco?',
            '**0:13** — Amanhã.',
            '**0:20** — E a comer a bordo?',
            '**0:22** — Levo de casa.',
            '**0:25** — E o enjoo?',
            '**0:26** — Enjoo é do rio, não é meu.',
            '**0:30** — E venderia a casa para pagar a viagem, como o seu irmão?',
            '**0:33** (*Silêncio. Um passarinho.*)',
            '**0:41** — O senhor ainda canta?',
            '**0:42** — Nunca mais. A casa, digo. Cantar, canto todo dia.',
          ),
          source('Gravação inventada.'),
        ],
        q: 'No podcast, o “nunca mais” precisa ficar junto da pergunta sobre',
        right: [
          'a casa',
          'A resposta chegou doze segundos atrasada. Quem cortar depressa vai calar um cantor.',
        ],
        wrong: [
          ['o canto', 'É a pergunta que vem logo antes. Ele mesmo desfaz o engano.'],
          ['o barco', 'A esse ele volta amanhã.'],
          ['a comida', 'Levar de casa já é resposta suficiente.'],
          ['o enjoo', 'Desse ele se livrou em um segundo, e pôs a culpa no rio.'],
        ],
      },
      {
        text: [
          table(
            ['Minuto', 'O que se ouve'],
            ['0', 'O piloto: “Esse motor falha desde março”.'],
            ['1', 'O mecânico: “Falha nada. É o combustível”.'],
            [
              '2',
              'A dona do flutuante: “A moça da rede azul tem medo, e por isso só anda de dia”.',
            ],
            ['3', 'O vizinho do porto, que assobia: “Bom motor”.'],
          ),
          source('Episódio inventado sobre um barco do Juruá.'),
        ],
        q: 'De quem o ouvinte só conhece a opinião pela boca de outra pessoa?',
        right: [
          'Da passageira',
          'Ela é a moça da rede azul. É quem mais arrisca com o motor, e ninguém lhe deu o microfone.',
        ],
        wrong: [
          ['Do piloto', 'É ele quem abre o episódio.'],
          ['Do mecânico', 'Ele discorda em voz própria.'],
          ['Da dona do flutuante', 'Ela fala, e fala pelos outros.'],
          ['Do vizinho', 'Disse duas palavras e meio assobio.'],
        ],
      },
      {
        text: [
          '“Em julho, no verão, quase todo mundo aqui atravessa o igarapé a pé. É seguro, dizem. Sem chuva, eu também vou. Por enquanto, não caí.”',
          source('Fala de Edna, moradora inventada do Acre, onde o verão é a estação seca.'),
        ],
        q: 'Falta tempo no episódio. Que trecho pode sair sem mudar o que Edna disse?',
        right: [
          '“no verão”',
          'Julho já está no verão daqui. A frase fica mais curta, e o igarapé continua baixo.',
        ],
        wrong: [
          ['“quase”', 'Sem ele, todo mundo atravessa, até quem ficou olhando.'],
          ['“dizem”', 'Sem ele, é Edna quem garante.'],
          ['“sem chuva”', 'Sem isso, ela vai com qualquer tempo.'],
          ['“por enquanto”', 'Sem isso, some a desconfiança, que é o melhor da frase.'],
        ],
      },
      {
        text: [
          '**Versão 1:** (*Violão baixinho.*) LOCUTOR, calmo: “A biblioteca muda de prédio na segunda”. (*Dois segundos sem nada.*) DÉBORA: “Vou sentir falta da janela”.',
          '**Versão 2:** (*Uma nota grave que não acaba.*) LOCUTOR, calmo: “A biblioteca muda de prédio na segunda”. (*Conta-se até dois.*) DÉBORA: “Vou sentir falta da janela”.',
          source('Roteiros inventados.'),
        ],
        q: 'Na segunda versão, a mudança parece esconder alguma coisa. Isso se deve',
        right: [
          'à trilha',
          'O violão levava os livros de carona. A nota grave os leva à meia-noite.',
        ],
        wrong: [
          ['ao tom de voz', 'O locutor está calmo nas duas.'],
          ['ao silêncio', 'A pausa pesa mais na segunda. Ela, porém, dura o mesmo.'],
          ['ao corte', 'Nenhuma fala perdeu uma sílaba.'],
          ['à ordem das falas', 'Primeiro o aviso, depois a janela, nos dois casos.'],
        ],
      },
      {
        text: [
          '“Eu acho, e é só o que eu acho, que o campo do bairro está largado. Olhem a foto: capim no joelho do nosso goleiro, Nivaldo, que ontem levou os netos para ver o jogo. São quarenta centímetros, diz a régua da Abigail. A presidente do clube jura que mandou cortar em maio. E uma correção: domingo eu disse que o campo era dela. É de todos.”',
          source('Vlog de opinião inventado.'),
        ],
        q: 'No Tema 03, você viu como se checa. Que cuidado faltou a esse vlog?',
        right: [
          'Conferir de quando é a foto',
          'Goleiro na foto, avô na arquibancada: o capim pode ser mais velho do que os netos.',
        ],
        wrong: [
          ['Avisar que é uma opinião', 'O aviso abre a fala, e em dobro.'],
          ['Dizer de onde veio o número', 'Da régua de Abigail.'],
          ['Ouvir quem foi criticado', 'A presidente respondeu, e a resposta está lá.'],
          ['Corrigir um erro anterior', 'É a última coisa que ele faz. Ficaria melhor no começo.'],
        ],
      },
    ],
  },
});
