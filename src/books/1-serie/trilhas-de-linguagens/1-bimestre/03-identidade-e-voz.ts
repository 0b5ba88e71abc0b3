import { callout, heading, table, topic } from '#book/write.ts';

export default topic({
  id: 't03',
  title: 'Identidade e voz',
  skills: ['EM13LGG401', 'EM13LGG102'],

  reading: [
    'No primeiro dia de aula em outro estado, Jaci disse que estava “brocada” e que o irmão era “maceta”. A sala riu. Ela só estava com fome, e o irmão era mesmo enorme. Passou o resto do mês sem levantar a mão.',
    'Toda língua varia, e cada jeito de falar é uma **variedade**, com regras próprias. A diferença pode estar na **pronúncia** (o sotaque), no **vocabulário**, na **concordância** (“as menina”), na **ordem das palavras** (“sei não”) ou na **forma de tratamento** (“tu”, “você”, “a senhora”).',
    table(
      ['Variação', 'Depende de…'],
      ['**Regional**', 'onde se vive: *macaxeira, aipim, mandioca*'],
      ['**Social**', 'classe, escolaridade, profissão'],
      ['**Etária**', 'idade: o *broto* do avô, o *crush* da neta'],
      ['**Histórica**', 'época: *vossa mercê* virou *você*'],
      ['**Situacional**', 'ocasião: o recreio ou a entrevista'],
    ),
    'Nenhuma variedade é mais lógica do que outra. A de maior **prestígio** costuma ser a dos grupos com mais poder, e a dos pobres recebe **estigma**, uma marca negativa. Julgar a inteligência ou o caráter de alguém pela fala é **preconceito linguístico**, assunto de um livro de Marcos Bagno, de 1999. Ele ridiculariza, fecha portas e faz a pessoa se calar ou disfarçar o sotaque.',
    'A escola ensina a **norma-padrão**, o modelo das gramáticas, porque ela é cobrada em provas e documentos. Saber escolher o jeito que cabe em cada ocasião é **adequação**. Língua é como roupa: ninguém joga fora o chinelo porque comprou um sapato.',
    heading('Quem sou eu quando falo?'),
    'Ninguém nasce gostando de baixaria (o prato de cuscuz, carne moída e ovo) nem dizendo “maninha”. A **identidade cultural** é **construída** na convivência. É também **múltipla**, pois pertencemos a vários grupos ao mesmo tempo; **mutável**, pois se transforma durante a vida; **relacional**, pois a percebemos diante de quem é diferente; e **disputada**, pois outros tentam dizer quem somos. Achar que ela vem pronta no sangue é **essencialismo**.',
    'Cada pessoa vê o mundo a partir de uma posição social. Esse é o seu **lugar de fala**, ideia que a filósofa Djamila Ribeiro divulgou no Brasil. Todos têm um, e ele não proíbe ninguém de opinar. Serve para perguntar: de onde falo, e quem ainda não foi ouvido? Quando uma voz é impedida ou ignorada, há **silenciamento**.',
    'As posições também se cruzam. Uma mulher negra pode enfrentar barreiras que nem os homens negros nem as mulheres brancas enfrentam. Em 1989, a jurista Kimberlé Crenshaw chamou esse cruzamento de **interseccionalidade**. No Brasil, Lélia Gonzalez já estudava racismo e sexismo juntos. Classe, idade, deficiência e território também entram na conta.',
    callout(
      'No Acre',
      'Além do português de muitos sotaques, aqui se falam línguas indígenas, como o hãtxa kuin, do povo Huni Kuin, e o espanhol dos vizinhos. Quem aprendeu português como segunda língua sabe uma a mais, e não uma a menos.',
    ),
  ],

  questions: [
    {
      ask: 'Escreva o mesmo pedido de ajuda de dois jeitos: para um primo e para a direção da escola. O que mudou?',
      hint: 'Compare a saudação, os pronomes e o tamanho das frases. Depois imagine os bilhetes entregues ao destinatário trocado.',
    },
    {
      ask: 'Você estava na sala de Jaci. O que diria à turma? Use dois conceitos do tópico.',
      hint: 'Comece por uma palavra que a própria turma usa e que soaria estranha em outro lugar.',
    },
    {
      ask: 'Desenhe um mapa dos grupos a que você pertence e anote uma expressão que aprendeu em cada um.',
      hint: 'Ponha seu nome no centro. Família, time, igreja, aldeia, ramal e bairro podem virar círculos, e alguns vão se cruzar.',
    },
  ],

  curiosities: [
    'Até o narrador de telejornal fala de algum lugar e tem sotaque. A gente só não escuta o sotaque a que se acostumou.',
    'Para a linguística, não existe sotaque errado. O latim do povo, tão criticado pelos gramáticos, acabou virando português.',
    'O hunsriqueano, fala de origem alemã, é reconhecido como patrimônio cultural no Rio Grande do Sul.',
  ],

  quiz: {
    id: 'q03',
    label: 'Tópico 03',
    key: 'ABCDECEADB',
    questions: [
      {
        q: 'Num debate sobre o preço da passagem, uma vereadora avisa: “Nunca precisei escolher entre o ônibus e o almoço, por isso quero ouvir quem precisa”. Que aspecto do seu lugar de fala ela declara?',
        right: [
          'A classe',
          'Ela reconhece que vê o assunto sem ter passado aperto, e nem por isso deixa de opinar.',
        ],
        wrong: [
          ['O território', 'Pesaria se ela dissesse que mora no centro ou num ramal.'],
          ['O gênero', 'Ser mulher também é uma posição social, mas não é dela que o aviso trata.'],
          ['A idade', 'A geração muda o olhar, só que a frase não compara jovens e velhos.'],
          ['A raça', 'Ela entra em muitas desigualdades; a vereadora, porém, fala só de dinheiro.'],
        ],
      },
      {
        q: 'Uma gerente descarta um candidato porque ele disse “os documento tá aqui”, e conclui que ele é preguiçoso. Em que traço da fala o preconceito se apoiou?',
        right: [
          'Na concordância',
          'O plural marcado só no artigo segue uma regra popular e nada diz sobre o caráter.',
        ],
        wrong: [
          ['Na pronúncia regional', 'A frase não revela de que região ele é.'],
          ['No vocabulário escolhido', '“Documento” é palavra comum a todas as variedades.'],
          ['Na ordem das palavras', 'Sujeito e verbo estão na posição habitual.'],
          ['Na forma de tratamento', 'Ele não chamou a gerente de “tu” nem de “senhora”.'],
        ],
      },
      {
        q: 'Gêmeas separadas ao nascer crescem uma em Tarauacá, outra em Lisboa. Cada qual tem, desde pequena, o sotaque e os gostos de quem a criou. O caso mostra que a identidade é:',
        right: ['Construída', 'Com a mesma herança biológica, a convivência fez duas identidades.'],
        wrong: [
          ['Múltipla', 'Isso se veria numa só pessoa ligada a vários grupos.'],
          ['Mutável', 'Nenhuma das duas trocou de costumes ao longo da vida.'],
          ['Relacional', 'Elas ainda não se perceberam diante de alguém diferente.'],
          ['Disputada', 'Ninguém está tentando impor um rótulo às irmãs.'],
        ],
      },
      {
        q: 'Uma firma contrata mulheres, desde que jovens, e contrata idosos, desde que homens. Dona Zefa, de 62 anos, fica de fora. Que cruzamento explica a barreira?',
        right: [
          'Gênero e idade',
          'A interseccionalidade revela o que cada critério, sozinho, esconderia.',
        ],
        wrong: [
          ['Raça e classe', 'A cor e a renda dela não aparecem no caso.'],
          ['Gênero e raça', 'Foi o cruzamento estudado por Crenshaw, mas a firma usa outro.'],
          ['Classe e idade', 'Homens da idade dela são aceitos, sem que se fale de renda.'],
          ['Raça e idade', 'Falta aí o que a separa dos idosos contratados.'],
        ],
      },
      {
        q: 'Duas pronúncias se afastam igualmente da escrita. A primeira, de lavradores, vira piada; a segunda, de um bairro rico, é imitada como chique. O que a segunda recebeu?',
        right: ['Prestígio', 'O valor dado à fala vem da posição social de quem a usa.'],
        wrong: [
          ['Estigma', 'A marca negativa ficou com a fala dos lavradores.'],
          ['Adequação', 'Adequar é ajustar a fala à ocasião.'],
          ['Padronização', 'Nenhuma gramática passou a recomendá-la.'],
          ['Silenciamento', 'Quem é imitado com admiração está sendo bem ouvido.'],
        ],
      },
      {
        q: 'Um conselho chama pescadores para a reunião sobre a pesca, mas corta o microfone deles e não põe na ata o que disseram. Que nome se dá a isso?',
        right: ['Silenciamento', 'A voz estava presente e foi impedida de contar.'],
        wrong: [
          ['Essencialismo', 'Seria afirmar que alguém já nasce pescador por natureza.'],
          ['Adequação', 'Adequação é ajustar a própria fala à ocasião, e eles nem puderam falar.'],
          ['Interseccionalidade', 'O caso não compara o efeito de duas desigualdades cruzadas.'],
          ['Lugar de fala', 'Todos ali têm o seu; o problema é que um deles foi apagado.'],
        ],
      },
      {
        q: 'Duas enfermeiras de trinta anos descansam no intervalo de um congresso. A acreana reclama do “carapanã”, e a paulista demora a entender que é o seu “pernilongo”. Que variação é essa?',
        right: ['Regional', 'O mesmo inseto ganha nomes diferentes conforme a terra de quem fala.'],
        wrong: [
          ['Situacional', 'Ela depende da ocasião, e as duas estão na mesma conversa informal.'],
          ['Social', 'Separa classes e profissões, e ambas são enfermeiras.'],
          ['Etária', 'Aparece entre gerações, e elas têm a mesma idade.'],
          ['Histórica', 'Compara épocas, como “vossa mercê” e “você”; os dois nomes são de hoje.'],
        ],
      },
      {
        q: '“Ele é filho de japoneses, então já nasceu disciplinado”, diz um colega. O rapaz responde que aprendeu a ser assim no time de vôlei. Que ideia a resposta opõe ao essencialismo do colega?',
        right: [
          'A identidade se forma na convivência',
          'O que parecia dom de sangue foi construído com os outros.',
        ],
        wrong: [
          [
            'A identidade reúne vários grupos',
            'Esse é o lado múltiplo, mas ele não enumera os grupos a que pertence.',
          ],
          [
            'A identidade aparece no contraste',
            'O lado relacional é notar-se diante de quem é diferente, o que ele não conta.',
          ],
          [
            'A identidade cruza desigualdades',
            'Isso é a interseccionalidade, e a resposta não fala de barreiras somadas.',
          ],
          [
            'A identidade se revela no sotaque',
            'A fala mostra de onde somos, mas a conversa é sobre disciplina.',
          ],
        ],
      },
      {
        q: 'Aos quinze anos, Caio vivia de chapéu e se dizia peão. Aos quarenta, por gosto, deixou tudo isso para trás e se apresenta como homem de teatro. Que lado da identidade a história mostra?',
        right: ['O mutável', 'Quem somos se transforma ao longo da vida.'],
        wrong: [
          [
            'O múltiplo',
            'Seria pertencer aos dois grupos ao mesmo tempo; ele trocou um pelo outro.',
          ],
          [
            'O relacional',
            'Aparece quando nos percebemos diante de gente diferente, e Caio só é comparado consigo.',
          ],
          [
            'O disputado',
            'Há disputa quando outros tentam dizer quem somos, e a escolha foi dele.',
          ],
          ['O territorial', 'O lugar também nos forma, mas o caso não diz onde ele viveu.'],
        ],
      },
      {
        q: 'Depois de ouvir imitações do seu sotaque, Nara continua falando muito nas aulas, com as palavras de sempre, mas treina para soar como os colegas. Que efeito a zombaria teve?',
        right: [
          'Ela passou a vigiar a pronúncia',
          'O preconceito a levou a disfarçar os sons da sua região.',
        ],
        wrong: [
          ['Ela passou a evitar a fala', 'Acontece com muita gente, mas Nara segue participando.'],
          ['Ela passou a trocar o vocabulário', 'Suas palavras continuam as de sempre.'],
          [
            'Ela passou a afirmar a origem',
            'Treinar para soar como os outros vai no sentido oposto.',
          ],
          [
            'Ela passou a estudar a norma-padrão',
            'O sotaque dos colegas é só outra variedade regional.',
          ],
        ],
      },
    ],
  },
});
