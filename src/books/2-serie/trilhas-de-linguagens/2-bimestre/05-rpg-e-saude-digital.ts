import { callout, clock, figure, heading, sheet, source, table, topic } from '#book/write.ts';

export default topic({
  id: 't5',
  title: 'RPG e Saúde Digital',
  skills: ['LGGOA4C2', 'LGGOA4C3'],

  reading: [
    'Ensaio do festival, três horas pintando cartazes no chão. Quando Ivanir mandou levantar, subiu do pátio um coro de “ais” em várias vozes. Alguém gravou. Virou a abertura da peça.',
    'O corpo aguenta quase qualquer posição. O que ele não suporta é **a mesma** por muito tempo. Músculos parados cansam sem trabalhar, e a dor é o recado.',
    heading('Cabeça de melancia'),
    figure('05-pescoco.svg', {
      alt: 'Duas pessoas de perfil. A primeira segura o celular à altura do peito e dobra muito o pescoço. A segunda o segura mais alto, com o cotovelo apoiado, e quase não dobra o pescoço.',
      caption: 'O aparelho sobe, ou a cabeça desce. Qual dos dois é mais leve?',
    }),
    'A cabeça de um adulto pesa uns cinco quilos, como uma melancia pequena. Inclinada para a frente, ela puxa mais os músculos de trás. Um modelo de computador de 2014 calculou que a carga no pescoço poderia passar de vinte quilos a 60 graus. O número correu o mundo, e o apelido *text neck* também. Desde então, outros estudos olharam pessoas de verdade e não acharam uma ligação clara entre a posição e a dor. O que ajuda, com certeza, é variar.',
    heading('Nomes que se confundem'),
    '**RPG** é a sigla de *Reeducação Postural Global*, um método de fisioterapia feito com um profissional. Os exercícios desta página são outra coisa: pausas curtas, para qualquer um. **LER** é a lesão por esforço repetitivo, que aparece em quem faz o mesmo gesto milhares de vezes, no teclado ou na máquina de costura.',
    table(
      ['Onde', 'O que costuma ajudar'],
      ['Olhos', 'Piscar, olhar para longe, sair ao ar livre'],
      ['Pescoço', 'Apoiar os braços, levantar a tela'],
      ['Punhos', 'Parar antes de doer, trocar de mão'],
      ['Sono', 'Deixar o aparelho longe da cama'],
    ),
    callout(
      'Dor tem limite',
      'Alongar puxa, e não machuca. Doeu, pare. Dor que volta sempre, formigamento ou perda de força pedem uma visita ao posto de saúde.',
    ),
  ],

  activities: [
    clock('t5-pausa', {
      title: 'Uma pausa para o corpo',
      instruction: 'Escolha um movimento. Sentado ou de pé, sem forçar; pare se doer.',
      choices: [
        {
          label: '🔄 Rotação cervical',
          from: 30,
          text: 'Vire a cabeça devagar para um lado, fique três segundos, e vire para o outro. Cinco vezes de cada lado.',
        },
        {
          label: '⬆️ Retração do pescoço',
          from: 20,
          text: 'Com o olhar reto, leve a cabeça para trás, como quem quer fazer queixo duplo. Segure três segundos e solte.',
        },
        {
          label: '🙆 Alongamento lateral',
          from: 30,
          text: 'Incline a orelha na direção do ombro, sem levantar o ombro. Troque de lado no meio do tempo.',
        },
        {
          label: '🤸 Abertura de peito',
          from: 30,
          text: 'Junte as mãos atrás das costas, abra o peito e deixe os ombros descerem.',
        },
        {
          label: '✊ Flexão de punhos',
          from: 20,
          text: 'Com o braço esticado, puxe de leve os dedos para trás; na metade do tempo, para a frente.',
        },
        {
          label: '👁️ Regra 20-20-20',
          from: 20,
          text: 'Olhe para algo a seis metros ou mais, e pisque devagar até o tempo acabar.',
        },
      ],
      words: { over: '✅ Concluído!' },
      mascot: { right: 'Ótimo! Exercício concluído! Seu corpo agradece!' },
    }),
    sheet('t5-diario', {
      title: 'Diário de hábitos',
      instruction: 'Só você lê. Ficam guardados os últimos sete dias.',
      diary: 7,
      fields: {
        horas: { label: 'Horas de uso hoje', options: ['1-2h', '3-4h', '5-6h', '7h+'] },
        dor: {
          label: 'Dor ou tensão',
          options: ['Sem dor', 'Leve tensão', 'Dor moderada', 'Dor forte'],
        },
        sono: { label: 'Horas de sono', options: ['<6h', '6-7h', '8-9h', '10h+'] },
        atividade: { label: 'Atividade física', options: ['Não', 'Caminhada leve', '30+ min'] },
      },
      text: ['{date}: telas {horas}, {dor}, sono {sono}, atividade: {atividade}'],
    }),
  ],

  questions: [
    {
      ask: 'Observe uma pessoa trabalhando por cinco minutos, com a licença dela. Quantas vezes ela muda de posição? O que isso diz?',
      hint: 'Anote só o que vê: “apoiou o cotovelo, cruzou a perna”. Uma costureira muda de lado quando corta a linha. Depois pergunte se ela tinha percebido.',
    },
    {
      ask: 'Explique a diferença entre o método RPG e uma pausa para se esticar.',
      hint: 'Compare quem conduz, para quem e com que objetivo. Escovar os dentes e ir à dentista também se parecem e não se substituem.',
    },
    {
      ask: 'O número dos “vinte quilos no pescoço” veio de um modelo de computador. Por que isso não basta para assustar alguém?',
      hint: 'Um modelo responde “e se?”. Um mapa também é um modelo: mostra a ladeira e não sabe se você está de bicicleta. O que falta medir em pessoas reais?',
    },
    {
      ask: 'Redesenhe o lugar onde você estuda com o que já existe em casa.',
      hint: 'Olhe altura, luz e apoio. Uma lista telefônica velha já levantou muito monitor. Marque três mudanças no desenho e diga o que cada uma resolve.',
    },
    {
      ask: 'Escreva a conversa entre as suas duas mãos depois de um dia inteiro de tela.',
      hint: 'Dê a cada uma um temperamento. A que faz mais costuma reclamar, e a outra talvez queira ajudar e nunca foi chamada. Termine com um combinado entre elas.',
    },
    {
      ask: 'Uma fábrica dá três minutos de pausa a cada hora. Que argumentos convenceriam um dono que só vê o tempo perdido?',
      hint: 'Fale a língua dele: faltas, erros, produção no fim do turno. Um lavrador para e afia a enxada. Esse tempo entra em que conta?',
    },
    {
      ask: 'Prepare a estação de bem-estar do festival: três movimentos para quem chega, com versão sentada.',
      hint: 'Escolha partes diferentes do corpo e dê a cada movimento um nome que ajude a lembrar, como “colher manga alta”. Teste com alguém que nunca se alonga.',
    },
  ],

  curiosities: [
    '👁️ Piscamos umas quinze vezes por minuto. Diante de uma tela, bem menos, e o olho arde como quem ficou de plantão.',
    '📖 Em 1700, o médico Bernardino Ramazzini descreveu as dores dos escribas, que copiavam o dia inteiro. A tela deles era de papel.',
    '🌳 Estudos com crianças sugerem que brincar mais tempo ao ar livre reduz a chance de miopia. A luz do dia parece fazer a diferença.',
  ],

  quiz: {
    id: 'qz_b3t5',
    label: 'RPG e Saúde Digital',
    questions: [
      {
        text: [
          'Ofício nº 7. As cadeiras novas chegaram. São lindas e obrigam a coluna a uma posição perfeita. Depois de uma semana na posição perfeita, a equipe pede as velhas de volta, que eram tortas, e em que cada um entortava para um lado diferente a cada dez minutos.',
          source('Ofício inventado.'),
        ],
        q: 'O ofício defende as cadeiras velhas porque elas permitiam',
        right: [
          'mudar de posição.',
          'Cada um entortava para um lado a cada dez minutos. A posição perfeita, parada, cansou a equipe.',
        ],
        wrong: [
          ['apoiar as costas.', 'As novas apoiam melhor.'],
          ['ficar mais perto.', 'Ninguém fala em distância.'],
          ['trabalhar mais horas.', 'O tempo de trabalho não mudou.'],
          ['sentar-se mais alto.', 'A altura não é mencionada.'],
        ],
      },
      {
        q: 'A sigla RPG, quando se fala de saúde, designa',
        right: [
          'um método de fisioterapia.',
          'Reeducação Postural Global, conduzida por um profissional.',
        ],
        wrong: [
          ['uma lesão dos punhos.', 'Lesões por repetição têm outra sigla, LER.'],
          ['um jogo de personagens.', 'É outro RPG, de outra conversa.'],
          ['uma pausa no trabalho.', 'Pausas são recomendadas e não têm essa sigla.'],
          ['um exame da coluna e do quadril.', 'A coluna se examina de outros modos.'],
        ],
      },
      {
        text: [
          table(
            ['Trabalhadora', 'Gesto', 'Vezes por dia', 'Dor'],
            ['Jorgina, digitadora', 'teclar', '40 mil', 'sim'],
            ['Zuleide, na feira', 'vários', 'poucas de cada', 'não'],
            ['Neide, costureira', 'empurrar o tecido', '9 mil', 'sim'],
          ),
          source('Dados inventados.'),
        ],
        q: 'O que aproxima as duas trabalhadoras com dor é',
        right: [
          'o mesmo gesto.',
          'Uma tecla, a outra empurra, e ambas fazem o mesmo movimento milhares de vezes.',
        ],
        wrong: [
          ['a mesma tela.', 'Neide trabalha com tecido.'],
          ['o mesmo peso.', 'Teclas e panos são leves.'],
          ['o mesmo horário.', 'A tabela não informa horários.'],
          ['a mesma cadeira.', 'Nada se diz dos assentos.'],
        ],
      },
      {
        q: 'Um modelo de computador calculou a carga no pescoço de quem olha para baixo. Para concluir que essa posição causa dor, faltaria',
        right: [
          'perguntar a quem a sente.',
          'O modelo estima uma força. Dor depende de muito mais, e se acompanha em pessoas.',
        ],
        wrong: [
          ['repetir o cálculo com calma.', 'Daria o mesmo resultado, com a mesma dúvida.'],
          [
            'medir a cabeça com exatidão.',
            'A conta ficaria mais precisa e continuaria sendo conta.',
          ],
          ['ouvir quem criou o modelo.', 'Ele explicaria a força, e não a dor.'],
          ['comparar com outro modelo.', 'Dois modelos concordam ou não, e ninguém foi examinado.'],
        ],
      },
      {
        text: [
          'Aparecida dorme com o telefone na mão. A neta experimentou trocá-lo por um rádio de pilha, à meia-noite. De manhã, a avó contou que sonhou com a novela de 1973 e acordou inteira. “Mas o rádio também tem luz”, disse a neta. “Tem”, respondeu a avó. “Só que ele não me pergunta nada.”',
          source('História escrita para este livro.'),
        ],
        q: 'Para a avó, o telefone atrapalhava o sono porque',
        right: [
          'pedia respostas.',
          'A luz existia nos dois. Só um dos aparelhos a chamava para a conversa.',
        ],
        wrong: [
          ['fazia barulho.', 'O rádio fazia mais.'],
          ['dava luz.', 'É a suspeita da neta, e a avó responde que luz o rádio também tem.'],
          ['trazia lembranças.', 'A lembrança veio com o rádio, e ela acordou inteira.'],
          ['esquentava a mão.', 'A mão com o telefone é só o começo da história.'],
        ],
      },
      {
        q: 'Durante um alongamento, Fabíola sente uma dor aguda no ombro. O que ela deve fazer é',
        right: [
          'parar o movimento.',
          'Alongar puxa, e não machuca. Se a dor voltar, vale ir ao posto.',
        ],
        wrong: [
          ['respirar mais fundo.', 'Respirar é bom, e o ombro continuaria a doer.'],
          ['trocar de braço.', 'O outro braço não explica a dor do primeiro.'],
          ['diminuir a velocidade.', 'Devagar ou depressa, o corpo já avisou.'],
          ['aquecer o ombro.', 'Aquecer vem antes. Agora há uma dor aguda.'],
        ],
      },
      {
        text: [
          '“Doutor, o que eu tenho?” “Uma mão de oitenta anos.” “Tenho trinta e um.” “A mão não sabe. Ela conta cliques.”',
          source('Anedota escrita para este livro.'),
        ],
        q: 'A resposta final do médico atribui o problema',
        right: [
          'ao acúmulo de movimentos iguais.',
          'A idade da mão se mede pelo que ela já repetiu.',
        ],
        wrong: [
          [
            'ao envelhecimento precoce do corpo.',
            'É o que parece à primeira vista. A última frase muda a causa.',
          ],
          ['ao esquecimento do paciente.', 'Quem “não sabe” é a mão, por brincadeira.'],
          ['ao peso dos aparelhos.', 'Um clique pesa pouco. Muitos, nem tanto.'],
          ['ao exagero do paciente.', 'O médico leva a queixa a sério.'],
        ],
      },
      {
        q: 'Para descansar os olhos em frente à tela, recomenda-se de tempos em tempos',
        right: [
          'olhar para um ponto distante.',
          'Focar longe relaxa o músculo que trabalha para ver de perto.',
        ],
        wrong: [
          ['aproximar-se da tela.', 'De perto, o esforço aumenta.'],
          ['manter os olhos abertos.', 'É piscando que eles se molham.'],
          ['escurecer por completo o fundo.', 'Pode agradar, e o foco continua no mesmo lugar.'],
          ['ler em letras menores.', 'Letras pequenas pedem mais esforço.'],
        ],
      },
      {
        text: [
          'Regras da sala de ensaio: 1. Ninguém fica mais de quarenta minutos na mesma posição. 2. Isso inclui o diretor. 3. Isso inclui a discussão sobre a cena 2.',
          source('Cartaz inventado.'),
        ],
        q: 'O terceiro item produz humor porque a palavra “posição” passa a significar',
        right: [
          'opinião.',
          'No primeiro item, posição é do corpo. Na discussão, é o que cada um defende.',
        ],
        wrong: [
          ['lugar.', 'Lugar é quase o primeiro sentido, o do corpo.'],
          ['cargo.', 'O diretor tem um, e ele está no segundo item.'],
          ['postura.', 'Esse é o sentido que o leitor esperava.'],
          ['ordem.', 'Os itens estão em ordem, mas a palavra não diz isso.'],
        ],
      },
      {
        q: 'Sobre a luz das telas e o sono, o que se sabe com mais segurança é que',
        right: [
          'o que se vê atrasa mais que a luz.',
          'A luz adia o sono em minutos. Uma conversa boa adia em horas.',
        ],
        wrong: [
          ['a luz azul atrasa mais que a branca.', 'A diferença é pequena e discutida.'],
          ['o filtro noturno devolve o sono.', 'Os estudos sobre esses filtros não animam muito.'],
          ['o celular atrasa mais que a televisão.', 'Depende do uso. Não há uma regra segura.'],
          ['o adulto sofre mais que o jovem.', 'O efeito varia, e não escolhe uma idade assim.'],
        ],
      },
    ],
  },
});
