/*
 * Builds one Portuguese lesson on disguised propaganda and disinformation as a single nested
 * object, exported as whatever topic returns. The write.ts helpers sit inside that object, so
 * cards, tables and the mini quiz are built before topic itself is called. The reading names six
 * tricks, then adds two questions, who gains and by which trick; the mini quiz and the final quiz
 * apply those ideas to invented messages. Answers and feedback lean on wording from the reading
 * and from their own passages, so a prose edit in one place can make an explanation elsewhere
 * untrue.
 */
import { callout, heading, quiz, reveal, source, table, topic } from '#book/write.ts';

/**
 * The key string carries one letter per final-quiz question, in order: ten letters from A to E for
 * ten questions with one right and four wrong options, each letter used twice. Moving or removing
 * a question means moving or removing its letter. Wrong options there pair an answer with
 * feedback, while the mini quiz gives bare answers. A question may omit text, as the one on paid
 * reach does. Some feedback counts details: the thirty thousand people must stay in the fourth
 * sentence of the last passage, and the three residents must share the same wrong street name,
 * since that mistake is the answer.
 */
export default topic({
  id: 's13',
  title: 'Propaganda sem assinatura',
  skills: ['EM13LP23'],

  reading: [
    '“Vizinhas, nem sei se devia contar. Minha prima trabalha na prefeitura e viu o papel: se a Iracy ganhar, a creche da nossa rua fecha à partir de março. Tomara que seja mentira! 🙏 Passem antes que apaguem.”',
    source('Mensagem inventada, como a eleição e a cidade de Vila Novena.'),
    'Onze ruas receberam essa vizinha no mesmo domingo, às 19h04. Em cada uma, ela morava ali. Na rua dos aposentados, o que ia fechar era o clube de dominó.',
    'Romualdo, que foi revisor a vida inteira, leu as onze e espetou onze alfinetes no mesmo lugar. Não há crase antes de verbo. “Onze vizinhas podem ter a mesma prima”, disse. “A mesma crase errada, não.”',

    heading('Com nome e sem nome'),
    '**Propaganda** é todo texto feito para ganhar você: o seu voto, a sua compra, a sua raiva de alguém. Pode ser honesta. A bandeira de Malvina exagera, mas traz o nome de Malvina, e a gente sabe de quem cobrar.',
    '**Desinformação** é conteúdo falso ou torcido que se espalha para enganar. A mais eficiente não parece propaganda. Parece uma pessoa boa, de chinelos, que só queria avisar.',

    heading('Seis disfarces'),
    reveal('s13', {
      title: 'Vire as seis cartas',
      instruction: 'Toque em cada carta. Depois, volte à mensagem e ache os seis truques nela.',
      form: 'flip',
      items: [
        {
          label: '👤',
          title: 'Perfil falso',
          text: 'Ninguém nasceu com esse nome. A foto é de outra pessoa, e o gato, de uma terceira.',
        },
        {
          label: '📣',
          title: 'Ação coordenada',
          text: 'Muitas vozes e uma só mão. Procure a hora igual, a frase igual, o erro igual.',
        },
        {
          label: '🎯',
          title: 'Segmentação',
          text: 'Cada grupo recebe o recado que mexe com ele: os pais, a creche; os avós, o dominó.',
        },
        {
          label: '😨',
          title: 'Apelo ao medo',
          text: 'Primeiro se aperta o coração. Apertado, ele não pede provas.',
        },
        {
          label: '🤫',
          title: 'Testemunha sem nome',
          text: 'É a prima que trabalha lá. Viu tudo, sabe tudo e não pode aparecer.',
        },
        {
          label: '🏃',
          title: 'Pressa fabricada',
          text: '“Passem antes que apaguem!” Quem corre não confere.',
        },
      ],
    }),
    'Há também o empurrão pago, o **impulsionamento**: alguém põe dinheiro para que a postagem chegue a mais gente. Na propaganda eleitoral brasileira, pela regra de 2024, só quem disputa a eleição pode contratá-lo, isto é, candidatos e partidos. E a postagem tem de avisar que é paga.',

    heading('Duas perguntas que andam juntas'),
    'A primeira é: **quem ganha se eu acreditar?** Ela aponta uma porta, mas não condena ninguém. Quem ganha com o temporal é o vendedor de guarda-chuvas, e não foi ele quem fez chover.',
    'Por isso vem a segunda: **por qual truque querem que eu acredite?** Veja as duas em trabalho:',
    table(
      ['O recado', 'Quem ganharia', 'O truque'],
      [
        '“Sou Iracy desde menina, mas ela vai desistir.”',
        'Os adversários dela',
        'Fingir-se de amigo',
      ],
      ['“Já está decidido: a cidade toda vota no Conrado.”', 'Conrado', 'Inventar uma maioria'],
      ['“A rua do Poço está sem luz. Rebeca, casa 9.”', 'A rua', 'Nenhum: bata na casa 9'],
    ),
    'O terceiro recado também preocupa, também pede ajuda e também pode estar errado. Só que Rebeca tem endereço.',
    'E a creche? Dona Eugênia, que entregava bandeiras naquela tarde, foi de porta em porta com uma pergunta só: “Como se chama a prima?” Nas onze ruas, ninguém sabia.',
    callout(
      'Ponha a assinatura',
      'Escreva um boato inofensivo sobre um objeto da sala: o apagador pediu demissão, por exemplo. Depois acrescente quem viu, quando e onde. Ele sobreviveu?',
    ),
  ],

  activities: [
    quiz('mini-s13', {
      title: 'Mini quiz: quem é esta vizinha?',
      questions: [
        {
          text: [
            '**Marcela, 34 anos, mãe e vizinha.** Na rede desde ontem. Nenhum amigo. Hoje, 212 comentários, todos sobre Conrado Lins, e o último às quatro da manhã.',
            source('Perfil inventado para este livro.'),
          ],
          q: 'O que mais chama a atenção nessa descrição é o sinal de',
          right: [
            'um perfil falso',
            'Um dia de vida, nenhum amigo e um assunto só. “Mãe e vizinha” aproxima, mas não assusta ninguém nem apressa.',
          ],
          wrong: [['um apelo ao medo'], ['uma pressa fabricada'], ['uma segmentação']],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Um recado diz que a sorveteria da praça vai fechar. Imagine três pessoas que ganhariam com isso e uma que não ganharia nada. Como você descobriria quem escreveu?',
      hint: 'Se o boato fosse sobre um circo, poderiam ganhar o parque vizinho, o dono do terreno e um leão cansado. A lista só diz em que portas bater. Para cada uma, escreva uma pergunta que se possa responder com um fato, e não com uma cara feia.',
    },
    {
      ask: 'Escreva a resposta que você daria a uma pessoa querida que repassou um boato. Ela precisa terminar de ler sem se sentir boba.',
      hint: 'Quando um avô mandou que se guardasse água porque a Lua ia sumir, a neta começou assim: “Vô, que bom que o senhor pensou na gente.” Depois contou onde tinha procurado. Que parte da preocupação é verdadeira? Comece por ela, e deixe a correção para a segunda frase.',
    },
  ],

  quiz: {
    id: 'quiz-s13',
    label: 'Propaganda disfarçada e desinformação',
    key: 'BDCEABACED',
    questions: [
      {
        text: [
          'Sou Malvina até debaixo d’água, e por isso conto com dor no coração: o médico mandou que ela pare em março. Votar nela é votar no vice, que ninguém conhece. Iracy? Boa moça, mas a família quer que desista. Do Conrado eu nunca gostei, vocês sabem. Ele ao menos tem saúde.',
          source('Mensagem sem assinatura, inventada para este livro.'),
        ],
        q: 'Quem ganha se o leitor acreditar nessa mensagem?',
        right: [
          'Conrado',
          'As rivais saem doentes ou de malas prontas. O “nunca gostei” serve para que ninguém desconfie.',
        ],
        wrong: [
          ['Malvina', 'A mensagem jura amor a ela e lhe tira os votos.'],
          ['O vice de Malvina', 'Ele só aparece para assustar: “ninguém conhece”.'],
          ['Iracy', '“Boa moça” é o elogio que antecede o empurrão.'],
          ['A família de Iracy', 'Ela entra na história para dar um motivo à desistência.'],
        ],
      },
      {
        text: [
          'Feche os olhos. É noite, sua mãe passou mal, e você bate à porta do posto. Ninguém abre. Do outro lado da rua, acesa e vazia, brilha a quadra que prometeram. Foi para isso que o médico foi embora? Muita gente já está perguntando. Pergunte também, antes de domingo.',
          source('Panfleto sem assinatura, inventado para este livro.'),
        ],
        q: 'O panfleto tenta convencer o leitor principalmente',
        right: [
          'pelo medo',
          'A noite, a mãe e a porta fechada vêm antes de qualquer fato. E fato nenhum chega depois.',
        ],
        wrong: [
          ['pela pressa', '“Antes de domingo” empurra, no fim, quem já está assustado.'],
          ['pela força da maioria', '“Muita gente” passa depressa, sem nome e sem número.'],
          ['pelo orgulho', 'A quadra brilha, mas ninguém ali é convidado a se orgulhar dela.'],
          [
            'pela confiança em uma testemunha',
            'Não há quem tenha visto a cena. Ela foi encomendada ao leitor.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Quem e quando', 'O que escreveu'],
            ['Arnaldo, 7h10', 'Bom dia. Sem água na rua do Moço. Obrigado, Malvina!'],
            [
              'Fernanda, 13h',
              'Torneira seca aqui na rua do Moço, e o bebê sem banho. Culpa da Malvina.',
            ],
            [
              'Evaldo, 21h40',
              'Moro na rua do Moço há trinta anos e nunca vi isso. Malvina, nunca mais.',
            ],
          ),
          'A rua se chama rua do Poço.',
          source('Mensagens inventadas para este livro.'),
        ],
        q: 'O que mais faz suspeitar de que as três mensagens saíram da mesma mão?',
        right: [
          'o engano no nome da rua',
          'Quem mora ali há trinta anos sabe onde mora. Três vizinhos não errariam igual.',
        ],
        wrong: [
          ['a queixa pela falta de água', 'Se faltasse água, todos se queixariam ao mesmo tempo.'],
          ['a crítica à mesma pessoa', 'Vizinhos de verdade também escolhem juntos um culpado.'],
          ['o horário das postagens', 'São três horas bem diferentes, espalhadas com cuidado.'],
          [
            'o tom de quem está cansado',
            'Um é irônico, outra se aflige, o terceiro rompe. Cansaço, qualquer um tem.',
          ],
        ],
      },
      {
        text: [
          'Na mesma manhã, a mesma conta escreveu a três grupos. Às mães, disse que Iracy venderia o parquinho. Aos feirantes, que ela dobraria a taxa das barracas. Aos estudantes, que acabaria com o ônibus das onze. Aos três, pediu que espalhassem logo. Fernanda é mãe, vende pimenta na feira e estuda à noite. Recebeu tudo.',
          source('Caso inventado para este livro.'),
        ],
        q: 'O que Fernanda conseguiu perceber, por estar nos três grupos, foi',
        right: [
          'a segmentação',
          'Cada grupo tinha o seu susto, feito sob medida. Só quem vestiu os três viu a costura.',
        ],
        wrong: [
          [
            'a pressa fabricada',
            'O “espalhem logo” estava em todos, e bastava um grupo para vê-lo.',
          ],
          ['o impulsionamento', 'De dinheiro para alcançar mais gente não há sinal.'],
          ['a testemunha sem nome', 'Nenhuma prima foi citada. A conta afirma por si mesma.'],
          ['o apelo ao medo', 'Ele salta aos olhos em qualquer uma das três mensagens.'],
        ],
      },
      {
        text: [
          'O buraco da rua do Poço completa dezesseis anos em maio e já poderá votar. A data será lembrada com bolo, servido à beira do homenageado. Em nota, três prefeitos disseram ter orgulho de vê-lo crescer. Moradores pedem que ele se candidate: é o único que sempre esteve presente no bairro.',
          source('Texto publicado num blogue inventado, escrito para este livro.'),
        ],
        q: 'Esse texto é um exemplo de',
        right: [
          'sátira',
          'Tem roupa de notícia e não quer enganar: o absurdo está à vista, para cobrar o conserto.',
        ],
        wrong: [
          ['desinformação', 'Um buraco não vota, e o autor conta com que você saiba disso.'],
          [
            'notícia',
            'Há data, idade e nota oficial. Falta um mundo em que buraco tenha título de eleitor.',
          ],
          ['propaganda eleitoral', 'Existe até um candidato. Ele só não tem partido, nem fundo.'],
          [
            'direito de resposta',
            'Ninguém foi ofendido antes. E os prefeitos, se quiserem, que respondam depois.',
          ],
        ],
      },
      {
        text: [
          'Sou só um pai preocupado. Vocês já olharam a sola dos tênis dos seus filhos? Meu cunhado, que entende do assunto, diz que a Corrível vai ter de recolher tudo. A loja da esquina continua vendendo, coitada, nem sabe. Por sorte, ainda achei dois pares de Passoleve. Não é barato. Mas filho a gente não troca.',
          source('Mensagem e marcas inventadas para este livro.'),
        ],
        q: 'Se muitos acreditarem nesse pai, quem mais ganha é',
        right: [
          'a Passoleve',
          'Ela aparece no fim, como quem não quer nada, e é a única com solução à venda.',
        ],
        wrong: [
          ['a Corrível', 'É a acusada, e por um cunhado sem nome.'],
          ['a loja da esquina', 'Vai perder fregueses, e ainda foi chamada de coitada.'],
          ['o cunhado', 'Ele empresta autoridade à história. Ninguém lhe compra nada.'],
          [
            'o filho de quem leu',
            'Se a história fosse verdadeira, talvez. Até ali, ninguém provou nada sobre sola nenhuma.',
          ],
        ],
      },
      {
        q: 'Numa eleição brasileira, quem pode pagar para que a propaganda de um candidato alcance mais gente nas redes?',
        right: [
          'candidatos e partidos',
          'É a regra do impulsionamento em 2024, e a postagem ainda deve avisar que é paga.',
        ],
        wrong: [
          [
            'qualquer eleitor',
            'O eleitor pode elogiar e criticar à vontade. Pagar pelo alcance, não.',
          ],
          ['empresas da cidade', 'Uma loja pode impulsionar os seus sapatos, e não um candidato.'],
          ['jornais e rádios', 'Eles noticiam a campanha. O empurrão pago não é tarefa deles.'],
          [
            'associações de moradores',
            'Podem organizar um debate, mas não pagar pela propaganda de ninguém.',
          ],
        ],
      },
      {
        text: [
          'Eu não caio em boato. Este trazia uma foto torta, um número redondo e um “compartilhem já”, e meu dedo ia apagando. Aí vi quem tinha mandado: Libânia, que me ensinou a ler. Repassei a quarenta pessoas. À noite, ela telefonou: “Descobriu? Mandei para você me dizer se era mentira.”',
          source('Relato escrito para este livro.'),
        ],
        q: 'O que fez essa pessoa repassar o boato?',
        right: [
          'o respeito por quem o enviou',
          'Diante do nome da professora, ela parou de olhar a foto, o número e a pressa.',
        ],
        wrong: [
          ['o medo do que ele anunciava', 'O relato nem conta qual era o perigo.'],
          ['a imagem que o acompanhava', 'A foto torta quase a fez apagar tudo.'],
          [
            'o pedido de que agisse logo',
            'Ela reconheceu o truque do “já”, e não foi ele que a venceu.',
          ],
          ['o número de pessoas que o viram', 'As quarenta pessoas vieram depois, por conta dela.'],
        ],
      },
      {
        text: [
          'Você pintou a parede de azul, e ela não é sua. Plantou um pé de acerola, e outro vai colher. Agora querem subir o imposto das casas. Adivinhe a quem o dono vai mandar a conta. Comente na feira, no ponto de ônibus, na porta da escola do seu menino. No domingo, lembre-se do azul.',
          source('Panfleto sem assinatura, inventado para este livro.'),
        ],
        q: 'Esse panfleto foi feito sob medida para',
        right: [
          'quem mora de aluguel',
          'Parede pintada e árvore plantada na casa de outro: o susto foi cortado para esse público.',
        ],
        wrong: [
          [
            'quem tem casa própria',
            'É quem pagaria o imposto. Mas o “dono”, ali, é uma terceira pessoa.',
          ],
          ['quem trabalha na feira', 'A feira é um dos lugares em que se deve espalhar o recado.'],
          [
            'quem tem filho na escola',
            'O menino aparece para indicar mais uma porta onde comentar.',
          ],
          ['quem anda de ônibus', 'No ponto se conversa. O aperto vem da casa.'],
        ],
      },
      {
        text: [
          'Não posso dizer quem me contou. É gente de dentro, que viu a planta e perdeu o sono. A arquibancada do ginásio foi feita com areia da praia, sem cimento. Trinta mil pessoas já sabem. Se o seu filho joga lá, tire-o hoje. Amanhã, esta mensagem terá sumido.',
          source('Mensagem inventada para este livro.'),
        ],
        q: 'As duas primeiras frases querem que o leitor confie',
        right: [
          'numa testemunha escondida',
          'O segredo faz o trabalho da prova: quem não aparece também não pode ser perguntado.',
        ],
        wrong: [
          ['numa maioria bem informada', 'As trinta mil pessoas chegam na quarta frase.'],
          [
            'num documento oficial',
            'A planta é citada, e não mostrada. Dela só se conhece a insônia de alguém.',
          ],
          ['num perigo próximo', 'O perigo entra com a areia, logo depois.'],
          ['num prazo muito curto', '“Hoje” e “amanhã” fecham a mensagem.'],
        ],
      },
    ],
  },
});
