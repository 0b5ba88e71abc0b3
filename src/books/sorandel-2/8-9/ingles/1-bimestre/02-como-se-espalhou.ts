/*
 * Assembles the second topic, which follows English from colonial ships to American influence and
 * aviation, as a single exported `topic(...)` value. The reading starts from a shirt label and a
 * note found in its pocket, then explains them in chronological sections, and the open questions
 * and quiz send the learner back to that evidence. Block helpers wrap the letters, credits and
 * headings, while `words`, `flash` and `timeline` are called with 2 to go with the `t2` id.
 * Everything is evaluated once on import, with nothing computed or changed afterwards.
 */
import { callout, heading, source, topic } from '#book/write.ts';
import { flash, timeline, words } from './pieces.ts';

/**
 * Quiz scenes are built so that one detail rules out each wrong answer, and editing a detail can
 * make two answers true. In the airport scene Neves flies to Miami, so his flight is international
 * too and that option fails; the wind is the same in both talks, which leaves the foreign pilot.
 * In Tamba, eleven languages minus the president's one leaves the ten angry groups. One open
 * question quotes Savita's “English came with the boss. It stayed with us.” word for word, so the
 * note and the question must change together. `timeline(2)` takes no dates, so editing a year in
 * the prose leaves that call untouched.
 */
export default topic({
  id: 't2',
  title: 'Como o inglês se espalhou',
  skills: ['EF09LI17'],
  reading: [
    'É o menor texto do varal. Fica atrás do pescoço e coça:',
    callout(
      'Size M',
      'Made in Bangladesh. 100% [[cotton|algodão]]. Wash cold. Do not [[iron|passar a ferro]] the [[duck|pato]].',
    ),
    'O pato é a estampa. A camiseta foi costurada por quem fala bengali e vai ser comprada por quem fala português. Nas duas pontas, ninguém usa inglês em casa. Por que a etiqueta usa?',
    'Maiquel virou a peça do avesso e achou, no bolso, um bilhete da dona anterior.',
    callout(
      'Georgetown, Guyana',
      'Dear new [[owner|dono, dona]], this shirt is from Bangladesh, and my family is from India. We all came by ship!',
      'In 1860, the British here wanted [[workers|trabalhadores]] for their sugar. My [[great-great-grandmother|trisavó]] signed a paper in English. She didn’t read English. “One year,” they told her. The paper said five.',
      'Now my country is independent. I teach in English, I [[joke|faço piada]] in Creole, and I [[pray|rezo]] in Hindi. English came with the [[boss|patrão]]. It stayed with us.',
      'Please, don’t iron the duck. Savita',
    ),
    source('Etiqueta e bilhete escritos para este livro.'),

    heading('Chegou de navio'),
    'Savita contou em quatro linhas o que levou quatro séculos. Em 1607, ingleses fundaram Jamestown, sua primeira **colônia** a durar na América. Dali em diante o **Império Britânico** tomou terras em todos os continentes habitados. Os navios levavam tecido, soldados, açúcar. Levaram também mais de três milhões de africanos **escravizados**.',
    'Nas fazendas do Caribe, gente de muitos povos foi posta lado a lado, sem língua em comum e sob ordens em inglês. Com aquelas ordens e com as próprias línguas, ela criou outras: os **crioulos**, como o da Guiana e o da Jamaica. Não são inglês malfeito. Têm a sua gramática e as suas piadas.',
    'Por volta de 1920 o império estava perto do seu maior tamanho, quase um quarto das terras do planeta. Bangladesh fazia parte da Índia britânica.',

    heading('Foi-se o império, ficou a língua'),
    'No século XX, as colônias se tornaram independentes uma após a outra: a Índia em 1947, a Nigéria em 1960, a Guiana em 1966. Muitas conservaram o inglês nas leis e na escola. Os livros já estavam nele, e quem ia governar tinha estudado nele. Na Nigéria, onde se falam centenas de línguas, havia outro motivo: escolher uma delas seria dar vantagem a um povo.',
    'Em 1997, o Reino Unido devolveu Hong Kong à China. Muita gente conta o fim do império a partir dessa noite.',

    heading('O segundo empurrão'),
    'Treze colônias tinham saído do império bem antes, em 1776. Viraram os Estados Unidos. Quando a Segunda Guerra acabou, em 1945, a Europa estava em ruínas, e eles tinham as fábricas de pé, os dólares e os filmes. O inglês perdia um império e ganhava uma **potência**.',
    'No mesmo tempo, os aviões passaram a cruzar o mundo. Um piloto turco e uma torre brasileira precisam se entender, e a regra internacional garante uma saída: nas rotas entre países, a torre tem de **poder** atender em inglês. Outras línguas continuam permitidas. Entre brasileiros, a conversa costuma ser em português mesmo.',
    'Com os navios, os dólares e os aviões, foram as etiquetas. O pato, até onde se sabe, nunca foi passado a ferro.',
    words(2),
  ],

  parts: [{ title: '🎮 Jogos', reading: [flash(2), timeline(2)] }],

  questions: [
    {
      ask: 'Por que uma camiseta feita em Bangladesh e vendida no Acre fala inglês? Responda em três linhas, para uma criança de oito anos.',
      hint: 'Uma criança quer uma história, e não uma lista de datas. Para explicar por que há arroz na mesa, você poderia começar assim: “Muito longe daqui, alguém plantou…” Escolha um começo, um caminho e uma chegada.',
    },
    {
      ask: '“English came with the boss. It stayed with us.” O que Savita sente pelo inglês? Mostre no bilhete o que faz você pensar assim.',
      hint: 'Um sentimento pode ter dois lados. Quem herda a casa de um avô duro mora nela, pinta as paredes e ainda se lembra dos gritos. Procure no bilhete uma frase para cada lado, e só então dê um nome à mistura.',
    },
    {
      ask: 'A trisavó de Savita assinou um papel que não sabia ler. Escreva três perguntas que ela deveria ter podido fazer antes.',
      hint: 'Pense em alguém que vai alugar um quarto numa cidade desconhecida. Quanto tempo? O que acontece se eu quiser sair? Quem guarda a cópia? Mude o quarto por uma fazenda do outro lado do mar, e as perguntas crescem.',
    },
    {
      ask: 'Um país novo tem doze línguas e precisa escolher a da escola. Dê um motivo a favor e um contra ficar com a do antigo colonizador.',
      hint: 'Compare com um time de doze bairros que precisa de um nome. Ficar com o nome antigo evita a briga e custa pouco. Mas o que sente quem lê, todo dia, o nome de quem mandava? Separe o que é prático do que é justo.',
    },
    {
      ask: 'Escreva em inglês a etiqueta de uma peça impossível: uma capa que voa, um sapato de chuva. Três frases curtas bastam.',
      hint: 'Etiqueta dá ordens: Wash, Dry, Do not iron. Para um chapéu feito de gelo, ficaria assim: “Made in Winter. Do not wear near the soup. Dry very fast.” Comece pelo verbo e deixe o perigo para o fim.',
    },
    {
      ask: 'O português também viajou de navio. Compare a chegada dele ao Brasil com a do inglês à Guiana: uma semelhança e uma diferença.',
      hint: 'Use as mesmas perguntas para os dois casos, como quem compara duas receitas: quem trouxe, quem já estava, quem foi obrigado, o que nasceu da mistura. Onde as respostas são iguais, há uma semelhança. Onde não são, comece a escrever.',
    },
    {
      ask: 'Alguém diz que o crioulo da Guiana é “inglês errado”. Responda com um argumento e um exemplo tirado da história do português.',
      hint: 'O espanhol e o italiano já foram chamados de latim ruim. Ninguém mais diz isso, e as regras deles não mudaram para merecer respeito. O que mudou? Procure quando uma fala passou a ter livros, escola e governo, e quem decidiu.',
    },
    {
      ask: 'Imagine que o império de 1920 fosse de um povo de língua tupi. Que três coisas do seu dia teriam outro nome?',
      hint: 'Escolha coisas que o inglês batizou por ter chegado antes: máquinas, esportes, programas. Se os finlandeses tivessem inventado o futebol, talvez o juiz apitasse um “maali”. Mais do que acertar a palavra, vale explicar por que foi ela que mudou.',
    },
  ],

  quiz: {
    id: 't2-quiz-wrap',
    questions: [
      {
        text: [
          'The map in our classroom is from 1920. Canada is [[pink|cor-de-rosa]]. India is pink, and so are Australia and a big part of Africa. In one corner there is a king with a gold crown, and in the other there is a soldier. “At any hour of the day,” says our teacher, “it is [[noon|meio-dia]] in some pink place.”',
          source('Texto escrito para este livro.'),
        ],
        q: 'O que a frase do professor destaca no Império Britânico daquele ano?',
        right: [
          'A extensão',
          'Se é sempre meio-dia em algum lugar dele, o império dá a volta ao planeta.',
        ],
        wrong: [
          ['A riqueza', 'O ouro está na coroa desenhada, e não na frase do professor.'],
          ['A antiguidade', 'O ano é o do mapa. Ninguém conta há quanto tempo o império existia.'],
          ['A força', 'Há um soldado no canto, mas a frase fala das horas do dia.'],
          ['A união', 'Os lugares têm a mesma cor. Se concordavam entre si, o mapa não mostra.'],
        ],
      },
      {
        text: [
          'The new country of Tamba has eleven languages. “Take mine!” says the president. Ten groups are [[angry|zangados]]. “Our schoolbooks are in English,” says a teacher. “We can [[print|imprimir]] new books,” says a poet. “The English sell us ships,” says a captain. Nobody listens to him. Then an old woman speaks: “English is nobody’s mother here.” They vote, and she wins.',
          source('Cena de um país inventado para este livro.'),
        ],
        q: 'Com que finalidade Tamba conservou o inglês depois da independência?',
        right: [
          'Tratar os grupos por igual',
          'Se a língua não é mãe de ninguém ali, nenhum dos onze grupos sai na frente.',
        ],
        wrong: [
          [
            'Aproveitar os livros antigos',
            'A professora lembrou disso, e o poeta já tinha resposta.',
          ],
          ['Agradar ao presidente', 'Ele queria a língua dele, que perdeu a votação.'],
          ['Manter o comércio', 'O capitão falou dos navios, e ninguém lhe deu ouvidos.'],
          ['Facilitar as viagens', 'Há um capitão na cena, mas nenhuma viagem em discussão.'],
        ],
      },
      {
        text: [
          'Belém, 1946. The American soldiers are home again, and the airport is quiet. My uncle works with two engineers from Texas, but they learn Portuguese from him. On Saturdays, everybody on our street walks to the big white [[screen|tela]] in the [[square|praça]]. Now my aunt says “okay” to the cat, and the cat has a new name: Rita. Like the star.',
          source('Memória inventada para este livro.'),
        ],
        q: 'Depois de 1945, o inglês entrou em muitas casas sem professor. Por onde ele entrou nesta?',
        right: [
          'Pelo cinema',
          'A tela branca na praça, a estrela, o “okay”: tudo veio dos filmes.',
        ],
        wrong: [
          ['Pelo exército', 'Os soldados já tinham voltado para casa.'],
          ['Pelo trabalho', 'No trabalho do tio, a lição ia no sentido contrário.'],
          ['Pela escola', 'A família aprende na praça, e aos sábados.'],
          ['Pelo rádio', 'Ele espalhou muitas canções. Aqui, a rua vai ver uma tela.'],
        ],
      },
      {
        text: [
          'It is a [[busy|movimentada]] night at the airport in Manaus. Captain Neves flies to Miami in a big plane. He asks about the [[weather|tempo]] in Portuguese, and the woman in the tower answers in Portuguese: strong [[wind|vento]]. Then Emre calls. He is from Istanbul, and his plane is small. “Good evening,” she says, and she tells him about the same wind.',
          source('Cena escrita para este livro.'),
        ],
        q: 'Por que a mulher da torre passou do português para o inglês?',
        right: [
          'O segundo piloto era estrangeiro',
          'O inglês tem de estar à disposição de quem precisa dele. Neves não precisava.',
        ],
        wrong: [
          ['O segundo voo era internacional', 'O de Neves também era, e correu em português.'],
          ['O vento havia piorado', 'É o mesmo vento nas duas conversas.'],
          ['O avião era menor', 'O tamanho está no texto e não muda a língua de ninguém.'],
          ['O aeroporto estava cheio', 'Estava assim desde o começo, quando ela falava português.'],
        ],
      },
      {
        text: [
          '[[Wales|País de Gales]], 1860. Evan’s father sells [[sheep|ovelhas]] to English farmers and counts in [[Welsh|galês]]. On Sundays the family sings in Welsh. At school, Evan says one Welsh word to a friend. Now he has a piece of [[wood|madeira]] on a [[string|barbante]] around his [[neck|pescoço]]. He can pass it to the next child who speaks Welsh. On Friday, the last one stays after class.',
          source('Cena escrita para este livro, a partir de um costume real.'),
        ],
        q: 'De que modo o inglês foi levado até Evan?',
        right: [
          'Por castigo',
          'A madeira no pescoço, o “Welsh Not”, existiu em escolas do País de Gales no século XIX.',
        ],
        wrong: [
          ['Por comércio', 'O pai vende a ingleses e continua contando em galês.'],
          ['Por religião', 'No domingo, a família canta na língua dela.'],
          ['Por amizade', 'Foi com um amigo que ele falou galês.'],
          ['Por viagem', 'Ninguém sai do lugar. A língua é que chega.'],
        ],
      },
    ],
  },
});
