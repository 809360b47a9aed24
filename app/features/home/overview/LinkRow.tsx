/*
 * Draws one pressable row with a title, an icon beside a description, and a chevron at the right
 * end. It holds no state and does no navigation itself: the caller gives the texts and what a
 * press does.
 */
import { StyleSheet, View } from 'react-native';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

const { Body, Footnote, Title2 } = Nork__UI_Text;

type Props = {
  title: string;
  /** At the right end of the title's line. */
  remark?: string;
  /**
   * Each name must be a key of `Nork__UI_Icon`, as the component is looked up by it.
   */
  icon: 'UserGroupIcon' | 'PersonBadgePlus' | 'CalendarXIcon';
  description: string;
  onPress: () => void;
};

/** A way on from the foot of the home. */
export function LinkRow({ title, remark, icon, description, onPress }: Props) {
  // The capital letter is needed, since JSX takes a lower-case tag for a built-in element.
  const Icon = Nork__UI_Icon[icon];
  return (
    <Nork__UI_TouchableContainer touchableType="highlight" onPress={onPress}>
      <GridLayout.Row style={[styles.line, styles.row]}>
        <View style={styles.block}>
          <View style={styles.line}>
            <Title2 style={NorkStyles.flex}>{title}</Title2>
            {!!remark && <Body color="secondaryLabel">{remark}</Body>}
          </View>
          <View style={styles.line}>
            <Icon width={28} height={28} fill="secondaryLabel" stroke="none" />
            <Footnote style={NorkStyles.flex}>{description}</Footnote>
          </View>
        </View>
        <Nork__UI_Icon.RightChevron width={8} height={14} fill="separator" stroke="none" />
      </GridLayout.Row>
    </Nork__UI_TouchableContainer>
  );
}

/**
 * `line` serves the whole row and both lines inside it, so a change to its gap moves all three.
 * `block` takes the width the chevron leaves, and the title's flex then pushes the remark to the
 * right end.
 */
const styles = StyleSheet.create({
  row: { paddingVertical: Spacing.s5 },
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s3 },
  block: { flex: 1, gap: Spacing.s2 },
});
