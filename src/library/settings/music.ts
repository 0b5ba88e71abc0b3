// The guild's music, played when the reader wants it and the browser allows it.
import { getPreferences, setPreferences } from '../../frame/preferences.ts';
import { BG_TRACKS, nextTrack } from './tracks.ts';

const player = () => document.getElementById('bg-music') as HTMLAudioElement | null;

let lastTrack: number | null = null;
/** The music has been heard on this page. */
let started = false;
/** It rests because the page is out of sight, not because the reader wished it. */
let resting = false;

function chooseTrack(audio: HTMLAudioElement): void {
  lastTrack = nextTrack(lastTrack, BG_TRACKS.length);
  audio.src = BG_TRACKS[lastTrack]!;
}

async function play(audio: HTMLAudioElement): Promise<void> {
  try {
    await audio.play();
    started = true;
    stopWaitingForGesture();
  } catch {
    // Browsers allow sound only after the reader has touched the page.
    document.addEventListener('click', playOnGesture);
    document.addEventListener('touchstart', playOnGesture, { passive: true });
  }
}

function playOnGesture(): void {
  const audio = player();
  if (audio && getPreferences().bgMusicEnabled) void play(audio);
}

function stopWaitingForGesture(): void {
  document.removeEventListener('click', playOnGesture);
  document.removeEventListener('touchstart', playOnGesture);
}

/** Starts the music, once; later calls leave it as it is. */
export function startBgMusic(): void {
  const audio = player();
  if (!audio || started || !getPreferences().bgMusicEnabled) return;
  if (!audio.src) chooseTrack(audio);
  void play(audio);
}

/** Makes the music follow the reader's preferences. */
export function applyBgMusicPreference(): void {
  const audio = player();
  if (!audio) return;
  const { bgMusicEnabled, bgMusicVolume } = getPreferences();
  audio.volume = bgMusicVolume;
  audio.muted = !bgMusicEnabled;
  if (!bgMusicEnabled) {
    stopWaitingForGesture();
    audio.pause();
    resting = false;
  } else if (!started) {
    startBgMusic();
  } else if (audio.paused && !document.hidden) {
    void play(audio);
  }
}

export function syncQuickMusicButton(): void {
  const button = document.getElementById('mute-btn');
  if (!button) return;
  const { bgMusicEnabled } = getPreferences();
  button.style.display = bgMusicEnabled ? 'flex' : 'none';
  button.title = bgMusicEnabled ? 'Desativar musica de fundo' : 'Ativar musica de fundo';
  button.setAttribute('aria-label', button.title);
}

const toggleMute = () => setPreferences({ bgMusicEnabled: !getPreferences().bgMusicEnabled });

function rest(): void {
  const audio = player();
  if (!audio || audio.paused) return;
  audio.pause();
  resting = true;
}

function resume(): void {
  const audio = player();
  if (!audio || !resting || document.hidden) return;
  resting = false;
  if (started && getPreferences().bgMusicEnabled) void play(audio);
}

export function prepareMusic(): void {
  const audio = player();
  audio?.addEventListener('ended', () => {
    if (!getPreferences().bgMusicEnabled) return;
    chooseTrack(audio);
    void play(audio);
  });
  document.getElementById('mute-btn')?.addEventListener('click', toggleMute);
  document.addEventListener('visibilitychange', () => (document.hidden ? rest() : resume()));
  window.addEventListener('blur', rest);
  window.addEventListener('focus', resume);
  window.addEventListener('pageshow', ({ persisted }) => persisted && resume());
}
