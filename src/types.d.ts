/** The name of the build's property set; replaced by the bundler. */
declare const PROPERTY: import('./app/configurations').PropertyName;

/** The installation's settings, supplied by the build. */
declare const SETTINGS: Partial<import('./environments/settings').Settings> | undefined;

/** The languages that the build's set can't show. The bundler replaces each member, and drops the code that only they need. */
declare const LEFT_OUT: import('./app/configurations/model').ByLanguage<true>;
