/*
 * Builds and default-exports a lesson on the crônica and on revising in a fixed order. A figure of
 * a crossed-out draft shows how the first sentence was reached, the callout gives the finished
 * text, and the sections below draw from it the sequence words, the ellipsis and the rhythm. An
 * earlier version of one paragraph is then set against the final one. After that come the revision
 * steps, running from large matters to small ones, which the ordering activity replays through a
 * letter about a borrowed saw. The questions return to both halves: a repeated hour, and a
 * paragraph cut to half its words.
 */
import { callout, figure, heading, order, source, steps, topic } from '#book/write.ts';

/**
 * Items in order are written in the solved sequence and run parallel to the six steps: the rice
 * jar is letting the text sleep, the dropped praise of the dog is cutting, the corrected accent
 * comes last. Changing a step means changing the item at the same position. The figure's alt text
 * ends with the words that open the crônica, so they are edited together. "O segundo parágrafo"
 * counts the callout's paragraphs after its title, meaning the butcher's; a paragraph inserted
 * before it would break the comparison. "Depois, o rapaz do gás" must stay without a verb, since
 * it is the example of ellipsis.
 */
export default topic({
  id: 'c25',
  title: '16h42',
  skills: ['EM13LP08'],

  reading: [
    'Samira vem ao slam todo mês com o mesmo poema, e ele nunca é o mesmo. Em março, tinha quarenta versos. Em abril, dezenove.',
    '— Está encolhendo? — perguntou Elias.',
    '— Está chegando — disse ela.',
    'O poema Samira não empresta. Emprestou-nos a folha de uma amiga, Teresinha, que escreve crônicas e risca com a mesma vontade.',
    figure('25-riscada.svg', {
      alt: 'Uma folha escrita à mão, com correções em vermelho. “No fim da tarde” está riscado, e em cima se lê “Às 16h42”. “Começa a tocar” virou “toca”. “Telefone público” virou “orelhão”. “Que fica na” virou “da”. Sobrou: Às 16h42, toca o orelhão da minha rua.',
      caption: 'Leia só o que não foi riscado. O que a frase perdeu?',
    }),
    callout(
      'A hora do orelhão',
      'Às 16h42, toca o orelhão da minha rua, que é dos últimos da cidade. Não é “no fim da tarde”. No fim da tarde acontece qualquer coisa: chuva, namoro, pernilongo. Às 16h42 acontece o orelhão.',
      'O primeiro a atender foi o açougueiro. “Tomou o remédio?”, perguntou uma voz de senhora. Ele olhou para os lados. “Tomei.”',
      'No dia seguinte, atendeu a manicure. Depois, o rapaz do gás. Hoje há uma escala na porta do açougue.',
      'A minha vez é na quinta. Não tomo remédio nenhum. Mas às 16h41 já estou lá, com um copo d’água.',
    ),
    source('Crônica escrita para este livro.'),

    heading('Com o relógio na mão'),
    'Um conto começa quando alguém quer uma coisa e encontra outra no caminho. A **crônica** se contenta com menos: alguém reparou. A hora repetida faz de um engano um compromisso, e a rua inteira comparece.',
    '*No dia seguinte*, *depois* e *hoje* põem os fatos em fila. São **conectivos sequenciais**. Há também o que liga sem aparecer. O que fez o rapaz do gás? Atendeu. O verbo ficou na frase anterior, e você o trouxe de lá. Essa **elipse** não guarda segredo nenhum. Só poupa fôlego.',

    heading('O parágrafo antes do banho'),
    'O segundo parágrafo da crônica já foi assim:',
    callout(
      'Primeira versão',
      'Quem atendeu primeiro foi o açougueiro, que ficou muito surpreso, porque do outro lado da linha estava uma senhora, já de certa idade, que queria saber se ele tinha tomado o remédio, e ele, sem saber o que dizer numa situação tão inesperada, acabou respondendo que sim.',
    ),
    'A surpresa não foi cortada. Mudou-se para “olhou para os lados”. Com frases curtas, o **ritmo** também ficou de quem não sabe o que dizer.',

    heading('O protocolo de Samira'),
    'Está no verso de um programa do slam, e vai do grande para o miúdo:',
    steps(
      '**Deixar dormir.** Amanhã, ler em voz alta e marcar onde a língua tropeçou.',
      '**Dizer em uma frase** de que o texto trata.',
      '**Cortar** o que não serve a essa frase. O que é bonito também.',
      '**Conferir a fila:** o leitor sabe quem, e sabe quando?',
      '**Trocar o vago** pelo exato.',
      '**Acentos e vírgulas**, só agora. Não se passa a camisa que ainda vai ser cortada.',
    ),
    'Um **protocolo de revisão** serve para não fazer tudo ao mesmo tempo. Samira está no terceiro passo há quatro meses. Ninguém a apressa. Na terceira fila, ouve-se às vezes um lápis.',
  ],

  activities: [
    order('c25', {
      title: 'Jacó quer o serrote de volta',
      instruction:
        'Ele escreveu ao vizinho e revisou a carta pelo protocolo de Samira. Ponha as anotações em ordem.',
      items: [
        'Guardei a carta no pote de arroz até sexta.',
        'Descobri de que ela trata: quero o meu serrote.',
        'Tirei o elogio ao cachorro dele. Três linhas, e lindas.',
        'Pus o empréstimo antes da prateleira torta.',
        'Onde havia “faz tempo”, escrevi “desde 9 de março”.',
        'Acentuei “incômodo” e assinei.',
      ],
      won: { dialog: 'Carta revisada! O serrote voltou, e veio com um bolo.' },
    }),
  ],

  questions: [
    {
      ask: 'Escolha uma coisa que acontece perto de você quase sempre à mesma hora. Conte-a em cinco linhas e repita a hora três vezes.',
      hint: 'Às 6h10, um vizinho espirra. Às seis, ele ainda é um desconhecido. Na primeira vez, a hora traz o espirro. Na segunda, quem ouve já está esperando. Na terceira, faça chegar a hora sem o espirro. O que a rua pensa naquele silêncio?',
    },
    {
      ask: 'Pegue um parágrafo que você escreveu neste ano e diga o mesmo com metade das palavras. O que foi embora faz falta?',
      hint: '“Comunicamos que o elevador se encontra temporariamente fora de funcionamento” virou “Elevador quebrado. Força!”. Comece pelas palavras que só servem para apresentar outras. Se um corte doer, leia as duas versões a alguém que esteja com pressa e observe a cara da pessoa.',
    },
  ],
});
