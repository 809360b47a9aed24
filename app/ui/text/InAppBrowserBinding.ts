import { Linking } from 'react-native';
import { FlashMessage } from '#/core/FlashMessage';
import { t } from '#/i18n/I18n';
import { crashReports } from '#/platform/crashReports';
import { inAppBrowser } from '#/platform/inAppBrowser';
import { Theme } from '#/ui/theme/Theme';

/** False when there is no such browser, or when it fails. */
async function openInside(...page: Parameters<typeof inAppBrowser.open>): Promise<boolean> {
  try {
    if (!(await inAppBrowser.isAvailable())) return false;
    await inAppBrowser.open(...page);
    return true;
  } catch (error) {
    crashReports.report(error);
    return false;
  }
}

/** With the system's own opener. A failure only goes to the crash reporter. */
async function openQuietly(url: string) {
  await Linking.openURL(url).catch(crashReports.report);
}

/** With the system's own opener, which also takes e-mail addresses and phone numbers. */
async function openOutside(url: string) {
  try {
    await Linking.openURL(url);
  } catch (error) {
    crashReports.report(error);
    FlashMessage.showErrorMessage(t('open_url_failed', { url }));
  }
}

/** Opens web pages inside the application, coloured like it. */
function useOpenUrl(): (url: string) => void {
  const { systemBackground, label, indigo } = Theme.useColors();
  const controlColor = Theme.useNorkColorScheme() === 'dark' ? label : indigo;
  return async (url) => {
    const opened = await openInside(url, { barColor: systemBackground, controlColor });
    if (!opened) await openOutside(url);
  };
}

/** The other addresses are a hint that no browser here makes use of. */
function mayLaunchUrl(url: string, _otherUrls: readonly string[] = []) {
  inAppBrowser.warmUp(url);
}

export const InAppBrowserBinding = { useOpenUrl, openOutside, openQuietly, InAppBrowser: { mayLaunchUrl } };
