import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppAction } from '#/core/store/AppAction';
import { AppStore } from '#/core/store/AppStore';
import { t } from '#/i18n/I18n';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_WalkthroughTooltipContent } from '#/ui/overlays/Nork__UI_WalkthroughTooltipContent';
import { WalkthroughTooltip } from '#/ui/overlays/WalkthroughTooltip';
import { Theme } from '#/ui/theme/Theme';

/** Until the button explains itself. */
const delay = 1000;

type Props = { onPress: () => void; color: string; showTooltip?: boolean };

/** Shows the colour of a new position, and draws another. Explains that once. */
export function PositionColorButton({ onPress, color, showTooltip = true }: Props) {
  const { systemBackground: backgroundColor } = Theme.useColors();
  const isExplained = AppStore.useSelector((state) => state.walkthrough.viewedCreateGroupColorButton);
  const dispatch = AppStore.useDispatch();
  const [isDue, setDue] = useState(false);
  useEffect(() => {
    if (isExplained) return undefined;
    const timer = setTimeout(() => setDue(true), delay);
    return () => clearTimeout(timer);
  }, [isExplained]);

  const title = t('walkthrough.create_group_color_button.title');
  return (
    <WalkthroughTooltip
      isVisible={isDue && !isExplained && showTooltip}
      content={
        <Nork__UI_WalkthroughTooltipContent
          title={title}
          content={t('walkthrough.create_group_color_button.description')}
          totalStep={1}
          currentStep={1}
          onNext={() => dispatch(AppAction.Walkthrough.MarkCreateGroupColorButtonViewed())}
        />
      }
    >
      <View style={[styles.ring, { borderColor: color, backgroundColor }]}>
        <Nork__UI_Button.RoundButton size={24} onPress={onPress} accessibilityLabel={title}>
          <View style={[styles.disc, { backgroundColor: color }]} />
        </Nork__UI_Button.RoundButton>
      </View>
    </WalkthroughTooltip>
  );
}

const styles = StyleSheet.create({
  ring: {
    width: 28,
    height: 28,
    borderRadius: 14,
    borderWidth: 1.5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: { width: 20, height: 20, borderRadius: 10 },
});
