// What a notice on the phone says, and through which channel.
import { asRecord, firstText, type Unchecked } from '../unchecked.ts';

export const homePage = '/index.html';
export const appUpdateActions = 'klv_app_update';

/**
 * The ids must match the `channelId` that the builders below give. Android fixes a channel's
 * importance, light and vibration largely when it is first created, so a later change here may not
 * reach phones that already have it.
 */
const channel = (
  id: string,
  name: string,
  description: string,
  importance: number,
  light: string,
) => ({
  id,
  name,
  description,
  importance,
  visibility: 1,
  lights: true,
  lightColor: light,
  vibration: true,
});

// prettier-ignore
export const channels = [
  channel('klv_messages', 'Mensagens dos alunos', 'Conversas privadas e mensagens da guilda', 5, '#c9a84c'),
  channel('klv_teacher', 'Avisos do professor', 'Avisos e recados enviados para a turma', 5, '#f0d060'),
  channel('klv_updates', 'Atualizacoes da biblioteca', 'Atualizacoes de dados, conteudo e novas versoes do app', 4, '#ffe87a'),
];

/**
 * Everything is optional, since showNotice fills the gaps: a standard title and body, the updates
 * channel, and an id taken from the tag, the title or the body.
 */
export interface Notice {
  kind?: string;
  /** A notice of one kind and id shows once on a device. */
  id?: unknown;
  tag?: string;
  title?: string;
  body?: string;
  largeBody?: string;
  summary?: string;
  channelId?: string;
  actionTypeId?: string;
  targetUrl?: string;
  downloadUrl?: string;
  /** Comes back with a tap. */
  extra?: Unchecked;
}

/** What a caller says of its event: `id`, `title`, `body`, `targetUrl`, `senderName`, `type`… */
export type NoticeOptions = Unchecked;

/**
 * The ellipsis counts towards the length. With "Aula  de violino" and 6, the doubled space shrinks
 * to one, the first 5 characters are "Aula " and the result is "Aula…".
 */
export function cut(text: string, length: number): string {
  const tidy = text.replace(/\s+/g, ' ').trim();
  return tidy.length <= length ? tidy : `${tidy.slice(0, length - 1).trimEnd()}…`;
}

/**
 * A Map rather than an object, so that a type such as "constructor" finds nothing and gets the
 * general sentence.
 */
const previews = new Map([
  ['image', 'Enviou uma foto.'],
  ['video', 'Enviou um video.'],
  ['audio', 'Enviou um audio.'],
]);

export const buildMediaPreview = (type: unknown): string =>
  previews.get(String(type)) ?? 'Enviou uma nova mensagem.';

/**
 * The common shape of the builders. The caller's whole record travels along as `extra`, so
 * whatever it holds comes back with a tap; title and body are cut, `extra` isn't.
 */
const notice = (
  given: NoticeOptions,
  kind: string,
  channelId: string,
  title: string,
  body: string,
): Notice => ({
  kind,
  channelId,
  id: given.id,
  title: cut(title, channelId === 'klv_messages' ? 64 : 72),
  body: cut(body, 180),
  targetUrl: firstText(given.targetUrl, homePage),
  extra: given,
});

/**
 * The caller may name another kind. That also changes the key under which showNotice remembers it:
 * id 7 is "chat-message:7" by default and counts as a different notice under another kind.
 */
export const chatMessage = (given: NoticeOptions): Notice =>
  notice(
    given,
    firstText(given.kind, 'chat-message'),
    'klv_messages',
    firstText(given.senderName, 'Nova mensagem'),
    firstText(given.body, buildMediaPreview(given.type)),
  );

/**
 * The title is built from the sender alone; a `title` in the options is not used.
 */
export const guildMessage = (given: NoticeOptions): Notice =>
  notice(
    given,
    'guild-message',
    'klv_messages',
    `${firstText(given.senderName, 'Aluno')} enviou uma mensagem`,
    firstText(given.body, 'Nova mensagem no chat geral.'),
  );

/**
 * Shares its channel with studentNotice, but the kinds differ, so the same id can show once as
 * each.
 */
export const teacherMessage = (given: NoticeOptions): Notice =>
  notice(
    given,
    'teacher-message',
    'klv_teacher',
    firstText(given.title, 'Professor enviou um aviso'),
    firstText(given.body, 'Abra o app para ler o novo aviso da turma.'),
  );

export const studentNotice = (given: NoticeOptions): Notice =>
  notice(
    given,
    'student-notice',
    'klv_teacher',
    firstText(given.title, 'Novo aviso para voce'),
    firstText(given.body, 'Abra o app para ver a nova notificacao.'),
  );

/**
 * The `id` after the spread replaces the plain one. Without an id, version "3.2" gives the key
 * "content-update:3.2", so that version is told once; with nothing to go by, the time makes each
 * call a new notice.
 */
export const contentUpdate = (given: NoticeOptions): Notice => ({
  ...notice(
    given,
    'content-update',
    'klv_updates',
    firstText(given.title, 'Atualizacao de dados disponivel'),
    firstText(given.body, 'Os dados da biblioteca foram corrigidos e podem ser atualizados agora.'),
  ),
  id: firstText(given.id, given.version, given.code, Date.now()),
});

/**
 * The two texts prefer opposite sources. With body "A" and summary "B", the short text is "A" and
 * the opened notice reads "B"; with only one given, both use it. `actionTypeId` brings the button
 * that the start has registered under the same name.
 */
export const appUpdate = (given: NoticeOptions): Notice => ({
  ...notice(
    given,
    'app-update',
    'klv_updates',
    firstText(given.title, given.headline, 'Nova versao do app disponivel'),
    firstText(
      given.body,
      given.summary,
      'Atualize a Arvelune para receber as correcoes mais recentes.',
    ),
  ),
  id: firstText(given.id, given.versionCode, given.version, Date.now()),
  largeBody: firstText(
    given.summary,
    given.body,
    'Toque na notificacao para ver o que ha de novo nesta versao.',
  ),
  actionTypeId: appUpdateActions,
  downloadUrl: firstText(given.downloadUrl),
});

/**
 * The test for the teacher comes first, so "teacher-update" goes to klv_teacher, while
 * "app-update" goes to klv_updates. Whatever matches neither, an empty subject too, lands among
 * the messages.
 */
function channelOfPush(data: Unchecked): string {
  const subject = firstText(data.kind, data.channel, data.type).toLowerCase();
  if (/teacher|aviso|professor/.test(subject)) return 'klv_teacher';
  return /update|dados/.test(subject) ? 'klv_updates' : 'klv_messages';
}

/** A push that arrives while the application is open: Android leaves showing it to the page. */
export function receivedPush(push: Unchecked): Notice {
  const data = asRecord(push.data);
  // Kind and id together make the key that showNotice compares. A push of kind "chat-message" with
  // messageId 7 therefore meets the page's own notice of chat message 7, and only one is shown.
  const kind = firstText(data.kind, 'push-received').toLowerCase();
  // Texts are left uncut and may be empty; showNotice shortens them and puts in its standard ones.
  return {
    kind,
    id: firstText(data.messageId, data.tag, push.id, push.tag, push.title, Date.now()),
    title: firstText(push.title),
    body: firstText(push.body),
    channelId: channelOfPush(data),
    targetUrl: firstText(push.link, data.targetUrl, homePage),
    actionTypeId: kind === 'app-update' ? appUpdateActions : undefined,
    extra: data,
  };
}
