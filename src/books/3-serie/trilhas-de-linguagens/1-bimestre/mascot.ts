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

/**
 * Wraps one sentence in the shape shared by the phrasesIn entries: an object whose remark is a
 * list, here with a single item. For c07 the result is { remark: ['💬 Tópico 7: …'] }. It must stay
 * above phrasesIn, because that object calls it while the module loads, and a const arrow function
 * can't be used before its own line has run. The sentences spell out their topic number, so
 * reordering topics means changing both the key and the words “Tópico 7” inside the text.
 */
const tip = (line: string) => ({ remark: [line] });

/** What he says, once, when the reader reaches a topic. */
export const phrasesIn = {
  c01: tip(
    '🔬 Tópico 1: todo texto da rede tem quem o fez, para quem, com que intenção e com que recursos. As cinco perguntas do investigador servem até para o cartaz da padaria.',
  ),
  c02: tip(
    '📱 Tópico 2: onde publicar e em que formato são decisões, e não detalhes. Dito no lugar errado, o melhor recado vira segredo.',
  ),
  c03: tip(
    '🌿 Tópico 3: o Brasil é muito maior do que a primeira página da busca. Role um pouco mais e repare em quem segura a câmera.',
  ),
  c04: tip(
    '🎨 Tópico 4: imagem também argumenta, e toda moldura é um ponto de vista. Antes de concordar, pergunte o que ficou do lado de fora.',
  ),
  c05: tip(
    '🔥 Tópico 5: o meme evolui depressa, de cópia em cópia. A desinformação usa a mesma estrada, e não paga pedágio.',
  ),
  c06: tip(
    '🔐 Tópico 6: muito serviço gratuito se paga com dados pessoais. Antes de aceitar tudo, pergunte o que a lanterna quer com a sua agenda.',
  ),
  c07: tip(
    '💬 Tópico 7: o jeito como você escreve na rede também diz quem você é. Até um “ok.” tem biografia.',
  ),
  c08: tip(
    '🤝 Tópico 8: prosumidor é quem produz enquanto consome. Se você já inventou outro final para uma novela, pode assinar a ficha.',
  ),
  c09: tip(
    '✊ Tópico 9: a arte digital guarda o que quiseram esquecer e ensaia futuros mais justos. Às vezes ela cabe em uma pasta do celular.',
  ),
  c10: tip(
    '⭐ Tópico 10: o seu projeto junta tudo o que este livro investigou. Escolha um critério e tenha coragem de cortar.',
  ),
};
