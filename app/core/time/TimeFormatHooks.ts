import { AppStore } from '#/core/store/AppStore';
import { TimeFormats } from '#/core/time/TimeFormats';

const useIs24hTimeFormat = () =>
  AppStore.useSelector((state) => state.session.user?.settings?._24HourTime ?? false);

const useFormatHourMin = () =>
  useIs24hTimeFormat() ? TimeFormats.formatHourMin24h : TimeFormats.formatHourMin12h;

/** For texts that have both. */
function useDateAndTime() {
  const formatHourMin = useFormatHourMin();
  return (moment: Date) => ({ date: TimeFormats.formatDate(moment), time: formatHourMin(moment) });
}

/** The time formats in the way that the person chose, with 24 or with 12 hours. */
export const TimeFormatHooks = {
  useIs24hTimeFormat,
  useFormatHourMin,
  useDateAndTime,
  useFormatShortTime: () =>
    useIs24hTimeFormat() ? TimeFormats.formatShortTime24h : TimeFormats.formatShortTime12h,
  useFormatCompactTime: () =>
    useIs24hTimeFormat() ? TimeFormats.formatCompactTime24h : TimeFormats.formatCompactTime12h,
};
