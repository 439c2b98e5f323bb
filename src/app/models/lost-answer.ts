/** The failure of a request that has left the phone: without an answer, nobody can tell whether the back end has carried it out. */
export class LostAnswer extends Error {}
