/*
 * Gathers the gallery's groups in one table and hands it to GalleryGroups under the title "Kit".
 * The table maps a name to a component, not to an element, so building it renders nothing. It is
 * made once when the module loads, and importing this module therefore loads the modules of the
 * groups too.
 */
import type { ComponentType } from 'react';
import { GalleryButtons } from '#/ui/gallery/GalleryButtons';
import { GalleryCalendars } from '#/ui/gallery/GalleryCalendars';
import { GalleryFoundation } from '#/ui/gallery/GalleryFoundation';
import { GalleryGestures } from '#/ui/gallery/GalleryGestures';
import { GalleryGroups } from '#/ui/gallery/GalleryGroups';
import { GalleryGuidance } from '#/ui/gallery/GalleryGuidance';
import { GalleryIcons } from '#/ui/gallery/GalleryIcons';
import { GalleryIllustrations } from '#/ui/gallery/GalleryIllustrations';
import { GalleryLists } from '#/ui/gallery/GalleryLists';
import { GalleryMaps } from '#/ui/gallery/GalleryMaps';
import { GalleryCarousels, GalleryMenus } from '#/ui/gallery/GalleryMenus';
import { GalleryOverlays } from '#/ui/gallery/GalleryOverlays';
import { GalleryPeople } from '#/ui/gallery/GalleryPeople';
import { GalleryRefresh } from '#/ui/gallery/GalleryRefresh';
import { GalleryRichText } from '#/ui/gallery/GalleryRichText';
import { GalleryRows } from '#/ui/gallery/GalleryRows';
import { GalleryStatus } from '#/ui/gallery/GalleryStatus';
import { GalleryThreads } from '#/ui/gallery/GalleryThreads';

/** Every component of the kit in every state. A new group is one line here. */
const groups: Record<string, ComponentType> = {
  Foundation: GalleryFoundation,
  Buttons: GalleryButtons,
  Rows: GalleryRows,
  Lists: GalleryLists,
  Status: GalleryStatus,
  People: GalleryPeople,
  Guidance: GalleryGuidance,
  Refresh: GalleryRefresh,
  Gestures: GalleryGestures,
  Overlays: GalleryOverlays,
  'Popover menus': GalleryMenus,
  Carousels: GalleryCarousels,
  Calendars: GalleryCalendars,
  Threads: GalleryThreads,
  'Rich text': GalleryRichText,
  Maps: GalleryMaps,
  Icons: GalleryIcons,
  Illustrations: GalleryIllustrations,
};

/**
 * Passes the same table object on each render, so its identity can't cause work further down. The
 * names are plain words, and an object keeps such keys in the order they were written; moving a
 * line in the table moves the group for code that walks it.
 */
export const KitGallery = () => <GalleryGroups title="Kit" groups={groups} />;
