/*
 * Renders the same `Tab` for both kinds and tells each whether it is the selected one. The
 * selection is local state, which the tab view, `showAll` and the route's `tabIndex` all change.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { type ComponentType, useEffect, useState } from 'react';
import { t } from '#/i18n/I18n';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { TabViewBinding } from '#/ui/controls/TabViewBinding';
import { Theme } from '#/ui/theme/Theme';

export type ApprovalTab = {
  kind: 'pending' | 'all';
  isActive: boolean;
  /** Turns to the All tab. */
  showAll: () => void;
};

/**
 * The order matters: `showAll` and the route count on 0 being pending and 1 being all.
 */
const kinds = ['pending', 'all'] as const;

/** Pending and All, both mounted from the start. The route's `tabIndex` selects one, once. */
export function ApprovalTabs({ Tab }: { Tab: ComponentType<ApprovalTab> }) {
  const { tabIndex } = useRouteParams<'TIMESHEETS_SCREEN' | 'LEAVES_SCREEN'>();
  const { setParams } = useNavigation<{ setParams: (params: { tabIndex: undefined }) => void }>();
  const isFocused = useIsFocused();
  const { systemBackground } = Theme.useColors();
  const [index, setIndex] = useState(tabIndex ?? 0);

  // Waits for focus, then clears the parameter. Left in place, it would pull the user back to that
  // tab whenever the screen regained focus, whatever they had chosen since.
  useEffect(() => {
    if (!isFocused || tabIndex === undefined) return;
    setIndex(tabIndex);
    setParams({ tabIndex: undefined });
  }, [isFocused, tabIndex, setParams]);

  const routes = kinds.map((key) => ({ key, title: t(key) }));
  return (
    <TabViewBinding.NorkTabView
      routes={routes}
      navigationState={{ index, routes }}
      onTabIndexChange={setIndex}
      style={{ backgroundColor: systemBackground }}
      renderScene={({ route }) => (
        <Tab
          kind={route.key === 'pending' ? 'pending' : 'all'}
          isActive={route.key === kinds[index]}
          showAll={() => setIndex(1)}
        />
      )}
    />
  );
}
