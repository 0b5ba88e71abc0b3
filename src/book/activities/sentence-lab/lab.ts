import { html, nothing } from 'lit-html';
import { prepareSpeech, speakText, type SpeechState } from '../../../platform/speech.ts';
import { bar, draw, fill, rich } from '../draw.ts';
import type { Host } from '../wake.ts';
import type { Lab, LabWords } from './record.ts';
import { buildBank, explanationsOf, judgeSentence, type Token } from './rules.ts';

const emptyLines = [0, 1, 2].map(() => html`<i class="lg-placeholder" aria-hidden="true"></i>`);

const usualBands: NonNullable<Lab['bands']> = [
  [80, 'Mandou bem!'],
  [0, 'Boa tentativa!'],
];

const usualWords: LabWords = {
  round: 'Rodada',
  answer: 'Sua resposta',
  empty: '',
  verify: 'Verificar',
  right: 'Excelente!',
  praise: 'A ordem ficou certa. Agora vale abrir a explicação e consolidar a estrutura.',
  wrong: 'Quase lá!',
  expected: 'A ordem ainda não ficou correta. A resposta esperada era',
  explain: 'Explique minha resposta',
  next: 'Continuar',
  last: 'Ver resumo',
  score: 'Você acertou **{score}** de **{total}** rodadas.',
};

/** A card that plays the rounds one after another and sums them up. Nothing of it is stored. */
export function playLab(card: HTMLElement, config: Lab, host: Host): void {
  const { rounds, bands = usualBands } = config;
  const words = { ...usualWords, ...config.words };
  const emptyAnswer = words.empty ? html`<p class="lg-empty">${words.empty}</p>` : emptyLines;

  let index = 0;
  let streak = 0;
  let correct = 0;
  let bank: Token[] = [];
  let placed: Token[] = [];
  let verdict: ReturnType<typeof judgeSentence> | null = null;
  let explaining = false;
  let tab = 0;
  let voice: SpeechState = 'rest';

  const round = () => rounds[index];
  const progress = (done = false) => host.progress({ done, score: correct, total: rounds.length });

  function load(next: number) {
    index = next;
    const current = round();
    bank = current ? buildBank(current) : [];
    placed = [];
    verdict = null;
    explaining = false;
    tab = 0;
    if (!current) progress(true);
    show();
  }

  function move(token: Token, from: Token[], to: Token[]) {
    if (verdict) return;
    from.splice(from.indexOf(token), 1);
    to.push(token);
    if (to === placed && config.wordsLang) void speakText(token.label, config.wordsLang);
    show();
  }

  function verify() {
    verdict = judgeSentence(round()!, placed, config.anyCase);
    correct += verdict.right ? 1 : 0;
    streak = verdict.right ? streak + 1 : 0;
    host.answer(verdict.right);
    progress();
    show();
    card.querySelector('.lg-feedback')?.scrollIntoView({ block: 'nearest' });
  }

  function goOn() {
    load(index + 1);
    // The card has shrunk under her finger: the new sentence, or the result, may be above the screen.
    card.querySelector('.lg-top')?.scrollIntoView({ block: 'nearest' });
    if (config.speaksByItself && round()) speak();
  }

  function restart() {
    host.restart();
    correct = 0;
    streak = 0;
    progress();
    load(0);
  }

  function speak() {
    void speakText(round()!.source, config.voiceLang || 'es-ES', (state) => {
      voice = state;
      show();
    });
  }

  const chip = (token: Token, place: number) => {
    const mark = verdict && (verdict.marks[place] ? 'right' : 'wrong');
    return html`<button
      type="button"
      class="act-option lg-chip lg-answer-chip ${mark ?? ''}"
      @click=${() => move(token, placed, bank)}
    >
      ${token.label}
    </button>`;
  };

  const playing = () => html`
    <div class="lg-bubble-wrap">
      <span class="lg-avatar" aria-hidden="true"></span>
      <div class="lg-bubble">
        <button
          type="button"
          class="lg-audio ${voice === 'playing' ? 'is-playing' : ''} ${
            voice === 'unavailable' ? 'is-disabled' : ''
          }"
          title="Ouvir a frase"
          aria-label="Ouvir a frase"
          @click=${speak}
        >
          🔊
        </button>
        <span class="lg-source" lang=${config.voiceLang || 'es-ES'}>${round()!.source}</span>
      </div>
    </div>
    <div class="lg-answer">
      <div class="lg-answer-zone">
        <p class="lg-zone-label">${words.answer}</p>
        <div class="lg-answer-row">${placed.length ? placed.map(chip) : emptyAnswer}</div>
      </div>
      <div class="lg-bank-zone">
        <p class="lg-zone-label">Palavras disponíveis</p>
        <div class="lg-bank">
          ${bank.map(
            (token) =>
              html`<button
                type="button"
                class="act-option lg-chip"
                ?data-next=${!verdict}
                @click=${() => move(token, bank, placed)}
              >
                ${token.label}
              </button>`,
          )}
        </div>
      </div>
    </div>
    <div class="act-row">
      <button
        type="button"
        class="act-action lg-clear-btn"
        ?disabled=${!placed.length || verdict !== null}
        @click=${() => {
          bank.push(...placed.splice(0));
          show();
        }}
      >
        Limpar
      </button>
      <button
        type="button"
        class="act-action main lg-verify-btn"
        ?disabled=${!placed.length || verdict !== null}
        @click=${verify}
      >
        ${words.verify}
      </button>
    </div>
    <div
      class="lg-feedback ${verdict ? (verdict.right ? 'show ok' : 'show no') : ''}"
      role="status"
    >
      ${verdict ? feedback(verdict.right) : nothing}
    </div>
    <div class="lg-explain ${explaining ? 'show' : ''}">
      ${explaining ? explanation() : nothing}
    </div>
  `;

  const expected = () => {
    const sentence = round()!.translation ?? round()!.answer.join(' ');
    return html`<code>${sentence}</code>${/[.!?]$/.test(sentence) ? nothing : '.'}`;
  };

  const feedback = (right: boolean) => html`
    <h4>${right ? words.right : words.wrong}</h4>
    ${right ? words.praise && html`<p>${words.praise}</p>` : html`<p>${words.expected} ${expected()}</p>`}
    <div class="act-row">
      <button
        type="button"
        class="act-action"
        aria-expanded=${explaining}
        @click=${() => {
          explaining = !explaining;
          show();
        }}
      >
        ${words.explain}
      </button>
      <button type="button" class="act-action main" data-next @click=${goOn}>
        ${index + 1 < rounds.length ? words.next : words.last}
      </button>
    </div>
  `;

  const explanation = () => {
    const items = explanationsOf(round()!);
    const { title, text, examples } = items[tab]!;
    return html`
      <div class="lg-explain-tabs">
        ${items.map(
          ({ label }, place) =>
            html`<button
              type="button"
              class="lg-explain-tab ${place === tab ? 'active' : ''}"
              aria-pressed=${place === tab}
              @click=${() => {
                tab = place;
                show();
              }}
            >
              ${label}
            </button>`,
        )}
      </div>
      <div class="lg-explain-body">
        <h4>${title}</h4>
        <p>${text}</p>
        ${
          examples.length
            ? html`<ul>
                ${examples.map((example) => html`<li>${example}</li>`)}
              </ul>`
            : nothing
        }
      </div>
    `;
  };

  const summary = () => html`
    <div class="lg-feedback show ok" role="status">
      <h4>${bands.find(([from]) => Math.round((correct / rounds.length) * 100) >= from)?.[1]}</h4>
      <div class="lg-summary lg-summary-box">
        <p>${rich(fill(words.score, { score: correct, total: rounds.length }))}</p>
        <p class="lg-mini">
          Aproveite para revisar as explicações e repetir a sequência até a ordem das frases sair
          natural.
        </p>
      </div>
      <div class="act-row">
        <button type="button" class="act-action main" @click=${restart}>Jogar novamente</button>
      </div>
    </div>
  `;

  function show() {
    const over = !round();
    draw(
      card,
      html`
        <div class="lg-top">
          ${bar(index / rounds.length)}
          <span class="lg-combo">Combo x${streak}</span>
        </div>
        <p class="lg-kicker">
          ${
            over
              ? 'Resumo final'
              : html`${words.round} <span class="lg-round-now">${index + 1}</span> de
                  <span class="lg-round-total">${rounds.length}</span>`
          }
        </p>
        <p class="lg-prompt">
          ${
            over ? config.summaryTitle || 'Lição concluída' : config.prompt || 'Traduza esta frase:'
          }
        </p>
        ${over ? summary() : playing()}
      `,
    );
  }

  prepareSpeech();
  progress();
  load(0);
}
