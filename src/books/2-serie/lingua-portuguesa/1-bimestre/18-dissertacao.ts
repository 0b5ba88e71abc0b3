/*
 * Leads from a huge theme to a thesis and then to a paragraph plan, keeping apart texts that
 * explain and texts that argue. One street and one night nurse carry the reading: her noisy
 * afternoon supplies the evidence, the narrowed subject and the opposing voice. The ordering
 * activity asks the reader to rebuild such a plan, and the quiz asks what a paragraph or a plan is
 * doing. The object that gathers these pieces is passed to topic(), and the result is the default
 * export.
 */
import { callout, heading, list, order, source, steps, table, topic } from '#book/write.ts';

/**
 * The list of street sounds feeds later paragraphs, so its entries are not interchangeable. The
 * loudspeaker car selling mattresses returns when the nurse lies awake thinking of mattresses, and
 * again when the third paragraph of her plan answers the mattress seller. Her night shift gives
 * the narrowed subject, the sleep of people who work at night. Replacing the product or her
 * working hours would mean rewriting the steps, the sample texts in the table and the plan.
 */
export default topic({
  id: 'c18',
  title: 'A dissertação',
  skills: ['EM13LP05'],

  reading: [
    'Rua de Janaína, duas da tarde, cinco minutos de escuta:',
    list(
      'um carro de som anuncia colchões;',
      'um cachorro responde ao carro de som;',
      'uma furadeira discorda dos dois;',
      'a sorveteria toca a música dela, que tem onze notas e nenhum fim.',
    ),
    'Janaína é enfermeira no plantão da noite. Está na cama desde as oito da manhã, de olhos abertos, pensando em colchões.',
    'Se ela tivesse de escrever sobre “O barulho nas cidades e o direito ao silêncio”, por onde começaria? O tema é maior do que a rua. Quem tenta pô-lo inteiro numa página escreve uma frase sobre cada coisa e não diz nenhuma.',

    heading('Descer até uma frase'),
    steps(
      '**Tema**: o barulho nas cidades e o direito ao silêncio.',
      '**Recorte**, o pedaço que cabe na página: o sono de quem trabalha à noite.',
      '**Pergunta**: as regras de silêncio pensam nessas pessoas?',
      '**Tese**: elas deveriam proteger também o descanso de dia.',
    ),

    heading('Explicar ou defender?'),
    'Uma **dissertação** desenvolve um assunto com ideias, e não com uma história. Há duas.',
    table(
      ['Expositiva', 'Argumentativa'],
      [
        '“Em muitas cidades, as regras são mais severas à noite. Quem trabalha nesse horário dorme quando se permite mais barulho.”',
        '“Uma regra que só conhece a noite esquece quem cuida da cidade no escuro. O descanso merece proteção a qualquer hora.”',
      ],
      ['Quer que você entenda.', 'Quer que você concorde.'],
    ),
    source('Trechos escritos para este livro.'),
    'Para saber qual delas tem nas mãos, experimente responder “discordo”. À primeira, soa estranho. À segunda, começa uma conversa.',

    heading('O projeto de texto'),
    'Antes de escrever, Janaína deu um trabalho a cada parágrafo. É o **projeto de texto**. O primeiro, de **apresentação**, mostra o tema, o recorte e a tese. O segundo parte da tarde que você ouviu e faz uma **generalização**: o que houve com ela acontece a enfermeiros, padeiros e vigias. O caso dela deixa concluir sobre “quem trabalha à noite”. Sobre “todo mundo”, não. O terceiro responde ao vendedor de colchões, que também precisa viver. O último volta à tese, já com companhia.',
    'Ela sabia ainda uma coisa linda sobre o canto das baleias. Guardou-a para outro texto, em que a baleia tivesse o que fazer.',
    callout(
      'Na margem, a lápis',
      'Ao lado de cada parágrafo seu, escreva com um verbo o que ele faz: *apresenta*, *prova*, *responde*. Se o lápis ficar parado no ar, olhe de novo o parágrafo.',
    ),
  ],

  activities: [
    order('c18', {
      title: 'Do tema ao fecho',
      instruction:
        'As cinco frases resumem os parágrafos de uma dissertação inventada. Ponha-os na ordem: tema, recorte, tese, razão, resposta a quem discorda.',
      items: [
        'Uma cidade é cheia de sons, e quase nenhum deles nós escolhemos.',
        'Entre eles está o anúncio de rua, que entra pela janela sem bater.',
        'Perto de escolas e hospitais, ele deveria passar calado.',
        'Ali, a palavra que se perde pode ser a da professora ou a do médico.',
        'O comércio tem outras ruas para chamar o freguês. O doente só tem aquela janela.',
      ],
      won: { dialog: 'O projeto está de pé, e a rua até ficou mais quieta!' },
    }),
  ],

  questions: [
    {
      ask: 'Escolha um tema enorme e desça com ele até uma tese: recorte, pergunta, resposta.',
      hint: 'De “os animais” pode-se descer a “gatos que moram em lojas”, e daí a uma pergunta: a quem eles fazem bem? A tese é a resposta que você defenderia diante de alguém com alergia. Se o recorte ainda couber em dez livros, corte outra vez. Em que degrau a sua frase começou a ter adversário?',
    },
    {
      ask: 'Escute um lugar durante três minutos. Escreva duas frases que expliquem o que ouviu e duas que defendam uma mudança.',
      hint: 'Numa cozinha: “A geladeira liga a cada vinte minutos” explica. “Geladeira perto de quem estuda deveria ser muda” defende, e o dono da loja pode se zangar. Quais das suas frases alguém contestaria? Troque uma palavra e veja se uma delas muda de lado.',
    },
  ],

  quiz: {
    id: 'quiz-c18-1',
    questions: [
      {
        text: [
          'O trem de carga apita às três da tarde e às três da manhã. À tarde, motores e vozes o cobrem, e o ar quente junto do chão desvia o som para o alto. De madrugada a rua se cala, o chão esfria, e o som se curva para baixo, até a janela. Chama-se ruído o som que incomoda. Para a noiva do maquinista, é notícia boa. Aos outros moradores, um vidro mais grosso faria bem.',
          source('Parágrafo escrito para este livro.'),
        ],
        q: 'O principal trabalho desse parágrafo é',
        right: [
          'explicar uma causa',
          'Por que o mesmo apito só acorda a rua de madrugada? Quase todas as frases respondem a isso.',
        ],
        wrong: [
          ['definir um conceito', 'O de ruído aparece, ocupa uma frase e sai.'],
          ['descrever um lugar', 'A rua e a janela estão ali para que o som chegue a elas.'],
          [
            'defender uma medida',
            'O vidro mais grosso é uma sugestão de passagem, e ninguém argumenta a favor dela.',
          ],
        ],
      },
      {
        text: [
          'Quando se fala de barulho, todos têm um motor para citar, ou um vizinho de bateria nova. Há regras, e há quem passe por cima delas com alto-falante. Mas pergunte a quem nasceu nesta rua o que ouvia da cama, em criança. Dirá o amolador de facas, o leiteiro, o piano da professora. Quem os levou? E o que foi embora com eles? Sigamos por aí.',
          source('Parágrafo de apresentação escrito para este livro.'),
        ],
        q: 'O recorte anunciado nesse parágrafo é',
        right: [
          'a perda de certos sons',
          'Depois do “mas”, o texto deixa o barulho que sobra e vai atrás do que falta.',
        ],
        wrong: [
          [
            'o excesso de motores',
            'É o exemplo de que todos se lembram. O texto parte dele e o larga.',
          ],
          ['o conflito entre vizinhos', 'O vizinho da bateria entra na lista de queixas, e só.'],
          ['o desrespeito às regras', 'O alto-falante também ficou antes do “mas”.'],
        ],
      },
      {
        text: [
          '1. Na casa de Militão, quem estuda divide a mesa com a televisão, o liquidificador e o bebê.',
          '2. Na rua, o fiscal só passa às dez, e às dez o estudante já dorme em cima do caderno.',
          '3. O pior barulho, porém, vem de dentro, e ninguém vai multar um liquidificador.',
          '4. Quem não tem quintal tem a praça. E quem não tem sossego?',
          source('Projeto de texto escrito para este livro.'),
        ],
        q: 'Esse projeto prepara a tese de que a cidade deveria oferecer',
        right: [
          'salas de silêncio',
          'A praça é o quintal de quem não o tem. O último parágrafo pede o mesmo para o sossego.',
        ],
        wrong: [
          [
            'mais fiscais à noite',
            'Ajudariam na rua. O terceiro parágrafo leva o problema para dentro de casa.',
          ],
          ['praças em cada bairro', 'A praça já existe no texto, e serve de comparação.'],
          [
            'aulas de reforço',
            'O estudante dorme sobre o caderno, mas falta-lhe quietude, e não explicação.',
          ],
        ],
      },
      {
        text: [
          '**Tese:** A festa da cidade deveria trocar os fogos de estouro por fogos só de luz.',
          '**1º** Com o susto, cachorros fogem e se perdem. Os cartazes de procura-se contam o resto.',
          '**2º** No hospital, a festa dos outros entra pela janela, e não há como sair da cama.',
          '**3º** Na China antiga, punha-se bambu no fogo para que estourasse. Dizia-se que o barulho afugentava os maus espíritos.',
          '**4º** Haverá quem sinta falta do estrondo. O céu, no entanto, continuará cheio, e de graça.',
          source('Projeto de texto escrito para este livro.'),
        ],
        q: 'Que parágrafo não trabalha para a tese?',
        right: [
          'O terceiro',
          'É curioso e fala de estouros. Só não ajuda a decidir o que a festa deve fazer agora.',
        ],
        wrong: [
          ['O primeiro', 'O caso dos cachorros é uma razão para a troca.'],
          ['O segundo', 'O hospital é outra razão, e sem cartaz.'],
          ['O quarto', 'Parece mudar de lado, mas ouve uma objeção e responde a ela.'],
        ],
      },
      {
        text: [
          'Os comerciantes dizem que o carro de som é a propaganda que podem pagar. Os moradores respondem que não têm onde desligá-lo. Algumas cidades o proíbem; outras marcam hora ou medem o volume. Uns falam de emprego, outros de sono. Cada solução contenta um lado da rua, e em época de festa a discussão recomeça.',
          source('Texto escrito para este livro.'),
        ],
        q: 'Pelo modo como trata o assunto, esse texto é',
        right: [
          'uma dissertação expositiva',
          'Há argumentos, mas são dos outros. Quem escreve apresenta os dois lados e não toma nenhum.',
        ],
        wrong: [
          [
            'uma dissertação argumentativa',
            'Para isso faltaria uma tese. O texto conta uma briga sem entrar nela.',
          ],
          [
            'um artigo de opinião',
            'O assunto é de interesse público, como num artigo. Só que a opinião de quem assina não veio.',
          ],
          [
            'um texto normativo',
            'Fala-se de proibições e de horários. Ninguém, aqui, está proibido de nada.',
          ],
        ],
      },
    ],
  },

  curiosities: [
    'Muita gente diz que “até as dez pode”. A lei federal sobre o sossego, de 1941, não fala em hora. Quem marca horários são outras regras. 🕙',
    'O silêncio completo quase não existe. Em salas feitas para não ter eco, há quem comece a ouvir o próprio coração. E ele não para de falar. 🫀',
    'Planeje cada parágrafo numa linha só. Mudar uma linha de lugar custa um risco. Mudar uma página custa a paciência. 🗺️',
  ],
});
