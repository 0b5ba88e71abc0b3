import { part, setTexts } from '../../frame/parts.ts';
import { isApple } from '../elements.ts';
import { loadRelease } from './release.ts';

function highlightPlatform(): void {
  part(isApple() ? 'ios-card' : 'android-card').classList.add('active');
  if (isApple()) setTexts({ 'ios-open-cta': 'Abrir no Safari do iPhone' });
  else if (/android/i.test(navigator.userAgent))
    setTexts({ 'android-download-cta': 'Baixar APK deste Android' });
}

async function toggleMusic(): Promise<void> {
  const music = part<HTMLAudioElement>('bg-music');
  const button = part('music-toggle');
  try {
    if (music.paused) {
      music.volume = 0.45;
      await music.play();
    } else music.pause();
    button.textContent = music.paused ? 'Ativar trilha sonora da pagina' : 'Pausar trilha sonora';
    button.setAttribute('aria-pressed', String(!music.paused));
  } catch {
    button.textContent = 'Toque novamente para ativar a musica';
  }
}

highlightPlatform();
void loadRelease();
part('music-toggle').addEventListener('click', toggleMusic);
