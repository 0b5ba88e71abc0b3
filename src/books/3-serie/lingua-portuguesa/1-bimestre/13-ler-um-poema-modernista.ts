/*
 * Builds a lesson on reading modernist poems as one nested data literal and hands it to `topic`,
 * whose result is the module's default export. The reading names a device, shows it at work and
 * moves on; the activities then ask for the same terms again. Two poems imported from `poems.ts`
 * are combined here with notes written for this lesson, while the quiz brings its own short
 * verses. All builder calls run once, when the module is loaded, and their results sit in the
 * arrays in the order written, so moving an entry moves it in the lesson's sequence.
 */
import { callout, figure, heading, quiz, source, table, topic, verse } from '#book/write.ts';
import { lenses } from './pieces.ts';
import { boasManeiras, elevador } from './poems.ts';

/**
 * Each argument of `verse` is one line of the poem, and that split carries meaning: 'Ninguém se
 * olha. Subimos' must end before 'devagarinhamente…', because the prose around it explains the
 * pause at that break. In `lenses`, `notes` comes after the spread, so it wins over any `notes`
 * the imported poem may hold, and the spread leaves the imported object unchanged. Both poems use
 * the same five note keys, and the instruction says "cinco", so a new lens means editing both
 * poems and that sentence. In the quiz, `right` pairs the answer with its explanation, while each
 * `wrong` entry holds just an option.
 */
export default topic({
  id: 'c13',
  title: 'Ler um poema modernista',
  skills: ['EM13LP01'],

  reading: [
    'Dois segundos de silêncio. No rádio, isso é defeito. O telefone do estúdio tocou na hora: “A estação caiu?” Não tinha caído. Jussara lia no ar o poema do elevador e só parou onde o verso para:',
    verse('Ninguém se olha. Subimos', 'devagarinhamente…'),
    'A frase ia pela metade, e o verso já tinha acabado. Esse salto de uma linha para a outra se chama **enjambement**. O leitor espera pela palavra como quem espera pelo andar.',
    figure('13-elevador.svg', {
      alt: 'Um elevador com quatro pessoas: um homem de gravata, uma mulher de véu, alguém escondido atrás de um sanduíche e um rapaz de chapéu de palha. Entre o rapaz e os outros há um mar com ondas e um barquinho.',
      caption: 'Quarenta centímetros, medidos pelo poema.',
    }),

    heading('A voz que sobe'),
    'Quem está no elevador é o **eu lírico**, e não o poeta, que talvez nem tenha saído do térreo. Essa voz precisou de uma palavra mais lenta do que *devagar* e a inventou. Um **neologismo** não é enfeite: este demora na boca o que o elevador demora no poço.',

    heading('Elogiar para acusar'),
    'No outro poema, o título promete “Boas maneiras”, e só a cozinheira as tem. Dizer uma coisa para que se entenda a contrária é fazer **ironia**. Já a **paródia** imita um texto ou um jeito de escrever, para rir dele ou com ele.',
    'Em *Macunaíma* (1928), Mário de Andrade usa as duas. O herói nasce no fundo do mato, perde um amuleto e vai buscá-lo em São Paulo, nas mãos de um gigante que é também comerciante. Na cidade, já não sabe quem manda, se a gente ou as máquinas. Então escreve às guerreiras que deixou na floresta. A carta sai num português empolado e cheio de tropeços: é uma paródia dos doutores, que escreviam difícil para parecer sábios.',
    'O livro ama o país e zomba dele na mesma frase. Isso é **nacionalismo crítico**. Mário partiu de narrativas indígenas da região do monte Roraima. Hoje, artistas de lá as contam em seu próprio nome: Jaider Esbell, do povo Macuxi, chamava Makunaima de avô.',

    heading('Dois Andrades'),
    table(
      ['🎹 Mário de Andrade', '✂️ Oswald de Andrade'],
      ['ensinava piano', 'trabalhava em jornal'],
      ['viajou para ouvir cantigas do Norte e do Nordeste', 'ia e vinha da Europa'],
      ['verso longo, cheio de vozes', 'verso curto, quase um bilhete'],
      ['pesquisava e depois inventava', 'recortava textos antigos e os virava do avesso'],
      ['ri e fica triste', 'ri e sai correndo'],
      ['*Macunaíma* (1928)', '*Pau-Brasil* (1925)'],
    ),
    'Não eram parentes. Foram amigos até 1929 e nunca fizeram as pazes.',
    callout(
      'Estrague um poema',
      'Copie “Elevador” em linha corrida, como se fosse notícia, e leia as duas versões em voz alta. Onde foi parar o oceano?',
    ),
  ],

  activities: [
    lenses('c13', {
      title: 'O laboratório',
      instruction:
        'Os dois poemas voltaram, e agora as lentes são cinco. Comece pela que você escolheria por último.',
      texts: [
        {
          ...boasManeiras,
          notes: {
            Ironia:
              'O título cumprimenta a sala, e quem se comportou bem foi a cozinha. Os donos da casa sabem agradecer em duas línguas e não o fizeram em nenhuma.',
            Forma:
              'Sem vírgula nem ponto, os dois mundos se encostam. O *merci* mal acaba, e a cozinha já começa. Entre eles não há porta, só um fim de verso.',
            Tema: 'Quem aprende a ser gentil e quem precisa ser. O poema põe os dois sob o mesmo telhado e espera.',
            Crítica:
              'Nenhum patrão aparece, e ninguém é acusado. “Ninguém pagou” deixa o culpado sem nome, exatamente como ele gosta.',
            Brasil:
              'O país que quer ser Paris almoça o que Felícia cozinhou. Rir dele é um jeito de apresentar a conta.',
          },
        },
        {
          ...elevador,
          notes: {
            Ironia:
              'Ele desce no andar errado para escapar daquele silêncio e conta isso entre parênteses, como se fosse um detalhe. É a confissão do poema.',
            Forma:
              '“Subimos” fica pendurado na ponta do verso. O elevador vai para cima, e os seus olhos, para baixo. Por um instante, o poema anda nos dois sentidos.',
            Tema: 'O que estranha quem vem de longe. Os outros três já se acostumaram a não se ver, e é por isso que ele os vê tão bem.',
            Crítica:
              'A máquina aproxima os corpos e dispensa o cumprimento. O poema não manda desligá-la. Queria apenas um bom-dia.',
            Brasil:
              'A terra “sem andares” e o prédio novo viajam na mesma caixa. Um país inteiro cabia ali, e um lado não falava com o outro.',
          },
        },
      ],
    }),
    quiz('quizlit13', {
      title: 'Recursos do poema modernista',
      inSteps: true,
      questions: [
        {
          text: [
            verse(
              'Obrigado, vizinho,',
              'pelo trombone das seis.',
              'Eu já dormia em excesso.',
              'Amanhã, trombone-me',
              'de novo às cinco.',
            ),
            source('Versos escritos para este livro.'),
          ],
          q: 'O recurso que sustenta esses versos do começo ao fim é',
          right: [
            'a ironia',
            'Ninguém agradece por acordar às seis: do “obrigado” ao “de novo”, ele diz o contrário do que quer. “Trombone-me” é mesmo uma palavra inventada, e tem graça, mas dura uma linha.',
          ],
          wrong: [['o neologismo'], ['a paródia'], ['o enjambement']],
        },
        {
          text: [
            verse(
              'Tio Zulmiro morreu',
              'e deixou tudo',
              'para depois.',
              'O telhado, as contas,',
              'a carta da irmã',
              'ainda esperam.',
            ),
            source('Versos escritos para este livro.'),
          ],
          q: 'O corte depois de “deixou tudo” leva o leitor a',
          right: [
            'supor uma herança',
            'Com o verso parado ali, parece que alguém vai ficar rico. A linha seguinte corrige: o tio adiava as coisas. A falta que ele faz só aparece no fim, com a carta.',
          ],
          wrong: [['sentir uma ausência'], ['temer um segredo'], ['prever uma briga']],
        },
        {
          text: [
            verse(
              'Na terça, Creusa já sabadeia:',
              'canta na máquina de costura,',
              'risca um dia da folhinha,',
              'prova a fita do vestido',
              'e fura o dedo.',
            ),
            source('Versos escritos para este livro.'),
          ],
          q: 'O neologismo “sabadear” dá nome a',
          right: [
            'esperar pelo sábado',
            'Ainda é terça, e ela já conta os dias e experimenta a fita. Creusa canta enquanto trabalha, é verdade, mas a canção também está com a cabeça na festa.',
          ],
          wrong: [['trabalhar aos sábados'], ['cantar no trabalho'], ['confundir os dias']],
        },
        {
          text: [
            verse(
              'Troco madrugada em bom estado,',
              'com estrelas, salve, salve,',
              'por um domingo de sombra.',
              'Rogo pressa. Amém.',
              'Tratar na rede com Leonel.',
            ),
            source('Versos escritos para este livro.'),
          ],
          q: 'Esses versos são uma paródia de',
          right: [
            'um anúncio',
            'O que se troca, em que estado, com quem falar: é a forma de um classificado. O “salve, salve” veio de um hino, e o “amém”, de uma oração, mas estão ali de passagem.',
          ],
          wrong: [['uma receita'], ['uma oração'], ['um hino']],
        },
        {
          text: [
            verse(
              'Meu país não tem neve nem duque.',
              'Chega atrasado à própria festa,',
              'perde o discurso',
              'e dança melhor que os convidados.',
              'Em Paris me pediram o passo.',
              'Cobrei.',
            ),
            source('Versos escritos para este livro.'),
          ],
          q: 'Diante do seu país, o eu lírico se mostra',
          right: [
            'orgulhoso',
            'A lista de faltas parece vergonha, até a dança mudar a conta. Em Paris, ele não sente saudade nem pede desculpas: cobra.',
          ],
          wrong: [['indignado'], ['saudoso'], ['envergonhado']],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escreva um poema de quatro versos em que uma quebra de linha engane o leitor.',
      hint: 'Procure uma frase que pareça pronta antes da hora. “O juiz perdeu / o apito” começa como tragédia e acaba num bolso furado. Escreva a frase inteira e corte-a em três lugares diferentes. Qual dos cortes faz alguém levantar a sobrancelha?',
    },
    {
      ask: 'Invente uma palavra para um sentimento que ainda não tem nome. Ponha-a num verso, sem explicar.',
      hint: 'Use pedaços que já existem: “domingueza” poderia ser a tristeza das seis da tarde de domingo. Cerque a palavra de pistas, como uma janela, uma hora, um barulho. Depois leia o verso a alguém. Se a pessoa entender sem perguntar, a palavra nasceu.',
    },
  ],
});
