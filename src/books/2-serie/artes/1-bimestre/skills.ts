/** The curriculum's skills, in a pupil's words. */
export const skills = {
  EM13LGG601: {
    label: 'EM13LGG601',
    tag: 'Competência 6 · Patrimônio artístico e diversidade',
    desc: 'Conhecer e tomar como seu o patrimônio artístico de várias épocas e lugares, com toda a sua variedade, e entender, com olhar crítico e histórico, como uma manifestação ganha reconhecimento na sociedade.',
  },
  EM13LGG602: {
    label: 'EM13LGG602',
    tag: 'Competência 6 · Apreciação estética',
    desc: 'Apreciar a arte e a cultura, tanto as do seu lugar quanto as do resto do mundo, e participar delas, para sentir, imaginar e criar cada vez mais.',
  },
  EM13LGG603: {
    label: 'EM13LGG603',
    tag: 'Competência 6 · Criação autoral e linguagens artísticas',
    desc: 'Criar obras próprias, individualmente ou em grupo, na dança, na música, no teatro, nas artes visuais, no audiovisual ou na mistura deles, a partir das suas referências, do que você sabe e do que já viveu.',
  },
  EM13LGG604: {
    label: 'EM13LGG604',
    tag: 'Competência 6 · Arte e dimensões sociais',
    desc: 'Perceber o que a arte tem a ver com a vida em sociedade, a cultura, a política e a economia, e descobrir como cada prática artística se construiu no correr do tempo.',
  },
};
