/*
 * Compares the installed version with rules from the remote configuration and puts an update card
 * in place of the children when it is too old or listed as outdated. The build setting decides
 * first whether the check takes place at all. The wrapper then fetches the rules once per mount,
 * keeps them in its state and judges them at each render; the card takes its texts from the same
 * rules.
 */
import { type PropsWithChildren, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import { t } from '#/i18n/I18n';
import { buildSettings } from '#/platform/buildSettings';
import { deviceFacts } from '#/platform/deviceFacts';
import { remoteConfig } from '#/platform/remoteConfig';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Title2, Callout, Footnote, Caption2, Headline } = Nork__UI_Text;

/** What the operator says of the application's versions. */
type VersionRules = { newest: string; oldestAllowed: string; outdated: string[]; notes: string[] };

/**
 * Missing values become harmless ones: the newest version falls back to the installed one, and the
 * other texts to blank. '1.3.9, 1.4.0' gives two trimmed versions, and 'Faster__Prettier' two
 * notes. A blank text still gives a list with one blank entry, which mustUpdate has to pass over.
 */
async function fetchVersionRules(): Promise<VersionRules> {
  const values = await remoteConfig.fetch();
  return {
    newest: values.new_version || deviceFacts.appVersion,
    oldestAllowed: (values.min_version_allow ?? '').trim(),
    outdated: (values.force_update_versions ?? '').split(',').map((version) => version.trim()),
    notes: (values.new_updates ?? '').split('__'),
  };
}

/**
 * '1.10.2' becomes [1, 10, 2]. A part that doesn't start with a number counts as 0, so a blank
 * text reads as version 0.
 */
const toNumbers = (version: string) => version.split('.').map((part) => Number.parseInt(part, 10) || 0);

/** 1 when the first of two versions like "1.10.2" is the higher one, -1 when it is the lower one. */
function compareVersions(first: string, second: string): -1 | 0 | 1 {
  const [a, b] = [toNumbers(first), toNumbers(second)];
  // Goes on to the end of the longer version and takes missing parts as 0, so '1.4' equals
  // '1.4.0'. For '1.10' and '1.4.0' the first parts are equal and the second differ by 6, which
  // gives 1.
  for (let index = 0; index < Math.max(a.length, b.length); index++) {
    const difference = (a[index] ?? 0) - (b[index] ?? 0);
    if (difference !== 0) return difference > 0 ? 1 : -1;
  }
  return 0;
}

/** A blank text names no version. */
function mustUpdate({ oldestAllowed, outdated }: VersionRules, installed: string): boolean {
  // The oldest allowed version may itself still be used, since only a strictly higher one blocks.
  // Listed versions are compared by number, so an entry '1.4' also blocks 1.4.0. The blank checks
  // keep an empty entry from counting as version 0.
  return (
    (oldestAllowed !== '' && compareVersions(oldestAllowed, installed) === 1) ||
    outdated.some((version) => version !== '' && compareVersions(version, installed) === 0)
  );
}

function UpdateCard({ newest, notes }: VersionRules) {
  const { systemBackground, indigo } = Theme.useColors();
  return (
    <ScrollView
      style={{ backgroundColor: systemBackground }}
      contentContainerStyle={[styles.card, { backgroundColor: systemBackground }]}
    >
      <View style={styles.centered}>
        <Title2>{t('new_updates_modal.title.required')}</Title2>
        <Footnote color="secondaryLabel">{t('new_updates_modal.version', { version: newest })}</Footnote>
      </View>
      <View style={styles.notes}>
        {notes.map((note, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the lines never change
          <Callout key={index} style={styles.note}>
            {note}
          </Callout>
        ))}
      </View>
      <View style={[styles.centered, styles.remarks]}>
        <Footnote color="secondaryLabel">{t('new_updates_modal.required_note')}</Footnote>
        <Caption2 color="secondaryLabel">
          {t('new_updates_modal.current_version', { version: deviceFacts.appVersion })}
        </Caption2>
      </View>
      <View style={styles.centered}>
        <Nork__UI_Button.RectButton
          onPress={SharedUtils.Utils.goToStore}
          containerStyle={styles.pill}
          style={[styles.button, { backgroundColor: indigo }]}
        >
          <Headline color="white">{t('new_updates_modal.update_now')}</Headline>
        </Nork__UI_Button.RectButton>
      </View>
    </ScrollView>
  );
}

/** Lets everybody work on until the operator's word has come, and for good if it doesn't. */
function Wrapper({ children }: PropsWithChildren) {
  const [rules, setRules] = useState<VersionRules>();
  useEffect(() => {
    // A failed fetch is dropped on purpose of the rule above: the rules stay undefined and the
    // children stay.
    fetchVersionRules().then(setRules, () => {});
  }, []);
  // The card replaces the children, so they are unmounted and lose their local state if the answer
  // comes while they are in use.
  return rules && mustUpdate(rules, deviceFacts.appVersion) ? <UpdateCard {...rules} /> : children;
}

/** Stands in front of the whole application when its version may no longer be used. */
function ForceUpdateWrapper({ children }: PropsWithChildren) {
  // With any other value Wrapper is never mounted, and so nothing is fetched.
  return buildSettings.CHECK_FOR_UPDATE === 'true' ? <Wrapper>{children}</Wrapper> : children;
}

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    minHeight: GridMetrics.currentScreenHeight / 3,
    justifyContent: 'center',
    borderRadius: 8,
    paddingHorizontal: GridMetrics.paddingSize,
    paddingVertical: Spacing.s5,
  },
  centered: { alignItems: 'center' },
  notes: { marginTop: Spacing.s8, marginBottom: Spacing.s10 },
  note: { marginTop: Spacing.s1 },
  remarks: { marginBottom: Spacing.s3 },
  pill: { borderRadius: 100 },
  button: { width: 140, height: Nork__UI_Button.buttonSize, borderRadius: 100 },
});

/**
 * Wrapper is also reachable by itself, which gives the check without asking the build setting.
 */
export const Nork__ForceUpdateWrapper = Object.assign(ForceUpdateWrapper, { Wrapper });
