/*
 * Builds the data for one unit of a Portuguese textbook and exports it as a single object, with no
 * logic of its own beyond a few helper calls. Two topics come in from sibling modules and take
 * their place in the unit by array order. The warm-up activities and the quiz are written inline,
 * and `statements`, `complete`, `source` and `figure` run once, when the module is first loaded,
 * so the object already holds their results. Quiz answers are judged against the passage in the
 * same question, which makes passage, options and explanations one block to edit together.
 */
import { figure, source, type Section } from '#book/write.ts';
import entrevista from './07-entrevista-e-podcast.ts';
import slides from './08-slides-e-mesa-redonda.ts';
import { complete, statements } from './pieces.ts';

/**
 * `satisfies Section` checks the shape without replacing the inferred type. The id `t07` is typed
 * again in both activity calls and inside `qt07`; nothing here derives one from another, so a
 * rename must touch all four. A `statements` row is claim, truth value, explanation; a `complete`
 * row is a sentence with `___`, then the answer, whose first letter must match the hint: “p” gives
 * `pauta`. In the quiz, `right` is one answer-and-reason pair and `wrong` lists four. Reasons
 * quote passage details: the slide caption's 28 points is what rules out “letras pequenas demais”,
 * so changing that number breaks the explanation.
 */
export default {
  id: 't07',
  title: 'Perguntar e apresentar',
  about: 'A pergunta boa estava dentro da resposta',
  topics: [entrevista, slides],

  curiosities: [
    'Estranhou a própria voz gravada? É normal. Por dentro, você também a ouve pelos ossos da cabeça, e eles a deixam mais grave. 🎧',
    'No Pará, quem pinta à mão o nome dos barcos se chama abridor de letras. Cada um tem a sua, e o porto inteiro reconhece. ⛵',
    'No século XVII, uma vela e um vidro pintado já punham fantasmas na parede. Era a lanterna mágica, avó do projetor. 👻',
    'Mesa redonda não tem cabeceira. Nas histórias do rei Artur, era assim que nenhum cavaleiro ficava acima do outro. ⚔️',
  ],

  activities: [
    statements(
      't07',
      [
        'Quem prepara bem a pauta consegue fazer a entrevista inteira sem improvisar.',
        false,
        'A pauta guarda o que se quer saber. A melhor pergunta costuma vir de uma resposta que ninguém previu.',
      ],
      [
        'Uma pergunta que se responde com “sim” pode ser a melhor da entrevista.',
        true,
        'Depois de meia hora de rodeios, um “foi o senhor?” bem colocado muda a história.',
      ],
      [
        'Num podcast, dá para deixar alguns segundos de silêncio de propósito.',
        true,
        'O silêncio dá tempo a quem ouve de fazer o que lhe pediram, ou de engolir o que escutou.',
      ],
      [
        'Ler em voz alta as frases do slide ajuda a plateia a acompanhar a fala.',
        false,
        'A plateia chega antes ao fim da frase e fica esperando. Descrever a imagem para quem não a vê é outra coisa, e faz falta.',
      ],
      [
        'Uma mesa-redonda pode terminar sem acordo e ter dado certo.',
        true,
        'A síntese também diz o que ficou em aberto, e o público sai sabendo onde mora a dúvida.',
      ],
    ),
    complete(
      't07',
      ['A lista do que se quer saber numa entrevista chama-se ___ (começa com “p”).', 'pauta'],
      [
        'No fim da mesa-redonda, a mediadora diz em poucas frases o que se resolveu e o que falta resolver. Ela faz a ___ (começa com “s”).',
        'síntese',
      ],
    ),
  ],

  quiz: {
    id: 'qt07',
    label: 'Entrevista, podcast e mesa-redonda',
    questions: [
      {
        text: [
          '— A senhora cozinha no barco há muito tempo?',
          '— Desde 1998. Nunca enjoei. Nunca!',
          '— E nas noites de vento?',
          '— (*Gira a aliança no dedo.*) Aí quem faz o café é o Amadeu. Eu me deito no chão e espero passar.',
          '— Passar o quê?',
          source('Entrevista escrita para este livro.'),
        ],
        q: 'A última pergunta dessa entrevista nasceu de',
        right: [
          'uma contradição entre duas respostas',
          'Ela nunca enjoou e, quando venta, deita-se até passar. As duas coisas não cabem no mesmo barco.',
        ],
        wrong: [
          [
            'uma palavra dita com insistência',
            'O “nunca” repetido chama a atenção. Só vira pergunta quando a resposta seguinte o desmente.',
          ],
          [
            'um gesto feito antes da resposta',
            'A aliança que gira mostra desconforto. A pergunta, porém, é sobre o que precisa passar.',
          ],
          [
            'um silêncio no meio da conversa',
            'Há uma pausa possível enquanto ela mexe na aliança, e a entrevistadora a deixa em paz.',
          ],
          [
            'um nome citado de passagem',
            'Amadeu faz o café e some. Sobre ele ninguém pergunta nada.',
          ],
        ],
      },
      {
        text: [
          '(*Uma chaleira apita.*) Essa é a chaleira da minha avó. Quando ela apitava, toda noite, minha avó olhava para a porta e dizia: “Quem chega atrasado…”.',
          '(*Quatro segundos de silêncio.*)',
          'Isso mesmo. Pois uma noite meu tio chegou na hora, e foi aí que começou a confusão.',
          source('Roteiro de podcast escrito para este livro.'),
        ],
        q: 'O roteiro põe quem ouve dentro do episódio ao levar essa pessoa a',
        right: [
          'completar uma frase deixada no ar',
          'O silêncio é a vez dela. “Isso mesmo” responde ao que ela pensou, seja o que for.',
        ],
        wrong: [
          [
            'repetir um som junto com quem fala',
            'A chaleira apita sozinha e serve para acender a cena.',
          ],
          [
            'reparar num objeto que tem em casa',
            'Quase todo mundo tem uma chaleira, mas esta é “da minha avó”, e fica na casa dela.',
          ],
          [
            'guardar uma escolha para o final',
            'Outros episódios fazem assim. Neste, a participação dura quatro segundos.',
          ],
          [
            'lembrar um caso da própria família',
            'A avó e o tio podem puxar lembranças. O roteiro não abre espaço para elas: segue com o tio.',
          ],
        ],
      },
      {
        text: [
          'Bom dia! O sal conserva o peixe porque tira a água dele. (*Pausa.*) Não, açúcar também serve. É o caso da geleia. (*Pausa.*) Boa, nisso eu não tinha pensado. O pote racha. (*Pausa.*) Prestem atenção, que esta é importante: depende do tamanho do gato.',
          source('Transcrição de uma gravação, feita para este livro.'),
        ],
        q: 'Essa aula foi posta na rede como se fosse podcast. Quem a ouve em casa fica de fora, porque o professor',
        right: [
          'responde a perguntas que não se ouvem',
          'O que fez o gato? A sala sabe. Bastava repetir cada pergunta ao microfone.',
        ],
        wrong: [
          [
            'cumprimenta alunos que estão presentes',
            'O “bom dia” serve a qualquer um, até a quem ouve à noite.',
          ],
          [
            'aponta para coisas que só a sala vê',
            'É um defeito comum nessas gravações. Aqui, peixe, geleia e pote são explicados com palavras.',
          ],
          [
            'espera que a turma termine uma tarefa',
            'As pausas parecem espera. O que vem depois delas mostra que alguém estava falando.',
          ],
          [
            'chama a atenção de quem se distraiu',
            '“Prestem atenção” destaca uma resposta, e o ouvinte de casa também pode obedecer.',
          ],
        ],
      },
      {
        text: [
          '(*Aos vinte minutos de gravação.*)',
          '— O quinto par furou na feira. O sexto furou na missa, e era azul. O sétimo…',
          '— Furou também?',
          '— Também.',
          '— E o casamento da sua irmã, como foi?',
          source('Entrevista escrita para este livro.'),
        ],
        q: 'Nesse momento da entrevista, a pergunta fechada serve para',
        right: [
          'encerrar um assunto que já rendeu',
          'Vinte minutos e sete pares depois, um “também” fecha o armário, e a conversa muda de rua.',
        ],
        wrong: [
          [
            'confirmar um dado antes de seguir',
            'Tem essa forma. Mas depois de seis furos o sétimo já não era dúvida.',
          ],
          [
            'obrigar o entrevistado a se definir',
            'Perguntas assim existem: “o senhor é contra ou a favor?”. Ninguém é contra um furo.',
          ],
          [
            'provocar uma lembrança escondida',
            'Para isso se usaria uma pergunta aberta. Desta só podia sair uma palavra.',
          ],
          [
            'preparar a pergunta que vem depois',
            'Nada do que ele respondeu levou ao casamento. Esse assunto entrou pela outra porta.',
          ],
        ],
      },
      {
        text: [
          figure('08-quiz-slide.svg', {
            alt: 'Um slide. No alto, em letras enormes: Amadeu, 20 anos de campo. Embaixo, em letras bem menores: Apitou, parou. Ao lado, o desenho de um apito.',
            caption: 'A menor letra desse slide tem 28 pontos.',
          }),
        ],
        q: 'Amadeu refez a palestra para que a turma saia lembrando uma regra: “Apitou, parou”. O novo slide falha porque',
        right: [
          'destaca o que menos importa',
          'O olho começa pelo maior, e o maior é o orador. A regra ficou de legenda.',
        ],
        wrong: [
          [
            'reúne ideias sem relação',
            'Nome, apito e regra pertencem ao mesmo assunto. O problema é quem manda nele.',
          ],
          ['repete o que ele vai dizer', 'São poucas palavras, e nenhuma delas tira a vez da voz.'],
          [
            'tem letras pequenas demais',
            'A regra parece miúda ao lado do nome. Com 28 pontos, porém, ela se lê do fundo da sala.',
          ],
          [
            'usa uma imagem alheia ao tema',
            'O apito é o próprio tema. Alheio era o leão da palestra antiga.',
          ],
        ],
      },
      {
        text: [
          '**Valdir:** O sino das cinco acorda a rua inteira. Que toque às sete.',
          '**Salete:** Às sete o meu pão já devia estar na mesa. Que toque às cinco, mais baixo.',
          '**Noé:** Quem puxa a corda sou eu. Com um pano no badalo, ele cochicha.',
          '**Mediadora:** Um quer dormir, a outra quer acordar, e o Noé tem um pano. Ninguém aqui falou em tirar o sino.',
          source('Mesa-redonda escrita para este livro.'),
        ],
        q: 'Com a sua fala, a mediadora',
        right: [
          'ressalta um ponto em que todos concordam',
          'O sino fica. Dito isso em voz alta, sobra discutir a hora e o volume.',
        ],
        wrong: [
          [
            'faz um convidado responder a outro',
            'Ela cita os três lado a lado, e não passa a palavra a nenhum.',
          ],
          [
            'traz de volta quem fugiu do assunto',
            'O pão e o pano parecem desvios, mas todos falavam do sino.',
          ],
          [
            'abre espaço a quem ainda não falou',
            'Noé é chamado pelo nome depois de já ter dado o seu palpite.',
          ],
          [
            'pede um exemplo do que foi dito',
            'Exemplos não faltavam: a rua, o pão e o badalo vieram sem pedido.',
          ],
        ],
      },
      {
        text: [
          '“Precisamos gravar as cantigas antigas”, disse Elvira. Ramon e Damiana aplaudiram. “São muitas”, lembrou a mediadora, “e dona Vilma sabe mais da metade. O gravador volta para o dono no domingo. Por onde vocês começam?” Pelas mais velhas, disse Elvira. Pelas mais curtas, disse Ramon. Damiana já tinha saído atrás de dona Vilma.',
          source('Cena escrita para este livro.'),
        ],
        q: 'O que fez os três convidados deixarem de concordar foi',
        right: [
          'um prazo',
          'Com o gravador só até domingo, é preciso escolher, e cada um escolhe de um jeito.',
        ],
        wrong: [
          [
            'um cálculo',
            '“Mais da metade” parece começo de conta. Com um ano pela frente, eles gravariam todas, e em paz.',
          ],
          [
            'um exemplo',
            'Dona Vilma é um caso concreto, mas sobre a importância dela não há briga.',
          ],
          ['um conceito', 'Ninguém perguntou o que é uma cantiga antiga. Seria outra boa faísca.'],
          [
            'um convite',
            'Damiana sai para buscar alguém depois que a discordância já tinha começado.',
          ],
        ],
      },
      {
        text: [
          'O nó eu ensino com a corda na mão, duas vezes, devagar. A rede pronta vai estar atrás de mim, com meu sobrinho dentro. Do convite do mês passado todos gostaram: riram, bateram palmas e apareceram na véspera. Eu ainda estava comprando o café.',
          source('Anotação escrita para este livro.'),
        ],
        q: 'Para convidar a turma para a nova oficina, Damiana pode mostrar um slide só. Ele deve trazer',
        right: [
          'a data do encontro',
          'Foi o que a voz não conseguiu fixar da outra vez. O resto estará ali, de corda e sobrinho.',
        ],
        wrong: [
          ['o desenho do nó', 'Bom para outra sala. Aqui as mãos dela já o mostram, em movimento.'],
          ['a foto da rede', 'A verdadeira estará pendurada atrás dela.'],
          [
            'o mapa do caminho',
            'Quem veio no dia errado acertou o endereço. Não foi o caminho que faltou.',
          ],
          [
            'a lista dos materiais',
            'Pode ser útil na oficina. O que deu errado no convite, porém, foi outra coisa.',
          ],
        ],
      },
      {
        text: [
          'Dos quarenta minutos com o homem dos guarda-chuvas, ficam três coisas. O cabo quebra antes do pano. Ninguém vem buscar o conserto em dia de sol. E o guarda-chuva dele, pendurado na porta, tem um furo. Se é esquecimento ou propaganda, ele e a mulher ainda discutem.',
          source('Texto escrito para este livro.'),
        ],
        q: 'Pelo que faz com a conversa gravada, esse texto é',
        right: [
          'uma síntese do que se ouviu',
          'Quarenta minutos viraram três pontos, e o último continua em aberto.',
        ],
        wrong: [
          [
            'uma pauta para a entrevista',
            'A pauta também vem em pontos. Ela é feita antes, e estes já têm resposta.',
          ],
          [
            'um roteiro para a gravação',
            'Faltam os sons e as falas na ordem em que seriam ouvidos.',
          ],
          [
            'uma transcrição da conversa',
            'Nela estariam as palavras dele, uma por uma. Aqui fala quem escutou.',
          ],
          [
            'uma chamada para o episódio',
            'O furo desperta vontade de ouvir. Mas uma chamada esconderia o que este texto entrega.',
          ],
        ],
      },
      {
        text: [
          '— Por que a chamam de Faísca?',
          '— Foi meu irmão que inventou, no tempo em que eu saía do canhão do circo.',
          '— Ele ainda a chama assim?',
          '— Só quando quer alguma coisa. Agora é ver o mar. Prometi levá-lo.',
          '— E quando vocês vão?',
          source('Entrevista escrita para este livro.'),
        ],
        q: 'Que assunto a entrevistada ofereceu, e a entrevistadora deixou passar?',
        right: [
          'O emprego',
          'Ela era disparada de um canhão, e a pergunta seguinte foi sobre o apelido.',
        ],
        wrong: [
          ['O apelido', 'Abre a entrevista e ainda volta na segunda pergunta.'],
          ['O irmão', '“Ele ainda a chama assim?” é uma pergunta sobre ele.'],
          ['A promessa', 'A entrevistadora quer saber quando será cumprida.'],
          ['A viagem', 'É dela que trata a última pergunta.'],
        ],
      },
    ],
  },
} satisfies Section;
