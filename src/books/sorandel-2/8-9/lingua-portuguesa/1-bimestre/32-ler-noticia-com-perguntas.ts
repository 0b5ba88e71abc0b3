import { callout, heading, source, table, topic } from '#book/write.ts';
import { clipping, cloze, evaluate, photo } from './pieces.ts';

export default topic({
  id: 't32',
  title: 'Ler notícia com perguntas',
  skills: ['EF69LP03'],

  reading: [
    'A página estava pronta. Hadassa a devolveu com quatro perguntas a lápis. Toque nelas:',
    clipping('t32-poco', {
      title: 'A página que voltou',
      paper: 'O Ouriço',
      kicker: 'Belo Jardim',
      headline: 'Poço responde a perguntas',
      deck: 'Moradores fazem fila para ouvir o fundo',
      byline: 'Por Rudá',
      pictures: [
        photo('32-poco.svg', {
          alt: 'Um poço largo, de tijolos, com a beira alta. Do outro lado, uma menina grita para dentro dele, com as mãos em volta da boca. À direita, um homem espera a vez com uma xícara na mão.',
          caption: 'Filó, 12 anos, consulta o poço no sábado.',
          credit: 'Foto: Zeca',
        }),
      ],
      text: [
        'Um poço do Belo Jardim está respondendo a quem grita lá dentro. “Ele nunca errou”, revelou Marcelo, o dono, que vende café para a fila.',
        'Isaque perguntou se ia chover. O poço disse: “…ver!” Filó quis saber se existia vida na lua e ouviu: “…ua!” Os dois saíram satisfeitos e com café.',
      ],
      notes: {
        headline:
          'A **manchete** fez uma promessa: o poço responde. Guarde-a e vá cobrar no fim do texto.',
        deck: 'A **linha fina** completa a manchete. “Moradores” são quantos? Dois ou duzentos?',
        lead: '“Revelou”? Esse verbo faz a frase parecer um segredo verdadeiro. E quem fala ganha o quê com a fila?',
        text: 'Leia as respostas em voz alta, com as perguntas. O texto cumpre a promessa?',
      },
    }),
    source('Notícia escrita para este livro.'),
    'Nada ali é mentira. Houve fila, grito e “…ver!”. Mas o texto entrega um eco, e a manchete vendia um adivinho.',

    heading('O verbo que dá um empurrão'),
    'O verbo que apresenta a fala de alguém é um **verbo de elocução**. Alguns só contam. Outros empurram o leitor:',
    table(
      ['“Ele nunca errou”,…', 'O leitor pensa'],
      ['disse o dono', 'é o que ele diz'],
      ['revelou o dono', 'então é verdade'],
      ['admitiu o dono', 'ele escondia isso'],
      ['alegou o dono', 'será mesmo?'],
    ),

    heading('Quem não foi ouvido?'),
    'Rudá tinha três **fontes ouvidas**, todas contentes. Faltava ao menos uma **fonte não ouvida**: alguém que pensasse outra coisa ou entendesse de som. Ele voltou. Norberta, a vizinha, não dorme desde que a fila começou. Raoni, professor de Ciências, gritou “batata” e explicou: a voz bate no fundo e volta.',
    'Na sexta-feira, a manchete dizia: “Eco de poço faz fila e tira o sono”. O eco e a insônia abriam o texto, e o preço do café o fechava. Era a **pirâmide invertida**, que você já conhece: o principal em cima, o dispensável na ponta. Marcelo vendeu café do mesmo jeito.',
    callout(
      'Três perguntas de bolso',
      'O que a manchete prometeu? Quem falou? Quem ficou calado? Faça-as à próxima notícia que ouvir no rádio ou encontrar embrulhando um peixe.',
    ),
  ],

  activities: [
    cloze(
      't32-verbos',
      '🗯️ O verbo que não empurra',
      {
        text: '“Cheguei às sete”, ___ o porteiro.',
        answer: 'disse',
        wrong: ['admitiu', 'revelou'],
      },
      {
        text: '“O bolo é de milho”, ___ a cozinheira.',
        answer: 'informou',
        wrong: ['confessou', 'alegou'],
      },
      {
        text: '“Somos onze no time”, ___ a capitã.',
        answer: 'contou',
        wrong: ['garantiu', 'admitiu'],
      },
      {
        text: '“Quem vem amanhã?”, ___ o maestro. “Eu”, ___ a flautista.',
        answer: ['perguntou', 'respondeu'],
        wrong: ['exigiu', 'confessou'],
      },
    ),
    evaluate(
      't32',
      'Digo o que a manchete prometeu antes de ler o texto.',
      'Comparo a promessa com o que a notícia conta.',
      'Reparo no verbo que apresenta cada fala.',
      'Faço a lista de quem foi ouvido.',
      'Penso em alguém que deveria ter falado e não falou.',
    ),
  ],

  questions: [
    {
      ask: 'Escreva duas manchetes para um fato da sua escola: uma que promete demais e uma que cumpre.',
      hint: 'Uma torneira pingou durante a noite. “Enchente invade corredor” promete demais. “Torneira aberta molha o corredor” entrega o que diz. Parta de um fato pequeno e aumente uma palavra só. Depois desfaça o aumento e veja se a manchete continua dando vontade de ler.',
    },
    {
      ask: 'Troque o verbo de uma fala três vezes e diga o que o leitor imagina em cada uma.',
      hint: 'Com “Gosto de chuva”, o leitor de “disse a avó” vê uma avó. O de “confessou a avó” imagina que alguém proibiu. O de “insistiu a avó” já ouve uma discussão. Escolha uma fala curta e sem mistério. Quanto mais simples ela for, mais se nota o trabalho do verbo.',
    },
    {
      ask: 'Por que uma notícia pode enganar o leitor sem trazer nenhuma informação falsa?',
      hint: 'Alguém conta que o seu time fez três gols. É verdade. Só não disse que levou cinco. Pense no que a escolha do título, do verbo e das pessoas ouvidas pode fazer com fatos certos. ⚠️ Use um exemplo seu, sem poço nem futebol, e mostre o pedaço que ficou de fora.',
    },
    {
      ask: 'A praça vai ganhar uma fonte luminosa. Que cinco pessoas você ouviria sobre isso?',
      hint: 'Quem só ouve quem inaugura escreve um convite. Para um cinema novo, daria para procurar o porteiro, a vizinha de parede, o dono do cinema antigo e alguém que use cadeira de rodas. Imagine a praça às seis da manhã, ao meio-dia e à meia-noite. Quem está lá em cada hora?',
    },
    {
      ask: 'O que você responderia a quem diz que manchete exagerada não faz mal a ninguém?',
      hint: 'Muita gente lê o título, vira a página e leva o título para o almoço. Imagine uma manchete exagerada sobre a padaria de alguém. Quem lê só o título muda o quê no dia seguinte? Comece a resposta por um ponto em que a pessoa tem razão, e siga a partir daí.',
    },
    {
      ask: 'Que pergunta você costuma esquecer de fazer a uma notícia, e como se lembraria dela?',
      hint: 'Volte à caixa de autoavaliação deste tema e procure a linha que ficou sem marca. Transforme-a em uma pergunta de até cinco palavras, dessas que cabem na capa do caderno. Depois experimente: conte a alguém uma novidade de hoje e faça a si mesmo essa pergunta.',
    },
  ],

  quiz: {
    id: 't32quiz',
    label: 'Notícia lida com perguntas, no papel e na tela',
    questions: [
      {
        text: [
          'O time da rua treinou sem bola: ela tinha ficado no balcão dos empréstimos. A costureira cantou na janela o final da ópera que ninguém pôde ler. O sorveteiro tocou corneta para juntar os leitores perdidos, e o carteiro levou os romances às casas, de madrugada. Ontem, a biblioteca do Bosque fechou às quatro, e não às seis. A chave tinha entortado.',
          source('Notícia fora de ordem, escrita para este livro.'),
        ],
        q: 'Na ordem da pirâmide invertida, essa notícia começaria contando que',
        right: [
          'a biblioteca encerrou o dia mais cedo',
          'Com a porta aberta, nada mais teria acontecido. É o fato central, e o lide o entrega primeiro.',
        ],
        wrong: [
          [
            'o time treinou sem nenhuma bola',
            'Dá curiosidade, mas o leitor ainda não sabe por que a bola ficou presa.',
          ],
          [
            'a costureira cantou ópera na janela',
            'Daria uma bela última frase, dessas que se cortam com pena quando falta espaço.',
          ],
          [
            'o sorveteiro reuniu os leitores na rua',
            'E por que havia leitores perdidos? Falta contar o que veio antes da corneta.',
          ],
          [
            'o carteiro fez entregas de madrugada',
            'Os romances viajaram à noite porque ninguém pôde buscá-los. É uma consequência.',
          ],
        ],
      },
      {
        text: [
          'O coreto novo do Embaré estreou no sábado. “O som chega à rua toda”, disse Raoni, que ensaia trompete ali às seis da manhã. A arquiteta explicou que o telhado espalha a música. “Vim de chinelo e dancei”, contou Norberta, visitante. Nos prédios em frente, as janelas estavam fechadas.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'Para saber de um possível incômodo, que fonte o repórter ainda deveria procurar?',
        right: [
          'alguém que more em volta da praça',
          'Trompete às seis, som na rua toda, janelas fechadas: ali há quem tenha o que dizer.',
        ],
        wrong: [
          [
            'alguém que toque no coreto de manhã',
            'Raoni já falou. O incômodo, se existe, está do outro lado do trompete.',
          ],
          [
            'alguém que tenha planejado a obra',
            'A arquiteta foi ouvida, e está orgulhosa do telhado.',
          ],
          [
            'alguém que tenha dançado na estreia',
            'Norberta dançou e contou. De chinelo, não se queixou de nada.',
          ],
          [
            'alguém que venda chinelos na praça',
            'O chinelo é um detalhe simpático, sem ligação com o som.',
          ],
        ],
      },
      {
        text: [
          '**Terça:** “Dormi na cama do rei”, disse Cauê, 12 anos, ao sair do museu. A visita durou três horas, e a cama é do século XIX.',
          '**Quarta:** “Dormi na cama do rei”, admitiu Cauê, 12 anos, ao sair do museu. A visita durou três horas, e a cama é do século XIX.',
          source('Duas versões de uma notícia, escritas para este livro.'),
        ],
        q: 'Na versão de quarta-feira, o leitor passa a imaginar que Cauê',
        right: [
          'reconheceu uma falta que preferia esconder',
          '“Admitir” se diz de uma culpa. Com um verbo, a soneca virou infração.',
        ],
        wrong: [
          [
            'sabia mais do que contou ao jornal',
            'O verbo fala do que ele contou, e não do que guardou.',
          ],
          [
            'tinha orgulho do que fez no museu',
            'Para isso serviria “gabou-se”. O verbo de quarta-feira vai para o outro lado.',
          ],
          [
            'duvidava do que tinha acontecido',
            'Seria o caso de “acho que dormi”. Ele continua certo da cama.',
          ],
          [
            'repetia uma frase que ouviu de outro',
            'As aspas são as mesmas nos dois dias, e a frase é dele.',
          ],
        ],
      },
      {
        text: [
          '*Atualizada às 16h.* O texto dizia que Diogo venceu o concurso de assobio. Como lembrou uma leitora nos comentários, Diogo era o juiz. Quem venceu foi Helga, com uma valsa e sem tomar fôlego. A lista completa dos assobios continua no link abaixo.',
          source('Nota no fim de uma notícia on-line, escrita para este livro.'),
        ],
        q: 'Com essa nota, o jornal avisa principalmente que',
        right: [
          'consertou um erro que tinha publicado',
          'Trocou-se o vencedor. É uma correção, feita às claras.',
        ],
        wrong: [
          [
            'incluiu um fato que aconteceu depois',
            'A palavra “atualizada” faz pensar nisso. Mas Helga já era a campeã quando a notícia saiu.',
          ],
          [
            'abriu a página à opinião dos leitores',
            'Os comentários já estavam abertos. Um deles ajudou a redação.',
          ],
          ['indicou outra página sobre o concurso', 'O link aparece na última frase e não mudou.'],
          [
            'retirou da página o nome do vencedor',
            'O nome dele ficou, agora no papel certo: o de juiz.',
          ],
        ],
      },
      {
        text: [
          'Viviane, cabeleireira há quarenta anos, pôs a cadeira na calçada do Macuco. “O resto eu faço amanhã”, avisava o cartaz. Das oito às seis, passaram por ali 52 testas. Quem não tinha o que aparar na frente ganhou um café e voltou na quarta. À noite, os fios varridos não enchiam uma xícara.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'Que manchete promete exatamente o que essa notícia cumpre?',
        right: [
          'Cabeleireira passa o dia cortando franjas',
          'Testas, “na frente”, fios curtos: o texto não usa a palavra, mas só fala disso.',
        ],
        wrong: [
          [
            'Cabeleireira se despede após quarenta anos',
            'Os quarenta anos estão no texto. O cartaz, porém, promete trabalho amanhã.',
          ],
          [
            'Cabeleireira corta de graça na calçada',
            'De graça foi o café. Do preço do corte ninguém fala.',
          ],
          [
            'Cabeleireira perde fregueses em um dia',
            'Alguns saíram sem corte, e voltaram na quarta.',
          ],
          [
            'Cabeleireira troca a tesoura pelo café',
            'O café foi para quem não tinha franja. A tesoura trabalhou dez horas.',
          ],
        ],
      },
      {
        text: [
          'O [escorregador mais alto] do parque engole chinelos. Em março, foram 31 pares perdidos, segundo os [achados do vigia Marcelo]. Viviane, que perdeu três, fundou o [clube dos pés descalços]. A direção promete [uma rede nova até julho]. No domingo, houve [uma corrida de meias].',
          source('Notícia on-line escrita para este livro. Os colchetes mostram os links.'),
        ],
        q: 'Um leitor duvida do número publicado. Qual link ele deve abrir primeiro?',
        right: [
          'o link “achados do vigia Marcelo”',
          'O texto diz de onde tirou os 31 pares. Esse link leva à fonte do número.',
        ],
        wrong: [
          [
            'o link “escorregador mais alto”',
            'Ali talvez haja a altura em metros. O número de que se duvida é outro.',
          ],
          [
            'o link “clube dos pés descalços”',
            'As sócias perderam alguns pares. A conta inteira não é delas.',
          ],
          ['o link “uma rede nova até julho”', 'É a promessa da direção, e fala do futuro.'],
          [
            'o link “uma corrida de meias”',
            'Foi a parte divertida do domingo. Os chinelos são de março.',
          ],
        ],
      },
      {
        text: [
          '**Manchete:** Santos aprende a sambar',
          '**Linha fina:** Aulas começam com onze alunos, na garagem de Norberta',
          '**Texto:** Norberta, 68 anos, tirou o carro e riscou os passos no chão com giz. A primeira aula foi no sábado. Na segunda, os onze já traziam primos.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'Para quem leu a manchete, a linha fina serve de',
        right: [
          'freio, porque diminui o que se prometeu',
          'A cidade inteira virou onze pessoas em uma garagem. Melhor saber logo.',
        ],
        wrong: [
          [
            'eco, porque repete o que já se sabia',
            'Nem os onze alunos nem a garagem estavam na manchete.',
          ],
          [
            'prova, porque mostra quem confirmou o fato',
            'Norberta aparece como dona da garagem. Ela ainda não disse nada.',
          ],
          [
            'convite, porque chama o leitor para a aula',
            'Falta o principal de um convite: dia, hora e endereço.',
          ],
          [
            'resumo, porque conta a notícia até o fim',
            'Os primos, que são o fim da história, só chegam no texto.',
          ],
        ],
      },
      {
        text: [
          '**Notícia:** O trenzinho da orla parou ontem por dez minutos. Segundo o maquinista, um galho caiu nos trilhos.',
          '**Comentário de Aruna:** Adorei a notícia! Moro longe da orla e só vi a foto. Por que o maquinista aparece com dois ovos dentro do chapéu? Aqui em casa, ninguém almoçou direito.',
          source('Página on-line escrita para este livro.'),
        ],
        q: 'Além do elogio, o comentário oferece ao jornal',
        right: [
          'uma dúvida que ele ainda deve investigar',
          'Os ovos estão na foto, e o texto não fala deles. Há ali outra notícia.',
        ],
        wrong: [
          [
            'uma testemunha que ele não tinha ouvido',
            'Aruna mora longe e só viu a foto. Ela não estava lá.',
          ],
          ['uma correção do que ele tinha publicado', 'Ela não nega o galho nem os dez minutos.'],
          [
            'uma crítica ao modo como ele contou o fato',
            'Falta uma informação, mas ela adorou o texto, com ponto de exclamação.',
          ],
          [
            'uma opinião sobre quem causou o problema',
            'Aruna não põe a culpa em ninguém, nem no galho.',
          ],
        ],
      },
      {
        text: [
          '**9h:** Os sessenta patos de madeira de uma loja amanheceram de costas para a rua. Caminhões fazem a prateleira tremer, e cada pato gira um pouco por noite. “Eles se ofenderam”, disse Helga, a dona.',
          '**12h:** Os sessenta patos de madeira de uma loja do Embaré amanheceram de costas para a rua. Caminhões fazem a prateleira tremer, e cada pato gira um pouco por noite. “Eles se ofenderam”, disse Helga, a dona.',
          source('Duas versões de uma notícia on-line, escritas para este livro.'),
        ],
        q: 'O que a atualização do meio-dia acrescentou?',
        right: [
          'a localização da loja onde tudo se deu',
          'Três palavrinhas, “do Embaré”, e agora dá para ir ver os patos.',
        ],
        wrong: [
          [
            'a explicação do que se tinha visto',
            'A prateleira que treme já estava na versão das nove.',
          ],
          ['a reação de quem encontrou a cena', 'A frase de Helga é a mesma nas duas versões.'],
          [
            'a quantidade de peças que se moveram',
            'Os patos são sessenta às nove e continuam sessenta ao meio-dia.',
          ],
          [
            'a consequência do fato para a vendedora',
            'Talvez ela venda mais patos. O jornal ainda não contou.',
          ],
        ],
      },
      {
        text: [
          '**Manchete:** Achado o dono da mala que toca valsa',
          '**Linha fina:** Maestro aposentado a reconheceu pelo som',
          '**Legenda da foto:** A mala, que ninguém veio buscar',
          '**Texto:** Raoni apareceu às 15h, ouviu três notas e chorou. Dentro havia uma caixinha de música, presa pela corda.',
          '**Comentário:** Que alívio! Já não se dormia nesta rodoviária.',
          source('Página atualizada às 15h40, escrita para este livro.'),
        ],
        q: 'Ao atualizar a página, o jornal se esqueceu de mudar',
        right: [
          'a legenda, que ficou na versão antiga',
          'Raoni já veio. A foto continua dizendo que ninguém apareceu.',
        ],
        wrong: [
          [
            'a manchete, que promete mais do que há',
            'Ela promete um dono, e o texto o entrega, com lágrimas.',
          ],
          [
            'a linha fina, que fala de outra pessoa',
            'O maestro aposentado e Raoni são o mesmo homem.',
          ],
          [
            'o texto, que não diz como a mala tocava',
            'Diz, sim: havia uma caixinha de música lá dentro.',
          ],
          [
            'o comentário, que veio antes da notícia',
            'O alívio combina com a mala já entregue. E quem escreve ali é o leitor.',
          ],
        ],
      },
    ],
  },
});
