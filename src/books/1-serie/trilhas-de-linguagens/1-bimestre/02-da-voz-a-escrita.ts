import { figure, heading, table, topic } from '#book/write.ts';

export default topic({
  id: 't02',
  title: 'Da voz à escrita',
  skills: ['EM13LGG201', 'EM13LGG401'],

  reading: [
    'Seu Chico nunca foi à escola e sabe de cor um folheto de trinta estrofes. A neta lê tudo, mas não decora nem o próprio número de telefone. Cada um guarda as palavras num lugar.',
    'Durante quase toda a história humana, o saber passou de boca em boca: é a **tradição oral**. Para não esquecer, os narradores usam a **rima** (finais com o mesmo som), o **ritmo** (a batida regular), o **refrão** (um trecho que volta), a **fórmula fixa** (como “era uma vez”, que serve a muitas histórias) e o **gesto**. Os mais velhos ensinam assim a origem do povo, o parentesco, as regras de convívio, os caminhos e os remédios.',
    heading('Marcas que ficam'),
    figure('02-letra-a.svg', {
      alt: 'Quatro etapas: uma cabeça de boi, o sinal fenício deitado, o alfa grego inclinado e a letra A.',
      caption: 'Vire o A de cabeça para baixo: os chifres do boi ainda estão lá.',
    }),
    table(
      ['Registro', 'Como funciona'],
      [
        '**Pintura rupestre**',
        'Cenas na rocha, como as da Serra da Capivara, no Piauí. Comunicam, mas não anotam as palavras de uma língua.',
      ],
      [
        '**Cuneiforme**',
        'Marcas de cunha na argila. Surgiu na Mesopotâmia, há uns 5 mil anos, para controlar estoques e trocas. Depois registrou leis, cartas, poemas e eclipses.',
      ],
      ['**Hieróglifos**', 'Centenas de figuras egípcias, que valem por sons ou por palavras.'],
      [
        '**Alfabeto fenício**',
        'Herdeiro de sinais semitas mais antigos, espalhou a escrita fonética: 22 letras, só consoantes.',
      ],
      [
        '**Alfabeto grego**',
        'Adaptou o fenício e deu letras às vogais. Dele veio o **latino**, que você está lendo.',
      ],
    ),
    'Por milênios, pouca gente leu. Havia sinais demais para decorar, o material era caro, a cópia era lenta, muitos livros vinham numa língua que o povo não falava e quem mandava reservava o ensino aos seus. No Brasil, houve leis que barravam os escravizados na escola.',
    'Por volta de 1450, Gutenberg montou na Europa uma **imprensa** de tipos móveis. (Chineses e coreanos já imprimiam antes.) Os livros ficaram mais baratos, mais rápidos de fazer e iguais entre si. No século seguinte, a Bíblia traduzida por Lutero para o alemão chegou a milhares de casas e deu força à **Reforma protestante**: o fiel podia entender o texto sem depender de quem sabia latim.',
    heading('A voz não foi embora'),
    'Fala e escrita convivem, e nenhuma é superior. A conversa conta com a entonação, o gesto e a resposta imediata; o papel permite revisar antes de mostrar e dura anos. Dá para ir de uma à outra: passar a fala para o papel é **transcrição**; dar voz a um escrito é **oralização**.',
    'O estudioso Walter Ong chamou de **oralidade primária** a dos povos sem escrita, e de **oralidade secundária** a que depende de aparelhos e da própria escrita, como no rádio. O podcast é seu exemplo mais novo. Inventamos tanta tecnologia para voltar a ouvir histórias no escuro.',
  ],

  questions: [
    {
      ask: 'Peça a uma pessoa mais velha uma história, reza ou cantiga e transcreva um trecho. O que se perdeu no papel?',
      hint: 'Enquanto escuta, marque as pausas, as mudanças de voz e o que as mãos fazem. Compare essas marcas com as palavras anotadas.',
    },
    {
      ask: 'Invente um modo de registrar, sem letras nem algarismos, que um vizinho lhe deve três sacas de farinha.',
      hint: 'Separe o que precisa ser lembrado: quem, o quê, quanto. Entregue o registro a um colega e veja qual parte ele não decifra.',
    },
    {
      ask: 'Quem não lê, hoje, depende dos outros para quê? Relacione sua resposta à ideia de que a escrita dá poder.',
      hint: 'Acompanhe em pensamento um dia na cidade: ônibus, posto de saúde, banco. Escolha uma cena e conte-a.',
    },
  ],

  curiosities: [
    'Champollion anunciou a decifração dos hieróglifos em 1822. A Pedra de Roseta ajudou: trazia o mesmo decreto também em grego.',
    'Muitas das tabuinhas mais antigas são contas de cevada e de gado. Antes do poema de amor, veio a cobrança.',
    'Os incas administravam um império com quipos: cordões em que a cor e a posição dos nós guardavam informações.',
  ],

  quiz: {
    id: 'q02',
    label: 'Tópico 02',
    key: 'ABCDEDACEB',
    questions: [
      {
        q: 'O primeiro alfabeto a se espalhar tinha só 22 consoantes. Um povo vizinho o adotou e foi o primeiro a usar algumas dessas letras para as vogais. Que escrita nasceu dessa adaptação?',
        right: [
          'A grega',
          'Com letras para as vogais, o alfabeto passou a anotar a palavra inteira.',
        ],
        wrong: [
          [
            'A cuneiforme',
            'É bem mais antiga que o alfabeto e usava centenas de sinais na argila.',
          ],
          ['A hieroglífica', 'As figuras egípcias vieram antes e valiam por sons ou por palavras.'],
          ['A fenícia', 'Foi o ponto de partida: é ela a escrita das 22 consoantes.'],
          ['A latina', 'Chegou depois e já recebeu as vogais prontas.'],
        ],
      },
      {
        q: 'Uma avó canta: “Ana gerou Rosa, Rosa gerou Bento, Bento gerou tua mãe”. O que a tradição oral conserva nesse canto?',
        right: [
          'Os laços de parentesco',
          'A cantiga funciona como uma árvore da família guardada na voz.',
        ],
        wrong: [
          ['A origem do mundo', 'Esse é o assunto dos mitos de criação.'],
          ['As regras de convívio', 'Ela não diz o que se pode ou não fazer.'],
          ['Os caminhos do território', 'Os nomes são de pessoas, e não de rios ou varadouros.'],
          ['As técnicas de trabalho', 'Nenhum ofício é ensinado nos versos.'],
        ],
      },
      {
        q: 'Davi desiste de conversar com o pai e faz uma carta. Troca três vezes a primeira frase, e o pai só vê a última versão. De que recurso ele tirou proveito?',
        right: [
          'Da revisão, própria da escrita',
          'Quem escreve pode refazer sem que o leitor veja as tentativas.',
        ],
        wrong: [
          ['Da entonação, própria da fala', 'A melodia da voz ficou fora do papel.'],
          ['Da resposta imediata, própria da fala', 'Com a carta, ele terá de esperar a reação.'],
          [
            'Da duração, própria da escrita',
            'A carta pode durar anos, mas não foi isso que ele aproveitou.',
          ],
          ['Do alcance, próprio da escrita', 'O pai estava perto, e era o único leitor.'],
        ],
      },
      {
        q: 'Antes da imprensa, um estudante juntava o ganho de meses para ter uma gramática. Seu neto consegue a mesma obra, no mesmo latim, com o ganho de poucos dias. Que efeito da imprensa aparece aí?',
        right: [
          'O barateamento dos livros',
          'Uma só composição rendia centenas de exemplares, e cada um custava menos.',
        ],
        wrong: [
          [
            'A padronização dos textos',
            'Os impressos saem iguais entre si, mas ninguém comparou dois exemplares.',
          ],
          [
            'A rapidez da produção',
            'Os meses e os dias do caso medem o quanto se paga, e não o tempo de fazer o livro.',
          ],
          [
            'A difusão das línguas locais',
            'Ela veio com obras como a Bíblia em alemão; essa gramática continua em latim.',
          ],
          [
            'A circulação de ideias novas',
            'A imprensa espalhou as da Reforma, mas o neto lê a mesma obra que o avô.',
          ],
        ],
      },
      {
        q: 'Um registro antigo mostra uma caçada. Visitantes de qualquer língua reconhecem a cena, mas nenhum sinal corresponde a um som ou a uma palavra. Trata-se de:',
        right: ['Pintura rupestre', 'É linguagem visual: comunica sem registrar uma língua.'],
        wrong: [
          ['Escrita cuneiforme', 'Suas cunhas anotavam palavras e sílabas.'],
          [
            'Escrita hieroglífica',
            'Parece puro desenho, mas as figuras valem por sons e palavras.',
          ],
          ['Inscrição fenícia', 'Nela, cada sinal é uma consoante.'],
          ['Tradição oral', 'A voz não deixa uma cena para ser olhada.'],
        ],
      },
      {
        q: 'Uma tabuinha cuneiforme diz: “Cevada: 30 medidas entraram, 12 saíram”. Outra, de séculos depois: “Quem desviar cevada do celeiro devolverá o dobro”. Que uso novo da escrita a segunda mostra?',
        right: [
          'Fixar uma lei',
          'Nascida para as contas, a escrita passou a guardar regras e penas.',
        ],
        wrong: [
          ['Controlar um estoque', 'Esse é o uso mais antigo, o da primeira tabuinha.'],
          ['Enviar uma carta', 'Uma carta tem destinatário, e a frase vale para qualquer pessoa.'],
          [
            'Guardar um poema',
            'Poemas também chegaram à argila, mas a frase impõe uma pena, sem cantar nem narrar.',
          ],
          [
            'Anotar uma troca',
            'Uma troca registra o que foi dado e recebido; o desvio ainda nem aconteceu.',
          ],
        ],
      },
      {
        q: 'Para que pessoas surdas acompanhem um podcast, uma voluntária ouve o episódio e digita cada frase, em português, tal como foi dita. O que ela faz?',
        right: [
          'Transcrição',
          'A fala passa para a escrita, e as duas convivem no mesmo programa.',
        ],
        wrong: [
          ['Oralização', 'É o caminho inverso: dar voz a um escrito, como ao ler um roteiro.'],
          ['Tradução', 'Haveria tradução se o episódio passasse a outra língua, como a Libras.'],
          ['Revisão', 'Revisar é melhorar um texto, e ela conserva as frases como vieram.'],
          ['Memorização', 'Quem memoriza guarda de cor; ela confia as palavras à tela.'],
        ],
      },
      {
        q: 'Na história do jabuti, toda vez que ele escapa de um bicho, a contadora repete “Devagar eu chego lá”, e as crianças dizem junto. A frase não aparece em nenhum outro conto dela. Que apoio da memória é esse?',
        right: [
          'O refrão',
          'O trecho que volta marca cada parte e dá tempo de lembrar a seguinte.',
        ],
        wrong: [
          ['A rima', 'Rima pede dois finais de som parecido, e aqui há uma frase só.'],
          ['O ritmo', 'É a batida regular do texto todo, e não um trecho que retorna.'],
          [
            'A fórmula',
            'A fórmula fixa, como “era uma vez”, serve a muitas histórias; essa frase é de uma só.',
          ],
          ['O gesto', 'Mãos e corpo ajudam a lembrar, mas o caso só traz palavras.'],
        ],
      },
      {
        q: 'Numa vila antiga, os livros são baratos, escritos na língua de todos, num alfabeto de poucas letras. Mesmo assim, só os filhos dos chefes são aceitos como aprendizes. O que restringe a leitura ali?',
        right: ['O controle do ensino', 'Quem escolhe os alunos escolhe quem terá o poder de ler.'],
        wrong: [
          ['O custo do material', 'Pesou em muitos lugares, mas ali o livro é barato.'],
          ['A quantidade de sinais', 'Poucas letras se aprendem depressa.'],
          ['A lentidão das cópias', 'Não é de exemplares que a vila sente falta.'],
          ['O idioma dos textos', 'Os livros estão na língua que o povo fala.'],
        ],
      },
      {
        q: 'Em 1540, uma artesã alemã ouve o filho ler a Bíblia de Lutero e entende cada frase, o que não acontecia com a Bíblia da missa. O que fez a diferença?',
        right: [
          'A tradução do texto',
          'Em alemão, o fiel podia entender por si, como queria a Reforma.',
        ],
        wrong: [
          ['A impressão do texto', 'Impressa em latim, a Bíblia continuaria fechada para ela.'],
          ['A ilustração do texto', 'Gravuras ajudam, mas ela entendeu frases que ouviu.'],
          ['A oralização do texto', 'Na missa também se lia em voz alta.'],
          ['A memorização do texto', 'Ela não precisou decorar nada para compreender.'],
        ],
      },
    ],
  },
});
