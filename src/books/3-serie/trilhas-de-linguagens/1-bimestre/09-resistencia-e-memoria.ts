/*
 * Puts together the lesson on keeping memories through digital art, from one family's phone folder
 * to artists who alter or invent images of the past. Everything is evaluated once, when the module
 * loads: the inner helper calls produce blocks, and topic receives them with the plain strings as
 * one object. The three cards in the reading are the source for later parts, since the quiz asks
 * about the first artist and draws wrong options from the other two cards. The matching game and
 * open questions then apply the same idea to everyday objects, voices and portraits.
 */
import { callout, cards, heading, match, source, topic, verse } from '#book/write.ts';

/**
 * Each matching pair holds a creation and, beside it, what that creation restores, so the tuple
 * itself is the answer key; swapping right-hand texts between two pairs would make a wrong link
 * count as correct. The poem is passed to verse one line per argument because its line breaks and
 * rhymes matter, and its dentist line is quoted in the question below. In the quiz, the
 * explanation about navigation maps limits itself to this lesson, so it holds only while the first
 * card speaks of engravings. The final question repeats the reading's definition of afrofuturismo
 * nearly word for word, and both should change together.
 */
export default topic({
  id: 'c09',
  title: 'Arte Digital como Resistência e Memória',
  skills: ['EM13LP31', 'EM13LP17'],

  reading: [
    'No celular de Domênica há um museu. Cabe em uma pasta: a voz do bisavô contando como se fazia a borracha, o desenho da casa que o rio levou, a receita da quiabada com a mão da tia no canto da foto. Ela chamou a pasta de “não apagar”.',
    'Memória não é o que ficou. É o que alguém decidiu guardar, e o que outros deixaram guardar. Por muito tempo, arquivos e museus reuniram o que interessava a poucos. Retratos de famílias negras, cantos indígenas e histórias de seringal ficaram em gavetas, ou em pessoas.',
    heading('Guardar é também responder'),
    'A **arte digital** pode fazer desses guardados uma **resistência**: recusar o esquecimento e a imagem pronta. Alguns artistas entram nas imagens antigas e as corrigem.',
    cards(
      {
        icon: '🖼️',
        title: 'Denilson Baniwa',
        label: 'artista do povo Baniwa, do Amazonas',
        text: 'Põe em gravuras de viajantes naves, robôs e personagens de cinema. O “índio” da gravura deixa de ser o único fora do tempo.',
      },
      {
        icon: '🌅',
        title: 'Mayara Ferrão',
        label: 'artista baiana',
        text: 'Em *Álbum de desesquecimentos*, usa inteligência artificial para criar fotos que não existem: mulheres negras e indígenas do passado em momentos de carinho.',
      },
      {
        icon: '🥁',
        title: 'Acervos de família',
        label: 'em todo canto',
        text: 'Vozes, receitas e rezas gravadas por netos formam coleções que nenhum museu tem.',
      },
    ),
    'O segundo caso pede atenção. Uma foto inventada pode dar rosto a quem nunca foi fotografado. Pode também enganar, se a legenda sumir. A artista avisa o que fez, e o aviso faz parte da obra.',
    heading('O futuro também se desenha'),
    'O **afrofuturismo** imagina pessoas negras em futuros que a ficção costumava lhes negar. Artistas indígenas fazem algo parecido. Imaginar amanhã é um modo de discutir hoje.',
    callout(
      'De quem é a lembrança?',
      'Antes de publicar a voz de alguém, pergunte. Há cantos que só podem ser ouvidos por certas pessoas, e receitas que são o sustento de uma casa.',
    ),
  ],

  activities: [
    match('c09', {
      title: 'O que cada gesto recupera?',
      instruction: 'Ligue cada criação ao que ela devolve à memória.',
      mascot: { wrong: '🧐 Esse gesto devolve outra coisa. Releia os dois.' },
      pairs: [
        ['Um mapa sonoro com os vendedores da feira', 'Vozes de profissões que desaparecem'],
        ['Uma bisavó desenhada a partir de relatos', 'O rosto de quem não teve retrato'],
        ['Uma rua com o antigo nome projetado no chão', 'Uma homenagem que foi trocada'],
        ['Um jogo falado em língua indígena', 'Palavras que as crianças deixaram de ouvir'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Descreva um objeto da sua casa que mereceria estar em um museu. Escreva a etiqueta dele, em até quarenta palavras.',
      hint: 'Etiquetas boas dizem o que é, de quando e o que aconteceu com aquilo. “Colher de pau, 1987. Mexeu o doce de três casamentos e de um velório.” Escolha um objeto que você possa contar sem expor ninguém.',
    },
    {
      ask: 'Uma imagem criada por computador pode guardar a memória de alguém que existiu? Em que condições você aceitaria isso para a sua família?',
      hint: 'Separe o que a imagem inventa do que ela lembra. Um retrato pintado também inventa a luz e a pose, e ninguém o toma por fotografia. O que teria de estar escrito ao lado?',
    },
  ],

  quiz: {
    questions: [
      {
        text: [
          verse(
            'Pedem que eu dance outra vez,',
            'que o ônibus vai partir.',
            'Sou dentista, seu inglês.',
            'Só vim trazer meu guri.',
            '',
            'A foto ficou bonita:',
            'no fundo, o museu e a praça;',
            'na frente, a boca que aperta',
            'os dentes e não acha graça.',
          ),
          source('Versos escritos para este livro.'),
        ],
        q: 'Com a resposta “sou dentista”, quem fala no poema recusa a ideia de que os indígenas',
        right: [
          'estão ali para o visitante.',
          'A pessoa foi ao museu levar o filho, como qualquer visitante. O pedido de dança a tomava por atração.',
        ],
        wrong: [
          [
            'perderam as antigas danças.',
            'O poema não conta se ela sabe dançar. Conta que não foi para isso que veio.',
          ],
          ['desconhecem outras línguas.', 'Eles se entendem muito bem.'],
          ['rejeitam a fotografia.', 'Ela aperta os dentes, e a foto é feita.'],
        ],
      },
      {
        q: 'Denilson Baniwa responde às imagens antigas dos povos indígenas ao intervir em',
        right: [
          'gravuras de viajantes.',
          'Nelas aparecem naves, robôs e personagens de cinema, e o tempo da gravura se desmancha.',
        ],
        wrong: [
          ['álbuns de família.', 'São o acervo de netos e bisnetos, como a pasta de Domênica.'],
          [
            'mapas de navegação.',
            'Mapas também contam uma versão da história. Não são o material dele nesta lição.',
          ],
          ['retratos de estúdio.', 'As fotos inventadas da lição são de Mayara Ferrão.'],
        ],
      },
      {
        text: [
          'O rio levou a escola em fevereiro. Em abril, a turma fez outra, de papelão, na altura do joelho. Cada um pôs dentro o que lembrava: a goteira, o mapa rasgado, a marca da bola na parede. Filmaram com uma lanterna fazendo as vezes do sol. A professora viu três vezes. Na quarta, corrigiu: “A goteira era mais para a esquerda.”',
          source('Notícia inventada.'),
        ],
        q: 'A correção da professora mostra que a maquete passou a funcionar como',
        right: [
          'um documento da escola.',
          'Quando se discute a posição da goteira, o papelão já guarda um lugar que existiu, e que se quer guardar direito.',
        ],
        wrong: [
          [
            'uma crítica à construção.',
            'Goteira há, mas a professora não reclama: quer que ela esteja no lugar certo.',
          ],
          ['uma tarefa com nota.', 'Ela corrige a lembrança, e não o aluno.'],
          ['um projeto para a obra nova.', 'Ninguém projetaria uma escola com goteira.'],
        ],
      },
      {
        q: 'A corrente artística que imagina pessoas negras em futuros que a ficção costumava lhes negar é',
        right: ['o afrofuturismo.', 'Imaginar o amanhã é um modo de discutir o presente.'],
        wrong: [
          [
            'o desesquecimento.',
            'A palavra vem do título de Mayara Ferrão, que inventa cenas do passado.',
          ],
          ['a arte generativa.', 'É a arte feita a partir de regras escritas para um programa.'],
          ['a cultura participativa.', 'É a de comunidades em que muitos criam e comentam.'],
        ],
      },
    ],
  },
});
