/*
 * Builds one lesson on Brazilian and street dances as a single literal handed to `topic` and
 * exported as the default, with no logic of its own beyond calls to the imported helpers. The
 * reading runs from the umbrella story through formations seen from above to the policing of
 * samba, and the later sections lean on it: the open questions reuse the signed pandeiro and the
 * umbrella, and the last quiz item has no passage and is answered from the opening story. Plain
 * strings and helper results sit side by side in the same arrays, so array order is the order of
 * the argument. Only the rhythm data comes from a separate module; the other wording is written
 * inline.
 */
import { callout, figure, films, heading, picker, source, steps, topic } from '#book/write.ts';
import { danceBeat } from './activities/dance-beat/record.ts';
import { rhythms } from './activities/dance-beat/rhythms.ts';
import { vote } from './pieces.ts';

/**
 * In the quiz, `right` is one pair of answer and explanation, while `wrong` is a list of such
 * pairs, four per question here. Explanations quote their passage, so edit both together. In the
 * salon rules, the explanation “Pausa, água, fim do bis e vento” follows the four `steps` in
 * order, and a wrong answer cites “a quarta regra”; reordering the steps breaks both. The letter
 * turns on its figures: forty plates against three point to lost customers, not noise. For the
 * square, the clues exist only in the drawing and its `alt`, so two facing groups, the brown
 * rectangle and the spiral must stay in both.
 */
export default topic({
  id: 'c03',
  title: 'Danças Brasileiras e de Rua',
  skills: ['EM13LGG503'],

  reading: [
    'Um guarda-chuva serve para três coisas: chuva, sol e polícia.',
    'Recife, fim do século XIX. Bandas militares desfilam no carnaval, cada uma com a sua torcida. Na frente vão os capoeiras, que abrem caminho a pernadas e, quando preciso, a porrete. Como o porrete dava cadeia, conta-se que muitos o trocaram por um guarda-chuva. Ninguém prende um homem prevenido.',
    'A pernada virou passo. O guarda-chuva encolheu, ganhou cores e virou **sombrinha**. E a confusão toda, que fervia, virou **frevo**.',

    heading('Suba no telhado'),
    'No ano passado você reconheceu danças olhando para os pés. Desta vez, olhe de cima.',
    figure('03-do-alto.svg', {
      alt: 'Quatro festas vistas do alto. Forró: pares juntos, espalhados por uma sala. Samba: uma roda com uma pessoa no meio e três músicos. Frevo: uma multidão com sombrinhas segue uma banda por uma rua estreita. Breaking: duas turmas frente a frente e, entre elas, uma pessoa que gira sobre um papelão.',
      caption: 'O desenho que as pessoas fazem no chão se chama formação.',
    }),
    'Cada **formação** responde a um lugar. Numa rua lotada não se vai para os lados, e então se pula e se agacha. Numa sala pequena, o par se junta e os pés arrastam. Numa roda, quem está no meio fala com o corpo, e as palmas respondem. Numa calçada dura, um pedaço de papelão vira palco. Quem quer entender uma dança pergunta **onde** e **para quê** se dançava aquilo.',

    picker('dancas', {
      title: 'Quatro danças e a vida delas',
      instruction: 'Escolha uma dança.',
      firstOpen: false,
      items: [
        {
          emoji: '🪗',
          title: 'Forró',
          heading: '🪗 Forró - do sertão para o mundo',
          text: 'O nome vem, ao que tudo indica, de *forrobodó*, um baile barulhento. Que seja o inglês *for all* é lenda. Com Luiz Gonzaga, a partir dos anos 1940, sanfona, zabumba e triângulo ganharam o rádio, e migrantes os levaram ao país inteiro. Em 2021, as matrizes do forró viraram patrimônio cultural do Brasil.',
        },
        {
          emoji: '🥁',
          title: 'Samba',
          heading: '🥁 Samba - resistência afro-brasileira',
          text: 'Nasceu em rodas de africanos e de seus descendentes, na Bahia e no Rio de Janeiro, com pandeiro, viola ou cavaquinho e muita palma. Já foi caso de polícia, e hoje tem avenida. O samba de roda do Recôncavo Baiano recebeu da Unesco, em 2005, o título de patrimônio da humanidade.',
        },
        {
          emoji: '☂️',
          title: 'Frevo',
          heading: '☂️ Frevo - velocidade e acrobacia pernambucana',
          text: 'Vem de *ferver*, dito à moda da rua: *frever*. Trompetes e trombones disparam, e o passista responde com tesouras, molas e parafusos, que são nomes de passos. É patrimônio do Brasil desde 2007 e entrou na lista da Unesco em 2012. Ninguém conseguiu ainda dançá-lo com preguiça.',
        },
        {
          emoji: '🤸',
          title: 'Dança de rua',
          heading: '🤸 Dança de Rua - da periferia às Olimpíadas',
          text: 'Nos anos 1970, em festas do Bronx, em Nova York, os DJs esticavam o *break*, o trecho do disco em que só sobra a percussão. Quem esperava por ele para dançar virou *b-boy* ou *b-girl*. O breaking esteve nos Jogos Olímpicos de Paris, em 2024, e só naquela edição.',
        },
      ],
    }),
    films('Veja passistas de frevo', 'passistas de frevo Recife passos'),

    heading('Por que prender um pandeiro?'),
    'Rio de Janeiro, começo do século XX. A caminho de uma festa, o sambista João da Baiana tem o pandeiro apreendido pela polícia. Um senador que gostava de ouvi-lo manda fazer outro e grava nele uma dedicatória. Dali em diante, João mostra o couro assinado, e o guarda deixa passar.',
    'A história é divertida até a gente pensar nos que não conheciam senador nenhum. Capoeira era crime no Código Penal de 1890, e uma roda de gente negra, com tambor, bastava para chamar os guardas. Continuar dançando era um modo de dizer “estamos aqui”. Isso é **resistência cultural**.',
    'Em São Paulo, nos anos 1980, a cena se repetiu com outro figurino. Na rua 24 de Maio, jovens punham um papelão na calçada e um rádio do lado. Um deles, Nelson Triunfo, vinha do sertão de Pernambuco. Às vezes a roda acabava na delegacia. Na semana seguinte, havia mais gente e mais papelão.',

    callout(
      'A dança do lugar apertado',
      'Na carteira, ou de pé entre duas delas, descubra tudo o que dá para mexer sem encostar em nada. Escolha quatro movimentos e repita-os em sequência, contando até oito. Ensine a sequência a um colega. Se um dia ela for parar num salão enorme, é provável que continue pequena.',
    ),
  ],

  activities: [
    danceBeat('ritmo', { title: 'Acerte o ritmo', rhythms }),
    vote('poll03', 'Uma dança de rua vai valer medalha. O que você diz?', [
      [
        'Ótimo: agora vão respeitar',
        'A prefeitura arruma o piso da praça e põe um cadeado. Para treinar, é preciso inscrição.',
      ],
      [
        'Cuidado: nota não mede estilo',
        'Você escreve aos jurados. Eles respondem com uma tabela, e a última linha dela diz “originalidade”.',
      ],
      [
        'Tanto faz: a roda continua',
        'Na quinta-feira há roda, como sempre. Chegam três novatos, que viram tudo pela televisão.',
      ],
    ]),
  ],

  questions: [
    {
      ask: 'Desenhe, vista do alto, uma festa que você conhece. O que a formação conta sobre ela?',
      hint: 'Use bolinhas para as pessoas e setas para o caminho delas. Num aniversário, por exemplo, as bolinhas correm para a mesa e depois se espalham em grupos da mesma idade. Quem fica no centro? Quem fica junto da parede? Mude uma bolinha de lugar e pense no que aconteceria.',
    },
    {
      ask: 'João da Baiana se salvou com uma assinatura. Isso resolveu o problema?',
      hint: 'Escreva a cena de outro músico, na mesma rua, com um pandeiro sem dedicatória. Pense num portão que só se abre para quem é amigo do porteiro: quem entra fica contente, e o portão continua ali. O que teria de mudar para que nenhum pandeiro precisasse de assinatura?',
    },
    {
      ask: 'Um objeto de defesa virou enfeite de dança. Que objeto de hoje poderia fazer um caminho parecido?',
      hint: 'Procure algo que as pessoas já carregam por necessidade. Um capacete de moto, digamos, protege, esconde e faz barulho quando se bate nele. Que movimento ele permite? Que movimento ele impede? O primeiro passo da dança costuma estar no jeito de segurar a coisa.',
    },
  ],

  curiosities: [
    'A palavra “frevo” apareceu num jornal do Recife em 9 de fevereiro de 1907. Nesse dia, todo ano, a cidade faz festa para uma palavra. ☂️',
    'Muito triângulo de forró é feito de vergalhão, o ferro das obras. Em algum lugar há uma parede esperando. 🔺',
    'No Bronx, os dançarinos procuravam caixas de geladeira. Era o papelão maior e mais liso. Quem comprava geladeira ganhava amigos. 📦',
    'Um dos passos do frevo se chama saca-rolha. Tentei. Fiquei enroscado até a quarta-feira de cinzas. 🍾',
  ],

  quiz: {
    id: 'q03',
    questions: [
      {
        text: [
          'Evilásio alugou o salão sem medir. Cabiam trinta pares, e vieram cinquenta. Na primeira hora, um rapaz quase brigou por causa de um pé, e uma senhora tropeçou no cachorro e dançou com ele meia música. Lá pelas dez, os pares subiam e desciam no mesmo ladrilho, como rolhas na água. De madrugada, com o salão quase vazio, continuavam assim, no meio daquele espaço todo.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'Na crônica, o novo modo de dançar nasceu',
        right: [
          'do aperto',
          'Sem lugar para os lados, só restava subir e descer. O costume ficou depois que o aperto passou.',
        ],
        wrong: [
          [
            'do calor',
            'Com cinquenta pares devia fazer calor. O que mudou o passo foi o ladrilho.',
          ],
          ['de uma briga', 'Ela quase aconteceu, e o pé seguiu dançando.'],
          ['de um tropeço', 'Dele nasceu meia música com um cachorro. Ninguém imitou.'],
          ['de uma aposta', 'Ninguém apostou nada. As rolhas são uma comparação.'],
        ],
      },
      {
        text: [
          'Senhor redator, a roda de samba da esquina começa às oito, quando as crianças dormem. O surdo faz tremer os copos do meu balcão. De manhã há casca de amendoim pela calçada. São pessoas educadas, não nego. Ontem me deram boa-noite com a boca cheia do caldo de dona Judite, que já vende quarenta pratos na porta do meu restaurante. Eu vendi três. Peço providências contra o barulho.',
          source('Carta a um jornal, escrita para este livro.'),
        ],
        q: 'O que mais incomoda o autor da carta é',
        right: [
          'a perda de fregueses',
          'Quarenta pratos a três. O barulho entra no pedido porque soa melhor do que a inveja.',
        ],
        wrong: [
          ['a altura do som', 'É o que ele pede para resolver. Leia a conta que vem logo antes.'],
          ['o horário da festa', 'Ele cita as crianças, e não volta a falar delas.'],
          ['a sujeira da calçada', 'São cascas de amendoim. Incomodam, e uma vassoura resolve.'],
          [
            'a origem dos dançarinos',
            'A perseguição ao samba teve muito disso. Nesta carta, o que dói é o caixa do restaurante.',
          ],
        ],
      },
      {
        text: [
          figure('03-quiz-praca.svg', {
            alt: 'Uma praça vista do alto. Cinco pessoas de azul estão à esquerda, cinco de vermelho à direita, viradas umas para as outras. Entre elas há um retângulo marrom no chão, e uma seta em espiral em volta da pessoa que está nele. Ao fundo, uma caixa de som.',
            caption: 'Sábado à tarde, vista da torre da igreja.',
          }),
        ],
        q: 'O que se dança nessa praça é',
        right: [
          'breaking',
          'Duas turmas frente a frente, um papelão, um giro e música de disco: é uma batalha.',
        ],
        wrong: [
          ['forró', 'No forró as bolinhas andam de duas em duas, juntinhas.'],
          ['frevo', 'O frevo segue a banda pela rua, e não fica parado em dois grupos.'],
          ['samba de roda', 'Também há alguém no meio. Faltam a roda fechada e os músicos.'],
          ['marabaixo', 'As saias giram em volta dos tambores, e aqui não há tambor.'],
        ],
      },
      {
        text: [
          '**Combinados do salão**',
          steps(
            'A cada cinco músicas, uma de disco.',
            'Quem pedir frevo leva água ao trombone.',
            'Bis, até as onze. Depois, só assobiando.',
            'Par que dançar quatro seguidas vai abanar a sanfona.',
          ),
          source('Aviso escrito para este livro.'),
        ],
        q: 'O que esses combinados têm em comum é a intenção de',
        right: [
          'poupar os músicos',
          'Pausa, água, fim do bis e vento: cada regra dá fôlego a quem toca.',
        ],
        wrong: [
          [
            'misturar os pares',
            'A quarta regra separa um par por uns minutos. As outras nem falam de par.',
          ],
          ['variar os estilos', 'Há frevo e há disco. O que se repete, porém, é o descanso.'],
          ['acalmar os vizinhos', 'O bis acaba às onze, e a música de disco continua.'],
          ['animar os tímidos', 'Nenhuma regra chama ninguém para a pista.'],
        ],
      },
      {
        q: 'Conta-se que um destes objetos era usado como defesa, na rua, antes de virar parte da dança. Foi',
        right: [
          'a sombrinha',
          'Era um guarda-chuva comum, na mão dos capoeiras que iam à frente das bandas do Recife.',
        ],
        wrong: [
          ['o papelão', 'Ele protege o corpo do chão áspero, e não de outra pessoa.'],
          ['o pandeiro', 'A polícia o apreendia como se fosse arma. Nunca foi.'],
          ['o tamanco', 'No fandango, ele bate no assoalho e marca o ritmo.'],
          ['o triângulo', 'É de ferro, e o único trabalho dele é tocar agudo.'],
        ],
      },
    ],
  },
});
