/** In the words of the curriculum. */
export const skills = {
  EM13LP37: {
    label: 'EM13LP37',
    tag: 'Referência: Plano de Curso, p. 19',
    desc: 'Conhecer e analisar diferentes projetos editoriais – institucionais, privados, públicos, financiados, independentes etc. –, de forma a ampliar o repertório de escolhas possíveis de fontes de informação e opinião, reconhecendo o papel da mídia plural para a consolidação da democracia.',
  },
  EM13LP38: {
    label: 'EM13LP38',
    tag: 'Referência: Plano de Curso, p. 20',
    desc: 'Analisar os diferentes graus de parcialidade/imparcialidade (no limite, a não neutralidade) em textos noticiosos, comparando relatos de diferentes fontes e analisando o recorte feito de fatos/dados e os efeitos de sentido provocados pelas escolhas realizadas pelo autor do texto, de forma a manter uma atitude crítica diante dos textos jornalísticos e tornar-se consciente das escolhas feitas como produtor.',
  },
  EM13LP39: {
    label: 'EM13LP39',
    tag: 'Referência: Plano de Curso, p. 21',
    desc: 'Usar procedimentos de checagem de fatos noticiados e fotos publicadas (verificar/avaliar veículo, fonte, data e local da publicação, autoria, URL, formatação; comparar diferentes fontes; consultar ferramentas e sites checadores etc.), de forma a combater a proliferação de notícias falsas (fake news).',
  },
  EM13LP40: {
    label: 'EM13LP40',
    tag: 'Referência: Plano de Curso, p. 22',
    desc: 'Analisar o fenômeno da pós-verdade – discutindo as condições e os mecanismos de disseminação de fake news e também exemplos, causas e consequências desse fenômeno e da prevalência de crenças e opiniões sobre fatos –, de forma a adotar atitude crítica em relação ao fenômeno e desenvolver uma postura flexível que permita rever crenças e opiniões quando fatos apurados as contradisserem.',
  },
  EM13LP46: {
    label: 'EM13LP46',
    tag: 'Referência: Plano de Curso, p. 23',
    desc: 'Compartilhar sentidos construídos na leitura/escuta de textos literários, percebendo diferenças e eventuais tensões entre as formas pessoais e as coletivas de apreensão desses textos, para exercitar o diálogo cultural e aguçar a perspectiva crítica.',
  },
  EM13LP48: {
    label: 'EM13LP48',
    tag: 'Referência: Plano de Curso, p. 24',
    desc: 'Identificar assimilações, rupturas e permanências no processo de constituição da literatura brasileira e ao longo de sua trajetória, por meio da leitura e análise de obras fundamentais do cânone ocidental, em especial da literatura portuguesa, para perceber a historicidade de matrizes e procedimentos estéticos.',
  },
  EM13LP50: {
    label: 'EM13LP50',
    tag: 'Referência: Plano de Curso, p. 25',
    desc: 'Analisar relações intertextuais e interdiscursivas entre obras de diferentes autores e gêneros literários de um mesmo momento histórico e de momentos históricos diversos, explorando os modos como a literatura e as artes em geral se constituem, dialogam e se retroalimentam.',
  },
};
