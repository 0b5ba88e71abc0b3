// The way from a profile's picture to a file of the device.
import { html } from 'lit-html';

const chooser = Object.assign(document.createElement('input'), {
  type: 'file',
  accept: 'image/*',
  hidden: true,
});
document.body.append(chooser);

export function choosePicture(onChosen: (file: File) => unknown): void {
  chooser.onchange = () => {
    const file = chooser.files?.[0];
    // So that the same file can be chosen again.
    chooser.value = '';
    if (file) onChosen(file);
  };
  chooser.click();
}

/** Covers the picture; its words show under the finger or the pointer. */
export const pictureButton = (label: string, onPressed: () => void, busy = false) =>
  busy
    ? html`<span class="avatar-overlay busy" role="status" aria-label="Enviando a foto">
        <span class="turning">⚙</span>
      </span>`
    : html`<button type="button" class="avatar-overlay" title="Alterar foto" @click=${onPressed}>
        <span aria-hidden="true">📷</span><span>${label}</span>
      </button>`;
