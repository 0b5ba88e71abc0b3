/*
 * Builds one chapter of a Portuguese course, on how the grammar of a rumour gives it away, as a
 * single object passed to topic() and exported as the default. The helper calls nested in it run
 * first, because JavaScript evaluates arguments before the call, so topic() receives plain strings
 * mixed with the helpers' results. The reading names five habits on one sample rumour; the gap
 * activity then repairs a notice that shows such habits, and the quiz tests them on new texts.
 * There is no state or logic here: the dependencies lie in the wording, where later parts reuse
 * terms and numbers set earlier.
 */
import {
  barChart,
  callout,
  gaps,
  heading,
  list,
  markedText,
  source,
  table,
  topic,
} from '#book/write.ts';

/**
 * Marks in the sample read [[words|key]], and the key must exist in notes: [[Encham|ordem]] pairs
 * with notes.ordem. Without a bar the words themselves are the key, so notes.amanhã needs its
 * accent. The chart's group has one hundred people, so percentages equal heads: 75 sharers minus
 * 18 openers gives the 57 quoted just after it, and changing a bar breaks that sum. The
 * curiosity's 15.625 is 5 to the sixth. In the quiz table, even if all 15 sharers had opened the
 * text, 21 of the 36 openers did not share, which is why that option alone is provable.
 */
export default topic({
  id: 'c03',
  title: 'Notícias falsas: a língua do boato',
  skills: ['EM13LP07', 'EM13LP43'],

  reading: [
    'Hoje vamos estudar um bicho. Ele não tem dono, não envelhece e se reproduz pela ponta do dedo. Eis um exemplar, criado em cativeiro para esta aula:',
    markedText('exemplar', {
      title: 'Exemplar nº 1',
      instruction: 'Toque em cada parte marcada.',
      text: [
        '“Gente, [[acabaram de me avisar|dono]]: [[amanhã]] vão cortar a água [[daqui]] por vinte dias! [[Encham|ordem]] tudo hoje! Repassem, porque [[isso não vai sair no jornal|vacina]].”',
      ],
      notes: {
        dono: 'Quem avisou? A frase não conta, e você não tem a quem perguntar.',
        amanhã: 'Leia em março ou em outubro: o corte será sempre amanhã.',
        daqui: 'Daqui de onde? De onde quer que o leitor esteja.',
        ordem: 'Pronto, você ganhou uma tarefa. Quem enche balde não confere notícia.',
        vacina: 'Esperto: se o jornal não der nada, até o silêncio parece confirmar.',
      },
    }),
    'Na 1ª série, você aprendeu a conferir um boato: olhar a data, procurar a fonte, buscar a imagem. Isso exige tempo e, às vezes, internet. A gramática vem antes e não gasta bateria. Dá para reconhecer o bicho pelo canto.',
    table(
      ['Hábito do boato', 'Como a gramática explica'],
      [
        '**Não envelhece**',
        '“Hoje”, “amanhã” e “daqui” são **dêiticos**: só ganham sentido na situação em que são ditos.',
      ],
      [
        '**Não tem dono**',
        'Em “acabaram de me avisar” e “vão cortar”, o **sujeito indeterminado** esconde a fonte dentro do verbo.',
      ],
      ['**Não duvida**', 'Nenhum “talvez”, nenhum “parece”. O botão da certeza está no máximo.'],
      ['**Dá ordens**', '“Encham” e “repassem” estão no **imperativo**.'],
      ['**Já vem vacinado**', 'Anuncia que vão calar a notícia, e a falta de prova vira prova.'],
    ),
    'Um parente próximo canta “todo mundo sabe que…”. No lugar da prova, ele põe uma multidão.',

    heading('O título correu sozinho'),
    'Num grupo de cem pessoas, alguém publicou a notícia “Cidade ficará vinte dias sem água”. Acompanhe o que aconteceu com ela:',
    barChart('titulo', {
      title: 'Do grupo inteiro…',
      unit: '%',
      bars: [
        {
          label: 'Leram o título',
          value: 92,
          text: 'Ele aparece sozinho no meio da conversa. Não é preciso querer ler.',
        },
        {
          label: 'Abriram o texto',
          value: 18,
          text: 'Essas pessoas descobriram que a cidade sem água ficava em outro país.',
        },
        {
          label: 'Repassaram',
          value: 75,
          text: 'O dedo respondeu ao título. O texto ficou esperando.',
        },
      ],
      source: 'Exemplo inventado para este livro: nenhuma pesquisa mediu esses números.',
    }),
    'Faça a conta. Mesmo que os 18 leitores tenham repassado, outras 57 pessoas passaram adiante um texto que não abriram. O que os 18 sabiam e os 57 não? A resposta está na barra do meio.',

    heading('Como fala quem apurou'),
    'O jornalismo também trabalha com o que ainda não sabe. A diferença é que avisa:',
    list(
      '**Atribuição**: “segundo a companhia de águas”. A informação ganha dono, e você sabe a quem cobrar.',
      '**Futuro do pretérito**: “o cano teria rompido”. Foi o que contaram, e falta confirmar.',
      '**Data e lugar**: “na quarta, 12 de maio, no bairro Bosque”.',
    ),
    'Cuidado com a imitação. Um texto em que tudo “teria” e “estaria” pode ser um boato de gravata.',

    heading('Corrigir sem dar carona'),
    'Em 1947, os psicólogos Gordon Allport e Leo Postman notaram que o boato cresce quando o assunto importa muito e a informação é pouca. Rir de quem acreditou não ajuda. Informar, sim.',
    'Só que repetir a mentira para negá-la também a deixa mais conhecida. Por isso um bom **desmentido** funciona como sanduíche: a verdade em cima, o boato no meio, uma vez só, e a verdade embaixo.',
    callout(
      'O sanduíche, montado',
      '“A água chega normalmente a todos os bairros, informou hoje, 11 de maio, a companhia. Um áudio que fala em vinte dias de corte é falso. Ninguém precisa estocar: o abastecimento continua igual.”',
    ),
  ],

  activities: [
    gaps('conserto', {
      title: 'Conserte o aviso',
      instruction:
        'O corte de luz é verdadeiro, mas o aviso canta como boato. Dê a ele o que falta.',
      items: [
        {
          text: '___ vai desligar a energia para trocar um poste.',
          answer: 'A companhia de luz',
          wrong: ['Um pessoal de lá', 'Quem manda nisso'],
          why: 'Agora há a quem perguntar.',
        },
        {
          text: 'O desligamento será ___, das 8h às 11h.',
          answer: 'na terça, 4 de agosto',
          wrong: ['amanhã sem falta', 'um dia desses'],
          why: 'Quem ler na quarta saberá que já passou.',
        },
        {
          text: 'Ficam sem luz as casas ___.',
          answer: 'da rua da Olaria',
          wrong: ['aqui de perto', 'do nosso lado'],
          why: '“Aqui” muda de lugar com o leitor; a Olaria fica onde está.',
        },
        {
          text: 'Ainda não se sabe se vai chover: o serviço ___ para quinta.',
          answer: 'pode passar',
          wrong: ['com certeza passa', 'já passou'],
          why: 'Ninguém manda na chuva, e o verbo reconhece isso.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escreva um boato inofensivo sobre a merenda, com os cinco hábitos do bicho. Depois faça o desmentido em forma de sanduíche. Os dois ficam no caderno.',
      hint: 'Para aquecer, alguém inventou: “Avisaram que amanhã os cachorros da praça vão dar aula. Levem osso!” Sublinhe nele cada hábito. Falta algum? Então já sabe o que não esquecer no seu.',
    },
    {
      ask: 'A rádio recebe a notícia de que a balsa vai parar de atravessar. Ainda não há confirmação, e muita gente precisa se programar. Que frase o locutor deve dizer?',
      hint: 'Observe como um médico fala antes de o exame ficar pronto. Ele separa o que já sabe, o que não sabe e quando terá a resposta. Em que tempo estão os verbos dele?',
    },
    {
      ask: 'Que notícia falsa encontraria a sua cidade prontinha para acreditar? O que a escola poderia explicar antes que ela chegasse?',
      hint: 'Boato é semente, e procura terra preparada. Pense num assunto que preocupa muita gente e sobre o qual quase ninguém recebe informação clara. Não cite pessoas.',
    },
  ],

  curiosities: [
    '📅 “Amanhã” é a palavra preferida do boato: nunca fica velha e nunca chega.',
    '👽 Em 1938, uma peça de rádio sobre marcianos assustou gente nos EUA. Depois exageraram o susto.',
    '🧮 Cinco amigos repassam a cinco cada um, e assim por diante: no sexto salto, são 15.625.',
    '🐔 O boato foi ouvir a galinha. Ela não respondeu. Manchete: “Galinha não nega”.',
    '😴 Ficou em dúvida? Deixe a mensagem dormir uma noite. Boato detesta esperar.',
  ],

  quiz: {
    questions: [
      {
        text: [
          '“Avisaram que amanhã vão fechar a ponte daqui. Repassem!”',
          'Mirtes leu, achou graça e mandou a mensagem a quarenta parentes.',
          '— Mas aqui não tem ponte — disse o marido.',
          '— Não tem.',
          '— E quem foi que avisou?',
          '— Sei lá.',
          '— Você acreditou nisso?',
          '— Claro que não. Só fiz o que pediram.',
          source('Cena inventada para este livro.'),
        ],
        q: 'A atitude de Mirtes mostra a força de qual palavra do boato?',
        right: ['“Repassem”'],
        wrong: [['“Avisaram”'], ['“Amanhã”'], ['“Daqui”']],
      },
      {
        text: [
          'A balsa de Itacoatiara parou no meio do rio na quarta-feira, dia 14, com 36 pessoas a bordo. O motor teria engolido uma rede de pesca. Segundo a empresa, ninguém se feriu, e os passageiros seguiram de canoa. Genésio Prado levava quatro patos para o casamento da irmã. Na edição de ontem, este jornal disse que eram galinhas. Eram patos, e chegaram na hora do bolo.',
          source('Notícia fictícia, escrita para este livro.'),
        ],
        q: 'Com a forma “teria engolido”, o jornal',
        right: ['avisa que a informação é incerta.'],
        wrong: [
          ['aponta quem deu a informação.'],
          ['diz de quando é a informação.'],
          ['corrige uma informação já publicada.'],
        ],
      },
      {
        q: 'Nenhum jornal publicou nada sobre o assunto. Em qual destas frases esse silêncio serve de prova ao boato?',
        right: ['“O jornal não vai contar que a vacina acabou.”'],
        wrong: [
          ['“Todo mundo leu no jornal que a vacina acabou.”'],
          ['“Já avisaram ao jornal que a vacina acabou.”'],
          ['“Corram e contem ao jornal que a vacina acabou.”'],
        ],
      },
      {
        text: [
          'Uma turma de Bragança publicou, num grupo de cem colegas, a chamada “Escola vai proibir mochila”. Era um teste. Quem abrisse o texto leria, na primeira linha: “Brincadeira! Conte até aqui quem leu.”',
          table(
            ['O que fizeram', 'Pessoas'],
            ['Viram a chamada', '80'],
            ['Abriram o texto', '36'],
            ['Repassaram a chamada', '15'],
          ),
          source('Experiência inventada para este livro.'),
        ],
        q: 'Os números permitem afirmar que',
        right: ['a maioria dos que abriram o texto não repassou a chamada.'],
        wrong: [
          ['a maioria dos que repassaram a chamada não abriu o texto.'],
          ['a maioria dos que viram a chamada abriu o texto.'],
          ['a maioria dos que viram a chamada a repassou depois.'],
        ],
      },
      {
        text: [
          'Uma mensagem que corre em Cametá diz que o leite da merenda leva cola. É falso. O leite é o mesmo de sempre e foi examinado ontem, informa a nutricionista Edvânia Luz. Quem se assustou fez bem em perguntar, e a cozinha está aberta a visitas.',
          source('Desmentido de um caso inventado.'),
        ],
        q: 'Para não ajudar a espalhar o boato, esse desmentido precisa',
        right: ['mudar a ordem das informações.'],
        wrong: [
          ['citar o boato menos vezes.'],
          ['tratar melhor quem acreditou.'],
          ['dizer quem confirmou a verdade.'],
        ],
      },
    ],
  },
});
