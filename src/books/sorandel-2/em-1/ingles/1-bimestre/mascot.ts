// Prof. Velmo's lines: three greetings, ten answers to a tap, and for each topic a comment and two
// curiosities.
import type { Phrases } from '#book/mascot/rules.ts';

/**
 * These lines belong to no topic, so they must make sense wherever the reader is; anything that
 * mentions a particular subject goes into the per-topic record below. The noGossip lines answer a
 * reader who turns down the curiosity that a topic's newContent line offers, which is why they
 * sulk about a missed tip and can be shared by all the topics. Since this object has no gossip or
 * remark and the topic entries have no welcome or click, the Phrases type has to accept partial
 * sets, and a forgotten list here would not be caught by the compiler.
 */
export const phrases: Phrases = {
  welcome: [
    'Hello! A gaveta das cartas perdidas emperrou. Me ajuda a puxar?',
    'Welcome! Sei dizer “umbrella” em três velocidades.',
    'Good to see you! Trouxe selo, barbante e um dicionário que não fecha.',
  ],
  click: [
    'Ouch! Isso é “ai” em inglês. Quase rima.',
    'As palavras pontilhadas falam. Toque, ouça e repita.',
    'Não entendeu metade? Ótimo: sobrou a outra para começar.',
    'Leia até o ponto final antes de parar na palavra difícil.',
    'Meu sotaque em inglês é do Acre. O seu também pode ser.',
    'Please abre portas. Nas de vidro, leia antes se é push ou pull.',
    'Uma frase copiada à mão fica morando na mão.',
    'Sem som? Tudo o que eu falo também está escrito.',
    'Errou no laboratório? A frase continua lá, sem mágoa.',
    'Knock, knock! Em inglês, quem bate espera um “who’s there?”.',
  ],
  noGossip: [
    '🙄 Tá bom... você perdeu uma dica boa!',
    '😤 Ah é? Vai ficar sem saber então!',
    '😒 Ok, ok... mas não vai se arrepender depois?',
  ],
};

/**
 * Builds the lines of one topic from its number, a comment and its curiosities. The rest parameter
 * is typed as a pair, so passing one or three curiosities fails to compile. Each curiosity gets
 * the 🤫 prefix here, so callers write the bare sentence; the comment is wrapped in a one-element
 * list because the type expects lists. For example, topic(3, ...) yields an offer reading "Chegou
 * no Tópico 3!", two prefixed gossip lines and one remark. It must stay above the record that
 * calls it: a const arrow function cannot be used before its declaration has run.
 */
const topic = (number: number, comment: string, ...curiosities: [string, string]): Phrases => ({
  newContent: [`Chegou no Tópico ${number}! Quer uma curiosidade sobre esse tema? 👀`],
  gossip: curiosities.map((line) => `🤫 ${line}`),
  remark: [comment],
});

/**
 * The keys are the ids of the book's pages: the two front pages and t1 to t10, the same names the
 * options use when listing where the mascot may make its offer. The record accepts any string as a
 * key, so a mistyped id compiles and its lines simply sit under the wrong name. The number passed
 * to the helper repeats the key by hand and only affects the wording, so renumbering a topic means
 * changing both. The front pages, t9 and t10 are written out directly because they have a remark
 * but no curiosities, which the helper would demand.
 */
export const phrasesIn: Record<string, Phrases> = {
  sumario: { remark: ['Dez tópicos e uma gaveta. Comece pelo primeiro: é o que destrava.'] },
  apresentacao: { remark: ['Esse envelope azul está aí desde 1998. Eu só olho.'] },
  t1: topic(
    1,
    'Três papéis, cinco minutos. Ninguém falou em ler tudo.',
    'To skim também é tirar a nata do leite. Você passa por cima e fica com o que boia.',
    'A palavra mais comum do inglês escrito é “the”. Ela quase nunca muda a sua resposta.',
  ),
  t2: topic(
    2,
    'Folhas no chão! Procure a que tem cara de começo.',
    'O sinal & já fechou o alfabeto inglês, depois do Z. As crianças o recitavam na escola.',
    'Parágrafo foi, na Grécia antiga, um tracinho ao lado do texto. Depois virou o texto.',
  ),
  t3: topic(
    3,
    'Cuidado com a porta. Push parece puxe, e não é.',
    'Library e livraria são primas: as duas vêm do latim “liber”, livro. Uma empresta, a outra vende.',
    'Mosquito se diz “mosquito”. A opinião sobre ele também não precisa de tradução.',
  ),
  t4: topic(
    4,
    'Uma receita amassada ainda é receita. Repare no jeito dela.',
    'Blog é um pedaço de “weblog”, diário de bordo da rede. As duas primeiras letras caíram no caminho.',
    'O P.S. das cartas é latim: “post scriptum”, escrito depois. Serve em inglês e em português.',
  ),
  t5: topic(
    5,
    'Antes de acreditar, vire o papel. Quem assina costuma morar embaixo.',
    'News não é sigla de norte, leste, oeste e sul. São só as novidades, com um s no fim.',
    'A linha com o nome de quem escreveu a notícia se chama “byline”: by Fulana.',
  ),
  t6: topic(
    6,
    'Diga isso à sua avó. Agora ao juiz. Mudou, não mudou?',
    'Goodbye é o que restou de “God be with you”. A pressa comeu a bênção pelas bordas.',
    'OMG parece coisa de celular. Já estava numa carta de 1917, de um almirante a Churchill.',
  ),
  t7: topic(
    7,
    'She pode ser a tia, a gata ou o barco. Siga a seta.',
    'I é o único pronome pessoal inglês que anda sempre de maiúscula. Os outros fingem que não veem.',
    'O inglês já teve um “tu”: thou. Ainda aparece em orações e em peças antigas.',
  ),
  t8: topic(
    8,
    'Um verbo, três formas e nenhuma folga: em inglês ele nunca falta.',
    'O verbo to be tem oito formas: be, am, is, are, was, were, been, being. Nenhum outro tem tantas.',
    'To be, or not to be: o príncipe Hamlet usou o mesmo verbo duas vezes e continuou em dúvida.',
  ),
  t9: { remark: ['A última ponta da carta azul soltou. Chame quem quiser ouvir.'] },
  t10: { remark: ['Vinte questões, uma de cada vez. Respire e leia o comando.'] },
};
