/*
 * Assembles the closing review of the two-month unit as a single object passed to `topic` and
 * exported as the default when the module loads. A fictional council agenda introduces five
 * subjects, the trail summarises them in the same order, and matching, a checklist and a final
 * quiz then ask the reader to recall them. The pieces depend on one another through their wording
 * rather than through code: the reading points down to the trail, and quiz explanations lean on
 * details planted in their passages. Changing a fact or a name in one place therefore means
 * looking for its echoes in the others.
 */
import { heading, list, match, source, steps, table, topic } from '#book/write.ts';
import { stepsOf, trail } from './pieces.ts';

/**
 * Each quiz question holds its correct option in `right` and four others in `wrong`, every one a
 * pair of option and explanation, so correctness depends on the key and not on a position. `text`
 * is optional: the questions on the lost vote and on Marshall go without it, and where present it
 * ends with its `source`. Explanations quote the passage closely, so edit both together: one cites
 * the note's second sentence, another counts 1985 − 1881 = 104 years. The 5 to 4 vote likewise
 * fits the nine seats in `curiosities`, and the matching instruction says six people because there
 * are six pairs.
 */
export default topic({
  id: 'revisao',
  title: 'Revisão Geral do Bimestre',
  skills: ['CHSOA2C1', 'CHSOA2C2', 'CHSOA2C4'],

  reading: [
    'Última sessão antes das férias. Godofredo pregou a pauta na porta e ficou olhando para ela. Depois riscou “terça, às dez” e escreveu “sábado, às quatro, na escola do ramal”. A pauta dizia:',
    steps(
      '**A placa.** A avenida leva o nome de um coronel. Três famílias querem contar, na mesma placa, quem morava ali antes dela.',
      '**A idade.** O conselho da juventude vai eleger a presidência. Quem tem doze anos vota?',
      '**A caixa.** A urna do conselho é uma caixa de sapatos. Quem a guarda durante o almoço?',
      '**O ônibus.** A linha do ramal foi criada por lei em fevereiro. Ninguém a viu passar.',
      '**O galpão.** Adamastor voltou ao assunto, como tinha prometido.',
    ),
    source('Pauta escrita para este livro.'),
    'São os cinco tópicos do bimestre, com outra roupa. Antes de abrir a trilha lá embaixo, tente resolver um item com o que você lembra. Revisar é isso. Reler o livro inteiro dá sono e uma falsa impressão de saber.',

    heading('Os itens se esbarram'),
    'Na sessão, nenhum assunto ficou quieto na sua linha. As famílias da placa moram no fim do ramal e dependem do ônibus. O ônibus custa dinheiro, e parte dele está no galpão. E quem perdeu a votação do galpão quis saber, antes de tudo, quem tinha contado os votos. Ligue você também:',
    table(
      ['Quando…', 'Então…'],
      ['A herança pesa demais', 'Uns chegam à mesa cansados'],
      ['Alguém não pode votar', 'Ninguém promete nada a essa pessoa'],
      ['A contagem é escondida', 'O perdedor não aceita perder'],
      ['A lei não sai do papel', 'O voto parece inútil'],
      ['Ninguém pode discordar', 'O erro fica até o fim'],
    ),
    'Cubra a coluna da direita e complete de outro jeito. Há mais de uma boa resposta em cada linha.',

    heading('Três enganos que custam pontos'),
    list(
      'Mulheres: o direito é de **1932**, e a primeira eleição nacional com elas é de **1933**.',
      'Na ditadura, votava-se para alguns cargos. Para **presidente**, o voto direto só voltou em 1989.',
      'Mais votos não garantem a cadeira de vereador. Primeiro se contam os **partidos**.',
    ),
  ],

  activities: [
    trail([
      {
        title: 'Justiça social',
        label: '⚖️',
        text: [
          'Uma **desigualdade histórica** passa de pais para filhos, mesmo quando ninguém mais faz nada de errado. Foi assim com a terra.',
          'Um banco firme tem três pernas: **redistribuição** (bens), **reconhecimento** (respeito) e **representação** (voz).',
          'Rawls pede que se escrevam as regras sem saber quem se vai ser. É o **véu de ignorância**.',
        ],
      },
      {
        title: 'História do voto',
        label: '🗳️',
        text: [
          'A renda abria a porta no Império. A **Lei Saraiva**, de 1881, passou a pedir leitura, e a fila encolheu.',
          'Voltaram ou entraram depois: as mulheres, em 1932; os analfabetos, em 1985; quem tem 16 ou 17 anos, em 1988.',
        ],
      },
      {
        title: 'Eleições',
        label: '🔍',
        text: [
          'A **zerésima** mostra a urna vazia. O **boletim de urna** mostra o que entrou nela. Quem desconfia pode comparar.',
          'Prefeito ganha no **sistema majoritário**. Vereador, no **proporcional**: o **quociente eleitoral** diz quantos votos custa cada cadeira.',
        ],
      },
      {
        title: 'Formal e substancial',
        label: '🛤️',
        text: [
          'A **democracia formal** está nas regras. A **substancial**, no que as pessoas conseguem fazer com elas.',
          'Direitos **civis**, **políticos** e **sociais**: a Inglaterra de Marshall começou pelos primeiros, e o Brasil de José Murilo, pelos últimos.',
        ],
      },
      {
        title: 'Pluralismo',
        label: '💬',
        text: [
          '**Esquerda** e **direita** começaram como cadeiras. Bobbio as separa pela atitude diante da **igualdade**.',
          'A **coalizão** soma votos. A **oposição** confere e guarda outra resposta. Os **direitos da minoria** não vão a votação.',
        ],
      },
    ]),
    match('revisao', {
      title: 'Gritos do fundo do salão',
      instruction: 'Seis pessoas falaram ao mesmo tempo. De que cada uma estava falando?',
      pairs: [
        ['“Mostre a tira com todos os zeros!”', 'Zerésima'],
        ['“Com três de vocês e dois dos nossos, passa!”', 'Coalizão'],
        ['“Troque esta palavra, e eu voto a favor!”', 'Emenda'],
        ['“Derrubaram o nosso muro. Levantem outro!”', 'Reparação'],
        ['“Cada cadeira custou mil votos!”', 'Quociente eleitoral'],
        ['“Decida como se amanhã você pudesse ser eu!”', 'Véu de ignorância'],
      ],
    }),
    stepsOf('revisao', 'Antes da prova', [
      'Expliquei um tópico em voz alta a alguém que não o estudou.',
      'Anotei em que ponto da explicação eu **travei**.',
      'Voltei ao livro só nesse ponto.',
      'Refiz de cabeça a conta das nove cadeiras.',
      'Pus em ordem quatro datas do voto.',
      'Defendi, por um minuto, uma posição que não é a minha.',
    ]),
  ],

  questions: [
    {
      ask: 'Escolha um item da pauta de sábado e escreva a decisão da Câmara em três linhas. Quem vai reclamar, e com que razão?',
      hint: 'Se o item fosse “o sino da igreja às cinco da manhã”, a decisão poderia mudar a hora no domingo. Reclamariam o padeiro, que acorda com ele, e a avó que gosta de ouvi-lo. Uma boa decisão sabe o nome de quem ficou contrariado.',
    },
    {
      ask: 'Que ideia deste bimestre você explicaria a uma criança de oito anos? Use um objeto da cozinha.',
      hint: 'Para explicar os juros, alguém usou um pote de biscoitos: pegue um hoje e devolva dois no sábado. O objeto precisa fazer o mesmo movimento da ideia. Experimente três antes de escolher, e veja qual deles a criança poderia segurar.',
    },
  ],

  curiosities: [
    'Pela Constituição, um município de até 15 mil habitantes pode ter no máximo nove vereadores. Três Porteiras usou todos.',
    'As sessões da Câmara Municipal são públicas. Você pode entrar, sentar-se e ouvir, sem ter título de eleitor. 🪑',
  ],

  quiz: {
    id: 'qz_final',
    questions: [
      {
        text: [
          'Meu avô tinha nove anos quando começou a carregar sal no porto, e a coluna dele entortou. Meu pai deixou a escola para carregar no lugar dele, e a coluna entortou. A terra que temos é boa. Eu me formei com caderno fiado e paguei a conta no primeiro salário. Ontem meu filho levantou do chão a mochila, e eu gritei. Ele se assustou. Era só uma mochila.',
          source('Depoimento escrito para este livro.'),
        ],
        q: 'Nessa família, a desvantagem passou de uma geração a outra pelo caminho',
        right: [
          'da saúde',
          'Duas colunas tortas, e um grito por causa de uma mochila. O peso chegou até ali.',
        ],
        wrong: [
          ['da terra', 'Terra eles têm, e boa.'],
          ['da escola', 'O pai a deixou por causa do sal. O filho dele se formou.'],
          ['da dívida', 'A do caderno durou até o primeiro salário.'],
          ['do nome', 'O depoimento não diz como a família era vista.'],
        ],
      },
      {
        text: [
          'Senhor prefeito, usamos a avenida todos os dias, e ela é boa. Tem o nome da nossa parteira, escrito certo. Dois de nós se sentam no conselho de obras, e um até fala. Em 1974 havia ali onze casas. Saímos numa manhã, com as galinhas no colo. Guardamos os recibos do tijolo. Não queremos a avenida de volta. Onze é um número pequeno e cabe em qualquer rua nova.',
          source('Abaixo-assinado inventado para este livro.'),
        ],
        q: 'O que os moradores pedem à prefeitura é',
        right: [
          'reparação',
          'O dano tem data, número e recibo. Eles querem de volta o que perderam: onze casas.',
        ],
        wrong: [
          [
            'redistribuição',
            'Casa é um bem, e por isso a resposta tenta. O pedido, porém, nasce de um dano conhecido.',
          ],
          ['reconhecimento', 'A placa com o nome da parteira já o trouxe.'],
          ['representação', 'Eles têm duas cadeiras no conselho.'],
          ['ação afirmativa', 'Não se pede apoio extra numa disputa por vagas.'],
        ],
      },
      {
        text: [
          'Vossa mercê pergunta em quem votei para deputado. Em ninguém. Votei no boticário, que tem três casas e um cavalo de sela. Foi na igreja, com tanta vela que pingou cera no meu chapéu, e um menino segurava o saco das esmolas. Escrevi o nome com a minha letra, que é feia. Na quinta-feira o boticário viaja, e lá escolhe ele. Pedi que se lembrasse da nossa ponte. Ficou de se lembrar do cavalo.',
          source('Carta escrita para este livro.'),
        ],
        q: 'Essa carta descreve uma eleição',
        right: [
          'em degraus',
          'O povo escolhe o boticário, e o boticário escolhe o deputado. É o voto indireto do Império.',
        ],
        wrong: [
          ['por sorteio', 'Há cera e um menino com um saco, como na colônia. Mas ali só se reza.'],
          ['por cédula do partido', 'O papel foi escrito por quem votou.'],
          ['por cédula única', 'Nela viriam impressos os nomes de todos os candidatos.'],
          ['por aclamação', 'Ninguém gritou um nome. Cada um entregou o seu, escrito.'],
        ],
      },
      {
        q: 'Que grupo perdeu o voto no fim do Império e só o recuperou mais de cem anos depois?',
        right: ['Os analfabetos', 'De 1881 a 1985: 104 anos do lado de fora.'],
        wrong: [
          ['As mulheres', 'Elas não perderam o voto em 1881, porque ainda não o tinham.'],
          ['Os mendigos', 'Foram barrados em 1891, já na República.'],
          ['Os soldados rasos', 'A Constituição que os excluiu é de 1891.'],
          ['Os frades', 'Também saíram na República, e voltaram bem antes disso.'],
        ],
      },
      {
        text: [
          '— Cadê o papelzinho que a moça da mesa lhe deu?',
          '— O comprido, cheio de números? Está na porta da escola.',
          '— Esse é de todo mundo. O seu.',
          '— Pus no bolso da calça.',
          '— Da que está na bacia?',
          '— Era importante? Em quem eu votei não estava escrito.',
          '— Estava escrito que você foi. E agora, com que cara você pede o passaporte?',
          source('Conversa escrita para este livro.'),
        ],
        q: 'O papel que foi parar na bacia é',
        right: ['o comprovante', 'Ele diz que a pessoa compareceu, e nada sobre a escolha dela.'],
        wrong: [
          ['o boletim de urna', 'É o comprido, que ficou na porta da escola.'],
          ['a zerésima', 'Ela sai antes do primeiro voto, para os fiscais verem.'],
          ['o título de eleitor', 'Ele diz onde se vota. Não prova que a pessoa foi.'],
          ['a cédula de votação', 'Na cédula estaria a escolha, e ela iria para a urna.'],
        ],
      },
      {
        text: [
          'A cooperativa votou no primeiro domingo de maio, como faz desde a fundação. Duas chapas, uma barulhenta. A urna tinha sumido, e usamos o aquário da escola, sem o peixe. Papel azul para uma chapa, amarelo para a outra. Ildefonso contou em voz alta, com um adversário soprando em cada orelha: trinta e um a vinte e oito. Na segunda-feira, o novo presidente deu bom-dia a trinta pessoas.',
          source('Relato escrito para este livro.'),
        ],
        q: 'A regra que essa eleição deixou de cumprir foi',
        right: [
          'o sigilo do voto',
          'Papel colorido em caixa de vidro: o presidente soube a quem negar o bom-dia.',
        ],
        wrong: [
          ['a data marcada', 'O primeiro domingo de maio vale desde a fundação.'],
          ['a contagem à vista', 'Foi em voz alta, com um adversário em cada orelha.'],
          ['a liberdade de concorrer', 'Eram duas chapas, e uma delas fazia barulho.'],
          ['o peso igual dos votos', 'Azul ou amarelo, cada papel contou como um.'],
        ],
      },
      {
        text: [
          'Saturnino tinha direito a desconto na conta de luz havia seis anos. Houve passeata para que a lei saísse, e ela saiu. A companhia mandou a todos uma carta com três anexos, e a dele forrava a gaveta dos talheres. Numa tarde de chuva, a moto da moça que lê os relógios morreu diante do portão. Ele lhe ofereceu café. Ela foi buscar a colher. “Seu Saturnino, o senhor já leu a sua gaveta?”',
          source('Crônica escrita para este livro.'),
        ],
        q: 'O direito de Saturnino só passou do papel à vida por causa',
        right: [
          'de um acaso',
          'Se a moto não morresse ali, a carta continuaria debaixo das colheres.',
        ],
        wrong: [
          ['de uma lei', 'Ela já valia havia seis anos. Era a parte do papel.'],
          ['de um protesto', 'A passeata conseguiu a lei, e ainda faltava o resto.'],
          ['de uma campanha', 'A carta foi enviada a todos e virou forro.'],
          ['de um processo', 'Ninguém foi à Justiça. Foi-se à gaveta.'],
        ],
      },
      {
        q: 'Na classificação de Marshall, pertencem os dois ao grupo dos direitos sociais',
        right: ['a escola e a aposentadoria', 'Os dois servem para viver com dignidade.'],
        wrong: [
          ['a escola e o voto', 'A escola, sim. O voto é um direito político.'],
          ['o voto e a candidatura', 'Andam juntos, no grupo dos políticos.'],
          ['a candidatura e a opinião', 'Uma é direito político; a outra, civil.'],
          ['a opinião e a aposentadoria', 'A aposentadoria, sim. A opinião é um direito civil.'],
        ],
      },
      {
        text: [
          'Faltava um voto para aprovar o mercado, e o Partido da Ponte foi buscá-lo no Poço. Ofereceu a Gilvanete a presidência da Câmara, o conserto da bomba d’água e ajuda na próxima eleição. Ela agradeceu as três coisas e não tirou os olhos da linha quatro do projeto. Godofredo pediu dez minutos. Voltou com uma borracha. O mercado passou por cinco a quatro.',
          source('Notícia inventada para este livro.'),
        ],
        q: 'Gilvanete aceitou entrar na coalizão em troca de',
        right: [
          'uma emenda',
          'A borracha era para a linha quatro. Mudou o projeto, e ela mudou o voto.',
        ],
        wrong: [
          ['um cargo', 'A presidência foi oferecida, e não era nela que Gilvanete estava de olho.'],
          ['uma obra', 'A bomba d’água ficou só na oferta.'],
          ['um apoio', 'A próxima eleição não a tirou da linha quatro.'],
          ['um prazo', 'Os dez minutos foram pedidos por Godofredo, para apagar.'],
        ],
      },
      {
        text: [
          'Colegas, a creche passa, com ou sem nós. O projeto é bom, e a vírgula que faltava Lucrécia já pôs. A conta fecha: eu mesmo refiz. Na terça votaremos contra, de pé e devagar. A Rua do Porto não quer criança chorando na hora da sesta. São duzentas casas, outubro está perto, e gente que dorme mal tem ótima memória.',
          source('Bilhete entre vereadores da oposição, escrito para este livro.'),
        ],
        q: 'Ao votar contra a creche, esses vereadores pretendem',
        right: [
          'ganhar eleitores',
          'Eles acham o projeto bom. O que contam são as casas da Rua do Porto, e os meses até outubro.',
        ],
        wrong: [
          ['corrigir uma conta', 'Ela foi refeita, e estava certa.'],
          ['melhorar o texto', 'A vírgula de Lucrécia já cuidou disso.'],
          ['atrasar a obra', 'Levantar-se devagar rende um minuto. A creche passa do mesmo jeito.'],
          ['defender uma ideia', 'A ideia deles sobre a creche está na segunda frase: é boa.'],
        ],
      },
    ],
  },
});
