/*
 * Assembles the unit on digital citizenship as one object literal and exports the result of
 * passing it to topic. The helpers run while the literal is being built, and table serves twice:
 * for the five pillars in the reading and as the passage of a quiz question. The reading comes
 * first because the rest leans on it: the open task asks for one rule per pillar, and the quiz
 * reuses the pillars, the parts of the digital footprint, the limits of fact checking and the
 * guarantees of article 5 as alternatives. It also points back to Temas 04 and 07, so those
 * numbers must stay in step with the units they refer to.
 */
import { heading, source, steps, table, topic } from '#book/write.ts';
import { cases } from './practice.ts';

/**
 * The survey question rests on arithmetic: 61 in 100 own a phone, so 39 do not, and 28 connect
 * daily, so 72 do not; changing a table cell means recalculating the explanations. The activity's
 * answer counts options from zero, so the leaked screenshot has 1, 'Fere a privacidade', and the
 * permitted photo has 0, 'Boa prática'. The key has ten letters beside ten questions, each with
 * one right and four wrong pairs. The nine-in-ten figure for ages 9 to 17 appears in both the
 * reading and the curiosities, so both need the same update.
 */
export default topic({
  id: 't08',
  title: 'Cidadania digital',
  skills: ['LGGOA3C2', 'LGGOA3C4'],

  reading: [
    'Chega um áudio no grupo da família: a água da cidade vai acabar amanhã, repasse urgente. Seu dedo já está sobre a seta. O que você faz nos próximos cinco segundos atinge quarenta pessoas.',
    '**Cidadania digital** é exercer direitos e cumprir deveres também na internet. Ela se apoia em cinco pilares:',
    table(
      ['Pilar', 'Na prática'],
      ['Acesso', 'Ter conexão e aparelho para participar.'],
      ['Segurança', 'Proteger contas e escapar de golpes.'],
      ['Privacidade', 'Decidir o que se mostra da vida de cada um.'],
      ['Respeito', 'Discordar sem humilhar.'],
      ['Senso crítico', 'Avaliar antes de acreditar.'],
    ),
    'A pesquisa TIC Kids Online Brasil, feita desde 2012, entrevista pessoas de 9 a 17 anos. Nas edições recentes, cerca de nove em cada dez usavam a internet. Mas estar conectado pode significar um celular emprestado e um sinal que só pega no barranco.',
    heading('O rastro'),
    'Tudo o que você faz na rede forma a sua **pegada digital**. Uma parte você publica. Outra, terceiros publicam sobre você. Outra é coletada em silêncio, como a localização, ou deduzida por programas, que adivinham seus gostos. E há a que foi copiada e sobrevive ao botão de apagar.',
    'Quando a humilhação pela rede é intencional e repetida, chama-se **cyberbullying**, crime no Brasil desde 2024. Não é o mesmo que uma briga, em que os dois lados se enfrentam e o caso termina, nem que uma crítica, que fala do trabalho e deixa a pessoa em paz.',
    heading('Antes de repassar'),
    steps(
      'Leia tudo, além do título.',
      'Procure o autor.',
      'Veja a data.',
      'Busque a origem da imagem.',
      'Compare com outros veículos.',
    ),
    'Esse é o ofício das **agências de checagem**, como a Lupa e o Aos Fatos, criadas em 2015. Elas verificam afirmações sobre fatos. Ficam de fora a opinião (“foi um erro”), a previsão (“vai chover”), a promessa (“eu farei”) e o gosto (“prefiro este”), pois não há documento que os prove hoje.',
    'Com a **inteligência artificial**, estudar pede outros hábitos: tentar antes por conta própria, conferir a resposta (ela inventa com muita confiança), declarar o uso, não entregar dados pessoais e seguir o combinado com o professor.',
    heading('Um artigo mais velho que a sua rede'),
    'O **artigo 5º da Constituição**, de 1988, vale na tela. Ele garante a livre expressão, o **direito de resposta** a quem foi ofendido, a proteção da imagem, o **sigilo das comunicações** e o acesso à informação de interesse público. Um direito não apaga o outro: posso opinar, e respondo pelo que digo. Por isso a CNV do Tema 04 e o cuidado com os dados do Tema 07 cabem em qualquer comentário.',
  ],

  activities: [
    cases('etica-t08', {
      title: 'Pode ou não pode?',
      label: 'Situação {n}:',
      miss: 'Não é a melhor classificação.',
      options: ['Boa prática', 'Fere a privacidade', 'Fere a autoria', 'Espalha desinformação'],
      items: [
        {
          text: 'Ciro acha engraçado o desabafo de uma amiga e manda a captura de tela para o time.',
          answer: 1,
          why: 'Fere a privacidade: a conversa foi confiada a ele, não ao time.',
        },
        {
          text: 'Dulce usa a foto de um colega no cartaz, com a permissão dele e o crédito do fotógrafo.',
          answer: 0,
          why: 'É boa prática: ela respeitou quem aparece e quem fez a imagem.',
        },
        {
          text: 'Tio Zé repassa uma receita contra a dengue com o aviso “não sei se é verdade”.',
          answer: 3,
          why: 'Espalha desinformação: o aviso não segura o boato. Na dúvida, não se repassa.',
        },
        {
          text: 'Duda publica o poema de uma prima e deixa que pensem que é seu.',
          answer: 2,
          why: 'Fere a autoria: ficar com o crédito alheio é plágio.',
        },
      ],
    }),
  ],

  questions: [
    {
      title: 'O código da turma',
      ask: 'Escreva um código de ética de cinco regras para o grupo de mensagens da turma, uma por pilar.',
      hint: 'Troque “ser legal” por algo que se possa conferir. E pense em como os avisos chegarão a quem está sem celular.',
    },
    {
      title: 'Um dia de rastros',
      ask: 'Invente uma personagem que não posta nada. Conte o dia dela e os rastros que, mesmo assim, deixou na rede.',
      hint: 'Vá de hora em hora. Em cada uma, pergunte quem ficou sabendo onde ela estava ou do que gosta.',
    },
  ],

  curiosities: [
    'Cerca de nove em cada dez brasileiros de 9 a 17 anos usam a internet. Quando o aviso sai só no grupo, lembre-se do décimo.',
    'A Lupa, de 2015, foi uma das primeiras agências de checagem do país. O nome já entrega o método: olhar de perto.',
    'Pegada na praia do rio some com a cheia. A digital pode continuar lá na sua primeira entrevista de emprego.',
    'Cultura digital é a quinta competência geral do currículo nacional. Ela pede uso crítico e ético, e não só dedo rápido.',
  ],

  quiz: {
    id: 'qt08',
    label: 'Tema 08',
    key: 'ABCDEABCDE',
    questions: [
      {
        text: [
          'Gente, ontem repassei aqui que o posto estava sem vacina. Fui lá hoje cedo: tem, e a fila anda. Apaguei o aviso, mas a Neuza já o tinha levado para o grupo da igreja, e o Edvan, para o do time. Estou escrevendo para os dois. Quem mandou para mais alguém me diga para quem foi, por favor.',
          source('Mensagem escrita para este livro.'),
        ],
        q: 'Cidadania digital é exercer direitos e cumprir deveres também na rede. Que dever a autora cumpre com essa mensagem?',
        right: [
          'Reparar um engano que espalhou',
          'Apagar não bastava: o aviso já andava por outros grupos, e ela foi atrás dele.',
        ],
        wrong: [
          ['Cobrar um serviço que faltou', 'A vacina estava lá. Faltou foi conferir antes.'],
          ['Denunciar alguém que mentiu', 'Neuza e Edvan repassaram de boa-fé, como ela.'],
          [
            'Proteger um dado que vazou',
            'Circulou um aviso errado. Nenhuma intimidade foi exposta.',
          ],
          ['Acolher alguém que foi ofendido', 'Ninguém foi atacado na conversa.'],
        ],
      },
      {
        text: [
          table(
            ['Alunos que…', 'Em cada 100'],
            ['usam a internet', '94'],
            ['têm um celular só seu', '61'],
            ['conseguem se conectar todos os dias', '28'],
          ),
          source('Pesquisa inventada para este livro, numa escola de ramal.'),
        ],
        q: 'Pesquisas como a TIC Kids ajudam a conhecer o acesso dos jovens à rede. O que se conclui dessa tabela?',
        right: [
          'A rede chega a quase todos, mas falha para a maioria',
          'De 94 que a usam, só 28 podem contar com ela amanhã. O aviso importante precisa de outro caminho.',
        ],
        wrong: [
          [
            'A falta de aparelho pesa mais que a falta de conexão',
            'É o contrário: 39 não têm celular próprio, e 72 não se conectam todo dia.',
          ],
          [
            'O celular próprio garante a conexão de todos os dias',
            'Há 61 com celular e só 28 conectados todo dia.',
          ],
          [
            'O número de jovens conectados cresceu nos últimos anos',
            'Para saber isso, seria preciso uma tabela mais antiga.',
          ],
          [
            'A maior parte dos jovens usa a internet para estudar',
            'Para que eles usam, a tabela não conta.',
          ],
        ],
      },
      {
        q: 'Ian não tem perfil em rede nenhuma. Mesmo assim, quem busca o nome dele acha a foto que o time pôs na página do campeonato. Essa parte da pegada digital de Ian foi:',
        right: ['Publicada por terceiros', 'Outras pessoas também deixam rastros nossos.'],
        wrong: [
          ['Deduzida por programa', 'Dedução é um palpite automático sobre os gostos de alguém.'],
          ['Publicada pelo dono', 'Ian não postou nada.'],
          ['Coletada do aparelho', 'É o caso da localização, recolhida em silêncio.'],
          ['Copiada antes de sumir', 'A foto continua onde foi posta; ninguém a apagou.'],
        ],
      },
      {
        q: 'Uma agência de checagem recebe cinco frases de um candidato. Qual delas terá de deixar de fora por ser uma previsão?',
        right: [
          '“O rio vai levar esse trapiche.”',
          'Nenhum documento prova hoje o que ainda não aconteceu.',
        ],
        wrong: [
          ['“Esse trapiche foi um mau negócio.”', 'Também fica de fora, mas por ser opinião.'],
          ['“Eu vou alargar esse trapiche.”', 'É uma promessa: depende da vontade de quem fala.'],
          ['“Prefiro a praia a esse trapiche.”', 'Aqui ele declara um gosto.'],
          [
            '“Esse trapiche custou o dobro do outro.”',
            'É um fato, e os contratos permitem checá-lo.',
          ],
        ],
      },
      {
        text: [
          '**Vacinação de cães é adiada**',
          'Por Janice Leal, 3 de maio de 2022',
          'Por causa da chuva, os cães não serão vacinados amanhã, e sim no domingo que vem, na mesma praça. *Foto: a fila de 2019.*',
          '**Mensagem que chegou hoje com essa notícia:** “Não levem os bichos amanhã!!!”',
          source('Notícia e mensagem escritas para este livro.'),
        ],
        q: 'O que mostra que a mensagem está enganada?',
        right: [
          'A data da notícia',
          'O “amanhã” da notícia já passou há anos. Ela é verdadeira, e o engano está em repassá-la como nova.',
        ],
        wrong: [
          ['O nome da repórter', 'A notícia tem autora, o que é bom sinal.'],
          [
            'A foto usada na notícia',
            'Ela é antiga, e a legenda avisa. Isso não desmente o adiamento.',
          ],
          ['O motivo do adiamento', 'Chuva adia mesmo uma vacinação na praça.'],
          ['O novo dia da vacina', 'O título e o texto combinam: houve adiamento, só que em 2022.'],
        ],
      },
      {
        text: [
          'Na segunda, Adson postou uma foto de Ruan caindo no treino, com uma coroa de palhaço. Quarenta risadas. Ruan respondeu com um apelido. Chamei os dois, que se desculparam, e anotei: “briga entre colegas”. Na quinta, a coroa voltou, numa foto do lanche. No sábado, numa do batizado da irmã dele. Risquei a anotação.',
          source('Caderno de uma coordenadora, escrito para este livro.'),
        ],
        q: 'O que levou a coordenadora a chamar o caso de cyberbullying?',
        right: [
          'A insistência dos ataques',
          'Uma vez pode ser briga. Três coroas, duas delas depois das desculpas, são perseguição.',
        ],
        wrong: [
          [
            'A quantidade de risadas na foto',
            'As quarenta já estavam lá quando ela anotou “briga”.',
          ],
          ['A troca de apelidos', 'Responder à altura era justamente o que parecia uma briga.'],
          ['A falta de desculpas', 'Elas foram pedidas, e na quinta já não valiam nada.'],
          ['A montagem com a foto', 'A primeira coroa também era montagem.'],
        ],
      },
      {
        text: [
          'Professor, usei a inteligência artificial que o senhor indicou, como está anotado ao lado de cada parágrafo. Ela me deu um poeta de Xapuri que não existe; procurei na biblioteca com a bibliotecária. À Ilca, deu o mesmo poeta, com outra data de morte. Ao Eron, um livro inteiro dele. Os nossos trabalhos já consertamos. Mas a turma da tarde começa o dela às duas.',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'O bilhete foi escrito principalmente para',
        right: [
          'evitar que outros caiam no mesmo erro',
          'A última frase explica a pressa: às duas, o poeta inventado faria novas vítimas.',
        ],
        wrong: [
          [
            'declarar o uso da ferramenta no trabalho',
            'Isso já estava anotado ao lado de cada parágrafo.',
          ],
          ['justificar uma informação falsa no trabalho', 'Ela foi corrigida antes da entrega.'],
          ['pedir ajuda para conferir uma resposta', 'A conferência foi feita na biblioteca.'],
          [
            'acusar colegas de copiar uma resposta',
            'Ilca e Eron receberam o poeta da máquina, cada um por sua conta.',
          ],
        ],
      },
      {
        q: 'Um vizinho descobre a senha de uma feirante e passa a ler as conversas dela, sem publicar nada. Que garantia do artigo 5º ele viola?',
        right: ['Sigilo das comunicações', 'A mensagem pertence a quem a envia e a quem a recebe.'],
        wrong: [
          ['Direito de resposta', 'Ele cabe a quem foi ofendido em público.'],
          [
            'Acesso à informação',
            'Vale para dados de interesse público, e não para conversas alheias.',
          ],
          ['Proteção da imagem', 'Nenhum retrato dela foi usado.'],
          ['Liberdade de expressão', 'Ninguém a impediu de dizer o que pensa.'],
        ],
      },
      {
        q: 'Mara tem celular e bom sinal. Discute sem ofender, pergunta antes de publicar a foto de alguém e confere o que lê. A senha dela, no banco e no e-mail, é 123456. Que pilar da cidadania digital falta a Mara?',
        right: ['Segurança', 'Uma senha fácil e repetida abre todas as contas de uma vez.'],
        wrong: [
          ['Acesso', 'Com aparelho e conexão, ela participa quando quer.'],
          [
            'Privacidade',
            'Esse pilar cuida do que se mostra, e ela até consulta quem está na foto.',
          ],
          ['Respeito', 'Quem discorda dela não sai humilhado da conversa.'],
          ['Senso crítico', 'Antes de acreditar, ela confere.'],
        ],
      },
      {
        text: [
          '**Tonho:** Quem fez esse cartaz estava dormindo?',
          '**Marinês:** Fui eu.',
          '**Tonho:** Só podia.',
          '**Altina:** Do portão eu li “dengue” e mais nada. As letras de baixo somem no amarelo. O balde ficou ótimo.',
          '**Marinês:** Somem mesmo! Amanhã refaço em preto.',
          source('Comentários escritos para este livro.'),
        ],
        q: 'Lembrando o Tema 04, por que o comentário de Altina foi aceito, e o de Tonho, não?',
        right: [
          'Ela descreveu o que viu no cartaz',
          'As letras somem: isso se vê do portão e se conserta. “Só podia” julga a autora, e dele não sai cartaz melhor.',
        ],
        wrong: [
          ['Ela trouxe a solução do problema', 'Refazer em preto foi ideia de Marinês.'],
          [
            'Ela trocou a crítica por um elogio',
            'O balde levou um elogio, e as letras, uma crítica bem clara.',
          ],
          [
            'Ela defendeu a colega da provocação',
            'Altina nem responde a Tonho. Ela vai direto ao cartaz.',
          ],
          [
            'Ela pediu desculpas pela franqueza',
            'Nem precisava: dizer o que se viu não ofende ninguém.',
          ],
        ],
      },
    ],
  },
});
