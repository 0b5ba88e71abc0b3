/*
 * Compares three kinds of document by whom they bind: a contract binds those who sign, a public
 * notice binds its publisher as well as those who enroll, and minutes fix what a meeting decided.
 * The reading opens on one clause of a tuba loan, explains the three kinds and then hands that
 * whole contract to the marked-text activity. The quiz gives small documents of the same kinds,
 * where the answer comes from combining two passages. One object holds it all and goes through
 * topic() to the default export.
 */
import { callout, figure, heading, markedText, quote, source, topic } from '#book/write.ts';

/**
 * The opening line quotes clause five of the contract that appears in full only in the activity.
 * Its sentence about playing at the conductor's birthday is repeated there word for word as “5ª”,
 * so inserting a clause above it or rewording either copy would break the link. The section on
 * contracts leans on the same joke when it says that a flea-sized clause counts too, and the note
 * on the small print repeats that it is worth as much as the others.
 */
export default topic({
  id: 'c17',
  title: 'Editais, contratos e atas',
  skills: ['EM13LP26'],

  reading: [
    '“Cláusula quinta”, leu Custódia, com uma lupa. “Quem leva a tuba toca no aniversário do maestro.”',
    'Edgar, que já tinha a cabeça dentro do instrumento, parou. A frase estava lá, em letras do tamanho de pulgas. E ele tinha acabado de assinar.',
    'Três tipos de texto amarram as pessoas ao que está escrito. Em cada um, o nó é outro.',
    figure('17-tres-nos.svg', {
      alt: 'Três documentos, com pessoas coloridas diante deles. No edital há uma assinatura preta, de alguém que não está ali, e quatro leitores. No contrato, duas assinaturas, nas cores das duas pessoas. Na ata, um livro aberto, quatro assinaturas, nas cores das quatro.',
      caption: 'Cada assinatura tem a cor de quem a fez. Quem assinou o edital?',
    }),

    heading('O contrato prende quem assina'),
    'Num **contrato**, duas **partes** ou mais combinam alguma coisa, o **objeto**. Cada item combinado é uma **cláusula**, e pulga também vale. O maestro pode cobrar a música de Edgar, e não do irmão dele. O **prazo** diz quando tudo termina por si. A **rescisão**, como se sai antes.',

    heading('O edital prende quem o publica'),
    'Um **edital** chama muita gente e diz as regras da chamada. Quem se inscreve as aceita. Quem o publicou também não escapa: se o concurso é de bolos, o pudim não ganha, por mais que trema. Para mudar uma regra, publica-se uma **retificação**: “Onde se lê *bolos*, leia-se *doces*”.',

    heading('A ata prende a memória'),
    'A ata você conhece. Repare agora no que ela faz quando erra.',
    quote(
      'Aos nove dias de abril, digo, de maio, o clube decidiu, por sete votos a um, que sopa não é bebida. Em tempo: o senhor Gaspar pede que conste que é.',
      'ata de Custódia, escrita para este livro',
    ),
    'Na ata escrita à mão, nada se apaga. O *digo* conserta o engano ali mesmo. **Em tempo** acrescenta, antes das assinaturas, o que tinha ficado de fora.',
    callout(
      'Antes da caneta',
      'Quem? O quê? Até quando? Como se sai? Procure as quatro respostas no papel, e não na conversa. Antes dos 18 anos, um responsável precisa assinar com você ou no seu lugar.',
    ),
  ],

  activities: [
    markedText('c17', {
      title: 'O contrato da tuba',
      instruction:
        'O contrato é inventado. Leia-o em voz alta e toque nos trechos marcados, coisa que Edgar não fez.',
      text: [
        '[[A Banda Lira da Esquina, que empresta, e Edgar Sampaio, que leva|partes]], combinam o seguinte:',
        '**1ª** A Lira empresta a Edgar [[uma tuba, amassada do lado esquerdo|objeto]].',
        '**2ª** O empréstimo vai [[de 1º de março a 30 de novembro|prazo]].',
        '**3ª** A tuba volta [[limpa e sem moradores|obrigação]].',
        '**4ª** Quem quiser [[encerrar antes avisa por escrito, com quinze dias|rescisão]].',
        '**5ª** [[Quem leva a tuba toca no aniversário do maestro|miúda]].',
        '[[Pela Lira, o maestro. Edgar Sampaio|assinaturas]].',
      ],
      notes: {
        partes:
          '**As partes.** O contrato vale entre elas. A vizinha de Edgar, que vai ouvir a tuba, não assinou nada.',
        objeto: '**O objeto.** O amassado parece fofoca. Em novembro, ele prova que não foi Edgar.',
        prazo: '**O prazo.** No último dia, o contrato acaba sem que ninguém precise brigar.',
        obrigação:
          '**Uma obrigação** de quem leva. “Moradores” entrou depois do caso do passarinho.',
        rescisão:
          '**A rescisão.** Dá para sair, com papel e quinze dias. Fugir pela janela com a tuba não serve, nem caberia.',
        miúda:
          '**A letra miúda.** Vale tanto quanto as outras. Edgar já ensaia o “Parabéns”, que em tuba parece um navio partindo.',
        assinaturas:
          '**As assinaturas.** Daqui em diante, “eu não li” quase nunca desfaz o combinado.',
      },
    }),
  ],

  questions: [
    {
      ask: 'Escreva o contrato de um empréstimo pequeno entre dois amigos inventados: quatro cláusulas e uma letra miúda.',
      hint: 'Para uma bola: “A bola vai com ar e volta com ar”. O que costuma dar errado quando se empresta uma coisa? Cada desastre pede a sua cláusula. Depois, leia como se fosse a outra parte. Você assinaria? E a letra miúda, assinaria também?',
    },
    {
      ask: 'Faça a ata de uma conversa de cinco minutos, com um “digo” e um “em tempo”.',
      hint: 'Na ata de uma fila de pastel: “Decidiu-se, por fome, pedir dois de queijo, digo, três”. Escreva o que ficou combinado, mais do que o que se falou. Troque os nomes, se for preciso. Que coisa importante você só lembrou no fim?',
    },
  ],

  quiz: {
    id: 'quiz-c17-1',
    questions: [
      {
        text: [
          '**Concurso de espantalhos.** 1. Inscrições até 12 de abril. 2. Sorteio dos lugares no dia 15. 3. Montagem no dia 20. 4. Julgamento no dia 30, com chuva ou sem ela.',
          '**Retificação.** No item 1, onde se lê “até 12 de abril”, leia-se “até o dia do sorteio”. No item 4, onde se lê “30”, leia-se “28”, porque os corvos têm compromisso.',
          source('Edital escrito para este livro.'),
        ],
        q: 'Até que dia de abril se pode inscrever um espantalho?',
        right: [
          'Até o dia 15',
          'A retificação troca a data pelo sorteio, e o sorteio está no item 2.',
        ],
        wrong: [
          ['Até o dia 12', 'Era o que valia antes da retificação.'],
          ['Até o dia 20', 'Nesse dia os inscritos já estão de martelo na mão.'],
          ['Até o dia 28', 'A retificação fala nele, mas para o julgamento.'],
        ],
      },
      {
        text: [
          'Valdomira empresta a Eloá o telescópio, até domingo. **1ª** Quem o toma emprestado responde por ele. **2ª** Horácio faz o transporte e não para na estrada para ver a Lua. **3ª** No sábado à noite, Otto pode usá-lo.',
          'No sábado, Otto viu Saturno, deu um grito e um pulo, e o telescópio desceu a escada. Horácio levou os pedaços com todo o cuidado.',
          source('Contrato e caso escritos para este livro.'),
        ],
        q: 'Pelo contrato, quem deve a Valdomira o conserto?',
        right: [
          'Eloá',
          'O empréstimo foi feito a ela. Depois, que se entenda com Otto e com Saturno.',
        ],
        wrong: [
          [
            'Otto',
            'O pulo foi dele, e talvez ele deva desculpas a Eloá. Diante da dona, quem responde é quem pediu emprestado.',
          ],
          ['Horácio', 'Só levou e trouxe. Quando pegou os pedaços, já eram pedaços.'],
          ['Ninguém', 'A licença de sábado era para usar, e a primeira cláusula continua de pé.'],
        ],
      },
      {
        text: [
          'Aos seis dias de agosto, às dezoito, digo, às dezenove horas, reuniu-se o clube. Decidiu-se que o terceiro banco será pintado. A escolha da cor ficou para a outra quinta. Gaspar votou contra as duas coisas. Nada mais havendo a tratar, encerrou-se a reunião. Em tempo: o banco já está pintado, e Gaspar está sentado nele. *Custódia*',
          source('Ata escrita para este livro.'),
        ],
        q: 'Nessa ata, o trecho que começa com “Em tempo” serve para',
        right: [
          'acrescentar um fato',
          'A ata já estava encerrada quando alguém olhou para o banco, e para Gaspar.',
        ],
        wrong: [
          ['corrigir um engano', 'Quem corrige é o “digo”, na hora da reunião.'],
          ['registrar um voto', 'O de Gaspar veio antes, e foi contra.'],
          ['adiar uma decisão', 'Adiada ficou a cor. Tarde demais, ao que parece.'],
        ],
      },
      {
        text: [
          'A sanfona fica com Janaína até dezembro. Se ninguém disser nada, fica mais um ano. Quem quiser parar antes escreve à outra parte e espera dez dias. A sanfona volta para cima do armário de onde saiu.',
          'No dia 2 de maio, Natércia achou um bilhete na caixa do correio: “Ela respira melhor do que eu. Desisto. *Janaína*”. No dia 14, a sanfona estava sobre o armário, com um laço.',
          source('Contrato e caso escritos para este livro.'),
        ],
        q: 'Ao devolver a sanfona em maio, Janaína',
        right: [
          'rescindiu o contrato',
          'Avisou por escrito, esperou os dez dias e saiu antes do fim, pela porta que havia.',
        ],
        wrong: [
          [
            'descumpriu o contrato',
            'Dezembro estava longe, mas o próprio contrato dizia como parar antes.',
          ],
          ['renovou o contrato', 'Para renová-lo, bastava ficar com a sanfona e calar-se.'],
          ['retificou o contrato', 'Retificar é corrigir o texto. Ela não mudou uma palavra.'],
        ],
      },
      {
        q: 'Em maio o clube escolheu a cor da porta, e em julho cada um se lembra de uma. Onde se confere a decisão?',
        right: ['Na ata', 'Ela guarda as decisões de uma reunião, com data e assinaturas.'],
        wrong: [
          [
            'No edital',
            'O edital chama pessoas e dá as regras da chamada. Ninguém foi chamado ali.',
          ],
          ['No contrato', 'Haveria um com o pintor, talvez. O voto do clube não está nele.'],
          ['No estatuto', 'Esse diz o que o clube é. A porta muda de cor sem que o clube mude.'],
        ],
      },
    ],
  },

  curiosities: [
    'Emprestar de graça uma coisa que deve voltar, ela mesma, tem nome na lei: comodato. O seu guarda-chuva está em comodato há quantos anos? ☂️',
    'Na ata escrita à mão, risca-se o resto da linha que ficou em branco. Assim ninguém encaixa ali, de madrugada, uma decisão que não houve. 🌙',
    'No contrato que uma empresa já traz pronto para o consumidor, a lei exige letra de tamanho doze, no mínimo. As pulgas recorreram. 🔍',
  ],
});
