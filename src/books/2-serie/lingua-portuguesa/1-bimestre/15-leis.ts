/*
 * Builds a lesson on finding one's way in a law: which part holds the rule, which part opens an
 * exception, and whether the text is in force. The module passes one object to topic() and exports
 * what comes back; the helper calls inside that object are arguments, so they run first, while the
 * module loads. An invented bylaw in the reading supplies the examples, the glossary names the
 * parts and the stages of a law, and the quiz applies both to new cases. Those sections share
 * facts through their prose alone, so a change in one has to be carried by hand to the others.
 */
import { callout, figure, heading, reveal, source, table, topic } from '#book/write.ts';

export default topic({
  id: 'c15',
  title: 'Como se lê uma lei',
  skills: ['EM13LP26'],

  reading: [
    'Eloá desceu a Ladeira do Tombo num carrinho de rolimã, com os joelhos perto das orelhas. Embaixo, um guarda a esperava. “É proibido. Artigo primeiro.” Ela tirou o capacete e perguntou: “E depois do artigo primeiro, o que vem?”.',
    'Ele abriu a lei.',
    callout(
      'Lei nº 41',
      '*Dispõe sobre a descida de carrinhos de rolimã na Ladeira do Tombo.*',
      '**Art. 1º** É proibido descer a Ladeira do Tombo em carrinho de rolimã.',
      '**§ 1º** A proibição não se aplica aos domingos, das sete às nove horas.',
      '**§ 2º** Quem descer nesse horário usará: **I** – capacete; **II** – freio, que poderá ser: **a)** de madeira; **b)** de borracha, exceto a do chinelo.',
      '**Art. 2º** Esta lei entra em vigor trinta dias após a sua publicação.',
    ),
    source('Lei inventada para este livro.'),
    'Era domingo, sete e dez. O guarda leu até o fim, coçou o queixo e pediu para experimentar.',

    heading('Cada coisa na sua gaveta'),
    figure('15-partes.svg', {
      alt: 'Uma folha de lei com as partes nomeadas ao lado. No alto, a ementa. Junto de “Art. 1º”, o caput. Junto de “§ 1º”, o parágrafo. Junto de “I”, o inciso. Junto de “a)”, a alínea.',
      caption: 'Do artigo para baixo, cada linha recuada depende da que veio antes.',
    }),
    'A proibição estava no **caput**, a cabeça do artigo. O que salvou Eloá foi o **parágrafo**, que completa a cabeça ou lhe abre uma exceção. Parar de ler no caput é largar o carrinho no meio da ladeira.',

    heading('Está valendo?'),
    'Achou o trecho? Faltam duas perguntas. A lei já começou, e ainda não acabou? O tempo em que ela vale é a sua **vigência**. E combina com o que está acima dela? A **Constituição** fica no alto, e nenhuma lei pode contrariá-la. O **decreto**, assinado por quem governa, detalha a lei e lhe deve obediência. Se o prefeito decretasse “nem aos domingos”, Eloá teria a lei a seu favor.',
    callout(
      'Duas leis que falam de você',
      'O Estatuto da Criança e do Adolescente (Lei nº 8.069, de 1990) protege quem ainda não fez 18 anos. O inciso III do artigo 53 dá ao estudante o direito de contestar critérios de avaliação. O Estatuto da Juventude (Lei nº 12.852, de 2013) trata de quem tem de 15 a 29. Dos 15 aos 17, as duas falam com você.',
    ),
  ],

  activities: [
    reveal('c15', {
      title: 'Glossário da lei',
      instruction: 'Diga em voz baixa o que a palavra significa. Depois, abra e confira.',
      words: { count: '{seen} de {total} palavras abertas' },
      items: [
        {
          title: 'Ementa',
          text: 'O resumo que vem no alto. Diz de que a lei trata, para você saber se abriu a certa.',
        },
        {
          title: 'Caput',
          text: 'A parte principal do artigo, antes dos parágrafos. A sílaba forte é a primeira.',
        },
        {
          title: 'Parágrafo (§)',
          text: 'Completa o caput ou abre exceção a ele. Se é um só, escreve-se por extenso: “Parágrafo único”.',
        },
        {
          title: 'Inciso (I, II, III)',
          text: 'Item de uma lista, em algarismos romanos. O capacete é um inciso.',
        },
        {
          title: 'Alínea (a, b, c)',
          text: 'Uma lista dentro do inciso, com letras. O freio de borracha é uma alínea.',
        },
        {
          title: 'Projeto',
          text: 'A lei antes de ser lei: ainda se discute e se vota, e não obriga ninguém.',
        },
        {
          title: 'Sanção',
          text: 'O “sim” do prefeito, do governador ou do presidente ao projeto aprovado. A mesma palavra também dá nome ao castigo de quem descumpre uma regra.',
        },
        {
          title: 'Veto',
          text: 'O “não”, ao projeto inteiro ou a uma parte dele. Os parlamentares podem derrubá-lo.',
        },
        {
          title: 'Vigência',
          text: 'O tempo em que a lei vale. A da ladeira começou trinta dias depois de sair no diário oficial.',
        },
        {
          title: 'Revogação',
          text: 'O fim da lei, decidido por outra lei.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escreva uma lei de um artigo e um parágrafo sobre uma coisa pequena da sua rua. Qual seria a ementa?',
      hint: 'Para um banco debaixo de uma árvore: “Art. 1º O banco é de quem chegar primeiro. Parágrafo único. Quem estiver lendo em voz alta pode pedir lugar”. A ementa vem por último, quando você já sabe do que falou: “Dispõe sobre…”. Que exceção a sua rua pediria?',
    },
    {
      ask: 'Por que alguém quis que o estudante pudesse contestar critérios de avaliação? Imagine o caso que existia antes da regra.',
      hint: 'Faça o caminho com outra regra: se a lei garante ao passageiro o troco certo, é porque houve quem ficasse sem ele e não tivesse a quem reclamar. Quem saía perdendo antes do inciso III? O que essa pessoa podia fazer? E o que pode fazer agora?',
    },
  ],

  quiz: {
    id: 'quiz-c15-1',
    questions: [
      {
        text: [
          '*Dispõe sobre o uso do coreto da praça.*',
          '**Art. 1º** O coreto é da banda que: **I** – o reservar na véspera; **II** – trouxer as próprias cadeiras.',
          '**Parágrafo único.** Debaixo de chuva forte, toca quem chegou primeiro, com reserva ou sem ela.',
          'A banda de Janaína fez a reserva na quinta. Na sexta, chegou encharcada, de cadeiras na cabeça, e achou lá dentro o trio de Edgar, sequinho, no meio de uma valsa.',
          source('Lei e caso inventados para este livro.'),
        ],
        q: 'Que parte da lei dá razão ao trio de Edgar?',
        right: [
          'O parágrafo único',
          'Ele abre uma exceção à reserva, e a roupa de Janaína prova que a chuva era forte.',
        ],
        wrong: [
          ['A ementa da lei', 'Ela diz que o assunto é o coreto. Não decide quem toca.'],
          ['O primeiro inciso', 'É o que dá razão a Janaína, nos dias secos.'],
          ['O segundo inciso', 'As cadeiras vieram com a banda dela, e na cabeça.'],
        ],
      },
      {
        text: [
          'Em 1961, a câmara decidiu que nenhum galo cantaria antes das cinco. O prefeito assinou, mas riscou o artigo da multa, porque criava doze. A regra atravessou sessenta anos sem que um galo a lesse. Em março, os vereadores arrumaram o arquivo e aprovaram um texto de uma linha. Na madrugada em que ele saiu publicado, Otto acordou às quatro, como sempre. Achou o canto meio triste: já não desobedecia a ninguém.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'O texto aprovado em março serviu para',
        right: [
          'revogar a lei de 1961',
          'Uma lei nova a tirou de cena. Por isso, os galos de Otto já não desobedecem.',
        ],
        wrong: [
          ['vetar a lei de 1961', 'Houve um veto, no próprio ano de 1961, e só atingiu a multa.'],
          ['sancionar a lei de 1961', 'Disso o prefeito cuidou na época, ao assiná-la.'],
          [
            'detalhar a lei de 1961',
            'Uma linha seria pouco para detalhes, e os galos já não teriam do que se livrar.',
          ],
        ],
      },
      {
        text: [
          'Senhor fiscal, no sábado o senhor me cobrou um chapéu de palha, e fui ler a Lei 22. Saiu em janeiro e nos deu dois meses para as compras, que gastei em sandálias. O prefeito riscou o artigo das botas e poupou o do chapéu: quem vende na feira cobre a cabeça. Procurei na Constituição alguma coisa em favor dos meus cachos. Nada. Só lhe peço que repare melhor. Eu estava atrás da banca do Horácio, com uma abóbora em cada braço. Uma já estava paga. A outra ele ainda pesava. *Selma*',
          source('Carta escrita para este livro. A lei é inventada.'),
        ],
        q: 'Por que a lei não obriga Selma a usar chapéu?',
        right: [
          'Porque trata de outras pessoas',
          'A regra é para quem vende. Ela estava do lado de lá da banca, mas comprando.',
        ],
        wrong: [
          ['Porque ainda não está em vigor', 'Os dois meses de espera já se foram, em sandálias.'],
          [
            'Porque esse artigo foi vetado',
            'O veto caiu sobre as botas. O chapéu escapou da caneta.',
          ],
          [
            'Porque contraria a Constituição',
            'Foi a primeira esperança de Selma. Procurou e não achou.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Texto', 'O que diz'],
            ['Lei do município', 'Aos domingos, a entrada do museu é gratuita.'],
            ['Decreto do prefeito', 'A gratuidade de domingo vale para menores de doze anos.'],
            ['Projeto de uma vereadora', 'Aos domingos, a entrada do museu custará dois reais.'],
            ['Aviso na porta', 'Domingo ninguém paga. O gato não faz parte do acervo.'],
          ),
          source('Textos inventados para este livro.'),
        ],
        q: 'Qual desses textos contraria uma norma que está acima dele?',
        right: [
          'O decreto',
          'A lei abriu a porta para todos. O decreto, que devia detalhá-la, fechou-a para quem fez doze.',
        ],
        wrong: [
          ['A lei', 'Dos quatro, é ela que os outros precisam respeitar.'],
          [
            'O projeto',
            'Ele quer o contrário da lei e pode querer: se for aprovado, será uma lei nova. Até lá, não vale.',
          ],
          ['O aviso', 'Repete a lei com outras palavras e acrescenta um gato.'],
        ],
      },
      {
        q: 'Há vinte leis na mesa, e uma delas trata de bicicletas. Para achá-la depressa, o que se lê em cada uma?',
        right: ['A ementa', 'É o resumo do assunto, logo abaixo do número.'],
        wrong: [
          ['O caput', 'Cada artigo tem o seu. Você leria dezenas.'],
          ['Os incisos', 'São listas dentro dos artigos: o detalhe, e não o assunto.'],
          ['As alíneas', 'Ficam mais fundo ainda, dentro dos incisos.'],
        ],
      },
    ],
  },

  curiosities: [
    '“Caput” quer dizer “cabeça” em latim. É parente de capital, de capitão e de capítulo. Que família: ninguém nela aceita ficar atrás. 👑',
    'Numa lei se escreve artigo 9º e, logo depois, artigo 10. A partir do dez, o número perde a bolinha e segue viagem mais leve. 🎈',
    'O presidente não pode vetar uma palavra só. Cai o artigo, o parágrafo, o inciso ou a alínea inteira, ou então fica tudo como está. ✒️',
  ],
});
