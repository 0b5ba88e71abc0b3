// Who is at the other end, and whether she is here.
import { render } from 'lit-html';
import { avatar } from '../../frame/avatar.ts';
import { part } from '../../frame/parts.ts';
import type { Person } from '../../people/messages.ts';
import { isOnline } from '../../people/presence.ts';
import { showMenu } from './menu.ts';
import type { Talk } from './talk.ts';

const presencePoll = 30_000;
/** In a conversation a beat and a half of silence is absence. */
const onlineWithin = 90_000;

// Runs once on import, so that an avatar without a person fills the place until the partner is
// found.
render(avatar({}), part('partner-avatar'));

/**
 * Each call adds a click listener and a timer that is never stopped, so call it once per page.
 */
export function showPartner({ client, partnerId, peerId }: Talk, partner: Person): void {
  const status = part('partner-status');
  part('partner-name').textContent = partner.name;
  part('partner-role').hidden = !partner.isTeacher;
  const face = { nome_completo: partner.name, avatar_url: partner.avatar };
  render(avatar(face), part('partner-avatar'));
  if (peerId) status.textContent = 'VIGILÂNCIA DO MESTRE';

  part('chat-options').addEventListener('click', ({ currentTarget }) => {
    // The menu opens below the button, 180 pixels left of its right edge: a right edge at 380
    // gives 200. showMenu moves it further in if it would leave the window.
    const { right, bottom } = (currentTarget as Element).getBoundingClientRect();
    const page = partner.hasAccount ? 'perfil-publico' : 'perfil-aluno';
    const act = () => location.assign(`/auth/${page}.html?id=${encodeURIComponent(partnerId)}`);
    showMenu(right - 180, bottom, [{ label: '👤 Ver perfil', act }]);
  });

  async function showPresence(): Promise<void> {
    const query = client.from('presence').select('last_seen').eq('id', partnerId);
    const { data } = await query.maybeSingle();
    // A failed query, a missing row and an empty time all end here, and the dot keeps the state it
    // had.
    if (!data?.last_seen) return;
    const online = isOnline(data.last_seen, onlineWithin);
    part('presence-dot').hidden = false;
    part('presence-dot').classList.toggle('online', online);
    // The teacher's status line keeps its own words; the dot follows the partner either way.
    if (!peerId) status.textContent = online ? 'ONLINE AGORA' : 'MENSAGEM PRIVADA';
  }
  setInterval(showPresence, presencePoll);
  // The timer first fires after 30 seconds, so the first answer is asked for here.
  void showPresence();
}
