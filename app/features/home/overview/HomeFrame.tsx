/*
 * Lays out the frame that a home screen fills with its sections, header and footer. The navigation
 * bar and the greeting stand above the list and stay in place, while the warnings, `header` and
 * `footer` are handed to the list and scroll with it. The caller owns the data and the refresh;
 * nothing is fetched or kept here.
 */
import type { ReactNode } from 'react';
import type { HomeSection } from '#/features/home/list/HomeSections';
import { Nork__HomeScreen_ShiftsAndRequests } from '#/features/home/list/Nork__HomeScreen_ShiftsAndRequests';
import { SectionEdges } from '#/features/home/list/SectionEdges';
import { Nork__HomeScreen_NoInternetWarning } from '#/features/home/Nork__HomeScreen_NoInternetWarning';
import { Nork__HomeScreen_TopNavBar } from '#/features/home/Nork__HomeScreen_TopNavBar';
import { Nork__UI_FloatingActionButton } from '#/features/home/Nork__UI_FloatingActionButton';
import { Nork__HomeScreen_AllowNotificationBanner } from '#/features/home/overview/Nork__HomeScreen_AllowNotificationBanner';
import { Nork__HomeScreen_Greeting } from '#/features/home/overview/Nork__HomeScreen_Greeting';
import { GridLayout } from '#/ui/theme/GridLayout';

type Props = {
  sections: readonly HomeSection[];
  isFetching: boolean;
  /**
   * The list shows its pull indicator until this promise settles, so it should cover the whole
   * reload.
   */
  onRefresh: () => Promise<unknown>;
  /** Between the banners and the first section. */
  header: ReactNode;
  footer: ReactNode;
  /**
   * Shown unless the caller passes `false`.
   */
  hasActionButton?: boolean;
};

/** What both homes have around their sections. */
export function HomeFrame({
  sections,
  isFetching,
  onRefresh,
  header,
  footer,
  hasActionButton = true,
}: Props) {
  // While `isFetching` is true the list gives way to a spinner, and the warnings, `header` and
  // `footer` go with it. The action button comes last so that it is drawn over the list, whose
  // bottom padding leaves room for it.
  return (
    <GridLayout.Grid>
      <Nork__HomeScreen_TopNavBar />
      <Nork__HomeScreen_Greeting />
      <Nork__HomeScreen_ShiftsAndRequests
        sectionData={sections}
        isFetching={isFetching}
        onRefresh={onRefresh}
        ListHeaderComponent={
          <>
            <Nork__HomeScreen_NoInternetWarning />
            <Nork__HomeScreen_AllowNotificationBanner />
            {header}
          </>
        }
        ListFooterComponent={
          <>
            <SectionEdges.Band />
            {footer}
          </>
        }
      />
      {hasActionButton && <Nork__UI_FloatingActionButton />}
    </GridLayout.Grid>
  );
}
