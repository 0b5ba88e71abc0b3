import { heading, list, source, table, topic } from '#book/write.ts';
import { reflect, sequence } from './pieces.ts';

export default topic({
  id: 't12',
  title: 'A vez de cada um',
  skills: ['EF89LP12'],

  reading: [
    list(
      'Fala quem está com a caixa.',
      'Um minuto, e a caixa anda.',
      'Discorde da ideia. O dono dela fica inteiro.',
      'Quer interromper? Peça.',
    ),
    'Essas regras foram escritas, com letra de formiga, numa caixa de fósforos vazia. Janete não quis papel maior. Regra comprida, diz ela, ninguém lembra na hora da raiva.',
    'E raiva havia. Nas Placas mora um galo chamado Sansão, que canta às três e quarenta. Metade da rua pede que ele se mude para o quintal do fundo. A outra metade jura que ele já cantava antes da rua.',

    heading('O que a caixa ensina'),
    'Cada vez de falar é um **turno de fala**. Ele tem começo, dono e **tempo** para acabar. Sem isso, o mais barulhento fica com todos os turnos, e os outros ficam com dor de cabeça.',
    'Às vezes a dúvida não espera. Existe então o **aparte**: “Um aparte?” É uma interrupção curta, e só acontece se quem está com a palavra disser que sim. Pode dizer que não.',

    heading('Discordar sem bicar'),
    'A mesma ideia muda com o **tom**, que é o jeito de dizê-la.',
    table(
      ['Bica a pessoa', 'Responde à ideia'],
      [
        '“Você não entende nada de galo!”',
        '“Vejo de outro modo: ele canta antes de todo mundo acordar.”',
      ],
      ['“Lá vem ela de novo.”', '“Isso já foi dito. Falta saber quem cuidaria dele.”'],
    ),

    heading('O que Janete pode'),
    'Quem modera passa a caixa, avisa o tempo, repete a pergunta quando o galo some da conversa e segura quem atropela os outros. Não escolhe o vencedor, não responde por ninguém e não encurta o minuto de quem a irrita.',
    'Nem o do Sansão, que pediu a palavra duas vezes.',
  ],

  activities: [
    sequence(
      't12-dialogo',
      '🐓 Ponha o debate em ordem',
      'Janete: “Sansão deve mudar de quintal? A caixa começa com Rosilda.”',
      'Rosilda: “Deve, porque canta embaixo da minha janela, e eu durmo tarde…”',
      'Duílio: “Um aparte, Rosilda?”',
      'Rosilda: “Pois não, se for curto.”',
      'Duílio: “É a janela da frente ou a do lado?”',
      'Rosilda: “A do lado. E com isso eu termino.”',
      'Janete: “Obrigada. Agora a caixa é de Duílio, que defende o galo.”',
      'Duílio: “Se é a do lado, podemos mudar o poleiro e deixar o galo.”',
    ),
    reflect(
      't12',
      'O que você faz enquanto o outro fala?',
      'Há quem escute. Há quem prepare a resposta, conte os azulejos ou espere uma brecha para entrar. Quase todo mundo faz um pouco de cada coisa. Repare na próxima conversa: em que momento você parou de ouvir?',
    ),
  ],

  questions: [
    {
      ask: 'Escreva quatro regras de debate que caibam em uma caixa de fósforos.',
      hint: 'Comece pelo problema, e não pela regra. Se na sua turma alguém sempre fala por cima, qual seria a frase mais curta que resolve isso? Troque palavras grandes por ações: “ter respeito” não diz o que fazer com as mãos, a boca ou o relógio. Depois corte mais uma palavra de cada.',
    },
    {
      ask: 'Transforme uma resposta que ataca a pessoa em uma que responde à ideia.',
      hint: 'Tome “Você só diz isso porque é preguiçoso!”. Para consertá-la, pergunte o que o outro tinha defendido. Digamos que fosse começar a faxina mais tarde. A resposta poderia falar do calor, do cansaço ou da hora do almoço. Faça o mesmo com outra frase, e deixe a pessoa de fora.',
    },
    {
      ask: 'Conte uma conversa em que alguém ficou sem a vez e diga que regra ajudaria.',
      hint: 'Pode ter sido numa mesa de família, num jogo ou num trabalho em grupo. Diga quem tentou entrar, como tentou e o que aconteceu. Depois escolha uma regra só. ⚠️ A conversa deve ser sua, e não a do galo. Mude os nomes e deixe de fora o que for particular.',
    },
    {
      ask: 'Quando vale a pena pedir um aparte, e quando é melhor esperar a sua vez?',
      hint: 'Compare duas dúvidas. Na primeira, você não entendeu uma palavra, e o resto da fala depende dela. Na segunda, você tem um exemplo ótimo que derruba tudo. Qual delas estraga se esperar um minuto? Escreva um pedido de aparte que caiba em cinco segundos.',
    },
    {
      ask: 'O que você faria, como moderador, se dois amigos seus quebrassem uma regra?',
      hint: 'Imagine que o juiz de uma corrida de canoas é primo de quem largou antes da hora. Se ele fingir que não viu, o que os outros remadores vão fazer na próxima largada? Pense também no tom: dá para aplicar uma regra sem envergonhar ninguém. Escreva a frase que você diria.',
    },
    {
      ask: 'Em que momento você costuma parar de ouvir, e o que pode trazê-lo de volta?',
      hint: 'Volte à caixa de reflexão deste tema e observe uma conversa de hoje. O ouvido foi embora por causa de uma palavra, do tamanho da fala ou de uma ideia que você queria dizer logo? Para cada caso há um truque. Quem tem medo de esquecer a própria ideia, por exemplo, pode anotá-la.',
    },
  ],

  quiz: {
    id: 't12quiz',
    label: 'Regras do debate e informação conferida',
    questions: [
      {
        text: [
          '“O galo fica, e explico em três pontos. O primeiro tem quatro partes.” *(Vinte minutos depois.)* “Termino aqui a segunda parte do primeiro ponto e agradeço ao Fabrício, que trouxe o jantar. A terceira parte é rápida: começa em 1962, com o avô do galo.”',
          source('Fala de debate, escrita para este livro.'),
        ],
        q: 'De que regra esse debate está precisando?',
        right: [
          'cada um fala por um minuto e passa a vez',
          'No ritmo dele, o terceiro ponto chega com o café da manhã. Turno de fala precisa de fim.',
        ],
        wrong: [
          [
            'cada um responde à ideia, e não à pessoa',
            'Ele não ataca ninguém, e até agradece o jantar.',
          ],
          [
            'cada um diz de onde tirou a informação',
            'O ano de 1962 pede uma fonte. Quem ouve tem um problema maior, e é o relógio.',
          ],
          [
            'cada um fica na pergunta que foi combinada',
            'Até o avô é da família do galo. O assunto é o mesmo há vinte minutos.',
          ],
          [
            'cada um pede licença antes de interromper',
            'Ninguém o interrompeu. Talvez fosse uma boa hora.',
          ],
        ],
      },
      {
        text: [
          '— … por isso o poleiro ficaria ali, junto da caixa-d’água, e…',
          '— Graziela, você me empresta dez segundos?',
          '— Empresto nove.',
          '— A caixa-d’água é de metal. Ele vai cantar em dobro.',
          '— Devolva os meus nove segundos. Como eu dizia, longe da caixa-d’água…',
          source('Trecho de debate escrito para este livro.'),
        ],
        q: 'A pergunta “você me empresta dez segundos?” serviu para',
        right: [
          'pedir um aparte no meio da fala dela',
          'Ele quis entrar por um instante, pediu, e ela deixou. Depois a palavra voltou à dona.',
        ],
        wrong: [
          [
            'trocar a vez dele pela vez dela',
            'Ele devolveu a palavra logo em seguida. A vez continuou sendo de Graziela.',
          ],
          [
            'avisar que o minuto dela tinha acabado',
            'Quem avisa o tempo é a moderação. Ela ainda tinha o que dizer, e disse.',
          ],
          [
            'reclamar de que ela falava demais',
            'O pedido é gentil, e o que vem depois é uma informação sobre o metal.',
          ],
          [
            'mostrar que ele já concordava com ela',
            'Ele via um defeito no plano, e ela mudou o poleiro de lugar por causa disso.',
          ],
        ],
      },
      {
        q: 'O guarda do parque conta a todos que há um jacaré na lagoa. Quem pode confirmar isso sem depender dele?',
        right: [
          'a remadora, que desviou do bicho ontem',
          'Ela chegou à informação por um caminho próprio, e com remo. É uma fonte independente.',
        ],
        wrong: [
          [
            'a professora, que copiou o aviso do portão',
            'Quem escreveu o aviso foi o guarda. A cópia repete a palavra dele.',
          ],
          [
            'o pipoqueiro, que vê o guarda todos os dias',
            'Ver o guarda não é ver o jacaré. Tudo o que ele sabe veio da mesma boca.',
          ],
          [
            'o jornaleiro, que imprimiu o alerta do parque',
            'O alerta impresso parece mais sério, mas nasceu na mesma guarita.',
          ],
          [
            'a menina, que desenhou o bicho na guarita',
            'Ela desenhou o que o guarda lhe contou. Ficou bonito, e continua sendo uma fonte só.',
          ],
        ],
      },
      {
        text: [
          '— O galo acorda a rua inteira.',
          '— E o sino da igreja?',
          '— Falando em igreja, quem faz o bolo da quermesse?',
          '— Eu, se alguém trouxer os ovos.',
          '— De fubá ou de macaxeira?',
          '— Quem quer de macaxeira levante a mão!',
          '*(Cinco mãos. Falta meio minuto para Rosilda.)*',
          source('Trecho de debate escrito para este livro.'),
        ],
        q: 'O que a moderadora desse debate deve fazer agora?',
        right: [
          'repetir a pergunta que estão discutindo',
          'O galo sumiu da conversa na terceira fala. É hora de chamá-lo de volta.',
        ],
        wrong: [
          [
            'avisar que o tempo de Rosilda acabou',
            'Ainda falta meio minuto. E ele será do bolo, se ninguém agir.',
          ],
          [
            'dar a palavra a quem levantou a mão',
            'As cinco mãos votaram no bolo de macaxeira. Ninguém ali pediu a vez.',
          ],
          [
            'cobrar a fonte de uma informação',
            'A frase sobre a rua inteira poderia ser conferida. Antes, é preciso voltar a ela.',
          ],
          [
            'pedir que falem com mais respeito',
            'A conversa está até simpática demais. O que falta é o assunto.',
          ],
        ],
      },
      {
        text: [
          '— O galo deve ficar. Sem ele, o padeiro perderia a hora.',
          '— Gosto do Sansão, e a senhora falou com muita calma. O padeiro me disse a mesma coisa. Só que agora estamos escolhendo quem marca o tempo. A senhora repete isso às cinco, quando o debate começar?',
          source('Trecho de debate escrito para este livro.'),
        ],
        q: 'Em sua resposta, a segunda pessoa discorda',
        right: [
          'do momento em que surgiu a ideia',
          'O debate ainda nem começou. Às cinco, a mesma frase será bem-vinda.',
        ],
        wrong: [
          [
            'da razão que sustenta a ideia',
            'O padeiro disse a mesma coisa: a razão até ganhou um reforço.',
          ],
          ['do tom usado para dizer a ideia', 'O tom recebeu um elogio: “com muita calma”.'],
          ['da pessoa que defendeu a ideia', 'Ela é tratada com respeito do começo ao fim.'],
          ['da fonte de onde saiu a ideia', 'O padeiro foi ouvido, e ninguém duvidou dele.'],
        ],
      },
      {
        text: [
          '“Amanhã, eclipse às 15h. Clube dos Astros.” Betina leu o cartaz duas vezes. Tinha data, assinatura e um Saturno de purpurina. Ela foi à biblioteca e abriu o calendário do céu: nada para amanhã. Foi à papelaria e perguntou quem comprava purpurina. O Clube dos Astros era uma banda. Eclipse era a música nova.',
          source('Cena escrita para este livro.'),
        ],
        q: 'O que Betina fez para conferir a informação?',
        right: [
          'saiu do cartaz e foi perguntar por fora',
          'Biblioteca e papelaria contaram o que o cartaz calava. Isso é leitura lateral.',
        ],
        wrong: [
          [
            'releu o cartaz até achar uma contradição',
            'Ela o leu duas vezes, e ele continuou parecendo verdadeiro.',
          ],
          [
            'procurou no cartaz o nome de um autor',
            'O nome estava lá. Faltava saber quem era o Clube dos Astros.',
          ],
          [
            'contou quantas pessoas acreditavam nele',
            'Ela falou com poucas pessoas, e não perguntou se acreditavam.',
          ],
          [
            'esperou o dia seguinte para olhar o céu',
            'Seria uma prova e tanto. Ela descobriu antes.',
          ],
        ],
      },
      {
        text: [
          'Há três filhotes de coruja dentro da tuba da banda. Quem conta é dona Aracy, que mora em frente ao coreto e os viu pela janela, na terça-feira à noite, com os próprios óculos. Segundo ela, um dos três já desafina.',
          source('Nota de jornal, escrita para este livro.'),
        ],
        q: 'Antes de levar essa notícia a um debate, ainda é preciso descobrir',
        right: [
          'que outra pessoa confirma o caso',
          'Dona Aracy é uma boa testemunha, e é uma só. O dono da tuba poderia ajudar.',
        ],
        wrong: [
          [
            'de quem o jornal ouviu o caso',
            'A nota diz o nome dela e até onde mora. A autoria está clara.',
          ],
          [
            'como a testemunha soube do caso',
            'Ela viu pela janela, de óculos. Não ouviu de ninguém.',
          ],
          [
            'quando a testemunha soube do caso',
            'Foi na terça-feira, à noite, hora em que as corujas aparecem.',
          ],
          ['em que lugar aconteceu o caso', 'Dentro da tuba, no coreto. Mais exato, impossível.'],
        ],
      },
      {
        text: [
          'Combinado: um minuto por fala, e fala quem pede a palavra. Irani, observadora, anotou:',
          table(
            ['Quem', 'Pediu a palavra', 'Falou'],
            ['Rosilda', '3 vezes', '3 vezes'],
            ['Caíque', '4 vezes', '3 vezes'],
            ['Duílio', '2 vezes', '2 vezes'],
            ['Fabrício', 'nenhuma vez', '6 vezes'],
          ),
          source('Ficha escrita para este livro.'),
        ],
        q: 'Os números dessa ficha mostram que',
        right: [
          'uma das pessoas falou sem ter a vez',
          'Fabrício nunca pediu a palavra e falou mais que todos. Ele entrou na vez dos outros.',
        ],
        wrong: [
          [
            'um dos lados falou mais do que o outro',
            'A ficha conta pessoas. De que lado cada uma estava, ela não diz.',
          ],
          [
            'uma das pessoas ficou sem falar',
            'Caíque pediu quatro vezes e falou três. É injusto, mas calado ele não ficou.',
          ],
          ['uma das falas passou de um minuto', 'Irani contou as falas e não mediu nenhuma.'],
          [
            'uma das regras mudou durante o debate',
            'A regra continuou igual. Fabrício é que passou por cima dela.',
          ],
        ],
      },
      {
        text: [
          'A feira vai mudar de rua? O peixeiro leu a placa da praça: muda na terça. A florista ligou para a prefeitura: muda em agosto. O afiador ouviu o rádio: muda só a barraca dele. A moça dos ovos perguntou ao fiscal: quem muda é a rua, de nome. Rudá escreveu “quatro fontes sérias” e ficou olhando para o papel.',
          source('Cena escrita para este livro.'),
        ],
        q: 'Por que essas quatro confirmações valem menos do que pareciam?',
        right: [
          'porque cada pessoa contou de um jeito',
          'Terça, agosto, uma barraca, um nome: são quatro notícias, e nenhuma confirma a outra.',
        ],
        wrong: [
          [
            'porque saíram todas da mesma conversa',
            'Placa, telefone, rádio e fiscal: cada uma soube por um caminho.',
          ],
          [
            'porque faltava o nome de quem contou',
            'Rudá sabe com quem falou e onde cada um se informou.',
          ],
          [
            'porque vinham de pessoas pouco sérias',
            'Todas foram se informar. Gente séria também entende coisas diferentes.',
          ],
          ['porque a notícia já era velha na feira', 'Tudo ali ainda vai acontecer, se acontecer.'],
        ],
      },
      {
        text: [
          'A caixa está com Duílio, que tem quarenta segundos. O que ele pensava sobre o galo já foi dito duas vezes. Só lhe vem à cabeça uma história de patos, que escutou no banco. Ao lado dele, uma senhora que pesquisa o canto das aves ergue a mão desde as quatro horas.',
          source('Cena escrita para este livro.'),
        ],
        q: 'Com que frase Duílio ajuda mais o debate nesse momento?',
        right: [
          '“Passo a vez a quem já estudou os galos”',
          'Ele não tem nada de novo, e a pesquisadora espera há muito tempo. Ceder a vez também é participar.',
        ],
        wrong: [
          [
            '“Ouvi isto numa fila e ainda não conferi”',
            'É honesto, mas a história é de patos. O debate continuaria parado.',
          ],
          [
            '“Peço um aparte para contar uma novidade”',
            'A vez já é dele. Aparte se pede durante a fala de outra pessoa.',
          ],
          [
            '“Volto à pergunta, que era sobre o galo”',
            'Ninguém saiu da pergunta, e a resposta dele já foi dada duas vezes.',
          ],
          [
            '“Um conhecido que entende disso garante”',
            'Quem entende disso está ali, de mão erguida, e pode falar por si.',
          ],
        ],
      },
    ],
  },
});
