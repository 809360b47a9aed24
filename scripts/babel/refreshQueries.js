// At each save React keeps the state of the screen that shows, unless its hooks have changed. It knows a hook by its
// name, `useX`, and has no setting for others: one more `SomeQuery.use()` went unnoticed, and left a white page. So our
// hooks have such a name while it looks for them, which it does before anything else in a file.
module.exports = function refreshQueries() {
  let calls = [];
  return {
    visitor: {
      Program(path) {
        calls = [];
        path.traverse({
          MemberExpression({ node: { computed, property }, key }) {
            if (key === 'callee' && !computed && property.name === 'use') calls.push(property);
          },
        });
        for (const property of calls) property.name = 'useX';
      },
      Statement() {
        for (const property of calls.splice(0)) property.name = 'use';
      },
    },
  };
};
