/*
 * Assembles the lesson that contrasts the Spanish verbs `ser` and `estar`, entirely from literal
 * content, with no computed entries. The reading starts from a misunderstanding in a kitchen,
 * replaces the permanent-versus-temporary rule with "what a thing is" against "how or where it was
 * found", and then applies that idea to a table, a letter and a list. The activities and quiz test
 * the same idea and lean on it in their explanations, so rewording the rule means rereading those
 * too. Whatever `games` yields for `aula4` comes first among the activities, followed by the gap
 * sentences and the matching pairs.
 */
import { callout, figure, heading, list, match, source, table, topic } from '#book/write.ts';
import { aula4 } from './lessons.ts';
import { games, typed } from './pieces.ts';

/**
 * In the gap sentences, the optional fourth element adds a hint and further verbs that also fit:
 * `anda` or `sigue` beside `está`, `será` beside `es`, `queda` beside `está`. The origin sentence
 * names its verb in parentheses instead. The eight matching pairs are four adjectives used with
 * both verbs, so a situation must fit just one sentence: a mango left in the basket until Thursday
 * is unripe, hence `está verde`. In the last quiz item, the listed places use `estar` for things
 * there now; the chairs move to the market after six and the party is at eight, so the market is
 * the answer.
 */
export default topic({
  id: 'aula4',
  title: 'Ser y Estar',
  skills: ['LGG201'],
  reading: [
    '“Genaro, você é um chato, não é?” Foi isso que o cozinheiro ouviu. Estava de braços cruzados diante da panela, à espera do arroz. Elmer quis ser gentil, achou que ele estava entediado e disse: *Genaro, eres aburrido, ¿no?* Um verbo errado, e a tampa da panela voou.',
    callout(
      'En la cocina',
      '—¿Qué dijiste, Elmer?',
      '—[[Perdone que me meta|Desculpe a intromissão.]] —dijo el huésped del cuarto 4—. El chico quiere decir que usted **está** aburrido. No que lo **es**.',
      '—Ah. Eso sí. Este arroz no tiene [[prisa|pressa]].',
    ),
    'O hóspede se chama Crescencio e vem da Guiné Equatorial, um país da África onde o espanhol é língua oficial. A tampa voltou para a panela.',
    heading('Esqueça o “para sempre”'),
    'Talvez você tenha aprendido que **ser** é para o que dura e **estar**, para o que passa. Teste a regra: Malabo *está* numa ilha, e a ilha não vai embora. Crescencio já *foi* jovem, e passou.',
    'Outra ideia funciona melhor. Com *ser*, digo **o que a coisa é**: ponho-a numa gaveta, com etiqueta. Com *estar*, digo **como ou onde a encontrei**.',
    figure('04-verde.svg', {
      alt: 'À esquerda, um limão verde cortado, pronto para usar, com as palavras “es verde”. À direita, um tomate verde e uma seta para um tomate vermelho, com as palavras “está verde”.',
      caption: 'O limão é dessa cor. O tomate ainda não chegou à dele.',
    }),
    table(
      ['Com ser', 'Com estar'],
      ['[[Es lista.|É esperta.]]', '[[Está lista.|Está pronta.]]'],
      [
        '[[Es callado.|É de poucas palavras.]]',
        '[[Está callado.|Está calado, e talvez haja um motivo.]]',
      ],
      ['[[Es rico.|É rico, tem dinheiro.]]', '[[Está rico.|Está gostoso.]]'],
      [
        '[[Es médico.|É médico.]]',
        '[[Está de médico.|Está trabalhando como médico, por um tempo.]]',
      ],
    ),
    heading('Uma carta para Malabo'),
    callout(
      'Cobija, domingo',
      'Querida hija: estoy en Bolivia. La casa **es** vieja, pero **está** nueva: la pintaron el lunes. El mercado está [[cerca|perto]]; el mar, muy [[lejos|longe]]. Mi ventana está [[abierta|aberta]] toda la noche y oigo las ranas.',
      'El cocinero es callado. Hoy, además, está [[enojado|bravo]], porque un chico le dijo una palabra que no era. Pero la sopa está rica. Soy médico, aquí estoy de turista, y nadie está [[enfermo|doente]]. Por la mañana eso me alegra. Por la tarde estoy [[aburrido|entediado]].',
      'La cena es en el patio, a las siete. Son las siete menos dos, y ya estoy listo.',
      'Tu padre, Crescencio',
    ),
    source('Carta escrita para este livro.'),
    'Releia a carta com um lápis. Cada verbo tem o seu trabalho:',
    list(
      'A casa, o mercado e as pessoas **están** num lugar.',
      'O jantar **es** num lugar. Festa, jogo, reunião e aula não ficam parados ali: acontecem.',
      'A hora, o dia e a origem também pedem *ser*: *son las siete, es domingo, soy de Malabo*.',
    ),
    heading('Quem provou diz está'),
    'Compare: *La sopa de maní es rica* e *La sopa está rica*. A primeira frase pode vir de um livro de receitas. A segunda só sai de quem está com a colher na mão. Por isso *estar* aparece tanto em elogios, queixas e surpresas: ele avisa que quem fala **viu, tocou ou provou**.',
    'Genaro perdoou Elmer no jantar. [[Tú estás perdonado. La tapa está rota.|Você está perdoado. A tampa está quebrada.]]',
  ],
  activities: [
    ...games(aula4),
    typed(
      'aula4',
      [
        'Genaro no contesta a nadie: hoy ___ enojado.',
        'está',
        'É como o encontraram hoje.',
        { hint: 'Ser ou estar?', also: ['anda', 'sigue'] },
      ],
      [
        'La cena ___ en el patio, a las siete.',
        'es',
        'O jantar acontece ali. Só os pratos “están” no pátio.',
        { hint: 'Ser ou estar?', also: ['será'] },
      ],
      [
        'Malabo ___ en una isla.',
        'está',
        'Lugar de cidade, por mais que dure.',
        { hint: 'Ser ou estar?', also: ['queda'] },
      ],
      ['Las maletas ya ___ listas: podemos salir.', 'están', 'Prontas, e são várias.'],
      [
        '—¿De dónde ___ ustedes? —De Guinea Ecuatorial. (ser)',
        'son',
        'A origem é uma etiqueta, e “ustedes” pede o plural.',
      ],
    ),
    match('aula4', {
      title: '🏷️ Um adjetivo, dois verbos',
      instruction: 'Junte cada frase à situação em que alguém a diria.',
      pairs: [
        ['La profesora es aburrida.', 'Metade da turma já dormiu.'],
        ['La profesora está aburrida.', 'Ela corrige a prova de número quarenta.'],
        ['El mango es verde.', 'Desta espécie, nenhum fica amarelo.'],
        ['El mango está verde.', 'Deixe na cesta até quinta.'],
        ['Mi tía es viva.', 'Ninguém a engana no troco.'],
        ['Mi tía está viva.', 'O barco virou, e ela telefonou da margem.'],
        ['El abrigo es nuevo.', 'Ainda tem a etiqueta da loja.'],
        ['El abrigo está nuevo.', 'Foi da avó, e parece de ontem.'],
      ],
    }),
  ],
  questions: [
    {
      ask: 'Uma viajante inventada escreve um cartão-postal em espanhol: seis frases, três com “ser” e três com “estar”. Quem lê deve descobrir que chove muito, sem que a palavra chuva apareça.',
      hint: 'Para contar que faz frio, serviria: “La playa es linda. El helado está entero desde ayer”. Pense no que a chuva faz com sapatos, ruas e cachorros. Esse é o trabalho do “estar”.',
    },
    {
      ask: 'Um colega resume: “ser é para sempre, estar é por um tempo”. Ache dois exemplos que não estejam na aula e o desmintam. Depois escreva para ele um resumo melhor.',
      hint: 'Um relógio quebrado pode “estar roto” durante cem anos. Procure também do outro lado: o que alguém “é” só por uma hora, num jogo ou numa fila?',
    },
    {
      ask: 'Crescencio estuda português e tropeçou no verbo ficar: “a farmácia fica longe”, “ela ficou triste”, “fique aqui”. Explique a ele o que muda de uma frase para outra.',
      hint: 'Com “dar”, você separaria “deu um livro”, “deu certo” e “dá para ir a pé”. Troque o verbo por outro, em cada frase, e veja qual troca funciona. Onde “estar” serve?',
    },
  ],
  quiz: {
    questions: [
      {
        text: [
          'Doña Obdulia dice que el pescado de los viernes es famoso en toda la provincia. El menú lo llama «delicia del río». Mi primo lo pide siempre. Yo nunca: es caro, y prefiero el pollo. Pero hoy no había pollo. ¿La verdad? Está salado.',
          'Bonifacio',
          source('Opinião de cliente escrita para este livro.'),
        ],
        q: 'Em que se apoia a última frase de Bonifacio?',
        right: ['no que ele provou', 'Sem frango, restou o peixe. E “está” é de quem comeu.'],
        wrong: [
          ['no que ouviu de uma vizinha', 'Doña Obdulia fala da fama do peixe, e fala bem.'],
          ['no que leu no cardápio', 'O cardápio promete uma delícia.'],
          ['no que o primo lhe contou', 'O primo pede o peixe sempre: não deve achar ruim.'],
          [
            'no que já sabia do preço',
            'O preço explica por que ele não pedia. Salgado é outra coisa.',
          ],
        ],
      },
      {
        q: 'Complete: “Pregunté por la directora. Me dijeron que ___ de viaje y que la reunión es mañana”.',
        right: ['está', 'É onde e como ela se encontra agora: viajando.'],
        wrong: [
          ['es', 'Serve para a reunião, que acontece. A diretora não é um tipo de viagem.'],
          ['son', 'Foram vários os que responderam, mas de quem falavam?'],
          ['están', 'O verbo serve; a pessoa, não. Quantas diretoras há?'],
          ['hay', 'Diz que alguma coisa existe. Aqui já se sabe de quem se fala.'],
        ],
      },
      {
        text: [
          'La bicicleta de Ubaldo es vieja: era de su padre. Toda la semana estuvo dentro del taller, con la puerta cerrada. Algunos pensaron que ya tenía otro dueño. Hoy está en la calle, al sol. «¡Está nueva!», gritó Nieves. Ubaldo sonrió. Tenía pintura hasta en las orejas.',
          source('Relato escrito para este livro.'),
        ],
        q: 'O que aconteceu com a bicicleta?',
        right: [
          'Foi restaurada.',
          'Continua velha, e parece nova: a tinta nas orelhas dele conta o resto.',
        ],
        wrong: [
          ['Foi trocada por outra.', 'Seria o caso com “es nueva”. Nieves usou outro verbo.'],
          ['Foi vendida.', 'Alguns pensaram isso, porque não a viam.'],
          ['Foi guardada sem uso.', 'Atrás da porta fechada alguém trabalhava.'],
          ['Foi emprestada.', 'Ela não saiu da oficina até hoje.'],
        ],
      },
      {
        text: [
          'El lunes estaba de chofer en el bus de su primo. El jueves, de cocinero en una boda. Este mes está de guía, porque hay turistas. «¿Y usted qué es?», le pregunté. No contestó. Miró la [[venda|faixa, curativo]] de mi brazo, movió la cabeza y me la puso otra vez, en un minuto y sin dolor.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Ao que tudo indica, qual é a profissão desse homem?',
        right: [
          'enfermeiro',
          'Os outros trabalhos vêm com “estar de”. A resposta ao “qué es” foi dada com as mãos.',
        ],
        wrong: [
          ['motorista', 'Ele “estaba de chofer”: ajudava o primo.'],
          ['cozinheiro', 'Foi por um dia, num casamento.'],
          ['guia', 'É o trabalho deste mês. “Está de guía” diz que ele veio de outro.'],
          ['professor', 'Ele mostra que sabe fazer, mas não ensina nada a ninguém.'],
        ],
      },
      {
        text: [
          'Vecinos: las sillas están en la escuela, y la banda está en la plaza, ensayando. El pastel está en casa de Rufina; los platos, en el hospedaje. El mercado cierra a las seis: barremos entre todos y llevamos las sillas allí. La fiesta es a las ocho. ¡Está todo listo!',
          source('Aviso escrito para este livro.'),
        ],
        q: 'Onde vai ser a festa?',
        right: ['no mercado', 'Ele fecha às seis, e é para lá que as cadeiras vão antes das oito.'],
        wrong: [
          ['na escola', 'As cadeiras “están” ali agora. Para onde vão?'],
          ['na praça', 'É onde a banda ensaia. O ensaio ainda não é a festa.'],
          ['na casa de Rufina', 'Ela só guarda o bolo.'],
          ['no hospedaje', 'De lá vêm os pratos. A festa é onde tudo se junta.'],
        ],
      },
    ],
  },
});
