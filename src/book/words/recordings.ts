// Where a recorded voice is found: a word in a dictionary, anything else with a service that reads.
import { answerWithin } from '../../platform/pause.ts';
import { settings } from '../../platform/settings.ts';
import { useRecordings } from '../../platform/speech.ts';
import { recordingIn, type Entry } from './rules.ts';

const { dictionary, reader } = settings.voices;

async function fromDictionary(text: string, language: string): Promise<string | undefined> {
  const word = text.trim().toLowerCase();
  // A term of two words is not its first one.
  if (!dictionary || !language.startsWith('en') || !/^[a-z'-]+$/.test(word)) return undefined;
  try {
    const answer = await answerWithin(3500, fetch(`${dictionary}/api/v2/entries/en/${word}`));
    return answer?.ok ? recordingIn((await answer.json()) as Entry[]) : undefined;
  } catch {
    return undefined;
  }
}

useRecordings(async (text, language) => {
  const spoken = new URLSearchParams({ ie: 'UTF-8', tl: language, client: 'tw-ob', q: text });
  const address =
    (await fromDictionary(text, language)) ?? (reader && `${reader}/translate_tts?${spoken}`);
  return address ? new Audio(address) : undefined;
});
