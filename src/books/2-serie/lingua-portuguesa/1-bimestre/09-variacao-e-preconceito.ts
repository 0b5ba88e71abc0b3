/*
 * Builds a lesson on language variation and the prejudice attached to it, with the Portuguese text
 * held inline, and exports it as one default value. The block helpers and the sorting activity run
 * first, as arguments, and topic() receives their results, so the lesson is assembled when the
 * module loads. The transcript that opens the reading feeds later sections: “tocano” and “os
 * banco” return as examples of levels, and the laughter at Gaspar leads to the terms for prestige
 * and stigma. The activity and quiz then apply those levels and terms to mostly new examples, so a
 * change of definition in the reading reaches them too.
 */
import { callout, figure, heading, list, sortZones, source, table, topic } from '#book/write.ts';

/**
 * The id c09 recurs as the first argument of sortZones and inside quiz-c09-1, so renumbering
 * touches all three. In the zones, placement is the answer key: “vi-o, vi ele” counts as
 * morphosyntactic because it sits in that items array. In the quiz, right is one pair of answer
 * and explanation, while wrong is a list of such pairs. Explanations lean on details of their
 * passage, so edit both together. In the question on the lost “d”, “segundo” and “mundo” keep the
 * sound, which rules out all “nd” words, and “eu vendo” rules out the present tense; only the
 * gerund remains.
 */
export default topic({
  id: 'c09',
  title: 'Variação e preconceito linguístico',
  skills: ['EM13LP10'],

  reading: [
    'Custódia gravou um minuto do clube e escreveu tudo, palavra por palavra, sem consertar nada. Na reunião seguinte, leu em voz alta.',
    table(
      ['Quem', 'O que disse'],
      ['Dirce', 'Cês viram a chave? Deixei ela aqui.'],
      ['Iuri', 'A galinha já tá tocano.'],
      ['Gaspar', 'Os banco da frente tá molhado.'],
      ['Querubina', 'Vamo começar, gente.'],
    ),
    source('Transcrição escrita para este livro.'),
    'Houve uma risada só, e foi em “os banco”. Gaspar pediu a palavra. “O manual também não gosta de ‘deixei ela’. Manda dizer ‘deixei-a’. Por que ninguém riu da professora?” Dirce pôs-se a procurar a chave com enorme interesse.',

    heading('O que varia'),
    'A língua varia em **níveis** diferentes.',
    list(
      'No **fonético**, mudam os sons: *tocando*, *tocano*.',
      'No **lexical**, mudam as palavras: a bolinha de gude é *peteca* para muitos acreanos e *ximbra* para muitos alagoanos.',
      'No **semântico**, muda o sentido. Sena Madureira convidou Penedo para uma partida de peteca. Penedo trouxe a de penas.',
      'No **morfossintático**, mudam a forma das palavras e o modo de combiná-las: *os bancos*, *os banco*.',
    ),

    heading('Onde se ouve o plural?'),
    figure('09-bancos.svg', {
      alt: 'Três bancos com palavras pintadas. No do manual, “os bancos” tem uma bandeirinha em cada palavra. No de Gaspar, “os banco” tem uma só, sobre “os”, e uma galinha ocupa o outro lugar. No francês, “les bancs” também tem uma só, sobre “les”.',
      caption: 'A bandeirinha mostra onde o ouvido percebe que há mais de um banco.',
    }),
    'Gaspar marca o plural uma vez, no começo, e segue viagem. É regra: “o bancos” ele não diz. O francês falado faz parecido. *Banc* e *bancs* soam iguais, e quem avisa é o artigo, *le* ou *les*. Ninguém acha que falta escola aos franceses.',

    heading('Quem ri de quem'),
    'A risada, então, não veio da gramática. Veio da imagem que se faz de quem fala assim. Chama-se **variedade de prestígio** a das pessoas com mais escola e mais poder, e **variedade estigmatizada** a de quem teve menos das duas coisas.',
    'A **norma-padrão** é outra coisa: o modelo dos manuais, que nem Dirce segue o dia inteiro. Vale a pena aprendê-la, porque as leis, as provas e os contratos estão escritos nela. O preconceito começa quando ela vira régua de gente.',
    callout(
      'Dois minutos de escuta',
      'Anote, de uma conversa ou do rádio, três formas que um manual mudaria. De qual delas se costuma rir? E quem costuma usá-la?',
    ),
  ],

  activities: [
    sortZones('c09', {
      title: 'Em que nível varia?',
      instruction: 'Toque em cada par. Depois, no nível em que as duas formas se separam.',
      zones: [
        { emoji: '👂', label: 'Fonético', items: ['mulher, muié', 'outro, otro'] },
        { emoji: '🏷️', label: 'Lexical', items: ['tangerina, mexerica', 'menino, guri'] },
        {
          emoji: '💭',
          label: 'Semântico',
          items: [
            'camisola: aqui, para dormir; em Portugal, para sair',
            'propina: aqui, suborno; em Portugal, taxa da faculdade',
          ],
        },
        {
          emoji: '🧩',
          label: 'Morfossintático',
          items: ['nós vamos, nós vai', 'vi-o, vi ele'],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Vire a cena do avesso: numa sala em que todos dizem “os banco”, chega alguém que diz “os bancos”. Conte o que acontece.',
      hint: 'Imagine que a fala de Gaspar esteja na televisão, nos contratos e na boca do prefeito. O recém-chegado só quer um copo d’água e pede “dois copos”. Comece pelo silêncio que vem depois. Quem ri primeiro? O que ele faz da próxima vez que tem sede?',
    },
    {
      ask: 'Escute uma criança pequena e anote um “erro” dela que obedeça a uma regra.',
      hint: 'Há crianças que dizem “eu fazi”. Compare com “comi” e “bebi”: elas descobriram um padrão e o aplicaram a todos os verbos. Ninguém lhes ensinou isso. Que outras palavras a sua pequena falante trataria do mesmo jeito? Se não houver criança por perto, lembre uma história da família.',
    },
  ],

  quiz: {
    id: 'quiz-c09-1',
    questions: [
      {
        text: [
          'O meu genro chia no *s* e chama mexerica de bergamota. Com isso me acostumei em uma semana. Ontem perguntei pela minha irmã. “Levei ela ao baile”, ele disse. “Levei-a”, corrigi. E ele, muito espantado: “A senhora também? A que horas?”',
          source('Diário escrito para este livro.'),
        ],
        q: 'A correção feita pela sogra atinge uma variação de nível',
        right: [
          'morfossintático, o das formas',
          '“Levei ela” e “levei-a” usam formas diferentes do pronome, em lugares diferentes da frase.',
        ],
        wrong: [
          ['fonético, o dos sons', 'É o do “s” chiado, que ela já perdoou.'],
          ['lexical, o do vocabulário', 'É o da mexerica e da bergamota, assunto encerrado.'],
          [
            'semântico, o dos sentidos',
            'Houve um mal-entendido, e divertido. Mas o que ela corrigiu foi a forma do pronome.',
          ],
        ],
      },
      {
        text: [
          'Na pensão, Rômulo me fez dizer “porta” três vezes. Na terceira, chamou a irmã para ouvir. Pensei: pronto, vou ter de mudar de cidade. Aí ele perguntou se na minha família todos punham a língua naquele lugar, e desenhou a minha boca num guardanapo, com setas. Hoje quis “verde”. Amanhã é dia de “carne”.',
          source('Carta escrita para este livro.'),
        ],
        q: 'Diante da fala de quem escreve, Rômulo mostra',
        right: [
          'curiosidade',
          'Ele compara, desenha e marca a próxima palavra. Quer saber como se faz aquele som.',
        ],
        wrong: [
          [
            'deboche',
            'Foi o que ela temeu quando a irmã apareceu. O guardanapo com setas mudou a cena.',
          ],
          ['impaciência', 'Ele pede três vezes, e ainda volta no dia seguinte.'],
          ['vergonha', 'O desconforto é dela, e passa. Rômulo está à vontade.'],
        ],
      },
      {
        text: [
          table(
            ['Iuri disse', 'Iuri também disse'],
            ['“Tô vendeno rifa.”', '“Eu vendo rifa.”'],
            ['“A sopa tá ferveno.”', '“Cheguei em segundo.”'],
            ['“Ela vem correno.”', '“Que mundo pequeno!”'],
          ),
          source('Anotações escritas para este livro.'),
        ],
        q: 'Nessas anotações, o som do “d” desaparece',
        right: [
          'no gerúndio dos verbos',
          '“Vendeno”, “ferveno”, “correno”: é o verbo em andamento. Em “eu vendo”, o “d” volta.',
        ],
        wrong: [
          [
            'em todas as palavras com “nd”',
            'Parece, até se ler a segunda coluna: “vendo”, “segundo” e “mundo” o conservam.',
          ],
          ['no presente dos verbos', '“Eu vendo” está no presente, e lá o “d” se ouve muito bem.'],
          [
            'nas palavras mais compridas',
            '“Segundo” tem três sílabas, como “ferveno”, e não perdeu nada.',
          ],
        ],
      },
      {
        text: [
          'Mirtes, 61 anos, veio de Penedo para cuidar dos números da loja. “As conta não fecha”, avisou na primeira manhã. O gerente piscou para o sócio: “Essa aí assina com o polegar”. Ela pôs sobre a mesa o diploma de contadora, o erro do mês passado e o café dele, nessa ordem.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'A partir de uma frase de Mirtes, o gerente julgou a sua',
        right: [
          'escolaridade',
          'Assinar com o polegar é o gesto de quem não aprendeu a escrever. O diploma respondeu a isso.',
        ],
        wrong: [
          ['origem', 'Ela veio de outra cidade, mas o comentário não olha para o mapa.'],
          ['idade', 'Os 61 anos estão no texto, e não na piada.'],
          [
            'honestidade',
            'Quando a conta não fecha, alguém pode desconfiar. O gerente riu de outra coisa.',
          ],
        ],
      },
      {
        q: 'A fala das pessoas com mais escola e mais poder, admirada por quem a ouve, recebe o nome de',
        right: [
          'variedade de prestígio',
          'O prestígio vem do lugar que essas pessoas ocupam na sociedade.',
        ],
        wrong: [
          [
            'norma-padrão',
            'Essa é o modelo dos manuais. Na boca de alguém, ela quase nunca aparece inteira.',
          ],
          ['variedade estigmatizada', 'É o contrário: a que costuma ser malvista.'],
          [
            'registro formal',
            'O registro muda com a ocasião, e qualquer pessoa pode subir ou descer o seu.',
          ],
        ],
      },
    ],
  },

  curiosities: [
    'Em “Os Lusíadas”, Camões escreveu “frauta”, e não “flauta”. Quase quinhentos anos depois, ainda ninguém o mandou de volta à escola. 🎶',
    'Há mapas em que as linhas não separam países, e sim palavras: de um lado se diz de um jeito, do outro, de outro. São as isoglossas. 🗺️',
    'Grave um minuto da sua voz e escreva tudo, com cada “né” e cada “tipo”. Você vai conhecer alguém que mora na sua boca. 🎙️',
  ],
});
