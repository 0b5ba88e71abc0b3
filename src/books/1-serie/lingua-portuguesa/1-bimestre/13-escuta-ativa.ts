import { callout, heading, list, table, topic } from '#book/write.ts';
import { fourPairs, turn } from './games.ts';

export default topic({
  id: 't13',
  title: 'Escuta ativa',
  skills: ['EM13LP25'],

  reading: [
    'Leia duas versões de uma conversa que inventamos. Nas duas, Raí começa dizendo: “Acho que vou sair do time”.',
    table(
      ['Primeira versão', 'Segunda versão'],
      ['Bia: Eu também já quis sair, foi assim…', 'Bia: O que aconteceu?'],
      ['Raí: É que o treino…', 'Raí: O treino acaba tarde, e eu perco o barco.'],
      ['Bia: Você tem é que ter garra!', 'Bia: Então o problema é o horário, não o time?'],
      ['Raí: Deixa pra lá.', 'Raí: Isso! Do time eu gosto.'],
    ),
    'Na primeira, Bia ouviu o som e esperou a vez de falar. Na segunda, trabalhou para entender. Esse trabalho é a **escuta ativa**, e pode ser aprendido como se aprende um drible.',
    heading('Quatro ferramentas'),
    list(
      '**Perguntar**: pedir o que falta para compreender. A pergunta **aberta** (“Como foi?”) convida a contar. A **fechada** (“Foi ontem?”) confere um dado. A **de alternativa** oferece opções (“Hoje ou amanhã?”). Evite a **indutora**, que já traz a resposta (“Você não acha um absurdo?”).',
      '**Parafrasear**: devolver uma ideia com suas palavras, para ver se entendeu.',
      '**Acolher**: reconhecer o sentimento. “Imagino que tenha sido chato.”',
      '**Sintetizar**: juntar, no fim, os pontos principais de uma conversa longa.',
    ),
    heading('O que tapa os ouvidos'),
    'Quatro hábitos atrapalham muito. **Interromper** corta a frase do outro. **Julgar** dá a sentença antes de conhecer o caso. **Aconselhar cedo demais** resolve um problema que talvez nem seja aquele. **Puxar o assunto para si** troca o protagonista da história. Volte à primeira versão e veja quantos Bia conseguiu juntar em duas falas.',
    'O corpo também participa. O olhar, a postura voltada para quem fala, o aceno de cabeça e o silêncio na hora certa mostram atenção. Mas esses sinais variam: há pessoas e culturas que escutam melhor sem olhar nos olhos. Numa conversa em Libras, a escuta inteira passa pela visão.',
    heading('Escutar não é concordar'),
    'No debate, quem escuta bem responde ao que foi realmente dito. Ao retomar a fala de alguém, você pode **endossá-la** (“Assino embaixo”), **complementá-la** (“E há mais um motivo”), **restringi-la** (“Isso vale só para a manhã”) ou **contestá-la** (“Não foi o que aconteceu”). Para não se perder, anote palavras-chave, em vez de frases inteiras.',
    callout(
      'Experimente em dupla',
      'Escolham um assunto em que discordam. Cada um só pode responder depois de repetir a ideia do outro e ouvir dele: “Foi isso mesmo que eu disse”. Às vezes a briga acaba antes de começar, por falta de desacordo.',
    ),
  ],

  activities: [
    turn('escutar', {
      title: 'Escute antes de responder',
      items: [
        {
          text: 'Na assembleia, um colega diz apenas: “Desse jeito, o passeio não é para todo mundo”. Você não sabe a que ele se refere. Qual é a sua fala?',
          options: [
            '“O que deixaria alguém de fora?”',
            '“Podemos fazer uma rifa para ajudar.”',
            '“Então você é contra o passeio.”',
          ],
          answer: 0,
          why: [
            'A pergunta aberta revela se o problema é o preço, o horário ou o acesso.',
            'Você resolveu o preço, mas ele podia estar pensando na colega que usa cadeira de rodas.',
            'Parece paráfrase, mas põe na boca dele o que ele não disse.',
          ],
        },
      ],
    }),
    fourPairs('ferramentas', {
      title: 'Cada frase, uma ferramenta',
      pairs: [
        ['E depois, o que houve?', 'Perguntar'],
        ['Ou seja, você não foi avisada.', 'Parafrasear'],
        ['Deve ter dado medo.', 'Acolher'],
        ['Em resumo, são duas propostas.', 'Sintetizar'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escute alguém de casa por três minutos, só perguntando e parafraseando. O que você descobriu, e o que foi mais difícil?',
      hint: 'Comece com uma pergunta que não aceite sim ou não, como a de um dia marcante no trabalho. Quando der vontade de contar um caso seu, conte até três em silêncio e repare no que a pessoa acrescenta.',
    },
  ],

  curiosities: [
    '“Escutar” vem do latim “auscultare”. É o mesmo verbo do médico que ausculta o peito: ouvir procurando alguma coisa.',
    'Um dito atribuído a filósofos gregos lembra que temos dois ouvidos e uma boca só. Eu mesmo vivo errando essa conta.',
    'Dica de mago: depois de perguntar, espere três segundos. A melhor parte da resposta costuma chegar atrasada.',
  ],

  quiz: {
    id: 'quiz13',
    key: 'ACDBC',
    questions: [
      {
        q: 'Léo diz: “Não dá para estudar em casa, é criança gritando o dia todo”. A colega responde: “Quer dizer que o que falta é silêncio”. Que ferramenta ela usou?',
        right: ['Paráfrase', 'Ela devolveu a ideia dele com outras palavras.'],
        wrong: [
          ['Acolhimento', 'Acolher seria nomear o que ele sente, como o cansaço.'],
          ['Conselho', 'Ela não sugeriu nenhuma solução.'],
          ['Pergunta aberta', 'Uma pergunta aberta pediria que ele contasse mais.'],
        ],
      },
      {
        q: 'Entrevistando a merendeira, um aluno diz: “A senhora começou a trabalhar aqui em 2019?”. Ele só quer conferir a data. Que tipo de pergunta fez?',
        right: ['Fechada', 'Um sim ou um não basta para confirmar o dado.'],
        wrong: [
          ['Aberta', 'Aberta seria “Como foi o seu começo aqui?”.'],
          ['De alternativa', 'Ele não põe duas opções lado a lado.'],
          ['Indutora', 'Ele não empurra uma opinião, como faria com “não é um absurdo?”.'],
        ],
      },
      {
        q: 'Duda termina de contar: “Meu cachorro sumiu ontem”. O amigo responde: “Dê uma volta no bairro e cole cartazes”. Só depois descobre que o bicho já foi achado. Que hábito atrapalhou a escuta?',
        right: ['Aconselhar cedo', 'Ele ofereceu a solução antes de conhecer o caso.'],
        wrong: [
          ['Julgar a pessoa', 'O amigo não chamou Duda de descuidada.'],
          ['Cortar a frase', 'Ela chegou ao fim do que estava dizendo.'],
          ['Falar de si mesmo', 'Ele não trouxe nenhuma história própria.'],
        ],
      },
      {
        q: 'Na reunião, alguém defende a horta porque melhora a merenda. Júlia pede a palavra: “Além disso, ela serve para as aulas de Biologia”. O que Júlia faz com a fala anterior?',
        right: ['Complementa', 'Ela soma um motivo novo ao que já foi dado.'],
        wrong: [
          ['Restringe', 'Restringir seria dizer que a horta só ajuda no tempo da chuva.'],
          ['Contesta', 'As duas falas puxam para o mesmo lado.'],
          ['Sintetiza', 'Em vez de resumir o que ouviu, ela traz outra ideia.'],
        ],
      },
      {
        q: 'Depois de quarenta minutos de reunião, com muitas falas, o mediador quer sintetizar. Qual destas frases começa a fazer isso?',
        right: [
          '“Temos, então, três pontos.”',
          'A síntese junta o essencial de uma conversa longa.',
        ],
        wrong: [
          ['“Conte mais sobre esse caso.”', 'Esse convite abre a conversa, em vez de amarrá-la.'],
          ['“Imagino como foi difícil.”', 'Aqui se acolhe o sentimento de uma pessoa.'],
          ['“Você quis dizer amanhã?”', 'A pergunta confere um único dado.'],
        ],
      },
    ],
  },
});
