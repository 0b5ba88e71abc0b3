import { callout, figure, heading, steps, table, topic } from '#book/write.ts';
import { cases } from './practice.ts';

export default topic({
  id: 't09',
  title: 'Contar com fotografias',
  skills: ['LGGOA3C3', 'LGGOA3C4'],

  reading: [
    'Você volta da casa de farinha com oitenta fotos. Mostra todas, e a turma boceja. Escolhe seis, põe em ordem, e alguém diz: “Parece a minha avó”. As fotos eram as mesmas; agora existe um texto.',
    table(
      ['Gênero', 'O que procura'],
      ['**Ensaio fotográfico**', 'Expressar um olhar pessoal sobre uma ideia.'],
      ['**Fotorreportagem**', 'Informar sobre um acontecimento atual.'],
      ['**Fotodocumentário**', 'Registrar a fundo uma realidade, por meses ou anos.'],
      ['**Foto publicitária**', 'Vender um produto ou serviço.'],
      ['**Álbum de família**', 'Guardar lembranças para os seus.'],
    ),
    'O mineiro Sebastião Salgado (1944–2025) dedicava anos a cada documentário, em preto e branco. *Trabalhadores* mostra o trabalho braçal; *Êxodos*, quem deixa a sua terra; *Gênesis*, a natureza ainda preservada; *Terra*, os camponeses sem terra do Brasil; *Amazônia*, a floresta e seus povos.',
    heading('O que faz de várias fotos um ensaio'),
    'Não há número certo de imagens. O que conta é a **unidade**: algo que costura todas, como a mesma **cor**, a mesma **luz**, o mesmo **ângulo**, o mesmo **lugar** ou o mesmo **personagem**.',
    figure('09-sequencia.svg', {
      alt: 'Três fotos desenhadas: uma casa de farinha vista de longe; uma pessoa mexendo a farinha no forno; uma cuia cheia, de perto.',
      caption:
        'A abertura situa, o desenvolvimento aprofunda, o fechamento deixa a última impressão.',
    }),
    'A ordem pode ser **cronológica**, como acima. Mas há outras: a **circular** termina onde começou; a de **contraste** alterna opostos; o **mosaico** pode ser lido em qualquer direção; a **inversa** vai do fim ao começo.',
    'Varie os planos. O **plano geral** mostra o ambiente; o **plano médio**, a pessoa da cintura para cima, em ação; o **primeiro plano**, o rosto; o **detalhe**, uma coisa pequena. A **vista de cima** revela o desenho do chão.',
    heading('Um projeto na escola'),
    steps(
      '**Pauta**: decidir o assunto e o que dizer sobre ele.',
      '**Lista de fotos**: anotar as imagens que não podem faltar.',
      '**Captação**: sair e fotografar.',
      '**Curadoria**, ou edição: escolher, cortar e ordenar.',
      '**Exposição**: mostrar, com título e legendas.',
    ),
    'Fotografar gente pede ética. Peça o **consentimento** antes, dizendo onde a imagem vai aparecer; para menores, peça também a **autorização do responsável**. Cuide da **privacidade**, como no código do Tema 08: placa, endereço e documento ficam fora do quadro. Seja **fiel à cena** quando o gênero é informativo, e dê o **crédito** a quem fotografou.',
    callout(
      'Sem câmera',
      'Recorte um retângulo num papelão e olhe através dele. Desenhe o que coube. Decidir o que fica de fora já é fotografar.',
    ),
  ],

  activities: [
    cases('genero-foto-t09', {
      title: 'Que trabalho é este?',
      label: 'Caso {n}:',
      miss: 'Não é a classificação mais adequada.',
      options: ['Ensaio fotográfico', 'Fotodocumentário', 'Fotorreportagem', 'Foto publicitária'],
      items: [
        {
          text: 'Oito fotos da alagação de ontem, com legendas que dizem onde, quando e quem.',
          answer: 2,
          why: 'A fotorreportagem cobre o fato enquanto ele é notícia.',
        },
        {
          text: 'Dez redes vazias, em casas diferentes, sob o título “Saudade”.',
          answer: 0,
          why: 'No ensaio, as imagens servem a uma ideia do autor.',
        },
        {
          text: 'Quatro anos acompanhando as famílias que vivem da castanha.',
          answer: 1,
          why: 'O tempo longo e a profundidade marcam o fotodocumentário.',
        },
      ],
    }),
  ],

  questions: [
    {
      title: 'Seis fotos',
      ask: 'Faça a lista de seis fotos para o ensaio “Meu caminho até a escola”. O que dará unidade a elas?',
      hint: 'Anote o plano de cada uma. Decida primeiro a última imagem: fica mais fácil saber por onde começar.',
    },
  ],

  curiosities: [
    'Sebastião Salgado era economista. Descobriu a fotografia já adulto, com a câmera da esposa, Lélia.',
    'Um ensaio pode ter cinco fotos ou cinquenta. A medida é esta: se tirar uma e ninguém sentir falta, ela sobrava.',
    '“Posso fotografar?” custa dois segundos e costuma render um retrato melhor, além de uma história.',
    'A mesma canoa pode estar num ensaio, num documentário e numa reportagem. O que muda o gênero é a finalidade.',
  ],

  quiz: {
    id: 'qt09',
    label: 'Tema 09',
    key: 'EDCBAEDCBA',
    questions: [
      {
        q: 'Um ensaio mostra pessoas diferentes, de dia e de noite, vistas de cima e de baixo, em fotos de todos os tons. Todas esperam a catraia no mesmo barranco. O que dá unidade ao conjunto?',
        right: ['O lugar', 'O barranco é o que se repete de uma foto para outra.'],
        wrong: [
          ['O ângulo', 'A câmera muda de posição.'],
          ['A luz', 'Ela varia do dia para a noite.'],
          ['O personagem', 'Cada foto traz uma pessoa.'],
          ['A cor', 'Não há um tom comum.'],
        ],
      },
      {
        q: 'Ainda na sala, com o assunto já decidido, a equipe anota: “mãos da merendeira, panela no fogo, fila vista de longe”. Que etapa é essa?',
        right: ['Lista de fotos', 'Ela prevê as imagens necessárias antes da saída.'],
        wrong: [
          ['Pauta', 'A pauta é a escolha do assunto, que já foi feita.'],
          ['Captação', 'Ninguém fotografou ainda.'],
          ['Curadoria das fotos', 'Só se seleciona depois de ter as imagens.'],
          ['Exposição', 'Mostrar ao público é o último passo.'],
        ],
      },
      {
        q: 'Na manhã seguinte ao temporal, o jornal da escola publica sete fotos dos estragos, com hora e local. O gênero é:',
        right: ['Fotorreportagem', 'As imagens informam sobre um fato recente.'],
        wrong: [
          ['Fotodocumentário', 'Ele exigiria um acompanhamento demorado.'],
          ['Ensaio fotográfico', 'No ensaio, o olhar pessoal pesaria mais que a notícia.'],
          ['Foto publicitária', 'Nada está à venda.'],
          ['Álbum de família', 'As fotos são para o público, não para os parentes.'],
        ],
      },
      {
        q: 'Um ensaio mostra uma rua na cheia e outra na seca, depois um porto lotado e outro deserto, e segue assim, aos pares. Sua estrutura é:',
        right: ['De contraste', 'O sentido nasce dos opostos que se alternam.'],
        wrong: [
          ['Circular', 'Nela, a última foto devolveria o leitor à primeira.'],
          ['Cronológica', 'As fotos não acompanham a passagem do tempo.'],
          ['Inversa', 'Seria preciso recuar, passo a passo, do fim ao começo.'],
          ['Em mosaico', 'No mosaico, a ordem é livre; aqui cada foto pede o seu par.'],
        ],
      },
      {
        q: 'Uma turma quer registrar, durante um ano, as famílias estrangeiras que passam por Assis Brasil em busca de nova vida. Que obra de Salgado tem o tema mais próximo?',
        right: ['Êxodos', 'Esse documentário acompanha migrantes e refugiados.'],
        wrong: [
          ['Gênesis', 'Seu assunto é a natureza preservada.'],
          ['Trabalhadores', 'Ali o foco é o trabalho braçal.'],
          ['Amazônia', 'O cenário coincide, mas o livro trata da floresta e de seus povos.'],
          ['Terra', 'Ele retrata a luta dos camponeses brasileiros.'],
        ],
      },
      {
        q: 'No desenvolvimento do ensaio, Rita quer o rosto inteiro do pescador, e só ele, no instante em que sorri. Que plano deve usar?',
        right: ['Primeiro plano', 'É o enquadramento que mostra a expressão.'],
        wrong: [
          ['Plano de detalhe', 'Ele isolaria uma coisa pequena, como o anzol ou um olho.'],
          ['Plano geral', 'O sorriso sumiria no ambiente.'],
          ['Plano médio', 'Entrariam também o tronco e os braços.'],
          ['Vista de cima', 'Ela serve para revelar o desenho do chão.'],
        ],
      },
      {
        q: 'Com sessenta fotos sobre a mesa, o grupo tira uma belíssima, porque ela não combina com as outras, e troca duas de lugar. Ele está fazendo a:',
        right: ['Curadoria', 'Selecionar e ordenar é o que constrói o sentido do conjunto.'],
        wrong: [
          ['Captação', 'As fotos já foram tiradas.'],
          ['Pauta', 'O assunto foi definido lá no início.'],
          ['Exposição', 'O público ainda não viu nada.'],
          ['Lista de fotos', 'A lista planeja imagens que ainda não existem.'],
        ],
      },
      {
        q: 'Para a fotorreportagem ficar mais forte, Caio espalha no pátio o lixo que estava na lixeira e fotografa, sem ninguém no quadro. Que cuidado ele feriu?',
        right: ['Fidelidade à cena', 'Um gênero informativo não pode fabricar o fato.'],
        wrong: [
          ['Consentimento', 'Não há pessoa retratada a consultar.'],
          ['Privacidade', 'Nenhum dado pessoal aparece.'],
          ['Crédito ao autor', 'A foto é dele mesmo.'],
          ['Autorização dos pais', 'Ela é exigida quando se retrata um menor.'],
        ],
      },
      {
        q: 'Seu Nonato aceitou posar e sabe onde a foto será exposta. Na parede, atrás dele, dá para ler uma conta com endereço e CPF. Pelo código do Tema 08, o que pede um novo corte?',
        right: ['A privacidade', 'Dados pessoais devem ficar fora do quadro.'],
        wrong: [
          ['O consentimento', 'Ele concordou com o retrato e com o uso.'],
          ['O crédito', 'O nome do fotógrafo vai na legenda, sem mexer na imagem.'],
          ['A fidelidade', 'Nada foi montado na cena.'],
          ['A unidade', 'Ela diz respeito à ligação entre as fotos.'],
        ],
      },
      {
        q: 'No ensaio sobre a feira, a turma quer mostrar de frente, numa foto só, o rosto e os braços da tacacazeira que serve a cuia, sem o resto da rua. Que plano escolhe?',
        right: ['Plano médio', 'Da cintura para cima, cabem a pessoa e a sua ação.'],
        wrong: [
          ['Plano geral', 'Ele traria a rua inteira, e serve melhor à abertura.'],
          ['Primeiro plano', 'Com o rosto enchendo o quadro, os braços ficariam de fora.'],
          ['Plano de detalhe', 'Mostraria a cuia, sem quem a serve.'],
          ['Vista de cima', 'Do alto, não se vê o rosto de frente.'],
        ],
      },
    ],
  },
});
