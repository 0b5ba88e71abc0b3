/*
 * Puts together the chapter on serial storytelling, from the cliffhanger of Sherazade to threads,
 * stories and live broadcasts, and exports what topic() returns for it. One anecdote, two siblings
 * stranded without a motor, runs through the reading: it is drawn in the figure, retold in four
 * forms by the picker and reused to illustrate scene, summary, ellipsis and flashback. A change to
 * its facts therefore has to be carried through each of those places. The activities practise
 * ordering and pacing, and the quiz applies the same vocabulary to fresh stories. The module holds
 * content only, with no functions or state of its own.
 */
import {
  callout,
  figure,
  heading,
  order,
  picker,
  source,
  steps,
  table,
  timer,
  topic,
} from '#book/write.ts';

/**
 * The goat story's items are written in their solved order, from the opening promise to
 * “Resultado”, so moving an entry changes the solution; {correct} and {total} are slots in the
 * feedback. Timer phases are in milliseconds and must add up to the minute in the title: 10000 +
 * 25000 + 15000 + 10000 = 60000. The party callout withholds what the poster says, and the last
 * curiosity reveals it, so the two belong together. The final quiz answer rests on the picker's
 * descriptions: a deaf cousin rules out audio, rereading rules out a live, and Sunday-only signal
 * rules out stories that vanish in a day.
 */
export default topic({
  id: 'c05',
  title: 'Contar histórias em fios, stories e lives',
  skills: ['EM13LP43', 'EM13LP47'],

  reading: [
    'O rei mandaria matá-la ao amanhecer. À noite, Sherazade começou uma história e, na melhor parte, ficou quieta. O rei adiou a execução para saber o resto. Ela repetiu o truque por mil e uma noites.',
    'Interromper quando o leitor mais quer saber chama-se **gancho**. Na 1ª série, você o viu na abertura de um fio que explica. Quando o fio conta um caso, há gancho também no fim de cada parte, e é ele que faz o dedo continuar.',
    'Sherazade teve muitos herdeiros. No século XIX, os jornais publicavam romances em fatias, no pé da página: era o **folhetim**. *O Guarani*, de José de Alencar, saiu assim, em 1857. Quem não sabia ler ouvia de quem sabia, e discutia o capítulo até o jornal seguinte. Trocando o papel pela tela, você conhece a cena.',

    heading('O mesmo caso, quatro corpos'),
    'Raíssa e o irmão ficaram sem motor no meio do rio, a caminho de uma festa. O acontecido é um só. A história muda conforme a forma que ela escolhe.',
    figure('05-quadros.svg', {
      alt: 'Três quadros em pé. No primeiro, dois irmãos numa canoa com motor, e a frase “Motor novo!”. No segundo, um galão virado, de onde caem duas gotas, e a frase “Ué…”. No terceiro, os dois remam com um chinelo cada um, e a frase “Quase lá!”.',
      caption: 'A versão em stories. Quem contou a você que eles decidiram remar?',
    }),
    picker('formas', {
      title: 'Quatro jeitos de ficar sem motor',
      instruction: 'Escolha uma forma e leia como Raíssa começaria.',
      items: [
        {
          emoji: '🧵',
          title: 'Fio',
          label: 'Escrito, em partes, para ler na ordem',
          text: '“Meu irmão comprou um motor usado e jurou: este não falha. Falhou às sete da noite. Abri o galão de reserva, e o que havia lá dentro explica muita coisa sobre o meu irmão.” O texto fica guardado, e o leitor pode voltar.',
        },
        {
          emoji: '📱',
          title: 'Stories',
          label: 'Imagens curtas, que somem em um dia',
          text: 'Três quadros, sete palavras no máximo em cada um. O que acontece entre eles é trabalho de quem vê. Como não dura, a forma aceita rascunho e brincadeira.',
        },
        {
          emoji: '🔴',
          title: 'Live',
          label: 'Ao vivo, com a plateia dentro',
          text: '“Gente, paramos. Oi, Socorro! Calma, pessoal: Socorro é o nome dela. Estão perguntando se temos remo. Ronildo, temos remo?… Não temos remo.” Nem Raíssa sabe o fim. O público pergunta, ri, dá palpite e muda o caminho da conversa.',
        },
        {
          emoji: '🎧',
          title: 'Áudio em capítulos',
          label: 'Para ouvidos que têm as mãos ocupadas',
          text: '“Escute. Não está ouvindo nada? Pois é: era para haver um motor.” Sem imagem, o silêncio, a água e a voz montam o cenário. Dá para ouvir descascando macaxeira.',
        },
      ],
    }),

    heading('O relógio do narrador'),
    'Remar levou duas horas. Ler sobre isso leva dez segundos. Quem narra acelera, freia e pula:',
    table(
      ['Recurso', 'No caso do motor'],
      ['**Cena**', 'Mostra a ação no seu passo, com falas: “— Temos remo?”'],
      ['**Sumário**', 'Resume: “Remamos duas horas, brigando em três delas.”'],
      ['**Elipse**', 'Salta e deixa o vazio para o leitor: do galão seco ao chinelo na água.'],
      ['**Recuo**', 'Volta atrás, o *flashback*: “Na véspera, ele tinha emprestado a gasolina.”'],
    ),

    heading('Antes de abrir a câmera'),
    steps(
      'Pergunte a quem aparece se quer aparecer. Ronildo pode não achar a menor graça.',
      'Ao vivo, não mostre onde você está nem que está sozinho. O lugar se conta na volta.',
      'Ponha legenda no que se fala e descreva o que se vê. Assim a história chega a quem não ouve e a quem não enxerga.',
    ),
    callout(
      'E a festa?',
      'Chegaram às dez, de chinelo molhado. Na porta do salão havia um cartaz, e no cartaz… Bem, o Prof. Velmo sabe. Pergunte a ele.',
    ),
  ],

  activities: [
    order('bode', {
      title: 'Um bode na formatura',
      instruction: 'As partes deste fio se embaralharam. Ponha a história em ordem.',
      items: [
        '“Vou contar por que há um bode na foto da minha formatura.”',
        '“Tudo começou com uma rifa. Primeiro prêmio: uma moto. Segundo: surpresa.”',
        '“Tirei o segundo. A surpresa berrou.”',
        '“Com ela na corda, corri a vizinhança. Ninguém quis ficar de babá, e faltava meia hora.”',
        '“Resultado: na foto da turma, ele é o único que olha para a câmera.”',
      ],
      words: {
        right: 'Fio montado! Repare em como cada parte responde a uma pergunta e abre outra.',
        wrong: '{correct} de {total} no lugar. Que parte responde à pergunta da anterior?',
      },
    }),
    timer('minuto', {
      title: 'Um minuto no ar',
      instruction:
        'Escolha um caso engraçado e sem vítimas. Conte em voz alta a um colega, ou à parede, no tempo do círculo.',
      phases: [
        { text: 'Gancho', ms: 10000, size: 1.2 },
        { text: 'Cena', ms: 25000 },
        { text: 'Virada', ms: 15000, size: 1.35 },
        { text: 'Fim', ms: 10000 },
      ],
      words: {
        start: '🔴 Entrar no ar',
        end: 'Corta!',
        done: 'Que parte pediu mais tempo do que tinha? É nela que a história mora.',
      },
    }),
  ],

  questions: [
    {
      ask: 'Pegue um caso que alguém da sua família sempre repete. Em que ponto você cortaria, para todos pedirem a parte 2?',
      hint: 'Conte a um amigo a história dos Três Porquinhos e pare em lugares diferentes: antes do sopro, durante, depois. Em qual deles ele reclama mais? Procure no seu caso um instante parecido.',
    },
    {
      ask: 'Desenhe a sua manhã de hoje em três quadros sem palavras. O que caiu nas elipses, e quem percebeu?',
      hint: 'Uma colega desenhou um despertador, um pão no chão e um ônibus visto por trás. Ninguém precisou de explicação. Se o seu leitor se perder, talvez falte um objeto que apareça em dois quadros.',
    },
    {
      ask: 'Escreva a descrição do terceiro quadro de Raíssa para quem não enxerga. Ela deve conservar a graça.',
      hint: 'Treine com outra imagem: “gato na mesa” informa; “gato sentado no bolo, de olhos fechados” já conta uma história. O que precisa vir por último na frase para a surpresa funcionar?',
    },
  ],

  curiosities: [
    '🧗 Em inglês, o gancho é “cliffhanger”: alguém pendurado no penhasco até o próximo capítulo.',
    '✂️ Havia leitores que recortavam o folhetim do jornal e costuravam o próprio livro.',
    '🎣 Pescador inventou a série: a cada temporada, o peixe cresce um palmo.',
    '🐕 Em toda live, um cachorro late na hora séria. Estudos meus, feitos da rede.',
    '🎉 O cartaz na porta da festa? Dizia: “Adiada para sábado”. Eles remaram de volta.',
  ],

  quiz: {
    questions: [
      {
        text: [
          '1/4 Ontem minha avó chegou em casa de capacete. Ela tem 81 anos e medo de escada. Quem teria coragem de levá-la na garupa?',
          '2/4 Dona Eunice, da farmácia, numa moto cor-de-rosa. Vovó desceu abraçada a uma sacola. A sacola se mexia.',
          '3/4 Era um pato. Até aí, nada de mais: domingo tem almoço. Só que ela o escondeu debaixo da cama, ajeitou a saia e me disse: “Se o padre perguntar, você não viu moto nenhuma”.',
          source('Começo de um fio inventado para este livro.'),
        ],
        q: 'O gancho no fim da parte 3 faz o leitor querer saber',
        right: ['por que a avó pede segredo.'],
        wrong: [
          ['quem levou a avó na garupa.'],
          ['o que a avó trazia na sacola.'],
          ['como a avó perdeu o medo.'],
        ],
      },
      {
        text: [
          '— …e o noivo amarrou a canoa no mourão e subiu para buscar a moça…',
          '[Zilda: o que é mourão?]',
          '[Adelmo: uma estaca]',
          '[Berenice: travou aqui, repete?]',
          '— Fica gravado, Berenice. Subiu para buscar a moça, muito cheiroso…',
          '[Zilda: casar com esse chato?]',
          '[Adelmo: foge, menina!]',
          '— Vocês acham? Olhem que eu já tinha até encomendado o bolo dos dois. Pois bem. Quando ele chegou à porta, a casa estava vazia. E a canoa, lá no meio do rio.',
          source('Trecho de uma live inventada para este livro.'),
        ],
        q: 'A participação do público leva a narradora a',
        right: ['trocar o rumo da história.'],
        wrong: [
          ['explicar uma palavra difícil.'],
          ['repetir um trecho perdido.'],
          ['adiantar o final da história.'],
        ],
      },
      {
        text: [
          'Em 1860, o capítulo de sábado acabou com a mão da viúva na maçaneta. Na oficina de costura, onde uma lia para nove, ninguém deu um ponto direito até terça-feira. O autor, pago por linha, ainda gastou meio capítulo descrevendo a porta.',
          'Hoje, Yasmin publica vídeos de um minuto. No quarto, o herói desdobra o bilhete, e a tela escurece. Cada um assiste sozinho, de fone, e reclama por escrito. Ela lê tudo. Foi assim que o cachorro escapou de morrer.',
          source('Texto escrito para este livro.'),
        ],
        q: 'O autor do folhetim e Yasmin têm em comum o costume de',
        right: ['parar na hora de maior suspense.'],
        wrong: [
          ['atender aos pedidos do público.'],
          ['contar para um público reunido.'],
          ['esticar a cena para ganhar mais.'],
        ],
      },
      {
        text: [
          table(
            ['Quadro', 'O que aparece'],
            ['1', 'Na pia, uma panela preta de queimada.'],
            ['2', 'Jamile olha para ela e leva a mão à testa.'],
            ['3', 'A mesma panela, ainda com a etiqueta, sai de uma caixa de presente.'],
            ['4', 'Jamile põe o feijão no fogo e pega o celular.'],
          ),
          source('Roteiro de stories inventado para este livro.'),
        ],
        q: 'Na passagem do segundo para o terceiro quadro, a narrativa',
        right: ['recua até um momento anterior da história.'],
        wrong: [
          ['salta um trecho que o leitor deve completar.'],
          ['estica um instante para aumentar a tensão.'],
          ['repete a ação vista por outra personagem.'],
        ],
      },
      {
        text: [
          'Minha prima é surda e detesta que lhe expliquem as coisas. Minha avó sempre volta ao começo, para ver se o começo mudou. Meu tio só pega sinal aos domingos. Quero que os três acompanhem a história da nossa viagem, em sete partes, daqui até o Natal.',
          source('Anotação inventada para este livro.'),
        ],
        q: 'A forma que serve a essas três pessoas é',
        right: ['o fio.'],
        wrong: [['a live.'], ['o áudio.'], ['o story.']],
      },
    ],
  },
});
