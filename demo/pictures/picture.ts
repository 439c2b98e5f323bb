/** Draws a picture of the asset bucket from its area and file name. */
export const picture = (property: string, file: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 800 600"><title>${property} ${file.replace(/[<&]/g, '')}</title><rect width="800" height="600" fill="#7fb2bf"/></svg>`;
