/*
 * Shows the rich text input in its empty, failing, locked and filled states, each with a rendering
 * of the value it currently holds. A small wrapper owns the value, passes it to the input, takes
 * changes back and gives the same value to the HTML renderer below. What is seen under a field is
 * thus the stored document, not the input's own view of it. The sample document mixes many kinds
 * of blocks and marks to exercise both sides.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Nork__Form_RichTextModalInput } from '#/form/rich_text/Nork__Form_RichTextModalInput';
import { Block } from '#/ui/gallery/Blocks';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { RichTextRenderer } from '#/ui/rich_text/RichTextRenderer';
import { GridMetrics } from '#/ui/theme/GridMetrics';

/**
 * Builds one text node. The rest parameter makes marks an array even when none are given:
 * text('Print') yields marks: [], and text('Friday', { type: 'bold' }) yields a list of one. It
 * has to stand above post, which calls it while the module loads.
 */
const text = (words: string, ...marks: object[]) => ({ type: 'text', text: words, marks });

/**
 * A tree of nodes: blocks hold their children in content, and the leaves come from text. Spaces
 * between differently marked words belong to the strings, as in 'It starts on ', so trimming them
 * would join the words. The video is a block without content; its address and width are in attrs,
 * the width as a string.
 */
const post = {
  type: 'doc',
  content: [
    { type: 'heading', attrs: { level: 2 }, content: [text('Summer menu')] },
    {
      type: 'paragraph',
      attrs: { textAlign: 'center' },
      content: [
        text('It starts on '),
        text('Friday', { type: 'bold' }),
        text(', see the '),
        text('plan', { type: 'link', attrs: { href: 'https://example.com/menu' } }),
        text('. Red dishes', { type: 'textStyle', attrs: { class: 'text-red-700' } }),
        text(' are new.'),
      ],
    },
    {
      type: 'taskList',
      content: [
        {
          type: 'taskItem',
          attrs: { checked: true },
          content: [{ type: 'paragraph', content: [text('Print')] }],
        },
        {
          type: 'taskItem',
          attrs: { checked: false },
          content: [{ type: 'paragraph', content: [text('Taste')] }],
        },
      ],
    },
    { type: 'blockquote', content: [{ type: 'paragraph', content: [text('Less is more')] }] },
    { type: 'codeBlock', content: [text('oven = 220')] },
    { type: 'video', attrs: { src: 'https://example.com/film', width: '300' } },
  ],
};

/**
 * The remaining props are spread first, so value, onChange, placeholder and the icon set after
 * them win over anything in props. The preview is as wide as the screen less the padding on both
 * sides: on a screen of 390 with a margin of 16 it would get 358. Changing the padding means
 * changing that sum too.
 */
function Input({ initial, ...props }: { initial?: unknown; editable?: boolean; error?: string }) {
  // Initial counts at the first render alone; later changes to the prop don't reach the state.
  // Without it the value is undefined and the preview is left out, padding included. The test is
  // against undefined, so an empty document that is an object is still rendered.
  const [value, setValue] = useState(initial);
  return (
    <View>
      <Nork__Form_RichTextModalInput
        {...props}
        value={value}
        onChange={setValue}
        placeholder="Message content..."
        renderIcon={() => (
          <View style={{ marginRight: 12 }}>
            <Nork__UI_Icon.ClockOutlineIcon width={24} height={24} fill="indigo" stroke="none" />
          </View>
        )}
      />
      {value !== undefined && (
        <View style={{ padding: GridMetrics.marginSize }}>
          <RichTextRenderer.HtmlRender
            blocks={value}
            contentWidth={GridMetrics.currentScreenWidth - 2 * GridMetrics.marginSize}
          />
        </View>
      )}
    </View>
  );
}

/**
 * Each Input keeps a value of its own, so writing in one leaves the other three untouched.
 */
export function GalleryFormattedText() {
  return (
    <View>
      <Block title="Empty, with an error, locked; below each, what it holds" wide>
        <Nork__UI_TableView.Section>
          <Input />
          <Input error="Please enter a message" />
          <Input editable={false} />
        </Nork__UI_TableView.Section>
      </Block>
      <Block title="With a document, part of which comes from another editor" wide>
        <Input initial={post} />
      </Block>
    </View>
  );
}
