/*
 * Assembles a lesson on Brazilian writing from 1930 to 1945 and exports the value `topic` returns
 * for it. The reading goes from novels to poetry and ends with one debt told twice, first as a
 * stanza and then as a prose excerpt. The activities lean on that ending: the author cards widen
 * the view, and the `reveal` holds a comparison that makes sense once both passages have been
 * read. No state or logic lives here; the links between the parts are wording alone, so nothing
 * but careful editing keeps them in step.
 */
import { heading, picker, reveal, source, topic, verse } from '#book/write.ts';

/**
 * The analysis in `reveal` quotes and interprets the two passages in `reading`: “letra de outro
 * homem” is taken from the stanza, and the turned back in its prose part answers the excerpt's
 * last sentence, 'peso a farinha de costas'. Rewording either passage means rereading the
 * analysis. The `picker` cards share one pattern: `label` gives birthplace and life years, and
 * `text` holds biography, works by ascending year, then style. Some dates occur twice, such as
 * 1934 for *São Bernardo* in the reading and on the Graciliano card, so correct both together. The
 * title says "Seis", matching the six items.
 */
export default topic({
  id: 'c14',
  title: 'A segunda fase',
  skills: ['EM13LP01'],

  reading: [
    'Em 1931, o Brasil começou a queimar café. Depois da crise de 1929, sobrava tanto que o governo acendia fogueiras para o preço subir. O cheiro chegava a gente sem nada para pôr na xícara.',
    'A turma da Semana tinha ensinado a escrever sem gravata. A **segunda fase** do Modernismo, de 1930 a 1945, usou essa liberdade para ver quem estava com fome.',

    heading('O dono de tudo'),
    'Em *São Bernardo* (1934), de Graciliano Ramos, quem conta é Paulo Honório, um **narrador-personagem**. Ele foi trabalhador de enxada, enriqueceu à força e comprou a fazenda em que tinha sido empregado. Casou-se com Madalena, uma professora que se importava com os trabalhadores. Do que não podia mandar ele tinha ciúme. Depois que ela morre, ele escreve para entender. Só temos a versão dele, e ela o condena.',

    heading('Quem pode escrever ao jornal'),
    '*Capitães da areia* (1937), de Jorge Amado, abre com cartas à redação. Falam o juiz, a polícia, o diretor do reformatório, uma mãe, um padre. O assunto são meninos que dormem num armazém abandonado de Salvador. Eles não escrevem carta nenhuma. O romance vai, então, conhecê-los um por um. Escrever assim, tomando partido, é **engajamento**.',
    'O **romance de 30** andou pelo engenho, pela seca e pelo cais, e em cada lugar perguntou quem lucrava. É o **regionalismo crítico**.',

    heading('Um poema olha para trás'),
    'A **poesia de 30** também se espantou com o seu tempo. Já no *Romanceiro da Inconfidência* (1953), Cecília Meireles recontou a Minas Gerais do ouro, dos delatores e da forca. Usou versos curtos, parentes dos que se cantam. O século era o XVIII. O medo de falar, o leitor conhecia de perto.',

    heading('A mesma caderneta, duas vezes'),
    'Num armazém de fazenda, tudo se vendia fiado. No seringal, o sistema teve nome próprio: aviamento.',
    '📜 **POESIA**',
    verse(
      'A caderneta tem o nome do meu pai',
      'e a letra de outro homem.',
      'Trabalhamos de sol a sol',
      'para encurtar um número.',
      'De noite ele cresce,',
      'sem fazer barulho.',
    ),
    source('Estrofe escrita para este livro, à maneira da poesia de 30.'),
    '📖 **PROSA**',
    '“Não roubei ninguém. Anotei a farinha, o sal e a corda, com data, e quem não sabe ler pode pedir que leiam. Djalma pediu ao filho. O menino leu até o fim, fechou a caderneta e me olhou como quem também sabe somar. Desde esse dia, peso a farinha de costas.”',
    source('Trecho escrito para este livro, à maneira do romance de 30.'),
  ],

  activities: [
    picker('c14', {
      title: 'Seis autores da segunda fase',
      instruction: 'Escreveram nos mesmos anos. Procure dois que não se confundiriam nunca.',
      firstOpen: false,
      items: [
        {
          emoji: '🌵',
          title: 'Graciliano Ramos',
          label: 'Quebrangulo (AL), 1892-1953',
          text: [
            'Ficou preso por dez meses, entre 1936 e 1937, sem acusação formal. Saiu da cadeia com um livro na cabeça e levou anos para escrevê-lo.',
            '**Obras:** *São Bernardo* (1934) · *Angústia* (1936) · *Vidas secas* (1938) · *Memórias do cárcere* (1953)',
            '**Estilo:** frase seca, palavra contada, gente que não consegue dizer o que sente.',
          ],
        },
        {
          emoji: '☀️',
          title: 'Rachel de Queiroz',
          label: 'Fortaleza (CE), 1910-2003',
          text: [
            'Publicou o primeiro romance aos 19 anos, e houve quem achasse que aquilo só podia ser de um homem. Escreveu crônicas até a velhice.',
            '**Obras:** *O Quinze* (1930) · *As três Marias* (1939) · *Memorial de Maria Moura* (1992)',
            '**Estilo:** narração direta, seca sem enfeite, mulheres que decidem.',
          ],
        },
        {
          emoji: '🎋',
          title: 'José Lins do Rego',
          label: 'Pilar (PB), 1901-1957',
          text: [
            'Cresceu no engenho do avô e viu as usinas engolirem os engenhos, um a um. Escreveu sobre um mundo que acabava, e do qual a sua família tinha sido dona.',
            '**Obras:** *Menino de engenho* (1932) · *Banguê* (1934) · *Fogo morto* (1943)',
            '**Estilo:** memória em tom de conversa, com saudade e com culpa.',
          ],
        },
        {
          emoji: '⛵',
          title: 'Jorge Amado',
          label: 'Itabuna (BA), 1912-2001',
          text: [
            'Filho de um fazendeiro de cacau, foi deputado em 1946 e propôs que a Constituição garantisse a liberdade de culto. Os terreiros da Bahia, que a polícia invadia, agradeceram.',
            '**Obras:** *Jubiabá* (1935) · *Capitães da areia* (1937) · *Gabriela, cravo e canela* (1958)',
            '**Estilo:** fala popular, muita gente em cena, festa e denúncia na mesma rua.',
          ],
        },
        {
          emoji: '🌊',
          title: 'Cecília Meireles',
          label: 'Rio de Janeiro (RJ), 1901-1964',
          text: [
            'Perdeu os pais muito cedo e foi criada pela avó, que vinha dos Açores. Foi professora e defendeu a escola pública nos jornais.',
            '**Obras:** *Viagem* (1939) · *Vaga música* (1942) · *Romanceiro da Inconfidência* (1953)',
            '**Estilo:** verso musical, mar, vento, e o tempo que leva tudo.',
          ],
        },
        {
          emoji: '🪨',
          title: 'Carlos Drummond de Andrade',
          label: 'Itabira (MG), 1902-1987',
          text: [
            'Foi funcionário público quase a vida inteira. Entre um ofício e outro, escreveu sobre a sua cidade de ferro, a guerra na Europa e o próprio acanhamento.',
            '**Obras:** *Alguma poesia* (1930) · *Sentimento do mundo* (1940) · *A rosa do povo* (1945)',
            '**Estilo:** ironia tímida, dúvida, um olho em si e outro na rua.',
          ],
        },
      ],
    }),
    reveal('c14', {
      title: 'A caderneta, lida dos dois lados do balcão',
      instruction:
        'Volte à estrofe e ao trecho, compare-os por sua conta e só depois abra a análise.',
      items: [
        {
          title: '🔍 Ver a análise',
          text: [
            '**Análise comparativa:**',
            '**Na estrofe**, fala o filho de quem deve. Não há cena, só uma imagem: um número que encolhe de dia e cresce de noite, como um bicho. Ninguém é acusado. A “letra de outro homem” basta.',
            '**No trecho**, fala o dono do armazém, e ninguém tinha perguntado nada. A primeira frase já se defende. A última entrega: quem pesa com justiça não precisa virar as costas.',
            '**O que une:** a mesma dívida, que o trabalho não paga, e uma criança que entendeu a conta.',
            '**O que difere:** o poema para o tempo e concentra tudo numa imagem. A prosa avança passo a passo e deixa que o narrador se traia.',
          ],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Conte uma venda em cinco frases. Quem narra é o vendedor, e ele faz questão de parecer honesto.',
      hint: 'Um vendedor de melancias jurava: “Nunca mexi na balança. Ela é que simpatiza comigo”. Dê ao seu narrador uma desculpa que ninguém pediu. Depois ponha na cena alguém que olha e não diz nada. A última frase pode ser um gesto.',
    },
    {
      ask: 'Pense numa discussão em que todos falaram de um grupo, e ninguém o ouviu. Escreva a carta que faltou.',
      hint: 'Num prédio, sobre o barulho do trompete, escreveram o síndico, a médica e a dona do gato. O trompetista, não. Ele poderia começar contando a que horas chega do trabalho. Escolha o seu grupo e descubra uma coisa que só ele sabe.',
    },
  ],
});
