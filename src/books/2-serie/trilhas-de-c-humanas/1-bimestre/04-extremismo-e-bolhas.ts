/*
 * Assembles a chapter about extremist messages and critical reading of media, and exports the
 * result of one topic call. The reading takes apart an invented leaflet against left-handed people
 * into five named ingredients, then gives five questions to put to a message. Those two sets are
 * the shared vocabulary of what follows: the matching activity reuses the ingredient names, an
 * open question asks for the five answers, and the quiz draws on both. Changing a name or a
 * question in the reading therefore means following it through the later sections.
 */
import { callout, heading, list, match, source, table, topic } from '#book/write.ts';

/**
 * The second string of a match pair repeats an ingredient name from the reading's table, and the
 * last quiz question uses the same five names as options, so spelling must agree in the three
 * places. The list of five questions is positional: a later hint calls "a quarta" the hardest,
 * meaning the one about what was left out. In the Quitéria question the figures carry the answer:
 * payment falls from R$ 900 to 650 to 80 to none, while viewing time rises from 20 seconds to 9
 * minutes and likes run 31, 12, 840, 2.300. Changing a number or moving a video can make a wrong
 * option fit.
 */
export default topic({
  id: 'c04',
  title: 'Extremismo, bolhas e leitura crítica das mídias',
  skills: ['EM13CHS202', 'EM13CHS501'],

  reading: [
    'Na segunda-feira, Eliseu, de 15 anos, procurou um vídeo que ensinasse a fazer flexão. Na terça, a tela ofereceu outro, sobre disciplina. Na quinta, um homem de voz calma explicava que os fracos estragam o mundo. No domingo da outra semana, Eliseu já sabia de quem era a culpa por ele se sentir sozinho. Ele nunca procurou isso. Foi sendo levado, um vídeo por vez.',

    heading('O que é extremismo, e o que não é'),
    'Querer mudar muita coisa não é extremismo. Ter raiva do governo, também não. **Extremismo** é negar a outras pessoas o direito de existir em paz ou de participar das decisões, e aceitar a violência para isso. Pode vir de qualquer lado da política e de qualquer crença. A **polarização** é outra coisa: a sociedade se divide em dois blocos que mal se escutam. Ela não é violência, mas deixa o terreno pronto.',
    'O texto extremista tem uma receita. Para vê-la sem se machucar, trocamos o alvo por um absurdo. Leia este panfleto inventado:',
    callout(
      'Acorde, povo destro!',
      'Já notou que tudo piorou desde que deixaram os canhotos escrever com a mão que quisessem? Os jornais escondem, mas nós contamos. Canhoto não é vizinho, é praga. Falta pouco para eles tomarem a sua carteira na escola. É agora ou nunca! E quem pede provas já escolheu o lado deles.',
    ),
    table(
      ['Ingrediente', 'No panfleto'],
      ['**Inimigo único**', 'Uma culpa só para todos os problemas.'],
      ['**Segredo revelado**', 'A promessa de contar o que ninguém tem coragem.'],
      ['**Desumanização**', 'Gente vira praga, e de praga ninguém tem pena.'],
      ['**Urgência**', 'O relógio que não deixa pensar.'],
      ['**Proibição da dúvida**', 'Quem pergunta vira traidor.'],
    ),
    'Com canhotos, dá vontade de rir. Mas muitas crianças canhotas já apanharam para escrever com a direita, e a receita serve para qualquer alvo. Em Ruanda, em 1994, uma rádio passou meses chamando a minoria tutsi de insetos. Depois vieram cem dias de **genocídio**, com centenas de milhares de mortos.',

    heading('Uma porta que abre para dentro'),
    'Quase ninguém entra num grupo assim por causa das ideias. Entra porque foi bem recebido. Primeiro vêm a amizade e a piada; depois, a explicação simples; por fim, o conselho de largar os amigos antigos, que “não entendem”. Quando só restam os novos, discordar custa caro. É a **bolha** em sua pior forma, e ela existe também fora da internet.',
    'O programa da rede ajuda, porque mostra mais do que já prendeu você, além do que foi pago para aparecer. Quanto ele pesa, os pesquisadores ainda discutem: muita gente vê de tudo um pouco, e uma parte pequena afunda.',

    heading('Cinco perguntas para qualquer mensagem'),
    'Na 1ª série, você aprendeu a conferir se uma notícia é verdadeira. A **leitura crítica** vai além, e serve até para o que é verdade:',
    list(
      'Quem fez isto?',
      'Que recursos usou para prender minha atenção?',
      'Como outras pessoas entenderiam a mesma mensagem?',
      'Que modos de vida e opiniões ficaram de fora?',
      'Com que interesse isto foi enviado?',
    ),
    callout(
      'Se for com um amigo',
      'Não corte a amizade: talvez ela seja a última porta para o lado de fora. Pergunte mais do que responda, e convide para alguma coisa que vocês gostavam de fazer. Se houver ameaça ou plano de ferir alguém, isso não é segredo de amigo. Conte no mesmo dia a um adulto de confiança ou à direção da escola. O Disque 100 recebe denúncias, e a polícia atende no 190. Para quem está sofrendo sozinho, o CVV escuta pelo 188, a qualquer hora.',
    ),
  ],

  activities: [
    match('receita', {
      title: 'Ache o ingrediente',
      instruction:
        'Outro panfleto inventado, agora contra quem come macarrão de colher. Ligue cada frase ao seu ingrediente.',
      pairs: [
        [
          '“Foi por causa deles que a fábrica fechou, a água acabou e o time caiu.”',
          'Inimigo único',
        ],
        ['“Não são fregueses, são ratos de restaurante.”', 'Desumanização'],
        ['“Só este grupo recebe a lista que os cozinheiros escondem.”', 'Segredo revelado'],
        ['“Se você esperar até sexta, não haverá mais garfos.”', 'Urgência'],
        ['“Perguntou por quê? Então já usa colher.”', 'Proibição da dúvida'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Um estudante destro está mesmo incomodado: a sala tem poucas carteiras boas. Escreva por ele uma reclamação que não use nenhum ingrediente do panfleto.',
      hint: 'Compare com duas frases sobre outro assunto: “o som alto depois das 22h não me deixa dormir” e “essa gente barulhenta não presta”. Qual delas dá para resolver?',
    },
    {
      ask: 'Escolha um cartaz, uma embalagem ou uma fala do rádio e responda às cinco perguntas da leitura crítica.',
      hint: 'A quarta é a mais difícil, porque pede para ver o que não está lá. Num anúncio de carro, por exemplo, a estrada está sempre vazia.',
    },
    {
      ask: 'Escreva as três primeiras frases que você diria a Eliseu.',
      hint: 'Releia o começo do tópico: o que ele procurava, antes de tudo? Fale primeiro disso.',
    },
  ],

  curiosities: [
    'Em latim, sinistra era a mão esquerda. A palavra virou “sinistro”, e os canhotos ficaram com a má fama.',
    'Depois do genocídio, Ruanda reuniu vítimas e acusados em milhares de tribunais ao ar livre, nas próprias aldeias. Chamavam-se gacaca.',
  ],

  quiz: {
    key: 'BBBBB',
    questions: [
      {
        q: 'O que separa o extremismo de uma posição política firme?',
        right: [
          'Querer os adversários fora da vida pública',
          'Quem é firme disputa, perde, ganha e volta a disputar. O extremista quer tirar o outro da conversa, e admite a violência para isso.',
        ],
        wrong: [
          [
            'Querer os adversários fora do governo',
            'Trocar quem governa é o objetivo de toda oposição, e para isso existe eleição.',
          ],
          [
            'Recusar qualquer acordo com os adversários',
            'A recusa faz parte da disputa, desde que o outro lado possa continuar nela.',
          ],
          [
            'Falar dos adversários com raiva e desprezo',
            'A raiva pode ser injusta ou justa, e protestar com ela é um direito.',
          ],
          [
            'Desfazer tudo o que os adversários criaram',
            'Mudar muita coisa não é extremismo: o fim da escravidão desfez um sistema inteiro, com jornais, leis e discursos.',
          ],
        ],
      },
      {
        text: [
          '— Vi que você anda sozinho, Aristeu. Aqui todo mundo é irmão.',
          '— Irmão eu já tenho três.',
          '— E o seu emprego? Sabe quem tomou?',
          '— Ninguém tomou. A loja fechou.',
          '— Foi o que deixaram você ler. Existe uma lista das lojas que vão fechar. No estado, cinco pessoas viram.',
          '— Que lista?',
          '— Por aqui não posso. Entre no grupo, mas hoje, porque amanhã o endereço muda.',
          '— Dá para ver a lista e sair?',
          '— Claro.',
          '— Então manda.',
          source('Conversa inventada para este livro.'),
        ],
        q: 'O que desperta o interesse de Aristeu pelo grupo?',
        right: [
          'A promessa de saber aquilo que os outros ignoram',
          'Ele recusa a amizade e a culpa pronta, e só muda de tom ao ouvir falar da lista. O segredo é a isca que funcionou com ele.',
        ],
        wrong: [
          [
            'A amizade oferecida a quem se sente só',
            'Foi a primeira tentativa, e ele respondeu com uma piada.',
          ],
          [
            'A culpa lançada sobre quem lhe tirou a vaga',
            'O recrutador insinua um culpado, e Aristeu corrige: a loja fechou.',
          ],
          [
            'A pressa criada pela mudança de endereço',
            'O “hoje” aumenta a pressão, mas ele já tinha perguntado pela lista.',
          ],
          [
            'A garantia de que poderá desistir depois',
            'Isso acalma o rapaz na saída; o que o puxa para a porta é outra coisa.',
          ],
        ],
      },
      {
        text: [
          'Na véspera, Quitéria procurou aulas de violão. Hoje, a rede Ribeira lhe mostrou, nesta ordem:',
          list(
            '**Chá que afina a cintura:** de março; visto, em média, por 20 segundos; 31 curtidas; divulgação de R$ 900.',
            '**Ganhe apostando:** de ontem; 35 segundos; 12 curtidas; R$ 650.',
            '**Como afiar um facão:** de janeiro; 6 minutos; 840 curtidas; R$ 80.',
            '**Violão em dez lições:** de hoje; 9 minutos; 2.300 curtidas; sem divulgação paga.',
          ),
          source('Rede e números inventados para este livro.'),
        ],
        q: 'Que critério explica a ordem dos vídeos na tela de Quitéria?',
        right: [
          'O valor pago para divulgar cada um',
          'De R$ 900 a nada, a lista desce com o dinheiro. Perguntar com que interesse algo foi enviado ajuda a enxergar isso.',
        ],
        wrong: [
          [
            'O tempo que cada um prende as pessoas',
            'Muitas redes trabalham assim, mas aqui o mais assistido ficou por último.',
          ],
          ['O assunto que ela procurou na véspera', 'O violão até apareceu, no fim da fila.'],
          [
            'O número de curtidas que cada um tem',
            'As curtidas crescem quase na direção contrária à da lista.',
          ],
          [
            'A data em que cada um foi publicado',
            'O de março vem antes do de ontem, e o de hoje fecha a lista.',
          ],
        ],
      },
      {
        text: [
          'O cartaz da campanha de trânsito mostra um jabuti de capacete, com a frase “Devagar também chega”. Foi feito pela prefeitura: está escrito embaixo. Eu ri do jabuti. Já meu tio, que puxa de uma perna desde o acidente, passou por ele calado. No ponto de ônibus, uma senhora que não lê achou que vendiam bicho. E o Abner, que entrega comida de moto, disse que devagar ele não chega: é demitido.',
          source('Caderno de Núbia, escrito para este livro.'),
        ],
        q: 'Que pergunta da leitura crítica orienta essa anotação?',
        right: [
          'Como outras pessoas entenderiam a mensagem?',
          'O tio, a senhora e o entregador leem três cartazes diferentes no mesmo papel. O sentido depende também da vida de quem olha.',
        ],
        wrong: [
          [
            'Quem é o responsável por esta mensagem?',
            'A prefeitura é identificada numa frase, e Núbia segue adiante.',
          ],
          [
            'Que recursos prendem a atenção de quem olha?',
            'O jabuti engraçado é um recurso, citado só como ponto de partida.',
          ],
          [
            'Com que interesse a mensagem foi enviada?',
            'Reduzir acidentes é o interesse evidente, que ela nem discute.',
          ],
          [
            'Em que lugares esta mensagem circulou?',
            'O ponto de ônibus aparece por causa da senhora que estava lá.',
          ],
        ],
      },
      {
        text: [
          'Num comício, o orador diz que a água faltou por culpa dos moradores da outra margem. Chama-os de “infestação” e promete “limpar o rio” até domingo.',
        ],
        q: 'Que recurso extremista está na escolha das palavras entre aspas?',
        right: [
          'Desumanização',
          'Infestação é de inseto, e limpar é o que se faz com sujeira. Falando assim, o orador prepara o público para não ter pena de pessoas.',
        ],
        wrong: [
          ['Urgência', 'Ela está no prazo, “até domingo”, que ficou fora das aspas.'],
          [
            'Inimigo único',
            'Culpar a outra margem pela falta de água é isso, mas a pergunta é sobre as palavras destacadas.',
          ],
          ['Segredo revelado', 'O orador não promete contar nada que estivesse escondido.'],
          ['Proibição da dúvida', 'Seria o caso se ele chamasse de traidor quem pedisse provas.'],
        ],
      },
    ],
  },
});
