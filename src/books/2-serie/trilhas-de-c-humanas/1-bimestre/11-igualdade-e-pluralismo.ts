/*
 * Builds one lesson, in Portuguese, on formal and material equality, pluralism and ways to measure
 * inequality, exported as a single topic value. An invented island of ten families carries the
 * arithmetic: the reading introduces its figures, the slider activity redistributes the same
 * total, and the matching activity asks which measure answers which question. The quiz then
 * applies the same ideas to new cases, with other numbers. Everything is evaluated once at import,
 * helpers first and topic last. No code computes the means, medians or ratios; they are typed into
 * the text, so a changed income means recalculating by hand wherever it is quoted.
 */
import {
  callout,
  figure,
  gauge,
  heading,
  match,
  quote,
  source,
  table,
  topic,
} from '#book/write.ts';

/**
 * Every gauge step must share out the same R$ 10.000 among ten families, because the instruction
 * points to a number that never moves: the mean of R$ 1.000. The last step shows it: nine times 50
 * is 450, plus 9.550 makes 10.000. The step at 60 is the row in the drawing, so its median of R$
 * 650 must agree with the reading. In the municipality table, 3.420 / 180 = 19 and 3.900 / 325 =
 * 12, so the ratio falls, while the gap grows from 3.240 to 3.575. One wrong answer depends on
 * that contrast, so keep both movements if the values change.
 */
export default topic({
  id: 'c11',
  title: 'Igualdade, pluralismo e a medida da desigualdade',
  skills: ['EM13CHS101', 'EM13CHS501'],

  reading: [
    'Imagine um desfile que dura uma hora. Passam todos os moradores do país, do mais pobre ao mais rico, e cada um tem a altura da sua renda. Quem ganha a média tem a altura de uma pessoa comum.',
    'Os primeiros vêm de cabeça para baixo: só têm dívidas. Depois chega uma multidão minúscula. Meia hora, e ainda se olha para o chão. A primeira pessoa de altura comum só aparece quando faltam uns doze minutos. Nos últimos segundos surgem gigantes maiores que prédios, e do último só se enxergam os sapatos. O holandês Jan Pen inventou esse desfile em 1971, com os números do Reino Unido.',
    figure('11-desfile.svg', {
      alt: 'Dez pessoas em fila, da menor para a maior. As sete primeiras não alcançam uma linha tracejada com a palavra “média”; a oitava a toca com a cabeça; a nona passa dela; da décima só se veem as pernas, que saem do quadro.',
      caption: 'As dez famílias da Ilha da Candeia, que inventamos. Quantas alcançam a linha?',
    }),
    'Na Ilha da Candeia, a **média** é de R$ 1.000 por família, e sete das dez ganham menos que isso. Quem está no meio da fila ganha R$ 650. Essa é a **mediana**.',

    heading('A ponte é proibida para todos'),
    'A lei não deveria tratar todo mundo igual? Um romance francês responde com um elogio envenenado:',
    quote(
      'A majestosa igualdade das leis proíbe ao rico, tanto quanto ao pobre, dormir debaixo das pontes, mendigar nas ruas e roubar pão.',
      'Anatole France, *O lírio vermelho*, 1894',
    ),
    'O texto é o mesmo para os dois, mas só um deles precisa da ponte. Isso é a **igualdade formal**. Ela custou caro: houve um tempo em que o nobre e o camponês tinham leis diferentes. A Constituição brasileira pede mais um passo, pois põe entre os objetivos do país reduzir as desigualdades. A **igualdade material** olha para o resultado e compensa a desvantagem: defensor gratuito para quem não pode pagar advogado, prova ampliada para quem enxerga pouco. É como o Direito chama a equidade, que você viu na 1ª série.',

    heading('Iguais, mas não idênticos'),
    'Ter os mesmos direitos não exige a mesma roupa, a mesma reza nem o mesmo candidato. Isso seria **uniformidade**. O **pluralismo** reconhece que gente diferente pode se organizar, discordar e disputar as decisões. O pluralismo político é um dos fundamentos da República, no artigo 1º. Ele tem um limite, que apareceu no tópico 4: quem quer calar os outros não está pedindo um lugar à mesa. Quer a mesa.',
    'As duas ideias se seguram. Numa sociedade muito desigual, uns pagam anúncio e jantam com o deputado; outros perdem o dia de serviço se forem à audiência. O voto de cada um vale um. A voz, nem sempre.',

    heading('Com que régua?'),
    table(
      ['Medida', 'O que responde', 'O que esconde'],
      [
        '**Média**',
        'Quanto caberia a cada um se tudo fosse repartido por igual?',
        'Se alguém ficou com quase tudo.',
      ],
      ['**Mediana**', 'Quanto ganha quem está no meio da fila?', 'O que acontece nas pontas.'],
      [
        '**Razão entre topo e base**',
        'Quantas vezes os mais ricos ganham mais que os mais pobres?',
        'Como vive quem está no meio.',
      ],
      [
        '**Índice de Gini**',
        'De 0 a 1, quanto a renda está concentrada?',
        'Em que ponto da fila está a diferença.',
      ],
    ),
    'Segundo o IBGE, em 2024 os 10% mais ricos do Brasil tinham, por pessoa, 13,4 vezes a renda dos 40% mais pobres. Foi a menor distância desde 2012, e ainda é enorme.',
    callout(
      'Renda não é riqueza',
      '**Renda** é o que entra no mês. **Riqueza** é o que já se tem: terra, casas, ações. A segunda passa de pai para filho, e costuma ser ainda mais concentrada que a primeira.',
    ),
  ],

  activities: [
    gauge('c11', {
      title: 'Reparta a ilha',
      instruction:
        'A Ilha da Candeia tem R$ 10.000 por mês e dez famílias. Arraste, e o dinheiro muda de mãos. Repare no número que nunca se mexe.',
      ends: ['Tudo igual', 'Quase tudo com uma'],
      readings: [
        {
          from: 0,
          text: '**Cada família recebe R$ 1.000.** Média: R$ 1.000. Mediana: R$ 1.000. Gini: 0.',
        },
        {
          from: 20,
          text: '**A mais pobre recebe R$ 600; a mais rica, R$ 1.500.** Média: R$ 1.000. Mediana: R$ 950. Gini: 0,15.',
        },
        {
          from: 40,
          text: '**A mais pobre recebe R$ 400; a mais rica, R$ 2.400.** Média: R$ 1.000. Mediana: R$ 850. Gini: 0,29.',
        },
        {
          from: 60,
          text: '**A mais pobre recebe R$ 200; a mais rica, R$ 4.000.** É a fila do desenho. Média: R$ 1.000. Mediana: R$ 650. Gini: 0,47.',
        },
        {
          from: 80,
          text: '**A mais pobre recebe R$ 100; a mais rica, R$ 6.500.** Média: R$ 1.000. Mediana: R$ 350. Gini: 0,66.',
        },
        {
          from: 95,
          text: '**Nove famílias recebem R$ 50; uma, R$ 9.550.** Média: R$ 1.000. Mediana: R$ 50. Gini: 0,85.',
        },
      ],
    }),
    match('c11', {
      title: 'Escolha a régua',
      instruction: 'Quatro moradores da ilha têm perguntas diferentes. Que medida serve a cada um?',
      pairs: [
        ['“A família que está bem no meio da fila consegue pagar o aluguel?”', 'Mediana'],
        ['“Quantos salários da base cabem em um do topo?”', 'Razão entre topo e base'],
        ['“E se juntássemos tudo e repartíssemos por igual?”', 'Média'],
        ['“Num número só, concentramos mais renda que a ilha vizinha?”', 'Índice de Gini'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Monte um desfile com outra coisa que se reparte mal: livros em casa, horas de descanso, minutos de fala numa reunião. Invente dez pessoas, desenhe a fila e marque a média e a mediana.',
      hint: 'Com cinco baldes de água seria assim: 1, 1, 2, 3 e 13 litros. A soma é 20, a média é 4, e no meio da fila está o balde de 2. Repare que quatro dos cinco ficam abaixo da média.',
    },
    {
      ask: 'Anatole France chamou a igualdade das leis de “majestosa”. Ele estava elogiando? Que palavra da frase entrega o jogo?',
      hint: 'Teste com uma placa que dissesse: “Neste hotel de luxo, hóspedes e funcionários estão igualmente proibidos de varrer o chão sem uniforme.” Qual dos dois a placa incomoda? Faça a mesma pergunta a cada proibição da frase.',
    },
    {
      ask: 'Numa ilha, todos ganham o mesmo, e só existe um partido. Na outra, há dez partidos, e uma família tem quase tudo. O que falta a cada uma? O que aconteceria com as duas em vinte anos?',
      hint: 'Comece pelos detalhes. Na primeira, quem avisa que a distribuição deixou de ser justa? Na segunda, quem paga a campanha dos dez partidos?',
    },
  ],

  curiosities: [
    'Em 1921, Rui Barbosa escreveu aos formandos de Direito de São Paulo que a igualdade consiste em “quinhoar desigualmente aos desiguais”. Ele estava doente, e outra pessoa leu o discurso.',
    'Isonomia, palavra que vive em editais e sentenças, é grega. Quer dizer, mais ou menos, “lei igual”.',
  ],

  quiz: {
    key: 'BBBBB',
    questions: [
      {
        text: [
          'Terceira reunião da comissão do curso gratuito de eletricista. A inscrição seguiu a regra de sempre: comparecer à secretaria na segunda-feira, às sete da manhã, por ordem de chegada. Genésio apontou um rapaz que havia saído com duas fichas; uma foi devolvida. Eufrásia pediu que o critério fosse afixado na porta, o que se fez na hora. Honorina leu então a lista dos trinta inscritos e estranhou: nenhum pedreiro, nenhuma diarista, nenhum feirante. “Em dezembro, eram eles que mais perguntavam.” Ficou decidido mudar a regra antes da próxima turma.',
          source('Ata escrita para este livro.'),
        ],
        q: 'A regra da inscrição era igual para todos. A comissão resolve mudá-la porque ela',
        right: [
          'deixa de fora os mais interessados.',
          'Pedreiros, diaristas e feirantes queriam o curso, e às sete da manhã já estão no serviço. A regra cumpre a igualdade formal e falha na material, que olha para o resultado.',
        ],
        wrong: [
          [
            'permite guardar lugar para outros.',
            'O rapaz das duas fichas foi um desvio, corrigido no mesmo dia, sem mexer na regra.',
          ],
          [
            'esconde do público o seu critério.',
            'O critério foi para a porta, e a lista continuou estranha.',
          ],
          [
            'favorece os que moram mais perto.',
            'Seria um bom motivo em outra cidade. Na lista faltam profissões, e não endereços.',
          ],
          [
            'dispensa uma prova de conhecimentos.',
            'Escolher pelas notas seria outra regra igual para todos, e não traria o pedreiro às sete da manhã.',
          ],
        ],
      },
      {
        q: 'Uma escola promete tratar todos como iguais e aprova cinco regras. Qual delas confunde igualdade com uniformidade?',
        right: [
          'Proibir no pátio turbante, cocar e véu',
          'A regra exige que todos se pareçam. Ser igual em direitos inclui poder ser diferente nos costumes: é o que o pluralismo protege.',
        ],
        wrong: [
          [
            'Corrigir as provas sem ver o nome do aluno',
            'É igualdade formal: a mesma régua, seja quem for o autor.',
          ],
          [
            'Dar mais tempo de prova a quem enxerga pouco',
            'Compensar uma desvantagem é igualdade material.',
          ],
          [
            'Barrar na biblioteca quem não devolveu um livro',
            'A regra é dura e vale para todos, sem pedir a ninguém que mude de costume.',
          ],
          [
            'Proibir apelidos que zombem do sotaque',
            'Também é uma proibição, mas esta deixa cada um falar como fala.',
          ],
        ],
      },
      {
        q: 'Numa rua com nove casas, a renda média caiu de um ano para o outro, e a mediana não se mexeu. O que explica os dois números ao mesmo tempo?',
        right: [
          'A ponta mais pobre perdeu, e o resto ficou igual.',
          'Com menos dinheiro na soma, a média desce. A quinta casa, que está no meio da fila, ganha o mesmo de antes, e a mediana não percebe o que houve na ponta.',
        ],
        wrong: [
          [
            'A ponta mais rica ganhou, e o resto ficou igual.',
            'A mediana ficaria parada, sim, mas a média subiria.',
          ],
          [
            'O meio da fila ganhou tudo o que a ponta rica perdeu.',
            'A soma seria a mesma, e a média também. Quem subiria é a mediana.',
          ],
          [
            'Todas as casas perderam a mesma quantia.',
            'Nesse caso, a casa do meio também perderia, e as duas medidas cairiam juntas.',
          ],
          [
            'Todas as casas ganharam a mesma quantia.',
            'As duas medidas subiriam, na mesma distância.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Renda mensal por pessoa', '2010', '2020'],
            ['Média do município', 'R$ 640', 'R$ 810'],
            ['Média dos 10% mais ricos', 'R$ 3.420', 'R$ 3.900'],
            ['Média dos 40% mais pobres', 'R$ 180', 'R$ 325'],
          ),
          source('Município e valores inventados, já sem o efeito da inflação.'),
        ],
        q: 'Pela renda média e pela razão entre topo e base, o município ficou',
        right: [
          'mais rico e menos desigual.',
          'A média subiu. Em 2010, o topo ganhava 19 vezes o que ganhava a base; em 2020, 12 vezes. Em reais, a distância até aumentou: por isso é preciso dizer qual régua se usou.',
        ],
        wrong: [
          [
            'mais rico e mais desigual.',
            'Quem só subtrai chega aqui: a diferença foi de R$ 3.240 para R$ 3.575. A razão pede uma divisão.',
          ],
          [
            'mais rico e igualmente desigual.',
            'Os dois grupos ganharam mais, porém em ritmos diferentes: a base quase dobrou.',
          ],
          [
            'mais pobre e mais desigual.',
            'Com a inflação já descontada, nenhuma das linhas diminuiu.',
          ],
          [
            'mais pobre e menos desigual.',
            'A segunda parte confere; a primeira esbarra na média, que subiu.',
          ],
        ],
      },
      {
        text: [
          'Doze anos na diretoria da associação me ensinaram a gostar do Hermínio, que vota contra tudo. Na reunião do poço, éramos quarenta e um de acordo: atrás da escola, na parte alta, e pronto. Ele levantou a mão, e quis saber para onde escorria o quintal de seu Torquato, que cria porcos. Ninguém tinha pensado nos porcos. Lá se foi a tarde: chamamos uma técnica, medimos o terreno, e dois compadres brigados carregaram a mesma trena. O poço ficou do outro lado. Desde então, quando a sala inteira concorda comigo, procuro o Hermínio.',
          source('Depoimento de Leocádia, escrito para este livro.'),
        ],
        q: 'Leocádia passou a valorizar o pluralismo na associação porque o desacordo',
        right: [
          'mostra aquilo que a maioria tinha esquecido.',
          'Quarenta e uma pessoas de acordo tinham esquecido os porcos. Quem pensa diferente olha para outro lado, e é isso que ela vai buscar quando todos concordam.',
        ],
        wrong: [
          [
            'aproxima vizinhos que andavam brigados.',
            'Os compadres da trena são um efeito feliz daquela tarde, e nada mais.',
          ],
          [
            'impede que a diretora decida sozinha.',
            'Ela não decidia sozinha: eram quarenta e um votos, todos do mesmo lado.',
          ],
          [
            'obriga os moradores a ouvir os técnicos.',
            'Houve técnica e medição depois que o problema apareceu. Foi a pergunta que o fez aparecer.',
          ],
          [
            'dá à minoria a chance de ser ouvida.',
            'Hermínio já tinha essa chance, e vota contra tudo há anos. O que ela passou a buscar nele é a pergunta que falta aos outros.',
          ],
        ],
      },
    ],
  },
});
