/*
 * Builds one Portuguese-language chapter on research curation as plain data and hands it to
 * topic() as the default export. Nothing is computed here: helpers such as steps, list, figure,
 * order and source wrap pieces of text, and topic() receives the finished object. The reading
 * comes first because the rest leans on it, with the activity replaying its five steps as a story
 * and the quiz testing its vocabulary. Bare strings are paragraphs, with asterisks marking
 * emphasis. The texts have to stay consistent with one another, since explanations quote details
 * from the passages they belong to.
 */
import { figure, heading, list, order, source, steps, topic } from '#book/write.ts';

/**
 * Keep quiz.key and questions in step: nine letters, A to E, for nine questions, with one right
 * pair and four wrong pairs apiece, so adding a question means adding a letter. A pair holds the
 * option, then its explanation. The order() items are written in their true sequence, matching
 * recortar, buscar, selecionar, comparar, sintetizar. Counts agree across sections: Iago gathers
 * six texts and discards three, so the fourth item speaks of three remaining. Some option sets
 * mirror a reading list; the pirarucu question covers the five ways a summary betrays its source,
 * so renaming one there affects the quiz.
 */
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
    'Por fim, volte à fonte e confira o resumo, seja ele seu, de um colega ou de um programa de computador. Há muitos modos de um resumo trair: ele omite uma ressalva, acrescenta o que não havia, generaliza, inverte a relação entre os fatos ou troca o dono da fala.',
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
      ask: 'Pergunte a duas pessoas, em separado, como começou o bairro ou a comunidade onde você mora. Compare os relatos.',
      hint: 'Divida a página em três colunas: o que as duas disseram, o que só uma disse e aquilo em que discordam. Para a última coluna, pense em que documento poderia tirar a dúvida.',
    },
  ],

  quiz: {
    id: 'q10',
    key: 'CEADBEACD',
    questions: [
      {
        text: [
          'Achei onze textos sobre a mandioca. O mais bonito, de um professor famoso que eu admiro, contava a origem da planta. Saiu. A reportagem desta semana, sobre exportação, saiu também. Ficou um folheto de 1998, apagado e meio difícil de ler, em que um técnico ensina a guardar a raiz sem apodrecer. A mãe do Jonas queria saber por que a dela estraga em três dias, e foi assim que o trabalho começou.',
          source('Diário de pesquisa escrito para este livro.'),
        ],
        q: 'Fazer curadoria é escolher com critério. O critério que decidiu a escolha contada no diário foi',
        right: [
          'a utilidade para a pergunta feita',
          'O folheto ficou porque responde à dúvida da mãe do Jonas. Sem uma pergunta, os onze textos pareceriam igualmente bons.',
        ],
        wrong: [
          [
            'a confiança no nome de quem assina',
            'É um bom critério, mas o professor admirado foi justamente um dos que saíram.',
          ],
          [
            'a variedade dos pontos de vista',
            'Havia assuntos variados na pilha, e no fim restou um texto só.',
          ],
          [
            'a atualidade das informações',
            'Conta muito em notícias; aqui, a reportagem da semana perdeu para um folheto antigo.',
          ],
          [
            'a clareza para quem vai ler',
            'O folheto ensina algo prático, mas está apagado e é difícil de ler.',
          ],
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
        text: [
          'Dona Odete não acreditou na nota do jornal da escola: o mercado da vila, de 1931, mais velho do que a igreja? No pé da nota havia autor, título, ano e página. Ela foi à biblioteca, pediu o livro, abriu na página 57 e leu o parágrafo duas vezes. Gostou tanto que quase o levou para casa. “Lá está 1937”, contou depois ao redator, que corrigiu a data na edição seguinte.',
          source('História escrita para este livro.'),
        ],
        q: 'Nesse episódio, a referência no pé da nota serviu para',
        right: [
          'ajudar o leitor a verificar um dado',
          'Com autor, título e página, ela chegou ao parágrafo e achou o engano. Sem isso, seria a palavra dela contra a do jornal.',
        ],
        wrong: [
          [
            'reconhecer o mérito de quem pesquisou',
            'Toda referência faz isso também, mas não foi o que mudou a história.',
          ],
          [
            'situar a pesquisa na sua época',
            'O ano do livro ajuda nisso; as datas discutidas, porém, são as do mercado.',
          ],
          [
            'separar a voz do redator da do autor',
            'Quem separa as vozes no texto são as aspas e os verbos de dizer.',
          ],
          [
            'sugerir uma leitura a quem se interessa',
            'Ela gostou do livro, mas isso veio de brinde: tinha ido atrás de uma data.',
          ],
        ],
      },
      {
        text: [
          'Pessoal, falta pouco para o trabalho sobre o fim da linha de ônibus do ramal. Já temos a planilha da prefeitura, com os passageiros de cada mês; a matéria da rádio; a carta em que a empresa se defende; e a gravação de seu Nélio, que agora caminha duas horas até o posto de saúde. O Breno quer gravar também a vizinha dele. Acho que a tarde de hoje rende mais em outro lugar.',
          source('Mensagem escrita para este livro.'),
        ],
        q: 'Para que o conjunto de fontes fique equilibrado, o grupo ainda precisa ouvir',
        right: [
          'quem estuda o transporte com método',
          'Falta o estudo acadêmico, que compararia esse ramal com outros e explicaria por que linhas assim acabam.',
        ],
        wrong: [
          [
            'quem sofre com a falta do ônibus',
            'A vizinha repetiria o olhar que seu Nélio já trouxe.',
          ],
          ['quem guarda os números oficiais', 'A planilha da prefeitura cumpre esse papel.'],
          ['quem tem dinheiro envolvido no caso', 'É a empresa, e a carta dela está na pasta.'],
          ['quem apura as notícias da região', 'A matéria da rádio é o olhar da imprensa.'],
        ],
      },
      {
        text: [
          '**Fonte**',
          'Os pescadores do lago dizem que o pirarucu voltou por causa do manejo. A bióloga Lídia Paiva, que contou os peixes por três anos, lembra que chuvas fortes podem ter trazido alguns de outros lagos.',
          '**Resumo feito por um programa**',
          'Para a bióloga Lídia Paiva, que contou os peixes do lago por três anos, o pirarucu voltou por causa do manejo, embora chuvas fortes possam ter trazido alguns de outros lagos.',
          source('Textos escritos para este livro.'),
        ],
        q: 'Ao conferir o resumo com a fonte, descobre-se que ele',
        right: [
          'trocou o dono de uma fala',
          'Quem aponta o manejo são os pescadores. O resumo pôs a certeza deles na boca da bióloga.',
        ],
        wrong: [
          ['omitiu uma ressalva do texto', 'A ressalva é a das chuvas, e ela continua lá.'],
          [
            'acrescentou um fato inexistente',
            'Manejo, contagem e chuvas estão todos na fonte; o que mudou foi quem diz o quê.',
          ],
          [
            'generalizou um caso particular',
            'O resumo fala do mesmo lago, sem estender a conclusão a outros.',
          ],
          [
            'inverteu a causa e o efeito',
            'Nos dois textos, o manejo vem antes, e a volta do peixe, depois.',
          ],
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
        text: [
          '**Ata da associação, maio de 1987**',
          'Reuniram-se 31 moradores na casa do senhor Abílio. Ficou decidido que a escola será erguida no terreno alto, doado por dona Perpétua.',
          '**Entrevista com o senhor Abílio, 2024**',
          '“A escola nasceu na minha sala, com uns trinta moradores. O terreno alto era meu, fui eu que dei. Dona Perpétua deu a mesa da professora, que está lá até hoje.”',
          source('Documentos escritos para este livro.'),
        ],
        q: 'Sobre a doação do terreno, a comparação mostra que as duas fontes',
        right: [
          'excluem uma à outra',
          'Um mesmo terreno não foi dado por dois donos: é uma contradição. O registro do cartório poderia resolvê-la.',
        ],
        wrong: [
          [
            'confirmam uma à outra',
            'Isso vale para a reunião e para o número de moradores, e não para o terreno.',
          ],
          [
            'completam uma à outra',
            'A mesa da professora é uma peça nova, mas o que se pergunta é quem deu o terreno.',
          ],
          ['copiam uma mesma origem', 'Se uma viesse da outra, o nome do doador seria o mesmo.'],
          [
            'retratam momentos diferentes',
            'A entrevista é de 2024, mas fala da mesma doação que a ata registrou.',
          ],
        ],
      },
    ],
  },
});
