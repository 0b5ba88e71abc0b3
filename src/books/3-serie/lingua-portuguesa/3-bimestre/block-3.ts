/*
 * Supplies one section of a Portuguese textbook as plain data: three imported topics, a few
 * curiosities, one fill-in-the-blank activity and a five-question quiz. The topics pass through
 * untouched from their own modules, while the activity is built by a helper call that runs once,
 * when this module is first loaded. The quiz is written out in place, with source() closing the
 * reading passages that some questions carry. Nothing here changes after loading, so the work of
 * maintaining it lies in keeping passages, answers and explanations in agreement with one another.
 */
import { source, type Section } from '#book/write.ts';
import t7 from './07-playlist-comentada.ts';
import t8 from './08-de-quem-e-isso.ts';
import t9 from './09-o-fim-inventado.ts';
import { blanks } from './pieces.ts';

/**
 * The closing "satisfies Section" makes the compiler check this literal against the shared shape
 * without widening its type, so a missing or misspelled field fails at build time and not on the
 * page. That check covers structure only: it cannot tell that an explanation no longer fits its
 * passage. The id is written a second time as the first argument of blanks() because the call is
 * evaluated while the object is still being built and cannot read the sibling field. Change both
 * together, and keep them distinct from the ids b4, b5 and b6 used by the neighbouring sections.
 */
export default {
  id: 'b3',
  title: 'Cultura Compartilhada',
  about: 'Dez músicas, uma capa sem dono e um fim inventado',
  topics: [t7, t8, t9],

  curiosities: [
    'No disco de vinil, o som perde um pouco de qualidade perto do centro. Por isso muita gente punha a faixa mais calma no fim de cada lado. 💿',
    'Em 1977, as sondas Voyager levaram para o espaço um disco com noventa minutos de música. É a playlist que chegou mais longe, e ainda não veio nenhum comentário. 🛰️',
    'O autor de Peter Pan deu os direitos da história a um hospital infantil de Londres. No Reino Unido, uma lei garante que essa renda nunca acabe. O menino também não cresceu. 🧚',
  ],

  activities: [
    blanks(
      'b3',
      ['cânone', 'licença', 'pista', 'crédito', 'fanfic', 'derivada', 'transição'],
      [
        'Depois da banda mais barulhenta, uma voz sozinha. Essa ___ foi pensada para calar o candongueiro.',
        'transição',
        'A transição é a passagem de uma faixa para a outra. Quando há um degrau entre as duas, ela própria diz alguma coisa.',
      ],
      [
        'A fotógrafa emprestou a imagem de graça, mas fez questão do ___.',
        'crédito',
        'Crédito é o nome de quem fez, escrito junto da obra. O dinheiro pode ser dispensado, e o nome continua devido.',
      ],
      [
        'A tradução de um poema é uma obra ___, e quem traduziu tem direitos sobre ela.',
        'derivada',
        'Ela nasceu de outra obra e exigiu uma nova criação. Por isso o poema pode estar livre, e a tradução dele, não.',
      ],
      [
        'No filme, Edilson é filho único. Quem lhe inventa uma irmã está mexendo no ___.',
        'cânone',
        'O cânone é aquilo que a obra original deu por acontecido. Os fãs podem contrariá-lo, de preferência sabendo disso.',
      ],
      [
        'A câmera para um segundo na carta sem assinatura. É uma ___: o fim terá de se lembrar dela.',
        'pista',
        'O começo separa certas coisas para usar mais tarde. A carta sem nome só se explica na última cena de Tancredo.',
      ],
    ),
  ],

  quiz: {
    id: 'qzB3',
    label: 'Bloco III - Cultura Compartilhada',
    key: 'BDAEC',
    questions: [
      {
        text: [
          '**Para pintar uma parede sozinha**',
          '1. *Lixa*, Quinteto Rejunte. Entra só o chocalho. Dá tempo de achar o pincel.',
          '2. *Primeira demão*, Aprígio Sá. Meu pai a assobiava no andaime.',
          '3. *Puxadinho*, Quinteto Rejunte. O refrão promete um palácio e entrega o que diz o título. Nem a sanfona, que chega no fim, segura o telhado.',
          '4. *Segunda demão*, Aprígio Sá. Tinha de vir depois de uma espera.',
          source('Playlist inventada para este livro, com as músicas.'),
        ],
        q: 'O comentário sobre a terceira faixa acrescenta à lista',
        right: [
          'um julgamento sobre a música',
          'Quem espera um palácio e recebe um puxadinho se decepciona. A lista mantém a faixa, e o comentário diz que ela é fraca.',
        ],
        wrong: [
          [
            'uma lembrança ligada à música',
            'Isso acontece na faixa 2, com o pai no andaime. Na terceira, ninguém volta ao passado.',
          ],
          [
            'uma orientação para ouvir a música',
            'A sanfona do fim parece um convite ao ouvido. Mas ela só aparece para reforçar uma queixa.',
          ],
          [
            'uma explicação para a ordem das músicas',
            'É o que faz o comentário da última faixa, que precisava vir depois da espera.',
          ],
          [
            'uma informação sobre a gravação da música',
            'Fala-se de refrão e sanfona. De quando, onde ou como se gravou, nada.',
          ],
        ],
      },
      {
        text: [
          'Aldenira, a página 7 está resolvida. A fotografia é de Noeli Prado, que põe tudo o que faz sob licença aberta. Ela pede que a legenda traga o seu nome, cite a licença e avise de qualquer mudança. Já escrevi embaixo: “Foto de Noeli Prado, licença aberta, recortada por nós”. Cortei só um poste. Ficou o barbeiro, de boca aberta, dormindo na própria cadeira. A cidade inteira vai rir. Ele nem imagina!',
          source('Mensagem escrita para este livro.'),
        ],
        q: 'Antes de publicar a página, a revista ainda precisa',
        right: [
          'pedir autorização a quem aparece na foto',
          'A licença da fotógrafa cuida da fotografia. O rosto é do barbeiro, e ele ainda não disse nada.',
        ],
        wrong: [
          [
            'pedir autorização a quem fez a foto',
            'Noeli já a deu a todos, de uma vez, ao escolher uma licença aberta.',
          ],
          [
            'dar o crédito a quem fez a foto',
            'O nome dela está na legenda. Com isso, um dos três pedidos da licença foi atendido.',
          ],
          [
            'informar o que foi alterado na foto',
            'O poste saiu, e a legenda avisa que a imagem foi recortada.',
          ],
          [
            'esperar que a foto entre em domínio público',
            'Para isso faltam muitos anos. A licença aberta existe justamente para quem não quer esperar.',
          ],
        ],
      },
      {
        text: [
          '**Começo.** Numa cidade onde ninguém consegue mentir depois do pôr do sol, o avarento Aprígio deve dinheiro a um agiota, que virá à noite. Ele tem uma mala vazia e uma tarde para achar a saída.',
          '**Fim.** O agiota bate à porta. “Tem o dinheiro?” Aprígio abre a boca para dizer que sim, e sai um não. Então o vento traz pela janela um bilhete de loteria. É o premiado. As notas enchem a mala. Aprígio paga, exige recibo, e o agiota fica para jantar.',
          source('Filme inventado para este livro.'),
        ],
        q: 'Esse fim não cumpre o que o começo prometia porque',
        right: [
          'resolve o problema por acaso',
          'Esperávamos uma saída inventada por Aprígio. Quem o salvou foi o vento, que não estava na história.',
        ],
        wrong: [
          [
            'quebra uma regra da cidade',
            'A regra até trabalha: ele queria mentir e não conseguiu. Isso o fim fez bem.',
          ],
          [
            'esquece um objeto do começo',
            'A mala vazia volta, e cheia. Ela foi lembrada, embora por um golpe de sorte.',
          ],
          [
            'muda o modo de ser do herói',
            'Rico, Aprígio ainda exige recibo. Continua o mesmo avarento.',
          ],
          [
            'deixa uma pergunta sem resposta',
            'Queríamos saber se ele pagaria a dívida. Pagou. O defeito está em como.',
          ],
        ],
      },
      {
        text: [
          'Solange Teles publicou *A chave do coreto* em 1955 e morreu numa tarde de março de 1960. O romance virou filme três anos depois. Em 1968, a família registrou a obra na Biblioteca Nacional. A segunda edição, com prefácio de Afrânio Leal, é de 1971.',
          source('Nota biográfica inventada para este livro.'),
        ],
        q: 'No Brasil, qualquer editora pode publicar esse romance, sem pedir autorização, a partir de 1º de janeiro de',
        right: [
          '2031',
          'A autora morreu em 1960. A conta começa em janeiro de 1961, e os setenta anos se completam no fim de 2030.',
        ],
        wrong: [
          [
            '2026',
            'Seria a conta feita desde a primeira edição. Para livros, o que vale é a morte de quem escreveu.',
          ],
          [
            '2034',
            'É a data do filme, uma obra derivada. Ele tem o seu próprio prazo, contado da divulgação.',
          ],
          [
            '2039',
            'Aqui se partiu do registro. Ele ajuda a provar a autoria, mas não dá nem aumenta direitos.',
          ],
          [
            '2042',
            'Uma nova edição não reinicia a contagem. Só o prefácio, que é de outra pessoa, tem outro prazo.',
          ],
        ],
      },
      {
        q: 'No começo de um filme, uma menina conta os degraus do porão. No fim, sem luz, é isso que a salva. A contagem do começo é um exemplo de',
        right: [
          'pista',
          'O começo guardou uma informação que só mais tarde mostraria para que servia.',
        ],
        wrong: [
          [
            'cânone',
            'É tudo o que a obra original deu por acontecido, e não um detalhe à espera de uso.',
          ],
          [
            'fanfic',
            'É a história que um fã escreve a partir de outra. Aqui o filme conversa consigo mesmo.',
          ],
          [
            'verossimilhança',
            'O filme ganha essa qualidade quando a salvação convence. A contagem é um dos meios de chegar lá.',
          ],
          [
            'coerência interna',
            'É a história inteira que obedece às próprias regras. Contar degraus não é regra de ninguém.',
          ],
        ],
      },
    ],
  },
} satisfies Section;
