/*
 * Builds and default-exports a lesson on point of view in accounts of Brazil: who tells, and from
 * where. A bus-stop joke leads to a poem, the poem gives the following paragraph its example of
 * anaphora, and the later sections move from the ship's deck to the beach and then to Indigenous
 * authorship. The activity applies the same question to an invented bronze plaque, whose marked
 * words open short notes. The first open question then asks for that plaque to be rewritten, so it
 * depends on the activity having been done first. The source line keeps the poem's authorship
 * explicit, and the later "nós" speaks from the same non-Indigenous position.
 */
import { heading, list, markedText, source, topic, verse } from '#book/write.ts';

/**
 * The paragraph after the poem counts its lines: seven occurrences of "Antes", for sail, map,
 * clock, astonishment, cross, coin and the written "descobri". Adding or removing one makes that
 * sentence false, and the seventh must stay the beach scene it refers to. In markedText, a mark
 * holds the words of the sentence, a bar, then a key into notes. The two halves may differ:
 * "alguns índios" uses the key alguns, so rewording the sentence leaves its note attached, while
 * renaming a key needs both places changed. The note for desabitado points to the following line,
 * where the fish appears, so those strings cannot swap.
 */
export default topic({
  id: 'c20',
  title: 'Quem conta o Brasil',

  reading: [
    '“Próxima parada, Descobrimento!”, anunciou Tadeu, em Salvador. Do último banco, dona Petrônia quis saber: “E quem foi que perdeu?”',
    'Ele mandou o caso ao pessoal do slam, por mensagem de voz. Adélia parou as agulhas, e nem era um poema. No mês seguinte, já era:',
    verse(
      'Antes da tua vela, já ventava.',
      'Antes do teu mapa havia caminho',
      'e crianças que iam por ele, sem mapa.',
      'Antes do teu relógio já era tarde,',
      'e uma avó chamava para o banho.',
      '',
      'Antes do teu espanto havia nomes',
      'para a fruta, a febre, o vizinho,',
      'o peixe que só passa em agosto.',
      'Nenhum deles era “novo”.',
      '',
      'Antes da tua cruz havia o que pedir.',
      'Antes da tua moeda havia o que dar.',
      'Antes de escreveres “descobri”,',
      'alguém na praia apontou a tua vela',
      'e disse, baixinho, a mesma palavra.',
      '',
      'Depois da tua vela, contaram-se.',
      'Faltava gente.',
    ),
    source(
      'Poema escrito para este livro, por quem não é indígena. Quem quiser ouvir vozes indígenas, leia Eliane Potiguara, Márcia Wayna Kambeba e Davi Kopenawa.',
    ),
    'Sete vezes, “antes”. Repetir o começo dos versos é fazer uma **anáfora**. Você conhece outra, a que retoma uma palavra para ligar as frases; esta retoma para insistir. Cada “antes” traz uma prova, e no sétimo já ninguém consegue ver a praia vazia.',

    heading('Do convés e da praia'),
    'Quem escreve “descobrimos” está no barco. Esse é o **olhar colonizador**: para ele, a terra começa quando ele chega. A **perspectiva decolonial** pergunta o que se via da areia. Ela não troca o herói pelo vilão para deixar o resto igual. Quer saber quem conta, e com que palavras.',

    heading('A caneta muda de mão'),
    list(
      'Em 1881, Machado a entregou a um morto. Brás Cubas, que você já conhece, conta a vida de um rico e, sem querer, o acusa.',
      'Entre 1902, ano de *Os sertões*, e 1922, o da Semana de Arte Moderna, autores muito diferentes levaram aos livros o sertão, o subúrbio e a fala da rua, às vezes ainda de casaca. Não formaram escola nem assinaram manifesto. **Pré-Modernismo** é o nome de uma passagem, e foi dado depois.',
      'Em 2010 saiu na França, e em 2015 no Brasil, *A queda do céu*. Quem fala é Davi Kopenawa, xamã yanomami; o antropólogo Bruce Albert gravou e escreveu com ele. É **autoria indígena**: quem era retratado agora retrata.',
    ),
    'O retrato somos nós, os não indígenas. Kopenawa nos chama de “povo da mercadoria”, gente apaixonada por coisas, que as tranca e pensa nelas até dormindo. As coisas duram mais do que o dono, diz ele. Então, para que juntá-las? Entre os Yanomami, um objeto bom se dá a quem o pede, e segue de mão em mão. De quem morre, o que se lembra é a generosidade.',
    'Saber de quem é a mão ajuda a ler. Às vezes, uma linha sobre a vida de quem escreveu acende o texto inteiro. Ler, ela não lê por você.',
  ],

  activities: [
    markedText('c20', {
      title: 'Uma placa de bronze',
      instruction: 'A placa e a cidade são inventadas. Toque nos trechos marcados.',
      text: [
        '“Em 1848, o [[bravo|bravo]] capitão Aldo Pimentel [[descobriu|descobriu]] este vale, até então [[desabitado|desabitado]].',
        'Foi recebido com peixe e beiju por [[alguns índios|alguns]], que lhe [[ensinaram o caminho|caminho]].',
        'Aqui [[nasceu|nasceu]] a nossa cidade.”',
      ],
      notes: {
        bravo:
          '**Quem elogia?** A placa foi paga pela família Pimentel. O adjetivo veio incluído no preço.',
        descobriu: '**De onde se olha?** Do cavalo do capitão. Do vale, ele é que foi descoberto.',
        desabitado: '**Leia a linha seguinte.** Alguém assou o peixe.',
        alguns:
          '**Sem nome e sem povo.** Do capitão se sabe até o sobrenome. De quem deu o almoço, nem quantos eram.',
        caminho: '**Já havia caminho.** Quem o fez, e para ir aonde?',
        nasceu: '**Um começo escolhido.** Tudo o que houve antes de 1848 virou véspera.',
      },
    }),
  ],

  questions: [
    {
      ask: 'Refaça a placa em quatro linhas, contada por quem assou o peixe.',
      hint: 'Num museu, a ficha de um navio dizia: “Atravessou o oceano em 1790”. Uma visitante escreveu embaixo: “Com que remos? Com que braços?”. Dê à sua testemunha uma preocupação daquele dia: o fogo, a chuva, um filho. O capitão pode aparecer só na terceira linha, e com fome.',
    },
    {
      ask: 'Escolha um objeto que já passou por várias mãos. Conte a viagem dele e diga o que ganhou em cada parada.',
      hint: 'Um vestido de noiva casou três primas e uma vizinha. Na segunda, ganhou mangas; na quarta, uma mancha de vinho e a melhor história. Anote as mãos em ordem. Kopenawa perguntaria ainda: quem o pediria a você, e o que você responderia?',
    },
  ],
});
