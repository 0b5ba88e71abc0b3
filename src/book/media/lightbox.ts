// The image viewer: a picture over the whole screen, enlarged in steps up to its own size.
import { showOver } from '../../frame/overlay.ts';
import { newElement } from '../../frame/parts.ts';
import './lightbox.css';

/**
 * Built at the first opening and used again for every later one.
 */
let viewer: ReturnType<typeof build> | undefined;

function build() {
  const root = newElement('dialog', 'klv-lightbox');
  root.setAttribute('aria-label', 'Imagem ampliada');

  // The buttons have no listeners of their own: the click listener on the dialog reads the action
  // from this attribute.
  const button = (text: string, label: string, action: string) => {
    const element = document.createElement('button');
    element.type = 'button';
    element.className = 'klv-lightbox-btn';
    element.textContent = text;
    element.setAttribute('aria-label', label);
    element.dataset.klvLightboxAction = action;
    return element;
  };
  const percent = newElement('output', 'klv-lightbox-zoom');
  const toolbar = newElement('div', 'klv-lightbox-toolbar');
  toolbar.append(
    button('-', 'Reduzir zoom', 'zoom-out'),
    percent,
    button('+', 'Aumentar zoom', 'zoom-in'),
    button('Fechar', 'Fechar imagem', 'close'),
  );

  const image = newElement('img', 'klv-lightbox-image');
  const caption = newElement('p', 'klv-lightbox-caption');
  const viewport = newElement('div', 'klv-lightbox-viewport');
  viewport.append(image, caption);
  root.append(toolbar, viewport);
  document.body.append(root);

  let baseWidth = 0;
  let maxZoom = 1;
  let zoom = 1;

  // Keeps the zoom between 1 and `maxZoom`, so callers may ask for any step.
  const setZoom = (wanted: number) => {
    zoom = Math.min(maxZoom, Math.max(1, wanted));
    image.style.width = `${Math.round(baseWidth * zoom)}px`;
    percent.textContent = `${Math.round(zoom * 100)}%`;
  };

  // Sizes are known only after loading. In a window 1000 px wide the room is 920: a picture of
  // 2300 px starts at 920 and grows to 2.5 times that, while one of 400 px stays at 400 with a
  // `maxZoom` of 1.
  image.addEventListener('load', () => {
    const room = Math.max(320, Math.floor(0.92 * window.innerWidth));
    // A drawing is sharp at every size, whatever its own may be.
    const drawn = /\.svg($|\?)|^data:image\/svg/.test(image.src);
    // A drawing counts as three times the room, which lets it reach 300%. A picture that reports
    // no width fills the room.
    const own = drawn ? 3 * room : image.naturalWidth || room;
    baseWidth = Math.min(own, room);
    maxZoom = Math.max(1, own / baseWidth);
    setZoom(1);
    viewport.scrollTo(0, 0);
  });
  image.addEventListener('dblclick', () => setZoom(zoom > 1 ? 1 : 2));
  root.addEventListener('click', ({ target }) => {
    const action = (target as HTMLElement).dataset.klvLightboxAction;
    if (action === 'zoom-in') setZoom(zoom + 0.5);
    if (action === 'zoom-out') setZoom(zoom - 0.5);
    // A click on the empty space around the picture closes too; one on the picture or the caption
    // has another target.
    if (action === 'close' || target === viewport) root.close();
  });
  root.addEventListener('close', () => root.classList.remove('show'));
  return { root, image, caption };
}

function openImageLightbox(source: string, alt: string, caption: string): void {
  if (!source) return;
  viewer ??= build();
  viewer.image.alt = alt;
  // Setting the address fires `load` again, which puts the zoom back to 1 for the new picture.
  viewer.image.src = source;
  viewer.caption.textContent = caption;
  viewer.root.classList.add('show');
  showOver(viewer.root);
}

// Listening on the document also serves cards that are rendered later.
document.addEventListener('click', ({ target }) => {
  const frame = (target as Element).closest<HTMLElement>('[data-klv-zoom-src]');
  if (!frame) return;
  const { klvZoomSrc = '', klvZoomAlt = '' } = frame.dataset;
  const caption = frame.closest('figure')?.querySelector('figcaption')?.textContent ?? '';
  openImageLightbox(klvZoomSrc, klvZoomAlt, caption);
});
