/*
 * Shows a card that suggests sharing the join code, and remembers in the app store how often and
 * when it was last dismissed. Whether it is visible is worked out from that stored pair on each
 * render, with no local state, so dismissing it in one place hides it wherever else it is mounted.
 * Both buttons and the back action end in `close`, which records the showing.
 */
import { isSameDay } from 'date-fns';
import { StyleSheet, View } from 'react-native';
import { AppAction } from '#/core/store/AppAction';
import type { AppStoreState } from '#/core/store/AppReducer';
import { AppStore } from '#/core/store/AppStore';
import { ClockHooks } from '#/core/time/ClockHooks';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_InfoModal } from '#/ui/overlays/Nork__UI_InfoModal';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Theme } from '#/ui/theme/Theme';

const { Body, Headline } = Nork__UI_Text;
const card = Nork__UI_InfoModal.styles;

const mostShowings = 3;

const joinCodeWalkthroughSelector = (state: AppStoreState) => state.walkthrough.joinCodeWalkthrough;

/** Suggests sharing the join code: at most once a day and three times in all, wherever it is mounted. */
function Notice({ title, body }: { title: string; body: string }) {
  const palette = Theme.useColors();
  const dispatch = AppStore.useDispatch();
  // A pair of the number of showings and the ISO time of the last one, which is empty until the
  // first is recorded.
  const [shownCount, lastShownAt] = AppStore.useSelector(joinCodeWalkthroughSelector);
  const today = ClockHooks.useToday();
  // Midnight may have passed since `today` was read.
  const wasShownToday = !!lastShownAt && [today, new Date()].some((day) => isSameDay(lastShownAt, day));
  // With two showings and the last one yesterday, 2 < 3 lets it appear; closing it stores 3, and
  // from then on it stays hidden.
  const isShown = shownCount < mostShowings && !wasShownToday;

  function close() {
    // A call that comes once the card is hidden must not use up another showing.
    if (!isShown) return;
    // This is also what hides the card: the new time is today's, so `wasShownToday` becomes true.
    // A showing counts when it is closed and not when it appears.
    dispatch(AppAction.Walkthrough.SetJoinCodeWalkthrough([shownCount + 1, new Date().toISOString()]));
  }
  function share() {
    // Recorded before leaving, so the card is not still open when the person comes back.
    close();
    navigate('SHARE_JOIN_CODE_SCREEN');
  }

  return (
    <Nork__UI_InfoModal.Card isShown={isShown} onBack={close} title={title}>
      <Body color="secondaryLabel" style={[card.body, NorkStyles.textCenter]}>
        {body}
      </Body>
      <View style={[NorkStyles.row, NorkStyles.spread]}>
        <Nork__UI_Button.RectButton
          containerStyle={[card.cancelButtonContainer, styles.cancel]}
          style={[card.cancelButton(palette), styles.cancelText]}
          onPress={close}
        >
          <Headline color="indigo">{t('cancel')}</Headline>
        </Nork__UI_Button.RectButton>
        <Nork__UI_Button.RectButton
          containerStyle={[card.cancelButtonContainer, styles.share]}
          style={card.button(palette)}
          onPress={share}
        >
          <Headline color="white">{t('people_screen.people_tab.missing_info_modal.share_now')}</Headline>
        </Nork__UI_Button.RectButton>
      </View>
    </Nork__UI_InfoModal.Card>
  );
}

const styles = StyleSheet.create({
  cancel: { minWidth: '33%', marginRight: '2%' },
  cancelText: { paddingHorizontal: 10 },
  share: { flex: 1 },
});

/**
 * The selector travels with the component, so other code can read the same stored pair.
 */
export const JoinCodeModal = Object.assign(Notice, { joinCodeWalkthroughSelector });
