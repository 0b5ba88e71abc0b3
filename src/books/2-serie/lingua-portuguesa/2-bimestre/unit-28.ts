/*
 * Builds the section that closes the two-month term, joining a lesson on comparing styles and a
 * final one with review exercises. The imported topics supply the reading, and the object literal
 * adds trivia, two activities and a ten-question quiz that moves from reading passages to judging
 * how answers and study habits work. `steps` appears in two quiz questions whose answers refer to
 * items by position, so the order of its arguments is part of the answer key. Nothing runs beyond
 * the builder calls at load time.
 */
import { source, steps, type Section } from '#book/write.ts';
import estilos from './28-comparar-estilos.ts';
import final from './29-noite-de-final.ts';
import { complete, statements } from './pieces.ts';

/**
 * Reordering a `steps` list breaks its question. In the one on Otávio and Sabrina, '1, 3, 2, 4' is
 * right because items 1 and 3 both treat the summer and items 2 and 4 the neighbour, which is
 * comparison by criteria; '1, 2, 4, 3' finishes one person first, which is by blocks. In Jacó's
 * answer, 'A segunda' names the item about ancient Greece. Counts are tied to quoted text as well:
 * three “ainda” in eight words, four “logo” in the note, and ten questions less four errors
 * leaving the six the diary repeats. The fill-in on blocks lists both plural and singular,
 * 'blocos' and 'bloco'.
 */
export default {
  id: 't28',
  title: 'Comparar e fechar',
  about: 'A mesma chuva, três vezes, e uma noite de final',
  topics: [estilos, final],

  curiosities: [
    'O cheiro de terra molhada tem nome: petricor. Dois cientistas o batizaram em 1964, na Austrália, onde a chuva se faz esperar. 🌧️',
    'Em Belém, muita gente marcava encontro para “depois da chuva”, que caía quase todo dia à mesma hora. Era um relógio de água. ☔',
    'Em 1885, o alemão Hermann Ebbinghaus mediu o esquecimento. A única cobaia foi ele mesmo, decorando sílabas sem sentido. 🧠',
    'Há programadores que explicam o problema, em voz alta, a um pato de borracha. No meio da explicação, acham o erro. 🦆',
  ],

  activities: [
    statements(
      't28',
      [
        'Para saber de que lado um texto está, é preciso achar a frase em que ele dá a sua opinião.',
        false,
        'Muitos não têm essa frase. Repare em quem olha, em quem é olhado e em quem responde.',
      ],
      [
        'Na comparação por blocos, cada parágrafo leva uma pergunta a todos os textos.',
        false,
        'Isso é comparar por critérios. Por blocos, termina-se um texto para começar o outro.',
      ],
      [
        'Num trecho realista, a chuva costuma sofrer junto com a personagem.',
        false,
        'Quem chora com a moça é a chuva romântica. A do conselheiro só esfriou a sopa.',
      ],
      [
        'Se a resposta a uma questão está certa, ela está completa.',
        false,
        '“É uma ironia” pode estar certíssimo. Falta mostrar onde ela está e explicar o que faz.',
      ],
      [
        'Errar uma pergunta com o livro fechado pode valer mais do que reler a página inteira.',
        true,
        'Procurar o que faltou ajuda a prendê-lo. E agora você sabe por onde recomeçar.',
      ],
    ),
    complete(
      't28',
      [
        'O critério que mais revela a política de um texto é a representação do ___: quem não é da casa de quem conta.',
        'outro',
      ],
      [
        'Quem escreve tudo sobre um texto antes de passar ao seguinte faz uma comparação por ___.',
        'blocos',
        'bloco',
      ],
    ),
  ],

  quiz: {
    id: 'qt28',
    label: 'Comparação de estilos e revisão do bimestre',
    questions: [
      {
        text: [
          'O vento da praça levou sete chapéus de uma vez. Décio, que tem horror a poças, pulou quatro. Passou pelo chapéu do pai. Passou pelo do médico que o salvara em criança. Alcançou o da viúva Consuelo, soprou-lhe o pó e o devolveu com uma reverência. “Era o mais leve”, explicou. Era também o da dona da fábrica.',
          source('Trecho escrito para este livro, à moda realista.'),
        ],
        q: 'Nesse trecho, a natureza tem o papel de revelar',
        right: [
          'um interesse',
          'O vento espalhou sete oportunidades, e ele escolheu a da fábrica. À moda romântica, o vento suspiraria com a viúva.',
        ],
        wrong: [
          ['um medo', 'O das poças é confessado, e vencido. O trecho quer saber por quem.'],
          ['uma mágoa', 'O pai ficou sem chapéu. Se houve briga entre os dois, não nos contaram.'],
          ['uma gratidão', 'Ela o faria parar no chapéu do médico. Ele passou, e bem depressa.'],
          ['uma saudade', 'Uma viúva e um chapéu ao vento a prometem. Ninguém olha para trás.'],
        ],
      },
      {
        text: [
          'Da janela do vapor, vi um quadro admirável: duas palmeiras, três garças e um pescador. O comandante, que se assusta à toa, mandou trancar as portas. Eu joguei ao homem uma bala de hortelã. Que alegria a dele, batendo na água com a varinha! Recomendei-lhe que não fosse para o fundo. Respondeu que remava ali havia quarenta anos. Que imaginação!',
          source('Diário de viagem escrito para este livro.'),
        ],
        q: 'O autor do diário representa o pescador como',
        right: [
          'uma criança que brinca',
          'Ele ganha bala, conselho e um “que imaginação!”. Quarenta anos de ofício viraram faz de conta.',
        ],
        wrong: [
          [
            'uma peça da paisagem',
            'Ele entra na lista, depois das garças. Mas a uma paisagem ninguém dá balas nem conselhos.',
          ],
          ['uma ameaça aos viajantes', 'Quem teve medo foi o comandante.'],
          [
            'um trabalhador cansado',
            'Trabalhador ele é, e o diz. O autor ouve a frase e não acredita.',
          ],
          [
            'um guia para o caminho',
            'Quem conhece o rio há quarenta anos daria um ótimo guia. Ninguém lhe perguntou nada.',
          ],
        ],
      },
      {
        text: [
          steps(
            'Otávio descreve o verão como um castigo.',
            'Otávio só menciona a vizinha pelo barulho.',
            'Sabrina descreve o verão como uma festa.',
            'Sabrina chama a vizinha pelo nome.',
          ),
          source('Frases sobre duas cartas, escritas para este livro.'),
        ],
        q: 'Em que ordem essas frases formam uma comparação por critérios?',
        right: ['1, 3, 2, 4', 'Primeiro, o verão nas duas cartas. Depois, a vizinha nas duas.'],
        wrong: [
          ['1, 2, 4, 3', 'São blocos: Otávio inteiro e, depois dele, Sabrina.'],
          [
            '2, 1, 3, 4',
            'O verão de um até encosta no da outra. As vizinhas, porém, ficaram nas duas pontas.',
          ],
          ['3, 4, 1, 2', 'Sabrina passou para a frente e levou o bloco inteiro.'],
          ['4, 3, 2, 1', 'De trás para a frente, os blocos continuam sendo blocos.'],
        ],
      },
      {
        text: [
          'Sabrina vai se casar, e num só almoço ficou tudo decidido. A avó quis a igreja do morro. O menino exigiu pastel. A cozinheira avisou que pastel em casamento dá azar, e o jardineiro, que flor também dá. Falou-se muito bem do noivo: que era trabalhador, que era quieto, que ficava ótimo de azul. Fabiano levantou a mão. Passaram-lhe o sal.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'O modo de representar o outro mostra quem tem poder. Nesse almoço, quem é assunto e não consegue falar?',
        right: [
          'O noivo',
          'Elogiaram-no como se não estivesse ali. Ele levantou a mão e ganhou um saleiro.',
        ],
        wrong: [
          [
            'A cozinheira',
            'Em muitos textos seria ela. Neste, dá a sua opinião, e todos se preocupam com o pastel.',
          ],
          ['O jardineiro', 'Falou pouco e estragou as flores de todos.'],
          ['A avó', 'Quis a igreja do morro e a teve.'],
          ['O menino', 'Exigiu, que é mais do que falar.'],
        ],
      },
      {
        text: [
          'Chamaram um chaveiro para abrir a casa de uma família que devia o aluguel. Ele ouviu alguém lá dentro, errou de propósito e só abriu a porta, que era das fáceis, quando já não havia ninguém. O conto termina assim:',
          'Em casa, minha mulher quis saber por que eu tinha demorado.',
          '— Fechadura difícil — respondi.',
          source('Final de “Fechadura difícil”, conto escrito para este livro.'),
        ],
        q: 'O que o chaveiro esconde com essa última fala?',
        right: [
          'A sua intenção',
          'A fechadura era fácil. Difícil foi abri-la, e o motivo ele guardou para si e para o leitor.',
        ],
        wrong: [
          [
            'O destino da família',
            'O final o deixa em aberto. Só que ele também não sabe, e ninguém esconde o que não tem.',
          ],
          ['O valor da dívida', 'Ninguém perguntou por ela, nem a mulher dele.'],
          ['O defeito da porta', 'É o que a fala inventa. A porta não tinha nenhum.'],
          [
            'O medo do patrão',
            'Com o dono da casa atrás dele, haveria razão. O conto não diz que tenha sentido medo.',
          ],
        ],
      },
      {
        text: [
          'Falar, eu falo: a minha voz chega à última fila, e a mão ajuda. Na minha bio está escrito “bom ouvinte”. Ontem propus que o nosso fanzine dobrasse de tamanho. Raquel disse que saía caro. Respondi que ficava lindo. Ela disse que não tinha falado de beleza. Respondi com uma frase perfeita, de vírgula e tudo, sobre a beleza da capa. Perdi por onze a um.',
          source('Mensagem de Gérson, escrita para este livro.'),
        ],
        q: 'Em que bloco deste bimestre Gérson acha a lição de que precisa?',
        right: [
          'Opinião em jogo',
          'Ele defende a proposta e não responde à objeção. Ouvir, repetir com justiça e só então discordar é o que se treina na assembleia.',
        ],
        wrong: [
          ['A frase por dentro', 'A frase dele saiu perfeita. Foi parar no assunto errado.'],
          ['Com a voz', 'A voz chega à última fila. O que não chegou a ele foi a conta de Raquel.'],
          [
            'Quem sou eu no papel',
            'Aquele “bom ouvinte” pede mesmo uma revisão. Seria mais fácil, porém, passar a ouvir.',
          ],
          [
            'Fazer e ocupar',
            'O fanzine está pronto, e é lindo. Falta defendê-lo de quem faz contas.',
          ],
        ],
      },
      {
        text: [
          '**Segunda.** Livro fechado, dez perguntas. Errei quatro.',
          '**Quarta.** Respondi de novo às seis que sabia, para criar coragem.',
          '**Sexta.** Expliquei as seis em voz alta à minha tia, que pediu bis.',
          '**Sábado.** Dormi nove horas. Sinto-me um gênio em seis assuntos.',
          source('Diário de estudo escrito para este livro.'),
        ],
        q: 'Para estudar melhor, o que ainda falta a quem escreveu o diário?',
        right: [
          'Voltar aos erros',
          'Quatro perguntas ficaram na segunda-feira, à espera. Era por elas que convinha recomeçar.',
        ],
        wrong: [
          ['Testar a memória', 'O livro estava fechado. O teste foi feito, e deu o seu recado.'],
          ['Separar os dias', 'Segunda, quarta e sexta: há descanso entre uma vez e outra.'],
          ['Explicar a alguém', 'A tia ouviu tudo e pediu bis.'],
          ['Dormir o bastante', 'Foram nove horas. Até os quatro erros descansaram.'],
        ],
      },
      {
        text: [
          '**Questão.** “Ainda espero. Ainda com flores. Ainda na chuva.” Que efeito tem a repetição nesse bilhete?',
          '**Resposta de Jacó:**',
          steps(
            'A repetição mostra uma teimosia que vai ficando engraçada.',
            'Esse recurso já era usado na Grécia antiga.',
            'São três “ainda” em oito palavras.',
            'A cada um deles, a situação piora: primeiro as flores, depois a água.',
            'No fim, o leitor torce por ele e também pelas flores.',
          ),
          source('Questão e resposta escritas para este livro.'),
        ],
        q: 'Que frase NÃO ajuda a responder à questão?',
        right: [
          'A segunda',
          'É verdade, e impressiona. Mas perguntaram o que a repetição faz, e não de onde veio.',
        ],
        wrong: [
          ['A primeira', 'É a afirmação: diz qual é o efeito.'],
          ['A terceira', 'Contar palavras parece pouco. É a evidência, tirada do bilhete.'],
          ['A quarta', 'Explica como a repetição chega àquele efeito.'],
          [
            'A quinta',
            'Parece brincadeira, e fala do que acontece com quem lê. É disso que se trata.',
          ],
        ],
      },
      {
        text: [
          '**Questão.** “Volto logo. Logo mesmo. Logo, logo.” O que sente quem escreveu esse bilhete?',
          '**Resposta.** Quem escreveu tem medo de que não o esperem. Por isso insiste tanto, e a insistência, em vez de tranquilizar, preocupa.',
          source('Questão e resposta escritas para este livro.'),
        ],
        q: 'A resposta está certa, mas incompleta. O que falta a ela?',
        right: [
          'Um trecho do bilhete',
          'Fala-se em insistência, e ninguém a vê. Bastava copiar os quatro “logo”.',
        ],
        wrong: [
          ['Uma afirmação clara', 'Ela abre a resposta: é medo.'],
          [
            'Uma explicação do efeito',
            'A segunda frase a traz: a insistência preocupa em vez de acalmar.',
          ],
          ['Uma informação sobre o autor', 'Ajudaria a um detetive. O bilhete já diz o bastante.'],
          ['Uma opinião do leitor', 'A questão pergunta pelo que sente quem escreveu.'],
        ],
      },
      {
        text: [
          '**Questão.** No conto, Inácia fecha a loja às seis e vai ao baile. Na crônica, Estela fecha a dela à mesma hora e fica lá dentro, ouvindo o baile. Qual das duas lojas está mais vazia?',
          source('Questão escrita para este livro.'),
        ],
        q: 'Não adianta ter decorado os textos. O que essa questão manda fazer?',
        right: [
          'Comparar',
          'Os fatos já vêm no enunciado. Falta pô-los lado a lado e pensar em que sentido uma loja com gente pode estar vazia.',
        ],
        wrong: [
          ['Resumir', 'O resumo já foi feito, e pela própria questão.'],
          ['Classificar', 'Ela mesma diz qual é o conto e qual é a crônica.'],
          ['Continuar', 'Dá vontade de saber se Estela foi ao baile. Não foi o que se pediu.'],
          ['Aconselhar', 'Estela talvez precise de um conselho. A pergunta é sobre as lojas.'],
        ],
      },
    ],
  },
} satisfies Section;
