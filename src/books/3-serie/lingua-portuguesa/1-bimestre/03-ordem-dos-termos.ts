/*
 * Builds a lesson on word order in Portuguese as one object handed to `topic` and exported as the
 * default. The reading starts from a headline with two possible readings, then gives three clues
 * for finding the subject: agreement, preposition and sense. The marked-text activity applies them
 * to four sentences that move from the common order to an inverted one, linking words to notes
 * through short keys. The quiz returns to the same clues in new texts, so a change to the
 * reading's explanation can leave a quiz explanation without its basis. Nothing is computed here
 * beyond the helper calls made at import.
 */
import { callout, figure, heading, list, markedText, source, topic, verse } from '#book/write.ts';

/**
 * In `markedText`, a fragment such as `[[a poça|1d]]` pairs visible words with a key in `notes`:
 * the digit is the sentence, the letter the position within it. The sentences use 4, 3, 4 and 5
 * keys, matching the 16 notes, so adding, splitting or reordering a fragment means editing both
 * sides. The `\n` in the last entry keeps two verses inside one sentence. Quiz answers hang on
 * grammar that a small edit can flip: in “Acordaram o vento as estrelas” the plural verb selects
 * “as estrelas”, but “Acordou” would select “o vento” and make the marked answer wrong.
 */
export default topic({
  id: 'c03',
  title: 'A ordem dos termos',
  skills: ['EM13LP08'],

  reading: [
    '“Mordeu o cachorro o carteiro.” Jussara leu a manchete ao vivo e parou. Quem tinha ido para o hospital?',
    figure('03-manchete.svg', {
      alt: 'Dois quadros. No primeiro, um cachorro morde a perna de um carteiro. No segundo, o carteiro morde o rabo do cachorro.',
      caption: 'A manchete serve para os dois.',
    }),
    'Em português, a ordem mais comum funciona como uma placa: antes do verbo vem o **sujeito**; depois, o **objeto**, que recebe a ação. Quando o sujeito fica para trás, dizemos que está **posposto**, e a placa some. Restam três pistas.',
    list(
      '**A concordância.** “Mordeu o cachorro os carteiros.” O verbo está no singular: foi o cachorro. “Morderam o cachorro os carteiros.” Aí é caso de polícia.',
      '**A preposição.** “Mordeu *ao* cachorro o carteiro.” Esse *ao* não é obrigatório. Ele entra para proteger o leitor, e avisa que o cachorro é o mordido.',
      '**O sentido.** “Devorou o romance a leitora.” Romance não mastiga.',
    ),
    'Quando as três falham, a frase tem duas leituras e nenhuma culpa. É a **ambiguidade**. Num poema, pode ser riqueza. Numa notícia, é um carteiro com a reputação em jogo.',

    heading('Os que andam soltos'),
    'O **adjunto adverbial** diz quando, onde ou como, e passeia pela frase: “*De madrugada*, o forno apitou”; “O forno, *de madrugada*, apitou”. O passeio tem um risco. Em “Vi o músico que tocava na janela”, quem estava na janela? Se era você, ponha-a perto de você: “Da janela, vi o músico que tocava”.',
    'O **vocativo** não participa do que acontece. Ele chama alguém, e a vírgula o separa do resto. “Vamos comer, Orestes!” é um convite. Tire a vírgula, e Orestes talvez prefira não vir.',

    heading('Diante da frase difícil'),
    'Versos, leis e questões de prova gostam de frases viradas. Não leia mais alto: ache o verbo e faça perguntas a ele. Quem? O quê? Onde? Depois ponha tudo na ordem comum, entenda, e volte à frase do autor. Só então pergunte o que ela ganhou por entrar de costas.',
    callout(
      'Uma frase, duas fotos',
      'Escreva uma frase curta que possa ser a legenda de duas fotografias opostas. Depois conserte-a com uma palavra.',
    ),
  ],

  activities: [
    markedText('c03', {
      title: 'Quem faz o quê na frase?',
      instruction:
        'Toque em uma palavra para ver sua função. São quatro frases, da mais comum à mais virada. A última é do Hino Nacional, com letra de Osório Duque-Estrada (1909).',
      text: [
        '[[Ontem|1a]], [[a bióloga|1b]] [[mediu|1c]] [[a poça|1d]].',
        '[[Na poça|2a]] [[dormia|2b]] [[um sapo enorme|2c]].',
        '[[Xisto|3a]], [[feche|3b]] [[devagar|3c]] [[a porta|3d]].',
        '“[[Em teu seio|4a]], [[ó Liberdade|4b]],\n[[Desafia|4c]] [[o nosso peito|4d]] [[a própria morte|4e]]!”',
      ],
      notes: {
        '1a': '**Adjunto adverbial de tempo**, um advérbio. Diz quando.',
        '1b': '**Sujeito**, um sintagma nominal. É quem mede.',
        '1c': '**Verbo**, núcleo do predicado. Tudo na frase responde a ele.',
        '1d': '**Objeto direto**, um sintagma nominal. É o que foi medido.',
        '2a': '**Adjunto adverbial de lugar**, um sintagma preposicional. Diz onde.',
        '2b': '**Verbo**, núcleo do predicado. Não pede objeto: quem dorme, dorme.',
        '2c': '**Sujeito** posposto, um sintagma nominal. Chega por último, e por isso assusta.',
        '3a': '**Vocativo**, o nome de quem é chamado. A vírgula o deixa de fora do acontecimento.',
        '3b': '**Verbo**, núcleo do predicado. O sujeito, *você*, nem precisou aparecer.',
        '3c': '**Adjunto adverbial de modo**, um advérbio. Diz como.',
        '3d': '**Objeto direto**, um sintagma nominal. É o que se fecha.',
        '4a': '**Adjunto adverbial de lugar**, um sintagma preposicional. Diz onde.',
        '4b': '**Vocativo**. O poeta fala com a Liberdade como se ela estivesse ali.',
        '4c': '**Verbo**, núcleo do predicado. Quem desafia? A ordem não conta.',
        '4d': '**Sujeito** posposto, um sintagma nominal. O peito desafia. Quem decide isso é o sentido.',
        '4e': '**Objeto direto**, um sintagma nominal. É a morte que recebe o desafio.',
      },
    }),
  ],

  questions: [
    {
      ask: 'Escolha dois versos de uma canção que você sabe de cor e ponha-os na ordem comum. O que a canção perdeu?',
      hint: 'Primeiro o verbo, depois quem, depois o quê. Com “Chora na mata o tucano”, a ordem comum dá “O tucano chora na mata”. Cante as duas. Perdeu-se a rima, o ritmo ou a surpresa de só no fim saber quem chora? Às vezes não se perde nada, e isso também vale anotar.',
    },
    {
      ask: 'Invente um aviso ambíguo para o portão de um clube e, embaixo dele, a resposta de um sócio que o entendeu do outro jeito.',
      hint: 'Deixe um “onde” ou um “como” entre dois verbos. “É proibido entrar na piscina comendo”: proíbe-se o quê a quem? O sócio pode comer fora e nadar depois, ou nadar comendo e dizer que não entrou, caiu. O bom aviso ambíguo parece sério até a segunda leitura.',
    },
  ],

  quiz: {
    questions: [
      {
        text: [
          'Mordeu ontem, diante do guarda, ao menino que o levava para casa um papagaio de oito anos. O cachorro do carteiro, acusado por hábito, dormia.',
          source('Notícia inventada para este livro.'),
        ],
        q: 'Quem foi mordido?',
        right: [
          'o menino',
          'A preposição de “ao menino” marca quem levou a mordida. O papagaio chega por último, e é dele o bico. “Diante do guarda” só diz onde.',
        ],
        wrong: [['o papagaio'], ['o guarda'], ['o cachorro'], ['o carteiro']],
      },
      {
        text: [
          verse('Voltaram, andorinhas, os dias compridos.', 'Abram as asas, que a rua é de vocês.'),
          source('Versos escritos para este livro.'),
        ],
        q: 'No primeiro verso, “andorinhas” é o',
        right: [
          'vocativo',
          'As vírgulas e o “vocês” mostram que se fala com elas. Andorinhas também voltam, e daí a tentação, mas quem voltou aqui foram os dias.',
        ],
        wrong: [['sujeito'], ['objeto direto'], ['objeto indireto'], ['adjunto adverbial']],
      },
      {
        text: [
          'De manhã, Orestes saiu sem pressa, vestido para a festa. Fechou a porta com cuidado. Kauany viu o vizinho que cria abelhas no quintal.',
          source('Trecho de conto escrito para este livro.'),
        ],
        q: 'Que expressão pode se ligar a duas ações diferentes?',
        right: [
          'no quintal',
          'Kauany estava no quintal quando viu o vizinho, ou é ali que ele cria as abelhas? As outras expressões têm um só verbo a quem servir.',
        ],
        wrong: [['de manhã'], ['sem pressa'], ['com cuidado'], ['para a festa']],
      },
      {
        text: [
          'Às três da madrugada, na única rua com luz, e com a delicadeza de quem tira um espinho, o delegado aposentado roubou, pela segunda vez, o anão de jardim da sogra.',
          source('Primeira frase de um conto escrito para este livro.'),
        ],
        q: 'A ordem da frase faz o leitor esperar para saber',
        right: [
          'o que foi roubado',
          'A hora, a rua, o jeito e o ladrão já passaram quando o anão aparece. O delegado surpreende, mas ainda deixa uma pergunta no ar.',
        ],
        wrong: [
          ['quem foi que roubou'],
          ['onde se deu o roubo'],
          ['quando se deu o roubo'],
          ['como se deu o roubo'],
        ],
      },
      {
        text: [
          verse(
            'Acordaram o vento as estrelas,',
            'e a noite, que dormia na varanda,',
            'pediu aos galos, implorou ao sino',
            'mais um minuto.',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'Quem acordou o vento?',
        right: [
          'as estrelas',
          'O verbo no plural procura um sujeito no plural. Os galos costumam ter esse emprego, mas neste poema só recebem um pedido.',
        ],
        wrong: [['os galos'], ['a noite'], ['a varanda'], ['o sino']],
      },
    ],
  },
});
