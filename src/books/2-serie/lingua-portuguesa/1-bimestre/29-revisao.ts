/*
 * Builds the chapter that revises the whole two-month unit, using one invented note about a slow
 * kitchen timer as the text every topic is applied to. The reading presents the note and a table
 * of five questions to ask of it, and the activity then opens those same five blocks with one line
 * per earlier topic. The quiz leaves the note behind and mixes skills from different blocks over
 * new passages. Everything is literal data evaluated once on import and passed to a single outer
 * call. The activity makes sense only after the reading, because its lines quote the note and its
 * characters without introducing them again.
 */
import { callout, figure, heading, list, reveal, source, table, topic } from '#book/write.ts';

/**
 * The five blocks appear in the figure's alt text, the table and the reveal items, in the same
 * order, so rename or move one in all three. Labels cover topics 1 to 28 once each, and every
 * block has one bullet per topic: 5 + 6 + 5 + 4 + 8 = 28. The reading tells students to find a
 * topic's number from its block, so bullets must stay in topic order; in the third block, the
 * fourth bullet is topic 19. The note's minute lasts sixty-eight seconds, which is where Gaspar's
 * eight seconds come from. The first three quiz questions cross two pairs of terms, giving four
 * combinations with one correct.
 */
export default topic({
  id: 'c29',
  title: 'Revisão do bimestre',
  skills: ['EM13LP05', 'EM13LP07', 'EM13LP10', 'EM13LP12', 'EM13LP26', 'EM13LP27', 'EM13LP28'],

  reading: [
    'Consta em ata: “Às dezoito e dez, Iuri abriu a galinha com uma colher”.',
    'O timer do clube chacoalhava havia semanas. Lá dentro, dobrado em oito, estava um papel.',
    callout(
      'A quem abrir',
      'Não me conserte. Cada minuto meu tem sessenta e oito segundos. Vítor gagueja, e as frases dele ficavam sempre pela metade. Agora chegam ao fim. Talvez vocês já não precisem disso. Quem me acertar deve pagar o bolo. *D., 1998*',
    ),
    source('Bilhete escrito para este livro.'),
    'Gaspar calculou quanto tinha falado de graça naqueles anos e, pela primeira vez, não reclamou de nada. Alguém perguntou quem era D. A professora Dirce procurava a chave. Estava na mão dela.',

    heading('Um papel, cinco olhares'),
    'A noite era de revisão, e o papel bastou. Nestes dois meses, você aprendeu a olhar para um texto de cinco lados.',
    figure('29-mapa.svg', {
      alt: 'No centro, uma galinha amarela de brinquedo, com um papel dobrado no bico. Dela saem cinco caminhos. Levam a um balão de fala, uma lupa, um livro aberto, um sinal de parágrafo e uma pena de escrever.',
      caption: 'Em que caminho você andaria de olhos fechados? E qual evitou até hoje?',
    }),
    table(
      ['Bloco', 'O que pergunta ao texto'],
      ['Argumentar', 'O que ele defende, e com que razões?'],
      ['As palavras por dentro', 'Que palavra pequena faz um trabalho grande?'],
      ['Ler e escrever', 'O que posso concluir, encurtar, transformar?'],
      ['Textos que obrigam', 'Quem deve fazer o quê, e até quando?'],
      ['O século XIX', 'Quem conta, e como quer que eu veja?'],
    ),
    'Abra os blocos na atividade deste tópico. Em cada linha há um tópico do bimestre, de volta por um minuto. Um minuto de galinha.',
    callout(
      'Onde reler',
      'Leia só a palavra em negrito e diga o resto sem olhar. Se a frase não vier, o número do tópico está no título do bloco. Você acaba de achar o que estudar.',
    ),
  ],

  activities: [
    reveal('c29', {
      title: 'O bilhete, visto de cinco lados',
      instruction: 'Antes de abrir um bloco, faça você a primeira pergunta ao bilhete.',
      words: { count: '{seen} de {total} blocos abertos', done: '🐔 Os cinco lados. Trrrim!' },
      items: [
        {
          label: 'Tópicos 1 a 5',
          title: 'Argumentar',
          text: [
            list(
              '**Contexto.** D. escreve a quem ainda não nasceu. Por isso conta quem é Vítor.',
              '**Artigo.** Para o mural, faltariam um gancho e o nome inteiro.',
              '**Movimentos.** “Talvez vocês já não precisem disso” é uma concessão.',
              '**Falácias.** “Hoje, oito segundos. Amanhã, oito horas!”, disse Gaspar, e escorregou na ladeira.',
              '**Papéis.** Quem cuida do tempo responde pela igualdade. A galinha a diminuiu ou aumentou?',
            ),
          ],
        },
        {
          label: 'Tópicos 6 a 11',
          title: 'As palavras por dentro',
          text: [
            list(
              '**Modalização.** “Talvez” baixa a certeza. Sem ele, a galinha já estaria aposentada.',
              '**Verbos modais.** Em “deve pagar o bolo”, *dever* obriga. Em “Vítor deve ter uns quarenta anos”, calcula.',
              '**Ordem.** Primeiro o pedido, depois a razão. Ao contrário, alguém já estaria com a chave de fenda.',
              '**Variação.** Se D. tivesse escrito “os minuto”, a ideia seria tão boa quanto é.',
              '**Etimologia.** *Minuto* vem do latim e quer dizer “miúdo”.',
              '**Registro.** Nada de “solicita-se”. É uma galinha falando com amigos.',
            ),
          ],
        },
        {
          label: 'Tópicos 12, 13 e 18 a 20',
          title: 'Ler e escrever',
          text: [
            list(
              '**Fontes.** Houve mesmo um Vítor? Abra as atas de 1998, e não todas.',
              '**Resumo.** “Um relógio atrasado de propósito dá tempo a quem precisa.”',
              '**Dissertação.** Daí se tira uma tese: tratar todos do mesmo modo nem sempre é justo.',
              '**Leitura.** Quem é D. não está escrito. Há uma letra, uma chave e um silêncio.',
              '**Gêneros.** Num verbete, “galinha” teria corda e mola. Vítor ficaria de fora.',
            ),
          ],
        },
        {
          label: 'Tópicos 14 a 17',
          title: 'Textos que obrigam',
          text: [
            list(
              '**Regras.** Há proibição e há sanção, com cobertura de chocolate. E se a galinha se acertar sozinha? Lacuna.',
              '**Leis.** Uma regra vale até que outra a revogue. Esta tem vinte e tantos anos de vigência.',
              '**Pedidos.** Quem quiser o minuto de volta que o requeira, com uma razão que se possa conferir.',
              '**Atas.** “Em tempo: a galinha fica como está.”',
            ),
          ],
        },
        {
          label: 'Tópicos 21 a 28',
          title: 'O século XIX',
          text: [
            list(
              '**Romantismo.** Vítor diria a frase inteira à lua.',
              '**Realismo.** D. juraria que foi por bondade, e contaria sem querer quantos debates ganhou.',
              '**Naturalismo.** O vapor da sopa decidiria o debate.',
              '**Parnasianismo e Simbolismo.** Um poema descreveria a galinha, pena por pena. O outro, o eco do trrrim.',
              '**Paródia.** “De segundo em segundo, a galinha atrasa o mundo.”',
              '**Conto.** Acabaria na chave, sem dizer de quem é a letra.',
              '**Comparação.** Entre dois relógios, o critério pode ser a hora certa. Ou a hora justa.',
              '**Folhetim.** “D. era…” (Continua na quinta.)',
            ),
          ],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Um relógio que muda para todos por causa de um só: é justo? Responda em quatro frases, uma delas com ressalva.',
      hint: 'Compare com outro caso. Uma rampa entrou no cinema por causa de uma cadeira de rodas. Desde então, sobem por ela carrinhos de bebê, malas e um contrabaixo. E se a rampa ocupasse a única saída? Aí já há uma ressalva. Qual seria a da galinha?',
    },
    {
      ask: 'Escolha um texto de cinco linhas e faça-lhe uma pergunta de cada bloco. Em qual você ficou sem assunto?',
      hint: 'Com um bilhete de rifa: quem promete o quê (obrigar), que palavra adoça (“apenas”), o que se pode concluir do número 0007? Para o século XIX, ponha alguém a contar o sorteio: um apaixonado, um vaidoso, uma casa inteira. O bloco mais difícil é um bom lugar para começar a estudar.',
    },
  ],

  quiz: {
    id: 'quiz-c29-1',
    questions: [
      {
        text: [
          '— Talvez a biblioteca pudesse emprestar também guarda-chuvas.',
          '— Para os livros seria bom: em março, dois romances chegaram aqui nadando. Mas quem levar um guarda-chuva tem de trazê-lo de volta, e seco, como qualquer outro volume.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'A resposta da bibliotecária reúne',
        right: [
          'uma concessão e uma obrigação',
          'Ela aceita a ideia e, com “tem de”, diz o que será exigido.',
        ],
        wrong: [
          [
            'uma concessão e uma dúvida',
            'A primeira metade está certa. O “talvez”, porém, é de quem fez a proposta.',
          ],
          [
            'uma refutação e uma obrigação',
            'O “mas” parece anunciar um não. O que vem é uma condição, e os guarda-chuvas passam.',
          ],
          [
            'uma refutação e uma dúvida',
            'Os romances molhados dão razão à proposta, e quem responde não hesita.',
          ],
        ],
      },
      {
        text: [
          '**Sala de ensaio.** O piano pode ser tocado por qualquer pessoa, menos de luvas. A porta se fecha às dez, salvo na noite de São João. Os tambores podem passear aos domingos; se voltarem molhados, quem os levou fica um mês no triângulo. Quem toca a flauta lava a flauta, ou na outra semana toca pente.',
          source('Regulamento escrito para este livro.'),
        ],
        q: 'O que a regra da flauta contém?',
        right: [
          'Uma obrigação e uma sanção',
          'Lavar é o dever. O pente é o que acontece a quem não o cumpre.',
        ],
        wrong: [
          ['Uma obrigação e uma exceção', 'É a regra da porta: fecha-se às dez, salvo numa noite.'],
          [
            'Uma permissão e uma sanção',
            'É a dos tambores: podem sair, e o triângulo espera por quem os molhar.',
          ],
          ['Uma permissão e uma exceção', 'É a do piano: qualquer um, menos de luvas.'],
        ],
      },
      {
        text: [
          'Não sou homem de recuar. Quando a trovoada começou, apertei a moeda do meu avô, que na família passa de pai para filho e nunca se gasta. Deitei-me debaixo da mesa, por ser mais fresco, e fechei os olhos, por respeito. Passou. Fiz o mesmo nas onze trovoadas seguintes, e todas foram embora. Que moeda!',
          source('Conto escrito para este livro.'),
        ],
        q: 'Sem perceber, o narrador usa',
        right: [
          'uma falsa causa e revela medo',
          'As trovoadas passariam sem moeda nenhuma. E ninguém procura o fresco de olhos fechados.',
        ],
        wrong: [
          [
            'uma falsa causa e revela avareza',
            'A moeda não se gasta, por costume da família. Debaixo da mesa, o motivo é outro.',
          ],
          [
            'um apelo à tradição e revela medo',
            'O avô está na história da moeda. A prova do narrador são as trovoadas que passaram.',
          ],
          [
            'um apelo à tradição e revela avareza',
            'Guardar a moeda é herança. O que ele defende, porém, é que ela espanta trovão.',
          ],
        ],
      },
      {
        text: [
          'Ó feira da minha infância, em que terra distante acharei outra manhã como as tuas? Havia suor, e peixe, e gritos. Na banca do Lino brilhava um vaso de cobre, de curvas perfeitas. Passava, vago, um cheiro de alecrim. Nada disso me prendeu. Foi ali, sob as mangueiras, que a vi sorrir, e a própria tarde parou para olhá-la.',
          source('Trecho escrito para este livro.'),
        ],
        q: 'O trecho imita sobretudo a escrita',
        right: [
          'romântica',
          'Saudade de uma terra distante, amor à primeira vista e uma tarde que para: tudo é idealizado.',
        ],
        wrong: [
          ['naturalista', 'O suor e o peixe passam numa frase, e a moça nem os sente.'],
          [
            'parnasiana',
            'O vaso de curvas perfeitas seria o poema inteiro. Aqui, é deixado na banca.',
          ],
          ['simbolista', 'O alecrim vago é uma sugestão. Logo depois, porém, o trecho diz tudo.'],
        ],
      },
      {
        text: [
          '**Fala de Gilda:** Em dez reuniões, a sopa esfriou em oito. Então, que se jante antes do debate. Dirão que, de barriga cheia, o público dorme. Gaspar janta às cinco e não dormiu nunca. Só não vale para a final: nesse dia, ninguém consegue engolir nada.',
          '**Ata:** Gilda informou que a sopa esfriou em oito de dez reuniões e propôs jantar antes dos debates. À objeção do sono, respondeu com o exemplo de Gaspar.',
          source('Textos escritos para este livro.'),
        ],
        q: 'Ao resumir a fala, a ata deixou de fora',
        right: [
          'a ressalva',
          'A final era o limite da proposta. Pela ata, haverá sopa também nesse dia.',
        ],
        wrong: [
          ['o dado', 'São as oito sopas frias, e estão na ata.'],
          ['a conclusão', 'Jantar antes: a ata a registra como proposta.'],
          ['a resposta à objeção', 'Gaspar e a sua insônia foram conservados.'],
        ],
      },
    ],
  },

  curiosities: [
    'O segundo tem esse nome porque é a segunda divisão da hora. A primeira é o minuto. A terceira é Gaspar pedindo só mais um. ⏱️',
    '“Respeito” vem de um verbo latino que queria dizer “olhar de novo”. Revisar, então, é um jeito de respeitar o que se leu. 👀',
    'Explique um tópico em voz alta a uma planta. Ela não interrompe, e você mesmo ouve em que frase se perdeu. Depois, regue-a. 🪴',
  ],
});
