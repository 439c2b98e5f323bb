/** The failure of a request that has left the phone: without an answer, nobody can tell whether the back end has carried it out. */
export class LostAnswer extends Error {}

/** Whether a reply says nothing at all, nor does its `result`. Where that is no sign of success, it is as good as a lost answer. */
export const isBlank = (reply: unknown): boolean =>
  typeof reply === 'object'
    ? Object.entries(reply ?? {}).every(([name, value]) => name === 'result' && isBlank(value))
    : reply === undefined || reply === '';
