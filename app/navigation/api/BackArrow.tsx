import { StyleSheet, View } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import { glyph } from '#/ui/icons/drawing';
import { ArrowLeft, CaretLeft } from '#/ui/icons/glyphs';

const Arrow = glyph(() => (SharedUtils.PlatformEx.isIOS ? CaretLeft : ArrowLeft), { box: [4, 4, 248, 248] });

/** The header's own picture would be loaded when it is first needed, and then show too late. */
export function BackArrow({ tintColor }: { tintColor: string }) {
  return (
    <View style={styles.arrow}>
      <Arrow fill={tintColor} width={24} height={24} />
    </View>
  );
}

// The margin makes the button 44 px; on iOS its title does.
const styles = StyleSheet.create({ arrow: { margin: SharedUtils.PlatformEx.isIOS ? 3 : 10 } });
