/*
 * Assembles the lesson on how social movements use language, passing a single object to topic()
 * and exporting the result. The reading moves from naming a problem, through forms of protest and
 * art, to the limits of online support, and the quiz tests those same distinctions in new
 * situations. Four quiz items are short cases with no passage; the other six carry a text array
 * that ends in a source() line. The list() and verse() helpers cover the two layouts paragraphs
 * can't: the bulleted risks of the internet and the slam poem, whose line breaks are part of the
 * text.
 */
import { callout, heading, list, source, table, topic, verse } from '#book/write.ts';

/**
 * Several answers depend on exact counts and order inside the passages. The hashtag question says
 * there are five posts, and one reason places the cake invitation in the last, so posts can't be
 * added or shuffled freely. In the bread question, 1 bakery out of 40 sold loaves 10 grams short;
 * the campaign keeps the 10 grams and the month but blames the city's bakeries in general, so
 * those figures must match in both texts. The first open question needs the boat callout to keep
 * its slogan, complaint, demand and invitation. The key's ten letters follow question order.
 */
export default topic({
  id: 't04',
  title: 'Linguagem e movimentos sociais',
  skills: ['EM13LGG102', 'EM13LGG702'],

  reading: [
    'Nos anos 1970 e 1980, famílias de seringueiros do Acre se punham diante das motosserras para impedir a derrubada. Chamaram aquilo de **empate**. Com um nome, o gesto pôde ser ensinado, noticiado e repetido. Chico Mendes, de Xapuri, levou essa luta ao mundo.',
    'Um movimento social é gente organizada para mudar alguma coisa, e boa parte do seu trabalho se faz com palavras. Ele precisa dar nome ao problema, denunciar um caso, convocar as pessoas, reivindicar uma medida. Às vezes também **ressignifica**: toma um insulto e o transforma em orgulho.',
    'Dar nome muda o que se enxerga. O assassinato de uma mulher por ser mulher já foi noticiado como “crime passional”, expressão que quase desculpa o assassino. Os movimentos insistiram em **feminicídio**. A palavra ajudou a reconhecer o padrão, contar os casos e cobrar proteção. Em 2015, entrou no Código Penal como forma mais grave de homicídio e, em 2024, virou crime à parte. Definir um crime em lei é a **tipificação**.',
    heading('Do muro à tela'),
    table(
      ['Forma', 'O que faz'],
      ['Palavra de ordem', 'Frase curta, para gritar junto: *Diretas Já!*'],
      ['Manifesto', 'Expõe as ideias de um grupo a toda a sociedade.'],
      ['Abaixo-assinado', 'Leva um pedido a uma autoridade, com os nomes de quem apoia.'],
      ['Depoimento', 'Conta em primeira pessoa o que se viveu.'],
      ['Hashtag', 'Etiqueta que reúne publicações espalhadas.'],
    ),
    'A arte também resiste. O grafite ocupa o muro, o rap rima sobre a batida, o **slam** põe poetas em disputa só com voz e corpo, o breaking dança na praça e o cordel leva a crítica em folhetos. Quem não tinha espaço no jornal fabrica o seu.',
    heading('Curtir basta?'),
    'A internet barateou a convocação e aproximou quem mora longe. Trouxe também seus riscos:',
    list(
      '**Ativismo de sofá** (em inglês, *slacktivism*): a pessoa curte, sente o dever cumprido e para por aí.',
      '**Desinformação**: um dado falso entra na campanha e desacredita até o que era verdade.',
      '**Vigilância**: as publicações mostram aos adversários quem participa e onde está.',
      '**Exclusão digital**: quem não tem sinal fica fora da conversa.',
      '**Dispersão**: na semana seguinte, a atenção já foi para outro assunto.',
    ),
    'Divulgar ajuda, desde que seja um degrau. Uma boa campanha ouve os atingidos, apura os fatos e só então divulga a causa. Depois negocia com quem decide e fiscaliza o que foi prometido. Motor nenhum foi consertado só com coraçõezinhos. E há quem só possa ajudar pela tela: para essa pessoa, compartilhar é ir à luta.',
    callout(
      'Um modelo, inventado por nós',
      '**Sem barco, sem aula!** Somos 40 estudantes do Ramal do Açaí. Desde março, o barco escolar está sem motor. Pedimos o conserto antes das provas. Venha à reunião de sábado, às 9h, na escola.',
    ),
  ],

  questions: [
    {
      ask: 'No modelo do Ramal do Açaí, encontre a palavra de ordem, a denúncia, a reivindicação e a convocação. Depois escreva um texto assim para uma causa sua.',
      hint: 'Pergunte a cada frase se ela conta, pede ou chama. No seu texto, use apenas fatos que você possa provar.',
    },
    {
      ask: 'Pense num problema do seu dia a dia que ainda não tem nome. Invente um e explique o que ele faz enxergar.',
      hint: 'Procure algo que acontece com muita gente e que cada um pensa ser azar seu.',
    },
    {
      ask: 'Compartilhar uma campanha já é participar dela? Defenda sua posição em um parágrafo.',
      hint: 'Imagine uma pessoa que só pode ajudar assim e outra que poderia fazer mais. Sua resposta vale para as duas?',
    },
  ],

  curiosities: [
    'Em 1984, os comícios das Diretas Já lotaram praças. O voto para presidente só voltou em 1989.',
    'A hashtag foi ideia de um usuário de rede social, em 2007. Antes, muita gente só via o sinal no telefone.',
    'O hip hop tem música, poesia, dança e pintura. É uma cultura inteira, e cabe numa quadra de escola.',
  ],

  quiz: {
    id: 'q04',
    label: 'Tópico 04',
    key: 'ABCDEEBDAC',
    questions: [
      {
        q: 'Uma conduta já tinha nome, já saía nos jornais e já era contada em pesquisas. Agora o Congresso a descreve no Código Penal e fixa uma pena. Que passo foi dado?',
        right: [
          'A tipificação',
          'A conduta virou crime definido em lei, como ocorreu com o feminicídio.',
        ],
        wrong: [
          ['A nomeação', 'O nome existia antes da votação.'],
          ['A denúncia', 'Os jornais já tornavam os casos públicos.'],
          ['A ressignificação', 'Nenhum insulto foi convertido em orgulho.'],
          ['A fiscalização', 'Acompanhar se a lei é cumprida vem depois.'],
        ],
      },
      {
        q: 'A hashtag de uma campanha já reuniu centenas de fotos de ruas sem luz. Agora os moradores querem entregar à prefeitura um pedido de postes que prove quantas pessoas o apoiam. De que precisam?',
        right: [
          'De um abaixo-assinado',
          'Ele leva o pedido a quem decide, com o nome de cada apoiador.',
        ],
        wrong: [
          [
            'De um manifesto',
            'O manifesto expõe ideias à sociedade inteira, em vez de pedir algo a uma autoridade.',
          ],
          ['De um depoimento', 'Um relato comove, mas mostra a experiência de uma pessoa só.'],
          ['De uma nova hashtag', 'A etiqueta junta publicações, e esse serviço já foi feito.'],
          ['De uma palavra de ordem', 'Ela anima o ato, sem deixar registro de quem apoia.'],
        ],
      },
      {
        text: [
          'Escrevi no grupo da rua: “TODOS CONTRA O PROJETO 14!”. Em dez minutos, recebi quarenta corações, três “tamo junto” e um tambor. Meu primo trocou a foto do perfil, que até ontem pedia paz no futebol. Seu Galdino escreveu que ficar sentado não muda o mundo e foi jantar. Aí chegou dona Odila: “Minha filha, o que é o Projeto 14?”. Silêncio. Dona Odila foi a única que acertou. O Projeto 14 não existe. Inventei para ver.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'A crônica critica uma forma de ativismo de sofá. Seu alvo principal é quem:',
        right: [
          'apoia uma causa sem ter ideia do que ela trata',
          'Os quarenta corações foram para um projeto inventado, e só uma pessoa perguntou o que era.',
        ],
        wrong: [
          [
            'troca de causa conforme a semana',
            'O primo faz isso com a foto do perfil, mas é um caso entre quarenta.',
          ],
          [
            'cobra dos outros aquilo que não faz',
            'Seu Galdino prega e vai jantar. A cena diverte, sem ser o centro da experiência.',
          ],
          [
            'se contenta com a imagem de pessoa solidária',
            'Muita gente curte por vaidade. O teste da cronista, porém, mede outra coisa: quem sabia do assunto.',
          ],
          [
            'desiste da causa quando há trabalho',
            'Ninguém foi chamado a trabalhar, e por isso não se sabe quem iria.',
          ],
        ],
      },
      {
        q: 'Contra o fechamento de uma quadra, um coletivo ocupa a praça. Sem dizer nem escrever uma palavra, os jovens se revezam na roda, em giros e paradas sobre um papelão. Que arte faz o protesto?',
        right: ['O breaking', 'A dança toma o espaço público e fala pelo corpo.'],
        wrong: [
          ['O rap', 'O rap protesta com a rima sobre a batida, e ali ninguém canta.'],
          ['O slam', 'Também usa o corpo, mas a serviço de um poema dito em voz alta.'],
          ['O grafite', 'Deixaria uma pintura no muro depois que todos saíssem.'],
          ['O cordel', 'Leva a crítica em versos, impressos em folhetos.'],
        ],
      },
      {
        q: 'Uma campanha contra queimadas usa a foto de um incêndio de outro país como se fosse daqui. Descoberta a troca, até seus dados corretos viram piada. O que a derrubou?',
        right: ['A desinformação', 'Uma peça falsa contamina a confiança na causa inteira.'],
        wrong: [
          ['O ativismo de sofá', 'O problema não foi a falta de ação dos apoiadores.'],
          ['A vigilância', 'Ninguém foi perseguido por participar.'],
          ['A exclusão digital', 'A mensagem chegou ao público; o defeito estava nela.'],
          ['A dispersão da atenção', 'O público prestou tanta atenção que notou a troca.'],
        ],
      },
      {
        text: [
          'Eu saía da fábrica, fazia a janta, passava as fardas e dormia sentada. Pensava que o defeito era meu, que eu não sabia me organizar. As vizinhas viviam igual, e disso a gente até ria no portão. Um dia, no sindicato, uma moça escreveu no quadro: “dupla jornada”. Mostrou pesquisas, somou horas. Não guardei os números. Fui para casa e, na mesa, sem pedir desculpa pelo arroz queimado, falei: “Eu trabalho dois turnos”. Meu filho levantou e lavou a louça. Lavou mal, mas lavou.',
          source('Depoimento escrito para este livro.'),
        ],
        q: 'Dar nome a uma injustiça muda o que se enxerga. Para a autora do depoimento, a expressão “dupla jornada” serviu, acima de tudo, para:',
        right: [
          'falar do problema sem se sentir culpada',
          'Antes, “o defeito era meu”. Com o nome, ela fala “sem pedir desculpa”.',
        ],
        wrong: [
          [
            'descobrir que outras viviam o mesmo',
            'Um nome costuma revelar isso, mas ela e as vizinhas já riam do cansaço no portão.',
          ],
          [
            'medir o problema com mais exatidão',
            'A moça somou horas no quadro, e a operária conta que não guardou os números.',
          ],
          [
            'exigir uma providência das autoridades',
            'O sindicato faria esse uso da expressão. Ela a levou para a mesa de casa.',
          ],
          [
            'dividir as tarefas da casa com mais justiça',
            'A louça lavada é uma boa consequência, e veio depois da frase que ela conseguiu dizer.',
          ],
        ],
      },
      {
        text: [
          '“No palanque, em março: ‘Antes das chuvas, a quadra terá telhado’. Já é novembro. #CadêATelha”',
          '“Foto de hoje: o time treinando vôlei aquático. #CadêATelha”',
          '“Minha irmã foi perguntar e levou um fora. Força, mana! #CadêATelha”',
          '“Alguém guardou o vídeo do palanque? Quero ver se ele falou em chuva deste ano. #CadêATelha”',
          '“Sábado tem bolo para quem vier pintar cartaz. #CadêATelha”',
          source('Publicações escritas para este livro.'),
        ],
        q: 'A hashtag junta publicações espalhadas. O que une essas cinco é a intenção de:',
        right: [
          'cobrar uma promessa pública',
          'A pergunta da etiqueta é dirigida a quem prometeu o telhado, e todas as mensagens a repetem.',
        ],
        wrong: [
          [
            'reunir imagens de um problema',
            'Há uma foto, que reforça o pedido. As outras mensagens não mostram a quadra.',
          ],
          ['defender uma pessoa destratada', 'A irmã recebe apoio numa publicação só.'],
          [
            'convidar para um dia de trabalho',
            'O bolo de sábado é convite, e aparece apenas na última.',
          ],
          [
            'divulgar um time da escola',
            'O vôlei aquático é ironia: a quadra está debaixo d’água.',
          ],
        ],
      },
      {
        text: [
          '“Curtida não enche marmita”, comentaram embaixo da nossa campanha. É verdade, e eu mesma já curti e fui dormir de consciência lavada. Também é verdade que, sem as quinhentas curtidas, a padaria não teria reparado na cozinha comunitária. Mas quero falar da tia Zuleica. Faz dois anos que ela não sai da cama. Com o dedo que ainda obedece, compartilha cada pedido nosso e leva a tarde inteira nisso. Digam a ela que é ativismo de sofá. Sofá, para a tia, seria passeio.',
          source('Comentário escrito para este livro.'),
        ],
        q: 'No debate sobre o ativismo de sofá, a autora entra para defender que curtir e compartilhar:',
        right: [
          'é o modo de participar que resta a alguns',
          'O “mas” leva ao caso da tia, que faz pela tela tudo o que pode fazer.',
        ],
        wrong: [
          [
            'dá a muitos uma consciência tranquila',
            'Ela admite isso no começo, e a respeito de si mesma. Depois do “mas” vem o que quer dizer.',
          ],
          [
            'atrai a atenção de quem pode ajudar',
            'O caso da padaria é um argumento de apoio, posto antes do principal.',
          ],
          [
            'prepara as pessoas para uma ação fora da tela',
            'Esse argumento é comum no debate, mas o comentário não fala em passo seguinte.',
          ],
          [
            'vale tanto quanto cozinhar e servir',
            'Ela concorda que curtida não enche marmita. Só pede que não se despreze quem não pode mais.',
          ],
        ],
      },
      {
        text: [
          verse(
            'Mano, a loja é clara, e o guarda já te escolheu.',
            'Nosso avô baixava os olhos. A mãe baixou a voz.',
            'Tu, guarda a nota. Decora a hora.',
            'Pergunta o nome de quem te seguiu.',
            'Não corre, não xinga: chama quem viu.',
            'E, se a voz tremer, fala tremendo',
            'teu nome inteiro, feito quem assina.',
            '',
            'Eu tinha nove anos, e ninguém me disse.',
            'Tu tens nove anos. Tô dizendo.',
          ),
          source('Poema de slam escrito para este livro.'),
        ],
        q: 'O slam é uma arte de resistência. Nesse poema, a poeta resiste sobretudo ao:',
        right: [
          'ensinar o irmão a se defender',
          'Guarda, decora, pergunta, chama: os verbos são instruções, e os últimos versos dizem por que ela as dá.',
        ],
        wrong: [
          [
            'denunciar a atitude do guarda',
            'A denúncia abre o poema em um verso. Os seguintes se ocupam do que fazer.',
          ],
          [
            'homenagear a luta dos avós',
            'O avô e a mãe aparecem de cabeça baixa, como o silêncio que ela quer interromper.',
          ],
          [
            'transformar um insulto em orgulho',
            'Isso é ressignificar, recurso frequente no slam. Aqui não há insulto a transformar.',
          ],
          [
            'revelar uma dor que escondia',
            'Ela conta que também passou por isso aos nove anos, e usa a lembrança para justificar a lição.',
          ],
        ],
      },
      {
        text: [
          '*Boletim da fiscalização:* “Em maio, pesamos o pão nas 40 padarias da cidade. Em uma, na Rua do Porto, ele tinha 10 gramas a menos do que o anunciado.”',
          '*Campanha Pão Honesto:* “SAIU O BOLETIM! Em maio, os fiscais pesaram o pão e acharam 10 gramas a menos. É esse o pão que as padarias da cidade nos vendem. Compartilhe!”',
          source('Textos escritos para este livro.'),
        ],
        q: 'Uma causa justa também pode espalhar desinformação. A campanha faz isso ao:',
        right: [
          'transformar um caso isolado em regra',
          'Uma padaria em quarenta virou “as padarias da cidade”. Descoberto o truque, quem acreditará na campanha?',
        ],
        wrong: [
          [
            'apresentar uma suspeita como fato',
            'Os 10 gramas foram medidos mesmo. O engano está em quantas padarias os vendiam a menos.',
          ],
          [
            'trazer de volta um problema antigo',
            'É um truque conhecido, mas os dois textos falam do mesmo mês de maio.',
          ],
          ['aumentar um número do documento', 'O número é igual nos dois textos: 10 gramas.'],
          [
            'recorrer a uma fonte sem preparo no assunto',
            'O boletim é de quem fiscaliza. A fonte é boa, e a leitura dela é que não foi.',
          ],
        ],
      },
    ],
  },
});
