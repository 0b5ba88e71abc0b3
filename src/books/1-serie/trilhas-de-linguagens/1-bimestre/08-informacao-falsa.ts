/*
 * Assembles a lesson on false information as one object handed to topic and exported by default.
 * The reading moves from telling kinds of falsehood apart, through the reasons people believe
 * them, to ways of checking, and the quiz asks the reader to apply those distinctions to short
 * invented scenes. Two tests from the reading, whether the content is false and whether there is
 * intent to deceive, decide several answers, so the definitions in the table and the quiz
 * explanations have to agree. Passages written for the quiz end in a source call that labels them
 * as made up, which matters in a lesson about unsourced claims.
 */
import { figure, heading, list, source, table, topic } from '#book/write.ts';

/**
 * Small facts in the passages decide the answers. In the honey dialogue the aunt hears on Monday
 * that the rumour is invented and forwards it on Wednesday, so she knew it was false and the case
 * is desinformação; put the forwarding before the phone call and it becomes informação equivocada,
 * making a wrong option right. In the wells check, fourteen exist and six more are only promised,
 * so the number holds and the deceit lies in who dug them. The figure's caption says "Numa" and
 * "Na outra", which depends on the echo chamber being drawn before the bubble, as alt describes.
 */
export default topic({
  id: 't08',
  title: 'Informação falsa',
  skills: ['EM13LGG702', 'EM13LGG102'],

  reading: [
    '“URGENTE!!! Vão cancelar as matrículas hoje! Um funcionário confirmou! Repasse antes que apaguem!” A mensagem, que nós inventamos, tem tudo o que um boato costuma ter: alarme, fonte vaga, data imprecisa, pedido de repasse e ar de conspiração. Só não diz qual é a escola nem quem é o funcionário.',
    'A expressão *fake news* mistura coisas diferentes. Para separá-las, pergunte se o conteúdo é falso e se há intenção de enganar.',
    table(
      ['Nome', 'O que é'],
      [
        'Informação equivocada',
        'É falsa, mas quem passa acredita nela. Em inglês, *misinformation*.',
      ],
      ['Desinformação', 'É falsa e espalhada de propósito.'],
      ['Exposição maliciosa', 'É verdadeira e privada, divulgada para ferir.'],
      ['Sátira', 'Inventa para fazer rir, e deixa isso claro.'],
      ['Opinião', 'Avalia os fatos; não é ela mesma um fato.'],
    ),
    'O engano tem várias receitas. O conteúdo fabricado é inventado do zero. O manipulado altera uma foto ou um som verdadeiros. O impostor imita a marca de uma fonte confiável. O fora de contexto é autêntico, mas de outro dia ou lugar. E o caça-cliques promete no título o que o texto não traz.',
    heading('Por que a gente cai?'),
    'Aceitamos depressa o que combina com o que já pensamos: é o **viés de confirmação**. Tomamos por verdade o que ouvimos muitas vezes: é o efeito de repetição. Confiamos em quem tem fama ou jaleco, mesmo fora da sua área: é o apelo à autoridade. E, num grupo em que todos concordam e quem discorda sai, cada um só escuta a própria opinião de volta: é a **câmara de eco**. Quando quem faz a seleção é o programa da rede, fala-se em **bolha de filtros**.',
    figure('08-eco-e-bolha.svg', {
      alt: 'Dois desenhos. Na câmara de eco, pessoas da mesma cor conversam numa roda, e a única de outra cor está saindo. Na bolha de filtros, um funil recebe bolinhas de várias cores e só deixa passar uma cor até a pessoa.',
      caption: 'Numa, são as pessoas que se escolhem. Na outra, um programa escolhe por elas.',
    }),
    heading('Como conferir'),
    list(
      'Ler o texto inteiro, e não só o título.',
      'Olhar a data da publicação.',
      'Fazer **leitura lateral**: sair da página e ver o que outros dizem sobre ela.',
      'Fazer **busca reversa**: entregar a imagem a um buscador, que mostra onde ela já apareceu.',
      'Ir à **fonte primária**: o documento ou o órgão citado. Sem internet, vale perguntar no posto, na escola, na Defesa Civil.',
    ),
    'As **agências de checagem** fazem disso uma profissão. Elas selecionam uma afirmação verificável, apuram em documentos, ouvem o autor, classificam a frase com uma etiqueta e, se erram, corrigem em público. Mostram o caminho, para que o leitor possa refazê-lo. Gostos e previsões ficam de fora: não há documento que prove o futuro.',
    'Se o boato veio de alguém querido, avise em particular e mostre a fonte. Ninguém muda de ideia passando vergonha no grupo da família.',
  ],

  questions: [
    {
      ask: 'Reescreva a mensagem das matrículas como um aviso confiável. O que você precisou acrescentar?',
      hint: 'Invente os dados, já que é um exercício, mas responda: qual escola, quando, quem informa e onde se confirma.',
    },
    {
      ask: 'Conte um boato que circulou onde você mora. Por que tanta gente acreditou?',
      hint: 'Não cite nomes. Procure o medo ou o desejo que ele tocava e refaça o caminho que percorreu.',
    },
    {
      ask: 'Escreva uma resposta respeitosa a um parente que enviou uma falsa cura.',
      hint: 'Comece pelo que há de bom na intenção dele. Depois ofereça um lugar ou uma pessoa com quem conferir.',
    },
  ],

  curiosities: [
    'Num estudo de 2018, as notícias falsas chegavam a 1.500 pessoas seis vezes mais depressa.',
    'Deu raiva ou medo? Respire e conte até dez antes de repassar. O boato depende da sua pressa.',
    'A Justiça Eleitoral tem um programa contra a desinformação, com agências de checagem.',
  ],

  quiz: {
    id: 'q08',
    label: 'Tópico 08',
    key: 'ABCDEDACEB',
    questions: [
      {
        text: [
          '— Tia, de onde saiu essa história de que o mel da feira está contaminado?',
          '— Recebi da Nilza, que é enfermeira.',
          '— E a senhora acreditou?',
          '— Na hora, tive até medo, por causa dos meninos. Aí liguei para o posto, e disseram que era invenção.',
          '— Isso foi na segunda. A senhora mandou para o grupo na quarta.',
          '— Quarta foi o dia em que ficaram prontos os meus potes de melado.',
          source('Diálogo escrito para este livro.'),
        ],
        q: 'Quem espalha um boato pode estar enganado ou querer enganar. A tia repassou a mensagem por:',
        right: [
          'interesse em vender o que produz',
          'Na quarta ela já sabia que era falso, e o melado estava pronto. Isso é desinformação.',
        ],
        wrong: [
          [
            'medo de que as crianças adoecessem',
            'O medo foi na segunda e acabou no telefonema. Se ela repassasse ali, seria informação equivocada.',
          ],
          [
            'confiança na pessoa que lhe escreveu',
            'Nilza convenceu a tia por algumas horas, até o posto desmentir.',
          ],
          [
            'vontade de parecer bem informada',
            'Muita gente repassa por isso, mas a última fala aponta outro motivo.',
          ],
          [
            'raiva de quem trabalha na feira',
            'O boato prejudica o vendedor de mel, sem que ela demonstre mágoa dele.',
          ],
        ],
      },
      {
        text: [
          '**Quinta-feira.** Eu já dizia que a professora nova não gosta de mim. Hoje ela leu minha redação para a turma, sem contar de quem era. Riram na parte do cachorro, que era mesmo para rir. Meu primo jura que foi elogio, e ouvi os motivos dele até o sinal tocar. Depois peguei a folha. No fim, a lápis, estava escrito: “Quero conversar com você sobre este texto”. Pronto. Eu não disse?',
          source('Página de diário escrita para este livro.'),
        ],
        q: 'O viés de confirmação favorece aquilo em que já acreditamos. No diário, ele aparece quando o autor:',
        right: [
          'lê um recado duvidoso como prova',
          'O bilhete pode anunciar bronca ou convite. Ele fica com o sentido que combina com a sua ideia.',
        ],
        wrong: [
          [
            'esquece as vezes em que se enganou',
            'É outra face do mesmo viés, mas o diário não fala de enganos antigos.',
          ],
          [
            'pede mais provas a quem discorda dele',
            'O primo discorda, e o autor escuta sem lhe cobrar nada.',
          ],
          [
            'busca a opinião de quem pensa igual',
            'A única opinião que aparece é a do primo, que pensa o contrário.',
          ],
          [
            'para de ler quando acha o que queria',
            'O bilhete estava no fim da folha, e foi até lá que ele leu.',
          ],
        ],
      },
      {
        q: 'A legenda diz que a foto da fila no hospital é de hoje. Para descobrir onde essa imagem já tinha aparecido, faz-se:',
        right: [
          'uma busca reversa',
          'O buscador recebe a própria imagem e mostra por onde ela andou.',
        ],
        wrong: [
          [
            'uma leitura lateral',
            'É sair da página para ver o que outros dizem dela. Ajuda a julgar o site, e não a rastrear a foto.',
          ],
          [
            'uma consulta à fonte primária',
            'O hospital confirma se há fila, mas não conhece o passado da imagem.',
          ],
          [
            'uma leitura do texto inteiro',
            'Serve contra o título que promete demais. A foto pode ser velha num texto bem escrito.',
          ],
          [
            'uma conferência da data',
            'A data mostra quando a página saiu, e não quando a foto foi feita.',
          ],
        ],
      },
      {
        text: [
          'O grupo nasceu com oito compadres que achavam exagerada a proibição da pesca. Para entrar, bastava alguém de dentro dizer: “Esse é dos nossos”. Em um ano éramos cento e dez. Como administrador, apaguei duas mensagens, ambas de venda de celular. Seu Otávio saiu, mas porque trocou de número. Fazíamos piada com tudo, até com os nossos próprios erros. Quando as pesquisadoras mostraram na praia a contagem dos peixes, ficamos de boca aberta. Para nós, aquele assunto estava resolvido.',
          source('Depoimento escrito para este livro.'),
        ],
        q: 'Numa câmara de eco, cada um escuta de volta a própria opinião. Nesse grupo, ela se formou porque:',
        right: [
          'os membros novos chegavam por indicação de amigos',
          'Quem já concordava trazia quem também concordava. O grupo cresceu sem ganhar uma opinião nova.',
        ],
        wrong: [
          [
            'as pessoas que discordavam se cansavam e saíam',
            'É um caminho comum. Ali, a única saída teve outra razão.',
          ],
          [
            'o administrador apagava as opiniões contrárias',
            'Ele apagou mensagens, mas eram propaganda.',
          ],
          [
            'as dúvidas eram recebidas com deboche',
            'O grupo vivia de piadas, sem que elas calassem alguém.',
          ],
          [
            'o aplicativo escondia as mensagens de fora',
            'Isso seria uma bolha de filtros. Quem escolheu, no caso, foram as pessoas.',
          ],
        ],
      },
      {
        text: [
          '**A frase:** “Em dois anos, abrimos catorze poços na zona rural.” (Prefeito de Porto Sabiá)',
          '**O que apuramos:** os catorze poços existem e dão água. Foram cavados nesse período pela associação de moradores, com dinheiro de rifas. A prefeitura promete mais seis para o próximo verão.',
          '**O que ele respondeu:** “O importante é que o povo tem água.”',
          '**Etiqueta:** enganoso',
          source('Checagem de uma cidade inventada, escrita para este livro.'),
        ],
        q: 'Uma agência de checagem mostra o caminho até a etiqueta. Pelo que foi apurado, a frase engana porque:',
        right: [
          'toma para si o trabalho de outros',
          'O número está certo. O engano mora no verbo: quem abriu os poços foram os moradores.',
        ],
        wrong: [
          [
            'conta como prontas as obras prometidas',
            'Há seis poços prometidos, mas eles não entraram nos catorze.',
          ],
          [
            'compara períodos de tamanhos diferentes',
            'A frase fala de um período só, e a apuração o confirma.',
          ],
          ['esconde que o número já foi maior', 'A checagem não traz dados de anos anteriores.'],
          ['soma poços que já não funcionam', 'A agência foi conferir, e todos dão água.'],
        ],
      },
      {
        q: 'Uma página copia as cores e o logotipo de um jornal conhecido, trocando uma letra do endereço, para parecer que é ele. Como se chama esse tipo de conteúdo?',
        right: ['Impostor', 'Ele rouba a credibilidade de outra fonte.'],
        wrong: [
          ['Satírico', 'A sátira avisa que é brincadeira.'],
          ['Manipulado', 'Não se trata de foto ou gravação retocada.'],
          ['Fora de contexto', 'Esse é material autêntico, com a data ou o lugar trocados.'],
          ['Caça-cliques', 'O truque está na marca, e não num título exagerado.'],
        ],
      },
      {
        text: [
          '— Você acredita mesmo que água da chuva de janeiro cura gastrite?',
          '— Na primeira vez, eu ri. Depois ouvi de novo no barbeiro, e minha avó já tinha separado a bacia.',
          '— E foi aí que você bebeu?',
          '— Não. Bebi quando o Romualdo falou na rádio. O homem narrou o gol do título! Com aquela voz, ele não ia dizer bobagem.',
          source('Diálogo escrito para este livro.'),
        ],
        q: 'Vários atalhos do pensamento nos levam a aceitar um boato. O rapaz do diálogo acreditou porque:',
        right: [
          'admirava quem o contou',
          'É o apelo à autoridade: narrar gols não ensina medicina. Sobre gastrite, quem sabe é o posto de saúde.',
        ],
        wrong: [
          [
            'tinha escutado a história muitas vezes',
            'A repetição preparou o terreno, mas ele mesmo diz que ainda não tinha bebido.',
          ],
          [
            'via que todos à sua volta concordavam',
            'O barbeiro e a avó contaram pouco: ele só cedeu diante do rádio.',
          ],
          [
            'já pensava assim antes de ouvir',
            'Seria o viés de confirmação, e a primeira reação dele foi rir.',
          ],
          [
            'temia que a doença piorasse',
            'O medo empurra muita gente para falsas curas. Ele não fala em sentir dor.',
          ],
        ],
      },
      {
        q: 'Na foto verdadeira de uma reunião de ontem, alguém troca, no computador, a frase escrita numa faixa. A imagem circula com a data e o local corretos. Esse conteúdo é:',
        right: ['manipulado', 'Um registro autêntico foi alterado para enganar.'],
        wrong: [
          ['fabricado', 'A foto não foi inventada do zero.'],
          ['impostor', 'Ninguém imitou a marca de um veículo.'],
          ['fora de contexto', 'O dia e o lugar informados estão certos.'],
          ['caça-cliques', 'Não há título prometendo o que o texto não traz.'],
        ],
      },
      {
        text: [
          'Esta é a Nina, de 4 anos, com o ursinho que ela chama de doutor. O doutor de verdade, que atende há trinta anos, já marcou a operação. Falta o dinheiro. A cada mensagem repassada, o aplicativo deposita dez centavos. Ontem ela perguntou à mãe se o ursinho pode entrar junto, para não sentir frio sozinho. Mande para os seus contatos. Não custa nada.',
          source('Boato escrito para este livro.'),
        ],
        q: 'Muitos boatos trocam a prova por uma emoção. Para ser repassado, esse explora principalmente:',
        right: [
          'a compaixão por quem sofre',
          'O ursinho e o frio fazem esquecer a pergunta: desde quando um aplicativo paga por mensagem?',
        ],
        wrong: [
          [
            'a confiança num profissional',
            'O médico aparece sem nome, para dar seriedade, e logo sai de cena.',
          ],
          [
            'o medo de perder um direito',
            'É o truque das mensagens sobre benefícios cortados. Aqui nada é tirado de quem lê.',
          ],
          ['o orgulho de saber primeiro', 'Seria o caso de um “ninguém está mostrando isto”.'],
          [
            'a esperança de ganhar um prêmio',
            'Fala-se em dinheiro, mas ele iria para a operação, e não para quem repassa.',
          ],
        ],
      },
      {
        q: 'Para prejudicar um concorrente, um lojista inventa que a carne dele foi apreendida e publica isso como notícia. O que o lojista produziu?',
        right: ['Desinformação', 'Ele sabe que é falso e quer enganar.'],
        wrong: [
          ['Informação equivocada', 'Equívoco é de quem acredita no que repassa.'],
          ['Exposição maliciosa', 'A má intenção existe, mas a exposição usa fatos verdadeiros.'],
          ['Sátira', 'O texto se apresenta como sério.'],
          ['Opinião', 'Uma apreensão acontece ou não; não é questão de ponto de vista.'],
        ],
      },
    ],
  },
});
