/*
 * Builds the section that runs from colonial literature to Indigenous authorship, joining two
 * separately written topics under one set of exercises and one ten-question quiz. Topic order
 * follows the array, colonia before quemConta, and the activities draw on both, from the 1836
 * start of the national era to the decolonial view. Seven questions rest on an invented passage
 * closed by a source() credit, with verse() wrapping the poems line by line; the other three ask
 * directly and have no text. Everything is evaluated once at import and exported as data, with no
 * state kept between the parts.
 */
import { source, verse, type Section } from '#book/write.ts';
import colonia from './19-colonia-e-nacao.ts';
import quemConta from './20-quem-conta-o-brasil.ts';
import { complete, statements } from './pieces.ts';

/**
 * Dates have to agree across activities and quiz: 1822 to 1836 gives the “catorze anos” of the
 * first statement and the “mais catorze” of the first question, and 1865 falls 29 years after
 * 1836, hence “trinta anos”. The second complete entry lists two words, “fundação” and “origem”,
 * because both fit “mito de ___”. Order inside text carries meaning: the lighthouse note follows
 * the poem, since the question asks how it changes the reading, from 30 June as the last night of
 * work to 1 July, when the light runs itself. Feedback on the moon poem names “lição 26” as fixed
 * text, so renumbering lessons means editing it by hand.
 */
export default {
  id: 't19',
  title: 'O Brasil contado',
  about: 'De quem era a voz, e de quem era a terra',
  group: 'Os livros e quem os lê',
  topics: [colonia, quemConta],

  curiosities: [
    'Em 1863, um relatório oficial declarou que já não havia indígenas no Ceará. Os Tremembé e os Tapeba, entre outros, estão lá até hoje. 🪶',
    'O programa de rádio “A Voz do Brasil” abre com uma ópera inspirada em “O guarani”, de Alencar. Carlos Gomes a estreou em Milão, em 1870. 📻',
    'Se você conhece uma Iracema, um Peri ou um Ubirajara, agradeça a Alencar. Um romance também serve de livro de nomes. 👶',
    'Em Fortaleza, Iracema é praia e tem mais de uma estátua. Há gente de carne e osso com menos endereço. 🗿',
  ],

  activities: [
    statements(
      't19',
      [
        'O Brasil já era independente havia catorze anos quando saiu o livro que costuma abrir a era nacional da sua literatura.',
        true,
        'De 1822 a 1836. A Independência teve data marcada; a literatura chegou sem pressa.',
      ],
      [
        'Alencar explicou em nota que tinha formado o nome “Iracema” com as letras de “América”.',
        false,
        'A explicação dele é “lábios de mel”. As letras trocadas foram um achado de leitores, bem mais tarde.',
      ],
      [
        'Os pré-modernistas formaram um grupo com ideias em comum, que preparou a Semana de 1922.',
        false,
        'Eram autores muito diferentes, sem grupo nem manifesto. Quem os reuniu foi o nome, dado depois.',
      ],
      [
        'Um leitor de 1865 podia chorar por Iracema e não querer saber dos indígenas do seu tempo.',
        true,
        'A heroína vivia num passado distante e não pedia terra a ninguém. Os vivos pediam.',
      ],
      [
        'A perspectiva decolonial reconta a mesma história e transforma em vilões os antigos heróis.',
        false,
        'Trocar os papéis mantém o teatro. Ela muda o lugar de onde se olha e as palavras com que se conta.',
      ],
    ),
    complete(
      't19',
      [
        '“Antes da tua vela… Antes do teu mapa…”: essa repetição no começo dos versos é uma ___.',
        'anáfora',
      ],
      [
        'A história de Iracema, Martim e Moacir explica de onde teria nascido um povo: é um mito de ___.',
        'fundação',
        'origem',
      ],
    ),
  ],

  quiz: {
    id: 'qt19',
    label: 'Da literatura colonial à autoria indígena',
    questions: [
      {
        q: 'A era nacional da literatura brasileira costuma ser contada a partir de',
        right: [
          '1836, com um livro de poemas',
          '“Suspiros poéticos e saudades”, de Gonçalves de Magalhães, abre o Romantismo no Brasil.',
        ],
        wrong: [
          [
            '1500, com uma carta ao rei',
            'A carta de Caminha abre a era colonial. O rei era o de Portugal.',
          ],
          [
            '1822, com a Independência',
            'O país mudou nesse ano. Os livros levaram mais catorze para se mudar também.',
          ],
          [
            '1865, com um romance',
            '“Iracema” é uma das obras mais conhecidas dessa era, que já ia pelos trinta anos.',
          ],
          [
            '1922, com uma semana de arte',
            'A Semana abre o Modernismo. Foi uma reforma na casa, e não a mudança.',
          ],
        ],
      },
      {
        text: [
          'Nasceu numa cabana sem porta, e chamaram-na Alva, que é a luz de antes do sol. Cresceu bela e calada. Na manhã da batalha, quando os dois exércitos ainda mal se viam, postou-se no meio da ponte com uma lanterna. Ninguém atirou. Os generais conversaram. O sol subiu, e todos a procuraram para agradecer. Na ponte havia só a lanterna, acesa, que quase não se enxergava na claridade.',
          source('Trecho escrito para este livro, à moda romântica.'),
        ],
        q: 'Como em muitas heroínas românticas, o nome é um símbolo. O de Alva anuncia',
        right: ['o seu destino', 'A alva mostra o caminho e some quando o sol chega. Ela também.'],
        wrong: [
          ['a sua origem', 'A origem está na cabana sem porta. O nome olha para a frente.'],
          ['a sua beleza', 'Ela é bela, e a luz também. Isso não explica a ponte vazia.'],
          [
            'a sua coragem',
            'É preciso muita para parar dois exércitos. A palavra “alva” não fala dela.',
          ],
          ['o seu silêncio', 'Alva é calada. A madrugada, com tantos pássaros, nem tanto.'],
        ],
      },
      {
        text: [
          'Morri numa quarta-feira, de sopa quente e pressa. O enterro foi bonito. O prefeito leu, comovido, o meu discurso da ponte, que as crianças sabem de cor. Como ninguém mais me convida para jantar, aproveito e conto: quem o escreveu foi a minha cunhada, numa noite, em troca de um par de sapatos. Os sapatos apertavam.',
          source('Trecho escrito para este livro.'),
        ],
        q: 'Sem mais nada a perder, o narrador morto aproveita para',
        right: [
          'confessar uma fraude',
          'O discurso que lhe deu fama era de outra pessoa. Em vida, a verdade lhe custaria os jantares.',
        ],
        wrong: [
          [
            'criticar o prefeito',
            'O prefeito leu e se comoveu. Foi enganado junto com as crianças.',
          ],
          [
            'vingar-se da cunhada',
            'Ela fica até maior na história. Quem encolhe é ele, com os sapatos.',
          ],
          ['despedir-se da cidade', 'Pelo tom, poderia ser. Ele, porém, não diz adeus a ninguém.'],
          [
            'agradecer a homenagem',
            'Ele achou o enterro bonito. Agradecer o discurso seria levar a fraude para a outra vida.',
          ],
        ],
      },
      {
        q: 'Cinco pessoas ganham um facão novo. Qual delas se aproxima da riqueza de que fala Davi Kopenawa?',
        right: [
          'Yara o entrega ao primeiro que pedir.',
          'Para ele, um objeto bom segue de mão em mão, e do dono fica a generosidade.',
        ],
        wrong: [
          [
            'Aldo o guarda para dar aos netos.',
            'É um carinho, e é também juntar coisas que duram mais do que o dono.',
          ],
          [
            'Sílvio o empresta a quem sabe cuidar.',
            'É gentil, e o facão volta toda noite para casa. Continua a ter um dono só.',
          ],
          [
            'Regina o vende barato a quem precisa.',
            'O preço é de amiga, e é preço. O facão virou mercadoria no caminho.',
          ],
          ['Lívia o oferece a quem lhe fizer um favor.', 'O presente já chega com a conta dentro.'],
        ],
      },
      {
        text: [
          'Prezado autor, chorei com o seu Lázaro. A fuga pela serra é o melhor capítulo que li este ano. Peço-lhe apenas que faça dele um guerreiro tupi e recue tudo para 1600. O arco fica lindo nas gravuras, e Lisboa não tem nada igual. O nosso melhor assinante compra vinte exemplares, para as visitas. Quem lhes serve o café também se chama Lázaro, e foi comprado em março.',
          source('Carta de um editor, escrita para este livro como se fosse de 1862.'),
        ],
        q: 'O motivo que a carta não chega a confessar é o desejo de proteger',
        right: [
          'o sossego dos assinantes',
          'Com um herói escravizado, a visita olharia para o livro e depois para o café. O guerreiro de 1600 não olha para ninguém.',
        ],
        wrong: [
          [
            'o trabalho dos ilustradores',
            'O arco nas gravuras é um motivo que ele declara, com entusiasmo.',
          ],
          [
            'o orgulho do novo país',
            'Ter o que Lisboa não tem pesava muito naquele tempo. Isso a carta diz às claras.',
          ],
          [
            'a reputação do autor',
            'Ele gosta do autor e do capítulo. Não parece temer por nenhum dos dois.',
          ],
          [
            'a vida dos fugitivos',
            'Um romance que ensinasse uma rota de fuga seria outro caso. O editor está pensando em quem compra.',
          ],
        ],
      },
      {
        text: [
          'A sala cheirava a cera. Sobre o piano fechado estava a conta do médico. Rogério soube que o tio ia viver. Sentiu alívio. Lembrou-se da herança e sentiu outra coisa, muito pequena, que não era alívio. Envergonhou-se dela. Depois teve raiva do tio, por fazê-lo envergonhar-se. Quando a mãe entrou e o abraçou, ele chorava, e não sabia por qual dos quatro motivos.',
          source('Trecho escrito para este livro, à moda realista.'),
        ],
        q: 'Que traço do Realismo se destaca nesse trecho?',
        right: [
          'A análise psicológica',
          'O narrador segue, uma por uma, as coisas que Rogério sente e não mostraria.',
        ],
        wrong: [
          [
            'A descrição do ambiente',
            'Cera, piano e conta ocupam duas frases. Depois a câmera entra na cabeça dele.',
          ],
          [
            'A crítica a uma instituição',
            'Dinheiro e família renderiam uma. O trecho não vai além de um sobrinho.',
          ],
          ['A digressão do narrador', 'Ele nunca sai do assunto. Quem dá voltas é o sentimento.'],
          ['A conversa com o leitor', 'Machado a usa muito. Aqui ninguém nos chama.'],
        ],
      },
      {
        text: [
          verse(
            'Antes que você pergunte: choveu.',
            'Antes que você pergunte: o cachorro comeu.',
            'Antes que você pergunte: pintei o portão,',
            'e a vizinha gostou, e a goiaba está boa.',
            'Antes que você pergunte: tem café.',
            'Antes que você pergunte,',
            'sente-se. Não. Mais perto.',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'A anáfora desses versos serve para',
        right: [
          'adiar uma notícia',
          'Ele responde a tudo, menos à pergunta que importa. O “mais perto” mostra que ela vem aí.',
        ],
        wrong: [
          [
            'reforçar uma ordem',
            'A ordem é “sente-se”. Aparece uma vez, e logo onde a repetição se quebra.',
          ],
          [
            'mostrar impaciência',
            'Responder antes da pergunta parece pressa. Ele, no entanto, se demora até na goiaba.',
          ],
          [
            'marcar uma dúvida',
            'Quem fala sabe muito bem o que aconteceu. Falta-lhe vontade de dizer.',
          ],
          [
            'reunir provas',
            'É o que faz a do poema da caravela. Portão e cachorro não provam nada.',
          ],
        ],
      },
      {
        text: [
          verse(
            'Deixei a luz acesa. Não foi esquecimento.',
            'Alguém pode vir tarde,',
            'e eu nunca aprendi',
            'a dizer boa-noite ao mar.',
          ),
          '**Nota da edição.** Baltazar Prado foi faroleiro durante trinta anos. O poema tem a data de 30 de junho. No dia 1º de julho, o farol passou a acender sozinho.',
          source('Poema, nota e autor inventados para este livro.'),
        ],
        q: 'Com a nota sobre a vida do autor, o poema passa a ser lido como',
        right: [
          'uma despedida',
          'Era a última noite de trabalho. O boa-noite que ele não aprendeu a dizer está sendo dito.',
        ],
        wrong: [
          [
            'uma declaração de amor',
            'Sem a nota, “alguém pode vir tarde” faria pensar numa pessoa querida. Com ela, são os barcos.',
          ],
          [
            'um pedido de desculpas',
            '“Não foi esquecimento” soa a desculpa. Um farol aceso não precisa de nenhuma.',
          ],
          [
            'uma reclamação',
            'A máquina lhe tomou o posto, e haveria motivo. Nos versos não há queixa, há cuidado.',
          ],
          ['um conselho', 'Deixar uma luz para quem chega tarde é bom conselho. Ele fala de si.'],
        ],
      },
      {
        q: 'Cinco legendas contam a mesma viagem por um rio habitado. Qual delas repete o olhar colonizador?',
        right: [
          'A expedição deu ao rio o seu primeiro nome.',
          'Primeiro para quem estava no barco. Na margem, já o chamavam de alguma coisa, e a legenda apagou quem chamava.',
        ],
        wrong: [
          [
            'A expedição trocou no mapa o nome do rio.',
            'Se trocou, é que havia outro nome. A frase deixa ver isso.',
          ],
          [
            'A expedição subiu o rio nas canoas dos moradores.',
            'O barco e o caminho têm dono, e a legenda o mostra.',
          ],
          [
            'A expedição comeu do que os moradores plantavam.',
            'Onde há roça, há gente e história. O visitante aparece como visita, e com fome.',
          ],
          [
            'A expedição registrou como seu um rio já povoado.',
            '“Como seu” e “já povoado” cabem na mesma frase, e uma parte acusa a outra.',
          ],
        ],
      },
      {
        text: [
          verse(
            'Ó lua, ó ninfa pálida e serena,',
            'Em guerra contra as nuvens do verão,',
            'Não choro mais por ti, nem tenho pena:',
            'És sílica, a girar por atração.',
          ),
          source('Versos escritos para este livro, como se fossem de 1911.'),
        ],
        q: 'Esses versos são de uma época de passagem: a roupa é antiga, e já há neles uma novidade. Qual?',
        right: [
          'O vocabulário da ciência',
          '“Sílica” veio do laboratório, e a ninfa levou um susto. O mestre dessa mistura, Augusto dos Anjos, espera por você na lição 26.',
        ],
        wrong: [
          [
            'A fala da rua',
            'O terceiro verso é bem simples. Mas quem diz “ó ninfa” está na sala, e de luvas.',
          ],
          ['A paisagem do sertão', 'Paisagem há, com lua e nuvens. Pode ser a de qualquer lugar.'],
          ['A denúncia da guerra', 'A briga é da lua com as nuvens, e ninguém saiu ferido.'],
          [
            'A vida do subúrbio',
            'A lua também brilha no fim da linha do trem. Estes versos não foram até lá.',
          ],
        ],
      },
    ],
  },
} satisfies Section;
