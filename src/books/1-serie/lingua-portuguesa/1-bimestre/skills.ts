/**
 * Builds a lookup table of skill records keyed by curriculum code, each with a short label, a tag
 * for the group it belongs to and a description addressed to the pupil. Every record repeats its
 * key in `label`, so a record still shows its code once taken out of the table; a renamed key
 * needs the same change in `label`. The six EM13LP records share the `focal` string, which must be
 * declared before the table because the object reads it while being built, and editing it changes
 * all six tags. The two REC records write their own tags, since one names the 8th year and the
 * other the 9th.
 */
const focal = 'Focal · Área de Linguagens e suas Tecnologias';

/** The curriculum's skills, in a pupil's words. */
export const skills = {
  EM13LP03: {
    label: 'EM13LP03',
    tag: focal,
    desc: 'Perceber quando um texto conversa com outro texto ou com outro discurso, descobrir que posição cada um toma e entender como funcionam a paráfrase, a paródia e a estilização.',
  },
  EM13LP04: {
    label: 'EM13LP04',
    tag: focal,
    desc: 'Usar o que outras pessoas disseram para explicar um assunto e sustentar a sua opinião, com citações e paráfrases bem marcadas, para que o leitor saiba de quem é cada ideia.',
  },
  EM13LP06: {
    label: 'EM13LP06',
    tag: focal,
    desc: 'Notar o efeito que nasce da escolha de uma palavra, da ordem em que ela aparece e das outras com que se combina ou se choca, para ler com olho crítico e escrever com intenção.',
  },
  EM13LP25: {
    label: 'EM13LP25',
    tag: focal,
    desc: 'Participar de reuniões, assembleias e debates: escutar com atenção, respeitar a vez e o tempo de fala, defender uma posição com razões e com respeito, retomar a fala do outro e negociar.',
  },
  EM13LP28: {
    label: 'EM13LP28',
    tag: focal,
    desc: 'Organizar o próprio estudo e escolher o jeito de ler e de anotar que combina com o seu objetivo e com o tipo de conhecimento que você tem pela frente.',
  },
  EM13LP48: {
    label: 'EM13LP48',
    tag: focal,
    desc: 'Ler obras fundamentais da tradição ocidental, sobretudo da portuguesa, e reconhecer o que a literatura brasileira conservou, o que absorveu a seu modo e com o que rompeu ao longo do tempo.',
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
