import { callout, choice, heading, source, table, topic } from '#book/write.ts';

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
        {
          text: 'Um relógio que avisa de batimentos irregulares',
          answer: 0,
          why: 'Não é um diagnóstico, mas é um bom motivo para procurar o posto.',
        },
        {
          text: 'Um aplicativo que compara o seu corpo com o de influenciadores filtrados',
          answer: 1,
          why: 'A medida é uma imagem que não existe fora da tela.',
        },
        {
          text: 'Um programa que analisa o movimento e aponta erros de postura',
          answer: 0,
          why: 'Bem usado, evita lesões em quem treina ou se recupera.',
        },
        {
          text: 'Um filtro de beleza que cria um padrão inalcançável',
          answer: 1,
          why: 'Ninguém alcança um rosto desenhado por contas.',
        },
        {
          text: 'Um aplicativo de meditação guiada contra o estresse',
          answer: 0,
          why: 'Uma voz que ensina a respirar ajuda muita gente, e não substitui cuidado profissional.',
        },
        {
          text: 'Um contador de passos que anima a caminhar',
          answer: 0,
          why: 'O incentivo é bom enquanto o número serve a você, e não o contrário.',
        },
        {
          text: 'Um vídeo de dieta milagrosa com resultados editados',
          answer: 1,
          why: 'O resultado é do computador, e o prejuízo pode ser do seu corpo.',
        },
      ],
      words: { right: '✅ {why}', wrong: '❌ {why}' },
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
          'O relógio vibrou: “Hora de se mexer!” Matilde estava no meio da ladeira, com uma bacia de roupa na cabeça e um neto em cada mão. Olhou para o pulso. “Quer trocar?”, perguntou.',
          source('História escrita para este livro.'),
        ],
        q: 'O humor da cena vem do fato de que o aparelho',
        right: [
          'mede só uma parte do esforço.',
          'Ele lê o braço, e o braço segura uma criança. O número ficou parado; Matilde, não.',
        ],
        wrong: [
          ['dá ordens na hora errada.', 'A hora seria qualquer uma: ela não para o dia inteiro.'],
          ['trata todos como jovens.', 'Ele trata todos como braços.'],
          ['compete com a família dela.', 'Os netos nem notaram o relógio.'],
          ['exige mais do que ela pode.', 'Ele pede pouco. É que ela já faz muito.'],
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
          '**Candidata:** Mandei a foto com filtro, só um pouquinho.',
          '**Recrutadora:** Quando a senhora entrou, procurei a outra.',
          '**Candidata:** Que outra?',
          '**Recrutadora:** A da foto. Ela também não veio.',
          source('Diálogo inventado.'),
        ],
        q: 'A última frase sugere que a imagem filtrada',
        right: [
          'criou outra pessoa.',
          'A recrutadora esperava alguém que ninguém poderia levar à entrevista.',
        ],
        wrong: [
          ['escondeu a idade dela.', 'Não se fala em idade.'],
          [
            'mostrou a vaidade dela.',
            'Um filtro “só um pouquinho” é comum, e ninguém a julga por isso.',
          ],
          ['tirou a vaga dela.', 'A conversa está no começo. Nada foi decidido.'],
          ['feriu a intimidade dela.', 'Foi ela quem enviou a foto.'],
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
            ['1, sem contador', '6.100', '9 de 10 dias'],
            ['2, com contador', '8.000', '6 de 10 dias'],
            ['3, sem contador', '4.900', '5 de 10 dias'],
          ),
          source('Experiência inventada de uma turma.'),
        ],
        q: 'A terceira semana sugere um cuidado com os contadores: eles podem',
        right: [
          'mudar o motivo de caminhar.',
          'Com o número, andava-se para ele. Retirado, a turma anda e gosta menos do que no começo.',
        ],
        wrong: [
          ['errar a contagem dos passos.', 'A tabela não compara o contador com outra medida.'],
          ['cansar quem está começando.', 'Na segunda semana andaram mais, sem queixa de cansaço.'],
          ['aumentar a disputa na turma.', 'Não há dados de uns contra os outros.'],
          ['perder o efeito com o uso.', 'O que se vê é o efeito da retirada.'],
        ],
      },
      {
        q: 'Nos Jogos Paralímpicos, discute-se o comprimento das lâminas de corrida. A discussão existe porque a tecnologia pode',
        right: [
          'alterar a passada.',
          'Uma lâmina mais longa alarga o passo. A regra busca um limite que todos aceitem.',
        ],
        wrong: [
          ['aquecer a perna.', 'Conforto importa, e não decide a corrida.'],
          ['encarecer a prova.', 'O preço é um problema real, de outra discussão.'],
          ['ferir o adversário.', 'Cada um corre em sua raia.'],
          ['esconder a deficiência.', 'Ninguém ali pretende escondê-la.'],
        ],
      },
      {
        text: [
          'Perguntaram ao campeão de e-sports como ele treina. “Corro às seis, faço gelo nos punhos às sete, vejo as derrotas às oito.” E jogar? “Jogo à tarde, que é quando sobra tempo.”',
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
            'Ver as derrotas é estudo, mas a rotina começa pelo corpo.',
          ],
          ['ocupam as noites do jogador.', 'Ele joga à tarde.'],
        ],
      },
      {
        q: 'Uma pulseira mostra que alguém dormiu mal, embora a pessoa tenha acordado disposta. O modo mais sensato de usar esse dado é',
        right: [
          'somá-lo ao que ela sente.',
          'A pulseira estima pelo movimento. O corpo também informa.',
        ],
        wrong: [
          [
            'compará-lo com o da véspera.',
            'Ajuda a ver um padrão, e não resolve a dúvida desta manhã.',
          ],
          ['corrigi-lo com um cochilo.', 'Ela está disposta. Corrigir o quê?'],
          ['mostrá-lo a um treinador.', 'Ele perguntaria como ela se sente.'],
          ['repeti-lo com outra pulseira.', 'Duas estimativas continuam sendo estimativas.'],
        ],
      },
      {
        text: [
          'Antes, meu espelho dizia bom-dia e a gente se entendia. Agora ele tem concorrência: um rosto que me segue no telefone, parecido comigo nos dias em que eu não fui a nenhum lugar. Ontem o espelho perguntou por ela. “Está ótima”, respondi. “Não envelhece, não ri, não vem.”',
          source('Texto escrito para este livro.'),
        ],
        q: 'O rosto do telefone é caracterizado, ao final, por sua falta de',
        right: [
          'vida.',
          'Quem não envelhece, não ri e não vem é só uma figura. O elogio “está ótima” é irônico.',
        ],
        wrong: [
          ['beleza.', 'Ele é belo até demais.'],
          ['semelhança.', 'É “parecido comigo”, e por isso incomoda.'],
          ['modéstia.', 'O rosto não se gaba: quem fala dele é a dona.'],
          ['nitidez.', 'A qualidade da imagem não está em questão.'],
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
          ['é muito frágil.', 'Óculos quebram, e o dedão egípcio durou três mil anos.'],
          ['é muito visível.', 'Uma dentadura quase não se vê.'],
          ['é muito recente.', 'Recente é a internet.'],
        ],
      },
    ],
  },
});
