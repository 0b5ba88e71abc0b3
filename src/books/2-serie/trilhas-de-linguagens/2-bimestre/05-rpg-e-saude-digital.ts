/*
 * Builds the lesson on posture, rest breaks and digital health as one declarative value and
 * exports it as the default. The nested helper calls run first, while the module loads, and their
 * results sit among plain strings in the arrays handed to topic. Reading text, a timed movement
 * break, a diary, open questions, curiosities and a quiz all travel in that single object. The
 * parts lean on each other: the quiz explanations reuse facts the reading introduces, such as the
 * 20-20-20 rule, repetitive strain and the computer model of neck load, so a fact changed in one
 * place must be changed in the others.
 */
import { callout, clock, figure, heading, source, table, topic } from '#book/write.ts';
import { planner } from './activities/planner/record.ts';

/**
 * Names in braces must match the data beside them: {horas}, {dor}, {sono} and {atividade} in the
 * diary line are the keys of choices, so renaming a key means editing that line too. The from
 * values agree with their texts: five turns to each side held three seconds make 5 x 2 x 3 = 30.
 * Quiz answers are pairs of option and explanation, one right and four wrong, and the explanations
 * depend on exact figures in the passage. Valdete's bright screen took 24 minutes against 15 on
 * dim, hence the "nove minutos"; change a number and its explanation stops holding.
 */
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
      [
        'Olhos',
        'Piscar, sair ao ar livre e, pela **regra 20-20-20**, olhar para longe por 20 segundos a cada 20 minutos',
      ],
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
      mascot: { right: 'Ótimo! {choice}: concluído! Seu corpo agradece!' },
    }),
    planner('t5-diario', {
      title: 'Diário de hábitos',
      instruction: 'Escolha como foi o seu dia. Só você lê.',
      key: 'klv-diary',
      diary: {
        last: 7,
        title: 'Últimas entradas do diário',
        line: '**{date}** ⏱️ {horas} 😊 {dor} 🌙 {sono} 🏃 {atividade}',
      },
      choices: {
        horas: { label: 'Horas de uso hoje', options: ['1-2h', '3-4h', '5-6h', '7h+'] },
        dor: {
          label: 'Dor ou tensão',
          options: ['Sem dor', 'Leve tensão', 'Dor moderada', 'Dor forte'],
        },
        sono: { label: 'Horas de sono', options: ['<6h', '6-7h', '8-9h', '10h+'] },
        atividade: { label: 'Atividade física', options: ['Não', 'Caminhada leve', '30+ min'] },
      },
      saved: '✅ Entrada salva! Continue registrando ao longo do bimestre.',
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
          'Ofício nº 7. As cadeiras novas chegaram. Apoiam as costas, os braços e até as opiniões. Afundam, e cada um de nós afunda com elas. Quando o telefone toca na outra mesa, três já estão de joelhos, tentando sair. Pedimos de volta as antigas, duras e tortas. Nelas ninguém passava dez minutos, e era assim que o trabalho andava: de mesa em mesa, a pé.',
          source('Ofício inventado.'),
        ],
        q: 'O ofício defende as cadeiras antigas porque elas facilitavam',
        right: [
          'o gesto de se levantar.',
          'Delas se saía depressa, e a equipe se mexia o dia inteiro. Para o corpo, a melhor posição é a próxima.',
        ],
        wrong: [
          ['o apoio dos braços.', 'Nisso as novas são melhores, e o ofício o admite.'],
          ['a conversa entre vizinhos.', 'As pessoas se visitam a pé, e o motivo é o trabalho.'],
          ['o alinhamento das costas.', 'As antigas eram tortas.'],
          ['o descanso depois do almoço.', 'Ninguém ficava nelas mais de dez minutos.'],
        ],
      },
      {
        text: [
          'Não tenho aparelho, nem doutora, nem mesa de consulta. Trabalho três vezes por hora e termino depressa. Quem me chama larga a letra miúda e cumprimenta a serra, o poste, o urubu. Não puxo pescoço nem descanso punho. Se me esquecem, ninguém cai: arde.',
          source('Adivinha escrita para este livro.'),
        ],
        q: 'A resposta dessa adivinha é',
        right: [
          'a regra 20-20-20.',
          'A cada vinte minutos, vinte segundos olhando para longe. Quem arde, quando ela é esquecida, são os olhos.',
        ],
        wrong: [
          [
            'a Reeducação Postural Global.',
            'Ela se faz com um profissional, e a adivinha diz que não tem doutora.',
          ],
          [
            'a lesão por esforço repetitivo.',
            'Esta também aparece em quem esquece as pausas, mas dói nos punhos, nos braços, nos ombros.',
          ],
          [
            'o alongamento do pescoço.',
            'É uma pausa curta, como a da adivinha. Só que “não puxo pescoço”.',
          ],
          [
            'o apelido text neck.',
            'Ele nomeia a cabeça curvada sobre o aparelho. Aqui alguém levanta os olhos.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Trabalhadora', 'Um dia de trabalho', 'Dor'],
            ['Jorgina, digitadora', '40 mil toques no teclado, 3 pausas', 'sim'],
            ['Zuleide, feirante', 'ergue, arruma, dá troco; sem pausa', 'não'],
            ['Marinalva, costureira', '9 mil empurrões no tecido, 4 pausas', 'sim'],
            ['Hermínia, dos Correios', 'anda, sobe, separa cartas; 1 pausa', 'não'],
          ),
          source('Dados inventados.'),
        ],
        q: 'O que as duas trabalhadoras com dor têm em comum é',
        right: [
          'o gesto repetido.',
          'Milhares de vezes o mesmo movimento: é assim que aparece a LER, com tela ou sem ela.',
        ],
        wrong: [
          ['a falta de pausas.', 'Pausas ajudam, mas as duas são justamente as que mais param.'],
          ['o uso de telas.', 'Marinalva passa o dia com o tecido.'],
          ['o peso dos objetos.', 'Quem ergue peso é Zuleide, que não tem dor.'],
          ['o trabalho em pé.', 'Quem anda e sobe é Hermínia.'],
        ],
      },
      {
        text: [
          'Senhora editora: li a manchete “Celular põe vinte quilos no seu pescoço”. Refiz a conta, e está certa. O ano está lá, a inclinação também. Procurei, então, as pessoas. Queria saber de alguma delas se doía. Encontrei uma cabeça de cinco quilos, muito bem desenhada, que nunca teve celular. Genival, massagista.',
          source('Carta inventada a um jornal.'),
        ],
        q: 'A crítica de Genival é que o estudo citado na manchete',
        right: [
          'não examinou pessoas.',
          'Um modelo calcula forças. Para saber se dói, é preciso perguntar a quem tem pescoço.',
        ],
        wrong: [
          ['errou nos cálculos.', 'Ele os refez e chegou ao mesmo número.'],
          ['não informou a data.', '“O ano está lá.”'],
          [
            'ignorou a posição da cabeça.',
            'A inclinação aparece no estudo, e a carta o reconhece.',
          ],
          [
            'exagerou o peso da cabeça.',
            'Cinco quilos é o que pesa, mais ou menos, a de um adulto.',
          ],
        ],
      },
      {
        text: [
          'Aparecida dormia com o telefone no travesseiro, e mal. A neta leu que a luz atrapalha e cobriu a tela com um pano. Nada. Pensou nas conversas, e a avó jurou que à noite só falava com Deus, que não manda mensagem. Trocaram o telefone por um rádio velho, com um olho verde que clareava o quarto inteiro. A avó dormiu até as sete. “Este chia sempre igual”, explicou. “O outro ficava quieto, quieto, e de repente: plim.”',
          source('História escrita para este livro.'),
        ],
        q: 'Para a avó, o que atrapalhava o sono eram',
        right: [
          'os sons repentinos do telefone.',
          'O rádio chia a noite toda e não a acorda. O “plim” vinha do silêncio.',
        ],
        wrong: [
          [
            'as conversas antes de dormir.',
            'Em muita gente são elas que roubam horas. Aparecida não conversava.',
          ],
          ['as luzes acesas no quarto.', 'O olho verde do rádio clareava tudo, e ela dormiu.'],
          ['as notícias lidas na cama.', 'Ela não fala de leituras.'],
          ['as preocupações com a neta.', 'A preocupada, nesta história, é a neta.'],
        ],
      },
      {
        text: [
          'Turma da noite: a terceira posição saiu da série. Sei que era a preferida, que cabia no corredor e que só levava um minuto. Quem a fez até o fim está ótimo. Walquíria, que parou no meio, também está ótima, e com o ombro no lugar. Ela ouviu o corpo antes de me ouvir. Copiem essa parte.',
          source('Aviso inventado de uma instrutora.'),
        ],
        q: 'A instrutora retirou a posição da série por causa',
        right: [
          'da dor de uma aluna.',
          'Walquíria parou quando o ombro avisou. Alongar puxa, e não machuca.',
        ],
        wrong: [
          ['da falta de espaço.', 'A posição cabia até no corredor.'],
          ['do tempo que levava.', 'Um minuto só.'],
          ['do desinteresse da turma.', 'Era a preferida.'],
          ['do erro de quem a copiava.', 'O que ela manda copiar é o cuidado de Walquíria.'],
        ],
      },
      {
        text: [
          'Doutora, segui a sua lista. Paro a cada hora e me estico. O cotovelo agora tem apoio. À noite, o celular dorme na cozinha. A senhora me examinou na terça e disse que ainda não é nada. Só a direita reclama: é ela que passa os pacotes no leitor, das sete às três. A esquerda fica no bolso do avental, a folgada. Petrônio, caixa 4.',
          source('Bilhete inventado.'),
        ],
        q: 'Dos cuidados com o corpo no trabalho, o que ainda falta a Petrônio é',
        right: [
          'alternar as mãos.',
          'A direita repete o gesto oito horas por dia, e a esquerda está livre.',
        ],
        wrong: [
          ['fazer pausas.', 'É o conselho mais importante, e ele já para a cada hora.'],
          ['apoiar os braços.', 'O cotovelo ganhou um apoio.'],
          ['procurar atendimento.', 'Ele foi examinado na terça.'],
          ['afastar o celular à noite.', 'O aparelho dorme na cozinha.'],
        ],
      },
      {
        text: [
          'Fui à fisioterapeuta por causa do joelho, que eu conhecia bem. A sessão era como minha tia tinha contado: sala quase vazia, posições que duram mais do que novela. Ela perguntou da minha vida, e eu contei. Só que passou a tarde com a minha nuca, os meus pés, a minha respiração. “E o joelho?”, perguntei na porta. “Está no meio disso tudo”, ela disse.',
          source('Relato inventado de Osório.'),
        ],
        q: 'RPG é a sigla de Reeducação Postural Global. Na primeira sessão, o que surpreende Osório é',
        right: [
          'o cuidado com o corpo inteiro.',
          'É o “Global” da sigla: o joelho é visto com tudo o que se liga a ele, por quem estudou para isso. Uma pausa para se esticar é outra coisa.',
        ],
        wrong: [
          ['a falta de aparelhos na sala.', 'A sala quase vazia já estava no relato da tia.'],
          [
            'a duração de cada posição.',
            'É longa como uma novela, e disso ele tinha sido avisado.',
          ],
          ['a conversa sobre a sua vida.', 'Ela perguntou, e ele respondeu sem estranhar.'],
          [
            'a presença de uma profissional.',
            'Foi ele quem a procurou. O método se faz mesmo com acompanhamento.',
          ],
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
        text: [
          'Experiência de Valdete, sempre às dez da noite, com três páginas do mesmo livro. No papel, com o abajur fraco: dormiu em 15 minutos. No telefone, sem internet, com o brilho no máximo: 24. No telefone, sem internet, com o brilho no mínimo: 15. Com café: não tinha café.',
          source('Anotações inventadas.'),
        ],
        q: 'Nessa experiência, o que adiou o sono de Valdete foi',
        right: [
          'a luz da tela.',
          'Só o brilho mudou, e com ele vieram nove minutos. É pouco: uma conversa animada pode adiar muito mais.',
        ],
        wrong: [
          ['a troca de mensagens.', 'Costuma ser o que mais adia o sono. Ela leu sem internet.'],
          ['o assunto da leitura.', 'O livro era o mesmo nas três noites.'],
          ['a hora de se deitar.', 'Foi sempre às dez.'],
          ['o café da noite.', 'Esta parte da experiência falhou por falta de café.'],
        ],
      },
    ],
  },
});
