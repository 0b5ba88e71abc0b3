/*
 * Builds the lesson on public-interest campaigns as one topic() value, created on import. It
 * starts from two versions of a poster, uses the changed word to explain who a message leaves out,
 * and then compares three signs written for the same campfire. The sign that teaches leads into
 * the table of rhythm, rhyme and alliteration, whose first example is taken from it. The AIDA
 * steps are recalled here without being explained, and the wall text continues the tale of the
 * earlier topics, so this lesson has to come after them. The activities and questions reuse the
 * poster, the signs and the slogans.
 */
import { callout, figure, heading, source, table, topic } from '#book/write.ts';
import { pairs, sentences, statements, wall } from './pieces.ts';

/**
 * The years support one another: 1947 to 2001 gives the 54 years in the last question and the
 * "more than fifty" in the reading, while 1944 is when the bear was created, not when the phrase
 * appeared. The sentence exercise uses the 2001 wording, so "wildfires" must stay as in the
 * figure's alt text. June orders, July moves and August sticks, and the first question asks for
 * three signs in that same order, with its hint giving one example of each. August's three verbs
 * also serve as the proof that a slogan can stick without rhyme, so a rhyming rewrite would undo
 * the second statement.
 */
export default topic({
  id: 't3',
  title: 'Campanhas que não vendem',
  skills: ['EF09LI11'],
  reading: [
    'Na gaveta de Hattie moram dois ursos. Usam o mesmo chapéu, apontam o mesmo dedo e dizem quase a mesma frase.',
    figure('03-dois-cartazes.svg', {
      alt: 'Dois cartazes com uma fogueira. O de 1947, diante de pinheiros, diz: Only you can prevent forest fires. O de 2001, diante de um campo de capim com um só pinheiro, diz: Only you can prevent wildfires.',
      caption: 'As duas frases, sem os ursos. O que mudou, além do ano?',
    }),
    'Hattie passa o verão numa torre em Montana, nos Estados Unidos, com um binóculo e um rádio. Se sobe fumaça, é a primeira a saber. O urso se chama Smokey, e foi criado em 1944 para uma campanha do governo. Não vende mel, chapéu nem passeio. Quer que você apague a fogueira.',
    'Um anúncio assim faz parte de uma **campanha de interesse público** (*public awareness campaign*). Ele usa a escada da publicidade, com atenção, interesse, desejo e ação. No último degrau não há caixa registradora: há uma atitude.',

    heading('Por que trocar uma palavra?'),
    'Durante mais de cinquenta anos, o urso falou em *forest fires*, incêndios na floresta. Mas capim também queima, e quem acampava no capim achava que a conversa não era com ele. Além disso, há fogo que os guardas acendem de propósito, com data e vigia, para limpar o chão antes da seca. Em 2001 o cartaz passou a dizer *[[wildfires|incêndios fora de controle na vegetação]]*: qualquer incêndio solto, no mato que for.',
    'O *you* ficou. Ele fala com uma pessoa de cada vez, e essa pessoa é sempre quem está lendo.',

    heading('Três placas para a mesma fogueira'),
    'No caminho da torre há um lugar de acampar. Hattie já escreveu três placas para ele.',
    callout(
      'June',
      'It is [[forbidden|proibido]] to leave a [[campfire|fogueira de acampamento]] burning. [[Fine|multa]]: up to 500 dollars.',
    ),
    callout(
      'July',
      'A family of bears lives behind this sign. They have two babies and no telephone.',
    ),
    callout('August', '[[Drown|afogue]] it. [[Stir|mexa]] it. Feel it. Cold? Now you can go.'),
    source('Placas inventadas para este livro. Os três passos são os que os guardas ensinam.'),
    'A primeira ordena e ameaça. A segunda comove. A terceira ensina, e gruda: três verbos curtos, com a mesma batida. Elroy, de nove anos, desceu a montanha cantando agosto. Junho, ninguém canta.',

    heading('O que gruda na memória'),
    table(
      ['Recurso', 'Exemplo'],
      ['**Ritmo**: frases da mesma medida', '*Drown it. Stir it. Feel it.*'],
      ['**Rima**: o mesmo som no fim', '*Small town? Slow down.*'],
      ['**Aliteração**: o mesmo som no começo', '*Slip! Slop! Slap!*'],
    ),
    'O último exemplo é da Austrália. Desde 1981, uma gaivota de desenho animado canta para os banhistas: *slip on a shirt, slop on sunscreen, slap on a hat*. Ponha a camisa, passe o protetor, enfie o chapéu. Os três verbos nem são os mais exatos. São os que ninguém esquece.',
    'Em inglês, a rima se ouve, e nem sempre se vê. *Wait* e *eight* rimam. *Home* e *come*, não.',
    callout(
      'Uma pergunta para o urso',
      '*Only you*: só você? Raio também põe fogo no mato, e há quem queime de uma vez mais do que mil campistas. Uma campanha que fala com uma pessoa pode deixar de falar com outra. Vale perguntar quem ficou fora do cartaz.',
    ),
    wall(
      3,
      'Agora tem verbo, e a cidade se dividiu. Metade espera *ours*, nosso. Metade espera *dying*, morrendo, e já combina um mutirão. Pela primeira vez, alguém apostou que o muro não vende nada. Raylane anotou o palpite a lápis, porque o dono dele tem seis anos.',
    ),
  ],

  activities: [
    pairs(3, {
      smoke: 'fumaça',
      campfire: 'fogueira de acampamento',
      wildfire: 'incêndio na vegetação',
      'to prevent': 'evitar',
      tower: 'torre',
      rhyme: 'rima',
    }),
    sentences(
      3,
      [
        '“Só você pode evitar incêndios na vegetação.” (cartaz de 2001)',
        'Only you can prevent wildfires.',
        'yours',
        'Depois de “can”, o verbo vem puro: can prevent.',
      ],
      [
        'Sinta as cinzas antes de partir.',
        'Feel the ashes before you leave.',
        'felt',
        'Em inglês há um “you” que o português dispensa: before you leave, antes de você partir.',
      ],
    ),
    statements(
      3,
      [
        'O cartaz trocou “forest fires” por “wildfires” para falar também do fogo no capim.',
        true,
        'Quem acampava longe das árvores achava que o aviso era para os outros.',
      ],
      [
        'Sem rima, um slogan não se fixa na memória.',
        false,
        '“Drown it. Stir it. Feel it.” não rima, e Elroy cantou até o pé da montanha.',
      ],
      [
        'Uma campanha de interesse público dispensa as etapas da publicidade.',
        false,
        'Ela também precisa que alguém pare, se interesse, queira e faça.',
      ],
      [
        '“Slip”, “slop” e “slap” formam uma aliteração.',
        true,
        'As três começam com o mesmo som. No fim também se parecem, e assim grudam duas vezes.',
      ],
    ),
  ],

  questions: [
    {
      ask: 'Uma biblioteca perde livros porque as pessoas esquecem de devolver. Escreva para ela três placas em inglês: uma que ordena, uma que comove e uma que gruda.',
      hint: 'Para um portão que todos deixam aberto: “Close the gate.” “The goat is faster than you.” “Out or in, push the pin.” A terceira só precisa soar bem. Leia-a três vezes em voz alta antes de escolher.',
    },
    {
      ask: '“Only you can save this river”, diz um cartaz diante de uma fábrica que joga óleo na água. O que o “only you” faz com quem lê? E com a fábrica?',
      hint: 'Experimente a mesma frase em outro lugar: “Só você pode acabar com a fila”, na parede de um posto com um funcionário. A quem o cartaz entrega o problema? Depois reescreva a frase, para que ela fale com mais alguém.',
    },
    {
      ask: 'Hattie quer que os campistas levem o lixo embora. Ela deve começar pelo preço da multa ou por um urso que comeu uma sacola? Defenda a sua escolha.',
      hint: 'Imagine dois leitores: um está com pressa, o outro tem um filho no colo. Para uma placa sobre silêncio, por exemplo, a multa funciona com quem já fazia barulho de propósito. Quem são os campistas distraídos, e o que os faria parar?',
    },
    {
      ask: 'Smokey levou 54 anos para trocar uma palavra. Que campanha ou aviso que você conhece precisaria de uma palavra nova? Qual?',
      hint: 'Uma placa antiga pedia: “Não telefone dirigindo”. Hoje quase ninguém telefona, e o perigo é olhar a tela. O aviso envelheceu, e o problema não. Procure um aviso da escola ou da rua em que o mundo andou e a frase ficou.',
    },
  ],
});
