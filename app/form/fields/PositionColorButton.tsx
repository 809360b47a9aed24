/*
 * Draws a button that shows a colour as a disc inside a ring, and wraps it in a tooltip of one
 * step that explains it. The tooltip waits for a short delay after mounting and stays away once
 * the store says it was viewed. Pressing on in the tooltip dispatches the action that marks it so.
 * The bare button is exported as well, for places that want no explanation.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppAction } from '#/core/store/AppAction';
import { AppStore } from '#/core/store/AppStore';
import { t } from '#/i18n/I18n';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_WalkthroughTooltipContent } from '#/ui/overlays/Nork__UI_WalkthroughTooltipContent';
import { WalkthroughTooltip } from '#/ui/overlays/WalkthroughTooltip';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Theme } from '#/ui/theme/Theme';

/** Until the button explains itself. */
const delay = 1000;

type PlainProps = { onPress: () => void; color: string; size: number };

/** A disc of the colour in a ring. */
function Plain({ onPress, color, size }: PlainProps) {
  const { systemBackground } = Theme.useColors();
  const disc = { width: size, height: size, borderRadius: size / 2, backgroundColor: color };
  // For a size of 20 the ring is 28 wide with a radius of 14. Its border of 1.5 lies inside that
  // width, which leaves a gap of 2.5 around the disc.
  const ring = { width: size + 8, height: size + 8, borderRadius: size / 2 + 4, borderColor: color };
  return (
    <View style={[styles.ring, ring, { backgroundColor: systemBackground }]}>
      <Nork__UI_Button.RoundButton
        size={24}
        onPress={onPress}
        accessibilityLabel={t('walkthrough.create_group_color_button.title')}
      >
        <View style={disc} />
      </Nork__UI_Button.RoundButton>
    </View>
  );
}

type Props = Omit<PlainProps, 'size'> & { showTooltip?: boolean };

/** Shows the colour of a new position, and draws another. Explains that once. */
function ExplainedButton({ onPress, color, showTooltip = true }: Props) {
  const isExplained = AppStore.useSelector((state) => state.walkthrough.viewedCreateGroupColorButton);
  const dispatch = AppStore.useDispatch();
  // Once due, it stays due while the button is mounted. Turning the tooltip off from outside hides
  // it, and turning it on again shows it without a second wait.
  const [isDue, setDue] = useState(false);
  // The cleanup stops the timer when the button unmounts or the explanation is marked as viewed
  // before the delay is over.
  useEffect(() => {
    if (isExplained) return undefined;
    const timer = setTimeout(() => setDue(true), delay);
    return () => clearTimeout(timer);
  }, [isExplained]);

  return (
    <WalkthroughTooltip
      isVisible={isDue && !isExplained && showTooltip}
      content={
        <Nork__UI_WalkthroughTooltipContent
          title={t('walkthrough.create_group_color_button.title')}
          content={t('walkthrough.create_group_color_button.description')}
          totalStep={1}
          currentStep={1}
          onNext={() => dispatch(AppAction.Walkthrough.MarkCreateGroupColorButtonViewed())}
        />
      }
    >
      <Plain onPress={onPress} color={color} size={20} />
    </WalkthroughTooltip>
  );
}

const styles = StyleSheet.create({ ring: { ...NorkStyles.center, borderWidth: 1.5 } });

export const PositionColorButton = Object.assign(ExplainedButton, { Plain });
