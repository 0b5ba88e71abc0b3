import { callout, figure, heading, table, topic } from '#book/write.ts';

export default topic({
  id: 't01',
  title: 'Linguagem e comunicação',
  skills: ['EM13LGG101', 'EM13LGG201'],

  reading: [
    'Do barranco, dona Neide balança um pano. O barqueiro apita, aponta a proa para a margem e grita: “Cabe mais uma!”. Um pano, um apito, uma frase: em dez segundos, os dois usaram três jeitos de produzir sentido. Essa capacidade chama-se **linguagem**.',
    'A linguagem **verbal** usa as palavras de uma língua. A **não verbal** usa outros meios: é **visual** nas cores e nos desenhos, **sonora** nos apitos e nas melodias, **corporal** nos gestos e na postura. O texto que combina vários modos, como um cartaz com foto e frase, é **multimodal**.',
    'Cuidado com uma confusão: a **Libras** não é mímica nem português feito com as mãos. É uma língua, com gramática própria, reconhecida por lei em 2002. Cada sinal combina **configuração de mão** (a forma dos dedos), **ponto de articulação** (o lugar), **movimento**, **orientação** da palma e **expressão facial**. Mude um deles e o sentido pode mudar.',
    heading('As duas faces do signo'),
    'Para o linguista Ferdinand de Saussure, o **signo** une um **significante**, a forma sonora que guardamos na mente, a um **significado**, o conceito. A coisa real de que se fala é o **referente**. Quem fala é o **emissor**, e o meio por onde a mensagem passa é o **canal**.',
    figure('01-signo.svg', {
      alt: 'Um círculo dividido: em cima, o desenho de um peixe, o significado; embaixo, os sons da palavra peixe, o significante.',
      caption: 'Duas faces, como as de uma moeda.',
    }),
    'Nada no peixe obriga a chamá-lo assim: na Bolívia, ele é *pez*. O signo é uma convenção. E cada língua **recorta o mundo** a seu modo: *cafuné* cabe numa palavra nossa, mas pede uma frase em inglês.',
    'Os animais também se comunicam, em geral com poucos sinais. A língua humana reúne a **arbitrariedade** (a palavra não se parece com a coisa), a **produtividade** (criamos frases inéditas), o **deslocamento** (falamos do que está longe no tempo e no espaço), a **transmissão cultural** (aprendemos a língua de quem nos cria) e a **dupla articulação** (sons sem sentido formam unidades com sentido).',
    heading('Para que falamos'),
    table(
      ['Função', 'O foco está…'],
      ['**Referencial**', 'nos fatos: *O rio subiu um metro.*'],
      ['**Emotiva**', 'em quem fala: *Ai, que medo!*'],
      ['**Apelativa**', 'em quem deve agir: *Saia de casa já.*'],
      ['**Poética**', 'na forma da mensagem: *Rio que ri, rio que rói.*'],
      ['**Fática**', 'no contato: *Alô, está ouvindo?*'],
      ['**Metalinguística**', 'no próprio código: *Repiquete quer dizer subida repentina do rio.*'],
    ),
    'Falar também mostra de que turma somos. A **gíria** é a palavra informal que marca o pertencimento a um grupo; o **jargão** é o vocabulário de uma profissão; o **regionalismo**, o de um lugar. O **arcaísmo** caiu em desuso, e o **estrangeirismo** veio de outra língua. O que une uns pode excluir outros: quem não entende o contrato tem menos **poder** do que quem o escreveu.',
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
    'Há contas de colar feitas de concha com mais de 70 mil anos. Muito antes da escrita, a gente já usava símbolos.',
    '“Emoji” vem do japonês: “e” é imagem e “moji” é caractere. A semelhança com “emoção” é pura coincidência. 😮',
    'Quatro perguntas abrem qualquer texto: quem fala, para quem, onde e com que objetivo?',
  ],

  quiz: {
    id: 'q01',
    label: 'Tópico 01',
    key: 'ABCDECAEDB',
    questions: [
      {
        q: 'Num jogo, o árbitro apita duas vezes. Um zagueiro, que está de costas e não o vê, entende que a partida parou. Por qual linguagem a mensagem chegou a ele?',
        right: ['Sonora', 'Bastou um som, com sentido combinado entre os jogadores.'],
        wrong: [
          ['Verbal', 'A linguagem verbal depende de palavras, e o apito não tem nenhuma.'],
          ['Visual', 'De costas, ele não viu cartão nem bandeira.'],
          ['Corporal', 'Um gesto do árbitro teria passado despercebido.'],
          ['Multimodal', 'Para isso, dois modos ou mais precisariam chegar juntos.'],
        ],
      },
      {
        q: 'Os amigos de Ruan inventaram de chamar toda coisa boa de “tucunaré”. Ninguém mais na cidade fala assim, e o novato que adota a palavra vira parte da turma. Esse uso é um caso de:',
        right: ['Gíria', 'É informal e serve de senha para pertencer ao grupo.'],
        wrong: [
          ['Jargão', 'O jargão pertence a uma profissão, e não a uma roda de amigos.'],
          ['Regionalismo', 'O sentido novo teria de ser comum na região.'],
          ['Arcaísmo', 'Arcaica é a palavra que saiu de uso, e esse sentido acaba de nascer.'],
          ['Estrangeirismo', 'Os amigos não foram buscar nada fora do português.'],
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
        q: 'Um agricultor ouve do advogado que “o feito foi extinto sem resolução de mérito” e sai sem saber se perdeu a terra. O que o excluiu da conversa?',
        right: [
          'Um jargão',
          'Sem explicação, o vocabulário da profissão deixa o poder com quem o domina.',
        ],
        wrong: [
          ['Uma gíria', 'Gírias são informais, ao contrário dessa frase.'],
          ['Um regionalismo', 'Advogados do país inteiro falam assim.'],
          [
            'Um estrangeirismo',
            'Estrangeirismo vem de outra língua, e a frase, embora difícil, é toda em português.',
          ],
          ['Um arcaísmo', 'A expressão está em pleno uso nos tribunais.'],
        ],
      },
      {
        q: 'De manhã, Ana diz “o cachorro fugiu”, falando do seu vira-lata. À tarde, repete a frase em voz alta, agora sobre o animal do vizinho. O que mudou na palavra “cachorro”?',
        right: ['O referente', 'O signo é o mesmo, mas aponta para outro bicho de carne e osso.'],
        wrong: [
          ['O significante', 'É a forma sonora, que só mudaria se ela dissesse “cão” ou “perro”.'],
          ['O significado', 'É o conceito de cachorro, que vale para os dois animais.'],
          ['O canal', 'É o meio por onde a mensagem passa: a voz, nas duas vezes.'],
          ['O emissor', 'Emissor é quem fala, e foi sempre Ana.'],
        ],
      },
      {
        q: 'Bia escreve ao irmão: “Vou levar 🍌 para a merenda”. O que o emoji faz nessa mensagem?',
        right: ['Substitui uma palavra', 'Sem o desenho, não saberíamos o que ela vai levar.'],
        wrong: [
          [
            'Reforça o que foi escrito',
            'Para ser reforçada, a palavra “banana” teria de estar na frase.',
          ],
          ['Suaviza uma cobrança', 'Bia está avisando, sem cobrar nada.'],
          ['Inverte o sentido da frase', 'Não há ironia: ela vai mesmo levar a fruta.'],
          ['Indica o humor de quem fala', 'Esse costuma ser o serviço das carinhas.'],
        ],
      },
      {
        q: 'Num grupo, vale o costume de “quem cala consente”. A presidente propõe mudar o dia da feira, e ninguém abre a boca. Ali, o silêncio é signo de:',
        right: ['Acordo', 'A convenção daquele grupo transforma o silêncio em “sim”.'],
        wrong: [
          ['Respeito', 'É o sentido de calar enquanto um mais velho conta uma história.'],
          ['Luto', 'O minuto de silêncio lembra quem morreu, o que não vem ao caso.'],
          ['Protesto', 'Em outro grupo poderia ser, mas o costume desse diz o contrário.'],
          ['Segredo', 'A proposta é pública, e nada está sendo escondido.'],
        ],
      },
      {
        q: 'Uma campanha de saúde espalha cartazes: “Tampe a caixa-d’água. Vire as garrafas. Chame o vizinho”. Qual função da linguagem predomina?',
        right: ['Apelativa', 'Os imperativos procuram fazer o leitor agir.'],
        wrong: [
          ['Referencial', 'Predominaria num boletim com o número de casos de dengue.'],
          ['Emotiva', 'O cartaz não conta o que seu autor sente.'],
          ['Fática', 'Essa testa o contato, como um “alô”.'],
          [
            'Metalinguística',
            'Seria a função de um cartaz que explicasse o que quer dizer “criadouro”.',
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
        q: 'O grito de alarme de um macaco não se divide em peças. Já nós, com os mesmos quatro sons, que sozinhos nada dizem, montamos “pato”, “topa” e “apto”. Que traço da língua humana o contraste destaca?',
        right: [
          'Dupla articulação',
          'Poucos sons sem sentido se combinam em muitas unidades com sentido.',
        ],
        wrong: [
          [
            'Arbitrariedade',
            'Ela explica por que “pato” não se parece com a ave, e não de que peças a palavra é feita.',
          ],
          ['Produtividade', 'É criar frases nunca ditas; as três palavras do exemplo já existiam.'],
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
