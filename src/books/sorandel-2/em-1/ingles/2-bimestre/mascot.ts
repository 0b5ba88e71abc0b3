// Prof. Velmo's lines: five greetings and five answers to a tap.
import type { Phrases } from '#book/mascot/rules.ts';

export const phrases: Phrases = {
  welcome: [
    'Hello! Sou o Prof. Velmo. Neste livro, os anúncios falam inglês, e nós respondemos.',
    'Welcome! Este bimestre é sobre publicidade. Não estou vendendo nada. Ainda.',
    'Good to see you! Trouxe uma lupa para as letras miúdas.',
    'Hi! Apostei no muro da balsa. Perdi, mas com sotaque.',
    'Special offer: leia um tópico e leve dez palavras novas. Free!',
  ],
  click: [
    'Perdeu-se entre tantos anúncios? O sumário leva você a qualquer bloco.',
    'Fifty percent off! Metade do meu bigode já foi.',
    'Quando um cartaz grita, pergunte quem lhe deu o megafone.',
    'I am thinking. Isso é Present Continuous, e dá um trabalho...',
    'Toque numa palavra pontilhada. Ela fala, e não cobra nada.',
  ],
};
