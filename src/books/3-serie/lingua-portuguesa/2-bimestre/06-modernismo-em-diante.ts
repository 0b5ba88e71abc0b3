/*
 * Builds the textbook topic that runs from Brazilian modernism to concrete poetry and present-day
 * writing, and exports it as the module's default value. The reading opens with one tap described
 * in ever shorter poems, then names the two ideas that the rest applies: what a text breaks and
 * what it keeps. The mini quiz, the open questions and most of the final quiz ask for one side of
 * that pair. Helper calls inside the object literal are evaluated before the outer call gets it,
 * and the array order is the order in which the ideas build on each other.
 */
import { callout, figure, heading, list, quiz, source, topic, verse } from '#book/write.ts';

/**
 * The id s06 is repeated inside mini-s06 and quiz-s06, so a rename has to touch all three. The
 * key's ten letters run parallel to the ten final questions, each with five answers, while the
 * mini quiz has four answers and no key. Layout carries meaning in several verses: in the first
 * final question the dots between the two words go 0, 2, 5, 9 and then the second word is gone,
 * which is what makes waiting the right answer. Tidying that spacing would break the explanation.
 * The figure's alt text describes the fallen letter that the paragraph after it interprets.
 */
export default topic({
  id: 's06',
  title: 'Do Modernismo à página em branco',
  skills: ['EM13LP48'],

  reading: [
    'A torneira da oficina pingava, e Stela escreveu sobre ela quatro vezes na mesma noite. A primeira:',
    verse(
      'Da torneira mal fechada',
      'Cai a gota cristalina',
      'E repete, na calada,',
      'Sua nota pequenina.',
    ),
    'Romualdo gostou. Stela achou que a gota estava de gravata, e cortou a rima:',
    verse(
      'A torneira pinga.',
      'O encanador veio, ouviu e disse:',
      '— É da idade.',
      'Dela ou minha?',
    ),
    'Depois, cortou a frase:',
    verse('pinga', 'ping', 'pin', 'p'),
    source('Poemas escritos para este livro.'),
    'A quarta versão era uma folha em branco com uma mancha redonda no meio. Tinha ficado debaixo da pia.',

    heading('O que se quebra e o que se guarda'),
    'A poesia brasileira fez um caminho parecido, e levou uns trinta anos. Em cada passo, faça duas contas. **Ruptura** é o que o texto quebra. **Permanência** é o que ele traz de casa.',
    list(
      '**A Semana de 1922 e os manifestos** quebram o verso medido. Guardam uma pergunta dos românticos: que país é este?',
      '**Mário de Andrade**, em *Macunaíma* (1928), quebra o herói exemplar e põe no lugar um **anti-herói**. Guarda lendas indígenas muito mais velhas que o livro.',
      '**A prosa** sai por duas portas. A regionalista, de Graciliano Ramos, quebra a paisagem de cartão-postal. A introspectiva, de Clarice Lispector, quebra o enredo: o que acontece, acontece por dentro.',
      '**João Cabral de Melo Neto**, em *Morte e vida severina* (escrito em 1954–55), quebra o herói único. Severino tenta dizer quem é, e descobre que há muitos iguais a ele. O livro guarda o **auto** de Natal, teatro em versos que vem da Idade Média. No fim, nasce um menino.',
    ),

    heading('Dois trens'),
    'Em 1936, Manuel Bandeira pôs num poema um trem que dizia “café com pão”. Em 1944, **Solano Trindade**, poeta negro do Recife, publicou outro, com o mesmo balanço. O trem dele cruza os subúrbios do Rio e vai dizendo que tem gente com fome, até que o freio o manda calar. O ritmo ficou. Mudou quem está na janela. Os saraus de periferia, que se espalharam neste século, também viajam nesse vagão.',

    heading('Uma letra caiu do muro'),
    'Em 1952, Décio Pignatari e os irmãos Haroldo e Augusto de Campos lançaram em São Paulo a revista *Noigandres*. Em 1956, poemas foram para a parede de uma exposição, ao lado de quadros. Era a **poesia concreta**. Ela dispensa a frase e põe para trabalhar o **espaço gráfico**, que é a página, com os seus brancos. O grupo a queria **verbivocovisual**: feita ao mesmo tempo de palavra, voz e imagem.',
    figure('06-murmuro.svg', {
      alt: 'Um muro de tijolos em que se repete a palavra “muro”. Na fila do meio, um tijolo perdeu a letra O, que está caída na calçada. Pelo buraco passa luz. Em volta dele se lê “mur” e “muro”.',
      caption: 'Leia em voz alta as letras claras. (Poema feito para este livro.)',
    }),
    'O muro perdeu um “o”, e por ali passou uma voz: *murmuro*. Não há frase, rima nem linha que termine. E a permanência? Um casal que cochicha pela fresta de um muro já estava em Ovídio, poeta romano, há dois mil anos.',
    callout(
      'Uma palavra que faz o que diz',
      'Escolha *degrau*, *torto*, *gangorra* ou outra palavra curta. Escreva-a de um jeito que dispense explicação. Pode tirar letras, virar a folha, deixar um vazio.',
    ),
  ],

  activities: [
    quiz('mini-s06', {
      title: 'Mini quiz: o que sobrou do verso?',
      questions: [
        {
          text: [
            verse('pé outro pé outro', 'pé outro pé', 'pé outro', 'pé', 'ufa'),
            source('“Escadaria”, poema escrito para este livro.'),
          ],
          q: 'Esse poema jogou fora a frase. Da poesia mais antiga, ele conserva',
          right: [
            'o ritmo',
            'As palavras batem como passos, e o fôlego vai encurtando. Métrica fixa não há: cada linha é menor que a de cima.',
          ],
          wrong: [['o verbo'], ['o adjetivo'], ['a métrica fixa']],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Pegue um assunto que todo poema antigo tem, como a lua ou a saudade. Escreva-o em três versões, cortando uma coisa de cada vez.',
      hint: 'Com a rosa, a primeira versão teria rima e perfume. A segunda poderia perguntar o preço da dúzia. Na terceira, talvez ficassem só os espinhos, espalhados pela folha: i, i, i. Anote ao lado de cada versão o que você cortou. Alguma coisa atravessou as três?',
    },
    {
      ask: 'Compare duas músicas sobre o mesmo assunto, uma antiga e uma de agora. O que a nova quebra? O que ela guarda?',
      hint: 'Faça duas colunas e deixe a letra para o fim. Numa canção de ninar e num funk que fala de mãe, por exemplo, a batida muda muito, e a repetição continua. Escute também quem fala e com quem fala. A coluna mais curta costuma ser a mais interessante.',
    },
  ],

  quiz: {
    id: 'quiz-s06',
    label: 'Do Modernismo à literatura de hoje',
    key: 'ABCEADEBDC',
    questions: [
      {
        text: [
          verse(
            'já volto',
            'já . . volto',
            'já . . . . . volto',
            'já . . . . . . . . . volto',
            'já',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'No lugar da frase, esse poema usa o espaço. A distância entre as palavras imita',
        right: [
          'uma espera',
          'A cada linha, o “volto” demora mais a chegar. Na última, não chega.',
        ],
        wrong: [
          ['uma queda', 'As linhas descem, como em todo poema. O que cresce é a distância.'],
          ['um eco', 'A palavra se repete, mas o eco a deixaria mais fraca, e não mais longe.'],
          ['uma fila', 'Os pontinhos até parecem gente de costas. Falta ver quem não aparece.'],
          ['uma costura', 'Pontos não faltam. Só que a costura junta, e estes separam.'],
        ],
      },
      {
        text: [
          '— Quem vem lá?',
          '— Um homem e uma enxada.',
          '— E a terra?',
          '— Ficou com quem tinha o papel.',
          '— Então, para que a enxada?',
          '— Seu moço, é ela que me traz. Eu só seguro.',
          source('Cena escrita para este livro, à maneira dos autos.'),
        ],
        q: 'O texto rompe com quase tudo o que havia nos autos antigos. O que ele conserva?',
        right: [
          'o diálogo',
          'É teatro: dois falam, e a história se monta entre uma pergunta e outra.',
        ],
        wrong: [
          ['o refrão', 'A enxada volta três vezes, mas nenhum verso se repete inteiro.'],
          [
            'a rima',
            'Leia os finais em voz alta: lá, terra, papel. A enxada só combina com a enxada.',
          ],
          ['a métrica', 'As falas têm o tamanho do susto de cada um.'],
          ['a moral', 'A última fala é bonita, e não ensina regra nenhuma.'],
        ],
      },
      {
        text: [
          'Quando um gigante manso levou a chave da cidade, foram chamar Edivaldo. Ele jurou que ia. Antes, precisava almoçar. Depois, mandou dizer que já estava a caminho, e estava: da rede. De lá, venceu o gigante em sonho, sem calçar o sapato. Às seis, cansado de esperar, o gigante devolveu a chave. Houve banda, e Edivaldo acordou para agradecer.',
          source('Conto escrito para este livro.'),
        ],
        q: 'Edivaldo é um anti-herói por causa, sobretudo,',
        right: [
          'da preguiça',
          'Tudo o que ele faz é adiar. Até a vitória acontece com ele deitado.',
        ],
        wrong: [
          ['da mentira', 'O “a caminho” é malandro, e serve para ele continuar na rede.'],
          ['do medo', 'O gigante era manso. O que assusta Edivaldo é o sapato.'],
          ['da gula', 'O almoço foi a primeira desculpa. Havia outras na fila.'],
          ['da vaidade', 'Ele agradece a banda, mas não a encomendou.'],
        ],
      },
      {
        text: [
          '**Manifesto da Calçada.** Tirem o quadro da sala de visitas: ele está bocejando! Soneto que não toma chuva cria mofo. Queremos em partitura o pregão do vendedor de pamonha. Os mestres que desçam, há cadeiras. Paris pode vir, se trouxer o próprio banco. A estátua pediu para atravessar a rua.',
          source('Manifesto escrito para este livro, à maneira dos de 1924 e 1928.'),
        ],
        q: 'Esse manifesto quer romper, antes de tudo, com',
        right: [
          'a distância entre arte e rua',
          'Quadro, soneto, mestres e estátua recebem o mesmo convite: sair de casa.',
        ],
        wrong: [
          ['a cópia da arte estrangeira', 'Paris é até bem-vinda. Vai sentar-se com os outros.'],
          ['o respeito aos velhos mestres', 'Eles ganham cadeiras. Só perdem o pedestal.'],
          [
            'o enfeite na linguagem',
            'O próprio manifesto é cheio de imagens: o quadro boceja, e a estátua pede licença.',
          ],
          ['a saudade do passado', 'O mofo do soneto aponta para ela. A cura, porém, é a chuva.'],
        ],
      },
      {
        text: [
          '**I**',
          verse(
            'Toca o sino, a vila acorda,',
            'Vai Olívia pela estrada.',
            'Vem a luz, e ela concorda:',
            'Vale a pena a madrugada.',
          ),
          '**II**',
          verse(
            'Quatro e dez.',
            'O despertador de Vanderlei nunca dormiu na vida.',
            'No trem, mil bocas abertas, e ninguém canta.',
            'Madrugada, me devolva!',
          ),
          source('Poemas escritos para este livro.'),
        ],
        q: 'O segundo poema responde ao primeiro e conserva dele',
        right: ['o assunto', 'Nos dois, alguém se levanta antes do sol. Todo o resto foi trocado.'],
        wrong: [
          ['o ritmo', 'O primeiro anda em sete sílabas. O segundo tropeça de sono.'],
          ['o lugar', 'Saiu a estrada da vila, entrou um trem lotado.'],
          [
            'a conclusão',
            'Para Olívia, a madrugada vale a pena. Vanderlei quer alguma coisa de volta.',
          ],
          ['a personagem', 'Os dois acordam cedo, mas não são a mesma pessoa.'],
        ],
      },
      {
        q: 'Quem rompeu com o herói exemplar num livro que conserva lendas indígenas muito antigas?',
        right: [
          'Mário de Andrade',
          'É “Macunaíma”, de 1928: o anti-herói é novo, e as histórias de que ele é feito são velhíssimas.',
        ],
        wrong: [
          [
            'João Cabral de Melo Neto',
            'O dele rompe com o herói único e conserva o auto de Natal.',
          ],
          ['Solano Trindade', 'Ele conservou o balanço de um trem e mudou os passageiros.'],
          ['Clarice Lispector', 'Em seus livros, quem perde o lugar é o enredo.'],
          ['Décio Pignatari', 'A ruptura dele foi com a frase, na poesia concreta.'],
        ],
      },
      {
        text: [
          'Doralice olhava o açude, que já era um prato de lama rachada. O patrão tinha ido embora sem pagar. Ela devia estar pensando nisso. Pensava na palavra “ainda”. Ainda estou aqui, disse, e a voz lhe pareceu a de uma visita que se sentara na sua cadeira e não dava sinal de sair. E se a visita fosse a dona?',
          source('Trecho escrito para este livro.'),
        ],
        q: 'A prosa regionalista costuma pôr a personagem contra a terra ou o patrão. Nesse trecho, o conflito é com',
        right: [
          'ela mesma',
          'A seca e a dívida estão ali, e Doralice estranha é a própria voz. A prosa virou introspectiva.',
        ],
        wrong: [
          ['a seca', 'O açude rachado é o cenário, e ela “devia” pensar nele.'],
          ['o patrão', 'Ele deve o pagamento e ganha uma frase. Depois, some.'],
          ['uma hóspede', 'A visita é uma comparação: ninguém entrou na casa.'],
          ['o tempo', 'O “ainda” fala de tempo. O que a espanta, porém, é quem o disse.'],
        ],
      },
      {
        text: [
          'Levei a caixa de alfinetes para corrigir o poema da Stela e trouxe todos de volta. Li em voz alta, como manda o costume, à procura de um lugar para respirar. As linhas entravam umas nas outras feito gente em porta de ônibus. Cheguei ao fim roxo. Ela disse que era isso mesmo: o poema se chama “Pressa”. *Romualdo*',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'Com que costume da escrita o poema de Stela rompeu?',
        right: [
          'A pontuação',
          'São as vírgulas e os pontos que deixam respirar. Sem eles, o leitor corre, e o título explica por quê.',
        ],
        wrong: [
          ['O título', 'Há um, e ele resolve o mistério.'],
          ['A divisão em linhas', 'Elas existem. Só não esperam umas pelas outras.'],
          ['A ortografia', 'Era o que ele ia corrigir, mas os alfinetes voltaram para a caixa.'],
          ['A leitura em voz alta', 'Romualdo leu assim. Foi como descobriu o que faltava.'],
        ],
      },
      {
        text: [
          '**Sarau do Ponto Final.** Sexta, às oito, no bar ao lado da garagem dos ônibus. Cada um paga o que bebe. O violão espera lá fora. Palmas para todos, até para o primo do dono. Quem rima é bem-vindo, quem não rima também: nenhum verso será medido na porta.',
          source('Cartaz escrito para este livro.'),
        ],
        q: 'Da Semana de Arte Moderna de 1922, esse sarau de periferia conserva',
        right: [
          'a liberdade do verso',
          'Não medir verso na porta era quase uma lei dos modernistas. O resto da festa mudou de endereço.',
        ],
        wrong: [
          ['a mistura das artes', 'Em 1922 havia música e pintura. Aqui, o violão ficou de fora.'],
          [
            'o dinheiro dos mecenas',
            'Homens ricos pagaram a Semana. No bar, cada um paga o que bebe.',
          ],
          ['o palco de prestígio', 'Era o Theatro Municipal. Agora é a garagem dos ônibus.'],
          [
            'a provocação à plateia',
            'A Semana colheu vaias. O sarau distribui palmas, e nem o primo escapa.',
          ],
        ],
      },
      {
        q: 'Em 1956, uma exposição em São Paulo pendurou poemas na parede, ao lado de quadros. Que ruptura ela apresentava ao público?',
        right: [
          'A poesia concreta',
          'O poema deixava a frase e usava a página como um quadro: palavra, voz e imagem.',
        ],
        wrong: [
          ['O verso livre', 'Já tinha mais de trinta anos e não precisava de prego na parede.'],
          ['O auto de Natal', 'João Cabral o renovou nessa época, mas ele pede palco e atores.'],
          ['O romance regionalista', 'É prosa, e a sua grande década tinha sido a de 1930.'],
          ['O manifesto modernista', 'Os mais famosos são de 1924 e 1928, e saíram no papel.'],
        ],
      },
    ],
  },
});
