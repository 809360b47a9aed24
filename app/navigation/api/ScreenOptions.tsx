import type { StackNavigationOptions } from '@react-navigation/stack';
import { type PlainTextKey, t } from '#/i18n/I18n';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';

/** The title is read out, but the page shows a larger one of its own. */
const unseenTitle: StackNavigationOptions = { headerTitleStyle: { opacity: 0 } };

/** For a page that appears around something that travels to it. */
const fadeIn: StackNavigationOptions = {
  cardStyleInterpolator: ({ current }) => ({ cardStyle: { opacity: current.progress } }),
};

/** For the first screen of a tab: a large title at the left takes the room that the buttons leave. */
function leftTitle(title?: PlainTextKey, width?: number): StackNavigationOptions {
  return {
    headerLeft: title
      ? () => (
          <Nork__UI_Text.Title2 style={{ marginLeft: GridMetrics.marginSize, width }}>
            {t(title)}
          </Nork__UI_Text.Title2>
        )
      : undefined,
    headerLeftContainerStyle: { flexGrow: 1, flexShrink: 1 },
    headerTitleContainerStyle: { marginHorizontal: 0, padding: 0 },
  };
}

/** The `options` that several route tables share. */
export const ScreenOptions = { unseenTitle, fadeIn, leftTitle };
