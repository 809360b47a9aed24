/*
 * Draws rows that show a person, or a choice such as everyone or nobody, as a round picture beside
 * a name. The variants share one content layout and one avatar size, so their names line up when
 * they are listed together. Only the person row can carry a chevron and a press handler; the other
 * two are plain and fluid. The measurements are exported with the component, so lists can align
 * their separators with the names.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '#/i18n/I18n';
import { Nork__UI_TouchableContainer, type PressHandler } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/**
 * Feeds the avatar, the coloured discs and the separator indent, so changing it moves all of them
 * together.
 */
const avatarSize = 40;
const avatarMarginRight = Spacing.s3;
/** Makes a separator start under the name. */
const separatorMarginLeft = GridMetrics.marginSize + avatarSize + avatarMarginRight;

const Styles = {
  ...StyleSheet.create({
    rowContainer: { flexDirection: 'row', alignItems: 'center', height: 64, flexShrink: 1 },
    avatarContainer: { marginRight: avatarMarginRight },
    icon: { alignSelf: 'center' },
    name: { flexShrink: 1 },
  }),
  // Half the size as radius makes a circle: 40 wide with a radius of 20.
  userGroupsIconWrapper: (backgroundColor: string): ViewStyle => ({
    width: avatarSize,
    height: avatarSize,
    borderRadius: avatarSize / 2,
    backgroundColor,
    alignItems: 'center',
    justifyContent: 'center',
  }),
};

type ContentProps = { avatar: ReactNode; name: string };

/**
 * Both the container and the name may shrink, so a long name wraps to a second line and is then
 * cut off, instead of pushing the chevron out of the row.
 */
function Content({ avatar, name }: ContentProps) {
  return (
    <View style={Styles.rowContainer}>
      <View style={Styles.avatarContainer}>{avatar}</View>
      <Nork__UI_Text.Body numberOfLines={2} style={Styles.name}>
        {name}
      </Nork__UI_Text.Body>
    </View>
  );
}

type Props = {
  name: string;
  avatarUrl?: string | null;
  fluid?: boolean;
  /**
   * Independent of `onPress`: a row without a handler still shows its chevron unless this is
   * false.
   */
  showAccessory?: boolean;
  /** Makes the whole row pressable. */
  onPress?: PressHandler;
};

function UserRow({ name, avatarUrl, fluid = false, showAccessory = true, onPress }: Props) {
  const row = (
    <GridLayout.Row fluid={fluid} style={NorkStyles.spread}>
      <Content
        name={name}
        avatar={<Nork__UI_AvatarCircle imageUrl={avatarUrl} size={avatarSize} name={name} />}
      />
      {showAccessory && (
        <View style={Styles.icon}>
          <Nork__UI_Icon.RightChevron width={8} height={14} fill="gray" stroke="none" />
        </View>
      )}
    </GridLayout.Row>
  );
  // Without a handler the bare row is returned, so it can sit inside a touchable of the caller.
  if (!onPress) return row;
  return <Nork__UI_TouchableContainer onPress={onPress}>{row}</Nork__UI_TouchableContainer>;
}

function AllUsersRow() {
  const { indigo } = Theme.useColors();
  const disc = (
    <View style={Styles.userGroupsIconWrapper(indigo)}>
      <Nork__UI_Icon.UserGroupsIcon width={24} height={24} fill="systemBackground" stroke="none" />
    </View>
  );
  return (
    <GridLayout.Row fluid style={NorkStyles.spread}>
      <Content name={t('all_employees')} avatar={disc} />
    </GridLayout.Row>
  );
}

/**
 * An empty grey disc takes the place of a picture, which keeps the name at the same indent as in
 * the other rows.
 */
function NoneUserRow() {
  const { gray3 } = Theme.useColors();
  return (
    <GridLayout.Row fluid style={NorkStyles.spread}>
      <Content name={t('none')} avatar={<View style={Styles.userGroupsIconWrapper(gray3)} />} />
    </GridLayout.Row>
  );
}

/**
 * The variants and measurements are attached to the component itself, so `Nork__UI_UserRow` can be
 * rendered directly and also gives access to them.
 */
export const Nork__UI_UserRow = Object.assign(UserRow, {
  AllUsersRow,
  NoneUserRow,
  avatarSize,
  avatarMarginRight,
  separatorMarginLeft,
  Styles,
});
