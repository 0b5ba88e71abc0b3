/*
 * Assembles the lesson on three writers and on what each of them, or his character, saw and missed
 * in Brazil. The reading takes them one at a time and gathers the result in a table, followed by a
 * callout that asks the reader for one more row. The picker then condenses each author into four
 * labelled lines through the local guide helper, and the quiz moves the same theme to three
 * invented passages in which a belief meets the facts. The closing questions return to it with a
 * postcard and a public correction. Everything is plain data, handed to topic() at load time.
 */
import { callout, heading, picker, quiz, source, table, topic } from '#book/write.ts';

/**
 * Returns the four lines of an author's card in a fixed order: work, focus, language, problem. All
 * the parameters are strings, so the type checker cannot notice two swapped arguments; they would
 * simply land under the wrong labels. Each label closes its double asterisks before the argument
 * begins, which leaves the work free to carry its own italics: '*Urupês* (1918)' becomes
 * '**Obra-chave:** *Urupês* (1918)'. The other three arguments continue their label, so they start
 * in lower case and bring their own full stop. The array goes straight into the text of a picker
 * item, one string per line.
 */
const guide = (work: string, focus: string, language: string, problem: string) => [
  `**Obra-chave:** ${work}`,
  `**Foco:** ${focus}`,
  `**Marca de linguagem:** ${language}`,
  `**Problema do Brasil exposto:** ${problem}`,
];

/**
 * In the quiz, q is an unfinished sentence that every option must complete, so options start in
 * lower case, have no full stop and agree with the stem: 'por causa' takes 'do seu caráter' or 'da
 * sua saúde'. The right entry pairs the correct ending with its explanation, while each wrong
 * entry holds an ending alone. Explanations lean on details of their passage, such as the sold
 * watch or page 40, so a change to one calls for a look at the other. The source line under each
 * passage tells readers that it was written for the book and is no real quotation.
 */
export default topic({
  id: 'c26',
  title: 'Três Brasis incômodos',
  skills: ['EM13LP01'],

  reading: [
    'O cartão-postal mostrava a Avenida Central, no Rio de Janeiro, aberta em 1905: fachadas à francesa, chapéus, nenhum buraco. Para abri-la, derrubaram centenas de casas. As pessoas que moravam nelas não saíram na foto.',
    'Enquanto o país posava, três escritores do **Pré-Modernismo** foram olhar o que ficou de fora. Vamos lê-los com duas perguntas. O que eles mostraram? E o que não conseguiram, ou não quiseram, ver?',

    heading('A teoria e os olhos'),
    'Euclides da Cunha chegou à guerra de Canudos com a cabeça cheia de **determinismo racial**. Era uma falsa ciência, respeitada na época, que punha umas raças acima das outras e dizia que a mistura enfraquecia o povo. *Os sertões* (1902) repete isso. Páginas adiante, mostra sertanejos famintos que fazem recuar três expedições e resistem à quarta até o fim. A teoria dizia uma coisa; os olhos viam outra. O livro guardou as duas, e quem lê hoje precisa saber qual delas mentia.',

    heading('O major e as formigas'),
    'Em *Triste fim de Policarpo Quaresma* (1915), de Lima Barreto, o major Quaresma ama um Brasil que leu: a terra mais fértil, os maiores rios. Isso se chama **ufanismo**. Ele compra um sítio, e as saúvas comem a teoria. Apoia o presidente Floriano contra uma revolta, vê prisioneiros levados para morrer e protesta por carta. O governo que ele defendia manda prendê-lo.',

    heading('O Jeca, culpado e depois doente'),
    'Monteiro Lobato era fazendeiro quando criou Jeca Tatu, o caboclo que vive de cócoras e não faz nada. Era uma **caricatura**, e fez sucesso em *Urupês* (1918). Então os médicos sanitaristas mostraram o que havia dentro daquele corpo: vermes e anemia. Lobato voltou atrás em público. O Jeca não era assim, escreveu; estava assim.',
    'Poucos autores se corrigem dessa maneira. Faltou perguntar de quem era a terra, e isso ele só fez em 1947, em *Zé Brasil*. Já o **racismo** de Lobato continuou em outros textos. Ele humilhou personagens negras e defendeu a **eugenia**, que queria decidir quem podia ter filhos para “melhorar” a população.',
    table(
      ['Quem olha', 'O que viu', 'O que lhe escapou'],
      ['Euclides', 'a força de quem resistia', 'a mentira da sua teoria'],
      ['o major Quaresma', 'as riquezas do país', 'as formigas, e o governo'],
      ['Lobato', 'um homem parado', 'a doença; por muito tempo, a cerca'],
    ),
    callout(
      'Mais uma linha',
      'Acrescente você à tabela: quem olha, o que vê, o que lhe escapa. Vale um repórter, um turista, um algoritmo.',
    ),
  ],

  activities: [
    picker('c26', {
      title: 'Três autores, três problemas',
      firstOpen: false,
      items: [
        {
          emoji: '🏜️',
          title: 'Euclides da Cunha',
          text: guide(
            '*Os sertões* (1902)',
            'a guerra de Canudos, na Bahia, em 1896 e 1897.',
            'períodos longos, termos de ciência, contrastes fortes.',
            'um Estado que chega ao sertão primeiro com canhões, e não com escolas.',
          ),
        },
        {
          emoji: '🚋',
          title: 'Lima Barreto',
          text: guide(
            '*Triste fim de Policarpo Quaresma* (1915, depois de sair em jornal, em 1911)',
            'um funcionário que leva o patriotismo a sério.',
            'frase simples, ironia, conversa de repartição e de subúrbio.',
            'uma República em que o favor vale mais do que a lei.',
          ),
        },
        {
          emoji: '🍄',
          title: 'Monteiro Lobato',
          text: guide(
            '*Urupês* (1918)',
            'o lavrador pobre do interior de São Paulo.',
            'caricatura e palavras da roça. O urupê é um cogumelo que cresce em pau podre, e o título compara o caboclo a ele.',
            'a doença e o abandono no campo, que o autor tomou primeiro por preguiça.',
          ),
        },
      ],
    }),
    quiz('quizvozes26', {
      title: 'Vozes do Pré-Modernismo',
      inSteps: true,
      questions: [
        {
          text: [
            'Hipólito leu num tratado que a terra dali dava trigo. Vendeu o relógio, comprou sementes e pregou na porteira um elogio ao solo nacional. Os vizinhos lhe ofereceram mudas de mandioca e foram embora balançando a cabeça. Em maio, de dourado, só havia o papel da porteira.',
            source('Trecho escrito para este livro, à maneira de Lima Barreto.'),
          ],
          q: 'O que derruba Hipólito é',
          right: [
            'a confiança nos livros',
            'Ele acredita no tratado e não pergunta nada a quem já plantava. Dinheiro havia, o do relógio, e os vizinhos bem que tentaram ajudar. É o ufanismo do major Quaresma.',
          ],
          wrong: [['o orgulho de família'], ['a falta de dinheiro'], ['a má vontade dos vizinhos']],
        },
        {
          text: [
            'Mandei remédio a Djalma, e o vidro secou na prateleira. Abri uma escola, e ele achou o banco duro. A terra é minha, mas emprestei-lhe a melhor baixada. Lá está ele, de cócoras, conversando com o fumo. Que mais lhe posso dar? Vontade não se vende em botica.',
            source('Carta de um fazendeiro ao jornal, em 1914, inventada para este livro.'),
          ],
          q: 'Para o fazendeiro, Djalma é pobre por causa',
          right: [
            'do seu caráter',
            'Remédio, escola e terra entram na carta como coisas já resolvidas, para que só reste culpar o homem. O primeiro Jeca Tatu foi escrito assim.',
          ],
          wrong: [['da sua saúde'], ['da falta de escola'], ['da falta de terra']],
        },
        {
          text: [
            'Trago na mala um compêndio que mede crânios e promete, na página 40, um povo sem vigor. Li o trecho em voz alta. Leonel, o guia, riu e contou que o avô erguia um boi. Não acreditei no boi. À tarde a mula caiu, e Leonel subiu a serra com as minhas caixas, cantando. Cheguei uma hora depois, de mãos vazias.',
            source('Diário de um viajante de 1897, inventado para este livro.'),
          ],
          q: 'O que desmente o compêndio é aquilo que o viajante',
          right: [
            'observa',
            'Leonel sobe carregado e canta; o viajante chega depois, sem carga. A história do boi também contradiz a página 40, mas nela ele não acreditou. Essas medidas de crânios eram falsa ciência.',
          ],
          wrong: [['escuta'], ['estuda'], ['recorda']],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Descreva um cartão-postal da sua cidade. No verso, conte o que não coube na foto.',
      hint: 'Num postal de praia viam-se um coqueiro e o mar. No verso, alguém escreveu sobre a mulher que penteava a areia às cinco da manhã. Olhe para a beirada da sua foto: quem acabou de sair dali? O verso é pequeno. Escolha uma coisa só.',
    },
    {
      ask: 'Lobato corrigiu em público o que tinha escrito sobre o Jeca. O que faltava naquela correção? Escreva a frase.',
      hint: 'Um jornal chamou uma costureira de lenta. No dia seguinte, corrigiu: a máquina dela estava quebrada. Faltou contar quem não a consertava. Uma boa correção muda o retrato e procura a causa. Aonde iria a sua?',
    },
  ],
});
