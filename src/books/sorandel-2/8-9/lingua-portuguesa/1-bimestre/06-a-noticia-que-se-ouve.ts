/*
 * Builds a lesson on rewriting printed news for listeners and exports it through one topic() call.
 * The reading sets a tangled printed sentence beside its spoken version, then draws out the rules:
 * short direct sentences, present tense, the lide answered early, repetition and rounded numbers.
 * The gap-fill activity applies those rules, the reflection box prompts a memory that the last
 * open question picks up again, and the ten quiz passages test the rules along with unclear
 * pronouns and words that merge when spoken. Since the quiz notes assume those rules, changing one
 * in the reading affects the answers further down.
 */
import { callout, figure, heading, list, source, topic } from '#book/write.ts';
import { cloze, reflect } from './pieces.ts';

/**
 * Every cloze item has one ___ gap, one answer and two wrong choices; the last answer must repeat
 * the place named earlier in its own sentence pair. The quiz key has ten A-to-E letters for ten
 * five-option questions, so edit them together. Some notes depend on exact wording: the longest
 * sentence in the kite notice has eleven words, and 23.916 rounds to "quase vinte e quatro mil".
 * Sound puns rely on precise word order, as "uma mão" is heard as "um mamão". The pairs "ela
 * tinha" and "vi ela" first appear in the fourth question and return in later notes, so reordering
 * weakens them.
 */
export default topic({
  id: 't6',
  title: 'A notícia que se ouve',
  skills: ['EF69LP06'],

  reading: [
    'Do Ouriço se imprimem cem folhas, e o bairro tem muito mais gente que isso. Por essa razão Açucena pediu emprestado o alto-falante do mercado. Rudá subiu no banquinho e leu a notícia como estava impressa:',
    '“O mercado, frequentado por moradores de vários bairros, que ali compram de tudo, terá amanhã, segundo informou a administração, que não explicou o motivo, fechada a porta do lado do rio.”',
    'Na fila do peixe, uma senhora se virou para a outra:',
    '— Quem fechou o rio?',

    heading('O ouvido não volta a página'),
    'Quem lê pode voltar uma linha. Quem ouve tem uma chance. Rudá desceu, riscou, subiu de novo:',
    '“Atenção, Quinze! O mercado fecha uma porta. É a porta do lado do rio. Fecha amanhã, às seis. Por quê? Ainda não sabemos. Entre pela rua da frente. Repito: amanhã, pela rua da frente!”',
    figure('06-alto-falante.svg', {
      alt: 'Um alto-falante num poste. Dele saem blocos curtos, em fila, que entram em uma orelha. Embaixo, uma fita comprida e embolada passa longe da outra orelha.',
      caption: 'Em cima, frases curtas. Embaixo, a mesma notícia em uma frase só.',
    }),

    heading('O que mudou'),
    list(
      '**Frases curtas**, na ordem direta: primeiro quem, depois o que faz.',
      '**Verbo no presente.** “Fecha” põe o ouvinte diante da porta.',
      'Logo de saída, as respostas do **lide**, o começo da notícia: o quê, quem, quando, onde, como e por quê. Se falta uma, diz-se que falta.',
      '**Repetição.** No papel, repetir cansa. No ar, quem chegou atrasado agradece. Termine com o que a pessoa precisa guardar.',
    ),
    callout(
      'Para o ouvido, arredonde',
      '“Quase mil” entra mais fácil que “novecentas e oitenta e sete”. No jornal impresso, ponha o número inteiro: ali há tempo para ele.',
    ),
  ],

  activities: [
    cloze(
      't6-ar',
      'Do papel para o ar',
      {
        text: 'Atenção, Bosque! A feira ___ de rua neste domingo.',
        answer: 'muda',
        wrong: ['teria mudado', 'será objeto de mudança'],
      },
      {
        text: 'São ___ barracas.',
        answer: 'quase cem',
        wrong: ['noventa e sete vírgula cinco', 'um número expressivo de'],
      },
      {
        text: '___ Ainda não sabemos. Vamos perguntar hoje à tarde.',
        answer: 'Por quê?',
        wrong: ['Quando?', 'Onde?'],
      },
      {
        text: 'A entrada fica ao lado da farmácia. Repito: ___!',
        answer: 'ao lado da farmácia',
        wrong: ['no local já mencionado', 'ali mesmo'],
      },
    ),
    reflect(
      't6',
      'Que notícia você ouviu antes de ler?',
      'Alguém contou na cozinha, no barco, no portão. Provavelmente a pessoa começou pelo mais importante, sem ter estudado o lide. O que ela deixou para o fim? E o que você teve de perguntar?',
    ),
  ],

  questions: [
    {
      ask: 'Transforme uma notícia impressa em quatro frases para serem ouvidas.',
      hint: 'Serve um cartaz, um bilhete da escola ou uma notícia deste livro. Leia uma vez, vire a folha e conte em voz alta: a boca já corta quase tudo. Escreva o que você disse. Depois confira se alguém entenderia quem fez o quê sem ouvir a segunda frase.',
    },
    {
      ask: 'Que pergunta do lide faz mais falta quando alguém conta um caso pela metade?',
      hint: 'Experimente com uma frase pequena: “Caíram!” Pergunte quem, o quê, onde, quando, como e por quê, uma de cada vez. Em qual delas a sua curiosidade ficou mais impaciente? Mude o caso para “Caíram do céu!” e veja se a resposta continua a mesma.',
    },
    {
      ask: 'Escreva um aviso de alto-falante para algo que se perdeu no seu bairro.',
      hint: 'Comece chamando quem deve ouvir. Diga o que se perdeu e um traço que só aquilo tem: uma sombrinha com cabo de pato, por exemplo. Termine pelo que a pessoa precisa guardar, que é aonde levar o achado. ⚠️ Invente o objeto e o dono, sem usar nome nem telefone de ninguém.',
    },
    {
      ask: 'Por que a mesma palavra repetida cansa no papel e ajuda no rádio?',
      hint: 'Pense no que fazem os olhos quando alguém se distrai lendo. E os ouvidos, o que podem fazer? Procure um lugar em que você ouve avisos, como uma feira ou um campeonato, e lembre as palavras que o locutor diz três vezes. Quem teria perdido o aviso se ele as dissesse uma vez só?',
    },
    {
      ask: 'Como dar pelo alto-falante uma notícia da qual ainda não se sabe o motivo?',
      hint: 'Há três tentações: inventar um motivo, calar a notícia ou encher o tempo com palpites. Imagine que o sino da igreja amanheceu pintado de azul. O que se sabe com certeza? O que se pode prometer para depois? Escreva três frases em que nada precise ser desmentido amanhã.',
    },
    {
      ask: 'Reconte, como se fosse para o rádio, uma notícia que chegou a você pela voz de alguém.',
      hint: 'Volte à caixa de reflexão deste tema e à notícia de que você se lembrou. Anote as perguntas que precisou fazer a quem contou. As respostas delas devem entrar logo no começo da sua versão. Leia em voz alta e marque o lugar em que o fôlego acaba: ali falta um ponto.',
    },
  ],

  quiz: {
    id: 't6quiz',
    label: 'Notícia para o ouvido',
    key: 'DBABDCEACE',
    questions: [
      {
        text: [
          '“Atenção, Calafate! Gilson emprestou a escada a Noel no sábado. Ontem ele subiu no telhado da creche para buscar uma pipa, e ele ficou embaixo, segurando. Ele espirrou, ele soltou a escada, e ele desceu pelo abacateiro. Passa bem.”',
          source('Notícia falada, escrita para este livro.'),
        ],
        q: 'Quem ouviu essa notícia no alto-falante ficou sem entender',
        right: [
          'quem foi que subiu no telhado',
          'Cada “ele” pode ser Gilson ou Noel. No ar, é melhor repetir o nome.',
        ],
        wrong: [
          ['como foi que ele desceu de lá', 'Pelo abacateiro, que é difícil de esquecer.'],
          [
            'onde foi que a pipa se prendeu',
            'Foi no telhado da creche do Calafate, e isso se ouve bem.',
          ],
          ['por que foi que alguém subiu lá', 'Havia uma pipa lá em cima. O motivo está claro.'],
          ['quando foi que tudo aconteceu', '“Ontem” responde. O sábado é o dia do empréstimo.'],
        ],
      },
      {
        text: [
          '“Parou o jogo! Um tatu atravessou o campo do Tucumã e cavou um buraco bem na marca do pênalti. Os dois times e a juíza Ilda se sentaram em volta e esperaram. O tatu não saiu. O pênalti foi cobrado três passos para o lado, para não incomodar.”',
          source('Notícia falada, escrita para este livro.'),
        ],
        q: 'Que pergunta do lide essa notícia deixou sem resposta?',
        right: [
          'quando a partida foi interrompida',
          'Pode ter sido hoje ou no mês passado. O ouvinte não tem como saber.',
        ],
        wrong: [
          [
            'quem estava presente na partida',
            'Dois times, uma juíza e um tatu: o elenco está completo.',
          ],
          ['onde fica o campo da partida', 'No Tucumã, logo na segunda frase da notícia.'],
          ['por que a partida foi interrompida', 'Havia um buraco na marca do pênalti, com dono.'],
          ['como a partida pôde continuar', 'Cobraram o pênalti três passos para o lado.'],
        ],
      },
      {
        text: [
          '**No papel:** Em 1987, dona Luzinete comprou um sino. Ele chamou fregueses, acordou vizinhos e espantou dois ladrões. Ontem, no Bosque, o sino caiu.',
          '**No ar:** Caiu o sino de dona Luzinete! Foi ontem, no Bosque. Ele estava lá desde 1987. Chamou fregueses, acordou vizinhos e espantou dois ladrões.',
          source('Notícias escritas para este livro.'),
        ],
        q: 'Para levar o texto ao microfone, quem o reescreveu',
        right: [
          'levou o fato para a abertura',
          'A queda era a última frase e virou a primeira. A história do sino pode esperar.',
        ],
        wrong: [
          [
            'arredondou os números do texto',
            'Ajudaria o ouvido, mas 1987 e os dois ladrões passaram inteiros.',
          ],
          [
            'dividiu as frases muito longas',
            'É um bom conselho para o rádio. Aqui as frases já eram curtas no papel.',
          ],
          [
            'repetiu o lugar na última frase',
            'O Bosque aparece uma vez em cada versão, e a última frase fala de ladrões.',
          ],
          ['trocou as palavras mais raras', 'As palavras são quase as mesmas, e nenhuma era rara.'],
        ],
      },
      {
        text: [
          'Hadassa leu a frase sem pausa, e duas palavras se encostaram. Um menino riu. Um vizinho correu para conferir o chiqueiro. Uma senhora perguntou quanto pesava o bicho. O cachorro da praça latiu, por costume, e a rua inteira olhou para o alto-falante.',
          source('Cena escrita para este livro.'),
        ],
        q: 'Pela reação das pessoas, que frase Hadassa leu?',
        right: [
          'Cantamos nosso hino antes do doce',
          '“Nosso hino”, dito de uma vez, deixa escapar um suíno: um porco.',
        ],
        wrong: [
          [
            'Ela tinha guardado o doce na mesa',
            'Em “ela tinha” se ouve uma latinha, e ninguém a procuraria no chiqueiro.',
          ],
          [
            'Eu amo ela por causa desse doce',
            '“Amo ela” faz ouvir uma moela, que é de galinha. Ninguém foi ao galinheiro.',
          ],
          [
            'O doce foi parar todo na boca dela',
            '“Boca dela” faz ouvir uma cadela. O cachorro, porém, latiu por costume.',
          ],
          [
            'Vi ela correr para pegar o doce',
            '“Vi ela” vira uma viela. A rua olhou, mas o que se procurou foi um bicho.',
          ],
        ],
      },
      {
        text: [
          '“Boa noite, Estação Experimental! Ontem a luz do bairro acabou às oito, e a rua inteira saiu para olhar a Lua. Um menino perguntou quem acende aquilo. Ninguém acende. A Lua não tem luz própria: ela reflete a luz do Sol. Já o poste da esquina continua esperando o eletricista.”',
          source('Notícia falada, escrita para este livro.'),
        ],
        q: 'Na resposta ao menino, o locutor usa os verbos no presente para mostrar',
        right: [
          'uma verdade que vale em toda época',
          'A Lua refletia a luz do Sol ontem e vai refletir amanhã. O presente serve para isso.',
        ],
        wrong: [
          [
            'um costume que se repete no bairro',
            'O presente também conta hábitos. A resposta, porém, fala da Lua, e não dos moradores.',
          ],
          [
            'um fato de ontem contado ao vivo',
            'O rádio faz muito isso. Aqui, o que houve ontem ficou no passado: “acabou”, “saiu”.',
          ],
          [
            'um fato que ocorre nesta hora',
            'Isso cabe ao poste, que “continua esperando”. A resposta trata da Lua.',
          ],
          [
            'um plano para os próximos dias',
            'Quem tem algo a fazer é o eletricista. A resposta não marca nada.',
          ],
        ],
      },
      {
        text: [
          '“Amanhã tem curso de pipa! É às nove, no salão da capela do Sobral, de graça. O professor é Noel. Ele leva papel e vareta. Você leva tesoura e linha. O curso é hebdomadário. De novo: amanhã, às nove, na capela do Sobral. Vento, se Deus quiser, também tem.”',
          source('Aviso de alto-falante, escrito para este livro.'),
        ],
        q: 'Que conselho melhoraria esse aviso para quem escuta?',
        right: [
          'trocar a palavra menos conhecida',
          '“Hebdomadário” quer dizer semanal. Pelo ouvido, ninguém consulta o dicionário.',
        ],
        wrong: [
          [
            'começar pelo que há de mais novo',
            'O curso de amanhã é a novidade, e está na primeira frase.',
          ],
          ['dividir a frase mais comprida', 'A maior tem onze palavras e se diz de um fôlego.'],
          [
            'dizer um nome no lugar de “ele”',
            'Noel acabou de ser citado. Esse “ele” não confunde ninguém.',
          ],
          ['repetir no fim a hora e o lugar', 'O aviso já faz isso, a partir de “de novo”.'],
        ],
      },
      {
        text: [
          '“Boa noite! Está no ar o concurso de mágica. Peço silêncio. Peço também que ninguém pisque. O mágico mostra o chapéu vazio. Agora ele vai tirar dali, diante de todos, uma mão… de tinta azul, para pintar o coelho!”',
          source('Fala de locutor, escrita para este livro.'),
        ],
        q: 'Antes da pausa, os ouvintes riram, porque o som de duas palavras formou uma terceira. Para eles, o que ia sair do chapéu?',
        right: [
          'uma fruta que nasce no quintal',
          '“Uma mão” soa como “um mamão”. É uma cacofonia, e a pausa piorou tudo.',
        ],
        wrong: [
          [
            'um animal que mora no galinheiro',
            'O coelho é o único bicho da cena, e ninguém o confundiu.',
          ],
          [
            'um pedaço do corpo do ajudante',
            'É o que as palavras dizem ao pé da letra. O riso veio do som que elas têm juntas.',
          ],
          [
            'uma embalagem vazia de alumínio',
            'A latinha nasce de “ela tinha”, que não aparece aqui.',
          ],
          ['uma rua estreita e sem saída', 'A viela nasce de “vi ela”, que não aparece aqui.'],
        ],
      },
      {
        text: [
          '“Atenção, Belo Jardim! Hoje, às sete, a associação arruma a sede. Traga uma vassoura. Se tiver duas, traga também um vizinho. O telhado novo já chegou. Custou 23.916 reais e 47 centavos, e a rifa pagou tudo. Haverá café e bolo.”',
          source('Aviso escrito para este livro.'),
        ],
        q: 'O que Vicentina precisa consertar nesse aviso antes de ir ao microfone?',
        right: [
          'o número que ninguém vai guardar',
          'Experimente dizê-lo em voz alta. Para o ouvido, bastam “quase vinte e quatro mil reais”.',
        ],
        wrong: [
          [
            'a frase que não cabe no fôlego',
            'As frases são curtas. O que cansa é um pedaço de uma delas.',
          ],
          [
            'a palavra que nasce entre outras',
            'Lido devagar ou depressa, nenhum encontro forma uma palavra inesperada.',
          ],
          [
            'o eco de finais muito parecidos',
            '“Atenção” e “associação” rimam de longe. Para virar eco, faltam vizinhos.',
          ],
          [
            'o pronome que confunde as pessoas',
            'Não há nenhum “ele” à procura de dono nesse aviso.',
          ],
        ],
      },
      {
        text: [
          '“Duas mil laranjas amanheceram no calçadão da Gameleira. De onde vieram? Um senhor falou em chuva de laranja, e a feira riu. A guarda não sabia. Vieram de um caminhão de porta aberta: Darci estava lá às cinco e viu. Amanhã contamos para onde ele ia. Suco, já temos.”',
          source('Notícia falada, escrita para este livro.'),
        ],
        q: 'Diante da pergunta “De onde vieram?”, o programa resolveu',
        right: [
          'aceitar a versão de uma testemunha',
          'Darci viu, e o programa conta o caminhão como fato, com o nome de quem o viu.',
        ],
        wrong: [
          [
            'avisar que ainda não há resposta',
            'Quem não sabia era a guarda. O programa responde logo depois.',
          ],
          [
            'deixar a resposta para amanhã',
            'Para amanhã fica outra pergunta: aonde ia o caminhão.',
          ],
          [
            'oferecer duas versões ao ouvinte',
            'A chuva de laranja é citada, e a feira ri dela. O programa fica com o caminhão.',
          ],
          [
            'pedir a resposta a quem escuta',
            'A pergunta parece feita ao ouvinte, e é o locutor quem a responde.',
          ],
        ],
      },
      {
        text: [
          '— Foi o vento, claro. Hoje ele arrancou até o meu varal.',
          '— Às duas, eu estava na feira e não vi nada.',
          '— Aqui na esquina a placa está de pé.',
          '— Na minha também.',
          '— Então o carteiro vai se perder por onde?',
          source('Conversa escrita para este livro.'),
        ],
        q: 'Depois da notícia no alto-falante, os ouvintes conversaram assim. Que versão foi ao ar?',
        right: [
          'A placa caiu hoje, às duas, com o vento',
          'Sabem o quê, quando e por quê. Ficou faltando a rua, e cada um olha a sua esquina.',
        ],
        wrong: [
          [
            'A placa da rua Seis caiu às duas, com o vento',
            'Faltaria o dia. Mas a rua Seis estaria clara, e ninguém procuraria outra.',
          ],
          [
            'Caiu hoje, às duas, na rua Seis, com o vento',
            'Então a pergunta seria o que caiu. Eles já sabem que foi uma placa.',
          ],
          [
            'Hoje, às duas, caiu a placa da rua Seis',
            'Aqui falta a causa. A conversa sobre o vento engana, mas a dúvida é o lugar.',
          ],
          [
            'Vi ela cair hoje, às duas: a placa da rua Seis',
            '“Vi ela” faria rir, por causa da viela. E a rua teria nome.',
          ],
        ],
      },
    ],
  },
});
