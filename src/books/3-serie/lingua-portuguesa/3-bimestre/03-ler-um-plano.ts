/*
 * Produces a lesson on how framing tells a story, built around one picture of a man about to take
 * a penalty. The figure opens the reading, before any heading, because the text keeps returning to
 * its four frames: first for distance, then for camera height, then for what they leave out. The
 * list covers the distances, and the paragraphs after it take up the angle, the space outside the
 * frame and the light. No activities key is passed here, so practice comes from the callout and
 * the questions.
 */
import { callout, figure, heading, list, topic } from '#book/write.ts';

/**
 * The alt text and the prose describe the same picture and must be edited together. Frame one,
 * tiny in a huge field, is the wide shot; frame two, from the waist up, is the medium shot; frame
 * three, the face with a drop of sweat, is the close-up; frame four, seen from below, is the low
 * camera explained under the next heading. The goalkeeper must stay absent from the drawing, since
 * the text uses his absence to define off-screen space, and the closing joke about the post
 * depends on that definition. Backlight is described as a supposition, so no frame has to show it.
 */
export default topic({
  id: 't3',
  title: 'Ler um plano',
  skills: ['EM13LP14'],

  reading: [
    figure('03-penalti.svg', {
      alt: 'Quatro quadros do mesmo homem, de bigode e camisa amarela, antes de bater um pênalti. No primeiro ele é minúsculo num campo enorme. No segundo aparece da cintura para cima, com a bola debaixo do braço. No terceiro só se vê o rosto, com uma gota de suor. No quarto ele é visto de baixo e parece um gigante.',
      caption: 'Adalberto, cinquenta e oito anos, antes do pênalti.',
    }),
    'Quatro imagens, um homem, o mesmo segundo. Cubra três delas com a mão e conte o que está acontecendo. Depois troque. A história muda com o quadro.',
    'Tudo o que a câmera registra entre um corte e outro é um **plano**. O primeiro trabalho de quem filma é decidir a distância.',
    list(
      '**Plano geral.** O lugar manda. Adalberto é um ponto amarelo, e o campo não acaba. Dá para sentir como está sozinho.',
      '**Plano médio.** Agora mandam os gestos. Ele aperta a bola contra as costelas, como quem segura uma galinha fugida.',
      '**Close.** Só o rosto. Não sabemos mais onde ele está, mas sabemos que queria estar em outra parte.',
    ),

    heading('De que altura se olha'),
    'No quarto quadro, a lente está na grama e aponta para cima. É a **câmera baixa**, e Adalberto virou uma torre. Filmado do alto da arquibancada, com a **câmera alta**, ele caberia numa caixa de fósforos.',
    'Cuidado, porém, com dicionários. Câmera baixa não quer dizer “poder”, como verde não quer dizer “mato”. Ela pode ser apenas o que vê um bebê no tapete. Pergunte sempre à cena: quem estaria olhando daqui?',

    heading('Fora de campo não é fora do jogo'),
    'Falta alguém nos quatro quadros: o goleiro. Ele está **fora de campo**, que no cinema é tudo o que existe na história e a imagem não mostra. Nós o inventamos, e o nosso é sempre maior do que o de verdade. Filmes de susto vivem disso.',
    'A luz também escolhe. Se o sol estivesse atrás de Adalberto, veríamos uma silhueta escura, sem bigode e sem medo. Filmar com a luz por trás é usar o **contraluz**: sobra a forma, e o rosto fica por nossa conta.',
    callout(
      'Sem câmera',
      'Faça um retângulo com os polegares e os indicadores. Olhe alguém que trabalha: de longe, de perto, só as mãos. Em qual dos três quadros essa pessoa parece mais cansada? E mais importante?',
    ),
    'Ah, o pênalti. Ele bateu na trave. A trave estava fora de campo.',
  ],

  questions: [
    {
      ask: 'Escolha um momento do seu dia de ontem e descreva-o em três planos. Qual deles conta a verdade?',
      hint: 'Um almoço, por exemplo: a mesa inteira, duas mãos que disputam o último pedaço, um olho que desiste. Escreva uma frase para cada quadro e não diga o que as pessoas sentem.',
    },
    {
      ask: 'Como você filmaria uma cadeira vazia para que ela parecesse esperar alguém? E para que parecesse esquecida?',
      hint: 'Decida três coisas: a distância, a altura e a luz. Com uma porta, daria certo assim: entreaberta e vista de perto, ela convida; fechada e ao longe, já desistiu.',
    },
    {
      ask: 'O que uma fotografia da sua cidade costuma deixar fora de campo?',
      hint: 'Pense num cartão-postal conhecido, como o de uma praia famosa. Se o fotógrafo virasse de costas, o que apareceria? Faça o mesmo no lugar mais fotografado da sua região.',
    },
  ],
});
