import { callout, heading, match, table, topic } from '#book/write.ts';

export default topic({
  id: 'c11',
  title: 'O Barroco no Brasil',
  skills: ['EM13LP50'],

  reading: [
    'Salvador, fim do século XVII. De manhã, o senhor de engenho chora seus pecados numa igreja enfeitada de ouro. À tarde, compra gente no porto. A arte desse mundo dividido entre o céu e o lucro é o **Barroco**.',
    'Na Europa, a Igreja Católica reagia aos protestantes com a **Contrarreforma**, usando a arte para comover e a **Inquisição** para vigiar. No Brasil, a riqueza vinha do **açúcar** e do trabalho de africanos escravizados. Portugal não permitia tipografias na colônia: poemas circulavam de boca em boca e em cópias à mão.',

    heading('Uma arte de contrários'),
    'Corpo e alma, pecado e perdão, luz e sombra, o instante e a eternidade: o Barroco vive de pares em luta. Veja estes versos, que escrevemos à maneira da época:',
    callout(
      'À maneira barroca',
      'De dia peço o céu, de noite a terra;',
      'é gelo que me queima esta paixão.',
      'Mil mares já chorei. Da vida a guerra',
      'só finda quando finda o coração.',
    ),
    table(
      ['Figura', 'O que é'],
      ['**Antítese**', 'Opostos lado a lado: *dia e noite*.'],
      ['**Paradoxo**', 'Opostos fundidos, contra a lógica: *gelo que queima*.'],
      ['**Hipérbole**', 'Exagero: *mil mares*.'],
      ['**Hipérbato**', 'Ordem invertida: *da vida a guerra*.'],
    ),
    'O gosto pelo jogo de palavras, sons e imagens se chama **cultismo**. O gosto pelo jogo de ideias, pelo raciocínio que encurrala o ouvinte, é o **conceptismo**.',

    heading('Gregório de Matos'),
    'O baiano Gregório de Matos (1636–1696) zombou de governadores, padres e comerciantes, e ficou conhecido como **Boca do Inferno**. Acabou degredado para Angola. Sua poesia **satírica** ataca a sociedade, e também carrega o racismo do seu tempo. A **religiosa** pede perdão a Deus; a **amorosa** hesita entre adorar e desejar; a **filosófica** lamenta que tudo passe; a **encomiástica** elogia poderosos. Ele não publicou livro em vida, e até hoje se discute quais poemas são mesmo seus.',

    heading('Padre Antônio Vieira'),
    'O jesuíta Antônio Vieira (1608–1697) foi o mestre do **sermão** conceptista. Em 1654, em São Luís, brigado com os colonos que escravizavam indígenas, anunciou que pregaria aos peixes. Repreendeu-os porque os grandes comem os pequenos, e todos entenderam de quem ele falava. Uma história inteira que representa outra coisa é uma **alegoria**.',
    'Vieira não combateu do mesmo modo a escravidão dos africanos. Defendeu os cristãos-novos, judeus convertidos e seus descendentes, e ganhou inimigos. A Inquisição o processou e prendeu, tendo como acusação formal seus escritos proféticos, que anunciavam a ressurreição de um rei e um Quinto Império português.',
  ],

  activities: [
    match('c11', {
      title: 'Oficina barroca',
      pairs: [
        ['Tu ris, eu choro.', 'Antítese'],
        ['Vivo morto de tão vivo.', 'Paradoxo'],
        ['Esperei-te por dez mil anos.', 'Hipérbole'],
        ['Do rio as águas contemplo.', 'Hipérbato'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escreva quatro versos sobre uma vontade dividida que você conhece bem. Use uma antítese e uma hipérbole.',
      hint: 'Comece pelos dois lados da briga: dormir e estudar, ficar e partir. Ache uma imagem concreta para cada um e ponha as duas no mesmo verso. Rimar é opcional; exagerar, obrigatório.',
    },
    {
      ask: 'Faça como Vieira: critique um mau costume da sua cidade falando apenas de bichos.',
      hint: 'Escolha primeiro o costume e só depois o animal que se comporta de modo parecido. Dirija-se a ele como num sermão, com perguntas. Se um colega adivinhar o alvo sem que você diga, a alegoria funcionou.',
    },
  ],

  quiz: {
    id: 'q11',
    key: 'CEADBEACD',
    questions: [
      {
        q: 'Um pintor de 1680 recebe dos jesuítas a encomenda de um painel que faça o povo chorar e não dê ouvidos aos protestantes. A que movimento essa encomenda serve?',
        right: [
          'À Contrarreforma',
          'A Igreja Católica usava a emoção da arte para segurar os fiéis.',
        ],
        wrong: [
          [
            'Ao Renascimento italiano',
            'Anterior ao Barroco, ele buscava a harmonia dos modelos clássicos.',
          ],
          ['À Inconfidência', 'A conspiração mineira só acontece em 1789.'],
          ['À Reforma', 'Esse é o movimento dos próprios protestantes.'],
          ['Ao Iluminismo', 'É do século seguinte e aposta na razão.'],
        ],
      },
      {
        q: '“A rosa que abriu cedo, à tarde é pó; / a pedra do sepulcro fica, só.” Que par de contrários sustenta esses versos, escritos à maneira barroca?',
        right: ['Instante e duração', 'A flor some num dia, enquanto a pedra permanece.'],
        wrong: [
          ['Pecado e perdão', 'Ninguém confessa culpa nem pede clemência.'],
          ['Riqueza e miséria', 'Não se fala de posses.'],
          ['Amor e desprezo', 'Não há pessoa amada nos versos.'],
          ['Razão e loucura', 'O juízo de quem fala não está em causa.'],
        ],
      },
      {
        q: 'Em 1690, um poema contra o governador é conhecido em toda a Salvador, mas cada leitor tem uma versão um pouco diferente. O que explica as diferenças?',
        right: ['As cópias tiradas à mão', 'Sem tipografia, cada copista podia mudar uma palavra.'],
        wrong: [
          ['As revisões para o jornal', 'A imprensa só se instala de vez no Brasil em 1808.'],
          ['As traduções vindas do latim', 'As sátiras eram compostas em português.'],
          ['As reformas da ortografia', 'As versões são do mesmo ano, sem reforma entre elas.'],
          ['Os cortes feitos pelo editor', 'Não havia editoras na colônia.'],
        ],
      },
      {
        q: 'Um pregador fala, do começo ao fim, de um galinheiro em que o gavião foi eleito vigia. Os ouvintes reconhecem a cidade, o juiz e a si mesmos. Que recurso organiza o sermão?',
        right: ['Alegoria', 'A história toda representa outra, peça por peça.'],
        wrong: [
          ['Antítese', 'O centro não é um par de palavras opostas.'],
          ['Hipérbole', 'O efeito não vem de aumentar quantidades.'],
          ['Hipérbato', 'Isso seria inverter a ordem das palavras na frase.'],
          ['Eufemismo', 'Ele suaviza uma expressão, e aqui há uma narrativa inteira.'],
        ],
      },
      {
        q: 'Por que Gregório de Matos ficou conhecido como Boca do Inferno?',
        right: [
          'Pelo deboche com que tratou a Bahia',
          'Suas sátiras não poupavam autoridades nem vizinhos.',
        ],
        wrong: [
          ['Pelos sermões que fez no púlpito', 'O grande pregador da época foi Vieira.'],
          [
            'Pelo medo que tinha da morte',
            'Esse tema aparece na sua poesia, mas não deu o apelido.',
          ],
          ['Pelas profecias que espalhou no reino', 'Os escritos proféticos são de Vieira.'],
          [
            'Pela culpa que confessou nos sonetos',
            'Os poemas de arrependimento mostram o seu lado devoto.',
          ],
        ],
      },
      {
        q: 'Um poema de Gregório saúda a chegada de um novo governador e enumera, a sério, as virtudes dele. A que vertente pertence?',
        right: ['Encomiástica', 'É a poesia de homenagem a pessoas importantes.'],
        wrong: [
          ['Amorosa', 'Essa canta a mulher amada.'],
          ['Filosófica', 'Seu assunto é a instabilidade das coisas.'],
          ['Satírica', 'A sátira enumeraria os defeitos, ou elogiaria de mentira.'],
          ['Religiosa', 'Nela o poeta se dirige a Deus.'],
        ],
      },
      {
        q: '“Se o pastor se alegra com a ovelha que volta, e se só volta a que se perdeu, então convém ao pastor que eu me perca.” Que traço barroco domina esse trecho, escrito por nós?',
        right: [
          'A trama das ideias',
          '“Se”, “se”, “então”: é o conceptismo, que vence pela lógica engenhosa.',
        ],
        wrong: [
          ['O lamento pelo tempo', 'Nada se diz sobre a brevidade da vida.'],
          ['O jogo de sons', 'Rimas e ecos seriam marca do cultismo.'],
          ['O luxo das imagens', 'Há uma só imagem, e bem simples.'],
          ['O ataque aos poderosos', 'O trecho negocia um perdão, sem criticar autoridades.'],
        ],
      },
      {
        q: 'Vieira colecionou inimigos por muitos motivos. Qual foi a acusação formal no processo que a Inquisição moveu contra ele?',
        right: [
          'O anúncio de um império',
          'Seus escritos proféticos sobre o Quinto Império foram julgados suspeitos.',
        ],
        wrong: [
          ['A defesa dos indígenas', 'Ela provocou a briga com os colonos do Maranhão.'],
          ['A sátira ao governador', 'Quem pagou por sátiras foi Gregório de Matos.'],
          ['A impressão de livros', 'Ele não foi acusado de manter tipografia.'],
          [
            'A crítica aos colonos',
            'Essa crítica está no sermão aos peixes, que não foi o objeto do processo.',
          ],
        ],
      },
      {
        q: '“Na mesa do senhor, sobra a fartura; / na esteira do cativo, falta o pão.” Que figura carrega a crítica social desses versos, feitos para este livro?',
        right: ['Antítese', 'Senhor e cativo, sobra e falta: os opostos expõem a desigualdade.'],
        wrong: [
          ['Hipérbole', 'Sobrar comida e faltar pão não é exagero.'],
          ['Personificação', 'Mesa e esteira não agem como gente.'],
          ['Paradoxo', 'Os dois fatos convivem sem ferir a lógica.'],
          ['Eufemismo', 'A fome é dita sem disfarce.'],
        ],
      },
    ],
  },
});
