/**
 * Stops `ng build` and `ng serve` where no npm script runs them: alone, they leave the texts out. This stands among the bundler's plugins,
 * which are loaded before anything else happens.
 */
export default () => {
  if (process.env.FROM_SCRIPTS) return [];
  console.error('The Angular CLI alone leaves the texts out. Use npm run build, or npm start.');
  process.exit(1);
};
