/*
 * Teaches newspaper genres by asking who answers for a text if it is wrong. Four sheets about the
 * same moved Carnival come first without their genre, then a list names news, editorial, opinion
 * article and reader's letter in that same order, and the sorting activity repeats the four as
 * zones. A closing section returns to sheet 3 for the anticipated objection and the anaphora, and
 * the second open question reuses its “Dirão que”. Everything is assembled at load time into the
 * object given to topic. The neutral titles “Folha 1” to “Folha 4” keep the puzzle open until the
 * list solves it.
 */
import { callout, heading, list, sortZones, source, topic } from '#book/write.ts';

/**
 * The sheets and the list are linked only by position: “A primeira” means Folha 1, so moving a
 * callout without its list entry gives the wrong genre. The clues are in the wording. Sheet 2 says
 * “Este jornal” and has no signature, while sheets 3 and 4 end with a name, and sheet 4 addresses
 * the editor about something already published. Sheet 3 must begin two sentences with “Toco”,
 * since the anaphora paragraph points to them. Sorting items need clues as clear: “Senhor redator”
 * marks a letter, “Continuaremos a pedir” the paper's own voice. The bell hint is simple
 * arithmetic: one minute before noon gives 11h59. No skills key is passed here.
 */
export default topic({
  id: 'c16',
  title: 'Quem assina a opinião',

  reading: [
    'Romilda foi cobrir as férias do revisor de um jornal do interior do Paraná. Às sete da noite, o ventilador espalhou a edição inteira pelo chão. Ela recolheu quatro textos sem cabeçalho, todos sobre o mesmo caso.',
    callout(
      'Folha 1',
      'O Carnaval deste ano será no segundo sábado de julho. A prefeitura informou que, em fevereiro, mais da metade dos foliões trabalha na colheita da soja. A temperatura média de julho é de 13 graus. O bloco mais antigo da cidade votou contra a mudança.',
    ),
    callout(
      'Folha 2',
      'Este jornal pulou quarenta carnavais e acha que a mudança merece um ano de experiência. Festa sem gente não é tradição, é lembrança. Mas a prefeitura precisa dizer, antes de julho, quem paga as fogueiras.',
    ),
    callout(
      'Folha 3',
      'Toco surdo há vinte e seis anos. Toco com a mesma mão que colhe soja, e em fevereiro ela chega tarde e cansada. Dirão que Carnaval tem data. Tem, e ela muda todo ano. A novidade é que desta vez perguntaram à minha mão. *Rosendo Prates, músico e agricultor*',
    ),
    callout(
      'Folha 4',
      'Senhor redator, li na quinta-feira a entrevista do Rosendo, que estimo. Alguém já tocou tamborim de luva? Eu tentei ontem, na cozinha. O gato pediu transferência. *Marisa Kubo*',
    ),
    source('Textos escritos para este livro, sobre uma cidade inventada.'),
    'Romilda não precisou de cabeçalho. Perguntou a cada folha: **se isto estiver errado, a quem eu telefono?**',

    heading('Quatro telefones'),
    list(
      'A primeira é **notícia**. O repórter responde pelos fatos. As opiniões têm dono, e o dono está citado.',
      'A segunda é **editorial**. Ninguém assina, porque quem fala é o jornal inteiro: “este jornal”, “nós”.',
      'A terceira é **artigo de opinião**. Responde quem assinou, e o jornal pode até pensar o contrário.',
      'A quarta é **carta do leitor**. Chega de fora e conversa com alguma coisa que já foi publicada.',
    ),
    'Na internet a fila aumenta. O **comentário** aparece em segundos, às vezes sem nome que se possa procurar. Vale pelo que acrescenta: um fato, uma fonte, uma pergunta. E há um texto que se veste de editorial e traz no canto, em letra miúda, **informe publicitário**. Nesse caso, o telefone é o do anunciante.',

    heading('A mão de Rosendo'),
    'Volte à folha 3. “Dirão que Carnaval tem data”: ninguém disse ainda, e ele já respondeu. É a **antecipação de objeção**. Funciona quando a objeção é das boas. Quem escolhe a mais fraca para derrubar acaba derrubando uma cadeira vazia.',
    'Repare também nas duas primeiras frases. Começam com a mesma palavra, como duas batidas no mesmo lugar do couro. Essa repetição no começo é a **anáfora**. Você a conhece como fio que costura um texto. Aqui ela marca o passo.',
    'O jornal saiu às seis da manhã. Por engano, a previsão do tempo foi parar na página de opinião. Romilda deixou: em julho, era mesmo questão de opinião.',
  ],

  activities: [
    sortZones('c16', {
      title: 'Devolva as frases à página certa',
      instruction:
        'O ventilador atacou de novo. Toque em cada frase e, depois, no lugar de onde ela voou.',
      zones: [
        {
          emoji: '📰',
          label: 'Notícia',
          items: [
            'A ponte reabre na segunda-feira, segundo o engenheiro da obra.',
            'Dois vereadores faltaram à votação.',
          ],
        },
        {
          emoji: '🏛️',
          label: 'Editorial',
          items: [
            'Este jornal elogiou a obra cedo demais.',
            'Continuaremos a pedir as contas da ponte, toda semana, neste espaço.',
          ],
        },
        {
          emoji: '✍️',
          label: 'Artigo de opinião',
          items: [
            'Dirijo caminhão há dez anos e afirmo: o perigo é a curva.',
            'Dirão que sou suspeita, porque moro ao lado da ponte.',
          ],
        },
        {
          emoji: '✉️',
          label: 'Carta do leitor',
          items: [
            'Senhor redator, a ponte da foto de domingo não é a nossa.',
            'Sobre a reportagem da página 3, faltou ouvir os barqueiros.',
          ],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Invente um caso pequeno e escreva sobre ele duas frases: uma para a notícia e outra para o editorial.',
      hint: 'Caso: o sino da igreja passou a tocar um minuto antes. Notícia: “O sino tocou às 11h59 durante toda a semana”. Editorial: “Esta cidade já chegava atrasada; agora tem a quem culpar”. Na sua notícia, alguém poderia conferir tudo? No editorial, dá para saber o que o jornal quer?',
    },
    {
      ask: 'Defenda uma ideia em três linhas. A segunda deve começar por “Dirão que”.',
      hint: 'Para defender cadeiras na calçada, uma articulista não respondeu a “é feio”. Respondeu a “atrapalha quem passa com carrinho de bebê”. Peça a alguém que discorde de você por um minuto e anote o que mais incomodou. É essa que entra no texto.',
    },
  ],
});
