/*
 * Lays out the person's menu: picture and name, personal rows, preferences and an invitation to
 * rate the app. Most rows only navigate to a screen of their own, and those that show a value read
 * it from the store, so it is up to date on return. Item gives the ordinary rows their common
 * look, while rows with other needs are components of their own.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import { AppStore } from '#/core/store/AppStore';
import type { ColorScheme } from '#/core/store/SessionSlice';
import { Languages } from '#/features/user_settings/Languages';
import { Nork__UserMenu_24hFormatItem } from '#/features/user_settings/Nork__UserMenu_24hFormatItem';
import { Nork__UserMenu_Item } from '#/features/user_settings/Nork__UserMenu_Item';
import { Nork__UserMenu_LogoutItem } from '#/features/user_settings/Nork__UserMenu_LogoutItem';
import { Nork__UserMenu_RoundIcon } from '#/features/user_settings/Nork__UserMenu_RoundIcon';
import { Nork__UserMenu_UseCountDownShiftTimerItem } from '#/features/user_settings/Nork__UserMenu_UseCountDownShiftTimerItem';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { Routes } from '#/navigation/api/Routes';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { DemoBooking } from '#/session/DemoBooking';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { type IconProps, Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { PageScrollView } from '#/ui/lists/PageScrollView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { ColorTools } from '#/ui/theme/ColorTools';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/**
 * The row is titled dark mode, so its value answers that: 'on' for dark, 'off' for light. A new
 * colour scheme without a text fails to compile, and the literal types let t accept the values as
 * keys.
 */
const schemeTexts = { system: 'system', light: 'off', dark: 'on' } as const satisfies Record<
  ColorScheme,
  string
>;

/**
 * Reads the current user itself, so a changed name or picture shows here without props from the
 * menu.
 */
function Header() {
  const { name, avatarUrl } = CurrentUserHooks.useCurrentUser();
  return (
    <View style={styles.header}>
      <Nork__UI_AvatarCircle imageUrl={avatarUrl} name={name} size={68} />
      <Nork__UI_Text.Title2 style={[NorkStyles.textCenter, styles.name]}>{name}</Nork__UI_Text.Title2>
    </View>
  );
}

/**
 * Read once as the module loads, so the icon's module must be fully loaded by then and must not
 * import this one in a circle.
 */
const { separatorMarginLeft } = Nork__UserMenu_RoundIcon;
/**
 * Shared by both sections, so that their separators start at the same inset and neither draws a
 * line above or below itself.
 */
const sectionLook = { separatorMarginLeft, showHeaderSeparator: false, showFooterSeparator: false };

type ItemProps = { Icon: ComponentType<IconProps>; title: string; value?: string; onPress: () => void };

/**
 * Takes Icon out and passes the rest on, so title, value and onPress reach the row unchanged. The
 * capital letter is needed, as JSX would take a lower-case name for a native element. No
 * background is given here, so the icon's default applies behind the white glyph.
 */
function Item({ Icon, ...props }: ItemProps) {
  const imageView = (
    <Nork__UserMenu_RoundIcon>
      <Icon width={24} height={24} fill="white" stroke="none" />
    </Nork__UserMenu_RoundIcon>
  );
  return <Nork__UserMenu_Item {...props} imageView={imageView} />;
}

/**
 * Doesn't use Item, whose glyph is white: here the disc takes the label colour and the moon the
 * background colour, so the two swap with the theme and stay in contrast.
 */
function AppearanceItem() {
  // This is the chosen setting and not the resulting look, so a person who follows the device sees
  // 'system' whether the screen is light or dark.
  const colorScheme = AppStore.useSelector(Theme.colorSchemeSelector);
  const { label } = Theme.useColors();
  return (
    <Nork__UserMenu_Item
      imageView={
        <Nork__UserMenu_RoundIcon backgroundColor={label}>
          <Nork__UI_Icon.MoonIcon width={24} height={24} fill="systemBackground" stroke="none" />
        </Nork__UserMenu_RoundIcon>
      }
      title={t('dark_mode')}
      value={t(schemeTexts[colorScheme])}
      onPress={() => navigate(Routes.darkModeScreen)}
    />
  );
}

/**
 * The profile row passes the person's own id and name, as the profile screen is told whose profile
 * to edit.
 */
function PersonalSection() {
  const { id, name } = CurrentUserHooks.useCurrentUser();
  const isOwner = CurrentUserHooks.useIsOwner();
  const isScheduleManager = CurrentUserHooks.useIsScheduleManager();
  // Called whatever the role, since hooks must run in the same order on each render; the roles are
  // tested only in the markup. The demo row needs an owner or schedule manager and also a defined
  // address, so an undefined one hides the row and never reaches the web view.
  const bookingUrl = DemoBooking.useCalendlyUrl();
  return (
    <Nork__UI_TableView.Section {...sectionLook}>
      <AppearanceItem />
      <Item
        Icon={Nork__UI_Icon.UserProfileIcon}
        title={t('user_menu_screen.update_profile')}
        onPress={() => navigate(Routes.editUserProfileScreen, { employeeId: id, employeeName: name })}
      />
      <Item
        Icon={Nork__UI_Icon.CalendarOffIcon}
        title={t('user_menu_screen.my_availability')}
        onPress={() => navigate(Routes.myAvailabilityScreen)}
      />
      {(isOwner || isScheduleManager) && bookingUrl !== undefined && (
        <Item
          Icon={Nork__UI_Icon.LightBulbIcon}
          title={t('book_a_demo.title')}
          onPress={() => navigate(Routes.webViewScreen, { title: t('book_a_demo.title'), uri: bookingUrl })}
        />
      )}
    </Nork__UI_TableView.Section>
  );
}

/**
 * Mixes rows that lead to a screen with three that get no props from here, the hour format, the
 * countdown timer and logging out, which therefore have to bring their own state and actions.
 */
function PreferencesSection() {
  // Subscribes to the language, so the row's value changes with it. The name itself is translated
  // too: a person who uses the app in French reads the French word for French, with its beta mark.
  const language = AppStore.useSelector(Languages.languageSelector);
  return (
    <Nork__UI_TableView.Section {...sectionLook}>
      <Item
        Icon={Nork__UI_Icon.GlobeIcon}
        title={t('language')}
        value={Languages.getName(language)}
        onPress={() => navigate(Routes.languageScreen)}
      />
      <Item
        Icon={Nork__UI_Icon.NotificationIcon}
        title={t('notifications')}
        onPress={() => navigate(Routes.notificationSettingScreen)}
      />
      <Nork__UserMenu_24hFormatItem />
      <Nork__UserMenu_UseCountDownShiftTimerItem />
      <Item
        Icon={Nork__UI_Icon.Trash}
        title={t('delete_account_screen.title')}
        onPress={() => navigate(Routes.deleteAccountScreen)}
      />
      <Nork__UserMenu_LogoutItem />
    </Nork__UI_TableView.Section>
  );
}

function RateUs() {
  // The actual colour is needed to compute the button's tint at a tenth of its strength. The icon
  // and the text get by with the colour's name.
  const { indigo } = Theme.useColors();
  return (
    <GridLayout.Row style={styles.rateUs}>
      <Nork__UI_Text.Caption1 style={NorkStyles.flex}>
        {t('user_menu_screen.rate_us_suggestion')}
      </Nork__UI_Text.Caption1>
      <Nork__UI_Button.RectButton
        onPress={SharedUtils.Utils.goToStore}
        containerStyle={styles.pill}
        style={[styles.rateUsButton, { backgroundColor: ColorTools.withAlpha(indigo, 0.1) }]}
      >
        <Nork__UI_Icon.ThumbsUpIcon width={20} height={20} fill="indigo" stroke="none" />
        <Nork__UI_Text.Headline color="indigo">{t('user_menu_screen.rate_us')}</Nork__UI_Text.Headline>
      </Nork__UI_Button.RectButton>
    </GridLayout.Row>
  );
}

/** The signed-in person's own settings, and the way out. */
export function Nork__UserMenu() {
  // The title for the preferences stands between the sections in a row of its own and is marked as
  // a header, so screen readers can jump to it.
  return (
    <PageScrollView>
      <Header />
      <PersonalSection />
      <GridLayout.Row style={styles.sectionTitle}>
        <Nork__UI_Text.Title2 accessibilityRole="header">{t('preference_plural')}</Nork__UI_Text.Title2>
      </GridLayout.Row>
      <PreferencesSection />
      <RateUs />
    </PageScrollView>
  );
}

/**
 * The pill's radius of 22 is half the button's height of 44, which makes its ends fully round;
 * change the two together.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', paddingHorizontal: Spacing.s4, marginBottom: Spacing.s5 },
  name: { marginTop: Spacing.s3 },
  sectionTitle: { marginTop: Spacing.s6, marginBottom: Spacing.s2 },
  rateUs: { alignItems: 'center', gap: Spacing.s4, marginTop: Spacing.s6, marginBottom: Spacing.s5 },
  pill: { borderRadius: 22 },
  rateUsButton: { flexDirection: 'row', gap: Spacing.s2, height: 44, paddingHorizontal: Spacing.s4 },
});
