/*
 * Builds a lesson on technology and the body and exports the object that topic returns. Two small
 * local functions shape the items of the sorting exercise, so that each item carries its correct
 * option and one feedback text per option; they are constants and must stay above the export,
 * which calls them while the module loads. The reading supplies facts that later parts reuse, such
 * as the step goal, which returns in an open question, a curiosity and the quiz. Quiz questions
 * without a passage of their own depend on that reading, so editing it can leave them unsupported.
 */
import { callout, choice, heading, source, table, topic } from '#book/write.ts';

/**
 * Makes an item whose correct option is the first one. The answer 0 is a position in the options
 * array given to choice below, where '✅ Benefício' comes first, so reordering those options would
 * silently turn the answers around. The why array follows the same order: entry 0 is the plain
 * reason, for a reader who chose rightly, and entry 1 puts "Era Benefício." before it, for one who
 * chose Risco. With the heartbeat watch, entry 1 reads "Era Benefício. Não é um diagnóstico, mas é
 * um bom motivo para procurar o posto." The reason must therefore be a full sentence that reads
 * well alone and after that prefix.
 */
const benefit = (text: string, why: string) => ({
  text,
  answer: 0,
  why: [why, `Era Benefício. ${why}`],
});

/**
 * Mirror of benefit for items whose correct option is the second one, at position 1. The two why
 * entries swap places as well: the prefixed text now sits at 0, the wrong pick, and the plain
 * reason at 1. Changing answer without swapping them would tell a reader who was right that it
 * "was" something else. The label inside the prefix is typed by hand, so renaming the '⚠️ Risco'
 * option means editing this string too.
 */
const risk = (text: string, why: string) => ({ text, answer: 1, why: [`Era Risco. ${why}`, why] });

/**
 * The sorting exercise takes its items from benefit and risk, four of the first and three of the
 * second, mixed so that the answers do not alternate neatly. Its words.wrong text holds a {why}
 * slot for the item's feedback, and since that template already says "Errado!", the prefixes only
 * name the right option. The id 't4' recurs in the choice call and in 'qz_b2t4'. In the steps
 * table, 7.300 minus 4.900 gives the 2.400 extra steps quoted by one explanation, and the middle
 * week's 6.100 backs another, so edit table and explanations together. In the pulse callout, a
 * thirty-second count is doubled to give beats per minute.
 */
export default topic({
  id: 't4',
  title: 'Corpo Conectado',
  skills: ['LGGOA4C3', 'LGGOA3C2'],

  reading: [
    'Tomé correu vinte minutos e parou desolado. O relógio tinha descarregado no terceiro. “Agora não valeu”, ele disse, suado, com a perna tremendo de ter valido.',
    'Usamos tecnologia no corpo há muito tempo: óculos, dentadura, sapato. A novidade é que agora ela mede, guarda e responde. Um **dispositivo vestível** conta passos e batimentos. A **captura de movimento** transforma um salto em desenho na tela, para o jogo ou para o médico. O filtro redesenha o rosto antes que o espelho possa opinar.',
    heading('O número e a pessoa'),
    'Medir ajuda. Um alerta de batimento estranho já levou gente ao posto a tempo. Mas a medida é uma estimativa, feita para um corpo médio. E o número costuma mudar a pergunta: em vez de “como estou?”, “quanto fiz?”. Dez mil passos por dia, a meta mais famosa, nasceu nos anos 1960 como nome de um contador japonês. Estudos encontram benefício bem antes disso.',
    table(
      ['Tecnologia', 'Pode dar', 'Pode tirar'],
      ['Relógio que mede', 'aviso, incentivo', 'o prazer de parar'],
      ['Filtro de beleza', 'brincadeira, fantasia', 'a paz com o próprio rosto'],
      ['Análise de movimento', 'técnica, prevenção', 'o jeito pessoal'],
      ['Prótese', 'autonomia', 'dinheiro, quando é cara'],
    ),
    heading('Sentado e atleta?'),
    'Nos **e-sports**, equipes treinam reflexo, estratégia e calma. São esporte? Depende do que a palavra exige. Há regras, treino e competição. O corpo se move pouco, e ainda assim se cansa: mãos, olhos e costas pedem preparo. Nos Jogos Paralímpicos, a tecnologia faz outra pergunta difícil. A lâmina de corrida devolve uma perna ou acrescenta uma mola?',
    callout(
      'Experimente sem aparelho',
      'Ponha dois dedos no pulso e conte os batimentos por trinta segundos. Levante-se e sente-se dez vezes, ou abra e feche os braços, e conte de novo. O dobro de cada número é o seu coração por minuto, e ninguém mais precisa saber.',
    ),
  ],

  activities: [
    choice('t4', {
      title: 'Benefício ou risco?',
      options: ['✅ Benefício', '⚠️ Risco'],
      items: [
        benefit(
          'Um relógio que avisa de batimentos irregulares',
          'Não é um diagnóstico, mas é um bom motivo para procurar o posto.',
        ),
        risk(
          'Um aplicativo que compara o seu corpo com o de influenciadores filtrados',
          'A medida é uma imagem que não existe fora da tela.',
        ),
        benefit(
          'Um programa que analisa o movimento e aponta erros de postura',
          'Bem usado, evita lesões em quem treina ou se recupera.',
        ),
        risk(
          'Um filtro de beleza que cria um padrão inalcançável',
          'Ninguém alcança um rosto desenhado por contas.',
        ),
        benefit(
          'Um aplicativo de meditação guiada contra o estresse',
          'Uma voz que ensina a respirar ajuda muita gente, e não substitui cuidado profissional.',
        ),
        benefit(
          'Um contador de passos que anima a caminhar',
          'O incentivo é bom enquanto o número serve a você, e não o contrário.',
        ),
        risk(
          'Um vídeo de dieta milagrosa com resultados editados',
          'O resultado é do computador, e o prejuízo pode ser do seu corpo.',
        ),
      ],
      words: { wrong: '❌ Errado! {why}' },
    }),
  ],

  questions: [
    {
      ask: 'Defina “corpo conectado” com suas palavras e dê dois exemplos que não usem internet.',
      hint: 'Comece pela relação, e não pelo aparelho. Uma bengala também liga o corpo a algo: ela informa onde o chão acaba. Que outros objetos informam ou respondem?',
    },
    {
      ask: 'A meta de dez mil passos nasceu de uma propaganda. O que muda, para você, saber disso?',
      hint: 'Separe duas coisas: caminhar continua a fazer bem, e o número deixou de ser sagrado. Um prazo de validade também é um número que alguém escolheu. Como você usaria essa informação com a sua tia que caminha?',
    },
    {
      ask: 'E-sport é esporte? Apresente o critério que você usa antes de dar a resposta.',
      hint: 'Teste o critério em casos incômodos: xadrez, tiro ao alvo, automobilismo. Se “suar” for a regra, o que fazer com o arco e flecha? O critério que sobreviver é o seu.',
    },
    {
      ask: 'Explique por que um filtro usado por brincadeira e o mesmo filtro usado todos os dias podem ter efeitos diferentes.',
      hint: 'Pense no que acontece com a referência. Quem prova um doce por ano acha a fruta doce. E quem o prova toda hora? Leve a comparação até o espelho.',
    },
    {
      ask: 'Uma corredora com prótese chega em primeiro, e a segunda colocada reclama. Escreva o que cada uma diria ao juiz.',
      hint: 'Dê a cada uma um argumento sobre justiça, e não sobre a outra. “Eu também treino às cinco” é melhor que “ela reclama de tudo”. Deixe o juiz fazer uma pergunta no fim.',
    },
    {
      ask: 'Que dados do seu corpo você não gostaria que uma empresa tivesse? Explique o motivo sem revelar nenhum.',
      hint: 'Imagine para que o dado serviria a um vendedor, a um patrão, a um plano de saúde. O peso de uma mala muda o preço da passagem. O que o seu sono mudaria?',
    },
    {
      ask: 'Crie, para o festival, um jogo em que o corpo seja o único aparelho. Escreva as regras e uma versão para se jogar sentado.',
      hint: 'Parta de uma capacidade: equilíbrio, ritmo, memória de gestos. “Passe adiante o último movimento e acrescente um” funciona em roda, de pé ou em cadeiras. Defina como termina.',
    },
  ],

  curiosities: [
    '👟 O contador de passos de 1965 chamava-se manpo-kei, “medidor de dez mil passos”. Conta-se que o símbolo japonês para dez mil lembra uma pessoa andando.',
    '🎬 Nos anos 1880, Étienne-Jules Marey vestiu um homem de preto, com linhas brancas, e fotografou-o correndo. Foi um bisavô da captura de movimento.',
    '🦶 No Egito, uma mulher de quase três mil anos foi encontrada com um dedão de madeira e couro, gasto de tanto andar.',
  ],

  quiz: {
    id: 'qz_b2t4',
    label: 'Corpo Conectado',
    questions: [
      {
        text: [
          'Matilde subiu a ladeira com uma bacia de roupa na cabeça, desceu, subiu com a outra. Pendurou os lençóis e correu atrás de um que voou. O relógio contou cada passo e deu-lhe três vezes os parabéns. Às onze, ela se sentou. O relógio vibrou de novo: “Dica do dia: aqueça os músculos antes de levantar peso.” Matilde olhou para as bacias vazias.',
          source('História escrita para este livro.'),
        ],
        q: 'O humor da cena nasce de o relógio',
        right: [
          'dar um conselho depois da hora.',
          'O conselho é bom, e o peso já está no varal. O aparelho mede o corpo sem saber o que ele faz.',
        ],
        wrong: [
          ['ignorar um trabalho pesado.', 'Este contou cada passo, e até a elogiou.'],
          ['elogiar um esforço pequeno.', 'Os parabéns vieram por duas subidas e uma corrida.'],
          ['confundir a dona com outra.', 'Os passos contados são os dela mesma.'],
          ['contar descanso como exercício.', 'Quando ela se senta, ele não soma nada. Só fala.'],
        ],
      },
      {
        q: 'A meta de dez mil passos por dia tornou-se conhecida a partir de',
        right: [
          'um produto japonês.',
          'O contador levava o número no nome. A pesquisa veio depois, e achou benefícios com menos.',
        ],
        wrong: [
          ['uma lei sobre a saúde.', 'Nenhum país obriga alguém a caminhar.'],
          ['um estudo com atletas.', 'Atletas andam muito, mas o número não veio deles.'],
          ['um recorde olímpico.', 'Olimpíadas medem segundos e metros.'],
          ['um costume de monges.', 'Há monges que caminham muito mais do que isso.'],
        ],
      },
      {
        text: [
          '**Cleonice:** Pus o filtro em nós duas. Olhe.',
          '**Ximena:** Quem é a da esquerda?',
          '**Cleonice:** Sou eu!',
          '**Ximena:** Ah. Ficou linda. Eu também, se for eu. Mas publique a outra, a de verdade.',
          '**Cleonice:** Com o meu dente torto?',
          '**Ximena:** E com o meu olho fechado.',
          '**Cleonice:** Fechado!',
          source('Conversa inventada.'),
        ],
        q: 'A última palavra da conversa mostra que a brincadeira com o filtro terminou em',
        right: [
          'um acordo.',
          '“Fechado!” já não fala do olho: é um “combinado”. As duas vão aparecer como são.',
        ],
        wrong: [
          ['um elogio.', 'Houve um, “ficou linda”, no meio da conversa.'],
          ['uma confusão.', 'Ximena não reconhece a amiga no começo. Isso já estava esclarecido.'],
          ['uma dúvida.', 'A pergunta sobre o dente torto mostra uma, e a última fala a resolve.'],
          ['uma desculpa.', 'Ninguém ofendeu ninguém.'],
        ],
      },
      {
        q: 'No cinema, sensores presos a uma atriz fazem com que um gorila digital repita os seus gestos. A tecnologia empregada é',
        right: [
          'a captura de movimento.',
          'O corpo dela vira pontos, e os pontos movem a personagem.',
        ],
        wrong: [
          ['o filtro de imagem.', 'Ele altera a aparência. Aqui se copia o gesto.'],
          ['a prótese robótica.', 'Substitui uma parte do corpo de quem a usa.'],
          [
            'o dispositivo vestível.',
            'Os sensores se vestem, mas o nome se dá a relógios e pulseiras de uso diário.',
          ],
          ['o reconhecimento facial.', 'Serve para identificar pessoas.'],
        ],
      },
      {
        text: [
          table(
            ['Semana', 'Passos por dia', '“Gostei de caminhar”'],
            ['1, sem contador', '4.900', '6 de 10 alunos'],
            ['2, com contador', '6.100', '5 de 10 alunos'],
            ['3, sem contador', '7.300', '9 de 10 alunos'],
          ),
          source('Experiência inventada de uma turma.'),
        ],
        q: 'Depois que o contador foi retirado, a turma',
        right: [
          'andou mais do que durante o uso dele.',
          'O aparelho pode ter ajudado a começar. O gosto, que cresceu depois, levou a turma mais longe.',
        ],
        wrong: [
          [
            'voltou ao ritmo do começo.',
            'Seria o esperado, se só o número a animasse. Ela fez 2.400 passos a mais.',
          ],
          ['manteve o ritmo da semana anterior.', 'De 6.100 passou a 7.300.'],
          [
            'perdeu o gosto pela caminhada.',
            'O gosto caiu um pouco com o contador, e subiu sem ele.',
          ],
          ['andou menos do que no começo.', 'O começo é a menor das três marcas.'],
        ],
      },
      {
        text: [
          '“Dizem que esta lâmina é a minha perna. Perna eu tenho, vai até o joelho. Outros juram que é uma mola, e que eu só preciso ficar em cima. Um menino a achou bonita e quis uma igual, para a estante. Meu avô tinha uma enxada muito boa. Limpava, guardava no seco, não emprestava. E, quando a roça ficava pronta, ninguém dava parabéns à enxada.”',
          source('Entrevista inventada com uma corredora paralímpica.'),
        ],
        q: 'Para a corredora, a lâmina é',
        right: [
          'uma ferramenta.',
          'Como a enxada do avô, é boa e bem cuidada. Quem faz o trabalho é ela.',
        ],
        wrong: [
          [
            'uma parte do corpo.',
            'Muitos atletas sentem assim. Ela responde que a sua perna vai até o joelho.',
          ],
          ['uma vantagem.', 'É o que pensa quem fala em mola.'],
          ['um enfeite.', 'Isso ficou para a estante do menino.'],
          ['uma herança.', 'O avô deixou uma comparação, e não a lâmina.'],
        ],
      },
      {
        text: [
          'Perguntaram ao campeão de e-sports como ele treina. “Corro às seis, ponho gelo nos punhos às sete, alongo as costas às oito.” E jogar? “À noite, se sobra tempo. Para isso eu já nasci com jeito.”',
          source('Entrevista inventada.'),
        ],
        q: 'A rotina do campeão contradiz a ideia de que os e-sports',
        right: [
          'dispensam exercício físico.',
          'Corrida e cuidado com os punhos vêm antes do jogo.',
        ],
        wrong: [
          ['dependem de equipamento caro.', 'O equipamento não aparece na resposta.'],
          ['afastam os jovens da escola.', 'Ele não fala em escola.'],
          [
            'premiam o talento natural.',
            'Ele diz que nasceu com jeito, o que até confirma essa ideia.',
          ],
          [
            'ocupam as noites do jogador.',
            'Ele joga à noite, quando sobra tempo. A ideia continua de pé.',
          ],
        ],
      },
      {
        text: [
          'Telmo acordou disposto, e a pulseira discordou: sono ruim. Ele riu. A enfermeira, a quem mostrou o gráfico, riu também e disse que voltasse se sentisse alguma coisa. Não sentiu. Então a pulseira lhe contou, sem ninguém pedir: “Você adormeceu à 1h52.” Isso ele não sabia. Hoje, às dez e meia da noite, a rua ouviu bater a janela de Telmo. O cachorro estranhou.',
          source('História escrita para este livro.'),
        ],
        q: 'Os dados da pulseira levaram Telmo a mudar',
        right: [
          'a hora de ir para a cama à noite.',
          'A nota do sono não o convenceu, pois ele se sentia bem. A hora era um fato, e ele o usou.',
        ],
        wrong: [
          ['a confiança no próprio corpo.', 'Ele continuou a acreditar na sua disposição.'],
          ['as suas idas ao posto.', 'Foi uma vez, e só voltaria se sentisse alguma coisa.'],
          ['o uso que faz da pulseira.', 'Ele continuou com ela no pulso, e lendo o que ela diz.'],
          ['o lugar em que dorme.', 'A janela é a mesma. O que a rua estranhou foi a hora.'],
        ],
      },
      {
        text: [
          'Meu espelho é educado. Embaça no banho, perdoa de manhã, some quando apago a luz. O telefone, não. Abro a câmera sem querer e lá estou eu, de baixo para cima, com o queixo inteiro e a ruga da conta de luz. “Está cansada?”, perguntou minha filha. Respondi que não. O telefone já sabia. Guardei-o na bolsa com respeito.',
          source('Texto escrito para este livro.'),
        ],
        q: 'Comparado ao espelho, o telefone parece à narradora mais',
        right: [
          'sincero.',
          'Ele mostra o cansaço que ela esconde da filha. Sem filtro, a câmera também sabe fazer isso.',
        ],
        wrong: [
          ['gentil.', 'O gentil é o espelho, que embaça e perdoa.'],
          ['vaidoso.', 'Quem cuida da aparência é ela, e o telefone não ajuda.'],
          ['distante.', 'Ele mora na bolsa e a vê de perto até demais.'],
          ['curioso.', 'Quem faz a pergunta é a filha.'],
        ],
      },
      {
        q: 'Óculos, bengalas e próteses mostram que a ligação entre corpo e tecnologia',
        right: [
          'é muito antiga.',
          'O que há de novo é que agora os aparelhos medem, guardam e respondem.',
        ],
        wrong: [
          ['é muito cara.', 'Algumas próteses são. Uma bengala, não.'],
          ['é muito frágil.', 'Óculos quebram. Quem precisa deles logo arranja outros.'],
          ['é muito visível.', 'Uma dentadura quase não se vê.'],
          ['é muito recente.', 'Recente é a internet.'],
        ],
      },
    ],
  },
});
