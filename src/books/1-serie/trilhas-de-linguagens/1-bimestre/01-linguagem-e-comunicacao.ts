/*
 * Supplies the first topic of a language book as one data object: a reading, open questions with
 * hints, short curiosities and a ten-question quiz. The reading comes first because it introduces
 * the terms the quiz later asks the student to tell apart, and several of its lists return almost
 * word for word as a question's answers. An edit to the reading can therefore leave a quiz answer
 * without its basis. Inside the quiz, the explanations quote their passage and rely on its order,
 * so passage, answers and explanations have to change together.
 */
import { callout, figure, heading, source, table, topic } from '#book/write.ts';

/**
 * The quiz leans on lists in the reading: the five features of a Libras sign are the five answers
 * to the third question, and the callout's five meanings of silence are those of the seventh.
 * `key` has ten letters from A to E, matching ten questions with one right and four wrong answers
 * each, so its length must follow the question count. Passages carry facts too: in the first, six
 * o'clock agreed and nine o'clock now make the three hours that match three fingers, and the
 * gesture must stay ahead of any speech for “antecipam” to hold.
 */
export default topic({
  id: 't01',
  title: 'Linguagem e comunicação',
  skills: ['EM13LGG101', 'EM13LGG201'],

  reading: [
    'Do barranco, dona Neide balança um pano. O barqueiro apita, aponta a proa para a margem e grita: “Cabe mais uma!”. Um pano, um apito, uma frase: em dez segundos, os dois usaram três jeitos de produzir sentido. Essa capacidade chama-se **linguagem**.',
    'A linguagem verbal usa as palavras de uma língua. A não verbal usa cores e desenhos, apitos e melodias, gestos e posturas. Quase sempre as duas andam juntas: o texto que combina vários modos, como um cartaz com foto e frase, é **multimodal**. Vale reparar no que cada modo faz pelo outro. Um gesto pode confirmar a frase, completá-la, chegar antes dela ou desmenti-la.',
    'Cuidado com uma confusão: a Libras não é mímica nem português feito com as mãos. É uma língua, com gramática própria, reconhecida por lei em 2002. Cada sinal combina a configuração da mão (a forma dos dedos), o ponto de articulação (o lugar), o movimento, a orientação da palma e a expressão do rosto. Mude um deles e o sentido pode mudar.',
    heading('As duas faces do signo'),
    'Para o linguista Ferdinand de Saussure, o **signo** une um **significante**, a forma sonora que guardamos na mente, a um **significado**, o conceito. A coisa real de que se fala é o **referente**. Quem fala é o emissor, e o meio por onde a mensagem passa é o canal.',
    figure('01-signo.svg', {
      alt: 'Um círculo dividido: em cima, o desenho de um peixe, o significado; embaixo, os sons da palavra peixe, o significante.',
      caption: 'Duas faces, como as de uma moeda.',
    }),
    'Nada no peixe obriga a chamá-lo assim: em tupi, ele é *pirá*, como se ouve em *pirarucu* e *piracema*. A palavra não se parece com a coisa, e essa falta de motivo é a **arbitrariedade** do signo. Cada língua também recorta o mundo a seu modo: *cafuné* cabe numa palavra nossa, mas pede uma frase em inglês.',
    'Os animais se comunicam, em geral com poucos sinais. Nós criamos frases inéditas (é a produtividade), falamos do que está longe no tempo e no espaço (o deslocamento) e aprendemos a língua de quem nos cria (a transmissão cultural). O truque está nas peças. Com uns trinta sons, que sozinhos nada dizem, montamos todas as palavras do português: é a **dupla articulação**.',
    heading('Para que falamos'),
    table(
      ['Função', 'O foco está…'],
      ['Referencial', 'nos fatos: *O barco sai às seis.*'],
      ['Emotiva', 'em quem fala: *Ai, que saudade!*'],
      ['Apelativa', 'em quem deve agir: *Corra, que ele não espera!*'],
      ['Poética', 'na forma da mensagem: *Rio que ri, rio que rói.*'],
      ['Fática', 'no contato: *Alô, está ouvindo?*'],
      ['Metalinguística', 'no próprio código: *Repiquete quer dizer subida repentina do rio.*'],
    ),
    'Falar também mostra de que turma somos. A **gíria** é a palavra informal que marca um grupo: aproxima quem é de dentro e separa quem é de fora. O **jargão** é o vocabulário de uma profissão. Ele poupa tempo entre colegas e pode calar os outros: quem não entende o contrato tem menos poder do que quem o escreveu.',
    callout(
      'Até o silêncio fala',
      'Conforme a cultura e a situação, calar pode ser respeito, luto, protesto, acordo ou segredo. Os emojis também dependem do contexto: podem reforçar a frase, suavizá-la, invertê-la ou tomar o lugar de uma palavra.',
    ),
  ],

  questions: [
    {
      ask: 'Lembre o caminho de casa até a escola. Descreva três mensagens que você recebeu sem nenhuma palavra.',
      hint: 'Passe pelos sentidos, um de cada vez: o que você viu, o que ouviu, que gestos lhe fizeram. Depois pergunte como aprendeu o que aquilo quer dizer.',
    },
    {
      ask: 'Faça um pequeno dicionário com cinco gírias da sua turma. Quem ficaria de fora de uma conversa cheia delas?',
      hint: 'Dê a cada gíria uma definição e uma frase de exemplo. Leia só as frases para alguém mais velho e anote o que a pessoa entendeu.',
    },
    {
      ask: 'Esboce um cartaz multimodal, com função apelativa, sobre um problema da sua comunidade.',
      hint: 'Decida primeiro o que o leitor deve fazer. Deixe para o desenho uma informação que a frase não dá.',
    },
  ],

  curiosities: [
    'Há contas de colar com mais de 70 mil anos. Muito antes da escrita, a gente já usava símbolos.',
    '“Emoji” vem do japonês: “e” é imagem, e “moji”, caractere. Parecer “emoção” é coincidência. 😮',
    'Quatro perguntas abrem qualquer texto: quem fala, para quem, onde e com que objetivo?',
  ],

  quiz: {
    id: 'q01',
    label: 'Tópico 01',
    key: 'ABCDECAEDB',
    questions: [
      {
        text: [
          'Sem levantar os olhos da panela, a avó ergueu três dedos. Tiana ainda tirava as botas na porta.',
          '— Seu tio trouxe um peixe, e está uma beleza. Fiz pirão. Feche o portão, meu bem, que o cachorro entra.',
          'Tiana fechou, lavou as mãos e sentou-se. A avó largou a colher.',
          '— Agora me explique. Combinamos às seis, e são nove. Três horas, Tiana!',
          source('Cena escrita para este livro.'),
        ],
        q: 'Na cena, a linguagem corporal e a verbal se combinam. Em relação às palavras da avó, os três dedos erguidos:',
        right: [
          'antecipam o que elas só vão dizer no fim',
          'O gesto abre a cena, e a frase que o traduz é a última: três horas de atraso.',
        ],
        wrong: [
          [
            'confirmam o que elas acabam de dizer',
            'Muitos gestos fazem isso, mas esse vem antes de qualquer fala.',
          ],
          [
            'desmentem a informação que elas trazem',
            'O tom carinhoso parece negar a bronca. As informações, porém, batem: são três dedos e três horas.',
          ],
          [
            'completam um dado que elas não trazem',
            'Seria assim se a avó nunca dissesse o número, e ela acaba por dizê-lo.',
          ],
          [
            'suavizam uma ordem que elas contêm',
            'Quem adoça a ordem de fechar o portão é o “meu bem”, e não a mão.',
          ],
        ],
      },
      {
        text: [
          'Filho, o convite da sua festa ficou bonito, mas me deixe mexer numa linha. Escreva assim: “No salão, festa braba. No quintal, tarde supimpa”. Ninguém vai errar de mesa. Seus colegas vão rir do meu “supimpa”, eu sei. Eu também ria do seu avô, que dizia “batuta”, e hoje daria tudo para ouvi-lo de novo. Leve as cadeiras boas para o quintal, que joelho não tem gíria.',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'A gíria mostra a que grupo alguém pertence. No convite que o pai propõe, as duas gírias servem para:',
        right: [
          'mostrar a diferença entre duas gerações',
          'Cada palavra chama a sua turma, e por isso “ninguém vai errar de mesa”.',
        ],
        wrong: [
          [
            'conseguir a simpatia de um grupo novo',
            'O pai escreve “braba” para os colegas do filho, mas vai sentar-se no quintal.',
          ],
          [
            'fazer graça com o jeito de um grupo',
            'O riso é o que ele prevê nos colegas; no convite, as palavras indicam lugares.',
          ],
          [
            'esconder um assunto de quem está perto',
            'Há gírias que funcionam como código. Essas vão num convite, para todos lerem.',
          ],
          [
            'matar a saudade de um grupo antigo',
            'A saudade aparece no bilhete, com o “batuta” do avô, que não entra no convite.',
          ],
        ],
      },
      {
        q: 'Em Libras, dois sinais são feitos com o rosto neutro e a mão do mesmo jeito, abrindo e fechando. Um acontece diante da testa; o outro, diante da boca. O que os distingue?',
        right: [
          'O ponto de articulação',
          'Mudou o lugar do sinal, e isso basta para formar outra palavra da língua.',
        ],
        wrong: [
          ['A configuração de mão', 'A forma dos dedos é igual nos dois.'],
          ['O tipo de movimento', 'Ambos abrem e fecham a mão.'],
          ['A orientação da palma', 'A palma continua virada para o mesmo lado.'],
          ['A expressão do rosto', 'O rosto serve aqui de endereço, sem mudar de expressão.'],
        ],
      },
      {
        text: [
          'Tinham cobrado duas vezes a mesma conta de luz, e Ivaneide levou os recibos. No balcão, um aviso: “A restituição é facultada ao consumidor adimplente, mediante requerimento”. Leu de novo. “Adimplente” devia ser coisa de firma. O rapaz do guichê bocejava ao lado de um cartaz sobre respeito aos funcionários. Ela agradeceu, guardou os recibos e foi embora. À noite, um sobrinho ofereceu-se para traduzir o aviso por vinte reais. “Adimplente”, soube-se depois, é quem paga em dia.',
          source('Relato escrito para este livro.'),
        ],
        q: 'No relato, o aviso mostra como a linguagem pode excluir. Seu efeito sobre Ivaneide foi:',
        right: [
          'afastá-la de um direito que era seu',
          'Ela pagava em dia e podia pedir o dinheiro. A palavra difícil a convenceu do contrário.',
        ],
        wrong: [
          [
            'prendê-la a uma dívida que não era sua',
            'A cobrança dobrada já existia, e o aviso tratava justamente de devolvê-la.',
          ],
          [
            'sujeitá-la à vontade de um funcionário',
            'O rapaz do guichê não decide nada: ela vai embora sem falar com ele.',
          ],
          [
            'fazê-la pagar pela ajuda de alguém',
            'O sobrinho bem que tentou, mas o relato não diz que ela aceitou.',
          ],
          [
            'levá-la a desconfiar de um aviso verdadeiro',
            'Ela acredita no que leu; só entende que não é com ela.',
          ],
        ],
      },
      {
        q: 'De manhã, Ozéas diz “o cachorro fugiu”, falando do seu vira-lata. À tarde, repete a frase em voz alta, agora sobre o animal do vizinho. O que mudou na palavra “cachorro”?',
        right: ['O referente', 'O signo é o mesmo, mas aponta para outro bicho de carne e osso.'],
        wrong: [
          ['O significante', 'É a forma sonora, que só mudaria se ele dissesse “cão” ou “perro”.'],
          ['O significado', 'É o conceito de cachorro, que vale para os dois animais.'],
          ['O canal', 'É o meio por onde a mensagem passa: a voz, nas duas vezes.'],
          ['O emissor', 'Emissor é quem fala, e foi sempre Ozéas.'],
        ],
      },
      {
        text: [
          '**Wanderson:** Cheguei! Cadê vocês? 👀',
          '**Eliete:** Saindo. A Gracinha não acha o 👟',
          '**Wanderson:** Faz quarenta minutos que vocês estão “saindo”.',
          '**Eliete:** Calma, amigo, já estamos no portão ❤️',
          '**Wanderson:** Aqui chove, e a marquise tem goteira.',
          '**Eliete:** Da próxima vez, leve um guarda-chuva 😉',
          '**Wanderson:** Que ideia maravilhosa, eu nunca teria pensado nisso 🙄',
          source('Conversa escrita para este livro.'),
        ],
        q: 'O emoji depende do contexto. Na última mensagem, ele:',
        right: [
          'inverte o sentido da frase',
          'Os olhos revirados transformam o elogio em ironia: ele não achou a ideia maravilhosa.',
        ],
        wrong: [
          [
            'reforça o elogio da frase',
            'Lida sozinha, a frase elogia. O rosto impaciente, depois de tanta espera, diz outra coisa.',
          ],
          ['suaviza a cobrança da frase', 'Isso faz o coração de Eliete, ao pedir calma ao amigo.'],
          [
            'substitui uma palavra da frase',
            'É o papel do tênis, na segunda mensagem. A última está completa sem o desenho.',
          ],
          [
            'desfaz um engano da conversa',
            'O atraso fica claro para os dois, e ninguém corrige nada no fim.',
          ],
        ],
      },
      {
        text: [
          'O guarda quis saber quem tinha quebrado a vidraça do posto. Os seis meninos olharam para o chão. Seu Crispim, da banca de frutas, tirou o chapéu e também não abriu a boca. O guarda falou do prejuízo, falou de multa, e a rua continuou quieta como em dia de enterro. Só se ouvia, atrás dos caixotes, um soluço bem fininho. Crispim arrastou mais um caixote para a frente da banca e sentou-se em cima.',
          source('Cena escrita para este livro.'),
        ],
        q: 'O silêncio também é signo, e seu sentido depende da situação. Nessa cena, ele expressa:',
        right: [
          'segredo para proteger uma pessoa',
          'O soluço atrás dos caixotes e o gesto de Crispim mostram quem a rua está escondendo.',
        ],
        wrong: [
          [
            'respeito por uma autoridade',
            'Cabeça baixa e chapéu na mão sugerem isso, mas respeitar o guarda seria responder-lhe.',
          ],
          [
            'luto por alguém da comunidade',
            'O enterro entra só como comparação, para medir a quietude.',
          ],
          [
            'protesto contra um castigo',
            'O guarda fala de multa, só que a rua já estava muda antes disso.',
          ],
          [
            'acordo com o que foi dito',
            'Às vezes quem cala consente. Ali, calar é negar ao guarda o que ele pede.',
          ],
        ],
      },
      {
        text: [
          '**VOCÊ TAMPOU A CAIXA-D’ÁGUA?**',
          'A dengue chega com febre alta e dor atrás dos olhos. Depois, o corpo não levanta da rede. Em alguns casos, vem a ambulância, e a família fica contando os minutos.',
          'Tampe a caixa. Vire as garrafas. Dez minutos por semana bastam. Sua vizinha já fez a parte dela.',
          '*Bairro da Glória, terra de gente caprichosa*',
          source('Cartaz de campanha escrito para este livro.'),
        ],
        q: 'No cartaz predomina a função apelativa. Para levar o leitor a agir, ele explora principalmente:',
        right: [
          'o medo das consequências da doença',
          'Febre, dor, rede, ambulância: o parágrafo mais longo vai piorando o quadro até a ordem “tampe”.',
        ],
        wrong: [
          [
            'a facilidade das medidas de prevenção',
            'Os “dez minutos” ajudam a convencer, mas ocupam uma frase só.',
          ],
          [
            'o exemplo de moradores que já agiram',
            'A vizinha aparece no fim, de passagem, para dar um empurrão.',
          ],
          [
            'o orgulho de quem mora no bairro',
            'Ele está na assinatura, depois que o apelo já foi feito.',
          ],
          [
            'o dever de cuidar dos mais fracos',
            'A família aparece aflita, e quem corre perigo no cartaz é o próprio leitor.',
          ],
        ],
      },
      {
        q: 'Um tradutor não acha em inglês uma palavra para “cafuné” e põe uma nota no pé da página: “Cafuné: nome dado ao carinho feito com os dedos no cabelo”. Onde está o foco da nota, e qual é a sua função?',
        right: [
          'No código: metalinguística',
          'A língua explica a própria língua, e assim contorna a palavra sem equivalente.',
        ],
        wrong: [
          [
            'Em quem escreve: emotiva',
            'O assunto é um carinho, mas o tradutor não expressa o que ele mesmo sente.',
          ],
          [
            'Na forma da mensagem: poética',
            'Ela aparece em rimas e jogos de palavras; a nota só define.',
          ],
          [
            'No contato com o leitor: fática',
            'Serve para abrir ou testar o contato, como em “está me ouvindo?”.',
          ],
          [
            'Em quem deve agir: apelativa',
            'Procura levar alguém a fazer algo, e a nota não pede nada.',
          ],
        ],
      },
      {
        q: 'O grito de alarme de um macaco não se divide em peças. Já nós, com os mesmos sons, que sozinhos nada dizem, montamos “pata” e “tapa”. Que traço da língua humana o contraste destaca?',
        right: [
          'Dupla articulação',
          'Poucos sons sem sentido se combinam em muitas unidades com sentido.',
        ],
        wrong: [
          [
            'Arbitrariedade',
            'Ela explica por que “pata” não se parece com o pé do bicho, e não de que peças a palavra é feita.',
          ],
          ['Produtividade', 'É criar frases nunca ditas; as duas palavras do exemplo já existiam.'],
          [
            'Transmissão cultural',
            'Trata de aprender a língua com quem nos cria, e o caso não fala de aprendizado.',
          ],
          ['Deslocamento', 'É poder falar do que está longe, como a onça vista em 1980.'],
        ],
      },
    ],
  },
});
