/*
 * Builds one lesson and exports it as the module's default value, so importing the module runs
 * every helper call straight away. The prose is plain strings, with helper results such as the
 * table, headings and steps placed among them, and array order sets the order of the reading. The
 * reading separates inherited stories from recorded testimony, and the activities and quiz then
 * apply that distinction to new cases. Each quiz entry carries its own passage and ends it with a
 * source line stating that the text was written or invented for the book. No state is kept between
 * the parts; they are linked only by shared vocabulary and the repeated lesson id.
 */
import { heading, memory, source, steps, table, topic } from '#book/write.ts';
import { statements } from './pieces.ts';

/**
 * The id 'c03' is typed again in the memory and statements calls instead of being read from the id
 * field, so a rename must touch all three. Each statement is a triple of sentence, truth value and
 * explanation; five are true and five false. In the quiz, right pairs the answer with its
 * explanation, while wrong holds one-element arrays. Explanations quote passage details, so edit
 * both together: the notebook table puts the school's closing year, 1994, beside the teacher's
 * death, and 1999 beside seventeen one-way passages, which is why the answer is the young people's
 * departure. {attempts} sits in an ordinary quoted string, so JavaScript leaves it as literal
 * text.
 */
export default topic({
  id: 'c03',
  title: 'Tradição oral e história oral',
  skills: ['CHSOA1C3'],

  reading: [
    '— Está gravando?',
    '— Está, dona Odaléia.',
    '— Então espere, que eu vou me pentear.',
    'O gravador não registra o penteado. Registra o tempo que ela levou para decidir falar.',
    'Severiano, aluno do 3º ano em Manoel Urbano, quer saber do dia em que o sino da igreja caiu no Purus. Odaléia estava no barco. O neto dela também conta a história, e com mais detalhes: no fundo do rio, o sino toca em noite de lua. Ele nasceu trinta anos depois do naufrágio.',
    'São duas heranças. A **tradição oral** é o que um grupo passa de boca em boca por gerações: rezas, receitas, remédios, a lista dos antepassados, o começo do mundo. Para muitos povos, ela é escola e arquivo ao mesmo tempo. A **história oral** é um método de pesquisa: grava-se quem viveu um acontecimento e guarda-se a fala para que outros a consultem.',
    table(
      ['Pergunta', 'Tradição oral', 'História oral'],
      ['**Quem fala?**', 'um grupo inteiro, por uma voz', 'uma pessoa, com nome e data'],
      ['**Ela viu?**', 'ouviu de quem ouviu', 'viveu ou presenciou'],
      ['**E se muda?**', 'nasce uma variante', 'compara-se com outras fontes'],
    ),
    'Uma **variante** não é um erro de cópia. Quando o sino começa a tocar sozinho, a história já trata de saudade, e não de transporte.',

    heading('A data errada'),
    'Em 1949, na cidade italiana de Terni, a polícia matou o operário Luigi Trastulli durante um protesto contra uma aliança militar. Décadas depois, o historiador Alessandro Portelli ouviu os colegas dele. Muitos juravam que a morte tinha sido em 1953, na luta contra as demissões da fábrica.',
    'Portelli não os corrigiu. Perguntou por que tantos erravam para o mesmo lado. Para eles, uma morte tão grande não cabia num protesto de que pouca gente se lembrava, e a **memória coletiva** a levou para o dia mais importante da cidade. O papel da polícia sabia a data. Os operários sabiam o tamanho.',

    heading('Gravar não é pegar'),
    steps(
      '**Preparar.** Estude o assunto e leve perguntas abertas. “Como era o porto?” rende mais do que “O porto era bonito?”.',
      '**Pedir autorização.** Explique para que serve a conversa. Quem fala pode parar, cortar e mudar de ideia.',
      '**Escutar.** O silêncio também responde. Conte até dez antes de socorrê-lo.',
      '**Transcrever.** Vão para o papel as palavras, os risos e as pausas.',
      '**Comparar.** Procure outras vozes, cartas, jornais, fotografias.',
      '**Devolver.** A história volta a quem a contou, em cópia, em festa ou em livro.',
    ),
  ],

  activities: [
    memory('c03', {
      title: 'Memória do gravador',
      instruction: 'Encontre os pares! Clique em duas cartas.',
      symbol: '🌿',
      pairs: [
        ['🎙️', 'Entrevista'],
        ['✍️', 'Autorização'],
        ['📝', 'Transcrição'],
        ['🤫', 'Silêncio'],
        ['🌱', 'Variante'],
        ['🎁', 'Devolução'],
      ],
      words: { done: '🏆 Parabéns! Completou em {attempts} jogadas!' },
      mascot: {
        right: '✅ Par encontrado! Continue!',
        wrong: 'Não é par. Tente de novo!',
        done: 'Memória completa! Pode guardar a fita. 🏆',
      },
    }),
    statements(
      'c03',
      'Boca, ouvido e papel',
      [
        'Uma cantiga que ninguém sabe quem fez pode ser tradição oral.',
        true,
        'Faltar o autor até ajuda: quem canta já se sente um pouco dono dela.',
      ],
      [
        'Assinada a autorização, o entrevistado já não pode retirar uma frase.',
        false,
        'A vida contada continua a ser dele. Muda-se de ideia até de madrugada.',
      ],
      [
        'Se dois vizinhos contam o mesmo dia de modos diferentes, o pesquisador guarda a versão do mais velho.',
        false,
        'Ele guarda as duas e vai atrás do que fez a diferença.',
      ],
      [
        'Uma data trocada pode ensinar algo sobre quem a trocou.',
        true,
        'Foi o que os operários de Terni ensinaram a Portelli.',
      ],
      [
        'Quem transcreve anota também os risos e as pausas.',
        true,
        'Sem o riso, uma ironia vira declaração.',
      ],
      [
        'Um povo que escreve não precisa de história oral.',
        false,
        'O papel guarda datas e assinaturas. Como foi o dia, juízes e pescadoras só contam se alguém perguntar.',
      ],
      [
        'A tradição oral é capaz de guardar nomes de antepassados por muitas gerações.',
        true,
        'Em vários povos, sabê-los de cor é um ofício respeitado.',
      ],
      [
        'A boa entrevista segue as perguntas na ordem em que foram escritas.',
        false,
        'O roteiro é a margem. Se a conversa achou um canal melhor, vá com ela.',
      ],
      [
        'Depois de gravada, uma história deixa de ter variantes.',
        false,
        'A gravação segura uma delas. As outras continuam soltas na cozinha.',
      ],
      [
        'A mesma pessoa conta a mesma lembrança de outro jeito se mudar quem pergunta.',
        true,
        'Ninguém fala à neta como fala à prefeita. Por isso, anota-se também quem entrevistou.',
      ],
    ),
  ],

  questions: [
    {
      ask: 'Abra estas três perguntas: “Você gostava da escola?”, “A viagem foi difícil?”, “Seu pai era bravo?”.',
      hint: '“A comida era boa?” termina num sim. “Conte um almoço de domingo” pode durar até a janta. Peça um momento, um objeto ou um lugar, e deixe o adjetivo por conta de quem responde.',
    },
    {
      ask: 'Peça a duas pessoas que contem, separadas, um mesmo dia feliz que viveram juntas. Anote a maior diferença. De onde ela pode vir?',
      hint: 'Dois irmãos lembram a chegada de um cachorro. Para um, chovia; para o outro, havia bolo. Talvez um estivesse no portão, e o outro, na cozinha. Antes de começar, diga para que você quer saber.',
    },
    {
      ask: 'Que história da sua família ninguém mais viu acontecer, e todos contam? Escreva-a como se tivesse passado por mais três bocas.',
      hint: 'Um tio que caiu do cavalo pode, na terceira boca, ter caído de propósito. Não aumente tudo: mude só o que cada pessoa teria motivo para mudar. Ao lado, anote o motivo.',
    },
  ],

  curiosities: [
    '📚 Em 1960, na Unesco, o malinês Amadou Hampâté Bâ comparou a morte de um velho sábio ao incêndio de uma biblioteca.',
    '🖊️ Para voltar uma fita cassete sem gastar a pilha, girava-se o carretel com uma caneta. Pergunte a quem já fez.',
    '🎶 A Ilíada e a Odisseia foram cantadas de memória antes de irem para o papel.',
    '🏠 Em São Paulo existe um Museu da Pessoa. O acervo são histórias de vida, e a sua também cabe.',
  ],

  quiz: {
    questions: [
      {
        text: [
          '— E o baile do seringal, dona Valdenora?',
          '— Ih! Três sanfonas. Dancei com o filho do patrão, que pisava feito boi.',
          '— E depois?',
          '*(Pausa de doze segundos.)*',
          '— Depois, minha filha, você é a quarta que me pergunta isso hoje. Já voltei desse baile três vezes, e a pé. Amanhã a gente dança o resto.',
          source('Entrevista escrita para este livro.'),
        ],
        q: 'Na história oral, o silêncio também é resposta. O que ele revela nessa entrevista?',
        right: [
          'Cansaço',
          'Quatro entrevistas no mesmo dia, e ela precisa sentar. Um baile antigo faz esperar saudade, e o filho do patrão, um segredo. É preciso escutar a pausa, em vez de completá-la.',
        ],
        wrong: [['Saudade'], ['Medo'], ['Vergonha'], ['Raiva']],
      },
      {
        text: [
          '**A avó:** Na seca grande, Clarindo remou sozinho até a boca do Iaco para buscar o padre, que a mãe queria se confessar. Chegou tarde. Até hoje se ouve o remo.',
          '**O neto:** Foi na seca maior que já houve. O finado Clarindo tinha apostado um galo que trazia o padre e desceu remando, sem companhia, até onde o Iaco encontra o Purus. Quando voltou, a mãe já tinha partido. O remo? Escuto toda noite.',
          source('Variantes escritas para este livro.'),
        ],
        q: 'O que mudou da variante da avó para a do neto?',
        right: [
          'O motivo da viagem',
          'O pedido da mãe virou aposta, e o filho dedicado, um homem que jogava até com o padre. Lugar, seca, atraso e remo continuam lá, ditos com outras palavras.',
        ],
        wrong: [
          ['O herói da história'],
          ['O destino da viagem'],
          ['O final da história'],
          ['A época da viagem'],
        ],
      },
      {
        text: [
          'Seu Idalécio assinou o papel diante de duas testemunhas e um papagaio. Gravamos cinquenta minutos. Trinta são nossos: “Hum…”, “E aí?”, “O que mais?”. Nos outros vinte, ele explicou que o mercado pegou fogo dez anos antes do que pensávamos, quando ele nem morava aqui. Pusemos tudo no papel, com as gargalhadas. Os jornais do arquivo confirmaram cada palavra. Levamos a cópia e um bolo. Ele nos emprestou um livro sobre o incêndio.',
          source('Relatório de grupo escrito para este livro.'),
        ],
        q: 'Que etapa da história oral faltou a esse grupo?',
        right: [
          'O preparo',
          'Sem estudar o assunto, escolheram quem não viu o incêndio e ficaram sem perguntas. A visita aos jornais foi boa, mas veio depois da conversa.',
        ],
        wrong: [['A autorização'], ['A transcrição'], ['A comparação'], ['A devolução']],
      },
      {
        text: [
          table(
            ['Ano', 'Caderno do barqueiro do Lago do Meio'],
            ['1994', 'Levei a professora, deitada. As flores foram por minha conta.'],
            ['1996', 'Um motor de luz. Pesado!'],
            ['1997', 'Nada. O lago secou, e eu com ele.'],
            ['1999', 'Dezessete passagens só de ida. O mais velho tinha vinte anos.'],
            ['2002', 'O dono do seringal, com o dinheiro da venda no chapéu.'],
          ),
          'A escola do lago fechou em 1994. De nove moradores entrevistados, oito garantem que foi em 1999.',
          source('Documentos inventados para este livro.'),
        ],
        q: 'Ao trocar a data, a memória dos moradores liga o fim da escola',
        right: [
          'à partida dos jovens',
          'Em 1999, o barco levou dezessete passageiros de até vinte anos, e nenhum voltou. Para quem ficou, a escola acabou nesse dia. A morte da professora explica a data dos papéis.',
        ],
        wrong: [
          ['à morte da professora'],
          ['à chegada da luz'],
          ['à seca do lago'],
          ['à venda do seringal'],
        ],
      },
      {
        text: [
          '*Fita 7. Santina, 81 anos, parteira. Gravação autorizada.*',
          'Isto eu não vi, nem minha mãe, nem a mãe dela. Mas no lago todo mundo sabe: a primeira mulher que dormiu aqui enterrou o umbigo do filho e plantou uma sapoteira em cima. A gente planta igual. Se foi assim mesmo? Ah, meu filho, vá ver a altura das árvores.',
          source('Escrito para este livro.'),
        ],
        q: 'O que Santina conta nessa fita pertence',
        right: [
          'à tradição oral',
          'Ela avisa que não viu: recebeu a história do grupo e a passa adiante. O gravador e a autorização são da história oral, mas o método não muda a origem do que foi contado.',
        ],
        wrong: [
          ['à história oral'],
          ['ao registro civil'],
          ['à autobiografia'],
          ['à crônica jornalística'],
        ],
      },
    ],
  },
});
