/*
 * Supplies one textbook unit, on making fanzines and writing reviews and playlists, as a single
 * default-exported object. The object is almost pure data: the helper calls run once, when the
 * module loads, with statements and complete building the activities while figure, table and
 * source build parts of the quiz passages. The two imported topics are passed through untouched,
 * the fanzine before the review and playlist. Section is imported as a type, so it vanishes at run
 * time and serves the closing satisfies check, which tests the object's shape without replacing
 * its inferred type.
 */
import { figure, source, table, type Section } from '#book/write.ts';
import fanzine from './11-fanzine.ts';
import resenha from './12-resenha-e-playlist.ts';
import { complete, statements } from './pieces.ts';

/**
 * The id 't11' is typed by hand here, in both helper calls and inside 'qt11', so a renumbered unit
 * needs all four changed together. A complete item pairs a sentence holding one ___ with its
 * answer, and a hint such as “começa com e” must still fit that answer. Feedback leans on passage
 * details, so edit them together: in the invented film, minutes 40 and 66 dodge the question and
 * 88 answers it, which makes the reason for the trip the spoiler. The cover's alt text likewise
 * carries the clues its question needs, for readers who cannot see the drawing.
 */
export default {
  id: 't11',
  title: 'Publicar com o que se tem',
  about: 'Uma folha vira oito páginas, e um gosto vira motivo',
  group: 'Fazer e ocupar',
  topics: [fanzine, resenha],

  curiosities: [
    'Costuma-se contar como primeiro fanzine brasileiro o “Ficção”, que Edson Rontani fez em Piracicaba, em 1965, por amor aos quadrinhos. 🦸',
    'O folheto de cordel costuma ter 8, 16 ou 32 páginas. A conta não vem da rima: vem das dobras do papel. 📄',
    'Dobre uma folha ao meio sete vezes. Na sétima seriam 128 camadas, e o papel em geral ganha a briga. 💪',
    'Antes da playlist, gravava-se uma fita. Para trocar duas músicas de lugar, era preciso gravar tudo outra vez. Escolhia-se devagar. 📼',
  ],

  activities: [
    statements(
      't11',
      [
        'Letra torta e colagem são o que faz de uma revista um fanzine de verdade.',
        false,
        'O que faz o fanzine é a liberdade de quem o publica. Há fanzines caprichados, feitos com régua.',
      ],
      [
        'Na edição colaborativa, cada autor cuida do próprio texto e respeita o dos outros sem mexer nele.',
        false,
        'Assim se faz uma pilha de textos. Para haver um tom, alguém precisa ler tudo e combinar mudanças com os autores.',
      ],
      [
        'Uma resenha favorável convence mais quando deixa de lado os defeitos da obra.',
        false,
        'Um defeito bem contado dá crédito aos elogios. E ajuda a escolher quem não se importa com ele.',
      ],
      [
        'Se as músicas são boas, a playlist funciona em qualquer ordem.',
        false,
        'Cada música muda a que vem depois. Uma canção de ninar entre dois sambas acorda de mau humor.',
      ],
      [
        'Uma resenha elogiosa pode levar alguém a desistir do filme e ser, por isso mesmo, uma boa resenha.',
        true,
        'Ela deu motivos. O leitor comparou com o próprio gosto e poupou o ingresso.',
      ],
    ),
    complete(
      't11',
      [
        'O quadro que diz quem escreveu, quem desenhou e quem dobrou o fanzine é o ___ (começa com “e”).',
        'expediente',
      ],
      [
        'Quem conta numa resenha a surpresa que o filme guardava para o fim dá um ___ (palavra inglesa, começa com “s”).',
        'spoiler',
      ],
    ),
  ],

  quiz: {
    id: 'qt11',
    label: 'Fanzine, resenha e playlist',
    questions: [
      {
        text: [
          figure('11-quiz-capa.svg', {
            alt: 'A capa de um fanzine. É uma folha pautada, arrancada de um caderno, com uma folha de árvore presa por fita adesiva. À mão se lê: “para você, que também não dorme”. Um fio vermelho, com laço, fecha a capa.',
            caption: 'Capa desenhada para este livro.',
          }),
        ],
        q: 'Pelo aspecto, essa capa apresenta o fanzine como uma publicação',
        right: [
          'íntima',
          'Folha de caderno, laço e um “você” que não dorme: parece carta, ou diário emprestado.',
        ],
        wrong: [
          [
            'apressada',
            'A borda foi rasgada, sim. Mas ninguém com pressa prende uma folha e dá um laço.',
          ],
          ['divertida', 'Há delicadeza no convite, e nada que procure o riso.'],
          ['antiga', 'A folha seca lembra lembranças. O papel, porém, é de caderno novo.'],
          ['rebelde', 'Uma capa assim gritaria. Esta fala baixo, com alguém acordado.'],
        ],
      },
      {
        text: [
          'Aceitamos o bilhete achado no livro da biblioteca, a receita sem sobrenome, o recado que alguém riscou na carteira em 1987. Chegue quando chegar. Se você é o autor e quer aparecer, parabéns: há muitas revistas à sua espera. A nossa cabe no bolso e não tem expediente.',
          source('Manifesto editorial escrito para este livro.'),
        ],
        q: 'A linha editorial desse fanzine dá preferência a textos',
        right: [
          'anônimos',
          'Sem sobrenome, sem autor que queira aparecer e sem expediente: ninguém assina.',
        ],
        wrong: [
          [
            'breves',
            'Bilhete e recado são curtos, e a revista é de bolso. Uma receita pode ser comprida.',
          ],
          ['antigos', 'O de 1987 é antigo. O bilhete pode ser de ontem.'],
          ['cômicos', 'O manifesto é que faz graça. Dos textos ele não pede isso.'],
          ['escolares', 'Biblioteca e carteira são da escola. A receita já vem de outra cozinha.'],
        ],
      },
      {
        text: [
          '**Página 2, de Ariane:** Encoste o ouvido na parede. Ela mastiga.',
          '**Página 3, de Tobias:** Encostem o ouvido no poste. Ele ronca.',
          '**Página 4, de Ariane:** Chegue mais perto do portão. Ele tem asma.',
          '**Página 5, de Tobias:** Cheguem mais perto do cano. Ele canta mal.',
          source('Fanzine escrito para este livro.'),
        ],
        q: 'Para que as quatro páginas tenham um tom só, os dois ainda precisam combinar',
        right: [
          'o tratamento dado ao leitor',
          'Ariane fala com uma pessoa, Tobias fala com um grupo. Quem lê sozinho estranha de página em página.',
        ],
        wrong: [
          [
            'o tamanho das frases',
            'Uma frase para o ouvido, outra, mais curta, para a surpresa: nisso eles são gêmeos.',
          ],
          ['o grau de formalidade', 'Os dois conversam sem cerimônia.'],
          ['o lugar da brincadeira', 'Ela vem no fim, nas quatro páginas.'],
          ['o tempo dos verbos', 'Um pedido e depois o presente, do começo ao fim.'],
        ],
      },
      {
        text: [
          'Querida Vilma, a sua copiadora continua a melhor da cidade. É que dona Elvira, nossa cozinheira, foi morar no Pará. O número 9 lhe chegou em março, pelo correio, com o convite para a festa de janeiro. A partir do 10, seremos um e-zine. A receita dela vai até ganhar o chiado da panela. E o sal, que saiu em dobro, já foi corrigido.',
          source('Carta escrita para este livro.'),
        ],
        q: 'O grupo trocou o papel pela rede para',
        right: [
          'chegar a tempo a leitores distantes',
          'O convite que levou dois meses até o Pará explica a mudança. O resto veio de brinde.',
        ],
        wrong: [
          [
            'corrigir o que já foi publicado',
            'O sal agradece, mas entra na carta como vantagem achada depois.',
          ],
          ['juntar sons às receitas', 'O “até” mostra que o chiado é um ganho a mais.'],
          [
            'diminuir a despesa com cópias',
            'É um motivo frequente. Nesta carta, de dinheiro não se fala.',
          ],
          [
            'receber textos de outros estados',
            'Elvira já mandava receitas. O que não chegava era a revista.',
          ],
        ],
      },
      {
        q: 'No rodapé de um fanzine se lê: “80 exemplares, todos dobrados à mão”. Essa informação é',
        right: ['a tiragem', 'É o número de cópias que se fizeram.'],
        wrong: [
          [
            'o expediente',
            'Ele diria quem escreveu, quem desenhou e quem ficou com dor no polegar de tanto dobrar.',
          ],
          ['a linha editorial', 'Ela é a escolha do que se publica, e não de quanto.'],
          ['o manifesto editorial', 'Ele anuncia o que a revista quer. Aqui só se contou.'],
          ['o tom', 'A frase até tem um, orgulhoso. Mas o que ela informa é uma quantidade.'],
        ],
      },
      {
        text: [
          'Em *Duas irmãs e um balde*, o cenário cabe numa fotografia, e o final se adivinha da calçada. Uma irmã pergunta: “Você fechou a porta?”. A outra responde: “Eu nunca gostei daquela tia”. Anotei quatro frases no braço e perdi a quinta, porque a plateia riu em cima. As atrizes ainda estão se acostumando com o balde. Vá, e leve caneta.',
          source('Resenha escrita para este livro. A peça é inventada.'),
        ],
        q: 'O critério que decidiu a avaliação foi a qualidade',
        right: [
          'dos diálogos',
          'As frases anotadas no braço valem mais do que os três defeitos. Para isso serve a caneta.',
        ],
        wrong: [
          ['do cenário', 'Ele cabe numa fotografia, o que aqui não é elogio.'],
          ['do desfecho', 'Adivinha-se antes de entrar. Mesmo assim, o conselho é ir.'],
          ['da atuação', 'As atrizes ainda brigam com o balde, e a resenha perdoa.'],
          [
            'do público',
            'A risada atrapalhou a anotação. É prova de que a frase era boa, e não o motivo.',
          ],
        ],
      },
      {
        text: [
          'Em *O detetive sem chapéu*, o chapéu está na cabeça dele desde a primeira página. Todos veem, menos o detetive. São trezentas páginas de gente séria tentando avisar. O assassino confessa duas vezes, e ninguém escuta. Se o seu dia teve prova, fila ou dentista, tire os sapatos e abra. O livro não vai lhe perguntar nada.',
          source('Resenha escrita para este livro. O romance é inventado.'),
        ],
        q: 'Essa resenha recomenda o romance a quem procura',
        right: [
          'descanso e riso',
          'Um dia difícil, pés descalços e um livro que não pergunta nada.',
        ],
        wrong: [
          [
            'enigma e raciocínio',
            'Há detetive e assassino, mas o segredo está à vista, e o culpado confessa.',
          ],
          ['medo e arrepio', 'Um assassino que ninguém escuta assusta pouco.'],
          [
            'crítica e debate',
            'Gente séria que não é ouvida daria um bom debate. A resenha promete o contrário: sossego.',
          ],
          [
            'emoção e aventura',
            'Trezentas páginas, e o maior acontecimento está parado na cabeça de alguém.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Minuto', 'O que anotei no escuro'],
            ['1', 'Uma barqueira sobe o rio. Serão nove dias.'],
            ['12', 'Quem conta a história é a filha dela.'],
            ['40', 'Perguntam por que ela viaja. Muda de assunto.'],
            ['66', 'Perguntam de novo. Ela canta.'],
            ['88', 'Abriu a caixa. Então era isso!'],
          ),
          source('Anotações sobre um filme inventado.'),
        ],
        q: 'Para evitar o spoiler, quem escrever a resenha desse filme deve calar',
        right: [
          'o motivo da viagem',
          'O filme o esconde duas vezes e só o entrega no fim. A surpresa é essa.',
        ],
        wrong: [
          ['a duração da viagem', 'São nove dias, e sabe-se logo no primeiro minuto.'],
          [
            'a dona da voz',
            'Ela se revela cedo, aos doze minutos. Contar isso ajuda a apresentar a história.',
          ],
          ['o trabalho da heroína', 'Ela aparece remando. Não há o que esconder.'],
          ['o lugar da história', 'O rio está na primeira cena, e provavelmente no cartaz.'],
        ],
      },
      {
        text: [
          '1. *Papelão*, do Trio Maçaneta. Percussão em caixas. Cada batida tem um nome escrito do lado.',
          '2. *A marca na parede*, de Nina Barro. Sobre um quadro que já não está lá.',
          '3. *Vidro aberto*, da Banda do Quarteirão de Baixo. Guitarra e vento. No refrão, um gato reclama.',
          '4. *Cadê o interruptor?*, de Nina Barro. A voz vai apalpando as notas.',
          source('Playlist inventada para este livro.'),
        ],
        q: 'Tocadas nessa ordem, as canções contam',
        right: [
          'uma mudança de casa',
          'Caixas com nome, parede vazia, estrada com gato e, à noite, uma casa que ainda não se conhece.',
        ],
        wrong: [
          [
            'uma noite sem dormir',
            'O escuro só chega na última. Antes dele há uma estrada inteira.',
          ],
          [
            'uma viagem de férias',
            'A terceira serve bem. Mas quem sai de férias não leva o quadro da parede.',
          ],
          [
            'uma separação de namorados',
            'A marca na parede tem saudade. As caixas, o gato e o interruptor contam outra história.',
          ],
          [
            'uma briga que se desfaz',
            'A única discussão da lista é a do gato, e ela não chega ao fim.',
          ],
        ],
      },
      {
        text: [
          '1. *Chegou gente*. Palmas, panela e três vozes que não combinaram nada.',
          '2. *A cadeira do tio*. Um violão faz a primeira voz. A segunda era dele.',
          '3. *Quem comeu o último?* Todo mundo canta, e ninguém responde.',
          '4. *Louça lavada*. Piano quase parado. Alguém apaga a luz da cozinha.',
          source('Playlist inventada para este livro.'),
        ],
        q: 'Se a segunda canção for para o fim, a playlist vai terminar em',
        right: [
          'saudade',
          'Falta uma voz na música e alguém na cadeira. Depois da luz apagada, isso pesa mais.',
        ],
        wrong: [
          ['sossego', 'É como ela termina agora, com a louça lavada.'],
          ['alegria', 'A festa ficou na abertura.'],
          ['dúvida', 'O último pastel, ou o que fosse, continua na terceira.'],
          [
            'raiva',
            'Poderia vir da terceira, se alguém levasse a sério o pastel. A do tio não briga com ninguém.',
          ],
        ],
      },
    ],
  },
} satisfies Section;
