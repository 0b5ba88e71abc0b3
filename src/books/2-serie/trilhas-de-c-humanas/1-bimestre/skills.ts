/**
 * Builds a lookup table from a curriculum skill code to the record that describes it for pupils.
 * The texts are kept in one plain object keyed by code, and the export turns each pair into a
 * record with a label, a tag and a description. The tag is the same string for every record, so
 * changing it here changes all of them at once. Nothing is computed later: the table is built
 * once, when the module is first loaded.
 */
const tag = 'Ciências Humanas e Sociais Aplicadas · Ensino Médio';

/** The curriculum's skills, in a pupil's words. */
const descriptions = {
  EM13CHS101:
    'Comparar documentos, mapas, imagens e relatos sobre um mesmo acontecimento, para descobrir quem conta a história, o que cada fonte mostra, o que ela esconde e em que ponto uma contradiz a outra.',
  EM13CHS102:
    'Descobrir em que época e a serviço de quem nasceram ideias como raça, progresso e civilização, e confrontar a versão de quem as espalhou pelo mundo com a versão dos povos que foram julgados por elas.',
  EM13CHS201:
    'Explicar por que pessoas, mercadorias e dinheiro circulam pelo mundo ou ficam presos a um só lugar, e tomar posição sobre quem ganha e quem perde quando esses caminhos são abertos ou fechados.',
  EM13CHS202:
    'Avaliar o que as tecnologias, das ferrovias às redes sociais, mudam na vida dos grupos e dos países, e como elas interferem no que uma sociedade decide sobre política, economia, cultura e ambiente.',
  EM13CHS301:
    'Questionar o modo como produzimos, consumimos e jogamos fora, na cidade e no campo, e propor ações contra a poluição que possam ser cumpridas tanto por quem tem muito quanto por quem tem pouco.',
  EM13CHS401:
    'Analisar como as novas técnicas e as novas formas de trabalho mudam a relação entre grupos, classes e povos de culturas diferentes, em épocas bem diversas, tanto nas cidades quanto no campo.',
  EM13CHS501:
    'Examinar de onde vêm as regras sobre o certo e o errado em diferentes culturas e épocas, e reconhecer o que ajuda uma pessoa a agir com liberdade, responsabilidade, cooperação e solidariedade.',
  EM13CHS601:
    'Reconhecer o que indígenas, quilombolas e outras populações negras reivindicam e conquistam no Brasil de hoje, relacionar isso à história da América e agir para diminuir as desigualdades entre nós.',
  EM13CHS602:
    'Identificar o autoritarismo, o populismo e o paternalismo na história do Brasil e da América Latina, em ditaduras e em democracias, e mostrar como a sociedade se organizou para defender direitos.',
};

/**
 * Each code serves twice, as the key of the record and as its label, so the two can't drift apart.
 * For example, the pair EM13CHS101 and 'Comparar documentos...' becomes the key EM13CHS101 with
 * label 'EM13CHS101', the shared tag and that text as desc. The codes are not integer-like keys,
 * so the records keep the order in which the descriptions are written. Object.fromEntries widens
 * the keys to plain strings: the compiler won't catch a mistyped code, and reading one gives
 * undefined at run time.
 */
export const skills = Object.fromEntries(
  Object.entries(descriptions).map(([code, desc]) => [code, { label: code, tag, desc }]),
);
