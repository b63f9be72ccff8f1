/**
 * Replaces each package module that `metro.config.cjs` leaves out of the browser version. Calling one of its
 * exports throws this error.
 */
function leftOut() {
  throw new Error(
    'This part of a package is left out of the browser version. Take it off `unusedInBrowser` in metro.config.cjs.',
  );
}

module.exports = new Proxy(leftOut, {
  get: (own, name) => (name in own ? own[name] : name === '__esModule' ? undefined : leftOut),
});
