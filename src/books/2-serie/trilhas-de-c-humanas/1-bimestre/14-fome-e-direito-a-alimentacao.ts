/*
 * Assembles a lesson on hunger and the right to food as one nested literal, handed to topic at
 * module load and exported as the default. The reading introduces the vocabulary that everything
 * after it reuses: causes of famine, kinds of hunger and three degrees of food insecurity. The
 * choice activity applies the causes to invented cases, and the match activity pairs household
 * phrases with the degrees, adding food security as the starting point. Quiz explanations then
 * refer back to Bengal, Malthus and Betinho without introducing them again, so removing one of
 * those passages leaves an answer without its background.
 */
import { callout, choice, heading, list, match, source, table, topic } from '#book/write.ts';

/**
 * In the choice activity, answer is a zero-based index into options: 2 selects 'Faltou dinheiro',
 * which fits Valdivino checking his pocket, and 0 selects 'Faltou colheita' for the crop pest.
 * Reordering options means renumbering the items; index 2 is used twice. Two quiz questions have
 * no text and rely on q alone. In the quiz table each year adds up to 100%: 62+19+11+8 and
 * 58+30+9+3. The right answer rests on the severe row falling from 8% to 3% and the mild row
 * rising from 19% to 30%, and one explanation points to rows by position, so their order matters
 * too.
 */
export default topic({
  id: 'c14',
  title: 'Fome e direito à alimentação',
  skills: ['EM13CHS201', 'EM13CHS301'],

  reading: [
    'Bengala, Índia governada pelos ingleses, 1943. Um menino de nove anos recebe do avô uma latinha vazia de cigarros. Pode enchê-la de arroz para quem bater à porta. Só uma por família, porque batem muitas. Naquele ano, morrem ali entre dois e três milhões de pessoas.',
    'O menino, **Amartya Sen**, virou economista e foi conferir as contas. Descobriu que a colheita de 1943 não tinha sido muito menor que a de outros anos. O que houve, então? A guerra fez o preço do arroz disparar, e a diária do trabalhador rural ficou parada. Com medo dos japoneses, o governo ainda confiscou milhares de barcos, que levavam comida e pescadores. Havia arroz à venda, e gente morrendo na calçada da loja.',

    heading('Quem fabrica a fome'),
    'Em 1798, o inglês Thomas Malthus tinha previsto que a população cresceria sempre mais depressa que os alimentos. Hoje o mundo produz comida suficiente para todos, e a fome continua. No Brasil, quem desmontou essa explicação foi o médico pernambucano **Josué de Castro**. Em *Geografia da fome*, de 1946, ele descreveu, região por região, o que se comia e o que faltava. Concluiu que a culpa não era da seca nem do calor. A fome era obra humana: dependia de quem tinha a terra, do que se plantava nela e de quanto se pagava a quem a plantava.',
    'Ele presidiu o conselho da FAO, o órgão da ONU para a alimentação. A ditadura de 1964 cassou os seus direitos políticos, e ele morreu exilado em Paris.',

    heading('Há fomes que não fazem barulho'),
    list(
      'Na **fome aguda**, falta quase tudo, como em Bengala.',
      'Na **fome oculta**, a barriga está cheia, mas de uma comida só, e faltam ferro e vitaminas.',
      'No **deserto alimentar**, o biscoito recheado está em toda esquina, e a couve, a duas horas de viagem.',
    ),
    'Para saber quantos passam por isso, o IBGE faz perguntas às famílias e mede a **insegurança alimentar**. Ela começa muito antes do prato vazio:',
    table(
      ['Grau', 'O que acontece na casa'],
      ['**Leve**', 'Ninguém come menos, mas há medo de que falte, e a comida piora.'],
      ['**Moderada**', 'Os adultos diminuem a porção ou pulam refeições.'],
      ['**Grave**', 'A comida falta também para as crianças. É a fome.'],
    ),
    'Em 2023, 27,6% dos domicílios brasileiros estavam em algum desses graus, e 4,1%, no último.',

    heading('Pressa e direito'),
    '“Quem tem fome tem pressa.” Com essa frase, o sociólogo Betinho mobilizou o país em 1993, e comitês de bairro recolheram toneladas de alimentos. A doação responde a hoje. E ao mês que vem? Em 2010, a alimentação entrou na lista de direitos sociais da Constituição. A diferença parece pequena e muda tudo: favor se agradece, direito se cobra. A merenda da escola é um direito.',
    'Sen percebeu ainda uma coisa que interessa a este livro inteiro. Grandes fomes coletivas não costumam acontecer em democracias com imprensa livre. O governante que lê manchetes e precisa de votos se mexe antes.',
    'Resta saber quem escolhe o cardápio. **Soberania alimentar** é o direito de um povo decidir o que planta e o que come, sem depender só do que uma empresa ou outro país queira vender.',
    callout(
      'Se faltar comida em casa',
      'Não é culpa sua, nem vergonha. Conte a um adulto de confiança da escola ou procure, com sua família, o posto de saúde ou o **CRAS**, que cuida da assistência social no município. O atendimento é gratuito.',
    ),
  ],

  activities: [
    choice('c14', {
      title: 'Onde a corrente arrebentou?',
      instruction:
        'Da terra até o prato, a comida passa por muitos elos. Qual deles falhou em cada caso inventado?',
      options: ['Faltou colheita', 'Faltou transporte', 'Faltou dinheiro', 'Faltou variedade'],
      items: [
        {
          text: 'A feira está cheia. Valdivino olha os tomates, confere o bolso e leva só o sal.',
          answer: 2,
          why: 'A comida está a um metro dele. É o tipo de falta que Sen encontrou em Bengala.',
        },
        {
          text: 'Uma praga comeu o feijão de três municípios, e os depósitos estavam vazios.',
          answer: 0,
          why: 'Às vezes, a produção falha mesmo. Um estoque público existe para essas horas.',
        },
        {
          text: 'No almoço e no jantar, a menina come macarrão instantâneo. Ela vive cansada.',
          answer: 3,
          why: 'O prato cheio pode esconder a falta de ferro e de vitaminas. O posto de saúde investiga.',
        },
        {
          text: 'A balsa mudou de rota. Na ilha, há dinheiro no bolso e nada na prateleira.',
          answer: 1,
          why: 'Sem caminho, a comida e o comprador não se encontram.',
        },
        {
          text: 'O quilo do arroz dobrou em um ano. A diária no roçado continua a mesma.',
          answer: 2,
          why: 'O arroz existe, mas o mesmo trabalho agora compra a metade.',
        },
      ],
    }),
    match('c14', {
      title: 'Escute a cozinha',
      instruction: 'Ligue cada frase ao que ela revela.',
      pairs: [
        ['“O que sobrar do almoço a gente dá às galinhas.”', 'Segurança alimentar'],
        ['“Será que este gás e este arroz chegam ao dia 30?”', 'Insegurança leve'],
        ['“Nós dois já jantamos”, mentiu o casal, e serviu os filhos.', 'Insegurança moderada'],
        ['“Hoje não deu para ninguém, nem para os pequenos.”', 'Insegurança grave'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Monte a merenda de cinco dias para uma escola inventada, usando só o que se planta, se cria ou se pesca na sua região.',
      hint: 'Uma escola do litoral de Santa Catarina poderia servir peixe com aipim na segunda e ovos com banana na terça. Confira no fim: há cinco cores na semana? Alguma comida se repete demais? Quem venderia cada produto?',
    },
    {
      ask: 'Como um jornal pode evitar mais mortes do que um caminhão de arroz?',
      hint: 'Troque a fome por um incêndio. Compare o balde de água com o grito de “fogo!” dado a tempo. Quem ouve o grito, e por que essa pessoa corre?',
    },
    {
      ask: 'Escreva quatro regras para uma campanha de alimentos que respeite quem recebe.',
      hint: 'Imagine-se do outro lado da mesa. Você gostaria de uma foto? De uma fila na praça? De escolher entre feijão-preto e carioca? Uma regra para roupas doadas, por exemplo, seria: “só entra o que eu vestiria”.',
    },
  ],

  curiosities: [
    'Na Grande Fome da Irlanda, nos anos 1840, morreu cerca de um milhão de pessoas. Enquanto isso, navios carregados de comida saíam dos portos irlandeses para a Inglaterra.',
    'Josué de Castro aprendeu sobre a fome nos mangues do Recife, vendo quem vivia de catar caranguejo. Em 1994, a banda Nação Zumbi chamou por ele na música “Da lama ao caos”.',
  ],

  quiz: {
    key: 'BBBBB',
    questions: [
      {
        text: [
          'Os armazéns do porto guardavam 41 mil sacas de arroz em maio, um pouco mais que no ano anterior. Um ministro tentou vendê-las a um país vizinho; o contrato foi anulado antes do embarque. Havia grão escondido em três lojas, o bastante para alimentar uma rua. Na capital, o preço subiu centavos. Nas vilas da costa, ninguém soube nos dizer o preço. Em 9 de abril, temendo uma invasão, o Exército havia recolhido ao quartel tudo o que flutuava. As sacas continuam no porto, muito bem guardadas.',
          source('Relatório sobre a fome num país inventado.'),
        ],
        q: 'Pelos fatos do relatório, as vilas da costa passaram fome porque',
        right: [
          'o transporte do alimento até lá foi interrompido.',
          '“Tudo o que flutuava” eram os barcos que abasteciam as vilas. A comida existia e ficou no porto. Como em Bengala, a fome veio da falta de acesso.',
        ],
        wrong: [
          [
            'a colheita foi menor que a do ano anterior.',
            'É a primeira explicação em que se pensa. As sacas, porém, aumentaram.',
          ],
          [
            'o governo vendeu o arroz a outro país.',
            'O ministro tentou, mas o contrato foi anulado, e o arroz não saiu dali.',
          ],
          [
            'os comerciantes esconderam o produto.',
            'Alguns fizeram isso. O que havia nas três lojas daria para uma rua.',
          ],
          [
            'o preço subiu mais do que os salários.',
            'Foi o que pesou em Bengala. Aqui, a alta na capital foi de centavos, e nas vilas nem havia o que vender.',
          ],
        ],
      },
      {
        q: 'Qual destas afirmações resume a ideia que Josué de Castro defendeu em Geografia da fome?',
        right: [
          'A fome depende do modo de repartir a terra e a renda.',
          'Para ele, a posse da terra, a escolha do que plantar e os salários explicavam mais que o clima. Se é obra de gente, gente pode desfazê-la.',
        ],
        wrong: [
          [
            'A fome aparece quando há gente demais para os alimentos.',
            'É a previsão de Malthus, de 1798, que o livro de Castro contestou.',
          ],
          [
            'A fome recua onde existem eleições e jornais livres.',
            'Essa observação é de Amartya Sen, feita décadas mais tarde.',
          ],
          [
            'A fome acompanha a seca e o calor de cada região.',
            'Assim se pensava no seu tempo, e foi essa desculpa que ele quis derrubar.',
          ],
          [
            'A fome de hoje não pode esperar pelas reformas.',
            'A frase lembra a campanha de Betinho, em 1993: quem tem fome tem pressa.',
          ],
        ],
      },
      {
        text: [
          'Há seis anos entrego as cestas da paróquia. No começo, havia quem escondesse o rosto na fila; passamos a levar de casa em casa. Mês passado, encontrei quatro cestas à venda na porta do mercado, pela metade do preço, e fui tirar satisfação. Uma moça tinha trocado o macarrão por fraldas. Um senhor, por pilhas para o aparelho de ouvido. A mais velha comprou, ali mesmo, peixe e couve do vizinho. Voltei fazendo contas. Cada casa tinha um buraco de tamanho diferente, e eu levando a todas a mesma caixa.',
          source('Depoimento de Noêmia, escrito para este livro.'),
        ],
        q: 'A experiência na porta do mercado leva Noêmia a pensar que a cesta',
        right: [
          'faria mais efeito se fosse entregue em dinheiro.',
          'As três pessoas transformaram a caixa naquilo de que precisavam, e perderam metade do valor na troca. Com dinheiro na mão, cada uma taparia o próprio “buraco”.',
        ],
        wrong: [
          [
            'deveria trazer apenas produtos feitos na região.',
            'O peixe e a couve do vizinho apontam para isso, mas não serviriam a quem precisava de fraldas ou pilhas.',
          ],
          [
            'envergonha as famílias que vão recebê-la.',
            'Foi um problema do começo, resolvido com a entrega em casa.',
          ],
          [
            'vai parar nas mãos de quem não precisa.',
            'Ela desconfiou disso ao ver a venda. As explicações que ouviu mostraram o contrário.',
          ],
          [
            'acaba antes que chegue a do mês seguinte.',
            'É uma queixa comum sobre doações, e não aparece no que ela viu.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Situação das famílias', '2012', '2022'],
            ['Segurança alimentar', '62%', '58%'],
            ['Insegurança leve', '19%', '30%'],
            ['Insegurança moderada', '11%', '9%'],
            ['Insegurança grave', '8%', '3%'],
          ),
          source('País e números inventados.'),
        ],
        q: 'O que mudou na vida das famílias desse país em dez anos?',
        right: [
          'Menos gente passa fome, e mais gente teme a falta.',
          'O grau grave, que é a fome, caiu de 8% para 3%. O leve, em que ainda se come e já se teme, subiu de 19% para 30%. Um governo e sua oposição poderiam citar a mesma tabela.',
        ],
        wrong: [
          [
            'Mais gente passa fome, e menos gente teme a falta.',
            'As duas setas estão trocadas: compare a última linha com a segunda.',
          ],
          [
            'Menos gente passa fome, e menos gente teme a falta.',
            'A primeira metade confere. A segunda esbarra nos 30% do grau leve.',
          ],
          [
            'Mais gente passa fome, e mais gente teme a falta.',
            'A linha da segurança diminuiu, o que engana: quem saiu dela foi para o grau leve.',
          ],
          [
            'A fome ficou igual, e mais gente teme a falta.',
            'De 8% para 3% é uma queda grande, mesmo com números pequenos.',
          ],
        ],
      },
      {
        q: 'As cinco medidas ajudam a garantir o direito à alimentação. Qual delas combate diretamente um deserto alimentar?',
        right: [
          'Abrir uma feira num bairro que só tem lanchonetes',
          'No deserto alimentar, o que falta é onde comprar comida fresca por perto. A feira leva a couve até a esquina do biscoito.',
        ],
        wrong: [
          [
            'Acrescentar ferro à farinha que se vende no país',
            'Isso ataca a fome oculta, mesmo de quem tem mercado na porta.',
          ],
          [
            'Servir refeições a quem perdeu a casa num temporal',
            'É a resposta da pressa, para evitar a fome aguda.',
          ],
          [
            'Elevar os salários acima da alta dos alimentos',
            'A medida ajuda quem vê a comida e não pode pagar por ela.',
          ],
          [
            'Proteger as sementes que cada povo costuma plantar',
            'Decidir o que se planta é questão de soberania alimentar.',
          ],
        ],
      },
    ],
  },
});
