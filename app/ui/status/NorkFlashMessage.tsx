import { type Ref, useCallback, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { SlideInUp, SlideOutUp } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FlashMessageHosts, type FlashMessageRequest, type FlashMessageType } from '#/core/FlashMessageHosts';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme, type ThemeColor } from '#/ui/theme/Theme';

const defaultDuration = 2500;

const looks = {
  success: { Icon: Nork__UI_Icon.RoundCheckMark, background: 'green', text: 'black' },
  info: { Icon: Nork__UI_Icon.InformationIcon, background: 'indigo', text: 'white' },
  warning: { Icon: Nork__UI_Icon.ExclamationMarkTriangleIcon, background: 'gold', text: 'black' },
  danger: { Icon: Nork__UI_Icon.NoSignIcon, background: 'blood', text: 'white' },
} satisfies Record<FlashMessageType, { Icon: unknown; background: ThemeColor; text: ThemeColor }>;

/** Raises a banner on this very host, as a screen needs it that covers the others. */
export type FlashMessageHandle = { show: (request: FlashMessageRequest) => void };

type BannerProps = { request: FlashMessageRequest; onHide: (request: FlashMessageRequest) => void };

function Banner({ request, onHide }: BannerProps) {
  const { type, message, description, autoHide = true, duration = defaultDuration, onPress } = request;
  const { Icon, background, text } = looks[type];
  const palette = Theme.useColors();
  const { top } = useSafeAreaInsets();
  const textStyle = request.color ? { color: request.color } : undefined;

  useEffect(() => {
    if (!autoHide) return;
    const timer = setTimeout(() => onHide(request), duration);
    return () => clearTimeout(timer);
  }, [autoHide, duration, onHide, request]);

  const press = () => {
    onHide(request);
    onPress?.();
  };
  return (
    <Animated.View entering={SlideInUp} exiting={SlideOutUp} accessibilityRole="alert">
      <Pressable
        onPress={press}
        accessibilityRole="button"
        style={[
          styles.banner,
          { paddingTop: top + Spacing.s2, backgroundColor: request.backgroundColor ?? palette[background] },
        ]}
      >
        <Icon fill="none" stroke={text} width={24} height={24} />
        <View style={styles.texts}>
          <Nork__UI_Text.Headline color={text} style={textStyle}>
            {message}
          </Nork__UI_Text.Headline>
          {description ? (
            <Nork__UI_Text.SubHead color={text} style={textStyle}>
              {description}
            </Nork__UI_Text.SubHead>
          ) : null}
        </View>
      </Pressable>
    </Animated.View>
  );
}

/** Where banners show. The root has one, and so has each of the kit's modals and sheets, which would hide it. */
export function NorkFlashMessage({ ref }: { ref?: Ref<FlashMessageHandle> }) {
  const [shown, setShown] = useState<{ request: FlashMessageRequest; id: number }>();
  const latest = useRef<FlashMessageRequest>(undefined);
  const show = useCallback((request: FlashMessageRequest) => {
    latest.current = request;
    setShown((before) => ({ request, id: (before?.id ?? 0) + 1 }));
  }, []);
  const hide = useCallback((only?: FlashMessageRequest) => {
    // A banner's time can run out after the next one was raised and before that has rendered.
    if (only && only !== latest.current) return;
    latest.current = undefined;
    setShown(undefined);
  }, []);
  useImperativeHandle(ref, () => ({ show }), [show]);
  useEffect(() => {
    const remove = FlashMessageHosts.add(show, hide);
    return () => remove(latest.current);
  }, [show, hide]);
  return (
    <View style={styles.host} pointerEvents="box-none">
      {shown && <Banner key={shown.id} request={shown.request} onHide={hide} />}
    </View>
  );
}

const styles = StyleSheet.create({
  host: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  banner: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: Spacing.s3,
    paddingBottom: Spacing.s3,
    paddingLeft: GridMetrics.paddingSize,
  },
  texts: { flex: 1, paddingRight: GridMetrics.paddingSize },
});
