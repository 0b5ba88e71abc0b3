/*
 * Builds the chapter on the campaign for direct elections and the 1988 Constitution, and exports
 * it as the result of one topic call. The reading runs from the defeated 1984 amendment through
 * the constituent assembly to the direct vote of 1989, and that sequence is what the ordering
 * activity asks the pupil to rebuild. A fill-in letter then puts the pupil in the place of those
 * who wrote to the assembly, and the quiz returns to the vote count, the drafting process and the
 * new rights. Figures are typed out wherever they are needed, so the reading, the figure's
 * description, the activity and the quiz must be kept in agreement by hand.
 */
import {
  callout,
  figure,
  heading,
  order,
  quote,
  sheet,
  source,
  table,
  topic,
} from '#book/write.ts';

/**
 * The heading “22 votos” is the result of a sum whose terms are scattered through the chapter. The
 * figure's description gives 298 in favour, 65 against and 116 absent or abstaining, which makes
 * 479 deputies. Two thirds of 479 is 319.33, rounded up to 320 because a vote can't be split, and
 * 320 less 298 leaves 22. The same 22 appears in the ordering activity, and 320 again in the
 * second quiz explanation. Of the 116, three abstained, so 113 were absent. Changing one figure
 * means redoing the whole chain.
 */
export default topic({
  id: 'c09',
  title: 'Eleições diretas e Constituição de 1988',
  skills: ['EM13CHS101', 'EM13CHS601', 'EM13CHS602'],

  reading: [
    'Brasília, 4 de setembro de 1987. Um homem de terno branco sobe à tribuna do Congresso. Enquanto fala, Ailton Krenak passa no rosto uma pasta de jenipapo, até a pele ficar toda preta. É sinal de luto. Ele pede que a nova Constituição reconheça os direitos dos povos indígenas. No ano seguinte, eles estavam lá, no artigo 231. Como o país que tinha calado tanta gente chegou a essa tarde?',

    heading('22 votos'),
    'Desde 1964, os generais escolhiam o presidente entre si, e o Congresso confirmava. Em 1983, o deputado Dante de Oliveira apresentou uma **emenda**, isto é, uma mudança na Constituição da época, para que o povo voltasse a votar. A campanha das **Diretas Já** encheu praças de norte a sul. Foi uma das maiores mobilizações da nossa história.',
    'Na noite de 25 de abril de 1984, os deputados votaram. Mudar a Constituição exigia dois terços deles.',
    figure('09-votacao.svg', {
      alt: 'Três barras. Sim: 298 votos. Não: 65. Ausentes e abstenções: 116. Uma linha tracejada, logo depois da barra do sim, marca os 320 votos que eram necessários.',
      caption: 'Quem faltou também decidiu. (Três dos 116 estavam lá e se abstiveram.)',
    }),
    'O presidente seguinte saiu de uma **eleição indireta**: em janeiro de 1985, o Colégio Eleitoral escolheu um civil da oposição, Tancredo Neves. Ele adoeceu na véspera da posse e morreu em abril. O vice assumiu, e a ditadura tinha acabado.',

    heading('Uma lei com muitos remetentes'),
    'Os parlamentares eleitos em 1986 formaram a **Assembleia Nacional Constituinte**, encarregada de escrever a lei maior. Eram 559, e só 26 eram mulheres. De fora chegavam caravanas, cartas e **emendas populares**: qualquer proposta com 30 mil assinaturas podia ser apresentada. Foram 122, com mais de 12 milhões de assinaturas no total.',
    'Fazendeiros, bancos e empresas também pressionaram, e venceram várias disputas. A reforma agrária, por exemplo, não pode atingir terra produtiva. Uma Constituição é feita de acordos.',
    'O texto foi promulgado em 5 de outubro de 1988. O presidente da Assembleia, Ulysses Guimarães, o chamou de **Constituição Cidadã**. O artigo 1º diz de quem é o poder:',
    quote(
      'Todo o poder emana do povo, que o exerce por meio de representantes eleitos ou diretamente, nos termos desta Constituição.',
      'Constituição Federal, artigo 1º, parágrafo único',
    ),
    table(
      ['Antes', 'Desde 1988'],
      [
        'Hospital da Previdência para quem contribuía',
        'Saúde como direito de todos, base do **SUS**',
      ],
      [
        'Trabalhador rural com menos direitos que o urbano',
        'Os mesmos direitos no campo e na cidade',
      ],
      ['Racismo punido com pena leve', 'Racismo como crime inafiançável'],
      ['Indígenas como povos a serem “integrados”', 'Línguas, costumes e terras reconhecidos'],
    ),
    'O voto direto para presidente voltou em 1989, depois de 29 anos. Entre o que está escrito e o que acontece ainda há distância, e a Constituição serve também para medi-la.',
    callout(
      'Faça o teste',
      'O artigo 6º lista os **direitos sociais**: educação, saúde, alimentação, trabalho, moradia, transporte, lazer, segurança e outros. Qual deles você usou hoje antes do meio-dia?',
    ),
  ],

  activities: [
    order('c09', {
      title: 'Do comício à urna',
      instruction: 'Ponha os acontecimentos na ordem em que ocorreram.',
      items: [
        'As praças se enchem na campanha das Diretas Já',
        'Faltam 22 votos, e a emenda é derrotada',
        'O Colégio Eleitoral escolhe um presidente civil',
        'A Constituinte recebe as emendas populares',
        'A nova Constituição é promulgada',
        'O povo elege o presidente pelo voto direto',
      ],
    }),
    sheet('c09', {
      title: 'Sua carta à Constituinte',
      instruction:
        'Finja que é 1987. Escreva uma sugestão que coubesse na lei e valesse para o país inteiro.',
      fields: {
        quem: { label: 'Quem escreve? Invente alguém.', example: 'um pescador de Belém' },
        problema: {
          label: 'O que acontece hoje?',
          example: 'quem se acidenta no rio não recebe ajuda',
          lines: 2,
        },
        verbo: {
          label: 'O que a lei deve fazer?',
          options: ['garantir', 'proibir', 'obrigar o Estado a oferecer'],
        },
        direito: { label: 'O quê, e para quem?', example: 'socorro gratuito a todos', lines: 2 },
      },
      text: [
        'Senhores e senhoras constituintes,',
        'quem escreve é {quem}. Hoje, {problema}.',
        'Por isso, peço que a nova Constituição venha {verbo} {direito}.',
      ],
      words: { make: 'Fechar o envelope' },
    }),
  ],

  questions: [
    {
      ask: 'A emenda das Diretas perdeu a votação. A campanha também perdeu?',
      hint: 'Pense num time que não leva o campeonato e, no ano seguinte, tem arquibancada cheia, três jogadores novos e ônibus próprio. Na tabela, ele perdeu. Procure no texto o que mudou no país entre 1984 e 1989 e pergunte de onde veio a força.',
    },
    {
      ask: 'Ailton Krenak poderia apenas ter lido o discurso. O que o gesto disse que as palavras não diriam?',
      hint: 'Lembre-se de um gesto que dispensou explicação: um minuto de silêncio antes do jogo, uma bandeira a meio mastro. Quem estava olhando? O que essas pessoas teriam feito durante um discurso comum?',
    },
    {
      ask: 'Escolha uma linha da tabela e investigue: ela se cumpre onde você mora?',
      hint: 'Para a linha da saúde, por exemplo, daria para anotar a distância até o posto, os dias com médico e o tempo de espera de um vizinho. Duas observações concretas valem mais que um “mais ou menos”. Termine dizendo a quem se poderia cobrar.',
    },
  ],

  curiosities: [
    'As mulheres eleitas para a Constituinte ganharam da imprensa o apelido de “bancada do batom”. Elas adotaram o nome e votaram juntas em muitos temas, apesar de serem de partidos rivais.',
    'O plenário do Senado, em Brasília, só ganhou um banheiro feminino em 2016. Já havia senadoras desde 1979.',
  ],

  quiz: {
    key: 'BBBBB',
    questions: [
      {
        text: [
          'Senhores constituintes,',
          'Meu nome é Idalina, lavo roupa desde os nove anos, e quem escreve é minha filha. Uma vizinha vai lhes pedir creche. Outra, aposentadoria. As duas têm razão. Eu largo o tanque às seis, quando o portão da escola já está com o cadeado. Queria ler sozinha a lei que os senhores vão fazer, sem depender de ninguém para as palavras difíceis. Ponham nela que o portão fique aberto depois que o sol se põe.',
          source('Carta escrita para este livro, como as que o Congresso recebia em 1986 e 1987.'),
        ],
        q: 'Idalina escreve para que a nova Constituição garanta',
        right: [
          'ensino no horário de quem trabalha.',
          'O portão aberto depois do pôr do sol é a escola noturna. A Constituição de 1988 acabou incluindo a oferta de ensino noturno entre os deveres do Estado.',
        ],
        wrong: [
          [
            'creche para os filhos das operárias.',
            'Essa é a carta da vizinha, que Idalina apoia sem repetir.',
          ],
          [
            'aposentadoria para quem lava roupa.',
            'Ela reconhece a necessidade, mas deixa o pedido para outra pessoa.',
          ],
          [
            'leis escritas em linguagem simples.',
            'As palavras difíceis a incomodam. A saída que ela propõe é aprender a lê-las.',
          ],
          [
            'proibição do trabalho de crianças.',
            'Ela começou aos nove anos, e conta isso para se apresentar, não para reclamar.',
          ],
        ],
      },
      {
        text: [
          'Em abril de 1984, 298 deputados votaram a favor das eleições diretas, e 65, contra. Mesmo assim, a emenda foi derrotada.',
        ],
        q: 'A derrota da emenda se explica',
        right: [
          'pelo número de votos exigido.',
          'Mudar a Constituição pedia dois terços da Câmara, ou seja, 320 votos. Os que faltaram ou se abstiveram pesaram mais do que os 65 que votaram contra.',
        ],
        wrong: [
          [
            'pela rejeição do texto no Senado.',
            'A emenda caiu na Câmara, na primeira votação, e o Senado nem chegou a examiná-la.',
          ],
          [
            'pelo veto do presidente da República.',
            'Uma emenda à Constituição não depende da assinatura do presidente, e esta nem saiu da Câmara.',
          ],
          [
            'pela decisão do Colégio Eleitoral.',
            'Ele só entrou em cena em janeiro do ano seguinte, para escolher o presidente.',
          ],
          [
            'pela falta de apoio nas ruas.',
            'As praças estavam cheias, e ainda assim a regra da votação não mudou.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Constituição de', '1937', '1988'],
            ['Redação', 'Um jurista, a pedido do presidente', 'Uma assembleia de 559 eleitos'],
            ['Sugestões de fora', 'Nenhuma', '122 emendas populares'],
            ['Aprovação', 'Imposta no dia do golpe', 'Votada artigo por artigo'],
          ),
        ],
        q: 'Toda ditadura brasileira do século XX teve a sua Constituição. Pelo quadro, o que separa a de 1988 da de 1937 é',
        right: [
          'quem tomou parte na elaboração do seu texto.',
          'As três linhas dizem o mesmo de modos diferentes: em 1937, um homem escreveu e outro impôs; em 1988, eleitos e cidadãos discutiram cada artigo.',
        ],
        wrong: [
          [
            'quantos direitos foram reconhecidos.',
            'A diferença existe, e é grande, só que o quadro não lista direitos.',
          ],
          [
            'quanto tempo cada uma ficou em vigor.',
            'A de 1988 já durou muito mais, mas nenhuma linha trata disso.',
          ],
          [
            'que problemas do país cada uma enfrentou.',
            'Não há assunto de artigo nenhum no quadro, e sim o caminho até o texto.',
          ],
          [
            'como cada uma repartiu os três Poderes.',
            'Em 1937 quase tudo ficou com o presidente. Para saber disso, seria preciso ler os artigos.',
          ],
        ],
      },
      {
        text: [
          'Em 1986, Belmiro, homem negro, sem estudo, saído da roça para viver de bicos na cidade, chega com o braço quebrado ao hospital da Previdência. Pedem-lhe o comprovante de contribuição; ele não tem, e volta para casa.',
        ],
        q: 'Que novidade da Constituição de 1988 mudaria o final dessa história?',
        right: [
          'A saúde como direito universal',
          'Belmiro foi recusado por não contribuir. Desde 1988, o atendimento público é de todos, com ou sem carteira assinada, e dessa regra nasceu o SUS.',
        ],
        wrong: [
          [
            'O racismo como crime inafiançável',
            'Belmiro pode ter sofrido racismo muitas vezes, mas o motivo declarado da recusa foi o comprovante.',
          ],
          [
            'A igualdade entre campo e cidade',
            'Ela deu ao trabalhador rural os direitos do urbano. Belmiro já estava na cidade, e sem carteira assinada.',
          ],
          [
            'O voto facultativo de quem não lê',
            'Votar permite mudar a lei, e não engessa um braço.',
          ],
          [
            'O ensino gratuito em qualquer idade',
            'Estudar abriria portas a Belmiro, porém ninguém lhe pediu diploma na entrada.',
          ],
        ],
      },
      {
        text: [
          '— Dona Jacinta, em quem a senhora votou?',
          '— O voto é secreto, meu filho, e o segredo é meu. Tenho 45 anos. Criei cinco filhos, enterrei um marido, e nunca tinham me perguntado quem devia governar o país. Vim com o chapéu do meu pai, que votou em 1960 e contava isso todo Natal. Sei que é obrigatório. Sei que muita gente apanhou por este papelzinho. Mas a mão tremeu foi como no primeiro dia de escola.',
          source('Entrevista inventada, situada em Recife, em novembro de 1989.'),
        ],
        q: 'A resposta de Dona Jacinta mostra que, para ela, votar naquele dia foi sobretudo',
        right: [
          'experimentar um direito que não conhecia.',
          'Ela tinha 16 anos em 1960, sem idade para votar, e a eleição direta seguinte só veio em 1989. O primeiro dia de escola dá a medida da estreia.',
        ],
        wrong: [
          [
            'recuperar um direito que já tinha exercido.',
            'Isso valeria para o pai, eleitor em 1960. A ela, nunca tinham perguntado.',
          ],
          [
            'agradecer a quem lutou pelas eleições.',
            'Dona Jacinta se lembra de quem apanhou, e um “mas” leva a conversa para outro lado.',
          ],
          [
            'cumprir a obrigação de todo cidadão.',
            'A obrigação é reconhecida numa frase curta, sem nenhuma emoção.',
          ],
          [
            'homenagear o pai, que tanto falava do voto.',
            'O chapéu traz o pai consigo. A mão que treme, porém, é a dela.',
          ],
        ],
      },
    ],
  },
});
