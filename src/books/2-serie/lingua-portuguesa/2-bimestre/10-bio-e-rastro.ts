/*
 * Puts together a lesson on the short profile text, treating it as a promise about what visitors
 * will find. Sample bios come first, followed by a vague one for contrast, and the reading then
 * widens to images, to what remains after deletion and to checking text generated by a program.
 * The sheet activity closes the loop by having the reader compose a bio for someone invented, with
 * one field for a specific fact and one for the promise. All of this travels as one object through
 * topic to the default export.
 */
import { callout, heading, list, sheet, source, table, topic } from '#book/write.ts';

/**
 * In sheet, the text template joins placeholders to data by name: {quem}, {fato} and {promessa}
 * are keys of fields, while {sinal} is a property of the option chosen under quem. Picking Noé
 * therefore supplies both “Noé, medidor de poças” and 💧. Renaming a key means renaming its
 * placeholder, and a new option needs its own sinal. In the sample AI answer, “desde criança”,
 * “mais de 200” and “raras” are planted additions missing from the command, and the next paragraph
 * names them, so they must stay. The advice to use invented people is repeated by the sheet's
 * instruction.
 */
export default topic({
  id: 'c10',
  title: 'Caber em três linhas',
  skills: ['EM13LP19'],

  reading: [
    'Para o cartaz do Slam da Coroa, Valéria pediu três linhas a cada um. “Quem é você, e por que alguém chegaria mais perto?” Quatro respostas vieram logo.',
    callout(
      'Quem vem aí',
      '**Adélia.** Tricoto na primeira fila. Quando o poema é bom, eu paro. Na minha página há receitas de ponto, um cachecol sem fim e o placar das agulhas.',
      '**Vitorino.** Jurado por sorteio. Todo dia dou nota a uma coisa que não pediu: a chuva, o pão, a segunda-feira. A chuva de hoje levou 9,9.',
      '**Romilda**, por carta, de Londrina. Corrijo cardápios. Mostro o prato e escondo o restaurante. Toda terça, mais um “peito de franco”. Aceito doação de vírgulas.',
      '**Tadeu**, por áudio, de Salvador. Cobrador de ônibus. Rimo com o nome do ponto antes que a porta feche. Pode descer no meio: no fim da linha eu começo outra.',
    ),
    source('Bios escritas para este livro.'),
    'A quinta era a de Elias: “Sonhador. Movido a café. Um dia de cada vez”. Valéria leu, virou o papel para ver se havia mais e perguntou: “De quem é?”',
    'A apresentação curta no alto de um perfil se chama **bio**, e uma bio é uma promessa. Vitorino promete uma nota por dia. Romilda, um erro por semana. Quem chega à página de Elias encontra o quê? Nem ele tinha pensado nisso.',

    heading('Nem tudo são letras'),
    'Na tela, a bio tem também imagem, nome de usuário, emoji, *link*. Quando um texto junta vários modos de dizer, há **multimodalidade**. Cada modo deve fazer a sua parte. No lugar do rosto, Romilda pôs uma vírgula, e ninguém precisou ler que ela tem mania.',

    heading('O que sobra da borracha'),
    'Aos 13 anos, Salete escreveu no perfil: “Proibida a entrada de gente chata”. Depois apagou. Aos 17, foi convidada a ler histórias na biblioteca, e a frase chegou antes dela, numa captura de tela.',
    'Apagar tira a frase do lugar, mas não do bolso de quem a guardou. É a **pegada digital**, sua conhecida do ano passado. Dá para fazer alguma coisa com ela:',
    list(
      'pedir a quem guardou que apague;',
      'pedir à empresa que elimine os seus **dados pessoais**, o que a lei brasileira de proteção de dados, de 2018, garante em muitos casos;',
      'publicar coisa nova, para que a busca tenha o que mostrar;',
      'se a cópia serve para ameaçar ou humilhar, contar a um adulto de confiança. O Disque 100 também atende.',
    ),
    'A bibliotecária leu a captura em voz alta. “E gente chata de sete anos”, perguntou, “pode?”',

    heading('Peça para quem não existe'),
    'Programas de inteligência artificial escrevem bios em segundos. O pedido que se digita é o **comando**, ou *prompt*, e ele pode ficar guardado na empresa. Por isso, treine com uma pessoa inventada. Nome, escola, bairro e foto seus não entram.',
    table(
      ['Comando', 'Resposta'],
      [
        'Escreva uma bio de duas linhas. Ramon, 16 anos, coleciona apitos e procura outros colecionadores. Use só estes dados.',
        'Ramon, 16, coleciona apitos desde criança e já reuniu mais de 200. Vamos trocar peças raras?',
      ],
    ),
    source('Comando e resposta escritos para este livro.'),
    'Leia a resposta com um lápis na mão. “Desde criança”, “mais de 200” e “raras” saíram do nada. Soam bem, e é assim que passam. Risque.',
  ],

  activities: [
    sheet('c10', {
      title: 'A bio de outra pessoa',
      instruction:
        'Escolha alguém que não existe e complete a apresentação. Ela fica guardada neste aparelho.',
      look: 'plaque',
      fields: {
        quem: {
          label: 'Quem é?',
          options: [
            { text: 'Damiana, afinadora de sinos', sinal: '🔔' },
            { text: 'Noé, medidor de poças', sinal: '💧' },
            { text: 'Elvira, motorista de mudanças', sinal: '🚚' },
            { text: 'Valdir, imitador de pássaros', sinal: '🐦' },
          ],
        },
        fato: {
          label: 'Um fato que só serve a essa pessoa',
          example: 'Ex.: O sino da minha rua está em sol.',
        },
        promessa: {
          label: 'O que se encontra na página dela?',
          example: 'Ex.: Um som por dia, às seis.',
        },
      },
      text: ['{sinal}', '{quem}', '{fato}', '{promessa}'],
      words: { make: 'Pendurar a bio' },
    }),
  ],

  questions: [
    {
      ask: 'Escreva a bio de um objeto da sua casa, em três linhas. O que ele promete a quem o seguir?',
      hint: 'Um guarda-chuva poderia escrever: “Some em dia de sol. Conta tudo o que ouviu no ônibus”. Procure o que o seu objeto sabe e ninguém mais sabe. Depois troque o nome dele pelo de outro objeto. Se a bio continuar servindo, ainda falta um fato.',
    },
    {
      ask: 'A bio de uma pessoa inventada será lida daqui a dez anos. Que frase ainda serviria, e qual teria envelhecido?',
      hint: 'Em “17 anos, contando os dias para o show de sábado”, as duas partes têm validade, e uma vence no domingo. Escreva três linhas e ponha ao lado de cada uma a data em que ela estraga. Alguma não tem data?',
    },
  ],
});
