/*
 * Builds one Portuguese-language lesson on gender, care and paid work as a single nested value,
 * and hands it to `topic` as the default export. The reading introduces the terms and a bar chart.
 * The activities, guided questions and quiz then reuse them, so a change in the reading can leave
 * a later answer without its basis. Helper calls such as `barChart`, `reveal`, `guided` and `vote`
 * are evaluated as arguments, before `topic` itself runs. Nothing is computed from the figures
 * here: totals and differences are written out by hand in the prose.
 */
import {
  barChart,
  callout,
  figure,
  heading,
  list,
  reveal,
  source,
  table,
  topic,
} from '#book/write.ts';
import { guided, vote } from './pieces.ts';

/**
 * Keep figures and prose in step. The chart's 21.3 and 11.7 are repeated in each bar's text and
 * feed a guided question: 21.3 − 11.7 = 9.6 hours a week, times 52 is about 499 a year. In the
 * quiz table, Gildásio wins with 36 + 22 = 58, ahead of Lindalva's 55 and Sebastiana's 52, and the
 * feedback quotes these sums. The survey rows, 23 + 8 + 6 + 3, must total the forty students
 * mentioned. `key` has ten letters for ten questions, each with one right and four wrong options,
 * so adding or removing a question means changing `key` too.
 */
export default topic({
  id: 't4',
  title: 'Gênero, cuidado e trabalho',
  skills: ['CHSOA3C1', 'CHSOA2C4'],

  reading: [
    'A uva de mesa nasce apertada. Se ninguém mexer nela, as bagas se espremem, racham e apodrecem. Por isso, nas fazendas de Petrolina, em Pernambuco, Vitalina sobe num caixote com uma tesourinha e vai tirando as que sobram. Tem três segundos por cacho para decidir. Quem corta de menos perde a fruta; quem corta demais, também.',
    'O serviço se chama raleio, e ali quase só mulheres o fazem. “É que mulher tem a mão delicada”, explica o encarregado. A mão delicada ganha menos que a mão do tratorista.',

    heading('O truque do dom'),
    'Ninguém nasce sabendo ralear. Vitalina levou duas safras para aprender. Mas, quando se diz que uma habilidade é da natureza das mulheres, ela deixa de contar como estudo, e o que não se estudou não se paga. Chama-se **naturalização** esse modo de transformar em dom o que é ofício.',
    'Separar “serviço de homem” e “serviço de mulher” é a **divisão sexual do trabalho**. Ela existe em toda parte e muda de lugar para lugar, o que já mostra que não vem do corpo. As primeiras pessoas a programar computadores eletrônicos foram mulheres: parecia trabalho de secretária. Quando a profissão ganhou prestígio, descobriu-se que era coisa de rapazes.',

    heading('O segundo turno'),
    'Às cinco da tarde, Vitalina desce do caixote e começa outra jornada, com panela, tanque e lição de casa. É o **trabalho de cuidado**: tudo o que mantém as pessoas vivas, limpas, alimentadas e consoladas. Em casa, ninguém paga por ele. Quem o soma ao emprego vive uma **dupla jornada**.',
    barChart('t4', {
      title: 'Horas por semana com a casa e com outras pessoas',
      unit: 'horas',
      bars: [
        {
          label: 'Mulheres',
          value: 21.3,
          text: '📊 **21,3 horas.** É quase meio emprego, sem folga e sem aposentadoria. A média junta quem faz tudo e quem pode pagar alguém para fazer.',
        },
        {
          label: 'Homens',
          value: 11.7,
          text: '📊 **11,7 horas.** A diferença dá mais de um dia de serviço por semana. Com esse tempo, dá para estudar, dormir, jogar bola ou ser promovido.',
        },
      ],
      source: 'IBGE, PNAD Contínua, 2022. Pessoas de 14 anos ou mais.',
    }),

    heading('Um prédio mal construído'),
    figure('04-predio.svg', {
      alt: 'Corte de um prédio de três andares. No térreo, três mulheres têm os pés presos numa poça escura. No andar do meio, uma mulher olha para cima, com a mão encostada num teto de vidro. No último andar, dois homens estão sentados a uma mesa, e há uma cadeira vazia.',
      caption: 'Duas armadilhas no mesmo prédio. Qual delas prende mais gente?',
    }),
    list(
      'O **piso pegajoso** segura muitas mulheres nos empregos mais mal pagos, sem caminho para subir.',
      'O **teto de vidro** barra as que subiram: a regra permite a chefia, e a chefia não chega.',
    ),
    'O piso costuma prender mais as mulheres negras, e por isso convém olhar gênero e cor juntos, como você fez no bimestre passado.',
    'A economista Claudia Goldin ganhou o Nobel de 2023 por estudar essa história. Uma das suas conclusões: boa parte da diferença aparece quando nasce o primeiro filho. Há o que ela chama de **trabalho ganancioso**, que paga muito a quem está disponível a qualquer hora. Num casal, um dos dois aceita, e o outro atende quando a creche telefona.',
    callout(
      'O que já virou lei',
      'Desde 2023, empresas com cem empregados ou mais têm de publicar quanto pagam a homens e a mulheres. E em dezembro de 2024 foi criada a Política Nacional de Cuidados, que trata o cuidado como direito e como assunto de todos. Se há violência em casa ou no serviço, o **Ligue 180** atende de graça.',
    ),
  ],

  activities: [
    reveal('t4', {
      title: 'Parece um dom',
      instruction: 'Leia o elogio e diga que técnica ele esconde. Depois vire a carta.',
      form: 'flip',
      hints: ['Toque para virar', 'Toque para desvirar'],
      items: [
        {
          label: '🍇',
          title: '“Que mão delicada!”',
          text: 'Calcular em três segundos quantas bagas o cacho sustenta, e cortar sem ferir as vizinhas.',
        },
        {
          label: '🧒',
          title: '“Ela leva jeito com criança.”',
          text: 'Perceber, pelo barulho, qual das vinte está em perigo. E pela falta de barulho também.',
        },
        {
          label: '🩹',
          title: '“É um anjo com os doentes.”',
          text: 'Virar sozinha uma pessoa de oitenta quilos, sem machucar a coluna de nenhuma das duas.',
        },
        {
          label: '🗂️',
          title: '“Secretária tem memória boa.”',
          text: 'Manter um sistema de datas, nomes e urgências que o chefe só nota nas férias dela.',
        },
        {
          label: '🪡',
          title: '“Costura é paciência.”',
          text: 'Transformar um corpo, que é redondo, em pedaços planos de pano, e montar tudo de volta.',
        },
        {
          label: '🔧',
          title: '“Mecânico nasce ouvindo motor.”',
          text: 'Anos comparando ruídos com defeitos. Também se elogiam assim os homens, e a conta da oficina vem com a hora técnica.',
        },
      ],
    }),
    vote('t4v', 'O que mais explica as mulheres ganharem menos, em média?', [
      [
        'A história: elas foram mantidas fora do emprego formal.',
        '🏛️ **A estrutura.** Até 1962, a brasileira casada precisava da autorização do marido para trabalhar, e costumes assim deixam rastro. Falta explicar por que a diferença continua entre as que nasceram muito depois.',
      ],
      [
        'As escolhas: elas preferem profissões que pagam menos.',
        '🧭 **A escolha.** É certo que enfermagem e engenharia pagam diferente, e que há gosto nisso. Falta explicar por que uma profissão perde salário quando as mulheres se tornam maioria nela.',
      ],
      [
        'A dupla jornada: sobra menos tempo para o emprego.',
        '🧺 **O segundo turno.** As horas do gráfico pesam na hora de aceitar uma viagem ou um curso. Falta explicar a diferença entre homens e mulheres sem filhos, que fazem os mesmos horários.',
      ],
      [
        'Tudo isso junto, sem que uma causa mande nas outras.',
        '🧶 **O novelo.** As causas se enroscam, e puxar um fio só não desfaz o nó. O risco dessa resposta é parar nela: na segunda-feira, alguém terá de escolher por onde começar.',
      ],
    ]),
  ],

  questions: [
    guided(
      'Escolha uma habilidade que chamam de dom na sua família. Descreva-a como se fosse um curso: o que se aprende, em que ordem, quanto tempo leva?',
      {
        title: 'Como transformar um dom em ofício?',
        hint: 'Observe a pessoa em silêncio, ou peça que ela faça devagar. Anote os verbos: medir, esperar, cheirar, dobrar. Depois ponha-os em aulas, da mais fácil à mais difícil. Se ela disser “é só ter jeito”, insista com carinho: o que ela faz quando dá errado? É ali que mora a técnica.',
        example: [
          'Curso “Cortar cabelo de criança que não para”',
          'Aula 1: escolher a cadeira. Alta demais, ela pula.',
          'Aula 2: cortar no intervalo entre duas risadas.',
          'Aula 3: o lado esquerdo. Duração do curso: quatro filhos e um sobrinho.',
        ],
        closing:
          'Dê um nome ao curso e calcule quanto cobraria por ele, com material incluído. O valor surpreendeu a pessoa? Escreva o que ela respondeu.',
      },
    ),
    guided(
      'Faça a lista de tudo o que aconteceu na sua casa, ou em outra que você conheça, para que um almoço existisse. Quem fez cada coisa? E quem se lembrou de fazer?',
      {
        title: 'Como enxergar o trabalho que não aparece?',
        hint: 'Comece dois dias antes do almoço. Alguém notou que o arroz estava acabando, sabia quem não come cebola, deixou o feijão de molho. Esses serviços não fazem barulho e não sujam a pia. Use duas colunas, “fez” e “lembrou”, com papéis no lugar dos nomes: a avó, o filho do meio, o vizinho.',
        example: [
          'Uma festa de São João na rua',
          'Acender a fogueira: fizeram os rapazes; lembrou do fósforo a vizinha da frente.',
          'Tocar: fez o sanfoneiro; a mesma vizinha lembrou que ele só toca depois de jantar.',
          'Varrer no dia seguinte: adivinhe.',
        ],
        closing:
          'Na festa, uma pessoa acendeu pouca coisa e lembrou de quase tudo. Veja se a sua segunda coluna também tem uma dona, e o que aconteceria se ela viajasse por uma semana.',
      },
    ),
    guided(
      'Uma loja quer contratar um gerente “com total disponibilidade”. Reescreva a vaga para que ela sirva também a quem busca uma criança às cinco.',
      {
        title: 'Como redesenhar um emprego ganancioso?',
        hint: 'Descubra primeiro o que a loja precisa de verdade. “Total disponibilidade” costuma querer dizer três ou quatro coisas bem menores: abrir a porta, resolver uma briga, receber o caminhão. Cada uma tem hora e pode ter dono. Depois veja se o cargo cabe em duas pessoas, em um rodízio ou num horário combinado.',
        example: [
          'O único farmacêutico da cidade, chamado a noite inteira',
          'Do que se precisa? De alguém que leia a receita, e não dele.',
          'Com a cidade vizinha, fez-se um rodízio de plantão entre três pessoas.',
          'Cada um perdeu um pouco do pagamento extra e ganhou duas noites em três.',
        ],
        closing:
          'A mudança teve um preço, e alguém o pagou. Na sua vaga, diga quem perde o quê, e por que ainda assim valeria a pena, ou não.',
      },
    ),
    guided(
      'Entreviste uma mulher que trabalhe, ou tenha trabalhado, num ofício “de homem”, ou um homem num ofício “de mulher”. O que ouviu no primeiro dia?',
      {
        title: 'Como ouvir alguém que abriu caminho?',
        hint: 'Explique para que é a conversa, pergunte se pode anotar e combine que não haverá nome. Vá acompanhado se a pessoa não for da sua casa ou da escola. Comece pelo concreto: que roupa usava, onde ficava o banheiro, quem almoçou com ela. Detalhes assim dizem mais do que “foi difícil”.',
        example: [
          'De uma conversa com um parteiro',
          '“Na primeira casa, a avó me deu café e perguntou a que horas chegava a parteira.”',
          '“Meu avental tinha o nome bordado. Era o nome da minha antecessora.”',
          'Leitura: esperavam outra pessoa até no bordado.',
        ],
        closing:
          'Escolha a frase que mais o surpreendeu e escreva por que alguém a disse. Muitas vezes não foi por maldade: foi porque ninguém tinha imaginado aquela cena antes.',
      },
    ),
    guided(
      'Com os números do gráfico, calcule quantas horas a mais uma mulher dedica à casa em um ano. Depois diga em que essas horas poderiam se transformar.',
      {
        title: 'Como dar corpo a um número?',
        hint: 'Ache a diferença de uma semana e multiplique pelas 52 do ano. O resultado será um número grande e sem graça. Para que alguém o sinta, troque-o por uma coisa que também se mede em horas: um curso, viagens de barco, noites de sono. Faça a divisão e arredonde para baixo.',
        example: [
          'Quem espera vinte minutos por dia numa fila',
          '20 minutos × 300 dias = 6.000 minutos, ou 100 horas por ano.',
          'Um curso de violão para iniciantes leva 40 horas.',
          'Todo ano, a fila engole dois violonistas e meio.',
        ],
        closing:
          'O meio violonista ninguém esquece. Procure a sua imagem, e acrescente uma frase honesta: a média junta casas muito diferentes, e não conta a história de nenhuma.',
      },
    ),
    guided(
      'Duas irmãs discutem: uma acha que o governo deveria pagar salário a quem cuida da casa; a outra acha que isso prenderia as mulheres ao fogão. Com quem você fica?',
      {
        title: 'Como discutir uma proposta com dois lados bons?',
        hint: 'Quando as duas têm razão, não procure a boba da história. Pergunte o que cada uma quer proteger e o que cada uma teme. Talvez o medo de uma possa ser resolvido com um detalhe na proposta da outra. Sua posição pode ser “sim, se…” ou “não, a menos que…”.',
        example: [
          'Pagar os alunos que ajudam os colegas em Matemática?',
          'A favor: é trabalho, e dos bons.',
          'Contra: quem não recebesse deixaria de ajudar.',
          'Saída: paga-se com um almoço por mês, para todos os que ajudaram, de qualquer matéria.',
        ],
        closing:
          'A saída do almoço não agradou aos que detestam almoçar. Toda saída deixa alguém de fora: descubra quem fica de fora da sua, e o que diria a essa pessoa.',
      },
    ),
  ],

  curiosities: [
    'Em 1843, Ada Lovelace publicou instruções para uma máquina de calcular que nem chegou a ser construída. É chamada de primeira programadora da história. 💻',
    'Em 1968, costureiras da Ford inglesa pararam a fábrica: faziam os bancos dos carros e eram pagas como “menos qualificadas”. Sem banco, ninguém dirige.',
    'O Código Civil de 1916 punha a mulher casada entre os “relativamente incapazes”, na mesma lista dos pródigos, que gastam demais. A lista mudou em 1962.',
    'Nas orquestras dos Estados Unidos, muitos candidatos passaram a tocar atrás de uma cortina. Às vezes também se punha um tapete, para o salto não contar o resto. 🎻',
    'Em 1918, Maria José de Castro Rebello Mendes precisou de um parecer de Rui Barbosa para poder fazer o concurso da diplomacia. Depois passou em primeiro lugar.',
  ],

  quiz: {
    id: 'qt4',
    key: 'DBEACDBEAC',
    questions: [
      {
        text: [
          'Amigos, um brinde aos dez anos do laboratório! Ao Haroldo, que fez dois anos de curso para comandar a centrífuga e foi promovido com todo o merecimento. E às meninas da bancada, que separam quatrocentas amostras por dia sem trocar uma gota. Como elas conseguem? Já perguntei. É de nascença, gente! É aquele capricho que a mãe passa para a filha. A esse talento, que dinheiro nenhum paga, a nossa salva de palmas!',
          source('Discurso inventado para este livro.'),
        ],
        q: 'No elogio às funcionárias da bancada há um caso de',
        right: [
          'naturalização',
          'O que Haroldo aprendeu foi curso e virou promoção. O que elas aprenderam virou herança de mãe, e rendeu palmas.',
        ],
        wrong: [
          [
            'dupla jornada',
            'Talvez elas tenham uma ao chegar em casa. O brinde só fala do laboratório.',
          ],
          [
            'teto de vidro',
            'Haroldo subiu e elas não, e isso faz pensar no teto. O que o elogio faz, porém, é explicar por que a técnica delas não conta.',
          ],
          [
            'piso pegajoso',
            'Pode ser que estejam presas àquela bancada. O discurso trata de onde vem o talento.',
          ],
          [
            'trabalho de cuidado',
            'Separar amostras exige cuidado, no sentido comum da palavra. O termo fala de cuidar de pessoas.',
          ],
        ],
      },
      {
        text: [
          'Senhores diretores, agradeço o convite. O salário é o dobro, o Moacir já comprou o espumante, e a ideia de falar para duzentas pessoas me dá um frio na barriga que eu até queria conhecer. Mas li duas vezes a linha que diz “contato permanente”. Às onze da noite, meu pai acorda e pergunta quem apagou o rio. Alguém tem de sentar na cama e dizer que o rio está lá. Não dá para fazer isso com o telefone tocando.',
          source('Carta escrita para este livro.'),
        ],
        q: 'A condição do novo cargo que a autora não pode aceitar é',
        right: [
          'a disponibilidade exigida',
          'É o “contato permanente” que não cabe na noite dela. Goldin diria que o cargo é ganancioso.',
        ],
        wrong: [
          ['o salário oferecido', 'É o dobro, e o espumante já estava na geladeira.'],
          [
            'a fala para uma plateia',
            'O frio na barriga existe, e ela tem até curiosidade por ele.',
          ],
          [
            'a formação pedida',
            'Foi a empresa que a convidou. Do preparo dela ninguém duvida, nem ela.',
          ],
          [
            'a mudança de cidade',
            'O pai a prende à casa, e por isso a ideia tenta. Só que ninguém lhe pediu que se mudasse.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Horas por semana', 'Trabalho pago', 'Casa e cuidado'],
            ['Belarmino', '44', '6'],
            ['Francisca', '20', '28'],
            ['Gildásio', '36', '22'],
            ['Lindalva', '40', '15'],
            ['Sebastiana', '0', '52'],
          ),
          source('Moradores inventados para este livro.'),
        ],
        q: 'Somando os dois tipos de trabalho, a jornada mais longa é a de',
        right: [
          'Gildásio',
          'São 36 + 22 = 58 horas. A dupla jornada é mais comum entre mulheres, e não é exclusiva delas.',
        ],
        wrong: [
          [
            'Belarmino',
            'Ele tem o maior número da primeira coluna. Com as seis horas de casa, chega a 50.',
          ],
          ['Francisca', 'São 48. Ela divide bem o tempo, e sobra pouco.'],
          ['Lindalva', 'Chegou perto: 55 horas.'],
          [
            'Sebastiana',
            'Ninguém cuida tanto quanto ela. As 52 horas, todas sem pagamento, ficam em terceiro lugar.',
          ],
        ],
      },
      {
        q: 'A economista Claudia Goldin chama de “ganancioso” o trabalho que',
        right: [
          'paga muito mais a quem está sempre à disposição',
          'A hora das onze da noite vale ouro, e quem cuida de alguém não pode vendê-la.',
        ],
        wrong: [
          [
            'paga menos às mulheres pela mesma função',
            'Isso é desigualdade salarial, proibida por lei. No trabalho ganancioso, a regra parece igual para os dois.',
          ],
          [
            'fica com uma parte do que o empregado produz',
            'Marx falaria aí em mais-valia. Goldin olha para o relógio.',
          ],
          [
            'obriga a pessoa a manter dois empregos',
            'Dois empregos também engolem a semana. O ganancioso é um só e quer a semana inteira.',
          ],
          [
            'promete uma promoção que nunca chega',
            'Lembra o teto de vidro: vê-se o cargo, e não se passa.',
          ],
        ],
      },
      {
        text: [
          '**Ulisses:** pão (o redondo, que a vó mastiga).',
          '**Natan:** a camisa azul está atrás da porta. Ciências é quinta, e não sexta.',
          '**Vó:** o comprimido da noite é o amarelo.',
          '**Todos:** sábado é aniversário da Telma. Ela não gosta de coco. O gás acaba no dia 12.',
          '*(Em outra letra:)* Mãe, e você faz o quê?',
          '*(Na primeira letra:)* Isto.',
          source('Bilhete de geladeira escrito para este livro.'),
        ],
        q: 'O bilhete mostra que, nessa casa, cabe à mãe',
        right: [
          'pensar por todos',
          'Ela sabe do pão, da prova, do remédio e do gás. Os outros fazem; lembrar é com ela, e “isto” é trabalho.',
        ],
        wrong: [
          ['fazer as compras', 'O pão é com Ulisses. Ela só sabe qual, e por quê.'],
          ['tratar dos doentes', 'A avó toma o próprio comprimido. Alguém precisou gravar a cor.'],
          ['preparar as festas', 'A de sábado entrou na lista, entre o remédio e o gás.'],
          ['arrumar as roupas', 'Da camisa azul, o que se vê é que ela sabe onde está.'],
        ],
      },
      {
        text: [
          '**Ata da diretoria.** Em dois anos, 31 costureiras pediram as contas depois do parto. A lei manda oferecer lugar para os bebês; o advogado lembra que a multa é barata e vem sendo paga. O sindicato voltou a pedir a creche, e mandou um bolo. O sr. Nestor sugere uma foto para o jornal. A encarregada informa que uma novata leva oito meses para aprender a pregar colarinho. Silêncio. Aprovada a creche, por unanimidade. Motivo, para constar: colarinho.',
          source('Ata inventada para este livro.'),
        ],
        q: 'A diretoria aprovou a creche para',
        right: [
          'não perder operárias experientes',
          'A votação veio depois do silêncio, e o silêncio, depois dos oito meses. Às vezes, a justiça entra pela porta do colarinho.',
        ],
        wrong: [
          ['cumprir uma exigência legal', 'A lei já existia, e pagavam a multa sem perder o sono.'],
          ['atender ao pedido do sindicato', 'O pedido era antigo. O bolo deve ter sido bom.'],
          [
            'melhorar a imagem da empresa',
            'A foto para o jornal é ideia do sr. Nestor. Ninguém mudou de opinião por causa dela.',
          ],
          [
            'garantir o bem-estar dos bebês',
            'Eles vão ganhar com isso, e que bom. Na ata, aparecem como problema de costura.',
          ],
        ],
      },
      {
        text: [
          '— Ontem eu ajudei: lavei a louça inteira.',
          '(*Ele espera.*)',
          '— Ficou ótima. Ajudou quem?',
          '— Ora, você.',
          '— Ontem eu jantei na minha irmã.',
          source('Diálogo escrito para este livro.'),
        ],
        q: 'Com a última fala, ela mostra que ele usa o verbo “ajudar” como se',
        right: [
          'a louça fosse sempre dela',
          'Os pratos eram só dele. Mesmo assim, lavá-los lhe pareceu um favor à mulher.',
        ],
        wrong: [
          ['lavar louça fosse difícil', 'Ele se orgulha do resultado, e não reclama do esforço.'],
          [
            'ela nunca lavasse nada',
            'Ele não a acusa de preguiça. O que supõe é quase o contrário.',
          ],
          [
            'merecesse um pagamento',
            'A pausa pede um elogio, e ele o recebe. A irmã entra na conversa por outro motivo.',
          ],
          [
            'os dois comessem juntos',
            'Naquela noite, não comeram, e ele sabia. O verbo é que não sabia.',
          ],
        ],
      },
      {
        text: [
          'Perguntamos a quarenta alunas por que não se inscreveram no curso de mecânica de barcos, das 17h às 19h.',
          table(
            ['Resposta', 'Alunas'],
            ['Tenho de buscar meus irmãos e ficar com eles', '23'],
            ['Nunca vi uma mulher mecânica', '8'],
            ['Não há barco para voltar às 19h', '6'],
            ['Não gosto de graxa', '3'],
          ),
          source('Pesquisa inventada para este livro.'),
        ],
        q: 'Para atrair o maior número dessas alunas, a escola deve começar por',
        right: [
          'abrir uma sala para os irmãos pequenos',
          'Vinte e três estão presas ao cuidado, exatamente naquela hora. Uma sala as solta.',
        ],
        wrong: [
          [
            'convidar mecânicas para uma conversa',
            'Boa ideia para oito delas, e para os meninos também. Fica em segundo lugar.',
          ],
          [
            'oferecer um barco no fim das aulas',
            'Resolve a volta de seis. As outras nem chegaram a ir.',
          ],
          [
            'pagar uma bolsa a quem se inscrever',
            'Dinheiro ajuda quase sempre. Aqui, nenhuma das respostas falou nele.',
          ],
          ['mostrar que a oficina é muito limpa', 'Convenceria três, e teria de ser verdade.'],
        ],
      },
      {
        text: [
          'No posto, a enfermeira olhou por cima do meu ombro: “Cadê a mãezinha?” Na rodoviária, o trocador de fraldas fica no banheiro feminino; troquei em cima da mala. As senhoras me dão parabéns por carregar a minha filha, como se ela fosse um piano. Na creche, fui posto no grupo de recados. Ele se chama Mamães do Maternal. Dei bom-dia. Ninguém foi grosseiro. Fez-se silêncio por três dias, como quando alguém abre a porta errada.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'Nesses lugares, o narrador se sente',
        right: [
          'deslocado',
          'O olhar por cima do ombro, o banheiro, o nome do grupo: nada ali esperava por um pai.',
        ],
        wrong: [
          ['envaidecido', 'Recebe parabéns, e acha graça neles. A filha não é um piano.'],
          ['culpado', 'Ele cuida da menina o dia inteiro. Não parece dever nada a ninguém.'],
          [
            'exausto',
            'Trocar fralda em cima de mala cansa. O que ele conta, porém, é como o olham.',
          ],
          [
            'ofendido',
            'Ninguém foi grosseiro, ele faz questão de dizer. A porta é que parecia errada.',
          ],
        ],
      },
      {
        text: [
          '**Companheiras do raleio!** Um cacho vem com cento e vinte bagas. Ficam setenta. Quais? Você tem três segundos, e do outro lado do mar um senhor de luvas vai conferir. Emprestamos a tesoura a um tratorista, com todo o respeito, e o cacho dele virou suco. Agora abra o contracheque. Ele é “operador especializado”. Nós somos “serviços gerais”. Gerais! Sexta, às 17h, embaixo do tamarindo. Tragam o contracheque e os óculos.',
          source('Panfleto inventado para este livro.'),
        ],
        q: 'O panfleto convoca as trabalhadoras para reivindicar',
        right: [
          'o reconhecimento do seu ofício',
          'O que dói é a palavra do contracheque. Quem é “geral” não tem especialidade, nem o salário dela.',
        ],
        wrong: [
          [
            'o direito de dirigir tratores',
            'O tratorista entra como comparação, e sai com um cacho de suco. Ninguém quer o lugar dele.',
          ],
          [
            'um prazo maior para cada cacho',
            'Os três segundos aparecem como prova de perícia. Elas se orgulham deles.',
          ],
          ['a compra de novas ferramentas', 'A tesoura foi até emprestada. Queixa dela não há.'],
          [
            'a venda da fruta a outros países',
            'A uva já atravessa o mar, e do outro lado há um senhor de luvas.',
          ],
        ],
      },
    ],
  },
});
