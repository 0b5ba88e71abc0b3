import { heading, steps, table, topic } from '#book/write.ts';
import { cases } from './practice.ts';

export default topic({
  id: 't08',
  title: 'Cidadania digital',
  skills: ['LGGOA3C2', 'LGGOA3C4'],

  reading: [
    'Chega um áudio no grupo da família: a ponte vai fechar amanhã, repasse urgente. Seu dedo já está sobre a seta. O que você faz nos próximos cinco segundos atinge quarenta pessoas.',
    '**Cidadania digital** é exercer direitos e cumprir deveres também na internet. Ela se apoia em cinco pilares:',
    table(
      ['Pilar', 'Na prática'],
      ['**Acesso**', 'Ter conexão e aparelho para participar.'],
      ['**Segurança**', 'Proteger contas e escapar de golpes.'],
      ['**Privacidade**', 'Decidir o que se mostra da vida de cada um.'],
      ['**Respeito**', 'Discordar sem humilhar.'],
      ['**Senso crítico**', 'Avaliar antes de acreditar.'],
    ),
    'A pesquisa TIC Kids Online Brasil, feita desde 2012, entrevista pessoas de 9 a 17 anos. Nas edições recentes, cerca de nove em cada dez usavam a internet. Mas estar conectado pode significar um celular emprestado e um sinal que só pega no barranco.',
    heading('O rastro'),
    'Tudo o que você faz na rede forma a sua **pegada digital**. Uma parte você **publica**. Outra **terceiros publicam** sobre você. Outra é **coletada** em silêncio, como a localização. Outra é **deduzida** por programas, que adivinham seus gostos. E há a que foi **copiada** e sobrevive ao botão de apagar.',
    'Quando a humilhação pela rede é intencional e repetida, chama-se **cyberbullying**, crime no Brasil desde 2024. Ele difere de um **conflito** entre iguais, de uma **crítica** a uma ideia, de um **golpe**, que busca vantagem, e de um **boato**, notícia sem confirmação.',
    heading('Antes de repassar'),
    steps(
      '**Leia tudo**, além do título.',
      '**Procure o autor**.',
      '**Veja a data**.',
      '**Busque a origem da imagem**.',
      '**Compare** com outros veículos.',
    ),
    'Esse é o ofício das **agências de checagem**, como a Lupa e o Aos Fatos, criadas em 2015. Elas verificam afirmações sobre fatos. Ficam de fora a opinião (“foi um erro”), a previsão (“vai chover”), a promessa (“eu farei”) e o gosto (“prefiro este”), pois não há documento que os prove hoje.',
    'Com a **inteligência artificial**, valem cinco regras de estudo: **tentar antes** por conta própria, **conferir** a resposta (ela inventa com muita confiança), **declarar** o uso, **proteger dados** pessoais e **seguir o combinado** com o professor.',
    heading('Um artigo mais velho que a sua rede'),
    'O **artigo 5º da Constituição**, de 1988, vale na tela. Ele garante a **livre expressão**, o **direito de resposta** a quem foi ofendido, a proteção da **imagem**, o **sigilo das comunicações** e o **acesso à informação** de interesse público. Um direito não apaga o outro: posso opinar, e respondo pelo que digo. Por isso a CNV do Tema 04 e o cuidado com os dados do Tema 07 cabem em qualquer comentário.',
  ],

  activities: [
    cases('etica-t08', {
      title: 'Pode ou não pode?',
      label: 'Situação {n}:',
      miss: 'Não é a melhor classificação.',
      options: ['Boa prática', 'Fere a privacidade', 'Fere a autoria', 'Espalha desinformação'],
      items: [
        {
          text: 'Léo acha engraçado o desabafo de uma amiga e manda a captura de tela para o time.',
          answer: 1,
          why: 'A conversa foi confiada a ele, não ao time.',
        },
        {
          text: 'Bia usa a foto de um colega no cartaz, com a permissão dele e o crédito do fotógrafo.',
          answer: 0,
          why: 'Ela respeitou quem aparece e quem fez a imagem.',
        },
        {
          text: 'Tio Zé repassa uma receita contra a dengue com o aviso “não sei se é verdade”.',
          answer: 3,
          why: 'O aviso não segura o boato: na dúvida, não se repassa.',
        },
        {
          text: 'Duda publica o poema de uma prima e deixa que pensem que é seu.',
          answer: 2,
          why: 'Ficar com o crédito alheio é plágio.',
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
        q: 'Alguém que diz ser da escola pede a Rosa o código que chegou por mensagem. Ela não envia e troca a senha. Que pilar da cidadania digital praticou?',
        right: ['Segurança', 'Rosa defendeu a conta de uma tentativa de invasão.'],
        wrong: [
          ['Acesso', 'Ter conexão não era o problema.'],
          ['Respeito', 'O caso não trata do modo de tratar alguém.'],
          ['Autoria', 'Não há obra cujo crédito esteja em jogo.'],
          ['Participação', 'Ela não está opinando em assunto coletivo.'],
        ],
      },
      {
        q: 'Uma pesquisa como a TIC Kids mostra que, numa região, muitos jovens dividem um só celular com a família e ficam dias sem sinal. O dado fala de qual pilar?',
        right: ['Acesso', 'Faltam aparelho e conexão para participar.'],
        wrong: [
          ['Segurança', 'Nada se diz sobre senhas ou golpes.'],
          ['Senso crítico', 'O dado não mede como eles avaliam o que leem.'],
          ['Respeito', 'Não há ofensa no caso.'],
          ['Transparência', 'Esse termo trata de deixar claro como algo foi feito.'],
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
          '“O rio vai cobrir essa ponte.”',
          'Nenhum documento prova hoje o que ainda não aconteceu.',
        ],
        wrong: [
          ['“Essa ponte foi um mau negócio.”', 'Também fica de fora, mas por ser opinião.'],
          ['“Eu vou alargar essa ponte.”', 'É uma promessa: depende da vontade de quem fala.'],
          ['“Prefiro a balsa a essa ponte.”', 'Aqui ele declara um gosto.'],
          ['“Essa ponte custou o dobro da outra.”', 'É um fato, e os contratos permitem checá-lo.'],
        ],
      },
      {
        q: 'Circula uma reportagem verdadeira, assinada e com fotos próprias: “Aulas suspensas pela cheia”. Só que o rio está baixo, pois o texto é de dois anos atrás. Que passo revelaria o engano mais depressa?',
        right: ['Ver a data', 'Notícia velha, repassada como nova, também desinforma.'],
        wrong: [
          ['Procurar o autor', 'O repórter existe e escreveu aquilo mesmo.'],
          ['Buscar a origem da foto', 'As imagens pertencem à própria reportagem.'],
          ['Ler além do título', 'O corpo do texto confirma o título.'],
          ['Comparar veículos', 'Ajudaria, mas a resposta já está no alto da página.'],
        ],
      },
      {
        q: 'Corre no grupo da turma que a cantina vai fechar. Ninguém sabe quem disse primeiro, ninguém é ofendido e ninguém ganha nada com isso. O episódio é um caso de:',
        right: ['Boato', 'A notícia circula sem confirmação.'],
        wrong: [
          ['Conflito', 'Conflito é um desentendimento entre iguais, e não houve discussão.'],
          ['Cyberbullying', 'Faltam um alvo e a humilhação repetida.'],
          ['Golpe', 'O golpe engana para tirar vantagem.'],
          ['Crítica', 'Nenhuma ideia ou trabalho está sendo avaliado.'],
        ],
      },
      {
        q: 'Com permissão do professor, Tati escreve seu rascunho, pede exemplos a uma inteligência artificial e verifica cada um. Entrega o texto sem mencionar a ferramenta. Que regra esqueceu?',
        right: ['Declarar o uso', 'Quem lê tem o direito de saber como o texto foi feito.'],
        wrong: [
          ['Conferir a resposta', 'Ela verificou os exemplos.'],
          ['Tentar antes', 'O rascunho veio primeiro.'],
          ['Proteger dados', 'Nenhuma informação pessoal foi enviada.'],
          ['Pedir autorização', 'O professor havia permitido.'],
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
        q: 'Um título anuncia: “Prefeitura cancela o arraial”. No terceiro parágrafo, a mesma notícia explica que a festa só mudou de rua. Que passo bastaria para não espalhar o erro?',
        right: ['Ler o texto inteiro', 'A correção estava ali, poucas linhas abaixo.'],
        wrong: [
          ['Ver a data da notícia', 'Ela pode ser de hoje e ter um título enganoso.'],
          ['Procurar o autor', 'O nome dele não diria onde será a festa.'],
          ['Buscar a origem da foto', 'O engano está nas palavras.'],
          ['Comparar com outros sites', 'Nem seria preciso sair da página.'],
        ],
      },
      {
        q: 'Num comentário, Alan escreve: “Seu cartaz ficou com a letra pequena; do portão, não consegui ler. Dá para aumentar?”. Ligando este tema ao Tema 04, a mensagem é:',
        right: [
          'Uma crítica',
          'Ele avalia o trabalho com um fato e um pedido, sem atacar a pessoa.',
        ],
        wrong: [
          ['Um boato', 'Alan relata o que ele mesmo viu.'],
          ['Um golpe', 'Não há vantagem escondida.'],
          ['Um conflito', 'Por enquanto, ninguém se opôs a ele.'],
          ['Uma exposição', 'Nada da vida particular do colega foi revelado.'],
        ],
      },
    ],
  },
});
