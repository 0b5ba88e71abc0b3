// The hosted service's way in. The local server's is server/functions.ts.
import { handlePush } from './handler.ts';
import { readPushSettings } from './settings.ts';

declare const Deno: {
  env: { toObject(): Record<string, string> };
  serve(handler: (request: Request) => Promise<Response>): void;
};

const settings = readPushSettings(Deno.env.toObject());
Deno.serve((request) => handlePush(request, settings));
