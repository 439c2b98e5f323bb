/**
 * Draws the flags as SVG text, although the names they are found by end in ".png". All share a
 * frame of 60 by 40, and later paths cover earlier ones, so a white cross must come before the
 * narrower red one on it.
 */
const flag = (drawn: string): string => `<svg xmlns="http://www.w3.org/2000/svg" width="60" height="40" viewBox="0 0 60 40">${drawn}</svg>`;

/** On the button that changes the language, by file name. */
export const flags: Readonly<Record<string, string>> = {
  'GB.png': flag(
    '<path fill="#012169" d="M0 0h60v40H0z"/><path stroke="#fff" stroke-width="8" d="M0 0l60 40M60 0L0 40"/><path stroke="#c8102e" stroke-width="3" d="M0 0l60 40M60 0L0 40"/><path stroke="#fff" stroke-width="13" d="M30 0v40M0 20h60"/><path stroke="#c8102e" stroke-width="8" d="M30 0v40M0 20h60"/>',
  ),
  'GR.png': flag(
    '<path fill="#fff" d="M0 0h60v40H0z"/><path stroke="#0d5eaf" stroke-width="4.5" d="M0 2.2h60M0 11.1h60M0 20h60M0 28.9h60M0 37.8h60"/><path fill="#0d5eaf" d="M0 0h22.2v22.2H0z"/><path stroke="#fff" stroke-width="4.5" d="M11.1 0v22.2M0 11.1h22.2"/>',
  ),
};
