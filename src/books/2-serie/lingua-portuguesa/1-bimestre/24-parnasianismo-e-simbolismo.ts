/*
 * Puts together a lesson that teaches two poetic manners by contrast, and exports it through
 * `topic`. `reading` gives two poems on the same vase, then dissects them: form and rhyme from the
 * first, suggestion, synesthesia and alliteration from the second. The `sortZones` activity asks
 * the reader to assign single lines to one manner or the other, and the quiz applies the same
 * ideas to new verse and prose. Because the commentary quotes the poems word for word, the `verse`
 * blocks act as shared source material: changing a line there can invalidate explanations further
 * down.
 */
import { callout, heading, sortZones, source, topic, verse } from '#book/write.ts';

/**
 * The sonnet must keep what the prose says of it: stanzas of 4, 4, 3 and 3 lines, “espera” rhyming
 * with “hera”, and ten beats up to the last strong syllable. The first line counts as
 * So-brea-me-sa-de-ce-droo-va-soes-pe, which is ten because meeting vowels merge. In `sortZones` a
 * line's correct zone is simply the `items` array that holds it, so moving a line changes the
 * answer. Quiz `text` arrays can nest `verse` before `source`, and the last question has no `text`
 * because it asks for a definition. The dove “em cada canto” is what makes “quatro vezes” true.
 */
export default topic({
  id: 'c24',
  title: 'Parnasianismo e Simbolismo',

  reading: [
    'Dois poetas iam escrever sobre o mesmo vaso. Um pediu uma régua. O outro pediu que apagassem a luz.',
    verse(
      'Sobre a mesa de cedro, o vaso espera.',
      'Três voltas de ouro fino em cada lado;',
      'No bojo azul, um ramo cinzelado',
      'Sobe, folha por folha, como a hera.',
      '',
      'Nem sombra de tremor: a mão severa',
      'Do artista mediu tudo, e o resultado',
      'É curva e peso e luz, equilibrado',
      'Como um planeta calmo em sua esfera.',
      '',
      'Passaram reis, incêndios, mercadores;',
      'Ele ficou. Nem risca, nem fissura:',
      'Guarda, inteiras, a linha, a forma, as cores.',
      '',
      'Falta uma coisa à sua formosura:',
      'Em mil anos de glória e de esplendores,',
      'Jamais bebeu um gole de água pura.',
    ),
    'No escuro, o outro escreveu:',
    verse(
      'Dorme na sombra um som… sussurra, cessa.',
      'Um perfume lilás, que o ar não prende,',
      'Sobe do barro frio, como se essa',
      'Boca sem voz soubesse o que se acende',
      '',
      'Depois que a luz se foi. Um ramo? Um sino?',
      'Passa um silêncio azul, que mal se sente,',
      'E tudo o que era barro fica fino:',
      'Só sombra, só sussurro, só semente.',
    ),
    source('Poemas escritos para este livro.'),

    heading('O cinzel'),
    'O primeiro poeta trabalha à moda do **Parnasianismo**: o verso se lapida como uma pedra. Dois quartetos e dois tercetos fazem um **soneto**. Repare nas rimas: “espera” é verbo, “hera” é substantivo. Rimar palavras de classes diferentes é fazer **rima rica**.',
    'E para que serve o vaso? Para ser belo. É a **arte pela arte**, sem recado nem confissão. Olavo Bilac abre as suas *Poesias* (1888) com “Profissão de fé”, em que inveja o ourives e quer escrever como quem grava uma joia.',

    heading('A névoa'),
    'O segundo poeta nem diz “vaso”. O **Simbolismo** prefere a **sugestão**: aproxima-se da coisa sem acender a lâmpada. Em “perfume lilás”, o nariz enxerga, e isso é uma **sinestesia**, mistura de sentidos. Os *ss* que se repetem são uma **aliteração**, e deixam alguém cochichando na sala.',
    'Cruz e Sousa, filho de pais que tinham sido escravizados, publicou em 1893 *Missal*, em prosa, e *Broquéis*, em verso. O racismo lhe fechou muitas portas. Ele respondeu com uma música que a poesia brasileira ainda não conhecia.',
    'Não pense em duas épocas, uma depois da outra. Os dois poetas viveram no mesmo tempo, e Cruz e Sousa também fazia sonetos, dos mais bem medidos.',
    callout(
      'Com os dedos',
      'Leia um verso do soneto batendo na mesa a cada sílaba, até a última forte. Vogais que se encontram, como em “de ouro”, valem uma batida só. Deu dez? Agora leia o outro poema em voz baixa, de olhos quase fechados. Qual dos dois você ainda ouve?',
    ),
  ],

  activities: [
    sortZones('c24', {
      title: 'Cinzel ou névoa?',
      instruction:
        'Os versos foram escritos para este livro. Toque em um e, depois, na oficina de onde ele saiu.',
      zones: [
        {
          emoji: '🔨',
          label: 'Cinzel',
          items: [
            'Doze pétalas iguais cercam o rubi.',
            'Três arcos tem a ponte, e o do meio é o mais alto.',
            'No cabo da adaga, um leão de prata boceja.',
          ],
        },
        {
          emoji: '🌫️',
          label: 'Névoa',
          items: [
            'Ouço escorrer dos sinos o roxo da tarde.',
            'Alguma coisa, que foi asa, passa e não passa.',
            'Vem, voz vazia, vela, véu, vertigem…',
          ],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escolha um objeto pequeno e escreva quatro versos: dois com cinzel, dois com névoa.',
      hint: 'Com um pente, o cinzel conta os dentes, acha a curva, nota o que está quebrado. A névoa esquece o pente e fica com o barulhinho que ele faz, ou com o cabelo de alguém que já saiu. O seu objeto tem um som? Comece por ele e veja que letra insiste em voltar.',
    },
    {
      ask: 'Um poema precisa servir para alguma coisa?',
      hint: 'Faça a mesma pergunta a um gol lindo, marcado num jogo que já estava perdido. Serviu? A quem? Agora imagine que o estádio pegava fogo enquanto o jogador ajeitava a bola. Talvez a sua resposta mude conforme o que está em volta do poema. Dê um exemplo de cada lado.',
    },
  ],

  quiz: {
    id: 'quiz-c24-1',
    questions: [
      {
        text: [
          verse(
            'Tique no teto, toque na tigela,',
            'Trote miúdo que tropeça e para.',
            'A porta range. Sobre a mesa, a vela',
            'Treme. Lá fora, a tina se prepara.',
          ),
          source('Versos escritos para este livro.'),
        ],
        q: 'A aliteração em “t” faz ouvir',
        right: ['a chuva', 'Teto, tigela, tina: é nelas que os pingos batem, um a um.'],
        wrong: [
          ['os passos', '“Trote” e “tropeça” fazem pensar em pés. Que pés andariam numa tigela?'],
          ['o vento', 'Ele mexe na porta e na vela, mas não faz “tique” nem “toque”.'],
          ['o fogo', 'A chama da vela treme em silêncio.'],
        ],
      },
      {
        text: [
          verse(
            'Cabe na caixa de ouro a guerra inteira:',
            'Sete soldados, lança contra lança,',
            'O rei que cai, o pranto, a mensageira,',
            'E a pomba, em cada canto, que descansa.',
            'Fecha-se a tampa. Nem um fio escapa',
            'Do esmalte azul, mais fino do que um mapa.',
          ),
          source('Versos escritos para este livro.'),
        ],
        q: 'Nesses versos, a forma trabalha sobretudo para',
        right: [
          'gravar um objeto',
          'A guerra é o desenho da caixa. Do ouro ao esmalte, o que se contempla é a peça.',
        ],
        wrong: [
          [
            'narrar um acontecimento',
            'Há lanças e um rei que cai, todos parados na tampa. Nada acontece depois.',
          ],
          [
            'sugerir um sentimento',
            'O pranto cabe em duas palavras, entre o rei e a mensageira, e não toma conta do poema.',
          ],
          [
            'defender uma causa',
            'A pomba da paz aparece quatro vezes, uma em cada canto. É um enfeite, e combina.',
          ],
        ],
      },
      {
        text: [
          'A sala cheirava a jasmim, e as paredes eram lilases. Sobre o último doce da bandeja batia um resto de sol. Alguém abriu o piano. Veio uma nota áspera, depois outra, de veludo, que me passou devagar pela nuca. Fechei os olhos, para não gastar a cor da tarde.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'A sinestesia desse trecho mistura',
        right: [
          'tato e som',
          'Áspero e de veludo são coisas que a pele sabe. Aqui, quem as tem são as notas.',
        ],
        wrong: [
          [
            'cheiro e cor',
            'O jasmim e o lilás estão na mesma frase, lado a lado. Cada um continua no seu sentido.',
          ],
          ['gosto e luz', 'O sol bate no doce, mas ninguém prova o sol.'],
          ['som e cor', 'A música toca numa sala colorida. Nenhuma nota, porém, recebe uma cor.'],
        ],
      },
      {
        text: [
          'Meu caro Tales, contei as sílabas dos seus sonetos a noite inteira e não achei uma fora do lugar. O da névoa me deixou com frio. O da sua mãe, com saudade da minha. Agora abra a janela. Vê o homem que carrega o piano do barão, descalço e sem salário? Passa aí há dez anos. Que rima o senhor lhe deu? Mande-me um verso que o barão não consiga ler diante das visitas.',
          source('Carta escrita para este livro, como se fosse de 1885.'),
        ],
        q: 'O que o autor da carta mais espera da poesia é',
        right: [
          'a força da denúncia',
          'Ele quer o verso que estrague a visita do barão. Os outros, já recebeu e agradece.',
        ],
        wrong: [
          ['a perfeição da forma', 'Os sonetos a têm. Ele conferiu sílaba por sílaba e pede mais.'],
          [
            'o poder da sugestão',
            'A névoa lhe deu frio, e isso é um elogio. Vem antes do “agora”.',
          ],
          [
            'a sinceridade da emoção',
            'A saudade da mãe o tocou. Não é por ela que ele manda abrir a janela.',
          ],
        ],
      },
      {
        q: 'Um poema não precisa ensinar, convencer nem desabafar: basta que seja belo. Os parnasianos chamavam essa ideia de',
        right: ['arte pela arte', 'A arte não tem outro patrão além de si mesma.'],
        wrong: [
          ['poder da sugestão', 'É o modo simbolista de rodear uma coisa sem dizer o nome dela.'],
          [
            'idealização do mundo',
            'Os românticos embelezavam o mundo para mostrar o que sentiam. Isso já é desabafar.',
          ],
          ['rima rica', 'É uma das ferramentas do poeta que quer a beleza, e não a ideia dele.'],
        ],
      },
    ],
  },

  curiosities: [
    '“Broquel” é um escudo pequeno. Cruz e Sousa deu esse nome, no plural, a um livro de versos. Sabia que ia precisar de defesa. 🛡️',
    'O Parnaso é uma montanha da Grécia, ligada a Apolo e às musas. Os parnasianos escolheram um endereço sem vizinho barulhento. ⛰️',
    'O último verso de um soneto tem apelido: chave de ouro. Há quem o escreva primeiro e só depois construa a casa em volta da porta. 🔑',
  ],
});
