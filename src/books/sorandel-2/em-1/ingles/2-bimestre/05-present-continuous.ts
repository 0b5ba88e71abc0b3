/*
 * Teaches the Present Continuous through a bakery's blackboard, whose timed entries supply the
 * examples for the grammar that follows. The reading first lets the story run, then splits the
 * tense into its two parts, contrasts it with the Simple Present, and ends on stative verbs that a
 * slogan bends on purpose. The activities then test those steps in several ways: matching,
 * sentence building, true or false, and gap filling. Names and scenes from the blackboard and the
 * street quarrel return in the answers, so the reading has to be understood before the
 * explanations make sense.
 */
import { callout, heading, list, source, table, topic } from '#book/write.ts';
import { pairs, sentences, statements, typed, wall } from './pieces.ts';

/**
 * `typed` is used only in this topic of the four. Its rows hold a sentence with one `___` gap and
 * the base verb in brackets, then the expected form, then the reason. The answers follow the
 * spelling rules in the reading: "make" drops its silent e to give "making", and "sit" doubles its
 * t to give "sitting". Keep the blackboard free of prices, because both the paragraph after it and
 * the last question depend on their absence. The entries at 4:20 and 4:40 must stay a pair too,
 * since the statement about "still" rests on the search going on.
 */
export default topic({
  id: 't5',
  title: 'O Present Continuous',
  skills: ['EM13LGG401'],
  reading: [
    'Numa rua estreita de Valletta, em Malta, há uma padaria com um quadro-negro na porta. Quem passa cedo demais não encontra pão. Encontra notícias.',
    callout(
      'Grazio’s blackboard',
      '**4:00** · The [[flour|farinha]] is waiting.',
      '**4:20** · Karmenu is looking for the salt.',
      '**4:40** · Karmenu is [[still|ainda]] looking for the salt.',
      '**5:00** · The bread is sleeping. Please don’t [[slam|bata com força]] the door.',
      '**6:00** · It is growing. We are not touching it.',
      '**7:00** · Can you smell that? It is coming out!',
      '**7:05** · Why are you reading? The door is open.',
    ),
    source('Quadro inventado para este livro.'),
    'Às sete, já havia fila. Ninguém tinha lido preço nem oferta. As pessoas tinham acompanhado uma história, e queriam estar lá no fim.',

    heading('O tempo do que está acontecendo'),
    'Quase todas as frases de Grazio usam o **Present Continuous**. Ele mostra uma ação em andamento: começou, não acabou, e você chegou no meio. Nós fazemos igual, com *estar* e o nosso gerúndio: o pão *está dormindo*.',
    table(
      ['Forma', 'to be + verbo com -ing'],
      ['Afirmação', 'The bread **is sleeping**.'],
      ['Negação', 'We **are not touching** it.'],
      ['Pergunta', '**Are** you **reading**?'],
    ),
    'São duas peças, e nenhuma trabalha sozinha. *The bread sleeping* ficou sem o verbo *to be*. *The bread is sleep* ficou sem o *-ing*. Na pergunta, o *to be* passa à frente do sujeito, como você já fazia no bimestre passado.',
    'O *-ing* mexe um pouco na escrita:',
    list(
      'o *e* mudo do fim cai: *make, making*; *bake, baking*;',
      'um verbo curto como *sit* ou *run* dobra a última letra: *sitting, running*.',
    ),

    heading('Agora ou sempre?'),
    callout('Two signs, one door', 'We bake every morning.', 'We are baking.'),
    'A primeira placa conta um hábito, e pode ficar na porta o ano inteiro. É o **Simple Present**. A segunda vale por uma hora, e faz você farejar o ar. Anúncio gosta muito da segunda. Ela põe o leitor dentro da cena, e cena a gente não quer perder.',
    'Algumas palavras costumam andar com ela: *now, right now, at the moment, still, today*.',

    heading('A briga da segunda-feira'),
    'Do outro lado da rua, Marthese abriu um café e pintou no vidro: *WE ARE LOVING MONDAYS!* Grazio atravessou, de avental.',
    callout(
      'In the street',
      '“Nobody *is loving* Monday. You love it, or you don’t.”',
      '“I know the rule, Grazio. I am breaking it.”',
      '“Why?”',
      '“Because you crossed the street.”',
    ),
    'Os dois tinham razão. *Love, want, know, need* e *believe* são **verbos de estado** (*stative verbs*). Não contam uma ação que começa e acaba, e por isso costumam ficar no Simple Present: *I know, I want*. Quando um slogan diz *we are loving*, ele entorta a regra de propósito. O sentimento parece coisa deste minuto, ainda quente. Na conversa isso também se ouve. Numa prova, escreva *I know*.',
    wall(
      5,
      'A palavra de ontem derrubou quase todas as apostas. O rio não está vendendo nada, e isso acontece agora, diante de quem olha. Um menino de seis anos veio buscar o prêmio, e Raylane mandou esperar: não há ponto final.',
    ),
  ],

  activities: [
    pairs(5, {
      flour: 'farinha',
      salt: 'sal',
      bread: 'pão',
      'to grow': 'crescer',
      still: 'ainda',
      'right now': 'agora mesmo',
    }),
    sentences(
      5,
      [
        'O pão está dormindo.',
        'The bread is sleeping.',
        'sleeps',
        'Sem “is”, “sleeping” não para em pé. “Sleeps” seria um costume do pão.',
      ],
      [
        'Por que vocês estão esperando?',
        'Why are you waiting?',
        'do',
        'Na pergunta, “are” passa à frente de “you”. “Do” ajuda outro tempo: o Simple Present.',
      ],
    ),
    statements(
      5,
      [
        '“The door opening” já é uma frase completa no Present Continuous.',
        false,
        'Falta a primeira peça: the door is opening.',
      ],
      [
        '“We bake every morning” fala de um hábito.',
        true,
        'É verdade até à noite, com o forno frio.',
      ],
      [
        '“We are loving Mondays” foi escrito por quem não conhecia a regra.',
        false,
        'Marthese conhecia, e entortou. Grazio atravessou a rua, e era essa a ideia.',
      ],
      [
        'Em “Karmenu is still looking for the salt”, a procura não acabou.',
        true,
        '“Still” é ainda. O pão daquele dia saiu bom, mas houve suspense.',
      ],
    ),
    typed(
      5,
      ['Look! The bread ___ growing. (to be)', 'is', 'Um pão, “it”: is.'],
      ['We are ___ a cake right now. (make)', 'making', 'O “e” mudo de “make” cai antes do -ing.'],
      [
        'The cat is ___ on the flour. (sit)',
        'sitting',
        'Verbo curto, e o “t” dobra. O gato não saiu.',
      ],
    ),
  ],

  questions: [
    {
      ask: 'Escreva em inglês o quadro-negro de uma oficina de barcos, das seis às onze da manhã: cinco horários, cinco frases no Present Continuous.',
      hint: 'Uma lavanderia faria assim: “8:00. The shirts are turning. 8:30. One sock is looking for its brother.” Uma das frases pode dar errado, e a seguinte insiste no erro. É aí que o leitor volta para olhar.',
    },
    {
      ask: '“We repair boats” e “We are repairing your boat”: em que lugar você poria cada uma, e para quem?',
      hint: 'Compare “I cook” com “I am cooking”. A primeira cabe num cartão de visitas. A segunda se grita da cozinha, para quem já está com fome. Pergunte quanto tempo a frase continua verdadeira.',
    },
    {
      ask: 'Marthese quer outro slogan com um verbo de estado entortado. Escreva dois para ela e diga o que cada um ganha com isso.',
      hint: 'Parta de um verbo que não costuma ir para o -ing: need, know, believe. Um sapateiro poderia escrever “Your feet are knowing the truth”. Soa estranho, e é o estranho que faz parar. Compare com a forma da regra: o que se perdeu?',
    },
    {
      ask: 'Grazio nunca escreveu o preço no quadro. Isso é um defeito do anúncio, uma esperteza ou as duas coisas?',
      hint: 'Pense numa feira em que ninguém mostra os preços, e numa história contada em capítulos. O silêncio serve a quem vende ou a quem passa? Volte às etapas da AIDA e veja em qual delas o preço faria falta.',
    },
  ],
});
