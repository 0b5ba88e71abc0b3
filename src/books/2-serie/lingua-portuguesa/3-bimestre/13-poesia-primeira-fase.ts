/*
 * Builds lesson t13 as one object literal that is handed to `topic` when the module loads, and
 * exports the result. Plain strings and the results of helper calls sit side by side in the same
 * arrays, so array order is the order in which the lesson unfolds. The reading introduces the
 * terms first; the activities, open questions and quiz then lean on them, and several answers joke
 * about poems quoted earlier. The helpers from `pieces.ts` each receive the topic id again as
 * their first argument, so that string has to stay equal to the `id` field.
 */
import { callout, figure, heading, source, topic, verse } from '#book/write.ts';
import { complete, pairs, reread, statements } from './pieces.ts';

/**
 * Several texts depend on each other. The figure's alt text counts syllables up to the last
 * stressed one in the second poem: "De noite a torneira" gives five, "pinga" one, "Levanto,
 * aperto, volto" six, so editing a verse means editing the alt text and drawing too. The quatrain
 * question counts likewise: its right ending has seven, the wrong ones six, eight, nine and ten.
 * Each quiz option pairs an answer with its explanation, one right against four wrong. `reread`
 * cites the heading "Verso livre" by its exact text, as does lesson t14, so renaming it touches
 * three places.
 */
export default topic({
  id: 't13',
  title: 'O verso sem medida',
  skills: ['EM13LP48'],

  reading: [
    'Duas pessoas não conseguiam dormir, pelo mesmo motivo. A primeira se levantou e escreveu:',
    verse(
      'No silêncio da noite, cristalina,',
      'Desprende-se do bronze a gota pura;',
      'Brilha um instante, trêmula e divina,',
      'E tomba, em seu sepulcro de brancura.',
    ),
    'A segunda:',
    verse(
      'De noite a torneira',
      'pinga.',
      'Levanto, aperto, volto,',
      'deito,',
      'durmo',
      'quase.',
      '',
      'Pinga.',
    ),
    source('Poemas escritos para este livro.'),

    heading('Verso livre'),
    figure('13-gotas.svg', {
      alt: 'À esquerda, quatro fileiras iguais, de dez gotas cada uma. À direita, fileiras de tamanhos diferentes: cinco gotas, uma, seis, uma, uma, uma, um espaço vazio e, no fim, uma gota sozinha.',
      caption: 'Uma gota por sílaba, até a última forte de cada verso.',
    }),
    'À esquerda, dez, dez, dez, dez. É a **métrica**, e ela arrumou até a pia, que virou “sepulcro de brancura”. À direita, cada linha tem o tamanho de que precisa: é o **verso livre**. A linha vazia é o pedaço em que a pessoa dormiu.',
    'Existe ainda o **verso branco**, que conta as sílabas e dispensa a rima.',
    callout(
      'Feche a torneira',
      'Leia o segundo poema como uma frase só, sem parar no fim das linhas. Quanto tempo a pessoa dormiu desta vez?',
    ),

    heading('Um prefácio que morde'),
    'Em 1922, meses depois da Semana do Tema 12, Mário de Andrade publicou *Pauliceia desvairada*, poemas de uma São Paulo que buzina, enriquece e passa frio. No “Prefácio interessantíssimo”, ele funda uma escola de poesia. Algumas páginas adiante, fecha a escola e promete outra para o livro seguinte.',
    'Manuel Bandeira já afiava a língua. Em “Os sapos”, de 1919, um sapo parnasiano se gaba dos seus versos bem martelados. O poema ri da régua com a régua na mão, pois tem medida e rima. Em “Poética” (*Libertinagem*, 1930), Bandeira se diz farto da poesia que bate ponto como funcionário.',
    'Ele e os amigos abriram o verso à fala de todo dia, o **coloquialismo**, e ao **poema-piada**, que acaba numa rasteira:',
    verse('Segunda-feira eu começo a estudar.', 'Hoje é domingo', 'desde março.'),
    source('Poema escrito para este livro.'),
  ],

  activities: [
    reread('t13', ['t13', 'Verso livre'], ['t12', 'Antes da vaia']),
    statements(
      't13',
      [
        'Um poema pode zombar da métrica em versos perfeitamente medidos.',
        true,
        '“Os sapos” faz isso. Para imitar um sapo, é bom saber coaxar.',
      ],
      [
        'Num poema em versos livres, uma palavra sozinha na linha pode pesar mais do que dez.',
        true,
        'Às três da manhã, “pinga” pesa como um sino.',
      ],
      [
        'Versos com dez sílabas cada um podem não rimar com nenhum outro.',
        true,
        'São os versos brancos: têm medida e não têm par.',
      ],
      [
        'O verso livre ganhou naturalidade e, em troca, abriu mão do ritmo.',
        false,
        'O ritmo mudou de dono. Antes vinha da régua. Agora vem da frase, da pausa, da gota.',
      ],
      [
        'Num mesmo prefácio, Mário de Andrade abriu e fechou uma escola de poesia.',
        true,
        'Chamava-se Desvairismo. Ninguém teve tempo de repetir o ano.',
      ],
    ),
    pairs(
      't13',
      ['Métrica', 'Conta as sílabas'],
      ['Verso branco', 'Tem medida e não rima'],
      ['Coloquialismo', 'A fala de todo dia no poema'],
      ['Poema-piada', 'Três linhas e uma rasteira'],
    ),
    complete(
      't13',
      ['O verso que não segue uma medida fixa é o verso ___.', 'livre'],
      [
        'O estudo da medida dos versos, sílaba por sílaba, chama-se ___.',
        'métrica',
        'metrificação',
        'versificação',
        'escansão',
      ],
    ),
  ],

  questions: [
    {
      ask: 'Escute um barulho que se repete perto de você. Escreva-o em seis versos, sem dizer o nome dele. Onde a linha quebra?',
      hint: 'Para um ventilador torto, Flora escreveu versos compridos e, de três em três, um “tec”. Leu em voz alta, e o irmão olhou para o teto. Marque o barulho com o lápis na mesa antes de procurar palavras. Onde o lápis para, a linha pode parar.',
    },
    {
      ask: 'Copie uma notícia curta em forma de poema, sem trocar nenhuma palavra. Você só decide onde cada verso termina. O que apareceu?',
      hint: 'Em “Libertinagem”, Bandeira tirou um poema de uma notícia de jornal. Com “O circo parte hoje, sem o leão”, Moacyr fez três versos, e o último era “sem o leão”. De repente, dava saudade. Experimente deixar sozinha a palavra mais triste, e depois a mais boba.',
    },
  ],

  quiz: {
    id: 'qzT13',
    label: 'Modernismo: poesia da primeira fase',
    questions: [
      {
        text: [
          verse(
            'Meu tio levantou-se para o dis',
            'curso',
            'do casamento. Senhoras e se',
            'nhores,',
            'disse ele, e a noiva rezava',
            'para chegarem juntos ao a',
            'mém.',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'Nesse poema, a quebra dos versos imita',
        right: ['um soluço', 'As palavras saltam no meio, sempre na hora errada, como o tio.'],
        wrong: [
          ['uma queda', 'As linhas descem como degraus. Mas ninguém cai: a voz é que tropeça.'],
          ['uma espera', 'A noiva espera pelo fim. Os cortes estão na boca do tio.'],
          ['um eco', 'O eco repetiria o pedaço da palavra. Aqui ele vem uma vez só, atrasado.'],
          ['um bocejo', 'Um bocejo esticaria as palavras. Estas saem cortadas.'],
        ],
      },
      {
        text: [
          verse(
            'Ilza abre a venda.',
            'Fósforo, vela, sal.',
            'Bom dia.',
            'E ainda varre a calçada e ainda ouve o último freguês e ainda desce a caixa que subiu de manhã e ainda',
            'senta.',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'O verso mais comprido serve para o leitor sentir',
        right: [
          'o cansaço',
          'Cada “ainda” põe mais um peso. O verso não acaba, e ela também não podia acabar.',
        ],
        wrong: [
          ['a pressa', 'Quem tem pressa corta caminho. O verso passa por todos os lugares.'],
          ['a fartura', 'Há muita coisa nele, e tudo é trabalho.'],
          ['a alegria', 'O “bom dia” ficou lá em cima, de manhã.'],
          ['a distância', 'Ela anda muito, sem sair da venda.'],
        ],
      },
      {
        text: [
          verse('A lua caiu no rio,', 'o rio não se molhou;', 'a canoa, com inveja,', '…'),
          source('Quadra escrita para este livro.'),
        ],
        q: 'Conte as sílabas. Que verso fecha a quadra sem quebrar a medida dos outros?',
        right: ['sete noites não falou', 'Sete batidas na mesa, como em cada um dos outros três.'],
        wrong: [
          ['por dias não falou', 'São seis. A canoa ficou curta.'],
          ['por sete noites não falou', 'São oito. Por uma sílaba, o verso sai da quadra.'],
          [
            'sete noites ela não falou',
            'São nove. A palavra “ela” sobrou: já se sabe quem se calou.',
          ],
          ['durante sete noites não falou', 'São dez, a medida da torneira de bronze.'],
        ],
      },
      {
        text: [
          'O galo de Durval canta às quatro, por hábito, e às cinco, por vaidade. A lua o escuta, minguante, atrás da goiabeira. Ninguém aplaude. Ele se curva assim mesmo.',
          source('Texto escrito para este livro.'),
        ],
        q: 'Quanto à forma, esse texto está escrito em',
        right: [
          'prosa',
          'A linha acaba onde acaba o papel, ou a tela. Ninguém escolheu a quebra. A poesia do galo veio de outro lugar.',
        ],
        wrong: [
          ['verso livre', 'Também não tem medida. Mas nele o poeta decide onde a linha termina.'],
          ['verso branco', 'Não há rima, é verdade, nem sílabas contadas.'],
          ['quadra', 'São quatro frases. A quadra tem quatro versos.'],
          ['soneto', 'Faltam catorze versos, e o galo não espera tanto.'],
        ],
      },
      {
        text: [
          verse(
            'Motorzinho velho, pega.',
            'Me leva só até a curva.',
            'Prometo óleo do bom, prometo',
            'não falar mais palavrão',
            'na frente das crianças.',
            'Pega,',
            'que eu te ponho vela nova.',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'O coloquialismo desse poema faz lembrar a conversa de alguém com',
        right: [
          'um santo',
          'Há pedido, promessa e vela. A do motor solta faísca, e a graça está em servir para os dois.',
        ],
        wrong: [
          ['um filho', 'O “motorzinho” é de carinho. Mas a filho se promete passeio, e não vela.'],
          ['um patrão', 'Quem fala está por baixo e pede. A intimidade é que não combina.'],
          ['um vizinho', 'O tom é de casa. As promessas são grandes demais para uma carona.'],
          ['um devedor', 'Quem está prometendo pagar é o dono da voz.'],
        ],
      },
      {
        text: [
          verse(
            'Dizem que já cansou',
            'rimar amor com dor.',
            'Por isso, minha Flora,',
            'comprei um ventilador.',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'A graça desse poema-piada vem principalmente',
        right: [
          'da rima',
          'Ele promete fugir da rima gasta e cai noutra, com hélice e três velocidades.',
        ],
        wrong: [
          ['do exagero', 'Um ventilador é um presente bem razoável, em setembro.'],
          [
            'do duplo sentido',
            '“Cansou” pode ser da rima ou do calor. O riso, porém, chega na última palavra.',
          ],
          ['da repetição', 'Nada volta, a não ser o som.'],
          ['da intimidade', '“Minha Flora” aproxima o leitor. O tombo vem um verso depois.'],
        ],
      },
      {
        q: 'Manuel Bandeira deu a um livro de 1930 um título que já anuncia o fim do bom comportamento. Qual?',
        right: [
          'Libertinagem',
          'É nele que está “Poética”, farta da poesia que pede licença para entrar.',
        ],
        wrong: [
          [
            'Carnaval',
            'Também é de Bandeira e também promete bagunça. É de 1919, e traz “Os sapos”.',
          ],
          ['Pauliceia desvairada', 'O desvario é de 1922, e de Mário de Andrade.'],
          [
            'Alguma poesia',
            'É do mesmo ano. Com esse título modesto, Drummond entrou sem bater a porta.',
          ],
          ['Pau-Brasil', 'É de Oswald de Andrade, de 1925, e anuncia madeira.'],
        ],
      },
      {
        text: [
          'Leitor apressado, pule esta página. Os versos saíram tortos porque os escrevi no ônibus, e a estrada é de barro. As vírgulas são de dona Romana, que as emprestou e não as quer de volta. Não sigo escola: o ponto era longe. Ontem contei quarenta poemas, amarrei-os com barbante e dei a caneta ao meu sobrinho, que precisa dela. Em agosto asfaltam a estrada. Foi bom.',
          source('Prefácio escrito para este livro.'),
        ],
        q: 'Como o de Mário de Andrade, esse prefácio brinca com quem lê. O que a autora quer, afinal?',
        right: [
          'Despedir-se da poesia',
          'Ela amarrou os poemas e deu a caneta. Com a estrada lisa, acabam os versos tortos.',
        ],
        wrong: [
          ['Desculpar-se pelos erros', 'Ela explica os versos tortos com certo orgulho.'],
          [
            'Expulsar os apressados',
            'É a provocação da primeira frase. As outras são para quem ficou.',
          ],
          ['Agradecer a uma mestra', 'Dona Romana ganha uma frase, pelas vírgulas.'],
          ['Fundar a sua escola', 'Isso fez Mário. Ela perdeu até o ponto da que havia.'],
        ],
      },
      {
        text: [
          verse(
            'Com o dinheiro de todos no bolso,',
            'seu Moacyr atravessou o Juruá',
            'assobiando, e não volta mais',
            'tarde do que as seis:',
            'falta pôr o gelo nas bebidas.',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'Entre o terceiro verso e o quarto, o leitor acredita por um instante que seu Moacyr',
        right: [
          'fugiu',
          'Dinheiro alheio, outra margem e “não volta mais”. O verso seguinte o inocenta: ele foi às compras.',
        ],
        wrong: [
          ['morreu', '“Não volta mais” também se diz dos mortos. Eles raramente vão assobiando.'],
          ['se perdeu', 'Quem se perde não sabe aonde vai. Ele atravessa o rio como quem sabe.'],
          ['enriqueceu', 'O bolso está cheio, e do que é dos outros. O susto é com o “não volta”.'],
          [
            'se atrasou',
            'É o contrário do que o poema acaba dizendo, e só no verso seguinte se fala de hora.',
          ],
        ],
      },
      {
        text: [
          verse('Vó,', 'a chave está onde você sabe,', 'o bolo também.', 'Não conta pro Vando.'),
          verse(
            'Querida avó, no esconderijo antigo',
            'Repousa a chave, como combinado;',
            'E o bolo, que ofereço e que bendigo,',
            'Do nosso Vando esteja bem guardado.',
          ),
          source('Duas versões de um bilhete, escritas para este livro.'),
        ],
        q: 'Ao ganhar medida, rima e modos parnasianos, o bilhete perdeu',
        right: [
          'a intimidade',
          '“Vó” e “onde você sabe” são de quem divide a cozinha. Com o “bendigo”, a avó vai procurar os óculos.',
        ],
        wrong: [
          ['o segredo', 'O esconderijo continua sem endereço, nas duas versões.'],
          ['o carinho', 'Há carinho de sobra na segunda. Ele só vestiu gravata.'],
          ['o destinatário', 'A avó abre as duas.'],
          ['a desconfiança', 'Vando não escapa em nenhuma.'],
        ],
      },
    ],
  },
});
