/*
 * Assembles a lesson on the modal verbs poder and dever and on sentences that hide who must act,
 * then exports what topic() returns for it. One story, a dish-washing notice on a shared fridge,
 * carries the reading from the meanings of the verbs to the polite conditional and on to the
 * missing agent. The two later parts split the theme: the flip cards practise only the hidden
 * agent, while the quiz tests both the verb meanings and the agent. Since the examples keep
 * pointing back to that notice, its wording, “Deve-se lavar a louça”, has to stay the same across
 * the sections.
 */
import { callout, figure, heading, reveal, source, table, topic } from '#book/write.ts';

/**
 * 'c07' appears as the topic id, as the first argument of reveal and inside the quiz id, so a
 * copied lesson needs all three changed. The figure's alt text follows the order ability,
 * permission, possibility, and the paragraph after it relies on the words in the drawing. Each
 * card pairs an agentless title with a text that opens on the agent in bold. Quiz answers hang on
 * small clues. For the pan at eight, Celestino sleeps until ten, Geraldina leaves at seven and
 * Laurinda is out until noon, which leaves Érico; moving one of those times can give the question
 * a second answer.
 */
export default topic({
  id: 'c07',
  title: 'Poder, dever, precisar: os verbos modais',
  skills: ['EM13LP07'],

  reading: [
    'Na geladeira de uma república de estudantes, em Diamantina, um ímã em forma de abacaxi segurava um aviso: “Deve-se lavar a louça”. Os quatro moradores leram. Os quatro acharam justo. Três dias depois, os pratos alcançaram a torneira.',
    'Aí começaram os bilhetes.',
    table(
      ['O bilhete', 'O valor do verbo'],
      ['“Não posso lavar. Cortei o dedo.”', '**Capacidade**: ter ou não ter condições'],
      ['“Posso usar o último garfo?”', '**Permissão**: ter licença'],
      ['“Pode ser a vez da Aylla.”', '**Possibilidade**: talvez seja'],
      ['“Ela deve estar em casa: ouvi o violão.”', '**Probabilidade**: um palpite com pista'],
      ['“Quem sujou deve lavar.”', '**Obrigação**'],
    ),
    source('Bilhetes escritos para este livro.'),
    '*Poder* e *dever* são **verbos modais**. Apoiam-se em outro verbo e mudam o modo de entendê-lo, como fazem também *precisar*, *querer* e *ter de*. Cada um tem mais de um valor, e quem escolhe é a situação.',

    heading('Uma frase, três gatos'),
    figure('07-gatos.svg', {
      alt: 'Três vezes a mesma geladeira. Na primeira, um gato salta até o alto dela: consegue. Na segunda, um gato espera diante de uma placa que o autoriza: tem licença. Na terceira, ele olha para um peixe lá em cima: talvez.',
      caption: '“O gato pode subir na geladeira.” Em qual das três você correria?',
    }),
    'Foi Nestor quem escreveu a frase. Elogio, autorização ou alarme? Para descobrir o valor de *pode*, troque-o por uma das palavras do desenho. Wesley lembrou-se do peixe, entendeu o talvez e chegou a tempo de salvar a cabeça.',

    heading('O verbo de chapéu na mão'),
    '“Pode lavar os pratos?” não investiga as forças de ninguém: é um **pedido**. Em “Poderia lavar os pratos?”, o pedido tira o chapéu. O **futuro do pretérito** (*poderia, deveria, gostaria*) fala como se tudo fosse imaginação, e assim fica mais fácil responder que não. Serve também para imaginar de verdade: “Com seis braços, eu poderia lavar isso hoje”.',

    heading('Quem é esse “se”?'),
    'O abacaxi continuava no posto. Em “Deve-se lavar a louça” há um dever e há a louça. Falta o **agente**, quem pratica a ação. “A louça deve ser lavada” e “É preciso lavar a louça” escondem a mesma pessoa.',
    'No domingo, Fabrícia riscou o *se* e escreveu por cima quatro nomes e quatro dias da semana. Na segunda-feira havia garfos.',
    callout(
      'Caça ao agente',
      'Ache num frasco, num muro ou num caderno de regras uma frase com “deve-se”, “é preciso” ou “é proibido”. Quem tem de agir? E quem mandou?',
    ),
  ],

  activities: [
    reveal('c07', {
      title: 'Desmascare o agente',
      instruction:
        'As frases são inventadas e escondem alguém. Dê o seu palpite e toque no cartão.',
      form: 'flip',
      hints: ['Desmascarar agente', '✅ Agente revelado'],
      items: [
        {
          title: '“Decidiu-se fechar a quadra.”',
          text: '**A diretora** decidiu fechar a quadra. Agora se sabe em que porta bater.',
        },
        {
          title: '“Houve um engano na conta.”',
          text: '**Eu** me enganei na conta. Uma palavra de duas letras, e o freguês já está menos bravo.',
        },
        {
          title: '“É preciso chegar mais cedo.”',
          text: '**Vocês** precisam chegar mais cedo. Quem escreveu mora em cima da loja.',
        },
        {
          title: '“O bolo já pode ser cortado.”',
          text: '**A aniversariante** já pode cortar o bolo. O tio guardou a faca.',
        },
        {
          title: '“Deve-se agitar o frasco.”',
          text: '**Quem for usar** deve agitar o frasco. Aqui o agente é qualquer pessoa, e escondê-lo não engana ninguém.',
        },
        {
          title: '“Foi prometido um sorvete.”',
          text: '**A avó** prometeu um sorvete. Promessa com dono se pode cobrar.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escreva um aviso para um lugar que todos usam e ninguém arruma. Depois, ponha gente dentro dele.',
      hint: 'Comece pela versão sem dono: “Deve-se guardar a escada”. Um nome próprio pode soar como bronca, e um “nós” talvez não tire ninguém da cadeira. “Quem trocar a lâmpada guarda a escada” fica no meio do caminho. Que agente faria o seu aviso funcionar sem lhe arranjar um inimigo?',
    },
    {
      ask: 'Invente uma frase com “pode” que tenha três sentidos e dê uma cena a cada um.',
      hint: 'Experimente antes com “Celestino pode cantar no casamento”. Numa cena, a noiva acabou de ouvi-lo no chuveiro. Em outra, o padre responde a uma pergunta. E se o cantor contratado perdeu o ônibus? Agora procure outra pessoa, outro verbo e outra festa.',
    },
  ],

  quiz: {
    id: 'quiz-c07-1',
    questions: [
      {
        text: [
          'Caro hóspede, a janela do quarto 2 abre com jeito, e visita fica até as dez. Prego na parede, nem pequeno. Quanto à sua pergunta, o rapaz do quarto 3 pode tocar uma valsa na tuba, sim: ouvi-o num casamento, e até o sogro chorou. Se ele tem o sábado livre, é com ele. *Mirtes*',
          source('Carta da dona de uma pensão, escrita para este livro.'),
        ],
        q: 'Em “pode tocar uma valsa na tuba”, o verbo “poder” exprime',
        right: [
          'capacidade',
          'A prova que Mirtes apresenta é o choro do sogro: o rapaz sabe tocar.',
        ],
        wrong: [
          [
            'permissão',
            'As regras da casa estão em volta da frase e enganam. O que ela conta é como ele toca.',
          ],
          [
            'possibilidade',
            'O talvez existe, mas fica para o sábado. Sobre a valsa, ela não tem dúvida.',
          ],
          ['pedido', 'Quem pediu uma coisa foi o hóspede. Esta frase lhe responde.'],
        ],
      },
      {
        text: [
          'Fui ao dentista, e até as três quem manda em mim é ele. Os sapatos prontos estão na prateleira de baixo, com o nome no cadarço. Os outros precisam de mais um dia e de um milagre. A minha sócia deve abrir a loja às duas, que é quando acaba a novela dela. Não encostem na porta: tinta fresca.',
          source('Aviso na porta de uma sapataria, escrito para este livro.'),
        ],
        q: 'Na frase sobre a sócia, o verbo “dever” indica',
        right: [
          'uma probabilidade',
          'Ele calcula a hora pela novela. É um palpite de quem a conhece bem.',
        ],
        wrong: [
          [
            'uma obrigação',
            'Loja e horário lembram dever. Mas o motivo dado é o fim da novela, e não uma ordem.',
          ],
          ['uma recomendação', 'O que se recomenda é não encostar na porta.'],
          ['uma autorização', 'Para abrir a própria loja, a sócia não precisa de licença.'],
        ],
      },
      {
        text: [
          'Que vida, a do gato da padaria! No lugar dele, eu poderia dormir na vitrine até o meio-dia, e os fregueses ainda me achariam lindo. Mas entrego o leite. Chego às cinco, no escuro, e o padeiro reclama da demora. Hoje lhe pedi um pão. Disse que sim, e que eu mastigasse baixo, por causa do gato.',
          source('Diário escrito para este livro.'),
        ],
        q: 'Em “eu poderia dormir na vitrine”, o futuro do pretérito serve para',
        right: [
          'imaginar outra situação',
          'O leiteiro se põe no lugar do gato e experimenta, por uma frase, a vida dele.',
        ],
        wrong: [
          ['suavizar um pedido', 'Há um pedido, o do pão, e ele vem com outro verbo.'],
          ['recomendar uma mudança', 'Ninguém é aconselhado a nada, nem o gato.'],
          ['lamentar um erro antigo', 'Ele tem inveja, e com razão. Erro nenhum ficou para trás.'],
        ],
      },
      {
        text: [
          'Bom dia, família! O doce de leite está no fogo baixo, e às oito deve-se mexer a panela. Celestino só acorda às dez, como um rei. Geraldina sai às sete com o cachorro, e os dois voltam para o almoço. Eu estou na feira até o meio-dia. Érico, esse livro é tão bom assim? *Laurinda*',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'Quem é o agente escondido em “deve-se mexer a panela”?',
        right: [
          'Érico',
          'Às oito, ele é o único acordado em casa. A pergunta sobre o livro é um cutucão.',
        ],
        wrong: [
          ['Celestino', 'O nome dele vem logo depois da panela. Às oito, porém, o rei dorme.'],
          ['Geraldina', 'Ela acorda cedo, e às oito já está na rua com o cachorro.'],
          ['Laurinda', 'Foi ela quem pôs o doce no fogo. Na hora de mexer, estará na feira.'],
        ],
      },
      {
        q: 'Em qual destas frases o verbo “poder” dá uma permissão?',
        right: ['Vocês podem entrar descalços', 'Quem fala autoriza: os sapatos ficam fora.'],
        wrong: [
          ['Vocês podem estar com febre', 'É uma possibilidade. Febre não espera licença.'],
          ['Elas podem ouvir um gato andar', 'Fala-se do bom ouvido delas: capacidade.'],
          ['Você pode me passar o sal?', 'É um pedido. Responder “posso” e ficar parado não vale.'],
        ],
      },
    ],
  },

  curiosities: [
    '“Dever” e “dívida” são parentes desde o latim. Quem deve lavar a louça está, portanto, com o nome sujo na praça dos pratos. 🍽️',
    'O inglês tem “can” para o que se consegue e “may” para o que se permite. O português usa “poder” nos dois e confia na sua esperteza. 🧠',
    'Leia um regulamento perguntando “quem?” depois de cada verbo. Onde ninguém responder, alguém saiu de mansinho pela porta dos fundos. 🚪',
  ],
});
