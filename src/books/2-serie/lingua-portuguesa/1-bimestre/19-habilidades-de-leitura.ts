/*
 * Builds one lesson on reading operations as a single object literal and exports whatever `topic`
 * returns for it. The helper calls inside the literal run first, while the module is loading, so
 * their results are already in place when `topic` is called. The same five operations (locate,
 * infer, interpret an effect, compare, evaluate) run through the whole object: the reading
 * introduces them with one classified ad, the activity has the learner match them to new
 * questions, and the quiz tests them on fresh short texts. Renaming an operation or changing its
 * meaning therefore touches all three sections.
 */
import { callout, figure, heading, match, source, table, topic } from '#book/write.ts';

/**
 * The identifier `c19` is written out three times: as the topic's `id`, as the first argument of
 * `match`, and inside the quiz id `quiz-c19-1`. Nothing here derives one from another, so a
 * renumbering has to change them together. The remaining sections are plain data. `reading` is an
 * ordered array that mixes strings with helper results, and its order carries the argument: the ad
 * comes before the table that questions it, and the table comes before the passage on how far an
 * inference may go.
 */
export default topic({
  id: 'c19',
  title: 'Habilidades de leitura',
  skills: ['EM13LP28'],

  reading: [
    '**VENDE-SE** bicicleta de dois lugares. Selim da frente com três remendos. O de trás, como novo. Tratar com Marcolino, depois das seis.',
    source('Anúncio de um jornal de Penedo, escrito para este livro.'),
    'São vinte e duas palavras. O clube passou a noite com elas, porque cada um lhes fez outra pergunta.',

    heading('Cinco perguntas, cinco trabalhos'),
    table(
      ['Perguntaram', 'O que a pergunta pede'],
      ['Iuri: “Quantos remendos?”', '**Localizar.** Está escrito. É só achar: três.'],
      [
        'Custódia: “Alguém andava atrás?”',
        '**Inferir.** Isso ninguém escreveu. Mas um selim gasto e outro novo, juntos, respondem: quase nunca.',
      ],
      [
        'Querubina: “Por que ‘como novo’ dá um aperto?”',
        '**Interpretar um efeito.** Nos anúncios, é um elogio. Neste, conta quantas vezes o lugar ficou vazio.',
      ],
      [
        'Dirce: “Viram o anúncio de baixo?”',
        '**Comparar.** “COMPRO bicicleta de dois lugares. Não sei pedalar. Sei cantar. *Oriana*.” Ele fala do objeto. Ela, da companhia.',
      ],
      [
        'Gaspar: “E isso vende?”',
        '**Avaliar.** É julgar com razões. Falta o preço, o que atrapalha. Os remendos são honestos, o que ajuda.',
      ],
    ),
    'Quem procura na página uma resposta que precisa ser montada não a encontra nunca. E quem inventa uma que estava escrita perde ponto à toa. Antes de responder, descubra que trabalho lhe pediram.',

    heading('Até onde o texto deixa ir'),
    figure('19-dois-lugares.svg', {
      alt: 'Uma bicicleta de dois lugares, encostada num muro. O selim da frente tem remendos, e os pedais da frente estão gastos. O selim de trás brilha, e entre ele e a roda uma aranha fez a teia.',
      caption: 'O que o desenho mostra? O que ele deixa concluir?',
    }),
    'Uma inferência se apoia em **pistas**. “Marcolino pedalava sozinho” tem duas, os remendos e o selim novo. “Marcolino foi deixado no altar” não tem nenhuma, embora Gaspar já soubesse até a cor do vestido. Continuar andando quando o texto acabou é **extrapolar**.',
    'O teste se faz com o dedo. Ponha-o na palavra que sustenta a sua conclusão. Se ele ficar no ar, a conclusão também está.',
    callout(
      'As cinco numa etiqueta',
      'Pegue a etiqueta de uma roupa e faça a ela as cinco perguntas. Qual foi a mais difícil de inventar?',
    ),
  ],

  activities: [
    match('c19', {
      title: 'Que trabalho a pergunta pede?',
      instruction:
        'Um bilhete inventado, preso no fogão: “Efigênia, o bolo está no forno. Não abra. Eu sei que você abriu”. Toque numa pergunta e, depois, na operação que ela pede.',
      pairs: [
        ['Onde está o bolo?', 'Localizar'],
        ['Efigênia costuma obedecer?', 'Inferir'],
        ['Por que a última frase faz rir?', 'Interpretar um efeito'],
        ['O bilhete de ontem era mais bravo que este?', 'Comparar'],
        ['É um bom jeito de proteger um bolo?', 'Avaliar'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escreva um anúncio de três linhas que deixe adivinhar uma história. Que pistas você pôs nele?',
      hint: 'Comece pela história, e não pela venda. Alguém viajou e não quis voltar, por exemplo. O objeto pode ser a mala: “Usada uma vez, só na ida”. Mostre o anúncio a uma pessoa e peça que ela conte o resto. Ela inventou demais? Falta uma pista. Acertou sem piscar? Sobra uma.',
    },
    {
      ask: 'Qual das cinco operações você faz sem perceber? E de qual delas costuma fugir?',
      hint: 'Observe-se diante de um texto pequeno, como um ingresso de circo. A hora, você localiza. Se lá se lê “primeira fila: traga toalha”, o que passa pela sua cabeça? E quando lhe perguntam se o ingresso explica bem as coisas, você responde com uma razão ou com os ombros?',
    },
  ],

  quiz: {
    id: 'quiz-c19-1',
    questions: [
      {
        text: [
          'Senhores passageiros: o motor tossiu e parou. O piloto lhe deu água, óleo e, por fim, conselhos. Pedimos um pouco de paciência. Motor velho é como parente: não se troca no meio da viagem.',
          'Quésia leu o aviso e se virou para a irmã: “Eu ia reclamar, e essa lista me desarmou. O que fazem os conselhos ali, depois do óleo?”',
          source('Aviso e cena escritos para este livro.'),
        ],
        q: 'Para responder a Quésia, a irmã precisa',
        right: [
          'interpretar um efeito',
          'Água, óleo, conselhos: a lista sai do sério no último item, e a bronca vira riso.',
        ],
        wrong: [
          [
            'localizar uma informação',
            'O lugar dos conselhos, Quésia já sabe. Ela quer saber o que eles provocam.',
          ],
          [
            'inferir uma informação',
            'Dá para concluir que o piloto não sabia mais o que fazer. A pergunta é sobre a leitora desarmada.',
          ],
          [
            'avaliar um argumento',
            'Há um no fim, o do parente, e até se pode discuti-lo. Ela parou antes, na lista.',
          ],
        ],
      },
      {
        text: [
          'Leila, o café está na garrafa. Quando você ler isto, estarei dormindo. Guardei o avental branco e passei a farda. Ontem, na esquina, quase voltei para buscar o juízo. A rua do comércio, às três da manhã, parece outra cidade: até os manequins me olham. Tenho dezoito chaves e uma lanterna. Às cinco passei pela padaria e, pela primeira vez, só senti o cheiro. *Juvenal*',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'O bilhete permite concluir que Juvenal mudou',
        right: [
          'de emprego',
          'O avental guardado, a farda, as chaves, a lanterna: o padeiro virou vigia.',
        ],
        wrong: [
          ['de cidade', 'A rua é a de sempre. Ele é que nunca a tinha visto àquela hora.'],
          ['de casa', 'As dezoito chaves são das lojas. O café continua na mesma garrafa.'],
          [
            'de ideia',
            'Quase voltou da esquina. Às cinco, porém, ainda estava na rua, de lanterna.',
          ],
        ],
      },
      {
        text: [
          'Renan voltou da pesca às oito, com quatro peixes e o chapéu pingando. Comeu pouco, elogiou o pirão e lavou a louça sem que ninguém pedisse. A mãe achou graça. Depois daquele temporal, era bom ouvi-lo andar pela casa. Deu-lhe um beijo, apagou a lamparina e foi trancar a porta. Do lado de fora, alguém batia, e era a voz de Renan.',
          source('Conto escrito para este livro.'),
        ],
        q: 'A última frase do conto produz um efeito de',
        right: [
          'suspense',
          'Se Renan está lá fora, quem lavou a louça? O conto acaba com a pergunta na mão do leitor.',
        ],
        wrong: [
          ['alívio', 'Era o que a mãe sentia até chegar à porta.'],
          ['ironia', 'O filho prestativo demais faz sorrir, e depois o sorriso esfria.'],
          ['ternura', 'O beijo é terno. A frase que vem a seguir desconfia de quem o recebeu.'],
        ],
      },
      {
        text: [
          'A banda deveria ensaiar na praça. Lá há sombra, bancos e gente. No salão, o som bate na parede e volta atrasado, como o nosso tocador de pratos. Os moradores vão gostar: em março, um deles bateu palmas da janela. *Tales, trompete*',
          source('Carta escrita para este livro.'),
        ],
        q: 'Qual destas perguntas pede ao leitor que avalie um argumento da carta?',
        right: [
          'Um vizinho que aplaude responde pelos outros?',
          'Para responder, é preciso julgar se a prova de Tales chega para o que ele quer provar.',
        ],
        wrong: [
          [
            'Que lugar é o melhor para a banda, segundo Tales?',
            '“Melhor” cheira a avaliação, mas quem avaliou foi Tales. Basta localizar.',
          ],
          [
            'Que crítica se esconde na menção ao tocador de pratos?',
            'Que ele se atrasa. Isso se infere, e o argumento sobre a praça nem se mexe.',
          ],
          [
            'Que defeito o salão tem e a praça não tem?',
            'Aqui se comparam os dois lugares com o que a carta já diz deles.',
          ],
        ],
      },
      {
        text: [
          '**Piano da avó.** Três teclas mudas, e as outras falam alto. Não entra no apartamento novo. Procura-se quem toque. Leve-o, e o banquinho vai de brinde. *Enzo*',
          '**Piano de família.** Toca tudo, menos três notas, que a avó também pulava. Mudamos para o quarto andar, e ele não quis subir. Para pianistas. Aceito uma canoa com motor. *Efigênia*',
          source('Anúncios escritos para este livro.'),
        ],
        q: 'Comparados os anúncios, vê-se que os irmãos discordam quanto',
        right: [
          'ao valor do piano',
          'Enzo o dá, com banquinho e tudo. Efigênia quer uma canoa, e com motor.',
        ],
        wrong: [
          [
            'ao estado do piano',
            'Um diz “mudas”, a outra põe a culpa na avó. São as mesmas três notas.',
          ],
          ['ao motivo da venda', 'A porta e o quarto andar contam a mesma mudança.'],
          ['ao comprador desejado', 'Os dois querem alguém que saiba tocar.'],
        ],
      },
    ],
  },

  curiosities: [
    'Os olhos não deslizam pela linha: dão pulinhos e param, dão pulinhos e param. Ler é jogar amarelinha sem sair da cadeira. 👀',
    'O cérebro completa o que falta. Por isso você relê o seu texto e não vê a palavra que esqueceu. Empreste os olhos de alguém. 🧠',
    'Antes de virar a página, adivinhe a próxima frase. Se acertar, você entendeu o caminho. Se errar, descobriu uma curva. 🔮',
  ],
});
