/*
 * Defines the second topic, on where a text is placed and what shape it takes there. The reading
 * explains both ideas and gives a table of questions to ask; one picker then suggests places for
 * six situations, and another describes four formats. The open questions and the quiz make the
 * student apply this, and some quiz answers quote the table or rely on what the second picker
 * says. All of it is data handed to topic, so the wording in one part has to agree with the
 * others.
 */
import { callout, figure, heading, picker, source, table, topic, verse } from '#book/write.ts';

/**
 * The two pickers have names of their own, c02-suporte and c02-formato, to stay apart within one
 * topic. An item's text may be one string or a list of paragraphs. Some quiz reasons count or
 * quote, and must follow their source: “sete palavras” counts “a bica da praça voltou a
 * funcionar”, “duas palavras” counts “VENDE-SE FARINHA”, and “Quem manda no lugar?” is a row of
 * the reading's table. The format question offers the same four formats as the second picker, and
 * its answer holds because a story vanishes in a day there while a post stays.
 */
export default topic({
  id: 'c02',
  title: 'Suporte e formato',
  skills: ['EM13LP17', 'EM13LP45'],

  reading: [
    'A cantina vai fechar por três dias. Joelson escreve o aviso em um vídeo com música. Mirela o copia no quadro ao lado da porta da cantina. No dia seguinte, a turma inteira sabe da música, e metade leva marmita.',
    'O vídeo foi visto; o quadro foi lido na hora em que se ia comprar o lanche. **Suporte** é o lugar onde o texto mora: a parede, a rede, o rádio, a camiseta. **Formato** é o molde que ele toma ali: cartaz, vídeo curto, carrossel de imagens. Escolher bem os dois já é metade do recado.',
    figure('02-um-aviso.svg', {
      alt: 'A mesma frase, “A cantina fecha na terça”, em três suportes: um celular em que ela passa no alto de um vídeo, um quadro de avisos ao lado da porta da cantina e um alto-falante de onde ela sai como som.',
      caption: 'Quem recebe o aviso em cada lugar? E quem não recebe?',
    }),
    heading('O que perguntar ao suporte'),
    table(
      ['Pergunta', 'Exemplo'],
      ['Quanto tempo o texto fica?', 'A rede esconde em um dia; o mural, em um mês.'],
      ['Quem passa por ali?', 'O avô ouve rádio. A prima, não.'],
      ['Dá para responder?', 'No grupo, sim. Na faixa da rua, só com tinta.'],
      ['Quem manda no lugar?', 'O dono da rede pode mudar as regras amanhã.'],
    ),
    'Mudar o suporte muda o texto. A notícia que vai do jornal para um vídeo de quinze segundos perde o “segundo fontes” e ganha uma cara de espanto. Às vezes é preciso. Convém saber o que caiu no caminho.',
    callout(
      'Experimente',
      'Diga o mesmo convite em um bilhete, em voz alta no pátio e em um desenho sem palavras. Anote o que cada versão deixou de fora.',
    ),
  ],

  activities: [
    picker('c02-suporte', {
      title: 'Onde publicar?',
      instruction: 'Escolha uma situação, pense onde você publicaria e compare com a sugestão.',
      firstOpen: false,
      items: [
        {
          emoji: '📢',
          title: 'Denunciar um problema',
          heading: '🎯 Suporte recomendado: rede de imagens e ofício à prefeitura',
          text: [
            '**Por quê:** a imagem mostra o buraco, e o ofício tem número, data e alguém obrigado a responder.',
            '**💡 Dica estratégica:** publique a foto do protocolo. Ela lembra que há um prazo correndo.',
          ],
        },
        {
          emoji: '🎉',
          title: 'Divulgar um evento',
          heading: '🎯 Suporte recomendado: grupo da escola e cartaz no portão',
          text: [
            '**Por quê:** um alcança quem está em casa, o outro quem passa. Juntos, repetem sem cansar.',
            '**💡 Dica estratégica:** dia, hora e lugar vêm antes do nome da banda.',
          ],
        },
        {
          emoji: '📄',
          title: 'Publicar um artigo',
          heading: '🎯 Suporte recomendado: blog ou jornal da escola',
          text: [
            '**Por quê:** o texto longo precisa ser achado daqui a um ano, com título e data.',
            '**💡 Dica estratégica:** guarde uma cópia em papel. Páginas somem.',
          ],
        },
        {
          emoji: '🎙️',
          title: 'Fazer uma entrevista',
          heading: '🎯 Suporte recomendado: programa em áudio',
          text: [
            '**Por quê:** a voz segura uma conversa comprida, e se ouve enquanto se lava a louça.',
            '**💡 Dica estratégica:** escreva um resumo com os minutos de cada assunto.',
          ],
        },
        {
          emoji: '🩺',
          title: 'Fazer uma campanha de saúde',
          heading: '🎯 Suporte recomendado: rádio, cartaz no posto e vídeo com legenda',
          text: [
            '**Por quê:** saúde é assunto de todos, e todos não estão em um só lugar.',
            '**💡 Dica estratégica:** uma ação por peça. “Tampe a caixa-d’água” cabe em qualquer uma.',
          ],
        },
        {
          emoji: '😂',
          title: 'Contar algo engraçado',
          heading: '🎯 Suporte recomendado: vídeo curto ou tirinha',
          text: [
            '**Por quê:** o riso depende do tempo certo, e os dois formatos controlam o tempo.',
            '**💡 Dica estratégica:** pergunte a quem aparece se também achou graça.',
          ],
        },
      ],
    }),
    picker('c02-formato', {
      title: 'Quatro formatos por dentro',
      instruction: 'Toque em um formato para abri-lo.',
      firstOpen: false,
      items: [
        {
          emoji: '📸',
          title: 'Post Estático',
          heading: '📸 Post Estático — Análise',
          text: 'Uma imagem, uma legenda. Funciona quando há uma só ideia. O olho decide em um instante se para, e por isso o ponto mais claro da imagem deve ser o assunto.',
        },
        {
          emoji: '📑',
          title: 'Carrossel',
          heading: '📑 Carrossel — Análise',
          text: 'Várias imagens que se passam com o dedo. Serve para explicar em passos. A primeira promete, as do meio cumprem, a última diz o que fazer.',
        },
        {
          emoji: '🎬',
          title: 'Reel',
          heading: '🎬 Reel — Análise',
          text: 'Vídeo curto que se repete sozinho. Tem ritmo e alcança quem não segue o autor. Em troca, sobra pouco espaço para fonte, dúvida e contexto.',
        },
        {
          emoji: '⏱️',
          title: 'Story',
          heading: '⏱ Story — Análise',
          text: 'Some em um dia. Convida ao improviso e à pergunta. É um bom bastidor e um mau arquivo: quem precisar da informação na sexta não a encontrará.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Planeje a divulgação de um mutirão de limpeza para três públicos: avós, colegas e comerciantes. Um suporte para cada, com o motivo.',
      hint: 'Siga a pessoa por um dia. Um pescador, por exemplo, olha o rádio às cinco da manhã e o porto às seis: é lá que o aviso espera por ele. Onde para cada um dos seus três públicos?',
    },
    {
      ask: 'Pegue uma notícia de três parágrafos e reduza-a a quinze segundos de fala. O que você cortou, e o que esse corte pode causar?',
      hint: 'Leia em voz alta contando até quinze. Ao cortar “segundo a polícia”, a suspeita de alguém vira fato na boca de todos. Procure o seu corte mais perigoso e tente salvá-lo com duas palavras.',
    },
  ],

  quiz: {
    questions: [
      {
        text: [
          verse(
            'Na rádio, o anúncio dura',
            'o tempo de um bom-dia.',
            'No grupo, vira figura',
            'e some no mesmo dia.',
            '',
            'Em janeiro, na porteira,',
            'pintei: VENDE-SE FARINHA.',
            'É junho. Na terça-feira',
            'bateu mais uma vizinha.',
          ),
          source('Quadras escritas para este livro.'),
        ],
        q: 'A porteira resolve o problema de quem vende porque, como suporte,',
        right: [
          'conserva o texto por mais tempo.',
          'Rádio e grupo passam. Na porteira, o anúncio de janeiro ainda vende em junho.',
        ],
        wrong: [
          [
            'circula onde estão os compradores.',
            'A porteira não anda. É o comprador que passa por ela.',
          ],
          [
            'permite que o público responda.',
            'Para responder é preciso bater à porta. O grupo era mais fácil.',
          ],
          ['traz mais detalhes sobre a oferta.', 'São duas palavras, sem preço nem peso.'],
        ],
      },
      {
        q: 'Uma turma quer dizer uma coisa só, “a bica da praça voltou a funcionar”, a quem passa pela tela depressa, e quer achar o aviso no perfil daqui a um mês. Entre os formatos de postagem, serve melhor',
        right: ['o post.', 'Uma ideia, uma imagem, e ela fica onde foi posta.'],
        wrong: [
          ['o carrossel.', 'É feito para passos e partes. Aqui há uma frase.'],
          ['o story.', 'Chegaria depressa e sumiria no dia seguinte.'],
          ['o reel.', 'Continua no perfil, mas gasta um vídeo inteiro com sete palavras.'],
        ],
      },
      {
        text: [
          'Na versão do jornal: “Segundo moradores, a ponte apresenta rachaduras; a prefeitura afirma que a vistoria será na quinta-feira.” Na versão em vídeo: “A PONTE VAI CAIR!”, com sirene. O autor do vídeo se defende: “Eram só dez segundos.”',
          source('Caso inventado.'),
        ],
        q: 'Na passagem de um suporte a outro, a notícia perdeu',
        right: [
          'a atribuição das informações.',
          '“Segundo moradores” e “a prefeitura afirma” diziam quem respondia por cada parte. Sem isso, uma dúvida virou certeza.',
        ],
        wrong: [
          [
            'o interesse do público local.',
            'A sirene deve ter atraído mais gente ainda. O que caiu foi a cautela.',
          ],
          [
            'a opinião de quem escreve.',
            'O jornal não opinava. Foi o vídeo que acrescentou um ponto de vista.',
          ],
          [
            'o assunto do texto original.',
            'Continua sendo a ponte. Mudou o que se afirma sobre ela.',
          ],
        ],
      },
      {
        q: 'Abigail guardou dez anos de crônicas em uma rede que encerrou as atividades. A pergunta ao suporte que ela deixou de fazer foi',
        right: [
          '“Quem manda no lugar?”.',
          'O texto era dela, e a casa, não. Quem publica em terreno alheio guarda uma cópia no seu.',
        ],
        wrong: [
          ['“Quem passa por ali?”.', 'Leitores ela tinha. Foi o endereço que desapareceu.'],
          ['“Dá para responder?”.', 'A conversa com o público não salvaria o arquivo.'],
          ['“Dá para ilustrar?”.', 'Imagens não mudariam o destino das crônicas.'],
        ],
      },
    ],
  },
});
