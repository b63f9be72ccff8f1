/** Stands in the browser version for each part of a package that `metro.config.cjs` leaves out, and for all in it. */
function leftOut() {
  throw new Error(
    'This part of a package is left out of the browser version. Take it off `unusedInBrowser` in metro.config.cjs.',
  );
}

module.exports = new Proxy(leftOut, {
  get: (own, name) => (name in own ? own[name] : name === '__esModule' ? undefined : leftOut),
});
