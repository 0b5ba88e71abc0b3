import { callout, figure, heading, source, topic } from '#book/write.ts';
import { clipping, details, evaluate, photo } from './pieces.ts';

export default topic({
  id: 't18',
  title: 'Notícia e reportagem',
  skills: ['EF69LP03'],

  reading: [
    'Tum. Tum. Tum. *Ploft.*',
    'O quarto som não estava na música. Dona Ednéia levantou a baqueta e viu que o seu bumbo agora tinha recheio.',
    clipping('t18-noticia', {
      title: 'A página de sexta',
      paper: 'O Ouriço',
      edition: 'Rio Branco, sexta-feira · nº 9',
      kicker: 'Estação Experimental',
      headline: 'Jaca cai em bumbo e encerra ensaio',
      deck: 'Ninguém se feriu; banda procura outro tambor para domingo',
      byline: 'Por Rudá',
      pictures: [
        photo('18-foto-jaca.svg', {
          alt: 'Embaixo de uma jaqueira, um bumbo com a pele rasgada e uma jaca enfiada nele até a metade. A baqueta está no chão.',
          caption: 'O bumbo de Ednéia, minutos depois da última nota.',
          credit: 'Foto: Zeca',
        }),
      ],
      text: [
        'Uma jaca de nove quilos caiu ontem, às cinco da tarde, no bumbo da banda Passo Miúdo e acabou com o ensaio. O galho não aguentou o peso. A banda tocava num quintal da Estação Experimental.',
        'Ednéia, dona do bumbo, tinha acabado de dar um passo para trás.',
        'A banda toca domingo, na festa da rua, e aceita um tambor emprestado.',
        'A jaca estava madura. Virou doce.',
      ],
      notes: {
        kicker: 'O **chapéu** situa o leitor: lugar ou assunto, em poucas palavras.',
        headline: 'A **manchete** conta o fato. Traz um verbo, quase sempre no presente.',
        deck: 'A **linha fina** acrescenta o que a manchete não pôde levar.',
        byline: 'A **assinatura** diz quem responde pelo texto.',
        picture: 'A **foto** também informa. Aqui, ela prova.',
        caption: 'A **legenda** diz o que a foto não diz sozinha.',
        credit: 'O **crédito** é a assinatura de quem fotografou.',
        lead: 'O **lide** responde ao que se pergunta primeiro: o quê, quem, quando, onde, como e por quê.',
        text: 'O **corpo** traz o resto, do mais ao menos necessário.',
      },
    }),
    source('Página escrita para este livro.'),

    heading('A pirâmide de cabeça para baixo'),
    'Sem a jaca no bumbo, não haveria notícia: ela é o **fato central**, e abre o texto. Os detalhes vêm depois, cada vez menores. Essa ordem se chama **pirâmide invertida**.',
    figure('18-piramide.svg', {
      alt: 'Uma pirâmide de ponta para baixo, em três faixas. Na larga, em cima: “Jaca fura bumbo e para o ensaio”. No meio: “Domingo tem festa”. Na ponta: “Doce”. Uma tesoura separa a ponta.',
      caption: 'Faltou espaço? Açucena corta de baixo para cima. Perde-se o doce, e o fato fica.',
    }),

    heading('E o que ela fazia debaixo da jaqueira?'),
    'No sábado, Rudá voltou com essa pergunta. Descobriu que a banda perdeu a sala há dois anos e já ensaiou em seis quintais. Ouviu a maestrina, o dono da sala e um vizinho que dorme cedo. Contou as bandas do bairro: cinco, todas sem teto.',
    'Isso já é uma **reportagem**. Ela parte de um fato, ou de um assunto, e investiga o que existe em volta: por quê, desde quando, para quem.',
    'A notícia responde ao “o que houve?”. Na quarta-feira, já está velha. A reportagem dura mais, como o doce.',
    callout(
      'Pegue a tesoura',
      'Escreva uma notícia de quatro frases sobre a sua manhã. Corte a última. Corte mais uma. Se o que sobrou ainda se entende, a pirâmide está no lugar.',
    ),
  ],

  activities: [
    details(
      't18-generos',
      '🗞️ Quatro jeitos de contar',
      [
        '📄',
        'Notícia',
        'Conta um fato novo, do mais importante ao menos importante.',
        [
          'Abre com o lide, que já traz o principal.',
          'É curta, sai depressa e envelhece depressa.',
          'Quem escreve não aparece dando opinião.',
        ],
      ],
      [
        '🔍',
        'Reportagem',
        'Investiga um assunto e mostra o que existe em volta dos fatos.',
        [
          'Ouve várias pessoas, que veem o assunto de lugares diferentes.',
          'Procura causas, histórias e números.',
          'Pode abrir com uma cena, e não com o lide.',
        ],
      ],
      [
        '📸',
        'Fotorreportagem',
        'Conta uma história com uma série de fotos, na ordem em que devem ser vistas.',
        [
          'Cada foto acrescenta alguma coisa às outras.',
          'A legenda conta o que a imagem não mostra.',
          'O texto é pouco, e vem para ajudar.',
        ],
      ],
      [
        '🎙️',
        'Entrevista',
        'Publica a conversa com alguém que viveu ou conhece um assunto.',
        [
          'Costuma vir em perguntas e respostas.',
          'Uma abertura curta apresenta quem vai falar.',
          'A voz mais importante é a de quem responde.',
        ],
      ],
    ),
    evaluate(
      't18',
      'Encontro o fato central de uma notícia.',
      'Sei o que perguntar quando o lide está incompleto.',
      'Consigo dizer para que serve cada parte da página.',
      'Percebo quando um texto investiga e quando só informa.',
      'Leio a legenda e o crédito de uma foto.',
    ),
  ],

  questions: [
    {
      ask: 'Escreva o lide de algo que aconteceu hoje na sua casa.',
      hint: 'Escolha um fato pequeno com começo e fim: um copo que quebrou, um pão que queimou, um primo que chegou sem avisar. Faça as seis perguntas e junte as respostas em duas frases. “O café acabou às seis, na cozinha, porque a visita ficou” já responde a quase todas. Qual está faltando?',
    },
    {
      ask: 'Transforme o fato do seu lide em uma pergunta de reportagem.',
      hint: 'A notícia diz que uma rua ficou sem luz. A reportagem pergunta quantas vezes isso já aconteceu, com quem e por quê. Procure em volta do seu fato alguma coisa que se repete, ou que ninguém sabe explicar. Escreva a pergunta e o nome de duas pessoas que poderiam responder.',
    },
    {
      ask: 'Por que uma notícia não deixa o mais importante para o fim, como faz uma piada?',
      hint: 'Pense no que cada texto espera de quem lê. A piada pede que a pessoa fique até a última palavra. E o que faz quem lê um jornal em pé, na fila? Imagine também que alguém rasgou o fim da página. ⚠️ Explique com uma notícia e uma piada suas, sem jaca nem bumbo.',
    },
    {
      ask: 'Invente uma manchete e uma linha fina que não repitam a mesma informação.',
      hint: 'Escreva primeiro o fato em uma linha, com um verbo no presente: “Barbeiro fecha para assistir à chuva”. Depois pergunte o que o leitor vai querer saber em seguida. Quando ele reabre? Quem ficou com meio cabelo cortado? É isso que vai para a linha fina.',
    },
    {
      ask: 'Escolha uma parte da página e conte o que o leitor perderia sem ela.',
      hint: 'Tape com o dedo uma parte de cada vez e leia o resto. Sem a data, por exemplo, um aviso de festa pode levar alguém a um salão vazio. Depois de escolher a sua parte, invente um leitor que teria um problema por causa da falta dela, e conte qual foi.',
    },
    {
      ask: 'O que você ainda precisa treinar para ler melhor uma notícia?',
      hint: 'Volte à caixa de autoavaliação deste tema e procure um item sem marca. Pegue depois qualquer página impressa, até a que embrulhou a banana, e treine só aquilo. Quem quer achar o fato central, por exemplo, pode sublinhar uma frase e tapar o resto. Conte o que deu certo.',
    },
  ],

  quiz: {
    id: 't18quiz',
    label: 'Notícia, reportagem, foto e entrevista',
    questions: [
      {
        text: [
          'Na quinta, os pintores chegaram ao correio do Bosque. Para pintar a parede, arrastaram um armário que ninguém arrastava. Atrás dele havia uma carta de 1998. Na sexta, o carteiro bateu à porta de Naomi, que ainda mora na mesma casa. Era uma receita de bolo, e terminava assim: “Amanhã eu telefono.”',
          source('Relato escrito para este livro.'),
        ],
        q: 'Se esse relato virasse notícia, o fato central seria que',
        right: [
          'uma carta perdida enfim chegou à dona',
          'Pintura, armário e bolo só interessam por causa da viagem que a carta fez.',
        ],
        wrong: [
          [
            'um correio de bairro ganhou pintura nova',
            'É por aí que o relato começa, e o leitor não pararia na rua para saber disso.',
          ],
          [
            'um armário pesado mudou de lugar',
            'Sem ele a carta não apareceria. Ele explica como, e não o que houve.',
          ],
          [
            'uma moradora recebeu receita de bolo',
            'É o que havia no envelope. O espantoso é quando ele foi aberto.',
          ],
          [
            'um telefonema prometido não aconteceu',
            'Talvez tenha acontecido, em 1998. O relato nem diz.',
          ],
        ],
      },
      {
        text: [
          heading('Estátua amanhece de cachecol'),
          '*Ponto é o mesmo da turma de tricô do Embaré, que sorri e não confirma*',
          'A estátua de um jardim de Santos apareceu ontem com três metros de lã no pescoço. Foi a noite mais fria do ano. O nó, segundo o jardineiro, é de marinheiro.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'O que a linha fina, em itálico, acrescenta à manchete?',
        right: [
          'uma pista de quem teria feito aquilo',
          'O ponto do tricô aponta para a turma, e o sorriso também.',
        ],
        wrong: [
          [
            'o lugar em que aquilo aconteceu',
            'O Embaré é o bairro da turma. O jardim só aparece no lide.',
          ],
          ['o dia em que aquilo aconteceu', 'A palavra “ontem” está no lide, e não na linha fina.'],
          [
            'o motivo que levou alguém a fazer aquilo',
            'O frio parece um bom motivo, mas só se fala dele depois.',
          ],
          ['a maneira como prenderam a peça', 'O nó é contado pelo jardineiro, no fim do texto.'],
        ],
      },
      {
        text: [
          'Açucena, em cinco anos abriram quatro barbearias na mesma calçada, uma delas ontem. Por que ali? E por que todas vivem cheias? Quero falar com os barbeiros, com quem corta e com quem corta em casa. Zeca faz uma foto da fila. Preciso de duas semanas e de meia página. *Rudá*',
          source('Recado escrito para este livro.'),
        ],
        q: 'O texto que Rudá pretende publicar é',
        right: [
          'uma reportagem, em busca de explicações',
          'Dois “por quês”, várias vozes e duas semanas: ele vai investigar.',
        ],
        wrong: [
          [
            'uma notícia, com o fato mais recente',
            'Uma barbearia abriu ontem. Para contar isso, bastaria uma tarde.',
          ],
          [
            'uma fotorreportagem, contada por imagens',
            'Ele pediu uma foto só. Ela vai acompanhar o texto.',
          ],
          [
            'uma entrevista, com a conversa de alguém',
            'Ele vai entrevistar muita gente, mas para responder às perguntas dele.',
          ],
          [
            'um anúncio, com um convite aos fregueses',
            'Fregueses não faltam. Rudá quer entender a fila, e não aumentá-la.',
          ],
        ],
      },
      {
        text: [
          '**Foto 7.** Duas mãos velhas, uma agulha, um pano vermelho. **Foto 8.** As mesmas mãos, agora da porta. Na parede, um relógio parado e o retrato de outra costureira. Na calçada, em fila, onze meninos sem camisa. Cada um tem um número escrito a giz nas costas.',
          source('Anotações de um fotógrafo, escritas para este livro.'),
        ],
        q: 'Da foto 7 para a foto 8, o novo enquadramento revela',
        right: [
          'para quem o trabalho está sendo feito',
          'Onze meninos numerados esperam: as mãos costuram as camisas de um time.',
        ],
        wrong: [
          [
            'de que material a peça está sendo feita',
            'O pano vermelho já aparecia de perto, na foto 7.',
          ],
          [
            'há quanto tempo se trabalha naquela casa',
            'O relógio está parado. As mãos são velhas, mas isso já se via antes.',
          ],
          [
            'com quem a costureira aprendeu o ofício',
            'O retrato faz pensar nisso. Pode ser a mãe, a sócia ou uma freguesa.',
          ],
          [
            'que dificuldade o trabalho oferece',
            'Nada na cena mostra esforço ou erro. A fila mostra outra coisa.',
          ],
        ],
      },
      {
        text: [
          '— A chave de dar corda. Era do meu pai e já subiu comigo a dez torres. No meu primeiro dia, um colega a levou para casa. Voltou com marcas de dentes de cachorro. Desde então, ela dorme no meu bolso. Quem precisa dela me chama, e eu vou junto.',
          source('Entrevista com um relojoeiro de torres, escrita para este livro.'),
        ],
        q: 'Para ouvir essa história, a repórter perguntou ao relojoeiro',
        right: [
          'que ferramenta ele não empresta',
          'A resposta começa pela chave e termina com ela no bolso.',
        ],
        wrong: [
          [
            'como foi o primeiro dia de trabalho',
            'Esse dia explica o cuidado com a chave. A resposta não começa por ele.',
          ],
          [
            'qual é a parte mais difícil do ofício',
            'Dez torres cansam, mas ele não se queixa da subida.',
          ],
          ['qual erro ele ainda não esqueceu', 'Houve um descuido, e foi do colega.'],
          [
            'por que ele não gosta de cachorros',
            'O cachorro só mordeu a chave. Ninguém falou mal dele.',
          ],
        ],
      },
      {
        text: [
          '**Rudá:** Sete galinhas fugiram ontem do quintal de Silvana, em Belo Jardim. Cinco já voltaram, com cara de quem não quer falar do assunto.',
          '**Açucena:** Sete galinhas fugiram ontem do quintal de Silvana, em Belo Jardim. O vento abriu o portão. Cinco já voltaram, com cara de quem não quer falar do assunto.',
          source('Duas versões escritas para este livro.'),
        ],
        q: 'Ao mexer na notícia de Rudá, Açucena',
        right: [
          'respondeu a uma pergunta que faltava no lide',
          'Como elas saíram? Pelo portão, com a ajuda do vento.',
        ],
        wrong: [
          [
            'cortou do fim um detalhe que não fazia falta',
            'É o que ela costuma fazer. Desta vez, a cara das galinhas ficou.',
          ],
          [
            'levou para o começo o que estava no fim',
            'A primeira frase é a mesma nas duas versões, e a última também.',
          ],
          [
            'pôs a opinião do jornal ao lado do fato',
            'Um portão aberto pelo vento não é opinião: alguém pode ter visto.',
          ],
          [
            'trocou palavras difíceis por outras comuns',
            'Nenhuma palavra foi trocada. Uma frase entrou.',
          ],
        ],
      },
      {
        text: [
          heading('Noivo chega de trator ao casamento'),
          'Um noivo chegou ontem de trator à igreja do bairro das Placas, em cima da hora. O carro dele não quis pegar. O trator é do padrinho, que foi dirigindo. Na porta, a noiva só perguntou quem tinha passado aquela camisa. O caminho levou quarenta minutos.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'Faltou espaço, e Açucena cortou a frase que a pirâmide invertida manda cortar primeiro. O leitor ficou sem saber',
        right: [
          'quanto tempo ele levou no caminho',
          'Era a última frase, e sem ela a notícia continua de pé. A tesoura vai de baixo para cima.',
        ],
        wrong: [
          [
            'de quem era o trator que ele usou',
            'O padrinho está no meio do texto. Ele só sairia depois do que vem mais abaixo.',
          ],
          [
            'por que ele não chegou de carro',
            'O carro parado é a causa do fato, e por isso vem logo depois dele.',
          ],
          [
            'em que bairro ele ia se casar',
            'O lugar está no lide, e o lide é a última coisa que se corta.',
          ],
          [
            'o que a noiva perguntou a ele',
            'A camisa parece só um enfeite. Mesmo assim, ainda há uma frase embaixo dela.',
          ],
        ],
      },
      {
        text: [
          '**A foto:** um homem ri, sozinho, sentado em uma canoa sem remo, no meio de um quintal seco.',
          '**A legenda:** Luciano, 66 anos, e a canoa que ganhou em um sorteio de igreja, a quinze quilômetros do rio mais próximo. Foto: Zeca',
          source('Foto e legenda inventadas para este livro.'),
        ],
        q: 'O leitor precisa da legenda para saber',
        right: [
          'que a canoa chegou ao dono por sorte',
          'Um sorteio não se vê em um quintal. Foi a legenda que contou.',
        ],
        wrong: [
          [
            'que a canoa foi parar fora da água',
            'O quintal seco aparece na foto. A legenda só conta a que distância fica o rio.',
          ],
          [
            'que a canoa está sem os remos',
            'Isso se vê na foto. Onde eles foram parar, nenhuma das duas conta.',
          ],
          [
            'que a canoa diverte o seu dono',
            'O riso está na foto, e é a primeira coisa que se vê.',
          ],
          [
            'que a canoa tem um único passageiro',
            'Basta contar as pessoas na foto. O nome dele é que vem da legenda.',
          ],
        ],
      },
      {
        text: [
          heading('Dentadura passa a noite na praça'),
          'Uma dentadura amanheceu na segunda-feira em um banco da praça do Tucumã, dentro de um copo com água limpa. A festa do milho tinha acabado às onze. A praça já foi varrida. O copo está agora no balcão da banca de Jordana, que abre às sete e não faz perguntas.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'Além de informar, essa notícia foi publicada para',
        right: [
          'ajudar alguém a recuperar o que perdeu',
          'Lugar, hora e a promessa de não fazer perguntas: é um recado ao dono.',
        ],
        wrong: [
          [
            'elogiar a limpeza feita depois da festa',
            'A praça varrida ocupa uma frase, sem nenhum elogio.',
          ],
          ['convidar os leitores para a festa do milho', 'A festa já acabou, às onze da noite.'],
          [
            'reclamar do que as pessoas largam na praça',
            'Ninguém é repreendido. O copo tinha até água limpa.',
          ],
          [
            'atrair fregueses para uma banca do bairro',
            'A banca e o horário aparecem porque é lá que o copo espera.',
          ],
        ],
      },
      {
        text: [
          'Achei assunto! Aurélia, 77 anos, pinta nomes em barcos. Fiz cinco perguntas. Respondeu “é” às cinco. Não houve nada de novo: são quarenta anos do mesmo jeito. Mas, entre a tábua vazia e o nome pronto, a mão dela faz umas curvas que eu não sei pôr em frase. Ela deixa a gente ficar olhando.',
          source('Recado de Rudá, escrito para este livro.'),
        ],
        q: 'Que forma de contar combina melhor com o que Rudá encontrou?',
        right: [
          'uma série de fotos com legendas curtas',
          'O assunto está no gesto, que muda a cada instante e se deixa ver. É uma fotorreportagem.',
        ],
        wrong: [
          [
            'uma entrevista de perguntas e respostas',
            'A página teria cinco perguntas e cinco vezes a palavra “é”.',
          ],
          [
            'uma notícia com o fato logo na abertura',
            'Falta o fato novo. Nada mudou em quarenta anos.',
          ],
          [
            'uma reportagem com números e várias vozes',
            'Seria possível, com outros pintores. Mas o que encantou Rudá não cabe em frase.',
          ],
          [
            'um aviso com o endereço e o horário dela',
            'Ajudaria quem tem barco. Das curvas, o leitor não veria nada.',
          ],
        ],
      },
    ],
  },
});
