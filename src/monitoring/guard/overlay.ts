// What stands between a reader who has left and her book, until she has answered.
import { html, nothing, render } from 'lit-html';
import { setBlocking } from '../../frame/overlay.ts';
import type { ReadingIncident } from './rules.ts';
import styles from './overlay.css?inline';

/**
 * Holds only the kinds that reach the overlay. A saida_pagina is written by `recordPageExit`
 * without being shown, so it needs no label; any new kind that is shown does.
 */
const TYPE_LABEL: Record<string, string> = {
  saida_app: '📱 Saida do Aplicativo',
  janela_flutuante: '🪟 Janela Flutuante / Barra de Notificacoes',
  split_screen: '📐 Tela Dividida / Janela Reduzida',
};

/**
 * Serves both saida_app and janela_flutuante, as `draw` picks the other set for split_screen
 * alone.
 */
const absenceTexts = {
  tip: html`💡 <b>Se foi algo importante:</b><br />Guarde o celular, vá até o professor e explique o
    motivo.<br /><i>O professor pode descartar este aviso no sistema.</i>`,
  confirm: '📤 ENTENDIDO — Notificar Professor e Continuar',
  accident: '↩ Saí sem querer — Voltar ao App (ainda será registrado)',
};

const splitTexts = {
  tip: html`📏 <b>Janela reduzida detectada:</b><br />Volte para a tela cheia antes de continuar.
    Enquanto o app permanecer reduzido, o aviso continua bloqueando a leitura.`,
  confirm: '📏 Voltei para tela cheia — Continuar',
  accident: '↩ Voltar sem querer — Registrar e Continuar',
};

const stillReduced = html`📏 <b>Ainda em janela reduzida.</b><br />Volte para a tela cheia para
  liberar a leitura e evitar novas infrações.`;

/** `finalize` answers whether the incident is over. Gives the way to show one. */
export function buildOverlay(
  name: string,
  finalize: (reason: string, confirmed: boolean) => boolean,
) {
  const overlay = Object.assign(document.createElement('dialog'), { id: 'klv-guard-ov' });
  overlay.setAttribute('role', 'alertdialog');
  overlay.setAttribute('aria-labelledby', 'klv-guard-title');
  // Her words are not for the book's keyboard shortcuts.
  overlay.addEventListener('keydown', (event) => event.stopPropagation());
  overlay.append(Object.assign(document.createElement('style'), { textContent: styles }));
  document.body.append(overlay);
  // Looked up at each use because the input exists only once `draw` has run. Calling this before
  // the first draw would give null, whatever the `!` says.
  const reason = () => overlay.querySelector('input')!;

  // Draws the whole dialog again from its arguments. lit-html touches only the parts that changed,
  // so after a refusal the input element stays and keeps what she has typed.
  function draw(incident: ReadingIncident, count: number, refused = false): void {
    const { type, secondsAway } = incident;
    const { tip, confirm, accident } = type === 'split_screen' ? splitTexts : absenceTexts;
    // Both buttons end the incident in the same way and differ only in the `confirmed` that is
    // stored. When `finalize` answers false, the dialog stays up with the same count, and the
    // tip's place is taken by the note that the window is still reduced, scrolled into view.
    const close = (confirmed: boolean) => () => {
      if (finalize(reason().value, confirmed)) return setBlocking(overlay, false);
      draw(incident, count, true);
      overlay.querySelector('#klv-guard-tip')!.scrollIntoView({ block: 'nearest' });
    };
    // Left out at 0 seconds: a split screen is registered with `secondsAway` 0 because it begins
    // while she is still there, whereas a saida_app of 2 seconds shows the line.
    const time = html`<br />Tempo fora do app: <b>${secondsAway} segundos</b>`;
    render(
      html`<div id="klv-guard-box">
        <p class="siren" aria-hidden="true">🚨</p>
        <h2 id="klv-guard-title">INFRAÇÃO PEDAGÓGICA DETECTADA</h2>
        <p id="klv-guard-type">${TYPE_LABEL[type]}${secondsAway > 0 ? time : nothing}</p>
        <p id="klv-guard-count">⚠️ Infração nº <b>${count}</b> nesta sessão — ${name}</p>
        <p id="klv-guard-copy">
          Você saiu da <b>Arvelune</b> ou reduziu a área de leitura.<br />Esta ação foi
          <strong>registrada automaticamente</strong> e enviada ao professor.
        </p>
        <p id="klv-guard-tip" role="status">${refused ? stillReduced : tip}</p>
        <label>
          📝 Descreva o motivo (opcional)
          <input
            id="klv-guard-reason"
            maxlength="140"
            autocomplete="off"
            placeholder="Ex: recebi ligação urgente, problema técnico..."
          />
        </label>
        <button type="button" id="klv-guard-ok" @click=${close(true)}>${confirm}</button>
        <button type="button" id="klv-guard-acc" class="button-plain" @click=${close(false)}>
          ${accident}
        </button>
      </div>`,
      overlay,
    );
  }

  return function showOverlay(incident: ReadingIncident, count: number): void {
    draw(incident, count);
    // Nothing binds the input's value in the template, so a reason given for an earlier incident
    // would still stand here. It must come after `draw`, which makes the input the first time.
    reason().value = '';
    setBlocking(overlay, true);
    // By the time this runs she may have answered already; a closed dialog must not pull the focus
    // out of the book.
    setTimeout(() => overlay.open && reason().focus(), 180);
  };
}
