const minify = require('metro-minify-terser');

/** Packages that come minified cost most of the build's time and become no smaller. */
module.exports = (file) => (/\.min\.m?js$/.test(file.filename) ? file : minify(file));
