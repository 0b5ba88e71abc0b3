/*
 * Supplies the lesson on literal and figurative meaning as one object handed to `topic` at load
 * time. The reading moves from the two basic terms to a short stanza and then to a table of
 * figures of speech, and that order matters because the table draws examples from the stanza. Two
 * exercises follow: flip cards built with `reveal`, and a two-way choice built with `ask`, which
 * comes from the neighbouring games module instead of the shared writing helpers. The quiz closes
 * the lesson by applying the same figures to new sentences and passages, with an explanation
 * beside each option.
 */
import { heading, reveal, source, table, topic, verse } from '#book/write.ts';
import { ask } from './games.ts';

/**
 * Four table rows quote the stanza: “meu peito é porto”, “feito nuvem”, “a noite me chama” and
 * “chorei um rio inteiro”. Changing a verse means changing its row, and also the closing remark on
 * “porto sem barco”. In `ask`, the two `options` are shared by the four items and `answer` counts
 * from zero: “furou a fila” has 1, which picks “Conotação”, while the fishing-net knot has 0,
 * “Denotação”. Swapping the options would therefore invert every answer. Each flip card carries
 * two strings, literal sense first. The quiz `key` has five letters for five questions, so
 * reordering questions means reordering letters too.
 */
export default topic({
  id: 't06',
  title: 'Denotação e conotação',
  skills: ['EM13LP06', 'REC9EF1'],

  reading: [
    '“Tem uma cobra na cozinha!” Se quem grita é seu irmão, em cima da cadeira, procure um adulto. Se é sua tia, cochichando depois que a visita chegou, o perigo é de outro tipo.',
    'No primeiro caso, a palavra está em seu sentido básico, literal: é a **denotação**. No segundo, carrega associações que a cultura juntou a ela, como falsidade e traição: é a **conotação**, ou sentido figurado. Nenhuma palavra nasce de um lado só. É o uso que decide.',
    'Bulas, leis e manuais preferem a denotação, porque todos precisam entender a mesma coisa. Poemas, canções e anúncios exploram a conotação, porque querem dizer muito com pouco.',
    heading('A cultura entra na palavra'),
    'No Brasil, o branco lembra paz e festa de Ano-Novo. Em parte da Ásia, é cor de luto. A coruja é sabedoria para uns e mau agouro para outros. As conotações mudam com o lugar e a época, e podem ser elogiosas ou ofensivas: *econômico* e *pão-duro* descrevem a mesma pessoa.',
    heading('Uma letra de canção'),
    'Esta estrofe se chama *Vazante* e foi escrita para o nosso livro:',
    verse(
      'Meu peito é porto sem barco,',
      'a noite me chama e eu não vou.',
      'Já chorei um rio inteiro,',
      'feito nuvem que desabou.',
    ),
    'Ao pé da letra, nada disso acontece. Mesmo assim, você sabe que alguém partiu e que a espera dói. O porto vazio sugere solidão, como a semente sugeriria esperança, a pedra, dureza, e o vento, liberdade. Os caminhos mais usados para criar sentido figurado têm nome: são as **figuras de linguagem**.',
    table(
      ['Figura', 'O que faz'],
      ['**Metáfora**', 'diz que uma coisa é outra, por semelhança: “meu peito é porto”'],
      ['**Comparação**', 'aproxima com *como*, *feito*, *tal qual*: “feito nuvem”'],
      ['**Personificação**', 'dá ação humana ao que não é gente: “a noite me chama”'],
      ['**Hipérbole**', 'exagera: “chorei um rio inteiro”'],
      ['**Metonímia**', 'troca um nome por outro ligado a ele: “comi dois pratos”'],
      ['**Eufemismo**', 'suaviza o que é duro: “ele descansou”'],
    ),
    'Na metonímia, a ligação não é de semelhança, é de vizinhança. Dizemos o **recipiente pelo conteúdo** (dois pratos), o **autor pela obra** (ler Machado), a **parte pelo todo** (não ter um teto) ou o **lugar pelos moradores** (a rua inteira acordou).',
    'Na prova, dar o nome da figura é só o começo. Diga também o que ela faz sentir. “Estou triste” informa; “porto sem barco” põe o leitor no barranco, olhando a curva do rio.',
  ],

  activities: [
    reveal('dsg01', {
      title: 'Seis palavras, dois sentidos',
      instruction: 'Antes de virar cada cartão, tente dizer os dois.',
      form: 'flip',
      hints: ['Clique para revelar', 'Clique novamente', 'Clique para reiniciar'],
      items: [
        {
          title: 'Rosa',
          text: [
            '**📚 Denotação:** planta do gênero Rosa, com espinhos e flores coloridas e perfumadas.',
            '**✨ Conotação:** amor, delicadeza, romantismo, beleza passageira.',
          ],
        },
        {
          title: 'Lobo',
          text: [
            '**📚 Denotação:** mamífero carnívoro da família dos cães, que vive em alcateias.',
            '**✨ Conotação:** ameaça, traição, mau caráter, predador social.',
          ],
        },
        {
          title: 'Branco',
          text: [
            '**📚 Denotação:** cor que resulta da reflexão de todos os comprimentos de onda visíveis.',
            '**✨ Conotação:** pureza, inocência, paz (no Ocidente) ou luto (em algumas culturas orientais).',
          ],
        },
        {
          title: 'Cobra',
          text: [
            '**📚 Denotação:** réptil carnívoro, com escamas e sem patas, da subordem das serpentes.',
            '**✨ Conotação:** traição, astúcia, perigo oculto, pessoa falsa.',
          ],
        },
        {
          title: 'Ouro',
          text: [
            '**📚 Denotação:** elemento químico metálico, de símbolo Au e número atômico 79.',
            '**✨ Conotação:** riqueza, excelência, qualidade máxima, sonho, poder.',
          ],
        },
        {
          title: 'Saudade',
          text: [
            '**📚 Denotação:** sentimento nostálgico da ausência de algo ou de alguém querido.',
            '**✨ Conotação:** identidade brasileira e portuguesa, doce melancolia, amor que dura.',
          ],
        },
      ],
    }),
    ask('literal', {
      title: 'Ao pé da letra?',
      options: ['Denotação', 'Conotação'],
      items: [
        {
          text: 'O atacante **furou** a fila da merenda.',
          answer: 1,
          why: 'Ninguém fez buraco: ele passou na frente.',
        },
        {
          text: 'A **friagem** derrubou a temperatura em Xapuri.',
          answer: 0,
          why: 'A palavra destacada nomeia a própria onda de frio.',
        },
        {
          text: 'O pescador desfez o **nó** da malhadeira.',
          answer: 0,
          why: 'É um nó de linha, desses que se pegam com os dedos.',
        },
        { text: 'Fiquei com um **nó** na garganta.', answer: 1, why: 'O aperto é de emoção.' },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Anote um verso de uma música que você sabe de cor e reescreva-o só com denotação. O que se perdeu?',
      hint: 'Procure o verso que seria impossível se fosse levado ao pé da letra. Diga a mesma coisa como num boletim de ocorrência e leia as duas versões em voz alta. Que imagem ou sentimento sumiu?',
    },
  ],

  curiosities: [
    'Chamar alguém de “coruja” no Brasil pode ser elogio ao carinho: mãe coruja é a que acha os filhotes os mais lindos do mundo.',
    '“Pé da mesa” e “braço do rio” são metáforas tão gastas que ninguém mais repara nelas. Essa figura cansada chama-se catacrese.',
    'Na ditadura, compositores usavam a conotação para driblar a censura. Em “Cálice”, de Chico Buarque e Gilberto Gil, ouve-se “cale-se”.',
  ],

  quiz: {
    id: 'quiz06',
    key: 'CADBA',
    questions: [
      {
        q: 'Voltando da escola, Lia reclama: “Já expliquei esse caminho um milhão de vezes”. Que figura ela usa?',
        right: ['Hipérbole', 'O número impossível mede a impaciência de Lia.'],
        wrong: [
          ['Metáfora', 'Ela não diz que uma coisa é outra.'],
          ['Eufemismo', 'O eufemismo diminui o impacto, e ela o aumenta.'],
          ['Personificação', 'Quem explica é gente de verdade.'],
        ],
      },
      {
        q: 'Na frase “Faltam braços para a colheita do café”, há uma metonímia. Que troca foi feita?',
        right: ['A parte pelo todo', 'Os braços estão no lugar dos trabalhadores inteiros.'],
        wrong: [
          ['O autor pela obra', 'Essa troca ocorre em “li Cecília Meireles”.'],
          ['O lugar pelos moradores', 'Seria o caso de “a vila foi à colheita”.'],
          ['O recipiente pelo conteúdo', 'É o que há em “tomei duas xícaras”.'],
        ],
      },
      {
        text: [
          verse(
            'A caixa dos pratos está pronta,',
            'o caminhão vem às seis.',
            'Meu irmão já fala da escola nova,',
            'minha mãe cantou duas vezes.',
            '',
            'Falta a rede.',
            'Desamarro um punho, amarro de novo,',
            'digo que é para não amassar.',
            'Deito nela, e a casa ainda balança',
            'do jeito que eu sei.',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'Pela conotação que ganha no poema, a rede exprime',
        right: [
          'o receio de uma mudança',
          'Adiar o nó é adiar a partida: a rede é o último pedaço do que já se conhece.',
        ],
        wrong: [
          ['a saudade de quem partiu', 'A família ainda está toda em casa, de caixas prontas.'],
          ['a esperança de um recomeço', 'Esse sentimento é do irmão, que já fala da escola nova.'],
          [
            'o alívio de quem se libertou',
            'A mãe canta, talvez aliviada; quem está na rede demora a sair dela.',
          ],
        ],
      },
      {
        text: [
          'A festa ia começar, e a caixa de som não ligava. “Segure as pontas”, disse a diretora ao porteiro, “que hoje está todo mundo pisando em ovos.” A um menino que passava, pediu: “Corra e diga ao Olavo que me quebre um galho: esse abacaxi é ele quem vai descascar”. Quinze minutos depois, nada de música. Olavo estava na cozinha, de avental, e queria saber se era para servir em rodelas.',
          source('Anedota escrita para este livro.'),
        ],
        q: 'A confusão acontece porque alguém toma em sentido denotativo uma expressão usada em sentido conotativo. Trata-se de',
        right: [
          '“descascar o abacaxi”',
          'Rodelas são de fruta. Na fala da diretora, o abacaxi era o problema do som.',
        ],
        wrong: [
          [
            '“segurar as pontas”',
            'O porteiro não foi procurar ponta nenhuma: era para aguentar a espera.',
          ],
          ['“quebrar um galho”', 'Olavo entendeu que lhe pediam um favor. Errou foi de favor.'],
          ['“pisar em ovos”', 'A cozinha faz pensar em ovos, mas essa frase foi dita ao porteiro.'],
        ],
      },
      {
        text: [
          'Querida equipe do Armazém Estrela,',
          'O ano pediu coragem, e nós respondemos com união. A partir de março, todos os colaboradores viverão um tempo de simplicidade: o envelope do dia cinco virá mais leve, sem perder o carinho de sempre. Confiamos que cada um saberá ajustar os sonhos à estação. Nossas portas continuam abertas, desde as sete, para quem veste a camisa. Haverá bolo.',
          source('Comunicado escrito para este livro.'),
        ],
        q: 'Por trás dos eufemismos, o comunicado informa que',
        right: [
          'o salário dos empregados vai diminuir',
          'O “envelope mais leve” é o do pagamento, e a notícia dura chega embrulhada.',
        ],
        wrong: [
          [
            'uma parte dos empregados será demitida',
            '“Para quem veste a camisa” soa a ameaça, mas a medida vale para todos, que ficam.',
          ],
          [
            'uma das lojas deixará de funcionar',
            '“Portas abertas” quer dizer, ao pé da letra, que o armazém segue atendendo.',
          ],
          [
            'o horário de trabalho vai aumentar',
            'As sete horas são citadas como o começo de costume.',
          ],
        ],
      },
    ],
  },
});
