import { heading, list, reveal, source, table, topic } from '#book/write.ts';
import { reflect } from './pieces.ts';

export default topic({
  id: 't14',
  title: 'Que argumento é esse?',
  skills: ['EF89LP06'],

  reading: [
    '**PERGUNTA DO MÊS:** devemos pendurar redes entre as estantes? Escreva a sua razão e ponha na caixa.',
    source('Aviso da biblioteca do Bosque, escrito para este livro.'),
    'Às seis da tarde, Graziela abriu a caixa. Havia cinco papéis e um travesseiro.',

    heading('O que diziam os papéis'),
    'Um **argumento** é uma razão que sustenta uma ideia. Os cinco queriam a rede, cada um a seu modo:',
    list(
      '**Exemplo**, um caso que aconteceu. “Meu tio leu o primeiro livro da vida dele numa rede.”',
      '**Dado**, uma contagem ou medida. “Das 40 cadeiras, 31 passaram a semana vazias. Contei todo dia, às quatro.”',
      '**Autoridade**, a palavra de quem entende do assunto. “O engenheiro do prédio examinou a parede: ela aguenta.”',
      '**Causa e consequência**, um fato que provoca outro. “Cadeira dura manda a gente para casa mais cedo.”',
      '**Comparação**, duas coisas lado a lado. “Rede na biblioteca é como sombra na praça: quem acha, fica.”',
    ),
    'O travesseiro não era um argumento, mas foi ouvido com atenção.',

    heading('Onde cutucar'),
    'Nenhum dos cinco vale mais que os outros. Cada um tem um ponto em que se deve pôr o dedo:',
    table(
      ['Tipo', 'Pergunte'],
      ['exemplo', 'Foi assim com mais alguém?'],
      ['dado', 'Quem contou, onde e quando?'],
      ['autoridade', 'Ela entende *deste* assunto?'],
      ['causa e consequência', 'Foi isso mesmo que provocou aquilo?'],
      ['comparação', 'As duas coisas se parecem no que importa?'],
    ),
    'O engenheiro entende de paredes. Se ele disser que deitado se lê melhor, é mais um leitor com sono.',
    'E há a pessoa do outro lado. Quem teme que o gancho caia quer ouvir falar de ganchos. A história do tio é linda, e não segura ninguém.',
    'Graziela pendurou uma rede só, para experimentar. A fila está em ordem alfabética.',
  ],

  activities: [
    reveal('t14-tipos', {
      title: '🃏 Vire e confira',
      instruction: 'Leia a razão, diga em voz alta o tipo dela e vire o cartão.',
      form: 'flip',
      hints: ['Que tipo é?', 'É este'],
      items: [
        {
          title: '“Das nove lâmpadas da rua, quatro estão queimadas.”',
          text: '**Dado.** É uma contagem. Qualquer um pode repeti-la hoje à noite, de preferência com lanterna.',
        },
        {
          title: '“No escuro, minha vizinha cumprimentou um poste.”',
          text: '**Exemplo.** É um caso só, e fica na memória. Pergunte se aconteceu com mais alguém, e com qual poste.',
        },
        {
          title: '“A eletricista disse que o fio velho não aguenta outra lâmpada.”',
          text: '**Autoridade.** Fios são o assunto dela. Sobre a cor da luz, ela opina como todo mundo.',
        },
        {
          title: '“Sem luz, ninguém se senta na calçada, e a rua fica deserta.”',
          text: '**Causa e consequência.** Uma coisa leva à outra. Vale conferir se não foi a chuva que mandou todos para dentro.',
        },
        {
          title: '“Rua sem luz é como livro sem letra.”',
          text: '**Comparação.** É bonita. Agora veja se resiste: num livro sem letra não se lê nada, e na rua ainda há a lua.',
        },
      ],
    }),
    reflect(
      't14',
      'Que tipo de argumento convence você mais depressa?',
      'Há quem se renda a um número. Há quem precise de uma história com nome e endereço. Há quem pergunte logo o que diz o médico, a avó ou o mecânico. Pense na última vez em que mudou de ideia. O que foi que você ouviu?',
    ),
  ],

  questions: [
    {
      ask: 'Defenda com um exemplo e com um dado a mesma mudança na sua rua.',
      hint: 'Para pedir uma rampa na padaria, o exemplo seria alguém que ficou do lado de fora com um carrinho de bebê. O dado seria a altura do degrau, medida com régua. Escolha a sua mudança e procure algo que se possa contar ou medir ainda hoje. Qual dos dois deu mais trabalho?',
    },
    {
      ask: 'Em que assunto você seria uma boa autoridade, e em qual não seria?',
      hint: 'Autoridade, aqui, é quem conhece bem uma coisa. Um menino que cria codornas sabe mais de codornas do que muito doutor. Pense no que você faz toda semana e no que os outros lhe perguntam. Depois escolha um assunto de que gosta e sobre o qual ainda só dá palpite.',
    },
    {
      ask: 'Invente uma comparação que pareça boa e mostre onde ela falha.',
      hint: 'Comece ligando duas coisas por um ponto em comum: “cozinhar é como dirigir, precisa de atenção”. Depois estique a comparação até ela rasgar. Quem cozinha pode parar no meio e atender a porta. ⚠️ Faça uma com ideias suas, sem rede, livro, rua nem lâmpada.',
    },
    {
      ask: 'Por que uma coisa que veio antes nem sempre causou a que veio depois?',
      hint: 'O galo canta, e o sol nasce. Se o galo dormir, o que faz o sol? Procure outra dupla que aconteça sempre na mesma ordem: o sinal da escola e a fome, por exemplo. Para testar, imagine o dia em que só a primeira acontece. A segunda viria do mesmo jeito?',
    },
    {
      ask: 'Que argumento você usaria com alguém que teme o barulho de uma festa na praça?',
      hint: 'Antes de falar da festa, fique um pouco do lado da pessoa. O que exatamente a preocupa: a hora, o volume, o bebê que dorme? Um argumento sobre a alegria do bairro não responde a nenhuma dessas coisas. Escolha o tipo que fale do medo dela e escreva a frase.',
    },
    {
      ask: 'Conte o que fez você mudar de ideia uma vez e diga que tipo de argumento foi.',
      hint: 'Volte à caixa de reflexão deste tema. Serve uma mudança pequena: provar um peixe, cortar o cabelo, entrar num time. Escreva a frase que ouviu, ou a cena que viu, do jeito que lembrar. Depois passe pelas cinco perguntas da tabela e procure a que combina com ela.',
    },
  ],

  quiz: {
    id: 't14quiz',
    label: 'Argumentos e apelos',
    questions: [
      {
        text: [
          'Ponham as redes, sim, mas longe da sala dos mapas. O motivo eu não sei explicar. Quem pediu foi Deise, que restaura papel há trinta anos e conhece os 160 mapas pelo nome. Se ela diz que ali não se balança, eu não balanço. Na sala dos romances, ela já escolheu o canto dela.',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'Para afastar as redes dos mapas, esse bilhete usa como argumento',
        right: [
          'a palavra de alguém que é do ramo',
          'Quem escreve nem sabe o motivo: confia em quem entende de papel. É uma autoridade.',
        ],
        wrong: [
          [
            'um caso que aconteceu com um leitor',
            'Nenhum acidente com mapa é contado. O que pesa é quem fez o pedido.',
          ],
          [
            'um número tirado de uma contagem',
            'Os 160 mapas impressionam, mas só mostram como Deise os conhece bem.',
          ],
          [
            'um efeito que o balanço provocaria',
            'Deve haver algum. O bilhete confessa que não sabe qual.',
          ],
          [
            'uma comparação entre duas salas',
            'As duas aparecem, e ninguém diz em que se parecem ou diferem.',
          ],
        ],
      },
      {
        text: [
          'Na segunda, Caíque pendurou uma rede na biblioteca. Na terça, a torneira do pátio secou. Está provado: rede na biblioteca acaba com a água do bairro. Quem duvida pode perguntar a Irani, que viu a rede na segunda e a torneira na terça.',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'Qual é o ponto fraco desse argumento?',
        right: [
          'toma por causa o que só veio antes',
          'A rede e a torneira são vizinhas no calendário. Ninguém mostrou o que uma fez à outra.',
        ],
        wrong: [
          [
            'usa um caso só para falar de todos',
            'É um caso só, de fato. Mesmo com dez, faltaria ligar a rede ao cano.',
          ],
          [
            'traz um número sem dizer quem contou',
            'Há dias da semana no bilhete, e nenhuma contagem.',
          ],
          [
            'cita alguém que entende de outro assunto',
            'Irani não é citada como especialista. Ela viu as duas coisas, e isso é verdade.',
          ],
          [
            'compara coisas que pouco se parecem',
            'Rede e torneira não foram comparadas. Uma foi acusada de secar a outra.',
          ],
        ],
      },
      {
        text: [
          '**Segunda:** li o folheto sobre plantar árvores no quintal. Está certíssimo. **Terça:** defendi o folheto contra dois primos. **Quarta:** ganhei uma muda de goiabeira. **Domingo:** a muda continua no vaso, na janela da cozinha. De vez em quando lemos o folheto juntas.',
          source('Diário de Rosilda, escrito para este livro.'),
        ],
        q: 'No domingo, em relação à ideia do folheto, Rosilda está',
        right: [
          'convencida, mas ainda não persuadida',
          'A cabeça concorda, e até discute com os primos. As mãos ainda não pegaram a pá.',
        ],
        wrong: [
          [
            'persuadida, mas ainda não convencida',
            'Seria o contrário: plantar a muda sem acreditar muito no folheto.',
          ],
          [
            'convencida e também já persuadida',
            'Se fosse assim, a goiabeira estaria no quintal desde quarta-feira.',
          ],
          [
            'comovida, mas sem razões para concordar',
            'Razões ela tem: usou-as contra os dois primos.',
          ],
          [
            'curiosa, mas ainda sem opinião formada',
            'A opinião chegou logo na segunda-feira: “certíssimo”.',
          ],
        ],
      },
      {
        text: [
          'Prezado diretor: abra a biblioteca aos domingos. De cada cem moradores, 87 iriam, segundo a pesquisa que fizemos na semana passada. Oitenta e sete! Até dona Aracy, que já tocou piano em quarenta cidades, prometeu aparecer. Um piano trancado dá pena, e um livro também. Mas quem discute com um número desses?',
          source('Carta escrita para este livro.'),
        ],
        q: 'Para testar o argumento central dessa carta, é preciso perguntar',
        right: [
          'se quem fez a conta usou um bom método',
          'A carta se apoia nos 87 de cada cem. Falta saber quem foi ouvido, e onde.',
        ],
        wrong: [
          [
            'se as duas coisas se parecem no que importa',
            'Piano e livro são comparados de passagem. A carta aposta no número.',
          ],
          [
            'se aquele caso aconteceu com mais alguém',
            'Serve para exemplos. A promessa de dona Aracy só acompanha a pesquisa.',
          ],
          [
            'se um fato veio antes ou depois do outro',
            'Ajuda quando se fala de causa. Aqui ninguém diz que uma coisa provocou outra.',
          ],
          [
            'se a pessoa citada é mesmo conhecida',
            'Dona Aracy tem fama, mas a carta não depende da palavra dela.',
          ],
        ],
      },
      {
        text: [
          'Vizinhos, é a turma do teatro de sombras outra vez. Em março pedimos a escada, e ela voltou pintada. Em abril foi o lençol, que voltou passado. Em maio levamos o gato, por engano: voltou no mesmo dia, penteado. Agora precisamos, por uma noite, da parede branca de vocês.',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'Para conseguir a parede, o bilhete apela sobretudo',
        right: [
          'à confiança, com a memória do que já fizeram',
          'Escada, lençol e gato voltaram melhores. Quem cuida assim merece uma parede.',
        ],
        wrong: [
          [
            'à razão, com a conta do que todos ganhariam',
            'O bilhete não diz o que os vizinhos ganham. Conta como a turma devolve.',
          ],
          [
            'à compaixão, com a história de quem sofre',
            'Ninguém sofre ali. O gato, pelo jeito, até gostou.',
          ],
          [
            'ao orgulho, com um elogio à rua',
            'A parede é branca, e esse é todo o elogio que ela recebe.',
          ],
          [
            'ao medo, com um aviso do que se perderia',
            'Se a resposta for não, nada de ruim é anunciado.',
          ],
        ],
      },
      {
        q: 'Sobre as redes na biblioteca, qual destas razões é um exemplo?',
        right: [
          'Minha avó aprendeu a ler numa rede',
          'É um caso que aconteceu com uma pessoa, e que dá para contar.',
        ],
        wrong: [
          [
            'Na rede cabe o dobro de gente por metro',
            '“O dobro por metro” é uma medida. Seria um dado, se alguém contasse como mediu.',
          ],
          [
            'Quem faz redes garante que o nó não solta',
            'É a palavra de quem entende do assunto: uma autoridade.',
          ],
          [
            'Deitada, a pessoa se cansa menos e lê mais',
            'Um fato leva a outro: menos cansaço, mais leitura. É causa e consequência.',
          ],
          [
            'Ler numa rede é como ouvir música no barco',
            'Duas coisas são postas lado a lado. O “como” anuncia a comparação.',
          ],
        ],
      },
      {
        text: [
          '**REDES JÁ!** No sábado, na porta da biblioteca do Bosque, 61 de 80 pessoas responderam “sim” à pergunta: “Você leria mais se pudesse deitar?” *(O cartaz apareceu embaixo da porta, enrolado numa rede nova, com a etiqueta do preço.)*',
          source('Cartaz escrito para este livro.'),
        ],
        q: 'Antes de usar esse dado em um debate, é preciso descobrir',
        right: [
          'quem fez a pergunta às pessoas',
          'O cartaz não tem assinatura. A etiqueta do preço sugere começar por quem vende redes.',
        ],
        wrong: [
          [
            'o que perguntaram às pessoas',
            'A pergunta está entre aspas no cartaz, palavra por palavra.',
          ],
          [
            'quantas pessoas responderam ao todo',
            'Foram 80, e 61 disseram “sim”. A conta está completa.',
          ],
          [
            'onde as pessoas foram ouvidas',
            'Na porta da biblioteca do Bosque. O lugar está escrito.',
          ],
          [
            'em que dia ouviram essas pessoas',
            'Foi no sábado. O dia aparece antes de qualquer número.',
          ],
        ],
      },
      {
        text: [
          'Pedimos uma torneira para o campo. Custa menos que uma bola. Mas fechem os olhos: o jogo acabou, o sol está a pino, e Irani, a goleira, sobe a ladeira com catorze garrafas vazias no colo. Uma escapa. Ela para. O time inteiro ouve a garrafa descer, quicando, até lá embaixo.',
          source('Discurso escrito para este livro.'),
        ],
        q: 'Nesse discurso, a cena da goleira serve para',
        right: [
          'fazer o ouvinte sentir o tamanho do problema',
          'De olhos fechados, cada um sobe a ladeira com ela. É um apelo à emoção, e cabe no caso.',
        ],
        wrong: [
          [
            'provar ao ouvinte que a obra sai barata',
            'Isso é dito antes, com a comparação entre a torneira e a bola.',
          ],
          [
            'mostrar ao ouvinte que o time é de confiança',
            'A cena não conta nada que o time tenha prometido ou cumprido.',
          ],
          [
            'dar ao ouvinte a opinião de uma especialista',
            'Irani entende de defesas. Ela não diz uma palavra sobre torneiras.',
          ],
          [
            'responder ao ouvinte que não quer a torneira',
            'Nenhuma objeção aparece no discurso. Ele só pede e mostra.',
          ],
        ],
      },
      {
        text: [
          'Seu Duílio, o zelador, chora em casamento de desconhecidos e pesca com Malik aos domingos. Na semana passada, vieram pedir uma cortina para o salão, com flores e uma história triste. Ele abraçou a moça, chorou junto, assoou o nariz e perguntou: “Mas isso dá quanto por mês?”',
          source('Cena escrita para este livro.'),
        ],
        q: 'Malik quer que o zelador apague a luz do pátio à noite. Para convencê-lo, deve começar por',
        right: [
          'uma conta do que a lâmpada gasta acesa',
          'O zelador se comove com facilidade e só decide depois do número. A razão vai na frente.',
        ],
        wrong: [
          [
            'uma lembrança de domingo no barco',
            'A amizade existe, e ela garante um abraço. A luz continuaria acesa.',
          ],
          [
            'uma história sobre a menina sem sono',
            'Ele choraria, como chorou com a da cortina. Depois perguntaria o preço.',
          ],
          [
            'uma promessa de que a turma terá cuidado',
            'Ninguém duvidou da turma. O que ele quer saber é outra coisa.',
          ],
          [
            'um elogio ao modo como ele cuida de tudo',
            'Elogio abre portas. A pergunta que ele faz no fim continuaria sem resposta.',
          ],
        ],
      },
      {
        text: [
          'Dar bom-dia ao dono da banca é como pôr a tampa na panela: leva um segundo, não custa nada, e quem tem pressa esquece. Você deixaria a panela aberta, gastando gás à toa? Então faça a conta e, amanhã, às sete, cumprimente seu Fabrício.',
          source('Texto do jornal O Ouriço, escrito para este livro.'),
        ],
        q: 'Para pedir um bom-dia ao leitor, esse texto usa',
        right: [
          'uma comparação que se dirige à razão',
          'O bom-dia é posto ao lado da tampa: os dois custam pouco. Quem lê é convidado a fazer a conta.',
        ],
        wrong: [
          [
            'um dado que se dirige ao coração',
            '“Um segundo” é modo de dizer. Ninguém mediu, e ninguém se comoveu.',
          ],
          [
            'uma causa que se dirige à razão',
            'A panela aberta gasta gás, mas o texto não conta o que um bom-dia provoca.',
          ],
          [
            'uma autoridade que se dirige à confiança',
            'Seu Fabrício entende de bancas, e o texto não repete nenhuma palavra dele.',
          ],
          [
            'um exemplo que se dirige ao orgulho',
            'Nada ali elogia o leitor. Ele só está com pressa.',
          ],
        ],
      },
    ],
  },
});
