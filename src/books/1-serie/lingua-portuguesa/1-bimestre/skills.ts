const focal = 'Focal · Área de Linguagens e suas Tecnologias';

/**
 * The curriculum's skills, in its own words: teachers plan by them. The last two recover what earlier
 * grades teach.
 */
export const skills = {
  EM13LP03: {
    label: 'EM13LP03',
    tag: focal,
    desc: 'Analisar relações de intertextualidade e interdiscursividade que permitam a explicitação de relações dialógicas, a identificação de posicionamentos ou de perspectivas, a compreensão de paráfrases, paródias e estilizações, entre outras possibilidades.',
  },
  EM13LP04: {
    label: 'EM13LP04',
    tag: focal,
    desc: 'Estabelecer relações de interdiscursividade e intertextualidade para explicitar, sustentar e conferir consistência a posicionamentos e para construir e corroborar explicações e relatos, fazendo uso de citações e paráfrases devidamente marcadas.',
  },
  EM13LP06: {
    label: 'EM13LP06',
    tag: focal,
    desc: 'Analisar efeitos de sentido decorrentes de usos expressivos da linguagem, da escolha de determinadas palavras ou expressões e da ordenação, combinação e contraposição de palavras, dentre outros, para ampliar as possibilidades de construção de sentidos e de uso crítico da língua.',
  },
  EM13LP25: {
    label: 'EM13LP25',
    tag: focal,
    desc: 'Participar de reuniões na escola (conselho de escola e de classe, grêmio livre etc.), agremiações, coletivos ou movimentos, entre outros, em debates, assembleias, fóruns de discussão etc., exercitando a escuta atenta, respeitando seu turno e tempo de fala, posicionando-se de forma fundamentada, respeitosa e ética diante da apresentação de propostas e defesas de opiniões, usando estratégias linguísticas típicas de negociação e de apoio e/ou de consideração do discurso do outro […], com vistas ao entendimento e ao bem comum.',
  },
  EM13LP28: {
    label: 'EM13LP28',
    tag: focal,
    desc: 'Organizar situações de estudo e utilizar procedimentos e estratégias de leitura adequados aos objetivos e à natureza do conhecimento em questão.',
  },
  EM13LP48: {
    label: 'EM13LP48',
    tag: focal,
    desc: 'Identificar assimilações, rupturas e permanências no processo de constituição da literatura brasileira e ao longo de sua trajetória, por meio da leitura e análise de obras fundamentais do cânone ocidental, em especial da literatura portuguesa, para perceber a historicidade de matrizes e procedimentos estéticos.',
  },
  REC8EF1: {
    label: 'REC8EF1',
    tag: 'Recomposição · 8º ano do Ensino Fundamental',
    desc: 'Comparar informações e opiniões de textos diferentes sobre o mesmo assunto. Entender o efeito de referências, alusões e retomadas entre a literatura, as outras artes e as mídias, e entre uma obra e suas paródias, paráfrases, pastiches e recriações de fãs.',
  },
  REC9EF1: {
    label: 'REC9EF1',
    tag: 'Recomposição · 9º ano do Ensino Fundamental',
    desc: 'Observar como escritores de vários gêneros e épocas montam suas frases e criam um estilo, ver a literatura dialogar com as outras artes e conhecer os canais de participação na escola, na comunidade e no município.',
  },
};
