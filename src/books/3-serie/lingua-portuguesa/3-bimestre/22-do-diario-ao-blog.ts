/*
 * Sets up a lesson that compares a private reading diary with the blog post made from it. The
 * diary page comes first, because the interactive passage that follows explains the post through
 * what was introduced, explained, cut, held back or added since that page. Apart from that
 * passage, whose marked words are tied by key to short notes, the content is ordered strings and
 * simple helper blocks. All of it is built on import, collected in the reading array and passed to
 * topic with two open questions, one of which asks the reader to repeat the same transformation.
 */
import { callout, heading, list, markedText, source, topic } from '#book/write.ts';

/**
 * In the marked passage, double brackets hold the visible words and, after a bar, the key of a
 * note: the words about the ending use the key fim. The candongueiro mark has no bar because the
 * word itself is the key. The five marks match the five entries in notes, and the 5 in count is
 * typed by hand, so adding or removing a mark means changing all three. In count, {opened} is
 * ordinary text in a quoted string, not template interpolation, and must survive translation or
 * rewording unchanged. The passage id repeats the topic id, so renaming one calls for checking the
 * other.
 */
export default topic({
  id: 't22',
  title: 'Do diário ao blog',
  skills: ['EM13LP21'],

  reading: [
    callout(
      'Caderno da Weza, quinta-feira',
      'Acabei no candongueiro e passei da paragem. O porco!!! Ri tanto que a kota do lado agarrou a bolsa. Os miúdos somos eu e o mano, a esconder o cão. O pai deles é o tio Z. em pessoa. Copiar a parte do elevador. Não emprestar ao N., que dobra as folhas. O fim, não. O fim, NÃO.',
    ),
    source('Página de diário escrita para este livro.'),
    'Isso é um **diário de leitura**. Quem escreve já sabe tudo, e por isso não explica nada: nem que livro era, nem quem é o tio Z. Serve para a própria Weza se lembrar da tarde em que riu sozinha, em Luanda.',
    'Na sexta, ela quis contar aquilo ao cineclube de Porto Walter.',

    heading('A mesma leitura, de porta aberta'),
    markedText('t22', {
      title: 'Um porco no sétimo andar',
      instruction: 'Toque nas palavras marcadas e veja o que Weza fez com o caderno.',
      text: [
        'Numa família de Luanda ninguém aguenta mais peixe. O pai, então, leva um porco para engordar no apartamento. É assim que começa [[*Quem me dera ser onda*|livro]] (1982), do angolano Manuel Rui.',
        'Li no [[candongueiro]], que é a nossa carrinha de passageiros, e ri até perder a paragem. O pai só pensa em carne. [[Todos conhecemos um assim|tio]]. Os filhos arranjaram um amigo, e vão defendê-lo contra o prédio inteiro.',
        '[[Do fim não falo|fim]]. Quem aí já criou um bicho que devia ir para a panela? [[Conte|convite]].',
      ],
      notes: {
        livro:
          '**Apresentou.** No caderno não havia título nem autor. Para quê, se o livro estava na mão dela?',
        candongueiro:
          '**Explicou.** Em Luanda não seria preciso. Cada leitor novo traz as suas palavras desconhecidas.',
        tio: '**Cortou.** O tio Z. tem direito a sossego. Ficou a semelhança, e foi embora a pessoa.',
        fim: '**Guardou.** O grito do caderno contava demais a quem ainda vai ler.',
        convite: '**Convidou.** O diário não espera resposta. A postagem sente falta dela.',
      },
      count: '{opened} de 5 mudanças vistas.',
    }),
    source('Postagem escrita para este livro.'),

    heading('O que se ganha com visita em casa'),
    list(
      'O **tom** baixou do grito para a conversa. Três pontos de exclamação, entre amigos, assustam.',
      'Uma **postagem** pode ter **hiperlinks**, palavras que abrem outra página: um mapa, uma entrevista. São portas. Com dez na mesma frase, o leitor sai por uma e não volta.',
      'Quem responde, discorda e indica outro livro forma com ela uma **comunidade leitora**.',
    ),
    'Dona Porfíria ditou a primeira resposta: “Tive um porco chamado Natal. O nome foi ideia do meu pai”.',
    callout(
      'Blog de parede',
      'Não é preciso internet. Pregue a postagem no mural e deixe papéis em branco ao lado, para os comentários. O hiperlink é um barbante, da palavra até outra folha.',
    ),
  ],

  questions: [
    {
      ask: 'Escreva cinco linhas de diário sobre algo que leu, viu ou ouviu. Depois faça delas uma postagem. O que foi preciso explicar?',
      hint: 'Em “de novo o do chapéu, não aguento”, só o autor sabia quem era o do chapéu. Marque tudo o que no seu texto só você entende. Para cada marca, decida: cortar, explicar ou deixar como mistério.',
    },
    {
      ask: 'Há coisas que só se escrevem bem quando ninguém vai ler?',
      hint: 'Compare cantar no chuveiro com cantar na praça. Num lugar se experimenta, no outro se capricha. O que um caderno fechado deixa tentar? E o que só se descobre quando alguém pergunta “como assim”?',
    },
  ],
});
