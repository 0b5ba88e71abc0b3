/*
 * Assembles a textbook section about attributing statements, summarising and telling literary
 * genres apart. Its three topics come ready from their modules, and a helper turns six short
 * descriptions into a genre-sorting activity at load time. The quiz then asks for the same skills
 * on invented passages, using verse() for a poem set beside a prose chronicle and source() for the
 * credit under a text. The object is static, so its correctness depends on each passage containing
 * exactly the clues that its options and explanations rely on.
 */
import { source, verse, type Section } from '#book/write.ts';
import t10 from './10-quem-disse-isso.ts';
import t11 from './11-cronica-e-poema.ts';
import t12 from './12-romance-e-literatura-marginal.ts';
import { genres } from './pieces.ts';

/**
 * Each entry passed to genres() is a description, a genre key and an explanation. The keys are
 * plain identifiers and not display text: "cronica" has no accent here, although the prose writes
 * "crônica". Writing the accented form would produce a different string. The same key may serve
 * several entries, since "poema" and "romance" appear twice while "marginal" and "cronica" appear
 * once. The "marginal" entry lists four kinds of writing on purpose, because its explanation
 * counts them to show that a movement, not a genre, unites them.
 */
export default {
  id: 'b4',
  title: 'Resumo, Resenha e Gêneros Literários',
  about: 'Quem disse o quê, e em que gênero',
  topics: [t10, t11, t12],

  curiosities: [
    'Em Casablanca (1942), ninguém diz “toque de novo, Sam”. A moça diz “toque, Sam”. O “de novo” ficou por conta de quem contou o filme. 🎹',
    'Copistas antigos punham um sinal parecido com uma flecha ao lado dos trechos citados. Chamava-se diplê, e as aspas são netas dele. 🏹',
    'Nos romances de José Saramago, as falas não têm travessão nem aspas. Uma vírgula e uma letra maiúscula avisam que agora é a vez do outro. 👂',
  ],

  activities: [
    genres(
      'b4',
      [
        'Doze linhas, quase todas interrompidas no meio da página. Uma mulher olha a própria mão e enxerga um mapa. Não se sabe o nome dela nem o que fez depois.',
        'poema',
        'As linhas que param antes da margem são versos, e o texto inteiro se apoia numa imagem: a mão que é mapa.',
      ],
      [
        'Sete moradores de um prédio condenado, trezentas páginas. Cada capítulo é contado por um deles, e a mesma assembleia acaba de sete maneiras.',
        'romance',
        'Muitas páginas, muitas vidas e mais de uma janela para o mesmo fato: é a múltipla perspectiva do romance.',
      ],
      [
        'Contos, letras de rap, poemas e uma peça. Os autores vivem em bairros afastados do centro e publicam juntos, para que esses lugares sejam contados por quem mora neles.',
        'marginal',
        'Há quatro gêneros na mesma lista. O que os une é quem escreve, de onde e para quê, e isso define um movimento.',
      ],
      [
        'Uma página e meia no jornal de quinta-feira. O autor perdeu a tampa da caneta, procurou-a em cada mesa da repartição e acabou descobrindo quem ali não escreve nunca.',
        'cronica',
        'Um fato que não daria notícia, visto com humor e contado ao leitor do jornal: o cotidiano virou conversa.',
      ],
      [
        'De madrugada, um menino atravessa a favela com um bolo nas mãos. São três estrofes. Na última, a lua desce para ver se é de coco.',
        'poema',
        'O lugar da história não decide o gênero. Estrofes e uma lua curiosa decidem, e a descrição fala de um texto só.',
      ],
      [
        'Uma parteira conta a um gravador os seus noventa anos. Cabem neles duas guerras, três maridos, uma cidade que nasce e quarenta personagens.',
        'romance',
        'Uma vida inteira, com a sociedade em volta, pede fôlego longo. Uma crônica ficaria só com a tarde do gravador.',
      ],
    ),
  ],

  quiz: {
    id: 'qzB4',
    label: 'Bloco IV - Resumo, Resenha e Gêneros Literários',
    key: 'BEADC',
    questions: [
      {
        text: [
          'Em *Quatro trancas*, Noeli Prado conta a vida de um chaveiro que jamais perdeu uma chave. “Abrir é fácil, difícil é devolver”, repete o herói, e a autora já declarou que pensa como ele. A editora anuncia uma comédia. O romance, porém, tem medo de portas abertas: cada vez que alguém vai confessar alguma coisa, o capítulo acaba. Para a professora Lurdinha Sá, está aí a graça.',
          source('Resenha de Edilson Couto, escrita para este livro.'),
        ],
        q: 'Quem responde pela afirmação de que o romance “tem medo de portas abertas”?',
        right: [
          'O autor da resenha',
          'A frase não tem aspas nem verbo de dizer que a passe a outro. Sem dono indicado, ela é de quem assina.',
        ],
        wrong: [
          [
            'A autora do romance',
            'Ela declarou concordar com o herói sobre chaves. Do medo do próprio livro, não falou.',
          ],
          ['O herói do romance', 'A frase dele vem entre aspas, e trata de abrir e devolver.'],
          [
            'A editora do romance',
            'Ela responde pela palavra “comédia”, que o “porém” da resenha põe em dúvida.',
          ],
          [
            'A professora citada na resenha',
            'Lurdinha gosta do que acontece nos capítulos. Quem chamou aquilo de medo foi outra pessoa.',
          ],
        ],
      },
      {
        text: [
          'Escutem uma coisa antes de abrir a biblioteca. A viga do fundo pode ceder. Ela estala quando alguém puxa um livro grosso, e ontem caiu pó no meu café. Certeza eu não tenho, já errei muita previsão nesta vida. Mas tirem as enciclopédias dali ainda hoje. É uma pena, ficavam tão bem.',
          source('Fala de uma bibliotecária, escrita para este livro.'),
        ],
        q: 'Num resumo fiel dessa fala, qual verbo completa a frase “A bibliotecária ___ que a viga pode ceder”?',
        right: ['alerta', 'Ela fala de um perigo a tempo de evitá-lo, e logo diz o que fazer.'],
        wrong: [
          ['admite', 'O que ela admite é ter errado previsões. A viga não é confissão de ninguém.'],
          [
            'insinua',
            'O pó no café parece indireta. A frase principal, porém, foi dita às claras.',
          ],
          ['lamenta', 'A pena é pelas enciclopédias, que ficavam bem ali.'],
          ['garante', 'Ela avisa que certeza não tem. O verbo prometeria mais do que ela.'],
        ],
      },
      {
        text: [
          'A porta de Tonico empenou, e ele a levou ao marceneiro. Passou três noites com a casa aberta para a rua das Flores. Na primeira, entrou um cachorro e ficou com o sofá. Na segunda, entrou uma procissão, por engano. Na terceira, os vizinhos puseram cadeiras na calçada e vigiaram. Eu levei o café.',
          verse(
            'Três noites sem porta:',
            'a madeira entortou.',
            '',
            'Na rua das Flores,',
            'cadeiras em fila',
            'guardavam um sono.',
            '',
            'Eu passava o café.',
            'Que escuro tão manso',
            'cabe numa casa aberta.',
          ),
          source('Crônica e poema escritos para este livro.'),
        ],
        q: 'Ao passar da crônica ao poema, a cena deixou para trás',
        right: [
          'o humor do episódio',
          'O cachorro no sofá e a procissão perdida ficaram na crônica. No poema, a casa aberta só comove.',
        ],
        wrong: [
          ['a causa do episódio', 'A madeira entortou: é a porta empenada, em três palavras.'],
          [
            'o lugar do episódio',
            'Poemas costumam largar os endereços. Este guardou a rua das Flores.',
          ],
          [
            'a reação dos vizinhos',
            'Eles não são citados, mas as cadeiras em fila, que guardam um sono, são deles.',
          ],
          ['a presença de uma testemunha', 'Nos dois textos há um “eu” que cuida do café e olha.'],
        ],
      },
      {
        text: [
          '**No jornal da cidade:** “Um mutirão coloriu a Vila do Trilho no domingo. Trinta voluntários do centro escolheram a praça, as tintas e o desenho, com a ajuda animada dos moradores. Noeli, 71, gostou do azul. Temia-se a chuva, que não veio. A praça ficou linda.”',
          '**No caderno de uma moradora:** “Em março a gente votou: a praça antes do muro. Noeli quis azul, que disfarça a poeira do trem. Pedimos ajuda no centro. Vieram trinta, e demos a cada um seu rolo e seu pedaço de parede. O medo era a chuva. Ficou linda.”',
          source('Textos escritos para este livro.'),
        ],
        q: 'Quando a história passa a ser contada por uma moradora, muda sobretudo',
        right: [
          'quem toma as decisões',
          'No jornal, os voluntários escolhem e os moradores ajudam. No caderno, os moradores votam, chamam e distribuem os rolos.',
        ],
        wrong: [
          [
            'quem é chamado pelo nome',
            'É Noeli, nos dois. O jornal ainda lhe acrescentou a idade.',
          ],
          ['o que causa preocupação', 'A chuva assustou igualmente os dois lados do trilho.'],
          [
            'o que causa orgulho',
            'A praça ficou linda em ambos. A moradora até repete a palavra do jornal.',
          ],
          [
            'quem participa do trabalho',
            'Trinta pessoas do centro e os moradores pintaram juntos. Isso ninguém discute.',
          ],
        ],
      },
      {
        q: 'Aprígio coleciona folhas de mimeógrafo grampeadas à mão: poemas de 1972, atas de 1985, uma receita sem data. O que une a coleção é',
        right: [
          'um suporte',
          'Poemas, atas e receita chegaram ao leitor do mesmo jeito: no papel que o mimeógrafo rodou.',
        ],
        wrong: [
          ['um gênero', 'Poema, ata e receita já são três, e nenhum se faz como o outro.'],
          [
            'um movimento',
            'Houve poetas que se uniram em torno do mimeógrafo. O autor da ata só precisava de cópias.',
          ],
          ['uma época', 'Há treze anos entre os poemas e as atas, e a receita nem data tem.'],
          ['um tema', 'De nenhuma das folhas se diz o assunto.'],
        ],
      },
    ],
  },
} satisfies Section;
