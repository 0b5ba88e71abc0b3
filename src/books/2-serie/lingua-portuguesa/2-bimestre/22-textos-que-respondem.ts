/*
 * Builds and default-exports a lesson on texts that answer other texts. It starts from a name
 * given by mistake, sets a poem that refuses this name beside Iracema, and from the pair draws the
 * ideas of dialogism and of explicit and implicit intertextuality. Four invented replies to an old
 * song then separate honouring, correcting, mocking and refusing. That last distinction is what
 * the second question practises, so the list and the paragraph explaining it need to come before
 * the questions. The activity widens the view to other ways of reusing a text.
 */
import { callout, heading, list, match, table, topic } from '#book/write.ts';

/**
 * The almost one hundred and fifty years in the reading is 148, from Iracema in 1865 to the book
 * dated 2013 two sections earlier. In the comparison table the first cell of a row says what to
 * look at, so a new row needs three cells. The terms in the match pairs, from Epígrafe to
 * Pastiche, are not defined in this reading, so the clue itself has to single one out: quotation
 * marks plus the named shop point to Citação. Two clues, the groom's promise and the office door,
 * make sense only against the sign quoted in the title.
 */
export default topic({
  id: 'c22',
  title: 'Textos que respondem',

  reading: [
    'Um homem bate à porta errada e chama a dona da casa pelo nome da vizinha. Ela o corrige. Ele sorri, entra e passa quinhentos anos repetindo o engano.',
    'Foi em 1492. Colombo procurava as Índias, deu nas ilhas do Caribe e chamou de índios as pessoas que encontrou. O erro de rota virou palavra, e a palavra foi aplicada a centenas de povos que não se conheciam.',

    heading('A dona da casa responde'),
    'Em “Índio eu não sou”, a poeta e geógrafa Márcia Wayna Kambeba devolve o nome ao remetente. Conta de onde ele veio, lembra o sangue que custou e põe no lugar outros, que estavam ali antes: Kambeba, o do seu povo, e os de vários mais. Ela é a autora de *Ay kakyri tama* (2013).',
    'O nome que um povo dá a si mesmo é a sua **autodenominação**. No Acre, muitos papéis antigos dizem “Kaxinawá”, apelido posto por outros. O povo se chama Huni Kuin, gente verdadeira.',

    heading('Dois textos na mesma mesa'),
    'Entre *Iracema* e esse livro passaram quase cento e cinquenta anos. Ponha-os lado a lado:',
    table(
      ['Repare em', '*Iracema* (1865)', '“Índio eu não sou”'],
      ['quem fala', 'um narrador, sobre ela', 'uma mulher, por si'],
      ['o nome', 'escolhido e explicado pelo autor', 'recusado e trocado'],
      ['o fim', 'ela está morta', 'os povos estão vivos'],
    ),
    'O poema não cita o romance. Mesmo assim conversam, porque todo texto entra numa conversa que já tinha começado. Você conhece isso pelo nome de **dialogismo**. Quando a resposta diz a quem responde, há **intertextualidade explícita**. Quando o leitor precisa reconhecer a outra voz, ela é **implícita**.',

    heading('O que a resposta faz?'),
    'Suponha uma cantiga antiga em que a moça espera na janela. Quatro poetas respondem:',
    list(
      'Uma **honra**: “Minha avó esperou assim, e o café nunca esfriou”.',
      'Outro **corrige**: “Ela não esperava o noivo. Esperava o resultado do concurso”.',
      'Outra **zomba**: “Esperou tanto que a janela lhe cobrou aluguel”.',
      'A última **recusa**: “Não vou dizer quem espero. Saí da janela”.',
    ),
    'Corrigir é aceitar a pergunta e dar a resposta certa. Recusar é dizer que a pergunta já veio torta. O poema de Kambeba corrige a história e, no título, recusa a palavra.',
    callout(
      'Na próxima ficha que você preencher',
      'Leia as perguntas como quem lê um poema. Alguma delas já decidiu quem você é?',
    ),
  ],

  activities: [
    match('c22', {
      title: 'O que fizeram com “Fiado, só amanhã”',
      instruction:
        'O cartaz da venda foi parar em cinco lugares. Toque num caso e, depois, no nome do que foi feito.',
      pairs: [
        ['Vem sozinho, na página que antecede um romance.', 'Epígrafe'],
        ['Um repórter o copia entre aspas e diz de que venda é.', 'Citação'],
        ['Num conto, o noivo promete casar “no amanhã da venda”.', 'Alusão'],
        ['Na porta de uma repartição, alguém cola: “Atendimento, só ontem”.', 'Paródia'],
        ['Para um filme de época, pintam-se dez cartazes com o mesmo jeito.', 'Pastiche'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Procure um lugar ou um ofício que recebeu o nome de quem olhava de fora. Como ele se chamaria, se escolhesse?',
      hint: 'Em Salvador, há bairros cuja última parada se chama “Fim de Linha”. Para quem mora ali e sai às cinco da manhã, é onde a linha começa. Descubra de onde olhava quem batizou. Depois mude de lugar e escreva a placa nova, com uma frase que a explique.',
    },
    {
      ask: 'Escolha um ditado que lhe pareça torto. Responda-lhe duas vezes: uma para corrigir, outra para recusar.',
      hint: 'Diante de “Quem espera sempre alcança”, uma corredora corrigiu: “Quem espera alcança o último lugar”. Depois recusou: “Não estou atrás de ninguém”. Na primeira resposta, mantenha o assunto do ditado. Na segunda, descubra o que ele dá por certo e não aceite.',
    },
  ],
});
