// Reading a text aloud: by the phone shell's own voice where there is one, else by the browser's.
import { askShell, shellCan } from './shell.ts';

/** What becomes of one request to speak. */
export type SpeechState = 'playing' | 'rest' | 'unavailable';

const retryMs = 260;

const isMobile = () => /android|iphone|ipad|ipod/i.test(navigator.userAgent);
let pageRate = 0;
const rate = () => pageRate || (isMobile() ? 0.88 : 0.94);
const synthesiser = () => (globalThis.speechSynthesis as SpeechSynthesis | undefined) ?? null;

/** A page for beginners speaks more slowly than the others. */
export function setSpeechRate(value: number): void {
  pageRate = value;
}

/** About as long as the words take to say, in milliseconds. */
export function estimateSpeechDuration(text: string): number {
  const words = text.trim().split(/\s+/).filter(Boolean).length;
  return Math.min(7000, Math.max(1600, words * 520));
}

/** The voice for a language: its own country first, then any of the same language. */
export function pickSpeechVoice<Voice extends { lang: string }>(
  voices: readonly Voice[],
  language: string,
): Voice | undefined {
  const wanted = language.toLowerCase();
  const primary = wanted.split('-')[0]!;
  const tagged = (fits: (tag: string) => boolean) =>
    voices.find((voice) => fits(voice.lang.toLowerCase()));
  if (!primary) return undefined;
  return (
    tagged((tag) => tag === wanted) ??
    tagged((tag) => tag.startsWith(`${primary}-`)) ??
    tagged((tag) => tag === primary)
  );
}

let prepared = false;

/** Browsers keep the voice locked until the first touch, and pause it while the page is hidden. */
export function prepareSpeech(): void {
  const voice = synthesiser();
  if (prepared || !voice) return;
  prepared = true;
  voice.getVoices();
  const gestures = ['touchstart', 'pointerdown', 'click'];
  const unlock = () => {
    voice.resume();
    for (const type of gestures) document.removeEventListener(type, unlock);
  };
  for (const type of gestures) document.addEventListener(type, unlock, { passive: true });
  document.addEventListener('visibilitychange', () => {
    if (!document.hidden && voice.paused) voice.resume();
  });
}

/** Gives a recording of the text, when there is one. */
type Recordings = (text: string, language: string) => Promise<HTMLAudioElement | undefined>;
let findRecording: Recordings | undefined;

/** From now on a recorded voice comes before the device's own. */
export function useRecordings(find: Recordings): void {
  findRecording = find;
}

let endCurrent = () => {};

export function stopSpeech(): void {
  endCurrent();
  synthesiser()?.cancel();
  void askShell('NativeSpeech', 'stop');
}

/** Speaks the text; what was being said before stops. `onState` hears how it goes. */
export async function speakText(
  written: string,
  language = 'es-ES',
  onState: (state: SpeechState) => void = () => {},
): Promise<boolean> {
  endCurrent();
  // Voices read "I / me" as "I slash me".
  const text = written.replaceAll(' / ', ', ');
  let over = false;
  const end = () => {
    if (!over) onState('rest');
    over = true;
  };
  endCurrent = end;
  onState('playing');
  const recording = await findRecording?.(text, language);
  if (over) return true;
  if (recording && (await playRecording(recording, end))) {
    endCurrent = () => {
      recording.pause();
      end();
    };
    return true;
  }
  if (await speakNatively(text, language)) {
    setTimeout(end, estimateSpeechDuration(text));
    return true;
  }
  const voice = synthesiser();
  if (!voice) {
    over = true;
    onState('unavailable');
    return false;
  }
  if (!over) speakInBrowser(voice, text, language, end, () => over);
  return true;
}

async function playRecording(recording: HTMLAudioElement, end: () => void): Promise<boolean> {
  for (const type of ['ended', 'error', 'pause']) recording.addEventListener(type, end);
  try {
    await recording.play();
    return true;
  } catch {
    return false;
  }
}

async function speakNatively(text: string, lang: string): Promise<boolean> {
  if (!shellCan('NativeSpeech', 'speak')) return false;
  await askShell('NativeSpeech', 'stop');
  return (await askShell('NativeSpeech', 'speak', { text, lang, rate: rate(), pitch: 1 })) !== null;
}

function speakInBrowser(
  voice: SpeechSynthesis,
  text: string,
  language: string,
  end: () => void,
  isOver: () => boolean,
  retries = isMobile() ? 1 : 0,
): void {
  let tried = false;
  const retry = () => {
    if (tried || isOver()) return;
    tried = true;
    if (retries > 0) speakInBrowser(voice, text, language, end, isOver, retries - 1);
    else end();
  };
  const words = new SpeechSynthesisUtterance(text);
  const speaker = pickSpeechVoice(voice.getVoices(), language);
  if (speaker) words.voice = speaker;
  words.lang = speaker?.lang ?? language;
  words.rate = rate();
  words.onend = end;
  words.onerror = () => setTimeout(retry, retryMs);
  voice.cancel();
  voice.resume();
  voice.speak(words);
  // Some phones swallow the first request without a word; some have no voice at all.
  if (isMobile()) {
    setTimeout(() => {
      if (voice.paused) voice.resume();
      if (!voice.speaking) retry();
    }, retryMs);
  }
}
