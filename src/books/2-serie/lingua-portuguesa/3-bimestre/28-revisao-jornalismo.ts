/*
 * Builds a review lesson on journalism and hands it to topic() as one object, whose result is the
 * default export. The lesson moves from a newsroom story, through short exercises and open
 * questions, to a ten-question quiz, and the later parts lean on the earlier themes by number.
 * Blocks from write.ts shape the prose and the quiz texts, while the helpers from pieces.ts make
 * the exercises. Those helpers each take the lesson id 't28' first, so the id has to stay the same
 * in the object and in the four calls. Nothing is computed here: the order of the arrays is the
 * order of the lesson.
 */
import { callout, heading, list, source, table, topic } from '#book/write.ts';
import { complete, pairs, reread, statements } from './pieces.ts';

/**
 * The table uses themes 01 to 10 once each, in story order, and the callout asks readers to recall
 * them by number. Its clock must add up: 18h00 plus three and a half hours gives the 21h30
 * posting. The first reread target repeats a heading above, so rename both together. In the quiz,
 * right is one answer with its explanation, and wrong holds four such pairs, each refuted from the
 * text. Small details carry answers: the June sunrise near six, given only in the source line,
 * puts Juraci after the 5h00 to 5h30 window; the canoe table must keep 3 against the report's
 * twelve.
 */
export default topic({
  id: 't28',
  title: 'Da notícia à parede',
  skills: ['EM13LP37', 'EM13LP38', 'EM13LP39', 'EM13LP40'],

  reading: [
    'Às seis da tarde, Belinha freou a cadeira na porta da redação, sem fôlego: “O cinema reabre amanhã! É para levar cadeira! A minha já está aqui!”',
    'O cinema da rua do Porto estava fechado desde antes de Hortência nascer. Faltavam três horas e meia para o fechamento.',

    heading('Uma noite de fechamento'),
    table(
      ['Hora', 'O que houve', 'Tema'],
      ['18h05', '“Quem te contou?” Quatro bocas atrás, havia um papel num poste.', '03'],
      ['18h20', 'Na farmácia já se vendia pipoca. Era bom demais para ficar parado.', '04'],
      [
        '18h40',
        'Uma loja de cadeiras quis patrocinar a notícia. Comprou um anúncio, com esse nome.',
        '01',
      ],
      [
        '19h00',
        'Elói foi ver. O cinema dormia. No quintal ao lado, um lençol estava esticado na parede.',
        '06',
      ],
      [
        '19h30',
        'Marieta, a vizinha, mostrou o rascunho do papel: “Cinema amanhã, no meu quintal”. A chuva tinha levado o quintal.',
        '08',
      ],
      [
        '20h00',
        '“Cinema continua fechado” ou “Vizinha abre o quintal”? Eram verdade os dois.',
        '02',
      ],
      ['20h15', 'Quem, o quê, quando, onde. O lençol ficou para o segundo parágrafo.', '05'],
      ['20h40', 'Abigail desenhou o quintal: 31 lugares.', '09'],
      ['21h00', 'Num editorial, o jornal pediu o cinema de volta.', '07'],
      ['21h15', 'No podcast, cortou-se a tosse de Marieta e ficou o riso.', '10'],
    ),
    source('Boato, pessoas e cinema inventados.'),
    'Às nove e meia, a folha foi para a parede do Tema 27: “Marieta mostra filme do próprio casamento”.',
    'Vieram sessenta pessoas. O noivo, de setenta e quatro anos, sentou-se na frente e chorou antes de todos. Já sabia o final.',

    heading('Agora, sem a tabela'),
    callout(
      'Cubra e conte',
      'Tape a coluna do meio com a mão. Olhe só para o número do tema e diga que pergunta ele faz a uma notícia. Onde você hesitar, volte: é esse tema que vale reler. Os outros já são seus.',
    ),
    'Nenhuma dessas perguntas matou a festa. O boato prometia um cinema que não existia. A apuração achou um que ninguém conhecia.',
  ],

  activities: [
    reread(
      't28',
      ['t28', 'Uma noite de fechamento'],
      ['t3', 'O caminho de volta'],
      ['t7', 'Quem responde pelo texto'],
    ),
    statements(
      't28',
      [
        'Uma mensagem pode ser verdadeira quando é escrita e falsa quando é lida.',
        true,
        'A chuva tirou três palavras do papel de Marieta. O que sobrou virou boato.',
      ],
      [
        'Uma notícia que ouve todos os envolvidos fica livre de enquadramento.',
        false,
        'É mais justa. Ainda assim, alguém escolheu quem falaria primeiro (Tema 02).',
      ],
      [
        'Um jornal pode vender anúncio a uma loja e, na mesma semana, dar uma notícia sobre ela.',
        true,
        'Pode, se cada coisa levar o seu nome (Tema 01). E o leitor ganha uma boa pergunta.',
      ],
      [
        'Um boato pode ser o começo de uma boa reportagem.',
        true,
        'Ele deu o endereço. O que havia no quintal, foi preciso ir ver (Tema 06).',
      ],
      [
        'Se a mesma mensagem chega por três grupos, ela tem três fontes.',
        false,
        'Três torneiras podem sair do mesmo cano (Tema 03).',
      ],
    ),
    pairs(
      't28',
      ['Tim Lopes', 'Tema 06: o repórter que foi ver'],
      ['Revista Science', 'Tema 04: o estudo sobre cascatas'],
      ['Agência Lupa', 'Tema 03: a checagem'],
      ['Agência Pública', 'Tema 01: quem paga a conta'],
    ),
    complete(
      't28',
      ['O texto sem assinatura que dá a opinião do jornal é o ___ (Tema 07).', 'editorial'],
      ['O plano que o repórter leva para a rua é a ___ (Tema 06).', 'pauta'],
    ),
  ],

  questions: [
    {
      ask: 'Escolha uma notícia desta semana e faça-lhe três perguntas, cada uma de um tema diferente. Qual ficou sem resposta?',
      hint: 'Diante de “Galinha bota ovo azul”, Tereza perguntou quem viu (Tema 03), que palavra puxava para o espanto (Tema 02) e quem ganharia com a história (Tema 01). A terceira a levou a um cartaz de feira. Comece pelo tema de que você mais gostou.',
    },
    {
      ask: 'Invente um boato inofensivo sobre um objeto da sua sala. Depois escreva a notícia de três linhas que o corrige sem estragar a graça.',
      hint: 'Diógenes espalhou que o relógio da sala andava para trás. A notícia dele começava assim: “Relógio da sala 3 está parado desde maio”. Procure primeiro o grão de verdade que deu origem ao boato. O título costuma estar ali.',
    },
  ],

  quiz: {
    id: 'qzT28',
    label: 'Revisão: jornalismo',
    questions: [
      {
        text: [
          '“Rádio Boa Tarde, dez anos no ar! O dono mora em cima do estúdio e desce de pijama. Os ouvintes mandam bolo. O mercado do Sérgio patrocina a hora certa, e paga em arroz. Já a luz, a antena e os salários são votados na Câmara, todo mês de dezembro. É por isso que em dezembro a gente toca tanta valsa.”',
          source('Vinheta de uma rádio inventada.'),
        ],
        q: 'No Tema 01, a pergunta era quem paga. Quem mais sustenta essa rádio?',
        right: [
          'O governo',
          'O grosso da conta vem do orçamento, que os vereadores votam. A valsa é para eles.',
        ],
        wrong: [
          ['Os anunciantes', 'Há um, e ele paga em arroz.'],
          ['Os ouvintes', 'Com bolo não se acende uma antena.'],
          ['O dono', 'Ele entra com o pijama e a escada.'],
          ['Os voluntários', 'Há salários. Quem trabalha ali recebe.'],
        ],
      },
      {
        text: [
          'Será descoberta hoje, com seis anos de atraso, a garça de pedra da praça. O primeiro bloco afundou na viagem. O segundo rachou na véspera. A escultora refez o bico sete vezes e, na oitava, torceu o pulso. A prefeitura guardou o contrato numa gaveta, e foi justamente em cima dela que um cano estourou. Hoje, enfim, faz sol. Por enquanto.',
          source('Notícia inventada.'),
        ],
        q: 'No Tema 02, você viu o enquadramento. O dessa notícia faz a demora parecer',
        right: [
          'azar',
          'Pedra, pulso, cano: o texto escolhe uma desgraça depois da outra e ainda desconfia do sol.',
        ],
        wrong: [
          ['capricho', 'Sete bicos dariam essa história. Aqui, são mais um tropeço na fila.'],
          ['descaso', 'A gaveta seria a prova. O texto preferiu culpar o cano.'],
          ['prudência', 'Ninguém esperou por escolha.'],
          [
            'vaidade',
            'Quem refaz um bico sete vezes é exigente. Torcer o pulso não envaidece ninguém.',
          ],
        ],
      },
      {
        text: [
          'Atrás da foto de um guarda-chuva virado do avesso havia isto, a lápis: “Moço da loja, o senhor disse que, sem retrato do defeito, não trocava. Está aí. Foi numa chuva dessas, numa esquina qualquer. Segura o cabo um primo meu. Quero outro, do mesmo azul”.',
          source('Bilhete inventado.'),
        ],
        q: 'No Tema 03, cada prova respondia a uma pergunta só. Sobre a foto, esse bilhete esclarece',
        right: ['por que foi tirada', 'Era a condição da loja. O resto ficou na chuva.'],
        wrong: [
          ['quando foi tirada', '“Uma chuva dessas” serve para metade do ano.'],
          ['onde foi tirada', 'Numa esquina qualquer, que é o endereço de muita coisa.'],
          ['quem a tirou', 'O primo segurava o cabo. Alguém mais segurava a máquina.'],
          [
            'com que aparelho foi tirada',
            'Isso poderia estar nos metadados, e não atrás do papel.',
          ],
        ],
      },
      {
        text: [
          '**Rosângela:** GENTE! A manga da árvore do correio dá SOLUÇO DE TRÊS DIAS!!!',
          '**Viriato:** Quem disse?',
          '**Rosângela:** Sei lá! Mas o Cassiano passa ali todo dia, com fome, e o telefone dele não atende. Já estou na terceira rua, de chinelo, com uma sacola de bananas.',
          source('Conversa inventada.'),
        ],
        q: 'No Tema 04, o boato andava com as pernas de quem o levava. Rosângela o espalha para',
        right: [
          'ajudar',
          'As bananas são para Cassiano. Boa intenção também carrega boato, e depressa.',
        ],
        wrong: [
          [
            'assustar',
            'As maiúsculas assustam. Mas quem as digitou saiu de chinelo para socorrer um amigo.',
          ],
          ['aparecer', 'Ela admite que não sabe de nada.'],
          ['vender', 'A sacola levanta suspeitas. Ninguém falou em preço.'],
          ['divertir', 'Quem ri somos nós. Ela está correndo.'],
        ],
      },
      {
        text: [
          '**Cães e gatos tomam vacina até sexta**',
          'Começou ontem a vacinação contra a raiva. É de graça. Cachorro vai de coleira, e gato, de caixa.',
          '✂ – – – – – – – – – –',
          'No ano passado, foram novecentas doses. As deste ano estão na garagem dos bombeiros, que pedem, por favor, que ninguém leve o galo.',
          source('Notícia inventada.'),
        ],
        q: 'No Tema 05, a tesoura entrava por baixo. Cortada essa notícia na linha, o leitor deixa de saber',
        right: [
          'o lugar',
          'Estava no fim, onde só deveria ficar o que pode cair. Ele sai de casa com o gato na caixa, e para onde?',
        ],
        wrong: [
          ['o preço', 'É de graça, e está acima da linha.'],
          ['o prazo', 'Ficou no título: até sexta.'],
          ['o motivo', 'É a raiva, dita na primeira frase.'],
          [
            'o cuidado com os bichos',
            'Coleira e caixa escaparam da tesoura. Do galo, pode-se prescindir.',
          ],
        ],
      },
      {
        text: [
          'A que horas a balsa apitou?',
          list(
            '**Balbina:** Depois da primeira fornada, que sai às cinco.',
            '**Diógenes:** Antes do sino das seis.',
            '**Marieta:** Eu ainda dormia. Acordo às cinco e meia.',
            '**Sérgio:** Meu relógio dizia cinco e vinte, e ele anda meio tonto.',
            '**Juraci:** Eu voltava da feira, que abre com o sol.',
          ),
          source('Anotações inventadas. Era junho, e o sol nascia perto das seis.'),
        ],
        q: 'No Tema 06, Elói cruzou as fontes. Cruzadas estas, quem parece ter ouvido outro apito?',
        right: [
          'Juraci',
          'Quatro versões cabem entre cinco e cinco e meia. Quem já voltava da feira estava numa hora mais clara.',
        ],
        wrong: [
          ['Balbina', 'Depois das cinco: combina com os outros.'],
          ['Diógenes', 'Antes das seis também combina. É pouco preciso, e não é falso.'],
          ['Marieta', 'Quem dorme é má testemunha do som. Da hora em que acordou, é boa.'],
          ['Sérgio', 'Desconfia-se do relógio tonto. Desta vez, ele acertou.'],
        ],
      },
      {
        text: [
          'Às cinco da manhã do dia 15, doze dúzias de foguetes acordam esta cidade para a festa. O santo merece. Há quem peça oito horas, mas alvorada às oito é café. Há quem mande o foguetório para a rua de baixo, onde também se dorme. Aviso já houve, e os cachorros não leram. Temos vinte e dois músicos e um bumbo com saudade da rua. Susto passa num minuto. Valsa a gente assobia até o almoço.',
          source('Editorial inventado.'),
        ],
        q: 'No Tema 07, o editorial tinha uma tese. Este defende que a alvorada da festa',
        right: [
          'troque os fogos por música',
          'A hora e a rua ficam. O bumbo entra no lugar dos foguetes.',
        ],
        wrong: [
          ['comece um pouco mais tarde', 'Para o jornal, às oito já é café.'],
          ['passe para outra rua', 'Na de baixo também há camas.'],
          ['seja avisada aos moradores', 'Já foi, e os principais ofendidos não sabem ler.'],
          [
            'continue como sempre foi',
            'O santo merece a festa. Do estrondo, o jornal abriria mão.',
          ],
        ],
      },
      {
        text: [
          'No domingo, dia 8, doze canoas desceram quinze quilômetros de rio. Três chegaram secas. A inscrição custou dez reais, e o prêmio foi uma melancia. Os números são do clube de canoagem.',
          table(
            ['Descida de canoa', 'Domingo, 8'],
            ['Percurso', '15 km'],
            ['Canoas na água', '3'],
            ['Inscrição', 'R$ 10'],
            ['Fonte', 'clube de canoagem'],
          ),
          source('Notícia e quadro inventados.'),
        ],
        q: 'A notícia local do Tema 08 virou quadro, como no Tema 09. Que dado foi copiado errado?',
        right: [
          'As canoas',
          'Na água havia doze. Três foram as que chegaram secas, um feito bem diferente.',
        ],
        wrong: [
          ['O dia', 'Domingo, 8, nos dois.'],
          ['A distância', 'Quinze quilômetros, sem perder um metro.'],
          ['O preço', 'Dez reais. A melancia não está à venda.'],
          ['A fonte', 'É o clube, e ele foi citado.'],
        ],
      },
      {
        text: [
          '**Gravação:** “Meu genro cozinha mal, coitado. O padre reza depressa. O médico me tirou o sal. E você, meu filho, tem cara de quem nunca dormiu numa rede. Eu caí da minha, uma vez, com o bispo olhando. *(Ri.)*”',
          '**Podcast:** “Meu genro cozinha mal, coitado. E você, meu filho, tem cara de quem nunca dormiu numa rede. *(Ri.)*”',
          source('Entrevista e edição inventadas.'),
        ],
        q: 'No Tema 10, o corte também falava. No podcast, Anselma parece rir',
        right: ['do repórter', 'O riso mudou de vizinho. Na gravação, ela ria do próprio tombo.'],
        wrong: [
          ['do genro', 'Dele ela tem pena, nas duas versões.'],
          ['do padre', 'Ele foi cortado, com reza e tudo.'],
          ['do médico', 'Também saiu, e levou o sal.'],
          ['de si mesma', 'Era assim antes da tesoura.'],
        ],
      },
      {
        text: [
          table(
            ['Folha e selo', 'O que se apurou'],
            ['“Sino toca sozinho” · Notícia', 'Toca. É o vento, e três pessoas viram.'],
            ['“Rifa-se burro alfabetizado” · Serviço', 'O burro existe. O resto, diz o dono.'],
            ['“Forró cura saudade” · Opinião', 'Diógenes assina e dança.'],
            ['“A onça que devia um favor” · Literatura', 'É um conto de Tereza.'],
            ['“Lua cai no Juruá” · Notícia', 'É de Juraci. Tem refrão.'],
          ),
          source('Mural inventado.'),
        ],
        q: 'No mural do Tema 27, cada folha tem selo. Depois da checagem, ensinada desde o Tema 03, qual deve trocar o seu?',
        right: [
          'A da lua',
          'Tem refrão: é letra de canção. Vai para Literatura, e a lua fica onde está.',
        ],
        wrong: [
          ['A do sino', 'Parece assombração. Foi visto, e tem explicação.'],
          ['A do burro', 'Quem quiser a rifa precisa saber dela. O selo serve.'],
          ['A do forró', 'É um juízo assinado. Quanto à cura, cada um que experimente.'],
          ['A da onça', 'Um conto com selo de Literatura está em casa.'],
        ],
      },
    ],
  },
});
