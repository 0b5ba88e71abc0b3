/*
 * Builds the integrated assessment topic as a single declarative value: the helpers turn text into
 * content blocks, and the default export is whatever topic returns for them. The helper calls are
 * arguments, so they run first, while the module loads, and topic then receives their results
 * inside ordered arrays mixed with plain strings. The content runs from source texts to a
 * dissected model introduction, a planning form, a rereading checklist and the writing questions,
 * so each step leans on terms set up before it, such as tese, conceito and fato. Nothing here is
 * mutated or computed later; a change is an edit to the literals.
 */
import {
  callout,
  checklist,
  heading,
  markedText,
  sheet,
  source,
  table,
  topic,
} from '#book/write.ts';
import { guided } from './pieces.ts';

/**
 * Two sets of names must agree. In markedText, the word after the bar in each [[passage|key]] is a
 * key of notes: cena, virada, tese, primeiro and segundo each occur once on both sides, so
 * renaming one side breaks the pair. In the sheet, the braces in text name keys of fields: with
 * conceito set to informalidade, the second line contains "*Conceito:* informalidade." The full
 * stop there belongs to the template, while tese and proposta get none, so their answers bring
 * their own. The opening promises four texts and 25 to 30 lines; the headings and the last
 * question repeat those numbers and must change together.
 */
export default topic({
  id: 't18',
  title: 'Avaliação Integrada',
  skills: ['CHSOA2C4', 'CHSOA3C1', 'CHSOA3C4'],

  reading: [
    'Amarildo faz o pão das cinco e não vê o fim de um filme há onze anos. Uma carta dele está logo abaixo. Quem responde é você, e não só a ele: a prova deste bimestre é uma folha em branco, em que cabem de 25 a 30 linhas sobre o tema:',
    '**Caminhos para garantir o direito ao descanso a quem trabalha no Brasil**',
    'Antes, quatro textos para esquentar a cabeça. Não os copie: discorde deles, complete-os, ponha um contra o outro.',

    heading('Texto 1: o que está escrito'),
    'No artigo 7º, a Constituição garante a quem tem emprego até oito horas de serviço por dia e quarenta e quatro por semana, um descanso semanal pago, de preferência aos domingos, e férias com um terço a mais de salário.',

    heading('Texto 2: o que acontece'),
    'O pão das cinco é meu. Para isso levanto à uma, e à uma da tarde tento dormir, com a rua inteira acordada. A folga é na terça. Na terça os meninos têm aula, e a mulher trabalha. Descanso muito bem, obrigado, diante de três cadeiras vazias.',
    source('Carta de Amarildo, padeiro, escrita para este livro.'),

    heading('Texto 3: quem para no domingo?'),
    table(
      ['Quem', 'Para?', 'Se parar'],
      ['Fabrícia, com carteira assinada', 'Sim', 'Recebe o dia'],
      ['Evilásio, entregador', 'Às vezes', 'Perde o dia'],
      ['Mirtes, dona de um bar', 'Não', 'Perde os fregueses'],
      ['Osvaldina, que cuida da mãe', 'Não', 'Quem cuida?'],
    ),
    source('Pessoas inventadas para este livro.'),

    heading('Texto 4: o que se discute'),
    'Em 2025, havia no Congresso propostas para acabar com a escala de seis dias de serviço por um de folga. Quem as apoiava falava de saúde, família e estudo. Quem as combatia temia preços mais altos e menos vagas nas empresas pequenas.',

    heading('O esqueleto'),
    table(
      ['Parágrafo', 'O serviço dele'],
      ['**Introdução**', 'Abre uma cena ou uma ideia, diz a sua **tese** e anuncia dois motivos'],
      ['**Dois argumentos**', 'Cada um com um **conceito** do livro e um **fato** que o prove'],
      ['**Proposta**', 'Diz quem levanta da cadeira na segunda-feira e para fazer o quê'],
    ),
    'O defeito mais comum é o argumento gêmeo: “as pessoas trabalham demais” e “falta tempo para parar” são o mesmo parágrafo com outra camisa. Para ter dois de verdade, procure causas que se resolvam em lugares diferentes. Uma pode estar na lei, e a outra, na cozinha.',
    callout(
      'A proposta conserta a causa',
      'Se você escreveu que falta fiscalização, peça fiscais. Pedir “uma campanha de conscientização” seria dar um folheto sobre telhados a quem está debaixo da goteira.',
    ),
  ],

  activities: [
    markedText('t18', {
      title: 'Uma introdução por dentro',
      instruction:
        'Ela foi escrita para outro tema: “Desafios para manter vivos os ofícios manuais no Brasil”. Toque nos trechos e veja o serviço de cada um.',
      text: [
        '[[Na vitrine de um relojoeiro, um cartaz amarelo avisa: “Ensino de graça.”|cena]] [[Está ali há dois anos, e ninguém entrou.|virada]] [[O Brasil admira quem trabalha com as mãos, mas não oferece um caminho para que o ofício passe adiante.|tese]] Isso ocorre porque [[a escola raramente abre a porta ao artesão|primeiro]] e porque [[o aprendiz não tem de que viver enquanto aprende|segundo]].',
      ],
      notes: {
        cena: '**A cena.** Cabe numa linha e já traz o tema. Se você inventar uma, que seja possível, e sem números de mentira.',
        virada:
          '**A virada.** Era um cartaz simpático. Agora é um problema, e o leitor quer saber por que ninguém entrou.',
        tese: '**A tese.** Alguém poderia discordar dela. “Os ofícios manuais são importantes” não serviria: ninguém é contra.',
        primeiro:
          '**O primeiro motivo.** Resolve-se na escola. O parágrafo seguinte vai começar por aqui.',
        segundo:
          '**O segundo motivo.** Resolve-se no bolso. Não é gêmeo do primeiro: dá para consertar um e o outro continuar quebrado.',
      },
    }),
    sheet('t18', {
      title: 'O plano da sua redação',
      instruction:
        'Escreva em frases curtas. Se um campo emperrar, pule-o e volte depois. O plano também pode ser feito no caderno.',
      keep: true,
      fields: {
        tese: {
          label: 'Minha tese: o que penso, e de que alguém poderia discordar',
          example: 'Ex.: no Brasil, descansar depende de…',
          lines: 2,
        },
        motivo: { label: 'Primeiro motivo', example: 'Ex.: a lei só alcança quem…', lines: 2 },
        conceito: {
          label: 'Conceito do primeiro motivo',
          options: [
            'informalidade',
            'gestão por algoritmo',
            'dupla jornada',
            'tempo livre e tempo ocioso',
            'trabalho decente',
            'vocação, de Weber',
            'alienação, de Marx',
            'capacidades, de Sen',
          ],
        },
        fato: { label: 'Fato do primeiro motivo', example: 'uma lei, um dado ou um caso' },
        outro: { label: 'Segundo motivo, que não seja gêmeo do primeiro', lines: 2 },
        ideia: {
          label: 'Conceito do segundo motivo',
          example: 'um do tema de que mais gostou',
        },
        prova: { label: 'Fato do segundo motivo' },
        proposta: {
          label: 'Proposta: quem faz o quê, e que motivo isso conserta',
          lines: 3,
        },
      },
      text: [
        '**Tese.** {tese}',
        '**Argumento 1.** {motivo} *Conceito:* {conceito}. *Fato:* {fato}.',
        '**Argumento 2.** {outro} *Conceito:* {ideia}. *Fato:* {prova}.',
        '**Proposta.** {proposta}',
      ],
      words: { make: 'Montar o plano' },
    }),
    checklist('t18', {
      title: 'A releitura, de lápis na mão',
      instruction: 'Deixe a redação dormir uma noite. De manhã, leia em voz alta e marque.',
      items: [
        'A minha tese está na introdução, numa frase só.',
        'Alguém sensato poderia discordar dela.',
        'Tapei o primeiro argumento com a mão, e o segundo continuou de pé.',
        'Cada conceito foi explicado, e não apenas citado.',
        'Todo número tem fonte. Os que não tinham foram embora.',
        'A proposta responde a um dos meus motivos e diz quem age.',
        'Cortei uma frase de que eu gostava e que não servia para nada.',
      ],
      words: {
        count: '{ticked} de {total} conferidos',
        done: 'Tudo conferido. Agora pode descansar, que é o tema.',
      },
    }),
  ],

  questions: [
    guided(
      'Escreva duas introduções para o tema: uma que comece por uma cena e outra que comece por uma ideia do livro. Qual delas puxa melhor o segundo parágrafo?',
      {
        title: 'Como abrir o mesmo texto por duas portas?',
        hint: 'As duas precisam chegar à mesma tese. A cena vai do pequeno para o grande: uma pessoa, um detalhe, um problema. A ideia faz o caminho contrário: um conceito, uma pergunta, o Brasil. Escreva cada uma em quatro ou cinco linhas, sem apagar, e só depois escolha.',
        example: [
          'Outro tema: “O silêncio nas cidades brasileiras”',
          'Pela cena: “O afinador de pianos pediu à rua que esperasse dez minutos. A rua buzinou.”',
          'Pela ideia: “Uma cidade também se mede pelo que nela se consegue ouvir.”',
        ],
        closing:
          'A primeira abertura pede um parágrafo sobre trânsito; a segunda, um sobre direitos. Veja para onde cada uma das suas está olhando e fique com a que olha para o seu melhor argumento.',
      },
    ),
    guided(
      'Conserte este parágrafo em três lugares: “Desde os primórdios, o ser humano descansa. Hoje, 99% das pessoas vivem cansadas. Portanto, todos devem se conscientizar.”',
      {
        title: 'Como consertar um parágrafo que não diz nada?',
        hint: 'Procure uma frase que caberia em qualquer redação, um número sem pai nem mãe e um “todos” que não é ninguém. Troque cada um por alguma coisa que só sirva para este tema. Não é preciso escrever mais: o parágrafo consertado pode até ficar menor.',
        example: [
          'Antes: “A música é muito importante. Milhões a amam. A sociedade precisa valorizá-la.”',
          'Depois: “Em muitas cidades pequenas, a banda é a única escola de música.',
          'Sem sede, ela ensaia na rua e para quando chove. A prefeitura pode ceder uma sala da escola à noite.”',
        ],
        closing:
          'A banda molhada convenceu mais do que os milhões. No seu conserto, quem é que aparece cansado, onde está, e quem poderia fazer alguma coisa por essa pessoa na semana que vem?',
      },
    ),
    guided(
      'Agora, a redação. Escreva de 25 a 30 linhas à mão, com o plano ao lado. Ao terminar, anote embaixo a frase que deu mais trabalho.',
      {
        title: 'O que fazer quando a redação empaca no meio?',
        hint: 'Comece pelo parágrafo que estiver mais claro na sua cabeça, mesmo que seja o último, e junte tudo depois. Se uma frase não sair, diga em voz alta o que queria dizer e escreva o que a sua boca disse. Reserve uma hora, com cinco minutos de janela no meio.',
        example: [
          'Uma frase que empacou, e como ela saiu',
          'No papel: “A problemática da ausência de repouso configura um entrave.”',
          'Em voz alta: “É que ele não para nunca.”',
          'Na redação: “Quem ganha por entrega não para nunca, porque cada hora parada sai do almoço.”',
        ],
        closing:
          'A frase final ficou com a clareza da voz e com a razão que faltava. Guarde a sua frase difícil: ela mostra onde você estava pensando, e não apenas escrevendo.',
      },
    ),
  ],

  curiosities: [
    'Montaigne chamou os seus textos de “ensaios” em 1580. A palavra queria dizer “tentativas”. Sinta-se em casa para errar a primeira. ✍️',
    'Em 1929, a União Soviética deu a cada trabalhador uma cor, e a cada cor um dia de folga. As fábricas não paravam, e os casais não se viam. 🎨',
    'Na Inglaterra, muitos jogos de futebol ainda começam no sábado às três da tarde. No século XIX, era a hora em que os operários já tinham saído da fábrica. ⚽',
  ],
});
