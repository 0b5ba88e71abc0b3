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

/** After `insidePhoneShell`: a phone that also shows notices, gets pushes and knows its network. */
export async function withPhoneServices(context: BrowserContext): Promise<void> {
  await context.addInitScript(() => {
    const { plugins } = globalThis.KLVShell!;
    const { addListener } = plugins.Application!;
    const answers: Record<string, Record<string, object>> = {
      Application: { getInfo: { version: '1.0.53', build: '54' } },
      InAppBrowser: { open: {} },
      LocalNotifications: {
        createChannel: {},
        registerActionTypes: {},
        checkPermissions: { display: 'granted' },
        schedule: {},
      },
      PushNotifications: {
        createChannel: {},
        checkPermissions: { receive: 'granted' },
        register: {},
      },
      NativePushBridge: { getToken: { token: 'token-of-the-test-phone' } },
      NativeNetwork: { getStatus: { connected: true, internet: true, type: 'wifi' } },
    };
    for (const [name, operations] of Object.entries(answers)) {
      const plugin = (plugins[name] ??= { addListener });
      for (const [operation, answer] of Object.entries(operations)) {
        plugin[operation] = async (options?: object) => {
          phoneShell.calls.push(
            `${name}.${operation}${options ? ` ${JSON.stringify(options)}` : ''}`,
          );
          return answer;
        };
      }
    }
  });
}

/** The notices that this page has put on the phone. */
export async function shownNotices(page: Page) {
  const call = 'LocalNotifications.schedule ';
  return (await shellCalls(page))
    .filter((line) => line.startsWith(call))
    .map((line) => JSON.parse(line.slice(call.length)).notifications[0]);
}

/** The shell tells the page of something: "noticeTapped", "pushReceived", "networkChange"… */
export const shellEvent = (
  page: Page,
  event: string,
  detail: Record<string, unknown>,
): Promise<void> =>
  page.evaluate(
    ([event, detail]) => {
      for (const listener of phoneShell.listeners[event] ?? []) listener(detail);
    },
    [event, detail] as const,
  );
