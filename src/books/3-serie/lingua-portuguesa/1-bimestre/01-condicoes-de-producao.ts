/*
 * Describes one topic of the Portuguese book, about what a text reveals of the situation it was
 * made in. A reading built around an old tape leads to two activities, two open questions and a
 * quiz of five. The parts lean on each other: the tape's message comes back as the analyser's
 * first sample, and the analyser's third sample is the sentence she marks in the next activity.
 * Whoever rewords one of these has to reword its twin.
 */
import { callout, figure, heading, markedText, quote, source, topic } from '#book/write.ts';
import { textAnalyser } from './activities/text-analyser/record.ts';

/**
 * In the marked text, each piece in double brackets is looked up in `notes` by its exact wording,
 * so `sem água` needs its space and its accent in both places. In the quiz, `right` pairs the
 * answer with its explanation, while each entry in `wrong` holds an answer alone. The answers hang
 * on small details of the texts: the letter is written on a Monday and says “amanhã”, so the
 * driving test is on Tuesday, although the cousin reads it on Friday. Changing a day, a number or
 * a name there can change which answer is right.
 */
export default topic({
  id: 'c01',
  title: 'Condições de produção',
  skills: ['EM13LP01'],

  reading: [
    'Quando trocaram o forno da padaria, caiu de trás dele uma fita cassete sem etiqueta. Xisto, que cuida do som do programa, ainda tinha onde tocá-la. Saíram quarenta segundos de chiado e uma voz de mulher:',
    quote(
      'Aqui ainda é noite, e a luz só chega às seis. Diga ao Nereu que o rádio novo pega daí também. E que eu já parei de esperar na janela.',
      'gravação inventada para este livro',
    ),
    'Quem era ela? Ninguém sabia. Jussara, então, leu a fita de trás para a frente: em vez de ir do autor ao texto, foi do texto ao autor.',

    heading('Palavras que apontam'),
    '*Aqui*, *ainda*, *daí*, *eu*. Sozinhas, elas não dizem nada: precisam de um lugar, de uma hora e de duas pessoas. Quem gravou estava longe de quem iria ouvir, e numa cidade em que a energia tinha horário. Chama-se **dêixis** esse jeito que a língua tem de apontar para fora do texto.',
    figure('01-fita.svg', {
      alt: 'Uma fita cassete solta três pedaços de fita. Cada um leva uma palavra a um desenho: “aqui”, a uma casa no escuro; “parei”, a uma janela vazia; “Nereu”, a duas pessoas que se conhecem.',
      caption: 'A fita não tem etiqueta. Precisa?',
    }),

    heading('O que já vem dentro'),
    '“Já *parei* de esperar.” Então ela esperava. Ninguém afirmou isso, e mesmo assim está lá, preso ao verbo: é um **pressuposto**. Faça o teste e negue a frase: “não parei de esperar”. A espera continua de pé.',
    'Talvez haja mais um recado, por baixo: “não precisa voltar”. Esse é um **subentendido**. Quem o tira da frase é o ouvinte, e a dona da voz poderá sempre responder: “Eu não falei nada disso”.',

    heading('Quem foi convidado'),
    'Ela não explica quem é Nereu, nem que rádio é esse. Não precisa. O **leitor previsto**, aquele que um texto imagina do outro lado, já sabe. Nós, que chegamos trinta anos depois, tropeçamos nos buracos. Veja o que um texto explica e o que ele pula, e você saberá para quem a mesa foi posta.',
    'Lugar, época, meio, quem fala, quem deve ouvir, com que intenção: são as **condições de produção**. Elas não cercam o texto, como uma moldura. Moram nele, como o cheiro de pão naquela fita.',
    callout(
      'Sem a assinatura',
      'Cubra o nome de quem escreveu o último bilhete que você recebeu. Que palavra entrega a pessoa?',
    ),
  ],

  activities: [
    textAnalyser('c01', {
      title: 'O que a máquina vê?',
      instruction:
        'Ela conta letras e procura palavras numa lista. Teste os três textos, que são inventados, e depois escreva um que a engane.',
      samples: [
        {
          title: 'A fita',
          text: 'Aqui ainda é noite, e a luz só chega às seis. Diga ao Nereu que o rádio novo pega daí também. E que eu já parei de esperar na janela.',
        },
        {
          title: 'Um aviso',
          text: 'Conforme a ata da última reunião, o ensaio do coral passa para as 19 horas. Ficam mantidos o salão, o piano e o cachorro que dorme debaixo dele.',
        },
        {
          title: 'Um elogio?',
          text: 'Que maravilha, terceira segunda-feira sem água! Parabéns a todos os envolvidos!',
        },
      ],
    }),
    markedText('c01', {
      title: 'E o que você vê?',
      instruction:
        'Para a máquina, o elogio era um apelo emocional. Toque no que ela não entendeu.',
      text: [
        '“Que [[maravilha]], [[terceira]] segunda-feira [[sem água]]! Parabéns a todos os [[envolvidos]]!”',
      ],
      notes: {
        maravilha:
          '**Diz o contrário.** Sem água, ninguém se maravilha. Só quem conhece a situação percebe a ironia.',
        terceira:
          '**Pressupõe outras duas.** A queixa tem história, e o texto não precisou contá-la.',
        'sem água':
          '**Entrega o lugar.** Quem escreve mora onde a torneira secou, e escreve para vizinhos.',
        envolvidos: '**Não dá nome a ninguém.** O leitor previsto sabe muito bem de quem se trata.',
      },
    }),
  ],

  questions: [
    {
      ask: 'Escreva um recado de três linhas que só uma pessoa no mundo entenderia por inteiro. Depois, faça a lista do que um estranho perderia.',
      hint: 'Comece por algo que vocês viveram juntos e dê a isso um apelido. “Leve o guarda-chuva do tio Zé” pode querer dizer “não confie na previsão”. Na lista, separe os buracos: quais são de lugar, quais são de tempo, quais são de gente?',
    },
    {
      ask: 'Daqui a cem anos, alguém acha a última mensagem que você mandou. O que ela deduz sobre o nosso tempo, e em que se engana?',
      hint: 'Leia a mensagem como se fosse de outro planeta. “Me liga quando chegar” conta que havia um aparelho para falar de longe, e que alguém se preocupava. Mas a pessoa do futuro pode achar que “liga” era acender uma luz. Procure uma dedução certa e um engano bonito.',
    },
  ],

  quiz: {
    questions: [
      {
        text: [
          'A chave dorme na samambaia. A janela do quarto não fecha, mas hoje não chove. Pão, só há para um café. Se ouvir passos no forro, é o gambá: ele sai às onze e volta às cinco, e às cinco o seu ônibus já passou. Não se apaixone pelo fogão, que está prometido à minha irmã. Fico devendo um abraço igual ao do Natal. *Alvina*',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'O leitor previsto por esse bilhete é alguém que',
        right: [
          'passará ali uma noite',
          'O tempo de hoje, o pão de um só café, o ônibus antes das cinco: tudo foi calculado para uma noite. Quem recebe o bilhete já abraçou Alvina no Natal, mas precisa de explicação até para a janela.',
        ],
        wrong: [
          ['conhece bem aquela casa'],
          ['nunca viu quem escreve'],
          ['pensa em comprar a casa'],
          ['morou ali na infância'],
        ],
      },
      {
        text: [
          'A banda Maré Cheia voltou a se separar. Foi ontem, em São Luís, na terceira música. O baterista tinha entrado no sábado. O vocalista, que é padeiro, saiu do palco direto para o forno. A entrada era franca, e ninguém pediu o dinheiro de volta.',
          source('Notícia inventada para este livro.'),
        ],
        q: 'A notícia afirma quase tudo o que conta. O que ela apenas pressupõe?',
        right: [
          'que a banda já se separara',
          'Só volta a se separar quem se separou antes, e isso a notícia não chega a contar. O baterista recente e o vocalista padeiro estão ditos com todas as letras.',
        ],
        wrong: [
          ['que o baterista era recente'],
          ['que o vocalista é padeiro'],
          ['que o show não foi cobrado'],
          ['que tudo se deu em São Luís'],
        ],
      },
      {
        text: [
          'Escrevo na segunda-feira, à luz do posto. O malote só sai na quarta, e você vai ler isto na sexta, com os pés na bacia, que eu conheço a minha prima. Não faz mal. Amanhã é a prova de direção. Quando esta carta chegar, já sei dirigir ou já sei pedir carona. No sábado, telefono e conto.',
          source('Carta escrita para este livro.'),
        ],
        q: 'A prova de direção acontece na',
        right: [
          'terça-feira',
          '“Amanhã” se conta do dia em que a carta é escrita, a segunda. Para a prima, que lê na sexta, o dia seguinte é sábado, mas quem aponta é quem escreve.',
        ],
        wrong: [['quarta-feira'], ['quinta-feira'], ['sexta-feira'], ['sábado']],
      },
      {
        text: [
          'Prometi falar pouco e chorar menos. Tenho dela trezentas fotografias, quase todas tremidas. Ensinei-a a somar frações, a frear a bicicleta e a trancar a porta, e só a última lição não pegou. Hoje ela entrou aqui pelo meu braço e vai sair pelo seu, Vinícius. O quarto fica como está, por precaução.',
          source('Discurso de casamento escrito para este livro.'),
        ],
        q: 'Quem faz esse discurso é',
        right: [
          'o pai da noiva',
          'Foi ele que a levou pelo braço, e é na casa dele que há um quarto à espera. As frações e as fotos lembram outros ofícios, mas são coisas de quem a viu crescer.',
        ],
        wrong: [
          ['o fotógrafo da festa'],
          ['um professor da noiva'],
          ['o padre que os casou'],
          ['um irmão do noivo'],
        ],
      },
      {
        text: [
          '— Davina, você vem ao ensaio de sábado?',
          '— A sanfona pesa onze quilos, a ladeira continua no mesmo lugar, e o seu carro, pelo que se ouve daqui, já saiu da oficina.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'O que Davina dá a entender?',
        right: [
          'que precisa de uma carona',
          'Peso, ladeira, carro consertado: ela põe as parcelas e deixa a soma para ele. É um subentendido, e ela ainda pode dizer que só falava do motor.',
        ],
        wrong: [
          ['que prefere não ir'],
          ['que vai chegar atrasada'],
          ['que levará outra pessoa'],
          ['que ainda não decidiu'],
        ],
      },
    ],
  },
});
