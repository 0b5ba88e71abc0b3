/*
 * Assembles a lesson on dances of Acre as one object and exports what topic makes of it. The
 * reading moves from a drum known only by its beat, through migration and cultural mixing, to a
 * place picker and a rhythm grid, and the terms it introduces in bold return as quiz answers or
 * distractors. Unlike the rest of the content, the rhythm grid comes from the lesson's own drums
 * module and sits inside the reading, right after the paragraph that presents it. Plain strings
 * and helper results share the same arrays, so position alone ties an illustration or exercise to
 * its text.
 */
import {
  accordion,
  callout,
  figure,
  heading,
  picker,
  pictures,
  source,
  topic,
  verse,
} from '#book/write.ts';
import { drums } from './activities/drums/record.ts';
import { threePairs } from './pieces.ts';

/**
 * Beats are counted from 1 to 8. The drums rows and the callout after them describe the same
 * pattern: 1 and 5, 3 and 7, then all eight, so edit them together. The quiz figure uses another
 * pattern, spelled out in its alt text: tambor 1, 3, 5, 7; pandeiro 2, 5, 7; xeque 1, 2, 4, 6, 8.
 * Tambor shares 1 with xeque and 5 and 7 with pandeiro, leaving 3 as the sole answer; moving one
 * hit can break that. The picker's instruction says four places, matching its four items.
 */
export default topic({
  id: 'b4t1',
  title: 'Danças do Acre',
  skills: ['EM13LGG202', 'EM13LGG604'],

  reading: [
    '— É aqui que guardam o tambor do meu pai?',
    'A senhora estava na porta da sala de ensaio, com a sombrinha fechada. Florisbela lhe mostrou quatro armários. Em cada um há um tambor, e nenhum tem nome.',
    '— Como ele era?',
    '— Isso eu não sei. Sei o que ele dizia. — E bateu com a mão no batente: *tum, tum-tum*.',
    'Florisbela repetiu a batida nos quatro. No terceiro, o pé esquerdo da senhora começou a marcar o chão. Ela foi a última a perceber.',

    heading('O que não cabia na mala'),
    'O pai tinha vindo do Ceará em 1943. Naqueles anos de guerra, dezenas de milhares de pessoas, quase todas do Nordeste, foram trazidas para cortar seringa. Você já conhece os **soldados da borracha**, os cartazes que os chamaram e o preço que pagaram. Falta dizer que vieram com as suas festas. O santo, o verso e o jeito de arrastar o pé viajavam de graça.',
    'No seringal, a casa vizinha podia ficar a horas de caminhada. Se faltava sanfona, servia uma lata. E já havia gente aqui, com as danças dela: famílias de outras levas, povos indígenas, vizinhos do Peru e da Bolívia. Do encontro de culturas saem coisas que nenhuma delas tinha. É o **hibridismo cultural**.',
    'Nem todo encontro foi um baile. Os seringais tomaram terras indígenas, e houve povo impedido de cantar na própria língua. Quando uma aldeia volta a dançar o que os avós dançavam, ela não está enfeitando um feriado. Está retomando uma coisa sua.',
    picker('mapa', {
      title: 'Mapa das danças',
      instruction: 'Escolha um lugar. São quatro, entre muitos.',
      firstOpen: false,
      items: [
        {
          emoji: '🐢',
          title: 'Rio Branco',
          text: '**Quadrilhas e Jabuti-Bumbá.** As quadrilhas de bairro ensaiam durante meses para alguns minutos de arraial. O Jabuti-Bumbá, criado neste século, pôs um bicho da floresta no lugar do boi.',
        },
        {
          emoji: '⚓',
          title: 'Vale do Juruá',
          text: '**Marujada.** Em Cruzeiro do Sul, marinheiros de farda branca saem no carnaval há mais de oitenta anos. Quem ensina os versos costuma tê-los ouvido do pai ou do avô.',
        },
        {
          emoji: '🌳',
          title: 'Vale do Acre',
          text: '**Baque dos seringueiros.** Em cidades que nasceram de antigos seringais, mestres e mestras ainda tocam o que animava as festas de uma noite inteira. Quase nada foi escrito: está nas mãos deles.',
        },
        {
          emoji: '🪶',
          title: 'Rio Gregório',
          text: '**Danças do povo Yawanawá.** Desde 2002, uma aldeia recebe visitantes para uma semana de cantos, danças e rituais. Muita coisa quase se perdera. Os velhos lembraram, e os jovens foram aprender.',
        },
      ],
    }),

    heading('Um navio sem madeira'),
    'Da marujada você já ouviu falar. Agora olhe para ela como quem quer construir uma.',
    figure('08-navio.svg', {
      alt: 'Dois quadros. No primeiro, sete marinheiros estão de pé, em fila, numa rua. No segundo, os sete se inclinam juntos para o mesmo lado, e uma linha tracejada desenha em volta deles o casco de um navio sobre as ondas.',
      caption: 'São as mesmas sete pessoas, na mesma rua. De onde veio o navio?',
    }),
    pictures('Veja a marujada do Juruá', 'marujada Cruzeiro do Sul Acre carnaval'),

    heading('Três vozes, oito tempos'),
    'Nas festas de seringal, o toque se chama **baque**. O maracatu de Pernambuco usa a mesma palavra para outra música. No quadro abaixo, três vozes se encaixam em oito tempos. É um exercício, e não a cópia de um toque verdadeiro: esse se aprende ao lado de quem sabe, de ouvido, na **tradição oral**.',
    drums('baque', {
      title: 'Monte um baque',
      instruction:
        'Ligue o som e toque nos quadradinhos. Tire uma batida e ouça a falta que ela faz.',
      rows: [
        { voice: 'tambor', label: '🥁 Tambor', hits: [1, 5] },
        { voice: 'pandeiro', label: '🪘 Pandeiro', hits: [3, 7] },
        { voice: 'xeque', label: '🥥 Xeque', hits: [1, 2, 3, 4, 5, 6, 7, 8] },
      ],
    }),
    callout(
      'Sem aparelho nenhum',
      'Sentado, conte até oito sem parar. Bata o pé no 1 e no 5, a palma na coxa no 3 e no 7, e um dedo na mesa em todos. Quando pegar o jeito, reparta as vozes com dois colegas.',
    ),
    'Esses gestos, repetidos por muita gente durante muito tempo, ajudam um povo a se reconhecer. É parte da sua **identidade**, e ela não fica parada. A senhora da sombrinha, por exemplo, não levou o tambor. Levou a batida, e já saiu com uma pancada a mais.',
    accordion({
      'Saiba mais: por que um jabuti?': [
        'Em muitas festas do Brasil, um boi de pano morre e torna a viver. Ele chegou com o gado, e faz sentido onde há vaqueiros.',
        'Os criadores do Jabuti-Bumbá, em Rio Branco, quiseram uma festa com a cara da floresta. Nas histórias daqui, o jabuti é pequeno, lento e muito difícil de enganar.',
      ],
    }),
  ],

  activities: [
    threePairs('b4t1', {
      title: 'Tradições e características',
      pairs: [
        ['Marujada', 'Filas que balançam como um navio'],
        ['Jabuti-Bumbá', 'Um casco onde havia chifres'],
        ['Baque', 'O toque das festas de seringal'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Que dança, canto ou brincadeira chegou à sua família de outro lugar? O que mudou no caminho?',
      hint: 'Pergunte a duas pessoas de idades diferentes e compare. Numa família de pescadores, a ciranda da bisavó pode ter perdido uma volta, porque o terreiro novo era estreito. Procure uma mudança assim, com motivo. Se ninguém se lembrar de onde veio, isso também é uma resposta: anote até onde a memória alcança.',
    },
    {
      ask: 'Um soldado da borracha só pode levar na viagem uma coisa que não pese. Escreva o que ele escolhe, e por quê.',
      hint: 'Pense em coisas que moram no corpo: um assobio, um ponto de crochê, a receita de um pão. Escolha uma e ponha a pessoa no porto, com o barulho de lá. Em que momento, semanas depois, ela vai precisar daquilo? Comece a escrever por esse momento, e deixe o porto para o fim.',
    },
    {
      ask: 'Descreva uma dança que você conhece só pelos pés, em cinco linhas. Alguém consegue adivinhar qual é?',
      hint: 'Quem descreve uma caminhada na lama não precisa da palavra lama: o pé afunda, demora, sai com barulho. Faça os passos devagar, ou com dois dedos na mesa, e anote o que encosta no chão primeiro. Diga também quando os pés descansam. O descanso é metade do ritmo.',
    },
    {
      ask: 'A marujada constrói um navio com gente. Que outra coisa do seu lugar um grupo poderia construir só com movimento?',
      hint: 'Não procure a forma: procure o que a coisa faz. Uma ponte de corda balança no meio e é firme nas pontas, e cinco pessoas de braços dados já conseguem isso. Desenhe a fila ou a roda vista de lado. Depois diga qual é o movimento de cada um, e quem dá o sinal.',
    },
    {
      ask: 'Um grupo quer pôr guitarra numa dança antiga. Os mais velhos não querem. Escreva o argumento mais forte de cada lado.',
      hint: 'Um argumento forte não ofende e reconhece um pedaço da razão do outro. Na troca do fogão a lenha pelo de gás, uns defendem o sabor, outros, os pulmões da cozinheira, e os dois falam a verdade. Procure o que cada lado tem medo de perder. Se achar uma saída, diga quem cede o quê.',
    },
    {
      ask: 'Uma aldeia abre a festa a visitantes. O que ela ganha, o que arrisca, e quem deveria fazer as regras?',
      hint: 'Imagine antes uma festa de aniversário na sua casa com cinquenta desconhecidos. Alguns trazem presentes, um entra no quarto, outro filma a sua avó. Que regras você escreveria na porta? Leve essas ideias para o caso da aldeia e veja o que muda quando a festa também é ritual.',
    },
  ],

  quiz: {
    label: 'Danças do Acre e Identidade',
    questions: [
      {
        text: [
          'Mãe, teve São João aqui também, e no dia certo, que eu contei nos riscos da porta. A canjica foi de macaxeira. Vesti a camisa da viagem e dancei o xote do jeito que a senhora me ensinou. Só que o cupim tinha aberto a sanfona antes do Ladislau. Ele foi lá dentro e voltou com duas latas de querosene. Agora, quando me lembro do seu xote, ele vem com barulho de lata, e eu já não sei se desgosto.',
          source('Carta imaginada para este livro. Um seringal, 1944.'),
        ],
        q: 'Nessa noite, o xote ganhou outra cara por causa',
        right: ['dos instrumentos', 'Sem sanfona, as latas deram a ele um som que ficou.'],
        wrong: [
          ['dos ingredientes', 'A canjica mudou, é verdade. Mas não se dança a canjica.'],
          ['das roupas', 'Ele usou a camisa da viagem, que veio de lá.'],
          ['do calendário', 'Os riscos da porta não falharam.'],
          ['dos passos', 'São os que a mãe lhe ensinou.'],
        ],
      },
      {
        text: [
          'Atenção, família. A quadrilha sai no dia 24, no meu quintal, e sem ensaio: em quarenta anos de casados, o Ladislau nunca ensaiou. No “olha a cobra”, virem todos para o lado errado, como ele. A Geraldina e o Eudes dançam longe um do outro, por causa da geladeira, e está resolvido assim. Os pequenos que aprendam a certa na escola. O concurso do bairro pode esperar. Na roda do fim, deixem um lugar vazio e batam palmas para ele.',
          source('Mensagem de dona Petronília, escrita para este livro.'),
        ],
        q: 'Com a quadrilha, dona Petronília pretende',
        right: [
          'homenagear o marido',
          'O lado errado e o lugar vazio são de Ladislau. As palmas também.',
        ],
        wrong: [
          [
            'reconciliar a família',
            'Quem brigou pela geladeira dança longe um do outro, por ordem dela.',
          ],
          ['ganhar um concurso', '“Pode esperar”, ela avisa.'],
          ['ensinar os mais novos', 'A quadrilha certa eles que aprendam na escola.'],
          ['arrecadar um dinheiro', 'O quintal é dela, e ninguém paga para errar o passo.'],
        ],
      },
      {
        q: 'Uma mestra ensina um toque às netas, que o ensinam às vizinhas. Ninguém nunca o escreveu. Esse modo de passar um saber se chama',
        right: ['tradição oral', 'O toque viaja de ouvido em ouvido, e de mão em mão.'],
        wrong: [
          ['hibridismo cultural', 'Seria o nome, se o toque se misturasse com outro.'],
          ['apropriação cultural', 'Aí alguém de fora o usaria sem licença nem retorno.'],
          ['patrimônio material', 'Esse se pode tocar com a mão, como um prédio ou um tambor.'],
          ['cultura de massa', 'Nela, a mesma gravação chega a milhões de uma vez.'],
        ],
      },
      {
        text: [
          figure('08-quiz-toque.svg', {
            alt: 'Um quadro com três linhas e oito tempos. O tambor bate nos tempos 1, 3, 5 e 7. O pandeiro bate nos tempos 2, 5 e 7. O xeque bate nos tempos 1, 2, 4, 6 e 8.',
            caption: 'Um toque inventado. A bolinha cheia é uma batida.',
          }),
        ],
        q: 'Quem dança este toque pisa forte quando o tambor fala sozinho. Em que tempo?',
        right: ['No tempo 3', 'Só o tambor tem bolinha cheia ali.'],
        wrong: [
          ['No tempo 2', 'Ali se ouvem o pandeiro e o xeque.'],
          ['No tempo 5', 'O tambor bate, e o pandeiro bate junto.'],
          ['No tempo 6', 'Quem fala sozinho nesse tempo é o xeque.'],
          ['No tempo 8', 'Também é do xeque, e já chama a volta.'],
        ],
      },
      {
        q: 'Nas festas dos antigos seringais do Acre, “baque” é o nome que se dá',
        right: ['ao toque', 'É a batida que faz a festa andar.'],
        wrong: [
          ['ao tambor', 'O tambor faz o baque, como a boca faz a fala.'],
          ['ao passo', 'O passo responde ao baque.'],
          ['ao salão', 'Podia ser uma sala, um terreiro ou uma varanda.'],
          ['ao mestre', 'O mestre é quem sabe o baque.'],
        ],
      },
      {
        text: [
          'Guitarra na quadrilha? Pode pôr. Em 1996, morreu o marcador, ninguém sabia os passos, e cada um inventou o seu. A calçada vinha abaixo de tanto rir, e eu fui dormir contente. O ano que me tirou o sono foi outro. Farda passada, apito novo, a turma afiada. Só que era final de campeonato. Dançamos para o cachorro da Rubenita, que aliás dormia. Pensei: pronto, acabou.',
          source('Entrevista com dona Custódia, escrita para este livro.'),
        ],
        q: 'Para dona Custódia, uma tradição continua viva enquanto houver quem',
        right: ['a veja', 'O que lhe tirou o sono foi uma calçada vazia.'],
        wrong: [
          ['a modifique', 'A guitarra ela aceita. Não é dela que a quadrilha precisa.'],
          ['a proteja', 'Cada um inventou o seu passo, e ela dormiu contente.'],
          ['a ensine', 'Em 1996 não havia quem ensinasse, e foi um bom ano.'],
          ['a organize', 'No pior dos anos, até a farda estava passada.'],
        ],
      },
      {
        text: [
          'Bem-vindos ao ensaio. A sombra do banco é de dona Amarílis, capitã por trinta anos, que a empresta a quem chegar cansado. Copo, lave quem quiser. No ano passado, uma equipe muito gentil passou aqui quatro horas. Lavaram tudo, decoraram os nossos nomes e puseram a marujada na televisão, com o Florêncio chorando atrás do mastro. Ele tinha enterrado o irmão na véspera. Então, este ano, primeiro a conversa. O telefone, depois.',
          source('Aviso de um grupo de marujada, escrito para este livro.'),
        ],
        q: 'O que o grupo mais deseja é que o visitante',
        right: [
          'peça licença para filmar',
          'A equipe fez tudo certo, menos perguntar se podia mostrar aquele choro.',
        ],
        wrong: [
          ['conheça cada brincante', 'Os nomes a equipe decorou, e não adiantou.'],
          ['ajude no trabalho da casa', 'O copo fica à vontade de cada um.'],
          ['respeite os lugares marcados', 'A sombra tem dona, e a dona a empresta.'],
          ['divulgue a festa na televisão', 'Já divulgaram, e foi aí que doeu.'],
        ],
      },
      {
        text: [
          'Pararam outra vez. Os pés batiam juntos, as fardas iam e vinham como uma só, e entre os dois cordões dava para passar uma vassoura. Mestre Ladislau foi até o fim da rua, onde Deolinda estendia roupa, e voltou.',
          '— Ela disse que o mar está uma beleza — contou. — E perguntou se o navio está abandonado.',
          source('Conto escrito para este livro.'),
        ],
        q: 'Com esse recado, o mestre pede aos marujos mais força',
        right: ['na voz', 'Do fim da rua se via um navio, e não se ouvia ninguém a bordo.'],
        wrong: [
          ['no passo', 'Os pés já batiam juntos.'],
          ['no balanço', 'É ele que faz o mar, e o mar está uma beleza.'],
          ['no olhar', 'De tão longe, Deolinda não veria os olhos deles.'],
          ['no apito', 'O apito é do mestre, e ele não se queixa de si mesmo.'],
        ],
      },
      {
        text: [
          verse(
            'Embarquei em Fortaleza',
            'com um queijo e um cobertor.',
            'No segundo dia, o queijo',
            'era apenas um odor.',
            '',
            'Minha irmã ficou no cais,',
            'de vestido azul tão claro,',
            'acenando com um pão.',
            'Ai, aquele pão, meu caro!',
            '',
            'O navio balançava,',
            'e o padre rezou por nós.',
            'Eu rezei por um cuscuz',
            'com leite, o dos meus avós.',
          ),
          source('Toada escrita para este livro.'),
        ],
        q: 'Da viagem, a toada guardou sobretudo',
        right: ['a fome', 'Do queijo ao cuscuz, cada estrofe acaba com água na boca.'],
        wrong: [
          ['a despedida', 'A irmã acena, e ele olha para o pão.'],
          ['o enjoo', 'O navio balança num verso e logo dá lugar a uma reza.'],
          ['a fé', 'O padre reza por todos. Ele, por um prato.'],
          ['o frio', 'Havia um cobertor, que não volta a aparecer.'],
        ],
      },
      {
        text: [
          'O aro veio de Sobral, em 1943, e o couro já é daqui. Meu cunhado chegou de Iñapari e quis apressar o toque, mas ninguém foi atrás. Quem bate nele hoje é a Waldete. Enquanto meu pai ensaiava, ela costurava no quarto ao lado, de porta fechada. Numa festa, ele torceu o pulso. Waldete limpou as mãos no avental, sentou-se, e saiu tudo, até o pigarro antes da virada. Meu pai anda perguntando quem lhe contou.',
          source('Depoimento de Vicência sobre um tambor, escrito para este livro.'),
        ],
        q: 'A história desse tambor mostra que uma dança',
        right: ['ensina quem só a escuta', 'Do quarto ao lado, Waldete aprendeu até o pigarro.'],
        wrong: [
          [
            'muda com quem chega',
            'Desta vez, o cunhado quis apressar o toque, e ninguém foi atrás.',
          ],
          ['guarda quem já partiu', 'O dono do pigarro está vivo, e muito intrigado.'],
          ['une quem está brigado', 'Houve quem quisesse mais pressa. Briga, não.'],
          ['resiste a quem a proíbe', 'A porta fechada não proibia nada. Era uma porta.'],
        ],
      },
    ],
  },
});
