/*
 * Supplies the book's introduction as one ordered `Reading`, in which plain strings mix with the
 * values made by `heading` and `list`.
 */
import { heading, list, type Reading } from '#book/write.ts';

/**
 * The list describes the structure set in book.ts, so the two must change together. The blocks
 * come last there, and their captions also place them after themes 2 and 4. Themes 1 to 9 are
 * promised ten questions each.
 */
export const presentation: Reading = [
  'Uma frase pode começar uma briga, consertar um barco ou fazer alguém voltar para a escola. Neste bimestre, você aprende a escolher a frase, e também o gesto, a imagem e a hora de ficar calado.',
  'A trilha começa nos gêneros de quem participa da vida pública. Passa pelo preconceito nas redes e pelos modos de transformar um conflito. Dá uma volta pelo corpo, que fala e respira. E termina com campanhas, fotografias e uma mostra feita pela sua turma.',
  heading('Como andar por aqui'),
  list(
    'Os **temas 1 a 9** têm leitura, atividades e um quiz de dez questões. Cada questão aceita uma única resposta, por isso leia antes.',
    'O **tema 10** e o **projeto** preparam uma apresentação para alunos mais novos.',
    'Os dois **blocos de discussão** ficam no fim, com jogos e quiz próprios. Faça o primeiro depois do tema 2 e o segundo depois do tema 4, ou guarde-os para a revisão.',
  ),
  'Alguns assuntos podem tocar em algo que você viveu. Ninguém é obrigado a contar a própria história, e procurar um adulto de confiança também é usar bem a voz.',
];
