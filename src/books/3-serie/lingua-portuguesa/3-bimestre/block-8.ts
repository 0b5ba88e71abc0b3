/*
 * Assembles the section on adapting, rewriting and circulating texts, joining three imported
 * topics to curiosities, a five-pair matching board and a five-question quiz. Most of the quiz
 * rests on comparison: two versions of a story, a diary note and a post, a review and a leaflet,
 * with each question asking what was kept, lost or gained between them. The source calls close
 * each passage with a credit line, and board turns its term and definition pairs into the
 * activity. Everything is computed on import and exported as a single object, with no state shared
 * between calls.
 */
import { source, type Section } from '#book/write.ts';
import t21 from './21-livro-e-filme.ts';
import t22 from './22-do-diario-ao-blog.ts';
import t23 from './23-um-texto-que-anda.ts';
import { board } from './pieces.ts';

/**
 * The satisfies check makes the compiler reject a missing or misshapen field while the export
 * keeps its own inferred type. Edits to a passage must be checked against all five explanations
 * below it. The diary has exactly one question mark and the post has none, which is what rules out
 * "uma pergunta aos leitores"; the gloss of the tuning fork appears only in the post, which makes
 * the right answer right. Likewise, the radio text must repeat day, hour and place at its end. The
 * key 'BDACE' follows question order, one letter each. Asterisks inside strings mark emphasis and
 * come in pairs.
 */
export default {
  id: 'b8',
  title: 'Produzir e Circular Textos',
  about: 'Do livro ao filme, do caderno à praça',
  topics: [t21, t22, t23],

  curiosities: [
    'Em 1827, Goethe lia um romance chinês e disse a um amigo que estava chegando a hora de uma literatura mundial. O amigo anotou. 🌏',
    'Há mil anos, no Japão, Sei Shônagon enchia cadernos com listas. Numa delas, a das coisas detestáveis, está a visita que conversa demais quando se tem pressa. 🏯',
    'Em 1999, o americano Peter Merholz cortou a palavra “weblog” no lugar errado e leu “we blog”, “nós blogamos”. O erro pegou, e o blog ficou. ✂️',
    'Em 1855, saíram resenhas sem assinatura sobre o primeiro livro de Walt Whitman. Eram ótimas. Ele mesmo as tinha escrito. 🤫',
    'Virginia Woolf escreveu muitas resenhas para o suplemento literário do “Times”, de Londres. Nenhuma saía assinada. O anonimato ali só acabou em 1974. 🕶️',
    'No século XVII, o filósofo John Locke inventou um índice para cadernos de leitura. Cabia em duas páginas e achava tudo. Era um buscador de papel. 🗂️',
    'Darwin manteve por mais de vinte anos um caderno com duas listas: livros lidos e livros por ler. Você também tem a segunda, mesmo que não a escreva. 🐢',
    'Em 1922, um estúdio alemão filmou “Drácula” sem pagar e trocou os nomes. A justiça mandou destruir as cópias. O vampiro, como de costume, voltou. 🧛',
  ],

  activities: [
    board(
      'b8',
      'Cada coisa em seu papel',
      ['Equivalência', 'Outro meio, o mesmo efeito'],
      ['Diário de leitura', 'Aceita segredo e letra feia'],
      ['Hiperlink', 'Porta no meio da frase'],
      ['Chamada', 'Segura quem ia passando'],
      ['Legenda', 'Conta o que a foto não mostra'],
    ),
  ],

  quiz: {
    id: 'qzB8',
    label: 'Bloco VIII - Produzir e Circular Textos',
    key: 'BDACE',
    questions: [
      {
        text: [
          '**No romance:** “Durante sete meses, Geralda se levantou às quatro para regar a horta do vizinho, que viajara. Devia-lhe um favor antigo, de que ele nem se lembrava. Boba, dirá você. Eu também digo.”',
          '**No filme:** Madrugada. Geralda rega as alfaces da casa ao lado. Corte. As alfaces estão altas, e ela, de casaco. Na calçada, dois homens a observam e giram o dedo junto da orelha. Corte. Um táxi para, o vizinho desce com as malas e acena. Ela esconde o regador atrás das costas.',
          source('Romance e filme inventados para este livro.'),
        ],
        q: 'Na passagem do romance para o filme, perdeu-se',
        right: [
          'o motivo da personagem',
          'Vemos o que ela faz, e com que constância. Do favor antigo, que explicava tudo, nenhum plano se lembrou.',
        ],
        wrong: [
          [
            'a opinião sobre a personagem',
            'O narrador saiu, e a opinião ficou. O “boba” dele está no dedo dos dois homens da calçada.',
          ],
          [
            'a ordem dos fatos',
            'A viagem, as regas e a volta seguem a mesma linha. O favor não mudou de lugar: sumiu.',
          ],
          [
            'a passagem do tempo',
            'As alfaces crescem, e Geralda veste um casaco. Dois cortes deram conta de sete meses.',
          ],
          [
            'a relação entre as personagens',
            'A casa ao lado, as malas e o aceno bastam para mostrar que são vizinhos.',
          ],
        ],
      },
      {
        text: [
          '**O romance.** Em 1932, o cozinheiro Estevão confessa ao leitor, entre uma piada e outra, como envenenou um bispo sem querer. No fim, foge pela lavanderia do convento, e ninguém desconfia. Ri-se da primeira à última página.',
          '**O filme.** Uma neta conta como entrou, sessenta anos depois, na cozinha do convento, já abandonado. Na parede, o calendário ainda marca 1932. Pelas manchas do fogão, ela entende o que o avô fez. No fim, chama os jornais à porta da lavanderia. Na sala, ninguém ria, e poucos respiravam.',
          source('Romance e filme inventados para este livro.'),
        ],
        q: 'Das escolhas do romance, a adaptação manteve',
        right: [
          'o lugar',
          'Cozinha, lavanderia, bispo: não saímos do convento. Quase todo o resto o filme virou do avesso.',
        ],
        wrong: [
          ['a época', 'O calendário parou em 1932. A neta, não: chegou sessenta anos depois.'],
          ['o narrador', 'Nos dois há alguém da família contando. Saiu o avô, entrou a neta.'],
          [
            'o desfecho',
            'A porta é a da mesma lavanderia. Por ela, num caso, o segredo escapa; no outro, é revelado.',
          ],
          [
            'o efeito sobre o público',
            'Um envenenamento pode fazer rir ou tremer. Aqui, o livro escolheu uma coisa e o filme, outra.',
          ],
        ],
      },
      {
        text: [
          '**No diário:** “Terminei *O afinador*, de Herculano Braga, aquele dentista de Corumbá que só estreou aos setenta. Gostei porque ninguém ali tem pressa, nem o diapasão. O final é triste, não contar a ninguém. Será que o piano era do irmão?”',
          '**Na postagem:** “Terminei *O afinador*, de Herculano Braga, dentista de Corumbá que estreou aos setenta. Gostei porque ninguém tem pressa, nem o diapasão, um garfo de metal que passa o livro inteiro dando a mesma nota. O final é triste, e não conto. Desconfio que o piano fosse do irmão.”',
          source('Textos escritos para este livro, assim como *O afinador*.'),
        ],
        q: 'Ao passar do diário para a postagem, o texto ganhou',
        right: [
          'a explicação de uma palavra',
          'Quem escreveu o diário sabia o que é um diapasão. Entre os leitores, talvez nem todos saibam.',
        ],
        wrong: [
          [
            'um motivo para a opinião',
            'A falta de pressa já era o motivo no caderno. A postagem o repetiu.',
          ],
          [
            'um aviso sobre o final',
            'O diário já prometia segredo. Na postagem, a promessa foi cumprida em público.',
          ],
          [
            'uma pergunta aos leitores',
            'Aconteceu o contrário: a única pergunta do caderno virou desconfiança, com ponto final.',
          ],
          [
            'a apresentação do autor',
            'Dentista, Corumbá, setenta anos: estava tudo no diário, que nem precisava disso.',
          ],
        ],
      },
      {
        text: [
          'Papel de seda, vareta e linha: é tudo o que entra numa pipa. O resto é jeito, e o jeito o Ronaldo ensina no sábado, às nove da manhã, no campo do Sereno. Sabe a oficina azul, a do galo torto no telhado? O campo começa ali. Precisa levar tesoura. E precisa que vente, mas disso a gente não cuida. Então é isto: pipa, com o Ronaldo, sábado, nove da manhã, no campo do Sereno.',
          source('Texto escrito para este livro.'),
        ],
        q: 'Pelo modo como foi organizado, esse texto se destina a',
        right: [
          'um minuto de rádio',
          'O que não se pode esquecer volta inteiro no fim. Quem ouve não tem como subir a linha para conferir a hora.',
        ],
        wrong: [
          [
            'um cartaz',
            'Dia, hora e lugar fazem pensar nele. Um cartaz os escreveria uma vez, bem grandes, sem conversa.',
          ],
          [
            'uma carta pessoal',
            'O tom é de quem conhece a gente. Falta, porém, um destinatário, e a carta poderia ser relida.',
          ],
          [
            'uma legenda de fotografia',
            'A legenda se apoia no que se vê. Aqui até a oficina precisou ser descrita.',
          ],
          [
            'um verbete de enciclopédia',
            'A primeira frase quase define a pipa. Logo depois há um convite, e enciclopédia não marca encontro.',
          ],
        ],
      },
      {
        text: [
          '**Resenha.** Em *A herança*, cinco primos procuram um testamento numa casa cheia de gavetas. A lentidão me irritou, até eu perceber que era dela que vinha a graça. Sobre o papel que enfim aparece, só digo que ri sozinho até a rua. (Péricles)',
          '**Folheto.** Cinco primos, uma casa e todo o tempo do mundo! “Ri sozinho até a rua”, disse Péricles, quando o testamento se revelou uma receita de pudim. *A herança*, em cartaz até domingo.',
          source('Textos escritos para este livro, assim como o filme.'),
        ],
        q: 'O folheto trai a resenha porque',
        right: [
          'conta o que ela guardou',
          'Péricles falou do riso e calou a causa. O folheto entregou o pudim antes da sessão.',
        ],
        wrong: [
          [
            'transforma um defeito em qualidade',
            'A lentidão virou “todo o tempo do mundo”. Mas o próprio Péricles já a tinha achado boa.',
          ],
          [
            'troca o motivo de um elogio',
            'Ele riu por causa do papel, e o folheto diz o mesmo. Diz até demais.',
          ],
          [
            'atribui a muitos a opinião de um',
            'A frase está entre aspas e tem dono. Ninguém escreveu “a crítica riu”.',
          ],
          [
            'promete algo que a obra não tem',
            'Primos, casa, demora e riso estão todos na resenha. O folheto não inventou a festa.',
          ],
        ],
      },
    ],
  },
} satisfies Section;
