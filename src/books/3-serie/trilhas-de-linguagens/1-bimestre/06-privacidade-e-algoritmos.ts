/*
 * Exports the chapter on personal data, profiles and recommendation algorithms, built as one
 * object of text, helper results and settings for an interactive control. The reading separates
 * the terms that the quiz later sets against each other: traces form a profile, an algorithm uses
 * it, and a bubble is a debated effect. The gauge lets the student vary how much of life passes
 * through the network and see invented percentages and a message. The open questions then refer
 * back to that control as the one above them, so they depend on the activity being shown before
 * the questions.
 */
import { callout, figure, gauge, heading, source, table, topic } from '#book/write.ts';

/**
 * Gauge readings are listed by rising from, and the first begins at 0 so that the low end has a
 * message; the start of 30 falls in the “Uso casual” band, from 20 up to 40. Taking times as the
 * multiplier of the control's position, 30 gives 30, 19.5, 16.5 and 21.6, while 100 gives 100, 65,
 * 55 and 72, none above full. The first open question has the student soften one of these
 * messages, and its hint quotes “quase impossível” from the band at 80, so that wording has to
 * stay.
 */
export default topic({
  id: 'c06',
  title: 'Privacidade e Manipulação Algorítmica',
  skills: ['EM13LP31', 'EM13LP36'],

  reading: [
    'Vanusa procurou “tênis para corrida” uma vez. Na mesma semana, ofereceram a ela palmilha, academia, suco verde e uma medalha com o seu nome gravado. “Corri até a parada do ônibus”, ela contou ao grupo. “Um dia.”',
    'Cada toque deixa **dados pessoais**: o que se procurou, onde, a que horas, por quanto tempo. Juntos, eles formam um **perfil**, um retrato feito de palpites. Ele não precisa acertar quem você é. Basta que acerte o que você fará com a próxima oferta.',
    figure('06-pegadas.svg', {
      alt: 'Pegadas atravessam o desenho. Em cada uma há um sinal: uma lupa, um relógio, um alfinete de mapa, um coração. No fim do caminho, elas formam a silhueta de uma pessoa feita de pontos.',
      caption: 'Pista por pista, alguém que nunca viu Vanusa desenha uma Vanusa.',
    }),
    heading('Do palpite ao empurrão'),
    'Um **algoritmo** é uma sequência de instruções, como uma receita. O de uma rede usa o perfil para escolher o que mostrar. Recomendar não é manipular: o livreiro também sugere. A conversa muda quando o empurrão se aproveita de uma fraqueza que a pessoa não sabe que mostrou. Oferecer aposta a quem acaba de perder dinheiro é um exemplo.',
    'Fala-se também em **bolha**, ou câmara de eco: vendo só o que confirma suas ideias, cada um viveria em um mundo à parte. As pesquisas não chegaram a um acordo. Muita gente encontra opiniões contrárias na rede, às vezes só para brigar com elas, e a escolha das próprias companhias pesa tanto quanto o programa.',
    table(
      ['Você pode', 'Para quê'],
      ['Recusar permissões que o aplicativo não usa', 'Lanterna não precisa de agenda.'],
      ['Apagar o histórico de buscas', 'O perfil envelhece.'],
      ['Procurar, de propósito, quem pensa diferente', 'Você escolhe a janela.'],
    ),
    callout(
      'Na lei',
      'A Lei Geral de Proteção de Dados, a 13.709, de 2018, dá a você o direito de saber que dados uma empresa guarda, de corrigi-los e, em muitos casos, de mandar apagá-los.',
    ),
  ],

  activities: [
    gauge('c06', {
      title: 'Quanto o algoritmo sabe?',
      instruction:
        'Mova o controle: quanto da sua vida passa pela rede? As porcentagens são inventadas.',
      ends: ['Quase nada', 'Quase tudo'],
      start: 30,
      unit: '%',
      outputs: [
        { label: 'O que você procura', times: 1, unit: '%', full: 100 },
        { label: 'Por onde você anda', times: 0.65, unit: '%', full: 100 },
        { label: 'Com quem você fala', times: 0.55, unit: '%', full: 100 },
        { label: 'O que você compraria', times: 0.72, unit: '%', full: 100 },
      ],
      readings: [
        {
          from: 0,
          text: '**🆕 Usuário novo:** O algoritmo ainda te vê como anônimo. Anúncios genéricos baseados apenas na sua localização geográfica.',
        },
        {
          from: 20,
          text: '**📱 Uso casual:** Já há um perfil básico de você. Anúncios começam a refletir buscas recentes. A câmara de eco está se formando.',
        },
        {
          from: 40,
          text: '**🔗 Usuário regular:** O algoritmo te conhece bem. Anúncios são personalizados. Você provavelmente está numa câmara de eco moderada sem perceber.',
        },
        {
          from: 60,
          text: '**⚠️ Usuário intenso:** Alto nível de personalização. O algoritmo antecipa seus interesses. Risco elevado de bolha de filtro e manipulação política.',
        },
        {
          from: 80,
          text: '**🎯 Perfil completo:** O algoritmo te conhece melhor que muitos amigos. Máxima precisão de anúncios, câmara de eco intensa. Tomar decisões totalmente "livres" é quase impossível neste nível de dados.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'As mensagens do controle acima soam muito seguras. Escolha uma e reescreva-a com a cautela que o texto pede.',
      hint: 'Procure as palavras que fecham a questão, como “quase impossível”. Uma previsão do tempo diria “há chance de chuva”. Ponha um “pode”, um “em parte” ou um “para alguns” onde ele for verdade, e veja o que a frase perde.',
    },
    {
      ask: 'Desenhe o perfil que um desconhecido faria de você só com o que está na sua mochila. Onde ele erraria?',
      hint: 'Imagine primeiro a mochila de outra pessoa: um guarda-chuva, três canetas, uma chupeta. É mãe? É tia? Achou na rua? O erro mais interessante é aquele que parece mais lógico. Não mostre o seu, se não quiser.',
    },
  ],

  quiz: {
    questions: [
      {
        text: [
          'Minha avó compra fiado na venda há quarenta anos. O dono sabe que ela prefere o café fraco, o mais barato, e que aceita tudo o que ele recomenda. Ontem chegou um café importado, do triplo do preço. Ele guardou o pacote embaixo do balcão. “Esse não é para a senhora, dona Moema.”',
          source('Crônica escrita para este livro.'),
        ],
        q: 'Se o dono da venda agisse como um sistema que apenas maximiza vendas, ele teria',
        right: [
          'trocado o café dela por outro.',
          'Ela aceita o que ele recomenda, e o importado custa o triplo. O dono usou o que sabe a favor dela.',
        ],
        wrong: [
          ['esquecido o gosto da freguesa.', 'Um sistema assim vive de lembrar.'],
          ['cobrado a dívida na mesma hora.', 'Cobrar afastaria uma freguesa de quarenta anos.'],
          [
            'baixado o preço do importado.',
            'O preço alto é justamente o que interessa a quem só quer vender.',
          ],
        ],
      },
      {
        q: 'Os rastros que alguém deixa na rede, reunidos por uma empresa, formam',
        right: [
          'um perfil.',
          'É um retrato feito de palpites, que serve para prever a próxima escolha.',
        ],
        wrong: [
          ['um algoritmo.', 'É a sequência de instruções que usa esse retrato.'],
          ['uma bolha.', 'É o nome dado a um mundo em que só se vê o que se aprova.'],
          [
            'um arquivo.',
            'Guardar é o começo. O que interessa à empresa é o que se desenha com o guardado.',
          ],
        ],
      },
      {
        text: [
          'Ao instalar a lanterna, ele aceitou tudo sem ler. Às onze da noite, perdeu quarenta reais em um jogo, em outro aplicativo. Às onze e dois, a lanterna avisou: “Saldo baixo? Empréstimo em um toque.” Ele ficou algum tempo olhando para a lanterna.',
          source('Caso inventado.'),
        ],
        q: 'O que permitiu à lanterna oferecer o empréstimo foi',
        right: [
          'o descuido com as permissões.',
          'Sem ler, ele deixou que um aplicativo de luz acompanhasse o seu dinheiro.',
        ],
        wrong: [
          [
            'a vontade de recuperar a perda.',
            'Ela pode levá-lo a aceitar. Não explica como a lanterna soube.',
          ],
          [
            'a pressa de quem empresta.',
            'Dois minutos mostram pressa, que de nada serviria sem a informação.',
          ],
          ['a confiança em quem dá presentes.', 'Ninguém lhe deu nada. Empréstimo se paga.'],
        ],
      },
      {
        q: 'Sobre a ideia de que as redes prendem cada pessoa em uma bolha de opiniões iguais, sabe-se que',
        right: [
          'os estudos ainda divergem.',
          'Há quem encontre muitas opiniões contrárias na rede, e a escolha das companhias também conta.',
        ],
        wrong: [
          [
            'a lei já resolveu o problema.',
            'A lei trata de dados pessoais. Não regula com quem cada um conversa.',
          ],
          [
            'os jovens escapam dela.',
            'Nada indica que a idade, sozinha, livre alguém de ouvir só os seus.',
          ],
          [
            'o histórico apagado a desfaz.',
            'Apagar buscas muda o perfil, mas não as amizades nem os hábitos.',
          ],
        ],
      },
    ],
  },
});
