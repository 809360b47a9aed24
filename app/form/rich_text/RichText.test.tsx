/*
 * Tests that a document survives the editor, from the wrapping of unknown kinds up to the Done and
 * Cancel of the whole input. The first test calls `ForeignContent` directly, and the others open
 * the modal by pressing its row, as a person would. They share one document, `post`, which holds
 * kinds that the editor doesn't know.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { ForeignContent, type RichTextNode } from '#/form/rich_text/ForeignContent';
import { Nork__Form_RichTextModalInput } from '#/form/rich_text/Nork__Form_RichTextModalInput';
import { crashReports } from '#/platform/crashReports';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';

/**
 * Has one unknown thing of each sort: a mark (`subscript`), an inline node (`mention`) and a block
 * (`video`). They become `keptMark`, `keptInline` and `keptBlock`. The two pieces of text read as
 * "H2" in the row, which is what the tests press.
 */
const post: RichTextNode = {
  type: 'doc',
  content: [
    {
      type: 'paragraph',
      content: [
        { type: 'text', text: 'H' },
        { type: 'text', text: '2', marks: [{ type: 'subscript' }, { type: 'bold' }] },
        { type: 'mention', attrs: { id: '7' } },
      ],
    },
    { type: 'video', attrs: { src: 'https://example.com/film' } },
  ],
};

// The package writes to its page 200 ms after an editor has opened, even if that has closed. This timer is later.
afterAll(() => new Promise((done) => setTimeout(done, 250)));

test("what the editor doesn't know comes through it unharmed", () => {
  // Goes through JSON and back, so nothing may depend on the objects being the same ones.
  const wrapped = JSON.stringify(ForeignContent.wrap(post));
  expect(wrapped).toContain('"type":"keptBlock"');
  expect(ForeignContent.unwrap(JSON.parse(wrapped))).toEqual(post);
  // An empty piece of text is the one thing not kept: `wrap` drops it, and the paragraph around it
  // stays with no content.
  const withGap = { type: 'doc', content: [{ type: 'paragraph', content: [{ type: 'text', text: '' }] }] };
  expect(ForeignContent.wrap(withGap).content).toEqual([{ type: 'paragraph', content: [] }]);
});

test('an editor that gives no answer keeps its text open, and can be left', async () => {
  jest.spyOn(crashReports, 'report').mockImplementation(() => {});
  const onChange = jest.fn();
  await mount(<Nork__Form_RichTextModalInput onChange={onChange} placeholder="Message" />);
  await press('Message');
  // Fake timers start only now, after the modal has opened in real time.
  jest.useFakeTimers();
  fireEvent.press(screen.getByText('Done'));
  // Lets the wait for the editor's answer run out without spending six real seconds.
  await act(() => jest.advanceTimersByTimeAsync(6000));
  jest.useRealTimers();
  expect(screen.getByText('The text could not be read. Please try again.')).toBeTruthy();
  await press('Cancel');
  // No document reached the form, and the missing Cancel shows that the modal is gone.
  expect([onChange.mock.calls, screen.queryByText('Cancel')]).toEqual([[], null]);
});

test('Done without a change gives the document as it came', async () => {
  const onChange = jest.fn();
  await mount(<Nork__Form_RichTextModalInput value={post} onChange={onChange} />);
  await press('H2');
  await press('Done');
  // Exactly one call, with the original document: the wrappers must not leak into the form.
  expect(onChange.mock.calls).toEqual([[post]]);
});

test('after a video there is a line to write in: the first letter would replace the video', async () => {
  await mount(<Nork__Form_RichTextModalInput value={post} onChange={() => {}} />);
  await press('H2');
  // The cast is needed because the type of `type` doesn't allow for a plain string here.
  const [page] = screen.root.findAll(({ type }) => (type as unknown) === 'WebView');
  // `}+` takes the braces that close the video's attributes, the video, the wrapper's attributes
  // and the wrapper. Straight after them an empty paragraph must end the document.
  expect(page?.props.source.html).toMatch(/example\.com\/film"}+,{"type":"paragraph"}]}/);
});
