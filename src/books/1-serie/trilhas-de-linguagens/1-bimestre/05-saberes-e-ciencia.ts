import { callout, heading, table, topic } from '#book/write.ts';

export default topic({
  id: 't05',
  title: 'Saberes tradicionais e ciência',
  skills: ['EM13LGG102', 'EM13LGG201'],

  reading: [
    'Dona Raimunda olha a casca, cheira a folha e diz para que a planta serve. Aprendeu com a mãe, que aprendeu com a avó. Na universidade, uma farmacêutica pinga o extrato da mesma folha em cem tubos e anota tudo. As duas observam, comparam e corrigem seus erros.',
    'O **conhecimento tradicional** é **comunitário** (pertence a um grupo), **oral** (passa pela fala), **prático** (aprende-se fazendo), **territorial** (ligado a um lugar) e **dinâmico** (incorpora novidades). O **conhecimento científico** se distingue pelo método, que qualquer pessoa preparada deve poder conferir:',
    table(
      ['Etapa', 'O que é'],
      ['**Hipótese**', 'Uma explicação provisória, que pode estar errada.'],
      ['**Experimento**', 'O teste, com um grupo de comparação.'],
      ['**Revisão por pares**', 'Outros especialistas leem e criticam o estudo.'],
      ['**Publicação**', 'O método e os resultados ficam à vista.'],
      ['**Replicação**', 'Outra equipe repete o teste.'],
    ),
    heading('Da mata à farmácia'),
    'Muito remédio começou num saber antigo. Da **quina**, árvore dos Andes, saiu a quinina, contra a malária. O **curare**, veneno de caça amazônico que paralisa os músculos, levou a relaxantes usados em cirurgias. O **salgueiro**, velho alívio para a dor, inspirou o ácido acetilsalicílico. O **jaborandi** deu um colírio para o glaucoma. E a chinesa Tu Youyou achou na **artemísia**, seguindo receitas antigas, outro remédio para a malária. Natural não quer dizer inofensivo: a dose precisa ser estudada.',
    'Procurar substâncias úteis na natureza é **bioprospecção**. Para usar o saber de uma comunidade, a lei brasileira, de 2015, exige **consentimento prévio**, dado antes e com boa informação, e **repartição de benefícios**, se houver ganho. Apropriar-se dele sem isso é **biopirataria**. Muitas vezes o caso só aparece quando alguém pede uma **patente**, o direito exclusivo de explorar uma invenção.',
    heading('Quem tem direito de saber?'),
    'A colonização tratou o saber europeu como o único válido, e essa hierarquia continuou depois das independências: é a **colonialidade**. Quando ela destrói os conhecimentos de um povo, fala-se em **epistemicídio**. A **crítica decolonial** pergunta quem ficou de fora e quem levou o crédito.',
    'Isso é muito diferente do **negacionismo**, que rejeita provas bem estabelecidas porque elas incomodam. A crítica pede mais gente examinando as provas; o negacionista pede que ninguém olhe. Chama-se **ecologia de saberes** o trabalho conjunto em que cada conhecimento contribui com o que faz melhor.',
    callout(
      'No Acre',
      'Os agentes agroflorestais indígenas combinam o que ensinam os mais velhos com técnicas aprendidas em cursos. Cuidam de viveiros, fazem mapas e escrevem diários de trabalho, em suas línguas e em português.',
    ),
  ],

  questions: [
    {
      ask: 'Entreviste alguém que entenda de roçado, pesca, parto ou cozinha. Como essa pessoa aprendeu, e como sabe que dá certo?',
      hint: 'Peça licença para anotar e combine como o nome dela vai aparecer. Pergunte por uma vez em que algo deu errado.',
    },
    {
      ask: 'Dizem que a macaxeira plantada em certa lua rende mais. Planeje um teste para essa hipótese.',
      hint: 'Você vai precisar de mais de um canteiro. Liste tudo o que deve ser igual entre eles e decida o que será medido.',
    },
    {
      ask: 'Uma empresa quer estudar um óleo usado na sua comunidade. Escreva três condições para o acordo.',
      hint: 'Pense em três momentos: antes da pesquisa, durante o trabalho e depois que o produto chegar às lojas.',
    },
  ],

  curiosities: [
    'Há povos amazônicos que nomeiam centenas de plantas e distinguem variedades que um visitante juraria serem iguais.',
    'A terra preta da Amazônia foi feita por indígenas, com carvão, cacos e restos de comida. Séculos depois, continua fértil.',
    'A Lei 13.123, de 2015, protege o conhecimento tradicional ligado a plantas e animais. Receita de povo também tem dono.',
  ],

  quiz: {
    id: 'q05',
    label: 'Tópico 05',
    key: 'ABCDEBECAC',
    questions: [
      {
        q: 'Um visitante aprende numa aldeia o preparo de uma resina, sem contar que trabalha para um laboratório. Leva amostras escondidas, e a empresa lança um creme. Como se chama a conduta?',
        right: ['Biopirataria', 'O saber foi tomado sem consentimento nem partilha.'],
        wrong: [
          ['Replicação', 'Replicar é repetir um estudo publicado para conferi-lo.'],
          ['Negacionismo', 'A empresa não rejeitou prova alguma.'],
          ['Epistemicídio', 'O conhecimento foi copiado, mas continua vivo na aldeia.'],
          ['Ecologia de saberes', 'Ela supõe parceria, e a aldeia nem sabia do projeto.'],
        ],
      },
      {
        q: 'Uma equipe de Belém lê um estudo feito em Rio Branco e refaz cada passo, para ver se chega aos mesmos números. Que marca da ciência é essa?',
        right: ['Replicação', 'Um resultado ganha confiança quando outros conseguem repeti-lo.'],
        wrong: [
          ['Hipótese', 'A explicação provisória já tinha sido proposta pela primeira equipe.'],
          ['Observação', 'Observar inicia a pesquisa; aqui se confere uma já pronta.'],
          ['Revisão por pares', 'Os revisores leem e criticam, sem refazer o teste.'],
          ['Publicação', 'Ela veio antes e permitiu a leitura em Belém.'],
        ],
      },
      {
        q: 'Numa ecologia de saberes, biólogos calculam o crescimento do cardume, e um pescador aponta onde o pirarucu desova. “Mas só conheço este lago”, avisa ele. Que traço do seu saber o aviso destaca?',
        right: [
          'É territorial',
          'Ele conhece a fundo um lugar, e isso completa o cálculo dos biólogos.',
        ],
        wrong: [
          ['É comunitário', 'Ele não fala do que a comunidade partilha.'],
          ['É oral', 'O aviso não trata de como o saber é transmitido.'],
          ['É dinâmico', 'Nenhuma novidade foi incorporada.'],
          ['É prático', 'Ele deve ter aprendido pescando, mas o limite que aponta é outro.'],
        ],
      },
      {
        q: 'Um cirurgião precisa que os músculos do paciente fiquem imóveis. Os primeiros remédios para isso vieram do estudo de qual saber tradicional?',
        right: ['O uso do curare', 'O que paralisava a caça ensinou a relaxar músculos.'],
        wrong: [
          ['O uso da quina', 'A casca andina deu um remédio para a malária.'],
          ['O uso do salgueiro', 'Ele está na origem de um analgésico.'],
          ['O uso do jaborandi', 'Dessa planta saiu um colírio.'],
          ['O uso da artemísia', 'A erva das receitas chinesas combate o parasita da malária.'],
        ],
      },
      {
        q: 'Uma historiadora aceita os testes que provam o efeito de um remédio, mas pergunta por que os livros só citam o europeu que o levou, e não o povo que o ensinou. Sua atitude é de:',
        right: ['Crítica decolonial', 'Ela questiona quem recebeu o crédito, sem negar a ciência.'],
        wrong: [
          ['Negacionismo', 'Ela não recusa as provas, e aí está a diferença.'],
          ['Bioprospecção', 'Sua busca é por autores, e não por substâncias.'],
          ['Replicação científica', 'Os testes foram aceitos sem que ela os refizesse.'],
          ['Colonialidade', 'Essa é a hierarquia que ela denuncia.'],
        ],
      },
      {
        q: 'Uma comunidade foi bem informada e autorizou uma pesquisa com seu óleo. O produto foi registrado, vende muito, e nada voltou para ela. O que está faltando?',
        right: [
          'A repartição de benefícios',
          'Quem forneceu o saber tem direito a parte do ganho.',
        ],
        wrong: [
          ['O consentimento prévio', 'A autorização foi dada antes, como manda a lei.'],
          ['O registro do produto', 'Ele foi feito, e sozinho não garante nada à comunidade.'],
          [
            'A revisão por especialistas',
            'Ela avalia a qualidade de um estudo, sem tratar de dinheiro.',
          ],
          ['A publicação dos resultados', 'Divulgar o estudo não pagaria o que é devido.'],
        ],
      },
      {
        q: 'Quebradeiras de coco testam uma prensa nova, aprovam e mudam a receita de óleo que vinha das bisavós. Isso mostra que o saber tradicional é:',
        right: ['Dinâmico', 'Tradição viva experimenta e incorpora novidades.'],
        wrong: [
          ['Oral', 'O caso não conta se a receita é falada ou escrita.'],
          ['Territorial', 'O vínculo com o lugar não explica a mudança.'],
          ['Sagrado', 'Alguns saberes são, mas aqui não há rito nem crença.'],
          ['Reservado', 'Nada indica que a receita seja segredo.'],
        ],
      },
      {
        q: '“Talvez esta folha espante o carapanã por causa do cheiro”, anota uma estudante, antes de qualquer teste. O que ela tem até agora?',
        right: ['Uma hipótese', 'É uma explicação provisória, que o teste pode derrubar.'],
        wrong: [
          ['Um experimento', 'Ainda falta comparar o que acontece com a folha e sem ela.'],
          ['Uma replicação', 'Não existe teste anterior para repetir.'],
          ['Uma patente', 'Patente é direito sobre uma invenção.'],
          ['Uma revisão', 'Nenhum especialista examinou a ideia.'],
        ],
      },
      {
        q: 'Um internato proíbe crianças indígenas de falar sua língua e de ouvir os pajés. Duas gerações depois, ninguém mais sabe os cantos de cura. Que nome tem essa perda?',
        right: ['Epistemicídio', 'Um modo inteiro de conhecer foi destruído.'],
        wrong: [
          ['Biopirataria', 'O pirata explora o saber; o internato o apagou.'],
          ['Negacionismo', 'Negar é recusar provas bem estabelecidas.'],
          ['Bioprospecção', 'Ninguém procurava substâncias úteis.'],
          ['Crítica decolonial', 'Ela é a reflexão que denuncia perdas assim.'],
        ],
      },
      {
        q: 'Com todas as licenças, uma equipe recolhe fungos numa reserva e os testa em busca de um antibiótico. Nenhum morador participa nem fornece informações. Como se chama a atividade?',
        right: ['Bioprospecção', 'É a procura de substâncias úteis na natureza.'],
        wrong: [
          ['Biopirataria', 'A coleta foi autorizada, e o saber de ninguém foi tomado.'],
          ['Ecologia de saberes', 'Só um tipo de conhecimento está trabalhando.'],
          ['Revisão por pares', 'Ainda não há estudo para outros especialistas lerem.'],
          ['Crítica decolonial', 'A equipe não discute quem ficou sem crédito na história.'],
        ],
      },
    ],
  },
});
