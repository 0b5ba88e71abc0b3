/*
 * Builds one topic on filters, avatars and self-presentation as a single value and exports what
 * `topic` returns. The reading moves from painted photographs to short biographies, invented names
 * and edited faces, and ends in two questions for judging an edit; the activities and the quiz ask
 * the student to use them. Helper calls such as `gauge`, `sheet` and `table` are evaluated inside
 * the literal before `topic` runs, and the module keeps no variables. The dependencies are in the
 * content: definitions in the reading supply the quiz options, and field names in the sheet must
 * match its template.
 */
import { callout, figure, gauge, heading, list, sheet, source, table, topic } from '#book/write.ts';

/**
 * The table of three presentations carries the argument that follows it. The sentence before it
 * says that the boy introduced himself three times, and the one after it says that all of it is
 * true and none of it is complete. The rows must therefore differ in what they choose to tell
 * without contradicting one another. The first open question repeats the pattern with a job, a
 * team and an invented place, and the résumé question in the quiz varies it by keeping the facts
 * and changing the tone.
 */
export default topic({
  id: 'c08',
  title: 'Filtros, avatares e identidade',
  skills: ['EM13LP19'],

  reading: [
    'O avô de Micaela nunca teve um paletó. Na parede da sala, porém, está de terno azul e gravata, com a pele lisa e o cabelo no lugar. O retratista chegou com a mala, levou uma fotografia do tamanho de um selo e voltou meses depois com aquele senhor elegante.',
    'Isso é **fotopintura**: a foto ampliada e recoberta de tinta. No Nordeste do século XX, foi o retrato de muita gente, e viajou na bagagem das famílias que vieram para o Acre. Hoje você chamaria de filtro.',
    figure('08-fotopintura.svg', {
      alt: 'À esquerda, uma foto pequena e sem cor: um homem de camisa aberta, despenteado. À direita, numa moldura oval, o mesmo homem penteado, de terno azul e gravata vermelha.',
      caption: 'O que o pintor mudou, e o que ele não podia mudar?',
    }),
    heading('Qual de mim você quer conhecer?'),
    'Otoniel tem 17 anos e precisou se apresentar três vezes na mesma semana:',
    table(
      ['Para quem', 'O que escreveu'],
      [
        'Uma vaga de aprendiz',
        'Otoniel Braga. Há dois anos, cuido das contas da barraca da família. Uso planilhas e gosto de atender.',
      ],
      ['O time de vôlei', 'Oto, levantador. Falo o jogo inteiro e erro pouco saque.'],
      ['Um clube de leitura', 'Leio devagar e rabisco as margens. Procuro quem discorde de mim.'],
    ),
    'Tudo ali é verdade, e nenhuma das **minibiografias** conta tudo. O sociólogo Erving Goffman comparava a vida social a um teatro: diante dos outros montamos uma **fachada**, com roupa, tom e gestos próprios, e nos **bastidores** descansamos dela. A rede só pôs mais plateias no mesmo bolso.',
    heading('Outro nome, outro corpo'),
    list(
      '**Pseudônimo** é um nome trocado. Em 1974, para driblar a censura, Chico Buarque assinou canções como Julinho da Adelaide.',
      '**Heterônimo** é um autor inventado, com vida, ideias e estilo seus. O português Fernando Pessoa criou Alberto Caeiro, Ricardo Reis e Álvaro de Campos.',
      '**Avatar** é a figura que age por você num jogo ou numa rede.',
      '**Anônimo** é o texto de que não se conhece o autor. A Constituição garante a livre expressão e proíbe o anonimato: quem fala precisa poder responder.',
    ),
    'Por trás de um avatar, uma pessoa tímida pode experimentar a coragem. Outra pode experimentar a crueldade. A roupa é emprestada, mas a mão que digita tem dono.',
    heading('O filtro também opina'),
    'Um filtro corrige a luz. Outro põe orelhas de gato. Um terceiro, sem perguntar nada, afina o nariz, clareia a pele e aumenta os olhos. Esse já não arruma a foto: conserta a pessoa, e todas na mesma direção. É um **padrão de beleza** com botão de ligar. Uma parte dele você já conhece pelo nome, embranquecimento.',
    'Para julgar uma edição, faça duas perguntas. Quem vê a imagem sabe que ela foi mexida? Alguém sai perdendo se não souber? Foi pensando nisso que a Noruega, desde 2022, exige um aviso nos anúncios em que o corpo de alguém foi retocado.',
    callout(
      'Quando dói',
      'Se olhar para a própria imagem virou sofrimento de quase todo dia, conte a um adulto de confiança ou procure o posto de saúde. O CVV atende pelo 188, de graça, a qualquer hora. E alterar o corpo de um colega numa foto, para humilhar, é violência. Cabe denúncia no Disque 100.',
    ),
  ],

  activities: [
    gauge('edicao', {
      title: 'Quanto a foto mudou?',
      instruction: 'Arraste devagar e pare onde você acha que começa outra pessoa.',
      ends: ['Como saiu da câmera', 'Irreconhecível'],
      readings: [
        {
          from: 0,
          text: 'Nada foi editado. Mesmo assim, alguém escolheu a hora, o lado e o sorriso.',
        },
        { from: 15, text: 'Mais luz, menos sombra. A cena aparece melhor, e o rosto é o mesmo.' },
        { from: 38, text: 'Sumiu uma espinha, que semana que vem sumiria sozinha.' },
        { from: 60, text: 'Nariz, queixo e olhos mudaram de medida. De quem é a régua?' },
        {
          from: 85,
          text: 'Virou avatar, com asas. Ninguém espera ver asas na rua, e ninguém foi enganado.',
        },
      ],
    }),
    sheet('avatar', {
      title: 'Um avatar sem rosto',
      instruction:
        'Apresente-se sem foto e sem o seu nome. No caderno também funciona, com desenho.',
      fields: {
        nome: { label: 'Um nome inventado', example: 'Remanso' },
        figura: { label: 'No lugar do rosto, que figura?', example: 'uma coruja de óculos' },
        objeto: { label: 'Que objeto ela carrega?', example: 'um rádio de pilha' },
        motivo: {
          label: 'Por quê?',
          example: 'presto mais atenção ao que ouço do que ao que vejo',
          lines: 2,
        },
      },
      text: [
        'Podem me chamar de {nome}. Quem procurar o meu rosto vai achar {figura}, com {objeto}, porque {motivo}.',
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escreva três minibiografias suas, de duas linhas cada: para um emprego, para um time e para um lugar que você inventar. O que apareceu em todas?',
      hint: 'Antes de escrever, decida o que cada leitor precisa saber. Uma cozinheira que joga no gol falaria das marmitas ao restaurante e das defesas ao time. E, aos dois, talvez dissesse que não chega atrasada.',
    },
    {
      ask: 'Olhe uma foto antiga de família, ou peça a alguém que descreva uma. Que retoques foram feitos antes do clique?',
      hint: 'Pente, roupa de domingo e cortina de estúdio já eram edição. Observe também quem ficou no centro, quem está sentado e quem segurava a câmera.',
    },
    {
      ask: 'Toda imagem editada deveria trazer um aviso? Dê um exemplo em que sim e outro em que não.',
      hint: 'Pense primeiro em outra arte. No teatro, ninguém para a cena para avisar que o sangue é de mentira; num exame médico, uma mancha apagada seria um desastre. O que muda de um caso para o outro?',
    },
  ],

  curiosities: [
    '🎭 Em latim, “persona” era a máscara do ator. Toda pessoa já nasceu com um perfil.',
    '🪷 “Avatar” vem do sânscrito e nomeia a descida de um deus à Terra. Depois, foi para os jogos.',
    '🥸 Julinho da Adelaide deu até entrevista a um jornal. O Chico Buarque nem piscou.',
    '📷 No século XIX, retocadores já apagavam rugas, a pincel ou a lápis, sobre o negativo.',
    '🤳 Em 1839, Robert Cornelius fez um dos primeiros autorretratos da fotografia. Sem filtro.',
  ],

  quiz: {
    questions: [
      {
        text: [
          'Só existia uma foto dos meus três tios juntos, tirada no terreiro. Minha avó a entregou ao retratista com as duas mãos. Fazia um ano que Juraci embarcara para Belém. Tonho tossia na rede. O homem perguntou o que ela queria mudar; ela pensou no preço e pediu uma coisa só. O quadro chegou em agosto. Tonho está lá, magro, com o mesmo olhar de febre. Mas das três calças saem seis sapatos pretos, tão lustrosos que neles se vê a janela. Na nossa casa, sapato era coisa de visita.',
          source('Relato fictício, escrito para este livro.'),
        ],
        q: 'Para a avó desse relato, a alteração da foto serviu para',
        right: ['vestir bem quem era pobre.'],
        wrong: [
          ['juntar quem vivia longe.'],
          ['curar quem estava doente.'],
          ['rejuvenescer quem envelhecia.'],
        ],
      },
      {
        text: [
          'No currículo: “Naiara Falcão, 18 anos, de Jordão. No ano passado, organizei a biblioteca da escola e ensinei quatro colegas a registrar os empréstimos.”',
          'Na rede social: “Naiara Falcão aqui, 18 anos de Jordão nas costas! Ano passado botei ordem na biblioteca da escola e ainda arrastei quatro colegas para o balcão, que aprenderam a anotar empréstimo sem chorar.”',
          source('Apresentações de uma personagem fictícia.'),
        ],
        q: 'Do currículo para a rede social, Naiara mudou',
        right: ['o tom das frases.'],
        wrong: [['a ordem dos fatos.'], ['a escolha dos fatos.'], ['a exatidão dos dados.']],
      },
      {
        text: [
          'Passei a festa da Ticiane com olhos de desenho animado. O programa é rápido, nem atrapalhou a dança. No dia seguinte choveram elogios, e achei graça: eram todos para o programa. Esquisito foi antes, quando cheguei em casa e fui escovar os dentes. Do outro lado da pia havia uma moça com cara de quem entrou sem convite. Levei um segundo para dar boa-noite a ela. Já faz uma semana, e ainda não saí daquele segundo.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'O que inquieta a narradora é',
        right: ['ter demorado a se reconhecer no espelho.'],
        wrong: [
          ['ter recebido elogios que eram do programa.'],
          ['ter encontrado em casa uma desconhecida.'],
          ['ter ficado parecida com as outras moças.'],
        ],
      },
      {
        text: [
          'Toda noite, Rosenilda atravessa um pântano, troca sementes com gente de três estados e canta mal de propósito. Faz tudo isso na pele de uma arara de armadura, a Capitã Brisa. Quando Rosenilda vai estudar, a arara fica parada debaixo de uma árvore do jogo, e os outros põem flores em volta.',
          source('Caso inventado para este livro.'),
        ],
        q: 'Para Rosenilda, a arara é',
        right: ['um avatar.'],
        wrong: [['um pseudônimo.'], ['um heterônimo.'], ['um anônimo.']],
      },
      {
        text: [
          table(
            ['Imagem', 'O que foi editado'],
            ['Convite do baile', 'O teto do salão ganhou estrelas e uma lua.'],
            ['Anúncio da canoa', 'A luz aumentou, e o remendo apareceu.'],
            ['Carteirinha do time sub-15', 'O bigode do zagueiro sumiu.'],
            ['Capa do livro', 'A autora foi posta a cavalo num boto.'],
          ),
          source('Casos inventados para este livro.'),
        ],
        q: 'Em qual dessas imagens a edição engana quem a vê?',
        right: ['A carteirinha do time'],
        wrong: [['O convite do baile'], ['O anúncio da canoa'], ['A capa do livro']],
      },
    ],
  },
});
