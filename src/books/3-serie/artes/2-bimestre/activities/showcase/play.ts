/*
 * Shows one thing at a time on a plinth that leans towards the pointer, with a plate she can sign.
 * Which thing is shown and whether it is signed are kept apart in the closure; `swap` and `sign`
 * each change one of them and have `show` draw the card again. The leaning is attached once, after
 * the first drawing, and works through the scene's style without drawing anything anew.
 */
import { html, nothing } from 'lit-html';
import { keyed } from 'lit-html/directives/keyed.js';
import { action, draw, fill, rich } from '#book/activities/draw.ts';
import { wake } from '#book/activities/wake.ts';
import { leanUnder } from '../tilt/lean.ts';
import type { Showcase } from './record.ts';

wake<Showcase>('showcase', (card, { things, plate }, host) => {
  let shown = 0;
  let isSigned = false;

  function swap() {
    // After the last thing comes the first: with three things, 2 becomes 3 % 3, which is 0. The
    // signature stays, so a signed plate takes on the new name.
    shown = (shown + 1) % things.length;
    show();
  }

  function sign() {
    isSigned = !isSigned;
    show();
    // Only signing reports the end. Taking the signature off again reports nothing, and signing
    // once more repeats the same report.
    if (isSigned) host.progress({ done: true, score: 0, total: 0 });
  }

  // The thing is keyed by its index, so a swap builds a new element and its entrance can play,
  // while signing leaves the element alone. The rest of the scene keeps its elements from one
  // drawing to the next, and with them the listeners set below.
  function show() {
    const { icon, name } = things[shown]!;
    draw(
      card,
      html`<div
          class="showcase-scene ${isSigned ? 'signed' : ''}"
          tabindex="0"
          role="group"
          aria-label="${name} no pedestal. As setas o giram."
        >
          <div class="showcase-holder">
            ${keyed(shown, html`<span class="showcase-thing" aria-hidden="true">${icon}</span>`)}
            <i class="showcase-glass"></i>
            <i class="showcase-top"></i>
            <i class="showcase-side"></i>
            <i class="showcase-side right"></i>
            <div class="showcase-front">
              <p class="showcase-plate" role="status">
                ${isSigned ? rich(fill(plate, { name })) : name}
                ${
                  isSigned
                    ? html`<svg viewBox="0 0 120 30" aria-hidden="true">
                        <path
                          pathLength="1"
                          d="M4 22C16 2 24 0 22 12S10 30 18 24 34 8 36 14s-6 12 2 8 10-12 13-8-5 12 3 7 8-9 12-7-2 9 5 6 9-10 14-7-4 9 4 7 14-8 25-9"
                        />
                      </svg>`
                    : nothing
                }
              </p>
            </div>
          </div>
        </div>
        <div class="act-row">
          ${action('🔁 Trocar o objeto', swap)}
          ${action(isSigned ? 'Tirar a assinatura' : '✍️ Assinar', sign, !isSigned)}
        </div>`,
    );
  }

  // This has to come first, because `leanUnder` needs the scene element that it draws.
  show();
  leanUnder(card.querySelector('.showcase-scene')!);
});
