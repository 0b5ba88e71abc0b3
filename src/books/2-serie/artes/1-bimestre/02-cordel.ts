/*
 * Builds a lesson on cordel, the printed verse of the Brazilian Northeast, and on its six-line
 * stanza. The reading shows a sample stanza, takes its rhyme and metre apart, and goes on to
 * authorship and to how a living tradition is protected. The activity gives pupils a second stanza
 * with its lines mixed up, and the first question asks them to write one of their own. The
 * explanation, the figure and the activity depend on the same rhyme scheme, ABCBDB, so a change to
 * the scheme in one place has to reach the others.
 */
import { callout, figure, heading, order, source, topic, verse } from '#book/write.ts';

export default topic({
  id: 'b1t2',
  title: 'O Cordel e a Sextilha',
  skills: ['EM13LGG601', 'EM13LGG604'],

  reading: [
    'Sábado cedo, na feira de Caruaru, em Pernambuco, um homem canta o começo de uma história. A moça fugiu, o pai selou o cavalo, o padre escondeu os noivos no sino… Aí ele para, tira o chapéu e bebe um gole de água. O fim está no folheto, que custa menos do que um pastel.',
    'O truque é velho, e funciona.',
    'O que ele vende é **literatura de cordel**: histórias em verso, impressas num livrinho barato de poucas folhas. O nome veio de Portugal, onde os livrinhos ficavam pendurados em barbantes. No Nordeste, muitos poetas sempre disseram apenas **folheto**. O paraibano Leandro Gomes de Barros foi um dos primeiros a viver de escrever, imprimir e vender os seus, mais de cem anos atrás.',

    heading('Seis linhas para andar depressa'),
    'Quem ouve de pé, com a sacola no braço, precisa de um verso que não se perca. A forma mais usada no cordel é a **sextilha**:',
    verse(
      'Cheguei na feira sem nada,',
      'só com fome e com vontade;',
      'escutei na banca um verso,',
      'comprei dele só metade:',
      'o resto o poeta guarda',
      'pra me matar de saudade.',
    ),
    source('Versos escritos para este livro.'),
    'São seis versos. O segundo, o quarto e o sexto rimam; os outros ficam soltos. Se cada som final ganhar uma letra, o **esquema de rimas** é ABCBDB.',
    figure('02-sextilha.svg', {
      alt: 'Seis linhas, uma sob a outra, terminam nas letras A, B, C, B, D e B. Um barbante vermelho amarra os três B, que estão na segunda, na quarta e na sexta linha.',
      caption: 'O barbante amarra a segunda, a quarta e a sexta.',
    }),
    'Agora bata as sílabas na mesa: *che-guei-na-fei-ra-sem-na*. São sete. A conta para na última sílaba forte, e o que sobra depois dela não entra. Essa medida, a **redondilha maior**, é também a de muita cantiga de roda, e por isso o cordel já chega ao ouvido com jeito de conhecido.',

    heading('O poeta que não existia'),
    'Em 1938 saiu um folheto chamado *O violino do diabo*. Assinava um certo Altino Alagoano. Quem escreveu foi Maria das Neves Batista Pimentel, filha de um poeta que era também editor. Naquele tempo, cordel passava por serviço de homem, e um nome de homem na capa vendia mais. Hoje muitas mulheres assinam os seus, e uma parte das histórias mudou de herói.',

    heading('Como se guarda uma voz'),
    'Um sobrado antigo pode ser **tombado**: ninguém o derruba nem o reforma sem autorização. E uma arte que muda de boca em boca? Se ela ficar parada, morre.',
    'Para isso existe o **registro** do **patrimônio imaterial**, aquele que não se pega com a mão: saberes, festas, jeitos de cantar. Em 2018, o Iphan, o instituto federal que cuida do patrimônio, registrou a literatura de cordel como patrimônio cultural do Brasil. O governo reconhece o valor dela, documenta como é feita e assume o compromisso de apoiar quem a mantém viva. A própria feira de Caruaru tem seu registro desde 2006.',
    callout(
      'No Acre',
      'Muitos nordestinos que vieram cortar seringa traziam folhetos na mala, e outros traziam os versos na cabeça. Pergunte aos mais velhos da sua rua se alguém ainda sabe um pedaço de cor. Anote como a pessoa disser, sem corrigir.',
    ),
  ],

  activities: [
    order('sextilha', {
      title: 'A sextilha caiu no chão',
      instruction:
        'O vento levou o barbante e misturou os versos. Toque em duas linhas para trocá-las de lugar. As letras mostram as rimas.',
      form: 'swap',
      items: [
        'Primeiro nasce a história, *(A)*',
        'contada de coração; *(B)*',
        'depois a faca na tábua *(C)*',
        'abre a boca do dragão; *(B)*',
        'no fim, o folheto pronto *(D)*',
        'vai balançar no cordão. *(B)*',
      ],
      words: {
        right: '🎉 Perfeito! Você organizou o verso corretamente!',
        wrong: '❌ Ainda não está certo. Tente de novo!',
      },
      mascot: {
        right: 'ARRASOU! Organizou a sextilha direitinho! Poeta nato(a)! 🎵',
        wrong: 'Quase! Presta atenção no esquema de rimas: B rima nas linhas 2, 4 e 6! 📜',
      },
    }),
  ],

  questions: [
    {
      ask: 'Escreva uma sextilha sobre uma coisa pequena que aconteceu hoje.',
      hint: 'Comece pelo fim das linhas. Ache três palavras que rimem e que caibam no assunto: para um cachorro que entrou na sala, “portão”, “lição” e “confusão” já contam meia história. Ponha cada uma no fim do segundo, do quarto e do sexto verso e só então preencha o resto, batendo as sílabas na mesa.',
    },
    {
      ask: 'O vendedor para de cantar na melhor parte. Onde mais você encontra esse truque, e por que ele funciona com você?',
      hint: 'Lembre-se da última vez em que disse “só mais um”. Era um episódio, uma fase de jogo, uma fofoca no recreio? Procure o instante exato em que a história foi cortada. O que você já sabia nesse ponto, e qual era a única coisa que faltava saber?',
    },
    {
      ask: 'Que festa, saber ou comida do seu município merecia um registro de patrimônio imaterial? Quem teria de ser ouvido primeiro?',
      hint: 'Pense em alguma coisa que as pessoas fazem, e não em uma construção. Em Bom Despacho, Minas Gerais, alguém talvez lembrasse os tambores da festa do Reinado. Depois imagine que o técnico do Iphan chegou e só tem uma tarde. Em que casa você bateria, e que pergunta ele não saberia fazer sozinho?',
    },
  ],
});
