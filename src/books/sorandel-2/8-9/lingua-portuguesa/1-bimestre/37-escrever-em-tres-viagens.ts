import { heading, list, source, table, topic } from '#book/write.ts';
import { evaluate, sequence } from './pieces.ts';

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
          '**Quarta:** Meu tio Denílson é distraído e filatelista. Ontem, pôs a carta na gaiola e o alpiste no envelope. Mora com um canário.',
          '**Sexta:** Meu tio Denílson é distraído e filatelista, isto é, junta selos do mundo inteiro. Ontem, pôs a carta na gaiola e o alpiste no envelope.',
          source('Duas versões de um texto, escritas para este livro.'),
        ],
        q: 'Qual foi a principal mudança de quarta para sexta?',
        right: [
          'Uma palavra difícil recebeu explicação',
          'Depois do “isto é”, qualquer leitor sabe o que faz um filatelista.',
        ],
        wrong: [
          [
            'Uma qualidade do tio ganhou um exemplo',
            'A carta na gaiola mostra o tio distraído, e já estava lá na quarta.',
          ],
          ['Um assunto novo tomou o lugar do antigo', 'O assunto é o tio nas duas versões.'],
          [
            'Uma opinião foi trocada por informações',
            '“Distraído” é uma opinião e continua na primeira frase.',
          ],
          [
            'Um detalhe repetido saiu do fim da frase',
            'O canário saiu, mas só tinha sido citado uma vez.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Nível', 'A descrição do portão…'],
            ['1', 'diz como ele é'],
            ['2', 'diz como ele é e o compara com outra coisa'],
            ['3', 'faz tudo o que pede o nível 2 e ainda traz um som'],
          ),
          source('Rubrica escrita para este livro.'),
        ],
        q: 'Cinco alunos descreveram o mesmo portão. Qual descrição alcança o nível 3?',
        right: [
          'O portão é torto e canta como um galo rouco',
          'Diz como ele é, compara com um galo e faz barulho. Os três pedidos foram atendidos.',
        ],
        wrong: [
          [
            'O portão é velho, azul e range de madrugada',
            'Há um som, e falta a comparação que o nível 2 já pedia.',
          ],
          [
            'O portão é largo e lembra a boca de um peixe',
            'Tem qualidade e comparação: nível 2. Peixe não canta.',
          ],
          [
            'O portão é pesado, baixo e cheira a tinta nova',
            'São três características e nenhuma comparação. O cheiro não conta como som.',
          ],
          [
            'O portão é alto e magro como um homem de terno',
            'A comparação é ótima. Para o nível 3, ele ainda precisa se fazer ouvir.',
          ],
        ],
      },
      {
        text: [
          'Asafe, entrei na sua história pela janela, junto com o gato, e logo gostei da casa. Ri na cozinha. No corredor, você me deixou com medo, e o medo veio na hora certa. O bicho pôs a pata no trinco do porão, a porta rangeu, eu virei a folha. E ali estava a lista de compras da sua mãe. *Jaqueline*',
          source('Devolutiva escrita para este livro.'),
        ],
        q: 'Pela devolutiva, Asafe ainda precisa trabalhar',
        right: [
          'o desfecho, que não foi escrito',
          'A porta do porão se abre, e a folha seguinte fala de compras. Falta o fim.',
        ],
        wrong: [
          ['a abertura, que demora a prender', 'Ela entrou pela janela e logo gostou da casa.'],
          [
            'a ordem, que atrapalha o suspense',
            'O medo veio na hora certa. A ordem está ajudando.',
          ],
          [
            'o humor, que não combina com o medo',
            'Ela riu na cozinha e temeu no corredor, sem se queixar.',
          ],
          [
            'o cenário, que ficou sem descrição',
            'Janela, cozinha, corredor, porão: ela andou pela casa inteira.',
          ],
        ],
      },
      {
        text: [
          '**Régua das receitas.** **Ainda não:** os passos estão em fila, mas pedem “uma pitada de sol” e “duas colheres de mal”. **Quase:** sobrou uma letra trocada, e o bolo sai assim mesmo. **Já:** quem cozinha lê do começo ao fim sem pegar o lápis.',
          source('Rubrica escrita para este livro.'),
        ],
        q: 'Que critério essa rubrica usa para medir uma receita?',
        right: [
          'a correção das palavras',
          'Sol por sal, mal por mel: os níveis contam letras trocadas, e o lápis é para consertá-las.',
        ],
        wrong: [
          [
            'a clareza das medidas',
            'Pitada e colheres aparecem, mas ninguém se queixa da quantidade.',
          ],
          [
            'a graça dos exemplos',
            'A pitada de sol é engraçada. Na régua, ela vale o nível mais baixo.',
          ],
          ['a ordem dos passos', 'Até no primeiro nível os passos já estão em fila.'],
          ['a riqueza dos detalhes', 'Nenhum nível pede mais informações sobre o bolo.'],
        ],
      },
      {
        text: [
          'Gaia escreveu o rótulo do seu doce: “Doce de cupuaçu feito por mim, que aprendi com a Tonha, que aprendeu com o rádio, numa tarde em que faltou luz. Azedinho. Depois de aberto, guarde na geladeira.” A letra ficou linda. Na feira, os fregueses giravam o pote nas mãos, três voltas inteiras, e iam embora tontos.',
          source('História escrita para este livro.'),
        ],
        q: 'O que falta fazer com o rótulo de Gaia?',
        right: [
          'cortes, para que se leia de uma olhada',
          'Três voltas são demais para um pote. O rádio e a falta de luz podem ficar em casa.',
        ],
        wrong: [
          [
            'um plano, para saber o que ele anuncia',
            'É um doce de cupuaçu, e isso vem nas primeiras palavras.',
          ],
          ['um rascunho, para pôr a ideia no papel', 'As ideias já estão no papel, e até demais.'],
          [
            'uma cópia, para que a letra fique legível',
            'A letra é linda. O que cansa é a viagem em volta do pote.',
          ],
          [
            'detalhes, para dar vontade de provar',
            '“Azedinho” já dá água na boca. Mais detalhes dariam outra volta.',
          ],
        ],
      },
      {
        text: [
          '**O que marquei:** ✔ tem título ✔ diz onde foi ✔ diz quando foi ✔ conta quem correu ✔ tem fim',
          '**O que escrevi:** *A grande corrida dos patos.* Foi na lagoa do Tucumã. Largaram sete, todos da Ágata. Às vezes paravam para comer. Ganhou o único que não sabia que era uma corrida.',
          source('Autoavaliação e texto escritos para este livro.'),
        ],
        q: 'Que marca Messias ainda não podia ter feito em sua autoavaliação?',
        right: [
          'a de que informa quando tudo aconteceu',
          '“Às vezes” fala das paradas. O dia e a hora da corrida não estão em lugar nenhum.',
        ],
        wrong: [
          ['a de que informa onde tudo aconteceu', 'Na lagoa do Tucumã, logo na primeira frase.'],
          [
            'a de que conta quem participou',
            'Sete patos da Ágata. Os nomes deles a lista não pedia.',
          ],
          [
            'a de que anuncia o assunto no título',
            'O título está em itálico, e promete patos e corrida.',
          ],
          [
            'a de que termina com um resultado',
            'Ganhou um pato que nem competia. É um resultado e tanto.',
          ],
        ],
      },
      {
        text: [
          'As regras do acampamento encheram três páginas, com letra miúda e a palavra “vedado” sete vezes. A chefe elogiou. Na porta da barraca, Iberê encontrou os campistas: onze meninos de seis anos, um deles mastigando a página dois. Ele pegou uma folha nova e escreveu no alto: “Não pode. Pode. Chame um adulto.”',
          source('História escrita para este livro.'),
        ],
        q: 'Iberê voltou ao planejamento porque descobriu que',
        right: [
          'o público era mais novo do que ele supunha',
          'Meninos de seis anos não leem três páginas. Mudou o leitor, mudou o plano.',
        ],
        wrong: [
          [
            'o espaço era menor do que ele supunha',
            'Havia papel de sobra. Ele passou a usar menos por causa de quem lia.',
          ],
          [
            'o prazo era mais curto do que ele supunha',
            'Os campistas chegaram, mas ninguém lhe pediu pressa.',
          ],
          [
            'o assunto era mais sério do que ele supunha',
            'O assunto continuou o mesmo: o que pode e o que não pode.',
          ],
          [
            'o texto era mais fraco do que ele supunha',
            'A chefe o elogiou. Para adultos, talvez servisse.',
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
          '**Régua para recado de porta:** 1. Diz aonde fui. 2. Diz quando volto. 3. Cabe em duas linhas.',
          '**Quinta versão:** “Fui ao dentista. Volto às quatro. *Ágata*”',
          'Ágata trocou “dentista” por “doutor dos dentes”, destrocou, tirou uma vírgula, pôs de volta e mudou de caneta. São dez para as quatro.',
          source('História escrita para este livro.'),
        ],
        q: 'Segundo a régua, o próximo passo de Ágata deveria ser',
        right: [
          'prender o recado na porta como está',
          'Os três critérios foram cumpridos. Se ela continuar revisando, vai voltar antes de sair.',
        ],
        wrong: [
          [
            'reescrever a parte que diz aonde foi',
            '“Ao dentista” diz tudo. O doutor dos dentes só ocupa mais linha.',
          ],
          [
            'acrescentar a hora em que pretende voltar',
            'A hora está lá: às quatro. Ela é que já está chegando.',
          ],
          [
            'pedir a um leitor que aponte melhoras',
            'Em um texto comprido, ajudaria. Este já fez o que a régua pedia.',
          ],
          [
            'começar pelo plano e mudar o objetivo',
            'O objetivo é avisar quem bater à porta, e o recado avisa.',
          ],
        ],
      },
    ],
  },
});
