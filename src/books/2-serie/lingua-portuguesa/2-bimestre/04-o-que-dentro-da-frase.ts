/*
 * Uses one letter about an inheritance to teach what a clause opened by 'que' does in a sentence.
 * The letter comes first because the explanations quote it: the nieces and their missing comma
 * lead to restrictive and explicative clauses, 'acho que' and 'é provável que' lead to noun
 * clauses, and the records, photos and needle feed the list on agreement and government. Rewording
 * the letter can therefore strand an explanation further down. The reply telegram closes the
 * reading by repeating the puzzle, since 'Primas que choraram' without commas again means some of
 * the cousins, and the exercise then drills that contrast.
 */
import { callout, choice, heading, list, source, topic } from '#book/write.ts';

/**
 * Answers in the choice exercise are positions in options counted from zero, unlike the gaps
 * exercise of topic c03, which stores the word itself. So 0 means 'O grupo inteiro' and 1 means
 * 'Uma parte dele', and swapping the two options would invert all four answers. Commas in the item
 * texts are the data being tested: 'As cadeiras, que vieram da igreja, rangem.' has the pair,
 * speaks of the whole group and carries 0, and without the commas it would speak of some chairs
 * and need 1. Treat punctuation edits there, and in the letter, as changes of meaning that reach
 * answer and why.
 */
export default topic({
  id: 'c04',
  title: 'O que o “que” carrega',
  skills: ['EM13LP08'],

  reading: [
    'Romilda corrige cardápios em Londrina. De vez em quando, corrige também heranças.',
    callout(
      'Carta a Otaviano',
      'Londrina, 3 de agosto',
      'Prezado Otaviano, li três vezes o bilhete que sua tia deixou na lata de biscoitos: “A vitrola é das sobrinhas que me visitavam”. Não há vírgula depois de “sobrinhas”. Vai haver choro por causa disso.',
      'É provável que ela soubesse o que fazia. Uma mulher que corrigia o jornal a lápis não perde uma vírgula. Acho que a vitrola deve ficar com Nádia e Caetana, que iam lá todo domingo. As outras ficam com o exemplo.',
      'Na caixa havia sessenta discos. O disco de que ela mais gostava está riscado, de tanto gosto. Seguem anexas duas fotos. A agulha está meio gasta, como nós.',
      'Um abraço, Romilda',
    ),
    source('Carta escrita para este livro.'),

    heading('Quantas sobrinhas cabem numa vírgula?'),
    '“As sobrinhas que me visitavam” são algumas, no meio das outras. A oração recorta o grupo: é **restritiva**. Com vírgula, “as sobrinhas, que me visitavam”, seriam todas, e a frase apenas acrescentaria uma informação: é **explicativa**. As duas acompanham um nome, como faria um adjetivo, e por isso se chamam **adjetivas**.',
    callout(
      'Existe outra?',
      '“Minha mãe, que canta, chegou” leva vírgulas, porque mãe é uma. “Minha tia que canta chegou” fica sem elas, se houver outra tia que prefira o silêncio.',
    ),

    heading('Troque por “isso”'),
    'Outros *ques* da carta ocupam o lugar de um substantivo. O teste é trocar a oração por *isso*: “Acho isso”, “É provável isso”. Deu certo? Ela é **substantiva**.',
    'Em “acho que…”, a oração completa o verbo, e se chama **objetiva direta**. Em “é provável que…”, ela é justamente a coisa provável. Faz o papel de sujeito, e se chama **subjetiva**.',

    heading('Três manias de revisora'),
    list(
      '**“Havia sessenta discos.”** Quando quer dizer *existir*, o verbo *haver* não tem sujeito e fica no singular, nem que os discos sejam mil.',
      '**“Seguem anexas duas fotos.”** *Anexas* combina com *fotos*. É a **concordância nominal**. Já o *meio* de “meio gasta” quer dizer “um pouco” e não muda nunca.',
      '**“O disco de que ela gostava.”** Quem gosta, gosta *de*. Esse pedido que o verbo faz se chama **regência**, e a preposição vai na frente do *que*. Do mesmo jeito: “a casa *em* que nasci”, “a prima *com* quem conto”.',
    ),
    'Otaviano respondeu com um telegrama: “Primas que choraram querem vitrola”. Romilda leu, contou as vírgulas e suspirou.',
  ],

  activities: [
    choice('c04', {
      title: 'O grupo inteiro ou uma parte dele?',
      instruction: 'Leia com atenção às vírgulas e diga de quantos se fala.',
      options: ['O grupo inteiro', 'Uma parte dele'],
      items: [
        {
          text: 'Os jurados que riram deram dez.',
          answer: 1,
          why: 'Sem vírgula, a oração separa os que riram dos que ficaram sérios.',
        },
        {
          text: 'As cadeiras, que vieram da igreja, rangem.',
          answer: 0,
          why: 'Todas vieram de lá, e todas rangem. A vírgula só acrescentou a origem.',
        },
        {
          text: 'Os cachorros, que não sabem ler, entraram pela saída.',
          answer: 0,
          why: 'Nenhum cachorro sabe. Sem as vírgulas, alguns estariam alfabetizados.',
        },
        {
          text: 'Os poetas que tremem esquecem o último verso.',
          answer: 1,
          why: 'Os que não tremem chegam ao fim. É uma restrição, e até um consolo.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escreva um aviso em duas versões, iguais em tudo menos nas vírgulas. Quem fica contente com cada uma?',
      hint: 'Numa padaria: “Os fregueses que pagam em dia ganham um sonho” e “Os fregueses, que pagam em dia, ganham um sonho”. Na segunda, o padeiro vai fritar bem mais. Pense num grupo em que nem todos fizeram a mesma coisa e veja o que a vírgula distribui.',
    },
    {
      ask: '“É preciso que se varra o salão.” Reescreva o recado três vezes, começando por “Peço que…”, “Duvido que…” e “Convém que…”. Em quais aparece alguém que se responsabiliza?',
      hint: 'Faça antes com outro: “É proibido que se pesque aqui” vira “Proíbo que pesquem aqui”, e de repente a placa tem dono. Sublinhe o que completa cada verbo. Depois pergunte ao verbo: quem? Se a resposta for a própria oração, não há ninguém segurando a vassoura.',
    },
  ],
});
