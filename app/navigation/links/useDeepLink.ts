import { useEffect } from 'react';
import { NavigationService } from '#/navigation/api/NavigationService';
import { Routes } from '#/navigation/api/Routes';
import { openPath, type PathTable } from '#/navigation/links/openPath';
import { links } from '#/platform/links';

const { navigate, navigate1 } = NavigationService;

const paths: PathTable = [
  ['shifts/:id', (id) => navigate(Routes.shiftDetailsScreen, { id })],
  ['apps/shifts/open_shift', () => navigate1(Routes.openShiftsScreen)],
  ['leaves/:id', (id) => navigate(Routes.leaveDetailsScreen, { id })],
];

/** Opens what the system's "norvik://" links name, while the caller shows. */
export function useDeepLink(): void {
  useEffect(
    () =>
      links.subscribe((url) => {
        const [scheme, path] = url.split(/:\/+/);
        if (scheme === 'norvik' && path) openPath(paths, path.replace(/[?#].*/, ''));
      }),
    [],
  );
}
