import { figure, gauge, heading, list, markedText, source, topic } from '#book/write.ts';
import { pauses, reflect } from './pieces.ts';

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
    label: 'Voz e corpo',
    questions: [
      {
        text: [
          'Ensaio 1: li “a caixa estava vazia”, e ninguém levantou a cabeça. Ensaio 2: gritei “vazia”, e meu tio pediu calma. Ensaio 3: voltei à voz do começo. Li “a caixa estava”, tomei um gole de água e li “vazia”. Minha prima veio da cozinha para ver a caixa.',
          source('Caderno de Rosilda, escrito para este livro.'),
        ],
        q: 'O que fez o terceiro ensaio funcionar?',
        right: [
          'a espera que ela pôs entre duas palavras',
          'Enquanto ela bebia, todos tentavam adivinhar o que havia na caixa. É a força da pausa.',
        ],
        wrong: [
          [
            'a força que ela deu à palavra do final',
            'Isso foi no segundo ensaio, e rendeu um pedido de calma.',
          ],
          [
            'a melodia com que ela fez a pergunta',
            'A frase afirma. Quem ficou com a pergunta na cabeça foi a prima.',
          ],
          [
            'a pressa com que ela passou pela frase',
            'Foi o contrário: a frase levou o tempo de um gole.',
          ],
          [
            'o volume que ela usou do começo ao fim',
            'Era o mesmo do primeiro ensaio, que não chamou a atenção de ninguém.',
          ],
        ],
      },
      {
        q: 'Em “Eu não disse que ele QUEBROU o aquário”, a palavra em maiúsculas é dita com mais força. O que essa ênfase dá a entender?',
        right: [
          'que ele fez outra coisa com o aquário',
          'O peso cai no verbo. Talvez ele tenha pintado, escondido ou emprestado o aquário.',
        ],
        wrong: [
          ['que outra pessoa contou essa história', 'Para isso, a força teria de cair em “eu”.'],
          [
            'que a história foi escrita, e não dita',
            'Esse sentido viria com mais força em “disse”.',
          ],
          [
            'que o culpado é um outro menino',
            'Seria assim com o peso em “ele”. O menino continua o mesmo.',
          ],
          [
            'que ele estragou um objeto diferente',
            'Então a palavra forte seria “aquário”, no fim da frase.',
          ],
        ],
      },
      {
        text: [
          'No conto, dona Aracy recebe um viajante educado. Serve café e mostra a casa. Só na última linha ele guarda no bolso a chave da janela. Fabrício leu tudo sem correr. Para o viajante, caprichou: voz rouca e um risinho arrastado. “Que casa bonita a senhora tem!” No sofá, alguém cochichou: “Escondam as colheres.”',
          source('Cena escrita para este livro.'),
        ],
        q: 'A voz de Fabrício traiu a história porque',
        right: [
          'entregou cedo o que era do final',
          'O conto guardava o ladrão para a última linha. A voz rouca o prendeu na primeira.',
        ],
        wrong: [
          [
            'confundiu as falas dos dois personagens',
            'O viajante ganhou uma voz bem diferente. Confusão não houve.',
          ],
          ['leu depressa uma cena demorada', 'Ele leu sem correr. O tempo estava certo.'],
          [
            'fez uma pergunta soar como certeza',
            '“Que casa bonita!” é um elogio, e como elogio foi lido.',
          ],
          [
            'tirou a seriedade de um momento triste',
            'Alguém brincou no sofá, mas um café com visita não é uma cena triste.',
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
          'Deise pôs duas xícaras na mesa. Alisou a toalha. O relógio marcava quatro horas. Contou os passarinhos no fio: sete. Alisou a toalha de novo. Quatro e dois. Um passarinho foi embora. Quatro e três. A chaleira já tinha assobiado todas as músicas que conhecia.',
          source('Trecho de conto escrito para este livro.'),
        ],
        q: 'Se esse trecho for lido depressa, do começo ao fim, o ouvinte deixará de sentir',
        right: [
          'a lentidão do tempo para quem espera',
          'Em três minutos cabem duas alisadas e sete passarinhos. A voz precisa demorar junto com Deise.',
        ],
        wrong: [
          [
            'o medo que toma conta de uma casa vazia',
            'Nada ameaça Deise. As duas xícaras esperam uma visita.',
          ],
          [
            'a graça de um engano entre duas amigas',
            'A outra xícara sugere uma amiga, mas ninguém chegou para se enganar.',
          ],
          [
            'o sossego de uma tarde sem compromisso',
            'Há chá e passarinhos, e há também alguém que não tira os olhos do relógio.',
          ],
          ['a surpresa de quem abre a porta', 'A porta ainda não se abriu. O trecho acaba antes.'],
        ],
      },
      {
        text: [
          'A barbearia do porto fechava às seis. Naquela tarde, um peixe entrou, sentou-se na cadeira e pediu que aparassem só as pontas. O barbeiro nem piscou. Cortou, varreu as escamas e cobrou meia tesourada. Quem me contou foi o peixe.',
          source('Miniconto escrito para este livro.'),
        ],
        q: 'Na última frase, qual elemento da narrativa aparece pela primeira vez?',
        right: [
          'o narrador, a voz que conta o caso',
          'Com “me contou”, descobrimos que alguém esteve contando a história o tempo todo.',
        ],
        wrong: [
          [
            'o personagem, aquele que vive o caso',
            'O peixe está na frase, mas já o conhecíamos da cadeira.',
          ],
          [
            'o tempo, a hora em que tudo acontece',
            'Era perto das seis da tarde, e isso se soube logo no começo.',
          ],
          [
            'o espaço, o lugar em que tudo acontece',
            'A barbearia do porto abre o texto. O lugar não muda.',
          ],
          [
            'o enredo, a sequência do que acontece',
            'Entrar, sentar, cortar, varrer: o enredo vinha andando desde a segunda frase.',
          ],
        ],
      },
      {
        text: [
          '**Leitora:** Graziela. **Folha:** na altura do peito. **Ombros:** soltos. **Mãos:** um gesto, na hora do trovão; assustou o gato. **Rosto:** riu e se espantou junto com a história. **Plateia:** acenou para ela duas vezes, e ela não ficou sabendo.',
          source('Ficha de leitura escrita para este livro.'),
        ],
        q: 'Que conselho essa ficha sugere dar a Graziela?',
        right: [
          'erguer os olhos entre uma frase e outra',
          'Se ninguém consegue acenar para ela, os olhos moram no papel. Falta contato visual.',
        ],
        wrong: [
          [
            'baixar a folha para descobrir o rosto',
            'No peito, ela já deixa ver o rosto, que até riu e se espantou.',
          ],
          [
            'soltar os ombros antes de começar',
            'A postura está boa: os ombros aparecem na ficha como soltos.',
          ],
          ['guardar um gesto para a hora certa', 'Ela fez isso, no trovão. O gato confirma.'],
          [
            'deixar que o rosto acompanhe o texto',
            'A expressão facial mudou com a história. Era um ponto forte.',
          ],
        ],
      },
      {
        text: [
          '— Vó, trouxe o tambor! Vou ensaiar aqui a semana toda!',
          '— Que bom.',
          '*(Não suba a voz. Deixe cair cada palavra, como quem põe duas sacolas no chão. Sorria de boca fechada. Olhe para o tambor, e só depois para o neto.)*',
          source('Texto marcado para leitura, escrito para este livro.'),
        ],
        q: 'Lido como pedem as marcações, o “que bom” da avó mostra que ela',
        right: [
          'não gostou da ideia e prefere calar',
          'As palavras elogiam, e a voz cai. O sorriso fechado guarda o que ela não diz.',
        ],
        wrong: [
          [
            'ficou contente e não quer exagerar',
            'É o que está escrito. Uma voz contente, porém, não cai como sacola no chão.',
          ],
          [
            'ficou em dúvida e espera uma explicação',
            'Uma dúvida faria a voz subir, como nas perguntas.',
          ],
          [
            'levou um susto e tenta se recompor',
            'O susto viria depressa e alto. Aqui tudo é lento e pesado.',
          ],
          [
            'achou graça e está segurando o riso',
            'A boca fechada engana. O peso das palavras não combina com riso preso.',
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
