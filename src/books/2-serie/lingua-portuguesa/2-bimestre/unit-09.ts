/*
 * Assembles a unit about presenting oneself, from profiles and CVs to personal data online, as one
 * exported object that is complete as soon as the module loads. The two imported topics supply the
 * lessons, while the curiosities, activities and quiz are literal text kept here. Each quiz
 * question pairs a short invented passage or a figure with one correct option and several wrong
 * ones, and every option carries its own explanation. Those explanations argue from exact words
 * and numbers in the passage, so a passage cannot be reworded without rereading the options
 * beneath it.
 */
import { figure, source, type Section } from '#book/write.ts';
import perfis from './09-dois-perfis.ts';
import bio from './10-bio-e-rastro.ts';
import { complete, statements } from './pieces.ts';

/**
 * Facts must agree across each question. In Valdir's, the command gives 22 years, 31 birds and
 * Londrina; the reply's “mais de trinta” still holds because 31 > 30, leaving the prize as the one
 * invented detail and so the single right answer. Adding a prize to the command would leave no
 * right option. The key-collection figure works likewise: `alt`, quoted bio and explanations all
 * say three, so a redrawn image needs three keys too. Options start in lowercase when `q` is an
 * unfinished sentence they complete, and with a capital when `q` is a full question, as in that
 * figure's. `t09` is repeated by hand in both activities and in `qt09`.
 */
export default {
  id: 't09',
  title: 'Eu, em várias versões',
  about: 'A mesma pessoa em oito linhas, e depois em três',
  group: 'Quem sou eu no papel',
  topics: [perfis, bio],

  curiosities: [
    'Por volta de 1482, Leonardo da Vinci escreveu ao senhor de Milão oferecendo pontes, canhões e túneis. No fim, avisou que também pintava. 🎨',
    'Em latim, “curriculum” era corrida, e também a pista. “Curriculum vitae” é a corrida da vida, de preferência em uma página. 🏃',
    'A arroba já vivia antes da internet: é uma medida de peso, e ainda se vendem bois por ela. Hoje carrega o seu nome. 🐂',
    'Truque de estudo: resuma a matéria numa bio de 150 letras. A parte que você não souber cortar é a que falta entender. ✂️',
  ],

  activities: [
    statements(
      't09',
      [
        'Contar no currículo um trabalho que deu errado pode ajudar o candidato.',
        true,
        'Ajuda quando se conta também o que mudou depois. Isso mostra alguém que aprende, e poucos adjetivos conseguem.',
      ],
      [
        'Duas apresentações da mesma pessoa podem não ter nenhum fato em comum e ser ambas sinceras.',
        true,
        'Cada leitor recebe o que lhe serve. O coral não precisa saber que ela joga xadrez.',
      ],
      [
        'Com um comando claro e completo, a resposta da ferramenta pode ser publicada sem revisão.',
        false,
        'Um bom comando diminui as invenções, mas não acaba com elas. Compare a resposta com os dados que você deu.',
      ],
      [
        'Um perfil sem nome e sem fotografia não deixa pegada digital.',
        false,
        'O horário, os lugares, os amigos e até o jeito de escrever também deixam marca.',
      ],
    ),
    complete(
      't09',
      [
        'O fato que deixa o leitor chegar sozinho a uma qualidade de quem se apresenta é uma ___ (começa com “e”).',
        'evidência',
      ],
      [
        'O pedido que se digita para uma ferramenta de inteligência artificial chama-se ___ (começa com “c”).',
        'comando',
      ],
    ),
  ],

  quiz: {
    id: 'qt09',
    label: 'Perfil, currículo e dados pessoais',
    questions: [
      {
        text: [
          'Durante um semestre, às terças, ensinei o papagaio da vizinha a dizer “bom dia”. Gastávamos uma banana por aula. Na décima quinta, ele disse “boa noite”. Expliquei a diferença e descasquei outra banana.',
          source('Trecho de currículo escrito para este livro.'),
        ],
        q: 'Tobias não escreveu nenhuma qualidade sua. O episódio serve de evidência de que ele é',
        right: [
          'paciente',
          'Quinze aulas, o cumprimento errado, e ele recomeça sem levantar a voz.',
        ],
        wrong: [
          [
            'pontual',
            'As terças dizem o dia das aulas. Se chegava na hora, só o papagaio pode contar.',
          ],
          ['discreto', 'Não se vê aqui nada que ele tivesse de calar. Quem fala é o outro.'],
          [
            'organizado',
            'Ele sabe o número da aula, o que já é alguma coisa. O peso da cena, porém, está no recomeço.',
          ],
          [
            'econômico',
            'Uma banana por aula parece pouco. No fim, ele abre outra sem fazer contas.',
          ],
        ],
      },
      {
        text: [
          '**Antes:** Cuido da horta da escola há dois anos. Colhemos quarenta quilos de couve, como a cozinheira pode confirmar.',
          '**Depois:** A bola sempre caía naquele terreno, e ninguém queria ir buscá-la. Por isso plantei a horta da escola, há dois anos. Colhemos quarenta quilos de couve, como a cozinheira pode confirmar.',
          source('Currículo escrito para este livro.'),
        ],
        q: 'Na segunda versão, o fato ganhou',
        right: [
          'um motivo',
          'Agora se sabe por que a horta existe: para ter o que fazer onde a bola caía.',
        ],
        wrong: [
          ['uma medida', 'Dois anos e quarenta quilos já estavam na primeira.'],
          ['uma testemunha', 'A cozinheira confirma nas duas.'],
          ['um resultado', 'A couve foi colhida desde a primeira versão.'],
          [
            'um limite',
            'Um limite diria o que ele ainda não sabe fazer, como plantar tomate. Nenhuma versão diz.',
          ],
        ],
      },
      {
        text: [
          'Desde março, meço a sombra do mesmo poste, sempre ao meio-dia. Comecei com a fita métrica da loja de tecidos em que trabalho. Li três livros sobre o assunto e discordo de um. Os meus números cabem em duas páginas e levantam uma pergunta que não sei resolver. É para ela que peço os doze meses.',
          source('Apresentação escrita para este livro.'),
        ],
        q: 'Pelo que escolhe contar, Noé se apresenta',
        right: [
          'à banca de uma bolsa de estudos',
          'Método, leituras, uma dúvida e um prazo para estudá-la: é o que uma banca quer ver.',
        ],
        wrong: [
          [
            'à gerente de uma loja de tecidos',
            'A loja aparece como origem da fita. A ela ele não pediria um ano para estudar sombras.',
          ],
          [
            'aos colegas de um clube de leitura',
            'Três livros e uma discordância dariam boa conversa. O texto, porém, termina num pedido.',
          ],
          [
            'aos vizinhos de um prédio novo',
            'Talvez eles queiram saber por que há um rapaz junto do poste. Não precisam dos números.',
          ],
          [
            'aos organizadores de um festival',
            'Doze meses poderiam ser a preparação de um espetáculo. Só que Noé oferece uma pergunta.',
          ],
        ],
      },
      {
        text: [
          'A Companhia de Barcos procura aprendiz para o guichê. Os barcos atrasam, e a senhora que perdeu o casamento da sobrinha vai querer falar com alguém. Esse alguém é você. Temos bicicletário, bolo às sextas e um mural que pede socorro.',
          source('Anúncio escrito para este livro.'),
        ],
        q: 'Salete trabalhou numa confeitaria e gravou cinco cenas para um videocurrículo. Para esta vaga, o vídeo deve abrir com',
        right: [
          'a conversa com uma cliente zangada',
          'No guichê, é isso que se faz o dia inteiro. A cena mais forte é a que a vaga pede.',
        ],
        wrong: [
          [
            'a entrega feita de bicicleta na chuva',
            'Mostra disposição, e o bicicletário anima. Mas o trabalho é feito sentada, ouvindo.',
          ],
          [
            'a vitrine arrumada por cores',
            'O mural agradeceria. É a parte pequena do serviço, e pode vir depois.',
          ],
          [
            'o bolo de três andares sem rachadura',
            'Abriria muito bem o vídeo para outra confeitaria.',
          ],
          [
            'a planilha do estoque sem erros',
            'Prova cuidado com números. A senhora do casamento não vai pedir números.',
          ],
        ],
      },
      {
        text: [
          '**Comando:** Escreva uma bio. Valdir, 22 anos, imita 31 pássaros em Londrina e procura quem lhe ensine o canto do que falta.',
          '**Resposta:** Aos 22, Valdir conversa com mais de trinta aves. Premiado imitador londrinense, quer conhecer a voz que ainda não sabe fazer.',
          source('Comando e resposta escritos para este livro. Valdir é inventado.'),
        ],
        q: 'Antes de publicar essa resposta, é preciso riscar',
        right: ['o prêmio', 'Ninguém falou em prêmio. A ferramenta o deu, e não foi à festa.'],
        wrong: [
          ['a idade', 'Vinte e dois anos, como no comando.'],
          ['a cidade', '“Londrinense” é quem vive em Londrina, ou nasceu lá.'],
          ['a quantidade', 'Trinta e um são mais de trinta. A conta perdeu precisão, não verdade.'],
          [
            'a intenção',
            'Ele procura o canto que falta. A resposta disse o mesmo com outras palavras.',
          ],
        ],
      },
      {
        text: [
          'Na terça, Noé trocou a bio. Saiu “Especialista em dormir em pé”, entrou “Monitor de xadrez”. Na quinta, a diretora procurou o nome dele na internet, para o cartaz do torneio, e leu a frase antiga. Abriu o perfil: só havia xadrez. Voltou à lista de resultados, e lá estava a frase. No pátio, ela quis saber se o cavalo também dorme em pé.',
          source('Caso escrito para este livro.'),
        ],
        q: 'A frase que Noé apagou continuou a ser lida porque',
        right: [
          'uma busca ainda mostrava a versão antiga',
          'O perfil já estava limpo, e a lista de resultados, atrasada. Ela costuma se corrigir depois de algum tempo.',
        ],
        wrong: [
          [
            'uma colega tinha guardado a tela do celular',
            'É o caminho mais comum. Aqui, a diretora achou a frase sozinha, na lista de resultados.',
          ],
          [
            'um cartaz impresso a tinha reproduzido',
            'O cartaz ainda ia ser feito. Foi por causa dele que se procurou o nome.',
          ],
          [
            'outro perfil de Noé trazia as mesmas palavras',
            'Ela só abriu um perfil, e nele a troca tinha funcionado.',
          ],
          [
            'as pessoas a repetiam de memória no pátio',
            'No pátio, a diretora brinca com o que leu dias depois da troca.',
          ],
        ],
      },
      {
        text: [
          '**Ariane.** Canto mal, e em segunda voz. Toda quarta publico um verso pela metade. Já li tudo sobre respiração e já caí de dois palcos. A outra metade do verso é com você.',
          source('Bio escrita para este livro.'),
        ],
        q: 'A quem chegar ao perfil, essa bio promete sobretudo',
        right: [
          'parceria numa atividade',
          'Segunda voz pede uma primeira, e o verso vem com um lugar vago.',
        ],
        wrong: [
          [
            'orientação sobre uma técnica',
            'Ela leu muito sobre respiração, e não diz que vá ensinar.',
          ],
          [
            'notícias de um projeto longo',
            'Há publicação toda semana, mas nenhum projeto que avance até um fim.',
          ],
          [
            'indicações do que ler e ouvir',
            'Os livros de que fala são bagagem dela. Nenhum é recomendado.',
          ],
          [
            'risadas com pequenos desastres',
            'Os dois tombos fazem sorrir e dão coragem a quem canta mal. O convite vem depois.',
          ],
        ],
      },
      {
        text: [
          figure('10-quiz-bio.svg', {
            alt: 'Uma bio. No círculo da imagem há três chaves iguais. Ao lado se lê: “Ramon. Coleciono chaves. Já tenho três.”',
            caption: 'Bio inventada.',
          }),
        ],
        q: 'O que a imagem faz com o texto dessa bio?',
        right: [
          'Repete o que ele diz',
          'Três chaves numa linha, três chaves no círculo. Era um bom lugar para contar o que elas abrem.',
        ],
        wrong: [
          [
            'Completa o que ele cala',
            'Completaria se mostrasse uma porta, uma mala, um diário. As chaves já estavam escritas.',
          ],
          ['Desmente o que ele afirma', 'Com duas chaves, sim. Conte: são três.'],
          [
            'Exagera o que ele conta',
            'O “já” faz graça com uma coleção tão pequena. Essa graça é do texto.',
          ],
          [
            'Explica o que ele anuncia',
            'De onde vêm as chaves, e por que guardá-las? O desenho não responde.',
          ],
        ],
      },
      {
        text: [
          'Em julho, cortei quatro quilos de cebola para a festa da rua e fritei a segunda leva de pastéis. Sei quanto sal vai no feijão de vinte pessoas. Com essa experiência, posso comandar qualquer cozinha do país. Começo amanhã, se quiserem.',
          source('Currículo para uma vaga de ajudante de cozinha, escrito para este livro.'),
        ],
        q: 'Esse currículo perde força porque',
        right: [
          'promete mais do que os fatos sustentam',
          'Cebola, pastel e feijão são boas evidências para um ajudante. Para um chefe, ainda é julho.',
        ],
        wrong: [
          [
            'afirma qualidades sem apresentar fatos',
            'Há três, e com números. O tropeço está no que se tirou deles.',
          ],
          [
            'reúne fatos que não interessam à vaga',
            'Cortar, fritar e salgar são justamente o serviço.',
          ],
          ['usa intimidade com quem não conhece', '“Se quiserem” tem pressa, e continua educado.'],
          [
            'deixa de dizer o que o candidato procura',
            'Ele quer a cozinha, e quer amanhã. Disso ninguém duvida.',
          ],
        ],
      },
      {
        text: [
          '**Comando:** Escreva, em duas linhas e com humor, a apresentação de Vilma, que ensina natação. Não invente nada.',
          '**Resposta:** Vilma ensina natação. Traga a boia: a coragem fica por conta dela.',
          'Vilma riu e não pôde usar. Seus alunos são mergulhadores do corpo de bombeiros.',
          source('Caso escrito para este livro. Vilma é inventada.'),
        ],
        q: 'O texto não serviu porque faltou dizer no comando',
        right: [
          'quem ia ler a apresentação',
          'Para quem está começando, a boia seria perfeita. Bombeiro já vem com coragem.',
        ],
        wrong: [
          ['que tamanho ela devia ter', 'Duas linhas pedidas, duas linhas entregues.'],
          ['em que tom devia ser escrita', 'O humor foi pedido, e Vilma riu.'],
          [
            'qual era o trabalho de Vilma',
            'A natação está no comando. Faltou saber a quem ela ensina.',
          ],
          [
            'o que não podia ser inventado',
            '“Não invente nada” estava lá. A boia é brincadeira, não um dado falso.',
          ],
        ],
      },
    ],
  },
} satisfies Section;
