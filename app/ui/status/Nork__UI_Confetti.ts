type Props = { numberOfParticles: number; stopY: number };

/** Where screens that celebrate have room for confetti. There is none on purpose: it renders nothing. */
export const Nork__UI_Confetti = (_: Props) => null;
