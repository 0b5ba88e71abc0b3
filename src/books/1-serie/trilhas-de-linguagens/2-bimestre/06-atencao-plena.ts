import { callout, figure, heading, table, timer, topic } from '#book/write.ts';
import { statements } from './practice.ts';

export default topic({
  id: 't06',
  title: 'Atenção plena e autocuidado',
  skills: ['LGGOA4C2', 'LGGOA4C3'],

  reading: [
    'Faltam dois minutos para o seu seminário. O corpo está na cadeira, mas a cabeça já gaguejou, esqueceu tudo e foi reprovada. Então você repara nos pés dentro do tênis e no ar entrando pelo nariz. O medo continua ali, só que agora você o enxerga.',
    'Isso é **atenção plena**, ou *mindfulness*: prestar atenção ao presente, de propósito, sem se julgar. Ela ajuda na **autorregulação**, a capacidade de lidar com uma emoção sem ser arrastado por ela. O treino é um ciclo: **escolher** um foco, **sustentar** a atenção, **distrair-se**, **notar** a distração e **voltar**.',
    figure('06-ciclo.svg', {
      alt: 'Um ciclo de setas: foco, distração, notar, voltar e de novo foco.',
      caption: 'Distrair-se faz parte. Cada volta é uma repetição do exercício.',
    }),
    'Cinco mitos atrapalham: que é preciso **esvaziar a mente**, que é uma **religião**, que o efeito é **imediato**, que ela **substitui tratamento** e que ensina a **aceitar tudo**, até a injustiça. Na verdade, os pensamentos continuam vindo, o ganho depende de treino, quem se trata deve seguir se tratando, e perceber a raiva ajuda a reagir melhor. A prática tem raízes budistas, mas na escola não envolve crença.',
    table(
      ['Prática', 'Como se faz'],
      ['**Respiração consciente**', 'Acompanhar o ar que entra e sai.'],
      ['**Escaneamento corporal**', 'Percorrer o corpo com a atenção, parte por parte.'],
      ['**Alimentação atenta**', 'Notar cheiro, textura e sabor.'],
      ['**Pausa antes de reagir**', 'Perceber o impulso e só então escolher a resposta.'],
      ['**Silêncio guiado**', 'Ficar quieto em grupo, com alguém orientando.'],
    ),
    heading('O que a ciência sabe'),
    'Em 1979, nos Estados Unidos, Jon Kabat-Zinn criou um programa de oito semanas de redução do estresse, para pacientes com dor crônica. Desde então, pesquisas com adultos encontraram melhoras moderadas na ansiedade. Com adolescentes, os resultados variam: um grande estudo britânico, de 2022, não achou vantagem sobre as aulas habituais.',
    'Para avaliar um estudo, olhe o **tamanho da amostra** (quantas pessoas), o **grupo de comparação** (quem não praticou), o **sorteio** de quem vai para cada grupo, a **forma de medir** e o **acompanhamento** meses depois.',
    heading('Na escola'),
    'Conhecer-se e cuidar de si, o **autocuidado**, é a oitava das dez competências gerais da Base Nacional Comum Curricular. Ao lado dela estão a **argumentação** (defender ideias com fatos), a **empatia** (entender o outro), o **repertório cultural** (fruir as artes) e o **projeto de vida** (planejar o futuro).',
    'Uma boa sessão é **voluntária**, **laica** (sem religião), **breve** e **regular**, e tem um **guia que pratica**: é difícil ensinar um caminho que nunca se fez. O ganho aparece fora dela, quando um mediador ou um debatedor percebe a própria raiva a tempo.',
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
        q: 'Gil decidiu prestar atenção na chuva. Há meio minuto ouve as gotas no telhado, sem que a cabeça tenha fugido nenhuma vez. Em que passo do ciclo ele está?',
        right: ['Sustentar', 'Ele permanece no foco que escolheu.'],
        wrong: [
          ['Notar', 'Notar é perceber que a mente foi para outro lugar.'],
          ['Escolher', 'A escolha da chuva foi feita no começo.'],
          ['Distrair-se', 'Vai acontecer, mas ainda não aconteceu.'],
          ['Voltar', 'Só volta ao foco quem saiu dele.'],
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
        q: 'Cida vai mediar uma conversa, como no Tema 04. Sozinha na sala, antes de os colegas chegarem, repara no ar que entra fresco e sai morno. Que prática ela usa?',
        right: ['Respiração consciente', 'A atenção acompanha o caminho do ar.'],
        wrong: [
          ['Pausa antes de reagir', 'Essa serve quando já existe um impulso de responder.'],
          ['Escaneamento corporal', 'Cida fica num foco só, sem percorrer o corpo.'],
          ['Silêncio guiado', 'Esse é feito em grupo, com orientação.'],
          ['Alimentação atenta', 'É a prática da hora de comer.'],
        ],
      },
      {
        q: 'Num estudo imaginário, mil alunos do ensino médio são sorteados entre praticar e não praticar. Fazem um bom teste no último dia do curso, e a pesquisa acaba. O que faltou?',
        right: [
          'Acompanhamento posterior',
          'Sem voltar meses depois, não se sabe se o efeito dura.',
        ],
        wrong: [
          ['Grupo de comparação', 'Uma parte dos alunos ficou sem praticar.'],
          ['Sorteio dos participantes', 'A divisão foi feita ao acaso.'],
          ['Amostra numerosa', 'Mil pessoas já formam uma amostra grande.'],
          ['Medida confiável', 'O caso informa que o teste era bom.'],
        ],
      },
      {
        q: 'Em 1979, Kabat-Zinn criou um curso de atenção plena para pacientes com dor crônica. Ele ficou conhecido como programa de redução:',
        right: [
          'Do estresse',
          'O curso de oito semanas ensina a lidar com a tensão, mesmo que a dor continue.',
        ],
        wrong: [
          ['Da ansiedade', 'Ela foi medida em pesquisas posteriores, mas não dá nome ao programa.'],
          ['Da distração', 'Distrair-se faz parte do treino.'],
          ['Da insônia', 'O sono não foi o ponto de partida.'],
          ['Da impulsividade', 'Esse é o alvo da pausa antes de reagir.'],
        ],
      },
      {
        q: 'Depois de aprender a notar as próprias emoções, Lucas passa a perceber quando o colega está mal e tenta ver o lado dele. Que competência aparece nesse segundo passo?',
        right: ['Empatia', 'A atenção agora se volta para o outro.'],
        wrong: [
          ['Autocuidado', 'Esse foi o primeiro passo, dirigido a si mesmo.'],
          ['Argumentação', 'Lucas não está defendendo uma ideia.'],
          ['Repertório cultural', 'O caso não envolve obras nem manifestações artísticas.'],
          ['Projeto de vida', 'Ele não faz planos de estudo ou trabalho.'],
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
        q: 'Uma monitora medita há anos e sabe acolher quem se distrai, porque já passou por isso. Reúne só quem quer, por cinco minutos, sem reza, mas apenas uma vez por semestre. O que falta?',
        right: ['Regularidade', 'Como todo treino, esse depende de repetição.'],
        wrong: [
          ['Vivência da guia', 'Ela pratica, e por isso conhece as dificuldades.'],
          ['Liberdade de escolha', 'Só participa quem deseja.'],
          ['Caráter laico', 'A sessão não envolve crença.'],
          ['Brevidade', 'Cinco minutos cabem em qualquer aula.'],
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
