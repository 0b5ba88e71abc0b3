/*
 * Builds one textbook topic about putting together an anthology and exports whatever topic()
 * returns as the module's default. The argument is one nested literal: reading prose, activities,
 * open questions and a ten-question quiz. Calls to the block helpers and to the activity builders
 * from pieces.ts sit inside it, so they run first, while the module loads, and topic() receives
 * their results. Nothing is kept in variables, so the parts are tied together only by repeated
 * strings: the topic id handed to each activity builder, and a section title that must read the
 * same in the reading and in the reread activity.
 */
import { callout, heading, list, source, table, topic, verse } from '#book/write.ts';
import { complete, pairs, reread, statements } from './pieces.ts';

/**
 * Changing 't26' means changing the first argument of the four activity builders and the pair
 * inside reread, whose 'O critério' repeats a heading above. In statements, the boolean is the
 * verdict and the next string its explanation. In the quiz, right and wrong hold
 * answer-and-explanation pairs, so position carries no key. Edit quiz data with its distractors in
 * mind: the first table works because ages rise 14, 15, 16, 17, 58, while pages run 1, 2, 3, 5, 4
 * and arrival days 2, 3, 6, 5, 9. Sorting another column would give that question a second correct
 * answer.
 */
export default topic({
  id: 't26',
  title: 'Um livro feito na sala',
  skills: ['EM13LP50'],

  reading: [
    'Trinta autores, trinta textos e uma mesa só. Eram os poemas e as crônicas da oficina do Tema 19, já revisados e ainda sem lugar. Abigail os pôs em ordem alfabética, como na chamada. Ficou como na chamada: ninguém conversava com ninguém.',

    heading('O critério'),
    'Um livro de textos escolhidos é uma **antologia**. Quem escolhe e arruma faz a **organização**, e precisa de um **critério**: a regra que decide o que entra e o que vem depois do quê.',
    table(
      ['Por autor', 'Por hora'],
      ['Gerador, de Anselma', 'Pão das quatro'],
      ['Pão das quatro, de Balbina', 'Sesta'],
      ['Horário, de Elói', 'Horário'],
      ['Sesta, de Viriato', 'Gerador'],
    ),
    'À esquerda, há uma lista. À direita, um dia: a fornada da madrugada, a rede depois do almoço, o ônibus das seis, o motor que se cala e deixa ouvir os sapos. Ninguém mudou uma palavra.',
    'Só que Inocêncio tinha escrito sobre uma saudade, e saudade não tem hora. Pela regra nova, estava fora. Discutiram uma tarde inteira. O texto acabou na primeira página, antes de amanhecer, com o título que já trazia: “A qualquer momento”.',

    heading('O que se diz na porta'),
    'O **prefácio** recebe o leitor. O de Hortência tinha cinco linhas: o que se reuniu, quem escolheu, em que ordem, o que não coube. O **sumário** dá títulos e páginas. A **orelha**, aquela dobra da capa, apresenta quem escreveu.',

    heading('Uma arca cheia'),
    'Às vezes, o autor já não está para opinar. Fernando Pessoa morreu em 1935 e deixou uma arca de papéis. Neles havia centenas de trechos para um *Livro do desassossego*, sem ordem definitiva. Outras pessoas decifraram a letra, arrumaram os trechos e publicaram o livro em 1982. Edições mais novas trazem outra ordem. As frases são de Pessoa. O caminho entre elas, de quem organizou.',
    callout(
      'Três coisas em fila',
      'Tire três coisas da mochila e ponha-as em ordem, sem dizer qual é o critério. Alguém adivinha? Agora mude só a ordem.',
    ),
    'O grampeador desistiu na página doze, e costuraram tudo com linha de pesca. Abigail mediu o livro pronto: onze milímetros. Mediu *Vidas secas*: onze. Olhou para o pé da mesa e guardou a trena.',
  ],

  activities: [
    reread(
      't26',
      ['t26', 'O critério'],
      ['t19', 'Livre não é de qualquer jeito'],
      ['t21', 'Duas revisões'],
    ),
    statements(
      't26',
      [
        'Um bom prefácio fala dos textos que entraram e deixa em paz os que ficaram de fora.',
        false,
        'O leitor merece saber também o tamanho da porta.',
      ],
      [
        'Duas antologias com exatamente os mesmos textos podem ser livros bem diferentes.',
        true,
        'Troque a ordem, e uma chegada vira despedida.',
      ],
      [
        'Um critério pode ser justo e barrar o melhor texto da turma.',
        true,
        'Se o livro é de poemas, a melhor crônica espera o próximo. Dói, e é honesto.',
      ],
      [
        'Uma pessoa pode pôr o nome na capa de um livro sem ter escrito nenhum dos textos.',
        true,
        'Ao lado do nome vem a função: organização. Cada autor continua dono da sua página.',
      ],
      [
        'Pouco antes de morrer, Fernando Pessoa decidiu a ordem do “Livro do desassossego”.',
        false,
        'Deixou trechos soltos. A ordem é de quem o editou, e já mudou várias vezes.',
      ],
    ),
    pairs(
      't26',
      ['Antologia', 'Reúne o que foi escolhido'],
      ['Critério', 'Decide quem entra'],
      ['Prefácio', 'Recebe o leitor'],
      ['Sumário', 'Dá títulos e páginas'],
    ),
    complete(
      't26',
      ['A regra que decide o que entra num livro, e em que ordem, é o seu ___.', 'critério'],
      ['O texto que abre a antologia e explica as escolhas ao leitor é o ___.', 'prefácio'],
    ),
  ],

  questions: [
    {
      ask: 'Ponha em ordem cinco músicas que você ouviu nesta semana. Depois troque de critério. O que a segunda lista conta que a primeira escondia?',
      hint: 'Balbina arrumou cinco receitas da tia pelo tempo de fogo. Depois, por quem as pedia, e descobriu que quatro eram para o mesmo primo. Comece por uma coisa que se possa medir. Para a segunda lista, pergunte quem, e não quanto.',
    },
    {
      ask: 'Um texto ótimo não obedece ao critério da antologia. Vocês mudam a regra, pedem outro texto ou o deixam de fora? Escreva duas linhas a quem o escreveu.',
      hint: 'Numa feira de miniaturas, Sérgio apareceu com um barco de dois metros. Ganhou um não e a porta de entrada: todas as miniaturas foram expostas dentro do barco. Antes de escolher, escreva para que servia a regra. Às vezes, a saída está nessa frase.',
    },
  ],

  quiz: {
    id: 'qzT26',
    label: 'Antologia da turma',
    questions: [
      {
        text: [
          table(
            ['Texto', 'Quem escreveu', 'Chegou em'],
            ['Galo (1 página)', 'Anselma, 14 anos', '2 de maio'],
            ['Café (2 páginas)', 'Belinha, 15 anos', '3 de maio'],
            ['Sesta (3 páginas)', 'Cassiano, 16 anos', '6 de maio'],
            ['Recreio das dez (5 páginas)', 'Viriato, 17 anos', '5 de maio'],
            ['Boa-noite (4 páginas)', 'Diógenes, 58 anos', '9 de maio'],
          ),
          source('Sumário de uma antologia inventada.'),
        ],
        q: 'Que critério explica a ordem desse sumário?',
        right: ['A idade dos autores', 'De 14 a 58, sem um tropeço. Os outros quatro tropeçam.'],
        wrong: [
          ['O nome dos autores', 'Vai bem até o V de Viriato. Depois dele, volta ao D.'],
          ['O tamanho dos textos', 'São 1, 2, 3, e de repente 5 antes de 4.'],
          [
            'A hora das histórias',
            'O galo abre, o boa-noite fecha. Mas o recreio das dez vem depois da sesta.',
          ],
          ['A data de chegada', 'Cassiano entregou um dia depois de Viriato e passou à frente.'],
        ],
      },
      {
        text: [
          'Viriato, li três vezes. Chegou com dois dias de atraso, e o porteiro jura que foi a chuva: está perdoado. Passa da página por quatro linhas: a letra encolhe. É sobre um jacaré, e jacaré é o que não nos falta no livro. Seu tio ajudou no fim? Quem não tem um tio? Só que, na segunda linha, entra a garça pela esquerda. Na quinta, cai a cortina. Mande isso ao Inocêncio. Ele tem um palco e nenhum jacaré.',
          source('Bilhete da organizadora de um livro de contos, inventado.'),
        ],
        q: 'O texto de Viriato ficou fora do livro por causa',
        right: [
          'do gênero',
          'Quem entra pela esquerda e tem cortina é teatro. O livro é de contos.',
        ],
        wrong: [
          ['do tamanho', 'Quatro linhas a mais, e ela já resolveu com letra menor.'],
          ['do assunto', 'O jacaré tinha lugar garantido.'],
          ['do prazo', 'O atraso existe e foi perdoado, com a ajuda da chuva.'],
          ['da autoria', 'O tio é suspeito. A organizadora fez de conta que não viu.'],
        ],
      },
      {
        text: [
          'Somos oito, e um nono nos emprestou a mesa. Obrigada, nono. A receita do bolo, prometida na capa, sumiu com a cozinheira. Você vai topar primeiro com um enterro. Não se assuste. Depois dele vêm a bengala, as bodas, o namoro, o primeiro emprego. Na última página, dona Tereza tem seis anos e acaba de ganhar um pião. Queríamos que ela saísse do livro correndo.',
          source('Prefácio de um livro inventado.'),
        ],
        q: 'Esse prefácio serve principalmente para',
        right: [
          'explicar a ordem dos textos',
          'A vida de Tereza vai de trás para a frente, e a última linha diz por quê.',
        ],
        wrong: [
          ['apresentar quem escreveu', 'Ficamos sabendo que são oito. Nem os nomes aparecem.'],
          ['justificar uma ausência', 'A receita ganha uma frase, e a cozinheira leva a culpa.'],
          ['agradecer a quem ajudou', 'O nono recebe o seu obrigada logo no começo, e acabou.'],
          [
            'sugerir um modo de ler',
            '“Não se assuste” acalma. O caminho é descrito para que se entenda.',
          ],
        ],
      },
      {
        text: [
          'Tereza escrevia em papel de pão e numerava tudo: eram os números das compras. A vizinha salvou a caixa de uma mudança. O editor queria abrir com os poemas de amor e perdeu a discussão. O encadernador costurou o maço como o recebeu, sem soltar o barbante. Quem deu o nó fui eu, aos nove anos, debaixo da cama, depois de pôr os tristes em cima e os alegres embaixo. Ela me procurava para jantar: “Essa menina tem a quem puxar”.',
          source('Nota no fim de um livro de poemas inventado.'),
        ],
        q: 'A ordem do “Livro do desassossego” muda de uma edição para outra. A dos poemas de Tereza foi decidida',
        right: [
          'por uma neta',
          'Aos nove anos, com um barbante. Ela tinha a quem puxar e tinha um critério: do triste ao alegre.',
        ],
        wrong: [
          ['pela autora', 'Os números enganam. Eram dois quilos de açúcar, três de arroz.'],
          ['pelo editor', 'Ele tinha uma proposta, e ela foi derrotada.'],
          [
            'pela vizinha',
            'Sem ela não haveria livro. Mas ela salvou a caixa, e não mexeu nos papéis.',
          ],
          ['pelo encadernador', 'Costurou na ordem em que o maço chegou.'],
        ],
      },
      {
        text: [
          'Este livro desce o Juruá de barco. Traz um texto de cada cidade em que ele encosta.',
          list(
            '**Balbina**, de Marechal Thaumaturgo: “O meu é sobre um armário.”',
            '**Cassiano**, de Porto Walter: “São quatro versos, e um é ruim.”',
            '**Marieta**, de Mâncio Lima: “Só falo do Juruá, do começo ao fim! Fui vê-lo de ônibus.”',
            '**Inocêncio**, de Rodrigues Alves: “Nasci em Recife e vendo redes aqui no porto.”',
            '**Juraci**, de Cruzeiro do Sul: “Um homem tem medo de barco.”',
          ),
          source('Antologia e mensagens inventadas. As cidades existem.'),
        ],
        q: 'Pelo critério da antologia, quem fica de fora?',
        right: [
          'Marieta',
          'Ninguém fala tanto do rio. Mas a regra olha para a cidade, e até a dela o barco não vai.',
        ],
        wrong: [
          ['Balbina', 'Um armário também desce o rio, se a cidade fica na beira.'],
          ['Cassiano', 'A regra não mede o texto. Nem o verso ruim.'],
          ['Inocêncio', 'Conta de onde o texto vem. Onde o autor nasceu é outra história.'],
          ['Juraci', 'O personagem foge do barco, e o texto embarca.'],
        ],
      },
      {
        text: [
          '**Primeira ordem**',
          verse(
            'Um prato voou pela janela.',
            'Ele disse o que achava do feijão.',
            'Ela pôs mais um lugar à mesa.',
          ),
          '**Segunda ordem**',
          verse(
            'Ela pôs mais um lugar à mesa.',
            'Ele disse o que achava do feijão.',
            'Um prato voou pela janela.',
          ),
          source('Três poemas de um verso, de autores inventados.'),
        ],
        q: 'Lidos na segunda ordem, os poemas contam',
        right: [
          'uma briga',
          'A opinião sobre o feijão teve resposta. Na primeira ordem, ela parecia um elogio.',
        ],
        wrong: [
          ['um reencontro', 'É o que a primeira ordem sugere: depois do prato, um lugar à mesa.'],
          ['uma despedida', 'Quem saiu pela janela, por enquanto, foi a louça.'],
          ['uma surpresa', 'Para quem passava na rua, sim. À mesa, sabia-se muito bem o motivo.'],
          ['uma espera', 'O lugar vazio promete isso, e já no segundo verso ele está ocupado.'],
        ],
      },
      {
        text: [
          'Onze da noite. Juraci soletrou o nome pela terceira vez, e agora é com J. Hortência cortou o prefácio até caber num fôlego. Na capa ficou a trena. Cassiano deu o último nó e mordeu a linha. Fui a primeira a abrir! O sumário prometia a minha crônica na 31. Contei folhas com um dedo, depois com dois. Achei-a pela mancha de café.',
          source('Diário de Belinha, escrito para este livro.'),
        ],
        q: 'Os textos da oficina (Tema 19) foram revisados (Tema 21) e escolhidos. O que ainda falta para a antologia ficar pronta?',
        right: [
          'Numerar as páginas',
          'Ela teve de contar folhas. A 31 existe no sumário e em nenhum outro lugar.',
        ],
        wrong: [
          ['Conferir os nomes', 'Juraci já cuidou do dele, letra por letra.'],
          ['Escrever o prefácio', 'Está escrito, e mais curto do que era.'],
          ['Escolher a capa', 'A trena venceu.'],
          ['Costurar as folhas', 'Cassiano ainda tem o gosto da linha na boca.'],
        ],
      },
      {
        text: [
          'Na rodoviária, faltavam dez minutos, e o dinheiro era o do café. Viriato pegou o livro e leu, de pé, que a autora criava abelhas, tinha medo de elevador e reunira ali os amigos mortos. Leu até a última linha. Depois dobrou aquele pedaço de volta para dentro e devolveu o livro à pilha, com a capa um pouco mais gorda.',
          source('Cena escrita para este livro.'),
        ],
        q: 'O que Viriato leu foi',
        right: ['a orelha', 'É a parte da capa que se dobra para dentro. Lê-se de graça, e de pé.'],
        wrong: [
          ['o prefácio', 'Também apresentaria o livro. Mas é uma página, e ela não se dobra.'],
          ['o sumário', 'Dele sairiam títulos e números, sem abelhas.'],
          ['a dedicatória', 'Os amigos mortos dariam uma bonita. Ela costuma ter uma linha.'],
          ['a epígrafe', 'É a frase alheia que abre um livro. Aqui se fala da autora.'],
        ],
      },
      {
        text: [
          'Senhora organizadora: o título novo é melhor do que o meu, e a senhora telefonou antes. As vírgulas, fui eu que pedi. O parágrafo do cachorro se foi com a minha bênção. As duas cartas viraram uma, conforme o combinado. Agora abra na página 40. Aquilo foi escrito a quatro mãos, na cozinha de Anselma. Ela comprou cinco exemplares. Está procurando as outras duas mãos até agora.',
          source('Carta inventada.'),
        ],
        q: 'O que a organizadora fez sem combinar com os autores?',
        right: [
          'Omitiu um nome',
          'Anselma escreveu metade da página 40 e não aparece nela. Cinco exemplares, cinco decepções.',
        ],
        wrong: [
          ['Trocou um título', 'Trocou, depois de telefonar. Ele até prefere o novo.'],
          ['Cortou um trecho', 'O cachorro saiu, e o autor o abençoou.'],
          ['Mudou a pontuação', 'Foi um pedido dele.'],
          ['Juntou dois textos', 'As cartas viraram uma, como estava combinado.'],
        ],
      },
      {
        text: [
          '**PARA LER ALTO, NA PRAÇA**',
          'Vale o seu primeiro texto. Vale um só. Vale o da bisavó, achado no forro do baú. Vale de qualquer lugar de onde saia um carteiro. Mas olhe para o fim das suas linhas. Se quem decide onde elas acabam é a beira do papel, guarde o texto para o ano que vem.',
          source('Cartaz inventado.'),
        ],
        q: 'O critério dessa antologia deixa de fora quem',
        right: [
          'escreve em prosa',
          'No poema, é o autor que corta a linha. Na prosa, ela vai até a margem e volta.',
        ],
        wrong: [
          ['escreve pouco', 'Um texto basta.'],
          ['nunca publicou', 'Até o primeiro da vida é bem-vindo.'],
          ['mora longe', 'O carteiro resolve.'],
          ['já morreu', 'A bisavó foi convidada, com baú e tudo.'],
        ],
      },
    ],
  },
});
