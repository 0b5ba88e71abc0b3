/*
 * Assembles a unit on arguing, listening and changing one's mind in a school assembly, exported as
 * one object. Its single topic still sits in an array, the same form the units with two topics
 * use. Control passes through the helpers once, at import: statements and complete produce the two
 * activities, and table and source prepare passage parts that stand beside plain strings in each
 * question's text. Modules are evaluated once, so importers share this same object, and a change
 * made to it by one would be seen by the others.
 */
import { source, table, type Section } from '#book/write.ts';
import assembleia from './15-assembleia.ts';
import { complete, statements } from './pieces.ts';

/**
 * Some passages contain planned mistakes that must survive editing. In the garden table, “cerca
 * baixa, de bambu” sits under “Pergunto” although it is a proposal; moving it to “Proponho” would
 * leave that question without an answer. The ** marks in the guitar speech matter too, since the
 * stem asks about the highlighted sentence, while the appeal to authority and the false dilemma
 * lie outside it as wrong options. Numbers must agree with feedback: two hundred pupils with each
 * pen give the “quatrocentas” mentioned there. The pen speech must also stay silent on who paid,
 * because that gap is the right answer.
 */
export default {
  id: 't15',
  title: 'Mudar de ideia em público',
  about: 'Uma proposta entra na assembleia e sai outra',
  group: 'Opinião em jogo',
  topics: [assembleia],

  curiosities: [
    'Em Atenas, há 2.400 anos, muitos cargos eram sorteados. Havia até uma máquina de pedra para isso, com fichas e tudo. 🎲',
    'Em Glarus, na Suíça, os cidadãos ainda votam leis na praça, de mão levantada, uma vez por ano. Leve guarda-chuva. ✋',
    'No Parlamento britânico, duas linhas vermelhas no tapete separam os lados. A distância, dizem, é a de duas espadas. ⚔️',
    'Em latim, “votum” era uma promessa feita aos deuses. Daí vêm o voto, o devoto e, com sorte, a promessa cumprida. 🗳️',
  ],

  activities: [
    statements(
      't15',
      [
        'Para discordar bem de alguém, pode ser útil começar concordando.',
        true,
        'Dalva aceitou metade do que Hugo dizia. Foi a outra metade que ele mudou.',
      ],
      [
        'Quem muda de posição no meio da assembleia mostra que não tinha pensado no assunto.',
        false,
        'Solano tinha pensado, e com um primo mordido. Mudou quando o caso mudou.',
      ],
      [
        'O bem comum é a proposta que recebe o maior número de votos.',
        false,
        'O voto diz o que a maioria quer. O bem comum conta também com quem ia perder.',
      ],
      [
        'Um estudo bem-feito serve de prova em qualquer escola onde for citado.',
        false,
        'Serve para casos parecidos com os que estudou. O Vírgula, por exemplo, não tinha treinamento.',
      ],
      [
        'Perguntar “em que condições?” pode derrubar um argumento sem negar nada do que ele disse.',
        true,
        'Jade não contestou uma linha do estudo. Bastou ouvi-lo até o fim.',
      ],
    ),
    complete(
      't15',
      [
        '“Um cachorro mordeu meu primo, portanto todos mordem” é uma ___ apressada.',
        'generalização',
      ],
      ['Dizer com as suas palavras o que o outro disse é fazer uma ___.', 'paráfrase'],
    ),
  ],

  quiz: {
    id: 'qt15',
    label: 'Assembleia e argumentação',
    questions: [
      {
        text: [
          'HUGO — A excursão deste ano tem de ser para um lugar útil.',
          'XÊNIA — Útil como uma hidrelétrica ou útil como um banho de rio? Porque eu vou aos dois, e só um pede toalha.',
          source('Diálogo escrito para este livro.'),
        ],
        q: 'O que a fala de Xênia faz com a proposta de Hugo?',
        right: [
          'Pede que ele a esclareça',
          '“Útil” cabe em quase tudo. Ela precisa saber qual, até para fazer a mala.',
        ],
        wrong: [
          ['Apoia o que ele disse', '“Vou aos dois” parece apoio. Falta saber a quê.'],
          [
            'Acrescenta um motivo',
            'A toalha é uma consequência, e molhada. Não é motivo para viajar.',
          ],
          [
            'Contesta o que ele disse',
            'A pergunta tem um sorriso, mas não diz que ele esteja errado.',
          ],
          ['Resume o que ele disse', 'Ela repete uma palavra dele e a abre em duas.'],
        ],
      },
      {
        text: [
          '**Como entrou:** Às quintas, enquanto a turma da tarde lê, o coral de Dalva canta no auditório, ao lado da biblioteca.',
          '**Como saiu:** Às quintas, o coral de Dalva canta no auditório, ao lado da biblioteca, quando o último leitor tiver ido embora.',
          source('Proposta de uma assembleia, escrita para este livro.'),
        ],
        q: 'Para atender aos dois grupos, a assembleia mudou',
        right: [
          'o horário do ensaio',
          'Primeiro se lê, depois se canta. O resto ficou onde estava.',
        ],
        wrong: [
          [
            'o lugar do ensaio',
            'Seria a solução mais à mão, já que as salas são vizinhas. Continuam sendo.',
          ],
          ['o dia do ensaio', 'É quinta nas duas versões.'],
          ['a regente do ensaio', 'O coral é de Dalva antes e depois.'],
          [
            'a duração do ensaio',
            'Não se diz quanto ele dura. Talvez até dobre, sem ninguém para pedir silêncio.',
          ],
        ],
      },
      {
        text: [
          'Senhora presidente, adoro violão. Mas o rapaz que tocou aqui em abril deixou duas cordas no chão e um copo dentro do piano. **Violonista é isso: chega, encanta e não varre.** O professor de Física também acha, e ele entende de cordas. Ou temos música, ou temos chão limpo.',
          source('Fala escrita para este livro.'),
        ],
        q: 'Há uma falácia na frase em destaque, porque quem fala',
        right: [
          'tira uma regra de um caso',
          'É a generalização apressada: um rapaz, num dia de abril, virou todos os violonistas do mundo.',
        ],
        wrong: [
          [
            'troca a prova por um nome',
            'O apelo à autoridade vem logo depois, com o professor de Física. As cordas dele são outras.',
          ],
          [
            'reduz as saídas a duas',
            'O falso dilema está no fecho, fora do destaque: ou música, ou limpeza. Uma vassoura daria as duas.',
          ],
          [
            'ataca quem fez a proposta',
            'Seria um ataque pessoal. O rapaz de abril apanha, mas não propôs nada.',
          ],
          [
            'deforma o que foi dito',
            'Seria um espantalho. Nenhuma fala de outra pessoa foi repetida ali.',
          ],
        ],
      },
      {
        text: [
          'JAIRO — Está provado! Durante um ano, duzentos alunos de quatro escolas do interior copiaram textos com a caneta Veloz. Outros duzentos usaram a comum. A turma da Veloz terminou doze minutos antes. Proponho que a escola compre quinhentas. É verdade que ela custa o triplo.',
          source('Fala escrita para este livro. A caneta também é invenção.'),
        ],
        q: 'Antes de votar, que informação sobre o estudo ainda falta pedir?',
        right: [
          'Quem pagou por ele',
          'Uma caneta que custa o triplo tem amigos. Convém saber se o estudo é um deles.',
        ],
        wrong: [
          ['Quantas pessoas participaram', 'Foram quatrocentas, metade com cada caneta.'],
          ['Quanto tempo ele durou', 'Um ano letivo de cópias. Coitados.'],
          ['Com o que se comparou a caneta', 'Com a comum, usada pelos outros duzentos.'],
          [
            'Em que lugar ele foi feito',
            'Em quatro escolas do interior, talvez parecidas com esta.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Ouvi', 'Pergunto', 'Proponho'],
            ['a terra racha em julho', 'quem rega nas férias', 'canteiro perto da torneira'],
            ['galinha come muda', 'cerca baixa, de bambu', 'alface em lata, no alto'],
          ),
          source('Anotações de uma assembleia sobre a horta, escritas para este livro.'),
        ],
        q: 'Que anotação foi parar na coluna errada?',
        right: [
          'Cerca baixa, de bambu',
          'É uma solução, e o lugar dela é a terceira coluna. A galinha agradece o engano.',
        ],
        wrong: [
          ['A terra racha em julho', 'É um fato que alguém contou. “Ouvi” é mesmo a coluna dele.'],
          [
            'Quem rega nas férias',
            'Falta o sinal de interrogação, e ninguém sabe a resposta. É pergunta.',
          ],
          ['Canteiro perto da torneira', 'Diz o que se pode fazer. Está no lugar.'],
          ['Galinha come muda', 'Alguém viu e contou. Dali saiu a ideia da lata.'],
        ],
      },
      {
        text: [
          'JADE — O sarau precisa de três coisas. A primeira…',
          'EDMUNDO — Bonita camisa! Tem cadeira?',
          'JADE — Cadeira é a segunda. Quando eu chegar nela, paro e você fala. A primeira é luz.',
          '(*Edmundo levanta o polegar.*)',
          source('Diálogo escrito para este livro.'),
        ],
        q: 'Para continuar com a palavra, Jade respondeu à interrupção com',
        right: [
          'uma promessa',
          'Ele sabe que terá a vez e sabe quando. Assim é mais fácil esperar.',
        ],
        wrong: [
          ['um elogio', 'O da camisa é de Edmundo. Serviu para abrir a porta dele.'],
          ['uma pergunta', 'Também é dele, a das cadeiras. Ela a guardou para depois.'],
          ['um gesto', 'O polegar veio no fim e quer dizer que ele aceitou.'],
          ['uma reclamação', 'Ela teria motivo. Preferiu um acordo.'],
        ],
      },
      {
        text: [
          'Olímpio era contra mudar o portão de lado. Ouviu Dalva, que anda de muletas, e continuou contra. Viu trinta e oito braços levantados e continuou. Às nove e meia, com fome, pediu o giz. “Quantos passos a mais dá cada um?” Multiplicou no quadro, por quatrocentos alunos e duzentos dias. O resultado dava a volta no estado. Levantou o braço.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'O que fez Olímpio mudar de posição?',
        right: [
          'O resultado de uma conta',
          'Para alguns, a razão precisa vir em números. Foi preciso um quadro inteiro.',
        ],
        wrong: [
          ['A situação de uma colega', 'Seria um motivo excelente. Ele a ouviu e não se mexeu.'],
          ['A pressão da maioria', 'Trinta e oito braços no ar, e o dele embaixo.'],
          [
            'O cansaço da reunião',
            'Já era tarde e havia fome. Com ela, ele pediu giz, e não a saída.',
          ],
          ['A vantagem para si mesmo', 'Ele calcula os passos de todos. Os dele somem na soma.'],
        ],
      },
      {
        text: [
          '**Nasceu o grêmio!** O estatuto, com doze artigos, foi aprovado pelo conselho de professores, que elogiou a vírgula do terceiro. Na eleição, cada estudante votou sozinho, atrás da cortina do teatro, até os do 6º ano. Venceu a chapa que prometia um torneio de dominó. A diretora soube da posse pelo barulho.',
          source('Notícia de um jornal escolar, inventada para este livro.'),
        ],
        q: 'O que, nessa notícia, contraria a Lei nº 7.398, de 1985?',
        right: [
          'A aprovação do estatuto',
          'Ela cabe à assembleia dos estudantes. Os professores podem elogiar a vírgula.',
        ],
        wrong: [
          [
            'A forma da votação',
            'O voto deve ser direto e secreto. A cortina cumpriu bem o seu papel.',
          ],
          ['A idade dos eleitores', 'Os do 6º ano também são estudantes da escola.'],
          [
            'A promessa da chapa',
            'Esporte e cultura estão entre as finalidades de um grêmio. O dominó entra em um dos dois.',
          ],
          [
            'A surpresa da diretora',
            'Avisá-la seria gentil. Mas a posse não depende da licença dela.',
          ],
        ],
      },
      {
        text: [
          'MARISA — A sala da frente devia abrir aos sábados, às sete, com alunos no balcão. Muita gente só encontra silêncio na escola.',
          'SOLANO — Silêncio eu tenho em casa, desde que o papagaio fugiu. O que me falta é com quem falar de um livro, e para isso ninguém melhor do que a nossa turma, atendendo quem chega. Mas na sala dos fundos, no domingo, depois do almoço.',
          source('Diálogo escrito para este livro.'),
        ],
        q: 'Solano concorda em parte com Marisa. Ele aceita',
        right: [
          'a equipe que ela imagina',
          'Ela põe alunos no balcão. Ele põe a turma a atender quem chega: são as mesmas pessoas.',
        ],
        wrong: [
          [
            'o motivo que ela apresenta',
            'Parece que sim, porque ele começa pela palavra dela. Ela quer silêncio; ele quer conversa.',
          ],
          ['o dia que ela sugere', 'Ela diz sábado, e ele, domingo.'],
          ['a hora que ela sugere', 'Das sete da manhã, ele foi para depois do almoço.'],
          ['a sala que ela escolhe', 'Ele prefere a dos fundos. Deve ser a das cadeiras boas.'],
        ],
      },
      {
        text: [
          'BRUNA — Proponho tirar o espelho do corredor durante o recreio. A fila para ele fecha a saída.',
          'JAIRO — A colega quer tirar o espelho do corredor durante o recreio, porque acha que somos vaidosos. Quem aqui é vaidoso levante a mão! Depois de ajeitar o cabelo.',
          source('Diálogo escrito para este livro.'),
        ],
        q: 'A paráfrase de Jairo é infiel, porque ele',
        right: [
          'troca o motivo da proposta',
          'Ela falou de uma saída fechada, e ele, de vaidade. É bem mais fácil rir da segunda.',
        ],
        wrong: [
          ['aumenta o prazo da proposta', 'É “durante o recreio” nas duas falas.'],
          ['muda o lugar da proposta', 'O espelho continua no mesmo corredor.'],
          [
            'omite o pedido da proposta',
            'O pedido está inteiro. É por isso que a paráfrase parece honesta.',
          ],
          ['troca a autora da proposta', 'Ele diz “a colega”, sem o nome. Continua a ser Bruna.'],
        ],
      },
    ],
  },
} satisfies Section;
