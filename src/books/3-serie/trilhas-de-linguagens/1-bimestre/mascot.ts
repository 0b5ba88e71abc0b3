/** What Prof. Velmo says, by occasion. His tips go in turn, one at each tap. */
export const phrases = {
  click: [
    '🧐 Antes de gostar ou odiar, pergunte quem fez isto e para quê. Dá tempo para as duas coisas depois.',
    '📚 “Meme” vem do grego, de uma palavra que lembra imitar. Quem primeiro a usou falava de genes, e não de gatos.',
    '🔬 Bom demais para ser verdade? Desconfie do “demais”. Depois, do “verdade”.',
    '🌿 Há youtubers que falam em línguas indígenas. O botão de curtir é o mesmo, e as piadas são melhores.',
    '🎨 Em 1972, uma só fotografia mudou a conversa sobre uma guerra. Imagem também argumenta.',
    '💡 Explique o tópico a um amigo. Onde você tropeçar, é ali que se estuda.',
    '🤖 Peça a um assistente de inteligência artificial mais um exemplo. Em seguida, peça a você mesmo que ache o erro.',
    '📊 O que viraliza desperta algo, lê-se depressa e convida a entrar. Nada disso quer dizer que seja verdade.',
    '✊ Se ninguém contou a sua história direito, o lápis está com você.',
    '🔐 Rede gratuita cobra em atenção. Confira o troco.',
  ],
  correct: [
    '🥳 Certinho! Você leu o texto, e não só a cara dele.',
    '😎 Investigação concluída. Pode tirar a capa de chuva.',
    '🎯 No alvo! Anote o motivo, que ele vale mais do que a letra.',
    '🏆 Resposta com fonte, data e elegância.',
    '🤩 Essa eu mandaria para o grupo da família.',
  ],
  wrong: [
    '🤔 Essa alternativa é boa, mas responde a outra pergunta. Releia o comando.',
    '😅 Caiu numa isca bem-feita! Volte ao texto e procure a linha que a desmente.',
    '📖 O tópico tem um parágrafo esperando por você. Ele não guarda rancor.',
    '🧐 Por que as outras não servem? Pergunte a cada uma, com educação.',
    '💪 Errar aqui é de graça. Leia o motivo e siga.',
  ],
};
