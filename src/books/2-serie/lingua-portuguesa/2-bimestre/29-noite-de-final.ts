/*
 * Closes the book's sequence of lessons with the final of the poetry slam and a revision of
 * everything before it. The story frames the study part: the reading opens at the event, turns to
 * a seating plan where each chair stands for a lesson, shows how a correct answer differs from a
 * complete one, and returns to the hall when the last chair creaks. The reveal activity then gives
 * one oral question per lesson, grouped like the chairs, and sends pupils back to whichever lesson
 * they stumble on. The open questions ask for an explanation and a three-line poem.
 */
import { callout, figure, heading, list, reveal, source, topic, verse } from '#book/write.ts';

/**
 * The six groups are written out twice, in the figure's alt text and in the activity's labels, and
 * must cover lessons 1 to 29 without gap or overlap: 4 + 4 + 2 + 4 + 4 + 11 = 29. The bold numbers
 * inside the lists are typed by hand because every group after the first starts above one, and the
 * instruction tells pupils that the number is the lesson's; renumbering a lesson means changing
 * them here. The progress text counts rows, of which there are six, not questions. Samira's poem
 * goes place, other person, self, the same plan the last question sets.
 */
export default topic({
  id: 'c29',
  title: 'Noite de final',

  reading: [
    'Na porta da fábrica, um cartaz: PIPOCA TEMOS. Elias aprendeu com a parede.',
    'Valéria abriu a final lendo as bios. A de um rapaz dizia apenas: “Trouxe um casaco a mais”. Passava de mão em mão um fanzine de oito páginas, com a quinta de cabeça para baixo. O primeiro poeta baixou a voz no melhor verso, e duzentas cadeiras rangeram para a frente. No intervalo, discutiu-se se rir de um jurado é coragem ou costume. Depois, uma moça respondeu, em décimas, a um romancista morto havia mais de um século.',
    'O bimestre inteiro coube entre dois toques de sino. Só faltava a cadeira 29.',

    heading('O mapa da sala'),
    figure('29-plateia.svg', {
      alt: 'A plateia vista de trás, com 29 cadeiras numeradas em seis grupos. A frase por dentro: 1 a 4. Com a voz: 5 a 8. Quem sou eu no papel: 9 e 10. Fazer e ocupar: 11 a 14. Opinião em jogo: 15 a 18. Os livros e quem os lê: 19 a 29. Em todas há alguém sentado, menos na 29.',
      caption:
        'Cada cadeira é uma lição. Em qual delas você se sentaria para explicar tudo ao vizinho?',
    }),
    'Você já sabe estudar em dias separados e com o livro fechado. Acrescente duas coisas. **Explique em voz alta** a quem não leu: onde a frase engasga, falta um pedaço. E comece sempre pelo que errou. Repetir o que já se sabe é aplaudir a si mesmo.',

    heading('Certa, e pela metade'),
    callout(
      'Por que a crônica do orelhão repete “16h42”, e não diz “à tarde”?',
      '**Primeira resposta.** Porque é a hora em que ele toca.',
      '**Segunda resposta.** A hora exata transforma um engano em compromisso. Tanto que, às 16h41, o cronista “já está lá”, com um copo d’água na mão.',
    ),
    callout(
      'Que efeito tem a frase “A senhora não está prevista”?',
      '**Primeira resposta.** É uma ironia.',
      '**Segunda resposta.** A delicadeza torna a expulsão mais dura. “Prevista” é palavra de planta, e com ela a mulher vira um erro do desenho.',
    ),
    source('Questões escritas para este livro.'),
    'As quatro estão certas. Só as segundas estão completas, porque têm três pedaços: uma **afirmação**, um trecho do texto como **evidência** e a **explicação** que liga os dois. A primeira se responde de memória. A outra pede que se pense.',

    heading('A cadeira 29'),
    'Faltavam dez minutos para as dez. Valéria perguntou se havia mais alguém. Pergunta todo mês, olhando para o teto, para não olhar para ninguém.',
    'Na terceira fila, uma cadeira rangeu.',
    'Samira não levou papel. Já tinha riscado tudo o que havia nele.',
    verse(
      'Minha rua não tem placa, tem testemunhas.',
      'Uma deixou a luz acesa trinta anos.',
      'A outra sou eu.',
    ),
    'Sobravam dois minutos e meio de sino, e Valéria não o tocou. Elias segurava uma pipoca no ar. As agulhas de Adélia estavam no colo. Vitorino olhou para a plaquinha do nove vírgula nove. Depois, para a caixa onde guarda a outra.',
  ],

  activities: [
    reveal('c29', {
      title: 'Vinte e nove perguntas',
      instruction:
        'Abra uma fileira e responda em voz alta, sem consultar. Travou? O número é o da lição.',
      words: {
        count: '{seen} de {total} fileiras abertas',
        done: '🍍 A sala inteira! Agora volte às que engasgaram.',
      },
      items: [
        {
          label: 'Lições 1 a 4',
          title: 'A frase por dentro',
          text: [
            list(
              '**1.** “Gelo temos” e “Temos gelo”: que pergunta cada uma responde?',
              '**2.** Em “a sanfona velha do meu avô”, que palavra manda nas outras?',
              '**3.** Troque *porque* por *embora* em “Ele toca porque ela dorme”. O que aconteceu com os dois?',
              '**4.** “Meu irmão que canta” e “Meu irmão, que canta”: quantos irmãos em cada casa?',
            ),
          ],
        },
        {
          label: 'Lições 5 a 8',
          title: 'Com a voz',
          text: [
            list(
              '**5.** Uma pausa e um gesto: qual dos dois é cinésico?',
              '**6.** O que um refrão precisa ganhar a cada volta?',
              '**7.** A pessoa respondeu “sim” e se calou. Qual é a sua próxima pergunta?',
              '**8.** O slide já disse tudo. O que sobrou para você?',
            ),
          ],
        },
        {
          label: 'Lições 9 e 10',
          title: 'Quem sou eu no papel',
          text: [
            list(
              '**9.** “Sou responsável.” Que fato diria isso no seu lugar?',
              '**10.** Uma bio foi apagada. O que ficou?',
            ),
          ],
        },
        {
          label: 'Lições 11 a 14',
          title: 'Fazer e ocupar',
          text: [
            list(
              '**11.** Onze pessoas fazem um fanzine. O que elas têm de combinar para que pareça um só?',
              '**12.** “É muito bom!” O que falta para isso ajudar alguém a escolher?',
              '**13.** “Isso não é música.” De que se está falando, na verdade?',
              '**14.** Quem pode propor o nome de uma rua?',
            ),
          ],
        },
        {
          label: 'Lições 15 a 18',
          title: 'Opinião em jogo',
          text: [
            list(
              '**15.** Repita, com justiça, uma ideia de que você discorda. Agora responda a ela.',
              '**16.** Quem assina um editorial?',
              '**17.** A última charge que fez você rir: quem apanhou?',
              '**18.** Por que não polir a frase enquanto se rascunha?',
            ),
          ],
        },
        {
          label: 'Lições 19 a 29',
          title: 'Os livros e quem os lê',
          text: [
            list(
              '**19.** No fim de *Iracema*, quem parte, e quem fica?',
              '**20.** De que lugar olha quem escreve “descobrimos”?',
              '**21.** Tudo o que se sabe contra Capitu saiu da boca de quem?',
              '**22.** Qual é a diferença entre corrigir uma pergunta e recusá-la?',
              '**23.** Quem estava ao lado do rapaz que ditou a carta do seringal?',
              '**24.** Em que momento o chaveiro muda, sem que ninguém veja?',
              '**25.** O que se faz com um texto antes de revisá-lo?',
              '**26.** O que *Os sertões* denuncia, e que erro carrega?',
              '**27.** “Há ironia no texto, para…” Continue.',
              '**28.** Três chuvas, uma lavadeira. Em qual das três ela fala?',
              '**29.** Que nota você daria a Samira? Com que razão?',
            ),
          ],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escolha a lição que mais engasgou e explique-a, em um minuto, a alguém que não leu este livro.',
      hint: 'Para explicar o que é um oxímoro, uma moça mostrou ao avô o café dele, “forte e fraquinho”. Ele entendeu e ficou ofendido. Não comece pelo nome: comece por uma coisa que a pessoa tenha na frente. O nome chega no fim, como quem assina.',
    },
    {
      ask: 'Escreva três linhas sobre um lugar seu. Na segunda, ponha outra pessoa. Na terceira, chegue você.',
      hint: 'Um rapaz escreveu sobre uma padaria: “O forno acende antes do galo. / Meu tio sopra as mãos na porta. / Eu ainda sou a farinha”. Risque o que explica. Depois diga as três linhas em pé e ouça onde a voz quer parar.',
    },
  ],
});
