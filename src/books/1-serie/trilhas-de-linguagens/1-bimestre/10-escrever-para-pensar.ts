import { callout, heading, table, topic } from '#book/write.ts';

export default topic({
  id: 't10',
  title: 'Escrever para pensar',
  skills: ['EM13LGG301', 'EM13LGG702'],

  reading: [
    'Você senta para escrever que odiou mudar de escola. Na quinta linha, descobre que o que odiou foi não ter se despedido. A ideia não estava pronta na cabeça: apareceu porque você escreveu. Isso é a **escrita reflexiva**.',
    table(
      ['Gênero', 'O que faz'],
      ['**Diário**', 'Registra os dias, com data, em geral para si.'],
      ['**Memórias**', 'Reconta a vida muitos anos depois.'],
      ['**Relato**', 'Conta a outros um episódio, sem discuti-lo.'],
      [
        '**Artigo reflexivo**',
        'Parte de uma vivência e pensa, com o leitor, uma questão de todos.',
      ],
      ['**Ensaio acadêmico**', 'Defende uma tese, com conceitos e referências.'],
    ),
    callout(
      'Um artigo reflexivo em miniatura, feito por nós',
      'Ontem minha avó me pediu que lesse a bula do remédio dela. Senti vergonha da minha impaciência. Por que quem sabe tanto precisa pedir licença às letras? Talvez o defeito esteja também na bula, escrita para ninguém. De hoje em diante, leio devagar.',
    ),
    'São cinco movimentos, um por frase: a **cena**, o **sentimento**, a **pergunta**, a **interpretação** e a **decisão**.',
    heading('Quando o eu vira documento'),
    '**Mahommah Baquaqua**, africano escravizado no Brasil, conseguiu fugir e teve sua história publicada em 1854. **Luiz Gama**, defensor de escravizados, contou numa carta que nasceu livre, na Bahia, e foi vendido ainda menino pelo pai. **Anne Frank**, judia, escreveu um diário escondida dos nazistas. **Graciliano Ramos**, preso em 1936, narrou a cadeia anos depois, em *Memórias do Cárcere*. **Carolina Maria de Jesus** anotou a fome na favela, em *Quarto de Despejo* (1960).',
    'Escritos assim são **fontes históricas**: mostram por dentro o que os registros oficiais reduzem a um número. O historiador os lê com cuidado. A **memória** falha, o **ponto de vista** é parcial, a **censura** obriga a calar, o **editor** corta, e a **tradução** muda nuances.',
    heading('A sua voz'),
    '**Voz autoral** é o que faz alguém reconhecer um texto seu sem ver a assinatura. Ela está no **vocabulário**, no **ritmo** das frases, nas **comparações**, no **humor** e na **posição** que você assume.',
    'E a **inteligência artificial**? Ela produz em segundos um texto correto sobre uma avó que não é a sua. Escrever treina **lembrar**, **selecionar**, **organizar**, **argumentar** e **revisar**. Cada etapa entregue à máquina é uma que você deixa de aprender. É como mandar outra pessoa nadar no seu lugar: ela chega à margem, e você continua sem saber nadar.',
    'Dá para usá-la bem, pedindo perguntas ou críticas a um rascunho seu. Cinco cuidados: **permissão** (siga a regra do professor), **transparência** (diga como usou), **verificação** (ela inventa fatos e fontes), **privacidade** (não entregue dados de ninguém) e **autoria** (ideias e decisões ficam com você). Um colega atento faz esse papel sem gastar internet.',
  ],

  questions: [
    {
      ask: 'Escreva um artigo reflexivo de quinze linhas sobre algo pequeno que aconteceu nesta semana.',
      hint: 'Escolha um momento que ainda incomoda. Percorra os cinco movimentos e só dê o título no final.',
    },
    {
      ask: 'Mantenha um diário por três dias. O que um historiador aprenderia com ele daqui a cem anos? Você só mostra o que quiser.',
      hint: 'Anote o que parece óbvio: preços, comidas, caminhos. É o que mais depressa desaparece.',
    },
    {
      ask: 'Proponha três regras para o uso de inteligência artificial nos trabalhos da turma e justifique cada uma.',
      hint: 'Para cada uso, pergunte quem fez o esforço de pensar. Lembre-se dos colegas que não têm acesso a ela.',
    },
  ],

  curiosities: [
    'Anne Frank ganhou o diário ao fazer treze anos. Depois começou a reescrevê-lo, sonhando em publicá-lo quando a guerra acabasse.',
    'No século XIX, o diário íntimo virou moda. Em Diamantina, uma adolescente escreveu o que seria Minha Vida de Menina, de Helena Morley.',
    'Pôr no papel o que se sente ajuda muita gente a arrumar as ideias. E o caderno nunca interrompe.',
  ],

  quiz: {
    id: 'q10',
    label: 'Tópico 10',
    key: 'ABCDEAECBD',
    questions: [
      {
        q: 'Um texto sobre a evasão escolar anuncia uma tese, define conceitos, discute três pesquisadores e termina com referências. Qual é o gênero?',
        right: ['Ensaio acadêmico', 'A tese se apoia em conceitos e em outros estudos.'],
        wrong: [
          ['Diário pessoal', 'Faltam as datas e o registro do dia a dia.'],
          ['Livro de memórias', 'Ninguém reconta a própria vida.'],
          ['Relato de experiência', 'Não se narra um episódio vivido.'],
          ['Artigo reflexivo', 'Ele partiria de uma vivência, em conversa com o leitor.'],
        ],
      },
      {
        q: 'Uma historiadora procura o testemunho de alguém que nasceu na África, atravessou o oceano num navio negreiro e foi escravizado no Brasil. Quem ela deve ler?',
        right: ['Mahommah Baquaqua', 'Sua história mostra o tráfico pelos olhos de quem o sofreu.'],
        wrong: [
          ['Luiz Gama', 'Ele foi escravizado, mas nasceu na Bahia.'],
          ['Graciliano Ramos', 'Seu testemunho é o de um preso político.'],
          ['Carolina Maria de Jesus', 'Ela escreveu sobre a favela, no século XX.'],
          ['Anne Frank', 'Seu diário trata da perseguição nazista.'],
        ],
      },
      {
        q: 'A turma reconhece os textos de Nilo, mesmo sem nome, por trechos assim: “Choveu. Parei. Esperei. Nada”. Onde está a voz autoral dele?',
        right: ['No ritmo das frases', 'Períodos curtíssimos viraram sua marca.'],
        wrong: [
          ['No vocabulário regional', 'As palavras são comuns em todo o país.'],
          ['Nas comparações', 'Ele não compara uma coisa com outra.'],
          ['No humor irônico', 'O trecho não diz o contrário do que pensa.'],
          ['Na posição assumida', 'Nenhuma opinião é defendida.'],
        ],
      },
      {
        q: 'Lia anota vinte lembranças da mudança e pede à inteligência artificial que fique com as três melhores. Depois ela mesma as põe em ordem, formula suas razões e corrige o texto. O que deixou de treinar?',
        right: [
          'Selecionar',
          'Decidir o que importa já é pensar; quem entrega o texto todo perde as cinco etapas.',
        ],
        wrong: [
          ['Lembrar', 'É buscar o material na memória, e as vinte anotações são dela.'],
          ['Organizar', 'É decidir o que vem antes e depois, coisa que Lia fez.'],
          ['Argumentar', 'É dar razões, e elas saíram da cabeça dela.'],
          ['Revisar', 'É reler e corrigir, e isso ficou em suas mãos.'],
        ],
      },
      {
        q: 'Com licença da professora, Ivo pede a uma inteligência artificial um dado para seu texto e avisa isso no rodapé. O dado vinha de um livro que não existe. Que cuidado faltou?',
        right: ['Verificação', 'A máquina inventa fontes, e cabe ao autor conferir.'],
        wrong: [
          ['Permissão', 'A professora tinha autorizado.'],
          ['Transparência', 'O uso foi declarado no rodapé.'],
          ['Privacidade', 'Nenhum dado pessoal foi exposto.'],
          ['Autoria', 'O texto continuou sendo escrito por ele.'],
        ],
      },
      {
        q: 'Num artigo reflexivo sobre uma briga, lê-se: “Meu irmão largou o prato na mesa e saiu para o terreiro sem olhar para trás”. Que movimento a frase realiza?',
        right: ['Apresenta uma cena', 'Ela mostra o que aconteceu, e a reflexão partirá daí.'],
        wrong: [
          [
            'Arrisca uma interpretação',
            'Interpretar seria buscar o sentido: “talvez ele só quisesse ser ouvido”.',
          ],
          [
            'Confessa um sentimento',
            'O leitor adivinha a raiva do irmão, mas o autor não diz o que sentiu.',
          ],
          ['Levanta uma questão', 'Seria algo como “por que brigamos com quem amamos?”.'],
          [
            'Anuncia uma decisão',
            'A decisão olha para o futuro de quem escreve, e a frase narra o passado.',
          ],
        ],
      },
      {
        q: 'Um preso escreve seu diário sabendo que os guardas leem cada página. O original, intacto e em português, só elogia a comida e a direção. O que o historiador deve levar em conta?',
        right: ['O peso da censura', 'Quem é vigiado cala, e esse silêncio também é documento.'],
        wrong: [
          ['As falhas da memória', 'Ele escrevia no mesmo dia dos fatos.'],
          ['Os cortes do editor', 'O caderno está inteiro.'],
          ['As perdas da tradução', 'O texto é lido na língua em que foi escrito.'],
          ['Os danos do papel', 'Nenhuma página se estragou.'],
        ],
      },
      {
        q: 'Aos setenta anos, uma ex-seringueira escreve sobre a infância, o casamento e a mudança para a cidade. Que gênero ela pratica?',
        right: ['Memórias', 'A vida é recontada à distância de muitos anos.'],
        wrong: [
          ['Diário', 'O diário acompanha os dias enquanto acontecem.'],
          ['Reportagem', 'O repórter apura a história dos outros.'],
          ['Artigo reflexivo', 'Ela narra sua trajetória, sem discutir uma questão geral.'],
          ['Ensaio acadêmico', 'Não há tese nem referências.'],
        ],
      },
      {
        q: 'Autorizada pelo professor, Bel pede críticas ao seu rascunho e declara o uso. Junto, cola na ferramenta o nome e o laudo médico de uma colega. Que cuidado ela esqueceu?',
        right: ['A privacidade dos dados', 'A vida da colega não era dela para entregar.'],
        wrong: [
          ['A permissão do professor', 'A regra da tarefa foi seguida.'],
          ['A transparência do uso', 'Ela contou como usou a ferramenta.'],
          ['A verificação dos fatos', 'O problema está no que entrou, e não no que saiu.'],
          ['A autoria das ideias', 'O rascunho é da própria Bel.'],
        ],
      },
      {
        q: 'Para o jornal da escola, Davi conta como perdeu o barco na semana passada e chegou à prova de carona. O texto acaba quando ele entra na sala, sem comentário nem conclusão. O que ele escreveu?',
        right: ['Um relato', 'Um episódio é contado aos outros, sem ser discutido.'],
        wrong: [
          ['Um diário', 'O diário registra os dias, com data, em geral para quem o escreve.'],
          [
            'Um texto de memórias',
            'Memórias reveem a vida muitos anos depois, e o caso tem uma semana.',
          ],
          [
            'Um artigo reflexivo',
            'Iria além do episódio, para pensar o que significa morar longe.',
          ],
          ['Um ensaio acadêmico', 'Defenderia uma tese, com conceitos e referências.'],
        ],
      },
    ],
  },
});
