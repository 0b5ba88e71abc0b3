/*
 * Supplies the lesson on choosing and presenting visual aids as one exported topic, made of nested
 * data and calls to the imported block helpers. The reading moves from matching a form to a
 * question, through four sentences for introducing a chart, to making a poster legible and
 * labelled. The activity, open questions and final quiz then apply those same ideas, so a change
 * to the reading can leave a later answer without support. For instance, the last quiz passage
 * says what the chart is, how to read it and what follows, but skips the third step, where to
 * look.
 */
import { callout, figure, heading, list, quiz, source, steps, table, topic } from '#book/write.ts';

/**
 * The order inside steps matters, because the next paragraph places the silence between the second
 * and third sentences. The figure's alt text repeats its three questions and chart forms, so it
 * has to change along with the drawing. In the final quiz, key holds ten letters for ten questions
 * and must stay in step with their order. Several answers rest on sums: the museum rows give
 * 60+20, 50+30 and 45+35, eighty each time, which makes “não mudou” right, and the camping list
 * keeps eight items after grouping, as 3+3+2. Editing one figure can make another option true.
 */
export default topic({
  id: 's08',
  title: 'Mostrar enquanto se fala',
  skills: ['EM13LP35'],

  reading: [
    'Esdras prendeu na parede uma tabela com os sacos de farinha de quatro anos, mês a mês. Eram quarenta e oito números. Falou por cinco minutos, e ninguém ouviu: cada um estava procurando o mês do próprio aniversário.',
    'Na semana seguinte, ele trouxe cinco potes iguais. Quatro estavam cheios de raiz de mandioca, e um, de farinha. “Isto”, disse, e apontou os quatro, “vira isto.” A sala inteira fez “ah”.',

    heading('Cada pergunta tem a sua forma'),
    'Tabela, gráfico, foto ou pote são **apoio visual**, e apoio só ajuda quando sustenta alguma coisa. Antes de escolher um, descubra que pergunta ele vai responder. Veja os mesmos quatro números de três jeitos:',
    figure('08-formas.svg', {
      alt: 'Os mesmos quatro valores em barras, ao lado de “Quem tem mais?”; numa linha, ao lado de “Subiu ou caiu?”; e num círculo em fatias, ao lado de “Que parte do todo?”.',
      caption: 'Barras, linha e setores.',
    }),
    list(
      '*Onde fica?* pede um **mapa**.',
      '*Quanto é, exatamente?* pede uma **tabela**, de preferência pequena.',
      '*Como é?* pede uma foto. Ou, melhor ainda, uma **amostra**: a própria coisa, que passa de mão em mão.',
      '*Como funciona?* pede um **esquema**, com setas e poucas palavras.',
    ),

    heading('Quatro frases para um gráfico'),
    'Um gráfico não fala sozinho. Quem o levou tem de apresentá-lo, como se apresenta um amigo numa festa:',
    steps(
      '**O que é.** “Aqui está a farinha que fizemos em cada mês.”',
      '**Como se lê.** “Cada barra é um mês. Quanto mais alta, mais sacos.”',
      '**Onde olhar.** “Reparem em agosto.”',
      '**E daí?** “É quando a estrada seca e o caminhão chega.”',
    ),
    'Entre a segunda frase e a terceira, cale-se. Quase ninguém lê e escuta ao mesmo tempo. Mostre, conte até três por dentro e só então continue.',

    heading('A última fila também veio'),
    'Pregue o cartaz na parede, vá até o fundo da sala e leia. Não deu? Aumente a letra, corte palavras ou procure mais **contraste**: amarelo sobre branco só existe para quem o pintou. Uma lista comprida melhora quando é **topicalizada**, isto é, repartida em grupos com título. E três coisas pequenas evitam metade das perguntas:',
    table(
      ['Falta', 'E alguém pergunta'],
      ['a **unidade**', '“Vinte o quê?”'],
      ['a **legenda**', '“O azul é quem?”'],
      ['a **fonte**', '“Quem contou?”'],
    ),
    'Se não houver projetor nem cartolina, sobra o melhor dos apoios, que é o mundo. Ele já vem em tamanho real.',
    callout(
      'Três objetos',
      'Abra a mochila. Com três coisas que estão nela, explique a alguém a diferença entre *muito*, *pesado* e *importante*.',
    ),
  ],

  activities: [
    quiz('mini-s08', {
      title: 'Mini quiz: que forma escolher?',
      questions: [
        {
          q: 'Para comparar o preço do mesmo caderno em cinco papelarias, mostre',
          right: [
            'um gráfico de barras',
            'São cinco valores lado a lado, e a pergunta é quem cobra mais. O mapa diria onde ficam as lojas, e não quanto custa o caderno.',
          ],
          wrong: [['um gráfico de linha'], ['um gráfico de setores'], ['um mapa do bairro']],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Mostre, com objetos que caibam numa carteira, como se reparte uma semana inventada. Que objeto vale uma hora?',
      hint: 'Alguém fez a semana de um goleiro com grãos de feijão: um montinho para treinar, outro para viajar, um enorme para esperar a bola. Escolha a personagem, decida quanto vale cada grão e monte os montes. O que se vê na hora, sem contar?',
    },
    {
      ask: 'Ache um gráfico no seu livro de Geografia ou de Biologia e escreva as quatro frases que o apresentariam.',
      hint: 'Num gráfico de números de sapato, elas poderiam começar assim: “Aqui estão os pés da turma.” A terceira frase é a mais difícil, porque obriga a escolher um ponto só. Pergunte-se: se todos olhassem para um único lugar, qual seria?',
    },
  ],

  quiz: {
    id: 'quiz-s08',
    key: 'CDEBCAEBAD',
    questions: [
      {
        text: [
          'Nélio vai explicar por que o varal novo escorrega da mão e o velho não escorregava. Os dois têm a mesma grossura e a mesma cor, e nas fotografias parecem irmãos. Ele tem também os preços dos últimos dez anos e a lista das lojas que vendem cada um.',
          source('Caso inventado para este livro.'),
        ],
        q: 'O apoio que mais ajudaria essa explicação é',
        right: [
          'uma amostra dos dois varais',
          'A diferença está no toque. Um pedaço de cada, de mão em mão, dispensa o discurso.',
        ],
        wrong: [
          [
            'um gráfico de linha com os preços',
            'Dez anos de preços dão uma bela linha, sobre outro assunto.',
          ],
          [
            'uma tabela com as medidas',
            'As medidas são iguais. A tabela provaria que não há problema.',
          ],
          ['um mapa com as lojas', 'Serve a quem quer comprar. Nélio quer explicar um escorregão.'],
          ['uma fotografia de cada um', 'Nas fotos eles “parecem irmãos”.'],
        ],
      },
      {
        text: [
          'Vou contar a reforma do coreto. Começou em março e acabou em abril. Ele fica no meio da praça, onde sempre esteve, e o dinheiro veio todo de uma rifa. As pessoas ouvem isso e balançam a cabeça. Quando digo a cor que escolheram, param de balançar e não acreditam.',
          source('Anotação para uma fala, escrita para este livro.'),
        ],
        q: 'O que essa pessoa deveria levar para mostrar?',
        right: ['uma fotografia', 'Só a cor provoca dúvida, e cor se resolve com os olhos.'],
        wrong: [
          ['uma linha do tempo', 'Março e abril cabem numa frase.'],
          ['um esquema', 'Ninguém perguntou como se monta um coreto.'],
          ['um mapa', 'Ele está “onde sempre esteve”.'],
          ['um gráfico de setores', 'O dinheiro veio de um lugar só: seria uma pizza inteira.'],
        ],
      },
      {
        text: [
          table(
            ['Mês', 'Adultos', 'Crianças'],
            ['Abril', '60', '20'],
            ['Maio', '50', '30'],
            ['Junho', '45', '35'],
          ),
          source('Visitantes de um museu inventado.'),
        ],
        q: 'Diante dessa tabela, quem apresenta pode dizer:',
        right: [
          '“O público total não mudou.”',
          'São sempre oitenta pessoas. Mudou a altura média delas.',
        ],
        wrong: [
          [
            '“O público total diminuiu.”',
            'A coluna dos adultos cai, e a das crianças devolve cada um.',
          ],
          ['“As crianças já são maioria.”', 'Estão a caminho. Em junho, ainda eram 35 contra 45.'],
          ['“Os dois grupos cresceram.”', 'Só o das crianças.'],
          ['“Os adultos deixaram de vir.”', 'Vieram 45 em junho. Menos, mas vieram.'],
        ],
      },
      {
        text: [
          '**Cartaz:** “Xícaras de café por morador, por dia, em 2025.” Barras azuis: manhã. Barras amarelas: tarde. A maior delas marca onze.',
          '— Onze, de manhã? — disse Justina. — Na minha casa são duas, e a segunda é do cachorro. Onde foi que ele viu isso?',
          source('Cena inventada para este livro.'),
        ],
        q: 'Para responder a Justina, faltou no cartaz',
        right: [
          'a fonte',
          '“Onde foi que ele viu isso?” é a pergunta que a fonte responde: quem contou, e na casa de quem.',
        ],
        wrong: [
          ['a unidade', 'São xícaras, por morador e por dia.'],
          ['a legenda', 'Azul é manhã, amarelo é tarde. Ela leu e entendeu.'],
          ['a data', 'É 2025, no próprio título.'],
          ['o título', 'Ele está lá, e é dos bons: diz tudo o que se mediu.'],
        ],
      },
      {
        text: [
          '**Antes:** lanterna, arroz, corda, sabonete, feijão, bússola, escova de dentes, sal.',
          '**Depois:** *Para achar o caminho:* lanterna, bússola, corda. *Para comer:* arroz, feijão, sal. *Para a higiene:* sabonete, escova de dentes.',
          source('Slides de uma fala sobre acampamento, inventados para este livro.'),
        ],
        q: 'A segunda versão ajuda a plateia porque',
        right: [
          'reúne os itens em grupos',
          'São as mesmas oito coisas. Agora se guardam três gavetas, e não oito miudezas.',
        ],
        wrong: [
          ['reduz a quantidade de texto', 'Pelo contrário, entraram três títulos.'],
          ['corta os itens dispensáveis', 'Nada saiu da mochila: conte.'],
          ['mostra a ordem de uso', 'Ninguém precisa da bússola antes do arroz.'],
          ['destaca o item principal', 'Os oito continuam com o mesmo peso.'],
        ],
      },
      {
        text: [
          '**Na tela:** uma porta azul, fechada, sem placa.',
          '**Na voz:** “Aqui, minha avó costurou quarenta e um vestidos de noiva. Casou-se com um emprestado.”',
          source('Trecho de uma apresentação, escrito para este livro.'),
        ],
        q: 'Em relação à imagem, a voz',
        right: [
          'completa o que ela mostra',
          'A porta dá o lugar. A avó, os vestidos e o empréstimo estão do lado de dentro.',
        ],
        wrong: [
          [
            'repete o que ela mostra',
            'Seria: “Esta é uma porta azul.” Muita apresentação faz isso.',
          ],
          ['desmente o que ela mostra', 'Nada na história briga com a porta.'],
          ['exagera o que ela mostra', 'Quarenta e um vestidos são muitos, mas não estão na tela.'],
          ['resume o que ela mostra', 'Não há o que resumir numa porta fechada.'],
        ],
      },
      {
        text: [
          'Hélder explicou como a água da chuva desce do telhado até a caixa. O esquema tinha quatro setas, e ele esperou que todos olhassem. Falou de lado, sem ler nada. No meio, entrou um cachorro de óculos escuros. “É só para animar”, disse. No dia seguinte, perguntei à turma sobre a calha. Lembravam-se do cachorro.',
          source('Relato escrito para este livro.'),
        ],
        q: 'O que atrapalhou a apresentação de Hélder foi',
        right: [
          'usar uma imagem sem função',
          'O cachorro não explicava a calha, e ganhou dela na memória de todos.',
        ],
        wrong: [
          ['passar depressa pelo esquema', 'Ele esperou que todos olhassem.'],
          ['ler o que estava escrito', 'Falou “sem ler nada”.'],
          ['ficar na frente da tela', 'Ficou de lado.'],
          [
            'pôr informação demais no esquema',
            'Quatro setas, para uma água que desce, é pouca coisa.',
          ],
        ],
      },
      {
        q: 'Para mostrar como a temperatura de uma cidade variou, mês a mês, em um ano, convém',
        right: [
          'um gráfico de linha',
          'A linha liga um mês ao outro, e o olho acompanha a subida e a queda.',
        ],
        wrong: [
          ['um gráfico de setores', 'As fatias repartem um todo, e as temperaturas não se somam.'],
          ['um mapa da região', 'Diria onde faz calor, e não quando.'],
          ['um esquema com setas', 'Explicaria por que esquenta. A pergunta era como variou.'],
          ['uma foto do termômetro', 'Traz um instante só. Seriam precisas muitas.'],
        ],
      },
      {
        text: [
          '— Nossa turma gasta trezentas folhas por semana — disse Ifigênia. Alguém bocejou.',
          'Ela tirou da mochila um bloco de papel da grossura de três dedos e o deixou cair na mesa.',
          '— Isto. O ano inteiro não coube na mochila.',
          source('Cena escrita para este livro.'),
        ],
        q: 'Ifigênia levou o bloco de papel para',
        right: [
          'dar corpo a um número',
          '“Trezentas” passou voando. Três dedos de papel fazem barulho, e deixam imaginar o ano.',
        ],
        wrong: [
          [
            'dar um susto na plateia',
            'O barulho deve ter assustado alguém, mas um livro também faria isso.',
          ],
          ['dar prova de uma contagem', 'Ninguém duvidou da conta. O problema era senti-la.'],
          [
            'dar um exemplo de economia',
            'O bloco mostra o gasto. Economizar é assunto para depois.',
          ],
          ['dar destino ao papel usado', 'Ninguém diz para onde ele vai depois da aula.'],
        ],
      },
      {
        text: [
          '“Este gráfico mostra quantas pessoas entraram na feira do livro em cada hora do sábado. Embaixo estão as horas, e cada barra são as pessoas. (*Cinco segundos de silêncio.*) Por causa disso, no ano que vem abriremos mais cedo.”',
          source('Fala escrita para este livro.'),
        ],
        q: 'Ao apresentar o gráfico, essa pessoa se esqueceu de',
        right: [
          'dizer para onde olhar',
          'Que barra justifica abrir mais cedo? A plateia fica procurando sozinha.',
        ],
        wrong: [
          ['dizer o que foi medido', 'É a primeira frase: pessoas em cada hora.'],
          ['explicar como se lê', 'Horas embaixo, pessoas nas barras.'],
          ['dar tempo para olhar', 'Cinco segundos de silêncio são um luxo.'],
          ['tirar uma conclusão', 'Ela tirou: abrir mais cedo. Falta o caminho até lá.'],
        ],
      },
    ],
  },
});
