/**
 * Takes components out of the calls that wrap them: `withIdea(function Stage() {…})`. React Compiler
 * looks for components among declarations only; without it each of them would be drawn anew, with all
 * that is in it, whenever anything changes around it.
 */
module.exports = ({ types }) => ({
  visitor: {
    Program(program) {
      program.traverse({
        FunctionExpression(path) {
          const { id } = path.node;
          const isWrapped = path.listKey === 'arguments' && path.scope.parent === program.scope;
          if (!isWrapped || !/^[A-Z]/.test(id?.name ?? '')) return;
          const name = types.identifier(`${id.name}Itself`);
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
