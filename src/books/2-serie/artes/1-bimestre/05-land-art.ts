/*
 * Builds one topic about art made in and from the landscape and hands it out as the default
 * export. The inner calls to figure, heading, callout and markedText run first, when the module is
 * loaded, and their results go into the arrays of the single object passed to topic. The reading
 * moves from a walked line to the terms suporte, efêmera and registro, then to a city field and
 * ancient earthworks. The activity and the questions come after it because they use those terms
 * and examples again. Nothing here is kept or changed after topic returns, so order inside the
 * arrays is the only sequence to protect.
 */
import { callout, figure, heading, markedText, topic } from '#book/write.ts';

/**
 * In markedText, every phrase between double square brackets in text has a key in notes with
 * exactly the same characters, accents included: six phrases, six notes. For example, [[galhos
 * caídos]] pairs with the key 'galhos caídos', so rewording one side alone leaves a phrase without
 * its note. The brackets stay outside the key, and so does the punctuation after them. The notes
 * reuse registro and efêmera, which the reading explains first, so dropping those paragraphs would
 * leave the notes relying on undefined words. The last two questions likewise depend on the walked
 * line and the wheat field told above.
 */
export default topic({
  id: 'b2t2',
  title: 'Land Art',
  skills: ['EM13LGG601', 'EM13LGG602'],

  reading: [
    'Em 1967, o inglês Richard Long estudava escultura e não queria esculpir nada. Foi até um campo, escolheu um pedaço de grama e andou em linha reta. Deu meia-volta e andou de novo. Foi e voltou até a grama deitada brilhar ao sol como uma fita. Tirou uma foto e foi embora.',
    'A obra se chama *A line made by walking*, uma linha feita ao andar. O material foi a grama; a ferramenta, um par de sapatos.',
    figure('05-linha.svg', {
      alt: 'Três quadros. No primeiro, uma pessoa anda pelo campo e deixa uma linha na grama. No segundo, ela fotografa a linha. No terceiro, o capim cresceu e cobriu a linha, e a fotografia está pendurada numa parede.',
      caption: 'No terceiro quadro, onde está a obra?',
    }),

    heading('O campo não cabe na sala'),
    'Uma pintura de paisagem traz o campo para dentro de casa. A **land art**, “arte da terra”, faz o contrário: tira você de casa. Nela, a paisagem é ao mesmo tempo o **suporte**, onde a obra fica, e o material de que ela é feita. Pedra, areia, folha, sombra, maré: tudo já estava lá, e o artista muda a arrumação.',
    'Em 1970, o americano Robert Smithson empilhou pedras num lago de água salgada, no estado de Utah, até formar uma espiral de uns 450 metros. Dois anos depois, o lago subiu e engoliu tudo. A *Spiral jetty* passou quase trinta anos debaixo da água. Quando a seca a devolveu, as pedras pretas estavam brancas de sal. Ninguém as limpou. Smithson contava com isso.',
    'Obra que muda ou desaparece é **efêmera**. Dela costuma ficar um **registro**: foto, filme, mapa, caderno. E fica uma pergunta que os museus discutem até hoje: a obra era a linha na grama ou é a foto?',

    heading('Dois quarteirões da bolsa de valores'),
    'A paisagem também pode ser uma cidade. Em 1982, Agnes Denes limpou o entulho de um terreno vazio de Nova York, plantou trigo à mão e colheu em agosto. Ao fundo viam-se os prédios em que se compra e se vende o trigo do mundo inteiro sem tocar num grão. Não era preciso placa nenhuma: o lugar explicava.',

    heading('E os geoglifos?'),
    'No ano passado você leu sobre as valas que povos indígenas abriram, há uns dois mil anos, na terra que hoje é o Acre. Também são desenhos enormes no chão. Seriam a land art mais antiga do Brasil?',
    'Vá com calma. *Land art* é o nome de um movimento dos anos 1960, de artistas cansados de galerias e de gente que só comprava quadro. Quem abriu os geoglifos não fugia de galeria nenhuma. Ao que tudo indica, ali havia encontros e cerimônias. Duas coisas podem ser parecidas de cima e ter nascido de vontades diferentes. O **contexto** faz parte da obra.',
    callout(
      'Experimente',
      'Numa superfície de terra, junte dez folhas caídas e arrume-as da mais clara para a mais escura, em linha, sem espaço entre elas. Leva cinco minutos. Afaste-se três passos. Volte no dia seguinte e desenhe o que o vento fez.',
    ),
  ],

  activities: [
    markedText('b2t2', {
      title: 'O projeto da turma',
      instruction:
        'Uma turma de Mâncio Lima quer fazer land art no rio Moa. Toque nas palavras marcadas e leia o que a professora anotou em cada uma.',
      text: [
        'Vamos fazer uma cobra de trinta metros [[na praia do rio]], em agosto, quando [[a água está baixa]]. O corpo será de [[galhos caídos]], e cada aluno põe o seu.',
        'Antes, vamos [[conversar com os moradores]] do porto. Quando a cobra ficar pronta, subiremos o barranco para [[desenhá-la de cima]]. Depois, [[não vamos desmanchar]].',
      ],
      notes: {
        'na praia do rio':
          'Aqui ela tem um rio ao lado. Na quadra da escola, seria uma cobra de galhos numa quadra. O **lugar** muda o que a obra diz.',
        'a água está baixa':
          'O calendário do rio entra no projeto. Na land art, o tempo é um colega de equipe: não falta e não obedece.',
        'galhos caídos':
          'Caídos, e não cortados. O material já estava na **paisagem** e vai continuar nela.',
        'conversar com os moradores':
          'A praia tem canoa, pesca, roupa lavada. Quem vive ali decide junto, e às vezes tem a melhor ideia.',
        'desenhá-la de cima':
          'É o **registro**. Pode ser lápis no caderno. Combinem quem desenha a cabeça.',
        'não vamos desmanchar':
          'Quem desmancha é o rio, na primeira chuva. A obra é **efêmera**, e esse é o último ato dela.',
      },
    }),
  ],

  questions: [
    {
      ask: 'Você tem dez minutos, o chão do pátio e o que estiver caído nele. O que você faz, e em que canto?',
      hint: 'Dê uma volta antes de pegar qualquer coisa. Repare no que se repete: vagens, pedrinhas, sombras de grade. Um canto por onde todos passam pede uma obra diferente de um canto esquecido. Se pedras pequenas contornassem a sombra de um banco, por exemplo, o que aconteceria às três da tarde?',
    },
    {
      ask: 'A linha de Richard Long desapareceu em poucos dias. A obra acabou?',
      hint: 'Experimente trocar a linha por outras coisas que acabam: um show, um gol, uma festa de aniversário. O que sobra de cada uma, e em que lugar? Depois inverta: se a foto queimasse e a linha ainda estivesse lá, o que você diria? Defenda uma das respostas até o fim e, em seguida, tente derrubá-la.',
    },
    {
      ask: 'Agnes Denes plantou trigo ao lado da bolsa de valores. Que planta você poria em que lugar do seu município, para que o lugar dissesse algo?',
      hint: 'Pense primeiro em dois lugares que quase nunca se encontram, como uma roça e um estacionamento. Qual deles faria mais falta ao outro? A planta pode ser de comer, de curar ou só de dar sombra. Se você precisar de uma placa para explicar, tente outro lugar.',
    },
  ],
});
