/*
 * Puts together the editor page's CSS as one string: the layout, the dark rules if wanted, one
 * rule for each colour class, then the font. The order counts, as a later rule wins over an
 * earlier one of equal weight.
 */
import { richTextPage } from '#/form/rich_text/richTextPage.generated';
import { RichTextColourClasses } from '#/ui/rich_text/RichTextColourClasses';
import { ColorTools } from '#/ui/theme/ColorTools';

export const darkBackground = '#1C1C1E';

/**
 * Follows pageStyle, so its .highlight-background replaces the light one. Code blocks keep their
 * own colours, since "pre *" weighs more than "*".
 */
const darkStyle = `
* { background-color: ${darkBackground}; color: white; }
blockquote { border-left: 3px solid #babaca; padding-left: 1rem; }
.highlight-background { background-color: #474749; }`;

const pageStyle = `
html, body { height: 100%; margin: 0; }
#root > div { position: absolute; inset: 0; overflow: auto; }
.ProseMirror { box-sizing: border-box; min-height: 100%; padding: 4px 20px 60px; overflow-wrap: anywhere; }
.ProseMirror:focus { outline: none; }
blockquote { margin: 1em 0; }
pre { padding: 12px; border-radius: 4px; white-space: pre-wrap; }
pre, pre * { background-color: #1f2937; color: #e5e7eb; }
.highlight-background { background-color: #e6e6ff; }
.kept { padding: 2px 8px; border: 1px dashed #8e8e93; border-radius: 4px; }`;

/**
 * Text colours are adapted to the ground they stand on. A class without a text colour sets a
 * background and gets black letters, also on the dark page.
 */
const colourStyle = (ground: string) =>
  Object.entries(RichTextColourClasses.colourClasses)
    .map(([name, { color, backgroundColor }]) =>
      color
        ? `.${name} { color: ${ColorTools.readableOn(String(color), ground)} }`
        : `.${name} { background-color: ${String(backgroundColor)}; color: black }`,
    )
    .join('\n');

/** The style sheet of the editor's page. The font comes within it, so that the page needs no network. */
export const richTextStyles = (isDark: boolean): string =>
  `${pageStyle}${isDark ? darkStyle : ''}
  ${colourStyle(isDark ? darkBackground : '#FFFFFF')}
  ${richTextPage.robotoFont}
  * { font-family: Roboto, sans-serif; }`;
