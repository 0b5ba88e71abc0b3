/*
 * Assembles a chapter on writing popular science, built around one example: the moon that looks
 * larger near the horizon. An annotated article comes first, then the same discovery recast in six
 * genres, then a fill-in template that drafts an article from five answers. The open questions and
 * the quiz ask the reader to apply the same ideas, such as audience, analogy and its limits, and
 * what each genre demands. Everything is declared as nested data and exported as the result of
 * topic, so the sections are linked through their wording and keys rather than through code.
 */
import {
  callout,
  figure,
  heading,
  list,
  markedText,
  picker,
  sheet,
  source,
  steps,
  topic,
} from '#book/write.ts';

/**
 * Two blocks depend on matching keys. In markedText, each [[passage|key]] names an entry in notes,
 * accent included, as in dúvida, so a key must be renamed in both places. In sheet, the braces in
 * text refer to names in fields; analogia and fonte are each used twice, so their wording must
 * read well in both positions. The template's sweeping claims about health and the environment are
 * needed: the first open question asks students to strike out what they never wrote, and its hint
 * cites that phrase. In the rainbow question the answer is a position, so reordering the steps
 * would invalidate it.
 */
export default topic({
  id: 'c09',
  title: 'Escrever divulgação científica',
  skills: ['EM13LP34'],

  reading: [
    'A lua nasceu atrás da caixa-d’água de Epitaciolândia, enorme, e Eurico correu para buscar uma testemunha. Quando voltou, com dona Zaíra pelo braço, ela tinha encolhido. A lua, não dona Zaíra.',
    'O que ele descobriu naquela noite cabe em meia linha: a lua não muda de tamanho. Para que outros leiam, porém, meia linha precisa de um **público-alvo**. Eurico escreveu para quem nunca estudou astronomia e tem uma janela.',
    markedText('c09', {
      title: 'A lua que encolhe',
      instruction: 'Leia primeiro até o fim. Depois toque nos trechos marcados.',
      text: [
        '[[Na próxima lua cheia, espere por ela ao anoitecer.|convite]] Ela surge atrás das casas, imensa, quase indiscreta. Horas depois, no alto do céu, parece roupa que encolheu no varal.',
        'Pois estique o braço e tape a lua com a ponta do dedo mindinho. [[Faça isso quando ela nasce e de novo quando ela sobe: o dedo cobre do mesmo jeito.|prova]] O disco é igual. Nós é que o vemos de outro modo.',
        'Os astrônomos chamam isso de [[*ilusão da lua*|termo]]. [[O cérebro trabalha como um alfaiate que calcula o tamanho do freguês pela porta por onde ele passou.|analogia]] Perto do horizonte há telhados e árvores para servir de porta. No alto, só escuro. [[O alfaiate, claro, sabe que está calculando. Nós não sabemos.|limite]]',
        '[[Essa é uma das explicações. Há outras, e a discussão é mais velha que a luneta.|dúvida]]',
        'Amanhã a lua nasce uns cinquenta minutos mais tarde. Vai enganar você outra vez, e saber disso não estraga nada.',
      ],
      notes: {
        convite:
          '**Pede só o que o leitor tem.** Uma janela e um pouco de paciência. Para um clube de astronomia, o começo seria outro.',
        prova:
          '**Deixa o leitor conferir.** Ele não precisa acreditar em Eurico: tem um dedo mindinho.',
        termo:
          '**O nome chega depois da coisa.** Quem já viu a lua encolher só precisa de uma etiqueta para ela.',
        analogia:
          '**Analogia.** Leva o leitor do que ele conhece ao que não se vê: um cálculo feito sem querer.',
        limite:
          '**O limite da analogia.** Toda comparação sobra em algum lugar. Aqui, o próprio texto corta a sobra.',
        dúvida:
          '**Diz até onde se sabe.** A ciência ainda discute o motivo, e esconder isso seria enfeitar.',
      },
    }),
    source('Artigo escrito para este livro.'),
    figure('09-luas.svg', {
      alt: 'À esquerda, a lua cheia encosta nos telhados e nas árvores do horizonte. À direita, outra lua está sozinha no alto do céu escuro. Os dois discos têm o mesmo tamanho. Perto de um se lê “18h”, e perto do outro, “23h”.',
      caption: 'Duas luas do mesmo tamanho. Não acredite: meça.',
    }),

    heading('A mesma lua, outras perguntas'),
    'O assunto não escolhe o texto sozinho. Cada gênero cobra uma coisa diferente do mesmo conhecimento:',
    list(
      'o **verbete** quer saber o que é;',
      'o **relato de experimento**, como você fez, para que outro repita;',
      'o **infográfico**, o que se entende antes de ler;',
      'o **roteiro** de podcast, o que se ouve de olhos fechados.',
    ),
    'Por isso não adianta encurtar o artigo para obter um verbete. O convite, o alfaiate e o varal ficam de fora, e entra uma definição que Eurico nem tinha escrito.',
  ],

  activities: [
    picker('c09', {
      title: 'Uma lua em seis gêneros',
      instruction: 'Escolha um gênero e veja o que ele faz com a descoberta de Eurico.',
      firstOpen: false,
      items: [
        {
          emoji: '💭',
          title: 'Ensaio',
          text: [
            '**Função:** pensar por escrito, sem pressa de fechar a questão.',
            '**Estrutura:** livre. Uma ideia chama a outra, e o autor aparece.',
            '**Público:** quem gosta de acompanhar um raciocínio.',
            '**Dica:** termine com uma pergunta melhor que a do começo.',
            callout(
              'A lua, aqui',
              'Se até a lua eu vejo errado, o que dizer do tamanho das minhas preocupações às três da manhã?',
            ),
          ],
        },
        {
          emoji: '🔭',
          title: 'Artigo de divulgação',
          text: [
            '**Função:** explicar um porquê a quem não é da área.',
            '**Estrutura:** cena, pergunta, explicação, prova, limite.',
            '**Público:** curiosos em geral, que largam o texto na primeira frase chata.',
            '**Dica:** dê ao leitor algo que ele mesmo possa conferir.',
            callout('A lua, aqui', 'Estique o braço e tape a lua com a ponta do dedo mindinho.'),
          ],
        },
        {
          emoji: '📖',
          title: 'Verbete',
          text: [
            '**Função:** dizer o que uma coisa é.',
            '**Estrutura:** nome, definição, informações em ordem de importância.',
            '**Público:** quem tem uma dúvida e um minuto.',
            '**Dica:** comece pela classe a que a coisa pertence: “efeito”, “animal”, “ferramenta”.',
            callout(
              'A lua, aqui',
              'Ilusão da lua: efeito visual pelo qual a lua parece maior junto ao horizonte do que no alto do céu.',
            ),
          ],
        },
        {
          emoji: '🧪',
          title: 'Relato de experimento',
          text: [
            '**Função:** contar o que foi feito, para que outra pessoa repita.',
            '**Estrutura:** objetivo, material, passos, resultado, conclusão.',
            '**Público:** quem pretende refazer ou duvidar.',
            '**Dica:** anote também o que deu errado.',
            callout(
              'A lua, aqui',
              'Às 18h40 e às 23h, com o mesmo braço esticado, três pessoas cobriram a lua com o dedo. Uma trocou de dedo e foi desclassificada.',
            ),
          ],
        },
        {
          emoji: '📊',
          title: 'Infográfico',
          text: [
            '**Função:** mostrar uma relação que a frase demoraria a contar.',
            '**Estrutura:** imagem no centro, poucas palavras, setas com destino certo.',
            '**Público:** quem olha antes de ler, isto é, quase todos.',
            '**Dica:** cubra as legendas. Ainda se entende a metade? Está no caminho.',
            callout(
              'A lua, aqui',
              'Dois céus lado a lado e, em cada um, o mesmo dedo na frente da lua. Legenda: “Cobre. Cobre também.”',
            ),
          ],
        },
        {
          emoji: '🎙️',
          title: 'Podcast científico',
          text: [
            '**Função:** explicar conversando.',
            '**Estrutura:** vinheta, pergunta, conversa, resumo, despedida.',
            '**Público:** gente com os olhos ocupados: cozinha, dirige, lava a varanda.',
            '**Dica:** escreva frases que caibam num fôlego, e repita o que não pode se perder.',
            callout(
              'A lua, aqui',
              '— Está ouvindo os grilos? Estou no quintal, com o braço para cima, e o vizinho já perguntou se preciso de ajuda.',
            ),
          ],
        },
      ],
    }),
    sheet('c09-artigo', {
      title: 'A máquina de rascunhos',
      instruction:
        'Preencha os cinco campos, e o molde escreve por você. Depois desconfie dele: o que está aí que você não disse?',
      live: true,
      fields: {
        tema: {
          label: '1️⃣ Qual é o seu tema científico?',
          example: 'Ex.: Os buracos do pão',
          empty: '[tema]',
        },
        tese: {
          label: '2️⃣ Qual é a descoberta ou tese central?',
          example: 'Ex.: o fermento solta um gás que estica a massa',
          empty: '[descoberta]',
        },
        publico: {
          label: '3️⃣ Para qual público você escreve?',
          example: 'Ex.: quem só vê o pão pronto',
          empty: '[público]',
        },
        fonte: {
          label: '4️⃣ Qual fonte você usará para embasar os dados?',
          example: 'Ex.: o livro de Biologia da escola',
          empty: '[fonte]',
        },
        analogia: {
          label: '5️⃣ Crie uma analogia para explicar o conceito ao seu público:',
          example: 'Ex.: mil balões minúsculos se enchem dentro da massa',
          empty: '[analogia]',
        },
      },
      text: [
        '**📄 Rascunho do Artigo:**',
        '**{Tema}: o que você precisa saber**',
        'Pesquisadores identificaram um fato relevante: {tese}. O tema, que pode parecer distante do cotidiano de {publico}, tem implicações diretas para a saúde e o meio ambiente.',
        'Como {analogia}? Imagine assim: {analogia}. É exatamente esse o nível de impacto documentado.',
        'Os dados, segundo {fonte}, indicam que a atenção ao tema não pode ser adiada. Para saber mais, consulte: {fonte}.',
        '*✏️ Este é um rascunho automático. Use como ponto de partida e desenvolva com suas próprias palavras!*',
      ],
    }),
  ],

  questions: [
    {
      ask: 'A máquina de rascunhos afirma coisas que você não escreveu. Risque três delas e reescreva o artigo com a sua voz.',
      hint: 'Leia frase por frase e pergunte: isso é verdade para o meu tema? Num artigo sobre soluço, “implicações diretas para o meio ambiente” já sairia no primeiro risco. Depois troque a abertura do molde por uma cena que o seu leitor conheça. Quem está nela, e o que dá errado?',
    },
    {
      ask: 'Explique a mesma coisa duas vezes, em três frases: para uma criança de seis anos e para uma costureira. O que teve de mudar além das palavras?',
      hint: 'Escolha algo que você saiba fazer ou explicar, como por que o gelo boia. Para a criança, procure um exemplo na banheira. Para a costureira, no corte e na folga de um tecido. Mude também o que vem primeiro. Onde a analogia sobra? Corte a sobra com meia frase.',
    },
  ],

  quiz: {
    questions: [
      {
        text: [
          'Fique comigo até o fim da ladeira. Isso que acabou de passar foi um besouro. Repare que ele ronca antes de aparecer. Besouro é um inseto com quatro asas, e duas delas servem de tampa: abrem, e só então as outras trabalham. Contei quarenta em meia hora, parado, de braços abertos. Lá vem mais um. Abaixe-se.',
          source('Texto escrito para este livro.'),
        ],
        q: 'Esse texto é próprio de um',
        right: [
          'roteiro de podcast',
          'O besouro passa para o ouvido: “isso”, “repare”, “lá vem”. Há uma definição, como no verbete, e uma contagem, como no relato, mas as duas estão a serviço da conversa.',
        ],
        wrong: [
          ['relato de experimento'],
          ['verbete de enciclopédia'],
          ['artigo de divulgação'],
          ['ensaio sobre insetos'],
        ],
      },
      {
        text: [
          'No ar passam dezenas de estações ao mesmo tempo, cada uma com o seu ritmo. O rádio escolhe uma e deixa as outras irem embora. Tudo depende da malha: larga demais, escapa o que você quer; fina demais, vem até capim. O botão é a sua mão na linha. Gire devagar, que pelo tremor você sabe o que está do outro lado.',
          source('Texto de divulgação escrito para este livro.'),
        ],
        q: 'Pelas analogias, o público-alvo desse texto são',
        right: [
          'pescadores',
          'Malha em que vem capim é de rede, e linha que treme tem peixe na ponta. Costureiras também vivem entre malhas e linhas, só que as delas não puxam de volta.',
        ],
        wrong: [['costureiras'], ['músicos'], ['pedreiros'], ['jardineiros']],
      },
      {
        text: [
          'Simão escreveu que um formigueiro de saúvas é uma cidade: tem ruas, berçário, horta e depósito de lixo. Uma leitora respondeu: “Acreditei no senhor e deixei para varrer a calçada no domingo, com as ruas vazias. Encontrei umas oitocentas, em fila, cada uma com a sua folha, como meninas a caminho da escola”.',
          source('Caso inventado para este livro.'),
        ],
        q: 'Simão devia ter avisado onde a analogia deixa de valer. Ao contrário da gente da cidade, formiga não tem',
        right: [
          'folga',
          'A leitora esperou o domingo porque, nas cidades, é dia de descanso e de rua vazia. A escola é imagem dela, para descrever a fila, e ninguém se enganou por causa disso.',
        ],
        wrong: [['prefeita'], ['endereço'], ['escola'], ['salário']],
      },
      {
        text: [
          '**No artigo:** Quantas estrelas você vê numa noite bem escura? Muita gente responde que um milhão. São umas três mil. Num estádio, não encheriam uma arquibancada.',
          '**No roteiro:** Quantas estrelas você vê numa noite bem escura? (*Beba um gole de água, longe do microfone.*) Muita gente responde que um milhão. São umas três mil. Num estádio, não encheriam uma arquibancada.',
          source('Textos escritos para este livro.'),
        ],
        q: 'Para virar roteiro, o texto ganhou',
        right: [
          'uma pausa',
          'O gole dá tempo para o ouvinte responder. Se fosse para ser ouvido, não seria longe do microfone.',
        ],
        wrong: [['um som'], ['um exemplo'], ['uma pergunta'], ['uma repetição']],
      },
      {
        text: [
          '**ARCO-ÍRIS**',
          steps(
            'Arco colorido que aparece no céu quando o sol ilumina gotas de água.',
            'As gotas desviam a luz e separam as suas cores.',
            'Para vê-lo, é preciso ficar de costas para o sol.',
            'Na terça-feira, com uma mangueira furada, formou-se um no quintal.',
            'Do alto, num avião, às vezes se enxerga o círculo inteiro.',
          ),
          source('Rascunho escrito para este livro.'),
        ],
        q: 'Um verbete diz o que uma coisa é. Qual dessas frases pertence a outro gênero?',
        right: [
          'a quarta',
          'Ela conta o que se passou num dia e num quintal: é começo de relato. A do avião surpreende, mas vale para qualquer arco-íris, e por isso pode ficar.',
        ],
        wrong: [['a primeira'], ['a segunda'], ['a terceira'], ['a quinta']],
      },
    ],
  },
});
