/*
 * Builds one chapter of a Portuguese-language schoolbook, on stereotypes and on groups that
 * picture themselves, and hands it over as the module's default export. Everything happens in a
 * single expression: the helper calls nested in the object run first, when the module loads, and
 * their results sit beside plain strings in the arrays given to topic. The module declares no
 * functions and keeps no state of its own. The reading sets the vocabulary, the matching game and
 * the open questions put it to use, and the quiz tests it with an explanation for every answer,
 * right or wrong.
 */
import { callout, heading, match, source, table, topic } from '#book/write.ts';

/**
 * Order carries meaning in the quiz arrays: in right and in each entry of wrong, the first string
 * completes the unfinished sentence in q and the second explains that choice. Explanations rely on
 * details of the passage, so text and feedback must change together. In the invented search, all
 * three captions disagree with their photos; that makes “falsa” right and “incompleta” wrong, and
 * one matching photo would undo it. In match, each pair holds the repeated image first, then the
 * one that completes it. Both uses of 'c03' carry the same id.
 */
export default topic({
  id: 'c03',
  title: 'Muitos Brasis na mesma tela',
  skills: ['EM13LP05', 'EM13LP36'],

  reading: [
    '**Samara:** pesquisei “comida brasileira” e vieram trinta fotos. Feijoada, feijoada, pão de queijo, feijoada.',
    '**Kelvin:** e tacacá?',
    '**Samara:** na página quatro. Embaixo de “exótico”.',
    'O Brasil fala português, Libras e mais de duzentas línguas indígenas, além das que chegaram com imigrantes. Reza de muitos modos e dança outros tantos. Nada disso tem de caber em trinta fotos. O que cabe depende de quem publica, de quem procura e de como o buscador ordena as respostas.',
    heading('Representar e ser representado'),
    '**Representação** é a imagem de um grupo que circula em textos, fotos e filmes. Quando uma só imagem se repete, ela vira **estereótipo**: o nordestino da seca, o indígena de cocar parado em 1500, o acreano que “não existe”. O estereótipo nem sempre é mentira. É uma parte que tomou o lugar do todo.',
    'Uma saída é a **autorrepresentação**: o grupo com a câmera na mão. Em 1986, cineastas e aldeias começaram o projeto **Vídeo nas Aldeias**, em que indígenas aprenderam a filmar o próprio povo. No Acre, diretores Ashaninka e Huni Kuin fizeram filmes que correram festivais. Nas redes, jovens de muitos povos ensinam línguas, respondem a perguntas tolas com paciência e mostram o jogo de futebol da tarde.',
    table(
      ['Pergunta', 'Foto de fora', 'Foto de dentro'],
      ['Quem escolheu a cena?', 'O visitante', 'A família'],
      ['O que a legenda explica?', '“Um povo do passado”', '“Minha tia, campeã de pesca”'],
      ['Quem responde aos comentários?', 'Ninguém', 'A própria tia'],
    ),
    callout(
      'Cuidado com o elogio',
      '“Que povo puro!” parece gentil e prende: quem é “puro” não pode ter celular, diploma nem opinião sobre a tarifa do ônibus.',
    ),
  ],

  activities: [
    match('c03', {
      title: 'Que imagem está faltando?',
      instruction: 'Ligue cada imagem repetida a outra que a completa.',
      mascot: { wrong: '🤔 Essas duas ainda não se completam. Olhe outra vez.' },
      pairs: [
        ['O sertão de terra rachada', 'A feira de orgânicos à beira do rio São Francisco'],
        ['O indígena na floresta', 'A advogada Wapichana em uma audiência'],
        ['O gaúcho a cavalo', 'O clube de cultura negra de Pelotas'],
        ['O samba no Rio de Janeiro', 'O samba de roda no Recôncavo Baiano'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Um turista vai publicar três fotos da sua cidade ou comunidade. Quais você escolheria para ele? Escreva as legendas.',
      hint: 'Evite repetir o cartão-postal e evite também esconder tudo o que é conhecido. Em uma cidade de praia, por exemplo, caberiam o mar, a oficina de barcos e a biblioteca. Que trio conta mais do que a soma das partes?',
    },
    {
      ask: 'Quando um estereótipo é “simpático”, ele deixa de fazer mal? Defenda a sua resposta com um caso.',
      hint: 'Pense no que acontece com quem não combina com o elogio. Um baiano tímido ouve a vida toda que “baiano é festeiro”. O que ele precisa explicar que um paulista tímido não precisa?',
    },
  ],

  quiz: {
    questions: [
      {
        text: [
          'Chegaram com drone e pediram que meu avô dançasse. Dançou um pouco, por educação, e eles foram embora contentes. À noite, meu sobrinho filmou o velho no barco, apontando os tocos da margem: “Esta eu vi nascer. Esta, cortaram em agosto. Anote a data.” Teve menos curtidas. Foi o único que meu avô mandou guardar, com cópia para o fiscal.',
          source('Depoimento escrito para este livro.'),
        ],
        q: 'O avô prefere o vídeo do sobrinho porque nele aparece',
        right: [
          'como defensor da floresta.',
          'Ele conta as árvores, pede a data e manda cópia ao fiscal. O outro vídeo só queria a dança.',
        ],
        wrong: [
          [
            'como mestre da tradição.',
            'É o que os visitantes buscavam, e ele cumpriu por educação.',
          ],
          ['como chefe da família.', 'Ninguém lhe obedece na cena. Ele aponta, e o rapaz filma.'],
          ['como guia de turistas.', 'Os turistas já tinham ido embora.'],
        ],
      },
      {
        q: 'O projeto Vídeo nas Aldeias ensinou indígenas a filmar e a montar os próprios filmes. Com isso, favoreceu sobretudo',
        right: [
          'a autorrepresentação.',
          'Quem era assunto passou a decidir a cena, o corte e a legenda.',
        ],
        wrong: [
          [
            'a padronização das línguas.',
            'Os filmes mantêm línguas diferentes, muitas vezes com legendas.',
          ],
          [
            'a preservação de um passado intacto.',
            'Filmar é também discutir o presente, e as próprias aldeias mudam enquanto filmam.',
          ],
          [
            'a propaganda do turismo.',
            'Alguns filmes atraem visitantes, mas não foi para isso que se aprendeu a filmar.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Legenda', 'O que a foto mostra'],
            ['“Marujada no Pará”', 'Carnaval de Oruro, na Bolívia'],
            ['“Quadrilha em São Paulo”', 'Baile em uma vila francesa'],
            ['“Congada em Minas”', 'Modelos em um estúdio'],
          ),
          source('Resultado inventado de uma busca por “festa popular brasileira”.'),
        ],
        q: 'Quem confiasse nas legendas dessa busca formaria uma ideia das festas brasileiras que seria',
        right: ['falsa.', 'As festas das legendas existem, e as fotos são de outras coisas.'],
        wrong: [
          [
            'incompleta.',
            'Falta muita festa, mas o problema vem antes: nenhuma das fotos é do que diz ser.',
          ],
          ['antiquada.', 'A lista não mostra datas.'],
          ['ofensiva.', 'Nenhuma legenda diminui alguém.'],
        ],
      },
      {
        q: '“Aquele povo vive em harmonia, longe das nossas preocupações.” A frase elogia e, ao mesmo tempo,',
        right: [
          'nega ao grupo problemas e opiniões.',
          'Quem vive “longe das preocupações” não precisa ser ouvido sobre escola, terra ou saúde.',
        ],
        wrong: [
          [
            'ridiculariza os costumes do grupo.',
            'O tom é de admiração. A armadilha está em outro lugar.',
          ],
          [
            'exagera a riqueza material do grupo.',
            'A frase não fala em riqueza, e sim em sossego.',
          ],
          [
            'compara o grupo com seus vizinhos.',
            'A comparação é com “nós”, quem fala, e não com vizinhos.',
          ],
        ],
      },
    ],
  },
});
