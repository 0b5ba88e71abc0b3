import { callout, checklist, heading, list, table, topic } from '#book/write.ts';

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
        q: 'Antes: “O verbo está no passado. O tom é triste. O poema critica o anúncio”. Depois: “O poema critica o anúncio. O verbo está no passado. O tom é triste”. Que operação foi feita?',
        right: ['Deslocar', 'A tese saiu do fim e foi para o começo, sem mudar de palavras.'],
        wrong: [
          ['Cortar', 'As três frases continuam no texto.'],
          ['Acrescentar', 'Nenhuma informação nova entrou.'],
          ['Substituir', 'Nenhuma palavra deu lugar a outra.'],
        ],
      },
      {
        q: 'Um colega comenta o seu rascunho: “As ideias são boas e estão na ordem certa, mas esse ‘portanto’ deveria ser um ‘porém’”. Que camada ele está revisando?',
        right: ['A coesão', 'O conectivo indica uma relação errada entre as frases.'],
        wrong: [
          ['O conteúdo', 'As ideias foram aprovadas por ele.'],
          ['A organização', 'Ele disse que a ordem está certa.'],
          ['A ortografia', '“Portanto” está bem escrito; o problema é o sentido que liga.'],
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
        q: 'Na última leitura, Ana encontra a frase: “Os dois poemas da apostila, criticam a guerra”. O que ela precisa corrigir?',
        right: ['A pontuação', 'A vírgula está separando o sujeito do verbo.'],
        wrong: [
          ['A concordância', '“Poemas” e “criticam” já estão no plural.'],
          ['A acentuação', 'O verbo “criticam” não leva acento.'],
          ['A ortografia', 'Todas as palavras estão grafadas corretamente.'],
        ],
      },
      {
        q: 'Rui escolheu a tese ontem e ainda não tem nenhum parágrafo. Agora escreve depressa, frase após frase, sem voltar para reler. Em que etapa ele está?',
        right: ['No rascunho', 'É a hora de pôr as ideias em frases pela primeira vez.'],
        wrong: [
          ['No planejamento', 'Essa etapa foi a de ontem, com a escolha da tese.'],
          ['Na revisão', 'Revisar exige reler, e ele só avança.'],
          ['Na reescrita', 'Ainda não existe uma versão para refazer.'],
        ],
      },
    ],
  },
});
