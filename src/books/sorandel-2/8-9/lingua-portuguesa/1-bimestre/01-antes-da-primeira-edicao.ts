/*
 * Holds the first topic of the Portuguese book as one value: a reading, two activities, six open
 * questions and a quiz of ten. It has no logic of its own; helpers such as heading, table and
 * reveal turn the text into pieces, and their order in each list is the order of the lesson. The
 * parts build on one another: the reading introduces fact and opinion, the jobs at the newspaper
 * and the three kinds of assessment, and the later parts use those terms without teaching them
 * afresh.
 */
import { figure, heading, reveal, source, table, topic } from '#book/write.ts';
import { evaluate } from './pieces.ts';

/**
 * The quiz key has ten letters for ten questions, so adding, removing or moving a question means
 * changing it too; each of A to E occurs twice. Each question has one right answer and four wrong
 * ones, five in all, and each answer is a pair: first the choice, then the comment that explains
 * it. The last open question sends the pupil back to the self-assessment box, which evaluate makes
 * from the five sentences above it, so that activity cannot go without rewriting the question. The
 * ids here begin with t1.
 */
export default topic({
  id: 't1',
  title: 'Antes da primeira edição',
  skills: ['EF69LP06'],

  reading: [
    'Hadassa pôs o pé no degrau do ônibus, e o senhor sentado junto à porta estendeu a mão.',
    '— A passagem é uma notícia.',
    '— Hoje está quente?',
    '— Isso não é notícia. Isso é Rio Branco.',
    'Ela pensou mais um pouco. O relógio da padaria, contou, anda para trás desde terça. Seu Dilermando recolheu a mão e sorriu. Agora, sim.',

    heading('Dá para conferir?'),
    'O relógio que anda para trás é um **fato**: quem duvidar vai à padaria e olha. “Assim ele ficou mais simpático” é uma **opinião**: ninguém mede simpatia com régua. O jornal precisa dos dois. Só não pode vender um pelo outro.',

    heading('Quem faz o jornal'),
    figure('01-redacao.svg', {
      alt: 'O ônibus sem rodas, apoiado em tijolos e visto por dentro. Da direita para a esquerda: Açucena ao volante, com uma tesoura; Rudá com um caderno; Zeca com a câmera; Tiê com um lápis; Seu Dilermando junto à porta.',
      caption: 'Açucena corta, Rudá pergunta, Zeca fotografa, Tiê desenha. Seu Dilermando cobra.',
    }),
    'Toda segunda-feira eles fazem a **pauta**, a lista dos assuntos que serão apurados na semana. **Apurar** é ir atrás: perguntar, medir, ver com os próprios olhos. Faltava quem relesse tudo antes de imprimir. Ganhou o lugar a menina que repara em relógios.',

    heading('Três olhares sobre a viagem'),
    'Em trinta anos de volante, Seu Dilermando fez sempre as mesmas três perguntas. A escola também as faz.',
    table(
      ['Quando', 'Ele perguntava', 'O nome na escola'],
      ['Antes de sair', 'Quanto há no tanque?', 'avaliação **diagnóstica**'],
      ['No caminho', 'Estamos na rua certa?', 'avaliação **formativa**'],
      ['Na chegada', 'Aonde chegamos?', 'avaliação **somativa**'],
    ),
    'Nenhuma delas mede você. Elas medem a viagem. A deste bimestre começa pela **fala planejada**, que se prepara antes de abrir a boca. Depois vêm o debate, a notícia e a opinião. No fim, o texto volta para a oficina até ficar bom.',
  ],

  activities: [
    reveal('t1-papeis', {
      title: 'Quem resolve isto?',
      instruction: 'Leia o problema, pense em quem deve resolvê-lo e vire o cartão.',
      form: 'flip',
      hints: ['Quem resolve?', 'É ela ou ele'],
      items: [
        {
          title: 'A matéria tem vinte linhas, e só cabem doze.',
          text: 'Quem edita. Açucena escolhe o que fica, e o resto vai para a gaveta.',
        },
        {
          title: 'Ninguém sabe de quem é a cabra da foto.',
          text: 'Quem apura. Rudá sai pela rua perguntando, com a foto na mão.',
        },
        {
          title: 'O nome da cabra está escrito de dois jeitos.',
          text: 'Quem revisa. Hadassa liga o título à legenda e acha a diferença.',
        },
        {
          title: 'A cabra saiu da foto antes do clique.',
          text: 'Quem fotografa. Zeca volta amanhã, com paciência e uma folha de couve.',
        },
      ],
    }),
    evaluate(
      't1',
      'Sei dizer se uma frase é fato ou opinião.',
      'Já preparei uma fala antes de falar em público.',
      'Consigo contar uma notícia em uma frase.',
      'Escuto até o fim quem discorda de mim.',
      'Releio o que escrevo antes de mostrar.',
    ),
  ],

  questions: [
    {
      ask: 'Que notícia você daria a Seu Dilermando para entrar no ônibus hoje?',
      hint: 'Procure algo pequeno que mudou entre ontem e hoje: um cheiro novo na rua, um cadeado onde não havia, um cachorro de coleira nova. Depois faça o teste da porta: outra pessoa pode ir lá conferir? Diga tudo em uma frase. Se sobrarem três, fique com a que faria alguém parar.',
    },
    {
      ask: 'Escreva um fato e uma opinião sobre o mesmo objeto da sua casa.',
      hint: 'Com um guarda-chuva seria assim: “tem duas varetas tortas” e “merecia aposentadoria”. A primeira frase se confere abrindo o guarda-chuva. A segunda depende de quem fala. Escreva as suas duas e peça a alguém que descubra qual é qual.',
    },
    {
      ask: 'Quando você já precisou preparar uma fala antes de dizê-la?',
      hint: 'Pode ter sido um pedido, um convite, uma desculpa ou um recado comprido. Conte o que decidiu antes: a primeira palavra, o lugar, a hora certa. ⚠️ Use uma lembrança sua, e não uma cena do livro. Se o assunto for particular, conte apenas como se preparou.',
    },
    {
      ask: 'Que função da redação combina com você, e qual lhe daria trabalho?',
      hint: 'Em vez de começar pelo nome da função, comece pelo que você já faz sem ninguém pedir. Quem arruma a estante dos outros talvez edite. Quem pergunta “e depois?” talvez apure. Dê um exemplo para cada escolha, também para a que daria trabalho.',
    },
    {
      ask: 'Como saber, no meio de uma tarefa, se você está no caminho certo?',
      hint: 'Quem cozinha feijão prova antes de servir, enquanto ainda dá tempo de pôr sal. Pense em uma tarefa sua e procure a colher dela: o que você pode provar, medir ou mostrar a alguém quando a metade está pronta? Diga também o que mudaria se o gosto estivesse ruim.',
    },
    {
      ask: 'Escolha um item da sua autoavaliação e diga como pretende melhorá-lo.',
      hint: 'Volte à caixa de autoavaliação deste tema e procure um item que ficou sem marca. Transforme-o em algo que se possa fazer nesta semana: “ler melhor” é vago, e “ler um parágrafo em voz alta toda noite” cabe no calendário. Escreva também como vai saber que deu certo.',
    },
  ],

  quiz: {
    id: 't1quiz',
    label: 'O que você já sabe',
    key: 'ABCEDBEACD',
    questions: [
      {
        text: [
          'O portão novo da praça tem dois metros, um palmo a mais que o velho. Canta quando abre: do meu quarto eu escuto e já sei que são seis horas. O vigia achou caro. Seu Noel achou que combina com a rua. Às oito da noite, já está trancado. E a lua desta semana aparece às nove! Tanto banco virado para o rio, e ninguém para ver. *Ilda*',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'Qual é a opinião de Ilda, que assina o bilhete, sobre o portão novo?',
        right: [
          'Ele fecha mais cedo do que deveria',
          'Ela queria os bancos ocupados às nove. O fato é o horário; a opinião é o lamento.',
        ],
        wrong: [
          [
            'Ele combina com a rua mais que o velho',
            'Esse elogio está no bilhete, e o dono dele é Seu Noel.',
          ],
          [
            'Ele custou mais caro do que deveria',
            'Quem achou caro foi o vigia. Ilda conta a opinião dele.',
          ],
          [
            'Ele é mais alto do que deveria ser',
            'A altura aparece como medida. Ilda não diz se um palmo a mais é bom ou ruim.',
          ],
          [
            'Ele faz mais barulho do que deveria',
            'Ela escuta o portão e até acerta a hora por ele. Não há queixa nisso.',
          ],
        ],
      },
      {
        text: [
          'Turma, amanhã cada um lê um parágrafo em voz alta, do jeito que sair. Não vale nota, e o que já estudamos não será cobrado. Preciso de uma voz que alcance o fundo do pátio: a festa do bairro pediu um locutor da nossa sala, e só há um microfone. Tragam água. *Professora Vicentina*',
          source('Aviso escrito para este livro.'),
        ],
        q: 'Pelo aviso, a professora vai ouvir os alunos com o objetivo de',
        right: [
          'escolher quem vai falar em nome da turma',
          'Há um microfone e uma festa à espera de um locutor. A leitura é um teste de voz.',
        ],
        wrong: [
          [
            'descobrir o que a turma já sabe antes de começar',
            'A leitura sem nota lembra uma avaliação diagnóstica. Aqui, nenhuma matéria vem depois.',
          ],
          [
            'corrigir o rumo da turma no meio de um trabalho',
            'Não há trabalho em andamento, e ninguém terá tempo de ajustar a leitura.',
          ],
          [
            'registrar o que a turma aprendeu no bimestre',
            'O aviso diz que nada do que foi estudado entra na conta.',
          ],
          [
            'comparar a turma com a do ano anterior',
            'Outra turma não aparece. A comparação é entre as vozes desta sala.',
          ],
        ],
      },
      {
        text: [
          'Bom dia, dona Luzinete. Nossa bola caiu no seu quintal. (Se perguntar quem chutou: “o vento ajudou”. Se perguntar quantas vezes já foi: “quatro, a senhora perdeu uma”. Se perguntar do vaso: mostrar o vaso novo.) Obrigado, dona Luzinete. Até a próxima. Não: até logo.',
          source('Anotações escritas para este livro.'),
        ],
        q: 'Calebe fez essas anotações antes de bater à porta. O que ele planejou com mais cuidado?',
        right: [
          'as respostas para cada pergunta',
          'Três vezes ele imagina o que a vizinha vai querer saber, e já traz o que dizer.',
        ],
        wrong: [
          [
            'a despedida que fecha a conversa',
            'Ele a corrigiu uma vez, de “próxima” para “logo”. O resto do plano cuida de outra coisa.',
          ],
          [
            'a ordem em que contará os fatos',
            'Há um fato só: a bola caiu. Não existe ordem a escolher.',
          ],
          [
            'a saudação que abre a conversa',
            'Ela está lá, e é a parte mais curta e comum do plano.',
          ],
          [
            'as palavras que mostram respeito',
            'Ele diz “a senhora” e agradece, como todo dia. Isso não lhe deu trabalho.',
          ],
        ],
      },
      {
        text: [
          'A matéria do gato está pronta, do tamanho certo e com foto. Confirmei a história com as duas donas. Só que o bichano se chama Sultão no título, vira Sultam na legenda e termina como Soltão no último parágrafo. A página fecha às cinco. *Rudá*',
          source('Recado escrito para este livro.'),
        ],
        q: 'No jornal O Ouriço, quem deve resolver o problema desse recado?',
        right: [
          'quem revisa, porque relê cada palavra',
          'A história está certa. Falta acertar a escrita do nome, e isso é revisão.',
        ],
        wrong: [
          [
            'quem edita, porque decide o que cabe',
            'O tamanho já está certo. Nada precisa ser cortado.',
          ],
          [
            'quem apura, porque vai atrás das respostas',
            'Rudá já foi: as duas donas confirmaram tudo.',
          ],
          [
            'quem fotografa, porque cuida das imagens',
            'A legenda fica junto da foto, e o erro dela é de letra.',
          ],
          [
            'quem desenha, porque inventa as tirinhas',
            'Há um gato na história, e nenhuma tirinha foi pedida.',
          ],
        ],
      },
      {
        text: [
          '— A pamonha subiu.',
          '— Sobe todo mês.',
          '— Tem fila no posto.',
          '— Quando é que não tem?',
          '— A padaria mudou de dono.',
          '— Eu sei. É o meu genro.',
          '— Pintaram o portão da capela.',
          '— De azul. A escada era minha.',
          '— O barbeiro viajou.',
          '— Viajou? E a chave, ficou com quem? Suba, menino, e conte isso direito!',
          source('Conversa escrita para este livro.'),
        ],
        q: 'Na porta do ônibus, Seu Dilermando aceitou como notícia',
        right: [
          'o barbeiro que saiu de viagem',
          'Essa ele não sabia: quis saber mais e mandou o menino subir.',
        ],
        wrong: [
          [
            'a fila que se formou no posto',
            'Fila ali há sempre. O que se repete todo dia não é novidade.',
          ],
          [
            'a padaria que trocou de dono',
            'Seria uma boa notícia para outra pessoa. O novo dono é genro dele.',
          ],
          ['a pamonha que ficou mais cara', 'Isso acontece todo mês. Ele não vê novidade.'],
          ['o portão que ganhou outra cor', 'Ele sabe até a cor, porque emprestou a escada.'],
        ],
      },
      {
        text: [
          '— Terminei o mapa, Clarissa. O mercado ficou torto?',
          '— Um pouco. E a legenda está espremida. No meu, vou começar por ela.',
          '— Posso mexer?',
          '— No próximo. Este já vai para a parede, como todos. As ruas chegam aonde devem, e até a minha casa eu achei.',
          '— E então?',
          '— Oito. Está no caderno da professora.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'Nessa conversa, Clarissa olha o mapa da colega para',
        right: [
          'dar uma nota ao mapa terminado',
          'O mapa está pronto, e o olhar acaba em um oito. É uma avaliação somativa.',
        ],
        wrong: [
          [
            'aproveitar uma ideia no próprio mapa',
            'Ela tira dali uma lição sobre a legenda, de passagem. A conversa vai para outro lado.',
          ],
          [
            'conhecer o que a colega já sabia',
            'Isso se pergunta antes do trabalho, na avaliação diagnóstica. O mapa já está feito.',
          ],
          [
            'corrigir um erro enquanto há tempo',
            'O mercado está torto e vai ficar torto: mexer, só no próximo mapa.',
          ],
          [
            'escolher um mapa para a parede',
            'Todos os mapas vão para a parede. Não há escolha a fazer.',
          ],
        ],
      },
      {
        text: [
          '**Barracas:** contei 92 e parei na esquina. Faltou a outra metade da rua. **Fim:** parece que às onze. **Idade:** quarenta anos, diz a peixeira. Vi a licença na prefeitura, e a data combina. **Pastel:** sete reais, ouvi na fila. **Primeira feirante:** a mãe da peixeira, jura a peixeira.',
          source('Anotações de repórter escritas para este livro.'),
        ],
        q: 'Que fato sobre a feira já foi conferido nessas anotações?',
        right: [
          'a idade que ela tem',
          'A peixeira disse, e a licença confirmou. São duas fontes, e uma delas é um documento.',
        ],
        wrong: [
          ['o número de barracas', 'Houve contagem, mas só de meia rua.'],
          ['a hora em que termina', '“Parece” mostra que ninguém olhou o relógio.'],
          ['o preço do pastel', 'Alguém falou na fila. Faltou olhar a placa da barraca.'],
          ['o nome de quem a abriu', 'Só a filha conta essa história, e jurar ainda não é provar.'],
        ],
      },
      {
        text: [
          '**Segunda, sete horas.** A luz acesa na capela? Saiu na sexta passada. A canoa sem dono? O dono é o Noel, e ele pede silêncio. O apito da madrugada? Calebe já apurou, escreveu e entregou. O cheiro de bolo na oficina? Fica para dezembro. As cadeiras da praça? Ananda começa amanhã, pelo vigia.',
          source('Ata de reunião escrita para este livro.'),
        ],
        q: 'A pauta lista o que o jornal vai apurar. Que assunto entrou na pauta dessa semana?',
        right: [
          'o sumiço das cadeiras da praça',
          'Ananda sai amanhã atrás da resposta. Apurar ainda está por fazer, e por isso é pauta.',
        ],
        wrong: [
          [
            'a canoa amarrada sem dono no porto',
            'O dono apareceu na própria reunião. Não sobrou nada para perguntar.',
          ],
          ['a luz acesa na capela fechada', 'Ela já foi notícia na edição anterior.'],
          [
            'o apito que toca de madrugada',
            'A matéria está entregue. Agora é com quem edita e com quem revisa.',
          ],
          [
            'o cheiro de bolo vindo da oficina',
            'Vai ser pauta um dia: a reunião o deixou para dezembro.',
          ],
        ],
      },
      {
        text: [
          '**Quinta:** perguntei, na areia, quem já tinha remado. **Sexta:** treino com os remos pequenos; arrumei a pegada de quatro. **Sábado:** passeio em duplas, e mostrei a Darci que ele girava ao contrário. **Domingo:** cada um deu a volta no lago, e anotei no certificado quem sabia remar. **Segunda:** corrida até a outra margem, por brincadeira. Perdi.',
          source('Diário de um curso de canoa, escrito para este livro.'),
        ],
        q: 'Nesse curso, que momento serviu de avaliação somativa?',
        right: [
          'a volta de canoa em torno do lago',
          'Ela mostrou aonde cada um tinha chegado, e o resultado ficou no certificado.',
        ],
        wrong: [
          [
            'a corrida até a outra margem',
            'Foi o último dia, mas ali ninguém avaliava: era brincadeira.',
          ],
          [
            'as perguntas feitas na areia',
            'Saber quem já tinha remado é olhar antes de começar: diagnóstica.',
          ],
          [
            'o passeio na canoa em duplas',
            'Darci ainda tinha tempo de aprender a girar. É um olhar formativo.',
          ],
          [
            'o treino com os remos pequenos',
            'Ele arrumou a pegada para que todos continuassem melhor: formativa.',
          ],
        ],
      },
      {
        text: [
          'O assunto foi aprovado ontem: o sino da capela dá treze batidas ao meio-dia. Enéas contou as batidas, e o sineiro confirmou a conta. O que ele acha do barulho ficou num papel à parte. Hadassa leu a folha e trocou duas vírgulas. São dez para as cinco, o alto-falante da feira já está ligado, e Enéas percebe que a folha é uma frase só, de nove linhas.',
          source('Cena escrita para este livro.'),
        ],
        q: 'Que cuidado ainda falta a Enéas antes de dar a notícia?',
        right: [
          'preparar o texto para ser dito em voz alta',
          'Nove linhas sem ponto não cabem no fôlego. A fala também se planeja.',
        ],
        wrong: [
          [
            'escolher um assunto que interesse ao bairro',
            'O sino de treze batidas foi aprovado ontem, na pauta.',
          ],
          [
            'confirmar com outra pessoa o que aconteceu',
            'O sineiro confirmou a conta. A apuração está feita.',
          ],
          ['separar o que aconteceu do que ele acha', 'A opinião dele já está em outro papel.'],
          [
            'mostrar a folha a alguém que a revise',
            'Hadassa leu e mexeu nas vírgulas. O que falta é outra coisa.',
          ],
        ],
      },
    ],
  },
});
