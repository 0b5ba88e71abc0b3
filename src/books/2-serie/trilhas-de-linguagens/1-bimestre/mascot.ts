/** What Prof. Velmo says: to an answer, and when he is touched. */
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
  click: [
    '📶 Estou on-line. E você, em que tópico está?',
    '🤫 Guardei cinco curiosidades em cada tópico. Já achou as deste?',
    '🛶 Aqui o sinal balança, mas o assunto não vira.',
    '🔔 Você me notificou? Eu estava lendo os comentários.',
  ],
};
