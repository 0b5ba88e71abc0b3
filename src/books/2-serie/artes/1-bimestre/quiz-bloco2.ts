/*
 * Holds the quiz for the second block, on materials, land art, chance and art that works with
 * data. The passages are invented diaries, labels and notes, and the answer has to be worked out
 * from what happens in them rather than from a definition. Four of the five prompts are unfinished
 * sentences that the answers complete, so those answers begin in lower case and must fit the
 * grammar of the prompt. Each wrong answer has its own explanation, which grants what is tempting
 * about it and then leads back to the evidence.
 */
import { source, table, type Quiz } from '#book/write.ts';

/**
 * Small details decide the answers. Two black bands separated by pale wood mean that the tree grew
 * between fires; with a single band, the first answer would fail. In the river piece the gourd is
 * the tool, the stone the support, the notebook the record and the water the material, one role
 * each. In the printmaker's notebook the accident happens on Monday, is prevented on Tuesday, is
 * liked on Wednesday and is caused on purpose on Thursday, so the order of days matters. In the
 * last question, both visitors must know the figures beforehand and both must show anger.
 */
export const quiz: Quiz = {
  id: 'b2',
  questions: [
    {
      text: [
        'De sete troncos queimados, a escultora deixou seis inteiros. O sétimo ela serrou e pôs com o corte virado para a porta. De fora para dentro, o dedo encontra o carvão da casca, um palmo de madeira clara, uma faixa preta, mais madeira clara e outra faixa preta, fininha. “Isso foi coisa de gente”, diz um visitante. Uma menina jura que o tronco ainda está quente. O guarda não discute. Leva o dedo até o meio e volta, contando baixinho.',
        source('Texto escrito para este livro.'),
      ],
      q: 'Nas esculturas de Krajcberg, o material queimado é a própria mensagem. Aqui, o corte do tronco conta que o fogo',
      right: [
        'voltou ao mesmo lugar',
        'A árvore queimou, cresceu por cima da marca e queimou outra vez. Nenhuma placa diz isso: quem diz é a madeira.',
      ],
      wrong: [
        [
          'chegou sem aviso',
          'Pode ter chegado, mas isso não deixa marca na madeira. O material mostra faixas pretas separadas: houve mais de um fogo.',
        ],
        [
          'demorou a se apagar',
          'A menina imagina o calor, e o tronco já está frio. A mensagem do material está nas faixas: entre um fogo e outro, a árvore cresceu.',
        ],
        [
          'foi posto de propósito',
          'É a opinião de um visitante, e talvez ele acerte. O que o próprio material prova é que o lugar queimou várias vezes.',
        ],
      ],
    },
    {
      text: [
        '**3 de agosto.** Laje de pedra no alto rio Moa, onze da manhã. Enchi a cuia no rio e fui derramando enquanto andava de costas: um anel escuro, outro dentro dele, mais outro. Quando fechei o quarto, o primeiro já tinha secado. Nunca houve mais de três ao mesmo tempo. Desenhei cada um no caderno, com a hora em que sumiu. Um pescador quis saber o que eu estava regando.',
        source('Diário de uma artista, escrito para este livro.'),
      ],
      q: 'Nesse trabalho de land art, a água do rio é',
      right: [
        'o material',
        'Os anéis são feitos dela. Na land art, a paisagem dá o material e também o suporte, que aqui é a pedra.',
      ],
      wrong: [
        [
          'a ferramenta',
          'Ferramenta é a cuia, que serve para desenhar e volta para casa. A água fica no chão e forma os anéis: é o material da obra.',
        ],
        [
          'o registro',
          'O registro continua depois que a obra acaba, como o caderno com as horas. A água some primeiro, porque é o material.',
        ],
        [
          'o suporte',
          'Há land art apoiada na água, e esta se apoia na pedra. A paisagem faz os dois papéis: pedra é suporte, água é material.',
        ],
      ],
    },
    {
      text: [
        '**Turno da manhã.** Duzentos e doze chinelos e um relógio.',
        'Saíram todos da cooperativa de reciclagem em que dona Gercina separa plástico, de pé, há dezenove anos. Pela esteira passa chinelo de bebê, de noivo, com a data na tira, e até chinelo novo. Ela só guardou os furados no calcanhar, no ponto em que o dela também fura. Na parede, estão em fila, na altura da esteira. O relógio marca cinco para o meio-dia e não anda.',
        source('Etiqueta de uma exposição inventada para este livro.'),
      ],
      q: 'Nessa obra, um material não convencional ganhou valor simbólico. Os chinelos representam',
      right: [
        'o cansaço de quem os usou',
        'O furo, a fila e o relógio que não anda falam de horas de pé. Um chinelo pintado a óleo nunca ficou de pé por ninguém.',
      ],
      wrong: [
        [
          'a ausência de quem os perdeu',
          'Calçado sem dono faz pensar em quem sumiu. Só que ela escolheu pelo furo no calcanhar, e o que esse lixo simboliza é o cansaço.',
        ],
        [
          'o crescimento de quem os usou',
          'Os de bebê contariam essa história, e ela os deixou passar. Furado e em fila, o material reciclado vira símbolo de cansaço.',
        ],
        [
          'o descuido de quem os jogou fora',
          'Com os chinelos novos, a obra falaria de desperdício. Com os furados, o material ganha outro valor simbólico, o do cansaço.',
        ],
      ],
    },
    {
      text: [
        '**Segunda.** A umidade entrou no papel, e a tinta escorreu para fora do desenho. Seis folhas perdidas.',
        '**Terça.** Ventilador ligado. Saiu tudo limpo e sem graça.',
        '**Quarta.** Meu irmão achou as seis folhas no lixo e disse que parecia chuva. Dei uma a ele, com vergonha, e imprimi mais dez das limpas.',
        '**Quinta.** Borrifei água no papel antes de imprimir. Anotei quanta.',
        '**Sexta.** Menos água. A gravura se chama *Inverno*.',
        source('Caderno de uma gravadora do Jordão, escrito para este livro.'),
      ],
      q: 'Em que dia o resultado inesperado começou a fazer parte do processo da gravadora?',
      right: [
        'Na quinta',
        'Ela provoca, com medida, o que antes era acidente. Isso é experimentação.',
      ],
      wrong: [
        [
          'Na segunda',
          'Nesse dia ele apareceu e foi para o lixo. A experimentação começa na quinta, quando a gravadora molha o papel porque quer.',
        ],
        [
          'Na terça',
          'Com o ventilador, ela tentou impedir que acontecesse de novo. Experimentar é usar o que o acaso mostrou, e isso fica para quinta.',
        ],
        [
          'Na quarta',
          'O irmão gostou, e ela continuou a imprimir folhas limpas. O acaso só entra na experimentação na quinta, com a água borrifada.',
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
        'Num domingo, um grupo pintou de azul, no asfalto, a sombra que cada árvore fazia ao meio-dia. No caderno de visitas ficou escrito:',
        '“Fui eu que digitei essa tabela, sem piscar. Hoje contei as sombras e saí pisando duro. Quem assinou os cortes vai me ouvir amanhã cedo.”',
        '“Moro aqui e sabia de todas. A da esquina, meu avô plantou. Ele ia gostar do azul. Eu apertei tanto este lápis que furei a folha.”',
        source('Dados e comentários inventados para este livro.'),
      ],
      q: 'Os dois visitantes já conheciam os números. O que a pintura provocou neles, e a tabela não, foi',
      right: [
        'a raiva de ver o que os cortes levaram',
        'Um pisa duro, a outra fura a folha. O dado tinha informado os dois; a arte fez o corpo responder.',
      ],
      wrong: [
        [
          'a culpa de não ter defendido as árvores',
          'Quem digitou a tabela poderia sentir isso, mas ele vai cobrar quem assinou. A emoção que a arte juntou ao dado foi a raiva.',
        ],
        [
          'o medo de viver em uma rua sem sombra',
          'Uma avenida sem sombra assusta, e nenhum dos dois fala do futuro. O passo duro e a folha furada são a raiva que o dado não trouxe.',
        ],
        [
          'a saudade de quem plantou as mangueiras',
          'Ela passa pelo avô, só no segundo comentário, e acaba num lápis que fura o papel. Nos dois, a obra despertou raiva.',
        ],
      ],
    },
  ],
};
