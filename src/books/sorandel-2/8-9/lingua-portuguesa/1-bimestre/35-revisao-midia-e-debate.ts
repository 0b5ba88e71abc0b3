/*
 * Builds a Portuguese review lesson on media and debate as one object literal, passes it to topic
 * and exports the result as the default. The helper calls run while that literal is evaluated, so
 * their results are already in place when topic receives it. A short story comes first, and an
 * accordion then names the skills it used: speaking, debating, reporting and giving opinions. The
 * activities, open questions and quiz return to those skills with new situations. Nothing is
 * shared through variables; the parts are tied by wording, so an edit to the story or a passage
 * can undo text that relies on it.
 */
import { accordion, figure, heading, source, steps, topic } from '#book/write.ts';
import { classify, evaluate } from './pieces.ts';

/**
 * The quiz key has ten letters from A to E, matching ten questions with one right and four wrong
 * options, so adding, removing or reordering questions means revising key too. Options pair an
 * answer with feedback that cites its passage: in the seventh, both versions must keep the same
 * facts and order, since the answer is that just “portanto” and “como” were added. In the ninth,
 * “trovoada” must stay unexplained, or the right answer loses its basis. Story times also
 * interlock: the board shows 13h and 17h, hence “Quatro horas” in the heading, and the steps run
 * from 14h to 16h50.
 */
export default topic({
  id: 't35',
  title: 'Revisão: mídia e debate',
  skills: ['EF69LP03'],

  reading: [
    '**13h.** Falta uma notícia. **17h.** Buzina.',
    'Era tudo o que dizia o quadro do ônibus naquela sexta-feira. Então Rudá entrou correndo:',
    '— O bolo não passa pela porta!',

    heading('Quatro horas e oito andares'),
    steps(
      '**14h, a rua.** O mercado faz aniversário, e o bolo ficou na calçada. Jaqueline, a confeiteira, mediu o bolo. O porteiro mediu a porta. São duas fontes, e nenhuma copiou da outra.',
      '**15h, o debate.** Corta-se o bolo ou alarga-se a porta? “Ou a porta sai, ou não há festa!”, gritou alguém. Entre uma coisa e outra cabia uma terceira, e ela veio na vez de quem ainda não tinha falado.',
      '**16h, a página.** No lide, o fato: o bolo ficou do lado de fora. O recheio foi para o último parágrafo, de onde Açucena o cortou com pena.',
      '**16h50, o riso.** Tiê desenhou Vagaroso diante da porta, com a casa nas costas. “Eu passo de lado”, diz ele.',
    ),
    'Às cinco, a buzina tocou, e a manchete estava pronta: “Festa sai para a rua e encontra o bolo”.',
    source('História escrita para este livro.'),

    heading('O que trabalhou naquela tarde'),
    figure('35-primeira-pagina.svg', {
      alt: 'Uma primeira página de jornal vista como um mapa. Um caminho pontilhado passa por quatro quadros: falar, debater, noticiar e opinar. O caracol Vagaroso está no começo.',
      caption: 'O bimestre em uma página. Em que quadro você ficaria mais tempo?',
    }),
    accordion({
      '🎙️ Falar': [
        'Antes da primeira palavra: **quem ouve**, **onde** e **para quê**. Disso depende o **registro**, mais formal ou menos.',
      ],
      '⚖️ Debater': [
        'Uma **pergunta** que todos aceitam, a **vez** de cada um e **argumentos** que aguentam um “e daí?”.',
      ],
      '📰 Noticiar': [
        'O **fato central** primeiro; em volta dele, circunstâncias, causas e consequências. Nada entra sem **apuração**.',
      ],
      '💬 Opinar': [
        'Uma **tese**, boas razões e alguém que **assina**. Uma **charge** opina também, com um desenho.',
      ],
    }),
  ],

  activities: [
    classify('t35-cadernos', {
      title: '🗂️ Em que caderno isso ajuda mais?',
      instruction: 'Toque em uma frase, depois no lugar dela. No fim, verifique.',
      zones: [
        {
          emoji: '🎙️',
          label: 'Falar a um público',
          items: [
            'Ensaiar com um relógio na mesa.',
            'Escolher a última frase antes de subir ao palco.',
            'Guardar um silêncio antes da surpresa.',
          ],
        },
        {
          emoji: '⚖️',
          label: 'Debater',
          items: [
            'Pedir um aparte a quem está com a palavra.',
            'Preparar uma réplica à melhor razão do outro lado.',
            'Repetir a ideia de quem discorda, até ele dizer “isso”.',
          ],
        },
        {
          emoji: '📰',
          label: 'Noticiar',
          items: [
            'Deixar para o fim o que pode ser cortado.',
            'Pôr na legenda o que a foto não mostra.',
            'Perguntar a hora ao vigia e também à vizinha.',
          ],
        },
      ],
    }),
    evaluate(
      't35',
      'Mudo o jeito de falar conforme quem ouve.',
      'Digo de que tipo é um argumento.',
      'Percebo quando falta chão entre a razão e a conclusão.',
      'Separo o fato do que veio antes e do que veio depois.',
      'Reconheço uma notícia, uma reportagem, um artigo e uma charge.',
    ),
  ],

  questions: [
    {
      ask: 'Conte uma novidade do seu dia de dois jeitos: para o rádio e para o jornal.',
      hint: 'No rádio, ninguém volta a frase. No jornal, ninguém ouve a sua voz. Com um portão que emperrou, a versão do rádio teria frases curtas e repetiria de que portão se fala. A do jornal poderia trazer a medida exata da fresta. Escreva as suas duas e marque o que mudou de lugar.',
    },
    {
      ask: 'Transforme uma discordância pequena, real ou inventada, em uma boa pergunta de debate.',
      hint: 'Dois irmãos brigam porque um abre a janela e o outro a fecha. “Quem tem razão?” só aumenta a briga. “A janela deve dormir aberta no mês de julho?” já se pode responder com motivos. Veja se a sua pergunta aceita um sim e um não, os dois de gente sensata.',
    },
    {
      ask: 'Que duas fontes você ouviria para saber por que uma loja do seu bairro fechou?',
      hint: 'Pense em caminhos diferentes até a mesma informação. Se um cinema muda de horário, o dono sabe por quê, o pipoqueiro sabe desde quando, e os dois não precisam ter conversado. Diga o que cada uma das suas fontes viu com os próprios olhos e o que ela poderia querer esconder.',
    },
    {
      ask: 'Que argumento convenceu você neste bimestre, e de que tipo ele era?',
      hint: 'Pode ter vindo de um colega, de um cartaz, de uma avó. Lembre a frase e pergunte o que havia nela: um caso, uma contagem, a palavra de quem entende, uma consequência, uma comparação? Depois seja exigente e procure o ponto em que daria para cutucá-lo.',
    },
    {
      ask: 'Como seria uma fotorreportagem sobre uma hora do seu dia, em quatro fotos?',
      hint: 'Escolha uma hora em que alguma coisa muda. Quando uma feira é desmontada, por exemplo, a primeira foto tem gente demais, e a última, uma folha de alface. Descreva cada uma das suas em uma linha, com o que entra na moldura. Escreva a legenda daquela que se explica menos.',
    },
    {
      ask: 'Que tema deste bimestre você explicaria a um amigo, e por onde começaria?',
      hint: 'Não comece pela definição. Quem ensina a nadar começa pela água no tornozelo. Procure uma cena de todo dia em que o tema já aparece sem que ninguém lhe dê nome. Conte a cena em duas frases. O nome vem na terceira, e o amigo já vai saber do que se trata.',
    },
  ],

  quiz: {
    id: 't35quiz',
    label: 'Revisão do bimestre',
    key: 'BABDECEADC',
    questions: [
      {
        text: [
          'Peço que a corrida de saco passe para as cinco. Às três faz sol, e eu até gosto. Mas dona Elaine, que é juíza da prova há vinte anos, diz que corrida boa é às cinco. Ela já viu corrida de manhã, de tarde e de pijama. Se quem mais entende de corrida diz cinco, são cinco. A última parecia uma procissão de batatas. *Asafe*',
          source('Carta escrita para este livro.'),
        ],
        q: 'Para mudar o horário, o argumento principal de Asafe é',
        right: [
          'a opinião de quem julga a prova',
          'É um argumento de autoridade: dona Elaine entende do assunto, e a carta se apoia nela.',
        ],
        wrong: [
          [
            'o efeito do sol sobre a corrida',
            'O sol aparece, e Asafe até gosta dele. Não é por isso que pede a mudança.',
          ],
          [
            'o exemplo de uma corrida melhor',
            'Ele lembra a última corrida, que não foi boa, e nenhuma outra.',
          ],
          [
            'a contagem de quem chegou ao fim',
            'Há vinte anos e cinco horas na carta, mas ninguém contou corredores.',
          ],
          [
            'a comparação com uma procissão',
            'As batatas dão graça ao pedido. Tire-as, e a carta continua de pé.',
          ],
        ],
      },
      {
        text: [
          'Na terça-feira, ligaram o chafariz da praça às dez. Às dez e cinco havia nele sete crianças, um cachorro e um senhor de terno. “Estava quente”, explicou ele. Ao meio-dia, desligaram a água, como manda a placa. Nós, que fazemos este jornal, voltamos de lá molhados e convencidos: placa nenhuma sabe a que horas faz calor.',
          source('Texto escrito para este livro.'),
        ],
        q: 'Pelo modo como trata do chafariz, esse texto é',
        right: [
          'um editorial, porque a redação toma posição',
          '“Nós, que fazemos este jornal” é a voz de todos, e ela critica a placa.',
        ],
        wrong: [
          [
            'uma notícia, porque conta um fato recente',
            'O fato de terça-feira abre o texto e serve a uma opinião, que vem no fim.',
          ],
          [
            'uma reportagem, porque investiga um assunto',
            'Foram ver o chafariz uma vez. Causas e outras vozes não aparecem.',
          ],
          [
            'uma entrevista, porque publica uma resposta',
            'O senhor de terno disse duas palavras. A conversa não é o centro.',
          ],
          [
            'um artigo, porque uma pessoa defende uma ideia',
            'A ideia é defendida, mas por “nós”, e ninguém assina sozinho.',
          ],
        ],
      },
      {
        text: [
          '— O muro do posto é feio. Um jacaré ali ficaria lindo.',
          '— Um jacaré, claro. Com dentes.',
          '— Chamo a Luara, que pinta letreiros, e no sábado está pronto.',
          '— A Luara, ótimo. Mas no sábado tem feira, e vão encostar melancia no jacaré molhado. Segunda é melhor.',
          '— Segunda chove!',
          '— Jacaré gosta.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'Em que ponto os dois vizinhos discordam?',
        right: [
          'em que dia se deve fazer a pintura',
          'Um quer o sábado, o outro, a segunda. No resto, combinam até nos dentes.',
        ],
        wrong: [
          ['em quem deve segurar os pincéis', 'Luara foi aceita na hora, com um “ótimo”.'],
          [
            'em que muro se deve fazer a pintura',
            'No do posto, que é feio. Ninguém sugeriu outro.',
          ],
          ['em que bicho deve aparecer no muro', 'Um jacaré, para os dois vizinhos, e com dentes.'],
          [
            'em quanto se deve pagar pela pintura',
            'Luara vive de pintar letreiros, mas de dinheiro ninguém falou.',
          ],
        ],
      },
      {
        text: [
          '**Peixes.** Hoje, alguém que pensa muito em você virá à sua porta. O coração vai bater mais forte. Penteie o cabelo, respire fundo e abra devagar. Devolva a escada que ele lhe emprestou em março.',
          source('Horóscopo escrito para este livro.'),
        ],
        q: 'A graça desse horóscopo está principalmente',
        right: [
          'na surpresa, porque o fim foge do começo',
          'O leitor se prepara para um amor, e chega o dono da escada. Quebrou-se a expectativa.',
        ],
        wrong: [
          [
            'na ironia, porque o elogio diz o contrário',
            'Para isso seria preciso um elogio. O horóscopo dá conselhos.',
          ],
          [
            'no exagero, porque o problema fica enorme',
            'O coração bate mais forte, mas a escada aparece do tamanho que tem.',
          ],
          [
            'na imitação, porque se copia a fala de alguém',
            'O texto imita um horóscopo, e isso prepara a graça. Ela chega no fim.',
          ],
          [
            'na crítica, porque se zomba de quem acredita',
            'Ninguém zomba do leitor. No fim, ele até ganha um bom conselho.',
          ],
        ],
      },
      {
        text: [
          'A canoa furou no meio do lago. Jaqueline, a cozinheira, sentou-se em cima do furo e abraçou a panela de feijão. A tampa caiu na água e foi embora com um sapo dentro. Remamos com as colheres e, já de noite, avistamos a margem. Ela estava cheia de gente com o prato na mão.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Em “Ela estava cheia de gente com o prato na mão”, a palavra “ela” retoma',
        right: [
          'a margem que os viajantes avistaram',
          'É a última coisa que se avistou, e nela cabe muita gente à espera do feijão.',
        ],
        wrong: [
          [
            'a canoa que levava os viajantes',
            'Havia gente na canoa, com colheres. Os pratos estavam em terra.',
          ],
          [
            'a panela que levava o feijão',
            'Ela estava cheia, sim, e de feijão. Gente não cabe ali.',
          ],
          ['a tampa que escapou da panela', 'A tampa levava um sapo, e ele não tinha prato.'],
          ['a cozinheira que tapou o furo', 'Jaqueline tinha os braços ocupados com a panela.'],
        ],
      },
      {
        text: [
          '**VENDE-SE UMA TUBA.** Está amassada, mas sopra bem. Guarda doze guarda-chuvas. Toco todo dia, às cinco da manhã. Os vizinhos me deram um violão. Faço um bom preço e entrego em casa. *Tratar com Robson, na Cadeia Velha.*',
          source('Anúncio escrito para este livro.'),
        ],
        q: 'Entre a frase sobre as cinco da manhã e a do violão não há conectivo. Que relação existe entre as duas?',
        right: [
          'a segunda é uma consequência da primeira',
          'Os vizinhos acordavam com a tuba, e por isso veio o violão. Caberia ali um “por isso”.',
        ],
        wrong: [
          [
            'a segunda soma uma vantagem à primeira',
            'Soma-se quando o anúncio fala dos guarda-chuvas. O presente tem outro motivo.',
          ],
          [
            'a segunda se opõe ao que disse a primeira',
            'Há oposição em “amassada, mas sopra bem”. O violão combina com as cinco da manhã.',
          ],
          [
            'a segunda explica o motivo da primeira',
            'É o contrário: a hora da tuba é que explica o violão.',
          ],
          [
            'a segunda dá um exemplo do que diz a primeira',
            'O violão não é um caso de tocar tuba. É o que veio depois dela.',
          ],
        ],
      },
      {
        text: [
          '**Primeira versão:** No jardim do Tucumã, nasceu uma flor que só abre à noite. Quem quiser ver leve lanterna. O portão da frente fecha às seis. A entrada é por trás.',
          '**Segunda versão:** No jardim do Tucumã, nasceu uma flor que só abre à noite. Portanto, quem quiser ver leve lanterna. Como o portão da frente fecha às seis, a entrada é por trás.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'O que a revisão mudou nessa notícia?',
        right: [
          'os conectivos, que unem uma frase à outra',
          'Entraram “portanto” e “como”. Agora se vê o que é causa e o que é consequência.',
        ],
        wrong: [
          [
            'a ordem em que o leitor recebe as informações',
            'Flor, lanterna, portão, entrada: a ordem é igual nas duas versões.',
          ],
          [
            'o registro, que passou a ser mais formal',
            '“Portanto” é um pouco sério, mas o resto continua como estava.',
          ],
          [
            'a quantidade de detalhes sobre o passeio',
            'Nenhum detalhe entrou nem saiu. O passeio é o mesmo nas duas.',
          ],
          [
            'as repetições, que deixavam o texto pesado',
            'A primeira versão quase não repete palavras, e nada foi cortado.',
          ],
        ],
      },
      {
        text: [
          'Vizinhos: a festa da rua é no sábado, e Messias quer cantar. Eu sempre achei que ele desafina. Na última festa, prestei atenção. A maestrina pediu bis, o vigia chorou de emoção, e isso eu nem anotei. Anotei o cachorro, que uivou na terceira música. Está provado: ele desafina. *Potira*',
          source('Aviso escrito para este livro.'),
        ],
        q: 'O argumento desse aviso escorrega quando Potira',
        right: [
          'guarda da festa o que confirma a sua certeza',
          'O bis e o choro ficaram fora do caderno. É o viés de confirmação.',
        ],
        wrong: [
          [
            'oferece duas saídas, embora existam outras',
            'Ela não manda escolher entre duas coisas. Já escolheu o que anotar.',
          ],
          [
            'ataca o cantor em vez de discutir a ideia',
            'Ela fala de como ele canta, e isso tem a ver com a festa.',
          ],
          [
            'julga todos os cantores por um só caso',
            'O caso é de Messias, e a conclusão também é sobre ele.',
          ],
          [
            'põe medo nos vizinhos para ganhar apoio',
            'Um uivo na terceira música não assusta ninguém.',
          ],
        ],
      },
      {
        text: [
          '**Bolo de tapioca da Tonha.** Junte duas xícaras de tapioca granulada, uma de açúcar, uma de coco ralado e quatro de leite morno. Mexa, mexa e mexa, até o braço pedir socorro. Despeje tudo em uma forma molhada. Leve à geladeira de um dia para o outro. Não espie. Desenforme cantando e cubra com uma xícara de trovoada, como dizemos lá em casa.',
          source('Receita escrita para este livro.'),
        ],
        q: 'Para que um leitor consiga fazer esse bolo, a revisão deve',
        right: [
          'explicar o que uma das palavras quer dizer',
          'Na casa da Tonha, todos sabem o que é “trovoada”. O leitor fica parado, de xícara na mão.',
        ],
        wrong: [
          [
            'pôr em outra ordem os passos da receita',
            'Misturar, despejar, gelar, desenformar, cobrir: o bolo agradece essa ordem.',
          ],
          [
            'acrescentar uma medida que está faltando',
            'Da tapioca à cobertura, tudo vem contado em xícaras, e a geladeira, em dias.',
          ],
          [
            'cortar uma palavra que aparece três vezes',
            '“Mexa, mexa e mexa” repete de propósito: é o que o braço vai sentir.',
          ],
          [
            'trocar uma brincadeira por uma frase formal',
            'As brincadeiras dão gosto à leitura e não impedem ninguém de cozinhar.',
          ],
        ],
      },
      {
        text: [
          'Luara quer que a padaria abra às cinco, como a do Bosque. Ligou para lá e soube que era verdade. Ouviu o padeiro, respondeu a cada razão dele, leu tudo em voz alta e assinou o artigo. “O padeiro brigou com o vigia porque ele dorme até as seis”, dizia o começo. Na sexta, vieram os dois reclamar.',
          source('História escrita para este livro.'),
        ],
        q: 'Antes de publicar o artigo, Luara deveria ter',
        right: [
          'deixado mais claro de quem estava falando',
          'Quem dorme até as seis? O “ele” pode ser o padeiro ou o vigia, e os dois se ofenderam.',
        ],
        wrong: [
          [
            'relido o texto para ouvir como ele soava',
            'Ela leu tudo em voz alta. O “ele” soa bem, e engana mesmo assim.',
          ],
          [
            'confirmado a informação em que se apoiava',
            'Ela ligou para a padaria do Bosque, que abre mesmo às cinco.',
          ],
          [
            'preparado respostas a quem pensa diferente',
            'Ela ouviu o padeiro e respondeu a cada razão dele.',
          ],
          [
            'escolhido um gênero em que coubesse opinião',
            'O artigo de opinião, com assinatura, serve bem para isso.',
          ],
        ],
      },
    ],
  },
});
