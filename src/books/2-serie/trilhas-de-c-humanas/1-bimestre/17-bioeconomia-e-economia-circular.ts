/*
 * Builds one lesson on the circular economy, energy sources and forest products, and hands it over
 * as the module's default export. The builder calls nested in the object run first, while the
 * module loads, and their results sit beside plain strings in the arrays that the outer call
 * receives. Array order is therefore reading order, and later parts lean on earlier ones: the
 * reading introduces the terms, the gap exercise and quiz test them, and the explanations point
 * back to the same ideas. The links between parts are made in prose, so a changed number or term
 * has to be followed through by hand.
 */
import {
  barChart,
  callout,
  figure,
  gaps,
  heading,
  source,
  steps,
  table,
  topic,
} from '#book/write.ts';

/**
 * The id 'c17' is repeated as the first argument of the bar chart and of the gap exercise, so
 * renaming the topic means changing all three strings together. The figure's file name starts with
 * the same number. One sentence in the energy section also refers to topic 13 by its number, as
 * plain text, so renumbering that topic would leave the sentence pointing at the wrong lesson with
 * no error to show it.
 */
export default topic({
  id: 'c17',
  title: 'Bioeconomia, energia e economia circular',
  skills: ['EM13CHS202', 'EM13CHS301'],

  reading: [
    'Lembre-se de tudo o que você jogou fora ontem. Agora procure a lixeira da floresta. Não há. A folha cai, o fungo a desmancha, a raiz bebe o que sobrou, e no alto nasce outra folha. O resto de um é o almoço do outro.',
    'Nós preferimos andar em linha reta: extrair, fabricar, usar, jogar fora. É a **economia linear**. A **economia circular** tenta dobrar essa linha até que as pontas se encontrem.',
    figure('17-caminhos.svg', {
      alt: 'Uma linha reta leva da mata à fábrica, da fábrica à casa e da casa ao lixão. Três setas voltam da casa: “consertar” dá uma volta curta e cai na própria casa; “refazer” vai até a fábrica; “reciclar” vai até a mata.',
      caption: 'Quanto mais curta a volta, menos se perde. O que a cadeira faz no lixão?',
    }),

    heading('Cinco destinos para uma cadeira'),
    steps(
      '**Reduzir:** não fabricar a cadeira em que ninguém ia sentar.',
      '**Reparar:** colar a perna que soltou.',
      '**Reutilizar:** passá-la, inteira, a quem precisa de uma.',
      '**Remanufaturar:** com peças boas de três cadeiras, refazer uma, com garantia.',
      '**Reciclar:** desmanchá-la e aproveitar a madeira e o metal.',
    ),
    'O mais famoso vem por último. Reciclar é muito melhor que o lixão, mas gasta energia e apaga o trabalho de quem fez a cadeira.',
    'Há produtos feitos para não voltar. Em 1924, os maiores fabricantes de lâmpadas do mundo combinaram que elas não durariam mais de mil horas. Quem fizesse uma melhor pagava multa. Programar a morte de um produto se chama **obsolescência programada**. O contrário também pode virar regra: no Brasil, desde 2010, quem vende pilhas, pneus, lâmpadas e eletrônicos tem de recebê-los de volta. É a **logística reversa**.',

    heading('O verde da tomada'),
    'Dizem que a energia do Brasil é limpa. Depende de qual conta se faz.',
    barChart('c17', {
      title: 'Que parte da energia se renova?',
      instruction: 'Toque nas duas barras e descubra o que cada uma inclui.',
      unit: '%',
      bars: [
        {
          label: 'Matriz elétrica',
          value: 89,
          text: 'É o que chega à **tomada**. Vem quase toda da água, do vento, do sol e do bagaço da cana.',
        },
        {
          label: 'Matriz energética',
          value: 49,
          text: 'Soma **tudo** o que move o país: a tomada, o gás do fogão, o carvão da indústria e o combustível dos transportes.',
        },
      ],
      source: 'Balanço Energético Nacional 2024, com dados de 2023. Valores arredondados.',
    }),
    'A diferença entre as barras está, em boa parte, na estrada e no rio. Caminhões, carros e barcos bebem petróleo. Trocar petróleo, carvão e gás por fontes que se renovam é a **transição energética**. Nenhuma sai de graça: a represa cobre terras, a bateria pede minério, e a torre de vento faz barulho no quintal de alguém. As perguntas do tópico 13 continuam valendo.',

    heading('Quanto vale em pé?'),
    'A **bioeconomia** produz com seres vivos e com o que se sabe sobre eles. Na palavra cabem a plantação sem fim de uma planta só, o laboratório de bactérias e a família que colhe açaí. Por isso, na Amazônia, muita gente diz **sociobioeconomia**: a mata tem de continuar em pé, e quem cuida dela tem de ganhar com isso.',
    'O dinheiro, porém, costuma crescer longe da árvore. A castanha sai daqui com casca e volta dentro do bombom. Secar, quebrar, embalar e vender perto da colheita é **agregar valor**.',
    callout(
      'No Acre',
      'Em cidades sem estrada, como Jordão e Santa Rosa do Purus, a luz veio durante décadas de motores a diesel, com o combustível trazido de barco. Quando o rio secava, até a geladeira dependia da chuva.',
    ),
  ],

  activities: [
    gaps('c17', {
      title: 'Que destino foi esse?',
      instruction: 'Complete cada anotação da oficina de Nazira.',
      items: [
        {
          text: 'O uniforme do meu filho ficou curto e serviu no primo: foi só ___.',
          answer: 'reutilizar',
          wrong: ['reciclar', 'remanufaturar'],
          why: 'A roupa mudou de dono e continuou a mesma.',
        },
        {
          text: 'Juntei o que prestava de cinco liquidificadores e vendi três, com garantia. Isso é ___.',
          answer: 'remanufaturar',
          wrong: ['reparar', 'reduzir'],
          why: 'As peças boas voltaram à linha de montagem, que no caso é a mesa dela.',
        },
        {
          text: 'As latas da festa foram derretidas e viraram panela. O nome disso é ___.',
          answer: 'reciclar',
          wrong: ['reutilizar', 'reparar'],
          why: 'A lata deixou de existir; o alumínio ficou.',
        },
        {
          text: 'A rua tem doze casas e comprou uma furadeira para todas. Conseguimos ___.',
          answer: 'reduzir',
          wrong: ['reciclar', 'remanufaturar'],
          why: 'Onze furadeiras nem precisaram ser feitas.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escolha um objeto parado ou quebrado que você possa ver agora. Desenhe os caminhos de volta que ele ainda tem. Qual é o mais curto?',
      hint: 'Um guarda-chuva virado pelo vento poderia ganhar uma vareta nova, virar sacola com o pano ou ser desmontado pelo metal. Se nenhum caminho estiver aberto, descubra quem o fechou: a cola, o preço da peça, o tamanho do parafuso.',
    },
    {
      ask: 'Que produto sai cru da sua região e volta à prateleira transformado? Conte a viagem dele e quem ganhou em cada parada.',
      hint: 'Com o leite, seriam o curral, o caminhão, o laticínio, o mercado e, no fim, o queijo na mesa de quem tirou o leite. Escreva ao lado de cada parada o que foi acrescentado: trabalho, máquina, embalagem ou só distância.',
    },
    {
      ask: 'Uma represa levaria luz a cem mil casas e cobriria a aldeia de trezentas pessoas. Que informações faltam para decidir?',
      hint: 'Numa escola que quer construir uma quadra em cima da horta, eu perguntaria se existe outro terreno, o que a horta produz e quem nunca foi convidado para a conversa. Cuidado com a conta de cem mil contra trezentos: ela já traz uma resposta escondida.',
    },
  ],

  curiosities: [
    'Num quartel de bombeiros da Califórnia, uma lâmpada está acesa desde 1901, quase sem descanso. Ninguém a avisou das mil horas.',
    'Já em 1931, uma lei brasileira mandava misturar um pouco de álcool à gasolina importada.',
  ],

  quiz: {
    key: 'BBBBB',
    questions: [
      {
        text: [
          'Meu avô dizia que padaria boa se conhece pelo cheiro. Hoje se conhece também pelas contas. A farinha vem de um moinho a dez minutos daqui. Um rapaz entrega tudo de bicicleta, sem uma gota de gasolina. As placas do telhado dão conta das lâmpadas, e para lavar as formas gasto metade da água de antes. Em maio, refiz o forno. Lenha, quase não compro mais. A serraria de Procópio tinha um morro de serragem, que só servia para esconder cobra, e toda sexta-feira vou lá encher o carrinho.',
          source('Depoimento de Eulália, padeira, escrito para este livro.'),
        ],
        q: 'Na economia circular, o que seria lixo volta a ser útil. Em que parte do depoimento isso acontece?',
        right: [
          'Na reforma do forno',
          'A serragem era a sobra de outro negócio e virou combustível. As demais mudanças também são boas, mas poupam água, gasolina ou distância, sem dar destino a um resto.',
        ],
        wrong: [
          [
            'Na compra da farinha',
            'O moinho vizinho encurta a viagem do produto. Nada que estava sobrando foi aproveitado.',
          ],
          ['Na entrega dos pães', 'A bicicleta dispensa a gasolina, que ninguém ia jogar fora.'],
          [
            'Na lavagem das formas',
            'Gastar menos água é reduzir, um ótimo começo. Faltaria reaproveitar a que escorre.',
          ],
          [
            'Na iluminação da loja',
            'O sol é uma fonte que se renova. Isso é transição energética.',
          ],
        ],
      },
      {
        text: [
          'Reunião sobre a luz de Passo das Garças. As placas solares saem, em dez anos, pelo mesmo preço do motor a diesel. Anacleto festejou: vai dormir sem aquele ronco. Silvério lembrou que o barco do combustível atrasou duas vezes em agosto. Quem conserta as placas? Por ora, ninguém daqui. A votação deu empate. Então Brígida, a agente de saúde, abriu o caderno: das 22 crianças com chiado no peito, 19 moram atrás do motor. Não fez discurso. Votou-se de novo, e só uma mão ficou abaixada.',
          source('Ata escrita para este livro.'),
        ],
        q: 'O que decidiu a segunda votação foi a vontade de',
        right: [
          'melhorar o ar que se respira perto do motor.',
          'O caderno liga a doença das crianças ao lugar onde moram, junto da fumaça. Os outros motivos já estavam na mesa quando houve empate.',
        ],
        wrong: [
          [
            'gastar menos com a luz ao longo do tempo.',
            'Em dez anos, as duas fontes custam o mesmo.',
          ],
          [
            'acabar com o barulho durante a noite.',
            'Anacleto comemorou o silêncio, e mesmo assim a primeira votação empatou.',
          ],
          [
            'depender menos de quem traz o diesel.',
            'O atraso do barco pesou, mas foi lembrado antes do empate. Além disso, o conserto das placas também viria de fora.',
          ],
          [
            'cumprir a meta de um acordo sobre o clima.',
            'Seria um bom motivo, e ninguém na reunião o mencionou.',
          ],
        ],
      },
      {
        text: [
          'Redes de pesca perdidas no mar do Paraná chegam a uma oficina. Lá, o náilon é lavado, derretido e moldado em armações de óculos.',
        ],
        q: 'Que caminho da economia circular as redes seguiram?',
        right: [
          'Reciclar',
          'A rede foi desfeita, e só o material continuou. É a volta mais longa das cinco, e para uma rede rasgada pode ser a única.',
        ],
        wrong: [
          [
            'Reutilizar',
            'Muita gente chama assim qualquer novo uso. Reutilizar a rede seria levá-la inteira para cercar uma horta.',
          ],
          ['Reparar', 'O pescador que remenda a malha e volta ao mar está reparando.'],
          [
            'Remanufaturar',
            'As peças boas de várias redes formariam outra rede. Aqui, nenhuma peça sobreviveu ao forno.',
          ],
          ['Reduzir', 'Essa palavra serve para o que se evita fabricar, antes de existir sobra.'],
        ],
      },
      {
        q: 'As cinco medidas ajudam na transição energética. Qual delas atua no setor em que o Brasil mais depende do petróleo?',
        right: [
          'Trocar por elétricos os ônibus a diesel',
          'O petróleo pesa sobretudo nos transportes. É por causa deles que a matriz energética parece bem menos verde que a elétrica.',
        ],
        wrong: [
          [
            'Pôr placas solares no telhado das escolas',
            'Elas melhoram o que chega à tomada, que já vem quase todo de fontes renováveis.',
          ],
          [
            'Guardar em baterias o sol do meio-dia',
            'Assim a energia solar serve também à noite. O tanque dos caminhões continua igual.',
          ],
          [
            'Gerar eletricidade com o bagaço da cana',
            'O bagaço já faz parte da matriz elétrica e aproveita um resto.',
          ],
          [
            'Vender geladeiras que consumam menos',
            'Gastar menos é sempre bem-vindo, mas a geladeira não bebe gasolina.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Cooperativa de castanha', '2021', '2024'],
            ['Colheita', '60 t', '57 t'],
            ['Vendida com casca', '54 t', '12 t'],
            ['Preço do quilo com casca', 'R$ 6', 'R$ 6'],
            ['Compradores', '1', '4'],
            ['Renda do ano', 'R$ 420 mil', 'R$ 790 mil'],
          ),
          source('Cooperativa e números inventados.'),
        ],
        q: 'Pela tabela, o que melhor explica o aumento da renda é',
        right: [
          'o trabalho feito com o produto antes da venda.',
          'A colheita até diminuiu, mas pouca castanha ainda sai com casca. O que se quebra, seca e embala na vila vale mais, e a diferença fica ali. É o que se chama agregar valor.',
        ],
        wrong: [
          [
            'a disputa entre mais compradores.',
            'Quatro compradores poderiam puxar o preço para cima. O quilo com casca, porém, continua a R$ 6.',
          ],
          ['a quantidade maior que a floresta produziu.', 'Foram três toneladas a menos.'],
          [
            'a alta no preço da castanha bruta.',
            'Compare as duas colunas da terceira linha: nem um centavo.',
          ],
          [
            'a chegada de novas famílias ao grupo.',
            'Mais gente costuma trazer mais castanha, e a colheita não cresceu. Sobre o número de famílias, a tabela nada informa.',
          ],
        ],
      },
    ],
  },
});
