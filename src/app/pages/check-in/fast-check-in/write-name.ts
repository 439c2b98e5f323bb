/** The handwriting of iOS, Windows and Android. */
const HANDWRITING = "'Snell Roundhand', 'Segoe Script', 'Dancing Script', cursive";
const LARGEST = 48;
const MARGIN = 20;

/** Writes a name across the middle of the signature pad, as large as it fits. */
export const writeName = (canvas: HTMLCanvasElement, name: string): void => {
  const context = canvas.getContext('2d');
  if (!context) return;
  const [width, height] = [canvas.clientWidth, canvas.clientHeight];
  const fontOf = (size: number) => `italic ${size}px ${HANDWRITING}`;
  context.font = fontOf(LARGEST);
  context.font = fontOf(LARGEST * Math.min(1, (width - 2 * MARGIN) / context.measureText(name).width));
  context.fillStyle = 'black';
  context.textAlign = 'center';
  context.textBaseline = 'middle';
  context.fillText(name, width / 2, height / 2);
};
