// A stand-in of the Android shell's bridge, so that a test can press the phone's own buttons.
import type { BrowserContext, Page } from 'playwright-core';

interface StandIn {
  calls: string[];
  listeners: Record<string, ((detail: Record<string, unknown>) => void)[]>;
}

declare global {
  var phoneShell: StandIn;
}

/** Give it to `visit`: the pages of this visitor then run inside the application. */
export async function insidePhoneShell(context: BrowserContext): Promise<void> {
  await context.addInitScript(() => {
    const shell: StandIn = { calls: [], listeners: {} };
    const plugin = (name: string, operations: string[]) => ({
      addListener(event: string, listener: (detail: Record<string, unknown>) => void) {
        (shell.listeners[event] ??= []).push(listener);
      },
      ...Object.fromEntries(
        operations.map((operation) => [
          operation,
          async (options?: Record<string, unknown>) => {
            shell.calls.push(`${name}.${operation}${options ? ` ${JSON.stringify(options)}` : ''}`);
          },
        ]),
      ),
    });
    globalThis.phoneShell = shell;
    globalThis.KLVShell = {
      isNative: () => true,
      platform: () => 'android',
      plugins: {
        Application: plugin('Application', ['exitApp']),
        ScreenSecurity: plugin('ScreenSecurity', ['setSecureEnabled']),
      },
    };
  });
}

/** Presses the phone's back button; the page's own handler decides what happens. */
export const pressBackButton = (page: Page): Promise<void> =>
  page.evaluate(() => {
    const detail = { canGoBack: history.length > 1 };
    for (const listener of globalThis.phoneShell.listeners['backButton'] ?? []) listener(detail);
  });

/** What the page asked of the shell since it loaded, such as "Application.exitApp". */
export const shellCalls = (page: Page): Promise<string[]> =>
  page.evaluate(() => globalThis.phoneShell.calls);
