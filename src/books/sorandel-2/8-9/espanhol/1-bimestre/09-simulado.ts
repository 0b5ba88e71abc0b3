/*
 * Holds a twenty-question multiple-choice exam as plain data, with questions and answers in
 * Portuguese and Spanish samples inside them. Each question has one right answer and four wrong
 * ones, and each answer is a pair: the text of the option, then a note saying why it fits or
 * fails. The right pair sits in a field of its own, so its place in the `questions` data says
 * nothing about a letter; the letters are in `key`. Nothing is computed here, and the import
 * brings in only a type, which leaves no trace at run time.
 */
import type { Quiz } from '#book/write.ts';

/**
 * `key` has twenty letters from A to E, each used four times, matching twenty questions with five
 * answers apiece, so adding or dropping a question means changing both. Notes lean on details of
 * their stem and have to be edited with it. In the question about the headteacher, “responde logo”
 * is what rules out “O silêncio” and “voz firme” is what rules out “O tom de voz”; without those
 * words two wrong answers become defensible. Many notes also refer to their option by a pronoun,
 * such as “Esse” or “Lá”, so a note cannot move to another option unchanged.
 */
export const mockExam: Quiz = {
  id: 'quizT9',
  key: 'ABCDEABBECCDABEDACED',
  questions: [
    {
      q: 'Um cartaz diz: “Espanhol: oficial em 21 países e 4º lugar no mundo”. Pelos dados de 2022, de que classificação é esse lugar?',
      right: ['Total de falantes', 'Somando nativos e não nativos, ele era o quarto.'],
      wrong: [
        ['Falantes nativos', 'Nessa, ficava em segundo, atrás do mandarim.'],
        ['Uso na internet', 'Na rede, era o terceiro.'],
        ['Falantes na América', 'No continente, ele fica bem acima do quarto lugar.'],
        ['Falantes nos Estados Unidos', 'Lá, só o inglês é mais falado.'],
      ],
    },
    {
      q: 'Um povo governou a Península Ibérica por quase três séculos, mas adotou a língua que encontrou ali. Da sua fala germânica ficaram poucas palavras, como “ganso”. Quem eram?',
      right: ['Os visigodos', 'Chegaram no século V e passaram a falar latim.'],
      wrong: [
        ['Os romanos', 'Fizeram o contrário: sua língua tomou o lugar das outras.'],
        ['Os árabes', 'Ficaram quase oito séculos e deixaram milhares de palavras.'],
        ['Os bascos', 'Já estavam lá antes de Roma, e conservam a própria língua.'],
        ['Os criollos', 'Nasceram na América, já falando espanhol.'],
      ],
    },
    {
      q: 'Juan terminou o 7º ano em Cobija, e sua família já tem licença para viver em Rio Branco. Ele não quer repetir nenhuma série. Que acordo do MERCOSUL trata disso?',
      right: ['O de estudos', 'Os anos de escola feitos num país valem no outro.'],
      wrong: [
        ['O de residência', 'Esse permite morar aqui, o que a família já conseguiu.'],
        ['O de comércio', 'Cuida das mercadorias que cruzam a fronteira.'],
        ['O de trânsito', 'Deixa o turista viajar só com a identidade.'],
        ['O de previdência', 'Soma o tempo de trabalho para a aposentadoria.'],
      ],
    },
    {
      q: 'Um aluno recém-chegado responde logo à diretora, com voz firme, mas de cabeça baixa, como aprendeu a fazer diante dos mais velhos. Ela acha que ele esconde algo. O que os dois interpretam de modos diferentes?',
      right: ['O olhar', 'Não encarar é respeito para ele e sinal de mentira para ela.'],
      wrong: [
        ['O silêncio', 'Não houve pausa: ele respondeu logo.'],
        ['A distância', 'Ninguém se aproximou nem recuou.'],
        ['O horário', 'O caso não fala de atraso.'],
        ['O tom de voz', 'A voz saiu firme e não causou a suspeita.'],
      ],
    },
    {
      q: 'Um país escreve na Constituição que dentro dele vivem dezenas de povos, cada um com suas autoridades e sua justiça. Que ideia ele adota?',
      right: [
        'Plurinacionalidade',
        'Um só Estado reconhece várias nações, como fez a Bolívia em 2009.',
      ],
      wrong: [
        ['Sincretismo', 'É a união de crenças, como a que se vê em Oruro.'],
        ['Bilinguismo', 'Trata de dominar duas línguas, e não de governo.'],
        ['Integração regional', 'Ela aproxima países diferentes, como no MERCOSUL.'],
        ['Patrimônio imaterial', 'O nome se dá a saberes, como uma dança ou uma receita.'],
      ],
    },
    {
      q: 'García Márquez, Picasso e Frida Kahlo levaram ao mundo as histórias de suas terras. Uma exposição já visitou o país do escritor e o do pintor. Qual falta?',
      right: ['México', 'É a terra que Frida vestiu e pintou.'],
      wrong: [
        ['Colômbia', 'Foi a primeira parada, a de García Márquez.'],
        ['Espanha', 'Por ela a exposição passou com Picasso.'],
        ['Chile', 'De lá são Neruda e Mistral.'],
        ['Argentina', 'É o país de Borges e de Cortázar.'],
      ],
    },
    {
      q: 'Leia: “No reino de Orvália, onde há três luas, todo jovem ganha um dragão ao fazer doze anos”. A que gênero pertence o trecho?',
      right: ['Fantasia', 'O impossível é a regra de um mundo inventado.'],
      wrong: [
        ['Realismo mágico', 'Nele o prodígio aconteceria numa cidade como a nossa.'],
        ['Ficção científica', 'Nenhuma ciência explica os dragões.'],
        ['Terror', 'Ninguém está apavorado.'],
        ['Realismo', 'Esse só conta o que poderia acontecer.'],
      ],
    },
    {
      q: 'Qual sujeito completa a frase “___ son bonitas y baratas”?',
      right: ['Las flores', 'Os dois adjetivos estão no feminino plural.'],
      wrong: [
        ['Los viajes', 'É masculino: bonitos y baratos.'],
        ['La falda y el gorro', 'Grupo misto pede o masculino plural.'],
        ['La camisa', 'No singular seria “es bonita y barata”.'],
        ['El reloj', 'Pediria “es bonito y barato”.'],
      ],
    },
    {
      q: 'Seu Chico não mora em Brasiléia, mas também lhe basta cruzar uma ponte para vender queijo em Cobija. Onde ele mora?',
      right: ['Epitaciolândia', 'É a outra cidade acreana que fica diante de Cobija.'],
      wrong: [
        ['Assis Brasil', 'A ponte de lá leva ao Peru.'],
        ['Iñapari', 'É peruana, gêmea de Assis Brasil.'],
        ['Cruzeiro do Sul', 'Fica no vale do Juruá, do outro lado do estado.'],
        ['Xapuri', 'Dali não há ponte para outro país.'],
      ],
    },
    {
      q: 'Uma artista pinta canoas que derretem sobre as nuvens, enquanto peixes saem de um relógio. Seguindo um dos pintores que você estudou, ela quer…',
      right: ['dar forma a um sonho', 'Cenas impossíveis assim são o surrealismo de Dalí.'],
      wrong: [
        ['denunciar uma violência', 'Foi o que Picasso fez em Guernica, a partir de um fato real.'],
        ['ensinar a história do país', 'Esse era o projeto dos murais de Rivera.'],
        ['retratar a própria vida', 'Foi o caminho dos autorretratos de Frida Kahlo.'],
        [
          'mostrar vários ângulos',
          'Isso é o cubismo, que desmonta a figura em formas geométricas.',
        ],
      ],
    },
    {
      q: 'No cardápio há “tomate”, “aguacate” e “chocolate”. De quem o espanhol aprendeu essas três palavras?',
      right: ['Dos astecas', 'Elas vêm do náuatle, falado no México.'],
      wrong: [
        ['Dos incas', 'O quéchua deu “papa”.'],
        ['Dos taínos', 'Deles veio “maíz”.'],
        ['Dos árabes', 'Na cozinha, deixaram “arroz” e “aceite”.'],
        ['Dos guaranis', 'A eles se liga “jaguar”.'],
      ],
    },
    {
      q: 'Complete a comparação de idades: “Yo tengo trece años y mi hermano tiene ocho. Él es ___ que yo”.',
      right: ['menor', 'Para idade, quer dizer mais novo.'],
      wrong: [
        ['mayor', 'Seria o irmão mais velho.'],
        ['mejor', 'É o comparativo de “bueno”, e não fala de idade.'],
        ['peor', 'Vem de “malo”: quer dizer pior.'],
        ['menos', 'Precisaria de um adjetivo depois: “menos alto”.'],
      ],
    },
    {
      q: 'Em viagem, Rafa agradece com o polegar para cima e percebe que ofendeu o vendedor. Na hora, passa a agradecer como os moradores. Que habilidade usou ao mudar?',
      right: ['Flexibilidade', 'Gestos não são universais, e ele ajustou o seu.'],
      wrong: [
        ['Curiosidade', 'Ele não chegou a perguntar nada.'],
        ['Escuta ativa', 'Não houve fala para ouvir e conferir.'],
        ['Tolerância à incerteza', 'Ele entendeu logo o que houve.'],
        ['Fluência', 'O problema não estava nas palavras.'],
      ],
    },
    {
      q: 'Para Neruda, tudo cabia na poesia: a paixão, a luta, a cebola. Em qual livro você procuraria os versos contra o fascismo numa guerra civil?',
      right: ['España en el corazón', 'Saiu em 1937, durante a guerra espanhola.'],
      wrong: [
        ['Odas elementales', 'Ali estão as coisas simples.'],
        ['Veinte poemas de amor', 'É o livro da paixão juvenil.'],
        ['Confieso que he vivido', 'São memórias, em prosa.'],
        ['Alturas de Macchu Picchu', 'Fala dos trabalhadores incas.'],
      ],
    },
    {
      q: 'Complete a notícia: “La declaración fue ___ por los cuatro presidentes”.',
      right: ['firmada', 'Na passiva, o particípio concorda com o sujeito, “la declaración”.'],
      wrong: [
        ['firmados', 'Os presidentes praticam a ação, e o particípio não concorda com eles.'],
        ['firmado', 'Serviria para “el acuerdo”.'],
        ['firmadas', 'Pede um feminino plural, com “fueron”.'],
        ['firmando', 'O gerúndio mostra a ação em curso: “están firmando”.'],
      ],
    },
    {
      q: 'O filme era curto, mas você detestou cada minuto. Complete com o superlativo que dá a sua opinião: “La película es ___”.',
      right: ['malísima', 'Vem de “mala” e quer dizer péssima.'],
      wrong: [
        ['larguísima', 'Seria um filme muito comprido.'],
        ['riquísima', 'É elogio, e costuma ir para a comida gostosa.'],
        ['buenísima', 'Diria que você achou o filme ótimo.'],
        ['famosísima', 'Fala da fama dele, e não do que você achou.'],
      ],
    },
    {
      q: 'Três mexicanos mostraram que o cinema latino-americano disputa os maiores prêmios. Qual deles venceu com uma história do próprio país, falada em espanhol e em mixteco?',
      right: ['Alfonso Cuarón', 'O filme é Roma, de 2018.'],
      wrong: [
        ['Guillermo del Toro', 'Ganhou com A forma da água, em inglês.'],
        ['Alejandro Iñárritu', 'Seus Oscars de direção vieram por Birdman e O regresso.'],
        ['Luis Buñuel', 'Filmou no México, mas nasceu na Espanha e é de outra época.'],
        ['Pedro Almodóvar', 'Não faz parte do trio: é espanhol.'],
      ],
    },
    {
      q: 'Uma caminhoneira brasileira já usou o espanhol na Bolívia, no Peru e na Argentina. Agora vai a um vizinho em que a língua oficial é o inglês. Qual?',
      right: [
        'Guiana',
        'É um dos três vizinhos não hispânicos; com os outros sete, o espanhol resolve.',
      ],
      wrong: [
        ['Suriname', 'Lá a língua oficial é o neerlandês.'],
        ['Venezuela', 'É um dos sete hispânicos.'],
        ['Paraguai', 'Fala espanhol e guarani.'],
        ['Panamá', 'Fala espanhol e nem é nosso vizinho.'],
      ],
    },
    {
      q: 'Numa história, Beto vive sonhando com façanhas, e a amiga que o acompanha só pensa no almoço e nas contas. Que recurso de Dom Quixote essa dupla repete?',
      right: ['Contraste', 'Um realça o outro por ser o seu oposto, como o cavaleiro e Sancho.'],
      wrong: [
        ['Paródia', 'Seria imitar um tipo de livro para rir dele.'],
        ['Metaficção', 'Aconteceria se os dois comentassem o livro em que aparecem.'],
        ['Narrador duvidoso', 'Nada indica que quem conta esteja inseguro.'],
        ['Herói complexo', 'Nele os opostos ficam dentro de uma pessoa só.'],
      ],
    },
    {
      q: 'Numa loja de Cobija, você pede “una falda ancha y morada”. Que saia a vendedora traz?',
      right: ['Folgada e roxa', '“Ancha” é larga, folgada, e “morada” é roxa.'],
      wrong: [
        ['Comprida e vermelha', 'Essa seria “larga y roja”.'],
        ['Comprida e roxa', 'A cor está certa, mas comprida é “larga”.'],
        ['Folgada e vermelha', 'O corte está certo, mas vermelha é “roja”.'],
        ['Curta e cor-de-rosa', 'Você teria pedido “corta y rosada”.'],
      ],
    },
  ],
};
