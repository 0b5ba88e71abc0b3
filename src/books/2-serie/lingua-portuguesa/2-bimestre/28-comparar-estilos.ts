/*
 * Compares literary styles by telling one scene, rain and a washerwoman, in three invented
 * passages. The reading first lets the pupil meet the passages, then puts two criteria to all of
 * them in a table, then contrasts two ways of organising a written comparison and shows a model
 * analysis that uses the second. It ends by arguing that how a text portrays other people reveals
 * most about its politics. The sorting activity repeats the exercise with sentences about the
 * moon, so pupils must recognise a style without leaning on the rain scene.
 */
import { callout, heading, sortZones, source, table, topic } from '#book/write.ts';

/**
 * The table's cells condense details of the passages, so rewording a passage can leave a cell
 * without support. “Faz um homem se achar bom”, for instance, rests on the counsellor who
 * sheltered one washerwoman and by coffee counts two. Only the third passage gives her a name,
 * sums and speech; the table, the model analysis and question 28 of lesson c29 all depend on that.
 * The model goes criterion by criterion, the rain through all three texts and then the woman, as
 * the text before it promises. The zone labels repeat the passages' titles, and each zone holds
 * two sentences.
 */
export default topic({
  id: 'c28',
  title: 'A mesma chuva, três vezes',

  reading: [
    'A rua é uma só. Chove, e há uma lavadeira.',
    callout(
      'À moda romântica',
      'Chora o céu, e com ele chora Sabrina, junto à vidraça. Cada gota é um suspiro de quem partiu. Lá embaixo, uma pobre lavadeira atravessa a rua e sorri. Feliz criatura, que não conhece as dores da alma! O vento, único amigo, bate devagar e pede para entrar.',
    ),
    callout(
      'À moda realista',
      'A chuva atrasou em vinte minutos o jantar do conselheiro, que a tomou como ofensa pessoal. Da janela, viu uma lavadeira abrigar-se no seu portão. Não a mandou sair, e comoveu-se com isso durante toda a sopa. Ao café, já eram duas as lavadeiras que tinha salvado.',
    ),
    callout(
      'À moda pré-modernista',
      'No subúrbio, a chuva não passa: muda-se para lá. Com água pela canela, Teresinha contava os lençóis dos outros. Doze, treze, catorze. Cada um que molhasse eram dois mil-réis. “Daí de cima tá bonito, né?”, gritou para o sobrado. Acharam que cantava.',
    ),
    source('Trechos escritos para este livro.'),

    heading('O que comparar'),
    'Você já sabe que comparar é fazer a todos a mesma pergunta, o **critério**. Aqui há dois:',
    table(
      ['O trecho', 'A chuva', 'A lavadeira'],
      ['Romântico', 'chora com a moça', 'sorri, lá embaixo'],
      ['Realista', 'atrasa a sopa', 'faz um homem se achar bom'],
      ['Pré-modernista', 'dá prejuízo', 'tem nome, faz contas, fala'],
    ),
    'O primeiro é o **papel da natureza**: amiga, contratempo, problema de quem mora longe. O segundo é a **representação do outro**, o modo como um texto mostra quem não é da casa de quem conta.',

    heading('Em que ordem escrever'),
    table(
      ['Por blocos', 'Por critérios'],
      ['O trecho romântico inteiro', 'A chuva nos três'],
      ['O realista inteiro', 'A lavadeira nos três'],
      ['O pré-modernista inteiro', 'O narrador nos três'],
      ['O que a diferença revela', 'O que a diferença revela'],
    ),
    'Na **comparação por blocos**, o leitor conhece cada texto com calma e tem de guardar o primeiro na memória. Na **comparação por critérios**, a diferença salta aos olhos, e os textos chegam em fatias. Esta análise escolheu as fatias:',
    callout(
      'Quem fala na chuva',
      'Nos três trechos, a água é a mesma, e o uso que se faz dela, não. No romântico, ela acompanha a dor de uma moça; no realista, mexe com a vaidade de um conselheiro; no pré-modernista, vira conta a pagar. A lavadeira muda ainda mais. Primeiro é um sorriso ao longe. Depois, um pretexto: o narrador ri do conselheiro, mas também não pergunta como ela se chama. Por fim, tem nome e responde. Ninguém a entende no sobrado. Desta vez, porém, o leitor está na calçada.',
    ),
    source('Análise escrita para este livro.'),

    heading('A política que não fala de governo'),
    'A chuva separou os estilos. A lavadeira mostrou de que lado cada texto está. Por isso, a representação do outro é o critério que mais revela a política de um texto, até quando ele só queria falar do tempo. Quem olha? Quem é olhado? Quem tem nome? Quem responde?',
  ],

  activities: [
    sortZones('c28', {
      title: 'A mesma lua',
      instruction:
        'Parou de chover. São frases escritas para este livro: toque numa e, depois, no estilo dela.',
      zones: [
        {
          emoji: '🌹',
          label: 'À moda romântica',
          items: [
            '“A lua empalideceu ao ouvir o nome dele.”',
            '“Só tu, ó lua, sabes por que não durmo.”',
          ],
        },
        {
          emoji: '🎩',
          label: 'À moda realista',
          items: [
            '“O luar favorecia o barão, que não saía de baixo dele.”',
            '“Falaram da lua, para não falar do dote.”',
          ],
        },
        {
          emoji: '🚋',
          label: 'À moda pré-modernista',
          items: [
            '“No morro, a lua é o lampião que a prefeitura não pôs.”',
            '“Lua cheia, sim senhor. Panela é que não.”',
          ],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'A lavadeira do portão voltou para casa e falou do conselheiro. O que ela contou? Escreva quatro linhas.',
      hint: 'Um fotógrafo passou a tarde retratando “um pescador autêntico”. Em casa, o pescador contou que tinha passado a tarde segurando um homem que não sabia ficar em pé na canoa. Troque quem olha e quem é olhado. Que parte do conselheiro se vê melhor do portão?',
    },
    {
      ask: 'Compare dois anúncios, duas notícias ou duas canções que mostrem o mesmo tipo de gente. Em qual deles essa gente fala?',
      hint: 'Num cartaz de turismo, a rendeira era um par de mãos. Em outro, dizia o preço da renda e quantos dias levava. Use uma pergunta de cada vez: tem nome? Tem opinião? Está de frente? Depois escolha entre blocos e critérios, e diga por que escolheu.',
    },
  ],
});
