/*
 * Assembles a topic that sets measured data beside art about the same damage. The reading opens
 * with four figures, asks the reader to recall them, and then turns to a burnt trunk and melting
 * ice figures to show what a number leaves out. The counter call therefore sits inside the reading
 * array, between the paragraph that announces the numbers and the one that asks whether any came
 * back. The questions return to both halves, first the numbers, then the ice. The '#book/write.ts'
 * specifier does not depend on this folder, while './activities/counter/record.ts' is relative, so
 * moving the module would break only the second.
 */
import { callout, figure, heading, topic } from '#book/write.ts';
import { counter } from './activities/counter/record.ts';

/**
 * The count of four is written out in the opening sentence, the counter title and the first
 * question, so adding or removing a figure means editing all three. A suffix is optional: the
 * species entry has none, because its text names what is counted. Suffix and text must agree on
 * scale, as 325 with 'k t' and "Mil toneladas" both mean 325 thousand tonnes. A rate can be
 * checked against its source period: 127 hectares an hour over 8,784 hours, since that span
 * includes a 29 February, gives about 1.1 million hectares. In the first hint, 40 litres in twenty
 * bottles assumes two-litre bottles.
 */
export default topic({
  id: 'b2t3',
  title: 'Arte e Meio Ambiente',
  skills: ['EM13LGG602', 'EM13LGG604'],

  reading: [
    'Leia estes quatro números com atenção. Depois vire o rosto para a janela e repita um deles em voz alta.',
    counter('eco', {
      title: 'Quatro números',
      figures: [
        {
          to: 127,
          suffix: 'ha/h',
          text: 'Hectares de floresta derrubados por hora na Amazônia brasileira. Um hectare é maior que um campo de futebol.',
          source: 'Cálculo com a estimativa do Inpe para agosto de 2019 a julho de 2020.',
        },
        {
          to: 1173,
          text: 'Espécies de animais ameaçadas de extinção no Brasil.',
          source: 'ICMBio, lista oficial de 2014.',
        },
        {
          to: 325,
          suffix: 'k t',
          text: 'Mil toneladas de plástico que saem do Brasil para o mar em um ano.',
          source: 'Estimativa da Oceana, 2020.',
        },
        {
          to: 68,
          suffix: '%',
          text: 'Queda média no tamanho das populações de animais vertebrados acompanhadas no mundo, de 1970 a 2016.',
          source: 'WWF, relatório Planeta Vivo, 2020.',
        },
      ],
    }),
    'Se nenhum voltou, não é falta de memória. O número diz quanto. Ele não tem cheiro, não faz barulho e escorrega.',

    heading('O tronco de pé'),
    'Frans Krajcberg perdeu a família na Segunda Guerra e chegou da Polônia ao Brasil em 1948. Foi viver no sul da Bahia, numa casa construída em cima de uma árvore. Quando a mata em volta pegava fogo, ele ia atrás, depois, e recolhia troncos, raízes e cipós queimados. No ateliê, punha-os de pé.',
    'Um pintor poderia fazer um quadro muito triste de uma queimada. O tronco de Krajcberg não é um quadro da queimada. Ele estava lá. Quem para na frente dele está diante de uma testemunha.',
    'Volte ao que você viu sobre o retrato de Tião Santos. Lá o lixo ganhava um sentido novo. Aqui o tronco nem precisa ganhar: o **material é a mensagem**. Isso é **arte ambiental**, e também é **denúncia**.',
    figure('06-sombra.svg', {
      alt: 'Numa sala de museu, uma mulher olha um tronco preto, queimado, sem galhos. Na parede, a sombra dele é a de uma árvore inteira, com copa e um pássaro.',
      caption: 'Desenho feito para este livro: a parede se lembra.',
    }),

    heading('Mil pessoas de gelo'),
    'Em Berlim, em 2009, a brasileira Néle Azevedo sentou cerca de mil figurinhas de gelo nos degraus de uma praça. Cada uma cabia na mão. As pessoas que passavam ajudaram a arrumá-las e depois ficaram por ali. Os pés se apagaram primeiro; as cabeças foram se inclinando. Em pouco tempo a escada estava molhada e vazia.',
    'Ninguém explicou o **aquecimento global**. Todo mundo que estava na praça já tinha ouvido falar dele. A diferença é que, naquela tarde, foi preciso assistir.',

    heading('Quem informa e quem demora'),
    'A arte não substitui o dado. Sem o Inpe, que vigia a floresta por satélite, um artista comovido pode apontar o dedo para o lado errado. Sem a arte, o relatório pode dormir na gaveta com a razão toda. Um diz o tamanho do problema. A outra faz você demorar perto dele.',
    callout(
      'Perto daqui',
      'Em agosto e setembro, a fumaça das queimadas entra na sala sem pedir licença. Passe um papel branco úmido no vidro da janela num dia desses. O que fica no papel é um dado? É um desenho? Guarde com a data.',
    ),
  ],

  questions: [
    {
      ask: 'Escolha um dos quatro números e torne-o visível no pátio da escola, sem escrever nenhum algarismo.',
      hint: 'Um número grande precisa de uma régua que o corpo conheça. Se uma torneira desperdiçasse 40 litros por dia, vinte garrafas cheias na porta do banheiro diriam isso sem uma palavra. Para o seu número, pense em passos, em cadeiras, em minutos de silêncio. O que a pessoa faria com o corpo ao chegar perto?',
    },
    {
      ask: 'As figuras de gelo duraram pouco. Se fossem de bronze, o que elas diriam?',
      hint: 'Imagine as duas praças lado a lado, a de gelo e a de bronze, numa tarde de sol. Quem ficaria mais tempo em cada uma? O que cada pessoa contaria em casa? Pense também nos monumentos da sua cidade: a quem eles são dedicados, e quanto se espera que durem?',
    },
    {
      ask: 'Uma obra emocionante pode estar errada. Como você conferiria o que ela conta?',
      hint: 'Pense numa foto de um rio coberto de peixes mortos, exposta sem data e sem lugar. Ela emociona de qualquer jeito. Que três perguntas você faria à pessoa que a expôs? E a quem mais, fora do museu, você faria as mesmas perguntas?',
    },
  ],
});
