type Props = {
  topSpacing?: number;
  onToggle?: (isShown: boolean, height: number) => void;
};

/** Stands where other phones need room for the keyboard; this one moves the page by itself. */
function Spacer(_: Props) {
  return null;
}

export const KeyboardSpacer = Object.assign(Spacer, { defaultToggle: () => {} });
