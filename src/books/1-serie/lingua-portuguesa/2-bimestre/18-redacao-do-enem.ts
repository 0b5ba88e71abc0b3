import { callout, heading, sheet, table, topic } from '#book/write.ts';
import { connectives } from './connectives.ts';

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
    'Decida a **tese** antes dos argumentos: é ela que diz quais servem. Quem junta razões sem saber o que defende acaba provando outra coisa. A abertura pode usar um **dado verificável**, com fonte, uma **alusão histórica**, uma **definição**, uma **obra de ficção** ou uma **comparação**. Se não lembra o número, não invente: escolha outra porta.',

    heading('Um parágrafo desmontado'),
    'Escrevemos este para o tema “o acesso à escola na zona rural”:',
    callout(
      'Desenvolvimento',
      '**Tópico frasal**, a ideia do parágrafo: Em primeiro lugar, a precariedade dos ramais afasta o aluno da escola.',
      '**Explicação**: Na época das chuvas, o transporte não passa, e as faltas se acumulam.',
      '**Repertório**: A Constituição de 1988 define a educação como direito de todos.',
      '**Análise**: Um direito que depende do tempo seco, porém, vale só metade do ano.',
      '**Fechamento**: Assim, o isolamento alimenta a evasão.',
    ),
    'O bom tópico frasal afirma algo discutível, que o resto do parágrafo vai provar. Não é um simples anúncio do assunto, nem um fato solto.',
    'O **repertório sociocultural** é o conhecimento que você traz de fora: história, leis, ciência, livros, canções. Precisa ser **legitimado** (vir de uma área do saber), **pertinente** (ter a ver com o tema) e **produtivo** (trabalhar para o argumento). Filósofo citado só de enfeite é visita que ninguém apresentou.',
    'Uma figura de linguagem pode dar força, em dose pequena: a **metáfora** compara sem usar *como*; a **metonímia** troca um termo por outro ligado a ele, como o lugar pelas pessoas; a **personificação** dá vida a coisas; a **antítese** opõe; a **ironia** diz o contrário do que pensa.',

    heading('A proposta'),
    'A conclusão retoma a tese e propõe uma intervenção com cinco elementos: **agente**, **ação**, **meio**, **finalidade** (o efeito esperado) e **detalhamento** de um deles.',
    callout(
      'Conclusão',
      'Portanto, as prefeituras, responsáveis pelas estradas municipais, devem recuperar os ramais, por meio de obras no período seco, a fim de que nenhum aluno perca o ano por causa da lama.',
    ),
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
        q: 'O corretor anota: “Bons argumentos, bem ligados e com fontes, mas há muitos desvios de concordância e de grafia.” Que assunto do bimestre o candidato precisa rever?',
        right: ['Norma-padrão', 'O domínio da escrita formal é avaliado na competência 1.'],
        wrong: [
          ['Coesão', 'As ligações foram elogiadas.'],
          ['Uso de fontes', 'As fontes estão lá.'],
          ['Coerência', 'O sentido do conjunto não recebeu crítica.'],
          ['Intertextualidade', 'Não se cobrou diálogo com outras obras.'],
        ],
      },
      {
        q: '“É preciso criar bibliotecas itinerantes, isto é, acervos que viajam, por meio de barcos adaptados, para que os ribeirinhos leiam mais.” Que elemento falta à proposta?',
        right: ['Agente', '“É preciso” esconde quem deve agir.'],
        wrong: [
          ['Detalhamento', 'O trecho aberto por “isto é” detalha a ação.'],
          ['Meio', 'Os barcos adaptados dizem como.'],
          ['Ação', 'Criar bibliotecas é a ação.'],
          ['Finalidade', 'Ela aparece depois de “para que”.'],
        ],
      },
      {
        q: 'Um parágrafo vai mostrar que muita gente mistura o lixo por nunca ter aprendido a separá-lo. Qual frase deve abri-lo, como tópico frasal?',
        right: [
          'A desinformação dificulta a reciclagem.',
          'Afirma a ideia que o resto do parágrafo vai provar.',
        ],
        wrong: [
          ['A falta de coleta agrava a poluição.', 'Pediria provas sobre o serviço de limpeza.'],
          [
            'O consumo exagerado multiplica as embalagens.',
            'É boa abertura para um parágrafo sobre consumo.',
          ],
          [
            'A baixa renda empurra jovens para os lixões.',
            'Anuncia uma discussão sobre trabalho e pobreza.',
          ],
          [
            'O descaso das indústrias contamina as águas.',
            'O parágrafo fala de moradores, e não de fábricas.',
          ],
        ],
      },
      {
        q: '“Segundo o Censo de 2022, do IBGE, o Brasil tem cerca de 203 milhões de habitantes. Garantir água tratada a todos eles ainda é um desafio.” Que estratégia abre essa redação?',
        right: ['Dado verificável', 'Há um número, com fonte e ano, que o leitor pode conferir.'],
        wrong: [
          ['Alusão histórica', 'O trecho retrata o presente, sem voltar a outro período.'],
          ['Referência literária', 'Não aparece obra de ficção.'],
          ['Comparação entre países', 'Só o Brasil é mencionado.'],
          ['Definição de conceito', 'Nenhum termo é explicado.'],
        ],
      },
      {
        q: 'Num parágrafo sobre desigualdade, depois do tópico frasal e da explicação, vem: “Em 1888, a Lei Áurea aboliu a escravidão sem dar terra aos libertos.” Que função tem essa frase?',
        right: [
          'Trazer repertório',
          'Um fato histórico, vindo de fora, entra para apoiar a ideia.',
        ],
        wrong: [
          ['Arrematar o argumento', 'O fechamento só virá depois da análise desse fato.'],
          ['Fazer uma ressalva', 'A frase reforça o raciocínio, sem limitá-lo.'],
          ['Anunciar a ideia', 'Isso coube ao tópico frasal.'],
          ['Propor intervenção', 'Ela conta o passado, sem dizer o que fazer.'],
        ],
      },
      {
        q: 'Numa redação sobre a fome, Téo explica bem, com autor e título certos, um romance consagrado que trata apenas de ciúme. O que falta a esse repertório?',
        right: ['Ser pertinente', 'A obra não tem a ver com o tema proposto.'],
        wrong: [
          ['Ser legitimado', 'A literatura é uma área reconhecida do saber.'],
          ['Ser identificado', 'Téo deu o nome do livro e do escritor.'],
          ['Ser verdadeiro', 'As informações sobre o romance estão certas.'],
          ['Ser explicado', 'Ele explicou bem a obra; o problema foi a escolha dela.'],
        ],
      },
      {
        q: '“Brasília ainda não votou o projeto”, escreve uma candidata, referindo-se aos deputados e senadores. Que figura ela usou?',
        right: ['Metonímia', 'O lugar aparece em vez das pessoas que trabalham nele.'],
        wrong: [
          ['Antítese', 'A frase não aproxima opostos.'],
          ['Ironia', 'Ela quer dizer exatamente o que disse.'],
          ['Metáfora', 'Não há semelhança entre a cidade e os parlamentares, e sim vizinhança.'],
          ['Hipérbole', 'Nada foi exagerado.'],
        ],
      },
      {
        q: 'Rui tem tese clara e argumentos bem ligados, e termina assim: “O governo estadual, que mantém a rede, deve reformar as escolas, para melhorar o ensino.” O que deixou de fazer?',
        right: ['Dizer como se fará', 'Falta o meio: com mutirões, com obras nas férias?'],
        wrong: [
          ['Escolher quem vai agir', 'O agente é o governo estadual.'],
          ['Apontar o efeito esperado', 'A finalidade é melhorar o ensino.'],
          ['Detalhar um elemento', '“Que mantém a rede” detalha o agente.'],
          ['Fixar a própria posição', 'A tese dele está clara.'],
        ],
      },
      {
        q: 'Uma redação traz proposta completa, boa gramática, repertório ligado ao tema e argumentos bem planejados, mas quase não usa conectivos nem retomadas. Em que competência ela perde mais pontos?',
        right: ['Na quarta', 'É a competência da coesão, a costura entre frases e parágrafos.'],
        wrong: [
          ['Na terceira', 'Aí se julgam a seleção e a organização dos argumentos, que estão boas.'],
          ['Na segunda', 'Ela cuida do tema, do tipo de texto e do repertório.'],
          ['Na primeira', 'Essa avalia a escrita formal, que está boa.'],
          ['Na quinta', 'A proposta de intervenção, avaliada nela, está completa.'],
        ],
      },
    ],
  },
});
