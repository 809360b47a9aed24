type Props = { numberOfParticles: number; stopY: number };

/** The layer for confetti on screens that celebrate. It renders nothing and takes no space. */
export const Nork__UI_Confetti = (_: Props) => null;
