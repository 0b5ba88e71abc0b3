/**
 * Holds the mascot's lines in two lists, for the welcome and for a click, which book.ts hands to
 * book(). One welcome line places the future in topic 5, where book.ts has that chapter, so moving
 * the chapter makes the line wrong.
 */
export const phrases = {
  welcome: [
    '¡Hola! O caderno chegou pela ponte. Quer abrir comigo?',
    '¡Bienvenidos al tercer bimestre! Hoje a gente discute com educação.',
    '¿Campo o ciudad? Não responda ainda. Primeiro, os argumentos.',
    '¡Qué gusto verte! Trouxe lápis, borracha e um falso amigo.',
    'Neste bimestre eu viajo por oito países. De graça e sem mala.',
    '¡Buenas! O futuro fica no tópico 5. Eu já espiei.',
    'Pase, pase. Cada sotaque aqui tem a sua cadeira.',
  ],
  click: [
    '¡Oye! Esse era o meu lado bom.',
    'Sou mais alto que um lápis e menos pontudo.',
    'Estoy listo. Ser listo eu ainda estou tentando.',
    'Mañana estudiaré. Mentira: vou estudar agora.',
    'Toque na frase pontilhada e repita. O vizinho vai achar chique.',
    'Vos, tú, usted: me chame como quiser, mas me chame para o lanche.',
    'Perdeu uma rodada? O caderno aceita rasura.',
  ],
};
