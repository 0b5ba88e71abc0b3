// A voice message, from the microphone's first second to a file.
import { part } from '../../frame/parts.ts';
import { toastError } from '../../frame/toast.ts';
import { clockText } from './rules.ts';

const format = 'audio/webm;codecs=opus';

/** `onEnd` gets null for a recording that was cancelled or holds nothing. */
export function prepareRecorder(onEnd: (sound: Blob | null) => void): void {
  const button = part('mic-btn');
  // Set only while a recording runs, so it also tells the buttons which state they are in.
  let finish: ((keep: boolean) => void) | null = null;
  // Covers the time in which the browser asks for permission, so a second click can't open a
  // second stream.
  let asking = false;

  function showRecording(recording: boolean): void {
    part('rec-timer').textContent = clockText(0);
    part('rec-indicator').hidden = !recording;
    button.classList.toggle('recording', recording);
    button.setAttribute('aria-pressed', String(recording));
  }

  function record(stream: MediaStream, release: () => void): void {
    const options = MediaRecorder.isTypeSupported(format) ? { mimeType: format } : {};
    const recorder = new MediaRecorder(stream, options);
    const pieces: Blob[] = [];
    let wanted = true;
    let seconds = 0;
    recorder.start(250);
    const clock = setInterval(() => (part('rec-timer').textContent = clockText(++seconds)), 1000);
    recorder.ondataavailable = ({ data }) => data.size > 0 && pieces.push(data);
    // Comes after the last piece of data, so `pieces` is complete. It also comes when the
    // microphone's tracks end by themselves; `wanted` is still true then and the sound is kept.
    recorder.onstop = () => {
      release();
      clearInterval(clock);
      finish = null;
      showRecording(false);
      // An iPhone records MP4, and plays it only under its own name. The store knows that as a film's.
      const type = recorder.mimeType.includes('mp4') ? 'video/mp4' : 'audio/webm';
      onEnd(wanted && pieces.length > 0 ? new Blob(pieces, { type }) : null);
    };
    finish = (keep) => {
      // Until onstop has run, a later call still counts: a cancel right after the stop discards
      // the recording. The state check keeps stop() from being called twice.
      wanted = keep;
      if (recorder.state !== 'inactive') recorder.stop();
    };
    showRecording(true);
  }

  async function start(): Promise<void> {
    let stream: MediaStream | undefined;
    // Looks at `stream` only when called. After a refusal there is nothing to stop; if the
    // recorder fails on an open stream, the microphone is let go.
    const release = () => stream?.getTracks().forEach((track) => track.stop());
    asking = true;
    try {
      stream = await navigator.mediaDevices.getUserMedia({ audio: true });
      record(stream, release);
    } catch {
      release();
      toastError('Microfone indisponível');
    }
    asking = false;
  }

  // A click ends and keeps a running recording, does nothing while permission is being asked for,
  // and otherwise starts one.
  button.addEventListener('click', () => (finish ? finish(true) : asking || start()));
  part('rec-cancel').addEventListener('click', () => finish?.(false));
}
