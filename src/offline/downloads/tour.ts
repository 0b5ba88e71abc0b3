/** What the carousel shows, in order; the pictures lie in assets/images/. */
export const screens = [
  ['login.webp', 'Entrada no reino', 'Tela de acesso para o aluno entrar na biblioteca.'],
  ['perfil.webp', 'Perfil do estudante', 'Area para acompanhar sua jornada dentro do app.'],
  [
    'tour/painel-de-avisos.webp',
    'Painel de avisos',
    'Mensagens e comunicados importantes em destaque.',
  ],
  [
    'tour/ranking-tabela.webp',
    'Ranking da biblioteca',
    'Visual de pontuacao e progresso dos alunos.',
  ],
  [
    'tour/ranking-detalhes.webp',
    'Detalhes de desempenho',
    'Consulta aprofundada das colocacoes e informacoes.',
  ],
  [
    'mensagem-pra-baixar.webp',
    'Aviso de atualizacao',
    'Exemplo de tela de mensagem para novas versoes.',
  ],
] as const;
