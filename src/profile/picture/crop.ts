// A chosen picture becomes a square. The cropper's code is fetched when the first one is chosen.
import type Cropper from 'cropperjs';
import 'cropperjs/dist/cropper.css';
import { closeWindow, openWindow } from '../../frame/overlay.ts';
import { part } from '../../frame/parts.ts';
import { toast } from '../../frame/toast.ts';
import { reasonOf } from '../../platform/unreached.ts';

const image = part<HTMLImageElement>('crop-img');
const zoom = part<HTMLInputElement>('crop-zoom');
const saveButton = part<HTMLButtonElement>('crop-save');

let cropper: Cropper | undefined;

/**
 * Undoes what cropPicture set up: the cropper and the address that keeps the chosen file in
 * memory. It also runs ahead of the first picture, when there is no cropper to destroy.
 */
function discard(): void {
  cropper?.destroy();
  cropper = undefined;
  URL.revokeObjectURL(image.src);
}

part('crop-modal').addEventListener('klv-window-closed', discard);

function framedPart(of: Cropper): Promise<Blob> {
  // The result is 400 by 400 whatever the size of the crop. JPEG has no transparency, so clear
  // areas are filled with white.
  const canvas = of.getCroppedCanvas({
    width: 400,
    height: 400,
    imageSmoothingQuality: 'high',
    fillColor: '#fff',
  });
  return new Promise((resolve, reject) => {
    // toBlob reports failure as null; rejecting brings it to the catch in `confirm`.
    const done = (blob: Blob | null) => (blob ? resolve(blob) : reject(new Error('imagem vazia')));
    canvas.toBlob(done, 'image/jpeg', 0.88);
  });
}

async function confirm(save: (picture: Blob) => Promise<void>): Promise<void> {
  if (!cropper) return;
  saveButton.disabled = true;
  part('crop-spinner').hidden = false;
  try {
    // Closing comes after the save: it discards the cropper, and a failed save needs it for
    // another try.
    await save(await framedPart(cropper));
    closeWindow('crop-modal');
    toast('⚜ Foto de perfil atualizada!', 2800);
  } catch (error) {
    console.error('[KLV perfil]', error);
    toast(`Erro ao salvar foto: ${reasonOf(error as Error)}`, 2800);
  }
  saveButton.disabled = false;
  part('crop-spinner').hidden = true;
}

/** The window stays open for another try when `save` rejects. */
export async function cropPicture(file: File, save: (picture: Blob) => Promise<void>) {
  discard();
  image.src = URL.createObjectURL(file);
  // The library and the picture load together. If either fails, the window isn't opened.
  const loaded = await Promise.all([import('cropperjs'), image.decode()]).catch(() => null);
  if (!loaded) return toast('Não foi possível abrir esta imagem. Tente de novo ou escolha outra.');

  zoom.value = '0';
  // Saving waits for ready(), as there is nothing to crop before it.
  saveButton.disabled = true;
  saveButton.onclick = () => confirm(save);
  // Opened before the cropper is made, because Cropper.js measures the space around the image.
  openWindow('crop-modal');
  cropper = new loaded[0].default(image, {
    aspectRatio: 1,
    autoCropArea: 0.85,
    viewMode: 2,
    dragMode: 'move',
    cropBoxMovable: false,
    cropBoxResizable: false,
    toggleDragModeOnDblclick: false,
    guides: false,
    center: false,
    highlight: false,
    background: false,
    // Browsers turn a photo upright themselves.
    checkOrientation: false,
    ready() {
      // A picture 4000 pixels wide that is shown 400 wide has the ratio 0.1. The slider at 0 keeps
      // that, and 0.5 gives 0.1 × 2.5 = 0.25.
      const { width, naturalWidth } = cropper!.getCanvasData();
      // Measured from the picture as it fits: in a photo's own pixels the first step is a leap.
      zoom.oninput = () => cropper?.zoomTo((width / naturalWidth) * (1 + 3 * zoom.valueAsNumber));
      saveButton.disabled = false;
    },
  });
}
