/*
 * Builds one lesson on whether a cited reference really supports an argument, and exports it as
 * the value returned by topic. The reading sets up an image of solid and hollow columns, applies
 * it to an essay with four marked references, then names the test in a closing callout. The
 * activities reuse that test: a picker shows what different kinds of reference can carry, and a
 * quiz asks for a verdict on new paragraphs. The closing questions return to the hollow reference
 * from the essay, so the prose, the marks, the notes and the questions depend on one another's
 * wording.
 */
import { callout, figure, heading, markedText, picker, quiz, source, topic } from '#book/write.ts';

/**
 * In markedText, a span written as [[passage|key]] is tied to the entry of notes with the same
 * key, so estante, lei, papiro and ficção must be spelled alike in both places, accent included.
 * The introduction promises three solid references and one hollow, which the notes honour with
 * three "Cheio" and one "Oco". The papiro sentence must stay removable without breaking its
 * paragraph, because its note asks the reader to skip it. In the picker, one hour a day gives 365
 * hours, and 365 / 24 is about 15.2, hence "quinze dias". Quiz options pair one right label with
 * its opposite in wrong.
 */
export default topic({
  id: 'c17',
  title: 'Repertório que trabalha',
  skills: ['EM13LP02'],

  reading: [
    'Telêmaco derruba casas para viver. Antes de tocar numa coluna, ele encosta nela a orelha e bate com os nós dos dedos. Som cheio: aquela segura o telhado. Som oco: é gesso, e está ali para a fotografia.',
    figure('17-colunas.svg', {
      alt: 'Uma varanda com duas colunas. A da esquerda, de pedra, vai do chão até a viga e segura o telhado. A da direita, toda enfeitada e com um busto em cima, para a um palmo da viga. Embaixo da primeira se lê “carrega”, e embaixo da segunda, “enfeita”.',
      caption: 'Qual das duas você pode tirar?',
    }),
    'Uma redação também tem colunas. São os livros, as leis, os fatos e as ideias que vêm de fora dela: o **repertório**. Você já sabe que ele precisa ser **legitimado**, **pertinente** e **produtivo**. As duas primeiras qualidades se veem de longe. A terceira, só batendo.',

    heading('Bata nestas'),
    'O tema era “Desafios para formar leitores no Brasil”. Marcamos quatro referências. Três seguram alguma coisa. Uma é de gesso.',
    markedText('c17', {
      title: 'A estante do vizinho',
      instruction: 'Leia até o fim. Diga qual é a de gesso, e só então toque nos trechos marcados.',
      text: [
        '[[Em *Infância* (1945), Graciliano Ramos conta que, ainda menino, venceu a vergonha e pediu um livro emprestado a Jerônimo Barreto, homem que tinha uma estante.|estante]] Muitos brasileiros dependem de uma sorte parecida. Formar leitores, no país, esbarra na distância entre as pessoas e os livros e no costume de tratar a leitura como castigo.',
        'A distância começa onde não devia. [[Em 2010, a Lei nº 12.244 deu dez anos para que todas as escolas tivessem biblioteca.|lei]] Os dez anos passaram, e muito aluno ainda não encontrou a porta. Há acervos que moram em caixas, à espera de uma prateleira. [[Já na Antiguidade, a Biblioteca de Alexandria reunia milhares de rolos de papiro.|papiro]] Sem livros à vista, ler volta a depender de conhecer a pessoa certa.',
        'Quando o livro enfim chega, costuma trazer uma ficha para preencher. Conclui-se, então, que o jovem não gosta de histórias. [[Em “O direito à literatura” (1988), o crítico Antonio Candido afirma que ninguém passa um dia inteiro sem alguma forma de ficção.|ficção]] Quem foge do romance acompanha novela, inventa desculpa e conta piada no fundo da sala. Não lhe falta fome de enredo. Falta alguém que lhe mostre onde há mais.',
        'Cabe, portanto, às secretarias de educação, responsáveis pelas redes públicas, abrir as bibliotecas escolares à vizinhança, por meio de mediadores contratados para ler em voz alta e emprestar sem cobrar resumo, a fim de que o livro deixe de ser tarefa e passe a ser companhia. Assim, um menino com vontade de ler não precisará, antes, de coragem.',
      ],
      notes: {
        estante:
          '**Cheio.** A estante emprestada dá a imagem do texto todo. Ela volta em “conhecer a pessoa certa” e na palavra “coragem”, a última.',
        lei: '**Cheio.** A lei traz um prazo, e a frase seguinte vai cobrá-lo. Sem ela, “muito aluno ainda não encontrou a porta” seria só uma queixa.',
        papiro:
          '**Oco.** É verdade, é bonito e fala de livros. Leia o parágrafo sem essa frase. Quem sentiu falta?',
        ficção:
          '**Cheio.** A ideia de Candido derruba um engano: o de que o jovem não gosta de histórias. A novela, a desculpa e a piada são a prova.',
      },
    }),
    source('Redação escrita para este livro.'),

    heading('A frase que vem depois'),
    'Volte à referência de Candido e olhe a frase seguinte. É ela que diz o que um crítico de 1988 tem a ver com a piada no fundo da sala. Chama-se **ancoragem**. Sem âncora, até a maior das obras vira **citação decorativa**: entra, acena para o corretor e sai.',
    'Há quem já leve uma pronta de casa, boa para trânsito, vacina e rio sujo. É o **repertório de bolso**. Cabe em todos os temas porque não toca em nenhum.',
    callout(
      'Duas batidas',
      'Tire a referência: o parágrafo sentiu falta? Troque o tema: ela continua servindo? O som cheio responde “sim” e “não”, nessa ordem.',
    ),
  ],

  activities: [
    picker('c17', {
      title: 'Laboratório de repertório',
      instruction: 'Cinco tipos de referência. Veja o que cada um sabe carregar.',
      firstOpen: false,
      items: [
        {
          title: '📊 Dado estatístico',
          text: [
            '**Quando usar:** para mostrar o tamanho de um problema que parecia pequeno.',
            '**Erro comum:** largar o número na página e seguir viagem. Pior ainda é inventá-lo.',
            '**Modelo produtivo:**',
            '*“Segundo [pesquisa e ano], cada família gasta uma hora por dia para buscar água. Em um ano, são quinze dias inteiros com o balde na mão.”*',
          ],
        },
        {
          title: '⚖️ Referência legal',
          text: [
            '**Quando usar:** quando o direito existe no papel, e a vida não o acompanhou.',
            '**Erro comum:** citar a lei e dar o caso por encerrado.',
            '**Modelo produtivo:**',
            '*“A Constituição de 1988 põe o lazer entre os direitos sociais. Num bairro sem praça, esse direito joga bola no meio dos carros.”*',
          ],
        },
        {
          title: '🎬 Obra cultural',
          text: [
            '**Quando usar:** para dar rosto e cena a uma ideia que não se vê.',
            '**Erro comum:** contar a história inteira, ou só o título.',
            '**Modelo produtivo:**',
            '*“No filme ‘Que horas ela volta?’ (2015), a patroa manda esvaziar a piscina depois que a filha da empregada entra nela. Ninguém pronuncia a palavra preconceito. Nem precisa.”*',
          ],
        },
        {
          title: '🗞️ Fato histórico',
          text: [
            '**Quando usar:** para mostrar que o problema tem idade e que alguém já fez uma escolha.',
            '**Erro comum:** começar por “desde os primórdios”. Ninguém estava lá.',
            '**Modelo produtivo:**',
            '*“Em 1904, o Rio de Janeiro se revoltou contra a vacina obrigatória, imposta com muita pressa e pouca conversa. Explicar também faz parte do remédio.”*',
          ],
        },
        {
          title: '💬 Pensador/autor',
          text: [
            '**Quando usar:** quando a ideia dele ilumina o seu caso melhor do que você faria sem ajuda.',
            '**Erro comum:** decorar a frase e esquecer a ideia. Ou dar a um filósofo o que era de um para-choque.',
            '**Modelo produtivo:**',
            '*“Para Paulo Freire, a leitura do mundo vem antes da leitura da palavra. A avó que prevê chuva pelas formigas não chega de mãos vazias à primeira aula.”*',
          ],
        },
      ],
    }),
    quiz('quizrepjudge17', {
      title: 'Referência produtiva ou decorativa',
      inSteps: true,
      questions: [
        {
          text: [
            '*Tema: o direito ao descanso*',
            'Em *Tempos modernos* (1936), Carlitos larga a esteira e continua apertando parafusos no ar. O domingo de muita gente é assim: a pessoa já saiu da fábrica, e a mão ainda não. Uma folga por semana esvazia o prédio. Para esvaziar a cabeça, demora mais.',
            source('Parágrafo escrito para este livro.'),
          ],
          q: 'Nesse parágrafo, a referência ao filme é',
          right: [
            'Produtiva',
            'O filme é tão citado que dá vontade de desconfiar. Mas é da cena que sai a mão que não para, e o resto do parágrafo vive dela.',
          ],
          wrong: [['Decorativa']],
        },
        {
          text: [
            '*Tema: o abandono de animais*',
            'Em *Vidas secas* (1938), Graciliano Ramos dá sonhos, medo e até um capítulo à cachorra Baleia. É um dos grandes romances do país. O abandono de animais costuma crescer nas férias, porque muitos donos só descobrem na véspera que não combinaram nada com o vizinho.',
            source('Parágrafo escrito para este livro.'),
          ],
          q: 'Nesse parágrafo, a referência ao romance é',
          right: [
            'Decorativa',
            'Há um bicho na obra e outro no tema, e isso parece bastar. Só que o argumento é a viagem mal combinada, e nada do que Baleia sente chega até ele.',
          ],
          wrong: [['Produtiva']],
        },
        {
          text: [
            '*Tema: o desperdício de água*',
            'O Censo de 2022 contou cerca de 203 milhões de brasileiros. Por isso, a torneira que pinga tem pressa: gota a gota, ela enche um balde enquanto a família dorme, e a conta chega até para quem não estava com sede.',
            source('Parágrafo escrito para este livro.'),
          ],
          q: 'Nesse parágrafo, a referência ao Censo é',
          right: [
            'Decorativa',
            'O “por isso” promete uma ligação que não vem: o balde encheria igual num país de dez pessoas. O número é certo, tem fonte e caberia em qualquer tema.',
          ],
          wrong: [['Produtiva']],
        },
        {
          text: [
            '*Tema: o futuro das feiras livres*',
            'Na Grécia antiga, a ágora era mercado e assembleia. Compravam-se azeitonas e discutiam-se leis sem mudar de calçada. As feiras de hoje têm um inimigo, a chuva. Uma cobertura leve protegeria a banca, o freguês e o preço do tomate.',
            source('Parágrafo escrito para este livro.'),
          ],
          q: 'Nesse parágrafo, a referência à ágora é',
          right: [
            'Decorativa',
            'Ela é explicada com gosto, e por isso engana. Serviria para defender a feira como lugar de conversa, mas o texto preferiu falar do telhado.',
          ],
          wrong: [['Produtiva']],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'A Biblioteca de Alexandria ficou de gesso. Escreva depois dela uma frase que a faça trabalhar.',
      hint: 'Procure no fato antigo um detalhe que incomode o presente. Num texto sobre moradia, alguém fez isso com as pirâmides: “Havia pedra de sobra para um morto, e nem todo vivo tinha parede”. Quem podia entrar em Alexandria? O que ela guardava, e para quem? Comece por aí.',
    },
    {
      ask: 'Escolha uma canção, um filme ou um livro de que você gosta mesmo. Que tema de redação ele ajudaria a sustentar?',
      hint: 'Parta de uma cena, e não da “mensagem”. Em muitos filmes de assalto, o plano perfeito falha por causa de um detalhe bobo, e isso pode servir para falar de segurança no trabalho. Depois dê as duas batidas no seu parágrafo.',
    },
  ],
});
