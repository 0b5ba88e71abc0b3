/*
 * Builds the textbook theme on mindfulness and self-care as one data object, passed to `topic` and
 * exported as the module's default. Reading blocks, a timed breathing activity, true-or-false
 * statements, open questions and a quiz sit side by side in it, and nothing is computed here apart
 * from the helper calls that produce the nested pieces. The reading comes first because the rest
 * leans on it: the myths, the named practices and the idea of a comparison group return as
 * statements, quiz options and explanations. Changing one of those definitions can leave a later
 * answer without support.
 */
import { callout, figure, heading, source, table, timer, topic } from '#book/write.ts';
import { statements } from './practice.ts';

/**
 * Timer phases are in milliseconds: 4000 + 1500 + 4000 is 9.5 seconds, and three cycles take 28.5,
 * the “meio minuto” of the instruction. That phrase and the “3 ciclos” in `done` are plain text,
 * so they must be edited along with `cycles` or `ms`. Each statement is a sentence, its truth
 * value and an explanation that must agree with that value. The quiz pairs ten `key` letters with
 * ten questions of five options. In the anxiety table, 12,1 to 9,0 is a drop of 3,1 and 12,0 to
 * 9,1 a drop of 2,9; the right answer needs these to stay close.
 */
export default topic({
  id: 't06',
  title: 'Atenção plena e autocuidado',
  skills: ['LGGOA4C2', 'LGGOA4C3'],

  reading: [
    'Faltam dois minutos para o seu seminário. O corpo está na cadeira, mas a cabeça já gaguejou, esqueceu tudo e foi reprovada. Então você repara nos pés dentro do tênis e no ar entrando pelo nariz. O medo continua ali, só que agora você o enxerga.',
    'Isso é **atenção plena**, ou *mindfulness*: prestar atenção ao presente, de propósito, sem se julgar. Ela ajuda na **autorregulação**, a capacidade de lidar com uma emoção sem ser arrastado por ela. O treino é um ciclo: escolher um foco, distrair-se, notar a distração e voltar, sem bronca.',
    figure('06-ciclo.svg', {
      alt: 'Um ciclo de setas: foco, distração, notar, voltar e de novo foco.',
      caption: 'Distrair-se faz parte. Cada volta é uma repetição do exercício.',
    }),
    'Alguns mitos atrapalham: que é preciso esvaziar a mente, que é uma religião, que o efeito é imediato, que ela substitui tratamento e que ensina a aceitar tudo, até a injustiça. Na verdade, os pensamentos continuam vindo, o ganho depende de treino, quem se trata deve seguir se tratando, e perceber a raiva ajuda a reagir melhor. A prática tem raízes budistas, mas na escola não envolve crença.',
    table(
      ['Prática', 'Como se faz'],
      ['Respiração consciente', 'Acompanhar o ar que entra e sai.'],
      ['Escaneamento corporal', 'Percorrer o corpo com a atenção, parte por parte.'],
      ['Alimentação atenta', 'Notar cheiro, textura e sabor.'],
      ['Pausa antes de reagir', 'Perceber o impulso e só então escolher a resposta.'],
      ['Silêncio guiado', 'Ficar quieto em grupo, com alguém orientando.'],
    ),
    heading('O que a ciência sabe'),
    'Em 1979, nos Estados Unidos, Jon Kabat-Zinn criou um programa de oito semanas de redução do estresse, para pacientes com dor crônica. A dor podia continuar; o que se treinava era o modo de viver com ela. Desde então, pesquisas com adultos encontraram melhoras moderadas na ansiedade. Com adolescentes, os resultados variam: um grande estudo britânico, de 2022, não achou vantagem sobre as aulas habituais.',
    'Ao ler um estudo, procure o **grupo de comparação**, formado por quem não praticou. Se ele melhorou igual, a melhora não veio da prática. Veja também quantas pessoas participaram, se foram sorteadas entre os grupos e se alguém voltou a medir meses depois.',
    heading('Na escola'),
    'Conhecer-se e cuidar de si, o **autocuidado**, é a oitava das dez competências gerais da Base Nacional Comum Curricular. Ela ajuda as outras: num debate, quem percebe a própria raiva a tempo ainda pode escolher o que responder.',
    'Uma boa sessão é voluntária, **laica** (sem religião), breve e regular. Quem a conduz também pratica: é difícil ensinar um caminho que nunca se fez.',
    callout(
      'Cuide-se',
      'Se o exercício der tontura ou angústia, pare e respire do seu jeito. Tristeza ou medo que duram semanas pedem ajuda: fale com um adulto ou procure o posto de saúde. O CVV atende de graça pelo 188.',
    ),
  ],

  activities: [
    timer('breathing-exercise', {
      title: 'Respire com o círculo',
      instruction: 'Sente-se com os pés no chão. Leva meio minuto; não force o ar.',
      cycles: 3,
      phases: [
        { text: 'Inspire', ms: 4000, size: 1.35 },
        { text: 'Segure', ms: 1500, size: 1.35 },
        { text: 'Expire', ms: 4000 },
      ],
      words: {
        start: '▶️ Iniciar exercício',
        end: 'Concluído! 🌿',
        done: 'Você completou 3 ciclos de respiração consciente.',
      },
    }),
    statements(
      'vf-t06',
      [
        'Quem se distrai durante a prática precisa recomeçar do zero.',
        false,
        'Basta notar a distração e voltar: o treino é esse.',
      ],
      [
        'Dá para praticar atenção plena tomando um açaí.',
        true,
        'Cheiro, textura e sabor servem de foco.',
      ],
      [
        'A prática faz as emoções desagradáveis desaparecerem.',
        false,
        'Elas continuam vindo; muda o modo de lidar com elas.',
      ],
      [
        'Uma pessoa de qualquer religião, ou de nenhuma, pode praticar.',
        true,
        'Observar a respiração não exige crença.',
      ],
      [
        'Os estudos com adolescentes chegam a resultados diferentes entre si.',
        true,
        'Alguns encontram melhora, e outros, não.',
      ],
    ),
  ],

  questions: [
    {
      title: 'Um minuto de escuta',
      ask: 'Fique um minuto só escutando. Liste os sons que notou e os lugares para onde a cabeça fugiu.',
      hint: 'Vá do som mais distante ao mais próximo. A segunda lista pode ser maior que a primeira, e tudo bem.',
    },
    {
      title: 'Promessa de anúncio',
      ask: 'Um anúncio promete: “Acabe com a ansiedade em três dias!”. Que perguntas você faria antes de acreditar?',
      hint: 'Comece pelas pessoas que testaram o método: quantas eram, e com quem foram comparadas?',
    },
  ],

  curiosities: [
    'Kabat-Zinn era doutor em biologia molecular. Seu programa começou num hospital universitário de Massachusetts.',
    'Cuidar da saúde física e emocional está no currículo nacional, junto com ler e calcular. Dormir bem é quase dever de casa.',
    'Atenção plena não é religião: não tem reza nem pede fé. O único material obrigatório você já trouxe, que é o nariz.',
    'Em 2014, uma revisão de 47 estudos com adultos achou redução moderada da ansiedade. Moderada: desconfie de quem vende milagre.',
  ],

  quiz: {
    id: 'qt06',
    label: 'Tema 06',
    key: 'ABCDEABCDE',
    questions: [
      {
        text: [
          'Sentei no trapiche para escutar a água por três minutos. Comecei pensando: “Da outra vez foi mais fácil”. Depois me veio a prova de Química: “Já vou ficar de recuperação”. Quando percebi, estava longe: “Que cabeça a minha!”. Voltei à água. A barriga roncou: “Olha aí a fome”. A água continuava. Pousou um mosquito: “Tomara que acabe logo”.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Atenção plena é notar o que se passa agora, sem se julgar. Em que pensamento a narradora faz isso?',
        right: [
          '“Olha aí a fome”',
          'Ela nota a fome, não briga com ela e continua a ouvir a água.',
        ],
        wrong: [
          [
            '“Que cabeça a minha!”',
            'Notar a distração foi ótimo. A bronca em si mesma é que sobrou.',
          ],
          ['“Já vou ficar de recuperação”', 'A cabeça foi parar em dezembro.'],
          ['“Da outra vez foi mais fácil”', 'É uma comparação com o que passou.'],
          ['“Tomara que acabe logo”', 'O mosquito é de agora, mas o desejo já está no fim.'],
        ],
      },
      {
        q: '“Fiz ontem, pela primeira vez, e continuo nervosa. Não serve para nada”, diz Mara. Em que mito ela acredita?',
        right: ['O do efeito imediato', 'Ela espera de uma tentativa o que depende de treino.'],
        wrong: [
          ['O da mente vazia', 'Mara não reclama de ter pensamentos.'],
          ['O da prática religiosa', 'A queixa nada tem a ver com crença.'],
          ['O da aceitação de tudo', 'Ela não fala em se conformar com algo injusto.'],
          ['O da troca do tratamento', 'Nenhum cuidado médico foi abandonado.'],
        ],
      },
      {
        q: 'Depois do recreio, a turma fica quieta por dois minutos. De vez em quando, a professora diz baixinho: “Reparem nos sons lá de fora”. Qual é a prática?',
        right: ['Silêncio guiado', 'O grupo se aquieta junto, com alguém orientando.'],
        wrong: [
          ['Escaneamento corporal', 'Nele a atenção percorreria o corpo, parte por parte.'],
          ['Respiração consciente', 'O foco proposto são os sons, e não o ar.'],
          ['Alimentação atenta', 'Ninguém está provando nada.'],
          ['Pausa antes de reagir', 'Não há provocação à espera de resposta.'],
        ],
      },
      {
        text: [
          '**19h02, apagada:** Obrigado por estragar o cartaz!!!',
          '**19h03, apagada:** Deixa que eu faço sozinho, como sempre.',
          '(*Cinco minutos sem digitar. A mão na barriga, o ar entrando e saindo.*)',
          '**19h08, enviada:** O título borrou com a água, e eu fiquei chateado. Você consegue refazer até sexta?',
          source('Mensagens escritas para este livro.'),
        ],
        q: 'A respiração consciente pode servir à comunicação não violenta do Tema 04. Aqui, ela ajudou o aluno a',
        right: [
          'trocar a acusação por um pedido',
          'O borrão continua lá. Mas agora há um fato, um sentimento e algo que o outro pode fazer.',
        ],
        wrong: [
          ['poupar o colega da sua chateação', 'Ele a declara com todas as letras.'],
          [
            'oferecer-se para refazer o título',
            'Fazer sozinho era a segunda mensagem, que ele apagou.',
          ],
          ['reconhecer a sua parte no erro', 'Ele não conta como a água chegou ao cartaz.'],
          [
            'deixar a conversa para outro dia',
            'Sexta é o prazo do título. A conversa foi às 19h08.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Ansiedade, de 0 a 20', 'Com a prática', 'Com as aulas de sempre'],
            ['Antes do curso', '12,1', '12,0'],
            ['No fim do curso', '9,0', '9,1'],
            ['Seis meses depois', '9,2', '9,1'],
          ),
          source('Médias inventadas para este livro, de mil alunos do ensino médio.'),
        ],
        q: 'Os alunos foram sorteados entre os dois grupos. O que a tabela mostra sobre o efeito da prática?',
        right: [
          'Foi parecido com o das aulas de sempre',
          'Os dois grupos caíram cerca de três pontos. Sem a segunda coluna, a prática levaria todo o crédito.',
        ],
        wrong: [
          [
            'Foi maior que o das aulas de sempre',
            'A queda de 12,1 para 9,0 impressiona, até que se olhe a coluna ao lado.',
          ],
          [
            'Foi menor que o das aulas de sempre',
            'No fim há um décimo de diferença, que não permite dizer isso.',
          ],
          ['Foi perdido depois de seis meses', 'De 9,0 para 9,2 quase nada mudou.'],
          ['Foi percebido depois de seis meses', 'Ele já aparecia no último dia do curso.'],
        ],
      },
      {
        text: [
          'Oitava semana. O joelho dói como em janeiro, e continuo tomando o comprimido às oito. Antes eu acordava perguntando como ele estaria à tarde, e à tarde, como estaria à noite. Passei meses sem descer à feira por causa de uma dor que podia vir. Ontem desci. Ela veio, perto das bananas. Sentei num caixote, respirei e comprei as bananas.',
          source('Diário escrito para este livro.'),
        ],
        q: 'O programa criado por Kabat-Zinn atendia pacientes com dor crônica. Nesse diário de quem fez um curso assim, o que diminuiu?',
        right: [
          'O medo da dor',
          'Ela podia aparecer, apareceu, e a feira continuou. É disso que trata a redução do estresse.',
        ],
        wrong: [
          ['A força da dor', 'O joelho dói como em janeiro.'],
          ['A dose do remédio', 'O comprimido das oito continua. O curso não toma o lugar dele.'],
          ['A atenção ao corpo', 'Ela percebeu a dor, sentou-se e respirou.'],
          ['A vontade de sair', 'Depois de meses, ela voltou à feira.'],
        ],
      },
      {
        text: [
          '— Você mora ao lado da escola e quer falar de ônibus? Além do mais, é um bairro só que pede o horário novo.',
          '(*Risos na plateia. Cleide sente o rosto esquentar. Solta o lápis que estava apertando.*)',
          '— São quatro bairros. A lista está com a mediadora.',
          '(*A mediadora confere a lista. O adversário pede um minuto.*)',
          source('Cena de debate escrita para este livro.'),
        ],
        q: 'Conhecer as próprias emoções é uma das competências gerais do currículo. No debate, ela ajudou Cleide a',
        right: [
          'deixar passar uma provocação',
          'Havia duas coisas a responder. Ela percebeu a raiva e ficou com a que importava.',
        ],
        wrong: [
          ['conquistar o riso da plateia', 'Os risos foram para o outro, e ela não os disputou.'],
          ['reconhecer um erro seu', 'O número errado era o do adversário.'],
          ['acalmar quem a atacava', 'Ele pediu um minuto por causa da lista.'],
          ['ganhar tempo para pensar', 'Quem precisou de tempo foi ele.'],
        ],
      },
      {
        q: 'Numa escola pública, uma professora experiente conduz três minutos de silêncio por dia, com quem quiser. Um dia, passa a encerrá-los com uma oração da sua igreja. A sessão deixou de ser:',
        right: [
          'Laica',
          'Na escola, a prática precisa servir a quem tem qualquer crença ou nenhuma.',
        ],
        wrong: [
          ['Voluntária', 'Continua participando apenas quem quer.'],
          ['Breve', 'Ainda são poucos minutos.'],
          ['Regular', 'Ela acontece diariamente.'],
          ['Orientada', 'A professora segue conduzindo o grupo.'],
        ],
      },
      {
        text: [
          '— Professora, eu só pensei em peixe frito.',
          '— Eu só pensei no portão, que acho que deixei aberto.',
          '— E como a senhora tira isso da cabeça?',
          '— Não tiro. Largo o portão lá e volto para o barulho do ventilador. Daqui a pouco ele aparece de novo.',
          '— Eu achava que a senhora fosse calma.',
          '— Minha filha também achava.',
          source('Diálogo escrito para este livro.'),
        ],
        q: 'Quem conduz a sessão também pratica. Nessa conversa, a experiência da professora serve para',
        right: [
          'acolher a dificuldade do aluno',
          'O peixe dele e o portão dela são a mesma coisa. Só conta isso quem já se distraiu muitas vezes.',
        ],
        wrong: [
          ['elogiar a sinceridade do aluno', 'Ela a retribui com outra confissão, sem elogio.'],
          ['vencer a resistência do aluno', 'Ele participou, com peixe e tudo.'],
          [
            'dar ao aluno um modelo de calma',
            'A calma dela acaba de ser desmentida, e pela própria filha.',
          ],
          [
            'encurtar o caminho para o aluno',
            'Ela não oferece atalho: o portão vai aparecer de novo.',
          ],
        ],
      },
      {
        q: '“Depois de um ano praticando, acho que já posso largar as consultas com a psicóloga por conta própria”, diz Vera. Que mito aparece na fala dela?',
        right: [
          'Substituir o tratamento',
          'A prática pode acompanhar o cuidado profissional, mas não fica no lugar dele.',
        ],
        wrong: [
          [
            'Aceitar qualquer coisa',
            'Esse mito confunde calma com conformismo diante da injustiça.',
          ],
          ['Esvaziar a mente', 'Vera não fala em ficar sem pensamentos.'],
          ['Seguir uma religião', 'A decisão dela não envolve fé.'],
          ['Melhorar na hora', 'Ela praticou por um ano, sem cobrar resultado rápido.'],
        ],
      },
    ],
  },
});
