/** The property set that the build carries; the bundler puts the name in its place. */
declare const PROPERTY: import('./app/configurations').PropertyName;

/** The values that the build gives for its installation. */
declare const SETTINGS: Partial<import('./environments/settings').Settings> | undefined;
