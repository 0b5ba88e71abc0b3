// The teacher's way into the layout inspector. Its code is fetched when she takes it.
import { homeReader } from '../../frame/home.ts';
import { newElement } from '../../frame/parts.ts';
import { toast } from '../../frame/toast.ts';

function addEntry(): void {
  // Both the global below and the reader's promise can call this, so a second call must add
  // nothing.
  if (document.getElementById('dash-hud-btn')) return;
  const icon = newElement('span', 'dash-item-icon');
  icon.textContent = '⚙';
  icon.setAttribute('aria-hidden', 'true');
  const button = Object.assign(document.createElement('button'), {
    type: 'button',
    id: 'dash-hud-btn',
    className: 'dash-item',
  });
  button.style.display = 'flex';
  button.append(icon, 'Configurar Layout');
  // The second handler answers a failed fetch of the module only; an error thrown inside
  // activateHUD doesn't reach it.
  button.addEventListener('click', () =>
    import('./inspector.ts').then(
      ({ activateHUD }) => activateHUD(),
      () => toast('Não foi possível abrir agora. Confira a conexão e tente de novo.'),
    ),
  );
  const line = document.createElement('hr');
  line.style.cssText = 'height: 1px; margin: 0; border: 0; background: var(--wax-500)';
  // Without `dash-items` nothing is attached, so the check by id still lets a later call add the
  // entry.
  document.getElementById('dash-items')?.append(line, button);
}

Object.assign(window, { _hudConfigInitForAdmin: addEntry });
void homeReader.then(({ isTeacher }) => isTeacher && addEntry());
