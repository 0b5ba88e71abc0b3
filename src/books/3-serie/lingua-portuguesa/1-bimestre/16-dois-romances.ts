/*
 * Prepares a reader for two demanding novels and exports the lesson as the result of `topic`. The
 * reading offers tactics for getting unstuck and explains why each book is hard; the `picker` then
 * gives a guide to each, the `sheet` lets the reader keep a diary, and the `quiz` works on retold
 * scenes. The invented diary that opens the reading is a model for the form further down, and the
 * reading points to its own table and the diary as tools for other books too. Everything is
 * declared as literals and builder calls evaluated at load time.
 */
import {
  callout,
  heading,
  list,
  picker,
  quiz,
  sheet,
  source,
  steps,
  table,
  topic,
} from '#book/write.ts';

/**
 * In `sheet`, the names in braces under `text` match the keys of `fields`, so 'A hora da estrela'
 * in `obra` and 47 in `pagina` are meant to read "**Obra:** A hora da estrela (p. 47)". Rename a
 * key and its placeholder together; {date} has no field here. The reading states that the guides
 * stop before the last pages, so keep endings out of them. In the last quiz question, the
 * explanation says "Está na última linha", so the 'admite' row must stay at the bottom of its
 * table; the 'fala de' row rules out 'falar da própria vida', which fits Riobaldo alone.
 */
export default topic({
  id: 'c16',
  title: 'Dois romances',
  skills: ['EM13LP01'],

  reading: [
    callout(
      'Diário de leitura de Creusa',
      '**3 de março.** Página 9. Não entendi nada.',
      '**4 de março.** Página 9. Acho que o livro também não me entendeu.',
      '**7 de março.** Li em voz alta para o cachorro. Página 31!',
    ),
    source('Diário escrito para este livro.'),
    'Creusa lia *Grande sertão: veredas*. O que mudou no dia 7? A velocidade. Com os olhos, ela corria e tropeçava. Com a boca, foi no passo de Riobaldo, e o livro difícil virou um velho conversando.',

    heading('Quando o livro trava'),
    table(
      ['Travou em…', 'Experimente'],
      ['uma palavra', 'Siga. Se ela voltar três vezes, procure.'],
      ['uma frase inteira', 'Leia em voz alta, sem parar no meio.'],
      ['tantos nomes', 'Anote na última folha quem está de que lado.'],
      ['a ordem dos fatos', 'Ande na névoa. Ela levanta.'],
      ['um dia cansado', 'Leia uma página e feche de cabeça erguida.'],
    ),

    heading('Duas dificuldades que não se parecem'),
    '*Grande sertão: veredas* (1956) é comprido, não tem capítulos e começa pelo meio. Riobaldo, já velho, puxa a memória como quem puxa uma rede: vem tudo embolado, brigas, mortes, apelidos. É uma **narração não linear**. A certa altura, ele conta o encontro com um menino, à beira de um rio. Dali em diante, a história anda quase em ordem. Aguente até esse rio.',
    '*A hora da estrela* (1977) tem menos de cem páginas, e mesmo assim há quem pare na quinta. O narrador, Rodrigo S. M., fala das palavras, da barba por fazer, do medo de começar. Quando um texto comenta a si mesmo, há **metalinguagem**. Ele adia Macabéa de propósito. Por quê? Você vai ter uma opinião, e ela pode mudar.',

    heading('E o fim?'),
    'Os guias abaixo param antes das últimas páginas. Nos dois livros, elas mudam tudo o que veio antes. Se alguém já lhe contou, leia assim mesmo e repare em quantas vezes o autor tinha avisado.',
    'Procure os romances na biblioteca da escola. Se não estiverem lá, a tabela e o diário servem para qualquer outro.',
  ],

  activities: [
    picker('c16', {
      title: 'Guia dos dois livros',
      instruction: 'Com qual deles você vai começar?',
      firstOpen: false,
      items: [
        {
          emoji: '🐎',
          title: 'Grande sertão: veredas',
          label: 'João Guimarães Rosa, 1956',
          text: [
            '**📖 Sinopse**',
            'Riobaldo, fazendeiro e antigo jagunço, recebe um visitante da cidade e lhe conta a vida: a guerra entre bandos, um chefe morto à traição, a noite em que talvez tenha vendido a alma e o amor que não ousava ter pelo companheiro Diadorim.',
            '**👤 Personagens**',
            list(
              '**Riobaldo:** conta, duvida e pergunta se é culpado.',
              '**Diadorim:** guerreiro de olhos verdes, valente e cheio de silêncio.',
              '**Hermógenes:** o inimigo. Dizem que tem parte com o diabo.',
              '**Otacília:** a moça com quem Riobaldo sonha se casar.',
              '**O visitante:** escuta, toma notas e não se ouve nunca.',
            ),
            '**💡 Temas Centrais**',
            'o bem e o mal · o amor calado · a coragem · a memória',
            '**🔬 Análise Essencial**',
            'Riobaldo não conta para informar. Conta para descobrir se tem culpa, e por isso pergunta tanto. O diabo pode ser alguém, pode ser uma desculpa, pode ser nada. O romance deixa as três portas abertas.',
            '**📋 Roteiro de Leitura**',
            steps(
              'Leia dez páginas em voz alta, sem dicionário.',
              'Vá até o encontro dos dois meninos no rio. Só ali decida se quer parar.',
              'Na guerra, anote quem é de que bando.',
              'Na noite do pacto, procure o diabo. Ele aparece?',
              'Terminou? Releia a cena dos meninos.',
            ),
          ],
        },
        {
          emoji: '🌟',
          title: 'A hora da estrela',
          label: 'Clarice Lispector, 1977',
          text: [
            '**📖 Sinopse**',
            'Macabéa, alagoana de 19 anos, é datilógrafa no Rio de Janeiro. Gosta de cachorro-quente, de cinema e das curiosidades que ouve no rádio. Não desconfia de que a sua vida é triste. Quem a inventa, diante de nós, é um escritor que não sabe se tem esse direito.',
            '**👤 Personagens**',
            list(
              '**Macabéa:** sozinha, curiosa, pede desculpas por quase tudo.',
              '**Rodrigo S. M.:** o narrador. Irrita-se com ela e não consegue largá-la.',
              '**Olímpico de Jesus:** o namorado, metalúrgico, que quer ser deputado.',
              '**Glória:** a colega de escritório, que tem o que falta à outra.',
              '**Madama Carlota:** a cartomante, que vende futuros.',
            ),
            '**💡 Temas Centrais**',
            'quem ninguém vê · o direito à palavra · a migração · o ofício de escrever',
            '**🔬 Análise Essencial**',
            'Rodrigo tem estudo e palavras de sobra. Macabéa, não. O romance pergunta se alguém pode contar a vida de outra pessoa sem lhe tirar mais alguma coisa. E quem lê, está fazendo o quê?',
            '**📋 Roteiro de Leitura**',
            steps(
              'Na primeira folha há uma lista de títulos. Escolha o seu.',
              'Atravesse as páginas em que nada começa. Rodrigo está com medo.',
              'Quando Macabéa chegar, marque tudo o que a deixa feliz.',
              'Leia em voz alta as conversas com Olímpico. Pode rir.',
              'No fim, volte à lista. Você ainda escolhe o mesmo título?',
            ),
          ],
        },
      ],
    }),
    sheet('c16-diario', {
      title: 'Diário de leitura',
      instruction: 'Escreva e veja a página se formar. Ela fica guardada neste aparelho.',
      live: 4,
      fields: {
        obra: {
          label: '📚 Qual obra você está lendo?',
          example: 'Grande Sertão: Veredas ou A Hora da Estrela',
        },
        pagina: {
          label: '📄 Até qual página chegou?',
          example: 'Ex.: página 47 de 460',
          empty: '',
        },
        impressao: {
          label: '💭 Sua primeira impressão:',
          example: 'Difícil, envolvente, confuso, lindo, perturbador...',
          lines: 2,
        },
        citacao: {
          label: '📌 Uma frase que te marcou:',
          example: 'Copie aqui o trecho mais marcante até agora',
          lines: 2,
        },
        pergunta: {
          label: '❓ Uma pergunta que a leitura levantou:',
          example: 'O que ainda não entendeu ou que te intriga profundamente',
          lines: 2,
        },
      },
      text: [
        '**📔 Entrada do Diário — {date}**',
        '**Obra:** {obra} (p. {pagina})',
        '**Impressão:** {impressao}',
        '"{citacao}"',
        '**Minha pergunta:** {pergunta}',
      ],
    }),
    quiz('quizobras16', {
      title: 'Cenas de dois romances',
      inSteps: true,
      questions: [
        {
          text: [
            'Riobaldo reza em mais de uma religião, por garantia, e ainda paga a uma mulher para rezar por ele. Recebe um visitante, homem de estudo, e não o deixa ir embora cedo. Pergunta-lhe se o diabo existe. Ele mesmo responde que não. Dali a pouco, pergunta de novo.',
            source('Cena de Grande sertão: veredas, recontada.'),
          ],
          q: 'Nessa cena, Riobaldo quer do visitante',
          right: [
            'uma certeza',
            'A resposta ele já deu, e ela não o sossega: quer ouvi-la de quem estudou. A visita lhe faz companhia, mas ele a retém por causa da pergunta.',
          ],
          wrong: [['um perdão'], ['uma companhia'], ['uma promessa']],
        },
        {
          text: [
            'Antes de mostrar Macabéa, Rodrigo S. M. fala por páginas a fio. Promete uma história sem enfeites. Conta que, para chegar perto da moça, deixou a barba crescer, dorme pouco e anda de roupa velha. E avisa que ainda não começou.',
            source('Cena de A hora da estrela, recontada.'),
          ],
          q: 'Com essa demora, o narrador chama a atenção para',
          right: [
            'o ato de escrever',
            'Ele mostra a preparação em vez do resultado: é metalinguagem. A roupa velha lembra a pobreza, mas serve aqui de uniforme de trabalho.',
          ],
          wrong: [['a solidão da moça'], ['a pobreza do país'], ['a passagem do tempo']],
        },
        {
          text: [
            'Riobaldo era menino e acabara de conhecer o outro, na beira de um rio pequeno. Entraram numa canoa. Enquanto a água foi estreita, conversaram, e ele nunca tinha gostado tanto de alguém. Então saíram no São Francisco. Riobaldo se calou e segurou a borda com as duas mãos.',
            source('Cena de Grande sertão: veredas, recontada.'),
          ],
          q: 'O tamanho do São Francisco, nessa cena, dá forma',
          right: [
            'ao medo',
            'A conversa acaba quando o rio cresce, e as mãos dizem o resto. A amizade é verdadeira, mas nasceu antes, na água estreita.',
          ],
          wrong: [['à saudade'], ['à liberdade'], ['à amizade']],
        },
        {
          text: [
            'Num banco de praça, Macabéa pergunta ao namorado o que quer dizer “cultura”, palavra que ouviu no rádio. Cultura é cultura, diz Olímpico, de cara fechada. E “renda per capita”? Essa é fácil, diz ele: é coisa de médico.',
            source('Cena de A hora da estrela, recontada.'),
          ],
          q: 'As respostas de Olímpico servem para',
          right: [
            'esconder o que ignora',
            'Ele repete a palavra, inventa um sentido e fecha a cara para não vir outra pergunta. Parece provocação, mas Olímpico fala a sério: está se defendendo.',
          ],
          wrong: [['disfarçar o ciúme'], ['provocar a namorada'], ['adiar uma despedida']],
        },
        {
          text: [
            table(
              ['O narrador…', 'Riobaldo', 'Rodrigo S. M.'],
              ['fala de', 'si mesmo', 'uma moça vista na rua'],
              ['fala a', 'um visitante', 'quem abrir o livro'],
              ['começa', 'pelo meio', 'quando não pode mais adiar'],
              ['admite', 'que conta errado', 'que vai descobrindo a história'],
            ),
            source('Tabela feita para este livro.'),
          ],
          q: 'O que aproxima os dois narradores é',
          right: [
            'duvidar do que contam',
            'Está na última linha: nenhum dos dois garante o que diz. Falar de si e ter um ouvinte valem para Riobaldo, e a demora é do outro.',
          ],
          wrong: [['falar da própria vida'], ['ter um ouvinte à frente'], ['demorar a começar']],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Que história você largou no começo: um livro, um filme, uma série? Escreva o conselho que teria feito você continuar.',
      hint: 'A um amigo que parou num filme mudo, alguém disse: “Escolha um rosto e siga só ele”. Lembre o ponto exato em que você desistiu. Era tédio, confusão ou sono? Para cada um, o conselho é outro.',
    },
    {
      ask: 'Um escritor pode contar a vida de uma pessoa muito diferente dele? Responda como se essa pessoa fosse ler.',
      hint: 'Um neto que virou doutor quer escrever a vida da avó, que não aprendeu a ler. O que ele consegue ver de longe? O que só ela sabe? Faça duas colunas. Depois imagine que ela escuta o primeiro capítulo e pede para mudar uma palavra. Qual?',
    },
  ],
});
