/*
 * Composes a lesson on presenting oneself, built from two descriptions of the same invented girl
 * written for different readers. The reading compares what was kept and what was dropped, draws
 * from that the idea of evidence, and then carries the same facts into a one-minute video script.
 * The match activity extends the idea by pairing claimed qualities with facts that show them.
 * Because later passages point back to details in the two profiles, the texts work as one set of
 * linked data, handed to topic in a single literal and exported by default.
 */
import { callout, figure, heading, match, source, topic } from '#book/write.ts';

/**
 * Several numbers have to agree. The résumé gives 23 fans and 9 bicycles, and the video script
 * says 32 repairs, which is 23 + 9. The script's ranges run 0–8, 8–20, 20–45 and 45–60 without
 * gaps, filling the promised minute; the name is first spoken in the second range, hence the prose
 * saying it waits eight seconds. The words “dedicada” and “responsável” must stay out of the
 * résumé, since the reader is told they are not there. The fan sits in both trays of the figure
 * because both profiles mention it. Each fact in match should fit one quality only.
 */
export default topic({
  id: 'c09',
  title: 'Duas vezes a mesma pessoa',
  skills: ['EM13LP19'],

  reading: [
    'Ariane tem 17 anos e existe só neste livro. Numa segunda-feira, precisou se apresentar duas vezes.',
    callout(
      'Para a página dos vizinhos',
      'Ari, 17. Conserto ventilador reclamando do calor. Tenho um pote com onze parafusos que sobraram, e nenhum aparelho sentiu falta. Se a sua bicicleta faz *nheque*, eu ouço daqui. Torço para o time que estiver perdendo, o que me dá trabalho o ano inteiro. Às sextas, procuro gente para o dominó. Minha avó também joga e avisa: não deixa criança ganhar. Traga cadeira.',
    ),
    callout(
      'Para a vaga de aprendiz na oficina',
      'Ariane Teles, 17 anos, 2ª série do ensino médio, turno da manhã. Nos últimos doze meses, consertei 23 ventiladores e 9 bicicletas de vizinhos. Anoto cada caso num caderno: defeito, peça trocada, tempo gasto. Quatro aparelhos voltaram. Desde então, deixo cada um ligado por uma hora antes de devolver, e nenhum voltou mais. Leio esquemas elétricos simples e sei explicar o conserto a quem não entende de motor. Procuro uma vaga à tarde, para aprender a enrolar motores.',
    ),
    source('Perfis escritos para este livro.'),
    'Os dois são **autodescrições**, e nos dois ela diz a verdade. O primeiro é um **perfil** de rede. O segundo é o resumo de um **currículo**. Entre um e outro mudou a **situação** (quem lê, e onde) e mudou o **objetivo** (o que Ariane quer que essa pessoa faça).',
    figure('09-gaveta.svg', {
      alt: 'Duas bandejas. Na que diz “vizinhos” há uma pedra de dominó, um pote de parafusos e um ventilador. Na que diz “oficina” há um caderno, uma chave de fenda e o mesmo ventilador.',
      caption: 'A gaveta é uma só. O que entrou nas duas bandejas?',
    }),
    'O dominó não envergonha ninguém. Saiu porque não ajuda a dona da oficina a escolher. Os quatro aparelhos que voltaram, esses ficaram. Por quê?',

    heading('Mostrar em vez de garantir'),
    'Procure no segundo texto as palavras “dedicada” e “responsável”. Não estão lá. Está o caderno. O fato que deixa o leitor chegar sozinho a uma qualidade é uma **evidência**. Os quatro aparelhos também são: mostram alguém que errou, mudou o método e mediu de novo.',
    callout(
      'O teste do nome coberto',
      'Tape o nome no alto do currículo. A frase “sou esforçada e gosto de aprender” poderia ser de outra pessoa? De milhares. Então ela ainda não apresentou ninguém.',
    ),

    heading('Um minuto, e nenhum rosto'),
    'A oficina aceitava também um **videocurrículo**. Ariane escreveu antes o roteiro:',
    callout(
      'Nheque',
      '**0 a 8 segundos.** Tela preta. *Nheque, nheque, nheque.* Voz: “É o pedal esquerdo”.',
      '**8 a 20.** Mãos giram uma chave. O pedal roda, calado. Voz: “Meu nome é Ariane, e procuro uma vaga de aprendiz”.',
      '**20 a 45.** O caderno, página por página. Voz: “São 32 consertos. Este aqui deu errado duas vezes. Veja o que mudei na terceira”.',
      '**45 a 60.** A roda ainda gira. Voz: “Em três meses, quero enrolar um motor sozinha. O telefone da escola está na tela”. Fica o som da roda, até parar.',
    ),
    source('Roteiro escrito para este livro.'),
    'O melhor momento abre o vídeo, e o nome espera oito segundos. Quem recebe cinquenta vídeos talvez não chegue ao fim do seu. E repare no que não se vê: rosto, casa, documento. Para mostrar um trabalho bastam as mãos e a voz.',
  ],

  activities: [
    match('c09', {
      title: 'Prove',
      instruction:
        'Toque numa qualidade e, depois, no fato que a mostra. Quem fala aqui é gente inventada.',
      pairs: [
        ['“Sou organizado.”', 'Cada parafuso que tiro vai para um copo com o nome do aparelho.'],
        ['“Sou pontual.”', 'No ano passado, abri a quadra às seis, todos os sábados.'],
        ['“Tenho paciência.”', 'Ensinei meu avô a mandar mensagem de voz. Levamos onze tardes.'],
        ['“Sou criativa.”', 'Faltou cola no cenário, e prendi a lua com um elástico de cabelo.'],
        [
          '“Sei cuidar de dinheiro.”',
          'Fechei as contas da rifa. Sobrou um real, e achei de quem era.',
        ],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Invente uma pessoa de oitenta anos e apresente-a duas vezes: a um grupo de baile e a um médico novo.',
      hint: 'Um pescador de setenta anos diria ao coral que canta grave e conhece modinhas. Ao comprador de peixe, diria a que horas volta com o barco. Faça antes uma lista de dez fatos sobre a sua pessoa. Quantos servem aos dois leitores?',
    },
    {
      ask: 'Escolha um personagem de que você gosta e troque três adjetivos dele por três fatos.',
      hint: 'Em vez de “teimosa”, uma avó pode “regar há dois anos um cacto de plástico”. Leia os fatos a alguém sem dizer os adjetivos. Se a pessoa adivinhar outro, talvez o fato conte mais do que você pensava.',
    },
  ],
});
