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
          [
            'Negacionismo',
            'O negacionista rejeita provas; a empresa acreditou na resina, e por isso a levou.',
          ],
          ['Epistemicídio', 'O conhecimento foi copiado, mas continua vivo na aldeia.'],
          ['Ecologia de saberes', 'Ela supõe parceria, e a aldeia nem sabia do projeto.'],
        ],
      },
      {
        q: 'Antes de um estudo sair na revista, duas químicas de outra universidade leem o texto e apontam uma conta malfeita, sem pisar no laboratório. Que etapa da ciência é essa?',
        right: [
          'Revisão',
          'Na revisão por pares, especialistas criticam o estudo para que o erro não passe.',
        ],
        wrong: [
          ['Hipótese', 'É a explicação provisória, proposta lá no começo da pesquisa.'],
          ['Experimento', 'É o teste em si, que os autores já tinham feito.'],
          ['Replicação', 'Para replicar, elas teriam de refazer o teste, e só leram.'],
          ['Publicação', 'Vem a seguir, quando método e resultados ficam à vista de todos.'],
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
        q: 'Uma empresa estudou um óleo tradicional, com acordo assinado, e divide os ganhos com a comunidade. Agora pede ao governo que nenhuma concorrente possa fabricar a fórmula que ela inventou. O que ela busca?',
        right: [
          'A concessão de patente',
          'A patente dá o direito exclusivo de explorar uma invenção.',
        ],
        wrong: [
          ['O consentimento prévio', 'É a autorização da comunidade, obtida antes, no acordo.'],
          ['A repartição de benefícios', 'É a divisão dos ganhos, que já acontece.'],
          ['A revisão por pares', 'Avalia a qualidade de um estudo, sem barrar concorrentes.'],
          [
            'A licença de bioprospecção',
            'Bioprospecção é a procura de substâncias, e essa fase já passou.',
          ],
        ],
      },
      {
        q: 'Uma quebradeira de coco não explica à nora como se abre o babaçu. Entrega-lhe a ferramenta, e a moça vai acertando o golpe de tanto tentar. Que traço do saber tradicional a cena destaca?',
        right: ['É prático', 'Aprende-se fazendo, com o corpo e a repetição.'],
        wrong: [
          ['É oral', 'Muito saber passa pela fala, mas a sogra não disse nada.'],
          [
            'É territorial',
            'Esse traço é o vínculo com um lugar, e a cena trata do modo de aprender.',
          ],
          ['É dinâmico', 'Seria o caso se elas adotassem uma técnica nova.'],
          [
            'É comunitário',
            'O saber pertence ao grupo, mas a cena mostra o treino de uma só aprendiz.',
          ],
        ],
      },
      {
        q: 'A avó diz que certa folha espanta carapanã. A neta, que nunca leu estudo algum sobre isso, põe a folha em cinco armadilhas, deixa outras cinco sem nada e conta os insetos. O que ela está fazendo?',
        right: ['Um experimento', 'Ela testa a ideia com um grupo de comparação.'],
        wrong: [
          ['Uma hipótese', 'A hipótese é a ideia a testar, e veio da avó.'],
          [
            'Uma replicação',
            'Replicar é repetir o teste de outra equipe, e ela não conhece nenhum.',
          ],
          ['Uma publicação', 'Só haverá publicação quando ela divulgar o método e os números.'],
          ['Uma revisão', 'Na revisão, especialistas criticam um estudo já escrito.'],
        ],
      },
      {
        q: 'Um internato proíbe crianças indígenas de falar sua língua e de ouvir os pajés. Duas gerações depois, ninguém mais sabe os cantos de cura. Que nome tem essa perda?',
        right: ['Epistemicídio', 'Um modo inteiro de conhecer foi destruído.'],
        wrong: [
          ['Biopirataria', 'O pirata explora o saber; o internato o apagou.'],
          ['Negacionismo', 'Negar é recusar provas bem estabelecidas.'],
          [
            'Bioprospecção',
            'É a busca de substâncias úteis, e o internato desprezou o que os pajés sabiam.',
          ],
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
