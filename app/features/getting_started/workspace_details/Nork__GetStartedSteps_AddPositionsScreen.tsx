/*
 * Lets the owner choose the workspace's positions as pills and sends the whole choice before the
 * address step opens. The screen fetches the stored groups and seeds a form with them. Beside the
 * form's selection, a separate list remembers which positions have been offered, so a deselected
 * one stays on screen. For display the two lists are merged, with recommended positions matched by
 * name to their saved versions and repeats dropped.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AnalyticEvents } from '#/core/AnalyticEvents';
import { Analytics } from '#/core/Analytics';
import { Pill } from '#/features/getting_started/steps/Pill';
import { StepPage } from '#/features/getting_started/steps/StepPage';
import { useStep } from '#/features/getting_started/steps/useStep';
import { useUpdateWorkspaceGroups } from '#/features/getting_started/workspace_details/UpdateWorkspaceGroups';
import { Form } from '#/form/engine/Form';
import { useEditForm } from '#/form/engine/useEditForm';
import { TextInput } from '#/form/fields/TextInput';
import { Nork__Form_GroupsSelect } from '#/form/pickers/Nork__Form_GroupsSelect';
import { Selectable } from '#/form/pickers/Selectable';
import type { Group } from '#/graphql/fragments/groups.generated';
import { GroupsNorkQuery } from '#/graphql/SharedOperations';
import { t } from '#/i18n/I18n';
import { QueryView } from '#/ui/status/QueryView';
import { Spacing } from '#/ui/theme/Spacing';

const texts = 'get_started_steps_screen.add_positions_screen';

/**
 * At least one position is required. An empty choice fails here and its error appears under the
 * pills.
 */
const PositionsForm = Form.Make<{ selectedGroups: readonly Group[] }>()({
  selectedGroups: ({ selectedGroups }) => Form.Validation.Array.nonEmpty(selectedGroups, t('position')),
});

/**
 * Compares ids, not objects, because the same group can arrive as different objects from the query
 * and from the picker.
 */
const holds = (groups: readonly Group[], { id }: Group) => groups.some((group) => group.id === id);

/** The server archives every position that isn't sent, so an old or missing list must never be offered. */
const storedPositions = { filter: { seed: false } };

/** A recommended position has another id once it is the workspace's own. */
const asSaved = (groups: readonly Group[], saved: readonly Group[]) =>
  groups.map((group) => saved.find(({ name }) => name === group.name) ?? group);

/**
 * Keeps the first group with a given id and drops later ones, so the order on screen holds and
 * each pill has its own key.
 */
const withoutRepeats = (groups: readonly Group[]) =>
  groups.filter((group, index) => !holds(groups.slice(0, index), group));

function Content({ workspaceGroups }: { workspaceGroups: readonly Group[] }) {
  const step = useStep();
  const [updateGroups] = useUpdateWorkspaceGroups();
  // Takes the workspace's groups on mounting only, and afterwards just grows. It may hold repeats,
  // because they are removed when shown.
  const [offered, setOffered] = useState(workspaceGroups);
  const form = useEditForm(PositionsForm, workspaceGroups, {
    toInput: (selectedGroups) => ({ selectedGroups }),
    lists: { selectedGroups: ({ name }) => name },
    staysOpen: true,
    // Reads with the same filter as the screen's own query, so both work on the same list of
    // positions.
    readNewest: (read) =>
      read(GroupsNorkQuery.Query, storedPositions, ({ groups }) => groups?.workspaceGroups),
    // The first argument is ignored in favour of the full input: the request must name every
    // position to keep, since those left out are archived.
    save: (_, close, { input }) =>
      updateGroups({
        variables: { input: { groupIds: input.selectedGroups.map(({ id }) => id) } },
        onCompleted() {
          // The next step opens only after the server has accepted the list; a failed update
          // leaves the owner here with the choice intact.
          close(() => step.open('ADD_ADDRESS_SCREEN'));
          Analytics.logEvent(AnalyticEvents.finishGetStartedStep_AddPosition);
        },
      }),
  });
  const { selectedGroups } = form.input;
  // Say Cook (r1) and Waiter (r2) are offered, and Cook is selected under its saved id 7. Matching
  // by name gives Cook 7, Waiter r2, Cook 7, and dropping repeats leaves Cook 7 and Waiter r2.
  // Without the matching, Cook would appear twice, once unselected.
  const shown = withoutRepeats(asSaved([...offered, ...selectedGroups], selectedGroups));
  const error = Form.getError(form.selectedGroupsResult);

  return (
    <StepPage
      title={t(`${texts}.title`)}
      subtitle={t(`${texts}.subtitle`)}
      button={{ text: t('next'), loading: form.submitting, onPress: form.submit }}
    >
      <Pill.Rows centered>
        {shown.map((group) => (
          <Pill
            key={group.id}
            label={group.name}
            selected={holds(selectedGroups, group)}
            onPress={() => form.updateSelectedGroups(Selectable.toggle(selectedGroups, group))}
          />
        ))}
        <Nork__Form_GroupsSelect
          value={selectedGroups}
          disabled={form.submitting}
          onSelect={(picked) => {
            // Picked groups join the offered ones, so they keep their pill if the owner deselects
            // them later.
            setOffered((before) => [...before, ...picked]);
            // The picker returns the complete selection, so it replaces the former one instead of
            // being added to it.
            form.updateSelectedGroups(picked);
          }}
          display={(open) => <Pill actionButton label={t(`${texts}.add_another_position`)} onPress={open} />}
        />
      </Pill.Rows>
      {error !== undefined && TextInput.renderError(error, styles.error)}
      <StepPage.Note text={t(`${texts}.note`)} />
    </StepPage>
  );
}

export function Nork__GetStartedSteps_AddPositionsScreen() {
  // Asks the network rather than the cache, because a position missing from an outdated list would
  // be archived on saving.
  const query = GroupsNorkQuery.use(storedPositions, { fetchPolicy: 'network-only' });
  return (
    <QueryView query={query}>
      {({ workspaceGroups }) => <Content workspaceGroups={workspaceGroups ?? []} />}
    </QueryView>
  );
}

const styles = StyleSheet.create({ error: { marginTop: Spacing.s2, textAlign: 'center' } });
