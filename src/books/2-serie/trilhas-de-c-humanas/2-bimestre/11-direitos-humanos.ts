/*
 * Builds one topic of a Portuguese-language schoolbook, on which bodies answer when a human right
 * is denied, and exports it as a single value. The helper calls for blocks, activities and guided
 * questions run first, as arguments, and their results reach topic together with plain strings in
 * one object. The reading sets up a ladder of six steps, from the city to the UN, and the ordering
 * activity, several guided questions and much of the quiz lean on it. A change to the steps or
 * their order therefore has to be carried through the later sections. The module keeps no state of
 * its own.
 */
import {
  callout,
  figure,
  heading,
  markedText,
  order,
  source,
  steps,
  table,
  topic,
} from '#book/write.ts';
import { guided, vote } from './pieces.ts';

/**
 * Several parts must agree by hand. In markedText, the word after the bar in [[trecho|chave]]
 * names an entry in notes, so [[dezenove pessoas|quantos]] pairs with quantos; rename both
 * together. The items of order stand in the sequence of the case, and no separate answer is
 * passed. The quiz key has ten letters, A to E, for ten questions of one right and four wrong
 * alternatives, each paired with its explanation. Explanations quote their own data: September
 * 2008 to November 2013 is five years and two months, longer than the three years and two months
 * in court, so new dates can change the answer.
 */
export default topic({
  id: 't11',
  title: 'Direitos humanos: quem protege?',
  skills: ['CHSOA3C4', 'CHSOA3C3'],

  reading: [
    '— É aqui?',
    'Rubenita atende no balcão da Defensoria Pública, em Plácido de Castro, e ouve essa pergunta umas trinta vezes por dia. Nem sempre é ali. Há quem precise do conselho tutelar, do posto, do promotor, do juiz, e já tenha gastado a manhã em três portas erradas. Então ela pega um papelzinho e desenha o caminho. “Direito sem endereço”, costuma dizer, “é quadro na parede.”',
    '**Direitos humanos** são aqueles que se tem por ser gente: vida, liberdade, saúde, casa, crença, defesa diante de um juiz. São **universais**. Ninguém os ganha por bom comportamento, e por isso valem para a moça assaltada, para o policial que a atende e para o assaltante, depois de preso. Em 1948, três anos depois da guerra, os países da ONU puseram uma lista deles no papel, a **Declaração Universal**. Faltava combinar quem abre quando alguém bate.',

    heading('Uma escada com gente em cada degrau'),
    figure('11-escada.svg', {
      alt: 'Uma escada de seis degraus. De baixo para cima, eles se chamam Cidade, Defensoria, Ministério Público, Justiça, Interamericano e ONU. Uma mulher está ao pé da escada, e uma linha pontilhada leva a carta dela até o quinto degrau.',
      caption: 'Quem sobe um degrau pede contas ao de baixo.',
    }),
    steps(
      '**A cidade.** Posto, escola, conselho tutelar, ouvidoria. É onde quase tudo deveria se resolver.',
      '**A Defensoria Pública.** Dá advogada, de graça, a quem não pode pagar.',
      '**O Ministério Público.** Acusa quem comete crimes e cobra do governo o que é de todos. Os seus promotores trabalham para a sociedade, e não para uma pessoa.',
      '**A Justiça.** Juízas decidem, e quem perde pode recorrer, até Brasília.',
      '**O Sistema Interamericano.** Reúne países das Américas. A Comissão, em Washington, ouve as queixas; se o país não se corrigir, ela leva o caso à Corte, na Costa Rica.',
      '**A ONU.** Visita, compara, recomenda. Não prende ninguém, e tem memória.',
    ),
    'Não se começa pelo alto. A Comissão pede que se tentem antes as saídas do próprio país: é o **esgotamento dos recursos internos**. Abre exceções, por exemplo, quando a Justiça de lá demora sem motivo.',

    heading('A carta de Irene'),
    'Em outubro de 1999, Damião Ximenes Lopes, de trinta anos, foi internado numa clínica psiquiátrica de Sobral, no Ceará, que atendia pelo SUS. Sofreu maus-tratos e morreu três dias depois. A irmã, Irene, denunciou o caso na cidade e no estado. Em novembro, escreveu para Washington.',
    'Em 4 de julho de 2006, a Corte Interamericana condenou o Brasil pela primeira vez. O país teve de indenizar a família, publicar a sentença e preparar melhor quem cuida de pessoas com transtorno mental. Àquela altura, a Justiça brasileira ainda não tinha julgado ninguém. A cidade andou mais depressa: a clínica tinha fechado, e Sobral já tratava os seus pacientes em casas de porta aberta.',
    'Dez anos mais tarde, a Corte decidiu o caso da **Fazenda Brasil Verde**, no Pará. Homens trazidos de longe, muitos do Piauí, trabalhavam ali sem poder ir embora. O governo sabia, tinha mandado fiscais mais de uma vez, e a fazenda continuou. O Brasil foi condenado por isso. A sentença lembra que escravidão é crime que não **prescreve**: não há data em que deixe de ser punível.',
    table(
      ['Depois da sentença', 'O que a Corte faz'],
      ['O país paga e muda', 'Confere e encerra o caso.'],
      ['O país paga e não muda', 'Cobra outra vez, em público.'],
      ['O país finge que não ouviu', 'Publica isso também.'],
    ),
    callout(
      'Para guardar',
      'O **Disque 100** recebe denúncias de violação de direitos, de graça, a qualquer hora, e não exige o seu nome. Se o caso for perto de você, conte antes a uma pessoa adulta em quem confia. Ninguém precisa subir essa escada sozinho.',
    ),
  ],

  activities: [
    markedText('t11', {
      title: 'Uma denúncia difícil de engavetar',
      instruction: 'Toque nos trechos marcados e veja o serviço que cada um faz.',
      text: [
        'À Ouvidoria do Município de Pedra Chata. [[Sou usuária|quem]] do posto de saúde da rua do Porto.',
        '[[Nos dias 4, 11 e 18 de março|quando]], às sete da manhã, a porta estava fechada, e [[dezenove pessoas|quantos]] voltaram para casa. [[Na porta há um papel que diz “já volto”|prova]].',
        'Peço [[que se informe, em dez dias, quem abre o posto às terças|pedido]]. Guardei [[o número deste protocolo|protocolo]].',
      ],
      notes: {
        quem: '**Quem fala, e de que lugar.** Usuária, vizinha, mãe de aluno. Quando há risco, a denúncia pode ir sem nome.',
        quando:
          '**Datas.** “Vive fechado” se desmente com uma foto de porta aberta. Três terças-feiras dão mais trabalho.',
        quantos: '**O tamanho.** Dezenove pessoas não são uma freguesa zangada.',
        prova:
          '**Um fato que se pode conferir.** Ela descreve o papel e não chama ninguém de preguiçoso. O leitor chega lá sem ajuda.',
        pedido:
          '**Um pedido que se responde.** “Tomem providências” é bonito e não tem fim. Um nome e um prazo têm.',
        protocolo:
          '**O barbante.** Com esse número, o degrau de cima consegue puxar o de baixo. Anote-o até em guardanapo.',
      },
    }),
    order('t11', {
      title: 'O caminho de um caso até a Costa Rica',
      instruction: 'Ponha as etapas na ordem em que costumam acontecer.',
      items: [
        'A família procura a polícia e a Justiça do seu país.',
        'Passam-se anos, sem resposta que resolva.',
        'Uma denúncia é enviada à Comissão, em Washington.',
        'A Comissão ouve o governo e faz recomendações.',
        'O governo não cumpre, e o caso segue para a Corte.',
        'A Corte condena o país e acompanha o que ele faz.',
      ],
    }),
    vote(
      't11v',
      'Se só desse para enfrentar uma destas violações neste ano, qual viria primeiro?',
      [
        [
          'A violência cometida por agentes da polícia.',
          '🚓 **Quem protege não pode ferir.** Sem confiança na farda, ninguém denuncia mais nada. A dificuldade é mudar treinamento e controle sem deixar sozinhos os policiais que também correm risco.',
        ],
        [
          'O trabalho análogo à escravidão.',
          '⛓️ **Liberdade vem antes de salário.** Cada resgate muda vidas inteiras de uma vez. A dificuldade é o dia seguinte: sem terra nem emprego, muita gente acaba aceitando a mesma promessa outra vez.',
        ],
        [
          'A invasão de terras indígenas.',
          '🏹 **Terra perdida não volta igual.** Com ela vão o rio, a caça e os lugares onde se reza. A dificuldade é que o invasor pobre também foi empurrado até ali, e quem o mandou quase nunca aparece.',
        ],
        [
          'A falta de moradia digna.',
          '🏠 **Sem endereço, os outros direitos não chegam.** Carta, vaga na escola e sono dependem de uma porta. A dificuldade é o preço, e a tentação de construir longe, onde não há trabalho nem ônibus.',
        ],
      ],
    ),
  ],

  questions: [
    guided(
      'Desenhe a escada do seu município: em que prédio fica cada um dos quatro primeiros degraus? Qual deles você nunca viu por dentro?',
      {
        title: 'Como desenhar uma escada de portas?',
        hint: 'Comece pelos prédios que conhece e deixe degraus em branco. Alguns podem ficar em outra cidade: desenhe a estrada e anote quanto tempo se leva. Pergunte na escola, porque quem trabalha na secretaria costuma saber. Nenhuma porta precisa ser visitada, e menos ainda sem companhia.',
        example: [
          'A escada de um cano furado, em Bujari',
          'Primeiro degrau: o vizinho que tem a chave do registro.',
          'Segundo: a empresa de água, numa casa verde, das 7h às 13h.',
          'Terceiro: o Procon, que fica em Rio Branco, a meia hora de ônibus.',
        ],
        closing:
          'Veja que o degrau mais útil nem tinha placa. Marque na sua escada onde ela quebra: o lugar em que uma pessoa sem dinheiro de passagem pararia de subir.',
      },
    ),
    guided(
      '“Direitos humanos só deviam valer para quem respeita os direitos dos outros.” Escreva o melhor argumento de quem diz isso. Depois responda a ele, sem xingar.',
      {
        title: 'Como responder a uma frase que se ouve muito?',
        hint: 'Frases assim costumam esconder uma dor ou um medo. Descubra qual, e trate-o com respeito no primeiro parágrafo. A resposta começa depois, e pode vir em forma de pergunta: quem decidiria? Com que prova? E se errassem de pessoa? Uma boa pergunta desarma mais que três adjetivos.',
        example: [
          'Outra frase: “Quem não paga a passagem não devia usar o ponto de ônibus.”',
          'O que ela quer dizer: cansei de pagar pelos outros.',
          'Resposta: está chovendo. Quem você poria para conferir os bilhetes, e quanto ele ganharia?',
          'Sobra uma parte certa: alguém precisa pagar a cobertura.',
        ],
        closing:
          'A última linha dá razão ao outro em alguma coisa. Procure fazer o mesmo na sua resposta. Se não encontrar nada, releia a frase na voz de uma pessoa assaltada ontem.',
      },
    ),
    guided(
      'A Declaração Universal tem trinta artigos. Escreva o 31º, com no máximo vinte e cinco palavras, para um problema que não existia em 1948.',
      {
        title: 'Como escrever um artigo que caiba na parede?',
        hint: 'Um artigo assim começa por “toda pessoa” ou “ninguém”. Os dois começos puxam para lados diferentes: um promete, o outro proíbe. Evite nomes de aparelhos, que envelhecem depressa. E faça o teste da vizinha: leia o artigo para alguém e peça um exemplo. Se ela não achar nenhum, está vago.',
        example: [
          'Um artigo para os passageiros de um barco',
          'Primeira versão: “Todos têm direito ao respeito e ao conforto a bordo.” A vizinha disse: “Sei…”',
          'Segunda versão: “Ninguém será acordado para mudar a rede de lugar mais de uma vez por noite.” A vizinha contou três casos.',
        ],
        closing:
          'Escrito o seu, acrescente uma linha: em que porta bateria quem tivesse esse direito desrespeitado? Sem ela, o artigo é um quadro bonito.',
      },
    ),
    guided(
      'Escolha três direitos da lista do texto e monte uma tabela: o que acontece com cada um deles quando falta o da linha de cima?',
      {
        title: 'Como ver um direito puxar o outro?',
        hint: 'Os juristas dizem que os direitos humanos são indivisíveis. Para ver isso, tire um só e siga uma pessoa inventada durante uma manhã. Onde ela tropeça primeiro? O tropeço quase nunca está no direito que faltou, e sim no vizinho dele. Escreva cenas curtas, uma por casa da tabela.',
        example: [
          'Sem direito à informação, por uma manhã',
          'Saúde: havia vacina, e ninguém soube do dia.',
          'Trabalho: a vaga foi colada atrás de uma porta que abre para dentro.',
          'Voto: Plínio votou no candidato que tinha desistido na véspera.',
        ],
        closing:
          'Se a sua tabela ficar parecida com uma fileira de dominós, está no caminho certo. Diga qual das três peças você seguraria primeiro, e com que argumento.',
      },
    ),
    guided(
      'Converse com uma pessoa que atende o público: na secretaria da escola, no posto, na prefeitura. Que pergunta ela mais ouve, e para onde manda quem chegou à porta errada?',
      {
        title: 'Como entrevistar quem atende num balcão?',
        hint: 'Vá com alguém da turma, num horário calmo, e peça licença. Explique que é um trabalho da escola, que o nome dela não vai aparecer e que ela pode não responder. Não pergunte por casos de pessoas conhecidas: em cidade pequena, até um apelido conta demais. Peça frases, e não histórias.',
        example: [
          'O balcão de uma biblioteca',
          'Pergunta mais ouvida: “Tem banheiro?”',
          'Porta errada: gente que quer tirar cópia de documento. “Mando à papelaria, e digo que a moça de lá abre às oito e quinze, embora na placa esteja oito.”',
        ],
        closing:
          'A informação que vale ouro é a dos quinze minutos. Que informação assim a sua entrevista trouxe? Ela caberia num cartaz perto da porta, ou só funciona de boca?',
      },
    ),
    guided(
      'Damião morreu em outubro de 1999, e a sentença da Corte é de julho de 2006. Calcule a espera. Depois mostre o tamanho dela sem usar números.',
      {
        title: 'Como fazer alguém sentir uma espera?',
        hint: 'A conta é a parte fácil. Para a outra, ponha ao lado da espera uma coisa que cresce, gasta ou se repete: um sapato, uma mangueira, uma campanha eleitoral. Escolha algo que combine com o caso e não faça graça com a dor de ninguém. Duas frases bastam.',
        example: [
          'Uma ponte prometida em março de 2009 e aberta em junho de 2018',
          'Conta: nove anos e três meses.',
          'Sem números: a menina que bateu palmas no anúncio da obra atravessou a ponte dirigindo.',
        ],
        closing:
          'A frase da menina não diz que demorou, e ninguém sai dela achando que foi rápido. Depois de escrever a sua, compare: o que a conta informa que a frase não consegue informar? Num relatório, qual das duas viria primeiro?',
      },
    ),
    guided(
      'Escreva a carta que a sua turma mandaria à ouvidoria sobre um problema de todos, como a rampa, a água ou a luz da rua. Use três recursos da denúncia modelo.',
      {
        title: 'Como escrever uma carta que peça resposta?',
        hint: 'Escolha um problema que se veja da calçada, e não a vida de alguém. Junte antes os fatos: dias, horas, quantidade. Depois escreva o pedido, que é o coração da carta, e só então o começo. Corte os adjetivos de raiva e leia de novo: a carta ficou mais fraca, ou mais perigosa?',
        example: [
          'O bebedouro de uma rodoviária',
          'Fato: desde 2 de abril, sai água quente pela torneira fria.',
          'Tamanho: contamos 140 pessoas numa tarde, e 31 caretas.',
          'Pedido: a data do conserto, escrita num papel colado no próprio bebedouro.',
        ],
        closing:
          'O pedido do papel colado é esperto, porque responde a todos de uma vez. Se a turma quiser enviar a carta de verdade, combinem isso antes com a professora.',
      },
    ),
  ],

  curiosities: [
    'O rascunho do primeiro artigo da Declaração Universal falava em “todos os homens”. A indiana Hansa Mehta implicou, e ficou “todos os seres humanos”. 🪷',
    'A Declaração Universal é um dos textos mais traduzidos do mundo: existe em mais de quinhentas línguas. Em algumas delas, foi preciso inventar palavras.',
    'A Corte Interamericana tem sete juízes. Quando o réu é o país de um deles, esse juiz fica de fora. Nem futebol de bairro é tão cuidadoso. ⚖️',
    'O primeiro ouvidor-geral do Brasil, Pero Borges, chegou em 1549. Em Portugal, tinha sido condenado por sumir com dinheiro de um aqueduto. 👂',
    'Habeas corpus é latim e quer dizer, mais ou menos, “que tenhas o corpo”. Qualquer pessoa pode pedir um ao juiz, à mão e sem advogado.',
  ],

  quiz: {
    id: 'qt11',
    key: 'ABCDEABEDC',
    questions: [
      {
        text: [
          'Doze anos depois do primeiro boletim de ocorrência, a defensora pôs na mesa a decisão que tinha chegado de Brasília. Era a última. “Perdemos”, disse ela, “e aqui não há mais a quem pedir.” O pai de Nicanor já trazia outra folha, dobrada em quatro: uma carta aos juízes da Costa Rica, começando por “Excelências”. A defensora leu, corrigiu uma vírgula e guardou a carta. “Vai servir. Só que ninguém escreve direto para eles. Alguém lê antes.”',
          source('Cena escrita para este livro.'),
        ],
        q: 'A próxima porta a que essa família deve bater é',
        right: [
          'a Comissão Interamericana',
          'Esgotados os recursos do país, a queixa vai para Washington. É a Comissão que decide se o caso chega aos juízes.',
        ],
        wrong: [
          [
            'a Corte Interamericana',
            'É para lá que o pai escreveu, e é lá que ele quer chegar. Mas uma família não leva o caso à Corte por conta própria.',
          ],
          [
            'a Defensoria Pública',
            'Ela já está na sala, e vai continuar ajudando. A pergunta é para onde seguem os papéis.',
          ],
          [
            'o Ministério Público',
            'Promotores atuam dentro do país. Essa parte do caminho terminou com a decisão que está na mesa.',
          ],
          [
            'o Supremo Tribunal Federal',
            'O Supremo fica em Brasília, e de Brasília veio a última resposta. Não há outro recurso ali.',
          ],
        ],
      },
      {
        text: [
          'No posto me atenderam bem, e bebi o remédio que era de passar. Na obra, o mestre gostou do meu braço e pôs o contrato na minha frente. Olhei bastante tempo, para fazer bonito, e devolvi. A casa é minha, e parece que assinei um papel em que já não é. Certidão eu tenho, doutora, está aqui com a carteira; a senhora me diga qual é qual. Meu neto perguntou se eu queria ajuda. Falei que tinha perdido os óculos. Eu não uso óculos.',
          source('Relato de Eunápio, escrito para este livro.'),
        ],
        q: 'Um direito que falta atrapalha os outros. No caso de Eunápio, a raiz de todos os apuros é a falta do direito',
        right: [
          'à educação básica',
          'Eunápio não aprendeu a ler. O remédio bebido, o contrato devolvido e o papel da casa são o mesmo problema em três lugares.',
        ],
        wrong: [
          [
            'ao registro civil',
            'Muita gente perde direitos por falta de certidão. A dele existe, e está na mão da doutora, misturada com a carteira.',
          ],
          [
            'à saúde pública',
            'Ele foi atendido e saiu com o remédio certo. O erro aconteceu em casa, diante do rótulo.',
          ],
          [
            'ao trabalho formal',
            'A vaga era dele, com contrato e tudo. Ficou sobre a mesa, porque o papel não falava.',
          ],
          [
            'à moradia própria',
            'A casa corre perigo, e é urgente cuidar dela. Mas ele a perdeu ao assinar o que não podia ler, e assinaria outra vez.',
          ],
        ],
      },
      {
        q: 'Entre os órgãos que protegem direitos no Brasil, cabe ao Ministério Público',
        right: [
          'acusar, em nome da sociedade, quem comete crimes',
          'É o serviço dos promotores. Eles também cobram do governo o que interessa a todos, como um posto fechado.',
        ],
        wrong: [
          [
            'defender, sem cobrar, quem não pode ter advogado',
            'Essa é a tarefa da Defensoria Pública. Num julgamento, as duas instituições muitas vezes se sentam em mesas opostas.',
          ],
          [
            'decidir, depois de ouvir os lados, quem tem razão',
            'Quem decide é a Justiça, por meio de juízas e juízes. O promotor pede, e pode não ser atendido.',
          ],
          [
            'receber, por telefone, denúncias de todo o país',
            'O Disque 100 faz isso e encaminha os casos. Alguns chegam, sim, à mesa de um promotor.',
          ],
          [
            'aprovar, com o voto dos membros, novos direitos',
            'Votar leis é papel de vereadores, deputados e senadores. O Ministério Público cobra as que já existem.',
          ],
        ],
      },
      {
        text: [
          'Chegaram na mesma ambulância o vigia e o rapaz que atirou nele. Francinete, enfermeira há vinte anos, leu as duas fichas e começou pelo rapaz, que sangrava mais. O irmão do vigia perguntou se ela ia gastar remédio do governo com aquilo. “O governo que reclame comigo”, disse ela, sem levantar os olhos. Mais tarde, na copa, mexendo o café, comentou que a ficha tem campo para nome, idade e alergia. Para o resto, nunca deixaram espaço.',
          source('Conto escrito para este livro.'),
        ],
        q: 'Na conduta da enfermeira, percebe-se que os direitos humanos',
        right: [
          'valem para qualquer pessoa',
          'A ficha não pergunta quem merece. Isso é a universalidade, dita por alguém que tem mais o que fazer.',
        ],
        wrong: [
          [
            'dependem uns dos outros',
            'Isso se chama indivisibilidade. O conto fala de um direito só, o de ser atendido, e de duas pessoas.',
          ],
          [
            'podem ser cobrados do governo',
            'O governo é citado por causa do remédio. Ninguém ali está cobrando nada dele.',
          ],
          [
            'nasceram de conflitos antigos',
            'A Declaração veio depois de uma guerra. O conflito do conto é de hoje à tarde e não cria direito nenhum.',
          ],
          [
            'precisam estar escritos em lei',
            'Há fichas e campos em branco, e isso lembra um papel oficial. Ela se guia justamente pelo que ninguém escreveu.',
          ],
        ],
      },
      {
        text: [
          'O cheque pagou o telhado. O pedido de desculpas foi lido em praça pública por um homem que corou e errou uma vírgula. O antigo diretor responde a processo, e o asilo agora abre o portão às duas da tarde, como manda o artigo 4; as velhas saem e reclamam do vento. Tudo certo. Ontem, o carteiro novo me perguntou onde ficava a rua Lucimar Prado. Eu sabia. Fiz que não sabia, para ele dizer outra vez.',
          source('Carta da neta de Lucimar Prado, escrita para este livro.'),
        ],
        q: 'De tudo o que a sentença trouxe, o que mais tocou a neta foi',
        right: [
          'a homenagem prestada à avó morta',
          'A rua ganhou o nome da avó. A neta finge não conhecer o endereço só para ouvi-lo mais uma vez.',
        ],
        wrong: [
          [
            'a mudança no funcionamento do asilo',
            'É o que mais protege outras avós, e ela o registra. “Tudo certo”, resume. A voz dela só muda depois, com o carteiro.',
          ],
          [
            'o valor recebido como indenização',
            'O cheque vem primeiro e resolve a chuva. Depois do telhado, não se fala mais nele.',
          ],
          [
            'a retratação feita diante da cidade',
            'O homem que corou merece uma frase, e ela a escreve com simpatia. Depois segue em frente.',
          ],
          [
            'a punição de quem dirigia o lugar',
            'O processo está em curso e cabe em poucas palavras. Ela nem diz o que espera dele.',
          ],
        ],
      },
      {
        text: [
          '**Arruda.** O juiz negou o pedido na semana passada. Cabe recurso.',
          '**Brandão.** O processo está na mesma gaveta há catorze anos. Ninguém explica por quê.',
          '**Cunha.** O julgamento foi marcado para o mês que vem.',
          '**Dutra.** Um jornal estrangeiro contou a história. A polícia começou a investigar ontem.',
          '**Esteves.** O governador pediu desculpas na televisão. A família ainda não foi à Justiça.',
          source('Fichas de uma advogada, inventadas para este livro.'),
        ],
        q: 'Qual dessas famílias já pode levar a sua queixa à Comissão Interamericana?',
        right: [
          'A família Brandão',
          'Em regra, é preciso esgotar antes os recursos do país. A regra tem exceção, e é esta: quando a Justiça demora sem motivo.',
        ],
        wrong: [
          [
            'A família Arruda',
            'Perder na primeira decisão não encerra o caminho. Enquanto houver recurso no país, é por ele que se segue.',
          ],
          [
            'A família Cunha',
            'A Justiça está andando, e tem data. A Comissão responderia com um pedido de paciência.',
          ],
          [
            'A família Dutra',
            'A notícia lá fora dá força ao caso, mas não abre a porta. A investigação mal começou.',
          ],
          [
            'A família Esteves',
            'As desculpas foram públicas, e o caso nunca chegou a um juiz. Falta tentar o que o país oferece.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Data', 'O que aconteceu'],
            ['mar. 2003', 'A família registra a morte na polícia.'],
            ['jan. 2005', 'A polícia entrega a investigação ao promotor.'],
            ['jun. 2005', 'O promotor acusa dois funcionários.'],
            ['ago. 2008', 'A Justiça absolve os dois, sem mais recursos.'],
            ['set. 2008', 'A família denuncia o país à Comissão.'],
            ['nov. 2013', 'A Comissão envia o caso à Corte.'],
            ['fev. 2016', 'A Corte condena o país.'],
          ),
          source('Caso inventado para este livro.'),
        ],
        q: 'Onde o caso ficou parado por mais tempo?',
        right: [
          'Na Comissão Interamericana',
          'De setembro de 2008 a novembro de 2013 são mais de cinco anos. Quem socorre também pode se atrasar.',
        ],
        wrong: [
          [
            'Na polícia',
            'De março de 2003 a janeiro de 2005, a investigação levou menos de dois anos.',
          ],
          [
            'No Ministério Público',
            'O promotor foi o mais rápido de todos: cinco meses, entre janeiro e junho de 2005.',
          ],
          [
            'Na Justiça do país',
            'Foram três anos e dois meses. É muito, e mesmo assim não é o maior intervalo da tabela.',
          ],
          [
            'Na Corte Interamericana',
            'De novembro de 2013 a fevereiro de 2016, pouco mais de dois anos.',
          ],
        ],
      },
      {
        text: [
          'Senhor promotor, no dia 12 de maio de 2025, por volta das três da madrugada, homens com colete da firma Boa Pedra derrubaram a cerca e duas das onze casas. Vieram com quatro tratores; minha mãe contou os faróis. Levaram a bomba d’água. Pedimos que as famílias possam voltar e que a firma refaça o que desfez. O senhor nos encontra na escola municipal de Barro Novo, na sala do segundo ano, dormindo entre as letras do alfabeto.',
          source('Denúncia escrita para este livro.'),
        ],
        q: 'Para investigar o caso, o promotor ainda precisa saber',
        right: [
          'onde os fatos ocorreram',
          'O endereço da carta é o da escola em que as famílias dormem agora. O das casas derrubadas não foi escrito.',
        ],
        wrong: [
          [
            'quando os fatos ocorreram',
            'Dia, mês, ano e até a hora estão na primeira linha, antes dos tratores.',
          ],
          [
            'quem é acusado dos fatos',
            'Os coletes tinham nome: firma Boa Pedra. Falta provar, e por isso se investiga.',
          ],
          [
            'o que foi destruído ou levado',
            'Cerca, duas casas e bomba d’água. A lista é curta e está completa.',
          ],
          [
            'que providências são pedidas',
            'Voltar para casa e ter de volta o que foi desfeito. São dois pedidos, e claros.',
          ],
        ],
      },
      {
        text: [
          'Quando minha tia caiu no degrau da igreja, o padre acreditou nela, pagou o gesso e pediu desculpas no sermão. Duas senhoras contaram, então, que também tinham caído. Passou-se um mês. Numa segunda-feira, veio um pedreiro e tirou o degrau. Quem entra hoje naquela igreja nem sabe que houve uma tia. Lembrei-me dele, do pedreiro, ao ler a última página de uma sentença da Corte Interamericana.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'Para o cronista, uma sentença internacional tem força porque',
        right: [
          'leva o país a corrigir as suas regras',
          'O pedreiro tirou o degrau, e ninguém mais cai ali. A Corte faz o mesmo quando manda mudar aquilo que causou o dano.',
        ],
        wrong: [
          [
            'expõe em público quem errou',
            'O sermão foi isso, e a Corte também publica o que condena. O cronista, porém, se lembrou do pedreiro, e não do padre.',
          ],
          [
            'encoraja outras vítimas a falar',
            'Duas senhoras criaram coragem depois da tia. É bonito, e o degrau continuava no lugar.',
          ],
          [
            'reconhece que a vítima dizia a verdade',
            'Ser acreditada valeu muito para a tia. Foi um mês antes da parte que o cronista guardou.',
          ],
          [
            'garante dinheiro para reparar o dano',
            'O gesso foi pago, e a Corte também manda indenizar. Gesso, porém, cuida de um braço só.',
          ],
        ],
      },
      {
        text: [
          'Orlandina cria o neto desde os dois anos. A mãe dele mora em Porto Velho, concorda e até mandou um áudio chorando. Agora o menino tem sete, assobia, come bem, e a escola quer a assinatura de quem responde por ele perante a lei. Um papel da mãe não basta: precisa ser de juiz. A diretora falou em conselho tutelar; o vizinho, em delegacia. Um advogado da praça cobrou dois salários para escrever o pedido.',
          source('Situação escrita para este livro.'),
        ],
        q: 'Para conseguir o documento, Orlandina deve procurar',
        right: [
          'a Defensoria Pública',
          'O caso é de juiz, e alguém precisa levar o pedido até ele. Quem não tem dois salários tem direito a uma defensora.',
        ],
        wrong: [
          [
            'o conselho tutelar',
            'Ele protege crianças com direitos ameaçados, e o menino vai bem. Além disso, não pode decidir quem tem a guarda.',
          ],
          [
            'a delegacia de polícia',
            'Não houve crime: a mãe concorda, e a avó cuida. Um boletim não faria as vezes de guarda.',
          ],
          [
            'o posto de saúde',
            'É uma porta boa quando há doença ou cansaço demais. Este menino assobia.',
          ],
          [
            'a ouvidoria da prefeitura',
            'Serve para reclamar de um serviço da cidade. A escola não errou ao pedir a assinatura.',
          ],
        ],
      },
    ],
  },
});
