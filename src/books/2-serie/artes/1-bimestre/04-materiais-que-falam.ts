/*
 * Builds a lesson on what the material of a work says beyond its colour and form. The reading sets
 * conventional against unconventional materials, shows a portrait made of rubbish whose meaning
 * would be lost in paint, and ends with a cracked mask that turns an accident into a method. The
 * activity comes from a local module under `activities/materials`, whereas the other pieces come
 * from the shared helpers. The questions then follow the same path: symbolic material, the
 * argument over rubbish as art, and the useful mistake.
 */
import { callout, figure, heading, topic } from '#book/write.ts';
import { materials } from './activities/materials/record.ts';

/**
 * The activity's items carry an icon and a name but no answer beside them, and `closing` asks
 * pupils to compare where they disagree. The reading still gives them ground to stand on: it names
 * clay and marble as conventional, bottle caps, old clothes and food as not, and charcoal as a
 * material that has crossed over. The activity's title says eight, so adding or removing an item
 * means changing it. The figure's caption counts five objects because the two caps used as eyes
 * count as one kind; keep it in step with the `alt` text.
 */
export default topic({
  id: 'b2t1',
  title: 'Materiais que Falam',
  skills: ['EM13LGG602', 'EM13LGG603'],

  reading: [
    'A plaquinha ao lado de uma obra diz de que ela é feita. “Óleo sobre tela.” “Bronze.” “Nanquim sobre papel.” Imagine que na próxima esteja escrito “poeira”. Você chega mais perto ou dá um passo para trás?',
    'Tinta a óleo, argila, mármore e lápis são **materiais convencionais**: as escolas de arte os usam há séculos, e ninguém estranha. Tampinha, roupa velha, terra, comida, sucata e fumaça são **não convencionais**. A fronteira anda. O carvão já foi só o resto da fogueira; hoje vem em estojo, e é caro.',

    heading('O retrato que cheirava a aterro'),
    'Em 2008, o artista Vik Muniz trabalhava com catadores de Jardim Gramacho, um aterro imenso em Duque de Caxias, no Rio de Janeiro. Eles posavam como personagens de quadros famosos. Depois vinha a parte demorada. Num galpão, a foto de cada um era aumentada no chão até ficar do tamanho de uma quadra, e os próprios catadores a preenchiam com o que tiravam do aterro: garrafas, pneus, tampas de vaso.',
    'Do alto de um andaime, Vik fotografava tudo. De lá, o lixo virava sombra, braço, lençol.',
    'Tião Santos, que liderava a associação dos catadores, posou como Marat, um revolucionário francês morto na banheira, tema de um quadro de Jacques-Louis David. A foto foi leiloada em Londres, e o dinheiro ficou com a associação. Quem quiser ver o trabalho acontecer pode procurar o filme *Lixo extraordinário*, de 2010.',
    'Com tinta, o rosto de Tião sairia igual, e a obra perderia a metade. Ali o lixo diz onde ele trabalhava, quanto nós jogamos fora e quem costuma ficar invisível no meio disso. Quando um material significa alguma coisa além da cor e da forma que tem, ele ganha **valor simbólico**.',
    figure('04-mascara.svg', {
      alt: 'Uma máscara feita de coisas achadas: a testa é uma tampa de lata, os olhos são duas tampinhas, o nariz é uma colher de pau, a boca é um zíper aberto e os cabelos são fios de telefone.',
      caption: 'Cinco objetos aposentados. Quantos você reconhece?',
    }),

    heading('A testa da velha'),
    'Na oficina de Zuleica, em Mâncio Lima, Juçara secava ao sol uma máscara de **papel machê**, que é papel picado com grude. O sol exagerou. A testa rachou de um lado a outro, e Juçara já ia jogando tudo no latão quando a professora perguntou:',
    '— De quem é essa testa?',
    'Era de uma velha, estava na cara. Juçara fez a boca murcha, pôs um brinco só. Na semana seguinte, deixou outra máscara no sol de propósito, e essa não rachou. Na terceira ela pôs mais grude, e aí sim.',
    'Tentar sem saber aonde vai dar, olhar o que saiu e tentar de novo com o que se aprendeu: isso é **experimentação**. O resultado que ninguém esperava faz parte do processo. Às vezes é a melhor parte.',
    callout(
      'Antes de catar',
      'Vidro quebrado, seringa, pilha, lâmpada e embalagem de remédio ou de veneno ficam onde estão. O resto se lava com sabão e seca ao sol antes de entrar na sala.',
    ),
  ],

  activities: [
    materials('b2t1', {
      title: 'Oito materiais em cima da mesa',
      items: [
        { icon: '🏺', text: 'Argila' },
        { icon: '🍾', text: 'Tampinhas' },
        { icon: '🖌️', text: 'Aquarela' },
        { icon: '🌰', text: 'Sementes' },
        { icon: '🪨', text: 'Mármore' },
        { icon: '👕', text: 'Roupa velha' },
        { icon: '🪵', text: 'Carvão' },
        { icon: '🍫', text: 'Chocolate' },
      ],
      closing:
        'Tudo no lugar! Agora compare com alguém. Onde vocês discordam, a fronteira ainda está andando: que obra faria você mudar esse material de lado?',
    }),
  ],

  questions: [
    {
      ask: 'Você vai fazer o retrato de uma pessoa com um material que só poderia ser dela. Quem é, e qual é o material?',
      hint: 'Pense no que passa pelas mãos da pessoa todos os dias, e não no que ela gosta de ganhar. Um pedreiro pode virar retrato de pó de cimento; uma costureira, de linha e alfinete. Depois faça o teste: trocando por tinta da mesma cor, o que o retrato deixaria de contar?',
    },
    {
      ask: 'Na exposição, um senhor reclama: “Se é lixo, não é arte.” Que conversa você puxa com ele?',
      hint: 'Em vez de responder, faça uma pergunta. Em que momento uma tampinha vira lixo: quando é aberta, quando cai no chão, quando ninguém mais olha para ela? Se ela puder sair dessa lista, quem a tira de lá? Deixe o senhor falar primeiro. Ele pode ter um bom motivo para não gostar.',
    },
    {
      ask: 'Conte a história de um erro que ficou melhor do que o plano.',
      hint: 'Pode ser seu ou de alguém que você viu trabalhar: um bolo que solou e virou sobremesa, uma nota errada que entrou para a música, um gol de canela. Separe três momentos: o que se queria, o que aconteceu e quem percebeu que aquilo prestava. O terceiro é o que interessa.',
    },
  ],
});
