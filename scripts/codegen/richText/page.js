// The page in which a rich text is edited, on the phone and in the browser alike. `scripts/codegen/richText.mjs` makes
// one file of it.
import { TenTapStartKit, useTenTap } from '@10play/tentap-editor/page';
import { Extension, Mark, Node } from '@tiptap/core';
import { CodeBlock } from '@tiptap/extension-code-block';
import { HorizontalRule } from '@tiptap/extension-horizontal-rule';
import { EditorContent } from '@tiptap/react';
import { createElement } from 'react';
import { createRoot } from 'react-dom/client';

/**
 * Goes down through the content: a paragraph with the texts "a" and "b" gives "a b", and an image
 * without content gives its `src`. Where nothing is found the result is empty, and the callers
 * show the node's type instead.
 */
const textOf = ({ text = '', content = [], attrs }) =>
  text || content.map(textOf).join(' ') || attrs?.src || '';

/**
 * The attribute holds the whole foreign node. It stays in the document but isn't written into the
 * HTML, where only its text shows.
 */
const kept = { node: { default: null, rendered: false } };

/** What other editors know and this one doesn't: it can be moved and deleted, and is saved as it came. */
const keptNodes = [
  Node.create({
    name: 'keptBlock',
    group: 'block',
    atom: true,
    draggable: true,
    addAttributes: () => kept,
    renderHTML: ({ node }) => ['div', { class: 'kept' }, textOf(node.attrs.node) || node.attrs.node.type],
  }),
  Node.create({
    name: 'keptInline',
    group: 'inline',
    inline: true,
    atom: true,
    addAttributes: () => kept,
    renderHTML: ({ node }) => ['span', { class: 'kept' }, textOf(node.attrs.node) || node.attrs.node.type],
  }),
  Mark.create({
    name: 'keptMark',
    excludes: '',
    addAttributes: () => ({ mark: { default: null, rendered: false } }),
    // The 0 is where the marked text goes. As the mark excludes nothing, it can lie on the same
    // text as others.
    renderHTML: () => ['span', 0],
  }),
];

/**
 * Attributes with a visible effect: `textAlign: 'center'` becomes a style. Those not named here
 * are kept without being drawn.
 */
const shownAttributes = {
  textAlign: ({ textAlign }) => (textAlign ? { style: `text-align: ${textAlign}` } : {}),
  class: (attrs) => (attrs.class ? { class: attrs.class } : {}),
};

/** The attributes that the document uses, by the kind of node or mark. */
function attributesIn(document) {
  // Gathers over the whole document: one paragraph with `textAlign` and another with `indent` give
  // `paragraph` both names.
  const found = {};
  const visit = ({ type, attrs = {}, marks = [], content = [] }) => {
    found[type] = new Set([...(found[type] ?? []), ...Object.keys(attrs)]);
    marks.forEach(visit);
    content.forEach(visit);
  };
  if (document) visit(document);
  return Object.entries(found).filter(([type, names]) => type !== 'doc' && names.size > 0);
}

const KeptAttributes = Extension.create({
  name: 'keptAttributes',
  // The editor drops attributes that its schema doesn't declare, so those of the loaded document
  // are declared here. `window.initialContent` therefore has to be set before the editor is
  // created.
  addGlobalAttributes: () =>
    attributesIn(window.initialContent).map(([type, names]) => ({
      types: [type],
      attributes: Object.fromEntries(
        [...names].map((name) => [
          name,
          { default: null, rendered: name in shownAttributes, renderHTML: shownAttributes[name] },
        ]),
      ),
    })),
});

// JSON leaves out what is undefined, so each entry but the placeholder's becomes `{}`.
// `window.richText` must exist before this script runs.
window.bridgeExtensionConfigMap = JSON.stringify(
  Object.fromEntries(
    TenTapStartKit.map(({ name }) => [
      name,
      { optionsConfig: name === 'placeholder' ? { placeholder: window.richText.placeholder } : undefined },
    ]),
  ),
);

const style = document.createElement('style');
// The page's own CSS comes last, to win over equally specific rules of the extensions.
style.textContent = TenTapStartKit.map(({ extendCSS = '' }) => extendCSS).join('\n') + window.richText.css;
document.head.append(style);

const tiptapOptions = { extensions: [CodeBlock, HorizontalRule, ...keptNodes, KeptAttributes] };

function Page() {
  return createElement(EditorContent, { editor: useTenTap({ bridges: TenTapStartKit, tiptapOptions }) });
}

createRoot(document.getElementById('root')).render(createElement(Page));
