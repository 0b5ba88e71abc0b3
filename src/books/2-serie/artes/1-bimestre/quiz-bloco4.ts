import { source, table, type Quiz } from '#book/write.ts';

export const quiz: Quiz = {
  id: 'b4',
  questions: [
    {
      q: 'Uma equipe de filmagem recebeu dos Yawanawá o convite para uma festa. A que rio do Acre ela deve ir?',
      right: [
        'Ao Gregório',
        'É na terra deles, à beira do rio Gregório, que os Yawanawá recebem quem convidam.',
      ],
      wrong: [
        [
          'Ao Jordão',
          'No Jordão ela encontraria os Huni Kuin. Os Yawanawá vivem no rio Gregório. Eu, Velmo, sou quase vizinho: moro em Rio Branco, no mesmo Acre.',
        ],
        [
          'Ao Moa',
          'No Moa, em Mâncio Lima, vivem os Nukini e os Nawa. Os Yawanawá estão no Gregório, no mesmo Acre em que eu, Velmo, moro. Só que eu fico em Rio Branco.',
        ],
        [
          'Ao Amônia',
          'O Amônia é a casa de um grupo Ashaninka. Os Yawanawá são do Gregório. Moro em Rio Branco, no mesmo estado, e também já errei de rio.',
        ],
      ],
    },
    {
      text: [
        'O primeiro que fiz foi o mais simples, e minha avó me mandou desmanchar quatro vezes. Ela não dizia onde estava o erro. Punha a rede dela ao lado da minha e ia cuidar do roçado. Quando acertei, falou o nome dele, e só então me mostrou o segundo. Hoje uma sobrinha me pede o mais difícil. Eu ponho a minha rede ao lado da dela.',
        source('Fala de uma tecelã, escrita para este livro.'),
      ],
      q: 'Nesse relato, o kenê é apresentado como',
      right: [
        'um conhecimento que se recebe de alguém',
        'O grafismo dos povos Pano passa de avó a neta, de tia a sobrinha, um de cada vez e com seu nome.',
      ],
      wrong: [
        [
          'um sinal de que duas pessoas são parentes',
          'São parentes, sim, mas o relato conta como se aprende. O kenê, grafismo dos povos Pano, é um saber que alguém entrega.',
        ],
        [
          'um trabalho que disputa tempo com o roçado',
          'O roçado aparece porque a avó a deixava sozinha, tentando. O kenê é um saber sagrado, e aprender leva tempo.',
        ],
        [
          'um desenho que cada tecelã inventa do seu jeito',
          'Ela desfaz até ficar como o da avó. No kenê há padrões com nome, que se herdam e se respeitam.',
        ],
      ],
    },
    {
      text: [
        'Com licença da família do compositor, Heraldo pegou uma cantiga de ninar gravada nos anos 1950 e a pôs sobre o barulho de uma serraria. Não mudou uma nota. Sozinha, a cantiga dá sono. Sozinha, a serra dá dor de cabeça. Juntas, parecem alguém tentando fazer dormir uma árvore.',
        source('Texto escrito para este livro.'),
      ],
      q: 'A cantiga e a serra formam um mashup, e não só uma mistura de sons, porque',
      right: [
        'ganham um sentido que só têm juntas',
        'O mashup combina elementos que já existiam e tira deles algo novo.',
      ],
      wrong: [
        [
          'respeitam o direito de quem as criou',
          'A licença é justa e necessária, e um disco comum também precisa dela. O mashup se define pelo novo que nasce da combinação.',
        ],
        [
          'conservam até o fim o som que tinham',
          'Nenhuma nota mudou, é verdade, mas dois rádios ligados também conservam o som. Um mashup combina para criar um sentido novo.',
        ],
        [
          'aproximam mundos que não se falavam',
          'A distância dá um choque bom, e não é obrigatória: dá para fazer mashup com dois vizinhos. O que conta é a obra nova que sai do que já existia.',
        ],
      ],
    },
    {
      text: [
        table(
          ['Tempo', 'Imagem e som', 'Legenda'],
          ['0 a 4 s', 'Rosto de Creuza, com lágrimas. Flauta triste.', '(nada)'],
          ['5 a 8 s', 'O rosto continua. A flauta também.', '“Calma. É a cebola.”'],
          ['9 a 15 s', 'Creuza dança com a panela. Entra o forró.', '“Almoço às onze!”'],
        ),
        source('Roteiro de um vídeo para rede social, escrito para este livro.'),
      ],
      q: 'Nessa produção multissemiótica, o que a primeira legenda faz?',
      right: [
        'Desmente o que a imagem e o som sugerem',
        'Rosto e flauta contavam uma tristeza, e três palavras viram o jogo. Cada linguagem faz a sua parte do sentido.',
      ],
      wrong: [
        [
          'Reforça o que a imagem e o som sugerem',
          'Eles sugerem tristeza, e a legenda diz cebola. Numa produção multissemiótica, as linguagens podem até discordar.',
        ],
        [
          'Resume o que a imagem e o som repetem',
          'Um resumo falaria de choro e de flauta. Aqui a legenda conversa com a imagem e o som, e os contradiz.',
        ],
        [
          'Anuncia o que a imagem e o som vão mostrar',
          'A dança pega todos de surpresa. O que a legenda faz, ao lado das outras linguagens, é explicar as lágrimas.',
        ],
      ],
    },
    {
      text: [
        'No centro da aldeia há três troncos pintados, com cocares e colares. Cada um está ali por alguém que morreu no último ano. As famílias choram junto deles a noite toda. De manhã, lutadores de aldeias vizinhas se enfrentam na praça. Quando os visitantes vão embora, o luto terminou.',
      ],
      q: 'O texto descreve',
      right: ['o Kuarup', 'É a despedida dos mortos entre os povos do Alto Xingu, em Mato Grosso.'],
      wrong: [
        [
          'o ritual da Tocandira',
          'Nesse, dos Sateré-Mawé, rapazes mostram coragem ao passar para a vida adulta. A despedida dos mortos no Alto Xingu é o Kuarup.',
        ],
        [
          'o Nhemongaraí',
          'Nessa cerimônia Guarani, as crianças recebem seu nome. A despedida dos mortos no Alto Xingu é o Kuarup.',
        ],
        [
          'o Festival Mariri',
          'É uma festa dos Yawanawá, no Acre, com cantos e brincadeiras. A despedida dos mortos no Alto Xingu é o Kuarup.',
        ],
      ],
    },
  ],
};
