/*
 * Holds one quiz as plain data, with no logic of its own: five questions on advertising, where one
 * right answer stands apart from four wrong ones. Every answer is a pair, the option first and
 * then the reason for it, so no index has to be kept in step when options move. Where a question
 * has a reading text, its paragraphs come first and `source` closes the list with the attribution.
 * The question on the radio has no text and carries all its facts itself. The `Quiz` annotation
 * lets the type checker hold the object to the shared shape.
 */
import { source, type Quiz } from '#book/write.ts';

/**
 * The reasons quote the texts, so a change to one needs a look at the other. The poster had three
 * readers and made three sales: all of them bought, which leaves attention as the only stage that
 * fails. A fourth reader who didn't buy would make “Na ação” arguable. In the commercial, “Ten
 * past four” must stay the only words on the screen, or the hour is no longer the one verbal fact.
 * In the train photo the first sentence alone would also suit a pillow. “Let us be loud” is what
 * rules it out and leaves the alarm clock.
 */
export const quiz: Quiz = {
  id: 'qz_b1',
  questions: [
    {
      text: [
        'My poster is wonderful. People who read it smile, ask about the chair, sit on it, and buy it the same day. This year, that was three people. The poster hangs behind the door, in small white letters on white paper.',
        source('Bilhete escrito para este livro.'),
      ],
      q: 'Em que etapa da AIDA esse anúncio está falhando?',
      right: [
        'Na atenção',
        'Quem lê gosta, quer e compra. O problema vem antes: atrás da porta, branco no branco, quase ninguém o vê.',
      ],
      wrong: [
        ['No interesse', 'Os três leitores fizeram perguntas. Interesse não faltou a nenhum.'],
        ['No desejo', 'Eles sorriem e se sentam. A cadeira faz essa parte sozinha.'],
        [
          'Na ação',
          'Só três vendas num ano fazem pensar nisso, mas foram três vendas para três leitores.',
        ],
        [
          'Em nenhuma das quatro',
          'O dono acha o cartaz maravilhoso. Um anúncio que não é visto ainda não começou.',
        ],
      ],
    },
    {
      q: 'Uma loja anunciou um rádio à prova d’água. Não era. O cliente se queixou ao Procon, e a loja recusou o acordo. Quem pode obrigá-la a devolver o dinheiro?',
      right: [
        'A Justiça',
        'O Código de Defesa do Consumidor é lei, e é um juiz quem manda a loja cumpri-la.',
      ],
      wrong: [
        [
          'O CONAR',
          'Ele julga anúncios e recomenda mudá-los. É uma entidade privada e não decide quem paga o quê.',
        ],
        [
          'O Procon',
          'Ele recebe a queixa, tenta o acordo e pode multar. O acordo, a loja já recusou.',
        ],
        ['A prefeitura', 'Ela dá à loja a licença para funcionar. Da compra do rádio não é juíza.'],
        [
          'A agência de publicidade',
          'Ela pode ter escrito a frase errada. Mandar na loja, não manda.',
        ],
      ],
    },
    {
      text: [
        '**Scene 1.** A window, and the sea behind it. Heavy rain. On the table there is one blue cup, and the camera loves it. A grandmother looks at the cup and laughs. No music. On the screen, we read: “Ten past four.”',
        source('Roteiro de um comercial inventado para este livro.'),
      ],
      q: 'Que informação o público desse comercial recebe só pela linguagem verbal?',
      right: [
        'A hora do dia',
        'As únicas palavras do comercial estão na tela: “Ten past four”, quatro e dez.',
      ],
      wrong: [
        ['O lugar', 'O mar aparece na janela. Ninguém precisa dizer “praia”.'],
        ['O tempo que faz', 'Chove forte, e a chuva se vê. No roteiro é palavra; na tela, imagem.'],
        ['O produto', 'A câmera não larga a xícara azul. É um jeito mudo de apontar.'],
        ['O humor da personagem', 'Ela ri. O riso se ouve, mas não é palavra.'],
      ],
    },
    {
      text: [
        'Dear Isatu, we look for lost animals. Please, no dogs and no cats on our sign: everybody paints them. And no hearts. We want something that says “it was here five minutes ago.” Kojo',
        source('Carta escrita para este livro.'),
      ],
      q: 'Kojo não conhece o nome, mas está pedindo um índice. Que desenho é um?',
      right: [
        'Uma pegada',
        'O animal passou e a deixou. Ela não se parece com ele, nem foi combinada: é um rastro.',
      ],
      wrong: [
        ['Um focinho', 'Parece com o bicho inteiro, ou com a parte da frente. É um ícone.'],
        [
          'Uma lupa',
          'Combina com quem procura, porque aprendemos a ler assim esse desenho. É um símbolo.',
        ],
        ['Uma coruja', 'Retrato de um animal, ela é ícone; se quer dizer sabedoria, é símbolo.'],
        ['Um aperto de mãos', 'Promete um acordo com o dono. É um gesto combinado, um símbolo.'],
      ],
    },
    {
      text: [
        '**The photo:** a man is asleep on a train. There is snow on the mountains, a [[suitcase|mala]] above his head and an English book on his knees.',
        '**The words:** “Home was four stations ago. Next time, let us be loud.”',
        source('Anúncio inventado para este livro.'),
      ],
      q: 'Sem as palavras, a foto serviria a muitos anúncios. Ancorada por elas, o que a foto vende?',
      right: [
        'Um despertador',
        'A casa dele ficou quatro estações atrás. Quem promete barulho para a próxima vez promete acordá-lo.',
      ],
      wrong: [
        [
          'Uma viagem',
          'O trem e as montanhas fariam um belo convite. Mas ele queria descer em casa, bem antes delas.',
        ],
        ['Uma mala', 'Está bem guardada, e as palavras nem olham para ela.'],
        [
          'Um curso de inglês',
          'O livro pode até ter dado sono. “Four stations ago” fala do que o sono custou.',
        ],
        [
          'Um travesseiro',
          'Só com a primeira frase, poderia ser: tão macio que se perde a estação. A segunda promete barulho.',
        ],
      ],
    },
  ],
};
