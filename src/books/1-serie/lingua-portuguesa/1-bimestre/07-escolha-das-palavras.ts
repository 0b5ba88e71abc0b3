/*
 * Defines the lesson on how word choice and word order steer a reader's judgement, passed as one
 * data object to `topic` and exported. The reading starts with three headlines that differ in a
 * single verb, then covers reporting verbs, diminutives, passive voice, presupposition and the
 * weight of what follows “mas”. Those points return in practice: `reveal` contrasts near-synonyms,
 * `ask` tests the “mas” rule, and the quiz applies the rest to invented notices and a news item.
 * Because later parts assume the vocabulary of the reading, a term removed there leaves an
 * exercise without its explanation.
 */
import { callout, figure, heading, list, reveal, source, table, topic } from '#book/write.ts';
import { ask } from './games.ts';

/**
 * Here `options` sits on the single `ask` item, since the choices are sentences belonging to that
 * question. `answer` is zero-based: 1 selects “É longe, mas é bonito”, which ends on the
 * favourable half, so swapping the sentences requires 0. Several quiz answers hang on exact words
 * in their passages. In the news item the company gets “assegura”, “esclarece” and “garante” while
 * residents get “alega” and “imagina”; exchanging them would overturn the correct option. In the
 * library note “ainda” carries the presupposition, and “não abre mais” would make a wrong option
 * true. The `reveal` cards use one string each and set neither `form` nor `hints`.
 */
export default topic({
  id: 't07',
  title: 'O peso de cada palavra',
  skills: ['EM13LP06', 'REC9EF1'],

  reading: [
    'Trinta estudantes passaram a manhã no pátio da prefeitura, pedindo transporte. No dia seguinte, três jornais contaram o caso. As manchetes são inventadas, mas você já viu outras parecidas.',
    table(
      ['Manchete', 'O leitor imagina'],
      ['Estudantes **ocupam** pátio da prefeitura', 'um protesto'],
      ['Estudantes **invadem** pátio da prefeitura', 'um delito'],
      ['Estudantes **visitam** pátio da prefeitura', 'um passeio'],
    ),
    'Um verbo mudou, e o julgamento veio junto. A escolha de palavras chama-se **seleção lexical**, e a impressão que ela produz é um **efeito de sentido**. Sinônimos perfeitos quase não existem.',
    heading('Onde a opinião se esconde'),
    list(
      'No **verbo de dizer**. Quem *diz* ou *informa* apenas transmite; quem *admite* reconhece uma falha; quem *alega* dá uma razão de que o jornal duvida; quem *garante* mostra certeza; quem *denuncia* acusa alguém.',
      'No **adjetivo** e no **substantivo**. A mesma construção é um *casarão histórico* ou um *prédio velho*.',
      'No **diminutivo**, que pode indicar tamanho, carinho, desprezo ou intensidade: *mesinha*, *vovozinha querida*, *timinho*, *cedinho*.',
      'Na **voz passiva**, que põe como sujeito quem sofre a ação e permite apagar quem agiu: “Árvores foram derrubadas”. Por quem?',
    ),
    heading('Palavrinhas que contam segredos'),
    '“A escola *ainda* não tem quadra” dá a entender que já deveria ter. “A escola *voltou a* ter merenda” revela que houve uma interrupção. “*Até* o diretor dançou” avisa que ele era o menos provável. “*Só* dez vieram” mostra que se esperava mais. A informação que vem de carona numa palavra é um **pressuposto**.',
    heading('A ordem também fala'),
    'Compare: “O celular é bom, mas é caro” e “O celular é caro, mas é bom”. Os fatos são iguais. No entanto, a primeira pessoa vai embora e a segunda abre a carteira. O que vem depois do *mas* pesa mais na conclusão.',
    figure('07-balanca.svg', {
      alt: 'Duas balanças. Na primeira, é bom está no prato de cima e é caro, depois do mas, no prato que desce. Na segunda, é caro sobe e é bom desce.',
      caption: 'As mesmas qualidades, e a balança pende para o outro lado.',
    }),
    'A publicidade conhece bem a arrumação das palavras. Usa a **antítese**, que aproxima opostos (“preço pequeno, sabor gigante”); a **gradação**, que sobe degrau por degrau (“prove, goste, apaixone-se”); a **repetição**, que martela (“é hoje, é hoje, é hoje”); e a **inversão**, que tira um termo do lugar de costume para destacá-lo (“de farinha entendemos nós”).',
    callout(
      'O teste da troca',
      'Desconfiou de uma palavra? Ponha outra no lugar e releia. A diferença entre as duas frases mostra o efeito daquela escolha, tenha o autor pensado nele ou não.',
    ),
  ],

  activities: [
    reveal('pares', {
      title: 'Parece igual, mas não é',
      instruction: 'Diga em voz alta a diferença e abra para comparar.',
      items: [
        {
          title: 'Gasto × investimento',
          text: 'O dinheiro que sai é o mesmo. No **gasto**, ele some; no **investimento**, promete voltar.',
        },
        {
          title: 'Teimoso × persistente',
          text: 'Nenhum dos dois desiste. Chamamos de **persistente** aquele com quem concordamos.',
        },
        {
          title: 'Mato × floresta',
          text: '**Mato** soa como algo a limpar. **Floresta** soa como algo a proteger.',
        },
        {
          title: 'Aumento × reajuste',
          text: 'O passageiro reclama do **aumento**. A empresa anuncia um **reajuste**, como quem só põe o preço no lugar.',
        },
        {
          title: 'Um grande homem × um homem grande',
          text: 'Aqui mudou apenas a ordem. Antes do nome, o adjetivo mede o valor; depois, a altura.',
        },
      ],
    }),
    ask('mas', {
      title: 'O que vem depois do “mas”',
      items: [
        {
          text: 'Você quer convencer a família a ir ao balneário. Qual frase ajuda mais?',
          options: ['É bonito, mas é longe.', 'É longe, mas é bonito.'],
          answer: 1,
          why: 'A conclusão segue a última parte: quem termina em “bonito” já está pegando a toalha.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'O time da escola perdeu a final por 2 a 1. Escreva a manchete do jornal da sua escola e a do jornal da escola campeã, sem mentir em nenhuma.',
      hint: 'Decida primeiro quem será o sujeito de cada frase. Depois experimente verbos diferentes para o mesmo placar e veja o que acontece se entrar um “só”, um “até” ou um “mas” em algum ponto.',
    },
  ],

  curiosities: [
    'Carro usado virou “seminovo” sem trocar um parafuso. Foi a reforma mais barata da história do comércio.',
    'Manchete gosta de verbo no presente, mesmo quando o fato foi ontem: “Rio sobe”. Assim a notícia parece acontecer diante de você.',
    '“Noventa por cento sem gordura” e “dez por cento de gordura” são o mesmo produto. Adivinhe qual dos dois vai para a embalagem.',
  ],

  quiz: {
    id: 'quiz07',
    key: 'ABDCD',
    questions: [
      {
        text: [
          'O gosto de ferrugem na água do bairro completou dez dias. A companhia de abastecimento assegura que ela pode ser bebida. A moradora Adalgisa Prado alega que duas crianças passaram mal, e um vizinho imagina que os canos estejam velhos. O gerente esclarece que a cor vem de um mineral comum e garante que o reservatório será lavado até sexta-feira.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'A seleção lexical produz efeitos de sentido. Os verbos que introduzem as falas da companhia levam o leitor a vê-la como',
        right: [
          'autoridade que merece confiança',
          '“Assegura”, “esclarece” e “garante” dão crédito a ela. Troque-os por “alega” e releia.',
        ],
        wrong: [
          [
            'culpada que reconhece a falta',
            'Para isso, o jornal escreveria “admite” ou “reconhece”.',
          ],
          [
            'suspeita que se explica mal',
            'Os fatos levantam suspeita, mas “alega” e “imagina” ficaram para os moradores.',
          ],
          [
            'vítima que aponta um responsável',
            'Quem sofre com a água são os moradores, e nem eles ganharam o verbo “denunciar”.',
          ],
        ],
      },
      {
        text: [
          'A biblioteca ganhou cem livros, duas mesas e um ventilador que não faz barulho. De manhã, até os gatos do pátio aparecem. À noite, ela ainda não abre. Quem trabalha o dia todo pode deixar o pedido na caixa azul, e Cacilda separa o livro. Só três pedidos chegaram nesta semana: cabe mais.',
          source('Recado de mural escrito para este livro.'),
        ],
        q: 'Uma palavra do recado deixa pressuposto que a biblioteca',
        right: ['já devia estar aberta à noite', 'É o “ainda” que traz a cobrança de carona.'],
        wrong: [
          [
            'já abriu à noite em outra época',
            'Essa informação viria com “não abre mais” ou “voltou a abrir”.',
          ],
          [
            'esperava à noite um público maior',
            'O “só” mostra que se esperava mais, porém dos pedidos na caixa.',
          ],
          [
            'abre à noite para quem trabalha',
            'Quem trabalha é atendido pela caixa azul, e a porta continua fechada.',
          ],
        ],
      },
      {
        q: 'O barqueiro avisa: “Encoste a carga bem juntinho da borda e deixe a corda esticadinha”. O que os diminutivos exprimem?',
        right: ['Intensidade', 'Ele quer a carga muito junto e a corda muito esticada.'],
        wrong: [
          ['Tamanho', 'Nem a carga nem a corda ficaram menores.'],
          ['Afetividade', 'É o valor de “minha vovozinha”; aqui se dá uma instrução de trabalho.'],
          ['Desprezo', 'Haveria desprezo em “que barquinho ordinário”.'],
        ],
      },
      {
        q: 'A placa da peixaria diz: “Fresco o nosso tambaqui é”. Que recurso põe a qualidade do peixe em destaque?',
        right: ['Inversão', 'O adjetivo saiu do fim da frase e foi para o começo.'],
        wrong: [
          ['Antítese', 'Seria preciso um par de opostos, como fresco e passado.'],
          ['Gradação', 'Não há uma série de termos em força crescente.'],
          ['Repetição', 'Cada palavra aparece uma única vez.'],
        ],
      },
      {
        text: [
          'Prezados passageiros,',
          'Nós, da Viação Curica, cometemos um pequeno descuido: por uns diazinhos, a passagem saiu ligeiramente acima da tabela. Foram quarenta centavos, coisa de um pãozinho, em cerca de nove mil viagens. Nosso sistema novo está aprendendo. Quem se sentiu incomodado pode passar no guichê com os bilhetes.',
          source('Comunicado escrito para este livro.'),
        ],
        q: 'As escolhas de palavras desse comunicado contribuem para',
        right: [
          'diminuir o tamanho do erro',
          '“Pequeno”, “diazinhos” e “pãozinho” encolhem uma cobrança que se repetiu nove mil vezes.',
        ],
        wrong: [
          [
            'esconder quem cometeu o erro',
            'Seria o efeito da voz passiva, “a passagem foi cobrada a mais”; aqui se lê “nós cometemos”.',
          ],
          [
            'pôr em dúvida se houve erro',
            '“Quem se sentiu incomodado” chega perto disso, mas a cobrança foi confessada.',
          ],
          [
            'passar a outros a culpa do erro',
            'O sistema serve de desculpa, e é da própria empresa.',
          ],
        ],
      },
    ],
  },
});
