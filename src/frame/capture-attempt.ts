// Which key presses try to capture, print or copy the content.

export interface KeyPress {
  key: string;
  /** The key's place on the keyboard: with Shift held, its name is another character. */
  code: string;
  ctrlKey: boolean;
  metaKey: boolean;
  shiftKey: boolean;
}

/** What a key press attempts: a description for the teacher, "copy", or nothing. */
export function readAttempt({ key, code, ctrlKey, metaKey, shiftKey }: KeyPress): string | null {
  const name = key.toLowerCase();
  const command = ctrlKey || metaKey;
  if (name === 'printscreen') return 'Atalho detectado: PrintScreen';
  const snips =
    ['s', '3', '4', '5'].includes(name) || ['Digit3', 'Digit4', 'Digit5'].includes(code);
  if (command && shiftKey && snips) return 'Atalho detectado: ferramenta de recorte';
  if (command && name === 'p') return 'Atalho detectado: impressao do conteudo';
  return command && (name === 'c' || name === 'x') ? 'copy' : null;
}
