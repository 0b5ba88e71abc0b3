/*
 * Defines the diplomacy topic by evaluating content helpers inside one literal and handing the
 * result to topic(), whose return value is the default export. The argument moves from a
 * historical treaty to present-day institutions, then to an invented dam case and an opinion on
 * the veto. Array order is therefore teaching order: the case reuses the test of who gained, who
 * paid and who was not called, and the opinion needs the veto that the list explains. Plain
 * strings and helper results sit side by side in the reading array, and text inside the strings
 * uses double asterisks around key terms.
 */
import { callout, heading, list, table, topic } from '#book/write.ts';
import { opinion, scenarios } from './missions.ts';

/**
 * The paragraph after the first table says that the table shows how one agreement weighs
 * differently on each group, so the two must stay together and in this order. The Bolivia row is
 * broken over several lines but is still one row of two cells, like the others. In scenarios, the
 * arguments after the id and title are pairs of prompt and answer, and they apply the test from
 * the reading: people in the capital gain, fishers downstream pay, and the village must be
 * consulted while the project can still change. That last answer rests on the callout about prior
 * consultation. The id 'c05' is repeated in both activities.
 */
export default topic({
  id: 'c05',
  title: 'Diplomacia: quem senta à mesa',
  skills: ['CHSOA2C3', 'CHSOA2C4'],
  reading: [
    'Em 1902, boa parte do Acre era boliviana no mapa e estava cheia de seringueiros brasileiros. A Bolívia tinha arrendado a região a uma companhia estrangeira. Homens comandados por Plácido de Castro pegaram em armas, na **Revolução Acreana**, e os dois países ficaram perto de uma guerra.',
    'A saída veio pela **diplomacia**, a condução das relações entre Estados por meio da negociação. O Barão do Rio Branco indenizou a companhia para tirá-la da disputa, deslocou tropas e conversou. Em 17 de novembro de 1903, foi assinado o **Tratado de Petrópolis**. Um **tratado** é um acordo escrito que obriga os países que o aceitam.',
    table(
      ['Quem', 'Como saiu do acordo'],
      ['Brasil', 'Ficou com o Acre e com os impostos da borracha.'],
      [
        'Bolívia',
        'Recebeu 2 milhões de libras, algumas terras e a promessa da ferrovia Madeira-Mamoré.',
      ],
      ['Seringalistas', 'Mantiveram os seringais, mas sob um governo nomeado no Rio de Janeiro.'],
      ['Seringueiros', 'Continuaram presos à dívida no barracão.'],
      ['Povos indígenas', 'Não foram ouvidos, e suas terras seguiram invadidas.'],
    ),
    'O tratado evitou uma guerra maior, e outro, em 1909, acertou a fronteira com o Peru, que disputava o Alto Juruá e o Alto Purus. Mas a tabela mostra que um mesmo acordo pesa de modo diferente sobre cada grupo. Para avaliar o impacto de uma decisão, pergunte quem ganhou, quem pagou e quem nem foi chamado.',
    heading('As mesas de hoje'),
    'A **Organização das Nações Unidas (ONU)** foi criada em 1945, depois da Segunda Guerra Mundial. Quando muitos países negociam juntos, fala-se em **multilateralismo**.',
    list(
      'Na Assembleia Geral, cada país tem um voto, e as decisões são em geral recomendações.',
      'O Conselho de Segurança pode impor sanções e autorizar o uso da força. Estados Unidos, Rússia, China, França e Reino Unido têm cadeira permanente e poder de **veto**.',
      'A Corte Internacional de Justiça julga disputas entre Estados que aceitam a sua autoridade.',
    ),
    'Nenhum país da África ou da América Latina tem veto, e essa é uma das grandes queixas do Sul Global. Mesmo assim, a negociação dá frutos: em 1998, Peru e Equador encerraram uma longa disputa de fronteira num acordo assinado em Brasília.',
    callout(
      'Uma cadeira a mais',
      'A Convenção 169 da Organização Internacional do Trabalho, adotada pelo Brasil, garante aos povos indígenas e tribais a **consulta prévia, livre e informada** sobre medidas que os afetem. Avisar depois que a obra começou não é consultar.',
    ),
  ],
  activities: [
    scenarios(
      'c05',
      'Caso inventado: quem sente o acordo da barragem?',
      [
        'Dois países dividem a energia. E os moradores da capital?',
        'Ganham luz mais estável e quase não veem os custos. Tendem a aprovar.',
      ],
      [
        'E os pescadores rio abaixo?',
        'O peixe pode sumir. Se só donos de terra alagada forem indenizados, eles perdem o sustento sem receber nada.',
      ],
      [
        'E a aldeia cujo cemitério será coberto?',
        'Há perdas que dinheiro não repõe. A consulta precisa vir enquanto ainda dá para mudar o projeto.',
      ],
    ),
    opinion(
      'c05',
      'O que fazer com o poder de veto na ONU?',
      'Manter, para as potências não saírem da mesa',
      'Estender a países do Sul',
      'Proibir em casos de massacre',
      'Acabar com ele',
    ),
  ],
  questions: [
    {
      ask: 'Você representa os povos indígenas em Petrópolis, em 1903. Escreva dois artigos que faltaram ao tratado.',
      hint: 'Um artigo diz quem fica obrigado a quê. Lembre que a nova fronteira separou parentes.',
    },
  ],
  curiosities: [
    'A capital do Acre homenageia o Barão do Rio Branco, que negociou o território sem nunca ter vindo aqui.',
    'Por tradição, o Brasil é o primeiro país a discursar no debate anual da Assembleia Geral da ONU.',
    'Assis Brasil, que dá nome à cidade da tríplice fronteira, foi um dos negociadores do Tratado de Petrópolis.',
  ],
});
