// One light for every picture: a torch at the upper left, a cool night from the lower right.
import { colour, rgb } from './palette.ts';
import { define, r } from './svg.ts';

const room = 'x="-30%" y="-30%" width="160%" height="160%" color-interpolation-filters="sRGB"';

const filter = (steps: string) => `filter="${define('filter', room, steps)}"`;

const flood = (name: string, opacity: number, result: string) =>
  `<feFlood flood-color="${colour(name)}" flood-opacity="${opacity}" result="${result}"/>`;

/** Soft edges: for shadows, rays and mist. */
export const blurred = (size: number) => filter(`<feGaussianBlur stdDeviation="${r(size)}"/>`);

export interface Modelling {
  /** How far light and shade reach into the shape, in drawing units. */
  depth?: number;
  light?: string;
  lightness?: number;
  shade?: string;
  darkness?: number;
}

/** Turns a flat shape into a body: a lit edge towards the torch, a shaded one away from it. */
export function modelled({
  depth = 5,
  light = 'torch-200',
  lightness = 0.75,
  shade = 'wood-950',
  darkness = 0.6,
}: Modelling = {}): string {
  const d = r(depth);
  return filter(
    // the shaded side: what the shape, moved towards the light, no longer covers
    `<feOffset in="SourceAlpha" dx="-${d}" dy="-${r(depth * 1.2)}"/><feGaussianBlur stdDeviation="${r(depth * 0.6)}" result="a"/>` +
      `${flood(shade, darkness, 'dark')}<feComposite in="dark" in2="a" operator="out"/><feComposite in2="SourceAlpha" operator="in" result="shade"/>` +
      // the lit edge
      `<feOffset in="SourceAlpha" dx="${r(depth * 0.35)}" dy="${r(depth * 0.45)}"/><feGaussianBlur stdDeviation="${r(depth * 0.16)}" result="b"/>` +
      `${flood(light, lightness, 'warm')}<feComposite in="warm" in2="b" operator="out"/><feComposite in2="SourceAlpha" operator="in" result="rim"/>` +
      `<feMerge><feMergeNode in="SourceGraphic"/><feMergeNode in="shade"/><feMergeNode in="rim"/></feMerge>`,
  );
}

export interface Relief {
  /** Half the width of the bevel, in drawing units. */
  depth?: number;
  /** Colours from the deepest shade to the highest light. */
  metal?: string[];
  /** Width of the dark line around the shape. */
  contour?: number;
  /** Height over the ground, thrown as a shadow. */
  lift?: number;
}

export const gilt = [
  '#3d2206',
  '#6d470f',
  'gold-600',
  'gold-500',
  '#d6a742',
  'gold-400',
  'gold-200',
  '#fffbe8',
];
export const ironwork = ['#0b0a0c', '#211f24', '#38353c', '#57525a', '#8a8288', '#cfc4bc'];

/** Metal in relief: the shape's own height is lit, and the light becomes the metal's colours. */
export function relief({ depth = 3, metal = gilt, contour = 1.5, lift = 3 }: Relief = {}): string {
  const channel = (index: number) => metal.map((name) => r(rgb(name)[index]! / 255)).join(' ');
  return filter(
    `<feGaussianBlur in="SourceAlpha" stdDeviation="${r(depth)}" result="height"/>` +
      `<feDiffuseLighting in="height" surfaceScale="${r(depth * 2.6)}" diffuseConstant="1.05" lighting-color="#fff" result="light"><feDistantLight azimuth="232" elevation="42"/></feDiffuseLighting>` +
      // beaten leaf: the light is never quite even
      `<feTurbulence type="fractalNoise" baseFrequency="0.035" numOctaves="2" seed="4"/>` +
      `<feColorMatrix values="1 0 0 0 0 1 0 0 0 0 1 0 0 0 0 0 0 0 0 1"/>` +
      `<feComposite in="light" operator="arithmetic" k2="1" k3="0.3" k4="-0.15"/>` +
      `<feComponentTransfer result="metal"><feFuncR type="table" tableValues="${channel(0)}"/><feFuncG type="table" tableValues="${channel(1)}"/><feFuncB type="table" tableValues="${channel(2)}"/></feComponentTransfer>` +
      `<feComposite in="metal" in2="SourceAlpha" operator="in" result="body"/>` +
      `<feMorphology in="SourceAlpha" operator="dilate" radius="${r(contour)}"/><feGaussianBlur stdDeviation="${r(contour * 0.4)}" result="wide"/>` +
      `${flood('wood-950', 0.95, 'ink')}<feComposite in="ink" in2="wide" operator="in" result="line"/>` +
      `<feOffset in="wide" dx="${r(lift * 0.7)}" dy="${r(lift)}"/><feGaussianBlur stdDeviation="${r(lift * 0.7)}" result="far"/>` +
      `${flood('wood-950', 0.7, 'night')}<feComposite in="night" in2="far" operator="in" result="shadow"/>` +
      `<feMerge><feMergeNode in="shadow"/><feMergeNode in="line"/><feMergeNode in="body"/></feMerge>`,
  );
}
