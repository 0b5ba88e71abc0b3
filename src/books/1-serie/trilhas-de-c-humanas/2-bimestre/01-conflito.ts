/*
 * Builds the opening topic of the term, which tells conflict apart from violence. A quarrel
 * between two neighbours over a stream opens the reading, comes back when the two kinds of peace
 * are compared, and is the subject of the written question. The activities then have the reader
 * apply the three kinds of violence to new situations and give an opinion. Plain strings are
 * paragraphs, and the calls between them make headings, tables and other blocks, all shown in the
 * order of the array.
 */
import { callout, figure, heading, list, table, topic } from '#book/write.ts';
import { opinion, scenarios } from './missions.ts';

/**
 * Several parts lean on each other. The figure puts direct violence above the water and the
 * structural and cultural kinds below, as the list before it defines them. The question's hint
 * counts five questions in the callout, so adding or dropping one there makes the hint wrong. Its
 * reminder about the bus points to the neighbours' children in the first paragraph. Each scenario
 * is a pair, situation first and answer second; the third answer is that there is no violence,
 * which keeps the opening distinction in play. The opinion's options carry no right answer.
 */
export default topic({
  id: 'c01',
  title: 'O que é um conflito',
  skills: ['CHSOA2C1'],
  reading: [
    'Seu Nonato represou o igarapé para criar peixe. No verão, a água quase não chega à horta de Dona Cida, logo abaixo. Ela reclamou uma vez, depois parou de dar bom-dia. Agora os filhos dos dois já não sentam juntos no ônibus.',
    'Há **conflito** quando pessoas ou grupos querem coisas que parecem não caber juntas. Ele existe em toda família, escola e país. Conflito não é o mesmo que **violência**: ela é só uma das maneiras de lidar com ele, e a mais cara. O sociólogo alemão Georg Simmel observou que discordar também é uma forma de relação, e que muitas regras de convivência nascem de uma disputa.',
    heading('Pelo que se briga'),
    table(
      ['Conflito de', 'O que está em jogo'],
      ['Recursos', 'Água, terra, dinheiro, a vez na quadra.'],
      ['Valores', 'O que cada um considera certo ou sagrado.'],
      ['Informação', 'Versões diferentes do mesmo fato.'],
      ['Poder', 'Quem tem o direito de decidir.'],
    ),
    'Os tipos se misturam, e o conflito que ninguém trata tende a crescer. É a **escalada**: primeiro se discute o problema, depois se ataca a pessoa, por fim cada lado chama aliados e quer ver o outro perder. A essa altura, quase ninguém se lembra do igarapé.',
    heading('A violência que não faz barulho'),
    'O norueguês Johan Galtung, estudioso da paz, distinguiu três violências:',
    list(
      'A **direta** tem autor e vítima à vista: o soco, a ameaça, o tiro.',
      'A **estrutural** está no modo como a sociedade se organiza: uma criança adoece porque seu bairro nunca recebeu água tratada.',
      'A **cultural** são as ideias que fazem as outras duas parecerem normais: “essa gente está acostumada”.',
    ),
    figure('01-balseiro.svg', {
      alt: 'Um tronco no rio. Só a ponta, a violência direta, aparece. Debaixo da água ficam a estrutural e a cultural.',
      caption: 'Como o tronco no rio: a maior parte não se vê da canoa.',
    }),
    'Por isso há duas pazes. A **paz negativa** é a ausência de agressão. A **paz positiva** pede mais: que as injustiças por trás da briga sejam enfrentadas. Se Dona Cida se calar por medo, haverá silêncio, e a horta continuará seca.',
    callout(
      'Mapa de um conflito',
      'Antes de tomar partido, responda: quem são as partes? O que cada uma quer? Como começou? Quem tem mais força? Quem sofre sem estar na briga?',
    ),
  ],
  activities: [
    scenarios(
      'c01',
      'Que violência é essa?',
      [
        'Um ramal fica sem transporte escolar todo inverno.',
        '**Estrutural.** Ninguém agrediu ninguém, mas aqueles alunos perdem meses de estudo.',
      ],
      [
        'Um ditado manda não se meter em briga de casal.',
        '**Cultural.** A frase ensina os vizinhos a tolerar a agressão.',
      ],
      [
        'Duas chapas discutem alto na eleição do grêmio.',
        '**Nenhuma.** Sem ameaça nem humilhação, é apenas um conflito, e dos úteis.',
      ],
    ),
    opinion(
      'c01',
      'O que mais faz uma briga crescer na escola?',
      'A fofoca',
      'A plateia',
      'O orgulho',
      'A demora dos adultos',
    ),
  ],
  questions: [
    {
      ask: 'Faça o mapa do conflito entre Seu Nonato e Dona Cida, ou de outro que você conheça, sem usar nomes reais.',
      hint: 'Siga as cinco perguntas do quadro e não esqueça quem anda de ônibus.',
    },
  ],
  curiosities: [
    'A palavra “rival” vem do latim e indicava quem dividia com outro a água do mesmo riacho.',
    'Em Valência, na Espanha, agricultores resolvem disputas de irrigação num tribunal que se reúne na porta da catedral.',
    'Johan Galtung era formado em Matemática e em Sociologia. Em 1959, ajudou a fundar em Oslo um instituto de pesquisa da paz.',
  ],
});
