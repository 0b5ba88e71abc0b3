import { heading, match, table, topic } from '#book/write.ts';

export default topic({
  id: 'c12',
  title: 'Arcadismo e Inconfidência',
  skills: ['EM13LP50'],

  reading: [
    'Um juiz de peruca, cercado de processos em Vila Rica, molha a pena e escreve que é um pastor, deitado à sombra, olhando ovelhas. Ele não tem ovelha nenhuma. Está seguindo a moda do século XVIII: o **Arcadismo**.',
    'O nome vem da Arcádia, região da Grécia que os poetas imaginavam como um paraíso de pastores. Cansados do excesso barroco, os árcades queriam **clareza, simplicidade e equilíbrio**. Imitavam os clássicos, citavam deuses gregos e romanos e confiavam na razão, como ensinava o **Iluminismo**. O elogio da vida no campo é o **bucolismo**; assinar com nome de pastor, um **pseudônimo**, fazia parte do **fingimento poético**.',
    table(
      ['Lema', 'O que quer dizer'],
      ['*Fugere urbem*', '“Fugir da cidade”: deixar a agitação.'],
      ['*Locus amoenus*', '“Lugar ameno”: sombra, brisa e riacho.'],
      ['*Aurea mediocritas*', '“Meio-termo de ouro”: nem luxo nem miséria.'],
      ['*Carpe diem*', '“Colha o dia”: aproveitar o presente.'],
      ['*Inutilia truncat*', '“Corta o inútil”: escrever sem enfeite.'],
    ),

    heading('Pastores entre pedras'),
    '**Cláudio Manuel da Costa**, o Glauceste Satúrnio, publicou suas *Obras* em 1768, marco do Arcadismo no Brasil. Aprendera em Portugal a cantar prados macios, mas via da janela penhascos e rios turvos de mineração. Essa tensão entre o modelo europeu e a paisagem mineira dá força aos seus sonetos.',
    '**Tomás Antônio Gonzaga**, o Dirceu, dedicou à jovem Maria Doroteia as liras de *Marília de Dirceu*. Na primeira parte, o pastor exibe seu rebanho e planeja um casamento sossegado. Na segunda, escrita na prisão, entram a saudade, a injustiça e a cela. A ele se atribuem também as *Cartas chilenas*, sátira a um governador de Minas. Da mesma época são os poemas épicos *O Uraguai*, de **Basílio da Gama**, e *Caramuru*, de **Santa Rita Durão**.',

    heading('Da poesia à conspiração'),
    'O ouro diminuía, mas Portugal continuava exigindo o **quinto**, a sua parte do metal, recolhida nas **casas de fundição**. Para completar a cota atrasada, ameaçava com a **derrama**, cobrança forçada sobre a população. Poetas, padres, militares e proprietários endividados, animados pelas ideias iluministas e pela independência dos Estados Unidos, planejaram uma república em Minas. Não chegaram a acordo sobre acabar com a escravidão.',
    'Era a **Inconfidência Mineira**, de 1789. Uma **delação** a desfez antes de começar, e veio a **devassa**, a investigação. Cláudio foi achado morto na prisão, em circunstâncias até hoje discutidas. **Alvarenga Peixoto**, também poeta, foi degredado para Angola; Gonzaga, para Moçambique, onde se casou com outra e morreu. O alferes **Tiradentes** foi o único enforcado, em 1792. Marília ficou no livro.',
  ],

  activities: [
    match('c12', {
      title: 'Latim de todo dia',
      instruction: 'Que lema árcade cada pessoa segue sem saber?',
      pairs: [
        ['“Vou largar a capital.”', 'Fugere urbem'],
        ['“Que sombra boa, a deste igarapé!”', 'Locus amoenus'],
        ['“Tendo o bastante, está bom.”', 'Aurea mediocritas'],
        ['“Dance hoje, que a festa acaba.”', 'Carpe diem'],
        ['“Diga logo, sem floreio.”', 'Inutilia truncat'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Descreva o seu lugar ameno em cinco linhas, com plantas, bichos e águas do Acre. Assine com um pseudônimo.',
      hint: 'Troque cada peça do cenário europeu por uma daqui: o que faz as vezes do carvalho, da ovelha, da fonte? Depois decida se os carapanãs entram. Essa era, no fundo, a dúvida de Cláudio.',
    },
    {
      ask: 'Quem vive do trabalho no campo escreveria sobre ele como os árcades? Explique com um exemplo.',
      hint: 'Faça duas listas: o que o pastor dos poemas faz durante o dia e o que faz um agricultor que você conhece. Repare no que sumiu da primeira e pergunte quem trabalhava enquanto o poeta descansava.',
    },
  ],

  quiz: {
    id: 'q12',
    key: 'CEADBEACD',
    questions: [
      {
        q: 'Um poeta relê “o áureo, fúlgido e flamante astro do dia”, risca tudo e escreve “o sol”. Que lema árcade ele seguiu?',
        right: [
          'Inutilia truncat',
          'Cortar o enfeite inútil é a resposta árcade ao excesso barroco.',
        ],
        wrong: [
          ['Locus amoenus', 'É o cenário agradável, e não um modo de revisar.'],
          ['Fugere urbem', 'Esse manda trocar a cidade pelo campo.'],
          ['Aurea mediocritas', 'Trata do modo de viver, sem luxo nem miséria.'],
          ['Carpe diem', 'Convida a aproveitar o presente.'],
        ],
      },
      {
        q: '“Não quero o cofre cheio do ricaço, / nem a tigela rasa do mendigo.” Que ideal esses versos, escritos à maneira árcade, defendem?',
        right: [
          'A medida nas posses',
          'É a aurea mediocritas: o bastante, entre a riqueza e a pobreza.',
        ],
        wrong: [
          ['A liberdade da pátria', 'O desejo expresso é pessoal, e não político.'],
          ['O culto dos antigos', 'Nenhum deus ou autor clássico aparece.'],
          ['A fuga para o campo', 'Não se fala em deixar a cidade.'],
          ['O gozo do momento', 'Falta o aviso de que o tempo passa.'],
        ],
      },
      {
        q: 'Um poeta de Vila Rica enche seus versos de elogios à vida entre rebanhos e pastagens. Como se chama esse traço?',
        right: ['Bucolismo', 'É o elogio do campo, marca dos árcades.'],
        wrong: [
          ['Iluminismo', 'Essa corrente pregava a confiança na razão e animou a Inconfidência.'],
          ['Cultismo', 'É o gosto barroco pelo jogo de palavras.'],
          ['Conceptismo', 'É o estilo barroco de argumentar com engenho.'],
          ['Nativismo', 'Seria a exaltação da terra natal, e esses pastos vêm dos clássicos.'],
        ],
      },
      {
        q: 'Nas Cartas chilenas, um poeta finge falar do Chile e descreve um governante vaidoso e injusto, que os leitores de Minas logo reconhecem. O que ele faz?',
        right: [
          'Ridiculariza uma autoridade local',
          'O disfarce estrangeiro protege a sátira ao governador de Minas.',
        ],
        wrong: [
          ['Idealiza a vida dos pastores', 'Isso é o bucolismo, e aqui o assunto é o governo.'],
          ['Retrata um país que visitou', 'O Chile é só uma máscara para Minas.'],
          ['Confessa um amor impossível', 'O amor é assunto das liras, e não das cartas.'],
          ['Celebra um herói do passado', 'Isso é próprio do poema épico.'],
        ],
      },
      {
        q: 'Nem toda a poesia do século XVIII é de pastores: há também poemas épicos. Quem escreveu O Uraguai?',
        right: ['Basílio da Gama', 'O Uraguai é o seu poema mais conhecido.'],
        wrong: [
          [
            'Cláudio Manuel da Costa',
            'É lembrado pelos sonetos, divididos entre os prados europeus e os penhascos de Minas.',
          ],
          ['Alvarenga Peixoto', 'Foi poeta e inconfidente, degredado para Angola.'],
          ['Santa Rita Durão', 'Escreveu o outro épico da época, Caramuru.'],
          ['Tomás Antônio Gonzaga', 'Sua marca são as liras dirigidas a Marília.'],
        ],
      },
      {
        q: 'Em Vila Rica, em 1789, um conspirador cochicha: “E se um dos nossos contar o plano ao governador?” De que ele tem medo?',
        right: ['Da delação', 'Foi uma denúncia assim que desfez o levante antes de começar.'],
        wrong: [
          ['Da derrama', 'Essa era a cobrança forçada do ouro atrasado.'],
          ['Do quinto', 'O quinto era a parte regular da Coroa.'],
          ['Da devassa', 'É a investigação, que só viria depois de alguém falar.'],
          ['Do degredo', 'Era a pena de expulsão, aplicada no fim do processo.'],
        ],
      },
      {
        q: 'Um leitor passa da primeira para a segunda parte de Marília de Dirceu. Que mudança de tom ele encontra?',
        right: ['Da confiança para a queixa', 'Os planos do noivo dão lugar à dor do preso.'],
        wrong: [
          ['Da saudade para a festa', 'A saudade chega depois, com a prisão.'],
          ['Do deboche para a devoção', 'Esse contraste lembra as vertentes de Gregório de Matos.'],
          ['Da guerra para o sossego', 'O livro começa no sossego e não narra batalhas.'],
          ['Da culpa para o alívio', 'Dirceu não começa arrependido nem termina aliviado.'],
        ],
      },
      {
        q: 'Qual destes versos, inventados por nós, caberia num poema épico como Caramuru?',
        right: [
          '“Canto as armas e o chefe destemido”',
          'A epopeia anuncia feitos de guerra e um herói.',
        ],
        wrong: [
          [
            '“Tenho um rebanho, e a sombra nos espera”',
            'O pastor que exibe seus bens lembra a primeira parte das liras de Gonzaga.',
          ],
          [
            '“Governa a vila um tolo de casaca”',
            'O deboche político combina com as Cartas chilenas.',
          ],
          ['“Pequei, meu Deus, e tremo do castigo”', 'A culpa religiosa é tema barroco.'],
          [
            '“Nesta masmorra, escrevo o nome teu”',
            'A cela pertence à segunda parte de Marília de Dirceu.',
          ],
        ],
      },
      {
        q: 'A devassa deu destinos diferentes aos inconfidentes. Como terminou a vida de Cláudio Manuel da Costa?',
        right: ['Achado morto na prisão', 'As circunstâncias dessa morte são discutidas até hoje.'],
        wrong: [
          [
            'Degredado em Moçambique',
            'Esse foi o fim de Gonzaga, que lá se casou e não reviu Marília.',
          ],
          ['Enforcado em praça pública', 'Tiradentes foi o único executado.'],
          ['Desterrado em Angola', 'Para lá foi mandado Alvarenga Peixoto.'],
          ['Perdoado pela Coroa', 'Ele morreu antes de haver sentença.'],
        ],
      },
    ],
  },
});
