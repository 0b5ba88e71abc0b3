/*
 * Builds one lesson on reporting local news and exports it as the value returned by a single topic
 * call made when the module loads. The reading, with its callouts, headings and steps, supplies
 * the story that the activities and the open questions then draw on. The activity helpers take the
 * topic id 't8' as first argument, while the quiz carries its own id, 'qzT8'. Each quiz item
 * brings its own text, so it can be answered without the reading, and pairs one right answer with
 * four wrong ones, each answer followed by the remark that explains it.
 */
import { callout, heading, source, steps, table, topic } from '#book/write.ts';
import { complete, pairs, reread, statements } from './pieces.ts';

/**
 * Figures recur across texts, so change them together. 1 March 1999 to 29 February 2000 is 366
 * days, and 3 loaves × 366 = 1.098, repeated in the callout and in a statement. In the watchmaker
 * item, 1950 must clash: 25 in 1980 and 70 in 2025 both give 1955, while 1980 to 2025 gives the
 * shop's 45. In the circus item, readers on Friday 12 take “anteontem” as Wednesday 10, but the
 * arrival is Tuesday 9. The first two reread entries repeat this topic's heading texts word for
 * word, so renaming a heading means editing both places.
 */
export default topic({
  id: 't8',
  title: 'A esquina também é notícia',
  skills: ['EM13LP39'],

  reading: [
    callout(
      'Caderno de Elói, quarta-feira, fila da padaria',
      'Hamilton ganhou na loteria!!',
      'Pagou pão p/ todo mundo??',
      'Penha (dona) chorou',
      '1.0☕8 pães',
      'desde 199☕',
    ),
    'As manchas são de café. Elói queria publicar assim mesmo. “Quem te contou?”, perguntou Hortência. “A fila”, disse ele. A fila não assina.',

    heading('Da pauta à página'),
    steps(
      '**Duas horas: a pauta.** Do caderno só sobreviveu uma pergunta: o que Hamilton pagou?',
      '**Duas e meia: a apuração.** Elói foi à casa dele. Não havia loteria. Em 1999, sem trabalho, Hamilton levava pão fiado. Agora tinha vendido a moto e pagado a conta.',
      '**Três e meia: a checagem.** Penha abriu a caderneta: três pães por dia, de 1º de março de 1999 a 29 de fevereiro de 2000. Abigail fez a conta, com o dia a mais do ano bissexto: 1.098. E ele se chama Hamílton? Amilton? O documento dizia Hamilton Tavares, com agá e sem acento.',
      '**Quatro e meia: a declaração.** São as palavras da pessoa, entre aspas, como saíram da boca dela.',
      '**Cinco horas: a escrita.** “Num gesto lindo”, começou Elói. Hortência riscou.',
    ),

    heading('Sem “lindo”'),
    'A notícia pede **impessoalidade**: o repórter guarda o que acha e mostra o que viu. “Mas *foi* lindo!”, disse ele. “Então deixe o leitor descobrir.”',
    callout(
      'Freguês paga 1.098 pães 26 anos depois',
      'Hamilton Tavares, de 61 anos, quitou na quarta-feira a conta que tinha na padaria de Penha Lobato, em Cruzeiro do Sul. Ele comprou fiado durante um ano, quando estava sem trabalho. “Pão, a gente come e esquece”, disse. “Eu não esqueci.” A dona já tinha rasgado outras cadernetas. Aquela, não sabe por quê, guardou.',
    ),
    'Dona Ercília leu em voz alta, até o fim. Depois procurou alguma coisa para varrer.',
  ],

  activities: [
    reread('t8', ['t8', 'Da pauta à página'], ['t8', 'Sem “lindo”'], ['t3', 'O caminho de volta']),
    statements(
      't8',
      [
        'Um boato falso pode levar o repórter a uma notícia verdadeira.',
        true,
        'A loteria não existia. A caderneta, sim.',
      ],
      [
        'Um texto impessoal pode emocionar quem lê.',
        true,
        'São 1.098 pães. O repórter não precisa chorar em cima deles.',
      ],
      [
        'Entre aspas, o repórter pode melhorar a frase, se conservar a ideia.',
        false,
        'Aspas prometem as palavras da pessoa. Para dizer a ideia com outras, basta tirá-las.',
      ],
      [
        'Um nome que o bairro inteiro conhece dispensa a checagem.',
        false,
        'O bairro inteiro dizia “Amilton”. O agá morava no documento.',
      ],
      [
        'Um fato da rua de baixo pede menos provas do que um fato do país.',
        false,
        'O leitor daqui conhece a padaria, a dona e o preço do pão. Vai notar qualquer tropeço.',
      ],
    ),
    pairs(
      't8',
      ['Pauta', 'A pergunta com que se sai'],
      ['Apuração', 'Ir, ver e ouvir'],
      ['Declaração', 'Palavras entre aspas'],
      ['Impessoalidade', 'O repórter guarda o que acha'],
    ),
    complete(
      't8',
      [
        'As palavras do entrevistado, publicadas entre aspas, são uma ___.',
        'declaração',
        'citação',
        'fala',
      ],
      [
        'Hortência riscou “num gesto lindo” em nome da ___.',
        'impessoalidade',
        'objetividade',
        'imparcialidade',
      ],
    ),
  ],

  questions: [
    {
      ask: 'Que história boa se conta na sua rua sem que ninguém saiba se é verdade? Anote quem poderia confirmá-la e o que essa pessoa teria para mostrar.',
      hint: 'Diziam que a professora de química tinha sido goleira. Kátia não perguntou “é verdade?”. Perguntou se havia uma foto do time. Escolha um caso que a pessoa gostaria de ver contado. Depois pense em papel, retrato, placa, recibo: o que sobra de uma história dessas?',
    },
    {
      ask: 'Tire a opinião desta frase sem lhe tirar a graça: “A genial Edna, de apenas nove anos, deu um show e humilhou os adultos no xadrez.”',
      hint: '“O pobre do Roque passou um vexame no karaokê” virou “Roque esqueceu a letra duas vezes e terminou assobiando”. Para cada adjetivo, pergunte o que o repórter viu. Quantas partidas? Em quantos minutos? O que fez o último adversário? Invente esses fatos e deixe que eles elogiem.',
    },
  ],

  quiz: {
    id: 'qzT8',
    label: 'Notícia local',
    questions: [
      {
        text: [
          table(
            ['Kátia Amorim, campeã de ioiô', 'Como se soube'],
            ['sobrenome', 'ela soletrou; está no crachá'],
            ['34 anos', 'o irmão garante e repete'],
            ['rua das Flores, 18', 'Elói tocou a campainha'],
            ['ioiô de 12 reais', 'está na vitrine'],
            ['campeã em 3 de maio', 'está gravado na taça'],
          ),
          source('Caderno de Elói, inventado.'),
        ],
        q: 'Que informação ainda precisa ser confirmada antes de sair no jornal?',
        right: ['A idade', 'Irmão garante muita coisa. Kátia está ali, e sabe em que ano nasceu.'],
        wrong: [
          ['O sobrenome', 'Ela soletrou, e o crachá concorda.'],
          ['O endereço', 'Elói esteve lá.'],
          ['O preço', 'A vitrine não tem por que mentir.'],
          ['A data', 'Foi gravada em metal por quem organizou o campeonato.'],
        ],
      },
      {
        text: [
          'Chegou ao porto o barco *Vento Sul*. É lento: faz em nove horas o que o antigo fazia em cinco. É pequeno, com doze lugares, enquanto os vizinhos levam quarenta. “Barulhento que só ele”, conta Ivone, da primeira rede. Perigoso, segundo o laudo, era o fogão, que já saiu. Mesmo assim, houve fila para o caro passeio de estreia.',
          source('Notícia inventada.'),
        ],
        q: 'Que adjetivo do texto é opinião do repórter?',
        right: [
          'Caro',
          'Caro para quem? Faltou o preço. Com ele, o leitor faria a conta no próprio bolso.',
        ],
        wrong: [
          ['Lento', 'Nove horas em vez de cinco: é um adjetivo com relógio.'],
          ['Pequeno', 'Doze lugares contra quarenta. O repórter contou.'],
          ['Barulhento', 'Quem acha isso é Ivone, e as aspas avisam.'],
          ['Perigoso', 'Quem o disse foi um laudo, e a respeito do fogão.'],
        ],
      },
      {
        text: [
          'Ivone nasceu em 1950, numa casa cheia de relógios, e nenhum dava a mesma hora. Abriu a sua relojoaria em 1980, aos 25 anos. Neste 2025, ela faz 70, e a loja, 45. “Atrasada, eu?”, ri, sem levantar a lupa.',
          source('Rascunho inventado.'),
        ],
        q: 'Um dos números não combina com os outros. Qual precisa ser checado?',
        right: [
          'O ano em que ela nasceu',
          'Quem tinha 25 em 1980 e faz 70 em 2025 nasceu em 1955. As outras contas fecham.',
        ],
        wrong: [
          [
            'A idade dela na abertura',
            'Com 1950, seriam 30 anos, e a dúvida é justa. Mas os 70 de hoje confirmam os 25.',
          ],
          ['O ano em que a loja abriu', 'De 1980 a 2025 são os 45 anos da loja.'],
          ['A idade dela em 2025', 'Ela combina com os 25 anos que tinha em 1980.'],
          ['A idade da loja', 'Quarenta e cinco, contados nos dedos e no calendário.'],
        ],
      },
      {
        text: [
          '“Olhe, este forno deve ser mais velho do que eu. Meu pai não gostava do pão, gostava do calor. Aprender, a gente aprende olhando. Nunca queimei uma fornada de sexta, e a de segunda eu não comento. Abro às quatro, com chuva ou sem, e o gato já está na porta.”',
          source('Gravação de uma padeira inventada.'),
        ],
        q: 'Que frase pode sair entre aspas, como declaração dela?',
        right: [
          '“Abro às quatro, com chuva ou sem”',
          'Estão aí as palavras dela, na ordem dela. O gato fica para a foto.',
        ],
        wrong: [
          [
            '“Este forno é mais velho do que eu”',
            'Ela disse “deve ser”. A dúvida sumiu no caminho.',
          ],
          ['“Meu pai não gostava de pão”', 'Era “do pão”. Do calor daquele, ele gostava.'],
          ['“A gente aprende a fazer pão olhando”', 'A ideia é essa. As palavras são do repórter.'],
          [
            '“Nunca queimei uma fornada”',
            'Cada palavra é dela, e o corte lhe tirou a sexta-feira. A segunda que o diga.',
          ],
        ],
      },
      {
        text: [
          'Segunda, porta fechada: era folga. O letreiro tem um nome novo, o da filha que nasceu; o dono ainda é Rosalvo. Por causa da obra na calçada, entra-se pela rua de trás até sexta. O horário é o de todo verão, das dez às dez. Na parede, o cartaz de sempre, com um número coberto de fita: três bolas agora custam o que custavam cinco.',
          source('Notas de Débora, escritas para este livro.'),
        ],
        q: 'Que título cabe no que Débora apurou?',
        right: [
          '“Sorveteria aumenta os preços”',
          'O valor do cartaz é o mesmo, com duas bolas a menos. A fita tentou ser discreta.',
        ],
        wrong: [
          ['“Sorveteria fecha as portas”', 'Fechou na segunda, para descansar.'],
          ['“Sorveteria muda de dono”', 'Mudou o letreiro. Rosalvo só virou pai.'],
          ['“Sorveteria muda de endereço”', 'É outra porta, até sexta, da mesma casa.'],
          ['“Sorveteria reduz o horário”', 'Das dez às dez, como em todo verão.'],
        ],
      },
      {
        text: [
          'Segunda: “Ouvir Genoveva, parteira do Juruá”. Terça, no gravador: “Já peguei quatrocentas crianças, e todas choraram comigo”. Quarta: Elói escreve “pegou quatrocentas crianças”. Quinta, onze da noite: Tibério, com sono e um lápis vermelho, acha “pegou” pouco elegante e troca por “prendeu”. Sexta: a copiadora repete trezentas vezes o que lhe deram.',
          source('Diário da redação, inventado.'),
        ],
        q: 'Em que etapa nasceu o erro que saiu no jornal?',
        right: [
          'Na revisão',
          'Pegar criança é o que faz uma parteira. Quem revisa também precisa perguntar.',
        ],
        wrong: [
          ['Na pauta', 'Ela pedia uma parteira, e foi uma parteira que se ouviu.'],
          ['Na entrevista', 'Genoveva falou como se fala no ofício dela.'],
          ['Na escrita', 'Elói conservou o verbo, que estava certo.'],
          ['Na impressão', 'A máquina foi fiel. Até demais.'],
        ],
      },
      {
        text: [
          '**Na calçada, terça-feira:** “Ontem, no mercado, a Edna achou mil reais e devolveu, de medo da sogra!”',
          '**No caderno:** Foi Débora, prima de Edna. O embrulho estava num banco da igreja, domingo. Contaram diante do padre: dez notas de cem. O guardanapo trazia um telefone, e ela ligou. Não tem sogra.',
          source('Boato e apuração inventados.'),
        ],
        q: 'Que parte do boato a apuração confirmou?',
        right: ['A quantia', 'Dez notas de cem são mil reais. O resto a calçada enfeitou.'],
        wrong: [
          ['O nome', 'Edna é a prima, que recebeu os parabéns por engano.'],
          ['O lugar', 'Era a igreja.'],
          ['O dia', 'Numa terça, “ontem” quer dizer segunda. O embrulho apareceu no domingo.'],
          ['O motivo', 'Havia um telefone no guardanapo. Sogra, não havia.'],
        ],
      },
      {
        text: [
          '**Antes:** O coro de Nivaldo cantou ontem, para duzentas pessoas, a música mais triste do mundo.',
          '**Depois:** O coro de Nivaldo cantou ontem, para duzentas pessoas, o que ele chama de “a música mais triste do mundo”.',
          source('Rascunhos inventados.'),
        ],
        q: 'Para tornar a frase impessoal, Elói',
        right: [
          'deu dono à opinião',
          'A música continua a mais triste do mundo. Agora é Nivaldo quem garante.',
        ],
        wrong: [
          ['cortou um exagero', 'Ele está lá, inteiro, e ganhou aspas.'],
          ['acrescentou um dado', 'As duzentas pessoas já estavam sentadas na primeira versão.'],
          ['trocou um verbo forte', 'O coro “cantou” nas duas.'],
          ['tirou um nome próprio', 'Nivaldo até aparece duas vezes, se contarmos o “ele”.'],
        ],
      },
      {
        text: [
          table(
            ['Dia', 'O circo'],
            ['terça, 9', 'chega'],
            ['quinta, 11', 'desfila'],
            ['sexta, 12', 'estreia'],
            ['sábado, 13', 'repete'],
            ['domingo, 14', 'vai embora'],
          ),
          '“O circo chegou anteontem, desfilou ontem, estreia hoje, repete amanhã e parte no domingo.”',
          source('Agenda e rascunho inventados.'),
        ],
        q: 'O jornal será lido na sexta, dia 12. Que palavra precisa ser trocada?',
        right: [
          'A da chegada',
          'Para quem lê na sexta, anteontem é quarta, e o circo chegou na terça.',
        ],
        wrong: [
          ['A do desfile', 'Na sexta, ontem é quinta, o dia do desfile.'],
          ['A da estreia', '“Hoje” parecia errado ao ser escrito. Lido na sexta, está certo.'],
          ['A da repetição', 'Amanhã é o sábado, com a segunda sessão.'],
          ['A da partida', 'Domingo é o único dia chamado pelo nome, e não se engana.'],
        ],
      },
      {
        text: [
          '— Para que eu vou lá, se já sei o que vou escrever?',
          '— Então escreva o que você não sabe.',
          'Elói mordeu o lápis. Encheu três linhas, todas com ponto de interrogação, e só depois procurou o outro sapato.',
          source('Cena escrita para este livro.'),
        ],
        q: 'O que Elói escreveu nessas três linhas foi',
        right: ['a pauta', 'São as perguntas que ele leva para a rua. O sapato vem depois.'],
        wrong: [
          ['o lide', 'Também caberia em três linhas. Mas ele responde, como no Tema 05.'],
          ['a declaração', 'Ainda não havia ninguém para declarar nada.'],
          ['a apuração', 'Essa começa do lado de fora, com os dois sapatos.'],
          ['a errata', 'É o conserto do que já saiu. Aqui ainda nem se entrou.'],
        ],
      },
    ],
  },
});
