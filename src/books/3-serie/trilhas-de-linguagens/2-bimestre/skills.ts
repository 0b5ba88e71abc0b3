import type { Skill } from '#book/book.ts';

const skill = (label: string, desc: string): Skill => ({ label, desc });

export const skills = {
  EM13LGG301: skill(
    'EM13LGG301',
    'Criar, sozinho ou em grupo, com palavras, imagens, sons e gestos, sabendo o que cada linguagem faz melhor.',
  ),
  EM13LGG302: skill(
    'EM13LGG302',
    'Tomar posição diante das ideias que os textos trazem, depois de ver quem fala, para quem e onde.',
  ),
  EM13LGG303: skill(
    'EM13LGG303',
    'Debater assuntos em que pessoas sérias discordam, pesando os argumentos dos dois lados antes de defender o seu.',
  ),
  EM13LGG304: skill(
    'EM13LGG304',
    'Propor soluções e agir pensando no bem de todos, nos direitos humanos e no ambiente.',
  ),
  EM13LGG305: skill(
    'EM13LGG305',
    'Descobrir onde a palavra e a arte podem mudar alguma coisa perto de você, e planejar essa ação com ética.',
  ),
  EM13LGG402: skill(
    'EM13LGG402',
    'Ajustar o jeito de falar e escrever a quem ouve e à ocasião, sem desprezar o jeito dos outros.',
  ),
  EM13LGG701: skill(
    'EM13LGG701',
    'Entender como as tecnologias digitais funcionam e usá-las com ética, responsabilidade e imaginação.',
  ),
  EM13LGG702: skill(
    'EM13LGG702',
    'Avaliar o que as tecnologias digitais fazem com as pessoas, para ler e publicar com espírito crítico.',
  ),
  EM13LGG703: skill(
    'EM13LGG703',
    'Usar linguagens e ferramentas digitais para criar em grupo, cada um com a sua parte.',
  ),
  EM13LGG704: skill(
    'EM13LGG704',
    'Pesquisar na rede sabendo de onde vem cada informação e como ela chegou até você.',
  ),
};
