/*
 * Builds the topic `t6`, a Portuguese lesson on reportage, as one object literal passed to `topic`
 * and exported as the default. The reading comes first and tells one story about a street corner,
 * introducing the bolded terms that the activities, open questions and quiz then test. The helpers
 * from `write.ts` shape blocks inside the prose, while those from `pieces.ts` build the four
 * exercises. Nothing here computes or keeps state, so what must be preserved is agreement between
 * strings: ids, heading titles, and facts told in the reading and used again further down.
 */
import { callout, heading, list, source, table, topic } from '#book/write.ts';
import { complete, pairs, reread, statements } from './pieces.ts';

/**
 * `t6` is repeated as the first argument of all four exercise helpers, and `reread` pairs a topic
 * id with a heading title, so renaming 'A pauta e o recorte' or 'Perguntas que abrem a boca' means
 * editing both places; 'O lide' belongs to `t5`. Story numbers also carry over: eleven accidents,
 * all after six, refute the statement that an eyewitness of twenty-two years outweighs other
 * sources. Quiz items hold one `right` pair and four `wrong` pairs, answer first, then its
 * explanation. Explanations rely on details in `text`: day 3 to day 5 gives the "dois dias" that
 * disproves the delay.
 */
export default topic({
  id: 't6',
  title: 'Ir até lá',
  skills: ['EM13LP38'],

  reading: [
    'Quando Elói chegou, o semáforo novo já estava inaugurado. A fita jazia no chão, e a banda tinha ido almoçar. Restava um homem com um carrinho de picolé, vendo o sinal abrir e fechar para ninguém.',
    'Era Tibério. Vendia naquela esquina havia vinte e dois anos. Quando o trânsito embolava, desfazia o nó com o apito dos picolés.',
    'A notícia saiu na sexta, em quatro linhas. A **reportagem** levou três semanas. Ela não conta apenas o que houve: pergunta como se chegou até ali. Para isso é preciso ir, ficar e voltar.',

    heading('A pauta e o recorte'),
    callout(
      'Pauta de Elói',
      '**Pergunta:** quem cuidava desta esquina antes do semáforo?',
      '**Ouvir:** Tibério, os vizinhos, os bombeiros.',
      '**Ver:** o cruzamento de manhã e à noite.',
      '**Fica de fora:** o resto da cidade.',
    ),
    'A **pauta** é o plano. A última linha dela é o **recorte**: “o trânsito” não cabe numa página, e uma esquina cabe.',

    heading('Perguntas que abrem a boca'),
    '— O senhor vai sentir falta, não vai?',
    '— Vou.',
    'A resposta já vinha dentro da pergunta. Era uma **pergunta indutora**, e Elói ficou sem assunto. Tentou uma **aberta**:',
    '— O que o senhor vai fazer amanhã às sete?',
    '— Vir. Alguém tem de ensinar o serviço a ele — disse Tibério, apontando para o semáforo.',
    'Calaram-se. Elói não encheu o silêncio, e isso também é **escuta**. Foi então que Tibério acrescentou: “Aqui nunca houve acidente”.',

    heading('Onze contra zero'),
    'Os bombeiros tinham registrado onze. Pôr uma versão diante da outra é fazer o **cruzamento de fontes**, que serve para mais do que apanhar mentirosos. Elói arrumou os onze por hora. Todos tinham sido depois das seis da tarde, quando Tibério já estava em casa.',
    callout(
      'Ir e voltar',
      'Em 2 de junho de 2002, Tim Lopes, repórter da TV Globo, foi morto no Rio de Janeiro enquanto fazia uma reportagem. Um prêmio de jornalismo investigativo leva o seu nome. Na *Peneira*, quem sai diz aonde vai, e nenhuma pauta vale um repórter.',
    ),
  ],

  activities: [
    reread(
      't6',
      ['t6', 'A pauta e o recorte'],
      ['t6', 'Perguntas que abrem a boca'],
      ['t5', 'O lide'],
    ),
    statements(
      't6',
      [
        'Uma reportagem pode sair quando o fato já deixou de ser novidade.',
        true,
        'A fita tinha sido cortada três semanas antes. A esquina continuava cheia de perguntas.',
      ],
      [
        'Se a pergunta se responde com um “sim”, ela é indutora.',
        false,
        '“O senhor nasceu aqui?” aceita um sim e um não, e não torce por nenhum dos dois.',
      ],
      [
        'Escutar bem é seguir a lista de perguntas até o fim, na ordem em que foi escrita.',
        false,
        'A lista espera no bolso. Se a conversa achou um caminho melhor, vá com ela.',
      ],
      [
        'Quem passou anos no lugar e viu tudo com os próprios olhos vale por todas as outras fontes.',
        false,
        'Tibério viu vinte e dois anos de manhãs e tardes. Os acidentes eram à noite.',
      ],
      [
        'Com uma pauta pronta, o repórter só encontra aquilo que já procurava.',
        false,
        'A de Elói perguntava por uma esquina. Ele voltou com onze acidentes que não estavam no papel.',
      ],
    ),
    pairs(
      't6',
      ['Pauta', 'O plano feito antes de sair'],
      ['Recorte', 'Até onde a história vai'],
      ['Pergunta indutora', 'Já traz a resposta pronta'],
      ['Cruzamento de fontes', 'Uma versão diante da outra'],
    ),
    complete(
      't6',
      [
        '“Foi horrível, não foi?” põe a resposta na boca do outro. É uma pergunta ___.',
        'indutora',
        'tendenciosa',
        'sugestiva',
      ],
      ['O plano que o repórter escreve antes de sair da redação é a ___.', 'pauta'],
    ),
  ],

  questions: [
    {
      ask: 'Escolha uma esquina, um portão ou uma fila que você vê todos os dias. Escreva a pauta de uma reportagem: a pergunta, duas pessoas e um horário.',
      hint: 'Débora escolheu o bebedouro do ginásio. “Quem bebe aqui?” era grande demais. “Por que na segunda ninguém bebe?” já dava para sair com um caderno. Olhe o seu lugar durante dez minutos antes de escrever. O que acontece ali que ninguém explica?',
    },
    {
      ask: 'Transforme “Você ficou nervoso no palco, não ficou?” em três perguntas que não empurrem a resposta. Qual delas renderia mais história?',
      hint: 'De “O jogo foi injusto, não foi?” saíram “Como foi o jogo?”, “O que você gritou no fim?” e “Quem estava ao seu lado?”. A primeira ganhou um “bom”. A segunda ganhou uma cena inteira. Experimente as suas com alguém e repare em qual delas a pessoa olha para cima antes de responder.',
    },
  ],

  quiz: {
    id: 'qzT6',
    label: 'A reportagem',
    questions: [
      {
        text: [
          '**Nove horas, por telefone:** A rua do Hospital está com um bueiro aberto desde sábado. Três pessoas já caíram, de leve. Alguém levou a tampa para escorar um portão. Os moradores cobriram o buraco com um sofá.',
          '**Dez horas, no lugar:** O sofá é verde. Nele está Nivaldo, a terceira queda, com o pé para cima. Dali se vê a oficina de Roque. O portão não fecha: uma roda de ferro o segura.',
          source('Anotações de Elói, escritas para este livro.'),
        ],
        q: 'A ida ao lugar trouxe uma resposta nova. A que pergunta?',
        right: [
          'Quem levou a tampa?',
          'A roda de ferro no portão de Roque tem cara de tampa. Agora é preciso ouvi-lo.',
        ],
        wrong: [
          ['Para que a levaram?', 'Para escorar um portão. O telefone já tinha dito.'],
          ['Quantos já caíram?', 'Eram três, e continuam três. Uma das quedas ganhou nome e pé.'],
          ['Como cobriram o buraco?', 'Com um sofá. No lugar, soube-se apenas a cor.'],
          ['Desde quando está aberto?', 'Desde sábado, o que já se sabia às nove.'],
        ],
      },
      {
        text: [
          '— O preço do peixe mudou este ano, dona Ivone?',
          '— Subiu, desceu e tornou a subir.',
          '— Seu filho pesca com a senhora?',
          '— Pesca. Mal, mas pesca.',
          '— E o rio, que já não é o mesmo, tem dado tambaqui?',
          '— É, já não é o mesmo.',
          '— Quem consertou o barco?',
          '— Eu.',
          '— E quando chove?',
          '— Quando chove, eu me molho.',
          source('Entrevista feita por Débora, inventada.'),
        ],
        q: 'Em qual das perguntas Débora põe palavras na boca de dona Ivone?',
        right: [
          'Na do rio',
          '“Que já não é o mesmo” é opinião de Débora. Dona Ivone a devolveu, por educação.',
        ],
        wrong: [
          ['Na do filho', 'É fechada, e cabe nela tanto o sim como o não. Coube até um “mal”.'],
          ['Na do preço', 'Ela pergunta se mudou, sem dizer para que lado.'],
          ['Na do barco', 'Supõe um conserto, e o “eu” de dona Ivone veio dela mesma.'],
          ['Na da chuva', 'É a mais aberta de todas. A resposta é que foi curta.'],
        ],
      },
      {
        text: [
          list(
            '**Dia 3:** Edna e Kátia brigam pelo único forno do clube.',
            '**Dia 4, de manhã:** percebe-se que o horário no mural estava errado.',
            '**Dia 4, à tarde:** as duas fazem as pazes, com pudim.',
            '**Dia 5:** o clube compra outro forno.',
          ),
          '“Presidente, depois da briga, do engano no mural e das pazes, por que a senhora demorou tanto a comprar o forno?”',
          source('Linha do tempo e pergunta de Elói, inventadas.'),
        ],
        q: 'Que parte da pergunta de Elói os fatos não confirmam?',
        right: [
          'A demora',
          'Foram dois dias. Se a presidente responder ao “por quê”, terá aceitado o “tanto”.',
        ],
        wrong: [
          ['A briga', 'Está no dia 3.'],
          ['O engano', 'O horário do mural estava mesmo errado.'],
          ['As pazes', 'Houve até pudim.'],
          ['A compra', 'O forno novo chegou no dia 5.'],
        ],
      },
      {
        text: [
          'Às três da manhã, já há barqueiros sentados no barranco, com caixas de isopor. Rio acima, numa comunidade sem geladeira, uma pedra daquelas vale um abraço. Na feira, será vendida pelo dobro. Ninguém ali olha para a janela dos fundos. É lá que Kátia bate nas formas com os nós dos dedos e escuta: “Gelo verde geme”. Passamos nove madrugadas com ela.',
          source('Abertura de uma reportagem inventada sobre um porto do Juruá.'),
        ],
        q: 'Para falar do gelo, a reportagem escolheu como recorte a vida de quem',
        right: [
          'o fabrica',
          'As nove madrugadas foram na janela dos fundos. O resto é o caminho até ela.',
        ],
        wrong: [
          ['o transporta', 'Os barqueiros abrem a cena. Depois, o texto os deixa no barranco.'],
          ['o revende', 'A feira ocupa uma frase, com o seu preço dobrado.'],
          ['vive sem ele', 'O abraço é a linha mais bonita, e os repórteres não subiram o rio.'],
          ['o conserva', 'Há isopor na cena. História de isopor, não há.'],
        ],
      },
      {
        text: [
          '**Genoveva:** O papagaio do Roque fugiu com o sino das cinco, assustado por um foguete. Passou a tarde na antena da igreja. Jantou em casa.',
          '**Roque:** Cinco em ponto. Eu tinha servido sopa, e ele detesta sopa. Da antena, ainda me xingou. Às sete, estava de volta.',
          '**Eustáquio, sacristão:** Toquei as cinco e vi o bicho do Roque pousar na nossa antena, atrás de uma papagaia. Ela não quis conversa. Ele foi para casa.',
          source('Depoimentos inventados.'),
        ],
        q: 'Em que ponto as três fontes não concordam?',
        right: [
          'Na causa da fuga',
          'Foguete, sopa ou amor. A única testemunha segura fala, mas só xinga.',
        ],
        wrong: [
          ['Na hora da fuga', 'O sino das cinco está nos três relatos.'],
          ['No lugar do pouso', 'Todos o viram na antena da igreja.'],
          ['No dono do papagaio', 'É Roque, para os três e para o papagaio.'],
          ['No fim da história', 'Com jantar ou sem, ele voltou para casa.'],
        ],
      },
      {
        text: [
          'Elói, você me diz que essa pauta pede coragem e que por isso já pode sair. Coragem Tim Lopes teve, e nós o perdemos em 2002. Mas o prêmio que leva o seu nome é de jornalismo *investigativo*. O seu caderno está cheio, eu vi. Está cheio da mesma pessoa. A quem mais isso aconteceu? Quem discorda dela? Débora vai com você amanhã. Hortência.',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'Ao lembrar o prêmio, Hortência quer convencer Elói a',
        right: ['ouvir mais gente', 'Investigar é o que falta a um caderno que só tem uma voz.'],
        wrong: [
          [
            'desistir da pauta',
            'A morte do repórter pesa no bilhete. Mesmo assim, há um “amanhã”.',
          ],
          [
            'andar acompanhado',
            'Débora vai junto, e é bom que vá. O prêmio entra por outro motivo.',
          ],
          ['escrever com coragem', 'É disso que Elói já se gaba. Ela responde com um “mas”.'],
          ['anotar com mais cuidado', 'O caderno está cheio. Falta variar quem fala nele.'],
        ],
      },
      {
        text: [
          'Ontem, às sete, o semáforo do mercado apagou. Se acontecer de novo, diminua antes da esquina e procure os olhos do outro motorista. Quem vem pela sua direita passa primeiro. Tibério, que governou aquele cruzamento com um apito, acrescenta o que a lei esqueceu: levante a mão e agradeça. No tempo dele, ninguém buzinava duas vezes.',
          source('Texto inventado da Peneira.'),
        ],
        q: 'A notícia do Tema 05 contava um fato. Este texto parte de um fato para',
        right: [
          'orientar o leitor',
          'Diminua, procure, levante a mão: os verbos falam com quem vai estar ao volante.',
        ],
        wrong: [
          [
            'explicar suas causas',
            'Seria a pergunta de uma reportagem. Por que o semáforo apagou, ninguém diz.',
          ],
          ['defender uma mudança', 'O texto ensina a viver com o defeito, e não cobra o conserto.'],
          ['retratar uma pessoa', 'Tibério entra como professor, por uma frase.'],
          ['recordar outra época', 'A última linha tem saudade. As outras têm pressa.'],
        ],
      },
      {
        text: [
          '— Quantos anos de sino, seu Eustáquio?',
          '— Quarenta e um. Quem conta é o meu amigo.',
          '— Seu irmão também tocava?',
          '— Até o incêndio.',
          '— Foi grave?',
          '— Não, porque alguém latiu a tempo. O senhor não vai acreditar…',
          '— É verdade que fez uma promessa?',
          '— Fiz, por ele. Ele uiva no tom, sabe?',
          '— E a carta do bispo?',
          '— Veio para nós dois. Na dele havia um osso.',
          '— Muito obrigado.',
          source('Entrevista inventada.'),
        ],
        q: 'Que assunto seu Eustáquio oferece o tempo todo, sem que o repórter escute?',
        right: [
          'O cachorro',
          'Ele conta, late, uiva e recebe correspondência. O repórter tinha uma lista.',
        ],
        wrong: [
          ['O irmão', 'Foi o repórter quem puxou o assunto, e ele durou três palavras.'],
          ['O incêndio', 'Perguntado, seu Eustáquio passa depressa a quem deu o alarme.'],
          ['A promessa', 'Está na lista do repórter. O “por ele” é que ficou sem pergunta.'],
          ['A carta', 'Também foi perguntada. O osso, não.'],
        ],
      },
      {
        text: [
          '**Recorte da reportagem:** por que a roda-gigante do parque passou a dar a volta em quatro minutos, e não mais em dois?',
          table(
            ['Quem', 'O que sabe'],
            ['O dono', 'quanto custa cada volta'],
            ['A bilheteira', 'do que o público reclama'],
            ['O eletricista', 'que motor saiu e qual entrou'],
            ['A vizinha', 'o tempo da volta: com ele mede o bolo'],
            ['O vigia', 'cada ruído do parque, depois de fechado'],
          ),
          source('Pauta inventada.'),
        ],
        q: 'Se faltar tempo, quem Elói pode deixar de entrevistar?',
        right: [
          'O vigia',
          'Ele daria outra reportagem, talvez melhor. Nesta, a roda dele está sempre parada.',
        ],
        wrong: [
          ['O dono', 'Volta lenta e preço por volta podem ter muito a ver.'],
          ['A bilheteira', 'Ela sabe desde quando as pessoas notaram.'],
          ['O eletricista', 'É a fonte mais próxima da causa.'],
          ['A vizinha', 'Parece enfeite, e é a única que andou medindo.'],
        ],
      },
      {
        text: [
          '“Como era isto aqui?”, perguntei, e seu Hamilton falou durante duas horas. Não interrompi nem para tossir. Havia um naufrágio, um noivo e um queijo. Já no barco, de motor ligado, achei no bolso o papel de segunda-feira, dobrado em quatro: “Não volte sem o ano e o sobrenome”. Gritei do meio do rio. Ele gritou de volta. A irmã, da varanda, discordava do queijo.',
          source('Mensagem de Débora, escrita para este livro.'),
        ],
        q: 'Na última hora, o que salvou essa reportagem foi',
        right: [
          'a pauta',
          'O papel de segunda-feira lembrou o que duas horas de boa história tinham feito esquecer.',
        ],
        wrong: [
          ['a escuta', 'Foi exemplar, e trouxe quase tudo. Faltavam um ano e um sobrenome.'],
          ['a pergunta aberta', 'Ela abriu a conversa. Quem a fechou foi outra coisa.'],
          ['o recorte', 'Entre naufrágio, noivo e queijo, ele ainda está por fazer.'],
          ['o cruzamento de fontes', 'A irmã discorda, mas do queijo, que não estava em perigo.'],
        ],
      },
    ],
  },
});
