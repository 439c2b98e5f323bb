import type { Page } from '@playwright/test';

type Box = Pick<DOMRect, 'left' | 'top' | 'right' | 'bottom'>;

export interface Word {
  readonly text: string;
  readonly color: string;
  /** One box for each line that the word stands on. */
  readonly boxes: readonly Box[];
  /** The part of the screen that its button shows. */
  readonly frame: Box;
}

/** Every word that the elements show on the screen, unless something else covers it. */
export const wordsIn = (page: Page, selector: string): Promise<Word[]> =>
  page.locator(selector).evaluateAll((elements) =>
    elements.flatMap((element) => {
      const words: Word[] = [];
      const texts = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
      while (texts.nextNode()) {
        const node = texts.currentNode;
        const parent = node.parentElement!;
        for (const { 0: text, index } of node.textContent!.matchAll(/[^\s-]+/g)) {
          const range = new Range();
          range.setStart(node, index);
          range.setEnd(node, index + text.length);
          const boxes = [...range.getClientRects()].map((box) => box.toJSON() as Box);
          const isShown = ({ left, top, bottom }: Box) =>
            [top, bottom].every((y) => element.contains(document.elementFromPoint(left + 1, y)));
          const frame = (parent.closest('button, ion-segment-button') ?? element).getBoundingClientRect().toJSON() as Box;
          const isCut = boxes.some(({ left, top, bottom }) => left < frame.left || top < frame.top || bottom > frame.bottom);
          if (boxes.length && (isCut || boxes.every(isShown))) words.push({ text, color: getComputedStyle(parent).color, boxes, frame });
        }
      }
      return words;
    }),
  );

const isCutOff = ({ boxes, frame }: Word): boolean =>
  boxes.some((box) => box.left < frame.left || box.right > frame.right || box.top < frame.top || box.bottom > frame.bottom);

/** The words that are cut off at the edge of their button, or of the element that was searched. */
export const cutWords = (words: readonly Word[]): string[] => words.filter(isCutOff).map(({ text }) => text);

/** The words that are split over lines or cut off. */
export const brokenWords = (words: readonly Word[]): string[] =>
  words.filter((word) => word.boxes.length > 1 || isCutOff(word)).map(({ text }) => text);

/** Photographs the screen without its text, and gives the luminance of each box's darkest and brightest pixel and that of its colour. */
export const luminances = async (page: Page, areas: readonly { readonly box: Box; readonly color: string }[]) => {
  const photo = await page.screenshot({ style: '* { -webkit-text-fill-color: transparent !important }' });
  return page.evaluate(
    async ([base64, areas]) => {
      const bitmap = await createImageBitmap(new Blob([Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0))]));
      const canvas = new OffscreenCanvas(bitmap.width, bitmap.height + 1).getContext('2d', { willReadFrequently: true })!;
      canvas.drawImage(bitmap, 0, 0);
      const linear = (value = 0) => (value <= 10 ? value / 3294.6 : ((value / 255 + 0.055) / 1.055) ** 2.4);
      const read = (x: number, y: number, width: number, height: number): number[] => {
        const { data } = canvas.getImageData(x, y, width, height);
        const at = (i: number) => 0.2126 * linear(data[i]) + 0.7152 * linear(data[i + 1]) + 0.0722 * linear(data[i + 2]);
        return Array.from({ length: data.length / 4 }, (_, i) => at(i * 4)).sort((a, b) => a - b);
      };
      return areas.map(({ box: { left, top, right, bottom }, color }) => {
        // The spare row turns a colour of any notation into a pixel.
        canvas.fillStyle = color;
        canvas.fillRect(0, bitmap.height, 1, 1);
        const pixels = read(left, top, Math.max(1, Math.min(right, bitmap.width) - left), bottom - top);
        return {
          ink: read(0, bitmap.height, 1, 1)[0]!,
          darkest: pixels[0]!,
          brightest: pixels.at(-1)!,
          median: pixels[pixels.length >> 1]!,
        };
      });
    },
    [photo.toString('base64'), areas] as const,
  );
};

/** The words that have less contrast than 4.5 against any pixel behind them. */
export const faintWords = async (page: Page, words: readonly Word[]): Promise<string[]> => {
  const ratio = (a: number, b: number) => (Math.max(a, b) + 0.05) / (Math.min(a, b) + 0.05);
  const measured = await luminances(
    page,
    words.map(({ boxes, color }) => ({ box: boxes[0]!, color })),
  );
  return measured.flatMap(({ ink, darkest, brightest }, i) => {
    const contrast = ink > darkest && ink < brightest ? 1 : Math.min(ratio(ink, darkest), ratio(ink, brightest));
    return contrast < 4.5 ? [`${words[i]?.text} (${contrast.toFixed(1)})`] : [];
  });
};
