// People who talk, for the tests of the chats and the bell.
import type { BrowserContext, Page, WebSocketRoute } from 'playwright-core';
import { expect } from 'vitest';
import { callSchool, type SignedIn } from './signed-in.ts';

export const markup = '<img src=x onerror=alert(1)><b>oi</b>';

export const write = (from: SignedIn, to: SignedIn, text: string): Promise<string> =>
  callSchool(
    'send_chat_message',
    { p_sender_id: from.id, p_receiver_id: to.id, p_content: text },
    from.token,
  );

export const textsOf = (page: Page, selector: string) =>
  expect.poll(() => page.locator(selector).allInnerTexts());

/** A network that a test can take away, open sockets included. Give `prepare` to `visit`. */
export function shakyNetwork() {
  let context: BrowserContext;
  let sockets: WebSocketRoute[] = [];
  let down = false;
  return {
    async prepare(visitor: BrowserContext) {
      context = visitor;
      await context.routeWebSocket(/realtime/, (socket) => {
        if (down) return void socket.close({ code: 4000 });
        sockets.push(socket);
        socket.connectToServer();
      });
    },
    async drop() {
      down = true;
      await context.setOffline(true);
      for (const socket of sockets) await socket.close({ code: 4000 });
      sockets = [];
    },
    async restore() {
      down = false;
      await context.setOffline(false);
    },
  };
}
