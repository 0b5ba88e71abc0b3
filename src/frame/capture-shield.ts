// The classroom rule against capturing, printing and copying the content: a shortcut or a print
// blacks the page out, says why, and is reported to the teacher, who is free of it herself.
import type { PageIdentity } from '../people/reader.ts';
import { debounced } from '../platform/pause.ts';
import { callShell } from '../platform/shell.ts';
import { session } from '../platform/store.ts';
import { readAttempt } from './capture-attempt.ts';
import { setBlocking } from './overlay.ts';
import { newElement } from './parts.ts';
import './capture-shield.css';

const captureModeKey = 'klv-hud-capture';
const blackoutMs = 2000;
const cardMs = 2200;
const reportCooldownMs = 4000;
const syncDelayMs = 140;

interface ScreenProtection {
  isProtectionEnabled(): boolean;
  syncPolicy(): void;
  setHudModeEnabled(enabled: boolean): void;
}

declare global {
  var KLVScreenProtection: ScreenProtection | undefined;
}

/**
 * An event's target can also be the document or a text node, which have no `closest`; those count
 * as no match.
 */
const closest = (target: EventTarget | null, selector: string) =>
  target instanceof Element ? target.closest(selector) : null;

const editable = 'input, textarea, select, [contenteditable=""], [contenteditable="true"]';

/**
 * `reader` is asked anew at each check, so a change of role takes effect without binding the
 * listeners again.
 */
export function raiseCaptureShield(reader: () => PageIdentity): { sync: () => void } {
  const { shield, message, button } = buildShield();
  let timer = 0;
  // Null until the shell has first answered. It equals neither true nor false, so the first
  // `applyNativeSecure` always asks.
  let secure: boolean | null = null;
  let lastReport = { source: '', at: 0 };

  // The teacher is exempt by role. For others capture mode needs both the session's flag and the
  // class on the body; either one alone leaves the protection on.
  const enabled = () =>
    reader().role !== 'admin' &&
    !(session.readText(captureModeKey) === '1' && document.body.classList.contains('hud-active'));

  // Every change of state passes through here and first drops the pending timer, so a step left
  // from an earlier attempt can't alter the new state. Null clears both classes and closes the
  // dialog.
  const show = (state: 'blackout' | 'blur' | null) => {
    clearTimeout(timer);
    document.body.classList.toggle('klv-sensitive-blackout', state === 'blackout');
    document.body.classList.toggle('klv-sensitive-blur', state === 'blur');
    shield.classList.toggle('show', state !== null);
    shield.classList.toggle('blackout', state === 'blackout');
    setBlocking(shield, state !== null);
  };
  const hide = () => show(null);

  const report = (source: string) => {
    const now = Date.now();
    // Holds back a repeat of the latest source only: the same shortcut after 3 seconds is dropped,
    // after 4 seconds it is reported again.
    if (lastReport.source === source && now - lastReport.at < reportCooldownMs) return;
    lastReport = { source, at: now };
    globalThis.KLVActivityTracker?.reportEvent(
      'captura_tela',
      0,
      `Tentativa de captura bloqueada: ${source}.`,
      { source },
      { dedupeKey: `captura_tela:${source}` },
    );
  };

  // Blacks out for 2000 ms, then shows the card over a blurred page for 2200 ms, so the page is
  // back after about 4.2 seconds. Each timer is set after its `show`, which would otherwise clear
  // it. A new attempt on the way starts over from the blackout.
  const react = (source: string) => {
    show('blackout');
    timer = window.setTimeout(() => {
      message.textContent = 'Captura detectada. A tela foi ocultada.';
      show('blur');
      timer = window.setTimeout(hide, cardMs);
    }, blackoutMs);
    // Replaces what the clipboard holds. Where the browser offers no clipboard or refuses the
    // write, the report still goes out.
    navigator.clipboard?.writeText('Conteudo protegido pela Arvelune.').catch(() => undefined);
    report(source);
  };

  const applyNativeSecure = async () => {
    const wanted = enabled();
    if (secure === wanted) return;
    try {
      const answer = await callShell('ScreenSecurity', 'setSecureEnabled', { enabled: wanted });
      // Only an answer from the shell changes `secure`. After no answer or an error it keeps its
      // old value, so the next sync tries again.
      if (answer !== undefined) secure = answer.enabled === true;
    } catch (error) {
      console.warn('[KLV secure] Falha ao aplicar FLAG_SECURE:', error);
    }
  };

  // Also takes down a shield that is showing and ends its timers, before the shell is told of the
  // current rule.
  const sync = debounced(syncDelayMs, () => {
    hide();
    void applyNativeSecure();
  });

  button.addEventListener('click', hide);
  const onKey = (event: KeyboardEvent) => {
    const attempt = enabled() ? readAttempt(event) : null;
    // Copying from a field the reader can type in stays allowed. Elsewhere it is stopped without a
    // shield or a report.
    if (!attempt || (attempt === 'copy' && closest(event.target, editable))) return;
    event.preventDefault();
    event.stopPropagation();
    if (attempt !== 'copy') react(attempt);
  };
  // Listening in the capture phase puts this ahead of handlers deeper in the page, and stopping
  // the event there keeps the shortcut from reaching them.
  document.addEventListener('keydown', onKey, true);
  // Windows tells of this key only once it is let go: the picture lies in the clipboard by then.
  document.addEventListener('keyup', (event) => event.key === 'PrintScreen' && onKey(event), true);
  for (const type of ['contextmenu', 'copy', 'cut', 'dragstart']) {
    document.addEventListener(
      type,
      (event) => {
        // The books' games are played by dragging their pieces.
        const piece = type === 'dragstart' && closest(event.target, '[draggable="true"]');
        // Fields that can be edited keep their menu, copy, cut and drag.
        if (enabled() && !piece && !closest(event.target, editable)) event.preventDefault();
      },
      true,
    );
  }
  // This event can't be cancelled, so printing isn't stopped; the page is hidden instead, and
  // `afterprint` brings it back without waiting for the timers.
  window.addEventListener('beforeprint', () => {
    if (enabled()) react('Evento detectado: beforeprint');
  });
  window.addEventListener('afterprint', hide);
  for (const type of ['focus', 'pageshow', 'storage', 'klv-hud-mode-change']) {
    window.addEventListener(type, sync);
  }

  globalThis.KLVScreenProtection = {
    isProtectionEnabled: enabled,
    syncPolicy: sync,
    // Sets only the session's half of capture mode; the protection lifts once the body has
    // `hud-active` as well. The sync comes after the write because it reads the flag.
    setHudModeEnabled(on) {
      if (on) session.writeText(captureModeKey, '1');
      else session.remove(captureModeKey);
      sync();
    },
  };
  return { sync };
}

/** Capture mode belongs to the teacher; it ends with her turn at the device. */
export function endCaptureMode(): void {
  // Both halves go, so neither a leftover flag nor a leftover class can switch the mode on for the
  // next reader.
  session.remove(captureModeKey);
  document.body.classList.remove('hud-active');
}

function buildShield() {
  const part = <K extends keyof HTMLElementTagNameMap>(tag: K, name: string, text: string) =>
    newElement(tag, `klv-shield-${name}`, text);
  const message = part('p', 'msg', 'Este conteudo esta protegido.');
  message.id = 'klv-capture-shield-msg';
  const button = part('button', 'btn', 'Continuar leitura');
  button.id = 'klv-capture-shield-btn';
  button.type = 'button';

  const card = part('div', 'card', '');
  card.append(
    part('p', 'kicker', 'Arvelune'),
    part('p', 'title', 'Captura bloqueada'),
    message,
    part('p', 'meta', 'A tentativa foi bloqueada ou registrada nesta sessao.'),
    button,
  );
  const shield = document.createElement('dialog');
  shield.id = 'klv-capture-shield';
  shield.setAttribute('aria-label', 'Captura bloqueada');
  shield.append(card);
  // `showModal` throws on a dialog outside the document, so it is attached here, still closed,
  // before `show` can open it.
  document.body.append(shield);
  return { shield, message, button };
}
