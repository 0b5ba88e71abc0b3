// Reading aloud in an activity. The code for it comes only where something is read aloud.

/** Says a text in that language; nothing without a language. Call it when the activity wakes. */
export function voiceIn(lang?: string): (text: string) => void {
  if (!lang) return () => {};
  const speech = import('../../platform/speech.ts');
  void speech.then(({ prepareSpeech }) => prepareSpeech());
  return (text) => void speech.then(({ speakText }) => speakText(text, lang));
}
