const backEnd = { target: `http://localhost:${process.env.BACKEND_PORT ?? 4201}` };

/** The paths that the dev server proxies to the local back end. */
export default { '/assets/i18n': backEnd, '/backend': backEnd, '/bucket': backEnd };
