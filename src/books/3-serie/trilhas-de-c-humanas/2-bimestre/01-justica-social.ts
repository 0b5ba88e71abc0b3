/*
 * Builds a whole topic on social justice as one value: the reading, two activities, three open
 * questions, three curiosities and a quiz of ten. There is no logic here beyond the calls that
 * shape tables, figures, sources and verses. The parts lean on each other, though: the reading
 * introduces redistribution, recognition, representation, the veil of ignorance and reparation,
 * and the activities and the quiz then ask for them. Rewording a definition or a story in the
 * reading means going through the answers below it as well.
 */
import {
  callout,
  choice,
  figure,
  heading,
  reveal,
  source,
  table,
  topic,
  verse,
} from '#book/write.ts';

/**
 * In the choice activity, answer is a position in options counted from 0, so reordering the three
 * options breaks all five items: 2 means 'Representação'. Quiz questions have no such index. The
 * right option and the four wrong ones each carry their own explanation, which often quotes the
 * text above. In the question on the two neighbourhoods the table decides the answer: the gap in
 * schooling grows from 6 − 4 = 2 to 12 − 7 = 5, while income stays at 2, housing at 10 points,
 * water falls from 40 to 5 and travel from 20 to 15.
 */
export default topic({
  id: 't1',
  title: 'Justiça Social e Desigualdades Históricas',
  skills: ['CHSOA2C1', 'CHSOA2C4'],

  reading: [
    'Sertão da Bahia, outubro de 1897. Umas quatrocentas pessoas estão sentadas no chão, cercadas de soldados, e olham para a câmera de Flávio de Barros. A fotografia ficou conhecida por uma legenda: “400 jagunços prisioneiros”. Jagunço era o homem armado do sertão. Quem procura os homens quase não encontra. São mulheres, velhos e crianças.',

    heading('Antes da foto'),
    'Canudos tinha nascido quatro anos antes, com o nome de Belo Monte. Em volta do pregador Antônio Conselheiro juntaram-se lavradores sem terra, gente que tinha sido escravizada, indígenas, famílias que fugiam da seca e do patrão. Os fazendeiros perderam braços. Alguns padres perderam fiéis. Os jornais viram ali um exército pronto para trazer o Império de volta. Foram precisas quatro expedições militares para destruir a cidade.',
    'Parte dos soldados seguiu para o Rio de Janeiro, à espera da casa que lhes tinham prometido. Enquanto ela não vinha, armaram barracos num morro e o chamaram de Favela, como um morro de Canudos. Quem tinha vencido a guerra também ficou sem casa.',

    heading('Uma distância que anda sozinha'),
    'Na 1ª série, você viu como a escravidão e a Lei de Terras deixaram a maioria sem chão. Falta ver como isso atravessa um século. Acompanhe a mesma terra por duas famílias:',
    table(
      ['Ano', 'Com escritura', 'Sem escritura'],
      ['1900', 'Recebe cem hectares.', 'Planta nos cem hectares.'],
      [
        '1935',
        'Dá a terra em garantia, e o banco empresta.',
        'Não tem garantia, e o banco lamenta.',
      ],
      ['1970', 'Vende metade e forma dois filhos.', 'Muda-se para a cidade com cinco.'],
      ['Hoje', 'A neta herda quatro casas.', 'A neta aluga uma delas.'],
    ),
    source('Duas famílias inventadas para este livro.'),
    'Depois da primeira linha, ninguém fez nada de errado, e a distância só cresceu. Isso é uma **desigualdade histórica**: a vantagem e a falta passam de pais para filhos pelo caminho mais comum do mundo.',

    heading('O banco de três pernas'),
    'Que sociedade é justa? A filósofa norte-americana Nancy Fraser separa três pedidos, que muitas vezes chegam juntos:',
    figure('01-banco.svg', {
      alt: 'Um banco de três pernas. Em cada perna há uma palavra: bens, respeito, voz.',
      caption: 'Corte uma perna, qualquer uma, e sente-se.',
    }),
    '**Redistribuição** é repartir melhor os bens: terra, renda, escola. **Reconhecimento** é ser tratado com respeito, e não como caricatura. **Representação** é ter voz quando se decide. O povo de Canudos não tinha terra, foi chamado de fanático e não foi ouvido por ninguém que assinasse uma ordem. **Justiça social** é firmar as três pernas para todos.',

    heading('Cortar o bolo às cegas'),
    'O norte-americano John Rawls inventou um teste, no livro *Uma teoria da justiça* (1971). Escreva as regras da cidade antes de saber quem você será nela: rica ou pobre, saudável ou doente, de que cor, em que rua. Ele chamou isso de **véu de ignorância**. Quem não sabe qual fatia vai levar corta com cuidado.',
    'E o que já foi cortado errado? A **reparação** responde a um dano que se conhece: devolve, indeniza, muda a placa da rua. A **ação afirmativa** dá um apoio extra a quem herdou a desvantagem, como as cotas nas universidades federais, que são lei desde 2012. Há quem as queira maiores, há quem prefira olhar só para a renda, e há quem confie mais em melhorar a escola de todos. As três posições cabem numa conversa séria.',
    callout(
      'Leia uma placa',
      'Quem deu nome à sua rua, à sua escola ou ao seu município? Descubra uma pessoa que também estava lá na época e não virou placa.',
    ),
  ],

  activities: [
    reveal('t1', {
      title: 'Quem você será amanhã?',
      instruction:
        'Em agosto, Três Porteiras terá água só para a metade do dia. Escreva no caderno uma regra para reparti-la. Depois vire uma carta: é a pessoa que você vai ser. A regra ainda lhe agrada?',
      form: 'flip',
      hints: ['Vire', 'Agora é você'],
      items: [
        {
          label: 'Carta',
          title: '1',
          text: 'Você lava roupa para fora. Sem água, não há semana.',
        },
        { label: 'Carta', title: '2', text: 'Você tem um bebê, e um poço no quintal.' },
        {
          label: 'Carta',
          title: '3',
          text: 'Você cria quarenta vacas, e elas bebem mais que a rua inteira.',
        },
        {
          label: 'Carta',
          title: '4',
          text: 'Você mora no fim do cano. A água chega quando os outros fecham a torneira.',
        },
        {
          label: 'Carta',
          title: '5',
          text: 'Você é enfermeiro no posto e trabalha de madrugada.',
        },
        {
          label: 'Carta',
          title: '6',
          text: 'Você é dona do único hotel. Há um casamento marcado.',
        },
      ],
    }),
    choice('t1', {
      title: 'Que perna está bamba?',
      instruction:
        'Diga o que cada pessoa reclama. Repare no pedido, e não no tamanho do problema.',
      options: ['Redistribuição', 'Reconhecimento', 'Representação'],
      items: [
        {
          text: '“Na festa da cidade, só nos chamam para dançar. Ninguém pergunta o que a dança conta.”',
          answer: 1,
          why: 'O convite já existe. Falta respeito pelo que eles sabem.',
        },
        {
          text: '“O posto novo ficou lindo. Soubemos da obra pela poeira.”',
          answer: 2,
          why: 'O posto veio. A conversa, não.',
        },
        {
          text: '“A merenda da nossa escola custa a metade da outra, e as crianças têm a mesma fome.”',
          answer: 0,
          why: 'O dinheiro foi repartido de modo desigual.',
        },
        {
          text: '“Sou parteira há quarenta anos. No formulário, puseram ‘sem profissão’.”',
          answer: 1,
          why: 'Um campo de formulário também pode apagar uma pessoa.',
        },
        {
          text: '“O conselho do rio tem doze membros, e nenhum pesca.”',
          answer: 2,
          why: 'Quem vive da decisão ficou longe da mesa.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Reescreva a legenda da foto de Canudos em uma linha, sem mentir e sem acusar ninguém.',
      hint: 'Treine com outra imagem. “Bando invade mercado” e “Famílias buscam abrigo da chuva no mercado” podem falar da mesma tarde. Primeiro conte o que se vê: quem, onde, em que posição. Depois olhe para o substantivo que você escolheu. Ele descreve ou já condena?',
    },
    {
      ask: 'Em que linha da tabela das duas famílias uma lei poderia ter mudado o fim da história? Que lei?',
      hint: 'Veja um caso parecido. Dois irmãos recebem a mesma bicicleta, e só um mora perto da escola de mecânica. Dá para agir na bicicleta, na escola ou na estrada, e cada escolha custa mais ou menos conforme a época. Na tabela, pergunte em cada ano: o que uma família pôde fazer e a outra não?',
    },
    {
      ask: 'O véu de ignorância pede que você esqueça quem é. Isso é possível? O que se perde ao esquecer?',
      hint: 'Pense num juiz de futebol que nunca jogou. Ele não favorece o antigo time, mas talvez não perceba um empurrão disfarçado. Procure um caso em que não saber ajuda a ser justo, e outro em que só quem viveu o problema sabe consertá-lo.',
    },
  ],

  curiosities: [
    'Canudos está debaixo d’água desde 1969, no fundo do açude de Cocorobó. Quando a seca aperta, as ruínas voltam a aparecer.',
    'Favela, antes de ser morro, é uma planta do sertão. Ela arde na pele de quem encosta, e a semente se come. 🌿',
    'John Rawls foi soldado na Segunda Guerra e passou de trem pelo que restava de Hiroshima. Depois levou vinte anos pensando no que é justo.',
  ],

  quiz: {
    id: 'qz_b1t1',
    questions: [
      {
        text: [
          'Meu avô assinou um papel sem conseguir ler e, no mês seguinte, a roça era de outro. Minha mãe nunca mais assinou nada. Para me matricular, levava a vizinha. Eu estudei direito. Ganho a vida conferindo contratos, vírgula por vírgula, e ontem paguei à vista a geladeira mais cara da loja, para que o vendedor guardasse a caneta.',
          source('Depoimento escrito para este livro.'),
        ],
        q: 'Na compra da geladeira, a perda da roça reaparece na forma de',
        right: ['um medo', 'Ela domina as letras miúdas e, mesmo assim, foge da caneta.'],
        wrong: [
          ['uma dívida', 'Pagando à vista, ela não ficou devendo nada.'],
          [
            'um ofício',
            'O ofício talvez ela deva ao avô. Só que ele não explica a pressa em guardar a caneta.',
          ],
          ['um apelido', 'Ninguém na família ganhou um.'],
          ['um silêncio', 'A história é contada com todos os detalhes.'],
        ],
      },
      {
        text: [
          'Senhores conselheiros, o terreno novo da feira é plano, e o aluguel até baixou. No jornal, saímos como “o coração da cidade”, com foto. Agradecemos. Acontece que a mudança foi resolvida numa sala de nove cadeiras, e nós fabricamos cadeiras. A décima fica pronta na sexta-feira.',
          source('Carta de feirantes, escrita para este livro.'),
        ],
        q: 'O que as feirantes cobram do conselho é',
        right: [
          'representação',
          'A décima cadeira é para elas se sentarem quando se decidir de novo.',
        ],
        wrong: [
          ['redistribuição', 'O aluguel entrou na carta como boa notícia.'],
          ['reconhecimento', 'O elogio do jornal elas já receberam. Queriam ter sido consultadas.'],
          ['reparação', 'Elas não pedem compensação pela mudança, e sim lugar na próxima.'],
          ['ação afirmativa', 'Não se trata de apoio extra para disputar vagas.'],
        ],
      },
      {
        text: [
          '— Perto da praça — disse Nicanor. — Meço o mapa com barbante, e o meio é lá.',
          '— Perto dos mais velhos — disse Palmira. — Minha mãe já morreu: não ganho nada com isso.',
          '— E se eu acordar amanhã do outro lado do rio, de perna quebrada? — disse Quirino. — Então é lá.',
          '— Onde a maioria votar — disse Lucrécia —, mesmo que seja longe de mim.',
          '— Onde o terreno for de graça — disse Teodomiro. — Sobra para o remédio.',
          source('Conversa sobre um posto de saúde, escrita para este livro.'),
        ],
        q: 'Quem decide como se estivesse atrás do véu de ignorância?',
        right: ['Quirino', 'Ele se imagina na pele de qualquer um, também na do mais azarado.'],
        wrong: [
          ['Nicanor', 'O barbante é imparcial, mas não pergunta quem vai precisar do posto.'],
          ['Palmira', 'Ela abre mão do próprio ganho por generosidade. Sabe muito bem quem é.'],
          [
            'Lucrécia',
            'Ela aceita a maioria. No teste de Rawls, cada um pensa antes de haver lados.',
          ],
          ['Teodomiro', 'A conta dele é boa, e trata de dinheiro.'],
        ],
      },
      {
        text: [
          '**Primeira edição:** Trinta invasores na fazenda Boa Sorte, ao amanhecer.',
          '**Segunda edição:** Trinta e duas pessoas no pátio da fazenda Boa Sorte, ao amanhecer, com a colheita que o caminhão não veio buscar.',
          source('Legendas de uma mesma foto, escritas para este livro.'),
        ],
        q: 'A segunda legenda muda sobretudo aquilo que o leitor pensa sobre',
        right: [
          'o motivo daquelas pessoas',
          'Elas deixaram de invadir e passaram a esperar. A foto é a mesma.',
        ],
        wrong: [
          ['o número daquelas pessoas', 'Foram contadas mais duas, o que pouco altera a cena.'],
          ['o lugar daquelas pessoas', 'O pátio é um detalhe a mais da mesma fazenda.'],
          ['o sentimento do fotógrafo', 'Nenhuma das duas fala dele.'],
          ['o futuro daquelas pessoas', 'Não se sabe se o caminhão apareceu.'],
        ],
      },
      {
        text: [
          table(
            ['Bairro do Alto e Vila do Porto', 'Em 1990', 'Em 2020'],
            ['Renda, em salários', '4 e 2', '5 e 3'],
            ['Anos de escola', '6 e 4', '12 e 7'],
            ['Casas com água', '60% e 20%', '100% e 95%'],
            ['Casas próprias', '50% e 40%', '70% e 60%'],
            ['Minutos até o trabalho', '20 e 40', '15 e 30'],
          ),
          source('Números inventados para este livro.'),
        ],
        q: 'Entre 1990 e 2020, a distância entre os dois bairros aumentou',
        right: [
          'na escola',
          'A Vila do Porto estudou mais, e o Alto disparou: de dois anos para cinco.',
        ],
        wrong: [
          ['na renda', 'Os dois ganharam um salário a mais, e a distância ficou em dois.'],
          ['na água', 'Foi onde ela mais diminuiu.'],
          ['na moradia', 'As duas porcentagens subiram juntas.'],
          ['no transporte', 'Eram vinte minutos de diferença. São quinze.'],
        ],
      },
      {
        text: [
          'Dona Valdelice, no livro de contas do meu avô há uma linha em tinta vermelha: “um sino, por conta”. Ele chamava isso de compra. Não vou discutir com um morto, nem tenho procuração para pedir perdão por ele. O carro sai daqui na quinta, com quatro homens, porque o sino pesa. A senhora sabe melhor do que eu em que torre ele tocava.',
          source('Carta escrita para este livro.'),
        ],
        q: 'Com essa carta, a neta do fazendeiro pretende',
        right: [
          'devolver um bem da comunidade',
          'O carro, os homens e a torre dizem o que ela não precisou escrever. É uma reparação.',
        ],
        wrong: [
          ['cobrar uma conta esquecida', 'A linha vermelha aparece como prova contra o avô.'],
          ['desculpar-se em nome do avô', 'Ela diz que não pode fazer isso por ele.'],
          ['corrigir o registro de uma compra', 'O registro fica como está. Quem viaja é o sino.'],
          [
            'consultar a comunidade sobre um transporte',
            'O dia e os carregadores já estão acertados.',
          ],
        ],
      },
      {
        text: [
          '— As vagas reservadas no curso ficam — disse Zenóbia —, uns dez anos, até a turma mudar de cara. E valem para quem tem renda baixa. Pobre é pobre em qualquer rua.',
          '— Dez anos está bem — disse Deocleciano. — Só que da Vila do Porto não entra ninguém há quarenta, nem quem prosperou. Eu olharia o endereço.',
          '— Endereço se inventa.',
          '— Contracheque também.',
          source('Debate escrito para este livro.'),
        ],
        q: 'Os dois vereadores discordam sobre',
        right: [
          'que moradores a medida deve atender',
          'Ela olha a renda; ele, o lugar de onde nunca vem ninguém.',
        ],
        wrong: [
          ['quanto tempo a medida deve durar', 'Dez anos servem aos dois.'],
          ['se a medida é necessária', 'Nenhum deles quer acabar com as vagas.'],
          ['quantas vagas a medida deve criar', 'O número não foi discutido.'],
          [
            'como punir quem frauda a medida',
            'A fraude aparece só como defeito da ideia do outro.',
          ],
        ],
      },
      {
        q: 'Antes de nomear bairros das cidades brasileiras, “Favela” era',
        right: [
          'um morro do sertão baiano',
          'Soldados que voltavam de Canudos levaram o nome para o Rio.',
        ],
        wrong: [
          ['um quartel do Rio de Janeiro', 'Os soldados esperavam moradia, e subiram um morro.'],
          ['um engenho de Pernambuco', 'A história começa na Bahia, e não num engenho.'],
          [
            'um porto da costa africana',
            'O nome vem de uma planta do sertão, que batizou o lugar.',
          ],
          [
            'um jornal da capital da República',
            'Os jornais só contaram a guerra. O nome já era de um morro.',
          ],
        ],
      },
      {
        text: [
          verse(
            'Do avô não me veio ouro,',
            'veio a casa já paga.',
            'Enquanto o Eronildes, meu colega,',
            'entrega marmita até as nove,',
            'eu leio a lição duas vezes',
            'e ainda olho a chuva.',
            'Dizem que sou inteligente.',
            'Eu também achava.',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'Nos últimos versos, quem fala percebe que herdou do avô',
        right: ['tempo', 'Com a casa paga, ninguém precisa dele na rua às nove da noite.'],
        wrong: [
          ['inteligência', 'É o que os outros dizem, e do que ele começa a duvidar.'],
          ['dinheiro', 'Ouro não veio. Veio o que a casa paga permite.'],
          ['paciência', 'Ler duas vezes depende menos do gênio que do relógio.'],
          ['solidão', 'A chuva é sossego. O colega está ali para comparar.'],
        ],
      },
      {
        text: [
          'A farinha do arraial acabou em maio. Rezam ao anoitecer, com tanta ordem que o meu guia tirou o chapéu. Nos engenhos vizinhos, sobra cana e falta quem a corte. Contei, porém, as portas: dão todas para a estrada da capital. Peço que mandem mais quatro canhões.',
          source('Telegrama de um enviado, inventado para este livro. Cenário: 1897.'),
        ],
        q: 'O telegrama apresenta os moradores do arraial principalmente como',
        right: [
          'uma ameaça ao governo',
          'Para quem pede canhões, até a direção de uma porta vira plano de ataque.',
        ],
        wrong: [
          [
            'vítimas da falta de comida',
            'A farinha é a primeira notícia, e não leva a pedido nenhum.',
          ],
          ['exemplo de devoção', 'Quem tirou o chapéu foi o guia.'],
          [
            'trabalhadores que fazem falta',
            'O engenho perde braços, mas o telegrama não pede que voltem.',
          ],
          ['gente difícil de contar', 'Ele contou portas, e tirou delas uma conclusão.'],
        ],
      },
    ],
  },
});
