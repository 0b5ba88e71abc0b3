/*
 * Assembles one lesson on planning an essay as a single nested value and default-exports whatever
 * topic returns for it. There are no functions or mutable state here: the helper calls run once,
 * innermost first, while the module loads. The reading array is an ordered sequence mixing plain
 * strings with blocks from table, source, heading and list, and later prose leans on what earlier
 * entries said. The sheet then asks the student to fill in the same kind of five-part plan that
 * the table demonstrates, and the closing questions send the student back to that plan.
 */
import { heading, list, sheet, source, table, topic } from '#book/write.ts';

/**
 * The prose depends on the table's shape: it speaks of five draft lines, the left column, and the
 * first two rows forming one introduction, so rows cannot be added or reordered alone. The later
 * claim that the singer, the stairs and the little bee are absent from the plan holds only while
 * they appear in right-hand cells and never in left-hand ones; retirement must stay out of both.
 * In the sheet, the brace names in text are spelled exactly like the keys of fields: {saida} goes
 * with saida, whatever its label says. Rename a key and its placeholder together.
 */
export default topic({
  id: 'c20',
  title: 'Do plano ao texto',
  skills: ['EM13LP02'],

  reading: [
    'Dez minutos de prova, e todos escrevem. Helvécio, não. Ele rabiscou cinco linhas na folha de rascunho e agora olha para o teto. A moça ao lado tem pena dele.',
    'Quinze minutos depois, ela está no terceiro começo. Ele escreve sem levantar a caneta.',
    'No ano passado, você desceu de um tema até um **recorte**, chegou a uma **tese** e deu uma tarefa a cada parágrafo. Era um **projeto de texto**. O de Helvécio está na coluna da esquerda. O tema: “Desafios do envelhecimento da população brasileira”. Leia primeiro só a direita, de cima a baixo: é a redação inteira. Na folha da prova, os dois primeiros quadros formam um parágrafo só, a introdução.',
    table(
      ['No rascunho', 'Na folha'],
      [
        '**Recorte:** aprender depois dos 60',
        'Há quem queira, aos oitenta anos, ler partitura, nadar ou assinar o próprio nome. O Censo de 2022 contou mais de 32 milhões de brasileiros com 60 anos ou mais. Raramente alguém lhes pergunta o que pretendem fazer no ano que vem.',
      ],
      [
        '**Tese:** acham que velho já se formou',
        'O país trata a velhice como o fim do aprendizado, porque só enxerga nela o passado e porque organiza o ensino como se todo aluno fosse jovem.',
      ],
      [
        '**Motivo 1:** só pedem lembranças',
        'Dos velhos se esperam histórias. Clementina de Jesus trabalhou durante décadas como empregada doméstica e só depois dos sessenta anos subiu ao palco como cantora profissional. A voz já existia. Faltava quem visse uma estreante naquela senhora. Quando a família elogia apenas o que o avô foi, diz também, sem querer, que ele não será mais nada.',
      ],
      [
        '**Motivo 2:** a aula não é para eles',
        'A escola, por sua vez, espera outro aluno. O Estatuto da Pessoa Idosa, de 2003, prevê métodos e materiais adequados a essa idade. Na prática, muita turma de alfabetização funciona no alto de uma escada, com letra miúda e desenho de abelhinha. Quem criou cinco filhos não desiste por falta de cabeça. Desiste dos degraus e da abelhinha.',
      ],
      [
        '**Saída:** levar a aula até lá',
        'Por isso, as secretarias municipais de educação, que mantêm turmas de jovens e adultos, devem abrir classes em associações e postos de saúde, por meio de parcerias com quem já reúne esses moradores, com letra grande e assunto de gente grande, a fim de que a idade deixe de contar como falta. Envelhecer, então, será também passar de ano.',
      ],
    ),
    source('Plano e redação escritos para este livro.'),

    heading('O que o plano não sabia'),
    'Nas cinco linhas não há Clementina, escada nem abelhinha. Elas vieram durante a escrita, porque Helvécio não precisava mais se perguntar para onde ia. Um plano não é a redação em miniatura. É a ordem em que as ideias vão ser chamadas.',
    'Ele serve também para dizer não. Helvécio sabia muito sobre aposentadoria, e o assunto cabia no tema. Não cabia em nenhuma das cinco linhas. Ficou no rascunho, onde não faz mal a ninguém.',

    heading('Três perguntas antes da primeira frase'),
    list(
      '**Os dois motivos são mesmo dois?** “Falta dinheiro” e “os recursos são poucos” dariam o mesmo parágrafo duas vezes.',
      '**Cada um completa a tese com “porque”?** O que não completa pertence a outra redação.',
      '**A saída mexe em algum deles?** Se o problema é a escada, distribuir cartazes não leva ninguém ao segundo andar.',
    ),
  ],

  activities: [
    sheet('c20', {
      title: 'Planejador de redação',
      instruction: 'Cinco campos, poucas palavras em cada um. O plano se monta embaixo.',
      live: true,
      fields: {
        tema: {
          label: '🧩 Tema/recorte',
          example: 'Ex.: desinformação, vista nos grupos de família',
          lines: 2,
        },
        tese: {
          label: '🎯 Tese',
          example: 'Ex.: boato se combate ensinando a conferir, e não só proibindo',
          lines: 2,
        },
        primeiro: {
          label: '1️⃣ Argumento 1',
          example: 'Ex.: quem repassa quer ajudar, e por isso não desconfia',
          lines: 2,
        },
        segundo: {
          label: '2️⃣ Argumento 2',
          example: 'Ex.: a escola ensina a ler livros, e quase nunca a ler telas',
          lines: 2,
        },
        saida: {
          label: '🛠️ Intervenção',
          example: 'Ex.: oficinas de educação midiática abertas aos pais, aos sábados',
          lines: 2,
        },
      },
      text: [
        '**Plano de escrita**',
        '**Tema/recorte:** {tema}',
        '**Tese:** {tese}',
        '**Desenvolvimento 1:** {primeiro}',
        '**Desenvolvimento 2:** {segundo}',
        '**Conclusão/intervenção:** {saida}',
        'Use este plano como trilho: introdução apresenta tese; cada desenvolvimento cumpre uma função distinta; a conclusão fecha o diagnóstico e apresenta ação coerente.',
      ],
    }),
  ],

  questions: [
    {
      ask: 'Faça um plano de cinco linhas para um tema que não lhe diz nada. Guarde-o até amanhã. Você ainda o entende?',
      hint: 'Para sair do zero, ponha uma pessoa dentro do tema. “Patrimônio histórico” assusta menos quando vira a moça que vende doces na porta do casarão. O que ela ganha, e o que a atrapalha? Use verbos no rascunho: “doce” não será nada amanhã, mas “turista compra doce e não entra” continua de pé.',
    },
    {
      ask: 'Helvécio tinha outro motivo: as calçadas quebradas prendem os velhos em casa. Onde ele entraria no plano, e o que teria de mudar?',
      hint: 'Teste-o com o “porque” da tese. Encaixa, ou pede outra tese? Num plano sobre leitura, alguém quis incluir o preço dos óculos. Cabia, desde que o recorte deixasse de ser “livro na escola”. Mude a menor quantidade possível de linhas e diga o que sacrificou.',
    },
  ],
});
