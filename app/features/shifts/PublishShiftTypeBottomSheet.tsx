import { ChoiceSheet } from '#/features/shifts/ChoiceSheet';
import type { PublishShiftType } from '#/graphql/schema.generated';
import { t } from '#/i18n/I18n';

type Props = { isOpen: boolean; close: () => void; onChoose: (type: PublishShiftType) => void };

const bottomSheetContentHeight = 232;
const texts = 'shifts_schedule_screen.publish_shifts_type';

/** Asks how the staff is to hear of published shifts. It closes with the choice. */
function Sheet({ isOpen, close, onChoose }: Props) {
  return (
    <ChoiceSheet<PublishShiftType>
      isOpen={isOpen}
      close={close}
      contentHeight={bottomSheetContentHeight}
      headline={t(`${texts}.headline`)}
      choices={[
        { value: 'NOTIFY_AND_REQUIRE_CONFIRMATION', title: t(`${texts}.notify_and_require_confirmation`) },
        { value: 'NOTIFY_ONLY', title: t(`${texts}.notify_only`) },
        { value: 'NO_NOTIFY', title: t(`${texts}.no_notification`) },
      ]}
      onChoose={(type) => {
        // The rows can still be tapped while the sheet slides away.
        if (!isOpen) return;
        close();
        onChoose(type);
      }}
    />
  );
}

export const PublishShiftTypeBottomSheet = Object.assign(Sheet, { bottomSheetContentHeight });
