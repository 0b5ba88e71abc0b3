/*
 * Builds the closing project topic, c20, in which a group finds a small problem, learns who
 * decides about it and delivers a written request. The reading sets out the method in order:
 * choose, map the people, then observe, listen, propose and deliver. The two activities turn that
 * method into something to fill in: a sheet that slots the group's answers into a letter, and a
 * checklist to go through before delivery. One invented case, the library that closes before the
 * boat arrives, runs through the story, the figure and the sheet's examples, so a change to it in
 * one place has to be carried to the others.
 */
import {
  callout,
  checklist,
  figure,
  heading,
  list,
  sheet,
  steps,
  table,
  topic,
} from '#book/write.ts';

/**
 * The letter is `text` with each `{name}` standing for the field of that name; the eight fields
 * are each used once, so renaming one means changing both sides. Answers land in mid-sentence,
 * which is why the examples start in lower case where needed and carry no final stop: `fato` gives
 * “Notamos que a biblioteca fecha dez minutos antes de o barco chegar.” The ten minutes follow
 * from the story, closing at 5:00 and boat at 5:10. `ajuda` must read on from “sugerimos que”,
 * hence “guardem”. The checklist repeats demands made in the reading, such as one page, two copies
 * and a dated number, so edit them together.
 */
export default topic({
  id: 'c20',
  title: 'Projeto final: quem decide isto?',
  skills: ['EM13CHS301', 'EM13CHS501', 'EM13CHS602'],

  reading: [
    'Em Lagoa Mansa, a biblioteca da escola fechava às cinco. O barco dos alunos da noite chegava às cinco e dez. Durante três anos, cada um achou que alguém já tinha reclamado. A turma de Edelzuíta foi perguntar, e a diretora abriu a agenda, espantada: “Eu posso mudar isso hoje. Por que ninguém falou?”',
    'Lagoa Mansa é inventada. A sua escola não é. O projeto é este: achar um problema pequeno, descobrir quem decide sobre ele e levar a essa pessoa um pedido bem-feito.',

    heading('Escolham pequeno'),
    'Em grupos de quatro a seis, façam uma lista e fiquem com o problema que passar nos três testes:',
    list(
      'é de **uso comum**: um bebedouro, um horário, uma placa, uma sombra;',
      'dá para vê-lo com os próprios olhos, sem perguntar da vida de ninguém;',
      'poderia melhorar em um mês.',
    ),

    heading('O mapa do poder'),
    'Desenhem dois eixos. Quem pode resolver vai para o alto. Quem convive com o problema todos os dias vai para a direita. Ponham no **mapa do poder** todas as pessoas de que se lembrarem, e mais uma de que ninguém se lembrou.',
    figure('20-mapa-do-poder.svg', {
      alt: 'Um quadro com dois eixos: “decide”, para cima, e “sente o problema”, para a direita. No alto, à esquerda, a diretora. Do lado direito, um pouco mais baixo, a professora. Embaixo, à esquerda, o barqueiro. Embaixo, à direita, três alunos.',
      caption: 'O mapa de Lagoa Mansa. Quais são os dois quadros que precisam conversar?',
    }),

    heading('Quatro encontros'),
    steps(
      '**Ver.** Observem por três dias e contem alguma coisa. “Sempre tem fila” é queixa; “dezoito pessoas às 9h40” é prova.',
      '**Ouvir.** Conversem com duas pessoas do lado direito do mapa e uma do alto. Perguntem também o que já foi tentado.',
      '**Propor.** Escrevam o pedido numa página só, com uma solução só.',
      '**Entregar e voltar.** Levem duas cópias. Uma fica; a outra volta com data e assinatura de quem recebeu. Combinem o dia da resposta.',
    ),
    'Dividam o trabalho, e deem a alguém o papel mais difícil:',
    table(
      ['Papel', 'O que faz'],
      ['**Quem conta**', 'Anota números, com dia e hora.'],
      ['**Quem escuta**', 'Faz as perguntas e não interrompe.'],
      ['**Quem escreve**', 'Junta tudo numa página.'],
      ['**Quem duvida**', 'Procura o furo da proposta antes que outro o ache.'],
    ),
    'Pedir assim não é atrevimento. O artigo 5º da Constituição garante a qualquer pessoa o **direito de petição**: levar um pedido ao poder público em defesa de um direito, sem pagar nada.',
    callout(
      'Papel, lápis e pernas',
      'Ninguém precisa de celular, internet, dinheiro ou conta em rede social. Quem não puder andar pela escola conta, escreve ou recebe os entrevistados na sala. Fora da escola, só com um adulto dela. Não fotografem pessoas nem escrevam nomes de colegas. Se aparecer um caso de violência, doença ou perigo, ele deixa de ser projeto: contem logo a um adulto de confiança.',
    ),
    callout(
      'Se não houver a quem entregar',
      'Façam a audiência na própria sala. Metade da turma apresenta o pedido; a outra metade governa, com pouco dinheiro e muitos pedidos na mesa. Na aula seguinte, troquem de lado.',
    ),
  ],

  activities: [
    sheet('pedido', {
      title: 'O pedido numa página',
      instruction: 'Preencham aqui, ou copiem os campos numa folha. Depois passem a limpo.',
      fields: {
        cargo: { label: 'A quem? Usem o cargo.', example: 'Senhora diretora' },
        grupo: { label: 'Quem assina?', example: 'um grupo da 2ª série da noite' },
        fato: {
          label: 'O que acontece? Continuem: “Notamos que…”',
          example: 'a biblioteca fecha dez minutos antes de o barco chegar',
          lines: 2,
        },
        prova: {
          label: 'O que vocês contaram?',
          example: 'em três dias, 41 alunos encontraram a porta fechada',
          lines: 2,
        },
        pedido: {
          label: 'O que vocês pedem? Uma coisa só: “Pedimos…”',
          example: 'que ela feche às seis, duas vezes por semana',
          lines: 2,
        },
        custo: {
          label: 'Quem teria mais trabalho com isso?',
          example: 'a bibliotecária',
        },
        ajuda: {
          label: 'Como diminuir esse trabalho?',
          example: 'dois alunos guardem os livros no fim do dia',
          lines: 2,
        },
        volta: { label: 'Em que dia vocês voltam?', example: 'sexta-feira, dia 20' },
      },
      text: [
        '{cargo},',
        'somos {grupo}. Notamos que {fato}. Fomos conferir: {prova}.',
        'Por isso, pedimos {pedido}. Sabemos que a mudança traz mais trabalho para {custo}. Para compensar, sugerimos que {ajuda}.',
        'Voltaremos para ouvir a resposta: {volta}. Agradecemos a atenção.',
      ],
      words: { make: 'Montar o pedido' },
    }),
    checklist('entrega', {
      title: 'Antes de bater à porta',
      instruction: 'As marcas ficam neste aparelho. No papel, um X resolve.',
      keep: true,
      items: [
        'O problema é de **todos**, e ninguém foi exposto.',
        'O **mapa do poder** tem pelo menos seis pessoas.',
        'Nossa prova é um **número** com dia e hora.',
        'Ouvimos alguém que **discorda** de nós.',
        'O pedido cabe em **uma página** e pede uma coisa só.',
        'Pensamos em quem teria **mais trabalho** com a mudança.',
        'Quem duvida leu tudo e **já não acha** o furo.',
        'Temos **duas cópias** e o dia de voltar.',
      ],
      words: {
        count: '📌 {ticked} de {total} conferidos.',
        done: '🚪 Tudo pronto. Respirem fundo e batam à porta!',
      },
    }),
  ],

  questions: [
    {
      ask: 'Depois da entrega: o que a pessoa que decide explicou que vocês não sabiam? O que mudariam no pedido?',
      hint: 'Um grupo que pedisse mais bolas para o recreio poderia descobrir que elas existem, trancadas, porque sumiam. O pedido melhor seria um caderno de empréstimo. Um “não” com motivo também é uma informação.',
    },
    {
      ask: 'Se o pedido for aceito, quem vai cuidar para que continue valendo no ano que vem?',
      hint: 'Pense numa horta bonita em novembro e seca em fevereiro. Faltou água, ou faltou alguém com o nome na lista das férias? Escrevam a regra, o lugar onde ela fica à vista e quem pode reclamar.',
    },
    {
      ask: 'Escreva um bilhete de cinco linhas para quem vai abrir este livro no próximo ano. Que pergunta você deixa para essa pessoa?',
      hint: 'Evite o conselho pronto. Um marinheiro que passa o leme diz onde há pedra e que luz ainda não conseguiu identificar. Qual é a sua luz?',
    },
  ],

  curiosities: [
    'Em algumas cidades brasileiras, os moradores votam em parte das obras da prefeitura. O orçamento participativo ficou famoso em Porto Alegre, a partir de 1989, e foi copiado em outros países.',
    'As sessões da Câmara de Vereadores são abertas a qualquer pessoa. Quase sempre sobra cadeira.',
  ],
});
