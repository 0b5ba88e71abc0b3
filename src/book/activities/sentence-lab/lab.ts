/*
 * Plays sentence building: words are taken from a bank, put in a row and checked against the
 * round's answer. Each round has a `Play` with its own state; `index` tells which one is on the
 * table, or a list shows them all. The handlers change that state and then call `show`, often
 * through `report`, and the card is drawn from it, so what she placed is never read back from the
 * page. Speech runs beside this and draws the card again whenever its state changes.
 */
import { html, nothing } from 'lit-html';
import { prepareSpeech, speakText, type SpeechState } from '../../../platform/speech.ts';
import { bandOf, percentOf, type Bands } from '../closing.ts';
import { bar, draw, fill, rich } from '../draw.ts';
import type { Host } from '../wake.ts';
import type { Lab, LabWords, LanguageRound } from './record.ts';
import { buildBank, explanationsOf, judgeSentence, type Token } from './rules.ts';

/**
 * Only the summary uses these, when `said` brings no bands of its own.
 */
const usualBands: Bands = [
  [80, '', 'Mandou bem!'],
  [0, '', 'Boa tentativa!'],
];

/**
 * A lab's own words are laid over these one by one. Some are switches too: a text in `listen`
 * replaces the speaker icon, one in `open` lets her verify an empty row, and one in `streak`
 * brings stars and a special praise.
 */
const usualWords: LabWords = {
  round: 'Rodada',
  listen: '',
  answer: 'Sua resposta',
  empty: '',
  bank: 'Palavras disponíveis',
  clear: 'Limpar',
  verify: 'Verificar',
  open: '',
  right: 'Excelente!',
  praise: 'A ordem ficou certa. Agora vale abrir a explicação e consolidar a estrutura.',
  wrong: 'Quase lá!',
  expected: 'A ordem ainda não ficou correta. A resposta esperada era',
  retry: 'Mude as palavras marcadas e verifique de novo.',
  explain: 'Explique minha resposta',
  next: 'Continuar',
  last: 'Ver resumo',
  score: 'Você acertou **{score}** de **{total}** rodadas.',
  combo: 'Combo x{combo}',
  streak: '',
};

/** One sentence on the table. */
interface Play {
  round: LanguageRound;
  /** A word that she places leaves its room empty, so that the others stay where they are. */
  bank: readonly Token[];
  /**
   * In the order of her taps, and the very objects from `bank`: they are compared by identity, so
   * two tokens with the same label stay apart.
   */
  placed: Token[];
  /**
   * Null until a check, and again after a change that `place` lets through.
   */
  verdict: ReturnType<typeof judgeSentence> | null;
  /** She asked for a check of nothing. */
  isEmpty: boolean;
  /**
   * Wrong checks of this sentence. A single one keeps it out of the score, even if it comes right
   * later.
   */
  misses: number;
  explaining: boolean;
  /**
   * Stays when the explanation is closed, so it opens again at the same tab.
   */
  tab: number;
  voice: SpeechState;
}

/** Old phones don't tell, and then simply keep silent. */
const maySpeak = () => (navigator as Partial<Navigator>).userActivation?.hasBeenActive !== false;

/**
 * The bank is built once for each deal and not while drawing, so the words keep their places from
 * one drawing to the next.
 */
const deal = (round: LanguageRound): Play => ({
  round,
  bank: buildBank(round),
  placed: [],
  verdict: null,
  isEmpty: false,
  misses: 0,
  explaining: false,
  tab: 0,
  voice: 'rest',
});

/** A card that plays the rounds one after another and sums them up, or all in a list. Nothing is stored. */
export function playLab(card: HTMLElement, config: Lab, host: Host): void {
  // A default replaces only `undefined`: a `speaks` of `false` stays, and the speaker button is
  // left out.
  const { rounds, speaks = 'source', voiceLang = 'es-ES' } = config;
  const isList = config.form === 'list';

  // Where the prompt, words and bands come from: the lab itself at first, and `config.again`, if
  // there is one, from the first replay on.
  let said: NonNullable<Lab['again']> = config;
  let words = { ...usualWords, ...said.words };
  let plays: Play[] = [];
  // Runs from 0 to `rounds.length`. At the end value there is no play left, and that is what
  // brings up the summary.
  let index = 0;
  // Right checks in a row across all sentences; a wrong one sets it to 0.
  let streak = 0;

  const isRight = ({ verdict }: Play) => verdict?.right === true;
  /** In a list she may try again, so a sentence is over only when it is right. */
  const isOver = (play: Play) => (isList ? isRight(play) : play.verdict !== null);
  const correct = () => plays.filter((play) => isRight(play) && !play.misses).length;

  function report() {
    // Judging the last sentence isn't enough in rounds: she must also go on to the summary. With
    // no rounds at all both forms are done at once.
    const done = isList ? plays.every(isRight) : index === rounds.length;
    host.progress({ done, score: correct(), total: rounds.length });
    show();
  }

  function start() {
    host.restart();
    plays = rounds.map(deal);
    index = 0;
    streak = 0;
    report();
  }

  function startAgain() {
    said = config.again ?? config;
    words = { ...usualWords, ...said.words };
    start();
  }

  function place(play: Play, placed: Token[]) {
    // Words in the answer and unused words in the bank can still be clicked after the check, so a
    // finished sentence is locked here.
    if (isOver(play)) return;
    play.placed = placed;
    // The marks belong to places in the old row and would fall on the wrong words after a change.
    play.verdict = null;
    play.isEmpty = false;
    show();
  }

  function add(play: Play, token: Token) {
    // `place` has the same guard, but without this one a word would still be read aloud once the
    // sentence is over.
    if (config.wordsLang && !isOver(play)) void speakText(token.label, config.wordsLang);
    place(play, [...play.placed, token]);
  }

  function judge(play: Play) {
    play.verdict = judgeSentence(play.round, play.placed, config.anyCase);
    const { right } = play.verdict;
    // These counts are set before `report`, which takes the score and the badge from them.
    play.misses += right ? 0 : 1;
    streak = right ? streak + 1 : 0;
    host.answer(right, plays.indexOf(play));
    report();
  }

  function verify(play: Play) {
    // Nothing placed is no miss and leaves the streak alone. The button lets her get here only
    // where `words.open` has a text.
    play.isEmpty = play.placed.length === 0;
    if (play.isEmpty) show();
    else judge(play);
    // Follows the drawing, which gives the feedback its text and so its size.
    bringIntoSight(play, '.lg-feedback');
  }

  function explain(play: Play) {
    play.explaining = !play.explaining;
    show();
    if (play.explaining) bringIntoSight(play, '.lg-explain');
  }

  // `data-round` holds the index in `plays`, so in a list the part is found within the right
  // sentence.
  const bringIntoSight = (play: Play, part: string) =>
    card
      .querySelector(`[data-round="${plays.indexOf(play)}"] ${part}`)
      ?.scrollIntoView({ block: 'nearest' });

  function goOn() {
    index += 1;
    report();
    // The card has shrunk under her finger: the new sentence, or the result, may be above the screen.
    card.querySelector('.lg-top')?.scrollIntoView({ block: 'nearest' });
    // After the last sentence there is no play to speak. `maySpeak` isn't asked, as this runs from
    // her own click.
    if (config.speaksByItself && plays[index]) speak(plays[index]!);
  }

  function speak(play: Play) {
    const { source, answer } = play.round;
    // The state goes to the play that asked and not to the one at `index`, so a voice that ends
    // late doesn't mark the next sentence.
    void speakText(speaks === 'answer' ? answer.join(' ') : source, voiceLang, (state) => {
      play.voice = state;
      show();
    });
  }

  // Takes the play first, so that `map` can hand over each token with its place.
  const chip = (play: Play) => (token: Token, at: number) => {
    // Without a verdict this is null, and the chip gets neither class.
    const mark = play.verdict && (play.verdict.marks[at] ? 'right' : 'wrong');
    return html`<button
      type="button"
      class="act-option lg-chip lg-answer-chip ${mark ?? ''}"
      @click=${() =>
        place(
          play,
          play.placed.filter((one) => one !== token),
        )}
    >
      ${token.label}
    </button>`;
  };

  const speaker = (play: Play) => {
    const label = speaks === 'answer' ? 'Ouvir a tradução' : 'Ouvir a frase';
    return html`<button
      type="button"
      class="${words.listen ? 'act-action lg-listen' : 'lg-audio'} ${
        play.voice === 'playing' ? 'is-playing' : ''
      } ${play.voice === 'unavailable' ? 'is-disabled' : ''}"
      title=${label}
      aria-label=${words.listen || label}
      @click=${() => speak(play)}
    >
      ${words.listen || '🔊'}
    </button>`;
  };

  const explainer = (play: Play) => html`
    <button
      type="button"
      class="act-action"
      aria-expanded=${play.explaining}
      @click=${() => explain(play)}
    >
      ${words.explain}
    </button>
  `;

  // `data-next` is on the unused words of the first sentence that isn't over, and only while it
  // has no verdict. Verify is off while a verdict stands: in a list she has to change the row
  // first, so the same wrong answer isn't counted as two misses.
  const playing = (play: Play) => html`
    <div class="act-item" data-round=${plays.indexOf(play)}>
      <div class="lg-bubble-wrap">
        ${isList ? nothing : html`<span class="lg-avatar" aria-hidden="true"></span>`}
        <div class="lg-bubble">
          ${speaks ? speaker(play) : nothing}
          <span class="lg-source" lang=${speaks === 'source' ? voiceLang : 'pt-BR'}
            >${play.round.source}</span
          >
        </div>
      </div>
      <div class="lg-answer">
        <div class="lg-answer-zone">
          <p class="lg-zone-label">${words.answer}</p>
          <div class="lg-answer-row">
            <div>
              ${
                play.placed.length
                  ? play.placed.map(chip(play))
                  : html`<p class="lg-empty">${words.empty}</p>`
              }
            </div>
            <div class="lg-room" aria-hidden="true">
              ${play.round.answer.map((word) => html`<i class="act-option lg-chip">${word}</i>`)}
            </div>
          </div>
        </div>
        <div class="lg-bank-zone">
          <p class="lg-zone-label">${words.bank}</p>
          <div class="lg-bank">
            ${play.bank.map((token) => {
              const used = play.placed.includes(token);
              return html`<button
                type="button"
                class="act-option lg-chip"
                ?disabled=${used}
                ?data-next=${!used && !play.verdict && play === plays.find((one) => !isOver(one))}
                @click=${() => add(play, token)}
              >
                ${token.label}
              </button>`;
            })}
          </div>
        </div>
      </div>
      <div class="act-row">
        <button
          type="button"
          class="act-action lg-clear-btn"
          ?disabled=${!play.placed.length || isOver(play)}
          @click=${() => place(play, [])}
        >
          ${words.clear}
        </button>
        <button
          type="button"
          class="act-action main lg-verify-btn"
          ?disabled=${(!play.placed.length && !words.open) || play.verdict !== null}
          @click=${() => verify(play)}
        >
          ${words.verify}
        </button>
        ${config.explainsFirst ? explainer(play) : nothing}
      </div>
      <div class="lg-feedback ${classOf(play)}" role="status">
        ${play.isEmpty ? words.open : play.verdict ? feedback(play) : nothing}
      </div>
      <div class="lg-explain ${play.explaining ? 'show' : ''}">
        ${play.explaining ? explanation(play) : nothing}
      </div>
    </div>
  `;

  // A check of nothing looks like a wrong answer, though it isn't judged.
  const classOf = (play: Play) =>
    isRight(play) ? 'show ok' : play.verdict || play.isEmpty ? 'show no' : '';

  const translationOf = ({ round }: Play) => round.translation ?? round.answer.join(' ');

  const expected = (play: Play) => {
    const sentence = translationOf(play);
    // The full stop is added only where the sentence has no end mark: 'Vou já' gets one, 'Vamos?'
    // doesn't.
    return html`${words.expected}
      <code>${sentence}</code>${/[.!?]$/.test(sentence) ? nothing : '.'}`;
  };

  // Where a streak text is given, stars for the score, five at most, stand here until two checks
  // in a row are right. With three sentences right and the last one missed, the streak is 0 and
  // three stars show.
  const badge = () =>
    words.streak && streak < 2
      ? '⭐'.repeat(Math.min(5, correct()))
      : fill(words.combo, { combo: streak, correct: correct() });

  function feedback(play: Play) {
    const right = isRight(play);
    // The streak text takes over from the third right check in a row; at two the usual word still
    // stands.
    const praise = (streak > 2 && words.streak) || words.right;
    // A list doesn't give the answer away, as she is to try again. In rounds the sentence is over,
    // so the expected one is shown.
    const line = right
      ? fill(words.praise, { translation: translationOf(play) })
      : isList
        ? words.retry
        : expected(play);
    return html`
      <h4>${right ? praise : words.wrong}</h4>
      ${line ? html`<p>${line}</p>` : nothing}
      <div class="act-row">
        ${config.explainsFirst ? nothing : explainer(play)}
        ${
          isList
            ? nothing
            : html`<button type="button" class="act-action main" data-next @click=${goOn}>
                ${index + 1 < rounds.length ? words.next : words.last}
              </button>`
        }
      </div>
    `;
  }

  function explanation(play: Play) {
    const items = explanationsOf(play.round);
    // Relies on at least one explanation for the round, since `tab` starts at 0.
    const { title, text, examples } = items[play.tab]!;
    return html`
      <div class="lg-explain-tabs">
        ${items.map(
          ({ label }, at) =>
            html`<button
              type="button"
              class="lg-explain-tab ${at === play.tab ? 'active' : ''}"
              aria-pressed=${at === play.tab}
              @click=${() => {
                play.tab = at;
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
  }

  function summary() {
    // Taken from `said`, so a replay can end with the bands of `config.again`. A list never gets
    // here.
    const [, emoji, text] = bandOf(said.bands ?? usualBands, percentOf(correct(), rounds.length));
    return html`
      <div class="lg-feedback show ok" role="status">
        <h4>${`${emoji} ${text}`.trim()}</h4>
        <div class="lg-summary lg-summary-box">
          <p>${rich(fill(words.score, { score: correct(), total: rounds.length }))}</p>
          <p class="lg-mini">
            Aproveite para revisar as explicações e repetir a sequência até a ordem das frases sair
            natural.
          </p>
        </div>
        <div class="act-row">
          <button type="button" class="act-action main" @click=${startAgain}>
            Jogar novamente
          </button>
        </div>
      </div>
    `;
  }

  function show() {
    if (isList) return draw(card, plays.map(playing));
    // Undefined past the last round, and each choice below then falls to the summary.
    const play = plays[index];
    // The bar counts the sentences left behind: during the third of four it stands at 2 / 4.
    draw(
      card,
      html`
        <div class="lg-top">
          ${bar(index / rounds.length)}
          <span class="lg-combo">${badge()}</span>
        </div>
        <p class="lg-kicker">
          ${
            play
              ? html`${words.round} <span class="lg-round-now">${index + 1}</span> de
                  <span class="lg-round-total">${rounds.length}</span>`
              : 'Resumo final'
          }
        </p>
        <p class="lg-prompt">
          ${play ? said.prompt || 'Traduza esta frase:' : config.summaryTitle || 'Lição concluída'}
        </p>
        ${play ? playing(play) : summary()}
      `,
    );
  }

  /** Once, when the lab is on screen and the browser lets a page speak: after her first touch. */
  function speakFirst() {
    const watcher = new IntersectionObserver(
      ([entry]) => {
        // Returning here keeps the watcher on, so the bubble gets another chance when it next
        // comes fully into sight.
        if (!entry?.isIntersecting || !maySpeak()) return;
        watcher.disconnect();
        // If she has moved on meanwhile, `goOn` has already spoken the later sentence.
        if (index === 0) speak(plays[0]!);
      },
      { threshold: 1 },
    );
    // The bubble must be drawn by now, which is why `start` runs first and a lab without rounds
    // never gets here.
    watcher.observe(card.querySelector('.lg-bubble')!);
  }

  prepareSpeech();
  start();
  if (config.speaksByItself && !isList && rounds.length) speakFirst();
}
