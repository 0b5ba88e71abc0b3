/*
 * Defines one complete lesson on how newspapers are funded and how that shapes what they publish.
 * Reading, activities, open questions and a quiz go as a single object through `topic`, whose
 * result is the default export. The reading mixes plain strings, where asterisks mark emphasis,
 * with blocks made by `heading`, `table` and `figure`. Later parts depend on it: the rereading
 * activity cites its headings, the pairs reuse its vehicle types, and the characters from the
 * newsroom return in the exercises.
 */
import { figure, heading, list, source, table, topic } from '#book/write.ts';
import { complete, pairs, reread, statements } from './pieces.ts';

/**
 * The `reread` entries repeat two headings word for word, so rewording a heading means changing it
 * there too. The figure's numbers 1 to 3 must agree between image, alt text and caption. Two
 * answers rest on table figures. Rádio Varadouro is right because one farm pays 60%; TV Alto do
 * Morro's 95% is split among twelve, about 8% each on average, and Folha do Cais's 90% among
 * 4,000. In the school table the first row counts non-readers, so a rise from 38% to 52% means
 * reading fell, while trust grew from 35% to 41%. Changing any of these cells can change the
 * correct option.
 */
export default topic({
  id: 't1',
  title: 'Quem paga o jornal',
  skills: ['EM13LP37'],

  reading: [
    'Na segunda-feira, amanheceu na redação da *Peneira* uma saca de farinha de cinquenta quilos. Vinha com um bilhete: “Para a capa de sexta. Um abraço, Gonçalo, da Casa Boa Torra”.',
    'Abigail mediu a saca. Elói perguntou se dava beiju. Hortência abriu a gaveta e leu a manchete que já estava pronta: “Farinha sobe em três casas”. Uma das três era a de Gonçalo.',

    heading('De onde vem o dinheiro'),
    'Papel custa, tinta custa, e repórter também almoça. Alguém paga, e essa conta ajuda a decidir o que sai e o que fica na gaveta. As escolhas de um jornal (que assuntos cobre, para quem, com que regras e à custa de quem) formam o seu **projeto editorial**.',
    table(
      ['Veículo', 'Vive de', 'Vale perguntar'],
      ['**Público**', 'orçamento, como a Agência Brasil', 'Cobra do governo também?'],
      ['**Comercial**', 'anúncios e assinaturas', 'O anunciante vira notícia?'],
      ['**Comunitário**', 'apoio da gente do lugar', 'Quem do lugar não fala?'],
      ['**Independente**', 'doações, como a Agência Pública', 'A lista de doadores é aberta?'],
    ),
    'Muitos **portais regionais** vivem de anúncios do comércio e dos governos de perto. Conhecem a rua pelo nome. O dono da loja também.',

    heading('Uma parede, várias janelas'),
    'Sobre a mesma farinha, um veículo compara preços, outro ouve quem torra, outro descobre quem comprou a safra antes da hora. Isso é **pluralidade**: nenhuma janela mostra o quintal inteiro.',
    'Janela, a gente abre ou não abre. Em 2024, uma pesquisa do Instituto Reuters, da Universidade de Oxford, perguntou a brasileiros conectados se confiavam na maior parte das notícias. Cerca de quatro em cada dez disseram que sim.',

    heading('O fim da saca'),
    'A farinha voltou para o dono. O bilhete ficou e virou isto, na página 4:',
    figure('01-pagina.svg', {
      alt: 'Uma página do jornal A Peneira. O número 1 marca a notícia “Farinha sobe em três casas”. O número 2 marca um quadro dourado com a palavra “Anúncio” e uma saca de cinquenta quilos. O número 3 marca o expediente, no rodapé.',
      caption:
        '1: a notícia. 2: o anúncio, com nome de anúncio. 3: o **expediente**, que diz quem faz o jornal e quem o sustenta.',
    }),
    'Gonçalo pagou em dinheiro, como todo mundo. Dona Ercília respeitou a decisão e lamentou o beiju.',
  ],

  activities: [
    reread('t1', ['t1', 'De onde vem o dinheiro'], ['t1', 'Uma parede, várias janelas']),
    statements(
      't1',
      [
        'Um veículo público pode publicar uma reportagem contra o governo que o mantém.',
        true,
        'O orçamento é de todos, inclusive de quem reclama. Se a crítica nunca aparece, há o que investigar.',
      ],
      [
        'Um jornal que só publica verdades pode deixar de fora justamente o que interessava ao leitor.',
        true,
        'Gaveta também é uma escolha editorial.',
      ],
      [
        'Quando o jornal é de graça para quem lê, nenhum interesse paga por ele.',
        false,
        'A conta existe. Se não chega ao leitor, chegou antes a um anunciante, a um doador ou ao contribuinte.',
      ],
      [
        'A palavra “anúncio” no alto de um texto serve ao leitor, mesmo quando o produto é bom.',
        true,
        'A farinha de Gonçalo é ótima. Ainda assim, quem lê precisa saber quem está falando.',
      ],
      [
        'Cinco portais que publicam a mesma nota da prefeitura mostram uma imprensa plural.',
        false,
        'São cinco bocas e uma voz. Pluralidade pede olhares diferentes, e não mais cópias.',
      ],
    ),
    pairs(
      't1',
      ['Veículo público', 'Recebe do orçamento'],
      ['Veículo comercial', 'Vende espaço e assinaturas'],
      ['Veículo comunitário', 'É feito pelos vizinhos'],
      ['Expediente', 'Diz quem responde pelo jornal'],
    ),
    complete(
      't1',
      ['Os assuntos, as regras e as contas de um jornal formam o seu projeto ___.', 'editorial'],
      [
        'Vários veículos, com donos e olhares diferentes, garantem a ___ da informação.',
        'pluralidade',
        'diversidade',
        'variedade',
      ],
    ),
  ],

  questions: [
    {
      ask: 'Escolha uma rádio, um jornal ou um portal que chegue à sua casa. O que você consegue descobrir sobre quem paga as contas?',
      hint: 'Durante um jogo narrado no rádio, Soraia anotou os anúncios: dois mercados, uma farmácia, um governo. Na semana seguinte, anotou outra coisa: de quem aquela rádio nunca reclamava. As duas listas se pareciam. Comece pela primeira e deixe a segunda crescer devagar.',
    },
    {
      ask: 'Gonçalo volta com outra ideia: a Peneira contaria como se faz farinha, sem citar a loja dele, e ele daria o lanche da equipe. Vocês aceitam?',
      hint: 'Uma confeitaria mandou bolo para os ensaios de um grupo de teatro. A peça seguinte tinha uma cena de bolo. Ninguém pediu nada. Separe três perguntas: o assunto interessa a quem lê? O presente muda alguma escolha? Dá para contar ao leitor que ele existiu? A resposta pode ter um “desde que”.',
    },
  ],

  quiz: {
    id: 'qzT1',
    label: 'Projetos editoriais',
    questions: [
      {
        text: [
          'Querida leitora, chegaram as contas do ano. Os anúncios pagaram o papel de março. A festa junina comprou uma impressora, que já quebrou. A prefeitura divulgou aqui a vacinação, e pagou a página. O resto (os salários, a luz, os outros onze meses de papel) saiu dos doze reais que o carteiro busca na sua casa, todo mês, quando lhe deixa a revista.',
          source('Carta aos leitores, escrita para este livro.'),
        ],
        q: 'Essa revista se sustenta principalmente com',
        right: ['assinaturas', 'Doze reais por mês, de casa em casa, pagam quase tudo.'],
        wrong: [
          ['anúncios', 'Eles aparecem primeiro, mas pagaram o papel de um mês.'],
          ['doações', 'A leitora manda dinheiro, e recebe a revista em troca. É uma compra.'],
          ['festas', 'A de junho rendeu uma impressora. Salário, não.'],
          ['verba pública', 'A prefeitura pagou uma página, como qualquer anunciante.'],
        ],
      },
      {
        text: [
          'Senhor diretor, tolerei o aumento. Tolerei as três páginas sobre o bairro dos outros. Quando Domício parou de escrever a coluna dele, chorei e renovei. Mas no dia 3 o senhor publicou que a padaria da minha irmã fechou por causa de ratos. Era uma reforma. No dia 4, abri o jornal na página 2 e procurei. No dia 10, também. Hoje é dia 30. Não mande mais.',
          source('Carta de um leitor, inventada para este exercício.'),
        ],
        q: 'O leitor deixa o jornal por causa de',
        right: [
          'um erro sem correção',
          'Ele esperou quase um mês por duas linhas na página 2. Errar, ele perdoaria.',
        ],
        wrong: [
          ['um bairro esquecido', 'As páginas sobre o outro bairro o aborreceram, e ele ficou.'],
          ['um preço mais alto', 'O aumento foi a primeira coisa que ele tolerou.'],
          ['um colunista ausente', 'Por Domício ele chorou. E pagou mais um ano.'],
          ['um anúncio disfarçado', 'A padaria aparece em notícia, e bem ruim para ser anúncio.'],
        ],
      },
      {
        text: [
          'Reuniram-se, na garagem de Benedita, cinco vizinhos que querem um jornal para o bairro. Fidélis propôs que cada casa ajudasse como pudesse; agradeceram. Soraia leu um edital do governo; ficou para outro ano. Decidiu-se: o jornal será de graça, venderá espaço às lojas da avenida, e o que sobrar no fim do mês se reparte entre os cinco.',
          source('Ata inventada para esta questão.'),
        ],
        q: 'Pelo que ficou decidido, nasceu nessa garagem um veículo',
        right: ['comercial', 'Vende espaço e divide o lucro. A garagem é detalhe.'],
        wrong: [
          [
            'comunitário',
            'São vizinhos e falam do bairro. Mas a ajuda das casas foi recusada, e a sobra vai para cinco bolsos.',
          ],
          ['público', 'Viveria do orçamento. O edital foi lido e adiado.'],
          ['institucional', 'Seria a voz de uma empresa ou de um órgão, falando de si.'],
          [
            'sem fins lucrativos',
            'O leitor não paga, e isso engana. A última frase da ata fala justamente do lucro.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Veículo', 'Quem mais paga', 'Parte da conta'],
            ['Folha do Cais', '4.000 assinantes', '90%'],
            ['Jornal da Colina', 'uma loja de móveis', '20%'],
            ['Rádio Varadouro', 'uma fazenda', '60%'],
            ['Revista Maré Mansa', '300 doadores', '80%'],
            ['TV Alto do Morro', '12 anunciantes', '95%'],
          ),
          source('Veículos e números inventados.'),
        ],
        q: 'Qual desses veículos teria mais medo de publicar uma notícia ruim sobre um único pagador?',
        right: ['Rádio Varadouro', 'Se a fazenda se ofender, vai embora mais da metade da conta.'],
        wrong: [
          ['Folha do Cais', 'São 90%, mas de quatro mil pessoas. Uma zangada quase não se nota.'],
          ['Jornal da Colina', 'A loja paga um quinto da conta. Sem ela, ainda restam 80%.'],
          ['Revista Maré Mansa', 'Trezentos doadores raramente se ofendem no mesmo dia.'],
          ['TV Alto do Morro', 'Tem a maior porcentagem da tabela, repartida por doze.'],
        ],
      },
      {
        text: [
          'O portal disse que a feira ia para um prédio moderno, com estacionamento. A rádio disse que ia em maio; era junho. O jornalzinho do bairro ouviu os feirantes, que achavam longe. Na quinta, numa revista de fora, li o nome do dono do prédio. É o mesmo que assina, todo domingo, a coluna de economia do portal. Voltei à primeira notícia. As palavras eram as mesmas, e ela era outra.',
          source('Diário de uma leitora, escrito para este livro.'),
        ],
        q: 'O que mais mudou a leitura dessa leitora foi',
        right: [
          'descobrir um interesse',
          'Quem elogiava o prédio publicava com o dono dele. A notícia não mudou uma vírgula, e mudou toda.',
        ],
        wrong: [
          ['corrigir uma data', 'Maio virou junho, e ela seguiu lendo do mesmo jeito.'],
          [
            'ouvir quem tinha faltado',
            'Os feirantes completaram o caso. A reviravolta veio depois.',
          ],
          ['perceber uma cópia', 'Portal e rádio concordavam, mas cada um com a sua falha.'],
          ['conhecer mais detalhes', 'O estacionamento estava lá desde a primeira linha.'],
        ],
      },
      {
        text: [
          table(
            ['Numa escola inventada', '2023', '2025'],
            ['Passam a semana sem ler notícias', '38%', '52%'],
            ['Confiam na maior parte das notícias', '35%', '41%'],
          ),
        ],
        q: 'De 2023 a 2025, entre esses estudantes,',
        right: [
          'a confiança cresceu, e a leitura caiu',
          'Mais gente passa a semana sem ler. E mais gente confia, talvez no que não leu.',
        ],
        wrong: [
          [
            'a confiança caiu, e a leitura cresceu',
            'É o contrário. A primeira linha da tabela conta quem não lê.',
          ],
          [
            'a confiança e a leitura cresceram',
            'Os dois números sobem, e aí está a armadilha: um deles mede a falta de leitura.',
          ],
          ['a confiança e a leitura caíram', 'A confiança foi de 35% para 41%.'],
          ['a confiança cresceu, e a leitura ficou igual', 'Quem não lê passou de 38% para 52%.'],
        ],
      },
      {
        text: [
          '**3.** Pense nos últimos sete dias. Em quantos deles você abriu um jornal, um portal ou um aplicativo de notícias?',
          list('nenhum', '1 ou 2', 'de 3 a 5', '6 ou 7'),
          'Não vale contar a manchete que você viu na fila do pão.',
          source('Pergunta de uma pesquisa inventada.'),
        ],
        q: 'Essa pergunta procura medir',
        right: ['a frequência da leitura', 'As respostas são dias da semana.'],
        wrong: [
          ['a confiança no noticiário', 'Pode-se abrir o jornal todo dia para discordar dele.'],
          ['o meio preferido', 'Jornal, portal e aplicativo valem o mesmo na resposta.'],
          ['o interesse por um assunto', 'Futebol ou economia, tanto faz: conta o dia.'],
          ['a disposição de pagar', 'Ninguém pergunta se a notícia custou alguma coisa.'],
        ],
      },
      {
        text: [
          'No domingo, contamos a viagem do nosso repórter pelo rio Moa, no barco da empresa que vende o passeio. Isso estava escrito no pé do texto, e continua lá. Já o bilhete custa cento e oitenta reais, e não cem. Houve quem descesse o barranco com a família e o dinheiro contado. A essas pessoas, e ao barqueiro que ouviu o que não merecia, devemos um café e a cara vermelha.',
          source('Nota de um portal inventado do Juruá.'),
        ],
        q: 'Com essa nota, o portal quer',
        right: [
          'pedir desculpas por um erro',
          'O preço saiu errado, e alguém pagou por isso no barranco.',
        ],
        wrong: [
          [
            'revelar quem pagou a viagem',
            'Isso já estava no texto de domingo. A nota só lembra que não foi aí o tropeço.',
          ],
          [
            'explicar um aumento de preço',
            'O bilhete não subiu. Quem mudou foi o número do portal.',
          ],
          [
            'convidar para um passeio',
            'O passeio é o assunto. O convite, pelo visto, já deu gente demais.',
          ],
          ['defender o seu repórter', 'Ninguém o acusa. Se há um defendido, é o barqueiro.'],
        ],
      },
      {
        text: [
          '— Sabe aquele pedaço do jornal que a gente lê de longe, sem óculos e sem pagar? — disse dona Ercília. — Pois é o único que o meu vizinho lê. E já tem opinião sobre tudo.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'O vizinho de dona Ercília lê apenas',
        right: ['a manchete', 'É o título maior da capa, feito para ser visto da calçada.'],
        wrong: [
          [
            'a coluna',
            'Dela o vizinho teria tirado a opinião de outro. Mas é preciso abrir o jornal.',
          ],
          ['o editorial', 'Traz a opinião do jornal, lá dentro e em letra comum.'],
          ['o expediente', 'Está no rodapé, em letras que pedem os óculos.'],
          ['a pauta', 'É o plano do que se vai apurar. Ela fica na redação.'],
        ],
      },
      {
        text: [
          '— Página inteira. Pago em galinhas.',
          '— Abigail conta as galinhas.',
          '— E leio o jornal na véspera.',
          '— Na sexta, como todo mundo.',
          '— Justo. Só essa palavra, “anúncio”, ponham na cor do papel. Fica mais elegante.',
          '— Seu Lauro, leve as galinhas.',
          source('Conversa na redação, escrita para este livro.'),
        ],
        q: 'O negócio se desfez porque seu Lauro queria',
        right: [
          'passar por notícia',
          'Sem a palavra visível, o leitor tomaria a propaganda por trabalho da redação.',
        ],
        wrong: [
          ['pagar em mercadoria', 'Hortência aceitou as galinhas. Alguém até iria contá-las.'],
          ['ler antes dos outros', 'Ele pediu, ouviu não e achou justo.'],
          ['ocupar espaço demais', 'A página inteira passou sem discussão.'],
          [
            'melhorar o desenho da página',
            'É a desculpa que ele dá. A cor do papel esconde a palavra.',
          ],
        ],
      },
    ],
  },
});
