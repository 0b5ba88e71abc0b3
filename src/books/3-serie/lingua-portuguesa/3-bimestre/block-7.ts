/*
 * Builds one section of a Portuguese course book as a plain data object: two topics, a few
 * curiosities, a matching board and a five-question multiple-choice quiz on exam distractors and
 * essay timing. The topics come ready-made from sibling modules, while the quiz text is written
 * inline. The calls to board, source and table run once, when the module loads, and their results
 * sit inside the exported object. Nothing here shuffles, numbers or grades the options; the object
 * only pairs each question with its answers and explanations and carries a separate answer key.
 */
import { source, table, type Section } from '#book/write.ts';
import t19 from './19-fabrica-de-distratores.ts';
import t20 from './20-redacao-no-relogio.ts';
import { board } from './pieces.ts';

/**
 * The key has one letter per question, in question order, so 'ECDBA' covers five questions with A
 * to E used once each; adding, removing or reordering questions means changing it too. Each
 * question holds one right pair and four wrong pairs, always option first and explanation second.
 * Explanations lean on exact details of the passage: in the timetable question, "meia hora" is the
 * gap from 18h30 to 19h, and the answer holds because no row copies the draft out. A source call
 * follows the passage it credits, so the Walmir sentence after it stays outside the quoted notice.
 * The last question has no text.
 */
export default {
  id: 'b7',
  title: 'Laboratório Enem I',
  about: 'Uma questão por dentro e uma redação contra o relógio',
  topics: [t19, t20],

  curiosities: [
    'A folha de redação do Enem tem trinta linhas. O título é facultativo, mas, se você o escrever, ele ocupa uma delas. Aluguel é aluguel. 📏',
    'As questões do Enem são testadas antes, com outros estudantes. Distrator em que ninguém cai perde o emprego. 🪤',
    'A nota das questões não é a soma dos acertos. O cálculo estranha quem acerta as difíceis e erra as fáceis, e dá menos pontos a esse milagre. 🤨',
  ],

  activities: [
    board(
      'b7',
      'O defeito de cada alternativa',
      ['Extrapolação', 'Foi mais longe do que o texto'],
      ['Redução', 'Pegou uma parte e largou o resto'],
      ['Contradição', 'Entendeu o oposto'],
      ['Verdade fora do comando', 'Acertou outra pergunta'],
      ['Gabarito', 'Nenhum: ela dá conta de tudo'],
    ),
  ],

  quiz: {
    id: 'qzB7',
    label: 'Bloco VII - Laboratório ENEM I',
    key: 'ECDBA',
    questions: [
      {
        text: [
          'Esta balança é de 1958 e tem opinião própria. Some duzentos gramas ao que ela disser, menos em dia de chuva, quando acerta. Freguês apressado pode usar a do açougue, que é nova e não conversa.',
          source('Aviso escrito para este livro.'),
          'Uma questão perguntava pela finalidade do aviso. Walmir marcou “mostrar que aparelhos antigos não merecem confiança”.',
        ],
        q: 'O erro de Walmir foi',
        right: [
          'ir além do que o texto permite concluir',
          'O aviso fala de uma balança. A desconfiança de todos os aparelhos antigos veio de fora: é extrapolação.',
        ],
        wrong: [
          [
            'tomar uma parte do texto pelo conjunto',
            'Assim seria com “informar que há outra balança no açougue”. A frase que ele marcou não está em parte nenhuma.',
          ],
          [
            'entender o contrário do que está escrito',
            'O aviso admite mesmo que a balança erra. Walmir entendeu isso, e depois foi embora com a ideia.',
          ],
          [
            'responder a uma pergunta que não foi feita',
            'Ele respondeu com uma finalidade, como se pedia. Só que não é a deste texto.',
          ],
          [
            'atribuir ao autor a opinião de outra pessoa',
            'No aviso há uma voz só, embora a balança tenha “opinião própria”.',
          ],
        ],
      },
      {
        text: [
          'A prova de Dalila saiu manchada, e o comando da questão sumiu. Sobraram o texto, sobre um vizinho que ensaia tuba de madrugada, e as alternativas:',
          '“quem dorme cedo deveria agradecer a companhia.”',
          '“o prédio inteiro já ronca no mesmo tom.”',
          '“um instrumento grande precisa de paredes grossas.”',
          '“toda serenata é um pedido de desculpas.”',
          '“ninguém aprende a tocar em silêncio.”',
          source('Questão inventada para este livro.'),
        ],
        q: 'O comando que sumiu pode ter sido:',
        right: [
          'O autor do texto defende que',
          'Comando e alternativa formam uma frase só. Todas são ideias completas, que cabem depois de “defende que”.',
        ],
        wrong: [
          [
            'A finalidade do texto é',
            'Pediria “reclamar”, “divertir”, “propor”. Aqui ninguém começa por uma ação.',
          ],
          [
            'O humor do texto nasce da',
            'Há graça em várias alternativas. Depois de “da”, porém, viria um recurso, como “repetição”.',
          ],
          [
            'A linguagem do texto se caracteriza por',
            'Viriam qualidades: “ser informal”, “usar termos técnicos”.',
          ],
          [
            'O texto foi escrito para',
            'O vizinho e o prédio parecem bons leitores. Eles estão dentro das frases, e não no lugar de quem lê.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Hora', 'Plano de Graça'],
            ['17h20', 'Entender o que pedem'],
            ['17h30', 'Escolher a tese e os dois motivos'],
            ['17h40', 'Trinta linhas de rascunho'],
            ['18h20', 'Ler baixinho e cortar o que sobra'],
            ['18h30', 'Marcar as questões no cartão'],
            ['19h', 'Entregar a prova'],
          ),
          source('Plano inventado para este livro.'),
        ],
        q: 'Seguindo esse plano para o primeiro dia do Enem, Graça terminaria a prova sem',
        right: [
          'passar a redação a limpo',
          'O rascunho não é corrigido. Trinta boas linhas ficariam na folha que ninguém lê.',
        ],
        wrong: [
          ['ler a proposta da redação', 'É o “entender o que pedem”, às 17h20.'],
          ['planejar os argumentos', 'Os “dois motivos” são isso, com nome de casa.'],
          ['reler o que escreveu', 'Ela lê baixinho às 18h20, e ainda corta.'],
          [
            'preencher o cartão de respostas',
            'Está lá, com meia hora. É o que fica entre o corte e a entrega que engana.',
          ],
        ],
      },
      {
        text: [
          'Quem se irrita com a sujeira dos blocos costuma culpar a juventude de hoje. Convém abrir os jornais do Império. No entrudo, jogavam-se das janelas água, farinha e coisas piores, e várias câmaras proibiram a brincadeira, sem sucesso. Multa já havia; faltava onde pôr o lixo. Ainda agora, em muitas cidades, o caminhão passa no dia seguinte, quando a chuva levou metade do serviço para o rio.',
          source('Parágrafo de redação, escrito para este livro.'),
        ],
        q: 'Na argumentação, a lembrança do entrudo serve para',
        right: [
          'mostrar que o problema é antigo',
          'Se já se sujava a rua no Império, a juventude de hoje não o inventou. É essa explicação que o parágrafo derruba.',
        ],
        wrong: [
          [
            'apontar os culpados pelo problema',
            'A primeira frase traz um culpado, na opinião de outros. O entrudo entra para defendê-lo.',
          ],
          [
            'propor uma solução para o problema',
            'Proibição e multa aparecem, como remédios que não curaram.',
          ],
          [
            'medir o prejuízo causado pelo problema',
            'O prejuízo surge no fim, com a chuva e o rio. O entrudo já ficou para trás.',
          ],
          [
            'valorizar a tradição ligada ao problema',
            'Falar do passado lembra homenagem. “Coisas piores” não é elogio.',
          ],
        ],
      },
      {
        q: 'Uma destas falhas tira pontos da redação do Enem, mas não a zera. Qual?',
        right: [
          'Desrespeitar os direitos humanos na proposta',
          'Ela zera a competência 5, que vale 200 dos mil pontos. As outras quatro competências continuam a ser avaliadas.',
        ],
        wrong: [
          [
            'Escrever um bom conto sobre o tema pedido',
            'O tema está certo e o tipo de texto, não. Pede-se uma dissertação argumentativa.',
          ],
          [
            'Defender uma tese clara sobre outro tema',
            'É a fuga ao tema. Nenhuma clareza a compensa.',
          ],
          [
            'Parar na sétima linha, com a ideia completa',
            'Até sete linhas, o texto é considerado insuficiente, mesmo que diga tudo.',
          ],
          [
            'Copiar os textos de apoio do começo ao fim',
            'As linhas copiadas não contam. Sem elas, não sobra redação.',
          ],
        ],
      },
    ],
  },
} satisfies Section;
