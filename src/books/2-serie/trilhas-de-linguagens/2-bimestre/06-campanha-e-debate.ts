/*
 * Assembles the lesson on campaigns and regulated debate as a single object passed to topic and
 * exported as the default. Helper calls inside the arrays are evaluated before topic receives
 * them, so array position is what places a heading, figure or table within the reading. The
 * reading names the ingredients of a campaign, the sheet activity turns the same ingredients into
 * a fill-in script, and the quiz tests them on invented posters, debates and results. Changing the
 * vocabulary of the reading, such as public, format or call to action, therefore affects the
 * activity and the quiz as well.
 */
import { callout, figure, heading, list, order, sheet, source, table, topic } from '#book/write.ts';

/**
 * In the sheet, {problema}, {publico} and {formato} name fields, but {dado} and {cta} have no
 * field: they are properties carried by the problema options, so a new problem needs text, dado
 * and cta together. Quiz entries may omit text when the question stands alone. Explanations rest
 * on the passage numbers: the theatre scene brought 60 cups from 120 people, half, while the
 * podcast got 6 of 40 (15%) and the video 45 of 5,000 (0.9%), so it must stay ahead in both count
 * and proportion. The quoted waste poster omits the year because that is the answer.
 */
export default topic({
  id: 't6',
  title: 'Campanha e Debate',
  skills: ['LGGOA3C1', 'LGGOA3C2'],

  reading: [
    'Primeiro cartaz do grupo: “Conscientize-se!”. Mafalda leu e ficou parada. “Já me conscientizei”, disse. “E agora?” Refizeram: “Traga as pilhas gastas na quinta. A caixa é a amarela.” Na quinta, a caixa encheu.',
    'Uma **campanha** quer que alguém faça alguma coisa. Informar é parte do caminho. O resto é escolher uma pessoa, um gesto e um dia.',
    heading('Quatro peças e um parafuso'),
    figure('06-cartaz.svg', {
      alt: 'Um cartaz dividido em quatro partes: no alto, uma caixa amarela grande; no meio, a frase “Pilha gasta? Quinta!”; embaixo, “pátio, 10h” e, no canto, a assinatura “Turma 201”.',
      caption: 'Imagem, chamada, o que fazer, quem assina. Cubra uma parte e leia de novo.',
    }),
    list(
      '**Problema**: um só, e do tamanho da mão.',
      '**Público**: quem pode resolver, e não “todos”.',
      '**Dado**: verdadeiro, com fonte e ano.',
      '**Chamada para a ação**: verbo, lugar, hora.',
    ),
    'O parafuso é o **formato**. Cartaz se lê andando. Carrossel se lê esperando. *Podcast* se ouve fazendo outra coisa. Uma mesma campanha muda de palavras em cada um.',
    heading('Discordar em público'),
    'Um **debate regrado** tem uma pergunta clara, tempos iguais e alguém que medeia. Ganha-se ao melhorar a pergunta, mais do que ao calar o outro. Duas frases ajudam: “se entendi, você diz que…” e “concordo até aqui”. Atacar a pessoa em vez do argumento tem um nome antigo, **ad hominem**, e desclassifica quem ataca.',
    table(
      ['Em vez de', 'Experimente'],
      ['“Isso é absurdo.”', '“O que aconteceria se todos fizessem assim?”'],
      ['“Você não entende de esporte.”', '“Que dado mudaria a sua opinião?”'],
      ['“Todo mundo sabe.”', '“Li em tal lugar, de tal ano.”'],
    ),
    callout(
      'Tecnologia no jogo',
      'Um bom assunto para começar: o árbitro de vídeo deixou o futebol mais justo, ou só mais demorado? Há argumentos sérios dos dois lados, e ninguém precisa sair ofendido.',
    ),
  ],

  activities: [
    sheet('t6', {
      title: 'Gerador de campanha',
      instruction: 'Escolha as três peças e leia o roteiro. Depois, melhore-o.',
      fields: {
        problema: {
          label: 'Problema',
          options: [
            {
              text: 'Text Neck: postura e celular',
              dado: 'Um modelo de computador de 2014 (Hansraj) estima mais de 20 kg de carga no pescoço dobrado a 60 graus. Quanto disso vira dor, ainda se estuda; variar de posição ajuda.',
              cta: 'Levante o celular até a altura dos olhos agora e mude de posição.',
            },
            {
              text: 'Ansiedade e saúde mental digital',
              dado: 'Estudos ligam o uso passivo e noturno das redes a mais mal-estar, sem provar que um cause o outro.',
              cta: 'Troque hoje 30 minutos de rede por uma conversa.',
            },
            {
              text: 'Lixo eletrônico e sustentabilidade',
              dado: 'O mundo gerou 62 milhões de toneladas de lixo eletrônico em 2022 (ONU, 2024), e menos de um quarto teve reciclagem registrada.',
              cta: 'Ache a coleta mais próxima e leve até ela o aparelho parado na gaveta.',
            },
            {
              text: 'Privação de sono por uso noturno de telas',
              dado: 'A luz da tela atrasa o sono em minutos; o que ela mostra pode atrasá-lo em horas.',
              cta: 'Deixe o celular fora do quarto por uma semana e observe a diferença.',
            },
          ],
        },
        publico: {
          label: 'Público',
          options: ['Colegas da escola', 'Famílias', 'Comerciantes do bairro', 'Crianças menores'],
        },
        formato: {
          label: 'Formato',
          options: ['Cartaz', 'Carrossel', 'Vídeo curto', 'Podcast', 'Cena de teatro'],
        },
      },
      text: [
        '📋 **Roteiro da sua campanha**',
        '**Tema:** {problema}',
        '**Público-alvo:** {publico}',
        '**Formato:** {formato}',
        '**Dado central:** {dado}',
        '**Sugestão de slogan:** Crie uma frase impactante com no máximo 8 palavras que conecte o problema ao público.',
        '**Call to Action:** {cta}',
        '**Próximo passo:** Copie este roteiro no caderno e desenvolva cada elemento em detalhes!',
      ],
      words: {
        make: 'Gerar roteiro',
        open: '⚠️ Selecione uma opção em cada categoria antes de gerar o roteiro.',
      },
    }),
    order('t6', {
      title: 'Do incômodo à campanha',
      instruction: 'Ponha os passos em ordem.',
      items: [
        'Reparar em um problema que se repete.',
        'Descobrir quem poderia mudá-lo.',
        'Decidir o gesto que se vai pedir.',
        'Criar a peça e testá-la com alguém.',
        'Publicar e contar o que mudou.',
      ],
    }),
  ],

  questions: [
    {
      ask: 'Transforme “Respeite os idosos” em um pedido que alguém possa cumprir hoje.',
      hint: 'Pergunte onde a falta acontece. “Cuide da água” virou, em uma pia, “feche enquanto ensaboa”. Ache a pia do seu caso: o ônibus, a fila, a calçada?',
    },
    {
      ask: 'Escolha um cartaz que você vê sempre. Que peça falta nele? Refaça-o.',
      hint: 'Confira a lista: problema, público, dado, ação, assinatura. Um aviso de “cuidado com o cão” tem tudo, menos o nome do cão. O que falta no seu faz falta mesmo?',
    },
    {
      ask: 'Defenda, em três frases, uma opinião contrária à sua sobre o árbitro de vídeo.',
      hint: 'Procure o valor que o outro lado protege. Quem gosta de filme sem pausa protege a emoção. Comece por “é importante que…” e não use ironia.',
    },
    {
      ask: 'Que diferença há entre convencer e manipular? Construa um exemplo de cada um com o mesmo objetivo.',
      hint: 'Veja o que o público sabe em cada caso. Dizer que “só restam dois” pode ser um aviso honesto ou uma mentira útil. O que muda para quem compra?',
    },
    {
      ask: 'Escreva as perguntas de um mediador que precisa acalmar um debate sem mandar ninguém calar.',
      hint: 'Perguntas que pedem exemplo baixam a voz. Num jogo de rua, “onde a bola bateu?” resolve mais que “calem a boca”. Prepare três, da mais fácil à mais difícil.',
    },
    {
      ask: 'Uma campanha errou um dado e já foi publicada. Redija a correção.',
      hint: 'Diga o certo logo na primeira linha, depois o que estava errado, depois como se soube. “A reunião é às 9h. No cartaz saiu 19h.” Decida também onde a correção vai aparecer.',
    },
    {
      ask: 'Como vocês saberão, no fim do festival, se a campanha funcionou? Proponha algo que se possa contar.',
      hint: 'Curtida se conta, e nem sempre interessa. Para uma campanha de leitura, alguém contou os livros que voltaram com marca de dedo. O que, no seu caso, deixa marca?',
    },
  ],

  curiosities: [
    '🎗️ Em 1907, uma voluntária americana vendeu selos de Natal para ajudar doentes de tuberculose. Cada carta virou um pequeno cartaz.',
    '📺 O árbitro de vídeo estreou em Copas do Mundo em 2018. A demora virou assunto tão grande quanto os gols.',
    '💬 A legenda oculta, criada para surdos, é usada hoje por muita gente que ouve bem e assiste sem som.',
  ],

  quiz: {
    id: 'qz_b4t6',
    label: 'Campanha e Debate',
    questions: [
      {
        text: [
          '**Cartaz A:** O mosquito é um problema de todos nós.',
          '**Cartaz B:** Vire o balde do quintal hoje, antes do jantar.',
          source('Cartazes inventados.'),
        ],
        q: 'Em relação ao cartaz A, o B ganha força por apresentar',
        right: [
          'um gesto com hora marcada.',
          'Virar o balde, hoje, antes do jantar: o leitor sabe o que fazer.',
        ],
        wrong: [
          ['um dado com a sua fonte.', 'Nenhum dos dois traz números.'],
          ['um autor conhecido.', 'Nenhum dos dois está assinado.'],
          ['um motivo de interesse geral.', 'O motivo, o mosquito, só o A menciona.'],
          ['um elogio ao leitor.', 'Ninguém é elogiado.'],
        ],
      },
      {
        q: 'Em um debate, alguém diz: “Não vou ouvir sobre trânsito de quem nem sabe dirigir.” Esse recurso é conhecido como',
        right: [
          'ad hominem.',
          'O ataque vai à pessoa, e o argumento sobre o trânsito fica sem resposta.',
        ],
        wrong: [
          ['generalização.', 'Seria concluir sobre todos a partir de poucos.'],
          ['causa falsa.', 'Seria tomar por causa o que só veio antes.'],
          ['apelo à multidão.', 'Seria dizer que é certo porque muitos pensam assim.'],
          ['falso dilema.', 'Seria oferecer duas saídas quando há mais.'],
        ],
      },
      {
        text: [
          '**Sônia:** O árbitro de vídeo acaba com a injustiça.',
          '**Orlando:** Se entendi, você prefere esperar três minutos a perder por um erro.',
          '**Sônia:** Prefiro.',
          '**Orlando:** Concordo até dois.',
          source('Debate inventado.'),
        ],
        q: 'Com a última fala, Orlando transforma a discordância em',
        right: [
          'uma questão de tempo.',
          'Os dois aceitam a espera. Falta decidir quantos minutos, e isso se negocia.',
        ],
        wrong: [
          ['uma questão de gosto.', 'Minutos se contam. Não é só gosto.'],
          ['uma questão de dinheiro.', 'Ninguém fala em custo.'],
          ['uma questão de confiança.', 'Nenhum dos dois duvida do árbitro.'],
          ['uma questão de palavras.', 'As palavras já estavam claras: ele repetiu as dela.'],
        ],
      },
      {
        q: 'Para alcançar quem lava louça ou dirige, uma campanha escolhe o formato de',
        right: ['podcast.', 'Mãos e olhos estão ocupados. Os ouvidos, não.'],
        wrong: [
          ['cartaz.', 'Pede os olhos, mesmo que por um instante.'],
          ['carrossel.', 'Pede os olhos e um dedo.'],
          ['infográfico.', 'Pede atenção de quem está parado.'],
          ['tirinha.', 'Funciona melhor com as mãos secas.'],
        ],
      },
      {
        text: [
          table(
            ['Peça', 'Pessoas alcançadas', 'Trouxeram o copo'],
            ['Cartaz da entrada', '300', '12'],
            ['Carrossel de fotos', '900', '20'],
            ['Podcast semanal', '40', '6'],
            ['Vídeo engraçado', '5.000', '45'],
            ['Cena de teatro', '120', '60'],
          ),
          source('Resultados inventados.'),
        ],
        q: 'A campanha pedia que cada um trouxesse o próprio copo. A peça que mais cumpriu esse objetivo foi',
        right: [
          'a cena de teatro.',
          'Metade da plateia trouxe o copo. Nenhuma outra peça conseguiu tantos, nem em número nem em proporção.',
        ],
        wrong: [
          [
            'o vídeo engraçado.',
            'Alcançou cinco mil pessoas, e menos de uma em cem fez o que ele pedia.',
          ],
          [
            'o podcast semanal.',
            'Seis em quarenta é uma boa proporção. Foram, ainda assim, só seis copos.',
          ],
          ['o carrossel de fotos.', 'Foi visto por novecentos, e trouxe vinte copos.'],
          ['o cartaz da entrada.', 'Doze copos em trezentos leitores.'],
        ],
      },
      {
        text: [
          '**Dagoberto:** O palco tem de ser grande!',
          '**Odete:** Pequeno!',
          '**Dagoberto:** Grande!',
          '**Odete:** Pequeno!',
          '**Mediadora:** E quem vai subir nele?',
          source('Debate inventado.'),
        ],
        q: 'Quem medeia um debate tem várias maneiras de ajudar. Nesse trecho, a mediadora',
        right: [
          'propõe outra pergunta.',
          'O tamanho depende de quem sobe. Com a pergunta nova, os dois podem pensar juntos.',
        ],
        wrong: [
          [
            'resume os argumentos.',
            'Ajudaria, se houvesse argumentos. Até aqui há dois adjetivos.',
          ],
          ['controla o tempo das falas.', 'É tarefa dela, mas as falas já eram bem curtas.'],
          [
            'dá razão a um dos lados.',
            'A pergunta serve tanto para o palco grande quanto para o pequeno.',
          ],
          ['pede respeito aos dois.', 'Eles gritam um pouco, e ela não comenta os gritos.'],
        ],
      },
      {
        text: [
          'Errata, em letras do mesmo tamanho do cartaz anterior: A vacinação foi até QUARTA, e não até sexta. Quem deu com a porta fechada por nossa causa pode voltar no sábado. O posto vai abrir para vocês. Turma 201.',
          source('Cartaz inventado.'),
        ],
        q: 'Além de corrigir a data, a errata procura',
        right: ['compensar quem perdeu a data.', 'O sábado existe para quem fez a viagem à toa.'],
        wrong: [
          ['explicar como houve o engano.', 'Ela diz “por nossa causa” e não explica como foi.'],
          ['lembrar a importância da vacina.', 'O aviso não fala das vantagens dela.'],
          ['agradecer a quem avisou.', 'Ninguém é agradecido.'],
          ['chamar mais gente para a turma.', 'Quem é chamado vai ao posto, e não à turma.'],
        ],
      },
      {
        text: [
          '**Cartaz:** “O mundo joga fora 62 milhões de toneladas de lixo eletrônico, segundo a ONU.”',
          '**Revisão da turma:** Procurei o relatório e achei quatro, todos com o mesmo nome. Em um deles o número é esse. No anterior era menor. Qual é o nosso?',
          source('Trabalho inventado de uma turma.'),
        ],
        q: 'Para que o leitor possa conferir o dado, o cartaz precisa informar também',
        right: [
          'o ano do relatório.',
          'O relatório se repete, e o número cresce. Com o ano ao lado, a dúvida acaba.',
        ],
        wrong: [
          ['a fonte do número.', 'Ela está no cartaz: a ONU.'],
          ['a unidade de medida.', 'São toneladas, e está escrito.'],
          ['o lugar medido.', 'O dado é do mundo inteiro, como diz a frase.'],
          [
            'o autor do cartaz.',
            'Uma assinatura é sempre bem-vinda, mas não leva ao relatório certo.',
          ],
        ],
      },
      {
        text: [
          'Roteiro de trinta segundos. Imagem: uma porta. Som: alguém bate. Ninguém abre. Bate de novo, mais fraco. Letreiro: “Seu vizinho tem 82 anos e não tem telefone. Você tem uma mão.” Fim.',
          source('Roteiro inventado.'),
        ],
        q: 'A ação que o vídeo espera do público é',
        right: [
          'bater à porta de um vizinho.',
          'A mão que ele lembra é a que bate. E, desta vez, com insistência.',
        ],
        wrong: [
          [
            'doar um telefone usado.',
            'O telefone explica por que não se liga. O pedido está na última frase.',
          ],
          ['avisar a família.', 'A família não aparece no roteiro.'],
          ['repassar o vídeo.', 'O letreiro pede uma mão, e não um dedo.'],
          ['chamar o socorro.', 'Ninguém sabe ainda se há perigo. Primeiro é preciso ir.'],
        ],
      },
      {
        text: [
          '**Percival:** Os ônibus melhoraram 30%. Está no relatório da empresa.',
          '**Delmira:** Eu sei, li inteiro. É isso mesmo que está escrito.',
          '**Percival:** Então você concorda comigo!',
          '**Delmira:** Você compra o peixe porque o peixeiro diz que está fresco?',
          source('Debate inventado.'),
        ],
        q: 'Com a última pergunta, Delmira convida o colega a pensar',
        right: [
          'na confiança que merece quem deu a informação.',
          'A empresa fala bem dos próprios ônibus, como o peixeiro fala do peixe. O dado pode até ser verdadeiro.',
        ],
        wrong: [
          ['na leitura completa do relatório.', 'Ela o leu inteiro e confirma o que está escrito.'],
          [
            'na diferença entre opinião e número.',
            'Há um número, e ninguém o confunde com opinião.',
          ],
          [
            'na possibilidade de mudar de ideia.',
            'Pode ser que ele mude. Antes disso, ela quer que olhe para quem informa.',
          ],
          ['na qualidade das comparações que usa.', 'Quem faz a comparação é ela.'],
        ],
      },
    ],
  },
});
