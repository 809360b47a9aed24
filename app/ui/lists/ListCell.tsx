import type { FunctionComponent } from 'react';
import type { ViewProps } from 'react-native';

/** What a list wraps each row in. On the phone its own view does. */
export const ListCell: FunctionComponent<ViewProps> | undefined = undefined;
