// A module with all that it imports as one script, which shares no file with any page.
// Rolldown is Astro's own bundler, in the version that Astro brings.
import { build } from 'rolldown';
import { browsers } from './old-phones.ts';

export async function loneScript(input: string): Promise<string> {
  const { output } = await build({
    input,
    write: false,
    transform: { target: browsers },
    output: { format: 'iife', minify: true },
  });
  return output[0].code;
}
