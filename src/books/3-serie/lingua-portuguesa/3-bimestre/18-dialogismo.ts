/*
 * Composes a lesson on dialogism, the idea that a text answers voices that are not heard in it. It
 * begins with half of a telephone call, so the reader practises recovering the missing side before
 * the concept is named. An invented shop sign then repeats the exercise in writing, and its table
 * pairs what the sign says with what someone must have said earlier. Borges's Pierre Menard
 * carries the idea further, with identical words that mean something else once the context
 * changes.
 */
import { callout, heading, source, table, topic } from '#book/write.ts';

/**
 * The reader is asked for the man's three lines because the callout holds three replies by dona
 * Porfíria, each opened by a dash; her answers let his offer be guessed, as "De graça?" implies
 * that something was promised free. Adding or dropping a reply changes that number. The table
 * quotes the sign on the left and the implied earlier voice on the right, so "Sim, ainda." answers
 * someone who thought the trade was over. The sign's "Não" also prepares the first question, about
 * notices that begin with that word, while the letter from 1890 in the second repeats Menard's
 * case of unchanged words and new readers.
 */
export default topic({
  id: 't18',
  title: 'Todo texto chega atrasado',
  skills: ['EM13LP52'],

  reading: [
    'Dona Porfíria está ao telefone. Da cozinha, o cineclube inteiro ouve, mas ouve um lado só:',
    callout(
      'O lado que se ouviu',
      '— Branca? O meu também é. (…) — De canto a canto, sim. O remendo eu conheço, moço, fui eu que fiz. (…) — De graça? Sei. E depois eu durmo em quê, no escuro do senhor?',
    ),
    source('Conversa escrita para este livro.'),
    'Você não ouviu o moço, e no entanto sabe o que ele queria. Antes de ler adiante, escreva as três falas dele.',

    heading('Quem falou antes?'),
    'Um texto é sempre um lado do telefone. Quando chega, a conversa já começou, e ele ainda espera **resposta**. É o **dialogismo** de Mikhail Bakhtin, que você conhece de outros anos. Agora vem a parte de detetive: achar quem não aparece. Esta placa está na porta de uma oficina de Luanda.',
    callout(
      'Rádios do Kota Makiesse',
      'Consertamos. Sim, ainda. Não, não sai mais barato comprar outro. O seu avô também chiava, e ninguém o trocou.',
    ),
    source('Placa inventada para este livro.'),
    table(
      ['A placa diz', 'Alguém tinha dito'],
      ['“Sim, ainda.”', 'Esse ofício já acabou.'],
      ['“Não, não sai mais barato.”', 'Compre um novo.'],
      ['“O seu avô também chiava.”', 'O que é velho se joga fora.'],
    ),
    'Nenhuma dessas vozes foi citada. A placa briga com elas mesmo assim. Responder a um adversário sem mostrá-lo é fazer **polêmica velada**.',

    heading('O mesmo livro, outra vez'),
    'Em “Pierre Menard, autor do *Quixote*” (1939), Borges inventa um escritor francês que resolve escrever *Dom Quixote*. Copiar não vale: ele quer chegar sozinho às mesmas palavras. Consegue alguns trechos. O narrador põe uma frase de Cervantes ao lado da de Menard. São iguais, vírgula por vírgula. E ele declara, muito sério, que a segunda é mais rica.',
    'É piada? É, e tem razão de ser. Um elogio à história, em 1605, era costume. Escrito de novo no século XX, depois de tantos filósofos, responde a outra gente. Mudou o **contexto**, e com ele o que o **leitor** escuta.',
    'Diga “parabéns” a quem passou de ano. Agora a quem acaba de derrubar o bolo. Nem uma letra mudou.',
  ],

  questions: [
    {
      ask: 'Ache uma placa, um anúncio ou um para-choque que comece com “não”. Quem teria dito “sim” antes dele?',
      hint: '“Não somos todos iguais”, dizia a faixa de uma oficina. Alguém na rua devia andar falando mal dos mecânicos. Escreva a fala que falta, com o jeito e o lugar de quem a disse.',
    },
    {
      ask: 'Se um escritor de hoje publicasse, palavra por palavra, uma carta de amor de 1890, ela diria a mesma coisa?',
      hint: 'Uma moça pôs no quarto um mosquiteiro igual ao da bisavó. Para a bisavó, ele era proteção. E para a moça? Escolha uma frase que a carta poderia ter e imagine quem a leria em cada época.',
    },
  ],
});
