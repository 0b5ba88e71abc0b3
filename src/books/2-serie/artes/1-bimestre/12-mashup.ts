/*
 * Sets out the lesson on mashups, again as data alone: what makes two joined things a new one, an
 * artist who does it with old engravings, and whose leave is needed first. The activity turns this
 * into a machine with three columns, some ready-made results and a reminder about leave. What the
 * reading says about works that belong to a people comes back there as the `leave` marks on
 * options, so the two should keep telling the same story. The questions then go from inventing a
 * mashup, to judging one made without asking, to finding unlikely meetings in the book itself.
 */
import { callout, figure, heading, list, topic } from '#book/write.ts';
import { mashup } from './activities/mashup/record.ts';

/**
 * Each preset names its picks by the exact text of an option, in the order of the columns; after a
 * change to an option's text, the record's check reports a preset that can no longer be picked.
 * The columns allow 4 × 4 × 3 = 48 combinations, and four have a text of their own. The others get
 * a title built from the parts: the woodcut, the indigenous song and the mural give "Xilogravura
 * nordestina + Canto indígena em Mural urbano", so a format must read well after "em". That
 * example also shows the `leave` text, because one marked option is enough.
 */
export default topic({
  id: 'b4t3',
  title: 'Mashup',
  skills: ['EM13LGG601', 'EM13LGG603'],

  reading: [
    'Numa festa em Bom Despacho, Minas Gerais, o DJ Anísio se distraiu e deixou dois discos tocando. Num deles, uma rainha do forró chorava um amor perdido. No outro, um robô alemão repetia que era um robô. Pois o choro caiu certinho em cima da batida. A pista parou, olhou para ele e voltou a dançar com o dobro da força.',
    'Anísio jura que foi de propósito.',

    heading('Somar até virar outra coisa'),
    '**Mashup** vem do inglês e lembra purê: amassar junto. Na arte, é combinar elementos que já existiam para criar algo **novo**. Pode ser voz de uma canção com a batida de outra, pintura antiga com personagem de desenho animado, cordel com ficção científica.',
    'Juntar é fácil; dois rádios ligados também fazem isso. O mashup só acontece quando as partes, lado a lado, dizem o que nenhuma dizia sozinha.',
    figure('12-arara.svg', {
      alt: 'Uma arara em preto, com os cortes brancos de uma xilogravura, usa fones de ouvido vermelhos. Do bico saem as barras coloridas de um equalizador.',
      caption: 'Gravura de feira e som de pista. Quem canta?',
    }),

    heading('Denilson na biblioteca'),
    'Viajantes europeus encheram os livros de gravuras dos povos da América. Desenhavam o que viam, o que lhes contavam e o que lhes convinha. O artista Denilson Baniwa, do rio Negro, abre essas imagens no computador e solta dentro delas quem não foi convidado: monstros do cinema, máquinas, parentes com celular. Dá vontade de rir, e logo depois dá vontade de olhar a gravura antiga de novo. Quem era o monstro ali?',
    'Esse é o poder do mashup. Ele mexe com as duas metades. Depois de ouvir o robô com a rainha do forró, você nunca mais ouve nenhum dos dois do mesmo jeito.',

    heading('De quem são as metades?'),
    'Aqui entra o que você estudou no ano passado. Usar a obra de alguém para criar outra pede **autorização** do autor, e o nome dele vai junto. Três caminhos ajudam:',
    list(
      'obras em **domínio público**, como as gravuras do século XIX;',
      'obras com **licença aberta**, em que o autor já avisou o que pode ser feito;',
      'o que você mesmo gravou, desenhou ou fotografou, sozinho ou com a turma.',
    ),
    'E há o que não tem um autor com nome e sobrenome. Um kenê, um canto, uma pintura de corpo pertencem a um povo, que pode dizer sim, não ou “esse, não; aquele, sim”. A licença se pede **antes**. Se o povo está longe e não há como perguntar, inspire-se na ideia de repetir e variar, e invente os seus próprios desenhos.',
    callout(
      'Mashup de papel',
      'Recorte duas imagens de revistas, folhetos ou embalagens que nunca se encontrariam. Encoste uma na outra. Mude o tamanho, a posição, quem está na frente. Só cole quando alguém passar, olhar e voltar.',
    ),
  ],

  activities: [
    mashup('b4t3', {
      title: 'Máquina de mashup',
      instruction: 'Escolha um elemento de cada coluna.',
      columns: [
        {
          title: 'Imagem',
          options: [
            { text: 'Pintura kenê Yawanawá', leave: true },
            { text: 'Xilogravura nordestina' },
            { text: 'Fractal matemático' },
            { text: 'Arte rupestre ancestral' },
          ],
        },
        {
          title: 'Som',
          options: [
            { text: 'Canto indígena', leave: true },
            { text: 'Batida de funk carioca' },
            { text: 'Loop eletrônico ambient' },
            { text: 'Silêncio da floresta' },
          ],
        },
        {
          title: 'Formato',
          options: [
            { text: 'GIF animado em loop' },
            { text: 'Vídeo para Instagram Reels' },
            { text: 'Mural urbano' },
          ],
        },
      ],
      presets: [
        {
          picks: ['Pintura kenê Yawanawá', 'Canto indígena', 'GIF animado em loop'],
          title: '🌿 Kenê em Loop Sagrado',
          desc: 'As linhas da pintura avançam e voltam no compasso do canto, sem começo nem fim. Só existe se o povo quiser, com os nomes de quem pintou e de quem cantou em cada volta.',
        },
        {
          picks: ['Xilogravura nordestina', 'Batida de funk carioca', 'Vídeo para Instagram Reels'],
          title: '🪵 Cordel Funk',
          desc: 'Figuras pretas, cortadas a goiva, pulam de quadro em quadro na batida do tamborzão. O poeta da feira ganha quinze segundos e não perde uma rima.',
        },
        {
          picks: ['Fractal matemático', 'Loop eletrônico ambient', 'GIF animado em loop'],
          title: '🔮 Fractal Sonoro',
          desc: 'Um triângulo se abre em triângulos enquanto a mesma nota se abre em ecos. Quem olha por muito tempo já não sabe se está entrando ou saindo.',
        },
        {
          picks: ['Arte rupestre ancestral', 'Silêncio da floresta', 'Mural urbano'],
          title: '🗿 Pedra na Cidade',
          desc: 'Num muro da avenida, bichos e caçadores vermelhos esperam o sinal abrir. Em volta, uma faixa de calçada onde ninguém buzina: o silêncio também foi instalado.',
        },
      ],
      leave:
        'Antes de fazer, peça licença: esse elemento pertence a um povo, e é o povo que decide se ele entra, como e com que nome.',
      mascot: {
        right: 'Que ideia criativa! Isso é mashup de verdade! Agora vai fazer mesmo! 🎨🌿',
      },
    }),
  ],

  questions: [
    {
      ask: 'Descreva um mashup que una alguma coisa do seu município a alguma coisa de muito longe. O que as duas diriam juntas?',
      hint: 'Escolha coisas que tenham pelo menos um ponto em comum, mesmo que bobo: a forma, o ritmo, a cor, a hora do dia. Um sino de igreja e um alarme de metrô avisam que está na hora, por exemplo. É nesse ponto que elas vão se encostar. Se não aparecer nada de novo, troque só uma das duas.',
    },
    {
      ask: 'Um colega usou no mashup dele a voz de uma cantora, sem perguntar. Ela ouviu e adorou. Está resolvido?',
      hint: 'Separe as perguntas que estão emboladas: ela gostou? Ela autorizou? O nome dela aparece? Alguém ganhou dinheiro? Depois mude um detalhe da história, como “ela ouviu e detestou”, e veja se a sua resposta muda. Se mudar, o que isso diz sobre a hora certa de perguntar?',
    },
    {
      ask: 'Este livro também misturou coisas. Encontre nele um encontro que parecia improvável e explique o que ele lhe mostrou.',
      hint: 'Passe os olhos pelo sumário e ligue dois tópicos com uma seta. Que palavra você escreveria em cima dela? Entre a matriz de madeira e o pixel, por exemplo, alguém poderia escrever “quadradinho cheio ou vazio”. Procure uma seta sua, de preferência torta, e defenda-a em três frases.',
    },
  ],
});
