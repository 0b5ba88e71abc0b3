/*
 * Shows how a connective turns one fact into a motive, an overcome obstacle, a proportion or an
 * argument. A leaking canoe is told four ways, and the grammar section names each relation from
 * those same sentences, separating subordinate clauses from the coordinate conclusion by whether
 * the clause can move to the front. A short tale then uses all four connectives in running prose,
 * and the exercise retells it from the neighbours' side. Control of the lesson thus runs from
 * example to term to story to practice, and the exercise makes sense just to someone who has read
 * the tale.
 */
import { callout, figure, gaps, heading, list, source, topic } from '#book/write.ts';

/**
 * Each gaps item marks its blank with ___ and gives its answer as text, which has to match one of
 * the options letter for letter, accents included. The four options serve four items, one apiece,
 * so changing one answer upsets that balance. Punctuation and verb form are part of the clue: ';
 * ___,' suits 'portanto', and 'soubesse' calls for 'embora'. Trace the first item: not knowing how
 * to play should silence the complaints, it does not, so the link is concession. The paragraph
 * after the tale tells the reader to remove three connectives from it, so those words must stay in
 * the story.
 */
export default topic({
  id: 'c03',
  title: 'Embora, porque, à medida que',
  skills: ['EM13LP08'],

  reading: [
    'Severa chegou ao slam quando já empilhavam as cadeiras. Valéria quis saber por quê, e ouviu quatro respostas.',
    list(
      '“Atrasei **porque** a canoa furou.”',
      '“Vim, **embora** a canoa tenha furado.”',
      '“**À medida que** eu remava, entrava mais água.”',
      '“A canoa furou; **portanto**, o ingresso devia ser de graça.”',
    ),
    'O furo é um só. Na primeira resposta, ele é motivo. Na segunda, um obstáculo vencido. Na terceira, a água sobe junto com o esforço. Na quarta, virou argumento.',
    figure('03-canoa.svg', {
      alt: 'A mesma canoa em três momentos, cada vez mais perto da margem. Em cada um há mais água dentro dela, e ela flutua mais baixo.',
      caption: 'À medida que a margem se aproxima, a água sobe. O que mais deve estar subindo ali?',
    }),

    heading('Uma frase apoiada na outra'),
    '“Embora a canoa tenha furado” não fica em pé sozinha. É uma oração **subordinada** e se apoia em “vim”. Como faz o serviço de um advérbio, chama-se **adverbial**. O sobrenome diz qual é o serviço: **causal** para o motivo, **concessiva** para o obstáculo vencido, **proporcional** para o que cresce ou diminui junto.',
    '“Portanto, o ingresso devia ser de graça” é de outra família. As duas metades andam lado a lado, sem que uma carregue a outra: são **coordenadas**, e a segunda é **conclusiva**.',
    'Há um teste que dispensa a memória. A subordinada pode passar à frente: “Embora a canoa tenha furado, vim”. A conclusão tem de esperar a sua vez.',
    'Outras palavras prestam os mesmos serviços: *já que* e *como* para a causa, *ainda que* para a concessão, *quanto mais… mais* para a proporção, *logo* e *por isso* para a conclusão.',

    heading('Uma história para escutar por dentro'),
    callout(
      'A valsa',
      'Benvindo tocava sanfona mal. Embora os vizinhos já lhe tivessem oferecido dinheiro para parar, tocava todas as noites, porque Tomázia só pegava no sono com aquilo. À medida que os anos passavam, os dedos endureciam, e a valsa piorava. Ela dormia cada vez mais depressa.',
      'Uma noite, ninguém sabe como, saiu perfeita. Não faltou uma nota. Na rua, alguém abriu a janela. Benvindo ficou olhando as próprias mãos.',
      'Tomázia sentou-se na cama, assustada:',
      '— O que aconteceu?',
      'Ele recomeçou do princípio e errou no lugar de sempre. Ela já dormia; portanto, não ouviu a janela se fechar.',
    ),
    source('Conto escrito para este livro.'),
    'Tire dali o *embora*, o *porque* e o *à medida que*. Os fatos continuam: um homem toca, uma mulher dorme. O que some é o amor, que estava todo nas palavrinhas.',
  ],

  activities: [
    gaps('c03', {
      title: 'A versão dos vizinhos',
      instruction: 'Toque na palavra que liga as duas partes sem mudar a história de Benvindo.',
      options: ['porque', 'embora', 'à medida que', 'portanto'],
      items: [
        {
          text: 'A rua inteira reclamava, ___ ninguém ali soubesse tocar melhor.',
          answer: 'embora',
          why: 'Não saber tocar devia calar as reclamações. Não calou: é concessão.',
        },
        {
          text: 'O sono dela dependia dos erros; ___, consertá-los era um perigo.',
          answer: 'portanto',
          why: 'Da primeira metade se tira a segunda. É conclusão.',
        },
        {
          text: 'Os cabelos dele iam embranquecendo ___ a valsa piorava.',
          answer: 'à medida que',
          why: 'As duas coisas andam juntas, sem que uma cause a outra. É proporção.',
        },
        {
          text: 'Naquela noite, ele voltou a errar ___ a queria dormindo.',
          answer: 'porque',
          why: 'É o motivo do erro mais bonito da rua.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escolha um fato miúdo, como um ônibus cheio. Faça dele, em quatro frases, motivo, obstáculo vencido, medida e argumento.',
      hint: 'Com uma goteira: “Dormi na sala porque havia uma goteira no quarto”. “Dormi bem, embora houvesse uma goteira.” A terceira costuma dar mais trabalho. O que cresce junto com o barulho dos pingos? Na quarta, aproveite e peça alguma coisa a alguém.',
    },
    {
      ask: 'Conte um hábito de duas pessoas que se querem bem, sem escrever “amor” nem “carinho”. Deixe esse trabalho para um “embora”.',
      hint: 'Comece por um incômodo. Um homem que detesta café levanta às cinco para coar café: para quem? Escreva primeiro o que a pessoa não gosta de fazer e só depois o que ela faz assim mesmo. Se o leitor sorrir sem que você explique, a concessão funcionou.',
    },
  ],
});
