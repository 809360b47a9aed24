/*
 * Loads shift requests for the given variables and shows them as a list, with a picture and texts
 * when there are none. The screens differ only in the variables, the component for a row and the
 * prefix of the texts. The states in the filter are applied once more to what the cache holds, so
 * a row leaves the list as soon as its state no longer fits.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { ShiftRequestsNorkQuery } from '#/features/shift_requests/ShiftRequestsListQuery';
import type { ShiftRequestsQueryVariables } from '#/features/shift_requests/ShiftRequestsListQuery.generated';
import type { FullShiftRequest } from '#/graphql/fragments/shifts.generated';
import { t } from '#/i18n/I18n';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { List } from '#/ui/lists/List';
import { EmptyState } from '#/ui/status/EmptyState';
import { Spacing } from '#/ui/theme/Spacing';

type Props = {
  variables: ShiftRequestsQueryVariables;
  /**
   * Gets the request and nothing else; whatever else a row should know has to be fixed in the
   * component passed.
   */
  Item: ComponentType<{ shiftRequest: FullShiftRequest }>;
  /**
   * Also the prefix of the translation keys, so each value needs an `empty.headline` and an
   * `empty.body`.
   */
  texts: 'shift_requests_screen' | 'my_shift_requests_screen';
};

export function RequestList({ variables, Item, texts }: Props) {
  const query = ShiftRequestsNorkQuery.use(variables);
  // Undefined if the variables don't limit the states, and then every loaded item is shown.
  const states = variables.filter?.shiftRequestStates;
  return (
    <List
      query={query}
      // A request can also be decided elsewhere, and come back changed with another query.
      items={states ? query.items.filter(({ state }) => states.some((one) => one === state)) : query.items}
      renderItem={(shiftRequest) => <Item shiftRequest={shiftRequest} />}
      separator={<View style={styles.gap} />}
      contentContainerStyle={styles.content}
      initialNumToRender={5}
      empty={
        <EmptyState
          picture={
            <Nork__UI_Icon.ArrowLeftArrowRightIcon
              width={60}
              height={60}
              fill="tertiaryLabel"
              stroke="none"
            />
          }
          headline={t(`${texts}.empty.headline`)}
          body={t(`${texts}.empty.body`)}
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  gap: { height: Spacing.s5 },
  content: { paddingTop: Spacing.s4, paddingBottom: Spacing.s6 },
});
