const backEnd = { target: `http://localhost:${process.env.BACKEND_PORT ?? 4201}` };

/** What the dev server hands to the local back end. */
export default { '/assets/i18n': backEnd, '/backend': backEnd, '/bucket': backEnd };
