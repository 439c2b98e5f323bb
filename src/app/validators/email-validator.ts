const WORD = String.raw`[^<>()[\]\\.,;:\s@"]+`;
const ADDRESS = new RegExp(
  String.raw`^(?:${WORD}(?:\.${WORD})*|".+")@(?:\[\d{1,3}\.\d{1,3}\.\d{1,3}\.\d{1,3}\]|(?:[a-z\d-]+\.)+[a-z]{2,})$`,
  'i',
);

/** The app's shared e-mail address check. */
export const EmailValidator = {
  isValid: (data?: string | null): boolean => ADDRESS.test(data ?? ''),
};
