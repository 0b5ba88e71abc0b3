/** Quiet water is to be seen too, and the loudest bell stays on the screen. */
const heightOf = (value: number) => Math.tanh(4 * value);

/** The shape of what sounds just now. Where it moves, the shapes of before fade behind it. */
export function drawWave(canvas: HTMLCanvasElement, sound: AnalyserNode, moves: boolean): void {
  const { width, height } = canvas;
  const wave = new Float32Array(sound.fftSize);
  sound.getFloatTimeDomainData(wave);
  const pen = canvas.getContext('2d')!;
  pen.fillStyle = moves ? '#14201a66' : '#14201a';
  pen.fillRect(0, 0, width, height);
  pen.strokeStyle = '#f3d68a';
  pen.lineWidth = 3;
  pen.beginPath();
  wave.forEach((value, at) =>
    pen.lineTo((width * at) / (wave.length - 1), (height / 2) * (1 - heightOf(value))),
  );
  pen.stroke();
}
