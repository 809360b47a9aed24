import type { ComponentProps } from 'react';
import { PreferenceHooks } from '#/core/PreferenceHooks';
import { Duration } from '#/core/time/Duration';
import { ShiftHooks } from '#/features/shifts/ShiftHooks';
import type { FullTimeCard } from '#/graphql/fragments/time_cards.generated';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';

const { Headline } = Nork__UI_Text;

type Look = Pick<ComponentProps<typeof Headline>, 'color' | 'style'>;
type Props = Look & {
  timeCard: Pick<FullTimeCard, 'punches' | 'totalDuration'>;
  shift?: { breakDuration: number; endTime: Date } | null;
};

const twoDigits = (count: number) => String(Math.trunc(count)).padStart(2, '0');

/** "00:12:05", "-00:01:00". */
function toClock(seconds: number): string {
  const all = Math.abs(seconds);
  return (seconds < 0 ? '-' : '') + [all / 3600, (all / 60) % 60, all % 60].map(twoDigits).join(':');
}

/** Digits of one width, so that the text stands still. */
function Digits({ style, ...props }: Look & { children: string }) {
  return <Headline {...props} style={[{ fontVariant: ['tabular-nums'] }, style]} />;
}

function OnBreakTime({ timeCard, shift, style }: Props) {
  const seconds = ShiftHooks.useRunningOnBreakTime(timeCard, shift);
  return <Digits color={seconds < 0 ? 'red' : 'orange'} style={style}>{`${toClock(seconds)} ☕️`}</Digits>;
}

function OnShiftCountDownTimer({ shift, ...look }: Look & { shift: { endTime: Date } }) {
  return <Digits {...look}>{toClock(ShiftHooks.useCountDownOnShiftTime(shift))}</Digits>;
}

function OnShiftRunningTimer({ timeCard, ...look }: Omit<Props, 'shift'>) {
  return <Digits {...look}>{toClock(ShiftHooks.useRunningOnShiftTime(timeCard))}</Digits>;
}

/** Counts up from the last clock-in or, for those who chose so, down to the end of the shift. */
function OnShiftTime({ timeCard, shift, ...look }: Props) {
  const countsDown = PreferenceHooks.useCountDownShiftTimer();
  if (shift && countsDown) return <OnShiftCountDownTimer shift={shift} {...look} />;
  return <OnShiftRunningTimer timeCard={timeCard} {...look} />;
}

function TotalOnShiftDuration({ timeCard, ...look }: Omit<Props, 'shift'>) {
  const running = Math.trunc(ShiftHooks.useRunningOnShiftTime(timeCard) / 60);
  return <Digits {...look}>{Duration.minutesToShortString(timeCard.totalDuration + running)}</Digits>;
}

/** The running times of a time card. Each is only a text, so a tick renders nothing else. */
export const TimerTexts = { OnBreakTime, OnShiftTime, TotalOnShiftDuration };
