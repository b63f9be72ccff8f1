const minify = require('metro-minify-terser');

/** Skips minified packages, which would take most of the build's time and become no smaller. */
module.exports = (file) => (/\.min\.m?js$/.test(file.filename) ? file : minify(file));
