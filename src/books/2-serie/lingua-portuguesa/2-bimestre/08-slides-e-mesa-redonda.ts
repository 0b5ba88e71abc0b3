/*
 * Defines a lesson in two halves, slides that support a speaker and round tables that need a
 * mediator, and exports the result of topic. An opening anecdote supplies the failure that the
 * slide advice then explains, and a scene about a library supplies the lines that the mediation
 * table generalises. The sorting activity practises only the first half, by asking what belongs on
 * screen, in speech or nowhere in the talk. The two closing questions then take one half each,
 * slides first and conversation second.
 */
import { callout, heading, list, sortZones, source, table, topic } from '#book/write.ts';

/**
 * In sortZones the answer key is the nesting itself: an item belongs to the zone whose items array
 * holds it, so moving a string changes the correct answer. The seven items split 2, 3 and 2, and
 * those under “Em casa” echo the anecdote, where a long history of the whistle filled the first
 * slide. The table takes its header pair first and then four rows, each with two cells to match.
 * Some cells borrow from the library scene, such as Tobias and the word “Silêncio”, so changing
 * that scene means checking the table and the synthesis paragraph, which leaves the hour of
 * silence open.
 */
export default topic({
  id: 'c08',
  title: 'Slides e mesa-redonda',
  skills: ['EM13LP16'],

  reading: [
    callout(
      'Quarenta e dois slides',
      'Convidaram Amadeu, juiz de futebol aposentado, para falar a sessenta alunos de Londrina. O assunto era o apito. Ele levou quarenta e dois slides.',
      'O primeiro trazia a história do apito, em onze linhas de letra miúda. Amadeu se virou para a tela e leu. A turma leu também, mais depressa, e na sexta linha já estava livre para conversar. No terceiro slide havia um gráfico, uma frase em inglês e um leão.',
      'No nono, faltou luz.',
      'Amadeu ficou um tempo olhando para a parede. Depois pôs a mão no bolso, tirou o apito e soprou. Sessenta pessoas pararam. “É para isso que ele serve”, disse.',
      'Na saída, um menino quis saber do leão. Amadeu não se lembrava.',
    ),
    source('Texto escrito para este livro.'),
    'O que deu errado? Não foi o número de slides. Enquanto lia a tela em voz alta, Amadeu disputava com ela as mesmas palavras, e a tela é mais rápida. Um **apoio visual** mostra aquilo que a voz não consegue mostrar. O resto é de quem fala.',

    heading('Uma ideia de cada vez'),
    list(
      '**Uma ideia por slide.** Se o título precisa de um “e”, talvez sejam dois.',
      '**Hierarquia.** O olho começa pelo maior. Que o maior seja, então, o que mais importa.',
      '**Legibilidade.** Como regra prática, letras a partir de uns 24 pontos. A prova verdadeira se faz na última carteira.',
    ),
    'Sem projetor, vale o mesmo. Um cartaz é um slide que continua aceso quando falta luz.',

    heading('Três convidados de acordo demais'),
    'Na **mesa-redonda**, pessoas que conhecem um assunto conversam diante do público. Ninguém precisa vencer, e daí vem o perigo. Numa delas, sobre a nova biblioteca do bairro, Elvira disse que ler é importante. Tobias achou importantíssimo. Damiana, fundamental. Na plateia, alguém bocejou com importância.',
    'Vilma, que fazia a **mediação**, pôs na mesa um fato: “O dinheiro dá para uma sala. Ela vai ter silêncio ou conversa?”',
    '“Silêncio”, disse Elvira. “Conversa”, disse Tobias. Os dois se olharam pela primeira vez. “Damiana”, pediu Vilma, “responda a um deles.”',
    'Mediar um debate você já sabe: tempo igual, e nenhuma torcida. Aqui o trabalho é outro. Três discursos em fila não fazem uma conversa. Cada **turno**, a vez de falar, precisa pegar alguma coisa do anterior, e a mediadora ajuda:',
    table(
      ['Quando…', 'Ela diz'],
      ['todos concordam', '“Só cabe um. Qual?”'],
      ['alguém fala apenas para a plateia', '“Isso muda a conta que Tobias acabou de fazer?”'],
      ['uma palavra tem dois sentidos', '“Silêncio, para vocês, é o quê?”'],
      ['o tempo acaba', '“Combinamos isto. Falta decidir aquilo.”'],
    ),
    'A última fala é a **síntese**. Ela recolhe o que se resolveu e também o que ficou em aberto. Na biblioteca, ficou em aberto o horário do silêncio.',
  ],

  activities: [
    sortZones('c08', {
      title: 'Na tela, na voz ou em casa?',
      instruction:
        'Noé, que é inventado, vai ensinar em cinco minutos um nó de rede. Toque em cada coisa e, depois, no lugar dela.',
      zones: [
        {
          emoji: '🖼️',
          label: 'Na tela',
          items: [
            'O desenho do nó pronto, bem grande.',
            'As três voltas da corda, numeradas de 1 a 3.',
          ],
        },
        {
          emoji: '🗣️',
          label: 'Na voz',
          items: [
            'O caso do tio que dormiu no chão por causa de um laço.',
            'O aviso: “Agora puxem com força”.',
            'A resposta a quem se perdeu na segunda volta.',
          ],
        },
        {
          emoji: '🏠',
          label: 'Em casa',
          items: [
            'Nove parágrafos sobre a história da corda.',
            'Um fundo de ondas que se mexem atrás das letras.',
          ],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Transforme uma página de um livro seu em um único slide. O que ficou para a voz?',
      hint: 'De uma página sobre vulcões, alguém deixou na tela um corte da montanha e uma seta: “a pressão começa aqui”. Lava, datas e cidades foram para a fala. Desenhe o seu numa folha e mostre-o por três segundos a um colega. O que ele viu primeiro?',
    },
    {
      ask: 'Duas pessoas dizem que “praia é bom”. Invente a pergunta que as faria discordar e escreva os três turnos seguintes.',
      hint: 'Com “cachorro é bom”, bastou perguntar quem levaria o bicho à rua às cinco da manhã. Ponha na conversa um limite: uma hora, um preço, um lugar só. No segundo turno, use uma palavra do primeiro. Assim se vê que alguém ouviu.',
    },
  ],
});
