/*
 * Draws the bar above the home: the user menu button, the workspace's logo and a help button in
 * one spaced row. The logo comes from the current workspace and gives way to the product's
 * illustration. Its width is set apart from the buttons, so a change to their sizes has to be
 * matched there. The menu button, the logo and the styles are also attached to the exported bar,
 * for use in other headers.
 */
import { useEffect } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HelpCentre } from '#/core/HelpCentre';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { Routes } from '#/navigation/api/Routes';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Illustrations } from '#/ui/illustrations/Illustrations';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { Nork__UI_ProgressiveFastImage } from '#/ui/images/Nork__UI_ProgressiveFastImage';
import { InAppBrowserBinding } from '#/ui/text/InAppBrowserBinding';
import { GridLayout } from '#/ui/theme/GridLayout';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/**
 * Shared by the menu button and, through the export, by code that needs to know its size.
 */
const buttonSize = 32;

/** Leads to the user menu. */
function UserMenuButton() {
  const { avatarUrl, name } = CurrentUserHooks.useCurrentUser();
  return (
    <Nork__UI_Button.RoundButton
      size={buttonSize}
      accessibilityLabel={t('profile')}
      onPress={() => navigate(Routes.userMenuStack)}
    >
      <Nork__UI_AvatarCircle imageUrl={avatarUrl} name={name} size={28} />
    </Nork__UI_Button.RoundButton>
  );
}

/**
 * The height also serves as both sides of the product's square illustration. The width below is
 * worked out once, as the module loads.
 */
const logoHeight = 24;
/** What the buttons at both sides leave. */
const logoWidth = GridMetrics.currentScreenWidth - 2 * GridMetrics.paddingSize - 88;

function WorkspaceLogo() {
  const { logoUrl } = CurrentWorkspaceHooks.useCurrentWorkspace();
  const product = <Illustrations.Norvik width={logoHeight} height={logoHeight} />;
  // The illustration is used twice: here when the workspace has no logo, and below as the fallback
  // image when there is a logo address.
  if (!logoUrl) return product;
  return (
    <Nork__UI_ProgressiveFastImage
      sourceUrl={logoUrl}
      width={logoWidth}
      height={logoHeight}
      resizeMode="contain"
      placeholder={null}
      fallbackImage={product}
    />
  );
}

/** Over the home: the ways to the person's own menu and to help, and whose company this is. */
function TopNavBar() {
  // The inset is added to the row's own padding, so the content starts below the status bar or a
  // notch. With an inset of 47 the top padding is 47 plus Spacing.s2.
  const { top } = useSafeAreaInsets();
  const { label } = Theme.useColors();
  const openUrl = InAppBrowserBinding.useOpenUrl();
  // Runs once after mounting, so the browser hears of the help page before the press that opens
  // it.
  useEffect(() => InAppBrowserBinding.InAppBrowser.mayLaunchUrl(HelpCentre.url), []);
  return (
    <GridLayout.Row style={[Styles.container, { paddingTop: top + Spacing.s2 }]}>
      <UserMenuButton />
      <WorkspaceLogo />
      <Nork__UI_Button.RoundButton
        size={28}
        accessibilityLabel={t('workspace_screen.product_guidelines')}
        onPress={() => openUrl(HelpCentre.url)}
        style={Styles.button(label)}
      >
        <Nork__UI_Icon.QuestionMarkIcon width={9} height={15} fill="label" stroke="none" />
      </Nork__UI_Button.RoundButton>
    </GridLayout.Row>
  );
}

const Styles = {
  ...StyleSheet.create({
    container: { alignItems: 'center', justifyContent: 'space-between', paddingBottom: Spacing.s2 },
  }),
  // A function, because the border takes the theme's label colour, which is known only while
  // rendering.
  button: (borderColor: string): ViewStyle => ({ borderColor, borderWidth: 1 }),
};

/**
 * Object.assign adds to the components themselves and returns them, so HeaderLeftButton is the
 * very button the bar renders.
 */
export const Nork__HomeScreen_TopNavBar = Object.assign(TopNavBar, {
  HeaderLeftButton: Object.assign(UserMenuButton, { buttonSize }),
  WorkspaceLogo,
  Styles,
});
