/*
 * Builds one topic of the book, on how a sentence shows certainty, duty or judgement and how it
 * can hide whoever acted. The content is a single object passed to topic: the reading teaches the
 * terms, the activities drill them, two open questions ask for writing, and a closing quiz applies
 * them to short invented texts. The builder calls inside are evaluated first, so topic receives
 * finished pieces. The parts depend on one another through their wording, because later ones count
 * and name things that the reading introduced.
 */
import {
  callout,
  figure,
  heading,
  list,
  memory,
  quiz,
  sortZones,
  source,
  table,
  topic,
} from '#book/write.ts';

/**
 * The quiz key has ten letters for ten questions, in the same order, so adding, removing or moving
 * a question means changing the key too. One right and four wrong options make five, as many as
 * the letters A to E. Some texts count other parts: the hint about five ways out relies on the
 * five items of the reading's list, and the ninth question uses those same five as its options.
 * The sorting title promises nine expressions in three drawers, which is 3 zones of 3 items. In
 * the mini quiz only the right option carries an explanation.
 */
export default topic({
  id: 's01',
  title: 'Modalização e impessoalização',
  skills: ['EM13LP07'],

  reading: [
    'Em cima da tábua de passar havia um paletó com a marca de um ferro, bem no meio das costas. Preso à gola, um bilhete: “O paletó foi queimado.”',
    'Dona Eugênia leu duas vezes. A frase tinha o estrago, tinha a vítima e não tinha ninguém.',

    heading('Quem saiu de fininho'),
    figure('01-sumico.svg', {
      alt: 'Quatro quadros. No primeiro, “Esdras queimou”, um rapaz segura um ferro sobre o paletó. Em “foi queimado”, o rapaz está desbotado. Em “queimou-se”, resta só o contorno dele. Em “a queimadura”, há apenas o paletó com a marca.',
      caption: 'O paletó é sempre o mesmo. Quem mudou?',
    }),
    'Fazer sumir da frase aquele que agiu chama-se **impessoalização**. As portas de saída são muitas:',
    list(
      '**voz passiva** sem dizer por quem: *o paletó foi queimado*;',
      '**pronome “se”**: *queimou-se o paletó*;',
      '**verbo impessoal**: *houve um acidente*;',
      '**nominalização**, um substantivo no lugar do verbo: *a queimadura é funda*;',
      '**a coisa no lugar da pessoa**: *o ferro queimou o paletó*.',
    ),
    'Nem sempre é fuga. “A água foi aquecida a cem graus”, escreve a cientista, e pouco importa a mão que girou o botão. “É proibido fumar”, avisa a placa, e o aviso serve para qualquer um. Já “erros foram cometidos”, na boca de quem os cometeu, é outra conversa. O teste cabe em duas palavras: **por quem?** Se a resposta mudaria alguma coisa, o nome está fazendo falta.',

    heading('O verso do bilhete'),
    '“Talvez dê para cerzir. Infelizmente, é o do professor. Ninguém deve contar a ele antes da aula.”',
    'Você já conhece as três vozes. *Talvez* mede a certeza: é a modalidade **epistêmica**. *Infelizmente* julga, e é a **apreciativa**. *Deve* obriga, e é a **deôntica**. Veja-as agora em textos que mexem com a vida da gente:',
    table(
      ['Onde', 'A frase', 'O que ela faz'],
      ['Notícia', 'O suspeito *teria* fugido.', 'Conta e não garante: alguém disse ao jornal.'],
      ['Lei', '*É vedada* a cobrança.', 'Proíbe a todos, sem nenhum “eu”.'],
      ['Discurso', 'Medidas *serão* tomadas.', 'Promete com firmeza, e sem dono.'],
      ['Redação', '*Cabe ao município* abrir a creche.', 'Obriga, e diz a quem.'],
    ),
    'Compare as duas últimas. Ambas falam de uma tarefa. Na primeira, ela ficou órfã. Na segunda, tem endereço, e alguém pode bater à porta.',
    'E o paletó? Às nove e vinte, entre dois bocejos, Esdras contou: “Fui eu.” Duas palavras, e nenhuma porta dos fundos.',
    callout(
      'Por quem?',
      'Ache um aviso na parede da escola, do posto ou do mercado. Reescreva-o com o cargo de quem faz cada ação. Ficou mais claro, mais justo ou só mais comprido?',
    ),
  ],

  activities: [
    quiz('mini-s01', {
      title: 'Mini quiz: o que o aviso não conta',
      questions: [
        {
          text: [
            'Na sexta-feira, o portão da rua foi pintado de verde, porque o cinza descascava.',
            source('Aviso escrito para este livro.'),
          ],
          q: 'Que pergunta esse aviso deixa no ar?',
          right: [
            'Por quem?',
            'A voz passiva trouxe o portão para a frente e deixou o pintor fora da frase. O dia, a cor e o motivo estão lá.',
          ],
          wrong: [['De que cor?'], ['Quando?'], ['Por quê?']],
        },
      ],
    }),
    memory('s01', {
      title: 'Memória das modalidades',
      instruction: 'Junte cada frase ao nome do que ela faz.',
      symbol: '❓',
      pairs: [
        ['Acho que vai dar tempo.', 'Epistêmica: grau de certeza'],
        ['O crachá é obrigatório.', 'Deôntica: dever ou permissão'],
        ['Que festa linda!', 'Apreciativa: julgamento'],
        ['O vidro foi quebrado.', 'Impessoalização: quem fez sumiu'],
      ],
      words: { pairs: 'Pares: {found} / {total}', done: '🎉 Parabéns!' },
    }),
    sortZones('s01', {
      title: 'Nove expressões, três gavetas',
      instruction: 'Toque em uma expressão. Depois, na gaveta dela.',
      check: 'again',
      zones: [
        {
          key: 'epist',
          emoji: '🤔',
          label: 'Epistêmica: certeza ou dúvida',
          items: ['talvez', 'provavelmente', 'certamente'],
        },
        {
          key: 'deont',
          emoji: '📏',
          label: 'Deôntica: obrigação',
          items: ['é preciso', 'é proibido', 'tem de'],
        },
        {
          key: 'aprec',
          emoji: '💬',
          label: 'Apreciativa: julgamento',
          items: ['felizmente', 'lamentavelmente', 'curiosamente'],
        },
      ],
      words: {
        picked: '👆 Agora clique na categoria correta!',
        placed: '✅ Correto! Continue...',
        wrong: '❌ Categoria incorreta. Tente novamente!',
        right: '🎉 Parabéns! Todos classificados corretamente!',
      },
    }),
  ],

  questions: [
    {
      ask: 'Escreva a mesma má notícia duas vezes: uma em que você aparece e outra em que você some.',
      hint: 'Com um prato, seria: “Quebrei o azul” e “O azul não resistiu”. Na segunda, o prato virou o culpado. Escolha a sua notícia, use uma das cinco portas do tópico e leia as duas a alguém. Em qual das versões a pessoa perguntaria mais coisas?',
    },
    {
      ask: 'Uma placa diz: “É preciso cuidar da praça.” Quem precisa? Reescreva-a três vezes, para três responsáveis.',
      hint: 'Pense em quem usa, em quem governa e em quem trabalha ali. Numa placa de rio, por exemplo, “É preciso manter a água limpa” poderia virar “A fábrica trata o que despeja aqui”. O verbo muda junto com o dono. Qual das suas três placas seria a mais difícil de pendurar?',
    },
  ],

  quiz: {
    id: 'quiz-s01',
    key: 'CDBABEADCE',
    questions: [
      {
        text: [
          'Aos dois de maio, no salão do prédio, tratou-se do portão, que foi derrubado pela caminhonete de Hélder. Aceitou-se a ideia de um portão de correr, trazida por Wilma. A despesa fica com a seguradora. Até lá, a chave do cadeado dorme na casa de Justina. Nada mais havendo, lavrou-se esta ata, que todos assinam.',
          source('Ata escrita para este livro.'),
        ],
        q: 'O que o leitor dessa ata não fica sabendo?',
        right: [
          'quem a escreveu',
          '“Lavrou-se esta ata” esconde a mão que segurava a caneta, e todas as assinaturas vêm juntas.',
        ],
        wrong: [
          [
            'quem derrubou o portão',
            'A frase está na voz passiva, mas com o agente: “pela caminhonete de Hélder”.',
          ],
          ['quem propôs a mudança', 'Não se diz quem aceitou a ideia. Quem a trouxe foi Wilma.'],
          ['quem pagará o conserto', 'A despesa é da seguradora.'],
          [
            'quem guarda a chave',
            'A chave “dorme”, o que é um jeito de dizer, na casa de Justina.',
          ],
        ],
      },
      {
        text: [
          'Um piano amanheceu ontem na praça, debaixo da figueira. O gari Floriano o encontrou às cinco e dez. Seis estudantes, rindo muito, o tinham trazido no ombro, de um depósito. Às oito, Graziela já o afinava, com a ajuda de um café. O instrumento teria noventa anos. À tarde, havia fila para tocar.',
          source('Notícia inventada para este livro.'),
        ],
        q: 'Qual destas informações o jornal publica sem garantir?',
        right: [
          'a idade do piano',
          '“Teria noventa anos” passa adiante o que alguém disse, sem pôr a mão no fogo.',
        ],
        wrong: [
          [
            'o lugar em que ele apareceu',
            'A praça e a figueira vêm com o verbo firme: “amanheceu”.',
          ],
          [
            'a hora em que foi achado',
            'Cinco e dez é hora de quem olhou o relógio, dita sem reserva.',
          ],
          [
            'o número de carregadores',
            'São seis, e o jornal afirma: “tinham trazido”. Rir não é duvidar.',
          ],
          ['o nome da afinadora', 'Graziela “já o afinava”: está visto e afirmado.'],
        ],
      },
      {
        text: [
          'É dever de cada hóspede arrumar a própria cama. O café só pode ser tomado na cozinha. A janela do corredor permanece fechada depois das seis, sem exceção. À noite, o quintal fica à disposição até as dez. Na partida, entrega-se a chave a Ifigênia, em mãos.',
          source('Regulamento de pensão escrito para este livro.'),
        ],
        q: 'O que esse regulamento deixa à escolha do hóspede?',
        right: [
          'ir ao quintal',
          '“À disposição” abre a porta e não empurra ninguém: é uma permissão.',
        ],
        wrong: [
          [
            'o lugar do café',
            '“Só pode” parece permitir, mas proíbe a sala, o quarto e todo o resto.',
          ],
          ['a arrumação da cama', 'A palavra “dever” resolve a questão logo na primeira frase.'],
          [
            'abrir a janela do corredor',
            '“Permanece fechada” descreve a janela para dar uma ordem. “Sem exceção” confirma.',
          ],
          ['com quem deixar a chave', '“Entrega-se” soa leve, e manda: a Ifigênia, em mãos.'],
        ],
      },
      {
        text: [
          '**Primeira versão:** Foi decidido que o ensaio passa para a garagem da Rúbia.',
          '**Segunda versão:** Foi decidido que o ensaio, ainda por cima, passa para a garagem da Rúbia.',
          source('Recados escritos para este livro.'),
        ],
        q: 'O que a segunda versão ganhou?',
        right: [
          'um julgamento',
          '“Ainda por cima” soma a mudança a outros aborrecimentos. Quem escreve não gostou.',
        ],
        wrong: [
          ['uma obrigação', 'O ensaio tem de mudar de lugar nas duas. Isso já vinha da primeira.'],
          [
            'um agente escondido',
            '“Foi decidido” esconde quem decidiu, e faz isso desde a primeira versão.',
          ],
          ['uma dúvida', 'A mudança continua certa. O que apareceu foi um suspiro.'],
          ['uma certeza maior', 'As três palavras novas não tornam o fato mais seguro.'],
        ],
      },
      {
        text: [
          'Você pergunta se ainda encontra o museu aberto. Estou no ônibus e não vejo o portão daqui. O que sei é isto: hoje é domingo, dia em que ele fecha às cinco, e já são sete. No ano passado, ficou aberto até as nove em duas noites, por causa de um concerto. Não ouvi falar de concerto hoje.',
          source('Mensagem escrita para este livro.'),
        ],
        q: 'Que resposta tem o grau de certeza que essas informações permitem?',
        right: [
          'Dificilmente o museu está aberto.',
          'Quase tudo diz que não, e os dois concertos impedem o “não” completo.',
        ],
        wrong: [
          ['O museu está aberto.', 'Duas noites em um ano são pouco para tanta firmeza.'],
          ['O museu deve estar aberto.', 'Seria o caso se houvesse notícia de um concerto.'],
          [
            'É bem possível que o museu esteja aberto.',
            'Possível é, mas “bem possível” esquece que são sete da noite.',
          ],
          ['O museu está fechado.', 'É o mais provável, mas ninguém viu o portão.'],
        ],
      },
      {
        text: [
          'Informamos que os consertos desta semana atrasaram três dias. Foram deixados no balcão mais de trinta pares sem nome, e a procura pelos donos parou a oficina. A cola chegou na data. A máquina, revisada em abril, trabalhou como nunca, e os sapateiros, também. Pede-se que cada par venha com etiqueta.',
          source('Aviso de sapataria escrito para este livro.'),
        ],
        q: 'Por trás das frases impessoais, o aviso põe a culpa',
        right: [
          'nos fregueses',
          '“Foram deixados pares sem nome”: por quem? Por quem está lendo o aviso.',
        ],
        wrong: [
          ['na máquina', 'Ela foi revisada e “trabalhou como nunca”.'],
          ['nos sapateiros', 'A oficina parou, mas eles estavam à procura dos donos.'],
          ['no fornecedor da cola', 'A cola chegou no dia combinado.'],
          [
            'em ninguém',
            'Nenhum nome aparece. Mesmo assim, dá para saber quem não pôs a etiqueta.',
          ],
        ],
      },
      {
        text: [
          'Meu povo, quem não sonha com uma creche nesta rua? O asfalto há de subir a ladeira, disso ninguém duvide. É urgente que se troque o telhado do posto. A quadra eu reformo até março. E como seria bonito, minha gente, ver coberta a nossa feira!',
          source('Discurso de uma candidata inventada, escrito para este livro.'),
        ],
        q: 'Que obra a candidata assume como tarefa dela?',
        right: [
          'a quadra',
          '“Eu reformo até março”: há uma pessoa, um verbo e um prazo. Dá para cobrar.',
        ],
        wrong: [
          ['a creche', 'A pergunta faz todos sonharem juntos, e ninguém constrói.'],
          [
            'o asfalto',
            'A frase tem muita certeza e nenhum dono. O asfalto parece subir a ladeira sozinho.',
          ],
          ['o telhado do posto', '“É urgente que se troque” cria a obrigação. De quem, não diz.'],
          ['a cobertura da feira', '“Como seria bonito” é um julgamento, e não um compromisso.'],
        ],
      },
      {
        text: [
          'Na parede do clube de xadrez se lê: “Não se sopra jogada. Não se chora em cima do tabuleiro. Peça tocada é peça jogada.” Os sócios sabem que a segunda frase nasceu numa noite do Oswaldo, que até hoje jura que era alergia. No sábado, um visitante de Teresina leu a placa e guardou o lenço.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'A segunda frase da placa não diz quem chora porque',
        right: [
          'a regra serve a qualquer jogador',
          'O visitante nunca ouviu falar de Oswaldo, e guardou o lenço assim mesmo.',
        ],
        wrong: [
          [
            'o clube inteiro já sabe quem é',
            'Os sócios sabem. O visitante não sabia, e a placa funcionou com ele.',
          ],
          ['nenhum sócio se lembra do nome', 'Foi Oswaldo, e o clube inteiro estava lá.'],
          [
            'o autor da placa teme uma briga',
            'Oswaldo se defende até hoje, mas ninguém ali parece ter medo dele.',
          ],
          [
            'a história não pôde ser provada',
            'A história da alergia é só a defesa de Oswaldo, e fica fora da placa.',
          ],
        ],
      },
      {
        q: 'Em “A rua inteira lamentou o cancelamento da festa”, a pessoa que cancelou some graças',
        right: [
          'ao substantivo no lugar do verbo',
          '“Cancelar” pediria um sujeito. “O cancelamento” anda sozinho.',
        ],
        wrong: [
          ['à voz passiva sem agente', 'Com ela, a frase seria “A festa foi cancelada”.'],
          ['ao pronome “se” junto do verbo', 'Com ele, seria “Cancelou-se a festa”.'],
          ['ao verbo impessoal no começo', 'Seria algo como “Houve uma mudança na festa”.'],
          [
            'à coisa que toma o lugar da pessoa',
            'Seria o caso de “A chuva cancelou a festa”, em que a chuva age.',
          ],
        ],
      },
      {
        text: [
          '— Será que ele chega hoje, dona Cibele?',
          '— Se eu conheço o meu filho, e são dezenove anos, daqui a pouco esse portão range. Pode pôr o quarto prato.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'Sobre a chegada do filho, a resposta de Cibele expressa',
        right: [
          'certeza',
          'O “se” é só de fachada: com dezenove anos de experiência, ela já conta os pratos.',
        ],
        wrong: [
          ['dúvida', 'A frase começa por “se”, mas ninguém ali duvida de que ela conheça o filho.'],
          ['permissão', '“Pode pôr” fala do prato, e é quase um pedido.'],
          ['obrigação', 'Ela não diz que ele tem de vir. Diz que vem.'],
          ['lamento', 'O portão range, e ela parece até contente com isso.'],
        ],
      },
    ],
  },
});
