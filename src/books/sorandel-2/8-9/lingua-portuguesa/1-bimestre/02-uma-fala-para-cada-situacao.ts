import { callout, gauge, heading, list, source, topic } from '#book/write.ts';
import { reflect } from './pieces.ts';

export default topic({
  id: 't2',
  title: 'Uma fala para cada situação',
  skills: ['EF69LP06'],

  reading: [
    'A sorveteria da Cidade Nova lançou um picolé de cupuaçu com pimenta. Na mesma tarde, Darci deu a notícia a quatro pessoas:',
    list(
      '“Vó! Picolé! Com pimenta! Não, pimenta! PI-MEN-TA!”',
      '“Boa tarde, diretora. Gostaríamos de vender um produto novo na festa da escola. Trouxe uma amostra.”',
      '“Cara, prova. Confia.”',
      '“Atenção, feira! Chegou o picolé que congela a língua e depois pede desculpas!”',
    ),
    'O picolé é um só. O que mudou? A idade é que não foi: a avó e a diretora são as duas mais velhas que Darci, e cada uma recebeu uma fala diferente.',

    heading('Quatro perguntas antes de abrir a boca'),
    'Toda fala acontece em uma **situação comunicativa**. Para entendê-la, pergunte:',
    list(
      '**Quem ouve?** Essa pessoa é o seu **interlocutor**. A avó de Darci escuta pouco; a diretora escuta muito bem.',
      '**Onde vocês estão?** Na feira é preciso gritar. No corredor de um hospital, não.',
      '**Para quê?** Pedir, avisar e vender têm músicas diferentes.',
      '**Que distância há entre vocês?** Com a diretora, Darci guardou a gíria no bolso.',
    ),

    heading('O botão do registro'),
    '“Gostaríamos de” está no **registro formal**, o mais cuidado. “Cara, prova” está no **registro informal**. Nenhum dos dois é o certo: certo é o que serve ao momento. Troque-os e veja. “Prezado colega, solicito que avalie este picolé” espanta um amigo. E “Confia, diretora” costuma terminar sem barraca na festa.',
    callout(
      'Sotaque não entra na conta',
      'Cantar a frase, chiar o “s”, dizer “tu” ou “você”: isso mostra de onde a voz vem. Não é errado, e cabe em qualquer registro. Uma juíza pode ter o sotaque da avó.',
    ),
  ],

  activities: [
    gauge('t2-termometro', {
      title: '🌡️ Termômetro da formalidade',
      instruction:
        'Onde você poria esta fala? “Com licença, moça, a senhora sabe me dizer se este barco para em Porto Acre?”',
      ends: ['Bem informal', 'Bem formal'],
      readings: [
        { from: 0, text: 'Arraste o ponteiro até o lugar que lhe parecer melhor.' },
        {
          from: 1,
          text: 'Você a sentiu perto da conversa de amigos. “Moça” ajuda nisso. Mas “com licença” e “a senhora” são cuidados de quem fala com uma desconhecida: o lugar dela fica **do meio para a direita**.',
        },
        {
          from: 45,
          text: 'É por aqui, **do meio para a direita**. “Com licença” e “a senhora” mostram cuidado com uma desconhecida. “Moça” e “me dizer” não deixam a conversa virar cerimônia.',
        },
        {
          from: 81,
          text: 'Você a sentiu quase num tribunal. O cuidado existe: “com licença”, “a senhora”. Só que “moça” e “me dizer” trazem a fala de volta para a beira do rio: o lugar dela fica **do meio para a direita**.',
        },
      ],
    }),
    reflect(
      't2',
      'Com quem você fala sem pensar em nenhuma palavra?',
      'Para muita gente é um irmão, uma avó, um cachorro. Repare na próxima conversa com essa pessoa: o que você diz ali que não diria no balcão do posto de saúde? E o que diria igualzinho?',
    ),
  ],

  questions: [
    {
      ask: 'Conte a mesma novidade a uma criança de cinco anos e a um médico apressado.',
      hint: 'Escolha uma novidade pequena, como um ninho na calha. Para a criança, talvez importe o barulho dos filhotes. Para o médico, você tem dez segundos e ele quer saber se há algo a fazer. Escreva as duas falas e sublinhe o que só existe em uma delas.',
    },
    {
      ask: 'O que muda na sua fala quando você atende alguém no portão?',
      hint: 'Pense em três visitas: uma tia, um entregador, um desconhecido que pede informação. Qual é a primeira palavra para cada um? Quem entra e quem fica do lado de fora? Muitas vezes é a distância, e não a idade, que escolhe as palavras.',
    },
    {
      ask: 'Conte uma vez em que você mudou de registro no meio da conversa.',
      hint: 'Acontece quando alguém entra na sala, quando o assunto fica sério ou quando se descobre que a pessoa do outro lado é parente. Diga o que você vinha dizendo e como continuou. ⚠️ A conversa precisa ser sua, e não a do picolé. Troque os nomes, se preferir.',
    },
    {
      ask: 'Reescreva um pedido feito a um amigo como se fosse para a diretora.',
      hint: 'Com outro pedido ficaria assim: “Segura meu caderno aí!” vira “A senhora poderia guardar o meu caderno até o recreio?”. Apareceram um tratamento, um verbo mais suave e um prazo. Cuidado com o exagero: se ela precisar de um dicionário, você passou do ponto.',
    },
    {
      ask: 'Por que “falar bonito” às vezes atrapalha quem precisa ser entendido?',
      hint: 'Imagine um bombeiro que grita: “Solicito a evacuação do recinto!” Alguém fica parado, pensando. Procure outra situação em que a palavra simples chegue primeiro. Depois pense no contrário: existe hora em que a palavra simples parece descuido?',
    },
    {
      ask: 'Com quem a sua fala fica mais solta, e em que palavras isso aparece?',
      hint: 'Volte à caixa de reflexão deste tema e leia a pergunta outra vez. Anote três palavras ou jeitos de dizer que aparecem nessa conversa e somem nas outras. Pode ser um apelido, uma frase pela metade, uma piada que só vocês entendem. O que elas contam sobre a distância entre vocês?',
    },
  ],

  quiz: {
    id: 't2quiz',
    label: 'Falar em cada situação',
    questions: [
      {
        text: [
          '**Segunda:** Boa tarde, senhor Gilson. Deixei na sua oficina uma bicicleta verde, que faz barulho na roda de trás. O senhor poderia consertá-la até sábado? Agradeço.',
          '**Quinta:** Gilsinho, a verdona ainda geme na roda de trás? Conserta até sábado, vai! Valeu!',
          source('Bilhetes de Ilda, escritos para este livro.'),
        ],
        q: 'De um bilhete para o outro, o que mudou foi',
        right: [
          'a distância entre ela e o mecânico',
          '“Senhor Gilson” virou “Gilsinho”. Entre segunda e quinta, os dois ficaram próximos.',
        ],
        wrong: [
          [
            'o assunto da conversa entre os dois',
            'A bicicleta verde continua lá, com a mesma roda.',
          ],
          ['o pedido que ela faz ao mecânico', 'Nos dois bilhetes ela pede o conserto.'],
          [
            'o prazo para o conserto da bicicleta',
            'O prazo não se mexeu: sábado aparece nos dois.',
          ],
          [
            'a explicação sobre o que está quebrado',
            'O barulho ganhou outro verbo, “gemer”, e vem da mesma roda.',
          ],
        ],
      },
      {
        text: [
          '“Conta os peixes da parede para mim. Quantos azuis? Esse grandão também vale. Agora respira como ele, devagar, pela boca. Isso. Falta um, o que está escondido atrás da porta. Achou? Pronto, já acabou. Pode levar o adesivo.”',
          source('Fala escrita para este livro.'),
        ],
        q: 'Em que situação essa fala foi dita?',
        right: [
          'uma enfermeira distrai um menino durante a vacina',
          '“Pronto, já acabou” revela que outra coisa acontecia enquanto ele contava os peixes.',
        ],
        wrong: [
          [
            'um professor dá a primeira aula de natação',
            'Respirar como peixe combina com a piscina. A porta, a parede e o adesivo, não.',
          ],
          ['um guia mostra um aquário aos visitantes', 'Os peixes são da parede: estão pintados.'],
          [
            'uma artista ensina uma criança a desenhar',
            'Ninguém desenha. A criança conta, respira e procura.',
          ],
          [
            'um pai brinca com o filho na sala de espera',
            'Quem diz “já acabou” e oferece o adesivo fazia outra coisa enquanto o menino contava.',
          ],
        ],
      },
      {
        text: [
          'Oi, família! Domingo tem almoço aqui em casa, como todo mês. Tio Breno, traga arroz para doze pessoas. Vó, faça dois pudins e chegue às dez. Primos, lavem a louça depois. E ninguém se atrase! Eu fico na rede, escolhendo as músicas. Beijos do Kaique',
          source('Recado escrito para este livro.'),
        ],
        q: 'Os parentes de Kaique acharam graça no recado porque ele',
        right: [
          'dá ordens a quem deveria pedir ajuda',
          '“Traga”, “faça”, “lavem”: o neto fala como chefe, e ainda fica na rede.',
        ],
        wrong: [
          [
            'trata gente de casa com muita cerimônia',
            '“Oi, família” e “beijos” são bem de casa. Cerimônia é o que falta.',
          ],
          [
            'usa gírias que os mais velhos não conhecem',
            'O recado é informal, mas qualquer avó entende todas as palavras.',
          ],
          [
            'fala com os adultos como se fossem crianças',
            'Ele não explica nem simplifica nada. Só distribui as tarefas.',
          ],
          [
            'repete o que todos na família já sabiam',
            'Do almoço todos sabiam. Das tarefas, ninguém.',
          ],
        ],
      },
      {
        text: [
          '“Pois eu desci ali no Bosque, quer dizer, no ponto antes do Bosque, e vinha, é… vinha um bode. Sozinho, sabe? De coleira. Aí eu fui atrás, claro. E foi isso. Por isso o atraso.”',
          source('Fala de Noel, escrita para este livro.'),
        ],
        q: 'Nessa fala espontânea, a expressão “quer dizer” serve para',
        right: [
          'consertar o que ele acabou de falar',
          'Não foi no Bosque, e sim no ponto anterior. O conserto é feito às claras, no meio da frase.',
        ],
        wrong: [
          [
            'ganhar tempo até a palavra chegar',
            'Quem faz isso é o “é…”, antes de o bode aparecer.',
          ],
          ['chamar a atenção de quem escuta', 'Esse trabalho é do “sabe?”, depois de “sozinho”.'],
          [
            'explicar uma palavra difícil ao ouvinte',
            '“Bosque” é um bairro conhecido. Ele troca o lugar, e não o explica.',
          ],
          [
            'avisar que a história está no fim',
            'Ele está começando. O fim é avisado por “e foi isso”.',
          ],
        ],
      },
      {
        text: [
          'Sapo no vidro: mostrar. — Esperar o “eca” passar. — Anuro = sem rabo. — Contar até quatro antes de dizer o que ele come. — Quem já pisou num? — Mãos para cima: olhar, não comentar. — Fim. Não dizer “é isso”. Ficar quieta até baterem palmas.',
          source('Roteiro de Clarissa, escrito para este livro.'),
        ],
        q: 'O roteiro mostra que, na fala planejada por Clarissa, recebem mais cuidado',
        right: [
          'os momentos em que ela ficará calada',
          'Esperar, contar até quatro, olhar sem comentar, ficar quieta: o silêncio também se planeja.',
        ],
        wrong: [
          [
            'as perguntas que ela fará à plateia',
            'Há uma, sobre quem já pisou num sapo. O resto do roteiro cuida de outra coisa.',
          ],
          [
            'os objetos que ela levará para mostrar',
            'O sapo no vidro é o único, e aparece logo na primeira linha.',
          ],
          [
            'as palavras difíceis que ela explicará',
            '“Anuro” ganha duas palavras de explicação, e pronto.',
          ],
          [
            'os colegas que ela chamará para ajudar',
            'As mãos para cima são da plateia. Nenhum colega é chamado.',
          ],
        ],
      },
      {
        q: 'Uma vendedora disse estas frases no mesmo dia. Qual delas foi dita a um desconhecido?',
        right: [
          'O senhor está nesta fila ou na outra?',
          'O tratamento guarda distância, e a pergunta não supõe nada que os dois já soubessem.',
        ],
        wrong: [
          ['Deixe que eu busco aquele seu casaco', '“Aquele” mostra que ela conhece o casaco.'],
          [
            'O senhor dormiu melhor desta vez?',
            'Há “senhor”, mas “desta vez” lembra uma conversa anterior.',
          ],
          [
            'Guarde um lugar para mim, como sempre',
            '“Como sempre” só se diz a quem já guardou o lugar antes.',
          ],
          [
            'Trouxe o remédio que a senhora pediu',
            'O tratamento é formal, e o pedido prova que as duas já se falaram.',
          ],
        ],
      },
      {
        text: [
          '“Atenção, feira! O menino Enéas, da família Bastos, largou a mão da tia às nove, perto da barraca de goma. Já foi achado. Está ao lado do bebedouro, comendo pastel, com outros quatro meninos que também comem pastel. O vigia vai buscá-lo agora.”',
          source('Aviso escrito para este livro.'),
        ],
        q: 'O vigia nunca viu Enéas. O que falta no aviso para que ele traga o menino certo?',
        right: [
          'a aparência ou a roupa do menino',
          'São cinco meninos com pastel no mesmo lugar. Só um traço de Enéas o separa dos outros.',
        ],
        wrong: [
          ['o lugar onde o menino espera', 'O vigia já sabe: ao lado do bebedouro.'],
          ['o sobrenome da família do menino', 'Ele é da família Bastos, e isso foi anunciado.'],
          ['a hora em que o menino se perdeu', 'Às nove. E ela não ajudaria a reconhecê-lo.'],
          [
            'o motivo de ele ter se afastado',
            'Talvez tenha sido o pastel. O vigia não precisa saber.',
          ],
        ],
      },
      {
        text: [
          '“Boa tarde. Alguém já ouviu um vulcão? Eu também não. Mas todos já ouviram uma panela de pressão, e o princípio é… olha, tem um gato na janela, ele está prestando atenção! Pois bem: o princípio é o mesmo. Para concluir, cuidem das suas panelas. Obrigada. Ao gato também.”',
          source('Fala de Vicentina, escrita para este livro.'),
        ],
        q: 'Que parte dessa apresentação Vicentina não tinha planejado?',
        right: [
          'o comentário que interrompe a explicação',
          'O gato apareceu na hora. Ela improvisa e volta ao ponto em que estava: “o princípio é”.',
        ],
        wrong: [
          [
            'a pergunta que abre a apresentação',
            'Ela prepara o caminho para a panela de pressão: foi pensada antes.',
          ],
          [
            'a comparação com um objeto da cozinha',
            'É nela que a explicação se apoia, do começo ao conselho final.',
          ],
          [
            'o aviso de que a fala vai terminar',
            '“Para concluir” é placa de estrada, coisa de quem fez roteiro.',
          ],
          [
            'o conselho que ela deixa ao público',
            'Ele fecha o assunto das panelas, como um bom fim planejado.',
          ],
        ],
      },
      {
        text: [
          'Faltavam dois minutos para o fechamento do jornal, e a única fita adesiva do mercado era de seu Gilson, que não atende gente apressada. Hadassa parou na porta e engoliu o “me dá isso aí!”. — Boa tarde, seu Gilson. Que sombra boa a desta loja! O senhor poderia me ceder um pedacinho de fita? — Atrás das costas, a mão dela estalava os dedos.',
          source('Cena escrita para este livro.'),
        ],
        q: 'Hadassa escolheu o registro formal para',
        right: [
          'esconder a pressa em que estava',
          'Os dedos estalando contam a verdade. A calma das palavras foi escolhida para seu Gilson.',
        ],
        wrong: [
          [
            'agradecer um favor que recebeu antes',
            'A fita ainda nem foi emprestada. Não há favor a agradecer.',
          ],
          [
            'parecer mais velha do que realmente é',
            'Ela quer ser atendida. A idade não entra na conversa.',
          ],
          ['mostrar que discordava do vendedor', 'Pelo contrário: ela elogia a loja dele.'],
          [
            'ensinar boas maneiras a um colega',
            'Não há colega por perto. Quem importa ali é seu Gilson.',
          ],
        ],
      },
      {
        text: [
          'No sábado, em cima de um caixote na rua, Enéas anunciou a rifa e vendeu trinta bilhetes. No domingo, com o mesmo papelzinho, foi ao hospital na hora da visita. Fez a mesma fala, de dois minutos, com as mesmas piadas. Os doentes riram e pediram bilhetes. Então surgiram três enfermeiras, de três andares diferentes, com o dedo na boca.',
          source('Cena escrita para este livro.'),
        ],
        q: 'O que Enéas deveria ter mudado ao levar a fala planejada para outra situação?',
        right: [
          'o volume, alto demais para aquele lugar',
          'Se o ouviram em três andares, ele ainda falava como na rua.',
        ],
        wrong: [
          ['o assunto, sem graça para quem ouvia', 'Os doentes riram e quiseram comprar.'],
          [
            'a duração, longa demais para uma visita',
            'Foram dois minutos, e ninguém reclamou deles.',
          ],
          ['o roteiro, que ele já não consultava', 'O papelzinho estava com ele nos dois dias.'],
          [
            'o registro, formal demais para o momento',
            'Uma fala com piadas, de cima de um caixote, não tem cerimônia.',
          ],
        ],
      },
    ],
  },
});
