/**
 * Turns a table of skill codes and descriptions into the records that the book takes as `skills`.
 * The texts are written once, keyed by code, and the export at the end derives the label from the
 * key and adds the same `tag` to each. A new skill therefore needs just one new line in
 * `descriptions`, and a changed tag reaches all of them at once.
 */
const tag = 'Trilha de Aprofundamento · Ciências Humanas';

/** The curriculum's skills, in a pupil's words. */
const descriptions = {
  CHSOA2C1:
    'Examinar um conflito por dentro: quem ganha, quem perde, de que passado ele vem e que interesses o mantêm aceso. Fazer isso com atenção especial aos países do Sul Global, que tantas vezes aparecem no noticiário e tão poucas contam a própria versão.',
  CHSOA2C2:
    'Escutar até o fim, perceber o que você mesmo sente e só então argumentar. Usar essas três coisas para conversar com quem pensa diferente e chegar a um acordo que ninguém precise esconder de vergonha no dia seguinte.',
  CHSOA2C3:
    'Resolver um problema da comunidade em grupo, do diagnóstico até a prestação de contas, aprendendo com os métodos que os países usam para negociar: agenda combinada, interesses na mesa, compromissos escritos e prazo para conferir.',
  CHSOA2C4:
    'Seguir uma decisão até a porta de quem vai viver com ela. Comparar o que a mesma lei, o mesmo acordo ou o mesmo corte de gastos faz com patrões e empregados, com a cidade e o ramal, com homens e mulheres, com quem votou e com quem nem foi avisado.',
  CHSOA3C1:
    'Mostrar, com documentos e números, como desigualdades antigas entram no presente pelo emprego, pelo salário, pela escola e pelo endereço, e por que continuam a deixar os mesmos grupos do lado de fora, ainda que nenhuma regra mande fazer isso.',
  CHSOA3C2:
    'Aprender com o que indígenas, quilombolas, ribeirinhos e outros povos sabem sobre plantar, curar, construir e decidir em conjunto, tratando esse saber como conhecimento com autoria, e não como curiosidade para enfeitar o trabalho da escola.',
  CHSOA3C3:
    'Reconhecer nas leis, nas festas, nas palavras e nos direitos de hoje a mão de movimentos e de grupos que ficaram fora do retrato oficial, e explicar o que cada conquista deles mudou também para quem nunca foi a uma reunião.',
  CHSOA3C4:
    'Propor mudanças na escola e fora dela para que a história, a beleza e a ciência tenham mais de um rosto; reconhecer o racismo quando ele vem sem xingamento; e defender os direitos humanos também de quem não é parecido com você.',
};

/**
 * Each pair is rebuilt with its code used twice, as the key and as the label: `CHSOA2C1` gives an
 * entry `CHSOA2C1` holding `label: 'CHSOA2C1'`, the shared tag and its text in `desc`. The code
 * thus cannot differ between key and label. The order of `descriptions` is kept, since string keys
 * like these are listed in the order they were written. `Object.fromEntries` widens the type to
 * any string key, so the compiler will not catch a mistyped code where `skills` is read; check the
 * spelling by hand when renaming one.
 */
export const skills = Object.fromEntries(
  Object.entries(descriptions).map(([code, desc]) => [code, { label: code, tag, desc }]),
);
