/*
 * Renders a thin orange alert strip while the device is offline and nothing while it is online.
 */
import { memo } from 'react';
import { t } from '#/i18n/I18n';
import { useIsOnline } from '#/ui/status/useIsOnline';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Theme } from '#/ui/theme/Theme';

export const Nork__HomeScreen_NoInternetWarning = memo(function NoInternetWarning() {
  const { orange } = Theme.useColors();
  // The colour hook stands above this return, so both hooks run in the same order online and
  // offline.
  if (useIsOnline()) return null;
  return (
    <GridLayout.Row role="alert" height={24} style={[NorkStyles.center, { backgroundColor: orange }]}>
      <Nork__UI_Text.Footnote color="white">{t('no_internet_screen.headline')}</Nork__UI_Text.Footnote>
    </GridLayout.Row>
  );
});
