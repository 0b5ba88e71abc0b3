/*
 * Assembles the topic on structural inequality and exports what topic() returns for it. The
 * reading separates difference from inequality, traces how the gap was formed, shows how it is
 * measured and ends with equity, and the scenarios then ask for the effect of a rule that is the
 * same for everybody. Terms are introduced before they are used, so moving a block can put a word
 * such as equity in front of its definition. The module has no functions or mutable data of its
 * own: it is evaluated once on first import, and later imports get the same exported value.
 */
import { callout, figure, heading, list, topic } from '#book/write.ts';
import { opinion, scenarios } from './missions.ts';

/**
 * Skills stays an array even with a single code, the same shape as in topics that carry two. The
 * average in the Gini paragraph is worked out as ten oxen plus none, divided by two neighbours,
 * giving five each; change one number and the others must follow. The figure's alt text repeats
 * the equity idea with two crates, shared equally or both given to the shorter person, so it has
 * to agree with the drawing and the caption. The last scenario answer calls the ramp equity,
 * relying on the definition in the reading. The list is not strictly chronological: the 1881 entry
 * follows the 1888 one.
 */
export default topic({
  id: 'c06',
  title: 'Desigualdades que vêm de longe',
  skills: ['CHSOA3C1'],
  reading: [
    'Duas estudantes fazem a mesma prova. Uma dormiu oito horas e veio de carro. A outra acordou às quatro, cuidou dos irmãos e andou uma hora na lama. As perguntas são iguais para as duas. A corrida também é?',
    '**Diferença** é não sermos iguais em gosto, crença ou aparência. **Desigualdade** é uns terem mais acesso que outros a renda, terra, saúde, estudo e poder. Ela é **estrutural** quando se repete por gerações, pelo funcionamento normal da sociedade, mesmo que ninguém acorde querendo ser injusto.',
    heading('Como a fila foi formada'),
    list(
      'Por mais de três séculos, indígenas e africanos foram escravizados. Seu trabalho virou herança na família dos outros.',
      'Em 1850, a **Lei de Terras** determinou que terra pública só se obtinha por compra. Quem não tinha dinheiro ficou sem chão.',
      'Em 1888, a abolição veio sem terra, escola ou indenização para os libertos.',
      'De 1881 a 1985, quem não sabia ler não votava, e assim mal podia cobrar a escola que lhe faltou.',
    ),
    callout(
      'No Acre',
      'O seringueiro já chegava devendo a viagem. Comprava no barracão, pelo preço do patrão, e só a ele podia vender a borracha. Esse sistema de crédito, o **aviamento**, levava à **servidão por dívida**. Muitos trabalharam a vida inteira sem deixar nada aos filhos.',
    ),
    'O passado chega ao presente por um ciclo. Pouca renda empurra o jovem para fora da escola; pouco estudo leva ao trabalho mal pago; e os filhos começam do mesmo ponto. Mudar de posição é a **mobilidade social**. O esforço conta, mas o mesmo esforço rende mais para quem larga na frente.',
    heading('Medir e corrigir'),
    'O **índice de Gini** mede a concentração de renda. Vai de 0, se todos ganham o mesmo, a 1, se uma pessoa fica com tudo. O do Brasil tem ficado em torno de 0,5, entre os mais altos do mundo. A média sozinha esconde isso: se um vizinho tem dez bois e outro não tem nenhum, cada um tem cinco, em média.',
    '**Igualdade** perante a lei é dar a todos a mesma regra. **Equidade** é ajustar o apoio à necessidade, para que o direito chegue a cada um. Transporte escolar rural, transferência de renda e cotas seguem essa ideia. Discute-se muito qual medida funciona melhor, mas reduzir as desigualdades é um objetivo escrito na Constituição.',
    figure('06-equidade.svg', {
      alt: 'Duas pessoas de alturas diferentes tentam colher frutas. Com caixotes iguais, só a mais alta alcança. Com os dois caixotes para a mais baixa, ambas alcançam.',
      caption: 'Os mesmos dois caixotes, repartidos de dois modos.',
    }),
  ],
  activities: [
    scenarios(
      'c06',
      'A regra é igual. E o efeito?',
      [
        'A inscrição para a bolsa é só pela internet.',
        'Quem mora onde não há sinal fica de fora. Uma ficha de papel na escola corrigiria isso.',
      ],
      [
        'A vaga exige experiência em estágio não pago.',
        'Só pôde trabalhar de graça quem tinha alguém para sustentá-lo.',
      ],
      [
        'Todos usam a mesma escada para chegar à biblioteca.',
        'Para quem anda de cadeira de rodas, é uma porta fechada. A rampa é equidade.',
      ],
    ),
    opinion(
      'c06',
      'Onde você poria o primeiro real para reduzir a desigualdade no seu município?',
      'Em creches e escolas',
      'Em ramais e transporte',
      'Na renda das famílias',
      'Em água e esgoto',
    ),
  ],
  questions: [
    {
      ask: 'Pergunte a uma pessoa mais velha até que série ela estudou e por que parou. Compare com a sua história.',
      hint: 'Separe o que dependeu da vontade dela do que dependeu de distância, dinheiro ou costume.',
    },
  ],
  curiosities: [
    'O Brasil foi o último país independente das Américas a abolir a escravidão. A Lei Áurea tem só dois artigos.',
    'Euclides da Cunha subiu o rio Purus em 1905 e denunciou a dívida sem fim que prendia os seringueiros.',
    'Gini não é sigla: é o sobrenome de Corrado Gini, o estatístico italiano que apresentou o índice em 1912.',
  ],
});
