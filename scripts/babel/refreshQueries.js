// Fast Refresh keeps a screen's state over a save, unless its hooks have changed. It only counts hooks named like
// `useX`, so one more `SomeQuery.use()` went unnoticed, and left a white page. This plugin names them so while React's
// own plugin collects a file's hooks, which is before the first statement is visited, and then gives the names back.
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
