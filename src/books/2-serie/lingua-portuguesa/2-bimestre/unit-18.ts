/*
 * Builds the data for one textbook section on writing opinion articles for the web, and exports it
 * as a single object. The topic comes in ready-made from its own module, while the exercises are
 * assembled here when the module loads, by calling statements and complete with tuples of text.
 * The ten quiz questions are plain literals whose passages end in a source() credit marking them
 * as written for the book. No state or logic lives here, so the upkeep lies in the wording:
 * feedback quotes details from its passage or from the taught topic, and the two have to change
 * together.
 */
import { source, type Section } from '#book/write.ts';
import opiniao from './18-opiniao-na-rede.ts';
import { complete, statements } from './pieces.ts';

/**
 * The id 't18' is repeated in both activity calls and inside 'qt18', so renaming it means touching
 * all four places. A statements tuple holds sentence, verdict and explanation; flipping the
 * verdict without rewriting the explanation would contradict the reader. In complete, the blank is
 * ___ and the hint “começa com A” steers towards “apuração” and away from synonyms such as
 * “checagem”. Quiz options pair a choice with its feedback: one under right, four under wrong.
 * Distractors stay true to the passage: Yara's date, signer, motive and document all check out,
 * leaving the place as the one thing unverified. satisfies checks the shape at compile time while
 * keeping the inferred type.
 */
export default {
  id: 't18',
  title: 'Opinião na rede',
  about: 'Um relógio atrasado e quatro passos antes do botão “publicar”',
  topics: [opiniao],

  curiosities: [
    'Em 1656, o francês Blaise Pascal pediu desculpas por uma carta comprida: não tinha tido tempo de fazê-la mais curta. ✂️',
    '“Rascunho” é parente do espanhol “rasguño”, arranhão. O primeiro texto arranha o papel. O leitor recebe o curativo. 🩹',
    'Para achar erros de digitação, leia o texto da última frase para a primeira. Sem a história, o olho para de adivinhar. 🔎',
    'Quem é ofendido por uma reportagem pode responder no mesmo veículo, de graça. É a Lei 13.188, de 2015. ⚖️',
  ],

  activities: [
    statements(
      't18',
      [
        'Um artigo que admite, no fim, que pode estar errado perde a força que tinha ganhado até ali.',
        false,
        'Depois de uma tese clara, a dúvida chama o leitor para a conversa. O de Zélia termina assim e não retira uma palavra.',
      ],
      [
        'Durante o rascunho, vale a pena deixar para depois até os erros que já se viram.',
        true,
        'A frase errada talvez nem fique. Consertá-la cedo custa tempo e dá pena de cortar.',
      ],
      [
        'Quem sofreu um problema na própria pele já fez a parte principal da apuração.',
        false,
        'Fez a parte da cena. A família de Zélia perdeu o barco e não sabia o preço da mola.',
      ],
      [
        'Para levar um artigo longo a uma rede de textos curtos, basta dividi-lo em partes e numerá-las.',
        false,
        'O número não segura ninguém. Se a parte 6 viajar sozinha, é ela que o leitor vai julgar.',
      ],
      [
        'Uma boa chamada para ação deixa em aberto o que fazer, para respeitar a liberdade de quem lê.',
        false,
        'Quem lê “faça alguma coisa” costuma não fazer nenhuma. Um pedido claro e pequeno também pode ser recusado.',
      ],
    ),
    complete(
      't18',
      ['A ideia que um artigo de opinião defende é a sua ___.', 'tese'],
      [
        'Conferir nomes, números e fontes antes de publicar é fazer a ___. A palavra começa com A.',
        'apuração',
      ],
    ),
  ],

  quiz: {
    id: 'qt18',
    questions: [
      {
        text: [
          'No portal, o artigo de Aldo começava por uma cadela, só depois chegava à tese e recebia comentários gentis. Metade da cidade cria cachorro, e a outra metade atravessa a rua. Aldo então o repartiu em nove mensagens, para uma rede de textos curtos. À noite, a sexta já tinha dado a volta na cidade: “E por que não soltar todos na prefeitura?”. A sétima começava com “É claro que não” e teve três leitores. Um deles era a mãe de Aldo.',
          source('Caso escrito para este livro.'),
        ],
        q: 'Na rede de textos curtos, o artigo causou confusão porque',
        right: [
          'um trecho circulou sozinho',
          'A pergunta era irônica, e a resposta ficou para trás, com a mãe dele.',
        ],
        wrong: [
          [
            'a tese demorou a aparecer',
            'Demorava no portal também, onde se lia tudo. A cidade discutiu a sexta mensagem, estivesse a tese onde estivesse.',
          ],
          [
            'o assunto dividia os moradores',
            'Dividia desde antes, e o mesmo assunto tinha rendido comentários gentis.',
          ],
          [
            'a história comovia demais',
            'A cadela comoveu os leitores do portal. Na rede, quase ninguém chegou a conhecê-la.',
          ],
          [
            'os dados ficaram sem fonte',
            'Seria um defeito sério. Aqui ninguém reclama de um número, e sim de uma proposta que Aldo não fez.',
          ],
        ],
      },
      {
        text: [
          'Durante dezenove anos, consertei guarda-chuvas na escada da igreja. Conheço pelo barulho a vareta que quebrou, e sei quando ela volta: em novembro, no segundo vento. Uma noiva já chorou no meu ombro por causa de uma sombrinha. Um padre me pagou em couve. Digo isto, portanto, com alguma calma: o abrigo de ônibus da praça foi construído de costas para a chuva.',
          source('Início de um artigo escrito para este livro.'),
        ],
        q: 'Antes da tese, a história pessoal foi contada para',
        right: [
          'mostrar experiência no assunto',
          'Depois de dezenove anos de varetas, acredita-se nele quando fala de chuva.',
        ],
        wrong: [
          [
            'comover quem lê',
            'A noiva chora durante uma frase. O “portanto” aproveita os anos de ofício, e não as lágrimas.',
          ],
          ['divertir quem lê', 'A couve diverte. É o tempero, e o prato vem em seguida.'],
          [
            'situar o problema no tempo',
            'Os dezenove anos são os do ofício dele. Do abrigo, não se sabe a idade.',
          ],
          ['responder a uma objeção', 'Ninguém discordou ainda. Ele nem tinha dito o que pensa.'],
        ],
      },
      {
        text: [
          '**Rascunho.** Na minha opinião, aquele pessoal lá de cima passa, há um tempão, por uma situação com a coisa da esquina.',
          '**Revisão.** Na minha opinião, as doze famílias da ladeira passam, desde maio, por baixo de um poste torto.',
          source('Duas versões escritas para este livro.'),
        ],
        q: 'O que a revisão corrigiu no rascunho?',
        right: [
          'As palavras vagas',
          '“Pessoal”, “tempão”, “situação” e “coisa” viraram gente, data e poste.',
        ],
        wrong: [
          ['As repetições', 'No rascunho nada se repete. O que falta é dizer.'],
          ['As atenuações', '“Na minha opinião” continua lá, e sozinha não faz mal.'],
          [
            'Os exageros',
            '“Um tempão” parece um. O problema é que não se sabe de quanto tempo se fala.',
          ],
          [
            'Os erros de concordância',
            '“O pessoal passa” segue a norma, e “as famílias passam” também.',
          ],
        ],
      },
      {
        text: [
          '**Segunda.** A ideia me veio no banho, inteira, e corri para o caderno. Escrevi o começo. Troquei “rio” por “correnteza”, “correnteza” por “águas” e “águas” por “rio”. Ficou tão bom que o li para o gato.',
          '**Terça.** O começo termina assim: “Por isso, proponho que”. Que o quê? O gato também não sabe.',
          '**Quarta.** Tomei três banhos.',
          source('Diário de Rogério, escrito para este livro.'),
        ],
        q: 'Corrigir durante o rascunho atrapalhou Rogério, porque ele',
        right: [
          'esqueceu o que queria dizer',
          'Enquanto ele escolhia entre três nomes de rio, a proposta foi embora. Os banhos são para ver se ela volta.',
        ],
        wrong: [
          [
            'caprichou no que seria cortado',
            'É um risco de quem dá brilho cedo demais. Do começo dele, porém, ninguém cortou nada. Falta é o resto.',
          ],
          [
            'atrasou a entrega',
            'Pode vir a acontecer. Por enquanto, o que lhe falta não é tempo: é a ideia.',
          ],
          ['deixou passar os erros', 'O começo está limpo até demais. O defeito dele é acabar.'],
          [
            'perdeu o gosto pelo assunto',
            'Quem toma três banhos atrás de uma ideia ainda gosta dela.',
          ],
        ],
      },
      {
        text: [
          '(…) Posso estar errada, claro. Talvez a escada da rua Sete seja segura, e os meus joelhos é que andem pessimistas. Há um jeito de saber. Amanhã, às seis da tarde, eu a subo com duas sacolas de laranjas. O engenheiro que a aprovou pode subir comigo. A sacola dele já está pronta.',
          source('Fim de um artigo escrito para este livro.'),
        ],
        q: 'A autora admite que pode estar errada e, com isso,',
        right: [
          'desafia quem pensa diferente',
          'A dúvida vira prova prática, com hora marcada e sacola para os dois.',
        ],
        wrong: [
          [
            'pede desculpas a alguém',
            'O tom é cortês com o engenheiro. Desculpas ela só pediria depois da subida.',
          ],
          [
            'adia uma decisão',
            '“Talvez” costuma servir para isso. Este vem com data: amanhã, às seis.',
          ],
          [
            'abandona a sua tese',
            'Ela a põe à prova. Quem desistiu de uma ideia não carrega laranjas por ela.',
          ],
          [
            'pede a opinião dos leitores',
            'Muitos artigos terminam perguntando. Este chama uma pessoa só, e pelo cargo.',
          ],
        ],
      },
      {
        text: [
          'Escrevi quarenta linhas, e chorei em doze, pelo fechamento da biblioteca de Bonito. O decreto existe: é de terça-feira, tem a assinatura do prefeito e põe a culpa no telhado. Hoje cedo fui levar flores à bibliotecária. Ela as pôs num copo, debaixo de um telhado inteirinho, e perguntou, com toda a delicadeza, se eu sabia quantos Bonitos há no Brasil. *Yara*',
          source('Retratação escrita para este livro. O decreto é inventado.'),
        ],
        q: 'Antes de publicar, Yara deixou de apurar',
        right: [
          'onde aconteceu',
          'Há Bonito na Bahia, em Mato Grosso do Sul, no Pará e em Pernambuco. Ela chorou pelo telhado de outro.',
        ],
        wrong: [
          ['quando aconteceu', 'Foi na terça, e a data estava certa.'],
          ['quem decidiu', 'Um prefeito assinou. Faltou ver de qual cidade.'],
          [
            'por que motivo',
            'O motivo é o telhado. O de lá devia mesmo estar ruim, e o daqui confundiu tudo.',
          ],
          [
            'com que documento',
            'O decreto é verdadeiro. Um documento autêntico também pode ser mal lido.',
          ],
        ],
      },
      {
        text: [
          'Prezados colegas, em 2019 entreguei um bolo de quatro andares no quarto andar de um edifício sem elevador. A noiva foi compreensiva, e sou grato a ela até hoje. O bolo chegou com dois. Desde então, antes de falar de recheio, pergunto pela escada. São dez segundos, e cabem em qualquer orçamento.',
          source('Publicação numa rede profissional, escrita para este livro.'),
        ],
        q: 'Nessa rede, a experiência pessoal em tom formal serve para',
        right: [
          'recomendar um cuidado',
          'O tropeço de um confeiteiro poupa o bolo dos outros. O “prezados colegas” diz a quem ele fala.',
        ],
        wrong: [
          [
            'apresentar um serviço',
            'Ele trabalha com bolos, e poderia anunciá-los. Só que fala a colegas, que fazem os seus.',
          ],
          ['agradecer a uma cliente', 'O agradecimento ocupa uma frase, por boa educação.'],
          [
            'pedir uma indicação',
            'Numa rede profissional isso é comum. Quem pede trabalho, porém, não começa pelos dois andares perdidos.',
          ],
          [
            'justificar um preço',
            'O orçamento entra na história para mostrar que perguntar não custa nada.',
          ],
        ],
      },
      {
        text: [
          'Petrônia, o seu parágrafo sobre a balsa tem quatro linhas no meu computador, e é um primor. Ontem o abri no telefone do meu sobrinho, na fila do banco. Virou um muro. Li em voz baixa, para não desanimar, e na metade chamaram a minha senha. Então o parti em três, no meio da mesma ideia. Não tirei uma palavra. Pode contar os tijolos. *Baltazar*',
          source('Mensagem escrita para este livro.'),
        ],
        q: 'O parágrafo foi dividido por causa',
        right: [
          'do tamanho da tela',
          'Quatro linhas largas são muitas linhas estreitas. O texto era o mesmo, e o muro também.',
        ],
        wrong: [
          [
            'da mudança de assunto',
            'É o motivo clássico de um parágrafo novo. Baltazar cortou no meio de uma ideia.',
          ],
          [
            'da leitura em voz alta',
            'Ele leu baixinho, para ganhar coragem. O susto veio antes, pelos olhos.',
          ],
          [
            'do limite de palavras',
            'Algumas redes têm um. Aqui as palavras continuam todas no lugar.',
          ],
          [
            'do destaque a uma frase',
            'Uma frase sozinha chama atenção. Nenhuma das três partes foi escolhida para isso.',
          ],
        ],
      },
      {
        text: [
          'O grupo de mensagens da nossa rua tem sessenta pessoas. Sei quem perdeu o gato, e não sei quem mora ao lado. Sei que tosse. A praça fica longe e tem três bancos. No quarto da minha avó há quatro cadeiras: numa dorme a roupa, outra está manca. Eram elas que apresentavam os vizinhos, toda noite, entre a janta e o sono. Uma rua se conhece quando se senta à vista dos outros.',
          source('Artigo escrito para este livro, sem a última frase.'),
        ],
        q: 'Que chamada para ação combina com a tese do artigo?',
        right: [
          'Ponha uma cadeira na calçada.',
          'A tese é que a rua se conhece sentada do lado de fora. O pedido cabe entre a janta e o sono.',
        ],
        wrong: [
          [
            'Doe a cadeira que sobra em casa.',
            'Sobram cadeiras no quarto da avó. Doadas, fariam falta justamente na calçada.',
          ],
          [
            'Conserte a sua cadeira quebrada.',
            'A manca agradeceria. Consertada e dentro do quarto, não apresenta ninguém.',
          ],
          [
            'Peça mais bancos para a praça.',
            'Seriam úteis, e longe. O artigo quer conhecer quem tosse ao lado.',
          ],
          [
            'Apresente-se no grupo da rua.',
            'Parece o caminho mais curto. O grupo já tem sessenta pessoas, e não resolveu.',
          ],
        ],
      },
      {
        text: [
          'Violeta ia escrever “O ônibus das sete” para o portal da cidade. Ele devia sair às seis, por causa dos feirantes. Antes de começar, ela passou duas manhãs no ponto. Feirante, nenhum: vão às quatro, de carroceria. Às sete chegam correndo as moças da padaria, com farinha no cabelo, e nem todas alcançam a porta. Na quinta-feira, saiu no portal “O ônibus das sete”. Pede que ele espere até as sete e dez.',
          source('Caso escrito para este livro.'),
        ],
        q: 'Com a pesquisa, o que mudou no artigo de Violeta?',
        right: [
          'A tese',
          'De “mais cedo” para “mais tarde”. Se ela tivesse escrito primeiro, defenderia quem nem estava lá.',
        ],
        wrong: [
          ['O assunto', 'Continua a ser a hora do ônibus.'],
          ['O título', 'É igual nas duas vezes. O que ele anuncia é que deu meia-volta.'],
          ['O público', 'Os passageiros eram outros, mas os leitores são os mesmos, os do portal.'],
          [
            'O gênero',
            'Duas manhãs de observação dariam uma reportagem. Ela ainda pede uma mudança: é artigo de opinião.',
          ],
        ],
      },
    ],
  },
} satisfies Section;
