/*
 * Builds one Portuguese lesson on fitting speech to the listener, place, purpose and distance, and
 * exports whatever topic() returns for it. The module is almost all content: one object literal
 * holds the reading, the activities, the open questions and a multiple-choice quiz. The helper
 * calls nested in that literal run before topic() does, so it receives their results already in
 * place, in array order. The parts lean on each other through their wording, because later hints
 * and answer explanations quote or point back to earlier text. Changing a passage therefore means
 * rereading whatever cites it.
 */
import { callout, gauge, heading, list, source, topic } from '#book/write.ts';
import { reflect } from './pieces.ts';

/**
 * Gauge readings are ordered by lower bound: 0 holds the prompt to drag, 1 to 44 reads as too
 * informal, 45 to 80 as fitting, 81 upward as too formal, so 60 gets the text at 45. The last open
 * question sends the reader back to the reflect box, so that box must stay. In the quiz, right and
 * each wrong entry pair an option with its explanation. One right plus four wrong gives five
 * options, matching the letters A to E in key, which has ten letters for ten questions; keep those
 * counts equal when adding or removing a question. Explanations cite passage details, even tallies
 * such as “São quatro”.
 */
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
    key: 'ADBECACBDE',
    questions: [
      {
        text: [
          '**Segunda:** Boa tarde, senhor Gilson! A bicicleta verde geme na roda de trás. O senhor poderia olhar isso quando tiver um tempinho? Um abraço no papagaio. *Ilda*',
          '**Quinta:** Boa tarde, senhor Gilson! A verde ainda geme. O senhor poderia olhar isso antes das cinco? Já estou na esquina, de capacete. Um abraço no papagaio. *Ilda*',
          source('Bilhetes escritos para este livro.'),
        ],
        q: 'De um bilhete para o outro, o que mudou foi',
        right: [
          'a pressa de quem faz o pedido',
          'O “tempinho” virou “antes das cinco”, e ela já está de capacete.',
        ],
        wrong: [
          [
            'a intimidade entre ela e o mecânico',
            'Nos dois há “senhor” e um abraço no papagaio. A distância entre eles é a mesma.',
          ],
          [
            'o defeito que a bicicleta tem',
            'A roda de trás gemia na segunda e continua gemendo na quinta.',
          ],
          [
            'o humor de quem manda o bilhete',
            'O papagaio ganha abraço nos dois dias. Ela não se zangou.',
          ],
          [
            'o respeito de quem pede o favor',
            '“O senhor poderia” aparece nos dois bilhetes, sem tirar nem pôr.',
          ],
        ],
      },
      {
        text: [
          '“Respira devagar, pela boca, como um peixe. Viu a barriga crescer? A dele também é redonda ali embaixo. Não aperta tanto. Isso, deixa a ponta correr. Falta um olho. Se errar, vira bolha! Pronto, acabou. Pode levar para casa e mostrar ao seu pai.”',
          source('Fala escrita para este livro.'),
        ],
        q: 'Em que situação essa fala foi dita?',
        right: [
          'uma artista ensina uma criança a desenhar',
          'A ponta que corre é a do lápis, e o erro vira bolha no papel.',
        ],
        wrong: [
          [
            'um guia mostra o aquário a um visitante',
            'Há um peixe, e ainda falta um olho nele. No aquário, ele viria pronto.',
          ],
          [
            'um pai brinca com o filho na sala de espera',
            'Quem fala manda mostrar o resultado “ao seu pai”. O pai não está ali.',
          ],
          [
            'um professor dá a primeira aula de natação',
            'Respirar como peixe lembra a piscina, mas da piscina não se leva nada para casa.',
          ],
          [
            'uma enfermeira aplica a vacina em um menino',
            '“Pronto, acabou” e a ponta lembram a agulha. Só que quem segura a ponta é a criança.',
          ],
        ],
      },
      {
        text: [
          'Prezada família, venho por meio deste convidar Vossas Senhorias para o almoço de domingo, aqui em casa, como todo mês. Solicito à senhora minha avó a gentileza de trazer dois pudins. Ao senhor meu primo, caberá a louça. Sem mais para o momento, despeço-me, da rede. *Kaique*',
          source('Recado escrito para este livro.'),
        ],
        q: 'Os parentes de Kaique acharam graça no recado porque ele',
        right: [
          'trata gente de casa com cerimônia',
          '“Vossas Senhorias” para a avó e o primo: o registro é de ofício, e o assunto é pudim.',
        ],
        wrong: [
          [
            'dá ordens aos avós como um chefe',
            'À avó ele pede “a gentileza”. O que diverte é o tamanho da gentileza.',
          ],
          [
            'fala com adultos como com crianças',
            'Ele não simplifica nada para a avó. Escolhe até as palavras mais solenes.',
          ],
          [
            'oferece o almoço como um vendedor',
            'Há um convite e há pudins, mas nenhuma vantagem é anunciada.',
          ],
          [
            'conta um segredo como uma notícia',
            'O almoço é de todo mês, e a família inteira sabe dele.',
          ],
        ],
      },
      {
        text: [
          '“Eu desci no Bosque… bom, no ponto antes do Bosque, e vinha um bode. Preto… bom, marrom-escuro. De coleira, sabe? Aí eu fui atrás, claro. Andei umas… é… três quadras. E foi isso. Por isso o atraso.”',
          source('Fala de Noel, escrita para este livro.'),
        ],
        q: 'Nessa fala espontânea, Noel diz “bom” duas vezes para',
        right: [
          'consertar o que acabou de falar',
          'O Bosque vira o ponto anterior, e o preto vira marrom. O conserto é feito no meio da frase.',
        ],
        wrong: [
          [
            'avisar que a história terminou',
            'Esse aviso é “e foi isso”. Nos dois “bom”, o bode ainda está chegando.',
          ],
          ['chamar a atenção de quem escuta', 'Quem faz isso é o “sabe?”, depois da coleira.'],
          [
            'ganhar tempo até achar a palavra',
            'Esse é o trabalho do “é…”, enquanto ele conta as quadras.',
          ],
          [
            'mostrar que gostou do que ocorreu',
            'Sozinha, a palavra elogia. Aqui ela não elogia nem o ponto nem a cor do bode.',
          ],
        ],
      },
      {
        text: [
          'Mostrar o sapo no vidro. “Quem já pisou num?” — Mãos para cima. — “E ele, será que gostou?” Esperar o riso. — Anuro = sem rabo. “Então por que o girino tem?” — Abrir os braços: o tamanho do salto. — “Quem pula mais, ele ou o Noel?” — Fim. Ficar quieta.',
          source('Roteiro de Clarissa, escrito para este livro.'),
        ],
        q: 'O roteiro mostra que, na fala planejada por Clarissa, recebem mais cuidado',
        right: [
          'as perguntas que ela fará ao público',
          'São quatro, escritas palavra por palavra. É com elas que o assunto anda.',
        ],
        wrong: [
          [
            'as palavras difíceis que ela explicará',
            '“Anuro” ganha duas palavras de explicação, e pronto.',
          ],
          [
            'os gestos que ela fará com os braços',
            'Há um, para o tamanho do salto. O resto do roteiro cuida de outra coisa.',
          ],
          [
            'os objetos que ela levará para a mesa',
            'O sapo no vidro é o único, e aparece logo na primeira linha.',
          ],
          [
            'os silêncios que ela guardará na fala',
            'Ela espera o riso e se cala no fim. São dois momentos, anotados de passagem.',
          ],
        ],
      },
      {
        text: [
          '“Pode entrar, o cachorro é de pelúcia. Guarda-chuva? No fundo, depois das caixas que ainda vou abrir. Cuidado com o degrau, todo mundo tropeça nele da primeira vez. Eu sou a Luzinete. E o senhor, como se chama? Sábado a loja fecha mais cedo, viu?”',
          source('Fala escrita para este livro.'),
        ],
        q: 'Na porta da loja, com quem Luzinete falava?',
        right: [
          'um cliente que ela acabou de conhecer',
          'Ela diz o próprio nome, pergunta o dele e avisa do degrau.',
        ],
        wrong: [
          [
            'um colega que vende na mesma loja',
            'Um colega já conheceria o degrau e o cachorro, e saberia o horário de sábado.',
          ],
          [
            'um entregador que traz as caixas',
            'As caixas já estão lá dentro. Quem chegou procura um guarda-chuva.',
          ],
          [
            'um freguês que vem toda semana',
            'O tom é amigo, como com um freguês antigo. Mas ela ainda pergunta o nome dele.',
          ],
          ['um parente que mora na casa dela', 'Ninguém se apresenta a quem mora na mesma casa.'],
        ],
      },
      {
        text: [
          '“Atenção, feira! Tem bingo da capela neste sábado, no salão do Calafate. A porta abre às sete, e a primeira pedra sai às oito. Quem ganhar leva um bode chamado Doutor, com a coleira. Traga caneta. As cartelas estão com dona Ilda, na barraca de goma. Corra, que em junho faltou!”',
          source('Aviso escrito para este livro.'),
        ],
        q: 'Que informação faltou a quem ouviu esse aviso e quer jogar?',
        right: [
          'o preço que a cartela vai custar',
          'Sabemos quem vende e onde. Quanto dinheiro levar, ninguém disse.',
        ],
        wrong: [
          [
            'a hora em que o jogo vai começar',
            'Há duas horas no aviso: às sete abre a porta, às oito começa o jogo.',
          ],
          [
            'o dia em que o jogo vai acontecer',
            '“Neste sábado” responde. Junho é lembrança de outro bingo.',
          ],
          [
            'o lugar onde o jogo vai acontecer',
            'É no salão do Calafate. A barraca de goma é o lugar das cartelas.',
          ],
          ['o prêmio que o vencedor vai ganhar', 'É um bode, e até o nome dele foi anunciado.'],
        ],
      },
      {
        text: [
          '**No papel:** quem já ouviu um vulcão? — panela de pressão — vovó e a tampa no teto — vulcão gripado — “obrigada”.',
          '**Na hora:** “Quem já ouviu um vulcão? É uma panela de pressão do tamanho de um morro. A da minha avó pôs a tampa no teto. E vulcão gripado espirra o quê? Lava! Esperem… que cheiro é esse? Gente, quem deixou feijão no fogo, corra para casa!”',
          source('Roteiro e fala de Vicentina, escritos para este livro.'),
        ],
        q: 'Que parte da apresentação Vicentina não tinha planejado?',
        right: [
          'a despedida com um conselho a todos',
          'O papel terminava em “obrigada”. O cheiro de feijão mudou o fim na hora.',
        ],
        wrong: [
          ['a comparação entre vulcão e panela', 'A panela de pressão é o segundo item do papel.'],
          [
            'a lembrança da avó na cozinha',
            'Parece escapar no meio da fala, mas “vovó e a tampa” está no papel.',
          ],
          ['a pergunta que abre o assunto', 'Ela está no papel com as mesmas palavras.'],
          [
            'a piada sobre o vulcão doente',
            'Soa como coisa da hora. O “vulcão gripado”, porém, já esperava no papel.',
          ],
        ],
      },
      {
        text: [
          'Faltavam dois minutos para o fechamento do jornal, e a única fita adesiva do mercado era de seu Gilson, que não atende gente apressada. Hadassa parou na porta e engoliu o “me dá isso aí!”.',
          '— Boa tarde, seu Gilson. Que sombra boa a desta loja! O senhor poderia me ceder um pedacinho de fita?',
          'Atrás das costas, a mão dela estalava os dedos.',
          source('Cena escrita para este livro.'),
        ],
        q: 'Hadassa escolheu o registro formal para',
        right: [
          'disfarçar a pressa em que estava',
          'Os dedos estalando contam a verdade. A calma das palavras foi escolhida para seu Gilson.',
        ],
        wrong: [
          [
            'agradar a quem gosta de cerimônia',
            'Ela elogia a loja, mas dele só sabemos que não atende gente apressada.',
          ],
          [
            'fazer graça com um velho conhecido',
            'A cena é engraçada para quem lê. Hadassa fala sério: precisa da fita.',
          ],
          [
            'mostrar que estava aborrecida',
            'A frase que ela engoliu era brusca. A que disse em voz alta é gentil.',
          ],
          [
            'parecer mais velha do que era',
            'Ela quer ser atendida. A idade não entra na conversa.',
          ],
        ],
      },
      {
        text: [
          'No sábado, num banco da praça, Enéas contou a história da rifa inteira, com o ganso, o avô e as piadas, e vendeu trinta bilhetes. Na segunda, fez a mesma fala a quem embarcava na balsa. Falou alto, por causa do motor. Os passageiros riram do ganso, gostaram do avô e acenaram com o dinheiro na mão, já da outra margem.',
          source('Cena escrita para este livro.'),
        ],
        q: 'O que Enéas deveria ter mudado ao levar a fala planejada para outra situação?',
        right: [
          'a duração, longa demais para ali',
          'Todos queriam comprar, mas a balsa saiu antes do fim da história.',
        ],
        wrong: [
          [
            'o assunto, estranho demais para ali',
            'Os passageiros riram do ganso e gostaram do avô. O assunto agradou.',
          ],
          ['o registro, formal demais para ali', 'Uma fala com ganso e piadas não tem cerimônia.'],
          [
            'o ritmo, apressado demais para ali',
            'Se ele tivesse corrido, talvez vendesse algum bilhete.',
          ],
          [
            'o volume, elevado demais para ali',
            'Ele falou alto porque havia um motor. Foi a mudança certa.',
          ],
        ],
      },
    ],
  },
});
