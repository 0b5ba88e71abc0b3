/*
 * Trains the student to match an answer to what a prompt asks, moving from a comic dialogue to a
 * dissected theme, then to three openings that miss it and one essay that meets it. Everything is
 * data evaluated once when the module loads and handed to topic, whose result is the default
 * export. Accordions hold back the verdict on each opening, so the excerpt has to come immediately
 * before its accordion in the array. The quiz then reverses the exercise by giving the text and
 * asking for the command, the neglected part, the theme or the thesis.
 */
import { accordion, heading, list, quiz, source, topic } from '#book/write.ts';

/**
 * Several passages are tied by wording. The four list items take apart the theme quoted just
 * above, so editing that theme means editing them, the accordion verdicts and the essay. Each
 * accordion gets an object whose key is the heading and whose value is an array of paragraphs. The
 * essay must stay four strings with bold in each, because its introduction promises both. The
 * first quiz options reuse the four verbs explained in the reading, and its explanation quotes
 * four cue words from the passage. In the last question the wrong theses are also true of the
 * garden text; only the theme rules them out.
 */
export default topic({
  id: 'c22',
  title: 'O que o comando pede',
  skills: ['EM13LP02'],

  reading: [
    '— Itamar, o ônibus já passou?',
    '— Ele é azul.',
    'É mesmo azul. A resposta é verdadeira, fala do ônibus e não serve para nada: quem perguntou continua sem saber se corre.',
    'Na redação, isso se chama **tangenciamento**. O texto passa rente ao tema, acena e segue. Se Itamar tivesse respondido com o preço do peixe, seria **fuga ao tema**. A fuga zera a folha. O tangenciamento a deixa viva, mas derruba várias notas de uma vez.',

    heading('Uma frase, quatro pedidos'),
    '“Caminhos para garantir o transporte público fora das grandes cidades do Brasil.” Antes de concordar com a cabeça, desmonte:',
    list(
      '**Caminhos**: querem saber o que fazer. “Desafios” pediria as dificuldades, e “causas”, os motivos.',
      '**garantir**: não basta que exista. Tem de chegar, e continuar chegando.',
      '**transporte público**: a moto do primo fica de fora.',
      '**fora das grandes cidades**: o metrô também.',
    ),
    'Numa questão aberta, o pedido cabe num verbo. *Compare* quer dois lados; *justifique*, um motivo; *exemplifique*, um caso; *resuma*, só o essencial.',

    heading('Três começos que responderam a outra coisa'),
    'Todos são bem escritos. Diga a que pergunta cada um responde e só então abra.',
    '“Em São Paulo, milhões de pessoas atravessam a cidade em trens lotados. Enquanto a rede não crescer, o trabalhador chegará em casa apenas para dormir.”',
    accordion({
      'O começo dos trens': [
        'Responde a “O transporte nas metrópoles”. É público, sim, e fica justamente onde o tema não quis ir. **Tangenciou.**',
      ],
    }),
    '“Numa corrida de Fórmula 1, umas vinte pessoas trocam quatro pneus em menos de três segundos. Nenhuma delas sobe ao pódio, e sem elas ninguém subiria.”',
    accordion({
      'O começo dos pneus': [
        'Responde a “O trabalho em equipe no esporte”. Tem rodas, e é tudo o que há em comum. **Fugiu.**',
      ],
    }),
    '“No ônibus que liga um distrito à sede do município viajam encomendas, notícias e namoros. Ele é parte da nossa cultura e merece ser lembrado.”',
    accordion({
      'O começo dos namoros': [
        'Responde a “A importância do ônibus no interior”. O lugar está certo, o veículo também, e falta o principal: o que fazer por quem ficou sem ele. **Tangenciou**, com muito charme.',
      ],
    }),

    heading('E um que respondeu'),
    'Em negrito estão os pontos em que a redação toca nas palavras do tema. Veja como elas atravessam os quatro parágrafos.',
    'Em muitos municípios, **a linha de ônibus acaba onde acaba o asfalto**. Dali em diante, vai-se a pé, de carona, ou não se vai. Para **levar o transporte** além desse ponto, o país precisa tratá-lo como direito, e não como negócio, e trocar o veículo grande por **soluções do tamanho do lugar**.',
    'Desde 2015, o transporte está entre os direitos sociais da Constituição. É um direito que carrega os outros: sem condução, o posto de saúde e a escola noturna só existem para os vizinhos deles. Em *O espaço do cidadão* (1987), o geógrafo Milton Santos escreveu que cada pessoa vale pelo lugar onde está. **Quem mora no fim da linha** confere essa conta toda manhã.',
    'A conta piora quando a viagem depende do lucro. O ônibus volta meio vazio, e a empresa corta um horário. Sem horário, o passageiro desiste, e o próximo ônibus volta mais vazio ainda. Esse círculo não se rompe com campanhas. Rompe-se com **vans e micro-ônibus, chamados na véspera**, que só saem quando alguém espera por eles.',
    'Cabe, portanto, às **prefeituras, que respondem pelo transporte dentro do município**, criar essas linhas sob chamada, por meio de consórcios em que cidades vizinhas dividam veículos e despesas, **a fim de que o serviço não desapareça** no primeiro mês fraco. O asfalto pode acabar. A cidade, não.',
    source('Redação e começos escritos para este livro.'),
  ],

  activities: [
    quiz('quizcommand22', {
      title: 'O que o comando pede',
      inSteps: true,
      questions: [
        {
          text: [
            'O caderno de Eduarda também tem capa dura, mas abre melhor. Tomou a mesma chuva e perdeu menos folhas, porque dorme num saco plástico. A de abril, por exemplo, continua lá.',
            source('Resposta de prova escrita para este livro.'),
          ],
          q: 'Essa resposta atende a qual comando?',
          right: [
            'Compare.',
            'Também, melhor, mesma, menos: há outro caderno na conversa, do começo ao fim. O “porque” e o “por exemplo” ajudam a comparação e não tomam o lugar dela.',
          ],
          wrong: [['Resuma.'], ['Justifique.'], ['Exemplifique.']],
        },
        {
          text: [
            '**Tema:** Desafios para preservar as festas populares nas pequenas cidades brasileiras',
            '**Parágrafo:** Numa cidade de quatro mil habitantes, as roupas do reisado passam o ano num baú, entre cravos-da-índia. Em novembro, as avós conferem os botões, e os netos experimentam as coroas. O que ficou curto vai para o primo mais novo. Em janeiro, a festa sai inteira à rua, como saía há cem anos.',
            source('Parágrafo escrito para este livro.'),
          ],
          q: 'Que parte do tema ficou sem resposta?',
          right: [
            'Os desafios',
            'Tudo dá certo: até a roupa curta acha dono. O baú e os botões são a preservação. O que a ameaça, o parágrafo não diz.',
          ],
          wrong: [['A preservação'], ['As festas populares'], ['As pequenas cidades']],
        },
        {
          text: [
            'Saulo consertava ventiladores na garagem, e a rua inteira dormia fresca. Um dia, os parafusos viraram cola: para abrir o aparelho, só quebrando. Depois, a peça passou a custar quase o mesmo que um ventilador novo. Hoje há um carro na garagem e, na calçada, hélices à espera do caminhão. Antes de faltar quem abrisse, faltou o que abrir.',
            source('Parágrafo escrito para este livro.'),
          ],
          q: 'Esse parágrafo responde a qual destes temas?',
          right: [
            'As causas do fim das oficinas de conserto',
            'A cola e o preço da peça contam por que Saulo parou, e a última frase insiste nisso. As hélices na calçada são um efeito, mas só passam pela cena.',
          ],
          wrong: [
            ['Os efeitos do fim das oficinas de conserto'],
            ['Caminhos para reabrir as oficinas de conserto'],
            ['A importância das oficinas de conserto'],
          ],
        },
        {
          text: [
            '**Tema:** O papel da escola na formação para a democracia',
            '**Texto de apoio:** A horta da escola deu quarenta quilos de couve, e a cozinha comprou menos. Duas vizinhas vieram ensinar a podar. Voltaram os beija-flores. Para decidir quem regaria no feriado, houve três reuniões e uma votação, e o lado que perdeu regou direitinho.',
            source('Texto escrito para este livro.'),
          ],
          q: 'Qual tese aproveita esse texto e responde ao tema?',
          right: [
            'A horta ensina a turma a fazer acordos.',
            'As quatro são verdadeiras no texto, e é o tema que escolhe: quem perde a votação e cumpre o combinado pratica democracia. Receber as vizinhas aproxima pessoas, mas ali nada se decidiu com elas.',
          ],
          wrong: [
            ['A horta barateia a comida da escola.'],
            ['A horta aproxima a escola dos vizinhos.'],
            ['A horta devolve os pássaros ao pátio.'],
          ],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Dê três respostas verdadeiras e inúteis à pergunta “Você viu os meus óculos?”. Que palavra da pergunta cada uma deixou esperando?',
      hint: 'Itamar ficou com a cor do ônibus e esqueceu o “já passou”. Para “Onde fica o banheiro?”, alguém poderia responder: “É limpo”. Sumiu o “onde”. Agora invente uma quarta resposta, que nem fale de óculos. Como se chama esse caso?',
    },
    {
      ask: 'Troque uma palavra só no tema do transporte. O que muda na tese e na proposta?',
      hint: 'Experimente primeiro com outro tema. “Caminhos para ampliar o acesso ao teatro” pede propostas. “A importância do acesso ao teatro” pede razões, e a mesma redação já ficaria torta. Qual parágrafo da redação sobre ônibus teria de sair, e qual ficaria quase igual?',
    },
  ],
});
