// On the teacher's profile page: how many rows she has not discarded, and a note for each new one.
import { html } from 'lit-html';
import { part } from '../frame/parts.ts';
import { listenLive } from '../platform/live.ts';
import { oneAtATime } from '../platform/one-at-a-time.ts';
import type { SupabaseClient } from '../platform/supabase.ts';
import { announce } from './announce.ts';
import type { InfractionRow } from './feed/rows.ts';

/**
 * Keys are the values of `tipo` in the rows. One that is missing here still gets a note, with the
 * general wording.
 */
const verbs = new Map([
  ['saida_app', 'saiu do app'],
  ['janela_flutuante', 'abriu janela flutuante'],
  ['split_screen', 'entrou em tela dividida'],
  ['saida_pagina', 'tentou sair da pagina'],
  ['captura_tela', 'tentou capturar a tela'],
]);

const openConsole = () => location.assign('/auth/admin.html');

function showAdminGuardToast({ aluno_nome, tipo }: InfractionRow): void {
  const lines = html`<strong>🚨 Alerta pedagógico</strong>
    <span><b>${aluno_nome || 'Aluno'}</b> ${verbs.get(tipo) ?? 'teve uma infração'}.</span>
    <small>Toque para abrir o painel admin.</small>`;
  announce('guard-profile-toast', lines, 9000, openConsole);
}

export function initAdminGuardFeed(client: SupabaseClient): void {
  const button = part('btn-guard-profile');
  button.addEventListener('click', openConsole);

  // Unlike the console's badge, this counts the rows saved for reports too.
  const recount = oneAtATime(async () => {
    // With `head` the server sends the exact count and no rows, so the cost doesn't grow with the
    // table.
    const rows = client.from('infracoes').select('id', { count: 'exact', head: true });
    const { count, error } = await rows.eq('descartado_professor', false);
    // Keeps the last known number on the button; falling through would turn a failed request into
    // 0 and hide it.
    if (error) return;
    button.textContent = `🚨 Infrações (${count ?? 0})`;
    button.hidden = !count;
  });

  void recount();
  listenLive<InfractionRow>({
    channel: 'guard-profile-feed',
    tables: [
      {
        table: 'infracoes',
        event: 'INSERT',
        // The number is asked for again and not raised by one, so it can't drift from the table.
        // Updates recount without a note, since discarding a row changes the number but is no new
        // incident. Catching up recounts too, and so announces none of the rows it finds.
        hear(row) {
          void recount();
          showAdminGuardToast(row);
        },
      },
      { table: 'infracoes', event: 'UPDATE', hear: () => void recount() },
    ],
    catchUp: recount,
  });
}
