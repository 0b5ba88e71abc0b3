/*
 * Builds a Portuguese lesson on telling stories with photographs as one nested literal handed to
 * topic, whose result is the default export. The helper calls inside it are arguments, so they run
 * first, while the module loads, and their results sit among plain strings in the same arrays. The
 * reading introduces the vocabulary that the later parts test: the five genres of its table return
 * as the alternatives of the third quiz question, the five project steps as those of the second,
 * and the kinds of shot as those of the sixth. Renaming a term in the reading therefore means
 * following it through the activity and the quiz.
 */
import { callout, figure, heading, source, steps, table, topic } from '#book/write.ts';
import { cases } from './practice.ts';

/**
 * In the cases activity, answer is a zero-based index into the shared options list: the market
 * fire has answer 2, which is 'Fotorreportagem', and its why text argues for that genre, so
 * reordering options means renumbering the answers. The quiz key has ten letters for ten
 * questions, and one right plus four wrong alternatives per question fit its range A to E; adding,
 * removing or moving a question must keep key and list in step. Explanations also lean on their
 * own passage: the last question cites photos 2 to 5 by number, so renumbering that sequence
 * breaks the explanation.
 */
export default topic({
  id: 't09',
  title: 'Contar com fotografias',
  skills: ['LGGOA3C3', 'LGGOA3C4'],

  reading: [
    'Você volta da casa de farinha com oitenta fotos. Mostra todas, e a turma boceja. Escolhe seis, põe em ordem, e alguém diz: “Parece a minha avó”. As fotos eram as mesmas; agora existe um texto.',
    table(
      ['Gênero', 'O que procura'],
      ['Ensaio fotográfico', 'Expressar um olhar pessoal sobre uma ideia.'],
      ['Fotorreportagem', 'Informar sobre um acontecimento atual.'],
      ['Fotodocumentário', 'Registrar a fundo uma realidade, por meses ou anos.'],
      ['Fotografia publicitária', 'Vender um produto ou serviço.'],
      ['Álbum de família', 'Guardar lembranças para os seus.'],
    ),
    'O mineiro Sebastião Salgado (1944–2025) dedicava anos a cada documentário, em preto e branco. *Trabalhadores* mostra o trabalho braçal; *Êxodos*, quem deixa a sua terra; *Gênesis*, a natureza ainda preservada; *Terra*, os camponeses sem terra do Brasil; *Amazônia*, a floresta e seus povos. Quando encontrar um desses livros, repare em quem olha para a câmera e em quem já se esqueceu dela.',
    heading('O que faz de várias fotos um ensaio'),
    'Não há número certo de imagens. O que conta é a **unidade**: algo que costura todas, como a mesma cor, a mesma luz, o mesmo lugar, o mesmo personagem ou o mesmo gesto.',
    figure('09-sequencia.svg', {
      alt: 'Três fotos desenhadas: uma casa de farinha vista de longe; uma pessoa mexendo a farinha no forno; uma cuia cheia, de perto.',
      caption:
        'A abertura situa, o desenvolvimento aprofunda, o fechamento deixa a última impressão.',
    }),
    'A ordem pode ser cronológica, como acima. Mas há outras: a circular termina onde começou; a de contraste alterna opostos; o mosaico pode ser lido em qualquer direção; a inversa vai do fim ao começo.',
    'Varie os planos. O **plano geral** mostra o ambiente; o **plano médio**, a pessoa da cintura para cima, em ação; o **primeiro plano**, o rosto; o **detalhe**, uma coisa pequena. A **vista de cima** revela o desenho do chão.',
    heading('Um projeto na escola'),
    steps(
      'Pauta: decidir o assunto e o que dizer sobre ele.',
      'Lista de fotos: anotar as imagens que não podem faltar.',
      'Captação: sair e fotografar.',
      'Curadoria, ou edição: escolher, cortar e ordenar.',
      'Exposição: mostrar, com título e legendas.',
    ),
    'Fotografar gente pede ética. Peça o **consentimento** antes, dizendo onde a imagem vai aparecer; para menores, peça também a autorização do responsável. Cuide da privacidade, como no código do Tema 08: placa, endereço e documento ficam fora do quadro. Quando o gênero é informativo, seja **fiel à cena**: pode clarear e cortar a imagem, mas não arrumar o que aconteceu. E dê o **crédito** a quem fotografou.',
    callout(
      'Sem câmera',
      'Recorte um retângulo num papelão e olhe através dele. Desenhe o que coube. Decidir o que fica de fora já é fotografar.',
    ),
  ],

  activities: [
    cases('genero-foto-t09', {
      title: 'Que trabalho é este?',
      label: 'Caso {n}:',
      miss: 'Não é a classificação mais adequada.',
      options: [
        'Ensaio fotográfico',
        'Fotodocumentário',
        'Fotorreportagem',
        'Fotografia publicitária',
      ],
      items: [
        {
          text: 'Oito fotos do incêndio de ontem no mercado, com legendas que dizem onde, quando e quem.',
          answer: 2,
          why: 'A fotorreportagem cobre o fato enquanto ele é notícia.',
        },
        {
          text: 'Dez redes vazias, em casas diferentes, sob o título “Saudade”.',
          answer: 0,
          why: 'No ensaio, as imagens servem a uma ideia do autor.',
        },
        {
          text: 'Quatro anos acompanhando as famílias que vivem da castanha.',
          answer: 1,
          why: 'O tempo longo e a profundidade marcam o fotodocumentário.',
        },
      ],
    }),
  ],

  questions: [
    {
      title: 'Seis fotos',
      ask: 'Faça a lista de seis fotos para o ensaio “Meu caminho até a escola”. O que dará unidade a elas?',
      hint: 'Anote o plano de cada uma. Decida primeiro a última imagem: fica mais fácil saber por onde começar.',
    },
    {
      title: 'Uma foto, duas legendas',
      ask: 'Escreva duas legendas para a mesma fotografia, de casa ou de um jornal: uma para uma reportagem, outra para um ensaio.',
      hint: 'Diga antes, a alguém de olhos fechados, o que a foto mostra. Que parte dessa descrição interessa a cada legenda?',
    },
  ],

  curiosities: [
    'Sebastião Salgado era economista. Descobriu a fotografia já adulto, com a câmera da esposa, Lélia.',
    'Um ensaio pode ter cinco fotos ou cinquenta. A medida é esta: se tirar uma e ninguém sentir falta, ela sobrava.',
    '“Posso fotografar?” custa dois segundos e costuma render um retrato melhor, além de uma história.',
    'A mesma canoa pode estar num ensaio, num documentário e numa reportagem. O que muda o gênero é a finalidade.',
  ],

  quiz: {
    id: 'qt09',
    label: 'Tema 09',
    key: 'EDCBAEDCBA',
    questions: [
      {
        text: [
          '1. Porto, seis da manhã: o remo passa do pai para o filho.',
          '2. Refeitório: um prato atravessa a janela da cozinha.',
          '3. Rodoviária: uma marmita sobe até a mão que sai do ônibus.',
          '4. Sala 3, dia de prova: a borracha muda de carteira.',
          '5. Campo, chuva: a bola vai de Raíra para Janice.',
          source('Legendas de um ensaio inventado para este livro.'),
        ],
        q: 'Fotos soltas só viram um ensaio quando algo as costura. O que dá unidade a essas cinco?',
        right: [
          'Alguém entrega algo a outra pessoa',
          'Remo, prato, marmita, borracha, bola: o gesto é um só.',
        ],
        wrong: [
          ['Alguém trabalha para outra pessoa', 'Vale para a cozinha. Na prova e no campo, não.'],
          [
            'Alguém se despede de outra pessoa',
            'Na rodoviária, sim. No refeitório, ninguém parte.',
          ],
          [
            'Alguém ensina um ofício a outra pessoa',
            'O pai talvez ensine a remar, mas a borracha não é aula.',
          ],
          ['Alguém espera por outra pessoa', 'Em todas as fotos, o encontro já aconteceu.'],
        ],
      },
      {
        q: 'Ainda na sala, com o assunto já decidido, a equipe anota: “mãos da merendeira, panela no fogo, fila vista de longe”. Que etapa é essa?',
        right: ['Lista de fotos', 'Ela prevê as imagens necessárias antes da saída.'],
        wrong: [
          ['Pauta', 'A pauta é a escolha do assunto, que já foi feita.'],
          ['Captação', 'Ninguém fotografou ainda.'],
          ['Curadoria das fotos', 'Só se seleciona depois de ter as imagens.'],
          ['Exposição', 'Mostrar ao público é o último passo.'],
        ],
      },
      {
        q: 'Na manhã seguinte ao temporal, o jornal da escola publica sete fotos dos estragos, com hora e local. O gênero é:',
        right: ['Fotorreportagem', 'As imagens informam sobre um fato recente.'],
        wrong: [
          ['Fotodocumentário', 'Ele exigiria um acompanhamento demorado.'],
          ['Ensaio fotográfico', 'No ensaio, o olhar pessoal pesaria mais que a notícia.'],
          ['Fotografia publicitária', 'Nada está à venda.'],
          ['Álbum de família', 'As fotos são para o público, não para os parentes.'],
        ],
      },
      {
        q: 'Um ensaio mostra uma rua em dia de feira e a mesma rua vazia, depois um porto lotado e outro deserto, e segue assim, aos pares. Sua estrutura é:',
        right: ['De contraste', 'O sentido nasce dos opostos que se alternam.'],
        wrong: [
          ['Circular', 'Nela, a última foto devolveria o leitor à primeira.'],
          ['Cronológica', 'As fotos não acompanham a passagem do tempo.'],
          ['Inversa', 'Seria preciso recuar, passo a passo, do fim ao começo.'],
          ['Em mosaico', 'No mosaico, a ordem é livre; aqui cada foto pede o seu par.'],
        ],
      },
      {
        text: [
          'No primeiro ano, todos vieram para a farinhada de banho tomado. Tenho trinta retratos de camisa nova. No segundo, dona Altina me deu uma faca, e descasquei mandioca até a luz ir embora. No terceiro, seu Ozires brigou com o genro, as crianças dormiram em cima dos sacos, e ninguém se lembrou de que eu estava ali. É desse ano que vai sair o livro.',
          source('Caderno de uma fotógrafa, escrito para este livro.'),
        ],
        q: 'Sebastião Salgado dedicava anos a cada documentário. O que o tempo longo deu de decisivo a esta fotógrafa?',
        right: [
          'Pessoas que já não posavam para ela',
          'No terceiro ano, a vida seguiu como se não houvesse câmera. É isso que o livro vai mostrar.',
        ],
        wrong: [
          [
            'Um ofício que ela aprendeu a fazer',
            'A faca a aproximou das pessoas. O livro, porém, sairá do ano seguinte.',
          ],
          ['Um número maior de retratos prontos', 'Os trinta do primeiro ano ficaram de fora.'],
          ['Uma luz que ela não tinha no começo', 'A luz só é lembrada porque foi embora.'],
          [
            'Uma tradição que estava desaparecendo',
            'A farinhada é a mesma. Mudou o modo de olhar para a câmera.',
          ],
        ],
      },
      {
        q: 'No desenvolvimento do ensaio, Rita quer o rosto inteiro do pescador, e só ele, no instante em que sorri. Que plano deve usar?',
        right: ['Primeiro plano', 'É o enquadramento que mostra a expressão.'],
        wrong: [
          ['Plano de detalhe', 'Ele isolaria uma coisa pequena, como o anzol ou um olho.'],
          ['Plano geral', 'O sorriso sumiria no ambiente.'],
          ['Plano médio', 'Entrariam também o tronco e os braços.'],
          ['Vista de cima', 'Ela serve para revelar o desenho do chão.'],
        ],
      },
      {
        text: [
          '— A do pôr do sol fica.',
          '— É a mais bonita das sessenta. O que ela conta?',
          '— Que o dia acabou.',
          '— E a da lamparina acesa, ali na ponta da mesa?',
          '— Que o dia… Ah, não.',
          '— Leve para a sua mãe. Ela vai pôr na sala.',
          source('Conversa de dois fotógrafos, escrita para este livro.'),
        ],
        q: 'Escolher e ordenar as fotos é a curadoria. Por que a do pôr do sol saiu do ensaio?',
        right: [
          'Ela repetia o que outra já contava',
          'As duas dizem que anoiteceu. Num conjunto, a foto vale pelo que acrescenta.',
        ],
        wrong: [
          [
            'Ela revelava cedo demais o final',
            'É o final do dia que ela conta, e não o do ensaio.',
          ],
          [
            'Ela destoava das outras na beleza',
            'Era a mais bonita, e ninguém viu nisso um defeito.',
          ],
          ['Ela mostrava a intimidade da família', 'A mãe só entra como futura dona da foto.'],
          ['Ela tratava de um assunto diferente', 'Tratava do mesmo, e até demais.'],
        ],
      },
      {
        text: [
          'Cheguei às dez e esperei a fila da merenda crescer. Subi numa cadeira para caber todo mundo. A panela vazia estava lá no fundo, então a pus em cima do balcão, bem na frente. Em casa, clareei as sombras e cortei um pedaço de parede. Saiu na primeira página do jornal da escola.',
          source('Anotações de um fotógrafo, escritas para este livro.'),
        ],
        q: 'A foto ilustra uma fotorreportagem. Que decisão do fotógrafo falseou a cena?',
        right: [
          'Mudar a panela de lugar',
          'O leitor acreditará que ela estava ali, vazia, diante da fila. O gênero informativo não arruma o fato.',
        ],
        wrong: [
          [
            'Esperar a fila crescer',
            'Escolher o momento é parte do ofício. A fila cresceu sozinha.',
          ],
          ['Subir numa cadeira', 'O ângulo muda o que se vê, e não o que aconteceu.'],
          ['Clarear as sombras', 'O ajuste deixa ver melhor o que já estava lá.'],
          ['Cortar a parede', 'Enquadrar é sempre deixar algo de fora, e ali não havia notícia.'],
        ],
      },
      {
        text: [
          '**Dona Neuza, rendeira desde menina**',
          'Aprendeu o ponto com uma freira, em Cruzeiro do Sul. Hoje mora sozinha na última casa do ramal, a de porta azul, e faz toalhas por encomenda, com os óculos que herdou da irmã.',
          'Foto: Edvan Lins, 2025',
          source('Legenda escrita para este livro.'),
        ],
        q: 'A rendeira autorizou o retrato e o nome. Pensando na privacidade, como no Tema 08, o que a legenda expõe sem necessidade?',
        right: [
          'O caminho até a casa dela',
          'Última casa, porta azul, ninguém mais: qualquer pessoa chega lá.',
        ],
        wrong: [
          ['O dinheiro que ela ganha', 'Sabe-se que vende toalhas, e não por quanto.'],
          ['A religião que ela segue', 'A freira ensinou a renda. Da fé da aluna nada se diz.'],
          ['A doença que ela tem', 'Óculos não contam doença nenhuma, ainda mais herdados.'],
          ['A briga que há na família', 'Quem guarda os óculos da irmã guarda saudade.'],
        ],
      },
      {
        text: [
          '1. Uma cadeira vazia na varanda.',
          '2. Na cozinha, um velho remenda a tarrafa.',
          '3. A neta segura a ponta da linha.',
          '4. A tarrafa aberta no ar, sobre o rio.',
          '5. Três peixes numa bacia.',
          '6. A mesma cadeira vazia, com a tarrafa secando no encosto.',
          source('Sequência inventada para este livro.'),
        ],
        q: 'O fechamento deixa a última impressão. O que a sexta foto faz por esse ensaio?',
        right: [
          'Muda o sentido da primeira foto',
          'No começo, a cadeira parecia falta de alguém. No fim, sabe-se que o dono tinha mais o que fazer.',
        ],
        wrong: [
          ['Resume as etapas da pescaria', 'Elas estão nas fotos 2 a 5, uma de cada vez.'],
          ['Mostra o resultado do trabalho', 'O resultado são os peixes, uma foto antes.'],
          ['Anuncia o próximo personagem', 'Ninguém novo entra em cena.'],
          ['Deixa em dúvida a volta do velho', 'A tarrafa secando em casa diz que ele voltou.'],
        ],
      },
    ],
  },
});
