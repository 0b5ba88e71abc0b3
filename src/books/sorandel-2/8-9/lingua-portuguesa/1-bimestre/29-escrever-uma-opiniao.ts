/*
 * Builds one Portuguese lesson on writing an opinion and exports it as the module's default value,
 * with no logic beyond the calls to the builders from write.ts. The reading follows a single
 * letter from plan to crooked draft to trimmed version. The sheet then asks the pupil for the same
 * parts and slots them into a ready-made letter, and the closing questions go back to cutting and
 * planning. The parts lean on each other's wording, so a change to the sample letter usually has
 * to be carried through the reading.
 */
import { callout, heading, list, sheet, source, table, topic } from '#book/write.ts';

/**
 * Placeholders in the sheet's `text` must match the keys of `fields`: {tese}, {prova}, {contra},
 * {resposta}, {pedido}, {nome}. The template supplies the full stops, hence the instruction to
 * leave them out: `pedido` with "uma mesa pequena ao posto" gives "Por isso, peço uma mesa pequena
 * ao posto." A typed stop would be doubled. `contra` and `pedido` land mid-sentence, so their
 * examples start in lower case. In the reading, the neighbours must add up: three say doctor, two
 * goalkeeper, one cousin, three stay silent, making nine, which the plan and final letter repeat.
 * The table of cuts quotes the draft, so edit both together.
 */
export default topic({
  id: 't29',
  title: 'Escrever uma opinião',
  skills: ['EF69LP06'],

  reading: [
    'Quem foi Diogo Prates? Liana mora há treze anos na rua que tem o nome dele. Perguntou a nove vizinhos. “Um médico”, disseram três. “Um goleiro”, disseram dois. O açougueiro respondeu: “Meu primo.” Os outros olharam para a placa, que não ajudou.',
    'Liana decidiu escrever ao jornal.',

    heading('Segunda: o plano'),
    'O **plano** não tem frases bonitas. Tem ossos:',
    list(
      '**O que defendo:** placa de rua deveria dizer quem foi a pessoa.',
      '**Por quê:** nove vizinhos, três respostas, três silêncios.',
      '**O que vão responder:** “Não cabe.” Cabe: é uma linha.',
      '**O que peço:** que comecem pela nossa.',
    ),

    heading('Quarta: o rascunho'),
    'O **rascunho** é para sair torto. Saiu:',
    '“Eu acho que, na minha opinião, as placas são muito importantes para todos nós. Moro em uma rua linda, com um cachorro chamado Trovão. Ninguém sabe quem foi Diogo Prates. Eu perguntei! Deviam escrever na placa.”',
    source('Rascunho escrito para este livro.'),

    heading('Sexta: a tesoura'),
    'Na **revisão**, Liana leu em voz alta, com um lápis na mão. Cada frase teve de responder: *você ajuda?*',
    table(
      ['O que saiu', 'Por quê'],
      ['“Eu acho que, na minha opinião”', 'A carta já vem assinada.'],
      ['“importantes para todos nós”', 'Serve para placa, ponte e pudim.'],
      ['o cachorro Trovão', 'É ótimo. Não prova nada.'],
    ),
    'E o que faltava entrou: os números. Ficou assim:',
    '“A placa da minha rua diz ‘Diogo Prates’ e mais nada. Perguntei a nove vizinhos quem ele foi. Ouvi um médico, um goleiro e um primo. Placa de rua deveria contar, em uma linha, quem empresta o nome. Comecem pela nossa.”',
    source('Carta de leitora escrita para este livro.'),
    'Cortar dói, principalmente um cachorro. Guarde os cortes em outra folha: um dia eles viram texto.',
    callout(
      'O que aconteceu depois',
      'Na outra semana chegou uma resposta, a lápis: “Ele plantou as mangueiras da rua.” Cabia em uma linha.',
    ),
  ],

  activities: [
    sheet('t29-carta', {
      title: '✉️ A sua carta ao jornal',
      instruction:
        'Preencha em qualquer ordem, sem ponto no fim. A carta aparece pronta; depois é a sua vez de cortar.',
      fields: {
        tese: {
          label: 'O que deveria mudar?',
          example: 'Toda sala de espera deveria ter um jogo de damas',
          lines: 2,
        },
        prova: {
          label: 'O que você viu ou contou?',
          example: 'Na terça, contei dezoito pessoas olhando para a mesma parede',
          lines: 2,
        },
        contra: {
          label: 'O que diria alguém que discorda?',
          example: 'as peças vão sumir',
        },
        resposta: {
          label: 'O que você responde?',
          example: 'Tampinhas também servem, e essas ninguém leva',
          lines: 2,
        },
        pedido: { label: 'O que você pede, e a quem?', example: 'uma mesa pequena ao posto' },
        nome: { label: 'Assinatura (pode ser inventada)', example: 'Uma leitora do fundo' },
      },
      text: [
        'À redação:',
        '{tese}. {prova}.',
        'Há quem diga: “{contra}”. {resposta}.',
        'Por isso, peço {pedido}.',
        '{nome}',
      ],
      words: { make: 'Montar a carta' },
    }),
  ],

  questions: [
    {
      ask: 'Corte pela metade um parágrafo seu e explique a falta que cada corte faz.',
      hint: 'Conte as palavras e risque primeiro as que se repetem. “Naquele dia de manhã cedo, logo que amanheceu” pode virar “cedo”. Depois risque o que é bonito e não ajuda. Se alguma frase gritar quando sair, ponha-a de volta. Esse grito já é metade da sua explicação.',
    },
    {
      ask: 'Faça o plano de uma opinião em quatro linhas, sem escrever o texto.',
      hint: 'Um plano sobre guarda-chuvas poderia dizer: “defendo um cabide na porta; vi quatro poças; vão falar em roubo; peço um prego”. São ossos, sem enfeite. Escolha um incômodo pequeno, que se resolva com pouco. Se a quarta linha não vier, talvez ainda falte saber a quem pedir.',
    },
  ],
});
