/*
 * Puts together the topic on social movements, starting from the empate in Acre and widening to
 * other causes. One paragraph sets out four notions, identity, adversary, project and repertoire,
 * and the rest leans on them: the timeline asks the reader to notice the repertoire, and the
 * question asks for all four in a local group. That paragraph has to come early, and its terms
 * must keep the same wording in the places that reuse them. As the literal is evaluated, the
 * helpers return their blocks first, and topic() then receives the finished arrays and yields the
 * default export.
 */
import { callout, figure, heading, reveal, table, topic } from '#book/write.ts';
import { opinion } from './missions.ts';

/**
 * The reveal items are written in rising order of year: 1917, 1978, 1984, 2000. The labels are
 * strings and nothing in this module sorts them, so a new date has to be inserted at its place by
 * hand. A label holds the year of the event itself, while later or earlier years stay in the text:
 * the entry for 1984 mentions the direct vote of 1989, and the one for 2000 recalls a death in
 * 1983. The form value 'timeline' is passed as an option next to the items. The figure follows the
 * opening paragraph because its caption explains the word empate used there.
 */
export default topic({
  id: 'c09',
  title: 'Movimentos sociais',
  skills: ['CHSOA3C3'],
  reading: [
    'Os peões chegam com as motosserras e encontram famílias inteiras paradas diante das árvores. Ninguém atira. Os seringueiros conversam, explicam que vivem daquela mata e não arredam pé. Era o **empate**, criado no Acre nos anos 1970, quando seringais eram vendidos para virar pasto com os moradores dentro.',
    figure('09-empate.svg', {
      alt: 'Cinco pessoas de mãos dadas diante de três árvores.',
      caption: 'Empatar, no falar da região, é impedir.',
    }),
    'Um protesto pode acabar numa tarde. Um **movimento social** é uma ação coletiva que dura: tem uma **identidade** (quem somos), um **adversário** (o que enfrentamos) e um **projeto** (o que queremos). Seu **repertório** são as formas de agir: greve, marcha, abaixo-assinado, ocupação, ação na Justiça.',
    heading('Do “não” à proposta'),
    'Os seringueiros se organizaram em sindicatos, com apoio de comunidades da Igreja Católica, e abriram escolas na floresta. Em 1985, num encontro em Brasília, propuseram a **reserva extrativista**: terra pública, usada por quem vive dela sem derrubá-la. Depois se uniram aos indígenas, antigos adversários, na Aliança dos Povos da Floresta.',
    'O preço foi alto. Wilson Pinheiro foi assassinado em Brasiléia, em 1980, e Chico Mendes, em Xapuri, em 1988. As primeiras reservas foram criadas em 1990, e hoje o modelo protege até manguezais e áreas de pesca no litoral.',
    heading('Direitos têm autoria'),
    table(
      ['Movimento', 'Ajudou a conquistar'],
      ['Operário', 'Limite de jornada, férias e descanso semanal.'],
      ['De mulheres', 'O voto e as leis contra a violência doméstica.'],
      ['Negro', 'O racismo como crime e as cotas.'],
      ['Indígena', 'O direito à terra e à escola na própria língua.'],
      ['Sanitário', 'O Sistema Único de Saúde.'],
      ['LGBTQIA+', 'O reconhecimento das uniões entre pessoas do mesmo sexo.'],
    ),
    'Movimentos têm divisões internas, erram e são criticados, e há movimentos de orientações políticas opostas. Uma estrada bloqueada chama atenção para uma causa e também atrasa quem precisa passar. A Constituição garante a reunião pacífica e a livre associação; os limites de cada ação são parte do debate democrático.',
    callout(
      'Quem não saiu na foto',
      'A história guarda o nome dos líderes. Os empates também dependeram de mulheres que iam à frente, de professoras e de quem andava horas pelo varadouro para avisar os vizinhos.',
    ),
  ],
  activities: [
    reveal('c09', {
      title: 'Um século de gente organizada',
      instruction: 'Abra as datas e repare no repertório de cada movimento.',
      form: 'timeline',
      items: [
        {
          label: '1917',
          title: 'Greve geral em São Paulo',
          text: 'Começa nas fábricas de tecido, com muitas operárias, e pede salário melhor e o fim do trabalho infantil.',
        },
        {
          label: '1978',
          title: 'Movimento Negro Unificado',
          text: 'Em plena ditadura, um ato nas escadarias do Teatro Municipal de São Paulo denuncia o racismo.',
        },
        {
          label: '1984',
          title: 'Diretas Já',
          text: 'Comícios enormes pedem eleição para presidente. A emenda é derrotada, mas o voto direto volta em 1989.',
        },
        {
          label: '2000',
          title: 'Marcha das Margaridas',
          text: 'Trabalhadoras rurais vão a Brasília. O nome lembra a sindicalista Margarida Alves, assassinada em 1983.',
        },
      ],
    }),
    opinion(
      'c09',
      'O posto de saúde está sem enfermeira há um ano. Por onde a comunidade deve começar?',
      'Por um abaixo-assinado',
      'Por um ato na prefeitura',
      'Pela rádio',
      'Pelo Ministério Público',
    ),
  ],
  questions: [
    {
      ask: 'Descreva uma associação, um sindicato ou um coletivo da sua região: identidade, adversário, projeto e repertório.',
      hint: 'O adversário pode ser uma situação, como o preço baixo pago pelo atravessador.',
    },
  ],
  curiosities: [
    'Chico Mendes cresceu num seringal sem escola e só aprendeu a ler já moço. Em 1987, recebeu um prêmio ambiental da ONU.',
    'A primeira reserva extrativista do Brasil fica no Acre: é a do Alto Juruá, criada em janeiro de 1990.',
    'A palavra “greve” vem da Place de Grève, praça de Paris onde se juntavam os trabalhadores sem serviço.',
  ],
});
