/*
 * Shows how one essay is read through five scoring criteria and exports the lesson as a topic. The
 * reading presents the essay, then a picker with one reader per criterion, and only afterwards
 * states the total, so the learner can grade before seeing the sum. A local helper shapes the
 * items of a second picker, where short proposals are judged as weak, medium or strong. That
 * exercise leans on the reading's explanation of what brings a single criterion to zero, and the
 * closing questions send the learner back to the essay and to the lenses in the drawing.
 */
import { figure, heading, picker, source, topic } from '#book/write.ts';

/**
 * Makes a picker item whose verdict is kept apart from its name. The title stays bare, while the
 * grade is joined to it only in heading: "Modelo A" with "FRACA ❌" gives "Modelo A · FRACA ❌".
 * That matters because the instruction asks the learner to judge before comparing, so neither
 * title nor preview may reveal the grade. The proposal appears both as preview and after the
 * "Proposta" label, and callers include its quotation marks. The explanation follows a colon,
 * hence its lower-case start. The grade is free text that nothing here checks, so its wording and
 * symbol must be kept consistent by hand.
 */
const proposal = (title: string, grade: string, text: string, why: string) => ({
  title,
  heading: `${title} · ${grade}`,
  preview: text,
  text: [`**Proposta:** ${text}`, `**Leitura avaliativa:** ${why}`],
});

/**
 * The essay's slips are deliberate and the notes quote them, so do not tidy "assiste a aula", the
 * job market sentence or the repeated "Além disso". Scores move in steps of 40 up to 200: 200 +
 * 200 + 160 + 160 + 200 gives the 920 stated later, and changing one means redoing that sum. With
 * a humiliating proposal, the fifth would drop to 0 and the total to 720. Modelo C applies that
 * rule, having five elements yet scoring zero. Modelo D's note points to B by letter, so renaming
 * breaks it. The two pickers carry different ids, and the figure's lenses follow the C1 to C5
 * order.
 */
export default topic({
  id: 'c19',
  title: 'Cinco olhos sobre uma redação',
  skills: ['EM13LP02'],

  reading: [
    'Cinco amigos saem do mesmo filme. A costureira fala das roupas. O músico, dos violinos. A professora de História achou um erro no castelo. “Que castelo?”, pergunta o que chorou do começo ao fim. O quinto quer saber quem vai dar carona.',
    'Com a sua redação é parecido. No Enem, pelo menos duas pessoas a leem, sem que uma saiba a nota da outra. E cada uma a percorre com cinco olhares, as **competências** que você conheceu na 1ª série. Cada olhar dá de 0 a 200 pontos, em degraus de 40.',
    figure('19-lentes.svg', {
      alt: 'Uma folha escrita e, sobre ela, cinco lupas numeradas de 1 a 5. A primeira mostra a letra “a” com acento grave. A segunda, um alvo. A terceira, blocos empilhados. A quarta, os elos de uma corrente. A quinta, uma mão aberta.',
      caption: 'Acento, alvo, blocos, elos, mão: a folha é uma só.',
    }),
    'Aqui, entregamos cada olhar a um leitor diferente. Mas o primeiro a ler é você. O tema era “Desafios para a educação de pessoas surdas no Brasil”.',

    heading('A redação'),
    'No filme *No ritmo do coração* (2021), Ruby é a única que ouve numa família de surdos. Desde pequena, traduz para os pais a consulta médica e a venda do peixe. Nas escolas brasileiras, muitos alunos surdos também dependem de uma Ruby: a colega que copia, o irmão que explica depois. Educá-los ainda é um desafio porque faltam profissionais que usem a língua deles e porque essa língua é tratada como um favor.',
    'A Libras é reconhecida por lei desde 2002. Três anos depois, um decreto a tornou disciplina obrigatória na formação de professores. Um semestre, porém, ensina a dizer “bom dia”, e não a explicar a fotossíntese. Sem intérprete nem professor bilíngue, o estudante assiste a aula inteira pelas costas de quem escreve no quadro.',
    'Além disso, há quem veja nos sinais uma muleta, boa até que se aprenda a falar. A ideia é antiga. Em 1880, num congresso em Milão, educadores quase todos ouvintes decidiram que os surdos deviam aprender pela fala, e muitas escolas proibiram as mãos. A proibição acabou, mas a inclusão continua a andar numa direção só: o surdo aprende a língua da turma, e a turma não aprende a dele. Além disso, isso prejudica o mercado de trabalho.',
    'Cabe, portanto, ao Ministério da Educação, que coordena a política nacional de ensino, financiar a contratação de intérpretes e professores bilíngues, por meio de acordos com os estados, e oferecer aulas de Libras a toda turma que tenha um colega surdo, a fim de que a conversa não dependa de um tradutor de plantão. Assim, a próxima Ruby poderá apenas estudar.',
    source('Redação escrita para este livro, com três defeitos de propósito.'),

    picker('c19', {
      title: 'Cinco leitores, cinco notas',
      instruction: 'Dê você as cinco notas, a lápis. Depois abra e compare.',
      firstOpen: false,
      items: [
        {
          title: 'C1',
          label: 'A leitora que ouve cada palavra',
          text: [
            '**O que avalia:** a escrita formal, da grafia à construção das frases.',
            '**Nesta redação: 200.** “Assiste a aula” devia ser “assiste à aula”. Um escorregão isolado não muda o degrau.',
            '**O que derruba a nota:** o mesmo desvio três vezes, ou uma frase que começa e não termina.',
            '**Como subir esse critério:** releia da última frase para a primeira. Sem a história para distrair, o erro aparece.',
          ],
        },
        {
          title: 'C2',
          label: 'O leitor que não tira os olhos do tema',
          text: [
            '**O que avalia:** se você respondeu ao tema inteiro, num texto que argumenta e traz repertório.',
            '**Nesta redação: 200.** Surdez e educação estão em todos os parágrafos, e o filme volta no fim para trabalhar de novo.',
            '**O que derruba a nota:** escrever sobre surdez e esquecer a escola.',
            '**Como subir esse critério:** sublinhe as palavras do tema e procure cada uma, ou uma parenta dela, em cada parágrafo.',
          ],
        },
        {
          title: 'C3',
          label: 'A leitora que desenha setas',
          text: [
            '**O que avalia:** a escolha e a ordem das ideias. Dá para ver que houve um plano?',
            '**Nesta redação: 160.** O mercado de trabalho chega no fim do terceiro parágrafo, sem convite, e vai embora sem explicação.',
            '**O que derruba a nota:** três argumentos anunciados e um só desenvolvido.',
            '**Como subir esse critério:** corte tudo o que você não terá linhas para explicar.',
          ],
        },
        {
          title: 'C4',
          label: 'O leitor que puxa os fios',
          text: [
            '**O que avalia:** as ligações entre palavras, frases e parágrafos.',
            '**Nesta redação: 160.** “Além disso” aparece duas vezes no mesmo parágrafo, e ninguém sabe o que é o “isso” que prejudica o trabalho.',
            '**O que derruba a nota:** conectivo posto por obrigação, sobretudo o que promete uma relação que não existe.',
            '**Como subir esse critério:** a cada “isso”, pergunte “isso o quê?”, e escreva a resposta.',
          ],
        },
        {
          title: 'C5',
          label: 'A leitora que quer saber da carona',
          text: [
            '**O que avalia:** a proposta de intervenção e o respeito aos direitos humanos.',
            '**Nesta redação: 200.** Sabe-se quem fará, o quê, por que meio e para quê. E há um detalhe a mais sobre o ministério.',
            '**O que derruba a nota:** uma solução para um problema que o texto não discutiu.',
            '**Como subir esse critério:** escreva a proposta olhando para as suas duas causas. Ela mexe em qual delas?',
          ],
        },
      ],
    }),

    heading('O que zera o quê'),
    'A soma deu 920, em 1.000 possíveis. Outra dupla de corretores poderia dar um degrau a mais ou a menos.',
    'E se a proposta humilhasse alguém? Desrespeitar os direitos humanos zera a competência 5. As outras quatro notas ficam. A folha inteira vai a zero por outros motivos, entre eles a fuga ao tema, o texto de outro tipo e o que não passa de sete linhas. As regras podem mudar: leia a cartilha do seu ano.',
  ],

  activities: [
    picker('c19-propostas', {
      title: 'Laboratório de propostas',
      instruction:
        'O tema era a falta de árvores nas cidades. Leia a proposta, diga se ela é fraca, média ou forte, e compare com a nossa leitura.',
      firstOpen: false,
      items: [
        proposal(
          'Modelo A',
          'FRACA ❌',
          '“É preciso que sejam tomadas providências urgentes, para que as ruas voltem a ter sombra.”',
          'a finalidade é boa. Mas, nessa voz passiva, ninguém pega na enxada. Faltam o agente, a ação e o meio.',
        ),
        proposal(
          'Modelo B',
          'FORTE ✅',
          '“As prefeituras, que cuidam das vias públicas, devem plantar árvores de copa larga nas ruas de comércio, por meio de viveiros mantidos com as escolas, a fim de que se possa andar a pé ao meio-dia.”',
          'estão aí os cinco elementos, e eles conversam. A copa larga dá a sombra, e a rua de comércio é onde se anda ao meio-dia.',
        ),
        proposal(
          'Modelo C',
          'FRACA ❌',
          '“As prefeituras, responsáveis pelas praças, devem amarrar à árvore quem a danificar, por meio de fiscais, a fim de que os vizinhos aprendam.”',
          'conte os elementos: cinco. A estrutura está completa, e a nota da competência 5 é zero, porque castigo humilhante fere os direitos humanos.',
        ),
        proposal(
          'Modelo D',
          'MÉDIA ⚠️',
          '“O governo deve plantar mais árvores, a fim de refrescar as cidades.”',
          'entende-se quem, o quê e para quê. “Governo”, porém, é muita gente. Diga qual deles, acrescente o meio e um detalhe, e ela alcança a B.',
        ),
      ],
    }),
  ],

  questions: [
    {
      ask: 'Salve ou corte: escreva duas frases que façam o mercado de trabalho merecer um lugar naquela redação, ou explique por que ele deve sair.',
      hint: 'Num texto sobre circos, apareceu sozinha a frase “isso afeta a economia”. Para ficar, ela precisou de uma pessoa: o pipoqueiro, que perdia a noite. Quem seria essa pessoa aqui, e o que a escola deixou de lhe dar? Se a resposta pedir um parágrafo inteiro, a tesoura é mais honesta.',
    },
    {
      ask: 'Releia uma redação sua com um olhar só, o que mais lhe custa. O que você viu que antes não via?',
      hint: 'Escolha uma lupa do desenho e faça de conta que as outras quatro não existem. Quem pega a dos elos, por exemplo, pode circular todos os conectivos e ler apenas eles, em fila. “Além disso, além disso, portanto” já conta uma história. Amanhã, troque de lupa.',
    },
  ],
});
