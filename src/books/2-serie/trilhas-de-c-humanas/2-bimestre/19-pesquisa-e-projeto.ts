/*
 * Describes an anonymous class survey and hands it to topic as the module's default export. The
 * reading carries the procedure, an illustrated form and a worked set of results; the activities
 * then turn it into a checklist to finish before the box goes round and a poster to fill in after
 * the count. The questions reuse the same material, asking for a new form, for claims the results
 * table can support and for a notice about sharing a task. The figures in the table, the drawing
 * and the prose depend on one another, so an edit to one has to be carried through to the others.
 */
import {
  callout,
  checklist,
  figure,
  heading,
  sheet,
  source,
  steps,
  table,
  topic,
} from '#book/write.ts';
import { guided } from './pieces.ts';

/**
 * The drawn form has six squares of half an hour per task, so a table row cannot exceed six times
 * its people: water has 4 people and 22 half hours, under the limit of 24. Spread over 28 papers,
 * 22 is about 0.8 of a half hour each, which is why the prose says less than half an hour, yet the
 * four carriers average 5.5, or 2 h 45 min. Likewise, one pair a day over ten school days gives
 * the twenty people mentioned. The folding step includes those who decline, because a missing
 * paper would show who did not answer. The poster's braces must match its field keys.
 */
export default topic({
  id: 't19',
  title: 'Pesquisa e Projeto Comunitário',
  skills: ['CHSOA2C3', 'CHSOA3C2', 'CHSOA3C3'],

  reading: [
    'Osvaldina lava as canecas da merenda. Numa segunda-feira, por brincadeira, pôs um feijão num pote de vidro para cada caneca lavada. Na sexta, a diretora passou pela pia, como passava todos os dias, e viu o pote. Estava cheio até a tampa. Ela puxou um banquinho e se sentou.',
    'As canecas sempre estiveram ali. Foi o feijão que as deixou visíveis. Neste projeto, a turma vai fazer a mesma coisa com o trabalho que ninguém conta: cozinhar, buscar água, limpar, cuidar de alguém. Bastam papel, lápis e uma caixa.',

    heading('O papelzinho'),
    figure('19-papelzinho.svg', {
      alt: 'Um papel com quatro linhas: cozinhar, buscar água, limpar e cuidar. Ao lado de cada uma há seis quadradinhos. Dois estão pintados na primeira linha, um na segunda, nenhum na terceira e quatro na última. Embaixo, um quadrado vazio com as palavras “prefiro não dizer”.',
      caption: 'Cada quadradinho pintado é meia hora de ontem. Copiem à mão, um para cada pessoa.',
    }),
    steps(
      '**Combinem.** Alguém lê em voz alta para que serve a pesquisa e diz que ninguém é obrigado. Isso se chama **consentimento**: a pessoa sabe do que se trata e pode dizer não.',
      '**Pintem.** Cada um no seu canto, sem nome e sem letra que se reconheça. Quem não quiser participar marca o último quadrado, ou nenhum.',
      '**Dobrem.** *Todos* põem na caixa um papel dobrado em quatro, também os que não responderam. Assim nem se descobre quem respondeu. É o **anonimato**.',
      '**Contem.** Uma pessoa lê, outra marca no quadro, uma terceira confere. Somem por linha, e não por papel.',
      '**Repartam.** Escolham *uma* tarefa invisível da própria escola e troquem quem a faz por duas semanas.',
      '**Contem de novo.** Sem a segunda contagem, há boa vontade, mas não há resultado.',
    ),

    heading('A caixa de outra turma'),
    table(
      ['Tarefa', 'Pessoas que pintaram', 'Meias horas'],
      ['Cozinhar', '19', '31'],
      ['Buscar água', '4', '22'],
      ['Limpar', '23', '30'],
      ['Cuidar de alguém', '9', '45'],
    ),
    source('Turma inventada, com 28 papéis respondidos.'),
    'Olhe para a linha da água. Na média da turma, não dá nem meia hora por pessoa. Só que quatro pessoas a carregam inteira. Aquela turma não podia mudar a casa de ninguém, e nem tentou. Procurou dentro da escola quem carregava alguma coisa sozinho. Achou três meninas que, desde março, punham as cadeiras sobre as mesas. Ninguém tinha mandado. Ninguém tinha notado.',
    'Sortearam uma dupla por dia. Duas semanas depois, contaram: vinte pessoas tinham levantado cadeiras, e uma delas descobriu um chiclete de 2019.',
    callout(
      'O que fica fora da caixa',
      'Nada de nomes, dinheiro, doenças ou brigas de família. Ninguém sai sozinho para entrevistar; fora da sala, só com um adulto da escola. Se um papel preocupar vocês, não tentem adivinhar de quem é: entreguem-no à professora. E, se a carga pesada for a sua, fale com um adulto de confiança ou ligue para o **Disque 100**.',
    ),
  ],

  activities: [
    checklist('t19', {
      title: 'Antes de passar a caixa',
      instruction: 'Confiram em grupo. Se faltar um item, a caixa espera.',
      items: [
        'Lemos em voz alta para que serve a pesquisa.',
        'Dissemos que ninguém precisa responder.',
        'Os papéis são iguais e não têm lugar para nome.',
        'Nenhuma pergunta fala de dinheiro, saúde ou briga.',
        'Quem não quis responder também vai dobrar um papel.',
        'Já sabemos quem conta, quem marca e quem confere.',
        'Combinamos o dia da segunda contagem.',
      ],
      words: {
        count: '{ticked} de {total} prontos',
        done: 'A caixa pode passar. Devagar, que ela leva coisa séria.',
      },
    }),
    sheet('t19', {
      title: 'O cartaz dos resultados',
      instruction: 'Fale do trabalho e da mudança. Nenhuma pessoa precisa aparecer.',
      look: 'poster',
      fields: {
        numero: { label: 'O número que mais surpreendeu', example: '45 meias horas' },
        tarefa: { label: 'De que tarefa ele fala', example: 'de cuidado em um dia' },
        troca: {
          label: 'O que a turma passou a repartir',
          example: 'as cadeiras no fim da aula',
          lines: 2,
        },
        dia: { label: 'Quando contaremos de novo', example: 'dia 30' },
      },
      text: ['🫘', '{numero} {tarefa}', 'Agora repartimos {troca}. Nova contagem: {dia}.'],
      words: { make: 'Fazer o cartaz' },
    }),
  ],

  questions: [
    guided(
      'Desenhe um papelzinho para contar outro trabalho que ninguém vê. Quais seriam as quatro linhas, e quanto valeria cada quadradinho?',
      {
        title: 'Como desenhar uma pergunta que não pesa?',
        hint: 'Escolha tarefas que se possam contar do mesmo jeito por pessoas diferentes. “Ajudar” cada um entende de um modo; “carregar sacolas” é mais seguro. O quadradinho precisa ser pequeno o bastante para alguém pintar pelo menos um. No fim, responda você mesmo ao papel e veja onde hesitou.',
        example: [
          'O trabalho de manter uma festa de pé',
          'Linhas: encher balões, atender a porta, lavar copos, conversar com quem está sozinho.',
          'Quadradinho: dez minutos.',
          'Onde hesitei: conversei com o tio por gosto. Conta?',
        ],
        closing:
          'A dúvida do tio não se resolve apagando a linha. Basta uma regra escrita no alto do papel: “conte também o que fez por gosto”. Que regra evitaria as discussões do seu?',
      },
    ),
    guided(
      'Volte à tabela da outra turma. Escreva sobre ela uma frase que os números provam e outra que parece provada, mas não está.',
      {
        title: 'Até onde vai o que uma tabela prova?',
        hint: 'A tabela fala de 28 papéis, de um único dia e de quatro tarefas. Uma frase provada fica dentro dessa cerca. A outra pula a cerca com cara de inocente: fala de todos os jovens, de todos os dias ou do motivo das coisas. Não use “talvez” para se proteger; escolha melhor o verbo.',
        example: [
          'Doze pessoas contaram os passarinhos da praça numa manhã',
          'Provada: “Naquela manhã, foram vistos mais bem-te-vis que sanhaços.”',
          'Pula a cerca: “Os bem-te-vis estão expulsando os sanhaços da cidade.”',
        ],
        closing:
          'A segunda frase daria uma manchete ótima, e pode até ser verdade. Falta contar em outros dias e ver alguém expulsar alguém. O que faltaria contar para que a sua segunda frase ficasse de pé?',
      },
    ),
    guided(
      'Escreva o aviso que explica aos colegas a nova divisão de uma tarefa da escola. Ninguém deve se sentir acusado, e todos precisam saber quando é a sua vez.',
      {
        title: 'Como mudar um costume sem culpar ninguém?',
        hint: 'Comece pelo que a contagem mostrou, com o número na frente. Quem fazia a tarefa sozinho merece um agradecimento, sem nome. Depois vem a regra nova, tão clara que uma pessoa distraída consiga cumpri-la. Diga também até quando ela vale, porque um teste assusta menos do que uma lei.',
        example: [
          'O aviso do bebedouro',
          '“Em cinco dias, o galão foi trocado onze vezes, sempre pelos mesmos dois braços. Obrigado a eles.',
          'Até o dia 20, troca o galão quem beber o último copo. Está pesado? Chame outro braço.”',
        ],
        closing:
          'Houve quem deixasse sempre um dedo de água no galão para não ser o último. A regra mudou na semana seguinte. Procure o dedo de água da sua regra antes que alguém o encontre.',
      },
    ),
  ],

  curiosities: [
    'O economista Arthur Pigou notou uma coisa esquisita: se um homem se casa com a sua cozinheira, a renda do país cai. O jantar continua igual. 💍',
    '“Mutirão” é palavra de origem tupi. Nos Andes, a mesma coisa se chama “minga”; na Finlândia, “talkoot”. A comida no fim existe nas três línguas. 🍲',
    'Votar em segredo, num papel igual para todos, foi novidade na Austrália, em 1856. Por muitos anos, o mundo chamou isso de “voto australiano”. 🗳️',
  ],
});
