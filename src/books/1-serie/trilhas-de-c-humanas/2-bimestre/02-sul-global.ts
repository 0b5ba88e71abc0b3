/*
 * Builds the topic on conflicts in the Global South. It starts from cobalt in a phone battery,
 * defines the term, and offers four lenses for looking past the idea of ancient hatreds. Rwanda
 * and Cochabamba then serve as cases, followed by refugees and a callout that brings the subject
 * home to Acre. A timeline and an opinion follow the reading, and the written question turns the
 * same lenses on the rubber cycle. That question works because the first paragraph has already set
 * rubber beside cobalt.
 */
import { callout, heading, reveal, table, topic } from '#book/write.ts';
import { opinion } from './missions.ts';

/**
 * Some passages rely on earlier ones. The callout says refugee law leaves out natural disasters,
 * which makes sense only after the paragraph that ties refuge to persecution and grave violations
 * of rights. The timeline items are written in date order, from 1804 to 1975, and a new one
 * belongs at its year. The Haiti curiosity counts from the first of those dates: 1804 plus
 * eighteen gives 1822, Brazil's independence. The opinion's options follow the cobalt from the
 * country's government to the mine, the factory and the buyer, and none is marked as right.
 */
export default topic({
  id: 'c02',
  title: 'Conflitos no Sul Global',
  skills: ['CHSOA2C1'],
  reading: [
    'A bateria de um celular pode levar cobalto tirado na República Democrática do Congo. O país tem um dos subsolos mais ricos do planeta e uma das populações mais pobres. Há pouco mais de um século, o que saía de lá era borracha, como saía do Acre.',
    '**Sul Global** é o nome dado ao conjunto de países da América Latina, da África e de boa parte da Ásia e da Oceania que, em geral, foram colônias e ainda pesam pouco nas decisões mundiais. É uma posição na economia e na política. A Índia fica ao norte do Equador e faz parte dele; a Austrália fica ao sul e não faz.',
    heading('Desconfie do “sempre se odiaram”'),
    'O noticiário costuma explicar as guerras desses países por ódios antigos. A explicação é cômoda, porque dispensa perguntar quem traçou a fronteira, quem vende as armas e quem compra o minério. Use quatro lentes:',
    table(
      ['Lente', 'Pergunta'],
      ['Histórica', 'O que a colonização deixou ali?'],
      ['Econômica', 'Que riqueza é disputada, e quem lucra?'],
      ['Política', 'Quem governa, e quem ficou de fora?'],
      ['Cultural', 'Que diferenças são usadas para dividir?'],
    ),
    'Em Ruanda, hutus e tútsis falavam a mesma língua e eram vizinhos. A administração colonial belga favoreceu os tútsis e fixou a etnia de cada pessoa no documento. Décadas depois, em 1994, extremistas hutus no poder usaram o rádio para incitar a matança. Cerca de 800 mil pessoas, na maioria tútsis, foram mortas em cem dias. Foi um **genocídio**: a tentativa de destruir um povo. Conhecer a história não diminui a culpa de quem matou, mas mostra que o ódio foi fabricado.',
    'Em Cochabamba, na Bolívia, o serviço de água foi entregue a um consórcio privado, e as contas dispararam. Em 2000, moradores e camponeses pararam a cidade até o contrato ser desfeito. O episódio ficou conhecido como Guerra da Água.',
    'Quem foge de seu país por perseguição ou por grave violação de direitos é um **refugiado**. Quem foge sem cruzar a fronteira é um **deslocado interno**. A maior parte dos refugiados do mundo é acolhida por países de renda baixa ou média, muitas vezes vizinhos.',
    callout(
      'No Acre',
      'Depois do terremoto de 2010, milhares de haitianos entraram no Brasil por Assis Brasil e Brasiléia. Como a lei do refúgio não trata de desastres naturais, o país criou para eles uma acolhida humanitária. Mais tarde vieram famílias venezuelanas. Crises que parecem distantes batem à nossa porta.',
    ),
  ],
  activities: [
    reveal('c02', {
      title: 'O Sul toma a palavra',
      instruction: 'Toque em cada data.',
      form: 'timeline',
      items: [
        {
          label: '1804',
          title: 'Independência do Haiti',
          text: 'Ex-escravizados vencem o exército francês. Em 1825, a França cobra uma indenização enorme para reconhecer o novo país.',
        },
        {
          label: '1947',
          title: 'Independência da Índia',
          text: 'Os britânicos saem. A divisão entre Índia e Paquistão desloca milhões de pessoas.',
        },
        {
          label: '1955',
          title: 'Conferência de Bandung',
          text: 'Na Indonésia, 29 países da Ásia e da África condenam o colonialismo e defendem a **autodeterminação**: cada povo decide o seu destino.',
        },
        {
          label: '1975',
          title: 'Angola e Moçambique',
          text: 'Libertam-se de Portugal e logo enfrentam guerras civis, alimentadas por potências estrangeiras.',
        },
      ],
    }),
    opinion(
      'c02',
      'Quem mais deve responder pelas condições numa mina de cobalto?',
      'O governo do país',
      'A mineradora',
      'A fábrica de celulares',
      'Quem compra o aparelho',
    ),
  ],
  questions: [
    {
      ask: 'Olhe o ciclo da borracha no Acre pelas quatro lentes. O que ele tem em comum com o caso do cobalto?',
      hint: 'Siga o produto: quem o tirava, quem o vendia e onde ele virava pneu?',
    },
  ],
  curiosities: [
    'O Haiti foi o primeiro país independente da América Latina, dezoito anos antes do Brasil.',
    'Em 1960, dezessete países africanos ficaram independentes. Por isso ele é chamado de Ano da África.',
    'A Bolívia perdeu o litoral numa guerra com o Chile, iniciada em 1879, mas até hoje mantém uma Marinha.',
  ],
});
