/*
 * Builds a lesson that teaches five kinds of argument and then has the reader recognise and test
 * them. A library's question box supplies one paper per kind, a table pairs each kind with the
 * question that probes it, and flip cards repeat the exercise with a street-lighting theme. The
 * quiz goes further and asks which argument or appeal carries a short text. The number five ties
 * these parts together: the prose counts five papers, list and table run in the same order, and a
 * later hint sends the reader to the table's five questions, so adding or dropping a kind touches
 * them all.
 */
import { heading, list, reveal, source, table, topic } from '#book/write.ts';
import { reflect } from './pieces.ts';

/**
 * The quiz key has ten letters from A to E, matching ten questions with one right and four wrong
 * options each, so adding or removing a question changes the key's length too. Options pair an
 * answer with feedback tied to details of the text, so editing a text can break its feedback. In
 * the poster question, the text gives who asked, the wording, 80 people with 61 saying yes, and
 * the day; those rule out four options and leave the place. The last open question sends readers
 * back to the reflection box, so it relies on the reflect activity staying in this topic.
 */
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
    key: 'ABEDBAECDC',
    questions: [
      {
        text: [
          'Ponham as redes, sim, mas longe da sala dos mapas. Rede balança, balanço faz vento, e vento levanta papel. São 160 mapas, e o rio Amazonas já está com um pé fora da gaveta. Deise, que restaura livros há trinta anos, escolheu o canto dela na sala dos romances.',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'Para afastar as redes dos mapas, esse bilhete usa como argumento',
        right: [
          'um efeito que o balanço pode provocar',
          'Do balanço ao vento, do vento ao papel: é causa e consequência.',
        ],
        wrong: [
          [
            'a palavra de alguém que é do ramo',
            'Deise é do ramo, mas o bilhete só conta onde ela vai deitar.',
          ],
          [
            'um caso que ocorreu com um leitor',
            'Nenhum leitor aparece. O que se conta é o que o vento faz.',
          ],
          [
            'um número tirado de uma contagem',
            'Os 160 mapas mostram o tamanho da gaveta, e não o motivo do pedido.',
          ],
          [
            'uma comparação entre duas salas',
            'As duas são citadas, e ninguém diz em que se parecem.',
          ],
        ],
      },
      {
        text: [
          'Na segunda, Caíque experimentou a rede da biblioteca e achou o pano áspero. Na terça, comprou uma almofada. Está provado: ninguém neste bairro gosta de ler em rede. Quem duvida pode perguntar a Irani, que vendeu a almofada e lembra até a cor.',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'Qual é o ponto fraco desse argumento?',
        right: [
          'usa um caso só para falar de todos',
          'Caíque não gostou. Do resto do bairro, ninguém foi ouvido.',
        ],
        wrong: [
          [
            'toma por causa o que só veio antes',
            'A rede veio na segunda, e a almofada, na terça. Uma pode mesmo ter levado à outra.',
          ],
          [
            'traz um número sem dizer quem contou',
            'Há dois dias da semana no bilhete, e nenhuma contagem.',
          ],
          [
            'cita alguém que entende de outro assunto',
            'Irani só confirma que vendeu a almofada, e disso ela entende.',
          ],
          [
            'compara coisas que pouco se parecem',
            'Rede e almofada aparecem, mas não são postas lado a lado.',
          ],
        ],
      },
      {
        text: [
          '**Segunda:** li o folheto sobre plantar árvores no quintal. Será? **Terça:** perguntei a dois primos. Um respondeu “sombra”, o outro respondeu “formiga”. **Quarta:** ganhei uma muda de goiabeira. **Domingo:** reli o folheto em voz alta, para a muda e para mim. Ficamos as duas olhando para o quintal.',
          source('Diário de Rosilda, escrito para este livro.'),
        ],
        q: 'No domingo, em relação à ideia do folheto, Rosilda está',
        right: [
          'interessada, mas ainda sem opinião',
          'Ela lê, pergunta e relê. O “será?” de segunda continua sem resposta.',
        ],
        wrong: [
          [
            'convencida, mas ainda não persuadida',
            'A muda no vaso faz pensar nisso. Só que ela ainda não concordou com o folheto.',
          ],
          [
            'persuadida, mas ainda não convencida',
            'Seria plantar a muda mesmo com dúvidas. Ela só olhou para o quintal.',
          ],
          ['convencida e também já persuadida', 'Nem a cabeça se decidiu, nem a mão pegou a pá.'],
          [
            'comovida, mas ainda sem razões',
            'Razões ela ouviu duas, a sombra e a formiga. Falta escolher.',
          ],
        ],
      },
      {
        text: [
          'Prezado diretor: abra a biblioteca aos domingos. Um piano trancado dá pena, e um livro também. Mas nem precisa acreditar em mim. Quem garante que vai dar certo é dona Aracy, que já tocou piano em quarenta cidades e foi aplaudida em trinta e nove. O senhor vai discutir com dona Aracy?',
          source('Carta escrita para este livro.'),
        ],
        q: 'Para testar o argumento central dessa carta, é preciso perguntar',
        right: [
          'se a pessoa citada entende do assunto',
          'A carta se apoia na palavra de dona Aracy. De piano ela entende; de bibliotecas, ninguém sabe.',
        ],
        wrong: [
          [
            'se quem fez a conta usou um bom método',
            'Quarenta cidades e trinta e nove aplausos contam a fama dela, e não a falta que faz a biblioteca.',
          ],
          [
            'se as coisas comparadas se parecem mesmo',
            'Piano e livro são comparados de passagem. Logo depois, a carta muda de apoio.',
          ],
          [
            'se o caso contado aconteceu com mais alguém',
            'Serve para exemplos. Nenhum domingo de biblioteca aberta é contado ali.',
          ],
          [
            'se o primeiro fato provocou o segundo',
            'Ajuda quando se fala de causa. Aqui, um fato não leva a outro.',
          ],
        ],
      },
      {
        text: [
          'Vizinhos, é a turma do teatro de sombras outra vez. Precisamos, por uma noite, da parede branca de vocês. A lâmpada é nossa, e a da varanda descansa. A plateia sai com fome, e vocês vendem pastel. No fim, pintamos a parede. O gato que devolvemos em maio manda lembranças.',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'Para conseguir a parede, o bilhete apela sobretudo',
        right: [
          'à razão, com a soma do que os vizinhos ganham',
          'Luz poupada, pastel vendido, parede pintada: é uma conta, e dá lucro.',
        ],
        wrong: [
          [
            'à confiança, com a memória do que a turma fez',
            'O gato devolvido conta a favor. É uma linha só, depois de três vantagens.',
          ],
          [
            'à compaixão, com a história de quem precisa',
            'A turma precisa da parede, e não tenta dar pena.',
          ],
          [
            'ao orgulho, com um elogio ao que é dos vizinhos',
            'A parede é branca. O bilhete só diz isso dela.',
          ],
          [
            'ao medo, com um aviso do que se pode perder',
            'Se a resposta for não, ninguém perde a varanda nem o gato.',
          ],
        ],
      },
      {
        text: [
          'Minha avó aprendeu a ler numa rede, entre um cochilo e outro. Já eu fui à biblioteca com uma trena. Na sala do fundo, que vive vazia, cabem dezesseis redes, em dois andares, e a porta ainda abre. Por isso peço redes. Minha avó já escolheu a de baixo.',
          source('Carta de Betina, escrita para este livro.'),
        ],
        q: 'Para defender as redes, Betina se apoia em',
        right: [
          'um dado',
          'Dezesseis, medidas com a trena: é esse número que vem antes do “por isso”.',
        ],
        wrong: [
          ['um exemplo', 'A avó daria um bom exemplo, mas o pedido se apoia na medida da sala.'],
          ['uma autoridade', 'Ninguém que entenda de redes ou de bibliotecas foi ouvido.'],
          [
            'uma comparação',
            'Seria dizer que ler em rede é como fazer outra coisa. Ela só mediu a sala.',
          ],
          [
            'uma causa e sua consequência',
            'Ela não diz o que a rede provoca em quem lê. Diz quantas cabem.',
          ],
        ],
      },
      {
        text: [
          '**REDES JÁ!** No sábado, a turma de Caíque perguntou a 80 pessoas: “Você leria mais se pudesse deitar?” Responderam “sim” 61 delas, e doze nem abriram os olhos para responder.',
          source('Cartaz escrito para este livro.'),
        ],
        q: 'Antes de usar esse dado em um debate, é preciso descobrir',
        right: [
          'onde as pessoas foram ouvidas',
          'Se doze responderam de olhos fechados, talvez já estivessem numa loja de redes.',
        ],
        wrong: [
          ['quem fez a pergunta às pessoas', 'Foi a turma de Caíque. O cartaz assina a pesquisa.'],
          ['o que perguntaram às pessoas', 'A pergunta está entre aspas, palavra por palavra.'],
          ['quantas pessoas responderam', 'Foram 80 ao todo, e 61 disseram “sim”.'],
          ['em que dia ouviram as pessoas', 'Foi no sábado, e isso vem logo depois do título.'],
        ],
      },
      {
        text: [
          'Pedimos uma torneira para o campo. Já me disseram que não precisa: basta cada um trazer a sua garrafa. Pois no domingo Irani, a goleira, trouxe a dela, de dois litros. Aos dez minutos, o time tinha bebido a garrafa. Aos doze, o juiz perguntou se sobrava a tampa.',
          source('Discurso escrito para este livro.'),
        ],
        q: 'Nesse discurso, a cena da goleira serve para',
        right: [
          'responder a uma objeção contra a torneira',
          'Disseram que a garrafa bastava. A cena mostra que ela durou dez minutos.',
        ],
        wrong: [
          [
            'provar que a obra da torneira é barata',
            'O preço da obra não aparece em lugar nenhum.',
          ],
          [
            'dar a palavra a quem entende de torneira',
            'Irani entende de defesas, e não diz uma palavra.',
          ],
          [
            'mostrar que o time cuidaria da torneira',
            'A cena conta a sede do time, e não o cuidado que ele tem.',
          ],
          [
            'comparar a torneira com outro pedido',
            'A garrafa é a saída que os outros propuseram. Ninguém fez um segundo pedido.',
          ],
        ],
      },
      {
        text: [
          'Seu Duílio, o zelador, faz contas de cabeça, chora em casamento e pesca com Malik aos domingos. Na semana passada, vieram pedir uma cortina para o salão. Mostraram o preço: não. Contaram uma história triste: lenço, e não. Na saída, a moça suspirou: “Que chão bem encerado!” Ele mediu a janela na mesma hora.',
          source('Cena escrita para este livro.'),
        ],
        q: 'Malik quer que o zelador apague a luz do pátio à noite. Para ser ouvido, deve começar por',
        right: [
          'um elogio ao capricho do zelador',
          'Foi o chão encerado que abriu a janela. É um apelo ao orgulho, e as razões vêm depois.',
        ],
        wrong: [
          [
            'uma conta do que a lâmpada gasta',
            'Ele é bom de conta, e mesmo assim o preço da cortina não o moveu.',
          ],
          [
            'uma lembrança da pesca de domingo',
            'A amizade existe. A cena não mostra que ela mude uma decisão dele.',
          ],
          [
            'uma história de quem não dorme',
            'Ele choraria, como chorou com a da cortina, e guardaria o lenço.',
          ],
          [
            'uma promessa de cuidar do pátio',
            'Ninguém duvidou do cuidado dos outros. Ele gosta é que notem o dele.',
          ],
        ],
      },
      {
        text: [
          'Às sete, seu Fabrício arruma a banca de cabeça baixa. Um bom-dia faz com que ele levante os olhos. De olhos levantados, ele enxerga o freguês, o jornal e o troco. Foi assim que o troco certo chegou à nossa rua. Pense nisso amanhã, às sete.',
          source('Texto do jornal O Ouriço, escrito para este livro.'),
        ],
        q: 'Para pedir um bom-dia ao leitor, esse texto usa',
        right: [
          'uma causa que se dirige à razão',
          'O bom-dia levanta os olhos, e os olhos acertam o troco. Quem lê pode seguir a corrente.',
        ],
        wrong: [
          [
            'uma comparação que se dirige à razão',
            'Nada é posto ao lado do bom-dia. Ele é o começo de uma série de efeitos.',
          ],
          [
            'um dado que se dirige à emoção',
            'As sete horas são um horário, e não uma medida de alguma coisa.',
          ],
          [
            'uma autoridade que se dirige à confiança',
            'Seu Fabrício entende de bancas, e o texto não repete nenhuma palavra dele.',
          ],
          ['um exemplo que se dirige ao orgulho', 'Ninguém é elogiado, nem quem já cumprimenta.'],
        ],
      },
    ],
  },
});
