/*
 * Assembles a topic on the first phase of Brazilian modernism and exports it as the default. The
 * reading starts from an invented manifesto and draws the movement's ideas out of it; the
 * activities then go through a timeline, a choice between two manifestos, a set of flip cards and
 * two poems annotated in four layers. A local helper shapes the manifesto entries, while the poems
 * and the lenses builder come from sibling modules, so the notes written here comment on verses
 * kept elsewhere. Two writing tasks with hints close the topic.
 */
import { callout, heading, list, picker, reveal, source, topic, verse } from '#book/write.ts';
import { lenses } from './pieces.ts';
import { boasManeiras, elevador } from './poems.ts';

/**
 * Turns five strings into one picker entry, using title and excerpt twice each. The title must
 * contain digits: the regex takes the first run of them for the credit line, so 'Manifesto
 * antropófago (1928)' gives 1928, and a title with none would throw while the module loads. Any
 * other number placed before the year would be picked instead. The preview keeps the first 90
 * characters and always adds three dots; for the 1924 excerpt it stops at “Virgílio. A...”, with
 * the closing quotation mark left out. The why text starts in lower case because it continues
 * after “Análise:”.
 */
const manifesto = (emoji: string, title: string, about: string, excerpt: string, why: string) => ({
  emoji,
  title,
  label: 'Oswald de Andrade',
  preview: `Oswald de Andrade · *${excerpt.slice(0, 90)}...*`,
  text: [
    about,
    excerpt,
    source(`Trecho nosso, à maneira do manifesto de ${/\d+/.exec(title)![0]}.`),
    `**Análise:** ${why}`,
  ],
});

/**
 * Numbers in the prose must follow the data: “Oito anos” spans 1922 to 1930, “Seis manias” counts
 * the flip cards, and the timeline instruction announces that two events share a year, which is
 * why 1928 appears twice as a label. In the lenses entries, notes comes after the spread, so it
 * would replace a notes property carried by the imported poem. Both poems use the same four note
 * headings, matching “quatro camadas”. Those notes cite details such as five lines and a one-word
 * line, so an edit to a poem means rereading its notes here.
 */
export default topic({
  id: 'c12',
  title: 'Modernismo: a primeira fase',
  skills: ['EM13LP01'],

  reading: [
    'Numa manhã de julho, a vitrine de Isolda, doceira em Pelotas, amanheceu coberta de papel pardo. Em cima, a carvão, estava escrito:',
    verse(
      'Contra o bolo que só posa para fotografia!',
      'Contra a cereja que ninguém come!',
      'Quindim. Gema, coco, coragem.',
      'Portugal mandou a receita. A panela desobedeceu.',
      'Abaixo o garfinho. Viva o dedo!',
    ),
    source('Manifesto escrito para este livro.'),
    'Ela podia ter posto “temos quindim”. Ninguém pararia. Um **manifesto** anuncia em público o que alguém não aguenta mais e o que vem pôr no lugar. Volte ao papel e veja como ele grita:',
    list(
      '**Dá uma cara ao inimigo**, e a cara é ridícula: um bolo que posa.',
      '**Economiza verbos.** “Gema, coco, coragem” não explica. Aponta, como quem tem pressa.',
      '**Exagera.** Não se odeia tanto assim uma cereja. Mas a rua acordou.',
      '**Faz o que pede.** Prega a desobediência e já desobedece, na receita e na frase.',
    ),

    heading('De onde vinha o grito'),
    'A Semana de 22 você já conhece. Muito do que veio depois dela foi dito assim, aos gritos. Na Europa, as **vanguardas**, grupos que queriam abrir caminho na arte, lançavam manifestos desde 1909, quando o dos futuristas saiu na primeira página de um jornal de Paris. Oswald de Andrade gostou da forma e trocou o recheio.',

    heading('Comer não é copiar'),
    'O quindim explica a ideia mais famosa dele. Os doces de gema vieram dos conventos portugueses. Aqui encontraram o coco e viraram outra coisa. Nem cópia, nem recusa: digestão. É a **antropofagia**. Oswald tirou a imagem dos Tupinambá, que, segundo os cronistas, comiam o inimigo valente para ficar com a força dele. A imagem pegou. Os Tupinambá não foram convidados a escrever.',

    heading('E o poema?'),
    'Perdeu a cerimônia. Largou a métrica fixa e a rima obrigatória: é o **verso livre**. Passou a falar como a rua, com **coloquialismo**. E às vezes cabia em três linhas e acabava numa rasteira, o **poema-piada**. Você ri e só depois percebe de quê.',
    callout(
      'Sem verbo',
      'Pegue um incômodo pequeno, como a fila que não anda, e escreva contra ele uma frase sem nenhum verbo. Ficou mais forte?',
    ),
  ],

  activities: [
    reveal('c12-linha', {
      title: 'Oito anos de barulho',
      instruction: '👆 Toque para expandir. Dois acontecimentos dividem o mesmo ano.',
      form: 'timeline',
      items: [
        {
          label: '1922',
          title: 'Semana de Arte Moderna',
          text: [
            '*Teatro Municipal de São Paulo*',
            'Três noites de fevereiro, com aplauso e vaia. O barulho passou logo. Os livros que ela prometia é que demoraram a chegar.',
          ],
        },
        {
          label: '1924',
          title: 'Manifesto da Poesia Pau-Brasil',
          text: [
            '*Oswald de Andrade*',
            'Saiu num jornal do Rio de Janeiro. Pedia uma poesia de exportação, como tinha sido a madeira.',
          ],
        },
        {
          label: '1928',
          title: 'Manifesto antropófago',
          text: [
            '*Oswald de Andrade, na Revista de Antropofagia*',
            'Vinha com um desenho de Tarsila do Amaral: a figura de pé enorme do quadro *Abaporu*.',
          ],
        },
        {
          label: '1928',
          title: '*Macunaíma*',
          text: [
            '*Mário de Andrade*',
            'Um herói que mente, cansa e muda de forma atravessa o país em poucas páginas. O subtítulo já avisa que ele não tem nenhum caráter.',
          ],
        },
        {
          label: '1930',
          title: 'O riso olha em volta',
          text: [
            '*Crise econômica e Revolução de 1930*',
            'Saem *Alguma poesia*, de Drummond, e *O Quinze*, de Rachel de Queiroz. Começa a segunda fase.',
          ],
        },
      ],
    }),
    picker('c12-manifestos', {
      title: 'Dois manifestos de Oswald',
      instruction:
        'Escolha um. Você lê o que diz o verdadeiro e, depois, um trecho nosso, escrito com as mesmas manias.',
      firstOpen: false,
      items: [
        manifesto(
          '🌳',
          'Manifesto da Poesia Pau-Brasil (1924)',
          'O verdadeiro encontra poesia nos fatos: no casebre colorido do morro, no carnaval, no vatapá. Implica com o Brasil doutor, que cita de cor, e quer a língua como se fala, erros incluídos.',
          '“Azulejo, sol, roupa no varal: três bandeiras de nenhum país. O doutor decorou Virgílio. A tacacazeira inventa uma palavra por freguês. Poesia sem gravata, de chinelo, pronta para embarque.”',
          'a primeira frase não tem verbo: mostra e segue viagem. Depois, quem repete fica ao lado de quem cria, e o leitor que escolha. “Pronta para embarque” lembra que o pau-brasil foi carga de navio. Desta vez, quem viaja é o poema.',
        ),
        manifesto(
          '🍽️',
          'Manifesto antropófago (1928)',
          'O verdadeiro diz que a antropofagia nos une e põe um povo indígena dentro da dúvida de Hamlet, trocando uma palavra só. É contra a catequese, contra a cópia, contra o homem vestido.',
          '“Engolimos a polca, e nasceu o choro. Mastigamos o futebol inglês: caiu a gravata, ficou a bola. Contra a sobremesa importada! O estômago também pensa. Garçom, traga o século com farofa.”',
          'o “nós” engole o que vem de fora e devolve outra coisa. Há verbos de mesa até para falar de música. A última frase parece maluca, e não é: pede o mundo moderno com tempero da casa.',
        ),
      ],
    }),
    reveal('c12', {
      title: 'Seis manias da primeira fase',
      form: 'flip',
      items: [
        {
          title: '🕊️ Verso livre',
          text: 'Cada verso tem o tamanho de que precisa. Um pode ter vinte sílabas, e o seguinte, duas.',
        },
        {
          title: '🗣️ Coloquialismo',
          text: 'A conversa entra no poema sem limpar os pés: *me dá*, *cadê*, *pra*.',
        },
        {
          title: '🤡 Poema-piada',
          text: 'Curtíssimo, com uma virada no fim. A graça abre a porta, e uma crítica entra atrás.',
        },
        {
          title: '🏙️ Cotidiano',
          text: 'Bonde, anúncio, feira, cozinha. Nada é pequeno demais para virar verso.',
        },
        {
          title: '✂️ Fragmento',
          text: 'Frases soltas, lado a lado, como fotografias numa mesa. Quem as liga é você.',
        },
        {
          title: '🍽️ Antropofagia',
          text: 'Pegar o que chega de fora, mastigar bem e servir com outro gosto.',
        },
      ],
    }),
    lenses('c12-poemas', {
      title: 'Dois poemas, quatro camadas',
      instruction: 'Leia o poema em voz alta antes de abrir qualquer camada.',
      texts: [
        {
          ...boasManeiras,
          notes: {
            '📐 Forma':
              'Cinco versos, nenhum ponto, nenhuma rima. A linha em branco é a hora em que alguém, na cozinha, espera.',
            '💡 Tema':
              'O trabalho que não se paga. Ele entra pela porta dos fundos, escondido numa fórmula de cortesia.',
            '🗣️ Linguagem':
              'Francês na sala, conversa na cozinha. No último verso, “Deus lhe pague” é tomado ao pé da letra, e a gentileza vira conta.',
            '🌍 Contexto':
              'Em 1922, a abolição tinha 34 anos. Muita gente servia em casas ricas sem salário certo, e as famílias dessas casas educavam os filhos em francês.',
          },
        },
        {
          ...elevador,
          notes: {
            '📐 Forma':
              'Versos compridos e um verso de uma palavra só. Nenhuma métrica manda neles. Quem manda é a máquina, que anda, para e torna a andar.',
            '💡 Tema':
              'A solidão acompanhada. Quatro pessoas cabem num cubículo e não trocam uma palavra.',
            '🗣️ Linguagem':
              'Alguém virou “o sanduíche”, porque só isso se viu dele. E a palavra mais comprida do poema não está em dicionário nenhum. Fazia falta?',
            '🌍 Contexto':
              'São Paulo crescia para cima e se enchia de gente do interior e de outros países. O poema olha para essa cidade com olhos de quem chegou ontem.',
          },
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escreva um manifesto de seis linhas contra uma coisa sem importância. Duas linhas não podem ter verbo.',
      hint: 'Contra o guarda-chuva emprestado que nunca volta, alguém começou assim: “Chuva, sim. Roubo, não!” Ache o inimigo e dê a ele uma cara. Depois diga o que vem no lugar. Leia de pé: manifesto lido sentado perde metade do barulho.',
    },
    {
      ask: 'Procure perto de você uma coisa que chegou de fora e foi “comida”. O que ela ganhou aqui?',
      hint: 'Pode ser uma dança, um prato, uma palavra, um jogo. O “xis” das lanchonetes vem do som de “cheese”, queijo em inglês, e hoje existe xis que não cabe no prato. Conte em três passos: o que veio, o que encontrou, o que virou.',
    },
  ],
});
