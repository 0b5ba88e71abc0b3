import { callout, heading, list, match, table, topic } from '#book/write.ts';

export default topic({
  id: 'c09',
  title: 'Divulgação científica',
  skills: ['EM13LP32'],

  reading: [
    'Imagine a mesma descoberta contada de dois modos. Os textos são nossos:',
    callout(
      'Para cientistas',
      '“A evapotranspiração da cobertura florestal contribui para o transporte atmosférico de umidade em direção ao Centro-Sul.”',
    ),
    callout(
      'Para todo mundo',
      '“A floresta transpira. Cada árvore funciona como uma bomba que puxa água do chão e a solta no ar. O vento leva esse vapor para longe, e parte da chuva que cai em São Paulo pode ter passado por uma samaúma.”',
    ),
    'O primeiro tem o jeito do **artigo científico**, escrito para especialistas, com método detalhado e avaliado por outros pesquisadores na **revisão por pares**. O segundo é **divulgação científica**: explica ao público leigo o que a ciência descobriu e como. Com ela, as pessoas cuidam da saúde, participam de decisões públicas, reconhecem boatos, ficam sabendo onde foi parar o dinheiro da pesquisa e, às vezes, escolhem uma profissão.',

    heading('As ferramentas do divulgador'),
    table(
      ['Recurso', 'O que faz'],
      ['**Analogia**', 'Compara com o conhecido: *como uma bomba*.'],
      ['**Definição**', 'Explica um termo: *vapor é água em forma de gás*.'],
      ['**Exemplo**', 'Mostra um caso: *a samaúma, entre outras*.'],
      ['**Voz do especialista**', 'Cita quem pesquisou: *segundo a bióloga*.'],
      ['**Modalizador**', 'Dosa a certeza: *pode, sugere, talvez*.'],
    ),
    'O modalizador não é covardia. A ciência trabalha com graus de certeza, e apagar um *pode* muda a notícia. O bom texto dá também o **contexto**, o que já se sabia antes; o **método**, como se estudou; o **resultado**; os **limites**; e a **implicação prática**, o que muda na vida das pessoas.',

    heading('Quando a manchete exagera'),
    'O **sensacionalismo** tem truques conhecidos: passa para gente o que foi visto em ratos, transforma possibilidade em certeza, estende a todos o que se viu em poucos, anuncia como pronto o que está em teste e confunde **correlação** com causa. Correlação é andar junto. A venda de picolé e os banhos de igarapé aumentam nos mesmos dias, mas quem manda nos dois é o calor.',
    'Diante de “um estudo prova”, pergunte:',
    list(
      'Em quem foi feito, e com quantos?',
      'Havia um **grupo de controle**, que não recebeu o tratamento, para comparar?',
      'Quem pagou?',
      'Outros especialistas revisaram?',
      'Outra equipe repetiu e achou o mesmo?',
    ),
    'Se dois textos se contradizem, compare os estudos antes de escolher o mais simpático. Eles podem ter olhado públicos, doses, prazos ou lugares diferentes. Um estudo sozinho é um tijolo; o conhecimento é a parede.',
  ],

  activities: [
    match('c09', {
      title: 'A caixa de ferramentas',
      pairs: [
        ['A raiz é o canudo da planta.', 'Analogia'],
        ['Pólen é o pó que fecunda a flor.', 'Definição'],
        ['É o caso da abelha jataí.', 'Exemplo'],
        ['“Elas dançam”, conta a bióloga.', 'Voz do especialista'],
        ['É provável que o calor influa.', 'Modalizador'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Explique a uma criança de oito anos por que a roupa seca no varal. Use uma analogia e uma definição.',
      hint: 'Descubra primeiro qual é a palavra difícil da explicação. Depois procure, na cozinha de casa, uma cena em que a mesma coisa acontece bem à vista. Leia para alguém e veja se a pessoa consegue repetir.',
    },
    {
      ask: 'Um estudo inventado observou que 15 alunos que tomam café da manhã têm notas um pouco melhores. Escreva uma manchete exagerada e uma honesta.',
      hint: 'Na primeira, abuse dos truques que o tópico mostrou. Na segunda, confira palavra por palavra: o verbo promete causa? O leitor fica sabendo que eram poucos? Tente mantê-la interessante mesmo assim.',
    },
  ],

  quiz: {
    id: 'q09',
    key: 'CEADBEACD',
    questions: [
      {
        q: 'Uma bióloga publicou sua pesquisa numa revista especializada e agora vai contá-la no rádio. O que havia antes da primeira publicação e não costuma haver antes do programa?',
        right: [
          'A avaliação por colegas',
          'A revisão por pares é própria da publicação científica.',
        ],
        wrong: [
          ['A preocupação com o tempo', 'No rádio, cada minuto conta.'],
          ['A escolha de um título', 'Artigos e programas têm título.'],
          ['A seleção de exemplos', 'O divulgador vive de escolher exemplos.'],
          ['A adaptação ao público', 'Ela é ainda mais necessária no rádio.'],
        ],
      },
      {
        q: '“Algumas árvores da várzea aguentam meses com o pé na água. É o caso da samaúma.” Que recurso de divulgação aparece na segunda frase?',
        right: ['Exemplo', 'Um caso concreto ilustra a afirmação geral.'],
        wrong: [
          ['Analogia', 'A samaúma é uma dessas árvores, e não algo parecido com elas.'],
          ['Modalizador', 'A segunda frase não traz “talvez” nem “pode” dosando a certeza.'],
          ['Citação', 'Nenhum especialista toma a palavra.'],
          ['Definição', 'Não se explica o sentido de um termo.'],
        ],
      },
      {
        q: 'O estudo, com grupo de controle, diz: “O extrato de açaí melhorou a memória de quinhentos ratos.” A manchete diz: “Açaí melhora a memória dos estudantes.” Qual foi o truque?',
        right: [
          'Passar de animais para humanos',
          'O que se viu em ratos foi anunciado como se valesse para gente.',
        ],
        wrong: [
          [
            'Ler associação como causa',
            'O experimento comparou grupos e podia falar de causa, nos ratos.',
          ],
          [
            'Estender a todos um grupo pequeno',
            'Eram quinhentos; o problema está na espécie, e não na quantidade.',
          ],
          ['Dar por pronto um produto em teste', 'A manchete não anuncia remédio nem lançamento.'],
          ['Esconder quem pagou a pesquisa', 'O caso nada informa sobre financiamento.'],
        ],
      },
      {
        q: 'Um texto sobre o mosquito da dengue termina assim: “Para você, isso significa que vale esvaziar os pratinhos de planta uma vez por semana.” Que parte da divulgação é essa?',
        right: ['A implicação prática', 'A descoberta vira uma atitude na vida do leitor.'],
        wrong: [
          [
            'O resultado medido',
            'O resultado seria o dado obtido, e aqui já se tira dele um conselho.',
          ],
          ['O limite do estudo', 'Nenhuma dúvida ou restrição é apontada.'],
          ['O contexto anterior', 'Contexto é o que já se sabia antes do estudo.'],
          ['O método empregado', 'O trecho não conta como se pesquisou.'],
        ],
      },
      {
        q: '“O chá funciona”, diz a nota, “segundo ensaio com grupo de controle, revisado por pares, pago por uma universidade e confirmado por outra equipe.” Que pergunta ainda ficou sem resposta?',
        right: ['Quantos participaram?', 'A nota não diz se foram dez pessoas ou dez mil.'],
        wrong: [
          ['Houve comparação?', 'Houve, com o grupo de controle.'],
          ['Especialistas avaliaram?', 'A nota informa que houve revisão por pares.'],
          ['Quem financiou?', 'O dinheiro veio de uma universidade.'],
          ['Alguém repetiu?', 'Outra equipe confirmou o achado.'],
        ],
      },
      {
        q: 'Depois de ler uma série de textos sobre mercúrio nos peixes, os moradores vão à audiência da Câmara e opinam sobre um projeto de lei. Que papel a divulgação cumpriu?',
        right: [
          'Preparar um debate público',
          'O conhecimento deu aos moradores condição de participar da decisão.',
        ],
        wrong: [
          ['Mudar um hábito pessoal', 'O relato não diz que alteraram a dieta.'],
          ['Desmentir um boato', 'Não havia história falsa circulando.'],
          ['Despertar uma vocação', 'Ninguém no caso decidiu ser cientista.'],
          ['Prestar contas de um gasto', 'Os textos não tratavam do custo da pesquisa.'],
        ],
      },
      {
        q: 'Um estudo sugere que um óleo reduz a inflamação em camundongos. Qual manchete respeita o grau de certeza, mas erra quanto a quem foi estudado?',
        right: [
          'Óleo pode aliviar inflamação em idosos',
          'O “pode” é prudente, mas o teste não foi feito em gente.',
        ],
        wrong: [
          ['Óleo pode aliviar inflamação em roedores', 'Essa é fiel nos dois pontos.'],
          [
            'Óleo acaba com inflamação em roedores',
            'Acerta os animais e transforma a possibilidade em certeza.',
          ],
          [
            'Óleo acaba com inflamação em idosos',
            'Erra duas vezes: na certeza e em quem foi estudado.',
          ],
          [
            'Óleo contra inflamação chega às farmácias',
            'O truque aqui é dar por pronto o que está em teste.',
          ],
        ],
      },
      {
        q: 'O artigo dizia: “Em trinta pacientes, o composto talvez retarde a doença.” O site publicou: “O composto talvez retarde a doença.” O que se perdeu no caminho?',
        right: [
          'O tamanho da amostra',
          'Sem os trinta, o leitor não percebe que o estudo foi pequeno.',
        ],
        wrong: [
          ['O grau de certeza', 'O modalizador “talvez” foi mantido.'],
          ['O nome do pesquisador', 'Ele não aparecia em nenhuma das frases.'],
          ['A definição do termo', 'Nenhuma das versões explica o que é o composto.'],
          ['A ordem dos fatos', 'Não há sequência de acontecimentos.'],
        ],
      },
      {
        q: 'Um texto diz que o café atrapalha o sono; outro, que não. Os dois estudos acompanharam por um mês adultos da mesma cidade: num, tomavam seis xícaras; no outro, uma. O que pode explicar a divergência?',
        right: ['A dose', 'Seis xícaras e uma xícara são experiências diferentes.'],
        wrong: [
          ['O assunto', 'Os dois tratam de café e sono.'],
          ['O prazo', 'Os dois duraram um mês.'],
          ['O público', 'Em ambos eram adultos.'],
          ['O lugar', 'A cidade era a mesma.'],
        ],
      },
    ],
  },
});
