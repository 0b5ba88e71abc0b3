/*
 * Takes the analysis the pupil wrote in the previous chapter through revision, from ideas down to
 * spelling. The reading sets out the stages of writing, four layers to reread for, four repair
 * operations and four common faults with a before and after for each. The checklist turns those
 * layers into things the pupil can tick off with their own text beside them, and the open question
 * asks for a rewrite that uses every operation. The quiz draws the answers to each question from
 * one of the reading's sets, so renaming a term in the reading leaves a quiz answer without its
 * source.
 */
import { callout, checklist, figure, heading, list, source, table, topic } from '#book/write.ts';

/**
 * The figure's `alt` describes four marks, one per operation, and its caption asks the pupil to
 * match them, so the drawing, the alt text and the operations must agree. In the quiz's first
 * table the first two rows are the same before and after on purpose: only “nem aí” turning into
 * “não responde” changes, which leaves substitution as the one answer and rules out a cut or a
 * move. In the last question, the eleven circles in the story return in the reason for a wrong
 * answer, so the number has to match in both. `key` has five letters for five questions; keep the
 * two in step.
 */
export default topic({
  id: 't19',
  title: 'Revisar o próprio texto',
  skills: ['EM13LP04', 'EM13LP28'],

  reading: [
    'Quem faz farinha não ensaca a massa assim que ela sai da prensa. Ainda peneira, torra, prova. Com o texto é igual: a primeira versão serve para você descobrir o que pensa, e a segunda, para o leitor entender.',
    'Escrever tem quatro etapas. No **planejamento**, você escolhe a tese e junta o material. No **rascunho**, põe tudo em frases. Na **revisão**, relê procurando problemas. Na **reescrita**, resolve o que encontrou.',
    heading('Do grande para o pequeno'),
    'Caçar acentos é a **revisão de superfície**. Ela é necessária, mas fica para o fim: não adianta polir uma frase que vai ser cortada. Antes vem a **revisão profunda**, que mexe nas ideias. Leia o texto quatro vezes, uma para cada camada.',
    list(
      '**Conteúdo**: há uma tese? Cada afirmação tem prova?',
      '**Organização**: os parágrafos estão na melhor ordem, cada um com uma ideia?',
      '**Coesão**: os conectivos dizem o que você quer? Sabe-se a quem cada pronome se refere?',
      '**Norma**: ortografia, pontuação e concordância estão de acordo com a escrita formal?',
    ),
    heading('Quatro ferramentas'),
    'Todo conserto é uma destas operações: **cortar**, **acrescentar**, **substituir** ou **deslocar**.',
    figure('19-marcas.svg', {
      alt: 'Uma folha manuscrita com quatro marcas de revisão: uma palavra riscada, uma palavra encaixada com um sinal em forma de V, outra trocada e uma seta que muda um trecho de lugar.',
      caption: 'Uma folha revisada. Que marca corresponde a cada operação?',
    }),
    table(
      ['Antes', 'Depois'],
      ['**Redundância**: O poema repete de novo o convite.', 'O poema repete o convite.'],
      ['**Vagueza**: O autor usa umas coisas.', 'O autor usa duas metáforas.'],
      [
        '**Ambiguidade**: O poema cita o anúncio. Ele é irônico.',
        'O poema, que é irônico, cita o anúncio.',
      ],
      ['**Informalidade**: O final é massa.', 'O final surpreende.'],
    ),
    '“Massa” não é palavra errada. Funciona muito bem entre amigos; numa análise escolar, destoa. Revisar é ajustar o texto à situação.',
    'Na última leitura, procure os tropeços mais comuns. Na **concordância**, o verbo acompanha o sujeito: “os versos mostram”. Na **pontuação**, não se põe vírgula entre os dois. Na **ortografia**, atenção aos pares parecidos, como *mas* e *mais*. Na **acentuação**, um sinal muda a palavra: *critica* é verbo, *crítica* é substantivo.',
    heading('Olhos emprestados'),
    'Você lê o que quis escrever, e não o que escreveu. Para enganar a própria cabeça, deixe o texto dormir uma noite e leia em voz alta. Depois troque com um colega. Comentário útil aponta o lugar e a dúvida: “Na terceira linha, não entendi quem é *ele*”. “Tá bom” é gentil, mas não conserta nada.',
    callout(
      'Agora é com você',
      'Pegue a análise que escreveu na oficina e passe-a pela lista de revisão deste capítulo. Guarde as duas versões: a distância entre elas é o que você aprendeu no bimestre.',
    ),
  ],

  activities: [
    checklist('revisao', {
      title: 'Lista de revisão',
      instruction: 'Com a sua análise ao lado, marque só o que conferiu de verdade.',
      words: { count: '{ticked} / {total} itens revisados' },
      items: [
        'Consigo sublinhar a frase que traz a minha tese.',
        'Apresentei os dois textos a quem não os conhece.',
        'Cada afirmação tem um trecho que a comprova.',
        'Expliquei o efeito, além de dar nome ao recurso.',
        'As citações têm aspas e fonte.',
        'Conectivos e pronomes não deixam dúvida.',
        'Cortei o que estava repetido ou vago.',
        'Li em voz alta e conferi grafia, pontuação e concordância.',
      ],
    }),
  ],

  questions: [
    {
      ask: 'Reescreva a sua análise usando pelo menos uma vez cada operação: cortar, acrescentar, substituir e deslocar. Qual mudança fez mais diferença?',
      hint: 'Escreva na margem, em três palavras, o assunto de cada frase. Duas com o mesmo assunto pedem corte; uma afirmação sem aspas por perto pede prova. Veja também se a tese não ficou escondida no fim.',
    },
  ],

  curiosities: [
    'Graciliano Ramos, famoso por cortar palavras, comparava o ofício de escrever ao das lavadeiras, que torcem o pano até não pingar.',
    'Na Idade Média, o pergaminho era tão caro que se raspava o texto velho para escrever por cima. O resultado chama-se palimpsesto.',
    'Para achar erros de grafia, leia da última palavra para a primeira. Sem a história para distrair, as letras aparecem.',
  ],

  quiz: {
    id: 'quiz19',
    key: 'DBCAA',
    questions: [
      {
        text: [
          table(
            ['Antes', 'Depois'],
            [
              'A moça da cantiga espera, espera e espera.',
              'A moça da cantiga espera, espera e espera.',
            ],
            ['Ela pergunta ao mar pelo namorado.', 'Ela pergunta ao mar pelo namorado.'],
            ['O mar nem aí.', 'O mar não responde.'],
          ),
          source('Duas versões de uma análise, escritas para este livro.'),
        ],
        q: 'Revisar é ajustar o texto à situação. Para isso, a autora decidiu',
        right: [
          'trocar uma expressão por outra',
          'É a substituição. “Nem aí” vai bem numa conversa e destoa numa análise escolar.',
        ],
        wrong: [
          [
            'cortar uma palavra repetida',
            'O “espera” repetido imita a demora e ficou como estava.',
          ],
          ['mudar uma frase de lugar', 'As três frases continuam na mesma ordem.'],
          [
            'acrescentar uma informação',
            'O silêncio do mar já estava na primeira versão, com outras palavras.',
          ],
        ],
      },
      {
        text: [
          'Li duas vezes. Seu exemplo é ótimo, e eu nem sabia que uma canção podia responder a outra. Na linha 9 há um “mais” que devia ser “mas”; isso se arruma em casa. O que me fez voltar ao começo foi outra coisa. Só na última frase entendi que você defendia a canção nova. Se soubesse disso ao entrar, teria lido o resto com outros olhos. *Nilce*',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'A revisão vai do grande para o pequeno. Pelo bilhete, o colega de Nilce deve cuidar primeiro',
        right: [
          'da ordem em que expõe as ideias',
          'É a organização. A tese existe, mas chega tarde: pode ir para o começo.',
        ],
        wrong: [
          ['da prova que sustenta a opinião', 'O conteúdo convenceu Nilce, que elogia o exemplo.'],
          [
            'da grafia de palavras parecidas',
            'O “mais” precisa de conserto, mas é revisão de superfície e fica para o fim.',
          ],
          ['da ligação entre duas frases', 'Nenhum conectivo ou pronome a confundiu.'],
        ],
      },
      {
        q: 'Numa análise, lê-se: “O poema apresenta certos aspectos que se relacionam a diversos fatores”. Que problema a revisão deve resolver?',
        right: ['Vagueza', 'A frase não diz quais são os aspectos nem os fatores.'],
        wrong: [
          ['Redundância', 'Nenhuma ideia é dita duas vezes.'],
          ['Informalidade', 'O vocabulário é formal, embora vazio.'],
          ['Ambiguidade', 'Não há duas leituras em disputa; falta chegar a uma.'],
        ],
      },
      {
        q: 'Na última leitura, uma aluna encontra a frase: “Os dois poemas da apostila, criticam a guerra”. O que ela precisa corrigir?',
        right: ['A pontuação', 'A vírgula está separando o sujeito do verbo.'],
        wrong: [
          ['A concordância', '“Poemas” e “criticam” já estão no plural.'],
          ['A acentuação', 'O verbo “criticam” não leva acento.'],
          ['A ortografia', 'Todas as palavras estão grafadas corretamente.'],
        ],
      },
      {
        text: [
          'Meia-noite, mesa da cozinha. Cleuza lê baixinho, com o lápis na mão. Na quinta linha, faz um círculo. Na nona, escreve na margem: *quem é “ele”?* Tem vontade de resolver logo, e até lhe ocorre uma frase melhor. Anota *mudar* e segue adiante. Chega ao fim com onze círculos, nenhuma palavra trocada e muito sono.',
          source('Conto escrito para este livro.'),
        ],
        q: 'Das etapas da escrita, Cleuza está naquela em que se',
        right: [
          'procuram os problemas do texto',
          'É a revisão. Ela marca tudo e ainda não mexe em nada.',
        ],
        wrong: [
          [
            'resolvem os problemas encontrados',
            'A reescrita fica para amanhã, com os onze círculos à vista.',
          ],
          ['põem as ideias em frases', 'O rascunho já está pronto: é ele que Cleuza lê.'],
          [
            'escolhem a tese e o material',
            'O planejamento veio antes de tudo, quando não havia linhas para ler.',
          ],
        ],
      },
    ],
  },
});
