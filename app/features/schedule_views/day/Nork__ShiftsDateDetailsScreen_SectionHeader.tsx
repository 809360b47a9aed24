/*
 * Draws the header of a section in a day's details, with the text and theme colour that a table
 * gives for the section's key.
 */
import type { DateDetailsSectionKey } from '#/features/schedule_views/day/DateDetailsSections';
import { type PlainTextKey, t } from '#/i18n/I18n';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { ColorTools } from '#/ui/theme/ColorTools';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Theme, type ThemeColor } from '#/ui/theme/Theme';

/**
 * The `Record` type demands an entry for every key but the photo one, so a new section key doesn't
 * compile until it has a look.
 */
const looks: Record<Exclude<DateDetailsSectionKey, 'SCHEDULE_PHOTO'>, readonly [PlainTextKey, ThemeColor]> = {
  ON_SHIFT: ['on_shift', 'green'],
  UNAVAILABLE: ['unavailable', 'secondaryLabel'],
  DRAFT: ['draft', 'secondaryLabel'],
  FINISHED: ['finished', 'label'],
  SCHEDULED: ['scheduled', 'indigo'],
  ON_BREAK: ['on_break', 'orange'],
  REJECTED: ['rejected', 'pink'],
  LATE: ['late', 'pink'],
  ABSENT: ['absent', 'red'],
  ON_LEAVE: ['on_leave', 'secondaryLabel'],
  CONFIRMED: ['confirmed', 'indigo'],
};

export function Nork__ShiftsDateDetailsScreen_SectionHeader({ section }: { section: DateDetailsSectionKey }) {
  const palette = Theme.useColors();
  // Comes after the hook, so the hook order stays the same, and before the lookup, which has no
  // entry for photos.
  if (section === 'SCHEDULE_PHOTO') return null;
  const [text, name] = looks[section];
  // 'green', for example, is adjusted to be readable on `gray6`, the header's background, while
  // 'secondaryLabel' stays as it is.
  const own = Theme.getColor(name, palette);
  // The palette's translucent colours are made for text.
  const color = name === 'secondaryLabel' ? own : ColorTools.readableOn(own, palette.gray6);
  return (
    <GridLayout.Row height={44} style={{ alignItems: 'center', backgroundColor: palette.gray6 }}>
      <Nork__UI_Text.Footnote accessibilityRole="header" style={[NorkStyles.textUppercase, { color }]}>
        {t(text)}
      </Nork__UI_Text.Footnote>
    </GridLayout.Row>
  );
}
