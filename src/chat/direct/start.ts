// Opens the conversation that the address asks for: "?with=" the partner, and for the teacher
// "&peer=" a second student, whose conversation with the first she reads.
import { part } from '../../frame/parts.ts';
import { toastError } from '../../frame/toast.ts';
import { findPeople } from '../../people/messages.ts';
import { hasAccountSession, isUuid, readerOfDevice } from '../../people/reader.ts';
import { backendConfigured } from '../../platform/settings.ts';
import { tables } from '../../platform/tables.ts';
import { fitAboveKeyboard } from '../parts.ts';
import { prepareComposer } from './composer.ts';
import { followConversation } from './conversation.ts';
import { showPartner } from './header.ts';
import { prepareMessageMenu } from './menu.ts';
import type { Talk } from './talk.ts';
import { Transcript } from './transcript.ts';

/**
 * Replaces this page in the history, so that going back doesn't lead here again.
 */
const goHome = () => location.replace('/index.html');

/** A conversation that a notice has opened has no page before it. */
const goBack = () => (history.length > 1 ? history.back() : goHome());

/** Leaves, once the reason could be read. */
function refuse(reason: string, leave = goBack): void {
  toastError(reason);
  setTimeout(leave, 1200);
}

/** Rejects when the school can't be asked. */
async function isTeacher(id: string): Promise<boolean> {
  // Without an account session the answer is no, and the school isn't asked.
  if (!hasAccountSession()) return false;
  const profile = tables.from('profiles').select('role').eq('id', id).maybeSingle();
  const { data } = await profile.throwOnError();
  return data?.role === 'admin';
}

/** Resolves once the partner is known, and never for a stranger. */
async function meetPartner(talk: Talk): Promise<void> {
  const { client, partnerId, peerId, names } = talk;
  const people = await findPeople(client, peerId ? [partnerId, peerId] : [partnerId]);
  const partner = people.get(partnerId);
  // This promise never settles, so whatever waits for the partner never runs while the page is
  // being left.
  if (!partner) return new Promise(() => refuse('Escudeiro não encontrado'));
  // Names are set before the promise resolves, as the first drawing of a watched conversation
  // needs them.
  names.set(partnerId, partner.name);
  if (peerId) names.set(peerId, people.get(peerId)?.name ?? 'Escudeiro B');
  showPartner(talk, partner);
}

async function start(): Promise<void> {
  if (!backendConfigured()) return toastError('Configuração ausente');
  const query = new URLSearchParams(location.search);
  // Lowered before ids are compared and looked up, so an address in capitals means the same
  // person.
  const partnerId = query.get('with')?.toLowerCase();
  // An empty "peer=" counts as none and opens the ordinary conversation.
  const peerId = query.get('peer')?.toLowerCase() || null;
  if (!partnerId) return goBack();
  const id = readerOfDevice();
  if (!id) return location.replace('/auth/login.html');

  if (!navigator.onLine) {
    part('chat-loading').textContent = 'Sem internet. A conversa abre assim que a conexão voltar.';
    // The start halts here and goes on by itself at the first `online` event; nothing has to be
    // loaded again.
    await new Promise((back) => window.addEventListener('online', back, { once: true }));
  }
  // Three results: true, false, and null when the school couldn't be asked. Reading along needs a
  // real answer, while one's own conversation goes on with null as for a reader who is no teacher.
  const teacher = await isTeacher(id).catch(() => null);
  if (peerId && teacher === null) return refuse('Erro ao carregar');
  const reader = { id, isTeacher: teacher === true };
  if (peerId && !reader.isTeacher) return refuse('Acesso restrito ao administrador', goHome);
  if (!peerId && partnerId === id) return refuse('Não podes enviar mensagem a ti mesmo');
  // From here on the ids go into queries, live filters and the channel's name, so other forms stop
  // at this line.
  if (!isUuid(partnerId) || (peerId && !isUuid(peerId))) return refuse('Escudeiro não encontrado');

  part('monitor-header').hidden = !peerId;
  part('chat-banner').hidden = part('input-row').hidden = !!peerId;
  const transcript = new Transcript();
  const talk: Talk = { client: tables, reader, partnerId, peerId, names: new Map(), transcript };
  // The partner is not awaited: followConversation gets the promise and reads the first page
  // meanwhile.
  const conversation = followConversation(talk, meetPartner(talk));
  // With a peer the composer isn't prepared at all, so its listeners don't exist and the menu gets
  // no way to edit.
  prepareMessageMenu(talk, conversation, peerId ? undefined : prepareComposer(talk, conversation));
}

// Set before start(), so the way back works while that still waits for the network.
part('chat-back').addEventListener('click', goBack);
fitAboveKeyboard(part('chat-wrap'));
void start();
