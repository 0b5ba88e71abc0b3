/*
 * Shows how to separate a text's central idea from its supporting detail, and measured data from
 * interpretation and from what is left unsaid. The reading works on one invented report about
 * tides, removing sentences in thought to see which one holds up the others. Two activities
 * follow: reveal() opens a second text layer by layer, from thesis down to details, and lenses(),
 * taken from the neighbouring pieces module, examines three short texts for thesis, data, source
 * and bias. Open prompts and a closing quiz then ask the reader to make the same judgements on new
 * passages.
 */
import { callout, figure, heading, reveal, source, steps, table, topic } from '#book/write.ts';
import { lenses } from './pieces.ts';

/**
 * Quiz answers depend on details in the passages. “A terceira” relies on the order of the steps()
 * arguments, and the Demétrio question on the ** marks around the sentence it calls bold.
 * Thaynara's survey states the time, the wording, 200 people and 180 yes answers, so place is the
 * one option left unknown; adding it would remove the gap. In Duquesa's table the trough is empty
 * on segunda, quinta and sexta, the three braying days, and full on the other two, while rain,
 * visits, music and solitude each occur once with braying and once without. Changing a cell can
 * let another cause fit.
 */
export default topic({
  id: 'c07',
  title: 'A ideia central e o resto',
  skills: ['EM13LP31'],

  reading: [
    'Faltavam vinte segundos para o forno apitar, e Jussara tinha na mão uma reportagem de quatro minutos, chegada de São Luís. Atrás do vidro, Ofélia abria e fechava dois dedos, como uma tesoura.',
    '“Em São Luís, a praia tem hora. Duas vezes por dia o mar avança e recua, e entre o ponto mais baixo e o mais alto pode haver perto de sete metros. É uma das maiores marés do Brasil. A pelada só começa quando o campo aparece. Wagner, o goleiro, guarda a tábua das marés dentro da luva. No domingo, discutiu um pênalti até o fim e voltou para casa com água pela cintura.”',
    source('Trecho de reportagem inventada para este livro.'),
    'De que você se lembra? Do goleiro, aposto. Pois conte só isso a alguém: “Um homem molhou o calção”. Cadê São Luís?',

    heading('A frase que segura as outras'),
    'Cubra uma frase de cada vez. Sem o goleiro, o texto perde a graça e continua de pé. Sem a primeira frase, ninguém sabe por que está ouvindo falar de água e de futebol. Ela carrega a **ideia central**. As outras são **ideias secundárias**: provam, explicam, dão exemplo. Essa ordem de importância é a **hierarquia da informação**, e a nossa memória costuma guardá-la de cabeça para baixo.',
    figure('07-piramide.svg', {
      alt: 'Uma pirâmide virada para baixo, com quatro faixas. Da mais larga à mais estreita: “A praia tem hora”, “o mar sobe sete metros”, “das maiores do Brasil”, “um goleiro”. Tudo se equilibra na cabeça de um goleiro, que está com água pela cintura.',
      caption: 'Ele é o menor pedaço, e todo mundo só se lembra dele.',
    }),
    'Cada parágrafo repete o desenho em miniatura. A frase que anuncia o assunto dele se chama **tópico frasal**. Em geral abre a fila, mas há autores que a guardam para o fim, como sobremesa.',

    heading('Medir, concluir, calar'),
    '“Perto de sete metros” é um **dado**: alguém mediu. “A praia tem hora” é uma **interpretação**: alguém olhou os dados e concluiu. Um bom texto precisa dos dois, e deixa ver qual é qual.',
    'E quanto ao que ele não diz? Sete metros todo dia? Esse buraco é uma **lacuna**, e o leitor apressado o tapa sozinho, em geral com exagero. As marés maiores vêm perto da lua nova e da lua cheia. Nas outras semanas, o mar sobe menos.',
    'No estúdio, Jussara encheu o peito: “Em São Luís, o mar sobe tanto que é ele quem marca a hora do jogo”. O forno apitou na última sílaba.',
    callout(
      'Num fôlego só',
      'Conte a alguém um filme inteiro sem respirar no meio. Por onde você começou? O que ficou sem ar?',
    ),
  ],

  activities: [
    reveal('c07', {
      title: 'A pirâmide de outro texto',
      instruction: 'O assunto agora é o bocejo. Toque em cada andar, de cima para baixo.',
      items: [
        {
          title: '🎯 TESE CENTRAL',
          text: [
            'O que sobra quando só se pode dizer uma coisa.',
            '*Bocejo pega: basta ver alguém bocejar.*',
          ],
        },
        {
          title: '📊 ARGUMENTOS E DADOS',
          text: [
            'O que convence quem duvidou da tese.',
            '*Em testes, quem assiste a gente bocejando boceja mais do que quem assiste a gente sorrindo.*',
          ],
        },
        {
          title: '🌍 CONTEXTO E ANÁLISE',
          text: [
            'O que liga o caso a outros e diz até onde se sabe.',
            '*Entre chimpanzés também pega. O motivo ainda se discute.*',
          ],
        },
        {
          title: '🔎 EXEMPLOS E DETALHES',
          text: [
            'O que dá gosto de ler e pode ser cortado sem derrubar nada.',
            '*Você, por exemplo, que talvez esteja segurando um agora.*',
          ],
        },
      ],
    }),
    lenses('c07-lentes', {
      title: 'Três textos no microscópio',
      instruction: 'Os três são inventados. Escolha um, leia e só depois abra as lentes.',
      texts: [
        {
          title: 'Texto 1: O chão da praça',
          text: [
            '“Às duas da tarde, minha turma mediu a temperatura do chão em quatro pontos da praça, em Pelotas. No asfalto, 51 graus. Na grama, à sombra, 29. Com árvores na calçada, muita gente voltaria a ir a pé para a escola.” *Lucinda, 17 anos*',
          ],
          notes: {
            '🎯 Tese':
              'Plantar árvores na calçada faria as pessoas andarem mais. Está na última frase.',
            '📊 Dados':
              'Duas medidas, de um só dia e de uma só hora. Eram quatro pontos: os outros dois não aparecem.',
            '🔍 Fonte':
              'Quem conta é quem mediu. Com um termômetro emprestado, qualquer um pode refazer o passeio.',
            '⚠️ Viés':
              'A turma já queria as árvores. O número continua valendo, mas isso talvez explique quais pontos entraram no texto.',
          },
        },
        {
          title: 'Texto 2: O colchão feliz',
          text: [
            '“Nove em cada dez pessoas acordam mais alegres num colchão novo. É o que revela a pesquisa da fábrica Nuvem Baixa, feita na saída da loja. Dormir bem é um direito. Parcele o seu.”',
          ],
          notes: {
            '🎯 Tese': 'Compre um colchão. Ela vem vestida de descoberta.',
            '📊 Dados':
              'Nove em cada dez, de quantas? E na saída da loja ninguém tinha dormido ainda.',
            '🔍 Fonte': 'A própria fábrica. Ela pode ter razão, mas ganha com um resultado só.',
            '⚠️ Viés':
              'Perguntou-se a quem acabara de pagar. Pouca gente se confessa arrependida com a nota fiscal na mão.',
          },
        },
        {
          title: 'Texto 3: Onde estão os vaga-lumes?',
          text: [
            '“Na minha infância, a noite piscava. Hoje conto um, dois, e volto para dentro. O biólogo Simão Prates, que estuda insetos há trinta anos, explica que eles namoram por sinais de luz, e que as nossas lâmpadas atrapalham a conversa. Apaguem a varanda.”',
          ],
          notes: {
            '🎯 Tese': 'A luz das casas atrapalha os vaga-lumes, e dá para fazer algo a respeito.',
            '📊 Dados': 'A memória de uma pessoa. Não há ano, lugar nem contagem.',
            '🔍 Fonte':
              'Um especialista que fala do que estuda. Seria bom saber onde ele publicou isso.',
            '⚠️ Viés':
              'Saudade. Da infância, guardamos as noites que piscaram, e não as que ficaram no escuro.',
          },
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Conte um acontecimento da sua rua em cinco frases. Depois corte uma, e mais uma, até sobrar a última. Foi uma boa despedida?',
      hint: 'Numere as frases por importância antes de riscar. “O circo armou a lona no campo” aguenta perder o nome do palhaço e a cor da lona. Se a última frase não fizer sentido sozinha, ela dependia de outra, e você cortou na ordem errada. Volte um passo.',
    },
    {
      ask: 'Escolha um parágrafo do seu livro de Ciências ou de História. Qual frase traz um dado, qual traz uma interpretação, e o que ficou sem dizer?',
      hint: 'Para achar o dado, pergunte: daria para medir, contar ou fotografar? Para achar a interpretação, pergunte: outra pessoa, com os mesmos números, poderia discordar? “Venderam-se oitenta pipas” e “as crianças voltaram a brincar na rua” moram na mesma notícia. A lacuna é a pergunta que você faria ao autor.',
    },
  ],

  quiz: {
    questions: [
      {
        text: [
          steps(
            'Agripina guarda as bananas verdes num saco de papel, com uma maçã no meio.',
            'Os netos juram que é simpatia.',
            'Fruta madura solta um gás, e esse gás apressa as vizinhas.',
            'Dentro do saco, ele não se espalha.',
            'Em dois ou três dias, a cozinha cheira a bolo.',
          ),
          source('Texto escrito para este livro.'),
        ],
        q: 'Qual frase carrega o texto, com as outras a serviço dela?',
        right: [
          'a terceira',
          'É ela que explica o saco, a maçã e a pressa das bananas. A primeira abre a porta com uma cena, e por isso parece mandar, mas só apresenta o caso.',
        ],
        wrong: [['a primeira'], ['a segunda'], ['a quarta'], ['a quinta']],
      },
      {
        text: [
          'O tempo de quem espera não é o do relógio. Sem nada que fazer, a gente vigia cada minuto, e minuto vigiado engorda. **Na terça-feira, Demétrio saiu da fila do cartório perguntando se já era noite, embora fossem dez da manhã.** Quem leva um livro envelhece menos.',
          source('Trecho de crônica escrita para este livro.'),
        ],
        q: 'Em relação à ideia central, a frase em negrito serve para',
        right: [
          'dar um exemplo',
          'Demétrio é um caso daquilo que a primeira frase afirma. O “embora” lembra uma ressalva, só que ele não limita a ideia: mostra o tamanho do engano.',
        ],
        wrong: [
          ['explicar uma causa'],
          ['prever um resultado'],
          ['fazer uma ressalva'],
          ['propor uma solução'],
        ],
      },
      {
        text: [
          'Bater asas dezenas de vezes por segundo custa caro. O coração dispara, e o combustível acaba. Por isso o beija-flor vai de flor em flor, com seu bico de canudo, atrás de açúcar. Mas açúcar não faz músculo nem pena, e ele também caça: mosquitos, aranhinhas. De noite, com a despensa fechada, o corpo esfria e gasta quase nada até de manhã.',
          source('Texto escrito para este livro.'),
        ],
        q: 'Que título resume a ideia central?',
        right: [
          'A comida do beija-flor',
          'Voo e coração gastam, o bico busca, a noite economiza: tudo gira em torno do que ele come. O voo abre o texto, mas só para explicar a fome.',
        ],
        wrong: [
          ['O coração do beija-flor'],
          ['O sono do beija-flor'],
          ['O voo do beija-flor'],
          ['O bico do beija-flor'],
        ],
      },
      {
        text: [
          'Na segunda-feira, às seis da manhã, Thaynara perguntou a duzentas pessoas: “Você gosta de acordar cedo?” Cento e oitenta responderam que sim, várias delas cantando. Ela concluiu que a cidade é madrugadora e mandou a notícia para o jornal.',
          source('Caso inventado para este livro.'),
        ],
        q: 'Para saber quanto vale a conclusão, que lacuna é preciso preencher?',
        right: [
          'onde ela perguntou',
          'Na saída de um baile ou na porta de uma padaria, as respostas seriam outras. Duzentas pessoas parecem bastante, mas o número não diz que gente era essa.',
        ],
        wrong: [
          ['quando ela perguntou'],
          ['o que ela perguntou'],
          ['a quantos perguntou'],
          ['quantos disseram sim'],
        ],
      },
      {
        text: [
          table(
            ['Dia', 'Como foi', 'Zurrou?'],
            ['segunda', 'chuva, cocho vazio', 'sim'],
            ['terça', 'visita, música, cocho cheio', 'não'],
            ['quarta', 'chuva, ninguém em casa, cocho cheio', 'não'],
            ['quinta', 'visita, cocho vazio', 'sim'],
            ['sexta', 'música, ninguém em casa, cocho vazio', 'sim'],
          ),
          source('Caderno sobre a jumenta Duquesa, inventado para este livro.'),
        ],
        q: 'Que interpretação esses dados sustentam? Duquesa zurra quando',
        right: [
          'falta comida',
          'O cocho estava vazio nos três dias de zurro e cheio nos outros dois. Visita, chuva e música aparecem tanto com zurro quanto sem ele.',
        ],
        wrong: [['recebe visita'], ['começa a chover'], ['ouve música'], ['está sozinha']],
      },
    ],
  },
});
