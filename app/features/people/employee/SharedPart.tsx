import type { PropsWithChildren } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SharedElements } from '#/navigation/api/SharedElements';

type Props = PropsWithChildren<{
  transitionId: string | undefined;
  part: 'photo' | 'photoLinearGradient' | 'name' | 'position' | 'details' | 'buttons';
  style?: StyleProp<ViewStyle>;
}>;

/** A part of a member's page that takes part in the transition from their card, if there is one. */
export function SharedPart({ transitionId, part, ...view }: Props) {
  if (transitionId === undefined) return <View {...view} />;
  return <SharedElements.SharedElement id={`employee.${transitionId}.${part}`} {...view} />;
}
