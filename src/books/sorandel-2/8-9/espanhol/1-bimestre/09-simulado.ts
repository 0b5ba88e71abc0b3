import type { Quiz } from '#book/write.ts';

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
      q: 'Em 1492, dois fatos prepararam a expansão do espanhol: um lhe deu regras escritas, e o outro, um continente. A quem se deve o primeiro?',
      right: ['A Nebrija', 'Ele publicou a primeira gramática do castelhano.'],
      wrong: [
        ['A Colombo', 'Dele é o segundo fato, a viagem.'],
        ['A Cervantes', 'O autor do Quixote ainda não tinha nascido.'],
        ['À Real Academia', 'Ela só foi criada em 1713.'],
        ['Aos visigodos', 'Governaram séculos antes, e escreviam em latim.'],
      ],
    },
    {
      q: 'Desde 2024, o Acre é vizinho de um membro pleno do MERCOSUL. Juan, de Cobija, quer se mudar para Rio Branco e abrir uma oficina. Que acordo da região mais lhe interessa?',
      right: ['O de residência', 'Ele permite morar e trabalhar no outro país.'],
      wrong: [
        ['O de livre comércio', 'Esse cuida de mercadorias que cruzam a fronteira.'],
        ['O de trânsito de turistas', 'Serve para visitar, e Juan quer ficar.'],
        ['O de validade dos estudos', 'Ele não vem para estudar.'],
        ['O de aposentadoria', 'Só importará no fim da carreira.'],
      ],
    },
    {
      q: 'Uma família andina derrama um pouco de bebida no chão antes de beber. O turista vê o gesto, mas não vê o motivo: para ela, a terra é uma mãe viva. No iceberg da cultura, esse motivo é…',
      right: ['uma crença', 'O que se tem por sagrado fica no fundo, escondido.'],
      wrong: [
        ['um ritual', 'O ritual é o gesto, a parte que o turista viu.'],
        ['uma cortesia', 'Regras de boas maneiras ficam na linha da água.'],
        ['uma receita', 'Comida e bebida estão na ponta visível.'],
        ['uma lei', 'Ninguém obriga a família a fazer isso.'],
      ],
    },
    {
      q: 'Em Oruro, um mineiro faz uma oferenda à Pachamama e, no mesmo dia, dança para a Virgem. Que nome tem essa união?',
      right: ['Sincretismo', 'Crenças de origens diferentes convivem numa só prática.'],
      wrong: [
        ['Bilinguismo', 'É o domínio de duas línguas.'],
        ['Plurinacionalidade', 'Trata do reconhecimento de vários povos pelo Estado.'],
        ['Choque cultural', 'Para o mineiro não há estranheza nenhuma.'],
        ['Patrimônio', 'É o título que a festa recebeu, e não o nome da mistura.'],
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
      q: 'Seu Chico mora numa cidade gêmea e usa o espanhol todo dia: basta cruzar a ponte para vender queijo no Peru. Onde ele mora?',
      right: ['Assis Brasil', 'Do outro lado fica Iñapari.'],
      wrong: [
        ['Brasiléia', 'Sua ponte leva à Bolívia.'],
        ['Epitaciolândia', 'Também é vizinha de Cobija, boliviana.'],
        ['Rio Branco', 'A capital não fica na fronteira.'],
        ['Xapuri', 'Dali não há ponte para outro país.'],
      ],
    },
    {
      q: 'Guernica e os murais mexicanos são arte que toma partido. Uma artista pinta a floresta em chamas, com bichos gritando, logo após uma queimada criminosa. Como Picasso em 1937, ela quer…',
      right: ['denunciar uma violência', 'A obra acusa um fato recente e terrível.'],
      wrong: [
        ['ensinar a história do país', 'Esse era o projeto de Rivera.'],
        ['retratar a própria vida', 'Foi o caminho de Frida Kahlo.'],
        ['dar forma a um sonho', 'A queimada foi real; sonhos são matéria de Dalí.'],
        ['valorizar uma tradição', 'O quadro não celebra costume nenhum.'],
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
      q: 'Um aluno escreveu: “Esta película es más mejor que la otra”. O que conserta a comparação?',
      right: ['Tirar uma palavra', 'Sai “más”: “mejor” já é o comparativo de “bueno”.'],
      wrong: [
        ['Trocar “que” por “como”', '“Como” é da igualdade, com “tan”.'],
        ['Pôr o adjetivo no feminino', '“Mejor” serve aos dois gêneros.'],
        ['Trocar “más” por “muy”', '“Muy mejor” também não se diz.'],
        ['Acrescentar um artigo', 'O artigo formaria um superlativo, e o erro continuaria.'],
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
      q: 'Na frase “Los acuerdos fueron firmados por cuatro naciones”, com o que “firmados” concorda?',
      right: [
        'Com o que recebe a ação',
        'Na passiva, o particípio segue o sujeito: “los acuerdos”.',
      ],
      wrong: [
        ['Com quem pratica a ação', '“Naciones” é feminino, e vem depois de “por”.'],
        ['Com o numeral da frase', '“Cuatro” só conta as nações.'],
        ['Com um sujeito oculto', 'O sujeito está escrito no começo.'],
        ['Com nada, pois não varia', 'Ele varia: “el acuerdo fue firmado”.'],
      ],
    },
    {
      q: '“Rico” vira “riquísimo”, e “blanco” vira “blanquísimo”. Para que serve a troca de letras?',
      right: ['Para manter o som', 'Antes de i, o c soaria como s; o qu conserva o som de k.'],
      wrong: [
        ['Para marcar a sílaba forte', 'Disso cuida o acento.'],
        ['Para indicar o gênero', 'O gênero aparece na última letra.'],
        ['Para reforçar o sentido', 'Quem intensifica é a terminação -ísimo.'],
        ['Para lembrar o latim', 'A razão está na pronúncia de hoje.'],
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
      q: 'Dizem que Beto “luta contra moinhos de vento”, como Dom Quixote. O que ele faz?',
      right: [
        'Enfrenta um inimigo que imaginou',
        'O cavaleiro via gigantes onde só havia moinhos.',
      ],
      wrong: [
        ['Desafia alguém muito mais forte', 'Nesse caso o adversário existiria de verdade.'],
        ['Muda de lado conforme o momento', 'Quixote é o contrário: nunca larga seu ideal.'],
        [
          'Insiste num costume ultrapassado',
          'Ele fazia isso, mas a expressão vem do engano com os gigantes.',
        ],
        ['Gasta forças na briga dos outros', 'Não havia briga de ninguém ali.'],
      ],
    },
    {
      q: 'Numa loja de Cobija, você pede “una falda larga y roja”. Que saia a vendedora traz?',
      right: ['Comprida e vermelha', '“Larga” é comprida, e “roja” é vermelha.'],
      wrong: [
        ['Folgada e roxa', 'Essa seria “ancha y morada”.'],
        ['Comprida e roxa', 'O comprimento está certo, mas roxa é “morada”.'],
        ['Folgada e vermelha', 'A cor está certa, mas folgada é “ancha”.'],
        ['Curta e cor-de-rosa', 'Você teria pedido “corta y rosada”.'],
      ],
    },
  ],
};
