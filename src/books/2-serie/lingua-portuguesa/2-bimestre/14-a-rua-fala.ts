/*
 * Teaches how places get their names and who is remembered by them, moving from a girl's revised
 * lyric to street signs, monuments, the law and art on walls. The blocks are built when the module
 * loads and placed between paragraphs that depend on them: the steps show drafts the next
 * paragraphs explain, and the table supplies counts the prose interprets. The poll carries the
 * question of public memory over to a statue and argues both sides of each choice, and the open
 * questions ask for a place with two names and a plaque. The lamp in Joaquina's window returns at
 * the end as Marisa's mural, so the two passages must agree.
 */
import { heading, list, poll, source, steps, table, topic } from '#book/write.ts';

/**
 * The steps hold three versions of one lyric line, oldest first; the text says the first two were
 * struck out, so the last must remain the surviving one. Table counts are strings, and the reading
 * rests on their contrast: 31 streets for doctors, colonels and governors, 3 for women, 0 for
 * those who paved them, out of 54. In the list, lambe-lambe must come third because the lead-in
 * promises that the third neighbour comes with glue. In poll, why pairs with options by position
 * alone: the third option, a plaque beside the statue, gets the third reply about three metres
 * against a palm. Reorder both arrays together.
 */
export default topic({
  id: 'c14',
  title: 'A rua fala',
  skills: ['EM13LP24'],

  reading: [
    'No intervalo do slam, Elias achou um papel dentro do balde de milho. A letra era de Samira, e as duas primeiras linhas estavam riscadas.',
    steps(
      'Minha rua não tem nome.',
      'Minha rua tem nome, mas não tem placa.',
      'Minha rua não tem placa, tem testemunhas.',
    ),
    'Elias devolveu o papel sem comentar, o que nele é quase um milagre.',
    'A primeira linha caiu porque era mentira. A rua tem até dois nomes. Na prefeitura, é *Rua Projetada 7*. Para quem mora nela, é a rua da Joaquina, que durante trinta anos deixou uma lamparina na janela até chegar o último barco. Joaquina não está em documento nenhum. Pergunte a qualquer um, e a pessoa aponta a janela.',

    heading('Quem batiza'),
    'O nome próprio de um lugar é um **topônimo**. Um só conta pouco. Muitos, lado a lado, contam uma história que ninguém assinou:',
    table(
      ['Nas placas de uma cidade', 'Ruas'],
      ['Doutores, coronéis e governadores', '31'],
      ['Flores, santos e rios', '14'],
      ['Datas', '6'],
      ['Mulheres', '3'],
      ['Quem calçou as ruas', '0'],
    ),
    source('Levantamento de uma cidade inventada para este livro.'),
    'Cada placa pode ter sido merecida. O conjunto diz que ali se lembra quem mandou e se esquece quem fez. Isso é **memória pública**: o que um lugar resolveu lembrar junto. O **monumento** é a mesma resolução, em pedra e com pombos.',
    'Resolução de quem? Em geral, o nome de uma rua vem de uma lei da Câmara Municipal, proposta por um vereador. Qualquer morador pode levar-lhe a ideia, com assinaturas e um bom motivo. E nome também se troca: Tarauacá já se chamou Seabra, como um ministro nascido na Bahia. Depois ficou com o do rio.',

    heading('Quando a parede responde'),
    'Há quem não espere pela placa. Uma **intervenção urbana** mexe num lugar da cidade para que se repare nele. Você já conhece duas das suas vizinhas de parede; a terceira vem com cola:',
    list(
      'o **grafite**, de cores e figuras;',
      'a **pichação**, de letras e assinaturas;',
      'o **lambe-lambe**, cartaz de papel que se gruda e a chuva leva.',
    ),
    'A diferença que vale para a lei não está no desenho. Desde 2011, com a Lei 12.408, o grafite feito como arte e com licença não é crime. Quem dá a licença é o dono do muro ou, se o bem é público, o órgão que cuida dele. Sem ela, o mais belo dos murais pode acabar na delegacia.',
    'Marisa pediu a do padeiro. Na parede da padaria, pintou uma janela com uma lamparina acesa. Não escreveu nome nenhum. Quando passa um barqueiro velho, tira o chapéu.',
  ],

  activities: [
    poll('c14', {
      title: 'O coronel da praça',
      question:
        'Numa praça inventada há a estátua do coronel que mandou abrir a estrada. Os homens que a abriram, muitos deles à força, não têm nome em lugar nenhum. O que você proporia à Câmara?',
      options: [
        'Deixar a estátua como está',
        'Levar a estátua para um museu',
        'Pôr ao lado dela uma placa com a outra história',
        'Erguer em frente um monumento aos trabalhadores',
      ],
      why: [
        'A favor: a praça mostra o que a cidade pensava em outro tempo. Contra: quem passa não sabe que era outro tempo. Que aviso bastaria?',
        'A favor: no museu cabe uma explicação, e na praça, outra pessoa. Contra: muita gente nunca entra em museu. E o pedestal vazio, o que diria?',
        'A favor: é barato, e as duas histórias passam a discutir. Contra: o coronel tem três metros, e a placa, um palmo. Alguém se abaixa para ler?',
        'A favor: os dois lados ganham o mesmo tamanho. Contra: custa caro, e dos trabalhadores ninguém guardou o rosto. Como se faz a estátua de quem não foi retratado?',
      ],
    }),
  ],

  questions: [
    {
      ask: 'Procure um lugar que tenha um nome no papel e outro na boca do povo. Qual dos dois explica melhor o lugar?',
      hint: 'Numa cidade do interior, a “Praça Quinze de Novembro” é, para todos, a praça do Cágado. Houve um cágado. Pergunte a alguém mais velho quem começou, e por quê. Depois imagine um visitante perdido: com qual dos nomes ele chegaria?',
    },
    {
      ask: 'Escreva a placa de alguém que fez muito por um lugar e não virou rua. Dez palavras, e nenhum elogio.',
      hint: 'Numa beira de rio, bastaria: “Olímpio. Sabia onde a água era rasa, e avisava”. O leitor faz o elogio sozinho. Procure o que a pessoa fazia com as mãos, a que horas, para quem. Sobrou um “grande” ou um “querido”? Troque por um fato.',
    },
  ],
});
