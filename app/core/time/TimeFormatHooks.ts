import { AppStore } from '#/core/store/AppStore';
import { TimeFormats } from '#/core/time/TimeFormats';

const useIs24hTimeFormat = () =>
  AppStore.useSelector((state) => state.session.user?.settings?._24HourTime ?? false);

/** The time formats in the way that the person chose, with 24 or with 12 hours. */
export const TimeFormatHooks = {
  useIs24hTimeFormat,
  useFormatHourMin: () =>
    useIs24hTimeFormat() ? TimeFormats.formatHourMin24h : TimeFormats.formatHourMin12h,
  useFormatShortTime: () =>
    useIs24hTimeFormat() ? TimeFormats.formatShortTime24h : TimeFormats.formatShortTime12h,
  useFormatCompactTime: () =>
    useIs24hTimeFormat() ? TimeFormats.formatCompactTime24h : TimeFormats.formatCompactTime12h,
};
