/** The name of the build's property set; replaced by the bundler. */
declare const PROPERTY: import('./app/configurations').PropertyName;

/** The installation's settings, supplied by the build. */
declare const SETTINGS: Partial<import('./environments/settings').Settings> | undefined;
