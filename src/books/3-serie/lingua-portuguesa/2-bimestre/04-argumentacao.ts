/*
 * Assembles a lesson on arguing with someone who disagrees, again as one object given to `topic`
 * and exported as the default. A story told in a table comes first, a list then names the
 * technique behind its rows, and later sections turn to testing evidence and to the Enem criteria.
 * The closing quiz applies those same ideas to new texts, so the definitions in the reading and
 * the explanations of the answers have to agree. For instance, the rule that a proposal violating
 * human rights zeroes only competência 5 is stated in the reading and is the answer to the last
 * question.
 */
import { callout, heading, list, quiz, source, table, topic } from '#book/write.ts';

/**
 * The table's five rows are the “cinco folhas” of the story, and the five list items follow them
 * in order: straw man for row one, then pathos, logos, ethos, and concession with refutation for
 * row five. Reordering or dropping a row breaks that match. `quiz.key` pairs ten letters with ten
 * questions by position, using each of A to E twice, so questions and key must move together. Some
 * explanations point to places in their text: the question on frase 3 relies on the numbers (1) to
 * (5), with 3 raising the objection and 4 answering it. `text` is absent where a question stands
 * alone, as in the two about Enem marking.
 */
export default topic({
  id: 's04',
  title: 'Argumentar para convencer quem discorda',
  skills: ['EM13LP15'],

  reading: [
    '— Sou contra — avisou dona Eugênia, antes de saber o quê.',
    'Era isto: fechar a rua da oficina aos domingos, das duas às seis, para as crianças brincarem. Stela prometeu convencê-la por escrito. Gastou cinco folhas.',

    heading('Cinco folhas na tábua de passar'),
    table(
      ['Stela escreveu', 'Dona Eugênia respondeu'],
      ['“Quem não quer a rua fechada não gosta de criança.”', '“Criei quatro. Próxima.”'],
      [
        '“Domingo, vi um menino jogar bola com a parede, num corredor de um metro.”',
        'O ferro parou no ar. Depois: “E o caminhão dos tecidos?”',
      ],
      [
        '“Ele vem às terças. Em quatro domingos passaram nove carros, e a rua de trás leva ao mesmo lugar.”',
        '“Contaram mesmo?”',
      ],
      ['“Quem contou foi o Romualdo.”', '“Ah. Então contaram.”'],
      [
        '“A bola vai bater na sua porta, sim. Por isso, o gol fica na outra ponta.”',
        '“Até as cinco e meia.”',
      ],
    ),
    'Quem discute a hora já parou de discutir a ideia.',

    heading('O que cada folha tentou'),
    'A **tese**, que é a ideia defendida, não mudou. Mudou o caminho até a leitora:',
    list(
      '**Espantalho.** A primeira folha inventou uma adversária que detesta criança e bateu nela. A de verdade continuou ali, ilesa, passando uma camisa.',
      '**Pathos, a emoção.** O menino e a parede abriram uma porta. Sozinhos, não respondiam ao caminhão.',
      '**Logos, a razão.** Fatos, e uma ligação entre eles.',
      '**Ethos, a confiança em quem fala.** Romualdo não mente nem sobre vírgula.',
      '**Concessão e refutação.** Na concessão, Stela deu razão à outra num ponto. Na refutação, mostrou que esse ponto não derruba a tese.',
    ),
    'Nenhum caminho é sujo ou limpo por natureza. Pergunte a cada um: **por onde ele quer me convencer, e isso fica em pé?**',

    heading('Dois empurrões'),
    'Antes de levar uma prova para a redação, empurre-a. Se for um **exemplo** (“numa vila vizinha, deu certo”), pergunte se o caso é parecido e se há outros. Se for uma relação de **causa e consequência** (“sem rua, a criança fica parada”), pergunte se uma coisa leva mesmo à outra, ou se há uma terceira por trás.',

    heading('Na mesa de quem corrige'),
    'No Enem, a **competência 3** olha se fatos e argumentos foram escolhidos, ligados e explicados em defesa da tese. Um motivo bem desenvolvido vale mais que três nomes famosos de enfeite. A **competência 5** olha a proposta de intervenção, com os elementos que você já conhece: quem, o quê, por que meio, para quê e um detalhe. Se a proposta desrespeita os direitos humanos, essa competência recebe zero, e as outras quatro continuam valendo.',
    'Para o tema, guarde um documento. Desde 1990, o **Estatuto da Criança e do Adolescente** põe o brincar entre as liberdades de toda criança, no artigo 16. Dona Eugênia leu duas vezes e observou: “Não diz até que horas.”',
    callout(
      'A objeção dos outros',
      'Alguém que você conhece discorda de você sobre uma coisa pequena: o volume da música, a janela aberta. Escreva a opinião dessa pessoa tão bem que ela assinaria embaixo. Só então responda.',
    ),
  ],

  activities: [
    quiz('mini-s04', {
      title: 'Mini quiz: por onde ela convence?',
      questions: [
        {
          text: [
            '“O pátio da escola fica vazio aos sábados. As crianças da rua não têm pátio. Logo, uma chave resolveria dois problemas.”',
            source('Frase escrita para este livro.'),
          ],
          q: 'Para convencer, essa frase se apoia sobretudo',
          right: [
            'no raciocínio',
            'Dois fatos e um “logo”: é o logos. As crianças sem pátio até poderiam comover, mas a frase não para para olhar nenhuma delas.',
          ],
          wrong: [['na confiança em quem fala'], ['na emoção'], ['na concessão']],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Defenda que os adultos também precisam brincar. Escreva para uma pessoa muito séria, e comece dando razão a ela em alguma coisa.',
      hint: 'Para defender a sesta diante de um chefe apressado, alguém começou assim: “O senhor tem razão, vinte minutos são vinte minutos.” Só depois contou quantos erros se fazem com sono. Que objeção a sua pessoa séria faria primeiro? Ponha-a na sua primeira frase, com respeito.',
    },
    {
      ask: 'Escolha uma regra da sua casa e defenda-a três vezes: pela emoção, pela razão e pela confiança em quem a criou. Qual das três dura mais?',
      hint: 'Com a regra “ninguém entra de sapato”, daria para falar da avó que esfrega o chão de joelhos, da lama que leva uma hora para sair ou do tio que inventou a regra e nunca a quebrou. Leia as três a alguém. No dia seguinte, pergunte de qual a pessoa se lembra.',
    },
  ],

  quiz: {
    id: 'quiz-s04',
    key: 'EDBCDABCAE',
    questions: [
      {
        text: [
          'O escorregador da praça é alto, e há quem queira derrubá-lo. Em vinte anos, vi ali onze joelhos ralados e nenhum osso quebrado. Vi também uma menina muda de medo descer rindo. Se ainda assim duvidam, saibam quem lhes escreve: o homem que aperta cada parafuso daquilo, toda segunda-feira, e que pôs o próprio neto na fila.',
          source('Carta escrita para este livro.'),
        ],
        q: 'A última frase da carta procura convencer pelo peso',
        right: [
          'da experiência de quem fala',
          'Quem cuida dos parafusos e põe o neto na fila merece crédito: é o ethos.',
        ],
        wrong: [
          ['da emoção de uma cena', 'A menina que desce rindo comove, mas está na frase anterior.'],
          ['da precisão dos números', 'Os onze joelhos contam muito, e contam antes do fim.'],
          [
            'da razão dada ao adversário',
            '“O escorregador é alto” concede um ponto, logo na abertura.',
          ],
          ['da opinião da maioria', 'Há uma fila de crianças. Ninguém, porém, contou votos.'],
        ],
      },
      {
        text: [
          '(1) A praça do mercado precisa de um brinquedo de escalar, e não de mais um banco. (2) Semana passada, contei sete crianças em cima do muro do cemitério. (3) Mais dia, menos dia, alguma vai cair do brinquedo novo e torcer o pé. (4) Do muro também se cai, e embaixo dele não há areia. (5) A prefeitura pode comprar a estrutura com a verba das festas.',
          source('Parágrafo escrito para este livro.'),
        ],
        q: 'Na defesa do brinquedo, a frase 3 serve para',
        right: [
          'conceder um ponto a quem discorda',
          'O autor admite o risco antes que o outro o lembre. A resposta vem na frase seguinte.',
        ],
        wrong: [
          [
            'anunciar a ideia defendida',
            'É o trabalho da frase 1, que escolhe entre o brinquedo e o banco.',
          ],
          [
            'ilustrar o problema com um caso',
            'O caso são as crianças no muro. O tombo da frase 3 ainda não aconteceu.',
          ],
          [
            'derrubar uma objeção',
            'A frase 3 apresenta a objeção. Quem a derruba é a 4, com a areia.',
          ],
          ['propor uma solução', 'Comprar a estrutura com a verba das festas é a frase 5.'],
        ],
      },
      {
        text: [
          '**Irineu:** Peço que a cama elástica do pátio seja desmontada às dez da noite. A parede do meu quarto treme.',
          '**Simone:** Ouviram? Para o senhor Irineu, criança tem de ficar sentada o dia todo! Eu tive uma irmã doente, que da janela via as outras pularem. Qualquer médico dirá que pular faz bem. Não deixaremos que acabem com a infância neste prédio!',
          source('Reunião de condomínio inventada para este livro.'),
        ],
        q: 'Como resposta ao pedido de Irineu, a fala de Simone falha principalmente porque',
        right: [
          'rebate o que ele não disse',
          'Ele falou das dez da noite, e ela, do dia todo. É um espantalho.',
        ],
        wrong: [
          [
            'conclui demais a partir de um caso',
            'A irmã é um caso só, mas Simone não tira dela nenhuma regra.',
          ],
          [
            'confunde a causa com a consequência',
            'Que pular faça bem é razoável. Só não responde à parede.',
          ],
          [
            'cita um especialista de outra área',
            'Um médico pode falar de saúde. A questão era a hora.',
          ],
          [
            'contradiz o que ela mesma tinha dito',
            'Do começo ao fim, ela defende a mesma coisa, e em voz alta.',
          ],
        ],
      },
      {
        q: 'Qual destas anotações de um corretor do Enem trata da competência 3?',
        right: [
          '“O segundo motivo não ajuda a defender a tese.”',
          'A competência 3 olha a escolha dos argumentos e a ligação deles com a ideia defendida.',
        ],
        wrong: [
          [
            '“O verbo da quarta linha está no singular.”',
            'Concordância é norma escrita: competência 1.',
          ],
          [
            '“O texto fala de esporte, e o tema era brincar.”',
            'Compreender o tema é assunto da competência 2.',
          ],
          [
            '“O ‘portanto’ do terceiro parágrafo devia ser ‘porém’.”',
            'A escolha do conectivo conta na competência 4.',
          ],
          [
            '“A medida proposta não diz por que meio será feita.”',
            'Falta um elemento da intervenção, e isso é da competência 5.',
          ],
        ],
      },
      {
        text: [
          'Portanto, cabe à prefeitura, dona de onze quadras que passam o domingo trancadas, fazer a sua parte com urgência. Por meio de um decreto, publicado antes das férias, ela deve agir de forma firme e responsável, a fim de que as crianças tenham onde brincar perto de casa.',
          source('Conclusão de redação escrita para este livro.'),
        ],
        q: 'O que essa proposta de intervenção deixou de dizer?',
        right: [
          'o que será feito',
          '“Fazer a sua parte” e “agir” enchem a linha. Abrir as quadras, que seria a ação, ninguém escreveu.',
        ],
        wrong: [
          ['quem vai fazer', 'É a prefeitura, na primeira linha.'],
          ['por que meio se fará', 'Por um decreto. O meio está pronto, à espera de uma ação.'],
          ['para que se fará', '“A fim de que as crianças tenham onde brincar” é a finalidade.'],
          ['algum detalhe a mais', 'As onze quadras trancadas detalham o agente, e muito bem.'],
        ],
      },
      {
        text: [
          'Cara Fernanda, li o seu pedido para abrir o pátio aos sábados. O artigo da lei está copiado com letra linda, e a foto das crianças na grade me tirou o sono. Eu mesmo pulei esse muro em 1979. Mas em outubro, como todo ano, vou escolher entre trocar as lâmpadas e consertar as torneiras. Com mais um dia de portão aberto, escolho o quê? *Arnaldo, tesoureiro*',
          source('Carta escrita para este livro.'),
        ],
        q: 'Para convencer Arnaldo, a próxima carta de Fernanda deveria mostrar',
        right: [
          'quem pagará a despesa dos sábados',
          'Ele já está comovido e conhece a lei. O que o segura é a conta de outubro.',
        ],
        wrong: [
          ['que a lei protege quem brinca', 'Ele leu o artigo, e elogiou até a letra.'],
          [
            'como a grade entristece as crianças',
            'A foto já lhe tirou o sono. Mais emoção não troca lâmpada.',
          ],
          [
            'quantas crianças viriam ao pátio',
            'Muitas crianças poderiam até assustá-lo: são mais torneiras abertas.',
          ],
          [
            'que adultos vigiariam a brincadeira',
            'Seria útil se ele temesse acidentes. Ele teme a falta de verba.',
          ],
        ],
      },
      {
        text: [
          'Em março, a escola de Libânia aumentou o recreio em quinze minutos. Em abril, as brigas caíram pela metade. Não foi impressão: a diretora anota cada uma num caderno, há dezenove anos. Duas escolas do bairro fizeram o mesmo e viram o mesmo. Em março também, as três receberam os primeiros inspetores de pátio. Conclusão: mais recreio, menos briga.',
          source('Artigo escrito para este livro.'),
        ],
        q: 'Para que essa conclusão se sustente, ainda seria preciso mostrar',
        right: [
          'que a mudança não veio de outra causa',
          'Os inspetores chegaram no mesmo mês. Foi o recreio ou foram eles?',
        ],
        wrong: [
          ['que o caso não é o único', 'Há três escolas com a mesma história.'],
          ['que o efeito veio depois da medida', 'Março, e depois abril: a ordem está certa.'],
          ['que a diferença foi grande', 'Cair pela metade não é pouco.'],
          [
            'que os dados não foram inventados',
            'O caderno da diretora cuida disso há dezenove anos.',
          ],
        ],
      },
      {
        text: [
          'A lei fala em brincar, e o engenheiro entendeu: escorregador. Pôs um em cada praça, vermelho, caríssimo. No domingo, fui contar. Havia quatro crianças no escorregador e quinze no monte de areia que a obra esqueceu. Ali se abriu uma padaria, explodiu um vulcão e se enterrou um besouro, com discurso. Na próxima praça, senhores, esqueçam mais coisas.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'A tese defendida nessa crônica é a de que as praças deveriam ter',
        right: [
          'cantos sem função',
          'O monte de areia virou padaria e vulcão porque ninguém tinha dito o que ele era.',
        ],
        wrong: [
          [
            'brinquedos sem luxo',
            'O preço do escorregador irrita o cronista, mas não é a conclusão dele.',
          ],
          [
            'obras sem atraso',
            'O monte sobrou de uma obra mal-acabada. Em vez de reclamar, o cronista agradece.',
          ],
          [
            'filas sem aperto',
            'Há mais gente na areia que no escorregador, e ninguém ali se queixa de falta de lugar.',
          ],
          ['regras sem ambiguidade', 'A lei abre o texto para que se ria de uma leitura estreita.'],
        ],
      },
      {
        text: [
          'O quarto tem três metros por dois. Rebeca tem seis anos. Todo dia, às cinco, ela abre a porta, põe um pé no corredor do prédio e olha para a mãe. A mãe escuta os carros e faz que não com a cabeça. Foi assim mil e cem vezes, pelas minhas contas. Na última, a menina só pôs o pé.',
          source('Trecho de artigo escrito para este livro.'),
        ],
        q: 'Nesse trecho, o número “mil e cem” serve principalmente para',
        right: [
          'comover o leitor',
          'É um número a serviço do pathos: cada unidade é um pé no corredor.',
        ],
        wrong: [
          ['provar que o caso é comum', 'As mil e cem vezes são de uma menina só.'],
          [
            'dar autoridade a quem escreve',
            '“Pelas minhas contas” mostra cuidado, mas a frase olha para Rebeca.',
          ],
          ['medir o perigo dos carros', 'Os carros são o motivo do “não”. Ninguém os contou.'],
          ['preparar uma comparação', 'Não há outra criança, nem outro prédio, ao lado dela.'],
        ],
      },
      {
        q: 'Uma redação do Enem defende bem a sua tese, mas a proposta final desrespeita os direitos humanos. O que acontece com a nota?',
        right: [
          'A competência 5 recebe zero.',
          'É ela que julga a proposta. As outras quatro são avaliadas como sempre.',
        ],
        wrong: [
          [
            'A redação inteira recebe zero.',
            'Já foi assim. Por isso tanta gente ainda responde desse jeito.',
          ],
          ['A competência 3 recebe zero.', 'Ela julga os argumentos, e esses estavam bem.'],
          [
            'Cada competência perde um nível.',
            'Cada uma tem a sua conta, e uma não paga pela outra.',
          ],
          ['A nota final cai pela metade.', 'Não existe esse desconto na correção.'],
        ],
      },
    ],
  },
});
