/*
 * Keeps the skill descriptions of this book in one plain object, keyed by skill code, with a small
 * helper giving each entry the same shape. Everything is built once on loading and holds no state.
 */
import type { Skill } from '#book/book.ts';

/**
 * Spelling out Skill as the return type makes the compiler check the shape here, once, so a change
 * to that type shows up at this helper and not at each of the entries below.
 */
const skill = (label: string, desc: string): Skill => ({ label, desc });

/**
 * Each code is written twice, as the key and as the label, and these are separate strings, so a
 * renamed or added skill needs both changed together. The object has no type annotation on purpose
 * of its keys: TypeScript infers the ten literal names, and a misspelt one such as
 * skills.EM13LGG999 fails to compile. Annotating it as Record<string, Skill> would lose that
 * check.
 */
export const skills = {
  EM13LGG301: skill(
    'EM13LGG301',
    'Criar, sozinho ou em grupo, com palavras, imagens, sons e gestos, sabendo o que cada linguagem faz melhor e escolhendo a que convém ao assunto e ao público.',
  ),
  EM13LGG302: skill(
    'EM13LGG302',
    'Tomar posição diante das ideias e dos preconceitos que os textos trazem, depois de ver quem fala, para quem fala e em que lugares esse texto circula.',
  ),
  EM13LGG303: skill(
    'EM13LGG303',
    'Debater assuntos em que pessoas sérias discordam, pesando os argumentos e as provas dos dois lados antes de formular, defender e rever a própria opinião.',
  ),
  EM13LGG304: skill(
    'EM13LGG304',
    'Propor soluções e agir pensando no bem de todos, com respeito aos direitos humanos e ao ambiente, e explicar as propostas de modo que outros possam discuti-las.',
  ),
  EM13LGG305: skill(
    'EM13LGG305',
    'Descobrir onde a palavra, o corpo e a arte podem mudar alguma coisa perto de você, e planejar essa ação com criatividade, com ética e com as pessoas do lugar.',
  ),
  EM13LGG402: skill(
    'EM13LGG402',
    'Ajustar o jeito de falar e de escrever a quem ouve e à ocasião, sem desprezar o jeito dos outros, e reconhecer o preconceito que se esconde em uma correção.',
  ),
  EM13LGG701: skill(
    'EM13LGG701',
    'Entender como as tecnologias digitais funcionam, o que permitem e o que escondem, e usá-las com ética, responsabilidade e imaginação em cada situação.',
  ),
  EM13LGG702: skill(
    'EM13LGG702',
    'Avaliar o que as tecnologias digitais fazem com as pessoas e com a vida em comum, para escolher, ler, criar e publicar com espírito crítico e com cuidado.',
  ),
  EM13LGG703: skill(
    'EM13LGG703',
    'Usar linguagens e ferramentas digitais para criar em grupo, cada um com a sua parte, de modo que o resultado possa ser visto, ouvido e entendido por todos.',
  ),
  EM13LGG704: skill(
    'EM13LGG704',
    'Pesquisar na rede sabendo de onde vem cada informação, como ela chegou até você e quem a pôs no alto da lista, e comparar duas ou mais fontes antes de usá-la.',
  ),
};
