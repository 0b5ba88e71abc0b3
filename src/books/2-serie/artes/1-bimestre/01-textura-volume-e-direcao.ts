/*
 * Builds an art lesson on how flat drawings suggest depth, surface and movement. The reading
 * starts from one fruit drawn by a class and takes volume first, then texture, then direction,
 * each term explained before it is used in practice. The sorting activity then tests the middle
 * part alone, the difference between texture that fingers feel and texture that eyes see. The open
 * questions return to all three ideas: light on an object, the path of the eye, and rough against
 * smooth. Everything is plain data handed to `topic` once, when the module loads.
 */
import { callout, figure, heading, sortZones, topic } from '#book/write.ts';

/**
 * In the sorting activity an item's answer is the zone whose array holds it, so moving a string
 * changes the solution. The test is what the hand would find: `Tinta seca em relevo` is tactile
 * because the paint stands up, while `Piso liso que imita tábua` is visual because the floor is
 * flat and the wood is just an image. Zone labels start in lower case and have no article, since
 * they fill `{zone}` and must read on as “tem textura tátil”. The figure's `alt` describes three
 * frames in order, and the caption relies on each adding one decision.
 */
export default topic({
  id: 'b1t1',
  title: 'Textura, Volume e Direção',
  skills: ['EM13LGG602', 'EM13LGG603'],

  reading: [
    'Na mesa há um buriti. Em volta dela, oito pessoas, cada uma com um lápis. Passados dez minutos, a professora Zuleica recolhe os desenhos e os espalha no chão. Sete parecem moedas. O oitavo parece que vai rolar para baixo do armário.',
    'Ninguém ali desenha mal. Os sete fizeram o contorno e pararam. Virgínio continuou.',
    figure('01-buriti.svg', {
      alt: 'Três quadros com o mesmo buriti. No primeiro, só o contorno. No segundo, um lado claro, o outro escuro e uma sombra na mesa. No terceiro, a casca também ganhou escamas.',
      caption: 'O mesmo fruto, com uma decisão a mais em cada quadro.',
    }),

    heading('Uma bola num papel chato'),
    'Ponto, linha, forma e cor são os **elementos visuais** que todo mundo usa desde criança. Há outros, e o primeiro segredo de Virgínio é um deles.',
    'O papel tem altura e largura. O buriti tem também profundidade: tem frente, costas e um recheio. O espaço que um corpo ocupa é o seu **volume**. Uma máscara de papelão tem volume de verdade, e você pode dar a volta nela. No papel, o volume é um truque, e quem faz o truque é a luz.',
    'Virgínio reparou na janela. O lado do fruto virado para ela ficou quase branco; o outro escureceu aos poucos, sem degrau. Essa passagem se chama **claro-escuro**. Depois ele riscou na mesa a **sombra projetada**, aquela que o fruto joga no tampo. Sem ela, o buriti flutuaria.',
    'Por volta de 1600, o italiano Caravaggio fez disso um drama. Deixava o quadro quase todo no escuro e acendia uma luz só, de lado, como a de uma lanterna. Procure *A vocação de São Mateus*. Antes de saber quem é quem, você já está olhando para o lugar certo.',

    heading('O olho sente, a mão desmente'),
    'A casca do buriti é feita de escamas duras. O que os dedos reconhecem é a **textura tátil**, também chamada de real. Virgínio desenhou escama por escama, e a folha continuou lisa. Isso é **textura visual**.',
    'As duas podem morar na mesma obra. Vincent van Gogh punha tanta tinta no pincel que ela secava em relevo. Em *A noite estrelada*, de 1889, o céu tem ondas que se poderiam sentir com a ponta do dedo, se o museu deixasse. Numa foto do quadro, as mesmas ondas viram textura visual.',

    heading('Uma seta que ninguém desenhou'),
    'Toda imagem empurra o seu olhar para algum lado. Uma estrada que se estreita, uma fila de postes, um braço esticado, alguém que olha para fora do quadro: são linhas, desenhadas ou apenas sugeridas, e o olho anda por elas. O nome disso é **direção**.',
    'Linhas deitadas sossegam. As de pé dão firmeza. As inclinadas parecem a ponto de cair, e por isso agitam a cena. Na *Última ceia*, que Leonardo da Vinci pintou numa parede de Milão, as linhas do teto e das paredes correm para um ponto só, a cabeça de Jesus. Ninguém começa a olhar pela toalha.',
    callout(
      'Experimente',
      'Ponha uma folha de papel sobre uma folha de árvore, uma moeda ou a sola do tênis e esfregue por cima o lápis deitado. A textura tátil atravessa o papel e vira visual. A técnica se chama *frottage*, “esfregação” em francês. O pintor Max Ernst tirou florestas inteiras das tábuas de um assoalho.',
    ),
  ],

  activities: [
    sortZones('b1t1', {
      title: 'Passe a mão, se puder',
      says: { right: 'tem {zone}', wrong: 'tem {zone}' },
      zones: [
        {
          emoji: '🖐️',
          label: 'textura tátil',
          items: [
            'Rede com franja de crochê',
            'Tinta seca em relevo',
            'Máscara coberta de sementes',
          ],
        },
        {
          emoji: '👁️',
          label: 'textura visual',
          items: [
            'Foto de um muro descascado',
            'Escamas riscadas a lápis',
            'Piso liso que imita tábua',
          ],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Desenhe um objeto da sua casa duas vezes: na primeira, só o contorno; na segunda, com a luz. O que a luz contou que o contorno não contava?',
      hint: 'Escolha uma coisa arredondada e sem enfeite, como uma caneca ou uma manga, e deixe-a perto de uma janela ou de uma lâmpada. Antes de riscar, aperte os olhos até ver só manchas. Onde fica a mais clara? Em que ponto ela acaba? Comece pela mais escura, que costuma ter mais coragem.',
    },
    {
      ask: 'Pegue uma embalagem, um cartaz ou uma capa de livro. Que caminho o seu olho fez ali, e o que o empurrou?',
      hint: 'Olhe por três segundos e vire a imagem para baixo. Aponte no ar: por onde você entrou, por onde passou, onde parou? Num saco de arroz, por exemplo, uma colher inclinada pode levar direto ao preço. Depois desvire e procure o que fez esse serviço: uma linha, um rosto, uma ponta.',
    },
    {
      ask: 'Só com um lápis, faça dois quadrados: um que pareça áspero e outro que pareça macio. Mostre a alguém sem dizer nada. Deu certo?',
      hint: 'Pense em como a mão se mexe quando encontra cada coisa. Numa lixa ela tropeça; num cobertor, escorrega. O lápis pode fazer os mesmos gestos: riscos curtos, pontinhos, manchas esfregadas com o dedo. Se a pessoa errar, pergunte que parte do desenho a enganou, e mexa só nessa parte.',
    },
  ],
});
