/*
 * Assembles a self-contained lesson on empathy, built around the English idiom of standing in
 * someone's shoes, and hands it as one object literal to `topic`, whose result is the default
 * export. The reading runs in array order, with plain strings as paragraphs between the blocks
 * that the imported builders return. It moves from an art installation to the idioms and then to
 * an invented poster for a night walk. The activities and open questions come back to that
 * material, so a change to the poster, the poem's date or the idiom table has to be carried down
 * into the answers and hints.
 */
import { callout, checklist, figure, heading, source, table, topic } from '#book/write.ts';
import { pairs, sentences, statements, wall } from './pieces.ts';

/**
 * The topic's number appears in two forms that must agree: 't4' in `id` and `checklist`, and 4 in
 * `wall`, `pairs`, `sentences` and `statements`. In `sentences`, a row holds the Portuguese
 * prompt, the English answer, a word absent from that answer, and the reason it doesn't fit:
 * "mine" can't stand before "shoes". The checklist has four items, and the first question speaks
 * of "quatro itens", so adding one means editing both. `{ticked}` and `{total}` sit in ordinary
 * quotes, so they reach `checklist` as literal text. The `wall` text continues in topics 5, 6 and
 * 7.
 */
export default topic({
  id: 't4',
  title: 'No lugar do outro',
  skills: ['EF09LI11'],
  reading: [
    callout(
      'At the door',
      '“What size are your shoes?”',
      '“Five.”',
      '“Then today you can be a [[beekeeper|criador de abelhas]], a nurse, or a man who sleeps by day.”',
      '“Who is the man?”',
      '“You’ll know in a mile.”',
    ),
    source('Diálogo inventado para este livro.'),
    'A porta existiu. Em 2015, na beira do Tâmisa, em Londres, apareceu uma caixa de sapatos em que se entrava de pé. Dentro havia sapatos usados, nas prateleiras, por tamanho. O visitante calçava os de um desconhecido, punha fones de ouvido e andava uma milha, cerca de 1.600 metros, enquanto o dono dos sapatos lhe contava a sua vida.',
    figure('04-caixa.svg', {
      alt: 'À beira de um rio, uma caixa de sapatos do tamanho de uma casa, com a tampa meio aberta. Uma pessoa sai pela porta com um fone de ouvido e botas vermelhas grandes demais. Ao lado da porta ficaram os seus próprios tênis.',
      caption: 'Os tênis esperam. As botas são de outra pessoa.',
    }),
    'A obra é do Empathy Museum, o Museu da Empatia, e se chama *A Mile in My Shoes*. Ela já andou por vários países, e passou por São Paulo em 2017. **Empatia** (*empathy*) é o esforço de imaginar como o mundo aparece para outra pessoa. Pena olha de cima. Empatia calça.',

    heading('O inglês faz isso com os pés'),
    'Em português, a gente se põe no *lugar* do outro, ou na *pele* dele. Em inglês, nos sapatos. São **expressões idiomáticas**: não se traduzem palavra por palavra, e ninguém precisa tirar o tênis.',
    table(
      ['Em inglês', 'O que quer dizer'],
      ['*Put yourself in my shoes.*', 'Ponha-se no meu lugar.'],
      ['*I’m glad I’m not in her shoes.*', 'Ainda bem que não estou no lugar dela.'],
      ['*Walk a mile in his shoes.*', 'Viva um pouco do que ele vive, antes de opinar.'],
    ),
    'A terceira costuma vir com a etiqueta “antigo provérbio indígena”, sem dizer de que povo. O que se pode documentar é outra coisa. Em 1895, a americana Mary T. Lathrap publicou um poema, *Judge Softly*, julgue com brandura. Ele aconselha a andar uma milha nos mocassins de um homem antes de falar mal dele. A frase ficou famosa e perdeu a dona no caminho.',

    heading('Uma milha às cinco da manhã'),
    'Tamsin limpa ônibus em Londres. Trabalha da meia-noite às cinco, e nunca viu quem se senta nos bancos que ela limpa. Com a vizinha Philippa, fez um cartaz e o colou dentro dos ônibus.',
    callout(
      'Who cleans the night?',
      'Your bus is clean at 5 a.m. Somebody was [[awake|acordado]].',
      'Walk one mile with the people who work while you sleep. They talk. You listen.',
      'Saturday, 5 a.m., Waterloo Bridge. Free. Bring old shoes and new questions.',
      '*Tamsin and the Night Cleaners*',
    ),
    source('Cartaz inventado para este livro.'),
    'Repare no que ele não faz: não diz “coitados”, nem pede dinheiro. E quem fala na caminhada são os próprios trabalhadores. Pôr-se no lugar de alguém não é falar no lugar dele.',
    'Vieram trinta e duas pessoas. No fim, um rapaz disse que agora sabia como era. Philippa olhou para os pés dele.',
    '— Sabe como é uma milha — respondeu. — Depois você devolve os sapatos.',
    wall(
      4,
      '“Vendendo o quê?”, perguntou a balsa inteira. Weslen perguntou outra coisa: quem está falando? Não é um hotel nem uma fábrica. Pela gramática, quem vende é o rio. Raylane tentou se pôr no lugar dele e parou na primeira dificuldade. Rio não usa sapato.',
    ),
  ],

  activities: [
    checklist('t4', {
      title: '✅ O cartaz está pronto?',
      instruction:
        'Confira com esta lista o cartaz de Tamsin. Depois, o que você vai fazer no caderno.',
      items: [
        'O título se lê de longe, e dá vontade de chegar perto.',
        'A imagem conta uma parte da história, e as palavras contam outra.',
        'Está escrito o que fazer, quando e onde.',
        'Quem convida assinou embaixo.',
      ],
      words: { count: '{ticked} de {total}', done: 'Pode colar na parede!' },
    }),
    pairs(4, {
      'shoe box': 'caixa de sapatos',
      'to judge': 'julgar',
      softly: 'com brandura',
      awake: 'acordado',
      empathy: 'empatia',
      awareness: 'conscientização',
    }),
    sentences(
      4,
      [
        'Ponha-se no meu lugar.',
        'Put yourself in my shoes.',
        'mine',
        'Antes de um nome vai “my”. “Mine” anda sozinho: those shoes are mine.',
      ],
      [
        'Ande uma milha antes de julgar.',
        'Walk a mile before you judge.',
        'your',
        '“Before you judge”: quem julga aparece. “Your” pediria uma coisa depois dele.',
      ],
    ),
    statements(
      4,
      [
        'Quem tem empatia por uma pessoa concorda com ela.',
        false,
        'Dá para entender como alguém vê uma questão e continuar vendo de outro jeito.',
      ],
      [
        'O conselho de andar uma milha nos mocassins do outro está num poema de 1895.',
        true,
        'É de Mary T. Lathrap. Muita gente repete a frase, e quase ninguém o nome.',
      ],
      [
        '“I’m not in her shoes” quer dizer que os sapatos dela não servem.',
        false,
        'Quer dizer “não estou no lugar dela”. Palavra por palavra, a expressão se desmancha.',
      ],
      [
        'Na obra de Londres, o dono dos sapatos conta a própria história.',
        true,
        'A voz dele vai no fone. Quem anda empresta os pés e escuta.',
      ],
    ),
  ],

  questions: [
    {
      ask: 'Faça em inglês o cartaz de uma caminhada com as pessoas que trabalham na cozinha de uma escola. Passe-o depois pela lista dos quatro itens.',
      hint: 'Para os carteiros, o título poderia ser “Who knows your dog by name?”. A resposta está no trabalho deles, e o leitor sorri antes de saber por quê. O que a cozinha faz enquanto a escola ainda está fechada?',
    },
    {
      ask: 'Escolha um par de sapatos que uma pessoa inventada gastou muito. O que o solado conta? Escreva três frases em inglês, na voz do dono.',
      hint: 'Um professor de dança teria a ponta lisa e o calcanhar novo: “I live on my toes.” Comece pelo lugar mais gasto. O tempo presente basta: I walk, I wait, I carry.',
    },
    {
      ask: 'Um cartaz mostra um menino triste e pede: “Tenha pena dele.” Outro mostra o mesmo menino e diz: “Pergunte a ele.” O que muda para quem lê? E para o menino?',
      hint: 'Troque o menino por uma jogadora que perdeu o pênalti. Um cartaz fala dela como se não estivesse ali; o outro abre espaço para uma resposta. Repare em quem fica parado e em quem pode fazer alguma coisa.',
    },
    {
      ask: '“Depois você devolve os sapatos.” Philippa foi dura com o rapaz, ou justa? Escreva o que ele poderia responder.',
      hint: 'Pense em alguém que passou um dia de cadeira de rodas emprestada para “sentir como é”. Aprendeu alguma coisa, e não tudo. Uma boa resposta não briga nem se desculpa: diz o que dá para fazer com a parte que se aprendeu.',
    },
  ],
});
