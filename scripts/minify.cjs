const minify = require('metro-minify-terser');

/** Skips files that are already minified: they would take most of the build's time and get no smaller. */
module.exports = (file) => (/\.min\.m?js$/.test(file.filename) ? file : minify(file));
