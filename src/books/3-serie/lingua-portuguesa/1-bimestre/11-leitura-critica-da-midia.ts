/*
 * Builds one topic of a Portuguese course, on how framing, selection and wording steer a news
 * story, and hands it over as the default export. Content runs from explanation to practice: prose
 * with tables and folded analyses, a writing sheet with a set of question cards, open questions
 * with hints, then a quiz. Nearly everything is literal data passed through the imported builder
 * functions, nested inside a single topic call that runs when the module loads. Wording and
 * structure lean on each other, since instructions, hints and explanations refer to the counts,
 * order and details of the items around them.
 */
import {
  accordion,
  figure,
  heading,
  list,
  reveal,
  sheet,
  source,
  table,
  topic,
} from '#book/write.ts';

const field = (label: string) => ({ label, example: 'Digite aqui...', lines: 2 });

/**
 * In the sheet, each placeholder in text, such as {tese}, repeats a key of fields, so rename both
 * together; the instruction also promises the draft in field order. The two analyses share one
 * label and sit in separate accordion calls, since one object can't hold the same key twice. In
 * the quiz, right pairs the answer with its explanation, while wrong holds four one-item arrays.
 * Explanations depend on figures in the passages: a court shut at ten and a rehearsal ending at
 * two give four hours, and striker, goalkeeper and coach make three covers of five.
 */
export default topic({
  id: 'c11',
  title: 'Leitura crítica da mídia',
  skills: ['EM13LP45'],

  reading: [
    'Domingo, dez da manhã, no centro de Pelotas. Cíntia e Rodrigo fotografam a mesma corrida de rua, de costas um para o outro.',
    figure('11-quadros.svg', {
      alt: 'Uma rua depois da corrida. À esquerda, dentro de uma moldura azul, uma corredora de braços erguidos rompe a fita de chegada. À direita, dentro de uma moldura vermelha, um gari varre um monte de copos. Entre as duas molduras, fora de ambas, um menino oferece um copo de água.',
      caption: 'Duas fotos verdadeiras. E o menino?',
    }),
    'Na segunda-feira, um jornal publica a foto dela: “Cidade acorda correndo”. Outro publica a dele: “Quatro mil copos no chão”. Ninguém inventou nada. No ano passado você viu o **enquadramento** nas palavras de um título. Ele começa antes, no lugar em que alguém resolve parar e apontar a câmera.',

    heading('O que fica a um passo da foto'),
    'O menino que deu água aos corredores não saiu em nenhuma das duas. Entre trezentas fotos, o jornal fica com uma: é a **seleção**. Ela não é um crime, porque a página tem tamanho. Mas o que ficou de fora também diria alguma coisa.',

    heading('Três jeitos de escolher sem mostrar a mão'),
    list(
      '**A agenda.** Se a corrida ocupa a capa durante uma semana, a cidade discute tênis. Em 1963, o pesquisador americano Bernard Cohen observou que a imprensa nem sempre consegue dizer às pessoas o que pensar, mas é ótima em dizer sobre o que pensar.',
      '**A voz passiva.** “Quatro mil copos foram jogados no chão.” Por quem? Na passiva, quem agiu pode sair de cena sem que a frase reclame. Às vezes ninguém sabe quem foi. Às vezes todos sabem.',
      '**A fonte oficial.** “A rua estava limpa ao meio-dia”, informa a assessoria. Ela fala em nome de uma instituição, e é preciso ouvi-la. É preciso também ouvir o homem da vassoura, que terminou às três.',
    ),
    'Dá vontade de concluir que tudo é mentira. Seria outro jeito de não ler. Quem pergunta o que foi escolhido, o que sobrou e para que lado isso empurra já consegue aproveitar as duas fotos. E, se estiver com sorte, descobre o nome do menino.',

    heading('O mesmo fato em duas capas'),
    'Os jornais e os fatos são inventados. Diga para que lado cada capa empurra, e só então abra a análise.',
    '**Tema: a feira muda de rua**',
    table(
      ['Diário do Cais', 'A Voz da Ladeira'],
      [
        '“Feira de sábado passa para a rua Sete a partir de julho”',
        '“Feirantes são empurrados para a rua Sete”',
      ],
    ),
    accordion({
      '🔍 Ver análise crítica': [
        'Na primeira capa, a feira se muda sozinha, como quem troca de casa. Na segunda, há vítimas, e a passiva esconde quem empurrou. A data só está em uma. O motivo da mudança não está em nenhuma.',
      ],
    }),
    '**Tema: o resultado de uma prova**',
    table(
      ['Correio das Dez', 'Jornal do Mirante'],
      [
        '“Média de Matemática sobe de 5,1 para 5,4”',
        '“Quase metade ainda tira nota vermelha em Matemática”',
      ],
    ),
    accordion({
      '🔍 Ver análise crítica': [
        'Os dois números podem ser verdadeiros no mesmo dia. O primeiro jornal olha de onde a escola veio, e o segundo, aonde ela não chegou. “Ainda” e “vermelha” dão o tom da segunda capa. E quantos alunos fizeram a prova?',
      ],
    }),
  ],

  activities: [
    sheet('c11-opiniao', {
      title: 'Agora é você que escolhe',
      instruction:
        'Escreva sobre um assunto da sua cidade. O rascunho se monta embaixo, na ordem dos campos.',
      live: 6,
      fields: {
        tema: field('📌 Tema e contexto (o problema)'),
        tese: field('🎯 Sua tese (posicionamento claro)'),
        primeiro: field('💡 1º Argumento + Evidência'),
        segundo: field('💡 2º Argumento + Dado concreto'),
        conclusao: field('✅ Conclusão + Proposta de solução'),
      },
      text: [
        '**📄 Rascunho do Artigo de Opinião:**',
        '{tema}',
        '**{tese}**',
        '{primeiro}',
        '{segundo}',
        '{conclusao}',
        '*✏️ Rascunho automático baseado nos seus inputs. Desenvolva e revise antes de entregar!*',
      ],
    }),
    reveal('c11', {
      title: 'Cinco perguntas para levar no bolso',
      instruction: 'Servem para uma foto, um vídeo, uma manchete. Toque para ver como usar.',
      items: [
        {
          title: '1. QUEM fala, e de quem só se fala?',
          text: 'Conte as vozes. Numa reportagem sobre o recreio com seis adultos e nenhum aluno, você já sabe de que altura ele foi visto.',
        },
        {
          title: '2. O que ficou FORA?',
          text: 'Imagine a foto um metro mais larga, ou a entrevista um minuto mais longa. O que apareceria?',
        },
        {
          title: '3. Que PALAVRA já decidiu por mim?',
          text: '“Multidão” e “público” podem ter o mesmo número de pessoas. Uma assusta, a outra compra pipoca.',
        },
        {
          title: '4. Quem GANHA se eu acreditar?',
          text: 'Ganhar não é mentir: o padeiro que elogia o pão pode estar certo. Só convém saber que ele é o padeiro.',
        },
        {
          title: '5. Por que isto HOJE?',
          text: 'Há notícias que aconteceram ontem e outras que estavam na gaveta. Alguém abriu a gaveta nesta manhã. Por quê?',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Faça com as mãos uma moldura e olhe o lugar onde você está. Descreva duas “fotos” verdadeiras que contem histórias opostas sobre ele.',
      hint: 'Gire devagar, como se procurasse um título. Numa padaria, a vitrine cheia conta uma coisa, e a cadeira quebrada atrás do balcão, outra. Escreva uma legenda de cinco palavras para cada foto. Depois anote o que não entrou em nenhuma: talvez seja a melhor história.',
    },
    {
      ask: 'Ponha na voz ativa três frases passivas de jornal. Em quais delas apareceu alguém? Em quais o jornal talvez não soubesse?',
      hint: 'Procure “foi”, “foram” e “será” seguidos de uma ação terminada. “O mural foi apagado” vira “___ apagou o mural”. Se o nome estiver em outro parágrafo, pergunte por que não subiu para o título. Se não estiver em lugar nenhum, que pergunta você faria ao repórter?',
    },
  ],

  quiz: {
    questions: [
      {
        text: [
          'Chefe, mando a foto 12. Saíram nela o extintor, a bota do guarda e um pedaço da fogueira. O fogo tinha dois palmos, e dona Ivete assava milho nele, mas ela ficou à esquerda. O guarda estava na fila do milho. Cortei também os balões e os bebês, que davam um ar de aniversário.',
          source('Bilhete de um fotógrafo, escrito para este livro.'),
        ],
        q: 'Com esse enquadramento, a festa vai parecer',
        right: [
          'perigosa',
          'Extintor, guarda e fogo, sem o milho que explicava os três, contam uma emergência. A foto também ficou sem gente, mas o que ela mostra assusta mais do que esvazia.',
        ],
        wrong: [['vazia'], ['antiga'], ['improvisada'], ['luxuosa']],
      },
      {
        text: [
          '**Vidraça de hotel é quebrada na madrugada**',
          'Os bombeiros, chamados pelos vizinhos, não encontraram feridos entre os turistas. A quadra ao lado estava fechada desde as dez. O ensaio da fanfarra terminou às duas, com grande entusiasmo. O maestro pagará o vidro e pergunta se alguém viu um trombone.',
          source('Notícia inventada para este livro.'),
        ],
        q: 'Quem a voz passiva do título deixou de fora?',
        right: [
          'os músicos',
          'Quem procura o trombone e paga o vidro é o maestro. A quadra faz pensar numa bolada, mas estava fechada havia quatro horas.',
        ],
        wrong: [['os jogadores'], ['os vizinhos'], ['os bombeiros'], ['os turistas']],
      },
      {
        text: [
          table(
            ['Dia', 'Manchete da capa', 'Cartas que chegaram'],
            ['segunda', 'Atacante volta a treinar', '31 sobre a falta de água'],
            ['terça', 'Goleiro dorme mal', '40 sobre a falta de água'],
            ['quarta', 'Feira muda de rua', '12 sobre o trânsito'],
            ['quinta', 'Técnico esconde a escalação', '38 sobre a falta de água'],
            ['sexta', 'Teatro reabre com comédia', '9 sobre a feira'],
          ),
          source('Uma semana de um jornal inventado para este livro.'),
        ],
        q: 'Pela agenda do jornal, o grande assunto da cidade é',
        right: [
          'o futebol',
          'A agenda está nas capas, e ele ficou com três das cinco. A água era a preocupação dos leitores, e não chegou à primeira página.',
        ],
        wrong: [['o trânsito'], ['a água'], ['a feira'], ['o teatro']],
      },
      {
        text: [
          'A escada nova do clube tem 22 degraus e termina numa parede. O pedreiro diz que seguiu o desenho. A tesoureira diz que pagou em três vezes. Os sócios, que iam usá-la para chegar à piscina, dão a volta. A vizinha da frente gosta: seca os tapetes no oitavo degrau.',
          source('Reportagem inventada para este livro.'),
        ],
        q: 'Que voz a reportagem deixou de ouvir? A de quem',
        right: [
          'decidiu a obra',
          'Alguém quis uma escada ali, e é a única pessoa que poderia dizer para quê. A tesoureira parece responder por tudo, mas só fala do pagamento.',
        ],
        wrong: [
          ['construiu a obra'],
          ['pagou pela obra'],
          ['usaria a obra'],
          ['mora perto da obra'],
        ],
      },
      {
        text: [
          '**O que ele disse:** “A senhora canta lindamente, e eu já chorei duas vezes nesta escada. Mas, se não for incômodo, só por hoje, pare às nove. Meu filho faz prova amanhã”.',
          '**O que saiu:** “Pare às nove”, diz vizinho a cantora.',
          source('Caso inventado para este livro.'),
        ],
        q: 'O corte transformou',
        right: [
          'um pedido em ordem',
          'A frase publicada é dele, palavra por palavra. Sem o “se não for incômodo”, porém, ela manda. O elogio não virou outra coisa: sumiu.',
        ],
        wrong: [
          ['um elogio em crítica'],
          ['uma dúvida em certeza'],
          ['uma piada em promessa'],
          ['uma lembrança em queixa'],
        ],
      },
    ],
  },
});
