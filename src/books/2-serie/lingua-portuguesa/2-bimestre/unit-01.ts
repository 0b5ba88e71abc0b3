/*
 * Gathers everything a pupil meets in the first unit, on word order and phrases: two lessons
 * imported from their own files, a few curiosities, two closing activities and a quiz. The
 * activities go through the helpers in pieces.ts, which supply the titles, instructions and
 * feedback wording, so this file gives only the content and the unit id. The quiz is plain data,
 * where every option, right or wrong, carries its own explanation. Using satisfies at the end
 * checks the object against Section while keeping its more exact inferred type for the importer.
 */
import { source, verse, type Section } from '#book/write.ts';
import ordem from './01-ordem-das-palavras.ts';
import sintagmas from './02-sintagmas.ts';
import { complete, statements } from './pieces.ts';

/**
 * In each statement the boolean is the answer, and the helper puts “VERDADEIRO.” or “FALSO.”
 * before the explanation, so the text shouldn't repeat the verdict. The type of complete demands
 * exactly two sentences; strings after the first answer would be further accepted ones. Quiz
 * questions keep one right pair apart from four wrong pairs, and text is left out where the
 * question needs no passage. Wording is delicate: in the March question “só” must stay beside “os
 * barcos pequenos” in all four wrong rewrites, since moving it to “em março” is what makes the
 * right one change the meaning.
 */
export default {
  id: 't01',
  title: 'Cada palavra na sua cadeira',
  about: 'Quem mexe numa palavra mexe em todas',
  group: 'A frase por dentro',
  topics: [ordem, sintagmas],

  curiosities: [
    'Em latim, a terminação dizia quem mordia quem. O cachorro podia ser a última palavra da frase e morder assim mesmo. 🐕',
    'O japonês e o turco guardam o verbo para o fim. Só no último segundo se descobre se foi um abraço ou um empurrão. 🤗',
    '“Sintagma” vem do grego e já foi nome de tropa em formação. Faz sentido: ali também ninguém anda sozinho. 🛡️',
    'Perdeu-se numa frase comprida? Ache o verbo e pergunte a ele: quem? O resto são convidados, e podem esperar na sala. 🚪',
  ],

  activities: [
    statements(
      't01',
      [
        'Uma frase pode mudar de ordem e continuar contando exatamente o mesmo acontecimento.',
        true,
        'O fato fica. Mudam o assunto, a ênfase e a surpresa.',
      ],
      [
        'Em “cabo da tampa da panela”, o núcleo é “panela”, a maior das três coisas.',
        false,
        'Na caixa vai só um cabo. O núcleo é a palavra que as outras acompanham, e não a mais importante da cozinha.',
      ],
      [
        'Na conversa, é comum anunciar o assunto e voltar a ele com um pronome.',
        true,
        'Como em “essa bicicleta, o pneu dela…”. Quem ouve agradece.',
      ],
      [
        'A voz passiva permite contar um estrago sem dizer quem o causou.',
        true,
        '“O espelho foi quebrado” é uma frase completa, e o carregador já dobrou a esquina.',
      ],
      [
        'Em “a noiva entrou descalça”, a última palavra é adjunto adverbial, pois conta de que modo ela entrou.',
        false,
        'O noivo entraria descalço. A palavra combina com a pessoa: é predicativo.',
      ],
    ),
    complete(
      't01',
      [
        'A frase que começa por quem age, segue com o verbo e só depois diz o resto está em ordem ___.',
        'direta',
      ],
      ['Num sintagma, a palavra que manda nas outras se chama ___.', 'núcleo'],
    ),
  ],

  quiz: {
    id: 'qb01',
    label: 'Ordem das palavras e sintagmas',
    questions: [
      {
        text: [
          'Toda sexta, tio Abel vestia o paletó do casamento e ia esperar o barco. Com flores. Minha tia, que era a outra parte do casamento, ficava em casa, descascando mandioca com muita força. Ontem fui atrás dele. Do barco das quatro, entre redes, galinhas e um fogão, desceu, apoiada em dois marinheiros, a professora que o ensinou a ler.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'Na última frase, a ordem das palavras serve para',
        right: [
          'adiar uma revelação',
          'Redes, galinhas e um fogão passam na frente. Quem ele esperava fica com a última cadeira.',
        ],
        wrong: [
          [
            'marcar um horário',
            '“Das quatro” está no começo e diz qual era o barco. Para isso não seria preciso segurar a frase até o fim.',
          ],
          [
            'opor duas pessoas',
            'A tia e a professora se opõem na cabeça do leitor. Nessa frase, só uma delas aparece.',
          ],
          [
            'antecipar um julgamento',
            'O julgamento já estava sendo feito na cozinha. A ordem da frase demora de propósito a desmenti-lo.',
          ],
          [
            'imitar uma conversa',
            'Na conversa se costuma pôr logo o assunto na mesa. Aqui ele desembarca por último.',
          ],
        ],
      },
      {
        text: [
          verse(
            'Dormia o rio, e o sino, e o próprio vento.',
            'Os telhados, que a moça lá da aldeia',
            'ninara com seu velho juramento,',
            'acordou, de tão branca, a lua cheia.',
          ),
          source('Versos escritos para este livro, à moda antiga.'),
        ],
        q: 'Em ordem direta, a estrofe diz que quem acordou os telhados foi',
        right: [
          'a lua',
          '“Acordou” está no singular, e “branca”, no feminino. A lua cheia, de tão branca, acordou os telhados.',
        ],
        wrong: [
          ['a moça', 'Ela fez o contrário: ninou os telhados com um juramento.'],
          ['o sino', 'Acordar gente é o ofício dele. Nessa noite, dormia.'],
          ['o vento', 'Está no fim do primeiro verso, dormindo como os outros.'],
          ['o rio', 'Abre a estrofe de olhos fechados e não volta a aparecer.'],
        ],
      },
      {
        text: [
          '— Nádia, é o Dario. A geladeira chegou, o caminhão chegou, só não chegou quem a carregasse. O vizinho ajudou até a calçada e ali se lembrou de que tinha coluna. Agora, a sua prima, o feirante me contou que ela levanta um saco de farinha em cada braço. É verdade? E ela cobra?',
          source('Mensagem de voz escrita para este livro.'),
        ],
        q: 'Nessa mensagem, o tópico posto antes da frase e retomado por um pronome é',
        right: [
          'a sua prima',
          'Ela fica sozinha na mesa, seguida de vírgula, e “ela” volta para buscá-la.',
        ],
        wrong: [
          [
            'a geladeira',
            'É o motivo da mensagem e volta num “a”. Mas começa como sujeito de “chegou”, no lugar de sempre.',
          ],
          ['o caminhão', 'Também é sujeito de “chegou”, e dele não se fala mais.'],
          ['o vizinho', 'Abre a frase porque foi ele quem ajudou. É ordem direta.'],
          ['o feirante', 'Vem logo depois do tópico. É ele quem conta o caso.'],
        ],
      },
      {
        text: [
          '**Na rifa do padeiro, com bilhete mastigado pelo cachorro da vizinha, ganha a irmã do dono do bar**',
          source('Manchete escrita para este livro.'),
        ],
        q: 'Nessa manchete, o núcleo do sujeito de “ganha” é',
        right: [
          'irmã',
          'Em ordem direta: a irmã do dono do bar ganha na rifa. Quem vai buscar o prêmio é ela.',
        ],
        wrong: [
          ['dono', 'Ele só acompanha, para dizer de quem ela é irmã.'],
          ['cachorro', 'Mastigou o bilhete, e não foi premiado por isso.'],
          ['vizinha', 'Está ali para sabermos de quem é o cachorro.'],
          ['padeiro', 'Abre a frase porque a rifa é dele. O prêmio saiu da padaria.'],
        ],
      },
      {
        q: 'Em qual destas frases há um predicativo do sujeito?',
        right: [
          'Severa disse o poema tranquila.',
          'Se fosse Dario, seria “tranquilo”. A palavra combina com quem fala.',
        ],
        wrong: [
          [
            'Severa disse o poema baixo.',
            'Parece adjetivo, mas não muda. Severa fala baixo, e não “baixa”.',
          ],
          [
            'Severa disse o poema depressa.',
            'Conta como foi a fala, e serviria do mesmo jeito para Dario.',
          ],
          [
            'Severa disse o poema de cor.',
            'Informa que ela dispensou o papel. É o modo de dizer, e não um retrato dela.',
          ],
          ['Severa disse o poema por último.', 'Marca a vez de Severa naquela noite.'],
        ],
      },
      {
        text: [
          '**No rascunho:** Domingo, o bode de Benvindo entrou na capela e comeu a toalha do altar, porque ela cheirava a pão.',
          '**Na ata:** A toalha do altar da capela foi comida pelo bode de Benvindo, porque cheirava a pão.',
          source('Ata escrita para este livro.'),
        ],
        q: 'Ao passar a frase para a voz passiva, o secretário deixou de informar',
        right: ['quando aconteceu', '“Domingo” ficou no rascunho. O bode escapou do calendário.'],
        wrong: [
          [
            'quem foi o autor',
            'A passiva permite escondê-lo, e o secretário não quis: “pelo bode de Benvindo”.',
          ],
          ['onde aconteceu', 'A capela mudou de lugar na frase, mas está lá.'],
          ['o que se perdeu', 'A toalha foi promovida a sujeito.'],
          ['por que aconteceu', 'O cheiro de pão aparece nas duas versões.'],
        ],
      },
      {
        q: '“Em março, só os barcos pequenos pagaram a taxa do porto.” Qual reescrita muda o que a frase informa?',
        right: [
          'Os barcos pequenos pagaram a taxa do porto só em março.',
          '“Só” agora acompanha o mês: em abril eles não pagaram. Dos barcos grandes, já não se sabe nada.',
        ],
        wrong: [
          [
            'Só os barcos pequenos, em março, pagaram a taxa do porto.',
            'O mês foi para o meio, e “só” continua grudado nos barcos pequenos.',
          ],
          [
            'A taxa do porto, em março, só os barcos pequenos pagaram.',
            'A taxa virou tópico. Quem pagou e quem não pagou são os mesmos.',
          ],
          [
            'Pagaram a taxa do porto, em março, só os barcos pequenos.',
            'O sujeito ficou com a última cadeira e levou “só” consigo.',
          ],
          [
            'A taxa do porto foi paga, em março, só pelos barcos pequenos.',
            'É a voz passiva, com o agente inteiro no fim.',
          ],
        ],
      },
      {
        text: [
          'Abriu-se a porta da antiga fábrica. Tocou a banda. Calaram-se as crianças. De faixa no peito, carregado por quatro homens e seguido por uma autoridade que ninguém reconheceu, entrou no salão, com seus nove quilos, o abacaxi.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'Nessa notícia, deixar o sujeito da última frase para o fim serve para',
        right: ['fazer rir', 'Porta, banda e faixa preparam um herói. Chega uma fruta.'],
        wrong: [
          [
            'apressar a cena',
            'As três primeiras frases são rápidas. A última anda no passo de uma procissão.',
          ],
          [
            'esconder o responsável',
            'Para isso bastaria não dizer o sujeito. Ele aparece, e com o peso anunciado.',
          ],
          [
            'desprezar a autoridade',
            'Ela leva um beliscão de passagem. O fim da frase não é dela.',
          ],
          [
            'abrandar uma má notícia',
            'Notícia ruim também se dá aos poucos. Aqui ninguém perdeu nada.',
          ],
        ],
      },
      {
        text: [
          'Vendo berço azul de madeira, com marcas de dentes, para bebê até as seis da tarde. Tratar com Ataíde, na rua do porto.',
          source('Anúncio escrito para este livro.'),
        ],
        q: 'Que grupo de palavras precisa mudar de lugar para o anúncio dizer o que pretendia?',
        right: [
          'até as seis da tarde',
          'Ele devia acompanhar “tratar com Ataíde”. Como está, o bebê tem hora para acabar.',
        ],
        wrong: [
          ['azul de madeira', 'Fala do berço e está ao lado dele.'],
          [
            'com marcas de dentes',
            'Assusta um pouco, mas os dentes deixaram a marca no berço mesmo.',
          ],
          [
            'para bebê',
            'Diz a quem o berço serve. O problema é quem se sentou na cadeira ao lado.',
          ],
          ['na rua do porto', 'É onde se encontra Ataíde, e vem logo depois do nome dele.'],
        ],
      },
      {
        text: [
          'Nádia voltou de viagem, largou a mala na calçada e viu a tia sentada no degrau, abanando-se com a tampa da panela. No telhado, o gato lambia a pata.',
          '— Que cara é essa, tia? O que houve por aqui?',
          '— ___',
          source('Diálogo escrito para este livro.'),
        ],
        q: 'Qual é a resposta que combina com a pergunta de Nádia?',
        right: [
          'O gato comeu o peixe.',
          'Ela não sabe de nada, e tudo é novidade. A ordem direta conta o caso inteiro.',
        ],
        wrong: [
          ['O peixe, o gato comeu.', 'Serviria se ela já tivesse perguntado pelo peixe.'],
          [
            'Quem comeu o peixe foi o gato.',
            'Responde a “quem foi?”. Para perguntar isso, Nádia teria de saber do sumiço.',
          ],
          [
            'O que o gato comeu foi o peixe.',
            'Responde a “o que ele comeu?”. O gato já teria sido acusado de alguma coisa.',
          ],
          [
            'Foi hoje que o gato comeu o peixe.',
            'Responde a “quando?”, e ninguém quis saber o dia.',
          ],
        ],
      },
    ],
  },
} satisfies Section;
