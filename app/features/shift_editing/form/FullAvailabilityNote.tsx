import { Fragment, useRef } from 'react';
import type { ShiftFormHandle } from '#/features/shift_editing/form/ShiftForm';
import { ShiftNote } from '#/features/shift_editing/form/ShiftNote';
import {
  type AvailabilityNote,
  useEmployeeUnavailableNotes,
} from '#/features/shift_editing/useEmployeeUnavailableNotes';
import type { User } from '#/graphql/fragments/users.generated';
import { t } from '#/i18n/I18n';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';

const colors = { warning: 'orange', danger: 'red', success: 'green' } as const;

const buildAvailabilityNote = ({ kind, text }: AvailabilityNote) => (
  <Nork__UI_Text.Footnote color={colors[kind]}>{text}</Nork__UI_Text.Footnote>
);

/** "A", "A and B", "A, B, and C". */
function separatorBefore(index: number, count: number): string {
  if (index === 0) return ' ';
  return `${count > 2 ? ',' : ''} ${index === count - 1 ? `${t('and')} ` : ''}`;
}

type Props = { employee?: User; form: ShiftFormHandle };

/** One sentence on the person's leave, availability and other shifts in the form's hours. */
export function FullAvailabilityNote({ employee, form }: Props) {
  const { startTime, endTime, timezone, shiftId } = form.input;
  const latest = useEmployeeUnavailableNotes(employee, startTime, endTime, timezone, shiftId);
  // The shift that is being saved would turn up as a clash while the screen closes.
  const shown = useRef(latest);
  if (!form.submitting) shown.current = latest;
  const notes = shown.current;
  if (!employee || notes.length === 0) return null;
  return (
    <ShiftNote
      note={
        <>
          {employee.name}
          {notes.map((note, index) => (
            <Fragment key={note.text}>
              {separatorBefore(index, notes.length)}
              {buildAvailabilityNote(note)}
            </Fragment>
          ))}
          {t('new_shift_screen.availability_note.full_note')}
        </>
      }
    />
  );
}
