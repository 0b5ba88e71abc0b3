import { figure, heading, list, order, steps, topic } from '#book/write.ts';

export default topic({
  id: 'c10',
  title: 'Curadoria: pesquisar é escolher',
  skills: ['EM13LP32'],

  reading: [
    'Kelly digitou “Amazônia”, abriu o primeiro resultado e copiou três parágrafos. Iago fez uma pergunta, juntou seis textos, jogou fora três e explicou por que ficou com os outros. Ela fez uma busca. Ele fez **curadoria**: o trabalho de escolher, comparar e organizar informações com critério, como quem monta uma exposição.',
    steps(
      '**Recortar** o tema até virar uma pergunta.',
      '**Buscar** em lugares variados: biblioteca, internet, pessoas.',
      '**Selecionar** o que é confiável e responde à pergunta.',
      '**Comparar** as fontes entre si.',
      '**Sintetizar** com as próprias palavras, dando as referências.',
    ),

    heading('Do oceano ao copo'),
    figure('10-funil.svg', {
      alt: 'Um funil de quatro faixas, da mais larga à mais estreita: castanha; preço da castanha; em Xapuri; nos últimos 5 anos.',
      caption: 'Cada faixa do funil é um recorte.',
    }),
    '“Castanha” é assunto para uma vida. Para caber num bimestre, recorte o **aspecto** (o preço), o **lugar** (Xapuri), o **período** (os últimos cinco anos) e, se preciso, o **grupo** (os coletores). Recortar é pesquisar menos coisas para saber mais.',

    heading('Quando as fontes conversam'),
    list(
      '**Coincidência**: as fontes dizem o mesmo. Veja se uma não copiou a outra.',
      '**Complementaridade**: uma acrescenta o que falta na outra. Junte as peças.',
      '**Contradição**: não podem estar ambas certas. Examine data, método e interesse.',
    ),
    'Dez páginas que repetem a mesma nota valem por uma: há **dependência** entre elas, e não confirmação. E uma fonte antiga pode ter sido apenas superada por outra mais nova, numa **atualização**. Comparar assim é o centro da habilidade EM13LP32.',
    'Um conjunto equilibrado reúne olhares diferentes: o **dado oficial**, o **estudo acadêmico**, a **reportagem**, o **depoimento** de quem vive a situação e a **posição da parte interessada**, como uma empresa. Equilíbrio não é dar à mentira o mesmo espaço que ao fato; é não esquecer ninguém que tenha algo verdadeiro a dizer.',

    heading('O fichamento'),
    'Para cada fonte, faça uma ficha com autor, título, data, página e o que interessa. Se copiar, ponha aspas: é **citação direta**. Se redisser um trecho a seu modo, é **paráfrase**. Se reduzir o texto inteiro ao essencial, é **resumo**. Se der sua opinião, marque que é **comentário**. Apresentar palavras ou ideias alheias como suas é **plágio**, mesmo com sinônimos.',
    'Por fim, volte à fonte e confira o resumo, seja ele seu, de um colega ou de um programa de computador. Resumos traem de cinco maneiras: omitem uma ressalva, acrescentam o que não havia, generalizam, invertem a relação entre os fatos ou trocam o dono da fala.',
  ],

  activities: [
    order('c10', {
      title: 'A pesquisa de Iago',
      instruction: 'Em que ordem ele fez cada coisa?',
      items: [
        'Trocou “Amazônia” por uma pergunta sobre o açaí de Feijó.',
        'Juntou seis textos, da biblioteca e da cooperativa.',
        'Descartou três, que não tinham autor nem data.',
        'Viu em que os três restantes concordavam e discordavam.',
        'Escreveu a resposta e listou as referências.',
      ],
    }),
  ],

  questions: [
    {
      ask: 'Passe o tema “lixo” pelo funil até chegar a uma pergunta que você consiga responder em duas semanas.',
      hint: 'Acrescente um recorte por linha e, a cada passo, pergunte onde acharia a resposta. Você chegou ao fundo quando souber dizer com quem vai falar e o que vai contar ou observar.',
    },
    {
      ask: 'Pergunte a duas pessoas, em separado, como foi a maior alagação ou seca de que se lembram. Compare os relatos.',
      hint: 'Divida a página em três colunas: o que as duas disseram, o que só uma disse e aquilo em que discordam. Para a última coluna, pense em que documento poderia tirar a dúvida.',
    },
  ],

  quiz: {
    id: 'q10',
    key: 'CEADBEACD',
    questions: [
      {
        q: 'Mara já tem uma pergunta e nove textos sobre o igarapé do bairro. Hoje ela descartou quatro, sem autor ou fora do assunto. Que etapa da curadoria cumpriu hoje?',
        right: ['A seleção', 'Ficou com o que é confiável e responde à pergunta.'],
        wrong: [
          ['O recorte', 'O tema já tinha virado pergunta.'],
          ['A busca', 'Os textos já estavam reunidos.'],
          ['A síntese', 'Essa é a etapa final, a da escrita.'],
          ['A comparação', 'Ela ainda não confrontou o que dizem os cinco restantes.'],
        ],
      },
      {
        q: 'O tema de um grupo é “o transporte escolar dos alunos ribeirinhos de Porto Walter: quanto custa”. Que recorte ainda falta fazer?',
        right: ['O de período', 'Não se sabe de que ano ou anos é o custo.'],
        wrong: [
          ['O de serviço', 'Está dito que é o transporte escolar.'],
          ['O de lugar', 'Porto Walter já delimita o espaço.'],
          ['O de grupo', 'São os alunos ribeirinhos.'],
          ['O de aspecto', 'Entre tantos lados do tema, escolheu-se o custo.'],
        ],
      },
      {
        q: 'Um jornal informa quantas toneladas de farinha o município produz. Um blog não apura nada e reproduz a nota, palavra por palavra. Por que os dois valem por uma fonte só?',
        right: ['Por dependência', 'Um copiou o outro, e cópia não confirma.'],
        wrong: [
          ['Por complementaridade', 'O blog teria de acrescentar alguma peça.'],
          ['Por atualização', 'Nenhum dado mais novo superou o do jornal.'],
          ['Por contradição', 'Os dois dizem exatamente o mesmo.'],
          ['Por recorte', 'Recortar é delimitar o tema, e não uma relação entre fontes.'],
        ],
      },
      {
        q: 'A fonte diz: “A pesca diminui nos meses de cheia.” Abaixo dessa frase, já fichada, Rui anota: “Minha opinião: isso não vale para os lagos.” O que é essa anotação?',
        right: ['Um comentário', 'É a voz de Rui, marcada para não se confundir com a da fonte.'],
        wrong: [
          ['Uma paráfrase', 'Ele não redisse a ideia: discordou de parte dela.'],
          ['Um plágio', 'Rui não tomou como seu o que é de outro.'],
          ['Um resumo', 'A anotação não reduz o texto ao essencial.'],
          ['Uma citação direta', 'Para isso copiaria as palavras exatas, entre aspas.'],
        ],
      },
      {
        q: 'Na ficha de Sara há uma frase entre aspas, com autor, título e ano. Para conferi-la, ela precisa folhear o livro inteiro. Que cuidado de fichamento faltou?',
        right: ['Marcar a página', 'Com ela, Sara iria direto ao trecho.'],
        wrong: [
          ['Pôr aspas na cópia', 'As aspas estão lá e mostram que a frase foi copiada.'],
          ['Guardar o título', 'Ela sabe qual é o livro.'],
          ['Registrar o ano', 'A data consta da ficha e não localiza a frase.'],
          ['Separar a opinião', 'A ficha não traz comentário misturado.'],
        ],
      },
      {
        q: 'Sobre o fechamento de uma escola rural, Davi tem o depoimento de uma aluna, uma tese universitária, uma matéria de jornal e a nota da empresa de ônibus. Que olhar falta ao conjunto?',
        right: [
          'O de quem governa',
          'Falta o dado oficial, como os números da Secretaria de Educação.',
        ],
        wrong: [
          ['O de quem frequenta', 'A aluna fala por quem vive a situação.'],
          ['O de quem noticia', 'A matéria de jornal cumpre esse papel.'],
          ['O de quem lucra', 'A empresa de ônibus já se manifestou.'],
          ['O de quem pesquisa', 'A tese representa o estudo acadêmico.'],
        ],
      },
      {
        q: 'A fonte diz: “O barqueiro acha que a seca piorou; a pesquisadora ainda não tem opinião.” O resumo diz: “A pesquisadora acha que a seca piorou; o barqueiro ainda não tem opinião.” Qual foi a falha?',
        right: ['Trocou o dono da fala', 'A impressão de um foi atribuída à outra.'],
        wrong: [
          ['Inverteu causa e efeito', 'O trecho não apresenta causa para a seca.'],
          ['Generalizou um caso', 'Continua-se falando de duas pessoas.'],
          ['Omitiu uma ressalva', 'A ressalva continua lá, só que com outro dono.'],
          ['Inventou um número', 'Não há números em nenhuma das versões.'],
        ],
      },
      {
        q: 'Dois institutos medem, cada um por si, as queimadas do mês passado. Um usa satélite, o outro conta chamados aos bombeiros, e os totais não batem. O que o pesquisador deve concluir?',
        right: [
          'Que os métodos divergem',
          'Modos diferentes de contar podem dar números diferentes.',
        ],
        wrong: [
          ['Que a origem é uma só', 'Cada instituto fez a própria apuração.'],
          ['Que houve plágio', 'Uma cópia repetiria o número.'],
          ['Que o dado está vencido', 'As duas medições são do mês passado.'],
          [
            'Que o dado foi confirmado',
            'Para haver confirmação, os totais teriam de ser próximos.',
          ],
        ],
      },
      {
        q: 'Duas tabelas do mesmo instituto, feitas do mesmo modo, dão populações diferentes para a mesma cidade inteira. Uma vem do censo de 2010, e a outra, do de 2022. O que explica a diferença?',
        right: [
          'O momento da coleta',
          'Em doze anos a população muda, e o dado novo atualiza o antigo.',
        ],
        wrong: [
          ['O interesse de quem publica', 'O instituto é o mesmo nas duas.'],
          ['O descuido de quem copiou', 'Não é preciso supor erro: as duas podem estar certas.'],
          ['O método da contagem', 'As tabelas foram feitas do mesmo modo.'],
          ['A área considerada', 'Ambas cobrem a cidade inteira.'],
        ],
      },
    ],
  },
});
