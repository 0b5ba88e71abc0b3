/*
 * Builds one teaching unit on traditional knowledge and science as a single object literal and
 * exports what topic() returns for it. The table, figure, heading, callout and source calls are
 * arguments inside that literal, so they run in source order before topic() does, when the module
 * is first evaluated. In reading, plain strings and helper results share one array, and their
 * order is the order of the prose. The reading introduces the terms that the quiz later uses as
 * options and explains in its feedback, so a change to a definition or a table row has to be
 * carried through to the questions that lean on it.
 */
import { callout, figure, heading, source, table, topic } from '#book/write.ts';

/**
 * The ten letters of key match the ten quiz questions in number, and each question has one right
 * pair and four wrong ones, five options for the letters A to E. Adding or removing a question
 * therefore means changing key as well. In each pair the option comes first and its feedback
 * second. Some passages are tied to their answers: the double asterisks in the notebook extract
 * must stay, because the question asks what the bold notes show, and the letter's January and May
 * give the “quatro meses” in the feedback, so moving either month makes that count wrong.
 */
export default topic({
  id: 't05',
  title: 'Saberes tradicionais e ciência',
  skills: ['EM13LGG102', 'EM13LGG201'],

  reading: [
    'Dona Raimunda olha a casca, cheira a folha e diz para que a planta serve. Aprendeu com a mãe, que aprendeu com a avó. Na universidade, uma farmacêutica pinga o extrato da mesma folha em cem tubos e anota tudo. As duas observam, comparam e corrigem seus erros.',
    'O **conhecimento tradicional** pertence a uma comunidade e conhece a fundo um lugar. Passa pela fala e pelas mãos, e não fica parado: cada geração acrescenta o que descobriu. O **conhecimento científico** se distingue pelo método, que qualquer pessoa preparada deve poder conferir:',
    table(
      ['Etapa', 'O que é'],
      ['Hipótese', 'Uma explicação provisória, que pode estar errada.'],
      ['Experimento', 'O teste, com um grupo de comparação.'],
      ['Revisão por pares', 'Outros especialistas leem e criticam o estudo.'],
      ['Publicação', 'O método e os resultados ficam à vista.'],
      ['Replicação', 'Outra equipe repete o teste.'],
    ),
    figure('05-comparacao.svg', {
      alt: 'Dois canteiros com o mesmo sol e a mesma água. No da esquerda, com cinza, as três mudas estão altas; no da direita, sem cinza, estão baixas.',
      caption: 'Tudo igual, menos uma coisa. Sem o segundo canteiro, o que o primeiro provaria?',
    }),
    heading('Da mata à farmácia'),
    'Muito remédio começou num saber antigo. Da casca da quina, árvore dos Andes, saiu a quinina, contra a malária. O curare, veneno de caça amazônico que paralisa os músculos, levou a relaxantes usados em cirurgias. E a chinesa Tu Youyou achou na artemísia, seguindo receitas antigas, outro remédio para a malária. O saber tradicional pode indicar a planta, o preparo ou o perigo. Natural não quer dizer inofensivo: a dose precisa ser estudada.',
    'Procurar substâncias úteis na natureza é **bioprospecção**. Para usar o saber de uma comunidade, a lei brasileira, de 2015, exige **consentimento prévio**, dado antes e com boa informação, e **repartição de benefícios**, se houver ganho. Apropriar-se dele sem isso é **biopirataria**. Muitas vezes o caso só aparece quando alguém pede uma patente, o direito exclusivo de explorar uma invenção.',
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
    'Há povos amazônicos com nome para centenas de plantas, até para as que um visitante acha iguais.',
    'A terra preta da Amazônia foi feita por indígenas, com carvão e restos de comida. E ainda é fértil.',
    'A Lei 13.123, de 2015, protege o saber dos povos sobre plantas e animais. Receita também tem dono.',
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
        text: [
          'Viemos ao lago contar pirarucus com o sonar. Seu Benvindo mostrou os poços, e lá estavam os peixes. Depois fez a conta dele, de ouvido, pelas vezes em que subiam para respirar: deu quase o mesmo que a nossa. Já guardávamos o aparelho quando ele disse: “Quantos são, vocês sabem. O que ninguém sabe é por que faz três cheias que eu não vejo filhote”. O sonar não procura filhotes. Desfizemos as malas.',
          source('Diário de uma bióloga, escrito para este livro.'),
        ],
        q: 'Na ecologia de saberes, cada conhecimento contribui com o que faz melhor. A contribuição que mudou o rumo da pesquisa foi:',
        right: [
          'levantar a questão que ainda faltava estudar',
          'A equipe ia embora com a resposta pronta. O pescador trouxe uma pergunta, e as malas foram desfeitas.',
        ],
        wrong: [
          [
            'indicar o lugar certo para a contagem',
            'Foi uma ajuda valiosa, e a contagem seguiu como estava planejada.',
          ],
          [
            'conferir o resultado dado pelo aparelho',
            'A conta de ouvido confirmou a do sonar, sem mudar nada.',
          ],
          [
            'explicar a causa de uma mudança no lago',
            'Ele notou a falta de filhotes, mas diz que ninguém sabe o porquê.',
          ],
          [
            'ensinar um modo mais barato de contar',
            'Contar pela respiração dispensa aparelho. Não foi isso, porém, que fez a equipe ficar.',
          ],
        ],
      },
      {
        text: [
          'Aqui no Brejo, a casca da língua-de-cutia é remédio de dor desde que o mundo é mundo. As moças da universidade chegaram com tudo planejado. Colheram em agosto, como eu colho, e moeram a casca, como eu moo. Quando vi o copo, perguntei se era para gente ou para boi. “Com isso aí, meu tio dormiu dois dias e acordou sem achar a porta.” Elas se olharam, riscaram a folha e pegaram um conta-gotas.',
          source('Relato e planta inventados para este livro.'),
        ],
        q: 'Muitos remédios nasceram do encontro entre a ciência e um saber tradicional. Nesse encontro, a raizeira levou as pesquisadoras a:',
        right: [
          'diminuir a quantidade que iam testar',
          'Do copo ao conta-gotas: a história do tio era conhecimento sobre o perigo da planta.',
        ],
        wrong: [
          [
            'colher a planta em outra época',
            'Agosto já estava no plano delas e coincide com o costume do Brejo.',
          ],
          ['usar outra parte da planta', 'As duas usam a casca, moída do mesmo jeito.'],
          [
            'procurar outro efeito da planta',
            'O sono do tio daria uma boa pesquisa, mas elas só trocaram o copo.',
          ],
          [
            'desistir de testar a planta',
            'Elas riscaram a folha e seguiram em frente, com mais cuidado.',
          ],
        ],
      },
      {
        text: [
          'A placa do museu diz: “Pomada descoberta em 1891 pelo doutor Brandt”. A pomada funciona, está provado, e eu mesma uso. Sei que o doutor não ganhou um tostão com ela. Mas o diário dele está ali na vitrine, em alemão, aberto na página 40, com a tradução ao lado. Ele conta quem o levou à resina, quem a ferveu e quem lhe passou a pomada na perna. São três mulheres da aldeia, com nome e tudo. Faltou espaço na placa?',
          source('Fala de uma visitante, escrita para este livro.'),
        ],
        q: 'A visitante aceita as provas e faz uma crítica decolonial. O que ela contesta é:',
        right: [
          'a autoria atribuída à descoberta',
          'A placa dá o crédito a um, e o diário conta que o saber era de três mulheres. A ciência não é negada: é completada.',
        ],
        wrong: [
          [
            'o lucro que se obteve com a descoberta',
            'Muitas críticas tratam de dinheiro. Essa reconhece que o doutor nada ganhou.',
          ],
          [
            'a língua usada nos documentos',
            'O alemão não atrapalha, pois há uma tradução, e é nela que a visitante se apoia.',
          ],
          ['a presença do diário no museu', 'O diário exposto é a melhor prova que ela tem.'],
          [
            'a data registrada na placa',
            'O saber das mulheres devia ser mais antigo do que 1891, mas a pergunta dela é sobre nomes.',
          ],
        ],
      },
      {
        text: [
          'À Companhia Flor da Serra:',
          'Recebemos o dinheiro, e a soma está certa. Recebemos o creme, com o nome da nossa comunidade no rótulo, em letra bonita. A moça que veio em maio explicou tudo na assembleia e respondeu até às crianças. Só que ela veio em maio, e o óleo saiu daqui em janeiro, na mochila de um rapaz que dizia estudar passarinho. O dinheiro volta com esta carta. Conversa boa também tem hora.',
          source('Carta escrita para este livro.'),
        ],
        q: 'Tomar o saber de uma comunidade sem respeitar seus direitos é biopirataria. A queixa dessa carta é que a empresa deixou de:',
        right: [
          'pedir licença antes de levar o óleo',
          'A conversa de maio chegou quatro meses depois da mochila. O consentimento tem de ser prévio.',
        ],
        wrong: [
          [
            'dividir com a comunidade os ganhos',
            'A partilha foi feita, e a soma estava certa. Mesmo assim o dinheiro volta.',
          ],
          ['explicar à comunidade o que faria', 'A moça explicou, e bem. O problema é quando.'],
          [
            'citar no produto a origem do saber',
            'O nome da comunidade está no rótulo, “em letra bonita”.',
          ],
          [
            'ouvir a assembleia dos moradores',
            'Houve assembleia, e até as crianças perguntaram. Nessa hora, o óleo já tinha ido embora.',
          ],
        ],
      },
      {
        text: [
          'Terça, 6h. Três ninhos de japiim na mangueira, junto de uma casa de cabas. **Vi.**',
          'Os japiins moram ali porque as cabas espantam os tucanos. **Disse o Nonato, que ouviu do avô.**',
          '7h10. Um tucano pousou e foi embora. **Vi.**',
          'Foi embora por causa das cabas. **Disse eu. Será?**',
          'Quinta, 6h. Quatro ninhos. **Vi.**',
          source('Caderneta de uma estudante, escrita para este livro.'),
        ],
        q: 'O que distingue o conhecimento científico é o método. As anotações em negrito mostram o cuidado de:',
        right: [
          'separar o observado do que é explicação',
          '“Vi” marca os fatos; “disse” marca ideias ainda por testar, sejam do avô ou dela mesma.',
        ],
        wrong: [
          [
            'repetir a observação em outros dias',
            'Ela voltou na quinta, o que é bom método. Quem mostra isso são as datas.',
          ],
          [
            'comparar o caso com outro em condição diferente',
            'Uma mangueira sem cabas daria essa comparação, e ela ainda não procurou nenhuma.',
          ],
          [
            'medir com exatidão o que se observa',
            'Horas e ninhos estão contados, mas fora do negrito.',
          ],
          [
            'dar o crédito a quem ensinou algo',
            'Nonato e o avô são citados, e só numa das linhas. As outras têm “vi” ou “disse eu”.',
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
        text: [
          '— Seu Odorico, a água do poço está contaminada. Aqui está o exame.',
          '— Um só? Façam três.',
          '— Fizemos três. Deu o mesmo.',
          '— No mesmo laboratório, assim é fácil.',
          '— Fizemos em outro.',
          '— Laboratório de cidade! Meu avô bebeu dessa água até os noventa. Eu só acredito vendo o bicho.',
          '— Trouxemos o microscópio.',
          '— Hoje não dá. Estou sem óculos.',
          source('Diálogo escrito para este livro.'),
        ],
        q: 'Pedir provas é uma atitude científica. Seu Odorico passa ao negacionismo porque:',
        right: [
          'muda de exigência a cada prova que recebe',
          'Três exames, outro laboratório, o microscópio: tudo o que ele pede chega, e nada serve.',
        ],
        wrong: [
          [
            'confia mais na família do que em exames',
            'O avô é um dos seus argumentos, usado uma vez, entre uma exigência e outra.',
          ],
          [
            'desconfia de quem trabalha na cidade',
            'A frase é injusta com o laboratório, mas é só mais uma saída.',
          ],
          [
            'exige ver com os próprios olhos o que lhe dizem',
            'Seria um pedido razoável, se ele olhasse quando o microscópio chega.',
          ],
          [
            'pede que o exame seja feito outra vez',
            'Repetir um teste é bom método. A ciência chama isso de replicação.',
          ],
        ],
      },
    ],
  },
});
