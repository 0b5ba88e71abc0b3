/*
 * Assembles a lesson on how an election is checked and how seats are shared out, and exports the
 * result of one topic() call. The helpers turn the structured parts into values before topic()
 * receives the whole object. The reading follows a polling day and then a seat calculation; the
 * activities test the sequence of that day and common rumours, and the quiz repeats the same
 * calculation with harder numbers. The lesson keeps no state, but its parts depend on one another
 * through the procedure and the arithmetic, so those are the things to recheck after an edit.
 */
import {
  callout,
  figure,
  heading,
  order,
  source,
  steps,
  table,
  topic,
  trueFalse,
} from '#book/write.ts';

/**
 * The reading sets up two things that are used later: the order of the checks on voting day and
 * the price of a seat. steps() receives its stages as separate string arguments, already in time
 * order. The zero list comes before the first vote and the ballot-box report after the last one,
 * and the quiz separates those two papers by exactly that difference. If a stage moves, the
 * ordering activity and the question about which paper shows a section's total must move with it.
 */
export default topic({
  id: 't3',
  title: 'Eleições Livres e Regulares',
  skills: ['CHSOA2C3', 'CHSOA2C4'],

  reading: [
    'Fim de tarde em Três Porteiras. Teodomiro, que nos outros dias vende tinta, fecha o portão da escola. Quem já está na fila ainda vota. Depois ele digita um código, e a urna solta uma tira de papel comprida como um cachecol. Rosenilda, que torce por um partido, e Nicanor, que torce por outro, se debruçam sobre ela ao mesmo tempo. Nenhum dos dois confia no outro. É assim que funciona.',

    heading('Desconfiar faz parte'),
    steps(
      '**Antes do primeiro voto**, a urna imprime a **zerésima**: a lista de todos os candidatos, cada um com zero.',
      '**Durante o dia**, o eleitor entra sozinho na cabine, e o celular fica do lado de fora. Sem foto não há como provar o voto ao patrão nem ao comprador. Na saída, o eleitor recebe um **comprovante**: o papel diz que ele veio, e mais nada.',
      '**Depois do último voto**, sai o **boletim de urna**, com o total daquela seção. Uma cópia vai para a porta da escola. Os fiscais dos partidos levam as suas.',
      '**À noite**, qualquer pessoa pode comparar o papel da porta com o número publicado na internet.',
    ),
    'A urna não fica ligada à internet, e quem organiza tudo é a **Justiça Eleitoral**, e não o governo que está em jogo. Rosenilda e Nicanor não precisam ser honestos. Basta que um queira pegar o erro do outro.',

    heading('Livre e regular'),
    'Uma eleição é **livre** quando se pode concorrer, discordar, buscar informação e escolher sem medo e sem preço. É **regular** quando tem data marcada e a regra não muda no meio da partida. No Brasil, uma mudança na lei só vale para a eleição que ocorra pelo menos um ano depois.',
    'Quem oferece telha, gasolina ou consulta em troca de voto pode perder o cargo por **compra de voto**, mesmo que o eleitor recuse. Essa lei, de 1999, começou com mais de um milhão de assinaturas.',

    heading('Mais votos, nenhuma cadeira'),
    'Prefeito, governador, senador e presidente são eleitos pelo **sistema majoritário**: ganha quem tem mais votos. Com vereadores e deputados a conta é outra, e quase ninguém a explica na fila.',
    'Três Porteiras teve 9.000 votos válidos para nove cadeiras. Dividindo, cada cadeira custa 1.000 votos. Esse número é o **quociente eleitoral**.',
    figure('03-cadeiras.svg', {
      alt: 'O Partido da Ponte tem 4.000 votos e quatro cadeiras. O do Poço tem 3.000 votos e três cadeiras. O da Praça tem 2.000 votos e duas cadeiras.',
      caption: 'Primeiro se contam os partidos. Só depois, as pessoas.',
    }),
    'Lucrécia teve 640 votos e foi a terceira do Partido da Praça, que só ganhou duas cadeiras. Ariovaldo teve 280, mas foi o quarto do Partido da Ponte, que ganhou quatro. Ele tomou posse. Ela ficou de **suplente**, para o caso de uma cadeira vagar, e voltou para a farmácia.',
    'Isso é o **sistema proporcional**. Os críticos dizem que ele confunde o eleitor. Os defensores respondem que, sem ele, um grupo com dois votos em cada dez, espalhados pela cidade, poderia ficar sem nenhuma cadeira. Numa eleição de verdade a divisão quase nunca é exata, e uma segunda conta reparte as sobras.',
    callout(
      'Antes de digitar o número',
      'Leia a lista inteira do partido. O seu voto pode ajudar a eleger o colega de quem você escolheu.',
    ),
  ],

  activities: [
    order('t3', {
      title: 'O domingo de Teodomiro',
      instruction: 'Ponha o dia do mesário em ordem.',
      items: [
        'Imprimir a zerésima diante dos fiscais',
        'Abrir o portão para a fila',
        'Deixar votar quem chegou antes da hora de fechar',
        'Imprimir o boletim de urna',
        'Colar uma cópia na porta da escola',
        'Levar a memória da urna para a soma geral',
      ],
    }),
    trueFalse('t3', {
      title: 'Ouvido na fila',
      items: [
        [
          '“Se mais da metade votar nulo, a eleição é cancelada.”',
          false,
          'Votos nulos e brancos só ficam fora da conta. Quem tiver mais votos válidos ganha, ainda que sejam poucos.',
        ],
        [
          '“O voto em branco vai para quem está na frente.”',
          false,
          'Ele não vai para ninguém. Essa história vem de longe: até 1997, os brancos entravam na conta do quociente.',
        ],
        [
          '“Posso fotografar o boletim de urna na porta da seção.”',
          true,
          'Pode e deve, se quiser conferir. Proibido é fotografar o próprio voto.',
        ],
        [
          '“Se ninguém passar da metade, a nossa cidadezinha vota de novo para prefeito.”',
          false,
          'Para prefeito, o segundo turno só existe em municípios com mais de 200 mil eleitores.',
        ],
        [
          '“Votei na legenda, e o meu voto valeu.”',
          true,
          'Para vereador e deputado, dá para digitar só o número do partido. O voto conta para as cadeiras dele.',
        ],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Refaça a conta: o que mudaria se Três Porteiras elegesse vereadores pelos nove nomes mais votados?',
      hint: 'Faça antes com um time. Três turmas mandam jogadores para a seleção da escola. Se valem só os melhores, uma turma pode levar todos. Se cada turma manda a sua parte, alguém pior entra. Que time joga melhor? Qual deles a escola inteira aplaude? Agora troque turma por partido.',
    },
    {
      ask: 'Organize no papel uma eleição para escolher o nome de uma sala, de modo que quem perder acredite no resultado.',
      hint: 'Um sorteio de rifa dá ideias: os números ficam à vista, uma criança tira o papel, alguém que não comprou confere. Escreva quem conta, quem olha quem conta, onde o total fica exposto e até quando se pode reclamar.',
    },
    {
      ask: 'Um primo diz que vendeu o voto e votou em outro, e que portanto enganou o candidato. Quem foi enganado?',
      hint: 'Pense em quem paga para furar a fila do posto. Mesmo que a enfermeira embolse o dinheiro e não mude a ordem, o que os outros da fila passam a achar dela? E de que promessa o comprador já se livrou, depois de pagar?',
    },
  ],

  curiosities: [
    'Em 1988, um chimpanzé do zoológico do Rio, o Macaco Tião, recebeu centenas de milhares de votos de protesto para prefeito. Foram todos anulados. Ele não recorreu. 🐒',
    'Na Índia, já se montou uma seção completa, no meio de uma floresta com leões, para um único eleitor.',
    'Em 2022, o país inteiro votou pelo relógio de Brasília. No Acre, as seções abriram às seis da manhã e fecharam às três da tarde.',
  ],

  quiz: {
    id: 'qz_b2t3',
    questions: [
      {
        text: [
          'Foi uma eleição bonita, a do nosso clube. Cinco chapas! No debate, o microfone falhou, e a chapa três se explicou por mímica. Choveu, e passamos tudo de sábado para domingo, com o acordo geral. A cortina da cabine era curta e mostrava os sapatos. Às seis, o presidente mandou todos para a festa, apagou a luz do salão e contou os votos com a esposa, que é honestíssima.',
          source('Ata escrita para este livro.'),
        ],
        q: 'O que mais põe em dúvida o resultado dessa eleição foi o problema',
        right: [
          'na contagem dos votos',
          'Honesta ou não, a esposa do presidente contou sem que ninguém visse.',
        ],
        wrong: [
          ['no sigilo da cabine', 'A cortina mostrava sapatos, e não votos.'],
          ['na informação do debate', 'A mímica atrapalhou uma chapa, diante de todos.'],
          ['no calendário', 'O adiamento foi combinado com todo mundo.'],
          ['na oferta de chapas', 'Havia cinco para escolher.'],
        ],
      },
      {
        text: [
          'Filogônio chegou ao comício num carro igualzinho ao da prefeitura, e era dele. Apertou a mão de cada empregado da sua oficina. Deu ao público o que tinha: versos, quarenta minutos deles. Por fim, contou que a adversária, quando cuidava da saúde, tinha vendido a ambulância da cidade. Fez-se um silêncio. A ambulância estava na oficina dele desde segunda-feira, sem uma roda.',
          source('Reportagem inventada para este livro.'),
        ],
        q: 'O candidato poderá responder à Justiça por',
        right: [
          'caluniar a adversária',
          'Ele a acusou de um crime sabendo que era mentira: a ambulância estava com ele.',
        ],
        wrong: [
          ['comprar votos do público', 'Quarenta minutos de versos não são um presente.'],
          ['usar bens da prefeitura', 'O carro parecia público, mas era particular.'],
          ['pressionar empregados', 'Um aperto de mão, sozinho, não obriga ninguém.'],
          [
            'fazer propaganda antes do prazo',
            'Nada na notícia diz que a campanha ainda não tinha começado.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Partido', 'Votos válidos'],
            ['Partido da Ponte', '4.900'],
            ['Partido da Praça', '4.000'],
            ['Partido do Poço', '1.900'],
            ['**Total**', '**10.800**'],
          ),
          source('Eleição inventada para este livro. Há nove cadeiras.'),
        ],
        q: 'Pelo quociente eleitoral, sem contar as sobras, o Partido do Poço elege',
        right: [
          'um vereador',
          'São 10.800 votos para nove cadeiras: 1.200 cada uma. Com 1.900, dá para uma só.',
        ],
        wrong: [
          ['dois vereadores', 'Faltaram 500 votos. Aqui não se arredonda para cima.'],
          ['três vereadores', 'É o que cabe ao Partido da Praça.'],
          ['quatro vereadores', 'É o que cabe ao Partido da Ponte.'],
          ['nenhum vereador', 'Ele passou do quociente, que é de 1.200.'],
        ],
      },
      {
        text: [
          'Novecentos votos! Nunca um vereador teve tantos em Três Porteiras. Heliodoro mandou fazer o terno. O Partido da Praça tinha direito a duas cadeiras, e ele era o primeiro da lista. Em novembro apareceram os sacos de cimento, um para cada família da rua nova, com o número dele a giz. Em março, o tribunal riscou os novecentos. O terno está à venda.',
          source('Notícia inventada para este livro.'),
        ],
        q: 'Heliodoro ficou sem a cadeira porque',
        right: [
          'os votos que recebeu foram anulados',
          'O cimento pagou os votos. Comprados, eles deixaram de valer.',
        ],
        wrong: [
          ['seu partido ficou sem o quociente', 'O partido tinha direito a duas cadeiras.'],
          ['seus colegas foram mais votados', 'Ele era o primeiro da lista.'],
          [
            'a cidade reduziu o número de vagas',
            'As vagas continuaram as mesmas. Mudou quem se senta.',
          ],
          ['desistiu do cargo antes da posse', 'Quem já encomendou o terno não pensa em desistir.'],
        ],
      },
      {
        q: 'O papel que permite a qualquer pessoa conferir o total de votos de uma seção é',
        right: ['o boletim de urna', 'Ele sai depois do último voto e vai para a porta da escola.'],
        wrong: [
          ['a zerésima', 'Ela é impressa antes do primeiro voto, e nela todos têm zero.'],
          ['o caderno de votação', 'Ele mostra quem compareceu, e não em quem se votou.'],
          ['o diploma eleitoral', 'Ele é entregue aos eleitos, bem mais tarde.'],
          ['o título de eleitor', 'Ele diz onde você vota.'],
        ],
      },
      {
        text: [
          'Bom dia, ouvintes. Sou a mesária da seção da mangueira. Um beijo ao moço do café. A nossa urna apita como panela, é verdade, e em outubro que vem eu viajo: quem quiser o lugar procure o cartório. Agora, seu Nicanor, o senhor anda dizendo que apertou “branco” e engordou o adversário. O adversário engordou de pamonha. Branco não é de ninguém. Pode dormir.',
          source('Recado de rádio, escrito para este livro.'),
        ],
        q: 'A mesária foi à rádio principalmente para',
        right: [
          'desfazer um boato',
          'O recado inteiro caminha até seu Nicanor, que não dorme por causa de um engano.',
        ],
        wrong: [
          ['agradecer uma gentileza', 'O beijo ao moço do café é a saudação.'],
          ['procurar uma substituta', 'O convite é feito de passagem.'],
          ['reclamar de um equipamento', 'O apito diverte mais do que incomoda.'],
          ['lembrar uma data', 'Outubro aparece por causa da viagem dela.'],
        ],
      },
      {
        text: [
          'Povo de Três Porteiras: sei que outubro é mês de votar desde o tempo do meu avô. Sei também que sete em cada dez de vocês me querem de novo, e que ninguém conhece esta cadeira como eu. Pois fiz as contas das cabines, dos cartazes e do café. Dá meia ponte. A outra metade já temos. Votaremos assim que ela estiver paga.',
          source('Comunicado de um prefeito inventado.'),
        ],
        q: 'Para adiar a eleição, o prefeito usa um argumento de',
        right: [
          'economia',
          'O dinheiro da eleição viraria ponte. O mandato, esse, ficaria sem data para acabar.',
        ],
        wrong: [
          ['tradição', 'O costume do avô seria motivo para votar em outubro.'],
          ['popularidade', 'Ele se gaba dela, mas não é o que paga a ponte.'],
          ['experiência', 'Conhecer a cadeira enfeita o pedido. A conta vem depois.'],
          ['segurança', 'Uma ponte pela metade preocupa. Ele, porém, fala de preço.'],
        ],
      },
      {
        text: [
          '**Você compra um porco sem ver os dentes de outro?**',
          'Ganhou boné? É bonito, e domingo faz sol. Na biblioteca há uma pasta de cada candidato, todas com o mesmo número de páginas. Leve dez minutos e o vizinho que sempre discorda de você. Abra pelo menos duas.',
          source('Anúncio de uma biblioteca, escrito para este livro.'),
        ],
        q: 'O anúncio procura levar o eleitor a',
        right: [
          'comparar as propostas',
          'Dois porcos, duas pastas, dois vizinhos: é tudo comparação.',
        ],
        wrong: [
          ['recusar os presentes', 'O boné ganhou até um elogio.'],
          ['comparecer à votação', 'O domingo é lembrado. O convite, porém, é para antes dele.'],
          ['frequentar a biblioteca', 'Ela é o lugar das pastas, e não o assunto.'],
          ['fazer as pazes com o vizinho', 'Ele é chamado justamente porque discorda.'],
        ],
      },
      {
        text: [
          'Palmira fotografou o papel da porta da escola e somou tudo a lápis com a neta. Bateu. “Papel aceita qualquer coisa”, disse. O juiz explicou a apuração no rádio. “Juiz também se engana.” Às nove da noite, o nome para quem ela costurou bandeirinhas apareceu em primeiro. Palmira dobrou a conta, guardou-a na Bíblia e apagou a luz. “Eleição bem feita”, disse, “é outra coisa.”',
          source('Crônica escrita para este livro.'),
        ],
        q: 'O que convenceu Palmira de que a apuração foi correta?',
        right: [
          'A vitória de quem ela apoiava',
          'O papel e a soma já estavam certos à tarde. Só faltava o resultado agradar.',
        ],
        wrong: [
          [
            'A soma feita com a neta',
            'Bateu, e ela continuou a duvidar. A conta era uma boa razão.',
          ],
          ['A explicação do juiz', 'Ela respondeu que juiz também se engana.'],
          ['O papel na porta da escola', 'Para ela, papel aceita qualquer coisa.'],
          ['A rapidez do resultado', 'A hora só marca o momento em que ela mudou de ideia.'],
        ],
      },
      {
        q: 'No Brasil, são eleitos pelo sistema proporcional',
        right: ['vereadores e deputados', 'As cadeiras são repartidas primeiro entre os partidos.'],
        wrong: [
          ['prefeitos e vereadores', 'Eles são votados no mesmo dia, por contas diferentes.'],
          [
            'deputados e senadores',
            'Trabalham no mesmo Congresso. O senador, porém, é o mais votado.',
          ],
          ['senadores e governadores', 'Para os dois cargos, ganha quem tem mais votos.'],
          [
            'governadores e prefeitos',
            'São cargos de uma pessoa só: não há cadeiras para repartir.',
          ],
        ],
      },
    ],
  },
});
