/*
 * Builds one lesson on telling a text's subject from its purpose, using an invented newspaper page
 * with five short texts about the same yellow bench. The helper calls run once, when the module
 * loads; their results and the plain strings share the reading array, and topic() takes the whole
 * object and gives the default export. The order of that array carries the argument: the drawing
 * of the page, then the five texts, then the explanation and the table that look back at them. The
 * open questions come last, and their hints work on other examples, so that the answer is left to
 * the student.
 */
import { figure, heading, source, steps, table, topic } from '#book/write.ts';

/**
 * The five texts must keep their order, because the drawing's alt text numbers them 1 to 5 and the
 * prose later says “caixa 4” for the invitation. The purposes are listed in that same order,
 * informar, pedir, vender, convidar, orientar, so the fourth text gives convidar. Each table row
 * has two cells, like the heading row. The row on how the texts relate has to stay last, since the
 * paragraph below it speaks of “a última linha da tabela”. That paragraph also needs the
 * classified to keep its street, its number and its half can of paint, or its ending no longer
 * follows.
 */
export default topic({
  id: 't25',
  title: 'O jornal dentro da prova',
  skills: ['EM13LP29'],

  reading: [
    figure('25-pagina.svg', {
      alt: 'Página do jornal O Vaga-lume. No alto, a notícia, número 1, com o desenho de um banco amarelo e o título “Banco amanhece amarelo”. Embaixo, quatro caixas: 2, carta, com uma caneta; 3, classificado, com uma lata de tinta; 4, convite, com bandeirinhas; 5, serviço, com uma mão suja de tinta.',
      caption: 'O jornal é inventado. O banco também, embora já tenha dado o que falar.',
    }),
    steps(
      '**Notícia.** Na terça, o banco da praça era cinza. Ontem, às seis, estava amarelo. Dona Nazaré, que se sentou nele para amarrar o sapato, também está. A prefeitura diz que não sabe de nada.',
      '**Carta.** Senhor pintor, o banco ficou mais alegre, e a minha saia preta também. Por isso lhe escrevo: faltam três. *Nazaré*',
      '**Classificado.** Meia lata de tinta amarela. Usada uma vez, no escuro. Ronaldo, rua do Poço, 12.',
      '**Convite.** Sábado, às 16h, inauguração do banco que já está inaugurado. Venha, e traga almofada.',
      '**Serviço.** Tinta a óleo na pele sai com óleo de cozinha. Esfregue com um pano e só depois lave com sabão.',
    ),
    source('Textos escritos para este livro.'),

    heading('De que fala, para que serve'),
    'Nos cinco há um banco ou a tinta dele. Esse é o **assunto**, e quase não muda. A **finalidade** muda de caixa em caixa: informar, pedir, vender, convidar, orientar. Muita gente erra a questão do Enem por responder a uma pergunta com a outra. Na carta há uma saia estragada. Quem para aí marca “reclamar”. Mas dona Nazaré quer mais tinta.',
    table(
      ['O comando pergunta', 'Onde procurar'],
      ['o assunto', 'Naquilo que volta, às vezes com outro nome.'],
      ['a finalidade', 'No que deve acontecer depois da leitura.'],
      [
        'a função da linguagem',
        'Para onde a frase aponta: para as coisas, **função referencial**; para você, que deve agir, **função apelativa**.',
      ],
      ['o **público**', 'Em quem poderia fazer o que se pede.'],
      ['a relação entre os textos', 'No que um sabe e o outro ignora.'],
    ),
    'Teste com a caixa 4. “Sábado, às 16h” aponta para o mundo. “Venha” aponta para a sua cadeira. É o “venha” que manda ali, e o resto trabalha para ele.',
    'A última linha da tabela rende mais do que parece. Quem leu apenas a notícia ficou sem culpado. Dona Nazaré leu a página inteira e foi à rua do Poço, 12. Comprou a meia lata. No domingo, a praça tinha dois bancos amarelos.',
  ],

  questions: [
    {
      ask: 'Escreva um sexto texto para a página, sobre o mesmo banco e com outra finalidade.',
      hint: 'Sobre um guarda-chuva perdido, um jornal poderia trazer um pedido de desculpas, uma homenagem, uma ameaça. Escolha antes o verbo. Depois pergunte quem precisa ler para que ele aconteça.',
    },
    {
      ask: 'A carta é para o pintor. Por que publicá-la para a cidade inteira?',
      hint: 'Quem canta parabéns no meio da rua canta para uma pessoa só, e todas as janelas se abrem. O que muda quando há testemunhas? Pense no que os vizinhos podem fazer depois.',
    },
    {
      ask: 'Procure num muro, num jornal ou numa embalagem uma frase que informa e, ao mesmo tempo, empurra. Qual das duas funções manda nela?',
      hint: '“Restam dois lugares” parece uma conta. Dita por quem vende a passagem, é um puxão na manga. Tire da sua frase o pedido escondido: alguém ainda pagaria para imprimi-la?',
    },
  ],
});
