/*
 * Puts together a lesson on preparing for the other side of a debate, following an old boat that
 * half a street wants on the river and the other half wants in the square. Deise's twelve reasons,
 * none of which answers an opponent, lead to the folded sheet, then to three ways of replying and
 * a sheet for observers. The same boat supplies the sorting activity, where phrases are matched to
 * the side they help. The two open questions move away from the boat, so the pupil applies the
 * method to new material.
 */
import { figure, heading, steps, table, topic } from '#book/write.ts';
import { classify } from './pieces.ts';

/**
 * In the sorting activity an item's answer is the zone it is written in, so moving a phrase
 * between the items arrays changes which side counts as right. Both zones hold four, and some
 * mislead on purpose: “A praça já tem três brinquedos vazios” mentions the square but helps the
 * river, because a place with unused toys hardly needs another. The low river in the dry season
 * works the other way round. Two sentences depend on their neighbours: “três jeitos” counts the
 * entries in steps, and the remark about the last line points to the table's final row, the
 * question left unanswered.
 */
export default topic({
  id: 't11',
  title: 'Preparar os dois lados',
  skills: ['EF89LP12'],

  reading: [
    'Há seis anos, um barco velho dorme na beira do bairro Seis de Agosto. Metade da rua quer vê-lo de volta no rio. A outra metade quer levá-lo para a praça, com um escorregador na proa.',
    'Deise é do rio. Juntou doze razões e as recitou para a avó.',
    '— Muito bem. E o que eles vão dizer?',
    'Deise olhou para as doze razões. Nenhuma sabia.',

    heading('Uma folha dobrada ao meio'),
    figure('11-balanca.svg', {
      alt: 'Na beira do rio, uma balança grande. No prato da esquerda há um remo; no da direita, um pequeno escorregador. De cada lado, uma pessoa olha para o prato mais próximo. Atrás, um barco está amarrado ao cais.',
      caption: 'Cada um vê melhor o prato que está perto. Para ver o outro, é preciso dar a volta.',
    }),
    'De um lado da folha ficam as suas razões. Do outro, as de quem discorda: as melhores, e não as mais bobas. Quem treina com um adversário de palha leva um susto com o de verdade.',
    'A razão que se opõe à sua é um **contra-argumento**. O que você responde a ela, na sua vez, é a **réplica**. Há três jeitos honestos de fazê-la:',
    steps(
      '**Conferir.** “O motor custa tudo isso? O mecânico nos deu metade do preço.”',
      '**Limitar.** “Vale para o motor. A remo, não se gasta nada.”',
      '**Aceitar e propor.** “É caro mesmo. Por isso pedimos um mês para juntar o dinheiro.”',
    ),
    'O terceiro parece uma derrota. Quem está ouvindo costuma achar o contrário.',

    heading('Quem assiste também trabalha'),
    'Na plateia, cada um leva uma **ficha do observador**. Ela não dá nota a ninguém. Segue as ideias, como quem segue uma bola:',
    table(
      ['A ficha pergunta', 'Exemplo de anotação'],
      ['Quem respondeu ao que ouviu?', 'Deise, sobre o preço'],
      ['Que informação tinha dono?', 'a do mecânico'],
      ['Que pergunta ficou no ar?', 'Quem cuida do barco depois?'],
    ),
    'Depois do debate, a última linha costuma valer mais que o placar.',
  ],

  activities: [
    classify('t11-lados', {
      title: 'De que lado é esta razão?',
      instruction:
        'Algumas enganam à primeira vista. Toque em uma frase, depois no lado que ela ajuda. No fim, verifique.',
      zones: [
        {
          emoji: '🛶',
          label: 'O barco volta ao rio',
          items: [
            '“A praça já tem três brinquedos vazios.”',
            '“Madeira de barco racha quando seca ao sol.”',
            '“A pé, pela ponte, a outra margem fica a uma hora daqui.”',
            '“Um barqueiro aposentado ensina a remar de graça.”',
          ],
        },
        {
          emoji: '🛝',
          label: 'O barco vai para a praça',
          items: [
            '“Na seca, o rio baixa tanto que barco grande não passa.”',
            '“Há quatro canoas novas fazendo a travessia.”',
            '“Conserto para navegar custa o triplo do conserto para brincar.”',
            '“Ninguém do bairro tem tempo de ser barqueiro.”',
          ],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Defenda por três frases uma ideia de que você discorda, com as melhores razões dela.',
      hint: 'Escolha algo leve: comer manga com sal, dormir de meia, acordar às cinco no domingo. Procure alguém que goste disso e pergunte por quê. Escreva como essa pessoa escreveria, sem piscar para o leitor. Se ela ler e disser “é isso mesmo”, você conhece o outro lado.',
    },
    {
      ask: 'Faça uma ficha de observador com três perguntas e use-a em uma conversa.',
      hint: 'Serve uma entrevista no rádio, um programa de calouros ou uma discussão amigável na mesa. Pergunte sobre as ideias, e não sobre as pessoas. “Quem mudou de ideia?” dá uma boa anotação; “quem é mais simpático?” dá fofoca. Escreva também uma pergunta que ninguém respondeu.',
    },
  ],
});
