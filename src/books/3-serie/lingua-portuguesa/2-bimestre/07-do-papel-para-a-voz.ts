/*
 * Builds one Portuguese lesson on turning a written text into a spoken one and exports it as a
 * single topic object, with no logic of its own. The helpers imported here wrap the special
 * blocks, while plain strings stand between them as paragraphs, so array order is reading order.
 * The reading introduces terms that later parts lean on: the notes in the marked speech name
 * announcement, resumption and synthesis, and question nine of the final quiz asks the student to
 * tell them apart. The open questions reuse the cue-card idea and the four kinds of audience
 * question from the table.
 */
import {
  callout,
  heading,
  list,
  markedText,
  quiz,
  quote,
  source,
  table,
  topic,
} from '#book/write.ts';

/**
 * In the marked speech, each [[words|name]] must match a key in notes, accents included: “Ralar,
 * espremer, torrar” points to anúncio. The final quiz pairs key with questions by position: ten
 * letters, ten entries, so adding, removing or moving a question means editing the string too. One
 * right and four wrong answers give five options, matching the letters A to E, each used twice
 * here. Explanations depend on details in their passage: a talk begun at seven, planned for
 * fifteen minutes and still running when Justina arrives at seven thirty has lasted at least
 * thirty. Change those times together.
 */
export default topic({
  id: 's07',
  title: 'Do papel para a voz',
  skills: ['EM13LP16'],

  reading: [
    'Karina ensaiou onze minutos diante da Banca, que é um manequim tamanho 42, sem cabeça. A folha não tremeu, a voz era boa, as palavras estavam todas certas. Na primeira fila, a avó dela fechou o tricô.',
    '— Muito bonito, minha filha. Era sobre o quê?',
    'Era sobre mandioca.',

    heading('O ouvido não tem marcha a ré'),
    'Quem lê volta uma linha. Quem ouve, não: a frase passou, e a próxima já está batendo à porta. Por isso, um texto escrito que se lê em voz alta continua escrito. Experimente ouvir este uma vez só:',
    quote(
      'A mandioca-brava contém substâncias que, rompidas as células da raiz, liberam cianeto, o qual se perde, em grande parte, durante a prensagem e a torração.',
      'a folha de Karina',
    ),
    'Esdras, que faz farinha às quatro da manhã, confirmou a química. Depois, os dois passaram tudo para a voz:',
    markedText('s07-fala', {
      title: 'A mesma mandioca, falada',
      instruction: 'Toque nos trechos marcados: cada um faz um serviço para quem ouve.',
      text: [
        '“[[Quem almoçou farinha hoje?|plateia]] Pois a mandioca-brava tem veneno. [[Veneno de verdade: cianeto.|eco]] E por que vocês estão vivos? [[Por três motivos: ralar, espremer, torrar.|anúncio]] Ralar, para começar…”',
        '“[[Já ralamos e já esprememos.|retomada]] Falta o fogo…”',
        '“[[Se esquecerem o resto, guardem isto:|síntese]] farinha é a raiz que deixou o veneno no caminho.”',
      ],
      notes: {
        plateia:
          '**Puxa uma cadeira para quem ouve.** O assunto era a raiz. Agora é o almoço de cada um.',
        eco: '**Repete de propósito.** No papel, seria excesso. No ar, é a segunda chance de entender.',
        anúncio:
          '**Anúncio.** Entrega o mapa antes da viagem: são três partes, e todos sabem quando falta uma.',
        retomada:
          '**Retomada.** Diz onde estamos. Quem se distraiu com a janela pode subir de novo.',
        síntese: '**Síntese.** Escolhe o que deve ir para casa. Sem ela, cada um leva um pedaço.',
      },
    }),
    'No lugar da folha, Karina levou um cartão. Um **roteiro de fala** não tem frases. Tem cabides, onde as frases se penduram na hora:',
    list('FARINHA NO ALMOÇO?', 'VENENO', 'RALAR · ESPREMER · TORRAR', 'GUARDEM ISTO'),

    heading('“Alguma pergunta?”'),
    'Essa parte não se ensaia, mas se prepara. Quase toda pergunta quer uma de quatro coisas:',
    table(
      ['Ela quer', 'Por exemplo', 'Um bom começo'],
      ['**Esclarecer**', '“Espremer com quê?”', 'Responda em uma frase.'],
      ['**Ampliar**', '“E a macaxeira?”', 'Diga até onde você sabe.'],
      ['**Objetar**', '“Não seria exagero?”', 'Repita a dúvida antes de responder.'],
      ['**Provocar**', '“Isso cai na prova?”', 'Sorria e volte à mandioca.'],
    ),
    'E há uma resposta que não envergonha ninguém: “Não sei. Sei onde procurar.”',
    'No segundo ensaio, a avó levantou a mão. Queria saber da macaxeira. Karina quase chorou: só pergunta quem ouviu.',
    callout(
      'Uma vez só',
      'Leia em voz alta, para alguém, um parágrafo do seu livro de Ciências ou de História. Peça à pessoa que conte o que ouviu. O que caiu pelo caminho?',
    ),
  ],

  activities: [
    quiz('mini-s07', {
      title: 'Mini quiz: a primeira frase de uma fala',
      questions: [
        {
          text: [
            '“Levante a mão quem já comprou um sapato que só servia dentro da loja.”',
            source('Abertura de um seminário sobre consumo, escrita para este livro.'),
          ],
          q: 'Essa abertura serve para',
          right: [
            'pôr a plateia dentro do assunto',
            'Antes de qualquer conceito, cada um se lembra do próprio sapato. A partir daí, o tema é de todos.',
          ],
          wrong: [
            ['anunciar as partes da fala'],
            ['adiantar a conclusão da pesquisa'],
            ['coletar dados para um gráfico'],
          ],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escolha algo que você sabe fazer bem e escreva só os cabides: cinco palavras para falar três minutos.',
      hint: 'Para ensinar a andar de bicicleta, serviriam MEDO, PEDAL, OLHE LONGE, JOELHO e LADEIRA. Repare que nenhuma é frase, e que a ordem já conta uma história. Teste os seus cabides com alguém. Em qual deles você ficou sem ter o que pendurar?',
    },
    {
      ask: 'Que pergunta você mais temeria depois da sua fala? Escreva-a e responda.',
      hint: 'Primeiro, descubra o que ela quer: esclarecer, ampliar, objetar ou provocar? A quem fala de abelhas costumam perguntar: “E se uma me picar agora?” Parece graça, mas há uma dúvida séria ali dentro. Comece a sua resposta por ela, e use no máximo três frases.',
    },
  ],

  quiz: {
    id: 'quiz-s07',
    key: 'CABDEBDECA',
    questions: [
      {
        text: [
          '“Com três filas abertas, a sua tem uma chance em três de ser a mais rápida. Ontem, no mercado, fiquei na do meio. A da esquerda andou, a da direita andou, e eu decorei o rótulo de um sabão. Não é azar: em duas de cada três vezes, é uma vizinha que ganha.”',
          source('Trecho de um seminário, escrito para este livro.'),
        ],
        q: 'Nessa fala, o caso do mercado serve para',
        right: [
          'mostrar a ideia em um caso',
          'A conta vem antes e volta depois. No meio, o sabão deixa que a plateia a sinta.',
        ],
        wrong: [
          ['provar que a conta está certa', 'Uma tarde no mercado não prova uma proporção.'],
          ['desmentir a conta do começo', 'O caso concorda com ela: duas vizinhas andaram.'],
          ['preparar uma mudança de assunto', 'A frase seguinte continua nas mesmas três filas.'],
          [
            'recuperar uma plateia distraída',
            'Pode até ajudar, mas nada indica que alguém saiu do ar.',
          ],
        ],
      },
      {
        text: [
          '“Em 1974, a professora Wilma levou a diretora à casa da costureira, porque ela tinha as atas antigas da escola. Ela não queria entregar. Foi ela quem a convenceu, e sem ela não haveria nada disso. São duzentas páginas, e estão hoje na SEE, a Secretaria de Educação.”',
          source('Fala de um seminário, escrita para este livro.'),
        ],
        q: 'Quem ouve esse trecho uma única vez se perde principalmente por causa',
        right: [
          'dos pronomes',
          'São três mulheres, e todas viraram “ela”. No ar, ninguém volta para conferir qual.',
        ],
        wrong: [
          ['dos números', 'Um ano e duzentas páginas redondas não pesam.'],
          ['das siglas', 'Há uma só, e é explicada em seguida.'],
          ['dos termos técnicos', '“Ata” é a palavra menos comum, e a escola a conhece.'],
          [
            'da ordem dos fatos',
            'A visita, a recusa, o convencimento: tudo vem na ordem em que foi.',
          ],
        ],
      },
      {
        text: [
          'Gostei muito e concordo com quase tudo. Você disse que uma horta “se paga” em um ano. Tenho uma há três, e ela ainda me deve dinheiro. Quando você diz “se paga”, está falando do que se vende ou do que se deixa de comprar?',
          source('Pergunta de uma plateia, escrita para este livro.'),
        ],
        q: 'O que essa pergunta pede a quem apresentou?',
        right: [
          'um esclarecimento',
          'A dúvida é o que “se paga” quer dizer. O resto é gentileza e dívida.',
        ],
        wrong: [
          ['um exemplo parecido', 'Exemplo, a própria pessoa trouxe: a horta dela.'],
          ['uma prova do que foi dito', 'Ela não pede números. Pede o sentido de uma palavra.'],
          ['uma opinião pessoal', 'A pergunta tem duas saídas, e nenhuma é questão de gosto.'],
          [
            'uma solução para a horta',
            'A horta devedora não veio se consultar. Veio ilustrar a dúvida.',
          ],
        ],
      },
      {
        text: [
          'Até o quarto minuto, eu tinha a sala na mão. Li a definição, e eles copiaram. Virei de costas para desenhar a baleia, e ninguém deu um pio, à espera do rabo. Aí me animei e contei a do papagaio. Riram muito. Um contou a do elefante, outro, a do dentista, e quando distribuí a folha já havia três filas de avião.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Essa pessoa perdeu a plateia no momento em que',
        right: [
          'contou uma piada',
          'Riram, e esse foi o problema: a sala passou a contar as suas.',
        ],
        wrong: [
          ['leu uma definição', 'Podia ser chato, mas eles copiaram.'],
          ['virou-se para o quadro', 'Costuma ser perigoso. Desta vez, todos queriam ver o rabo.'],
          ['desenhou a baleia', 'Foi o ponto alto: “ninguém deu um pio”.'],
          ['distribuiu a folha', 'A folha virou avião porque a sala já estava longe.'],
        ],
      },
      {
        text: [
          '**Cartão:** 1. Quem tem sono agora? 2. O tio que dorme em pé 3. A enquete 4. “Mas e a matéria?” 5. Dez minutos, já',
          '**Fala:** “Quem aqui está com sono? Meu tio Floriano cochila em pé depois do almoço e trabalha a tarde inteira. Perguntei a quarenta colegas, e trinta queriam fazer igual. Então proponho dez minutos de sesta, a começar por hoje.”',
          source('Roteiro e fala inventados para este livro.'),
        ],
        q: 'Faltou tempo, e quem falava pulou',
        right: [
          'a objeção',
          '“Mas e a matéria?” é o que alguém da plateia diria. Ficou no cartão.',
        ],
        wrong: [
          ['a pergunta inicial', 'A fala começa por ela.'],
          ['o exemplo', 'É o tio Floriano, de pé e dormindo.'],
          ['os dados', 'Trinta de quarenta: a enquete está lá.'],
          ['a proposta', 'São os dez minutos de sesta, “a começar por hoje”.'],
        ],
      },
      {
        text: [
          '“O primeiro regulamento da nossa biblioteca proibia comer. Proibia correr. Proibia assobiar, mesmo baixo. Proibia, no artigo nono, trazer o mesmo ganso duas vezes.”',
          source('Abertura de uma palestra, escrita para este livro.'),
        ],
        q: 'Repetir “proibia” serve, nessa fala, para',
        right: [
          'preparar um riso',
          'As três primeiras proibições acostumam o ouvido, e a quarta lhe puxa o tapete. Ou o ganso.',
        ],
        wrong: [
          [
            'dividir a palestra em partes',
            'Parece uma lista de tópicos, mas nenhum deles será desenvolvido.',
          ],
          ['dar tempo para anotações', 'As frases curtas correm em direção ao artigo nono.'],
          [
            'protestar contra o regulamento',
            'Quem fala se diverte com ele. Nem chega a discordar.',
          ],
          [
            'ensinar as regras da casa',
            'É o “primeiro regulamento”. O ganso já está liberado ou esquecido.',
          ],
        ],
      },
      {
        text: [
          '— Se ninguém mais lê, para que abrir a biblioteca no sábado?',
          '— O senhor sabe quantos livros saíram daqui em maio? Trezentos e dez. E olhe que teve feriado. Agora, se a sua dúvida é onde vamos pôr tanta gente, eu também perco o sono com ela.',
          source('Diálogo escrito para este livro.'),
        ],
        q: 'Para responder, a bibliotecária',
        right: [
          'contesta o que a pergunta supõe',
          '“Ninguém mais lê” vinha embutido na pergunta. Os 310 livros mexem nisso, e não no sábado.',
        ],
        wrong: [
          ['admite que não sabe a resposta', 'Perder o sono, ali, é uma forma de se gabar.'],
          [
            'devolve a pergunta a quem a fez',
            'Ela pergunta, sim, mas responde logo em seguida com o número.',
          ],
          ['repete o que já havia explicado', 'O número de maio é novidade para ele.'],
          ['adia a resposta para outro dia', 'Ela responde na hora, e com algum prazer.'],
        ],
      },
      {
        text: [
          '**No papel:** A escadaria tem 382 degraus, dos quais 97 foram refeitos em 2019, após o deslizamento.',
          '**Na voz:** A escadaria tem quase quatrocentos degraus, dos quais uns cem foram refeitos em 2019, depois do deslizamento.',
          source('Textos escritos para este livro.'),
        ],
        q: 'Ao passar do papel para a voz, a autora tratou de',
        right: [
          'arredondar as quantidades',
          '“Quase quatrocentos” se guarda de ouvido. O 382 já teria rolado a escada.',
        ],
        wrong: [
          [
            'mudar a ordem das informações',
            'Degraus, reforma, ano e deslizamento seguem na mesma fila.',
          ],
          ['cortar um dado secundário', 'O ano e o motivo da reforma continuam lá.'],
          ['incluir a plateia no assunto', 'Ninguém é chamado a subir.'],
          [
            'dividir uma frase comprida',
            'É uma frase só, nas duas versões. Dividir também ajudaria.',
          ],
        ],
      },
      {
        q: 'Quem encerra uma fala dizendo “De tudo isso, levem uma linha para casa: mapa velho engana” faz',
        right: ['uma síntese', 'Escolhe, entre tantas coisas ditas, a que deve ficar.'],
        wrong: [
          ['um anúncio', 'O anúncio diz o que ainda vem. Aqui já não vem nada.'],
          ['uma retomada', 'A retomada lembra onde se está para seguir adiante.'],
          ['uma ressalva', 'Seria preciso limitar a ideia: “engana, mas nem sempre”.'],
          ['uma digressão', 'Digressão é sair do assunto. Ele foi reduzido ao caroço.'],
        ],
      },
      {
        text: [
          '*Hélder:* “Ouvi tudo lá do fundo, e olhe que a máquina de costura estava ligada.”',
          '*Justina:* “Palavras fáceis, pausas boas. Olhou para todos, até para mim, que cheguei às sete e meia e achei que estava atrasada.”',
          '*Rúbia:* “Começou às sete em ponto. O combinado não era um quarto de hora? Perdi o ônibus das sete e quarenta.”',
          source('Comentários sobre um ensaio, escritos para este livro.'),
        ],
        q: 'O que precisa mudar nessa apresentação é',
        right: [
          'a duração',
          'Eram quinze minutos. Justina chegou aos trinta, e ainda viu bastante.',
        ],
        wrong: [
          ['o volume', 'Ouve-se do fundo, com a máquina ligada.'],
          ['o ritmo', 'As pausas são elogiadas. Boas, e talvez muitas.'],
          ['o vocabulário', 'São “palavras fáceis”.'],
          ['o contato visual', 'Ela olhou até para quem acabava de entrar.'],
        ],
      },
    ],
  },
});
