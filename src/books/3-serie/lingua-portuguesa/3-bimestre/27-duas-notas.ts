/*
 * Builds a lesson on how marks are justified, by following one essay through two readers who
 * disagree and a third who settles the matter. The reading array tells it in order: the two
 * totals, the essay itself, the rule on discrepancy, a chart of the marks, and a table that ties
 * marks to evidence. Later pieces quote the essay word for word, so its paragraphs are data for
 * the rest of the lesson and not just a sample. The questions then ask the student to mend the
 * proposal and to mark someone else's work by the same standard of evidence.
 */
import { figure, heading, source, table, topic } from '#book/write.ts';

/**
 * The marks must agree in the prose, the chart's alt text and the table. The first reader's 160,
 * 200, 160, 160, 200 make 880; the second's 160, 160, 120, 160, 80 make 680. The totals differ by
 * 200, over the limit of 100, and the fifth competence by 120, over the limit of 80, so either
 * test calls in a third reader. Each mark must be a multiple of 40, up to 200. The third reader
 * finds four elements and gives 4 × 40 = 160, which is why the first question asks for one detail
 * to reach 200. The proposal must therefore go on lacking it.
 */
export default topic({
  id: 't27',
  title: 'Duas notas para a mesma redação',
  skills: ['EM13LP29'],

  reading: [
    'Herculano deu 880 e foi almoçar contente. Divina deu 680 e perdeu a fome. Tinham lido a mesma folha, sem ver o nome de quem escreveu nem a nota um do outro. O tema era *Caminhos para ampliar a arborização das cidades brasileiras*.',

    heading('A folha'),
    'Ao meio-dia, em muitas cidades, reconhece-se de longe um ponto de ônibus: as pessoas esperam em fila na sombra do poste. A Constituição, no artigo 225, garante a todos um meio ambiente equilibrado. Esse direito, porém, some no asfalto, porque a árvore é vista como problema e porque a sombra é mal distribuída.',
    'Em primeiro lugar, trata-se a árvore como inimiga. A raiz levanta a calçada, a folha entope a calha, o galho encosta no fio. As queixas são verdadeiras, mas muitas nascem de um erro anterior: plantou-se a espécie errada no lugar errado. Corta-se a árvore, e o erro fica. Sobram calçadas lisas e vazias, porque ninguém aguenta andar nelas.',
    'Além disso, a sombra não chega a todos. Nos bairros planejados, a rua já foi desenhada com canteiros. Nos que cresceram às pressas, a casa ocupou o terreno inteiro, e não sobrou terra. A sombra é muito importante para as pessoas. O mesmo calor pesa de dois modos: num lado da cidade se abre a janela, e no outro se procura um muro.',
    'Portanto, as prefeituras devem plantar árvores nos bairros com menos sombra, por meio de mutirões. Assim, ninguém mais precisará fazer fila atrás de um poste.',
    source('Redação escrita para este livro.'),

    heading('Cem pontos de distância'),
    'A **grade de correção** do Enem tem cinco competências de até 200 pontos, dados de 40 em 40. Se os dois totais se afastam mais de cem pontos, ou as notas de uma competência mais de oitenta, há **discrepância**, e a redação vai para um terceiro leitor. Confira no edital do seu ano.',
    figure('27-notas.svg', {
      alt: 'Gráfico com as notas das cinco competências. Herculano: 160, 200, 160, 160, 200. Divina: 160, 160, 120, 160, 80. Na quinta, a distância é de 120 pontos.',
      caption: 'Em que competência eles nem parecem ter lido a mesma coisa?',
    }),
    'A terceira leitora foi Flávia. Ela fez aos dois a pergunta que vale para qualquer nota: em que linha você viu isso?',
    table(
      ['A nota', 'A **evidência da nota**'],
      [
        'Competência 3, Divina: 120',
        '“A sombra é muito importante para as pessoas.” A frase não avança, e caberia em qualquer redação.',
      ],
      [
        'Competência 5, Herculano: 200',
        'Nenhuma. Ele gostou do poste. Quem não gostaria? Mas graça não está na grade.',
      ],
      [
        'Competência 5, Divina: 80',
        'Contou quem age e o que faz. Passou por cima de “por meio de mutirões” e de “assim”.',
      ],
      [
        'Competência 5, Flávia: 160',
        'Sublinhou agente, ação, meio e efeito. Procurou o quinto elemento, um detalhe, e não achou.',
      ],
    ),
    'Na margem, Herculano tinha escrito “Lindo!”, e Divina, “Fraco”. Flávia deixou uma **devolutiva**: “Você promete mutirões. Quem decide que árvore vai em que calçada?”. O detalhe que faltava cabe na resposta.',
  ],

  questions: [
    {
      ask: 'Com que detalhe a proposta chegaria aos 200 pontos? Escreva-o em menos de uma linha.',
      hint: 'Em “a escola abrirá a quadra aos domingos”, alguém acrescentou “com monitores do próprio bairro”, e a promessa criou pernas. Escolha uma peça da proposta e chegue mais perto: como ela é?',
    },
    {
      ask: 'Troque uma redação com alguém e dê nota a uma competência só. Que trecho sustenta cada ponto que você tirou?',
      hint: 'Sublinhe antes de pensar no número. Um juiz de dança só baixava a nota depois de apontar o passo. Se você não achar o passo, devolva os pontos.',
    },
  ],
});
