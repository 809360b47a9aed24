/*
 * Puts the controls that are swiped, dragged or switched on one screen, to be tried by hand. Most
 * actions end in `say`, which shows a message, so one can tell that a gesture or a press came
 * through. Rows get their content from `useRow`, and the two row components differ in what lies
 * behind it. The last block puts a swipeable row inside swipeable pages, where both gestures
 * compete for the same finger.
 */
import { useState } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { FlashMessage } from '#/core/FlashMessage';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { SearchBar } from '#/ui/controls/SearchBar';
import { SegmentedControl } from '#/ui/controls/SegmentedControl';
import { TabViewBinding } from '#/ui/controls/TabViewBinding';
import { Block } from '#/ui/gallery/Blocks';
import { Nork__UI_SwipeableDeleteRow } from '#/ui/lists/Nork__UI_SwipeableDeleteRow';
import { Nork__UI_SwipeableRow, type RenderBody } from '#/ui/lists/Nork__UI_SwipeableRow';
import { SwipeButtons } from '#/ui/lists/SwipeButtons';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Theme } from '#/ui/theme/Theme';

const { NorkSegmentedControl } = SegmentedControl;
/**
 * Returns a handler, so `say(title)` can be given to `onPress` during rendering and the message
 * appears only on the press.
 */
const say = (text: string) => () => FlashMessage.showCustomMessage({ description: text });

/**
 * A hook, since it reads the theme: call it on each render, never under a condition. The function
 * it returns is called by the row, whose `style` must reach the animated view for the content to
 * take on what the row asks of it. The opaque-looking background belongs to the content, not to
 * the row.
 */
function useRow(text: string): RenderBody {
  const { secondarySystemGroupedBackground } = Theme.useColors();
  return (style) => (
    <Animated.View style={style}>
      <Nork__UI_TouchableContainer
        onPress={say(text)}
        style={[
          NorkStyles.flex,
          {
            backgroundColor: secondarySystemGroupedBackground,
            justifyContent: 'center',
            paddingLeft: GridMetrics.marginSize,
          },
        ]}
      >
        <Nork__UI_Text.Body>{text}</Nork__UI_Text.Body>
      </Nork__UI_TouchableContainer>
    </Animated.View>
  );
}

/**
 * Without `swipeable` the row receives undefined and follows its own default; only an explicit
 * false is passed on as such.
 */
function ActionsRow({ text, swipeable }: { text: string; swipeable?: boolean }) {
  const { green, red } = Theme.useColors();
  // Two of these, 84 wide each, fill the `rightActionsWidth` of 168 below. Another action or
  // another width means changing that number too.
  const action = (title: string, color: string) => (
    <Nork__UI_TouchableContainer
      onPress={say(title)}
      style={[NorkStyles.center, { width: 84, height: '100%', backgroundColor: color }]}
    >
      <Nork__UI_Text.Footnote color="white">{title}</Nork__UI_Text.Footnote>
    </Nork__UI_TouchableContainer>
  );
  return (
    <Nork__UI_SwipeableRow
      renderBody={useRow(text)}
      swipeable={swipeable}
      rightThreshold={100}
      rightActionsWidth={168}
      renderRightActions={() => (
        <View style={{ flexDirection: 'row', height: '100%' }}>
          {action('Approve', green)}
          {action('Deny', red)}
        </View>
      )}
    />
  );
}

/**
 * `useRow` is called while rendering, as a hook must be, and only its result goes to the row.
 */
function DeleteRow({ text, isRefused = false }: { text: string; isRefused?: boolean }) {
  return (
    <Nork__UI_SwipeableDeleteRow
      renderBody={useRow(text)}
      confirmationMessage="Permanently delete this position?"
      onConfirm={(bringBack) => {
        // Plays a deletion that fails: the row is brought back a second after it was confirmed.
        // Otherwise `bringBack` is not called.
        if (isRefused) setTimeout(bringBack, 1000);
      }}
    />
  );
}

/**
 * The titles become the segments and the keys identify the pages, in this order;
 * `markedIndexes={[1]}` below therefore marks "Open shifts".
 */
const routes = [
  { key: 'mine', title: 'My shifts' },
  { key: 'open', title: 'Open shifts' },
  { key: 'rest', title: 'Others' },
];

export function GalleryGestures() {
  // Belongs to the first segmented control only; the disabled one has a fixed index of 1. Of the
  // marked indexes 2 and 7, just 2 has a segment among the three. The pages further down get no
  // `navigationState`, so the tab view keeps their index itself.
  const [segment, setSegment] = useState(0);
  return (
    <View>
      <Block title="Search">
        <SearchBar autoFocus={false} />
      </Block>
      <Block title="Segments; the last one has news" wide>
        <NorkSegmentedControl
          values={['GPS', 'Wi-Fi', 'Code']}
          selectedIndex={segment}
          onIndexChange={setSegment}
          markedIndexes={[2, 7]}
        />
        <NorkSegmentedControl
          values={['One', 'Two']}
          selectedIndex={1}
          onIndexChange={setSegment}
          enabled={false}
        />
      </Block>
      <Block title="Rows to swipe to the left" wide>
        <ActionsRow text="With two actions" />
        <ActionsRow text="Not to be swiped" swipeable={false} />
        <DeleteRow text="To be deleted" />
        <DeleteRow text="Comes back after a second" isRefused />
      </Block>
      <Block title="To be dragged to the other end">
        <View style={{ alignItems: 'center', gap: 12, padding: 16, backgroundColor: '#1c1c3a' }}>
          <SwipeButtons.SwipeButton text="Clock in" onToggle={say('Clocked in')} />
          <SwipeButtons.RevertedSwipeButton text="Clock out" onToggle={say('Clocked out')} />
          <SwipeButtons.SwipeButton text="Too far away" disabled />
        </View>
      </Block>
      <Block title="Pages" wide>
        <View style={{ height: 300 }}>
          <TabViewBinding.NorkTabView
            routes={routes}
            markedIndexes={[1]}
            lazy_
            renderScene={({ route }) => (
              <View>
                <Nork__UI_Text.Body
                  style={{ margin: GridMetrics.marginSize }}
                >{`Page "${route.title}"`}</Nork__UI_Text.Body>
                <ActionsRow text="A row among pages" />
              </View>
            )}
          />
        </View>
      </Block>
    </View>
  );
}
