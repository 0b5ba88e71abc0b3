/*
 * Builds the closing chapter of the book as plain data: one nested object is passed to `topic`,
 * and the result is the default export that `book.ts` puts last in its sections. The helpers
 * `heading`, `table`, `figure`, `callout`, `verse` and `source` make the pieces that sit among
 * bare strings, and the position of each piece in its array is its place in the text. The same
 * ideas run through the summary in `reading`, the memory pairs, the open questions and the quiz,
 * so a change of wording in one part has to be carried to the others.
 */
import { callout, figure, heading, memory, source, table, topic, verse } from '#book/write.ts';

/**
 * The quiz `key` runs in step with its questions: eleven letters for eleven questions, within A to
 * E because each has one `right` and four `wrong` alternatives. Adding, removing or moving a
 * question means changing the key too. Each alternative pairs its text with its explanation, and
 * no explanation cites a letter, so the wording holds wherever the alternative lands. Explanations
 * do lean on details of the passage: the diary's fifteen adults and three children make 15 + 3 =
 * 18, the radio's eighteen passengers, so altering one number would turn that agreement into a
 * second contradiction.
 */
export default topic({
  id: 'c19',
  title: 'Revisão do bimestre',
  skills: ['EM13LP02', 'EM13LP09', 'EM13LP12', 'EM13LP32', 'EM13LP50'],

  reading: [
    'A rádio da escola vai pôr no ar um programa sobre a cheia do rio, e a pauta caiu na sua mão. Você precisa entrevistar uma moradora sem rir do jeito dela, conferir um áudio alarmante, explicar um estudo, escolher um poema para a abertura e fechar com uma proposta. Sem perceber, vai usar o bimestre inteiro.',
    'Antes de ler os quadros, cubra a coluna da direita e tente dizer o que há nela. Puxar da memória ensina mais do que reler.',

    heading('O texto e a língua (tópicos 1 a 7)'),
    table(
      ['Ideia', 'Em uma linha'],
      ['**Coerência**', 'Sentido do conjunto: continuidade, progressão, não contradição'],
      ['**Coesão**', 'Costura visível: retomadas e conectivos'],
      ['**Relações lógicas**', 'Causa, tese, exemplo, comparação, solução'],
      ['**Gramáticas**', 'A normativa recomenda; a descritiva observa'],
      ['**Variação**', 'Muda com lugar, época, grupo e situação'],
      ['**Preconceito linguístico**', 'Julga a pessoa pela fala'],
      ['**Texto dramático**', 'Falas, rubricas e conflito'],
    ),

    heading('A pesquisa (tópicos 8 a 10)'),
    'Pergunte à fonte quem assina, quando, com que provas e com que interesse. Entre duas fontes pode haver **coincidência**, **complementaridade** ou **contradição**. Na divulgação científica, desconfie da manchete que apaga o *talvez*, troca ratos por gente, generaliza ou vê causa onde há só correlação.',

    heading('A literatura (tópicos 11 a 14)'),
    table(
      ['Barroco', 'Arcadismo'],
      ['Século XVII, Bahia', 'Século XVIII, Minas'],
      ['Conflito, fé e culpa', 'Equilíbrio, razão e campo'],
      ['Antíteses, inversões, excesso', 'Clareza e simplicidade'],
      ['Gregório, Vieira', 'Cláudio, Gonzaga'],
    ),
    'Os textos conversam por citação, alusão, paráfrase, paródia e pastiche, ou por partilharem um tema. E mudam de linguagem quando viram filme, canção ou peça.',

    heading('A escrita (tópicos 15 a 18)'),
    'Os quatro tópicos formam uma escada. No 15 você aprendeu a **dar crédito** às fontes. No 16, a **explicar** para quem não sabe. No 17, a **revisar**. No 18, a **defender uma tese** e **propor** uma intervenção, com agente, ação, meio, finalidade e detalhamento. Cada degrau se apoia nos anteriores: a redação usa a fonte como repertório, a explicação como argumento e a revisão como último cuidado.',
    figure('19-escada.svg', {
      alt: 'Uma escada de quatro degraus. De baixo para cima: 15, dar crédito às fontes; 16, explicar ao leigo; 17, revisar; 18, defender. No alto há uma bandeira.',
      caption: 'Quem chega ao alto pisa em todos os degraus.',
    }),
    callout(
      'Como estudar para a prova',
      'Volte aos quizzes e leia as explicações das questões que errou. Invente um exemplo seu para cada conceito que confundiu. Depois ensine o assunto a alguém de casa: o ponto em que você gaguejar é o que falta estudar.',
    ),
  ],

  activities: [
    memory('c19', {
      title: 'Memória do bimestre',
      crown: false,
      pairs: [
        ['Anáfora', 'Retoma o que já foi dito'],
        ['Jargão', 'Fala de uma profissão'],
        ['Rubrica', 'Instrução para a cena'],
        ['Cultismo', 'Jogo de palavras barroco'],
        ['Écfrase', 'Descrição de obra visual'],
        ['Tese', 'Opinião a defender'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escreva a abertura do programa de rádio sobre a cheia, em dez linhas, usando três coisas que aprendeu no bimestre.',
      hint: 'Escolha uma de cada bloco, por exemplo uma antítese, uma fonte bem apresentada e um conectivo de concessão. Lembre que o ouvinte não pode reler: diga o texto em voz alta antes de passar a limpo.',
    },
    {
      ask: 'Releia algo que você escreveu no começo do ano. O que faria diferente hoje?',
      hint: 'Olhe primeiro de longe, para a ordem das ideias, e depois de perto, para as frases. Aponte um acerto e dois consertos, chamando cada um pelo nome que aprendeu, e reescreva só o trecho mais fraco.',
    },
  ],

  quiz: {
    id: 'q19',
    key: 'BDACEBDACEB',
    questions: [
      {
        text: [
          'O barracão da festa ficou pronto na quinta. No sábado, porém, choveu tanto que a lama chegou à porta. Mesmo assim, elas vieram, dançaram até de manhã e ainda lavaram o chão.',
          source('Trecho escrito para este livro.'),
        ],
        q: 'Coerência é o sentido do conjunto; coesão, a costura entre as frases. O que falha nesse trecho é',
        right: [
          'a retomada por pronome',
          '“Elas” não retoma ninguém: as dançarinas não tinham sido apresentadas. O defeito é de coesão.',
        ],
        wrong: [
          ['a ligação por conectivo', '“Porém” e “mesmo assim” marcam bem os contrastes.'],
          ['a continuidade do assunto', 'Da primeira à última frase, fala-se da festa.'],
          ['a progressão das ideias', 'Cada frase acrescenta um fato novo.'],
          [
            'a compatibilidade dos fatos',
            'Dançar apesar da lama surpreende, mas é possível; nada desmente o que foi dito.',
          ],
        ],
      },
      {
        q: '“O açaí ficou mais caro; por isso, a fila aumentou.” O autor queria mostrar que o segundo fato contraria o que o primeiro fazia esperar. Que expressão deve substituir “por isso”?',
        right: ['no entanto', 'Marca a surpresa: com o preço alto, a fila devia diminuir.'],
        wrong: [
          ['por conseguinte', 'Repetiria o defeito: também faz da fila um resultado do preço.'],
          ['ou seja', 'Trataria um fato como tradução do outro.'],
          ['além disso', 'Somaria os fatos, sem dizer que um contraria o outro.'],
          ['afinal', 'Faria da fila a justificativa do preço.'],
        ],
      },
      {
        text: [
          verse(
            'Aqui, Nerina, a fonte corre mansa,',
            'as ovelhas se deitam no capim,',
            'e o meu cajado, à sombra, já descansa.',
            'Só eu não tenho paz dentro de mim:',
            'quero o céu, quero o riso do pecado,',
            'e ardo de um lado, e tremo do outro lado.',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'O poema parece árcade, mas um de seus elementos é barroco. Qual?',
        right: [
          'O estado de espírito',
          'A alma dividida entre o céu e o pecado é barroca. Um pastor árcade estaria em paz com a paisagem.',
        ],
        wrong: [
          ['O lugar descrito', 'A fonte, a sombra e o capim formam o campo ameno dos árcades.'],
          ['O ofício de quem fala', 'O cajado e as ovelhas são de um pastor, personagem árcade.'],
          ['O nome da amada', 'Nerina é nome de pastora, como os que os árcades inventavam.'],
          [
            'A ordem das palavras',
            'As frases são diretas e claras; o Barroco gostava de inversões.',
          ],
        ],
      },
      {
        text: [
          '**O estudo.** Entre novecentos estudantes, os que tocam um instrumento tiveram notas mais altas em matemática. “Ainda não sabemos por quê”, diz a autora. “Eles podem ter mais tempo livre, ou mais apoio em casa.”',
          '**A manchete.** Tocar um instrumento melhora a nota dos estudantes em matemática',
          source('Estudo e manchete inventados para este livro.'),
        ],
        q: 'Que distorção a manchete comete?',
        right: [
          'Toma uma correlação por causa',
          'As duas coisas andam juntas, mas o estudo não sabe se uma provoca a outra.',
        ],
        wrong: [
          ['Muda o grupo pesquisado', 'O estudo foi feito com estudantes, e é deles que ela fala.'],
          ['Inverte o resultado obtido', 'Nos dois textos, quem toca tem notas mais altas.'],
          ['Exagera o tamanho do efeito', 'Ela não diz se a melhora é grande ou pequena.'],
          [
            'Troca a matéria avaliada',
            'A matéria é a matemática, tanto no estudo como na manchete.',
          ],
        ],
      },
      {
        q: 'A conclusão de uma redação diz: “Cabe ao Ministério da Saúde, órgão federal, por meio de parcerias com as rádios, a fim de reduzir a dengue.” O que o leitor fica sem saber?',
        right: ['O que se fará', 'Falta o verbo da ação: divulgar, orientar, vacinar?'],
        wrong: [
          ['Como se fará', 'As parcerias com as rádios são o meio.'],
          ['Para que se fará', 'O objetivo é reduzir a dengue.'],
          ['De que esfera é o órgão', 'O detalhamento informa que é federal.'],
          ['Quem fará', 'O Ministério da Saúde é o agente.'],
        ],
      },
      {
        text: [
          '**Quadro 1.** De gravata, diante do mapa, um homem anuncia: “Deixem a cidade comigo”.',
          '**Quadro 2.** Em casa, diante de uma panela em chamas, ele grita: “Alguém sabe desligar isto?”.',
          '**Comentários.** “Vi tudo da minha janela.” “E o preço do gás, ninguém fala?”',
          source('Meme inventado para este livro.'),
        ],
        q: 'Gregório de Matos satirizou muitos tipos da Bahia do século XVII. O meme não o cita, mas partilha com ele um tema, o do',
        right: [
          'governante incapaz',
          'Num soneto, Gregório ri de conselheiros que querem mandar no mundo e não governam a própria cozinha.',
        ],
        wrong: [
          [
            'vizinho bisbilhoteiro',
            'Gregório também zombou dele, mas aqui é só quem comenta, da janela.',
          ],
          [
            'mercador explorador',
            'O preço do gás lembra esse tipo, que não aparece em nenhum dos quadros.',
          ],
          ['fidalgo vaidoso', 'O homem confia demais em si, mas não se gaba da família.'],
          ['religioso hipócrita', 'Nada no meme fala de fé; a promessa é de político.'],
        ],
      },
      {
        q: 'Um aluno escreve, com palavras suas e sem alterar a ideia: “Segundo Nunes, a friagem afeta a pesca.” O que precisa acrescentar ali para completar a indicação da fonte?',
        right: ['O ano', 'A paráfrase pede autor e data.'],
        wrong: [
          ['A cidade', 'O lugar da publicação não entra no corpo do texto.'],
          ['O sobrenome', 'Nunes já está identificado.'],
          ['A editora', 'Ela vai na referência, no fim do trabalho.'],
          ['As aspas', 'Elas só cercam palavras copiadas.'],
        ],
      },
      {
        text: [
          '**No rádio.** No sábado de manhã, um batelão encalhou na boca do igarapé Preto. Os dezoito passageiros foram retirados pelos bombeiros.',
          '**No diário de uma passageira.** Sábado, logo depois do café, o barco subiu num banco de areia que a seca tinha deixado. Éramos quinze adultos e três crianças. Os pescadores da vila nos levaram para a margem, em duas canoas.',
          source('Textos escritos para este livro.'),
        ],
        q: 'Entre fontes pode haver coincidência, complementaridade ou contradição. Estas duas se contradizem quanto',
        right: [
          'ao socorro',
          'Para o rádio, foram os bombeiros; para a passageira, os pescadores. É o ponto que pede uma terceira fonte.',
        ],
        wrong: [
          ['ao número de pessoas', 'Quinze e três são dezoito: há coincidência.'],
          ['ao momento do acidente', 'Depois do café ainda é de manhã, e o dia é o mesmo.'],
          ['à causa do encalhe', 'Só o diário fala do banco de areia: ele completa a notícia.'],
          ['ao lugar do acidente', 'Só o rádio diz onde foi, e o diário não o desmente.'],
        ],
      },
      {
        text: [
          'Hoje vou falar às cadeiras do refeitório. Cadeiras, eu as louvo: aguentam risco de caneta e feijão derramado, e não se queixam. Mas uma coisa me entristece. Há entre vocês quem passe o recreio com uma mochila no colo, enquanto um menino do sexto ano almoça encostado na parede. Para que lhes deram quatro pernas?',
          source('Discurso de uma aluna, escrito para este livro.'),
        ],
        q: 'Vieira falou aos peixes para repreender os colonos. Com o mesmo recurso, a aluna repreende quem',
        right: [
          'ocupa mais lugar do que precisa',
          'A cadeira leva a bronca, e o dono da mochila a entende, sem ter sido nomeado.',
        ],
        wrong: [
          [
            'estraga os móveis da escola',
            'Os riscos entram no elogio à paciência das cadeiras, antes do “mas”.',
          ],
          ['desperdiça a comida servida', 'O feijão derramado também pertence ao elogio.'],
          [
            'come de pé, fora da mesa',
            'O menino em pé é a vítima da injustiça, e não o seu autor.',
          ],
          ['se cala diante das injustiças', 'As cadeiras não se queixam, e ela as louva por isso.'],
        ],
      },
      {
        text: [
          'Assoreamento é o acúmulo de areia no fundo do rio, como numa bacia que ninguém esvazia. Segundo Prado (2021), ele aumenta onde a margem perdeu as árvores. Para uns, é o maior problema da região; para outros, um exagero dos jornais. As prefeituras poderiam replantar as margens, por meio de mutirões, a fim de segurar a terra.',
          source('Parágrafo e fonte inventados para este livro.'),
        ],
        q: 'Os tópicos de escrita formam uma escada, e a redação usa todos os degraus. Qual deles falta nesse parágrafo?',
        right: [
          'Defender uma tese',
          'O autor conta o que pensam uns e outros, e não diz de que lado está.',
        ],
        wrong: [
          ['Dar crédito à fonte', 'O sobrenome e o ano estão lá: Prado (2021).'],
          ['Explicar para o leigo', 'A bacia que se enche explica o assoreamento.'],
          ['Revisar a linguagem', 'As frases estão completas, ligadas e sem erros.'],
          ['Propor uma intervenção', 'A última frase traz agente, ação, meio e finalidade.'],
        ],
      },
      {
        q: 'Ao comentar a redação de um colega, Otoniel começa dizendo que a abertura ficou ótima e só então aponta um parágrafo repetido. Que princípio dos tópicos de escrita ele segue?',
        right: ['O elogio antes da crítica', 'A devolutiva reconhece primeiro o que funcionou.'],
        wrong: [
          [
            'O conjunto antes do detalhe',
            'Isso seria rever a estrutura antes das vírgulas, e ele não fala de vírgulas.',
          ],
          ['A fonte antes da citação', 'Não há fala alheia a apresentar.'],
          [
            'A tese antes dos argumentos',
            'Isso vale para o planejamento, e o texto já está escrito.',
          ],
          ['O roteiro antes do rascunho', 'O rascunho já foi feito.'],
        ],
      },
    ],
  },
});
