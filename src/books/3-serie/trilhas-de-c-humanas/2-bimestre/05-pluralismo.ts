/*
 * Assembles a lesson on political disagreement as one object, hands it to topic() and exports the
 * result. A debate about an empty warehouse supplies the thread: five proposals open the reading,
 * return as the options of the poll, and are voted on under the party arithmetic explained midway.
 * The reading also sets the ideas that the activities and quiz test, namely left and right,
 * moderates and extremists, coalition, opposition and minority rights. Most building blocks come
 * through the '#book' alias, which does not depend on this folder, while spectrum is reached by a
 * relative path and would need a new path if the lesson moved.
 */
import { callout, choice, figure, heading, poll, source, table, topic } from '#book/write.ts';
import { spectrum } from './activities/spectrum/record.ts';

/**
 * The id 't5' is repeated as the first argument of poll and choice, whereas spectrum receives its
 * own key, 'espectro'. A renumbering of the topic therefore touches the id and those two calls,
 * and the spectrum key does not follow the topic number. All these calls run while the object is
 * being built, so an error thrown by one of them would stop the module from loading and leave the
 * importer without a topic.
 */
export default topic({
  id: 't5',
  title: 'Pluralismo Político',
  skills: ['CHSOA2C2', 'CHSOA2C3'],

  reading: [
    'O finado Libório deixou à cidade um galpão vazio, com uma condição: “que sirva para alguma coisa”. A Câmara de Três Porteiras passou a noite procurando a coisa. Da ata, copiamos cinco falas:',
    table(
      ['Quem', 'O que fazer', 'Por quê'],
      ['Dionísia', 'Uma cozinha de graça', '“Com fome, ninguém escolhe nada.”'],
      [
        'Ildefonso',
        'Uma oficina-escola, paga por quem tem mais',
        '“Ofício se reparte sem acabar.”',
      ],
      ['Gilvanete', 'Metade alugada, metade biblioteca', '“Uma metade sustenta a outra.”'],
      ['Epaminondas', 'Aluguel barato para quem abrir negócio', '“Emprego também enche panela.”'],
      ['Adamastor', 'Vender e baixar o imposto de todos', '“Cada um sabe do que precisa.”'],
    ),
    source('Ata escrita para este livro.'),
    'Procure o vilão. Não há. Os cinco querem que a cidade viva melhor, e cada um põe mais peso numa coisa. O **pluralismo político** parte daí: uma pergunta pública pode ter várias respostas honestas, e é preciso organizar a disputa entre elas, com partidos, debate e voto.',

    heading('Uma questão de cadeira'),
    'Em Versalhes, no verão francês de 1789, os deputados discutiam se o rei poderia barrar uma lei, isto é, se teria o **veto**. Quem dizia sim foi se juntando à direita do presidente da assembleia. Quem dizia não, à esquerda. Era prático: aplaudia-se sem levar cotovelada.',
    figure('05-assembleia.svg', {
      alt: 'Uma assembleia vista de cima, com as cadeiras em meio círculo diante da mesa do presidente. À esquerda dele, os deputados dizem “não”. À direita, dizem “sim”.',
      caption: 'O rei pode barrar uma lei? Olhe da cadeira do presidente.',
    }),
    'Em outubro, a assembleia se mudou para Paris e levou o costume. Depois o rei se foi, e os nomes ficaram. O que dizem hoje? Em *Direita e esquerda* (1994), o italiano Norberto Bobbio sugeriu olhar para a **igualdade**. A **esquerda** tende a ver nas desigualdades algo que a sociedade fez e pode desfazer. A **direita** tende a ver em muitas delas o fruto de escolhas, talentos e costumes, que o governo pode estragar ao mexer.',
    'Com a **liberdade**, disse ele, o corte é outro. Ela separa, dos dois lados, os **moderados**, que aceitam perder, dos **extremistas**, que não aceitam. Nem todos concordam com Bobbio. Há quem olhe antes para a religião, para os costumes ou para o tamanho do governo. E muita gente muda de cadeira conforme o assunto.',

    heading('Quem tem quatro não tem cinco'),
    'Três Porteiras tem nove vereadores: quatro do Partido da Ponte, três do Poço e dois da Praça. Para aprovar alguma coisa são precisos cinco votos, e ninguém os tem sozinho. Juntar partidos em torno de um projeto é formar uma **coalizão**. Cada um pede mudanças no texto, as **emendas**, e engole as dos outros.',
    'Naquela noite venceu a ideia de Gilvanete, por cinco a quatro. Dionísia perdeu e pediu na mesma hora as contas da reforma. Adamastor perdeu e avisou que volta ao assunto em março. Isso é a **oposição**: confere o que o governo faz e guarda outra resposta para quando a primeira falhar.',
    'A maioria decide o que fazer do galpão. Não decide se os outros podem falar mal dele. Os **direitos da minoria** (falar, reunir-se, rezar do seu jeito, concorrer de novo) não vão a votação.',
    callout(
      'Empreste a sua voz',
      'Escolha a proposta da ata de que você menos gosta. Escreva a melhor defesa dela, em três linhas, de modo que a dona da ideia assinasse embaixo.',
    ),
  ],

  activities: [
    spectrum('espectro', {
      title: 'Como cada lado se descreve',
      left: 'esquerda',
      right: 'direita',
      sides: [
        {
          label: 'Esquerda',
          text: 'A desigualdade foi feita por gente, e gente pode desfazê-la. Terra, casa e saúde não deveriam depender do bolso. Confiamos em quem trabalha e se organiza para mudar as coisas juntos.',
        },
        {
          label: 'Centro-esquerda',
          text: 'O mercado produz bem e reparte mal. Queremos bons serviços públicos, pagos sobretudo por quem tem mais, e preferimos reformas passo a passo, feitas por lei e acordo.',
        },
        {
          label: 'Centro',
          text: 'Nenhum lado acertou em tudo. Juntamos o que funciona de cada um, medimos o resultado e corrigimos. Mudança que dura é a que muitos assinam.',
        },
        {
          label: 'Centro-direita',
          text: 'Quem abre um negócio cria trabalho para os outros. Queremos contas em ordem, impostos simples e um apoio que ajude cada pessoa a seguir por conta própria.',
        },
        {
          label: 'Direita',
          text: 'Cada um deve ser dono da sua vida e do que ganhou com o seu esforço. Confiamos na família, na propriedade e nos costumes que passaram no teste do tempo, mais do que em planos de governo.',
        },
      ],
      source:
        'A linha mostra lugares, e não tamanhos nem notas. Em cada lugar há gente que discorda da vizinha.',
    }),
    poll('t5', {
      title: 'O décimo voto',
      question:
        'Você ganhou uma cadeira na Câmara por uma noite. Vote, e ouça quem perdeu por sua causa.',
      options: [
        'Cozinha de graça',
        'Oficina-escola',
        'Aluguel e biblioteca',
        'Aluguel barato para negócios',
        'Venda e imposto menor',
      ],
      why: [
        'Adamastor pergunta: “E quem paga o gás no ano que vem?” Você tem resposta?',
        'Epaminondas pergunta: “Se o imposto subir, a serraria fica aqui?” Você tem resposta?',
        'Ildefonso pergunta: “Meio aluguel paga uma biblioteca inteira?” Você tem resposta?',
        'Dionísia pergunta: “E se só abrirem bares?” Você tem resposta?',
        'Gilvanete pergunta: “E quando precisarmos de um galpão?” Você tem resposta?',
      ],
    }),
    choice('t5', {
      title: 'Até onde vai a maioria?',
      instruction:
        'Cada ideia tem o apoio de oito em cada dez moradores. Pode ir a votação na Câmara?',
      options: ['Pode', 'Não pode'],
      items: [
        {
          text: 'Mudar o nome da Praça do Coreto, que já não tem coreto.',
          answer: 0,
          why: 'Pode ser uma pena, e é assunto de votação.',
        },
        {
          text: 'Proibir o partido derrotado de distribuir panfletos.',
          answer: 1,
          why: 'Sem panfleto, a derrota de hoje vira para sempre.',
        },
        {
          text: 'Cobrar entrada no banho do igarapé municipal.',
          answer: 0,
          why: 'Quem for contra pode reclamar, juntar gente e derrubar a taxa depois.',
        },
        {
          text: 'Fechar um terreiro porque os vizinhos são de outra religião.',
          answer: 1,
          why: 'A fé de poucos não precisa da licença de muitos.',
        },
        {
          text: 'Gastar a sobra do ano em fogos, contra a opinião da oposição.',
          answer: 0,
          why: 'A maioria também tem o direito de errar. A oposição tem o de lembrar disso.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Junte dois vereadores da ata que pareçam distantes e escreva a emenda que faria os dois votarem juntos.',
      hint: 'Duas irmãs disputam o quarto da frente: uma quer a janela, a outra quer fechar a porta para estudar. O acordo só aparece quando cada uma diz para que quer o quarto. Procure o “para quê” de cada vereador antes de mexer na proposta.',
    },
    {
      ask: 'Para que serve quem perde uma eleição? Responda com um exemplo que não seja da política.',
      hint: 'Num ensaio da quadrilha, sempre há alguém que diz que o passo está errado. Às vezes está. E quando não está, o que o grupo ganha por ter de explicar? Imagine também o ano em que essa pessoa faltou.',
    },
    {
      ask: 'Em que assunto você se sentaria à esquerda, em que assunto à direita e em qual mudaria de cadeira? Escolha só os que quiser contar.',
      hint: 'Ninguém precisa de um lugar fixo, nem de mostrar o caderno. Comece por coisas pequenas: quem deve pagar o transporte da excursão? A turma pode mandar na roupa de alguém? Veja se as suas respostas puxam para o mesmo lado.',
    },
  ],

  curiosities: [
    'No Reino Unido, o chefe da oposição recebe um salário público só por ser o chefe da oposição. É assim desde 1937. 💷',
    'No parlamento da Suécia, os deputados se sentam por região, e não por partido. O adversário pode ser o vizinho de cadeira por quatro anos.',
  ],

  quiz: {
    id: 'qz_b3t5',
    questions: [
      {
        text: [
          'Senhores, o galpão foi do meu padrinho, e eu ainda sinto nele o cheiro do cacau. A fechadura é boa, o telhado é novo, e não custa um centavo à cidade. Cabem ali o juiz e o carregador, no mesmo banco. Já me entregaram nove regulamentos de uso. Proponho o décimo, de uma linha: “A chave fica no prego.” Quem quiser ensaiar, ensaie. Quem quiser vender pamonha, venda. A sesta não precisa de carimbo.',
          source('Discurso de uma vereadora, escrito para este livro.'),
        ],
        q: 'A vereadora defende o seu regulamento em nome',
        right: ['da liberdade', 'Uma chave no prego e nenhum carimbo: cada um decide o que fazer.'],
        wrong: [
          ['da igualdade', 'O banco comum é bonito. O regulamento, porém, trata de não mandar.'],
          ['da tradição', 'O cheiro do cacau é lembrança, e não regra de uso.'],
          ['da segurança', 'Quem elogia a fechadura e pendura a chave não pensa em trancar.'],
          ['da economia', 'O galpão sai de graça com qualquer um dos dez regulamentos.'],
        ],
      },
      {
        q: 'Na assembleia francesa de 1789, foram se sentando à direita do presidente os deputados que queriam',
        right: [
          'um rei que pudesse barrar leis',
          'Era a discussão do veto. Quem era contra ficou à esquerda.',
        ],
        wrong: [
          [
            'um rei que fosse eleito',
            'Não era isso que se votava. O trono passava de pai para filho.',
          ],
          [
            'um país que não tivesse rei',
            'Essa ideia ganhou força alguns anos depois, e à esquerda.',
          ],
          [
            'um parlamento que se reunisse fora de Paris',
            'A divisão veio do veto, e não do endereço.',
          ],
          [
            'um parlamento que votasse em segredo',
            'Ali os votos tinham lado, e o lado se via de longe.',
          ],
        ],
      },
      {
        q: 'Para Norberto Bobbio, o que melhor distingue a esquerda da direita é a atitude diante',
        right: ['da igualdade', 'A pergunta é quanto das desigualdades se pode e se deve mudar.'],
        wrong: [
          ['da liberdade', 'Para ele, ela separa moderados de extremistas, nos dois lados.'],
          ['da religião', 'Há quem prefira esse critério. O de Bobbio é outro.'],
          [
            'da tradição',
            'Ela pesa para muita gente de direita, mas não foi o corte que ele escolheu.',
          ],
          ['do progresso', 'Os dois lados dizem querê-lo, cada um com o seu.'],
        ],
      },
      {
        text: [
          table(
            ['Proposta', 'Quem vota a favor'],
            ['Cozinha', 'Praça, e um vereador do Poço'],
            ['Oficina', 'Praça, e dois vereadores da Ponte'],
            ['Aluguel', 'Ponte'],
            ['Venda', 'Poço e Praça'],
            ['Depósito', 'Poço, e um vereador da Ponte'],
          ),
          source('Lista inventada. Cadeiras: Ponte, quatro; Poço, três; Praça, duas.'),
        ],
        q: 'Que proposta forma maioria entre os nove vereadores?',
        right: ['A venda', 'Três mais dois são cinco. O maior partido ficou de fora.'],
        wrong: [
          ['A cozinha', 'Dois mais um são três votos.'],
          ['A oficina', 'Dois mais dois são quatro. Faltou um.'],
          ['O aluguel', 'Tem o apoio do maior partido, e quatro não são maioria de nove.'],
          ['O depósito', 'Três mais um são quatro. Faltou um.'],
        ],
      },
      {
        text: [
          'Senhor presidente, o vereador Epaminondas está errado desde o almoço. A conta do telhado dele não fecha. Eu faria a mesma obra com metade das telhas, e votarei contra esta com todo o gosto. Dito isso, faz quatro minutos que só vejo a boca dele se mexer, porque o senhor está sentado em cima do fio. Levante-se, por favor. Ele ia justamente piorar.',
          source('Fala de uma vereadora da oposição, escrita para este livro.'),
        ],
        q: 'Com essa fala, a vereadora quer que a Câmara',
        right: [
          'ouça um adversário',
          'O microfone está mudo. Ela acha o discurso ruim e exige o direito de ouvi-lo.',
        ],
        wrong: [
          [
            'confira uma despesa',
            'A conta errada é a opinião dela sobre o colega. O pedido é outro.',
          ],
          ['examine uma alternativa', 'As telhas pela metade ficam para depois.'],
          ['registre um protesto', 'O voto contra será dado na hora certa.'],
          ['encerre uma discussão', 'Se ele ia piorar, melhor parar? Ela pede o contrário.'],
        ],
      },
      {
        text: [
          'Cinco a quatro. Contei nos dedos e depois nos feijões. Dionísia ganhou bem, e eu a abracei. Na volta para casa refiz o meu projeto: com porta larga, teria passado. Dormi feliz. De manhã, esvaziei a gaveta: balas de hortelã, um anzol, o retrato da minha mulher. Godofredo me perguntou quem ia discordar dele agora. Apontei para a farmácia, onde a suplente pesava um xarope, e desci para o rio.',
          source('Diário de um vereador, escrito para este livro.'),
        ],
        q: 'Depois da derrota, o vereador decide',
        right: [
          'deixar a Câmara',
          'Gaveta vazia e suplente à vista. Ele cuidou até de que alguém continue a discordar.',
        ],
        wrong: [
          ['contestar a contagem', 'Os feijões deram o mesmo resultado que os dedos.'],
          ['apoiar a vencedora', 'O abraço foi de adversário.'],
          ['reapresentar o projeto', 'A porta larga o ajudou a dormir, e ficou na cabeça dele.'],
          ['vigiar o presidente', 'Esse trabalho ele deixou para a farmácia.'],
        ],
      },
      {
        text: [
          '— Até o Natal, quero ver o fundo deste igarapé — disse Gilvanete.',
          '— Até o Natal — disse Ildefonso. — Saturnino anota quem jogar lixo, e a pessoa paga.',
          '— Saturnino anota quem não jogar, e a rua mais limpa ganha um boi assado.',
          '— Um boi é caro.',
          '— Pago com as suas multas.',
          '— Que multas, se você não me deixa multar?',
          source('Conversa escrita para este livro.'),
        ],
        q: 'O que separa os dois vereadores é',
        right: ['o método', 'Um castiga, a outra premia. O igarapé limpo é dos dois.'],
        wrong: [
          ['o prazo', 'Natal serve a ambos.'],
          [
            'o custo',
            'O boi é caro, e a queixa some no meio da piada. A briga começou antes dele.',
          ],
          ['o lugar', 'É o mesmo igarapé.'],
          ['o responsável', 'Saturnino anota nos dois planos. Coitado.'],
        ],
      },
      {
        text: [
          'Por seis votos a três, a maioria resolve tratar a minoria com todo o carinho:',
          '**1.** Suas cadeiras serão estofadas.',
          '**2.** Receberá os jornais e os projetos com uma semana de antecedência.',
          '**3.** Terá sala própria para se reunir, e cartazes grátis na próxima eleição.',
          '**4.** Durante as sessões, cada membro chupará um caramelo puxa-puxa, do tamanho de um ovo, oferecido pela Presidência.',
          source('Resolução de uma Câmara inventada.'),
        ],
        q: 'Essa resolução tira da minoria o direito de',
        right: [
          'falar',
          'Com um ovo de caramelo na boca, ninguém discursa. O carinho escondia a mordaça.',
        ],
        wrong: [
          ['informar-se', 'Jornais e projetos chegam antes da hora.'],
          ['reunir-se', 'Ela ganhou até uma sala.'],
          ['candidatar-se', 'Os cartazes da próxima eleição são por conta da casa.'],
          ['votar', 'Para levantar a mão não é preciso abrir a boca.'],
        ],
      },
      {
        text: [
          'Na reunião da festa estavam a padeira, o pastor, o dono da serraria, a moça do sindicato e dois que não se cumprimentam. O presidente perguntou três vezes se alguém tinha outra ideia, e esperou um minuto inteiro de cada vez. Aprovou-se, sem um voto contra, segunda-feira às cinco da manhã. No portão, a padeira disse que era horário de fornada. O pastor, que era de galo. Ficaram ali até as onze, escolhendo uma data muito melhor.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'Para que houvesse pluralismo nessa reunião, faltou aos presentes',
        right: [
          'coragem para discordar',
          'As ideias existiam e saíram todas no portão, sem o presidente por perto.',
        ],
        wrong: [
          ['diferença de opiniões', 'Patrão, sindicato e dois inimigos: diferença havia de sobra.'],
          ['tempo para pensar', 'Foram três minutos de silêncio, e ninguém os usou.'],
          ['permissão para propor', 'O presidente perguntou três vezes.'],
          ['interesse pela festa', 'Ficaram até as onze no portão por causa dela.'],
        ],
      },
      {
        text: [
          '**PARTIDO DO POÇO**',
          'Nascemos na beira da água, como esta cidade. Nossa candidata tem vinte e três anos e nunca ocupou um cargo. Nosso tesoureiro tem oitenta e um e já ocupou todos. Os dois brigam o dia inteiro e almoçam juntos.',
          'Agora beba um copo da torneira. Beba outro.',
          '**Há quatro anos, você teria fervido os dois.**',
          source('Cartaz de um partido inventado, que governa a cidade.'),
        ],
        q: 'Para conquistar o eleitor, o cartaz aposta sobretudo',
        right: [
          'no resultado',
          'A água que já se pode beber é a prova que o partido guardou para o fim.',
        ],
        wrong: [
          ['na novidade', 'A candidata jovem entra e logo divide a cena com o tesoureiro.'],
          ['na experiência', 'Os oitenta e um anos fazem par com os vinte e três.'],
          ['na união', 'O almoço em comum dá simpatia. O cartaz ainda não chegou ao argumento.'],
          ['na origem', 'A beira da água abre o texto e prepara o copo.'],
        ],
      },
    ],
  },
});
