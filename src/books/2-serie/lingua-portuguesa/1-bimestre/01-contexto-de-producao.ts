/*
 * Defines one Portuguese topic on how the circumstances of writing shape a text, as plain data
 * passed to `topic`. The reading tells one story in an ordered array where strings are paragraphs
 * and helper calls insert a table, headings, a list, a figure and a callout. A card activity, two
 * open questions, a five-question quiz and three closing curiosities then reuse the concepts it
 * introduces. Because the story, the definitions and the quiz lean on each other's wording, a
 * change to one passage has to be followed through the others.
 */
import { callout, figure, heading, list, reveal, source, table, topic } from '#book/write.ts';

/**
 * The prose counts and quotes its own material: “quatro versões” matches the four table rows, and
 * the list cites “solicito” and the cake from them. In the quiz, `right` and each entry of `wrong`
 * pair an answer with its reason, so correctness comes from the key, not from position. Details in
 * the passages rule out the wrong answers. Half a tablet morning and night equals half every
 * twelve hours, two doses a day in both notes; altering one note's dose would make “O projeto de
 * dizer” defensible. The last question has no passage and rests on the reading's definition of
 * “esfera”.
 */
export default topic({
  id: 'c01',
  title: 'Texto e contexto de produção',
  skills: ['EM13LP27'],

  reading: [
    'Na quinta-feira, a galinha sumiu. Era um timer de cozinha, amarelo, que marcava o tempo das falas no clube. Antes do jantar, o sumiço já existia em quatro versões.',
    table(
      ['Onde', 'O que se leu'],
      [
        'Cartaz de Iuri, na porta',
        'SUMIU! Galinha de corda, amarela. Atende por “trrrim”. Recompensa: bolo.',
      ],
      [
        'Ata de Custódia',
        'Constatou-se a ausência do cronômetro. Nada mais havendo a medir, encerrou-se a reunião.',
      ],
      ['Mensagem de Gaspar', 'gente eu AVISEI que ela tava olhando pra janela'],
      [
        'Ofício de Dirce à direção',
        'Solicito a reposição de um cronômetro de uso pedagógico, cor indiferente.',
      ],
    ),
    source('Textos escritos para este livro.'),
    'Ninguém mentiu. Os quatro contaram o mesmo fato, e cada um escolheu outras palavras, porque escrevia em outra situação. Ao conjunto dessas circunstâncias damos o nome de **contexto de produção**.',

    heading('O que empurra a caneta'),
    'Quem fala, com quem, para quê: isso você já pergunta a um texto desde o ano passado. Junte agora mais três coisas.',
    list(
      'O **papel social** de quem escreve. Custódia adora a galinha e a chama de Clotilde. Como secretária, escreve “o cronômetro”.',
      'A **esfera** em que o texto circula, isto é, a parte da vida social a que ele pertence: a família, a imprensa, a justiça, a ciência, a escola. Cada uma tem leitores e costumes seus. Por isso o ofício diz “solicito”, e o cartaz oferece bolo.',
      'O **projeto de dizer**: aquilo que se quer conseguir. Dirce deixou a galinha de fora de propósito. A diretora assina a compra de cronômetros. De aves, nunca se soube.',
    ),

    heading('Quando o texto muda de casa'),
    'A galinha apareceu no sábado, dentro da panela de sopa, seca e ofendida. O cartaz ficou. Meses depois, uma exposição de humor o pediu emprestado, e ele foi para a parede com moldura e etiqueta.',
    figure('01-mudanca.svg', {
      alt: 'À esquerda, um cartaz com o desenho de uma galinha, preso com fita na porta do refeitório. À direita, o mesmo cartaz numa moldura dourada, diante de uma pessoa de costas, que o observa.',
      caption: 'As mesmas palavras. Que pergunta cada leitor faz?',
    }),
    'Nenhuma letra mudou. Só que, na porta, o cartaz pedia ajuda. Na parede, ele faz rir, e quem encontrar uma galinha de plástico não vai ganhar bolo. Levar um texto para outro contexto, onde ele passa a valer outra coisa, é **recontextualizar**.',
    callout(
      'Experimente',
      'Pense no último bilhete deixado na sua cozinha. Agora imagine que um juiz o lê em voz alta. O que o bilhete acaba de virar?',
    ),
  ],

  activities: [
    reveal('c01', {
      title: 'Abra o contexto',
      instruction: 'Leia a frase e imagine onde ela foi dita. Depois, abra o cartão.',
      words: { count: '{seen} de {total} frases abertas' },
      items: [
        {
          title: '“Não abra antes das seis.”',
          text: [
            '**Na porta do forno**, a confeiteira protege um bolo.',
            '**Num envelope**, a madrinha fabrica suspense.',
            '**Na agenda do padeiro**, o dono dá uma ordem.',
          ],
        },
        {
          title: '“Está vivo!”',
          text: [
            '**No laboratório**, a bióloga anuncia um resultado.',
            '**Na cozinha**, o avô comemora o fermento.',
            '**Na oficina**, o técnico ouve o rádio tossir.',
          ],
        },
        {
          title: '“Cabe mais um.”',
          text: [
            '**No barco**, o piloto faz uma conta de segurança.',
            '**À mesa**, a tia faz um convite, sem conta nenhuma.',
            '**No elevador**, alguém leu mal a placa.',
          ],
        },
        {
          title: '“Ela já passou.”',
          text: [
            '**No mural da universidade**, é festa na família.',
            '**No posto de saúde**, o enfermeiro perguntou pela dor.',
            '**Na parada**, você vai esperar a próxima.',
          ],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escolha uma placa ou um aviso da sua rua e reescreva-o para outra esfera.',
      hint: 'Comece pelo leitor novo: o que ele espera, e o que ainda não sabe? “Vende-se gelo”, por exemplo, levado para a ciência, talvez comece por “Oferecem-se amostras de água, em estado sólido”. Levado para a família, vira um pedido gritado do portão. Repare no que precisou entrar e no que precisou sair.',
    },
    {
      ask: 'Que frase não preocupa ninguém num diário e daria trabalho num jornal?',
      hint: 'Pense no papel de quem assina. “Hoje não confio em ponte nenhuma” é um mau dia, quando vem de um poeta. E se quem escreve é a engenheira da cidade? Procure uma frase que mude de peso assim e diga o que cada leitor faria depois de a ler.',
    },
  ],

  quiz: {
    id: 'quiz-c01-1',
    questions: [
      {
        text: [
          'Leandra, o seu maracujá pulou o muro. Contei quarenta e dois do lado de cá desde domingo, com peso e data no caderninho. Na feira dariam um bom dinheiro, e o regimento do conjunto diz que fruta caída não tem dono. Fiz musse. Deixe o portão encostado, que às sete eu passo com a travessa. E segure o cachorro: da outra vez ele chegou antes de você.',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'O papel social que explica o tom desse bilhete é o de',
        right: [
          'vizinha',
          'O muro em comum, a travessa e o cachorro conhecido: ela escreve de porta para porta.',
        ],
        wrong: [
          ['síndica', 'O regimento aparece, e ela não cobra nada com ele: responde com musse.'],
          ['feirante', 'O preço da feira é uma conta que ela faz e logo abandona.'],
          [
            'pesquisadora',
            'Peso e data no caderninho têm jeito de ciência. O destino da fruta é a sobremesa.',
          ],
        ],
      },
      {
        text: [
          '**Primeiro:** Meio comprimido de manhã e meio à noite, dentro da banana. Se o Trovão vir o branquinho, cospe e ainda me olha feio.',
          '**Segundo:** Cão, 9 anos, 14 quilos. Meio comprimido, via oral, de doze em doze horas. Recusa o medicamento sem alimento.',
          source(
            'Bilhetes da mesma veterinária, presos na mesma gaiola. Escritos para este livro.',
          ),
        ],
        q: 'Que elemento do contexto explica as diferenças entre os dois bilhetes?',
        right: [
          'O leitor previsto',
          'A família do Trovão precisa da banana. O colega de plantão precisa do peso e do intervalo.',
        ],
        wrong: [
          [
            'O projeto de dizer',
            'Nos dois ela quer o mesmo: que o cão tome meio comprimido, duas vezes ao dia.',
          ],
          ['O papel de quem escreve', 'O tom mudou. Ela é veterinária em ambos.'],
          ['O suporte do texto', 'Os dois são papéis presos na mesma gaiola.'],
        ],
      },
      {
        text: [
          'Perdi um guarda-chuva verde na trilha da cachoeira, há três anos, e continuo achando que ele está lá. Peço desculpas a quem me esperou no domingo passado: a sandália arrebentou. Já paguei o sapateiro. Neste domingo saio às seis, da porta do correio, com café para dois. A subida é bonita, mas comprida para quem só tem a si mesmo como assunto. *Hildebrando*',
          source('Anúncio de um mural de Diamantina, escrito para este livro.'),
        ],
        q: 'O projeto de dizer desse anúncio é conseguir',
        right: [
          'companhia',
          'O café é para dois, a hora está marcada, e a conversa consigo mesmo já cansou.',
        ],
        wrong: [
          ['notícias', 'O guarda-chuva abre o texto e serve de pretexto para o passeio.'],
          ['perdão', 'As desculpas vêm de passagem, para que se confie no próximo domingo.'],
          ['dinheiro', 'A despesa com a sandália já está paga.'],
        ],
      },
      {
        text: [
          '“Hóspede que cantar no banho cantará também na missa.” “Sopa não se devolve.” As regras da Pensão Santa Luzia, de 1952, abrem hoje cada reunião do clube de Penedo. Uma vez, a neta da dona veio e explicou a da sopa. Desde então, Ondina só lê essa regra de costas para os colegas, com um lenço na boca, e sempre alguém precisa terminar por ela.',
          source('Reportagem escrita para este livro.'),
        ],
        q: 'Recontextualizadas, as regras da pensão passaram a servir para',
        right: [
          'divertir os presentes',
          'O lenço na boca e a leitura que ninguém termina mostram uma sala às gargalhadas.',
        ],
        wrong: [
          ['disciplinar os debatedores', 'Elas abrem a reunião, mas ninguém ali toma sopa.'],
          ['homenagear a antiga dona', 'A neta foi recebida uma vez. A leitura já existia.'],
          ['ensinar a história da cidade', 'A data é antiga, e não é dela que o clube se ocupa.'],
        ],
      },
      {
        q: 'A parte da vida social em que um texto circula, com leitores e costumes próprios, chama-se',
        right: ['esfera', 'A imprensa, a justiça e a família são exemplos.'],
        wrong: [
          ['suporte', 'O suporte é aquilo em que o texto está: a porta, a tela, o jornal.'],
          [
            'gênero',
            'O gênero é a forma que o texto toma: ata, cartaz, ofício. Cada esfera tem os seus.',
          ],
          ['papel social', 'Esse é de quem escreve: secretária, professora, vizinha.'],
        ],
      },
    ],
  },

  curiosities: [
    '“Texto” e “tecido” têm a mesma origem em latim. Por isso a conversa tem fio, o romance tem trama e a desculpa, às vezes, tem ponta solta. 🧵',
    'Uma carta de amor num arquivo público não mudou uma vírgula. Mas quem a escreveu esperava um leitor, e hoje ela tem milhares. 💌',
    'Antes de interpretar um texto, procure a data. “Rápido como um telegrama” já foi um elogio e tanto. Hoje, até a tartaruga reclamaria. 🐢',
  ],
});
