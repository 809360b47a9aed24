import type { render } from '@testing-library/react-native';

type Tree = ReturnType<ReturnType<typeof render>['toJSON']>;
type Node = Extract<NonNullable<Tree>, { type: string }>;

const tellingProps = ['accessibilityLabel', 'accessibilityRole', 'role', 'placeholder', 'value'];

/** What a person can read or press, without the views around it. */
function readable(node: Node | string): (Node | string)[] {
  if (typeof node === 'string') return [node];
  const children = (node.children ?? []).flatMap(readable);
  const tells = node.type === 'Text' || tellingProps.some((name) => node.props[name] !== undefined);
  return tells ? [{ ...node, $$typeof: Symbol.for('react.test.json'), children } as Node] : children;
}

/** A test that doesn't find something prints the screen: some hundred lines of views, or a few of texts. */
export function readableTree(tree: Tree): Tree {
  const nodes = [tree ?? []].flat().flatMap(readable);
  return { $$typeof: Symbol.for('react.test.json'), type: 'Screen', props: {}, children: nodes } as Node;
}
