/*
 * Builds one theme of a Portuguese-language textbook, on body language, theatre and dance, as a
 * single data object that is handed to `topic` and exported as the module's default. No logic of
 * its own runs here beyond the helper calls, which are evaluated while the object is being built,
 * so the result is complete once the module has loaded. The reading introduces the terms that the
 * activity, the open questions and the quiz then put to use. A term renamed or dropped in the
 * reading therefore has to be followed through the later sections, where quiz options and
 * explanations repeat it word for word.
 */
import { figure, heading, list, source, table, topic } from '#book/write.ts';
import { cases } from './practice.ts';

/**
 * In `cases`, `answer` is a zero-based index into `options`: 2 in the first item picks 'Tristeza',
 * the emotion its `why` explains, so reordering options means updating the index. The quiz instead
 * keeps `right` apart from `wrong`, each option paired with its explanation. One right and four
 * wrong make five options, matching the letters A to E in `key`, which holds ten letters for ten
 * questions; adding or removing a question changes that count. `text` is optional and ends with
 * its `source`. Prose also depends on counts: “As cinco” refers to the five rows of the dance
 * table.
 */
export default topic({
  id: 't05',
  title: 'O corpo fala: teatro e dança',
  skills: ['LGGOA4C1', 'LGGOA3C3'],

  reading: [
    'Sua mãe aparece na porta, põe as mãos na cintura e levanta uma sobrancelha. Ela não disse nada, e você já foi lavar a louça. Isso é **comunicação não verbal**: falam o gesto das mãos, a postura do tronco, o olhar, a distância entre as pessoas e o ritmo dos movimentos. O sentido varia com a cultura e a situação, por isso nenhuma leitura é garantida.',
    'No palco, o espaço também fala. Quem vem à frente fica íntimo do público; quem vai ao fundo parece distante; o centro atrai a atenção. O **plano alto** sugere poder, e o **plano baixo**, rente ao chão, fragilidade.',
    figure('05-planos.svg', {
      alt: 'Num palco, uma figura de pé sobre um caixote, com as mãos na cintura, e outra encolhida no chão.',
      caption: 'Quem manda nesta cena? Você soube sem ler uma palavra.',
    }),
    heading('A plateia sobe ao palco'),
    'Nos anos 1970, o carioca Augusto Boal criou o **Teatro do Oprimido**, para ensaiar saídas para injustiças reais. Com o tempo, o método ganhou várias formas:',
    list(
      '**Teatro-fórum**: alguém da plateia substitui um personagem e tenta mudar o final.',
      '**Teatro-imagem**: os corpos viram estátuas, sem fala.',
      '**Teatro-jornal**: notícias viram cenas.',
      '**Teatro invisível**: a cena acontece num lugar público, e ninguém sabe que é teatro.',
      '**Teatro legislativo**: das cenas saem propostas de lei.',
    ),
    'O teatro tradicional costuma ter personagem, enredo, texto decorado, cenário e plateia separada. A **performance** pode dispensar tudo isso: o artista, como ele mesmo, realiza uma ação real. Nos dois casos, a experiência é de corpo presente. Você vê, ouve, sente o cheiro da cena e o tremor do tablado.',
    heading('Danças que guardam memória'),
    table(
      ['Dança', 'Como reconhecer'],
      ['Carimbó', 'Pará: saias rodadas e tambor de tronco escavado.'],
      ['Frevo', 'Pernambuco: saltos, metais e sombrinha.'],
      ['Samba de roda', 'Bahia: palmas, viola e passos miúdos.'],
      ['Bumba meu boi', 'Maranhão: a morte e a ressurreição de um boi.'],
      ['Jongo', 'Sudeste: tambores e versos em forma de enigma.'],
    ),
    'As cinco são **patrimônio cultural imaterial**: vivem enquanto alguém as ensina e as recria.',
    heading('Todo corpo dança, todo mundo assiste'),
    'Diante de um corpo diferente, um grupo pode imitar o passo padrão, simplificá-lo, substituí-lo por outro só para aquela pessoa ou separar um número para ela. A **dança inclusiva** prefere ampliar o vocabulário: o giro de uma cadeira de rodas vira material para todos.',
    'O público também é variado. A **audiodescrição** narra o que se vê; a **Libras** e a legenda mostram o que se diz, em sinais ou por escrito; a **linguagem simples** troca palavras difíceis por exemplos; a sessão tranquila reduz luzes e sons fortes.',
  ],

  activities: [
    cases('emocao-t05', {
      title: 'Leia o corpo',
      instruction: 'Escolha a leitura mais comum. Depois, experimente a postura.',
      label: 'Cena {n}:',
      miss: 'Nao e a leitura mais comum dessa postura.',
      items: [
        {
          text: 'Ombros caídos, cabeça baixa, pés que se arrastam.',
          options: ['Raiva', 'Medo', 'Tristeza', 'Surpresa'],
          answer: 2,
          why: 'Na tristeza, o corpo parece pesar mais.',
        },
        {
          text: 'Punhos fechados, dentes cerrados, tronco para a frente.',
          options: ['Raiva', 'Vergonha', 'Alegria', 'Medo'],
          answer: 0,
          why: 'A raiva tensiona e avança.',
        },
        {
          text: 'Um passo atrás, olhos arregalados, braços protegendo o peito.',
          options: ['Tédio', 'Orgulho', 'Tristeza', 'Medo'],
          answer: 3,
          why: 'O medo recua e se protege.',
        },
        {
          text: 'Queixo erguido, peito aberto, passos lentos e largos.',
          options: ['Ansiedade', 'Orgulho', 'Surpresa', 'Vergonha'],
          answer: 1,
          why: 'O orgulho ocupa espaço sem pressa.',
        },
      ],
    }),
  ],

  questions: [
    {
      title: 'Estátuas que falam',
      ask: 'Com dois colegas, monte uma estátua de uma injustiça e outra da solução. O que mudou nos corpos?',
      hint: 'Anote quem ficou mais alto, quem olhava para quem e a distância entre vocês em cada imagem.',
    },
    {
      title: 'Patrimônio de casa',
      ask: 'Escolha uma dança, festa ou brincadeira da sua comunidade e registre como se faz, para alguém que nunca a viu.',
      hint: 'Descreva uma coisa de cada vez: os pés, as mãos, a roda, o som. Diga também com quem se aprende.',
    },
  ],

  curiosities: [
    'Boal chamava o público de “espect-ator”: alguém que assiste e também age. Ficar só na poltrona, com ele, era difícil.',
    'O carimbó é patrimônio cultural do Brasil desde 2014. O nome vem do curimbó, o tambor em que o tocador se senta.',
    'Há companhias profissionais em que bailarinos com e sem deficiência criam juntos. Muleta, ali, pode virar asa.',
    'Tente não comunicar nada por dez segundos. Pronto: você comunicou que estava tentando.',
  ],

  quiz: {
    id: 'qt05',
    label: 'Tema 05',
    key: 'EDCBAEDCBA',
    questions: [
      {
        text: [
          'Na primeira vez, a empregada assinava o papel sem ler, e a peça acabava. Perguntaram quem faria diferente. Subiu dona Eronildes, da terceira fila. O patrão estendeu a caneta. Ela apalpou o avental: cadê os óculos? Procurou na sala, na cozinha, no quintal. Ofereceu um café, que estava quente demais. O patrão olhava o relógio, e a plateia ria. “Amanhã minha filha lê para mim”, disse ela, e guardou o papel na bolsa.',
          source('Relato escrito para este livro.'),
        ],
        q: 'No teatro-fórum de Augusto Boal, alguém da plateia entra em cena e experimenta outra saída para uma injustiça. Qual foi a de dona Eronildes?',
        right: [
          'Ganhar tempo',
          'Óculos, café, amanhã: cada demora afasta a assinatura. A plateia ensaiou com ela uma saída que serve fora do palco.',
        ],
        wrong: [
          ['Buscar aliados', 'A filha é citada no fim, para adiar a leitura. Ninguém foi chamado.'],
          ['Fazer graça', 'O público ri, mas o patrão olha o relógio.'],
          ['Enfrentar o patrão', 'Ela não diz “não” em momento algum.'],
          ['Denunciar o papel', 'Sem ler, ela nem sabe o que ele esconde.'],
        ],
      },
      {
        q: 'Um grupo lê em voz alta a manchete “Merenda melhora no estado” enquanto encena alunos raspando uma panela vazia. A plateia assiste sentada. Que forma de Boal é essa?',
        right: ['Teatro-jornal', 'A notícia vira cena, e a cena a põe em dúvida.'],
        wrong: [
          ['Teatro-imagem', 'Nele os corpos ficariam parados e calados.'],
          ['Teatro-fórum', 'Ninguém da plateia entra para mudar o final.'],
          ['Teatro invisível', 'Todos ali sabem que é teatro.'],
          ['Teatro legislativo', 'Da cena não saiu proposta de lei.'],
        ],
      },
      {
        text: [
          'Comadre, o jongo este ano foi no estacionamento do posto. O terreiro de tio Firmino virou prédio, você sabe. Chegamos com medo de o tambor estranhar o cimento. Não estranhou. É o mesmo tronco que seu pai escavou, e começou, como manda o costume, depois que a lua apareceu. A Celina tirou um verso que eu não ouvia desde mocinha, e até agora ninguém decifrou. Volte logo: a sua vaga na roda está riscada de giz.',
          source('Carta escrita para este livro.'),
        ],
        q: 'Um patrimônio imaterial vive enquanto alguém o ensina e o recria. O que mudou para que esse jongo continuasse?',
        right: [
          'O lugar da festa',
          'Saiu do terreiro para o cimento, e a roda se fez do mesmo jeito. O patrimônio estava nas pessoas.',
        ],
        wrong: [
          ['O material do tambor', 'É o velho tronco escavado pelo pai da comadre.'],
          ['A letra dos versos', 'O enigma de Celina é antigo. A surpresa foi ouvi-lo de novo.'],
          ['A hora do começo', 'Esperaram a lua, como sempre.'],
          ['A forma da roda', 'O giz no chão é novidade, mas o desenho é o mesmo.'],
        ],
      },
      {
        text: [
          '*Noite. Um banco de praça. A IRMÃ, sentada, aperta uma mochila no colo. O RAPAZ anda de um lado para o outro, cada vez mais depressa. Fora de cena, passos. Ele para. Tira o chapéu da irmã e o põe na própria cabeça; puxa para si a mochila. Com o pé, empurra a menina para trás do banco. Senta-se no lugar dela, ainda quente, e abre os braços no encosto. Os passos chegam.*',
          source('Cena sem palavras, escrita para este livro.'),
        ],
        q: 'Nessa cena ninguém fala: os corpos contam tudo. Quando os passos se aproximam, o rapaz',
        right: [
          'protege a irmã',
          'Com o chapéu, a mochila e o lugar dela, ele se oferece a quem vem procurá-la.',
        ],
        wrong: [
          [
            'provoca a irmã',
            'O empurrão com o pé parece implicância, até se ver para onde ela foi: atrás do banco.',
          ],
          ['inveja a irmã', 'Ele toma o que é dela, mas só quando ouve os passos.'],
          ['abandona a irmã', 'A mochila sugere viagem. Ele, porém, se senta e fica.'],
          ['perdoa a irmã', 'Não se vê briga antes nem abraço depois.'],
        ],
      },
      {
        q: 'A diretora quer que o seringueiro pareça confiar um segredo aos espectadores, como a um amigo. Onde deve colocá-lo?',
        right: ['Na frente do palco', 'A proximidade cria intimidade com o público.'],
        wrong: [
          ['No fundo do palco', 'Lá ele pareceria afastado de quem assiste.'],
          ['No centro do palco', 'O centro dá destaque, mas não aproxima.'],
          ['No plano alto', 'A altura o faria parecer poderoso.'],
          ['No plano baixo', 'Junto ao chão, a ideia seria de fragilidade.'],
        ],
      },
      {
        text: [
          '*Quinta-feira.* No refrão, o salto: onze no ar, e a Elenir, de muletas, no chão. Tentamos um pulinho. Ela fez e riu: “Pareço um sapo cansado”. A Nilce sugeriu que ela abrisse a noite sozinha; Elenir agradeceu, mas queria o refrão. Então, quando os onze sobem, ela bate as muletas no tablado, duas vezes. Ficou lindo. O Gildo quis bater também, com um cabo de vassoura. A professora disse que ia pensar.',
          source('Diário de ensaio escrito para este livro.'),
        ],
        q: 'A dança inclusiva procura ampliar os movimentos de todo o grupo. Até o fim desse ensaio, o que o grupo tinha feito?',
        right: [
          'Dado a Elenir outro passo, só dela',
          'Onze saltam, e uma bate as muletas. É uma substituição bonita, a um passo da ampliação.',
        ],
        wrong: [
          [
            'Levado o movimento de Elenir a todos',
            'Seria ampliar, e o cabo de vassoura do Gildo já ia por aí. Falta a professora pensar.',
          ],
          [
            'Criado para Elenir um salto menor',
            'O pulinho foi experimentado, e o sapo cansado se aposentou.',
          ],
          [
            'Reservado a Elenir um número à parte',
            'Foi a ideia de Nilce, e Elenir preferiu o refrão.',
          ],
          ['Treinado Elenir para saltar igual', 'Ninguém lhe pediu a altura dos outros onze.'],
        ],
      },
      {
        text: [
          'Às oito, a artista Ivanete Prado abriu a torneira da praça e sentou-se ao lado, num banquinho. Não disse nada. Às nove, a água chegava à calçada. Às dez, um homem tossiu, olhou em volta e perguntou se podia fechar. Ela lhe ofereceu outro banquinho. Formou-se uma fila de gente inquieta. Às onze, uma senhora voltou de casa com dois baldes e uma bacia, e a artista, pela primeira vez, sorriu.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'Sem personagem nem texto decorado, a performance é uma ação real diante do público. Essa ação fez as pessoas sentirem',
        right: [
          'o desperdício do que é útil',
          'O homem quis fechar a torneira, e a senhora trouxe baldes. O incômodo de cada um completou a obra.',
        ],
        wrong: [
          [
            'a demora de uma espera',
            'Foram três horas, mas o que inquietava a fila corria pela calçada.',
          ],
          [
            'a vergonha de ser olhado',
            'O homem olhou em volta antes de falar. O que o fez falar foi outra coisa.',
          ],
          ['o cansaço de um trabalho', 'Trabalho, só o da senhora, com os baldes.'],
          ['a falta de uma pessoa', 'O banquinho vazio logo ganhou dono.'],
        ],
      },
      {
        q: 'Dona Alzira perdeu a audição depois de idosa. Enxerga bem, adora ler e nunca aprendeu sinais. Que recurso lhe permite acompanhar os diálogos da peça?',
        right: ['Legenda projetada', 'As falas chegam por escrito, na língua que ela domina.'],
        wrong: [
          ['Intérprete de Libras', 'Nem toda pessoa surda usa a língua de sinais.'],
          ['Audiodescrição', 'A narração das imagens atende quem não as vê.'],
          ['Linguagem simples', 'Palavras mais fáceis continuariam sem ser ouvidas.'],
          ['Sessão tranquila', 'Baixar luz e som não mostra o que se diz.'],
        ],
      },
      {
        q: 'No ensaio aberto, um menino do 3º ano vê e ouve tudo, e até gosta do trovão. No fim, pergunta o que é “segregação socioespacial”. O que o grupo deve adotar na estreia?',
        right: [
          'Linguagem simples',
          'Um exemplo no lugar do termo difícil traz o menino para a história.',
        ],
        wrong: [
          ['Sessão tranquila', 'Ela suaviza luzes e sons, que não o incomodaram.'],
          ['Audiodescrição', 'Ele enxergou a cena inteira.'],
          ['Legenda projetada', 'Por escrito, a expressão continuaria difícil.'],
          ['Intérprete de Libras', 'Esse recurso atende quem usa a língua de sinais.'],
        ],
      },
      {
        text: [
          'Mãe, fui ao teatro! A peça era de trem, e não havia trem. Apagaram tudo, um homem acendeu o lampião, e subiu aquele cheiro de querosene da casa da vó. Depois os doze atores bateram os pés. Devagar, e mais, e mais. A minha cadeira andou, mãe. Até hoje, quando passa caminhão na rua, o copo dança na mesa, e eu estou lá de novo, com a passagem na mão.',
          source('Carta escrita para este livro.'),
        ],
        q: 'No teatro, a cena chega ao corpo inteiro. Que sensação ainda leva a espectadora de volta à peça?',
        right: ['O tremor do chão', 'A cadeira que andou e o copo que dança são o mesmo abalo.'],
        wrong: [
          ['O cheiro do lampião', 'Na hora, ele a levou à casa da avó.'],
          ['O escuro da sala', 'Foi assim que a peça começou. O caminhão não apaga a luz.'],
          ['O calor da chama', 'Do lampião ela guardou o cheiro.'],
          ['O som das vozes', 'Os atores da carta usam os pés.'],
        ],
      },
    ],
  },
});
