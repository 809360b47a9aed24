import type { StackCardInterpolationProps } from '@react-navigation/stack';

/** For a page that appears around something that travels to it. */
export const fadeIn = ({ current }: StackCardInterpolationProps) => ({
  cardStyle: { opacity: current.progress },
});
