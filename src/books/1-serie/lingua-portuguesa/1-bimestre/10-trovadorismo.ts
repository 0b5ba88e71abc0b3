import { callout, heading, list, pictures, reveal, table, topic } from '#book/write.ts';
import { fourPairs } from './games.ts';

export default topic({
  id: 't10',
  title: 'Os trovadores',
  skills: ['EM13LP48', 'REC9EF1'],

  reading: [
    'Alguém ama, não é correspondido e faz uma música dizendo que vai morrer disso. Podia ser a sofrência que toca no mercado. Mas estamos num castelo, há oitocentos anos, e a língua é o **galego-português**, de onde vieram o galego e o nosso português.',
    'Do fim do século XII a meados do XIV floresceu o **Trovadorismo**. Seus poemas eram cantados, e por isso se chamam **cantigas**. Uma das mais antigas é a *Cantiga da Ribeirinha*, atribuída a Paio Soares de Taveirós; os manuais a datam de 1189 ou 1198, mas a data é discutida.',
    'O **trovador**, em geral nobre, compunha. O **jogral**, de origem popular, ia de lugar em lugar cantando obras alheias e, às vezes, as suas. A **soldadeira** dançava e cantava em troca de pagamento. Mais tarde, o **copista** passou as cantigas à mão para grandes livros, os **cancioneiros**, e graças a ele podemos lê-las.',
    heading('Duas para amar, duas para zombar'),
    'Os exemplos são nossos, em português de hoje.',
    table(
      ['Cantiga', 'Como é'],
      [
        '**de amor**',
        'Um homem sofre por uma dama inalcançável. *Senhora, sou vosso servo, e nem sabeis o meu nome.*',
      ],
      [
        '**de amigo**',
        'Uma moça sente falta do namorado. *Ó rio, viste o meu amigo? Ai, quando virá?*',
      ],
      [
        '**de escárnio**',
        'Zomba por indiretas e duplo sentido. *Há quem cante tão bem que o salão fica espaçoso.*',
      ],
      [
        '**de maldizer**',
        'Ataca às claras, muitas vezes com nome. *Dom Fuas, sois ladrão e cantais como um bode.*',
      ],
    ),
    'A cantiga de amor copia a sociedade feudal. O homem serve à dama como o vassalo serve ao senhor: é a **vassalagem amorosa**. Seu sofrimento chama-se **coita**. Ele deve ter **mesura**, a discrição de nunca revelar quem ela é, e a cobre de perfeições, numa **idealização**. Esse conjunto de regras é o **amor cortês**.',
    'Na cantiga de amigo, a cena é o campo, a fonte ou a beira do mar. A moça desabafa com a mãe, com as amigas ou com a natureza. A voz é feminina, mas os autores que conhecemos eram homens, como o jogral Martim Codax e o rei dom Dinis.',
    heading('Feitas para decorar'),
    list(
      '**Refrão**: um verso volta igual ao fim de cada estrofe.',
      '**Paralelismo**: a frase volta quase igual, com pequena troca. “Fui à fonte de manhã / fui ao rio de manhã.”',
      '**Apóstrofe**: a voz chama alguém ou alguma coisa. “Ó ondas!”',
    ),
    callout(
      'O que ficou',
      'O Brasil não teve Idade Média europeia, mas herdou a língua e muitos desses modos de cantar. O apaixonado que se diz escravo, o refrão que gruda e o desafio dos repentistas, que os migrantes nordestinos trouxeram ao Acre, lembram as velhas cantigas.',
    ),
    pictures('Veja as páginas de um cancioneiro', 'Cancioneiro da Ajuda iluminuras'),
  ],

  activities: [
    reveal('cantigas', {
      title: 'As quatro cantigas, ontem e hoje',
      single: true,
      items: [
        {
          label: '🌹 Lírica',
          title: 'Cantiga de amor',
          text: 'Tem influência dos trovadores da Provença, no sul da França. Hoje, seu parente é o cantor que promete tudo a quem nem olha para ele.',
        },
        {
          label: '🌊 Lírica',
          title: 'Cantiga de amigo',
          text: 'Nasce da tradição popular da Península Ibérica. Ecoa nas canções em que um compositor dá voz a uma mulher que espera.',
        },
        {
          label: '😏 Satírica',
          title: 'Cantiga de escárnio',
          text: 'O alvo fica encoberto, mas a corte inteira sabe quem é. É a antepassada da indireta nas redes.',
        },
        {
          label: '⚔️ Satírica',
          title: 'Cantiga de maldizer',
          text: 'Dispensa o disfarce e não economiza grosseria. Lembra os momentos mais duros de uma batalha de rimas.',
        },
      ],
    }),
    fourPairs('versos', {
      title: 'Quem cantaria isto?',
      pairs: [
        ['Mãe, ele prometeu voltar e não veio.', 'Cantiga de amigo'],
        ['Por vós, senhora, perco o sono e a razão.', 'Cantiga de amor'],
        ['Dom Mendo, sois um grande mentiroso.', 'Cantiga de maldizer'],
        ['Há quem seja tão generoso que divide até a conta.', 'Cantiga de escárnio'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escreva uma cantiga de amigo de duas estrofes, passada na beira de um rio do Acre, com refrão e paralelismo.',
      hint: 'Decida por quem a moça espera e com quem ela desabafa: a mãe, uma garça, o barranco. Faça dois versos e um refrão curto. Na segunda estrofe, repita tudo trocando só as palavras finais.',
    },
  ],

  curiosities: [
    'Dom Dinis governou Portugal por mais de quarenta anos e ainda deixou mais de cem cantigas. E você sem tempo para a redação.',
    'Cantigas de Martim Codax, com a música anotada, foram achadas no século XX num pergaminho que servia de forro para outro livro.',
    'Nas cantigas de amor, a dama é chamada de “mia senhor”. Não é erro: naquele tempo, “senhor” servia para homem e para mulher.',
  ],

  quiz: {
    id: 'quiz10',
    key: 'BADCA',
    questions: [
      {
        q: 'Leia estes versos, feitos à moda medieval: “Certo cavaleiro é tão valente / que, na guerra, guarda sempre a retaguarda… da cozinha”. Que tipo de cantiga eles imitam?',
        right: ['De escárnio', 'O falso elogio ridiculariza alguém sem dizer quem é.'],
        wrong: [
          ['De maldizer', 'O maldizer o chamaria de covarde com todas as letras.'],
          ['De amigo', 'Não há moça esperando o namorado.'],
          ['De amor', 'Falta o homem que sofre por uma dama.'],
        ],
      },
      {
        q: '“Perguntam-me quem ela é, / e eu mudo de conversa: / seu nome ninguém me ouvirá.” Que regra do amor cortês aparece nesses versos, escritos por nós?',
        right: ['A mesura', 'O apaixonado protege a dama guardando segredo.'],
        wrong: [
          ['A coita', 'Coita é a dor de amar, e ele não se queixa.'],
          ['A vassalagem', 'Ele não se declara servo nem promete obediência.'],
          ['A idealização', 'Nenhuma qualidade da dama é elogiada.'],
        ],
      },
      {
        q: '“Lavei meu vestido na água do rio, / lavei minha blusa na água do lago.” Que recurso das cantigas organiza esses dois versos?',
        right: ['Paralelismo', 'A estrutura se repete, com a troca de poucas palavras.'],
        wrong: [
          ['Refrão', 'O refrão voltaria idêntico, estrofe após estrofe.'],
          ['Apóstrofe', 'A voz menciona o rio, mas não o chama.'],
          ['Personificação', 'A água não faz nada de humano.'],
        ],
      },
      {
        q: 'Numa corte medieval, alguém passa os dias sobre o pergaminho, reunindo cantigas alheias num grande livro. Qual é o ofício dessa pessoa?',
        right: ['Copista', 'Foi esse trabalho manual que formou os cancioneiros.'],
        wrong: [
          ['Trovador', 'O trovador criava a letra e a melodia.'],
          ['Jogral', 'O jogral vivia de se apresentar.'],
          ['Soldadeira', 'Ela cantava e dançava em troca de pagamento.'],
        ],
      },
      {
        q: 'Numa cantiga de dom Dinis, alguém se declara servo de uma dama e diz que morre por não ser notado. Como são a autoria e a voz do poema?',
        right: [
          'Autor homem, voz masculina',
          'É uma cantiga de amor: o rei compõe, e um apaixonado fala.',
        ],
        wrong: [
          [
            'Autor homem, voz feminina',
            'Essa é a combinação da cantiga de amigo, em que uma moça espera o namorado.',
          ],
          ['Autora mulher, voz feminina', 'A dama é o assunto do poema; ela não escreve nem fala.'],
          [
            'Autora mulher, voz masculina',
            'A voz é de homem, mas dom Dinis também era: foi rei de Portugal.',
          ],
        ],
      },
    ],
  },
});
