/*
 * Draws one availability entry as a row that can open its details, and adds swipe to delete where
 * the policy allows it. A single entry is destroyed after the swipe row's own confirmation, while
 * a recurring one opens a sheet that asks for the scope first. Both paths end in the same destroy
 * function, which also gets a callback to put the row back if the entry is kept.
 */
import { memo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { TimeFormatHooks } from '#/core/time/TimeFormatHooks';
import { AvailabilityHooks } from '#/features/availability/AvailabilityHooks';
import { AvailabilityType } from '#/features/availability/AvailabilityType';
import { buildAvailabilityDescription } from '#/features/availability/list/buildAvailabilityDescription';
import { Nork__UI_RecurrenceActionBottomSheet } from '#/features/shifts/Nork__UI_RecurrenceActionBottomSheet';
import type { Availability } from '#/graphql/fragments/availability.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_SwipeableDeleteRow } from '#/ui/lists/Nork__UI_SwipeableDeleteRow';
import type { SwipeableRowHandle } from '#/ui/lists/Nork__UI_SwipeableRow';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

type Props = { item: Availability };

/**
 * MonthList computes its scroll positions from this number, and the swipe row gets it as its
 * height, so rows must not grow with their content.
 */
export const availabilityRowHeight = 64;

function Row({ item }: Props) {
  const formatHourMin = TimeFormatHooks.useFormatHourMin();
  const can = PolicyHooks.useNorkAvailabilityPolicy(item);
  // An unknown type shows neither title nor circle, but its label and colour still go to the
  // details route.
  const { label, isKnown, color: colorName } = AvailabilityType.lookOf(item.type);
  const color = Theme.useColor(colorName);
  // A missing or blank note drops out together with its separator: '09:00 - 17:00' alone, or
  // '09:00 - 17:00 - Evenings' with a note.
  const subTitle = [buildAvailabilityDescription(item, formatHourMin), item.note?.trim()]
    .filter(Boolean)
    .join(' - ');
  const open = () => navigate('AVAILABILITY_DETAILS_SCREEN', { id: item.id, title: label, color });
  return (
    <Nork__UI_TableView.NavigationRow
      title={isKnown ? label : ''}
      content={{ subTitle }}
      imageView={
        isKnown && (
          <View style={styles.circle}>
            <AvailabilityType.Circle size={24} color={color} />
          </View>
        )
      }
      onPress={can('show') ? open : undefined}
    />
  );
}

function DeletableRow({ item }: Props) {
  const backgroundColor = Theme.useColor('systemBackground');
  const [destroy, destroying] = AvailabilityHooks.useDestroyAvailability(item.id);
  const [isSheetOpen, setSheetOpen] = useState(false);
  const row = useRef<SwipeableRowHandle>(null);
  const closeRow = () => row.current?.close();
  return (
    <>
      <Nork__UI_SwipeableDeleteRow
        ref={row}
        height={availabilityRowHeight}
        loading={destroying}
        confirmationMessage={t('my_availability_screen.delete_confirmation')}
        onConfirm={(bringBack) => destroy({ onKept: bringBack })}
        onSwipeableRightOpen={item.recurrence ? () => setSheetOpen(true) : undefined}
        renderBody={(style) => (
          <Animated.View style={[style, { backgroundColor }]}>
            <Row item={item} />
          </Animated.View>
        )}
      />
      {item.recurrence && (
        <Nork__UI_RecurrenceActionBottomSheet
          action="delete"
          isOpen={isSheetOpen}
          recordI18n="my_availability_screen.preference"
          performAction={(scope) => {
            setSheetOpen(false);
            // A recurring entry passes its scope, and closeRow takes the part that bringBack has
            // for a single one.
            destroy({ scope, onKept: closeRow });
          }}
          onCancel={() => {
            setSheetOpen(false);
            // The row stays open on its spinner.
            if (!destroying) closeRow();
          }}
        />
      )}
    </>
  );
}

export const Nork__MyAvailabilityScreen_Item = memo(function Item({ item }: Props) {
  const can = PolicyHooks.useNorkAvailabilityPolicy(item);
  // Two components rather than a flag, so the delete hook and the sheet's state exist only for
  // rows that may be deleted. A change of the policy's answer mounts the row anew.
  return can('destroy') ? <DeletableRow item={item} /> : <Row item={item} />;
});

const styles = StyleSheet.create({ circle: { marginRight: Spacing.s3 } });
