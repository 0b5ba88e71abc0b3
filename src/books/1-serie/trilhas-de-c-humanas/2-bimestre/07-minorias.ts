/*
 * Produces the topic on minorities and human rights from one nested literal, with the helper
 * results placed among plain paragraphs in the order they are to be read. It opens with a puzzle,
 * how a majority can be called a minority, and the next paragraph solves it by defining the word
 * through power instead of number. The table then names four steps from stereotype to segregation,
 * and the scenarios ask the reader to apply those names. The final question depends in the same
 * way on the list of rights. Data flows one way, from helper results into topic() and out through
 * the default export.
 */
import { callout, figure, heading, list, table, topic } from '#book/write.ts';
import { opinion, scenarios } from './missions.ts';

/**
 * Two strings end in a way that ties them to their neighbours: the paragraph closing with a colon
 * introduces the list of rights, so nothing should come between them, and the question's hint
 * speaks of three types of right, which matches the list's three entries. The scenario answers use
 * names from the table: stereotype, discrimination and segregation each have a case, while
 * prejudice appears inside the second answer as what turned into an act. The three streets in the
 * figure's alt text are the same three traits as in the paragraph before it. The id 'c07' is
 * repeated in scenarios and opinion.
 */
export default topic({
  id: 'c07',
  title: 'Minorias e direitos humanos',
  skills: ['CHSOA3C1', 'CHSOA3C4'],
  reading: [
    'As mulheres são mais da metade da população brasileira. Agora olhe a foto dos vereadores de quase qualquer cidade e conte quantas aparecem. Como pode a maioria ser chamada de minoria?',
    'Nas Ciências Humanas, **minoria** é o grupo que tem menos poder e sofre desvantagens por ser quem é, seja qual for o seu tamanho. É o caso de mulheres, pessoas negras, indígenas, ciganos, pessoas com deficiência, pessoas LGBTQIA+ e seguidores de religiões perseguidas. Os bilionários são pouquíssimos e não são minoria nesse sentido.',
    heading('Da ideia à porta fechada'),
    table(
      ['Nome', 'O que é'],
      ['**Estereótipo**', 'Uma imagem pronta do grupo: “quem mora no ramal é atrasado”.'],
      ['**Preconceito**', 'O julgamento antes de conhecer: “esse aí não vai dar conta”.'],
      ['**Discriminação**', 'O ato: recusar a vaga por causa do endereço.'],
      ['**Segregação**', 'A separação de espaços: eles lá, nós aqui.'],
    ),
    'As desvantagens se cruzam. Uma mulher indígena e surda, no posto de saúde, enfrenta barreiras que nem um homem indígena nem uma mulher ouvinte conhecem por inteiro. A jurista norte-americana Kimberlé Crenshaw chamou esse cruzamento de **interseccionalidade**.',
    figure('07-cruzamento.svg', {
      alt: 'Uma mulher parada onde três ruas se encontram. Nas placas das ruas está escrito: mulher, indígena, surda. De cada rua, uma seta aponta para ela.',
      caption: 'No cruzamento, o perigo chega por todas as ruas ao mesmo tempo.',
    }),
    heading('O que não se põe em votação'),
    'Em 1948, depois do extermínio de judeus e de outros grupos pelo nazismo, a ONU aprovou a **Declaração Universal dos Direitos Humanos**. Seus trinta artigos partem de uma ideia: toda pessoa tem dignidade e direitos, sem precisar merecê-los. Os **direitos humanos** incluem:',
    list(
      '**Direitos civis:** viver, ir e vir, ter ou não religião, receber um julgamento justo.',
      '**Direitos políticos:** votar, candidatar-se, participar do governo.',
      '**Direitos sociais:** educação, saúde, trabalho, moradia e descanso.',
    ),
    'Numa democracia, a maioria governa, mas não pode tirar esses direitos de ninguém. Trinta alunos não podem decidir, por votação, que o colega de outra religião fica sem merenda.',
    'Como a promessa geral não bastou, vieram leis específicas: o Estatuto da Criança e do Adolescente (1990), a Lei Maria da Penha (2006), contra a violência doméstica, e a Lei Brasileira de Inclusão (2015), das pessoas com deficiência.',
    callout(
      'A quem recorrer',
      'O **Disque 100** recebe denúncias de violação de direitos humanos, e o **Ligue 180** atende mulheres. Sem telefone, procure a direção da escola, o Conselho Tutelar ou a Defensoria Pública, que é gratuita.',
    ),
  ],
  activities: [
    scenarios(
      'c07',
      'Dê o nome certo',
      [
        'Numa novela, todo indígena aparece de cocar e fala errado.',
        '**Estereótipo.** Centenas de povos são reduzidos a uma única figura.',
      ],
      [
        'O dono desiste de alugar a casa ao saber que a família é de terreiro.',
        '**Discriminação** religiosa. O preconceito virou ato, e esse ato é crime.',
      ],
      [
        'A escola põe todos os alunos com deficiência numa sala dos fundos.',
        '**Segregação.** A lei garante estudar com os demais, com o apoio necessário.',
      ],
    ),
    opinion(
      'c07',
      'Que barreira a sua escola deveria derrubar primeiro?',
      'Degraus e banheiros sem acesso',
      'Apelidos e piadas',
      'A falta de intérprete',
      'A distância para quem vem de longe',
    ),
  ],
  questions: [
    {
      ask: 'Alguém diz que direitos humanos só servem para defender criminoso. Responda com exemplos do seu dia.',
      hint: 'Percorra a sua manhã com a lista dos três tipos de direito. Depois pense em quem é acusado por engano.',
    },
  ],
  curiosities: [
    'A brasileira Bertha Lutz lutou, em 1945, para que a igualdade entre homens e mulheres entrasse na Carta da ONU.',
    'A Declaração Universal existe em mais de 500 línguas e é um dos textos mais traduzidos do mundo.',
    'A Libras foi reconhecida por lei em 2002. Ela tem gramática própria, e os sinais variam de região para região.',
  ],
});
