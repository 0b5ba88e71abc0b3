/*
 * Builds the chapter on cohesion, passing its reading, one activity, open questions and a quiz to
 * `topic` in a single object and exporting the result. The reading splits cohesion into pointing
 * back or forward and linking parts, and the rest follows that split: the gap-filling game drills
 * the table of connectives, while the quiz mixes both halves. Ellipsis, hypernym and
 * nominalization are named in the tool list and later serve as the reasons given for quiz options,
 * so a term renamed in the list must be renamed in those explanations too. Asterisks inside the
 * strings mark new terms when doubled and quoted words when single.
 */
import { figure, heading, list, source, table, topic } from '#book/write.ts';
import { connectives } from './connectives.ts';

/**
 * In the game, no wrong option comes from the same table row as the answer, because it would fit
 * the gap too: “contudo” beside “porém” would leave two right answers. Options start with a
 * capital when the gap opens a sentence. In the quiz, `right` means the option to choose, not a
 * true statement: the last question asks for the incorrect analysis, so its `right` is the false
 * claim about “Eles” and its `wrong` entries are sound. Word order matters as well: after “uma
 * quadra ou uma biblioteca”, “esta” is the library and “aquela” the court, and swapping the nouns
 * would reverse the answer.
 */
export default topic({
  id: 'c02',
  title: 'Coesão: a costura do texto',
  skills: ['EM13LP02'],

  reading: [
    '“Joana comprou uma canoa. Joana pintou a canoa. Joana não sabe remar a canoa.” Dá para entender, mas cansa. Veja a mesma história costurada: “Joana comprou uma canoa e pintou-a de azul. No entanto, a moça ainda não sabe conduzir a embarcação.”',
    'Duas linhas fizeram essa costura. A **coesão referencial** aponta para algo do próprio texto: *a* e *embarcação* levam à canoa. A **coesão sequencial** faz o texto avançar e diz que relação há entre as partes: é o trabalho de *e* e de *no entanto*.',

    heading('Apontar sem repetir'),
    'O termo apontado se chama **referente**. Quando ele já apareceu, a retomada é uma **anáfora**. Quando ainda vai aparecer, o anúncio é uma **catáfora**.',
    figure('02-setas.svg', {
      alt: 'Na frase “Vi a onça. Ela fugiu”, uma seta volta de “ela” para “a onça”: anáfora. Na frase “Só quero isto: paz”, uma seta avança de “isto” para “paz”: catáfora.',
      caption: 'A anáfora olha para trás; a catáfora, para a frente.',
    }),
    'Para retomar, você tem várias ferramentas:',
    list(
      '**Pronome**: a canoa → *ela*. Com dois referentes, *este* aponta o mais próximo, e *aquele*, o mais distante.',
      '**Sinônimo**, palavra de sentido quase igual: o menino → *o garoto*.',
      '**Hiperônimo**, o nome do grupo a que a coisa pertence: o cupuaçu → *a fruta*.',
      '**Advérbio**: em Xapuri → *lá*.',
      '**Elipse**, o termo que fica subentendido: “Joana saiu e (Joana) voltou”.',
      '**Nominalização**, o verbo que volta como substantivo: o time venceu → *a vitória*.',
    ),

    heading('Cada conectivo tem seu serviço'),
    table(
      ['Relação', 'Conectivos'],
      ['Adição', '*e, além disso*: “Canta e, além disso, compõe.”'],
      ['Oposição', '*mas, porém, contudo*: “Correu, mas perdeu o barco.”'],
      ['Concessão', '*embora, ainda que*: “Embora corresse, perdeu o barco.”'],
      ['Conclusão', '*logo, portanto*: “É sábado; logo, há feira.”'],
      ['Causa', '*porque, já que*: “Ficou, já que chovia.”'],
      ['Condição', '*se, caso*: “Caso chova, fique.”'],
      ['Finalidade', '*para que, a fim de que*: “Gritou para que o ouvissem.”'],
    ),
    'Oposição e **concessão** são parentes. A diferença está em quem ganha: a ideia que vem depois de *mas* é a mais forte; a que vem depois de *embora* é um obstáculo que não impede nada. “É bonita, mas é cara” deixa a rede na loja. “Embora seja cara, é bonita” leva a rede para casa.',
    'Nas enumerações, a costura pede ainda o **paralelismo**: se a lista começou com *lavou* e *cortou*, termina com *fritou*, no mesmo tempo verbal. Quem muda a forma no meio do caminho faz o leitor voltar para conferir se perdeu alguma coisa.',
  ],

  activities: [
    connectives('c02', 'Jogo dos conectivos', [
      {
        text: '___ estivesse cansada, Rosa terminou a farinhada.',
        answer: 'Embora',
        wrong: ['Porque', 'Portanto', 'Para que'],
      },
      {
        text: 'Amarre bem a canoa, ___ a correnteza não a leve.',
        answer: 'para que',
        wrong: ['já que', 'porém', 'logo'],
      },
      {
        text: 'O cupuaçu rende um bom suco. ___, dá um ótimo creme.',
        answer: 'Além disso',
        wrong: ['Contudo', 'Caso', 'Embora'],
      },
      {
        text: '___ falte energia, o ensaio será no pátio.',
        answer: 'Caso',
        wrong: ['Já que', 'Logo', 'Porém'],
      },
      {
        text: 'O caminho era curto; a lama, ___, dobrou o tempo da viagem.',
        answer: 'porém',
        wrong: ['porque', 'caso', 'a fim de que'],
      },
      {
        text: 'Todo peixe vive na água, e o mandi é peixe; ___, vive na água.',
        answer: 'logo',
        wrong: ['contudo', 'ainda que', 'já que'],
      },
    ]),
  ],

  questions: [
    {
      ask: 'Reescreva sem repetir “o jacaré”: “O jacaré apareceu no igarapé. O jacaré assustou os banhistas. Os bombeiros levaram o jacaré.”',
      hint: 'Use uma ferramenta diferente em cada retomada. A que grupo de animais ele pertence? Em qual frase o sujeito pode simplesmente sumir? No fim, acrescente um conectivo que mostre a consequência.',
    },
    {
      ask: 'Escreva duas frases com as ideias “a escola é longe” e “a escola é boa”: uma para convencer alguém a se matricular, outra para desanimar.',
      hint: 'As informações são iguais nas duas frases; muda apenas qual delas sai ganhando. Experimente pôr cada uma depois de “mas”, leia em voz alta e depois refaça o teste com “embora”.',
    },
  ],

  quiz: {
    id: 'q02',
    key: 'CADBEACEBD',
    questions: [
      {
        q: 'Complete somando um segundo argumento, independente do primeiro: “A bicicleta é barata. _____, faz bem à saúde.”',
        right: ['Além disso', 'Acrescenta outra vantagem, na mesma direção da primeira.'],
        wrong: [
          ['Ou seja', 'Serve para dizer a mesma coisa com outras palavras.'],
          ['Portanto', 'O benefício à saúde não se conclui do preço.'],
          ['No entanto', 'Anunciaria uma desvantagem, e fazer bem à saúde não é uma.'],
          ['Por exemplo', 'Fazer bem à saúde não ilustra o fato de ser barata.'],
        ],
      },
      {
        text: [
          'Para a praça da vila, a prefeitura ofereceu uma quadra ou uma biblioteca. Em março, esta teve mais votos; em abril, aquela virou o jogo por uma diferença de três. A obra começa em maio.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'Na notícia, “esta” e “aquela” retomam, nessa ordem,',
        right: [
          'a biblioteca e a quadra',
          '“Esta” aponta o termo mais próximo, e “aquela”, o mais distante. Vai ter jogo na praça.',
        ],
        wrong: [
          [
            'a quadra e a biblioteca',
            'É a ordem em que elas aparecem, mas “esta” busca a última citada.',
          ],
          ['a praça e a prefeitura', 'As duas abrem a notícia, e nenhuma delas estava em votação.'],
          ['a prefeitura e a quadra', 'A prefeitura fez a oferta; não podia receber votos.'],
          [
            'a biblioteca e a praça',
            'A primeira está certa; a praça, porém, é o lugar da obra, qualquer que seja a escolha.',
          ],
        ],
      },
      {
        q: 'Qual continuação de “O tucano pousou no açaizeiro” retoma “o tucano” por meio de um hiperônimo?',
        right: ['A ave tinha fome.', '“Ave” nomeia o grupo a que o tucano pertence.'],
        wrong: [
          ['Ele comeu os frutos.', 'A retomada é feita por um pronome.'],
          ['A palmeira balançou.', 'Há hiperônimo, mas ele retoma o açaizeiro.'],
          ['Comeu e foi embora.', 'O sujeito fica subentendido, por elipse.'],
          ['O pouso foi suave.', 'O verbo “pousou” volta como substantivo: é nominalização.'],
        ],
      },
      {
        q: 'Em qual destas frases a palavra que aponta vem antes do seu referente, formando uma catáfora?',
        right: [
          'Quando a vi, Rosa já ia longe.',
          'O pronome “a” só ganha dono depois, quando surge o nome Rosa.',
        ],
        wrong: [
          [
            'Rosa viajou, e a viagem durou dias.',
            'O fato volta em forma de substantivo, numa nominalização.',
          ],
          ['Perdi a chave, e isso me atrasou.', '“Isso” resume o que já foi contado: anáfora.'],
          ['Vi um tatu, mas o bicho correu.', '“Bicho” é um hiperônimo que retoma o tatu.'],
          [
            'Eu fui de barco; meu irmão, de ônibus.',
            'O verbo fica subentendido na segunda parte: é elipse.',
          ],
        ],
      },
      {
        q: 'Que forma mantém o paralelismo? “Todo sábado, meu avô acordava cedo, selava o cavalo e _____ para a vila.”',
        right: ['partia', 'Fica no mesmo tempo de “acordava” e “selava”.'],
        wrong: [
          ['partindo', 'O gerúndio deixa a enumeração sem o terceiro verbo conjugado.'],
          ['partirá', 'Joga no futuro o último item de uma lista do passado.'],
          ['partiu', 'Indica uma ação única, e a lista descreve um hábito.'],
          ['partisse', 'O subjuntivo exprime hipótese, e as outras ações são fatos.'],
        ],
      },
      {
        q: 'O treinador quer apresentar a derrota como conclusão do que acaba de dizer. Complete: “O time treinou pouco, _____ perdeu a final.”',
        right: ['portanto', 'Tira da falta de treino o resultado que era de esperar.'],
        wrong: [
          ['mas', 'Anunciaria uma surpresa, e quem treina pouco costuma perder.'],
          ['porque', 'Inverteria os papéis: a derrota viraria o motivo do pouco treino.'],
          ['e além disso', 'Somaria dois problemas, sem dizer que um levou ao outro.'],
          ['se', 'Poria em dúvida uma derrota que já aconteceu.'],
        ],
      },
      {
        text: [
          'Três irmãos atravessaram ontem o açude da vila, de uma margem à outra. A travessia levou quarenta minutos. O caçula, de doze anos, chegou na frente. A torcida acompanhava de canoa, e os nadadores ainda repetiram o percurso na volta.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'Que expressão retoma a primeira frase por nominalização?',
        right: ['“A travessia”', 'O verbo “atravessaram” volta em forma de substantivo.'],
        wrong: [
          ['“O caçula”', 'Aponta um dos irmãos, e não a ação deles.'],
          ['“Os nadadores”', 'Retoma os três irmãos, pelo que fizeram.'],
          ['“A torcida”', 'Vem de “torcer”, verbo que não está na primeira frase.'],
          [
            '“O percurso”',
            'Também lembra o caminho feito, mas por sinônimo: não nasce do verbo da frase.',
          ],
        ],
      },
      {
        text: [
          'Você perguntou em que barco ir. O do Zeca é velho, mas nunca quebrou. O da cooperativa, embora tenha motor novo, vive saindo atrasado. Os dois cobram o mesmo e levam bagagem. Avise quando decidir, que eu espero no porto.',
          source('Mensagem escrita para este livro.'),
        ],
        q: 'Pelo uso de “mas” e “embora”, percebe-se que quem escreve',
        right: [
          'recomenda o barco do Zeca',
          'O que vem depois de “mas” pesa mais, e é uma qualidade; o que vem com “embora” pesa menos, e era o ponto forte do outro.',
        ],
        wrong: [
          [
            'recomenda o barco da cooperativa',
            'O motor novo é um elogio, mas “embora” o deixa em segundo plano.',
          ],
          [
            'desaconselha os dois barcos',
            'Cada um tem um defeito; o do Zeca, a velhice, é vencido pelo “mas”.',
          ],
          [
            'considera iguais os dois barcos',
            'Eles empatam no preço e na bagagem, e não no que vem antes.',
          ],
          [
            'evita dar opinião sobre os barcos',
            'A decisão fica com quem perguntou, mas os conectivos já deram o conselho.',
          ],
        ],
      },
      {
        text: [
          'Seu Abel plantou vinte pés de café. O velho regou todos, um por um. Não choveu em julho. Metade deles secou. Ele replantou. Os vizinhos riram dessa teimosia. A colheita veio em três anos.',
          source('História escrita para este livro.'),
        ],
        q: 'A coesão retoma o que já foi dito e liga as partes do texto. Nessa história, falta sobretudo',
        right: [
          'mostrar a relação entre um fato e outro',
          'É a coesão sequencial: “como não choveu”, “mas ele replantou”, “embora os vizinhos rissem”.',
        ],
        wrong: [
          [
            'substituir os nomes que se repetem',
            '“O velho”, “todos”, “deles” e “ele” já cuidam disso.',
          ],
          [
            'deixar claro de quem se está falando',
            'As frases são curtas, mas sempre se sabe quem é “ele”: seu Abel.',
          ],
          [
            'manter os verbos no mesmo tempo',
            'Plantou, regou, secou, riram: todos contam o passado.',
          ],
          [
            'resumir numa palavra o que aconteceu',
            '“Dessa teimosia” faz exatamente isso com o replantio.',
          ],
        ],
      },
      {
        text: [
          'Eles nunca tinham assado um pão, os meus tios de Tarauacá. Lá, abriram uma padaria, pois o negócio dá lucro.',
          source('Trecho escrito para este livro.'),
        ],
        q: 'Qual análise do trecho está INCORRETA?',
        right: [
          '“Eles” faz uma anáfora',
          'Aí está o erro: os tios só aparecem depois do pronome, que aponta para a frente. É uma catáfora.',
        ],
        wrong: [
          [
            '“Uma” apresenta algo novo',
            'Não é esta, pois ela acerta: a padaria aparece ali pela primeira vez.',
          ],
          ['“Negócio” é hiperônimo', 'Aqui não há erro a apontar: padaria é um tipo de negócio.'],
          [
            '“Pois” traz uma explicação',
            'A pergunta quer a análise que falha. Nesta, o lucro é mesmo a razão de abrir a padaria.',
          ],
          ['“Lá” retoma um lugar', 'Não é essa a falha: o advérbio volta mesmo a Tarauacá.'],
        ],
      },
    ],
  },
});
