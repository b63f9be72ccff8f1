/**
 * Babel plugin that adds the file and line to each of the app's JSX elements, as `data-source`. React can
 * tell the line, too, but slowly and only for some elements.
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
