/*
 * Builds one complete lesson on averages and social indicators as a single value, evaluated once
 * when the module is imported. The helper calls run first, as arguments, and their results sit
 * beside plain strings in ordered arrays, which are then handed to `topic` in one object. The
 * parts lean on each other: the reading introduces the measures, the sorting activity and guided
 * questions apply them, and the quiz tests them with invented cases. Figures from the reading come
 * back in later parts as hand-written text, with nothing computing them, so an edit in one place
 * has to be carried to the others by hand.
 */
import {
  barChart,
  callout,
  figure,
  heading,
  list,
  sortZones,
  source,
  table,
  topic,
} from '#book/write.ts';
import { guided } from './pieces.ts';

/**
 * Numbers here are tied together by hand. The boots sum to 380, so 380 ÷ 10 = 38, and the middle
 * pair 36 and 40 also gives 38; the figure's alt text lists the same sizes. Brazil's bars, 0.76
 * and 0.577, reappear in their captions and in a guided example: 0.183 ÷ 0.760 ≈ 24%. Quiz
 * feedback depends on its tables: Esteva loses 0.200 of 0.800, a quarter, against Corália's fifth.
 * `key` has ten letters from A to E, matching ten questions with one right and four wrong options
 * each, so adding or removing a question means revisiting it.
 */
export default topic({
  id: 't14',
  title: 'Estatísticas e indicadores sociais',
  skills: ['CHSOA3C1', 'CHSOA2C4'],

  reading: [
    'Veio um pedido grande: botinas para os dez varredores da prefeitura. Fulgêncio, que tem uma oficina em Franca, mediu os dez pares de pés, somou os números e dividiu por dez. Deu 38, sem sobrar nada. Fabrícia cortou o couro e costurou dez pares de botinas 38.',
    'Na segunda-feira, cinco varredores não conseguiram calçá-las. Os outros cinco as perderam na primeira esquina.',
    figure('14-botinas.svg', {
      alt: 'Uma régua com os números de 34 a 43. Sobre cada número há uma botina para cada pessoa que o calça: três no 34, uma no 35, uma no 36, uma no 40, duas no 41, uma no 42 e uma no 43. Sobre o 38 não há nenhuma, e uma seta vermelha aponta para ele com a palavra “média”.',
      caption: 'Dez pessoas, e uma média que não mora em ninguém.',
    }),
    'A conta está certa. O problema é que ninguém calça a **média**. Nem a mediana, que você conheceu no bimestre passado, salvaria Fulgêncio: ela também cai no 38. Se a oficina só pudesse fazer um número, o melhor seria 34, o que mais se repete. Esse é a **moda**, e serviria a três pessoas. Para calçar as dez, é preciso olhar a **distribuição**: quantos são de cada tamanho.',

    heading('E o que não cabe na régua?'),
    'Um pé se mede. A pobreza, a saúde e o cansaço de um país, não. Escolhem-se então sinais que se possam contar, e com eles se faz um **indicador social**. No Brasil, os sinais vêm de três lugares:',
    list(
      'O **Censo** bate em todas as portas, de dez em dez anos, mais ou menos. É lento e caro, e enxerga até a rua de três casas.',
      'A **PNAD Contínua** visita uma amostra de uns 200 mil domicílios a cada três meses. Sai dela o desemprego que o jornal anuncia. Do seu bairro ela não sabe nada: ouviria meia dúzia de pessoas, e um número tirado de tão pouca gente pula de um mês para outro.',
      'Os **registros administrativos** são listas que já existem: os nascimentos no cartório, as vacinas no posto, as matrículas na escola. Contêm quem apareceu por lá.',
    ),

    heading('Três medidas num número só'),
    'Durante muito tempo, comparavam-se os países pelo dinheiro. Em 1990, a ONU lançou o **Índice de Desenvolvimento Humano (IDH)**, que vai de 0 a 1 e junta três perguntas: quanto se vive, quanto se estuda e quanto se ganha. Só que ele também é feito de médias. Por isso existe o **IDH ajustado à desigualdade**, que desconta pontos quando a vida longa, o estudo e a renda ficam com poucos.',
    barChart('t14', {
      title: 'O IDH de três países, e um desconto',
      full: 1,
      bars: [
        {
          label: 'Suíça',
          value: 0.967,
          text: '📊 **0,967 na Suíça.** Foi o primeiro lugar do mundo. Lá se vive, em média, mais de 84 anos. Nem ela chega a 1, e também perde pontos quando se desconta a desigualdade.',
        },
        {
          label: 'Bolívia',
          value: 0.698,
          text: '📊 **0,698 na Bolívia.** A vizinha do Acre tem renda bem menor que a nossa e, mesmo assim, fica perto no estudo. Um índice que junta três coisas esconde em qual delas está a diferença.',
        },
        {
          label: 'Brasil',
          value: 0.76,
          text: '📊 **0,760 no Brasil.** Valeu o 89º lugar entre 193 países e territórios. É a nota do brasileiro médio, aquele que calça 38 e que Fabrícia nunca encontrou.',
        },
        {
          label: 'Brasil, ajustado à desigualdade',
          value: 0.577,
          text: '📊 **0,577 no Brasil, com o desconto.** Quase um quarto do índice some. O país não piorou de uma barra para a outra: apenas se passou a perguntar como as coisas estão repartidas.',
        },
      ],
      source: 'Pnud, Relatório do Desenvolvimento Humano 2023/2024, dados de 2022.',
    }),

    heading('Pés grandes leem melhor'),
    'É verdade: numa escola com turmas do 1º ao 9º ano, quem calça números maiores lê melhor. Antes de encomendar sapatos enormes para todos, procure quem puxa os dois fios. É a idade. Um fator assim, que mexe com as duas coisas e faz uma parecer causa da outra, chama-se **variável de confusão**.',

    heading('A caixa que só elogia'),
    'Fulgêncio pôs na porta da oficina uma caixa de opiniões e só recebeu elogios. Mostrou-os a Fabrícia, orgulhoso. “E quem saiu descalço”, perguntou ela, “parou para escrever?” Quando só sobra na conta quem deu certo, há um **viés de sobrevivência**.',
    callout(
      'Mais uma pergunta para a sua lista',
      'Eixo cortado e porcentagem sem base você já sabe caçar. Acrescente esta: **de quem é o pé?** O país também publica a renda média, o estudo médio e a família média. Quantos brasileiros cabem nesse sapato?',
    ),
  ],

  activities: [
    sortZones('t14', {
      title: 'Qual das três responde?',
      instruction: 'Cada pessoa precisa de um número. Toque no pedido e, depois, na medida certa.',
      zones: [
        {
          emoji: '⚖️',
          label: 'Média',
          items: [
            'Dividir por igual a conta do almoço',
            'Prever a água de um mês pelo gasto de cada dia do mês passado',
          ],
        },
        {
          emoji: '📍',
          label: 'Mediana',
          items: [
            'Saber quanto ganha quem está no meio da fila',
            'Separar a turma em metade mais alta e metade mais baixa',
          ],
        },
        {
          emoji: '👟',
          label: 'Moda',
          items: [
            'Escolher o número de chinelo que vai ter mais pares na loja',
            'Descobrir o sabor de picolé preferido da praça',
          ],
        },
      ],
    }),
  ],

  questions: [
    guided(
      'Conte as letras do primeiro nome de dez pessoas da sala. Ache a média, a mediana e a moda. Qual das três descreve melhor a turma?',
      {
        title: 'Como achar as três medidas sem se perder?',
        hint: 'Escreva os dez números num papel e ponha-os em fila, do menor para o maior. Com a fila pronta, a moda salta aos olhos, e a mediana está no meio; se houver dois números no meio, fique no ponto entre eles. A média vem por último: some tudo e divida por dez.',
        example: [
          'Os bilhetes de sete gavetas',
          'Em fila: 0, 0, 1, 2, 3, 3, 26.',
          'Moda: há duas, o 0 e o 3. Mediana: 2. Média: 35 ÷ 7 = 5.',
          'Nenhuma gaveta tem cinco bilhetes. Seis têm menos, e uma quase não fecha.',
        ],
        closing:
          'Nas gavetas, a mediana conta melhor a história, porque um número gigante puxou a média. Procure na sua fila quem está puxando. E confira se alguém da sala tem mesmo um nome do tamanho da média.',
      },
    ),
    guided(
      'O Brasileiro Médio resolveu escrever ao IBGE para reclamar da vida. Redija a carta dele.',
      {
        title: 'Como dar voz a uma pessoa que não existe?',
        hint: 'Ele é feito de médias, e médias têm vírgula. Tem um pedaço de carro, um filho e alguns décimos, mora um pouco em cada estado. Escolha duas dessas coisas e pense no que dariam de trabalho num dia comum. A carta fica melhor se ele for educado e pedir uma única providência.',
        example: [
          'Bilhete da Nota Média ao professor',
          '“Sou 5,5 e nunca vi minha prova. Soube que a turma tem dez notas 10, dez notas 1 e ninguém parecido comigo.',
          'O senhor disse à diretora que a sala vai ‘mais ou menos’. Peço que venha conhecer as duas metades.”',
        ],
        closing:
          'O bilhete diverte e denuncia: a média escondeu duas turmas muito diferentes. Antes de passar a limpo, decida o que o seu brasileiro ajuda a esconder.',
      },
    ),
    guided(
      'Invente um indicador para medir se uma rua é boa para brincar. Que três sinais você contaria, e como os juntaria num número?',
      {
        title: 'Como transformar uma qualidade em número?',
        hint: 'Comece por uma rua ótima e por uma péssima. O que você vê numa e não vê na outra? Fique com os sinais que duas pessoas contariam do mesmo jeito. “Alegria” cada um enxerga de um modo; “carros que passam em dez minutos” dá o mesmo resultado para todos. Depois dê a cada sinal uma nota de 0 a 10.',
        example: [
          'Índice da Boa Padaria',
          'Sinais: fornadas por dia, tempo na fila, pães que sobram à noite.',
          'Conta: a média das três notas.',
          'Furo: uma padaria com filas enormes tirou nota baixa. A fila existia porque o pão era o melhor da cidade.',
        ],
        closing:
          'Todo indicador tem um furo desses. Teste o seu em duas ruas que você conhece. Se a nota disser um absurdo, troque um sinal e conte o que aprendeu com ele.',
      },
    ),
    guided(
      'Escolas com mais livros na biblioteca costumam ter notas mais altas. Dê três explicações diferentes para isso.',
      {
        title: 'O que pode ligar duas coisas que andam juntas?',
        hint: 'Faça três tentativas, sempre nesta ordem. Primeiro, suponha que a primeira coisa provoca a segunda. Depois vire a frase: como a segunda poderia provocar a primeira? Por fim, procure alguém de fora que mexa com as duas ao mesmo tempo. As três podem ser verdade juntas, cada uma com o seu pedaço.',
        example: [
          'Nas casas com mais relógios, as pessoas se atrasam menos',
          'Direta: quem vê as horas sai a tempo.',
          'Virada: quem odeia atraso compra relógios.',
          'De fora: casas com pouca gente têm dinheiro para relógios e banheiro livre de manhã.',
        ],
        closing:
          'Para escolher entre as três, seria preciso mudar uma coisa só e esperar. Diga o que você mudaria numa escola, em quantas, e que resultado faria você abandonar a sua explicação preferida.',
      },
    ),
    guided(
      'O governo deve publicar uma lista das escolas, da nota mais alta para a mais baixa? Tome partido e responda ao melhor argumento do outro lado.',
      {
        title: 'O que uma lista de melhores e piores provoca?',
        hint: 'Pense em quem lê a lista e no que fará depois: a família que escolhe a escola, o professor que procura emprego, a direção que quer subir. Pergunte também o que a nota mede de fato. Uma escola que recebe alunos com mais dificuldade pode ensinar muito e continuar embaixo.',
        example: [
          'Deve-se publicar quantos pacientes morrem em cada hospital?',
          'A favor: quem usa o serviço tem direito de saber.',
          'Contra: o melhor hospital recebe os casos mais graves e parece o pior.',
          'Saída: publicar, comparando apenas pacientes em estado parecido.',
        ],
        closing:
          'A saída não agradou a todos, mas respondeu ao contra sem fingir que ele não existia. Veja se há uma saída desse tipo para as escolas, ou se você prefere ficar com o sim ou o não.',
      },
    ),
    guided(
      'O país Alfa tem IDH 0,800 e, ajustado, 0,600. O país Beta tem 0,720 e 0,680. Quanto cada um perde? Em qual você nasceria, sem poder escolher a família?',
      {
        title: 'Como ler a distância entre os dois índices?',
        hint: 'Subtraia o índice ajustado do comum e divida a diferença pelo comum. O resultado diz que parte do índice desaparece quando se olha para a repartição. Depois largue a calculadora: no sorteio das famílias, quem cai na parte de baixo de cada país? O número maior nem sempre é o lugar mais seguro.',
        example: [
          'O Brasil do gráfico',
          'Diferença: 0,760 − 0,577 = 0,183.',
          'Parte perdida: 0,183 ÷ 0,760 = 0,24, ou seja, 24%.',
          'Em português: de cada cem pontos, vinte e quatro só existem no papel da média.',
        ],
        closing:
          'A segunda pergunta não tem gabarito. Há quem aposte no país mais rico e quem prefira o que trata melhor os azarados. Escreva a sua escolha e o tamanho do risco que você aceitou.',
      },
    ),
    guided(
      'Duas ilhas têm dez moradores cada uma, e nas duas a média é de cinco peixes por pessoa. Desenhe-as de modo que ninguém queira mudar para a segunda.',
      {
        title: 'Como desenhar a mesma média de dois jeitos?',
        hint: 'Para a média ser cinco, cada ilha precisa de cinquenta peixes ao todo. A repartição é por sua conta. Desenhe os moradores em fila e ponha os peixes de cada um em cima da cabeça dele. Tente contar a história só com o desenho, sem escrever “pobre” nem “rico”.',
        example: [
          'Duas festas com média de duas fatias de bolo',
          'Primeira: cinco convidados, cada um com o seu pratinho de duas.',
          'Segunda: um convidado com a bandeja inteira no colo e quatro olhando para o teto.',
        ],
        closing:
          'Na segunda festa, o olhar para o teto disse mais do que os números. Que gesto diria isso na sua ilha? Mostre os desenhos a alguém, anuncie que a média das duas ilhas é igual e repare na cara que a pessoa faz.',
      },
    ),
  ],

  curiosities: [
    'Por volta de 1950, a Força Aérea dos Estados Unidos mediu mais de 4 mil pilotos. Em dez medidas ao mesmo tempo, nenhum era mediano. Veio daí o banco regulável. ✈️',
    'O economista Amartya Sen achava o IDH grosseiro. O amigo que o criou, Mahbub ul Haq, queria mesmo um número tão grosseiro quanto o PIB, só que menos cego.',
    'Quem calça 38 no Brasil calça 40 na França. O pé não cresce na viagem: a contagem deles é que começa em outro lugar. 👟',
    'Um teste famoso da estatística foi publicado em 1908 por um tal de “Student”. Era William Gosset, que trabalhava numa cervejaria e não podia assinar. 🍺',
    'Na Segunda Guerra, quiseram reforçar os aviões onde voltavam furados. Abraham Wald mandou olhar as partes sem furo: os atingidos ali não tinham voltado.',
  ],

  quiz: {
    id: 'qt14',
    key: 'EBCADECBAD',
    questions: [
      {
        text: [
          'A rua tem trinta e uma casas. Vinte se espremem ao redor da igreja, e a última fica quase em outro município. Para a torneira nova, o engenheiro somou as distâncias, dividiu por trinta e um e fincou a estaca no meio de um pasto. “Aí só mora vaca”, disse Queila. O padre ofereceu a porta da igreja. Queila agradeceu e pegou a estaca. “Ponha onde haja tantas casas para um lado quanto para o outro. Assim ninguém diz que a rua pendeu.”',
          source('Caso inventado para este livro.'),
        ],
        q: 'A medida que indica o lugar escolhido por Queila é',
        right: [
          'a mediana',
          'Quinze casas antes, quinze depois: a torneira fica na do meio, por mais longe que a última esteja.',
        ],
        wrong: [
          [
            'a média',
            'Foi a conta do engenheiro. Uma única casa distante bastou para arrastar a estaca até o pasto.',
          ],
          [
            'a moda',
            'É o palpite do padre: ali se juntam mais casas. Queila ouviu e preferiu outro critério.',
          ],
          [
            'a porcentagem',
            'Ela compara uma parte com o todo, como em “vinte de trinta e uma”. Falta dizer onde fincar a estaca.',
          ],
          ['o total', 'As trinta e uma casas entram na conta, mas sozinhas não apontam um lugar.'],
        ],
      },
      {
        text: [
          'Chefe, para a capa de domingo preciso de um número só, e tenho dois que não me servem. O primeiro mostra como o dinheiro está repartido, e nem quer saber de médico ou de escola. O segundo quer, mas deu nota ótima a um município em que um bairro vive até os oitenta e dois anos, e o outro, até os cinquenta e nove. Fez a conta com os dois juntos e saiu satisfeito. Quero um que tenha passado pelos dois bairros.',
          source('Mensagem escrita para este livro.'),
        ],
        q: 'O indicador que a jornalista procura é',
        right: [
          'o IDH ajustado',
          'Ele olha para saúde, estudo e renda, e desconta pontos quando um bairro fica com os anos do outro.',
        ],
        wrong: [
          [
            'o IDH',
            'É o segundo número da mensagem: pergunta pela saúde, e a média dos bairros o deixa contente.',
          ],
          ['o índice de Gini', 'É o primeiro: mede muito bem a repartição do dinheiro, e para aí.'],
          [
            'a renda média',
            'Teria os defeitos dos dois: só dinheiro, e sem ver quem ficou com ele.',
          ],
          [
            'a taxa de desemprego',
            'Daria uma boa reportagem. Sobre quantos anos se vive, ela não informa nada.',
          ],
        ],
      },
      {
        text: [
          'Fulgêncio fez as contas: nos dias em que o rádio toca, saem quarenta botinas a mais. Acontece muito às sextas, e ele mesmo se pega batendo o pé. Na segunda, mandou instalar caixas de som até no banheiro. Mirtes, que há nove anos cuida do rádio, assistiu à instalação com a tesoura no ar. Ninguém tinha perguntado a ela quando é que o liga. É às três da tarde, se a meta do dia já está encaixotada.',
          source('Caso inventado para este livro.'),
        ],
        q: 'O rádio e as botinas andam juntos porque',
        right: [
          'a boa produção faz ligar o rádio',
          'Mirtes só o liga depois da meta cumprida. Fulgêncio leu a frase de trás para a frente.',
        ],
        wrong: [
          [
            'o rádio faz crescer a produção',
            'É no que ele apostou, com caixas até no banheiro. Às três horas, porém, as botinas já estavam prontas.',
          ],
          [
            'a sexta-feira anima as duas coisas',
            'Muitas dessas tardes caem na sexta, e isso confunde. O botão obedece à meta, em qualquer dia.',
          ],
          [
            'o acaso juntou as duas coisas',
            'Nove anos do mesmo hábito não são acaso. Há uma pessoa e uma regra por trás.',
          ],
          [
            'a música atrapalha a contagem',
            'Ele até bate o pé, mas quem conta são as caixas fechadas, e antes da primeira canção.',
          ],
        ],
      },
      {
        text: [
          'O curso noturno de Vila Tucumã precisa de transporte? Evilásio foi apurar. Às dez toca o sinal, e o ônibus do ramal parte em cinco minutos. Às dez e quinze, com o pátio sossegado, ele começou as entrevistas. Leu as perguntas em voz alta, porque a lâmpada é fraca, e segurou no colo o bebê de uma aluna para que ela assinasse. Uma novata quis saber se valia nota. Ao todo, noventa por cento acharam o transporte desnecessário.',
          source('Caso inventado para este livro.'),
        ],
        q: 'A pesquisa deixou de fora justamente os alunos que',
        right: [
          'moram mais longe',
          'Eles já iam no ônibus quando a primeira pergunta foi feita. Sobrou quem volta a pé.',
        ],
        wrong: [
          [
            'enxergam mal à noite',
            'A lâmpada fraca é um obstáculo, e Evilásio o contornou com a própria voz.',
          ],
          [
            'têm filhos pequenos',
            'O bebê poderia ter impedido uma resposta. Ganhou colo, e a mãe assinou.',
          ],
          [
            'entraram há pouco tempo',
            'A novata estranhou a pesquisa, mas estava no pátio como os outros.',
          ],
          [
            'trabalham durante o dia',
            'No curso noturno, devem ser quase todos. O horário da entrevista não os separa dos colegas.',
          ],
        ],
      },
      {
        text: [
          'Bom dia, Edvânia. Na segunda a balsa entra em reforma e fica três semanas parada. Do lado de lá há 212 moradores, disso eu sei. Sei também quantos têm mais de sessenta anos e quantas crianças nasceram desde janeiro. O que preciso descobrir até sexta é quem não pode ficar sem o remédio de todo dia, e em que casa mora. Posso calcular por alto, mas por alto alguém fica sem insulina.',
          source('Mensagem de uma secretária municipal, escrita para este livro.'),
        ],
        q: 'A resposta mais segura está',
        right: [
          'no cadastro do posto de saúde',
          'É um registro feito para o serviço de todo dia, com nome, remédio e endereço. A estatística do país não desce até a porta.',
        ],
        wrong: [
          [
            'no último Censo',
            'Ele foi a todas as casas e deu o total de moradores. Já faz alguns anos, e o remédio muda.',
          ],
          [
            'na PNAD Contínua',
            'É recente, mas visita uma amostra. Talvez nunca tenha atravessado de balsa.',
          ],
          [
            'no livro de nascimentos do cartório',
            'Dele vieram os nascimentos que a secretária já conhece. Receita médica não se registra ali.',
          ],
          [
            'no relatório da ONU',
            'Compara países inteiros. Para achar uma casa na beira do rio, falta-lhe lupa.',
          ],
        ],
      },
      {
        text: [
          table(
            ['País', 'IDH', 'IDH ajustado'],
            ['Ardósia', '0,950', '0,880'],
            ['Esteva', '0,800', '0,600'],
            ['Corália', '0,700', '0,560'],
            ['Belmar', '0,850', '0,740'],
            ['Dunas', '0,500', '0,430'],
          ),
          source('Países inventados para este livro.'),
        ],
        q: 'O lugar em que a vida está mais mal repartida é',
        right: [
          'Esteva',
          'Perde 0,200, um quarto do que tinha. Entre os cinco, é a maior queda de uma coluna para a outra.',
        ],
        wrong: [
          ['Ardósia', 'Tem os números mais altos e perde 0,070, menos de um décimo do índice.'],
          [
            'Corália',
            'Chegou perto: perde 0,140, um quinto. Além disso, o índice ajustado é menor que o de Esteva.',
          ],
          ['Belmar', 'A queda é de 0,110. Parece grande até se olhar a linha de cima.'],
          [
            'Dunas',
            'É onde se vive pior, nas duas colunas. O pouco que há, porém, está repartido sem tanta distância.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Família', 'Pessoas'],
            ['Bandeira', '3'],
            ['Cruz', '2'],
            ['Dantas', '13'],
            ['Estrela', '6'],
            ['Furtado', '2'],
            ['Gadelha', '7'],
            ['Holanda', '2'],
          ),
          'O barco da festa leva uma família por viagem. Dona Verônica, que organiza tudo, avisou que ninguém fica no barranco à espera dos seus.',
          source('Famílias inventadas para este livro.'),
        ],
        q: 'Quantos lugares precisa ter, no mínimo, esse barco?',
        right: [
          'treze',
          'Quem decide aqui é a ponta da fila. Os Dantas cabem todos, e nas outras viagens sobra vento.',
        ],
        wrong: [
          [
            'dois',
            'É a moda, o tamanho que mais se repete. Com ela, só viajariam os Cruz, os Furtado e os Holanda.',
          ],
          ['três', 'É a mediana. Com ela, três famílias deixariam gente para trás.'],
          ['cinco', 'São 35 pessoas em sete famílias: essa é a média, e nenhuma delas tem cinco.'],
          [
            'sete',
            'É o número de famílias, e também o tamanho dos Gadelha. Os Dantas iriam partidos ao meio.',
          ],
        ],
      },
      {
        text: [
          'Vizinhos, da outra vez saiu que a nossa rua tinha “0,4 criança por casa”, e ganhamos meia gangorra. Vocês riram, e eu também. Só que naquele ano eu me escondi atrás da cortina, e sei de mais seis cortinas. A moça da prancheta, a Gilvânia, tomou chuva no meu portão. Ela volta na quinta, às quatro. Vou fazer café. Lá em casa são três meninos, e quero os três no papel, inteiros.',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'O objetivo do bilhete é',
        right: [
          'levar os vizinhos a responder à pesquisa',
          'A data, a hora, as seis cortinas e o exemplo de quem se arrependeu empurram todos para o portão.',
        ],
        wrong: [
          [
            'criticar uma decisão que foi tomada pela média',
            'A meia gangorra é uma bela crítica. Ela abre a conversa e logo vira culpa dividida.',
          ],
          [
            'pedir que a contagem seja repetida',
            'A nova visita já está marcada. O que falta é quem abra a porta.',
          ],
          [
            'agradecer a quem recolhe os dados',
            'O café é um modo de pedir desculpas a Gilvânia. Mas o bilhete foi escrito aos vizinhos.',
          ],
          [
            'corrigir um número que foi publicado',
            'O 0,4 está errado, e a autora sabe por quê. Não é por carta que ela pretende consertá-lo.',
          ],
        ],
      },
      {
        q: 'Num povoado em que pouco mudou, uma pesquisa mensal achou 10% de desempregados em março, 30% em abril e 5% em maio. O defeito mais provável dela é ter',
        right: [
          'ouvido um número pequeno de pessoas',
          'Numa amostra minúscula, duas respostas já viram o resultado de cabeça para baixo. Daí os pulos.',
        ],
        wrong: [
          [
            'ouvido pessoas do mesmo grupo',
            'Isso é viés, e empurra o resultado sempre para o mesmo lado. Aqui ele vai e volta.',
          ],
          [
            'usado a média no lugar da mediana',
            'A troca faz diferença quando se fala de renda. Uma porcentagem de desempregados não passa por aí.',
          ],
          [
            'tomado uma coincidência por causa',
            'Para errar assim, ela teria de explicar alguma coisa. Apenas publicou três números.',
          ],
          [
            'cortado uma parte do eixo do gráfico',
            'O corte exagera uma diferença no desenho. Estes saltos já estão nas porcentagens.',
          ],
        ],
      },
      {
        text: [
          '**VOCÊ ACORDA CANSADO?**',
          'Oito em cada dez brasileiros dormem mal, ou seja, menos de seis horas por noite. A Universidade de Vila Serena ouviu 3.200 pessoas, nas cinco regiões. Dez anos antes, eram quatro em cada dez.',
          'O seu colchão sabe disso. **Nuvem Nove:** deite e esqueça.',
          source('Anúncio inventado para este livro.'),
        ],
        q: 'Para confiar nesse dado, falta saber',
        right: [
          'quando foi a pesquisa',
          'Dez anos antes de quê? Sem a data, o número pode ser de ontem ou do tempo do rádio de válvula.',
        ],
        wrong: [
          [
            'quem fez a pesquisa',
            'Foi uma universidade, e o nome está no anúncio. Dá para telefonar e perguntar.',
          ],
          [
            'quantos foram ouvidos',
            'São 3.200 pessoas, o que é bastante para uma amostra bem escolhida.',
          ],
          [
            'o que é “dormir mal”',
            'A definição vem logo depois: menos de seis horas. Dá para discordar dela, mas está lá.',
          ],
          [
            'com que se compara',
            'Compara-se com quatro em cada dez, que é metade. O número antigo só balança porque o novo não tem data.',
          ],
        ],
      },
    ],
  },
});
