/*
 * Loads the rich text editor when it is first rendered and passes the props on to it. Until the
 * module has arrived it shows a spinner, and after a failure an error with a button that runs the
 * same load again. Both come under a header with Cancel, so the person can leave without waiting
 * for the editor.
 */
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Nork__Form_Modal } from '#/form/fields/Nork__Form_Modal';
import type { RichTextEditorProps } from '#/form/rich_text/RichTextEditor';
import { t } from '#/i18n/I18n';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_ErrorScreen } from '#/ui/status/Nork__UI_ErrorScreen';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { Spacing } from '#/ui/theme/Spacing';

/**
 * The loaded module itself is kept as the state, beside the two words for not having it.
 */
type State = 'loading' | 'failed' | typeof import('#/form/rich_text/RichTextEditor');

/** In a browser the editor is a download of its own. `React.lazy` could not retry one that has failed. */
export function LazyRichTextEditor(props: RichTextEditorProps) {
  const [state, setState] = useState<State>('loading');
  const load = useCallback(async () => {
    // Brings the spinner back when this is a retry.
    setState('loading');
    try {
      setState(await import('#/form/rich_text/RichTextEditor'));
    } catch {
      setState('failed');
    }
  }, []);
  // `void` drops the promise: an effect may return nothing but a cleanup function.
  useEffect(() => void load(), [load]);

  // Both other states are strings, so an object here can only be the module.
  if (typeof state === 'object') return <state.RichTextEditor {...props} />;
  return (
    <>
      <Nork__Form_Modal.ModalHeader headerLeft={<Nork__UI_Button.CancelButton onPress={props.onClose} />} />
      {state === 'loading' ? (
        <Nork__UI_LoadingSpinner fullScreen />
      ) : (
        <Nork__UI_ErrorScreen message={t('something_went_wrong')}>
          <Nork__UI_Button.PrimaryButton text={t('retry')} onPress={load} containerStyle={styles.retry} />
        </Nork__UI_ErrorScreen>
      )}
    </>
  );
}

const styles = StyleSheet.create({ retry: { marginTop: Spacing.s8 } });
