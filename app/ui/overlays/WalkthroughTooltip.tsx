import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type LayoutRectangle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Bubble, type BubbleSide } from '#/ui/overlays/Bubble';
import { ModalLayer } from '#/ui/overlays/ModalLayer';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const gap = 4;
const round = 8;

type Props = {
  isVisible: boolean;
  /** Usually a `Nork__UI_WalkthroughTooltipContent`. Only its buttons close the tooltip. */
  content: ReactNode;
  /** Where the bubble stands, if there is room. */
  placement?: BubbleSide;
  contentStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  /** What the tooltip points to. It can't be pressed meanwhile, nor can anything else. */
  children: ReactNode;
};

/** Explains a part of the screen, while the rest of it goes dark. */
export function WalkthroughTooltip({
  isVisible,
  content,
  placement = 'bottom',
  contentStyle,
  style,
  children,
}: Props) {
  const { secondarySystemGroupedBackground } = Theme.useColors();
  const target = useRef<View>(null);
  const [anchor, setAnchor] = useState<LayoutRectangle>();
  const measure = () =>
    target.current?.measureInWindow((x, y, width, height) => setAnchor({ x, y, width, height }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: it may have moved since it was drawn
  useEffect(() => {
    if (isVisible) measure();
  }, [isVisible]);

  return (
    <View ref={target} collapsable={false} onLayout={isVisible ? measure : undefined} style={style}>
      {children}
      <ModalLayer isShown={isVisible} animation="fade">
        {anchor && <Darkness around={anchor} />}
        <Bubble
          anchor={anchor}
          side={placement}
          style={[styles.bubble, { backgroundColor: secondarySystemGroupedBackground }, contentStyle]}
        >
          {content}
        </Bubble>
      </ModalLayer>
    </View>
  );
}

/** Leaves a window for what is explained. */
function Darkness({ around }: { around: LayoutRectangle }) {
  const left = around.x - gap;
  const top = around.y - gap;
  const width = around.width + 2 * gap;
  const height = around.height + 2 * gap;
  const corner = (x: number, y: number) => `a${round} ${round} 0 0 1 ${x * round} ${y * round}`;
  const opening = [
    `M${left + round} ${top}h${width - 2 * round}${corner(1, 1)}`,
    `v${height - 2 * round}${corner(-1, 1)}`,
    `h${2 * round - width}${corner(-1, -1)}`,
    `v${2 * round - height}${corner(1, -1)}z`,
  ].join('');
  return (
    <Svg style={StyleSheet.absoluteFill} width="100%" height="100%">
      <Path
        d={`M0 0H10000V10000H0z${opening}`}
        fill={Theme.privateColors.black}
        fillOpacity={0.5}
        fillRule="evenodd"
      />
      {/* On a black page the window would not show by itself. */}
      <Path
        d={opening}
        fill="none"
        stroke={Theme.privateColors.white}
        strokeOpacity={0.6}
        strokeWidth={1.5}
      />
    </Svg>
  );
}

const styles = StyleSheet.create({
  bubble: { padding: Spacing.s4, width: Math.min(GridMetrics.currentScreenWidth - 2 * Spacing.s4, 340) },
});
