// How the library stands on a home screen. The build writes it as manifest.json.

const icon = (name: string, size: number, purpose = 'any') => ({
  src: `./assets/icons/${name}-${size}x${size}.png`,
  sizes: `${size}x${size}`,
  type: 'image/png',
  purpose,
});

export const webManifest = {
  id: './',
  name: 'Arvelune — Biblioteca da Guilda',
  short_name: 'Arvelune',
  description: 'Os livros da sua turma, também sem internet.',
  lang: 'pt-BR',
  start_url: './index.html',
  scope: './',
  display: 'standalone',
  orientation: 'portrait',
  background_color: '#1d120b',
  theme_color: '#1d120b',
  icons: [icon('icon', 192), icon('icon', 512), icon('icon-maskable', 512, 'maskable')],
};
