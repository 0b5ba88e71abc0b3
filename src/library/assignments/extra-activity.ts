/*
 * Fills the page of one extra activity, named by `id` in the address. The row is read once; when
 * it is there, its texts and attachment are shown and a countdown starts that renews itself until
 * the deadline. Without a row the page says that nothing was found.
 */
import { part } from '../../frame/parts.ts';
import { isWebUrl, resolveUrl } from '../../school/addresses.ts';
import { getBackend } from '../../platform/backend.ts';
import { describeDeadline } from './deadline.ts';
import type { ExtraActivityRow } from '../../school/extra-activity.ts';

async function readActivity(): Promise<ExtraActivityRow | null> {
  const id = new URLSearchParams(location.search).get('id');
  const client = await getBackend();
  if (!client || !id) return null;
  const { data } = await client
    .from('extra_activities')
    .select('id,tema,subtema,questoes,anexo_url,anexo_tipo,prazo_at,ativa')
    .eq('id', id)
    .maybeSingle();
  return data;
}

function show(activity: ExtraActivityRow): void {
  document.title = `${activity.tema} — Atividade Extra`;
  // `textContent` shows what was written as it stands; markup in it is not interpreted.
  part('ea-tema').textContent = activity.tema;
  part('ea-subtema').textContent = activity.subtema;
  part('ea-questoes').textContent = activity.questoes;
  const attachment = buildAttachment(activity);
  if (attachment) part('ea-anexo-box').append(attachment);
  part('ea-anexo-box').hidden = !attachment;
  part('ea-countdown-bar').hidden = part('ea-content').hidden = false;
  countDown(activity);
}

/** Tells every second how long the activity is open, until it is not. */
function countDown(activity: ExtraActivityRow): void {
  // Worked out from the clock each time, so late timers don't add up to a wrong countdown. Once
  // the activity has ended, no further timer is set and the closing words stay.
  const { open, before, time, after } = describeDeadline(activity);
  const bar = part('ea-countdown-bar');
  const strong = document.createElement('strong');
  strong.textContent = time;
  bar.classList.toggle('ended', !open);
  bar.replaceChildren(before, strong, after);
  if (open) setTimeout(() => countDown(activity), 1000);
}

function buildAttachment({ anexo_url, anexo_tipo }: ExtraActivityRow): HTMLElement | null {
  const address = resolveUrl(anexo_url ?? '', location.href);
  // An address that is not accepted as a web address gives no attachment, and `show` then hides
  // the box.
  if (!isWebUrl(address)) return null;
  if (anexo_tipo === 'imagem') {
    const picture = new Image();
    picture.alt = 'Anexo da atividade';
    picture.src = address.href;
    return picture;
  }
  const link = document.createElement('a');
  link.href = address.href;
  link.target = '_blank';
  link.rel = 'noopener';
  link.textContent =
    anexo_tipo === 'documento' ? '📄 Abrir documento anexo' : '🔗 Abrir link anexo';
  return link;
}

part('back-btn').addEventListener('click', () => {
  // A page opened in a tab of its own has nothing to go back to, so it leads to the library
  // instead.
  if (history.length > 1) history.back();
  else location.assign('index.html');
});

function showMissing(): void {
  // It still says that the activity is loading.
  part('ea-tema').hidden = true;
  const advice = navigator.onLine ? '' : ' Conecte-se à internet e tente de novo.';
  part('ea-state').textContent = `Atividade não encontrada.${advice}`;
}

/**
 * A failed request is treated like a missing activity, so the page doesn't stay on its loading
 * text.
 */
const activity = await readActivity().catch(() => null);
if (activity) show(activity);
else showMissing();
