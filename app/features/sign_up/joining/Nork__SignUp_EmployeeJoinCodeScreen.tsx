/*
 * Takes the join code that a newcomer was given and has the server verify it. A good code leads to
 * the account form, or first to a choice among members if the server names some that the newcomer
 * may be. A refused code stays on the screen, with a text under the field and a shake of the box.
 * useVerifyCode holds the form, the request and the verdict, and useShake gives it the movement to
 * start on a refusal.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { VerifyJoinCodeNorkMutation } from '#/features/sign_up/joining/JoiningOperations';
import { SignUpPage } from '#/features/sign_up/SignUpPage';
import { Form } from '#/form/engine/Form';
import { TextField } from '#/form/fields/TextField';
import { useEndOverKeyboard } from '#/hooks/useEndOverKeyboard';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { BigTitle, Footnote, Title3 } = Nork__UI_Text;

/**
 * Blanks alone count as empty, so they do not pass as a code.
 */
const JoinForm = Form.Make<{ code: string }>()({
  // A code that was copied may have a blank beside it.
  code: ({ code }) => Form.Validation.String.nonEmpty(code.trim()),
});

/**
 * Returns the style for the box and the function that starts the movement. The style has to sit on
 * an Animated view to follow the shared value.
 */
function useShake() {
  const offset = useSharedValue(0);
  const style = useAnimatedStyle(() => ({ transform: [{ translateX: offset.value }] }));
  function shake() {
    // The box goes to -30, 30, -30, 30 and back to 0, in 50 + 3 × 30 + 50 = 190 ms. The last step
    // must be 0, or the box would stay beside its place. Assigning a new sequence replaces a
    // running one, so a second refusal starts the shake afresh.
    offset.value = withSequence(
      withTiming(-30, { duration: 50 }),
      ...[30, -30, 30].map((to) => withTiming(to, { duration: 30, easing: Easing.bounce })),
      withTiming(0, { duration: 50 }),
    );
  }
  return [style, shake] as const;
}

/**
 * onRefused is called when the server answers with errors, after the code has been marked as
 * invalid.
 */
function useVerifyCode(onRefused: () => void) {
  const { isFocused } = useNavigation();
  const [verify, loading] = VerifyJoinCodeNorkMutation.use();
  // Only the server's own word: without a connection nothing is known about the code.
  const [isInvalid, setInvalid] = useState(false);
  const form = JoinForm.useForm({ code: '' }, ({ code }, { notifyOnSuccess }) =>
    verify({
      variables: { input: { code } },
      onCompleted(result) {
        // An answer without errors may still have no result. It counts as an invalid code too, but
        // without the shake.
        if (!result) return setInvalid(true);
        notifyOnSuccess();
        // Whoever has gone elsewhere meanwhile stays there.
        if (!isFocused()) return;
        const { workspaceId, workspaceName, users } = result;
        // The code travels on with the workspace, because the join request at the end has to send
        // both.
        const context = { workspaceId, workspaceName, joinCode: code };
        // With no members to choose from, the selection is skipped. With one or more it comes
        // first, and hands the same context on to the account form.
        if (users.length === 0) navigate('SIGN_UP_EMPLOYEE_NEW_ACCOUNT_SCREEN', context);
        else navigate('SIGN_UP_EMPLOYEE_SELECT_MISSING_INFO_USER_SCREEN', { ...context, users });
      },
      showErrors: false,
      // showErrors is off because the text under the field already tells of the refusal.
      onError() {
        setInvalid(true);
        onRefused();
      },
    }),
  );
  // Takes back the last verdict first, so that an old refusal does not stand beside a new try. The
  // button and the keyboard's go key both come through here.
  function submit() {
    setInvalid(false);
    form.submit();
  }
  // Either flag keeps the button busy, while the field is locked by form.submitting alone.
  return { form, submit, isInvalid, loading: loading || form.submitting };
}

/**
 * Typing does not clear isInvalid, so the refusal stays readable while the code is being
 * corrected. The link for those who have already joined pushes the sign-in screen on top. This
 * screen then loses the focus, and a late answer no longer navigates.
 */
export function Nork__SignUp_EmployeeJoinCodeScreen() {
  const { gray6 } = Theme.useColors();
  const scrollView = useEndOverKeyboard();
  const [shaking, shake] = useShake();
  const { form, submit, isInvalid, loading } = useVerifyCode(shake);
  return (
    <SignUpPage.Content ref={scrollView} hasInputs>
      <View style={styles.column}>
        <Nork__UI_Icon.PersonCheckmarkIcon width={90} height={76} fill="label" stroke="none" />
        <BigTitle accessibilityRole="header" style={NorkStyles.textCenter}>
          {t('sign_up_employee_join_screen.title')}
        </BigTitle>
        <Title3 color="secondaryLabel" style={NorkStyles.textCenter}>
          {t('sign_up_employee_join_screen.subtitle')}
        </Title3>
        <Animated.View style={[styles.box, { backgroundColor: gray6 }, shaking]}>
          <TextField
            value={form.input.code}
            onChangeText={form.updateCode}
            onBlur={form.blurCode}
            editable={!form.submitting}
            placeholder={t('sign_up_employee_join_screen.enter_code')}
            accessibilityLabel={t('sign_up_employee_join_screen.enter_code')}
            keyboardType="numeric"
            returnKeyType="go"
            onSubmitEditing={submit}
            style={[Nork__UI_Text.Internal.Styles.title1, NorkStyles.textCenter, styles.field]}
          />
        </Animated.View>
        {isInvalid && (
          <Footnote color="pink" accessibilityLiveRegion="polite">
            {t('sign_up_employee_join_screen.invalid_code')}
          </Footnote>
        )}
      </View>
      <SignUpPage.Button
        text={t('sign_up_employee_join_screen.request')}
        loading={loading}
        onPress={submit}
      />
      <View style={styles.invited}>
        <Footnote color="secondaryLabel" style={NorkStyles.textCenter}>
          {t('sign_up_employee_join_screen.already_joined.first')}
        </Footnote>
        <Nork__UI_Button.TextButton onPress={() => navigate.push('SIGN_IN_SCREEN')}>
          <Footnote color="indigo" style={NorkStyles.textBold}>
            {t('sign_up_employee_join_screen.already_joined.second')}.
          </Footnote>
        </Nork__UI_Button.TextButton>
      </View>
    </SignUpPage.Content>
  );
}

const paddingHorizontal = GridMetrics.marginSize;

/**
 * The wrap lets the sign-in link drop to a line of its own where a translation is too long to fit
 * beside it.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: Spacing.s3, paddingHorizontal, paddingTop: Spacing.s4 },
  box: { alignSelf: 'stretch', borderRadius: 8, marginTop: Spacing.s4 },
  field: { height: 64 },
  invited: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    ...NorkStyles.center,
    paddingHorizontal,
    marginTop: Spacing.s5,
  },
});
