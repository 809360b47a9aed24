/*
 * Feeds small hand-made editor documents through the reader, the renderer and the plain-text
 * functions, and checks what comes out. The helpers below build the nodes, and one of them draws a
 * document inside the providers of the kit. Some tests look at drawn styles, links and presses,
 * others call the functions on plain data without drawing anything.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { inAppBrowser } from '#/platform/inAppBrowser';
import { KitProviders } from '#/testing/KitProviders';
import { RichTextDocument } from '#/ui/rich_text/RichTextDocument';
import { RichTextLinkMark } from '#/ui/rich_text/RichTextLinkMark';
import { RichTextRenderer } from '#/ui/rich_text/RichTextRenderer';

const text = (value: string, marks: object[] = []) => ({ type: 'text', text: value, marks });
const line = (...content: object[]) => ({ type: 'paragraph', attrs: { textAlign: 'left' }, content });
/**
 * The content is unknown so that a test can also put null or malformed nodes in it.
 */
const doc = (...content: unknown[]) => ({ type: 'doc', content });
const link = (href: string) => [{ type: 'link', attrs: { href } }];

const show = (blocks: unknown) =>
  render(<RichTextRenderer.HtmlRender blocks={blocks} contentWidth={300} />, { wrapper: KitProviders });

test.each([
  ['https://example.com', true],
  ['MAILTO:ana@example.com', true],
  ['/help', true],
  ['example.com/help', true],
  ['', true],
  [undefined, true],
  ['javascript:alert(1)', false],
  [' Java\n\u0000Script\u2028:alert(1)', false],
  ['data:text/html,x', false],
  ['intent:x', false],
])('the link %j may be followed: %s', (href, isAllowed) => {
  expect(RichTextLinkMark.isAllowedUri(href)).toBe(isAllowed);
});

test('a document and its JSON text show the same, without the empty lines around it', () => {
  const post = doc(line(), line(text('One')), line(), line(text('Two')), line(), line());
  const drawn = JSON.stringify(show(post).toJSON());
  expect(JSON.stringify(show(JSON.stringify(post)).toJSON())).toBe(drawn);
  // A paragraph without runs is drawn as one zero-width space. Of the four empty lines the first
  // and the last two are trimmed, so one such character is left.
  expect(drawn.match(/\u200b/g)).toHaveLength(1);
});

test('marks of one text add up, and what stands on a light ground is dark', () => {
  const marks = (...types: string[]) => types.map((type) => ({ type }));
  const classes = (names: string) => [{ type: 'textStyle', attrs: { class: names } }];
  show(
    doc(
      line(
        text('struck', marks('strike', 'underline', 'bold')),
        text('pink', classes('text-pink-700 prose')),
        text('ground', classes('bg-pink-100')),
        text('both', classes('bg-blue-100 text-red-700')),
      ),
    ),
  );
  // The marks come as strike, underline, bold, yet underline is expected first, because the line
  // style joins its parts in a fixed order.
  expect(screen.getByText('struck')).toHaveStyle({
    fontWeight: 'bold',
    textDecorationLine: 'underline line-through',
  });
  expect(screen.getByText('pink')).toHaveStyle({ color: '#be185d' });
  // A ground without a text colour gets the dark text colour. In the next case the writer's own
  // red wins over it.
  expect(screen.getByText('ground')).toHaveStyle({ color: '#000000', backgroundColor: '#fce7f3' });
  expect(screen.getByText('both')).toHaveStyle({ color: '#b91c1c', backgroundColor: '#dbeafe' });
});

test('links open, but for scripts, which stay as text', async () => {
  jest.spyOn(inAppBrowser, 'isAvailable').mockResolvedValue(false);
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  show(
    doc(
      line(
        text('site', link('example.com/a')),
        text('mail', link('mailto:a@example.com')),
        text('script', link('javascript:x')),
      ),
    ),
  );
  for (const name of ['site', 'mail', 'script']) fireEvent.press(screen.getByText(name));
  // The mocked answers arrive through promises, so pending callbacks must run before the calls are
  // counted.
  await Promise.resolve().then(() => {});
  // Sorted, because the order in which the addresses are opened doesn't matter here.
  expect(open.mock.calls.flat().sort()).toEqual(['https://example.com/a', 'mailto:a@example.com']);
  expect(screen.getAllByRole('link')).toHaveLength(2);
});

// Unknown nodes give up their content: the callout becomes a paragraph, the mention joins its
// line, and the empty emoji vanishes. The picture parts its paragraph in two. Of the four frames
// just the one with a web address stays.
test('what is broken or unknown breaks nothing around it', () => {
  const { read } = RichTextDocument;
  const frame = (src: unknown) => ({ type: 'youtube', attrs: { src } });
  const blocks = read(
    doc(
      null,
      { type: 'callout', content: [text('In a callout')] },
      line(text('Ask '), { type: 'mention', content: [text('@Ana')] }, { type: 'emoji' }, text(' now')),
      line(text('before'), { type: 'image', attrs: { src: 'https://example.com/a.png' } }, text('after')),
      frame('javascript:x'),
      frame('file:///data/x'),
      frame({}),
      frame('http://example.com'),
      { type: 'table', content: [{ type: 'tableRow', content: [line(text('cell'))] }] },
      { type: 'constructor', text: 5, marks: 'x', content: 7 },
    ),
  );
  // A block without text is listed by its type, as the picture and the frame are.
  const seen = blocks.map(({ type, runs }) => runs.map((run) => run.text).join('') || type);
  expect(seen).toEqual(['In a callout', 'Ask @Ana now', 'before', 'image', 'after', 'video', 'cell']);
  for (const none of [undefined, null, {}, [], 5, '', 'no JSON', '"text"', '{"content":{}}']) {
    expect(read(RichTextDocument.toJSON(none))).toEqual([]);
    expect(RichTextRenderer.generateText(RichTextDocument.toJSON(none))).toBe('');
  }
});

test('the plain text has a line for every block, and is cut at a blank', () => {
  const item = (value: string) => ({ type: 'listItem', content: [line(text(value))] });
  const list = { type: 'bulletList', content: [item('one'), item('two')] };
  const { generateText } = RichTextRenderer;
  // List, item and paragraph each begin a line. Between "one" and "two" that makes two breaks, for
  // the item and its paragraph, and between "a" and "one" below it makes three.
  expect(generateText(doc(list, line(text('a'), { type: 'hardBreak' }, text('b'))))).toBe('one\n\ntwo\na\nb');
  expect(generateText(doc(line(text('a')), list))).toBe('a\n\n\none\n\ntwo');

  const { excerpt } = RichTextDocument;
  // Nine characters, though the emoji takes two UTF-16 units: the length counts code points.
  expect(excerpt('one two 😀', 9)).toBe('one two 😀');
  expect(excerpt('one two three', 12)).toBe('one two…');
  // The first seven characters are "one two", whose last blank stands after "one". Without a
  // blank, as below, one character makes way for the ellipsis.
  expect(excerpt('one two three', 7)).toBe('one…');
  expect(excerpt('unbroken', 5)).toBe('unbr…');
});
