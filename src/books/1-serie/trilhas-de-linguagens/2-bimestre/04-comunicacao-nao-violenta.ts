import { callout, heading, steps, table, topic } from '#book/write.ts';
import { cases } from './practice.ts';

export default topic({
  id: 't04',
  title: 'Comunicação não violenta e mediação',
  skills: ['LGGOA3C2', 'LGGOA3C4'],

  reading: [
    '“Você é um irresponsável!”, diz Lia. “E você é mandona!”, devolve Raul. O trabalho de Geografia, que era o assunto, continua sem fazer.',
    'O psicólogo norte-americano Marshall Rosenberg estudou conversas assim e propôs a **comunicação não violenta**, a **CNV**. Ela tem quatro componentes. Veja o que Lia poderia ter dito:',
    table(
      ['Componente', 'Fala de Lia'],
      ['**Observação**: o fato que uma câmera gravaria', '“Sua parte não chegou ontem.”'],
      ['**Sentimento**: a emoção', '“Fiquei aflita,”'],
      ['**Necessidade**: o que importa para mim', '“porque preciso de segurança.”'],
      ['**Pedido**: uma ação concreta', '“Você pode trazê-la amanhã?”'],
    ),
    'O erro mais comum é o **julgamento** disfarçado. “Sinto que você não liga” começa com “sinto”, mas avalia o outro e não nomeia emoção nenhuma. Também travam a conversa o **rótulo** (“você é folgado”), a **generalização** (“sempre”, “nunca”), a **comparação** com outra pessoa, a **ameaça** e a **fuga da responsabilidade** (“fiz porque mandaram”).',
    'CNV não é ficar bonzinho. Dá para discordar e pôr um **limite**, dizendo o que você não aceita e o que vai fazer para se proteger. E, diante de agressão ou abuso, o caminho é buscar ajuda, sem obrigação de dialogar.',
    heading('A outra metade é ouvir'),
    'Quem escuta pode **parafrasear** (repetir a ideia com outras palavras), **perguntar**, **validar** (reconhecer a emoção, mesmo sem aprovar o ato), **resumir** a conversa toda ou **silenciar**. Numa roda, a pausa de quem procura as palavras ainda pertence a essa pessoa.',
    heading('Quando entra um terceiro'),
    'Na **mediação entre pares**, um estudante preparado ajuda dois colegas a achar a própria saída. Ele não dá sentença. O caminho tem cinco etapas:',
    steps(
      '**Combinar as regras**: sigilo e uma fala por vez.',
      '**Ouvir as versões** de cada lado.',
      '**Buscar as necessidades** por trás das posições.',
      '**Levantar saídas**, sem julgar nenhuma ainda.',
      '**Firmar o acordo**: quem faz o quê, e quando.',
    ),
    'A **posição** é o que alguém exige: “A janela fica fechada!”. A necessidade é o motivo: o vento leva as folhas. Se a colega quer abrir porque sente calor, um peso de papel resolve o que nenhum grito resolveria.',
    callout(
      'Punir ou restaurar',
      'A **justiça punitiva** pergunta que regra foi quebrada, quem é o culpado e qual é o castigo. A **justiça restaurativa** pergunta quem foi prejudicado, do que precisa e como reparar o dano. Quem errou continua responsável: tem de ouvir e consertar.',
    ),
  ],

  activities: [
    cases('cnv-t04', {
      title: 'Diga de outro jeito',
      instruction: 'Procure a reescrita que tem os quatro componentes, sem julgamento escondido.',
      label: 'Frase original {n}:',
      miss: 'Essa nao e a melhor reescrita em CNV.',
      letters: true,
      items: [
        {
          text: '“Você nunca me deixa falar!”',
          options: [
            'Sinto que você não me respeita, e eu preciso de respeito. Pode mudar esse seu jeito?',
            'Você falou junto comigo duas vezes. Fiquei frustrada, pois preciso ser ouvida. Pode esperar eu terminar?',
            'Você sempre me corta. Fico triste, pois preciso de espaço. Pode esperar a sua vez, como os outros fazem?',
            'Você falou junto comigo hoje. Fiquei chateada. Se acontecer de novo, saio do grupo.',
          ],
          answer: 1,
          why: 'A letra B conta um fato, sem “sempre” nem ameaça, e pede uma ação clara.',
        },
        {
          text: '“Seu folgado, devolve meu livro!”',
          options: [
            'Meu livro está com você há um mês. Estou irritado com a sua folga e preciso estudar. Traz amanhã?',
            'Fico preocupado, pois preciso estudar. Você poderia ser mais responsável?',
            'A Bia devolve tudo no prazo. Fico triste, pois preciso confiar. Faz como ela?',
            'Meu livro está com você há um mês. Estou preocupado, pois preciso estudar. Traz amanhã?',
          ],
          answer: 3,
          why: 'Só a letra D passa sem rótulo e sem comparação.',
        },
        {
          text: '“Vocês são uns falsos, me deixaram de fora.”',
          options: [
            'Soube do jogo depois que acabou. Fiquei triste, pois gosto de fazer parte. Podem me avisar do próximo?',
            'Sinto que vocês me excluem de propósito. Preciso de amigos de verdade. Podem me avisar do próximo jogo?',
            'Soube do jogo depois que acabou. Tudo bem, eu nem queria ir mesmo.',
            'Vocês nunca lembram de mim. Fico triste, pois gosto de companhia. Podem melhorar?',
          ],
          answer: 0,
          why: 'A letra A não adivinha a intenção dos outros nem esconde a tristeza.',
        },
      ],
    }),
  ],

  questions: [
    {
      title: 'Por trás da raiva',
      ask: 'Lembre uma frase que você disse com raiva. Qual era a sua posição, e qual era a necessidade?',
      hint: 'Pergunte a si mesmo “para que eu queria isso?” até chegar a algo de que todo mundo precisa, como descanso ou respeito.',
    },
  ],

  curiosities: [
    'Rosenberg começou a criar a CNV nos anos 1960, trabalhando em escolas dos Estados Unidos que deixavam de separar alunos negros e brancos.',
    'Por que um colega como mediador? Porque há coisas que ninguém conta na sala da direção.',
    '“Entendo a sua raiva” não quer dizer “pode chutar a porta”. Validar o sentimento é uma coisa; aprovar o ato é outra.',
    'A justiça restaurativa aprendeu com povos indígenas, como os maoris da Nova Zelândia, que reúnem as famílias para reparar um dano.',
  ],

  quiz: {
    id: 'qt04',
    label: 'Tema 04',
    key: 'ABCDEABCDE',
    questions: [
      {
        q: 'Joana diz ao irmão: “O som ficou ligado até meia-noite. Fiquei irritada, porque preciso de descanso”. Que parte da CNV ficou de fora?',
        right: ['Pedido', 'Faltou propor uma ação, como desligar o som às dez.'],
        wrong: [
          ['Necessidade', 'O descanso é o que importa para ela.'],
          ['Observação', 'O som ligado até meia-noite é o fato observado.'],
          ['Sentimento', 'A irritação foi nomeada.'],
          ['Julgamento', 'Ele não é componente da CNV, e sim o que ela evita.'],
        ],
      },
      {
        q: '“Quando vi meu nome fora da lista, bateu um desânimo.” Na CNV, o que a palavra “desânimo” expressa?',
        right: ['Sentimento', 'É a emoção que o fato despertou.'],
        wrong: [
          ['Observação', 'O fato observável é o nome fora da lista.'],
          ['Necessidade', 'A necessidade seria participar ou ser reconhecido.'],
          ['Pedido', 'Ainda não se propôs ação a ninguém.'],
          ['Julgamento', 'A palavra não avalia quem fez a lista.'],
        ],
      },
      {
        q: 'Tentando usar a CNV, Beto diz: “Sinto que toda vez é isso, você nunca chega na hora”. O que trava a conversa?',
        right: ['Generalização', '“Toda vez” e “nunca” trocam o fato de hoje por uma lei.'],
        wrong: [
          ['Rótulo pessoal', 'Um rótulo seria “você é um atrasado”.'],
          ['Comparação', 'Nenhuma outra pessoa serve de medida.'],
          ['Ameaça', 'Beto não anuncia castigo.'],
          ['Fuga da responsabilidade', 'Ele não atribui um ato seu a ordens alheias.'],
        ],
      },
      {
        q: 'Em vez de dizer “o caderno voltou com duas folhas rasgadas”, Cris diz “você é um desleixado”. O que entrou no lugar do fato?',
        right: ['Um rótulo', 'Um episódio virou a definição da pessoa.'],
        wrong: [
          ['Uma ameaça', 'Cris não diz o que fará contra o colega.'],
          ['Uma comparação', 'Faltaria alguém como “seu irmão é cuidadoso”.'],
          ['Um pedido', 'Nada indica o que ele deve fazer agora.'],
          ['Um limite', 'O limite diria o que Cris deixa de aceitar.'],
        ],
      },
      {
        q: 'Depois de ouvir a amiga por vinte minutos, Sara diz: “Então foram três coisas: o atraso, o apelido e a foto”. O que ela faz?',
        right: ['Resume a conversa', 'Os pontos principais de uma fala longa cabem numa frase.'],
        wrong: [
          ['Põe um limite', 'O limite diria o que Sara não aceita.'],
          ['Faz um pedido', 'Ela não propõe nenhuma ação à amiga.'],
          ['Valida uma emoção', 'Sara lista os fatos, sem comentar o que a outra sente.'],
          ['Firma um acordo', 'Um acordo define quem faz o quê, e quando.'],
        ],
      },
      {
        q: 'Na roda, Kauã começa a contar da mudança da família, para no meio da frase e olha o chão, procurando as palavras. O que cabe ao grupo nesse instante?',
        right: ['Silenciar', 'A pausa ainda é parte da vez dele.'],
        wrong: [
          ['Parafrasear', 'A ideia nem terminou para ser repetida.'],
          ['Perguntar', 'Uma pergunta agora desviaria o que ele tenta dizer.'],
          ['Validar', 'É cedo para dar nome a uma emoção que ele não contou.'],
          ['Resumir', 'O resumo encerraria a fala antes da hora.'],
        ],
      },
      {
        q: 'Edu conta que rasgou o cartaz depois de ser cortado da peça. A colega responde: “Dá para entender a sua tristeza”. O que ela fez?',
        right: ['Validou', 'Ela reconheceu a emoção, o que não significa aprovar o ato.'],
        wrong: [
          ['Parafraseou', 'A paráfrase repetiria, com outras palavras, o que aconteceu.'],
          ['Perguntou', 'Ela não pediu informação nova.'],
          ['Resumiu', 'O resumo juntaria os pontos de uma conversa inteira.'],
          ['Silenciou', 'Houve resposta em voz alta.'],
        ],
      },
      {
        q: 'Dois alunos brigaram pela quadra e já prometeram sigilo. A mediadora diz: “Conte o que aconteceu na sexta, Ciro; depois será a vez do Ari”. Em que etapa estão?',
        right: ['Ouvir as versões', 'Cada um narra o caso do seu ponto de vista.'],
        wrong: [
          ['Buscar as necessidades', 'Aí ela perguntaria por que a quadra importa tanto.'],
          ['Combinar as regras', 'O sigilo já foi acertado.'],
          ['Levantar saídas', 'As ideias de solução vêm depois dos motivos.'],
          ['Firmar o acordo', 'Essa é a última etapa, com tarefas e prazos.'],
        ],
      },
      {
        q: 'Antes de qualquer relato, o mediador pergunta: “O que for dito aqui fica aqui, pode ser?”. Que etapa é essa?',
        right: [
          'Combinar as regras',
          'O sigilo é acertado no início, para que todos falem sem medo.',
        ],
        wrong: [
          ['Firmar o acordo', 'O acordo final trata da solução do conflito.'],
          ['Ouvir as versões', 'Ninguém contou nada até agora.'],
          ['Buscar as necessidades', 'Os motivos só aparecem depois dos relatos.'],
          ['Levantar saídas', 'Sem conhecer o problema, não há saída a propor.'],
        ],
      },
      {
        q: 'Um aluno estragou a maquete de outra turma. Na reunião, surgem cinco perguntas, quatro delas restaurativas. Qual vem da justiça punitiva?',
        right: [
          'Que norma foi ferida?',
          'Partir da regra, para chegar à pena, é o caminho punitivo.',
        ],
        wrong: [
          ['Quem foi atingido?', 'Restaurar começa por quem sofreu o dano.'],
          ['Do que a turma precisa?', 'Olhar as necessidades é próprio da restauração.'],
          ['O que dá para refazer?', 'A pergunta busca o conserto.'],
          ['Qual será o prazo do reparo?', 'Combinar a reparação responsabiliza sem castigar.'],
        ],
      },
    ],
  },
});
