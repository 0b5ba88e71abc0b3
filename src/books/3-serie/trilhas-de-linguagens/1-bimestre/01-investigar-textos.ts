/*
 * Defines the first topic, on how to question a text found online. The reading sets out five
 * questions, the sheet lets the student apply them to a text of their own choice, and the open
 * questions and the quiz come back to them. All of it is data handed to topic, with helpers such
 * as list, table and sheet shaping the parts that aren't plain paragraphs. The parts lean on each
 * other's wording, so a change in the reading may have to be followed further down.
 */
import { callout, heading, list, sheet, source, table, topic } from '#book/write.ts';

/**
 * In the sheet, the names in braces must match what the fields offer: {tipo}, {descricao} and
 * {intencao} are field keys, while {perguntas} is carried by the options of intencao. Choosing
 * “Vender” therefore supplies two lines of the text, the intention and its own follow-up
 * questions. A new intention needs its perguntas too, and start has to repeat the text of an
 * existing option. The number five is also spoken of in the first option and in an open question.
 * In the quiz, right and each entry of wrong pair an answer with its reason, and the reasons cite
 * details of the passage above them.
 */
export default topic({
  id: 'c01',
  title: 'Investigar um texto da rede',
  skills: ['EM13LP05', 'EM13LP07'],

  reading: [
    '**Turma 301, 7h12.** Cícero manda um vídeo: um rapaz de jaleco promete notas altas a quem tomar um pó misturado no suco. “Alguém já tomou?”, pergunta Samara. Vanusa responde com outra pergunta: “De quem é o jaleco?”',
    'O jaleco também é texto. Ele diz “acredite em mim” sem gastar uma palavra. Quem lê na rede lê roupa, música, corte, cor e número de curtidas, e quase tudo isso foi escolhido.',
    heading('Cinco perguntas de investigador'),
    list(
      '**Quem produziu?** Uma pessoa, uma empresa, um robô, um governo?',
      '**Para quem?** O público previsto aparece no vocabulário e no horário.',
      '**Com que intenção?** Informar, entreter, vender, convencer, mobilizar.',
      '**Com que recursos?** Imagem, som, dado, testemunho, pressa.',
      '**O que ficou de fora?** O preço, o risco, quem discorda.',
    ),
    'A **intenção comunicativa** raramente vem sozinha. O vídeo do pó entretém com uma piada, informa que a prova é em maio e, no último segundo, vende. Para achar a principal, pergunte o que o autor ganha se você obedecer.',
    table(
      ['Pista', 'O que ela costuma anunciar'],
      ['“Só hoje”', 'Venda com pressa'],
      ['“Estudos mostram”, sem dizer quais', 'Autoridade emprestada'],
      ['Um nome, um lugar, uma data', 'Algo que se pode conferir'],
    ),
    callout(
      'Na turma 301',
      'O rapaz do jaleco era ator. O aviso estava no fim da descrição do vídeo, em letras miúdas, depois de quarenta figurinhas de foguete.',
    ),
  ],

  activities: [
    sheet('c01', {
      title: '🔬 Ficha do investigador',
      instruction: 'Descreva um texto da rede, ou um cartaz da rua, e monte a sua ficha.',
      fields: {
        tipo: {
          label: 'Tipo de conteúdo',
          options: ['Vídeo curto', 'Postagem', 'Notícia', 'Anúncio', 'Cartaz'],
        },
        descricao: {
          label: 'O que ele mostra',
          example: 'Um rapaz de jaleco com um copo na mão',
          lines: 2,
          empty: '(não descrito)',
        },
        intencao: {
          label: 'Intenção principal',
          start: '(não selecionada)',
          options: [
            {
              text: '(não selecionada)',
              perguntas:
                'Toda intenção comunicativa tem múltiplas camadas. Continue analisando com as 5 perguntas do investigador!',
            },
            {
              text: 'Informar',
              perguntas:
                'Que fontes aparecem, e dá para chegar a elas? Quem fala entende do assunto? Alguém ganha dinheiro se você acreditar?',
            },
            {
              text: 'Entreter',
              perguntas:
                'Com quem você se identificou? O que a história trata como normal? Que valores passam junto com o riso, e quem lucra com ele?',
            },
            {
              text: 'Vender',
              perguntas:
                'Há um aviso de publicidade? O benefício cabe no produto ou transborda? Por que é preciso decidir depressa? Quem paga quem?',
            },
            {
              text: 'Convencer',
              perguntas:
                'Que tipo de argumento sustenta a ideia: dado, exemplo, emoção? Que ponto de vista não foi ouvido? A quem interessa a conclusão?',
            },
            {
              text: 'Mobilizar',
              perguntas:
                'O problema existe e pode ser conferido? Quem organiza se apresenta? O que se pede é proporcional? Os números estão certos?',
            },
          ],
        },
      },
      text: [
        '**🔬 FICHA DE ANÁLISE — {tipo}**',
        '**Conteúdo analisado:** "{descricao}"',
        '**Intenção identificada:** {intencao}',
        '**Perguntas para aprofundar:** {perguntas}',
        '*💡 Use essa análise como ponto de partida para sua reflexão no caderno!*',
      ],
      words: { make: 'Montar a ficha', open: '⚠️ Selecione um tipo de conteúdo primeiro!' },
    }),
  ],

  questions: [
    {
      ask: 'Escreva a postagem de uma padaria que quer vender o pão de ontem sem mentir. Depois diga qual é a intenção e que recurso a disfarça.',
      hint: 'Comece por uma qualidade verdadeira do produto. Uma loja de sapatos com um só número diria: “Dia de quem calça 36!”. A frase não mente e já escolhe o público.',
    },
    {
      ask: 'Escolha um aviso da parede da escola e responda às cinco perguntas. Qual delas foi a mais difícil? Por quê?',
      hint: 'A última costuma dar trabalho, porque pede para ver o que não está lá. Em um cartaz de festa, por exemplo, falta quase sempre o preço da bebida. Compare com outro aviso do mesmo tipo.',
    },
  ],

  quiz: {
    questions: [
      {
        text: [
          'Oi, gente! Passei a manhã limpando o quarto da minha avó e chorei de rir com as fotos. Ela usava ombreira! No meio da poeira, achei este aspirador azul, que cabe embaixo da cama e custa menos que um jantar. Amanhã conto do vestido de noiva. O aspirador está no primeiro comentário, com o meu código.',
          source('Postagem escrita para este livro.'),
        ],
        q: 'A intenção principal dessa postagem é',
        right: [
          'vender um produto.',
          'A avó dá calor à cena, e o código no comentário diz o que a autora ganha: uma parte de cada aspirador.',
        ],
        wrong: [
          [
            'entreter com lembranças.',
            'As fotos e a ombreira entretêm, e é para isso que estão ali: seguram o leitor até o aspirador.',
          ],
          [
            'mobilizar para a limpeza.',
            'A faxina é cenário. Ninguém é chamado a limpar coisa alguma.',
          ],
          [
            'informar sobre a família.',
            'Sabemos pouco da avó e muito do aspirador: tamanho, preço e endereço.',
          ],
        ],
      },
      {
        q: 'Uma campanha de vacinação é publicada às 22h, com gírias de jogos e a trilha de um campeonato. Essas escolhas permitem identificar principalmente',
        right: [
          'o público previsto.',
          'Horário, vocabulário e música apontam para quem joga à noite. O texto foi cortado sob medida para essa pessoa.',
        ],
        wrong: [
          [
            'a fonte dos dados.',
            'Para isso seria preciso saber quem assina a campanha e de onde vêm os números.',
          ],
          [
            'o interesse econômico.',
            'Nada na descrição diz quem paga ou quem ganha com a campanha.',
          ],
          [
            'a informação omitida.',
            'O que ficou de fora só se descobre lendo o conteúdo, e aqui temos a embalagem.',
          ],
        ],
      },
      {
        text: [
          '“Nove em cada dez dermatologistas aprovam a fórmula com tensoativos aniônicos.” Li a frase na caixa do sabão, e li outra vez. A empresa respondeu depressa à minha carta e mandou o nome dos dez. Um deles é meu vizinho. Bati à porta: “O que são tensoativos aniônicos?” Ele olhou para os lados. “Sabão”, disse.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'A crônica faz graça com a frase da caixa por causa',
        right: [
          'do vocabulário técnico.',
          'As palavras difíceis prometiam uma novidade. Traduzidas, querem dizer sabão.',
        ],
        wrong: [
          ['da origem da opinião.', 'Os dez existem, têm nome, e um deles mora ao lado.'],
          ['da falta de números.', 'O número está lá e foi conferido.'],
          [
            'da pressa do vendedor.',
            'A resposta depressa foi da empresa, por carta, e era correta.',
          ],
        ],
      },
      {
        text: [
          list(
            '“A análise da água saiu em 3 de março, no mural do posto.”',
            '“Todo mundo sabe que faz mal.”',
            '“Uma conhecida minha passou dias de cama.”',
            '“Cientistas do mundo inteiro estão alarmados.”',
          ),
          source('Frases inventadas.'),
        ],
        q: 'Quem quisesse verificar uma dessas informações ainda hoje começaria pela que fala',
        right: ['do mural.', 'Ela dá data e lugar. Pode até estar errada, mas diz onde procurar.'],
        wrong: [
          [
            'de todo mundo.',
            '“Todo mundo” não tem endereço. A frase pede concordância, e não conferência.',
          ],
          ['de uma conhecida.', 'O caso pode ser real, mas “uma conhecida” não tem nome nem data.'],
          [
            'de cientistas.',
            'Soa importante e não cita nenhum cientista, nenhum estudo, nenhum país.',
          ],
        ],
      },
    ],
  },
});
