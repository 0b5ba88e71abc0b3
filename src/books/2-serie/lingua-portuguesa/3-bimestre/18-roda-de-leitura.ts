/*
 * Builds the lesson on reading circles, where an interpretation stands or falls by the lines that
 * support it, and exports the result of `topic`. A short story about five people drawing roles
 * carries the reading, and the same roles return in the activities, the open questions and several
 * quiz items. Everything is declared inside one literal, with helper calls evaluated at module
 * load and no state kept in this module. The story withholds one role until its second section, so
 * the order of the blocks in `reading` is part of the lesson.
 */
import { callout, heading, list, source, steps, table, topic, verse } from '#book/write.ts';
import { complete, pairs, reread, statements } from './pieces.ts';

/**
 * Five people draw, but the `list` names four roles on purpose: Narciso finds the boné empty, and
 * “buscador de passagens” appears only after he points at “Ergueu mais”. Adding it to the list
 * would spoil that, and rewording “Ele o ergueu mais” would remove his evidence. Some quiz answers
 * are ordinals, such as 'A quarta' for the old man asking the boy's name, so reordering those
 * `steps` makes the answer wrong. In `complete`, the sentence comes first and the words for its
 * gap follow: four for the mediator, one for “trechos”, which must match the law quoted in the
 * callout.
 */
export default topic({
  id: 't18',
  title: 'Cada um com um papel',
  skills: ['EM13LP46'],

  reading: [
    'Abigail dobrou cinco papéis e os pôs no boné de Elói. Eram cinco pessoas. Quando chegou a vez de Narciso, o boné estava vazio.',
    'Ninguém soube dizer que papel faltava. Começaram assim mesmo.',

    heading('Os papéis da roda'),
    list(
      '**Mediadora:** dona Ercília. Dá a palavra e guarda a própria opinião no avental.',
      '**Leitor em voz alta:** Elói.',
      '**Discordante:** Hortência. Procura outra leitura, mesmo que goste da primeira.',
      '**Relatora:** Abigail. Anota o que se disse e quem disse. Esse **registro** não dá nota a ninguém.',
    ),
    callout(
      'Estação',
      'O homem comprou um guarda-chuva vermelho e foi para a estação. Ficou debaixo do relógio, com o guarda-chuva erguido e fechado. Choveu. Ele o ergueu mais.',
    ),
    source('Conto escrito para este livro.'),

    heading('Três leituras se batem'),
    '— Ele está tão triste que nem sente a chuva — disse Elói.',
    '— O guarda-chuva é que está quebrado — disse Hortência.',
    '— Ele quer ser reconhecido — disse Narciso.',
    'Foram vinte minutos de “eu acho” contra “eu acho”. A **discordância** era boa, mas rodava no ar. Então Narciso pôs o dedo numa linha: “*Ergueu mais*”. A tristeza pesa nos braços, e ninguém levanta tão alto uma coisa que não funciona. Alguém vem no trem, e combinaram um sinal.',
    'Abigail olhou para o dedo dele. Era isso que faltava no boné: um **buscador de passagens**.',
    'Vence a leitura que a página carrega, e não a que fala mais alto. Quem vem no trem, porém, a página não conta. Uma filha, um comprador, um amor de quarenta anos? Nesse vazio, como no Tema 11, cada um pôs um rosto. Couberam todos.',
    'O papel perdido apareceu à noite. Dona Ercília o dobrara em quatro para calçar a mesa. Não adiantou.',
    callout(
      'Um livro para cinco?',
      'A Lei 9.610, de 1998, deixa copiar “pequenos trechos”, num só exemplar, para uso de quem copia e sem lucro (artigo 46, II). Ela não fala em número de páginas nem em porcentagem. Para ler o resto, existe a melhor invenção contra livro caro: emprestar.',
    ),
  ],

  activities: [
    reread(
      't18',
      ['t18', 'Os papéis da roda'],
      ['t18', 'Três leituras se batem'],
      ['t11', 'Os vazios do texto'],
    ),
    statements(
      't18',
      [
        'Se quatro leitores concordam e um não, a leitura dos quatro é a que tem mais apoio.',
        false,
        'Apoio se conta em linhas do texto. Numa roda, o voto não prova nada.',
      ],
      [
        'A mediadora ajuda mais quando conta primeiro o que entendeu.',
        false,
        'Depois disso, quase todos entendem a mesma coisa. Dona Ercília sabia para que serve um avental.',
      ],
      [
        'Uma pessoa pode defender na roda uma leitura em que não acredita.',
        true,
        'É o trabalho da discordante. Às vezes ela se convence no caminho.',
      ],
      [
        'Para estudar, a lei brasileira permite copiar até dez por cento de um livro.',
        false,
        'A porcentagem corre de boca em boca. No artigo estão escritas duas palavras: “pequenos trechos”.',
      ],
      [
        'O relator deve anotar também a leitura que caiu.',
        true,
        'Sem ela, ninguém entende por que a outra ficou de pé.',
      ],
    ),
    pairs(
      't18',
      ['Mediador', 'Dá a palavra e não a gasta'],
      ['Relator', 'Escreve quem disse o quê'],
      ['Discordante', 'Procura outro caminho'],
      ['Buscador de passagens', 'Põe o dedo na linha'],
    ),
    complete(
      't18',
      [
        'Quem distribui as falas e guarda a própria opinião faz o papel de ___.',
        'mediador',
        'mediadora',
        'moderador',
        'moderadora',
      ],
      [
        'Nas palavras da lei, pode-se copiar, para uso próprio, “pequenos ___” de uma obra.',
        'trechos',
      ],
    ),
  ],

  questions: [
    {
      ask: 'Com qual dos cinco papéis você se sairia pior? Escreva três frases que essa pessoa poderia dizer na roda, para quando o boné parar em você.',
      hint: 'Feliciano fala pelos cotovelos e tem pavor de ser mediador. Preparou-se com: “Quem ainda não falou?”, “Vocês dois estão falando da mesma linha?” e “Vou beber água”. As suas frases não precisam ser brilhantes. Precisam caber na boca e servir para qualquer livro.',
    },
    {
      ask: 'Escreva um conto de quatro frases que permita duas leituras. Peça a alguém que o leia e descubra qual das duas a pessoa viu.',
      hint: 'Carmela escreveu sobre uma mulher que conta dinheiro, para, conta de novo e ri. Sobrou ou faltou? Escolha um gesto que sirva a duas histórias e não explique nenhuma. Depois da leitura, faça uma pergunta só: “Em que palavra você se apoiou?”.',
    },
  ],

  quiz: {
    id: 'qzT18',
    label: 'Roda de leitura',
    questions: [
      {
        text: [
          'Glória apagou a luz da sala e deixou acesa a da varanda. Tirou do corredor a mala velha, onde alguém podia tropeçar. Fechou a janela da rua, abriu-a, tornou a fechá-la. Cada vez que um carro passava, prendia a respiração. Às onze, esquentou o café pela terceira vez.',
          source('Conto escrito para este livro.'),
        ],
        q: 'Cinco leitores, cinco ideias. Qual delas o texto inteiro sustenta?',
        right: [
          'Ela espera alguém',
          'A varanda acesa, o corredor livre e o café quente são para quem vai entrar.',
        ],
        wrong: [
          ['Ela foge de alguém', 'A mala engana. Foi mudada de lugar, e não enchida.'],
          ['Ela se esconde de alguém', 'Quem se esconde não deixa luz na varanda.'],
          ['Ela se despede de alguém', 'Para isso, alguém teria de estar lá. Há só os carros.'],
          [
            'Ela desconfia de alguém',
            'A janela vai e vem por aflição. O café não combina com suspeita.',
          ],
        ],
      },
      {
        text: [
          steps(
            'O velho sentou-se no banco e deu ao menino metade da laranja.',
            '— Come, que o trem demora.',
            'O menino comeu, olhando para os sapatos dele, iguais aos do pai.',
            '— E como é que você se chama? — disse o velho.',
            'Lá longe, alguma coisa apitou, e os dois se levantaram juntos.',
          ),
          source('Conto escrito para este livro.'),
        ],
        q: 'Túlio leu avô e neto. Edite, dois desconhecidos. Que frase pesa a favor de Edite?',
        right: ['A quarta', 'Avô costuma saber o nome. Às vezes troca, mas sabe.'],
        wrong: [
          ['A primeira', 'Laranja se divide com neto e com estranho.'],
          ['A segunda', 'O tom é de casa, e ajuda mais a Túlio.'],
          ['A terceira', 'Os sapatos aproximam o velho da família.'],
          ['A quinta', 'Quem espera o mesmo trem se levanta junto, parente ou não.'],
        ],
      },
      {
        text: [
          '“A roda de ontem foi ótima e esquisita. O Feliciano deu a vez a cada um. A Diva achou a frase do cachorro e mostrou a todos. O Normando discordou até do cachorro. A Edite encheu quatro folhas. Só que metade do grupo nunca tinha visto o conto, e passamos uma hora discutindo um cachorro que dois de nós imaginavam gato.”',
          source('Mensagem inventada.'),
        ],
        q: 'Que papel faltou nessa roda?',
        right: [
          'O de leitor em voz alta',
          'Com o conto lido ali, todos teriam o mesmo bicho diante dos olhos.',
        ],
        wrong: [
          ['O de mediador', 'Feliciano deu a vez a cada um.'],
          [
            'O de buscador de passagens',
            'Diva achou a frase. Pena que poucos conheciam as outras.',
          ],
          ['O de discordante', 'Normando cumpriu o seu com sobra.'],
          ['O de relator', 'Edite escreveu quatro folhas.'],
        ],
      },
      {
        text: [
          steps(
            'Lenira disse que o final é triste.',
            'Túlio chamou o narrador de covarde.',
            'Quatro pessoas acharam o conto curto.',
            'Glória perguntou pelo barco, e ninguém soube responder.',
            'Serafina trouxe o melhor argumento da tarde.',
          ),
          source('Registro de uma roda, escrito para este livro.'),
        ],
        q: 'Em que frase o relator deixou de registrar e passou a julgar?',
        right: [
          'Na quinta',
          'Melhor para quem? E que argumento era? Ficou o elogio, e perdeu-se a fala.',
        ],
        wrong: [
          ['Na primeira', 'O triste é de Lenira, e o relator lhe deu o crédito.'],
          ['Na segunda', 'A palavra é dura, mas tem dono: Túlio.'],
          ['Na terceira', 'É uma opinião contada. São quatro, e não a dele.'],
          ['Na quarta', 'O silêncio também aconteceu. Registrá-lo é honesto.'],
        ],
      },
      {
        text: [
          list(
            'Edite copiou a cena do beijo num caderno que ninguém pode abrir.',
            'Vilson copiou um parágrafo trinta vezes, um para cada colega.',
            'Diva copiou o romance inteiro à mão, por amor. Levou um ano.',
            'Normando copiou o último capítulo e o vendeu a uma prima.',
            'Patrício copiou uma estrofe no muro da escola.',
          ),
          source('Casos inventados, com obras de autores vivos.'),
        ],
        q: 'A Lei 9.610 deixa copiar pequenos trechos, num só exemplar, para uso próprio e sem lucro. Quem ficou dentro dessa regra?',
        right: [
          'Edite',
          'Uma cena, um caderno, uma leitora. A lei não pergunta por que logo o beijo.',
        ],
        wrong: [
          ['Vilson', 'O trecho é pequeno, e os exemplares são trinta.'],
          ['Diva', 'Comove, mas um romance inteiro não é um pequeno trecho.'],
          ['Normando', 'A prima pagou. Aí já houve lucro.'],
          ['Patrício', 'Um muro não é uso próprio. Essa regra não o cobre.'],
        ],
      },
      {
        text: [
          'Lenira nasceu no Território, dois meses antes da grande festa, e nunca perdoou a festa, que ficou com todos os foguetes. Hoje subiu a ladeira do porto com duas sacolas. O rapaz da farinha quis ajudar. “Carregue a sua cara de pena”, disse ela, “que deve pesar mais.”',
          source('Começo de um conto inventado, que se passa em Cruzeiro do Sul.'),
        ],
        q: 'Um leitor de Recife não entendeu a festa. Uma leitora daqui lembrou que o Acre passou de território a estado em 1962. O que isso conta sobre Lenira?',
        right: [
          'A idade dela',
          'Ela nasceu naquele ano. Agora a ladeira, as sacolas e a resposta ficam maiores.',
        ],
        wrong: [
          ['O ofício dela', 'As sacolas vêm do porto, e nada diz que ela venda alguma coisa.'],
          ['O partido dela', 'Ela briga com a festa por causa dos foguetes.'],
          ['A família dela', 'O nascimento tem data e não tem sobrenome.'],
          ['A fortuna dela', 'Subir a pé com duas sacolas não informa o saldo de ninguém.'],
        ],
      },
      {
        text: [
          '— O marinheiro morreu — disse Vilson.',
          '— Morreu nada — disse Lenira. — Na página 9 ele ainda assobia.',
          '— Isso é lembrança da viúva.',
          '— Glória — disse a mediadora —, você abriu a boca na página 9 e tornou a fechar. Era por causa do assobio?',
          source('Conversa escrita para este livro.'),
        ],
        q: 'Com essa fala, a mediadora',
        right: [
          'passa a palavra',
          'Vilson e Lenira já tinham a deles. Glória estava com a sua na boca.',
        ],
        wrong: [
          ['pede uma passagem', 'A página 9 já está na mesa. Foi Lenira que a trouxe.'],
          ['resume a conversa', 'Ela não repete o que os dois disseram.'],
          ['desempata a questão', 'O marinheiro continua morto para um e vivo para a outra.'],
          ['muda de assunto', 'O assobio ainda é o assunto. A voz é que vai ser outra.'],
        ],
      },
      {
        text: [
          verse(
            'Às cinco da manhã, no cais,',
            'Feliciano tocou a valsa inteira,',
            'porque às seis vinham buscar a sanfona.',
            'Do outro lado do rio',
            'acenderam-se duas janelas.',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'Sobre a valsa de Feliciano, o que o poema deixa para o leitor preencher?',
        right: ['Para quem ele tocou', 'Duas janelas responderam. Uma delas, talvez, por engano.'],
        wrong: [
          ['Por que tocou naquele dia', 'Às seis, já não haveria sanfona.'],
          ['Onde ele tocou', 'No cais, diante do rio.'],
          ['Até onde ele tocou', 'Foi a valsa inteira.'],
          ['A que horas ele tocou', 'Às cinco, e duas pessoas podem confirmar.'],
        ],
      },
      {
        text: [
          'Túlio, passei a semana jurando que o marinheiro diz a verdade. O apelido dele é Certeza. O título promete “Cartas sinceras”. Os verbos não tremem. Ontem reli a segunda carta desde o alto da folha, onde a gente nunca olha. Ele a escreveu em 30 de fevereiro. Fique com o seu mentiroso. Eu fico com a vergonha e com o livro.',
          source('Carta escrita para este livro.'),
        ],
        q: 'O que derrubou a leitura de quem escreve?',
        right: [
          'Uma data',
          'Fevereiro não tem dia 30. Quem inventa um dia pode ter inventado o resto.',
        ],
        wrong: [
          ['Um título', '“Sinceras” sustentava a leitura antiga.'],
          ['Um apelido', 'Certeza também jogava a favor do marinheiro.'],
          ['Um verbo', 'Eles não tremiam. Mentiroso bom conjuga bem.'],
          ['Um argumento do colega', 'Túlio estava certo, mas quem convenceu foi a folha.'],
        ],
      },
      {
        text: [
          'A noiva atravessou a praça de vestido e galochas. O sino bateu duas vezes. Ela olhou para o céu, riu e seguiu na direção contrária à da igreja.',
          table(
            ['Quem leu', 'O que entendeu'],
            ['Lenira', 'Tinha chovido.'],
            ['Túlio', 'Ela não vai se casar agora.'],
            ['Glória', 'O noivo a enganou.'],
            ['Feliciano', 'Ela está aliviada.'],
            ['Serafina', 'Havia hora marcada.'],
          ),
          source('Conto e leituras inventados.'),
        ],
        q: 'Qual das cinco leituras não encontra apoio em nenhuma palavra do conto?',
        right: ['A de Glória', 'Sobre o noivo, o conto não diz nada. Coitado, nem aparece.'],
        wrong: [
          ['A de Lenira', 'Ela se apoia nas galochas.'],
          ['A de Túlio', 'A direção contrária à da igreja fala por ele.'],
          ['A de Feliciano', 'O riso, depois de olhar para o céu, lhe dá um bom apoio.'],
          ['A de Serafina', 'O sino bateu, e é provável que chamasse alguém.'],
        ],
      },
    ],
  },
});
