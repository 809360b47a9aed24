/*
 * Builds rich text documents as plain trees of nodes and draws them with RichTextRenderer. Small
 * builder functions make the nodes: text for a run of words, node for anything with children, and
 * a few shorthands on top of them. The well-formed post is drawn in full as an object and a second
 * time, as a JSON string, through TextRender. Further samples give the renderer unknown blocks,
 * values that are no nodes, and a string that breaks off in the middle of its JSON.
 */
import { View } from 'react-native';
import { Block } from '#/ui/gallery/Blocks';
import { RichTextRenderer } from '#/ui/rich_text/RichTextRenderer';
import { GridMetrics } from '#/ui/theme/GridMetrics';

type Node = { type: string; attrs?: object; content?: Node[]; text?: string; marks?: object[] };

/**
 * A mark given by name becomes an object and a mark with attributes passes through as it is:
 * text('too', 'underline') gets marks [{ type: 'underline' }]. Without marks the array is empty,
 * not absent.
 */
const text = (value: string, ...marks: (string | object)[]): Node => ({
  type: 'text',
  text: value,
  marks: marks.map((mark) => (typeof mark === 'string' ? { type: mark } : mark)),
});
/**
 * Works in two calls: the first fixes type and attributes, the second takes the children and turns
 * bare strings into text nodes. The attributes object is shared by the nodes of one builder, so
 * changing it on one paragraph made by line would change it on the others.
 */
const node =
  (type: string, attrs: object = {}) =>
  (...content: (string | Node)[]): Node => ({
    type,
    attrs,
    content: content.map((part) => (typeof part === 'string' ? text(part) : part)),
  });
const line = node('paragraph');
/**
 * Puts its whole content into one paragraph. A list item that holds a nested list is therefore
 * built with node('listItem') directly, so that the list stands beside the paragraph and not
 * inside it.
 */
const item = (...content: (string | Node)[]) => node('listItem')(line(...content));
const task = (checked: boolean, value: string) => node('taskItem', { checked })(line(value));
const link = (href: string) => ({ type: 'link', attrs: { href } });
const colours = (names: string) => ({ type: 'textStyle', attrs: { class: names } });

// The local server has it.
const server = 'http://localhost:4000';

const post = node('doc')(
  line(),
  node('heading', { level: 1 })('The terrace opens!'),
  line(
    'From this weekend on we serve outside, ',
    text('Thursday to Sunday', 'bold'),
    ', ',
    text('weather permitting', 'italic'),
    '. ',
    text('Friday', 'strike'),
    ' ',
    text('too', 'underline'),
    '. Ask at ',
    text('example.com/terrace', link('example.com/terrace')),
    ' or type ',
    text('terrace', 'code'),
    '.',
  ),
  node('heading', { level: 2 })('Bring'),
  node('bulletList')(
    item('Two blankets for each table, from the cupboard by the door'),
    node('listItem')(line('Candles'), node('bulletList')(item('The white ones'), item('No tea lights'))),
  ),
  node('heading', { level: 3 })('In this order'),
  node('orderedList', { start: 9 })(item('Wipe the tables'), item('Check the heaters')),
  node('taskList')(task(true, 'Order umbrellas'), task(false, 'Put out the menus')),
  node('blockquote')(line('“I think so” is not an answer to a guest with an allergy.')),
  node('codeBlock')('heat = 3\nlight = "warm"'),
  node('horizontalRule')(),
  node('paragraph', { textAlign: 'center' })(
    text('In the middle, ', colours('text-pink-700')),
    text('on yellow', colours('bg-yellow-100')),
    ' and ',
    text('red on red', colours('text-red-700 bg-red-100')),
  ),
  line(),
  line(),
);

/**
 * Written out as a literal because the builders would not let it through: node turns a bare string
 * into a text node, and its types admit neither null nor 5.
 */
const odd = {
  type: 'doc',
  content: [
    node('callout')('An unknown kind of block, with '),
    {
      type: 'paragraph',
      content: [
        text('an unknown '),
        node('mention')('@mark'),
        text(' and '),
        text('a script', link('java\nscript:alert(1)')),
        null,
        5,
      ],
    },
    { type: 'image', attrs: { src: 'data:text/html,no' } },
    { type: 'video', attrs: { src: 'javascript:alert(1)' } },
    { type: 'image', attrs: { src: 'https://localhost/missing.png' } },
    'no node at all',
  ],
};

export function GalleryRichText() {
  const contentWidth = GridMetrics.currentScreenWidth - 2 * GridMetrics.paddingSize;
  // Takes unknown because the samples are of different kinds: a built tree, the odd literal and a
  // plain string.
  const draw = (blocks: unknown) => (
    <RichTextRenderer.HtmlRender blocks={blocks} contentWidth={contentWidth} />
  );
  return (
    <View>
      <Block title="A post">{draw(post)}</Block>
      <Block title="Its beginning">
        <RichTextRenderer.TextRender blocks={JSON.stringify(post)} />
      </Block>
      <Block title="A picture and a frame">
        {draw(
          node('doc')(
            node('image', { src: `${server}/files.com/sample/terrace.png`, alt: 'The terrace' })(),
            node('video', { src: `${server}/website`, width: '80%' })(),
          ),
        )}
      </Block>
      <Block title="What no editor writes">{draw(odd)}</Block>
      <Block title="No document">{draw('{"type":')}</Block>
    </View>
  );
}
