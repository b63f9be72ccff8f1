/**
 * Babel plugin that adds the file and line to each of the app's JSX elements, as `data-source`. React's own
 * records of them are slow and limited in number.
 */
module.exports = ({ types }) => ({
  visitor: {
    Program(program, { file }) {
      const { cwd, filename } = file.opts;
      const name = filename.slice(cwd.length + 1);
      if (!name.startsWith('src/')) return;
      program.traverse({
        JSXOpeningElement({ node }) {
          if (node.name.name === 'Fragment') return;
          const place = types.stringLiteral(`${name}:${node.loc?.start.line}`);
          node.attributes.push(types.jsxAttribute(types.jsxIdentifier('data-source'), place));
        },
      });
    },
  },
});
