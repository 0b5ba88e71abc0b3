/*
 * Assembles the lesson on the Enem essay as one nested value passed to topic, with helper results
 * and plain strings mixed in display order. A complete model essay, split across callouts, is the
 * spine: the figure, the advice on the proposal and the activities refer back to it or rebuild its
 * parts. Its thesis names two causes, roads and teachers, the two body paragraphs take them in
 * that order, and the conclusion joins them again. Editing one callout thus means checking the
 * others, the figure's caption and alternative text, and the prose that tells readers where to
 * look.
 */
import { callout, figure, heading, list, sheet, source, table, topic } from '#book/write.ts';
import { connectives } from './connectives.ts';

/**
 * In the sheet, every name in braces in the template matches a field key, so renaming a key means
 * renaming its placeholder. With the examples filled in, it reads: Portanto, a Secretaria de
 * Cultura, órgão que apoia os artistas, deve levar cinema às comunidades, por meio de barcos com
 * telão, a fim de ampliar o acesso à arte. The template supplies commas, “deve” and “a fim de”, so
 * examples start in lower case, carry no final stop, and the action and purpose begin with an
 * infinitive. Quiz passages contain planned gaps, such as a proposal without an agent, which their
 * explanations depend on.
 */
export default topic({
  id: 'c18',
  title: 'A redação do Enem',
  skills: ['EM13LP02', 'EM13LP12'],

  reading: [
    'Uma folha de trinta linhas, um tema que você só conhece na hora e alguns textos de apoio. A redação do Enem assusta menos quando se percebe que ela pede o que você treinou neste bimestre: coerência, coesão, norma-padrão, fontes e revisão.',
    'O texto é **dissertativo-argumentativo**: defende um ponto de vista sobre um problema. A nota, de até 1.000 pontos, soma cinco competências de 200.',
    table(
      ['Competência', 'O que avalia'],
      ['1', 'Domínio da escrita formal'],
      ['2', 'Compreensão do tema e do tipo de texto, com repertório'],
      ['3', 'Seleção e organização dos argumentos'],
      ['4', 'Coesão: conectivos e retomadas'],
      ['5', 'Proposta de intervenção, com respeito aos direitos humanos'],
    ),

    heading('Antes de tudo, a tese'),
    'Decida a **tese** antes dos argumentos: é ela que diz quais servem. Quem junta razões sem saber o que defende acaba provando outra coisa. A abertura pode usar um dado verificável, com fonte, uma alusão histórica, uma definição, uma obra de ficção ou uma comparação. Se não lembra o número, não invente: escolha outra porta.',

    heading('Uma redação inteira'),
    'Escrevemos esta para o tema “o acesso à escola na zona rural”. Procure a tese na introdução e veja onde ela volta.',
    callout(
      'Introdução',
      'Em *Vidas secas*, romance de Graciliano Ramos, um menino pergunta o que é “inferno” e recebe um cascudo em vez de resposta. Muitas crianças do campo ainda têm perguntas e não têm onde fazê-las. **Tese**: O direito à escola na zona rural continua pela metade, porque faltam estradas e porque os professores não conseguem ficar.',
    ),
    callout(
      'Desenvolvimento 1, desmontado',
      '**Tópico frasal**, a ideia do parágrafo: Em primeiro lugar, a precariedade dos ramais afasta o aluno da escola.',
      '**Explicação**: Na época das chuvas, o transporte não passa, e as faltas se acumulam.',
      '**Repertório**: A Constituição de 1988 define a educação como direito de todos.',
      '**Análise**: Um direito que depende do tempo seco, porém, vale só uma parte do ano.',
      '**Fechamento**: Assim, o isolamento alimenta a evasão.',
    ),
    callout(
      'Desenvolvimento 2',
      'Além disso, a troca constante de professores interrompe o aprendizado. Sem moradia por perto, muitos pedem transferência, e a turma recomeça do zero. Paulo Freire defendia que se ensinasse a partir do mundo de quem aprende; ora, ninguém conhece uma comunidade em poucos meses. Dessa forma, a escola abre, mas não cria raízes.',
    ),
    callout(
      'Conclusão',
      '**Retomada da tese**: Portanto, sem caminho e sem professor que permaneça, a escola do campo seguirá sendo meio direito. **Proposta**: Para completá-lo, as prefeituras, responsáveis pelas estradas municipais, devem recuperar os ramais e construir casas para docentes, por meio de convênios com o estado, a fim de que alunos e mestres cheguem à aula e continuem nela. Assim, a pergunta do menino terá quem a responda.',
    ),
    figure('18-fios.svg', {
      alt: 'Quatro faixas, da introdução à conclusão. Os números 1 e 2 estão na introdução. O 1 reaparece no primeiro desenvolvimento, o 2 no segundo, e os dois voltam juntos na conclusão.',
      caption: 'Os fios da redação: 1, as estradas; 2, os professores.',
    }),
    'O bom tópico frasal afirma algo discutível, que o resto do parágrafo vai provar. Não é um simples anúncio do assunto, nem um fato solto.',
    'O **repertório sociocultural** é o conhecimento que você traz de fora: história, leis, ciência, livros, canções. Precisa ser **legitimado** (vir de uma área do saber), **pertinente** (ter a ver com o tema) e **produtivo** (trabalhar para o argumento). Filósofo citado só de enfeite é visita que ninguém apresentou.',
    'Uma figura de linguagem pode dar força, em dose pequena: a **metáfora** compara sem usar *como*; a **metonímia** troca um termo por outro ligado a ele, como o lugar pelas pessoas; a **personificação** dá vida a coisas; a **antítese** opõe; a **ironia** diz o contrário do que pensa.',

    heading('A proposta'),
    'A conclusão retoma a tese, com outras palavras, e propõe uma intervenção com cinco elementos: **agente**, **ação**, **meio**, **finalidade** (o efeito esperado) e **detalhamento** de um deles. Volte à redação e ache os cinco. O detalhamento está entre vírgulas, logo depois do agente.',
  ],

  activities: [
    connectives('c18', 'Costure a redação', [
      {
        text: 'A lei garante o acesso à cultura. ___, muitas cidades não têm cinema nem teatro.',
        answer: 'Entretanto',
        wrong: ['Portanto', 'Por exemplo'],
      },
      {
        text: 'Faltam salas. ___, os ingressos são caros, o que é um segundo obstáculo.',
        answer: 'Ademais',
        wrong: ['Ou seja', 'Todavia'],
      },
      {
        text: 'As prefeituras devem exibir filmes nas praças, ___ todos possam assistir.',
        answer: 'a fim de que',
        wrong: ['ainda que', 'visto que'],
      },
    ]),
    sheet('c18', {
      title: 'Monte a sua proposta',
      fields: {
        agente: { label: 'Agente: quem?', example: 'a Secretaria de Cultura' },
        detalhe: {
          label: 'Detalhamento: explique o agente',
          example: 'órgão que apoia os artistas',
        },
        acao: { label: 'Ação: deve fazer o quê?', example: 'levar cinema às comunidades' },
        meio: { label: 'Meio: por meio de quê?', example: 'barcos com telão' },
        fim: { label: 'Finalidade: a fim de quê?', example: 'ampliar o acesso à arte' },
      },
      text: ['Portanto, {agente}, {detalhe}, deve {acao}, por meio de {meio}, a fim de {fim}.'],
    }),
  ],

  questions: [
    {
      ask: 'Para o tema “o desperdício de alimentos no Brasil”, escreva uma tese e dois tópicos frasais.',
      hint: 'Pergunte por que o problema continua existindo e escolha duas causas bem diferentes. A tese anuncia as duas; cada tópico frasal cuida de uma. Teste: alguém poderia discordar do que você escreveu?',
    },
    {
      ask: 'Desenvolva um dos tópicos frasais e escreva a conclusão, com a proposta completa.',
      hint: 'Procure o repertório no que você já estudou, até neste livro, e gaste uma frase mostrando o que ele tem a ver com o tema. Na proposta, ataque a mesma causa que o parágrafo apontou.',
    },
  ],

  quiz: {
    id: 'q18',
    key: 'CEADBEACD',
    questions: [
      {
        text: [
          'O Brasil produz muito lixo eletrônico. As pessoas trocam de celular cedo. O lixo eletrônico contém metais perigosos. A Política Nacional de Resíduos Sólidos, lei de 2010, manda os fabricantes recolherem os aparelhos usados. As pessoas não conhecem a lei. As pessoas jogam os aparelhos no lixo comum.',
          source('Parágrafo de redação, escrito para este livro.'),
        ],
        q: 'A redação do Enem reúne o que o bimestre treinou. Para melhorar esse parágrafo, o candidato deve começar por rever',
        right: [
          'a coesão, que costura uma frase na outra',
          'Faltam conectivos, e “lixo eletrônico” e “as pessoas” se repetem sem retomada.',
        ],
        wrong: [
          [
            'a coerência, que evita ideias contraditórias',
            'As frases parecem soltas, mas nenhuma desmente a outra.',
          ],
          [
            'a norma-padrão, que regula a escrita formal',
            'A repetição incomoda o ouvido, embora a grafia e a concordância estejam certas.',
          ],
          [
            'o uso de fontes, que sustenta as informações',
            'A lei traz nome e ano, e o resto é de conhecimento geral.',
          ],
          [
            'o recorte do tema, que impede o texto de se perder',
            'Do começo ao fim, o assunto é o descarte de aparelhos.',
          ],
        ],
      },
      {
        text: [
          'Em suma, a própria Secretaria de Cultura reconhece que os palcos ficam longe e que o teatro ainda é privilégio de poucos. Portanto, é necessário levar espetáculos às vilas do interior, por meio de um barco-palco, com cem lugares e som próprio, a fim de que os jovens do campo também se sentem na plateia.',
          source('Conclusão de redação, escrita para este livro.'),
        ],
        q: 'Para que a proposta de intervenção fique completa, ainda é preciso',
        right: [
          'indicar quem deve executá-la',
          'Falta o agente: “é necessário” não diz a quem cabe a tarefa. A Secretaria aparece, mas apenas reconhece o problema.',
        ],
        wrong: [
          ['definir o que deve ser feito', 'A ação está dita: levar espetáculos às vilas.'],
          ['dizer de que modo será feita', 'O meio vem depois de “por meio de”: o barco-palco.'],
          ['apontar o efeito que se espera', 'Ele está em “a fim de que os jovens…”.'],
          [
            'explicar melhor um dos elementos',
            'Os cem lugares e o som próprio já detalham o barco.',
          ],
        ],
      },
      {
        text: [
          '_____ Em muitas casas, o vidro, a pilha e a casca de banana vão para o mesmo saco, e não por má vontade: ninguém explicou aos moradores o que se aproveita. O caminhão da coleta seletiva, quando existe, recolhe um material que já chega perdido. Sem campanhas em cada rua, as embalagens continuarão indo para o lixão.',
          source('Parágrafo de redação, escrito para este livro.'),
        ],
        q: 'Qual tópico frasal deve abrir esse parágrafo?',
        right: [
          'A desinformação dificulta a reciclagem.',
          'É a ideia que o parágrafo prova: mistura-se o lixo porque ninguém ensinou a separar.',
        ],
        wrong: [
          [
            'A falta de coleta agrava a poluição.',
            'O caminhão é citado, mas o problema começa antes dele, dentro de casa.',
          ],
          [
            'O consumo exagerado multiplica as embalagens.',
            'O parágrafo fala do destino das embalagens, e não da quantidade.',
          ],
          [
            'A baixa renda empurra famílias para os lixões.',
            'O lixão aparece no fim, sem ninguém trabalhando nele.',
          ],
          [
            'O descaso das indústrias contamina o solo.',
            'A pilha pode contaminar, mas aqui se fala de moradores, e não de fábricas.',
          ],
        ],
      },
      {
        text: [
          'Segundo o Censo de 2022, do IBGE, o Brasil tem cerca de 203 milhões de habitantes, mais do que a Argentina, a Colômbia e o Peru somados. Muita gente supõe que, num país de rios tão grandes, não falte água potável. Garanti-la a cada uma dessas pessoas, porém, ainda é um desafio.',
          source('Introdução de redação, escrita para este livro.'),
        ],
        q: 'O que torna verificável o dado que abre essa redação é',
        right: [
          'a indicação da fonte e do ano',
          'Com “Censo de 2022, do IBGE”, qualquer leitor pode ir conferir.',
        ],
        wrong: [
          [
            'a comparação com outros países',
            'Ela ajuda a imaginar o tamanho do número, sem dizer de onde ele veio.',
          ],
          [
            'o arredondamento do total',
            '“Cerca de” avisa que o número não é exato; não diz onde procurá-lo.',
          ],
          ['a ressalva feita com “porém”', 'Ela apresenta o problema que a redação vai discutir.'],
          [
            'a oposição ao que se costuma supor',
            'Contrariar o senso comum prende o leitor, mas não comprova nada.',
          ],
        ],
      },
      {
        text: [
          'A desigualdade também aparece no prato. Quem ganha pouco compra o que enche e custa menos, e a fruta fica para quando sobra. Em *Geografia da fome*, de 1946, o médico Josué de Castro mostrou que a fome tem causas sociais, e não apenas naturais. É o que se vê na feira: há comida na banca e falta dinheiro no bolso. Assim, a fome de hoje não é falta de terra nem de chuva, e sim de renda.',
          source('Parágrafo de redação, escrito para este livro.'),
        ],
        q: 'Na estrutura do parágrafo, a frase sobre Josué de Castro tem a função de',
        right: [
          'trazer de fora um saber que apoia a ideia',
          'É o repertório: um estudo reconhecido, chamado para sustentar o argumento.',
        ],
        wrong: [
          ['anunciar a ideia que será provada', 'Isso coube à primeira frase, o tópico frasal.'],
          [
            'explicar como o problema acontece',
            'Quem explica é a segunda frase, com as compras de quem ganha pouco.',
          ],
          [
            'aplicar o exemplo à situação atual',
            'Essa é a análise, que vem logo depois, com a cena da feira.',
          ],
          ['arrematar o raciocínio já feito', 'O fechamento começa em “Assim”.'],
        ],
      },
      {
        text: [
          'O trabalho infantil rouba o tempo da escola. Em *Os miseráveis*, romance de 1862, Victor Hugo conta a história de Cosette, menina obrigada a servir numa estalagem. Além disso, muitas famílias dependem do dinheiro que os filhos trazem. Quem trabalha de madrugada dorme na aula, e quem dorme na aula acaba desistindo.',
          source('Parágrafo de redação, escrito para este livro.'),
        ],
        q: 'O repertório desse parágrafo vale pouco porque',
        right: [
          'fica solto, sem servir ao argumento',
          'Cosette entra e sai sem que se diga o que ela prova. O repertório precisa ser produtivo.',
        ],
        wrong: [
          [
            'trata de um assunto alheio ao tema',
            'A história é de uma criança que trabalha: é pertinente.',
          ],
          [
            'vem de uma obra sem reconhecimento',
            'O romance é um clássico, e a literatura é uma área do saber.',
          ],
          [
            'pertence a uma época muito distante',
            'Uma obra antiga pode iluminar o presente, se o texto fizer a ligação.',
          ],
          ['omite o título e o autor do livro', 'Os dois estão lá, e até o ano.'],
        ],
      },
      {
        text: [
          'Nas propagandas, a moda é para todos os corpos. Na prateleira, a numeração termina no 44. Que generosidade: quem não cabe na roupa ainda pode levar a sacola.',
          source('Trecho de redação, escrito para este livro.'),
        ],
        q: 'Nesse trecho, a expressão “que generosidade” é uma',
        right: [
          'ironia, pois censura com palavras de elogio',
          'Oferecer a sacola a quem ficou sem roupa não é ser generoso, e o autor sabe disso.',
        ],
        wrong: [
          [
            'antítese, pois opõe a propaganda à prateleira',
            'Essa oposição existe, mas está nas duas primeiras frases.',
          ],
          [
            'metonímia, pois põe a sacola no lugar da loja',
            'A sacola é mesmo uma sacola: não representa outra coisa.',
          ],
          [
            'metáfora, pois compara a moda a um presente',
            'Quem dá presentes é generoso, mas o trecho não aproxima as duas coisas.',
          ],
          [
            'personificação, pois dá sentimentos à roupa',
            'A roupa não sente nem age; quem decide a numeração é a loja.',
          ],
        ],
      },
      {
        text: [
          'Tema: o celular na escola. A tese eu vejo depois.',
          list(
            'O aparelho tira a atenção, por isso deve ficar em casa.',
            'Com ele se pesquisa onde não há biblioteca, e a escola deve usá-lo mais.',
            'Li que os jovens passam horas na tela (onde foi?).',
            'Proibir só ensina a esconder.',
            'Proposta: uma lei que proíba.',
          ),
          source('Rascunho escrito para este livro.'),
        ],
        q: 'A tese se decide antes dos argumentos. Por não ter feito isso, quem escreveu o rascunho acabou por',
        right: [
          'reunir razões que levam a lados opostos',
          'Umas pedem o celular fora da escola; outras, dentro. É a tese que diz quais servem.',
        ],
        wrong: [
          [
            'juntar informações que não têm fonte',
            'Acontece com as horas de tela, mas ter uma tese não faria a fonte aparecer.',
          ],
          ['repetir um só argumento em cada item', 'Os argumentos são diferentes, e até demais.'],
          [
            'trocar o tema proposto por outro próximo',
            'Todos os itens falam do celular e dos estudantes.',
          ],
          [
            'esquecer a proposta pedida pelo Enem',
            'Ela está no fim da lista, e briga com o item anterior.',
          ],
        ],
      },
      {
        q: 'Uma candidata termina a redação sem dizer quem deve agir nem o que deve ser feito. Em que competência do Enem ela perde pontos por isso?',
        right: ['Na quinta', 'É a que avalia a proposta de intervenção.'],
        wrong: [
          ['Na quarta', 'Ela trata da coesão: conectivos e retomadas.'],
          ['Na terceira', 'Aí se julgam a seleção e a organização dos argumentos.'],
          ['Na segunda', 'Ela cuida do tema, do tipo de texto e do repertório.'],
          ['Na primeira', 'Essa avalia o domínio da escrita formal.'],
        ],
      },
    ],
  },
});
