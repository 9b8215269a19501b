/**
 * Takes components out of the calls that wrap them: `withIdea(function Stage() {…})`. React Compiler
 * looks for components among declarations only; without it each of them would be drawn anew, with all
 * that is in it, whenever anything changes around it. Libraries, which it doesn't compile, stay as they are.
 */
module.exports = ({ types }) => ({
  visitor: {
    Program(program, { filename }) {
      if (filename.includes('node_modules')) return;
      program.traverse({
        FunctionExpression(path) {
          const { id } = path.node;
          const isWrapped = path.listKey === 'arguments' && path.scope.parent === program.scope;
          if (!isWrapped || !/^[A-Z]/.test(id?.name ?? '')) return;
          const name = types.identifier(`${id.name}Itself`);
          path.scope.rename(id.name, name.name); // also where it draws itself
          const declared = { ...path.node, type: 'FunctionDeclaration', id: name };
          const statement = path.getStatementParent();
          path.replaceWith(types.cloneNode(name));
          statement.insertBefore(declared);
        },
      });
      program.scope.crawl();
    },
  },
});
