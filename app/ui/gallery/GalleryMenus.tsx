/*
 * Demonstrates popover menus opened by a press, by a long press and from a row of cells, and
 * carousels with and without a loop. Menu items only show a flash message naming the action, so
 * nothing is really edited or deleted. The row of cells has to work out by itself which cell was
 * meant, whereas the other menus leave their opening to `Trigger`. The carousels reuse the cell
 * names as their pages.
 */
import { useRef, useState } from 'react';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';
import { FlashMessage } from '#/core/FlashMessage';
import { Carousel } from '#/ui/controls/Carousel';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Block } from '#/ui/gallery/Blocks';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { menuOnLongPress } from '#/ui/overlays/menuOnLongPress';
import { PopoverMenu } from '#/ui/overlays/PopoverMenu';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { NorkStyles } from '#/ui/theme/NorkStyles';

const { Body, Title2 } = Nork__UI_Text;
const { Trigger, Item, CopyItem, Row } = PopoverMenu;

/**
 * Returns a handler instead of showing the message at once, so it can be called while rendering:
 * `onPress={say('Call')}`.
 */
const say = (description: string) => () => FlashMessage.showCustomMessage({ description });
const pencil = <Nork__UI_Icon.PencilSquare width={20} height={20} fill="indigo" stroke="none" />;
const trash = <Nork__UI_Icon.Trash width={20} height={20} fill="red" stroke="none" />;
const cells = ['Mon', 'Tue', 'Wed', 'Thu'];

/** One press area and one menu for all cells. */
function Cells() {
  const row = useRef<View>(null);
  // Holds the cell and its rectangle together, so the menu's position and the text of its actions
  // belong to the same press. Closing clears both.
  const [pressed, setPressed] = useState<{ cell?: string; anchor: LayoutRectangle }>();
  // Measures the row at the moment of opening, since scrolling may have moved it. The result
  // arrives in a callback, and the menu gets its anchor only then. Without a point the first cell
  // is taken.
  const open = (point?: { x: number }) =>
    row.current?.measureInWindow((x, y, rowWidth, height) => {
      const width = rowWidth / cells.length;
      // `point.x` has to be in window coordinates like the measured `x`. For a row at 16 that is
      // 400 wide, each cell is 100 wide; a press at 250 gives floor(234 / 100) = 2, which is
      // 'Wed', with its anchor at 216.
      const index = point ? Math.floor((point.x - x) / width) : 0;
      setPressed({ cell: cells[index], anchor: { x: x + index * width, y, width, height } });
    });
  // `collapsable={false}` keeps Android from flattening this wrapper away, which would leave the
  // ref with no native view to measure.
  return (
    <View ref={row} collapsable={false}>
      <Nork__UI_TouchableContainer onPress={say('Pressed')} {...menuOnLongPress(open)} style={NorkStyles.row}>
        {cells.map((cell) => (
          <Body key={cell} style={styles.cell}>
            {cell}
          </Body>
        ))}
      </Nork__UI_TouchableContainer>
      <PopoverMenu anchor={pressed?.anchor} onClose={() => setPressed(undefined)}>
        <Row>
          <Item title="Edit" icon={pencil} onPress={say(`Edit ${pressed?.cell}`)} />
          <Item title="Delete" icon={trash} onPress={say(`Delete ${pressed?.cell}`)} />
        </Row>
      </PopoverMenu>
    </View>
  );
}

export function GalleryMenus() {
  // The same string is displayed and handed to the copy item, so what is copied matches what is
  // read.
  const phone = '(415) 555-0132';
  return (
    <View>
      <Block title="A press">
        <Trigger
          menu={
            <Row>
              <CopyItem text={phone} />
              <Item title="Call this number" onPress={say('Call')} />
            </Row>
          }
        >
          <Body style={styles.cell}>{phone}</Body>
        </Trigger>
      </Block>
      <Block title="A long press, the right mouse button or Shift+F10">
        <Trigger
          opensOn="longPress"
          menu={
            <>
              <Row>
                {['👍', '🎉', '✅'].map((emoji) => (
                  <Item key={emoji} title={emoji} icon={<Title2>{emoji}</Title2>} onPress={say(emoji)} />
                ))}
              </Row>
              <CopyItem text="See you at nine" />
              <Item title="Delete message" color="red" icon={trash} onPress={say('Deleted')} />
            </>
          }
        >
          <Body style={styles.cell}>See you at nine</Body>
        </Trigger>
      </Block>
      <Block title="One menu for many cells, by a long press">
        <Cells />
      </Block>
    </View>
  );
}

/**
 * Each use keeps its own index, so moving one carousel leaves the other alone. Swipes report
 * through `onIndexChange`, and the dots follow the same state.
 */
function Pages({ loop }: { loop: boolean }) {
  const [index, setIndex] = useState(0);
  const pages = cells.map((cell) => (
    <Title2 key={cell} style={styles.cell}>
      {cell}
    </Title2>
  ));
  // The Next button exists only without the loop and moves the carousel from outside by changing
  // `index`. The remainder takes it from the last page, 3, back to 0, even though this carousel
  // has two ends.
  return (
    <Block title={loop ? 'In a loop' : 'With two ends'} wide>
      <View style={styles.pages}>
        <Carousel pages={pages} index={index} onIndexChange={setIndex} label="Days" loop={loop} />
        <Carousel.Dots count={pages.length} index={index} size={loop ? 8 : 6} />
      </View>
      {!loop && (
        <Nork__UI_Button.ResetButton text="Next" onPress={() => setIndex((index + 1) % pages.length)} />
      )}
    </Block>
  );
}

export function GalleryCarousels() {
  return (
    <View>
      <Pages loop={false} />
      <Pages loop />
    </View>
  );
}

/**
 * `flexGrow` spreads the cells over the row whose full width `open` measures.
 */
const styles = StyleSheet.create({
  cell: { flexGrow: 1, paddingVertical: 12, textAlign: 'center' },
  pages: { height: 120 },
});
