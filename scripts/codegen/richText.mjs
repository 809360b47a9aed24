// Makes one text of the page in which a rich text is edited, and one of its font, for the application to carry along.
import { readFileSync, writeFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { build } from 'esbuild';

const root = resolve(import.meta.dirname, '../..');
const packages = resolve(root, 'node_modules');

const { outputFiles } = await build({
  // Stands as a file of the editor's package, to find what that one has installed.
  stdin: {
    contents: readFileSync(resolve(import.meta.dirname, 'richText/page.js'), 'utf8'),
    resolveDir: resolve(packages, '@10play/tentap-editor'),
  },
  bundle: true,
  minify: true,
  write: false,
  format: 'iife',
  // Older phones have older web views.
  target: 'chrome80',
  charset: 'ascii',
  define: { 'process.env.NODE_ENV': '"production"' },
  // Asked for only to find out where it runs.
  external: ['expo-constants'],
  alias: {
    '@10play/tentap-editor/page': resolve(packages, '@10play/tentap-editor/src/webEditorUtils/index.ts'),
    react: resolve(packages, 'react'),
    'react-dom': resolve(packages, 'react-dom'),
  },
});

const fontSource = (kind) => {
  const file = readFileSync(resolve(packages, `roboto-fontface/fonts/roboto/Roboto-Regular.${kind}`));
  return `url("data:font/${kind};charset=utf-8;base64,${file.toString('base64')}") format('${kind}')`;
};
const robotoFont = `@font-face { font-family: "Roboto"; src: ${fontSource('woff2')}, ${fontSource('woff')}; font-weight: normal; font-style: normal; font-display: swap; }`;

writeFileSync(
  resolve(root, 'app/form/rich_text/richTextPage.generated.ts'),
  `export const richTextPage = {
  script: ${JSON.stringify(outputFiles[0].text.replaceAll('</script', '<\\/script'))},
  robotoFont: ${JSON.stringify(robotoFont)},
};
`,
);
