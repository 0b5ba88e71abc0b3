/*
 * Creates the lesson on news and reporting around one invented newspaper page. The page supplies
 * both the example and its labelled parts, and the later sections return to the same event: first
 * to show how a news text is ordered by importance, then to show what a reporter finds by asking
 * further. The details activity sets four journalistic forms side by side, the self-assessment
 * lists the skills, and the quiz applies both to fresh passages. Because the reading, figures and
 * questions keep citing the sample page, its facts and sentence order are shared content even
 * though nothing in the code links them.
 */
import { callout, figure, heading, source, topic } from '#book/write.ts';
import { clipping, details, evaluate, photo } from './pieces.ts';

/**
 * Most notes keys repeat a field name of the clipping, while picture, caption and credit explain
 * the photo entry and lead explains the opening of the text. Body order is part of the lesson: the
 * first paragraph gives the event and its circumstances, and the last words, 'Virou doce', are
 * what the pyramid caption says is lost when cutting upward. Quiz passages depend on order too. In
 * the tractor story the bride's question must stay last, with the forty minutes just before it, or
 * the right answer and its explanations stop holding. As in topic 16, key has one letter per
 * question.
 */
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
    key: 'ABEDBAECDC',
    questions: [
      {
        text: [
          'O correio do Bosque era cinza desde 1998. Na quinta, os pintores arrastaram um armário e acharam uma receita de bolo, que o carteiro levou para casa. No sábado, a rua parou na calçada: a parede agora é uma floresta, com onças da altura da porta. Naomi, que mora em frente, virou a cama para acordar olhando.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Se esse relato virasse notícia, o fato central seria que',
        right: [
          'um correio de bairro foi pintado',
          'Foi a floresta na parede que fez a rua parar. O resto aconteceu em volta dela.',
        ],
        wrong: [
          [
            'uma receita antiga foi encontrada',
            'É uma boa surpresa, e some do relato no bolso do carteiro.',
          ],
          ['um armário pesado foi arrastado', 'Ele saiu do lugar por causa da pintura.'],
          [
            'uma rua inteira foi interrompida',
            'As pessoas pararam para olhar alguma coisa, e essa coisa é o fato.',
          ],
          [
            'uma moradora mudou a sua cama',
            'É uma consequência, e mostra como a parede ficou bonita.',
          ],
        ],
      },
      {
        text: [
          heading('Estátua amanhece de cachecol'),
          '*Três metros de lã apareceram na segunda-feira, sem bilhete nem assinatura*',
          'A estátua fica em um jardim de Santos, de frente para o mar, e venta muito ali. A turma de tricô do Embaré sorri e não confirma. O nó, segundo o jardineiro, é de marinheiro.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'O que a linha fina, em itálico, conta ao leitor?',
        right: [
          'o dia em que aquilo aconteceu',
          'Foi na segunda-feira. A manchete só diz que amanheceu.',
        ],
        wrong: [
          [
            'o lugar em que aquilo aconteceu',
            'O jardim de Santos só aparece no texto, embaixo da linha fina.',
          ],
          [
            'o nome de quem teria feito aquilo',
            'Não há assinatura. A turma de tricô entra depois, sorrindo.',
          ],
          [
            'o motivo de alguém ter feito aquilo',
            'O vento parece um bom motivo, mas só se fala dele no texto.',
          ],
          ['o modo como alguém prendeu aquilo', 'O nó é contado pelo jardineiro, no fim.'],
        ],
      },
      {
        text: [
          'Açucena, em cinco anos abriram quatro barbearias na mesma calçada, uma delas ontem. Perguntei aos barbeiros por que ali, e os quatro riram. Mas veja o que Zeca trouxe: doze retratos, seis antes do corte e seis depois. Quero a página inteira para eles, na ordem da fila. Para mim, basta uma linha embaixo de cada um. *Rudá*',
          source('Recado escrito para este livro.'),
        ],
        q: 'O texto que Rudá pretende publicar é',
        right: [
          'uma fotorreportagem sobre a fila',
          'Doze retratos em sequência contam a história, e as linhas de Rudá são legendas.',
        ],
        wrong: [
          [
            'uma reportagem sobre a calçada',
            'Ele tentou saber o porquê e ouviu quatro pessoas. A página, porém, ficou para os retratos.',
          ],
          [
            'uma notícia sobre a barbearia nova',
            'Uma barbearia abriu ontem. Para contar isso, não seria preciso uma página.',
          ],
          [
            'uma entrevista com os barbeiros',
            'Houve perguntas aos barbeiros, e as respostas foram quatro risadas.',
          ],
          [
            'um anúncio para os fregueses',
            'Os barbeiros podem até gostar da página. Ela não convida ninguém a cortar o cabelo.',
          ],
        ],
      },
      {
        text: [
          '**Foto 7.** Duas mãos velhas, uma agulha, um pano vermelho. **Foto 8.** As mesmas mãos, agora da porta. Na parede, um relógio parado e o retrato de outra costureira. O pano vermelho atravessa a mesa e desce até o chão. Na outra ponta, um gato puxa para o lado dele.',
          source('Anotações de um fotógrafo, escritas para este livro.'),
        ],
        q: 'Da foto 7 para a foto 8, o novo enquadramento revela',
        right: [
          'que dificuldade o trabalho enfrenta',
          'De perto, era só costura. De longe, é um cabo de guerra.',
        ],
        wrong: [
          [
            'para quem o trabalho está sendo feito',
            'O gato parece interessado no pano, mas nada diz que ele seja o freguês.',
          ],
          ['de que material o trabalho está sendo feito', 'O pano vermelho já aparecia na foto 7.'],
          ['há quanto tempo o trabalho começou', 'O relógio está parado e não ajuda.'],
          [
            'com quem o trabalho foi aprendido',
            'O retrato faz pensar nisso. Pode ser a mãe, a sócia ou uma freguesa.',
          ],
        ],
      },
      {
        text: [
          '— Passei de pé, na calçada, com a chave do meu pai na mão. O relógio da torre estava no conserto, e ninguém tinha me avisado. Às cinco, o dono da oficina me pagou um café e disse: “Amanhã você sobe.” Hoje cuido de dez torres, e essa chave não sai do meu bolso.',
          source('Entrevista com um relojoeiro de torres, escrita para este livro.'),
        ],
        q: 'Para ouvir essa história, a repórter perguntou ao relojoeiro',
        right: [
          'como foi o primeiro dia de trabalho',
          '“Passei de pé, na calçada” responde a isso, e o “amanhã você sobe” confirma.',
        ],
        wrong: [
          [
            'que ferramenta ele não empresta',
            'A chave está no bolso, mas a resposta começa pela calçada.',
          ],
          [
            'qual é a parte mais difícil do ofício',
            'Esperar na rua é cansativo. Foi um dia só, e ele conta até o café.',
          ],
          [
            'com quem ele aprendeu a profissão',
            'O pai deixou a chave. A história é do dia em que ela não serviu.',
          ],
          [
            'quantos relógios ele conserta hoje',
            'As dez torres aparecem na última frase, depois da resposta.',
          ],
        ],
      },
      {
        text: [
          '**Rudá:** Sete galinhas fugiram ontem do quintal de Silvana, em Belo Jardim. O vento abriu o portão. Cinco já voltaram. Uma delas se chama Terça-Feira.',
          '**Açucena:** Sete galinhas fugiram ontem do quintal de Silvana, em Belo Jardim. O vento abriu o portão. Cinco já voltaram.',
          source('Duas versões escritas para este livro.'),
        ],
        q: 'Ao mexer na notícia de Rudá, Açucena',
        right: [
          'tirou do fim um detalhe dispensável',
          'O nome da galinha é ótimo, e a notícia fica de pé sem ele.',
        ],
        wrong: [
          [
            'pôs no lide uma resposta que faltava',
            'O vento no portão explica como elas saíram, e Rudá já tinha contado isso.',
          ],
          [
            'levou para o começo o fato central',
            'Ele já estava na primeira frase, nas duas versões.',
          ],
          [
            'separou do fato a opinião do repórter',
            'Rudá gostou do nome, talvez. No texto, ele só informa.',
          ],
          ['trocou por outra uma palavra difícil', 'Nenhuma palavra foi trocada. Uma frase saiu.'],
        ],
      },
      {
        text: [
          heading('Noivo chega de trator ao casamento'),
          'Um noivo chegou ontem de trator à igreja do bairro das Placas, em cima da hora. O carro dele não quis pegar. O trator é do padrinho, que foi dirigindo. O caminho levou quarenta minutos. Na porta, a noiva só perguntou quem tinha passado aquela camisa.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'Faltou espaço, e Açucena cortou a frase que a pirâmide invertida manda cortar primeiro. O leitor ficou sem saber',
        right: [
          'o que a noiva perguntou na porta da igreja',
          'Era a última frase, e a mais engraçada. A tesoura vai de baixo para cima, sem dó.',
        ],
        wrong: [
          [
            'quanto tempo o noivo levou no caminho',
            'Os quarenta minutos são a próxima vítima. Ainda há uma frase embaixo deles.',
          ],
          [
            'de quem era o trator que o noivo usou',
            'O padrinho está no meio do texto, protegido por duas frases.',
          ],
          [
            'por que o noivo não chegou de carro',
            'O carro parado é a causa do fato, e por isso vem logo depois dele.',
          ],
          [
            'em que bairro a noiva o esperava',
            'O lugar está no lide, e o lide é a última coisa que se corta.',
          ],
        ],
      },
      {
        text: [
          '**A foto:** em um quintal seco, uma canoa recém-pintada e sem remos. Dentro dela, de costas, quatro chapéus de palha em fila.',
          '**A legenda:** Luciano, 66 anos, na canoa, com três espantalhos da horta. Foto: Zeca',
          source('Foto e legenda inventadas para este livro.'),
        ],
        q: 'O leitor precisa da legenda para saber',
        right: [
          'que a canoa leva uma só pessoa',
          'A foto mostra quatro chapéus. Foi a legenda que contou quem estava embaixo deles.',
        ],
        wrong: [
          ['que a canoa está fora da água', 'O quintal seco aparece na foto.'],
          [
            'que a canoa ficou sem os remos',
            'Isso se vê na foto. Onde eles foram parar, nenhuma das duas conta.',
          ],
          ['que a canoa ganhou tinta nova', 'A pintura está na foto, e a legenda nem fala dela.'],
          [
            'que a canoa foi um presente',
            'Pode ter sido. Nem a foto nem a legenda dizem como ela chegou ali.',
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
          'Achei assunto! Odete, 77 anos, pinta nomes em barcos. São quarenta anos do mesmo jeito, com umas curvas que dão vontade de fotografar. Fiz cinco perguntas, e ela respondeu “é” às cinco. Aí, hoje às três, terminou o milésimo barco, lavou o pincel e anunciou ao porto inteiro: “Parei.” A página fecha em uma hora, e tenho seis linhas.',
          source('Recado de Rudá, escrito para este livro.'),
        ],
        q: 'Que forma de contar combina melhor com o que Rudá tem nas mãos?',
        right: [
          'uma notícia com o fato na abertura',
          'Ela parou hoje, no milésimo barco. É um fato novo, e cabe em seis linhas.',
        ],
        wrong: [
          [
            'uma série de fotos com legendas',
            'As curvas mereciam. Em seis linhas, não entra nem a primeira foto.',
          ],
          [
            'uma entrevista de perguntas e respostas',
            'A página teria cinco perguntas e cinco vezes a palavra “é”.',
          ],
          [
            'uma reportagem com várias vozes',
            'Daria uma bela história sobre o porto, com mais do que uma hora pela frente.',
          ],
          [
            'um artigo com a opinião do repórter',
            'Ele está animado, mas o leitor quer saber o que houve.',
          ],
        ],
      },
    ],
  },
});
