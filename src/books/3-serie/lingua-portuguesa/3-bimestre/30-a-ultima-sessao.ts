/*
 * Builds the closing topic of the course book, a short story that teaches peer review and is
 * exported as one value made by topic(). The reading array runs in order: plain strings carry the
 * narration, while heading, callout, table, list and source insert the other kinds of block
 * between them. Its middle part follows a single chain, from first draft through readers' comments
 * to final draft, so those blocks only make sense in this sequence. The two open questions at the
 * end send the student back to the two endings and to the kind of comment that worked. Everything
 * is evaluated once, when the module is first imported.
 */
import { callout, heading, list, source, table, topic } from '#book/write.ts';

/**
 * Numbers in the story depend on each other. The film lasts 161 minutes and the session from 19:30
 * to 22:00 gives 150, so 161 - 150 = 11, which is the "onze" of the second heading and of Nilo's
 * line; the dream is revealed at minute 160, inside that unseen stretch. "Cortou quatro" counts
 * feliz, imenso, nova and maravilhosa in the first draft. The old woman must stay out of that
 * draft, since Bonifácio's comment is about looking for her. The paragraph ending in "porque" is
 * finished by the list after it, so keep the two together. Questions here have a hint and no right
 * answer.
 */
export default topic({
  id: 't30',
  title: 'A última sessão',
  skills: ['EM13LP29'],

  reading: [
    'Veio de Goiânia um pacote, com um disco e um bilhete: “Achei o filme da moça do navio. Não tenho coragem. Vejam por mim, e me contem o fim”.',
    '*A passageira* dura cento e sessenta e um minutos. Das sete e meia às dez são cento e cinquenta. Nilo fez a conta e não disse nada a ninguém.',
    'Eles viram Mafalda achar no chão uma passagem em nome de Heloísa e embarcar com ela. Viram uma velha sair de casa, do outro lado do mar, para buscar a filha. Então deram dez horas, e o lençol foi dormir.',

    heading('Um fim para Marilda'),
    'Como sempre, o resto ficou com Tancredo. Desta vez, porém, alguém esperava pelo fim havia décadas, e ele pediu uma **revisão por pares**: a leitura de gente como ele, antes da entrega. Primeiro, combinaram um **critério**: o fim precisa cumprir o que o começo prometeu.',
    callout(
      'Primeira versão',
      'Mafalda desce do navio, muito feliz. O mar imenso brilha. Ela respira fundo e sente que uma vida nova e maravilhosa vai começar.',
    ),
    table(
      ['O comentário', 'O que Tancredo fez com ele'],
      ['Dona Porfíria: “Está uma beleza.”', 'Agradeceu. Não havia o que mudar.'],
      ['Weza, por áudio: “Eu punha um tubarão.”', 'Esse era o fim de Weza.'],
      [
        'Aldenira: “Tem adjetivo demais.”',
        'Cortou quatro. O fim emagreceu e continuou sem dizer nada.',
      ],
      [
        'Seu Bonifácio: “E a velha? Quando a moça desceu, fiquei procurando por ela no cais.”',
        'Calou-se, virou a folha e escreveu de novo.',
      ],
    ),
    'Todos quiseram ajudar. A **devolutiva** de seu Bonifácio conseguiu, porque',
    list(
      'aponta um lugar do texto;',
      'conta o que aconteceu ali com um leitor;',
      'deixa a caneta com o autor.',
    ),
    callout(
      'Versão final',
      'Mafalda é a última a descer. No cais sobrou uma velha, com um papel onde está escrito HELOÍSA. Daria para passar. Mafalda para. “Ela não vem”, diz. A velha olha para ela, depois para a mala. “Isso aí pesa?” Cada uma segura de um lado.',
    ),
    source('Filme, versões e comentários inventados para este livro.'),

    heading('Faltam onze'),
    'Na sexta seguinte, a última do bimestre, passaram *A passageira* outra vez. Às dez em ponto, todos se levantaram para desamarrar o navio.',
    '— Deixem o lençol aí — disse dona Porfíria. — Não estou com sono.',
    '— Faltam onze — disse Nilo, e a voz dele saiu fina.',
    'Ninguém sabia como se fica numa sala depois das dez. Seu Bonifácio abriu os olhos. No minuto cento e sessenta, Mafalda acordou na sua cama, em casa. O navio, a passagem, a velha: tinha sido tudo um sonho. Subiu uma lista de nomes, e eles a leram até o fim, por educação.',
    'Aldenira já estava com o envelope de Goiânia na mão. Qual dos dois fins ia dentro?',
    'Dona Porfíria dobrava o lençol.',
    '— O do Tancredo era melhor.',
  ],

  questions: [
    {
      ask: 'Escolha um dos dois fins e conte-o a Marilda numa carta, como ela pediu: devagar.',
      hint: 'Para dizer a um menino que o circo tinha ido embora, um avô começou pela marca da lona na grama. Não comece pelo fato. Escolha o que se via um minuto antes e deixe que ela chegue lá com você.',
    },
    {
      ask: 'Troque um texto com alguém e faça um comentário só, que aponte um lugar e não dê a solução. Que versão nasceu dele?',
      hint: '“No segundo parágrafo, achei que o irmão tinha morrido. Era isso?” Quem recebeu essa pergunta mudou uma linha, e o irmão reviveu. Diga onde você estava, o que pensou ali, e devolva a caneta.',
    },
  ],
});
