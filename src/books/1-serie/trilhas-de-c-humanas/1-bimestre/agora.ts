/*
 * Lets the reader try several people at the door of the Athenian Assembly and learn who gets in.
 * The data forms a small graph: each answer points to a later question by position or to a verdict
 * by key. One route reaches the vote, while the others stop at the question that shuts the person
 * out.
 */
import { simulator } from './activities/simulator/record.ts';

/**
 * A numeric next is a position in steps, so inserting or reordering a question means renumbering
 * the answers that point past it. First answers throughout go 0, 1, 2 and then votante. Both age
 * questions share excluido_jovem, so its text has to suit either way in. The page test picks
 * answers by position and recognises verdicts by their emoji, so both orders and emoji are tied to
 * it.
 */
export const agora = simulator('agora', {
  title: 'Simulador da Ágora',
  instruction:
    'Atenas, 430 a.C. Hoje tem Assembleia. Será que você entra? Experimente cada personagem.',
  steps: [
    {
      q: 'Quem é você?',
      opts: [
        { text: 'Homem nascido em Atenas, de pai e mãe atenienses', next: 1 },
        { text: 'Mulher ateniense, filha de cidadãos', next: 'excluida_mulher' },
        { text: 'Pessoa escravizada que trabalha na cidade', next: 'excluido_escravo' },
        { text: 'Estrangeiro que mora em Atenas (meteco)', next: 'excluido_meteco' },
      ],
    },
    {
      q: 'Você já fez os dois anos de treino militar, que começam aos 18?',
      opts: [
        { text: 'Sim, já treinei', next: 2 },
        { text: 'Não, ainda tenho menos de 18 anos', next: 'excluido_jovem' },
      ],
    },
    {
      q: 'Na entrada, desconfiam da sua cara de menino: você tem mesmo 18 anos ou mais?',
      opts: [
        { text: 'Sim', next: 'votante' },
        { text: 'Não', next: 'excluido_jovem' },
      ],
    },
  ],
  verdicts: {
    votante: {
      tone: 'right',
      text: '🏛️ **Você é CIDADÃO, com plenos direitos políticos!** Pode entrar na Assembleia, discursar e votar leis e guerras. Olhe em volta: pelas estimativas, gente como você é menos de 20% da população. Já os dois anos de treino, a efebia, só aparecem nos documentos cerca de um século depois: em 430 a.C., não se sabe bem como era.',
    },
    excluida_mulher: {
      tone: 'wrong',
      text: '🚫 **Você NÃO PODE VOTAR.** Seu filho poderá ser cidadão graças a você, mas nenhuma mulher entra na Assembleia. Somadas as livres e as escravizadas, são mais de 40% da população.',
    },
    excluido_escravo: {
      tone: 'warning',
      text: '⛓️ **Você NÃO TEM DIREITOS POLÍTICOS.** A lei trata você como propriedade. Estima-se que de 30% a 40% da população viva assim, e é esse trabalho que dá a muitos cidadãos tempo para a política.',
    },
    excluido_meteco: {
      tone: 'warning',
      text: '🌍 **Você NÃO PODE VOTAR.** Trabalha, paga imposto e pode servir no exército, como milhares de outros metecos. Só um raro decreto da Assembleia faria de você um cidadão.',
    },
    excluido_jovem: {
      tone: 'notice',
      text: '⏳ **AINDA NÃO!** Para entrar na Assembleia, é preciso chegar aos 18 anos e ser inscrito como cidadão. Só então começa o serviço militar, que no século seguinte adiaria a estreia na política para os 20. De todos os que ficaram de fora, só você resolve o problema esperando.',
    },
  },
});
