/*
 * Builds one textbook lesson, in Portuguese, on Augusto Boal's theatre methods, and exports it as
 * a single value. The work is all declarative: the imported helpers are called while the module
 * loads, and their results sit beside plain strings and object literals inside one argument to
 * `topic`. The reading introduces the ideas in order, and the activities, open questions and quiz
 * then rely on them, so a change to a story or term in the reading can break a question further
 * down. No state or logic is kept here beyond that nested data.
 */
import {
  accordion,
  callout,
  choice,
  figure,
  heading,
  list,
  pictures,
  source,
  topic,
} from '#book/write.ts';
import { threePairs } from './pieces.ts';

/**
 * Position carries meaning in this data. In each `choice` item, `why[i]` answers `options[i]`, so
 * reordering options 2 and 3 means reordering their replies too. Quiz answers are pairs of answer
 * and explanation, with one `right` pair and four `wrong` ones per question. The prose also
 * counts: “Experimente as quatro” needs four options, and “as quatro peças da lista” needs the
 * four entries passed to `list`. The id `b3t2` is repeated in the `threePairs` call, so change
 * both together. The quiz question about Ladislau only works if the reading keeps Virgílio's
 * story.
 */
export default topic({
  id: 'b3t2',
  title: 'Teatro do Oprimido',
  skills: ['EM13LGG202', 'EM13LGG604'],

  reading: [
    'Por volta de 1960, um grupo de atores de São Paulo foi ao Nordeste se apresentar para camponeses. No fim da peça, de fuzil na mão, eles cantavam que era preciso dar o sangue pela terra.',
    'Um camponês chamado Virgílio chorou. Depois fez um convite aos atores. Jagunços tinham tomado a roça de um companheiro dele. Era só almoçar, pegar os fuzis e ir até lá.',
    'Explicaram-lhe que os fuzis eram pintados. Não fazia mal, fuzil ele tinha para todos. Explicaram-lhe que eram artistas de verdade, e não camponeses de verdade. Virgílio então entendeu a canção. O sangue que se devia dar era o dele.',
    'Quem conta isso, com vergonha, é o diretor do grupo, **Augusto Boal**, no livro *O arco-íris do desejo*. Ele prometeu nunca mais escrever uma peça que mandasse os outros correr um risco que ele não corria.',

    heading('Quem pode sair da cadeira?'),
    'No Depósito, as cadeiras são parafusadas no chão. As pessoas, não.',
    'Em 1973, Boal trabalhava em Lima, no Peru. Os atores paravam a cena no pior momento, e a plateia dizia como continuar. Uma mulher sugeriu que a personagem, enganada pelo marido, tivesse com ele uma conversa muito clara. Os atores conversaram. Ela sacudiu a cabeça. Tentaram de novo, e de novo. Por fim, Boal pediu que ela mesma mostrasse. Ela subiu, pegou uma vassoura, e o ator descobriu o que era clareza.',
    'Como solução, a vassoura é ruim, e pode-se discutir isso a noite toda. Mas ninguém no palco a teria imaginado. Desde então, a cena recomeça quantas vezes for preciso, e quem deixa a plateia para agir nela tem um nome novo, **espect-ator**, com um tracinho que parece um degrau. Assim nasceu o **teatro-fórum**, que você já conhece, com o seu **curinga**, que pergunta e não responde. É parente do **teatro-imagem**, em que os corpos param e se calam.',
    figure('06-cadeira-vazia.svg', {
      alt: 'Dois quadros do mesmo palco, visto do fundo da plateia. No primeiro, um homem de braço erguido ralha com uma moça de avental e cabeça baixa, e cinco pessoas assistem sentadas. No segundo, uma das cadeiras está vazia. Quem usa o avental agora é a senhora de coque que estava sentada nela, e ela encara o homem.',
      caption: 'Compare os dois quadros. O que mudou de lugar, e o que continua igual?',
    }),

    heading('Uma cena que serve'),
    'Nem toda tristeza dá um fórum. Para que a plateia tenha o que fazer, a cena precisa de:',
    list(
      '**alguém que quer** uma coisa possível, como a vaga, o salário ou a palavra. É o **oprimido**;',
      '**alguém que impede** e tem força para isso. É o **opressor**, e ele está em cena, de corpo inteiro. Uma tempestade não serve: não há como discutir com ela;',
      '**gente por perto** que ainda não escolheu um lado;',
      '**um fim ruim**, com um instante, pelo menos, em que ainda dava para mudar.',
    ),
    'Da cadeira, todo mundo sabe o que faria. No palco, a voz falha, o patrão tem resposta, e a colega do canto só esperava um olhar. É para isso que serve um **ensaio**: errar antes.',

    heading('O guarda de dentro'),
    'Anos depois, na Europa, trouxeram a Boal outro tipo de caso: medo de falar, solidão, vazio. Onde estava o opressor? Às vezes, dentro da pessoa, com a voz de alguém de antigamente. Boal o chamou de **tira na cabeça**. Tira, aí, é polícia. No **arco-íris do desejo**, cada uma dessas vozes ganha um ator, e já se pode responder a ela.',
    'De 1993 a 1996, Boal foi vereador no Rio de Janeiro. Levou os fóruns para a Câmara, e treze propostas ensaiadas em cena viraram lei. Virgílio não foi consultado, mas é provável que gostasse.',
    pictures('Veja uma sessão de fórum', 'Augusto Boal teatro-fórum plateia em cena'),

    callout(
      'O caso de ninguém',
      '**No fórum, ninguém representa o próprio caso.** Troquem nomes e lugar, e juntem três histórias numa só. Se a cena lembrar alguma coisa que acontece com você, ela merece outra conversa: com um adulto de confiança, com o Disque 100, que recebe denúncias, ou com o CVV, que atende de graça pelo 188, a qualquer hora.',
    ),
    accordion({
      'Saiba mais: uma carta que serve em todo jogo': [
        'Em 1967, na peça *Arena conta Tiradentes*, uma figura entrava e saía da história, conversava com o público e podia fazer qualquer papel. Boal a chamou de coringa, como a carta do baralho.',
        'Anos mais tarde, o nome passou a quem conduz o fórum. Escreve-se com *o* ou com *u*, e nem a grafia dá a resposta.',
      ],
    }),
  ],

  activities: [
    choice('forum', {
      title: 'E se você entrasse na cena?',
      instruction:
        'Escolha uma entrada e leia o que o curinga diz dela. Nenhuma é a certa. Experimente as quatro.',
      words: { label: 'Cena {n}', score: '' },
      items: [
        {
          text: '😟 Oprimida: a balconista. 😠\u00a0Opressor: o patrão',
          hint: 'Loja cheia. O patrão grita com a balconista, de 17 anos, por causa de um troco errado, e avisa que vai descontar do salário dela. Quem errou foi ele, e uma colega viu. Três clientes param de conversar. A moça baixa a cabeça e se cala. A cena termina com a oprimida derrotada diante do opressor.',
          options: [
            '1. Responder aos gritos, diante de todos, que quem errou no troco foi ele',
            '2. Dizer com calma que não errou e pedir para conferir o caixa com ele',
            '3. Olhar para a colega que viu tudo e pedir que ela conte o que aconteceu',
            '4. Deixar o balcão por um momento e levar o caso, depois, ao sindicato',
          ],
          why: [
            '**Leitura do Curinga:** a verdade foi dita, e a loja inteira ouviu. Agora há duas pessoas gritando, e só uma delas pode demitir a outra. O que você faria se a resposta fosse “então rua”?',
            '**Leitura do Curinga:** a voz baixa obriga o patrão a baixar a dele, e é difícil recusar uma conta diante de clientes. Mas ele pode dizer que não tem tempo. Que frase você guardaria para essa hora?',
            '**Leitura do Curinga:** a moça deixou de estar sozinha, e o método gosta muito dessa saída. A colega, porém, também vive do salário e pode ter medo. Como chamá-la sem empurrá-la para a frente?',
            '**Leitura do Curinga:** ela se poupou e procurou quem pode cobrar uma resposta. Para isso valem data, hora e testemunha, anotadas no mesmo dia. Amanhã cedo, o patrão ainda estará lá. Quem vai com ela?',
          ],
        },
        {
          text: '😟 Oprimido: o aluno que chegou. 😠\u00a0Opressor: o grupo que ri',
          hint: 'Recreio. Um aluno que veio de outro lugar pede para entrar no jogo. O grupo repete a frase dele, imitando o jeito de falar, e cai na risada. A roda se fecha. Quem está por perto olha para o chão. Ele vai para um canto e fica lá até o sinal. A cena termina com o oprimido sozinho, e os opressores, jogando.',
          options: [
            '1. Furar a roda, tomar a bola e mandar o grupo inteiro calar a boca',
            '2. Repetir o pedido com o mesmo sotaque, devagar, olhando para quem riu',
            '3. Ir até dois colegas que viram tudo e chamá-los para jogar com ele',
            '4. Afastar-se agora e contar o caso à coordenação depois do recreio',
          ],
          why: [
            '**Leitura do Curinga:** o jogo parou, e ninguém mais finge que não viu. Só que a história do dia passou a ser a bola tomada. Se um professor chegasse nesse instante, quem teria de se explicar?',
            '**Leitura do Curinga:** ele mostrou que o sotaque não é defeito e devolveu o constrangimento a quem riu. É preciso fôlego para isso, e pode vir outra risada. O que ajudaria a voz a não tremer?',
            '**Leitura do Curinga:** quem olhava para o chão ganhou uma coisa para fazer, e o canto virou outro jogo. Esse apoio é um dos maiores achados do fórum. E se os dois disserem “depois”?',
            '**Leitura do Curinga:** a escola tem o dever de agir, e agora não pode dizer que não sabia. Falta cuidar para que a conversa não termine num aperto de mão obrigado. O que ele deveria pedir?',
          ],
        },
      ],
    }),
    threePairs('b3t2', {
      title: 'Técnicas e características',
      pairs: [
        ['Teatro-fórum', 'Quem assistia toma o lugar de quem perdeu'],
        ['Arco-íris do desejo', 'Uma voz de dentro ganha um ator'],
        ['Teatro legislativo', 'O que se ensaiou vai parar na Câmara'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Virgílio percebeu que a canção mandava os outros lutar. Que conselho de hoje tem o mesmo defeito?',
      hint: 'Procure quem fala e quem paga. Um cartaz que diz “largue tudo e siga o seu sonho” foi colado por alguém com salário no fim do mês. Copie o conselho que você achou e escreva ao lado o que ele custa, e a quem. Depois mude uma palavra, para que quem aconselha também se arrisque.',
    },
    {
      ask: 'Escreva uma cena-modelo de dez linhas sobre uma injustiça pequena. Confira nela as quatro peças da lista.',
      hint: 'Uma boa injustiça pequena tem lugar e hora. Na fila do banho de um acampamento, por exemplo, a água quente acaba sempre na mesma pessoa, e alguém controla o registro. Não escreva o que você sente a respeito: escreva quem quer o quê. E pare a cena uma linha antes da solução.',
    },
    {
      ask: 'A mulher de Lima subiu com uma vassoura. Se você fosse o curinga daquela noite, que três perguntas faria à plateia?',
      hint: 'As perguntas de um curinga não têm a resposta escondida dentro. Se alguém resolve um furto fechando a loja, “isso foi errado?” já é bronca, e “quem fica sem pão amanhã?” abre a conversa. Faça uma pergunta sobre o que se ganhou, uma sobre o que se arriscou e outra sobre quem estava calado.',
    },
    {
      ask: 'Por que Boal proíbe que se troque o oprimido por um herói fortíssimo?',
      hint: 'Pense num simulado em que o aluno recebe, só naquele dia, o gabarito. A nota sobe. E na prova? Compare o que a plateia leva para casa depois de duas entradas: uma em que a personagem ficou rica de repente e outra em que ela achou uma frase melhor. Escreva a partir dessa diferença.',
    },
    {
      ask: 'Invente uma personagem que não consegue pedir ajuda. Que frase diz o tira na cabeça dela, e com a voz de quem?',
      hint: 'Invente mesmo: a personagem não é você. Um goleiro que nunca grita “minha!” pode ouvir um antigo treinador dizer “não atrapalhe”. Uma frase curta assusta mais do que um discurso. Escreva-a e dê à personagem três respostas, da mais tímida à mais atrevida. Qual delas o tira não esperava?',
    },
    {
      ask: 'Que regra da sua cidade poderia nascer de uma sessão de fórum? Conte a cena e escreva a regra em duas linhas.',
      hint: 'Siga o caminho do fim para o começo. A rampa na porta de uma farmácia já foi, um dia, alguém parado na calçada com a receita na mão. Conte quem está parado na sua cena, e o que cada espect-ator tentaria. A ideia que se repetir em várias entradas está pedindo para virar regra.',
    },
  ],

  quiz: {
    label: 'Teatro do Oprimido',
    questions: [
      {
        text: [
          'Na cena, o dono da pensão põe um papel na mesa: “Assine, que tenho pressa”. O rapaz assina e perde o quarto. Na segunda rodada, Waldete toma o lugar dele. Pede um copo de água. Procura os óculos, que não usa. Lê em voz alta a primeira linha, depois a mesma linha outra vez. Um hóspede levanta os olhos do prato. O dono, vermelho, acaba por se sentar. “Agora, sim”, diz Waldete ao curinga. “O que é que eu respondo?”',
          source('Relato escrito para este livro.'),
        ],
        q: 'A entrada de Waldete melhorou a situação do rapaz porque lhe deu',
        right: [
          'tempo para pensar',
          'Água, óculos, uma linha lida duas vezes: a pressa do dono foi embora.',
        ],
        wrong: [
          ['apoio de uma testemunha', 'O hóspede levantou os olhos. Ainda não disse nada.'],
          ['informação sobre o contrato', 'De uma linha só, lida duas vezes, pouco se aprende.'],
          ['coragem para enfrentar o dono', 'Ela não o enfrenta: ainda procura o que dizer.'],
          ['argumentos para uma resposta', 'É o que ela pede ao curinga, e ainda não tem.'],
        ],
      },
      {
        text: [
          'Deolinda entrou no lugar da sobrinha e trancou a despensa. Eudes entrou e repartiu o pão em seis pedaços iguais. A plateia queria votar. O curinga ergueu a mão, foi até a atriz que fazia a tia, a que escondia a comida, e perguntou:',
          '— Antes de continuar: o que a senhora vê quando olha para esse armário?',
          'A atriz demorou.',
          '— Agosto — disse. — Vejo sempre agosto, e o armário vazio.',
          'Ninguém votou naquela noite.',
          source('Conto escrito para este livro.'),
        ],
        q: 'Com a sua pergunta, o curinga ajudou a plateia a',
        right: [
          'entender uma personagem',
          'A tia esconde o pão por causa de um agosto que não acabou para ela.',
        ],
        wrong: [
          ['comparar duas saídas', 'A plateia já fazia isso, e queria até votar.'],
          ['perceber um risco', 'A fome é lembrança da tia, e não um aviso sobre as entradas.'],
          ['recordar uma regra', 'Nenhuma regra do fórum tinha sido quebrada.'],
          ['escolher uma vencedora', 'Depois da resposta, ninguém mais quis votar.'],
        ],
      },
      {
        text: [
          '**Petronília**, com o seu nome no alto da folha: “Assinem aqui embaixo”.',
          '**Ladislau**, por telefone, da praia: “Ninguém sai da frente do trator!”.',
          '**Geraldina**, enfermeira: “Longe do trator. Da última vez, costurei seis”.',
          '**Ubiratan**, com água pela cintura: “Atravessem por aqui, que dá pé”.',
          '**Custódia**, demitida na véspera: “Perguntem ao patrão o que eu perguntei”.',
          source('Conselhos escritos para este livro.'),
        ],
        q: 'Virgílio mostrou a Augusto Boal o defeito de um conselho. Quem, nessa lista, repete o erro do grupo de Boal?',
        right: ['Ladislau', 'Da praia, ele manda os outros correr um risco que não corre.'],
        wrong: [
          ['Petronília', 'Ela também se arrisca: o nome dela vem primeiro.'],
          ['Geraldina', 'O conselho dela é que ninguém se machuque.'],
          ['Ubiratan', 'Ele está na água, na frente dos outros.'],
          ['Custódia', 'A pergunta é perigosa, e ela a fez antes de todos.'],
        ],
      },
      {
        q: 'Numa turma da fronteira, metade só fala espanhol, e metade, português. Para mostrar já, e juntos, quem manda numa fila, a técnica mais direta é o',
        right: ['teatro-imagem', 'Corpos parados e calados dispensam tradução.'],
        wrong: [
          ['teatro-jornal', 'A notícia teria de ser lida, e em qual das línguas?'],
          ['teatro legislativo', 'Uma lei se escreve. Isso vem bem depois da fila.'],
          ['teatro invisível', 'Ele se faz na rua, para quem não sabe que é teatro.'],
          ['arco-íris do desejo', 'Serve para as vozes de dentro, e elas também falam.'],
        ],
      },
      {
        text: [
          'Ensaiei diante do espelho: “Sandoval, você me deve vinte reais e um pedido de desculpas”. Saiu ótimo. Na quarta vez, ouvi a voz do meu avô, que dizia isto com a casa cheia de gente: “Quem cobra almoça sozinho”. Guardei a frase e o dinheiro na conta das coisas que a chuva levou. Sandoval e eu pescamos no mesmo barco desde os seis anos. Minha mãe perguntou se eu tinha entrado para o teatro.',
          source('Diário escrito para este livro.'),
        ],
        q: 'Nesse diário, o tira na cabeça ameaça quem escreve com',
        right: [
          'a perda de um amigo',
          'Almoço sozinho, barco vazio: a conta é mais alta que vinte reais.',
        ],
        wrong: [
          ['a decepção da família', 'O avô empresta a voz. O que ele anuncia é outra coisa.'],
          ['a fama de avarento', 'Vinte reais e umas desculpas não fazem um avarento.'],
          ['a vergonha de falar mal', 'No espelho, a fala tinha saído ótima.'],
          ['o riso de quem escuta', 'A mãe brinca com ele, e depois do susto.'],
        ],
      },
      {
        text: [
          '**1ª rodada.** A moça espera o ônibus das seis e meia com a cartolina do trabalho. Chega à aula e fica sem nota.',
          '**2ª.** Rubenita pede carona. O caminhão é aberto, e o resultado é o mesmo.',
          '**3ª.** Florêncio reclama com o motorista, que veio na hora e não sabe o que fazer com aquela massa azul.',
          '**4ª.** Custódia segura uma porta velha sobre a cabeça da moça. Aplausos. Uma senhora pergunta se cada aluno vai ter de trazer a sua porta.',
          source('Anotações de uma sessão, escritas para este livro.'),
        ],
        q: 'Que proposta de lei responde ao que essa plateia ensaiou?',
        right: [
          'Abrigo nos pontos de ônibus',
          'A palavra chuva não aparece, mas a cartolina virou massa azul.',
        ],
        wrong: [
          ['Ônibus extra para estudantes', 'O das seis e meia veio, e com lugar.'],
          ['Aviso de horários nos pontos', 'Ela sabia o horário, e ele foi cumprido.'],
          ['Desconto em material escolar', 'A cartolina existia. O problema foi a viagem dela.'],
          [
            'Multa para motorista atrasado',
            'Florêncio também achou que era isso. O ônibus veio na hora.',
          ],
        ],
      },
      {
        text: [
          'Na cena, o dono do barco proíbe dona Ismália de embarcar com a máquina de costura: pesa demais. Ela perde a encomenda. A plateia tenta:',
          '**Sandoval** oferece pagar pelo peso e pede um recibo.',
          '**Vicência** senta-se na máquina, no meio da prancha, e abre um livro.',
          '**Eudes** pergunta aos passageiros quem leva uma peça dela no colo.',
          '**Odila** conta ao dono que a máquina foi da mãe dele, e os dois choram.',
          '**Ubiratan** diz que só entra depois de ver pesarem a geladeira do dono.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Qual dessas entradas o curinga deve recusar, por ser mágica?',
        right: [
          'A de Odila',
          'Ela inventou um passado para amolecer o dono. Amanhã, a máquina será de outra mãe.',
        ],
        wrong: [
          ['A de Sandoval', 'Custa caro, mas é possível, e o recibo é esperto.'],
          ['A de Vicência', 'É teimosa e arriscada. Mágica, não: qualquer um se senta.'],
          ['A de Eudes', 'Depende dos outros, e por isso vale a pena ensaiar.'],
          ['A de Ubiratan', 'Ele usa o que já havia no barco. O dono continua bravo.'],
        ],
      },
      {
        text: [
          'A cena se passa numa casa em que alguém bebe demais. Por isso deixamos a luz acesa na sala toda e a porta aberta. Antes de começar, dizemos do que se trata. Pode-se sair, voltar ou ficar no corredor com a Geraldina, que leva chá e não pergunta nada. No ano passado não fazíamos assim. Os atores estavam muito bem, a conversa foi ótima, e um menino da terceira fila não aplaudiu nem se levantou.',
          source('Carta de um grupo de teatro, escrita para este livro.'),
        ],
        q: 'O grupo criou esses cuidados pensando em quem',
        right: [
          'assiste à cena',
          'O menino da terceira fila talvez conhecesse aquela casa de perto.',
        ],
        wrong: [
          ['escreveu a cena', 'De quem a escreveu não se fala, e talvez nem esteja lá.'],
          ['representa a cena', 'Os atores estavam muito bem já no ano passado.'],
          ['entra para mudar a cena', 'A porta aberta é para sair, e não para subir ao palco.'],
          ['conduz a conversa', 'Ela foi ótima, e não foi isso que os preocupou.'],
        ],
      },
      {
        text: [
          'Entrei no lugar da faxineira e gritei com aquele supervisor de mentira até ficar rouca. O rapaz tem vinte anos e quase pediu desculpas de verdade. A vizinha de cadeira me deu uma bala de hortelã. O curinga quis saber se aquilo funcionaria na segunda-feira. Eu disse que não, nem na terça. Mas subi a ladeira de casa sem parar para tomar fôlego, o que não acontecia desde março, e dormi nove horas.',
          source('Diário de Eponina, escrito para este livro.'),
        ],
        q: 'O que Eponina levou para casa, naquela noite, foi',
        right: ['um alívio', 'A ladeira ficou mais leve, e o sono, mais comprido.'],
        wrong: [
          ['um plano', 'Ela mesma diz que o grito não funcionaria.'],
          ['uma aliada', 'A vizinha deu uma bala, e a história das duas parou aí.'],
          ['uma dúvida', 'A pergunta do curinga teve resposta na hora.'],
          ['uma culpa', 'O rapaz quase se desculpou. Ela dormiu muito bem.'],
        ],
      },
      {
        text: [
          'Senhores, uma moça da minha fila subiu ao palco e tomou o lugar da outra. Achei ótimo, e subi também. O homem da pensão não amolece, e está certo: meu senhorio é igual. Perdi, mas de cabeça erguida. O rapaz de colete pergunta muito e não responde nada. Gostei dele. Agora, por favor, aposentem quem cuida dos objetos! A mala já tinha ido para a rua, com a coitada atrás, e lá estava outra vez ao pé da cama. Quatro vezes! *Florêncio*',
          source('Carta escrita para este livro.'),
        ],
        q: 'O que Florêncio ainda não entendeu é que, no teatro-fórum,',
        right: [
          'a história volta ao começo',
          'A mala retorna porque a cena recomeça, e outra pessoa pode tentar.',
        ],
        wrong: [
          ['a plateia pode entrar na cena', 'Isso ele entendeu tão bem que até subiu.'],
          ['o opressor continua a resistir', 'Ele o compara ao senhorio e acha certo.'],
          ['o curinga não dá a solução', 'Foi disso que ele gostou no rapaz de colete.'],
          ['a tentativa pode dar errado', 'A dele deu, e ele saiu de cabeça erguida.'],
        ],
      },
    ],
  },
});
