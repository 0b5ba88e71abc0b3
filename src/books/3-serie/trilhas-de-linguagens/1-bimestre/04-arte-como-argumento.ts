/*
 * Assembles the chapter on how images argue: a reading, a picker of six art forms, two hands-on
 * questions and a quiz, all passed to topic in one object and exported. The reading supplies three
 * tools, framing, angle and moment, and later parts lean on them: the paper-window task has the
 * student practise framing, and the quiz offers the same terms as rival answers. Renaming one of
 * them in the list therefore means renaming it in the quiz as well. The helpers are evaluated
 * while the object is being built, so topic receives their results rather than calling them.
 */
import { callout, figure, heading, list, picker, source, table, topic } from '#book/write.ts';

/**
 * The drawing 04-enquadramento.svg, its alt text and the second quiz item have to agree on one
 * scene: ten people in the square, and a tight crop around six of them. Were the crop to show
 * another number, the question and its feedback would stop fitting the figure. The school-menu
 * item depends on order: rice stands first and only once in a list of five, then biscuit four
 * times, which is why the feedback can call Monday the only rice day. The picker title says six,
 * matching its items, so adding one means rewording the title.
 */
export default topic({
  id: 'c04',
  title: 'A imagem que argumenta',
  skills: ['EM13LP17', 'EM13LP07'],

  reading: [
    'Em 1972, em uma estrada do Vietnã, uma foto creditada a Nick Ut registrou crianças que fugiam de um bombardeio. A guerra já tinha anos de discursos, mapas e números. Aquela foto cabia na primeira página e não pedia tradução. Muita gente que nunca leu um discurso passou a ter uma opinião.',
    'Uma imagem pode funcionar como **argumento**: escolhe, destaca e conduz a uma conclusão. A diferença é que não diz “portanto”. Quem conclui é você, e por isso custa mais duvidar.',
    heading('Três decisões que ninguém vê'),
    figure('04-enquadramento.svg', {
      alt: 'A mesma praça em dois recortes. Em cima, a praça inteira: dez pessoas espalhadas e muito espaço vazio. Embaixo, um recorte apertado sobre seis delas, que parecem uma multidão.',
      caption: 'A moldura menor cabe dentro da maior. O que ela afirma sobre a praça?',
    }),
    list(
      '**Enquadramento**: o que entra na moldura e o que fica de fora.',
      '**Ângulo**: de baixo, a pessoa cresce; de cima, encolhe.',
      '**Momento**: entre cem cliques, alguém escolheu o do olho fechado.',
    ),
    'O desenho, o vídeo e a colagem têm as suas próprias escolhas, e todas podem sustentar uma ideia. Podem também fabricá-la. Diante de uma imagem que convence depressa, faça a ela o que faria a uma frase: pergunte de onde vem, o que veio antes do corte e quem aparece pequeno.',
    callout(
      'Para quem for publicar',
      'Ninguém deve virar argumento sem saber. Peça licença a quem aparece. Com crianças, peça também à família; em situação de dor, guarde a câmera.',
    ),
  ],

  activities: [
    picker('c04', {
      title: 'Seis jeitos de fazer uma imagem falar',
      instruction: 'Toque em cada um para saber como se faz.',
      firstOpen: false,
      items: [
        {
          emoji: '🏙️',
          title: 'Vídeo Mapping',
          heading: '🏙 Vídeo Mapping',
          text: 'Projeção ajustada às janelas e colunas de um prédio. A fachada parece respirar, rachar, florir. O prédio deixa de ser fundo e entra no assunto.',
        },
        {
          emoji: '🎮',
          title: 'Pixel Art',
          heading: '🎮 Pixel Art',
          text: 'Desenho feito quadrado a quadrado, como nos jogos dos anos 1980. Com tão pouco espaço, cada ponto é uma decisão. Lembra bordado e mosaico, e não por acaso.',
        },
        {
          emoji: '📷',
          title: 'Fotografia',
          heading: '📷 Fotografia',
          text: 'Tem a força de quem esteve lá. Sebastião Salgado fotografou em preto e branco os garimpeiros de Serra Pelada, em 1986: milhares de homens, e nenhum deles pequeno.',
        },
        {
          emoji: '🎭',
          title: 'Performance Art',
          heading: '🎭 Performance Art',
          text: 'O corpo do artista é o material, e o tempo, a moldura. Flávio de Carvalho andou por São Paulo de saia e blusa de mangas curtas em 1956: um traje para o calor, que ninguém ousava usar.',
        },
        {
          emoji: '💻',
          title: 'Arte Generativa',
          heading: '💻 Arte Generativa',
          text: 'O artista escreve as regras, e o programa desenha. Waldemar Cordeiro já fazia isso no Brasil por volta de 1970, com um computador do tamanho de uma sala.',
        },
        {
          emoji: '✨',
          title: 'GIF e Animação',
          heading: '✨ GIF e Animação',
          text: 'Poucos segundos que voltam ao começo. A repetição pode fazer rir, hipnotizar ou insistir em um gesto até que ele fique estranho.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Recorte uma janela de papel do tamanho de uma carta de baralho. Olhe por ela o mesmo lugar duas vezes e desenhe dois recortes que digam coisas opostas.',
      hint: 'Comece por um lugar onde haja mais de uma coisa ao mesmo tempo. Em uma cozinha, um recorte mostra a panela de festa, o outro, a pilha de louça. Não mude nada do lugar: mude só a janela.',
    },
    {
      ask: 'Explique por que é mais difícil discordar de uma foto do que de um parágrafo. Dê um exemplo em que vale a pena tentar.',
      hint: 'Escreva em uma frase a conclusão que a foto sugere. Com a frase no papel, você volta a ter com quem discutir. Uma foto de prateleira vazia “diz” que falta comida; a frase permite perguntar de que dia é a foto.',
    },
  ],

  quiz: {
    questions: [
      {
        text: [
          'Querem minha foto na capa, e eu deixo, com uma condição. Não me ponham de costas para a janela, que viro um vulto, como na capa de 2019. Dirijo esta cooperativa há trinta anos e tenho rosto. Tragam uma lâmpada, ou esperem a tarde.',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'Com a condição, a autora do bilhete quer controlar na fotografia',
        right: [
          'a luz.',
          'Contra a janela, ela vira sombra. A lâmpada ou o sol da tarde lhe devolvem o rosto.',
        ],
        wrong: [
          ['o ângulo.', 'De cima ou de baixo, ela continuaria um vulto.'],
          [
            'o momento.',
            'A tarde entra como um jeito de conseguir luz. A lâmpada serviria a qualquer hora.',
          ],
          ['a legenda.', 'O que se escreverá embaixo da foto não entra na condição.'],
        ],
      },
      {
        q: 'Um jornal publica só a parte da foto em que seis pessoas aparecem juntas, numa praça quase vazia, e fala em “multidão”. O recurso que sustenta essa afirmação é',
        right: [
          'o enquadramento.',
          'A moldura apertada deixou o vazio de fora. As seis pessoas são reais; a multidão nasceu do corte.',
        ],
        wrong: [
          ['a montagem digital.', 'Nada foi colado nem acrescentado. Bastou recortar.'],
          ['o ângulo.', 'A altura da câmera não precisou mudar: as duas imagens são a mesma foto.'],
          ['o momento.', 'O clique é um só. A diferença está no pedaço que se mostrou.'],
        ],
      },
      {
        text: [
          'Na parede, o menino de azulejo tem a altura do visitante. Visto de longe, brinca. De perto, percebe-se que cada azulejo é uma foto 3 × 4 de trabalhador da olaria que fechou. “Onde está o protesto?”, perguntou um crítico. Uma senhora, com o nariz a um palmo da obra, procurava o marido.',
          source('Texto sobre uma obra inventada.'),
        ],
        q: 'A imagem da senhora, no fim, responde ao crítico que o argumento da obra está',
        right: [
          'nas pessoas que ela torna visíveis.',
          'De longe se vê um menino; de perto, quem perdeu o emprego. A procura da senhora mostra para quem isso importa.',
        ],
        wrong: [
          [
            'no tamanho com que ela se impõe.',
            'O menino tem a altura de um visitante. Não esmaga ninguém.',
          ],
          [
            'na técnica que ela recupera.',
            'O azulejo lembra a olaria, mas a senhora não olha a técnica.',
          ],
          [
            'no lugar em que ela foi exposta.',
            'O texto fala em parede e não diz qual. O sentido vem dos rostos.',
          ],
        ],
      },
      {
        text: [
          table(
            ['O que se mostrou', 'O que leva a concluir'],
            ['Prato com três grãos de arroz', 'A merenda é pouca.'],
            ['Mesma merenda, panela inteira', 'A merenda é farta.'],
            ['Cardápio da semana: arroz, bolacha, bolacha, bolacha, bolacha', '?'],
          ),
          source('Material de uma reunião de pais inventada.'),
        ],
        q: 'Em relação às fotografias, o cardápio acrescenta à discussão',
        right: [
          'um sinal de má alimentação.',
          'As fotos discutem a quantidade. O cardápio mostra que, muita ou pouca, a comida é quase sempre bolacha.',
        ],
        wrong: [
          ['um dado que anima a escola.', 'Só animaria a fábrica de bolachas.'],
          [
            'uma emoção que faltava.',
            'Emoção já havia nas duas fotos. Um cardápio costuma ser seco.',
          ],
          [
            'uma prova de que a foto mente.',
            'As duas podem ser da segunda-feira, único dia de arroz. O cardápio não as desmente.',
          ],
        ],
      },
    ],
  },
});
