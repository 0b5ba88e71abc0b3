/*
 * Builds the lesson on planning, drafting and revising a text, and exports the finished topic as
 * the module's default value. The argument is one literal, so its inner helper calls run first, in
 * written order, when the module loads, and topic receives their results alongside plain strings.
 * The reading supplies the ideas that the later parts lean on: the activities put the stages in
 * order and turn them into a checklist, the open questions have students try them, and the quiz
 * tests them on short invented texts. Nothing is kept here between calls; the parts are tied only
 * by ids and by wording that refers back.
 */
import { heading, list, source, table, topic } from '#book/write.ts';
import { evaluate, sequence } from './pieces.ts';

/**
 * The quiz key has ten letters from A to E, matching ten questions with one right and four wrong
 * options each, so adding or dropping a question must change both. Each option pairs its text with
 * an explanation. Some misspellings are the exercise: "foca" for "toca" and "galo" for "caldo"
 * make the three changed letters that the first answer counts, and "mal" for "mel" is cited in the
 * recipe question, so a spelling pass would break them. The table must keep "entregar" last,
 * because the next paragraph discusses its last row. The final open question needs the evaluate
 * checklist to exist.
 */
export default topic({
  id: 't37',
  title: 'Escrever em três viagens',
  skills: ['EF69LP06'],

  reading: [
    'Potira e o avô mudaram de casa em três viagens.',
    'Na primeira, a carroça foi vazia. Os dois andaram pelos quartos com uma fita métrica. Na segunda foi tudo de uma vez: as panelas dentro da banheira, a banheira em cima da cama. Na terceira, devolveram à tia um armário que não cabia e voltaram para buscar a chave.',
    'Na segunda-feira, Potira tinha outra mudança a fazer. Era uma ideia, da cabeça para o papel.',

    heading('A mesma geladeira, três vezes'),
    list(
      '**Segunda, o planejamento.** *Para quem: quem nunca entrou aqui. Assunto: a geladeira velha. Quero que entendam por que não a jogamos fora.*',
      '**Quarta, o rascunho.** *A geladeira é azul. Ela é velha. Ela faz barulho a noite toda. Minha avó cantava junto com o barulho.*',
      '**Sexta, a versão final.** *Nossa geladeira ronca a noite toda. Minha avó cantava junto. Meu avô ainda dorme de porta aberta, para ouvir.*',
    ),
    source('Textos escritos para este livro.'),
    'Foi o rascunho que achou a avó. O plano nem sabia dela. Na **revisão**, a cor saiu, a avó subiu, e a última frase apareceu.',

    heading('De que viagem ele precisa?'),
    'Nem todo texto doente precisa do mesmo remédio. Antes de mexer, olhe como ele está:',
    table(
      ['O texto…', 'Falta'],
      ['não sabe para quem é', 'planejar'],
      ['está inteiro, mas na cabeça', 'rascunhar'],
      ['está no papel, e fora do lugar', 'revisar'],
      ['tem uma letra trocada', 'uma última leitura'],
      ['diz o que queria dizer', 'entregar'],
    ),
    'A última linha também é uma decisão. Há quem arrume a sala até a visita ir embora.',
    'E às vezes se volta uma viagem. No meio da mudança, o avô descobriu que a casa nova tinha quintal. O plano ganhou galinhas.',
  ],

  activities: [
    sequence(
      't37-convite',
      '📦 Um convite muda de casa',
      'Decidir quem vai recebê-lo e o que precisa saber.',
      'Escrever tudo de uma vez, sem parar para corrigir.',
      'Ler o que saiu e notar que falta o endereço.',
      'Pôr o endereço e cortar uma piada comprida.',
      'Acertar o acento que faltava em “sábado”.',
      'Entregar o convite e comprar o gelo.',
    ),
    evaluate(
      't37',
      'Penso no leitor antes da primeira frase.',
      'Deixo o rascunho sair torto.',
      'Mudo frases de lugar antes de corrigir letras.',
      'Corto uma frase bonita quando ela não ajuda.',
      'Sei a hora de parar e entregar.',
    ),
  ],

  questions: [
    {
      ask: 'Planeje em três linhas um texto sobre um objeto que ninguém da sua casa joga fora.',
      hint: 'Um plano responde a três perguntas: para quem é, do que trata e o que o leitor deve entender no fim. Para uma mala sem alça, a terceira resposta poderia ser: “que ela foi comprada para uma viagem que não houve”. Escreva as suas três linhas sem nenhuma frase bonita. Elas vêm depois.',
    },
    {
      ask: 'O que um rascunho pode fazer que uma versão final não pode?',
      hint: 'Compare com outras coisas feitas aos poucos. No ensaio, o ator tropeça, troca a fala e descobre um gesto novo. Na estreia, ninguém quer que ele experimente. Procure no seu último rascunho uma palavra riscada, uma seta ou uma pergunta na margem. O que ela deixou você descobrir?',
    },
    {
      ask: 'Conte uma vez em que refazer alguma coisa valeu a pena.',
      hint: 'Não precisa ser um texto. Pode ser um nó, um desenho, uma trança, um caminho. Diga como ficou da primeira vez, o que fez você voltar e o que mudou. ⚠️ O caso deve ser seu, e não a mudança de Potira. Se refazer não adiantou, isso também é uma boa história.',
    },
    {
      ask: 'Escreva três versões do mesmo recado e diga o que mudou de uma para a outra.',
      hint: 'Na primeira, anote para quem é e o que a pessoa precisa fazer. Na segunda, escreva sem parar. Na terceira, mude pelo menos uma frase de lugar. Um recado sobre um gás que acabou pode começar pela saudade e terminar no gás. Numa versão melhor, o gás vem antes, e a saudade cabe na despedida.',
    },
    {
      ask: 'Como saber que um texto está pronto e já pode sair das suas mãos?',
      hint: 'Pintores contam que o difícil é largar o pincel. Pense em sinais que outra pessoa poderia conferir: o leitor entendeu sem perguntar? As últimas mudanças melhoraram alguma coisa ou só trocaram uma palavra por outra igual? Escolha dois sinais e explique por que confia neles.',
    },
    {
      ask: 'Que item da sua autoavaliação ajudaria mais o próximo texto que você vai escrever?',
      hint: 'Volte à caixa de autoavaliação deste tema e procure um item sem marca. Depois pense no próximo texto que terá de escrever, mesmo que seja um bilhete. Em que dia e em que hora esse item vai entrar em cena? Quem quer aprender a nadar marca o dia da piscina. Marque o seu.',
    },
  ],

  quiz: {
    id: 't37quiz',
    label: 'Planejar, revisar, medir',
    key: 'EBDACAEBDC',
    questions: [
      {
        text: [
          '**SÁBADO TEM BAILE!** No salão do Calafate, às oito. O sanfoneiro foca devagar, para ninguém pisar no pé do par. Entrada: um quilo de arroz ou de feijão. À meia-noite, serviremos um galo bem quente, com cheiro-verde e pimenta.',
          source('Cartaz escrito para este livro.'),
        ],
        q: 'De que esse cartaz precisa antes de ir para a parede?',
        right: [
          'de uma última leitura, para acertar letras',
          'O sanfoneiro toca, e o que se serve é caldo. Três letras mudaram a festa.',
        ],
        wrong: [
          [
            'de um plano, para definir a quem se dirige',
            'Ele fala com quem quer dançar, e isso se percebe de longe.',
          ],
          [
            'de cortes, para caber no espaço da parede',
            'São cinco frases, e todas informam. O galo é que está sobrando.',
          ],
          [
            'de outra ordem, para começar pelo principal',
            'O baile abre o cartaz, em letras grandes. Está no lugar.',
          ],
          [
            'de mais dados, para o público saber aonde ir',
            'Dia, hora, salão e entrada: dá para chegar sem perguntar.',
          ],
        ],
      },
      {
        text: [
          '**Quarta:** Meu tio Denílson é distraído e filatelista, isto é, junta selos. Ontem, pôs a carta na gaiola e o alpiste no envelope. O canário leu tudo. Meu tio, como eu disse, é distraído.',
          '**Sexta:** Meu tio Denílson é distraído e filatelista, isto é, junta selos. Ontem, pôs a carta na gaiola e o alpiste no envelope. O canário leu tudo.',
          source('Duas versões de um texto, escritas para este livro.'),
        ],
        q: 'Qual foi a principal mudança de quarta para sexta?',
        right: [
          'Uma informação repetida saiu do texto',
          'Que o tio é distraído já se sabia, e a gaiola mostra. Sem a repetição, o canário fecha o texto.',
        ],
        wrong: [
          [
            'Uma palavra difícil recebeu explicação',
            'O “isto é, junta selos” já estava na versão de quarta.',
          ],
          [
            'Uma qualidade do tio ganhou um exemplo',
            'A carta na gaiola mostra o tio distraído, nas duas versões.',
          ],
          [
            'Uma frase longa foi dividida em duas',
            'As frases que ficaram têm o mesmo tamanho de antes.',
          ],
          [
            'Uma opinião foi trocada por um fato',
            '“Distraído” é uma opinião e continua na primeira frase.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Nível', 'A descrição do portão…'],
            ['1', 'diz de que cor ele é'],
            ['2', 'diz a cor e mais uma característica'],
            ['3', 'faz tudo o que pede o nível 2 e ainda traz um som'],
          ),
          source('Rubrica escrita para este livro.'),
        ],
        q: 'Cinco alunos descreveram o mesmo portão. Qual descrição alcança o nível 3?',
        right: [
          'O portão é velho, azul e range de madrugada',
          'Tem cor, idade e barulho. Os três pedidos foram atendidos.',
        ],
        wrong: [
          [
            'O portão é torto e canta como um galo rouco',
            'O galo é ótimo, e falta a cor, que o nível 1 já pedia.',
          ],
          [
            'O portão é azul e lembra a boca de um peixe',
            'Tem cor e uma característica: nível 2. Peixe não canta.',
          ],
          [
            'O portão é azul, baixo e cheira a tinta nova',
            'São a cor e duas características. O cheiro não conta como som.',
          ],
          [
            'O portão é alto e geme como um homem cansado',
            'O gemido é um som. Sem a cor, ele não passa do começo da régua.',
          ],
        ],
      },
      {
        text: [
          'Asafe, a sua história me pegou na primeira linha e não largou mais. Ri do gato. Tremi com o barulho, que veio na hora certa, e o fim é um susto dos bons. Mas o gato pulou de uma janela ou de um navio? Fechei os olhos para ver onde eu estava. Só vi o gato, sentado em uma folha branca. *Jaqueline*',
          source('Devolutiva escrita para este livro.'),
        ],
        q: 'Pela devolutiva, Asafe ainda precisa trabalhar',
        right: [
          'o cenário, que ficou quase sem descrição',
          'Em volta do gato só há papel. O leitor não sabe em que lugar a história acontece.',
        ],
        wrong: [
          [
            'o desfecho, que ficou sem surpresa',
            'O fim é “um susto dos bons”. Ali, ele já acertou.',
          ],
          ['a abertura, que demora a prender', 'A história a pegou na primeira linha.'],
          [
            'a ordem, que atrapalha o suspense',
            'O barulho veio na hora certa. A ordem está ajudando.',
          ],
          [
            'o humor, que não combina com o medo',
            'Ela riu do gato e tremeu com o barulho, sem se queixar.',
          ],
        ],
      },
      {
        text: [
          '**Régua das receitas.** **Ainda não:** o bolo vai ao forno, e só então se quebram os ovos. **Quase:** unta-se a forma com a massa já dentro, mas dá para salvar. **Já:** quem cozinha lê uma linha, faz, lê a seguinte e nunca precisa voltar. “Duas colheres de mal” se perdoam em qualquer nível.',
          source('Rubrica escrita para este livro.'),
        ],
        q: 'Que critério essa rubrica usa para medir uma receita?',
        right: [
          'a ordem em que vêm os passos da receita',
          'Ovos depois do forno, manteiga depois da massa: os níveis contam passos fora do lugar.',
        ],
        wrong: [
          [
            'a correção com que se escreve',
            '“Mal” por “mel” é um erro, e a régua o perdoa em qualquer nível.',
          ],
          [
            'a clareza com que se dão as medidas',
            'Há duas colheres no texto, mas nenhum nível fala de quantidade.',
          ],
          [
            'a graça com que se dão os exemplos',
            'Os exemplos divertem quem lê a régua. Não é isso que ela mede.',
          ],
          [
            'a riqueza de detalhes sobre o bolo',
            'Nenhum nível pede mais informações sobre o bolo.',
          ],
        ],
      },
      {
        text: [
          'Gaia sabe tudo sobre o rótulo do seu doce. É para quem passa depressa pela feira, vai dizer “azedinho” e cabe em três linhas. Ela repete as três no banho, sem tropeçar. Comprou uma caneta dourada e treinou a letra. No sábado, os fregueses viram na mesa onze potes pelados e perguntaram se era sabão.',
          source('História escrita para este livro.'),
        ],
        q: 'O que falta fazer com o rótulo de Gaia?',
        right: [
          'um rascunho, para pôr a ideia no papel',
          'O texto está inteiro, mas na cabeça. Os potes continuam sem nada escrito.',
        ],
        wrong: [
          [
            'um plano, para saber a quem ele se dirige',
            'Ela já sabe: a quem passa depressa pela feira.',
          ],
          [
            'uns cortes, para que caiba no pote',
            'São três linhas, e ainda nem foram para o papel.',
          ],
          [
            'uma cópia, para que a letra fique bonita',
            'A letra foi treinada, com caneta dourada. Falta usá-la.',
          ],
          [
            'uns detalhes, para dar vontade de provar',
            '“Azedinho” já dá água na boca. Só que ninguém o leu.',
          ],
        ],
      },
      {
        text: [
          '**O que marquei:** ✔ tem título ✔ diz onde foi ✔ diz quando foi ✔ conta quem correu ✔ conta quem ganhou',
          '**O que escrevi:** *A grande corrida dos patos.* Foi no domingo, na lagoa do Tucumã. Largaram sete, todos da Ágata. Às vezes paravam para comer. Na última curva, o menor passou à frente. Então a Ágata chamou para o almoço.',
          source('Autoavaliação e texto de Messias, escritos para este livro.'),
        ],
        q: 'Que marca Messias ainda não podia ter feito em sua autoavaliação?',
        right: [
          'a de que conta quem ganhou a corrida',
          'O menor ia à frente na última curva. Se chegou ou foi almoçar, o texto não diz.',
        ],
        wrong: [
          [
            'a de que conta quem correu a corrida',
            'Sete patos da Ágata. Os nomes deles a lista não pedia.',
          ],
          ['a de que informa onde foi a corrida', 'Na lagoa do Tucumã, logo na primeira frase.'],
          ['a de que informa quando foi a corrida', 'Foi no domingo. A hora, a lista não pedia.'],
          [
            'a de que anuncia a corrida no título',
            'O título está em itálico, e promete patos e corrida.',
          ],
        ],
      },
      {
        text: [
          'As regras do acampamento encheram três páginas. A chefe elogiou: até os menores entenderam tudo. Na véspera, com a tarde livre, Iberê foi pendurá-las na entrada. A tabuleta era do tamanho de um pão. Ele a virou, e o outro lado também era. Então pegou uma folha nova e escreveu no alto: “O que não pode faltar?”',
          source('História escrita para este livro.'),
        ],
        q: 'Iberê voltou ao planejamento porque descobriu que',
        right: [
          'o espaço era menor do que ele supunha',
          'Três páginas não cabem em um pão. Mudou o lugar do texto, mudou o plano.',
        ],
        wrong: [
          [
            'o público era mais novo do que ele supunha',
            'Havia crianças menores, e elas entenderam tudo.',
          ],
          [
            'o prazo era mais curto do que ele supunha',
            'Era véspera, mas ele tinha a tarde livre.',
          ],
          [
            'o assunto era mais sério do que ele supunha',
            'O assunto continuou o mesmo: as regras do acampamento.',
          ],
          [
            'o texto era mais fraco do que ele supunha',
            'A chefe o elogiou. O texto era bom, e comprido.',
          ],
        ],
      },
      {
        text: [
          '**Tonha:** O título é um achado, e o fim me pegou de surpresa. E que alívio um poema sem “coração” e “canção”! Nota alta.',
          '**Robson:** O título é ótimo. O fim, também. Mas cada linha acaba para um lado, e o meu ouvido ficou esperando. Perdeu um ponto comigo.',
          source('Notas de dois jurados, escritas para este livro.'),
        ],
        q: 'Com a mesma rubrica na mão, os dois jurados discordam sobre',
        right: [
          'a falta de rimas no fim dos versos',
          'Para Tonha é um alívio; para Robson, uma falta. O critério é o mesmo, e o gosto não.',
        ],
        wrong: [
          ['a força do título dado ao poema', 'Um achado, ótimo: aí os dois estão de acordo.'],
          [
            'a surpresa que se guardou para o fim',
            'Ela agradou aos dois, cada um com suas palavras.',
          ],
          [
            'o tamanho das linhas do poema',
            'Robson fala de como as linhas acabam, e não de quanto medem.',
          ],
          [
            'o tema de amor escolhido pelo autor',
            '“Coração” e “canção” são citados porque rimam. O tema, ninguém contou.',
          ],
        ],
      },
      {
        text: [
          '**Régua para recado de porta:** 1. Diz aonde fui. 2. Diz quando volto. 3. Outra pessoa leu e entendeu.',
          '**Quinta versão:** “Fui ao dentista. Volto às quatro. *Ágata*”',
          'Ágata trocou “dentista” por “doutor dos dentes”, destrocou, tirou uma vírgula e pôs de volta. Está sozinha no corredor desde as duas, com a fita adesiva na mão.',
          source('História escrita para este livro.'),
        ],
        q: 'Segundo a régua, o próximo passo de Ágata deveria ser',
        right: [
          'mostrar o recado a um vizinho',
          'Os dois primeiros critérios estão cumpridos. O terceiro pede um leitor, e ela está sozinha.',
        ],
        wrong: [
          [
            'prender o recado na porta como está',
            'A fita está pronta, e o recado parece bom. Falta o terceiro critério.',
          ],
          [
            'reescrever a parte que diz aonde foi',
            '“Ao dentista” diz tudo. O doutor dos dentes só ocupa mais linha.',
          ],
          ['acrescentar a hora em que vai voltar', 'A hora está lá desde o começo: às quatro.'],
          [
            'planejar de novo para quem ele é',
            'É para quem bater à porta. Um recado de porta já nasce com leitor.',
          ],
        ],
      },
    ],
  },
});
