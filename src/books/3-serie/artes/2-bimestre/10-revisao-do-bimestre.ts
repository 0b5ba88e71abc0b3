/*
 * Assembles the closing review topic of the term as one default export of nested data. The reading
 * starts from a packing list that works as a memory test, continues with a map of the term's
 * blocks, and ends on presenting a work, giving feedback and assessing oneself. The script
 * activity turns that last part into a timed talk, while the open questions and quiz draw on the
 * whole term. Several parts lean on each other's wording and order, above all the packing list,
 * the drawing described after it and the text that speaks of a tenth box.
 */
import {
  accordion,
  callout,
  figure,
  heading,
  list,
  picker,
  pictures,
  source,
  table,
  topic,
} from '#book/write.ts';
import { script } from './activities/script/record.ts';

/**
 * In each script plan the shares add up to 1, so the steps fill the chosen time: 0.2 + 0.3 + 0.25
 * + 0.15 + 0.1, or 0.2 + 0.3 + 0.25 + 0.25. The second plan drops the artist step and gives its
 * 0.15 to the ending, which grows from 0.1 to 0.25. Of ten minutes, the ending's share is
 * therefore one minute or two and a half. Changing one share means rebalancing the others. The
 * table's nine rows follow its header in the same order as the boxes in the figure's alt text, and
 * firstOpen is false because students should recall each block before opening its card.
 */
export default topic({
  id: 'b5t2',
  title: 'Revisão do Bimestre',
  skills: ['EM13LGG202', 'EM13LGG604'],

  reading: [
    table(
      ['Caixa', 'O que vai dentro'],
      ['1', 'Nove cortinas numa só. Dobrar pelas emendas.'],
      ['2', 'Um espelho em sete pedaços. **Não colar.**'],
      ['3', 'Três baldes, três etiquetas. Conferir qual é de qual.'],
      ['4', 'Uma moldura que já esteve vazia.'],
      ['5', 'Uma lanterna. A goteira fica.'],
      ['6', 'Uma cadeira que alguém desparafusou.'],
      ['7', 'Uma bacia com água. Perguntar a Gervásio se é lixo.'],
      ['8', 'Um tambor. Avisar o carregador de que ele responde.'],
      ['9', 'Um caderno, quase todo riscado.'],
    ),
    source('Lista de Zuila para a desmontagem, na última noite.'),
    'Acabou a temporada. O cenário volta para São João del-Rei, e cada coisa tem a sua caixa. Cada caixa é também um tópico deste livro. Cubra a lista com a mão, olhe o desenho e diga, para cada número, **uma ideia e um artista**. Onde você ficar mudo, volte ao tópico. Lembrar com esforço ensina mais do que reler tudo com sono.',
    figure('10-caixas.svg', {
      alt: 'Nove caixas de madeira, cada uma com um desenho: uma cortina de retalhos, um espelho rachado, um balde com etiqueta, uma moldura vazia, uma lanterna acesa, uma cadeira, uma bacia com gelo, um tambor e um caderno riscado. Embaixo, a décima caixa está aberta e vazia.',
      caption: 'Nove já têm dono. O que você põe na décima?',
    }),
    picker('mapa-bimestre', {
      title: 'Mapa do bimestre',
      instruction: 'Tente contar o bloco em voz alta antes de abrir cada cartão.',
      firstOpen: false,
      items: [
        {
          emoji: '🎨',
          title: 'Bloco I · Rupturas da Arte',
          text: '**Arte pós-moderna, vanguardas e ready-made.** O que muda quando os pedaços se encontram, quando um costume racha, quando um objeto sai do lugar. Com Rauschenberg e Cildo Meireles, Hannah Höch e Maria Martins, Duchamp e Nelson Leirner.',
        },
        {
          emoji: '✊',
          title: 'Bloco II · Arte e Direitos',
          text: '**Direitos humanos, raça e gênero.** Quem está na parede, e quem decidiu. Com as Guerrilla Girls e os seus números, os retratos de Dalton Paula, a terra do MAHKU e os pais de joelhos de Käthe Kollwitz.',
        },
        {
          emoji: '🎭',
          title: 'Bloco III · O Espaço é o Palco',
          text: '**Teatro ambiental, teatro do oprimido e performance.** A cena sai da caixa, a plateia sai da cadeira, e a personagem sai de cena. Com o Teatro da Vertigem, Augusto Boal, Lygia Pape e Tehching Hsieh.',
        },
        {
          emoji: '🥁',
          title: 'Bloco IV · Dança e Identidade',
          text: '**Danças do Acre, memória e resistência.** O que veio na viagem, o que já estava aqui e o que nasceu do encontro. Com a marujada, o baque dos seringueiros, o Jabuti-Bumbá e as danças do povo Yawanawá.',
        },
      ],
    }),

    heading('A décima caixa'),
    'A última é a da sua obra, e ela não se fecha sem plateia. Apresentar não é pedir desculpas por ela, nem explicar tudo antes que alguém veja. Mostre primeiro. Conte depois uma coisa que deu errado: é quando as pessoas largam o celular.',
    'Quem assistiu faz a **devolutiva**. Compare três:',
    list(
      '“Que lindo!”',
      '“Não entendi nada.”',
      '“Vi uma torneira e uma teia. Achei que a casa estava abandonada. Era isso?”',
    ),
    'As duas primeiras são sinceras, e não há o que fazer com elas. A terceira **descreve, interpreta e pergunta**. Com ela, a artista descobre que falta à torneira alguma coisa de escola.',

    heading('Olhar para o que se fez'),
    'Na **autoavaliação** cabem cinco coisas: um acerto, com a prova dele; um defeito; o que você mudou no caminho; o próximo passo; e os **créditos**, que são os nomes de quem ajudou. “Gostei muito de fazer” pode ir também, no fim, como a cereja.',
    callout(
      'Se a voz tremer',
      'Pode-se apresentar sentado, em dupla, lendo, ou com a obra na mão e três frases num papel. Respirar conta como pausa dramática. Ninguém precisa mostrar o rosto numa gravação.',
    ),
    pictures('Veja um cenário sendo desmontado', 'desmontagem de cenário de teatro bastidores'),
    accordion({
      'Saiba mais: de trás para a frente': [
        'Numa desmontagem, costuma sair primeiro o que entrou por último. Quem olha com atenção assiste à montagem ao contrário e entende por que cada peça estava ali.',
        'Serve para estudar. Comece pela sua obra e pergunte de que tópico ela precisou. Depois, de que tópico esse precisou. Com sorte, você termina numa cortina.',
      ],
    }),
    'Uma semana depois, Wilmar telefonou de São João del-Rei. Tinha aberto as caixas, e faltava um balde. Zuila disse que não sabia de nada. Havia uma luz acesa em cima dele.',
  ],

  activities: [
    script('roteiro', {
      title: 'Roteiro da apresentação',
      instruction: 'Escolha quanto tempo você tem. O roteiro reparte os minutos.',
      minutes: [3, 5, 8, 10],
      plans: [
        {
          label: 'Com a ligação a um artista',
          steps: [
            { share: 0.2, text: 'Apresente a causa e por que ela importa para você.' },
            { share: 0.3, text: 'Mostre ou descreva a obra e a linguagem artística escolhida.' },
            { share: 0.25, text: 'Conte o processo de criação: o que testou, o que mudou.' },
            { share: 0.15, text: 'Relacione sua obra com um artista ou movimento do bimestre.' },
            { share: 0.1, text: 'Finalize com uma autoavaliação sincera.' },
          ],
        },
        {
          label: 'Sem essa ligação',
          steps: [
            { share: 0.2, text: 'Apresente a causa e por que ela importa para você.' },
            { share: 0.3, text: 'Mostre ou descreva a obra e a linguagem artística escolhida.' },
            { share: 0.25, text: 'Conte o processo de criação: o que testou, o que mudou.' },
            {
              share: 0.25,
              text: 'Finalize com uma autoavaliação sincera sobre causa, processo e resultado.',
            },
          ],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escolha três caixas da lista de Zuila e invente uma peça de cinco linhas em que os três objetos apareçam.',
      hint: 'Deixe que um dos objetos crie o problema, o segundo o piore e o terceiro o resolva mal. Com uma chave, um bolo e um guarda-chuva, por exemplo, alguém se tranca do lado de fora, na chuva, e o bolo fica lá dentro com o cachorro. Depois escreva ao lado de cada objeto o tópico de onde ele veio.',
    },
    {
      ask: 'Escreva a primeira frase da sua apresentação. Ela não pode começar por “A minha obra fala de”.',
      hint: 'Comece pela coisa, e não pelo assunto. Quem fez um trabalho sobre a solidão dos vigias pode abrir assim: “São quatro da manhã, e o rádio é o único que fala”. Escreva três aberturas, uma com hora, uma com objeto e uma com pergunta. Leia-as em voz alta e fique com a que lhe dá vontade de continuar.',
    },
    {
      ask: 'Transforme “Ficou legal” numa devolutiva que ajude. Use uma obra de um colega ou uma deste livro.',
      hint: 'Finja que descreve a obra por telefone. “Há um sapato no alto de uma escada, virado para a parede” já dá ao artista uma notícia: foi isso que você viu. Diga então o que imaginou e faça uma pergunta que só ele possa responder. O elogio pode ficar, se vier com um motivo.',
    },
    {
      ask: 'Que artista do bimestre mais discutiria com a sua obra? Escreva quatro falas dessa conversa.',
      hint: 'Uma boa discussão precisa de um ponto em comum. Diante de um boneco de neve de algodão, um escultor perguntaria pelo peso, e um cozinheiro, pelo cheiro. Que pergunta faria o seu artista, pelo que ele mesmo fez? Não o deixe ganhar depressa. A última fala pode ser de quem passa e só quer ver melhor.',
    },
    {
      ask: 'Sua obra vai para uma caixa e será aberta daqui a vinte anos. O que escrever na tampa?',
      hint: 'Quem abrir não terá estado lá. Numa caixa de fantasias, “não lavar: a mancha é do segundo ato” vale mais do que “roupas”. Pense no que se estraga, no que se perde sem explicação e no que é melhor que a pessoa descubra sozinha. Três linhas bastam, e uma delas pode ser um aviso.',
    },
    {
      ask: 'Qual foi o melhor erro do seu processo? Conte o que ele mudou na obra.',
      hint: 'Um erro bom é o que abriu uma porta. O padeiro que esqueceu a massa no calor achou o pão mais macio, e teve de descobrir por quê. Volte aos seus rascunhos e procure uma coisa torta que ficou. Conte em ordem: o que você queria, o que aconteceu, o que decidiu fazer com aquilo.',
    },
  ],

  quiz: {
    label: 'Revisão do Bimestre',
    questions: [
      {
        text: [
          'A placa “CUIDADO COM O CÃO” passou oito anos no portão de Eudes. O cão, que só sabia dormir, morreu em janeiro. Em março, Eudes tirou a placa, sem limpá-la, e a pregou na exposição da escola, à altura em que ficava a cabeça dele. As letras já eram tortas. A ferrugem, por acaso, tinha escorrido da última palavra. Ninguém passava depressa.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'O que Eudes fez para que a placa virasse uma obra foi',
        right: [
          'mudar um objeto de lugar',
          'Do portão para a parede: é o deslocamento do ready-made.',
        ],
        wrong: [
          ['entregar a forma ao acaso', 'O acaso fez a ferrugem, anos antes da obra.'],
          ['entortar a forma pela emoção', 'As letras eram tortas desde o portão.'],
          ['juntar pedaços de várias coisas', 'Há uma placa, e nada foi colado nela.'],
          [
            'trocar o objeto por uma instrução',
            'A frase dá uma ordem, mas a placa está lá, inteira.',
          ],
        ],
      },
      {
        q: 'Uma pintora quer mostrar, com a precisão de uma fotografia, uma escada que sai da xícara e um peixe que dorme nela. A vanguarda mais próxima é o',
        right: ['surrealismo', 'Ele pinta o sonho com toda a nitidez.'],
        wrong: [
          ['cubismo', 'Ele mostraria vários lados da xícara ao mesmo tempo.'],
          ['futurismo', 'O peixe teria de estar com muita pressa.'],
          ['dadaísmo', 'Ela escolheu cada detalhe. Os dadaístas sorteariam.'],
          ['expressionismo', 'Aí a forma se deformaria, e a dela é precisa.'],
        ],
      },
      {
        text: [
          'Na parede do centro comunitário há 365 pregos. De 41 deles pende uma fita branca. “É um calendário”, explicou Sandoval ao vigia. “Fita é dia em que houve médico no posto.” O vigia achou bonito e ficou olhando para agosto. Sandoval não escreveu frase, não pintou rosto e deixou um caderno com as datas, para quem duvidasse.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'Para denunciar, a obra de Sandoval se apoia sobretudo',
        right: ['na contagem', 'Pregos e fitas fazem a conta diante de quem passa.'],
        wrong: [
          ['na ironia', 'Não há elogio fingido. O calendário fala sério.'],
          ['na homenagem', 'As fitas são bonitas e não lembram ninguém.'],
          ['no retrato', 'Nenhum rosto, nem o do médico.'],
          ['no silêncio', 'Ele cala as frases, e a parede inteira responde com números.'],
        ],
      },
      {
        text: [
          'No teatro, acabávamos em doze minutos, com o coração na boca, porque às oito fechavam a cortina. Vicência propôs a fila do posto, às cinco da manhã. A cidade é pequena: encontramos ali a nossa plateia de sempre, só que de pé. A peça é sobre um ciúme antigo e não tem nada com posto. Uma ambulância levou metade do texto. Mas ninguém ia a lugar nenhum. A carta foi lida até o fim, e o marido esperou a fila andar duas vezes antes de responder.',
          source('Diário de um grupo, escrito para este livro.'),
        ],
        q: 'O que a cena ganhou ao ir para a fila foi',
        right: ['um ritmo mais calmo', 'Sem cortina às oito, a carta e o marido puderam demorar.'],
        wrong: [
          ['um público novo', 'São os mesmos de sempre, agora de pé.'],
          ['um som melhor', 'Metade do texto foi embora com a ambulância.'],
          ['um sentido novo', 'Seria assim, se a peça falasse de espera ou de doença.'],
          ['um cenário pronto', 'A fila não combina com um ciúme antigo.'],
        ],
      },
      {
        text: [
          'Rubenita quer estudar à noite. Comprou o caderno e ensaiou a frase. Na porta da escola, um raio apaga a rua inteira. Ela espera duas horas ao lado de três colegas, que também não sabem o que fazer. Podia bater na casa da diretora, ali em frente, e chega a levantar a mão. Abaixa-a. No dia seguinte, a vaga é de outra pessoa. Cortina.',
          source('Resumo de uma cena, escrito para este livro.'),
        ],
        q: 'Para servir a um teatro-fórum, ainda falta a essa cena',
        right: ['alguém que impeça', 'Um raio não é opressor: não há como discutir com ele.'],
        wrong: [
          ['alguém que deseje', 'Rubenita tem até o caderno.'],
          ['alguém por perto', 'São três colegas, todos sem saber o que fazer.'],
          ['um final infeliz', 'A vaga se perdeu.'],
          ['um momento de escolha', 'A mão levantada diante da porta é um ótimo momento.'],
        ],
      },
      {
        q: 'Numa praça, trinta colegas enfiam a cabeça nas aberturas de um só lençol e tentam atravessá-la juntos. A ação é uma homenagem a',
        right: ['Lygia Pape', 'Em 1968, ela ligou muitas pessoas com um único pano.'],
        wrong: [
          ['Marina Abramović', 'Ela ofereceu uma cadeira e um olhar por vez.'],
          ['Tehching Hsieh', 'O companheiro dele era um relógio de ponto.'],
          ['Eleonora Fabião', 'Ela levou para a rua cadeiras e conversa.'],
          ['Sol LeWitt', 'Ele escrevia instruções para desenhar em paredes.'],
        ],
      },
      {
        text: [
          'Em maio, Petronília avisou que neste ano não haveria dança. Em julho, o sobrinho que veio de longe pediu para aprender os passos. Não. Em agosto fez um ano que o compadre Ladislau morreu, e acenderam uma vela, sem música. Em setembro, a porta do paiol já não fechava. Petronília mandou varrer o terreiro e esticar o couro do tambor. O sobrinho aprendeu naquela noite.',
          source('Conto escrito para este livro.'),
        ],
        q: 'Para Petronília, a dança é um modo de',
        right: ['festejar a colheita', 'O paiol cheio foi o único convite que ela aceitou.'],
        wrong: [
          ['receber um parente', 'O sobrinho chegou em julho, e ela disse não.'],
          ['lembrar um morto', 'Para o compadre houve vela, e nenhum tambor.'],
          ['ensinar um jovem', 'Ele aprendeu de passagem, porque a festa já existia.'],
          ['cumprir um calendário', 'De maio a setembro, ela não obedeceu a data nenhuma.'],
        ],
      },
      {
        text: [
          '— É pela calçada da escola, e disso ninguém sai.',
          '— E quem tem de ver é quem estaciona em cima dela.',
          '— Colagem, então. Eu trago as revistas.',
          '— No centro vai o buraco.',
          '— No centro vai a dona Deolinda.',
          '— Que dona Deolinda?',
          '— A que está dentro do buraco!',
          '— No meu não há ninguém dentro.',
          '(*Silêncio. Florêncio aponta um lápis.*)',
          source('Conversa escrita para este livro.'),
        ],
        q: 'O próximo passo desse grupo é',
        right: ['fazer um esboço', 'Cada um vê uma obra diferente. No papel, vão poder comparar.'],
        wrong: [
          ['delimitar a causa', 'É a calçada da escola, “e disso ninguém sai”.'],
          ['definir o público', 'São os que estacionam em cima dela.'],
          ['escolher a linguagem', 'Será colagem, e as revistas já têm quem as traga.'],
          ['testar com alguém', 'Ainda não há o que mostrar.'],
        ],
      },
      {
        text: [
          'A minha porta funcionou: três pessoas se abaixaram para olhar pela fechadura, e uma levou um susto. A luz estava fraca, e quase não se via a chave. No começo havia uma janela, mas ninguém espia por uma janela aberta. Da próxima vez, testo com a sala cheia. A porta pesa oitenta quilos e chegou ao segundo andar às sete da manhã. Eu estava com o braço engessado.',
          source('Autoavaliação escrita para este livro.'),
        ],
        q: 'O que falta nessa autoavaliação?',
        right: ['Os créditos', 'Oitenta quilos não sobem sozinhos. Quem carregou tem nome.'],
        wrong: [
          ['O acerto', 'Três pessoas se abaixaram, e essa é a prova.'],
          ['O defeito', 'A luz fraca escondia a chave.'],
          ['A mudança', 'A janela do começo virou porta.'],
          ['O próximo passo', 'Testar com a sala cheia.'],
        ],
      },
      {
        text: [
          '**Bloco I.** Uma colher presa ao teto. Título: *Ainda não*.',
          '**Bloco II.** Onze aventais de merendeiras, cada um com nome e data.',
          '**Bloco III.** Uma cena em que o público descasca batatas com o elenco.',
          '**Bloco IV.** Uma roda que bate o ritmo em latas de leite.',
          '**Bloco V.** A maquete de uma praça, feita com caixas de remédio.',
          source('Programa de uma mostra, escrito para este livro.'),
        ],
        q: 'O que essas cinco obras têm em comum?',
        right: [
          'Usam coisas de todo dia.',
          'Da colher à caixa de remédio, tudo veio de uma prateleira.',
        ],
        wrong: [
          ['Falam de comida.', 'A praça de caixas de remédio estraga o almoço.'],
          ['Pedem a ajuda do público.', 'Isso vale para as batatas, e talvez para a roda.'],
          ['Homenageiam um trabalho.', 'Os aventais, sim. A colher não homenageia ninguém.'],
          ['Misturam várias linguagens.', 'A colher e a maquete se contentam com uma.'],
        ],
      },
    ],
  },
});
