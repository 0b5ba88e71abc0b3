/*
 * Composes a lesson on taking turns in a debate, told through rules written on a matchbox and a
 * street divided over a rooster that crows before dawn. The rules come first, as a bare list, and
 * the paragraphs after it explain where they came from and name the ideas behind them: turn, time,
 * aside and tone. The rooster's case returns in an activity where a debate is put in order, while
 * a reflection box prepares the last open question. The quiz then widens the subject from debate
 * rules to checking information, so its passages also deal with witnesses, posters and news.
 */
import { heading, list, source, table, topic } from '#book/write.ts';
import { dialogue, reflect } from './pieces.ts';

/**
 * The dialogue lines stand in the order the debate makes sense, and each clue needs the one
 * before: Rosilda says the side window, then Duílio proposes moving the perch. Shuffling them here
 * would break that chain. As in t10, the quiz key pairs by position, ten letters for ten questions
 * with five options, so both change together. The question with the bell table needs all its rows:
 * one minute before coffee and three after, for everyone who spoke, shows a changed rule, while
 * Duílio's “não falou” followed by three minutes rules out the option that someone never spoke.
 */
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
    dialogue(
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
    key: 'EABCEDADCB',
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
          '— Por isso o poleiro ficaria longe da caixa-d’água. Perto dela, o galo canta em dobro, e…',
          '— Um aparte, Graziela?',
          '— Dez segundos.',
          '— Eu trouxe um discurso inteiro contra o seu poleiro. Agora vou embrulhar o pão com ele. Pode continuar.',
          source('Trecho de debate escrito para este livro.'),
        ],
        q: 'O aparte, nesse trecho, serviu para',
        right: [
          'avisar que tinha mudado de opinião',
          'O discurso contra o poleiro virou papel de pão. Ele agora está com Graziela.',
        ],
        wrong: [
          [
            'corrigir um engano da colega',
            'Ele tinha muito a corrigir, até ouvi-la falar da caixa-d’água.',
          ],
          ['lembrar o tempo que restava', 'Os dez segundos são dele. Quem os deu foi Graziela.'],
          ['acrescentar um dado que faltava', 'A caixa-d’água já estava na fala dela.'],
          ['perguntar o que ela quis dizer', 'A única pergunta é o pedido para falar.'],
        ],
      },
      {
        text: [
          'O guarda anunciou no portão que há um jacaré na lagoa. A professora copiou o aviso dele. O pipoqueiro, que o ouviu às sete, contou à remadora, e ela nem tirou o barco. A menina leu a cópia e desenhou o bicho de boné. Às nove, o jornaleiro chegou pelos fundos, molhado e sem um sapato: “De quem é aquilo?”',
          source('Cena escrita para este livro.'),
        ],
        q: 'Quem pode confirmar o jacaré sem depender do guarda?',
        right: [
          'o jornaleiro',
          'Ele entrou pelos fundos, não leu aviso nenhum e perdeu um sapato. É uma fonte independente.',
        ],
        wrong: [
          ['a professora', 'Ela copiou o aviso. A cópia repete a palavra do guarda.'],
          ['o pipoqueiro', 'Ele ouviu a história no portão, da boca do guarda.'],
          ['a remadora', 'Ela conhece a lagoa, mas hoje nem entrou nela. Soube pelo pipoqueiro.'],
          ['a menina', 'Ela desenhou o que leu na cópia, e a cópia veio do guarda.'],
        ],
      },
      {
        text: [
          '**Pergunta:** o galo deve dormir na garagem? **Rosilda:** sim, pelo sossego; ela e a vizinha contaram nove cantos por noite. Um minuto. **Athos:** não, pelo calor; leu o termômetro de lá. Um minuto. **Rosilda:** elogia o termômetro e quer falar de novo. **Deise:** de mão erguida desde o começo; já trocou de braço duas vezes.',
          source('Anotações de uma observadora, escritas para este livro.'),
        ],
        q: 'O que a moderadora desse debate deve fazer agora?',
        right: [
          'dar a palavra a quem não falou',
          'Rosilda já teve a sua vez. Deise ainda espera a primeira, e os braços dela também.',
        ],
        wrong: [
          [
            'avisar que o tempo da fala acabou',
            'As duas falas couberam no minuto. Agora ninguém está com a palavra.',
          ],
          [
            'repetir a pergunta em discussão',
            'O sossego e o calor são razões sobre a garagem. O assunto não fugiu.',
          ],
          [
            'cobrar a fonte de uma informação',
            'Os cantos foram contados, e o termômetro, lido. Cada um disse como sabe.',
          ],
          ['pedir mais respeito nas falas', 'Até o termômetro recebeu um elogio.'],
        ],
      },
      {
        text: [
          '— O GALO FICA! SEM ELE, O PADEIRO PERDE A HORA!',
          '— Também quero que ele fique, e pelo mesmo padeiro. Ele me contou isso hoje cedo. Pode continuar, que a vez é sua. Mas em minúsculas: o galo está dormindo ali na janela.',
          source('Trecho de debate escrito para este livro.'),
        ],
        q: 'Em sua resposta, a segunda pessoa discorda',
        right: [
          'do tom usado para dizer a ideia',
          'Galo dormindo pede voz baixa. Com a ideia, ela está de acordo.',
        ],
        wrong: [
          ['do momento em que surgiu a ideia', '“Pode continuar”: a fala veio na hora certa.'],
          ['da razão que sustenta a ideia', 'O padeiro é a razão das duas.'],
          [
            'da pessoa que defendeu a ideia',
            'Ela garante a vez de quem gritou e não critica ninguém.',
          ],
          ['da fonte de onde saiu a ideia', 'O padeiro confirmou tudo, hoje cedo.'],
        ],
      },
      {
        text: [
          '“Amanhã, eclipse do Sol, às 22h. Traga chapéu. Clube dos Astros.” O cartaz tinha assinatura e um Saturno de purpurina. Betina leu e foi buscar o chapéu. Em dez minutos, havia nove pessoas de chapéu na calçada. Ela leu tudo outra vez, bem devagar, e parou no meio: “Às dez da noite, que sol?”',
          source('Cena escrita para este livro.'),
        ],
        q: 'O que Betina fez para conferir a informação?',
        right: [
          'buscou uma contradição no próprio cartaz',
          'O Sol e as 22h não cabem na mesma frase. Dessa vez, bastou reler.',
        ],
        wrong: [
          [
            'procurou fora do cartaz o que diziam dele',
            'Seria a leitura lateral, que ajuda muito. Ela nem saiu da calçada.',
          ],
          [
            'perguntou quem era o autor do cartaz',
            'A assinatura estava ali, e ela não foi atrás do clube.',
          ],
          [
            'contou quantas pessoas criam no cartaz',
            'Nove chapéus animam qualquer um, mas não foram eles que a fizeram duvidar.',
          ],
          ['esperou a hora marcada no cartaz', 'O eclipse seria amanhã. Ela descobriu hoje.'],
        ],
      },
      {
        text: [
          'Há três filhotes de coruja dentro de uma tuba. Quem conta é dona Aracy, que os viu na terça-feira à noite, com os próprios óculos. O dono da tuba foi ensaiar, olhou lá dentro e diz o mesmo. A banda tem quatro tubas, em quatro bairros, e todas andam caladas.',
          source('Nota de jornal, escrita para este livro.'),
        ],
        q: 'Antes de levar essa notícia a um debate, ainda é preciso descobrir',
        right: [
          'em que lugar exato aconteceu o caso',
          'São quatro tubas em quatro bairros. Para ver as corujas, falta saber aonde ir.',
        ],
        wrong: [
          [
            'que outra pessoa confirma o caso',
            'O dono da tuba também olhou, e conta a mesma coisa.',
          ],
          ['de quem o jornal ouviu o caso', 'Dona Aracy aparece com nome e óculos.'],
          ['como a testemunha soube do caso', 'Ela mesma viu. Não ouviu de ninguém.'],
          ['quando a testemunha soube do caso', 'Foi na terça-feira, à noite.'],
        ],
      },
      {
        text: [
          'No fim do prazo de cada fala, a moderadora tocava o sino, e a pessoa parava na hora. Irani, observadora, anotou quando o sino tocou:',
          table(
            ['Quem', 'Antes do café', 'Depois do café'],
            ['Rosilda', '1 minuto', '3 minutos'],
            ['Caíque', '1 minuto', '3 minutos'],
            ['Duílio', 'não falou', '3 minutos'],
            ['Fabrício', '1 minuto', '3 minutos'],
          ),
          source('Ficha escrita para este livro.'),
        ],
        q: 'Considerando o debate inteiro, essa ficha mostra que',
        right: [
          'uma das regras mudou no debate',
          'O sino tocava com um minuto e passou a tocar com três, para todos.',
        ],
        wrong: [
          [
            'uma das falas passou do prazo',
            'As de três minutos parecem longas, mas o sino só tocou no fim delas.',
          ],
          [
            'uma das pessoas ficou sem falar',
            'Duílio ficou calado antes do café. Depois, teve os seus três minutos.',
          ],
          [
            'uma das pessoas falou fora da vez',
            'A ficha marca quanto cada um falou, e não em que ordem.',
          ],
          [
            'um dos lados falou mais que o outro',
            'De que lado cada pessoa estava, a ficha não diz.',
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
            'porque ninguém disse de onde soube',
            'Todos disseram, até o afiador, que só pensa na barraca dele.',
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
          'É a vez de Duílio, que tem quarenta segundos. Há meia hora só se fala de patos, e de patos ele entende: criou doze, leu dois livros e conferiu tudo. Uma senhora que estuda aves está adorando. Na parede, escrita a giz, continua a pergunta do dia: “O galo muda de quintal?”',
          source('Cena escrita para este livro.'),
        ],
        q: 'Com que frase Duílio ajuda mais o debate nesse momento?',
        right: [
          '“Volto à pergunta que nos trouxe aqui”',
          'O galo espera há meia hora na parede. Quem tem a palavra pode chamá-lo de volta.',
        ],
        wrong: [
          [
            '“Ouvi isso e ainda não conferi”',
            'Ele conferiu tudo. O que sabe está certo, e é sobre patos.',
          ],
          [
            '“Passo a vez a quem estudou isso”',
            'A senhora estuda aves, mas também está encantada com os patos.',
          ],
          [
            '“Peço um aparte para completar”',
            'A vez já é dele. Aparte se pede na fala de outra pessoa.',
          ],
          [
            '“Retiro o que eu disse há pouco”',
            'Ele ainda não disse nada, e nada do que sabe está errado.',
          ],
        ],
      },
    ],
  },
});
