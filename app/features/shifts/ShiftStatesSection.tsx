import { ArrayEx } from '#/core/ArrayEx';
import { StatusIcon } from '#/features/shifts/StatusIcon';
import { Nork__UI_Filters } from '#/form/filters/Nork__UI_Filters';
import type { ShiftState } from '#/graphql/schema.generated';
import { inSentence, type PlainTextKey, t } from '#/i18n/I18n';

const labels: Partial<Record<string, PlainTextKey>> = {
  DRAFT: 'draft',
  OPENING: 'opening',
  ASSIGNED: 'awaiting_to_confirm',
  REJECTED: 'rejected',
  CONFIRMED: 'confirmed',
  READY: 'starting',
  ON_SHIFT: 'on_shift',
  ON_BREAK: 'on_break',
  LATE: 'late',
  ABSENT: 'absent',
  FINISHED: 'finished',
  PROCESSED: 'processed',
};

type Options = {
  withIcons?: boolean;
  /** States that the section doesn't offer, but that its `renderOption` names too. Any other gets the empty text. */
  alsoNamed?: readonly ShiftState[];
};

/**
 * The section of a filter in which shift states are ticked. Made once, when the screen's module loads:
 *
 *     const StatusesSection = ShiftStatesSection.make(['DRAFT', 'CONFIRMED']);
 *     <StatusesSection title={t('status')} value={states} onSelect={setStates} />
 */
function make(options: readonly ShiftState[], { withIcons = true, alsoNamed = [] }: Options = {}) {
  const Section = Nork__UI_Filters.MultiSelectSectionMake<ShiftState>({
    options,
    renderOption(state) {
      const key = labels[state];
      return key && [...options, ...alsoNamed].includes(state) ? t(key) : '';
    },
    renderIcon: withIcons ? (state) => <StatusIcon state={state} /> : undefined,
  });
  /** For a sentence: "confirmed and late", or "all" without any. */
  function describe(states: readonly ShiftState[] = []): string {
    const names = states.map(Section.renderOption).filter(Boolean).map(inSentence);
    return ArrayEx.toString(names, false, 'employeeWithCount', inSentence(t('all')));
  }
  return Object.assign(Section, { describe });
}

export const ShiftStatesSection = { make };
