/** In the words of the curriculum. */
export const skills = {
  EM13LP11: {
    label: 'EM13LP11',
    tag: 'Todos os campos de atuação social',
    desc: 'Fazer curadoria de informação, tendo em vista diferentes propósitos e projetos discursivos.',
  },
  EM13LP13: {
    label: 'EM13LP13',
    tag: 'Todos os campos de atuação social',
    desc: 'Analisar, a partir de referências contextuais, estéticas e culturais, efeitos de sentido decorrentes de escolhas de elementos sonoros (volume, timbre, intensidade, pausas, ritmo, efeitos sonoros, sincronização etc.) e de suas relações com o verbal, levando-os em conta na produção de áudios, para ampliar as possibilidades de construção de sentidos e de apreciação.',
  },
  EM13LP14: {
    label: 'EM13LP14',
    tag: 'Todos os campos de atuação social',
    desc: 'Analisar, a partir de referências contextuais, estéticas e culturais, efeitos de sentido decorrentes de escolhas e composição das imagens (enquadramento, ângulo/vetor, foco/profundidade de campo, iluminação, cor, linhas, formas etc.) e de sua sequenciação (disposição e transição, movimentos de câmera, remix, entre outros), das performances (movimentos do corpo, gestos, ocupação do espaço cênico), dos elementos sonoros (entonação, trilha sonora, sampleamento etc.) e das relações desses elementos com o verbal, levando em conta esses efeitos nas produções de imagens e vídeos, para ampliar as possibilidades de construção de sentidos e de apreciação.',
  },
  EM13LP21: {
    label: 'EM13LP21',
    tag: 'Campo da vida pessoal',
    desc: 'Produzir, de forma colaborativa, e socializar playlists comentadas de preferências culturais e de entretenimento, revistas culturais, fanzines, e-zines ou publicações afins que divulguem, comentem e avaliem músicas, games, séries, filmes, quadrinhos, livros, peças, exposições, espetáculos de dança etc., de forma a compartilhar gostos, identificar afinidades, fomentar comunidades etc.',
  },
  EM13LP29: {
    label: 'EM13LP29',
    tag: 'Campo das práticas de estudo e pesquisa',
    desc: 'Resumir e resenhar textos, por meio do uso de paráfrases, de marcas do discurso reportado e de citações, para uso em textos de divulgação de estudos e pesquisas.',
  },
  EM13LP49: {
    label: 'EM13LP49',
    tag: 'Campo artístico-literário',
    desc: 'Perceber as peculiaridades estruturais e estilísticas de diferentes gêneros literários (a apreensão pessoal do cotidiano nas crônicas, a manifestação livre e subjetiva do eu lírico diante do mundo nos poemas, a múltipla perspectiva da vida humana e social dos romances, a dimensão política e social de textos da literatura marginal e da periferia etc.) para experimentar os diferentes ângulos de apreensão do indivíduo e do mundo pela literatura.',
  },
  EM13LP52: {
    label: 'EM13LP52',
    tag: 'Campo artístico-literário',
    desc: '(Habilidade focal deste bimestre) Analisar obras significativas das literaturas brasileiras e de outros países e povos, em especial a portuguesa, a indígena, a africana e a latino-americana, com base em ferramentas da crítica literária (estrutura da composição, estilo, aspectos discursivos) ou outros critérios relacionados a diferentes matrizes culturais, considerando o contexto de produção (visões de mundo, diálogos com outros textos, inserções em movimentos estéticos e culturais etc.) e o modo como dialogam com o presente.',
  },
};
