/*
 * Lays out schedule photos as a horizontal strip and holds the index of the one that is enlarged.
 * Pressing a thumbnail sets the index, which opens the viewer below, and the viewer changes it
 * through the same setter. Thumbnails and viewer must get the same array in the same order, as the
 * index is all that links them.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScheduleGridMetrics } from '#/features/team_schedule/grid/ScheduleGridMetrics';
import { Nork__ShiftsScheduleScreen_SchedulePhotosViewer } from '#/features/team_schedule/photos/Nork__ShiftsScheduleScreen_SchedulePhotosViewer';
import { SchedulePhotoCard } from '#/features/team_schedule/photos/SchedulePhotoCard';
import type { SchedulePhoto } from '#/graphql/fragments/shifts.generated';
import { InnerScrollView } from '#/ui/lists/InnerScrollView';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/** A strip of thumbnails, each of which opens the viewer. */
export function PhotoSchedule({ schedulePhotos }: { schedulePhotos: readonly SchedulePhoto[] }) {
  const { systemGroupedBackground } = Theme.useColors();
  // Undefined means that no photo is enlarged. Index 0 is a real photo, so a check for truthiness
  // would confuse the first photo with none.
  const [activeIndex, setActiveIndex] = useState<number>();
  // Comes after the hooks, whose number may not change between renders. With no photos the strip
  // takes up no room, padding included, and the viewer is not rendered either.
  if (schedulePhotos.length === 0) return null;
  return (
    <View style={{ backgroundColor: systemGroupedBackground }}>
      <InnerScrollView
        horizontal
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {schedulePhotos.map(({ id, photo }, index) => (
          <SchedulePhotoCard
            key={id}
            url={photo}
            index={index}
            look="thumbnail"
            onPress={() => setActiveIndex(index)}
          />
        ))}
      </InnerScrollView>
      <Nork__ShiftsScheduleScreen_SchedulePhotosViewer
        schedulePhotos={schedulePhotos}
        activeIndex={activeIndex}
        setActiveIndex={setActiveIndex}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    gap: Spacing.s2,
    paddingHorizontal: GridMetrics.paddingSize,
    paddingVertical: ScheduleGridMetrics.schedulePhotosVerticalPadding,
  },
});
