import { barChart, callout, heading, sheet, source, table, topic } from '#book/write.ts';

export default topic({
  id: 'c05',
  title: 'Por que isto se espalha?',
  skills: ['EM13LP36', 'EM13LP45'],

  reading: [
    'Às 10h, Kelvin manda a foto de um pão com formato de capivara. Às 10h20, ela voltou com chapéu. Às 11h, de óculos, na prefeitura, casada com um croissant. À noite, um desconhecido de Campina Grande manda a Kelvin a capivara e pergunta: “Já viu essa?”',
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
        'Escolha um molde e escreva a sua legenda. O alvo pode ser uma situação, ou você.',
      live: true,
      look: 'poster',
      fields: {
        molde: {
          label: 'Molde',
          options: [
            {
              text: 'Expectativa × realidade',
              imagem: 'Expectativa: [o plano] / Realidade: [o que houve]',
            },
            {
              text: 'Ninguém:',
              imagem: 'Ninguém: / Absolutamente ninguém: / [quem faz a coisa sem ser chamado]:',
            },
            {
              text: 'Duas portas',
              imagem: 'Porta 1: [o que eu devia fazer] / Porta 2: [o que eu fiz]',
            },
            {
              text: 'Aula de história',
              imagem: 'Historiadores do futuro: [o que eles vão achar] / A verdade: [o que era]',
            },
            {
              text: 'Manual de instruções',
              imagem: 'Passo 1: [fácil] / Passo 2: [fácil] / Passo 3: [impossível]',
            },
          ],
        },
        legenda: {
          label: 'Sua legenda',
          example: 'Eu, às 6h50, com o ônibus na esquina',
          lines: 2,
        },
      },
      text: ['{molde}', '{imagem}', '{legenda}'],
    }),
    barChart('c05', {
      title: 'Dois textos, uma tarde',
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
          'Meu tio é contra a mentira. Toda noite ele encontra uma, copia inteira, escreve “ABSURDO!!!” e manda para seis grupos. Ontem a vizinha agradeceu a informação.',
          source('Postagem escrita para este livro.'),
        ],
        q: 'O efeito da atitude do tio é',
        right: [
          'amplificar a mentira.',
          'Ele a leva inteira a seis grupos. O “ABSURDO!!!” vai junto, e a vizinha leu só o resto.',
        ],
        wrong: [
          ['desmentir o boato.', 'Para desmentir, faltou dizer o que é verdade e como se sabe.'],
          ['denunciar o autor.', 'O autor nem é citado. Quem assina o envio agora é o tio.'],
          ['divertir a família.', 'O tom é de indignação, e a vizinha levou tudo a sério.'],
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
          '**Engenheira:** O sistema mostra mais o que faz as pessoas ficarem.',
          '**Jornalista:** E se o que as faz ficar for uma calúnia?',
          '**Engenheira:** Ele mede minutos.',
          '**Jornalista:** Então ele prefere a calúnia?',
          '**Engenheira:** Ele não prefere. É esse o problema.',
          source('Entrevista inventada.'),
        ],
        q: 'Na última fala, o problema apontado pela engenheira é que o sistema',
        right: [
          'ignora o conteúdo do que promove.',
          '“Não prefere” quer dizer que a verdade não entra na conta. Só os minutos entram.',
        ],
        wrong: [
          [
            'esconde dos usuários o que mede.',
            'Pode até esconder, mas ela acaba de dizer o que ele mede.',
          ],
          [
            'favorece de propósito as calúnias.',
            'É a suspeita do jornalista, que ela corrige: não há propósito.',
          ],
          [
            'perde usuários para os concorrentes.',
            'A conversa é sobre fazer as pessoas ficarem, e nisso ele tem êxito.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Versão do aviso', 'Repasses'],
            ['A. “Solicita-se o descarte correto do óleo.”', '3'],
            ['B. “Óleo na pia entope a rua inteira.”', '85'],
            ['C. “Óleo na pia entope a rua inteira. Marque o vizinho da fritura!”', '410'],
          ),
          source('Dados inventados.'),
        ],
        q: 'O que mais contribuiu para a diferença entre as versões B e C foi',
        right: [
          'o convite à participação.',
          'A informação é a mesma. A C dá ao leitor algo para fazer, e cada marcação é um repasse.',
        ],
        wrong: [
          ['a clareza da informação.', 'Nisso B e C empatam, pois a primeira frase é igual.'],
          ['a emoção provocada.', 'O susto da rua entupida já estava na B.'],
          ['a brevidade do texto.', 'A C é a mais longa das três, e foi a mais repassada.'],
        ],
      },
    ],
  },
});
