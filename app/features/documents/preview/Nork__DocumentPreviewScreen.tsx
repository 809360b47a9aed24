/*
 * Shows a document's file with the reader's own acknowledgement at the foot. The document is
 * fetched from the network for its address, and its content then renders the preview and the
 * bottom action side by side, so acknowledging doesn't depend on the file having loaded. A retry
 * fetches the document again and replaces the preview.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { DeviceHooks } from '#/core/DeviceHooks';
import { TimeFormatHooks } from '#/core/time/TimeFormatHooks';
import { BottomAction } from '#/features/documents/BottomAction';
import { DocumentNorkQuery } from '#/features/documents/DocumentOperations';
import { FilePreview } from '#/features/documents/preview/FilePreview';
import { useDocumentAcknowledgement } from '#/features/documents/useDocumentAcknowledgement';
import { AcknowledgementTally } from '#/features/message_boards/acknowledgements/AcknowledgementTally';
import type { FullDocument } from '#/graphql/fragments/documents.generated';
import { t } from '#/i18n/I18n';
import { useHeader } from '#/navigation/api/useHeader';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { Nork__UI_ErrorScreen } from '#/ui/status/Nork__UI_ErrorScreen';
import { QueryView } from '#/ui/status/QueryView';
import { NorkStyles } from '#/ui/theme/NorkStyles';

function BottomActionButton({ document }: { document: FullDocument }) {
  // Only the reader's own entry counts here. The hooks below stand before the first return, since
  // React needs them called in the same order on each render.
  const own = AcknowledgementTally.own(document, CurrentUserHooks.useCurrentUser().id);
  const { onAcknowledge, acknowledging, onUndo, undoing } = useDocumentAcknowledgement(document.id);
  const confirm = DeviceHooks.useConfirmation();
  const dateAndTime = TimeFormatHooks.useDateAndTime();

  // Someone without an entry of their own has nothing to acknowledge, so the foot stays empty.
  if (!own) return null;
  // The date decides which of the two shows: without one the button, with one the bar that tells
  // the date and offers to undo it.
  if (!own.acknowledgedAt) {
    const text = t('document_preview_screen.acknowledge_button');
    return <BottomAction.Pill text={text} loading={acknowledging} onPress={onAcknowledge} />;
  }
  return (
    <BottomAction.Done
      text={t('document_preview_screen.acknowledged', dateAndTime(own.acknowledgedAt))}
      undoing={undoing}
      onUndo={() =>
        confirm({
          message: t('document_preview_screen.mark_as_unacknowledged_confirmation'),
          onConfirm: onUndo,
        })
      }
    />
  );
}

function DocumentContent({ document, refetch }: { document: FullDocument; refetch: () => Promise<void> }) {
  // Serves as the preview's key. `FilePreview` holds on to its first address, so a new address
  // reaches it only by a new mount. The number goes up after the refetch: from 0 to 1, the preview
  // starts over with the address just fetched. Raised earlier, it would keep the old one.
  const [attempt, setAttempt] = useState(0);
  // Only the first attachment is shown.
  const uri = document.documentAttachments[0]?.attachment ?? '';
  // The address may have expired.
  const retry = () => refetch().then(() => setAttempt((before) => before + 1));
  return (
    <View style={NorkStyles.flex}>
      {/^https?:\/\//i.test(uri) ? (
        <FilePreview key={attempt} uri={uri} title={document.name} onRetry={retry} />
      ) : (
        <Nork__UI_ErrorScreen errorType="cannot_load" message="" />
      )}
      <BottomActionButton document={document} />
    </View>
  );
}

/** Opens from links and notifications. */
export function Nork__DocumentPreviewScreen() {
  const { documentId = '' } = useRouteParams<'DOCUMENT_PREVIEW_SCREEN'>();
  // A cached address may be signed for a time that is over.
  const query = DocumentNorkQuery.use({ id: documentId }, { fetchPolicy: 'network-only' });
  useHeader({ title: query.item?.name ?? '' });
  return (
    <QueryView query={query}>
      {(document) => <DocumentContent document={document} refetch={query.refetch} />}
    </QueryView>
  );
}
