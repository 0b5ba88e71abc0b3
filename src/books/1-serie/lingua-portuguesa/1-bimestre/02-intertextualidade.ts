/*
 * Builds the lesson on intertextuality as one data object and exports whatever topic returns for
 * it. The helpers heading, table, callout and source, along with fourPairs from the games module,
 * run while the object literal is being evaluated at import, so their results are already in place
 * when topic is called. Vocabulary flows from the reading into the later sections: the four forms
 * in the table come back as the answer labels of the activity and as options in the first quiz
 * question, while repertório, explícita and dialogismo each decide a later question. A term
 * renamed in the reading has to be renamed there too.
 */
import { callout, heading, source, table, topic } from '#book/write.ts';
import { fourPairs } from './games.ts';

/**
 * Quiz entries pair an option with its explanation: one pair in right, three in wrong, so four
 * options per question. The key uses letters A to D and has five of them for five questions;
 * adding or removing a question means changing its length too. Passages and explanations depend on
 * each other. In the fourth question the source counts as explicit because the passage names the
 * tale and its author; drop that opening and the right answer becomes false, while the distractor
 * about the remade scene would describe an implicit source. The text field is optional: the first
 * and third questions carry their situation inside q.
 */
export default topic({
  id: 't02',
  title: 'Intertextualidade',
  skills: ['EM13LP03', 'REC8EF1'],

  reading: [
    'Na parede de uma borracharia está escrito: “Quem tem estepe vai a Roma”. O freguês sorri porque ouve, por baixo dessa frase, uma outra: “Quem tem boca vai a Roma”. São dois textos, e só um está pintado na parede.',
    'A presença de um texto dentro de outro chama-se **intertextualidade**. O mais antigo é o **texto-fonte**. Para perceber o encontro, o leitor usa seu **repertório**: tudo o que já leu, ouviu e viu. Quem não conhece o provérbio pensa apenas que Roma fica longe.',
    heading('Quatro jeitos de chamar outro texto'),
    table(
      ['Forma', 'Como funciona'],
      [
        '**Citação**',
        'Repete as palavras, entre aspas, no corpo do texto. *Minha avó dizia: “Rio cheio não tem dono”.*',
      ],
      [
        '**Alusão**',
        'Dá só uma pista, sem repetir frases. *Mentiu tanto que o nariz não cabia na sala.*',
      ],
      [
        '**Epígrafe**',
        'Põe uma frase alheia antes do começo, para dar o tom. *Um verso sozinho na página de abertura.*',
      ],
      ['**Tradução**', 'Refaz o texto em outra língua. *Um conto peruano lido em português.*'],
    ),
    'Quando a fonte é declarada, a intertextualidade é **explícita**. Quando fica por conta do leitor, é **implícita**. E não vale só para palavras: uma foto pode repetir a pose de um quadro, e uma canção pode retomar a melodia de outra.',
    heading('Para que serve?'),
    'Quem chama outro texto quer alguma coisa com ele. Pode **sustentar** uma opinião com a voz de quem entende do assunto. Pode **contestar** o que foi dito. Pode **homenagear** um autor querido. Pode **fazer rir**, como o borracheiro. Por isso, achar a fonte é metade do trabalho; a outra metade é perguntar o que ela faz ali.',
    heading('Toda fala responde'),
    'O pensador russo Mikhail Bakhtin observou que tudo o que dizemos responde a algo já dito e espera uma resposta. A isso se dá o nome de **dialogismo**. Uma placa de “Não insista, não vendo fiado” responde a muitos pedidos que você não ouviu, mesmo sem copiar nenhum. Nos anos 1960, estudando Bakhtin, Julia Kristeva criou a palavra *intertextualidade*.',
    'O meme vive disso. Uma imagem conhecida ganha legenda nova, e a graça depende de lembrar as anteriores. Quando alguém precisa explicar o meme, o que faltou não foi inteligência: foi repertório.',
    callout(
      'Cuidado',
      'Usar o texto de outra pessoa como se fosse seu, torcendo para ninguém notar, é **plágio**. A alusão quer ser descoberta; o plágio quer ficar escondido. Em trabalho escolar, use aspas e diga de onde veio a frase.',
    ),
  ],

  activities: [
    fourPairs('formas', {
      title: 'De que jeito o outro texto entrou?',
      pairs: [
        ['O pai repetiu: “Quem avisa amigo é”.', 'Citação'],
        ['À meia-noite, ela fugiu sem um sapato.', 'Alusão'],
        ['Antes do capítulo 1, um verso alheio.', 'Epígrafe'],
        ['O mesmo conto, agora em espanhol.', 'Tradução'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Invente a placa de um comércio do seu bairro ou da sua comunidade a partir de um provérbio. Quem ficaria sem entender?',
      hint: 'Liste três ditados que você ouve em casa. Troque uma palavra de cada um por algo que o comércio venda e leia em voz alta. Fique com aquele em que o ritmo antigo ainda se ouve.',
    },
  ],

  curiosities: [
    'Julia Kristeva, que criou a palavra “intertextualidade”, nasceu na Bulgária e escreveu em francês sobre um russo. Coerente, não?',
    'Para Bakhtin, até quem fala sozinho está dialogando: usa palavras que aprendeu dos outros e imagina quem poderia responder.',
    'A palavra “meme” é mais velha que as redes sociais. O biólogo Richard Dawkins a lançou em 1976, para ideias que se espalham por imitação.',
  ],

  quiz: {
    id: 'quiz02',
    key: 'CABDB',
    questions: [
      {
        q: 'Uma professora de Brasiléia pega um poema boliviano e o refaz, verso por verso, para que a turma o leia em português. Que relação o novo texto tem com a fonte?',
        right: ['Tradução', 'O poema inteiro passou de uma língua para outra.'],
        wrong: [
          ['Citação', 'Citar é repetir um trecho dentro de um texto seu.'],
          ['Alusão', 'A alusão deixa só uma pista, e ela refez todos os versos.'],
          ['Epígrafe', 'Epígrafe é a frase alheia que abre uma obra.'],
        ],
      },
      {
        text: [
          '“Devagar se vai ao longe”, dizia meu avô Irineu, e ia mesmo devagar: levava a manhã inteira para descer até o porto. A vila achava graça. Eu, que vivo correndo, nunca soube se o ditado tem razão. Sei que ontem, ao fechar a casa que foi dele, encontrei as sandálias gastas nos calcanhares, como as de quem pisa sem pressa. Copiei a frase num cartão e o deixei em cima delas.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'O ditado conhecido é retomado nessa crônica com a finalidade de',
        right: [
          'prestar homenagem a quem o repetia',
          'O cartão sobre as sandálias devolve a frase ao dono dela.',
        ],
        wrong: [
          [
            'dar apoio à opinião de quem escreve',
            'Ela não defende opinião nenhuma sobre a pressa: admite que não sabe.',
          ],
          [
            'pôr em dúvida a lição que ele ensina',
            'A dúvida existe, mas não é para discutir o ditado que ela o copia.',
          ],
          [
            'fazer graça com uma situação do dia',
            'Quem ria era a vila, no passado; a crônica termina em silêncio.',
          ],
        ],
      },
      {
        q: 'Ao ouvir que o zagueiro “abriu a caixa de Pandora”, Caio pergunta em que time joga essa Pandora. Ele ouviu bem e sabia que falavam do jogo. O que lhe faltou?',
        right: ['O repertório', 'Sem conhecer o mito grego, não há como reconhecer a pista.'],
        wrong: [
          ['O contexto', 'A situação ele conhecia: era uma conversa sobre o jogo.'],
          ['O suporte', 'Suporte é o meio que carrega o texto, e a fala chegou inteira.'],
          ['A coesão', 'As palavras da frase estão bem ligadas entre si.'],
        ],
      },
      {
        text: [
          'Li para meus sobrinhos “A roupa nova do imperador”, de Andersen, e no dia seguinte fui à inauguração do laboratório da escola. “Que beleza de equipamento!”, disse o primeiro convidado. “Moderníssimo!”, completou o segundo. As bancadas brilhavam, as caixas subiam até o teto, e todos aplaudiam. Foi preciso que um menino, no colo da mãe, perguntasse por que as caixas estavam vazias.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'A intertextualidade dessa crônica é explícita porque o autor',
        right: [
          'informa o título da obra que retoma',
          'O conto e seu autor são nomeados logo na abertura: ninguém precisa adivinhar.',
        ],
        wrong: [
          [
            'reproduz entre aspas um trecho da obra',
            'As outras aspas trazem a fala dos convidados, e não frases do conto.',
          ],
          [
            'conta em que época a obra foi escrita',
            'O “dia seguinte” situa a inauguração; a época do conto não aparece.',
          ],
          [
            'refaz em outro lugar uma cena da obra',
            'Sozinha, a cena refeita deixaria a fonte implícita, por conta do leitor.',
          ],
        ],
      },
      {
        text: [
          'Não, a máquina não sai daqui nem por uma noite. Sei que é rapidinho, sei que é para o casamento do primo e sei que volta limpa. O primo também pode vir: fecho às oito e não estou de mudança. Quem quiser ver como ela corta, que se sente na cadeira.',
          'Ubirajara, barbeiro',
          source('Aviso escrito para este livro.'),
        ],
        q: 'Todo dizer responde a outros dizeres: é o dialogismo. Pelo modo como foi escrito, o aviso responde a',
        right: [
          'pedidos insistentes de um favor',
          'Os “sei que” repetem as desculpas de quem vem buscar a máquina emprestada.',
        ],
        wrong: [
          [
            'reclamações por causa de um atraso',
            'O horário aparece como convite, e ninguém cobra demora do barbeiro.',
          ],
          [
            'boatos sobre o fim de um serviço',
            '“Não estou de mudança” faz pensar nisso, mas é um jeito de dizer que há tempo para vir.',
          ],
          [
            'suspeitas sobre a qualidade de um produto',
            'O corte da máquina é oferecido na cadeira; ninguém duvidou dele.',
          ],
        ],
      },
    ],
  },
});
