/*
 * Builds the topic on listening and dialogue around one quarrel between two classmates. The
 * headings follow the order the reader is asked to practise: notice your own anger, listen to the
 * other, then speak. One classmate's complaint is rewritten in the four steps of nonviolent
 * communication, and the written question asks for the other's reply in the same form. The
 * scenarios give more hurtful lines to rephrase, and the opinion asks which part is hardest.
 */
import { callout, heading, list, steps, table, topic } from '#book/write.ts';
import { opinion, scenarios } from './missions.ts';

/**
 * The four steps use steps because their order matters, while the three ways a group may finish
 * are alternatives and use list. The question and its hint name the steps, so renaming Observação
 * in the reading would leave the hint pointing at nothing. The first scenario's answer follows the
 * same pattern in short: what happened, the feeling, then the request, with the need left unsaid.
 * The callout closes the reading to mark where the method stops applying, since threats and abuse
 * call for outside help rather than better wording.
 */
export default topic({
  id: 'c03',
  title: 'Escuta, empatia e diálogo',
  skills: ['CHSOA2C2'],
  reading: [
    '“Você nunca faz nada!”, diz Taís, na véspera do trabalho. “E você se acha a dona do grupo!”, responde Caio. Em duas frases, o cartaz que faltava virou um julgamento sobre quem eles são. Ela não sabe que ele passou a semana na farinhada com o pai. Ele não sabe que ela depende dessa nota.',
    heading('Primeiro, escute a si mesmo'),
    'A raiva avisa antes de falar: o rosto esquenta, a voz sobe. **Autoconhecimento** é reconhecer esses sinais e o que costuma dispará-los. Quem percebe a tempo pode dizer “preciso de cinco minutos” e voltar depois. A pausa só funciona se houver a volta.',
    heading('Depois, escute o outro'),
    'Na **escuta ativa**, você deixa a pessoa terminar, pergunta o que não entendeu e resume o que ouviu: “Então você ficou sem tempo e teve vergonha de avisar?” Se ela responde “é isso”, a conversa pode andar. **Empatia** é esse esforço de ver a situação do lugar do outro. Dá para compreender alguém e continuar discordando.',
    heading('Então, fale'),
    'O psicólogo norte-americano Marshall Rosenberg propôs a **comunicação não violenta**, em quatro passos. Veja como ficaria a fala de Taís:',
    steps(
      '**Observação**, sem rótulo: “Combinamos o cartaz para terça e ele não chegou.”',
      '**Sentimento:** “Fiquei preocupada.”',
      '**Necessidade:** “Preciso saber com o que posso contar.”',
      '**Pedido** claro e possível: “Você consegue fazer a metade hoje, no intervalo?”',
    ),
    table(
      ['Fecha a conversa', 'Abre a conversa'],
      ['“Você é irresponsável.”', '“Você faltou a dois encontros.”'],
      ['“Todo mundo acha isso.”', '“Eu penso assim, por este motivo.”'],
      ['“Isso é besteira.”', '“Por que isso importa para você?”'],
    ),
    'Dialogar também é argumentar: dar razões que o outro possa examinar, e aceitar mudar de ideia diante de uma razão melhor. Para o educador Paulo Freire, não há diálogo quando um dos lados se julga dono da verdade. Um grupo pode terminar de três modos:',
    list(
      'Votação: vence a maioria. É rápida, mas deixa perdedores.',
      'Meio-termo: cada lado cede um pouco.',
      '**Consenso:** a proposta é ajustada até que todos possam aceitá-la, mesmo sem ser a preferida de ninguém.',
    ),
    callout(
      'Há um limite',
      'Ameaça, agressão e abuso não se resolvem com jeito de falar, e a culpa não é de quem sofre. Procure um adulto de confiança ou o Conselho Tutelar. O Disque 100 é gratuito.',
    ),
  ],
  activities: [
    scenarios(
      'c03',
      'Diga de outro jeito',
      [
        '“Você vive pegando as minhas coisas!”',
        'Uma saída: “Hoje procurei a caneta e ela estava com você. Fiquei irritado. Pode pedir antes?”',
      ],
      [
        '“Ninguém me escuta nesta casa.”',
        'Experimente: “Comecei a contar do meu dia e a televisão continuou ligada. Queria dez minutos de conversa.”',
      ],
      [
        'Um amigo desabafa, e você diz: “Comigo foi pior.”',
        'A história passou a ser sua. Devolva a vez: “E como você ficou depois disso?”',
      ],
    ),
    opinion(
      'c03',
      'Numa discussão, o que é mais difícil para você?',
      'Não interromper',
      'Dizer o que sinto',
      'Admitir um erro',
      'Voltar ao assunto depois',
    ),
  ],
  questions: [
    {
      ask: 'Escreva a resposta de Caio nos quatro passos da comunicação não violenta.',
      hint: 'Na observação, entra só o que uma câmera teria gravado.',
    },
  ],
  curiosities: [
    'O “dia” de diálogo não quer dizer dois: em grego, significa “através”. Cabe muita gente na conversa.',
    'Rosenberg ensinava com dois fantoches: o chacal, que acusa, e a girafa, que tem o coração grande.',
    'Em 1963, em Angicos, no Rio Grande do Norte, a equipe de Paulo Freire alfabetizou adultos a partir das palavras deles.',
  ],
});
