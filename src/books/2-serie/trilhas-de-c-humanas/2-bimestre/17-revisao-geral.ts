/*
 * Builds the review chapter that closes the bimester as a single default-exported value, made by
 * handing one large object literal to `topic`. The content is declarative: prose strings sit
 * beside the results of helpers such as `figure`, `steps`, `reveal` and `guided`, which are
 * evaluated while the literal is built, before `topic` itself runs. One pair of boots links the
 * sections: the reading follows it through eight stops that pair up themes 1 to 16, two guided
 * questions refer back to those stops, and a quiz text returns to the same seam and size. The
 * remaining cards and quiz cases mix the themes in new scenes.
 */
import {
  figure,
  heading,
  reveal,
  savedResults,
  source,
  steps,
  table,
  topic,
  verse,
} from '#book/write.ts';
import { guided } from './pieces.ts';

/**
 * The eight stops use each number from 1 to 16 once, in the order given by the figure's `alt`, so
 * a changed pair must change in both places; the first guided question also relies on the
 * drawing's pairs. `Array.from` counts from 0, hence `at + 1`, giving '1' to '16' and leaving this
 * chapter out. Each card has two texts but three hints, the last for turning back. `key` has ten
 * letters for ten questions, within A to E as each has one right and four wrong answers. Table
 * edits must keep the explanations true: 24 million / 10,000 = 2,400; 28 million / 14,000 = 2,000.
 */
export default topic({
  id: 't17',
  title: 'Revisão Geral do Bimestre',
  skills: [
    'CHSOA2C1',
    'CHSOA2C2',
    'CHSOA2C3',
    'CHSOA2C4',
    'CHSOA3C1',
    'CHSOA3C2',
    'CHSOA3C3',
    'CHSOA3C4',
  ],

  reading: [
    'Este capítulo é sobre um par de botas, número 38. Elas não dizem nada, e passaram por todos os temas do livro. Em cada parada, dois deles se encontram e fazem uma pergunta que nenhum dos dois faria sozinho.',
    figure('17-caminho.svg', {
      alt: 'Uma linha de costura vermelha sai de um par de botas, faz duas curvas, passa por oito retalhos e termina noutro par igual. Em cada retalho há dois números: 1 e 10, 3 e 7, 2 e 12, 4 e 6, 5 e 11, 8 e 13, 14 e 15, 9 e 16.',
      caption: 'Cada retalho costura dois temas. Quais você juntaria de outro jeito?',
    }),
    steps(
      '**Franca.** Cacilda fez a costura do cano. O couro veio de Mato Grosso, e o fecho, da China. Em que elo da corrente o dinheiro para de andar? *(Temas 1 e 10)*',
      '**A vitrine.** Quem as tirou da caixa foi a primeira vendedora negra da loja. Durante anos, o anúncio pediu “alguém com a nossa cara”. Quem mudou a pergunta, e por quê? *(3 e 7)*',
      '**Domingo, nove da noite.** Um entregador as levou, em três horas de moto e uma de balsa. Havia jogo na quadra do bairro dele. De quem é o tempo livre de quem carrega o nosso? *(2 e 12)*',
      '**O quintal.** Queila as calçou para a horta, o galinheiro e as idas ao posto com a sogra. No formulário, “não trabalha”. O que está errado, a resposta ou a pergunta? *(4 e 6)*',
      '**A rua sem poste.** O sobrinho as pediu emprestadas. Um guarda quis saber de quem eram, e não gostou da resposta. Até onde vai a força dele, e em que porta se pedem contas dela? *(5 e 11)*',
      '**O conserto.** A sola abriu. Fecharam-na sete sapateiros que são donos da mesma oficina. No fim do mês, reparte-se a sobra por igual, por hora ou por precisão? *(8 e 13)*',
      '**O bazar.** Foram vendidas com nota. O cartaz dizia “preço médio da cidade”, e o cupom, “tributos”. Médio para quem? E em que bolso o mesmo imposto faz mais barulho? *(14 e 15)*',
      '**O primeiro dia.** Hoje são de uma aprendiz de dezesseis anos, que pôs jornal na ponta. O que um emprego precisa ter para caber num projeto de vida, e não o contrário? *(9 e 16)*',
    ),
    'A sola é outra, o fecho é outro. Os onze centímetros de Cacilda continuam lá.',

    heading('Faça a sua costura'),
    'Escolha uma parada e responda em voz alta, com uma ideia de cada tema. Se um deles fugiu da memória, o número abaixo leva você até lá. Ele acende quando o resultado do quiz está salvo.',
    savedResults(
      'dots',
      Array.from({ length: 16 }, (_, at) => `${at + 1}`),
    ),
  ],

  activities: [
    reveal('t17', {
      title: 'A mesma cena, dois óculos',
      instruction: 'Diga o que você vê. Depois vire a carta duas vezes e veja com outros olhos.',
      form: 'flip',
      hints: ['Pôr os primeiros óculos', 'Trocar de óculos', 'Tirar os óculos'],
      items: [
        {
          label: '🧺',
          title: 'Dez da noite. Uma moça dobra a roupa de quatro pessoas.',
          text: [
            '**Tema 4.** É o segundo turno do dia, e o primeiro que ninguém paga.',
            '**Tema 6.** É trabalho, embora não seja emprego. Por isso não sai no jornal.',
          ],
        },
        {
          label: '🎉',
          title: 'Um aplicativo dá medalha a quem trabalha no feriado.',
          text: [
            '**Tema 2.** O chefe é uma conta, e aprendeu a fazer carinho.',
            '**Tema 12.** A medalha foi paga em tempo livre. Alguém perguntou o câmbio?',
          ],
        },
        {
          label: '🚪',
          title: 'A firma só contrata amigos de quem já está lá.',
          text: [
            '**Tema 3.** Regra igual para todos, resultado sempre parecido: discriminação indireta.',
            '**Tema 7.** E se a firma saísse para procurar quem nunca ouviu falar da vaga?',
          ],
        },
        {
          label: '🌽',
          title: 'O milho cai em Chicago, e o circo não para mais na cidade.',
          text: [
            '**Tema 10.** Quem vende commodity mora longe do lugar em que o preço é decidido.',
            '**Tema 1.** O palhaço depende do milho. Durkheim não riria: tomaria nota.',
          ],
        },
        {
          label: '🧾',
          title: 'Uma lei livra de imposto a fábrica do cunhado do prefeito.',
          text: [
            '**Tema 15.** A regra saiu do tamanho de um único freguês.',
            '**Tema 13.** Atrás do véu de Rawls, o prefeito não saberia quem é o cunhado.',
          ],
        },
        {
          label: '📈',
          title: 'A nota média da turma subiu. Metade da turma piorou.',
          text: [
            '**Tema 14.** Alguns dispararam e puxaram a conta. Peça para ver a distribuição.',
            '**Tema 9.** Quem piorou perdeu a vontade, ou perdeu uma condição?',
          ],
        },
      ],
    }),
  ],

  questions: [
    guided(
      'As botas vão mudar de dono mais uma vez. Invente a nona parada e faça nela uma pergunta que junte dois temas que o desenho não juntou.',
      {
        title: 'Como juntar dois temas numa pergunta só?',
        hint: 'Sorteie dois números de 1 a 16 e não troque, mesmo que pareçam não combinar. Escreva uma cena de duas linhas em que apareça alguma coisa de cada um. A pergunta vem no fim e precisa dos dois: se der para responder só com um deles, a costura ainda está frouxa.',
        example: [
          'Um guarda-chuva, com os temas 8 e 12',
          'Cena: doze barraqueiras compram juntas um guarda-chuva enorme. Nos dias de sol, ele fica fechado.',
          'Pergunta frouxa: “O que é uma cooperativa?”',
          'Pergunta firme: “Quem decide o que a cooperativa faz com a sombra no domingo?”',
        ],
        closing:
          'A segunda pergunta não se responde sem pensar em voto e em descanso. Troque a sua com a de um colega. Se ele responder depressa demais, puxem o fio mais uma vez.',
      },
    ),
    guided(
      'Convide para um café dois pensadores do bimestre que não se conheceram. Sobre qual das oito paradas eles brigariam? Escreva a conversa.',
      {
        title: 'Como fazer dois pensadores discutirem de verdade?',
        hint: 'Escolha pessoas que olham para lugares diferentes: uma para o dinheiro, outra para a crença; uma para a regra, outra para o que cada um consegue fazer. Dê a cada uma um objeto da cena em que pôr a mão. Ninguém precisa citar livros. Basta que insista na sua pergunta predileta.',
        example: [
          'Max-Neef e Adorno diante de um videoquê',
          '— É a mesma canção pela quarta vez, disse Adorno.',
          '— É a mesma moça, e na quarta ela abriu os olhos, disse Max-Neef.',
          '— Quem ganha com isso é a fábrica de canções.',
          '— Também. Segure o microfone um instante?',
        ],
        closing:
          'Os dois tinham razão sobre coisas diferentes, e o microfone mudou a cena. Procure um gesto assim para a sua conversa, no momento em que as palavras começarem a dar voltas.',
      },
    ),
    guided(
      'Qual foi a ideia do bimestre de que você mais discordou? Escreva-a da forma mais convincente possível e só depois diga o que ainda falta nela.',
      {
        title: 'Como ser justo com uma ideia de que não se gosta?',
        hint: 'Imagine que a pessoa que defende a ideia vai ler o seu texto. Ela deveria dizer: “É isso, e eu não diria melhor.” Use o exemplo mais forte que encontrar, e não o mais fácil de derrubar. Na segunda parte, não desminta o que escreveu na primeira: mostre onde a ideia para de funcionar.',
        example: [
          '“O melhor chefe é o que não aparece”',
          'A favor: quem conhece o ofício trabalha melhor sem alguém respirando atrás da orelha.',
          'Onde para: no dia em que duas pessoas precisam da mesma máquina, alguém tem de aparecer.',
        ],
        closing:
          'A crítica ficou pequena e exata, e por isso é difícil de responder. Releia a sua primeira parte. Se ela convenceu você um pouquinho, o exercício deu certo.',
      },
    ),
  ],

  curiosities: [
    'Durante séculos, os sapatos do pé direito e do pé esquerdo foram iguais. Cada pessoa que os amaciasse do seu lado. 👞',
    'A palavra “sabotagem” vem de “sabot”, tamanco em francês. Contam que os operários os jogavam nas máquinas. Prova, até hoje, ninguém achou.',
    'Van Gogh pintou um par de botinas velhas em 1886. Filósofos discutem há décadas de quem elas eram. As botinas não se pronunciaram. 🎨',
    'Em 1992, um navio perdeu no Pacífico quase 29 mil bichinhos de banho. Oceanógrafos seguiram os patos por anos e aprenderam muito sobre correntes. 🦆',
    'Reler cansa pouco e ensina pouco. Fechar o livro e tentar lembrar ensina mais, dizem os testes. Vá, feche. Eu espero. 📕',
  ],

  quiz: {
    id: 'qt17',
    key: 'ECADBCEADB',
    questions: [
      {
        text: [
          'Na padaria havia três turnos, e todos tinham um bom motivo para fugir da madrugada. Um falava do joelho, outro do filho, a mais antiga falava de ser a mais antiga. Dona Clemência pendurou um chapéu na porta. “Escrevam na lousa como vai ser cada horário. Nome, ninguém põe. Na segunda, cada um tira um papelzinho.” Em dez minutos, a madrugada ganhou café, dois intervalos e alguém para levar a pessoa em casa.',
          source('Caso inventado para este livro.'),
        ],
        q: 'O método de Clemência põe em prática uma ideia de',
        right: [
          'Rawls',
          'Sem saber que papel lhe caberia, cada um tratou de melhorar o pior turno. É o véu de ignorância, em forma de chapéu.',
        ],
        wrong: [
          [
            'Marx',
            'Ele perguntaria quem fica com o valor do pão. Na lousa só se discutiram horários.',
          ],
          [
            'Weber',
            'Interessava-lhe por que alguém se sente chamado a trabalhar. Aqui, todos se sentiam chamados a dormir.',
          ],
          [
            'Durkheim',
            'Os três turnos dependem uns dos outros, e isso lhe agradaria. O chapéu, porém, serve para outra coisa.',
          ],
          [
            'Sen',
            'O joelho e o filho são um bom começo para ele: o que cada um consegue fazer? O chapéu não perguntou.',
          ],
        ],
      },
      {
        text: [
          '**5h** Deixo o almoço pronto.',
          '**7h** Bato o ponto na fábrica. Éramos seis colando etiquetas. Agora somos eu e um braço amarelo, que não toma café.',
          '**11h** A chefe vai se aposentar e pergunta se quero a mesa dela. Digo que vou pensar.',
          '**16h** Roupa, lição do menino, remédio do sogro, massa de amanhã.',
          '**22h** Meu cunhado telefona e diz que as máquinas vieram para a gente descansar.',
          source('Diário escrito para este livro.'),
        ],
        q: 'O dia dessa mulher reúne',
        right: [
          'automação e dupla jornada',
          'Cinco colegas deram lugar a um braço amarelo. Às 16h começa o segundo turno, e lá nenhuma máquina apareceu.',
        ],
        wrong: [
          [
            'informalidade e dupla jornada',
            'A segunda está certa. Mas quem bate ponto numa fábrica tem registro, e o trabalho informal é o que não tem.',
          ],
          [
            'informalidade e teto de vidro',
            'Teto de vidro é o que barra quem quer subir. A ela ofereceram a mesa da chefe, e emprego registrado ela já tinha.',
          ],
          [
            'pejotização e dupla jornada',
            'A segunda está certa. Para haver pejotização, a fábrica teria de exigir dela um CNPJ.',
          ],
          [
            'automação e teto de vidro',
            'A primeira está certa. A segunda parece certa por um instante, até se ler a resposta: quem vai pensar é ela.',
          ],
        ],
      },
      {
        text: [
          'Fui à entrevista para vigia noturno da biblioteca. Moro no Alto do Querosene, e a moça pediu que eu soletrasse. Subi três andares com a minha perna dura; o elevador estava de folga. Onze anos de vigia, contei. O sobrinho do diretor, que também tentava, saiu antes de mim, sem sorriso. Por fim me deram um texto em inglês, sobre navios. De madrugada, naquela casa, quem sabe inglês são os livros, e eles não costumam puxar conversa.',
          source('Carta de Timóteo, escrita para este livro.'),
        ],
        q: 'Segundo a carta, o que deixou Timóteo sem a vaga foi',
        right: [
          'uma exigência alheia ao serviço',
          'O inglês não ajuda a vigiar estantes. Uma regra assim parece neutra e peneira sempre os mesmos.',
        ],
        wrong: [
          [
            'um preconceito contra o bairro',
            'Soletrar o endereço deve ter doído. Mas a entrevista continuou, até chegar aos navios.',
          ],
          [
            'uma barreira física no prédio',
            'A escada é uma barreira, e vergonhosa. Ele a venceu, com a perna dura e tudo.',
          ],
          [
            'um favor prestado a um parente',
            'O sobrinho estava lá, e saiu sem sorriso. Pelo jeito, também não sabia inglês.',
          ],
          [
            'uma falta de experiência no cargo',
            'São onze anos de madrugadas. Poucos candidatos teriam tantas.',
          ],
        ],
      },
      {
        text: [
          'Onofre entrega pão na escola e sabe contar. Em maio, a prefeitura pagou por mil pães ao dia, e ele levou trezentos. Guardou as notas. Uma vereadora prometeu um discurso, e fez. No INSS, onde foi tratar do joelho, a moça ficou indignada, que era o que podia ficar. Advogado de graça ele dispensa: não é réu, é padeiro. Quer ver quem sumiu com os outros setecentos explicar a conta a um juiz, em nome dos meninos que tomaram café puro.',
          source('Caso inventado para este livro.'),
        ],
        q: 'Para conseguir isso, Onofre deve levar as notas',
        right: [
          'ao Ministério Público',
          'Sumir com o pão da escola é crime contra todos. Quem acusa em nome da sociedade é o promotor.',
        ],
        wrong: [
          [
            'à Defensoria Pública',
            'Ela defende de graça quem não pode pagar. Onofre não precisa de defesa, e sim de alguém que acuse.',
          ],
          [
            'ao Conselho Tutelar',
            'Ele protege crianças, e os meninos aparecem na história. Pôr um adulto diante do juiz por causa de dinheiro é outro serviço.',
          ],
          [
            'à agência do INSS',
            'Lá se cuida do joelho e da aposentadoria. A indignação da moça foi de brinde.',
          ],
          [
            'à Câmara de Vereadores',
            'Vereadores vigiam os gastos da prefeitura, e o discurso veio daí. Levar o caso a um juiz não depende deles.',
          ],
        ],
      },
      {
        text: [
          '**Ata da Cooperativa Linha Reta.** Sobrou uma semana de folga, e só uma. Fausta lembrou que o vestido mais bonito do mês foi o dela. Adauto, que abre a oficina às cinco, mostrou o caderno de horas. Alguém trouxe um dado. Depois de muita conversa, a folga ficou com Belisa, que entrou em março e ainda costura torto. Há vinte dias ela dorme sentada, ao lado de um berço. Adauto pediu que constasse em ata o tamanho do bocejo dela.',
          source('Ata escrita para este livro.'),
        ],
        q: 'A folga foi decidida pelo critério',
        right: [
          'da necessidade',
          'Olhou-se para quem mais precisava dormir, e não para o que cada um tinha produzido.',
        ],
        wrong: [
          [
            'da igualdade',
            'Seria um dia para cada um, ou quase. A semana foi inteira para a mesma pessoa.',
          ],
          [
            'do mérito',
            'Fausta fez o melhor trabalho, e a ata reconhece isso antes de seguir adiante.',
          ],
          [
            'da contribuição',
            'O caderno de Adauto defendia esse caminho, hora por hora, desde as cinco.',
          ],
          [
            'do sorteio',
            'Chegaram a buscar um dado. Ele assistiu à reunião inteira sem ser jogado.',
          ],
        ],
      },
      {
        text: [
          'Senhores, conheço as quarenta casas da Vila Brita, porque entrei em todas. Fiz a soma e a divisão na frente de testemunhas: R$ 6.000 por família! Numa delas, confesso, demorei mais, pois o dono da pedreira me ofereceu um licor. Está provado que o povo da vila, no geral, vive com folga. Proponho, portanto, acabar com o ônibus gratuito. As trinta e nove pessoas que vieram a pé vaiar esta sessão não representam ninguém.',
          source('Discurso inventado para este livro.'),
        ],
        q: 'O raciocínio do vereador falha ao',
        right: [
          'tomar a média pela maioria',
          'Uma única casa, a do licor, levantou a conta de todas. A maioria estava na vaia.',
        ],
        wrong: [
          [
            'tirar conclusões de uma amostra',
            'Ele entrou nas quarenta casas. De porta nenhuma se pode queixar.',
          ],
          [
            'confundir um total com uma taxa',
            'A divisão foi feita, e há testemunhas. O erro está no que ele leu nela.',
          ],
          [
            'tratar como causa uma coincidência',
            'Ele não diz que uma coisa provocou a outra. Só descreve mal a vila.',
          ],
          [
            'chamar de emprego qualquer trabalho',
            'Fala-se de renda. O que cada família faz para ganhá-la não aparece.',
          ],
        ],
      },
      {
        text: [
          'Prezada fábrica, comprei num bazar um par de botas de vocês. A sola já é outra, e o couro rachou de um lado; engraxo aos domingos, e ele obedece. No cano há uma costura de uns onze centímetros, com um pontinho a mais no fim, como quem assina. Mostro a todo mundo. Por causa do pontinho, minha irmã experimentou as botas na sexta. Hoje é quarta, e ela ainda não as tirou. O número é 38. Se for a mesma mão, melhor.',
          source('Carta escrita para este livro.'),
        ],
        q: 'A dona das botas escreve à fábrica para',
        right: [
          'encomendar outro par',
          'As botas ficaram com a irmã, e o número vai por escrito. A carta inteira é um caminho comprido até uma caixa nova.',
        ],
        wrong: [
          [
            'descobrir quem as costurou',
            'O pontinho parece uma assinatura, e ela gostaria que a mão fosse a mesma. Só não pergunta de quem é.',
          ],
          [
            'reclamar de um defeito',
            'O couro rachado seria motivo, e ela o resolve com graxa. Queixa, talvez, só da irmã.',
          ],
          [
            'elogiar o acabamento',
            'Há muito carinho pela costura, e ele ajuda o pedido. Quem só elogia não informa o tamanho do pé.',
          ],
          [
            'pedir conselhos de uso',
            'Ela cuida do couro aos domingos, e ele obedece. Sobre graxa, até poderia dar aula.',
          ],
        ],
      },
      {
        text: [
          '**Regulamento da Praia do Frade.** Os salva-vidas têm o mesmo salário. Quem fez o curso de resgate recebe um adicional. Nas vagas, damos preferência a filhos de pescador da vila. Eles estão dispensados do curso, pois já trazem do berço o jeito com o mar. O adicional, naturalmente, acompanha o curso.',
          source('Regulamento inventado para este livro.'),
        ],
        q: 'Com os filhos de pescador acontece um caso de',
        right: [
          'naturalização',
          'Anos de mar com o pai viraram “jeito” de berço. E o que veio do berço, pelo regulamento, não se paga.',
        ],
        wrong: [
          [
            'ação afirmativa',
            'A preferência nas vagas lembra uma. O que se perde é o adicional, e isso nenhuma ação afirmativa pede.',
          ],
          ['igualdade formal', 'O salário igual é dela. A diferença entra pela última linha.'],
          [
            'adaptação razoável',
            'Seria mudar alguma coisa para que alguém pudesse trabalhar. Eles já podem, e muito bem.',
          ],
          [
            'capacitismo',
            'Ali se mede alguém pelo que o corpo não faz. Aqui o corpo é elogiado, e sai barato.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Serra Clara', '2020', '2025'],
            ['Moradores', '10.000', '14.000'],
            ['Renda de todos, somada', 'R$ 24 milhões', 'R$ 28 milhões'],
            ['Índice de Gini', '0,58', '0,49'],
          ),
          source('Cidade inventada. Os valores já descontam a inflação.'),
        ],
        q: 'Em cinco anos, a renda por morador ficou',
        right: [
          'menor e mais bem repartida',
          'Eram R$ 2.400 por pessoa, e agora são R$ 2.000. O Gini caiu, e quanto mais perto de zero, menor a distância.',
        ],
        wrong: [
          [
            'menor e mais mal repartida',
            'A primeira metade está certa. Na segunda, leu-se o Gini como se número baixo fosse má notícia.',
          ],
          [
            'maior e mais bem repartida',
            'A soma aumentou, mas o número de moradores aumentou mais depressa.',
          ],
          [
            'maior e mais mal repartida',
            'As duas colunas foram lidas ao contrário: falta dividir a soma e virar o Gini.',
          ],
          [
            'igual e mais bem repartida',
            'Para ficar igual, a soma teria de acompanhar os moradores e chegar a R$ 33,6 milhões.',
          ],
        ],
      },
      {
        text: [
          verse(
            'Minha mãe me deixou esta bacia,',
            'e a mãe da minha mãe, a mesma fama.',
            'Batem na porta. Eu finjo que dormia.',
            'Batem mais forte. Saio, enfim, da cama.',
            '',
            'Dão-me galinha, às vezes dão dinheiro,',
            'beijam-me a mão, que dói de madrugada.',
            'Queria ouvir chover um mês inteiro',
            'e não ser por ninguém mais acordada.',
          ),
          source('Poema de uma parteira, escrito para este livro.'),
        ],
        q: 'Para a parteira, o trabalho é sobretudo',
        right: [
          'um fardo',
          'Ela finge que dorme, sente a mão doer e sonha com um mês de chuva e silêncio. Vai, e vai pesada.',
        ],
        wrong: [
          [
            'um chamado',
            'Batem, e ela acaba indo. Mas quem tem a vocação de que Weber falava não espera pela segunda batida.',
          ],
          [
            'um sustento',
            'Galinha e dinheiro aparecem, de vez em quando. Não é por eles que ela sai da cama.',
          ],
          [
            'uma herança',
            'A bacia veio da mãe, e a fama, da avó. O poema começa aí e vai parar no cansaço.',
          ],
          [
            'um refúgio',
            'Refúgio é o lugar aonde se vai para ter paz. A paz dela seria a chuva, sem ninguém à porta.',
          ],
        ],
      },
    ],
  },
});
