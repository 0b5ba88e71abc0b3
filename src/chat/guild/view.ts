import { html, nothing, render } from 'lit-html';
import { repeat } from 'lit-html/directives/repeat.js';
import type { HomeReader } from '../../frame/home.ts';
import { part } from '../../frame/parts.ts';
import { formatTime } from '../../school/wording.ts';
import { dayLine, placard, teacherMark } from '../parts.ts';
import { roomDay } from '../times.ts';
import type { GuildMessage } from './messages.ts';

type Remove = (row: GuildMessage) => unknown;

function message(row: GuildMessage, reader: HomeReader, remove: Remove) {
  const own = row.sender_id === reader.id;
  const side = own ? 'sent mine' : 'received other';
  const sender = [row.sender_nome, row.sender_serie].filter(Boolean).join(' · ');
  const bin = html`<button title="Apagar" aria-label="Apagar" @click=${() => remove(row)}>
    <svg class="chat-icon" viewBox="0 0 24 24" aria-hidden="true">
      <path d="M4 7h16M9 7V4h6v3M6 7l1 13h10l1-13M10 11v5M14 11v5"></path>
    </svg>
  </button>`;
  const words = html`<p class="msg-text">${row.content}</p>
    <p class="msg-meta">
      ${formatTime(row.created_at)} ${own || reader.isTeacher ? bin : nothing}
    </p>`;
  return html`<div
    id="cgmsg-${row.id}"
    class="msg ${side} ${row.sender_tipo === 'admin' ? 'admin-msg' : ''}"
  >
    ${own ? nothing : html`<p class="msg-name">${row.sender_tipo === 'admin' ? teacherMark : nothing}${sender}</p>`}
    <div class="bubble">
      ${row.deleted_at ? html`<p class="msg-gone">🗑 Mensagem apagada</p>` : words}
    </div>
  </div>`;
}

export function drawRoom(rows: GuildMessage[], reader: HomeReader, remove: Remove): void {
  const line = (row: GuildMessage, place: number) => [
    dayLine(rows, place, roomDay),
    message(row, reader, remove),
  ];
  const invitation = ['Nenhuma mensagem ainda.', 'Sê o primeiro a falar, guerreiro.'];
  render(
    rows.length > 0
      ? repeat(rows, ({ id }) => id, line)
      : placard('chat-geral-empty', '💬', ...invitation),
    part('chat-geral-list'),
  );
}
