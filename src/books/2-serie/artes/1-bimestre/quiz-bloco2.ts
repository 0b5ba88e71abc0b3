import { source, table, type Quiz } from '#book/write.ts';

export const quiz: Quiz = {
  id: 'b2',
  questions: [
    {
      text: [
        'O guarda do museu conta que todo dia alguém passa o dedo nos troncos e sai com a mão preta. Já pediram à escultora que os lavasse, ou que ao menos passasse um verniz. Ela não quis. Na etiqueta não há título: há o nome de um ramal, uma data e a hora em que o fogo começou.',
        'Um menino perguntou se aquilo era árvore de mentira. “É de verdade”, disse o guarda. “Ela estava lá.” O menino cheirou a mão e ficou mais um tempo.',
        source('Texto escrito para este livro.'),
      ],
      q: 'Como nas esculturas de Krajcberg, o material faz com que a obra',
      right: [
        'sirva de prova do que aconteceu',
        'O tronco queimado não representa o incêndio: esteve nele. O material é a própria mensagem.',
      ],
      wrong: [
        [
          'dependa das mãos do público para ficar pronta',
          'As mãos saem pretas, e a obra continua a mesma. O que ela diz já está no tronco: o material é a mensagem.',
        ],
        [
          'misture o que é natural com o que é fabricado',
          'O menino desconfia, e o guarda logo responde. A força vem de o tronco ser verdadeiro: o material é a mensagem.',
        ],
        [
          'se transforme um pouco a cada visita',
          'Algum carvão vai embora nos dedos, mas a etiqueta aponta para outro lugar, o do incêndio. O material é a mensagem.',
        ],
      ],
    },
    {
      text: [
        '**3 de agosto.** O rio Moa baixou e deixou uma praia comprida. Andei em círculos desde as seis da manhã, arrastando os pés, até os sulcos ficarem da altura do tornozelo. São nove anéis. Fotografei do barranco. Um pescador perguntou quanto tempo aquilo duraria, e eu disse que o rio é que sabia.',
        source('Diário de uma artista, escrito para este livro.'),
      ],
      q: 'Esse trabalho deixaria de ser land art se',
      right: [
        'a areia dos anéis fosse exposta em um salão',
        'Na land art, a paisagem é o suporte e o material. Longe da praia, sobraria só a areia.',
      ],
      wrong: [
        [
          'a chuva desmanchasse os anéis na mesma noite',
          'Muita land art é efêmera, e o tempo faz parte dela. Ela só não pode perder a paisagem, que é seu suporte e seu material.',
        ],
        [
          'as fotografias se perdessem na viagem de volta',
          'Perder o registro seria uma pena, mas a obra são os anéis na praia: a paisagem como suporte e material.',
        ],
        [
          'outras pessoas passassem a andar nos anéis',
          'Elas só aprofundariam os sulcos. A obra continuaria onde nasceu, com a paisagem por suporte e material.',
        ],
      ],
    },
    {
      text: [
        '**Dona Gercina.** Tampinhas de garrafa sobre porta velha, 210 × 80 cm.',
        'Dona Gercina trabalha há dezenove anos na esteira da cooperativa de reciclagem, e foi de lá que saíram as 3.400 tampinhas. Trinta alunos colaram as peças durante um mês, seguindo uma foto. De perto, só se vê plástico. Do outro lado do pátio, ela sorri. À tarde, quando bate sol, o sorriso brilha.',
        source('Etiqueta de uma exposição inventada para este livro.'),
      ],
      q: 'As tampinhas dão ao retrato um significado que a tinta não daria porque',
      right: [
        'vieram do trabalho da mulher retratada',
        'O material não convencional conta quem ela é. Tinta da mesma cor faria o rosto e perderia essa história.',
      ],
      wrong: [
        [
          'foram coladas por dezenas de pessoas',
          'Trinta alunos também poderiam pintar juntos. O sentido simbólico está na origem das tampinhas, o trabalho dela.',
        ],
        [
          'formam um rosto que só se vê de longe',
          'Pinceladas soltas fazem o mesmo. O que a tinta não traria é o trabalho de dona Gercina, de onde saiu o material.',
        ],
        [
          'mudam de aspecto conforme a hora do dia',
          'O brilho é um efeito bonito, e uma tinta metálica também o daria. O valor simbólico vem da cooperativa.',
        ],
      ],
    },
    {
      text: [
        '**Segunda.** A umidade entrou no papel, e a tinta escorreu para fora do desenho. Seis folhas perdidas.',
        '**Terça.** Ventilador ligado. Saiu tudo limpo e sem graça.',
        '**Quarta.** Achei as seis folhas no lixo. O escorrido parece chuva, e a gravura se chama *Inverno*.',
        '**Quinta.** Borrifei água no papel antes de imprimir. Anotei quanta.',
        '**Sexta.** Menos água.',
        source('Caderno de uma gravadora do Jordão, escrito para este livro.'),
      ],
      q: 'Ao longo da semana, a gravadora passou a',
      right: [
        'provocar o efeito que antes evitava',
        'O que era defeito virou recurso, medido e repetido. Isso é experimentação.',
      ],
      wrong: [
        [
          'evitar o efeito que antes provocava',
          'Foi assim até terça, com o ventilador. Depois ela molha o papel de propósito: o acaso entrou no processo, que é de experimentação.',
        ],
        [
          'corrigir o efeito que antes aceitava',
          'Na terça ela corrigiu, e não gostou. Na sexta muda só a dose da água, porque quer a mancha. Experimentar é aproveitar o inesperado.',
        ],
        [
          'esconder o efeito que antes mostrava',
          'A mancha foi para o lixo na segunda e, na quarta, ganhou até título. O acaso virou parte da experimentação.',
        ],
      ],
    },
    {
      text: [
        table(
          ['Avenida das Mangueiras', 'Árvores cortadas'],
          ['2022', '11'],
          ['2023', '19'],
          ['2024', '34'],
        ),
        'Numa manhã de domingo, um grupo pintou de azul, no asfalto, a sombra que cada árvore fazia ao meio-dia. No caderno de visitas ficou escrito:',
        '“Fui eu que fiz essa tabela. Hoje pisei no azul e senti o sol na nuca.”',
        '“Moro aqui. Sabia de todas. Chorei na terceira.”',
        source('Dados e comentários inventados para este livro.'),
      ],
      q: 'Pelos comentários, a pintura conseguiu o que a tabela não tinha conseguido:',
      right: [
        'comover quem já estava informado',
        'Os dois conheciam os números. A obra os fez sentir o que eles queriam dizer.',
      ],
      wrong: [
        [
          'informar quem já estava comovido',
          'É o contrário: um fez a tabela, e a outra sabia de todas as árvores. Faltava a emoção, que o dado sozinho não trouxe.',
        ],
        [
          'convencer quem já estava acomodado',
          'Ninguém ali precisava ser convencido dos cortes. A arte acrescentou ao dado uma resposta do corpo: a emoção.',
        ],
        [
          'mobilizar quem já estava convencido',
          'Talvez eles façam alguma coisa depois, mas os comentários só contam o que sentiram, e foi essa a parte da arte.',
        ],
      ],
    },
  ],
};
