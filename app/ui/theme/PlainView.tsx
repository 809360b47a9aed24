import { View, type ViewProps } from 'react-native';

export type PlainViewProps = Pick<ViewProps, 'children' | 'style' | 'role' | 'aria-label'>;

/** A box for rows that show hundreds of them. To hold absolute children, its style has to name a `position`. */
export function PlainView(props: PlainViewProps) {
  return <View {...props} />;
}
