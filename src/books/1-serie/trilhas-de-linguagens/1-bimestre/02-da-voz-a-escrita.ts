/*
 * Supplies the topic on oral tradition and writing as one data object, going from a reading to
 * open questions, curiosities and a ten-question quiz. The reading moves from memory aids to
 * writing systems, print and recorded voice, and the quiz draws its answers from those same
 * stages. Many wrong answers are true of something else in the reading, so what makes one answer
 * right is often a single clause in the question. Shortening a question or passage can make a
 * second answer correct, and its explanations need rereading after any edit.
 */
import { figure, heading, source, table, topic } from '#book/write.ts';

/**
 * Some clauses decide the answer. In the eighth question, the line said to occur in no other tale
 * makes it a refrain and not a fixed formula; in the first, being first to give letters to vowels
 * separates Greek from Latin. Valdemir's two messages must keep the same repeated words, because
 * the explanations cite them as unchanged: what differs is that the calf's owner is named at the
 * start of the shout and at the end of the note. `key` again needs one letter from A to E for each
 * of the ten questions.
 */
export default topic({
  id: 't02',
  title: 'Da voz à escrita',
  skills: ['EM13LGG201', 'EM13LGG401'],

  reading: [
    'Seu Chico nunca foi à escola e sabe de cor um folheto de trinta estrofes. A neta lê tudo, mas não decora nem o próprio número de telefone. Cada um guarda as palavras num lugar.',
    'Durante quase toda a história humana, o saber passou de boca em boca: é a **tradição oral**. Para não esquecer, os narradores apoiam-se na rima (finais com o mesmo som), no ritmo (a batida regular), nos gestos, no **refrão** (um trecho que volta) e na **fórmula fixa** (como “era uma vez”, que serve a muitas histórias). Uma história dessas raramente é só uma história. Dentro dela vai um caminho, um remédio, um parentesco ou o jeito certo de tratar o vizinho.',
    heading('Marcas que ficam'),
    figure('02-letra-a.svg', {
      alt: 'Quatro etapas: uma cabeça de boi, o sinal fenício deitado, o alfa grego inclinado e a letra A.',
      caption: 'Vire o A de cabeça para baixo: os chifres do boi ainda estão lá.',
    }),
    table(
      ['Registro', 'Como funciona'],
      [
        'Pintura rupestre',
        'Cenas na rocha, como as da Serra da Capivara, no Piauí. Comunicam, mas não anotam as palavras de uma língua.',
      ],
      [
        'Cuneiforme',
        'Marcas de cunha na argila. Surgiu na Mesopotâmia, há uns 5 mil anos, para controlar estoques e trocas. Depois registrou leis, cartas, poemas e eclipses.',
      ],
      ['Hieróglifos', 'Centenas de figuras egípcias, que valem por sons ou por palavras.'],
      [
        'Alfabeto fenício',
        'Herdeiro de sinais semitas mais antigos, espalhou a escrita fonética: 22 letras, só consoantes.',
      ],
      [
        'Alfabeto grego',
        'Adaptou o fenício e deu letras às vogais. Dele veio o latino, que você está lendo.',
      ],
    ),
    'Por milênios, pouca gente leu. Havia sinais demais para decorar, cada livro era copiado à mão e custava caro, e muitos vinham numa língua que o povo não falava. Além disso, quem mandava reservava o ensino aos seus: ler dava poder, e poder não se empresta. No Brasil, houve leis que barravam os escravizados na escola.',
    'Por volta de 1450, Gutenberg montou na Europa uma **imprensa** de tipos móveis. (Chineses e coreanos já imprimiam antes.) Os livros ficaram mais baratos, mais rápidos de fazer e iguais entre si. No século seguinte, a Bíblia traduzida por Lutero para o alemão chegou a milhares de casas e deu força à Reforma protestante: o fiel podia entender o texto sem depender de quem sabia latim.',
    heading('A voz não foi embora'),
    'Fala e escrita convivem, e nenhuma é superior. A conversa conta com a entonação, o gesto e a resposta imediata; o papel permite revisar antes de mostrar e dura anos. Dá para ir de uma à outra: passar a fala para o papel é **transcrição**; dar voz a um escrito é **oralização**.',
    'O estudioso Walter Ong chamou de **oralidade primária** a dos povos sem escrita, e de **oralidade secundária** a que depende de aparelhos e da própria escrita, como no rádio. O podcast é seu exemplo mais novo. Inventamos tanta tecnologia para voltar a ouvir histórias no escuro.',
  ],

  questions: [
    {
      ask: 'Peça a uma pessoa mais velha uma história, reza ou cantiga e transcreva um trecho. O que se perdeu no papel?',
      hint: 'Enquanto escuta, marque as pausas, as mudanças de voz e o que as mãos fazem. Compare essas marcas com as palavras anotadas.',
    },
    {
      ask: 'Invente um modo de registrar, sem letras nem algarismos, que um vizinho lhe deve três sacas de farinha.',
      hint: 'Separe o que precisa ser lembrado: quem, o quê, quanto. Entregue o registro a um colega e veja qual parte ele não decifra.',
    },
    {
      ask: 'Quem não lê, hoje, depende dos outros para quê? Relacione sua resposta à ideia de que a escrita dá poder.',
      hint: 'Acompanhe em pensamento um dia na cidade: ônibus, posto de saúde, banco. Escolha uma cena e conte-a.',
    },
  ],

  curiosities: [
    'Champollion decifrou os hieróglifos em 1822, com a ajuda de uma pedra escrita também em grego.',
    'Muitas das tabuinhas mais antigas são contas de cevada. Antes do poema de amor, veio a cobrança.',
    'Os incas administravam um império com quipos: cordões cujas cores e nós guardavam informações.',
  ],

  quiz: {
    id: 'q02',
    label: 'Tópico 02',
    key: 'ABCDEDACEB',
    questions: [
      {
        q: 'O primeiro alfabeto a se espalhar tinha só 22 consoantes. Um povo vizinho o adotou e foi o primeiro a usar algumas dessas letras para as vogais. Que escrita nasceu dessa adaptação?',
        right: [
          'A grega',
          'Com letras para as vogais, o alfabeto passou a anotar a palavra inteira.',
        ],
        wrong: [
          [
            'A cuneiforme',
            'É bem mais antiga que o alfabeto e usava centenas de sinais na argila.',
          ],
          ['A hieroglífica', 'As figuras egípcias vieram antes e valiam por sons ou por palavras.'],
          ['A fenícia', 'Foi o ponto de partida: é ela a escrita das 22 consoantes.'],
          ['A latina', 'Chegou depois e já recebeu as vogais prontas.'],
        ],
      },
      {
        text: [
          '— Sabem o poço depois da samaúma? Foi ali que Aparício, avô da avó de vocês, escondeu do compadre um pirarucu que dava para duas casas. Comeu de noite, com a lamparina apagada. De manhã, a rede tinha um rasgo deste tamanho, e o rio não lhe deu mais nem piaba. Só voltou a dar quando ele bateu na porta do compadre com metade da pesca na mão. Por isso, quem pega peixe grande aqui grita da canoa.',
          source('História escrita para este livro.'),
        ],
        q: 'A tradição oral guarda saberes dentro das histórias. O que essa ensina, acima de tudo, é:',
        right: [
          'uma regra de convívio entre vizinhos',
          'O castigo, o perdão e o grito da canoa dizem a mesma coisa: peixe grande se divide.',
        ],
        wrong: [
          [
            'um parentesco entre duas famílias',
            'O narrador situa Aparício na família, para que o caso interesse aos netos. A história não vive disso.',
          ],
          [
            'um caminho seguro pelo rio',
            'O poço e a samaúma marcam o lugar, mas ninguém aprende ali a navegar.',
          ],
          [
            'um modo de pescar peixe grande',
            'Há rede e pirarucu, e nenhuma palavra sobre como apanhá-lo.',
          ],
          [
            'uma origem para o nome de um lugar',
            'Muitas histórias explicam nomes. Nessa, o poço nem chega a ter um.',
          ],
        ],
      },
      {
        text: [
          '*Gritado no portão:* “Comadre, comadre, seu bezerro está comigo! Eu vinha do roçado, vi um buraco na cerca, deste tamanho assim, e ele lá, preso. Que susto, comadre! Mas está bem, está bem.”',
          '*Escrito no bilhete:* “Comadre, comadre, que susto! Eu vinha do roçado, vi um buraco na cerca, deste tamanho assim, e um bezerro lá, preso. Mas está bem, está bem. É o seu, e está comigo.”',
          source('Recados de Valdemir, escritos para este livro.'),
        ],
        q: 'Fala e escrita têm recursos diferentes. Ao passar o recado para o papel, Valdemir aproveitou para:',
        right: [
          'mudar a ordem das informações',
          'No grito, a notícia vem primeiro. No bilhete, ele pôde planejar, e a dona do bezerro só aparece no fim.',
        ],
        wrong: [
          [
            'cortar as repetições da conversa',
            'É o que muita gente faz ao escrever, mas “comadre, comadre” e “está bem, está bem” ficaram.',
          ],
          [
            'traduzir em palavras um gesto',
            'Seria útil: no papel, ninguém vê as mãos que mostravam “deste tamanho assim”.',
          ],
          [
            'tratar a vizinha com mais cerimônia',
            'O tratamento é o mesmo nos dois recados: comadre.',
          ],
          [
            'esconder a emoção do momento',
            'O “que susto!” até ganhou o lugar de honra, na abertura.',
          ],
        ],
      },
      {
        text: [
          'Irmão Tércio, vi hoje um livro impresso. A oficina faz duzentos enquanto eu copio um, e até o filho do sapateiro já tem o seu. Que tenha! Trabalho não me falta, e erro de cópia eu também cometo. Mas abri o volume e procurei o ouro, o azul, o bichinho que o senhor desenhava na margem. Linha preta, linha preta, linha preta. Se o mundo se acostumar a isso, quem ainda vai parar os olhos numa letra?',
          source('Carta de um copista do século XV, imaginada para este livro.'),
        ],
        q: 'A imprensa pôs livros nas mãos de mais gente. O que o copista mais receia nessa mudança é:',
        right: [
          'o fim do gosto pela página ornamentada',
          'Ele procura o ouro, o azul e o bichinho, e pergunta quem ainda olhará para uma letra.',
        ],
        wrong: [
          [
            'a perda do trabalho que o sustenta',
            'Seria o temor mais esperado num copista, mas ele diz que trabalho não lhe falta.',
          ],
          [
            'a multiplicação dos erros de cópia',
            'Os erros entram na carta como defeito antigo, que também é dele.',
          ],
          [
            'a leitura por gente sem preparo',
            'O filho do sapateiro é lembrado, e a resposta é “que tenha!”.',
          ],
          [
            'a pressa com que se fazem os livros',
            'A velocidade o impressiona no começo. A queixa vem depois, quando abre o volume.',
          ],
        ],
      },
      {
        q: 'Um registro antigo mostra uma caçada. Visitantes de qualquer língua reconhecem a cena, mas nenhum sinal corresponde a um som ou a uma palavra. Trata-se de:',
        right: ['pintura rupestre', 'É linguagem visual: comunica sem registrar uma língua.'],
        wrong: [
          ['escrita cuneiforme', 'Suas cunhas anotavam palavras e sílabas.'],
          [
            'escrita hieroglífica',
            'Parece puro desenho, mas as figuras valem por sons e palavras.',
          ],
          ['inscrição fenícia', 'Nela, cada sinal é uma consoante.'],
          ['tradição oral', 'A voz não deixa uma cena para ser olhada.'],
        ],
      },
      {
        q: 'Uma tabuinha cuneiforme diz: “Cevada: 30 medidas entraram, 12 saíram”. Outra, de séculos depois: “Quem desviar cevada do celeiro devolverá o dobro”. Que uso novo da escrita a segunda mostra?',
        right: [
          'Fixar uma lei',
          'Nascida para as contas, a escrita passou a guardar regras e penas.',
        ],
        wrong: [
          ['Controlar um estoque', 'Esse é o uso mais antigo, o da primeira tabuinha.'],
          ['Enviar uma carta', 'Uma carta tem destinatário, e a frase vale para qualquer pessoa.'],
          [
            'Guardar um poema',
            'Poemas também chegaram à argila, mas a frase impõe uma pena, sem cantar nem narrar.',
          ],
          [
            'Anotar uma troca',
            'Uma troca registra o que foi dado e recebido; o desvio ainda nem aconteceu.',
          ],
        ],
      },
      {
        text: [
          'Amigos do *Casa de Farinha*, escuto o podcast na fila do banco e adoro. Minha avó contava quase as mesmas histórias, cada noite com um fim. As visitas davam palpite, e ela fazia a onça com as mãos. Mas do que eu mais gostava era do dia. Antes do escuro ela não abria a boca, e a gente lavava louça às dez da manhã já pensando na noite. Ontem ouvi três episódios seguidos. Gostei dos três. Não tinha sonhado com nenhum.',
          source('Mensagem de ouvinte escrita para este livro.'),
        ],
        q: 'O podcast é uma nova oralidade, que depende de aparelhos. Comparando-o às noites da avó, a ouvinte sente falta sobretudo:',
        right: [
          'da espera pela hora de ouvir',
          'O melhor era “o dia”, passado a imaginar a noite. O episódio está sempre pronto, e ninguém sonha com ele.',
        ],
        wrong: [
          [
            'da variação a cada vez que se conta',
            'O fim mudava toda noite, e a gravação não muda. Ela nota a diferença, mas gosta mais de outra coisa.',
          ],
          [
            'da participação de quem escuta',
            'Os palpites das visitas estão na lembrança, antes do “mas” que traz o principal.',
          ],
          [
            'dos gestos de quem está contando',
            'A onça feita com as mãos não cabe no áudio, e ainda assim não é dela que a carta mais fala.',
          ],
          [
            'do parentesco com quem está contando',
            'A avó é querida, mas a carta compara modos de ouvir, e não pessoas.',
          ],
        ],
      },
      {
        q: 'Na história do jabuti, toda vez que ele escapa de um bicho, a contadora repete “Devagar eu chego lá”, e as crianças dizem junto. A frase não aparece em nenhum outro conto dela. Que apoio da memória é esse?',
        right: [
          'O refrão',
          'O trecho que volta marca cada parte e dá tempo de lembrar a seguinte.',
        ],
        wrong: [
          ['A rima', 'Rima pede dois finais de som parecido, e aqui há uma frase só.'],
          ['O ritmo', 'É a batida regular do texto todo, e não um trecho que retorna.'],
          [
            'A fórmula',
            'A fórmula fixa, como “era uma vez”, serve a muitas histórias; essa frase é de uma só.',
          ],
          ['O gesto', 'Mãos e corpo ajudam a lembrar, mas o caso só traz palavras.'],
        ],
      },
      {
        text: [
          'O conselheiro declarou que nada tem contra os livros: uma hora de escola não estraga o milharal, e as contas da vila estão abertas a quem quiser vê-las. Lembrou, porém, que toda semana um rapaz sobe a ladeira para lhe perguntar quando plantar, onde corre a divisa, como fazer as pazes com o sogro. “Tudo isso está no livro do meu avô. Quem souber lê-lo vai subir a ladeira para quê?” A escola ficou só para os netos do conselho.',
          source('Ata de uma vila antiga, inventada para este livro.'),
        ],
        q: 'Por muito tempo, poucos puderam aprender a ler. Nessa vila, o que decide a questão é o receio de que os novos leitores:',
        right: [
          'deixem de se aconselhar com os mais velhos',
          'O livro daria a qualquer um o que hoje só se consegue subindo a ladeira. É daí que vem o poder do conselheiro.',
        ],
        wrong: [
          [
            'abandonem o trabalho nas plantações',
            'O milharal é citado, e o próprio conselheiro diz que a escola não o estraga.',
          ],
          [
            'descubram erros nas contas públicas',
            'É um medo comum de quem governa, mas ele oferece as contas a quem quiser vê-las.',
          ],
          [
            'briguem por causa das divisas',
            'A divisa é só uma das dúvidas que os rapazes levam até ele.',
          ],
          [
            'estraguem os livros das famílias',
            'O livro do avô preocupa o conselheiro pelo que ensina, e não pelo estado das folhas.',
          ],
        ],
      },
      {
        q: 'Em 1540, uma artesã alemã ouve o filho ler a Bíblia de Lutero e entende cada frase, o que não acontecia com a Bíblia da missa. O que fez a diferença?',
        right: [
          'A tradução do texto',
          'Em alemão, o fiel podia entender por si, como queria a Reforma.',
        ],
        wrong: [
          ['A impressão do texto', 'Impressa em latim, a Bíblia continuaria fechada para ela.'],
          ['A ilustração do texto', 'Gravuras ajudam, mas ela entendeu frases que ouviu.'],
          ['A oralização do texto', 'Na missa também se lia em voz alta.'],
          ['A memorização do texto', 'Ela não precisou decorar nada para compreender.'],
        ],
      },
    ],
  },
});
