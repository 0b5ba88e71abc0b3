/*
 * Describes a lesson on timing an exam essay, built around a seventy-minute plan and a complete
 * model essay. The reading states the plan first, then prints the essay with a minute stamp at the
 * start of each paragraph, and afterwards looks back at where the time went, so the later parts
 * make sense only against the table at the top. Strings and helper results share one ordered
 * array, which is evaluated on import and handed to topic along with two open questions. There are
 * no functions or mutable values of its own; a change here is a change of content, and the minutes
 * must still agree.
 */
import { heading, list, source, table, topic } from '#book/write.ts';

/**
 * The minutes form one timeline. The slots add up to 10 + 10 + 30 + 5 + 15 = 70, the total given
 * in the opening. The paragraph stamps 20, 26, 34 and 42 fall inside the drafting slot of 20 to
 * 50, minute 18 falls in planning, and minute 52 in rereading. The first question rests on this
 * too: twenty minutes left means minute 50, yet the draft is still in the paragraph stamped 34,
 * and the clean copy alone takes fifteen, leaving five. Moving a slot therefore means rechecking
 * the stamps, the recap and that question. The list items finish the sentence before them, hence
 * their lowercase openings and semicolons.
 */
export default topic({
  id: 't20',
  title: 'A redação no relógio',

  reading: [
    'Ryan chega atrasado até a aniversário de relojoeiro. Para treinar, ele deu à redação uma fatia da prova, setenta minutos, e a cortou antes de começar.',
    table(
      ['Minutos', 'O que se faz', 'Se atrasar'],
      ['0 a 10', 'Ler a proposta e os textos de apoio', 'Isto não se pula.'],
      ['10 a 20', 'Planejar', 'Bastam três linhas: a tese e dois motivos.'],
      ['20 a 50', 'Escrever o rascunho', 'Faltou a palavra? Um traço, e em frente.'],
      ['50 a 55', 'Reler', 'Leia só a primeira frase de cada parágrafo.'],
      ['55 a 70', 'Passar a limpo', 'Comece mesmo que falte o fim.'],
    ),
    'As fatias são um exemplo. Descubra as suas treinando, pois há quem escreva devagar e releia depressa. O tema de Ryan era *Desafios para preservar a memória audiovisual no Brasil*.',

    heading('O que saiu, e em que minuto'),
    '**Minuto 20.** Em julho de 2021, um incêndio atingiu um galpão da Cinemateca Brasileira, em São Paulo, e destruiu parte do que ali se guardava. O fogo durou poucas horas, mas o descuido vinha de muito antes. A memória audiovisual do país continua ameaçada porque a sua guarda é tratada como despesa, e porque quase ninguém consegue ver aquilo que foi guardado.',
    '**Minuto 26.** Filmes não se conservam sozinhos. As películas mais antigas pegam fogo com facilidade, e as fitas perdem a imagem com o calor e a umidade. Para mantê-las, são necessárias salas frias, máquinas que já não se fabricam e técnicos que saibam usá-las. Nada disso rende inauguração. Assim, o dinheiro costuma chegar depois do desastre, quando serve apenas para contar as perdas.',
    '**Minuto 34.** Além disso, um acervo que ninguém vê não tem quem o defenda. A Constituição, no artigo 216, inclui as formas de expressão no patrimônio cultural e pede à comunidade que ajude a protegê-lo. Mas quem nunca viu a própria rua num filme de cinquenta anos atrás não dá por falta dele. A distância entre o arquivo e a escola transforma uma lembrança de todos em assunto de especialistas.',
    '**Minuto 42.** Cabe, portanto, ao Ministério da Cultura garantir às cinematecas uma verba anual fixa, destinada a salas climatizadas e à formação de técnicos, para que a conservação não dependa de tragédias. As secretarias de educação, por sua vez, podem promover nas escolas sessões de filmes recuperados da região, seguidas de conversa com os moradores. Uma imagem só estará salva quando alguém puder dizer: eu conheço esse lugar.',
    source('Redação escrita para este livro.'),

    heading('Onde o tempo foi parar'),
    'O começo do segundo parágrafo teve três versões e comeu quatro minutos. No terceiro, Ryan não lembrava o número do artigo: deixou um traço, e o número apareceu no minuto 52, como aparecem as chaves. A última frase estava no plano desde o minuto 18. Quem sabe onde vai chegar pode correr.',

    heading('O que o relógio não perdoa'),
    'Para o Enem, recebe zero a redação que',
    list(
      'foge ao tema;',
      'não é um texto dissertativo-argumentativo;',
      'tem sete linhas ou menos;',
      'apenas copia os textos de apoio.',
    ),
    'Já o desrespeito aos direitos humanos zera a competência 5, a da proposta, e não a redação inteira. As regras saem num edital a cada ano. Confira o seu.',
  ],

  questions: [
    {
      ask: 'Faltam vinte minutos, e o rascunho de Ryan parou no terceiro parágrafo. O que ele faz, em que ordem?',
      hint: 'Imagine uma mudança em que o caminhão sai às cinco. Ninguém escolhe os quadros primeiro. O que não pode ficar na calçada, numa redação? Dê a cada tarefa um número de minutos e some.',
    },
    {
      ask: 'Escolha um dos parágrafos da redação e diga-o em uma frase. O que se perdeu na redução, além do tamanho?',
      hint: 'Um parágrafo sobre feiras, resumido, dava “feira é bom para a cidade”. Tinham sumido o motivo e o exemplo, e a frase já não convencia nem o feirante. Que peça faz falta no seu?',
    },
  ],
});
