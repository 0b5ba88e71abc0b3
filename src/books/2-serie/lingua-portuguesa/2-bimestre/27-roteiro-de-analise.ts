/*
 * Teaches a five-question routine for analysing a text, pictured as a bus line with five stops.
 * The reading shows the line, gives a short invented page to practise on, and then walks that page
 * through each stop in turn. A second part explains why naming a device is only half an analysis
 * and offers a test that completes the sentence with “para”. The ordering activity repeats the
 * routine on a two-sentence note about pudding, and the open questions carry it to signs, labels
 * and polite phrases from outside the book.
 */
import { callout, figure, heading, order, source, steps, topic } from '#book/write.ts';

/**
 * One sequence appears three times and has to agree: the stops named in the figure's alt text, the
 * five steps, and the activity's items, which are written in their solved order. For the pudding
 * note, “ainda há pudim” answers what happens, “já comeu” who speaks, “uma palavra só” how it is
 * said, “a fatia mais fina” what for, and the aunt's messages what about today. Moving one item
 * would teach a wrong order. The doctor's line “A senhora não está prevista” is quoted word for
 * word in lesson c29, so a change here must be made there as well.
 */
export default topic({
  id: 'c27',
  title: 'Um roteiro para qualquer página',

  reading: [
    'De Salvador, Tadeu mandou uma mensagem de voz com barulho de motor: “Gente, página difícil é bairro desconhecido. Vá de ônibus. São cinco paradas, e em todas você desce”.',
    figure('27-linha.svg', {
      alt: 'Uma linha de ônibus faz curvas pela folha, com cinco paradas. Na ordem: O quê? Quem? Como? Para quê? E hoje? O ônibus está entre a terceira e a quarta.',
      caption: 'O ônibus saiu da terceira parada. Por que tanta gente fica nela?',
    }),
    'Para experimentar a linha, aqui vai uma página:',
    callout(
      'A avenida',
      'O progresso chegou à rua do Sabão numa terça-feira, às dez, e entrou pela cozinha de dona Inácia. Tinha a forma de uma picareta. Um doutor de cartola explicou-lhe que ali passaria uma avenida igual às de Paris.',
      '— E eu, passo por onde?',
      'O doutor consultou a planta. Havia árvores, havia postes, havia até uma dama de sombrinha, desenhada a nanquim.',
      '— A senhora não está prevista — disse ele, com toda a delicadeza.',
      'Ela apagou o fogo e foi acabar o almoço na calçada. Deu um prato a cada homem da picareta. Moravam todos no morro para onde ela ia.',
    ),
    source('Página escrita para este livro, como se fosse de 1910.'),

    heading('As cinco paradas'),
    steps(
      '**O que acontece?** Uma frase sem adjetivo basta: derrubam a casa de uma mulher para abrir uma avenida.',
      '**Quem conta, e de onde olha?** Alguém de fora, que não xinga ninguém. Repare, porém, que ele ficou do lado da panela.',
      '**Como está dito?** O doutor é educadíssimo, e na planta existe até uma dama de tinta. É a **forma** do texto.',
      '**Para quê?** A delicadeza deixa a frase mais dura. A dama desenhada tem lugar na rua, e a mulher de verdade, não.',
      '**E hoje?** Procure o cartaz de uma obra. Que gente foi desenhada ali? Quem mora no terreno?',
    ),

    heading('Onde quase todos descem'),
    'Muita **análise** não passa da terceira parada: “Há ironia no texto”. Isso é meia frase. A outra metade começa por *para*. Ironia, rima, frase curta, palavra rara, tudo isso é **recurso**, e um recurso é um meio, como o ônibus. O que ele provoca em quem lê se chama **efeito de sentido**.',
    'Ninguém pega um ônibus para conhecer o ônibus. (Tadeu pediu que registrássemos a sua discordância.)',
    callout(
      'O teste do “para”',
      'Ache um recurso em qualquer texto deste livro e diga: “O autor fez isso para…”. Se a frase não continuar, você ainda está esperando na terceira parada.',
    ),
  ],

  activities: [
    order('c27', {
      title: 'Um bilhete na geladeira',
      instruction:
        'O bilhete dizia: “Sobrou pudim. Pouco.” Décio o analisou nas cinco paradas. Ponha as anotações em ordem.',
      items: [
        'Alguém avisa que ainda há pudim.',
        'Quem escreveu mora na casa, e já comeu.',
        'A segunda frase tem uma palavra só.',
        'Sozinha, ela faz a gente cortar a fatia mais fina.',
        'Ainda se pede muito com pouco: veja as mensagens da sua tia.',
      ],
      won: { dialog: 'Análise completa! Quanto ao pudim, chegaram antes.' },
    }),
  ],

  questions: [
    {
      ask: 'Leve um aviso, um rótulo ou uma canção pelas cinco paradas. Escreva uma linha em cada.',
      hint: 'Com “Não alimente os pombos”, a segunda parada já rende: quem fala, e por que não assina? Na quarta, alguém notou que a placa não diz o motivo, para que ninguém o discuta. Se a sua quinta parada sair igual para qualquer texto, volte e olhe de novo pela janela.',
    },
    {
      ask: 'Escolha uma frase muito gentil que serviu para dizer uma coisa dura. Para que serviu a gentileza?',
      hint: '“Vamos guardar o seu currículo com carinho” tem um carinho que fecha a gaveta. Escreva a mesma notícia sem nenhuma delicadeza e compare: quem ficou mais protegido pela frase educada, quem ouviu ou quem falou?',
    },
  ],
});
