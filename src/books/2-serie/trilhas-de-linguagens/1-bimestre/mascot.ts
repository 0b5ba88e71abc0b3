/** What Prof. Velmo says: to an answer. Touched, he tells a curiosity of the topic. */
export const phrases = {
  correct: [
    '🥳 Aê! Essa nem a queda do sinal derrubou!',
    '😎 Resposta com selo de verificado.',
    '🎉 Acertou sem filtro e sem edição!',
    '🤩 Se isto fosse uma live, chovia coração.',
    '😄 Leu até o fim antes de tocar. Assim eu gosto.',
    '🏆 Essa eu fixo no topo do perfil!',
    '✅ Conferi com a fonte: está certo mesmo.',
  ],
  wrong: [
    '😂 O dedo chegou antes dos olhos. Releia!',
    '🙄 Respondeu só pelo título, foi? Volte ao texto.',
    '😬 Essa resposta foi parar na caixa de spam.',
    '🤦 O sinal chegou, a mensagem não. Leia de novo.',
    '😅 Quase! Pena que “quase” não carrega a página.',
    '🥴 Isso veio “encaminhado com frequência”. Confira no tópico.',
    '😤 Bateria em 1%! Recarregue no texto do tópico.',
  ],
};
