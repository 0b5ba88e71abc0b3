// An outside game opens in the shell's game viewer, else in the shell's browser, else in this window.
import { ask } from '../../frame/dialog.ts';
import { toast } from '../../frame/toast.ts';
import { settings } from '../../platform/settings.ts';
import { callShell } from '../../platform/shell.ts';
import type { GameEntry } from './catalogue.ts';

/**
 * Tells whether the shell took the page, so that the caller can go on to its next way. A plugin
 * that fails counts as one that isn't there, apart from the warning.
 */
async function opensIn(plugin: string, options: Record<string, unknown>, failure: string) {
  try {
    const opening = callShell(plugin, 'open', options);
    await opening;
    // It is the call itself that is compared, not what it resolves to: a plugin whose `open`
    // resolves with nothing has still opened the game.
    return opening !== undefined;
  } catch (error) {
    console.warn(failure, error);
    return false;
  }
}

async function promptNativeGameUpdate({ name }: GameEntry): Promise<void> {
  const question = `${name || 'este jogo'} precisa da versao mais nova do app para abrir no modo limpo sem anuncios. Deseja abrir a pagina de atualizacao agora?`;
  if (await ask(question)) location.assign(`${settings.webHost}/downloads/`);
}

export async function openGameUrl(game?: GameEntry): Promise<void> {
  if (!game?.url) return;
  const { url, name, useNativeGameView, adBlock = true, automationKey = '' } = game;
  // An address like "/games/brasmoria/index.html" has no scheme and opens in this window. This
  // stands before the check for a connection, so that being offline doesn't hold back a page of
  // ours.
  if (!/^https?:\/\//i.test(url)) return location.assign(url);
  // The browser's error page has no way back in the installed library.
  if (!navigator.onLine) return toast('Este jogo precisa de internet. Tente de novo mais tarde.');

  const view = { url, title: name || 'Jogo', adBlock, automationKey };
  if (
    useNativeGameView &&
    (await opensIn('InternalWebGame', view, 'Falha ao abrir jogo no visualizador nativo.'))
  )
    return;
  if (await opensIn('InAppBrowser', { url }, 'Falha ao abrir jogo no navegador interno.')) return;
  if (useNativeGameView && adBlock)
    console.warn(
      'Plugin nativo indisponivel; abrindo jogo no navegador interno desta versao do app.',
    );
  try {
    location.assign(url);
  } catch {
    await promptNativeGameUpdate(game);
  }
}
