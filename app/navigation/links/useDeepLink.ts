import { useEffect } from 'react';
import { NavigationService } from '#/navigation/api/NavigationService';
import { Routes } from '#/navigation/api/Routes';
import { UrlNavigator } from '#/navigation/api/UrlNavigator';
import { openPath, type PathTable } from '#/navigation/links/openPath';
import { links } from '#/platform/links';

/** What only the system's links name. Every other path is one that a push message can carry too. */
const paths: PathTable = [
  ['apps/shifts/open_shift', () => NavigationService.navigate1(Routes.openShiftsScreen)],
];

/** Opens what the system's "norvik://" links name, while the caller shows. */
export function useDeepLink(): void {
  useEffect(
    () =>
      links.subscribe((url) => {
        const path = /^norvik:\/+([^?#]+)/.exec(url)?.[1];
        // With its scheme, so that a path which is itself an address doesn't open outside.
        if (path && !openPath(paths, path)) UrlNavigator.navigate(`norvik://${path}`);
      }),
    [],
  );
}
