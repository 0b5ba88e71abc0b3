/*
 * Assembles a review block about choosing the right genre for a public purpose, passing one
 * literal to topic and exporting the result. The reading compares oral genres in a picker whose
 * panels each hold a table, then sorts written genres by whom they address. The activities, open
 * questions and quiz reuse those distinctions in new situations, so a definition altered in one
 * place has to agree with the others. The reveal helper serves twice with different settings:
 * plain cases to analyse in the reading, and flip cards of true or false statements among the
 * activities.
 */
import { choice, heading, match, picker, reveal, source, table, topic } from '#book/write.ts';

/**
 * In genre-quiz each item has its own options, and answer is a zero-based index into that list
 * alone: 2 means 'Infográfico' in the first item but 'HQ' in the third, so reordering one list
 * affects just its own answer. The names in braces, such as {answer} and {why}, must survive
 * rewording. In match-game a pair is written term first, definition second. The quiz key has ten
 * letters for ten questions of five alternatives, so edit both together. Figures in explanations
 * derive from the passages: thirty-two pupils minus nine known voices gives the twenty-three
 * missing ones, and 9.000 litres makes nine tanks of a thousand.
 */
export default topic({
  id: 'b1',
  title: 'Bloco 1: a palavra em público',
  skills: ['LGGOA3C1', 'LGGOA3C2'],

  reading: [
    'O grêmio soube que a merenda vai diminuir. Um quer escrever à secretária, outra quer fazer cartaz, um terceiro quer reunir todo mundo. Quem tem razão? Depende do que se pretende. Este bloco retoma os Temas 01 e 02 para treinar a decisão mais importante: **escolher o gênero**.',
    picker('comp-tabs', {
      title: 'Compare os gêneros orais',
      items: [
        {
          emoji: '⚡',
          title: 'Debate',
          text: [
            table(
              ['Aspecto', 'No debate'],
              ['Quem fala', 'Dois lados, em turnos.'],
              ['Quem conduz', 'O moderador, ou mediador, que é neutro.'],
              ['Preparo', 'Estudar também as razões do adversário.'],
              ['Risco', 'Atacar a pessoa em vez da ideia.'],
            ),
          ],
        },
        {
          emoji: '🎓',
          title: 'Seminário',
          text: [
            table(
              ['Aspecto', 'No seminário'],
              ['Quem fala', 'Quem pesquisou; depois, o público.'],
              ['Quem conduz', 'O próprio expositor.'],
              ['Preparo', 'Entender o assunto e levar palavras-chave.'],
              ['Risco', 'Decorar o texto e travar na primeira pergunta.'],
            ),
          ],
        },
        {
          emoji: '🔵',
          title: 'Roda de conversa',
          text: [
            table(
              ['Aspecto', 'Na roda'],
              ['Quem fala', 'Todos, por igual.'],
              ['Quem conduz', 'Um facilitador, que também participa.'],
              ['Preparo', 'Uma boa pergunta inicial.'],
              ['Risco', 'Dois falarem por vinte.'],
            ),
          ],
        },
      ],
    }),
    'A roda tem raízes na educação popular e nas práticas de comunidades indígenas e quilombolas. O seminário pede cinco preparos: pesquisar em boas fontes, compreender a ponto de explicar de outro jeito, ordenar as partes, ilustrar com imagens e cronometrar.',
    'No debate, há uma jogada para experientes: a **concessão estratégica**. “É verdade que a horta dá trabalho, mas ela melhora a merenda.” Ao admitir o ponto justo do outro lado, você mostra que escutou e ganha crédito para o que vem depois do “mas”.',
    heading('Escrever para um ou para todos'),
    table(
      ['Gênero', 'A quem se dirige'],
      ['Carta formal', 'A uma autoridade, e só ela lê.'],
      ['Carta aberta', 'A um destinatário, diante de todos.'],
      ['Manifesto', 'À sociedade, que é convocada.'],
      ['Abaixo-assinado', 'A quem decide, com o peso de muitas assinaturas.'],
      ['Relatório', 'A quem precisa de dados e explicações completas.'],
    ),
    'O infográfico é **multimodal** e rápido. Fica claro quando usa ícones reconhecíveis, comparações com o cotidiano, cores de sentido fixo, setas que guiam a leitura e tamanhos de letra que destacam o principal. Mas ele resume: causas e dúvidas ainda precisam do texto longo.',
    'A HQ também não é um gênero menor. Ela serve para divertir, ensinar um procedimento, denunciar, adaptar livros e guardar a memória. Artistas indígenas a usam para contar as histórias dos seus povos com a própria voz.',
    reveal('casos-b1', {
      title: 'Dois casos para analisar',
      instruction: 'Pense na sua resposta antes de abrir a análise.',
      items: [
        {
          label: 'Caso 1',
          title:
            'A turma fez um debate para consolar um colega que perdeu a casa num incêndio. Por que deu errado?',
          text: 'O debate precisa de lados opostos, e ali não havia o que disputar. Uma roda deixaria o colega falar no tempo dele e o grupo oferecer ajuda.',
        },
        {
          label: 'Caso 2',
          title:
            'O grêmio entregou à diretora um texto que dizia “Levantem-se, estudantes!”. Ela perguntou: “E o que querem de mim?”.',
          text: 'Eles escreveram um manifesto, mas o entregaram como carta. Para a diretora, faltou uma solicitação precisa; para os estudantes, faltou publicar o texto.',
        },
      ],
    }),
  ],

  activities: [
    reveal('vf-container', {
      title: 'Verdade ou mito?',
      instruction: 'Decida de cabeça e só depois vire o cartão.',
      form: 'flip',
      crown: true,
      hints: ['👆 Clique para revelar'],
      items: [
        {
          title: '1. O moderador de um debate formal pode defender um dos lados.',
          text: '❌ **FALSO** — Os dois lados só confiam nas regras se ele for neutro.',
        },
        {
          title:
            '2. A roda de conversa tem raízes na educação popular e em comunidades indígenas e quilombolas.',
          text: '✅ **VERDADEIRO** — Sentar em círculo para decidir é bem mais antigo que a sala de aula.',
        },
        {
          title: '3. A HQ é um gênero leve, pouco adequado a assuntos sérios.',
          text: '❌ **FALSO** — Há quadrinhos sobre guerra, escravidão e luto.',
        },
        {
          title: '4. Decorar o texto é um bom jeito de preparar um seminário.',
          text: '❌ **FALSO** — Quem decora se perde se esquecer uma palavra; quem entende acha outra.',
        },
        {
          title: '5. O manifesto costuma usar “nós” e verbos no imperativo.',
          text: '✅ **VERDADEIRO** — Um grupo fala e chama os outros a agir.',
        },
        {
          title: '6. A sarjeta separa os quadros sem participar da narrativa.',
          text: '❌ **FALSO** — É nela que o leitor imagina o que não foi desenhado.',
        },
        {
          title: '7. O infográfico é um gênero multimodal.',
          text: '✅ **VERDADEIRO** — O sentido nasce da soma de palavras, números e imagens.',
        },
      ],
    }),
    match('match-game', {
      title: 'Ligue o gênero à definição',
      mascot: false,
      words: { right: '🏆 Parabens! Todos os pares corretos!' },
      pairs: [
        ['⚡ Debate', 'Posições opostas defendidas diante do público'],
        ['🎓 Seminário', 'Pesquisa que um expositor divide com a turma'],
        ['🔵 Roda de conversa', 'Construção coletiva entre iguais'],
        ['📢 Manifesto', 'Declaração pública que chama à ação'],
        ['📊 Infográfico', 'Texto, dados e imagem para informar depressa'],
      ],
    }),
    choice('genre-quiz', {
      title: 'Que gênero você usaria?',
      mascot: false,
      crown: false,
      words: {
        label: 'Situacao {n}:',
        right: '✅ **{answer}** — {why}',
        wrong: '❌ O mais indicado: **{answer}** — {why}',
        score: '',
      },
      items: [
        {
          text: 'Mostrar no mural, de modo rápido e visual, os números do abandono escolar no município.',
          options: ['Carta aberta', 'Manifesto', 'Infográfico', 'HQ', 'Debate'],
          answer: 2,
          why: 'Quem passa pelo corredor entende os dados sem parar muito.',
        },
        {
          text: 'A turma se dividiu entre liberar e proibir o celular na aula, e cada lado precisa defender a sua posição.',
          options: ['Roda de conversa', 'Debate', 'Seminário', 'Manifesto', 'Infográfico'],
          answer: 1,
          why: 'Duas teses contrárias pedem turnos e regras.',
        },
        {
          text: 'Contar ao 6º ano, com criatividade, a história da resistência dos povos indígenas da região.',
          options: ['Carta formal', 'Relatório científico', 'HQ', 'Manifesto', 'Ofício'],
          answer: 2,
          why: 'Personagens e imagens aproximam a história dos leitores mais novos.',
        },
        {
          text: 'Exigir publicamente uma biblioteca melhor, chamando alunos, professores e comunidade a apoiar.',
          options: [
            'Carta pessoal ao diretor',
            'Seminário sobre leitura',
            'Infográfico de dados',
            'Manifesto estudantil',
            'Roda de conversa fechada',
          ],
          answer: 3,
          why: 'Ele torna a exigência pública e procura aliados.',
        },
      ],
    }),
  ],

  questions: [
    {
      title: 'Decidir juntos',
      ask: 'Que gênero oral você escolheria para criar as regras da turma? Por quê?',
      hint: 'Pense em quem fica calado em cada formato. As pessoas cumprem melhor uma regra que venceu ou uma que ajudaram a escrever?',
    },
    {
      title: 'Escuta ativa',
      ask: 'Explique o que é escuta ativa usando uma conversa que você viveu.',
      hint: 'Procure um momento em que se sentiu compreendido. O que a outra pessoa fez, e o que deixou de fazer?',
    },
    {
      title: 'O desenho também diz',
      ask: 'Como os elementos visuais de uma HQ produzem sentido?',
      hint: 'Escreva “Já vou” em três balões de contornos diferentes e descreva o personagem de cada um.',
    },
    {
      title: 'Carta aberta e manifesto',
      ask: 'Em que a carta aberta e o manifesto se parecem, e em que diferem?',
      hint: 'Faça duas perguntas a cada texto: quem pode ler? De quem se espera uma resposta?',
    },
    {
      title: 'O lugar do texto longo',
      ask: 'Se o infográfico é tão rápido, por que ainda precisamos de textos longos?',
      hint: 'Imagine uma barra com o número de alunos que deixaram a escola. Liste o que ela não conta sobre eles.',
    },
    {
      title: 'Ceder para convencer',
      ask: 'Por que a concessão estratégica é uma técnica avançada?',
      hint: 'Complete “É verdade que…, mas…” e repare no quanto precisou conhecer o outro lado.',
    },
    {
      title: 'Um problema daqui',
      ask: 'Encontre um problema da sua comunidade e escreva sobre ele no gênero mais adequado.',
      hint: 'Pergunte a três vizinhos o que mais atrapalha o dia deles. Descubra quem pode resolver: esse leitor decide o gênero.',
    },
  ],

  quiz: {
    id: 'qb1',
    label: 'Bloco 1',
    key: 'CBCDCCBBBC',
    explanations: { right: 'Correto!', wrong: 'Errado.' },
    questions: [
      {
        text: [
          'Professora, no ano passado fizemos as regras da turma num debate, e foi animado. Ganharam o Tadeu e a Raimunda, que ganhariam até discussão com papagaio. Em abril, ninguém cumpria nada. Fui perguntar por quê. O Abel, que se senta atrás da coluna, pensou bastante e me respondeu: “Que regra?”. Desta vez eu queria as cadeiras em círculo. Somos trinta e dois, e eu conheço a voz de nove.',
          source('Mensagem escrita para este livro.'),
        ],
        q: 'O gênero se escolhe pelo que se quer alcançar. Para decidir as regras, a aluna propõe uma roda de conversa porque deseja',
        right: [
          'ouvir quem costuma ficar calado',
          'Faltam vinte e três vozes. Na roda, a palavra circula e chega até atrás da coluna.',
        ],
        wrong: [
          [
            'evitar que os mais falantes briguem',
            'Tadeu e Raimunda discutem bem, e até divertem a turma.',
          ],
          [
            'aproveitar a experiência de cada um',
            'A roda também serve para isso, mas ninguém ali conta o que viveu.',
          ],
          [
            'dar mais tempo a quem tem dúvida',
            'Abel pensou bastante, e não por dúvida: da regra ele nem soube.',
          ],
          [
            'terminar as regras antes de abril',
            'Abril foi quando se viu que as regras não valiam. A pressa não era o problema.',
          ],
        ],
      },
      {
        text: [
          'Igor sabia o texto de trás para a frente. “Entrevistamos trinta moradores do centro, e vinte e seis dormem mal por causa do barulho dos bares”, recitou. Palmas. Aí uma senhora levantou a mão: “Meu filho, e na zona rural, como é que se dorme?”. Igor procurou a frase. Voltou ao começo do parágrafo, foi até o fim, e ela não estava lá. “Trinta moradores do centro”, repetiu, mais baixo.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Quem decora um seminário guarda palavras, e não o que elas querem dizer. Para responder à senhora, bastava a Igor',
        right: [
          'admitir até onde a pesquisa foi',
          '“Isso nós não investigamos” é uma ótima resposta, e só a encontra quem entende o que fez.',
        ],
        wrong: [
          [
            'comparar o centro com o campo',
            'É o que ela pede, mas o grupo não tem um único dado do campo.',
          ],
          [
            'explicar a causa do sono ruim',
            'A causa está na frase decorada: os bares. A pergunta vai além dela.',
          ],
          [
            'dar o exemplo de um morador',
            'Os trinta são do centro, e ela quer saber de outro lugar.',
          ],
          ['repetir a frase com mais calma', 'Ele repetiu, e a resposta continuou fora dela.'],
        ],
      },
      {
        q: 'Num quadro, uma menina ergue o terçado diante de um coco; no seguinte, já bebe a água. O golpe não aparece em quadro nenhum, e o leitor o vê assim mesmo. Onde ele acontece?',
        right: [
          'Na sarjeta',
          'No vão entre os quadros, quem abre o coco é a imaginação do leitor.',
        ],
        wrong: [
          ['No recordatório', 'Nessa caixa falaria o narrador, e ele não conta nada.'],
          ['No balão', 'O balão traria a voz da menina.'],
          ['Na onomatopeia', 'Ela escreveria o barulho da lâmina no coco.'],
          ['Na linha cinética', 'Esse risco desenharia o movimento do braço.'],
        ],
      },
      {
        q: 'Contra o corte na merenda, o grêmio quer provar à Secretaria que seiscentas pessoas, com nome e sobrenome, apoiam o mesmo pedido curto. Que gênero usa?',
        right: ['Abaixo-assinado', 'Sua força é a quantidade de gente que assina.'],
        wrong: [
          ['Manifesto', 'Ele convocaria a sociedade, em vez de contar apoios para a Secretaria.'],
          ['Carta aberta', 'Ela pressiona pela argumentação em público, e pode ter um só autor.'],
          ['Relatório técnico', 'O relatório detalharia os efeitos do corte.'],
          ['Infográfico', 'Mostraria o número, sem os nomes que o comprovam.'],
        ],
      },
      {
        text: [
          'O senhor tem razão, seu Otoniel: sem o dinheiro que o menino traz da feira, falta gás em casa. São oitenta reais por semana, o senhor mesmo fez a conta. Guardem esse número. Somem o ano inteiro: a associação gasta o dobro disso com os fogos das festas. Se a família receber os oitenta e o menino voltar para a escola, alguém aqui vai sentir saudade de rojão?',
          source('Fala de um debate sobre trabalho infantil, escrita para este livro.'),
        ],
        q: 'A debatedora começa por uma concessão: admite um ponto do adversário. Com isso, ela consegue sobretudo',
        right: [
          'dar base a uma proposta',
          'O número de seu Otoniel vira o valor da ajuda que ela sugere. Depois de “o senhor tem razão”, fica difícil ele discordar.',
        ],
        wrong: [
          [
            'pôr em dúvida um dado',
            'Ao contrário: ela precisa dos oitenta reais, e por isso os confirma.',
          ],
          ['apontar um culpado', 'Os fogos da associação mostram de onde pode sair o dinheiro.'],
          [
            'fazer rir os indecisos',
            'A saudade de rojão pode arrancar um riso. Ela vem no fim, depois da conta.',
          ],
          ['encerrar uma discussão', 'Ela termina com uma pergunta, e espera a resposta.'],
        ],
      },
      {
        q: 'Cinco textos tratam do mesmo rio. Qual destas frases saiu de um manifesto?',
        right: [
          '“Defendamos juntos o nosso rio!”',
          'Um grupo fala e convoca os outros a agir: são as marcas do gênero.',
        ],
        wrong: [
          [
            '“Colhemos água em três pontos.”',
            'Também fala um “nós”, mas para registrar o que fez, como num relatório.',
          ],
          ['“Solicitamos a limpeza da margem.”', 'O pedido cortês é próprio da carta formal.'],
          ['“Enquanto isso, no fundo do rio…”', 'Assim fala o narrador de uma HQ.'],
          ['“Cada gota vale cem litros.”', 'Essa é a legenda de um infográfico.'],
        ],
      },
      {
        text: [
          '**Aldenora:** Minha filha, o cartaz ficou lindo. A gota eu entendi que é água, o vermelho eu entendi que é perigo, e a torneira, coitada, pinga até o rodapé. Agora, esse “9.000 litros por mês”, com letra de porta de loja, eu leio e fico na mesma. É muito?',
          '**Nilce:** É muito, dona Aldenora!',
          '**Aldenora:** A caixa lá de casa enche em dois dias. Dá quantas dela?',
          source('Conversa escrita para este livro.'),
        ],
        q: 'Um infográfico deve ser claro até para quem estudou pouco. Pela conversa, o que falta a esse?',
        right: [
          'Uma comparação com o cotidiano',
          '“Nove caixas-d’água de mil litros” diz a ela o que 9.000 litros não disseram.',
        ],
        wrong: [
          ['Um ícone fácil de reconhecer', 'A gota e a torneira foram entendidas na hora.'],
          ['Uma cor de sentido fixo', 'O vermelho já diz “perigo”.'],
          ['Uma letra maior no principal', 'O número se lê de longe. Difícil é imaginá-lo.'],
          ['Uma seta que guie a leitura', 'Ela percorreu o cartaz inteiro, da gota ao rodapé.'],
        ],
      },
      {
        text: [
          'Senhor prefeito, a medalha chegou, é bonita, e já a devolvi ao seu gabinete. Como na padaria me perguntaram se enlouqueci, respondo por aqui, que sai mais barato do que ir de porta em porta. A homenagem era pelos meus trinta anos de partos nesta cidade. Nesses trinta anos, fomos cinco parteiras. As outras quatro não receberam nem bilhete. No dia em que vierem cinco medalhas, busco a minha a pé.',
          source('Carta publicada num jornal, escrita para este livro.'),
        ],
        q: 'A carta formal é lida pela autoridade; a carta aberta, por todos. A parteira escolheu a carta aberta para',
        right: [
          'explicar uma decisão que tomou',
          'O prefeito já tinha a medalha de volta. Quem não entendia era a cidade, a começar pela padaria.',
        ],
        wrong: [
          [
            'cobrar uma promessa antiga',
            'Ela gostaria das cinco medalhas, mas ninguém as havia prometido.',
          ],
          ['agradecer uma homenagem', 'A medalha é bonita, e foi devolvida.'],
          [
            'reunir as colegas de profissão',
            'As quatro são lembradas como razão da recusa, sem convite nenhum.',
          ],
          [
            'contar a história do seu ofício',
            'Os trinta anos cabem numa frase, para dizer quantas eram.',
          ],
        ],
      },
      {
        q: 'No debate da escola, três alunos levantam a mão juntos. O moderador diz: “Primeiro a Eva, que ainda não falou; depois, o Ciro”. Que papel ele cumpre?',
        right: ['Distribuir a palavra', 'Ele organiza a vez, sem favorecer uma opinião.'],
        wrong: [
          ['Controlar o tempo', 'Nada foi dito sobre minutos.'],
          ['Apresentar a questão', 'O tema já estava em discussão.'],
          ['Resumir as posições', 'Ele não retoma ideia alguma.'],
          ['Manter o foco', 'Ninguém fugiu do assunto.'],
        ],
      },
      {
        text: [
          'Meu avô aparece na primeira página porque ri bonito, e porque tudo começa na mão dele. Da segunda em diante, é só mão: a que colhe o jenipapo ainda verde, a que rala, a que espreme no pano. Desenhei o caldo clarinho, quase água, e deixei um quadro inteiro vazio, que é a espera. Os meninos da aldeia reclamaram do vazio. No outro dia, apareceram pintados de preto até o pulso.',
          source('Depoimento de uma quadrinista indígena, escrito para este livro.'),
        ],
        q: 'Artistas indígenas usam a HQ com muitos propósitos. Nas páginas do depoimento, ela serve para',
        right: [
          'ensinar um modo de fazer',
          'Colher, ralar, espremer, esperar: os meninos leram e fizeram a tinta.',
        ],
        wrong: [
          ['guardar a memória de alguém', 'O avô abre a história, e logo só as mãos importam.'],
          [
            'divertir os leitores da aldeia',
            'Eles até reclamaram. O que os conquistou foi a tinta.',
          ],
          ['denunciar a perda de um costume', 'O costume vai muito bem, até o pulso.'],
          ['apresentar um povo a visitantes', 'Quem lê são os meninos de casa.'],
        ],
      },
    ],
  },
});
