/*
 * Builds a Portuguese-language lesson on English pronouns as one nested value and exports the
 * result of passing it to topic. The module has no functions or mutable state of its own;
 * importing it evaluates the inner helper calls first, so their results are already in place when
 * topic receives the object. The reading sets up the material that later sections lean on: Morag's
 * note supplies the examples for the figure and the explanations, and the pronoun table is what
 * several task hints send the learner back to. Games, sentence building, open tasks and a quiz
 * then practise the same distinctions.
 */
import { callout, figure, heading, list, source, table, topic } from '#book/write.ts';
import { game, lab, pairs, sentence, statements, task, vocabulary } from './pieces.ts';

export default topic({
  id: 't7',
  title: 'Pronomes',
  skills: ['EM13LGG403'],
  reading: [
    '*She is forty years old and has never walked.* Quem é ela?',
    'Em St. John’s, no Canadá, a charada não chega à segunda colher de sopa. É um barco. Coisa costuma ser *it*, mas quem passa a vida dentro de um barco às vezes o chama de *she*, como quem fala de uma tia.',
    'Foi lá que Morag escreveu dois papéis no mesmo minuto: um bilhete para a vizinha, trancada do lado de fora, e um cartão-postal para Porto Acre. Trocou os dois. A vizinha achou na porta uma vista do porto, com beijos. O bilhete está na gaveta de dona Nonata.',

    heading('O bilhete que faltou na porta'),
    callout(
      'Dear Maeve,',
      'I have your key, and you have mine. So open our front door with it. Yours is on a [[hook|gancho]] in the kitchen, next to Callum’s. Don’t take his! It’s for his bike.',
      'Someone left their boots here. The cat is in one of them. She chose it herself. If the owner comes back, they can have some soup and the other boot.',
      'I’m at the [[harbour|porto]] with Murdo. We are painting our boat, and he can’t turn her by himself. If you have a [[brush|pincel]], bring it. Ours are hard as wood.',
      'Morag',
    ),
    source('Bilhete escrito para este livro.'),
    'Como Maeve entra em casa? Ache a resposta antes de continuar. Há três palavras miúdas no caminho.',
    '*Mine* é a chave da Morag, e está no bolso de Maeve. *It* é essa mesma chave: com ela se abre a casa da Morag. *Yours* é a que Maeve procura, pendurada na cozinha. Quem confunde uma das três almoça na calçada.',

    heading('Para onde aponta'),
    '*Mine, it* e *yours* são **pronomes** (*pronouns*). Eles poupam o nome, e o leitor vai buscá-lo. O nome que ficou para trás é o **antecedente**, e o caminho até ele é a **referência pronominal** (*pronominal reference*).',
    figure('07-bilhete.svg', {
      alt: 'Três frases do bilhete, com setas. “Their” aponta para “someone”, “them” para “boots”, “she” para “cat”, “it” para “one” e “herself” para “she”. Ao lado, um gato dorme dentro de uma bota.',
      caption: 'Cada seta volta na leitura.',
    }),
    'Às vezes a seta tem dois alvos: *Murdo told Callum that his soup was cold.* De quem era a sopa? A frase é **ambígua**. O remédio é repetir o nome.',

    heading('Cada um no seu lugar'),
    table(
      ['Sujeito', 'Objeto', 'De quem é'],
      ['[[I|eu]]', 'me', 'my, mine'],
      ['[[you|você, vocês]]', 'you', 'your, yours'],
      ['[[he|ele]]', 'him', 'his, his'],
      ['[[she|ela]]', 'her', 'her, hers'],
      ['[[it|ele ou ela, para coisa ou bicho]]', 'it', 'its'],
      ['[[we|nós]]', 'us', 'our, ours'],
      ['[[they|eles, elas]]', 'them', 'their, theirs'],
    ),
    'O **sujeito** vem antes do verbo. O **objeto** vem depois dele, ou de uma preposição: *She sees us. Come with me.*',
    'Na última coluna, a primeira palavra é um **adjetivo possessivo** e precisa da coisa ao lado: *my key*. A segunda, o **pronome possessivo**, já a engoliu: *mine*. As duas olham para o dono. *Her boat* é o barco dela, *his boat* é o dele, e o barco não muda nada.',
    'E *its* não leva apóstrofo. *It’s* é *it is*.',

    heading('Os que voltam'),
    'Os **reflexivos** (*reflexive pronouns*) terminam em *-self*, ou em *-selves* quando há mais de uma pessoa: *myself, yourself, himself, herself, itself, ourselves, yourselves, themselves*. Fazem três serviços:',
    list(
      'a ação volta a quem a fez: *He cut himself*, ele se cortou;',
      'reforço: *She chose it herself*, foi ela mesma que escolheu;',
      'com *by*, sozinho: *He can’t turn her by himself*.',
    ),
    callout(
      'De quem são as botas?',
      'De uma pessoa só, e Morag escreveu *their boots*. Ela não sabe se foi um homem ou uma mulher. Para isso o inglês tem, há séculos, o **they singular**. Há também quem prefira ser chamado assim, e não de *he* ou *she*. O verbo não muda: *they are*.',
    ),
    callout(
      'A carta azul',
      'You gave it to me through a little window, and I never learned your name.',
      '*It* chega aqui sem antecedente. Ele ficou em outra folha, das que já se soltaram: volte até achá-lo. *You* e *your* são a moça do envelope, e pronome nenhum substitui um nome que nunca se soube. Que janela era essa, a folha não conta.',
    ),
    vocabulary(7, {
      key: 'Chave.',
      hook: 'Gancho. O do pescador é o anzol.',
      boot: 'Bota.',
      brush: 'Pincel. Também é escova.',
      harbour: 'Porto. Nos Estados Unidos se escreve harbor, e neighbour vira neighbor.',
      someone: 'Alguém.',
      hard: 'Duro. Também é difícil.',
      'to choose': 'Escolher. No passado, chose.',
      'by herself': 'Sozinha, sem ajuda.',
    }),
  ],

  parts: [
    {
      title: '🎮 Jogos',
      reading: [
        game(
          't7-pronomes',
          {
            title: '🎯 Quem cabe na lacuna?',
            instruction: 'Escolha o pronome que completa a frase.',
            cup: 6,
            item: 'Frase',
          },
          [
            'My sister is awake. ___ hears every boat.',
            ['She', 'Her', 'Hers', 'Herself', 'It'],
            '‘She’ é o sujeito: é ela quem ouve. “Her” viria depois do verbo.',
            '💡 Dica: sujeito, no lugar de “my sister”.',
          ],
          [
            'I’m on the stairs with one shoe. Wait for ___!',
            ['me', 'I', 'my', 'mine', 'myself'],
            '‘Me’ é o objeto, e vem depois da preposição “for”. “I” só serve de sujeito.',
            '💡 Dica: objeto, quem está na escada.',
          ],
          [
            'Your cup is clean. ___ has a fish in it.',
            ['Mine', 'My', 'Me', 'I', 'Myself'],
            '‘Mine’ vale por “my cup”. “My” ainda esperaria a palavra “cup”.',
            '💡 Dica: a minha, sem repetir “cup”.',
          ],
          [
            'The old hotel lost ___ roof in the storm.',
            ['its', 'it’s', 'it', 'itself', 'they'],
            '‘Its’ diz de quem é o telhado: do hotel. “It’s”, com apóstrofo, é “it is”.',
            '💡 Dica: possessivo de uma coisa.',
          ],
          [
            'Ewan fell off a chair and hurt ___.',
            ['himself', 'he', 'his', 'herself', 'hisself'],
            '‘Himself’ é o reflexivo: quem caiu foi quem se machucou. “Hisself” não entra no inglês padrão.',
            '💡 Dica: a ação volta para ele.',
          ],
          [
            'My brother and ___ paint the doors.',
            ['I', 'me', 'my', 'mine', 'myself'],
            '‘I’ é sujeito, mesmo acompanhado. Tire o irmão: “I paint”, e não “me paint”.',
            '💡 Dica: metade de um sujeito de duas pessoas.',
          ],
          [
            'Nobody helped the children. They made the soup ___.',
            ['themselves', 'theirselves', 'them', 'they', 'their'],
            '‘Themselves’ reforça: foram elas mesmas. “Theirselves” não entra no inglês padrão.',
            '💡 Dica: reforço, no plural.',
          ],
          [
            'Our neighbours are at sea, and ___ dog sleeps here.',
            ['their', 'they', 'them', 'theirs', 'they’re'],
            '‘Their’ acompanha “dog”. “Theirs” ficaria sozinho, sem o cachorro ao lado.',
            '💡 Dica: possessivo, o cachorro deles.',
          ],
        ),
        pairs(7, {
          'I / me': 'eu / me, mim',
          'he / him': 'ele / o, lhe',
          'she / her': 'ela / a, lhe',
          'we / us': 'nós / nos',
          'they / them': 'eles, elas / os, as, lhes',
          'my / mine': 'meu, minha / o meu, a minha',
          'their / theirs': 'deles, delas / o deles, o delas',
          myself: 'eu mesmo, eu mesma',
        }),
        statements(7, {
          true: [
            [
              '“You” serve para uma pessoa e para uma sala cheia.',
              '“You are late” pode ser com um aluno ou com trinta. Só a situação conta.',
            ],
            [
              '“Her” tem dois serviços: é objeto e é possessivo.',
              '“I see her” é eu a vejo. “Her boat” é o barco dela.',
            ],
            [
              'O pronome “it” pode ser uma panela, um peixe e até o tempo que faz.',
              '“It is on the stove”, “it swims”, “it is cold today”.',
            ],
          ],
          false: [
            [
              'Para falar de si com educação, troca-se “I” por “myself”: “Myself am tired.”',
              'O sujeito é “I”: “I am tired.” A educação fica por conta do resto da frase.',
            ],
            [
              '“It’s” mostra de quem é a coisa, e “its” quer dizer “it is”.',
              'É o contrário: “The dog wants its bone. It’s hungry.”',
            ],
          ],
        }),
      ],
    },
  ],

  activities: [
    lab(
      7,
      sentence(
        'She has my key, and I have hers.',
        'Ela está com a minha chave, e eu estou com a dela.',
        ['ele', 'nossa', 'dele', 'porta'],
        [
          'hers',
          'hers = a dela',
          '“She” e “I” são sujeitos. “My” acompanha a chave, e “hers” já vale por “her key”.',
          'My soup is hot. Hers is cold.',
          'This hat is hers.',
        ],
      ),
      sentence(
        'We painted our boat, and they painted theirs.',
        'Nós pintamos o nosso barco, e eles pintaram o deles.',
        ['vocês', 'nossa', 'dele', 'venderam'],
        [
          'theirs',
          'theirs = o deles',
          '“We” e “they” são sujeitos. “Our” tem o barco ao lado, e “theirs” dispensa repeti-lo.',
          'Our house is red. Theirs is blue.',
          'The dog is theirs.',
        ],
      ),
      sentence(
        'He cut himself with his knife, and she gave him tea.',
        'Ele se cortou com a faca dele, e ela lhe deu chá.',
        ['dela', 'nos', 'garfo', 'pediu'],
        [
          'himself',
          'himself = se, a si mesmo',
          'A ação volta para “he”. Já “him” é outro caminho: o chá vai dela para ele. “His” diz de quem é a faca.',
          'He sees himself in the window.',
          'She sees him in the window.',
        ],
      ),
      sentence(
        'It is late, and the dog wants its bed.',
        'É tarde, e o cachorro quer sua cama.',
        ['cedo', 'nossa', 'gato', 'tem'],
        [
          'its',
          'its = seu, dele',
          'O primeiro “it” é só a hora, e em português some. “Its” diz que a cama é do cachorro.',
          'The bird is in its nest.',
          'It is early.',
        ],
      ),
      sentence(
        'Someone forgot their boots, and our cat sleeps in them.',
        'Alguém esqueceu as botas, e nosso gato dorme dentro delas.',
        ['ninguém', 'deles', 'fora', 'come'],
        [
          'their',
          'their = de alguém que não se sabe quem é',
          'É o they singular: uma pessoa, talvez homem, talvez mulher. “Them” são as botas, e “our” acompanha o gato.',
          'Someone left their umbrella.',
          'Everybody has their own cup.',
        ],
      ),
    ),
  ],

  questions: [
    task(
      'De que lado do verbo',
      '“Murdo calls Maeve. Maeve doesn’t hear Murdo. The dog hears Murdo and Maeve.” Reescreva as três frases em inglês sem nenhum nome de gente. Depois conte como escolheu entre “he” e “him”.',
      'Sublinhe o verbo e veja quem está antes e quem está depois dele. A tabela do conteúdo tem uma coluna para cada lado.',
      '“Priya helps the twins. The twins thank Priya.” fica “She helps them. They thank her.” As mesmas pessoas trocaram de lado, e por isso trocaram de pronome.',
    ),
    task(
      'Um it que não é nada',
      '“It is late, and it is snowing. The dog has a bone. It belongs to the cat.” Só um desses “it” tem antecedente. Qual é? E o que o português faz com os outros dois?',
      'Pergunte a cada “it”: quem? Se ninguém responde, ele fala da hora, do dia ou do tempo que faz.',
      '“It is Monday. My bike is new, but it is slow.” O segundo “it” é a bicicleta. O primeiro é só o dia: em português se diz “é segunda”, sem pronome. Um bicho com nome costuma ser “he” ou “she”. De um bebê desconhecido ainda se ouve “it”, e os pais podem não achar graça.',
    ),
    task(
      'Uma xícara a menos',
      '“This is my cup, and that is your cup. Her cup is red, and our cups are blue. Their cup is broken.” Escreva de novo, deixando a palavra “cup” só na primeira vez.',
      'Quando a coisa some, o possessivo muda de forma. Procure na última coluna da tabela a palavra que anda sozinha.',
      '“His hat is old, but my hat is older.” Sem o segundo chapéu: “His hat is old, but mine is older.”',
    ),
    task(
      'Três serviços de um espelho',
      '“Maeve fell and hurt herself. Ewan cooked the soup himself. The baby eats by herself.” O que o reflexivo faz em cada frase?',
      'Tire o reflexivo e leia de novo. Em uma das frases falta alguém, em outra só se perde a força, e na outra não se sabe mais se houve ajuda.',
      '“I talk to myself”: a conversa sai de mim e volta para mim. “The captain himself opened the door”: foi ele em pessoa, que surpresa. “We live by ourselves”: não mora mais ninguém conosco.',
    ),
    task(
      'Quatro setas',
      '“Callum’s grandmother has a red canoe. She keeps it in the kitchen, because the garden is full of cats. They never ask her for permission.” Para onde apontam “She”, “it”, “They” e “her”?',
      'Copie a passagem com espaço entre as linhas e desenhe as setas. Se duas palavras disputam uma seta, ponha cada uma no lugar do pronome e veja qual história faz sentido.',
      '“The gulls follow Murdo home. He feeds them, and his wife counts the plates.” “He” e “his” voltam para Murdo. “Them” volta para “the gulls”: ninguém dá de comer à casa.',
    ),
    task(
      'Um dia no farol',
      'Invente uma pessoa que mora num farol (“lighthouse”) e escreva em inglês cinco frases sobre um dia dela. Use um pronome de cada tipo: sujeito, objeto, possessivo e reflexivo.',
      'Comece com o nome da pessoa e uma ação. A partir da segunda frase, o nome descansa e os pronomes trabalham.',
      '“Ewan is a baker. His oven is older than he is, and he talks to it every night. He makes the bread himself. The neighbours buy it from him.” Sujeito: he. Objetos: it, him. Possessivo: his. Reflexivo: himself.',
    ),
    task(
      'O barco de quem?',
      '“Maeve called Morag because her boat was on the radio.” O barco é de quem? Escreva em inglês duas versões, uma para cada resposta, em que ninguém precise perguntar.',
      'Decida primeiro a dona. Depois mude a frase o mínimo: um nome no lugar do pronome costuma bastar.',
      '“Murdo told Callum that he was late.” Se o atrasado é Callum: “You are late, Callum,” said Murdo. Se é Murdo: “I’m late,” Murdo told Callum.',
    ),
  ],

  quiz: {
    id: 'quizT7Container',
    questions: [
      {
        text: [
          'My grandmother [[knits|tricota]] red [[gloves|luvas]] for all the neighbours. The neighbours lose everything: hats, dogs, boats. But the gloves always come home. The snow here is deep and white, and **they** are easy to see.',
          source('Texto escrito para este livro.'),
        ],
        q: 'Na última frase, “they” retoma',
        right: [
          'as luvas',
          'Vermelho na neve se vê de longe: por isso elas sempre voltam para casa.',
        ],
        wrong: [
          [
            'os vizinhos',
            'São os donos distraídos. O texto não diz que alguém os procure na neve.',
          ],
          ['os chapéus', 'Estão na lista do que se perde, e ninguém conta que voltem.'],
          ['os cachorros', 'Também se perdem. Da cor deles não se sabe.'],
          ['os barcos', 'Um barco é grande, mas aqui entra só na lista dos perdidos.'],
        ],
      },
      {
        text: [
          'Callum, your aunt Morag is at the front door with an enormous fish. Your grandfather is asleep, and the dog is very interested. Please open the door. Take the fish first, and then you can kiss ______. Be quick!',
          source('Mensagem escrita para este livro.'),
        ],
        q: 'Que pronome completa a mensagem?',
        right: ['her', 'Quem espera um beijo é a tia. Depois do verbo “kiss”, “she” vira “her”.'],
        wrong: [
          ['him', 'Seria o avô, que dorme e não está à porta.'],
          ['it', 'Callum beijaria o peixe. A mensagem manda tirá-lo do caminho antes.'],
          ['us', 'Quem escreve não está chegando de lugar nenhum.'],
          ['them', 'À porta há uma pessoa só. O resto da visita é peixe.'],
        ],
      },
      {
        text: [
          'Dear Ewan, There are two coats on our chair. Callum says the green one is his, and it has fish in the pocket, so I believe him. The blue one is too big for me, and Maeve never wears blue. Last night you walked home in your shirt, in the snow, singing. I think the blue one is ______.',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'Que palavra completa o bilhete?',
        right: [
          'yours',
          'Ewan saiu na neve só de camisa. “Yours” vale por “your coat”, sem repetir o casaco.',
        ],
        wrong: [
          ['mine', 'Quem escreve experimentou: é grande demais.'],
          ['his', 'O de Callum é o verde, com peixe no bolso.'],
          ['hers', 'Seria de Maeve, que não usa azul.'],
          ['ours', 'Os casacos estão na cadeira deles. Isso não os torna donos.'],
        ],
      },
      {
        text: [
          table(
            ['Where', 'The sign says'],
            ['Kitchen', 'Our guests make their tea theirselves.'],
            ['Bathroom', 'The lamp turns hisself off.'],
            ['Stairs', 'There is ice here. Look after yourself.'],
            ['Door', 'Myself am in the garden. Ring twice.'],
            ['Garden', 'The dog has his own cook. Don’t feed himself.'],
          ),
          source('Avisos de uma pousada inventada para este livro.'),
        ],
        q: 'O dono da pousada gosta de reflexivos e acertou um, pelo inglês padrão. Em qual aviso?',
        right: [
          'No da escada',
          '“Look after yourself” é “cuide-se”. O reflexivo pode, sim, vir depois de uma preposição.',
        ],
        wrong: [
          ['No da cozinha', 'A ideia é boa, a forma não: seria “themselves”.'],
          ['No do banheiro', 'A lâmpada se apaga, e a palavra seria “itself”.'],
          ['No da porta', 'Reflexivo não é sujeito: “I am in the garden.”'],
          ['No do jardim', 'Quem daria comida é o hóspede, e não o cachorro: “Don’t feed him.”'],
        ],
      },
      {
        text: [
          'I come to this town every June with my camera. In Gull Lane, everybody paints ______ own front door. The doors are a hundred years old, but ______ paint is always new. On a rainy morning, ______ look like small suns.',
          source('Texto escrito para este livro.'),
        ],
        q: 'Que sequência completa o texto?',
        right: [
          'their · their · they',
          '“Everybody” pede o they singular. Depois, a tinta é das portas, e são as portas que brilham.',
        ],
        wrong: [
          ['our · its · it', 'Quem escreve é visitante, e as portas são muitas.'],
          ['our · their · they', '“Our” incluiria o visitante. A porta dele fica em outra cidade.'],
          ['their · its · it', '“Its” e “it” serviriam para uma porta só.'],
          ['our · its · they', 'Só a última palavra cabe: “they look”.'],
        ],
      },
      {
        text: [
          '1. Maeve and I are on the blue ferry.',
          '2. Murdo drew us a map of the island.',
          '3. It has his nose, so I know he drew it himself.',
          '4. A [[gull|gaivota]] sits between us and reads it.',
          '5. Please keep some soup for Maeve and I.',
          source('Cartão-postal escrito para este livro.'),
        ],
        q: 'Pelo inglês padrão, em qual das frases há um pronome fora do lugar?',
        right: [
          'Na frase 5',
          'Depois de “for” vem objeto: “for Maeve and me”. Sem Maeve, seria “for me”.',
        ],
        wrong: [
          ['Na frase 1', 'Ali “Maeve and I” é o sujeito, e está certo.'],
          ['Na frase 2', '“Drew us a map” é “desenhou para nós um mapa”: objeto depois do verbo.'],
          ['Na frase 3', 'Há uma fila de pronomes, e cada um está no seu posto.'],
          ['Na frase 4', 'Depois da preposição “between” cabe mesmo “us”.'],
        ],
      },
      {
        text: [
          'Maeve was not at home, but the soup was on the stove, in the big green pot. Morag looked for a spoon. There was a note: “All the spoons are in my boat. Sorry!” So Morag took off **her** gloves, held the pot with two hands and drank **it** all.',
          source('Texto escrito para este livro.'),
        ],
        q: 'Na última frase, “her” e “it” retomam, nesta ordem,',
        right: [
          'Morag e a sopa',
          'Morag tira as próprias luvas. A panela está mais perto de “it”, mas não se bebe.',
        ],
        wrong: [
          ['Morag e a panela', 'A panela é a palavra mais próxima. O verbo “drank” a descarta.'],
          ['Maeve e a sopa', 'Maeve é a dona da sopa. Ela não estava lá com suas luvas.'],
          [
            'Maeve e a panela',
            'Junta a dona da sopa, que tinha saído, ao que Morag apenas segurou.',
          ],
          ['Morag e a colher', 'A colher foi procurada e não achada.'],
        ],
      },
      {
        text: [
          'At midnight we heard music in the boat [[shed|galpão]]. My mother took the lamp, I took a spoon, and my sisters took my arm. Inside there were two cups of tea, two chairs and a radio. And there was my little brother, dancing ______, with a [[broom|vassoura]] in his arms.',
          source('Cena escrita para este livro.'),
        ],
        q: 'Que expressão completa a cena?',
        right: [
          'by himself',
          'Há dois de tudo, e uma vassoura faz o par. De gente, só o irmão: estava sozinho.',
        ],
        wrong: [
          ['by myself', 'Quem narra veio com a família inteira, e com uma colher.'],
          ['by herself', 'A mãe segura a lâmpada. Não é dela que a frase fala.'],
          ['by ourselves', 'A família estava junta, do lado de fora da dança.'],
          ['by themselves', 'As duas xícaras fazem pensar num casal. O par era a vassoura.'],
        ],
      },
      {
        text: [
          'Murdo gave the boat key to Morag. She put it in Callum’s coat, because his pockets have no holes. Callum lent the coat to Ewan, and he left it at Maeve’s house. This morning Maeve is at the market. It is snowing, and she is [[wearing|vestindo]] it.',
          source('Texto escrito para este livro.'),
        ],
        q: 'Siga os pronomes. Com quem está agora a chave do barco?',
        right: [
          'Com Maeve',
          '“She is wearing it”: ela veste o casaco, e a chave continua no bolso.',
        ],
        wrong: [
          ['Com Murdo', 'Foi o primeiro a ter a chave, e o primeiro a passá-la adiante.'],
          ['Com Morag', '“She put it” é ela, guardando a chave no casaco de outro.'],
          ['Com Callum', 'O casaco é dele, mas foi emprestado com o que havia no bolso.'],
          ['Com Ewan', 'Ele levou o casaco e o esqueceu em outra casa.'],
        ],
      },
      {
        text: [
          'Dear Ewan, Thank you for the photo! That is my old hat, and those are my brother’s ears. For twenty years, Maeve and ______ sold fish on that corner. People came for the stories, and some of them took a fish home too.',
          source('Carta escrita para este livro.'),
        ],
        q: 'Que palavra completa a carta, e por quê?',
        right: [
          '“I”, porque pratica a ação',
          'Maeve e quem escreve vendiam peixe: são o sujeito. O “for” do começo pertence a “twenty years”.',
        ],
        wrong: [
          [
            '“me”, porque recebe a ação',
            'O que se vendia era o peixe. Ninguém vendeu quem escreve.',
          ],
          [
            '“me”, porque segue uma preposição',
            'Há um “for” por perto, mas ele já tem companhia: os vinte anos.',
          ],
          [
            '“my”, porque acompanha um nome',
            'Depois da lacuna vem um verbo, “sold”, e não uma coisa possuída.',
          ],
          ['“mine”, porque dispensa o nome', 'Seria “Maeve e o meu”. O meu quê?'],
        ],
      },
    ],
  },
});
