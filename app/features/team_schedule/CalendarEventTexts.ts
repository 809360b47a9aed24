/*
 * Turns a calendar event into a marker and a line of text, each looked up by event type. Types
 * that the tables lack get the fallback marker and only their note.
 */
import type { CalendarEvent } from '#/graphql/Fragments';
import { t } from '#/i18n/I18n';

const markers: Record<string, string> = { CLOSED_BUSINESS: '❌', PUBLIC_HOLIDAY: '🎉' };
const titles: Record<string, 'closed_business' | 'public_holiday'> = {
  CLOSED_BUSINESS: 'closed_business',
  PUBLIC_HOLIDAY: 'public_holiday',
};

const markerOf = (eventType: string) => markers[eventType] ?? '🗒️';

/** Empty for a blank note. */
function describe({ eventType, note }: CalendarEvent): string {
  const title = titles[eventType];
  // Trimming only tests for blankness; a kept note retains its outer spaces.
  const text = note?.trim() ? note : '';
  if (!title) return text;
  return text ? `${t(title)}: ${text}` : t(title);
}

export const CalendarEventTexts = { markerOf, describe };
