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
  const say = (text: string, pressed: boolean) => {
    part('music-toggle').textContent = text;
    part('music-toggle').setAttribute('aria-pressed', String(pressed));
  };
  if (!music.paused) {
    music.pause();
    return say('Ativar trilha sonora da pagina', false);
  }
  // After a lost network it would refuse for ever.
  if (music.error) music.load();
  music.volume = 0.45;
  const started = music.play();
  // The music may take a while to arrive; her tap counts at once.
  say('Pausar trilha sonora', true);
  await started.catch(({ name }: Error) => {
    if (name === 'AbortError') return; // She has stopped it meanwhile.
    music.pause();
    say('Toque novamente para ativar a musica', false);
  });
}

highlightPlatform();
void loadRelease();
part('music-toggle').addEventListener('click', toggleMusic);
