/*
 * Assembles a mock exam in two layers: a reading about four candidates with equal scores and
 * different habits, and a ten-item quiz with feedback on every option. The reading comes first
 * because it turns their mistakes into a time budget, a guessing table and steps to take before
 * opening the quiz. Each quiz item carries its own stimulus, a stem, one correct option and four
 * wrong ones, with an explanation beside each. The open questions serve as reflection, one of them
 * on the finished test. Everything is plain data, evaluated on import and passed to topic in one
 * object.
 */
import { heading, list, source, steps, table, topic, verse } from '#book/write.ts';

/**
 * Numbers here are linked. With 61 right out of 90, 29 are missed, as the heading says. Five and a
 * half hours is 330 minutes; less 70 for the essay, as in t20, and 30 for the card, 230 remain,
 * about 2.5 per question, so eleven minutes cost over four. Ten items at that pace give the 25
 * minutes suggested. Striking n of five options leaves 1 in 5 - n. The quiz key has ten letters
 * from A to E for ten five-option items, so adding an item means extending it. Options often
 * complete the stem, so they share its grammar.
 */
export default topic({
  id: 't24',
  title: 'Segundo simulado',

  reading: [
    'Quatro pessoas de Porto Walter fizeram o mesmo simulado, na mesma sala. As quatro acertaram sessenta e uma questões de noventa. Ninguém colou, tanto que não eram as mesmas sessenta e uma.',

    heading('Onde ficaram as vinte e nove'),
    list(
      '**Wendel** foi em fila, da 1 em diante. A 17 falava de um acordeão e o prendeu por onze minutos. As doze últimas ele nem leu. Três eram sobre futebol, que é a vida dele.',
      '**Katiane** começa pela **leitura do comando** e só então vai ao texto, já sabendo o que procura. Acha depressa. Às vezes depressa demais: para na primeira linha que combina com uma alternativa.',
      '**Afrânio** tinha uma **ordem de resolução**: uma volta para as fáceis, outra para as médias, a última para as que mordem. Na **marcação** do cartão, pulou uma linha. Por um bom pedaço, respondeu certo no lugar errado.',
      '**Dona Lurdinha**, sessenta e quatro anos, voltou a estudar em fevereiro. Não sabia muita coisa. Riscava as alternativas impossíveis e escolhia entre as que sobravam. Isso é um **chute informado**.',
    ),

    heading('Quanto custa um acordeão'),
    'No primeiro domingo do Enem há noventa questões e uma redação, em cinco horas e meia. Separe setenta minutos para escrever e trinta para o cartão. Sobram duzentos e trinta: dois minutos e meio por questão. O acordeão de Wendel custou mais de quatro.',
    'Dona Lurdinha fez outra conta. Cada alternativa riscada com razão melhora o palpite. Questão em branco não acerta nunca.',
    table(
      ['Ela riscou', 'Chance de acertar no palpite'],
      ['nenhuma', '1 em 5'],
      ['uma', '1 em 4'],
      ['duas', '1 em 3'],
      ['três', '1 em 2'],
    ),

    heading('Agora é com você'),
    'No simulado seguinte, cada um pegou emprestado um hábito do vizinho. Wendel pôs um ponto ao lado da questão difícil e foi embora dela. Katiane passou a ler até a última linha. Afrânio marca o cartão de quinze em quinze. Dona Lurdinha trocou os óculos.',
    'Aqui são dez questões, sobre assuntos dos tópicos 1 a 22. Antes de abri-las:',
    steps(
      'Escreva num papel a sua ordem: em fila ou em voltas?',
      'Reserve vinte e cinco minutos, ou o tempo de uma panela de feijão.',
      'Anote ao lado de cada resposta se você sabia, se desconfiava ou se chutou. No fim, isso vale mais do que a nota.',
    ),
  ],

  questions: [
    {
      ask: 'Com qual das quatro pessoas você se parece na hora da prova? Que hábito pediria emprestado, e a quem?',
      hint: 'Não pense na prova inteira. Lembre os cinco minutos depois da primeira questão difícil. Um goleiro descobriu que, depois de um gol, passava a sair cedo demais. O que você faz quando leva um gol?',
    },
    {
      ask: 'Terminado o simulado, junte os seus erros em três montes: não sabia, li mal, marquei errado. Qual é o maior, e o que se faz com ele?',
      hint: 'Os montes pedem remédios diferentes. Uma cozinheira que separou as panelas queimadas viu que quase todas eram de quando tocava o telefone. Ela não precisava de outra receita. E você?',
    },
  ],

  quiz: {
    id: 'qzT24',
    label: 'Segundo Simulado - Linguagens (integrado)',
    key: 'ADBECABECD',
    questions: [
      {
        text: [
          '**Para ler em voz alta na sala de espera do posto, até chamarem a próxima senha**',
          '*A fila.* Doze casos de três linhas. Num deles há briga.',
          '*Bolso furado.* Tudo o que um menino já perdeu, em ordem alfabética.',
          '*O guarda-noturno.* Diário de um homem que vigia uma fábrica de colchões. Muitas noites são iguais.',
          '*Carta a um sapato.* Dez reclamações, uma por dedo.',
          '*Dois bules.* Quatro páginas de conversa entre irmãs. Na última linha se descobre quem envenenou o chá.',
          source('Seleção inventada para este livro, com os textos.'),
        ],
        q: 'Qual desses textos não serve ao fim a que a seleção se destina?',
        right: [
          'Dois bules',
          'A senha pode ser chamada a qualquer momento. Quem sair antes da última linha leva um veneno sem dono.',
        ],
        wrong: [
          [
            'A fila',
            'Uma briga, numa sala de espera, parece má ideia. Mas ela acaba em três linhas, e o caso seguinte já é outro.',
          ],
          [
            'Bolso furado',
            'O menino faz pensar num texto para crianças. Uma lista se interrompe em qualquer letra, e todos já perderam algo.',
          ],
          [
            'O guarda-noturno',
            'Noites iguais podem dar sono. Em compensação, quem ouve só uma delas não perde o fio.',
          ],
          [
            'Carta a um sapato',
            'Quem for chamado no quarto dedo sai com quatro reclamações inteiras.',
          ],
        ],
      },
      {
        text: [
          'A câmera está no chão da cozinha do quartel. Perto dela, sentada num caixote, Lurdinha ocupa a fotografia de cima a baixo, e a colher que segura parece encostar no teto. Lá atrás, pequenos e um pouco fora de foco, quarenta soldados esperam com pratos vazios. A panela está tampada. Ela olha para fora do quadro e sorri.',
          source('Fotografia imaginada para este livro.'),
        ],
        q: 'O modo como essa fotografia foi enquadrada leva a pensar que a mulher',
        right: [
          'manda naquele lugar',
          'Vista de baixo e de perto, ela vira torre, e um batalhão cabe atrás da sua colher. Nesta cena, o ângulo dá poder.',
        ],
        wrong: [
          [
            'espera por alguém',
            'O olhar para fora do quadro sugere isso. Na imagem, porém, quem espera está atrás dela, de prato na mão.',
          ],
          [
            'esconde alguma coisa',
            'A panela tampada deixa a dúvida no ar. Ela vem do objeto, e não da altura da câmera.',
          ],
          [
            'chegou há pouco tempo',
            'Sentada num caixote, ela poderia estar de passagem. Nada no quadro fala de chegada.',
          ],
          [
            'não pertence àquele lugar',
            'Uma mulher sem farda entre soldados chama a atenção. Mas o quadro é dela, e eles é que ficaram no fundo.',
          ],
        ],
      },
      {
        text: [
          'Danilo, vestido de pirata, cola o bigode diante do espelho. Na rua estoura um foguete. Ele pula, e o bigode fica torto.',
          'Corte.',
          'Em outra casa, uma mulher de tapa-olho está com a mão no peito, por causa do estouro. Ri de si mesma, pega uma espada de papelão e apaga a luz.',
          'Corte.',
          'Numa esquina, dois piratas se esbarram.',
          source('Sequência escrita para este livro.'),
        ],
        q: 'O primeiro corte estabelece, entre o que fazem Danilo e a mulher, uma relação de',
        right: [
          'simultaneidade',
          'O foguete é um só, e assusta os dois. Pela emenda, ficamos sabendo que as cenas acontecem na mesma hora.',
        ],
        wrong: [
          [
            'causalidade',
            'O estouro provoca os dois sustos. Nenhuma das pessoas, contudo, provoca o que a outra faz.',
          ],
          [
            'contraposição',
            'Montar lado a lado costuma servir para contrastar. Estes dois, ao contrário, estão cada vez mais parecidos.',
          ],
          [
            'recordação',
            'Um som que passa de uma cena a outra pode abrir uma lembrança. Aqui a mulher ouviu o mesmo foguete.',
          ],
          [
            'repetição',
            'A fantasia e o susto se repetem, é verdade. Mas é um instante visto duas vezes, e não dois instantes iguais.',
          ],
        ],
      },
      {
        text: [
          'A página 12 traz um conto do francês Paul Vernier (1831–1890), que saiu numa antologia em 1894 e foi posto em português no ano passado por Julieta Farias. O retrato do autor é de um jornal de 1880, guardado na biblioteca de Lyon. Um bisneto dele, fabricante de chapéus, escreveu para dizer que adorou a ideia.',
          source('Nota de uma revista inventada para este livro.'),
        ],
        q: 'Para publicar o conto no Brasil, em português, a revista precisa da autorização',
        right: [
          'da tradutora do conto',
          'O original está em domínio público. A tradução é uma obra derivada, feita no ano passado, e tem dona.',
        ],
        wrong: [
          [
            'do bisneto do autor',
            'A simpatia dele é bem-vinda. Os direitos que a família teve acabaram há muito tempo.',
          ],
          [
            'do editor da antologia',
            'Uma antologia também pode ter direitos. A de 1894 já passou do prazo, e a revista quer um conto só.',
          ],
          [
            'do jornal que publicou o retrato',
            'Jornal e fotografia são de 1880. Além disso, a pergunta é sobre o conto.',
          ],
          [
            'da biblioteca que guarda o retrato',
            'Guardar um papel não dá direito sobre o texto de outro autor.',
          ],
        ],
      },
      {
        text: [
          '**Solange escreveu:** “Em onze quintais de Goiânia, medi o mamoeiro e perguntei a idade do dono. Quanto mais velho o dono, mais alta a planta. Talvez os velhos tenham mais paciência para regar. Seu Edilson, de noventa anos, acha outra coisa: ‘Eu é que não alcanço mais o mamão’.”',
          '**Afrânio resumiu:** “Solange mediu mamoeiros em onze quintais. Os mais altos são dos donos mais velhos, que regam com mais paciência. Um deles tem outra explicação: já não alcança a fruta.”',
          source('Textos escritos para este livro.'),
        ],
        q: 'O resumo trai o texto de Solange porque',
        right: [
          'transforma uma hipótese em fato',
          'O “talvez” dela sumiu. No resumo, a paciência dos velhos parece ter sido medida junto com os mamoeiros.',
        ],
        wrong: [
          [
            'atribui a ela a fala de outra pessoa',
            'O mamão fora de alcance continua na boca de um dos donos, mesmo sem o nome dele.',
          ],
          [
            'generaliza o que vale para poucos casos',
            'Seria assim se falasse de todos os mamoeiros. Os onze quintais estão lá.',
          ],
          [
            'acrescenta a opinião de quem resumiu',
            'Afrânio não elogia nem critica. O que ele mudou já estava no texto, em outro tom.',
          ],
          [
            'omite uma explicação que ela registrou',
            'As duas explicações aparecem. Uma delas só ficou segura demais.',
          ],
        ],
      },
      {
        text: [
          verse(
            'O menino que fui',
            'me chama do quintal:',
            'a mangueira ainda aguenta.',
            '',
            'Vai subindo, eu digo.',
            '',
            'E fico no degrau,',
            'de sapatos no colo,',
            'dois bois',
            'que o dia devolveu.',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'Com a imagem dos sapatos, o eu lírico fala sobretudo',
        right: [
          'do cansaço',
          'Bois que o dia devolve voltaram do trabalho. É o peso deles que segura o homem no degrau.',
        ],
        wrong: [
          [
            'da infância',
            'Ela está no poema, de pés no chão, e chama. Os sapatos são de quem não vai.',
          ],
          [
            'da liberdade',
            'Tirar os sapatos costuma ser alívio. Estes, mesmo fora dos pés, continuam pesando no colo.',
          ],
          [
            'da espera',
            'Alguém sentado num degrau parece aguardar. Mas é o menino que espera por ele.',
          ],
          [
            'do abandono',
            'A palavra “devolveu” lembra algo rejeitado. Aqui ela encerra um dia de serviço.',
          ],
        ],
      },
      {
        text: [
          '**Edilson.** Na noite do cerco, o comandante me mandou guardar o poço, sozinho. Castigo, por causa da nossa discussão. Fiquei até de manhã com sono e raiva, e não apareceu ninguém. Ele nem olhou para mim quando voltou.',
          '**O comandante.** Sabíamos que viriam pela mata e que poucos de nós voltariam. Edilson tem três filhos. O poço estava seco desde agosto.',
          source('Trechos escritos para este livro.'),
        ],
        q: 'Em “Mayombe”, romance de Pepetela, os guerrilheiros se revezam para contar a guerra. Aqui, a troca de narrador revela que Edilson',
        right: [
          'ignorava parte dos fatos',
          'Um poço seco não precisa de guarda. O que ele contou como castigo era um jeito de mantê-lo vivo.',
        ],
        wrong: [
          [
            'mentiu para se proteger',
            'O relato dele não se sustenta depois do segundo. Mas ele acreditava no que dizia.',
          ],
          [
            'exagerou a própria coragem',
            'Ele confessa sono e raiva, e ninguém apareceu. Não há façanha nenhuma.',
          ],
          [
            'culpou a pessoa errada',
            'A ordem partiu mesmo do comandante. Errada estava a razão que Edilson imaginou.',
          ],
          [
            'escondia o que sentia',
            'A raiva está na primeira fala, às claras. Quem escondeu um sentimento foi o outro.',
          ],
        ],
      },
      {
        text: [
          'Julieta se casou com o dono da mula. Três anos antes, ao vê-lo chegar, ela disse às irmãs que com homem teimoso não trocava nem bom-dia. No Natal, devolveu o bolo que ele mandou, com um bilhete: “Perca as esperanças”. E em março, para que não restasse dúvida de que não o suportava, passou a ir dizê-lo pessoalmente, todas as tardes, às cinco.',
          source('Conto escrito para este livro.'),
        ],
        q: 'Como em “A metamorfose”, de Kafka, o fato principal vem na primeira frase. Neste conto, isso leva o leitor a',
        right: [
          'rir do que vem depois',
          'Já sabemos do casamento. Cada recusa de Julieta, então, vira mais um passo até o altar.',
        ],
        wrong: [
          [
            'temer o que vem depois',
            'Saber o fim antes pode dar medo, quando o fim é ruim. Este tem bolo e mula.',
          ],
          [
            'procurar um culpado',
            'Começar pelo resultado é comum em histórias de crime, que perguntam quem foi. Aqui já se sabe quem.',
          ],
          [
            'desconfiar do narrador',
            'De Julieta nós desconfiamos, e com gosto. O narrador cumpre o que anunciou.',
          ],
          [
            'reparar na reação da família',
            'Em Kafka, é na família que se repara. As irmãs de Julieta só escutam, uma vez.',
          ],
        ],
      },
      {
        text: [
          '**ELEVADOR DE 1961.** Leva seis pessoas ou um piano. Se o piano chegar, os seis descem. Em caso de parada, não aperte todos os botões: ele se ofende. Sente-se no banquinho e cante. O porteiro sobe assim que reconhecer a música.',
          source('Aviso escrito para este livro.'),
          'Numa prova, o comando era: “Segundo o aviso, se o elevador parar, convém”. Wendel marcou “ceder o lugar ao piano”.',
        ],
        q: 'A alternativa que Wendel marcou é',
        right: [
          'uma verdade fora do comando',
          'O aviso manda mesmo dar lugar ao piano. Só que isso vale para quando o piano chega, e perguntaram outra coisa.',
        ],
        wrong: [
          [
            'uma extrapolação do texto',
            'Extrapolar é concluir mais do que está escrito. O que ele marcou está escrito.',
          ],
          [
            'uma redução do texto',
            'A redução responde ao que foi pedido com um pedaço da resposta. Esta nem começou a responder.',
          ],
          [
            'uma contradição do texto',
            'O contrário do aviso seria apertar todos os botões. Com o piano, Wendel está de acordo.',
          ],
          [
            'o gabarito da questão',
            'Seria algo como “pedir ajuda cantando”. A lembrança do piano é boa, na hora errada.',
          ],
        ],
      },
      {
        text: [
          '**No romance:** “Na casa do marido sobrava lugar à mesa, e faltava para Solange.”',
          '**No filme:** A família almoça. Ouvem-se talheres e a voz alegre de Solange, que oferece arroz. A luz da janela cai sobre todos. Durante um minuto, sem corte, vemos o sogro, a sogra, o marido, uma cadeira vazia e o gato. De Solange, só a mão, que entra com a travessa e sai.',
          source('Trecho de romance e cena de filme escritos para este livro.'),
        ],
        q: 'O que o romance diz do lugar de Solange, o filme diz por meio',
        right: [
          'do enquadramento',
          'O gato coube na imagem, e ela não. Deixada fora de campo, Solange também não tem lugar no quadro.',
        ],
        wrong: [
          [
            'da montagem',
            'A montagem fala quando junta planos. Este é um só, de um minuto inteiro.',
          ],
          [
            'da iluminação',
            'Uma luz que a evitasse daria certo. A da janela cai sobre todos, sem escolher.',
          ],
          [
            'da trilha sonora',
            'Pelo som, Solange até participa, e alegre. É a imagem que a desmente.',
          ],
          [
            'da interpretação',
            'De uma atriz que aparece pela mão, sobra pouco gesto. E a voz diz o contrário da frase.',
          ],
        ],
      },
    ],
  },
});
