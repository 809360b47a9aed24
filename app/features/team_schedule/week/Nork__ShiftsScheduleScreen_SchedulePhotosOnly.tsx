/*
 * Shows the photos as a column of large cards, with one viewer for all of them. A card and the
 * viewer meet in the active index: pressing a card sets it, and the viewer gets both the value and
 * the setter, so it can move on or close.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Nork__ShiftsScheduleScreen_SchedulePhotosViewer } from '#/features/team_schedule/photos/Nork__ShiftsScheduleScreen_SchedulePhotosViewer';
import { SchedulePhotoCard } from '#/features/team_schedule/photos/SchedulePhotoCard';
import type { SchedulePhoto } from '#/graphql/Fragments';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';

/** A week whose schedule exists only as photos. */
export function Nork__ShiftsScheduleScreen_SchedulePhotosOnly({
  schedulePhotos,
}: {
  schedulePhotos: readonly SchedulePhoto[];
}) {
  // Undefined while no photo is open. Zero is the first photo, so test for undefined and not for
  // falsiness.
  const [activeIndex, setActiveIndex] = useState<number>();
  return (
    <>
      {schedulePhotos.map(({ id, photo }, index) => (
        <SchedulePhotoCard
          key={id}
          url={photo}
          index={index}
          look="large"
          onPress={() => setActiveIndex(index)}
          style={styles.card}
        />
      ))}
      <Nork__ShiftsScheduleScreen_SchedulePhotosViewer
        schedulePhotos={schedulePhotos}
        activeIndex={activeIndex}
        setActiveIndex={setActiveIndex}
      />
    </>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: GridMetrics.marginSize, marginTop: Spacing.s4 },
});
