/*
 * Builds one school lesson on sustainable development and greenwashing, and default-exports the
 * value that topic returns. The reading sets out three checklists that the rest draws on: the
 * traits of a sustainable project, six labelling tricks and five questions about carbon credits.
 * The activities have the student apply the tricks and the difference between reducing and
 * compensating, and the quiz does the same with invented documents and figures. Names such as
 * Vagueza or Permanência recur in bold in the reading and again in notes and explanations, so
 * renaming one means following it through the whole object.
 */
import {
  callout,
  heading,
  list,
  markedText,
  sortZones,
  source,
  table,
  topic,
} from '#book/write.ts';

/**
 * In markedText, each [[shown words|key]] marker is tied to notes by its key: 'copo feito de
 * mandioca' leads to the note copo, so all five keys must match, accents included. In sortZones
 * the nesting is the answer, since an item belongs to the zone that lists it. Quiz figures are
 * quoted in the explanations and must change with them. The credits claimed are 300 + 250 + 150 =
 * 700 against 500, leaving 200 counted twice. The brickworks burns 600 m³ for 900 thousand bricks,
 * then 300 for 450, an unchanged two thirds of a cubic metre per thousand, so only output fell.
 */
export default topic({
  id: 'c16',
  title: 'Desenvolvimento sustentável e maquiagem verde',
  skills: ['EM13CHS201', 'EM13CHS301'],

  reading: [
    'Ilhas Fiji, anos 1980. Ao lado das toalhas de um hotel, um estudante norte-americano lê um cartão. Os recifes são preciosos, diz o papel; use a toalha mais de uma vez e ajude a protegê-los. Lá fora, o mesmo hotel abria espaço para novos chalés.',
    'O cartão não mentia. Lavar menos poupa água, e poupa também o dinheiro do dono. O que incomodou Jay Westerveld foi o tamanho da toalha perto do tamanho da obra. Anos depois, ele deu um nome a isso: **greenwashing**, a **maquiagem verde**, que pinta de ecológico um negócio que continua igual.',

    heading('O original da cópia'),
    'Só se falsifica dinheiro que vale alguma coisa. O que o verde de mentira imita? Em 1987, uma comissão da ONU chefiada pela norueguesa Gro Brundtland definiu o **desenvolvimento sustentável**: atender às necessidades de hoje sem tirar de quem vem depois a chance de atender às suas. Plantar árvores não basta. Um projeto assim:',
    list(
      'respeita o tempo que a natureza leva para se refazer;',
      'fecha as contas, ou acaba na primeira crise;',
      'reparte os ganhos, e não só os incômodos;',
      'pensa em gente que ainda não nasceu;',
      'deixa quem vive ali participar da decisão.',
    ),

    heading('Seis truques de rótulo'),
    'Em 2007, uma consultoria canadense conferiu as promessas ecológicas de 1.018 produtos. Só um passou sem nenhum reparo. Os outros repetiam seis truques:',
    table(
      ['Truque', 'Como aparece'],
      ['**Vagueza**', '“Natural.” Veneno de cobra também é.'],
      ['**Falta de prova**', '“Gasta 40% menos água.” Quem mediu?'],
      ['**Irrelevância**', '“Não contém CFC.” Esse gás já é proibido.'],
      ['**Custo escondido**', '“Papel de árvore plantada.” E o que a fábrica despeja no rio?'],
      ['**Mal menor**', '“Cigarro orgânico.” Continua sendo cigarro.'],
      ['**Mentira**', 'O selo é de uma entidade que não existe.'],
    ),

    heading('O certificado de uma tonelada'),
    'Um **crédito de carbono** representa uma tonelada de gás carbônico que deixou de ir para o ar ou que foi retirada dele. Quem conserva uma mata ameaçada pode vendê-lo. Quem polui pode comprá-lo. **Reduzir** é queimar menos; **compensar** é queimar o mesmo e pagar para que outro evite aquele tanto.',
    'O dinheiro pode manter a floresta de pé. Pode também ser um cartão de toalha muito caro. Cinco perguntas ajudam a distinguir:',
    list(
      '**Adicionalidade:** sem esse dinheiro, a mata cairia?',
      '**Vazamento:** o desmatamento parou ou se mudou para o vizinho?',
      '**Permanência:** e se tudo queimar daqui a dez anos?',
      '**Dupla contagem:** quantos anunciam a mesma tonelada?',
      '**Consulta:** quem vive ali foi ouvido antes? Quanto recebe?',
    ),
    callout(
      'No Acre',
      'Em 2010, uma lei estadual criou um sistema para dar valor ao que a floresta faz: guardar carbono, água, vida. Dois anos depois, o estado começou a receber dinheiro da Alemanha por ter desmatado menos. Há comunidades que contam o que melhorou, e há quem reclame de não ter sido consultado. As duas conversas fazem parte da conta.',
    ),
  ],

  activities: [
    markedText('c16', {
      title: 'O passeio mais verde do lago',
      instruction: 'Este folheto é inventado. Toque nos trechos marcados e raspe a tinta.',
      text: [
        '🍃 Venha conhecer Barra do Ingá num [[passeio 100% ecológico|ecológico]]!',
        'Nosso barco a diesel [[não usa gasolina com chumbo|chumbo]], e o cafezinho é servido em [[copo feito de mandioca|copo]].',
        'A fumaça da viagem? [[Já está compensada|compensada]]! Por mais R$ 2, [[plantamos uma muda|muda]] com o seu nome.',
      ],
      notes: {
        ecológico: '**Vagueza.** Cem por cento de quê? Sem medida, o número é só um elogio.',
        chumbo:
          '**Irrelevância.** Essa gasolina saiu dos postos brasileiros há décadas. E o barco é a diesel.',
        copo: '**Custo escondido.** O copo pesa pouco na conta. Quem pesa é o motor, que ficou fora da frase.',
        compensada:
          '**Falta de prova.** Quantas toneladas, em que mata, com que registro? Peça o certificado.',
        muda: 'Lembre-se da **permanência**. Muda não é árvore: alguém vai regá-la em agosto e visitá-la em 2040?',
      },
    }),
    sortZones('c16', {
      title: 'Reduz, compensa ou só pinta?',
      instruction: 'Seis empresas contam o que fizeram pelo clima. Separe as notícias.',
      zones: [
        {
          key: 'reduz',
          emoji: '📉',
          label: 'Reduz',
          items: [
            'A padaria reformou o forno e queima metade da lenha',
            'Os barcos pararam de voltar vazios e fazem menos viagens',
          ],
        },
        {
          key: 'compensa',
          emoji: '🔁',
          label: 'Compensa',
          items: [
            'O festival pagou a uma reserva pelo diesel dos geradores',
            'A fábrica de cimento financia uma mata em outro estado',
          ],
        },
        {
          key: 'pinta',
          emoji: '🎨',
          label: 'Só pinta',
          items: [
            'O posto de gasolina trocou o letreiro vermelho por um verde',
            'A mineradora adotou uma arara como mascote',
          ],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Invente um sabonete e escreva dois rótulos para ele: um que engane sem dizer nenhuma mentira, e outro honesto que ainda dê vontade de comprar.',
      hint: 'Com uma vassoura, o primeiro diria: “Traz a floresta para a sua sala!” O segundo: “Cabo de madeira reaproveitada. As cerdas são de plástico e duram três anos.” Escolha um dos seis truques antes de começar.',
    },
    {
      ask: 'Uma empresa oferece dinheiro à sua comunidade, por trinta anos, para que a mata fique como está. Que três perguntas você faria antes de assinar?',
      hint: 'Trate o contrato como o aluguel de uma casa por trinta anos. Quem pode entrar? Quem conserta o telhado, se cair? O que acontece com os filhos de quem assinou? Agora ponha a mata no lugar da casa.',
    },
    {
      ask: 'Alguém que só polui o que pode pagar está poluindo menos?',
      hint: 'Comece com uma sala de aula. Quem joga papel no chão dá um real ao colega que varre. O chão fica limpo? O que aprende quem tem muitos reais? E quem não tem nenhum?',
    },
  ],

  curiosities: [
    'Solta no ar, uma tonelada de gás carbônico ocupa um cubo de uns oito metros de lado. É mais alto que uma casa de dois andares.',
    'Gro Brundtland era médica. Em 1981, tornou-se a primeira mulher a chefiar o governo da Noruega.',
  ],

  quiz: {
    key: 'BBBBB',
    questions: [
      {
        text: [
          'Voltei da Lagoa Mansa bem impressionada com o manejo do pirarucu. Cada lago descansa dois anos depois da pesca, e já se veem peixes novos por toda parte. O primeiro ano deu prejuízo; o segundo pagou o primeiro. Houve um vazamento de óleo em março, limpo na mesma semana. O dinheiro da venda é dividido por igual entre as trinta famílias. Perguntei a Firmino, que pesca ali desde menino, quando seria a reunião para escolher os lagos do ano que vem. “Isso é na capital”, respondeu. “A lista chega pronta.”',
          source('Relatório de visita, escrito para este livro.'),
        ],
        q: 'Um projeto sustentável respeita a natureza, fecha as contas, reparte os ganhos, pensa em quem vem depois e ouve quem vive ali. O manejo da Lagoa Mansa ainda falha porque',
        right: [
          'deixa as escolhas na mão de gente de fora.',
          'A lista de lagos “chega pronta” da capital. Peixe, contas e divisão vão bem, mas quem conhece aquela água desde menino só fica sabendo do que foi resolvido.',
        ],
        wrong: [
          [
            'distribui mal o dinheiro entre os moradores.',
            'É um problema comum em projetos assim. Neste, as trinta famílias recebem partes iguais.',
          ],
          [
            'gasta mais do que consegue ganhar.',
            'Isso aconteceu no primeiro ano, e o segundo cobriu o buraco.',
          ],
          [
            'polui a água de que a vila depende.',
            'O óleo de março foi um acidente, resolvido em poucos dias.',
          ],
          [
            'consome agora o peixe que faltará aos netos.',
            'O descanso dos lagos existe para evitar isso, e os peixes novos mostram que funciona.',
          ],
        ],
      },
      {
        text: [
          'O anúncio traz o teste de um laboratório independente: da fábrica ao ferro-velho, o modelo novo é o menos poluente de todos os jatinhos particulares. O slogan diz: “Viaje sozinho e polua menos.”',
        ],
        q: 'Que truque de maquiagem verde foi usado?',
        right: [
          'Mal menor',
          'A comparação é verdadeira, mas só olha para os outros jatinhos. Perto de um ônibus ou de um avião de carreira, levar uma pessoa por vez continua sendo um dos piores modos de viajar.',
        ],
        wrong: [
          [
            'Vagueza',
            'O anúncio vago diria “o jatinho da natureza”. Este informa o que comparou e com quem.',
          ],
          [
            'Falta de prova',
            'O teste existe e foi feito por gente de fora da empresa. A prova é boa; a pergunta é que foi escolhida a dedo.',
          ],
          [
            'Irrelevância',
            'Seria elogiar o jatinho por não ter algo que já é proibido. A diferença entre os modelos é real.',
          ],
          [
            'Custo escondido',
            'Esse truque mostra uma etapa limpa e cala as sujas. O laboratório somou a vida inteira do aparelho.',
          ],
        ],
      },
      {
        text: [
          'A conservação de uma mata evitou 500 toneladas de gás carbônico, e cada uma virou um crédito. Uma companhia de barcos anuncia que compensou 300 toneladas com essa mata; uma fábrica de gelo, 250; um festival de música, 150.',
        ],
        q: 'O que os anúncios revelam, juntos?',
        right: [
          'Parte das toneladas foi usada mais de uma vez.',
          'A soma dá 700, e só existem 500. É a dupla contagem: cada anúncio parece correto sozinho, e o ar recebe 200 toneladas que ninguém compensou.',
        ],
        wrong: [
          [
            'Parte da mata nunca correu perigo.',
            'Essa é a pergunta da adicionalidade. Para respondê-la, seria preciso saber o que aconteceria sem o projeto.',
          ],
          [
            'Parte do desmatamento mudou de lugar.',
            'O vazamento se descobre olhando as matas vizinhas, e os anúncios não falam delas.',
          ],
          [
            'Parte do carbono voltou ao ar num incêndio.',
            'Seria uma falha de permanência. Nenhum dos três números depende de fogo.',
          ],
          [
            'Parte das famílias da mata ficou sem pagamento.',
            'Pode até ser verdade, mas quem compra e anuncia não informa quanto chegou aos moradores.',
          ],
        ],
      },
      {
        text: [
          '**Olaria Ribeira Alta corta pela metade os seus gases!**',
          table(
            ['No ano', '2022', '2024'],
            ['Tijolos produzidos', '900 mil', '450 mil'],
            ['Lenha queimada', '600 m³', '300 m³'],
            ['Gases lançados', '400 t', '200 t'],
            ['Créditos comprados', '0', '50 t'],
          ),
          source('Cartaz e números inventados.'),
        ],
        q: 'O título do cartaz anuncia um fato verdadeiro. Pela tabela, o que explica esse resultado?',
        right: [
          'A empresa trabalhou menos que antes.',
          'Metade dos tijolos, metade da lenha, metade dos gases. Nada mudou no modo de produzir: se as encomendas voltarem, a fumaça volta com elas.',
        ],
        wrong: [
          [
            'O forno passou a aproveitar melhor a lenha.',
            'Divida a lenha pelos tijolos nos dois anos: a resposta é a mesma.',
          ],
          [
            'A compra de créditos cobriu a diferença.',
            'São 50 toneladas de créditos para uma queda de 200. Além disso, eles compensam os gases sem impedir que saiam do forno.',
          ],
          [
            'Outro combustível substituiu parte da lenha.',
            'Haveria então menos lenha para cada tijolo, e a proporção não se mexeu.',
          ],
          [
            'O plantio de árvores absorveu parte dos gases.',
            'O cartaz não cita plantio, e a tabela conta o que saiu da chaminé.',
          ],
        ],
      },
      {
        text: [
          'Senhores do projeto de carbono,',
          'o mapa chegou, e ficou bonito na parede. O dinheiro do trimestre caiu no dia certo; meu genro queria mais, como todo genro. Votei a favor na assembleia e não me arrependo. Mas o fiscal agora explicou que no verde-escuro ninguém entra, nem para juntar castanha. Vou contar como aquele verde durou até hoje. Toda safra, somos sessenta lá dentro. Duas vezes demos com madeireiro, e duas vezes ele saiu. Com a mata vazia, quem vai avisar os senhores quando a motosserra ligar?',
          'Percília',
          source('Carta escrita para este livro.'),
        ],
        q: 'Na opinião de Percília, o defeito do projeto é que ele',
        right: [
          'afasta as pessoas que protegiam a floresta.',
          'A colheita da castanha era também a vigilância. Ao fechar a mata para conservá-la, o projeto dispensa, sem perceber, os seus melhores guardas.',
        ],
        wrong: [
          [
            'paga às famílias menos do que devia.',
            'Quem acha pouco é o genro, e ela brinca com isso.',
          ],
          [
            'foi aprovado sem ouvir os moradores.',
            'Houve assembleia, e ela votou a favor. O que a preocupa é o efeito da proibição.',
          ],
          [
            'conserva um lugar que não corria perigo.',
            'Os madeireiros apareceram duas vezes: o perigo existe, e é dele que ela fala.',
          ],
          [
            'permite que outros continuem poluindo.',
            'É uma crítica frequente a esses projetos. A carta não trata de quem compra os créditos.',
          ],
        ],
      },
    ],
  },
});
