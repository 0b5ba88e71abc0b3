/*
 * Puts together the chapter on why memes and rumours spread, with two activities instead of a
 * single one: a form in which the student composes a meme, and a bar chart comparing the reach of
 * three texts. The argument runs through all the parts: the reading names strong emotion, quick
 * reading and participation, then adds the platform's amplification, and the chart and quiz give
 * cases in which these can be told apart. The content is literal data, built once on import and
 * exported through topic. Topic, sheet and barChart all receive the same id, 'c05', so it has to
 * be changed in three places.
 */
import { barChart, callout, heading, sheet, source, table, topic } from '#book/write.ts';

/**
 * In sheet, the placeholders in text come from two places: {template} and {legenda} are keys of
 * fields, while {sinal} and {modelo} are named only inside the template options. Each option
 * therefore carries both extra strings; choosing “Ninguém pediu” supplies 🦗 and the three-line
 * model. Bar values are plain numbers in thousands, a unit stated only in the instruction: 90
 * against 14 for the correction and 61 for its meme version. In the last quiz item, B and C share
 * “Marque um amigo” and C is the longest, so neither the invitation nor brevity explains 85
 * against 410.
 */
export default topic({
  id: 'c05',
  title: 'Por que isto se espalha?',
  skills: ['EM13LP36', 'EM13LP45'],

  reading: [
    'Às 10h, Kelvin manda a foto de um pão com formato de capivara. Às 10h20, ela volta com chapéu. Às 11h, de óculos, na prefeitura, casada com um croissant. À noite, um desconhecido de Campina Grande manda a Kelvin a capivara e pergunta: “Já viu essa?”',
    'Um **meme** é uma ideia que se copia mudando. A cópia que diverte continua; a que cansa desaparece. Parece a evolução dos seres vivos, com a diferença de que aqui a mutação é feita de propósito, e em quarenta minutos.',
    heading('O empurrão'),
    'Um texto **viraliza** quando muita gente o repassa em pouco tempo. Três coisas ajudam: emoção forte, leitura rápida e espaço para pôr algo seu. Falta uma, que não depende do autor. A **plataforma** decide o que mostrar, em que ordem e a quantas pessoas. Seu programa observa o que prende o público e oferece mais do mesmo. É a **amplificação**.',
    'A máquina não pergunta se é verdade. Ela conta quantos pararam. Um boato que assusta e uma capivara de pão passam pela mesma porta. Por isso, uma desmentida bem escrita pode perder para a mentira que corrige: ela informa, e quase nunca espanta.',
    table(
      ['O que ajuda a espalhar', 'No meme', 'Na desinformação'],
      ['Emoção forte', 'Riso', 'Medo, raiva'],
      ['Leitura rápida', 'Uma imagem', 'Um título em maiúsculas'],
      ['Participação', '“Faça o seu”', '“Repasse a dez pessoas”'],
    ),
    callout(
      'O freio é seu',
      'Repassar é votar para que aquilo apareça a mais gente. Comentar com raiva também conta como voto. Se for denunciar, descreva; não compartilhe.',
    ),
  ],

  activities: [
    sheet('c05', {
      title: 'Oficina de memes',
      instruction:
        'Escolha um template, que é o molde do meme, e escreva a sua legenda. O alvo pode ser uma situação, ou você.',
      live: true,
      look: 'poster',
      fields: {
        template: {
          label: 'Template',
          empty: 'Escolha um template primeiro!',
          options: [
            {
              text: 'Expectativa × realidade',
              sinal: '🏰 ⛺',
              modelo: 'Expectativa: [o plano]\nRealidade: [o que houve]',
            },
            {
              text: 'Ninguém pediu',
              sinal: '🦗',
              modelo: 'Ninguém:\nAbsolutamente ninguém:\n[quem faz a coisa sem ser chamado]:',
            },
            {
              text: 'Duas portas',
              sinal: '🚪 🚪',
              modelo: 'Porta 1: [o que eu devia fazer]\nPorta 2: [o que eu fiz]',
            },
            {
              text: 'Aula de história',
              sinal: '🏺',
              modelo: 'Historiadores do futuro: [o que eles vão achar]\nA verdade: [o que era]',
            },
            {
              text: 'Manual de instruções',
              sinal: '🔧',
              modelo: 'Passo 1: [fácil]\nPasso 2: [fácil]\nPasso 3: [impossível]',
            },
          ],
        },
        legenda: {
          label: 'Sua legenda',
          example: 'Eu, às 6h50, com o ônibus na esquina',
          empty: '(escreva sua legenda acima...)',
          lines: 2,
        },
      },
      text: ['{sinal}', '{legenda}', '{template}', '{modelo}'],
    }),
    barChart('c05', {
      title: 'Três textos, uma tarde',
      instruction: 'Em milhares de pessoas; números inventados. Toque em cada barra.',
      bars: [
        {
          label: 'Viram o boato',
          value: 90,
          text: 'Uma foto antiga de rua alagada, com a frase “É AGORA”. Muitos comentaram só para brigar, e cada briga levou o boato a mais gente.',
        },
        {
          label: 'Viram a correção',
          value: 14,
          text: 'Trazia a data da foto e o nome do fotógrafo. Era exata, calma e comprida.',
        },
        {
          label: 'Viram o meme da correção',
          value: 61,
          text: 'A mesma informação, agora com a capivara de pão segurando um calendário: “Esta foto já sabe votar”.',
        },
      ],
      source: 'Exemplo inventado para este livro.',
    }),
  ],

  questions: [
    {
      ask: 'Transforme uma informação útil e sem graça, como o horário do posto de saúde, em algo que as pessoas queiram repassar. Sem mentir.',
      hint: 'Dê ao dado um corpo. Para dizer que o lixo seco passa na quarta, alguém desenhou uma lata de terno, pronta para a festa da quarta-feira. Depois confira: quem visse só o desenho saberia o dia?',
    },
    {
      ask: 'As plataformas deveriam mostrar menos um texto só porque ele provoca raiva? Apresente um motivo a favor, um contra e a sua posição.',
      hint: 'Procure um caso que atrapalhe cada lado. Um boato violento provoca raiva. A denúncia de uma injustiça também. Como uma regra distinguiria as duas sem alguém que as lesse?',
    },
  ],

  quiz: {
    questions: [
      {
        text: [
          'Meu tio encontra uma mentira por noite. Não copia nem comenta. Liga para a minha avó, faz voz de locutor e inventa outra, maior: “Últimas notícias: a capivara assumiu a prefeitura!” Ela ri até tossir. No grupo, ninguém sabe do que os dois estão falando.',
          source('Postagem escrita para este livro.'),
        ],
        q: 'O efeito da atitude do tio é',
        right: [
          'divertir a família.',
          'A mentira que ele achou fica onde estava. O que chega à avó é uma brincadeira que ninguém toma por notícia.',
        ],
        wrong: [
          ['amplificar a mentira.', 'Ele não a repassa, e o grupo nem a conhece.'],
          ['desmentir o boato.', 'Nada é corrigido. Ele muda de assunto com arte.'],
          ['assustar os vizinhos.', 'Os vizinhos não ouvem o telefonema.'],
        ],
      },
      {
        q: 'A comparação de um meme com um ser vivo se apoia em uma semelhança: nos dois casos, há cópias que',
        right: [
          'variam, e algumas continuam.',
          'Cópia, mudança e permanência de poucas: é a ideia de evolução levada para as figurinhas.',
        ],
        wrong: [
          [
            'melhoram a cada geração.',
            'Evoluir não é melhorar. Muita variação piora a piada e some.',
          ],
          ['repetem fielmente a primeira.', 'Se fossem fiéis, a capivara nunca ganharia óculos.'],
          [
            'dependem de um criador.',
            'O meme tem muitos autores, e ninguém costuma lembrar o primeiro.',
          ],
        ],
      },
      {
        text: [
          '**Engenheira:** Havia um botão. Chamavam de “temperatura”.',
          '**Jornalista:** E o que ele fazia?',
          '**Engenheira:** Subia a temperatura, subiam as calúnias, subiam os minutos.',
          '**Jornalista:** Alguém mandou baixar?',
          '**Engenheira:** Mandaram pintar o botão de azul.',
          source('Entrevista inventada.'),
        ],
        q: 'A entrevista denuncia um sistema que',
        right: [
          'promove calúnias de propósito.',
          'Sabiam o que o botão fazia e só lhe mudaram a cor.',
        ],
        wrong: [
          [
            'ignora o conteúdo do que promove.',
            'Muitos sistemas são assim. Neste, havia um botão para o conteúdo.',
          ],
          [
            'esconde dos usuários o que mede.',
            'Pode até esconder, mas a engenheira fala do que ele faz subir.',
          ],
          ['perde o público para os concorrentes.', 'Os minutos subiam.'],
        ],
      },
      {
        text: [
          table(
            ['Versão do aviso', 'Repasses'],
            ['A. “Solicita-se a destinação correta do resíduo lipídico.”', '3'],
            ['B. “Cuide bem do óleo! Marque um amigo.”', '85'],
            ['C. “Óleo frio na garrafa, garrafa no posto, terça-feira. Marque um amigo.”', '410'],
          ),
          source('Dados inventados.'),
        ],
        q: 'O que mais contribuiu para a diferença entre as versões B e C foi',
        right: [
          'a clareza da informação.',
          'B e C convidam do mesmo jeito. Só a C diz o que fazer, onde e quando.',
        ],
        wrong: [
          ['o convite à participação.', 'Ele está nas duas, com as mesmas palavras.'],
          ['a emoção provocada.', 'Nenhuma das duas assusta ou comove.'],
          ['a brevidade do texto.', 'A C é a mais longa das três.'],
        ],
      },
    ],
  },
});
