/*
 * Builds one topic on privacy and personal data as a single value and exports the result of
 * `topic`. The reading sets out a vocabulary and four questions taken from the data protection
 * law; the two activities, the open questions and the quiz then apply them to invented or everyday
 * cases. Helpers such as `table`, `list` and `picker` are called inside the literal, so their
 * results exist before `topic` is called, and no state is shared outside it. Several sentences
 * count or point at nearby content, by row, by number of questions or by number of phrases, so the
 * blocks cannot be reordered or resized on their own.
 */
import { callout, choice, heading, list, picker, source, table, topic } from '#book/write.ts';

/**
 * The first array given to `table` holds the column titles and the following arrays are the rows.
 * The paragraph after the first table sends the student back to its third line, meaning the third
 * row below the titles: whom one calls and at what time. That row is the example from which
 * metadata is explained, since hour, duration and number say much without the conversation itself.
 * A row inserted above it would make the sentence point to where the phone spends the night, and
 * the explanation would no longer match.
 */
export default topic({
  id: 'c07',
  title: 'Privacidade e dados pessoais',
  skills: ['EM13LP07'],

  reading: [
    '“CPF?”, pergunta a moça da farmácia, antes do bom-dia. “É para o desconto.” Abimael recita os onze números e leva o xarope da avó por dois reais a menos. Na rua, começa a pensar: o que foi que ele vendeu?',
    '**Dado pessoal** é qualquer informação que leve até uma pessoa: o nome, a voz, a placa da moto, o caminho de casa à escola. Sozinho, cada um diz pouco. Reunidos, respondem ao que ninguém perguntou.',
    table(
      ['O que fica registrado', 'O que se deduz'],
      ['Compras na farmácia, mês a mês', 'que doença há na casa'],
      ['Onde o celular passa a noite', 'onde mora o dono'],
      ['Para quem se liga, e a que horas', 'quem é parente, quem é namoro'],
      ['O que se assiste até o fim', 'o que diverte, assusta ou entristece'],
    ),
    'Juntas, essas deduções formam um **perfil**, que decide quais anúncios, preços e vídeos você vai encontrar. Volte à terceira linha: ninguém precisou ouvir a conversa. A hora, a duração e o número chamado são **metadados**, dados sobre os dados.',
    heading('A lei em quatro perguntas'),
    'A **Lei Geral de Proteção de Dados** (LGPD), de 2018, vale para o aplicativo, a farmácia e a escola. Quem recolhe um dado precisa responder:',
    list(
      '**Finalidade**: para que serve?',
      '**Necessidade**: tudo isso é mesmo preciso?',
      '**Transparência**: a explicação é clara?',
      '**Segurança**: está protegido de quem não deve ver?',
    ),
    'Saúde, religião, origem étnica, opinião política e impressão digital são **dados sensíveis** e recebem proteção maior. Você é o **titular** dos seus dados: pode perguntar o que guardam, mandar corrigir e voltar atrás num consentimento. Abimael pode comprar o xarope sem dizer o CPF.',
    heading('Como se escreve um “aceito”'),
    callout(
      'Aviso de um aplicativo que não existe',
      'Queremos melhorar a sua experiência! Para isso, podemos compartilhar algumas informações com parceiros selecionados. Ao continuar, você concorda.',
    ),
    'São três frases gentis. Você já sabe girar o botão da certeza; veja o que ele faz aqui:',
    table(
      ['Está escrito', 'O que a palavra faz'],
      ['melhorar a sua experiência', 'põe um elogio no lugar da finalidade'],
      ['podemos', 'parece uma hipótese, e é uma autorização'],
      ['parceiros selecionados', 'não conta quem são, nem quantos'],
      ['ao continuar', 'transforma o silêncio em sim'],
    ),
    'Se, ainda por cima, o botão “Aceitar tudo” é enorme e o “Recusar” se esconde três telas adiante, temos um **padrão enganoso**: o desenho empurra a pessoa para a escolha que convém à empresa.',
    callout(
      'Privado não é feio',
      'Você conta à médica o que não conta no barco, e está certo nos dois lugares. Privacidade é escolher quem sabe o quê. Se alguém ameaçar espalhar uma conversa ou foto sua, a culpa é de quem ameaça. Não pague, guarde as provas, procure um adulto de confiança e ligue para o Disque 100.',
    ),
  ],

  activities: [
    picker('priv', {
      title: 'O que eles sabem de você?',
      instruction:
        'Escolha um serviço. As listas resumem o que cada um costumava recolher em 2025. Isso muda: a versão atual está na política de privacidade.',
      firstOpen: false,
      items: [
        {
          emoji: '📱',
          title: 'WhatsApp',
          heading: '📱 WhatsApp coleta tipicamente:',
          label: 'Resumo de 2025',
          text: [
            list(
              'Número de telefone, nome e foto do perfil',
              'Contatos da agenda, quando você autoriza',
              'Modelo do aparelho, operadora e endereço IP',
              'Localização aproximada, mesmo com o GPS desligado',
              'Horário e frequência com que você usa o aplicativo',
              'Pagamentos e compras feitos por dentro dele',
              'O conteúdo das mensagens é cifrado de ponta a ponta',
            ),
          ],
        },
        {
          emoji: '📸',
          title: 'Instagram',
          heading: '📸 Instagram coleta tipicamente:',
          label: 'Resumo de 2025',
          text: [
            list(
              'Fotos, vídeos e legendas que você publica',
              'Contas que você segue e com quem mais interage',
              'Curtidas, buscas e tempo parado em cada vídeo',
              'Agenda do celular, se você a sincroniza',
              'Lugar onde você está, pelo GPS ou pela conexão',
              'Tipo de aparelho e de rede que você usa',
              'Visitas a sites e lojas que são parceiros',
            ),
          ],
        },
        {
          emoji: '🎵',
          title: 'TikTok',
          heading: '🎵 TikTok coleta tipicamente:',
          label: 'Resumo de 2025',
          text: [
            list(
              'Vídeos gravados, até os que ficaram no rascunho',
              'O que você assiste, até que ponto e quantas vezes',
              'Ritmo e padrão com que você digita',
              'Traços do rosto e da voz presentes nos vídeos',
              'Região aproximada, pelo chip e pela conexão',
              'Modelo do celular e até o estado da bateria',
              'Mensagens trocadas dentro do aplicativo',
            ),
          ],
        },
        {
          emoji: '🔍',
          title: 'Google',
          heading: '🔍 Google coleta tipicamente:',
          label: 'Resumo de 2025',
          text: [
            list(
              'Histórico do que você pesquisa',
              'Vídeos procurados e vistos no YouTube',
              'Lugares e trajetos, se o histórico está ligado',
              'Pedidos feitos em voz alta ao assistente',
              'E-mails e compromissos guardados na conta',
              'Compras e formas de pagamento cadastradas',
              'Aparelhos e aplicativos ligados à mesma conta',
            ),
          ],
        },
      ],
    }),
    choice('precisa', {
      title: 'Precisa mesmo?',
      instruction: 'Use a pergunta da necessidade, como faria diante de uma ficha de papel.',
      options: ['Faz sentido', 'É pedir demais'],
      shuffle: 'items',
      items: [
        {
          text: 'Um mapa pede a sua localização enquanto mostra o caminho.',
          answer: 0,
          why: 'Sem saber onde você está, ele não consegue indicar a próxima esquina.',
        },
        {
          text: 'Um jogo de damas quer ver a sua agenda de contatos.',
          answer: 1,
          why: 'As pedras andam muito bem sem o telefone da sua tia.',
        },
        {
          text: 'A ficha do torneio de futsal pergunta se você tem alergia a remédio.',
          answer: 0,
          why: 'O dado é sensível, mas serve a quem for socorrer. Por isso deve ficar só com essa pessoa.',
        },
        {
          text: 'A biblioteca anota o telefone de quem leva um livro para casa.',
          answer: 0,
          why: 'É assim que ela lembra a data da devolução.',
        },
        {
          text: 'Uma loja pergunta a religião de quem quer um cartão de desconto.',
          answer: 1,
          why: 'A fé de alguém não muda o preço da camisa, e é um dado sensível.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Reescreva o aviso do aplicativo inventado para que qualquer avó o entenda e possa dizer não.',
      hint: 'Desconfie das palavras macias. A placa “poderá haver variação de profundidade” ficaria melhor assim: “Aqui é fundo”. Diga quem faz, o que faz, com qual dado e para quê.',
    },
    {
      ask: 'Uma amiga diz: “Quem não deve não teme. Podem ver tudo o que é meu”. O que você responderia a ela?',
      hint: 'Um banheiro tem porta, e ninguém comete crime lá dentro. Procure outras coisas honestas que pedem porta. Depois pense em quem poderia usar mal uma informação verdadeira.',
    },
    {
      ask: 'Lembre-se de uma ficha que você já preencheu, no papel ou na tela. Quais campos você deixaria em branco hoje?',
      hint: 'Não é preciso copiar as suas respostas, só os nomes dos campos. Ao lado de cada um, escreva uma das quatro perguntas da lei.',
    },
  ],

  curiosities: [
    '🇧🇷 Desde 2022, a proteção dos dados pessoais é um direito escrito na Constituição do Brasil.',
    '🎂 Aniversário não serve de senha. A turma inteira já cantou parabéns nesse dia.',
    '🍪 O cookie da internet é um arquivinho que faz o site se lembrar de você. Não tem chocolate.',
    '🔐 “Criptografia” vem do grego e quer dizer escrita escondida. Até o nome guarda segredo.',
    '🪪 Tirou o título de eleitor? Comemore! Só não publique a foto com os números à mostra.',
  ],

  quiz: {
    questions: [
      {
        text: [
          'Bora descobrir que bicho da mata você é? Deixe a câmera espiar a sua cara, solte três palavras no microfone e conte quem são os seus cinco melhores amigos. Não vale pular etapa! Quem chega à última fase ganha um adesivo. E pode ir sossegado: a turma do Bicho Certo guarda as suas respostas a sete chaves. Valendo!',
          source('Aviso de um aplicativo imaginário.'),
        ],
        q: 'A linguagem desse aviso dá à coleta de dados a aparência de',
        right: ['uma brincadeira.'],
        wrong: [['uma proteção.'], ['uma obrigação.'], ['uma recompensa.']],
      },
      {
        text: [
          'Valquíria usa o mesmo cartão em quatro lugares e aceitou receber ofertas. Estes são os registros de abril:',
          table(
            ['Lugar', 'Registro'],
            ['Mercado', 'deixou de levar café'],
            ['Ônibus', 'desceu três vezes no hospital'],
            ['Biblioteca', 'pegou um dicionário de nomes'],
            ['Loja de tintas', 'pediu amarelo para um quarto pequeno'],
          ),
          'Em maio, o cartão lhe ofereceu fraldas. Valquíria ainda não tinha contado a novidade nem à mãe.',
          source('Caso imaginado para este livro.'),
        ],
        q: 'O caso mostra que os dados de uma pessoa',
        right: ['revelam mais quando são reunidos.'],
        wrong: [
          ['podem ser entregues por outras.'],
          ['ficam guardados depois de vencidos.'],
          ['servem a fins que ela não combinou.'],
        ],
      },
      {
        text: [
          'Prezados da Escola de Natação Boto Ligeiro,',
          'Obrigada pelo cartão de aniversário. É o terceiro que recebo em setembro, e já me apeguei à festa, embora minha mãe jure que nasci em março. Continuem escrevendo, por favor: sem os lembretes eu esqueceria a touca. Só que, para vocês, ainda não fiz dezoito anos, e fui parar de novo na raia das crianças. Vai junto uma cópia da certidão. A boia de pato eu devolvo na terça.',
          'Lindalva',
          source('Carta escrita para este livro.'),
        ],
        q: 'Ao escrever à escola, Lindalva usa o seu direito de',
        right: ['corrigir um dado guardado.'],
        wrong: [
          ['conhecer os dados guardados.'],
          ['cancelar uma permissão dada.'],
          ['recusar um dado pedido.'],
        ],
      },
      {
        text: [
          table(
            ['Cadastro', 'O que pede, além do nome'],
            ['Biblioteca', 'endereço, telefone e livro preferido'],
            ['Futsal', 'apelido, posição e impressão digital'],
            ['Excursão', 'CPF, telefone da mãe e assinatura'],
            ['Cantina', 'renda da família e dívidas'],
          ),
          source('Cadastros de uma escola inventada.'),
        ],
        q: 'Pela Lei Geral de Proteção de Dados, qual desses cadastros recolhe um dado sensível?',
        right: ['O do futsal'],
        wrong: [['O da biblioteca'], ['O da excursão'], ['O da cantina']],
      },
      {
        text: [
          'O clube de xadrez avisa, em letras grandes, que só usa a ficha para marcar as partidas. Guarda tudo num armário trancado, e cada jogador pode ver a sua quando quiser. A ficha pergunta o nome, o horário livre, o peso e o salário do pai.',
          source('Caso imaginado para este livro.'),
        ],
        q: 'Que princípio da Lei Geral de Proteção de Dados o clube contraria?',
        right: ['Necessidade'],
        wrong: [['Transparência'], ['Segurança'], ['Finalidade']],
      },
    ],
  },
});
