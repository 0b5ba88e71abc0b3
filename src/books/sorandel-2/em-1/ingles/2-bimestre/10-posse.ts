/*
 * Builds the topic on possessives and object pronouns, the tenth, which completes section b5 and
 * the sentence on the wall. A cart with three owners carries the argument: the first sign mixes
 * the forms, the table sorts them by place, the hotel sign shows whom our can leave out, and the
 * repainted sign uses the forms to share the cart. The activities come back to one test, whether a
 * thing stands beside the word. Reading order matters, since the last sign makes sense only after
 * the quarrel on the first.
 */
import { callout, heading, list, source, table, topic } from '#book/write.ts';
import { classify, pairs, sentences, statements, wall } from './pieces.ts';

/**
 * Her is the hard case, since the table shows it both as possessive adjective and as object. The
 * test is what stands to its right: her recipe has a thing, ask her has none. So the classify rows
 * quote the word and then its sentence, and Her mango ice cream goes to Adjetivo Possessivo while
 * call her goes to Pronome Objeto. Those labels repeat the options exactly, with a second capital
 * that the table headings lack. The genitive is read from the end: in the captain's dog's hat, the
 * dog owns the hat, so the statement is false.
 */
export default topic({
  id: 't10',
  title: 'De quem é?',
  skills: ['EM13LGG401'],
  reading: [
    'Uma placa, três herdeiros, três cores de tinta:',
    callout(
      'On the ice cream cart',
      '**In blue:** Delroy’s Ice Cream',
      '**In red:** It is not yours! Grandma gave it to me. *Lorna*',
      '**In green:** She gave it to us. Her recipe, our [[cart|carrinho]]. *Anselm*',
      '**In chalk:** Whose ice cream is this? Mine is [[melting|derretendo]]. *A customer*',
    ),
    source('Placa inventada para este livro.'),
    'O carrinho anda por Nassau, a capital das Bahamas. Ali faz calor quase o ano inteiro, e sorvete não espera o fim de uma briga.',

    heading('Três lugares na placa'),
    'No bimestre passado, os pronomes apontavam para pessoas. Aqui eles disputam um carrinho, e cada um tem o seu lugar:',
    table(
      ['Adjetivo possessivo', 'Pronome possessivo', 'Pronome objeto'],
      ['**my** cart', 'It’s **mine**.', 'Ask **me**.'],
      ['**your** cart', 'It’s **yours**.', 'I see **you**.'],
      ['**his** cart', 'It’s **his**.', 'Ask **him**.'],
      ['**her** cart', 'It’s **hers**.', 'Ask **her**.'],
      ['**our** cart', 'It’s **ours**.', 'Ask **us**.'],
      ['**their** cart', 'It’s **theirs**.', 'Ask **them**.'],
    ),
    'O primeiro precisa da coisa ao lado. O segundo vale pela coisa e anda sozinho. O terceiro não possui nada: recebe a ação, depois de um verbo ou de uma preposição.',
    '*Her* faz dois serviços. Olhe para a direita dele. Em *her recipe* vem uma coisa, e ele diz de quem ela é. Em *Ask her* não vem nada: ela é a pessoa a quem se pergunta.',

    heading('O apóstrofo tem dono'),
    'Delroy usou o **genitivo**: o nome do dono, mais *’s*. Lê-se de trás para a frente, e pode formar fila.',
    list(
      '*Delroy’s spoon*: a colher de Delroy.',
      '*Delroy’s sister’s spoon*: a colher da irmã de Delroy.',
      '*the brothers’ spoon*: a colher dos irmãos. O plural já tem *s*, e basta o apóstrofo.',
    ),
    'Nem todo apóstrofo tem dono. *It’s* é só *it is*, encolhido: *it’s mine*. O possessivo de *it* se escreve sem nada: *the cart and its bell*, o carrinho e o seu sino.',
    'Muita marca para no meio do caminho. Uma porta diz só *Lorna’s*, “de Lorna”, e o nariz descobre o resto.',

    heading('Quem cabe no nosso?'),
    'Publicidade adora palavras miúdas. *Your new boat is waiting*: o barco nem foi pago, e já é seu. *Join us*: junte-se a nós, e você ganhou uma turma. Mas um possessivo também fecha portas. No fim da praia, os três irmãos acharam outra placa:',
    callout(
      'OUR BEACH IS YOUR BEACH',
      'Our chairs, our music and our [[sunset|pôr do sol]] are waiting for you. For hotel guests only.',
    ),
    'O hotel tem doze anos. A avó deles vendeu sorvete naquela areia por quarenta. *Our* quer dizer nosso, e nunca diz sozinho quem somos nós. Pergunte sempre quem ficou do lado de fora.',
    'Os três voltaram calados, e na mesma noite pintaram a placa do carrinho de branco. Agora ela tem uma cor só:',
    callout(
      'OURS',
      'Lorna makes it. Ask her about the [[guava|goiaba]]. Delroy pulls it. Help him on the hill. Anselm sings. Please forgive him.',
      'Buy one from us, and it’s yours.',
    ),
    source('Placas inventadas para este livro.'),
    wall(
      10,
      'Pronto: dez palavras, dois pontos finais e nenhum preço. “Mas de quem é esse muro?”, perguntou o piloto da balsa. “Nosso”, disse alguém lá de trás, e ninguém estranhou. Depois a cidade inteira quis obedecer à frase e olhou em volta. Não havia onde sentar.',
    ),
  ],

  activities: [
    pairs(10, {
      whose: 'de quem',
      'ice cream': 'sorvete',
      cart: 'carrinho',
      ours: 'o nosso, a nossa',
      'our beach': 'nossa praia',
      'ask them': 'pergunte a eles',
    }),
    sentences(
      10,
      [
        '“Siga-nos até a praia.” (placa do carrinho)',
        'Follow us to the beach.',
        'we',
        'Depois do verbo, “we” vira “us”: follow us.',
      ],
      [
        'A receita dela deixou famoso o nosso carrinho.',
        'Her recipe made our cart famous.',
        'hers',
        'A receita está ao lado, e por isso é “her”. “Hers” andaria sozinho.',
      ],
    ),
    statements(
      10,
      [
        '“Mine” dispensa a coisa ao lado: “This cone is mine.”',
        true,
        '“Mine” já vale por “my cone”. “My”, sozinho, ficaria esperando.',
      ],
      [
        'Em “the captain’s dog’s hat”, o chapéu é do capitão.',
        false,
        'O chapéu é do cachorro. O cachorro é que é do capitão.',
      ],
      [
        'O “our” de um anúncio inclui todas as pessoas que o leem.',
        false,
        'Ele inclui quem o anunciante escolher. No hotel, eram os hóspedes.',
      ],
      ['Em “Join us”, “us” recebe a ação do verbo.', true, 'É um pronome objeto: junte-se a nós.'],
    ),
    classify(
      10,
      {
        title: '🍦 Dono ou alvo?',
        instruction: 'Que serviço faz a palavra entre aspas?',
        options: ['Adjetivo Possessivo', 'Pronome Objeto'],
      },
      [
        '“Her”, na frase: Her mango ice cream is famous.',
        'Adjetivo Possessivo',
        'À direita vem uma coisa, o sorvete, e ele é dela.',
      ],
      [
        '“Us”, na frase: Find us behind the church.',
        'Pronome Objeto',
        'Procura-se alguém, e esse alguém somos nós.',
      ],
      [
        '“Her”, na frase: If you see Lorna, call her!',
        'Pronome Objeto',
        'A frase acaba ali. É ela quem você chama.',
      ],
      [
        '“Their”, na frase: The children lost their spoons.',
        'Adjetivo Possessivo',
        'As colheres estão ao lado, e são das crianças.',
      ],
      [
        '“Our”, na frase: Our bell is loud, sorry.',
        'Adjetivo Possessivo',
        'O sino é nosso, e a desculpa também.',
      ],
      [
        '“Them”, na frase: The cones are hot, so don’t touch them.',
        'Pronome Objeto',
        'Não toque neles. As casquinhas recebem a ação.',
      ],
    ),
  ],

  questions: [
    {
      ask: 'Três amigas herdaram um barco e só têm uma lata de tinta. Escreva em inglês a placa que agrada às três. Use um possessivo e um pronome objeto.',
      hint: 'Dois vizinhos que dividem um cachorro puseram no portão: “Our dog bites his tail, not you. Call him Sunday.” Decida primeiro o que cada dona quer ver na placa. Depois procure uma palavra que sirva às três.',
    },
    {
      ask: '“Your future starts at our school”, diz um cartaz inventado. O que o “your” e o “our” fazem com quem lê? Troque um pelo outro e conte o que mudou.',
      hint: 'Faça o teste com “My kitchen, your dinner”. Uma pessoa trabalha e a outra se senta. Em “Your kitchen, my dinner”, você virou o cozinheiro. De quem o cartaz da escola diz que é cada coisa?',
    },
    {
      ask: 'Um parque, uma biblioteca e uma praia pública querem uma placa com “ours”. Escolha um dos três e escreva-a em inglês, de modo que ninguém fique de fora.',
      hint: 'Numa fonte de praça: “This water is ours. Drink first, then fill your bottle.” A segunda frase mostra que “ours” dá um direito e pede um cuidado. Imagine quem costuma achar que a placa não fala com ele.',
    },
  ],
});
