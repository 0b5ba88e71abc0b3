/*
 * Builds one lesson on Spanish connectives and concession for Portuguese speakers and exports what
 * topic returns. The argument is evaluated inside out when the module loads: card, table, callout
 * and the exercise helpers run first, and their results are nested in the object handed to topic.
 * The content leans on itself: two invented letters use the same facts for opposite ends, the
 * explanations draw on them, and the exercises, open questions and quiz test the result. The
 * prefix t4 runs through the exercise calls, heading anchors and quiz id, so a rename has to reach
 * all of them.
 */
import { callout, heading, source, table, topic } from '#book/write.ts';
import { build, builder, card, interactive, listening, pairs, reflection } from './pieces.ts';

/**
 * Values in see repeat the second argument of a heading, t4-ultimo or t4-ceder, so change both
 * together. The quiz key has ten letters from A to E for ten questions, each with one right and
 * four wrong options; adding or removing a question changes the key's length too. In build, the
 * third argument lists words absent from the Spanish answer. In listening, the sentence that the
 * explanation describes comes first of three. Clause order decides answers: Paloma says "Es
 * pequeña. No obstante, ya medí mi cama", so the defect comes first and the bed outweighs it;
 * swapping the halves would spoil that answer.
 */
export default topic({
  id: 't4',
  title: 'Campo ou cidade: convença-me',
  skills: ['EF09LI10', 'EF09LI14'],
  reading: [
    'A votação empatou: dezenove a dezenove. Só faltava don Hermógenes, que tinha ido pescar. Quando voltou, havia duas cartas debaixo da porta.',
    'Isso foi em El Sauce, um povoado inventado perto de Loja, no Equador. A escola de lá tem onze alunos. Ela continua aberta, ou vão todos de ônibus estudar na cidade?',
    callout(
      'Carta de Casilda',
      `Don Hermógenes: somos once alumnos, o sea, un equipo de fútbol sin rival. Es verdad que el viaje dura cuarenta minutos. ${card('No obstante, en Loja hay laboratorio.', 'No entanto, em Loja há laboratório.', 'No obstante opõe, como sin embargo.')} Aquí miramos las hormigas con un vaso. ${card('Por lo tanto, vote por el bus.', 'Portanto, vote no ônibus.', 'Repare no lo do meio.')}`,
    ),
    callout(
      'Carta de Fermín',
      `Don Hermógenes: ${card('a pesar del laboratorio, yo me quedo.', 'apesar do laboratório, eu fico.', 'Em espanhol, a e pesar se escrevem separados.')} Es verdad que somos once. No obstante, once es un equipo completo. El viaje dura cuarenta minutos, y el de vuelta también. ${card('Acepto ir un día por semana, siempre que la escuela no cierre.', 'Aceito ir um dia por semana, contanto que a escola não feche.', 'Siempre que, aqui, impõe uma condição.')} Los otros días, la campana suena en El Sauce. ${card('En definitiva, la escuela es el pueblo sentado.', 'No fim das contas, a escola é o povoado sentado.', 'En definitiva junta tudo numa frase.')}`,
    ),
    source('Cartas escritas para este livro.'),
    'Onze alunos, quarenta minutos, um laboratório. Os fatos são os mesmos, e as cartas puxam para lados opostos. Como?',
    heading('Quem fala por último', 't4-ultimo'),
    'Leia em voz alta: *El pueblo es pequeño, pero tranquilo.* Agora, *El pueblo es tranquilo, pero pequeño.* Qual das duas pessoas já está fazendo a mala para lá? Depois de **pero** e de **no obstante** fica o lado que pesa mais.',
    'Com *a pesar de* acontece o contrário: ele gruda no lado mais leve. Aí a ordem não importa. *A pesar de la lluvia, fuimos* e *Fuimos a pesar de la lluvia* chegam à mesma festa, com os mesmos sapatos molhados.',
    heading('Ceder para ganhar', 't4-ceder'),
    'Os dois escreveram *es verdad que…* e deram um ponto ao adversário. Parece fraqueza. Só que don Hermógenes já tinha pensado naquele ponto, e quem o esconde parece distraído. Admitir o que o outro tem de bom e depois responder é fazer uma **concessão**. O argumento sai dela mais forte.',
    '*Además* e *sin embargo* você já usa. Estes completam a caixa:',
    table(
      ['O conector anuncia…', 'Em espanhol'],
      ['**Adição**: mais um motivo', '[[además|além disso]], [[incluso|até mesmo]]'],
      [
        '**Contraste**: dois lados, frente a frente',
        '[[por un lado… por otro…|por um lado… por outro…]]',
      ],
      [
        '**Oposição**: um lado contraria o outro',
        '[[no obstante|no entanto]], [[a pesar de|apesar de]]',
      ],
      ['**Condição**: aceito, mas', '[[siempre que|contanto que]], [[a menos que|a não ser que]]'],
      [
        '**Conclusão**: o que se tira disso',
        '[[por lo tanto|portanto]], [[en conclusión|em conclusão]]',
      ],
      [
        '**Síntese**: tudo em poucas palavras',
        '[[en definitiva|no fim das contas]], [[en pocas palabras|em poucas palavras]]',
      ],
    ),
    'Depois dos dois da condição, o verbo vai para o **subjuntivo**: *siempre que no cierre*. Sem ele, *siempre que* vira “toda vez que”: *Siempre que llueve, el bus llega tarde*.',
    heading('Um fato, dois pratos'),
    'Vantagem e desvantagem não moram no fato. Quem argumenta é que escolhe o prato da balança.',
    table(
      ['Fato', 'A favor', 'Contra'],
      [
        'No povoado todos se conhecem.',
        '[[Siempre hay quien ayude.|Sempre há quem ajude.]]',
        '[[Todos opinan.|Todo mundo dá palpite.]]',
      ],
      [
        'Na cidade há muita gente.',
        '[[Hay más trabajo.|Há mais trabalho.]]',
        '[[El alquiler sube.|O aluguel sobe.]]',
      ],
      [
        'O ônibus demora.',
        '[[Da tiempo de leer.|Dá tempo de ler.]]',
        '[[Da tiempo de dormirse.|Dá tempo de pegar no sono.]]',
      ],
    ),
    'Don Hermógenes leu as cartas duas vezes, virou uma delas e começou a responder no verso. O que ele escreveu fica por sua conta: é a primeira atividade.',
  ],
  parts: [
    interactive(
      't4',
      builder(
        't4',
        build(
          'Vim apesar da chuva da manhã.',
          'Vine a pesar de la lluvia de la mañana.',
          'aunque, al, pero',
          [
            'Oposição',
            'a pesar de + nome',
            'A chuva atrapalhava, e não venceu. “Aunque” pediria um verbo: aunque llovía.',
            'A pesar del frío, nadamos.',
            'Cantó a pesar de la tos.',
          ],
        ),
        build(
          'O aluguel é caro; no entanto, queremos morar perto do trabalho.',
          'El alquiler es caro; no obstante, queremos vivir cerca del trabajo.',
          'sin, cara, lejos',
          [
            'Oposição',
            'no obstante',
            'Depois dele vem o que pesa mais. Aqui, ganhou a distância.',
            'Es tarde; no obstante, te espero.',
            'El cuarto es frío; no obstante, me gusta.',
          ],
        ),
        build(
          'Meu tio não sai do povoado, a não ser que o convidem.',
          'Mi tío no sale del pueblo, a menos que lo inviten.',
          'invitan, al, más',
          [
            'Condição',
            'a menos que + subjuntivo',
            'Abre uma exceção. O convite ainda não existe, e o verbo mostra isso.',
            'No salgo, a menos que me llames.',
            'Iremos a pie, a menos que nieve.',
          ],
        ),
        build(
          'Aceito morar no campo, contanto que haja uma biblioteca.',
          'Acepto vivir en el campo, siempre que haya una biblioteca.',
          'hay, un, vivo',
          [
            'Condição',
            'siempre que + subjuntivo',
            'O verbo “haber” também muda: “hay” descreve o que existe, e a biblioteca é só um pedido.',
            'Te lo presto, siempre que lo cuides.',
            'Voy, siempre que haya sitio.',
          ],
        ),
      ),
      listening(
        't4',
        [
          'Griselda telefona para o programa da manhã.',
          [
            'A pesar del ruido, me quedo en la ciudad.',
            'A causa del ruido, me voy de la ciudad.',
            'A pesar del ruido, me quedo en la cocina.',
          ],
          'Há barulho, e mesmo assim ela continua na cidade.',
          '*A pesar de* mostra um obstáculo que perdeu; *a causa de*, um motivo que ganhou.',
        ],
        [
          'Lisandro acaba de ver um quarto para alugar.',
          [
            'El cuarto es pequeño, pero tiene ventana.',
            'El cuarto es pequeño y no tiene ventana.',
            'El cuarto no es pequeño, pero tiene ventana.',
          ],
          'Falta espaço no quarto, mas a janela compensa.',
          'Com *pero*, a janela fica no fim e ganha a discussão.',
        ],
        [
          'Paloma responde a um convite para o sítio.',
          [
            'Iré a la finca, siempre que no llueva.',
            'Iré a la finca, aunque llueva.',
            'Voy a la finca siempre que llueve.',
          ],
          'Ela vai, desde que o tempo fique seco.',
          '*Siempre que no llueva* é uma condição; *siempre que llueve*, toda vez que chove.',
        ],
      ),
      pairs('t4', {
        'no obstante': 'no entanto',
        'por lo tanto': 'portanto',
        'siempre que': 'contanto que',
        'a menos que': 'a não ser que',
        incluso: 'até mesmo',
        'en definitiva': 'no fim das contas',
      }),
      reflection(
        't4',
        'Que argumento já fez você mudar de ideia? Conte o que ele tinha.',
        'Eu achava xadrez parado, até que alguém me mostrou que o cavalo…',
      ),
    ),
  ],
  questions: [
    {
      ask: 'Escreva em espanhol, em cinco linhas, a resposta de don Hermógenes. Ele vota num lado e concede um ponto ao outro.',
      hint: 'Se a votação fosse sobre um cachorro na escola, daria para começar assim: “Es verdad que ladra. No obstante, …”. Escolha primeiro o voto. Depois procure o ponto mais forte de quem perdeu: é esse que vale a pena conceder.',
      see: 't4-ceder',
    },
    {
      ask: 'Dê três características a um povoado inventado e escreva dois anúncios em espanhol: um que atrai moradores e um que os espanta. As características não podem mudar.',
      hint: 'Com um barco velho, lento e cheio de janelas: “Es viejo y lento, pero tiene ventanas” vende passagens. Ponha as janelas no começo da frase e veja o barco esvaziar.',
      see: 't4-ultimo',
    },
    {
      ask: 'Escute uma conversa ou leia um comentário até achar um “mas”. O que vinha antes dele era para valer?',
      hint: 'Em “o bolo ficou lindo, mas faltou açúcar”, o elogio é papel de embrulho. Tampe com o dedo a primeira metade e leia só o resto. Depois troque as metades de lugar.',
      see: 't4-ultimo',
    },
    {
      ask: 'Você prefere o campo ou a cidade? Escreva o melhor argumento contra a sua preferência, tão bem que pareça seu.',
      hint: 'Quem adora gatos poderia escrever: “Quero um bicho que venha quando eu chamo”. Um argumento bobo seria fácil de vencer e não mostraria nada. Procure um que incomode.',
      see: 't4-ceder',
    },
    {
      ask: 'Invente uma terceira saída para El Sauce, que não estava na votação. Com que condição cada lado a aceitaria?',
      hint: 'Duas irmãs queriam a janela do ônibus. Uma cedeu a ida, “siempre que a la vuelta me toque a mí”. Pense no que cada carta não aceita perder e monte a condição em volta disso.',
      see: 't4-ceder',
    },
    {
      ask: 'Um ouvinte disse no rádio: “En el campo el aire es puro; por lo tanto, nadie se enferma”. Onde essa frase quebra?',
      hint: 'Compare com “Tengo paraguas; por lo tanto, hoy no llueve”. Leia cada metade sozinha e pergunte se é verdade. Depois pergunte outra coisa: a primeira leva mesmo à segunda?',
      see: 't4-ceder',
    },
    {
      ask: 'Faça com a turma uma votação pequena, como a do lugar de um banco no pátio. Cada pessoa fala meio minuto e usa um conector da tabela. Que frase mudou algum voto?',
      hint: 'Numa sala que escolhia a cor da porta, o amarelo perdia até alguém dizer que ele se vê no escuro. Anote os votos antes e depois das falas. A diferença conta mais que o resultado.',
      see: 't4-ceder',
    },
  ],
  quiz: {
    id: 'quiz-t4',
    label: 'Conectores e argumentos',
    key: 'BDACEABCDE',
    questions: [
      {
        text: [
          'Elegí el centro de Loja: un cuarto barato, una calle silenciosa y el bus en la esquina. Firmé el lunes, pero el martes llegó mi [[contrabajo|contrabaixo]], que mide casi dos metros. La puerta mide menos. Les escribo desde la casa de mi tía, en el campo.',
          source('Carta de Ulises, escrita para este livro.'),
        ],
        q: 'O que pesou mais na decisão de Ulises?',
        right: [
          'o tamanho',
          'Antes do “pero”, tudo o puxava para o centro. Só que o contrabaixo não passou na porta.',
        ],
        wrong: [
          ['o preço', 'O quarto era barato, e isso o fez assinar.'],
          ['o transporte', 'O ônibus parava na esquina: ponto para a cidade.'],
          ['o silêncio', 'A rua já era calma. Por ele, teria ficado.'],
          ['a família', 'A tia aparece no fim, como abrigo. O problema tinha dois metros.'],
        ],
      },
      {
        text: [
          'Llamo para defender la ciudad. ¿El ruido? Duermo con tapones y sueño con el mar. ¿La soledad? Mi vecina sabe más de mí que mi madre. ¿El aire? Mi abuela lo respira desde 1940 y todavía baila. Es verdad que con lo que cuesta aquí un tomate, en el pueblo llenan la canasta. No obstante, hoy hay tres conciertos, y elijo yo.',
          source('Fala de uma ouvinte de rádio, escrita para este livro.'),
        ],
        q: 'Que ponto a ouvinte concede a quem prefere o campo?',
        right: [
          'o preço',
          'Só o tomate ela não tem como defender. Admite, e logo responde com os concertos.',
        ],
        wrong: [
          ['o barulho', 'Ela o menciona para mostrar que dorme bem.'],
          ['a solidão', 'A vizinha sabe tudo dela: esse ponto ela não entrega.'],
          ['a poluição', 'A avó que dança é a resposta dela sobre o ar.'],
          ['o tédio', 'Três concertos num dia são a resposta dela a quem boceja.'],
        ],
      },
      {
        q: 'Complete: “El pueblo se quedó sin banco, sin cine y sin panadería. ___, nadie quiere irse”.',
        right: ['No obstante', 'Com tantas perdas se esperaria uma mudança, e ninguém se muda.'],
        wrong: [
          ['Además', 'Somaria outra perda, e ficar não é uma.'],
          ['Por lo tanto', 'A consequência esperada seria ir embora.'],
          ['A menos que', 'Pede um verbo no subjuntivo: “a menos que vuelva el cine”.'],
          ['Por ejemplo', 'Ficar não é um exemplo do que o povoado perdeu.'],
        ],
      },
      {
        text: [
          'Cinco personas visitaron la misma casa de campo.',
          '**Fermín:** Es barata, pero queda lejos.',
          '**Rocío:** A pesar de la vista, el techo me da miedo.',
          '**Eliseo:** Me la quedo, a menos que haya ratones. ¡Mire, uno!',
          '**Paloma:** Es pequeña. No obstante, ya medí mi cama.',
          '**Ulises:** Tiene huerta y, además, pozo. ¡Lástima de camino!',
          source('Comentários escritos para este livro.'),
        ],
        q: 'Quem está mais perto de alugar a casa?',
        right: ['Paloma', 'O defeito veio primeiro, e “no obstante” passou por cima dele.'],
        wrong: [
          ['Fermín', 'O preço agrada, mas a distância ficou depois do “pero”.'],
          ['Rocío', 'A vista está presa ao “a pesar de”. O medo é que pesa.'],
          ['Eliseo', 'Ele pôs uma condição, e a condição saiu correndo.'],
          ['Ulises', 'São dois elogios, e a última palavra é do caminho.'],
        ],
      },
      {
        text: [
          'Mi hijo quiere que me mude a Loja. Acepto, siempre que él acepte mis gallinas. Aquí hay médico: viene los jueves, a menos que llueva. El bus de las ocho pasa a las diez. Y el periódico del domingo lo leo el miércoles, con el café. En pocas palabras: aquí las cosas llegan tarde.',
          source('Carta escrita para este livro.'),
        ],
        q: 'Na última frase, quem escreve',
        right: ['resume o que contou', 'Médico, ônibus e jornal cabem ali. É uma síntese.'],
        wrong: [
          ['acrescenta um motivo', 'Não entra nenhum fato novo depois do jornal.'],
          ['impõe uma condição', 'A condição, com as galinhas, ficou no começo.'],
          ['cede um ponto ao filho', 'Pode parecer que sim, mas a frase só recolhe os três casos.'],
          ['tira uma consequência', 'Seria decidir alguma coisa: “por lo tanto, me mudo”.'],
        ],
      },
      {
        text: [
          '**Lunes.** Visité el cuarto de la calle Bolívar. Es oscuro, pero tiene balcón y cuesta ochenta dólares.',
          '**Jueves.** Volví con mi tía. El cuarto cuesta ochenta dólares y tiene balcón, pero es oscuro.',
          source('Diário de Magaly, escrito para este livro.'),
        ],
        q: 'O que aconteceu com Magaly entre segunda e quinta-feira?',
        right: [
          'perdeu o interesse',
          'Os três fatos continuam iguais. Na quinta, o escuro é que ficou depois do “pero”.',
        ],
        wrong: [
          ['achou outro defeito', 'Na segunda ela já tinha visto que era escuro.'],
          ['conseguiu um desconto', 'Eram oitenta dólares, e são oitenta.'],
          ['visitou outro quarto', 'Ela voltou ao mesmo, desta vez com a tia.'],
          ['fechou o negócio', 'Quem fecha negócio costuma terminar a frase pelo balcão.'],
        ],
      },
      {
        q: 'Complete: “Voto por el mercado nuevo, ___ el árbol de la plaza se quede donde está”.',
        right: ['siempre que', 'É uma condição, e “se quede”, no subjuntivo, a acompanha.'],
        wrong: [
          ['a pesar de', 'Vem antes de um nome ou de um infinitivo.'],
          ['por lo tanto', 'A árvore de pé não é consequência do voto: é exigência.'],
          ['no obstante', 'Oporia dois fatos, com o verbo no indicativo.'],
          ['además', 'Somaria um motivo. Aqui o voto depende de alguma coisa.'],
        ],
      },
      {
        text: [
          'ALQUILO CUARTO en el centro de Loja. No importa si usted estudia o trabaja. Se paga a fin de mes. Hay tres gatos; a pesar de ellos, todo está limpio. Acepto a cualquiera, siempre que los domingos me acompañe: yo pongo el piano, y desde hace dos años me falta un violín.',
          source('Anúncio escrito para este livro.'),
        ],
        q: 'Que condição o anúncio impõe a quem quer o quarto?',
        right: ['tocar um instrumento', 'Acompanhar, ali, é tocar junto com o piano.'],
        wrong: [
          ['ter um emprego', '“No importa” dispensa isso na segunda frase.'],
          ['cuidar dos gatos', 'Eles moram lá, e ninguém pede ajuda com eles.'],
          ['pagar adiantado', 'O pagamento é no fim do mês.'],
          ['estudar na cidade', 'Quem trabalha também pode alugar.'],
        ],
      },
      {
        text: [
          'En el pueblo tengo casa, río y un trabajo al que voy en bicicleta. No obstante, mi hija entró en el conservatorio de Loja. Su clase termina a las ocho, y el último bus sale a las siete. Yo no la dejo sola, y ella no deja la flauta. Por lo tanto, …',
          source('Carta escrita para este livro.'),
        ],
        q: 'Que frase continua melhor a carta?',
        right: ['nos mudamos a la ciudad', 'É a saída que resolve o ônibus das sete.'],
        wrong: [
          [
            'nos quedamos en el pueblo',
            'Combina com a primeira frase, que ficou antes do “no obstante”.',
          ],
          ['cambio de trabajo', 'Talvez aconteça depois. Sozinho, não muda o horário do ônibus.'],
          ['vendo la bicicleta', 'A bicicleta leva ao trabalho, e o problema é a volta da filha.'],
          ['esperamos un año más', 'As aulas já começaram.'],
        ],
      },
      {
        text: [
          '**1.** En Loja hay laboratorio y, además, piscina.',
          '**2.** ¿Que el viaje es largo? Yo lo uso para dormir.',
          '**3.** Por un lado, once alumnos; por otro, cuatrocientos.',
          '**4.** Por lo tanto, el bus nos conviene.',
          '**5.** Reconozco que maestra como la de aquí no hay otra.',
          source('Fichas escritas para este livro.'),
        ],
        q: 'Casilda preparou estas fichas para defender a escola da cidade. Em qual delas faz uma concessão?',
        right: ['na ficha 5', 'A professora é um ponto do povoado, e Casilda o entrega.'],
        wrong: [
          ['na ficha 1', 'São dois motivos a favor dela.'],
          ['na ficha 2', 'Ela lembra a crítica do outro lado, mas não lhe dá razão.'],
          ['na ficha 3', 'Põe os números frente a frente, sem admitir nada.'],
          ['na ficha 4', 'É a conclusão a que ela quer chegar.'],
        ],
      },
    ],
  },
});
