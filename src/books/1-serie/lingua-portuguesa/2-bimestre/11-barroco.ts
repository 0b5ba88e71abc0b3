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
    'O jesuíta Antônio Vieira (1608–1697) foi o mestre do **sermão** conceptista. Em 1654, em São Luís, brigado com os colonos que escravizavam indígenas, anunciou que pregaria aos peixes. Repreendeu-os porque os grandes comem os pequenos, e todos entenderam: falava dos poderosos, que viviam à custa dos pobres e dos cativos. Uma história inteira que representa outra coisa é uma **alegoria**.',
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
        q: '“Errei, Senhor, e volto arrependido: / maior que a minha falta é o teu abraço.” Que par de contrários sustenta esses versos, escritos à maneira barroca?',
        right: ['Pecado e perdão', 'A falta confessada se opõe ao abraço de Deus, que acolhe.'],
        wrong: [
          ['Instante e duração', 'Não se fala da brevidade da vida.'],
          ['Luz e sombra', 'Nenhuma imagem de claro ou escuro aparece.'],
          ['Corpo e alma', 'Os versos não opõem o desejo ao espírito.'],
          ['Céu e terra', 'Quem fala não hesita entre os dois mundos.'],
        ],
      },
      {
        q: 'Um pesquisador quer ler as sátiras de Gregório de Matos na forma em que circulavam em Salvador, em 1690. O que ele deve procurar?',
        right: [
          'Manuscritos de admiradores',
          'Sem tipografia na colônia, os poemas corriam em cópias à mão.',
        ],
        wrong: [
          [
            'Originais assinados pelo poeta',
            'O que circulava eram cópias, e por isso até a autoria se discute.',
          ],
          [
            'Folhetos vendidos nas feiras',
            'Folheto pede tipografia, e Portugal não a permitia aqui.',
          ],
          ['Livros trazidos de Lisboa', 'Gregório não publicou livro em vida.'],
          [
            'Sermões dos padres jesuítas',
            'O sermão é o gênero de Vieira, e não trazia esses poemas.',
          ],
        ],
      },
      {
        q: 'Em vez de “as portas do céu se abrem ao pecador”, um pregador diz: “Do céu ao pecador as portas se abrem.” Que figura ele acrescentou?',
        right: ['Hipérbato', 'As palavras são as mesmas, com a ordem invertida.'],
        wrong: [
          ['Alegoria', 'Alegoria é uma história inteira que representa outra.'],
          ['Antítese', 'A mudança não pôs nenhum par de opostos na frase.'],
          ['Hipérbole', 'Nada foi aumentado de uma versão para a outra.'],
          ['Paradoxo', 'A nova frase não funde ideias que se excluem.'],
        ],
      },
      {
        q: 'Gregório de Matos ganhou o apelido de Boca do Inferno pela sátira, mas cultivou outras vertentes. Qual destes assuntos é o da sua poesia filosófica?',
        right: ['A passagem do tempo', 'Essa vertente lamenta que nada dure.'],
        wrong: [
          ['Os vícios da cidade', 'São o alvo da poesia satírica, a que lhe deu o apelido.'],
          ['O peso da culpa', 'O pedido de perdão está na poesia religiosa.'],
          ['A força do desejo', 'Adorar ou desejar é a dúvida da poesia amorosa.'],
          ['As virtudes do poderoso', 'O elogio cabe à poesia encomiástica.'],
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
        q: '“Rubi de rubro ardor, cristal de prata, / aurora de ouro em pérolas desata.” Que traço barroco domina esses versos, escritos por nós?',
        right: ['O luxo das imagens', 'Pedras, cores e sons se acumulam: é o cultismo.'],
        wrong: [
          ['A trama das ideias', 'O conceptismo pediria um raciocínio, com premissas e conclusão.'],
          ['O lamento pelo tempo', 'Nada se diz sobre a brevidade da vida.'],
          ['O medo do castigo', 'Não aparecem culpa nem Deus.'],
          ['O ataque aos poderosos', 'Os versos descrevem um amanhecer, sem criticar ninguém.'],
        ],
      },
      {
        q: 'Vieira colecionou inimigos por muitos motivos. O que o pôs em briga com os colonos de São Luís, em 1654?',
        right: [
          'A defesa dos indígenas',
          'Os colonos queriam escravizá-los, e ouviram o sermão aos peixes.',
        ],
        wrong: [
          [
            'O anúncio de um império',
            'Os escritos proféticos foram a acusação da Inquisição, anos depois.',
          ],
          [
            'O apoio aos cristãos-novos',
            'Isso lhe rendeu inimigos, mas não era a disputa de São Luís.',
          ],
          ['A libertação dos africanos', 'Vieira não combateu do mesmo modo essa escravidão.'],
          [
            'A sátira ao governador',
            'Quem zombava de governadores em verso era Gregório de Matos.',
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
