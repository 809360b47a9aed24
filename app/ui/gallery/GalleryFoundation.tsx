/*
 * Shows what the other controls are built from: colours, texts, the grid, touchables and spinners.
 * Colours and text styles are listed from the palette and the text namespace themselves, so a new
 * one turns up without a change here. The remaining blocks are written out by hand. The only state
 * is the count of presses, which the title of the touchables' block displays.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Block, CodeName, Side } from '#/ui/gallery/Blocks';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Theme, type ThemeColor, type ThemePalette } from '#/ui/theme/Theme';

/**
 * The grid's own measures, from which the swatches below get their width.
 */
const { columnSize, gutterSize } = GridMetrics;
/**
 * What remains in `texts` is drawn as a component, one by one, so members that are not components
 * must be taken out here. `AnimatedText` goes too, because it is a group with members of its own,
 * which are shown separately.
 */
const { Internal: _internal, deepMergeStyles: _merge, AnimatedText, ...texts } = Nork__UI_Text;

export function GalleryFoundation() {
  // Colours of the current theme; the swatches go through its keys, and each is labelled with its
  // key.
  const palette = Theme.useColors();
  // One count for the three touchables together. The disabled one has the same handler, so the
  // number would show it if its presses came through.
  const [presses, setPresses] = useState(0);
  return (
    <View>
      <Block title="Colours">
        <View style={styles.colors}>
          {(Object.keys(palette) as (keyof ThemePalette)[]).map((name) => (
            <View key={name} style={styles.color}>
              <View
                style={[styles.swatch, { backgroundColor: palette[name], borderColor: palette.separator }]}
              />
              <CodeName>{name}</CodeName>
            </View>
          ))}
        </View>
      </Block>
      <Block title="Texts">
        {Object.entries(texts).map(([name, Text]) => (
          <Text key={name}>{name}</Text>
        ))}
        <AnimatedText.Title3>AnimatedText.Title3</AnimatedText.Title3>
        <AnimatedText.Body color="secondaryLabel">AnimatedText.Body</AnimatedText.Body>
      </Block>
      <Block title="Text colours">
        {(['label', 'secondaryLabel', 'tertiaryLabel', 'indigo', 'link', 'red'] satisfies ThemeColor[]).map(
          (color) => (
            <Nork__UI_Text.Body key={color} color={color}>
              {color}
            </Nork__UI_Text.Body>
          ),
        )}
      </Block>
      <Block title="Grid: six columns, two and four, fluid" wide>
        <GridLayout.Row>
          {[1, 2, 3, 4, 5, 6].map((column) => (
            <GridLayout.Col key={column} style={{ height: 24, backgroundColor: palette.indigo }} />
          ))}
        </GridLayout.Row>
        <GridLayout.Row style={{ marginVertical: 4 }}>
          <GridLayout.Col size={2} style={{ height: 24, backgroundColor: palette.teal }} />
          <GridLayout.Col size={4} style={{ height: 24, backgroundColor: palette.teal }} />
        </GridLayout.Row>
        <GridLayout.Row fluid height={24} style={{ backgroundColor: palette.gray4 }} />
      </Block>
      <Block title={`Touchable: pressed ${presses} times; disabled; borderless`}>
        <Side>
          {[{}, { disabled: true }, { borderless: true }].map((state) => (
            <Nork__UI_TouchableContainer
              key={JSON.stringify(state)}
              {...state}
              onPress={() => setPresses(presses + 1)}
              style={[styles.touchable, { backgroundColor: palette.gray6 }]}
            >
              <Nork__UI_Text.Body color={state.disabled ? 'tertiaryLabel' : 'label'}>
                Press
              </Nork__UI_Text.Body>
            </Nork__UI_TouchableContainer>
          ))}
        </Side>
      </Block>
      <Block title="Spinner: small, large, own colour, stopped">
        <Side>
          <Nork__UI_LoadingSpinner />
          <Nork__UI_LoadingSpinner size="large" />
          <Nork__UI_LoadingSpinner color={palette.red} />
          <Nork__UI_LoadingSpinner loading={false} />
        </Side>
      </Block>
    </View>
  );
}

/**
 * A swatch spans two columns and the gutter between them, and the gap between swatches is a gutter
 * as well. Three in a line thus take six columns and five gutters, the same as six single columns
 * of the grid. Changing the gap or the width alone would break that match.
 */
const styles = StyleSheet.create({
  colors: { flexDirection: 'row', flexWrap: 'wrap', columnGap: gutterSize, rowGap: 12 },
  color: { width: 2 * columnSize + gutterSize, gap: 4 },
  swatch: { height: 28, borderRadius: 6, borderWidth: StyleSheet.hairlineWidth },
  touchable: { paddingHorizontal: 20, paddingVertical: 12, borderRadius: 12 },
});
