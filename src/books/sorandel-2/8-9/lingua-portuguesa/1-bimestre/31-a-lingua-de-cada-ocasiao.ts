/*
 * Puts together a lesson that separates two questions pupils tend to blend: where a speaker comes
 * from, and how formal the situation is. The reading crosses the two in a table, then offers a
 * picker with regional words from five parts of Brazil. The sorting activity holds the region
 * steady so that formality alone decides, and the open questions ask for the reverse exercise, one
 * regional word carried through two registers. Data goes straight from these literals through the
 * builders into the exported topic.
 */
import { callout, heading, picker, source, table, topic } from '#book/write.ts';
import { classify } from './pieces.ts';

/**
 * Sorting answers are encoded by position: a sentence belongs to the zone whose `items` list
 * contains it, so moving a string changes the solution. The zones mirror each other on purpose of
 * contrast: "ramal", "carapanã" and "macaxeira" appear once on both sides, so the regional word
 * gives no clue. "Informamos que o ramal está alagado." goes to the city hall and "Gente, o ramal
 * já era!" to friends. Keep that pairing when replacing a sentence. The quiz in the topic with id
 * t30 relies on facts told here, such as "média" being a bread roll in Santos and coffee with milk
 * in São Paulo.
 */
export default topic({
  id: 't31',
  title: 'A língua de cada ocasião',
  skills: ['EF69LP18'],

  reading: [
    '“Rio Branco, me ajude”, começava a carta de Petra. “Subi a serra até a capital e pedi três médias para viagem. Em Santos, média é pãozinho. Em São Paulo, é café com leite. Voltei para casa no ônibus com três copos, sem tampa.”',
    source('Carta escrita para este livro.'),
    'Quem errou? Ninguém. Uma língua falada em um país deste tamanho muda de uma cidade para outra. Cada um desses jeitos é uma **variedade regional**. Todos têm regras, história e gente que ri das mesmas piadas. Nenhum é a língua “certa”, de que os outros seriam defeito.',

    heading('Duas perguntas que não se misturam'),
    'Você já sabe escolher o **registro**, mais formal ou mais informal. A região é outra conversa. Uma pergunta é *de onde você fala?* A outra é *com quem, e para quê?* Veja como elas se cruzam:',
    table(
      ['Fala', 'Registro', 'Mostra a região?'],
      ['“Solicitamos a limpeza do ramal.”', 'formal', 'sim'],
      ['“Limpa o ramal aí, gente!”', 'informal', 'sim'],
      ['“Solicitamos a limpeza da estrada.”', 'formal', 'não'],
    ),
    'A primeira pode ir ao prefeito tal como está. O “ramal” não a torna menos educada. Só a torna acreana.',
    'Cuidado diferente merece o leitor de longe. Se O Ouriço manda um texto a Santos, Hadassa põe uma explicação curta: “ramal, a estrada de terra”. Explicar não é corrigir.',

    heading('Cinco paradas'),
    'Dentro de cada região há muitas falas, e estas são só algumas. A da sua avó talvez não esteja aqui. Anote-a.',
    picker('t31-regioes', {
      title: '🗺️ Como se diz por lá?',
      instruction: 'Toque em uma região.',
      firstOpen: false,
      items: [
        {
          emoji: '🌳',
          title: 'Região Norte (Amazônia e Acre)',
          text: 'No Acre, a estrada de terra que entra pela mata é um **ramal**, e o mosquito que vem junto, um **carapanã**. Em Belém, o espanto, a alegria e a raiva cabem todos em **égua!** É a música da voz que diz qual dos três.',
        },
        {
          emoji: '☀️',
          title: 'Região Nordeste',
          text: 'Diante de uma surpresa, muita gente solta um **oxente!** Em Pernambuco, uma festa muito boa é **arretada**. E quem pede **jerimum** na feira volta para casa com uma abóbora, que em outros lugares é a mesma, só que sem graça no nome.',
        },
        {
          emoji: '🌾',
          title: 'Região Centro-Oeste',
          text: 'Em Cuiabá, quem se espanta diz **vôte!** Em Goiás, quase tudo pode ser um **trem**: a panela, a saudade, a prova de amanhã. Em Mato Grosso do Sul, a conversa corre em volta do **tereré**, que é mate com água fria.',
        },
        {
          emoji: '🏙️',
          title: 'Região Sudeste',
          text: 'Em Santos, **média** é o pãozinho francês. No Rio, o pacote é de **biscoito**, mesmo quando um paulistano jura que é bolacha. Em Minas, um **uai** pode abrir a frase, fechar a frase ou ser a frase inteira.',
        },
        {
          emoji: '🧉',
          title: 'Região Sul',
          text: 'No Rio Grande do Sul, o menino é um **guri**, e a fruta que perfuma a mão dele, uma **bergamota**. Em outros lugares, ela é tangerina ou mexerica. Em Curitiba, o cachorro-quente leva **vina**: é a salsicha, com nome de origem alemã.',
        },
      ],
    }),
    callout(
      'Caderno de achados',
      'Peça a alguém mais velho uma palavra que quase não se ouve mais. Escreva o que ela quer dizer e use-a três vezes até a noite.',
    ),
  ],

  activities: [
    classify('t31-cartaz', {
      title: '📬 Para a prefeitura ou para o grupo de amigos?',
      instruction:
        'Todas estas frases são do Acre. Repare no registro e decida para onde cada uma vai. No fim, verifique.',
      zones: [
        {
          emoji: '🏛️',
          label: 'Prefeitura',
          items: [
            'Informamos que o ramal está alagado.',
            'Pedimos providências contra os carapanãs da praça.',
            'Convidamos Vossa Senhoria para a festa da macaxeira.',
          ],
        },
        {
          emoji: '💬',
          label: 'Amigos',
          items: [
            'Gente, o ramal já era!',
            'Tem carapanã demais aqui, vou vazar.',
            'Bora comer macaxeira lá em casa?',
          ],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Que palavra da sua região você explicaria a Petra, e como, em uma frase?',
      hint: 'Uma boa explicação cabe entre vírgulas: “a baladeira, aquele estilingue de forquilha, ficou no telhado”. Escolha uma palavra que você usa sem pensar. Diga o que ela nomeia e onde se ouve. Evite “o certo seria”: são dois nomes, e cada um está certo na sua rua.',
    },
    {
      ask: 'Escreva a mesma notícia para um ofício e para um amigo, com a mesma palavra regional.',
      hint: 'Com “tacacá”, o ofício diria: “A venda de tacacá terá início às dezessete horas.” O amigo ouviria: “Cinco horas, tacacá, não atrasa!” A palavra ficou, e o resto mudou de roupa. Escolha a sua, escreva as duas versões e marque o que precisou trocar.',
    },
  ],
});
