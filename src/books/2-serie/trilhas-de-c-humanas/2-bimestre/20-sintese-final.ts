/*
 * Closes the term with a topic built around five objects on a table and a letter to next year's
 * reader. The same five objects pass through the whole value: the figure numbers them, the steps
 * give each a label, and the form offers them as choices for the letter, so their order and
 * identity have to stay aligned in all three places. As the default export is the result of topic,
 * the helper calls nested in its argument are evaluated first and their results keep the order
 * written here. The questions return to the labels and to the first topic, so the text relies on
 * what other topics say.
 */
import { callout, figure, heading, sheet, steps, topic } from '#book/write.ts';
import { guided } from './pieces.ts';

/**
 * The objeto options are objects, not strings, because one choice fills two gaps: text goes to
 * {objeto} and lembra to {lembra}. Picking a chave gives "Deixo para você a chave. Serve para
 * lembrar que um portão aberto ainda pode ter cinco cadeados." Each option therefore needs both
 * properties, worded to fit mid-sentence: article first, lower case, no final stop. Tema, ideia
 * and conselho also sit before a stop in the template, while pergunta is quoted without one and
 * brings its own question mark. {date} is not a field key, so the form does not ask for it.
 * Mentions of topics 1, 10 and 12 are plain text and do not follow renumbering.
 */
export default topic({
  id: 't20',
  title: 'Síntese Final',
  skills: ['CHSOA2C2', 'CHSOA3C3', 'CHSOA3C4'],

  reading: [
    'Risoleta cuida dos achados e perdidos de uma rodoviária. Em vinte e seis anos, devolveu três dentaduras, um violoncelo e um noivo que dormia. Na sexta-feira, sobrou no ônibus das onze uma mala sem nome. Havia nela cinco coisas que não pareciam ser da mesma pessoa. Risoleta as pôs na mesa e, como manda o regulamento, escreveu uma etiqueta para cada uma.',
    figure('20-mesa.svg', {
      alt: 'Uma mesa comprida com cinco objetos numerados. 1: uma tesourinha aberta. 2: uma lâmpada acesa. 3: uma chave. 4: um pote de vidro com um botão no fundo. 5: um papel dobrado.',
      caption: 'Antes de ler as etiquetas: de que história do livro saiu cada objeto?',
    }),
    steps(
      '**Tesourinha de ponta fina.** Tem cheiro de uva. Quem a usava levou duas safras para aprender, e diziam que era dom. *Pergunta ao dono: quanto vale o que parece fácil?*',
      '**Lâmpada do tamanho de um ovo.** Funciona. Acende quando alguém chega, e dispensa a campainha. *Pergunta ao dono: quem precisava mudar, a pessoa ou a porta?*',
      '**Chave gasta, de um molho de dezessete.** Abre uma quadra. Não abre a hora, a passagem nem o convite. *Pergunta ao dono: quem ficou na calçada?*',
      '**Pote de azeitonas, vazio, com um botão.** Já repartiu trezentos reais de cinco maneiras, todas justas. *Pergunta ao dono: quem escolheu a maneira?*',
      '**Papel dobrado em quatro.** Em branco. Alguém preferiu não responder, e ninguém procurou saber quem. *Sem perguntas.*',
    ),

    heading('O que elas têm em comum?'),
    'Risoleta apagou a luz da sala e tornou a acendê-la. Tem esse costume quando não entende uma bagagem. Então reparou nos cabos, nas bordas, na tampa. As cinco coisas estavam gastas no mesmo lugar: onde se põe a mão.',
    'O trabalho é isso, uma mão que chegou antes da nossa. Cada uma faz um pedaço e precisa das outras. Depois vêm as regras, que dizem quem recebe, quem descansa, quem entra e quem fica de fora da conta. Elas parecem ter nascido com o mundo, como a chuva. Também foram feitas por gente. Foi o que este bimestre mostrou, de ofício em ofício: **o que pessoas fizeram, pessoas podem refazer**. Dá serviço.',

    heading('Noventa dias'),
    'O regulamento da rodoviária diz que aquilo que ninguém procura em noventa dias fica para quem vier depois. No ano que vem, outra pessoa vai se sentar na sua cadeira e abrir este livro no tema 1, sem saber nada da costureira, do pote ou da chave. A mala é dela. Falta a carta que vai dentro.',
    callout(
      'Carta para uma pessoa desconhecida',
      'Ela não sabe quem você é, e não precisa saber. Não ponha nomes, endereços nem segredos: escreva só o que poderia ser lido em voz alta. Uma carta assim vale pelo detalhe. “Estude bastante” cabe em qualquer mala. “Leia o tema 12 perto de uma janela” só cabe nesta.',
    ),
  ],

  activities: [
    sheet('t20', {
      title: 'A carta que vai na mala',
      instruction:
        'Preencha os pedaços, e a carta se monta. Depois copie-a à mão, mude o que quiser e entregue à professora, que a guarda até o ano que vem.',
      keep: true,
      fields: {
        objeto: {
          label: 'Que objeto da mesa você deixa?',
          options: [
            { text: 'a tesourinha', lembra: 'o que parece fácil quase sempre foi aprendido' },
            { text: 'a lâmpada', lembra: 'às vezes é a porta que precisa mudar' },
            { text: 'a chave', lembra: 'um portão aberto ainda pode ter cinco cadeados' },
            { text: 'o pote', lembra: 'duas contas justas podem dar resultados diferentes' },
            { text: 'o papel em branco', lembra: 'ninguém é obrigado a responder a tudo' },
          ],
        },
        tema: { label: 'Que tema merece ser lido devagar?', example: 'o 10, da manga que viajou' },
        ideia: {
          label: 'De que ideia do livro você discorda?',
          example: 'a de que todo trabalho cansa',
          lines: 2,
        },
        pergunta: {
          label: 'Que pergunta ficou sem resposta para você?',
          example: 'Quem decide quanto vale uma hora?',
          lines: 2,
        },
        conselho: {
          label: 'Um conselho para uma tarde de sono',
          example: 'comece pelas curiosidades',
        },
      },
      text: [
        '**Para quem vai se sentar nesta cadeira**',
        'Deixo para você {objeto}. Serve para lembrar que {lembra}.',
        'Há um tema que merece ser lido devagar: {tema}. E há uma ideia de que discordei: {ideia}. Você pode discordar de mim.',
        'Uma pergunta ficou aberta: “{pergunta}” Se descobrir a resposta, escreva a quem vier depois.',
        'Nas tardes de sono, {conselho}.',
        'Deixada na cadeira em {date}, por quem esteve aqui antes.',
      ],
      words: { make: 'Montar a carta' },
    }),
  ],

  questions: [
    guided(
      'Cabe mais um objeto na mala. Escolha uma coisa que apareceu no livro, ou no seu bimestre, e escreva a etiqueta que Risoleta faria.',
      {
        title: 'Como escrever uma etiqueta que faz pensar?',
        hint: 'Toda etiqueta daquela mesa tem três partes: o que é, uma marca de uso e uma pergunta ao dono. A marca é o mais importante, porque prova que alguém usou a coisa. Não explique o que ela simboliza. Se a marca for boa, quem ler vai descobrir sozinho.',
        example: [
          'Encontrado no banco 14',
          '“Apito de juiz de futebol. A bolinha de dentro está presa com chiclete.',
          'Pergunta ao dono: o senhor se cansou do jogo ou do barulho?”',
        ],
        closing:
          'O chiclete contou meia biografia, e em nenhum momento se disse se o juiz era bom ou ruim. Troque etiquetas com um colega e tentem adivinhar, cada um, de que tema do livro saiu o objeto do outro. Se ninguém adivinhar, falta uma marca de uso.',
      },
    ),
    guided(
      'No tema 1, você escolheu uma frase sobre o trabalho: orgulho, contas a pagar, fazer falta a alguém ou saber parar. Escolheria a mesma hoje? O que a mudou, ou a segurou?',
      {
        title: 'Como perceber que uma opinião mudou de lugar?',
        hint: 'Abra o tema 1 e leia de novo as quatro frases antes de tentar se lembrar da sua. Mudar não é melhor do que ficar. Interessa saber o que fez força: uma pessoa do livro, um número, uma conversa na sala. Escreva a frase de hoje com as suas palavras, e não com as do livro.',
        example: [
          'Duas opiniões de um relojoeiro sobre a pontualidade',
          'Aos vinte anos: “Quem se atrasa não respeita ninguém.”',
          'Aos setenta: “Quem se atrasa vem de algum lugar.”',
          'O que fez força: quarenta anos de fregueses atrasados, e as histórias que traziam.',
        ],
        closing:
          'O relojoeiro continuou pontual. Só a frase ficou maior por dentro. Guarde a sua numa folha com a data e dobre-a em quatro. Você vai gostar de discordar dela um dia.',
      },
    ),
    guided(
      'Explique a uma criança de oito anos a ideia mais importante deste bimestre. Use quatro frases, nenhuma palavra em negrito e uma coisa que ela possa segurar.',
      {
        title: 'Como explicar uma ideia grande com uma coisa pequena?',
        hint: 'Escolha primeiro a coisa: um pão, um lápis, uma meia. Depois pergunte que parte da ideia ela mostra sem ajuda. A criança vai interromper, e isso é bom: deixe na terceira frase um lugar para a pergunta dela. Se precisar de uma quinta frase, a ideia ainda está muito grande.',
        example: [
          'A gravidade, com uma meia',
          '“Solte a meia. Ela não escolheu cair, e também não caiu para o lado.',
          'A Terra puxa tudo para perto, até você. O que aconteceria com o seu pulo se ela se distraísse?”',
        ],
        closing:
          'Experimente de verdade, com um irmão, uma prima ou um vizinho que esteja por perto. A melhor parte costuma ser a pergunta que eles fazem e que você não sabe responder. Traga-a para a aula.',
      },
    ),
  ],

  curiosities: [
    'Em 1938, enterraram em Nova York uma cápsula para ser aberta no ano 6939. Há nela uma carta de Einstein, um tanto desanimada conosco. ✉️',
    'Uma garrafa lançada de um navio alemão em 1886 foi achada numa praia da Austrália em 2018. O bilhete pedia resposta. Atrasou um pouco. 🍾',
    'No Japão, colegas se despedem do serviço com uma palavra que diz, mais ou menos, “você deve estar cansado”. É um elogio. Otsukaresama, e até o próximo turno! 💜',
  ],
});
