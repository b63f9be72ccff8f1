/** Each element tells the place in the code that makes it. React's own notes of it are slow, and end after so many. */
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
