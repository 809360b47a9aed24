/*
 * Draws one contact of the address book as a checkbox row with picture, name and one address.
 * Selection is held by the parent: the row shows `selected` and reports presses through `onPress`.
 * A contact that was invited or has no name is disabled.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { ContactHelpers } from '#/features/people/ContactHelpers';
import { SelectRow } from '#/form/pickers/SelectRow';
import { t } from '#/i18n/I18n';
import type { Contact } from '#/platform/contacts';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { getFirstEmail, getFirstPhoneNumber, getFullName, getThumbnailPath } = ContactHelpers;
const { Body, Footnote } = Nork__UI_Text;

/**
 * Within the row the text starts at this size plus the margin below, so both are exported for
 * layouts that have to line up with it.
 */
const avatarSize = 40;
const avatarMarginRight = Spacing.s3;

/**
 * The background depends on the theme and the contact, so it is a function; the rest is fixed and
 * created once.
 */
const Styles = {
  container: (backgroundColor: string): ViewStyle => ({ backgroundColor }),
  ...StyleSheet.create({
    rowContainer: { flexDirection: 'row', alignItems: 'center', height: 72 },
    avatarContainer: { marginRight: avatarMarginRight },
    name: { flex: 1 },
  }),
};

type Props = {
  contact: Contact;
  onPress: () => void;
  selected: boolean;
  /** Is a member already. */
  invited?: boolean;
};

/** Somebody of the phone's address book. Who has no name can't be added. */
function Item({ contact, onPress, selected, invited = false }: Props) {
  const { gray6, systemBackground } = Theme.useColors();
  const name = getFullName(contact);
  // `getFullName` trims both parts, so a name made of spaces counts as none. The row then turns
  // grey and leaves out the name line.
  const isNameless = name === '';
  // The email wins over the phone number. `getFirstEmail` gives undefined and not an empty string,
  // which is what lets `??` fall through to the number.
  const address = getFirstEmail(contact) ?? getFirstPhoneNumber(contact);
  const sentMark = <Footnote color="secondaryLabel">{t('sent')}</Footnote>;
  return (
    <View style={Styles.container(isNameless ? gray6 : systemBackground)}>
      <SelectRow
        role="checkbox"
        isChecked={selected}
        mark={invited ? sentMark : undefined}
        onPress={onPress}
        disabled={invited || isNameless}
      >
        <View style={Styles.rowContainer}>
          <View style={Styles.avatarContainer}>
            <Nork__UI_AvatarCircle imageUrl={getThumbnailPath(contact)} size={avatarSize} name={name} />
          </View>
          <View style={Styles.name}>
            {!isNameless && <Body numberOfLines={1}>{name}</Body>}
            {address !== undefined && (
              <Footnote color="secondaryLabel" numberOfLines={1}>
                {address}
              </Footnote>
            )}
          </View>
        </View>
      </SelectRow>
    </View>
  );
}

/**
 * Puts the measurements and styles on the component function itself, so one import brings both.
 */
export const ContactItem = Object.assign(Item, { avatarSize, avatarMarginRight, Styles });
