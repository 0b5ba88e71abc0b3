import { callout, figure, heading, sortZones, table, topic } from '#book/write.ts';

export default topic({
  id: 'b4t6',
  title: 'Profissões Artísticas',

  reading: [
    'Oito da noite, em um teatro de Rio Branco. A luz se apaga, e Nina entra com o violão. No palco há uma pessoa só. E trabalhando, quantas são?',
    figure('06-bastidores.svg', {
      alt: 'Um teatro cortado ao meio, como uma casa de boneca. No palco iluminado, uma cantora com violão. Atrás da cortina, uma mulher com uma prancheta. No alto, ao fundo da plateia, um rapaz de fone na mesa de som e uma moça que aponta o refletor. Do lado de fora, um cartaz.',
      caption: 'Um teatro cortado ao meio, como bolo. Quem não está na plateia está trabalhando.',
    }),
    'No fundo da sala, um rapaz de fone cuida para que a última fila ouça cada palavra. Ao lado dele, uma moça espera o refrão para deixar tudo azul. Atrás da cortina, uma mulher de prancheta confere o relógio. E alguém que nem veio hoje fez o cartaz que trouxe você até aqui.',
    'Dá para viver de arte debaixo da luz. Dá também para viver de acendê-la.',

    heading('A mulher da prancheta'),
    'Ela é **produtora cultural**. Entrou nesta história há cinco meses, quando Nina tinha doze canções e nenhum lugar para cantar.',
    'Começou por duas listas. Na primeira pôs tudo o que ia custar dinheiro, do aluguel do teatro ao lanche da equipe: é o **orçamento**. Na segunda, o que precisava estar pronto em cada semana: é o **cronograma**. Depois inscreveu o projeto em um edital, reservou o teatro e chamou a equipe. Ontem ainda descobriu que a cantora vinha de Cruzeiro do Sul em um avião, e o violão, em outro.',
    'Quando tudo corre bem, ninguém percebe que ela existe. Ela acha ótimo.',

    heading('Três segundos'),
    'Quase ninguém para na calçada e estuda um cartaz. As pessoas passam de moto. É para elas que trabalha o **designer gráfico**: em três segundos, o nome, o dia e o lugar têm de entrar pelos olhos.',
    figure('06-cartaz.svg', {
      alt: 'Dois cartazes do mesmo show. No primeiro, todas as palavras têm o mesmo tamanho e enchem o papel até a borda. No segundo, o nome Nina aparece enorme, com um violão, e embaixo, com espaço em volta, o dia e o lugar.',
      caption: 'Os dois dizem a mesma coisa. Qual deles você lê da moto?',
    }),
    'Ele decide o que vai ser grande e o que vai ser pequeno. Procura uma letra que combine com aquela voz. E deixa espaço vazio, porque, onde tudo grita, ninguém escuta nada.',
    'Depois repete as cores e a letra no ingresso, na camiseta, no vídeo. Essa é a **identidade visual** do show: o jeito de ser reconhecido antes de ser lido.',

    heading('Outros ofícios'),
    table(
      ['Quem', 'O que decide'],
      ['figurinista', 'o que a roupa conta antes de o ator abrir a boca'],
      ['cenógrafa', 'como é o lugar em que a história acontece'],
      ['iluminador', 'o que se vê e o que fica no escuro'],
      ['roteirista', 'o que acontece e o que se diz'],
    ),
    'A roteirista Glória Perez passou a infância no Acre. Escreveu novelas que o país inteiro comentava no dia seguinte, como *O clone*, e a minissérie *Amazônia*, que pôs a nossa história na televisão.',

    heading('E o dinheiro?'),
    'Quem vive de arte muitas vezes não tem patrão fixo. O pagamento combinado por uma apresentação se chama **cachê**. Parece muito para uma hora de música, até você somar os ensaios, as cordas do violão e a passagem. Por isso se combina antes, e por escrito.',
    'E onde se aprende? Em faculdade, em curso, ao lado de quem já faz. Muita gente começou cuidando do som na festa junina da escola ou desenhando a camiseta da turma.',
    callout(
      'Experimente',
      'No próximo filme, fique até o fim dos créditos. Escolha o ofício de nome mais esquisito e descubra o que essa pessoa fez o dia inteiro.',
    ),
  ],

  activities: [
    sortZones('B4t6', {
      title: 'De quem é esta tarefa?',
      says: { right: 'é tarefa de {zone}', wrong: 'é tarefa de {zone}' },
      zones: [
        {
          key: 'produtor',
          emoji: '🎪',
          label: 'Produtor Cultural',
          items: [
            'Somar quanto o show vai custar',
            'Reservar o teatro',
            'Inscrever o projeto no edital',
          ],
        },
        {
          key: 'designer',
          emoji: '🎨',
          label: 'Designer Gráfico',
          items: ['Escolher as letras do cartaz', 'Criar a identidade visual do show'],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escolha um filme, um jogo ou um show de que você gosta. Sem contar quem aparece, quem mais trabalhou nele?',
      hint: 'Pense em coisas pequenas que você viu ou ouviu: o rangido de uma porta, um casaco surrado, a luz de fim de tarde, a legenda. Cada uma passou pelas mãos de alguém que precisou decidir como ela seria. Faça a sua lista primeiro. Depois procure os créditos e veja que ofício você não tinha imaginado.',
    },
    {
      ask: 'Sua turma vai fazer uma noite de música na escola. Quem faria o quê?',
      hint: 'Deixe os cantores para o fim. Pense antes em quem nunca chega atrasado, em quem convence qualquer adulto, em quem entende de tomada, em quem percebe que alguém ficou de fora. Às vezes o que atrapalha na aula, como falar pelos cotovelos, é justamente o que falta em uma equipe. E você, onde entra?',
    },
    {
      ask: 'Observe um cartaz ou uma placa da sua rua por três segundos. O que entrou pelos seus olhos? Era isso que devia entrar?',
      hint: 'Olhe, conte até três e vire de costas. Escreva o que ficou na memória antes de conferir. Depois volte e compare o que você guardou com o que o dono da placa queria contar. Se os dois não combinam, procure o culpado: o tamanho, a cor, a quantidade de coisas, o lugar onde a puseram?',
    },
    {
      ask: 'Pedem a um músico que toque de graça em um casamento, “para divulgar o trabalho”. O que você responderia no lugar dele?',
      hint: 'Faça a mesma proposta, na imaginação, a quem prepara o bolo, a quem costura o vestido e a quem dirige o ônibus. O que cada um diria? Depois pense se existe alguma situação em que tocar de graça vale a pena para o músico, e no que precisaria ser diferente para ele aceitar contente.',
    },
    {
      ask: 'Você pode passar uma semana ao lado de alguém que trabalha com arte. Que ofício escolhe, e o que quer descobrir?',
      hint: 'Pense no que você já faz sem ninguém mandar: arrumar, desenhar no canto do caderno, contar histórias, desmontar coisas, vestir os outros. Que ofício precisa disso? Depois prepare três perguntas para o primeiro dia. Uma boa pergunta não se responde com sim ou não, e a melhor talvez seja sobre a parte chata.',
    },
  ],

  curiosities: [
    'Quando um osso se quebra no cinema, quem sofre é um talo de salsão. Artistas de *foley* gravam os ruídos depois da filmagem, em um estúdio cheio de sapatos velhos. Os beijos eles dão na própria mão.',
  ],

  quiz: {
    key: 'DEBCA',
    questions: [
      {
        q: 'No show de Nina há uma pessoa no palco e várias no escuro. O texto diz que dá para viver de arte debaixo da luz e também para viver de acendê-la. O que essa frase quer dizer?',
        right: [
          'Que a arte dá trabalho a quem fica fora do palco.',
          'O som, a luz, o cartaz e a prancheta também são trabalho de arte. Só não recebem aplauso de frente.',
        ],
        wrong: [
          [
            'Que o iluminador é mais importante do que a cantora.',
            'Ninguém ganhou essa disputa, porque ela não existe. Sem a canção não há o que iluminar, e no escuro o show fica difícil.',
          ],
          [
            'Que muitos artistas começam pela equipe técnica.',
            'Pode acontecer, mas a frase fala de outra coisa. Para muita gente, cuidar da luz ou do som é a profissão da vida inteira.',
          ],
          [
            'Que uma pessoa sozinha no palco dispensa ajuda.',
            'O texto mostra o contrário: para uma pessoa cantar sozinha, várias trabalharam durante meses.',
          ],
          [
            'Que a arte dá dinheiro a quem fica famoso.',
            'Às vezes dá. Mas ninguém na plateia sabe o nome do rapaz de fone, e ele vive desse trabalho.',
          ],
        ],
      },
      {
        q: 'As camisetas do show serão vendidas na porta do teatro. A produtora precisa saber em que semana elas devem ficar prontas para chegar a tempo. Onde ela procura essa resposta?',
        right: [
          'No cronograma, que diz o que fazer e quando.',
          'É a segunda lista da produtora: o que precisa estar pronto em cada semana.',
        ],
        wrong: [
          [
            'No orçamento, que soma tudo o que será gasto.',
            'O orçamento diz quanto as camisetas vão custar. A data está na outra lista.',
          ],
          [
            'No edital, que apresenta as regras da seleção.',
            'O edital pode ajudar a pagar as camisetas. Quando elas ficam prontas, é a produtora que organiza.',
          ],
          [
            'No cachê, que acerta o pagamento da cantora.',
            'Cachê é o dinheiro combinado pela apresentação. Ele não marca o dia de nenhuma tarefa.',
          ],
          [
            'No cartaz, que anuncia o dia e o lugar.',
            'O cartaz avisa o público do show. As camisetas têm de ficar prontas antes disso.',
          ],
        ],
      },
      {
        q: 'O cartaz de um festival traz vinte nomes de bandas, todos do mesmo tamanho, até a borda do papel. Quem passa de moto não descobre nem o dia. Pelo que o texto explica, o que o designer deveria fazer?',
        right: [
          'Aumentar o principal e diminuir o resto.',
          'Tamanhos diferentes dizem ao olho por onde começar. Em três segundos não dá para ler vinte nomes, mas um dia e um lugar cabem.',
        ],
        wrong: [
          [
            'Pôr uma cor diferente em cada nome de banda.',
            'Vinte cores seriam mais vinte coisas gritando juntas. O olho precisa de um lugar por onde começar.',
          ],
          [
            'Espalhar muito mais cartazes pela cidade.',
            'Um cartaz que não se lê continua sem ser lido em cem esquinas.',
          ],
          [
            'Preencher os cantos que ficaram vazios.',
            'O vazio estava faltando. É ele que deixa o importante aparecer.',
          ],
          [
            'Escrever tudo em letras maiúsculas e grossas.',
            'Se tudo engrossa junto, nada se destaca. É o primeiro cartaz do desenho.',
          ],
        ],
      },
      {
        q: 'O ingresso, a camiseta e o vídeo do show usam as cores e a letra do cartaz. Essa repetição é proposital e faz parte da identidade visual. Para que ela serve?',
        right: [
          'Para você saber de que show se trata num relance.',
          'A cor e a letra chegam antes das palavras. Você reconhece primeiro e lê depois.',
        ],
        wrong: [
          [
            'Para o designer terminar o trabalho mais depressa.',
            'Pode até poupar tempo, mas quem ganha é o público, que reconhece o show em qualquer lugar.',
          ],
          [
            'Para mostrar que todas as peças custam o mesmo preço.',
            'Um ingresso e uma camiseta podem ter preços bem diferentes e a mesma cara.',
          ],
          [
            'Para impedir que outras pessoas copiem o cartaz.',
            'Repetir não protege contra cópia. Disso tratam os direitos autorais, assunto do tópico 8.',
          ],
          [
            'Para a cantora combinar a roupa com o cenário.',
            'Da roupa cuida o figurinista. A identidade visual reúne as peças que falam do show.',
          ],
        ],
      },
      {
        q: 'Um amigo se espanta com o cachê de Nina: “Tudo isso por uma hora de música?” O texto lembra que a conta é maior do que a hora que se vê. O que ficou de fora da conta do amigo?',
        right: [
          'O que ela trabalhou e gastou antes de subir ao palco.',
          'Ensaios, cordas, passagem. A hora de show é a parte que aparece.',
        ],
        wrong: [
          [
            'O talento, que nasce com a pessoa e não tem preço.',
            'Nina precisou ensaiar. E ninguém paga a passagem de avião com talento.',
          ],
          [
            'O aplauso, que para um artista vale mais do que dinheiro.',
            'Aplauso é ótimo, mas o supermercado não aceita.',
          ],
          [
            'O aluguel do teatro, que a cantora paga com o cachê.',
            'O aluguel está no orçamento do show, a lista da produtora. O cachê é o pagamento da cantora.',
          ],
          [
            'O valor do edital, que ela terá de devolver depois.',
            'Quem recebe por edital mostra como usou o dinheiro. Se as contas estão em ordem, não há o que devolver.',
          ],
        ],
      },
    ],
  },
});
