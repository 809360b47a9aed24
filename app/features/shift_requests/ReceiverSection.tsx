/*
 * Wraps the rows it is given in a table section on the system background, without header or footer
 * separators. The separator margin comes from `Nork__UI_UserRow`, so that the lines follow the
 * layout of those rows.
 */
import type { ReactNode } from 'react';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_UserRow } from '#/ui/lists/Nork__UI_UserRow';
import { Theme } from '#/ui/theme/Theme';

/** The rows of the people to whom a shift is offered. */
export function ReceiverSection({ children }: { children: ReactNode }) {
  const { systemBackground } = Theme.useColors();
  return (
    <Nork__UI_TableView.Section
      showHeaderSeparator={false}
      showFooterSeparator={false}
      separatorMarginLeft={Nork__UI_UserRow.separatorMarginLeft}
      containerStyle={{ backgroundColor: systemBackground }}
    >
      {children}
    </Nork__UI_TableView.Section>
  );
}
