/*
 * Builds a chapter on how images and theatre relate to society, handing one nested object to
 * `topic` and exporting the result as the module's default. The reading sets out the ideas first:
 * an image's two dates, commission, propaganda, bullying and its witnesses. The activities then
 * drill those terms, the open questions send pupils back to the reading's scenes, and the closing
 * quiz applies the same ideas to new cases. Helpers from the shared module and from `pieces.ts`
 * are called as the object is built, so their arguments are evaluated before `topic` runs. The id
 * `c01` recurs through the chapter, the activities and the quiz.
 */
import { callout, figure, gaps, heading, list, memory, source, topic } from '#book/write.ts';
import { pictures, reflection, statements, told } from './pieces.ts';

/**
 * Several parts must change together. Each gap item has one `___`, and its `answer` must not
 * reappear in `wrong`. In `statements`, the boolean must match the feedback's first word: the
 * Pedro Américo claim is `false` and opens with “Falso”, since he was born in 1843, after the 1822
 * cry. The quiz `key` has ten letters between A and E, matching ten questions of five options, one
 * right and four wrong, so adding or dropping a question upsets that match. Hints also lean on the
 * reading: the museum letter follows the questions in its list, so reordering those affects both.
 */
export default topic({
  id: 'c01',
  title: 'Arte e Sociedade',
  skills: ['EM13LGG202'],

  reading: [
    'Feche os olhos e chame Dom Pedro às margens do Ipiranga. Apareceu um homem a cavalo, de espada erguida, com soldados de capacete em volta? Então você não se lembrou de 1822. Lembrou-se de um quadro.',
    '*Independência ou morte* tem quase oito metros de largura e ficou pronto em 1888. Quem o pintou foi o paraibano Pedro Américo, num ateliê de Florença, na Itália. Ele nasceu mais de vinte anos depois do grito.',
    'Trabalhou muito: leu relatos, visitou o lugar, estudou fardas. E escolheu. Para vencer a serra entre Santos e São Paulo, viajava-se em mulas, e os relatos dizem que Dom Pedro passava mal da barriga. Nada disso ficaria bem na parede de um palácio.',
    figure('01-duas-datas.svg', {
      alt: 'À esquerda, 1822: um homem de chapéu montado numa mula, num caminho de barro. À direita, 1888: o mesmo homem num cavalo, de espada erguida, dentro de uma moldura dourada.',
      caption: 'A data do que aconteceu e a data de quem contou.',
    }),

    heading('Toda imagem tem duas datas'),
    'Então o quadro mente? Depende do que se pergunta a ele. Sobre 1822, informa pouco. Sobre 1888, informa muito. Foi uma **encomenda** da comissão que erguia um monumento no Ipiranga. O Império já balançava, a República viria no ano seguinte, e um país com medo do futuro quis um começo bonito.',
    'Tudo o que um tempo deixou e que responde a perguntas sobre ele é **documento histórico**: uma carta, uma panela, um quadro, a foto da sua formatura. Em uma imagem, procure sempre o ano do que ela mostra e o ano em que foi feita. Depois pergunte mais:',
    list(
      '**Quem fez, e quem pagou?** Quem paga costuma dar palpite.',
      '**Para quem?** O retrato da sala e o cartaz da rua não falam do mesmo jeito.',
      '**Quem ficou de fora?** No canto do quadro do Ipiranga, um homem com um carro de bois olha a cena. É o povo, e ninguém lhe explicou nada.',
    ),

    heading('As seringueiras em fila'),
    'Em 1943, o governo chamava nordestinos para os seringais da Amazônia. Eram os soldados da borracha, que você já conhece. Os cartazes foram desenhados em Fortaleza por um pintor suíço, Jean-Pierre Chabloz. Num deles, as seringueiras estão em fila, bem perto umas das outras, como num pomar.',
    'Quem é de Feijó ri. Na mata, de uma seringueira a outra se anda muito, e a estrada de seringa toma a manhã inteira. O cartaz não mostra como era o trabalho. Mostra como se queria que ele fosse imaginado a mais de três mil quilômetros dali. Uma imagem feita para que muita gente queira a mesma coisa é **propaganda**.',
    pictures('Veja os cartazes de Chabloz', 'Chabloz cartaz Mais borracha para a vitória'),

    heading('A cadeira vazia'),
    'O grupo Toalha de Mesa recebeu um pedido: uma peça contra o bullying, para levar às escolas. Na primeira versão, um menino era humilhado e chorava por dez minutos. A plateia chorava junto, batia palmas e ia lanchar.',
    'Rosalva, que dirige, não gostou. “Ficaram com pena. E agora?” Na segunda versão, o menino não aparece. Há uma cadeira vazia no centro, e quatro colegas tentam explicar um ao outro por que ela está assim. Um riu. Outra filmou. Outro olhou para o chão. A quarta ia falar, e não falou.',
    'A lei chama o bullying de **intimidação sistemática**. Numa briga entre iguais há **conflito**. No bullying a violência se repete, e há **desequilíbrio de poder**: um lado é mais forte, mais velho, mais popular ou tem mais gente. Quase sempre existem também **testemunhas**, que podem incentivar, calar ou defender.',
    'Bullying gosta de plateia. Teatro também. A cadeira vazia mostra à plateia um papel que ela fazia sem ter ensaiado.',
    callout(
      'Duas regras do grupo',
      'Nenhuma cena conta o caso de um colega, nem com o nome trocado.',
      'E ninguém precisa esperar por uma peça. Se acontece com você ou com alguém, procure um adulto de confiança, em casa ou na escola. O Disque 100 recebe denúncias, e o CVV, no número 188, escuta a qualquer hora.',
    ),
  ],

  activities: [
    gaps('c01', {
      title: 'O que diz a lei',
      instruction:
        'Esta é a definição da Lei nº 13.185, de 2015. Devolva a ela as três palavras que faltam.',
      form: 'select',
      check: 'end',
      items: [
        {
          text: 'Considera-se intimidação sistemática (bullying) todo ato de violência física ou ___,',
          answer: 'psicológica',
          wrong: ['esportiva', 'involuntária', 'artística'],
        },
        {
          text: 'intencional e ___ que ocorre sem motivação evidente, praticado por indivíduo ou grupo, contra uma ou mais pessoas, com o objetivo de intimidá-la ou agredi-la,',
          answer: 'repetitivo',
          wrong: ['isolado', 'público', 'silencioso'],
        },
        {
          text: 'causando dor e angústia à vítima, em uma relação de ___ de poder entre as partes envolvidas.',
          answer: 'desequilíbrio',
          wrong: ['igualdade', 'troca', 'ausência'],
        },
      ],
      words: {
        told,
        right: 'Correto! Essa é a formulação central da Lei nº 13.185/2015.',
        wrong: 'Ainda não. Releia a definição legal e tente novamente.',
        open: 'Selecione uma opção em todas as lacunas antes de verificar.',
      },
      keep: { entry: 'fillblank-c01', item: 'b{place}' },
    }),
    memory('c01', {
      title: 'Quem é quem, o que é o quê',
      symbol: '🎨',
      pairs: [
        ['Pedro Américo', 'Pintou em 1888 um grito de 1822'],
        ['Jean-Pierre Chabloz', 'Desenhou cartazes sobre a borracha'],
        ['Encomenda', 'Obra que alguém pede e paga'],
        ['Propaganda', 'Faz muita gente querer a mesma coisa'],
        ['Testemunha', 'Viu acontecer e pode agir'],
        ['Conflito', 'Desentendimento entre forças iguais'],
      ],
      words: { done: '🎨 Exposição completa! Você reuniu os {total} pares.' },
    }),
    statements(
      'c01',
      [
        'Pedro Américo assistiu à cena que pintou às margens do Ipiranga.',
        false,
        'Falso. Ele nasceu em 1843, e o grito é de 1822. Trabalhou com relatos, uma visita ao lugar e imaginação.',
      ],
      [
        'Um quadro que inventa detalhes continua a ser documento histórico.',
        true,
        'Verdadeiro. Ele documenta o que a época em que foi feito queria ver.',
      ],
      [
        'A foto da sua turma poderá servir a um historiador.',
        true,
        'Verdadeiro. Ela guarda roupas, penteados, paredes, e também quem não estava na escola naquele ano.',
      ],
      [
        'Uma discussão feia entre dois amigos, numa tarde, é intimidação sistemática.',
        false,
        'Falso. Pode doer e merece conversa. Mas não se repetiu, e os dois têm a mesma força.',
      ],
      [
        'Quem assiste calado a uma humilhação faz parte da cena.',
        true,
        'Verdadeiro. Para quem agride, o silêncio da plateia costuma soar como licença.',
      ],
    ),
    reflection(
      'c01',
      'Que imagem deste ano você gostaria que durasse cem anos? Quem aparece nela?',
      'A fila da merenda, vista da última pessoa…',
    ),
  ],

  questions: [
    {
      ask: 'Pegue uma fotografia antiga da sua família, da escola ou do município. O que ela mostra, e quem ficou de fora?',
      hint: 'Comece pelas bordas, que é onde pouca gente olha. Há um braço cortado, uma sombra no chão, um prato a mais na mesa? A sombra pode ser de quem fotografou. Depois pense no trabalho que não se vê: alguém passou a roupa, arrumou a mesa, segurou o bebê que chorava.',
    },
    {
      ask: 'Pedro Américo trocou a mula pelo cavalo. Você trocaria?',
      hint: 'Imagine que lhe encomendaram o retrato da diretora da escola. Ela usa chinelo na sala, porque o pé incha, e pediu para aparecer “como sou todo dia”. A escola pediu “um retrato à altura do cargo”. O que cada pintura contaria a quem a visse em 2100? E quem pagou?',
    },
    {
      ask: 'Refaça o cartaz da borracha para que ele seja honesto e, ainda assim, alguém queira vir.',
      hint: 'Treine com um anúncio mais fácil: vende-se uma canoa que vaza um pouco, mas é leve e já atravessou o rio mil vezes. A frase honesta não esconde o defeito nem o põe no título. Ela escolhe o que é bom e verdadeiro, e deixa o resto à vista.',
    },
    {
      ask: 'A quarta colega da peça ia falar, e não falou. Que frase ficou presa? O que a segurou?',
      hint: 'Frases presas costumam ser curtas. Pense em alguém no ônibus que vê o troco errado na mão do passageiro da frente. A frase seria “moço, faltou dinheiro”. O que segura pode ser medo, vergonha, pressa ou a certeza de que outro vai falar. Anote a frase e, ao lado, o que pesou.',
    },
    {
      ask: 'Uma cena que faz todo mundo chorar já cumpriu o seu trabalho?',
      hint: 'Compare com um filme triste de que você gosta. O que sobrou dele no dia seguinte: uma imagem, uma ideia, uma vontade de fazer alguma coisa, nada? Há obras que só querem companhia para uma tristeza, e isso é muito. Uma peça encomendada contra o bullying quer o mesmo?',
    },
    {
      ask: 'A turma vai pintar um mural sobre respeito no corredor. O que entra, o que não entra e quem decide?',
      hint: 'Antes do desenho, faça o caminho de quem passa: o aluno do sexto ano, a moça da limpeza, alguém que já foi humilhado ali mesmo. Um mural que pinta a agressão em tamanho grande obriga essa pessoa a revê-la todo dia. O que daria a ela vontade de passar por esse corredor?',
    },
    {
      ask: 'Que imagem sobre o Acre você já viu e achou errada? Responda a ela como quem escreve a um museu.',
      hint: 'Siga as perguntas do texto, em ordem: quem fez, para quem, em que ano, o que ficou de fora. Uma carta a um museu é educada e precisa. Em vez de “está tudo errado”, aponta uma coisa: “as árvores do painel da direita são pinheiros, e em Feijó não há pinheiros”.',
    },
  ],

  quiz: {
    id: 'quiz-c01',
    key: 'CAEBDACEBD',
    questions: [
      {
        text: [
          'A família do retrato parece rica: há rendas, um piano, um cachorro de raça. O piano, porém, está em outros cinco quadros do mesmo pintor. As rendas também. Na radiografia surgem, sob a tinta, três mãos esquerdas, abandonadas uma por cima da outra até a quarta dar certo. Os rostos foram feitos de uma vez.',
          source('Ficha de museu escrita para este livro.'),
        ],
        q: 'Para quem estuda hoje esse retrato, ele é documento sobretudo',
        right: [
          'do modo de trabalhar do pintor',
          'Objetos reaproveitados e mãos refeitas contam o que se passava no ateliê. Uma obra documenta também a própria feitura.',
        ],
        wrong: [
          [
            'do gosto de quem o encomendou',
            'Rendas e piano fariam pensar no gosto da família, mas eram do pintor, que os repetia para todos.',
          ],
          [
            'da vida das pessoas retratadas',
            'É o que o quadro promete. Só que a sala não era delas, e a ficha não diz mais nada sobre a família.',
          ],
          [
            'da moda que havia na cidade',
            'As mesmas rendas serviram a várias famílias: mostram o guarda-roupa do ateliê, e não o da rua.',
          ],
          [
            'do comércio de obras de arte',
            'Sabemos que ele pintou muitos retratos. Por quanto e como os vendia, a ficha não conta.',
          ],
        ],
      },
      {
        text: [
          'Aquarela de 1911, sem assinatura, comprada por um comerciante de Belém para a vitrine da loja. Comparar com as capas do almanaque: as ondas também são feitas de vírgulas. E a bandeira do barco voa contra o vento, distração que já encontramos duas vezes.',
          source('Anotação de arquivo escrita para este livro.'),
        ],
        q: 'Com essa comparação, quem cuida do arquivo procura saber',
        right: [
          'quem pintou a aquarela',
          'As vírgulas e a bandeira distraída são manias de uma mesma mão. Sem assinatura, é por elas que se chega ao autor.',
        ],
        wrong: [
          [
            'quem pagou pela aquarela',
            'Isso o arquivo já sabe: foi o comerciante. As ondas não ajudariam a descobrir um comprador.',
          ],
          [
            'quem viu a aquarela',
            'A vitrine indica o público, gente que passava na rua. A comparação vai atrás de outra pessoa.',
          ],
          [
            'quando a aquarela foi feita',
            'A data está anotada, 1911. O que falta na folha é a assinatura.',
          ],
          [
            'que lugar a aquarela mostra',
            'Para achar o lugar, seria preciso comparar margens e casas. Aqui se comparam jeitos de pintar.',
          ],
        ],
      },
      {
        text: [
          'Um leque de papel, vendido na festa do centenário de uma vila do Sul, traz seis casas, uma cerca e um cachorro. O museu o pôs na sala da festa. Anos depois apareceu o original: um rabisco do agrimensor, feito na semana em que a sexta casa ganhou telhado. O leque copiava tudo, até o cachorro.',
        ],
        q: 'Depois dessa descoberta, o desenho do leque passou a documentar',
        right: [
          'os primeiros dias da vila',
          'A imagem foi feita quando havia só seis casas e repetida cem anos mais tarde. Importa a data em que nasceu o desenho.',
        ],
        wrong: [
          [
            'a festa dos cem anos',
            'O papel do leque é mesmo da festa. O desenho que ele copia tem um século a mais.',
          ],
          [
            'a criação do museu',
            'O museu guardou o leque e errou a sala, mas não aparece na imagem nem a encomendou.',
          ],
          [
            'a moda dos leques no Sul',
            'O objeto poderia servir a quem estuda leques. A pergunta é sobre o desenho, feito antes de haver leque.',
          ],
          [
            'o ofício dos agrimensores',
            'O autor era agrimensor, só que rabiscou casas e um cachorro, e não o seu trabalho.',
          ],
        ],
      },
      {
        text: [
          'Três vezes por semana, diante do time inteiro, a treinadora corrige o saque de Nicolau, o mais novo do grupo. Fala baixo, mostra o movimento e manda repetir. “De novo.” Ele volta para casa chateado.',
        ],
        q: 'Para haver intimidação sistemática, segundo a lei, o que falta a essa situação?',
        right: [
          'A violência',
          'A lei fala em ato de violência física ou psicológica. Corrigir um saque, sem humilhar nem ameaçar, é ensinar.',
        ],
        wrong: [
          [
            'A repetição',
            'Acontece três vezes por semana. Repetir, sozinho, não faz de uma correção um ataque.',
          ],
          [
            'A presença de colegas',
            'O time está todo ali. Aliás, a definição da lei nem exige plateia.',
          ],
          [
            'A diferença de poder',
            'Treinadora e atleta mais novo não têm o mesmo poder. Essa parte da definição está presente.',
          ],
          [
            'A tristeza de um dos lados',
            'Ele fica chateado, e isso merece atenção. Ficar triste com uma correção ainda não é ser agredido.',
          ],
        ],
      },
      {
        text: [
          'RAMIRO: Olha o retrato que fizeram do Silvino! Com orelha de abano e tudo.',
          'SILVINO (*rindo mais alto que os outros*): Ficou igualzinho! Faltou o rabo!',
          'RAMIRO: Amanhã tem mais.',
          '(*Saem rindo. Silvino fica. Fecha o caderno e puxa o cabelo para cima das orelhas.*)',
          source('Cena escrita para este livro.'),
        ],
        q: 'O gesto final mostra que, nessa história, Silvino é alguém que',
        right: [
          'sofre a agressão',
          'Rir junto era o seu modo de aguentar. Sozinho, ele esconde aquilo de que riram.',
        ],
        wrong: [
          [
            'pratica a agressão',
            'A piada do rabo é dele, mas contra si mesmo. Quem trouxe o desenho foram os outros.',
          ],
          [
            'incentiva a agressão',
            'É o que parece enquanto ele ri alto. A cena muda quando ninguém mais está olhando.',
          ],
          [
            'assiste à agressão',
            'Testemunha vê acontecer com outro. O retrato no caderno é o dele.',
          ],
          [
            'impede a agressão',
            'Fechar o caderno só acontece depois. Ramiro já avisou que volta no dia seguinte.',
          ],
        ],
      },
      {
        text: [
          figure('01-quiz-porta.svg', {
            alt: 'Cartaz: num corredor escuro há uma porta aberta, com luz, uma mesa e duas cadeiras. Lê-se: “Sala 4, aberta no recreio. Pode entrar sem falar nada.”',
          }),
          source('Cartaz de uma campanha contra o bullying, feito para este livro.'),
        ],
        q: 'Pelo que oferece, o cartaz fala principalmente com',
        right: [
          'o colega que é provocado',
          'Ele precisa de um lugar seguro, e ainda pode não ter coragem de contar. A porta aberta e o “sem falar nada” foram pensados para ele.',
        ],
        wrong: [
          [
            'o colega que provoca',
            'Um cartaz para ele pediria que parasse, ou mostraria o estrago. Este oferece abrigo.',
          ],
          [
            'o colega que dá risada',
            'Quem ri teria de ouvir algo sobre o seu riso. A sala aberta não mexe com isso.',
          ],
          [
            'a mãe que desconfia',
            'No recreio ela não está na escola. Para a família caberia um telefone ou uma reunião.',
          ],
          [
            'a professora que não viu',
            'Ela pode até estar na sala 4, à espera. O convite é para quem entra, e não para quem recebe.',
          ],
        ],
      },
      {
        text: [
          'Uma mão enorme se abre sobre a mata, como um telhado. Embaixo dela há um médico, uma rede armada e um prato que fumega. Um homem chega de mala, com a bandeira atrás. O letreiro diz: “Traga a coragem. Do resto, cuidamos nós.”',
          source('Cartaz imaginado para este livro, à maneira dos de 1943.'),
        ],
        q: 'Para atrair trabalhadores, o cartaz se apoia principalmente',
        right: [
          'na promessa de proteção',
          'A mão que vira telhado, o médico, a rede e o prato dizem a mesma coisa: ninguém ficará desamparado. A propaganda junta tudo em torno de uma ideia.',
        ],
        wrong: [
          [
            'na promessa de riqueza',
            'Não há dinheiro nem casa nova no desenho. Um prato cheio é cuidado, e ainda não é fortuna.',
          ],
          [
            'no dever com a pátria',
            'A bandeira está lá, mas atrás. O centro é da mão e do que ela oferece.',
          ],
          [
            'no gosto pela aventura',
            '“Traga a coragem” acena para os valentes, e a frase seguinte já os tranquiliza.',
          ],
          [
            'no medo de ficar para trás',
            'Um cartaz assim mostraria quem não foi. Aqui só se vê quem chega.',
          ],
        ],
      },
      {
        text: [
          'Na foto de 1932 estão os vinte e dois músicos de farda branca, o maestro, o prefeito e até o cavalo do prefeito. Minha avó corria o dedo pelos botões das fardas. “Cento e setenta e seis”, dizia. Depois olhava a ponta do dedo, furadinha.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Pelo gesto da avó, entende-se que a fotografia deixou de fora',
        right: [
          'a costureira das fardas',
          'Só quem pregou os botões os conta um por um, e a agulha deixou marca. Muita gente que fez uma festa não sai na foto dela.',
        ],
        wrong: [
          [
            'as moças que sabiam tocar',
            'É bem possível que houvesse alguma, em 1932. Mas a avó não toca num instrumento: toca nos botões.',
          ],
          [
            'o compositor das marchas',
            'Ele também não é citado. O relato, porém, fala de fardas, e de música não diz nada.',
          ],
          [
            'o dono dos instrumentos',
            'Alguém os comprou, claro. Isso não explicaria um dedo furado.',
          ],
          [
            'os meninos que queriam entrar',
            'Toda banda tem meninos em volta. A avó fala de um trabalho, e sabe o número de cor.',
          ],
        ],
      },
      {
        text: [
          '— É o desfile de 77. Seu tio está de bigode.',
          '— Ele teve bigode a vida inteira. Repare no poste: luz na rua só chegou depois.',
          '— Mas quem tirou foi o Amâncio, da janela da farmácia.',
          '— Foi, e o desfile é esse mesmo. Só que, com poste, já são os anos 80.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'As duas pessoas discordam quanto',
        right: [
          'à data da fotografia',
          'Uma se guia pelo bigode, a outra pelo poste. Detalhes do fundo ajudam a datar uma imagem.',
        ],
        wrong: [
          ['ao autor da fotografia', 'Nesse ponto há acordo: “Foi”, diz a segunda, sobre Amâncio.'],
          [
            'ao assunto da fotografia',
            'As duas falam em desfile. O que muda é o ano em que ele passou.',
          ],
          ['ao lugar da fotografia', 'A janela da farmácia não é posta em dúvida por ninguém.'],
          [
            'ao valor da fotografia',
            'Ambas a examinam com o mesmo cuidado, e nenhuma diz se vale muito ou pouco.',
          ],
        ],
      },
      {
        text: [
          'Na versão de sábado, a personagem de Fausto contava a sua infância difícil, pedia perdão e era abraçada por todos. Cortina. Edileuza perguntou onde estava a menina nessa hora. Estava no abraço, espremida. Ficou decidido: a infância fica, o abraço sai, e a última fala passa a ser da menina.',
          source('Ata de ensaio escrita para este livro.'),
        ],
        q: 'Com a mudança no final, o grupo evita que a peça',
        right: [
          'desculpe quem praticou a agressão',
          'Explicar de onde vem a violência ajuda a entendê-la. O abraço geral ia além: dava tudo por resolvido sem ouvir quem sofreu.',
        ],
        wrong: [
          [
            'ensine outras maneiras de agredir',
            'É um risco real em peças assim. A ata, porém, mexe no perdão, e não nas cenas de agressão.',
          ],
          [
            'revele a história de um colega',
            'Também seria grave. Mas a infância contada é a da personagem, e ela continua na peça.',
          ],
          [
            'culpe a menina pelo que sofreu',
            'Ninguém a acusava. Ela só tinha sido esquecida, no meio de um abraço que não pediu.',
          ],
          [
            'canse as crianças da plateia',
            'O corte não foi feito pelo tempo: saiu um abraço e entrou uma fala.',
          ],
        ],
      },
    ],
  },
});
