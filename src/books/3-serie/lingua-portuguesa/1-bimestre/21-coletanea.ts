/*
 * Teaches how to use supporting texts by setting out four of them, naming the job each one does,
 * and then showing an essay grown from them. The value is built once at load from nested helper
 * calls and passed to topic, with no logic or state of its own. Control is purely the order of the
 * arrays: source texts first, roles second, finished essay third, and a table that pairs each
 * source with what it became. The picker restates the four roles as advice, and the quiz has the
 * student recognise a role, a copied passage and the origin of a paragraph.
 */
import { callout, figure, heading, picker, quiz, source, table, topic } from '#book/write.ts';

/**
 * One order runs through everything: texts 1 to 4 are diagnosis, cause, consequence and course of
 * action. The callout titles, the paragraph naming roles by ordinal, the rows of the second table
 * and the picker items all follow it, so moving one means moving all. The 2003 law and the Krahô
 * maize must stay out of the callouts, since the reading calls them outside knowledge. In the
 * quiz, right holds the answer and then its explanation, while wrong entries hold just an option.
 * In the last question, 1000 g bought minus 800 g eaten leaves 200 g, the peel the recipe would
 * keep.
 */
export default topic({
  id: 'c21',
  title: 'A coletânea',
  skills: ['EM13LP02'],

  reading: [
    'Plante um feijão e espere uma semana. O que sai da terra tem duas folhas, um caule torto e nenhuma vontade de parecer feijão. Guarde essa imagem. É assim que se usa uma **coletânea**, o conjunto de textos de apoio que vem com o tema da redação.',
    figure('21-feijao.svg', {
      alt: 'Quatro folhas de papel enterradas, numeradas de 1 a 4. De cada uma sobe uma raiz. As raízes se juntam num caule, que sai da terra e abre folhas verdes. Em cima se lê “o seu texto”. Embaixo, “os de apoio”.',
      caption: 'O que se entrega é a planta.',
    }),
    'Copiar esses textos é desenterrar o feijão e entregá-lo à professora: linha copiada não conta como linha sua. Ignorá-los é regar um vaso vazio. Primeiro se pergunta o que cada um faz ali.',

    heading('Quatro textos no envelope'),
    'O tema: “Caminhos para preservar as sementes crioulas no Brasil”, aquelas que as famílias escolhem, guardam e trocam de uma colheita para a outra.',
    callout(
      'Texto 1 · Cartaz de uma feira de trocas',
      'Variedades de feijão na mesa. Em 2004: 61. Em 2014: 38. Em 2024: 17.',
    ),
    callout(
      'Texto 2 · Carta de Querino, agricultor',
      'A semente da loja vem no saco, pronta. A de minha mãe é de graça e dá um trabalho danado: escolher, secar, espantar caruncho. Meus filhos foram para a cidade. Compro o saco.',
    ),
    callout(
      'Texto 3 · Programa “Por Que Cargas d’Água?”',
      '— Todo mundo plantou o mesmo feijão, Jussara. Aí chegou um besouro que adorava aquele feijão.',
      '— E o que ele fez?',
      '— Convidou os primos.',
    ),
    callout(
      'Texto 4 · Ata de uma associação',
      'Fica criada a casa de sementes. Cada família retira um quilo e, na colheita, devolve dois.',
    ),
    source('Textos inventados para este livro.'),
    'O primeiro mede o problema: é um **diagnóstico**. O segundo mostra uma **causa**, e o terceiro, uma **consequência**. O quarto já está resolvendo: é um **encaminhamento**.',

    heading('O que nasceu'),
    'Há feijões que só existem na horta de uma pessoa. No dia em que ela deixa de plantar, ninguém mais sabe o nome deles. Mesas que transbordavam nas feiras de troca hoje cabem num lenço. Preservar as sementes crioulas no Brasil pede que se reparta o trabalho de guardá-las e que se entenda o perigo de viver de poucas.',
    'Esse trabalho não aparece. É preciso separar as melhores vagens, secá-las e vigiá-las durante meses. Sem os filhos por perto, muito agricultor compra semente por cansaço, e não por gosto. A lei não o obriga a isso: desde 2003, a legislação brasileira reconhece as sementes crioulas e permite que os agricultores familiares as troquem e vendam entre si. O que falta são braços.',
    'O descanso, porém, custa caro. Numa roça de plantas iguais, a praga que derruba uma pode derrubar todas. Na variedade, alguma costuma resistir. E o que se perde nem sempre volta. Nos anos 1990, o povo Krahô, do Tocantins, foi procurar na Embrapa um milho que já não tinha. Encontrou-o, porque alguém guardara um punhado. Para muitas sementes, essa gaveta não existe.',
    'Cabe, assim, às secretarias de agricultura, que já orientam os produtores, apoiar casas comunitárias de sementes, por meio de bolsas para jovens que cuidem do acervo e registrem o saber dos mais velhos, a fim de que a tarefa de um passe a ser de muitos. Um feijão cabe em qualquer mão. Para não desaparecer, precisa de várias.',
    source('Redação escrita para este livro.'),

    heading('Da terra à folha'),
    table(
      ['Estava no apoio', 'Ficou assim'],
      ['três números', 'uma mesa que cabe num lenço'],
      ['um homem cansado', 'um motivo que vale para muitos'],
      ['a piada do besouro', 'uma explicação sobre variedade'],
      ['um quilo por dois', 'uma política com responsável'],
    ),
    'É a **paráfrase de apoio**: a ideia veio de lá, e a frase é sua. A lei de 2003 e o milho dos Krahô não estavam no envelope. Esse é o repertório, e só você podia trazê-lo.',
  ],

  activities: [
    picker('c21', {
      title: 'Leitor de coletânea',
      instruction: 'O que um texto de apoio pode fazer por você?',
      firstOpen: false,
      items: [
        {
          title: '📌 Diagnóstico',
          preview: 'Mostra que o problema existe, e de que tamanho é.',
          text: [
            '**Como usar:** na introdução, para que o leitor veja o problema antes da tese.',
            '**Cuidado:** não despeje a tabela na folha. Escolha uma diferença e diga o que ela quer dizer.',
          ],
        },
        {
          title: '⚙️ Causa',
          preview: 'Conta por que se chegou a isso.',
          text: [
            '**Como usar:** como semente de um parágrafo inteiro. É nela que a sua proposta vai mexer.',
            '**Cuidado:** um caso não prova uma regra. Diga “muitos” se puder, e “todos” quase nunca.',
          ],
        },
        {
          title: '💥 Consequência',
          preview: 'Mostra o que acontece se ninguém fizer nada.',
          text: [
            '**Como usar:** para responder ao leitor que pensou “e eu com isso?”.',
            '**Cuidado:** o que vem depois nem sempre vem por causa. Explique o caminho de uma coisa à outra.',
          ],
        },
        {
          title: '🛠️ Encaminhamento',
          preview: 'Traz uma saída que alguém já tentou ou planejou.',
          text: [
            '**Como usar:** como ponto de partida da intervenção. Acrescente quem faz, por que meio e para quê.',
            '**Cuidado:** todos os candidatos leram a mesma saída. Copiada, ela fica igual à da fila inteira.',
          ],
        },
      ],
    }),
    quiz('quizcoletanea21', {
      title: 'O uso dos textos de apoio',
      inSteps: true,
      questions: [
        {
          text: [
            'No ano passado, a coleta era no hospital, a uma hora da fábrica, e apareciam seis doadores por mês. Em março, puseram as macas dentro de um ônibus, e o ônibus no pátio, na hora do almoço. O refeitório precisou servir o feijão duas vezes, porque a fila era outra.',
            source('Texto de apoio escrito para este livro.'),
          ],
          q: 'Numa coletânea sobre a falta de doadores de sangue, esse texto serve principalmente de',
          right: [
            'encaminhamento',
            'O centro é o ônibus no pátio, uma saída que funcionou. A distância explica a falta de antes, e os seis doadores a medem, mas os dois entram para mostrar o que mudou.',
          ],
          wrong: [['diagnóstico'], ['causa'], ['consequência']],
        },
        {
          text: [
            '**Texto de apoio:** “A cada verão, a areia avança dois palmos sobre a vila, e os moradores erguem de novo a mesma cerca.”',
            '**Redação:** “Infelizmente, sabe-se que a areia avança dois palmos sobre a vila a cada verão, e que os moradores, de novo, erguem a mesma cerca.”',
            source('Trechos escritos para este livro.'),
          ],
          q: 'O que a redação fez com o texto de apoio?',
          right: [
            'Copiou as frases.',
            'Mudou a ordem e pôs um “infelizmente” na porta. As palavras são as mesmas, e paráfrase pede que a frase seja sua. O advérbio lamenta, mas não aumenta nenhum número.',
          ],
          wrong: [['Resumiu a ideia.'], ['Exagerou os dados.'], ['Trocou a causa.']],
        },
        {
          text: [
            '**Aviso de padaria:** Pão de ontem pela metade do preço.',
            '**Tabela da feira:** Bananas jogadas fora: segunda, 4 caixas; sábado, 11.',
            '**Carta ao mercado:** A bandeja traz seis tomates, e eu moro sozinha.',
            '**Receita:** Não descasque a abóbora. Lave, corte e asse.',
            '**Parágrafo da redação:** Muito do que se joga fora nunca foi provado. O costume decide, antes da boca, o que é comida e o que é resto. Assim, a família paga um quilo, leva um quilo e almoça oitocentos gramas.',
            source('Textos escritos para este livro.'),
          ],
          q: 'De qual texto de apoio saiu esse parágrafo?',
          right: [
            'Da receita',
            'A casca virou “resto” por costume, e a receita manda prová-la. Na carta também se compra mais do que se come, mas ali o culpado é o tamanho da bandeja.',
          ],
          wrong: [['Do aviso'], ['Da tabela'], ['Da carta']],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Monte uma coletânea de três textos para um tema da sua cidade. Um deles deve fazer rir e, mesmo assim, servir.',
      hint: 'Decida antes o trabalho de cada um. Para o tema “o barulho dos ensaios”, alguém juntou o horário da banda, o bilhete de uma vizinha e uma placa: “Procura-se dono de trombone, vivo ou afinado”. A placa era o diagnóstico. Troque a coletânea com um colega. Ele percebe o que cada texto faz?',
    },
    {
      ask: 'Escolha um dos quatro textos do envelope e use-o de um modo que a redação não usou.',
      hint: 'Mude o trabalho dele. A carta de Querino, por exemplo, está ali como causa, mas a palavra “mãe” poderia abrir um parágrafo sobre quem ensinou a guardar. Escreva duas frases sem repetir nenhuma sequência de três palavras do original.',
    },
  ],
});
