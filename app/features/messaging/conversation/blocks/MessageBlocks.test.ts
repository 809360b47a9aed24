/*
 * Checks how JSON from the server becomes blocks, in two tables of input and expected result. The
 * first goes through `decode` and is about what counts as a list, the second through `block` and
 * is about single kinds. The samples leave out fields such as `style`, because `toEqual` treats an
 * undefined field like a missing one.
 */
import { MessageBlocks } from '#/features/messaging/conversation/blocks/MessageBlocks';

const text = { type: 'text', text: 'Hi' };
const button = { text: 'Yes', value: '1', action_id: 'approve' };
const decodedText = { kind: 'TextBlock', text: 'Hi' };
const decodedButton = { text: 'Yes', value: '1', actionId: 'approve' };
const broken = { kind: 'NullBlock' };

// JSON still in a string is not parsed and gives undefined, while a single object becomes a list
// of one. Five entries give five blocks, however many are broken.
test.each([
  ['[]', undefined],
  [null, undefined],
  [[], []],
  [text, [decodedText]],
  [
    [text, { type: 'poll' }, null, [text], 7],
    [decodedText, broken, broken, broken, broken],
  ],
])('%j is a list of blocks, or none', (json, blocks) => {
  expect(MessageBlocks.decode(json)).toEqual(blocks);
});

// 'DANGER' falls back to `Normal` because case counts, and 'constructor' to `Body` although every
// plain object inherits that name. A broken button spoils its whole group, a broken element of a
// card only itself.
test.each([
  [
    { ...text, style: 'danger', size: 'footnote' },
    { ...decodedText, style: 'Danger', size: 'Footnote' },
  ],
  [
    { ...text, style: 'DANGER', size: 'constructor' },
    { ...decodedText, style: 'Normal', size: 'Body' },
  ],
  [{ ...text, style: 3, size: null }, decodedText],
  [
    { type: 'button', ...button, confirmation_message: 'Sure?' },
    { kind: 'ButtonBlock', ...decodedButton, confirmationMessage: 'Sure?' },
  ],
  [{ type: 'button', ...button, value: 1 }, broken],
  [
    { type: 'buttons', direction: 'ROW', elements: [{ ...button, type: 'text' }] },
    { kind: 'ButtonsBlock', direction: 'Column', elements: [decodedButton] },
  ],
  [{ type: 'buttons', elements: [button, { text: 'No', value: '2' }] }, broken],
  [
    { type: 'card', elements: [text, {}] },
    { kind: 'CardBlock', elements: [decodedText, broken] },
  ],
  [{ type: 'card' }, broken],
  [
    { type: 'images', value: [{ uri: 'a' }, { uri: 'b' }] },
    { kind: 'ImagesBlock', value: [{ uri: 'a' }, { uri: 'b' }] },
  ],
  [{ type: 'images', value: [{ uri: 'a' }, null] }, broken],
])('the block %j', (json, block) => {
  expect(MessageBlocks.block(json)).toEqual(block);
});
