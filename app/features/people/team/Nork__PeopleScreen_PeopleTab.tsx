/*
 * Holds the filter condition that is in force on the people tab and shares it with the parts that
 * show or change it. The grid queries by it, and the header button and the sentence above the
 * search bar reflect it. The filter sheet and the missing-info banner each replace it with a new
 * object, which renders all of them again.
 */
import { useState } from 'react';
import { Nork__PeopleScreen_PeopleTab_MissingInfoEmployees } from '#/features/people/Nork__PeopleScreen_PeopleTab_MissingInfoEmployees';
import { Nork__PeopleScreen_PeopleTab_Filter } from '#/features/people/team/filter/Nork__PeopleScreen_PeopleTab_Filter';
import { PeopleFilterHelpers, type UserState } from '#/features/people/team/filter/PeopleFilterHelpers';
import { Nork__PeopleScreen_PeopleTab_Employees } from '#/features/people/team/grid/Nork__PeopleScreen_PeopleTab_Employees';
import { Nork__PeopleScreen_PeopleTab_SearchBar } from '#/features/people/team/Nork__PeopleScreen_PeopleTab_SearchBar';
import { Nork__UI_Filters } from '#/form/filters/Nork__UI_Filters';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useHeader } from '#/navigation/api/useHeader';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { GridLayout } from '#/ui/theme/GridLayout';

export function Nork__PeopleScreen_PeopleTab({ defaultState }: { defaultState?: UserState }) {
  // `defaultState` counts on the first render only, as with any initial state. Without it the
  // spread adds nothing and the condition stays the empty one.
  const [condition, setCondition] = useState({
    ...PeopleFilterHelpers.emptyCondition,
    ...(defaultState && { userState: defaultState }),
  });
  const [isFilterOpen, setFilterOpen] = useState(false);
  const canManage = PolicyHooks.useNorkGeneralPolicy()('People_Manage');

  useHeader({
    right: (
      <>
        <Nork__UI_Filters.FilterButton
          isFiltering={PeopleFilterHelpers.isFiltering(condition)}
          onPress={() => setFilterOpen(true)}
        />
        {canManage && (
          <Nork__UI_Button.PlusButton
            onPress={() =>
              navigate('ADD_YOUR_TEAM_SCREEN', { headerBackTitle: t('workspace_screen.people') })
            }
          />
        )}
      </>
    ),
  });

  const { schedule, workingStatus, userState } = condition;
  // Undefined when nothing narrows the list, and then no heading row is rendered.
  const message = PeopleFilterHelpers.buildFilterMessage(schedule?.name ?? '', workingStatus, userState);
  // The banner needs `userState` to be unset, so pressing it also removes it. It keeps the
  // schedule and working status already chosen, so the new state narrows further instead of
  // starting over.
  return (
    <GridLayout.Grid>
      {message && PeopleFilterHelpers.renderFilterMessage(message)}
      <Nork__PeopleScreen_PeopleTab_SearchBar />
      {canManage && !userState && (
        <Nork__PeopleScreen_PeopleTab_MissingInfoEmployees
          onPress={() => setCondition({ ...condition, userState: 'MISSING_INFO' })}
        />
      )}
      <Nork__PeopleScreen_PeopleTab_Employees filterCondition={condition} />
      <Nork__PeopleScreen_PeopleTab_Filter
        isOpen={isFilterOpen}
        close={() => setFilterOpen(false)}
        filterCondition={condition}
        updateFilterCondition={setCondition}
      />
    </GridLayout.Grid>
  );
}
