/*
 * Collects the demonstrations of the form kit in one table, from a group's name to the component
 * that draws it, and hands the table to the shared gallery screen. The groups are independent of
 * each other, and none gets props from here.
 */
import type { ComponentType } from 'react';
import { GalleryAttachments } from '#/form/gallery/GalleryAttachments';
import { GalleryContainers } from '#/form/gallery/GalleryContainers';
import { GalleryFilters } from '#/form/gallery/GalleryFilters';
import { GalleryFormattedText } from '#/form/gallery/GalleryFormattedText';
import { GalleryFormRows } from '#/form/gallery/GalleryFormRows';
import { GalleryPickers } from '#/form/gallery/GalleryPickers';
import { GalleryRepeat } from '#/form/gallery/GalleryRepeat';
import { GallerySelects } from '#/form/gallery/GallerySelects';
import { GalleryTimes } from '#/form/gallery/GalleryTimes';
import { GalleryWholeForm } from '#/form/gallery/GalleryWholeForm';
import { GalleryGroups } from '#/ui/gallery/GalleryGroups';

/** Every part of the form kit in every state. A new group is one line here. */
const groups: Record<string, ComponentType> = {
  Rows: GalleryFormRows,
  Containers: GalleryContainers,
  'Dates, times, durations': GalleryTimes,
  Repeating: GalleryRepeat,
  'Formatted text': GalleryFormattedText,
  'Select fields': GallerySelects,
  Pickers: GalleryPickers,
  Filters: GalleryFilters,
  Attachments: GalleryAttachments,
  'A whole form': GalleryWholeForm,
};

/**
 * The table is made outside the component, so each render passes the same object. Its keys keep
 * the order in which they are written.
 */
export const FormGallery = () => <GalleryGroups title="Form kit" groups={groups} />;
