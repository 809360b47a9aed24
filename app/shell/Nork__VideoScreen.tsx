/*
 * Loads the video in an inline player, and as soon as it has loaded hides that player and presents
 * the full-screen one. Dismissing the full-screen player leaves the screen, and so does the close
 * button, which serves while loading lasts or when it fails.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { VideoPlayer, type VideoPlayerHandle } from '#/platform/VideoPlayer';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { StatusBarOver } from '#/ui/theme/StatusBarOver';
import { Theme } from '#/ui/theme/Theme';

/** Plays a video in the platform's full-screen player, and closes with it. */
export function Nork__VideoScreen() {
  const { uri = '' } = useRouteParams<'VIDEO_SCREEN'>();
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  const player = useRef<VideoPlayerHandle>(null);
  const [opacity, setOpacity] = useState(1);

  // The button and the player's dismissal both end here; the focus check keeps a second call from
  // going back one screen too far.
  const close = () => {
    if (navigation.isFocused()) navigation.goBack();
  };
  const play = () => {
    // The inline player turns invisible but stays mounted, because the full-screen one is
    // presented through its handle.
    setOpacity(0);
    player.current?.present();
  };
  return (
    <View style={styles.page}>
      <StatusBarOver ground="dark" />
      <View style={[NorkStyles.flex, { opacity }]}>
        <VideoPlayer ref={player} uri={uri} onLoad={play} onDismiss={close} />
      </View>
      {/* A video that can't be loaded never gets a player of its own. */}
      <Nork__UI_Button.CloseIconButton
        onPress={close}
        backgroundColor={Theme.Palette.dark.gray5}
        style={[styles.close, { top: top + Spacing.s3 }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Theme.Palette.light.black },
  close: { position: 'absolute', left: Spacing.s4 },
});
