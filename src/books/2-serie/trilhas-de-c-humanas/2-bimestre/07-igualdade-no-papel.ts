/*
 * Builds one school topic, on equality in law versus in practice and on reserved places, as a
 * single literal object passed to topic(), whose result is the module's default export. The helper
 * calls nested in that literal run first, while the module loads, so topic() receives their
 * results and not the raw arguments. Nothing is kept in shared variables; the sections are tied by
 * content instead. The reading introduces the terms, the timeline supplies the legal figures that
 * a guided question sends the pupil back to, and the quiz tests both, so a changed fact has to be
 * followed through all of them.
 */
import { heading, reveal, sortZones, source, table, topic } from '#book/write.ts';
import { guided, vote } from './pieces.ts';

/**
 * The quiz key has ten letters from A to E, matching ten questions with one right and four wrong
 * answers each, so adding or removing a question means changing the key too. The 1991 percentage
 * bands appear twice, in the timeline and in the fifth quiz question, and must agree. There, 600
 * employees fall in the 4% band: 24 places, minus 15 filled, leaves 9. The wrong answers 3 and 15
 * come from applying 3% and 5%, so new figures need new distractors. The guided factory works
 * alike: 800 at 4% gives 32, minus 20 leaves 12.
 */
export default topic({
  id: 't7',
  title: 'Igualdade no papel e ações afirmativas',
  skills: ['CHSOA3C3', 'CHSOA3C4'],

  reading: [
    'Na mesa de Valdirene há uma lâmpada do tamanho de um ovo. Alguém aperta o botão do balcão, a lâmpada acende, Valdirene levanta a cabeça, e começa uma escritura.',
    'Ela é a primeira escrevente surda de um cartório de Contagem que existe há sessenta e dois anos. Nenhuma regra proibia que tivesse havido outra. Três candidatas passaram na prova e receberam, por escrito, a mesma dúvida: “E a campainha?”',
    'No bimestre passado você viu a distância entre a igualdade formal, que está na lei, e a material, que chega à vida. Este tema começa no dia seguinte. O que se faz com a campainha?',

    heading('Procure a barreira'),
    '**Barreira** é tudo o que impede alguém de participar como os outros. A Lei Brasileira de Inclusão, de 2015, manda procurar o problema ali, e não no corpo da pessoa.',
    table(
      ['Barreira', 'Onde ela mora'],
      ['**Arquitetônica**', 'No prédio: a escada sem rampa'],
      ['**De transporte**', 'No caminho: o ônibus em que não se consegue subir'],
      ['**De comunicação**', 'No recado: o aviso que só se ouve'],
      ['**Tecnológica**', 'No aparelho: o programa que o leitor de tela não lê'],
      ['**De atitude**', 'Na cabeça: “coitada, ela não dá conta”'],
    ),
    'A última ganha o nome de **capacitismo** quando mede o valor de uma pessoa pelo que o corpo dela faz. Já a lâmpada é uma **adaptação razoável**: muda pouca coisa, custa pouco e resolve. Recusá-la é discriminar, diz a mesma lei.',

    heading('E quem nem chegou ao balcão?'),
    'Uma **ação afirmativa** favorece, por algum tempo, um grupo que vem ficando do lado de fora. A mais conhecida é a **cota**, que reserva vagas. Há também o bônus na nota, o curso preparatório, a bolsa e a **busca ativa**, que é ir atrás de quem não apareceu.',
    'Valdirene aprendeu o ofício no escritório de um supermercado grande, obrigado por lei a contratar pessoas com deficiência. O cartório é pequeno e não era obrigado a nada. Chamou-a porque ela tinha dez anos de experiência.',

    heading('Uma briga entre pessoas sérias'),
    table(
      ['Pergunta', 'A favor das cotas', 'Contra'],
      [
        '**É justo?**',
        'A nota não mostra de onde cada um largou.',
        'Notas iguais recebem respostas diferentes.',
      ],
      [
        '**Cor ou renda?**',
        'A cor pesa também entre os pobres.',
        'A renda alcançaria muitos negros sem classificar ninguém.',
      ],
      [
        '**E a escola básica?**',
        'Quem tem dezoito anos não pode esperar a reforma.',
        'Com a cota, a reforma ganha uma desculpa para esperar.',
      ],
    ),
    'Em 2012, o Supremo Tribunal Federal decidiu, por unanimidade, que as cotas raciais respeitam a Constituição. O tamanho, o prazo e os critérios continuam em discussão, no Congresso e no almoço de domingo.',

    heading('Entrar não é ficar'),
    'Na primeira reunião do cartório, todos falaram olhando para a planilha, e Valdirene passou uma hora lendo nucas. Vaga sem **permanência** dá nisso. Na universidade, permanência é bolsa, restaurante, moradia, intérprete e um colega que guarda lugar.',
    'Em abril, o tabelião, que tem oitenta anos, pediu uma lâmpada igual para a sala dele. “Eu ouço muito bem”, explicou. “É que ela é mais educada.” Quantas campainhas continuam tocando no Brasil só para quem já podia ouvir?',
  ],

  activities: [
    reveal('t7', {
      title: 'Trinta e quatro anos de vagas reservadas',
      instruction: 'Toque em cada data. Repare no que mudou de uma lei para a outra.',
      form: 'timeline',
      items: [
        {
          label: '1991',
          title: 'Nas empresas',
          text: [
            '**Lei 8.213.** Firmas com cem empregados ou mais reservam vagas a pessoas com deficiência ou reabilitadas pela Previdência.',
            table(
              ['Empregados', 'Parte das vagas'],
              ['100 a 200', '2%'],
              ['201 a 500', '3%'],
              ['501 a 1.000', '4%'],
              ['Mais de 1.000', '5%'],
            ),
          ],
        },
        {
          label: '2012',
          title: 'Nas universidades e nos institutos federais',
          text: '**Lei 12.711.** Metade das vagas vai para quem fez todo o ensino médio em escola pública. Dentro dessa metade há partes para famílias de renda baixa e para pretos, pardos e indígenas, na proporção de cada estado. As pessoas com deficiência entraram em 2016.',
        },
        {
          label: '2014',
          title: 'Nos concursos federais',
          text: '**Lei 12.990.** Vinte por cento das vagas são reservadas a pessoas negras, isto é, pretas e pardas. A lei já nasceu com prazo: dez anos.',
        },
        {
          label: '2023',
          title: 'A revisão das universidades',
          text: '**Lei 14.723.** Os quilombolas passam a ter a sua parte, e o limite de renda fica mais baixo. Outra novidade: todos disputam primeiro as vagas gerais, e a reserva é para quem não as alcançou.',
        },
        {
          label: '2025',
          title: 'A revisão dos concursos',
          text: '**Lei 15.142.** Substitui a de 2014. A reserva sobe para trinta por cento e inclui indígenas e quilombolas. Em dez anos, discute-se outra vez. Se você lê isto bem depois de 2025, confira se já mudou.',
        },
      ],
    }),
    sortZones('t7', {
      title: 'Entrar, ficar ou subir?',
      instruction: 'Cada medida age num momento diferente. Toque nela e depois no momento.',
      zones: [
        {
          emoji: '🚪',
          label: 'Entrar',
          items: [
            'Um ônibus leva os candidatos do ramal até a prova',
            'Dez vagas do curso são reservadas a quem veio da escola pública',
          ],
        },
        {
          emoji: '🪑',
          label: 'Ficar',
          items: [
            'Há intérprete de Libras em todas as aulas do semestre',
            'Alunos bolsistas almoçam de graça até a formatura',
          ],
        },
        {
          emoji: '🪜',
          label: 'Subir',
          items: [
            'Funcionárias com cinco anos de casa ganham um curso de chefia',
            'A lista para diretor precisa ter pelo menos dois nomes negros',
          ],
        },
      ],
    }),
    vote('t7v', 'Há dinheiro para reforçar uma única medida. Qual seria?', [
      [
        'As cotas nas universidades.',
        '🎓 **A universidade.** Um diploma muda a renda de uma família e, com o tempo, o rosto de uma profissão. Fica em aberto o que se oferece a quem deixou a escola aos quinze anos e nunca fará essa prova.',
      ],
      [
        'As cotas nos concursos públicos.',
        '💼 **O concurso.** O salário chega logo, e quem atende no balcão passa a se parecer com quem está na fila. Fica em aberto o tamanho do efeito, porque as vagas são poucas e quase sempre pedem estudo.',
      ],
      [
        'A transferência de renda às famílias mais pobres.',
        '🍲 **A renda.** Criança que almoça falta menos à aula, e isso aparece em poucos meses. Fica em aberto o passo seguinte: o benefício segura a família, e nem sempre abre a porta do primeiro emprego.',
      ],
      [
        'Uma boa escola básica para todos.',
        '📚 **A escola.** Ela alcança todo mundo, e antes que a distância cresça. Fica em aberto a espera: uma reforma dessas leva uns quinze anos, e quem está na 2ª série já vai estar bem longe daqui.',
      ],
    ]),
  ],

  questions: [
    guided(
      'Procure na sua escola uma “campainha”: algo que não proíbe ninguém e, mesmo assim, deixa alguém de fora. Que lâmpada resolveria?',
      {
        title: 'Como achar uma barreira que ninguém pôs por mal?',
        hint: 'Ande pelo prédio como se fosse outra pessoa: alguém de perna engessada, uma avó que vem à reunião, um aluno que chegou ontem de outro país. Pare onde ela pararia. Não aponte colegas de verdade. Pense na solução mais barata, e só depois na mais bonita. Desenhe o antes e o depois.',
        example: [
          'A biblioteca, vista por quem tem um metro e quarenta',
          'Os livros de aventura ficam na última prateleira.',
          'Ninguém proibiu os pequenos de lê-los. A escada é que é proibida.',
          'Lâmpada: trocar de lugar as aventuras e os relatórios de 1987.',
        ],
        closing:
          'Custou uma tarde, e os relatórios não reclamaram. Conte também quem sairia ganhando com a sua mudança sem ter pedido nada. Quase sempre há alguém.',
      },
    ),
    guided(
      'Uma fábrica tem 800 empregados, 20 deles com deficiência. Com a ajuda da linha do tempo, descubra se ela cumpre a lei de 1991. Se não cumpre, quantos faltam?',
      {
        title: 'Como conferir se uma empresa cumpre a cota?',
        hint: 'A porcentagem muda com o tamanho da firma, e o erro mais comum é usar a primeira que aparece. Ache a faixa certa, calcule sobre o total de empregados e só então compare com os que já estão lá. Se der número quebrado, arredonde para cima: ninguém contrata um terço de pessoa.',
        example: [
          'Uma transportadora com 310 empregados',
          'Faixa: de 201 a 500, que são 3%.',
          '310 × 3 ÷ 100 = 9,3. A lei pede 10 pessoas.',
          'Ela tem 7. Faltam 3.',
        ],
        closing:
          'O dono jura que “não aparece candidato”. Depois da sua conta, escreva dois lugares em que ele ainda não procurou e uma frase do anúncio que pode estar espantando gente. Se quiser, imagine a resposta dele também: uma firma com essa idade costuma ter uma para cada fiscal.',
      },
    ),
    guided(
      'Você é a favor das cotas em concursos, ou contra? Escreva só os argumentos do outro lado, tão bem que um colega não consiga adivinhar qual é o seu.',
      {
        title: 'Como defender a ideia de que você discorda?',
        hint: 'Procure a versão que uma pessoa inteligente e de boa vontade defenderia, e não a do parente mais barulhento. Use um fato, um valor e um caso curto. Evite palavras que piscam para o leitor, como “alegam” e “supostamente”: elas entregam de que lado você está.',
        example: [
          'Quem adora gatos escreve a favor dos cachorros',
          'Fato: o cachorro obriga o dono a andar todos os dias.',
          'Valor: é bonito ser esperado com tanto escândalo.',
          'Caso: foi o vira-lata que acordou a rua no dia do incêndio.',
        ],
        closing:
          'Leia o seu texto para alguém e peça um palpite. Se a pessoa errar ou hesitar, você entendeu a discussão. Agora pode voltar para o seu lado, e vai voltar com argumentos bem melhores.',
      },
    ),
    guided(
      'Na segunda-feira chega ao cartório um funcionário cego. Escreva o bilhete que Valdirene deixaria na mesa dele.',
      {
        title: 'Como dar as boas-vindas sem fazer discurso?',
        hint: 'O bilhete tem de poder ser lido por quem o recebe: em braile, gravado, em voz alta por alguém? Resolva isso na primeira linha. Depois escolha três coisas úteis que ninguém conta no primeiro dia. Deixe de fora os elogios à coragem dele. Ele veio trabalhar.',
        example: [
          'A uma cozinheira canhota, num restaurante de destros',
          '“O abridor de latas que presta está na segunda gaveta. Escondi-o em 2019.',
          'A porta da câmara fria abre para o lado errado, isto é, para o seu.',
          'Às onze ninguém fala com o chefe. Nem ele.”',
        ],
        closing:
          'Bastaram três linhas para ela saber que não está sozinha. Que frase do seu bilhete só poderia ter sido escrita por quem também já foi novidade naquela sala?',
      },
    ),
    guided(
      'Converse com um adulto que já foi a única pessoa “assim” num lugar: a única mulher, o único idoso, a única do ramal. O que a ajudou a ficar?',
      {
        title: 'Como perguntar a alguém sobre ser o único?',
        hint: 'Diga antes qual é o assunto: a pessoa pode preferir outro. Pergunte pelo que ajudou, e não pelo que feriu; se ela quiser contar o resto, conta. Converse num lugar com gente por perto, não escreva nomes e, no fim, leia para ela tudo o que anotou.',
        example: [
          'O único homem do curso de corte e costura',
          'Ajudou: no segundo dia, a professora lhe deu a chave da sala.',
          'Atrapalhou: os elogios. “Fizeram festa porque preguei um botão.”',
          'Hoje ele guarda uma cadeira para quem chega atrasado.',
        ],
        closing:
          'A chave e a cadeira não custaram um centavo. Procure na sua conversa uma ajuda desse tipo e diga quem poderia oferecê-la na sua escola, já na semana que vem. Pode ser você.',
      },
    ),
    guided(
      'Há uma bolsa e três candidatos: um tem a maior nota, outro a menor renda, e a terceira é a única do seu povo no curso. Que regra você usaria para escolher?',
      {
        title: 'Como criar uma regra de desempate?',
        hint: 'Monte uma tabela: candidatos nas linhas, critérios nas colunas. Decida quanto vale cada coluna antes de ver quem ganha. Se fizer o contrário, você terá escolhido a pessoa e inventado a regra depois. Termine com uma frase que o segundo colocado possa ouvir sem se sentir enganado.',
        example: [
          'Quem viaja na cabine do caminhão?',
          'Pesos: enjoar vale 3; ter mais de setenta, 2; ter chegado antes, 1.',
          'O sobrinho soma 3, a avó soma 2, o primo pontual soma 1.',
          'Ao primo: “Você chegou cedo. Ele chegaria verde.”',
        ],
        closing:
          'Troque os pesos e veja quem passa à frente. Se o resultado mudar muito, é porque a sua regra inteira se apoia num valor. Escreva qual é e diga por que o prefere.',
      },
    ),
    guided(
      'Uma cota deve ter fim? Escreva a condição que a encerraria, de um jeito que qualquer pessoa possa conferir.',
      {
        title: 'Como escrever o fim de uma medida provisória?',
        hint: 'Uma data é fácil de conferir, e pode chegar antes do resultado. Um resultado é mais justo, e alguém tem de medi-lo. Dá para juntar os dois: uma data para olhar e um número que decide. Diga o que se mede, em que lugar, e quem faz a conta sem ter interesse nela.',
        example: [
          'Até quando fica o semáforo provisório?',
          '“Até a obra acabar” não serve. Quem diz que acabou?',
          '“Em 1º de março, conta-se. Com menos de dez carros por minuto às seis da tarde, ele sai.”',
          'Saiu em março. Em maio, voltou.',
        ],
        closing:
          'A volta também estava prevista na regra, e por isso ninguém brigou. A sua condição permite voltar atrás? Escreva quem teria o direito de pedir isso, e com que prova na mão.',
      },
    ),
  ],

  curiosities: [
    'Em 1968, uma lei já reservava a gente do campo metade das vagas federais de Agronomia e Veterinária. Apelido: Lei do Boi. Muito filho de fazendeiro entrou por ela. 🐂',
    'A Constituição da Índia, de 1950, já previa vagas para as castas mais desprezadas. O jurista que chefiou a redação, Ambedkar, tinha nascido numa delas.',
    'Uma das primeiras máquinas de escrever foi feita por um italiano, por volta de 1808, para que uma amiga cega pudesse lhe mandar cartas. 💌',
    'Louis Braille tinha quinze anos quando criou o seu alfabeto de pontos. Os professores torceram o nariz: eles, que enxergavam, não sabiam lê-lo.',
    'As legendas da televisão nasceram para quem não ouve. Hoje as liga muita gente de ótimo ouvido que está comendo biscoito. 🍪',
  ],

  quiz: {
    id: 'qt7',
    key: 'CEADBCEADB',
    questions: [
      {
        text: [
          'Prezada comissão, agradeço o primeiro lugar e a rampa, que ficou tão boa que o entregador de água já a usa mais do que eu. O relógio de ponto desceu para a altura da minha cadeira, e o senhor Alcides parou de suspirar quando me vê, ou suspira mais baixo. Falta um detalhe. Entro às sete. Às seis e dez passa pela minha rua o 304, com três degraus e cheio de colegas, que me dão adeus. O de piso baixo vem às nove e quarenta, vazio e lindo.',
          source('Carta escrita para este livro.'),
        ],
        q: 'O que ainda impede o novo funcionário de trabalhar como os outros é uma barreira',
        right: [
          'de transporte',
          'Dentro da empresa está tudo resolvido. O problema passa na rua às seis e dez e lhe dá adeus.',
        ],
        wrong: [
          [
            'arquitetônica',
            'Três degraus lembram uma escada. Só que a barreira arquitetônica está no prédio, e lá já existe rampa.',
          ],
          [
            'de comunicação',
            'A carta mostra que a conversa anda bem, e com bom humor dos dois lados.',
          ],
          [
            'tecnológica',
            'O relógio de ponto poderia ter sido um caso desses. Ele desceu da parede.',
          ],
          [
            'de atitude',
            'Os suspiros de Alcides eram isso. Diminuíram, e não são eles que fazem alguém chegar às dez.',
          ],
        ],
      },
      {
        text: [
          'Terceiro dia de barco, quatro escolas. O curso de Enfermagem tem cinco vagas reservadas aos povos deste rio, e há três anos elas sobram. Em Boca Funda, ninguém sabia que a prova existia. Em Santa Clara sabiam, e achavam que era paga. Preenchi onze inscrições apoiadas no joelho, com lanterna. Um rapaz quis um conselho para a parte de matemática, e dei o único que tenho: comer antes. Voltei com fome.',
          source('Diário de uma estudante, inventado para este livro.'),
        ],
        q: 'A viagem descrita no diário é um exemplo de',
        right: [
          'busca ativa',
          'As vagas estavam abertas e ninguém vinha. Então a universidade subiu o rio.',
        ],
        wrong: [
          [
            'cota',
            'A cota já existia, com cinco vagas, e estava vazia. A viagem foi inventada por causa disso.',
          ],
          [
            'bônus na nota',
            'Ninguém ganhou pontos. Alguns ganharam a notícia de que havia uma prova.',
          ],
          [
            'curso preparatório',
            'Comer antes é um ótimo conselho. Para um curso, faltam as outras aulas.',
          ],
          [
            'bolsa de permanência',
            'A bolsa ajuda quem já entrou. Aqui ainda se está preenchendo a ficha.',
          ],
        ],
      },
      {
        text: [
          'Dei aula de português por trinta e um anos, em turmas de quarenta e quatro. Todo dezembro alguém me para na feira: passou para Direito, pelas cotas, e me abraça. Eu choro, compro tomates e volto para casa pensando nos outros quarenta e três. Leio que discutem se o menino vai ser malvisto lá dentro, se o vizinho branco e pobre ficou sem vaga. São boas brigas. Acontecem na porta de um prédio aonde a minha turma não chegou.',
          source('Carta a um jornal, escrita para este livro.'),
        ],
        q: 'A professora critica as cotas porque elas',
        right: [
          'agem depois que a escola já falhou',
          'Os quarenta e três se perderam no caminho, antes da porta. É nesse trecho que ela queria ver a briga.',
        ],
        wrong: [
          [
            'deixam de fora quem é pobre e branco',
            'O vizinho aparece como assunto de outras pessoas. Ela acha a pergunta boa e segue adiante.',
          ],
          [
            'fazem duvidar do mérito de quem entra',
            'Que o menino seja malvisto é uma das “boas brigas”. Ela mesma o abraça sem dúvida nenhuma.',
          ],
          [
            'duram mais tempo do que se prometeu',
            'Há muitos anos na carta, e são os de sala de aula. Da duração das cotas ninguém fala.',
          ],
          [
            'dão a vaga, e não o sustento do aluno',
            'É uma crítica comum, e justa em muitos casos. Nessa feira, só se compram tomates.',
          ],
        ],
      },
      {
        text: [
          'Minha filha brincava de hospital, e a médica era sempre a boneca, loira, de sapatinho. A menina segurava a ficha. No ano passado chegou ao nosso posto a doutora Iraci, da primeira turma das cotas, com umas tranças até a cintura. Dizem que é ótima; comigo foi meio apressada. Naquela noite, passei pelo quarto e vi a boneca deitada no corredor. “Ela está na fila”, disse minha filha, sem levantar os olhos da ficha. “Hoje quem atende sou eu.”',
          source('Crônica escrita para este livro.'),
        ],
        q: 'A crônica defende as cotas com o argumento de que elas',
        right: [
          'mudam quem pode servir de exemplo',
          'Bastou ver uma médica de tranças para a boneca perder o cargo.',
        ],
        wrong: [
          [
            'corrigem uma injustiça do passado',
            'É o argumento mais ouvido, e talvez a mãe concorde. Ela preferiu contar o que aconteceu no corredor.',
          ],
          [
            'levam assuntos novos à universidade',
            'A história começa depois da formatura e se passa longe de qualquer sala de aula.',
          ],
          [
            'melhoram o atendimento nos bairros',
            'Outros elogiam a doutora. A mãe, que foi atendida, achou a consulta meio apressada.',
          ],
          [
            'aumentam a renda de muitas famílias',
            'A doutora deve ganhar melhor que os pais dela. O texto não abre a carteira de ninguém.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Empregados da firma', 'Vagas para pessoas com deficiência'],
            ['100 a 200', '2%'],
            ['201 a 500', '3%'],
            ['501 a 1.000', '4%'],
            ['Mais de 1.000', '5%'],
          ),
          'A Tecelagem Lua Mansa tem 600 empregados. Quinze deles têm deficiência.',
          source('Lei 8.213, de 1991. A tecelagem é inventada.'),
        ],
        q: 'Para cumprir a lei, quantas pessoas com deficiência a tecelagem ainda precisa contratar?',
        right: [
          'Nove',
          'Com 600 empregados, vale a linha dos 4%: são 24 pessoas. Quinze já estão lá.',
        ],
        wrong: [
          ['Nenhuma', 'Com 2% bastariam doze, e ela teria até de sobra. Essa linha para em 200.'],
          ['Três', 'Com 3% seriam dezoito. A firma já passou dessa faixa há cem empregados.'],
          ['Quinze', 'Com 5% seriam trinta. Para isso, a tecelagem teria de crescer bastante.'],
          [
            'Vinte e quatro',
            'É o total que a lei pede. Falta descontar quem já trabalha lá, e talvez há anos.',
          ],
        ],
      },
      {
        q: 'Destas reservas de vagas, a primeira a virar lei no Brasil foi a que favorece',
        right: [
          'pessoas com deficiência, em empresas',
          'É a Lei 8.213, de 1991. Quando as universidades federais entraram na conversa, ela já era maior de idade.',
        ],
        wrong: [
          [
            'alunos de escola pública, em universidades',
            'Essa é de 2012 e ficou mais famosa. A outra tem vinte e um anos a mais.',
          ],
          [
            'pessoas negras, em concursos federais',
            'A reserva veio em 2014, com prazo de dez anos, e foi refeita em 2025.',
          ],
          [
            'quilombolas, em universidades federais',
            'Eles entraram na revisão de 2023. Está entre as reservas mais novas.',
          ],
          [
            'indígenas, em concursos federais',
            'Só em 2025, embora sejam os mais antigos do país. A lei às vezes lê a fila ao contrário.',
          ],
        ],
      },
      {
        text: [
          '**Laércio:** Mãe, a bolsa caiu! Comprei o jaleco.',
          '**Mãe:** E a prova?',
          '**Laércio:** Sete e meio. A primeira tinha sido três, lembra?',
          '**Mãe:** Então por que a mala está aberta em cima da cama, na foto?',
          '**Laércio:** Aqui todo mundo já se conhecia do colégio. Eu almoço lendo o cardápio. Sei de cor.',
          '**Mãe:** Hum.',
          '**Laércio:** Hoje um rapaz pôs a bandeja na minha mesa e perguntou se em Bujari faz muito calor. Guardei a mala.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'Laércio pensou em abandonar a universidade por falta de',
        right: [
          'companhia',
          'Bolsa e nota ele tinha. Uma bandeja na mesa fez o que elas não fizeram. Permanência também é isso.',
        ],
        wrong: [
          [
            'dinheiro',
            'É o motivo mais comum, e por isso a conversa começa pela bolsa. Ela caiu, e a mala estava aberta.',
          ],
          ['preparo', 'O três da primeira prova assustou. Depois veio um sete e meio.'],
          ['tempo', 'Tempo ele tinha, e tanto que decorou o cardápio do refeitório inteiro.'],
          ['vocação', 'O jaleco novo foi comprado com gosto. Nada indica que ele errou de curso.'],
        ],
      },
      {
        text: [
          '**PADARIA DO LARGO: VAGA NA MADRUGADA**',
          'Ensinamos a fazer pão. Damos condução na ida, café, e o que sobrar do café.',
          'Neste ano tiramos do anúncio o número do telefone: venha ao balcão. A entrevista será com papel e lápis. O forno, que apitava, agora acende uma luz vermelha que se vê da igreja. O padre já veio perguntar.',
          source('Anúncio escrito para este livro.'),
        ],
        q: 'As mudanças deste ano foram feitas para receber pessoas que',
        right: [
          'ouvem pouco',
          'Saiu tudo o que dependia do ouvido: telefone, conversa, apito. No lugar do último há uma luz, e ela incomoda só o padre.',
        ],
        wrong: [
          [
            'moram longe',
            'A condução ajuda quem vem de longe. Ela está na lista do que sempre se ofereceu.',
          ],
          [
            'leem mal',
            'Uma entrevista com papel e lápis seria um susto para quem tem essa dificuldade.',
          ],
          [
            'não têm celular',
            'Sem telefone no anúncio, elas também saem ganhando. Mas a luz do forno não foi posta por isso.',
          ],
          [
            'nunca fizeram pão',
            'Para elas há uma frase ótima logo no começo, e ela não é novidade deste ano.',
          ],
        ],
      },
      {
        text: [
          'Sobre as duas vagas de bombeira, Epifânio propôs dez anos, contados no calendário do quartel. Olegária queria metade do caminhão e perguntou quem ia no estribo. Alguém lembrou que, se faltasse candidata, a vaga ficaria vazia, e fogo não espera. Ficou escrito assim: “A reserva dura até o incêndio em que uma delas dê as ordens, do alarme à última brasa, e ninguém ache que isso precise constar em ata.” Aprovado por onze a dois.',
          source('Ata de bombeiros voluntários, inventada para este livro.'),
        ],
        q: 'Pela regra aprovada, a reserva de vagas termina quando',
        right: [
          'uma bombeira comandar um incêndio inteiro',
          'Do alarme à última brasa, com uma delas dando as ordens e ninguém achando aquilo digno de ata.',
        ],
        wrong: [
          [
            'se passarem dez anos desde a sua criação',
            'Epifânio queria assim, e muitas leis fazem isso. A proposta dele não foi a que ficou escrita.',
          ],
          [
            'a equipe tiver tantas mulheres quanto homens',
            'Era a ideia de Olegária, com metade do caminhão para cada lado.',
          ],
          [
            'nenhuma candidata aparecer para a vaga',
            'O problema foi lembrado, e é sério. O texto aprovado não o resolve.',
          ],
          [
            'a maioria dos bombeiros votar pelo fim dela',
            'Houve uma votação, de onze a dois, para criar a regra. Encerrá-la depende de um incêndio.',
          ],
        ],
      },
      {
        text: [
          'Serraram o degrau da esquina. Passou a cadeira de rodas de Nestorina, e atrás dela um carrinho de bebê, a mala da minha tia e o homem do gás. A obra levou uma manhã e um saco de cimento. Na terceira semana, seu Odorico, que é cego, parou no meio da avenida e quis saber por que os carros andavam buzinando na calçada. O degrau era a placa dele. Hoje há umas bolinhas no chão, antes da faixa, e ele as lê com o sapato.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'O susto de seu Odorico mostra que uma adaptação pode',
        right: [
          'criar uma dificuldade para outras pessoas',
          'O que travava uma cadeira orientava uma bengala. As bolinhas vieram para que os dois coubessem na esquina.',
        ],
        wrong: [
          [
            'servir também a quem não a pediu',
            'É o que mostram o bebê, a mala e o gás. O susto de Odorico conta a outra metade da história.',
          ],
          [
            'custar menos do que se imaginava',
            'Uma manhã e um saco de cimento, de fato. Isso se sabia antes de ele sair de casa.',
          ],
          [
            'perder a utilidade depois de um tempo',
            'Três semanas depois, o rebaixo continuava ótimo para Nestorina.',
          ],
          [
            'depender da boa vontade dos motoristas',
            'Eles buzinaram, e com razão: havia um homem na avenida. A causa estava no chão.',
          ],
        ],
      },
    ],
  },
});
