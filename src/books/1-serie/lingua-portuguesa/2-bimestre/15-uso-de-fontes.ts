import { gaps, heading, list, table, topic } from '#book/write.ts';

export default topic({
  id: 'c15',
  title: 'Citação, paráfrase e plágio',
  skills: ['EM13LP12'],

  reading: [
    '“Todo mundo sabe que jovem não lê.” Todo mundo quem? Uma frase assim é **senso comum**: circula sem que ninguém a tenha conferido. Para ir além dela, você traz ao texto dados e ideias de fontes confiáveis e diz de onde vieram. É o que pede a habilidade EM13LP12.',
    'Vamos treinar com uma autora e um livro inventados, como são também os estudiosos citados nos exercícios. Na página 42 de uma obra de 2021, Marta Lima teria escrito: “Vieira fazia do púlpito um tribunal.”',
    table(
      ['Uso', 'Como fica'],
      ['**Citação direta**', 'Para Lima (2021, p. 42), “Vieira fazia do púlpito um tribunal”.'],
      [
        '**Paráfrase**',
        'Segundo Lima (2021), o pregador usava os sermões para julgar a sociedade.',
      ],
      ['**Plágio**', 'Na minha opinião, Vieira fazia do púlpito um tribunal.'],
    ),
    'A citação direta leva **aspas, autor, ano e página**. Guarde-a para quando as palavras exatas importam: uma definição, uma lei, um verso. A paráfrase, ou citação indireta, dispensa as aspas, mas não o autor e o ano. Costuma ser preferida porque mostra que você entendeu, mantém a sua voz e permite encurtar ou simplificar. No fim do trabalho, a **referência** completa dá também o título e a editora.',

    heading('As caras do plágio'),
    list(
      '**Integral**: copiar um texto inteiro.',
      '**Parcial**: copiar um trecho, sem aspas nem fonte.',
      '**Em mosaico**: colar pedaços de várias fontes.',
      '**Conceitual**: tomar a ideia de alguém, com outras palavras, sem dar crédito.',
      '**Autoplágio**: entregar como novo um trabalho seu já apresentado.',
    ),
    'Há ainda a paráfrase infiel. Se a autora disse *alguns* e você escreve *todos*, ou se ela disse *talvez* e você escreve *com certeza*, o nome dela está assinando o que ela nunca disse.',

    heading('O verbo também fala'),
    'Os **verbos de dizer** contam o que a fonte faz. *Afirma* é neutro. *Defende* mostra uma posição sustentada com razões. *Contesta* indica discordância. *Admite* é reconhecer a contragosto. *Supõe* marca uma hipótese. *Alega* avisa que você desconfia.',

    heading('O sanduíche'),
    'Não abandone a citação no meio do parágrafo. Primeiro **apresente** a fonte, depois **cite**, por fim **comente**, ligando-a à sua tese. O recheio é dos outros; o pão é seu.',
    'Cada apoio serve a um fim. O **dado numérico** mostra o tamanho de um problema; a **voz do especialista** explica; a **lei** mostra um direito; o **depoimento** dá um rosto; o **fato histórico** revela a origem. Quanto mais uma afirmação surpreende, acusa ou mede, mais ela precisa de fonte.',
  ],

  activities: [
    gaps('c15', {
      title: 'Escolha o verbo de dizer',
      crown: false,
      items: [
        {
          text: 'Depois de muito negar, o diretor ___ que errou a conta.',
          answer: 'admite',
          wrong: ['contesta', 'supõe'],
          why: 'Ele reconhece a contragosto.',
        },
        {
          text: 'A historiadora ___ essa data: para ela, a vila é mais antiga.',
          answer: 'contesta',
          wrong: ['defende', 'admite'],
          why: 'Ela discorda.',
        },
        {
          text: 'Ainda sem provas, o biólogo ___ que a espécie seja nova.',
          answer: 'supõe',
          wrong: ['demonstra', 'comprova'],
          why: 'Por ora é uma hipótese.',
        },
        {
          text: 'A empresa ___ que não sabia de nada, mas assinou o aviso.',
          answer: 'alega',
          wrong: ['prova', 'ensina'],
          why: 'O verbo mostra a desconfiança de quem escreve.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escolha uma frase de outro livro da escola. Escreva-a como citação direta e como paráfrase, com as indicações necessárias.',
      hint: 'Autor e ano ficam nas primeiras páginas do livro. Para parafrasear, leia, feche o volume e conte a ideia em voz alta; só então escreva. Abra de novo e confira se você não aumentou nada.',
    },
    {
      ask: 'Entreviste alguém da escola sobre a merenda e escreva um parágrafo em sanduíche com uma frase dessa pessoa.',
      hint: 'Antes da frase, diga quem é a pessoa e por que vale ouvi-la. Escolha o verbo de dizer pelo jeito como ela falou. Depois das aspas, escreva o que aquilo prova para a sua opinião.',
    },
  ],

  quiz: {
    id: 'q15',
    key: 'CEADBEACD',
    questions: [
      {
        q: 'Você escreveu que uma vaga na escola é algo garantido a toda criança, e não um favor. Que tipo de fonte sustenta melhor essa afirmação?',
        right: [
          'Um artigo de lei',
          'Para afirmar que algo é direito, cita-se a norma que o assegura.',
        ],
        wrong: [
          [
            'Um estudo médico',
            'A voz do especialista explica um fenômeno, mas não cria um direito.',
          ],
          ['Um fato histórico', 'Mostraria a origem da situação.'],
          ['Um depoimento', 'Daria um rosto ao problema.'],
          ['Um dado numérico', 'Ele mediria quantas estão fora da escola, sem provar a garantia.'],
        ],
      },
      {
        q: 'Tiago lê a teoria original de uma socióloga, explica-a com palavras inteiramente suas e a apresenta como descoberta dele. Que tipo de plágio cometeu?',
        right: ['Conceitual', 'As frases são dele, mas a ideia tem dona e ficou sem crédito.'],
        wrong: [
          ['Parcial', 'Nenhum trecho foi transcrito.'],
          ['Em mosaico', 'Há uma fonte só, e nada foi colado.'],
          ['Autoplágio', 'O trabalho reaproveitado não era dele.'],
          ['Integral', 'Ele não copiou o texto inteiro.'],
        ],
      },
      {
        q: 'Uma autora inventada, Reis, escreveu em 2019: “Vieira criticou alguns colonos.” Qual versão é uma paráfrase fiel e com crédito?',
        right: [
          'Houve colonos que o padre censurou (Reis, 2019).',
          'As palavras mudam, o sentido fica, e a fonte aparece.',
        ],
        wrong: [
          [
            'Para Reis (2019), o jesuíta era inimigo de toda a colônia.',
            'A crítica a alguns virou guerra contra todos.',
          ],
          [
            'Segundo Reis (2019), certos colonos atacaram Vieira.',
            'Inverteu-se quem critica e quem é criticado.',
          ],
          [
            'Sabe-se que o pregador repreendeu parte dos colonos.',
            'O sentido ficou, mas a autora sumiu.',
          ],
          [
            'Para Reis (2019, p. 8), “Vieira criticou alguns colonos”.',
            'Está correta, mas é citação direta.',
          ],
        ],
      },
      {
        q: 'Complete mostrando que a pesquisadora sustenta a ideia com convicção e com razões: “Apoiada em dez anos de dados, Souza _____ que a merenda melhora o aprendizado.”',
        right: ['defende', 'Indica uma posição assumida e argumentada.'],
        wrong: [
          ['supõe', 'Reduziria a conclusão a uma hipótese.'],
          ['admite', 'Sugere que ela reconhece o fato a contragosto.'],
          ['alega', 'Passaria ao leitor a sua desconfiança.'],
          ['contesta', 'Diria que ela discorda da ideia.'],
        ],
      },
      {
        q: 'Num trabalho, lê-se: Segundo Prado (p. 18), “o rio é a rua do ribeirinho”. O que falta junto dessa citação direta?',
        right: [
          'O ano',
          'A data acompanha o sobrenome e leva à obra certa na lista de referências.',
        ],
        wrong: [
          ['A página', 'Ela está entre parênteses.'],
          ['O autor', 'O sobrenome Prado o identifica.'],
          ['O título', 'O título fica na referência, no fim do trabalho.'],
          ['A editora', 'Ela só aparece na lista final de referências.'],
        ],
      },
      {
        q: 'O trecho de um engenheiro é fácil de entender, mas ocupa vinte linhas, e Ana só tem cinco. Ela decide parafrasear. Que vantagem da paráfrase pesou na escolha?',
        right: ['Reduzir o tamanho', 'Com as próprias palavras, ela diz a ideia em menos espaço.'],
        wrong: [
          ['Ajustar a linguagem', 'O trecho já era fácil de entender.'],
          ['Mostrar que entendeu', 'A paráfrase faz isso, mas o aperto de Ana era de espaço.'],
          ['Manter a própria voz', 'É outra vantagem, que não resolve a falta de linhas.'],
          ['Juntar vários autores', 'Há uma única fonte.'],
        ],
      },
      {
        q: '“Falta esporte no bairro. ‘Quadra fechada é rua cheia’ (Melo, 2022, p. 9). Ou seja, sem lugar para jogar, o jovem fica na calçada.” Que parte do sanduíche ficou faltando?',
        right: [
          'Apresentar a autora',
          'A frase chega de repente, sem que se diga quem é Melo e por que ouvi-la.',
        ],
        wrong: [
          ['Comentar a citação', 'A frase aberta por “ou seja” liga a citação à tese.'],
          ['Marcar a fala alheia', 'As aspas estão no lugar.'],
          ['Declarar a opinião', 'A primeira frase faz isso.'],
          ['Indicar a origem', 'Sobrenome, ano e página foram dados.'],
        ],
      },
      {
        q: 'Um linguista inventado, Paz, escreveu em 2020: “Algumas gírias talvez entrem no dicionário.” Um aluno registrou: “Para Paz (2020), é possível que todas as gírias sejam dicionarizadas.” Qual é a falha?',
        right: ['Generalizou o caso', '“Algumas” virou “todas”, e o autor assina o que não disse.'],
        wrong: [
          ['Aumentou a certeza', '“É possível” conserva a dúvida do “talvez”.'],
          ['Omitiu o crédito', 'Autor e ano estão indicados.'],
          ['Esqueceu as aspas', 'A paráfrase as dispensa.'],
          ['Inverteu a ideia', 'Nas duas versões, as gírias rumam ao dicionário.'],
        ],
      },
      {
        q: 'Numa redação sobre a escola, qual destas frases mais precisa vir acompanhada de fonte?',
        right: [
          'Quem mora longe falta mais.',
          'A frase compara grupos, e o leitor vai querer saber quem contou.',
        ],
        wrong: [
          [
            'O recreio deveria durar trinta minutos.',
            'O número faz parte de uma proposta, que pede argumento.',
          ],
          ['O ano letivo tem quatro bimestres.', 'Isso todo leitor da escola já sabe.'],
          ['Em 2023, mudei de turno duas vezes.', 'O próprio autor é a testemunha.'],
          ['Educar é acender uma lamparina.', 'Uma imagem poética não é fato a conferir.'],
        ],
      },
    ],
  },
});
