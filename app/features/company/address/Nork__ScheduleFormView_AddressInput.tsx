/*
 * Joins a multiline address field, a clear button and the list of suggestions. The address itself
 * belongs to the parent, while `useAddressSearch` holds the search. Typing goes to both, whereas a
 * chosen suggestion comes back from the search with its coordinates and is passed on to the
 * parent. Focusing the field resumes a search that was closed before a place was chosen.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AddressSuggestions } from '#/features/company/address/AddressSuggestions';
import { useAddressSearch } from '#/features/company/address/useAddressSearch';
import { TextField, type TextFieldHandle } from '#/form/fields/TextField';
import { TextInput } from '#/form/fields/TextInput';
import { t } from '#/i18n/I18n';
import { keyboard } from '#/platform/keyboard';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { GridLayout } from '#/ui/theme/GridLayout';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

export type AddressInputHandle = {
  focus: () => void;
  /** Also closes the suggestions. */
  blur: () => void;
};

type Props = {
  address: string;
  onChangeAddress: (address: string) => void;
  /** With those of a chosen suggestion, and without any when the field is cleared. Typing leaves them alone. */
  onChangeCoordinate: (coordinate: [latitude: number | undefined, longitude: number | undefined]) => void;
  loading?: boolean;
  autoFocus?: boolean;
  error?: string;
  ref?: Ref<AddressInputHandle>;
};

/**
 * Also part of the field's right padding, so that the text doesn't run under the button.
 */
const clearButtonSize = 18;

/** A street address with autocomplete. */
export function Nork__ScheduleFormView_AddressInput({
  address,
  onChangeAddress,
  onChangeCoordinate,
  loading = false,
  autoFocus = false,
  error,
  ref,
}: Props) {
  const { gray4 } = Theme.useColors();
  const field = useRef<TextFieldHandle>(null);
  // Called once the chosen place has been located. By then the search is closed and its text
  // forgotten, so focusing the field again doesn't bring the old suggestions back.
  const { state, search, resume, choose, close } = useAddressSearch((description, latitude, longitude) => {
    onChangeAddress(description);
    onChangeCoordinate([latitude, longitude]);
    field.current?.blur();
  });
  useImperativeHandle(ref, () => ({
    focus: () => field.current?.focus(),
    // Closing also drops a waiting request and ignores an answer that is still under way, so
    // neither can open the list again after the field was left.
    blur() {
      close();
      field.current?.blur();
    },
  }));

  // The button stays visible while the form is saving, hence the check. The search is emptied
  // before the keyboard opens: if the field gains focus, `resume` would otherwise search for the
  // old text again.
  function clear() {
    if (loading) return;
    search('');
    onChangeAddress('');
    onChangeCoordinate([undefined, undefined]);
    keyboard.openFor(field.current);
  }

  return (
    <View>
      <GridLayout.Row>
        <TextField
          ref={field}
          multiline
          scrollEnabled={false}
          autoCorrect={false}
          autoFocus={autoFocus}
          editable={!loading}
          placeholder={t('new_job_site_screen.address_placeholder')}
          value={address}
          onFocus={resume}
          onChangeText={(text) => {
            // The parent gets each keystroke at once, but the search only asks after 1500 ms
            // without another one.
            onChangeAddress(text);
            search(text);
          }}
          style={styles.field}
        />
      </GridLayout.Row>
      {address !== '' && (
        <View style={styles.clear}>
          <Nork__UI_Button.RoundButton
            size={clearButtonSize}
            accessibilityLabel={t('clear')}
            onPress={clear}
            style={{ backgroundColor: gray4 }}
          >
            <Nork__UI_Icon.XIcon width={7} height={7} fill="lightText" stroke="none" />
          </Nork__UI_Button.RoundButton>
        </View>
      )}
      <AddressSuggestions search={state} onChoose={choose} />
      {error !== undefined && <GridLayout.Row>{TextInput.renderError(error)}</GridLayout.Row>}
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    minHeight: 88,
    marginTop: Spacing.s3,
    paddingTop: Spacing.s2,
    paddingRight: clearButtonSize + Spacing.s3,
  },
  clear: { position: 'absolute', top: Spacing.s6, right: GridMetrics.marginSize },
});
