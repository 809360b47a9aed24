/*
 * Shows the logo, the product's name and the installed version, and below them links to the legal
 * pages. Each link opens its address in the app's web view under the row's own title. The legal
 * section, the icon helper and their styles are also attached to the exported component, so that
 * other screens can use them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LegalPages } from '#/core/LegalPages';
import { type PlainTextKey, t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { Routes } from '#/navigation/api/Routes';
import { deviceFacts } from '#/platform/deviceFacts';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Illustrations } from '#/ui/illustrations/Illustrations';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { PageScrollView } from '#/ui/lists/PageScrollView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

/**
 * Given out with the component, unlike the lower-case styles further down, so a change here can
 * reach other screens.
 */
const Styles = StyleSheet.create({
  sectionContainer: { marginTop: Spacing.s8 },
  section: { paddingVertical: Spacing.s1 },
  icon: { ...NorkStyles.center, width: 28, marginRight: Spacing.s3 },
});

/**
 * A fixed width of 28 around icons 24 wide keeps the titles of all rows aligned.
 */
const renderIcon = (icon: ReactNode) => <View style={Styles.icon}>{icon}</View>;

/**
 * The titles are text keys and not texts, as this list is built once when the module loads. They
 * are translated at render and so follow the language. The check on the type keeps the keys
 * literal, which lets t accept them.
 */
const pages = [
  {
    title: 'about_screen.terms',
    uri: LegalPages.termsOfService,
    icon: <Nork__UI_Icon.ScrollIcon width={24} height={24} fill="label" stroke="none" />,
  },
  {
    title: 'about_screen.privacy',
    uri: LegalPages.privacy,
    icon: <Nork__UI_Icon.CheckmarkShieldIcon width={24} height={24} fill="label" stroke="none" />,
  },
] satisfies { title: PlainTextKey; uri: string; icon: ReactNode }[];

function LegalSection() {
  // The text key serves as the React key as well, so two pages must not share a title.
  return (
    <Nork__UI_TableView.Section
      headerText={t('about_screen.legal')}
      showHeaderSeparator={false}
      showFooterSeparator={false}
      style={Styles.sectionContainer}
      containerStyle={Styles.section}
    >
      {pages.map(({ title, uri, icon }) => (
        <Nork__UI_TableView.Row
          key={title}
          imageView={renderIcon(icon)}
          title={t(title)}
          content="labelOnly"
          size="M"
          onPress={() => navigate(Routes.webViewScreen, { title: t(title), uri })}
        />
      ))}
    </Nork__UI_TableView.Section>
  );
}

/** Which application this is, and what its use is bound to. */
function AboutScreen() {
  return (
    <PageScrollView contentContainerStyle={{ paddingBottom: Spacing.s5 }}>
      <View style={styles.product}>
        <View style={styles.logo}>
          <Illustrations.NorkLogo width={79} height={79} />
        </View>
        <Nork__UI_Text.Title2 style={styles.name}>NORVIK</Nork__UI_Text.Title2>
        <Nork__UI_Text.Body color="secondaryLabel">{deviceFacts.appVersion}</Nork__UI_Text.Body>
      </View>
      <LegalSection />
    </PageScrollView>
  );
}

/**
 * Hiding the overflow is what clips the square logo to the rounded corners.
 */
const styles = StyleSheet.create({
  product: { alignItems: 'center', marginTop: Spacing.s6 },
  logo: { borderRadius: 16, overflow: 'hidden' },
  name: { marginTop: Spacing.s3, marginBottom: Spacing.s1 },
});

/**
 * Adds the fields to the function itself, so it still renders as a plain component. LegalSection
 * is reached from outside as PersonalSchedulingSection; renaming that field breaks its users.
 */
export const Nork__AboutScreen = Object.assign(AboutScreen, {
  renderIcon,
  PersonalSchedulingSection: LegalSection,
  Styles,
});
