/*
 * Shows an info icon that opens a bubble with an explanation, and with a link if there is an
 * address. Until `useHasArrived` says yes, the icon stands there alone, so it keeps its place but
 * opens nothing. The link closes the bubble through the `close` that `Popover` hands to its
 * content.
 */
import { StyleSheet } from 'react-native';
import { t } from '#/i18n/I18n';
import { useHasArrived } from '#/navigation/api/useHasArrived';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Popover } from '#/ui/overlays/Popover';
import { InAppBrowserBinding } from '#/ui/text/InAppBrowserBinding';
import { LinkText } from '#/ui/text/LinkText';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { ColorTools } from '#/ui/theme/ColorTools';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

type Props = {
  /**
   * Given without its full stop where `moreUrl` is set, since ". " is put between it and the link.
   */
  text: string;
  /** A web page that says more. */
  moreUrl?: string;
  width?: number;
};

/** The info icon beside a form's label, which explains it in a popover. */
export function InfoPopover({ text, moreUrl, width = 280 }: Props) {
  const { gray4, black, indigo } = Theme.useColors();
  const openUrl = InAppBrowserBinding.useOpenUrl();
  // A dark bubble over dark rows would not stand out.
  const backgroundColor = Theme.useNorkColorScheme() === 'dark' ? gray4 : black;
  const icon = <Nork__UI_Icon.InformationIcon width={20} height={20} fill="secondaryLabel" stroke="none" />;
  // The hook runs on every render, but no other hook may follow this return: their number would
  // change once the screen has arrived.
  if (!useHasArrived()) return icon;
  return (
    <Popover
      accessibilityLabel={t('details')}
      style={[styles.bubble, { backgroundColor, width }, moreUrl !== undefined && styles.pressable]}
      content={(close) => (
        <Nork__UI_Text.Footnote color="white">
          {moreUrl === undefined ? text : `${text}. `}
          {moreUrl !== undefined && (
            <LinkText
              address={moreUrl}
              open={() => {
                // Closed first, so that the bubble isn't left open behind the page.
                close();
                openUrl(moreUrl);
              }}
              style={[styles.link, { color: ColorTools.readableOn(indigo, backgroundColor) }]}
            >
              {t('see_more')}
            </LinkText>
          )}
        </Nork__UI_Text.Footnote>
      )}
    >
      {icon}
    </Popover>
  );
}

/**
 * `pressable` is added only along with a link, which has to receive touches inside the bubble.
 */
const styles = StyleSheet.create({
  bubble: { paddingHorizontal: Spacing.s3, paddingVertical: Spacing.s2 },
  pressable: { pointerEvents: 'auto' },
  link: { textDecorationLine: 'underline' },
});
