/*
 * Shows a member's details as table rows and decides which of them the viewer gets. Stored values
 * are first turned into text: the phone number into a form to read and a form to dial, the
 * birthday into a formatted date, the positions into one line. Row then shows the text, or "not
 * set" when there is none, and attaches a menu for copying or calling where one is given. The
 * kiosk PIN has a label of its own, with a bubble that explains it and links to a help page.
 */
import type { ReactNode } from 'react';
import { Linking, StyleSheet, View } from 'react-native';
import { HelpCentre } from '#/core/HelpCentre';
import { CalendarDay } from '#/core/time/CalendarDay';
import { DateFormat } from '#/core/time/DateFormat';
import type { UserProfile } from '#/graphql/fragments/profiles.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_InfoRow } from '#/ui/lists/Nork__UI_InfoRow';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Popover } from '#/ui/overlays/Popover';
import { PopoverMenu } from '#/ui/overlays/PopoverMenu';
import { LibPhoneNumber } from '#/ui/text/LibPhoneNumber';
import { LinkText } from '#/ui/text/LinkText';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const kioskArticle = '/articles/clock-in-and-out-from-the-time-clock-kiosk';

/** Of a stored number: E.164, or in older records region, calling code and national number. */
function readPhone(stored: string | null | undefined) {
  if (!stored) return undefined;
  const util = LibPhoneNumber.PhoneNumberUtil.getInstance();
  // 'US__1__2125550123' gives region 'US' and national number '2125550123'. The calling code is
  // skipped, as the region implies it.
  const [region, , national] = stored.split('__');
  // A number in E.164 names its country by its prefix, so it is parsed without a region. In the
  // older form, an empty region or national number ends in undefined, just as no number at all
  // does.
  const number = stored.includes('__')
    ? region && national && util.parse(national, region)
    : util.parse(stored);
  if (!number) return undefined;
  // The national form would ring somebody else from another country.
  return {
    shown: util.formatInOriginalFormat(number),
    dialled: util.format(number, LibPhoneNumber.PNF.E164),
  };
}

type RowProps = {
  label: string;
  /**
   * Null, undefined and the empty string all count as not set.
   */
  value: string | null | undefined;
  /** The items that a press on the value offers. */
  menu?: (value: string) => ReactNode;
  /**
   * Draws the label in place of the plain text.
   */
  renderLabel?: (label: string) => ReactNode;
};

function Row({ label, value, menu, renderLabel }: RowProps) {
  // Used just for a value that exists, so "not set" offers nothing to copy or call.
  const withMenu = (text: string) => (
    <PopoverMenu.Trigger menu={<PopoverMenu.Row>{menu?.(text)}</PopoverMenu.Row>} style={styles.trigger}>
      <Nork__UI_Text.Body color="secondaryLabel" style={styles.value}>
        {text}
      </Nork__UI_Text.Body>
    </PopoverMenu.Trigger>
  );
  return (
    <Nork__UI_InfoRow
      height={56}
      label={label}
      value={value || t('not_set')}
      renderLabel={renderLabel}
      renderValue={value && menu ? withMenu : undefined}
    />
  );
}

function KioskLabel({ label, firstName }: { label: string; firstName: string }) {
  // White text lies on either background, so both colours must stay dark enough for it.
  const { black, gray4 } = Theme.useColors();
  // A black bubble over dark rows would not stand out.
  const backgroundColor = Theme.useNorkColorScheme() === 'dark' ? gray4 : black;
  const uri = HelpCentre.page(kioskArticle);
  const explain = (close: () => void) => {
    // Closes the bubble before leaving, so that it does not stay up over the help page.
    const open = () => {
      close();
      navigate('WEB_VIEW_SCREEN', { title: t('employee_screen.kiosk_title'), uri });
    };
    // Both sentences are inside the link; the underline on the second merely marks it.
    return (
      <LinkText address={uri} open={open}>
        <Nork__UI_Text.Footnote color="white">
          {t('employee_screen.kiosk_pin_code_desc1', { employeeName: firstName })}
          <Nork__UI_Text.Footnote color="white" style={styles.link}>
            {t('employee_screen.kiosk_pin_code_desc2')}
          </Nork__UI_Text.Footnote>
        </Nork__UI_Text.Footnote>
      </LinkText>
    );
  };
  return (
    <View style={styles.label}>
      <Nork__UI_Text.Body>{label}</Nork__UI_Text.Body>
      <Popover
        accessibilityLabel={t('details')}
        content={explain}
        style={[styles.tooltip, { backgroundColor }]}
      >
        <View style={styles.info}>
          <Nork__UI_Icon.InformationIcon width={16} height={16} fill="tertiaryLabel" stroke="none" />
        </View>
      </Popover>
    </View>
  );
}

const copy = (text: string) => <PopoverMenu.CopyItem text={text} />;

/** Colleagues see the name and the positions; the rest is for the member and for their managers. */
export function ProfileRows({ employee }: { employee: UserProfile }) {
  const { id, isOwner } = CurrentUserHooks.useViewer();
  const isTheirManager = CurrentUserHooks.useIsScheduleManager(employee.schedules?.map((one) => one.id));
  // One of the three is enough: the member's own page, an owner, or a manager of the member's
  // schedules.
  const isTrusted = employee.id === id || isOwner || isTheirManager;
  // Undefined when no number can be read, which leaves the row at "not set" and without a menu.
  // The call item can therefore count on a number to dial.
  const phone = readPhone(employee.phoneNumber);
  const birthday = employee.birthday && CalendarDay.toDate(CalendarDay.fromWire(employee.birthday));

  // The text is the number as shown, and that is what gets copied; the call uses the E.164 form
  // instead.
  const copyOrCall = (text: string) => (
    <>
      {copy(text)}
      <PopoverMenu.Item
        title={t('call_this_number')}
        // A tablet has nothing to call with.
        onPress={() => void Linking.openURL(`tel:${phone?.dialled}`).catch(() => {})}
      />
    </>
  );
  // Positions 'Barista' and 'Cook' read 'Barista, Cook'. A member without positions yields an
  // empty string, which Row turns into "not set".
  return (
    <Nork__UI_TableView.Section separatorMarginLeft={0}>
      <Row label={t('name')} value={employee.name} />
      {isTrusted && <Row label={t('email')} value={employee.email} menu={copy} />}
      {isTrusted && <Row label={t('phone')} value={phone?.shown} menu={copyOrCall} />}
      <Row label={t('position_plural')} value={employee.groups?.map(({ name }) => name).join(', ')} />
      {isTrusted && <Row label={t('birthday')} value={birthday && DateFormat.formatDate(birthday)} />}
      {isTrusted && (
        <Row
          label={t('kiosk_pin_code')}
          value={employee.kioskPinCode}
          menu={copy}
          renderLabel={(label) => <KioskLabel label={label} firstName={employee.firstName} />}
        />
      )}
    </Nork__UI_TableView.Section>
  );
}

/**
 * The negative margin of the trigger cancels the padding of the value, so the press area grows
 * while the text stays where it was. Change both together.
 */
const styles = StyleSheet.create({
  // Takes the row's padding as its hit area.
  trigger: { maxWidth: '100%', marginVertical: -Spacing.s3, borderRadius: 4 },
  value: { textAlign: 'right', paddingVertical: Spacing.s3 },
  label: { flexDirection: 'row', alignItems: 'center' },
  info: { ...NorkStyles.center, width: 44, height: 28 },
  tooltip: { width: 280, paddingHorizontal: Spacing.s3, paddingVertical: Spacing.s2, pointerEvents: 'auto' },
  link: { textDecorationLine: 'underline' },
});
