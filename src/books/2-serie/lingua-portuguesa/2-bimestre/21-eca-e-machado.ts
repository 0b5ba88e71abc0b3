/*
 * Builds and default-exports a lesson comparing two realist novelists, Eça de Queirós and Machado
 * de Assis, by where each places the narrator. One image carries the argument: a lantern over the
 * whole house for Eça, a lantern held by a resident for Machado. The figure introduces it, the two
 * headings reuse it in the same order, and the table condenses the contrast after both novels have
 * been told. The sorting activity then asks for the same distinction in invented sentences, and
 * the last question has the student write both kinds of narration about a missing cake.
 */
import { callout, figure, heading, sortZones, table, topic } from '#book/write.ts';

/**
 * The first row of the table names the columns, and the rows below keep Eça on the left and
 * Machado on the right; swapping cells in one row would credit the wrong author. In sortZones
 * there is no separate answer field: the zone that lists a sentence is its answer. The line about
 * seeing whom a sleeping woman dreamt of sits under the narrator, because nobody could see that,
 * which is the test the Dom Casmurro callout teaches with its pencil marks. The reading leaves
 * Capitu's guilt undecided, and the first question depends on this, so wording that settles it
 * would undo both.
 */
export default topic({
  id: 'c21',
  title: 'Dois realistas e um oceano',

  reading: [
    'Em abril de 1878, o romance do momento no Rio de Janeiro vinha de Portugal: *O primo Basílio*. Um crítico que assinava Eleazar o desmontou peça por peça. A protagonista, dizia, era um fantoche. Aconteciam-lhe coisas, e dentro dela não acontecia nada.',
    'Eleazar era Machado de Assis. O autor do romance, Eça de Queirós, respondeu da Inglaterra com uma carta gentil. Nunca se encontraram. Tinham, no entanto, uma boa briga em comum: para que serve olhar as pessoas de perto?',
    figure('21-duas-lanternas.svg', {
      alt: 'A mesma casa de quatro janelas, à noite, duas vezes. Na primeira, uma lanterna pendurada sobre o telhado ilumina todas, e em cada uma se vê alguém. Na segunda, só uma janela está clara: nela, um homem segura a lanterna e aponta a luz para a janela vizinha, onde se vê metade de um rosto de mulher.',
      caption: 'Quem está com a lanterna? O que ela deixa no escuro?',
    }),

    heading('Eça acende a casa inteira'),
    '*O crime do padre Amaro* saiu em 1875 e levou o Realismo, que já andava pela França, ao romance português. Amaro se fez padre porque uma marquesa decidiu assim. Em Leiria, hospeda-se na casa de Amélia, e os dois se amam às escondidas. Ela engravida. Quem poderia ajudar ajuda a esconder. No fim, Amélia e a criança estão mortas, e ele segue a carreira.',
    'Na última cena, três senhores elogiam a paz e a prosperidade do país. Em volta deles, a praça é pobre e tem sono. O narrador não comenta: deixa o elogio ao lado da praça. É a **ironia** a serviço da **crítica social**. O crime do título tem muitos sócios.',

    heading('Machado entrega a lanterna a um morador'),
    'Em *Dom Casmurro* (1899), quem conta é Bento Santiago, velho, sozinho e advogado. Amou Capitu desde menino e se casou com ela. Com o tempo, achou o filho parecido com Escobar, o melhor amigo. Dessa semelhança fez uma sentença. Capitu foi mandada para a Europa e morreu lá.',
    'Traiu? Tudo o que sabemos dela passou pela boca de quem a acusa. O romance é um processo em que a defesa não fala. Machado deixou duas leituras de pé e não derrubou nenhuma. Isso é **ambiguidade**.',
    table(
      ['Eça, em 1875', 'Machado, em 1899'],
      ['Narrador em terceira pessoa, de fora', 'Narrador em primeira pessoa, de dentro'],
      ['Acusa uma cidade', 'Acusa a mulher'],
      ['O leitor se indigna', 'O leitor desconfia'],
    ),
    callout(
      'Ao abrir *Dom Casmurro*',
      'Ponha um risquinho a lápis cada vez que Bento disser o que Capitu pensava. Como ele soube?',
    ),
  ],

  activities: [
    sortZones('c21', {
      title: 'De quem se desconfia?',
      instruction:
        'São frases escritas para este livro, à maneira dos dois. Toque numa e, depois, no seu grupo.',
      zones: [
        {
          emoji: '🏘️',
          label: 'Da cidade que o narrador mostra',
          items: [
            '“A vila fechou as janelas, para espiar melhor.”',
            '“Todos sabiam, e às sete foram todos à missa.”',
            '“O doutor tratava os ricos em casa e os pobres por acenos.”',
          ],
        },
        {
          emoji: '🕯️',
          label: 'Do narrador que fala',
          items: [
            '“Não tenho ciúmes. Contei os passos dela por amor à matemática.”',
            '“Ele elogiou a nossa sopa. Ninguém elogia uma sopa à toa.”',
            '“Ela dormia, e eu via muito bem com quem sonhava.”',
          ],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Capitu recebe uma folha em branco. Escreva as cinco primeiras linhas, sem dizer se Bento tinha razão.',
      hint: 'A mulher de um capitão famoso deixou um diário. Começava assim: “Ele escreve que o mar estava bravo. Eu lembro que estava salgado”. Não havia defesa nem acusação, e já era outra viagem. Escolha um objeto que Bento não notaria. O que ele significava para ela?',
    },
    {
      ask: 'Sumiu um bolo. Conte o caso duas vezes: numa, a festa inteira parece culpada; na outra, só desconfiamos de quem conta.',
      hint: 'Com um guarda-chuva, a primeira versão teria oito convidados secos e um temporal. Na segunda, alguém diria: “Eu nem gosto de guarda-chuva azul, de cabo de madeira, com um arranhão perto da ponta”. Na primeira, distribua as pistas. Na segunda, deixe o narrador saber demais.',
    },
  ],
});
