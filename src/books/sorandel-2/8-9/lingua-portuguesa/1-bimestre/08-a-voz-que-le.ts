/*
 * Assembles a topic on expressive reading aloud, running from a comic scene through voice
 * techniques and narrative elements to practice and a quiz, and exports the result of one nested
 * call. One short story ties the middle together: the marked text labels its narrative elements,
 * the pause activity marks its silences, and the gauge quotes two of its sentences for trying out
 * different speeds. These are separate string copies, so rewording the story means editing all
 * three. Later prompts also lean on earlier parts, such as the cake scene and the reflection box,
 * which therefore have to stay recognisable.
 */
import { figure, gauge, heading, list, markedText, source, topic } from '#book/write.ts';
import { pauses, reflect } from './pieces.ts';

/**
 * In the marked story, each [[words|name]] span ends in a name that must match a key of notes
 * exactly, including the unaccented "espaco". The pause text uses the same bracket form with
 * lengths instead, and has no notes. Gauge readings start at 0, 30 and 71, ascending from the slow
 * end to the fast one. The quiz key holds ten letters for ten questions, in order: the first is D,
 * the second A. Every question has one right and four wrong options, matching A to E, so adding,
 * removing or moving a question means editing the key too.
 */
export default topic({
  id: 't8',
  title: 'A voz que conta a história',
  skills: ['EF69LP06'],

  reading: [
    'Duílio lia com voz de porão: “Quebre… três… ovos. Um… a… um.”',
    'Do outro lado da mesa, a irmã parou de mexer a massa.',
    '“Leve ao forno. Feche a porta. E espere. Ele… vai… crescer.”',
    'Ela foi acender a luz. Era um bolo de fubá.',

    heading('De onde veio o medo'),
    'A receita não ganhou uma letra. Tudo veio da voz, que tem cinco jeitos de mexer numa frase:',
    list(
      '**Entonação**, a melodia. “Ele vai crescer” desce no fim. “Ele vai crescer?” sobe.',
      '**Volume**, a força do som. Segredo gritado já não é segredo.',
      '**Ritmo**, a pressa ou a demora.',
      '**Pausa**, o silêncio em que o ouvinte imagina o que vem.',
      '**Ênfase**, o peso em uma palavra. “EU não comi o bolo” aponta para outra pessoa. “Eu não COMI o bolo” talvez o tenha no bolso.',
    ),
    figure('08-linha-da-voz.svg', {
      alt: 'Rudá lê uma folha. Da boca dele sai uma linha que sobe com as palavras “Tem alguém aí?”, descansa em três pontos e desce com a palavra “Ninguém”. Mais adiante, dois olhos espiam por uma porta.',
      caption: 'A frase sobe, descansa e desce. Siga a linha com o dedo e leia em voz alta.',
    }),

    heading('Pergunte primeiro ao texto'),
    'A voz conta o que a tinta não consegue. Também pode trair a história. Se o ladrão só é descoberto na última linha, não lhe dê voz de ladrão na primeira. Se a despedida é triste, não passe por ela correndo.',
    'Por isso, leia antes em silêncio. Quem está ali? Onde, e a que horas? O que o ouvinte ainda não pode saber? As partes marcadas desta história respondem, e cada resposta pede alguma coisa à sua voz.',
    markedText('xray-t8', {
      title: '🩻 Raio X da narrativa',
      text: [
        'Era [[quase meia-noite|tempo]], e a [[alfaiataria do Valongo|espaco]] já estava fechada. [[Janete, a aprendiz,|personagem]] pregava o último botão. [[Então o manequim espirrou.|enredo]] Ela contou até três e disse: “Saúde.” Ele agradeceu e pediu um casaco. [[Eu não estava lá, mas já vesti o casaco.|narrador]]',
      ],
      notes: {
        personagem:
          '👤 **Personagem.** Quem vive a história. O manequim também vira personagem, no instante em que espirra.',
        tempo:
          '⏱️ **Tempo.** Quando tudo acontece. Ao meio-dia, com a loja cheia, um espirro não assustaria ninguém.',
        espaco:
          '🗺️ **Espaço.** Onde a história se passa. Numa loja fechada, quem espirrou não pode ser um freguês.',
        enredo:
          '🧩 **Enredo.** O que acontece, passo a passo. O espirro quebra a rotina, e o resto nasce dele.',
        narrador:
          '🗣️ **Narrador.** A voz que conta. Esta diz “eu”, confessa que não viu nada e garante que é verdade.',
      },
    }),
    source('História escrita para este livro.'),
  ],

  activities: [
    pauses('t8-semaforo', {
      title: '🚦 Semáforo das pausas',
      text: [
        'Era quase [[meia-noite,|curta]] e a alfaiataria já estava [[fechada.|media]] Janete pregava o último [[botão.|media]] [[Então|curta]] o manequim [[espirrou.|longa]] Ela contou até [[três|media]] e disse: “Saúde.”',
      ],
      done: 'Leia outra vez e dobre a pausa vermelha. O que Janete faz nesse silêncio?',
    }),
    gauge('t8-ritmo', {
      title: '🎚️ Medidor de ritmo',
      instruction:
        'Escolha um ritmo e leia em voz alta: “Então o manequim espirrou. Ela contou até três e disse: ‘Saúde.’”',
      ends: ['Lento', 'Rápido'],
      readings: [
        {
          from: 0,
          text: '**Ritmo: lento e pausado.** O escuro cresce. Cabe até um rangido entre uma palavra e outra, e o “saúde” chega como alívio.',
        },
        {
          from: 30,
          text: '**Ritmo: moderado.** Parece que manequins espirram toda semana. A calma da voz deixa a cena mais engraçada.',
        },
        {
          from: 71,
          text: '**Ritmo: rápido e acelerado.** Janete parece aflita, já com um pé na rua. Só que o “três” passa voando, e ninguém acredita que ela contou.',
        },
      ],
    }),
    reflect(
      't8',
      'Que voz você escuta quando lê em silêncio?',
      'Muita gente ouve por dentro uma voz que lê. Pode ser a própria, a de uma professora, a de quem contava histórias na rede. Há também quem não ouça nenhuma. Repare hoje: quando entra um personagem novo, alguma coisa muda?',
    ),
  ],

  questions: [
    {
      ask: 'Leia em voz alta um texto sem graça como se fosse emocionante. O que a voz fez?',
      hint: 'Serve um rótulo, uma lista de compras ou o aviso do portão. Escolha antes a emoção: final de campeonato, despedida, segredo. Leia para alguém e peça que adivinhe qual era. Depois anote o que mudou: a pressa, as pausas, a força de alguma palavra?',
    },
    {
      ask: 'Mude o sentido de uma frase curta trocando a palavra que recebe mais força.',
      hint: 'Veja o que acontece com “Ela perdeu o meu pente”. Com peso em “ela”, o culpado não foi outro. Com peso em “meu”, havia mais pentes na história. Escreva uma frase de quatro ou cinco palavras, sublinhe uma de cada vez e diga, ao lado, o que o ouvinte vai entender.',
    },
    {
      ask: 'Conte uma vez em que o jeito de falar disse mais do que as palavras.',
      hint: 'Costuma acontecer com palavras pequenas: “tá”, “bonito”, “depois a gente vê”. Escreva a frase sozinha e pergunte o que ela diria no papel. Agora conte como foi dita: subiu, caiu, demorou? ⚠️ O exemplo precisa ser seu, e não o do bolo. Se preferir, troque os nomes.',
    },
    {
      ask: 'Em que momento de uma história o silêncio vale mais do que uma palavra?',
      hint: 'Pense em alguém que conta uma piada e para um instante antes do fim. O que a plateia faz nesse instante? Agora procure em um conto do seu livro, ou em um caso de família, o lugar em que você esperaria. Explique o que a pausa deixa o ouvinte imaginar.',
    },
    {
      ask: 'Como a voz de quem lê pode estragar a surpresa de uma história?',
      hint: 'Imagine um conto em que a avó bondosa é, no fim, a campeã de corrida que todos procuravam. O que aconteceria se ela falasse ofegante desde a primeira página? Pense em outros avisos que a voz dá sem querer: um riso, uma pressa, um mistério antes da hora.',
    },
    {
      ask: 'Descreva a voz que lê dentro da sua cabeça e diga que história combina com ela.',
      hint: 'Volte à caixa de reflexão deste tema. Para descrever uma voz, use o que aprendeu: ela corre ou demora? Sobe e desce muito? Faz pausas? Uma voz calma pode ler uma tempestade, e o contraste talvez fique bonito. Se você não escuta voz nenhuma, invente a que gostaria de ouvir.',
    },
  ],

  quiz: {
    id: 't8quiz',
    label: 'Leitura em voz alta: voz e corpo',
    key: 'DACDBEBCEA',
    questions: [
      {
        text: [
          'Ensaio 1: li “a caixa estava vazia” com uma pausa antes de “vazia”. Meu tio aproveitou a pausa para pedir café. Ensaio 2: dei força a “estava”. Perguntaram se já não estava mais. Ensaio 3: li como no primeiro, com pausa e tudo, só que quase num cochicho. Desligaram o rádio. Minha prima veio da cozinha, na ponta dos pés.',
          source('Caderno de Rosilda, escrito para este livro.'),
        ],
        q: 'O que fez o terceiro ensaio funcionar?',
        right: [
          'o volume baixo da frase inteira',
          'Foi a única mudança em relação ao primeiro. Para ouvir um cochicho, a casa se cala.',
        ],
        wrong: [
          [
            'a ênfase em uma palavra do meio',
            'Isso foi no segundo ensaio, e trouxe uma pergunta fora de hora.',
          ],
          [
            'a entonação de pergunta no final',
            'Houve uma pergunta, e quem a fez foi a plateia do segundo ensaio.',
          ],
          [
            'a pausa antes da última palavra',
            'Ela ajuda, mas já estava no primeiro ensaio, e lá rendeu um pedido de café.',
          ],
          ['a rapidez com que leu a frase', 'Uma leitura com pausa e cochicho não tem pressa.'],
        ],
      },
      {
        text: [
          '— Betina, a rua toda já sabe do aquário!',
          '— **Eu** não disse que ele quebrou o aquário.',
          '— E o peixe, que está morando na panela?',
          '— O peixe também não disse nada.',
          '*(Na leitura, a palavra em negrito recebe mais força.)*',
          source('Diálogo escrito para este livro.'),
        ],
        q: 'Com essa ênfase na voz, a primeira resposta de Betina dá a entender que',
        right: [
          'outra pessoa contou a história',
          'O peso cai em “eu”: alguém falou, e não foi ela.',
        ],
        wrong: [
          ['a história foi escrita, não falada', 'Esse sentido viria com mais força em “disse”.'],
          ['ele fez outra coisa com o aquário', 'Para isso, a força teria de cair em “quebrou”.'],
          [
            'ele quebrou um objeto diferente',
            'Então a palavra forte seria “aquário”, no fim da frase.',
          ],
          [
            'foi outro menino que o quebrou',
            'Seria assim com o peso em “ele”. Betina fala de si mesma.',
          ],
        ],
      },
      {
        text: [
          'No conto, dona Aracy recebe um viajante. Fabrício fez uma voz para cada um. “A senhora mora sozinha?” subiu no fim, e a plateia gelou. Então a velha atravessou a sala no escuro, passo a passo, apalpando a parede… e chegou à porta em dois segundos. No sofá, alguém comentou: “Que saúde!”',
          source('Cena escrita para este livro.'),
        ],
        q: 'A voz de Fabrício traiu a história porque',
        right: [
          'apressou uma cena que pedia calma',
          'Passo a passo, no escuro, leva tempo. A voz dele correu, e a velha correu junto.',
        ],
        wrong: [
          [
            'confundiu um personagem com outro',
            'Cada um ganhou a sua voz. Todos sabiam quem falava.',
          ],
          [
            'entregou um segredo antes da hora',
            'A plateia gelou com a pergunta, mas o que o viajante quer ainda não se sabe.',
          ],
          [
            'esfriou um momento de muita emoção',
            '“Gelou” fala de medo: a emoção estava lá. O riso veio com a travessia.',
          ],
          [
            'transformou uma pergunta em certeza',
            '“A senhora mora sozinha?” subiu no fim, como sobe uma pergunta.',
          ],
        ],
      },
      {
        text: [
          '“Ninguém voltou para buscar o barco”, leu Malik, bem baixo. Os óculos escorregaram. Ele os empurrou com um dedo, e eles escorregaram de novo. Na frase seguinte, os olhos já esperavam a queda, e a mão também. A plateia torceu pelos óculos até a última linha. Depois, ninguém soube dizer o que foi feito do barco.',
          source('Cena escrita para este livro.'),
        ],
        q: 'Nessa leitura, os gestos e o olhar de Malik',
        right: [
          'desviam a plateia do que está sendo lido',
          'Todos acompanharam os óculos, e a história passou sem ser ouvida.',
        ],
        wrong: [
          [
            'mostram o que o personagem esconde',
            'A mão cuida dos óculos de Malik. Do personagem ela não conta nada.',
          ],
          [
            'repetem com a mão o que a frase já dizia',
            'A frase fala de um barco, e a mão, de óculos.',
          ],
          [
            'avisam ao público que a leitura terminou',
            'Os óculos caíram desde a primeira frase, muito antes do fim.',
          ],
          [
            'ocupam o lugar de uma palavra esquecida',
            'Malik leu todas as linhas. O que se perdeu foi a atenção.',
          ],
        ],
      },
      {
        text: [
          'Deise pôs duas xícaras na mesa: uma para o chá, outra para os biscoitos. Alisou a toalha que a irmã mandou de longe. O relógio tinha parado de manhã, e ela não deu corda. Alguma coisa caiu no quintal: manga, pelo som. Deise pôs os pés na outra cadeira. Um passarinho saiu do fio. Ela nem contou os que ficaram.',
          source('Trecho de conto escrito para este livro.'),
        ],
        q: 'Ao ler esse trecho em voz alta, o ritmo deve fazer o ouvinte sentir',
        right: [
          'a tranquilidade de quem descansa',
          'Relógio parado, pés na cadeira: ninguém tem pressa. A voz pode andar devagar.',
        ],
        wrong: [
          [
            'a impaciência de quem espera',
            'As duas xícaras sugerem uma visita. A segunda, porém, é para os biscoitos.',
          ],
          ['a saudade de quem ficou longe', 'A irmã aparece na toalha e some na mesma frase.'],
          [
            'o medo de quem ouve um barulho',
            'Deise reconhece a manga pelo som e se ajeita melhor na cadeira.',
          ],
          [
            'o orgulho de quem pôs a mesa',
            'Ela alisa a toalha e logo põe os pés na cadeira. A mesa não é para mostrar.',
          ],
        ],
      },
      {
        text: [
          'O peixe entrou na barbearia do porto, sentou-se e pediu que eu aparasse só as pontas. Nem pisquei. Cortei, varri as escamas e cobrei meia tesourada. Na saída, ele segurou a porta para o freguês seguinte, que era um gato. Era terça-feira de carnaval, e eu devia ter desconfiado.',
          source('Miniconto escrito para este livro.'),
        ],
        q: 'Na última frase, que elemento da narrativa aparece pela primeira vez?',
        right: [
          'o tempo, o dia em que tudo acontece',
          'Até ali não se sabia quando foi. O carnaval explica o peixe e o gato.',
        ],
        wrong: [
          [
            'o enredo, a sequência do que acontece',
            'Entrar, sentar, cortar, varrer: o enredo vinha andando desde o começo.',
          ],
          ['o espaço, o lugar onde tudo acontece', 'A barbearia do porto está na primeira frase.'],
          [
            'o narrador, a voz que conta o caso',
            'Ele diz “eu” na última frase, mas já dizia na primeira: é o barbeiro.',
          ],
          [
            'o personagem, aquele que vive o caso',
            'O peixe abre o texto, e o gato chega antes do fim.',
          ],
        ],
      },
      {
        text: [
          '**Leitora:** Graziela. **Folha:** na altura do peito. **Olhos:** no papel, na plateia, no papel. **Mãos:** um gesto, na hora do trovão; assustou o gato. **Rosto:** riu e se espantou junto com a história. **Pescoço:** sumiu na primeira linha e só voltou nos aplausos.',
          source('Ficha de leitura escrita para este livro.'),
        ],
        q: 'Que conselho essa ficha sugere dar a Graziela?',
        right: [
          'soltar os ombros antes de começar',
          'O pescoço some quando os ombros sobem até as orelhas. É a tensão de quem começa.',
        ],
        wrong: [
          [
            'baixar a folha para mostrar o rosto',
            'No peito, a folha já deixa ver o rosto, que até riu e se espantou.',
          ],
          [
            'erguer os olhos entre as frases',
            'Os olhos vão do papel à plateia e voltam. Ela já faz isso.',
          ],
          [
            'guardar os gestos para a hora certa',
            'Houve um gesto, no trovão. O gato confirma que a hora era boa.',
          ],
          [
            'mudar o rosto conforme a história',
            'A expressão facial mudou com a história. Era um ponto forte.',
          ],
        ],
      },
      {
        text: [
          '— Vó, cheguei! Trouxe o tambor!',
          '— Que bom.',
          '*(Comece alto e agudo no “que”, como quem pisa no rabo do gato. Pare. Ponha a mão no peito. Solte o ar. Diga “bom” na voz de todo dia, já procurando os óculos que caíram.)*',
          source('Texto marcado para leitura, escrito para este livro.'),
        ],
        q: 'Lido como pedem as marcações, o “que bom” da avó mostra que ela',
        right: [
          'levou um susto e tenta se recompor',
          'O grito sai no “que”. No “bom”, a voz já voltou ao lugar, e os óculos ainda não.',
        ],
        wrong: [
          [
            'achou graça e está segurando o riso',
            'O riso preso fecharia a boca. Aqui a voz salta e depois se acalma.',
          ],
          [
            'ficou contente e não quer exagerar',
            'É o que as palavras dizem. Mas contentamento não derruba os óculos.',
          ],
          [
            'ficou em dúvida e espera a resposta',
            'Uma dúvida faria a voz subir no fim. Aqui ela sobe no começo.',
          ],
          [
            'não gostou da ideia e prefere calar',
            'O tambor justificaria. Só que a voz volta à de todo dia, sem peso nem queixa.',
          ],
        ],
      },
      {
        text: [
          'Todo dia, às sete, o vizinho de cima arrasta uma cadeira. Uma vez só. Ontem ele não arrastou, e passei a manhã olhando para o teto, preocupada com um homem que nunca vi. Hoje, às sete e cinco, ouvi a cadeira. Ah, bom. A gente reclama do barulho dos outros e, quando ele falta, perde o sossego.',
          source('Texto escrito para este livro.'),
        ],
        q: 'Que gênero é esse, e que leitura em voz alta combina com ele?',
        right: [
          'crônica, com o tom de quem conversa',
          'Uma cena de todo dia vira uma ideia sobre a gente. A voz pode ser a da calçada.',
        ],
        wrong: [
          [
            'conto, com a pressa guardada para a virada',
            'Há um pequeno mistério, mas o que fica é a ideia do final, tirada do dia a dia.',
          ],
          [
            'poema, com atenção ao som de cada verso',
            'O texto não está em versos, e as palavras não foram reunidas pelo som.',
          ],
          [
            'miniconto, com um silêncio no lugar do fim',
            'Ele é curto, mas explica no final o que pensou. O miniconto deixaria isso por dizer.',
          ],
          [
            'receita, com clareza na ordem dos passos',
            'Há horários e uma ordem, e nada ali ensina a fazer alguma coisa.',
          ],
        ],
      },
      {
        text: [
          'Caíque chegou correndo, de braços abertos, com o ingresso na mão. No lugar do circo havia um círculo de grama amarela. Ele ainda procurou atrás do muro. Um cachorro procurou junto. Depois Caíque leu o ingresso mais uma vez, para o cachorro: “Vale para hoje.”',
          source('Trecho de conto escrito para este livro.'),
        ],
        q: 'Que voz e que corpo combinam com a fala final de Caíque?',
        right: [
          'voz arrastada e ombros caídos',
          'O circo foi embora, e ele acaba de entender. Voz e corpo perdem a força juntos.',
        ],
        wrong: [
          [
            'voz baixa e um dedo diante dos lábios',
            'Assim se pede silêncio. Ali já não há barulho nenhum.',
          ],
          ['voz forte e os braços abertos', 'Foi assim que ele chegou, antes de ver a grama.'],
          [
            'voz apressada e o corpo virado para a rua',
            'A corrida ficou no começo do trecho. Agora ele não tem aonde chegar.',
          ],
          [
            'voz dura e um dedo apontado para alguém',
            'Uma bronca precisa de um culpado, e ele só tem a companhia do cachorro.',
          ],
        ],
      },
    ],
  },
});
